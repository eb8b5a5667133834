/*
 * Pins down the leaderboard's points, its distinct names and faces, and the player's rank. Chance
 * decides only names and faces, so the points can be compared exactly.
 */
import { inventRivals, rankAmong } from './leaderBoard'

const points = (level: number, seconds = 60) => inventRivals(level, seconds).map(rival => rival.experience)

// For the best on level 5: 45% of 60 seconds is 27, a lead of 0.1 on the half, and 1.5 * 1.1 *
// 1075 = 1773.75 is rounded down.
test.each([
  [1, [2902, 2579, 2219, 1988, 1803, 1572, 1526, 1248, 878, 416]],
  [2, [2279, 2020, 1739, 1554, 1405, 1220, 1183, 962, 666, 295]],
  [5, [1773, 1580, 1359, 1220, 1110, 971, 943, 777, 555, 277]],
  [8, [1677, 1483, 1276, 1137, 1026, 887, 860, 693, 471, 194]],
])('the rivals of level %i', (level, expected) => {
  expect(points(level)).toEqual(expected)
})

test('no rival has the name or the face of another', () => {
  const rivals = inventRivals(7, 60)
  expect(new Set(rivals.map(rival => rival.name)).size).toBe(10)
  expect(new Set(rivals.map(rival => rival.avatar)).size).toBe(10)
})

// With 1359 points three rivals are at least as good, which gives rank 4; one point more leaves
// two.
test.each([
  ['above everybody', 5000, 1],
  ['as good as the third', 1359, 4],
  ['one point better than the third', 1360, 3],
  ['below everybody', 100, 11],
])('a player %s', (_, experience, rank) => {
  expect(rankAmong(inventRivals(5, 60), experience)).toBe(rank)
})
