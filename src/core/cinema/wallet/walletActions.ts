import { ActionTypes } from '../../actionTypes'

/** The safe's capacity limits what is kept. */
export const addCinemaDollars = (payload: number, now = Date.now()) => ({
  type: ActionTypes.SET_CINEMA_DOLLARS,
  payload,
  now,
})

/** More than is held spends nothing: check the balance first. */
export const spendDollars = (payload: number) => ({ type: ActionTypes.USE_DOLLARS, payload })

export const resetDollars = () => ({ type: ActionTypes.RESET_DOLLARS })

/** Dollars won in the quiz wait here until the cinema pays them out. */
export const addEarnedInLevels = (payload: number) => ({ type: ActionTypes.SET_EARNED_IN_LEVELS, payload })

export const resetEarnedDollars = () => ({ type: ActionTypes.RESET_EARNED_DOLLARS })

/** Announces that a bonus is paid out; changes nothing. */
export const showCinemaDollarsBooster = (payload: number) => ({
  type: ActionTypes.SET_CINEMA_DOLLARS_BOOSTER,
  payload,
})

/** Announces that proceeds are being collected; changes nothing. */
export const setCollectingFlag = (payload: boolean) => ({ type: ActionTypes.SET_COLLECTING_FLAG, payload })
