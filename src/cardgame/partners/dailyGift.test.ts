import { answerCoins } from '../../core/testing/answerCoins'
import { fakeServer } from '../../core/testing/fakePlatform'
import { playPartners } from '../testing/testPartners'

const HOUR = 3600
const tuned = { app: { remoteConfig: { buy_characters_coins_count: 40 } } }

test('the gift is credited once, and its clock runs until the next one is there', async () => {
  answerCoins(40)
  const game = playPartners(tuned)
  game.dailyGift.take()
  expect(game.dailyGift.get().stage).toBe('unknown')
  await game.wait(0)
  game.dailyGift.take()
  game.dailyGift.take()
  expect([game.levels().coins, game.dialog()]).toEqual([40, { name: 'gift', coins: 40 }])
  expect(game.dailyGift.get()).toEqual({ stage: 'taken', nextAt: game.now() + 24 * HOUR * 1000 })
  await game.wait(24 * HOUR - 1)
  const later = playPartners({ kept: Object.fromEntries(game.memory) })
  await later.wait(0)
  expect([game.dailyGift.get().stage, later.dailyGift.get().stage]).toEqual(['taken', 'taken'])
  await game.wait(1)
  expect(game.dailyGift.get().stage).toBe('ready')
})

test('without a configured amount it still pays, also while the back end does not answer', async () => {
  fakeServer.answer = () => undefined
  const game = playPartners({ kept: { BONUS_COINS_TIME: 'yesterday' } })
  await game.wait(0)
  game.dailyGift.take()
  await game.wait(1)
  expect([game.levels().coins, game.dailyGift.get().stage]).toEqual([25, 'taken'])
})

test('a gift that the back end refuses can be taken again', async () => {
  answerCoins(null)
  const game = playPartners()
  await game.wait(0)
  game.dailyGift.take()
  await game.wait(1)
  expect([game.levels().coins, game.dialog(), game.log.notices]).toEqual([0, null, ['Error']])
  expect([game.dailyGift.get().stage, game.memory.get('BONUS_COINS_TIME')]).toEqual(['ready', ''])
})
