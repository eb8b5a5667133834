import type { CinemaState } from '../../core/cinema/cinemaState'
import { SAFE_LEVELS, safeCapacity } from '../../core/cinema/safe/safeCapacity'
import type { RemoteConfigValues } from '../../core/remoteConfigKeys'

/** How the street's safe works: 1 asks for full security before the next kind, 2 does not, all else is the older safe. */
export type SafeLogic = RemoteConfigValues['safe_logic']

export const hasSafeLevels = (logic: SafeLogic) => logic === 1 || logic === 2

type Safe = Pick<
  CinemaState,
  'safeType' | 'safeLvl' | 'safeSecurity' | 'safeMaxSecurity' | 'maxDollarsCount' | 'totalDollarsCount'
>

/** What the safe becomes, and the dollars for it. */
export type SafeStep = { type: number; level: number; capacity: number; price: number }

const BEST_TYPE = 3

/** One capacity level more, or the next kind of safe after the last level. Null: there is nothing to raise. */
export function nextStep(safe: Safe, logic: SafeLogic): SafeStep | null {
  const { safeType: type, safeLvl, maxDollarsCount } = safe
  if (safeLvl < SAFE_LEVELS) {
    let level = safeLvl + 1
    // An older safe may hold more than its level tells; nobody pays for a smaller one.
    while (level < SAFE_LEVELS && safeCapacity(type, level) <= maxDollarsCount) level++
    const capacity = safeCapacity(type, level)
    return { type, level, capacity: Math.max(capacity, maxDollarsCount), price: capacity / 4 }
  }
  if (type >= BEST_TYPE || (logic === 1 && canRaiseSecurity(safe))) return null
  const capacity = Math.max(safeCapacity(type + 1, 1), maxDollarsCount)
  return { type: type + 1, level: 1, capacity, price: safeCapacity(type, SAFE_LEVELS) }
}

/** As many levels of this kind as the dollars pay for, and one at least. */
export function furthestStep(safe: Safe, logic: SafeLogic): SafeStep | null {
  let step = nextStep(safe, logic)
  while (step && step.type === safe.safeType && step.level < SAFE_LEVELS) {
    const next = nextStep({ ...safe, safeLvl: step.level, maxDollarsCount: step.capacity }, logic)
    if (!next || step.price + next.price > safe.totalDollarsCount) break
    step = { ...next, price: step.price + next.price }
  }
  return step
}

export const canRaiseSecurity = ({ safeSecurity, safeMaxSecurity }: Safe) => safeSecurity < safeMaxSecurity

export const isFull = ({ totalDollarsCount, maxDollarsCount }: Safe) => totalDollarsCount >= maxDollarsCount

/** What a finger shows the player: a full safe wants more room, where that can be had, and else security. */
export function safeHint(safe: Safe, logic: SafeLogic, isSecurityNew: boolean) {
  const canRaiseCapacity = !!nextStep(safe, logic)
  if (isFull(safe) && canRaiseCapacity) return 'capacity'
  const isSecurityDue = isFull(safe) || isSecurityNew || (!canRaiseCapacity && safe.safeType < BEST_TYPE)
  return isSecurityDue && canRaiseSecurity(safe) ? 'security' : null
}

/** The percent that run by while the safe is raised: how much of what its kind can be it was, and is now. */
export function progressRun(before: Safe, after: Safe, logic: SafeLogic) {
  const share = ({ safeLvl, safeSecurity, safeMaxSecurity }: Safe, add: number) =>
    logic === 1
      ? (safeLvl + safeSecurity + add) / (SAFE_LEVELS + safeMaxSecurity)
      : (safeLvl + add) / SAFE_LEVELS
  return { from: Math.floor(100 * share(before, -1)), to: Math.floor(100 * share(after, 0)) }
}
