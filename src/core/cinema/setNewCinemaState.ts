import { ActionTypes } from '../actionTypes'
import type { CinemaState } from './cinemaState'

/** Installs what the start has restored. */
export const setNewCinemaState = (payload: CinemaState) => ({
  type: ActionTypes.SET_NEW_CINEMA_STATE,
  payload,
})
