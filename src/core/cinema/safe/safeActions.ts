import { ActionTypes } from '../../actionTypes'

export const setNewMaxDollarsCount = (maxDollarsCount: number, safeReward: number | false) => ({
  type: ActionTypes.SET_NEW_MAX_DOLLARS_COUNT,
  maxDollarsCount,
  safeReward,
})

/** One capacity level more, or the next kind of safe after the last one. The capacity itself is set apart. */
export const upgradeCinemaSafeCapacity = () => ({ type: ActionTypes.UPGRADE_CINEMA_SAFE_CAPACITY })

export const upgradeCinemaSafeCapacityToValue = (level: number) => ({
  type: ActionTypes.UPGRADE_CINEMA_SAFE_CAPACITY_TO_VALUE,
  payload: level,
})

export const upgradeCinemaSafeSecurity = () => ({ type: ActionTypes.UPGRADE_CINEMA_SAFE_SECURITY })

export const upgradeCinemaSafeSecurityToValue = (level: number) => ({
  type: ActionTypes.UPGRADE_CINEMA_SAFE_SECURITY_TO_VALUE,
  payload: level,
})
