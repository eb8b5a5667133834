import { type LevelEntry, type LevelState, newLevel, type Question } from './levelState'
import type { LevelWorld } from './levelWorld'

type Cancel = () => void

/** A level under way: its state, and the means by which the rules beside this file move it on. */
export type Level = {
  readonly entry: LevelEntry
  readonly world: LevelWorld
  readonly state: LevelState
  change(changes: Partial<LevelState>): void
  /** As the world's `after`; a restart or the end of the visit cancels it. */
  after(milliseconds: number, run: () => void): Cancel
  /** Takes up a result unless a restart or the end of the visit has come first. */
  when<Result>(result: Promise<Result>, next: (result: Result) => void, onFailure?: () => void): void
  /** Drops every timer and every awaited result. */
  forgetPlans(): void
  watch(onChange: () => void): Cancel
  /** The running countdown, see `countdown.ts`. */
  clock?: { onSecond: (secondsLeft: number) => void; stop: Cancel }
  /** Set while a lesson about a hint is on its way. */
  stopPondering?: Cancel
  /** The report of the attempt that has ended, with the stars that it brings. */
  reported?: Promise<number>
  /** What the promotion on screen earns. */
  onPromotionClosed?: () => void
}

export function createLevel(entry: LevelEntry, world: LevelWorld): Level {
  let state = newLevel(entry)
  const watchers = new Set<() => void>()
  let plans = new Set<Cancel>()
  return {
    entry,
    world,
    get state() {
      return state
    },
    change(changes) {
      state = { ...state, ...changes }
      for (const onChange of watchers) onChange()
    },
    after(milliseconds, run) {
      const kept = plans
      const stop = world.after(milliseconds, () => {
        kept.delete(cancel)
        run()
      })
      const cancel = () => {
        kept.delete(cancel)
        stop()
      }
      kept.add(cancel)
      return cancel
    },
    when(result, next, onFailure = () => {}) {
      const made = plans
      result.then(
        value => made === plans && next(value),
        () => made === plans && onFailure(),
      )
    },
    forgetPlans() {
      const dropped = plans
      plans = new Set()
      for (const cancel of dropped) cancel()
    },
    watch(onChange) {
      watchers.add(onChange)
      return () => watchers.delete(onChange)
    },
  }
}

// ---- What several rules ask

export const currentQuestion = ({ state }: Level): Question | undefined => state.questions[state.current]

/** The first three films levels teach the game: errors do not count there. */
export const isTraining = ({ cinemaType, level }: LevelEntry) => cinemaType === 'movie' && level.number < 4

export const errors = ({ state }: Level) => state.given.filter(({ isRight }) => !isRight)

export const tuning = ({ world }: Level) => world.game().app.remoteConfig

/** True while the cinema tutorial is under way and takes its steps from the levels. */
export function isInTutorial({ world }: Level) {
  const { trainingComplete, trainingCurrentStep } = world.game().app
  return !trainingComplete && trainingCurrentStep !== 16
}
