// What moves in front of a cinema: visitors, building works, the balloon, and the van that fetches the takings.
import { figures } from '../../src/animations/figures.ts'
import { type PictureName, pictureFrame } from '../../src/animations/pictures.ts'
import { animationPicture as picture } from '../kit/animationPicture.ts'
import { banknote, mirrored, part, popcorn, spark, stuff, ticket } from '../kit/icons.ts'
import {
  across,
  at,
  box,
  corners,
  disc,
  down,
  edge,
  fill,
  glint,
  inside,
  radial,
  solid,
  spot,
  stroke,
} from '../kit/paint.ts'
import { night, type Ramp, tone, warm } from '../kit/palette.ts'
import { bulbRow } from '../kit/plates.ts'
import { print } from '../kit/render.ts'
import type { Family } from '../workshop/family.ts'

// ---- people, small enough to need large heads; soles at y 90, facing right ----
const line = 1.9
const piece = (d: string, ramp: Ramp, height = 30) => part(d, ramp, height, line)
const skins = [stuff.skin, stuff.tan, stuff.brown]
const hairs = {
  dark: { shine: '#8a78b8', light: '#55407c', base: '#382555', shade: '#24163c', deep: '#140a26' },
  brown: tone.wood,
  fair: { ...tone.gold, light: '#ffe89a', base: '#f5b83c', shade: '#c97a1e', deep: '#6b310f' },
  red: stuff.orange,
  white: stuff.milk,
}
type Cut = 'short' | 'long' | 'bun' | 'curls' | 'cap' | 'hat'
export type Toy = {
  skin: 0 | 1 | 2
  hair: keyof typeof hairs
  cut: Cut
  top: Ramp
  wears?: 'coat' | 'dress'
}
/** Half the width of the head. */
export function toyHead({ skin, hair, cut, top }: Toy, r = 12): string {
  const ramp = hairs[hair]
  const long = `M${-r} -2C${-r} ${-r * 1.2} ${r * 0.9} ${-r * 1.3} ${r * 0.9} -3L${r * 0.2} 4L${-r * 0.3} ${r * 1.5}H${-r * 1.02}Z`
  const fringe = `M${-r} 3C${-r * 1.3} ${-r * 1.3} ${r * 1.1} ${-r * 1.4} ${r} -3C${r * 0.5} ${-r * 0.35} ${r * 0.2} ${-r * 0.5} 0 ${-r * 0.5}C${-r * 0.1} -2 ${-r * 0.4} 1 ${-r * 0.5} 4Z`
  const behind: Partial<Record<Cut, string>> = {
    long: piece(long, ramp),
    bun: piece(disc(-r * 0.75, -r * 0.72, r * 0.42), ramp, 10),
    cap: piece(disc(-r * 0.55, r * 0.12, r * 0.56), hairs.brown, 12),
    hat: piece(disc(-r * 0.55, r * 0.12, r * 0.56), ramp, 12),
  }
  const over: Record<Cut, string> = {
    short: piece(fringe, ramp),
    long: piece(fringe, ramp),
    bun: piece(fringe, ramp),
    curls: [
      [-0.85, -0.05, 0.34],
      [-0.7, -0.55, 0.4],
      [0.65, -0.62, 0.36],
      [-0.15, -0.85, 0.44],
    ]
      .map(([x, y, size]) => piece(disc(x * r, y * r, size * r), ramp, 12))
      .join(''),
    cap:
      piece(`M${-r} -3.500C${-r} ${-r * 1.25} ${r} ${-r * 1.25} ${r} -3.500Z`, top, 14) +
      piece(box(r * 0.15, -6.6, r * 1.05, 4, 2), top, 5),
    hat:
      piece(`M${-r * 0.72} -5L${-r * 0.6} ${-r * 1.1}H${r * 0.6}L${r * 0.72} -5Z`, top, 12) +
      piece(box(-r * 1.06, -8, r * 2.12, 4.4, 2.2), top, 5),
  }
  return (
    (behind[cut] ?? '') +
    piece(disc(0, 0, r), skins[skin], r * 2) +
    spot(r * 0.52, r * 0.42, r * 0.3, r * 0.22, '#ff5d7d', 0.8) +
    [r * 0.16, r * 0.72].map(x => fill(box(x - 1.3, -0.6, 2.6, 4.4, 1.3), '#2b1240')).join('') +
    stroke(`M${r * 0.26} ${r * 0.5}Q${r * 0.46} ${r * 0.66} ${r * 0.66} ${r * 0.5}`, '#7a1d3a', 1.4) +
    over[cut]
  )
}
export const toyLeg = (ramp: Ramp, turn: number) =>
  at(
    0,
    58,
    piece(box(-3.6, -2, 7.2, 28, 3.4), ramp) + piece(box(-4.2, 24, 11.5, 6.6, 3), tone.navy, 8),
    1,
    turn,
  )
