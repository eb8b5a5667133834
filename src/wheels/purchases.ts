import * as cinemaActions from '../core/cinema/cinemaActions'
import { createScreenModel } from '../core/screenModel'
import type { ScreenWorld } from '../core/screenWorld'
import { payCoins } from '../rewards/payCoins'
import type { WheelsDialog, WheelsDialogs } from './dialogs'
import { canPay, OPENING_COINS, openingPrice, packPrice, type SpinOffer } from './prices'
import type { WheelIndex } from './prizes'

/** The back end is asked for coins. */
export type PurchasesState = { isPaying: boolean }

/** Spins and whole wheels. They are the player's as soon as they are paid for. */
export function createPurchases(world: ScreenWorld, dialogs: WheelsDialogs) {
  const model = createScreenModel<PurchasesState>({ isPaying: false }, world.after)

  /** Where the coins are short the shop opens, and from there a way leads `back`. */
  function pay(count: number, back?: WheelsDialog, isForSale?: () => boolean) {
    const openShop = () => {
      if (back) dialogs.replace({ name: 'shop' })
      dialogs.open(back ?? { name: 'shop' })
    }
    return payCoins(world, { seller: model, price: count, onShort: openShop, isForSale })
  }

  return {
    get: model.get,
    watch: model.watch,
    async buyPack(wheel: WheelIndex, spins: 5 | 10) {
      if (!(await pay(packPrice(wheel, spins)))) return
      world.dispatch(cinemaActions.addFortuneWheelsAttempts(wheel, spins))
      world.track(`${spins === 10 ? 'super_price_buy' : 'wheel_attempts_buy'}_${wheel}`)
    },
    /** What was offered beside a prize. */
    async buySpins(wheel: WheelIndex, { spins, price }: SpinOffer) {
      if (price.in === 'coins') {
        if (!(await pay(price.count))) return
      } else if (canPay(world.game(), price)) world.dispatch(cinemaActions.spendDollars(price.count))
      else return
      world.dispatch(cinemaActions.addFortuneWheelsAttempts(wheel, spins))
      const { countRotates = 0 } = world.game().cinema.fortuneWheelsInfoV2[wheel]
      if (spins === 1) world.dispatch(cinemaActions.setWheelsRotationCounter(wheel, countRotates + 1))
    },
    /** Opens a closed wheel for dollars; where they are short, it can be had for coins. */
    open(wheel: WheelIndex) {
      const count = openingPrice(world.game(), wheel)
      if (count === undefined || !canPay(world.game(), { in: 'dollars', count }))
        return dialogs.open({ name: 'openForCoins', wheel })
      world.dispatch(cinemaActions.spendDollars(count))
      world.dispatch(cinemaActions.openFortuneWheel(wheel))
      world.track(`open_wheel_by_dollars_${wheel}`)
    },
    async openForCoins(wheel: WheelIndex) {
      const isClosed = () => !world.game().cinema.fortuneWheelsInfoV2[wheel].isOpen
      // A slow payment of an earlier visit may have opened it meanwhile.
      if (!isClosed()) return dialogs.close('openForCoins')
      if (!(await pay(OPENING_COINS, { name: 'openForCoins', wheel }, isClosed))) return
      world.dispatch(cinemaActions.openFortuneWheel(wheel))
      world.track(`open_wheel_by_coins_${wheel}`)
      dialogs.close('openForCoins')
    },
  }
}
