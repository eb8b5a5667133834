import { ActionTypes } from '../../actionTypes'

export const setCinemaBooster = (payload: boolean) => ({ type: ActionTypes.SET_CINEMA_BOOSTER, payload })

/** Starts the ten minutes of higher income at this time; null ends them. */
export const setBoosterTime = (time: Date | number | null) => ({
  type: ActionTypes.SET_BOOSTER_TIME,
  payload: time === null ? null : new Date(time).toISOString(),
})
