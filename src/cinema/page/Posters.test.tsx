import '../../core/testing/fakePlatform'

import { act, render, screen } from '@testing-library/react-native'
import { Animated } from 'react-native'
import { Provider } from 'react-redux'
import { takeRequests } from '../../core/testing/fakePlatform'
import { HOUR, MINUTE } from '../../core/time'
import type * as events from '../../platform/events'
import { playStreet } from '../testing/testStreet'
import { HubContext } from '../useHub'
import { Posters } from './Posters'

async function hangPoster() {
  const start = Date.now()
  const poster = { isOpen: true, image: 'a.jpg', idOrvika: 1, start, finish: start + 24 * HOUR }
  const street = playStreet({ films: { level: 4, isOpenPoster: true, posters: [poster] } })
  await render(
    <Provider store={street.store}>
      <HubContext value={street}>
        <Posters />
      </HubContext>
    </Provider>,
  )
}

test('no poster begins a movement of hours: the phone would stand still while it prepares the frames', async () => {
  const timing = jest.spyOn(Animated, 'timing')
  await hangPoster()
  expect(screen.getAllByRole('button')).toHaveLength(2)
  expect(timing.mock.calls.filter(([, { duration = 0 }]) => duration > MINUTE)).toEqual([])
})

test('whoever comes back to the game gets the films of the day', async () => {
  const watch = jest.spyOn(jest.requireMock<typeof events>('../../platform/events'), 'watchAppActivity')
  await hangPoster()
  takeRequests()
  await act(async () => {
    for (const [noteActivity] of watch.mock.calls) noteActivity('active')
  })
  expect(takeRequests().map(({ url }) => url)).toEqual([expect.stringContaining('get_afisha')])
})
