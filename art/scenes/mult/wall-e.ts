import { type Lamp, lit } from '../actors.ts'
import {
  beam,
  blur,
  dark,
  dice,
  fog,
  glow,
  group,
  light,
  line,
  linear,
  mix,
  oval,
  type Pt,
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
import { scatter } from '../toon.ts'

const sun: Lamp = { from: [0.62, -0.78], rim: '#fff0b0', shade: '#5a1f3a', edge: 0.95, depth: 0.55 }

/** Among towers of pressed rubbish a small rusty robot bends over a seedling in an old boot, the only green far and wide. */
export default function seedling(): string {
  const r = dice(12)
  /** A tower of cubes of scrap; it shrinks to the top. */
  const tower = (x: number, foot: number, w: number, h: number, c: string, detail: number) => {
    const s = w / 4
    let art = ''
    for (let y = foot, row = 0; y > foot - h; y -= s * 0.82, row++) {
      const n = Math.max(1, Math.round(4 * (1 - (row * s * 0.82) / (h * 1.5))))
      for (let i = 0; i < n; i++) {
        const px = x + (i - n / 2) * s + (r() - 0.5) * s * 0.16,
          tone = mix(c, r() < 0.5 ? '#5f2f3a' : '#f0b070', r() * 0.28)
        art +=
          rect(
            px,
            y - s * 0.82,
            s * 0.97,
            s * 0.8,
            linear(px, 0, px + s, 0, [0, dark(tone, 0.2)], [1, light(tone, 0.25)]),
          ) +
          (detail
            ? line(
                `M${px + s * 0.1} ${y - s * (0.2 + r() * 0.4)}l${s * 0.4} ${s * (r() - 0.5) * 0.3}M${px + s * 0.5} ${y - s * 0.6}l${s * 0.3} ${s * r() * 0.4}`,
                mix(c, '#3a1f34', 0.5),
                detail,
                'opacity=".7"',
              )
            : '')
      }
    }
    return art
  }

  // ---- the robot: a box on caterpillar tracks with two lenses ----
  const rust = '#e09a3a'
  const track = (x: number) =>
    shape(
      soft(`${x - 30},0 ${x - 34},-22 ${x - 10},-64 ${x + 12},-64 ${x + 34},-22 ${x + 30},0 ${x},4`),
      '#4a3440',
    ) +
    line(
      soft(`${x - 30},0 ${x - 34},-22 ${x - 10},-64 ${x + 12},-64 ${x + 34},-22 ${x + 30},0 ${x},4`),
      '#2f2030',
      7,
      'stroke-dasharray="3 9"',
    ) +
    [
      [x - 16, -16, 12],
      [x + 16, -16, 12],
      [x, -44, 9],
    ]
      .map(([a, b, s]) => oval(a!, b!, s!, s!, '#a88a70') + oval(a!, b!, s! * 0.4, s! * 0.4, '#4a3440'))
      .join('')
  const lens = (x: number, turn: number) =>
    group(
      `translate(${x} -206) rotate(${turn})`,
      oval(0, 0, 30, 30, '#c8b49a'),
      oval(0, 0, 25, 25, '#8a7464'),
      oval(0, 0, 20, 20, '#3a2a34') +
        oval(0, 0, 15, 15, radial(-4, -6, 20, [0, '#8fb8d0'], [0.5, '#2f3a58'], [1, '#141428'])) +
        oval(-5, -7, 5, 5, '#ffffff') +
        oval(6, 6, 2.4, 2.4, '#ffffff', 'opacity=".7"'),
    )
  const robot =
    lit(
      sun,
      3,
      track(-54),
      track(54),
      line('M0-130V-160', '#8a7464', 14) + line('M0-130V-160', '#c8b49a', 4),
      rect(-60, -138, 120, 98, linear(-60, 0, 60, 0, [0, '#b5683a'], [0.6, rust], [1, '#ffcf6a']), 'rx="7"'),
      rect(-60, -138, 120, 20, '#d8c0a0', 'rx="6"'),
      rect(-46, -108, 92, 56, '#c87a3a', 'rx="4"'),
      line('M0-160Q-30-164-34-196M0-160Q34-160 36-196', '#8a7464', 9),
      lens(-36, -9),
      lens(38, 9),
      shape('M-70-222A36 36 0 0 1-6-228L-10-220A28 28 0 0 0-62-214Z', '#b5683a'),
      shape('M72-222A36 36 0 0 0 8-228L12-220A28 28 0 0 1 64-214Z', '#b5683a'),
    ) +
    line('M-40-98H40M-40-86H40M-40-74H40M-40-62H40', '#8f4a34', 3, 'opacity=".6"') +
    rect(-50, -133, 34, 10, '#5a4448') +
    Array.from({ length: 5 }, (_, i) => rect(-48 + i * 6, -131, 4, 6, i < 3 ? '#ffe84a' : '#7a5a4a')).join(
      '',
    ) +
    oval(40, -128, 5, 5, '#e8483f') +
    scatter(8, 22, q =>
      oval(-56 + q() * 112, -116 + q() * 72, 2 + q() * 6, 1 + q() * 3, '#8a3f30', 'opacity=".45"'),
    )
  const arm = (d: Pt[], hand: string) =>
    lit(sun, 2.4, shape(ribbon(d, [17, 15, 13], 12, true), '#a88a70'), hand)

  // ---- the boot and its plant ----
  const leather = '#8a5238'
  const boot =
    lit(
      sun,
      3.2,
      shape(
        soft('-62,-170! 34,-178! 38,-110 44,-74 92,-56 116,-30 114,0! -64,0! -66,-60'),
        linear(-66, 0, 116, 0, [0, '#5a2f34'], [0.55, leather], [1, '#c88a50']),
      ),
      shape(soft('-68,-8! 118,-8! 120,12! -70,12!'), '#3f2630'),
      shape(soft('-66,-178 -16,-186 36,-184 42,-170 -14,-162 -66,-164'), '#b5784a'),
    ) +
    oval(-13, -174, 43, 8, '#3a1f28') +
    oval(-13, -172, 38, 6, '#6a4030') +
    line('M34-150L6-142M36-126L8-118M40-102L14-92M52-80L30-66', '#f0d8a8', 4.4) +
    line('M34-150L8-118M36-126L14-92M40-102L30-66', '#f0d8a8', 3) +
    line('M-56-60Q-10-44 30-60M70-46Q86-30 84-8', '#4a2830', 3, 'opacity=".6"') +
    shape(soft('86,-44 104,-32 108,-18 96,-28'), '#fff0c0', 'opacity=".5"')
  const leaf = (d: string, vein: string) =>
    lit(
      { ...sun, shade: '#0f5a4a' },
      2.6,
      shape(soft(d), linear(0, -300, 0, -180, [0, '#c8f45a'], [1, '#3fae4a'])),
    ) + line(vein, '#2f8a4a', 2.4, 'opacity=".7"')
  const plant =
    glow(-6, -240, 130, '#e8ffa0', 0.75) +
    line('M-12-172Q-18-214-4-248', '#4fae4a', 8) +
    line('M-14-176Q-20-214-7-246', '#c8f06a', 2.4) +
    leaf('-4,-246! 10,-290 48,-308 76,-300! 70,-268 40,-242', 'M-2-248Q30-270 66-296') +
    leaf('-6,-244! -34,-280 -66,-284 -84,-272! -70,-246 -36,-230', 'M-8-244Q-40-256-76-270') +
    leaf('-14,-204! 10,-222 34,-220 44,-210! 28,-196 6,-194', 'M-10-204Q14-212 38-210')

  return (
    sky([0, '#c8683f'], [0.3, '#f0a050'], [0.6, '#ffd88a'], [1, '#e8a860']) +
    glow(770, 110, 440, '#fffbd0', 1) +
    oval(770, 110, 42, 42, '#fffef0') +
    [
      [60, 90, 250],
      [200, 70, 190],
      [330, 84, 300],
      [470, 60, 180],
      [600, 96, 260],
      [720, 70, 150],
      [860, 100, 330],
      [950, 70, 220],
    ]
      .map(([x, w, h]) => tower(x!, 400, w!, h!, '#f0b878', 0))
      .join('') +
    fog(360, 130, '#ffdc98', 0.6) +
    [
      [128, 150, 380],
      [270, 110, 210],
      [560, 120, 240],
      [905, 170, 350],
    ]
      .map(([x, w, h]) => tower(x!, 440, w!, h!, '#d08a58', 1.4))
      .join('') +
    fog(430, 90, '#ffd08a', 0.55, 7) +
    beam([770, 110], [330, 520], 40, 420, '#fff4c0', 0.55, 14) +
    shape(
      soft('-20,438! 160,420 380,432 620,416 820,430 980,414! 980,560! -20,560!'),
      linear(0, 414, 0, 540, [0, '#e8a45a'], [0.5, '#b5643f'], [1, '#5f2f40']),
    ) +
    // Scraps in the dust: wheels, cans, planks.
    scatter(21, 70, q => {
      const x = q() * W,
        y = 436 + q() * 100,
        s = 4 + (y - 430) * 0.09
      return group(
        `translate(${x.toFixed()} ${y.toFixed()}) rotate(${(q() * 360).toFixed()})`,
        rect(
          -s,
          -s * 0.5,
          s * 2,
          s,
          ['#8a4a3f', '#d88a50', '#a8604a', '#f0b870', '#6a7a80'][Math.floor(q() * 5)]!,
          'rx="1.5"',
        ),
      )
    }) +
    lit(sun, 2.4, oval(80, 486, 40, 38, '#4a3040'), oval(80, 486, 22, 20, '#a87a60')) +
    lit(sun, 2, rect(874, 446, 34, 50, '#c8503f', 'rx="5"'), oval(891, 446, 17, 5, '#e8d8c8')) +
    shape(soft('206,474 330,462 420,474 330,488'), '#4a2040', 'opacity=".5"') +
    group('translate(352 474) scale(1.28) rotate(5)', robot) +
    shape(soft('420,520 560,502 700,518 560,532'), '#4a2040', 'opacity=".55"') +
    group('translate(606 514) scale(1.06)', boot, plant) +
    // Two careful hands at the boot.
    arm(
      points('430,352 480,420 536,430'),
      shape(soft('528,416 556,410 562,420 546,428 564,436 556,446 530,444'), '#d8c0a0'),
    ) +
    blur(
      3,
      scatter(31, 60, q => oval(q() * W, q() * 480, 1.5 + q() * 3, 1.5 + q() * 3, '#fff4c8', 'opacity=".7"')),
    ) +
    vignette(0.45, '#4a1434')
  )
}
