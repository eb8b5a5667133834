import { countOf } from '../../core/readers'
import { StorageKeys } from '../../core/storageKeys'
import type { ChestProgress, FilledChest } from './levelState'
import type { LevelWorld } from './levelWorld'

const FIRST_GOAL = 10
const GOAL_STEP = 10

type Memory = Pick<LevelWorld, 'read' | 'write'>

export async function readChest({ read }: Pick<Memory, 'read'>): Promise<ChestProgress> {
  const goal = countOf(await read(StorageKeys.LEVEL_CHEST_STARS_COUNT)) || FIRST_GOAL
  const stars = countOf(await read(StorageKeys.LEVEL_CHEST_CURRENT_STARS_COUNT))
  return { goal, stars: Math.min(stars, goal) }
}

export function writeChest({ write }: Pick<Memory, 'write'>, { goal, stars }: ChestProgress) {
  write(StorageKeys.LEVEL_CHEST_STARS_COUNT, String(goal))
  write(StorageKeys.LEVEL_CHEST_CURRENT_STARS_COUNT, String(stars))
}

export const isFull = ({ goal, stars }: ChestProgress) => stars >= goal

/** What does not fit into the chest is lost. */
export const fillChest = ({ goal, stars }: ChestProgress, won: number): FilledChest => ({
  goal,
  stars: Math.min(stars + won, goal),
  starsBefore: stars,
})

/** The next chest takes more stars. */
export const emptyChest = ({ goal }: ChestProgress): ChestProgress => ({ goal: goal + GOAL_STEP, stars: 0 })

/** Every further chest holds 5 coins more. */
export const chestCoins = ({ goal }: ChestProgress, firstChest: unknown) =>
  (Math.floor(Number(firstChest)) || 5) + 5 * (goal / GOAL_STEP - 1)
