import { initialBuildings } from '../../core/cinema/buildings/buildingsState'
import type { CinemaIndex } from '../street'
import { upgradeOffer } from './upgradeOffer'
import { profitAt, upgradePrice } from './upgradePrice'

test.each<[CinemaIndex, number, number, number]>([
  [0, 9, 230, 19],
  [0, 10, 450, 21], // the first jump
  [1, 11, 1740, 34],
  [2, 100, 121_400, 401],
])('cinema %i, level %i costs %i and earns %i', (cinema, level, price, profit) => {
  expect([upgradePrice(cinema, level), profitAt(cinema, level)]).toEqual([price, profit])
})

test.each<[string, CinemaIndex, number, number, object]>([
  ['a sum that takes the last dollar', 0, 1, 840, { level: 7, cost: 840, profit: 15, gain: 12 }],
  ['one level where the dollars do not reach', 0, 1, 80, { level: 2, cost: 90, profit: 5, gain: 2 }],
  ['over a jump of the price', 0, 9, 10_000, { level: 21, cost: 8860, profit: 43, gain: 24 }],
  ['the series cinema', 1, 1, 5000, { level: 9, cost: 4680, profit: 28, gain: 24 }],
  ['nothing above the top', 2, 998, 1e9, { level: 1000 }],
])('the most that the dollars pay: %s', (_, cinema, cashierLevel, totalDollarsCount, offer) => {
  const list = initialBuildings.list.map(record => ({ ...record, cashierLevel }))
  const choice = { cinema, element: 'cashier', isMaximum: true } as const
  expect(upgradeOffer({ list, totalDollarsCount }, choice)).toMatchObject(offer)
})
