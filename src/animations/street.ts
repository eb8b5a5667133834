import { animation, type LayerTable, type Track } from './builder'
import { catalogue, type Documents } from './catalogue'
import type { PictureName } from './pictures'

type Place = readonly [number, number]

// ---- building works ----
/** Dust swells over a spot and drifts away. */
const dust = (name: string, start: number, [x, y]: Place, size: number): LayerTable => ({
  name,
  picture: 'works_dust',
  place: [
    [start, [x, y], 'out'],
    [start + 30, [x, y - 36]],
  ],
  scale: [
    [start, size * 0.45, 'out'],
    [start + 30, size],
  ],
  opacity: [
    [start, 0],
    [start + 5, 92, 'soft'],
    [start + 30, 0],
  ],
})

/** Three blows of the hammer at one spot; bits fly at each. */
function hammering(name: string, start: number, [x, y]: Place): LayerTable[] {
  const blows = [start + 6, start + 14, start + 22]
  return [
    {
      name: `${name} hammer`,
      picture: 'works_hammer',
      joint: [40, 164], // the end of the handle
      place: [x + 96, y + 66],
      turn: [
        [start, -20, 'soft'],
        ...blows.flatMap(
          blow =>
            [
              [blow - 2, -14, 'in'],
              [blow, -88, 'out'],
              [blow + 4, -20, 'soft'],
            ] as const,
        ),
      ],
      opacity: [
        [start, 0],
        [start + 3, 100, 'hold'],
        [start + 27, 100],
        [start + 31, 0],
      ],
    },
    ...blows.map(
      (blow, i): LayerTable => ({
        name: `${name} bits ${i + 1}`,
        picture: 'works_bits',
        place: [
          [blow, [x, y], 'out'],
          [blow + 5, [x, y - 30], 'in'],
          [blow + 11, [x, y + 40]],
        ],
        scale: [
          [blow, [i % 2 ? -20 : 20, 20], 'out'],
          [blow + 8, [i % 2 ? -100 : 100, 100]],
        ],
        opacity: [
          [blow - 1, 0],
          [blow, 100],
          [blow + 6, 100],
          [blow + 11, 0],
        ],
      }),
    ),
  ]
}

/** A roller goes up and down over the wall. */
const painting = (start: number, [x, y]: Place): LayerTable => ({
  name: 'roller',
  picture: 'works_roller',
  place: [0, 1, 2, 3, 4].map(i => [start + i * 7, [x + i * 14, i % 2 ? y - 84 : y + 46], 'soft'] as const),
  turn: [0, 1, 2, 3, 4].map(i => [start + i * 7, i % 2 ? -8 : 8, 'soft'] as const),
  opacity: [
    [start, 0],
    [start + 3, 100, 'hold'],
    [start + 25, 100],
    [start + 29, 0],
  ],
})

// ---- safe ----
const rattle = [24, 72]
const safeBox: LayerTable[] = [
  {
    name: 'safe',
    picture: 'safe_box',
    joint: [56, 104],
    place: [
      [0, [66, 116]],
      ...rattle.flatMap(
        start =>
          [
            [start + 14, [66, 116], 'out'],
            [start + 19, [66, 104], 'in'],
            [start + 24, [66, 116]],
          ] as const,
      ),
    ],
    scale: rattle.flatMap(
      start =>
        [
          [start + 10, [100, 100], 'soft'],
          [start + 14, [106, 90], 'out'],
          [start + 19, [96, 105], 'in'],
          [start + 24, [105, 94], 'out'],
          [start + 30, [100, 100]],
        ] as const,
    ),
    turn: rattle.flatMap(start =>
      [0, 1, 2, 3, 4, 5].map(i => [start + i * 2, i % 5 === 0 ? 0 : i % 2 ? 5 : -5] as const),
    ),
  },
  {
    name: 'rays',
    picture: 'hint_rays',
    place: [66, 66],
    scale: 66,
    turn: [
      [0, 0],
      [120, 72],
    ],
  },
]
/** It beats like a heart: two quick pulses and a pause. */
const beat = (size: number): Track<number> =>
  [0, 40, 80].flatMap(
    start =>
      [
        [start, size, 'out'],
        [start + 5, size * 1.14, 'soft'],
        [start + 10, size, 'out'],
        [start + 15, size * 1.1, 'soft'],
        [start + 21, size],
      ] as const,
  )

