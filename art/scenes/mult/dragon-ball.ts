import { type Lamp, lit } from '../actors.ts'
import { limb } from '../folk.ts'
import {
  blur,
  clip,
  cloud,
  dark,
  fog,
  glow,
  grass,
  group,
  H,
  light,
  line,
  linear,
  many,
  mix,
  oval,
  points,
  radial,
  rect,
  ribbon,
  shape,
  sky,
  soft,
  vignette,
  W,
} from '../kit.ts'
import { crown, scatter, spark } from '../toon.ts'

const noon: Lamp = { from: [-0.5, -0.87], rim: '#fffbe0', shade: '#2a4a7a', edge: 1, depth: 0.42 }

/** Seen from behind, a wild-haired boy with a monkey's tail shoots round a needle of rock on a little yellow cloud, his red staff ready; in the grass right before us glow seven orange balls with stars in them. */
export default function sevenBalls(): string {
  // ---- needles of rock with pines on their heads, each farther one bluer ----
  const needle = (x: number, top: number, w: number, foot: number, far: number, seed: number) => {
    const rock = mix('#d8a070', '#a8dcf0', far),
      d = soft(
        `${x - w * 0.62},${foot}! ${x - w * 0.42},${top + (foot - top) * 0.6} ${x - w * 0.52},${top + (foot - top) * 0.25} ${x - w * 0.3},${top} ${x + w * 0.3},${top} ${x + w * 0.5},${top + (foot - top) * 0.3} ${x + w * 0.38},${top + (foot - top) * 0.64} ${x + w * 0.64},${foot}!`,
      )
    return (
      shape(
        d,
        linear(
          x - w / 2,
          0,
          x + w / 2,
          0,
          [0, light(rock, 0.35)],
          [0.45, rock],
          [1, mix(dark(rock, 0.4), '#a8dcf0', far * 0.7)],
        ),
      ) +
      clip(
        d,
        many(6, i =>
          line(
            `M${x - w * 0.34 + i * w * 0.14} ${top}q${(i % 3) * 8 - 8} ${(foot - top) * 0.4} ${(i % 2) * 10 - 5} ${(foot - top) * 0.9}`,
            mix(dark(rock, 0.35), '#a8dcf0', far),
            2.6,
            'opacity=".5"',
          ),
        ),
        scatter(seed, 9, r =>
          oval(
            x + (r() - 0.5) * w,
            top + 30 + r() * (foot - top - 40),
            9 + r() * w * 0.16,
            5 + r() * 6,
            mix('#5ab05a', '#a8dcf0', far),
            'opacity=".85"',
          ),
        ),
      ) +
      crown(seed, x, top - w * 0.08, w * 0.96, w * 0.46, mix('#4ab05a', '#a8dcf0', far))
    )
  }
  // ---- the cloud with its tail of speed, the boy crouched on it ----
  const gold = '#ffd84a',
    trail = points('-430,-30 -330,26 -220,44 -110,22 -20,6'),
    puff =
      shape(
        ribbon(trail, [3, 15, 30, 46, 60], 40),
        linear(-430, 0, 0, 0, [0, '#fffbe0', 0], [0.5, '#ffe98a', 0.9], [1, gold]),
      ) +
      line('M-330 22Q-220 56-110 18M-250 28Q-180 40-110 36', '#fffdf0', 4, 'opacity=".8"') +
      lit(
        noon,
        3,
        ...[
          [-90, 4, 30],
          [-50, -8, 38],
          [0, -4, 42],
          [50, -4, 40],
          [92, 8, 30],
          [-64, 20, 34],
          [-10, 24, 38],
          [44, 24, 36],
          [118, 18, 17],
        ].map(([x, y, s]) =>
          oval(
            x!,
            y!,
            s!,
            s! * 0.8,
            radial(x! - 8, y! - s! * 0.5, s! * 1.5, [0, '#fffbc8'], [0.5, gold], [1, '#f0a02a']),
          ),
        ),
      ) +
      line('M-70 4a17 15 0 1 1 17 15M18-4a19 16 0 1 1 19 17M-18 30a13 11 0 1 1 13 11', '#f0a83a', 3.6)
  const skin = '#ffcfa0',
    boy =
      lit(
        noon,
        2.6,
        // Tail, legs apart, one fist ahead.
        limb('-26,-58 -70,-70 -92,-112 -70,-142 -52,-130', [13, 12, 11, 10, 9], '#9a5f38'),
        limb('-16,-62 -56,-50 -60,-12', [34, 30, 24], '#ff7a2a'),
        limb('18,-62 58,-58 64,-12', [34, 30, 24], '#ff8a3a'),
        shape(soft('-82,0! -78,-20 -46,-20 -40,0!'), '#2a4ab0') +
          shape(soft('46,0! 48,-20 78,-20 94,0!'), '#2a4ab0'),
        limb('-26,-128 -60,-108 -74,-70', [24, 20, 17], skin),
        shape(soft('-34,-56! -36,-100 -36,-138 0,-150 36,-138 36,-100 34,-56! 0,-48'), '#ff8a3a'),
        rect(-36, -74, 72, 13, '#2a4ab0', 'rx="4"'),
        limb('0,-146 8,-166', [24, 24], skin),
      ) +
      // The staff across his back.
      lit(noon, 2, line('M-92-24L96-206', '#e8303a', 9)) +
      line('M-90-28L94-207', '#ff9a8a', 2.4) +
      lit(
        noon,
        2.6,
        limb('26,-128 74,-126 112,-146', [25, 22, 18], skin),
        limb('100,-140 108,-144', [23, 23], '#2a4ab0'),
        shape(soft('110,-160 126,-166 138,-154 134,-138 118,-134 108,-142'), skin),
      ) +
      group(
        'translate(12 -192) rotate(5)',
        lit(
          noon,
          2.8,
          // Hair like a burst of black flames.
          shape(
            soft(
              '-40,20! -78,34! -60,2 -104,0! -70,-28 -110,-58! -62,-54 -78,-104! -34,-76 -18,-128! 4,-80 44,-116! 42,-70 88,-74! 62,-40 92,-14! 50,-6 46,16! 0,-20',
            ),
            '#1f1b34',
          ),
        ),
        oval(-40, 12, 8, 11, skin),
        oval(42, 12, 8, 11, skin),
        lit(
          noon,
          2,
          shape(
            soft(
              '-42,28! -50,-8 -44,-44 0,-62 46,-46 52,-8 44,28! 30,22 22,44! 8,28 -4,50! -14,28 -28,40! -32,22',
            ),
            '#2a2444',
          ),
        ),
        line('M-20-44Q-34-10-26 24M4-54Q-6-10-4 40M26-46Q36-14 24 32', '#57508a', 3.4),
      )

  // ---- the balls: amber glass, a different number of red stars in each ----
  const star = (x: number, y: number, s: number) =>
    shape(
      `M${many(10, i => {
        const a = (i * Math.PI) / 5 - Math.PI / 2,
          d = i % 2 ? s * 0.42 : s
        return `${i ? 'L' : ''}${(x + Math.cos(a) * d).toFixed(1)} ${(y + Math.sin(a) * d).toFixed(1)}`
      })}Z`,
      '#e0303a',
    )
  const places = [
    [],
    [[0, 0]],
    [
      [-0.3, 0.1],
      [0.3, -0.1],
    ],
    [
      [0, -0.34],
      [-0.32, 0.2],
      [0.32, 0.2],
    ],
    [
      [-0.3, -0.28],
      [0.3, -0.28],
      [-0.3, 0.28],
      [0.3, 0.28],
    ],
    [
      [0, 0],
      [-0.4, -0.3],
      [0.4, -0.3],
      [-0.4, 0.3],
      [0.4, 0.3],
    ],
    [
      [-0.4, -0.26],
      [0, -0.34],
      [0.4, -0.26],
      [-0.4, 0.26],
      [0, 0.34],
      [0.4, 0.26],
    ],
    [
      [0, 0],
      [-0.46, 0],
      [0.46, 0],
      [-0.26, -0.42],
      [0.26, -0.42],
      [-0.26, 0.42],
      [0.26, 0.42],
    ],
  ]
  const ball = (x: number, y: number, s: number, n: number) =>
    glow(x, y, s * 2.5, '#ffb02a', 0.85) +
    oval(
      x,
      y,
      s,
      s,
      radial(
        x - s * 0.3,
        y - s * 0.4,
        s * 1.5,
        [0, '#fff2a0'],
        [0.35, '#ffb42a'],
        [0.75, '#f0781f'],
        [1, '#a8401f'],
      ),
    ) +
    places[n]!.map(([a, b]) => star(x + a! * s, y + b! * s, s * (n > 3 ? 0.19 : 0.25))).join('') +
    oval(
      x - s * 0.4,
      y - s * 0.5,
      s * 0.26,
      s * 0.16,
      '#ffffff',
      `opacity=".9" transform="rotate(-34 ${x - s * 0.4} ${y - s * 0.5})"`,
    ) +
    line(
      `M${x - s * 0.7} ${y + s * 0.5}A${s * 0.88} ${s * 0.88} 0 0 0 ${x + s * 0.76} ${y + s * 0.4}`,
      '#ffe08a',
      s * 0.05,
      'opacity=".8"',
    )

  return (
    sky([0, '#1f8ad8'], [0.4, '#6ad0f0'], [0.75, '#e8fff0']) +
    cloud(170, 170, 300, '#ffffff', '#8accec', 3) +
    cloud(770, 110, 260, '#ffffff', '#8accec', 7, 0.9) +
    needle(90, 190, 76, 430, 0.7, 3) +
    needle(330, 230, 60, 430, 0.75, 5) +
    needle(640, 200, 80, 430, 0.7, 7) +
    needle(890, 160, 90, 430, 0.55, 9) +
    fog(390, 90, '#ffffff', 0.75) +
    needle(190, 120, 104, 470, 0.3, 12) +
    needle(800, 216, 110, 470, 0.24, 15) +
    fog(430, 70, '#f4fffa', 0.7, 6) +
    // The pterodactyl of these parts.
    group(
      'translate(680 90) rotate(-8)',
      lit(
        noon,
        2,
        shape(
          soft('0,0! -30,-18 -70,-16 -96,4! -66,-2 -50,8! -30,4 0,14! 30,4 50,8! 66,-2 96,4! 70,-16 30,-18'),
          '#7a6ac8',
        ),
        shape(soft('-6,4 8,-14 26,-22 54,-20! 26,-12 12,10'), '#8a7ad8'),
      ),
    ) +
    group('translate(500 330) rotate(-7) scale(.98)', puff, group('translate(4 -16)', boy)) +
    line('M96 336H250M60 368H190M150 396H260', '#ffffff', 5, 'opacity=".75"') +
    shape(
      soft('-20,440! 150,420 360,430 560,452 760,436 980,420! 980,560! -20,560!'),
      linear(0, 420, 0, H, [0, '#c8f070'], [0.4, '#5ac050'], [1, '#1f7a50']),
    ) +
    grass(4, 462, 22, '#5ac050', 120) +
    blur(
      10,
      many(7, i => oval(90 + i * 130, 502, 70, 16, '#ffe06a', 'opacity=".6"')),
    ) +
    ball(112, 470, 32, 2) +
    ball(232, 488, 42, 7) +
    ball(700, 474, 33, 5) +
    ball(888, 470, 36, 3) +
    ball(366, 478, 34, 1) +
    ball(800, 492, 45, 6) +
    ball(548, 478, 56, 4) +
    grass(9, 552, 52, '#1f8a54', 150) +
    scatter(6, 34, r => spark(r() * W, 400 + r() * 120, 3 + r() * 10, r() < 0.5 ? '#fffbe0' : '#ffe06a')) +
    vignette(0.3, '#0f3a5a')
  )
}
