import * as cinemaActions from '../core/cinema/cinemaActions'
import type { StoryPartStatus } from '../core/cinema/story/storyState'
import type { ScreenWorld } from '../core/screenWorld'
import type { RootState } from '../core/store'

/** The parts of the first chapter; the others are still to be written. */
export type PartId = 1 | 2 | 3 | 4 | 5
export const LAST_PART = 5

/** From this level of the first cinema's ticket office on, part 4 need not wait. */
export const OFFICE_LEVEL = 10

type Game = Pick<RootState, 'cinema'>
type PartsWorld = Pick<ScreenWorld, 'game' | 'dispatch'>

const statuses: readonly StoryPartStatus[] = ['closed', 'available', 'open', 'passed']

const partsOf = ({ cinema }: Game) => cinema.storyLineChapters[0]?.parts ?? []

export const statusOf = (game: Game, id: PartId): StoryPartStatus =>
  partsOf(game).find(part => part.id === id)?.status ?? 'closed'

/** The part that will open by itself; one at a time. */
export const waitingPart = (game: Game): PartId | undefined =>
  partsOf(game).find(({ status }) => status === 'available')?.id as PartId | undefined

export const isOfficeReady = ({ cinema }: Game) => cinema.list[0].cashierLevel >= OFFICE_LEVEL

/** Moves a part on. It never goes back, whichever of its ways comes second. */
export function advance({ game, dispatch }: PartsWorld, id: PartId, status: StoryPartStatus) {
  if (statuses.indexOf(status) > statuses.indexOf(statusOf(game(), id)))
    dispatch(cinemaActions.storyLineSetPartStatus(0, id - 1, status))
}

/** The player has seen a part to its end. */
export function passPart(world: PartsWorld, id: PartId) {
  if (statusOf(world.game(), id) === 'passed') return
  advance(world, id, 'passed')
  if (id === LAST_PART) return
  advance(world, (id + 1) as PartId, id === 3 && isOfficeReady(world.game()) ? 'open' : 'available')
}
