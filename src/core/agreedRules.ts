import type { CinemaType } from './protocol'

// What the game shows at once and its server books later. Both import this file, so nothing in it may need either.

export const MAX_LIVES = 5

/** Prices in coins. */
export const LIFE_OFFERS = {
  one: { lives: 1, price: 10 },
  five: { lives: 5, price: 40 },
  /** Earned by a video. */
  free: { lives: 1, price: 0 },
} as const

/** The first three film levels teach the game: errors do not count there. */
export const isTrainingLevel = (type: CinemaType, number: number) => type === 'movie' && number < 4

/** Stars of a won level. */
export const starsFor = (type: CinemaType, number: number, errors: number) =>
  isTrainingLevel(type, number) ? 3 : Math.max(1, 3 - errors)