export const toyArm = (top: Ramp, skin: 0 | 1 | 2, turn: number) =>
  at(0, 33, piece(disc(0, 20.5, 3), skins[skin], 6) + piece(box(-3.3, -3, 6.6, 22, 3.3), top, 20), 1, turn)
export function toyTrunk({ top, wears }: Toy, half = 9): string {
  if (wears === 'dress')
    return piece(`M${-half * 0.7} 27H${half * 0.7}L${half * 1.25} 66H${-half * 1.25}Z`, top, 38)
  if (wears === 'coat')
    return (
      piece(`M${-half * 0.85} 27H${half * 0.85}L${half * 1.1} 70H${-half * 1.1}Z`, top, 42) +
      stroke(`M${half * 0.35} 30V68`, top.deep, 1.2)
    )
  return piece(box(-half, 26.5, half * 2, 34, 6.5), top, 34)
}
/** A figure whose legs, and whose arm in front unless it holds something, are drawn apart. `width` is its room. */
function toy(person: Toy, width: number, holds = false): string {
  const head = Math.min(12, width / 2 - 2.4)
  const reach = Math.min(19, (width - 21) * 1.1)
  return (
    toyArm(person.top, person.skin, reach * 0.7) +
    toyTrunk(person, Math.min(9.5, head * 0.78)) +
    (holds ? toyArm(person.top, person.skin, -reach) : '') +
    at(0, 17.5, toyHead(person, head))
  )
}

// ---- what they have with them ----
const suitcase = (x: number) =>
  stroke(`M${x + 4} 66L${x + 15} 50`, tone.steel.deep, 3.4) +
  piece(box(x - 9, 62, 18, 25, 4), tone.gold, 25) +
  stroke(`M${x - 3} 66V83M${x + 3} 66V83`, tone.gold.shade, 1.6)
const dog = (x: number) =>
  stroke(`M${x - 10} 66L${x - 22} 54`, tone.red.base, 1.8) +
  [-7, 5].map(leg => piece(box(x + leg - 2, 76, 4.6, 13, 2), tone.wood, 12)).join('') +
  piece(`M${x - 12} 70Q${x - 17} 64 ${x - 15} 59`, tone.wood, 8) +
  piece(box(x - 11, 67, 21, 13, 6), tone.wood, 14) +
  piece(disc(x + 10, 64, 6.6), tone.wood, 13) +
  piece(box(x + 4, 60, 4.4, 9, 2.2), { ...tone.wood, base: tone.wood.shade }, 9) +
  fill(disc(x + 12.5, 62.6, 1.3), '#2b1240') +
  fill(disc(x + 16.4, 65, 1.6), '#2b1240')
const shopping = (x: number) =>
  stroke(`M${x - 3} 60Q${x} 50 ${x + 3} 60`, tone.red.deep, 1.8) +
  piece(box(x - 6, 59, 12, 15, 2), tone.red, 14)
const snack = (x: number, y: number) => at(x, y, popcorn(), 0.17)

