import { StorageKeys } from '../../core/storageKeys'
import { playStreet } from '../testing/testStreet'
import { drawChest } from './cinemaChest'

const daily = { app: { remoteConfig: { chest_timer_to_next_day: true } } }

test('the first chest holds dollars and coins, and both are the player’s at once', async () => {
  const { cinemaChest, dialog, dollars, memory, wait } = playStreet({ levels: { coins: 5 } })
  cinemaChest.show()
  cinemaChest.watchVideo()
  await wait(2)
  expect([dialog(), dollars()]).toEqual([
    { name: 'cinemaChest', prize: { dollars: 1000, coins: 30, overflows: false } },
    1000,
  ])
  expect([memory.get(StorageKeys.FIRST_CHEST), cinemaChest.get().opensAt]).toEqual(['true', null])
})

test('a daily chest opens again at midnight, also after a restart', async () => {
  const first = playStreet(daily)
  first.cinemaChest.watchVideo()
  await first.wait(2)
  const midnight = new Date(first.now()).setHours(24, 0, 0, 0)
  expect(first.cinemaChest.get().opensAt).toBe(midnight)

  const next = playStreet({ ...daily, kept: Object.fromEntries(first.memory) })
  await next.wait(0)
  expect(next.cinemaChest.get().opensAt).toBe(midnight)
  next.cinemaChest.watchVideo()
  await next.wait(2)
  expect(next.dollars()).toBe(0)
  await next.wait(24 * 3600)
  expect(next.cinemaChest.get().opensAt).toBeNull()
})

test.each([
  [0.3, 0.26, 0.35, { coins: 35, dollars: 2000 }],
  [0.7, 0, 0.99, { dollars: 3000 }],
  [0.71, 0.99, 0, { coins: 45 }],
])('later chests: %d, %d and %d draw %p', (...draws) => {
  const prize = draws.pop()
  expect(drawChest(() => draws.shift() as number, false)).toEqual(prize)
})
