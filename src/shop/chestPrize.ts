import type { ChestPrizeResult } from '../core/cinema/chests/drawChestPrize'
import type { Prize } from '../rewards/givePrize'

/** What the player gets for what a chest holds. */
export function chestPrize(drawn: ChestPrizeResult): Prize {
  switch (drawn.type) {
    case 'coins':
      return { kind: 'coins', count: drawn.count }
    case 'dollars':
      return { kind: 'dollars', count: drawn.number }
    case 'fortune':
      return { kind: 'spins', wheel: 0, count: 1 }
    case 'chest1':
      return { kind: 'chestPiece', chest: 1 }
    case 'chest2':
      return { kind: 'chestPiece', chest: 2 }
    case 'booster':
      return { kind: 'income' }
    case 'cinemaFragment':
      // Three looks for the third building level, three for the second: 4 to 6, above those that can be chosen.
      return { kind: 'fragment', level: drawn.number > 2 ? 2 : 3, style: (drawn.number % 3) + 4 }
  }
}