const { red, blue, green, gold, purple, cream, navy, mint, rose, plum, dusk } = tone
const { pink, olive, orange } = stuff
const husband: Toy = { skin: 0, hair: 'brown', cut: 'short', top: blue }
/** Who they are, and what they have along. Their hips lie where `figures` says. */
const visitors: [Toy, along?: () => string][] = [
  [{ skin: 0, hair: 'brown', cut: 'short', top: red }],
  [{ skin: 1, hair: 'dark', cut: 'bun', top: mint, wears: 'dress' }],
  [{ skin: 0, hair: 'fair', cut: 'long', top: purple, wears: 'coat' }, () => suitcase(-25)],
  [{ skin: 2, hair: 'dark', cut: 'curls', top: gold }, () => snack(4, 42)],
  [{ skin: 1, hair: 'brown', cut: 'short', top: green }],
  [{ skin: 0, hair: 'white', cut: 'hat', top: dusk, wears: 'coat' }, () => dog(21)],
  [{ skin: 2, hair: 'dark', cut: 'bun', top: pink, wears: 'dress' }, () => at(45, 0, toy(husband, 45, true))],
  [{ skin: 0, hair: 'red', cut: 'curls', top: blue }],
  [{ skin: 2, hair: 'dark', cut: 'short', top: orange }, () => snack(6, 42)],
  [{ skin: 1, hair: 'dark', cut: 'long', top: red, wears: 'dress' }, () => shopping(-14)],
  [{ skin: 0, hair: 'brown', cut: 'cap', top: mint }],
  [{ skin: 0, hair: 'red', cut: 'bun', top: green, wears: 'dress' }],
  [{ skin: 2, hair: 'dark', cut: 'short', top: plum, wears: 'coat' }],
  [{ skin: 1, hair: 'dark', cut: 'curls', top: rose, wears: 'dress' }],
  [{ skin: 0, hair: 'fair', cut: 'short', top: cream }, () => suitcase(-27) + shopping(-41)],
  [{ skin: 0, hair: 'white', cut: 'bun', top: purple, wears: 'coat' }, () => shopping(-14)],
  [{ skin: 1, hair: 'dark', cut: 'cap', top: blue }, () => snack(6, 42)],
  [{ skin: 0, hair: 'brown', cut: 'long', top: gold, wears: 'dress' }],
  [{ skin: 2, hair: 'dark', cut: 'hat', top: red, wears: 'coat' }],
  [{ skin: 1, hair: 'brown', cut: 'short', top: olive }, () => shopping(-14)],
]
const visitor = ([person, along]: (typeof visitors)[number], i: number) => {
  const name = `person_${i + 1}` as PictureName
  const { faces, hips, holds } = figures[i]
  const [width, height] = pictureFrame(name)
  const body = picture(name, () => {
    const drawing = (along?.() ?? '') + toy(person, along ? 40 : width, holds)
    const standing = at(faces > 0 ? hips[0] : width - hips[0], 0, drawing, height / 92)
    return faces > 0 ? standing : mirrored(width, standing)
  })
  const arm = () => at(7, 5 - 33, toyArm(person.top, person.skin, 0))
  return holds ? [body] : [body, picture(`${name}_arm` as PictureName, arm)]
}

// ---- building works ----
/** The end of its handle lies below the lower right corner. */
const hammer = () =>
  at(
    112,
    112,
    solid(box(-15, -10, 30, 312, 14), tone.wood, 260, 0.03) +
      solid(box(-19, 190, 38, 112, 16), red, 110, 0.06) +
      solid(
        corners(
          [
            [-104, -34],
            [-70, -44],
            [70, -44],
            [92, -30],
            [92, 30],
            [70, 44],
            [-70, 44],
            [-104, 34],
          ],
          9,
        ),
        tone.steel,
        110,
        0.075,
      ) +
      solid(box(-104, -46, 34, 92, 9), tone.steel, 92, 0.08) +
      glint(10, -28, 34, 6),
    1,
    -47,
  )
