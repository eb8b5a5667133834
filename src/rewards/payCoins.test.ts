import * as appActions from '../core/app/appActions'
import { fakeServer, takeRequests } from '../core/testing/fakePlatform'
import { createTestWorld } from '../core/testing/testWorld'
import { payCoins } from './payCoins'

function createSeller() {
  let state = { isPaying: false }
  return {
    get: () => state,
    change: (changes: typeof state) => {
      state = changes
    },
  }
}

function open({ coins = 100, isOnline = true } = {}) {
  takeRequests()
  const game = createTestWorld({
    state: { auth: { accessToken: 'token' }, app: { connectionStatus: isOnline }, levels: { coins } },
  })
  let shortages = 0
  const buy = (seller = createSeller()) =>
    payCoins(game.world, { seller, price: 50, onShort: () => shortages++ })
  return { ...game, buy, shortages: () => shortages, coins: () => game.store.getState().levels.coins }
}

test.each([
  ['is offline', { isOnline: false }, undefined, 'offline'],
  ['gets no answer', {}, undefined, 'Internet connection required'],
  ['meets a broken back end', {}, { status: 500, body: {} }, 'Error'],
])(
  'whoever %s is told, keeps the coins, and pays once with the next press',
  async (_, setting, answer, notice) => {
    const { buy, coins, log, store } = open(setting)
    fakeServer.answer = () => answer
    expect(await buy()).toBe(false)
    expect([coins(), log.notices]).toEqual([100, [notice]])

    // The back end has not taken them before.
    let balance = 100
    fakeServer.answer = ({ url, query }) => {
      balance += (url.includes('add_coins') ? 1 : -1) * Number(query?.count_coins)
      return { body: { data: { coin: balance } } }
    }
    store.dispatch(appActions.setNetworkStatus(true))
    expect([await buy(), coins(), balance]).toEqual([true, 50, 50])
  },
)

test('coins that another device has spent are short here, too', async () => {
  const { buy, coins, log, shortages } = open()
  fakeServer.answer = ({ url }) =>
    url.includes('remove_coins')
      ? { status: 400, body: { alias: 'not_enough_coins' } }
      : { body: { data: { lifes: 5, coins: 20 } } }
  expect(await buy()).toBe(false)
  expect([coins(), shortages(), log.notices]).toEqual([20, 1, []])
  takeRequests()
  expect([await buy(), shortages(), takeRequests()]).toEqual([false, 2, []])
})

test('a late answer is announced, and still counts', async () => {
  const { buy, clock, coins, log } = open()
  let answer = (_: { body: unknown }) => {}
  fakeServer.answer = () =>
    new Promise(resolve => {
      answer = resolve
    })
  const paid = buy()
  await clock.wait(11)
  expect([coins(), log.notices]).toEqual([100, ['One moment! Your last purchase is still on its way.']])
  answer({ body: { data: { coin: 50 } } })
  expect([await paid, coins()]).toEqual([true, 50])
})

test('a second press pays nothing; elsewhere the player hears that one purchase is still on its way', async () => {
  const { buy, coins, log } = open()
  fakeServer.answer = () => ({ body: { data: { coin: 50 } } })
  const seller = createSeller()
  const paid = await Promise.all([buy(seller), buy(seller), buy()])
  expect([paid, coins(), log.notices.length]).toEqual([[true, false, false], 50, 1])
})
