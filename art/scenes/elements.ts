// Elements set free: fire, water and curls of hair that follow a way given as points.
import { curve, dark, dice, light, line, many, mix, oval, type Pt, ribbon, shape } from './kit.ts'
import { sample } from './toon.ts'

const widthAt = (widths: number[], t: number) => {
  const u = t * (widths.length - 1),
    i = Math.min(widths.length - 2, Math.floor(u))
  return widths[i]! + (widths[i + 1]! - widths[i]!) * (u - i)
}
/** `count` places along a way with its direction there: x, y, dx, dy, part of the way. */
const march = (way: Pt[], count: number) => {
  const mid = sample(way, count)
  return mid.map((p, i) => {
    const a = mid[Math.max(0, i - 1)]!,
      b = mid[Math.min(count - 1, i + 1)]!,
      l = Math.hypot(b[0] - a[0], b[1] - a[1]) || 1
    return [p[0], p[1], (b[0] - a[0]) / l, (b[1] - a[1]) / l, i / (count - 1)] as const
  })
}
/** Points on an arc from one angle to the other, in degrees: 0 right, 90 below. */
export const arc = (x: number, y: number, rx: number, from: number, to: number, ry = rx): Pt[] =>
  Array.from({ length: 9 }, (_, i) => {
    const a = ((from + ((to - from) * i) / 8) * Math.PI) / 180
    return [x + Math.cos(a) * rx, y + Math.sin(a) * ry]
  })
/** The way beside another: `off` 1 runs along the right edge of a band of these widths, -1 along the left one, 0 in the middle. */
export const beside = (way: Pt[], widths: number[], off: number, count = 24): Pt[] =>
  march(way, count).map(([x, y, dx, dy, t]) => {
    const w = (widthAt(widths, t) / 2) * off
    return [x - dy * w, y + dx * w]
  })

/** Fire that burns from the start of the way to its end; `lick` is the length of its tongues, `colors` run from the edge to the heart. */
export function blaze(
  way: Pt[],
  widths: number[],
  o: { seed?: number; lick?: number; colors?: string[]; count?: number } = {},
): string {
  const { seed = 1, lick = 24, count = 6, colors = ['#d8282c', '#ff7a1f', '#ffc23a', '#fff6c0'] } = o
  return many(colors.length, layer => {
    const r = dice(seed + layer),
      k = 1 - (layer / colors.length) * 0.92,
      steps = march(way, count * 2 + 1),
      last = steps.at(-1)!
    const at = ([x, y, dx, dy, t]: (typeof steps)[0], out: number, on: number) => {
      const w = (widthAt(widths, t) / 2) * k * out
      return `${(x - dy * w + dx * on).toFixed(1)} ${(y + dx * w + dy * on).toFixed(1)}`
    }
    const end = at(last, 0, lick * 1.3 * k ** 2)
    // Up one side and down the other; each tongue swells, then hollows out below its tip.
    const tongues = (s: number) =>
      Array.from({ length: count }, (_, i) => {
        const [low, mid, high] = steps.slice(i * 2, i * 2 + 3) as [
            (typeof steps)[0],
            (typeof steps)[0],
            (typeof steps)[0],
          ],
          l = lick * k * (0.7 + r() * 0.7)
        return [
          at(low, s * 0.86, 0),
          at(mid, s * 1.25, 0),
          at(high, s * 1.32, l),
          at(high, s * 0.8, l * 0.2),
          at(high, s * 0.86, 0),
        ]
      })
    const up = tongues(-1).map(
        ([, bulge, tip, hollow, foot], i) => `Q${bulge} ${tip}Q${hollow} ${i === count - 1 ? end : foot}`,
      ),
      down = tongues(1)
        .reverse()
        .map(([root, bulge, tip, hollow]) => `Q${hollow} ${tip}Q${bulge} ${root}`)
    return shape(
      `M${at(steps[0]!, -0.86, 0)}${up.join('')}${down.join('')}Q${at(steps[0]!, 0, -widths[0]! * 0.3 * k)} ${at(steps[0]!, -0.86, 0)}Z`,
      colors[layer]!,
    )
  })
}

