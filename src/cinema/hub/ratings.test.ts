import { createTestWorld } from '../../core/testing/testWorld'
import { createRatings } from './ratings'

test.each([
  ['the third reward', { rate_modal_on_safe: true }, {}, [3]],
  ['a first one', { rate_modal_on_safe: true, rate_modal_on_safe_attempts: 1 }, {}, [1]],
  ['none that the quiz was quicker than', { rate_modal_on_safe: true }, { ios_rate_modal: 'true' }, []],
  ['none by default', {}, {}, []],
])('a rating is asked for after %s out of the safe', async (_, remoteConfig, kept, asked) => {
  const { world, clock } = createTestWorld({ state: { app: { remoteConfig } }, kept })
  const askWhetherLiked = jest.fn(async () => true)
  const ratings = createRatings(
    { ...world, askWhetherLiked, requestStoreReview() {} },
    { open() {}, close() {} },
  )
  const when: number[] = []
  for (const reward of [1, 2, 3, 4]) {
    askWhetherLiked.mockClear()
    await ratings.noteSafeReward()
    await clock.wait(2)
    if (askWhetherLiked.mock.calls.length) when.push(reward)
  }
  expect(when).toEqual(asked)
})
