import '../../core/testing/fakePlatform'

import { act, fireEvent, render, screen } from '@testing-library/react-native'
import { Provider } from 'react-redux'
import { createAppStore } from '../../core/store'
import { mockNotices, takeRequests } from '../../core/testing/fakePlatform'
import { makeState } from '../../core/testing/makeState'
import { pictures } from '../../platform/pictures'
import { system } from '../../platform/system'
import { CardGamePromoModal } from './CardGamePromoModal'

Object.assign(system, { haptic() {} })
Object.assign(pictures, { prefetch: async () => [] })
beforeEach(() => void jest.useFakeTimers())
afterEach(() => void jest.useRealTimers())

const wait = (seconds: number) => act(async () => void jest.advanceTimersByTime(1000 * seconds))
const press = (name: string | RegExp) => fireEvent.press(screen.getByRole('button', { name }))

async function show(...partnerIds: number[]) {
  const store = createAppStore(makeState({ auth: { accessToken: 'token' } }))
  const onClose = jest.fn()
  await render(
    <Provider store={store}>
      <CardGamePromoModal visible partnerIds={partnerIds} onClose={onClose} />
    </Provider>,
  )
  await wait(1)
  return { store, onClose }
}

test('the back button leaves like the cross: after its time, with the prizes and the report', async () => {
  const { store, onClose } = await show(2)
  const goBack = () => fireEvent(screen.getByLabelText('Card game'), 'requestClose')
  await press('Choose a card: 1')
  await wait(1)
  await goBack()
  expect(mockNotices).toEqual([])

  await wait(6)
  await goBack()
  const [, question, buttons] = mockNotices[0]
  expect(question).toBe('Collect prizes and quit?')
  await act(async () => buttons?.[1].onPress?.())
  await wait(1)
  const { levels, cinema } = store.getState()
  await press('Collect reward')
  await wait(1)
  expect(onClose).toHaveBeenCalledTimes(1)
  expect(store.getState()).not.toMatchObject({
    levels: { coins: levels.coins },
    cinema: { totalDollarsCount: cinema.totalDollarsCount, storeInfo: cinema.storeInfo },
  })
  const reports = takeRequests().filter(({ url }) => url.includes('girls_end'))
  expect(reports.map(({ body }) => body)).toMatchObject([{ finish: 'save', game_type: 'popup' }])
})

test('arrows lead from board to board', async () => {
  await show(2, 6, 15)
  const arrows = () => [1, 2, 3].filter(n => screen.queryByRole('button', { name: `Character ${n}` }))
  expect(arrows()).toEqual([2])
  await press('Character 2')
  expect(arrows()).toEqual([1, 3])
  await wait(1)
  await press('Character 3')
  expect(arrows()).toEqual([2])
})
