import { ActionTypes } from '../../actionTypes'

export type CinemaElement = 'cashier' | 'kiosk'

/** Raises the ticket office or the kiosk. The balance is not checked: offer only what can be paid. */
export const onUpgradeCinema = (
  index: number,
  element: CinemaElement,
  upgrade: { level: number; profit: number; cost: number },
  free = false,
) => ({ type: 'UPGRADE_CINEMA' as const, index, element, payload: upgrade, free })

/** One building level more. */
export const upgradeCinemaLevel = (index: number) => ({ type: 'UPGRADE_CINEMA_LEVEL' as const, index })

export const buyCinema = (index: number, free = true) => ({
  type: 'BUY_NEW_CINEMA' as const,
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

/** One more campaign of this kind, 0 to 8. */
export const updateMarketing = (indexCinema: number, indexMarketing: number) => ({
  type: ActionTypes.UPDATE_MARKETING,
  payload: { indexCinema, indexMarketing },
})
