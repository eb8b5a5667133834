import { limb } from '../folk.ts'
import { type Glow, round } from '../form.ts'
import {
  blur,
  clip,
  cloud,
  dark,
  dice,
  group,
  light,
  line,
  linear,
  many,
  oval,
  rect,
  ridge,
  shape,
  sky,
  soft,
  sun,
  vignette,
} from '../kit.ts'
import { crown, scatter } from '../toon.ts'

/** Everything here is kneaded: soft forms with a warm and a cool side. */
const clay = (size: number, ...body: string[]) =>
  round({ from: 215, sun: '#fff0c8', shade: '#3a2450', lit: 0.5, dim: 0.75 } satisfies Glow, size, ...body)

/** A heap of wool around x, y. */
const wool = (x: number, y: number, w: number, h: number, seed: number, tone = '#f6eedc') => {
  const r = dice(seed),
    n = Math.max(9, Math.round((w + h) / 11))
  return clay(
    7,
    oval(x, y, w * 0.9, h * 0.9, tone),
    many(n, i => {
      const a = (i / n) * 6.283,
        s = Math.min(w, h) * (0.24 + r() * 0.08)
      return oval(x + Math.cos(a) * w * 0.86, y + Math.sin(a) * h * 0.86, s, s, tone)
    }),
  )
}
/** The long black face of a sheep with round eyes close together; `up` moves the pupils. */
const face = (x: number, y: number, s: number, look: [number, number], extra = '') =>
  group(
    `translate(${x} ${y}) scale(${s})`,
    clay(
      4,
      shape(soft('-30,-14 -74,-22 -78,-6 -50,6 -28,0') + soft('30,-14 74,-22 78,-6 50,6 28,0'), '#2c2636'),
      shape(soft('-30,-36 0,-46 30,-36 34,0 26,40 0,52 -26,40 -34,0'), '#2c2636'),
    ),
    oval(-13, -14, 14, 15, '#fffdf4'),
    oval(13, -14, 14, 15, '#fffdf4'),
    oval(-13 + look[0] * 7, -14 + look[1] * 7, 4.6, 5, '#1a1420'),
    oval(13 + look[0] * 7, -14 + look[1] * 7, 4.6, 5, '#1a1420'),
    oval(-7, 36, 3, 2.2, '#5a5068'),
    oval(7, 36, 3, 2.2, '#5a5068'),
    extra,
  )

