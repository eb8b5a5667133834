// What lies behind the actors, out of focus: drawn in the photograph's frame of 640 x 1216.
import { group, line, linear, oval, radial, rect, type Stop, scatter, shape } from '../people/draw.ts'

export { group, line, oval, rect, scatter, shape }

const [W, H] = [640, 1216]

/** Colours from top to bottom. */
export const air = (...stops: Stop[]) => rect(0, 0, W, H, linear(0, 0, 0, H, ...stops))
export const glow = (x: number, y: number, r: number, color: string, a = 0.9) =>
  oval(
    x,
    y,
    r,
    r,
    radial(x, y, r, [0, color, a], [0.3, color, a * 0.5], [0.65, color, a * 0.15], [1, color, 0]),
  )
/** Darker corners draw the eye to the face. */
export const corners = (a = 0.5, color = '#0a0c24') =>
  rect(0, 0, W, H, radial(W / 2, H * 0.4, H * 0.62, [0.4, color, 0], [1, color, a]))
/** A long cloud, lit from below or above. */
export const cloud = (seed: number, x: number, y: number, w: number, color: string, a = 0.6) =>
  scatter(seed, 16, r => {
    const u = r() * 2 - 1,
      h = w * 0.12 * (1 - u * u * 0.8)
    return oval(
      x + u * w * 0.5,
      y - r() * h,
      w * (0.1 + r() * 0.12),
      h * (0.5 + r() * 0.5),
      color,
      `opacity="${a}"`,
    )
  })
/** Lights out of focus. */
export const lights = (seed: number, count: number, colors: string[], [x, y, w, h]: number[], size = 26) =>
  scatter(seed, count, r => {
    const [cx, cy, s] = [x + r() * w, y + r() * h, size * (0.5 + r())],
      color = colors[Math.floor(r() * colors.length)]
    return (
      oval(cx, cy, s, s, color, `opacity="${0.25 + r() * 0.45}"`) +
      `<circle cx="${cx}" cy="${cy}" r="${s}" fill="none" stroke="${color}" stroke-width="2" opacity=".5"/>`
    )
  })
/** Rows of waves from the horizon down to the lower edge, glittering below the light at x. */
export const sea = (y: number, far: string, near: string, glitter: string, x: number) =>
  rect(0, y, W, H - y, linear(0, y, 0, H, [0, far], [1, near])) +
  scatter(7, 90, r => {
    const t = r() ** 1.6,
      cy = y + 4 + t * (H - y),
      w = 20 + t * 190,
      cx = r() < 0.5 ? x + (r() - 0.5) * (60 + t * 260) : r() * W,
      on = Math.abs(cx - x) < 40 + t * 130
    return line(
      `M${cx - w / 2} ${cy}q${w / 4} ${-3 - t * 16} ${w / 2} 0t${w / 2} 0`,
      on ? glitter : far,
      2 + t * 9,
      `opacity="${on ? 0.75 : 0.35}"`,
    )
  })
/** Steam that rises from x, y and winds as it thins out. */
export const steam = (x: number, y: number, high: number, seed = 1, a = 0.3) =>
  scatter(seed, 46, (r, i) => {
    const t = i / 45,
      s = high * (0.035 + t * 0.09)
    return glow(
      x + Math.sin(t * 7 + seed) * high * (0.02 + t * 0.07) + (r() - 0.5) * s * 0.5,
      y - t * high,
      s * (0.8 + r() * 0.5),
      '#ffffff',
      a * (1 - t) ** 0.7 * Math.min(1, t * 8),
    )
  })
