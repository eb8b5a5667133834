import { animation, type LayerTable, type Track } from './builder'
import { catalogue, type Documents, visitorKeys } from './catalogue'
import type { PictureName } from './pictures'

const door = 375
const ground = 118
/** In by frame 150; the film lasts until 240. */
const [enters, leaves] = [150, 240]

/** The first ten come from the left, the others from the right; every third goes home the way it came. */
function visitor(index: number): LayerTable[] {
  const from = index < 10 ? -40 : 790
  const home = index % 3 === 0 ? from : 750 - from
  // Each has a pace of its own: short quick steps or long slow ones.
  const step = 7 + (index % 4)
  const walk = (start: number, end: number) =>
    Array.from(
      { length: Math.floor((end - start) / step) },
      (_, i) => [start + i * step, i % 2 ? 3.5 : -3.5, 'soft'] as const,
    )
  const side = (target: number, start: number) => (target > start ? 100 : -100)
  const size: Track<readonly [number, number]> = [
    [0, [side(door, from), 100], 'hold'],
    [leaves, [side(home, door), 100]],
  ]
  return [
    {
      name: 'visitor',
      picture: `visitor_${index + 1}` as PictureName,
      joint: [32, 116],
      place: [
        [0, [from, ground]],
        [enters, [door, ground], 'hold'],
        [leaves, [door, ground]],
        [388, [home, ground]],
      ],
      turn: [...walk(0, enters), ...walk(leaves, 388)],
      scale: size,
      opacity: [
        [enters - 10, 100],
        [enters, 0, 'hold'],
        [leaves, 0],
        [leaves + 10, 100],
      ],
    },
  ]
}

export default Object.fromEntries(
  visitorKeys.map((key, index) => [key, () => animation('visitor', catalogue[key], visitor(index))]),
) as Documents
