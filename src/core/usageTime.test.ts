import { createTestWorld } from './testing/testWorld'
import { createUsageTime } from './usageTime'

test('time in the game counts, time away from it or between two launches does not', async () => {
  const kept = { SESSION_START_TIME: '5', APP_USAGE_TIME: '1000' }
  const { world, clock, memory } = createTestWorld({ kept })
  for (const used of ['61000', '121000']) {
    const usage = createUsageTime(world)
    await clock.wait(50)
    usage.noteActivity('inactive')
    usage.noteActivity('background')
    await clock.wait(500)
    usage.noteActivity('active')
    await clock.wait(10)
    usage.noteActivity('background')
    await clock.wait(500)
    expect(memory.get('APP_USAGE_TIME')).toBe(used)
  }
  memory.set('APP_USAGE_TIME', 'stop')
  createUsageTime(world).noteActivity('background')
  await clock.wait(1)
  expect(memory.get('APP_USAGE_TIME')).toBe('stop')
})
