import { limb, shag } from '../folk.ts'
import { type Glow, haze, round } from '../form.ts'
import {
  blur,
  clip,
  dice,
  glow,
  group,
  light,
  line,
  linear,
  many,
  oval,
  type Pt,
  points,
  rect,
  ribbon,
  shape,
  soft,
  vignette,
} from '../kit.ts'
import { furry, rough } from '../surface.ts'
import { eye, scatter } from '../toon.ts'

const sun: Glow = { from: 230, sun: '#fff2b0', shade: '#24104a', lit: 0.7, dim: 0.75 },
  blue = '#2a78e0',
  [cx, cy, R] = [436, 330, 158]

/** What is left of a round biscuit: a thick C, its inner edge made of bites. */
function bitten(): string {
  const at = (deg: number, r: number): Pt => [
      cx + Math.cos((deg * Math.PI) / 180) * r,
      cy + Math.sin((deg * Math.PI) / 180) * r,
    ],
    say = (p: Pt) => `${p[0].toFixed(1)} ${p[1].toFixed(1)}`
  return (
    `M${say(at(40, R))}A${R} ${R} 0 1 1 ${say(at(-40, R))}` +
    many(8, i => {
      const p = at(-44 - i * 38.8, i === 0 || i === 7 ? 76 : 68)
      return `A${i ? 25 : 46} ${i ? 25 : 46} 0 0 ${i ? 1 : 0} ${say(p)}`
    }) +
    `A46 46 0 0 0 ${say(at(40, R))}Z`
  )
}

/** The stoop of a brownstone with its green door and a street lamp. */
function street(): string {
  return (
    rough(
      { grain: [60, 24], height: 0.25, seed: 4 },
      rect(0, 0, 960, 540, linear(0, 0, 960, 0, [0, '#e08a58'], [1, '#a8504a'])),
    ) +
    many(16, j =>
      line(
        `M0 ${j * 30}H960${many(13, i => `M${i * 80 + (j % 2) * 40} ${j * 30}v30`)}`,
        '#8a3c3c',
        2,
        'opacity=".4"',
      ),
    ) +
    // Door with its number.
    round(sun, 6, shape('M622 540V96Q622-30 754-30T886 96V540Z', '#f0d8b0')) +
    shape('M650 540V104Q650 4 754 4T858 104V540Z', '#1c5a40') +
    round(sun, 4, shape('M664 98Q670 18 754 18T844 98Z', '#ffe08a')) +
    line('M754 18V98M700 98L690 40M808 98L818 40', '#1c5a40', 4) +
    round(sun, 4, rect(706, 108, 96, 44, '#2c8a5a', 'rx="6"')) +
    line('M722 122l8-5v26M740 121q14-8 14 4q0 6-14 17h16M766 119h16l-9 9q12 0 10 9q-4 8-17 4', '#ffe9a0', 5) +
    many(2, i => round(sun, 4, rect(668 + i * 92, 164, 78, 180, '#2a7850', 'rx="5"'))) +
    // Steps.
    many(4, i =>
      round(
        sun,
        3,
        rect(580 - i * 26, 372 + i * 42, 400 + i * 40, 46, ['#c8a088', '#d4ac90', '#e0b898', '#ecc4a0'][i]!),
      ),
    )
  )
}

