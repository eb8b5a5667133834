import { animation, type LayerTable } from './builder'
import { type AnimationKey, catalogue, type Documents } from './catalogue'
import type { PictureName } from './pictures'

/** A card lies face down in the first frame, turns over, and shows its face from frame 17 on. */
const reveal = (face: PictureName): LayerTable[] => [
  { name: 'face', picture: face, place: [83, 120.5], scale: { 8: [0, 100], 17: [100, 100] } },
  {
    name: 'back',
    picture: 'card_front',
    place: [83, 120.5],
    scale: { 0: [100, 100], 8: [2, 100], 11: [0, 100] },
  },
]

const lamps = 15
const round = catalogue.counterRound.frames
const ring: LayerTable[] = [
  ...Array.from({ length: lamps }, (_, i): LayerTable => {
    const angle = ((i + 0.5) * 2 * Math.PI) / lamps - Math.PI / 2
    const out = Math.round(((i + 1) * round) / lamps)
    return {
      name: `lamp ${i + 1}`,
      picture: 'count_lamp',
      place: [150 + 126 * Math.cos(angle), 150 + 126 * Math.sin(angle)],
      turn: (angle * 180) / Math.PI + 90,
      opacity: [
        [out - 5, 100],
        [out, 0],
      ],
    }
  }),
  { name: 'ring', picture: 'count_ring' },
]

const typing = [0, 1, 2].map(
  (i): LayerTable => ({
    name: `dot ${i + 1}`,
    picture: 'typing_dot',
    place: [
      [i * 5, [28 + i * 32, 38], 'out'],
      [i * 5 + 6, [28 + i * 32, 22], 'in'],
      [i * 5 + 12, [28 + i * 32, 38]],
    ],
  }),
)

const ringing: LayerTable[] = [
  {
    name: 'phone',
    picture: 'phone',
    place: [100, 100],
    turn: [0, 30].flatMap(start => [
      [start, 0] as const,
      ...[1, 2, 3, 4, 5, 6, 7].map(i => [start + i * 2, i % 2 ? 8 - i * 0.6 : i * 0.6 - 8] as const),
      [start + 17, 0] as const,
    ]),
  },
  ...[0, 30].map(
    (start, i): LayerTable => ({
      name: `ring ${i + 1}`,
      picture: 'tap_ring',
      place: [100, 100],
      scale: [
        [start, 80, 'out'],
        [start + 22, 160],
      ],
      opacity: [
        [start, 0],
        [start + 3, 90, 'soft'],
        [start + 22, 0],
      ],
    }),
  ),
]

/** Most faces are named after their document. */
const card = (key: AnimationKey & PictureName) => () => animation('card', catalogue[key], reveal(key))

export default {
  card10coins: card('card10coins'),
  card20coins: card('card20coins'),
  card30coins: card('card30coins'),
  cardChestElement1: card('cardChestElement1'),
  card200dollars: card('card200dollars'),
  card500dollars: card('card500dollars'),
  card1000dollars: card('card1000dollars'),
  card2000dollars: card('card2000dollars'),
  cardBusted: () => animation('card', catalogue.cardBusted, reveal('card_busted')),
  counterRound: () => animation('countdown ring', catalogue.counterRound, ring),
  typing: () => animation('typing', catalogue.typing, typing),
  phoneVibration: () => animation('phone rings', catalogue.phoneVibration, ringing),
} satisfies Documents
