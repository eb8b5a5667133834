import type { Lamp } from '../actors.ts'
import { lit } from '../actors.ts'
import { limb } from '../folk.ts'
import { type Glow, round } from '../form.ts'
import {
  blur,
  clip,
  cloud,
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
  sea,
  shape,
  sky,
  soft,
  vignette,
  W,
} from '../kit.ts'
import { sample, scatter, spark } from '../toon.ts'

const noon: Glow = { from: 225, sun: '#fff2b8', shade: '#7a2a4a', lit: 0.75, dim: 0.6 },
  edge: Lamp = { from: [-0.7, -0.71], rim: '#fff6cc', shade: '#3a1a4a', edge: 0.9, depth: 0.4 },
  skin = '#f4a874'

/** On a sunny quay an enormous forearm with an anchor on it squeezes a tin until its lid flies off and the spinach shoots in a high arc into a corncob pipe; on the boards behind falls the shadow of a much larger man. */
export default function spinachInThePipe(): string {
  // ---- the harbour: masts, a lighthouse, gulls ----
  const boat = (x: number, y: number, k: number, hull: string, sail: string) =>
    group(
      `translate(${x} ${y}) scale(${k})`,
      line('M0 0V-120', '#8a5a3a', 5),
      shape('M5-116Q56-70 60-14H5Z', sail),
      shape('M-5-106Q-36-60-40-14H-5Z', light(sail, 0.4)),
      shape(soft('-64,-8! 0,-2 68,-10! 50,18! -46,18!'), hull),
      line('M-64-6Q0 2 68-8', '#ffffff', 3),
    )
  const harbour =
    sky([0, '#3ab0d8'], [0.45, '#a8e4e4'], [0.66, '#fff2c8']) +
    many(13, i =>
      shape(`M400 190L${-300 + i * 128} -200L${-236 + i * 128} -200Z`, '#ffffff', 'opacity=".16"'),
    ) +
    cloud(610, 96, 300, '#ffffff', '#a8d8e8', 4) +
    cloud(880, 330, 260, '#ffffff', '#b8e0e8', 8) +
    sea(352, '#5ac8d0', '#1a7aa0', '#ffffff', 420, 5, 150) +
    group(
      'translate(618 352) scale(.78)',
      shape(soft('-60,8! -30,-8 30,-10 70,8!'), '#c8a07a'),
      shape('M-13 0L-9-104H9L13 0Z', '#fffaf0'),
      many(3, i => rect(-12 + i, -30 - i * 30, 24 - i * 2, 14, '#e8483f')),
      rect(-11, -120, 22, 16, '#ffe88a'),
      shape('M-14-118L0-134L14-118Z', '#c83a3a'),
    ) +
    boat(700, 372, 0.62, '#c8503f', '#fff6e0') +
    boat(890, 384, 0.86, '#3a5a9a', '#ffe0a0')

  // ---- a shed on the quay; somebody else's shadow lies on it ----
  const wall = 'M-10 30L268 84V470H-10Z',
    brute = soft(
      '14,560! 16,400 22,330 40,290 66,276 70,262 56,240 54,196! 46,188! 66,158 116,154 146,182! 168,192! 142,200! 144,216! 158,228 146,238! 168,262! 150,270! 158,292! 134,290! 128,304! 156,304 176,330 200,300 214,236 218,190! 204,176 206,142 232,130 258,140 262,172 248,194! 246,270 226,350 190,400! 186,560!',
    )
  const shed =
    shape(wall, linear(0, 0, 268, 0, [0, '#f0c890'], [1, '#ffe0a8'])) +
    clip(
      wall,
      many(9, i => line(`M-10 ${70 + i * 46}L268 ${116 + i * 40}`, '#b87a5a', 2.6, 'opacity=".6"')),
      many(12, i =>
        line(`M${20 + ((i * 83) % 240)} ${80 + ((i * 57) % 300)}v${34}`, '#b87a5a', 2, 'opacity=".45"'),
      ),
      blur(2.4, shape(brute, '#4a2a6a', 'opacity=".72"')),
    ) +
    shape('M-10 4L290 66L286 96L-10 38Z', linear(0, 20, 0, 96, [0, '#e8604a'], [1, '#9a2f44'])) +
    line('M-10 4L290 66', '#ffc8a0', 3) +
    // Life belt and bollard.
    `<circle cx="44" cy="430" r="34" fill="none" stroke="#fffaf0" stroke-width="17"/>` +
    many(4, i =>
      line(
        `M${44 + Math.cos(i * 1.57 + 0.8) * 26} ${430 + Math.sin(i * 1.57 + 0.8) * 26}L${44 + Math.cos(i * 1.57 + 0.8) * 42} ${430 + Math.sin(i * 1.57 + 0.8) * 42}`,
        '#e8483f',
        13,
      ),
    )
  const quay =
    shape('M-10 462H970V560H-10Z', linear(0, 462, 0, H, [0, '#e8b07a'], [1, '#8a4a44'])) +
    many(15, i => line(`M${-240 + i * 100} 560L${140 + i * 46} 462`, '#7a3f3a', 2.4, 'opacity=".55"')) +
    line('M-10 462H970', '#fff0c0', 3)

  // ---- the sailor, cut off above the nose by his cap ----
  const sailor =
    round(noon, 12, shape(soft('690,560! 700,430 742,372 820,350 900,360 980,400! 980,560!'), '#2f3a6a')) +
    round(noon, 8, limb('752,418 700,470 652,506', [64, 56, 54], skin)) +
    round({ ...noon, lit: 0.25 }, 8, limb('770,400 726,446', [84, 78], '#2f3a6a')) +
    line('M692 416L758 482', '#fff6e8', 8) +
    round(noon, 9, shape(soft('724,352 790,330 880,330 960,360! 900,420 840,440 770,410'), '#e8483f')) +
    line('M744 368Q820 440 900 396', '#ffffff', 4) +
    round(
      noon,
      16,
      shape(
        soft(
          '790,360 760,330 716,318 690,282 694,246 722,226 730,190! 740,120 800,70 880,70 940,130 944,240 900,330 850,366',
        ),
        skin,
      ),
    ) +
    // Nose, cheek, the chin that begins everything.
    round(
      noon,
      10,
      shape(soft('736,176 706,168 678,176 668,196 682,212 712,214 738,210'), light(skin, 0.08)),
    ) +
    round(
      noon,
      12,
      shape(soft('700,250 740,236 800,250 828,290 804,334 752,344 708,322 690,286'), light(skin, 0.12)),
    ) +
    line('M704 250Q738 240 764 222M764 222q10-4 12-16', '#7a2a3a', 4.4) +
    line('M730 330q14 5 28 0', '#b8603f', 3, 'opacity=".7"') +
    oval(880, 208, 22, 32, dark(skin, 0.08)) +
    line('M872 188q18 6 10 38', '#b8603f', 3.4) +
    round(
      noon,
      12,
      shape(soft('718,172! 728,104 790,62 900,56 980,78! 980,196! 880,150 800,152'), '#fffaf0'),
    ) +
    shape(soft('706,180! 736,150 800,134 890,136 980,164! 980,194! 890,162 800,166 744,184'), '#2f3a6a')
  const pipe =
    line('M716 238L650 214', '#5a3440', 9) +
    line('M714 234L652 211', '#c88a6a', 2.6) +
    round(noon, 6, shape(soft('604,150! 660,150! 658,206 646,224 618,224 606,206'), '#e8b050')) +
    many(12, i =>
      oval(612 + (i % 4) * 13, 170 + Math.floor(i / 4) * 17, 4.6, 5.6, '#c8842f', 'opacity=".65"'),
    ) +
    oval(632, 150, 28, 8, '#7a3a2a')

  // ---- the spinach in flight ----
  const path = points('392,122 420,56 492,26 566,44 622,110 632,150'),
    leaf = (x: number, y: number, s: number, t: number, c: string) =>
      group(
        `translate(${x.toFixed(1)} ${y.toFixed(1)}) rotate(${t.toFixed()}) scale(${s.toFixed(2)})`,
        shape(soft('-16,0! -8,-12 2,-9 8,-13 17,0! 8,12 2,9 -8,12'), c),
        line('M-14 0H11M-4 0l6-6M-4 0l6 6', light(c, 0.45), 1.6, 'opacity=".7"'),
      ),
    greens = ['#2f9a3a', '#4ab84a', '#1f7a3a', '#7ad05a']
  const stream =
    round({ ...noon, shade: '#0c3a3a' }, 5, shape(ribbon(path, [56, 46, 40, 36, 30, 26], 30), '#2f9a3a')) +
    sample(path, 46)
      .map(([x, y], i) =>
        leaf(
          x + ((i * 37) % 30) - 15,
          y + ((i * 53) % 30) - 15,
          0.7 + ((i * 29) % 10) / 16,
          i * 71,
          greens[i % 4]!,
        ),
      )
      .join('') +
    scatter(8, 22, r =>
      leaf(380 + r() * 250, 20 + r() * 150, 0.4 + r() * 0.5, r() * 360, greens[Math.floor(r() * 4)]!),
    )

  // ---- the tin, pressed in at the waist ----
  const tin = soft(
      '322,134! 392,142 462,134! 456,180 424,232 456,300 470,356! 392,370 314,356! 328,300 360,232 328,180',
    ),
    can =
      lit(
        edge,
        3,
        shape(
          tin,
          linear(
            326,
            0,
            458,
            0,
            [0, '#f4f8ff'],
            [0.2, '#a8b4cc'],
            [0.5, '#ffffff'],
            [0.8, '#8a94b4'],
            [1, '#5a5f88'],
          ),
        ),
      ) +
      clip(
        tin,
        shape(
          soft('320,166! 392,176 464,166! 474,324! 392,336 310,324!'),
          linear(326, 0, 458, 0, [0, '#5ad05a'], [0.5, '#2f9a4a'], [1, '#14543f']),
        ),
        line('M326 170Q392 182 458 170M312 322Q392 338 472 322', '#ffe89a', 4),
      ) +
      oval(392, 138, 66, 14, '#e8eefc') +
      oval(392, 138, 58, 10.6, '#1f6a34') +
      many(9, i => leaf(346 + i * 11.4, 132 + (i % 3) * 4, 0.9, i * 63, greens[i % 4]!)),
    lid = group(
      'translate(282 70) rotate(-34)',
      lit(edge, 2.4, oval(0, 0, 52, 17, linear(-50, 0, 50, 0, [0, '#ffffff'], [1, '#8a94b4']))),
      `<ellipse rx="40" ry="11.5" fill="none" stroke="#7a84a8" stroke-width="2.4"/>`,
    )

  // ---- forearm and fist ----
  const forearm = soft(
      '676,540 640,560 584,540 520,486 470,420 458,360 474,318! 530,286! 574,306 640,360 690,430 700,500',
    ),
    finger = (y: number, from: number, to: number, w: number) =>
      round(noon, 7, limb(`${from},${y + 4} ${(from + to) / 2},${y + 9} ${to},${y}`, [w, w, w * 0.9], skin))
  const nail = (x: number, y: number) => oval(x, y, 8, 6, '#ffd8b8')
  const fist =
    round(noon, 24, shape(forearm, skin)) +
    clip(
      forearm,
      // The anchor, a little bent with the muscle.
      group(
        'translate(590 424) rotate(-38) scale(1.22)',
        line(
          'M0-34V34M-17-20H17M-33 10Q-28 38 0 38Q28 38 33 10M-33 10l-8 9M-33 10l10 6M33 10l8 9M33 10l-10 6',
          '#23508a',
          8,
        ),
        `<circle cx="0" cy="-42" r="8.500" fill="none" stroke="#23508a" stroke-width="6"/>`,
      ),
    ) +
    round(noon, 10, shape(soft('448,180 486,176 520,200 540,250 536,300 496,336 452,330 440,260'), skin)) +
    finger(292, 474, 366, 33) +
    finger(261, 478, 350, 37) +
    finger(226, 478, 346, 38) +
    finger(192, 474, 354, 36) +
    line(
      'M462 182q7 12 1 24M466 216q7 12 1 24M466 252q7 11 1 22M462 284q6 9 1 18',
      '#a8503f',
      2.6,
      'opacity=".6"',
    ) +
    nail(362, 188) +
    nail(354, 222) +
    nail(358, 257) +
    nail(373, 289) +
    // The thumb presses from above.
    round(noon, 7, limb('494,214 478,166 438,158', [46, 42, 34], light(skin, 0.05))) +
    oval(444, 154, 9, 7, '#ffd8b8')
  const impact = many(9, i => {
    const a = -2.7 + i * 0.24
    return i > 3 && i < 9
      ? ''
      : line(
          `M${392 + Math.cos(a) * 112} ${200 + Math.sin(a) * 112}L${392 + Math.cos(a) * 152} ${200 + Math.sin(a) * 152}`,
          '#fffbe0',
          6,
        )
  })
  return (
    harbour +
    shed +
    quay +
    glow(392, 200, 260, '#fff6c0', 0.7) +
    sailor +
    stream +
    pipe +
    can +
    lid +
    impact +
    fist +
    scatter(4, 9, r => spark(300 + r() * 300, 40 + r() * 200, 5 + r() * 8, '#ffffff')) +
    rect(0, 0, W, H, radial(420, 220, 640, [0.5, '#5a1f4a', 0], [1, '#5a1f4a', 0.3])) +
    vignette(0.25, '#3a1440')
  )
}
