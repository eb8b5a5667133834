import { fortuneWheels } from './fortuneWheels'

export type ClosedSector = {
  /** 0 to 11. */
  position: number
  /** Videos watched towards opening it; 100 once open. */
  countWatched: number
}

export type FortuneWheelRecord = {
  /** Spins available. */
  attempts: number
  isOpen: boolean
  /** Extra spins paid for today; each one makes the next dearer. */
  countRotates?: number
  closedSectors: ClosedSector[]
  /** 0 to 11: the closed sector behind which a prize waits that has been won. */
  heldSector?: number
}

export type WheelsRecord = {
  /** Main wheel, coins wheel, girls wheel, VIP wheel. */
  fortuneWheelsInfoV2: FortuneWheelRecord[]
  /** Spins of the main wheel won by videos today. */
  wheelTotalRotationsPerDay: number
}

export const initialWheels: WheelsRecord = {
  fortuneWheelsInfoV2: fortuneWheels,
  wheelTotalRotationsPerDay: 0,
}
