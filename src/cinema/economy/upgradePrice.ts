import type { CinemaIndex } from '../street'

/** Dollars: a price is `base` + `step` for each level, a profit rises by `profit` with each. */
const RATES = [
  { base: 50, step: 20, profit: 2 },
  { base: 200, step: 70, profit: 3 },
  { base: 400, step: 110, profit: 4 },
]

/** Dollars for raising a ticket office or a kiosk to `level`. The price jumps at every tenth. */
export function upgradePrice(cinema: CinemaIndex, level: number) {
  const { base, step } = RATES[cinema]
  return base + step * level * (1 + Math.floor(level / 10))
}

/** Dollars that one flight from a ticket office or a kiosk of this level carries. */
export const profitAt = (cinema: CinemaIndex, level: number) => RATES[cinema].profit * level + 1
