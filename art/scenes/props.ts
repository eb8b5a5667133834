// Things that several film stills need: wheels with teeth, chains, a biplane, bare trees.
import { type Lamp, lit } from './actors.ts'
import {
  blob,
  dark,
  dice,
  group,
  light,
  line,
  linear,
  many,
  oval,
  type Pt,
  points,
  poly,
  radial,
  ribbon,
  shape,
  soft,
} from './kit.ts'

const round = (x: number, y: number, r: number) =>
  `M${x - r} ${y}a${r} ${r} 0 1 0 ${2 * r} 0a${r} ${r} 0 1 0 ${-2 * r} 0Z`
/** A toothed wheel of iron with `arms` spokes; `thick` shows its side below. */
export function cog(
  x: number,
  y: number,
  r: number,
  teeth: number,
  color: string,
  o: { turn?: number; arms?: number; thick?: number; tooth?: number } = {},
): string {
  const { arms = 6, thick = r * 0.08, tooth = r * 0.12 } = o,
    step = (Math.PI * 2) / teeth,
    at = (a: number, d: number): Pt => [Math.cos(a) * d, Math.sin(a) * d],
    rim = poly(
      Array.from({ length: teeth }, (_, i) => {
        const a = i * step
        return [
          at(a, r - tooth),
          at(a + step * 0.14, r),
          at(a + step * 0.46, r),
          at(a + step * 0.6, r - tooth),
        ]
      }).flat(),
    ),
    gaps = Array.from({ length: arms }, (_, i) => {
      const a = (i * Math.PI * 2) / arms,
        w = Math.PI / arms - 0.13,
        [far, near] = [r * 0.72, r * 0.34]
      const [p, q, s, t] = [at(a - w, far), at(a + w, far), at(a + w * 0.72, near), at(a - w * 0.72, near)]
      return `M${p}A${far} ${far} 0 0 1 ${q}L${s}A${near} ${near} 0 0 0 ${t}Z`
    }).join(''),
    turn = o.turn ?? 0,
    hole = 'fill-rule="evenodd"'
  return (
    group(
      `translate(${x + thick * 0.5} ${y + thick}) rotate(${turn})`,
      shape(rim + gaps, dark(color, 0.6), hole),
    ) +
    group(
      `translate(${x} ${y}) rotate(${turn})`,
      shape(
        rim + gaps,
        radial(
          0,
          0,
          r,
          [0, light(color, 0.2)],
          [0.6, color],
          [0.8, light(color, 0.22)],
          [1, dark(color, 0.1)],
        ),
        hole,
      ),
      line(round(0, 0, r * 0.8), dark(color, 0.35), r * 0.012),
      line(gaps, dark(color, 0.45), r * 0.016),
      many(teeth >> 1, i => {
        const [px, py] = at(i * step * 2, r * 0.76)
        return oval(px, py, r * 0.018, r * 0.018, dark(color, 0.5))
      }),
      shape(
        round(0, 0, r * 0.24),
        linear(0, -r * 0.24, 0, r * 0.24, [0, light(color, 0.5)], [1, dark(color, 0.3)]),
      ),
      shape(round(0, 0, r * 0.13), dark(color, 0.55)),
      many(6, i => {
        const [px, py] = at(i * 1.0472 + 0.3, r * 0.185)
        return oval(px, py, r * 0.02, r * 0.02, dark(color, 0.6))
      }),
    )
  )
}
/** A smooth outline that is the same on both sides of x = 0, given by its right half from top to bottom. */
export const both = (half: string) => {
  const right = points(half),
    left = right.map(([x, y, c]): Pt => [-x, y, c]).reverse()
  return blob([...right, ...left.filter(([x]) => x)])
}
/** Draws something and its mirror image on the other side of x = 0; `side` tells them apart. */
export const pair = (draw: (side: 1 | -1) => string) => draw(1) + group('scale(-1 1)', draw(-1))
/** A spanner with its grip at 0, 0. */
export const spanner = (len: number, color: string, turn: number) =>
  group(
    `rotate(${turn})`,
    shape(`M${-len * 0.1}-1H${len * 0.72}V1H${-len * 0.1}Z`, color),
    shape(
      `M${len * 0.68}-1.6Q${len * 0.78}-4 ${len * 0.98}-3.4L${len * 0.86}-.9V.9L${len * 0.98} 3.4Q${len * 0.78} 4 ${len * 0.68} 1.6Z`,
      color,
    ),
  )
