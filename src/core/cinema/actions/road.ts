import { ActionTypes } from '../../actionTypes'
import type { RoadStatus } from '../cinemaState'

export const setRoadStatus = (index: 0, status: RoadStatus, level: number) => ({
  type: ActionTypes.SET_ROAD_STATUS,
  payload: { index, status, level },
})

/** The stage under construction is finished. */
export const setRoadBuildingCompleted = (index: 0) => ({
  type: ActionTypes.SET_ROAD_BUILDING_COMPLETED,
  payload: { index },
})
