// Earned stars, the lamps beside a prize, fireworks, and a thumb up.
import { animationPicture as picture } from '../kit/animationPicture.ts'
import { part, star, stuff, sunburst } from '../kit/icons.ts'
import {
  at,
  blur,
  box,
  corners,
  disc,
  down,
  edge,
  fill,
  glint,
  radial,
  solid,
  spot,
  starPoints,
  stroke,
} from '../kit/paint.ts'
import { neon, night, type Ramp, tone, warm } from '../kit/palette.ts'
import type { Family } from '../workshop/family.ts'

const { skin } = stuff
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
  return (
    spot(120, 120, 112, 112, warm.glow, 0.8) +
    Array.from({ length: 12 }, (_, i) => ray(i)).join('') +
    fill(disc(120, 120, 22), '#ffe691')
  )
}

// ---- lamps beside a prize ----
const lampsAt = Array.from({ length: 16 }, (_, i) => 35 + i * 42)
const lampOff: Ramp = { ...tone.navy, light: '#7d92c9', base: '#51679f', shade: '#354a80' }
function rail(): string {
  return (
    solid(box(4, 6, 32, 688, 16), tone.navy, 60, 0.04) +
    fill(box(9, 11, 22, 678, 11), night.ink) +
    lampsAt.map(y => solid(disc(20, y, 9.5), lampOff, 22, 0.09) + glint(17, y - 4, 3, 2, -30, 0.5)).join('')
  )
}
const lit = ({ core, tube, halo }: (typeof neon)['green']) =>
  lampsAt
    .map(
      y =>
        spot(20, y, 20, 26, halo, 0.95) +
        fill(disc(20, y, 11.5), halo) +
        fill(disc(20, y, 10), down(core, `${tube}@0.7`, tube)) +
        glint(17, y - 4.5, 3.4, 2.2, -30),
    )
    .join('')

// ---- fireworks ----
type Neon = (typeof neon)[keyof typeof neon]
const dot =
  (size: number, { core, tube, halo }: Neon) =>
  () =>
    spot(size / 2, size / 2, size / 2, size / 2, halo, 0.95) +
    fill(disc(size / 2, size / 2, size * 0.25), halo) +
    fill(disc(size / 2, size / 2, size * 0.21), down(core, `${tube}@0.75`, tube))
const ring =
  (size: number, { core, tube, halo }: Neon) =>
  () => {
    const d = disc(size / 2, size / 2, size * 0.27)
    return (
      spot(size / 2, size / 2, size / 2, size / 2, halo, 0.8) +
      stroke(d, halo, size * 0.17) +
      stroke(d, tube, size * 0.12) +
      stroke(d, core, size * 0.045)
    )
  }
const spark =
  (size: number, width = size) =>
  () => {
    const outline = corners(starPoints(width / 2, size / 2 + size * 0.02, size * 0.37), size * 0.06)
    return (
      spot(width / 2, size / 2, size / 2, size / 2, warm.halo, 0.9) +
      solid(outline, tone.gold, size * 0.72, 0.05) +
      glint(width / 2 - size * 0.08, size * 0.34, size * 0.05, size * 0.024, -62)
    )
  }
/** A ray of light that starts thin at its foot and ends in a round head. */
function stick(width: number, height: number, lean: number): () => string {
  const [x, top, foot] = [width / 2, height * 0.15, height * 0.93]
  const shape = (half: number) =>
    `M${x - half} ${top + half}Q${x - half} ${top} ${x} ${top}Q${x + half} ${top} ${x + half} ${top + half}L${x + 2} ${foot}Q${x} ${foot + 4} ${x - 2} ${foot}Z`
  const head = Math.min(11, height * 0.08)
  return () =>
    at(
      x,
      height / 2,
      at(
        -x,
        -height / 2,
        fill(
          shape(head + 6),
          down(warm.halo, `${warm.halo}00`),
          `opacity="0.8" ${blur(shape(head + 6), 3)}`,
        ) + fill(shape(head), down(warm.core, `${warm.light}@0.3`, `${warm.glow}@0.6`, `${warm.halo}00`)),
      ),
      1,
      lean,
    )
}

