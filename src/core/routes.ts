import type { CinemaType, QuizLevel } from './protocol'

/** Read the wallet when called. The hub needs both from its first moment. */
export type HubGetters = {
  getCurrentDollarsCount: () => number
  /** Milliseconds since the epoch. */
  getLastEarningsAt: () => number
}

type CardGameParams = {
  partnerId: number
  /** Begin a free run at once. */
  startGame?: boolean
  /** Called once `startGame` has been used. */
  handleResetStartGame?: () => void
}

/** The game's screens and what each is opened with. */
export type RouteParams = {
  RootScreen: undefined
  StartScreen: { isFirstEntry?: boolean } | undefined
  /** With `cashierModal`, the hub opens the upgrade of the ticket office when it comes to the top. */
  CinemaScreen: HubGetters & { cashierModal?: boolean; isFirstEntry?: boolean }
  QuestionScreen: { lvl: QuizLevel; cinemaType: CinemaType }
  SettingsScreen: undefined
  FortuneWheelsScreen: undefined
  FortuneScreen: undefined
  /** `swipeToId` is the partner to whom the carousel moves. */
  CardGameSelectScreen: { swipeToId?: number } | undefined
  CardGameScreen: CardGameParams
  CardGameScreenNew: CardGameParams
  SafeScreen: undefined
  CardGamePhotoScreen: { partnerId: number }
  EventsScreen: undefined
  CardGameSliderScreen: { swipeToId?: number } | undefined
  CardGameMessengerScreen: { partnerId: number }
}

export type RouteName = keyof RouteParams

/** Routes that can be opened without parameters. */
export type PlainRouteName = {
  [Name in RouteName]: undefined extends RouteParams[Name] ? Name : never
}[RouteName]

/**
 * The first screen, which replaces the whole stack. With `isFirstEntry` the root screen stays and shows its Play
 * button, which leads to the hub with these parameters.
 */
export type StackReset =
  | { name: 'RootScreen'; params: HubGetters & { isFirstEntry: true } }
  | { name: 'CinemaScreen'; params: RouteParams['CinemaScreen'] }
