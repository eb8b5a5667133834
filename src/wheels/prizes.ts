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

/** `chance` is in percent of the wheel's spins. */
export type Sector = { prize: WheelPrize; chance: number }

const dollars = (count: number, chance: number) => ({ prize: { kind: 'dollars', count }, chance }) as const
const coins = (count: number, chance: number) => ({ prize: { kind: 'coins', count }, chance }) as const
const photos = (count: number, chance: number) =>
  ({ prize: { kind: 'photoAttempts', count }, chance }) as const
const income = (chance: number) => ({ prize: { kind: 'income' }, chance }) as const
const chest = (chest: 0 | 1 | 2, chance: number) => ({ prize: { kind: 'chest', chest }, chance }) as const
const piece = (chest: 1 | 2, chance: number) => ({ prize: { kind: 'chestPiece', chest }, chance }) as const
const vipBar = (chance: number) => ({ prize: { kind: 'vipBar' }, chance }) as const

/**
 * The twelve sectors of each wheel, counter-clockwise from the pointer of a wheel at rest; nobody wins null. The faces
 * are drawn from this table.
 */
export const wheelSectors: readonly (readonly (Sector | null)[])[] = [
  [
    null,
    photos(1, 17.5),
    dollars(5000, 17.5),
    null,
    income(2.5),
    chest(0, 5),
    vipBar(2.5),
    piece(1, 10),
    piece(2, 10),
    dollars(2000, 17.5),
    null,
    coins(25, 17.5),
  ],
  [
    null,
    coins(100, 9),
    coins(500, 1.5),
    coins(200, 9),
    null,
    coins(10, 15.8),
    coins(5, 15.8),
    coins(20, 15.8),
    coins(1000, 1.5),
    coins(50, 15.8),
    null,
    coins(1, 15.8),
  ],
  [
    null,
    photos(1, 49 / 6),
    photos(3, 15),
    photos(1, 49 / 6),
    photos(2, 10),
    photos(1, 49 / 6),
    photos(2, 10),
    photos(1, 49 / 6),
    photos(2, 10),
    photos(1, 49 / 6),
    photos(4, 6),
    photos(1, 49 / 6),
  ],
  [
    null,
    photos(2, 12.5),
    chest(2, 12.5),
    null,
    dollars(20_000, 12.5),
    chest(0, 12.5),
    vipBar(12.5),
    null,
    dollars(50_000, 12.5),
    null,
    chest(1, 12.5),
    coins(250, 12.5),
  ],
]
