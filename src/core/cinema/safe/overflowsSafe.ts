import type { CinemaState } from '../cinemaState'

/** Would some of these dollars be lost, for lack of room in the safe? */
export const overflowsSafe = (
  { totalDollarsCount, maxDollarsCount }: Pick<CinemaState, 'totalDollarsCount' | 'maxDollarsCount'>,
  dollars: number,
) => totalDollarsCount + dollars > maxDollarsCount
