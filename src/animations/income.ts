import { animation, type LayerTable } from './builder'
import { catalogue, type Documents } from './catalogue'
import type { PictureName } from './pictures'

/** Sparks that stay behind on the way up: when, where and how large. */
const trail = [
  [14, 96, 252, 70],
  [19, 66, 222, 50],
  [23, 104, 214, 90],
  [28, 72, 178, 60],
  [32, 96, 156, 45],
  [35, 46, 138, 90],
  [38, 22, 122, 55],
  [41, 46, 108, 75],
] as const

/** What was sold and the note paid for it flutter up side by side; light bursts where they set off. */
const earning = (goods: PictureName, note: PictureName, burst: PictureName): LayerTable[] => [
  {
    name: 'goods',
    picture: goods,
    place: {
      0: [33.5, 270, 57.765, 269.69, 84.335, 199.951],
      20: [84.088, 178.141, 83.582, 133.507, 24.103, 138.774],
      40: [23.088, 100, 22.977, 54.225, 84, 26.5],
      55: [84, 26.5],
    },
    scale: { 0: 50, 10: 100 },
    opacity: { 0: 0, 10: 100, 45: 100, 55: 0 },
  },
  {
    name: 'note',
    picture: note,
    place: {
      0: [60, 280.5, 85.5, 280.583, 111.5, 221.917],
      20: [111, 194, 108.5, 149.083, 50.729, 141.963],
      40: [50, 104.5, 49, 53.083, 111, 35.5],
      55: [111, 35.5],
    },
    turn: { 0: 0, 20: 20, 40: 0, 55: 20 },
    scale: { 0: 50, 10: 100 },
    opacity: { 0: 0, 10: 100, 45: 100, 55: 0 },
  },
  {
    name: 'burst',
    picture: burst,
    place: {
      0: [62.5, 273, 71.833, 259.333, 114.167, 213],
      20: [118.5, 191, 122.833, 169, 93.5, 149.333],
      30: [88.5, 141],
    },
    turn: { 0: 0, 30: 180 },
    scale: { 0: 0, 10: 100, 20: 100, 30: 0 },
    opacity: { 0: 0, 10: 100, 14: 100, 30: 0 },
  },
  ...trail.map(
    ([frame, x, y, size], i): LayerTable => ({
      name: `spark ${i + 1}`,
      picture: 'dollars_spark',
      place: { [frame]: [x, y], [frame + 14]: [x, y + 16] },
      turn: { [frame]: 0, [frame + 14]: 80 },
      scale: { [frame]: 0, [frame + 4]: size, [frame + 14]: 0 },
    }),
  ),
]

export default {
  dollarsPopcorn: () =>
    animation(
      'popcorn sold',
      catalogue.dollarsPopcorn,
      earning('dollars_popcorn_0', 'dollars_popcorn_1', 'dollars_popcorn_2'),
    ),
  dollarsTickets: () =>
    animation(
      'tickets sold',
      catalogue.dollarsTickets,
      earning('dollars_tikets_0', 'dollars_tikets_1', 'dollars_tikets_2'),
    ),
} satisfies Documents
