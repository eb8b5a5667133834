import { ActionTypes } from '../actionTypes'
import { callApi } from '../api/apiCall'
import type { RemoteConfigValues } from '../remoteConfigKeys'
import type { FirstRoute } from '../routes'
import type { BonusPushModal, IntroShown } from './appReducer'

export const setSoundsAllow = (payload: boolean) => ({ type: ActionTypes.SET_SOUNDS_ALLOW, payload })
export const setTuneAllow = (payload: boolean) => ({ type: ActionTypes.SET_TUNE_ALLOW, payload })
export const setIntroData = (payload: IntroShown) => ({ type: ActionTypes.SET_INTRO_DATA, payload })
export const resetIntroData = () => ({ type: ActionTypes.RESET_INTRO_DATA })
export const setCurrentLocale = (payload: string) => ({ type: ActionTypes.SET_CURRENT_LOCALE, payload })
export const setRemoteConfigData = (payload: RemoteConfigValues = {}) => ({
  type: ActionTypes.SET_REMOTE_CONFIG_DATA,
  payload,
})
export const setAction = (payload: FirstRoute | null) => ({ type: ActionTypes.SET_ACTION, payload })
export const setBonusPushModal = (payload: BonusPushModal) => ({
  type: ActionTypes.SET_BONUS_PUSH_MODAL,
  payload,
})
export const setNetworkStatus = (payload: boolean) => ({ type: ActionTypes.SET_NETWORK_STATUS, payload })
export const setCardGameIsOpen = (payload: boolean) => ({ type: ActionTypes.SET_CARD_GAME_IS_OPEN, payload })
export const setTrainingData = (data: { trainingCurrentStep: number; trainingComplete: boolean }) => ({
  type: ActionTypes.SET_TRAINING_DATA,
  data,
})
export const setLevelFilmListOpenedValue = (payload: boolean) => ({
  type: ActionTypes.SET_LEVEL_FILM_LIST_OPENED,
  payload,
})

// ---- Reports to the server

/** Tells the server that the player opened a notification. */
export const sendPushClickEvent = (notification: { message_token: string }) =>
  callApi<unknown>({ endpoint: 'api/v1/push_open/', method: 'post', data: { ...notification } })

type Feedback = { text: string; name?: string; email?: string; rating?: number }
export const sendFeedback = (params: Feedback) =>
  callApi<unknown>({ endpoint: 'api/v1/support/', method: 'post', options: { params } })

export const sendCustomEvent = (params: { type: 'play' | 'sex_age' }) =>
  callApi<unknown>({ endpoint: 'api/v1/user_events/', method: 'post', options: { params } })

/** The server's path is spelled this way. It answers at once, so a late answer is no connection to play with. */
export const checkInternetConnection = () =>
  callApi<unknown>({ endpoint: 'api/v1/chek_connect/', options: { timeout: 5000 } })

export const getNotificationAfterReview = () =>
  callApi<unknown>({ endpoint: 'api/v1/reviews/', method: 'post' })

/** `id_level` is the number of the current films level, not its id. */
export const sendAdInterstitialShow = (params: { reward_item: string; id_level: number }) =>
  callApi<unknown>({ endpoint: 'api/v1/ads_int/', method: 'post', options: { params } })
