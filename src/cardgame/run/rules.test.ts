import { waysOn } from './rules'
import { afterShuffle, drawShuffle } from './shuffle'

test.each([
  [undefined, 'ad', 1, 'coins'],
  [1, 'free', 5, 'video'],
  [2, 'ad', 5, 'video'],
  [2, 'coins', 5, 'coinsOrVideo'],
  [2, 'free', 5, 'coins'],
  [1, 'ad', 6, 'coins'],
] as const)('type %p, begun by %s, after %d wins: %s', (type, startedBy, wins, way) => {
  const config = { card_game_continue_type: type }
  expect(waysOn('table', config, startedBy, wins)).toBe(way)
  expect(waysOn('board', config, startedBy, wins)).toBe('coins')
  expect(waysOn('shells', { ...config, new_card_game_continue_btn: true }, startedBy, wins)).toBe(
    'videoOrStep',
  )
})

test.each([
  [1, 5, 600],
  [2, 10, 540],
  [3, 11, 480],
  [10, 18, 60],
  [11, 19, 0],
])('at level %d, %d swaps of %d milliseconds', (level, count, pace) => {
  const shuffle = drawShuffle(level, Math.random)
  expect([shuffle.swaps.length, shuffle.pace]).toEqual([count, pace])
  expect(shuffle.swaps.some((swap, index) => swap === shuffle.swaps[index - 1])).toBe(false)
  expect(new Set([0, 1, 2, 3].map(place => afterShuffle(place, shuffle))).size).toBe(4)
})
