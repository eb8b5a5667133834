import { answerCoins } from '../../core/testing/answerCoins'
import { playStreet } from '../testing/testStreet'
import { sharePrize } from './sharing'

test.each([
  ['the first day', 0, [50, 10, 10, 10, null]],
  ['later days', 1, [20, 10, null]],
])('shares on %s', (_, day, prizes) => {
  expect(prizes.map((_, shares) => sharePrize(day, shares))).toEqual(prizes)
})

test('the button comes with the first shortage, and coins are the player’s at once', async () => {
  answerCoins(120)
  const { sharing, store, dialog, wait, memory } = playStreet({
    app: { remoteConfig: { share_button: true } },
    levels: { coins: 70 },
  })
  await sharing.beginDay(false)
  for (const coins of [120, 90]) sharing.noteCoins(coins)
  expect(sharing.get().isOffered).toBe(false)
  sharing.noteCoins(70)
  expect([sharing.get().isOffered, memory.get('SHOW_SHARE_BUTTON')]).toEqual([true, 'true'])

  await sharing.press()
  expect(store.getState().levels.coins).toBe(120)
  await wait(1)
  expect([dialog(), sharing.get().prize]).toEqual([{ name: 'shared', coins: 50 }, 10])
})

test('a share that ends as the game comes back to the foreground counts', async () => {
  const { sharing, visits, wait } = playStreet({ app: { remoteConfig: { share_button: true } } })
  visits.begin()
  await wait(1)
  for (const prize of [10, 10, 10, null]) {
    visits.noteActivity('background')
    const shared = sharing.press()
    visits.noteActivity('active')
    await shared
    await wait(2)
    expect(sharing.get().prize).toBe(prize)
  }
})
