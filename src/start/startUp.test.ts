import '../core/testing/fakePlatform'

import { getAccessTokenByFBToken } from '../core/auth/authActions'
import { spendDollars } from '../core/cinema/cinemaActions'
import { remoteConfigKeys } from '../core/remoteConfigKeys'
import { StorageKeys } from '../core/storageKeys'
import { createAppStore } from '../core/store'
import {
  fakeServer,
  mockEvents,
  mockKept,
  mockNotices,
  mockStorage,
  takeRequests,
} from '../core/testing/fakePlatform'
import { links } from '../platform/links'
import { remoteConfigService } from '../platform/vendors'
import { recoverConnection } from './recoverConnection'
import { startUp } from './startUp'

jest.mock('../core/navigation', () => ({ openNamedScreen() {} }))
jest.mock('../platform/links', () => ({ links: { initial: async () => null, watch: () => () => {} } }))

const server = {
  isReachable: true,
  /** Milliseconds until a registration is answered. */
  delay: 0,
}

beforeEach(() => {
  jest.useFakeTimers()
  mockKept.clear()
  mockEvents.length = 0
  takeRequests()
  Object.assign(server, { isReachable: true, delay: 0 })
  fakeServer.answer = async ({ url }) => {
    if (!server.isReachable) return undefined
    if (url.endsWith('visit')) return { body: { data: { id_user: 7 } } }
    if (!url.endsWith('token/')) return { body: { data: {} } }
    await new Promise(resolve => setTimeout(resolve, server.delay))
    return { body: { data: { token: 'new', refresh_token: 'new refresh' } } }
  }
})

async function launch(milliseconds = 100) {
  const store = createAppStore()
  store.dispatch(startUp())
  await jest.advanceTimersByTimeAsync(milliseconds)
  return store.getState()
}

const requests = () => takeRequests().map(({ url }) => url.split('/api/v1/')[1])
const keepTokens = () =>
  mockKept.set(StorageKeys.OAUTH_DATA, JSON.stringify({ accessToken: 'kept', refreshToken: 'kept refresh' }))

test('a new player registers and finds Play; the next launches lead to the hub', async () => {
  const { auth, app } = await launch()
  expect(app.action).toMatchObject({ name: 'RootScreen', params: { isFirstEntry: true } })
  expect(app.connectionStatus).toBe(true)
  expect(auth).toEqual({ accessToken: 'new', refreshToken: 'new refresh', userId: 7 })
  expect(mockEvents).toEqual([
    'initialization_app',
    'initialization_app_first_entrance',
    'success_get_access_token',
  ])
  expect(requests()).toEqual(expect.arrayContaining(['token/', 'visit', 'device']))

  for (const events of [['initialization_app', 'initialization_app_second'], ['initialization_app']]) {
    mockEvents.length = 0
    expect((await launch()).app.action?.name).toBe('CinemaScreen')
    expect(mockEvents).toEqual(events)
    expect(requests()).not.toContain('token/')
  }
  expect(mockKept.get(StorageKeys.APP_LAUNCH_COUNTER)).toBe('3')
})

test.each([
  ['a new player finds Play', false, 'RootScreen'],
  ['a returning player reaches the hub', true, 'CinemaScreen'],
])('without a connection %s', async (_, returns, screen) => {
  server.isReachable = false
  if (returns) {
    keepTokens()
    mockKept.set(StorageKeys.FIRST_ENTRY, 'false')
  }
  const { app } = await launch()
  expect(app.action?.name).toBe(screen)
  expect(app.connectionStatus).toBe(false)
})

test('a device whose tokens the server no longer knows is registered again, and can sign in to its account', async () => {
  keepTokens()
  mockKept.set(StorageKeys.USER_REGISTERED_BY, 'facebook')
  mockKept.set(StorageKeys.FIRST_ENTRY, 'false')
  const { answer } = fakeServer
  fakeServer.answer = request => {
    if (request.url.endsWith('refresh_token'))
      return { status: 400, body: { alias: 'unknown_refresh_token' } }
    if (request.query?.access_token === 'kept') return { status: 400, body: { alias: 'lifetime_token_off' } }
    return answer(request)
  }
  const { auth, app } = await launch()
  expect(auth.accessToken).toBe('new')
  expect(app.action?.name).toBe('CinemaScreen')
  expect(mockKept.has(StorageKeys.USER_REGISTERED_BY)).toBe(false)
})

