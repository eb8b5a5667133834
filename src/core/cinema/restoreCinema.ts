import type { RemoteConfigValues } from '../remoteConfigKeys'
import { restoreBoosters } from './boosters/boostersState'
import { restoreBuildings } from './buildings/restoreBuildings'
import { restoreChests } from './chests/chestsState'
import type { CinemaState } from './cinemaState'
import { restorePartners } from './partners/restorePartners'
import { restoreSafe } from './safe/restoreSafe'
import { restoreStory } from './story/storyState'
import { restoreStreet } from './street/streetState'
import { restoreWallet } from './wallet/walletState'
import { restoreWheels } from './wheels/restoreWheels'

/**
 * Brings a stored record of any version up to date: what is sound in it stays, and what it lacks is as a new player
 * finds it.
 */
export function restoreCinema(stored: object, config: RemoteConfigValues, now: number): CinemaState {
  const wallet = restoreWallet(stored)
  return {
    ...wallet,
    ...restoreSafe(stored, wallet.totalDollarsCount, config),
    ...restoreBuildings(stored, config),
    ...restoreBoosters(stored, now),
    ...restoreStreet(stored),
    ...restoreChests(stored),
    ...restoreWheels(stored),
    ...restorePartners(stored, config),
    ...restoreStory(stored),
  }
}

/** The cinema of someone who plays for the first time. */
export function newCinema(config: RemoteConfigValues, now: number): CinemaState {
  const { cinema_price, cinema_level, cinema_price_3, cinema_level_3, initial_safe_value } = config
  return restoreCinema(
    {
      safeReward: initial_safe_value ? 3 * initial_safe_value : undefined,
      list: [
        {},
        { openingCost: cinema_level && cinema_price ? cinema_price : undefined },
        { openingCost: cinema_level_3 && cinema_price_3 ? cinema_price_3 : undefined },
      ],
    },
    config,
    now,
  )
}

/** The series cinema begins anew for those who come from the version before last. */
export function withoutSeriesCinema(stored: object, { cinema_price }: RemoteConfigValues): object {
  const { list } = stored as { list?: unknown }
  if (!Array.isArray(list)) return stored
  return { ...stored, list: [list[0], { openingCost: cinema_price }, list[2]] }
}
