import { isTrainingLevel } from '../../core/agreedRules'
import { cardGameStep } from '../../core/app/trainingSteps'
import { type Cancel, createScreenModel, type ScreenModel } from '../../core/screenModel'
import {
  type ChestProgress,
  type FilledChest,
  type LevelEntry,
  type LevelState,
  newLevel,
  type Question,
} from './levelState'
import type { LevelWorld } from './levelWorld'

/** A level under way: its state, and the means by which the rules beside this file move it on. */
export type Level = Omit<ScreenModel<LevelState>, 'get'> & {
  readonly entry: LevelEntry
  readonly world: LevelWorld
  readonly state: LevelState
  /** The running countdown, see `countdown.ts`. */
  clock?: { onSecond: (secondsLeft: number) => void; stop: Cancel }
  /** Set while a lesson about a hint is on its way. */
  stopPondering?: Cancel
  /** The report of the attempt that has ended, with the stars that it brings. */
  reported?: Promise<number>
  /** The level chest with the stars of the won attempt. */
  chest?: Promise<FilledChest | null>
  /** The level chest without the stars of this level, which is played again after it was won. */
  chestBefore?: ChestProgress
}

export function createLevel(entry: LevelEntry, world: LevelWorld): Level {
  const { get, change, watch, after, when, forgetPlans } = createScreenModel(newLevel(entry), world.after)
  return {
    entry,
    world,
    get state() {
      return get()
    },
    change,
    watch,
    after,
    when,
    forgetPlans,
  }
}

// ---- What several rules ask

export const currentQuestion = ({ state }: Level): Question | undefined => state.questions[state.current]

export const isTraining = ({ cinemaType, level }: LevelEntry) => isTrainingLevel(cinemaType, level.number)

export const errors = ({ state }: Level) => state.given.filter(({ isRight }) => !isRight)

export const tuning = ({ world }: Level) => world.game().app.remoteConfig

/** True while the cinema tutorial is under way and takes its steps from the levels. */
export function isInTutorial({ world }: Level) {
  const { trainingComplete, trainingCurrentStep, remoteConfig } = world.game().app
  return !trainingComplete && trainingCurrentStep < cardGameStep(remoteConfig)
}
