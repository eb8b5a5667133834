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
        picture: 'intro_arrow',
        place: [
          [0, [40, 68], 'in'],
          [13, [40, 108], 'out'],
          [22, [40, 82], 'soft'],
          [40, [40, 68]],
        ],
        // It lands like rubber: short and wide for a moment.
        scale: [
          [9, [100, 100], 'in'],
          [14, [106, 86], 'out'],
          [20, [96, 105], 'soft'],
          [28, [100, 100]],
        ],
      },
    ]),

  arrowRedSmall: () =>
    animation('arrow to the films', catalogue.arrowRedSmall, [
      {
        name: 'arrow',
        picture: 'arrow_red',
        place: [
          [0, [40, 29], 'in'],
          [9, [70, 29], 'out'],
          [15, [52, 29], 'in'],
          [20, [64, 29], 'out'],
          [31, [40, 29]],
        ],
      },
    ]),

  trainingArrow: () =>
    animation('arrow of the tutorial', catalogue.trainingArrow, [
      {
        name: 'arrow',
        picture: 'intro_arrow',
        place: [
          [0, [40, 66], 'soft'],
          [14, [40, 86], 'soft'],
          [29, [40, 66]],
        ],
        scale: 96,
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
    animation('pull the slider', catalogue.wheelPowerSlider, [
      {
        name: 'hand',
        picture: 'tap_hand',
        joint: [42, 16],
        place: [
          [8, [50, 34], 'soft'],
          [52, [330, 34], 'hold'],
          [78, [50, 34]],
        ],
        scale: 56,
        turn: -14,
        opacity: [
          [0, 0],
          [8, 100, 'hold'],
          [58, 100],
          [68, 0],
        ],
      },
      {
        name: 'track',
        picture: 'slider_track',
        place: [200, 34],
        opacity: [
          [0, 30],
          [40, 100, 'hold'],
          [58, 100],
          [80, 30],
        ],
      },
    ]),

  tap: () => animation('tap', catalogue.tap, tapping([10])),
  fingerTap: () => animation('quick taps', catalogue.fingerTap, tapping([8, 22])),
} satisfies Documents
