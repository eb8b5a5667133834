import { callApi } from '../../api/apiCall'
import type {
  Answer,
  CardGameReport,
  CinemaPicture,
  CinemaProgress,
  PhotoReport,
  PosterRecord,
} from '../../protocol'
import { setPosters } from './posters'

/** Has the picture of the composed building made; the answer tells where it is. */
export const createCinemaImage = (params: { string_cinema: string }) =>
  callApi<Answer<CinemaPicture>>({ endpoint: 'api/v1/create_cinema', method: 'post', options: { params } })

export const getPosters = () =>
  callApi<Answer<PosterRecord[]>>({
    endpoint: 'api/v1/get_afisha',
    onSuccessDispatch: (dispatch, { body }) => dispatch(setPosters(body.data)),
  })

export const sendCinemaProgress = (params: CinemaProgress) =>
  callApi({ endpoint: 'api/v1/insert_users_cinemas', options: { params } })

/** `duration` of the road's stage, in seconds. */
export const sendStartRoadBuilding = (params: { duration: number }) =>
  callApi({ endpoint: 'api/v1/builds/', method: 'post', options: { params } })

/** A video has finished the running stage at once. */
export const sendFinishRoadBuilding = () => callApi({ endpoint: 'api/v1/builds_stop/', method: 'post' })

export const sendCardGameInfo = (data: CardGameReport) =>
  callApi({ endpoint: 'api/v1/girls_end', method: 'post', data })

export const wheelRotate = () => callApi({ endpoint: 'api/v1/circle', method: 'post' })

export const sendCardGamePersonPhotoInfo = (data: PhotoReport) =>
  callApi({ endpoint: 'api/v1/girls_photos', method: 'post', data })
