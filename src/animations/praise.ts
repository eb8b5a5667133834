import { animation, type LayerTable, type Pair } from './builder'
import { catalogue, type Documents } from './catalogue'

// A thumb goes up twice, the second time as its own mirror image.

const pop = (name: string, colour: 'red' | 'green', start: number, place: Pair): LayerTable => ({
  name,
  picture: colour === 'red' ? 'good_job_0' : 'good_job_1',
  place,
  scale: { [start]: 0, [start + 6]: 50 },
  opacity: { [start]: 0, [start + 3]: 100, [start + 6]: 0 },
})

/** Two streaks fly up and away from a point; `side` -1 mirrors them. A pivot gives its point and turn to them. */
function streaks(name: string, start: number, side: 1 | -1, from: Pair | { pivot: string }): LayerTable[] {
  const [x, y] = 'pivot' in from ? [0, 0] : from
  const parent = 'pivot' in from ? { parent: from.pivot } : {}
  const common: Partial<LayerTable> = {
    ...parent,
    scale: { [start]: [side * 100, 100], [start + 7]: [side * 100, 10] },
    opacity: { [start]: 0, [start + 3]: 100, [start + 5]: 100, [start + 7]: 0 },
  }
  return [
    {
      name: `${name}, red streak`,
      picture: 'good_job_2',
      place: { [start]: [x + side * 4, y - 80], [start + 7]: [x + side * 4, y - 160] },
      ...common,
    },
    {
      name: `${name}, blue streak`,
      picture: 'good_job_3',
      place: { [start]: [x - side * 26, y - 60], [start + 7]: [x - side * 54, y - 128] },
      turn: side * -15,
      ...common,
    },
  ]
}
/** A mirrored pivot mirrors its streaks as well. */
const pivoted = (name: string, start: number, side: 1 | -1, place: Pair, turn: number): LayerTable[] => [
  { name, place, turn, scale: [side * 100, 100], opacity: 0 },
  ...streaks(name, start, 1, { pivot: name }),
]

const praise: LayerTable[] = [
  pop('second beat, red pop', 'red', 68, [226.095, 298.208]),
  pop('second beat, green pop', 'green', 62, [490, 465.448]),
  pop('first beat, red pop', 'red', 30, [463, 298.5]),
  pop('first beat, green pop', 'green', 24, [295, 503.5]),
  ...pivoted('second beat, left', 56, -1, [347, 295], -76),
  ...pivoted('second beat, right', 56, -1, [375, 295], 66),
  {
    name: 'second beat, hand',
    picture: 'good_job_4',
    place: {
      40: [415, 377, 417.7, 356.7, 440.7, 254.8],
      48: [431, 255, 421.3, 255.2, 365.7, 362.5],
      54: [357, 378.448, 348.3, 394.4, 375.3, 355.1],
      60: [379, 350.448],
    },
    turn: { 40: -15, 48: 20, 54: -8, 60: 0 },
    scale: { 77: [-100, 100], 82: [0, 0] },
    opacity: { 40: 0, 45: 100, 77: 100, 82: 0 },
  },
  ...streaks('second beat, up', 56, -1, [375, 275]),
  {
    name: 'second beat, flash',
    picture: 'good_job_5',
    place: { 54: [331, 289], 60: [371, 249] },
    scale: { 51: [-30, 30], 58: [-200, 200] },
    opacity: { 51: 0, 54: 100, 58: 0 },
  },
  ...pivoted('first beat, right', 20, 1, [403, 315], 76),
  ...pivoted('first beat, left', 20, 1, [375, 315], -66),
  {
    name: 'first beat, hand',
    picture: 'good_job_4',
    place: {
      4: [335, 397, 332.3, 376.7, 309.3, 274.8],
      12: [319, 275, 328.7, 275.2, 384.3, 382.5],
      18: [393, 398.448, 401.7, 414.4, 374.7, 375.1],
      24: [371, 370.448],
    },
    turn: { 4: 15, 12: -20, 18: 8, 24: 0 },
    scale: { 36: 100, 41: 0 },
    opacity: { 4: 0, 9: 100, 36: 100, 41: 0 },
  },
  ...streaks('first beat, up', 20, 1, [375, 295]),
  {
    name: 'first beat, flash',
    picture: 'good_job_5',
    place: { 18: [419, 309], 24: [379, 269] },
    scale: { 15: 30, 22: 200 },
    opacity: { 15: 0, 18: 100, 22: 0 },
  },
  {
    name: 'rays',
    picture: 'good_job_6',
    place: [371, 375],
    turn: { 0: 0, 89: 35 },
    scale: { 84: 100, 89: 0 },
    opacity: { 0: 0, 5: 70, 84: 70, 89: 0 },
  },
  {
    name: 'glow',
    picture: 'good_job_7',
    place: [375, 371],
    scale: { 84: 100, 89: 0 },
    opacity: { 0: 0, 5: 100, 84: 100, 89: 0 },
  },
]

export default { goodJob: () => animation('thumb up', catalogue.goodJob, praise) } satisfies Documents
