import type { ActionsOf } from '../../actionsOf'
import { ActionTypes } from '../../actionTypes'
import type { CinemaState } from '../cinemaState'
import type * as roadActions from './roadActions'

export type RoadAction = ActionsOf<typeof roadActions>

export function roadReducer(cinema: CinemaState, action: RoadAction): CinemaState {
  const { list } = cinema

  switch (action.type) {
    case ActionTypes.SET_ROAD_STATUS: {
      const { index, status, level } = action.payload
      Object.assign(list[index].road, { status, level })
      return { ...cinema, list: [...list] }
    }
    case ActionTypes.SET_ROAD_BUILDING_COMPLETED: {
      const films = list[action.payload.index]
      films.road = { ...films.road, status: 'completed', level: films.road.level + 1 }
      return { ...cinema, list: [...list] }
    }
    default:
      return cinema
  }
}
