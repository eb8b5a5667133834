import { createTestWorld } from '../../core/testing/testWorld'
import { createFingerHints, shownHint } from './fingerHints'

async function begin(sequence_of_tap_animation: number, kept: Record<string, string> = {}) {
  const state = { app: { remoteConfig: { sequence_of_tap_animation } } }
  const { world, clock, memory } = createTestWorld({ state, kept })
  const hints = createFingerHints(world)
  await hints.begin()
  const points = () => shownHint(hints.get())
  const knock = (level: number) => {
    for (let knocks = 0; knocks < 10; knocks++) hints.followDoor(level)
  }
  const again = () => begin(sequence_of_tap_animation, Object.fromEntries(memory))
  return { hints, points, knock, again, wait: clock.wait }
}

test('the wheel comes first, then the door, until a larger building', async () => {
  const { hints, points, knock, again } = await begin(0)
  expect(points()).toBeUndefined()
  await hints.noteConstruction(2)
  expect(points()).toBe('wheel')
  await hints.followWheel()
  expect(points()).toBe('door')
  knock(3)
  expect(points()).toBeUndefined()
  const next = await again()
  expect(next.points()).toBe('door')
  next.knock(4)
  expect((await next.again()).points()).toBeUndefined()
})

test('the other way round', async () => {
  const { hints, points, knock } = await begin(1)
  await hints.noteConstruction(5)
  expect(points()).toBe('door')
  knock(5)
  expect(points()).toBe('wheel')
})

test('the way to the next building level is pointed at once a day, after the lessons', async () => {
  const HOUR = 3_600_000
  const state = (trainingComplete: boolean) => ({
    app: { remoteConfig: { tap_on_upgrade: true }, trainingComplete },
  })
  const points = async (trainingComplete: boolean, hoursAgo: number) => {
    const { world } = createTestWorld({
      state: state(trainingComplete),
      kept: { FINGER_TAP_ON_UPGRADE_TIMER: String(100 * HOUR) },
    })
    const hints = createFingerHints({ ...world, now: () => (100 + hoursAgo) * HOUR })
    await hints.begin()
    return shownHint(hints.get())
  }
  expect(await points(true, 23)).toBeUndefined()
  expect(await points(true, 24)).toBe('upgradeBuilding')
  expect(await points(false, 24)).toBeUndefined()
})

test('ten seconds after a construction a finger shows the way to the next one, though it was followed today', async () => {
  const state = { app: { remoteConfig: { tap_on_upgrade: true }, trainingComplete: true } }
  const { world, clock, memory } = createTestWorld({ state })
  const hints = createFingerHints(world)
  await hints.begin()
  hints.followUpgrade()
  await hints.noteConstruction(5)
  await clock.wait(9.9)
  expect(shownHint(hints.get())).toBeUndefined()
  await clock.wait(0.1)
  expect(shownHint(hints.get())).toBe('upgradeBuilding')
  // A restart does not take it away.
  expect(memory.has('FINGER_TAP_ON_UPGRADE_TIMER')).toBe(false)
})
