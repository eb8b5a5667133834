import type { QuizLevel } from '../protocol'
import { initialLevelsState, type LevelsState, type OwedCoins } from './levelsState'
import { restoreLevels } from './restoreLevels'

const level: QuizLevel = {
  id: 4,
  number: 1,
  type: 'movie',
  status: 'open',
  seconds: 90,
  questions_count: 10,
  starsCount: 0,
  genres: { or: [{ alias: 'drama', title: 'Drama' }] },
  peoples: { id: 3, profile_path: 'star.jpg', title: 'Star' },
}
const payment: OwedCoins = { requestId: 'a', coins: -60, unclearPayment: true }

test('an account comes back as it was, with the newer balance', () => {
  const account: LevelsState = {
    life: { count: 2, max_count: 7, nextAt: 60_000 },
    coins: 40,
    owedCoins: [payment, { requestId: 'b', coins: 5 }],
    genresSelected: true,
    ageSexSelected: true,
    genres: [{ id: 1, alias: 'drama', title: 'Drama' }],
    hints: { halfHint: 1, answerHint: 2, timeHint: 3 },
    list: { movie: [level], tv: null, mult: [{ ...level, type: 'mult', genres: undefined }] },
    sex: 'female',
    age: 'very_old+',
    name: 'Ada',
    isActorsQuiz: true,
  }
  const { coins, owedCoins, ...others } = JSON.parse(JSON.stringify(account))
  expect(restoreLevels({ ...others, coins: 3 }, { coins, owedCoins })).toEqual(account)
})

test.each<[string, object, object | null, Partial<LevelsState>]>([
  [
    'a list that is none',
    { list: { movie: 5, tv: {}, mult: [null] } },
    null,
    { list: initialLevelsState.list },
  ],
  [
    'a level',
    { list: { movie: [{ ...level, status: 'lost' }, 3, level] } },
    null,
    { list: { ...initialLevelsState.list, movie: [level] } },
  ],
  ['lives', { life: { count: '2', max_count: 7 } }, null, { life: { count: 5, max_count: 7 } }],
  ['hints', { hints: [] }, null, { hints: initialLevelsState.hints }],
  ['coins', { coins: '40' }, null, { coins: 0 }],
  [
    'owed coins',
    {},
    { coins: 5, owedCoins: [null, payment, { coins: 5 }] },
    { coins: 5, owedCoins: [payment] },
  ],
  ['a list of owed coins', { coins: 3 }, { coins: 5, owedCoins: {} }, { coins: 5, owedCoins: [] }],
])('of %s that came to harm, what is sound stays', (_, account, balance, left) => {
  expect(restoreLevels(account, balance)).toEqual({ ...initialLevelsState, ...left })
})
