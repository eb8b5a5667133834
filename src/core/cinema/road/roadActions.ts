import { ActionTypes } from '../../actionTypes'
import { callApi } from '../../api/apiCall'
import type { RoadStatus } from './roadState'

export const setRoadStatus = (index: 0, status: RoadStatus, level: number) => ({
  type: ActionTypes.SET_ROAD_STATUS,
  payload: { index, status, level },
})

/** The stage under construction is finished. */
export const setRoadBuildingCompleted = (index: 0) => ({
  type: ActionTypes.SET_ROAD_BUILDING_COMPLETED,
  payload: { index },
})

/** `duration` of the road's stage, in seconds. */
export const sendStartRoadBuilding = (params: { duration: number }) =>
  callApi({ endpoint: 'api/v1/builds/', method: 'post', options: { params } })

/** A video has finished the running stage at once. */
export const sendFinishRoadBuilding = () => callApi({ endpoint: 'api/v1/builds_stop/', method: 'post' })
