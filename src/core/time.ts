/** In milliseconds, as all times of the game. */
export const SECOND = 1000
export const MINUTE = 60 * SECOND
export const HOUR = 60 * MINUTE
export const DAY = 24 * HOUR

/** When the next day begins where the player is, in milliseconds since the epoch. */
export const nextMidnight = (now: number) => new Date(now).setHours(24, 0, 0, 0)
