import { type Lamp, lit } from '../actors.ts'
import { type Glow, haze, round } from '../form.ts'
import {
  beam,
  blur,
  clip,
  dark,
  dice,
  glow,
  group,
  light,
  line,
  linear,
  many,
  oval,
  type Pt,
  poly,
  radial,
  rect,
  shape,
  soft,
  vignette,
} from '../kit.ts'
import { scatter } from '../toon.ts'

/** From the bottom of a square concrete shaft we look up: a woman in a red raincoat has lifted the hatch after many years, holds a clicking counter into the green light, and ash falls in on her. */
export default function firstLookOutOfTheShelter(): string {
  const r = dice(666),
    lamp: Lamp = { from: [0, -1], rim: '#eaffa0', shade: '#0c1c1a', depth: 0.6 },
    sun: Glow = { from: 270, sun: '#eaffa0', shade: '#0c1c1a', lit: 0.8, dim: 0.85 },
    // The shaft: the opening far above, the mouth around us.
    far: Pt[] = [
      [282, 44],
      [678, 44],
      [678, 306],
      [282, 306],
    ],
    near: Pt[] = [
      [-260, -330],
      [1220, -330],
      [1220, 760],
      [-260, 760],
    ],
    at = (i: number, t: number): Pt => [
      far[i]![0] + (near[i]![0] - far[i]![0]) * t,
      far[i]![1] + (near[i]![1] - far[i]![1]) * t,
    ],
    side = (i: number, j: number, bright: string, deep: string) => {
      const [a, b] = [far[i]!, near[i]!]
      return (
        shape(
          poly([far[i]!, far[j]!, near[j]!, near[i]!]),
          linear(
            (a[0] + far[j]![0]) / 2,
            (a[1] + far[j]![1]) / 2,
            (b[0] + near[j]![0]) / 2,
            (b[1] + near[j]![1]) / 2,
            [0, bright],
            [0.3, deep],
            [0.6, '#0c1c1a'],
          ),
        ) +
        // Courses of concrete, marks of the boards, drips of rust.
        many(6, k => {
          const t = 0.05 + k * k * 0.016 + k * 0.03,
            [p, q] = [at(i, t), at(j, t)]
          return (
            line(`M${p[0]} ${p[1]}L${q[0]} ${q[1]}`, '#0c1c1a', 2 + k * 0.6, 'opacity=".55"') +
            line(`M${p[0]} ${p[1] + 3}L${q[0]} ${q[1] + 3}`, '#c8d88a', 1.2, 'opacity=".3"')
          )
        }) +
        many(7, () => {
          const u = 0.06 + r() * 0.88,
            on = (t: number): Pt => {
              const [p, q] = [at(i, t), at(j, t)]
              return [p[0] + (q[0] - p[0]) * u, p[1] + (q[1] - p[1]) * u]
            },
            [a1, a2] = [on(0), on(0.1 + r() * 0.2)]
          return line(
            `M${a1[0]} ${a1[1]}L${a2[0]} ${a2[1]}`,
            '#b85a2c',
            3 + r() * 7,
            `opacity="${(0.2 + r() * 0.25).toFixed(2)}"`,
          )
        })
      )
    }
  const opening = poly(far)
  // ---- the world above, seen from below: towers lean together, burnt out ----
  const ruin = (x: number, w: number, tipX: number, tipY: number, c: string) => {
    const t = (k: number): Pt => [x + (tipX - x) * k, 320 + (tipY - 320) * k],
      half = (k: number) => (w / 2) * (1 - k * 0.55)
    const [tx, ty] = t(1),
      h = half(1)
    return (
      shape(
        `M${x - w / 2} 330L${tx - h} ${ty + 10}l${h * 0.4}-14l${h * 0.3} 16l${h * 0.5}-26l${h * 0.4} 18l${h * 0.4}-8L${x + w / 2} 330Z`,
        c,
      ) +
      many(8, j => {
        const k = 0.08 + j * 0.11,
          [px, py] = t(k)
        return many(4, i =>
          r() < 0.72
            ? rect(
                px + ((i - 1.5) / 2) * half(k) - half(k) * 0.13,
                py - 6,
                half(k) * 0.26,
                10,
                '#e8f48a',
                'opacity=".5"',
              )
            : '',
        )
      })
    )
  }
  const outside = clip(
    opening,
    shape(opening, linear(0, 44, 0, 306, [0, '#7a9a3a'], [0.5, '#d8e06a'], [1, '#ffd86a'])),
    glow(476, 190, 230, '#fffbc0', 0.9),
    // Clouds of ash in layers.
    many(5, i => haze(300 + i * 90, 74 + (i % 2) * 26, 110, 26, '#4a6a34', 0.55)),
    ruin(330, 66, 372, 106, '#5a6a3c'),
    ruin(640, 78, 588, 92, '#4a5a38'),
    ruin(402, 44, 424, 168, '#8a9448'),
    ruin(566, 40, 552, 176, '#8a9448'),
    // A dead tree, a lamp post, both bent.
    line('M300 310Q318 240 306 190M312 236L340 204M310 216L288 186M326 220L330 190', '#2a3a2c', 7),
    line('M668 310Q654 200 640 176Q630 164 612 172', '#2a3a2c', 6),
  )
  // ---- the lid, thrown open; its underside has a wheel and a warning ----
  const lid = group(
    '',
    round(sun, 8, shape('M258 26L702 26L742-46H218Z', '#6a7a5c')),
    line('M282 40H678', '#eaffa0', 4, 'opacity=".8"'),
  )
  const trefoil = (x: number, y: number, s: number, turn: number) =>
    group(
      `translate(${x} ${y}) rotate(${turn}) scale(${s})`,
      round(sun, 5, shape('M-44-38L0-46L44-38V34L0 46L-44 34Z', '#ffc82a')),
      many(3, i => {
        const a = (i * 120 - 90) * (Math.PI / 180),
          p = (d: number, o: number) =>
            `${(Math.cos(a + o) * d).toFixed(1)} ${(Math.sin(a + o) * d).toFixed(1)}`
        return shape(
          `M${p(9, -0.52)}L${p(31, -0.52)}A31 31 0 0 1 ${p(31, 0.52)}L${p(9, 0.52)}A9 9 0 0 0 ${p(9, -0.52)}Z`,
          '#2a2420',
        )
      }),
      oval(0, 0, 5.6, 5.6, '#2a2420'),
    )
  // ---- rungs up the wall in front of us ----
  const rung = (t: number) => {
    const y = 306 + t * 454,
      w = 84 + t * 250,
      h = 5 + t * 22
    return (
      blur(4, line(`M${480 - w} ${y + h * 1.4}H${480 + w}`, '#040c0c', h, 'opacity=".6"')) +
      lit(lamp, 1 + t * 2, line(`M${480 - w} ${y - h * 1.6}V${y}H${480 + w}V${y - h * 1.6}`, '#8a5a3c', h))
    )
  }
  // ---- the woman from below and behind: boots large, head small against the light ----
  const coat = '#d83a30',
    woman = group(
      'translate(480 0)',
      // Soles on the rungs.
      round(sun, 9, shape(soft('-66,330! -24,330! -26,430 -30,470! -78,470! -74,410'), '#34405c')),
      round(sun, 9, shape(soft('24,310! 66,310! 74,360 78,404! 30,404! 26,360'), '#34405c')),
      round(sun, 7, shape(soft('-82,458! -26,458! -22,500 -28,524 -80,524 -88,500'), '#ffc82a')),
      round(sun, 7, shape(soft('26,392! 80,392! 86,428 80,450 32,450 22,428'), '#ffc82a')),
      ...[
        [-54, 498],
        [54, 426],
      ].map(([x, y]) => many(4, i => line(`M${x! - 20} ${y! - 10 + i * 8}h40`, '#8a5a1c', 3))),
      round(
        sun,
        14,
        shape(soft('-40,150! 40,150! 62,196 70,262 100,352! 40,374 -44,376 -104,356! -72,262 -62,196'), coat),
      ),
      line(
        'M0 178Q-6 280 2 372M-44 250Q-58 320-62 362M46 250Q58 310 64 360',
        dark(coat, 0.45),
        3,
        'opacity=".7"',
      ),
      line('M-66 252Q0 268 67 252', dark(coat, 0.4), 10),
      round(sun, 3, rect(-11, 250, 22, 18, '#ffc82a', 'rx="3"')),
      // On her back a rolled blanket and a tin mug.
      round(sun, 8, rect(-64, 176, 128, 38, '#3a8a7a', 'rx="19"')),
      line('M-34 174V216M34 174V216', '#8a5a3c', 8),
      oval(-64, 195, 8, 18, '#8ac8b0') + oval(-64, 195, 4, 10, '#3a8a7a'),
      round(sun, 4, rect(48, 222, 26, 28, '#c8d0d8', 'rx="4"')) + line('M74 228q12 6 0 16', '#c8d0d8', 4),
      // One arm holds the rim, the other the counter up into the light.
      round(
        sun,
        9,
        shape(soft('-34,158! -62,176 -112,196 -148,226 -174,286! -140,298! -118,244 -62,222'), coat),
      ),
      round(sun, 5, shape(soft('-176,280! -138,292! -138,314 -152,322 -178,318 -186,300'), '#f0bc98')),
      round(sun, 9, shape(soft('34,156! 66,162 104,140 122,92! 152,104! 142,166 90,206 50,206'), coat)),
      round(sun, 5, shape(soft('120,94! 118,72 130,62 152,66 158,84 152,106!'), '#f0bc98')),
      // Hood pushed back, hair in a knot.
      round(sun, 9, shape(soft('0,148 42,152 56,168 30,186 -30,186 -56,168 -42,152'), dark(coat, 0.15))),
      round(sun, 8, shape(soft('0,84 30,94 38,124 26,152 0,160 -26,152 -38,124 -30,94'), '#5a3428')),
      round(sun, 5, oval(2, 82, 19, 16, '#5a3428')),
      line('M-22 104Q0 90 22 104M-28 122Q0 106 28 122', light('#5a3428', 0.4), 2.6, 'opacity=".7"'),
      line('M-36 120Q0 134 36 118', '#3a8a7a', 7),
    )
  const counter = group(
    'translate(618 52) rotate(9)',
    glow(0, 0, 90, '#f4ffa0', 0.7),
    round(sun, 5, rect(-35, -28, 70, 54, '#4a7a8a', 'rx="8"')),
    rect(-27, -21, 54, 30, '#fffbe0', 'rx="4"'),
    line('M-20 3A24 24 0 0 1 6-15', '#3a8a5a', 4) + line('M8-15A24 24 0 0 1 20 3', '#e0382c', 5),
    line('M0 6L17-7', '#1c1c28', 2.6),
    oval(-18, 17, 4, 4, '#e0382c') + oval(18, 17, 4, 4, '#fffbe0'),
    line(
      'M-46-20q-8 16 0 32M-56-26q-12 22 0 44M46-20q8 16 0 32M56-26q12 22 0 44',
      '#fffbe0',
      3.4,
      'opacity=".85"',
    ),
  )
  return (
    rect(0, 0, 960, 540, '#0c1c1a') +
    side(0, 1, '#a8b86a', '#3a4c3c') +
    side(3, 0, '#94a45c', '#2c3e34') +
    side(1, 2, '#7a8c50', '#24362e') +
    side(2, 3, '#c8d47a', '#4a5c44') +
    outside +
    lid +
    line(`M${far.map(p => p.join(' ')).join('L')}Z`, '#eaffa0', 5, 'opacity=".85"') +
    beam([480, 120], [480, 560], 380, 900, '#eaff9a', 0.34, 14) +
    trefoil(176, 214, 1.16, -9) +
    // A cable with a dead bulb, tally marks of the years below.
    line('M806-10Q770 130 800 260T846 420', '#1c2a28', 7) +
    line(
      many(4, j =>
        many(5, i =>
          i < 4 ? `M${772 + i * 13 + j * 5} ${150 + j * 44}v28` : `M${764 + j * 5} ${174 + j * 44}l58-18`,
        ),
      ),
      '#dce8a0',
      3.4,
      'opacity=".75"',
    ) +
    [0.05, 0.17, 0.31, 0.474].map(rung).join('') +
    woman +
    counter +
    // Ash drifts down and grows as it comes near.
    scatter(19, 90, q => {
      const t = q(),
        s = 1.6 + t ** 3 * 11,
        x = 480 + (q() - 0.5) * (380 + t * 600),
        y = 60 + q() * 200 + t * 260
      return group(
        `translate(${x.toFixed()} ${y.toFixed()}) rotate(${(q() * 180).toFixed()})`,
        oval(0, 0, s, s * 0.6, t > 0.5 ? '#dfe8b0' : '#f8ffd8', `opacity="${(0.35 + q() * 0.5).toFixed(2)}"`),
      )
    }) +
    rect(0, 0, 960, 540, radial(480, 190, 620, [0.3, '#0c1c1a', 0], [1, '#040c0c', 0.75])) +
    vignette(0.2, '#040c0c')
  )
}
