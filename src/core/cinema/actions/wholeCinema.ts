import type { CinemaState } from '../cinemaState'

/** Installs what the start has restored. */
export const setNewCinemaState = (payload: CinemaState) => ({
  type: 'SET_NEW_CINEMA_STATE' as const,
  payload,
})