/** On a sunny doorstep a shaggy blue fellow with rolling eyes bites a huge biscuit into the letter C; beside him orange legs with pink rings under yellow feathers, and grumpy eyes under the lid of a dustbin. */
export default function cIsForBiscuit(): string {
  const r = dice(123)
  // ---- the tall one, up to his feathers ----
  const leg = (x: number) =>
    round(sun, 7, shape(ribbon(points(`${x},100 ${x - 2},300 ${x},486`), [40, 36, 36], 12), '#ff9a3a')) +
    many(8, i =>
      line(`M${x - 18} ${168 + i * 40}Q${x} ${180 + i * 40} ${x + 18} ${168 + i * 40}`, '#ff6a9a', 8),
    ) +
    round(
      sun,
      6,
      shape(
        soft(
          `${x - 14},470! ${x + 16},470! ${x + 44},500 ${x + 52},522 ${x + 20},518 ${x + 4},530 ${x - 14},518 ${x - 44},524 ${x - 36},498`,
        ),
        '#ff9a3a',
      ),
    )
  const feathers = many(46, i => {
    const row = Math.floor(i / 10),
      x = 4 + (i % 10) * 24 + (row % 2) * 12,
      y = 176 - row * 42 - Math.abs((i % 10) - 4.6) * 5
    return group(
      `translate(${x} ${y}) rotate(${((i % 10) - 4.5) * -3 + r() * 8 - 4})`,
      round(
        sun,
        4,
        shape(soft('0,-70! 17,-30 14,6 0,26! -14,6 -17,-30'), ['#ffd42a', '#ffc81c', '#ffe050'][i % 3]!),
      ),
      line('M0-50V14', '#e09a14', 2, 'opacity=".6"'),
    )
  })

  // ---- the bin ----
  const tin = soft('706,372! 892,372! 880,560! 718,560!')
  const bin =
    blur(9, oval(800, 532, 150, 18, '#3a1430', 'opacity=".6"')) +
    oval(799, 372, 94, 20, '#1c1830') +
    furry(
      { length: 12, seed: 5 },
      round(
        sun,
        12,
        shape(shag('722,384 728,330 760,296 800,288 840,296 872,330 878,384 800,400', 9, 50), '#5aa83a'),
      ),
    ) +
    eye(772, 336, 21, -0.8, 0.2, '#1c1424', 0.4) +
    eye(822, 336, 21, -0.8, 0.2, '#1c1424', 0.4) +
    shape('M744 308L796 322L852 306L850 324L797 338L748 326Z', '#6a4424') +
    round(sun, 12, shape(tin, linear(706, 0, 892, 0, [0, '#d8e0ea'], [0.5, '#98a4b8'], [1, '#5a6280']))) +
    many(8, i =>
      line(`M${722 + i * 22} 392L${732 + i * 19.4} 550`, i % 2 ? '#f4f8ff' : '#5a6280', 5, 'opacity=".6"'),
    ) +
    line('M706 374Q799 400 892 374', '#f0f4fa', 7) +
    group(
      'translate(806 282) rotate(9)',
      round(sun, 9, shape(soft('-104,12! -90,-22 -40,-38 40,-38 90,-22 104,12! 0,26'), '#b8c4d4')),
      line('M-22-36Q0-66 22-36', '#7a86a0', 9),
      line('M-92-2Q0 10 92-2', '#f4f8ff', 4, 'opacity=".7"'),
    )

  // ---- the biscuit ----
  const biscuit = bitten(),
    chips = [
      [322, 262],
      [300, 330],
      [322, 402],
      [372, 452],
      [440, 464],
      [504, 438],
      [352, 222],
      [410, 196],
      [474, 202],
      [522, 232],
      [350, 316],
      [388, 418],
      [450, 236],
    ] as [number, number][]
  const cookie =
    blur(8, group('translate(10 16)', shape(biscuit, '#0a1a50', 'opacity=".5"'))) +
    group('translate(7 9)', shape(biscuit, '#9a5a28')) +
    round(sun, 13, rough({ grain: 34, height: 0.45, seed: 6 }, shape(biscuit, '#e0a050'))) +
    clip(
      biscuit,
      chips
        .map(([x, y], i) =>
          group(
            `translate(${x} ${y}) rotate(${i * 50})`,
            round(sun, 5, shape(soft('-17,2 -8,-13 9,-12 18,0 8,13 -9,12'), '#4a2418')),
            oval(-5, -5, 4, 2.4, '#c88a64', 'opacity=".8"'),
          ),
        )
        .join(''),
    )
  const crumbs = scatter(34, 44, q => {
    const a = q() * 6.3,
      d = 60 + q() * 220,
      s = 3 + q() ** 3 * 12
    return group(
      `translate(${(cx + 70 + Math.cos(a) * d).toFixed()} ${(cy + 20 + Math.sin(a) * d * 0.7).toFixed()}) rotate(${(q() * 180).toFixed()})`,
      shape(
        soft(`${-s},0 ${-s * 0.3},${-s * 0.8} ${s},${-s * 0.3} ${s * 0.6},${s * 0.7} ${-s * 0.4},${s * 0.6}`),
        q() < 0.3 ? '#6a3a20' : '#e8ac5c',
      ),
    )
  })

  // ---- the hungry one ----
  const paw = (at: string[], w: number) =>
    blur(
      7,
      group('translate(8 12)', ...at.map(a => limb(a, [w, w], '#0a1a50'))).replace('<g ', '<g opacity=".5" '),
    ) +
    furry(
      { length: 7, seed: 8, height: 0.7 },
      ...at.map(a => round(sun, 8, limb(a, [w, w * 1.04, w * 0.9], light(blue, 0.14)))),
    )
  const body =
    furry(
      { length: 20, seed: 2, height: 0.8 },
      round(
        sun,
        34,
        shape(
          shag(
            '180,560 196,440 176,330 206,200 280,118 380,84 490,84 590,120 650,210 668,330 640,440 664,560',
            16,
            110,
          ),
          blue,
        ),
      ),
    ) +
    // His mouth, as wide as the biscuit.
    shape(soft('300,300 400,250 540,252 610,300 590,400 500,452 380,440 320,380'), '#1a0c24') +
    many(2, i => {
      const x = i ? 486 : 386,
        y = i ? 88 : 100
      return (
        round({ ...sun, dim: 0.5 }, 12, oval(x, y, 53, 55, '#ffffff')) +
        oval(x + (i ? 16 : -13), y + (i ? -20 : 22), 19, 20, '#120c1c') +
        oval(x + (i ? 10 : -19), y + (i ? -27 : 15), 5, 5, '#ffffff')
      )
    })
  return (
    street() +
    haze(200, 30, 500, 320, '#fff0b0', 0.4) +
    rect(0, 506, 960, 40, linear(0, 506, 0, 540, [0, '#c8a0a0'], [1, '#7a5068'])) +
    leg(74) +
    leg(160) +
    feathers +
    bin +
    body +
    cookie +
    furry(
      { length: 14, seed: 6, height: 0.7 },
      round(sun, 16, limb('170,540 176,440 214,362', [90, 92, 104], light(blue, 0.08))),
    ) +
    paw(
      [
        '226,306 268,290 318,300',
        '220,344 268,328 326,336',
        '224,382 270,366 322,372',
        '236,416 280,402 316,406',
      ],
      37,
    ) +
    paw(
      [
        '492,540 478,506 466,470',
        '532,540 520,494 502,450',
        '574,534 560,484 542,440',
        '612,520 598,482 580,452',
      ],
      38,
    ) +
    crumbs +
    glow(60, 10, 300, '#fff6c8', 0.45) +
    vignette(0.3, '#24103a')
  )
}