/** A hanging chain of round links. */
export const chain = (x: number, y1: number, y2: number, link: number, color: string, lamp?: Lamp) => {
  const art = many(Math.ceil((y2 - y1) / (link * 1.5)), i => {
    const y = y1 + (i + 0.5) * link * 1.5
    return i % 2
      ? line(`M${x} ${y - link * 0.8}V${y + link * 0.8}`, color, link * 0.34)
      : `<ellipse cx="${x}" cy="${y}" rx="${link * 0.55}" ry="${link}" fill="none" stroke="${color}" stroke-width="${link * 0.34}"/>`
  })
  return lamp ? lit(lamp, link * 0.12, art) : art
}
/** A broken line with square ends: planks, stitches, sleepers, road marks. */
export const dashes = (d: string, color: string, width: number, pattern: string, more = '') =>
  `<path d="${d}" fill="none" stroke="${color}" stroke-width="${width}" stroke-dasharray="${pattern}" ${more}/>`
/** A biplane of wood and cloth flying to the right, 160 long; `people` sit behind its edge. */
export const biplane = (lamp: Lamp, color: string, wing: string, people = '') =>
  lit(
    lamp,
    1.4,
    shape('M-78-30Q-62-30-58-10L-52-2L-74 0Z', color),
    people,
    shape(
      'M44-13C60-12 60 12 44 13L8 16C-20 14-56 6-78 0L-76-8C-50-10-30-14-10-14Z',
      linear(0, -16, 0, 16, [0, light(color, 0.25)], [1, dark(color, 0.25)]),
    ),
    shape('M-46-46H30L40-39H-38Z', wing),
    shape('M-48 18H34L44 26H-40Z', dark(wing, 0.12)),
    line('M-34-40L-38 20M18-40L24 20M-4-40L-2-14M10-40L14-12', dark(color, 0.5), 2.6),
    line('M-36-40L22 20M18-40L-38 20', dark(color, 0.4), 0.8),
    shape('M-96-8H-62L-58-3H-92Z', wing),
    line('M6 16L2 36M24 16L22 36', dark(color, 0.5), 3),
    oval(12, 38, 11, 11, '#2c2440'),
    oval(12, 38, 4.4, 4.4, '#d8c8b8'),
  ) +
  oval(60, 0, 4, 38, '#ffffff', 'opacity=".35"') +
  line('M59-36V36', dark(wing, 0.35), 1.6)
