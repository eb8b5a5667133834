import { animation, type LayerTable, type Mask, type Pair } from './builder'
import { catalogue, type Documents } from './catalogue'

// The van of the collectors stops between ticket office and kiosk, and their takings fly into its hatch. It brings them
// away, and comes back with what the other houses took.

// ---- signs ----
/** Fifteen blinks, half a second each; then the sign stays lit. */
const blink = (delay: number) =>
  Object.fromEntries(
    Array.from({ length: 31 }, (_, i) => [Math.ceil((i * 47) / 8 - 0.5) + delay, i % 2 ? 0 : 100]),
  )

// ---- money ----
const [landed, office, kiosk]: Pair[] = [
  [315, 184],
  [118, 169],
  [518, 169],
]
const notes: LayerTable[] = [
  {
    name: 'note from the kiosk',
    picture: 'venicle_9',
    scale: 80,
    place: {
      61: [...kiosk, 503, 152, 555.165, 66.06],
      68: [428, 67, 311.333, 67.862, 313.333, 184],
      76: [...landed, 316.667, 184, 499.167, 188.5],
      91: [...kiosk, 536.833, 149.5, 555.165, 66.06],
      98: [428, 67, 311.333, 67.862, 313.333, 184],
      106: landed,
    },
    turn: { 61: 90, 68: 0, 76: -90, 91: 90, 98: 0, 106: -90 },
    opacity: { 59: 0, 61: 100, 76: 100, 78: 0, 89: 0, 91: 100, 106: 100, 108: 0 },
  },
  {
    name: 'note from the ticket office',
    picture: 'venicle_9',
    scale: 80,
    place: {
      46: [...office, 139.167, 152, 117.871, 70.148],
      53: [245, 67, 331.333, 64.862, 313.333, 184],
      61: [...landed, 316.667, 184, 129.667, 188.5],
      76: [...office, 106.333, 149.5, 117.871, 70.148],
      83: [245, 67, 331.333, 64.862, 313.333, 184],
      91: landed,
    },
    turn: { 46: -90, 53: 0, 61: 90, 76: -90, 83: 0, 91: 90 },
    opacity: { 44: 0, 46: 100, 61: 100, 63: 0, 74: 0, 76: 100, 91: 100, 93: 0 },
  },
]

// ---- smoke: white clouds cut out of a plane, a new outline in every frame ----
const plane: Pair = [4096, 2304]
const shrunk = 0.46875 // the plane fills a scene of 1920 x 1080

