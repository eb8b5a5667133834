import '../../core/testing/fakePlatform'

import { render, screen } from '@testing-library/react-native'
import { Animated } from 'react-native'
import { Provider } from 'react-redux'
import { HOUR, MINUTE } from '../../core/time'
import { playStreet } from '../testing/testStreet'
import { HubContext } from '../useHub'
import { Posters } from './Posters'

test('no poster begins a movement of hours: the phone would stand still while it prepares the frames', async () => {
  const timing = jest.spyOn(Animated, 'timing')
  const start = Date.now()
  const open = { isOpen: true, image: 'a.jpg', idOrvika: 1, start, finish: start + 24 * HOUR }
  const street = playStreet({ films: { level: 4, isOpenPoster: true, posters: [open] } })
  await render(
    <Provider store={street.store}>
      <HubContext value={street}>
        <Posters />
      </HubContext>
    </Provider>,
  )
  expect(screen.getAllByRole('button')).toHaveLength(2)
  expect(timing.mock.calls.filter(([, { duration = 0 }]) => duration > MINUTE)).toEqual([])
})
