import { DAY, nextMidnight } from '../../time'

/**
 * When the free spin of the main wheel comes for which the player has waited since `start`, the time kept on the
 * device. Whoever gives the spin goes by this, and so does every clock that counts down to it.
 */
export const freeSpinAt = (start: number) => nextMidnight(start)

/** The same for the VIP wheel. */
export const freeVipSpinAt = (start: number) => start + DAY
