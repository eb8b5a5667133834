import { type WheelIndex, wheelSectors } from './prizes'

type Draw = {
  /** The first spin of the main wheel with the card game, or of the coins wheel at all. */
  isFirst?: boolean
  /** What the first spin of the main wheel wins, 1 to 9; others leave it to chance. */
  firstGift?: unknown
  /** Without the card game nobody wins photographs. */
  hasCardGame: boolean
  /** Of the films cinema. */
  buildingLevel: number
  /** From 0 up to 1. */
  random: () => number
}

const FIRST_GIFTS = [1, 11, 2, 5, 6, 9, 4, 7, 8]
const FIRST_COINS = [1, 3]
/** The popcorn bar belongs to this level of the building. */
const BAR_LEVEL = 3

/** Decides before the wheel turns in which sector, 0 to 11, it will stop. */
export function drawSector(wheel: WheelIndex, draw: Draw): number {
  const sector = pick(wheel, draw)
  const sectors = wheelSectors[wheel]
  // Who has no bar yet gets the wheel's first dollars.
  return sectors[sector]?.prize.kind === 'vipBar' && draw.buildingLevel < BAR_LEVEL
    ? sectors.findIndex(other => other?.prize.kind === 'dollars')
    : sector
}

function pick(wheel: WheelIndex, { isFirst, firstGift, hasCardGame, random }: Draw) {
  if (isFirst && wheel === 1) return FIRST_COINS[Math.floor(FIRST_COINS.length * random())]
  // Where chance decides the first spin, it leaves out the photographs too.
  const withPhotos = wheel === 2 || (hasCardGame && !isFirst)
  const gift = isFirst && hasCardGame && typeof firstGift === 'number' && FIRST_GIFTS[firstGift - 1]
  if (gift) return gift

  const chances = wheelSectors[wheel].map(sector =>
    sector && (withPhotos || sector.prize.kind !== 'photoAttempts') ? sector.chance : 0,
  )
  let rest = random() * chances.reduce((sum, chance) => sum + chance)
  const sector = chances.findIndex(chance => {
    rest -= chance
    return rest < 0
  })
  // Rounding may leave a crumb.
  return sector < 0 ? chances.findLastIndex(chance => chance > 0) : sector
}
