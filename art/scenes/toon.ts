// Tools for cartoon scenes: round trees, eyes, sparks, snow and reflections, next to the scenery of `kit.ts`.
import { scatter } from '../people/draw.ts'
import { dark, dice, group, light, line, linear, oval, radial, ribbon, shape } from './kit.ts'

export { fade, sample, scatter } from '../people/draw.ts'

/** A star of light with four points. */
export const spark = (x: number, y: number, s: number, color = '#ffffff', more = '') =>
  shape(
    `M${x} ${y - s}Q${x + s * 0.08} ${y - s * 0.08} ${x + s * 0.7} ${y}Q${x + s * 0.08} ${y + s * 0.08} ${x} ${y + s}Q${x - s * 0.08} ${y + s * 0.08} ${x - s * 0.7} ${y}Q${x - s * 0.08} ${y - s * 0.08} ${x} ${y - s}Z`,
    color,
    more,
  )
/** Falling snow; near flakes are larger. */
export const snow = (seed: number, count: number, a = 0.9, bottom = 540) =>
  scatter(seed, count, r => {
    const s = 0.9 + r() ** 5 * 5
    return oval(r() * 960, r() * bottom, s, s, '#ffffff', `opacity="${(a * (0.35 + r() * 0.65)).toFixed(2)}"`)
  })
/** A round eye that looks towards `dx`, `dy` (-1 to 1). */
export const eye = (x: number, y: number, r: number, dx = 0, dy = 0, iris = '#2a1a3a', pupil = 0.5) =>
  oval(x, y, r, r * 1.1, '#ffffff') +
  oval(x + dx * r * 0.42, y + dy * r * 0.42, r * pupil, r * pupil * 1.1, iris) +
  oval(x + dx * r * 0.42 - r * 0.16, y + dy * r * 0.42 - r * 0.2, r * 0.17, r * 0.17, '#ffffff')

/** The crown of a tree or a bush: heaps of leaves, lit from above; `w` and `h` are its size around x, y. */
export function crown(
  seed: number,
  x: number,
  y: number,
  w: number,
  h: number,
  color: string,
  sun = '#fff0a0',
) {
  const r = dice(seed),
    heaps = Array.from({ length: 14 }, (_, i) => {
      const a = (i / 14) * Math.PI * 2 + r() * 0.4,
        d = i % 3 ? 0.66 : 0.24
      return [
        x + (Math.cos(a) * d * w) / 2,
        y + (Math.sin(a) * d * h) / 2,
        (0.17 + r() * 0.07) * (w + h) * 0.62,
      ] as const
    }).sort((a, b) => a[1] - b[1])
  const bottom = heaps.toReversed()
  return (
    bottom.map(([px, py, s]) => oval(px, py + s * 0.16, s, s * 0.9, dark(color, 0.35))).join('') +
    heaps
      .map(([px, py, s]) => {
        const k = Math.max(0, Math.min(1, (py - y) / h + 0.5)),
          tone = dark(color, k * 0.34)
        return oval(
          px,
          py,
          s * 0.94,
          s * 0.84,
          radial(
            px - s * 0.2,
            py - s * 0.5,
            s * 1.25,
            [0, light(tone, 0.3)],
            [0.5, tone],
            [1, dark(tone, 0.26)],
          ),
        )
      })
      .join('') +
    scatter(seed + 1, 46, () => {
      const a = r() * Math.PI * 2,
        d = Math.sqrt(r()) * 0.56,
        px = x + Math.cos(a) * d * w,
        py = y + Math.sin(a) * d * h
      return group(
        `translate(${px.toFixed(1)} ${py.toFixed(1)}) rotate(${(r() * 180).toFixed()})`,
        oval(0, 0, w * 0.028, w * 0.013, py < y ? sun : dark(color, 0.4), `opacity="${py < y ? 0.5 : 0.3}"`),
      )
    })
  )
}
/** Blades, reeds or roots: lines that taper from foot to tip, given as foot x, foot y, tip x, tip y, width. */
export const blades = (color: string, ...list: number[][]) =>
  shape(
    list
      .map(([x, y, tx, ty, w]) => {
        const mx = x! + (tx! - x!) * 0.2,
          my = y! + (ty! - y!) * 0.6
        return `M${x! - w! / 2} ${y}Q${mx - w! / 3} ${my} ${tx} ${ty}Q${mx + w! / 3} ${my} ${x! + w! / 2} ${y}Z`
      })
      .join(''),
    color,
  )
/** Ripples on water around x, y. */
export const ripples = (x: number, y: number, w: number, color: string, n = 3) =>
  Array.from({ length: n }, (_, i) => {
    const k = (w * (i + 1)) / n
    return line(
      `M${x - k} ${y}Q${x} ${y + k * 0.3} ${x + k} ${y}`,
      color,
      2.4 - i * 0.4,
      `opacity="${0.8 - i * 0.2}"`,
    )
  }).join('')
/** Water thrown up round x, y: jets `h` high that fan out to both sides, drops in the air, foam at the foot. */
export function splash(
  seed: number,
  x: number,
  y: number,
  w: number,
  h: number,
  color = '#ffffff',
  shade = '#8ac8e4',
) {
  const r = dice(seed),
    n = 17
  const jet = (i: number) => {
    const t = (i / (n - 1)) * 2 - 1 + (r() - 0.5) * 0.1,
      px = x + t * w * 0.34,
      lean = t * w * (0.14 + r() * 0.16),
      l = h * (1 - t * t * 0.6) * (0.45 + r() * 0.55),
      b = w * (0.03 + r() * 0.035),
      tip = y - l
    return (
      shape(
        ribbon(
          [
            [px, y],
            [px + lean * 0.35, y - l * 0.6],
            [px + lean, tip],
          ],
          [b * 1.9, b, b * 0.22],
          10,
        ),
        linear(0, tip, 0, y, [0, color, 0.9], [0.55, i % 3 ? color : shade, 0.8], [1, color, 1]),
      ) +
      oval(px + lean, tip, b * 0.26, b * 0.3, color) +
      scatter(seed + i * 7, 6, q => {
        const s = w * (0.003 + q() ** 2 * 0.012),
          u = 1 + q() * 0.5
        return oval(px + lean * u + (q() - 0.5) * b, y - l * (0.75 + q() * 0.5), s, s * 1.15, color)
      })
    )
  }
  // Foam: shaded heaps below, white ones on them.
  const foam = (count: number, lift: number, c: string) =>
    scatter(seed + count, count, q => {
      const a = q() * Math.PI * 2,
        d = Math.sqrt(q()),
        s = w * (0.014 + q() * 0.026) * (1.3 - d * 0.6)
      return oval(x + Math.cos(a) * d * w * 0.47, y + Math.sin(a) * d * w * 0.045 - lift, s * 1.35, s, c)
    })
  return (
    Array.from({ length: n }, (_, i) => jet(i)).join('') + foam(70, 0, shade) + foam(90, w * 0.014, color)
  )
}