test('a registration that is answered late leaves the account that the player has signed in to', async () => {
  const store = createAppStore()
  server.delay = 7000
  store.dispatch(startUp())
  await jest.advanceTimersByTimeAsync(5500)
  server.delay = 14_000
  store.dispatch(recoverConnection())
  await jest.advanceTimersByTimeAsync(3000)
  expect(store.getState().auth.accessToken).toBe('new')

  const tokens = { token: 'own', refresh_token: 'own refresh' }
  const { answer } = fakeServer
  fakeServer.answer = request =>
    request.url.endsWith('facebook/') ? { body: { data: tokens } } : answer(request)
  await store.dispatch(getAccessTokenByFBToken('social'))
  await jest.advanceTimersByTimeAsync(20_000)
  expect(store.getState().auth.accessToken).toBe('own')
  expect(mockKept.get(StorageKeys.USER_REGISTERED_BY)).toBe('facebook')
})

test.each([
  ['a new player finds Play', false, 'RootScreen'],
  ['a returning player reaches the hub', true, 'CinemaScreen'],
])('a network that swallows requests delays nobody for long: %s', async (_, returns, screen) => {
  if (returns) {
    keepTokens()
    mockKept.set(StorageKeys.FIRST_ENTRY, 'false')
  }
  jest.spyOn(remoteConfigService, 'fetchAndActivate').mockReturnValueOnce(new Promise(() => {}))
  let isSwallowed = true
  const { answer } = fakeServer
  fakeServer.answer = request => (isSwallowed ? new Promise(() => {}) : answer(request))
  const store = createAppStore()
  store.dispatch(startUp())
  await jest.advanceTimersByTimeAsync(5100)
  expect(store.getState().app).toMatchObject({ action: { name: screen }, connectionStatus: false })

  isSwallowed = false
  store.dispatch(recoverConnection())
  await jest.advanceTimersByTimeAsync(100)
  expect(store.getState()).toMatchObject({ app: { connectionStatus: true }, auth: { userId: 7 } })
})

test.each([
  ['a new player’s cinema follows', false, { safeReward: 300, openPhotoAttempts: 1 }, 5],
  ['one in which dollars were spent stays as it is', true, { safeReward: 210, openPhotoAttempts: 0 }, 25_000],
])('a configuration that comes after the start: %s', async (_, hasSpent, values, openingCost) => {
  const served = { initial_safe_value: 100, first_part_photo_free: true, cinema_price: 5, cinema_level: 6 }
  const texts = Object.fromEntries(remoteConfigKeys.map(key => [key, 'null']))
  for (const [key, value] of Object.entries(served)) texts[key] = JSON.stringify(value)
  const fetching = jest
    .spyOn(remoteConfigService, 'fetchAndActivate')
    .mockImplementationOnce(() => new Promise(resolve => setTimeout(resolve, 9000)))
  remoteConfigService.all = () => texts
  const store = createAppStore()
  store.dispatch(startUp())
  await jest.advanceTimersByTimeAsync(8000)
  expect(store.getState().cinema).toMatchObject({ safeReward: 210, openPhotoAttempts: 0 })
  if (hasSpent) store.dispatch(spendDollars(10))
  await jest.advanceTimersByTimeAsync(2000)
  expect(store.getState().app.remoteConfig.cinema_price).toBe(5)
  expect(store.getState().cinema).toMatchObject(values)
  expect(store.getState().cinema.list[1].openingCost).toBe(openingCost)
  fetching.mockRestore()
})

test('a link back from a film opens its poster, though it launches the game; told again, it changes nothing', async () => {
  const link = 'https://game.example/film?fromOrvika=101'
  const initial = jest.spyOn(links, 'initial').mockResolvedValue(link)
  const poster = { isOpen: false, image: '', idOrvika: 101, openInOrvika: true }
  mockKept.set(StorageKeys.CINEMAS_DATA_V3, JSON.stringify({ list: [{ posters: [poster] }] }))
  for (let start = 1; start <= 2; start++) {
    const [films] = (await launch(1000)).cinema.list
    expect(films).toMatchObject({ cashierProfit: 13, posters: [{ isOpen: true, openInOrvika: false }] })
  }
  initial.mockRestore()
})

