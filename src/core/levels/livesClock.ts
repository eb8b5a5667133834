import type { Cancel } from '../screenModel'
import type { ScreenWorld } from '../screenWorld'
import { getLives } from './levelsRequests'

/** The back end rounds, and it may have to hear first that a life was lost. */
const MOMENT = 1000
/** Before it is asked again when it did not answer. */
const PAUSE = 15_000

/** Brings lives back: when the next one is due, asks the back end, which alone counts them. */
export function createLivesClock(world: Pick<ScreenWorld, 'now' | 'after' | 'game' | 'dispatch'>) {
  let stop: Cancel = () => {}

  const isLifeMissing = () => {
    const { app, levels } = world.game()
    return app.connectionStatus && levels.life.count < levels.life.max_count
  }

  function wait(atLeast = MOMENT) {
    stop()
    if (!isLifeMissing()) return
    const { nextAt = 0 } = world.game().levels.life
    stop = world.after(Math.max(atLeast, nextAt + MOMENT - world.now()), look)
  }

  async function look() {
    stop()
    if (!world.game().app.connectionStatus) return
    const answer = await world.dispatch(getLives()).catch(() => undefined)
    wait(answer ? MOMENT : PAUSE)
  }

  return {
    /** Whenever the lives or the connection have changed. */
    wait: () => wait(),
    /** The player returns to the game. Its timers have stood still, and he may have played on another device. */
    look,
  }
}
