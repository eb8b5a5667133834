import type { ActionsOf } from '../../actionsOf'
import { ActionTypes } from '../../actionTypes'
import { changeAt } from '../changeAt'
import type { CinemaState } from '../cinemaState'
import type * as wheelsActions from './wheelsActions'
import type { FortuneWheelRecord } from './wheelsState'

export type WheelsAction = ActionsOf<typeof wheelsActions>

/** Stands for an open sector where the videos are counted. */
const OPEN = 100

export function wheelsReducer(cinema: CinemaState, action: WheelsAction): CinemaState {
  const wheels = cinema.fortuneWheelsInfoV2
  const change = (
    idWheel: number,
    changes: (wheel: FortuneWheelRecord) => Partial<FortuneWheelRecord>,
  ): CinemaState => ({
    ...cinema,
    fortuneWheelsInfoV2: changeAt(wheels, idWheel, wheel => ({ ...wheel, ...changes(wheel) })),
  })

  switch (action.type) {
    case ActionTypes.ADD_FORTUNE_WHEELS_ATTEMPTS: {
      const { idWheel, count } = action.payload
      return change(idWheel, ({ attempts }) => ({ attempts: attempts + count }))
    }
    case ActionTypes.REMOVE_ROTATE_WHEEL:
      return change(action.payload.idWheel, ({ attempts }) => ({ attempts: Math.max(0, attempts - 1) }))
    case ActionTypes.OPEN_FORTUNE_WHEEL:
      return change(action.payload.idWheel, () => ({ isOpen: true }))
    case ActionTypes.SET_WHEELS_ROTATION_COUNTER:
      return change(action.payload.idWheel, () => ({ countRotates: action.payload.count }))
    case ActionTypes.SET_WHEEL_ROTATION_COUNTER:
      return { ...cinema, wheelTotalRotationsPerDay: action.payload }
    case ActionTypes.HOLD_WHEEL_PRIZE:
      return change(action.payload.idWheel, () => ({ heldSector: action.payload.heldSector }))
    case ActionTypes.OPEN_PIECE_OF_SECTOR: {
      const { idWheel, idSector, needAddsCount = Number.POSITIVE_INFINITY } = action.payload
      return change(idWheel, ({ closedSectors }) => ({
        closedSectors: changeAt(closedSectors, idSector, sector => {
          const watched = sector.countWatched + 1
          return { ...sector, countWatched: watched >= needAddsCount ? OPEN : watched }
        }),
      }))
    }
    case ActionTypes.CLEAR_SECTORS_OPENS_PROGRESS: {
      const thresholds = action.payload.addWheelSectorsOpenIndexes
      const cleared = wheels.map((wheel, index) => ({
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