// ---- chest ----
const chest: LayerTable[] = [
  ...(
    [
      [190, 300, 6],
      [560, 270, 30],
      [500, 500, 54],
      [230, 520, 76],
    ] as const
  ).map(
    ([x, y, start], i): LayerTable => ({
      name: `sparkle ${i + 1}`,
      picture: 'sparkle',
      place: [x, y],
      scale: [
        [start, 20, 'out'],
        [start + 8, 150, 'in'],
        [start + 16, 20],
      ],
      opacity: [
        [start, 0],
        [start + 4, 100, 'hold'],
        [start + 12, 100],
        [start + 16, 0],
      ],
    }),
  ),
  {
    name: 'chest',
    picture: 'chest_closed',
    joint: [220, 400],
    // Something inside wants out: it leaps twice as high the second time.
    place: [
      [10, [375, 640], 'out'],
      [18, [375, 610], 'in'],
      [26, [375, 640], 'hold'],
      [44, [375, 640], 'out'],
      [54, [375, 560], 'in'],
      [64, [375, 640]],
    ],
    turn: [
      [10, 0, 'out'],
      [18, -5, 'in'],
      [26, 0, 'hold'],
      [44, 0, 'out'],
      [50, 7, 'soft'],
      [58, -6, 'soft'],
      [64, 0],
    ],
    scale: [
      [4, [100, 100], 'soft'],
      [10, [104, 94], 'out'],
      [16, [98, 103], 'in'],
      [26, [103, 96], 'out'],
      [31, [100, 100], 'soft'],
      [44, [107, 89], 'out'],
      [50, [96, 106], 'in'],
      [64, [107, 90], 'out'],
      [70, [98, 102], 'soft'],
      [76, [100, 100]],
    ],
  },
  {
    name: 'shadow',
    picture: 'chest_shadow',
    place: [375, 642],
    scale: [
      [44, 100, 'out'],
      [54, 74, 'in'],
      [64, 100],
    ],
  },
  {
    name: 'rays',
    picture: 'praise_rays',
    place: [375, 440],
    turn: [
      [0, 0],
      [96, 51.4],
    ],
  },
]

// ---- balloon ----
const { frames: flight } = catalogue.baloonGreen
const balloon: LayerTable[] = [
  {
    name: 'balloon',
    picture: 'balloon',
    joint: [135, 60],
    place: Array.from({ length: 13 }, (_, i) => {
      const t = i / 12
      return [Math.round(t * flight), [-160 + 1420 * t, 96 + 26 * Math.sin(t * 11)]] as const
    }),
    turn: Array.from(
      { length: 8 },
      (_, i) => [Math.round((i * flight) / 7), i % 2 ? -6 : 6, 'soft'] as const,
    ),
    scale: 88,
  },
]

// ---- the van that fetches the takings ----
const [arrives, loaded] = [56, 236]
/** Notes leap from a house into the roof hatch, one after another. */
const takings = ([x, y]: Place, first: number): LayerTable[] =>
  Array.from({ length: 7 }, (_, i): LayerTable => {
    const start = first + i * 22
    return {
      name: `note from ${x} ${i + 1}`,
      picture: 'money_note',
      place: [
        [start, [x, y], 'out'],
        [start + 10, [(x + 325) / 2, 40], 'in'],
        [start + 20, [325, 122]],
      ],
      turn: [
        [start, 0],
        [start + 20, x < 325 ? 200 : -200],
      ],
      scale: [
        [start, 20, 'out'],
        [start + 8, 62, 'in'],
        [start + 20, 34],
      ],
      opacity: [
        [start, 0],
        [start + 2, 100, 'hold'],
        [start + 18, 100],
        [start + 20, 0],
      ],
    }
  })
const van: LayerTable[] = [
  ...takings([80, 150], arrives + 10),
  ...takings([570, 150], arrives + 21),
  ...[76, 226].map(
    (x, i): LayerTable => ({
      name: `wheel ${i + 1}`,
      picture: 'van_wheel',
      parent: 'road',
      place: [x, 168],
      turn: [
        [0, 0, 'out'],
        [arrives, 1080],
      ],
    }),
  ),
  {
    name: 'van',
    picture: 'van',
    parent: 'road',
    joint: [150, 180],
    place: [150, 180],
    // The body dips when it brakes, and again with every note that lands.
    turn: [
      [arrives - 12, 0, 'out'],
      [arrives, 3, 'soft'],
      [arrives + 8, 0],
    ],
    scale: [
      [arrives + 28, [100, 100]],
      ...Array.from({ length: 14 }, (_, i) => arrives + 30 + i * 11).flatMap(
        lands =>
          [
            [lands, [102, 96], 'out'],
            [lands + 6, [100, 100]],
          ] as const,
      ),
      [loaded, [100, 100], 'out'],
      [loaded + 6, [94, 107], 'in'],
      [loaded + 14, [103, 96], 'out'],
      [loaded + 22, [100, 100]],
    ],
  },
  {
    name: 'road',
    joint: [150, 100],
    place: [
      [0, [-190, 190], 'out'],
      [arrives, [325, 190]],
    ],
  },
  { name: 'ticket office', picture: 'van_office', place: [80, 194] },
  { name: 'kiosk', picture: 'van_kiosk', place: [570, 194] },
]