function saw(): string {
  const teeth = Array.from({ length: 17 }, (_, i) => `L${450 - i * 25} 200L${437 - i * 25} 170`).join('')
  const blade = 'M470 62L34 118Q22 120 22 132V168L28 172L462 172Z'
  const handle =
    'M452 44Q520 14 604 40Q654 56 650 116Q648 178 592 196Q520 214 452 190Q470 150 458 118Q446 82 452 44Z'
  return (
    fill(
      `M462 168${teeth}L25 150H462Z`,
      tone.steel.deep,
      `stroke="${tone.steel.deep}" stroke-width="14" stroke-linejoin="round"`,
    ) +
    solid(blade, tone.steel, 130, 0.055) +
    fill(`M462 168${teeth}L25 160H462Z`, tone.steel.light) +
    stroke('M70 132L430 88', '#ffffff', 8, 'opacity="0.8"') +
    solid(handle, tone.wood, 180, 0.045) +
    fill('M516 86Q556 70 592 88Q612 104 604 130Q592 152 552 150Q520 148 514 120Z', tone.wood.deep) +
    fill(disc(482, 74, 9) + disc(484, 164, 9), gold.light) +
    glint(560, 50, 26, 6, 4)
  )
}
/** A broken-off piece: its corners, and of what it is. */
const bit = (ramp: Ramp, points: [number, number][], crack: string) => () =>
  solid(corners(points, 7), ramp, 74, 0.06) + stroke(crack, ramp.deep, 4, 'opacity="0.6"')
const bits = [
  bit(
    rose,
    [
      [13, 24],
      [60, 11],
      [68, 26],
      [80, 24],
      [79, 68],
      [24, 78],
    ],
    'M17 44L78 34M46 18L48 40M34 42L38 74',
  ),
  bit(
    dusk,
    [
      [12, 30],
      [40, 10],
      [74, 22],
      [70, 62],
      [28, 69],
    ],
    'M30 28L44 42L38 56',
  ),
  bit(
    tone.wood,
    [
      [10, 46],
      [58, 10],
      [73, 28],
      [26, 71],
    ],
    'M24 52L60 24M32 60L66 32',
  ),
  bit(
    cream,
    [
      [10, 26],
      [44, 9],
      [67, 30],
      [52, 58],
      [18, 56],
    ],
    'M30 24L42 36L36 48',
  ),
  bit(
    rose,
    [
      [12, 30],
      [72, 10],
      [86, 54],
      [62, 62],
      [58, 74],
      [26, 80],
    ],
    'M18 52L84 36M44 20L50 44M38 48L44 74',
  ),
]
/** Turns, so it is lit from its middle. */
const dust = (seed: number, reach: number) => () => {
  const puffs = Array.from({ length: 11 }, (_, i) => {
    const angle = (i * 2 * Math.PI) / 11 + seed
    const out = reach * (0.56 + 0.1 * Math.sin(i * 2.3 + seed * 3))
    return disc(
      325 + out * Math.cos(angle),
      325 + out * 0.86 * Math.sin(angle),
      reach * (0.3 + 0.07 * Math.cos(i * 3.1)),
    )
  })
  const middle = disc(325, 325, reach * 0.66)
  return (
    puffs.map(d => stroke(d, '#8d6f96', 13)).join('') +
    puffs.map(d => fill(d, radial('#fff3e2', '#f0d6c6@0.6', '#cfa9ae'))).join('') +
    fill(middle, radial('#fffaf0', '#fbe6d4@0.6', '#f3d6c400'))
  )
}
/** Small bits that hang in the air around the works. */
const grit = () =>
  Array.from({ length: 22 }, (_, i) => {
    const angle = i * 2.4
    const out = 150 + ((i * 61) % 130)
    const size = 6 + (i % 4) * 3
    const ramp = [cream, rose, gold, dusk][i % 4]
    return at(
      325 + out * Math.cos(angle),
      325 + out * Math.sin(angle),
      solid(box(-size, -size * 0.7, size * 2, size * 1.4, 4), ramp, 22, 0.1),
      1,
      i * 37,
    )
  }).join('')
/** Where a tool strikes. */
function hit(): string {
  const rays = (size: number) =>
    corners(
      Array.from({ length: 18 }, (_, i): [number, number] => {
        const [reach, angle] = [size * (i % 2 ? 0.55 : i % 4 ? 0.84 : 1), (i * Math.PI) / 9]
        return [75 + reach * Math.sin(angle), 75 - reach * Math.cos(angle)]
      }),
      3,
    )
  return solid(rays(68), { ...gold, light: warm.light }, 130, 0.035) + fill(rays(42), '#ffffff')
}
const works = [hammer, saw, ...bits, dust(0.3, 290), dust(1.7, 250), grit]

