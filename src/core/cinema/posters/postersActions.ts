import { ActionTypes } from '../../actionTypes'
import { callApi } from '../../api/apiCall'
import type { Answer, PosterRecord } from '../../protocol'
import { posterOpenTime } from './posterOpenTime'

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

export const getPosters = (now = Date.now) =>
  callApi<Answer<PosterRecord[]>>({
    endpoint: 'api/v1/get_afisha',
    onSuccessDispatch: (dispatch, { body }) => dispatch(setPosters(body.data, now())),
  })
