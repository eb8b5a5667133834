import { animation, type LayerTable } from './builder'
import { catalogue, type Documents } from './catalogue'

/** The frame closes around the photo and a seal is stamped on its lower edge. The quiz goes on after a second: by then both stand. */
function verdict(right: boolean): LayerTable[] {
  const stamp = 10
  // A wrong answer shakes its head.
  const shake = right ? [0, 0, 0, 0] : [-14, 12, -7, 0]
  return [
    {
      name: 'seal',
      picture: right ? 'verdict_right' : 'verdict_wrong',
      place: [
        [stamp + 2, [190, 632], 'soft'],
        ...shake.map((x, i) => [stamp + 5 + i * 3, [190 + x, 632], 'soft'] as const),
      ],
      scale: [
        [4, 150, 'in'],
        [stamp, 84, 'out'],
        [stamp + 4, 106, 'soft'],
        [stamp + 8, 100],
        [51, 100, 'in'],
        [58, 60],
      ],
      turn: [
        [4, right ? -25 : 25, 'in'],
        [stamp, 0],
      ],
      opacity: [
        [4, 0],
        [7, 100],
        [51, 100],
        [58, 0],
      ],
    },
    {
      name: 'ring',
      picture: 'verdict_ring',
      place: [190, 632],
      scale: [
        [stamp, 50, 'out'],
        [stamp + 14, 92],
      ],
      opacity: [
        [stamp - 1, 0],
        [stamp, 100, 'soft'],
        [stamp + 14, 0],
      ],
    },
    {
      name: 'frame',
      picture: right ? 'verdict_right_frame' : 'verdict_wrong_frame',
      place: [190, 336],
      scale: [
        [0, 104, 'out'],
        [8, 100],
      ],
      opacity: [
        [0, 0, 'out'],
        [6, 100],
        [stamp, 55, 'out'],
        [stamp + 5, 100],
        [50, 100, 'soft'],
        [59, 0],
      ],
    },
  ]
}

export default {
  trueAnswer: () => animation('right answer', catalogue.trueAnswer, verdict(true)),
  falseAnswer: () => animation('wrong answer', catalogue.falseAnswer, verdict(false)),
} satisfies Documents
