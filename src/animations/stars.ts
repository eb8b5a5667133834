import { animation, type LayerTable, type Track } from './builder'
import { catalogue, type Documents } from './catalogue'

// ---- the row of a finished level ----
const row = [
  { x: 88, y: 112, size: 74, lean: -10 },
  { x: 240, y: 92, size: 96, lean: 0 },
  { x: 392, y: 112, size: 74, lean: 10 },
]

/** Stars drop into their sockets from the left; a light bursts where one lands. */
function starRow(earned: number): LayerTable[] {
  const stars = row.slice(0, earned).map(({ x, y, size, lean }, i): LayerTable[] => {
    const lands = 14 + i * 11
    return [
      {
        name: `star ${i + 1}`,
        picture: 'star_gold',
        place: [x, y],
        opacity: [
          [lands - 7, 0],
          [lands - 4, 100],
        ],
        scale: [
          [lands - 7, size * 1.35, 'in'],
          [lands, size * 0.86, 'out'],
          [lands + 5, size * 1.08, 'soft'],
          [lands + 10, size],
        ],
        turn: [
          [lands - 7, lean - 70, 'out'],
          [lands + 3, lean],
        ],
      },
      {
        name: `light ${i + 1}`,
        picture: 'star_burst',
        place: [x, y],
        opacity: [
          [lands - 1, 0, 'out'],
          [lands + 2, 100, 'soft'],
          [lands + 16, 0],
        ],
        scale: [
          [lands - 1, size * 0.3, 'out'],
          [lands + 10, size * 0.82],
        ],
        turn: [
          [lands - 1, 0, 'out'],
          [lands + 16, 24],
        ],
      },
    ]
  })
  const sockets = row.map(
    ({ x, y, size, lean }, i): LayerTable => ({
      name: `socket ${i + 1}`,
      picture: 'star_socket',
      place: [x, y],
      scale: size,
      turn: lean,
    }),
  )
  // A later star lies over the earlier ones.
  return [...stars.reverse().flat(), ...sockets]
}

/** Nothing earned: the stars sink into place without any light. */
const grayRow = row.map(
  ({ x, y, size, lean }, i): LayerTable => ({
    name: `star ${i + 1}`,
    picture: 'star_gray',
    place: [
      [i * 5, [x, y - 18], 'soft'],
      [i * 5 + 16, [x, y]],
    ],
    opacity: [
      [i * 5, 0],
      [i * 5 + 8, 100],
    ],
    scale: size,
    turn: [
      [i * 5 + 8, lean, 'soft'],
      [i * 5 + 16, lean + 5, 'soft'],
      [i * 5 + 26, lean],
    ],
  }),
)

// ---- a star on its way from the row to the foot of the window ----
const flight = 22
const goal = { x: 200, y: 890 }

/** The star leaps up, swings out to its own side and dives: the further it falls, the faster. */
function flyingStar(startX: number, swing: number): LayerTable[] {
  const place = (frame: number): readonly [number, number] => {
    const t = Math.min(1, Math.max(0, frame / flight))
    const round = Math.sin(Math.PI * t)
    return [
      Math.round(startX + (goal.x - startX) * t ** 1.6 + swing * round),
      Math.round(150 + (goal.y - 150) * t ** 2.4 - 90 * round * (1 - t)),
    ]
  }
  const path = (delay: number): Track<readonly [number, number]> =>
    Array.from({ length: flight / 2 + 1 }, (_, i) => [i * 2 + delay, place(i * 2)] as const)
  return [
    {
      name: 'star',
      picture: 'star_gold',
      place: path(0),
      opacity: [
        [0, 0],
        [3, 100],
      ],
      scale: [
        [0, 45, 'out'],
        [5, 88, 'soft'],
        [flight - 2, 42, 'in'],
        [flight + 1, 0],
      ],
      turn: [
        [0, 0, 'in'],
        [flight, swing < 0 ? -360 : 360],
      ],
    },
    ...[2, 3, 4].map(
      (delay, i): LayerTable => ({
        name: `sparkle ${i + 1}`,
        picture: 'sparkle',
        place: path(delay),
        opacity: [
          [delay + 2, 0],
          [delay + 5, 85 - i * 20],
          [flight - 1, 85 - i * 20],
          [flight + 2, 0],
        ],
        scale: 110 - i * 25,
        turn: i * 30,
      }),
    ),
    {
      name: 'arrival',
      picture: 'star_burst',
      place: [goal.x, goal.y - 10],
      opacity: [
        [flight - 2, 0, 'out'],
        [flight, 90],
        [flight + 4, 0],
      ],
      scale: [
        [flight - 2, 10, 'out'],
        [flight + 4, 46],
      ],
    },
  ]
}

export default {
  oneGoldStar: () => animation('one star', catalogue.oneGoldStar, starRow(1)),
  twoGoldStars: () => animation('two stars', catalogue.twoGoldStars, starRow(2)),
  threeGoldStars: () => animation('three stars', catalogue.threeGoldStars, starRow(3)),
  threeGrayStars: () => animation('no star', catalogue.threeGrayStars, grayRow),
  flyingStarLeft: () => animation('left star flies', catalogue.flyingStarLeft, flyingStar(100, -24)),
  flyingStarCenter: () => animation('middle star flies', catalogue.flyingStarCenter, flyingStar(200, 36)),
  flyingStarRight: () => animation('right star flies', catalogue.flyingStarRight, flyingStar(300, 24)),
} satisfies Documents
