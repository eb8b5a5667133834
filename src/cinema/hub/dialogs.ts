import type { OpenDialog } from '../../core/dialogs'

/** The dialogs that concern the player more than the street. */
export type PlayerDialog =
  /** Age and sex. `isOnWay`: the player has pressed Play, and the level comes after it. */
  | { name: 'questionnaire'; isOnWay?: boolean }
  /** Offers notifications; with them come news of payouts, or of bonus levels. */
  | { name: 'payoutNews' | 'bonusLevelNews'; canAsk: boolean }
  /** Coins for having shared the game. */
  | { name: 'shared'; coins: number }
  | { name: 'feedback' }
  | { name: 'rating' }

export type PlayerDialogs = {
  open: OpenDialog<PlayerDialog>
  close(name: PlayerDialog['name']): void
}
