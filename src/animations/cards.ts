import { animation, type LayerTable } from './builder'
import { catalogue, type Documents } from './catalogue'
import type { PictureName } from './pictures'

/** A card lies face down in the first frame, swings over with a little tilt, and shows its face from then on. */
const reveal = (face: PictureName): LayerTable[] => [
  {
    name: 'gleam',
    picture: 'sparkle',
    place: [
      [10, [30, 200], 'soft'],
      [22, [132, 34]],
    ],
    scale: [
      [10, 30, 'out'],
      [16, 150, 'in'],
      [22, 30],
    ],
    opacity: [
      [10, 0],
      [13, 100],
      [19, 100],
      [22, 0],
    ],
  },
  {
    name: 'face',
    picture: face,
    scale: [
      [8, [0, 94], 'out'],
      [16, [100, 100]],
    ],
    turn: [
      [8, 4, 'out'],
      [16, 0],
    ],
  },
  {
    name: 'back',
    picture: 'card_back',
    scale: [
      [0, [100, 100], 'in'],
      [8, [0, 94]],
    ],
    turn: [
      [0, 0, 'in'],
      [8, -4],
    ],
  },
]

const second = catalogue.counterNumbers.frameRate
/** Each number falls into place and leaves at its full second; the last one stays. */
const countdown = ([5, 4, 3, 2, 1] as const).map((number, i): LayerTable => {
  const start = i * second
  return {
    name: `${number}`,
    picture: `count_${number}`,
    place: [165, 175],
    frames: [start, number === 1 ? catalogue.counterNumbers.frames + 1 : start + second],
    scale: [
      [start, 128, 'out'],
      [start + 7, 96, 'soft'],
      [start + 12, 100],
    ],
  }
})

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

const card = (key: keyof typeof faces) => () => animation('card', catalogue[key], reveal(faces[key]))
const faces = {
  card10coins: 'card_coins10',
  card20coins: 'card_coins20',
  card30coins: 'card_coins30',
  cardChestElement1: 'card_chest',
  card200dollars: 'card_dollars200',
  card500dollars: 'card_dollars500',
  card1000dollars: 'card_dollars1000',
  card2000dollars: 'card_dollars2000',
  cardBusted: 'card_busted',
} as const

export default {
  card10coins: card('card10coins'),
  card20coins: card('card20coins'),
  card30coins: card('card30coins'),
  cardChestElement1: card('cardChestElement1'),
  card200dollars: card('card200dollars'),
  card500dollars: card('card500dollars'),
  card1000dollars: card('card1000dollars'),
  card2000dollars: card('card2000dollars'),
  cardBusted: card('cardBusted'),
  counterNumbers: () => animation('countdown', catalogue.counterNumbers, countdown),
  counterRound: () => animation('countdown ring', catalogue.counterRound, ring),
  typing: () => animation('typing', catalogue.typing, typing),
  phoneVibration: () => animation('phone rings', catalogue.phoneVibration, ringing),
} satisfies Documents
