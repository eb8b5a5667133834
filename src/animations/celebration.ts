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

// ---- praise: a clapperboard applauds ----
const claps = [20, 34, 62, 76]
const gone = 90
const appear: Track<number> = [
  [0, 0],
  [5, 100, 'hold'],
  [gone - 4, 100],
  [gone, 0],
]
const praise: LayerTable[] = [
  ...claps.map(
    (clap, i): LayerTable => ({
      name: `confetti ${i + 1}`,
      picture: 'praise_confetti',
      place: [
        [clap, [375, 330], 'out'],
        [clap + 9, [375, 265], 'in'],
        [clap + 20, [375, 330]],
      ],
      // Every other burst is a mirror image, so that no two in a row look alike.
      scale: [
        [clap, [i % 2 ? -25 : 25, 25], 'out'],
        [clap + 12, [i % 2 ? -100 : 100, 100]],
      ],
      opacity: [
        [clap, 0],
        [clap + 2, 100],
        [clap + 11, 100],
        [clap + 18, 0],
      ],
    }),
  ),
  {
    name: 'arm',
    picture: 'praise_arm',
    parent: 'board',
    opacity: appear,
    joint: [44, 53],
    place: [44, 4],
    turn: [
      [0, -30],
      ...claps.flatMap(
        clap =>
          [
            [clap - 5, -32, 'in'],
            [clap, 0, 'out'],
            [clap + 5, -26, 'soft'],
          ] as const,
      ),
      [gone, -30],
    ],
  },
  {
    name: 'board',
    picture: 'praise_board',
    place: [
      [0, [375, 440]],
      ...claps.flatMap(
        clap =>
          [
            [clap - 1, [375, 440], 'out'],
            [clap + 2, [375, 452], 'soft'],
            [clap + 8, [375, 440]],
          ] as const,
      ),
    ],
    turn: [
      [8, -5, 'soft'],
      [48, 5, 'soft'],
      [gone, -5],
    ],
    scale: [
      [0, 20, 'spring'],
      [10, 100, 'hold'],
      [gone - 6, 100, 'in'],
      [gone, 20],
    ],
    opacity: appear,
  },
  {
    name: 'rays',
    picture: 'praise_rays',
    place: [375, 375],
    turn: [
      [0, 0],
      [96, 51.4],
    ],
    opacity: appear,
  },
]

export default {
  goodJob: () => animation('applause', catalogue.goodJob, praise),
  winGlowLeft: () => animation('left lamps', catalogue.winGlowLeft, rail),
  winGlowRight: () => animation('right lamps', catalogue.winGlowRight, rail),
  fireworks: () =>
    animation('fireworks', catalogue.fireworks, [
      ...shell('gold', 'firework_gold', 0, 311, [311, 225], 100),
      ...shell('blue', 'firework_blue', 6, 270, [160, 380], 92),
      ...shell('red', 'firework_red', 11, 360, [465, 400], 92),
    ]),
} satisfies Documents
