import type { CinemaType, Genre, GenreRecord, LevelGenres, Person } from '../protocol'
import { flag, listOf, members, number, oneOf, record, text, whole } from '../readers'
import {
  type HintKind,
  initialLevelsState,
  type KnownLevel,
  type LevelsState,
  type Lives,
  type OwedCoins,
} from './levelsState'

/** A mark that is there or not. */
const mark = (value: unknown) => value === true || undefined

const storedGenre = record<Genre>({ alias: text, title: text })

const storedLevel = record<KnownLevel>(
  {
    id: whole(),
    number: whole(1),
    type: oneOf('movie', 'tv', 'mult'),
    status: oneOf('open', 'won', 'lose'),
    seconds: number(0),
    questions_count: whole(),
    starsCount: whole(0, 3),
  },
  {
    genres: record<LevelGenres>({}, { or: listOf(storedGenre), and: listOf(storedGenre) }),
    peoples: record<Person>({ id: whole(), profile_path: text, title: text }),
    isNews: mark,
  },
)

/** Without a sound level the list counts as not fetched yet. */
const storedLevels = (value: unknown) => {
  const levels = listOf(storedLevel)(value)
  return levels?.length ? levels : undefined
}

const storedLife = members<Lives>({ count: whole(), max_count: whole(1), nextAt: number(0) })
const storedHints = members<Record<HintKind, number>>({
  halfHint: whole(),
  answerHint: whole(),
  timeHint: whole(),
})
const storedLists = members<Record<CinemaType, KnownLevel[]>>({
  movie: storedLevels,
  tv: storedLevels,
  mult: storedLevels,
})

const storedAccount = members<Omit<LevelsState, 'owedCoins'>>({
  life: value => ({ ...initialLevelsState.life, ...storedLife(value) }),
  coins: number(0),
  genresSelected: flag,
  ageSexSelected: flag,
  genres: listOf(record<GenreRecord>({ id: whole(), alias: text, title: text })),
  hints: value => ({ ...initialLevelsState.hints, ...storedHints(value) }),
  list: value => ({ ...initialLevelsState.list, ...storedLists(value) }),
  sex: oneOf('female', 'male'),
  age: oneOf('young', 'old', 'very_old', 'very_old+'),
  name: text,
  isActorsQuiz: flag,
})

const storedBalance = members<Pick<LevelsState, 'coins' | 'owedCoins'>>({
  coins: number(0),
  owedCoins: listOf(record<OwedCoins>({ requestId: text, coins: number() }, { unclearPayment: mark })),
})

/** `balance` is newer than the account's own record, which is written less often. */
export const restoreLevels = (account: unknown, balance: unknown): LevelsState => ({
  ...initialLevelsState,
  ...storedAccount(account),
  ...storedBalance(balance),
})
