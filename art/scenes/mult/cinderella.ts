import { type Lamp, lit } from '../actors.ts'
import {
  clip,
  cloud,
  glow,
  group,
  line,
  linear,
  oval,
  type Pt,
  points,
  radial,
  rect,
  ribbon,
  shape,
  sky,
  soft,
  stars,
  sun,
  vignette,
} from '../kit.ts'
import { crown, scatter, spark } from '../toon.ts'

const moon: Lamp = { from: [-0.4, -0.92], rim: '#e8f4ff', shade: '#14184a', edge: 0.95, depth: 0.55 }

/** Midnight: on the wide palace stairs glitters a glass slipper; far above its owner runs from the lit gate, a pumpkin coach waits. */
export default function slipperOnTheStairs(): string {
  const stone = '#8fa4e0'
  // ---- stairs towards us: each step wider, higher and nearer than the one above ----
  const steps = Array.from({ length: 13 }, (_, i) => {
    const t = i / 12,
      y = 262 + 262 * t ** 1.55,
      next = 262 + 262 * ((i + 1) / 12) ** 1.55,
      w = 92 + 520 * t ** 1.25,
      h = next - y,
      cx = 500 - 30 * t
    return (
      rect(
        cx - w,
        y,
        w * 2,
        h * 0.42,
        linear(cx - w, 0, cx + w, 0, [0, '#5a6ac8'], [0.5, '#e8f0ff'], [1, '#5f6cc8']),
      ) +
      rect(
        cx - w,
        y + h * 0.42,
        w * 2,
        h * 0.6,
        linear(cx - w, 0, cx + w, 0, [0, '#2f3a8f'], [0.5, stone], [1, '#2f3a8f']),
      ) +
      // A red carpet runs down the middle.
      rect(cx - w * 0.34, y, w * 0.68, h * 0.42, '#e0507a') +
      rect(cx - w * 0.34, y + h * 0.42, w * 0.68, h * 0.6, '#9a2a62') +
      line(`M${cx - w * 0.3} ${y}V${next}M${cx + w * 0.3} ${y}V${next}`, '#ffd87a', 1 + t * 4) +
      line(`M${cx - w} ${y}H${cx + w}`, '#ffffff', 1 + t * 1.4, 'opacity=".7"')
    )
  }).join('')
  const balustrade = (s: 1 | -1) =>
    Array.from({ length: 9 }, (_, i) => {
      const t = i / 8,
        x = 500 - 30 * t + s * (100 + 540 * t ** 1.25),
        y = 262 + 262 * t ** 1.55,
        k = 0.34 + t * 1.25
      return group(
        `translate(${x.toFixed(1)} ${y.toFixed(1)}) scale(${k.toFixed(2)})`,
        shape(
          soft('-8,0! -6,-12 -13,-26 -6,-44 -9,-56! 9,-56! 6,-44 13,-26 6,-12 8,0!'),
          linear(-13, 0, 13, 0, [0, '#c8d8ff'], [1, '#4a58b0']),
        ),
      )
    }).join('') +
    shape(
      ribbon(
        Array.from({ length: 9 }, (_, i): Pt => {
          const t = i / 8
          return [500 - 30 * t + s * (100 + 540 * t ** 1.25), 262 + 262 * t ** 1.55 - 58 * (0.34 + t * 1.25)]
        }),
        [6, 12, 24],
        24,
      ),
      linear(0, 230, 0, 460, [0, '#dce8ff'], [1, '#7a8ad8']),
    )

  // ---- the palace: towers, lit gate, the clock on the stroke of twelve ----
  const spire = (x: number, y: number, w: number, h: number, roof = 1.7) =>
    rect(
      x - w / 2,
      y - h,
      w,
      h,
      linear(x - w / 2, 0, x + w / 2, 0, [0, '#c8d4ff'], [0.5, '#8f9ce4'], [1, '#4a50ac']),
    ) +
    shape(
      `M${x - w * 0.68} ${y - h}L${x} ${y - h - w * roof}L${x + w * 0.68} ${y - h}Z`,
      linear(x - w * 0.6, 0, x + w * 0.6, 0, [0, '#7a8af0'], [1, '#2f2f8f']),
    ) +
    line(`M${x} ${y - h - w * roof}v-14`, '#ffe08a', 2) +
    shape(`M${x} ${y - h - w * roof - 14}l16 4l-16 5Z`, '#ff7aa0') +
    [0.2, 0.5]
      .map(k =>
        shape(
          soft(
            `${x - w * 0.13},${y - h * k}! ${x - w * 0.13},${y - h * k - w * 0.4} ${x},${y - h * k - w * 0.56} ${x + w * 0.13},${y - h * k - w * 0.4} ${x + w * 0.13},${y - h * k}!`,
          ),
          '#ffe08a',
        ),
      )
      .join('')
  const palace =
    glow(500, 170, 330, '#a8b8ff', 0.7) +
    spire(360, 264, 36, 120) +
    spire(644, 264, 36, 130) +
    spire(406, 264, 48, 140) +
    spire(598, 264, 48, 134) +
    spire(316, 264, 28, 76) +
    spire(690, 264, 28, 80) +
    spire(500, 264, 96, 178, 0.62) +
    rect(420, 168, 164, 96, linear(420, 0, 584, 0, [0, '#b8c8ff'], [1, '#6a74cc'])) +
    rect(412, 162, 180, 9, '#e8f0ff') +
    shape(soft('462,264! 462,212 480,188 500,182 520,188 538,212 538,264!'), '#ffffff') +
    shape(
      soft('468,264! 468,214 484,194 500,189 516,194 532,214 532,264!'),
      radial(500, 240, 60, [0, '#fffbe0'], [1, '#ffb84a']),
    ) +
    [440, 562]
      .map(x => shape(soft(`${x - 9},240! ${x - 9},214 ${x},204 ${x + 9},214 ${x + 9},240!`), '#ffdc7a'))
      .join('') +
    glow(500, 122, 84, '#fff3b0', 0.95) +
    oval(500, 122, 36, 36, '#5a4aa0') +
    oval(500, 122, 31, 31, '#fffbe4') +
    Array.from({ length: 12 }, (_, i) => {
      const a = (i * Math.PI) / 6
      return line(
        `M${500 + Math.sin(a) * 24} ${122 - Math.cos(a) * 24}L${500 + Math.sin(a) * 28} ${122 - Math.cos(a) * 28}`,
        '#5a4aa0',
        2.4,
      )
    }).join('') +
    line('M500 122V98', '#2a1f6a', 3) +
    line('M500 122L500 106', '#2a1f6a', 5) +
    oval(500, 122, 3, 3, '#2a1f6a')

  // ---- she runs down towards us on the right, one foot bare ----
  const girl =
    glow(0, -60, 90, '#d8ecff', 0.8) +
    lit(
      moon,
      1.8,
      shape(ribbon(points('8,-8 20,10 34,12'), [7, 6, 4], 8, true), '#f8d0b4'),
      shape(
        soft('-10,-66 10,-66 26,-40 50,-8 40,10 10,4 -16,12 -44,2 -60,-18 -30,-40'),
        linear(-60, 0, 50, 0, [0, '#ffffff'], [0.5, '#c8e4ff'], [1, '#8fb8f4']),
      ),
      shape(soft('-11,-94! -10,-78 -8,-64! 8,-64! 10,-78 10,-94!'), '#d8ecff'),
      shape(ribbon(points('-9,-90 -28,-76 -44,-84'), [7, 6, 5], 10, true), '#f8d0b4') +
        shape(ribbon(points('9,-90 26,-72 22,-52'), [7, 6, 5], 10, true), '#f8d0b4'),
      oval(0, -106, 10, 12, '#f8d0b4'),
      shape(soft('-11,-104 -12,-116 0,-122 12,-116 11,-102 6,-112 -4,-113'), '#f4c85a'),
      oval(-3, -123, 7, 6, '#f4c85a'),
      line('M-11-113Q0-119 11-113', '#7ab0f0', 3),
    ) +
    oval(-3, -105, 1.2, 1.8, '#2a2a5a') +
    oval(4, -105, 1.2, 1.8, '#2a2a5a')

  // ---- the coach: ribs of a pumpkin, tendrils for wheels ----
  const coach =
    glow(0, -50, 130, '#ffb45a', 0.75) +
    lit(
      moon,
      2.6,
      ...[
        [-46, 40],
        [46, 40],
        [-24, 48],
        [24, 48],
        [0, 42],
      ].map(([x, w], i) =>
        oval(x!, -62, w! * 0.74, 46, ['#e8803a', '#d8702f', '#f49a44', '#ee8e3c', '#ffb45a'][i]!),
      ),
      line('M0-106Q-4-124 12-132', '#5fa84a', 7),
      line('M-60-22Q0 6 60-22M-74-30Q-90-50-104-40', '#ffd86a', 5),
    ) +
    rect(-17, -80, 34, 44, '#fff0b0', 'rx="14"') +
    line('M0-80V-36M-17-58H17', '#a8502a', 3) +
    [-46, 46]
      .map(
        x =>
          oval(x, -4, 24, 24, 'none', 'stroke="#ffd86a" stroke-width="5"') +
          line(
            `M${x - 24} -4H${x + 24}M${x} -28V20M${x - 17} -21L${x + 17} 13M${x + 17} -21L${x - 17} 13`,
            '#ffd86a',
            2.4,
          ) +
          oval(x, -4, 5, 5, '#fff6c8'),
      )
      .join('')

  // ---- the slipper: clear glass with the moon in it ----
  const shoe = soft(
    '-128,-60! -104,-74 -82,-66 -58,-30 -14,-8 40,-6 92,4 124,26 116,42 70,46 10,42 -40,26 -80,2 -98,-12! -104,44! -118,46! -122,0',
  )
  const slipper =
    glow(0, 0, 210, '#d8f4ff', 1) +
    shape(
      shoe,
      linear(
        -120,
        -70,
        120,
        46,
        [0, '#ffffff', 0.9],
        [0.35, '#a8dcff', 0.75],
        [0.6, '#ffffff', 0.8],
        [1, '#8fb8ff', 0.85],
      ),
    ) +
    clip(
      shoe,
      shape(
        soft('-110,-50 -80,-44 -50,-8 0,14 70,20 110,32 60,36 0,32 -50,12 -90,-20'),
        '#6aa0f0',
        'opacity=".45"',
      ),
      shape('M-130-80L-80-80L-20 50H-60ZM20-20L44-20L70 50H50Z', '#ffffff', 'opacity=".6"'),
    ) +
    shape(
      soft('-100,-70 -82,-62 -58,-26 -14,-4 36,-2 20,6 -20,6 -66,-16 -92,-52'),
      '#4a70c8',
      'opacity=".35"',
    ) +
    line(shoe, '#ffffff', 3.4) +
    line('M-56-22Q-10 4 44 0', '#ffffff', 3, 'opacity=".8"') +
    shape(soft('60,-6 74,-24 92,-20 84,-2 100,4 94,18 76,10 62,18 52,8'), '#e8fbff') +
    oval(76, 0, 7, 7, '#8fd0ff') +
    spark(-92, -60, 34) +
    spark(96, 22, 22) +
    spark(8, 30, 17)

  return (
    sky([0, '#10143f'], [0.35, '#2f3a9a'], [0.55, '#7a7ae0']) +
    stars(8, 170, 260) +
    sun(150, 96, 40, '#f4f8ff', '#8fa8ff') +
    oval(136, 88, 8, 7, '#d0dcf8') +
    oval(162, 108, 10, 8, '#d0dcf8') +
    oval(158, 80, 5, 5, '#d0dcf8') +
    cloud(240, 150, 240, '#8f9cf0', '#3a4090', 5, 0.6) +
    cloud(830, 110, 300, '#7a88e0', '#343a88', 8, 0.6) +
    palace +
    // Gardens on both sides.
    shape(
      soft('-20,290! 120,262 300,268 420,262 500,300 500,560! -20,560!'),
      linear(0, 262, 0, 540, [0, '#3f5ab0'], [1, '#141a50']),
    ) +
    shape(
      soft('980,290! 840,262 700,268 580,262 500,300 500,560! 980,560!'),
      linear(0, 262, 0, 540, [0, '#3f5ab0'], [1, '#141a50']),
    ) +
    crown(4, 70, 300, 150, 90, '#3a5ab0', '#a8c8ff') +
    crown(6, 210, 286, 90, 56, '#4464b8', '#a8c8ff') +
    crown(8, 920, 296, 140, 90, '#3a5ab0', '#a8c8ff') +
    group('translate(826 352) scale(.82)', coach) +
    steps +
    balustrade(-1) +
    balustrade(1) +
    group('translate(604 352) rotate(5)', girl) +
    oval(520, 494, 170, 15, '#2a1450', 'opacity=".55"') +
    group('translate(516 446) scale(1.2)', slipper) +
    scatter(7, 50, q =>
      spark(280 + q() * 460, 300 + q() * 220, 2 + q() ** 3 * 9, '#ffffff', 'opacity=".8"'),
    ) +
    vignette(0.5, '#080a2c')
  )
}
