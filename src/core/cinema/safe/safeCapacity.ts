/** Capacity levels of each kind of safe. */
export const SAFE_LEVELS = 20

/** Dollars that a safe of kind 1 to 3 holds at capacity level 1 to 20. */
export function safeCapacity(type: number, level: number): number {
  switch (type) {
    case 1:
      return 1000 + 1000 * (level - 1) * Math.round(level / 3)
    case 2:
      return 160_000 + 4000 * (level - 1) * (level + 3)
    default:
      return 2_000_000 + 500_000 * (level - 1) * level
  }
}

/**
 * The safe that suits a player's dollars. Amounts between the top of one kind and the beginning of the next get the
 * smaller safe, which then holds more than it can.
 */
export function safeForDollars(dollars: number) {
  const safeType = dollars >= safeCapacity(3, 1) ? 3 : dollars >= safeCapacity(2, 1) ? 2 : 1
  let safeLvl = 1
  while (safeLvl < SAFE_LEVELS && safeCapacity(safeType, safeLvl) < dollars) safeLvl++
  return { safeType, safeLvl, maxDollarsCount: safeCapacity(safeType, safeLvl) }
}

/** Capacity of the safes before there were kinds and levels: 1,000 dollars, tripled until all fit in. */
export function oldSafeCapacity(dollars: number) {
  let capacity = 1000
  while (capacity < dollars) capacity *= 3
  return capacity
}
