import type { ActionsOf } from '../../actionsOf'
import { ActionTypes } from '../../actionTypes'
import type { CinemaState } from '../cinemaState'
import type * as boostersActions from './boostersActions'

export type BoostersAction = ActionsOf<typeof boostersActions>

export function boostersReducer(cinema: CinemaState, action: BoostersAction): CinemaState {
  switch (action.type) {
    case ActionTypes.SET_CINEMA_BOOSTER:
      return { ...cinema, booster: action.payload }
    case ActionTypes.SET_BOOSTER_TIME:
      return { ...cinema, boosterTimer: action.payload }
    default:
      return cinema
  }
}
