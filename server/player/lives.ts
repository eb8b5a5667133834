import { MAX_LIVES } from '../../src/core/agreedRules.ts'
import type { LifeRecord } from '../../src/core/protocol.ts'

/** `lifes_since`: when the wait for the next life began; null while the lives are full. */
export type Lives = { lifes: number; lifes_since: number | null }

/** Adds the lives that have come back by `now`; `period` is the wait for one, in milliseconds. */
export function renewLives({ lifes, lifes_since }: Lives, now: number, period: number): Lives {
  if (lifes_since === null) return { lifes, lifes_since }
  const returned = Math.max(0, Math.floor((now - lifes_since) / period))
  return withLives(lifes + returned, lifes_since + returned * period)
}

export function takeLife({ lifes, lifes_since }: Lives, now: number): Lives {
  return withLives(Math.max(0, lifes - 1), lifes_since ?? now)
}

/** Keeps the running wait, which ends once the lives are full. */
export function withLives(lifes: number, waitingSince: number | null): Lives {
  return lifes < MAX_LIVES ? { lifes, lifes_since: waitingSince } : { lifes: MAX_LIVES, lifes_since: null }
}

export function lifeRecord({ lifes, lifes_since }: Lives, now: number, period: number): LifeRecord {
  // A clock that was set back must not show more than one whole wait.
  const wait = lifes_since === null ? 0 : Math.min(period, lifes_since + period - now)
  return { count: lifes, max_count: MAX_LIVES, seconds_to_renew: Math.ceil(wait / 1000) }
}
