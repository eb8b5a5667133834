// Neck, trunk, arms and hands below a sculpted head; clothes are layers on them.
import { type Look, place, rgb, type Solid, type Things } from './photo.ts'
import {
  box,
  clamp,
  egg,
  type Field,
  join,
  len,
  melt,
  noise,
  norm,
  type Outline,
  outline,
  remember,
  rod,
  unit,
  type V3,
  wrap,
} from './solids.ts'

const { abs, exp, max, min, sqrt } = Math

export interface Build {
  /** Sizes; 1 is usual. */
  shoulders?: number
  chest?: number
  belly?: number
  neck?: number
  bust?: number
}
/** The trunk from the throat down, without arms. Shoulders lie at y -2.1. */
export function trunk({ shoulders = 1, chest = 1, belly = 1, neck = 1, bust = 0 }: Build = {}): Field {
  const bone = rod([0, -1.9, -0.3], [1.04 * shoulders, -2.26, -0.3], 0.2, 0.36)
  return remember((x, y, z) => {
    const ax = abs(x),
      t = clamp((-0.7 - y) / 1.3)
    let d = len(x, y > -0.7 ? y + 0.7 : y < -2 ? y + 2 : 0, z + 0.12 + t * 0.12) - (0.37 + 0.05 * t) * neck
    d = melt(d, egg(x, y + 3, z + 0.25, 1.08 * chest, 1.2, 0.66 * chest), 0.3)
    // collar bones and shoulders
    d = melt(d, bone(ax, y, z), 0.3)
    d = melt(d, egg(x, y + 4.5, z + 0.2, 0.98 * belly, 1.4, 0.66 * belly), 0.4)
    if (bust) d = melt(d, egg(ax - 0.42, y + 2.98, z - 0.22, 0.38 * bust, 0.4 * bust, 0.34 * bust), 0.2)
    return d
  })
}

export const plain = (color: string, more: Partial<Look> = {}): Look => ({
  color: rgb(color),
  gloss: 0.15,
  ...more,
})

/** A piece of clothing: lies on the trunk, cut out by an outline seen from the front. */
export const garment = (
  under: Field,
  shape: string | Outline | undefined,
  thick: number,
  look: Solid['look'],
  more: Partial<Solid> & { side?: 1 | 0 | -1 } = {},
): Solid => ({
  field: wrap(under, typeof shape === 'string' ? outline(shape) : shape, thick, more.side ?? 1, 0.03, -0.3),
  look,
  relief: more.relief ?? folds,
})
/** Long soft folds of cloth that hangs. */
export const folds: Field = (x, y, z) =>
  0.09 * noise(x * 2.4 + y * 0.8 + 0.7 * noise(x, y * 1.3, 3), y * 0.5, z * 1.6) +
  0.03 * noise(x * 5 - y * 2, y * 1.6, z * 4)

export interface Arm {
  /** Where the wrist is, and which way the elbow points. */
  wrist: V3
  elbow: V3
  shoulder: V3
  thick?: number
  cuff?: number
}
/** Where the elbow of an arm lies between shoulder and wrist. */
function bend(from: V3, to: V3, way: V3, upper = 1.25, lower = 1.15): V3 {
  const d = from.map((v, i) => to[i] - v) as V3,
    l = min(norm(d), (upper + lower) * 0.999),
    u = unit(d),
    a = (upper * upper - lower * lower + l * l) / (2 * l),
    h = sqrt(max(0, upper * upper - a * a)),
    along = way[0] * u[0] + way[1] * u[1] + way[2] * u[2],
    side = way.map((v, i) => v - along * u[i]),
    s = norm(side) || 1
  return from.map((v, i) => v + u[i] * a + (side[i] / s) * h) as V3
}
export function arm({ wrist, elbow, shoulder, thick = 1, cuff = 1 }: Arm): Field {
  const e = bend(shoulder, wrist, elbow)
  return join(
    0.12,
    rod(shoulder, e, 0.36 * thick, 0.28 * thick),
    rod(e, wrist, 0.28 * thick, 0.2 * thick * cuff),
  )
}

