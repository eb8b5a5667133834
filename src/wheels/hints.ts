import { createScreenModel } from '../core/screenModel'
import type { ScreenWorld } from '../core/screenWorld'
import { StorageKeys } from '../core/storageKeys'

export type HintsState = {
  /** How often the lever has been pulled in vain: each time the way to further spins lights up. */
  refusals: number
  /** A finger points at the button for further spins. */
  pointsAtMore: boolean
  /** A finger points at the coins wheel, from the second visit on until the player has followed it. */
  pointsAtCoins: boolean
}

const POINTING_TIME = 3000

/** Shows the player what to do next. */
export function createHints(world: ScreenWorld) {
  const model = createScreenModel<HintsState>(
    { refusals: 0, pointsAtMore: false, pointsAtCoins: false },
    world.after,
  )
  const tuning = () => world.game().app.remoteConfig
  const { IS_FIRST_IN_WHEELS_SCREEN, IS_SHOWED_FINGER_TAB_WHEEL_COINS_NAV } = StorageKeys

  return {
    get: model.get,
    watch: model.watch,
    async enter() {
      if (!(await world.read(IS_FIRST_IN_WHEELS_SCREEN)))
        return world.write(IS_FIRST_IN_WHEELS_SCREEN, 'true')
      const wasFollowed = await world.read(IS_SHOWED_FINGER_TAB_WHEEL_COINS_NAV)
      if (!wasFollowed && tuning().tap_on_coins_wheel_tab) model.change({ pointsAtCoins: true })
    },
    refuse() {
      model.change({ refusals: model.get().refusals + 1 })
      if (!tuning().wheel_ad_btn_tap_anim || model.get().pointsAtMore) return
      model.change({ pointsAtMore: true })
      model.after(POINTING_TIME, () => model.change({ pointsAtMore: false }))
    },
    /** The prize of the last attempt has been taken. */
    offerMore() {
      if (tuning().tap_anim_after_wheel_rotate) model.change({ pointsAtMore: true })
    },
    followMore() {
      model.forgetPlans()
      model.change({ pointsAtMore: false })
    },
    followCoins() {
      if (!model.get().pointsAtCoins) return
      model.change({ pointsAtCoins: false })
      world.write(IS_SHOWED_FINGER_TAB_WHEEL_COINS_NAV, 'true')
    },
  }
}
