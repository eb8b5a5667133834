import { elapsedSeconds } from '../../core/questions/elapsedSeconds'
import * as questionsActions from '../../core/questions/questionsActions'
import type { Level } from './level'
import type { ClockHold } from './levelState'

// One countdown for the whole level. It is never counted down: every reading comes from the time at which the level
// started, the pauses since, and the seconds won.

/** Seconds played so far; the running pause is left out as well. */
export function playedSeconds({ world }: Level) {
  const { timerData } = world.game().questions
  return elapsedSeconds(timerData, timerData.pauseStartTime ?? world.now())
}

/** Starts anew with the level's full time. `onSecond` runs at each full second of play. */
export function startClock(level: Level, onSecond: (secondsLeft: number) => void) {
  level.world.dispatch(questionsActions.setQuizTimeStart(level.world.now()))
  level.clock = { onSecond, stop: () => {} }
  if (level.state.holds.length) level.world.dispatch(questionsActions.setQuizTimerPause(level.world.now()))
  else runClock(level)
}

const readClock = (level: Level) => Math.max(0, level.state.secondsInAll - playedSeconds(level))

function runClock(level: Level) {
  const { clock, world } = level
  if (!clock) return
  const { timerData } = world.game().questions
  const played = world.now() - (timerData.startTime ?? 0) - timerData.pauseDelta * 1000
  const rest = 1000 - (played % 1000)
  clock.stop()
  // A timer can come a moment early; that second counts as over.
  clock.stop = level.after(rest < 50 ? rest + 1000 : rest, () => {
    const secondsLeft = readClock(level)
    runClock(level)
    level.change({ secondsLeft })
    clock.onSecond(secondsLeft)
  })
}

export function holdClock(level: Level, hold: ClockHold) {
  const { holds } = level.state
  if (holds.includes(hold)) return
  if (!holds.length) {
    level.clock?.stop()
    level.world.dispatch(questionsActions.setQuizTimerPause(level.world.now()))
  }
  const secondsLeft = level.clock ? readClock(level) : level.state.secondsLeft
  level.change({ holds: [...holds, hold], secondsLeft })
}

export function releaseClock(level: Level, hold: ClockHold) {
  const holds = level.state.holds.filter(other => other !== hold)
  if (holds.length === level.state.holds.length) return
  level.change({ holds })
  if (holds.length) return
  level.world.dispatch(questionsActions.setQuizTimerUnPause(level.world.now()))
  runClock(level)
}

/** Seconds won by a hint or a video. All of them count, also when the end of the time was noticed late. */
export function addSeconds(level: Level, seconds: number) {
  level.change({ secondsInAll: Math.max(level.state.secondsInAll, playedSeconds(level)) + seconds })
  level.change({ secondsLeft: readClock(level) })
}
