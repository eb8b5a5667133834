/** 0 main wheel, 1 coins wheel, 2 girls wheel, 3 VIP wheel. */
export type WheelIndex = 0 | 1 | 2 | 3

export type WheelPrize =
  | { kind: 'dollars' | 'coins' | 'photoAttempts'; count: number }
  /** Ten minutes of higher income. */
  | { kind: 'income' }
  /** A shop chest, or a piece of one: 0 epic, 1 legendary, 2 premium upgrade. */
  | { kind: 'chest' | 'chestPiece'; chest: 0 | 1 | 2 }
  /** A look of the popcorn bar that is not for sale. */
  | { kind: 'vipBar' }

const dollars = (count: number) => ({ kind: 'dollars', count }) as const
const coins = (count: number) => ({ kind: 'coins', count }) as const
const photos = (count: number) => ({ kind: 'photoAttempts', count }) as const
const chest = (chest: 0 | 1 | 2) => ({ kind: 'chest', chest }) as const
const piece = (chest: 1 | 2) => ({ kind: 'chestPiece', chest }) as const
const vipBar = { kind: 'vipBar' } as const
const income = { kind: 'income' } as const

/**
 * What the twelve sectors of each wheel hold, counter-clockwise from the pointer of a wheel at rest; nobody wins null.
 * The faces are drawn from this table.
 */
export const wheelPrizes: readonly (readonly (WheelPrize | null)[])[] = [
  [
    null,
    photos(1),
    dollars(5000),
    null,
    income,
    chest(0),
    vipBar,
    piece(1),
    piece(2),
    dollars(2000),
    null,
    coins(25),
  ],
  [0, 100, 500, 200, 0, 10, 5, 20, 1000, 50, 0, 1].map(count => (count ? coins(count) : null)),
  [0, 1, 3, 1, 2, 1, 2, 1, 2, 1, 4, 1].map(count => (count ? photos(count) : null)),
  [
    null,
    photos(2),
    chest(2),
    null,
    dollars(20_000),
    chest(0),
    vipBar,
    null,
    dollars(50_000),
    null,
    chest(1),
    coins(250),
  ],
]
