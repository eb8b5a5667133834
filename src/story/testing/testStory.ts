import { initialBuildings } from '../../core/cinema/buildings/buildingsState'
import type { CinemaState } from '../../core/cinema/cinemaState'
import type { StoryPartStatus } from '../../core/cinema/story/storyState'
import { createTestWorld } from '../../core/testing/testWorld'
import { createStory } from '../createStory'
import type { PartId } from '../parts'
import { scripts } from '../scripts'

type Setting = {
  parts?: readonly StoryPartStatus[]
  officeLevel?: number
  kept?: Record<string, string>
}

export const storyOf = (parts: readonly StoryPartStatus[]) => [
  { id: 1, parts: parts.map((status, place) => ({ id: place + 1, status })) },
  { id: 2, parts: [] },
]

/** The story's screen without a view. */
export function playStory({
  parts = ['open', 'closed', 'closed', 'closed', 'closed'],
  officeLevel = 1,
  kept,
}: Setting = {}) {
  const [films, ...others] = initialBuildings.list
  const test = createTestWorld({
    state: {
      cinema: {
        totalDollarsCount: 0,
        maxDollarsCount: 1e6,
        list: [{ ...films, cashierLevel: officeLevel }, ...others] as CinemaState['list'],
        storyLineChapters: storyOf(parts),
      },
    },
    kept,
  })
  const { clock, store, memory, log } = test
  const fetched: string[] = []
  const places: string[] = []
  const world = {
    ...test.world,
    stop: (...sounds: string[]) => void log.sounds.push(...sounds.map(sound => `no ${sound}`)),
    fetchPictures: (names: readonly string[]) => void fetched.push(...names),
    openTicketOffice: () => void places.push('ticket office'),
    openPartner: (id: number) => void places.push(`partner ${id}`),
  }
  const story = createStory(world)
  return {
    ...story,
    world,
    store,
    memory,
    log,
    fetched,
    places,
    wait: clock.wait,
    now: () => clock.now,
    parts: () => store.getState().cinema.storyLineChapters[0].parts.map(({ status }) => status),
    /** Goes through a part to its end, with the first or the second of the answers; counts taps and answers. */
    async watch(part: PartId, answer: 0 | 1 = 1): Promise<number> {
      const { intro } = story
      intro.begin(part)
      let presses = 0
      for (; intro.get().part && presses < 40; presses++) {
        const { asks } = scripts[part][intro.get().step]
        if (asks && intro.get().choice) intro.answer(asks[answer])
        else intro.tap()
        await clock.wait(1)
      }
      return presses
    },
  }
}
