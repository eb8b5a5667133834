// What lies on a body: cords, buttons, trimmings; sleeves with the hands that come out of them.
import { sample } from '../draw.ts'
import { type Arm, arm, creases, downArm, type Hand, hand, plain } from './body.ts'
import { type Look, place, rgb, type Solid, type Things } from './photo.ts'
import { chart, clamp, type Field, len, melt, noise, norm, points, step, type V3, way } from './solids.ts'

const { max, min, round, sin, sqrt } = Math

/** Where the front of a surface lies at x, y, and which way it looks there. */
function onto(under: Field, x: number, y: number): { at: V3; front: V3 } {
  let z = 3
  for (let i = 0; i < 90 && z > -3; i++) {
    const d = under(x, y, z)
    if (d < 0.001) break
    z -= d * 0.8
  }
  const e = 0.02,
    slope = (i: number) => {
      const v: V3 = [0, 0, 0]
      v[i] = e
      return under(x + v[0], y + v[1], z + v[2]) - under(x - v[0], y - v[1], z - v[2])
    },
    n = [0, 1, 2].map(slope),
    l = norm(n)
  return { at: [x, y, z], front: n.map(v => v / l) as V3 }
}
/** Puts things on a surface, at a point seen from the front; their z axis points away from it. */
export const pin = (under: Field, x: number, y: number, ...things: Things[]): Solid[] => {
  const { at, front } = onto(under, x, y)
  return place({ at, up: [0, 1, 0.001], front }, ...things)
}

/** A cord that follows a line, seen from the front, over a surface: rope, strap, seam, chain (`beads` apart) or twisted yarn. */
export function cord(
  under: Field,
  way: string,
  r: number,
  look: Solid['look'],
  o: { beads?: number; twist?: number; flat?: number; lift?: number } = {},
): Solid {
  const pts = sample(points(way), 28),
    { beads, twist, flat = 1, lift = 0.8 } = o,
    long = [0]
  for (let i = 1; i < pts.length; i++)
    long.push(long[i - 1] + len(pts[i][0] - pts[i - 1][0], pts[i][1] - pts[i - 1][1]))
  /** How far a point lies beside the line (negative on its other side), and how far along it. */
  const measure = (x: number, y: number) => {
    let [d, at, side] = [1e9, 0, 1]
    for (let i = 1; i < pts.length; i++) {
      const [ax, ay] = pts[i - 1],
        ux = pts[i][0] - ax,
        uy = pts[i][1] - ay,
        t = clamp(((x - ax) * ux + (y - ay) * uy) / (ux * ux + uy * uy + 1e-9)),
        px = x - ax - ux * t,
        py = y - ay - uy * t,
        e = px * px + py * py
      if (e >= d) continue
      d = e
      at = long[i - 1] + (long[i] - long[i - 1]) * t
      side = ux * py - uy * px > 0 ? 1 : -1
    }
    return [sqrt(d) * side, at]
  }
  const xs = pts.map(([x]) => x),
    ys = pts.map(([, y]) => y),
    room = r * 1.5 + 0.05,
    frame = [min(...xs) - room, min(...ys) - room, max(...xs) + room, max(...ys) + room],
    beside = chart((x, y) => Math.abs(measure(x, y)[0]), frame, 200),
    signed = twist ? chart((x, y) => measure(x, y)[0], frame, 200) : beside,
    along = beads || twist ? chart((x, y) => measure(x, y)[1], frame, 200) : beside
  return {
    field: (x, y, z) => {
      const d = under(x, y, z) - r * lift
      if (d > 0.3 || z < -0.5) return max(d, 0.1)
      const w = beside(x, y)
      if (!beads) return (len(d / flat, w) - r) * min(1, flat)
      const at = along(x, y) / beads
      return len(d, w, (at - round(at)) * beads) - r
    },
    look,
    relief: twist
      ? (x, y, z) => {
          const turn = Math.atan2(under(x, y, z) - r * lift, signed(x, y))
          return (
            r * 0.28 * (Math.abs(sin(along(x, y) * twist + turn * 1.5)) - 0.5) +
            r * 0.06 * noise(x * 40, y * 40, z * 40)
          )
        }
      : undefined,
  }
}

