import * as cinemaActions from '../../core/cinema/cinemaActions'
import { createTestWorld } from '../../core/testing/testWorld'
import { storyOf } from '../../story/testing/testStory'
import { callingIcon, createSideGames, hasBadge } from './sideGames'

const HOUR = 3_600_000
const night = new Date(2026, 4, 10, 22).getTime()

type Setting = Parameters<typeof createTestWorld>[0]

async function visit(setting: Setting, at = night) {
  const opened: string[] = []
  const { world, clock, store, memory } = createTestWorld(setting)
  const games = createSideGames({
    ...world,
    now: () => at + clock.now,
    openScreen: name => opened.push(name),
  })
  games.enter()
  await clock.wait(0)
  const badge = (icon: Parameters<typeof hasBadge>[2]) => hasBadge(store.getState(), games.get(), icon)
  const calls = () => callingIcon(store.getState(), games.get())
  const openPart = () => store.dispatch(cinemaActions.storyLineSetPartStatus(0, 1, 'open'))
  return { games, opened, memory, badge, calls, openPart, wait: clock.wait }
}

test('the clock of the wheel ends with the day, and the wheel calls again', async () => {
  const { games, badge, wait } = await visit({ kept: { wheel_timer_start: String(night - HOUR) } })
  expect([games.get().spinAt, badge('wheel')]).toEqual([night + 2 * HOUR, false])
  await wait((2 * HOUR) / 1000)
  expect([games.get().spinAt, badge('wheel')]).toEqual([null, true])
})

test('the next part of the story waits for a day or for its task, and nothing waits after the last', async () => {
  const kept = {
    STORY_AVAILABLE_PART_TIMER: String(night - 23 * HOUR),
    STORY_AVAILABLE_PART_TIMER_ID: '2',
  }
  const story = (...parts: Parameters<typeof storyOf>[0]) => ({
    cinema: { storyLineChapters: storyOf(parts) },
  })
  const { games, badge, wait } = await visit({ kept, state: story('passed', 'available') })
  expect([games.get().partAt, badge('events')]).toEqual([night + HOUR, false])
  await wait(HOUR / 1000)
  expect(badge('events')).toBe(true)

  const early = await visit({ kept, state: story('passed', 'available') })
  early.openPart()
  expect(early.badge('events')).toBe(true)

  const { badge: lastBadge } = await visit({ state: story(...Array(5).fill('passed')) })
  expect(lastBadge('events')).toBe(false)
})

test('the card game calls first; the shop has its icon after the return from there', async () => {
  const state = { app: { remoteConfig: { red_badge_on_card_game_first: true, card_game_slider_new: true } } }
  const { games, opened, badge, calls, wait } = await visit({ state })
  expect([badge('cardGame'), badge('wheel'), calls()]).toEqual([true, false, 'cardGame'])
  games.openCardGame()
  expect([badge('cardGame'), badge('wheel'), calls()]).toEqual([false, true, 'wheel'])
  expect([opened, games.get().hasShop]).toEqual([['CardGameSliderScreen'], false])
  games.enter()
  await wait(0)
  expect(games.get().hasShop).toBe(true)
})

test('a full chest calls nobody to the shop before the fourth level', async () => {
  const storeInfo = { completedChests: [0, 1, 0], piecesOfChests: [0, 0, 0] }
  const kept = { wheel_timer_start: String(night) }
  const at = async (number: number) => {
    const movie = [{ number, status: 'open' }] as never
    const { badge, calls } = await visit({
      state: { cinema: { storeInfo }, levels: { list: { movie, tv: null, mult: null } } },
      kept,
    })
    return [badge('shop'), calls()]
  }
  expect(await at(3)).toEqual([true, 'events'])
  expect(await at(4)).toEqual([true, 'shop'])
})
