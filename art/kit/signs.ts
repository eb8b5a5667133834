// The small symbols of the interface, each drawn in a 100 x 100 box like the icons.
import { oval, part, stuff } from './icons.ts'
import { at, box, corners, disc, down, edge, fill, glint, inside, solid, stroke } from './paint.ts'
import { night, type Ramp, tone } from './palette.ts'

type Point = [number, number]
const { milk } = stuff

/** A raised disc, the ground of most symbols; `sign` is drawn at 62 % on it. */
export function badge(ramp: Ramp, sign = '', scale = 0.62): string {
  const key = disc(50, 53, 44)
  const face = disc(50, 48, 43)
  return (
    fill(key, ramp.deep, `stroke="${ramp.deep}" stroke-width="5"`) +
    fill(key, ramp.shade) +
    fill(face, down(ramp.light, `${ramp.base}@0.62`, ramp.base)) +
    edge(face, 0, -2, ramp.light, 0.5) +
    edge(face, 0, 3, ramp.shine, 0.95) +
    fill(oval(50, 27, 31, 17), down('#ffffff70', '#ffffff10')) +
    at(50 - 50 * scale, 48 - 50 * scale, sign, scale) +
    glint(25, 22, 6, 2.8, -40)
  )
}

/** A symbol's flat shape as a thick white piece with a coloured foot. */
const raised = (d: string, ramp: Ramp) =>
  fill(d, ramp.deep, `stroke="${ramp.deep}" stroke-width="11" stroke-linejoin="round"`) +
  fill(d, ramp.shade, 'transform="translate(0 5)"') +
  fill(d, down('#ffffff@0.4', ramp.shine)) +
  edge(d, 0, -3, ramp.light, 0.5)

const triangle: Point[] = [
  [26, 14],
  [88, 50],
  [26, 86],
]
export const play = (ramp: Ramp) => raised(corners(triangle, 15), ramp)

const tick: Point[] = [
  [10, 52],
  [25, 37],
  [41, 53],
  [75, 17],
  [91, 32],
  [41, 84],
]
export const check = (ramp: Ramp) => raised(corners(tick, 7), ramp)

/** Two crossed bars of one outline. */
const crossed = (arm: number, half: number): Point[] =>
  [0, 90, 180, 270].flatMap(turn => {
    const rad = ((turn + 45) * Math.PI) / 180
    const spin = ([x, y]: Point): Point => [
      50 + x * Math.cos(rad) - y * Math.sin(rad),
      50 + x * Math.sin(rad) + y * Math.cos(rad),
    ]
    return [spin([half, -half]), spin([arm, -half]), spin([arm, half])]
  })
export const cross = (ramp: Ramp) => raised(corners(crossed(48, 11), 7), ramp)

export const plus = (ramp: Ramp) => at(50, 50, at(-50, -50, raised(corners(crossed(44, 11), 7), ramp)), 1, 45)

const chevronPoints: Point[] = [
  [30, 16],
  [45, 5],
  [86, 50],
  [45, 95],
  [30, 84],
  [57, 50],
]
/** Points to the right; turn it for the other ways. */
export const chevron = (ramp: Ramp, turn = 0) =>
  at(50, 50, at(-50, -50, raised(corners(chevronPoints, 8), ramp)), 1, turn)

const arrowPoints: Point[] = [
  [50, 4],
  [92, 48],
  [69, 48],
  [69, 94],
  [31, 94],
  [31, 48],
  [8, 48],
]
/** A broad arrow pointing up: an upgrade. */
export function arrowUp(ramp: Ramp): string {
  const d = corners(arrowPoints, 8)
  return solid(d, ramp, 100, 0.05) + edge(d, 2, 5, ramp.shine, 0.9) + glint(42, 25, 3, 8, 42)
}

/** A frame of film with a play sign: a video brings something. */
export function video(ramp: Ramp = tone.red, ink = '#ffffff'): string {
  const frame = box(4, 15, 92, 70, 15)
  const holes = [17, 31.5, 46, 60.5, 75]
    .flatMap(x => [21, 71].map(y => fill(box(x, y, 8, 7.5, 2.4), ink, 'opacity="0.85"')))
    .join('')
  const sign = corners(
    [
      [38, 33],
      [70, 50],
      [38, 67],
    ],
    6,
  )
  return (
    solid(frame, ramp, 74, 0.06) +
    holes +
    fill(sign, ramp.deep, `opacity="0.55" transform="translate(0 3.5)"`) +
    fill(sign, ink)
  )
}

