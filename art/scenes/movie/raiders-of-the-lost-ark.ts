import { hats, type Lamp, lit, pose } from '../actors.ts'
import { figure } from '../figure.ts'
import { round } from '../form.ts'
import {
  blur,
  dark,
  dice,
  glow,
  light,
  line,
  many,
  oval,
  type Pt,
  perspective,
  poly,
  radial,
  rect,
  shape,
  soft,
  vignette,
  W,
} from '../kit.ts'
import { rough } from '../surface.ts'

/** In a temple passage a man with brimmed hat, whip and golden idol runs towards us, a stone ball as high as the passage at his heels. */
export default function rollingBall(): string {
  const r = dice(62),
    at = perspective(480, 236),
    lamp: Lamp = { from: [-0.75, -0.6], rim: '#ffd27a', shade: '#1c1240', depth: 0.6, edge: 0.9 }
  const quad = (a: Pt, b: Pt, c: Pt, d: Pt, fill: string, more = '') => shape(poly([a, b, c, d]), fill, more)
  // Walls of uneven blocks, darker with distance.
  const depths = [0.82, 1.02, 1.28, 1.62, 2.06, 2.7, 3.7]
  const wall = (s: 1 | -1) =>
    depths
      .slice(0, -1)
      .map((z, i) =>
        many(5, j => {
          const x = 480 + s * 420,
            y0 = -170 + j * 150,
            y1 = y0 + 147,
            far = depths[i + 1]! * 0.992,
            c = ['#b5804e', '#a06c48', '#c08f58', '#946244'][Math.floor(r() * 4)]!,
            tone = dark(c, Math.min(0.8, 0.1 + i * 0.13))
          const off = (j % 2) * 0.08 * z
          return (
            quad(at(x, y0, z + off), at(x, y0, far + off), at(x, y1, far + off), at(x, y1, z + off), tone) +
            line(`M${at(x, y0, z + off)}L${at(x, y0, far + off)}`, light(tone, 0.3), 1.5, 'opacity=".6"')
          )
        }),
      )
      .join('')
  const slabs = (y: number, c: string) =>
    depths
      .slice(0, -1)
      .map((z, i) =>
        many(4, j => {
          const x = 60 + j * 210,
            tone = dark(c, Math.min(0.8, 0.12 + i * 0.12 + r() * 0.1))
          return quad(
            at(x, y, z),
            at(x + 207, y, z),
            at(x + 207, y, depths[i + 1]! * 0.99),
            at(x, y, depths[i + 1]! * 0.99),
            tone,
          )
        }),
      )
      .join('')
  const web = (x: number, y: number, s: number, k: number) =>
    line(
      many(6, i => `M${x} ${y}l${s * Math.cos(i * 0.31) * k} ${Math.sin(i * 0.31) * k}`) +
        many(4, j => {
          const q = (j + 1) * k * 0.22
          return many(
            5,
            i =>
              `M${x + s * Math.cos(i * 0.31) * q} ${y + Math.sin(i * 0.31) * q}Q${x + s * Math.cos((i + 0.5) * 0.31) * q * 0.86} ${y + Math.sin((i + 0.5) * 0.31) * q * 0.86} ${x + s * Math.cos((i + 1) * 0.31) * q} ${y + Math.sin((i + 1) * 0.31) * q}`,
          )
        }),
      '#ffe9c4',
      1.2,
      'opacity=".5"',
    )
  const torch = (x: number, y: number, k: number) =>
    glow(x, y - 30 * k, 190 * k, '#ff9a3a', 0.85) +
    shape(`M${x - 7 * k} ${y}L${x - 4 * k} ${y + 70 * k}H${x + 4 * k}L${x + 7 * k} ${y}Z`, '#5a3426') +
    shape(
      soft(
        `${x - 13 * k},${y} ${x - 17 * k},${y - 26 * k} ${x - 4 * k},${y - 46 * k} ${x + 3 * k},${y - 74 * k}! ${x + 10 * k},${y - 44 * k} ${x + 17 * k},${y - 22 * k} ${x + 12 * k},${y}`,
      ),
      '#ff8a1f',
    ) +
    shape(
      soft(
        `${x - 7 * k},${y} ${x - 8 * k},${y - 22 * k} ${x + 2 * k},${y - 48 * k}! ${x + 9 * k},${y - 18 * k} ${x + 7 * k},${y}`,
      ),
      '#fff0a0',
    )
  const ball = 'M314 220a166 166 0 1 0 332 0a166 166 0 1 0-332 0Z'
  const crack = (d: string) =>
    line(d, '#3a2a44', 3, 'opacity=".7"') + line(d, '#ffd9a0', 1, 'opacity=".5" transform="translate(2 2)"')
  const idol =
    lit(lamp, 0.6, shape(soft('-4,6 -5,0 -3,-3 -5,-8 -3,-13 0,-14 3,-13 5,-8 3,-3 5,0 4,6'), '#ffc42e')) +
    oval(-1.8, -9, 0.9, 0.9, '#7a3a10') +
    oval(1.8, -9, 0.9, 0.9, '#7a3a10') +
    line('M-1.6-6.4H1.6M-3-1H3', '#7a3a10', 0.8)
  const whip = line('M0-2C-8 6-12 14-4 18C6 22 8 8 0 8C-10 9-8 26 6 28', '#3a2018', 1.5)
  return (
    rect(0, 0, W, 540, '#160e30') +
    glow(480, 230, 330, '#c8823e', 0.7) +
    rough(
      { grain: [30, 22], height: 0.6, seed: 4 },
      slabs(-170, '#7a5240'),
      slabs(560, '#b08050'),
      wall(-1),
      wall(1),
    ) +
    // The ball fills the passage and drives dust before it.
    oval(480, 386, 170, 26, '#0e0824', 'opacity=".7"') +
    round(
      { from: 200, sun: '#ffd27a', shade: '#120828', lit: 0.9, dim: 0.95 },
      48,
      rough(
        { grain: [44, 36], height: 0.9, seed: 8 },
        shape(
          ball,
          radial(400, 130, 330, [0, '#f0c08a'], [0.4, '#b0825e'], [0.75, '#6a4a50'], [1, '#2c1e44']),
        ),
      ),
    ) +
    many(40, () => {
      const a = r() * 6.3,
        d = Math.sqrt(r()) * 150
      return oval(
        480 + Math.cos(a) * d,
        220 + Math.sin(a) * d,
        3 + r() * 9,
        2 + r() * 6,
        r() < 0.5 ? '#4a3248' : '#ffd9a0',
        'opacity=".22"',
      )
    }) +
    crack(
      'M352 160L392 176L406 214L440 226M560 90L548 130L578 158L570 196M420 330L452 312L470 336M600 270L566 282L558 316M440 78L462 104L456 132',
    ) +
    blur(
      9,
      ...many(14, i => `${oval(300 + i * 28, 392 + (i % 3) * 9, 44, 20, '#d8a878', 'opacity=".6"')}|`).split(
        '|',
      ),
    ) +
    many(34, () => {
      const x = 270 + r() * 420,
        y = 60 + r() * 340,
        s = 2 + r() * 6
      return shape(
        poly([
          [x, y],
          [x + s * 2, y + s * 0.4],
          [x + s * 1.5, y + s * 1.8],
          [x - s * 0.4, y + s * 1.3],
        ]),
        r() < 0.5 ? '#c89a6e' : '#5a3c48',
      )
    }) +
    torch(118, 236, 1.05) +
    torch(812, 250, 0.8) +
    web(14, 8, 1, 170) +
    web(946, 8, -1, 150) +
    oval(486, 512, 120, 12, '#0e0824', 'opacity=".65"') +
    figure(480, 514, 372, pose(7, [-58, 30, 0.9], [60, 158, 0.9], [-16, 2], [26, -30, 0.66, 0.5], 3), {
      lamp,
      skin: '#d8996e',
      hair: '#4a3026',
      mood: 'shock',
      turn: 0.25,
      top: '#7a4a30',
      legs: '#a8885e',
      shoes: '#4a2e28',
      bulk: 1.12,
      hat: hats.brim('#6a4630', '#2e1c1c'),
      chest:
        shape('M-4.6 0L-3 31H4L4.6 0Q0 3.4-4.6 0Z', '#e8d2a4') +
        line('M0 3V31M-3 8L0 12L3 8', '#a8885e', 0.7) +
        line('M-6 3L7 31', '#4a2e28', 2) +
        shape('M-7.4 28H7.4V32H-7.4Z', '#4a2e28') +
        rect(-1.6, 28, 3.2, 4, '#ffc42e') +
        shape('M4 26L11 28L10 37L4 36Z', '#8a7a4e'),
      hold: [whip, idol],
    }) +
    many(26, () => oval(r() * W, r() * 520, 1 + r() * 1.6, 1 + r() * 1.6, '#ffe0a0', 'opacity=".7"')) +
    vignette(0.6, '#0c0620')
  )
}
