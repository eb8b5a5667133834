import { animation, type LayerTable, type Pair } from './builder'
import { catalogue, type Documents } from './catalogue'
import type { PictureName } from './pictures'

/** It rattles, hops because nothing more fits in, and rattles again. */
const fullSafe = (safe: PictureName, glow: PictureName): LayerTable[] => [
  {
    name: 'safe',
    picture: safe,
    joint: [38.5, 86],
    place: { 42: [66, 109], 49: [66, 104], 57: [66, 109] },
    turn: { 12: 0, 13: 3, 15: -3, 16: 0, 17: 3, 19: -3, 84: 0, 85: 3, 87: -3, 88: 0, 89: 3, 91: -3, 92: 0 },
    scale: {
      37: [100, 100],
      40: [100, 95],
      46: [100, 105],
      49: [100, 100],
      53: [100, 105],
      57: [100, 100],
      60: [100, 95],
      63: [100, 100],
    },
  },
  { name: 'glow', picture: glow, place: [66, 66], opacity: 80, turn: { 0: 0, 120: 360 } },
]

/** A badge that pulses every second; its sign wiggles and swells by turns. */
const badge = (sign: PictureName, disc: PictureName, signAt: Pair, discAt: Pair): LayerTable[] => [
  {
    name: 'dollar',
    picture: sign,
    joint: [9.204, 14.898],
    place: signAt,
    turn: { 0: 0, 3: 20, 9: -20, 12: 0, 42: 0, 45: 20, 51: -20, 54: 0, 84: 0, 87: 20, 93: -20, 96: 0 },
    scale: { 21: 100, 27: 110, 33: 100, 63: 100, 69: 110, 75: 100, 102: 100, 108: 110, 114: 100 },
    ease: 'settle',
  },
  {
    name: 'disc',
    picture: disc,
    place: discAt,
    scale: {
      0: 100,
      12: 120,
      24: 100,
      36: 120,
      48: 100,
      60: 120,
      72: 100,
      84: 120,
      96: 100,
      108: 120,
      120: 100,
    },
  },
]

export default {
  safe: () => animation('safe', catalogue.safe, fullSafe('safe_0', 'safe_1')),
  newSafe: () =>
    animation('full safe', catalogue.newSafe, [
      ...badge('new_safe_0', 'new_safe_1', [93.5, 39], [94, 38]),
      ...fullSafe('new_safe_2', 'new_safe_3'),
    ]),
  redDollar: () =>
    animation('dollar', catalogue.redDollar, badge('redDollar', 'redDollarBack', [37, 38.5], [37.5, 37.5])),
} satisfies Documents