/** A bare tree that forks from a trunk of width `w` at x, y up to height `h`; `bend` leans it with the wind. */
export function bareTree(
  x: number,
  y: number,
  h: number,
  w: number,
  color: string,
  seed = 1,
  bend = 0,
): string {
  const r = dice(seed)
  const grow = (px: number, py: number, a: number, l: number, t: number, depth: number): string => {
    const kink = (r() - 0.5) * 0.7,
      mid: Pt = [px + Math.sin(a + kink) * l * 0.5, py - Math.cos(a + kink) * l * 0.5],
      end: Pt = [px + Math.sin(a) * l, py - Math.cos(a) * l],
      own = shape(ribbon([[px, py], mid, end], [t, t * 0.8, t * 0.62], 8, true), color)
    if (!depth) return own
    const forks = depth > 2 && r() < 0.5 ? 3 : 2
    return (
      own +
      many(forks, i =>
        grow(
          end[0],
          end[1],
          a * 0.8 + bend + (i - (forks - 1) / 2) * (0.75 + r() * 0.4) + (r() - 0.5) * 0.3,
          l * (0.62 + r() * 0.2),
          t * 0.6,
          depth - 1,
        ),
      )
    )
  }
  return grow(x, y, bend * 0.6, h * 0.34, w, 5)
}
/** A motorcycle riding to the right, its axles at y = 0 and about 230 long; `rider` sits at -16, -66 with a hand at 56, -92. */
export const motorbike = (lamp: Lamp, color: string, rider = '') => {
  const wheel = (x: number) =>
    lit(lamp, 2.4, oval(x, 0, 41, 41, '#1c1428')) +
    oval(x, 0, 30, 30, '#6a6078') +
    oval(x, 0, 27, 27, '#2a2238') +
    many(12, i =>
      line(`M${x} 0L${x + Math.cos(i * 0.5236) * 27} ${Math.sin(i * 0.5236) * 27}`, '#b8b0c8', 1.4),
    ) +
    oval(x, 0, 7, 7, '#d8d0e4')
  return (
    wheel(-88) +
    wheel(94) +
    lit(
      lamp,
      2,
      shape(soft('-140,-34! -120,-52 -80,-54 -50,-44! -60,-38 -100,-44'), color),
      shape(soft('56,-46! 84,-52 122,-40 134,-22! 110,-36 80,-42'), color),
      shape(soft('-36,-36! 34,-44! 44,-10 26,16 -26,18 -44,-8'), '#5a5268'),
    ) +
    many(5, i => line(`M${-24 + i * 2} ${-26 + i * 8}H${28 - i * 2}`, '#b8b0c8', 3)) +
    oval(4, 6, 13, 13, '#d8d0e4') +
    line('M-20 16Q-60 24-132 14', '#d8d0e4', 8) +
    line('M-20 14Q-60 22-132 12', '#ffffff', 2) +
    line('M94 0L62-84L50-92M-88 0L-34-10M-88 0L-56-46', '#a8a0b8', 6) +
    lit(
      lamp,
      2.4,
      shape(soft('-84,-62 -20,-64 -4,-54! -20,-46 -78,-48'), '#2a2030'),
      shape(soft('-12,-54! 0,-76 40,-78 62,-62! 40,-44 0,-44'), color),
    ) +
    lit(lamp, 1.4, oval(76, -78, 13, 14, '#d8d0e4')) +
    rider +
    line('M48-94L66-98', '#1c1428', 6)
  )
}
/** A town bicycle that looks to the right: the wheels 35 in radius, their hubs at -52 and 52 and y = 0. `rim` is the colour of bright metal. */
export const bicycle = (
  lamp: Lamp,
  color: string,
  o: { rim?: string; saddle?: string; rider?: string } = {},
) => {
  const metal = o.rim ?? '#e4e8f4',
    wheel = (x: number) =>
      `<circle cx="${x}" cy="0" r="33" fill="none" stroke="${dark(color, 0.55)}" stroke-width="4.6"/><circle cx="${x}" cy="0" r="30" fill="none" stroke="${metal}" stroke-width="1.3"/>` +
      line(
        many(9, i => {
          const [c, s] = [Math.cos(i * 0.349) * 29, Math.sin(i * 0.349) * 29]
          return `M${(x - c).toFixed(1)} ${(-s).toFixed(1)}L${(x + c).toFixed(1)} ${s.toFixed(1)}`
        }),
        metal,
        0.6,
      ) +
      oval(x, 0, 3.6, 3.6, metal)
  return (
    wheel(-52) +
    wheel(52) +
    line('M-86-12A36 36 0 0 1-34-32M20-18A36 36 0 0 1 84-16', color, 3) +
    lit(lamp, 0.9, line('M-52 0L-2 4L-18-50L34-48L-2 4M-52 0L-18-50M52 0L34-48L30-64', color, 4.4)) +
    line('M-2 4L-8 17M-14 18H-2M-2 4L4-9M-2-10H10', metal, 2.4) +
    `<circle cx="-2" cy="4" r="8.4" fill="none" stroke="${metal}" stroke-width="1.8"/>` +
    line('M-2-4.4L-52-3M-2 12.4L-52 3M-18-50L-21-62', metal, 1.3) +
    (o.rider ?? '') +
    lit(lamp, 0.8, shape(soft('-38,-66 -22,-67 -4,-64! -14,-59 -36,-59'), o.saddle ?? '#4a3434')) +
    line('M30-64L34-70L20-71', metal, 2.8) +
    line('M23-71.4H10', '#2a2430', 4) +
    lit(lamp, 0.6, oval(41, -54, 5.4, 5.8, metal))
  )
}
