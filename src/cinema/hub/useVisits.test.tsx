import '../../core/testing/fakePlatform'

import { NavigationContext, NavigationRouteContext } from '@react-navigation/native'
import { act, renderHook } from '@testing-library/react-native'
import type { ContextType, ReactNode } from 'react'
import { Provider } from 'react-redux'
import * as cinemaActions from '../../core/cinema/cinemaActions'
import { storyOf } from '../../story/testing/testStory'
import { playStreet } from '../testing/testStreet'
import { useVisits } from './useVisits'

const covered = { isFocused: () => false, addListener: () => () => {} } as unknown as ContextType<
  typeof NavigationContext
>

test('dollars won on another screen count for the story, though they are spent there at once', async () => {
  const street = playStreet({
    cinema: {
      totalDollarsCount: 8000,
      storyLineChapters: storyOf(['passed', 'available', 'closed', 'closed', 'closed']),
    },
  })
  const wrapper = ({ children }: { children: ReactNode }) => (
    <Provider store={street.store}>
      <NavigationContext value={covered}>
        <NavigationRouteContext value={{ key: '', name: 'CinemaScreen' }}>{children}</NavigationRouteContext>
      </NavigationContext>
    </Provider>
  )
  await renderHook(() => useVisits(street), { wrapper })
  const part = () => street.cinema().storyLineChapters[0].parts[1].status
  expect(part()).toBe('available')
  await act(() => street.dispatch(cinemaActions.addCinemaDollars(5000)))
  await act(() => street.dispatch(cinemaActions.spendDollars(10_000)))
  expect(part()).toBe('open')
})
