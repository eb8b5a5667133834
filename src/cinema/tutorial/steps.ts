import { cardGameStep, PAUSE_STEP } from '../../core/app/trainingSteps'
import { filmsLevel } from '../../core/levels/nextLevel'
import type { RootState } from '../../core/store'
import type { TextKey } from '../../resources/translations'
import type { Landmark } from '../../ui/landmarks'

/** What the press on a lit control sets going. With `turn` the next lesson stands at the other cinema. */
export type Press = 'playLevel' | 'upgradeTicketOffice' | 'turn' | 'startBooster' | 'chooseWing'

export type Lesson = {
  /** The adviser's words. */
  text?: TextKey
  /** The control that stays light. */
  on?: Landmark
  /** It has to be pressed. Without this, a tap anywhere leads on. */
  press?: Press
  /** Stands at the series cinema; all others are at the films cinema. */
  isAtSeries?: boolean
  /** Leads there and not to the next number. */
  next?: number
  /** Money that flies around the adviser. */
  money?: 'rain' | 'income'
  /** Somebody from the card game speaks in the adviser's place. */
  isGuest?: boolean
  /** Nothing is said: the player watches what he has set going. */
  isSilent?: boolean
  /** The films level that has to be next. Otherwise any below the fourth will do. */
  level?: number | 'any'
  /** It can wait, but comes before this films level at the latest. */
  lastLevel?: number
}

type Steps = Record<number, Lesson>

const booster: Lesson = { text: 'training12', on: 'booster', press: 'startBooster' }
const wing: Lesson = { text: 'training14', on: 'upgradeBuilding', press: 'chooseWing' }
const wellDone: Lesson = { text: 'training16', on: 'looks' }

const beginning: Steps = {
  1: { text: 'training1' },
  2: { text: 'training2' },
  3: { text: 'training3', on: 'play', press: 'playLevel' },
  4: { text: 'training4', money: 'rain' },
  5: { text: 'training5', on: 'ticketOffice', press: 'upgradeTicketOffice' },
  7: { text: 'training7', on: 'play', press: 'playLevel' },
  8: { text: 'training8', on: 'dollars' },
  9: { text: 'training9', on: 'nextCinema', press: 'turn' },
  10: { text: 'training10', on: 'progress', isAtSeries: true },
  11: { text: 'training11', on: 'previousCinema', press: 'turn', isAtSeries: true },
}

const withEarlyBooster: Steps = {
  ...beginning,
  6: { text: 'training6', money: 'income', next: 12 },
  12: booster,
  13: { isSilent: true },
  14: wing,
  15: wellDone,
  16: { isGuest: true, level: 3 },
}

const withLateBooster: Steps = {
  ...beginning,
  6: { text: 'training6', money: 'income', next: 13 },
  12: { ...booster, level: 3 },
  13: wing,
  14: { ...wellDone, next: PAUSE_STEP },
  15: { isGuest: true, level: 'any' },
  16: { ...booster, level: 3, lastLevel: 4 },
}

type Game = Pick<RootState, 'app' | 'levels'>

export const stepsOf = ({ app }: Game) =>
  app.remoteConfig.intro_boost_after_second ? withLateBooster : withEarlyBooster

/** The last step before the tutorial is over. */
export function lastStep({ app, levels }: Game): number {
  const { card_game_intro, card_game_intro_woman } = app.remoteConfig
  return card_game_intro && (levels.sex !== 'female' || card_game_intro_woman === true) ? 16 : 15
}

/** From this films level on players need no lessons; what follows the pause comes all the same. */
const KNOWING = 4

/** What is to be said now. Nothing is while the levels are unknown. */
export function dueLesson(game: Game, level = filmsLevel(game)): Lesson | null {
  const { trainingComplete, trainingCurrentStep: step } = game.app
  const lesson = stepsOf(game)[step]
  if (trainingComplete || !lesson || !level) return null
  const { level: first, lastLevel: last = first } = lesson
  const isItsTime = first === 'any' || (first ? level >= first && level <= Number(last) : level < KNOWING)
  return isItsTime ? lesson : null
}

/** The player has gone on without the lessons. */
export function isOutgrown(game: Game): boolean {
  const { trainingCurrentStep: step } = game.app
  return filmsLevel(game) > KNOWING && step !== PAUSE_STEP && stepsOf(game)[step]?.level !== 'any'
}

export const guestStep = ({ app }: Game) => cardGameStep(app.remoteConfig)

/** There is enough to look at without what the lessons have not come to yet. */
export const isLearning = (game: Game, before = guestStep(game)) =>
  game.app.trainingCurrentStep < before && dueLesson(game) !== null

/** The first lessons do not speak of the building. */
export const isBeforeBuilding = (game: Game) => isLearning(game, 13)
