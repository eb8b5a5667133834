import { DarkTheme, NavigationContainer } from '@react-navigation/native'
import { createNativeStackNavigator } from '@react-navigation/native-stack'
import { useEffect } from 'react'
import { CinemaScreen } from '../cinema/hub/CinemaScreen'
import { watchBackButton } from '../platform/events'
import { QuestionScreen } from '../quiz/QuestionScreen'
import { colors } from '../resources/colors'
import { RootScreen } from '../ui/screens/RootScreen'
import { SettingsScreen } from '../ui/screens/SettingsScreen'
import { StartScreen } from '../ui/screens/StartScreen'
import { navigationRef } from './navigation'
import type { RouteParams } from './routes'

const Stack = createNativeStackNavigator<RouteParams>()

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
