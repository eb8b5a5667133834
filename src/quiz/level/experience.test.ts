import { initialQuestionsState } from '../../core/questions/questionsState'
import { experience } from './experience'

const { hints } = initialQuestionsState

test.each([
  ['half of the time', 30, 10, hints, 1612],
  ['a quarter of it', 15, 10, hints, 2418],
  ['all of it', 60, 10, hints, 100],
  ['more than there was', 75, 10, hints, 100],
  ['two hints', 30, 10, { ...hints, halfHint: 'used', timeHint: 'used' }, 1462],
  ['nothing right', 30, 0, hints, 112],
] as const)('a level of 60 seconds, with %s', (_, playedSeconds, rightAnswers, hints, points) => {
  expect(experience({ seconds: 60, playedSeconds, rightAnswers, hints })).toBe(points)
})
