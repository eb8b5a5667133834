import { loadPictures, showQuestion } from './answers'
import { startClock } from './countdown'
import { armLesson, isQuizLessonDue, openQuizLesson } from './lessons'
import type { Level } from './level'
import { newLevel } from './levelState'
import { startMusic } from './music'
import { stopTime } from './timeOver'

/** The player is offered a way out when the questions take longer; they are still welcome. */
const PATIENCE = 8000
/** The first pictures load meanwhile. */
const BEFORE_FIRST_QUESTION = 1000

/** Loads the questions and starts a new attempt, with nothing left of the one before. */
export function openLevel(level: Level) {
  const { entry, state, world } = level
  if (state.stage === 'left') return
  level.forgetPlans()
  level.reported = undefined
  level.clock = undefined
  const isRestart = state.questions.length > 0
  level.change({
    ...newLevel(entry),
    attempt: state.attempt + 1,
    holds: state.holds.filter(hold => hold === 'background'),
  })
  const giveUp = () => level.change({ stage: 'stuck' })
  level.after(PATIENCE, () => level.state.stage === 'loading' && giveUp())
  level.when(
    Promise.all([world.loadQuestions(entry), isQuizLessonDue(level)]),
    ([questions, isLessonDue]) => {
      if (!questions.length) return giveUp()
      level.change({ questions })
      loadPictures(level, 0, 1)
      if (isRestart) begin(level, false)
      else level.after(BEFORE_FIRST_QUESTION, () => begin(level, isLessonDue))
    },
    giveUp,
  )
}

function begin(level: Level, isLessonDue: boolean) {
  level.change({ stage: 'playing' })
  startClock(level, secondsLeft => {
    // The last moment for a hint.
    if (secondsLeft === 16) armLesson(level)
    if (secondsLeft <= 0) stopTime(level)
  })
  showQuestion(level, 0)
  startMusic(level)
  if (isLessonDue) openQuizLesson(level)
}
