// What moves in the cinema street: visitors, building works, the safe, the chest, the balloon, the van and the road works.
import { animationPicture as part } from '../kit/animationPicture.ts'
import { chest, safe } from '../kit/icons.ts'
import {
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
  starPoints,
  stroke,
} from '../kit/paint.ts'
import { neon, night, type Ramp, tone, warm } from '../kit/palette.ts'
import { print } from '../kit/render.ts'
import { stranger } from '../people/crowd.ts'
import { contour, flatten } from '../people/draw.ts'
import { figure } from '../people/person.ts'
import type { Family } from '../workshop/family.ts'

// ---- people ----
/** A small figure whose feet stand at the lower edge; `hat` is drawn over the head in head units. */
function walker(seed: number, width: number, height: number, hat = ''): string {
  const person = stranger(seed)
  person.outfit.arms = ['down', 'down']
  const scale = (height - 8) / 1130
  const drawing = contour(11, '#1d1448', figure(person) + hat)
  return at(width / 2, height - 5 - 985 * scale, flatten(drawing, [-300, -240, 600, 1300], 0.4), scale)
}
const helmet =
  '<path d="M-98 -22C-98 -96 -58 -134 0 -134C58 -134 98 -96 98 -22Z" fill="#ffb520"/>' +
  '<path d="M-98 -22C-98 -96 -58 -134 -20 -132C-50 -110 -62 -70 -62 -22Z" fill="#ffe05a"/>' +
  '<path d="M-18 -134H18V-22H-18Z" fill="#ffe691"/><path d="M-116 -30H116Q122 -10 104 -10H-104Q-122 -10 -116 -30Z" fill="#e67a10"/>'

// ---- building works ----
function hammer(): string {
  return (
    at(40, 164, solid(box(-11, -128, 22, 136, 10), tone.wood, 120, 0.035), 1, 38) +
    at(
      116,
      66,
      solid(box(-52, -27, 104, 54, 13), tone.steel, 100, 0.045) +
        solid(box(-58, -31, 24, 62, 9), tone.red, 70, 0.055),
      1,
      38,
    )
  )
}
const roller = () =>
  at(
    95,
    95,
    stroke('M0 82V34Q0 24 12 24H62Q72 24 72 12V-34H60', tone.steel.deep, 16) +
      stroke('M0 82V34Q0 24 12 24H62Q72 24 72 12V-34H60', tone.steel.light, 8) +
      solid(box(-12, 46, 24, 46, 10), tone.red, 60, 0.06) +
      solid(box(-68, -62, 132, 54, 20), tone.blue, 90, 0.045) +
      glint(-34, -48, 20, 5),
  )
function dust(): string {
  const puffs = [
    [78, 150, 52],
    [142, 104, 66],
    [216, 128, 62],
    [256, 168, 42],
    [160, 168, 58],
  ]
  const shapes = puffs.map(([x, y, r]) => disc(x, y, r))
  return (
    shapes.map(d => stroke(d, '#a58aa4', 8)).join('') +
    shapes.map(d => fill(d, down('#fff6ea', '#ead6cb@0.6', '#c9acb4'))).join('') +
    spot(140, 110, 90, 60, '#fff6ea', 0.8)
  )
}
const bits = () =>
  Array.from({ length: 12 }, (_, i) => {
    const angle = Math.PI * (1.02 + (i * 0.96) / 11)
    const reach = 78 + ((i * 47) % 56)
    const ramp = [tone.wood, tone.gold, tone.steel][i % 3]
    const size = 7 + (i % 4) * 2
    return at(
      150 + reach * Math.cos(angle),
      172 + reach * Math.sin(angle),
      solid(box(-size, -size * 0.7, size * 2, size * 1.4, 3), ramp, 30, 0.07),
      1,
      i * 41,
    )
  }).join('')

