import { type Lamp, lit } from '../actors.ts'
import {
  blur,
  dark,
  dice,
  glow,
  group,
  H,
  line,
  linear,
  oval,
  type Pt,
  points,
  rect,
  ribbon,
  shape,
  soft,
  vignette,
  W,
} from '../kit.ts'
import { eye, fade, scatter } from '../toon.ts'

const candle: Lamp = { from: [0.85, -0.5], rim: '#ffe69a', shade: '#2a1230', edge: 1, depth: 0.6 }

/** By candlelight in a clockmaker's workshop a wooden boy fibs: his nose has grown into a branch with leaves and a bird's nest. */
export default function longNose(): string {
  const wood = '#d89a58',
    r = dice(6)
  /** A cuckoo clock; `open` shows the bird. */
  const clock = (x: number, y: number, k: number, c: string, hour: number, open = false) =>
    group(
      `translate(${x} ${y}) scale(${k})`,
      lit(
        candle,
        3,
        line(`M-14 44V${96 + (hour % 3) * 16}M14 44V${110 - (hour % 3) * 12}`, '#c8a050', 2.4),
        shape(
          soft(
            `-20,${94 + (hour % 3) * 16} -8,${94 + (hour % 3) * 16} -8,${116 + (hour % 3) * 16} -14,${122 + (hour % 3) * 16} -20,${116 + (hour % 3) * 16}`,
          ),
          '#8a6a3a',
        ) +
          shape(
            soft(
              `8,${108 - (hour % 3) * 12} 20,${108 - (hour % 3) * 12} 20,${130 - (hour % 3) * 12} 14,${136 - (hour % 3) * 12} 8,${130 - (hour % 3) * 12}`,
            ),
            '#8a6a3a',
          ),
        rect(-40, -36, 80, 84, c, 'rx="4"'),
        shape('M-58-24L0-78L58-24L48-14L0-56L-48-14Z', dark(c, 0.25)),
        shape(soft('-50,44 0,36 50,44 34,58 0,52 -34,58'), dark(c, 0.15)),
      ),
      oval(0, 12, 25, 25, '#fff0cc') +
        oval(0, 12, 25, 25, 'none', 'stroke="#7a4a2a" stroke-width="3"') +
        Array.from({ length: 12 }, (_, i) =>
          oval(Math.sin(i * 0.5236) * 20, 12 - Math.cos(i * 0.5236) * 20, 1.6, 1.6, '#5a3024'),
        ).join('') +
        line(
          `M0 12L${Math.sin(hour) * 15} ${12 - Math.cos(hour) * 15}M0 12L${Math.sin(hour * 3) * 10} ${12 - Math.cos(hour * 3) * 10}`,
          '#5a3024',
          3,
        ),
      shape(soft('-11,-16! -11,-32 0,-40 11,-32 11,-16!'), '#3a1a20') +
        (open
          ? line('M-4-22L26-26', '#a87a4a', 4) +
            oval(30, -30, 10, 8, '#5ab0d8') +
            shape('M38-34L50-30L38-27Z', '#ffb52a') +
            oval(33, -32, 1.8, 1.8, '#2a1430')
          : ''),
    )

  // ---- the boy on his stool: turned joints, a cap with a feather ----
  const peg = (a: Pt, b: Pt, w: number, c: string) =>
    shape(ribbon([a, [(a[0] + b[0]) / 2, (a[1] + b[1]) / 2], b], [w, w * 1.2, w * 0.9], 10, true), c)

  const boy =
    lit(
      candle,
      3.2,
      peg([-14, 6], [48, 14], 24, wood),
      peg([48, 14], [52, 74], 19, wood),
      shape(soft('38,74 62,74 84,88 84,98! 38,98!'), '#5a3028'),
      shape(soft('-40,-92! -52,-40 -46,12 0,22 44,12 44,-40 32,-92! -6,-100'), '#3f8ac0'),
      shape(soft('-46,0! 0,10 42,0! 50,26 20,34 -48,30'), '#c8483f'),
      peg([-2, 12], [68, 24], 26, '#c8483f'),
      peg([46, 20], [74, 26], 22, wood),
      peg([74, 28], [72, 84], 19, wood),
      shape(soft('58,84 82,84 106,98 106,108! 58,108!'), '#6a3a2c'),
      rect(-16, -112, 24, 22, wood),
      peg([-34, -82], [-66, -36], 20, '#3f8ac0'),
      peg([-66, -36], [-44, 8], 16, wood),
      shape(soft('-34,-92 -16,-102 6,-102 24,-92 14,-78 -6,-84 -24,-78'), '#fff0d0'),
      oval(-6, -60, 4, 4, '#fff0d0') + oval(-5, -38, 4, 4, '#fff0d0'),
    ) +
    line('M-66-36v.1M74 28v.1M50 14v.1', '#6a3a2a', 8) +
    lit(
      candle,
      3.2,
      shape(
        soft('-64,-150 -56,-196 -18,-214 26,-206 50,-178 50,-144 30,-116 -6,-108 -44,-118'),
        linear(-60, 0, 50, 0, [0, '#b5743f'], [0.6, '#e8b070'], [1, '#ffd89a']),
      ),
      shape(soft('-66,-148 -74,-190 -44,-216 -10,-214 -34,-186 -40,-160 -52,-132'), '#4a2a28'),
      shape(soft('-72,-186 -44,-206 0,-214 40,-204 54,-190! 10,-248 -34,-286! -52,-236'), '#4aa05a'),
      shape(soft('-76,-180 -40,-200 0,-208 44,-198 60,-186 52,-178 0,-194 -40,-186 -70,-168'), '#2f7a4a'),
      shape(soft('-40,-216 -70,-250 -104,-262 -92,-236 -60,-208'), '#fff0d8'),
    ) +
    line('M-44-214Q-70-238-96-254', '#c8a07a', 2.6) +
    oval(-42, -150, 11, 14, '#c8844a') +
    line('M-46-154Q-38-158-38-146', '#7a4228', 3) +
    eye(6, -158, 12, 0.9, 0.2, '#2f5a9a') +
    eye(35, -158, 10, 0.9, 0.2, '#2f5a9a') +
    line('M-8-176Q4-184 16-177M28-178Q38-183 46-177', '#4a2a28', 4.4) +
    oval(-10, -134, 10, 7, '#f0704a', 'opacity=".6"') +
    line('M14-124Q28-118 40-126', '#7a3024', 4) +
    line('M4-120Q0-112 4-106', '#8a5030', 2.4)

  // ---- his nose: straight as a fib, then a living branch ----
  const leaf = (x: number, y: number, a: number, k = 1) =>
    group(
      `translate(${x} ${y}) rotate(${a}) scale(${k})`,
      shape(
        soft('0,0! 10,-12 30,-12 42,0! 30,8 12,8'),
        linear(0, -12, 0, 10, [0, '#c8f06a'], [1, '#4a9a44']),
      ),
      line('M3 0Q20-4 38-1', '#2f7a3a', 1.8),
    )
  const nose =
    lit(
      candle,
      2.8,
      shape(
        ribbon(points('40,-146 150,-152 260,-166 352,-182'), [20, 17, 14, 9], 24, true),
        linear(40, 0, 350, 0, [0, '#f0b878'], [1, '#a8703f']),
      ),
      shape(ribbon(points('236,-164 270,-196 300,-204'), [11, 8, 4], 12, true), '#a8703f'),
      shape(ribbon(points('180,-156 206,-130 236,-124'), [10, 7, 4], 12, true), '#b87a44'),
    ) +
    line('M70-150v9M112-153v9M160-157v8', '#a8683a', 2.6) +
    [
      [300, -204, -30, 1],
      [288, -202, -80, 0.8],
      [236, -124, 24, 1],
      [222, -126, 70, 0.8],
      [352, -182, -10, 1],
      [344, -181, 50, 0.9],
      [346, -183, -64, 0.9],
      [200, -160, -60, 0.7],
    ]
      .map(([x, y, a, k]) => leaf(x!, y!, a!, k!))
      .join('') +
    // Nest and bird sit in the fork.
    lit(
      candle,
      2.2,
      oval(276, -188, 12, 11, '#5ab0e8'),
      shape(soft('234,-196! 284,-200! 278,-176 258,-170 240,-176'), '#9a6a3a'),
    ) +
    group(
      'translate(258 -206)',
      lit(
        candle,
        2,
        shape(soft('-22,6 -16,-12 2,-18 18,-8 20,6'), '#5ab0e8'),
        oval(14, -16, 12, 11, '#5ab0e8'),
        shape('M24-19L38-15L24-11Z', '#ffb52a'),
        shape(soft('-20,0 -38,-10 -34,4'), '#3f8ac8'),
      ),
      oval(17, -18, 2.2, 2.4, '#1a1430'),
    ) +
    line('M236-190L282-194M238-184L280-186M244-178L274-179', '#d8a860', 2.4)

  // ---- the cricket with hat and umbrella shakes its head on the bench ----
  const cricket =
    lit(
      candle,
      1.8,
      line('M-6-2L-10 18M6-2L10 18', '#3f7a3a', 4),
      shape(soft('-14,0! -14,-30 0,-36 14,-30 14,0! 0,8'), '#3a4a8a'),
      shape('M-4-32L0-12L4-32Z', '#fff0d0'),
      line('M12-26L26-8M-12-26L-24-38', '#3a4a8a', 6),
      line('M27-34V16Q27 22 21 20', '#a83a3a', 3.4),
      shape(soft('27,-44! 34,-20 32,2! 22,2! 20,-20'), '#c84a4a'),
      oval(0, -48, 14, 15, '#8ac04a'),
      rect(-13, -82, 26, 22, '#5a3a7a'),
      rect(-20, -62, 40, 6, '#5a3a7a', 'rx="3"'),
    ) +
    eye(-5, -50, 5, -0.8, -0.4) +
    eye(7, -50, 5, -0.8, -0.4) +
    line('M-5-39Q0-43 6-39', '#2f5a2a', 2.2)

  return (
    rect(0, 0, W, H, linear(0, 0, W, 0, [0, '#2a1430'], [0.6, '#8a4a34'], [1, '#c87a3f'])) +
    Array.from(
      { length: 14 },
      (_, i) =>
        line(`M${i * 72} 0V400`, '#2a1228', 4, 'opacity=".45"') +
        line(`M${i * 72 + 30} ${r() * 300}q6 20 0 50`, '#2a1228', 2.4, 'opacity=".3"'),
    ).join('') +
    glow(790, 330, 560, '#ffb03a', 0.85) +
    clock(92, 120, 1.05, '#8a4a34', 1) +
    clock(238, 92, 0.86, '#a85a34', 5, true) +
    clock(560, 84, 0.92, '#9a5234', 2) +
    clock(690, 122, 1.06, '#b5643a', 7, true) +
    clock(862, 92, 0.96, '#a8603a', 4) +
    clock(418, 74, 0.66, '#7a4230', 3) +
    // His shadow on the wall behind him.
    fade(
      0.42,
      blur(
        5,
        group(
          'translate(196 336) scale(1.22)',
          shape(soft('-48,-92! -52,-40 -44,60 40,60 40,-40 38,-92!'), '#1f0c28'),
          shape(
            soft('-64,-150 -56,-196 -18,-240 26,-216 50,-178 50,-144 30,-116 -6,-108 -44,-118'),
            '#1f0c28',
          ),
        ),
      ),
    ) +
    // Bench, stool, shavings, paint pots and the candle.
    rect(0, 456, W, 90, linear(0, 456, 0, 540, [0, '#f0b060'], [0.12, '#c8803f'], [1, '#4a2430'])) +
    rect(0, 454, W, 5, '#ffe0a0') +
    scatter(12, 30, q => {
      const x = q() * W,
        y = 470 + q() * 60
      return line(`M${x} ${y}q8-12 16-2q2 8-6 6`, '#ffd89a', 3, 'opacity=".8"')
    }) +
    lit(
      candle,
      3,
      rect(214, 372, 150, 24, '#a8683a', 'rx="10"'),
      shape('M232 394L216 470H234L252 394ZM346 394L362 470H344L326 394Z', '#8a5034'),
    ) +
    group('translate(294 366) scale(1.1)', boy, nose) +
    lit(
      candle,
      2.6,
      shape(soft('812,470! 806,440 826,432 866,432 886,440 880,470!'), '#d8a84a'),
      line('M886 446Q912 440 908 456Q902 468 882 462', '#d8a84a', 6),
      shape(soft('828,434! 826,372 846,366 866,372 864,434!'), '#fff3dc'),
    ) +
    glow(846, 336, 130, '#fff3b0', 1) +
    shape(soft('846,366 834,350 838,330 848,304! 858,332 860,350'), '#ffd23a') +
    shape(soft('847,362 841,350 844,338 849,324! 854,340 854,352'), '#fffbe0') +
    group('translate(736 438) scale(1.16)', cricket) +
    [
      ['#e8503f', 596],
      ['#4a9ae0', 640],
    ]
      .map(([c, x]) =>
        group(
          `translate(${x} 476)`,
          lit(candle, 2.2, rect(-18, -34, 36, 36, '#d8c0b0', 'rx="3"')),
          oval(0, -34, 18, 5, c as string),
          shape(soft('-14,-32 -4,-32 -6,-14 -12,-14'), c as string),
          line(x === 640 ? 'M4-36L22-84' : '', '#a8683a', 5),
        ),
      )
      .join('') +
    // Three chisels.
    [56, 44, 60]
      .map((l, i) =>
        group(
          `translate(${500 + i * 22} 480) rotate(78)`,
          line(`M0 0V${l}`, '#c88a4a', 8),
          line('M0-4V-30', '#d8e0ec', 6),
        ),
      )
      .join('') +
    vignette(0.6, '#14061c')
  )
}
