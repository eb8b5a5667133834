import type { LevelStatus, QuizLevel } from '../protocol'
import { isAllPlayed, nextLevel, playsActors } from './nextLevel'

const levels = (...statuses: LevelStatus[]) =>
  statuses.map((status, index) => ({ id: index, number: index + 1, status }) as QuizLevel)

test.each([
  ['never loaded', null, undefined, false],
  ['new', levels('open', 'open'), 1, false],
  ['under way', levels('won', 'lose', 'open'), 3, false],
  ['played to the end', levels('won', 'won'), undefined, true],
])('a category that is %s', (_, list, number, isDone) => {
  expect([nextLevel(list)?.number, isAllPlayed(list)]).toEqual([number, isDone])
})

test('actors are played while there are levels enough', () => {
  const tenth = levels(...Array<LevelStatus>(9).fill('won'), 'open')
  expect(playsActors(tenth, levels(...Array<LevelStatus>(10).fill('open')))).toBe(true)
  expect(playsActors(tenth, levels(...Array<LevelStatus>(9).fill('open')))).toBe(false)
  expect(playsActors(levels('won'), levels('open'))).toBe(false)
})
