import type { ActionsOf } from '../../actionsOf'
import { ActionTypes } from '../../actionTypes'
import type { CinemaState } from '../cinemaState'
import type * as safeActions from './safeActions'

export type SafeAction = ActionsOf<typeof safeActions>

const BEST_SAFE = 3

export function safeReducer(cinema: CinemaState, action: SafeAction): CinemaState {
  const { safeType, safeLvl, safeMaxLvl, safeSecurity, safeMaxSecurity } = cinema

  switch (action.type) {
    case ActionTypes.SET_NEW_MAX_DOLLARS_COUNT:
      return { ...cinema, maxDollarsCount: action.maxDollarsCount, safeReward: action.safeReward }
    case ActionTypes.UPGRADE_CINEMA_SAFE_CAPACITY:
      if (safeLvl !== safeMaxLvl) return { ...cinema, safeLvl: safeLvl + 1 }
      if (safeType === BEST_SAFE) return cinema
      return { ...cinema, safeType: safeType + 1, safeLvl: 1, safeSecurity: 1 }
    case ActionTypes.UPGRADE_CINEMA_SAFE_CAPACITY_TO_VALUE:
      return { ...cinema, safeLvl: action.payload }
    case ActionTypes.UPGRADE_CINEMA_SAFE_SECURITY:
      return safeSecurity < safeMaxSecurity ? { ...cinema, safeSecurity: safeSecurity + 1 } : cinema
    case ActionTypes.UPGRADE_CINEMA_SAFE_SECURITY_TO_VALUE:
      return safeSecurity < safeMaxSecurity ? { ...cinema, safeSecurity: action.payload } : cinema
    default:
      return cinema
  }
}
