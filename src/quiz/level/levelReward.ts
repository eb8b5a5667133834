import * as cinemaActions from '../../core/cinema/cinemaActions'
import type { CinemaType } from '../../core/protocol'
import type { RemoteConfigValues } from '../../core/remoteConfigKeys'
import type { Level } from './level'

/** `coins` is null where levels pay none. */
export type LevelReward = { dollars: number; coins: number | null }

/** What a won level pays. */
export function levelReward(cinemaType: CinemaType, number: number, tuning: RemoteConfigValues): LevelReward {
  const step = Number(tuning.quiz_lvl_reward_multiplier) || 50
  const dollars = {
    movie: number * step + 200,
    tv: number * (step + 20) + 400,
    mult: number * (step + 20) + 600,
  }[cinemaType]
  return {
    dollars,
    coins: tuning.is_lvl_coins_reward ? Number(tuning.initial_coins_lvl_reward) || 20 : null,
  }
}

/** Pays for the level; the very first one also raises the films cinema by a level. */
export function payReward({ entry, world }: Level) {
  const { number } = entry.level
  const { dollars, coins } = levelReward(entry.cinemaType, number, world.game().app.remoteConfig)
  world.dispatch(cinemaActions.addEarnedInLevels(dollars))
  if (coins) world.addCoins(coins)
  if (number !== 1 || world.game().cinema.list[0].level !== 1) return
  world.dispatch(cinemaActions.upgradeCinemaLevel(0))
  world.track('cinema1_upgrade1')
}
