import { animation } from './builder'
import { catalogue } from './catalogue'
import { filmOf, POSE } from './film'

const film = filmOf(
  animation('test', { ...catalogue.tap, frames: 10 }, [
    {
      name: 'hand',
      picture: 'tap_hand',
      parent: 'arm',
      joint: [0, 0],
      place: [10, 0],
      opacity: { 0: 0, 10: 100 },
    },
    { name: 'arm', place: { 0: [0, 0], 10: [100, 0] }, turn: 90, scale: 200 },
    {
      name: 'ring',
      picture: 'tap_ring',
      joint: [5, 5],
      place: { 0: [0, 0, 0, 50, 100, 50], 10: [100, 0] },
      frames: [5, 11],
    },
  ]),
)
const pose = (frame: number, picture: number) =>
  [...film.posesIn(frame)]
    .slice(picture * POSE, (picture + 1) * POSE)
    .map(value => Math.round(10 * value) / 10 + 0)

test('pictures come from back to front, and follow those that carry them', () => {
  expect(film.pictures).toEqual(['tap_ring.png', 'tap_hand.png'])
  // Turned by 90 degrees and twice as large, ten points along the arm.
  expect(pose(0, 1)).toEqual([0, 2, -2, 0, 0, 20, 0])
  expect(pose(10, 1)).toEqual([0, 2, -2, 0, 100, 20, 1])
})

test('a layer shows in its own frames, and a curved way is taken evenly', () => {
  expect(pose(4, 0)[6]).toBe(0)
  expect(pose(5, 0)).toEqual([1, 0, 0, 1, 45, 32.5, 1])
})
