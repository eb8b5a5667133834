import { createScreenModel } from '../core/screenModel'
import type { ScreenWorld } from '../core/screenWorld'
import { StorageKeys } from '../core/storageKeys'
import { HOUR } from '../core/time'
import { advance, LAST_PART, type PartId, waitingPart } from './parts'
import { readSpins } from './tasks'

const PART_WAIT = 24 * HOUR
const CHAPTER_WAIT = 700 * HOUR

/** When the waiting part opens by itself, in milliseconds since the epoch; null where no wait has begun for it. */
export async function readPartOpening({
  read,
  game,
}: Pick<ScreenWorld, 'read' | 'game'>): Promise<number | null> {
  const [start, id] = await Promise.all([
    read(StorageKeys.STORY_AVAILABLE_PART_TIMER),
    read(StorageKeys.STORY_AVAILABLE_PART_TIMER_ID),
  ])
  return start && Number(id) === waitingPart(game()) ? Number(start) + PART_WAIT : null
}

export type WaitsState = {
  /** When the waiting part and the next chapter open, in milliseconds since the epoch. */
  partAt: number | null
  chapterAt: number | null
  /** Spins of the wheels that count for the third part. */
  spins: number
}

/** The times that the story lets pass. They go on while the game is closed, and end when the player looks. */
export function createWaits(world: ScreenWorld) {
  const model = createScreenModel<WaitsState>({ partAt: null, chapterAt: null, spins: 0 }, world.after)

  function begin(part: PartId) {
    const now = world.now()
    world.write(StorageKeys.STORY_AVAILABLE_PART_TIMER, String(now))
    world.write(StorageKeys.STORY_AVAILABLE_PART_TIMER_ID, String(part))
    return now + PART_WAIT
  }

  /** Opens the part whose time has come; the next one begins to wait. */
  function followPart(opening: number | null): number | null {
    const part = waitingPart(world.game())
    if (!part) return null
    if (opening === null) return begin(part)
    if (opening > world.now()) return opening
    advance(world, part, 'open')
    if (part < LAST_PART) advance(world, (part + 1) as PartId, 'available')
    const next = waitingPart(world.game())
    return next ? begin(next) : null
  }

  /** The next chapter is still to be written: its time begins anew. */
  function followChapter(start: string | null): number {
    const end = Number(start) + CHAPTER_WAIT
    if (start && end > world.now()) return end
    world.write(StorageKeys.STORY_BLOCKED_CHAPTER_TIMER, String(world.now()))
    return world.now() + CHAPTER_WAIT
  }

  function look() {
    model.forgetPlans()
    const kept = Promise.all([
      readPartOpening(world),
      world.read(StorageKeys.STORY_BLOCKED_CHAPTER_TIMER),
      readSpins(world),
    ])
    model.when(kept, ([opening, chapterStart, spins]) => {
      const partAt = followPart(opening)
      const chapterAt = followChapter(chapterStart)
      model.change({ partAt, chapterAt, spins })
      // Timers cannot take the weeks of a chapter.
      model.after(Math.min((partAt ?? chapterAt) - world.now(), chapterAt - world.now(), PART_WAIT), look)
    })
  }

  return { get: model.get, watch: model.watch, look, stop: model.forgetPlans }
}
