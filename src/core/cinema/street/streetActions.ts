import { ActionTypes } from '../../actionTypes'

/** Above 0 grants so many paying taps on the door, below 0 takes some, 0 takes all. */
export const addAviableTap = (payload = 0) => ({ type: ActionTypes.ADD_TAP_COUNT_ENABLE, payload })

export const setBlockedCinemaScroll = (payload: boolean) => ({
  type: ActionTypes.SET_BLOCKED_CINEMA_SCROLL,
  payload,
})

/** Sent by screens from which the player returns to the street. */
export const updateCinemaAnimation = () => ({ type: ActionTypes.UPDATE_CINEMA_ANIMATION })
