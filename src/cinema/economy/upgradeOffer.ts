import type { CinemaElement } from '../../core/cinema/buildings/buildingsActions'
import type { CinemaRecord } from '../../core/cinema/buildings/buildingsState'
import type { CinemaIndex } from '../street'
import { profitAt, upgradePrice } from './upgradePrice'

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

export const topLevelOf = (record: CinemaRecord, element: CinemaElement) =>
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
