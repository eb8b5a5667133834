import { makeState } from '../../core/testing/makeState'
import { furthestStep, nextStep, progressRun, safeHint } from './safeSteps'

const safe = (
  safeType: number,
  safeLvl: number,
  totalDollarsCount = 0,
  safeSecurity = 1,
  maxDollarsCount = 0,
) => ({
  ...makeState().cinema,
  safeType,
  safeLvl,
  safeSecurity,
  totalDollarsCount,
  maxDollarsCount,
})

test.each([
  [1, 1, { type: 1, level: 2, capacity: 2000, price: 500 }],
  [1, 4, { type: 1, level: 5, capacity: 9000, price: 2250 }],
  [1, 20, { type: 2, level: 1, capacity: 160_000, price: 134_000 }],
  [2, 20, { type: 3, level: 1, capacity: 2_000_000, price: 1_908_000 }],
  [3, 19, { type: 3, level: 20, capacity: 192_000_000, price: 48_000_000 }],
  [3, 20, null],
])('a safe of kind %i, level %i leads on', (type, level, step) => {
  expect(nextStep(safe(type, level), 2)).toEqual(step)
})

test('the next kind of safe may ask for full security', () => {
  expect(nextStep(safe(1, 20, 0, 9), 1)).toBeNull()
  expect(nextStep(safe(1, 20, 0, 10), 1)).toMatchObject({ type: 2 })
})

test('a safe that holds more than its level tells is not made smaller, nor raised for nothing', () => {
  expect(nextStep(safe(1, 1, 0, 1, 3000), 2)).toEqual({ type: 1, level: 4, capacity: 4000, price: 1000 })
})

test.each([
  [1, 5, 9000, { level: 7, capacity: 13_000, price: 6000 }],
  [2, 1, 160_000, { level: 4, capacity: 244_000, price: 158_000 }],
  [3, 10, 47_000_000, { level: 12, capacity: 68_000_000, price: 31_250_000 }],
  // Never past the last level of its kind, and one step at least.
  [3, 19, 173_000_000, { level: 20 }],
  [1, 5, 0, { level: 6, price: 2750 }],
  [1, 20, 134_000, { type: 2, level: 1 }],
])('the most that a safe of kind %i, level %i gets for %i dollars', (type, level, dollars, step) => {
  expect(furthestStep(safe(type, level, dollars), 2)).toMatchObject(step)
})

const full = (type: number, level: number, security: number) => safe(type, level, 100, security, 100)

test.each([
  ['a full safe', full(1, 5, 1), 2, false, 'capacity'],
  ['a full safe that waits for security', full(1, 20, 4), 1, false, 'security'],
  ['the best safe, full', full(3, 20, 4), 2, false, 'security'],
  ['the best safe, full and secure', full(3, 20, 10), 2, true, null],
  ['security that is new', safe(1, 5, 0, 1, 100), 2, true, 'security'],
  ['security that is known', safe(1, 5, 0, 1, 100), 2, false, null],
  ['the last level, waiting for security', safe(1, 20, 0, 1, 100), 1, false, 'security'],
])('%s is pointed at where something can be raised', (_, state, logic, isNew, hint) => {
  expect(safeHint(state, logic, isNew)).toBe(hint)
})

test('the percent count levels alone, or security as well', () => {
  const run = (logic: number) => progressRun(safe(1, 5, 0, 3), safe(1, 6, 0, 3), logic)
  expect([run(2), run(1)]).toEqual([
    { from: 20, to: 30 },
    { from: 23, to: 30 },
  ])
})
