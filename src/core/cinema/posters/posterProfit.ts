import type { PosterSlot } from './posterSlot'

/** Each open poster adds 10 dollars to the value of the ticket office and of the kiosk. */
export const posterProfit = (posters: PosterSlot[]) => 10 * posters.filter(poster => poster.isOpen).length
