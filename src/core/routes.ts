import type { CinemaType, QuizLevel } from './protocol'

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
  CinemaScreen: { cashierModal: boolean } | undefined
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

/** Where the start of the game leads: to the hub, or first to the Play button that the root screen shows then. */
export type FirstRoute = { name: 'RootScreen'; params: { isFirstEntry: true } } | { name: 'CinemaScreen' }
