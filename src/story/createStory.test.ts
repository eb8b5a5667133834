import * as cinemaActions from '../core/cinema/cinemaActions'
import { scripts } from './scripts'
import { checkStreetTasks, countSpin, noteCardGame } from './tasks'
import { playStory } from './testing/testStory'

const HOUR = 3600

test('a player comes through all five parts by waiting', async () => {
  const { enter, watch, wait, waits, parts, now } = playStory()
  let leave = enter()
  await wait(0)
  expect([waits.get().partAt, waits.get().chapterAt]).toEqual([null, now() + 700 * HOUR * 1000])
  await watch(1)
  expect(parts()).toEqual(['passed', 'available', 'closed', 'closed', 'closed'])

  // The first wait ends before the player's eyes, the second while the game is closed.
  await wait(25 * HOUR)
  expect(parts()).toEqual(['passed', 'open', 'available', 'closed', 'closed'])
  leave()
  await wait(40 * HOUR)
  expect(parts()[2]).toBe('available')
  leave = enter()
  await wait(10 * HOUR)
  expect(parts()).toEqual(['passed', 'open', 'open', 'available', 'closed'])
  expect(waits.get().partAt).toBe(now() + 14 * HOUR * 1000)

  // What has opened meanwhile stays open.
  await watch(2)
  await watch(3)
  expect(parts()).toEqual(['passed', 'passed', 'passed', 'available', 'closed'])
  await wait(48 * HOUR)
  expect(parts()).toEqual(['passed', 'passed', 'passed', 'open', 'open'])
  await watch(4)
  await watch(5)
  expect([parts(), waits.get().partAt]).toEqual([Array(5).fill('passed'), null])
})

test('a player comes through all five parts by what the game asks of him', async () => {
  const { enter, watch, wait, waits, showTask, followTask, parts, world, store, memory, places } = playStory()
  enter()
  await watch(1)
  checkStreetTasks(world)
  expect(parts()[1]).toBe('available')
  store.dispatch(cinemaActions.addCinemaDollars(10_000, 0))
  checkStreetTasks(world)
  expect(parts()[1]).toBe('available')
  store.dispatch(cinemaActions.addCinemaDollars(1, 0))
  checkStreetTasks(world)
  expect([parts()[1], memory.has('STORY_AVAILABLE_PART_TIMER')]).toEqual(['open', false])

  await watch(2)
  // Spins count from the first look at the task.
  for (let spin = 0; spin < 3; spin++) await countSpin(world)
  showTask(3)
  await wait(0)
  for (let spin = 0; spin < 2; spin++) await countSpin(world)
  showTask(3)
  waits.look()
  await wait(0)
  expect([parts()[2], waits.get().spins]).toEqual(['available', 2])
  await countSpin(world)
  await countSpin(world)
  expect([parts()[2], memory.get('WHEEL_ROTATES_FOR_STORY_LINE')]).toEqual(['open', '3'])

  await watch(3)
  showTask(4)
  followTask()
  store.dispatch(cinemaActions.onUpgradeCinema(0, 'cashier', { level: 10, profit: 1, cost: 0 }, true))
  checkStreetTasks(world)
  expect(parts()[3]).toBe('open')

  await watch(4)
  await noteCardGame(world, 5)
  showTask(5)
  await wait(0)
  await noteCardGame(world, 4)
  expect(parts()[4]).toBe('available')
  followTask()
  await noteCardGame(world, 5)
  expect([parts()[4], places]).toEqual(['open', ['ticket office', 'partner 5']])
  await watch(5)
  expect(parts()).toEqual(Array(5).fill('passed'))
})

test.each([
  [9, 'available'],
  [10, 'open'],
] as const)(
  'with the ticket office on level %i, the third part leaves the fourth %s',
  async (officeLevel, status) => {
    const { watch, parts } = playStory({
      parts: ['passed', 'passed', 'open', 'closed', 'closed'],
      officeLevel,
    })
    await watch(3)
    expect(parts()[3]).toBe(status)
  },
)

test('a wait that is kept for another part begins anew; a clock that was put back makes it longer', async () => {
  const parts = ['passed', 'passed', 'available', 'closed', 'closed'] as const
  const start = { STORY_AVAILABLE_PART_TIMER: String(1_000_000 + 2 * HOUR * 1000) }
  for (const [part, hours] of [
    ['4', 24],
    ['3', 26],
  ] as const) {
    const story = playStory({ parts, kept: { ...start, STORY_AVAILABLE_PART_TIMER_ID: part } })
    story.enter()
    await story.wait(0)
    expect(story.waits.get().partAt).toBe(story.now() + hours * HOUR * 1000)
  }
})

test('answers change what is said; the story waits for them, and goes on by itself after some', async () => {
  const told: string[][] = []
  for (const answer of [0, 1] as const) {
    const { intro, watch } = playStory()
    const lines: string[] = []
    intro.watch(() => {
      const { part, step } = intro.get()
      const line = part && scripts[part][step].says
      if (line && lines.at(-1) !== line) lines.push(line)
    })
    await watch(1, answer)
    told.push(lines.slice(0, lines.indexOf('hmm')))
  }
  expect(told).toEqual([
    ['sorryBoss', 'letterForBoss', 'mayBeYouRead'],
    ['comeIn', 'letterForBoss', 'whoIsSender', 'dontNowSir'],
  ])
})

test('taps during a picture change do nothing, and closing stops every timer', async () => {
  const { intro, wait, log, parts, fetched } = playStory()
  intro.begin(1)
  expect(fetched).toEqual(['1-1', '1-2', '1-3', '1-4', '1-5', '1-6', '1-7', '1-8', '1-9'])
  intro.tap()
  intro.tap()
  await wait(0.35)
  intro.tap()
  await wait(0.2)
  expect([intro.get().step, intro.get().choice]).toEqual([1, 'open'])
  intro.tap()
  expect(intro.get()).toMatchObject({ step: 1, nudges: 1 })
  // One step, though the story would have gone on by itself a moment later.
  intro.answer('work')
  await wait(0.4)
  intro.tap()
  await wait(2)
  expect(scripts[1][intro.get().step].says).toBe('sorryBoss')

  intro.tap()
  intro.skip()
  const sounds = log.sounds.length
  await wait(5)
  expect([intro.get().part, log.sounds.length, parts()[0]]).toEqual([null, sounds, 'open'])
  expect([log.sounds.slice(-2), log.events]).toEqual([['no envelope', 'bgSound'], ['story_intro1_show']])
  intro.begin(1)
  expect(intro.get()).toMatchObject({ step: 0, choice: null, given: [], isKnocking: false })
})

test('the music follows the story into the background and back', async () => {
  const { intro, noteActivity, log } = playStory()
  intro.begin(2)
  for (const activity of ['background', 'active'] as const) noteActivity(activity)
  expect(log.sounds.at(-1)).toBe('mainStoryIntro')
  intro.skip()
  noteActivity('active')
  expect(log.sounds.at(-1)).toBe('bgSound')
})
