import '../../core/testing/fakePlatform'

import { act, render, screen } from '@testing-library/react-native'
import { FilmStill } from './FilmStill'

const question = { screen_shot: 'still', screen_shot_thumb: 'thumb', id_image: 1 }

beforeEach(() => jest.useFakeTimers())
afterEach(() => jest.useRealTimers())

test('a picture that does not come can be reported five seconds after the player has seen its place', async () => {
  const still = (isCurrent: boolean) => (
    <FilmStill question={question} isCurrent={isCurrent} onWriteToUs={() => {}} />
  )
  const wait = async (seconds: number) => {
    for (let second = 0; second < seconds; second++) await act(async () => jest.advanceTimersByTime(1000))
  }
  const { rerender } = await render(still(false))
  await wait(9)
  expect(screen.getByText('5')).toBeTruthy()
  await rerender(still(true))
  await wait(4)
  expect(screen.queryByText('Write to us')).toBeNull()
  await wait(1)
  expect(screen.getByText('Write to us')).toBeTruthy()
})
