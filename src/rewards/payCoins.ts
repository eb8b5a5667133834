import { t } from '../core/language'
import * as levelsActions from '../core/levels/levelsActions'
import type { ScreenWorld } from '../core/screenWorld'
import { failureReason } from '../ui/failureReason'

/** One purchase at a time, also when the player leaves the screen that waits for it and comes back. */
let isPaying = false

/** Resolves with true once the coins have been taken: nothing is handed over before. The player hears why not. */
export async function payCoins(world: ScreenWorld, count: number): Promise<boolean> {
  if (isPaying) return false
  if (!world.game().app.connectionStatus) {
    world.tellOffline()
    return false
  }
  isPaying = true
  try {
    await world.dispatch(levelsActions.removeUserCoins(count))
    return true
  } catch (error) {
    world.tell(t(failureReason(error)))
    return false
  } finally {
    isPaying = false
  }
}
