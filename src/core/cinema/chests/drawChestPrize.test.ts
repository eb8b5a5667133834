import { drawChestPrize } from './drawChestPrize'

const ALMOST_1 = 1 - Number.EPSILON

test.each([
  ['epic', 0, 25, 0, { type: 'coins', count: 10 }],
  ['epic', 0, 0, ALMOST_1, { type: 'coins', count: 70 }],
  ['epic', 0, 25.0001, 0, { type: 'dollars', count: '$ 10000', number: 10_000 }],
  ['epic', 0, 50, ALMOST_1, { type: 'dollars', count: '$ 19900', number: 19_900 }],
  ['epic', 0, 75, 0, { type: 'fortune' }],
  ['epic', 0, 75.5, 0, { type: 'chest1' }],
  ['legendary', 1, 20, 0, { type: 'coins', count: 70 }],
  ['legendary', 1, 20, ALMOST_1, { type: 'coins', count: 140 }],
  ['legendary', 1, 40, ALMOST_1, { type: 'dollars', count: '$ 49900', number: 49_900 }],
  ['legendary', 1, 60, 0, { type: 'fortune' }],
  ['legendary', 1, 60.5, 0, { type: 'booster' }],
  ['legendary', 1, 80.5, 0, { type: 'chest2' }],
  ['unknown', 3, 50, 0, {}],
])('%s chest (%i) at %d percent', (_, chest, percent, share, prize) => {
  const draws = [percent / 100, share]
  expect(drawChestPrize(chest, undefined, () => draws.shift()!)).toEqual(prize)
})

test.each([
  [10, undefined, 0],
  [10, 3, 0],
  // The building cannot wear the looks of level 3 yet.
  [10, 2, 3],
  [16.667, undefined, 1],
  [50, undefined, 2],
  [66.7, 1, 4],
  [90, 1, 5],
])('premium chest at %d percent, building level %s: fragment %i', (percent, level, number) => {
  expect(drawChestPrize(2, level, () => percent / 100)).toEqual({ type: 'cinemaFragment', number })
})
