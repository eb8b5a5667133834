import { counters, flag, members, number, whole } from '../../readers'
import type { RemoteConfigValues } from '../../remoteConfigKeys'
import { storedPosters } from '../posters/posterSlot'
import { storedRoad } from '../road/roadState'
import { type BuildingsRecord, type CinemaRecord, type FilmsCinema, initialBuildings } from './buildingsState'

/** Today's top levels hold for every cinema, and all are open. */
type Fixed = 'opened' | 'maxLevel' | 'maxCashierLevel' | 'maxKioskLevel'

const storedCinema = members<Omit<CinemaRecord, Fixed>>({
  openingCost: number(0),
  openingLevels: whole(),
  level: whole(1),
  levelVideos: whole(),
  cashierLevel: whole(1),
  kioskLevel: whole(1),
  cashierProfit: number(0),
  kioskProfit: number(0),
  isOpenMarketing: flag,
  marketingData: counters(9),
  marketingVideos: whole(),
})

const [films, series, cartoons] = initialBuildings.list

const storedStyles = members<Record<string, number>>(
  Object.fromEntries(Object.keys(films.levelStyles).map(level => [level, whole(1, 6)])),
)

const storedFilms = members<Omit<FilmsCinema, keyof CinemaRecord | 'urlCinema'>>({
  posters: storedPosters,
  isOpenPoster: flag,
  road: storedRoad,
  levelStyles: value => ({ ...films.levelStyles, ...storedStyles(value) }),
  adCountUpgradeVariant: whole(),
  vipUpgradeVariant: flag,
})

const storedList = members<{ list: unknown[] }>({
  list: value => (Array.isArray(value) ? value : undefined),
})

export function restoreBuildings(
  stored: unknown,
  { cinema_level, cinema_level_3 }: RemoteConfigValues,
): BuildingsRecord {
  const { list = [] } = storedList(stored)
  return {
    list: [
      { ...restoreBuilding(films, withLevel(storedCinema(list[0]))), ...storedFilms(list[0]) },
      {
        ...restoreBuilding(series, withLevel(storedCinema(list[1]))),
        ...(cinema_level && { openingLevels: cinema_level }),
      },
      {
        ...restoreBuilding(cartoons, storedCinema(list[2])),
        ...(cinema_level_3 && { openingLevels: cinema_level_3 }),
      },
    ],
  }
}

type StoredCinema = ReturnType<typeof storedCinema>

function restoreBuilding<Cinema extends CinemaRecord>(cinema: Cinema, stored: StoredCinema): Cinema {
  const restored = { ...cinema, ...stored }
  return { ...restored, level: Math.min(restored.level, cinema.maxLevel) }
}

/** Buildings had no level once: what stands inside tells how far they were. */
function withLevel(stored: StoredCinema): StoredCinema {
  const { kioskLevel = 1, cashierLevel = 1 } = stored
  return { level: kioskLevel > 1 ? 3 : cashierLevel > 1 ? 2 : 1, ...stored }
}
