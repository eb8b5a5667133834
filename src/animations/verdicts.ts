import { animation, type LayerTable, type Pair } from './builder'
import { catalogue, type Documents } from './catalogue'

/** The photo lights up, and a badge pops up on its lower edge. The quiz goes on after a second: by then both stand. */
const verdict = (answer: 'true' | 'false', badge: Pair, cover: Pair): LayerTable[] => [
  {
    name: 'badge',
    picture: `${answer}Circle`,
    place: badge,
    scale: { 0: 0, 8: 120, 15: 80, 23: 100, 50: 100, 60: 0 },
    opacity: { 0: 0, 8: 100, 50: 100, 60: 0 },
  },
  {
    name: 'cover',
    picture: `${answer}Cover`,
    place: cover,
    opacity: { 0: 0, 8: 100, 15: 0, 23: 100, 50: 100, 60: 0 },
  },
]

export default {
  trueAnswer: () =>
    animation('right answer', catalogue.trueAnswer, verdict('true', [189, 639.5], [189.5, 329.5])),
  falseAnswer: () =>
    animation('wrong answer', catalogue.falseAnswer, verdict('false', [192, 646], [190.5, 335.5])),
} satisfies Documents
