import type { ActionsOf } from '../../actionsOf'
import { ActionTypes } from '../../actionTypes'
import type { CinemaState } from '../cinemaState'
import type * as wheelsActions from './wheelsActions'

export type WheelsAction = ActionsOf<typeof wheelsActions>

/** Stands for an open sector where the videos are counted. */
const OPEN = 100

export function wheelsReducer(cinema: CinemaState, action: WheelsAction): CinemaState {
  const list = cinema.fortuneWheelsInfoV2
  const changed = (): CinemaState => ({ ...cinema, fortuneWheelsInfoV2: [...list] })

  switch (action.type) {
    case ActionTypes.ADD_FORTUNE_WHEELS_ATTEMPTS:
      list[action.payload.idWheel].attempts += action.payload.count
      return changed()
    case ActionTypes.REMOVE_ROTATE_WHEEL:
      list[action.payload.idWheel].attempts -= 1
      return changed()
    case ActionTypes.OPEN_FORTUNE_WHEEL:
      list[action.payload.idWheel].isOpen = true
      return changed()
    case ActionTypes.SET_WHEELS_ROTATION_COUNTER:
      list[action.payload.idWheel].countRotates = action.payload.count
      return changed()
    case ActionTypes.SET_WHEEL_ROTATION_COUNTER:
      return { ...cinema, wheelTotalRotationsPerDay: action.payload }
    case ActionTypes.OPEN_PIECE_OF_SECTOR: {
      const { idWheel, idSector, needAddsCount = Number.POSITIVE_INFINITY } = action.payload
      const wheel = list[idWheel]
      const sector = wheel.closedSectors[idSector]
      sector.countWatched += 1
      if (sector.countWatched >= needAddsCount) sector.countWatched = OPEN
      wheel.closedSectors = [...wheel.closedSectors]
      return changed()
    }
    case ActionTypes.CLEAR_SECTORS_OPENS_PROGRESS: {
      const thresholds = action.payload.addWheelSectorsOpenIndexes
      const cleared = list.map((wheel, index) => ({
        ...wheel,
        closedSectors: wheel.closedSectors.map(sector => ({
          ...sector,
          countWatched: sector.countWatched < (thresholds[index] ?? 0) ? 0 : sector.countWatched,
        })),
      }))
      return { ...cinema, fortuneWheelsInfoV2: cleared }
    }
    default:
      return cinema
  }
}
