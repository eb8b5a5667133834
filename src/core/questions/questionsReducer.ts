import type { ActionsOf } from '../actionsOf'
import { ActionTypes } from '../actionTypes'
import type * as questionsChanges from './questionsChanges'
import { initialQuestionsState, type LevelHints, type QuestionsState, type TimerData } from './questionsState'

type QuestionsAction = ActionsOf<typeof questionsChanges>

export function questionsReducer(
  questions: QuestionsState = initialQuestionsState,
  action: QuestionsAction,
): QuestionsState {
  const { timerData, hints } = questions
  const withTimer = (change: Partial<TimerData>) => ({ ...questions, timerData: { ...timerData, ...change } })
  const withHints = (change: Partial<LevelHints>) => ({ ...questions, hints: { ...hints, ...change } })

  switch (action.type) {
    case ActionTypes.SET_QUIZ_TIME_START:
      return {
        ...initialQuestionsState,
        timerData: { ...initialQuestionsState.timerData, startTime: action.now },
        currentQuestionId: questions.currentQuestionId,
      }
    case ActionTypes.SET_QUIZ_TIMER_PAUSE:
      return withTimer({
        isPaused: true,
        pauseStartTime: action.startTime,
        // A second pause without an end in between banks the first.
        pauseDelta: timerData.isPaused ? pausedUntil(timerData, action.startTime) : timerData.pauseDelta,
      })
    case ActionTypes.SET_QUIZ_TIMER_UNPAUSE:
      return withTimer({
        isPaused: false,
        pauseStartTime: null,
        pauseDelta: pausedUntil(timerData, action.unPauseTime),
      })
    case ActionTypes.SET_QUIZ_TIME_DELTA_BACKGROUND:
      return withTimer({ sleepTime: timerData.sleepTime + action.delta })
    case ActionTypes.SET_CURRENT_QUESTION_ID:
      return action.payload == null ? questions : { ...questions, currentQuestionId: action.payload }
    case ActionTypes.USE_ANSWER_HINT:
      return withHints({ hint1: action.hint1, answer: action.answer, answerHint: 'used' })
    case ActionTypes.USE_HALF_HINT:
      return withHints({ hint2: action.hint2, answers: action.answers, halfHint: 'used' })
    case ActionTypes.USE_TIME_HINT:
      return withHints({ hint3: action.hint3, additionalSeconds: 15, timeHint: 'used' })
    case ActionTypes.USE_ADV_HINT:
      return {
        ...withHints({ advHint: 'used', advAdditionalSeconds: 15 }),
        timerData: { ...timerData, sleepTime: 0 },
      }
    case ActionTypes.SET_ADVHINT_NOT_USED:
      return withHints({ advHint: 'notUsed' })
    default:
      return questions
  }
}

const pausedUntil = ({ pauseDelta, pauseStartTime }: TimerData, time: number) =>
  pauseStartTime === null ? pauseDelta : pauseDelta + (time - pauseStartTime) / 1000
