// Hair of people seen near: locks that flow from one line to the next.
import { dark, dice, light, linear, many, mix, type Pt, points, poly, ribbon, shape } from './kit.ts'
import { sample } from './toon.ts'

export interface Tresses {
  seed?: number
  /** How many locks, and how wide each is in its middle. */
  count?: number
  width?: number
  /** Where along the hair the light lies, 0 at the roots and 1 at the tips, and its colour. */
  sheen?: number
  sun?: string
  /** How far locks stray from their line, in pixels. */
  stray?: number
}
/** Long hair between `guides`: lines from root to tip given as text, each with as many points as the others. */
export function tresses(color: string, guides: string[], o: Tresses = {}): string {
  const r = dice(o.seed ?? 1),
    { count = 60, width = 9, sheen = 0.3, stray = 3 } = o,
    lines = guides.map(g => sample(points(g), 12)),
    all = lines.flat(),
    [top, foot] = [Math.min(...all.map(p => p[1])), Math.max(...all.map(p => p[1]))],
    tones = [-0.3, -0.16, -0.08, 0, 0.07].map(t => {
      const c = t < 0 ? dark(color, -t) : light(color, t),
        bright = mix(c, o.sun ?? light(color, 0.6), 0.38)
      return linear(
        0,
        top,
        0,
        foot,
        [0, dark(c, 0.2)],
        [sheen * 0.5, c],
        [sheen, bright],
        [sheen * 1.5, c],
        [1, dark(c, 0.3)],
      )
    })
  /** The line that lies at part u (0 to 1) of the way over all guides. */
  const between = (u: number, off = 0): Pt[] => {
    const at = u * (lines.length - 1),
      i = Math.min(lines.length - 2, Math.floor(at)),
      t = at - i
    return lines[i]!.map(([x, y], k) => {
      const [a, b] = lines[i + 1]![k]!,
        d = (off * k) / 11
      return [x + (a - x) * t + d, y + (b - y) * t + Math.abs(d) * 0.4]
    })
  }
  return (
    many(lines.length - 1, i => shape(poly([...lines[i]!, ...lines[i + 1]!.toReversed()]), tones[0]!)) +
    many(count, i => {
      // Steps of the golden section: spread evenly, and neighbours overlap in no order.
      const u = (i * 0.618034) % 1,
        w = width * (0.6 + r() * 0.8)
      return shape(
        ribbon(between(u, (r() - 0.5) * 2 * stray), [w * 0.5, w, w, w * 0.8, w * 0.12], 12),
        tones[Math.floor(r() * 5)]!,
      )
    })
  )
}