type Extent = readonly [left: number, right: number, top: number, bottom: number]
const lobes = 13
/** A cloud of round lobes that fills the extent; `turn` moves its lobes around. */
function cloud([left, right, top, bottom]: Extent, turn: number): Mask['outlines'][number] {
  const points = Array.from({ length: lobes * 4 }, (_, i) => {
    const angle = ((i + turn) * 2 * Math.PI) / (lobes * 4)
    const reach = [0.84, 0.97, 1, 0.97][i % 4] * (1 - 0.1 * Math.sin(angle * 3 + turn))
    return [reach * Math.cos(angle), reach * Math.sin(angle)]
  })
  const [xs, ys] = [points.map(([x]) => x), points.map(([, y]) => y)]
  const fit = (value: number, values: number[], from: number, to: number) => {
    const [low, high] = [Math.min(...values), Math.max(...values)]
    return Math.round((from + ((value - low) / (high - low)) * (to - from)) / shrunk)
  }
  const v = points.map(([x, y]) => [fit(x, xs, left, right), fit(y, ys, top, bottom)])
  // Lobes meet in a notch; everywhere else the outline runs smoothly.
  const tangents = v.map((_, i) => {
    if (i % 4 === 0) return [0, 0]
    const [before, after] = [v.at(i - 1)!, v[(i + 1) % v.length]]
    return [0, 1].map(axis => Math.round((after[axis] - before[axis]) / 6))
  })
  return { v, o: tangents, i: tangents.map(([x, y]) => [-x, -y]), c: true }
}
/** A cloud for each frame from `start` on: the given ones, then on towards `end` in even steps. */
function drifting(start: number, given: Extent[], end: Extent): Mask['outlines'] {
  const last = given.at(-1)!
  const left = 22 - start - given.length
  const rest = Array.from({ length: left }, (_, i) =>
    last.map((value, side) => value + ((end[side] - value) * (i + 1)) / left),
  ) as unknown as Extent[]
  return Object.fromEntries([...given, ...rest].map((extent, i) => [start + i, cloud(extent, i * 0.4)]))
}
const smoke: LayerTable[] = [
  {
    name: 'smoke',
    plane,
    frames: [0, 23],
    place: [960, 540],
    scale: shrunk * 100,
    masks: [
      {
        outlines: drifting(
          0,
          [
            [125, 230, 645, 730],
            [120, 370, 625, 740],
            [120, 495, 565, 790],
            [130, 780, 420, 820],
            [135, 985, 310, 915],
            [185, 1305, 245, 920],
            [970, 1245, 175, 405],
            [1015, 1270, 150, 370],
            [1130, 1305, 140, 275],
          ],
          [1290, 1330, 60, 90],
        ),
        opacity: { 0: 100, 22: 0 },
      },
      {
        outlines: {
          3: cloud([640, 900, 300, 520], 2),
          ...drifting(6, [[230, 960, 260, 880]], [620, 700, 150, 200]),
        },
        opacity: { 0: 0, 3: 100, 4: 0, 6: 100, 22: 0 },
      },
      {
        outlines: drifting(6, [[880, 1240, 420, 860]], [1180, 1220, 330, 360]),
        opacity: { 0: 0, 6: 100, 22: 0 },
      },
    ],
  },
]
const haze = (name: string, start: number, place: Pair, scale: Pair, opacity: number): LayerTable => ({
  name,
  scene: ['smoke', 1920, 1080],
  frames: [start, start + 23],
  place,
  scale,
  opacity,
})

/** What the exhaust and the tyres leave behind swells, rolls and thins out. */
const puff = (start: number, [x, y]: Pair, size: number): LayerTable => ({
  name: `puff at ${start}`,
  picture: 'venicle_puff',
  place: [
    [start, [x, y], 'out'],
    [start + 26, [x - size * 0.5, y - size * 0.45]],
  ],
  turn: { [start]: 0, [start + 26]: -50 },
  scale: [
    [start, size * 0.25, 'out'],
    [start + 26, size],
  ],
  opacity: [
    [start - 1, 0],
    [start, 95],
    [start + 10, 80],
    [start + 26, 0],
  ],
})

// ---- van ----
const stands: Pair = [315, 291]
/** Frames at which it stops, starts its engine, drives away, is gone, appears again and stops again. */
const [stops, starts, leaves, gone, returns, back] = [36, 122, 140, 170, 196, 232]
const lands = [61, 76, 91, 106]
const exhaust = [186, 270] as const

/** It gives way under each note, shakes while its engine starts, and sinks once more under the second load. */
const springs = Object.fromEntries([
  ...lands.flatMap(frame => [
    [frame, [100, 100]],
    [frame + 2, [103, 94]],
    [frame + 5, [99, 102]],
    [frame + 8, [100, 100]],
  ]),
  ...Array.from({ length: 10 }, (_, i) => [starts + i * 2, [100, i % 2 ? 97.5 : 100]]),
  [leaves + 2, [100, 100]],
  [back, [100, 100]],
  [back + 3, [102, 95]],
  [back + 7, [99, 102]],
  [back + 11, [100, 100]],
])
/** It dips forward when it brakes. */
const brakes = (stop: number): [number, number][] => [
  [stop - 12, 0],
  [stop - 2, 3],
  [stop + 3, -1.5],
  [stop + 7, 0],
]
/** The lamps greet before the engine starts, and when the van is back. */
const greets = (frame: number): [number, number, 'hold'][] => [
  [frame, 100, 'hold'],
  [frame + 4, 0, 'hold'],
  [frame + 8, 100, 'hold'],
]

