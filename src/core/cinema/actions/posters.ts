import { ActionTypes } from '../../actionTypes'
import type { PosterRecord } from '../../protocol'
import { posterOpenTime } from '../posterOpenTime'

export const setPosters = (payload: PosterRecord[], now = Date.now()) => ({
  type: ActionTypes.SET_POSTERS,
  payload,
  now,
})

/** The player leaves for the Orvika app to open this poster. */
export const openPoster = (index: number) => ({ type: ActionTypes.SET_POSTER_IN_ORVIKA, payload: index })

/** The Orvika app has opened the game by its link. */
export const openByOrvika = (now = Date.now(), random = Math.random) => ({
  type: ActionTypes.OPENED_BY_ORVIKA,
  start: now,
  finish: now + posterOpenTime(random()),
})

/** The cover of the poster stand has been paid for. */
export const buyPosters = () => ({ type: ActionTypes.OPEN_POSTERS })
