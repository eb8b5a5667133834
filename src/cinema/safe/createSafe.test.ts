import type { CinemaState } from '../../core/cinema/cinemaState'
import { answerCoins, keepAccount } from '../../core/testing/answerCoins'
import { fakeServer, takeRequests } from '../../core/testing/fakePlatform'
import { createTestWorld } from '../../core/testing/testWorld'
import { createTestVideos } from '../../rewards/testing/testVideos'
import type { VideoWorld } from '../../rewards/videoOffers'
import { createSafe } from './createSafe'

type Setting = { coins?: number; logic?: number; videos?: Partial<VideoWorld> }

function open(cinema: Partial<CinemaState>, { coins = 0, logic = 2, videos }: Setting = {}) {
  takeRequests()
  const { world, clock, store, log } = createTestWorld({
    state: {
      auth: { accessToken: 'token' },
      app: { remoteConfig: { safe_logic: logic } },
      levels: { coins },
      cinema,
    },
  })
  const safe = createSafe({ ...world, videos: createTestVideos(world, videos) })
  return {
    safe,
    wait: clock.wait,
    log,
    coins: () => store.getState().levels.coins,
    cinema: () => store.getState().cinema,
    dialog: () => safe.dialogs.get().dialog,
  }
}

test('dollars that are just enough raise the safe as far as they reach, once', async () => {
  const { safe, wait, cinema, dialog } = open({
    safeLvl: 5,
    maxDollarsCount: 9000,
    totalDollarsCount: 6000,
    safeReward: 630,
  })
  safe.offer('capacity')
  safe.setMaximum(true)
  safe.buyCapacity()
  safe.buyCapacity()
  expect(cinema()).toMatchObject({
    safeLvl: 7,
    maxDollarsCount: 13_000,
    totalDollarsCount: 0,
    // Another configuration may bring the older safe back.
    safeReward: 630,
  })
  expect([safe.get().works, dialog()]).toEqual([{ run: { from: 20, to: 35 } }, null])
  await wait(2)
  expect([safe.get().works, dialog()]).toEqual([null, { name: 'upgraded', part: 'capacity' }])
})

test('a full safe pays for the next kind', () => {
  const top = { safeLvl: 20, safeSecurity: 4, maxDollarsCount: 134_000, totalDollarsCount: 134_000 }
  const { safe, cinema, dialog } = open(top)
  safe.offer('capacity')
  safe.buyCapacity()
  expect(cinema()).toMatchObject({
    safeType: 2,
    safeLvl: 1,
    safeSecurity: 1,
    maxDollarsCount: 160_000,
    totalDollarsCount: 0,
  })
  expect(dialog()).toEqual({ name: 'newKind' })
})

test('a video raises as far as the dollars would, and leaves them; none is shown where nothing can be raised', async () => {
  const playVideo = jest.fn(async () => true)
  const { safe, wait, cinema } = open(
    { safeLvl: 5, maxDollarsCount: 9000, totalDollarsCount: 6000 },
    { videos: { playVideo } },
  )
  safe.setMaximum(true)
  safe.watchVideoForCapacity()
  // Whoever raises it meanwhile would have the video for nothing.
  safe.offer('capacity')
  expect(safe.dialogs.get().dialog).toBeNull()
  await wait(1)
  expect(cinema()).toMatchObject({ safeLvl: 7, totalDollarsCount: 6000 })
  expect(playVideo).toHaveBeenCalledWith('upgrade\u0421apacity')

  const waiting = open({ safeLvl: 20, safeSecurity: 9 }, { logic: 1, videos: { playVideo } })
  waiting.safe.watchVideoForCapacity()
  const secure = open({ safeSecurity: 10 }, { videos: { playVideo } })
  secure.safe.watchVideoForSecurity()
  await Promise.all([waiting.wait(1), secure.wait(1)])
  expect(playVideo).toHaveBeenCalledTimes(1)
})

test('security costs thirty coins a level, however quickly the player presses', async () => {
  answerCoins(5)
  const { safe, wait, cinema, coins } = open({}, { coins: 35 })
  safe.offer('security')
  safe.buySecurity()
  safe.buySecurity()
  await wait(0.1)
  expect([cinema().safeSecurity, coins(), takeRequests().length]).toEqual([2, 5, 1])
  safe.buySecurity()
  expect(takeRequests()).toEqual([])
})

test('the last level of security costs no coins where a video brings it while they are on their way', async () => {
  const { safe, wait, cinema, coins } = open({ safeSecurity: 9 }, { coins: 30 })
  const video = wait(1)
  keepAccount(30, video)
  safe.buySecurity()
  safe.watchVideoForSecurity()
  await video
  await wait(0)
  expect([cinema().safeSecurity, coins()]).toEqual([10, 30])
})

test('coins that cannot be taken raise nothing, and the player is told', async () => {
  fakeServer.answer = () => ({ status: 500, body: {} })
  const { safe, wait, cinema, coins, log, dialog } = open({}, { coins: 35 })
  safe.offer('security')
  safe.buySecurity()
  await wait(0.1)
  expect([cinema().safeSecurity, coins(), log.notices]).toEqual([1, 35, ['Error']])
  // It can be tried again.
  expect(dialog()?.name).toBe('upgrade')
})
