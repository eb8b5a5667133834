import { animation, type LayerTable, type Track } from './builder'
import { catalogue, type Documents } from './catalogue'
import type { PictureName } from './pictures'

/** Money flutters up like a leaf in the wind; what was sold hops after it and falls behind. */
function earning(goods: PictureName): LayerTable[] {
  const flutter = (
    middle: number,
    wide: number,
    start: number,
    top: number,
  ): Track<readonly [number, number]> =>
    Array.from({ length: 9 }, (_, i) => {
      const t = i / 8
      return [
        start + i * 6,
        [middle + wide * Math.sin(t * 7) * (1 - t * 0.4), 270 - (270 - top) * t ** 0.8],
      ] as const
    })
  return [
    {
      name: 'note',
      picture: 'money_note',
      place: flutter(80, 20, 2, 50),
      turn: [
        [2, -24, 'soft'],
        [16, 16, 'soft'],
        [30, -12, 'soft'],
        [50, 6],
      ],
      scale: [
        [2, 30, 'spring'],
        [12, 88],
      ],
      opacity: [
        [2, 0],
        [5, 100, 'hold'],
        [44, 100, 'soft'],
        [56, 0],
      ],
    },
    {
      name: 'goods',
      picture: goods,
      place: [
        [0, [80, 270], 'out'],
        [16, [46, 150], 'soft'],
        [40, [38, 205]],
      ],
      turn: [
        [0, 0],
        [40, -50],
      ],
      scale: [
        [0, 25, 'out'],
        [12, 66, 'soft'],
        [40, 40],
      ],
      opacity: [
        [0, 0],
        [3, 100, 'hold'],
        [26, 100, 'soft'],
        [40, 0],
      ],
    },
    {
      name: 'light',
      picture: 'star_burst',
      place: [80, 262],
      scale: [
        [0, 10, 'out'],
        [12, 56],
      ],
      opacity: [
        [0, 90, 'soft'],
        [14, 0],
      ],
    },
  ]
}

type Step = 2 | 4 | 6 | 8 | 10 | 12 | 14 | 16 | 18
/** The old number drops out of the badge, the new one drops in; then the badge flies to its button at the right edge. */
function boost(to: Step): LayerTable[] {
  const from = (to - 2) as Step
  const swap = 34
  return [
    {
      name: 'new number',
      picture: `boost_${to}`,
      parent: 'badge',
      place: [
        [swap, [135, 60], 'in'],
        [swap + 7, [135, 142], 'out'],
        [swap + 11, [135, 130], 'soft'],
        [swap + 15, [135, 135]],
      ],
      opacity: [
        [swap, 0],
        [swap + 4, 100, 'hold'],
        [80, 100],
        [88, 0],
      ],
    },
    {
      name: 'old number',
      picture: `boost_${from}`,
      parent: 'badge',
      place: [
        [swap - 4, [135, 135], 'in'],
        [swap + 6, [135, 215]],
      ],
      opacity: [
        [0, 0],
        [5, 100, 'hold'],
        [swap, 100],
        [swap + 6, 0],
      ],
    },
    {
      name: 'badge',
      picture: 'boost_badge',
      place: [
        [66, [375, 150], 'soft'],
        [84, [654, 150]],
      ],
      scale: [
        [0, 20, 'spring'],
        [12, 92, 'soft'],
        [swap + 6, 92, 'out'],
        [swap + 10, 104, 'soft'],
        [swap + 18, 92, 'hold'],
        [66, 92, 'soft'],
        [84, 68],
      ],
      turn: [
        [swap + 6, 0, 'out'],
        [swap + 9, 5, 'soft'],
        [swap + 13, -4, 'soft'],
        [swap + 18, 0],
      ],
      opacity: [
        [0, 0],
        [5, 100, 'hold'],
        [80, 100],
        [88, 0],
      ],
    },
    {
      name: 'light',
      picture: 'star_burst',
      place: [375, 150],
      scale: [
        [swap + 6, 60, 'out'],
        [swap + 24, 122],
      ],
      turn: [
        [swap + 6, 0],
        [swap + 24, 30],
      ],
      opacity: [
        [swap + 5, 0],
        [swap + 7, 100, 'soft'],
        [swap + 24, 0],
      ],
    },
  ]
}
const boosted = (to: Exclude<Step, 2>) => () => animation('booster', catalogue[`boost${to}x`], boost(to))

export default {
  dollarsPopcorn: () => animation('popcorn sold', catalogue.dollarsPopcorn, earning('money_popcorn')),
  dollarsTickets: () => animation('tickets sold', catalogue.dollarsTickets, earning('money_tickets')),
  boost4x: boosted(4),
  boost6x: boosted(6),
  boost8x: boosted(8),
  boost10x: boosted(10),
  boost12x: boosted(12),
  boost14x: boosted(14),
  boost16x: boosted(16),
  boost18x: boosted(18),
} satisfies Documents
