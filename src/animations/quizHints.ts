import { animation, type LayerTable, type Track } from './builder'
import { catalogue, type Documents } from './catalogue'
import type { PictureName } from './pictures'

// ---- the icons of the hints ----
const { frames } = catalogue.answerHint
const answerIcon: LayerTable[] = [
  {
    name: 'bulb',
    picture: 'hint_bulb',
    place: [100, 170],
    joint: [100, 170],
    turn: [
      [0, 0, 'soft'],
      [8, -9, 'soft'],
      [18, 8, 'soft'],
      [27, -4, 'soft'],
      [36, 0],
    ],
  },
  {
    name: 'rays',
    picture: 'hint_rays',
    place: [100, 86],
    scale: [
      [0, 72, 'soft'],
      [frames / 2, 88, 'soft'],
      [frames, 72],
    ],
    opacity: [
      [0, 35, 'soft'],
      [frames / 2, 100, 'soft'],
      [frames, 35],
    ],
  },
]

const apart = (side: 1 | -1): Pick<LayerTable, 'place' | 'turn'> => ({
  place: [
    [0, [100, 100], 'out'],
    [10, [100 + side * 12, 100], 'soft'],
    [60, [100 + side * 12, 100], 'in'],
    [68, [100, 100]],
  ],
  turn: [
    [0, 0, 'out'],
    [10, side * 7, 'soft'],
    [60, side * 7, 'in'],
    [68, 0],
  ],
})
const halfIcon: LayerTable[] = [
  { name: 'left half', picture: 'hint_half_left', ...apart(-1) },
  { name: 'right half', picture: 'hint_half_right', ...apart(1) },
]

const timeIcon: LayerTable[] = [
  {
    name: 'hand',
    picture: 'hint_watch_hand',
    joint: [12, 68],
    place: [100, 112],
    // Backwards: the hint gives time back.
    turn: [
      [8, 0, 'soft'],
      [frames - 8, -360],
    ],
  },
  {
    name: 'watch',
    picture: 'hint_watch',
    place: [100, 100],
    scale: [
      [0, 100, 'out'],
      [4, 95, 'soft'],
      [10, 100],
    ],
  },
]

// ---- the sign of a hint, lit part by part ----
type Lesson = 'answer' | 'half' | 'time'
/** Lit from `on` until `off`; a lamp goes out for a moment at each of `dips`. */
const lit = (on: number, off: number, ...dips: number[]): Track<number> =>
  Object.fromEntries([
    [on, 0],
    [on + 3, 100],
    ...dips.flatMap(dip => [
      [dip, 100],
      [dip + 3, 0],
      [dip + 6, 100],
    ]),
    [off, 100],
    [off + 3, 0],
  ])

/** A gap runs around the frame twice, clockwise. `first` is the number of the top bar's picture. */
const frame = (lesson: Lesson, first: 0 | 3): LayerTable[] =>
  (
    [
      ['top', [347, 210.5], lit(0, 155, 40, 90)],
      ['right', [460.5, 325.5], lit(3, 152, 46, 96)],
      ['bottom', [347, 437.5], lit(6, 149, 52, 102)],
      ['left', [233.5, 323.5], lit(9, 146, 58, 108)],
    ] as const
  ).map(([side, place, opacity], i) => ({
    name: `${side} bar`,
    picture: `intro_hint_${lesson}_${first + i}` as PictureName,
    place,
    opacity,
  }))
const [back, front] = [lit(12, 135), lit(15, 138)]

export default {
  answerHint: () => animation('answer hint', catalogue.answerHint, answerIcon),
  halfHint: () => animation('half hint', catalogue.halfHint, halfIcon),
  timeHint: () => animation('time hint', catalogue.timeHint, timeIcon),
  introHintAnswer: () =>
    animation('what the answer hint does', catalogue.introHintAnswer, [
      ...frame('answer', 0),
      { name: 'front emblem', picture: 'intro_hint_answer_4', place: [347.5, 325], opacity: front },
      { name: 'back emblem', picture: 'intro_hint_answer_5', place: [346.5, 322], opacity: back },
      { name: 'sign', picture: 'intro_hint_answer_6', place: [345, 335] },
    ]),
  introHintHalf: () =>
    animation('what the half hint does', catalogue.introHintHalf, [
      { name: 'left emblem', picture: 'intro_hint_half_0', place: [266.5, 329], opacity: front },
      { name: 'right emblem', picture: 'intro_hint_half_1', place: [403, 323], opacity: back },
      { name: 'label', picture: 'intro_hint_half_2', place: [347, 329] },
      ...frame('half', 3),
      { name: 'sign', picture: 'intro_hint_half_7', place: [345, 335] },
    ]),
  introHintTime: () =>
    animation('what the time hint does', catalogue.introHintTime, [
      ...frame('time', 0),
      { name: 'front emblem', picture: 'intro_hint_time_4', place: [363, 305], opacity: front },
      { name: 'back emblem', picture: 'intro_hint_time_5', place: [346.5, 322], opacity: back },
      { name: 'sign', picture: 'intro_hint_time_6', place: [345, 335] },
    ]),
} satisfies Documents
