import * as cinemaActions from '../../core/cinema/cinemaActions'
import { createScreenModel } from '../../core/screenModel'
import type { ScreenWorld } from '../../core/screenWorld'
import type { RootState } from '../../core/store'
import { payCoins } from '../../rewards/payCoins'
import type { VideoOffers } from '../../rewards/videoOffers'
import { streetVideos } from '../economy/streetVideos'

/** How the fourth look of a wing is had: not at all, by a video for each wing, for coins once and for all, or freely. */
export type LastVariant = 'none' | 'video' | 'coins' | 'free'

export type PickerState = {
  isOpen: boolean
  /** The coins for the last look are being taken. */
  isPaying: boolean
}

type PickerWorld = ScreenWorld & { videos: Pick<VideoOffers, 'ask'> }

export const VARIANT_PRICE = 1000
/** From this building level on there is a fourth look. */
export const LAST_VARIANT_FROM = 3

const offers: Record<number, LastVariant | undefined> = { 1: 'none', 2: 'video', 3: 'coins' }

export function lastVariant({ app, cinema }: Pick<RootState, 'app' | 'cinema'>): LastVariant {
  // Whoever has paid coins for it keeps it, whatever the configuration asks for by now.
  if (cinema.list[0].vipUpgradeVariant) return 'free'
  return offers[Number(app.remoteConfig.cinema_constructor_type)] ?? 'free'
}

export type PickerNews = {
  /** The player has pressed something in it. */
  onUse?(): void
  /** He would rather not build now. */
  onLeave?(): void
  /** The chosen look is kept. */
  onChosen(): void
  /** The coins for the last look do not reach. */
  onShort(): void
}

/** Chooses how the next wing of the films cinema will look. */
export function createPicker(
  world: PickerWorld,
  { onUse = () => {}, onLeave, onChosen, onShort }: PickerNews,
) {
  const model = createScreenModel<PickerState>({ isOpen: false, isPaying: false }, world.after)
  const films = () => world.game().cinema.list[0]

  return {
    get: model.get,
    watch: model.watch,
    open: () => model.change({ isOpen: true }),
    close() {
      onUse()
      model.change({ isOpen: false })
      onLeave?.()
    },
    /** Shows at once in the preview, and in the building with its next level. */
    choose(style: number) {
      onUse()
      world.dispatch(cinemaActions.setCinemaLevelStyle({ cinema: 0, level: films().level + 1, style }))
    },
    /** The chosen look is kept; the way to the next level follows. */
    confirm() {
      onUse()
      model.change({ isOpen: false })
      model.after(200, onChosen)
    },
    unlockByVideo() {
      onUse()
      model.when(world.videos.ask(streetVideos.hiddenLook), earned => {
        if (!earned) return
        const count = (films().adCountUpgradeVariant ?? 0) + 1
        world.dispatch(cinemaActions.setCinemaAdCountUpgradeVariant({ count }))
      })
    },
    /** Opens once the coins were taken. */
    async unlockByCoins() {
      onUse()
      if (await payCoins(world, { seller: model, price: VARIANT_PRICE, onShort }))
        world.dispatch(cinemaActions.setCinemaVipUpgradeVariant(true))
    },
  }
}

export type Picker = ReturnType<typeof createPicker>
