import type { FortuneWheelRecord } from './wheelsState'

const closed = (...positions: number[]) => positions.map(position => ({ position, countWatched: 0 }))

/** Main wheel, coins wheel, girls wheel and VIP wheel as a new player finds them. */
export const fortuneWheels: FortuneWheelRecord[] = [
  { attempts: 0, isOpen: true, closedSectors: [] },
  { attempts: 1, isOpen: false, countRotates: 0, closedSectors: closed(1, 4, 5, 6, 7, 11) },
  { attempts: 1, isOpen: false, countRotates: 0, closedSectors: closed(2, 4, 5, 7, 8, 11) },
  { attempts: 0, isOpen: false, closedSectors: closed(2, 3, 4, 6, 7, 11) },
]
