/*
 * Checks at which end the table rests and that rows and gaps together fill the room.
 */
import { restOfTable } from './restOfTable'

// 11 rows: three of 68, the others of 58, the player's own of 80.
test.each([
  ['the second, on a small phone: seven rows', 2, 489, true, 7, 68 + 80 + 68 + 4 * 58],
  ['the ninth, on a small phone: the last eight', 9, 489, false, 8, 80 + 7 * 58],
  ['the fifth, where the end of the table would hide him', 5, 417, true, 6, 3 * 68 + 80 + 58 + 58],
])('%s', (_, rank, room, isAtTop, rows, height) => {
  const rest = restOfTable(rank, 11, room)
  expect(rest.isAtTop).toBe(isAtTop)
  // For the second: the rows take 448 of 489, and the remaining 41 are shared by seven gaps.
  expect(height + rows * rest.gap).toBeCloseTo(room)
})

// The eleven rows need 204 + 406 + 80 = 690, which fits into 693.
test('a table that can be seen whole is not stretched', () => {
  expect(restOfTable(9, 11, 693)).toEqual({ isAtTop: false, gap: 0 })
})
