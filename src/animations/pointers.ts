import { animation, type LayerTable } from './builder'
import { catalogue, type Documents } from './catalogue'

/** A finger comes down at each of these frames and leaves a ring of light. */
function tapping(taps: number[]): LayerTable[] {
  const [x, y] = [86, 62]
  return [
    {
      name: 'hand',
      picture: 'tap_hand',
      joint: [42, 16], // the finger tip
      place: [
        [0, [x + 12, y + 16], 'soft'],
        ...taps.flatMap(
          tap =>
            [
              [tap - 5, [x + 12, y + 16], 'in'],
              [tap, [x, y], 'out'],
              [tap + 7, [x + 12, y + 16], 'soft'],
            ] as const,
        ),
      ],
      turn: -14,
      scale: [
        [0, 92],
        ...taps.flatMap(
          tap =>
            [
              [tap - 5, 92, 'in'],
              [tap, 84, 'out'],
              [tap + 7, 92],
            ] as const,
        ),
      ],
    },
    ...taps.map(
      (tap, i): LayerTable => ({
        name: `ring ${i + 1}`,
        picture: 'tap_ring',
        place: [x, y],
        scale: [
          [tap, 20, 'out'],
          [tap + 13, 96],
        ],
        opacity: [
          [tap - 1, 0],
          [tap, 100, 'soft'],
          [tap + 13, 0],
        ],
      }),
    ),
  ]
}

export default {
  introArrow: () =>
    animation('arrow to the hint', catalogue.introArrow, [
      {
        name: 'arrow',
        picture: 'intro_arrow_0',
        place: { 0: [41, 114], 20: [41, 71], 39: [41, 114] },
        // It is squeezed a little where it turns.
        scale: { 0: [100, 90], 2: [100, 100], 37: [100, 100], 39: [100, 90] },
      },
    ]),

  arrowRedSmall: () =>
    animation('arrow to the films', catalogue.arrowRedSmall, [
      {
        name: 'arrow',
        picture: 'arrow_red_small_0',
        place: { 0: [34.5, 29], 15: [82.25, 29], 28: [33.5, 29] },
        scale: { 7: [100, 100], 15: [90, 100], 22: [100, 100] },
      },
    ]),

  trainingArrow: () =>
    animation('arrow of the tutorial', catalogue.trainingArrow, [
      {
        name: 'arrow',
        picture: 'training_arrow_0',
        place: {
          0: [40, 75, 40, 71.5, 40, 50.667],
          7.5: [40, 54, 40, 57.333, 40, 91.5],
          20: [40, 95, 40, 98.5, 40, 78.333],
          28: [40, 75],
        },
      },
    ]),

  doorTab: () =>
    animation('tap on the door', catalogue.doorTab, [
      ...[0, 4].map(
        (start, i): LayerTable => ({
          name: `ring ${i + 1}`,
          picture: 'tap_ring',
          place: [150, 150],
          scale: [
            [start, 20, 'out'],
            [start + 18, 180 - i * 60],
          ],
          opacity: [
            [start, 100, 'soft'],
            [start + 18, 0],
          ],
        }),
      ),
      {
        name: 'light',
        picture: 'star_burst',
        place: [150, 150],
        scale: [
          [0, 30, 'out'],
          [14, 110],
        ],
        opacity: [
          [0, 90, 'soft'],
          [14, 0],
        ],
      },
    ]),

  wheelPowerSlider: () =>
    animation('pull the lever up', catalogue.wheelPowerSlider, [
      {
        name: 'hand',
        picture: 'tap_hand',
        joint: [42, 16],
        place: [
          [24, [98, 478], 'in'],
          [32, [86, 462], 'hold'],
          [38, [86, 462], 'soft'],
          [70, [86, 62]],
        ],
        turn: -14,
        scale: [
          [24, 92, 'in'],
          [32, 84],
        ],
        opacity: [
          [14, 0],
          [24, 100, 'hold'],
          [72, 100],
          [86, 0],
        ],
      },
      {
        name: 'ring',
        picture: 'tap_ring',
        place: [86, 462],
        scale: [
          [32, 20, 'out'],
          [45, 96],
        ],
        opacity: [
          [31, 0],
          [32, 100, 'soft'],
          [45, 0],
        ],
      },
    ]),

  tap: () => animation('tap', catalogue.tap, tapping([10])),
  fingerTap: () => animation('quick taps', catalogue.fingerTap, tapping([8, 22])),
} satisfies Documents
