import type { RemoteConfigValues } from '../../remoteConfigKeys'
import type { CinemaState } from '../cinemaState'
import type { StoredCinema } from '../storedCinema'
import { oldSafeCapacity, safeForDollars } from './safeCapacity'

type Safe = Pick<CinemaState, 'safeType' | 'safeLvl' | 'maxDollarsCount'>

/** Safes had neither kind nor level once: such a record gets what suits its dollars. */
export function completeSafe(
  stored: StoredCinema,
  { safe_logic }: RemoteConfigValues,
  { totalDollarsCount, maxDollarsCount }: CinemaState,
): Safe {
  const { safeType, safeLvl, safeSecurity, safeMaxLvl, safeMaxSecurity } = stored

  if (safe_logic === 0) {
    const hasLevels = safeLvl || safeSecurity || safeMaxLvl || safeMaxSecurity
    return {
      safeType: safeType || 1,
      safeLvl: safeLvl || 1,
      maxDollarsCount: safeType && !hasLevels ? oldSafeCapacity(totalDollarsCount) : maxDollarsCount,
    }
  }

  const suitable = safeForDollars(totalDollarsCount)
  return {
    safeType: safeType || suitable.safeType,
    safeLvl: safeLvl || suitable.safeLvl,
    maxDollarsCount: safeType ? maxDollarsCount : suitable.newCapacity,
  }
}
