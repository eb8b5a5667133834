export type BoostersState = {
  /** A run of fast visitors and flying dollars is on. */
  booster: boolean
  /** When the ten minutes of higher income began, as ISO 8601 text. */
  boosterTimer: string | null
}

export const initialBoosters: BoostersState = { booster: false, boosterTimer: null }
