import { type Lamp, lit, pose } from '../actors.ts'
import { figure } from '../figure.ts'
import {
  blur,
  clip,
  curve,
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
  radial,
  rect,
  shape,
  soft,
  stars,
  vignette,
  W,
} from '../kit.ts'
import { dashes } from '../props.ts'

/** The night side of the Earth hangs overhead; an astronaut on a torn tether tumbles away from a space station bursting into splinters. */
export default function tornTether(): string {
  const r = dice(174),
    lamp: Lamp = { from: [-0.8, 0.6], rim: '#ffffff', shade: '#0c1440', depth: 0.75, edge: 0.95 }
  // ---- Earth: a huge ball above us, cities along its coasts, dawn at its rim ----
  const ex = 560,
    ey = -640,
    er = 850,
    ball = `M${ex - er} ${ey}a${er} ${er} 0 1 0 ${2 * er} 0a${er} ${er} 0 1 0 ${-2 * er} 0Z`
  const land = [
    '80,-20 190,40 260,90 330,82 400,130 360,164 420,190 330,206 250,170 180,176 120,120 60,110',
    '520,-20 600,60 660,50 720,100 700,150 760,176 690,196 620,180 560,140 500,110 470,40',
    '800,10 900,40 960,90 880,120 820,90',
  ]
  // Cities: heaps of small lights, strung together by roads.
  const towns = many(30, i => {
    const d = land[i % 3]!.split(' ').map(p => p.split(',').map(Number) as [number, number]),
      [a, b] = [d[Math.floor(r() * d.length)]!, d[Math.floor(r() * d.length)]!],
      t = 0.15 + r() * 0.3,
      [x, y] = [a[0] + (b[0] - a[0]) * t, a[1] + (b[1] - a[1]) * t],
      size = 5 + r() ** 2 * 26
    return (
      oval(x, y, size * 1.6, size * 0.9, radial(x, y, size * 1.6, [0, '#ffb648', 0.55], [1, '#ffb648', 0])) +
      dashes(
        `M${a[0]} ${a[1]}Q${x + 14} ${y - 10} ${b[0]} ${b[1]}`,
        '#ffc46a',
        1.1,
        '1.4 5',
        'opacity=".55"',
      ) +
      many(26, () => {
        const q = r() * 6.283,
          e = r() ** 1.6 * size * 1.5,
          s = 0.5 + r() ** 3 * 1.5
        return oval(x + Math.cos(q) * e, y + Math.sin(q) * e * 0.6, s, s, r() < 0.4 ? '#fff8dc' : '#ffc05a')
      })
    )
  })
  const swirl = many(9, i =>
    line(
      curve([
        [30 + i * 110, 10 + ((i * 47) % 120)],
        [90 + i * 110, 40 + ((i * 47) % 120)],
        [170 + i * 110, 26 + ((i * 47) % 120)],
      ]),
      '#a8d0ff',
      9 + (i % 3) * 7,
      'opacity=".13"',
    ),
  )
  const earth =
    oval(
      ex,
      ey,
      er * 1.04,
      er * 1.04,
      radial(ex, ey, er * 1.04, [0.955, '#6ad0ff', 0.9], [1, '#3a8af0', 0]),
    ) +
    shape(ball, '#0b1a52') +
    clip(ball, blur(4, land.map(d => shape(soft(d), '#22386c')).join('')), towns, blur(5, swirl)) +
    shape(ball, radial(ex, ey, er, [0.9, '#2a6ad0', 0], [0.975, '#3a86e8', 0.75], [1, '#c8f4ff', 1])) +
    glow(130, 98, 130, '#ffe2a0', 0.9) +
    glow(130, 98, 36, '#ffffff', 1)
  // ---- the station: a truss with cells, half of it already in pieces ----
  const cell = (x: number, y: number, w: number, h: number, turn: number, broken = false) =>
    group(
      `translate(${x} ${y}) rotate(${turn})`,
      lit(
        lamp,
        1.2,
        shape(
          broken
            ? `M0 0H${w}V${h * 0.4}L${w * 0.7} ${h * 0.55}L${w * 0.84} ${h * 0.7}L${w * 0.4} ${h}L${w * 0.3} ${h * 0.86}L0 ${h}Z`
            : `M0 0H${w}V${h}H0Z`,
          linear(0, 0, w, h, [0, '#ffc46a'], [0.5, '#c8703a'], [1, '#5a2c4a']),
        ),
      ),
      line(
        many(6, i => `M0 ${(i + 1) * h * 0.14}H${w * (broken ? 0.7 : 1)}`) +
          `M${w / 2} 0V${h * (broken ? 0.75 : 1)}`,
        '#3a1c3a',
        1.1,
      ),
    )
  const can = (x: number, y: number, l: number, w: number, turn: number, c = '#dfe4f4') =>
    group(
      `translate(${x} ${y}) rotate(${turn})`,
      lit(
        lamp,
        1.4,
        rect(
          -l / 2,
          -w / 2,
          l,
          w,
          linear(0, -w / 2, 0, w / 2, [0, dark(c, 0.25)], [1, light(c, 0.5)]),
          `rx="${w * 0.24}"`,
        ),
      ),
      many(3, i => line(`M${-l * 0.3 + i * l * 0.3} ${-w / 2}V${w / 2}`, dark(c, 0.45), 1.6)),
      rect(-l * 0.1, -w * 0.2, w * 0.3, w * 0.3, '#ffd98a', 'rx="2"'),
    )
  const station = group(
    'translate(700 330) rotate(-17)',
    line('M-170 0H-40M30 4L176 16', '#c8d0e8', 7) +
      line(
        many(9, i => `M${-166 + i * 14} -5l14 10`) + many(9, i => `M${36 + i * 15} 0l15 12`),
        '#6a78a8',
        2,
      ),
    cell(-160, -96, 34, 86, 0),
    cell(-118, -96, 34, 86, 0),
    cell(-160, 10, 34, 86, 0),
    cell(-118, 10, 34, 86, 2, true),
    cell(112, -82, 34, 88, 14),
    cell(152, -70, 34, 84, 30, true),
    cell(108, 24, 34, 86, 4, true),
    cell(156, 44, 30, 80, -24),
    can(-40, 0, 96, 42, 0),
    can(48, -6, 74, 40, 14),
    can(2, -44, 34, 66, 8),
    can(4, 44, 36, 60, -18, '#c8d0e8'),
    glow(12, 4, 150, '#ff9a3a', 0.95),
    glow(12, 4, 62, '#fff4c8', 1),
    many(22, i => {
      const a = (i / 22) * 6.28 + r() * 0.2,
        l = 40 + r() * 100
      return shape(
        `M${12 + Math.cos(a - 0.06) * 12} ${4 + Math.sin(a - 0.06) * 12}L${12 + Math.cos(a) * l} ${4 + Math.sin(a) * l}L${12 + Math.cos(a + 0.06) * 12} ${4 + Math.sin(a + 0.06) * 12}Z`,
        '#fff0b0',
        'opacity=".8"',
      )
    }),
  )
  // Splinters fly from the blast, larger towards us; each draws a fine trail.
  const splinters = many(150, () => {
    const a = r() * 6.283,
      d = 70 + r() ** 0.7 * 620,
      x = 712 + Math.cos(a) * d,
      y = 334 + Math.sin(a) * d * 0.72,
      s = 1.6 + (d / 620) ** 2 * 13 * r()
    if (y < 190 && r() < 0.6) return ''
    const bit = poly(
      Array.from({ length: 4 }, (_, k): Pt => {
        const b = k * 1.57 + r()
        return [Math.cos(b) * s * (0.6 + r()), Math.sin(b) * s * (0.35 + r() * 0.5)]
      }),
    )
    return (
      line(
        `M${x} ${y}L${x - Math.cos(a) * s * 6} ${y - Math.sin(a) * s * 4.4}`,
        '#ffd8a0',
        Math.max(0.8, s * 0.12),
        'opacity=".4"',
      ) +
      group(
        `translate(${x.toFixed(1)} ${y.toFixed(1)}) rotate(${(r() * 180).toFixed()})`,
        shape(bit, mix(['#ffffff', '#ffc46a', '#a8b8e0'][Math.floor(r() * 3)]!, '#2a3468', r() * 0.4)),
      )
    )
  })
  // ---- the astronaut ----
  const helmet =
    shape(soft('0,-9.6 7,-7.4 9.4,-1 7.4,6.4 0,9 -7.4,6.4 -9.4,-1 -7,-7.4'), '#eef1fb') +
    shape(
      soft('0,-6.6 5.4,-5 7,0 5.4,4.8 0,6.4 -5.4,4.8 -7,0 -5.4,-5'),
      linear(-7, -6, 7, 6, [0, '#ffcf6a'], [0.4, '#a8582e'], [1, '#1c1c4a']),
    ) +
    shape(soft('-5,-3 -2,-5.4 2,-5 -1,-3.4 -4,0'), '#fff4d0', 'opacity=".9"') +
    oval(2.4, 2, 1.6, 0.7, '#ffb44e') +
    many(6, i => oval(-1 + i, 3.6 - (i % 2) * 0.5, 0.3, 0.3, '#ffe6a0')) +
    rect(-10, -2.6, 2.4, 5, '#c8403a', 'rx=".8"')
  const suit = figure(
    306,
    352,
    400,
    pose(0, [-112, -150], [64, 118, 0.9, 0.95], [-42, 18], [58, -26, 0.9, 1]),
    {
      on: 'hips',
      lamp,
      top: '#e8ecf8',
      legs: '#e8ecf8',
      shoes: '#c8d0e4',
      skin: '#c8d0e4',
      bulk: 1.5,
      face: helmet,
      hold: [oval(0, 0.6, 3.6, 4.2, '#c8d0e4'), oval(0, 0.6, 3.6, 4.2, '#c8d0e4')],
      behind: lit(lamp, 0.6, rect(-12, -3, 24, 31, '#b8c2de', 'rx="3"')),
      chest:
        rect(-6, 8, 12, 10, '#b8c2de', 'rx="1.4"') +
        many(3, i => oval(-3.4 + i * 3.4, 11, 1, 1, ['#e8403a', '#ffc44a', '#4ac87a'][i]!)) +
        rect(-4, 13.6, 8, 2.4, '#4a5a8e') +
        line('M-4 18Q-9 24-5 30M4 18Q9 23 6 30', '#8a98c4', 1.2) +
        shape(
          soft('-10,22! 10,22! 11,32 7,39 0,41 -7,39 -11,32'),
          linear(-10, 0, 11, 0, [0, '#c8d0e6'], [0.4, '#f4f6ff'], [1, '#b8c2de']),
        ) +
        line('M-10 28Q0 31 10 28', '#c8403a', 2),
    },
  )
  const boot = (x: number, y: number, turn: number) =>
    group(
      `translate(${x} ${y}) rotate(${turn})`,
      lit(
        lamp,
        2,
        shape(
          soft('-19,-16! 19,-16! 20,6 27,20 25,30! -22,30! -22,8'),
          linear(-20, 0, 25, 0, [0, '#dfe4f4'], [1, '#98a4cc']),
        ),
      ),
      line('M-19-12H19', '#c8403a', 6),
      rect(-23, 26, 49, 8, '#4a5688', 'rx="4"'),
    )
  const tether = (d: string) => line(d, '#6a3a4a', 7) + line(d, '#ffe6c0', 4.4)
  return (
    rect(0, 0, W, 540, linear(0, 0, 0, 540, [0, '#050a26'], [1, '#101a4a'])) +
    stars(17, 260, 540) +
    earth +
    station +
    splinters +
    tether('M560 372C520 420 500 330 470 352') +
    many(5, i => line(`M470 352q-10 ${-10 + i * 5} -17 ${-14 + i * 7}`, '#ffe6c0', 1.5)) +
    group('rotate(-38 306 340)', suit, boot(247, 500, -18), boot(362, 470, 26)) +
    tether('M324 356C380 400 372 452 420 440S440 398 452 410') +
    many(5, i => line(`M452 410q9 ${-6 + i * 4} 15 ${-12 + i * 7}`, '#ffe6c0', 1.5)) +
    many(9, i => {
      const s = 5 + r() * 12
      return group(
        `translate(${60 + i * 108} ${[500, 420, 516, 486, 508, 470, 512, 496, 440][i]}) rotate(${i * 47})`,
        lit(
          lamp,
          1,
          shape(
            `M${-s} ${-s * 0.4}L${s * 0.5} ${-s * 0.6}L${s} ${s * 0.3}L${-s * 0.4} ${s * 0.5}Z`,
            i % 2 ? '#c8703a' : '#b8c2de',
          ),
        ),
      )
    }) +
    vignette(0.4, '#03061c')
  )
}
