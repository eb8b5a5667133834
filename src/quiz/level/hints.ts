import * as levelsActions from '../../core/levels/levelsActions'
import type { HintKind } from '../../core/levels/levelsState'
import {
  useAnswerHint as noteAnswerHint,
  useHalfHint as noteHalfHint,
  useTimeHint as noteTimeHint,
} from '../../core/questions/questionsActions'
import { canAnswer, pressAnswer } from './answers'
import { addSeconds } from './countdown'
import { armLesson } from './lessons'
import { currentQuestion, type Level } from './level'
import { spentHints } from './spentHints'

export const HINT_PRICES: Readonly<Record<HintKind, number>> = { halfHint: 5, answerHint: 15, timeHint: 5 }

const EVENTS = { halfHint: 'm_lvl_prompt_1', answerHint: 'm_lvl_prompt_2', timeHint: 'm_lvl_prompt_3' }

/** Uses a hint if the player can pay for it. False: nothing has happened. */
export function spendHint(level: Level, kind: HintKind): boolean {
  const { entry, world } = level
  const { levels, app, questions } = world.game()
  const question = currentQuestion(level)
  if (!question || !canAnswer(level) || entry.isActorsQuiz) return false
  if (spentHints(questions.hints, question.id)[kind]) return false
  const isFree = kind === 'halfHint' && levels.hints.halfHint > 0
  if (!isFree && levels.coins < HINT_PRICES[kind]) return false
  // Without a connection no answer is taken, so none is sold.
  if (kind === 'answerHint' && !app.connectionStatus) {
    world.tellOffline()
    return false
  }

  world.play('useHintSound')
  if (isFree) world.dispatch(levelsActions.setUserQuizHint({ type: kind, count: levels.hints.halfHint - 1 }))
  else world.spendCoins(HINT_PRICES[kind])
  world.track(EVENTS[kind])

  const right = question.true_answ.id
  if (kind === 'halfHint') world.dispatch(noteHalfHint(question.id, pickWrongAnswers(level, right)))
  if (kind === 'timeHint') {
    world.dispatch(noteTimeHint(question.id))
    addSeconds(level, world.game().questions.hints.additionalSeconds ?? 0)
  }
  if (kind === 'answerHint') {
    world.dispatch(noteAnswerHint(question.id, right))
    pressAnswer(level, right)
  } else armLesson(level)
  return true
}

/** Any two of them, each with the same chance. */
function pickWrongAnswers(level: Level, right: number) {
  const wrong = (currentQuestion(level)?.answers ?? []).map(({ id }) => id).filter(id => id !== right)
  while (wrong.length > 2) wrong.splice(Math.floor(level.world.random() * wrong.length), 1)
  return wrong
}
