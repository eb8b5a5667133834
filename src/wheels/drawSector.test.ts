import { drawSector } from './drawSector'
import { type WheelIndex, wheelSectors } from './prizes'

const usual = { hasCardGame: true, buildingLevel: 3 }

test.each([
  ['main', 0, usual, { dollars: 35, photoAttempts: 17.5, chestPiece: 20, vipBar: 2.5 }],
  ['main, low building', 0, { ...usual, buildingLevel: 2 }, { dollars: 37.5, vipBar: 0 }],
  ['main, no card game', 0, { ...usual, hasCardGame: false }, { dollars: 42.4, photoAttempts: 0 }],
  ['coins', 1, usual, { coins: 100 }],
  ['girls', 2, usual, { photoAttempts: 100 }],
  ['VIP', 3, usual, { chest: 37.5, dollars: 25, vipBar: 12.5 }],
  ['VIP, low building', 3, { ...usual, buildingLevel: 1 }, { dollars: 37.5, vipBar: 0 }],
] as const)(
  '%s wheel: every spin wins, each prize as often as it should',
  (_, wheel, circumstances, shares) => {
    const won: Record<string, number> = {}
    for (let draw = 0; draw < 10_000; draw++) {
      const sector = drawSector(wheel as WheelIndex, { ...circumstances, random: () => draw / 10_000 })
      const { kind } = wheelSectors[wheel][sector]!.prize
      won[kind] = (won[kind] ?? 0) + 0.01
    }
    for (const [kind, share] of Object.entries(shares)) expect(won[kind] ?? 0).toBeCloseTo(share, 1)
  },
)

test.each([
  ['the gift of the configuration', 0, 4, true, 0, { kind: 'chest', chest: 0 }],
  ['what chance wants, but no photographs', 0, undefined, true, 0, { kind: 'dollars', count: 5000 }],
  ['what chance wants without the card game', 0, 1, false, 0.999, { kind: 'coins', count: 25 }],
  ['100 coins', 1, 1, true, 0.4, { kind: 'coins', count: 100 }],
  ['200 coins', 1, 1, true, 0.9, { kind: 'coins', count: 200 }],
] as const)('a first spin wins %s', (_, wheel, firstGift, hasCardGame, chance, prize) => {
  const draw = { isFirst: true, firstGift, hasCardGame, buildingLevel: 3, random: () => chance }
  expect(wheelSectors[wheel][drawSector(wheel, draw)]?.prize).toEqual(prize)
})
