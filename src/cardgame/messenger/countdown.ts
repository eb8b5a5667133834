import { createScreenModel } from '../../core/screenModel'
import type { ScreenWorld } from '../../core/screenWorld'

export type CountdownState = { isOn: boolean; isHeld: boolean }

/** Milliseconds in which the player can have a second chance. */
const TIME = 5000

/** Runs only while nothing covers the chat and nothing is being paid. */
export function createCountdown(world: Pick<ScreenWorld, 'after' | 'now'>, onEnd: () => void) {
  const model = createScreenModel<CountdownState>({ isOn: false, isHeld: false }, world.after)
  const reasons = new Set<string>()
  let left = TIME
  let startedAt = 0

  function run() {
    startedAt = world.now()
    model.after(left, () => {
      model.change({ isOn: false })
      onEnd()
    })
  }

  return {
    get: model.get,
    watch: model.watch,
    start() {
      model.forgetPlans()
      left = TIME
      model.change({ isOn: true })
      if (!model.get().isHeld) run()
    },
    stop() {
      model.forgetPlans()
      model.change({ isOn: false })
    },
    /** Each reason holds it until that reason has gone. */
    hold(reason: string, isThere: boolean) {
      if (isThere) reasons.add(reason)
      else reasons.delete(reason)
      const isHeld = reasons.size > 0
      if (isHeld === model.get().isHeld) return
      model.change({ isHeld })
      if (!model.get().isOn) return
      if (!isHeld) return run()
      model.forgetPlans()
      left -= Math.max(0, world.now() - startedAt)
    },
  }
}