/** Early sun in a farmyard: a very tall gentleman in a long coat strolls past the sheepdog with his list; between the buttons other eyes look out, under the hem are too many thin black legs, and behind the wall the rest of the flock holds its breath. */
export default function tallGentleman(): string {
  const coat = '#c89a62'
  const peep = (y: number, look: [number, number]) => {
    const hole = soft(`-40,${y}! -16,${y - 23} 16,${y - 23} 40,${y}! 16,${y + 21} -16,${y + 21}`)
    return (
      shape(hole, '#1c1428') +
      clip(
        hole,
        wool(0, y - 30, 42, 20, Math.abs(y)),
        oval(0, y + 6, 31, 32, '#2c2636'),
        many(
          2,
          i =>
            oval(-11 + i * 22, y - 1, 11, 12, '#fffdf4') +
            oval(-11 + i * 22 + look[0] * 5, y - 1 + look[1] * 5, 4, 4.6, '#1a1420'),
        ),
      ) +
      line(`M-40 ${y}Q-16 ${y - 27} 0 ${y - 24}T40 ${y}`, dark(coat, 0.35), 3)
    )
  }
  const legs = (list: number[][]) =>
    list
      .map(
        ([x, lean, c]) =>
          line(`M${x} -70L${x! + lean!} -8`, c ? '#1a1624' : '#2c2636', 13) +
          shape(
            soft(
              `${x! + lean! - 15},0! ${x! + lean! - 13},-14 ${x! + lean! + 4},-18 ${x! + lean! + 12},-10 ${x! + lean! + 12},0!`,
            ),
            c ? '#241c30' : '#3a3048',
          ),
      )
      .join('')
  const tower =
    blur(8, oval(10, 2, 130, 12, '#2a1c4a', 'opacity=".5"')) +
    clay(
      3,
      legs([
        [-40, -26, 1],
        [48, 22, 1],
        [-18, -20, 0],
        [26, 14, 0],
      ]),
    ) +
    wool(2, -72, 84, 34, 4) +
    clay(
      7,
      limb('-58,-296 -112,-244 -116,-178', [44, 42, 40], dark(coat, 0.14)),
      limb('-116,-170 -114,-152', [16, 14], '#2c2636'),
    ) +
    clay(
      11,
      shape(
        soft(
          '-66,-318! -30,-336 30,-336 66,-318! 84,-236 92,-150 104,-66! 40,-52 0,-56 -44,-50 -100,-64! -90,-150 -82,-236',
        ),
        coat,
      ),
    ) +
    line('M0-330V-58', dark(coat, 0.4), 3.4) +
    line('M-58-300Q-40-200-66-90M62-290Q48-210 74-84', dark(coat, 0.35), 3, 'opacity=".5"') +
    peep(-238, [-0.7, 0.2]) +
    peep(-128, [0.9, -0.2]) +
    clay(3, rect(-94, -196, 188, 20, dark(coat, 0.26), 'rx="5"')) +
    rect(-14, -199, 28, 26, '#e8c070', 'rx="4"') +
    rect(-8, -193, 16, 14, dark(coat, 0.3)) +
    [-288, -164, -84].map(y => oval(-14, y, 6, 6, '#6a4030') + oval(14, y, 6, 6, '#6a4030')).join('') +
    // Near sleeve with the morning paper under the arm.
    group(
      'translate(74 -226) rotate(12)',
      clay(3, rect(-44, -16, 104, 30, '#f4f0e8', 'rx="12"')),
      many(4, i => line(`M${-30 + i * 22} -6h15M${-30 + i * 22} 2h15`, '#9a90a8', 2)),
    ) +
    clay(
      7,
      limb('58,-298 92,-246 50,-212', [46, 44, 38], coat),
      limb('44,-208 28,-200', [16, 14], '#2c2636'),
    ) +
    wool(0, -340, 50, 20, 8) +
    clay(
      5,
      shape(
        soft('-60,-306! -66,-346 -34,-352! -8,-312!') + soft('60,-306! 66,-346 34,-352! 8,-312!'),
        light(coat, 0.1),
      ),
    ) +
    face(
      0,
      -384,
      0.92,
      [0.9, 0.3],
      clay(
        2,
        shape(
          soft('0,16 14,10 34,20 44,10! 38,32 16,32 0,25 -16,32 -38,32 -44,10! -34,20 -14,10'),
          '#c8642c',
        ),
      ),
    ) +
    wool(0, -428, 30, 16, 12) +
    clay(
      6,
      shape(soft('-44,-434! -40,-474 -14,-486 0,-478 14,-486 40,-474 44,-434! 0,-426'), '#6a5a74'),
      shape(soft('-76,-434 -40,-444 40,-444 76,-434 44,-420 0,-416 -44,-420'), '#6a5a74'),
    ) +
    line('M-43-442Q0-432 43-442', '#c83f4a', 8)

  // ---- the dog, near, in profile: knitted cap, whistle, pencil behind a doubtful frown ----
  const fur = '#dca24a'
  const dog =
    clay(12, shape(soft('-78,330! -86,180 -70,90 -30,50 40,50 84,100 104,200 108,330!'), fur)) +
    line('M-58 66Q-30 120 4 130Q40 122 66 70', '#3a3048', 4) +
    clay(2, rect(-8, 124, 32, 16, '#c8d0dc', 'rx="8"'), oval(24, 132, 10, 10, '#c8d0dc')) +
    oval(24, 132, 4, 4, '#6a7088') +
    clay(
      9,
      shape(soft('60,-60 96,-40 104,20 90,62 66,52 54,0'), '#6a4434'),
      shape(
        soft('-96,-22 -60,-62 0,-84 56,-70 80,-20 74,36 30,62 -30,58 -86,38 -134,28 -152,4 -136,-18'),
        fur,
      ),
    ) +
    clay(4, shape(soft('-166,-14 -150,-32 -128,-30 -118,-12 -134,4 -158,4'), '#2c2230')) +
    oval(-148, -20, 6, 4, '#8a7c94') +
    line('M-138 30Q-100 46-64 34', '#8a5a2c', 4) +
    oval(-58, -42, 19, 21, '#fffdf4') +
    oval(-26, -46, 19, 21, '#fffdf4') +
    oval(-64, -50, 6, 7, '#1a1420') +
    oval(-33, -55, 6, 7, '#1a1420') +
    shape(
      soft('-80,-46! -74,-66 -54,-68 -38,-52! -58,-54') + soft('-46,-58! -38,-72 -18,-74 -6,-54! -26,-58'),
      '#c88a3a',
    ) +
    clay(
      9,
      shape(soft('-66,-66! -52,-128 0,-156 56,-140 88,-88 86,-44! 20,-74 -20,-78'), '#2f9a9a'),
      shape(soft('-76,-60! -72,-84 -20,-98 40,-88 94,-54 92,-28! 30,-62 -20,-68'), '#3fb4ac'),
    ) +
    many(9, i =>
      line(`M${-62 + i * 17} ${-66 - Math.sin(i * 0.42) * 18 + i * 2.4}l3-15`, '#1f7a80', 4, 'opacity=".7"'),
    ) +
    many(4, i =>
      line(
        `M${-36 + i * 28} ${-100 + (i === 3 ? 10 : 0)}Q${-26 + i * 22} -136 ${0 + i * 8} -150`,
        '#1f7a80',
        3,
        'opacity=".6"',
      ),
    ) +
    oval(4, -156, 15, 13, '#e8f4ec')
  /** A sheep as the dog draws it on his list, ticked or not. */
  const entry = (x: number, y: number, ok: boolean) =>
    oval(x, y, 11, 8, '#ffffff', 'stroke="#5a5070" stroke-width="2"') +
    oval(x - 12, y - 2, 4.6, 5.4, '#3a3048') +
    line(`M${x - 5} ${y + 8}v6M${x + 5} ${y + 8}v6`, '#3a3048', 2.4) +
    (ok
      ? line(`M${x + 18} ${y}l5 6 9-14`, '#3a9a4a', 3.6)
      : line(
          `M${x + 20} ${y + 5}V${y + 5}M${x + 16} ${y - 9}Q${x + 26} ${y - 14} ${x + 25} ${y - 6}L${x + 20} ${y - 1}`,
          '#d83a3a',
          3.4,
        ))
  const list =
    clay(3, rect(-58, -72, 116, 146, '#a8683c', 'rx="6"')) +
    rect(-50, -58, 100, 124, '#fffaf0') +
    rect(-22, -80, 44, 18, '#b8c0d0', 'rx="5"') +
    many(6, i => entry(-28 + (i % 2) * 48, -34 + Math.floor(i / 2) * 38, i < 2))

  const fieldstones = scatter(5, 70, (r, i) => {
    const row = Math.floor(i / 14),
      x = (i % 14) * 36 - 20 + (row % 2) * 16 + r() * 8
    return rect(
      x,
      316 + row * 19,
      33 + r() * 6,
      18,
      ['#c8b4a8', '#b09c9c', '#d8c4b0', '#a898a4'][Math.floor(r() * 4)]!,
      'rx="7"',
    )
  })
  return (
    sky([0, '#f0b8a8'], [0.4, '#fbdcb8'], [0.7, '#fff4d8']) +
    sun(176, 150, 40, '#fffbe8', '#ffe0a0') +
    cloud(420, 110, 280, '#fff6e8', '#e8b8b0', 5) +
    ridge(4, 290, 60, '#c8c898', '#a8b878') +
    many(5, i => crown(i + 3, 40 + i * 96, 276 - (i % 2) * 12, 70, 60, '#98a860')) +
    ridge(11, 330, 30, '#b0c078', '#88a45a') +
    // Barn of whitewashed stone with a red door.
    shape('M560 70L1000 20V420H560Z', linear(560, 0, 960, 0, [0, '#fff4e4'], [1, '#d8b8b8'])) +
    shape('M530 88L548 58L1000-4V38Z', linear(0, 0, 0, 80, [0, '#a86858'], [1, '#7a4a5a'])) +
    many(11, i => line(`M${566 + i * 40} ${70 - i * 5}v-14`, '#6a3c50', 3, 'opacity=".5"')) +
    many(14, i =>
      rect(
        [580, 640, 870, 930, 600, 900, 570, 860, 940, 626, 884, 590, 640, 910][i]!,
        110 + i * 21,
        30,
        12,
        '#e0c8bc',
        'rx="5" opacity=".7"',
      ),
    ) +
    rect(676, 130, 172, 290, '#8a2f3a') +
    many(6, i => rect(682 + i * 27.4, 136, 24, 284, linear(0, 136, 0, 420, [0, '#d8584c'], [1, '#a83c44']))) +
    rect(676, 196, 172, 14, '#8a2f3a') +
    rect(676, 340, 172, 14, '#8a2f3a') +
    // The flock behind the wall.
    wool(70, 300, 54, 44, 21) +
    face(74, 276, 0.62, [0.8, 0.1]) +
    wool(74, 246, 24, 15, 22) +
    wool(196, 292, 72, 56, 23) +
    face(202, 262, 0.72, [0.9, 0]) +
    wool(202, 228, 34, 17, 24) +
    many(
      3,
      i =>
        clay(2, rect(168 + i * 26, 200 - (i % 2) * 7, 22, 16, '#f07aa8', 'rx="7"')) +
        line(`M${172 + i * 26} ${208 - (i % 2) * 7}h14`, '#c04a7c', 2),
    ) +
    wool(306, 306, 44, 36, 25) +
    face(308, 286, 0.52, [0.7, -0.4]) +
    wool(308, 260, 20, 12, 26) +
    clay(4, fieldstones) +
    shape('M0 410L480 400L960 408V540H0Z', linear(0, 400, 0, 540, [0, '#d8b084'], [1, '#a87a62'])) +
    scatter(9, 60, r =>
      oval(
        r() * 960,
        416 + r() * 120,
        4 + r() * 14,
        1.6 + r() * 3,
        r() < 0.5 ? '#f0d0a0' : '#8a6054',
        'opacity=".5"',
      ),
    ) +
    scatter(13, 26, r =>
      line(
        `M${(r() * 470).toFixed()} ${(402 + r() * 14).toFixed()}q3-12 8-${(8 + r() * 12).toFixed()}`,
        '#7a9a4a',
        3,
      ),
    ) +
    group('translate(468 506) scale(.98)', tower) +
    group('translate(806 258) scale(1.04)', dog) +
    group('translate(676 470) rotate(-8) scale(1.04)', list) +
    clay(
      7,
      limb('850,430 790,500 722,506', [62, 52, 40], fur),
      limb('724,498 704,492 700,502', [20, 17, 13], fur),
      limb('724,512 702,508 698,516', [20, 17, 13], fur),
    ) +
    // His watch.
    line('M740 486Q752 500 748 520', '#3a3048', 9) +
    clay(2, oval(749, 501, 10, 12, '#e8e4f0')) +
    line('M749 502V495M749 502L754 504', '#3a3048', 2) +
    vignette(0.4, '#3a1c40')
  )
}
