import { pointerPoses } from './pointerPoses'
import { TURN_TIME, ticksOf, turnBetween } from './turn'

test.each([
  [0, 6, 0.01, 2 * 360 + 180],
  [6, 2, 0.2, 5 * 360 + 240],
  [4, 4, 0.79, 11 * 360],
  [0, 11, 1, 15 * 360 + 330],
])('from sector %i to %i with a power of %d it turns %i degrees', (from, to, power, degrees) => {
  expect(turnBetween(from, to, power)).toBe(degrees)
})

test.each([0.01, 0.5, 1])('pulled with %d, the wheel ticks slower and slower', power => {
  const ticks = ticksOf(turnBetween(0, 5, power)).map(({ pass }) => pass)
  const pauses = ticks.slice(1).map((tick, index) => tick - ticks[index])
  expect(Math.min(...pauses)).toBeGreaterThan(40)
  expect(pauses.slice(-6)).toEqual(pauses.slice(-6).sort((a, b) => a - b))
  expect(pauses.at(-1)).toBeGreaterThan(400)
  expect(ticks.at(-1)).toBeLessThan(TURN_TIME)
  const moments = pointerPoses(turnBetween(0, 5, power)).map(({ at }) => at)
  expect(moments.slice(1, -1)).toEqual(moments.slice(1, -1).sort((a = 0, b = 0) => a - b))
})
