// What the player wins: money, coins, a faster income, a turn of the wheel, and the light behind it all.
import { banknote, coin, icon, notes, plain, star, sunburst, twinkle } from '../kit/icons.ts'
import {
  at,
  compose,
  corners,
  disc,
  down,
  edge,
  fill,
  glint,
  inside,
  type Picture,
  radial,
  solid,
  spot,
  stroke,
} from '../kit/paint.ts'
import { tone, warm } from '../kit/palette.ts'
import { wheelFace } from '../kit/wheel.ts'
import type { Family } from '../workshop/family.ts'

const { blue, red, gold, purple } = tone
const place = (draw: string, x: number, y: number, height: number) => ({
  picture: icon(draw, 100),
  x,
  y,
  height,
})

/** Coins lying on one another. */
const pile = (count: number) =>
  Array.from({ length: count }, (_, i) => {
    const y = 62 - i * 13
    const x = 50 + [0, 2.5, -2, 1.5][i % 4]
    const top = `M${x - 42} ${y}C${x - 42} ${y - 24} ${x + 42} ${y - 24} ${x + 42} ${y}C${x + 42} ${y + 24} ${x - 42} ${y + 24} ${x - 42} ${y}Z`
    const side = `M${x - 42} ${y}V${y + 11}C${x - 42} ${y + 35} ${x + 42} ${y + 35} ${x + 42} ${y + 11}V${y}Z`
    return (
      fill(side, gold.deep, `stroke="${gold.deep}" stroke-width="5" stroke-linejoin="round"`) +
      fill(side, down(gold.base, gold.shade)) +
      fill(top, gold.deep, `stroke="${gold.deep}" stroke-width="2"`) +
      fill(top, down(gold.light, gold.base)) +
      edge(top, 0, 2, gold.shine) +
      (i === count - 1 ? at(x - 25, y - 15.5, `<g transform="scale(1 0.62)">${star()}</g>`, 0.5) : '')
    )
  }).join('')

/** A bolt of lightning on a medal: the cinemas earn faster. */
export function booster(): string {
  const bolt = corners(
    [
      [55, 10],
      [24, 53],
      [44, 53],
      [37, 91],
      [76, 41],
      [55, 41],
      [67, 10],
    ],
    5,
  )
  const face = disc(50, 50, 36)
  return (
    solid(disc(50, 50, 46), purple, 92, 0.035) +
    fill(face, purple.deep, `stroke="${purple.deep}" stroke-width="3"`) +
    fill(face, radial('#e9b8ff', `${purple.light}@0.4`, purple.shade)) +
    edge(face, 0, 3, purple.deep, 0.5, 1) +
    spot(50, 50, 44, 44, warm.glow, 0.7) +
    solid(bolt, gold, 94, 0.045) +
    edge(bolt, 2, 3, '#ffffff', 0.8) +
    glint(24, 19, 7, 2.8, -42) +
    twinkle(88, 16, 7)
  )
}

function turnOfTheWheel(): string {
  const face = wheelFace(
    [red, gold, blue, purple, red, gold, blue, purple].map(colour => ({ colour })),
    88,
  )
  const pointer = corners(
    [
      [37, 4],
      [63, 4],
      [50, 27],
    ],
    6,
  )
  return at(6, 11, face.body) + solid(pointer, gold, 28, 0.12) + glint(44, 5, 3, 1.8, -20)
}

/** A ring of light with a dark heart, where the progress of the building work is written. */
function radiance(): Picture {
  const r = 110
  return plain(
    2 * r,
    2 * r,
    sunburst(2 * r).body +
      fill(disc(r, r, r * 0.52), gold.deep) +
      fill(disc(r, r, r * 0.5), down(gold.light, gold.base, gold.shade)) +
      fill(
        disc(r, r, r * 0.42),
        radial('#2f4788', '#203868@0.6', '#0f1c39'),
        `stroke="${gold.deep}" stroke-width="3"`,
      ) +
      inside(disc(r, r, r * 0.42), stroke(disc(r, r + 3, r * 0.42), '#060c24', 6, 'opacity="0.5"')),
  )
}

export default {
  images: {
    dollar: () => compose(plain(44, 27), place(banknote(), 22, 13.4, 43)),
    someDollars: () => compose(plain(80, 65), place(notes(3), 40, 34, 76)),
    threeDollars: () =>
      compose(
        plain(80, 71),
        place(notes(1), 26, 43, 50),
        place(notes(1), 55, 47, 48),
        place(notes(2), 41, 27, 54),
      ),
    threeCoins: () =>
      compose(plain(80, 71), place(coin(), 25, 45, 48), place(coin(), 56, 46, 46), place(coin(), 41, 24, 46)),
    prizeCoins: () => icon(pile(4), 33),
    boostPrize: () => icon(booster(), 86),
    wheelPrizex1: () => icon(turnOfTheWheel(), 86),
    bigChestShape: () => sunburst(376, 14),
    upgradingRadiance: radiance,
  },
} satisfies Family
