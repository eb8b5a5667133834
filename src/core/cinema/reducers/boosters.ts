/*
 * Handles the cinema's bonus, its timer, the enabled taps and two screen switches, each case
 * copying the state with one field replaced.
 */
import type { ActionsOf } from '../../actionsOf'
import { ActionTypes } from '../../actionTypes'
import type * as boosterActions from '../actions/boosters'
import type { CinemaState } from '../cinemaState'

export type BoosterAction = ActionsOf<typeof boosterActions>

export function boosters(cinema: CinemaState, action: BoosterAction): CinemaState {
  switch (action.type) {
    case 'SET_CINEMA_BOOSTER':
      return { ...cinema, booster: action.payload }
    case ActionTypes.SET_BOOSTER_TIME:
      return { ...cinema, boosterTimer: action.payload }
    // Negative payloads spend, others grant. With 30 taps left, -1 gives 29, -40 stops at 0, and
    // 50 gives 50, not 80.
    case ActionTypes.ADD_TAP_COUNT_ENABLE: {
      // A grant replaces the taps that were left.
      const taps = action.payload < 0 ? cinema.tapCountEnable + action.payload : action.payload
      return { ...cinema, tapCountEnable: Math.max(0, taps) }
    }
    case ActionTypes.SET_BLOCKED_CINEMA_SCROLL:
      return { ...cinema, blockedCinemaScroll: action.payload }
    case ActionTypes.UPDATE_CINEMA_ANIMATION:
      // The value carries no meaning of its own; each action just flips it.
      return { ...cinema, updateCinemaAnimation: !cinema.updateCinemaAnimation }
    default:
      return cinema
  }
}
