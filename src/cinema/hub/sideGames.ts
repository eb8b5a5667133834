import { freeSpinAt } from '../../core/cinema/wheels/freeSpinAt'
import { nextLevel } from '../../core/levels/nextLevel'
import type { RouteName } from '../../core/routes'
import { createScreenModel } from '../../core/screenModel'
import type { ScreenWorld } from '../../core/screenWorld'
import { StorageKeys } from '../../core/storageKeys'
import type { RootState } from '../../core/store'
import { waitingPart } from '../../story/parts'
import { readPartOpening } from '../../story/waits'

/** In the order in which they call the player. */
const icons = ['cardGame', 'shop', 'wheel', 'events'] as const
export type SideGame = (typeof icons)[number]

export type SideGamesState = {
  /** When the main wheel has its next free spin and the story its next part, in milliseconds since the epoch. */
  spinAt: number | null
  partAt: number | null
  /** Which of the partners' portraits invites to the card game, from 1; null until it is drawn. */
  portrait: number | null
  /** The player has been in the card game. */
  knowsCardGame: boolean
  /** The shop has an icon from the first return out of the card game on. */
  hasShop: boolean
}

export type SideGamesWorld = ScreenWorld & { openScreen(name: SideScreen): void }

/** The screens around the street. */
export type SideScreen = Extract<
  RouteName,
  | 'SettingsScreen'
  | 'SafeScreen'
  | 'FortuneWheelsScreen'
  | 'FortuneScreen'
  | 'CardGameSliderScreen'
  | 'CardGameSelectScreen'
  | 'EventsScreen'
>

const LAST_PORTRAIT = 7

/** The ways to the other games, with their clocks. */
export function createSideGames(world: SideGamesWorld, news: { onWheel?(): void } = {}) {
  const model = createScreenModel<SideGamesState>(
    { spinAt: null, partAt: null, portrait: null, knowsCardGame: false, hasShop: false },
    world.after,
  )
  const tuning = () => world.game().app.remoteConfig

  /** Shows the clock until its time has come. */
  function readClock(clock: 'spinAt' | 'partAt', time: Promise<number | null>) {
    model.when(time, due => {
      const left = (due ?? 0) - world.now()
      model.change({ [clock]: left > 0 ? due : null })
      if (left > 0) model.after(left, () => model.change({ [clock]: null }))
    })
  }

  function readClocks() {
    model.forgetPlans()
    readClock(
      'spinAt',
      world.read(StorageKeys.WHEEL_TIMER_START).then(start => (start ? freeSpinAt(Number(start)) : null)),
    )
    readClock('partAt', readPartOpening(world))
  }

  function drawPortrait() {
    if (model.get().portrait && !tuning().change_card_game_icon) return
    const last = world.game().cinema.cardGamePersons.at(-1)
    const portraits = last && !last.locked ? LAST_PORTRAIT : LAST_PORTRAIT - 1
    model.change({ portrait: 1 + Math.floor(portraits * world.random()) })
  }

  function enterCardGame() {
    world.openScreen(tuning().card_game_slider_new ? 'CardGameSliderScreen' : 'CardGameSelectScreen')
    if (model.get().knowsCardGame) return
    model.change({ knowsCardGame: true })
    world.write(StorageKeys.CARD_GAME_FIRST_TAP, 'true')
  }

  return {
    get: model.get,
    watch: model.watch,
    /** The player has come back to the street. */
    enter() {
      readClocks()
      drawPortrait()
      world.read(StorageKeys.CARD_GAME_FIRST_TAP).then(known => {
        if (known) model.change({ knowsCardGame: true, hasShop: true })
      })
    },
    /** The clocks have stood still, or what they count down to has changed. */
    readClocks,
    openWheel() {
      world.openScreen(tuning().is_new_fortune_wheels ? 'FortuneWheelsScreen' : 'FortuneScreen')
      news.onWheel?.()
    },
    openEvents() {
      world.openScreen('EventsScreen')
      world.track('events_screen_click')
    },
    openCardGame() {
      enterCardGame()
      world.track('card_game_icon_tap')
    },
    /** Somebody has asked the player in. */
    enterCardGame,
  }
}

export type SideGames = ReturnType<typeof createSideGames>

/** Something waits there for the player: the icon has a red badge. The card game comes before the wheel, once. */
export function hasBadge(game: RootState, state: SideGamesState, icon: SideGame): boolean {
  const { app, cinema } = game
  const isCardGameFirst = !state.knowsCardGame && !!app.remoteConfig.red_badge_on_card_game_first
  switch (icon) {
    case 'cardGame':
      return isCardGameFirst
    case 'shop':
      return cinema.storeInfo.completedChests.some(count => count > 0)
    case 'wheel':
      return state.spinAt === null && !isCardGameFirst
    case 'events': {
      const [chapter] = cinema.storyLineChapters
      // A part that has been opened early waits no more.
      return (
        (state.partAt === null || !waitingPart(game)) && !!chapter && chapter.parts[4]?.status !== 'passed'
      )
    }
  }
}

/** New players are not called to the shop. */
const FIRST_CALL_OF_SHOP = 4

/** One badge moves, so that one thing at a time calls the player. */
export const callingIcon = (game: RootState, state: SideGamesState): SideGame | undefined =>
  icons.find(
    icon =>
      hasBadge(game, state, icon) &&
      (icon !== 'shop' || (nextLevel(game.levels.list.movie)?.number ?? 0) >= FIRST_CALL_OF_SHOP),
  )
