import type { RemoteConfigValues } from '../../core/remoteConfigKeys'

/**
 * Where a run is played: on the board that stands in for a video, at the card table, or at the table as a shell game
 * whose cards are shown and shuffled first.
 */
export type RunForm = 'board' | 'table' | 'shells'

/** How a run has begun; the board's begin by themselves. */
export type RunStart = 'free' | 'coins' | 'ad' | ''

export const START_PRICE = 25

/** Partners whose every other win leaves the level as it is: their runs are longer. */
const patient = [1, 7, 8, 13, 14, 15]

/** The run's level after its win number `wins`. */
export const levelAfterWin = (form: RunForm, partnerId: number, level: number, wins: number) =>
  form !== 'board' && patient.includes(partnerId) && wins % 2 === 0 ? level : level + 1

/** The numbers of wins after which all four cards are busts. */
export function drawWalls(form: RunForm, config: RemoteConfigValues, random: () => number): number[] {
  if (form === 'shells') return []
  if (form === 'board' || !config.card_game_random_paywall) return [4, 6]
  const first = random() <= 0.5 ? 3 : 4
  const draw = random()
  return [first, draw <= 0.6 ? 6 : draw <= 0.85 ? 7 : 8]
}

/** Coins for going on after a bust. */
export const continuePrice = (form: RunForm, config: RemoteConfigValues, level: number) =>
  level * ((form !== 'board' && config.card_game_continue_coins_coeff) || 200)

/** With what the player can go on after a bust. */
export type WayOn = 'coins' | 'video' | 'coinsOrVideo' | 'videoOrStep'

/** `videoOrStep` offers the next level for coins, in place of another try at this one. */
export function waysOn(form: RunForm, config: RemoteConfigValues, startedBy: RunStart, wins: number): WayOn {
  if (form === 'board') return 'coins'
  if (config.new_card_game_continue_btn) return 'videoOrStep'
  const type = config.card_game_continue_type
  if (wins >= 6) return 'coins'
  if (type === 1 || (type === 2 && startedBy === 'ad')) return 'video'
  return type === 2 && startedBy === 'coins' ? 'coinsOrVideo' : 'coins'
}

/** How the player can leave the run by the button under the prizes. */
export function wayOut(form: RunForm, config: RemoteConfigValues, isBusted: boolean, prizes: number) {
  const isNew = form !== 'board' && config.new_card_game_continue_btn
  if (isBusted && !isNew) return 'loseAll'
  return prizes && !(isNew && form === 'shells') ? 'getRewardAndExit' : null
}
