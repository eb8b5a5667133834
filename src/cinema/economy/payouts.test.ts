import * as cinemaActions from '../../core/cinema/cinemaActions'
import { playStreet } from '../testing/testStreet'
import { FLIGHT_TIME } from './payouts'

const flight = FLIGHT_TIME / 1000
const open = { level: 3, cashierProfit: 5, kioskProfit: 4 }
const levels = { list: { movie: [{ number: 2, status: 'open' }], tv: null, mult: null } } as never

test('ticket office and kiosk pay when their banknotes land; an income bonus ends at its time', async () => {
  const { enter, wait, dollars } = playStreet({
    films: open,
    levels,
    cinema: { boosterTimer: new Date(1_000_000 - 599_000).toISOString() },
  })
  enter()
  await wait(flight - 0.01)
  expect(dollars()).toBe(0)
  await wait(0.02)
  expect(dollars()).toBe(8 + 6)
  await wait(flight)
  expect(dollars()).toBe(14 + 5 + 4)
})

test('what is in the air when the street is covered is credited, and nothing takes off until it lies open', async () => {
  const { enter, wait, payouts, dollars } = playStreet()
  const leave = enter()
  payouts.pay(1, 13)
  await wait(1)
  leave()
  expect(dollars()).toBe(13)
  payouts.pay(1, 7)
  await wait(60)
  expect(dollars()).toBe(13)
  enter()
  await wait(5)
  expect(dollars()).toBe(20)
})

test('payouts follow each other, and each is paid in full', async () => {
  const { enter, wait, payouts, dollars } = playStreet()
  enter()
  payouts.pay(0, 13)
  payouts.pay(0, 8)
  const packs = payouts.get().flights[0]
  expect(packs.map(({ amount }) => amount)).toEqual([2, 2, 3, 3, 3, 1, 1, 2, 2, 2])
  expect(packs[5].at).toBeGreaterThan(packs[4].at)
  await wait(10)
  expect([dollars(), payouts.get().flights[0]]).toEqual([21, []])
})

test('dollars won in levels leave their pot as they land; what comes meanwhile stays in it', async () => {
  const { enter, wait, dispatch, cinema } = playStreet({ cinema: { totalEarnedInLevels: 500 } })
  const leave = enter()
  dispatch(cinemaActions.addEarnedInLevels(70))
  await wait(1.4)
  expect(cinema()).toMatchObject({ totalDollarsCount: 100, totalEarnedInLevels: 470 })
  await wait(5)
  expect(cinema()).toMatchObject({ totalDollarsCount: 500, totalEarnedInLevels: 70 })
  leave()
  enter()
  await wait(5)
  expect(cinema()).toMatchObject({ totalDollarsCount: 570, totalEarnedInLevels: 0 })
})

test('two showers at once both pay to their end', async () => {
  const { enter, wait, payouts, dollars } = playStreet({ films: { cashierProfit: 10, kioskProfit: 1 } })
  enter()
  payouts.push([0])
  await wait(1)
  payouts.push([0])
  await wait(8)
  expect(dollars()).toBe(2 * 3 * (7 * 10 + 6 * 1))
})

test('a knock on the door brings out a fifth, from the kiosk too once there is one', async () => {
  const { enter, wait, payouts, dollars } = playStreet({
    films: { level: 3, cashierProfit: 12, kioskProfit: 13 },
  })
  enter()
  payouts.knock(0)
  payouts.knock(1)
  expect(payouts.get().flights.map(list => list.filter(({ isFromDoor }) => isFromDoor).length)).toEqual([
    2, 1, 0,
  ])
  for (let knocks = 0; knocks < 40; knocks++) payouts.knock(0)
  expect(payouts.get().flights[0].filter(({ isFromDoor }) => isFromDoor)).toHaveLength(30)
  await wait(flight)
  expect(dollars()).toBeGreaterThanOrEqual(15 * 5)
})