/** How far down an arm a point lies: 0 at the shoulder, 1 at the elbow, 2 at the wrist. */
export function downArm({ wrist, elbow, shoulder }: Arm): Field {
  const e = bend(shoulder, wrist, elbow)
  /** Part of the way from a to b, and the distance from it. */
  const beside = (a: V3, b: V3) => {
    const d = b.map((v, i) => v - a[i]),
      l = norm(d)
    return (x: number, y: number, z: number) => {
      const [u, v, w] = [x - a[0], y - a[1], z - a[2]],
        t = clamp((u * d[0] + v * d[1] + w * d[2]) / (l * l))
      return [t, len(u - d[0] * t, v - d[1] * t, w - d[2] * t)]
    }
  }
  const [upper, lower] = [beside(shoulder, e), beside(e, wrist)]
  return (x, y, z) => {
    const [a, far] = upper(x, y, z),
      [b, near] = lower(x, y, z)
    return far < near ? a : 1 + b
  }
}
/** Cloth bunches up across a sleeve, most at the elbow. */
export function creases(o: Arm): Field {
  const down = downArm(o)
  return (x, y, z) => {
    const t = down(x, y, z),
      near = 0.3 + 0.7 * exp(-(((t - 1) / 0.35) ** 2))
    return (
      (0.11 * noise(t * 7 + 1.6 * noise(x * 2, y * 2, z * 2), x * 1.2, z * 1.2 + y) +
        0.03 * noise(t * 15, x * 2, y * 2)) *
      near
    )
  }
}

/** How far each finger is bent, thumb first: 0 straight, 1 closed; then how far they spread. */
export const grips = {
  loose: [0.3, 0.25, 0.32, 0.4, 0.45, 0.5],
  fist: [0.75, 0.86, 0.88, 0.88, 0.86, 0],
  pinch: [0.55, 0.55, 0.5, 0.6, 0.7, 0.2],
  point: [0.8, 0.02, 0.9, 0.92, 0.9, 0],
  flat: [0.2, 0.06, 0.05, 0.05, 0.06, 0.2],
} satisfies Record<string, number[]>

export interface Hand {
  at: V3
  /** Which way the fingers go, and which way the palm looks. */
  up: V3
  front: V3
  /** The hand at the right of the picture. */
  left?: boolean
  grip?: keyof typeof grips | number[]
  look: Look
  size?: number
}
/** A hand whose wrist is at `at`; `held` are things placed in its fist, their y axis towards the thumb. */
export function hand(
  { at, up, front, left, grip = 'loose', look, size = 1 }: Hand,
  ...held: Things[]
): Solid[] {
  const g = typeof grip === 'string' ? grips[grip] : grip,
    parts: Field[] = [
      box([0, 0.27, 0], [0.2, 0.24, 0.085], 0.085),
      rod([0, -0.15, 0], [0, 0.1, 0], 0.13, 0.13),
    ]
  const finger = (root: V3, lengths: number[], r: number, bent: number, aside: number) => {
    let [p, a] = [root, bent * 0.35]
    lengths.forEach((l, i) => {
      a += bent * [0.9, 1.65, 1.1][i]
      const q: V3 = [
        p[0] + Math.sin(aside) * l * Math.cos(a),
        p[1] + Math.cos(aside) * l * Math.cos(a),
        p[2] + l * Math.sin(a),
      ]
      parts.push(rod(p, q, r * (1 - i * 0.06), r * (0.94 - i * 0.06)))
      p = q
    })
  }
  ;[-0.15, -0.05, 0.05, 0.15].forEach((x, i) => {
    const k = [0.8, 0.95, 1, 0.92][i]
    finger(
      [x, 0.47 - abs(x - 0.03) * 0.15, 0],
      [0.2 * k, 0.14 * k, 0.11 * k],
      0.062 * (0.9 + k * 0.1),
      g[4 - i],
      (x / 0.15) * g[5] * 0.16,
    )
  })
  // the thumb closes across the palm
  const t = g[0],
    a: V3 = [0.15, 0.12, 0.03],
    b: V3 = [0.3 - t * 0.08, 0.28, 0.06 + t * 0.16],
    c: V3 = [0.36 - t * 0.25, 0.44, 0.06 + t * 0.22],
    e: V3 = [0.39 - t * 0.42, 0.55 - t * 0.02, 0.06 + t * 0.2]
  parts.push(rod(a, b, 0.09, 0.075), rod(b, c, 0.075, 0.066), rod(c, e, 0.066, 0.055))
  const where = { at, up, front, mirror: left, size }
  return place(
    where,
    { field: join(0.045, ...parts), look, relief: (x, y, z) => 0.006 * noise(x * 20, y * 20, z * 20) },
    place({ at: [0, 0.5, 0.15], up: [1, 0, 0], front: [0, 0, 1] }, ...held),
  )
}