// ---- praise ----
/** Drops that fly out in rings, larger towards the outside. */
function bloom(size: number, { core, tube, halo }: Neon, count: number): string {
  const half = size / 2
  const drop = (reach: number, length: number, width: number) =>
    stroke(`M0 ${-reach}L0 ${length - reach}`, halo, width * 1.7) +
    stroke(`M0 ${-reach}L0 ${length - reach}`, tube, width) +
    stroke(`M0 ${-reach}L0 ${length * 0.4 - reach}`, core, width * 0.5)
  const ring = (amount: number, reach: number, length: number, width: number, turn: number) =>
    Array.from({ length: amount }, (_, i) =>
      at(half, half, drop(half * reach, half * length, size * width), 1, turn + (i * 360) / amount),
    ).join('')
  return ring(count, 0.9, 0.26, 0.05, 0) + ring(count, 0.5, 0.12, 0.04, 180 / count)
}
const streak = (width: number, height: number, { core, tube, halo }: Neon) => {
  const shape = (room: number) =>
    box(width * 0.3 - room, 9 - room, width * 0.4 + room * 2, height - 18 + room * 2, width)
  return (
    fill(shape(5), halo, `opacity="0.75" ${blur(shape(5), 1.6)}`) +
    fill(shape(0), down(core, `${tube}@0.5`, tube))
  )
}
/** A thumb up; its tip lies where the flash goes off. */
function thumb(): string {
  const cuff = box(16, 110, 46, 104, 13)
  const palm =
    'M54 122C80 114 95 90 98 62C99 50 98 42 100 32C103 16 122 12 134 24C146 37 146 58 138 84L128 112V196Q110 206 86 202L54 194Z'
  const finger = (x: number, y: number, width: number) => part(box(x, y, width, 31, 15), skin, 30, 6.5)
  return (
    part(palm, skin, 180, 6.5) +
    finger(112, 174, 76) +
    finger(108, 148, 90) +
    finger(107, 122, 97) +
    finger(110, 96, 94) +
    part(cuff, tone.blue, 100, 6.5) +
    fill(disc(39, 192, 5.5), tone.gold.light) +
    glint(112, 34, 4.5, 9, 18) +
    glint(128, 105, 9, 3.4, 0, 0.7)
  )
}
const flash = () =>
  spot(82, 82, 80, 80, warm.glow) +
  Array.from({ length: 8 }, (_, i) =>
    at(82, 82, fill(`M-7 0L0 ${i % 2 ? -54 : -74}L7 0Z`, down(warm.light, warm.core)), 1, i * 45),
  ).join('') +
  fill(disc(82, 82, 26), radial('#ffffff', `${warm.core}@0.6`, `${warm.light}00`))

/** The hand is warm, so the light behind it is cool. */
const coolLight = { halo: '#3d6bff', edge: '#4f7dff', ray: '#7fb0ff', core: '#d9ecff' }

const { red, blue, green } = neon
const fireworks = [
  dot(68, red),
  dot(71, blue),
  dot(66, green),
  dot(71, blue),
  dot(68, green),
  dot(65, green),
  dot(66, green),
  dot(71, blue),
  dot(69, red),
  ring(105, blue),
  ring(99, green),
  spark(178, 183),
  stick(100, 118, -24),
  stick(100, 118, 24),
  spark(128),
  spark(128),
  stick(118, 215, 14),
  stick(118, 215, -14),
  stick(71, 242, 0),
]
const lamps = [() => lit(green), () => lit(blue), rail]

export default {
  animations: Object.fromEntries([
    picture('star_gold', () => inFrame(star())),
    picture('star_gray', () => inFrame(grayStar())),
    picture('star_socket', () => inFrame(star(false))),
    picture('star_burst', burst),
    picture('flyingStar', () => at(5, 4, star(), 2.2)),
    ...lamps.flatMap((draw, i) => [
      picture(`img_win_glow_left_${i}` as 'img_win_glow_left_0', draw),
      picture(`img_win_glow_right_${i}` as 'img_win_glow_right_0', draw),
    ]),
    ...fireworks.map((draw, i) => picture(`firework_${i}` as 'firework_0', draw)),
    picture('good_job_0', () => bloom(434, red, 12)),
    picture('good_job_1', () => bloom(416, green, 10)),
    picture('good_job_2', () => streak(50, 95, red)),
    picture('good_job_3', () => streak(38, 73, blue)),
    picture('good_job_4', thumb),
    picture('good_job_5', flash),
    picture('good_job_6', () => sunburst(583, 14, coolLight).body),
    picture('good_job_7', () => fill(disc(289.5, 290, 288), radial('#7a5cff', '#5a3be0d0@0.6', '#3f35c000'))),
  ]),
} satisfies Family
