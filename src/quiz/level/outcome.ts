import { starsFor } from '../../core/agreedRules'
import { noteWonLevel, useLife as takeLife } from '../../core/levels/levelsActions'
import type { LevelOutcome } from '../../core/protocol'
import { holdClock, playedSeconds } from './countdown'
import { experience } from './experience'
import { errors, isTraining, type Level, tuning } from './level'
import { fillChest, readChest, writeChest } from './levelChest'
import { levelReport } from './levelReport'

/** A back end that takes longer is not waited for: the game knows the stars itself. */
const PATIENCE = 1500

/**
 * Ends the attempt: stops the clock, reports, and takes a life for a lost one. Whatever else would end it comes too
 * late and gets false.
 */
export function endAttempt(level: Level, outcome: LevelOutcome, isPlayedOut: boolean): boolean {
  const { entry, state, world } = level
  if (state.result) return false
  holdClock(level, 'end')
  const stars = outcome === 'lose' ? 0 : starsFor(entry.cinemaType, entry.level.number, errors(level).length)
  level.reported = world.sendReport(levelReport(level, outcome, isPlayedOut))
  // It is sent again later, whether anybody waits for the stars or not.
  level.reported.catch(() => {})
  const { type, number } = entry.level
  world.dispatch(outcome === 'lose' ? takeLife(1) : noteWonLevel(type, number, stars))
  level.change({
    stage: 'ended',
    pressed: isPlayedOut ? state.pressed : null,
    result: {
      outcome,
      isPlayedOut,
      playedSeconds: playedSeconds(level),
      stars,
      experience: experience({
        seconds: entry.level.seconds,
        playedSeconds: playedSeconds(level),
        rightAnswers: state.given.length - errors(level).length,
        hints: world.game().questions.hints,
      }),
      chest: null,
    },
  })
  return true
}

/** Settles the stars of a won level and lays them into the chest, whether the back end answers or not. */
export function settleStars(level: Level, next: () => void) {
  let isSettled = false
  const settle = (stars: number) => {
    if (isSettled) return
    isSettled = true
    level.when(fillLevelChest(level, stars), chest => {
      level.change({ result: level.state.result && { ...level.state.result, stars, chest } })
      next()
    })
  }
  const known = level.state.result?.stars ?? 0
  // The training brings three stars, whatever the back end says.
  if (isTraining(level.entry)) return settle(known)
  level.when(level.reported ?? Promise.resolve(known), settle, () => settle(known))
  level.after(PATIENCE, () => settle(known))
}

async function fillLevelChest(level: Level, stars: number) {
  if (!tuning(level).chest_on_level_modal || !stars) return null
  const chest = fillChest(await readChest(level.world), stars)
  writeChest(level.world, chest)
  return chest
}
