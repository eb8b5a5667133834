// Earned stars, the lamps beside a prize, and fireworks.
import { animationPicture as part } from '../kit/animationPicture.ts'
import { star, twinkle } from '../kit/icons.ts'
import {
  at,
  box,
  corners,
  disc,
  down,
  edge,
  fill,
  glint,
  solid,
  spot,
  starPoints,
  stroke,
} from '../kit/paint.ts'
import { neon, night, tone, warm } from '../kit/palette.ts'
import type { Family } from '../workshop/family.ts'

const inFrame = (draw: string) => at(10, 8, draw, 1.5)

function grayStar(): string {
  const outline = corners(starPoints(50, 53, 48, 0.56), 9)
  const bevel = corners(starPoints(50, 53, 33, 0.56), 7)
  const { steel } = tone
  return (
    solid(outline, { ...steel, light: '#b9c8e6', base: '#8496bd', shade: '#566a94' }, 100) +
    fill(bevel, down('#cdd9f0', '#9fb0d4')) +
    edge(bevel, 0, -2.2, '#dfe8fa', 0.7) +
    glint(38.5, 33, 5, 2.4, -62, 0.7)
  )
}

/** Light that bursts from behind a star: long and short wedges, soft at their ends. */
function burst(): string {
  const ray = (i: number) => {
    const reach = i % 2 ? 78 : 112
    return at(120, 120, fill(`M-9 -20L0 ${-reach}L9 -20Z`, down('#ffe69100', '#ffe691')), 1, i * 30)
  }
  return spot(120, 120, 112, 112, warm.glow, 0.8) + Array.from({ length: 12 }, (_, i) => ray(i)).join('')
}

// ---- lamps beside a prize: arrowheads that climb a rail, lit one third at a time ----
const lampColours = [neon.gold, neon.blue, neon.green]
const head = (y: number) => `M10 ${y + 10}L20 ${y - 4}L30 ${y + 10}`
const heads = Array.from({ length: 18 }, (_, i) => 32 + i * 37)
function rail(): string {
  const body = box(4, 6, 32, 688, 16)
  return (
    solid(body, tone.navy, 60, 0.04) +
    fill(box(9, 11, 22, 678, 11), night.ink) +
    heads.map(y => stroke(head(y), '#33478c', 6)).join('')
  )
}
const lit = (third: number) =>
  heads
    .filter((_, i) => i % 3 === third)
    .map(y => {
      const { core, tube, halo } = lampColours[third]
      return spot(20, y + 3, 19, 24, halo, 0.9) + stroke(head(y), tube, 7) + stroke(head(y), core, 3)
    })
    .join('')

// ---- fireworks ----
/** Drops that fly out in rings, larger towards the outside. */
function bloom(size: number, { core, tube, halo }: (typeof neon)[keyof typeof neon], count: number): string {
  const half = size / 2
  const drop = (reach: number, length: number, width: number) =>
    stroke(`M0 ${-reach}L0 ${length - reach}`, halo, width * 2, 'opacity="0.35"') +
    stroke(`M0 ${-reach}L0 ${length - reach}`, tube, width) +
    stroke(`M0 ${-reach}L0 ${-reach + width * 0.2}`, core, width * 0.7)
  const ring = (amount: number, reach: number, length: number, width: number, turn: number) =>
    Array.from({ length: amount }, (_, i) =>
      at(half, half, drop(half * reach, half * length, size * width), 1, turn + (i * 360) / amount),
    ).join('')
  return (
    spot(half, half, half * 0.95, half * 0.95, halo, 0.45) +
    ring(count, 0.88, 0.3, 0.032, 0) +
    ring(count, 0.56, 0.2, 0.024, 180 / count) +
    ring(count / 2, 0.3, 0.1, 0.018, 0)
  )
}
const sparks = () =>
  Array.from({ length: 14 }, (_, i) => {
    const angle = i * 2.4 // spreads the sparks without a pattern
    const reach = 60 + ((i * 53) % 110)
    return twinkle(190 + reach * Math.cos(angle), 190 + reach * Math.sin(angle), 9 + (i % 3) * 4)
  }).join('')
const trail = () =>
  fill('M20 10Q30 20 24 60L20 196L16 60Q10 20 20 10Z', down(warm.core, warm.glow, '#ff7d0000')) +
  fill(disc(20, 20, 8), warm.core)

export default {
  animations: Object.fromEntries([
    part('star_gold', () => inFrame(star())),
    part('star_gray', () => inFrame(grayStar())),
    part('star_socket', () => inFrame(star(false))),
    part('star_burst', burst),
    part('sparkle', () => twinkle(30, 30, 21)),
    part('lamps_off', rail),
    part('lamps_first', () => lit(0)),
    part('lamps_second', () => lit(1)),
    part('lamps_third', () => lit(2)),
    part('firework_gold', () => bloom(380, neon.gold, 16)),
    part('firework_blue', () => bloom(300, neon.blue, 12)),
    part('firework_red', () => bloom(300, neon.red, 12)),
    part('firework_sparks', sparks),
    part('firework_trail', trail),
  ]),
} satisfies Family
