import { members, number, whole } from '../../readers'
import type { RemoteConfigValues } from '../../remoteConfigKeys'
import { oldSafeCapacity, SAFE_LEVELS, safeCapacity, safeForDollars } from './safeCapacity'
import { initialSafe, type SafeRecord } from './safeState'

const storedSafe = members<SafeRecord>({
  maxDollarsCount: number(1),
  safeType: whole(1, 3),
  safeLvl: whole(1, SAFE_LEVELS),
  safeSecurity: whole(1),
  safeMaxLvl: whole(1),
  safeMaxSecurity: whole(1),
  safeReward: value => (value === false ? value : number(0)(value)),
})

/** Safes had neither kind nor level once: such a record gets what suits its dollars. */
export function restoreSafe(
  stored: unknown,
  dollars: number,
  { safe_logic }: RemoteConfigValues,
): SafeRecord {
  const kept = storedSafe(stored)
  const { safeType, safeLvl, maxDollarsCount } = kept

  if (safe_logic === 0) {
    const hasLevels = safeLvl || kept.safeSecurity || kept.safeMaxLvl || kept.safeMaxSecurity
    const isOutdated = !maxDollarsCount || (safeType && !hasLevels)
    return {
      ...initialSafe,
      ...kept,
      maxDollarsCount: isOutdated ? oldSafeCapacity(dollars) : maxDollarsCount,
    }
  }

  const suitable = safeForDollars(dollars)
  const safe = { ...initialSafe, ...suitable, ...kept }
  if (!safeType) return { ...safe, maxDollarsCount: suitable.maxDollarsCount }
  return { ...safe, maxDollarsCount: maxDollarsCount ?? safeCapacity(safeType, safe.safeLvl) }
}
