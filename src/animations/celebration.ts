import { animation, type LayerTable, type Track } from './builder'
import { catalogue, type Documents } from './catalogue'
import type { PictureName } from './pictures'

// ---- lamps beside a prize ----
/** Light climbs the rail three times; then all lamps flash together and go out. */
function lamps(turn: number): Track<number> {
  const climbs = [0, 1, 2].flatMap(round => {
    const on = 4 + round * 21 + turn * 7
    return [
      [on, 0],
      [on + 2, 100, 'hold'],
      [on + 7, 100],
      [on + 11, 0, 'hold'],
    ] as const
  })
  return [...climbs, [74, 0], [77, 100, 'hold'], [83, 100, 'soft'], [90, 0]]
}
const rail: LayerTable[] = [
  { name: 'third lamps', picture: 'lamps_third', opacity: lamps(0) },
  { name: 'second lamps', picture: 'lamps_second', opacity: lamps(1) },
  { name: 'first lamps', picture: 'lamps_first', opacity: lamps(2) },
  { name: 'rail', picture: 'lamps_off' },
]

// ---- fireworks ----
/** A shell climbs from the foot of the canvas, bursts, and its sparks sink a little as they die. */
function shell(
  name: string,
  picture: PictureName,
  start: number,
  from: number,
  [x, y]: readonly [number, number],
  size: number,
): LayerTable[] {
  const bang = start + 8
  return [
    {
      name: `${name} sparks`,
      picture: 'firework_sparks',
      place: [
        [bang + 3, [x, y], 'soft'],
        [bang + 19, [x, y + 34]],
      ],
      opacity: [
        [bang + 3, 0],
        [bang + 7, 100],
        [bang + 12, 100],
        [bang + 19, 0],
      ],
      scale: [
        [bang + 3, size * 0.5, 'out'],
        [bang + 19, size],
      ],
      turn: [
        [bang + 3, 0],
        [bang + 19, 25],
      ],
    },
    {
      name: `${name} bloom`,
      picture,
      place: [x, y],
      opacity: [
        [bang, 0],
        [bang + 1, 100],
        [bang + 8, 100, 'soft'],
        [bang + 15, 0],
      ],
      scale: [
        [bang, 8, 'out'],
        [bang + 12, size],
      ],
    },
    {
      name: `${name} trail`,
      picture: 'firework_trail',
      place: [
        [start, [from, 600], 'out'],
        [bang + 1, [x, y + 60]],
      ],
      turn: (Math.atan2(x - from, 540 - y) * 180) / Math.PI,
      opacity: [
        [start, 0],
        [start + 2, 100],
        [bang - 1, 100],
        [bang + 2, 0],
      ],
      scale: [
        [start, 100, 'in'],
        [bang + 1, [70, 40]],
      ],
    },
  ]
}

export default {
  winGlowLeft: () => animation('left lamps', catalogue.winGlowLeft, rail),
  winGlowRight: () => animation('right lamps', catalogue.winGlowRight, rail),
  fireworks: () =>
    animation('fireworks', catalogue.fireworks, [
      ...shell('gold', 'firework_gold', 0, 311, [311, 225], 100),
      ...shell('blue', 'firework_blue', 6, 270, [160, 380], 92),
      ...shell('red', 'firework_red', 11, 360, [465, 400], 92),
    ]),
} satisfies Documents