// ---- balloon ----
/** Wide and round above a small basket on long ropes: with a narrow neck it would look like a lamp. */
function balloon(): string {
  const skin =
    'M135 12C208 12 258 64 258 132C258 188 222 226 184 254Q172 246 160 254Q148 262 135 254Q122 262 110 254Q98 246 86 254C48 226 12 188 12 132C12 64 62 12 135 12Z'
  const gore = (half: number, paint: string) =>
    fill(
      `M135 6C${135 - half * 1.4} 60 ${135 - half * 1.3} 190 ${135 - half * 0.52} 262H${135 + half * 0.52}C${135 + half * 1.3} 190 ${135 + half * 1.4} 60 135 6Z`,
      paint,
    )
  return (
    stroke('M90 250L98 356M180 250L172 356M122 254L120 352M148 254L150 352', tone.wood.light, 4) +
    solid(skin, green, 250, 0.024) +
    inside(
      skin,
      gore(98, cream.light) +
        gore(62, green.base) +
        gore(24, cream.light) +
        edge(skin, -14, -14, green.deep, 0.3, 6) +
        spot(92, 78, 70, 60, '#ffffff', 0.4),
    ) +
    glint(64, 82, 10, 26, 34, 0.8) +
    // What it brings looks out of the basket.
    [-34, 0, 34]
      .map(turn => at(135 + turn * 0.7, 338, at(-50, -50, banknote()), 0.6, turn * 0.7 - 90))
      .join('') +
    solid(box(84, 350, 102, 72, 18), tone.wood, 80, 0.05) +
    inside(
      box(84, 350, 102, 72, 18),
      [374, 396].map(y => stroke(`M80 ${y}H190`, tone.wood.deep, 3, 'opacity="0.5"')).join(''),
    ) +
    solid(box(76, 342, 118, 17, 8), gold, 50, 0.07)
  )
}

/** The balloon offers a film. */
const playSign = () =>
  solid(disc(20.5, 19, 16.5), blue, 34, 0.07) +
  fill(
    corners(
      [
        [14.5, 9.5],
        [30, 19],
        [14.5, 28.5],
      ],
      2.5,
    ),
    '#ffffff',
  )
/** Sparks around the basket; they turn, and their corners stay free. */
const glitter = () =>
  Array.from({ length: 10 }, (_, i) =>
    at(83, 84, spark(0, i % 2 ? -66 : -50, i % 2 ? 8 : 5), 1, i * 36),
  ).join('')

// ---- the van and the houses it visits ----
function wheel(x: number): string {
  const rim = disc(x, 166, 13.5)
  return (
    fill(disc(x, 166, 26), night.ink) +
    fill(disc(x, 166, 23), '#34406e') +
    fill(rim, radial('#ffffff', `${tone.steel.light}@0.6`, tone.steel.base)) +
    fill(disc(x, 166, 4), gold.base)
  )
}
function van(): string {
  const body =
    'M14 52Q14 34 32 34H196Q208 34 216 42L262 88Q288 92 288 114V150Q288 162 276 162H26Q14 162 14 150Z'
  return (
    solid(box(92, 22, 108, 20, 7), tone.steel, 40, 0.07) +
    solid(body, navy, 150, 0.026) +
    inside(body, fill(box(0, 112, 300, 16), gold.base) + fill(box(0, 112, 300, 4), gold.light)) +
    fill(
      'M204 52H210L244 88H204Z',
      down('#bfefff', '#4f9bf0'),
      `stroke="${navy.deep}" stroke-width="6" stroke-linejoin="round"`,
    ) +
    solid(disc(110, 80, 25), gold, 50, 0.06) +
    print('$', 110, 80, 34, gold.deep) +
    [76, 226].map(x => fill(disc(x, 164, 32), night.ink) + wheel(x)).join('') +
    spot(280, 122, 16, 16, warm.light, 0.9) +
    solid(disc(279, 122, 8), cream, 24, 0.08) +
    glint(44, 47, 16, 4)
  )
}
const beam = () =>
  fill('M4 24L98 4V54L4 34Z', across(`${warm.light}c0`, `${warm.light}00`)) +
  spot(6, 29, 16, 16, warm.core, 0.9)
