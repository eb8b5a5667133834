import type { ActionsOf } from '../../actionsOf'
import { ActionTypes } from '../../actionTypes'
import { changeCinema } from '../buildings/changeCinema'
import type { CinemaState } from '../cinemaState'
import type * as roadActions from './roadActions'

export type RoadAction = ActionsOf<typeof roadActions>

export function roadReducer(cinema: CinemaState, action: RoadAction): CinemaState {
  const [{ road }] = cinema.list

  switch (action.type) {
    case ActionTypes.SET_ROAD_STATUS: {
      const { index, status, level } = action.payload
      return changeCinema(cinema, index, { road: { ...road, status, level } })
    }
    case ActionTypes.SET_ROAD_BUILDING_COMPLETED:
      return changeCinema(cinema, action.payload.index, {
        road: { ...road, status: 'completed', level: road.level + 1 },
      })
    default:
      return cinema
  }
}
