import { animation, type LayerTable, type Track } from './builder'
import { catalogue, type Documents } from './catalogue'

/** A lamp that stutters before it burns: each entry is a frame at which it goes on or off, beginning with on. */
function flicker(...switches: number[]): Track<number> {
  return [[0, 0, 'hold'], ...switches.map((frame, i) => [frame, i % 2 ? 12 : 100, 'hold'] as const)]
}

// The current comes in at the reel, runs along the film and lights the star; then the marquee wakes, letter by letter.
const letters = [
  flicker(152, 155, 160),
  flicker(162),
  flicker(170, 173, 177, 179, 184),
  flicker(178),
  flicker(187, 190, 195),
  flicker(194),
  // This one has a loose contact and drops out once more when all is lit.
  flicker(203, 206, 211, 292, 296, 299, 306),
  flicker(210, 213, 217),
]

/** Neighbouring bulbs take turns until the sign comes to rest with all of them lit. */
const chase = (phase: number): Track<number> => [
  [0, 0, 'hold'],
  ...Array.from({ length: 8 }, (_, i) => [226 + i * 14, i % 2 === phase ? 100 : 0, 'hold'] as const),
  [338, 100],
]

const filmLights = (['logo_film1', 'logo_film2', 'logo_film3', 'logo_film4'] as const).map(
  (picture, i): LayerTable => ({
    name: `film ${i + 1}`,
    picture,
    opacity: [
      [62 + i * 12, 0, 'out'],
      [76 + i * 12, 100],
    ],
  }),
)

const layers: LayerTable[] = [
  ...letters.map(
    (opacity, i): LayerTable => ({
      name: `letter ${i + 1}`,
      picture: `logo_letter${(i + 1) as 1 | 2 | 3 | 4 | 5 | 6 | 7 | 8}`,
      opacity,
    }),
  ),
  { name: 'odd bulbs', picture: 'logo_bulbs1', opacity: chase(0) },
  { name: 'even bulbs', picture: 'logo_bulbs2', opacity: chase(1) },
  {
    name: 'board',
    picture: 'logo_board',
    opacity: [
      [138, 0, 'soft'],
      [164, 100],
    ],
  },
  {
    name: 'star',
    picture: 'logo_star',
    opacity: [
      [112, 0],
      [116, 100],
    ],
    scale: [
      [112, 92, 'out'],
      [122, 114, 'soft'],
      [138, 97, 'soft'],
      [150, 100],
      [316, 100, 'soft'],
      [330, 107, 'soft'],
      [350, 100],
    ],
  },
  {
    name: 'reel',
    picture: 'logo_reel',
    opacity: flicker(20, 24, 30, 33, 42),
    turn: [
      [42, 0, 'soft'],
      [200, 432, 'out'],
      [400, 720],
    ],
  },
  ...filmLights,
  {
    name: 'flash',
    picture: 'logo_flash',
    opacity: [
      [110, 0, 'out'],
      [118, 100, 'soft'],
      [160, 0],
      [316, 0, 'soft'],
      [328, 45, 'soft'],
      [352, 0],
    ],
    scale: [
      [110, 30, 'out'],
      [128, 100],
      [316, 80, 'soft'],
      [352, 100],
    ],
    turn: [
      [110, -10],
      [352, 30],
    ],
  },
  { name: 'ring', picture: 'logo_ring', opacity: flicker(128, 131, 136) },
  { name: 'sign', picture: 'logo_sign' },
]

export default { logo: () => animation('logo', catalogue.logo, layers) } satisfies Documents
