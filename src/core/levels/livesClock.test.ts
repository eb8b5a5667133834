import { setNetworkStatus } from '../app/appActions'
import { fakeServer, takeRequests } from '../testing/fakePlatform'
import { createTestWorld } from '../testing/testWorld'
import { setUserCoins } from './levelsActions'
import { createLivesClock } from './livesClock'

/** A back end that returns a life every 100 seconds. */
function play(count: number, nextIn?: number) {
  const { world, clock, store } = createTestWorld({
    state: {
      auth: { accessToken: 'token' },
      levels: { life: { count, max_count: 5, nextAt: nextIn && 1_000_000 + 1000 * nextIn } },
    },
  })
  const begin = clock.now - 1000 * (100 - (nextIn ?? 100))
  jest.spyOn(Date, 'now').mockImplementation(() => clock.now)
  fakeServer.answer = () => {
    const seconds = (clock.now - begin) / 1000
    const lifes = { count: Math.min(5, count + Math.floor(seconds / 100)), max_count: 5 }
    const seconds_to_renew = lifes.count < 5 ? 100 - (seconds % 100) : 0
    return { body: { data: { levels: [], user: { lifes: { ...lifes, seconds_to_renew }, coins: 0 } } } }
  }
  const lives = createLivesClock(world)
  store.subscribe(lives.wait)
  lives.wait()
  takeRequests()
  return { lives, clock, store, count: () => store.getState().levels.life.count }
}

test('each life returns when its time has come, and nothing is asked in between', async () => {
  const { clock, count, store } = play(3, 60)
  await clock.wait(59)
  expect([count(), takeRequests()]).toEqual([3, []])
  await clock.wait(2)
  expect(count()).toBe(4)
  await clock.wait(500)
  expect([count(), takeRequests().length]).toEqual([5, 2])
  expect(store.getState().levels.list.tv).toBeNull()
})

test('a back end that does not answer is asked again; without a connection it is left alone', async () => {
  const { clock, count, store } = play(0, 10)
  const { answer } = fakeServer
  fakeServer.answer = () => ({ status: 500, body: {} })
  await clock.wait(20)
  store.dispatch(setNetworkStatus(false))
  takeRequests()
  await clock.wait(100)
  expect(takeRequests()).toEqual([])
  fakeServer.answer = answer
  store.dispatch(setNetworkStatus(true))
  await clock.wait(1)
  expect(count()).toBe(2)
})

test('whoever comes back to the game finds the lives of the meantime, and the coins of another device', async () => {
  const { lives, clock, count } = play(0, 10)
  clock.now += 250_000
  await lives.look()
  expect(count()).toBe(3)

  const other = play(5)
  other.store.dispatch(setUserCoins(100))
  await other.lives.look()
  expect(other.store.getState().levels.coins).toBe(0)
})
