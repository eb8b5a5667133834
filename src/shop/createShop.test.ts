import * as cinemaActions from '../core/cinema/cinemaActions'
import { StorageKeys } from '../core/storageKeys'
import { fakeServer, mockKept, takeRequests } from '../core/testing/fakePlatform'
import type { makeState } from '../core/testing/makeState'
import { createTestWorld } from '../core/testing/testWorld'
import { createTestVideos } from '../rewards/testing/testVideos'
import type { VideoWorld } from '../rewards/videoOffers'
import { createShop } from './createShop'

type Setting = Parameters<typeof makeState>[0] & {
  lives?: number
  coins?: number
  kept?: Record<string, string>
  videos?: Partial<VideoWorld>
  luck?: number
}

function open({ lives = 5, coins = 0, kept, videos, luck = 0, ...state }: Setting = {}) {
  takeRequests()
  const { world, clock, store, log, memory } = createTestWorld({
    state: {
      ...state,
      auth: { accessToken: 'token' },
      levels: { life: { count: lives, max_count: 5 }, coins },
    },
    kept,
  })
  const shop = createShop(
    { ...world, random: () => luck, videos: createTestVideos(world, videos) },
    'bgSound',
  )
  return {
    shop,
    world,
    wait: clock.wait,
    log,
    memory,
    dispatch: store.dispatch,
    dialog: () => shop.dialogs.get().dialog,
    levels: () => store.getState().levels,
    cinema: () => store.getState().cinema,
  }
}

const sent = () =>
  takeRequests().map(({ url, query }) => [url.split('/v1/')[1], query?.price ?? query?.count_coins])

const one = { lives: 1, price: 10 }
const five = { lives: 5, price: 40 }
const rising = { app: { remoteConfig: { epic_chest_ad_count_increment: true } } }

test('a double press buys lives once, for what the back end takes', async () => {
  fakeServer.answer = () => ({ body: { data: { lifes: 5, coins: 3 } } })
  const { shop, wait, levels, dialog, log } = open({ lives: 0, coins: 43 })
  shop.buyLives(five)
  shop.buyLives(five)
  // Anything else has to wait, and says so.
  shop.buyLives(one)
  expect(log.notices).toHaveLength(1)
  await wait(1)
  expect([levels().life.count, levels().coins]).toEqual([5, 3])
  expect([dialog(), sent()]).toEqual([
    { name: 'prize', gift: { kind: 'lives', count: 5 } },
    [['swap_custom', 40]],
  ])
})

test.each([
  ['lives are full', 5, 100, one, undefined, { name: 'livesFull' }, 0],
  ['one coin is missing', 4, 39, five, undefined, { name: 'freeCoins' }, 0],
  ['the back end has no room for them', 4, 40, five, 'max_lifes', { name: 'livesFull' }, 1],
  // The balance is asked for then.
  ['the back end knows of fewer coins', 4, 10, one, 'not_enough_coins', { name: 'freeCoins' }, 2],
])('no lives are bought when %s', async (_, lives, coins, offer, alias, dialog, requests) => {
  fakeServer.answer = () => ({ status: 400, body: { alias } })
  const game = open({ lives, coins })
  game.shop.buyLives(offer)
  await game.wait(1)
  expect([game.dialog(), game.levels().coins, takeRequests().length]).toEqual([dialog, coins, requests])
})

test('lives whose answer was lost are asked for under the same name, so that they are paid for once', async () => {
  const game = open({ lives: 3, coins: 40 })
  const buy = async () => {
    game.shop.buyLives(one)
    await game.wait(1)
    const [{ headers }] = takeRequests().filter(({ url }) => url.endsWith('swap/'))
    return headers?.['X-Request-Id']
  }
  fakeServer.answer = () => undefined
  const lost = await buy()
  fakeServer.answer = () => ({ body: { data: { lifes: 4, coins: 30 } } })
  expect([await buy(), game.levels().life.count, game.levels().coins]).toEqual([lost, 4, 30])
  game.shop.dialogs.close()
  expect(await buy()).not.toBe(lost)
})

test('the shop makes room for a video and comes back with what it has earned, booked by the back end', async () => {
  fakeServer.answer = ({ url }) => ({
    body: { data: url.includes('swap') ? { lifes: 5, coins: 0 } : { coin: 10 } },
  })
  let isAwayMeanwhile = false
  const { shop, wait, levels, dialog, log } = open({
    lives: 4,
    videos: {
      playVideo: async () => {
        isAwayMeanwhile = shop.get().isAway
        return true
      },
    },
  })
  shop.watchVideoForLife()
  await wait(2)
  expect([isAwayMeanwhile, shop.get().isAway, levels().life.count]).toEqual([true, false, 5])
  expect(log.events).toEqual([
    'm_lvl_shop_life_add1',
    'm_lvl_shop_add2',
    'm_lvl_shop_life_add1_success',
    'm_lvl_shop_add3',
    'add_click_success',
  ])
  expect(dialog()).toEqual({ name: 'prize', gift: { kind: 'lives', count: 1 } })
  shop.dialogs.close()
  shop.watchVideoForCoins()
  await wait(2)
  expect([levels().coins, sent()]).toEqual([
    10,
    [
      ['swap_custom', 0],
      ['add_coins/', 10],
    ],
  ])
})

