import { type Lamp, lit } from '../actors.ts'
import { hand } from '../bodies.ts'
import { beside } from '../elements.ts'
import { limb } from '../folk.ts'
import { type Glow, haze, round } from '../form.ts'
import {
  clip,
  cloud,
  curve,
  dark,
  fish,
  frond,
  glow,
  group,
  H,
  line,
  linear,
  many,
  oval,
  points,
  radial,
  rect,
  ribbon,
  sea,
  shape,
  sky,
  soft,
  vignette,
  W,
} from '../kit.ts'
import { scatter, spark } from '../toon.ts'

const noon: Glow = { from: 305, sun: '#fff4c0', shade: '#3a1a4a', lit: 0.7, dim: 0.7 },
  wet: Glow = { from: 305, sun: '#ffffff', shade: '#0a5a9a', lit: 0.9, dim: 0.5 },
  edge: Lamp = { from: [0.6, -0.8], rim: '#ffe8b0', shade: '#4a1a3a', edge: 0.9, depth: 0.4 },
  skin = '#a8643f'

/** Noon on a white beach: the sea itself rises, bends down like a curious neck with fish and a turtle inside, and offers a little girl with black curls, her back to us, a stone with a spiral that glows green. */
export default function aGiftFromTheSea(): string {
  const bay =
    sky([0, '#1a8ad8'], [0.4, '#6ad0ec'], [0.62, '#e8fbe8']) +
    cloud(200, 170, 320, '#ffffff', '#a8dcf0', 4) +
    cloud(520, 240, 220, '#ffffff', '#b8e4f0', 9) +
    shape(
      soft('560,300! 640,250 700,190 748,176 800,214 880,256 970,290! 970,310! 560,310!'),
      linear(0, 176, 0, 310, [0, '#3a9a7a'], [1, '#8ad0a8']),
    ) +
    shape(soft('748,176 790,212 830,260 800,300 760,260 730,220'), '#2a7a6a', 'opacity=".5"') +
    sea(298, '#2ab8d0', '#3ad8c8', '#ffffff', 480, 4, 170) +
    // A canoe with a spiral on its sail.
    group(
      'translate(150 300) scale(.8)',
      shape(soft('-60,6! 0,14 66,0! 50,24 -46,26!'), '#8a4a2c'),
      round(noon, 4, shape(soft('-34,4! -44,-60 -30,-108! 10,-80 46,-70! 10,-30 -4,4!'), '#fff0d0')),
      line('M-14-48C-6-62 12-54 8-40C2-28-18-34-18-50C-16-72 14-76 22-56', '#e0483a', 5),
    ) +
    shape(soft('-20,430! 160,408 360,424 560,404 760,426 980,410! 980,560! -20,560!'), '#8af0dc') +
    shape(
      soft('-20,446! 160,426 360,440 560,420 760,444 980,428! 980,560! -20,560!'),
      '#ffffff',
      'opacity=".9"',
    ) +
    shape(
      soft('-20,456! 160,438 360,452 560,432 760,456 980,440! 980,560! -20,560!'),
      linear(0, 436, 0, H, [0, '#e8c890'], [0.4, '#ffe6b0'], [1, '#d8a870']),
    )

  // ---- the neck of water ----
  const way = points('800,580 836,440 850,300 814,164 728,94 634,96 580,146 562,196'),
    widths = [330, 230, 190, 172, 148, 118, 88, 44],
    neck = ribbon(way, widths, 60)
  const water =
    shape(soft('560,580! 610,520 690,492 820,470 980,452! 980,580!'), '#5ae0dc') +
    line('M560 580Q610 520 690 492T980 452', '#ffffff', 12) +
    round(
      wet,
      16,
      shape(
        neck,
        linear(560, 60, 900, 540, [0, '#8af4ec', 0.72], [0.5, '#2ac0e0', 0.8], [1, '#4ae0d8', 0.85]),
      ),
    ) +
    clip(
      neck,
      many(9, i =>
        line(
          curve(beside(way, widths, -0.86 + i * 0.21, 30)),
          i % 3 ? '#ffffff' : '#0a7ab8',
          i % 3 ? 3 : 8,
          `opacity="${i % 3 ? 0.5 : 0.16}"`,
        ),
      ),
      fish(842, 250, 74, '#ff8a2a', { bands: true, turn: -76 }),
      fish(776, 132, 58, '#ffd83a', { tail: '#ff7aa0', turn: 216 }),
      fish(880, 350, 52, '#c86ae8', { tail: '#ffd83a', turn: -90 }),
      // A turtle swims up.
      group(
        'translate(806 392) rotate(-14) scale(1.1)',
        [-1, 1]
          .map(s =>
            shape(
              soft(`${s * 16},-18! ${s * 44},-34 ${s * 60},-16! ${s * 40},-10 ${s * 22},0`) +
                soft(`${s * 16},18! ${s * 34},28 ${s * 34},42! ${s * 20},36`),
              '#7ab85a',
            ),
          )
          .join(''),
        oval(0, -40, 11, 14, '#8ac86a'),
        round(noon, 6, oval(0, 0, 29, 35, '#5a8a4a')),
        line('M0-32V32M-26-12L26-12M-27 12H27M-12-12L-12 12M12-12V12', '#c8e08a', 3),
        oval(-4, -45, 2, 2.4, '#1a2a2a') + oval(5, -45, 2, 2.4, '#1a2a2a'),
      ),
      scatter(5, 34, r => {
        const s = 2 + r() * 7
        return `<circle cx="${(570 + r() * 360).toFixed()}" cy="${(40 + r() * 480).toFixed()}" r="${s.toFixed(1)}" fill="#ffffff" fill-opacity=".25" stroke="#ffffff" stroke-width="1.6"/>`
      }),
    ) +
    line(curve(beside(way, widths, -0.93, 40)), '#ffffff', 7, 'opacity=".85"') +
    line(curve(beside(way, widths, 0.95, 40)), '#e8ffff', 3.4, 'opacity=".8"') +
    scatter(11, 26, r => {
      const s = 2 + r() * 7
      return round(wet, 2, oval(480 + r() * 420, 30 + r() * 130, s, s * 1.2, '#a8f4f4'))
    }) +
    scatter(3, 46, r => {
      const s = 6 + r() * 16
      return oval(660 + r() * 300, 492 + r() * 26, s * 1.5, s, r() < 0.4 ? '#d0f4f4' : '#ffffff')
    })

  // ---- the stone ----
  const [hx, hy] = [556, 238]
  const heart =
    glow(hx, hy, 170, '#8affa0', 0.95) +
    round(
      { ...noon, shade: '#0a5a3a' },
      7,
      shape(
        soft(
          `${hx},${hy - 40} ${hx + 32},${hy - 30} ${hx + 40},${hy + 2} ${hx + 20},${hy + 34} ${hx - 8},${hy + 40} ${hx - 34},${hy + 22} ${hx - 40},${hy - 10} ${hx - 24},${hy - 34}`,
        ),
        '#2fc878',
      ),
    ) +
    group(
      `translate(${hx} ${hy}) scale(1.15)`,
      line('M2 2C8-6-6-12-12-2C-16 12 4 18 14 8C24-8 8-24-8-22C-20-20-28-8-24 6', '#eaffd0', 5),
    ) +
    many(10, i =>
      line('M0-54V-66', '#e0ffd0', 4, `transform="translate(${hx} ${hy}) rotate(${i * 36 + 12})"`),
    )

  // ---- the girl: curls, a flower, a red wrap ----
  const ink = '#241a30',
    cloth = '#e8483c'
  const curl = (x: number, y: number, s: number) =>
    line(
      `M${x - s * 0.7} ${y + s * 0.5}Q${x - s * 0.8} ${y - s * 0.7} ${x + s * 0.1} ${y - s * 0.6}Q${x + s * 0.8} ${y - s * 0.4} ${x + s * 0.4} ${y + s * 0.2}Q${x} ${y + s * 0.5} ${x - s * 0.1} ${y}`,
      '#7a6088',
      3.4,
      'opacity=".6"',
    )
  const body = soft('250,398! 300,384 352,398! 372,440 366,500 384,580! 214,580! 234,500 230,440')
  const curls: [number, number, number][] = [
    [246, 212, 30],
    [292, 186, 33],
    [340, 200, 30],
    [374, 242, 25],
    [214, 262, 30],
    [268, 250, 24],
    [322, 248, 24],
    [208, 316, 27],
    [250, 306, 24],
    [304, 304, 24],
    [356, 304, 28],
    [222, 362, 28],
    [276, 358, 26],
    [328, 358, 24],
    [370, 350, 21],
    [244, 402, 22],
    [292, 412, 25],
    [342, 398, 22],
  ]
  const girl =
    haze(300, 540, 190, 20, '#8a5a4a', 0.5) +
    round(noon, 9, limb('352,414 416,392 452,322', [46, 42, 32], skin)) +
    group(
      'translate(450 328) rotate(-56) scale(.8)',
      hand(edge, skin, {
        fingers: [
          [-16, 3],
          [-4, 4],
          [8, 5],
          [22, 8],
        ],
        thumb: [-56, 10],
      }),
    ) +
    frond(160, 456, 230, 140, '#3aa85a', 17) +
    round(noon, 9, limb('246,416 196,466 164,450', [44, 40, 30], skin)) +
    round(
      noon,
      4,
      ...[0, 1, 2].map(i =>
        limb(`${158 + i * 4},${436 + i * 11} ${144 + i * 4},${446 + i * 11}`, [14, 12], skin),
      ),
    ) +
    round(noon, 14, shape(body, skin)) +
    clip(
      body,
      round(noon, 10, shape('M200 440Q300 470 400 440V600H200Z', cloth)),
      many(10, i =>
        shape(`M${206 + i * 20} 476L${216 + i * 20} 462L${226 + i * 20} 476L${216 + i * 20} 490Z`, '#fff0d0'),
      ),
      line('M200 500Q300 524 400 500', '#fff0d0', 5),
      many(10, i => line(`M${206 + i * 20} 514l10 12l10-12`, '#fff0d0', 3.4)),
    ) +
    round(noon, 8, oval(374, 292, 15, 21, skin)) +
    round(
      { ...noon, sun: '#a888a8', lit: 0.6, dim: 0.6 },
      11,
      shape(soft('300,176 360,194 388,244 380,310 352,366 300,388 248,366 220,310 212,244 240,194'), ink),
      ...curls.map(([x, y, s]) => oval(x, y, s, s * 0.95, ink)),
    ) +
    curls.map(([x, y, s]) => curl(x, y, s)).join('') +
    group(
      'translate(362 226) rotate(12) scale(1.25)',
      many(5, i =>
        group(
          `rotate(${i * 72})`,
          round(noon, 3, shape(soft('0,0! -13,-12 -10,-28 4,-30 14,-16'), '#ffb0c8')),
        ),
      ),
      oval(0, 0, 7, 7, '#ffd44a'),
    )
  // A palm leaf lies beside her, a baby turtle has found the way.
  const shore =
    group(
      'translate(486 508) rotate(66) scale(.62)',
      haze(0, 10, 70, 40, '#a8744a', 0.5),
      [-1, 1]
        .map(s =>
          lit(
            edge,
            2,
            shape(soft(`${s * 16},-18! ${s * 44},-34 ${s * 60},-16! ${s * 40},-10 ${s * 22},0`), '#7ab85a'),
            shape(soft(`${s * 16},18! ${s * 34},28 ${s * 34},42! ${s * 20},36`), '#7ab85a'),
          ),
        )
        .join(''),
      oval(0, -40, 12, 15, '#8ac86a'),
      round(noon, 6, oval(0, 0, 29, 35, '#4a8a5a')),
      line('M0-32V32M-26-12L26-12M-27 12H27', '#c8e08a', 3),
    ) +
    [
      [600, 524, '#ff9ab0'],
      [430, 538, '#ffffff'],
    ]
      .map(([x, y, c]) =>
        group(
          `translate(${x} ${y})`,
          round(noon, 3, shape(soft('0,10! -18,-2 -12,-14 0,-17 12,-14 18,-2'), c as string)),
          line('M0 8L-8-12M0 8V-15M0 8L8-12', dark(c as string, 0.3), 1.8),
        ),
      )
      .join('')
  // Seen the other way round: she stands on the right.
  return group(
    `translate(${W} 0) scale(-1 1)`,
    bay +
      water +
      shore +
      heart +
      girl +
      scatter(4, 16, r => spark(480 + r() * 180, 150 + r() * 190, 4 + r() * 9, '#f0ffe0')) +
      rect(0, 0, W, H, radial(480, 240, 660, [0.6, '#0a3a7a', 0], [1, '#0a3a7a', 0.32])) +
      vignette(0.12, '#0a2a5a'),
  )
}
