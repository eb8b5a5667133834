import type { ImageKey } from '../../resources/imageKeys'
import { randomNames } from './randomNames'

export type Leader = { name: string; avatar: ImageKey; experience: number }

const AVATARS = 20
/** Only the first names of the table sit at the board, so that players come to know their rivals. */
const RIVAL_NAMES = 10

/** How much of the level's time each rival has used up, in percent, from the best to the last. */
const SLOWNESS = [45, 51, 51, 56, 60, 65, 66, 72, 80, 90]

/**
 * What a rival has earned. The calculation keeps to this order of steps: the rounding of each decides whether some
 * results come out one lower.
 */
function rivalExperience(place: number, levelNumber: number, levelSeconds: number) {
  const ease = levelNumber === 1 ? 2.5 : levelNumber === 2 ? 2 : 1.5
  const share = (SLOWNESS[place] + (levelNumber % 5)) / 100
  const half = levelSeconds / 2
  const lead = (half - levelSeconds * share) / half
  return Math.floor(ease * (1 + lead) * (place < 2 ? 1075 : 925))
}

/** Different whole numbers from 0 up to `end`, in random order. */
function draw(count: number, end: number, random: () => number) {
  const drawn = new Set<number>()
  while (drawn.size < count) drawn.add(Math.floor(random() * end))
  return [...drawn]
}

/** Ten invented players for the table of a level, the best first. They do not depend on how the player has played. */
export function inventRivals(levelNumber: number, levelSeconds: number, random = Math.random): Leader[] {
  const names = draw(SLOWNESS.length, RIVAL_NAMES, random)
  const avatars = draw(SLOWNESS.length, AVATARS, random)
  return SLOWNESS.map((_, place) => ({
    name: randomNames[names[place]],
    avatar: `leaderAvatar${avatars[place] + 1}` as ImageKey,
    experience: rivalExperience(place, levelNumber, levelSeconds),
  }))
}

/** The player's rank, from 1. A rival with as many points stands above him. */
export const rankAmong = (rivals: readonly Leader[], experience: number) =>
  1 + rivals.filter(rival => rival.experience >= experience).length
