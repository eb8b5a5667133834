import { members, text } from '../../readers'

export type BoostersRecord = {
  /** Part of the stored record; nothing sets or reads it. `economy/boosters.ts` counts the runs. */
  booster: boolean
  /** When the ten minutes of higher income began, as ISO 8601 text. */
  boosterTimer: string | null
}

export const initialBoosters: BoostersRecord = { booster: false, boosterTimer: null }

/** How long a timed bonus raises the income, in milliseconds. */
export const BONUS_TIME = 600_000

const storedBoosters = members<{ boosterTimer: string }>({ boosterTimer: text })

/** A run has ended with the game; a timed bonus goes on. */
export function restoreBoosters(stored: unknown, now: number): BoostersRecord {
  const { boosterTimer = '' } = storedBoosters(stored)
  return now - Date.parse(boosterTimer) < BONUS_TIME ? { ...initialBoosters, boosterTimer } : initialBoosters
}
