import { hats, type Lamp, type Limb, lit, pose } from '../actors.ts'
import { figure } from '../figure.ts'
import {
  dark,
  dice,
  glow,
  group,
  light,
  line,
  linear,
  many,
  mix,
  oval,
  type Pt,
  poly,
  rect,
  shape,
  soft,
  vignette,
  W,
} from '../kit.ts'

/** A hall decked for Christmas: a small boy on the landing has let a paint can swing at two burglars on the stairs. */
export default function paintCan(): string {
  const r = dice(24),
    lamp: Lamp = { from: [-0.3, -0.95], rim: '#ffe6a0', shade: '#3a0f2e', depth: 0.5 },
    step = (i: number): Pt => [300 + i * 44, 262 + i * 25],
    hues = ['#ff5a4a', '#ffd23a', '#4fb0ff', '#6fe07a']
  const frame = (x: number, y: number, w: number, h: number, c: string) =>
    lit(
      lamp,
      1.4,
      rect(x, y, w, h, '#c8923a'),
      rect(x + 6, y + 6, w - 12, h - 12, linear(0, y, 0, y + h, [0, light(c, 0.5)], [1, c])),
    ) +
    oval(x + w / 2, y + h * 0.42, w * 0.13, w * 0.15, dark(c, 0.35)) +
    shape(
      `M${x + w * 0.24} ${y + h - 6}Q${x + w / 2} ${y + h * 0.45} ${x + w * 0.76} ${y + h - 6}Z`,
      dark(c, 0.35),
    )
  // Fir garland with lamps between two points.
  const garland = (a: Pt, b: Pt, sag: number, n: number) => {
    const at = (t: number): Pt => [
      a[0] + (b[0] - a[0]) * t,
      a[1] + (b[1] - a[1]) * t + Math.sin(t * Math.PI) * sag,
    ]
    return (
      many(n * 7, i => {
        const [x, y] = at(i / (n * 7)),
          q = r() * 6.3
        return line(`M${x} ${y}l${Math.cos(q) * 11} ${Math.sin(q) * 11}`, mix('#1f6a3e', '#5fae4e', r()), 3)
      }) +
      many(n, i => {
        const [x, y] = at((i + 0.5) / n),
          c = hues[i % 4]!
        return glow(x, y + 4, 17, c, 0.8) + oval(x, y + 4, 4, 5, light(c, 0.4))
      })
    )
  }
  const can = group(
    'translate(502 206) rotate(-44)',
    shape('M-30-26Q0-70 30-26', 'none', 'stroke="#e8eef8" stroke-width="4"'),
    lit(
      lamp,
      2.4,
      rect(
        -33,
        -26,
        66,
        74,
        linear(-33, 0, 33, 0, [0, '#8fa0c0'], [0.3, '#f4f8ff'], [0.7, '#a8b6d0'], [1, '#5a6a90']),
      ),
      rect(-33, -8, 66, 40, '#e84a4a'),
      oval(0, -26, 33, 9, '#dfe8f6'),
      oval(0, 48, 33, 8, '#7a8ab0'),
    ),
    oval(0, -26, 26, 6, '#e84a4a'),
    shape(soft('-32,-26 -18,-24 -20,-10 -24,4 -28,14 -33,0'), '#ff8a7a'),
  )
  const stairs = poly([
    [0, 262],
    ...Array.from({ length: 15 }, (_, i): Pt[] => [step(i), [step(i)[0], step(i + 1)[1]]]).flat(),
    [960, 640],
    [0, 640],
  ])
  const baluster = (x: number, y: number) =>
    rect(x - 3.5, y - 78, 7, 78, linear(x - 4, 0, x + 4, 0, [0, '#fff6e4'], [1, '#c89a90'])) +
    oval(x, y - 42, 6, 9, '#f4dcc8')
  const burglar = (
    i: number,
    h: number,
    coat: string,
    hat: string,
    more: string,
    o: { bulk?: number; lean: number; arms: [Limb, Limb]; legs: string },
  ) =>
    figure(step(i)[0] + 22, step(i + 1)[1] + 1, h, pose(o.lean, ...o.arms, [-14, 6], [22, -14], -6), {
      flip: true,
      lamp,
      mood: 'shock',
      turn: 0.5,
      bulk: o.bulk,
      hair: '#3a2a2e',
      top: coat,
      legs: o.legs,
      shoes: '#2a1c30',
      hat,
      chest: more,
    })
  return (
    rect(0, 0, W, 540, linear(0, 0, W, 0, [0, '#d8754e'], [0.5, '#b8483e'], [1, '#6e2238'])) +
    many(25, i => rect(i * 40, 0, 19, 540, '#ffd29a', 'opacity=".1"')) +
    many(70, i =>
      group(
        `translate(${(i % 14) * 72 + (Math.floor(i / 14) % 2) * 36} ${30 + Math.floor(i / 14) * 66})`,
        shape('M0-9Q6 0 0 9Q-6 0 0-9Z', '#ffdca0', 'opacity=".22"'),
      ),
    ) +
    glow(430, 40, 430, '#ffd98a', 0.75) +
    frame(372, 60, 62, 78, '#5a7a9a') +
    frame(690, 96, 74, 92, '#7a5a8e') +
    frame(806, 176, 60, 74, '#4f8a7a') +
    frame(60, 40, 58, 72, '#8a5a4e') +
    // A round window above, snow behind it.
    lit(lamp, 2, oval(584, 66, 52, 52, '#fff0d8')) +
    oval(584, 66, 43, 43, linear(0, 20, 0, 110, [0, '#1c3a7e'], [1, '#5a8ad0'])) +
    many(24, () => {
      const a = r() * 6.3,
        d = Math.sqrt(r()) * 39
      return oval(584 + Math.cos(a) * d, 66 + Math.sin(a) * d, 1.8, 1.8, '#ffffff')
    }) +
    line('M584 23V109M541 66H627', '#fff0d8', 5) +
    // Landing and stairs with a red runner.
    shape(stairs, linear(0, 262, 0, 540, [0, '#e8b890'], [0.4, '#a8685a'], [1, '#4e2444'])) +
    many(15, i => {
      const [x, y] = step(i)
      return (
        rect(x - 44, y, 46, 7, '#c83444') +
        rect(x - 44, y, 46, 2, '#ff9a80') +
        rect(x - 2, y, 4, 26, '#8a1c3c')
      )
    }) +
    rect(0, 262, 300, 7, '#c83444') +
    rect(0, 262, 300, 2, '#ff9a80') +
    many(8, i =>
      rect(18 + i * 118, 330 + i * 36, 92, 300, 'none', 'stroke="#6a3450" stroke-width="3" opacity=".5"'),
    ) +
    // The boy: cap of fair hair, red jumper, both hands up in triumph.
    oval(226, 265, 44, 5, '#5a1430', 'opacity=".5"') +
    figure(226, 264, 186, pose(4, [-122, -164], [104, 150], [-8, -2], [10, 4]), {
      lamp,
      hair: '#f0c468',
      mood: 'smile',
      turn: 0.7,
      top: '#2f8a5a',
      legs: '#c8a06a',
      shoes: '#f4f0f0',
      bulk: 1.15,
      chest: line('M-7 12L-3.5 15L0 12L3.5 15L7 12M-7 18L-3.5 21L0 18L3.5 21L7 18', '#fff0d8', 1.5),
    }) +
    // Banister before him, garlanded.
    many(4, i => baluster(26 + i * 42, 264)) +
    rect(0, 180, 176, 9, '#fff3dc') +
    lit(lamp, 2, rect(162, 168, 18, 98, '#fff3dc'), oval(171, 160, 13, 13, '#e8b84a')) +
    garland([0, 188], [164, 188], 26, 7) +
    burglar(9, 236, '#5a5a74', hats.wool('#2f3a5e'), shape('M-4 0Q0 4 4 0L3 10H-3Z', '#8a3a44'), {
      lean: 12,
      arms: [
        [-60, -160],
        [64, 160],
      ],
      legs: '#3a4a72',
    }) +
    burglar(6, 200, '#8a6a44', hats.wool('#3a2a3e'), shape('M-4 0Q0 4 4 0L3 10H-3Z', '#3f6a5a'), {
      bulk: 1.28,
      lean: 18,
      arms: [
        [-150, -170],
        [100, 140],
      ],
      legs: '#5a4a5e',
    }) +
    line('M280-10L464 166', '#f6e0b0', 4) +
    many(3, i =>
      line(
        `M${342 - i * 14} ${184 + i * 24}Q${400 - i * 10} ${226 + i * 14} ${452 + i * 6} ${222 + i * 14}`,
        '#fff6d8',
        3,
        `opacity="${0.8 - i * 0.2}"`,
      ),
    ) +
    can +
    // The tree reaches into the picture from the hall below.
    many(7, j =>
      many(26, i => {
        const t = i / 25 - 0.5,
          w = 46 + j * 23
        return line(
          `M${92 + t * w} ${330 + j * 30}l${t * 34} ${20 + r() * 12}`,
          mix('#0f4a34', '#4f9a4e', r() * 0.8),
          6,
        )
      }),
    ) +
    many(22, i => {
      const j = i % 7,
        x = 92 + (r() - 0.5) * (50 + j * 26),
        y = 340 + j * 30,
        c = hues[i % 4]!
      return glow(x, y, 22, c, 0.75) + oval(x, y, 5, 5, light(c, 0.45))
    }) +
    glow(92, 320, 60, '#fff0a0', 0.9) +
    shape(
      poly(
        Array.from(
          { length: 10 },
          (_, i): Pt => [
            92 + Math.sin(i * 0.628) * (i % 2 ? 9 : 22),
            318 - Math.cos(i * 0.628) * (i % 2 ? 9 : 22),
          ],
        ),
      ),
      '#ffe07a',
    ) +
    vignette(0.5, '#2a0826')
  )
}
