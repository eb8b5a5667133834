import type { ActionsOf } from '../actionsOf'
import { ActionTypes } from '../actionTypes'
import type * as authActions from './authActions'

export type AuthState = {
  readonly accessToken?: string
  readonly refreshToken?: string
  /** The server's number for this player, known once the visit has been reported. */
  readonly userId?: number
}

type AuthAction = ActionsOf<typeof authActions>

const initialState: AuthState = {}

export function authReducer(state = initialState, action: AuthAction): AuthState {
  switch (action.type) {
    case ActionTypes.SET_ACCESS_TOKEN:
      return { ...state, accessToken: action.payload }
    case ActionTypes.SET_REFRESH_TOKEN:
      return { ...state, refreshToken: action.payload }
    case ActionTypes.SET_USER_ID:
      return { ...state, userId: action.payload }
    default:
      return state
  }
}
