export type HintUse = 'notUsed' | 'used'

/** Time base of the level's countdown. Points in time are milliseconds since the epoch, durations are seconds. */
export type TimerData = {
  startTime: number | null
  isPaused: boolean
  /** Moves on each time the running pause is added to `pauseDelta`. */
  pauseStartTime: number | null
  pauseDelta: number
  /** Nothing sets or reads it: the level's clock stands while the game is in the background. */
  sleepTime: number
}

export type LevelHints = {
  answerHint: HintUse
  halfHint: HintUse
  timeHint: HintUse
  /** Used while the countdown has yet to add the time won by a video. */
  advHint: HintUse
  /** The right answer that the answer hint gives away. */
  answer: number | null
  /** The two wrong answers that the half hint dims. */
  answers: number[] | null
  additionalSeconds: number | null
  advAdditionalSeconds: number | null
  /** Question on which the answer, half and time hint was used last. */
  hint1: number | ''
  hint2: number | ''
  hint3: number | ''
}

export type QuestionsState = {
  timerData: TimerData
  hints: LevelHints
  currentQuestionId: number | null
}

export const initialQuestionsState: QuestionsState = {
  timerData: { startTime: null, isPaused: false, pauseStartTime: null, pauseDelta: 0, sleepTime: 0 },
  hints: {
    answerHint: 'notUsed',
    halfHint: 'notUsed',
    timeHint: 'notUsed',
    advHint: 'notUsed',
    answer: null,
    answers: null,
    additionalSeconds: null,
    advAdditionalSeconds: null,
    hint1: '',
    hint2: '',
    hint3: '',
  },
  currentQuestionId: null,
}
