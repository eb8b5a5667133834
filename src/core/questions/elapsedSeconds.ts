import type { TimerData } from './questionsState'

/** Seconds of the level that have passed at `now`, pauses left out. A pause that still runs counts until it ends. */
export const elapsedSeconds = ({ startTime, pauseDelta }: TimerData, now: number) =>
  startTime === null ? 0 : Math.round((now - startTime) / 1000 - pauseDelta)
