import type { Pose } from '../../platform/moving.types'
import { afterSwap, type Shuffle } from './shuffle'
import { cardHeight, placeX, placeY } from './sizes'

const STEPS = 8
const eased = (t: number) => (t < 0.5 ? 2 * t * t : 1 - 2 * (1 - t) ** 2)

/**
 * How the card from `start` travels. Where two cards pass each other, the one that is drawn later comes towards the eye
 * and swings out to one side, the other ducks under it: so both can be followed.
 */
export function shufflePath(start: number, { swaps }: Shuffle): Pose[] {
  const poses: Pose[] = [{}]
  // The places at which all four have arrived.
  let places = [0, 1, 2, 3]
  for (const swap of swaps) {
    const [from, to] = [places[start], afterSwap(places[start], swap)]
    const isNear = start > places.indexOf(to)
    const [dx, dy] = [placeX(to) - placeX(from), placeY(to) - placeY(from)]
    const swing = (0.2 * cardHeight) / Math.hypot(dx, dy)
    for (let step = 1; step <= STEPS; step++) {
      const way = eased(step / STEPS)
      const height = Math.sin(way * Math.PI)
      poses.push({
        x: placeX(from) - placeX(start) + dx * way + dy * swing * height,
        y: placeY(from) - placeY(start) + dy * way - dx * swing * height,
        scale: 1 + (isNear ? 0.1 : -0.12) * height,
      })
    }
    places = places.map(place => afterSwap(place, swap))
  }
  return poses
}
