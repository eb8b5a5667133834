import { type Lamp, lit } from '../actors.ts'
import {
  blur,
  clip,
  dice,
  fog,
  glow,
  group,
  H,
  line,
  linear,
  mix,
  oval,
  points,
  rect,
  ribbon,
  shape,
  sky,
  soft,
  vignette,
  W,
} from '../kit.ts'
import { scatter, spark } from '../toon.ts'

const morning: Lamp = { from: [0.5, -0.87], rim: '#ffffff', shade: '#5a5ab0', edge: 1, depth: 0.42 }

/** A pale winter morning on a frozen pond: a spotted fawn lies flat, its legs sliding apart; a little rabbit pushes from behind. */
export default function fawnOnIce(): string {
  const r = dice(18)
  const birch = (x: number, w: number, far = 0) => {
    const d = soft(
      `${x - w},320! ${x - w * 0.5},200 ${x - w * 0.6},-20! ${x + w * 0.6},-20! ${x + w * 0.5},200 ${x + w},320!`,
    )
    return (
      shape(
        d,
        linear(x - w, 0, x + w, 0, [0, mix('#c8c0ec', '#f4dcea', far)], [0.6, '#fffafa'], [1, '#fff0e0']),
      ) +
      (far
        ? ''
        : clip(
            d,
            scatter(x, 12, q =>
              oval(
                x - w * 0.7 + q() * w * 1.4,
                10 + q() * 290,
                w * (0.15 + q() * 0.3),
                2.6,
                '#8a80b8',
                'opacity=".8"',
              ),
            ) +
              Array.from({ length: 9 }, (_, i) =>
                line(`M${x - w} ${14 + i * 34}q${w * 0.6} 5 ${w * (0.6 + r())} 0`, '#8a80b8', 3.4),
              ).join(''),
          )) +
      line(
        `M${x} ${90 + r() * 40}Q${x + w * 2.4} 60 ${x + w * 4} ${10 + r() * 30}M${x} ${130 + r() * 30}Q${x - w * 2} 100 ${x - w * 3.6} ${50 + r() * 30}`,
        mix('#a898d0', '#ecd0e4', far),
        w * 0.24,
      )
    )
  }
  /** Twigs heavy with snow. */
  const bush = (x: number, y: number, k: number) =>
    group(
      `translate(${x} ${y}) scale(${k})`,
      line(
        'M0 0Q-20-40-60-70M0 0Q-6-50-20-100M0 0Q20-50 30-96M0 0Q30-34 72-62M-8-40L-40-44M14-44L44-50',
        '#9a7a9a',
        5,
      ),
      lit(
        morning,
        2.6,
        ...[
          [-60, -70, 26],
          [-20, -100, 26],
          [30, -98, 27],
          [72, -62, 25],
          [-40, -46, 22],
          [44, -50, 24],
          [2, -58, 30],
        ].map(([a, b, s]) =>
          shape(
            soft(
              `${a! - s!},${b! + 6} ${a! - s! * 0.6},${b! - s! * 0.5} ${a},${b! - s! * 0.8} ${a! + s! * 0.7},${b! - s! * 0.5} ${a! + s!},${b! + 6} ${a},${b! + 12}`,
            ),
            '#ffffff',
          ),
        ),
      ),
    )

  const fur = '#d8905a',
    cream = '#fff0d8'
  // ---- the fawn, seen from the front: all legs ----
  const leg = (d: string, w: number[], hoof: [number, number, number]) =>
    shape(ribbon(points(d), w, 20, true), fur) +
    group(
      `translate(${hoof[0]} ${hoof[1]}) rotate(${hoof[2]})`,
      shape(soft('-10,-7! 10,-9 16,0 10,9 -10,7!'), '#5a3a4a'),
    )
  const fawn =
    lit(
      morning,
      3,
      leg('-40,-58 -110,-74 -176,-62', [40, 22, 13], [-184, -60, 170]),
      leg('44,-58 116,-76 184,-66', [40, 22, 13], [192, -64, 8]),
      shape(soft('-14,-122 -4,-146 14,-140 16,-118'), cream),
      shape(soft('-86,-40 -72,-92 -30,-122 32,-122 76,-92 88,-40 50,-10 -50,-10'), fur),
      leg('-46,-30 -128,-20 -224,8', [44, 23, 13], [-234, 12, 162]),
      leg('48,-30 132,-18 226,10', [44, 23, 13], [236, 14, 16]),
      shape(soft('-44,-18 -30,-72 0,-88 32,-72 46,-18 0,-2'), cream),
    ) +
    [
      [-66, -78, 7],
      [-54, -98, 6],
      [-74, -54, 6],
      [64, -80, 7],
      [54, -100, 6],
      [74, -56, 6],
      [-38, -110, 5],
      [38, -111, 5],
    ]
      .map(([x, y, s]) => oval(x!, y!, s!, s! * 0.8, '#fffaf0'))
      .join('') +
    lit(
      morning,
      3,
      shape(soft('-30,-100 -24,-60 24,-60 30,-100'), fur),
      shape(soft('-44,-176 -84,-218 -122,-222 -118,-190 -84,-162 -46,-156'), fur) +
        shape(soft('44,-176 84,-218 122,-222 118,-190 84,-162 46,-156'), fur),
      shape(soft('-54,-172 -86,-206 -110,-210 -106,-190 -80,-170'), '#ffc8c0') +
        shape(soft('54,-172 86,-206 110,-210 106,-190 80,-170'), '#ffc8c0'),
      shape(
        soft('-58,-150 -50,-192 -20,-212 20,-212 50,-192 58,-150 42,-118 26,-84 0,-72 -26,-84 -42,-118'),
        linear(0, -212, 0, -72, [0, '#c87a4a'], [0.5, fur], [1, '#f0b888']),
      ),
      shape(soft('-26,-104 0,-116 26,-104 24,-84 0,-70 -24,-84'), cream),
      shape(soft('-12,-212 0,-230 14,-214 8,-190 -6,-190'), '#b5683f'),
    ) +
    oval(-28, -148, 15, 19, '#3a2440') +
    oval(28, -148, 15, 19, '#3a2440') +
    oval(-32, -156, 5.4, 7, '#fff') +
    oval(24, -156, 5.4, 7, '#fff') +
    oval(-23, -139, 4, 4, '#b58ad0') +
    oval(33, -139, 4, 4, '#b58ad0') +
    line('M-43-160L-50-163M43-160L50-163M-40-176Q-28-188-16-184M16-184Q28-188 40-176', '#6a3a3a', 3.4) +
    shape(soft('-13,-106 0,-110 13,-106 6,-95 -6,-95'), '#3a2440') +
    oval(-4, -105, 3, 2, '#fff', 'opacity=".8"') +
    line('M0-95V-90M-10-84Q0-92 10-84', '#8a4a4a', 3) +
    oval(-40, -122, 9, 6, '#ff9a8a', 'opacity=".5"') +
    oval(40, -122, 9, 6, '#ff9a8a', 'opacity=".5"')

  const rabbit =
    lit(
      morning,
      2.4,
      oval(44, -26, 13, 12, '#ffffff'),
      shape(soft('-6,2! -14,-8 6,-16 34,-12 46,0! 20,6'), '#b0a0b8'),
      shape(soft('-22,-12 -18,-52 4,-66 30,-54 40,-22 24,-2 -8,0'), '#b0a0b8'),
      shape(ribbon(points('-6,-48 -40,-52 -62,-46'), [17, 14, 12], 12, true), '#b0a0b8') +
        oval(-66, -45, 9, 8, '#d8ccdc'),
      shape(soft('-6,-104 4,-156 20,-170 26,-150 14,-102'), '#b0a0b8') +
        shape(soft('8,-100 30,-146 50,-152 46,-130 26,-94'), '#a090ac'),
      shape(soft('2,-110 8,-150 18,-160 19,-146 10,-108'), '#ffc8d0'),
      shape(soft('-38,-74 -30,-102 0,-114 28,-102 34,-74 18,-54 -16,-52'), '#b0a0b8'),
      shape(soft('-42,-70 -28,-80 -8,-74 -10,-56 -30,-54'), '#f0e8f0'),
    ) +
    oval(-42, -76, 5, 4, '#ff8aa0') +
    shape('M-36-60h10v11h-10Z', '#ffffff') +
    oval(-13, -86, 7, 9, '#3a2440') +
    oval(-15, -90, 2.6, 3, '#fff') +
    line('M-20-100L-6-103', '#6a5a7a', 3.4) +
    line('M-26-66L-2-62M-26-62L-4-54', '#ffffff', 1.8)

  const pond = soft(
    '-20,352! 120,322 320,312 520,308 720,314 880,328 980,350! 980,520 860,540 600,552 300,548 60,530 -20,500!',
  )
  return (
    sky([0, '#b8d0f8'], [0.3, '#f4d8ec'], [0.56, '#fff0dc']) +
    glow(720, 130, 420, '#fffbe0', 1) +
    oval(720, 130, 44, 44, '#ffffff') +
    [70, 180, 300, 390, 520, 610, 700, 830, 900].map(x => birch(x, 9, 0.8)).join('') +
    fog(250, 110, '#fff4f0', 0.7) +
    birch(130, 20) +
    birch(862, 24) +
    birch(24, 26) +
    birch(945, 18) +
    shape(
      soft('-20,300! 120,270 300,286 480,268 700,284 860,262 980,286! 980,560! -20,560!'),
      linear(0, 262, 0, 400, [0, '#ffffff'], [1, '#d0d4f8']),
    ) +
    bush(270, 306, 0.7) +
    bush(640, 300, 0.62) +
    bush(770, 312, 0.8) +
    shape(pond, linear(0, 308, 0, 540, [0, '#fff0e8'], [0.25, '#d0ecf4'], [0.7, '#9ad4e8'], [1, '#7ab0e0'])) +
    clip(
      pond,
      [130, 862, 24, 300, 610, 720]
        .map((x, i) =>
          rect(
            x - 14,
            320,
            i === 5 ? 90 : 26,
            190,
            linear(0, 320, 0, 500, [0, '#ffffff', i === 5 ? 0.9 : 0.6], [1, '#ffffff', 0]),
          ),
        )
        .join(''),
      // Skating marks tell how the fawn got here.
      line(
        'M900 350Q700 330 640 400T474 470M930 372Q740 356 690 420T560 500M60 380Q160 420 300 410M120 500Q300 530 420 500',
        '#ffffff',
        3,
        'opacity=".75"',
      ),
    ) +
    line(pond, '#ffffff', 6, 'opacity=".85"') +
    blur(3, oval(826, 476, 56, 9, '#5a6ab0', 'opacity=".4"')) +
    group('translate(834 472) scale(1.12)', rabbit) +
    blur(4, oval(470, 456, 250, 16, '#5a6ab0', 'opacity=".4"')) +
    group('translate(470 446) scale(1.16)', fawn) +
    // Near snow, a robin and sparkles in the air.
    shape(
      soft('-20,470! 80,462 180,500 260,524 360,560! -20,560!'),
      linear(0, 462, 0, 540, [0, '#ffffff'], [1, '#c0c8f4']),
    ) +
    shape(
      soft('980,506! 900,508 820,526 740,540 660,560! 980,560!'),
      linear(0, 474, 0, 540, [0, '#ffffff'], [1, '#c0c8f4']),
    ) +
    bush(70, 500, 1.05) +
    group(
      'translate(58 376) scale(.9)',
      lit(
        morning,
        2,
        shape(soft('-26,-4 -22,-26 -2,-36 16,-28 24,-8 8,6 -12,6'), '#a87a6a'),
        shape(soft('-26,-6 -20,-24 -4,-22 0,-2 -12,6'), '#ff7a4a'),
        shape(soft('18,-14 44,-22 42,-12 22,-2'), '#8a5a5a'),
      ),
      shape('M-24-22L-36-18L-24-15Z', '#ffb04a'),
      oval(-15, -24, 2.6, 3, '#2a1a3a'),
      line('M-4 6V16M6 6V16', '#8a5a5a', 2.6),
    ) +
    scatter(5, 60, q => spark(q() * W, q() * H, 2 + q() ** 3 * 8, '#ffffff', 'opacity=".9"')) +
    vignette(0.3, '#6a5ab8')
  )
}
