import { partnerById } from '../../core/cinema/partners/partnerById'
import type { RootState } from '../../core/store'

/** The two screens on which a partner is chosen. Each has rules of its own. */
export type ChoiceScreen = 'carousel' | 'slider'

/** Coins for a run at once, and for a partner who is still hidden. */
export const START_NOW_PRICE = 150
export const UNLOCK_PRICE = 3500

const rules = {
  /** So many partners can be played from the first day on; each one behind them needs ten percent more. */
  carousel: { free: 2, percentAt: (position: number) => 10 * position },
  slider: { free: 4, percentAt: (position: number) => 10 * position - 30 },
}

/** What opens a partner: a films cinema that is built up so far, or dollars. */
export type AccessPrice = { in: 'percent' | 'dollars'; count: number }

type Game = Pick<RootState, 'app' | 'cinema'>

const accessType = ({ app }: Game) => app.remoteConfig.card_game_check_available_type || 1

/** `position` counts from 0 in the order in which the partners stand. */
export function accessPrice(screen: ChoiceScreen, game: Game, position: number): AccessPrice {
  const type = accessType(game)
  const isForDollars = type === 3 || (type === 2 && position % 2 === 1)
  if (isForDollars) return { in: 'dollars', count: 25_000 * position }
  return { in: 'percent', count: position && rules[screen].percentAt(position) }
}

/** Can be played without having been opened. */
export function isOpenToAll(screen: ChoiceScreen, game: Game, position: number): boolean {
  if (![1, 2, 3].includes(accessType(game))) return false
  if (position < rules[screen].free) return true
  const price = accessPrice(screen, game, position)
  const [{ level, maxLevel }] = game.cinema.list
  return price.in === 'percent' && (level / maxLevel) * 100 >= price.count
}

/** What the player can do with a partner. */
export type Access = 'hidden' | 'playable' | 'closed'

/** For `useAppSelector`. */
export const accessTo =
  (screen: ChoiceScreen, partnerId: number) =>
  (game: Game): Access => {
    const partner = partnerById(partnerId)(game)
    if (!partner || partner.locked) return 'hidden'
    // Whoever has won a level with a partner keeps her, though the configuration may ask for more by now.
    const isKept = partner.available || partner.currentLevel > 1
    return isKept || isOpenToAll(screen, game, positionOf(game, partnerId)) ? 'playable' : 'closed'
  }

export const positionOf = ({ cinema }: Pick<RootState, 'cinema'>, partnerId: number) =>
  cinema.cardGamePersons.findIndex(({ id }) => id === partnerId)
