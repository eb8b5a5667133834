import type { CinemaElement } from '../../core/cinema/buildings/buildingsActions'
import type { CinemaRecord } from '../../core/cinema/buildings/buildingsState'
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

/** One level more, or the most that the dollars pay. */
export type UpgradeOffer = {
  cinema: CinemaIndex
  element: CinemaElement
  isMaximum: boolean
  /** Today's level and the one that the offer leads to. */
  from: number
  level: number
  cost: number
  profit: number
  /** How much the profit grows. */
  gain: number
}

export const levelOf = (record: CinemaRecord, element: CinemaElement) =>
  element === 'cashier' ? record.cashierLevel : record.kioskLevel

const topLevelOf = (record: CinemaRecord, element: CinemaElement) =>
  element === 'cashier' ? record.maxCashierLevel : record.maxKioskLevel

export function upgradeOffer(
  { list, totalDollarsCount }: { list: readonly CinemaRecord[]; totalDollarsCount: number },
  { cinema, element, isMaximum }: Pick<UpgradeOffer, 'cinema' | 'element' | 'isMaximum'>,
): UpgradeOffer {
  const from = levelOf(list[cinema], element)
  const top = isMaximum ? topLevelOf(list[cinema], element) : 0
  let level = from + 1
  let cost = upgradePrice(cinema, level)
  while (level < top) {
    const sum = cost + upgradePrice(cinema, level + 1)
    if (sum > totalDollarsCount) break
    cost = sum
    level++
  }
  const profit = profitAt(cinema, level)
  return { cinema, element, isMaximum, from, level, cost, profit, gain: profit - profitAt(cinema, from) }
}
