import type { CinemaState } from '../cinemaState'

type Safe = Pick<CinemaState, 'totalDollarsCount' | 'totalEarnedInLevels' | 'maxDollarsCount'>

/** Dollars that the safe can still take, once the pay of the last levels has come in. */
export const roomInSafe = ({ totalDollarsCount, totalEarnedInLevels, maxDollarsCount }: Safe) =>
  Math.max(0, maxDollarsCount - totalDollarsCount - totalEarnedInLevels)
