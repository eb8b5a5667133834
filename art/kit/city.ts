// The town behind the cinemas: sky, far houses with lit windows, beams of light. For backgrounds of any size.
import { dice } from '../people/draw.ts'
import { blur, box, corners, disc, down, edge, fill, inside, spot, stroke } from './paint.ts'
import { night, warm } from './palette.ts'

type Size = { width: number; height: number }

/** Stars that thin out towards `bottom`. */
export function stars({ width }: Size, bottom: number, count: number, seed = 1): string {
  const random = dice(seed)
  return Array.from({ length: count }, () => {
    const [x, y, r] = [random() * width, random() ** 1.5 * bottom, 0.5 + random() ** 4 * 1.6]
    return fill(disc(x, y, r), '#e8f0ff', `opacity="${(0.3 + random() * 0.6).toFixed(2)}"`)
  }).join('')
}

/** A beam of a searchlight that leans by `lean` points. */
export function beam(
  x: number,
  foot: number,
  length: number,
  lean: number,
  colour = '#8fb8ff',
  wide = 26,
): string {
  const d = `M${x - 3} ${foot}L${x + 3} ${foot}L${x + lean + wide} ${foot - length}L${x + lean - wide} ${foot - length}Z`
  return fill(d, down(`${colour}00`, `${colour}2e@0.35`, `${colour}88`), blur(d, 4))
}

type Row = {
  seed: number
  /** Where the houses stand. */
  foot: number
  /** Height of the lowest and the highest house. */
  low: number
  high: number
  colours: [roof: string, foot: string]
  /** Share of the windows that are lit. */
  lit: number
  house?: number
}
/** A row of houses from edge to edge; the middle stays lower, so that things in front of it have room. */
export function skyline({ width }: Size, { seed, foot, low, high, colours, lit, house = 44 }: Row): string {
  const random = dice(seed)
  let body = ''
  for (let x = -10; x < width; ) {
    const w = house * (0.7 + random() * 0.7)
    const side = Math.abs((x + w / 2) / (width / 2) - 1) // 1 at the edges of the picture
    const h = low + (high - low) * (0.25 + 0.75 * side) * (0.45 + random() * 0.55)
    const top = foot - h
    const roof = random()
    const d =
      roof < 0.3
        ? `M${x} ${foot}V${top + 12}H${x + w * 0.2}V${top}H${x + w * 0.8}V${top + 12}H${x + w}V${foot}Z`
        : roof < 0.5
          ? `M${x} ${foot}V${top + w * 0.2}L${x + w / 2} ${top}L${x + w} ${top + w * 0.2}V${foot}Z`
          : box(x, top, w, h + 4, 2)
    const step = 9
    let windows = ''
    for (let wy = top + 18; wy < foot - 6; wy += step * 1.25)
      for (let wx = x + 5; wx < x + w - 7; wx += step)
        if (random() < lit)
          windows += fill(
            box(wx, wy, 4.2, 6, 1),
            random() < 0.75 ? warm.light : '#8fdcff',
            `opacity="${(0.35 + random() * 0.55).toFixed(2)}"`,
          )
    body +=
      (roof > 0.82
        ? stroke(`M${x + w / 2} ${top}V${top - 18}`, colours[0], 2) +
          spot(x + w / 2, top - 19, 5, 5, '#ff4f74')
        : '') +
      fill(d, down(...colours)) +
      edge(d, 1, 1.2, night.line, 0.35) +
      inside(d, windows)
    x += w + 2
  }
  return body
}

/** Lamps on a string between two points. */
export function garland(x1: number, y1: number, x2: number, y2: number, sag: number, count: number): string {
  const point = (t: number): [number, number] => [
    x1 + (x2 - x1) * t,
    y1 + (y2 - y1) * t + 4 * sag * t * (1 - t),
  ]
  const line = Array.from({ length: 21 }, (_, i) => point(i / 20))
  const colours = [warm.light, '#ff8fa8', '#8fdcff', '#a8f58a']
  return (
    stroke(`M${line.map(([x, y]) => `${x.toFixed(1)} ${y.toFixed(1)}`).join('L')}`, '#0a1230', 1.4) +
    Array.from({ length: count }, (_, i) => {
      const [x, y] = point((i + 0.5) / count)
      const colour = colours[i % colours.length]
      return (
        spot(x, y + 3, 9, 9, colour, 0.6) +
        fill(disc(x, y + 3, 2.3), colour) +
        fill(disc(x - 0.5, y + 2.3, 0.9), '#ffffff')
      )
    }).join('')
  )
}

/** A street lamp of the given height, standing at (x, y). */
export function lamp(x: number, y: number, height: number): string {
  const k = height / 100
  const head = corners(
    [
      [x - 8 * k, y - 96 * k],
      [x + 8 * k, y - 96 * k],
      [x + 5 * k, y - 78 * k],
      [x - 5 * k, y - 78 * k],
    ],
    2 * k,
  )
  return (
    spot(x, y - 86 * k, 34 * k, 34 * k, warm.glow, 0.75) +
    stroke(`M${x} ${y}V${y - 76 * k}`, '#0c1638', 6 * k) +
    stroke(`M${x - 0.8 * k} ${y - 4 * k}V${y - 74 * k}`, '#4469ba', 2 * k) +
    fill(
      box(x - 6 * k, y - 8 * k, 12 * k, 9 * k, 2 * k),
      '#1d2f63',
      `stroke="#0c1638" stroke-width="${2 * k}"`,
    ) +
    fill(head, down(warm.core, warm.light, warm.glow), `stroke="#0c1638" stroke-width="${2.4 * k}"`) +
    fill(
      box(x - 9 * k, y - 101 * k, 18 * k, 6 * k, 3 * k),
      '#2c4688',
      `stroke="#0c1638" stroke-width="${2 * k}"`,
    )
  )
}
