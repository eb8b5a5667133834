import type { Lamp } from '../actors.ts'
import { hand, pinch } from '../bodies.ts'
import { type Glow, haze, round } from '../form.ts'
import { tresses } from '../hair.ts'
import {
  beam,
  blur,
  clip,
  glow,
  group,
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
  vignette,
} from '../kit.ts'
import { both } from '../props.ts'
import { blend } from '../surface.ts'
import { spark } from '../toon.ts'

/** In a tiled hall of the harem a woman with long red hair, seen from behind, holds out her hand; a hand in a sultan's sleeve brings an emerald ring, and his shadow on the wall wears a great turban. */
export default function theEmeraldRing(): string {
  const lamps: Glow = { from: 300, sun: '#ffe6b0', shade: '#1c2450', lit: 0.75, dim: 0.75 },
    lamp: Lamp = { from: [0.5, -0.86], rim: '#ffe6b0', shade: '#4a2450', depth: 0.5 },
    gold = '#e8b24a'
  // A tile of the wall: a tulip between curled leaves, a red star at each corner.
  const tile = (x: number, y: number, up: boolean) =>
    group(
      `translate(${x} ${y}) scale(1 ${up ? 1 : -1})`,
      rect(-30, -30, 60.6, 60.6, '#e8f0ec'),
      line('M0 28Q-2 8 0-2M0 18Q-20 16-22-2Q-8 2 0 14M0 18Q20 16 22-2Q8 2 0 14', '#1c8a94', 4.4),
      shape(soft('0,4! -11,-4 -9,-22! -3,-14 0,-24! 3,-14 9,-22! 11,-4'), '#2458b0'),
      shape(soft('0,0! -4,-5 0,-14! 4,-5'), '#d83a34'),
      many(
        4,
        i =>
          oval(i % 2 ? 30 : -30, i > 1 ? 30 : -30, 8, 8, '#1c8a94') +
          oval(i % 2 ? 30 : -30, i > 1 ? 30 : -30, 4, 4, '#d83a34'),
      ),
      rect(-30, -30, 60.6, 60.6, 'none', 'stroke="#a8c4c8" stroke-width="1"'),
    )
  const wall = many(9, j => many(17, i => tile(i * 60, 30 + j * 60, (i + j) % 2 === 0)))
  // A pointed arch with a lattice window behind it.
  const arch = (k: number) =>
    both(
      `0,${60 - 62 * k} ${30 * k},${110 - 60 * k} ${86 * k},${150 - 50 * k} ${98 * k},${210 - 30 * k}! ${98 * k},570! 0,570!`,
    )
  const niche = group(
    'translate(566 0)',
    shape(arch(1.16), gold),
    shape(arch(1.1), '#14606c'),
    shape(arch(1), linear(0, 0, 0, 460, [0, '#fff3c8'], [0.5, '#ffd07a'], [1, '#c8743c'])),
    clip(
      arch(1),
      many(17, i =>
        line(
          `M${-230 + i * 28} 0L${10 + i * 28} 570M${230 - i * 28} 0L${-10 - i * 28} 570`,
          '#7a3c28',
          5,
          'opacity=".85"',
        ),
      ),
      glow(0, 190, 190, '#fff8dc', 0.75),
    ),
  )
  const hanging = (x: number, y: number, k: number) =>
    line(`M${x} 0V${y}`, '#a87a34', 2.4) +
    glow(x, y + 22 * k, 110 * k, '#ffb84a', 0.75) +
    group(
      `translate(${x} ${y}) scale(${k})`,
      round(lamps, 3, shape(both('0,0 8,0 12,8 24,22 22,38 8,50 0,56'), '#ffcf6a')),
      many(5, i => shape(`M${-16 + i * 8} 16l4 9l-4 9l-4-9Z`, i % 2 ? '#d83a34' : '#1c8a94')),
      line('M-24 23Q0 30 24 23M-12 8Q0 11 12 8', gold, 2.4),
    )
  // The shadow of the man to whom the hand belongs.
  const sultan = shape(
    soft(
      '760,760! 770,330 800,300 838,284! 836,262 822,240 812,196 828,150 868,124 914,130 946,164 950,206 934,242 922,262 920,284! 960,300 990,330! 990,760!',
    ) + soft('868,130! 862,90 874,52 890,36! 888,70 884,100 886,130!'),
    '#26305c',
  )

  // ---- the ring ----
  const gem = soft('0,-34! 17,-12 21,8 12,24 0,29 -12,24 -21,8 -17,-12')
  const ring = group(
    'scale(1.05)',
    glow(0, -34, 120, '#4aff9a', 0.6),
    `<ellipse cx="0" cy="26" rx="25" ry="29" fill="none" stroke="#8a5a1c" stroke-width="9"/><ellipse cx="0" cy="25" rx="25" ry="29" fill="none" stroke="${gold}" stroke-width="7"/>`,
    line('M-22 36Q-14 52 2 53', '#fff6d0', 2.6),
    group(
      'translate(0 -28)',
      shape(gem, gold, `transform="scale(1.24)" stroke="#8a5a1c" stroke-width="1.6"`),
      many(16, i =>
        oval(
          Math.sin(i * 0.3927) * 23.6,
          1 - Math.cos(i * 0.3927) * (i === 0 ? 36 : 31 - Math.abs(Math.sin(i * 0.3927)) * 4),
          2.6,
          2.6,
          '#fffdf0',
        ),
      ),
      shape(gem, radial(-5, -8, 44, [0, '#b8ffc8'], [0.3, '#2ad07a'], [0.75, '#067a4a'], [1, '#024a34'])),
      clip(
        gem,
        shape('M0-34L-9-6L0 12L9-6Z', '#8affb0', 'opacity=".55"'),
        shape('M-21 8L-9-6L0 12L0 30Z', '#024a34', 'opacity=".4"'),
        line('M0-34L-9-6L0 12L9-6ZM-9-6L-22 6M9-6L22 6M0 12V30', '#d8ffe4', 1.2, 'opacity=".7"'),
      ),
      spark(-6, -12, 17),
    ),
  )

  // ---- she ----
  const robe = '#1c5a6a',
    back = soft('60,560! 74,440 120,376 200,350 232,330! 312,330! 344,350 420,378 462,440 480,560!'),
    sleeve = soft('380,400! 430,392 476,372 512,330! 536,372! 516,430 470,480 400,520! 360,470')
  const she =
    round(lamps, 18, shape(back, robe)) +
    round(lamps, 12, shape(sleeve, robe)) +
    clip(
      sleeve,
      many(9, i =>
        group(
          `translate(${390 + i * 17} ${470 - i * 13}) rotate(-34)`,
          shape('M0-11Q10 0 0 11Q-10 0 0-11Z', gold, 'opacity=".8"'),
          oval(0, 0, 2.4, 4, '#d83a34'),
        ),
      ),
    ) +
    line('M512 330Q530 348 536 372', '#fff0c8', 9) +
    group(
      'translate(522 350) rotate(-14) scale(1.12)',
      hand(lamp, '#fad0b0', {
        fingers: [
          [-6, 3],
          [0, 4],
          [6, 5],
          [14, 6],
        ],
        thumb: [-34, 12],
        nails: '#c83a4a',
      }),
    ) +
    tresses(
      '#c8481c',
      [
        '262,66 204,92 188,170 196,250 160,330 132,430 120,560',
        '266,64 236,110 222,190 224,260 206,340 188,440 186,560',
        '272,64 268,120 262,200 266,270 258,350 256,450 256,560',
        '278,64 308,110 322,190 320,260 334,340 338,440 330,560',
        '282,66 340,92 356,170 348,250 384,330 410,430 420,560',
      ],
      { count: 96, width: 17, stray: 16, sheen: 0.34, sun: '#ffd08a', seed: 4 },
    ) +
    // A cap of gold thread, a veil as thin as breath, pearls in the hair.
    `<g opacity=".34">${shape(soft('194,86! 272,60 350,86! 372,220 432,380 452,560! 92,560! 112,380 172,220'), linear(100, 0, 446, 0, [0, '#ffffff', 0.9], [0.3, '#ffffff', 0.2], [0.6, '#ffffff', 0.65], [1, '#ffffff', 0.9]))}</g>` +
    line('M194 86Q170 200 124 350T92 560M350 86Q374 200 422 350T452 560', '#fff6e0', 2, 'opacity=".8"') +
    round(
      lamps,
      6,
      shape(soft('186,104! 196,70 230,44 272,34 314,44 348,70 358,104! 320,92 272,88 224,92'), gold),
    ) +
    many(9, i => {
      const x = 198 + i * 18.5,
        y = 96 - Math.sin((i / 8) * Math.PI) * 12
      return (
        oval(x, y, 7, 7, '#fffaf0') +
        oval(x - 2, y - 2.4, 2, 2, '#ffffff') +
        (i % 2
          ? shape(
              soft(`${x},${y - 34}! ${x + 7},${y - 20} ${x},${y - 11}! ${x - 7},${y - 20}`),
              i % 4 === 1 ? '#d83a34' : '#1ca86a',
            )
          : '')
      )
    }) +
    shape(soft('272,2! 288,24 272,46! 256,24'), '#1ca86a') +
    spark(268, 16, 12)

  // ---- his sleeve: gold brocade under a coat edged with fur ----
  const cuff = soft('742,232! 1000,190! 1000,420! 742,352! 734,290'),
    coat = soft('822,190! 1000,130! 1000,480! 822,400! 806,296')
  const his =
    round(lamps, 14, shape(cuff, '#f0d8a0')) +
    clip(
      cuff,
      many(12, i =>
        group(
          `translate(${760 + (i % 3) * 34} ${236 + Math.floor(i / 3) * 34})`,
          shape('M0-13Q12 0 0 13Q-12 0 0-13Z', '#b8742c', 'opacity=".8"'),
          oval(0, 0, 3, 5, '#a82430'),
        ),
      ),
    ) +
    round(lamps, 16, shape(coat, '#8a1c34')) +
    clip(
      coat,
      many(16, i =>
        group(
          `translate(${866 + (i % 3) * 52} ${170 + Math.floor(i / 3) * 56 + (i % 2) * 20})`,
          shape(soft('0,-22! 16,-4 0,22! -16,-4'), gold, 'opacity=".85"'),
          shape(soft('0,-12! 8,-3 0,12! -8,-3'), '#8a1c34'),
        ),
      ),
    ) +
    round(
      lamps,
      9,
      shape(
        ribbon(points('826,186 808,240 804,296 810,352 828,404'), [40, 42, 42, 42, 40], 30, true),
        '#fff6e6',
      ),
    ) +
    many(9, i => line(`M${806 + (i % 2) * 12} ${206 + i * 23}q3 6 0 12`, '#2c2030', 5))
  return (
    blur(1.2, wall) +
    blend(
      'multiply',
      0.72,
      rect(0, 0, 960, 540, radial(560, 210, 620, [0, '#ffe0b0'], [0.4, '#c8907a'], [1, '#343a78'])),
    ) +
    niche +
    blend('multiply', 0.62, blur(5, group('translate(-34 -112)', sultan))) +
    beam([566, 120], [420, 560], 120, 420, '#ffe0a0', 0.5, 14) +
    hanging(404, 54, 1.1) +
    hanging(728, 30, 0.94) +
    hanging(72, 70, 1.2) +
    haze(600, 330, 260, 160, '#ffcf8a', 0.4) +
    she +
    his +
    group(
      'translate(662 250) rotate(-4) scale(-1.22 1.22) translate(-112 -4)',
      pinch(lamps, '#d89a70', {
        closed: true,
        between: group('translate(112 2) scale(-.82 .82) rotate(-14)', ring),
      }),
    ) +
    vignette(0.48, '#0c1034')
  )
}
