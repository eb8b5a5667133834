import type { ActionsOf } from '../../actionsOf'
import { ActionTypes } from '../../actionTypes'
import type { CinemaState } from '../cinemaState'
import type * as streetActions from './streetActions'

export type StreetAction = ActionsOf<typeof streetActions>

export function streetReducer(cinema: CinemaState, action: StreetAction): CinemaState {
  switch (action.type) {
    case ActionTypes.ADD_TAP_COUNT_ENABLE: {
      // A grant replaces the taps that were left.
      const taps = action.payload < 0 ? cinema.tapCountEnable + action.payload : action.payload
      return { ...cinema, tapCountEnable: Math.max(0, taps) }
    }
    case ActionTypes.SET_BLOCKED_CINEMA_SCROLL:
      return { ...cinema, blockedCinemaScroll: action.payload }
    case ActionTypes.UPDATE_CINEMA_ANIMATION:
      return { ...cinema, updateCinemaAnimation: !cinema.updateCinemaAnimation }
    default:
      return cinema
  }
}
