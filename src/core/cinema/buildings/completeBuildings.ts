import type { RemoteConfigValues } from '../../remoteConfigKeys'
import { present, type StoredCinema } from '../storedCinema'
import { type CinemaList, type CinemaRecord, initialBuildings } from './buildingsState'

const TOP_LEVELS = [21, 18, 16]

export function completeBuildings(stored: StoredCinema['list'], config: RemoteConfigValues): CinemaList {
  const [films, series, cartoons] = initialBuildings.list
  const list: CinemaList = [
    { ...films, ...present(stored?.[0]) },
    { ...series, ...present(stored?.[1]) },
    { ...cartoons, ...present(stored?.[2]) },
  ]

  for (const cinema of list.slice(0, 2)) cinema.level = buildingLevel(cinema)
  list.forEach((cinema, index) => {
    cinema.opened = true
    cinema.maxLevel = TOP_LEVELS[index]
    cinema.maxCashierLevel = 1000
    cinema.maxKioskLevel = 1000
  })
  list[1].openingLevels = config.cinema_level || list[1].openingLevels
  list[2].openingLevels = config.cinema_level_3 || list[2].openingLevels

  // A building without any look yet begins with the plain one on each level.
  if (!Object.keys(list[0].levelStyles).length)
    list[0].levelStyles = Object.fromEntries(
      Array.from({ length: TOP_LEVELS[0] }, (_, index) => [index + 1, 1]),
    )
  return list
}

/** Buildings had no level once: what stands inside tells how far they were. */
function buildingLevel({ level, cashierLevel, kioskLevel }: CinemaRecord) {
  if (level > 1) return level
  if (kioskLevel > 1) return 3
  return cashierLevel > 1 ? 2 : 1
}
