import { t } from '../../core/language'
import { createScreenModel } from '../../core/screenModel'
import type { ScreenWorld } from '../../core/screenWorld'
import { StorageKeys } from '../../core/storageKeys'
import { DAY } from '../../core/time'
import { givePrize } from '../../rewards/givePrize'
import type { PartnersDialogs } from './dialogs'

export type DailyGiftState = {
  /** `unknown` until the device has told when the last one was taken. */
  stage: 'unknown' | 'ready' | 'taken'
  /** When the next one is there, in milliseconds since the epoch. */
  nextAt: number
}

const COINS = 25

/** Coins for whoever comes to see the partners, once in 24 hours. */
export function createDailyGift(world: ScreenWorld, dialogs: PartnersDialogs) {
  const model = createScreenModel<DailyGiftState>({ stage: 'unknown', nextAt: 0 }, world.after)

  /** Not a number: it can be taken now. */
  function wait(takenAt: number) {
    const nextAt = takenAt + DAY
    const left = nextAt - world.now()
    model.forgetPlans()
    if (!(left > 0)) return model.change({ stage: 'ready' })
    model.change({ stage: 'taken', nextAt })
    // The device's clock may have been put back by months: no timer is that long.
    model.after(Math.min(left, DAY), () => wait(takenAt))
  }

  const coins = () => world.game().app.remoteConfig.buy_characters_coins_count || COINS

  return {
    get: model.get,
    watch: model.watch,
    coins,
    /** Call it whenever the player comes back: timers stand still in the background. */
    look: () =>
      model.when(world.read(StorageKeys.BONUS_COINS_TIME), text => wait(Number.parseInt(text ?? '', 10))),
    leave: model.forgetPlans,
    take() {
      if (model.get().stage !== 'ready') return
      const count = coins()
      const takenAt = world.now()
      world.write(StorageKeys.BONUS_COINS_TIME, String(takenAt))
      wait(takenAt)
      dialogs.open({ name: 'gift', coins: count })
      world.dispatch(givePrize({ kind: 'coins', count })).catch(() => {
        // The back end has refused the coins for good: the gift is still to be had.
        world.write(StorageKeys.BONUS_COINS_TIME, '')
        dialogs.close('gift')
        wait(Number.NaN)
        world.tell(t('error'))
      })
    },
  }
}
