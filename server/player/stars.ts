import type { CinemaType } from '../../src/core/protocol.ts'

/** Film levels 1 to 3 are the training: errors do not count there. */
const TRAINING_LEVELS = 3

/** Stars of a won level. */
export function starsFor(type: CinemaType, number: number, wrongAnswers: number) {
  if (type === 'movie' && number <= TRAINING_LEVELS) return 3
  return Math.max(1, 3 - wrongAnswers)
}

/** `progress` holds one digit per level number; a better result replaces the older one. */
export function withStars(progress: string, number: number, stars: number) {
  const digits = progress.padEnd(number, '0')
  const best = Math.max(stars, Number(digits[number - 1]))
  return digits.slice(0, number - 1) + best + digits.slice(number)
}
