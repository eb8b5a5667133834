import { animation, type LayerTable, type Mask, type Pair } from './builder'
import { catalogue, type Documents } from './catalogue'

// The van of the collectors stops between ticket office and kiosk, and their takings fly into its hatch.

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
const puff = (name: string, start: number, place: Pair, scale: Pair, opacity: number): LayerTable => ({
  name,
  scene: ['smoke', 1920, 1080],
  frames: [start, start + 23],
  place,
  scale,
  opacity,
})

// ---- van ----
const stops = 36
/** It gives way under each note. */
const landings = [61, 76, 91, 106].flatMap(lands => [
  [lands, [100, 100]],
  [lands + 2, [103, 94]],
  [lands + 5, [99, 102]],
  [lands + 8, [100, 100]],
])
const scene: LayerTable[] = [
  { name: 'kiosk sign, second state', picture: 'venicle_3', place: [517, 151], opacity: blink(3) },
  {
    name: 'road',
    place: [
      [0, [-260, 291], 'out'],
      [stops, [315, 291]],
    ],
    opacity: 0,
  },
  {
    name: 'headlight',
    picture: 'venicle_0',
    parent: 'road',
    place: [168, -54],
    opacity: { [stops + 4]: 100, [stops + 10]: 0 },
  },
  {
    name: 'van',
    picture: 'venicle_2',
    parent: 'road',
    joint: [134, 152],
    place: [0, 0],
    // It dips forward when it brakes.
    turn: { [stops - 12]: 0, [stops - 2]: 3, [stops + 3]: -1.5, [stops + 7]: 0 },
    scale: Object.fromEntries(landings),
  },
  {
    name: 'money in the hatch',
    picture: 'venicle_1',
    parent: 'road',
    // The heap grows with each of them.
    place: Object.fromEntries(
      [61, 76, 91, 106].flatMap((lands, i) => [
        [lands, [-2, -117 - i * 11]],
        [lands + 4, [-2, -128 - i * 11]],
      ]),
    ),
  },
  puff('smoke', stops - 6, [330, 196], [30, 26], 90),
  puff('smoke in front', stops - 2, [250, 230], [-16, 15], 70),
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