export function gear(ramp: Ramp = tone.steel): string {
  const teeth = 8
  const outline = Array.from({ length: teeth * 4 }, (_, i): Point => {
    const angle = ((i + 0.5) * Math.PI) / (teeth * 2) - Math.PI / 2 - Math.PI / teeth / 2
    const radius = i % 4 === 1 || i % 4 === 2 ? 46 : 34.5
    return [50 + radius * Math.cos(angle), 50 + radius * Math.sin(angle)]
  })
  const body = corners(outline, 4.5)
  const hole = disc(50, 50, 14)
  return (
    solid(body, ramp, 92, 0.04) +
    fill(disc(50, 50, 25), down(ramp.base, ramp.light)) +
    edge(disc(50, 50, 25), 0, 2, ramp.shade, 0.7) +
    fill(hole, night.ink, `stroke="${ramp.deep}" stroke-width="4"`) +
    edge(hole, 0, -2, ramp.shine, 0.6) +
    glint(31, 25, 5, 2.4, -42)
  )
}

/** A dial with two hands. */
export function clock(ramp: Ramp = tone.gold): string {
  const face = disc(50, 52, 32)
  return (
    part(box(42, 0, 16, 12, 4), ramp, 14, 3) +
    solid(disc(50, 52, 44), ramp, 88, 0.045) +
    fill(face, milk.deep, `stroke="${ramp.deep}" stroke-width="4"`) +
    fill(face, down('#ffffff', milk.base)) +
    edge(face, 0, 4, milk.shade, 0.8) +
    [0, 90, 180, 270].map(turn => at(50, 52, stroke('M0 -26V-22', milk.shade, 4.4), 1, turn)).join('') +
    stroke('M50 52V32', milk.deep, 6.4) +
    stroke('M50 52L63 60', tone.red.base, 6.4) +
    fill(disc(50, 52, 5), milk.deep) +
    glint(22, 30, 3.4, 8, 40)
  )
}

/** A notice: an exclamation mark in a rounded triangle. */
export function warning(): string {
  const sign = corners(
    [
      [50, 4],
      [97, 90],
      [3, 90],
    ],
    16,
  )
  return (
    solid(sign, tone.gold, 88, 0.05) +
    fill(box(44, 33, 12, 28, 6), tone.gold.deep) +
    fill(disc(50, 73, 6.6), tone.gold.deep)
  )
}

/** A ladybird: something small went wrong. */
export function ladybird(): string {
  const back = oval(50, 58, 37, 36)
  const limb = (d: string) => stroke(d, tone.navy.deep, 7.6) + stroke(d, tone.navy.light, 3.8)
  const legs = [-1, 1]
    .flatMap(side =>
      [44, 62, 78].map((y, i) => limb(`M${50 + side * 30} ${y}L${50 + side * 46} ${y - 6 + i * 7}`)),
    )
    .join('')
  const feelers = [-1, 1]
    .map(
      side =>
        limb(`M${50 + side * 9} 18Q${50 + side * 12} 8 ${50 + side * 22} 7`) +
        solid(disc(50 + side * 23, 7, 4.4), tone.navy, 10, 0.2),
    )
    .join('')
  const spots = [
    [31, 50, 7.5],
    [69, 50, 7.5],
    [36, 74, 6.5],
    [64, 74, 6.5],
  ]
  return (
    legs +
    feelers +
    solid(oval(50, 28, 23, 18), tone.navy, 40, 0.07) +
    solid(back, tone.red, 76, 0.045) +
    inside(
      back,
      stroke('M50 20V96', tone.red.deep, 3.6) +
        spots.map(([x, y, r]) => fill(disc(x, y, r), tone.navy.deep)).join(''),
    ) +
    [-1, 1]
      .map(
        side => fill(disc(50 + side * 10, 25, 7), '#ffffff') + fill(disc(50 + side * 9, 26, 3.6), night.ink),
      )
      .join('') +
    glint(30, 38, 7, 3.2, -42, 0.85)
  )
}
