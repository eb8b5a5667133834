import type { ScreenWorld } from '../../core/screenWorld'
import { StorageKeys } from '../../core/storageKeys'

/** Nobody needs to know any more. */
const STOP = 'stop'

/** How long the game has been used in all, in milliseconds. Time in the background does not count. */
export function createUsageTime(world: Pick<ScreenWorld, 'now' | 'read' | 'write'>) {
  let since: number | null = world.now()
  let total: number | null = null
  const read = world.read(StorageKeys.APP_USAGE_TIME).then(text => {
    total = text === STOP ? null : Number(text) || 0
    return total
  })

  return {
    /** What earlier runs come to; null once it is no longer counted. */
    before: () => read,
    pause() {
      if (since === null) return
      const used = world.now() - since
      since = null
      read.then(() => {
        if (total === null) return
        total += used
        world.write(StorageKeys.APP_USAGE_TIME, String(total))
      })
    },
    resume() {
      since ??= world.now()
    },
    stop() {
      total = null
      world.write(StorageKeys.APP_USAGE_TIME, STOP)
    },
  }
}

export type UsageTime = ReturnType<typeof createUsageTime>
