export type SafeRecord = {
  /** What the safe holds at most, in dollars. */
  maxDollarsCount: number
  safeType: number
  safeLvl: number
  safeSecurity: number
  safeMaxLvl: number
  safeMaxSecurity: number
  safeReward: number | false
}

export const initialSafe: SafeRecord = {
  maxDollarsCount: 1000,
  safeType: 1,
  safeLvl: 1,
  safeSecurity: 1,
  safeMaxLvl: 20,
  safeMaxSecurity: 10,
  safeReward: 210,
}
