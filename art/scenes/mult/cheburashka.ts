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

/** A rainy evening between blocks of flats: out of a crate of oranges rises a small brown creature with two huge round ears; beside it a crocodile in hat and coat sits on his suitcase and plays the accordion. */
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

  // ---- the creature: ears like plates, a face as pale as toffee ----
  const fur = '#7a4a30',
    toffee = '#eba860'
  const ear = (x: number, y: number, t: number) =>
    group(
      `translate(${x} ${y}) rotate(${t})`,
      round(form, 9, shape(shag('-70,0 -50,-52 0,-72 50,-52 70,0 50,52 0,70 -50,52', 5, 76, 0.2), fur)),
      round(form, 7, shape(soft('-48,0 -34,-36 0,-50 34,-36 48,0 34,36 0,48 -34,36'), toffee)),
    )
  const creature = group(
    'translate(374 262)',
    round(form, 9, shape(shag('-64,60 -70,110 -60,150 60,150 70,110 64,60 0,40', 5, 60, 0.6), fur)),
    ear(-118, -8, -10),
    ear(118, -14, 10),
    round(form, 11, shape(shag('-72,0 -56,-54 0,-76 56,-54 72,0 60,50 0,72 -60,50', 5, 84, 0.3), fur)),
    round(form, 7, shape(soft('-50,10 -46,-26 -22,-34 0,-20 22,-34 46,-26 50,10 36,44 0,58 -36,44'), toffee)),
    [-21, 21]
      .map(
        x =>
          oval(x, 0, 15, 18, '#ffffff') +
          oval(x + 2, -4, 10.5, 13, '#5a2f24') +
          oval(x + 2, -4, 6, 8, '#1a1020') +
          oval(x - 2, -10, 4, 4.6, '#ffffff'),
      )
      .join(''),
    line('M-38-24Q-24-34-10-24M10-24Q24-34 38-24', '#4a2c24', 4.4),
    oval(0, 20, 8, 5.4, '#2a1620') + oval(-2, 18, 2.4, 1.6, '#ffffff'),
    line('M-16 33Q0 44 16 33', '#8a3a34', 4),
    oval(-35, 24, 9, 6, '#f47a5a', 'opacity=".4"') + oval(35, 24, 9, 6, '#f47a5a', 'opacity=".4"'),
  )
  // Paws that hug one orange.
  const paws =
    orange(374, 372, 32, true) +
    round(
      form,
      6,
      limb('306,350 316,384 346,386', [36, 32, 28], fur),
      limb('444,350 434,384 404,386', [36, 32, 28], fur),
    ) +
    line('M342 376l10 3M343 385l10 1M406 376l-10 3M405 385l-10 1', '#4a2c24', 2.6)

  // ---- the crocodile on his suitcase ----
  const skin = '#6a9c50',
    coat = '#a83448'
  const bellows = many(13, i => {
    const t = i / 12,
      x = 630 + t * 138,
      y = 322 + Math.sin(t * 3.14) * -16,
      at = (a: number): Pt => [x + a * (t - 0.5) * 24, y + a * 62]
    return line(`M${at(-1)}L${at(1)}`, i % 2 ? '#f8ecd8' : '#b83a44', 11)
  })
  const tooth = (x: number, y: number) => shape(`M${x - 5} ${y}L${x} ${y + 11}L${x + 5} ${y}Z`, '#fffaf0')
  const crocodile =
    // Tail and suitcase.
    round(form, 7, shape(soft('780,440! 860,436 906,470 922,512! 880,500 830,496 770,500!'), skin)) +
    many(4, i => shape(`M${820 + i * 24} ${440 + i * 12}l14-12l4 18Z`, dark(skin, 0.2))) +
    lit(
      lantern,
      2.4,
      rect(640, 440, 200, 78, linear(640, 440, 840, 518, [0, '#b8804a'], [1, '#6a4038']), 'rx="8"'),
    ) +
    line('M640 462H840M676 440V518M804 440V518', '#5a3430', 5) +
    rect(722, 456, 36, 14, '#ffd88a', 'rx="3"') +
    round(
      form,
      9,
      limb('730,430 640,432 628,500', [62, 50, 38], '#4a4468'),
      shape(soft('600,496! 604,482 640,484 650,496 650,518! 586,518! 588,506'), '#2c2034'),
    ) +
    round(
      form,
      12,
      shape(soft('660,226 720,204 782,226 824,300 834,400 824,460! 690,462! 664,400 646,300'), coat),
    ) +
    line('M800 300Q812 380 800 456', dark(coat, 0.4), 4, 'opacity=".6"') +
    shape(soft('676,222! 704,214 728,226! 712,300 700,320! 682,280'), '#fff6ea') +
    shape('M690 236L664 224V250ZM690 236L716 226V252Z', '#2a1c34') +
    oval(690, 237, 6, 7, '#2a1c34') +
    // Head in profile over the bow tie, hat well down.
    round(
      form,
      8,
      shape(soft('664,182! 600,184 540,176 518,182! 520,198 560,208 620,214 690,222!'), dark(skin, 0.08)),
      shape(
        soft(
          '770,190 764,140 724,122 684,128 660,148 600,158 548,156 520,160 510,174 524,184 600,190 680,200 700,236 760,236',
        ),
        skin,
      ),
    ) +
    [540, 562, 586, 610, 634].map(x => tooth(x, 182 + (x - 540) * 0.05)).join('') +
    oval(524, 162, 4, 3, '#2a3a24') +
    line('M524 184Q620 190 672 194Q686 190 688 180', '#34502c', 4) +
    oval(686, 142, 15, 14, '#fffbe8') +
    oval(681, 143, 7, 8.4, '#2a1a24') +
    oval(678, 139, 2.4, 2.4, '#ffffff') +
    line('M669 136Q686 122 704 138', dark(skin, 0.45), 6) +
    many(5, i =>
      oval(590 + i * 17 + (i % 2) * 5, 168 + (i % 2) * 6, 4, 2.6, dark(skin, 0.25), 'opacity=".6"'),
    ) +
    lit(
      lantern,
      2.6,
      shape(soft('676,120! 680,66 700,54 758,58 776,72 778,122!'), '#3a3050'),
      shape(soft('648,122 680,112 730,116 790,112 812,124 780,134 720,134 670,134'), '#3a3050'),
    ) +
    line('M680 108Q730 116 778 108', '#8a5a7a', 9) +
    // The accordion is pulled wide, four fingers on the keys.
    lit(lantern, 2.4, bellows) +
    lit(
      lantern,
      2.4,
      shape(
        poly([
          [594, 262],
          [632, 256],
          [640, 386],
          [604, 390],
        ]),
        linear(594, 0, 640, 0, [0, '#e8505a'], [1, '#8a2440']),
      ),
      shape(
        poly([
          [764, 256],
          [806, 264],
          [800, 392],
          [758, 386],
        ]),
        linear(764, 0, 806, 0, [0, '#e8505a'], [1, '#8a2440']),
      ),
    ) +
    many(7, i => rect(770 - i * 0.7, 268 + i * 16, 26, 12, '#fffaf0', 'rx="2"')) +
    many(8, i => oval(608 + (i % 2) * 14 + i * 0.6, 278 + Math.floor(i / 2) * 26, 4, 4, '#fffaf0')) +
    round(form, 7, limb('800,262 856,300 830,346', [54, 50, 38], coat)) +
    round(
      form,
      5,
      limb('826,346 806,330 784,318', [26, 18, 13], skin),
      limb('826,350 802,346 780,338', [26, 18, 13], skin),
      limb('826,354 804,362 782,358', [26, 17, 12], skin),
    ) +
    round(form, 7, limb('664,262 592,290 588,328', [50, 46, 36], coat)) +
    round(
      form,
      5,
      limb('588,328 602,320 618,318', [26, 17, 12], skin),
      limb('588,334 604,338 620,336', [26, 17, 12], skin),
      limb('588,340 604,354 618,354', [26, 17, 12], skin),
    )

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
    group('translate(16 0)', crocodile) +
    back +
    creature +
    front +
    paws +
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
