import { countOf } from '../core/readers'
import type { ScreenWorld } from '../core/screenWorld'
import { StorageKeys } from '../core/storageKeys'
import { advance, isOfficeReady, OFFICE_LEVEL, type PartId, statusOf } from './parts'

/** What opens a waiting part at once. Street, wheels and card game tell when something of it has happened. */
export const tasks = {
  2: { dollars: 10_000 },
  3: { spins: 3 },
  4: { officeLevel: OFFICE_LEVEL },
  5: { partnerId: 5 },
} as const

export type TaskPart = keyof typeof tasks

type TasksWorld = Pick<ScreenWorld, 'game' | 'dispatch' | 'read' | 'write' | 'remove'>

/** Where these two tasks keep how far they are. Nothing there: the player does not know the task yet. */
const markers = {
  3: StorageKeys.WHEEL_ROTATES_FOR_STORY_LINE,
  5: StorageKeys.PLAY_GAME_FOR_STORY_LINE,
} as const

function open(world: TasksWorld, part: PartId) {
  if (statusOf(world.game(), part) !== 'available') return
  advance(world, part, 'open')
  world.remove(StorageKeys.STORY_AVAILABLE_PART_TIMER)
}

/** The player reads the task: from now on it counts. */
export async function noteTaskShown(world: TasksWorld, part: TaskPart) {
  if (part !== 3 && part !== 5) return
  if (!(await world.read(markers[part]))) world.write(markers[part], 'true')
}

/** Spins since the player knows the task. */
export const readSpins = async ({ read }: Pick<TasksWorld, 'read'>): Promise<number> =>
  countOf(await read(markers[3]))

/** Dollars have come in, or something on the street has been raised. */
export function checkStreetTasks(world: TasksWorld) {
  if (world.game().cinema.totalDollarsCount > tasks[2].dollars) open(world, 2)
  if (isOfficeReady(world.game())) open(world, 4)
}

/** One of the four wheels turns. */
export async function countSpin(world: TasksWorld) {
  if (!(await world.read(markers[3]))) return
  const spins = (await readSpins(world)) + 1
  if (spins > tasks[3].spins) return
  world.write(markers[3], String(spins))
  if (spins === tasks[3].spins) open(world, 3)
}

/** A card game begins. */
export async function noteCardGame(world: TasksWorld, partnerId: number) {
  if (partnerId !== tasks[5].partnerId || (await world.read(markers[5])) !== 'true') return
  world.write(markers[5], 'done')
  open(world, 5)
}
