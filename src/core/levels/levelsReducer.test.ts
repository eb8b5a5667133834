import type { QuizLevel } from '../protocol'
import { makeState } from '../testing/makeState'
import * as levelsChanges from './levelsChanges'
import { levelsReducer } from './levelsReducer'

const play = (
  start: Parameters<typeof levelsReducer>[0],
  ...actions: Parameters<typeof levelsReducer>[1][]
) => actions.reduce(levelsReducer, start!)

test('answers of the back end fill the account, each in its place', () => {
  const { levels } = makeState()
  const films = [{ id: 1, number: 1 }] as QuizLevel[]
  const series = [{ id: 2, number: 1 }] as QuizLevel[]

  const filled = play(
    levels,
    levelsChanges.setLevels(films, 'movie'),
    levelsChanges.setLevels(series, 'tv'),
    levelsChanges.setUserData(
      { data: { user: { lifes: { count: 2, max_count: 7, seconds_to_renew: 60 }, coins: 30 } } },
      1000,
    ),
    levelsChanges.setUserLivesCoins({ lifes: 3, coins: 20 }),
    levelsChanges.setUserQuizHint({ type: 'halfHint', count: 2 }),
  )

  expect(filled).toMatchObject({
    list: { movie: films, tv: series, mult: null },
    life: { count: 3, max_count: 7, nextAt: 61_000 },
    coins: 20,
    hints: { halfHint: 2, answerHint: 0, timeHint: 0 },
  })
})

test('a won level stays won when a list arrives that does not know of it yet', () => {
  const levels = (...stars: number[]) =>
    stars.map((starsCount, index) => ({ number: index + 1, status: starsCount ? 'won' : 'open', starsCount }))
  const set = (...stars: number[]) => levelsChanges.setLevels(levels(...stars) as QuizLevel[], 'tv')
  const after = (...actions: Parameters<typeof levelsReducer>[1][]) =>
    play(makeState().levels, set(0, 0), levelsChanges.noteWonLevel('tv', 1, 2), ...actions).list.tv
  expect(after()).toMatchObject(levels(2, 0))
  expect(after(set(0, 0))).toMatchObject(levels(2, 0))
  // The back end's word counts once it has heard.
  expect(after(set(2, 0), set(0, 0))).toEqual(levels(0, 0))
})

test('coins and lives end at 0', () => {
  const { levels } = makeState({ levels: { coins: 3, life: { count: 0, max_count: 5 } } })
  const spent = play(levels, levelsChanges.useCoins(5), levelsChanges.useLife(1))
  expect([spent.coins, spent.life.count]).toEqual([0, 0])
})
