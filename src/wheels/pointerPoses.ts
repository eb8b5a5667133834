import type { Pose } from '../platform/moving.types'
import { TURN_TIME, ticksOf } from './turn'

/** Degrees. */
const ASIDE = -17
/** Milliseconds in which the pointer springs back. */
const SNAP = 55

/** The pointer in the course of a turn: each peg pushes it aside and lets it go. */
export function pointerPoses(degrees: number): Pose[] {
  const poses: Pose[] = [{}]
  const ticks = ticksOf(degrees)
  let free = 0
  ticks.forEach(({ touch, pass }, index) => {
    poses.push({ at: Math.max(free, touch) / TURN_TIME }, { at: pass / TURN_TIME, turn: ASIDE })
    free = Math.min(pass + SNAP, (ticks[index + 1]?.pass ?? TURN_TIME) - 5)
    poses.push({ at: free / TURN_TIME })
  })
  return [...poses, {}]
}
