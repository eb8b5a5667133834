import { animation, type LayerTable, type Track } from './builder'
import { catalogue, type Documents } from './catalogue'

type Icon = { [layer in 'answer' | 'half' | 'time']: (frames: number) => LayerTable[] }

/** The three icons, 200 pixels square; each repeats after `frames`. */
const icons: Icon = {
  answer: frames => [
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
  ],
  half: frames => {
    const apart = (side: number): Pick<LayerTable, 'place' | 'turn'> => ({
      place: [
        [0, [100, 100], 'out'],
        [10, [100 + side * 12, 100], 'soft'],
        [frames - 30, [100 + side * 12, 100], 'in'],
        [frames - 22, [100, 100]],
      ],
      turn: [
        [0, 0, 'out'],
        [10, side * 7, 'soft'],
        [frames - 30, side * 7, 'in'],
        [frames - 22, 0],
      ],
    })
    return [
      { name: 'left half', picture: 'hint_half_left', ...apart(-1) },
      { name: 'right half', picture: 'hint_half_right', ...apart(1) },
    ]
  },
  time: frames => [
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
  ],
}

// ---- what a hint does, acted out under its icon ----
const { frames } = catalogue.introHintAnswer
/** The deed is done at `deed` and undone shortly before the end, so that a repeat joins without a jump. */
const deed = 64
const undone = 164
const corners = [
  [182, 424],
  [508, 424],
  [182, 552],
  [508, 552],
] as const

const shown = (from: number, until: number): Track<number> => [
  [from, 0],
  [from + 6, 100, 'hold'],
  [until, 100],
  [until + 8, 0],
]

function answers(wrong: number[]): LayerTable[] {
  return corners.map(([x, y], i): LayerTable => {
    const place = wrong.indexOf(i)
    const falls = deed + place * 9
    return {
      name: `answer ${i + 1}`,
      picture: 'intro_plate',
      ...(place < 0
        ? { place: [x, y] }
        : {
            place: [
              [falls, [x, y], 'in'],
              [falls + 14, [x, y + 70], 'hold'],
              [undone, [x, y]],
            ],
            turn: [
              [falls, 0, 'in'],
              [falls + 14, x < 345 ? -16 : 16, 'hold'],
              [undone, 0],
            ],
            opacity: [
              [falls + 3, 100],
              [falls + 14, 0, 'hold'],
              [undone, 0],
              [undone + 10, 100],
            ],
          }),
    }
  })
}

/** The icon leaps when the hint works. */
const scene = (deeds: LayerTable[]): LayerTable[] => [
  {
    name: 'icon',
    scene: ['icon', 200, 200],
    place: [
      [deed - 14, [345, 190], 'out'],
      [deed - 6, [345, 166], 'in'],
      [deed, [345, 190]],
    ],
    scale: [
      [deed - 18, 112, 'soft'],
      [deed - 8, 124, 'in'],
      [deed, 106, 'out'],
      [deed + 8, 112],
    ],
  },
  ...deeds,
  { name: 'stage', picture: 'intro_stage' },
]

const rightAnswer: LayerTable = {
  name: 'right answer',
  picture: 'intro_plate_right',
  place: [corners[1][0], corners[1][1]],
  scale: [
    [deed, 80, 'spring'],
    [deed + 10, 104, 'soft'],
    [deed + 20, 100],
  ],
  opacity: shown(deed, undone),
}

const filled = 345
const timeBar: LayerTable[] = [
  { name: 'bar shape', picture: 'intro_bar_shape', place: [345, 484] },
  {
    name: 'time left',
    picture: 'intro_bar_fill',
    matte: 'bar shape',
    // Time runs out, the hint fills it up again, and it goes on running.
    place: [
      [0, [filled - 300, 484]],
      [deed, [filled - 470, 484], 'out'],
      [deed + 22, [filled, 484], 'hold'],
      [deed + 34, [filled, 484]],
      [frames, [filled - 300, 484]],
    ],
  },
  { name: 'bar', picture: 'intro_bar', place: [345, 484] },
]

export default {
  answerHint: () => animation('answer hint', catalogue.answerHint, icons.answer(90)),
  halfHint: () => animation('half hint', catalogue.halfHint, icons.half(90)),
  timeHint: () => animation('time hint', catalogue.timeHint, icons.time(90)),
  introHintAnswer: () =>
    animation('what the answer hint does', catalogue.introHintAnswer, scene([rightAnswer, ...answers([])]), {
      icon: icons.answer(frames),
    }),
  introHintHalf: () =>
    animation('what the half hint does', catalogue.introHintHalf, scene(answers([0, 3])), {
      icon: icons.half(frames),
    }),
  introHintTime: () =>
    animation('what the time hint does', catalogue.introHintTime, scene(timeBar), {
      icon: icons.time(frames),
    }),
} satisfies Documents
