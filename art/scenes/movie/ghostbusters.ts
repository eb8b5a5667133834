import type { Lamp } from '../actors.ts'
import { hand, sleeve } from '../bodies.ts'
import { round } from '../form.ts'
import {
  blur,
  clip,
  dice,
  glow,
  group,
  line,
  linear,
  many,
  oval,
  type Pt,
  radial,
  rect,
  shape,
  soft,
  vignette,
} from '../kit.ts'
import { camera, joints } from '../room.ts'

/** In the ballroom of an old hotel four crackling beams hold a greedy ghost; a smoking metal trap with striped doors lies open on the floor and sucks it in. */
export default function trap(): string {
  const r = dice(84),
    view = camera({ eye: [0, 1.7, 0], tilt: 8 }),
    warm = { from: 250, sun: '#ffe0b0', shade: '#1a0c38', lit: 0.8, dim: 0.9 },
    lamp: Lamp = { from: [0, -1], rim: '#ffd8a0', shade: '#2a1440', depth: 0.6, edge: 0.9 }
  // ---- the ballroom: arches, curtains, an overturned table, a chandelier that still swings ----
  const floor = view.floor(0, -6, 13),
    back = view.wall(13, 7, -6),
    room =
      rect(0, 0, 960, 540, '#4a2450') +
      shape(back('M0 0H12V7H0Z'), linear(0, 0, 0, 330, [0, '#5c2c5c'], [1, '#a85c6c'])) +
      many(5, i => {
        const x = 0.6 + i * 2.3
        return (
          shape(back(`M${x} 7V2.6Q${x} 1 ${x + 0.85} 1Q${x + 1.7} 1 ${x + 1.7} 2.6V7Z`), '#e8b880') +
          shape(
            back(`M${x + 0.14} 7V2.7Q${x + 0.14} 1.2 ${x + 0.85} 1.2Q${x + 1.56} 1.2 ${x + 1.56} 2.7V7Z`),
            linear(0, 60, 0, 320, [0, '#341848'], [1, '#7a3c60']),
          ) +
          shape(
            back(
              `M${x + 0.14} 7V2.7Q${x + 0.2} 1.6 ${x + 0.5} 1.4Q${x + 0.6} 4 ${x + 0.3} 4.6L${x + 0.4} 7Z`,
            ),
            '#b82c48',
          ) +
          shape(
            back(
              `M${x + 1.56} 7V2.7Q${x + 1.5} 1.6 ${x + 1.2} 1.4Q${x + 1.1} 4 ${x + 1.4} 4.6L${x + 1.3} 7Z`,
            ),
            '#98203c',
          )
        )
      }) +
      shape(
        view.leftWall(-6, 7, 0.5)('M0 0H12.5V7H0Z'),
        linear(0, 0, 300, 0, [0, '#341840'], [1, '#7a3c5c']),
      ) +
      shape(
        view.rightWall(6, 7, 13)('M0 0H12.5V7H0Z'),
        linear(660, 0, 960, 0, [0, '#7a3c5c'], [1, '#2c1438']),
      ) +
      shape(floor('M0 0H12V13H0Z'), linear(0, 300, 0, 540, [0, '#c87c64'], [1, '#5a2c50'])) +
      many(84, i => {
        const [u, v] = [(i % 12) + 0, Math.floor(i / 12) * 1 + 3]
        return (u + v) % 2 ? shape(floor(`M${u} ${v}h1v1h-1Z`), '#3c1c44', 'opacity=".4"') : ''
      }) +
      line(floor(joints(0, 0, 12, 13, 1, 1)), '#3c1c44', 1, 'opacity=".3"')
  const chandelier = group(
    'translate(300 40) rotate(13)',
    line('M0-80V20', '#e8b860', 4),
    round(warm, 5, shape(soft('-14,16 0,8 14,16 24,40 0,52 -24,40'), '#e8b040')),
    many(7, i => {
      const x = -78 + i * 26,
        y = 46 - Math.abs(i - 3) * 8
      return (
        line(`M0 36Q${x * 0.6} 66 ${x} ${y}`, '#e8b040', 4) +
        rect(x - 4, y - 18, 8, 18, '#fff4d8') +
        glow(x, y - 24, 26, '#ffd070', 0.9) +
        oval(x, y - 24, 3.6, 7, '#fffbe0') +
        line(`M${x} ${y + 4}v14`, '#e8f4ff', 3)
      )
    }),
  )
  const tables = [
    [150, 344, 0.7],
    [820, 350, 0.8],
  ]
    .map(([x, y, k]) =>
      group(
        `translate(${x} ${y}) scale(${k})`,
        blur(6, oval(0, 64, 92, 12, '#1a0c38', 'opacity=".6"')),
        round(
          warm,
          9,
          shape(soft('-80,0! -40,-10 40,-10 80,0! 86,56! 50,66 20,56 -14,66 -50,56 -88,62!'), '#f4e8dc'),
        ),
        oval(0, -2, 80, 15, '#fffaf0'),
        oval(-20, -6, 20, 5, '#c8d0e0'),
        shape('M20-8L26-30H38L44-8Z', '#b8e0e8', 'opacity=".8"'),
      ),
    )
    .join('')

  // ---- the ghost: a greedy cloud of nothing, already thin at the lower end ----
  const body = soft(
      '470,78 530,70 586,92 612,140 640,120 668,108 676,124 650,152 626,186 620,226 588,262 560,300 540,352 520,410 508,452! 496,410 486,356 462,306 426,270 400,232 392,190 366,164 336,134 340,118 368,126 400,146 420,104',
    ),
    ghost =
      blur(20, shape(body, '#8cf0ff', 'opacity=".7"')) +
      `<g opacity=".88">${round({ from: 250, sun: '#f4ffff', shade: '#3048a8', lit: 0.9, dim: 0.7 }, 17, shape(body, linear(0, 70, 0, 450, [0, '#b8f4ff'], [0.6, '#7cc8f4'], [1, '#c8f8ff'])))}</g>` +
      // Wide eyes, a mouth that has just lost its sausage.
      oval(470, 150, 21, 25, '#ffffff') +
      oval(540, 144, 24, 28, '#ffffff') +
      oval(476, 158, 9, 11, '#241a5c') +
      oval(542, 154, 10, 12, '#241a5c') +
      oval(473, 153, 3, 3, '#ffffff') +
      oval(539, 149, 3, 3, '#ffffff') +
      line('M446 118Q464 104 484 114M522 106Q544 94 566 108', '#4868c0', 6) +
      shape(soft('462,208! 506,194 556,200! 560,236 520,262 478,246'), '#2c2470') +
      shape(soft('484,240 516,226 546,232 522,256'), '#e87aa0') +
      line('M508 452L500 400M492 340Q500 360 498 384M548 330Q536 360 530 384', '#f4ffff', 3, 'opacity=".7"') +
      group(
        'translate(640 210) rotate(-34)',
        round(warm, 6, shape(soft('-34,-8 0,-13 34,-8 42,0 34,9 0,4 -34,9 -42,0'), '#c8583c')),
        line('M-28-3Q0-9 30-3', '#ffc8a0', 2.4, 'opacity=".7"'),
      )

  // ---- beams: a hot core, round it a nervous blue thread ----
  const beam = (from: Pt, to: Pt, seed: number) => {
    const q = dice(seed),
      steps = 13,
      way = (sway: number) =>
        `M${from[0]} ${from[1]}${Array.from({ length: steps }, (_, i) => {
          const t = (i + 1) / steps,
            a = Math.sin(t * Math.PI) * sway
          return `L${(from[0] + (to[0] - from[0]) * t + (q() - 0.5) * a).toFixed(0)} ${(from[1] + (to[1] - from[1]) * t + (q() - 0.5) * a).toFixed(0)}`
        }).join('')}`,
      core = way(38)
    return (
      blur(9, line(core, '#ff7a1c', 20, 'opacity=".9"')) +
      line(core, '#ffb43c', 8) +
      line(core, '#fffbe0', 3.4) +
      line(way(86), '#6cc8ff', 3.4, 'opacity=".95"')
    )
  }
  // A sleeve, a glove round the wand.
  const shooter = (x: number, y: number, turn: number, flip: 1 | -1, k = 1) =>
    group(
      `translate(${x} ${y}) scale(${flip * k} ${k}) rotate(${turn})`,
      round(warm, 6, rect(40, -13, 120, 22, '#3c4058', 'rx="9"'), rect(150, -8, 70, 12, '#8c94ac', 'rx="5"')),
      rect(70, -18, 34, 9, '#e84848', 'rx="3"'),
      line('M214-2H228', '#ffb43c', 9),
      sleeve(
        lamp,
        [
          [-170, 60],
          [-80, 40],
          [20, 10],
        ],
        [82, 70, 50],
        '#b89c70',
      ),
      line('M-104 8L-90 74', '#7a6448', 4),
      group(
        'translate(16 8) scale(.92)',
        hand(lamp, '#4a4458', {
          glove: true,
          fingers: [
            [-4, 46, 0.7],
            [0, 48, 0.7],
            [6, 50, 0.7],
            [12, 52, 0.7],
          ],
          thumb: [-30, 40, 0.8],
        }),
      ),
    )
  // ---- the trap ----
  const metal = linear(0, -30, 0, 40, [0, '#8c94b0'], [1, '#2c3050'])
  const stripes = (d: string) =>
    shape(d, '#ffc82c') +
    clip(
      d,
      many(12, i => shape(`M${-130 + i * 26}-60h13l-30 80h-13Z`, '#241c34')),
    )
  const box = group(
    'translate(508 470)',
    blur(9, oval(0, 38, 170, 14, '#12082c', 'opacity=".8"')),
    line('M96 22Q190 50 260 20T470 60', '#1a1430', 9),
    line('M96 19Q190 47 260 17T470 57', '#5c5c84', 2),
    shape(soft('-86,-8! 86,-8! 70,-26 -70,-26'), '#ffffff'),
    stripes('M-86-8L-118-50L-34-54L-14-14Z'),
    stripes('M86-8L118-50L34-54L14-14Z'),
    round(warm, 7, shape('M-100-8H100L92 36H-92Z', metal)),
    stripes('M-98-6H98L97 6H-97Z'),
    oval(-64, 22, 7, 7, '#ff5a4a'),
    glow(-64, 22, 24, '#ff5a4a', 0.8),
    many(5, i => rect(-34 + i * 16, 15, 9, 13, '#12142c')),
    round(warm, 3, oval(-96, 30, 13, 13, '#2c2c48'), oval(96, 30, 13, 13, '#2c2c48')),
  )
  const cone = 'M424 448L300 60Q500 10 720 70L592 448Z'
  return (
    room +
    chandelier +
    tables +
    glow(510, 200, 420, '#a8f0ff', 0.4) +
    blur(
      10,
      shape(cone, linear(0, 450, 0, 40, [0, '#ffffff', 0.95], [0.4, '#d8f8ff', 0.5], [1, '#d8f8ff', 0])),
    ) +
    beam([168, 388], [404, 214], 3) +
    beam([228, 470], [470, 300], 5) +
    beam([800, 388], [626, 190], 8) +
    beam([748, 470], [566, 290], 11) +
    ghost +
    glow(410, 214, 50, '#fff0c0', 0.9) +
    glow(622, 194, 50, '#fff0c0', 0.9) +
    box +
    blur(
      12,
      ...[0, 1, 2, 3, 4].map(i => oval(400 + i * 54, 436 - (i % 2) * 12, 40, 16, '#e8f4ff', 'opacity=".5"')),
    ) +
    shooter(-8, 436, -14, 1, 0.86) +
    shooter(36, 540, -16, 1, 1) +
    shooter(972, 436, -14, -1, 0.86) +
    shooter(940, 540, -16, -1, 1) +
    many(60, () => {
      const a = r() * 6.28,
        d = 120 + r() * 190
      return oval(
        510 + Math.cos(a) * d,
        220 + Math.sin(a) * d * 0.8,
        1 + r() * 2,
        1 + r() * 2,
        r() < 0.5 ? '#ffd890' : '#c8f4ff',
      )
    }) +
    rect(0, 0, 960, 540, radial(510, 260, 620, [0, '#ffffff', 0], [1, '#12082c', 0.35])) +
    vignette(0.5, '#0c0628')
  )
}
