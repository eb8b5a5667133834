import { animation, type LayerTable } from './builder'
import { catalogue, type Documents } from './catalogue'

/** One pass from beyond the left edge to beyond the right one, swaying and sinking a little. */
const balloon: LayerTable[] = [
  {
    name: 'badge',
    picture: 'baloon_green_0',
    parent: 'balloon',
    place: [64.126, 190.472],
    opacity: { 0: 100, 20: 0, 40: 100, 61: 0, 81: 100, 100: 0, 120: 100, 139: 0, 159: 100, 179: 0 },
  },
  {
    name: 'balloon',
    picture: 'baloon_green_1',
    place: {
      0: [-98, 110, -37.136, 122.606, 75.258, 123.883],
      46: [210.098, 151.81, 305.16, 171.498, 411.377, 216.573],
      90: [518.559, 240.326, 623.366, 263.553, 729.094, 260.305],
      133: [826.216, 280.893, 988.096, 315.209, 1126.065, 303.516],
      178: [1196, 318],
    },
    turn: { 0: 0, 46: 8, 90: 2, 133: 10, 178: 2 },
  },
  {
    name: 'burst',
    picture: 'baloon_green_2',
    parent: 'balloon',
    place: [64.5, 193],
    scale: 120,
    turn: { 0: 0, 179: 120 },
    opacity: 80,
  },
]

export default { baloonGreen: () => animation('balloon', catalogue.baloonGreen, balloon) } satisfies Documents