/** The heap grows with each note, sinks into the hatch, and towers over the roof when the van comes back. */
const heap: [number, Pair][] = [
  ...lands.flatMap((frame, i): [number, Pair][] => [
    [frame, [-2, -117 - i * 11]],
    [frame + 4, [-2, -128 - i * 11]],
  ]),
  [starts - 8, [-2, -161]],
  [starts - 4, [-2, -166]],
  [starts + 2, [-2, -104]],
  [gone, [-2, -104]],
  [returns, [-2, -172]],
  [back, [-2, -172]],
  [back + 4, [6, -182]],
  [back + 9, [-2, -171]],
]
/** Notes that the wind takes from the roof. */
const lost = (start: number, [x, y]: Pair, drift: number): LayerTable => ({
  name: `lost note at ${start}`,
  picture: 'venicle_9',
  place: [
    [start, [x, y, x - 20, y - 60, x - drift * 0.4, y - 50], 'out'],
    [start + 14, [x - drift * 0.6, y - 10, x - drift * 0.9, y + 30, x - drift * 0.6, y + 60]],
    [start + 40, [x - drift, y + 118]],
  ],
  turn: { [start]: 0, [start + 14]: -70, [start + 28]: 40, [start + 40]: 0 },
  scale: 52,
  opacity: { [start - 1]: 0, [start]: 100, [start + 50]: 100, [start + 60]: 0 },
})

const scene: LayerTable[] = [
  { name: 'kiosk sign, second state', picture: 'venicle_3', place: [517, 151], opacity: blink(3) },
  ...[stops - 5, stops - 1].map((frame, i) => puff(frame, [exhaust[0] + i * 30, 278], 90 - i * 15)),
  ...[50, 66, 82, 98].map(frame => puff(frame, exhaust, 34)),
  ...[0, 4, 8, 12, 16].map(late => puff(starts + late, exhaust, 50 + late * 2.5)),
  ...[2, 7, 12, 16, 20].map((late, i) =>
    puff(leaves + late, [exhaust[0] + 8 + i * i * 16, 276], 110 - i * 8),
  ),
  ...[back - 6, back - 2].map((frame, i) => puff(frame, [exhaust[0] + i * 30, 278], 90 - i * 15)),
  puff(back + 16, exhaust, 34),
  puff(back + 30, exhaust, 24),
  lost(leaves + 12, [350, 138], 74),
  lost(leaves + 17, [420, 134], 58),
  {
    name: 'road',
    place: [
      [0, [-260, 291], 'out'],
      [stops, stands],
      [leaves, stands, 'in'],
      [gone, [830, 291], 'hold'],
      [returns, [-260, 291], 'out'],
      [back, stands],
    ],
    opacity: 0,
  },
  {
    name: 'headlight',
    picture: 'venicle_0',
    parent: 'road',
    place: [168, -54],
    opacity: [
      [stops + 4, 100],
      [stops + 10, 0, 'hold'],
      ...greets(starts - 14),
      [back + 8, 0, 'hold'],
      ...greets(back + 18),
      [back + 30, 0],
    ],
  },
  {
    name: 'van',
    picture: 'venicle_2',
    parent: 'road',
    joint: [134, 152],
    place: [0, 0],
    // It rears up when it drives off.
    turn: [...brakes(stops), [leaves, 0], [leaves + 7, -5], [leaves + 22, 0], ...brakes(back)],
    scale: springs,
  },
  { name: 'money in the hatch', picture: 'venicle_1', parent: 'road', place: heap },
  {
    name: 'money below it',
    picture: 'venicle_1',
    parent: 'road',
    place: [2, -148],
    scale: [-122, 112],
    opacity: [
      [0, 0, 'hold'],
      [gone, 100],
    ],
  },
  haze('haze', stops - 6, [330, 196], [30, 26], 40),
  haze('haze in front', stops - 2, [250, 230], [-16, 15], 35),
  { name: 'kiosk sign', picture: 'venicle_4', place: [517, 151], opacity: blink(0) },
  { name: 'ticket sign, second state', picture: 'venicle_5', place: [115, 153], opacity: blink(3) },
  { name: 'ticket sign', picture: 'venicle_6', place: [115, 154], opacity: blink(0) },
  { name: 'kiosk', picture: 'venicle_7', place: [519, 207.5] },
  { name: 'ticket office', picture: 'venicle_8', joint: [76, 162.5], place: [115, 294.5] },
  ...notes,
]

export default {
  collectorsVenicle: () => animation('takings', catalogue.collectorsVenicle, scene, { smoke }),
} satisfies Documents
