import '../../core/testing/fakePlatform'

import { act, render } from '@testing-library/react-native'
import { LevelMeter } from './LevelMeter'

beforeEach(() => void jest.useFakeTimers())
afterEach(() => void jest.useRealTimers())

test('tells once that the full meter is gone, unless the run has ended before', async () => {
  const onGone = jest.fn()
  const meter = (level: number) => <LevelMeter level={level} maxLevel={6} onGone={onGone} />
  const wait = () => act(async () => void jest.advanceTimersByTime(5000))
  const first = await render(meter(1))
  await first.rerender(meter(5))
  await wait()
  expect(onGone).not.toHaveBeenCalled()
  await first.rerender(meter(6))
  await wait()
  expect(onGone).toHaveBeenCalledTimes(1)

  const second = await render(meter(1))
  await second.rerender(meter(6))
  await second.unmount()
  await wait()
  expect(onGone).toHaveBeenCalledTimes(1)
})
