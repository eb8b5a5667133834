import { animation, type LayerTable, type Pair, type Place, type Track } from './builder'
import { catalogue, type Documents } from './catalogue'
import type { PictureName } from './pictures'

// Eighteen seconds at the road: workers dig, people pass, a tractor and a truck drive through.

type Frames<Value> = { [frame: number]: Value }

// ---- a worker digs, walks on and digs again ----
const step = 90
type Part = {
  picture: PictureName
  joint: Pair
  rest: Pair
  /** Where it is moved and how far it is turned while the worker bends forward. */
  lean: Pair
  angle: number
  /** Heights of the strokes. */
  strokes?: readonly [number, number, number, number]
  /** Its way to the second hole, where that differs. */
  way?: Pair
}
function digging(name: string, { picture, joint, rest, lean, angle, strokes, way }: Part): LayerTable {
  const [walked, second] = way ?? [step, step]
  const [x, y] = rest
  const dig = (start: number, shift: number): Frames<Place> => {
    const there: Pair = [lean[0] + shift, lean[1]]
    const moves = strokes?.map((height, i) => [start + [32, 48, 63, 79][i], [there[0], height]] as const)
    return { [start + 16]: there, [start + 79]: there, ...Object.fromEntries(moves ?? []) }
  }
  const [nextX, nextY] = [lean[0] + second, lean[1]]
  return {
    name,
    picture,
    joint,
    scale: 8.5,
    place: {
      0: rest,
      ...dig(0, 0),
      96: rest,
      107: rest,
      // The swing of the walk carries on into the second bow.
      161: [x + walked, y, x + walked + 16, y + (nextY - y) / 6, nextX - 1, nextY - (nextY - y) / 3.5],
      ...dig(161, second),
      257: [x + second, y],
    },
    turn: { 0: 0, 16: angle, 79: angle, 96: 0, 161: 0, 177: angle, 240: angle, 257: 0 },
  }
}
const leg = (
  name: string,
  picture: PictureName,
  joint: Pair,
  [x, y]: Pair,
  turn: Track<number>,
): LayerTable => ({ name, picture, joint, scale: 8.5, place: { 107: [x, y], 161: [x + step, y] }, turn })

const worker: LayerTable[] = [
  digging('right hand', {
    picture: 'road_3',
    joint: [149.5, 332.5],
    rest: [13, 32.39],
    lean: [23, 32.39],
    angle: 30,
    strokes: [33.89, 31.64, 33.89, 32.39],
    way: [92.5, 92.5],
  }),
  digging('shovel', {
    picture: 'road_4',
    joint: [213.5, 578.5],
    rest: [18.44, 53.3],
    lean: [17.94, 56.8],
    angle: 50,
    strokes: [59.3, 56.8, 59.3, 56.8],
    way: [90, 95],
  }),
  digging('body', {
    picture: 'road_5',
    joint: [183.5, 440.5],
    rest: [15.89, 41.57],
    lean: [22.39, 41.57],
    angle: 20,
  }),
  digging('left hand', {
    picture: 'road_6',
    joint: [177.5, 334.5],
    rest: [15.38, 32.56],
    lean: [23.88, 32.56],
    angle: 35,
    strokes: [38.06, 33.06, 38.06, 32.56],
  }),
  leg('right leg', 'road_7', [163.5, 642.5], [14.19, 58.74], { 107: 0, 120: 10, 147: -20, 161: 0 }),
  leg('left leg', 'road_8', [157.5, 614.5], [13.68, 56.36], { 107: 0, 120: -10, 133: 10, 147: 20, 161: 0 }),
  digging('head', {
    picture: 'road_9',
    joint: [171.5, 242.5],
    rest: [14.87, 24.74],
    lean: [27.37, 24.74],
    angle: 45,
  }),
]

// ---- somebody passes by ----
const steps = [0, 12, 26, 39, 51, 64, 76, 88, 102, 115, 127, 140, 152, 164, 177, 189, 201, 214]
const swing = (...angles: readonly [number, number, number]) =>
  Object.fromEntries(steps.map((frame, i) => [frame, angles[i % 3]]))
