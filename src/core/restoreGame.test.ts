import './testing/fakePlatform'

import * as cinemaActions from './cinema/cinemaActions'
import { finishWrites } from './persistence'
import { restoreGame } from './restoreGame'
import { createAppStore } from './store'
import { fakeServer, mockKept, mockStorage, takeRequests } from './testing/fakePlatform'

async function start() {
  const store = createAppStore({ auth: { accessToken: 'token' } })
  await store.dispatch(restoreGame())
  return store
}

const storedCinema = () => JSON.parse(mockKept.get('cinemas_data_v3')!)

beforeEach(() => {
  mockKept.clear()
  fakeServer.answer = () => ({ body: { data: {} } })
})

test('a new player’s cinema is kept at once, and what changes in it survives', async () => {
  const first = await start()
  expect(takeRequests()).toMatchObject([
    {
      url: expect.stringMatching(/insert_users_cinemas$/),
      query: { cinema_1_lvl: 1, cinema_1_kassa: 1, cinema_3_popcorn: 1 },
    },
  ])
  await finishWrites()
  expect(storedCinema().totalDollarsCount).toBe(100)

  first.dispatch(cinemaActions.spendDollars(40))
  first.dispatch(cinemaActions.openFortuneWheel(2))
  await finishWrites()
  const { cinema } = (await start()).getState()
  expect([cinema.totalDollarsCount, cinema.fortuneWheelsInfoV2[2].isOpen]).toEqual([60, true])
})

test('an earlier version’s cinema moves to the record of today', async () => {
  mockKept.set(
    'cinemas_data_v2',
    JSON.stringify({ totalDollarsCount: 700, list: [{ level: 5 }, { level: 8 }, {}] }),
  )
  await start()
  await finishWrites()
  expect(storedCinema()).toMatchObject({
    totalDollarsCount: 700,
    list: [{ level: 5 }, { level: 1 }, { level: 1 }],
  })
})

test('the account comes back, with what an older version did not know', async () => {
  mockKept.set('levels_data_v1', JSON.stringify({ life: { count: 2, max_count: 5 }, coins: 40, name: 'Old' }))
  mockKept.set('USER_NAME', 'Ada')
  expect((await start()).getState().levels).toMatchObject({
    life: { count: 2 },
    coins: 40,
    hints: { halfHint: 0 },
    owedCoins: [],
    name: 'Ada',
  })
})

test.each([
  ['cinemas_data_v3', '{"list":'],
  ['cinemas_data_v3', '7'],
  ['cinemas_data_v2', 'undefined'],
  ['levels_data_v1', '[object Object]'],
  ['owed_coins', '{"coins":'],
])('%s holding %s does not stop the start, and is not lost', async (key, text) => {
  mockKept.set(key, text)
  const { cinema, levels } = (await start()).getState()
  expect(cinema.cardGamePersons).toHaveLength(12)
  expect(levels).toMatchObject({ hints: { halfHint: 0 }, list: { movie: null }, owedCoins: [] })
  expect(mockKept.get(`${key}_unreadable`)).toBe(text)
})

test('a clock that was ahead lengthens no wait, and a device that writes no more does not hold up the start', async () => {
  const now = Date.now()
  mockKept.set('wheel_timer_start', String(now + 1e9))
  await start()
  await finishWrites()
  expect(Number(mockKept.get('wheel_timer_start'))).toBeLessThan(now + 1e6)

  mockKept.set('wheel_timer_start', String(now + 1e9))
  mockStorage.write = () => new Promise(() => {})
  await start()
})
