import type { PlainRouteName, RouteName } from './routes'

/** Whether a screen can be opened by its name alone. The root screen cannot: it waits for the start of the game. */
const opensByName: {
  [Name in RouteName]: Name extends Exclude<PlainRouteName, 'RootScreen'> ? true : false
} = {
  RootScreen: false,
  StartScreen: true,
  CinemaScreen: true,
  QuestionScreen: false,
  SettingsScreen: true,
  FortuneWheelsScreen: true,
  FortuneScreen: true,
  CardGameSelectScreen: true,
  CardGameScreen: false,
  CardGameScreenNew: false,
  SafeScreen: true,
  CardGamePhotoScreen: false,
  EventsScreen: true,
  CardGameSliderScreen: true,
  CardGameMessengerScreen: false,
}

/** The screen to open for a notification that names one: the hub stands in for those that need more than a name. */
export function screenForMessage(name: string): PlainRouteName | undefined {
  if (!Object.hasOwn(opensByName, name)) return undefined
  return opensByName[name as RouteName] ? (name as PlainRouteName) : 'CinemaScreen'
}
