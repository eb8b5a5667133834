import { playStreet } from '../testing/testStreet'
import { doorPrizes, heightAt, needsUpgrade } from './createDoor'

const app = { remoteConfig: { tap_on_the_cinema_door: true } }

function playDoor(level: number, tapCountEnable = 50, films = {}) {
  const street = playStreet({ app, films: { level, ...films }, cinema: { tapCountEnable } })
  street.enter()
  const knock = async (times: number, seconds = 0.15) => {
    for (let time = 0; time < times; time++) {
      street.door.knock(0)
      await street.wait(seconds)
    }
  }
  const scale = () => street.door.get().scale
  return { ...street, knock, scale, left: () => street.cinema().tapCountEnable }
}

test.each([
  [3, '2 4 chest'],
  [5, '6 8 coins'],
  [12, '18 20 chest'],
  [21, '18 20 chest'],
])('at building level %i the prizes are %s', (level, expected) => {
  const { boosters, last } = doorPrizes(level)
  expect([...boosters, last].join(' ')).toBe(expected)
})

test.each([4, 5, 21])(
  'at building level %i fifty quick knocks reach every prize, which is paid once',
  async level => {
    const { knock, scale, left, wait, store, boosters, dialog, log } = playDoor(level)
    await knock(1)
    expect([scale()?.reached, left()]).toEqual([0, 50])
    await knock(50)
    expect([scale()?.reached, left()]).toEqual([3, 0])
    await wait(2)
    expect(scale()?.isLeaving).toBe(true)
    await wait(1)
    expect([scale(), boosters.get().alert]).toEqual([null, doorPrizes(level).boosters[1]])
    expect(log.events).toContain('end_tap_on_the_door')
    if (level % 3) {
      expect(dialog()).toEqual({ name: 'doorCoins', coins: 60 })
      expect(store.getState().levels.owedCoins).toMatchObject([{ coins: 60 }])
    } else expect(dialog()?.name).toBe('cinemaChest')
    await knock(3)
    expect(left()).toBe(0)
  },
)

test('without knocks the scale runs down and goes; what was reached is paid all the same', async () => {
  const { knock, scale, wait, now, boosters } = playDoor(4)
  await knock(15)
  expect(scale()?.reached).toBe(1)
  await wait(0.6)
  const low = heightAt(scale()!, now())
  expect(low).toBeGreaterThan(0)
  expect(low).toBeLessThan(0.2)
  await knock(1)
  expect(scale()?.height).toBeCloseTo(low + 1 / 48)
  await wait(4)
  expect([scale(), boosters.get().alert]).toEqual([null, 4])
})

test('knocks faster than the door opens count as one, and bring out money', async () => {
  const { knock, left, wait, dollars, door } = playDoor(4, 50, { cashierProfit: 50, kioskProfit: 0 })
  await knock(1)
  await knock(12, 0.05)
  await wait(0.1)
  expect(left()).toBe(45)
  expect(door.get().paidKnocks).toBe(5)
  await wait(3)
  expect(dollars()).toBeGreaterThanOrEqual(5 * 10)
})

test('a new building level counts out its knocks, unless all are there', async () => {
  const { works, scale, wait, door } = playDoor(4, 7)
  works.watchVideoForLevel(0)
  await wait(1 + 3.5 + 0.2)
  expect(scale()?.counted).toBeGreaterThan(0)
  door.knock(0)
  await wait(1)
  expect(scale()).toMatchObject({ counted: null, reached: 0 })
  await wait(4)
  works.watchVideoForLevel(0)
  await wait(5)
  expect(scale()).toBeNull()
})

test('knocking in vain points at the upgrade, and the tenth time says so', async () => {
  const { knock, door, notices, wait } = playDoor(4, 0)
  const shown = () => [needsUpgrade(door.get()), notices.get().toast]
  // The first one only brings up the scale.
  await knock(1 + 2)
  expect(shown()).toEqual([false, null])
  await knock(1)
  expect(shown()).toEqual([true, null])
  await knock(6)
  expect(shown()).toEqual([true, null])
  await knock(1)
  expect(shown()).toEqual([false, 'Upgrade the cinema'])
  await knock(3)
  expect(needsUpgrade(door.get())).toBe(true)
  await wait(4)
  expect([needsUpgrade(door.get()), door.get().scale]).toEqual([false, null])
})
