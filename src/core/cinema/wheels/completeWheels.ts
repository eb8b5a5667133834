import { changeAt } from '../changeAt'
import { filledList, type StoredCinema } from '../storedCinema'
import { fortuneWheels } from './fortuneWheels'
import type { FortuneWheelRecord } from './wheelsState'

export function completeWheels({
  fortuneWheelsInfoV2,
  fortuneWheelsInfo,
  fortuneAttemps,
}: StoredCinema): FortuneWheelRecord[] {
  const stored = filledList(fortuneWheelsInfoV2)
  if (stored) return stored

  if (!fortuneWheelsInfo)
    return changeAt(fortuneWheels, 0, wheel => ({
      ...wheel,
      attempts: wheel.attempts + (fortuneAttemps ?? 0),
    }))
  return fortuneWheels.map((wheel, index) => {
    const old = fortuneWheelsInfo[index]
    if (!old) return wheel
    // Other sectors are closed today; the videos watched count where a sector is closed as before.
    const watched = (position: number) =>
      old.closedSectors?.find(sector => sector.position === position)?.countWatched ?? 0
    const closedSectors = wheel.closedSectors.map(({ position }) => ({
      position,
      countWatched: watched(position),
    }))
    return { ...wheel, attempts: old.attempts, isOpen: old.isOpen, closedSectors }
  })
}
