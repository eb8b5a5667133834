import type { RootState } from '../../core/store'

/** A finger points at the full safe: always, or at the first one alone, as the configuration has it. */
export function isSafePointedAt({ app, cinema }: RootState): boolean {
  const { full_safe_touch_new: hint } = app.remoteConfig
  const isFull = cinema.totalDollarsCount >= cinema.maxDollarsCount
  return isFull && (hint === 1 || (hint === 2 && cinema.maxDollarsCount <= 1000))
}
