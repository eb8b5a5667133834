import type { ActionsOf } from '../actionsOf'
import { ActionTypes } from '../actionTypes'
import type { HintKind } from '../levels/levelsState'
import type { RemoteConfigValues } from '../remoteConfigKeys'
import type { FirstRoute } from '../routes'
import type * as appActions from './appActions'

/** Which hints the quiz has introduced. */
export type IntroShown = Record<HintKind, boolean>

/** The hub's offer to turn notifications on. `pushError` is the refused permission, or empty. */
export type BonusPushModal = { visible: boolean; pushError: string }

export type AppState = {
  isSoundsAllowed: boolean
  isTuneAllowed: boolean
  locale: string
  /** The server is believed to be reachable. */
  connectionStatus: boolean
  introShown: IntroShown
  /** Empty until the first fetch has succeeded: each reader has its own value for that case. */
  remoteConfig: RemoteConfigValues
  /** The first route, between its choice and the moment when the root screen takes it. */
  action: FirstRoute | null
  bonusPushModal: BonusPushModal
  /** Progress of the cinema tutorial; the step is 0 once it is complete. */
  trainingComplete: boolean
  trainingCurrentStep: number
  /** Until then an arrow points at the button that opens the films of a level. */
  levelListOpened: boolean
  /** For developers: the card games show all dealt cards. */
  isOpenCardGame: boolean
}

const noIntroShown: IntroShown = { timeHint: false, answerHint: false, halfHint: false }

const initialState: AppState = {
  isSoundsAllowed: true,
  isTuneAllowed: true,
  locale: 'ru',
  connectionStatus: true,
  introShown: noIntroShown,
  remoteConfig: {},
  action: null,
  bonusPushModal: { visible: false, pushError: '' },
  trainingComplete: false,
  trainingCurrentStep: 1,
  levelListOpened: false,
  isOpenCardGame: false,
}

export function appReducer(state = initialState, action: ActionsOf<typeof appActions>): AppState {
  switch (action.type) {
    case ActionTypes.SET_SOUNDS_ALLOW:
      return { ...state, isSoundsAllowed: action.payload }
    case ActionTypes.SET_TUNE_ALLOW:
      return { ...state, isTuneAllowed: action.payload }
    case ActionTypes.SET_INTRO_DATA:
      return { ...state, introShown: action.payload }
    case ActionTypes.RESET_INTRO_DATA:
      return { ...state, introShown: noIntroShown }
    case ActionTypes.SET_CURRENT_LOCALE:
      return { ...state, locale: action.payload }
    case ActionTypes.SET_REMOTE_CONFIG_DATA:
      return { ...state, remoteConfig: { ...action.payload } }
    case ActionTypes.SET_ACTION:
      return { ...state, action: action.payload }
    case ActionTypes.SET_BONUS_PUSH_MODAL:
      return { ...state, bonusPushModal: action.payload }
    case ActionTypes.SET_NETWORK_STATUS:
      return { ...state, connectionStatus: action.payload }
    case ActionTypes.SET_CARD_GAME_IS_OPEN:
      return { ...state, isOpenCardGame: action.payload }
    case ActionTypes.SET_TRAINING_DATA:
      return action.data ? { ...state, ...action.data } : state
    case ActionTypes.SET_LEVEL_FILM_LIST_OPENED:
      return { ...state, levelListOpened: action.payload }
    default:
      return state
  }
}
