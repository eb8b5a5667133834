export type ChestPrizeResult =
  | { type: 'coins'; count: number }
  /** `number` dollars; `count` is the same as a text, such as "$ 10000". */
  | { type: 'dollars'; count: string; number: number }
  | { type: 'fortune' | 'chest1' | 'chest2' | 'booster' }
  /** `number` is the fragment, 0 to 5. */
  | { type: 'cinemaFragment'; number: number }

/** Upper ends of the fragments' shares, in percent. */
const FRAGMENT_ENDS = [16.666, 33.333, 50, 66.666, 83.333]

/**
 * Draws what a chest of the shop holds: 0 epic, 1 legendary, 2 premium upgrade. `cinemaLevel` is the building level of
 * the films cinema: below 3, a fragment for level 3 gives way to one for level 2.
 */
export function drawChestPrize(
  chestType: number,
  cinemaLevel?: number,
  random: () => number = Math.random,
): ChestPrizeResult | { type?: undefined } {
  const percent = 100 * random()
  const share = random()

  switch (chestType) {
    case 0:
      if (percent <= 25) return { type: 'coins', count: 10 * (1 + Math.floor(7 * share)) }
      if (percent <= 50) return dollars(100 * (100 + Math.floor(100 * share)))
      if (percent <= 75) return { type: 'fortune' }
      return { type: 'chest1' }
    case 1:
      if (percent <= 20) return { type: 'coins', count: 10 * (7 + Math.floor(8 * share)) }
      if (percent <= 40) return dollars(100 * (200 + Math.floor(300 * share)))
      if (percent <= 60) return { type: 'fortune' }
      if (percent <= 80) return { type: 'booster' }
      return { type: 'chest2' }
    case 2: {
      const fragment = FRAGMENT_ENDS.filter(end => percent > end).length
      // Fragments 0 to 2 dress building level 3, the others level 2.
      const tooHigh = cinemaLevel !== undefined && cinemaLevel < 3 && fragment < 3
      return { type: 'cinemaFragment', number: tooHigh ? fragment + 3 : fragment }
    }
    default:
      return {}
  }
}

const dollars = (number: number) => ({ type: 'dollars' as const, count: `$ ${number}`, number })
