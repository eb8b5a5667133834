/** When the next day begins where the player is, in milliseconds since the epoch. */
export const nextMidnight = (now: number) => new Date(now).setHours(24, 0, 0, 0)
