import type { ImageKey } from '../../resources/imageKeys'
import type { Prize } from '../../rewards/givePrize'

type CardPrize = Prize & { kind: 'coins' | 'dollars' | 'chestPiece' }
type PrizeCard = { title: string; image: ImageKey; prize: CardPrize }

const coins = (count: number): PrizeCard => ({
  title: `${count}`,
  image: 'rewardCoins',
  prize: { kind: 'coins', count },
})
const dollars = (count: number): PrizeCard => ({
  title: `$ ${count}`,
  image: 'rewardDollars',
  prize: { kind: 'dollars', count },
})
const LEGENDARY = 1

/** The cards that win something. */
export const prizeCards = {
  coins10: coins(10),
  coins20: coins(20),
  coins30: coins(30),
  dollars200: dollars(200),
  dollars500: dollars(500),
  dollars1000: dollars(1000),
  dollars2000: dollars(2000),
  chestPart1: { title: '', image: 'chestReward', prize: { kind: 'chestPiece', chest: LEGENDARY } },
} satisfies Record<string, PrizeCard>

export type PrizeValue = keyof typeof prizeCards

/** What they are worth together in dollars. */
export const dollarsOf = (values: readonly PrizeValue[]) =>
  values
    .map(value => prizeCards[value].prize)
    .reduce((sum, prize) => (prize.kind === 'dollars' ? sum + prize.count : sum), 0)

/** What the face of a card shows. */
export type CardValue = PrizeValue | 'busted'

const decks: CardValue[][] = [
  ['coins10', 'dollars200', 'dollars500', 'chestPart1'],
  ['coins10', 'busted', 'dollars500', 'chestPart1'],
  ['coins20', 'dollars1000', 'dollars200', 'busted'],
  ['coins20', 'busted', 'dollars2000', 'chestPart1'],
  ['coins30', 'dollars500', 'dollars2000', 'busted'],
  ['coins30', 'dollars2000', 'chestPart1', 'busted'],
  ['coins30', 'busted', 'dollars2000', 'dollars1000'],
]

/** The four cards of a run's deal, which counts from 1; the last deck stays. */
export const deckOf = (deal: number): readonly CardValue[] => decks[Math.min(deal, decks.length) - 1]

export const allBusted: readonly CardValue[] = ['busted', 'busted', 'busted', 'busted']

/** What the other cards show, as if there had been a way. */
export const consolation: readonly CardValue[] = ['coins10', 'dollars200', 'chestPart1']

/** `random` lies in [0, 1). */
export function shuffled<Item>(items: readonly Item[], random: () => number): Item[] {
  const mixed = [...items]
  for (let last = mixed.length - 1; last > 0; last--) {
    const place = Math.floor(random() * (last + 1))
    ;[mixed[last], mixed[place]] = [mixed[place], mixed[last]]
  }
  return mixed
}

/** The shell game hides one prize among three busts. */
export function drawShellDeck(random: () => number): CardValue[] {
  const values = Object.keys(prizeCards) as PrizeValue[]
  return [values[Math.floor(random() * values.length)], 'busted', 'busted', 'busted']
}
