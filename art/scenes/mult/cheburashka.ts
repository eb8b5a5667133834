import { type Lamp, lit } from '../actors.ts'
import { limb, shag } from '../folk.ts'
import { type Glow, round } from '../form.ts'
import {
  blur,
  dark,
  fog,
  glow,
  group,
  H,
  light,
  line,
  linear,
  many,
  oval,
  type Pt,
  radial,
  rain,
  rect,
  shape,
  sky,
  soft,
  vignette,
  W,
} from '../kit.ts'
import { ripples, scatter } from '../toon.ts'

const lantern: Lamp = { from: [-0.6, -0.8], rim: '#ffe6b8', shade: '#3a2450', edge: 0.95, depth: 0.45 },
  form: Glow = { from: 235, sun: '#ffe2b0', shade: '#40285a', lit: 0.5, dim: 0.8 }

/** A rainy evening between blocks of flats: out of a crate heaped with oranges stick two huge round brown ears; beside it two green hands play the accordion, their owner sits behind his umbrella on a suitcase. */
export default function earsAmongOranges(): string {
  // ---- the town: pale blocks in the rain, a lamp, a little blue train on the bridge ----
  const block = (x: number, y: number, w: number, h: number, c: string, seed: number) =>
    rect(x, y, w, h, linear(0, y, 0, y + h, [0, c], [1, light(c, 0.25)])) +
    scatter(seed, Math.floor(w / 30) * Math.floor(h / 40), (q, i) => {
      const n = Math.floor(w / 30)
      return rect(
        x + 9 + (i % n) * 30,
        y + 14 + Math.floor(i / n) * 40,
        17,
        22,
        q() < 0.34 ? '#ffdc94' : dark(c, 0.16),
      )
    }) +
    line(
      many(Math.floor(h / 40), i => `M${x} ${y + 42 + i * 40}H${x + w}`),
      dark(c, 0.14),
      1.6,
    )
  const train = group(
    'translate(150 296)',
    rect(-260, 16, 800, 8, '#8a7c9c'),
    many(6, i => rect(-190 + i * 130, 22, 14, 90, '#8a7c9c')),
    many(
      4,
      i =>
        rect(-70 + i * 62, -14, 56, 28, '#4a90d8', 'rx="5"') +
        many(4, k => rect(-64 + i * 62 + k * 12, -8, 8, 9, '#fff0b8')),
    ),
    rect(178, -18, 46, 32, '#c8484a', 'rx="6"'),
    many(3, i => oval(214 + i * 15, -34 - i * 9, 8 + i * 4, 7 + i * 3, '#f4ecf4', 'opacity=".7"')),
  )
  const lampPost =
    line('M52 470V120Q52 84 92 84', '#4a3c58', 9) +
    glow(104, 102, 210, '#ffd890', 0.8) +
    shape('M82 84H122L130 98H76Z', '#4a3c58') +
    oval(103, 101, 22, 9, '#fffbe0')

  // ---- the crate: slats with gaps, oranges up to the brim ----
  const orange = (x: number, y: number, s: number, leaf = false) =>
    oval(
      x,
      y,
      s,
      s * 0.96,
      radial(x - s * 0.35, y - s * 0.45, s * 1.5, [0, '#ffd07a'], [0.35, '#ff9a28'], [1, '#c8501e']),
    ) +
    oval(x - s * 0.1, y - s * 0.62, s * 0.12, s * 0.08, '#7a5a2a') +
    (leaf
      ? shape(
          soft(
            `${x},${y - s * 0.7}! ${x + s * 0.5},${y - s * 1.25} ${x + s * 1.05},${y - s * 1.1}! ${x + s * 0.6},${y - s * 0.6}`,
          ),
          '#5aa850',
        )
      : '')
  const wood = '#d8a468',
    slat = (x: number, y: number, w: number, h: number) =>
      lit(
        lantern,
        1.8,
        rect(x, y, w, h, linear(x, y, x + w, y + h, [0, light(wood, 0.2)], [1, dark(wood, 0.22)]), 'rx="2"'),
      ) +
      line(
        `M${x + 10} ${y + h * 0.36}Q${x + w / 2} ${y + h * 0.2} ${x + w - 14} ${y + h * 0.4}M${x + 30} ${y + h * 0.7}Q${x + w * 0.6} ${y + h * 0.84} ${x + w - 40} ${y + h * 0.66}`,
        '#a8703c',
        1.8,
        'opacity=".55"',
      )
  const back =
    shape('M196 330H556L574 392H178Z', '#5a3430') +
    slat(196, 316, 360, 26) +
    many(11, i => orange(206 + i * 34, 366 + (i % 2) * 6, 25))
  const front =
    many(9, i => orange(212 + i * 41, 398 + (i % 3) * 4, 27, i % 4 === 1)) +
    rect(178, 408, 396, 104, '#5a3430') +
    many(8, i => orange(206 + i * 48, 452 + (i % 2) * 8, 26)) +
    slat(172, 404, 408, 30) +
    slat(172, 444, 408, 30) +
    slat(172, 484, 408, 30) +
    [172, 366, 552]
      .map(
        x =>
          lit(lantern, 1.8, rect(x, 398, 28, 120, wood, 'rx="2"')) +
          many(6, i => oval(x + 9 + (i % 2) * 10, 414 + Math.floor(i / 2) * 40, 2.4, 2.4, '#5a3c3c')),
      )
      .join('') +
    // A stamped orange on the side in place of words.
    oval(284, 459, 13, 13, '#c8502a', 'opacity=".75"') +
    shape(soft('286,446! 296,434 308,438! 300,448'), '#3f7a4a', 'opacity=".75"')

  // ---- two ears like plates, a tuft of fur between them, two paws on the edge ----
  const fur = '#7a4a30',
    toffee = '#eba860'
  const ear = (x: number, y: number, t: number) =>
    group(
      `translate(${x} ${y}) rotate(${t})`,
      round(form, 10, shape(shag('-84,0 -60,-60 0,-84 60,-60 84,0 60,60 0,84 -60,60', 5, 84, 0.2), fur)),
      round(form, 8, shape(soft('-58,4 -42,-42 0,-60 42,-42 58,4 42,44 0,58 -42,44'), toffee)),
      line('M-30-20Q-36 8-22 30M-4-34Q-10-6-2 20', light(toffee, 0.4), 4, 'opacity=".5"'),
    )
  const creature =
    round(form, 10, shape(shag('296,350 306,292 340,262 376,254 412,262 446,292 456,350', 6, 60, 0.2), fur)) +
    ear(264, 234, -12) +
    ear(478, 234, 12) +
    line('M366 262q-4-22-16-28M376 258q0-24 4-34M386 262q6-18 18-24', fur, 6)
  const paw = (x: number) =>
    round(
      form,
      6,
      shape(soft(`${x - 27},398 ${x - 24},374 ${x},366 ${x + 24},374 ${x + 27},398! ${x},404`), '#8e5a3a'),
      many(3, i => limb(`${x - 17 + i * 17},392 ${x - 18 + i * 18},416`, [19, 18], '#8e5a3a')),
    ) + line(`M${x - 9} 396v16M${x + 9} 396v16`, '#4a2c24', 2.4, 'opacity=".7"')
  const heap = [
    [7, 366, 27],
    [5, 334, 26],
    [3, 306, 24],
  ]
    .map(([n, y, s]) =>
      many(n!, i => orange(376 + (i - (n! - 1) / 2) * 47, y! + (i % 2) * 5, s!, i % 3 === 1)),
    )
    .join('')

  // ---- the musician: tail, suitcase, coat, hands; the rest is umbrella ----
  const skin = '#6a9c50',
    coat = '#a83448'
  const bellows = many(13, i => {
    const t = i / 12,
      x = 640 + t * 146,
      y = 372 + Math.sin(t * 3.14) * 10,
      at = (a: number): Pt => [x + a * (0.5 - t) * 26, y + a * 60]
    return line(`M${at(-1)}L${at(1)}`, i % 2 ? '#f8ecd8' : '#b83a44', 11.6)
  })
  /** The end of the accordion that lies towards `s`, with a hand over it. */
  const board = (x: number, s: number, keys: string) =>
    group(
      `translate(${x} 370) rotate(${-s * 9})`,
      lit(
        lantern,
        2.4,
        rect(-22, -68, 44, 136, linear(-22, 0, 22, 0, [0, '#e8505a'], [1, '#8a2440']), 'rx="7"'),
      ),
      keys,
    ) +
    round(form, 8, limb(`${x + s * 22},262 ${x + s * 66},318 ${x + s * 44},372`, [62, 56, 44], coat)) +
    round(form, 3, limb(`${x + s * 48},352 ${x + s * 40},392`, [50, 46], '#f4ecf4')) +
    round(
      form,
      6,
      shape(
        soft(`${x + s * 48},356 ${x + s * 18},350 ${x + s * 10},374 ${x + s * 18},398 ${x + s * 50},394`),
        skin,
      ),
      ...[0, 1, 2, 3].map(i =>
        limb(
          `${x + s * 24},${356 + i * 12} ${x + s * 2},${352 + i * 14} ${x - s * 15},${357 + i * 14}`,
          [16, 15, 11],
          skin,
        ),
      ),
    ) +
    [0, 1, 2, 3].map(i => oval(x - s * 17, 357 + i * 14, 4, 3, '#e8f0b8')).join('')
  const musician =
    round(form, 7, shape(soft('800,440! 862,432 904,462 918,514! 880,500 830,498 780,502!'), skin)) +
    many(4, i => shape(`M${832 + i * 20} ${438 + i * 12}l14-14l4 20Z`, dark(skin, 0.2))) +
    lit(
      lantern,
      2.4,
      rect(620, 446, 204, 72, linear(620, 446, 820, 518, [0, '#b8804a'], [1, '#6a4038']), 'rx="8"'),
    ) +
    line('M620 468H824M656 446V518M788 446V518', '#5a3430', 5) +
    rect(702, 462, 36, 14, '#ffd88a', 'rx="3"') +
    round(form, 12, shape(soft('640,230! 790,230! 806,330 812,458! 620,458! 624,330'), coat)) +
    // His hat looks over the edge.
    lit(lantern, 2.6, shape(soft('676,120! 680,54 700,42 752,44 768,56 772,120!'), '#3a3050')) +
    line('M679 88Q724 96 771 86', '#8a5a7a', 10)
  // The umbrella, its point towards us: eight fields between the ribs.
  const rim = Array.from({ length: 8 }, (_, i): Pt => {
      const a = ((i + 0.5) / 8) * Math.PI * 2
      return [722 + Math.cos(a) * 164, 196 + Math.sin(a) * 124]
    }),
    tip: Pt = [706, 170],
    umbrella =
      round(
        form,
        13,
        rim
          .map((p, i) => {
            const q = rim[(i + 1) % 8]!,
              m: Pt = [(p[0] + q[0]) / 2, (p[1] + q[1]) / 2]
            return shape(
              `M${tip}L${p}Q${m[0] + (722 - m[0]) * 0.1} ${m[1] + (196 - m[1]) * 0.1} ${q}Z`,
              i % 2 ? '#2f9a8a' : '#38aa96',
            )
          })
          .join(''),
      ) +
      line(
        rim
          .map(
            p => `M${tip}Q${(tip[0] + p[0]) / 2 + (p[0] - tip[0]) * 0.05} ${(tip[1] + p[1]) / 2 - 10} ${p}`,
          )
          .join(''),
        '#1c6a6a',
        3,
      ) +
      rim.map(([x, y]) => oval(x, y + 3, 3.6, 6, '#f4f0ff')).join('') +
      lit(lantern, 1.6, limb('706,170 694,152', [11, 6], '#5a3430'))

  const puddle = (x: number, y: number, rx: number, ry: number) =>
    oval(x, y, rx, ry, linear(0, y - ry, 0, y + ry, [0, '#c8b8d8'], [1, '#7a6a9a'])) +
    ripples(x - rx * 0.2, y, rx * 0.4, '#fff6e8', 2) +
    ripples(x + rx * 0.5, y + 3, rx * 0.22, '#fff6e8', 2)
  return (
    sky([0, '#8a7aa8'], [0.4, '#c4a8c0'], [0.7, '#f0ccb8']) +
    fog(90, 90, '#d8c4dc', 0.4, 3) +
    block(150, 110, 150, 330, '#b8a0bc', 3) +
    block(330, 60, 150, 380, '#c4acbc', 5) +
    block(520, 130, 180, 310, '#b4a0c0', 8) +
    block(740, 40, 240, 400, '#bca4b8', 11) +
    train +
    fog(400, 90, '#f0d4cc', 0.6, 6) +
    shape(
      soft('-20,430! 300,420 660,424 980,418! 980,560! -20,560!'),
      linear(0, 420, 0, H, [0, '#a894b4'], [1, '#544870']),
    ) +
    line(
      many(9, i => `M${480 + (i - 4) * 60} 424L${480 + (i - 4) * 190} 560`),
      '#6a5c84',
      2,
      'opacity=".5"',
    ) +
    puddle(110, 486, 100, 11) +
    puddle(880, 530, 110, 9) +
    lampPost +
    rain(5, 260, 0.16, 0.5) +
    scatter(4, 40, q =>
      line(
        `M${(q() * W).toFixed(0)} ${(450 + q() * 80).toFixed(0)}m-5-4l5 4l5-4`,
        '#fff0e8',
        1.6,
        'opacity=".7"',
      ),
    ) +
    blur(
      8,
      oval(380, 518, 236, 13, '#2a1a40', 'opacity=".6"'),
      oval(750, 520, 190, 11, '#2a1a40', 'opacity=".6"'),
    ) +
    musician +
    lit(lantern, 2.4, bellows) +
    board(
      636,
      -1,
      many(8, i => oval(-8 + (i % 2) * 15, -46 + Math.floor(i / 2) * 30, 4, 4, '#fffaf0')),
    ) +
    board(
      790,
      1,
      many(8, i => rect(-14, -60 + i * 15, 27, 11, '#fffaf0', 'rx="2"')),
    ) +
    umbrella +
    back +
    creature +
    heap +
    front +
    paw(282) +
    paw(474) +
    // One orange has got away.
    oval(92, 524, 30, 5, '#2a1a40', 'opacity=".4"') +
    orange(92, 502, 24, true) +
    // Notes dance off between the drops.
    [
      [556, 82, 1],
      [500, 50, 0.8],
      [436, 84, 0.9],
    ]
      .map(([x, y, s]) =>
        group(
          `translate(${x} ${y}) scale(${s}) rotate(-10)`,
          oval(0, 0, 9, 7, '#fff6e0'),
          line('M8-1V-34Q20-28 20-16', '#fff6e0', 4),
        ),
      )
      .join('') +
    rain(9, 90, 0.16, 0.4) +
    vignette(0.4, '#241638')
  )
}
