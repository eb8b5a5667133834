import type { RemoteConfigValues } from '../../core/remoteConfigKeys'

/** Rewarded videos that lead a building from this level to the next. */
export const videosForLevel = (buildingLevel: number) => (buildingLevel < 12 ? 1 : buildingLevel < 17 ? 2 : 3)

/** The price of a building level in coins. */
export const coinsForLevel = ({ cinema_lvl_upgrade_cost }: RemoteConfigValues) =>
  Math.floor(Number(cinema_lvl_upgrade_cost)) || 50
