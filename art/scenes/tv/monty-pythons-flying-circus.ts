import { type Glow, haze, round } from '../form.ts'
import {
  birds,
  blur,
  clip,
  cloud,
  glow,
  group,
  light,
  line,
  many,
  oval,
  type Pt,
  points,
  rect,
  ribbon,
  shape,
  sky,
  soft,
  vignette,
} from '../kit.ts'
import { eye, sample, scatter } from '../toon.ts'

/** High above the clouds a circus tent flies on the wings of an old biplane; from a trapeze beneath it swings a python in flying goggles and scarf, and juggles teacups with its tail. */
export default function pythonOnTheTrapeze(): string {
  const sun: Glow = { from: 235, sun: '#fffbe0', shade: '#3a2a70', lit: 0.65, dim: 0.7 }
  // ---- the tent: striped roof and wall, pennants, a propeller in front, wings on both sides ----
  const roof = soft('480,14! 440,58 350,104 262,124! 300,140 480,148 660,140 698,124! 610,104 520,58'),
    wall = 'M276 128H684L664 216Q480 238 296 216Z',
    wing = (side: number) =>
      group(
        `translate(480 0) scale(${side} 1)`,
        round(sun, 6, shape(soft('110,104! 420,66 446,74 444,88 420,94 110,140!'), '#2a9a9a')),
        round(sun, 6, shape(soft('110,190! 402,170 428,178 426,192 402,196 110,220!'), '#2a9a9a')),
        line('M232 118L240 186M300 106L306 182M372 94L376 178', '#8a4a3c', 6),
        line(
          'M232 118L306 182M300 106L240 186M300 106L376 178M372 94L306 182',
          '#fff6dc',
          1.6,
          'opacity=".9"',
        ),
        ...[0, 1, 2].map(i => oval(270 + i * 56, 104 - i * 9, 9, 6, '#ffd24a')),
      )
  const tent =
    wing(-1) +
    wing(1) +
    round(
      sun,
      9,
      shape(wall, '#fff4dc'),
      clip(
        wall,
        many(9, i =>
          shape(`M${262 + i * 50} 120H${287 + i * 50}L${284 + i * 46} 240H${261 + i * 46}Z`, '#e0384a'),
        ),
      ),
    ) +
    round(
      sun,
      10,
      shape(roof, '#fff4dc'),
      clip(
        roof,
        many(8, i => shape(`M480 10L${262 + i * 55} 152H${289 + i * 55}Z`, '#e0384a')),
      ),
    ) +
    many(15, i =>
      shape(
        `M${268 + i * 28.3} ${127 + Math.sin((i / 14) * Math.PI) * 16}h28.3q-2 18-14 20q-12-2-14.3-20Z`,
        i % 2 ? '#ffd24a' : '#2a9a9a',
      ),
    ) +
    line('M480 18V-2', '#8a4a3c', 5) +
    shape('M480 0q20-6 42 5q-20 3-42 11Z', '#ffd24a') +
    // Portholes with faces of the audience.
    many(4, i => {
      const x = 330 + i * 100
      return (
        round(sun, 4, oval(x, 186, 24, 24, '#c8843a')) +
        oval(x, 186, 18, 18, '#3a4a8a') +
        oval(x, 191, 11, 12, ['#f0bc98', '#8a5a44', '#f4c8a0', '#c88a64'][i]!) +
        oval(x - 4, 189, 1.8, 2.4, '#2a1c3a') +
        oval(x + 4, 189, 1.8, 2.4, '#2a1c3a') +
        oval(x, 197, 3, 3.4, '#8a2438')
      )
    })
  const propeller = group(
    'translate(480 184)',
    `<g opacity=".4">${oval(0, 0, 76, 76, '#ffffff')}</g>`,
    round(
      sun,
      4,
      group(
        'rotate(32)',
        shape(soft('0,-8 40,-14 74,-6 74,6 40,4 0,8 -40,14 -74,6 -74,-6 -40,-4'), '#a8643a'),
      ),
      oval(0, 0, 15, 15, '#ffd24a'),
    ),
    oval(-4, -5, 4, 3, '#ffffff'),
  )
  // ---- the python: it hangs from the bar in two turns, its head comes towards us ----
  const green = '#5ab04a',
    belly = '#f4e48a'
  /** A length of its body with belly scales along one side and diamonds on its back. */
  const snake = (at: string, widths: number[], count: number, under = 1) => {
    const pts = points(at),
      band = ribbon(pts, widths, 44, true),
      way = sample(pts, count),
      wide = (t: number) => {
        const u = t * (widths.length - 1),
          i = Math.min(widths.length - 2, Math.floor(u))
        return widths[i]! + (widths[i + 1]! - widths[i]!) * (u - i)
      },
      side = (i: number, off: number): Pt => {
        const [x, y] = way[i]!,
          [a, b] = [way[Math.max(0, i - 1)]!, way[Math.min(count - 1, i + 1)]!],
          l = Math.hypot(b[0] - a[0], b[1] - a[1]) || 1,
          w = wide(i / (count - 1)) * off * under
        return [x - ((b[1] - a[1]) / l) * w, y + ((b[0] - a[0]) / l) * w]
      }
    return round(
      sun,
      9,
      shape(band, green),
      clip(
        band,
        shape(
          ribbon(
            way.map((_, i) => side(i, 0.42)),
            widths.map(w => w * 0.36),
            44,
          ),
          belly,
        ),
        many(count, i => {
          const [a, b] = [side(i, 0.25), side(i, 0.6)]
          return line(
            `M${a[0].toFixed(1)} ${a[1].toFixed(1)}L${b[0].toFixed(1)} ${b[1].toFixed(1)}`,
            '#c8a84a',
            2,
          )
        }),
        many(count >> 1, i => {
          const [x, y] = side(i * 2, -0.14),
            w = wide((i * 2) / (count - 1))
          return oval(x, y, w * 0.24, w * 0.2, '#2a6a4a') + oval(x, y, w * 0.13, w * 0.1, '#ffc83a')
        }),
      ),
    )
  }
  const bar = group(
    'translate(452 0)',
    line('M-96 234L-124 318M96 240L124 318', '#fff6dc', 5),
    line('M-140 318H140', '#8a4a3c', 14),
    line('M-138 315H138', '#ffcf8a', 4),
  )
  const teacup = (x: number, y: number, turn: number, c: string) =>
    group(
      `translate(${x} ${y}) rotate(${turn})`,
      line('M20-6q15-2 11 10t-17 9', c, 5),
      round(sun, 4, shape('M-23-14H23Q22 14 8 18H-8Q-22 14-23-14Z', c)),
      oval(0, -14, 23, 6, '#8a4a2c'),
      rect(-21, -4, 42, 5, '#ffffff', 'opacity=".8"'),
      many(3, i => oval(-12 + i * 11, -25 - (i % 2) * 9, 3.4, 4.4, '#a8643a')),
    )
  const head = group(
    'translate(636 396) rotate(-8) scale(1.06)',
    // The scarf flies behind.
    round(
      sun,
      6,
      shape(soft('-58,-26! -120,-6 -176,-30 -236,-8! -222,14 -232,30! -176,14 -120,36 -54,16!'), '#ff5a6a'),
      shape(soft('-72,-52! -34,-60! -24,48! -66,52! -82,0'), '#ff5a6a'),
    ),
    many(4, i =>
      line(`M${-100 - i * 32} ${-8 - (i % 2) * 10}L${-104 - i * 32} ${24 - (i % 2) * 8}`, '#fff4dc', 7),
    ),
    round(sun, 12, shape(soft('-48,-44 0,-64 56,-58 104,-30 124,2 112,28 60,44 0,48 -48,38 -62,0'), green)),
    shape(soft('-40,30 10,26 70,22 120,6! 114,28 60,45 0,49'), belly),
    line('M122 4Q86 28 30 22Q14 20 6 8', '#1c4a34', 5),
    oval(108, -12, 3.6, 2.8, '#1c4a34'),
    line('M120 10L152 20M152 20L170 12M152 20L166 32', '#e0284a', 5),
    // Leather cap and goggles.
    round(sun, 8, shape(soft('-54,-24! -40,-58 2,-76 46,-66! 34,-44 20,-30 6,10! -20,26 -42,18'), '#8a4a34')),
    line('M-46-6Q-10-30 34-60', '#f0c08a', 2.4, 'opacity=".7"'),
    line('M-56-16L10-34', '#3a2444', 13),
    ...[
      [20, -34, 27],
      [72, -38, 23],
    ].map(
      ([x, y, s]) =>
        round(sun, 4, oval(x!, y!, s!, s!, '#e8b04a')) +
        oval(x!, y!, s! - 7, s! - 7, '#c8f4ff') +
        eye(x!, y!, s! - 11, 0.6, 0.3, '#1c2a3a', 0.6) +
        line(`M${x! - s! + 12} ${y! - 4}q3-9 10-11`, '#ffffff', 3),
    ),
  )
  const python = snake(
      '228,398 246,462 306,482 352,440 364,372 370,300 424,262 476,300 482,376 510,440 568,452 616,414',
      [8, 20, 32, 42, 50, 55, 58, 60, 62, 62, 62, 58],
      54,
    ),
    confetti = scatter(12, 40, q => {
      const c = ['#e0384a', '#ffd24a', '#2a9a9a', '#ffffff'][Math.floor(q() * 4)]!
      return group(
        `translate(${(q() * 960).toFixed()} ${(210 + q() * 250).toFixed()}) rotate(${(q() * 360).toFixed()})`,
        rect(-5, -3, 10, 6, light(c, 0.1)),
      )
    })
  return (
    sky([0, '#4ab8dc'], [0.5, '#a8e4e0'], [1, '#fff0d0']) +
    glow(110, 70, 260, '#fffbe0', 0.8) +
    cloud(150, 330, 280, '#ffffff', '#a8c8e8', 4, 0.9) +
    cloud(840, 312, 240, '#ffffff', '#a8c8e8', 11, 0.9) +
    birds(6, 820, 260, 120, 5, '#3a6a9a') +
    haze(480, 520, 640, 90, '#ffffff', 0.8) +
    confetti +
    group('translate(0 20)', tent, propeller) +
    // It hangs over the bar: one half of its body before it, the other behind.
    python +
    bar +
    clip('M0 0H424V540H0Z', python) +
    head +
    teacup(214, 366, -10, '#ff8aa0') +
    teacup(150, 292, 24, '#ffd24a') +
    teacup(270, 286, -28, '#7ac8f0') +
    line('M184 346Q166 334 160 322M186 266Q212 250 238 262', '#ffffff', 3.4, 'opacity=".8"') +
    blur(
      1,
      cloud(90, 590, 420, '#ffffff', '#b0cce8', 7, 0.96),
      cloud(480, 622, 400, '#fffaf0', '#b8d0e8', 9, 0.96),
      cloud(850, 592, 440, '#ffffff', '#b0cce8', 2, 0.96),
    ) +
    vignette(0.2, '#2a4a8a')
  )
}
