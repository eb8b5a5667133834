import { flag, listOf, members, places, type Reader, record, whole } from '../../readers'
import { changeAt } from '../changeAt'
import type { ClosedSector, FortuneWheelRecord, WheelsRecord } from './wheelsState'
import { initialWheels } from './wheelsState'

const { fortuneWheelsInfoV2: wheels } = initialWheels

// Earlier versions let them fall below 0, and then a new spin gave none.
const attempts: Reader<number> = value => {
  const kept = whole(Number.MIN_SAFE_INTEGER)(value)
  return kept === undefined ? undefined : Math.max(0, kept)
}
const countWatched = whole()
const heldSector = whole(0, 11)

const storedWheels = members<WheelsRecord>({
  fortuneWheelsInfoV2: places(wheels, (stored, { closedSectors }) =>
    members<FortuneWheelRecord>({
      attempts,
      isOpen: flag,
      countRotates: whole(),
      closedSectors: places(closedSectors, members<Pick<ClosedSector, 'countWatched'>>({ countWatched })),
      heldSector,
    })(stored),
  ),
  wheelTotalRotationsPerDay: whole(),
})

const storedSectors = listOf(record<ClosedSector>({ position: whole(), countWatched }))

/** What earlier versions kept in place of today's wheels. */
const earlierWheels = members<{ fortuneWheelsInfo: FortuneWheelRecord[]; fortuneAttemps: number }>({
  // Other sectors were closed then; the videos watched count where a sector is closed as before.
  fortuneWheelsInfo: places(wheels, (stored, { closedSectors }) =>
    members<Omit<FortuneWheelRecord, 'countRotates' | 'heldSector'>>({
      attempts,
      isOpen: flag,
      closedSectors: value => {
        const sectors = storedSectors(value) ?? []
        return closedSectors.map(
          sector => sectors.find(({ position }) => position === sector.position) ?? sector,
        )
      },
    })(stored),
  ),
  // Spins, from the time when there was the main wheel alone.
  fortuneAttemps: whole(),
})

export function restoreWheels(stored: unknown): WheelsRecord {
  const { fortuneWheelsInfo, fortuneAttemps = 0 } = earlierWheels(stored)
  const fortuneWheelsInfoV2 =
    fortuneWheelsInfo ??
    changeAt(wheels, 0, wheel => ({ ...wheel, attempts: wheel.attempts + fortuneAttemps }))
  return { ...initialWheels, fortuneWheelsInfoV2, ...storedWheels(stored) }
}
