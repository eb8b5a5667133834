import { playWheels } from './testing/testWheels'

const START = 1_000_000
const midnight = new Date(START).setHours(24, 0, 0, 0)
const HOUR = 3_600_000

test('the first visit gives a spin of the main wheel and one of the VIP wheel, the second none', async () => {
  const fresh = { wheel_free_attempt: '', vip_wheel_free_attempt: '' }
  const first = playWheels({ kept: fresh })
  await first.wait(0)
  expect(first.cinema().fortuneWheelsInfoV2.map(({ attempts }) => attempts)).toEqual([1, 1, 1, 1])
  const second = playWheels({ record: first.record(), kept: Object.fromEntries(first.memory) })
  await second.wait(0)
  expect([second.record().attempts, second.freeSpins.get().mainAt]).toEqual([1, null])
})

test.each([
  ['main', 0, 'wheel_timer_start', 'mainAt', midnight],
  ['VIP', 3, 'vip_wheel_timer_start', 'vipAt', START + 24 * HOUR],
] as const)(
  'the %s wheel without a spin starts its clock and keeps to it',
  async (_, wheel, key, clock, due) => {
    const game = playWheels({ wheel })
    await game.wait(0)
    expect([game.memory.get(key), game.freeSpins.get()[clock]]).toEqual([String(START), due])
    await game.wait((due - START) / 1000 - 1)
    expect(game.record().attempts).toBe(0)

    const reopened = playWheels({ wheel, kept: { [key]: String(START - 25 * HOUR) } })
    await reopened.wait(0)
    expect([reopened.record().attempts, reopened.memory.get(key)]).toEqual([1, ''])

    await game.wait(2)
    expect([game.record().attempts, game.freeSpins.get()[clock], game.memory.get(key)]).toEqual([1, null, ''])
  },
)

test('every second further spin of a day costs one video more', async () => {
  const { getMore, freeSpins, record, cinema, wait } = playWheels({
    app: { remoteConfig: { is_wheel_ad_counter_logic: true } },
    cinema: { wheelTotalRotationsPerDay: 4 },
  })
  await wait(0)
  for (const watched of [1, 2, 0]) {
    getMore()
    await wait(3)
    expect(freeSpins.get().watched).toBe(watched)
  }
  expect([record().attempts, cinema().wheelTotalRotationsPerDay, freeSpins.get().mainAt]).toEqual([
    1,
    5,
    null,
  ])
})

test('a video left early earns no spin', async () => {
  const { getMore, record, freeSpins, wait } = playWheels({ videos: { playVideo: async () => false } })
  getMore()
  await wait(3)
  expect([record().attempts, freeSpins.get().watched]).toEqual([0, 0])
})

test('the finger that points at a further spin of the main wheel does not point at the coins wheel’s', async () => {
  const { spin, takePrize, hints, show, wait } = playWheels({
    app: { remoteConfig: { tap_anim_after_wheel_rotate: true } },
    record: { attempts: 1 },
  })
  spin.spin(1)
  await wait(10)
  takePrize()
  expect(hints.get().pointsAtMore).toBe(true)
  show(1)
  expect([spin.get().wheel, hints.get().pointsAtMore]).toEqual([1, false])
})

test('single spins have their first price again a day later', async () => {
  const record = { countRotates: 3 }
  const kept = { timer_wheel_counter_rotates: String(START - 23 * HOUR) }
  const today = playWheels({ wheel: 2, record, kept })
  await today.wait(0)
  expect(today.record().countRotates).toBe(3)
  // The screen has stayed open.
  await today.wait(3600)
  today.freeSpins.look()
  await today.wait(0)
  expect(today.record().countRotates).toBe(0)
  const tomorrow = playWheels({
    wheel: 2,
    record,
    kept: { timer_wheel_counter_rotates: String(START - 25 * HOUR) },
  })
  await tomorrow.wait(0)
  expect(tomorrow.record().countRotates).toBe(0)
})
