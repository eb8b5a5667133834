import { DarkTheme, NavigationContainer } from '@react-navigation/native'
import { createNativeStackNavigator } from '@react-navigation/native-stack'
import { useEffect } from 'react'
import { watchBackButton } from '../platform/events'
import { colors } from '../resources/colors'
import { RootScreen } from '../ui/screens/RootScreen'
import { fetchLaterScreens, laterScreen } from './laterScreen'
import { navigationRef } from './navigation'
import type { RouteParams } from './routes'
import { useAppSelector } from './store'

const Stack = createNativeStackNavigator<RouteParams>()

const CinemaScreen = laterScreen('CinemaScreen', () => import('../cinema/hub/CinemaScreen'))
const QuestionScreen = laterScreen('QuestionScreen', () => import('../quiz/QuestionScreen'))
const SettingsScreen = laterScreen('SettingsScreen', () => import('../ui/screens/SettingsScreen'))
const StartScreen = laterScreen('StartScreen', () => import('../ui/screens/StartScreen'))

const theme = { ...DarkTheme, colors: { ...DarkTheme.colors, background: colors.darkBlue26 } }

/** The game's stack of screens. */
export function AppNavigator() {
  // Phones go back by themselves; the browser's key needs this.
  useEffect(
    () =>
      watchBackButton(() => {
        if (!navigationRef.isReady() || !navigationRef.canGoBack()) return false
        navigationRef.goBack()
        return true
      }),
    [],
  )
  // A new player's Play button comes first.
  const isRegistered = useAppSelector(state => !!state.auth.accessToken)
  useEffect(() => {
    if (isRegistered) setTimeout(fetchLaterScreens, 50)
  }, [isRegistered])
  return (
    <NavigationContainer ref={navigationRef} theme={theme} documentTitle={{ enabled: false }}>
      <Stack.Navigator
        initialRouteName="RootScreen"
        screenOptions={({ route }) => ({
          headerShown: false,
          // A swipe must not give up a level.
          gestureEnabled: route.name !== 'QuestionScreen',
        })}
      >
        <Stack.Screen name="RootScreen" component={RootScreen} />
        <Stack.Screen name="StartScreen" component={StartScreen} />
        <Stack.Screen name="SettingsScreen" component={SettingsScreen} />
        <Stack.Screen name="CinemaScreen" component={CinemaScreen} />
        <Stack.Screen name="QuestionScreen" component={QuestionScreen} />
      </Stack.Navigator>
    </NavigationContainer>
  )
}
