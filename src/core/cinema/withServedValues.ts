import type { RemoteConfigValues } from '../remoteConfigKeys'
import type { CinemaState } from './cinemaState'
import { newCinema } from './restoreCinema'

/** What the remote configuration has a say in, and the dollars, which tell that the player has begun to earn. */
const parts = [
  'totalDollarsCount',
  'totalEarnedInLevels',
  'maxDollarsCount',
  'safeType',
  'safeLvl',
  'safeSecurity',
  'safeReward',
  'list',
  'cardGamePersons',
  'openPhotoAttempts',
] as const

const partsOf = (cinema: CinemaState) =>
  Object.fromEntries(parts.map(part => [part, cinema[part]])) as Pick<CinemaState, (typeof parts)[number]>

/**
 * A new player's cinema may have been made before the configuration came. As long as nothing has been earned or bought
 * in it, it follows; any other cinema comes back as it is.
 */
export function withServedValues(
  cinema: CinemaState,
  before: RemoteConfigValues,
  served: RemoteConfigValues,
): CinemaState {
  const isUntouched = JSON.stringify(partsOf(cinema)) === JSON.stringify(partsOf(newCinema(before, 0)))
  return isUntouched ? { ...cinema, ...partsOf(newCinema(served, 0)) } : cinema
}