const heap = () =>
  [
    [26, 34, -24],
    [74, 34, 22],
    [50, 28, 4],
  ]
    .map(([x, y, turn]) => at(x, y, at(-50, -50, banknote()), 0.5, turn))
    .join('')
/** A sign with every other bulb lit, or with none. */
function sign(width: number, height: number, icon: string, ramp: Ramp, lit = true): string {
  const plate = box(3.5, 3.5, width - 7, height - 7, 12)
  return (
    solid(plate, ramp, height, 0.07) +
    fill(box(15, 13, width - 30, height - 26, 7), lit ? down(warm.core, warm.light, warm.glow) : ramp.deep) +
    (lit ? bulbRow(9, 8.5, width - 18, height - 17, 9, 2.6) : '') +
    [0.27, 0.5, 0.73].map(t => at(width * t - 13, height / 2 - 13, icon, 0.26)).join('')
  )
}
const ticketSign = (width: number, height: number, lit?: boolean) =>
  sign(width, height, ticket(red), blue, lit)
const popcornSign = (width: number, height: number, lit?: boolean) => sign(width, height, popcorn(), red, lit)
/** Its sign hangs over the roof; without current it shows between two blinks. */
function booth(width: number, wall: Ramp, stripe: Ramp, hung: string, goods: string): string {
  const awning = `M9 68L20 44H${width - 20}L${width - 9} 68V80H9Z`
  const window = box(27, 86, width - 54, 40, 6)
  return (
    solid(box(17, 50, width - 34, 109, 7), wall, 130, 0.026) +
    fill(window, down(warm.core, warm.light, warm.glow), `stroke="${wall.deep}" stroke-width="5"`) +
    inside(
      window,
      at(
        width / 2,
        107,
        piece(box(-13, 8, 26, 26, 9), stripe) +
          toyHead({ skin: 0, hair: 'brown', cut: 'cap', top: stripe }, 12),
      ),
    ) +
    goods +
    solid(box(20, 123, width - 40, 13, 5), tone.wood, 40, 0.06) +
    solid(awning, cream, 60, 0.05) +
    inside(
      awning,
      [0, 1, 2, 3]
        .map(i => {
          const [x, step] = [9 + (i * (width - 18)) / 3.5, (width - 18) / 7]
          return fill(
            `M${x} 84L${x + (width / 2 - x) * 0.14} 40H${x + step + (width / 2 - x - step) * 0.14}L${x + step} 84Z`,
            stripe.base,
          )
        })
        .join(''),
    ) +
    hung
  )
}

const set = (name: 'upgrade_cinema' | 'smoke') =>
  works.map((draw, i) => picture(`${name}_${i}` as 'smoke_0', draw))

export default {
  animations: Object.fromEntries([
    ...visitors.flatMap(visitor),
    picture('person_leg', () => at(7, 5 - 58, toyLeg(dusk, 0))),
    ...set('upgrade_cinema'),
    ...set('smoke'),
    picture('works_hit', hit),
    picture('baloon_green_0', playSign),
    picture('baloon_green_1', () => at(0, 2, balloon(), 0.492)),
    picture('baloon_green_2', glitter),
    picture('venicle_0', beam),
    picture('venicle_1', heap),
    picture('venicle_2', () => at(6, -12, van(), 0.85)),
    picture('venicle_3', () => popcornSign(154, 47)),
    picture('venicle_4', () => popcornSign(154, 48)),
    picture('venicle_5', () => ticketSign(151, 50)),
    picture('venicle_6', () => ticketSign(152, 50)),
    picture('venicle_7', () => booth(143, mint, red, at(2, 1, popcornSign(135, 47, false)), '')),
    picture('venicle_8', () => booth(152, dusk, blue, at(3, 0, ticketSign(146, 46, false)), '')),
    picture('venicle_puff', () => at(0, 0, dust(0.3, 290)(), 120 / 650)),
    picture('venicle_9', () => at(1, -13, banknote(), 0.66)),
  ]),
} satisfies Family