test('each epic chest costs one video more; videos count from one visit to the next, and a new day begins with one', async () => {
  fakeServer.answer = () => ({ body: { data: { coin: 10 } } })
  const { shop, wait, cinema, dialog, memory } = open(rising)
  const watch = async () => {
    shop.pressChest(0)
    await wait(2)
    const opened = dialog()?.name
    shop.dialogs.close()
    return opened
  }
  shop.enter()
  expect([await watch(), await watch()]).toEqual(['prize', undefined])
  expect([cinema().chestList[0].paymentCount, cinema().epicChestVideos]).toEqual([2, 1])
  shop.enter()
  expect(await watch()).toBe('prize')

  const since = Number(memory.get(StorageKeys.EPIC_CHEST_AD_COUNT_TIMER))
  await wait(24 * 3600 - 10)
  shop.enter()
  await wait(10)
  expect(cinema().chestList[0].paymentCount).toBe(3)
  shop.enter()
  await wait(1)
  expect([cinema().chestList[0].paymentCount, since > 0]).toEqual([1, true])
})

test("videos that were watched for yesterday's higher price count for today's chests", async () => {
  fakeServer.answer = () => ({ body: { data: { coin: 10 } } })
  const { shop, wait, cinema, dialog, dispatch } = open(rising)
  // Two of three, and then a new day began.
  dispatch(cinemaActions.setEpicChestVideos(2))
  dispatch(cinemaActions.setInitialEpicChestAdCount(1))
  for (const left of [2, 1]) {
    shop.pressChest(0)
    await wait(2)
    expect([dialog()?.name, cinema().epicChestVideos]).toEqual(['prize', left])
    shop.dialogs.close()
  }
})

test('a chest that the player has opens without a video', async () => {
  fakeServer.answer = () => undefined
  const { shop, wait, dispatch, cinema, dialog, levels, log } = open()
  dispatch(cinemaActions.addChest(0))
  shop.pressChest(0)
  await wait(0)
  expect([cinema().storeInfo.completedChests, levels().coins]).toEqual([[0, 0, 0], 10])
  expect(dialog()).toMatchObject({ gift: { chest: 0, prize: { type: 'coins', count: 10 } } })
  expect(log.events).toEqual(['store_on_chest_press_0', 'store_open_completed_chest_0'])
})

test.each([
  ['ends the wait for a free one', 0, undefined],
  ['leaves the free one that has come already', 24, '1000000'],
])('a spin from a chest %s', async (_, hours, left) => {
  const { shop, wait, dispatch, cinema } = open({ luck: 0.6 })
  mockKept.set(StorageKeys.WHEEL_TIMER_START, '1000000')
  await wait(hours * 3600)
  dispatch(cinemaActions.addChest(0))
  shop.pressChest(0)
  await wait(1)
  expect([cinema().fortuneWheelsInfoV2[0].attempts, mockKept.get(StorageKeys.WHEEL_TIMER_START)]).toEqual([
    1,
    left,
  ])
})

test('dollars that do not fit into the safe are not passed over in silence', () => {
  const { shop, dispatch, cinema, dialog } = open({ luck: 0.3 })
  dispatch(cinemaActions.addChest(0))
  shop.pressChest(0)
  expect(dialog()).toMatchObject({ gift: { prize: { number: 13_000 }, overflows: true } })
  expect(cinema().totalDollarsCount).toBe(1000)
})

test.each([
  ['refused', { status: 500, body: {} }, 'Error'],
  ['unanswered', undefined, 'Internet connection required'],
])('a payment that is %s brings neither a prize nor a loss', async (_, answer, notice) => {
  fakeServer.answer = () => answer
  const { shop, wait, levels, cinema, dialog, log } = open({ coins: 120 })
  const before = cinema()
  shop.pressChest(1)
  await wait(1)
  expect([levels().coins, dialog(), log.notices]).toEqual([120, null, [notice]])
  expect(cinema()).toBe(before)
})

test('a new look from the premium chest waits for consent, and fits the building', async () => {
  fakeServer.answer = () => ({ body: { data: { coin: 0 } } })
  const { shop, wait, cinema, dialog, levels } = open({ coins: 300 })
  shop.pressChest(2)
  shop.pressChest(2)
  await wait(1)
  const prize = { type: 'cinemaFragment', number: 3 } as const
  expect([dialog(), levels().coins]).toEqual([
    { name: 'prize', gift: { kind: 'chest', chest: 2, prize, overflows: false } },
    0,
  ])
  // Should the game be closed now, the chest is still there.
  expect([cinema().list[0].levelStyles[2], cinema().storeInfo.completedChests]).toEqual([1, [0, 0, 1]])
  shop.wear(prize)
  expect([cinema().list[0].levelStyles[2], dialog()]).toEqual([4, null])
  expect(cinema().storeInfo.completedChests).toEqual([0, 0, 0])
})

test('a new look that another screen covered is not decided on twice: that would cost the next chest', () => {
  const { shop, world, dispatch, cinema, dialog } = open()
  const shopElsewhere = createShop({ ...world, videos: createTestVideos(world) }, 'bgSound')
  dispatch(cinemaActions.addChest(2))
  for (const { pressChest } of [shop, shopElsewhere]) pressChest(2)
  shopElsewhere.closeDialog()
  dispatch(cinemaActions.addChest(2))
  shop.enter()
  expect(dialog()).toBeNull()
  shop.closeDialog()
  expect(cinema().storeInfo.completedChests).toEqual([0, 0, 1])
})

test('the finger leaves the epic chest for good at the first press', async () => {
  const setting = { app: { remoteConfig: { finger_tap_anim_type_on_epic_chest: 1 } } }
  const { shop, wait, memory } = open(setting)
  shop.enter()
  await wait(0)
  expect(shop.get().pointsAtEpicChest).toBe(true)
  shop.pressChest(0)
  const next = open({ ...setting, kept: Object.fromEntries(memory) })
  next.shop.enter()
  await next.wait(0)
  expect([shop.get().pointsAtEpicChest, next.shop.get().pointsAtEpicChest]).toEqual([false, false])
})
