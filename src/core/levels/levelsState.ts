import { MAX_LIVES } from '../agreedRules'
import type { AgeBand, CinemaType, GenreRecord, LifeRecord, QuizLevel, Sex } from '../protocol'

export type HintKind = 'halfHint' | 'answerHint' | 'timeHint'

/** Coins that the player has got already, or has spent (below 0), and that the back end has not confirmed yet. */
export type OwedCoins = {
  /** Sent with every repeat, so that the back end counts the coins once. */
  requestId: string
  coins: number
  /**
   * A payment without an answer so far, for which the player has got nothing. Should the answer never come, it is
   * asked for again, to learn what became of it, and given back if it went through.
   */
  unclearPayment?: true
}

/** A level as the device knows it. */
export type KnownLevel = QuizLevel & {
  /** Won here, and shown as won by no list of the back end yet. */
  isNews?: true
}

export type Lives = Pick<LifeRecord, 'count' | 'max_count'> & {
  /** When the next one returns, in milliseconds since the epoch; absent while they are full or nobody has asked. */
  nextAt?: number
}

export type LevelsState = {
  life: Lives
  /** What the player sees: the back end's balance together with `owedCoins`. */
  coins: number
  owedCoins: OwedCoins[]
  genresSelected: boolean
  ageSexSelected: boolean
  genres: GenreRecord[]
  /** Free uses left. */
  hints: Record<HintKind, number>
  /** Null until the category's first list has arrived. */
  list: Record<CinemaType, KnownLevel[] | null>
  sex: Sex | null
  age: AgeBand | null
  /** Nickname on the leaderboard. */
  name: string | null
  /** The films cinema plays the actors levels. */
  isActorsQuiz: boolean
}

export const initialLevelsState: LevelsState = {
  life: { count: MAX_LIVES, max_count: MAX_LIVES },
  coins: 0,
  owedCoins: [],
  genresSelected: false,
  ageSexSelected: false,
  genres: [],
  hints: { halfHint: 0, answerHint: 0, timeHint: 0 },
  list: { movie: null, tv: null, mult: null },
  sex: null,
  age: null,
  name: null,
  isActorsQuiz: false,
}
