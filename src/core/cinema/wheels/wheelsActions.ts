import { ActionTypes } from '../../actionTypes'
import { callApi } from '../../api/apiCall'

// Wheels: 0 main, 1 coins, 2 girls, 3 VIP.

export const addFortuneWheelsAttempts = (idWheel: number, count: number) => ({
  type: ActionTypes.ADD_FORTUNE_WHEELS_ATTEMPTS,
  payload: { idWheel, count },
})

/** One spin of the main wheel. */
export const addWheelRotate = () => addFortuneWheelsAttempts(0, 1)

export const removeWheelRotate = (idWheel: number) => ({
  type: ActionTypes.REMOVE_ROTATE_WHEEL,
  payload: { idWheel },
})

export const openFortuneWheel = (idWheel: number) => ({
  type: ActionTypes.OPEN_FORTUNE_WHEEL,
  payload: { idWheel },
})

/** Extra spins paid for today on this wheel. */
export const setWheelsRotationCounter = (idWheel: number, count: number) => ({
  type: ActionTypes.SET_WHEELS_ROTATION_COUNTER,
  payload: { idWheel, count },
})

/** Spins of the main wheel won by videos today. */
export const setWheelRotationCounter = (count: number) => ({
  type: ActionTypes.SET_WHEEL_ROTATION_COUNTER,
  payload: count,
})

/** One video more for a closed sector; `idSector` is its place among the wheel's closed sectors. */
export const openPieceOfSector = (idWheel: number, idSector: number, needAddsCount: number | undefined) => ({
  type: ActionTypes.OPEN_PIECE_OF_SECTOR,
  payload: { idWheel, idSector, needAddsCount },
})

/** Forgets the videos of sectors that are not open yet. One number per wheel: the videos that open a sector. */
export const clearSectorsOpenProgress = (addWheelSectorsOpenIndexes: (number | undefined)[]) => ({
  type: ActionTypes.CLEAR_SECTORS_OPENS_PROGRESS,
  payload: { addWheelSectorsOpenIndexes },
})

/** Keeps a prize that has been won for when its sector opens; without a sector none is kept any more. */
export const holdWheelPrize = (idWheel: number, heldSector?: number) => ({
  type: ActionTypes.HOLD_WHEEL_PRIZE,
  payload: { idWheel, heldSector },
})

export const wheelRotate = () => callApi({ endpoint: 'api/v1/circle', method: 'post' })
