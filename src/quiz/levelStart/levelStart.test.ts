import { setUserLivesCoins } from '../../core/levels/levelsChanges'
import type { QuizLevel } from '../../core/protocol'
import type { makeState } from '../../core/testing/makeState'
import { createTestWorld } from '../../core/testing/testWorld'
import { createTestVideos } from '../../rewards/testing/testVideos'
import type { VideoWorld } from '../../rewards/videoOffers'
import { createLevelStart, type LevelStartWorld } from './levelStart'

function play(
  number: number,
  state?: Parameters<typeof makeState>[0],
  service?: Partial<VideoWorld>,
  askFirst?: LevelStartWorld['askFirst'],
) {
  const { world, clock, store } = createTestWorld({ state })
  const openLevel = jest.fn()
  const start = createLevelStart({ ...world, videos: createTestVideos(world, service), openLevel, askFirst })
  const level = { id: 1, number, type: 'movie' } as QuizLevel
  start.press({ cinemaType: 'movie', level })
  return { start, store, openLevel, wait: clock.wait, hints: () => store.getState().levels.hints.halfHint }
}

test('the first levels can begin without a question', () => {
  const quick = { app: { remoteConfig: { open_levels_after_play: true } } }
  expect(play(2, quick).openLevel).toHaveBeenCalledTimes(1)
  expect(play(3, quick).openLevel).not.toHaveBeenCalled()
})

test('without lives, Play leads to the shop, and on once a life has come', () => {
  const noLives = { levels: { life: { count: 0, max_count: 5 } } }
  const shopper = play(5, noLives)
  expect(shopper.start.get().dialog).toBe('outOfLives')
  shopper.start.openShop()
  shopper.start.close()
  expect(shopper.start.get().dialog).toBeNull()
  shopper.start.openShop()
  shopper.store.dispatch(setUserLivesCoins({ lifes: 1, coins: 0 }))
  shopper.start.noteLife()
  expect(shopper.start.get().dialog).toBe('shop')
  shopper.start.close()
  expect(shopper.start.get().dialog).toBe('start')
  shopper.start.close()
  expect(shopper.start.get().dialog).toBeNull()

  const { start, store, openLevel } = play(5, noLives)
  store.dispatch(setUserLivesCoins({ lifes: 1, coins: 0 }))
  start.noteLife()
  expect(start.get().dialog).toBe('start')
  expect(openLevel).not.toHaveBeenCalled()
})

test('a video wins free hints and leads back; one left early only leads back', async () => {
  for (const wasWatched of [true, false]) {
    const { start, wait, hints } = play(5, {}, { playVideo: async () => wasWatched })
    const before = hints()
    start.watchVideo()
    await wait(2)
    expect(start.get()).toMatchObject({ dialog: 'start', hasWonHint: wasWatched })
    expect(hints()).toBe(wasWatched ? 2 : before)
  }
})

test('Play leads nowhere until a video shows, which still wins its hints', async () => {
  let finish = (_wasWatched: boolean) => {}
  const playVideo = () =>
    new Promise<boolean>(resolve => {
      finish = resolve
    })
  const { start, openLevel, wait, hints } = play(5, {}, { playVideo })
  const { choice } = start.get()
  start.watchVideo()
  // The second press comes while the service gets the video ready.
  for (let press = 0; press < 2; press++) {
    await wait(0.8)
    start.press(choice!)
    expect([start.get().dialog, openLevel.mock.calls]).toEqual([null, []])
  }
  finish(true)
  await wait(0)
  expect([start.get().dialog, hints()]).toEqual(['start', 2])
})

test('a question that is due comes before the level', async () => {
  const questions = [Promise.resolve()]
  const { start, wait } = play(4, {}, {}, () => questions.pop() ?? null)
  expect(start.get().dialog).toBeNull()
  await wait(0)
  expect(start.get().dialog).toBe('start')
})
