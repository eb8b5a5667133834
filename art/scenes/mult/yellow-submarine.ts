import { type Lamp, lit } from '../actors.ts'
import { limb } from '../folk.ts'
import { type Glow, round } from '../form.ts'
import {
  clip,
  curve,
  group,
  H,
  line,
  linear,
  many,
  oval,
  type Pt,
  radial,
  rect,
  shape,
  soft,
  W,
} from '../kit.ts'
import { scatter } from '../toon.ts'

const lamp: Lamp = { from: [-0.3, -0.95], rim: '#fffbd0', shade: '#8a2a4a', edge: 0.95, depth: 0.4 }
const pop: Glow = { from: 255, sun: '#fffbc8', shade: '#c8402a', lit: 0.7, dim: 0.6 }
const rainbow = ['#ff3d7f', '#ff8a1f', '#ffd91f', '#3fd07a', '#1fb4e8', '#7a4ae0']

/** A stout yellow submarine with a bunch of periscopes glides between a floor and a ceiling full of black holes, through ribbons of all colours; in its four portholes stand the silhouettes of four mop-headed musicians. */
export default function seaOfHoles(): string {
  // ---- floor and ceiling: rows of holes that run to the horizon ----
  const holes = (s: number) =>
    many(7, j => {
      const z = [6.9, 5.2, 4, 3.1, 2.4, 1.84, 1.36][j]!,
        y = 268 + (s * 300) / z ** 0.92,
        w = 250 / z ** 0.92
      return many(Math.ceil(W / w) + 3, i => {
        const x = 480 + (i - Math.ceil(W / w) / 2 - 0.75 + (j % 2) * 0.5) * w,
          rim = rainbow[(i * 5 + j * 2) % 6]!
        return Math.abs(x - 480) > 640
          ? ''
          : oval(x, y, w * 0.4, w * 0.15, rim) +
              oval(x, y + s * w * 0.012, w * 0.345, w * 0.118, '#1c1238') +
              (j > 4 && (i + j) % 3 === 0
                ? oval(x, y + w * 0.03 * s, w * 0.2, w * 0.05, rim, 'opacity=".55"')
                : '')
      })
    })
  // ---- ribbons of colour that wave past ----
  const band = (y: number, sway: number, phase: number, width: number) =>
    many(6, k => {
      const at = (off: number): Pt[] =>
        Array.from({ length: 13 }, (_, i) => [
          -30 + i * 86,
          y + Math.sin(i * 0.62 + phase) * sway + off * (1 + 0.35 * Math.sin(i * 0.4 + phase)),
        ])
      return line(curve(at((k - 2.5) * width)), rainbow[k]!, width * 1.5)
    })
  const sun = group(
    'translate(480 262)',
    many(12, i => {
      const a = (i / 12) * Math.PI * 2,
        b = a + Math.PI / 12,
        far = 760
      return shape(
        `M0 0L${(Math.cos(a) * far).toFixed()} ${(Math.sin(a) * far).toFixed()}L${(Math.cos(b) * far).toFixed()} ${(Math.sin(b) * far).toFixed()}Z`,
        i % 2 ? '#ffc0dc' : '#b8ecff',
        'opacity=".45"',
      )
    }),
  )

  // ---- four heads: nobody turns round, everybody plays ----
  const ink = '#2c1244'
  const mop = (d: string, extra: string) =>
    shape(soft('-22,40! -24,24 -10,16 10,16 24,24 22,40!'), ink) +
    oval(0, 0, 13, 17, ink) +
    shape(soft(d), ink) +
    extra
  const band4 = [
    mop(
      '-19,10 -21,-8 -12,-22 4,-24 18,-14 20,6 16,14 12,-2 -4,-6 -14,0',
      line('M-26 34L30 8', ink, 5) + line('M24 11L33 7', '#ffd91f', 2),
    ),
    mop(
      '-18,16 -22,-6 -10,-23 8,-23 20,-8 18,12 13,2 6,-8 -10,-6 -15,6',
      shape(soft('-10,7 0,4 10,7 12,13 0,9 -12,13'), ink) + line('M-30 20L-12 30', ink, 4),
    ),
    mop(
      '-20,20 -23,0 -14,-20 2,-25 16,-20 22,0 20,20 14,18 14,-4 0,-8 -14,-4 -14,18',
      '<circle cx="-6" cy="1" r="5.4" fill="none" stroke="#ffd91f" stroke-width="2"/><circle cx="7" cy="1" r="5.4" fill="none" stroke="#ffd91f" stroke-width="2"/>',
    ),
    mop(
      '-17,12 -20,-8 -8,-22 10,-22 20,-6 17,14 12,4 -2,-8 -13,4',
      line('M-32-14L-16 26M32-16L16 26', ink, 4) + oval(-32, -16, 3, 3, ink) + oval(32, -18, 3, 3, ink),
    ),
  ]

  // ---- the submarine ----
  const hull = soft(
    '-318,-8 -286,-60 -206,-92 -70,-106 110,-104 220,-82 296,-34 316,8 292,50 206,90 50,108 -130,102 -256,66 -306,28',
  )
  const periscope = (d: string, x: number, y: number, dx: number, c: string) =>
    round(pop, 3, limb(d, [15, 15, 16, 18], '#ffe04a')) +
    lit(lamp, 1.4, oval(x, y, 7, 12, c)) +
    oval(x + dx, y, 4, 8, '#eafcff')
  const boat =
    // Screw and fins.
    round(pop, 5, shape(soft('-300,-20! -372,-74 -392,-62! -376,-4 -392,58! -368,66 -300,24!'), '#ff5a3a')) +
    round(
      pop,
      4,
      ...[-1, 1].map(s =>
        shape(soft(`-388,0 -398,${s * 22} -412,${s * 54} -396,${s * 58} -380,${s * 26}`), '#3a6ae0'),
      ),
    ) +
    oval(-390, 0, 9, 11, '#ffe04a') +
    periscope('-40,-140 -40,-196 -58,-204', -64, -204, -3, '#ff3d7f') +
    periscope('-6,-140 -6,-222 10,-232', 16, -232, 3, '#1fb4e8') +
    periscope('28,-140 28,-184 46,-192', 52, -192, 3, '#3fd07a') +
    round(
      pop,
      7,
      shape(soft('-92,-92! -78,-152! 74,-152! 96,-92! 0,-80'), '#ff8a1f'),
      shape(soft('-92,-158 0,-168 88,-158 86,-144 0,-150 -90,-144'), '#ffe04a'),
    ) +
    [-44, 0, 44].map(x => oval(x, -120, 12, 13, '#ff3d7f') + oval(x, -120, 7.6, 8.6, '#eafcff')).join('') +
    round(pop, 17, shape(hull, '#ffd91f')) +
    clip(
      hull,
      shape(soft('-340,44! -200,58 0,66 200,58 340,30! 340,140! -340,140!'), '#ff7a2a'),
      line('M-340 44Q0 92 340 30', '#ffffff', 7),
      // Painted waves along the belly.
      line(`M-300 78${many(18, i => `q17 ${i % 2 ? 16 : -16} 34 0`)}`, '#ff3d7f', 6),
      shape(soft('-280,-62 -100,-100 100,-100 220,-78 100,-84 -100,-82'), '#fffbd0', 'opacity=".85"'),
      line('M-226-100Q-250 0-226 100M232-90Q256 0 232 80', '#d88a1a', 4),
    ) +
    many(24, i =>
      oval(
        -214 + (i % 12) * 39,
        i < 12 ? -76 + Math.abs(i - 6) * 1.6 : 40 - Math.abs(i - 18) * 1.6,
        3,
        3,
        '#d8801a',
      ),
    ) +
    band4
      .map((art, i) => {
        const x = -156 + i * 104,
          ring = `M${x + 43} -14A43 43 0 1 1 ${x - 43} -14A43 43 0 1 1 ${x + 43} -14Z`
        return (
          lit(lamp, 2, oval(x, -14, 48, 48, ['#ff3d7f', '#1fb4e8', '#3fd07a', '#7a4ae0'][i]!)) +
          oval(x, -14, 38, 38, radial(x - 8, -26, 54, [0, '#fffff4'], [0.5, '#ffe9a8'], [1, '#ff9ac0'])) +
          clip(ring, group(`translate(${x} -8) scale(1.06)`, art)) +
          line(`M${x - 26} -30Q${x - 18} -44 ${x - 4} -47`, '#ffffff', 4, 'opacity=".8"')
        )
      })
      .join('') +
    // One round eye in front, as ships like to have.
    lit(lamp, 1.6, oval(272, -8, 18, 22, '#3a6ae0')) +
    oval(274, -8, 11, 14, '#eafcff')

  const flower = (x: number, y: number, s: number, c: string, heart: string) =>
    group(
      `translate(${x} ${y}) scale(${s})`,
      many(7, i => group(`rotate(${i * 51.4})`, shape('M0-8C-14-20-10-40 0-42C10-40 14-20 0-8Z', c))) +
        oval(0, 0, 11, 11, heart) +
        oval(-3, -3, 3, 3, '#ffffff', 'opacity=".8"'),
    )
  const fish = (x: number, y: number, s: number, flip: number, colors: string[]) =>
    group(
      `translate(${x} ${y}) scale(${s * flip} ${s})`,
      shape(soft('-38,0! -74,-30 -66,0 -74,30!'), colors[1]!),
      shape(soft('-10,-28! 4,-52 30,-46! 18,-26'), colors[1]!),
      shape(soft('-44,0 -20,-28 20,-32 52,-8 52,8 20,32 -20,28'), colors[0]!),
      clip(
        soft('-44,0 -20,-28 20,-32 52,-8 52,8 20,32 -20,28'),
        many(4, i =>
          line(
            `M${-30 + i * 15} -40Q${-18 + i * 15} 0 ${-30 + i * 15} 40`,
            i % 2 ? '#ffffff' : colors[1]!,
            7,
          ),
        ),
      ),
      oval(34, -7, 9, 10, '#ffffff') +
        oval(37, -6, 4.6, 5.6, ink) +
        shape(soft('52,2 62,0 62,9 52,10'), '#ff3d7f'),
    )
  return (
    rect(0, 0, W, H, linear(0, 0, 0, H, [0, '#fff6fb'], [0.5, '#e0f8ff'], [1, '#fff6fb'])) +
    sun +
    holes(-1) +
    holes(1) +
    band(268, 46, 1.1, 15) +
    scatter(9, 8, (r, i) => {
      const x = r() * W,
        y = 60 + r() * 420,
        s = 5 + r() * 15
      return `<circle cx="${x.toFixed()}" cy="${y.toFixed()}" r="${s.toFixed()}" fill="${rainbow[i % 6]}" fill-opacity=".35" stroke="#ffffff" stroke-width="3"/>`
    }) +
    fish(118, 132, 0.9, 1, ['#7a4ae0', '#ffd91f']) +
    fish(850, 420, 1.05, -1, ['#1fb4e8', '#ff3d7f']) +
    fish(846, 118, 0.62, -1, ['#3fd07a', '#ff8a1f']) +
    flower(90, 440, 1.05, '#ff3d7f', '#ffd91f') +
    flower(176, 490, 0.72, '#ffffff', '#ff8a1f') +
    flower(740, 494, 0.8, '#ffd91f', '#ff3d7f') +
    group('translate(494 300) rotate(-4) scale(1.02)', boat) +
    // Bubbles from the screw.
    scatter(4, 10, (r, i) => {
      const s = 4 + r() * 11
      return `<circle cx="${(92 - r() * 80).toFixed()}" cy="${(330 + (r() - 0.5) * 120).toFixed()}" r="${s.toFixed()}" fill="#ffffff" fill-opacity=".5" stroke="${rainbow[i % 6]}" stroke-width="3"/>`
    })
  )
}
