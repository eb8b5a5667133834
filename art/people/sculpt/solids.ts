// Solids for sculpted pictures: each is a distance from a point to its surface, negative inside. x runs to the right of the
// picture, y up, z towards us.
import { blob, type Pt, points } from '../draw.ts'

export { points }

export type V3 = [number, number, number]
/** Distance to a surface. It may be too small, never much too large, or rays pass through. */
export type Field = (x: number, y: number, z: number) => number

const { abs, max, min, sqrt, cos, sin, floor, PI } = Math
/** Length of a line with these sides; `Math.hypot` takes ten times as long. */
export const len = (x: number, y: number, z = 0) => sqrt(x * x + y * y + z * z)

export const norm = (v: number[]) => len(v[0], v[1], v[2])
export const unit = (v: V3) => v.map(c => c / norm(v)) as V3

/** The smaller of two distances; surfaces nearer than `k` melt into each other. */
export function melt(a: number, b: number, k: number): number {
  const h = k - abs(a - b)
  return h <= 0 ? min(a, b) : min(a, b) - (h * h) / (4 * k)
}
/** The larger of two distances with a rounded edge: what two solids share. */
export const meet = (a: number, b: number, k: number) => -melt(-a, -b, k)
export const clamp = (v: number, low = 0, high = 1) => min(max(v, low), high)
export const step = (from: number, to: number, v: number) => {
  const t = clamp((v - from) / (to - from))
  return t * t * (3 - 2 * t)
}

// ---- shapes ----
export function egg(x: number, y: number, z: number, a: number, b: number, c: number): number {
  const [i, j, k] = [1 / a, 1 / b, 1 / c],
    [u, v, w] = [x * i, y * j, z * k],
    r = sqrt(u * u + v * v + w * w)
  return r < 1e-4 ? -min(a, b, c) : (r * (r - 1)) / len(u * i, v * j, w * k)
}
export const eggAt =
  ([cx, cy, cz]: V3, [a, b, c]: V3): Field =>
  (x, y, z) =>
    egg(x - cx, y - cy, z - cz, a, b, c)
export const ball =
  ([cx, cy, cz]: V3, r: number): Field =>
  (x, y, z) =>
    len(x - cx, y - cy, z - cz) - r
/** A rod from a to b with round ends; its radius changes from ra to rb. */
export function rod([ax, ay, az]: V3, [bx, by, bz]: V3, ra: number, rb = ra): Field {
  const [dx, dy, dz] = [bx - ax, by - ay, bz - az],
    l = 1 / (dx * dx + dy * dy + dz * dz || 1)
  return (x, y, z) => {
    const [px, py, pz] = [x - ax, y - ay, z - az],
      t = clamp((px * dx + py * dy + pz * dz) * l)
    return len(px - dx * t, py - dy * t, pz - dz * t) - (ra + (rb - ra) * t * t * (3 - 2 * t))
  }
}
/** A box with half sizes a, b, c and round edges. */
export const box =
  ([cx, cy, cz]: V3, [a, b, c]: V3, r = 0.02): Field =>
  (x, y, z) => {
    const [u, v, w] = [abs(x - cx) - a + r, abs(y - cy) - b + r, abs(z - cz) - c + r]
    return len(max(u, 0), max(v, 0), max(w, 0)) + min(max(u, v, w), 0) - r
  }
/** A ring round the y axis. */
export const ring =
  ([cx, cy, cz]: V3, radius: number, r: number): Field =>
  (x, y, z) =>
    len(len(x - cx, z - cz) - radius, y - cy) - r

// ---- outlines ----
/** Distance to a flat outline. */
export type Outline = (x: number, y: number) => number

/** Points in space from text: `0,1,2 3,4,5`. */
export const way = (text: string): V3[] =>
  text
    .trim()
    .split(/\s+/)
    .map(p => p.split(',').map(Number) as V3)