// ---- road works ----
const { frames: shift } = catalogue.roadConstruction
/** A vehicle crosses the strip on its wheels; `wheels` are picture, place on the vehicle and radius. */
function drive(
  name: string,
  picture: PictureName,
  [start, end]: Place,
  [from, to]: Place,
  wheels: [PictureName, Place, number][],
): LayerTable[] {
  const way = to - from
  return [
    ...wheels.map(
      ([wheel, place, radius], i): LayerTable => ({
        name: `${name} wheel ${i + 1}`,
        picture: wheel,
        parent: name,
        place,
        turn: [
          [start, 0],
          [end, Math.round(((Math.abs(way) / radius) * 180) / Math.PI) * -1],
        ],
      }),
    ),
    {
      name,
      picture,
      place: [
        [start, [from, 128]],
        [end, [to, 128]],
      ],
      // Drawn facing left; the other way it is mirrored, wheels and all.
      scale: way > 0 ? [-100, 100] : 100,
    },
  ]
}
const blinking = (offset: number): Track<number> =>
  Array.from({ length: 18 }, (_, i) => [i * 30 + offset, i % 2 ? 20 : 100, 'soft'] as const)
const roadWorks: LayerTable[] = [
  ...[90, 660].flatMap((x, side): LayerTable[] => [
    { name: `lamp ${side + 1}`, picture: 'road_lamp', place: [x, 122], opacity: blinking(side * 15) },
    { name: `barrier ${side + 1}`, picture: 'road_barrier', place: [x, 152] },
  ]),
  ...drive(
    'roller',
    'road_roller',
    [0, 250],
    [870, -120],
    [
      ['road_drum', [56, 96], 36],
      ['road_drum', [158, 96], 36],
    ],
  ),
  ...drive(
    'truck',
    'road_truck',
    [280, 510],
    [-120, 870],
    [
      ['road_wheel', [50, 108], 18],
      ['road_wheel', [158, 108], 18],
    ],
  ),
  ...(
    [
      [250, 'road_worker1'],
      [510, 'road_worker2'],
    ] as const
  ).map(
    ([x, picture], i): LayerTable => ({
      name: `worker ${i + 1}`,
      picture,
      joint: [40, 128],
      place: [x, 174],
      turn: Array.from(
        { length: 19 },
        (_, step) => [(step * shift) / 18, step % 2 === i ? 4 : -4, 'soft'] as const,
      ),
    }),
  ),
]

export default {
  upgradeCinema: () =>
    animation('building', catalogue.upgradeCinema, [
      ...hammering('left', 2, [250, 320]),
      ...hammering('right', 52, [480, 470]),
      painting(26, [500, 300]),
      painting(62, [200, 520]),
      dust('low dust', 4, [250, 640], 120),
      dust('middle dust', 34, [500, 620], 130),
      dust('high dust', 60, [360, 560], 120),
    ]),
  constructionSmoke: () =>
    animation('building at the road', catalogue.constructionSmoke, [
      ...hammering('left', 2, [300, 420]),
      painting(16, [470, 400]),
      dust('left dust', 1, [260, 640], 130),
      dust('right dust', 16, [500, 620], 130),
    ]),
  roadConstruction: () => animation('road works', catalogue.roadConstruction, roadWorks),
  collectorsVenicle: () => animation('takings', catalogue.collectorsVenicle, van),
  safe: () => animation('safe', catalogue.safe, safeBox),
  newSafe: () =>
    animation('full safe', catalogue.newSafe, [
      { name: 'dollar', picture: 'safe_dollar', place: [106, 26], scale: beat(70) },
      ...safeBox,
    ]),
  redDollar: () =>
    animation('dollar', catalogue.redDollar, [
      { name: 'dollar', picture: 'safe_dollar', place: [37.5, 37.5], scale: beat(98) },
    ]),
  chest: () => animation('chest', catalogue.chest, chest),
  baloonGreen: () => animation('balloon', catalogue.baloonGreen, balloon),
} satisfies Documents
