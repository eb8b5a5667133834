import { animation, type LayerTable, type Place } from './builder'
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
/** It leaps up, swings to the middle and drops, turning and shrinking on its way. */
const flyingStar = (from: Place, size: number, lean: number, turn: number): LayerTable[] => [
  {
    name: 'star',
    picture: 'flyingStar',
    place: { 0: from, 23: [200, 915.5] },
    opacity: { 0: 0, 6: 100 },
    scale: { 0: size, 9: 70, 23: 0 },
    turn: { 0: lean, 9: 0, 13: 0, 23: turn },
  },
]

export default {
  oneGoldStar: () => animation('one star', catalogue.oneGoldStar, starRow(1)),
  twoGoldStars: () => animation('two stars', catalogue.twoGoldStars, starRow(2)),
  threeGoldStars: () => animation('three stars', catalogue.threeGoldStars, starRow(3)),
  threeGrayStars: () => animation('no star', catalogue.threeGrayStars, grayRow),
  flyingStarLeft: () =>
    animation(
      'left star flies',
      catalogue.flyingStarLeft,
      flyingStar([72, 131.5, 237.333, -164.5, 178.667, 784.833], 36.7, -30, 90),
    ),
  flyingStarCenter: () =>
    animation(
      'middle star flies',
      catalogue.flyingStarCenter,
      flyingStar([200, 133.5, 197.333, -218.5, 200, 785.167], 66.7, 0, 90),
    ),
  flyingStarRight: () =>
    animation(
      'right star flies',
      catalogue.flyingStarRight,
      flyingStar([314, 131.5, 127.333, -162.5, 219, 784.833], 66.7, 30, -90),
    ),
} satisfies Documents
