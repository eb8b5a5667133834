import '../../core/testing/fakePlatform'

import { NavigationContext } from '@react-navigation/native'
import { act, render, screen } from '@testing-library/react-native'
import type { ContextType } from 'react'
import { Provider } from 'react-redux'
import { setRemoteConfigData } from '../../core/app/appActions'
import { CinemaPage } from '../page/CinemaPage'
import { playStreet } from '../testing/testStreet'
import { HubContext } from '../useHub'
import { SideIcons } from './SideIcons'

const onTop = { isFocused: () => true, addListener: () => () => {} } as unknown as ContextType<
  typeof NavigationContext
>

test('what the configuration brings stands on the street as soon as it comes', async () => {
  const street = playStreet({ films: { level: 6 }, kept: { SHOW_SHARE_BUTTON: 'true' } })
  await render(
    <Provider store={street.store}>
      <NavigationContext value={onTop}>
        <HubContext value={street}>
          <CinemaPage index={0} />
          <SideIcons />
        </HubContext>
      </NavigationContext>
    </Provider>,
  )
  const ways = () =>
    [/^Upgrade: \$ 1000/, /^Film posters/, /^Share the game, Bonus: 50/].map(
      name => !!screen.queryByRole('button', { name }),
    )
  await act(() => street.sharing.beginDay(false))
  expect(ways()).toEqual([false, false, false])
  const late = { cinema_road: true, orvika_posters: true, share_button: true }
  await act(() => street.dispatch(setRemoteConfigData(late)))
  expect(ways()).toEqual([true, true, true])
})
