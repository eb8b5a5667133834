import { ActionTypes } from '../../actionTypes'
import { callApi } from '../../api/apiCall'
import type { Answer, CinemaPicture, CinemaProgress } from '../../protocol'

export type CinemaElement = 'cashier' | 'kiosk'

/** Raises the ticket office or the kiosk. The balance is not checked: offer only what can be paid. */
export const onUpgradeCinema = (
  index: number,
  element: CinemaElement,
  upgrade: { level: number; profit: number; cost: number },
  free = false,
) => ({ type: ActionTypes.UPGRADE_CINEMA, index, element, payload: upgrade, free })

/** One building level more. */
export const upgradeCinemaLevel = (index: number) => ({ type: ActionTypes.UPGRADE_CINEMA_LEVEL, index })

export const setLevelVideos = (index: number, count: number) => ({
  type: ActionTypes.SET_LEVEL_VIDEOS,
  index,
  count,
})

export const buyCinema = (index: number, free = true) => ({
  type: ActionTypes.BUY_NEW_CINEMA,
  payload: index,
  free,
})

/** The look of a building level; the films cinema alone has looks. */
export const setCinemaLevelStyle = (payload: { cinema: 0; level: number; style: number }) => ({
  type: ActionTypes.SET_CINEMA_LEVEL_STYLE,
  payload,
})

/** As `setCinemaLevelStyle`, for the premium looks of prizes; `index` is the building level. */
export const updateCinemaStyle = (cinema: 0, index: number, value: number) => ({
  type: ActionTypes.UPDATE_CINEMA_LEVEL_STYLE,
  payload: { cinema, index, value },
})

export const setCinemaAdCountUpgradeVariant = (payload: { count: number }) => ({
  type: ActionTypes.SET_CINEMA_AD_COUNT_UPGRADE_VARIANT,
  payload,
})

export const setCinemaVipUpgradeVariant = (payload: boolean) => ({
  type: ActionTypes.SET_CINEMA_VIP_UPGRADE_VARIANT,
  payload,
})

export const openMarketing = (indexCinema: number) => ({
  type: ActionTypes.OPEN_MARKETING,
  payload: { indexCinema },
})

export const setMarketingVideos = (index: number, count: number) => ({
  type: ActionTypes.SET_MARKETING_VIDEOS,
  index,
  count,
})

/** The next step of this campaign, 0 to 8. */
export const updateMarketing = (indexCinema: number, indexMarketing: number) => ({
  type: ActionTypes.UPDATE_MARKETING,
  payload: { indexCinema, indexMarketing },
})

/** Has the picture of the composed building made; the answer tells where it is. */
export const createCinemaImage = (params: { string_cinema: string }) =>
  callApi<Answer<CinemaPicture>>({ endpoint: 'api/v1/create_cinema', method: 'post', options: { params } })

export const sendCinemaProgress = (params: CinemaProgress) =>
  callApi({ endpoint: 'api/v1/insert_users_cinemas', options: { params } })
