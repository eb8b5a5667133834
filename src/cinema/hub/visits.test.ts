import { playStreet } from '../testing/testStreet'

const DAY = 86_400

const tuning = { share_button: true, telegram_label: true }
const begin = async (setting: Parameters<typeof playStreet>[0] = {}) => {
  const street = playStreet({ app: { remoteConfig: tuning }, ...setting })
  // Midnight of 1970 is no time at which anybody plays.
  await street.wait(DAY)
  street.visits.begin()
  await street.wait(0)
  return street
}

test('what there is once a day is there again after 24 hours, also without a new start', async () => {
  const street = await begin({ cinema: { wheelTotalRotationsPerDay: 3 }, kept: { SHARE_COUNTER: '4' } })
  const comeBack = async (seconds: number) => {
    street.visits.noteActivity('background')
    await street.wait(seconds)
    street.visits.noteActivity('active')
    await street.wait(0)
    return [street.cinema().wheelTotalRotationsPerDay, street.sharing.get().prize]
  }
  expect(await comeBack(DAY - 1)).toEqual([3, null])
  expect(await comeBack(1)).toEqual([0, 20])
  await street.sharing.press()
  expect(await comeBack(DAY - 2)).toEqual([0, 10])
})

test('dialogs wait for the player to be back on the street', async () => {
  const { visits, dialogs, dialog } = await begin()
  const leave = visits.enter()
  leave()
  dialogs.open({ name: 'feedback' })
  expect(dialog()).toBeNull()
  visits.enter()
  expect(dialog()?.name).toBe('feedback')
})

test('time in the background is no time of use, and each start adds its own', async () => {
  const { visits, wait, memory } = await begin({ kept: { APP_USAGE_TIME: '1000', SESSION_START_TIME: '1' } })
  const before = Number(memory.get('APP_USAGE_TIME'))
  visits.noteActivity('inactive')
  visits.noteActivity('background')
  await wait(100)
  expect(Number(memory.get('APP_USAGE_TIME'))).toBe(before + DAY * 1000)
  visits.noteActivity('active')
  await wait(5)
  visits.noteActivity('background')
  await wait(0)
  expect(Number(memory.get('APP_USAGE_TIME'))).toBe(before + DAY * 1000 + 5000)
})

test.each([
  ['just short of four minutes', '239999', undefined, null],
  ['four minutes', '240000', undefined, 'feedback'],
  ['an hour, the faults dealt with', '3600000', 'false', 'filmNews'],
  ['five minutes, the faults dealt with', '359999', 'false', null],
  ['all dealt with', 'stop', undefined, null],
])('after %s the street offers %s', async (_, APP_USAGE_TIME, FEED_BACK_LABEL, label) => {
  const { notices } = await begin({
    kept: { APP_USAGE_TIME, ...(FEED_BACK_LABEL && { FEED_BACK_LABEL }) },
  })
  expect(notices.get().label).toBe(label)
})