// ---- safe ----
const dollar = () =>
  fill(disc(31, 31, 29), tone.red.deep) +
  solid(disc(31, 31, 26), tone.red, 52, 0) +
  print('$', 31, 31, 42, '#ffffff') +
  glint(18, 17, 6, 2.6, -42)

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
  const basket = box(102, 348, 66, 54, 12)
  return (
    stroke('M90 250L108 354M180 250L162 354M122 254L124 352M148 254L146 352', tone.wood.light, 4) +
    solid(skin, tone.green, 250, 0.024) +
    inside(
      skin,
      gore(98, tone.cream.light) +
        gore(62, tone.green.base) +
        gore(24, tone.cream.light) +
        edge(skin, -14, -14, tone.green.deep, 0.3, 6) +
        spot(92, 78, 70, 60, '#ffffff', 0.4),
    ) +
    glint(64, 82, 10, 26, 34, 0.8) +
    solid(basket, tone.wood, 70, 0.045) +
    inside(basket, [366, 384].map(y => stroke(`M96 ${y}H174`, tone.wood.deep, 3, 'opacity="0.5"')).join('')) +
    solid(box(96, 342, 78, 14, 7), tone.gold, 50, 0.07)
  )
}

// ---- the van and the houses it visits ----
function van(): string {
  const body =
    'M14 52Q14 34 32 34H196Q208 34 216 42L262 88Q288 92 288 114V150Q288 162 276 162H26Q14 162 14 150Z'
  const pane = 'M204 52H210L244 88H204Z'
  return (
    solid(box(104, 16, 92, 26, 8), tone.steel, 40, 0.07) +
    solid(body, tone.navy, 150, 0.026) +
    inside(body, fill(box(0, 112, 300, 16), tone.gold.base) + fill(box(0, 112, 300, 4), tone.gold.light)) +
    fill(
      pane,
      down('#bfefff', '#4f9bf0'),
      `stroke="${tone.navy.deep}" stroke-width="6" stroke-linejoin="round"`,
    ) +
    solid(disc(96, 80, 25), tone.gold, 50, 0.06) +
    print('$', 96, 80, 34, tone.gold.deep) +
    [76, 226].map(x => fill(disc(x, 166, 34), night.ink)).join('') +
    spot(280, 122, 16, 16, warm.light, 0.9) +
    solid(disc(279, 122, 8), tone.cream, 24, 0.08) +
    glint(44, 47, 16, 4)
  )
}
function wheel(radius: number): string {
  const spokes = [0, 72, 144, 216, 288].map(turn =>
    at(radius, radius, fill(disc(0, -radius * 0.32, radius * 0.11), '#3a4a78'), 1, turn),
  )
  return (
    fill(disc(radius, radius, radius * 0.95), night.ink) +
    fill(disc(radius, radius, radius * 0.84), '#34406e') +
    fill(disc(radius, radius, radius * 0.54), radial('#ffffff', `${tone.steel.light}@0.6`, tone.steel.base)) +
    spokes.join('')
  )
}
function booth(wall: Ramp, sign: string): string {
  const awning = 'M10 70L22 46H128L140 70V84H10Z'
  const window = box(34, 92, 82, 44, 6)
  return (
    solid(box(20, 74, 110, 108, 8), wall, 130, 0.026) +
    fill(window, down(warm.core, warm.light, warm.glow), `stroke="${wall.deep}" stroke-width="5"`) +
    solid(box(26, 134, 98, 14, 5), tone.wood, 40, 0.06) +
    solid(awning, tone.cream, 60, 0.05) +
    inside(
      awning,
      [10, 54, 98].map(x => fill(`M${x} 90L${x + 8} 40H${x + 27}L${x + 22} 90Z`, tone.red.base)).join(''),
    ) +
    at(50, 2, sign, 0.5)
  )
}
const ticketSign =
  solid('M6 28H94V42A9 9 0 0 0 94 60V74H6V60A9 9 0 0 0 6 42Z', tone.gold, 50, 0.07) +
  fill(corners(starPoints(50, 52, 17), 3), tone.gold.deep)
const popcornSign =
  [
    [30, 38],
    [50, 28],
    [70, 38],
  ]
    .map(([x, y]) => solid(disc(x, y, 14), tone.cream, 30, 0.09))
    .join('') + solid('M22 44H78L72 92H28Z', tone.red, 50, 0.06)

