import { ActionTypes } from '../../actionTypes'

export const setCinemaBooster = (payload: boolean) => ({ type: 'SET_CINEMA_BOOSTER' as const, payload })

/** Starts the ten minutes of higher income at this time; null ends them. */
export const setBoosterTime = (time: Date | number | null) => ({
  type: ActionTypes.SET_BOOSTER_TIME,
  payload: time === null ? null : new Date(time).toISOString(),
})

/** Above 0 grants so many paying taps on the door, below 0 takes some, 0 takes all. */
export const addAviableTap = (payload = 0) => ({ type: ActionTypes.ADD_TAP_COUNT_ENABLE, payload })

export const setBlockedCinemaScroll = (payload: boolean) => ({
  type: ActionTypes.SET_BLOCKED_CINEMA_SCROLL,
  payload,
})

/** Has the cinemas drawn again. */
export const updateCinemaAnimation = () => ({ type: ActionTypes.UPDATE_CINEMA_ANIMATION })
