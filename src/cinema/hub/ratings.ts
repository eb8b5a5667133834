import { countOf } from '../../core/readers'
import { StorageKeys } from '../../core/storageKeys'
import { askForRating, type RatingWorld } from '../../core/storeReview'
import type { PlayerDialogs } from './dialogs'

/** Asks for a rating once the player has emptied the safe a few times. What the quiz has asked counts as well. */
export function createRatings(world: RatingWorld, dialogs: PlayerDialogs) {
  return {
    /** The player has taken a reward out of the safe. */
    async noteSafeReward() {
      const { rate_modal_on_safe, rate_modal_on_safe_attempts } = world.game().app.remoteConfig
      if (!rate_modal_on_safe) return
      const rewards = countOf(await world.read(StorageKeys.SAFE_GET_MONEY_COUNTER)) + 1
      world.write(StorageKeys.SAFE_GET_MONEY_COUNTER, String(rewards))
      if (rewards === (Number(rate_modal_on_safe_attempts) || 3))
        await askForRating(world, () => dialogs.open({ name: 'rating' }))
    },
  }
}

export type Ratings = ReturnType<typeof createRatings>
