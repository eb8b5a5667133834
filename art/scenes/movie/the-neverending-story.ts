import { type Lamp, lit, pose } from '../actors.ts'
import { face } from '../faces.ts'
import { figure } from '../figure.ts'
import {
  birds,
  cloud,
  dice,
  fog,
  glow,
  group,
  line,
  linear,
  many,
  oval,
  type Pt,
  points,
  ribbon,
  shape,
  sky,
  soft,
  vignette,
} from '../kit.ts'
import { sample, spark } from '../toon.ts'

/** Through pink morning clouds winds a long white dragon with a dog's friendly head; a boy rides on its neck, arms thrown up. */
export default function luckyFlight(): string {
  const r = dice(164),
    lamp: Lamp = { from: [0.7, -0.7], rim: '#fff8d0', shade: '#7a3a8a', depth: 0.42 },
    white = '#fdf1f4'
  // The body winds from far left over the clouds to the head near us on the right.
  const spine: Pt[] = [
      [70, 196],
      [150, 128],
      [250, 150],
      [300, 250],
      [250, 350],
      [320, 420],
      [450, 392],
      [530, 300],
      [610, 236],
    ],
    widths = [5, 16, 32, 50, 70, 88, 104, 98, 86],
    mid = sample(spine, 120),
    wide = (t: number) => {
      const u = t * 8,
        j = Math.min(7, Math.floor(u))
      return widths[j]! + (widths[j + 1]! - widths[j]!) * (u - j)
    },
    side = (i: number) => {
      const a = mid[Math.max(0, i - 1)]!,
        b = mid[Math.min(119, i + 1)]!,
        l = Math.hypot(b[0] - a[0], b[1] - a[1])
      return [(b[0] - a[0]) / l, (b[1] - a[1]) / l] as const
    }
  const part = (from: number, to: number) =>
    lit(
      lamp,
      3,
      shape(
        ribbon(
          mid.slice(from, to),
          Array.from({ length: 12 }, (_, k) => wide((from + ((to - 1 - from) * k) / 11) / 119)),
          to - from,
        ),
        linear(0, 120, 0, 440, [0, '#fff6ee'], [0.6, white], [1, '#a898e4']),
      ),
    ) +
    // Pearly scales in rows, a mane of fur along the back
    many(to - from, k => {
      const i = from + k,
        [x, y] = mid[i]!,
        [dx, dy] = side(i),
        w = wide(i / 119) / 2
      return many(5, m => {
        const o = (m - 2 + (i % 2) * 0.5) * 0.36 * w
        return Math.abs(o) > w * 0.8
          ? ''
          : oval(
              x - dy * o,
              y + dx * o,
              w * 0.19,
              w * 0.15,
              ['#f4c8d8', '#d8ccf4', '#ffe6c0'][(i + m) % 3]!,
              'opacity=".42"',
            )
      })
    })
  const mane = (from: number, to: number) =>
    many((to - from) * 2, k => {
      const i = from + (k >> 1),
        [x, y] = mid[i]!,
        [dx, dy] = side(i),
        w = wide(i / 119) / 2,
        l = w * (0.5 + r() * 0.4) * (i > 52 && i < 84 ? 0.34 : 1)
      const [bx, by] = [x + dy * w * 0.93, y - dx * w * 0.93]
      return shape(
        `M${bx + dx * 6} ${by + dy * 6}Q${bx + dy * l * 0.9} ${by - dx * l * 0.9} ${bx + dy * l - dx * l * 1.1} ${by - dx * l - dy * l * 1.1}Q${bx - dx * l * 0.5} ${by - dy * l * 0.4} ${bx - dx * 6} ${by - dy * 6}Z`,
        k % 4 ? '#fff6f8' : '#f8dfea',
      )
    })
  const foot = (x: number, y: number, turn: number, k: number) =>
    group(
      `translate(${x} ${y}) rotate(${turn}) scale(${k})`,
      lit(
        lamp,
        2,
        shape(ribbon(points('0,-20 18,22 0,54'), [44, 30, 24], 12, true), white),
        shape(soft('-16,46 14,44 30,60 20,70 -14,70 -24,60'), white),
      ),
      line('M-6 60v10M6 60v10M18 58v9', '#b888b8', 2.4),
    )
  // ---- the head: long soft muzzle, hanging ears, laughing eyes ----
  const lock = (d: string, c = '#ffffff') => lit(lamp, 1.6, shape(soft(d), c))
  const head = group(
    'translate(672 200) rotate(-4) scale(1.12)',
    // Beard and neck fur in soft locks
    [
      '-44,14! -84,52 -112,104! -60,86 -20,44!',
      '-30,30! -54,84 -70,126! -26,96 8,50!',
      '-8,44! -22,92 -24,132! 12,96 28,52!',
      '18,50! 18,88 26,118! 44,88 48,52!',
    ]
      .map((d, i) => lock(d, i % 2 ? '#fff6f4' : '#f8e2ec'))
      .join('') + lock('-34,-46! -78,-40 -112,-4 -110,44 -88,58 -66,26 -44,0', '#f4d4dc'),
    lit(
      lamp,
      3,
      shape(
        soft('-56,-8 -40,-58 6,-72 46,-50 74,-24 128,-12 148,10 138,34 96,40 44,50 -10,56 -46,34'),
        linear(0, -72, 0, 56, [0, '#ffffff'], [0.6, white], [1, '#e0b4d4']),
      ),
    ),
    // Smile with the lower jaw
    lit(lamp, 2, shape(soft('6,44! 50,44 98,36 128,34! 118,54 84,66 40,66 14,58'), '#f4dce8')),
    shape(soft('16,46! 56,46 100,38 122,34! 108,50 76,56 40,56'), '#b8486a'),
    shape(soft('40,52 70,46 92,46 80,56 56,58'), '#ff9aa8'),
    shape(soft('120,-14 142,-16 154,0 146,12 130,10 120,0'), '#6a3a62'),
    oval(136, -8, 6, 3, '#f0c8e0', 'opacity=".8"'),
    oval(38, -14, 15, 16, '#ffffff'),
    oval(42, -13, 10.5, 12, '#5a3418'),
    oval(42, -13, 6, 7, '#241028'),
    oval(38, -18, 3.8, 4, '#ffffff'),
    line('M20-14Q34-36 56-18', '#7a4a72', 4),
    line('M22-36Q38-50 58-36', '#e8b8d0', 8),
    many(5, i => oval(92 + i * 9, 18 + (i % 2) * 7, 2, 2, '#c890b8')),
    lock('-26,-58! -60,-66 -84,-38 -90,14 -74,44 -52,32 -44,-6 -22,-30', '#fff4f0'),
    line('M-62-36Q-74 4-68 28', '#e0b4d0', 3),
    lock('-10,-66! -6,-96 24,-100 36,-72! 26,-78 10,-70 2,-64'),
    lock('10,-70! 24,-92 50,-86 54,-58! 40,-68 24,-64', '#fff4f0'),
  )
  const boy = figure(548, 232, 226, pose(-6, [-140, -166], [148, 166], [34, -34], [58, -22], -8), {
    view: 'side',
    on: 'hips',
    lamp,
    top: '#c8503a',
    legs: '#5a4a7a',
    shoes: '#6a3a3a',
    head: 1.2,
    bulk: 0.95,
    face: face({ hair: '#7a4a2c', style: 'mop', mouth: 'laugh', eyes: 'wide', turn: 0.6 }),
    chest: line('M4 2V30', '#ffd98a', 0.9) + line('M-5 30H5', '#5a2a30', 1.6),
    behind: shape(soft('0,2! -9,4 -15,14 -19,24! -8,18 -2,14'), '#ffcf5a'),
  })
  const tower = (x: number, y: number, w: number, h: number, c: string, shade: string, seed: number) =>
    many(4, i =>
      cloud(
        x + (i % 2 ? 1 : -1) * w * 0.1 * i,
        y - (h * (3 - i)) / 4 + 10,
        w * (0.62 + i * 0.16),
        c,
        shade,
        seed + i,
      ),
    )
  return (
    sky([0, '#3a5cc0'], [0.34, '#9a6cd0'], [0.62, '#f47aa0'], [1, '#ffc890']) +
    glow(790, 360, 420, '#fff0b0', 0.95) +
    oval(790, 372, 44, 44, '#fffbe0') +
    many(13, i => {
      const a = Math.PI + 0.12 + i * 0.24
      return shape(
        `M790 372L${790 + Math.cos(a - 0.03) * 900} ${372 + Math.sin(a - 0.03) * 900}L${790 + Math.cos(a + 0.03) * 900} ${372 + Math.sin(a + 0.03) * 900}Z`,
        linear(
          790,
          372,
          790 + Math.cos(a) * 700,
          372 + Math.sin(a) * 700,
          [0, '#fff6d0', 0.38],
          [1, '#fff6d0', 0],
        ),
      )
    }) +
    tower(880, 470, 330, 300, '#ffb4b8', '#a85cb4', 3) +
    tower(80, 520, 380, 260, '#f8a0bc', '#8a54b8', 8) +
    cloud(420, 120, 260, '#ffc4cc', '#a878d0', 5, 0.9) +
    birds(4, 640, 90, 120, 6, '#7a4a9a') +
    part(0, 52) +
    mane(2, 50) +
    cloud(214, 372, 300, '#ffb8c0', '#b868b4', 12) +
    foot(330, 416, 34, 1) +
    part(50, 120) +
    mane(50, 112) +
    foot(470, 410, -24, 1.15) +
    boy +
    foot(618, 322, -58, 1) +
    head +
    cloud(690, 566, 520, '#ffdccc', '#e88aa8', 21) +
    cloud(180, 576, 520, '#ffc8cc', '#c870ac', 33) +
    fog(530, 60, '#fff0e0', 0.5, 3) +
    many(26, () => spark(100 + r() * 720, 70 + r() * 400, 3 + r() * 7, '#ffffff', 'opacity=".85"')) +
    vignette(0.25, '#5a1c6a')
  )
}
