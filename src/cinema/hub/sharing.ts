import { countOf } from '../../core/readers'
import { createScreenModel } from '../../core/screenModel'
import type { ScreenWorld } from '../../core/screenWorld'
import { StorageKeys } from '../../core/storageKeys'
import { DAY } from '../../core/time'
import type { ShareResult } from '../../platform/links.types'
import { givePrize } from '../../rewards/givePrize'
import type { PlayerDialogs } from './dialogs'

export type SharingState = {
  /** The button shows from when the player has first been short of coins. */
  isOffered: boolean
  /** Coins for the next time; null: none. */
  prize: number | null
  /** A share is under way. */
  isBusy: boolean
  /** The button has been pressed before. */
  isKnown: boolean
}

export type SharingWorld = ScreenWorld & {
  /** Opens the system's share sheet with a link to the game. */
  shareGame(): Promise<ShareResult>
}

const FEW_COINS = 80

/** What the next share pays: the most on the first day, less with each one of a day, and nothing in the end. */
export function sharePrize(daysSinceFirst: number, sharesToday: number): number | null {
  const prizes = daysSinceFirst < 1 ? [50, 10, 10, 10] : [20, 10]
  return prizes[sharesToday] ?? null
}

/** Coins for players who tell their friends about the game. */
export function createSharing(world: SharingWorld, dialogs: PlayerDialogs) {
  const model = createScreenModel<SharingState>(
    { isOffered: false, prize: null, isBusy: false, isKnown: true },
    world.after,
  )
  let knownCoins: number | undefined
  /** Those of the day, once the device has told. It is asked once: a share may end while it answers. */
  let shares: number | undefined
  world.read(StorageKeys.SHOW_SHARE_BUTTON).then(text => text && model.change({ isOffered: true }))
  world
    .read(StorageKeys.SHARE_BUTTON_FIRST_TAP)
    .then(text => model.change({ isKnown: model.get().isKnown && !!text }))

  function count(next: number) {
    shares = next
    world.write(StorageKeys.SHARE_COUNTER, String(shares))
  }

  async function drawPrize() {
    if (!world.game().app.remoteConfig.share_button) return
    const now = world.now()
    const first = Number(await world.read(StorageKeys.SHARE_SHOW_TIME))
    if (!first) world.write(StorageKeys.SHARE_SHOW_TIME, String(now))
    model.change({ prize: sharePrize(first ? Math.floor((now - first) / DAY) : 0, shares ?? 0) })
  }

  return {
    get: model.get,
    watch: model.watch,
    /** The configuration wants shares, perhaps later than the day has begun. */
    drawPrize,
    /** The day's count goes on, or begins anew. */
    async beginDay(isNew: boolean) {
      if (isNew) count(0)
      else if (shares === undefined) {
        const kept = countOf(await world.read(StorageKeys.SHARE_COUNTER))
        shares ??= kept
      }
      await drawPrize()
    },
    noteCoins(coins: number) {
      const isShort = knownCoins !== undefined && coins !== knownCoins && coins < FEW_COINS
      knownCoins = coins
      if (!isShort || model.get().isOffered) return
      model.change({ isOffered: true })
      world.write(StorageKeys.SHOW_SHARE_BUTTON, 'true')
    },
    async press() {
      if (model.get().isBusy) return
      model.change({ isBusy: true, isKnown: true })
      world.write(StorageKeys.SHARE_BUTTON_FIRST_TAP, 'true')
      world.track('share_btn_click')
      const result = await world.shareGame().catch(() => 'dismissed')
      if (result !== 'shared') return model.change({ isBusy: false })
      world.track('share_btn_success')
      const { prize } = model.get()
      count((shares ?? 0) + 1)
      drawPrize()
      if (!prize) return model.change({ isBusy: false })
      world.dispatch(givePrize({ kind: 'coins', count: prize }))
      // The system's sheet leaves first.
      model.after(1000, () => {
        model.change({ isBusy: false })
        dialogs.open({ name: 'shared', coins: prize })
      })
    },
  }
}

export type Sharing = ReturnType<typeof createSharing>
