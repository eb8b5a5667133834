import { nextMidnight } from '../../nextMidnight'

/**
 * When the free spin comes for which the player has waited since `start`, the time kept on the device. Whoever gives
 * the spin goes by this, and so does every clock that counts down to it.
 */
export const freeSpinAt = (start: number) => nextMidnight(start)
