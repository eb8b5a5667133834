import { type Lamp, lit } from '../actors.ts'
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
  poly,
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

/** A rainy evening between blocks of flats: somebody has left an umbrella over a crate heaped with oranges; an accordion waits beside it on a suitcase. */
export default function crateOfOranges(): string {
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

  const heap = [
    [7, 352],
    [5, 312],
    [3, 274],
  ]
    .map(([n, y]) => many(n!, i => orange(376 + (i - (n! - 1) / 2) * 48, y! + (i % 2) * 4, 28, i % 3 === 1)))
    .join('')

  // ---- the umbrella, its handle stuck between the slats ----
  const green = '#2f9a8a',
    umbrella =
      line('M372 70L404 400', '#5a3430', 8) +
      round(
        form,
        11,
        shape(
          soft(
            '126,226! 150,130 250,66 370,52 496,62 600,122 632,216! 580,196 530,216! 460,190 384,214! 300,192 232,220! 176,200',
          ),
          green,
        ),
      ) +
      line('M370 52Q250 110 232 220M370 52Q380 120 384 214M370 52Q500 100 530 216', dark(green, 0.35), 3.4) +
      line('M370 54V34', '#5a3430', 8) +
      [126, 232, 384, 530, 632].map((x, i) => oval(x, 226 + (i % 2) * 6, 3.4, 6, '#f4f0ff')).join('')

  // ---- the accordion on its suitcase ----
  const bellows = many(13, i => {
    const t = i / 12,
      x = 674 + t * 120,
      y = 350 - Math.sin(t * 3.14) * 14,
      at = (a: number): Pt => [x + a * (t - 0.5) * 24, y + a * 66]
    return line(`M${at(-1)}L${at(1)}`, i % 2 ? '#f8ecd8' : '#3a6ab0', 11)
  })
  const board = (x: number, lean: number) =>
    lit(
      lantern,
      2.4,
      shape(
        poly([
          [x, 282],
          [x + 42, 278],
          [x + 42 + lean, 420],
          [x + lean, 422],
        ]),
        linear(x, 0, x + 42, 0, [0, '#4a8ad0'], [1, '#24406a']),
      ),
    )
  const accordion =
    lit(
      lantern,
      2.4,
      rect(630, 422, 220, 96, linear(630, 422, 850, 518, [0, '#b8804a'], [1, '#6a4038']), 'rx="9"'),
    ) +
    line('M630 450H850M668 422V518M812 422V518', '#5a3430', 5) +
    rect(720, 442, 38, 15, '#ffd88a', 'rx="3"') +
    lit(lantern, 2.4, bellows) +
    board(636, 6) +
    board(792, -6) +
    many(8, i => rect(800 - i * 0.7, 290 + i * 15, 27, 11, '#fffaf0', 'rx="2"')) +
    many(8, i => oval(650 + (i % 2) * 15, 300 + Math.floor(i / 2) * 28, 4.4, 4.4, '#fffaf0')) +
    line('M650 282Q720 214 812 280', '#5a3430', 7)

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
    accordion +
    back +
    heap +
    umbrella +
    front +
    // One orange has got away.
    oval(92, 524, 30, 5, '#2a1a40', 'opacity=".4"') +
    orange(92, 502, 24, true) +
    // Notes dance off between the drops.
    [
      [548, 92, 1],
      [600, 46, 0.8],
      [478, 66, 0.9],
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
