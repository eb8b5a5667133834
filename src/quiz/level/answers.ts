import * as questionsActions from '../../core/questions/questionsActions'
import { armLesson, disarmLesson } from './lessons'
import { currentQuestion, errors, isTraining, type Level, tuning } from './level'
import type { GivenAnswer } from './levelState'
import { endAttempt } from './outcome'
import { celebrate, mourn } from './results'
import { announceTimeOver, isTimeOver } from './timeOver'

/** Counted errors that lose a level. */
export const LAST_ERROR = 3

export const canAnswer = (level: Level) =>
  level.state.stage === 'playing' && !level.state.pressed && !isTimeOver(level)

/** Shows at once whether the answer is right; the level goes on when the player has seen it. */
export function pressAnswer(level: Level, answerId: number) {
  const { entry, world } = level
  const question = currentQuestion(level)
  if (!question || !canAnswer(level)) return
  if (!world.game().app.connectionStatus) return world.tellOffline()
  const isRight = answerId === question.true_answ.id
  disarmLesson(level)
  const given = { questionId: question.id, answerId, isRight }
  level.change({ pressed: given })
  world.play(isRight ? 'rightAnswerSound' : 'wrongAnswerSound')
  world.feel(isRight ? 'impactLight' : 'notificationError')
  const isQuick = isRight || (entry.isActorsQuiz && tuning(level).actor_quiz_animation)
  level.after(isQuick ? 1000 : 2000, () => takeVerdict(level, given))
}

function takeVerdict(level: Level, given: GivenAnswer) {
  const { entry, state, world } = level
  const { isRight } = given
  if (state.result) return
  level.change({ given: [...state.given, given] })
  const counted = isTraining(entry) ? 0 : errors(level).length
  const { number } = entry.level
  world.track(isRight ? 'm_lvl_answer_correct' : `m_lvl_answer_${counted}_incorrect`)

  if (!isRight && counted === LAST_ERROR) {
    endAttempt(level, 'lose', true)
    if (number < 51) world.track(`m_lvl_${number}_failed`)
    mourn(level)
  } else if (state.current === state.questions.length - 1) {
    endAttempt(level, 'won', true)
    if (isRight && number < 51) world.track(`m_lvl_${number}_passed`)
    celebrate(level)
  } else {
    showQuestion(level, state.current + 1)
    if (isTimeOver(level)) announceTimeOver(level)
  }
}

/** The answer whose result is being shown wins the level: whoever goes back now has won it. */
export function isWinning(level: Level): boolean {
  const { entry, state } = level
  const { pressed, current, questions, result } = state
  if (!pressed || result || current < questions.length - 1) return false
  return pressed.isRight || isTraining(entry) || errors(level).length + 1 < LAST_ERROR
}

/** Takes what is won when the screen goes away before the result has been shown. */
export function keepWin(level: Level) {
  if (level.state.pressed && isWinning(level)) takeVerdict(level, level.state.pressed)
}

/** The two pictures after the present one are loaded ahead. */
const AHEAD = 2

export function showQuestion(level: Level, index: number) {
  const { questions } = level.state
  level.change({ current: index, pressed: null })
  level.world.dispatch(questionsActions.setCurrentQuestionId(questions[index].id))
  loadPictures(level, index + 1, index + AHEAD)
  armLesson(level)
}

export const loadPictures = ({ state, world }: Level, from: number, to: number) =>
  world.prefetch(
    state.questions
      .slice(from, to + 1)
      .flatMap(question =>
        'screen_shot' in question
          ? [question.screen_shot_thumb, question.screen_shot]
          : question.answers.map(({ image }) => image),
      ),
  )
