import { ActionTypes } from '../actionTypes'

// Points in time are milliseconds since the epoch.

export const setQuizTimeStart = (now = Date.now()) => ({ type: ActionTypes.SET_QUIZ_TIME_START, now })

export const setQuizTimerPause = (startTime: number) => ({
  type: ActionTypes.SET_QUIZ_TIMER_PAUSE,
  startTime,
})

export const setQuizTimerUnPause = (unPauseTime: number) => ({
  type: ActionTypes.SET_QUIZ_TIMER_UNPAUSE,
  unPauseTime,
})

export const setQuizTimeDeltaBackground = (delta: number) => ({
  type: ActionTypes.SET_QUIZ_TIME_DELTA_BACKGROUND,
  delta,
})

export const setCurrentQuestionId = (payload: number) => ({
  type: ActionTypes.SET_CURRENT_QUESTION_ID,
  payload,
})

export const useAnswerHint = (hint1: number, answer: number) => ({
  type: ActionTypes.USE_ANSWER_HINT,
  hint1,
  answer,
})

export const useHalfHint = (hint2: number, answers: number[]) => ({
  type: ActionTypes.USE_HALF_HINT,
  hint2,
  answers,
})

export const useTimeHint = (hint3: number) => ({ type: ActionTypes.USE_TIME_HINT, hint3 })

/** A watched video adds time. */
export const useAdvHint = () => ({ type: ActionTypes.USE_ADV_HINT })

/** The countdown has added the time won by the video. */
export const clearAdvHintStatus = () => ({ type: ActionTypes.SET_ADVHINT_NOT_USED })