/** A round button with a rim. */
export const button = (r: number, look: Look): Solid => ({
  field: (x, y, z) => {
    const w = len(x, y),
      dome = len(w, z + r * 1.1) - r * 1.5
    return max(min(max(dome, w - r), len(w - r * 0.92, z - r * 0.12) - r * 0.13), -z - 0.03)
  },
  look,
})
export const brass: Look = { color: rgb('#e8b04a'), metal: 1, gloss: 0.62 }
export const gold: Look = { color: rgb('#ffc84e'), metal: 1, gloss: 0.7 }
export const silver: Look = { color: rgb('#dfe6f0'), metal: 1, gloss: 0.72 }
export const iron: Look = { color: rgb('#6a6e7c'), metal: 1, gloss: 0.45 }
export const leather = (color: string): Look => plain(color, { gloss: 0.42 })
export const wool = (color: string): Look => plain(color, { gloss: 0.05, fuzz: 0.5 })
export const satin = (color: string): Look => plain(color, { gloss: 0.55, fuzz: 0.3 })

export interface Sleeves extends Pick<Arm, 'thick' | 'cuff'> {
  shoulder?: V3
  /** Of the hands: skin or gloves. */
  look: Look
  size?: number
  sleeve: Solid['look']
  /** Cloth that ends at the wrist, as a shirt's cuff does. */
  hem?: Look
  relief?: Field
  /** The coat or shirt that the sleeves belong to. */
  on?: Solid
  /** Rolled sleeves and long gloves cover a part of the arm, see `downArm`; the rest is bare, as `flesh`. */
  cover?: [number, number]
  flesh?: Look
}
/**
 * Gives the tool for a person's arms: the side of the picture (-1 left, 1 right); where the wrist is, which way fingers and
 * palm go, and perhaps which way the elbow points; how the hand closes; and what it holds.
 */
export const arms =
  (o: Sleeves) =>
  (side: -1 | 1, pose: string, grip?: Hand['grip'], ...held: Things[]): Solid[] => {
    const [wrist, up, front, elbow = [side, -0.6, -0.2] as V3] = way(pose),
      [x, y, z] = o.shoulder ?? [1.1, -2.25, -0.3]
    return reach({ ...o, side, wrist, up, front, elbow, grip, shoulder: [x * side, y, z] }, held)
  }
type Reach = Omit<Sleeves, 'shoulder'> & Arm & Omit<Hand, 'at' | 'left'> & { side: -1 | 1 }
/** An arm in its sleeve, the hand, and what the hand holds. */
function reach({ sleeve, hem, relief, on, cover, ...o }: Reach, held: Things[]): Solid[] {
  const { wrist, up, side, size = 1, thick = 1, cuff = 1 } = o,
    l = norm(up),
    back = (k: number) => wrist.map((v, i) => v - (up[i] / l) * k) as V3
  const r = 0.21 * thick * cuff
  const ring = (a: number, b: number, radius: number, look: Solid['look']): Solid => ({
    field: (() => {
      const [p, q] = [back(a), back(b)],
        d = q.map((v, i) => v - p[i]),
        h = norm(d)
      return (x, y, z) => {
        const [u, v, w] = [x - p[0], y - p[1], z - p[2]],
          t = (u * d[0] + v * d[1] + w * d[2]) / h,
          out = sqrt(max(0, u * u + v * v + w * w - t * t)) - radius,
          [m, n] = [out + 0.03, Math.abs(t - h / 2) - h / 2 + 0.03]
        return min(max(m, n), 0) + len(max(m, 0), max(n, 0)) - 0.03
      }
    })(),
    look,
  })
  const limb = arm({ ...o, wrist: back(0.12) }),
    down = downArm(o),
    cloth: Field = (x, y, z) => {
      const t = down(x, y, z)
      return cover ? step(cover[0] - 0.02, cover[0] + 0.02, t) * step(cover[1] + 0.02, cover[1] - 0.02, t) : 1
    },
    folded = relief ?? creases(o),
    { flesh = o.look } = o
  // the seam at the shoulder is soft
  const whole: Field = (x, y, z) => {
    const d = limb(x, y, z)
    if (d > 0.28) return d
    const thick = cover ? (d - 0.035 * cloth(x, y, z)) * 0.8 : d
    return on ? melt(thick, on.field(x, y, z), 0.25) : thick
  }
  return [
    {
      field: whole,
      look: cover
        ? (x, y, z) =>
            cloth(x, y, z) < 0.5 ? flesh : typeof sleeve === 'function' ? sleeve(x, y, z) : sleeve
        : sleeve,
      relief: (x, y, z) => folded(x, y, z) * cloth(x, y, z),
    },
    ...(cover ? [] : [ring(0.34, 0.06, r + 0.05, sleeve)]),
    ...(hem ? [ring(0.2, -0.04, r + 0.012, hem)] : []),
    ...hand({ ...o, at: wrist, left: side > 0, size }, ...held),
  ]
}
