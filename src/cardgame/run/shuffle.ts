/** Two cards change places with their neighbours beside, above, or at the opposite corner. */
export type Swap = 'across' | 'down' | 'diagonal'

const swaps: readonly Swap[] = ['across', 'down', 'diagonal']

/** Places count from the top left: 0 1 above 2 3. */
const others: Record<Swap, readonly number[]> = {
  across: [1, 0, 3, 2],
  down: [2, 3, 0, 1],
  diagonal: [3, 2, 1, 0],
}

/** Where a card that lies at `place` lies after the swap. */
export const afterSwap = (place: number, swap: Swap) => others[swap][place]

export type Shuffle = {
  swaps: readonly Swap[]
  /** Milliseconds of each swap. */
  pace: number
}

/** Grows longer and faster with the level of the run. No swap follows itself: it would undo the one before. */
export function drawShuffle(level: number, random: () => number): Shuffle {
  const count = level === 1 ? 5 : level === 2 ? 10 : level + 8
  const drawn: Swap[] = []
  while (drawn.length < count) {
    const choice = swaps.filter(swap => swap !== drawn.at(-1))
    drawn.push(choice[Math.floor(random() * choice.length)])
  }
  return { swaps: drawn, pace: 600 - 60 * (level - 1) }
}

/** Where the card from `place` lies in the end. */
export const afterShuffle = (place: number, { swaps }: Shuffle) => swaps.reduce(afterSwap, place)
