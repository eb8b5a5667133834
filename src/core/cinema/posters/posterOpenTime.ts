import { HOUR } from '../../time'

/** How long a poster stays open: 4 to 24 hours, in milliseconds. `random` lies in [0, 1). */
export const posterOpenTime = (random: number) => Math.floor(20 * HOUR * random) + 4 * HOUR