test('a link that comes while the game starts waits for the posters', async () => {
  const watch = jest.spyOn(links, 'watch').mockImplementationOnce(onLink => {
    onLink('game://film?fromOrvika=101')
    return () => {}
  })
  jest.spyOn(remoteConfigService, 'fetchAndActivate').mockReturnValueOnce(new Promise(() => {}))
  const poster = { isOpen: false, image: '', idOrvika: 101, openInOrvika: true }
  mockKept.set(StorageKeys.CINEMAS_DATA_V3, JSON.stringify({ list: [{ posters: [poster] }] }))
  expect((await launch(6000)).cinema.list[0].posters).toMatchObject([{ isOpen: true }])
  watch.mockRestore()
})

test.each([
  ['one fault of the server costs nobody the connection', 1, [true, true, true]],
  ['a device that could not be registered is offline until it is', 6, [false, false, true]],
])('%s', async (_, faults, expected) => {
  const { answer } = fakeServer
  let refusals = 0
  fakeServer.answer = request =>
    request.url.endsWith('token/') && refusals++ < faults ? { status: 500, body: {} } : answer(request)
  const store = createAppStore()
  store.dispatch(startUp())
  const isOnline = []
  for (let look = 0; look < 3; look++) {
    await jest.advanceTimersByTimeAsync(2500)
    isOnline.push(store.getState().app.connectionStatus)
    store.dispatch(recoverConnection())
  }
  expect(isOnline).toEqual(expected)
  expect(store.getState().auth.accessToken).toBe('new')
})

test('a registration that takes long is noted once, and goes on', async () => {
  server.delay = 8000
  const { app } = await launch(9000)
  expect(mockEvents.slice(2)).toEqual(['slow_loading_registration', 'success_get_access_token'])
  expect(app.action).not.toBeNull()
})

test('what the last start left behind is restored', async () => {
  mockKept.set(StorageKeys.SOUND_PERMISSION, '{"isTuneAllowed":false,"isSoundsAllowed":true}')
  mockKept.set(StorageKeys.TRAINING_DATA, '{"step":12,"complete":false}')
  mockKept.set(StorageKeys.INTRO_VALUES, '{"timeHint":true}')
  mockKept.set(StorageKeys.LEVEL_FILM_LIST_OPENED, 'true')
  expect((await launch()).app).toMatchObject({
    isTuneAllowed: false,
    isSoundsAllowed: true,
    trainingCurrentStep: 12,
    introShown: { timeHint: true, answerHint: false, halfHint: false },
    levelListOpened: true,
  })
})

test.each([
  StorageKeys.OAUTH_DATA,
  StorageKeys.SOUND_PERMISSION,
  StorageKeys.TRAINING_DATA,
  StorageKeys.INTRO_VALUES,
  StorageKeys.LEVELS_DATA_V1,
  StorageKeys.OWED_COINS,
  StorageKeys.CINEMAS_DATA_V2,
  StorageKeys.CINEMAS_DATA_V3,
])('a broken record under %s is put aside, and the game starts', async key => {
  keepTokens()
  mockKept.set(StorageKeys.FIRST_ENTRY, 'false')
  mockKept.set(key, '{"broken":')
  expect((await launch()).app.action?.name).toBe('CinemaScreen')
  expect(mockKept.get(`${key}_unreadable`)).toBe('{"broken":')
})

// The last test: what the device has failed to hand over stays unwritten for the rest of the run.
test('a device that does not hand over anything cannot stop the start, and loses nothing; the player is warned', async () => {
  keepTokens()
  mockKept.set(StorageKeys.CINEMAS_DATA_V3, '{"totalDollarsCount":5000}')
  const before = new Map(mockKept)
  mockStorage.read = () => new Promise(() => {})
  expect((await launch(30_000)).app.action?.name).toBe('RootScreen')
  expect(mockKept).toEqual(before)
  expect(mockNotices).toHaveLength(1)
})
