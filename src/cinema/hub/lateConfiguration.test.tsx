import '../../core/testing/fakePlatform'

import { act, render, screen } from '@testing-library/react-native'
import { Provider } from 'react-redux'
import { setRemoteConfigData } from '../../core/app/appActions'
import { CinemaPage } from '../page/CinemaPage'
import { playStreet } from '../testing/testStreet'
import { HubContext } from '../useHub'

test('what the configuration brings stands on the street as soon as it comes', async () => {
  const street = playStreet({ films: { level: 6 } })
  await render(
    <Provider store={street.store}>
      <HubContext value={street}>
        <CinemaPage index={0} />
      </HubContext>
    </Provider>,
  )
  const ways = () => [/^Upgrade: \$ 1000/, /posters/i].map(name => !!screen.queryByRole('button', { name }))
  expect(ways()).toEqual([false, false])
  await act(() => street.dispatch(setRemoteConfigData({ cinema_road: true, orvika_posters: true })))
  expect(ways()).toEqual([true, true])
})