// ---- road works; vehicles face left ----
function steamRoller(): string {
  const cabin = 'M92 22Q92 12 102 12H168Q178 12 178 22V70H92Z'
  return (
    solid(cabin, tone.gold, 100, 0.035) +
    fill(box(104, 24, 62, 32, 5), down('#bfefff', '#4f9bf0'), `stroke="${tone.gold.deep}" stroke-width="4"`) +
    solid(box(36, 60, 146, 34, 10), tone.gold, 70, 0.05) +
    solid(box(52, 34, 13, 30, 5), tone.steel, 40, 0.07) +
    fill(box(88, 70, 84, 8, 4), tone.gold.shade) +
    glint(54, 67, 9, 2.4)
  )
}
const drum = () =>
  fill(disc(38, 38, 37), tone.steel.deep) +
  fill(disc(38, 38, 33), radial(tone.steel.light, `${tone.steel.base}@0.7`, tone.steel.light)) +
  [0, 120, 240].map(turn => at(38, 38, fill(disc(0, -18, 5), tone.steel.shade), 1, turn)).join('') +
  fill(disc(38, 38, 7), tone.gold.base)
function truck(): string {
  const load = 'M82 52Q96 22 122 34Q142 12 164 34Q188 30 196 52Z'
  return (
    solid(load, tone.wood, 50, 0.05) +
    solid('M74 48H202L192 98H82Z', tone.red, 80, 0.045) +
    solid('M10 100V66Q10 58 18 54L34 32Q38 26 46 26H70V100Z', tone.blue, 90, 0.045) +
    fill(
      'M26 58L41 36H58V58Z',
      down('#dff7ff', '#7cc4ff'),
      `stroke="${tone.blue.deep}" stroke-width="4" stroke-linejoin="round"`,
    ) +
    solid(box(10, 92, 190, 14, 6), tone.navy, 40, 0.06) +
    fill(disc(17, 78, 5), warm.light)
  )
}
function barrier(): string {
  const board = box(8, 26, 134, 28, 8)
  return (
    [28, 110].map(x => solid(box(x, 48, 12, 36, 4), tone.steel, 40, 0.06)).join('') +
    solid(board, tone.cream, 50, 0.06) +
    inside(
      board,
      [8, 46, 84, 122]
        .map(x => fill(`M${x} 56L${x + 18} 24H${x + 36}L${x + 18} 56Z`, tone.red.base))
        .join(''),
    )
  )
}
const lamp = () =>
  spot(25, 25, 24, 24, neon.gold.halo, 0.9) +
  solid(disc(25, 25, 9), tone.gold, 24, 0.08) +
  glint(22, 22, 3, 2)

const seeds = Array.from({ length: 20 }, (_, i) => i + 1)
export default {
  animations: Object.fromEntries([
    ...seeds.map(i => part(`visitor_${i}` as 'visitor_1', () => walker(i + 40, 64, 118))),
    part('works_hammer', hammer),
    part('works_roller', roller),
    part('works_dust', dust),
    part('works_bits', bits),
    part('safe_box', () => at(1, 3, safe(), 1.1)),
    part('safe_dollar', dollar),
    part('chest_closed', () => at(10, 8, chest(tone.purple), 4.2)),
    part('chest_shadow', () => spot(220, 45, 215, 42, night.ink, 0.9)),
    part('balloon', balloon),
    part('van', van),
    part('van_wheel', () => wheel(29)),
    part('van_office', () => booth(tone.dusk, ticketSign)),
    part('van_kiosk', () => booth(tone.mint, popcornSign)),
    part('road_roller', steamRoller),
    part('road_drum', drum),
    part('road_truck', truck),
    part('road_wheel', () => wheel(20)),
    part('road_barrier', barrier),
    part('road_lamp', lamp),
    part('road_worker1', () => walker(71, 80, 132, helmet)),
    part('road_worker2', () => walker(84, 80, 132, helmet)),
  ]),
} satisfies Family
