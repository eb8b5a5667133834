import type { AppActivity } from '../platform/events.types'
import type { ScreenWorld } from './screenWorld'
import { StorageKeys } from './storageKeys'

/** What stands in the place of the time once nobody needs it any more. */
const STOPPED = 'stop'

/**
 * Adds up for how long the game has been used, in milliseconds, whenever the player leaves it. Each launch begins anew:
 * the time for which the game was closed is none of it.
 */
export function createUsageTime({ now, read, write }: Pick<ScreenWorld, 'now' | 'read' | 'write'>) {
  let isInUse = false

  function begin() {
    isInUse = true
    write(StorageKeys.SESSION_START_TIME, String(now()))
  }

  async function end() {
    isInUse = false
    const leftAt = now()
    const [used, begunAt] = await Promise.all([
      read(StorageKeys.APP_USAGE_TIME),
      read(StorageKeys.SESSION_START_TIME),
    ])
    if (used === STOPPED || !begunAt) return
    write(StorageKeys.APP_USAGE_TIME, String((Number(used) || 0) + Math.max(0, leftAt - Number(begunAt))))
  }

  begin()
  return {
    noteActivity(activity: AppActivity) {
      if (activity === 'active' && !isInUse) begin()
      if (activity !== 'active' && isInUse) end()
    },
  }
}