/** A closed outline through points given as text, smooth but for its corners. */
export function outline(text: string | Pt[], detail = 5): Outline {
  const edge = flat(
    blob((typeof text === 'string' ? points(text) : text).map(([x, y, c]) => [x * 1e3, y * 1e3, c])),
    detail,
  )
  const n = edge.length / 2
  let [left, right, low, high] = [1e9, -1e9, 1e9, -1e9]
  for (let i = 0; i < n; i++) {
    left = min(left, edge[2 * i])
    right = max(right, edge[2 * i])
    low = min(low, edge[2 * i + 1])
    high = max(high, edge[2 * i + 1])
  }
  const exact: Outline = (x, y) => {
    let [d, s] = [1e9, 1]
    for (let i = 0, j = n - 1; i < n; j = i++) {
      const ex = edge[2 * j] - edge[2 * i],
        ey = edge[2 * j + 1] - edge[2 * i + 1],
        wx = x - edge[2 * i],
        wy = y - edge[2 * i + 1],
        t = clamp((wx * ex + wy * ey) / (ex * ex + ey * ey || 1)),
        bx = wx - ex * t,
        by = wy - ey * t
      d = min(d, bx * bx + by * by)
      const [a, b, c] = [wy >= 0, y < edge[2 * j + 1], ex * wy > ey * wx]
      if ((a && b && c) || (!a && !b && !c)) s = -s
    }
    return s * sqrt(d)
  }
  const room = 0.1 + (right - left + high - low) * 0.03
  return chart(exact, [left - room, low - room, right + room, high + room])
}
/** The same heights, read from a fine chart: much faster where many points ask. */
export function chart(heights: Outline, [left, low, right, high]: number[], cells = 150): Outline {
  const w = max(right - left, high - low) / cells,
    nx = Math.ceil((right - left) / w) + 1,
    ny = Math.ceil((high - low) / w) + 1,
    at = new Float32Array(nx * ny)
  for (let j = 0; j < ny; j++)
    for (let i = 0; i < nx; i++) at[j * nx + i] = heights(left + i * w, low + j * w)
  // blended over three by three heights, so that surfaces stay smooth
  return (x, y) => {
    const u = clamp((x - left) / w, 0.5, nx - 1.501),
      v = clamp((y - low) / w, 0.5, ny - 1.501),
      i = floor(u + 0.5),
      j = floor(v + 0.5),
      a = u - i,
      b = v - j,
      a0 = 0.5 * (0.5 - a) * (0.5 - a),
      a1 = 0.75 - a * a,
      a2 = 0.5 * (0.5 + a) * (0.5 + a),
      k = (j - 1) * nx + i,
      l = k + nx,
      m = l + nx,
      d =
        (at[k - 1] * a0 + at[k] * a1 + at[k + 1] * a2) * 0.5 * (0.5 - b) * (0.5 - b) +
        (at[l - 1] * a0 + at[l] * a1 + at[l + 1] * a2) * (0.75 - b * b) +
        (at[m - 1] * a0 + at[m] * a1 + at[m + 1] * a2) * 0.5 * (0.5 + b) * (0.5 + b),
      ox = max(left - x, x - right, 0),
      oy = max(low - y, y - high, 0)
    return ox + oy > 0 ? d + sqrt(ox * ox + oy * oy) * 0.9 : d
  }
}
/** Corner points of path data made of M, C and Z, in thousandths. */
function flat(d: string, detail: number): Float64Array {
  const out: number[] = []
  let [x, y] = [0, 0]
  for (const [, command, rest] of d.matchAll(/([MC])([^MCZ]*)/g)) {
    const v = (rest.match(/-?[\d.]+/g) ?? []).map(Number)
    if (command === 'C')
      for (let i = 1; i <= detail; i++) {
        const t = i / detail,
          m = 1 - t,
          at = (p: number, a: number, b: number, c: number) =>
            p * m ** 3 + 3 * a * m * m * t + 3 * b * m * t * t + c * t ** 3
        out.push(at(x, v[0], v[2], v[4]) / 1e3, at(y, v[1], v[3], v[5]) / 1e3)
      }
    ;[x, y] = v.slice(-2)
  }
  return Float64Array.from(out)
}
/** An outline given thickness: it lies in the plane z, `deep` to both sides, with round edges. */
export const plate =
  (shape: Outline, z0: number, deep: number, r = 0.02): Field =>
  (x, y, z) => {
    const [u, v] = [shape(x, y) + r, abs(z - z0) - deep + r]
    return min(max(u, v), 0) + len(max(u, 0), max(v, 0)) - r
  }
/** An outline turned round the y axis: x is the distance from the axis. */
export const turnery =
  (shape: Outline): Field =>
  (x, y, z) =>
    shape(sqrt(x * x + z * z), y)

// ---- combinations ----
export const join =
  (k: number, ...parts: Field[]): Field =>
  (x, y, z) => {
    let d = parts[0](x, y, z)
    for (let i = 1; i < parts.length; i++) d = melt(d, parts[i](x, y, z), k)
    return d
  }
export const oneOf =
  (...parts: Field[]): Field =>
  (x, y, z) => {
    let d = 1e9
    for (const part of parts) d = min(d, part(x, y, z))
    return d
  }