const walker: LayerTable[] = [
  {
    name: 'body',
    picture: 'road_16',
    joint: [541.852, 319.463],
    scale: 12.919,
    place: { 0: [585, 65.5], 214: [96, 65.5] },
  },
  {
    name: 'first leg',
    picture: 'road_17',
    joint: [541.852, 393],
    scale: 12.919,
    place: { 0: [590.5, 74.5], 214: [101.5, 73.5] },
    turn: swing(0, -20, 25),
  },
  {
    name: 'second leg',
    picture: 'road_17',
    joint: [541.852, 393],
    scale: 12.919,
    place: { 0: [585, 75], 214: [96, 75] },
    turn: swing(0, 20, -20),
  },
]

// ---- vehicles, facing left ----
const tractor: LayerTable[] = [
  {
    name: 'small wheel',
    picture: 'road_10',
    place: [434, 803.5],
    scale: [23.057, 22],
    turn: { 0: 0, 179: -720 },
  },
  { name: 'body', picture: 'road_11', place: [379.5, 766], scale: 23.057 },
  {
    name: 'large wheel',
    picture: 'road_12',
    place: [332, 791],
    scale: [23.057, 22],
    turn: { 0: 0, 179: -720 },
  },
]
const truck: LayerTable[] = [
  {
    name: 'front wheel',
    picture: 'road_13',
    joint: [114.875, 806.105],
    place: [333.875, 805.875],
    scale: [100, 95],
    turn: { 0: 0, 88: -1080 },
  },
  {
    name: 'back wheel',
    picture: 'road_14',
    joint: [221, 806.513],
    place: [440, 806.5],
    scale: [100, 95],
    turn: { 0: 0, 180: -1080 },
  },
  { name: 'body', picture: 'road_15', joint: [115.125, 806.375], place: [334.125, 806.375] },
]

// ---- the strip ----
const scenery = (picture: PictureName, y = -12): LayerTable => ({
  name: `scenery ${picture}`,
  picture,
  place: [375, y],
})
/** Works for nine seconds, comes and goes softly. */
const digs = (name: string, start: number, place: Pair, side: 1 | -1): LayerTable => ({
  name,
  scene: ['worker', 170, 110],
  frames: [start, start + 271],
  place,
  scale: [side * 100, 100],
  opacity: { [start]: 0, [start + 15]: 100, [start + 256]: 100, [start + 269]: 0 },
})
/** Comes from an edge and fades away near the middle. */
const passes = (name: string, start: number, x: number, side: 1 | -1): LayerTable => ({
  name,
  scene: ['walker', 627, 150],
  frames: [start, start + 216],
  place: [x, 94],
  scale: [side * 100, 100],
  opacity: { [start + 200]: 100, [start + 214]: 0 },
})
const drives = (
  name: string,
  scene: 'tractor' | 'truck',
  start: number,
  place: Track<Place>,
  scale: number | Pair = 100,
): LayerTable => ({ name, scene: [scene, 750, 1335], frames: [start, start + 180], place, scale })

const strip: LayerTable[] = [
  scenery('road_0'),
  scenery('road_1'),
  scenery('road_2'),
  digs('second worker', 185, [234, 107], -1),
  drives('tractor', 'tractor', 110, { 111: [896, -3], 112: [896, -7], 288: [-110, -3] }),
  drives('truck, there', 'truck', 0, { 0: [-144, -12], 179: [864, -12] }, [-100, 100]),
  drives('truck, back', 'truck', 279, { 279: [896, -12], 457: [-110, -12] }, [99, 100]),
  digs('third worker', 270, [609, 83], 1),
  digs('first worker', 0, [417, 88], 1),
  passes('second walker', 66, 190, -1),
  passes('third walker', 255, 190, -1),
  passes('first walker', 30, 561, 1),
  scenery('road_18', -10),
  scenery('road_19'),
]

export default {
  roadConstruction: () =>
    animation('road works', catalogue.roadConstruction, strip, { worker, walker, tractor, truck }),
} satisfies Documents
