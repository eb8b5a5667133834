import { refusalAlias } from '../core/api/apiCall'
import { t } from '../core/language'
import * as levelsActions from '../core/levels/levelsActions'
import type { ScreenWorld } from '../core/screenWorld'
import { failureReason } from '../ui/failureReason'

type Purchase = {
  /** Whoever sells: while the back end is asked for the coins, further presses there count for nothing. */
  seller?: { get(): { isPaying: boolean }; change(changes: { isPaying: boolean }): void }
  price: number
  /** The coins do not reach, whether the game knows it or the back end does. */
  onShort: () => void
  /** Where the back end takes the coins and hands over in one: the request. */
  request?: () => Promise<unknown>
  /** Other refusals that the seller explains better. */
  onRefusal?: Partial<Record<string, () => void>>
  /**
   * Where there is another way to the same thing: whether it is still to be had once the coins have been taken. They
   * come back if not, and nothing is bought.
   */
  isForSale?: () => boolean
}

/** Milliseconds after which the player hears that the back end takes its time, and that he need not wait for it. */
const PATIENCE = 10_000

/** One purchase at a time in the whole game: the player may leave the screen that waits for one, and go on elsewhere. */
let isPaying = false

/**
 * The one way to pay with coins for something that lasts. Resolves with true once they have been taken: nothing is
 * handed over before. Else the player has heard why, and can try again.
 */
export async function payCoins(
  world: Pick<ScreenWorld, 'after' | 'game' | 'dispatch' | 'tell' | 'tellOffline'>,
  { seller, price, onShort, request, onRefusal = {}, isForSale = () => true }: Purchase,
): Promise<boolean> {
  const { app, levels } = world.game()
  if (seller?.get().isPaying) return false
  if (levels.coins < price) onShort()
  else if (!app.connectionStatus) world.tellOffline()
  else if (isPaying) world.tell(t('stillPaying'))
  else {
    isPaying = true
    seller?.change({ isPaying: true })
    const stopWaiting = world.after(PATIENCE, () => world.tell(t('stillPaying')))
    try {
      await (request ? request() : world.dispatch(levelsActions.removeUserCoins(price)))
      if (isForSale()) return true
      world.dispatch(levelsActions.addUserCoins({ count_coins: price }))
    } catch (error) {
      const refusal = refusalAlias(error) ?? ''
      // The player has spent them on another device.
      if (refusal === 'not_enough_coins') {
        await world.dispatch(levelsActions.getUserData()).catch(() => {})
        onShort()
      } else if (onRefusal[refusal]) onRefusal[refusal]()
      else world.tell(t(failureReason(error)), t('coinsAreSafe'))
    } finally {
      stopWaiting()
      isPaying = false
      seller?.change({ isPaying: false })
    }
  }
  return false
}
