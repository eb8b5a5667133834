import './testing/fakePlatform'

import { NavigationContainer } from '@react-navigation/native'
import { createNativeStackNavigator } from '@react-navigation/native-stack'
import { act, render } from '@testing-library/react-native'
import { navigationRef, openHub, openNamedScreen, openScreen } from './navigation'
import type { QuizLevel } from './protocol'
import type { RouteParams } from './routes'

const Stack = createNativeStackNavigator<RouteParams>()
const Empty = () => null

const stack = () => navigationRef.getRootState()!.routes.map(({ name }) => name)

const begin = () =>
  render(
    <NavigationContainer ref={navigationRef}>
      <Stack.Navigator>
        <Stack.Screen name="CinemaScreen" component={Empty} />
        <Stack.Screen name="SafeScreen" component={Empty} />
        <Stack.Screen name="EventsScreen" component={Empty} />
        <Stack.Screen name="QuestionScreen" component={Empty} />
      </Stack.Navigator>
    </NavigationContainer>,
  )

test('a screen in the stack is returned to and keeps its parameters', async () => {
  await begin()
  await act(() => openHub({ cashierModal: true }))
  const [hub] = navigationRef.getRootState()!.routes
  await act(() => openScreen('EventsScreen'))
  await act(() => openScreen('SafeScreen'))
  expect(stack()).toEqual(['CinemaScreen', 'EventsScreen', 'SafeScreen'])

  await act(() => openHub())
  const { routes } = navigationRef.getRootState()!
  expect(routes).toHaveLength(1)
  expect(routes[0].key).toBe(hub.key)
  expect(routes[0].params).toEqual({ cashierModal: true })
})

test('a notification opens its screen once the game has begun, and the hub for a screen that needs more', async () => {
  openNamedScreen('EventsScreen')
  await begin()
  expect(stack()).toEqual(['CinemaScreen', 'EventsScreen'])
  await act(() => openNamedScreen('Nowhere'))
  expect(stack()).toEqual(['CinemaScreen', 'EventsScreen'])
  await act(() => openNamedScreen('QuestionScreen'))
  expect(stack()).toEqual(['CinemaScreen'])
})

test('a notification leaves a level alone, unless it names the street', async () => {
  await begin()
  const level = { lvl: { id: 7 } as QuizLevel, cinemaType: 'movie' } as const
  await act(() => openScreen('QuestionScreen', level))
  await act(() => openNamedScreen('QuestionScreen'))
  await act(() => openNamedScreen('CardGameScreen'))
  expect(stack()).toEqual(['CinemaScreen', 'QuestionScreen'])
  await act(() => openNamedScreen('EventsScreen'))
  expect(stack()).toEqual(['CinemaScreen', 'QuestionScreen', 'EventsScreen'])
  await act(() => openNamedScreen('CinemaScreen'))
  expect(stack()).toEqual(['CinemaScreen'])
})
