import { isPlatformIos } from '../../core/platformSize'
import type { ScreenWorld } from '../../core/screenWorld'
import { StorageKeys } from '../../core/storageKeys'
import type { PlayerDialogs } from './dialogs'

export type RatingsWorld = ScreenWorld & {
  askWhetherLiked(): Promise<boolean>
  requestStoreReview(): void
}

/** Asks for a rating once the player has emptied the safe a few times. What the quiz has asked counts as well. */
export function createRatings(world: RatingsWorld, dialogs: PlayerDialogs) {
  const { IOS_RATE_MODAL, ANDROID_RATE_MODAL, PRESS_CANCEL_STORE_REVIEW } = StorageKeys

  async function ask() {
    if (isPlatformIos()) {
      if (await world.read(IOS_RATE_MODAL)) return
      world.write(IOS_RATE_MODAL, 'true')
      world.after(1000, async () => {
        if (await world.askWhetherLiked()) world.requestStoreReview()
        else world.write(PRESS_CANCEL_STORE_REVIEW, 'true')
      })
      return
    }
    const isKnown = await world.read(ANDROID_RATE_MODAL)
    if (isKnown && !(await world.read(PRESS_CANCEL_STORE_REVIEW))) return
    world.write(ANDROID_RATE_MODAL, 'true')
    dialogs.open({ name: 'rating' }, { delay: 200 })
  }

  return {
    /** The player has taken a reward out of the safe. */
    async noteSafeReward() {
      const { rate_modal_on_safe, rate_modal_on_safe_attempts } = world.game().app.remoteConfig
      if (!rate_modal_on_safe) return
      const kept = await world.read(StorageKeys.SAFE_GET_MONEY_COUNTER)
      const rewards = (Number.parseInt(kept ?? '', 10) || 0) + 1
      world.write(StorageKeys.SAFE_GET_MONEY_COUNTER, String(rewards))
      if (rewards === (Number(rate_modal_on_safe_attempts) || 3)) await ask()
    },
  }
}

export type Ratings = ReturnType<typeof createRatings>
