import { animation, type LayerTable, type Pair } from './builder'
import { catalogue, type Documents } from './catalogue'

// ---- lamps beside a prize: green and blue by turns ----
const strip = (side: 'left' | 'right'): LayerTable[] => {
  // The strip at the other side is its mirror image.
  const scale: Pair = side === 'left' ? [100, 100] : [-100, 100]
  return [
    {
      name: 'green lamps',
      picture: `img_win_glow_${side}_0`,
      opacity: { 9: 0, 10: 100, 29: 100, 30: 0, 50: 0, 51: 100, 70: 100, 71: 0 },
      scale,
    },
    {
      name: 'blue lamps',
      picture: `img_win_glow_${side}_1`,
      opacity: { 29: 0, 30: 100, 50: 100, 51: 0, 70: 0, 71: 100, 90: 100, 91: 0 },
      scale,
    },
    { name: 'lamps off', picture: `img_win_glow_${side}_2`, scale },
  ]
}

// ---- fireworks ----
/** Dots light up one after another, from the foot of the canvas to its top. */
const dots = (
  [
    ['firework_0', [311, 189]],
    ['firework_1', [207.5, 267]],
    ['firework_2', [418.5, 266]],
    ['firework_3', [360.5, 388]],
    ['firework_4', [266.5, 389]],
    ['firework_5', [463.5, 436.5]],
    ['firework_6', [153.5, 435]],
    ['firework_7', [223.5, 537]],
    ['firework_8', [401.5, 536.5]],
  ] as const
).map(([picture, place], i): LayerTable => {
  const on = 18 - 2 * i
  return {
    name: `dot ${9 - i}`,
    picture,
    place,
    opacity: { [on]: 0, [on + 2]: 100, [on + 12]: 100, [on + 15]: 0 },
    ease: i ? 'soft' : 'even',
  }
})

/** A stick shoots up from `from`, stands still, and leaves upwards and outwards. */
const stick = (
  name: string,
  picture: 'firework_12' | 'firework_13' | 'firework_16' | 'firework_17' | 'firework_18',
  [enters, leaves]: Pair,
  from: Pair,
  there: Pair,
  to: Pair,
): LayerTable => ({
  name,
  picture,
  place: { [enters]: from, [enters + 3]: there, [leaves]: there, [leaves + 6]: to },
  opacity: { [enters]: 0, [enters + 3]: 100, [leaves]: 100, [leaves + 6]: 0 },
  scale: { [enters]: 50, [enters + 3]: 100, [leaves]: 100, [leaves + 6]: 50 },
  turn: { [leaves]: 0, [leaves + 6]: Math.sign(to[0] - there[0]) * 30 },
  ease: 'soft',
})

/** A spark pops, fades, flashes once more and goes, growing and drifting outwards through the three points. */
function spark(
  name: string,
  picture: 'firework_9' | 'firework_10' | 'firework_14' | 'firework_15',
  [pops, fades, flashes, glows, gone]: readonly number[],
  [[x0, y0], [x1, y1], [x2, y2]]: readonly Pair[],
  lastTurn: number,
): LayerTable {
  const [leanX, leanY] = [(x2 - x0) / 6, (y2 - y0) / 6]
  return {
    name,
    picture,
    place: {
      [pops]: [x0, y0, x0 + (x1 - x0) / 6, y0 + (y1 - y0) / 6, x1 - leanX, y1 - leanY],
      [fades]: [x1, y1, x1 + leanX, y1 + leanY, x2 - (x2 - x1) / 6, y2 - (y2 - y1) / 6],
      [flashes]: [x2, y2],
    },
    opacity: { [pops]: 0, [fades]: 100, [flashes]: 0, [glows]: 100, [gone]: 0 },
    scale: { [pops]: 50, [fades]: 100, [glows]: 100, [gone]: 130 },
    turn: { [pops]: -60, [fades]: 0, [flashes]: 60, [glows]: 0, [gone]: lastTurn },
    ease: 'soft',
  }
}

const fireworks: LayerTable[] = [
  ...dots,
  spark(
    'blue circle',
    'firework_9',
    [6, 9, 22, 25, 34],
    [
      [404, 194],
      [444, 154],
      [484, 114],
    ],
    -60,
  ),
  spark(
    'green circle',
    'firework_10',
    [9, 12, 18, 21, 30],
    [
      [221, 214],
      [181, 154],
      [141, 114],
    ],
    60,
  ),
  {
    name: 'middle star',
    picture: 'firework_11',
    place: { 5: [312, 388.5], 8: [312, 288.5], 20: [312, 288.5], 28: [312, 248.5] },
    opacity: { 5: 0, 8: 100, 19: 0, 20: 0, 24: 100, 28: 0 },
    scale: { 5: 50, 8: 100 },
    turn: { 5: -60, 8: 0, 19: 30, 24: 0, 28: -30 },
    ease: 'soft',
  },
  stick('top left stick', 'firework_12', [4, 19], [236.5, 261.5], [236.5, 201.5], [196.5, 141.5]),
  stick('top right stick', 'firework_13', [4, 19], [387, 260.5], [387, 200.5], [427, 140.5]),
  spark(
    'left star',
    'firework_14',
    [7, 10, 16, 19, 28],
    [
      [163.5, 376.5],
      [123.5, 316.5],
      [83.5, 276.5],
    ],
    60,
  ),
  spark(
    'right star',
    'firework_15',
    [4, 7, 19, 22, 28],
    [
      [459.5, 377],
      [499.5, 317],
      [539.5, 277],
    ],
    -60,
  ),
  stick('lower right stick', 'firework_16', [2, 13], [426.5, 482], [426.5, 422], [466.5, 342]),
  stick('lower left stick', 'firework_17', [2, 13], [198, 483.5], [198, 423.5], [158, 343.5]),
  stick('middle stick', 'firework_18', [0, 10], [311.5, 551], [311.5, 467], [311.5, 407]),
]

export default {
  winGlowLeft: () => animation('left lamps', catalogue.winGlowLeft, strip('left')),
  winGlowRight: () => animation('right lamps', catalogue.winGlowRight, strip('right')),
  fireworks: () => animation('fireworks', catalogue.fireworks, fireworks),
} satisfies Documents
