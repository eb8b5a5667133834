import type { CinemaState } from '../../core/cinema/cinemaState'
import { initialSafe } from '../../core/cinema/safe/safeState'

type Safe = Pick<CinemaState, 'safeReward' | 'maxDollarsCount'>

/** Rewards from which on the safe grows more slowly. */
const LARGE = 9000
const HUGE = 50_000

const growth = (reward: number) => (reward < LARGE ? 3 : reward < HUGE ? 2 : 1.5)

const baseOf = ({ safeReward }: Safe) => safeReward || initialSafe.safeReward || 0
const third = (reward: number) => Math.round(reward / 3)

/** What the full safe pays; a video multiplies it, by three where the configuration says nothing. */
export const oldSafeRewards = (safe: Safe, factor: number | undefined) => {
  const base = baseOf(safe)
  return { free: third(base), byVideo: factor ? (base / 3) * factor : base, factor: factor || 3 }
}

/** The safe after it has been emptied once: it holds more, and so does its next reward. */
export function nextOldSafe(safe: Safe, factor: number | undefined) {
  const base = baseOf(safe)
  const maxDollarsCount = safe.maxDollarsCount * growth(base)
  const raised = base * (base < LARGE ? 3 : 1.5)
  if (!factor) return { maxDollarsCount, safeReward: raised }
  // A video must not fill the safe after this one at a stroke.
  const limit = 0.8 * maxDollarsCount * growth(raised)
  const isTooMuch = limit < third(raised) * factor + maxDollarsCount
  return { maxDollarsCount, safeReward: isTooMuch ? ((limit - maxDollarsCount) / factor) * 3 : raised }
}