/** Water that swings through the air like a ribbon: currents within, foam that reaches out of the edge on `side`. */
export function surge(
  way: Pt[],
  widths: number[],
  o: { color?: string; foam?: string; seed?: number; side?: 1 | -1; claws?: number; streaks?: number } = {},
): string {
  const { color = '#2f7ac8', foam = '#ffffff', seed = 1, side = 1, claws = 12, streaks = 16 } = o,
    r = dice(seed)
  const part = (off: number, from: number, to: number, w: number, c: string) => {
    const pts = beside(way, widths, off, 60).slice(Math.floor(from * 59), Math.ceil(to * 59) + 1)
    return pts.length > 2 ? shape(ribbon(pts, [0, w, w * 0.8, 0], 20), c) : ''
  }
  const wide = Math.max(...widths)
  return (
    shape(ribbon(way, widths, 44), color) +
    part(-side * 0.62, 0, 1, wide * 0.3, dark(color, 0.4)) +
    many(streaks, i => {
      const from = r() * 0.7,
        c = [light(color, 0.25), mix(color, foam, 0.7), dark(color, 0.25), foam][i % 4]!
      return part(r() * 1.6 - 0.8, from, Math.min(1, from + 0.2 + r() * 0.4), wide * (0.04 + r() * 0.07), c)
    }) +
    part(side * 0.9, 0, 1, wide * 0.2, foam) +
    march(beside(way, widths, side, 40), claws + 2)
      .slice(1, -1)
      .map(([x, y, dx, dy, t]) => {
        // A claw of foam curls forwards over the edge, with drops before it.
        const w = widthAt(widths, t),
          s = Math.min(w, 40 + w * 0.34) * (0.2 + r() * 0.16),
          at = (a: number, b: number): Pt => [
            x + (dx * a - dy * side * b) * s,
            y + (dy * a + dx * side * b) * s,
          ]
        const hook = [at(-1.3, -0.3), at(-0.4, 0.75), at(0.7, 0.8), at(1.15, 0.1)]
        const drop = at(1.5 + r(), 0.7 + r())
        return (
          oval(...(at(-0.1, 0.1) as [number, number]), s * 0.62, s * 0.62, foam) +
          shape(
            ribbon(hook, [s * 0.95, s * 0.8, s * 0.45, 0], 12, true),
            foam,
            `stroke="${mix(color, foam, 0.45)}" stroke-width="${(s * 0.09).toFixed(1)}"`,
          ) +
          oval(drop[0], drop[1], s * 0.17, s * 0.17, foam)
        )
      })
      .join('')
  )
}

/** A curl of hair that winds round the way like a corkscrew; `turn` is where the first loop begins, 0 to 1. */
export const ringlet = (way: Pt[], widths: number[], color: string, turn = 0, shine = light(color, 0.4)) => {
  const length = way.reduce(
      (sum, p, i) => (i ? sum + Math.hypot(p[0] - way[i - 1]![0], p[1] - way[i - 1]![1]) : 0),
      0,
    ),
    wide = Math.max(...widths),
    loops = length / (wide * 0.95)
  const coil = curve(
    march(way, Math.max(8, Math.round(loops * 7))).map(([x, y, dx, dy, t]): Pt => {
      const a = (t * loops + turn) * Math.PI * 2,
        w = widthAt(widths, t) / 2,
        [off, on] = [Math.sin(a) * w, Math.cos(a) * w * 0.7]
      return [x - dy * off + dx * on, y + dx * off + dy * on]
    }),
  )
  return (
    line(coil, dark(color, 0.45), wide * 0.5) +
    line(coil, color, wide * 0.36) +
    line(coil, shine, wide * 0.08)
  )
}
