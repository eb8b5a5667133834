import * as appActions from '../../core/app/appActions'
import type { IntroShown } from '../../core/app/appReducer'
import type { HintKind } from '../../core/levels/levelsState'
import { StorageKeys } from '../../core/storageKeys'
import { holdClock, playedSeconds, releaseClock } from './countdown'
import { closeDialog, openByPlayer } from './dialogs'
import { currentQuestion, type Level, tuning } from './level'
import { spentHints } from './spentHints'

// A player who ponders for a while is shown a hint, each kind once.

const PONDERING = 10_000

export function armLesson(level: Level) {
  const { entry, state } = level
  disarmLesson(level)
  const isSpared = state.current === 0 || state.current === state.questions.length - 2
  if (entry.isActorsQuiz || isSpared) return
  level.stopPondering = level.after(PONDERING, () => offerLesson(level))
}

export function disarmLesson(level: Level) {
  level.stopPondering?.()
  level.stopPondering = undefined
}

function offerLesson(level: Level) {
  const { entry, state, world } = level
  const question = currentQuestion(level)
  if (!question || state.stage !== 'playing' || state.pressed || state.holds.length) return
  const hint = chooseLesson(
    world.game().app.introShown,
    spentHints(world.game().questions.hints, question.id),
    // Time that was won is too short for lessons.
    entry.level.seconds - playedSeconds(level),
  )
  if (!hint || !openByPlayer(level, { name: 'hintLesson', hint })) return
  holdClock(level, 'lesson')
}

function chooseLesson(
  seen: IntroShown,
  spent: Record<HintKind, boolean>,
  secondsLeft: number,
): HintKind | null {
  if (secondsLeft <= 0) return null
  if (!seen.halfHint && !spent.halfHint) return 'halfHint'
  if (!seen.answerHint && !spent.answerHint) return 'answerHint'
  if (!seen.timeHint && !spent.timeHint && secondsLeft <= 10) return 'timeHint'
  return null
}

export function closeHintLesson(level: Level) {
  const { dialog } = level.state
  if (dialog?.name !== 'hintLesson') return
  const seen = { ...level.world.game().app.introShown, [dialog.hint]: true }
  level.world.dispatch(appActions.setIntroData(seen))
  level.world.write(StorageKeys.INTRO_VALUES, JSON.stringify(seen))
  disarmLesson(level)
  closeDialog(level)
  releaseClock(level, 'lesson')
}

// ---- How the quiz is played, before the very first level

export const isQuizLessonDue = async (level: Level) =>
  !!tuning(level).quiz_intro_visibility &&
  !level.entry.isActorsQuiz &&
  !(await level.world.read(StorageKeys.QUIZ_INTRO_COMPLETED))

export function openQuizLesson(level: Level) {
  holdClock(level, 'lesson')
  level.change({ dialog: { name: 'quizLesson' } })
  level.world.write(StorageKeys.QUIZ_INTRO_COMPLETED, 'true')
}

export function closeQuizLesson(level: Level) {
  if (level.state.dialog?.name !== 'quizLesson') return
  closeDialog(level)
  releaseClock(level, 'lesson')
}
