import { animation, type LayerTable, type Pair } from './builder'
import { catalogue, type Documents } from './catalogue'

// A campaign was a success: a disc spins in under a tick, sticks shoot up beside it and burst out around it twice.

type Colour = 'green' | 'red'
/** Eight sticks fly outwards at once. */
const burst = (
  size: 'small' | 'large',
  start: number,
  sticks: (readonly [Colour, from: Pair, to: Pair, more?: Partial<LayerTable>])[],
): LayerTable[] =>
  sticks.map(([colour, from, to, more], i) => ({
    name: `${size} ${colour} stick ${i + 1}`,
    picture: `marketing_${(size === 'small' ? 2 : 0) + (colour === 'red' ? 1 : 0)}` as 'marketing_0',
    frames: [start, catalogue.marketingFinish_en.frames + 1],
    place: { [start]: from, [start + 6]: to },
    opacity: { [start]: 0, [start + 2]: 100, [start + 4]: 100, [start + 6]: 0 },
    ...(size === 'small' && { scale: 75 }),
    ...more,
  }))

/** Shoots up beside the disc, growing from its foot. */
const rising = (colour: Colour, start: number, x: number, [from, to]: Pair): LayerTable => ({
  name: `rising ${colour} stick at ${x}`,
  picture: colour === 'red' ? 'marketing_1' : 'marketing_0',
  joint: [12, 24],
  place: { [start]: [x, from], [start + 10]: [x, to] },
  scale: { [start]: 0, [start + 6]: 100, [start + 10]: 0 },
  opacity: { [start]: 0, [start + 3]: 100, [start + 6]: 100, [start + 10]: 0 },
})

type Label = 'marketing_6' | 'marketing_en_6' | 'marketing_es_6' | 'marketing_id_6'
const badge = (label: Label): LayerTable[] => [
  ...burst('large', 35, [
    ['green', [340, 324], [460, 444]],
    ['green', [160, 174], [70, 84]],
    ['green', [340, 174], [430, 84]],
    ['green', [160, 324], [70, 444], { joint: [12, 38.5], scale: 75, turn: 45 }],
    ['red', [160, 255], [70, 255], { turn: 90 }],
    ['red', [340, 255], [430, 255], { turn: 90 }],
    ['red', [250, 162], [250, 72]],
    ['red', [250, 342], [250, 432]],
  ]),
  ...burst('small', 20, [
    ['green', [370, 249], [490, 249], { turn: 90 }],
    ['green', [130, 249], [10, 249], { turn: 90 }],
    ['green', [250, 129], [250, 9]],
    ['green', [250, 369], [250, 489]],
    ['red', [160, 324], [70, 444], { turn: 45 }],
    ['red', [160, 174], [70, 84], { turn: -45 }],
    ['red', [340, 174], [430, 84], { turn: 45 }],
    ['red', [340, 324], [460, 444], { turn: -45 }],
  ]),
  rising('red', 6, 70, [542.5, 204]),
  rising('red', 6, 430, [542.5, 204]),
  rising('green', 7, 370, [482.5, 144]),
  rising('green', 7, 130, [452.5, 114]),
  {
    name: 'tick',
    picture: 'marketing_4',
    place: { 64: [251.41, 265.737], 71: [251.41, 225.737] },
    turn: [
      [19, -15, 'settle'],
      [21, 15, 'settle'],
      [23, -7.5, 'settle'],
      [25, 7.5, 'settle'],
      [27, 0],
    ],
    scale: { 16: 0, 21: 100, 35: 100, 37: 150, 39: 80, 41: 100, 64: 100, 71: 50 },
    opacity: { 16: 0, 21: 100, 64: 100, 71: 0 },
  },
  {
    name: 'disc',
    picture: 'marketing_5',
    place: [
      [0, [250, 357, 250, 356.5, 250, 374.5], 'settle'],
      [6, [250, 354, 250, 333.5, 250, 244.5], 'settle'],
      [16, [250, 234, 250, 223.5, 250, 289], 'settle'],
      [19, [250, 291, 250, 293, 250, 250.5], 'settle'],
      [21, [250, 246, 250, 241.5, 250, 262.5], 'settle'],
      [23, [250, 264, 250, 265.5, 250, 255], 'settle'],
      [25, [250, 255, 250, 255, 250, 262.5], 'settle'],
      [27, [250, 264]],
      [64, [250, 264]],
      [71, [250, 224]],
    ],
    spin: { 6: -2160, 16: 0 },
    scale: { 6: 0, 16: 100, 64: 100, 71: 50 },
    opacity: { 0: 0, 6: 100, 64: 100, 71: 0 },
  },
  {
    name: 'label',
    picture: label,
    frames: [11, catalogue.marketingFinish_en.frames + 1],
    place: {
      13: [250, 351.829, 250, 363.829, 250, 413.829],
      19: [250, 423.829, 250, 433.829, 250, 413.829],
      21: [250, 411.829],
    },
    opacity: { 13: 0, 21: 100, 67: 100, 74: 0 },
  },
]

export default {
  marketingFinish_ru: () => animation('well done', catalogue.marketingFinish_ru, badge('marketing_6')),
  marketingFinish_en: () => animation('well done', catalogue.marketingFinish_en, badge('marketing_en_6')),
  marketingFinish_es: () => animation('well done', catalogue.marketingFinish_es, badge('marketing_es_6')),
  marketingFinish_id: () => animation('well done', catalogue.marketingFinish_id, badge('marketing_id_6')),
} satisfies Documents
