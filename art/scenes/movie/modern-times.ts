import { type Lamp, pose } from '../actors.ts'
import { figure } from '../figure.ts'
import {
  beam,
  dice,
  glow,
  group,
  line,
  linear,
  many,
  oval,
  rect,
  shape,
  soft,
  toned,
  vignette,
  W,
} from '../kit.ts'
import { cog, spanner } from '../props.ts'

/** The heart of a factory, all in silver and sepia: two huge wheels carry a small worker through, who goes on tightening their nuts. */
export default function throughTheWheels(): string {
  const r = dice(133),
    lamp: Lamp = { from: [-0.5, -0.86], rim: '#fffaf0', shade: '#1c1624', depth: 0.55 },
    iron = '#b8aca8',
    bolt = (x: number, y: number, s: number) =>
      shape(
        `M${x - s} ${y}L${x - s / 2} ${y - s * 0.87}H${x + s / 2}L${x + s} ${y}L${x + s / 2} ${y + s * 0.87}H${x - s / 2}Z`,
        linear(x, y - s, x, y + s, [0, '#fff6e8'], [1, '#5a4e56']),
      ) + oval(x, y, s * 0.4, s * 0.4, '#4a3e48')
  const worker = group(
    'translate(520 256) rotate(-76)',
    figure(0, 0, 372, pose(16, [100, 128], [122, 168], [-8, -58], [10, -22], -44), {
      on: 'hips',
      flip: true,
      view: 'side',
      lamp,
      skin: '#f0e2d0',
      hair: '#2c2430',
      style: 'curls',
      mood: 'calm',
      top: '#e8dccc',
      sleeves: 'short',
      legs: '#5c5260',
      shoes: '#241c28',
      bulk: 1.1,
      chest:
        shape(soft('-1,10! 5.6,10! 5.8,22 5.6,33! -5.8,33! -5,22 -3,18'), '#5c5260') +
        line('M3 10Q1 2-3 0M-4 18Q-5 8-3 0', '#463c4a', 1.5) +
        oval(3.4, 12, 0.8, 0.8, '#fff6e8'),
      hat: shape(soft('4.9,2.8! 6.6,2.4 7,3.6 5.2,3.9!'), '#2c2430'),
      hold: [spanner(23, '#d8ccc4', 24), spanner(25, '#f4eade', -4)],
    }),
  )
  return toned(
    '#1a1218',
    '#fffaf0',
    rect(0, 0, W, 540, linear(0, 0, W, 540, [0, '#b8aca8'], [0.5, '#54484e'], [1, '#2a222c'])) +
      // Far behind: girders, pipes, a row of dials and a window with hazy light.
      many(9, i => rect(i * 118 - 20, 0, 12, 540, '#3e343c')) +
      many(4, i => rect(0, 70 + i * 130, W, 9, '#463a42')) +
      many(
        5,
        i =>
          oval(70 + i * 44, 46, 17, 17, '#d8ccc0') +
          line(`M${70 + i * 44} 46l${r() * 16 - 8}-9`, '#2c2430', 2),
      ) +
      glow(110, 40, 420, '#fff2dc', 0.6) +
      cog(92, 250, 150, 22, '#6c6064', { turn: 5, arms: 5 }) +
      cog(880, 214, 170, 24, '#6c6064', { turn: 2, arms: 6 }) +
      cog(770, 486, 120, 18, '#7c7074', { turn: 8, arms: 5 }) +
      cog(178, 500, 132, 20, '#7c7074', { turn: 3, arms: 5 }) +
      many(4, i => beam([60 + i * 60, -20], [320 + i * 130, 560], 20, 110, '#fff4e0', 0.16, 9)) +
      // The two wheels that bite into each other.
      cog(572, 8, 246, 26, iron, { turn: 4, arms: 7, tooth: 30, thick: 22 }) +
      cog(446, 552, 282, 30, iron, { turn: 2, arms: 7, tooth: 32, thick: 18 }) +
      many(14, i => {
        const a = -2.7 + i * 0.17
        return bolt(446 + Math.cos(a) * 232, 552 + Math.sin(a) * 232, 11)
      }) +
      many(9, i => {
        const a = 0.5 + i * 0.26
        return bolt(572 + Math.cos(a) * 196, 8 + Math.sin(a) * 196, 10)
      }) +
      worker +
      // Old film: scratches and specks of dust.
      many(5, () => {
        const x = r() * W
        return line(`M${x} 0L${x + 2} 540`, '#fff6e8', 0.8, 'opacity=".35"')
      }) +
      many(36, () => oval(r() * W, r() * 540, 0.8 + r() * 1.8, 0.8 + r(), '#fff6e8', 'opacity=".55"')) +
      vignette(0.6, '#120c16'),
  )
}
