import { oldSafeCapacity, safeForDollars } from './safeCapacity'

test.each([
  [100, 1, 1, 1000],
  [2000, 1, 2, 2000],
  [2500, 1, 3, 3000],
  [8999, 1, 5, 9000],
  [134_000, 1, 20, 134_000],
  // Between two kinds: more than the smaller one holds.
  [150_000, 1, 20, 134_000],
  [160_000, 2, 1, 160_000],
  [170_000, 2, 2, 180_000],
  [1_950_000, 2, 20, 1_908_000],
  [2_000_000, 3, 1, 2_000_000],
  [200_000_000, 3, 20, 192_000_000],
])('%i dollars suit a safe of kind %i, level %i, for %i', (dollars, safeType, safeLvl, maxDollarsCount) => {
  expect(safeForDollars(dollars)).toEqual({ safeType, safeLvl, maxDollarsCount })
})

test.each([
  [1000, 1000],
  [1001, 3000],
  [250_000, 729_000],
])('%i dollars had a safe for %i', (dollars, capacity) => {
  expect(oldSafeCapacity(dollars)).toBe(capacity)
})
