import { makeState } from '../testing/makeState'
import { elapsedSeconds } from './elapsedSeconds'
import * as questionsChanges from './questionsChanges'
import { questionsReducer } from './questionsReducer'

type Action = Parameters<typeof questionsReducer>[1]
const play = (...actions: Action[]) => actions.reduce(questionsReducer, makeState().questions)

test('pauses are left out of the level’s time, also when one is announced twice', () => {
  const { timerData } = play(
    questionsChanges.setQuizTimeStart(1000),
    questionsChanges.setQuizTimerPause(10_000),
    questionsChanges.setQuizTimerPause(12_500),
    questionsChanges.setQuizTimerUnPause(14_000),
    // Nothing is paused any more.
    questionsChanges.setQuizTimerUnPause(20_000),
  )

  expect(timerData).toMatchObject({ pauseDelta: 4, pauseStartTime: null, isPaused: false })
  expect(elapsedSeconds(timerData, 1000 + 30_400)).toBe(26)
  expect(elapsedSeconds(timerData, 1000 + 30_500)).toBe(27)
})

test('a level remembers its hints until the next one starts', () => {
  const hints: Action[] = [
    questionsChanges.setCurrentQuestionId(7),
    questionsChanges.useAnswerHint(7, 71),
    questionsChanges.useHalfHint(8, [81, 82]),
    questionsChanges.useTimeHint(9),
    questionsChanges.useAdvHint(),
    questionsChanges.clearAdvHintStatus(),
  ]

  expect(play(...hints).hints).toEqual({
    answerHint: 'used',
    halfHint: 'used',
    timeHint: 'used',
    advHint: 'notUsed',
    answer: 71,
    answers: [81, 82],
    additionalSeconds: 15,
    advAdditionalSeconds: 15,
    hint1: 7,
    hint2: 8,
    hint3: 9,
  })
  const next = play(...hints, questionsChanges.setQuizTimeStart(5000))
  expect(next.hints).toEqual(makeState().questions.hints)
  expect(next.currentQuestionId).toBe(7)
})
