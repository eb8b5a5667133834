import type { Lamp } from '../actors.ts'
import { hand } from '../bodies.ts'
import { limb } from '../folk.ts'
import { emerge, type Glow, haze, round } from '../form.ts'
import {
  blur,
  clip,
  dark,
  glow,
  group,
  H,
  light,
  line,
  linear,
  many,
  oval,
  points,
  radial,
  rect,
  ribbon,
  shape,
  soft,
  stars,
  vignette,
  W,
} from '../kit.ts'
import { furry } from '../surface.ts'
import { fade, scatter, spark } from '../toon.ts'

const candles: Glow = { from: 262, sun: '#ffe6a0', shade: '#2a0c40', lit: 0.75, dim: 0.75 },
  edge: Lamp = { from: [0, -1], rim: '#fffbd8', shade: '#7a3a1a', edge: 0.9, depth: 0.4 }

/** A dance seen so near that only the hands are left: a slim one in a long yellow glove lies in a huge furry paw with claws and a blue velvet cuff; below them a rose sheds its petals under a glass bell, and candlestick, clock and a chipped cup look on. */
export default function pawAndGlove(): string {
  // ---- the ballroom, out of focus ----
  const arch = (x: number) => `M${x} 420V150Q${x} 40 ${x + 90} 20Q${x + 180} 40 ${x + 180} 150V420Z`
  const hall =
    rect(0, 0, W, H, linear(0, 0, 0, H, [0, '#8a3a34'], [0.6, '#d88a3c'], [1, '#7a2f3a'])) +
    blur(
      3,
      many(
        4,
        i =>
          shape(arch(24 + i * 246), linear(0, 20, 0, 420, [0, '#1c1c5c'], [1, '#5a4aa8'])) +
          line(arch(24 + i * 246), '#ffd46a', 9) +
          line(`M${114 + i * 246} 20V420M${24 + i * 246} 220H${204 + i * 246}`, '#ffd46a', 5),
      ),
    ) +
    fade(
      0.7,
      clip(
        many(4, i => arch(24 + i * 246)),
        stars(4, 130, 400),
      ),
    ) +
    scatter(7, 34, r => {
      const s = 8 + r() * 22
      return oval(r() * W, r() * 130, s, s, '#ffe08a', `opacity="${(0.12 + r() * 0.3).toFixed(2)}"`)
    }) +
    shape('M-10 420H970V560H-10Z', linear(0, 420, 0, H, [0, '#e8a04a'], [1, '#6a2440'])) +
    blur(
      4,
      many(9, i =>
        shape(
          `M${-200 + i * 160} 560L${180 + i * 72} 420H${216 + i * 72}L${-120 + i * 160} 560Z`,
          '#fff0b0',
          'opacity=".2"',
        ),
      ),
    )

  // ---- table, rose, glass ----
  const [cx, foot] = [480, 502]
  const table =
    haze(cx, foot + 4, 330, 40, '#3a0c34', 0.6) +
    round(candles, 10, shape(`M90 ${foot - 6}Q480 ${foot - 34} 870 ${foot - 6}L880 580H80Z`, '#6a2a7a')) +
    line(`M90 ${foot - 4}Q480 ${foot - 32} 870 ${foot - 4}`, '#ffd46a', 5) +
    many(27, i => line(`M${106 + i * 28.8} ${foot + 2 - Math.sin((i / 26) * 3.14) * 14}v14`, '#ffd46a', 3))
  const petal = (x: number, y: number, t: number, s: number) =>
    group(
      `translate(${x} ${y}) rotate(${t}) scale(${s})`,
      round(candles, 3, shape(soft('-17,0 -8,-10 8,-10 17,0 6,9 -8,8'), '#e8203f')),
    )
  const rose = group(
    `translate(${cx} 358)`,
    glow(0, 0, 190, '#ff6ab0', 0.85),
    line('M0 30Q-8 80 2 132', '#2f7a3a', 7),
    round(
      candles,
      4,
      shape(soft('-2,84! -26,66 -48,72 -58,88! -36,98 -14,94'), '#3f9a48'),
      shape(soft('0,70! 22,50 44,54 54,68! 34,80 14,80'), '#3f9a48'),
    ),
    line('M-4 66l-9-6M2 104l10-5', '#2f7a3a', 4),
    round(
      candles,
      8,
      shape(soft('0,40 -40,28 -54,-4 -40,-34! -18,-22 0,-30 18,-22 40,-34! 54,-4 40,28'), '#c8142f'),
    ),
    round(candles, 6, shape(soft('-44,-20! -30,-46 0,-54 30,-46 44,-20! 30,14 0,26 -30,14'), '#e8203f')),
    round(candles, 4, shape(soft('-26,-30! -10,-50 16,-48 28,-30! 18,-2 -2,4 -18,-6'), '#ff3a58')),
    line('M-10-34Q2-46 14-34Q18-20 4-16Q-8-16-6-26Q0-32 6-26', '#8a0c28', 4),
    line('M-44-18Q-30 16 0 26M44-18Q34 10 10 22', '#8a0c28', 3, 'opacity=".7"'),
  )
  const bell = `M${cx - 104} ${foot - 12}V350Q${cx - 104} 262 ${cx} 254Q${cx + 104} 262 ${cx + 104} 350V${foot - 12}Q${cx} ${foot + 12} ${cx - 104} ${foot - 12}Z`
  const glass =
    shape(
      bell,
      linear(
        cx - 104,
        0,
        cx + 104,
        0,
        [0, '#ffffff', 0.42],
        [0.16, '#c8d8ff', 0.08],
        [0.8, '#c8d8ff', 0.06],
        [1, '#ffffff', 0.34],
      ),
    ) +
    line(bell, '#f4f8ff', 3.4, 'opacity=".85"') +
    line(`M${cx - 84} 450V352Q${cx - 80} 296 ${cx - 44} 278`, '#ffffff', 9, 'opacity=".7"') +
    line(`M${cx + 86} 470V420`, '#ffffff', 5, 'opacity=".5"') +
    round(candles, 4, oval(cx, 246, 12, 11, '#e8f0ff'))
  const plinth =
    round(
      candles,
      6,
      shape(
        `M${cx - 124} ${foot - 14}Q${cx} ${foot + 16} ${cx + 124} ${foot - 14}V${foot + 6}Q${cx} ${foot + 36} ${cx - 124} ${foot + 6}Z`,
        '#d8982e',
      ),
    ) + oval(cx, foot - 14, 124, 16, '#8a5a2a')

  // ---- the household: candlestick with raised arms, clock, chipped cup ----
  const flame = (x: number, y: number, s: number) =>
    glow(x, y - 8 * s, 62 * s, '#ffb03a', 0.8) +
    shape(
      soft(`${x},${y - 26 * s}! ${x + 9 * s},${y - 8 * s} ${x},${y + 3 * s} ${x - 9 * s},${y - 8 * s}`),
      '#ffc23a',
    ) +
    shape(
      soft(`${x},${y - 16 * s}! ${x + 4 * s},${y - 5 * s} ${x},${y + 1 * s} ${x - 4 * s},${y - 5 * s}`),
      '#fffbe0',
    )
  const brass = '#f0b43a'
  const candlestick = group(
    'translate(212 0)',
    round(
      candles,
      5,
      limb('0,426 -40,436 -62,404', [13, 12, 12], brass),
      limb('0,426 42,420 62,376', [13, 12, 12], brass),
    ),
    round(
      candles,
      5,
      shape(soft('-16,404! 16,404! 12,440 20,462 46,486 44,498! -44,498! -46,486 -20,462 -12,440'), brass),
    ),
    [
      [-62, 396],
      [62, 366],
      [0, 392],
    ]
      .map(
        ([x, y], i) =>
          round(candles, 3, oval(x!, y! + 6, 17, 7, brass)) +
          round(candles, 4, rect(x! - 9, y! - (i > 1 ? 74 : 32), 18, i > 1 ? 76 : 34, '#fff6e0')) +
          flame(x!, y! - (i > 1 ? 80 : 38), 1),
      )
      .join(''),
    // Two dots and a smile in the wax.
    oval(-3.5, 344, 2.2, 3.4, '#4a2430') +
      oval(4.5, 344, 2.2, 3.4, '#4a2430') +
      line('M-4 356Q1 362 6 355', '#4a2430', 2.4),
  )
  const clock = group(
    'translate(724 0)',
    round(
      candles,
      7,
      shape(
        soft('0,362! 20,378 44,392 48,420 42,462 54,496! -54,496! -42,462 -48,420 -44,392 -20,378'),
        '#8a4a2c',
      ),
    ),
    round(candles, 4, oval(0, 420, 32, 32, '#fff4d0')),
    many(12, i => line('M0-27V-22', '#6a3424', 2.4, `transform="translate(0 420) rotate(${i * 30})"`)),
    // The hands stand like a moustache.
    line('M0 424Q-10 418-20 428M0 424Q10 418 20 428', '#4a2024', 5),
    oval(-9, 408, 3, 4, '#4a2024') + oval(9, 408, 3, 4, '#4a2024'),
    shape(soft('-10,466 10,466 8,486 -8,486'), brass),
    oval(0, 480, 8, 8, '#ffd96a'),
  )
  const cup = group(
    'translate(826 470)',
    round(
      candles,
      5,
      shape(soft('-30,-20! -12,-17 -4,-6 6,-17! 30,-20! 27,12 12,26 -12,26 -27,12'), '#fffaf4'),
    ),
    line('M29-8Q46-10 42 4Q38 14 25 12', '#fffaf4', 6),
    line('M-28-2Q0 6 29-2', '#c86ab0', 4),
    oval(-8, 8, 2.4, 3.4, '#4a2a50') +
      oval(8, 8, 2.4, 3.4, '#4a2a50') +
      line('M-5 16Q0 20 5 16', '#4a2a50', 2.2),
  )

  // ---- the hands ----
  const fur = '#7a4a30',
    claw = (x: number, y: number, t: number) =>
      group(
        `translate(${x} ${y}) rotate(${t})`,
        shape(soft('8,-8! -12,-9 -30,2! -12,8 8,8!'), '#f0e0c8'),
        line('M6-6Q-14-8-28 1', '#ffffff', 2, 'opacity=".7"'),
      )
  const toe = (at: string, c = fur) =>
    furry({ length: 8, seed: 3, height: 0.6 }, round(candles, 8, limb(at, [54, 48, 38], c)))
  const paw =
    claw(352, 196, -8) +
    toe('560,214 460,214 372,194', dark(fur, 0.14)) +
    claw(346, 224, -14) +
    toe('560,232 460,236 368,224', dark(fur, 0.06)) +
    claw(362, 250, -20) +
    toe('570,246 480,262 386,252') +
    furry(
      { length: 15, seed: 6, height: 0.6 },
      round(
        candles,
        18,
        shape(soft('520,190 580,160 660,130 760,110 800,200 760,262 680,280 600,286 530,264'), fur),
      ),
    )
  const sleeve =
    round(candles, 18, shape(soft('790,76! 880,30 980,0! 980,330! 880,310 800,262! 784,170'), '#2a4ac8')) +
    line('M868 46Q850 160 878 296', '#16247a', 4, 'opacity=".6"') +
    round(
      candles,
      8,
      shape(soft('758,84! 800,62 836,52! 818,160 846,290! 800,286 766,268! 750,176'), '#ffcf4a'),
    ) +
    many(5, i => oval(790 + Math.abs(i - 2) * 4, 96 + i * 40, 7, 7, '#2a4ac8')) +
    round(
      candles,
      5,
      shape(
        soft(
          '756,92! 736,100 746,122 726,138 740,160 722,180 738,200 724,222 744,238 738,258 764,266! 752,176',
        ),
        '#fff8ec',
      ),
    )
  const yellow = '#ffd44a'
  const glove =
    round(
      candles,
      14,
      shape(ribbon(points('-30,50 70,106 180,150 300,176 384,184'), [110, 104, 84, 58, 44], 30), yellow),
    ) +
    line('M92 60Q70 96 84 150M108 70Q88 104 102 156', '#c8842a', 4, 'opacity=".7"') +
    line('M180 126Q220 150 290 158M330 172q10 8 8 20', '#fff6c0', 4, 'opacity=".6"') +
    group(
      'translate(372 184) rotate(6) scale(1.56)',
      hand(edge, yellow, {
        glove: true,
        fingers: [
          [-8, 7],
          [-2, 7],
          [4, 7],
          [10, 8],
        ],
        thumb: [-26, 16],
      }),
    )
  const thumb =
    claw(470, 160, -32) + emerge([640, 168], [566, 150], toe('640,170 560,144 486,158', light(fur, 0.04)))
  return (
    hall +
    glow(480, 190, 420, '#ffd06a', 0.75) +
    table +
    candlestick +
    clock +
    cup +
    plinth +
    rose +
    petal(440, 488, 10, 0.9) +
    petal(512, 492, -20, 0.9) +
    petal(546, 484, 30, 0.7) +
    petal(540, 442, 64, 0.8) +
    glass +
    group('translate(0 -38)', paw, glove, thumb, sleeve) +
    scatter(9, 26, r => spark(cx + (r() + r() - 1) * 200, 270 + r() * 220, 3 + r() * 8, '#ffe0f4')) +
    rect(0, 0, W, H, radial(480, 260, 620, [0.5, '#240a34', 0], [1, '#240a34', 0.55])) +
    vignette(0.25, '#240a34')
  )
}