export const cut =
  (whole: Field, away: Field, k = 0.02): Field =>
  (x, y, z) =>
    meet(whole(x, y, z), -away(x, y, z), k)
/** Remembers the last answer: several layers ask about the same point one after the other. */
export function remember(field: Field): Field {
  const last = new Float64Array(4).fill(NaN) // numbers kept in variables would be made anew each time
  return (x, y, z) => {
    if (x !== last[0] || y !== last[1] || z !== last[2]) {
      last[3] = field(x, y, z)
      last[0] = x
      last[1] = y
      last[2] = z
    }
    return last[3]
  }
}
/**
 * A layer that lies on `under`, as cloth, hair or paint do: cut out by an outline seen from the front, and `thick` high.
 * `side` 1 keeps the front alone, -1 the back, 0 both.
 */
export const wrap =
  (
    under: Field,
    shape: Outline | undefined,
    thick: number,
    side: 1 | 0 | -1 = 1,
    round = thick * 0.6,
    z0 = 0,
  ): Field =>
  (x, y, z) => {
    const d = under(x, y, z) - thick
    if (d > 0.3) return d
    let region = shape ? shape(x, y) : -1e9
    if (side) region = max(region, (z0 - z) * side)
    return meet(meet(d, region, round), -d - thick * 2, round)
  }

// ---- placing ----
/**
 * Angles in degrees: `turn` looks to the right of the picture, `nod` down, `tilt` leans the top to the right. Or say which way
 * the solid's own y axis (`up`) and z axis (`front`) go.
 */
export type Place = {
  at?: V3
  turn?: number
  nod?: number
  tilt?: number
  up?: V3
  front?: V3
  size?: number
  mirror?: boolean
}
/** Rows of the solid's own axes in the picture. */
export function axes({ turn = 0, nod = 0, tilt = 0, up, front = [0, 0, 1], mirror }: Place): V3[] {
  const s = mirror ? -1 : 1
  if (up) {
    const y = unit(up),
      x = unit(cross(y, front)),
      z = cross(x, y)
    return [x.map(v => v * s) as V3, y, z]
  }
  const [a, b, c] = [turn, nod, tilt].map(v => (v * PI) / 180),
    [ca, sa, cb, sb, cc, sc] = [cos(a), sin(a), cos(b), sin(b), cos(c), sin(c)]
  const spin = ([x, y, z]: V3): V3 => {
    const [y1, z1] = [y * cb - z * sb, y * sb + z * cb],
      [x2, z2] = [x * ca + z1 * sa, -x * sa + z1 * ca]
    return [x2 * cc + y1 * sc, -x2 * sc + y1 * cc, z2]
  }
  return [spin([s, 0, 0]), spin([0, 1, 0]), spin([0, 0, 1])]
}
const cross = (a: V3, b: V3): V3 => [
  a[1] * b[2] - a[2] * b[1],
  a[2] * b[0] - a[0] * b[2],
  a[0] * b[1] - a[1] * b[0],
]

// ---- noise ----
const grains = Float32Array.from({ length: 4096 }, (_, i) => {
  const s = sin(i * 127.1 + 311.7) * 43758.5453
  return s - floor(s)
})
const grain = (x: number, y: number, z: number) =>
  grains[(Math.imul(x, 1619) + Math.imul(y, 31337) + Math.imul(z, 6971)) & 4095]
/** Soft random heights from 0 to 1, one bump a unit. */
export function noise(x: number, y: number, z: number): number {
  const [i, j, k] = [floor(x), floor(y), floor(z)],
    [u, v, w] = [x - i, y - j, z - k],
    [a, b, c] = [u * u * (3 - 2 * u), v * v * (3 - 2 * v), w * w * (3 - 2 * w)],
    row = (j: number, k: number) => grain(i, j, k) * (1 - a) + grain(i + 1, j, k) * a,
    layer = (k: number) => row(j, k) * (1 - b) + row(j + 1, k) * b
  return layer(k) * (1 - c) + layer(k + 1) * c
}
/** Round drops on a surface, one in some of the cells of a unit. */
export function drops(x: number, y: number, z: number, many = 0.5): number {
  const [i, j, k] = [floor(x), floor(y), floor(z)],
    a = grain(i, j, k)
  if (a > many) return 0
  const r = 0.16 + 0.22 * grain(k, i, j),
    d = len(x - i - 0.3 - 0.4 * grain(j, k, i), y - j - 0.3 - 0.4 * grain(j, i, k), z - k - 0.5)
  return sqrt(max(0, r * r - d * d))
}
