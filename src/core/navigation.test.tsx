import './testing/fakePlatform'

import { NavigationContainer } from '@react-navigation/native'
import { createNativeStackNavigator } from '@react-navigation/native-stack'
import { act, render } from '@testing-library/react-native'
import { navigationRef, openHub, openNamedScreen, openScreen } from './navigation'
import type { RouteParams } from './routes'

const Stack = createNativeStackNavigator<RouteParams>()
const Empty = () => null

const stack = () => navigationRef.getRootState()!.routes.map(({ name }) => name)
const getters = { getCurrentDollarsCount: () => 5, getLastEarningsAt: () => 0 }

beforeEach(() => {
  // Routes carry functions, which the kit advises against: no stack of this game is ever stored.
  jest.spyOn(console, 'warn').mockImplementation()
})

const begin = () =>
  render(
    <NavigationContainer ref={navigationRef}>
      <Stack.Navigator>
        <Stack.Screen name="CinemaScreen" component={Empty} initialParams={getters} />
        <Stack.Screen name="SafeScreen" component={Empty} />
        <Stack.Screen name="EventsScreen" component={Empty} />
      </Stack.Navigator>
    </NavigationContainer>,
  )

test('a screen in the stack is returned to and keeps its parameters', async () => {
  await begin()
  const [hub] = navigationRef.getRootState()!.routes
  await act(() => openScreen('EventsScreen'))
  await act(() => openScreen('SafeScreen'))
  expect(stack()).toEqual(['CinemaScreen', 'EventsScreen', 'SafeScreen'])

  await act(() => openHub({ cashierModal: true }))
  const { routes } = navigationRef.getRootState()!
  expect(routes).toHaveLength(1)
  expect(routes[0].key).toBe(hub.key)
  expect(routes[0].params).toMatchObject({ cashierModal: true, getLastEarningsAt: expect.any(Function) })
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
