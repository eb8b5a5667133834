import { type Lamp, lit } from '../actors.ts'
import { limb } from '../folk.ts'
import { type Glow, haze, round } from '../form.ts'
import {
  birds,
  blur,
  clip,
  cloud,
  dark,
  glow,
  group,
  H,
  light,
  line,
  many,
  oval,
  points,
  poly,
  radial,
  rect,
  ribbon,
  shape,
  sky,
  soft,
  vignette,
  W,
} from '../kit.ts'
import { furry } from '../surface.ts'
import { sample, scatter } from '../toon.ts'

const dawn: Glow = { from: 268, sun: '#fff3a8', shade: '#5a1a2c', lit: 0.85, dim: 0.75 },
  rim: Lamp = { from: [0, -1], rim: '#ffe48a', shade: '#2a0c24', edge: 1, depth: 0.5 }

/** From among the animals below a rock: an old baboon holds a lion cub up into the first ray of the sun; it has a red mark on its brow and, dazzled, a paw over one eye; giraffe, zebra and elephant lift their heads. */
export default function bornToday(): string {
  const [sx, sy] = [480, 176]
  const heaven =
    sky([0, '#c83a2a'], [0.35, '#ff8a2a'], [0.7, '#ffc650'], [1, '#ffe08a']) +
    glow(sx, sy, 560, '#ffe26a', 1) +
    many(26, i => {
      const a = (i / 26) * Math.PI * 2 + 0.06,
        w = i % 2 ? 0.055 : 0.085
      return shape(
        poly([
          [sx, sy],
          [sx + Math.cos(a - w) * 900, sy + Math.sin(a - w) * 900],
          [sx + Math.cos(a + w) * 900, sy + Math.sin(a + w) * 900],
        ]),
        '#fff6b0',
        `opacity="${i % 2 ? 0.2 : 0.3}"`,
      )
    }) +
    cloud(150, 120, 330, '#ffd08a', '#d8503a', 5) +
    cloud(830, 96, 360, '#ffd08a', '#d8503a', 9) +
    cloud(700, 250, 220, '#ffe0a0', '#f08a4a', 3, 0.8) +
    oval(sx, sy, 168, 168, radial(sx, sy, 168, [0, '#ffffff'], [0.7, '#fff6b8'], [1, '#ffe45a'])) +
    birds(4, 250, 230, 220, 9, '#7a2430')

  // ---- the old baboon: shaggy arms, a white ruff, happy closed eyes ----
  const coat = '#8a7a84',
    arm = (s: number) =>
      furry(
        { length: 13, seed: s + 4, height: 0.5 },
        round(
          dawn,
          12,
          shape(
            ribbon(
              points(`${480 + s * 92},590 ${480 + s * 138},500 ${480 + s * 140},410 ${480 + s * 78},330`),
              [96, 84, 66, 44],
              22,
              true,
            ),
            coat,
          ),
        ),
      )
  const old =
    furry(
      { length: 22, seed: 7, height: 0.5 },
      round(
        dawn,
        16,
        shape(soft('480,396 556,410 606,470 600,560 560,620! 400,620! 360,560 354,470 404,410'), '#fff4e0'),
      ),
    ) +
    round(
      dawn,
      12,
      shape(soft('480,424 528,432 546,474 532,520 520,600! 440,600! 428,520 414,474 432,432'), '#6a5a70'),
    ) +
    // Blue cheeks, a red bridge of the nose.
    shape(soft('462,480! 440,500 436,560 446,600! 514,600! 524,560 520,500 498,480!'), '#5a8ad0') +
    round(dawn, 6, shape(soft('480,456 494,480 498,540 500,600! 460,600! 462,540 466,480'), '#e0483a')) +
    line('M434 476Q448 460 462 476M498 476Q512 460 526 476', '#2a1630', 5) +
    line('M428 456Q446 440 468 452M492 452Q514 440 532 456', '#fff4e0', 8) +
    arm(-1) +
    arm(1)

  // ---- the cub ----
  const fur = '#f0a83a',
    pale = '#ffe6b0',
    ink = '#3a1420',
    paw = (x: number, y: number, r: number) =>
      round(dawn, 6, oval(x, y, r, r * 0.86, fur)) +
      line(
        `M${x - r * 0.3} ${y + r * 0.2}v${r * 0.5}M${x + r * 0.3} ${y + r * 0.2}v${r * 0.5}`,
        '#a85a2a',
        2.4,
      )
  const ear = (s: number) =>
    round(dawn, 7, oval(480 + s * 88, 128, 37, 36, fur)) +
    oval(480 + s * 86, 134, 23, 23, '#8a4430') +
    shape(
      soft(
        `${480 + s * 66},150! ${480 + s * 74},122 ${480 + s * 84},112! ${480 + s * 84},134 ${480 + s * 92},126! ${480 + s * 88},152`,
      ),
      pale,
    )
  const face = soft(
    '480,96 532,104 574,142 586,190 606,216! 580,222 588,240! 552,250 520,272 480,280 440,272 408,250 372,240! 380,222 354,216! 374,190 386,142 428,104',
  )
  const eye = (s: number) => {
    const x = 480 + s * 41
    return (
      oval(x, 186, 23, 27, '#fffdf0') +
      oval(x - s * 3, 193, 17, 19, radial(x, 200, 20, [0, '#e8842a'], [0.7, '#8a3a1a'], [1, ink])) +
      oval(x - s * 3, 194, 9, 11, ink) +
      oval(x - s * 3 - 6, 184, 6, 6.6, '#ffffff') +
      line(`M${x - 25} 182Q${x} 146 ${x + 25} 182`, ink, 5) +
      line(`M${x - 14} 142Q${x + s * 4} 133 ${x + 16} 143`, '#a85a2a', 6)
    )
  }
  const cub =
    // The tail, then the hind legs and the body.
    round(dawn, 5, limb('486,392 530,430 572,424 586,388', [16, 13, 12, 12], fur)) +
    round(dawn, 6, shape(soft('578,396! 574,372 588,346! 606,366 602,394 590,404'), '#8a3f2c')) +
    round(
      dawn,
      8,
      limb('448,374 424,404 420,432', [46, 40, 32], fur),
      limb('512,374 536,404 540,432', [46, 40, 32], fur),
    ) +
    paw(416, 440, 25) +
    paw(544, 440, 25) +
    round(
      dawn,
      15,
      shape(soft('432,256 420,310 424,370 452,408 480,414 508,408 536,370 540,310 528,256'), fur),
    ) +
    shape(soft('480,270 508,290 516,344 502,388 480,396 458,388 444,344 452,290'), pale, 'opacity=".9"') +
    ear(-1) +
    ear(1) +
    haze(480, 284, 70, 18, '#8a3a2a', 0.6) +
    round(dawn, 17, shape(face, fur)) +
    shape(soft('480,200 506,212 536,236 530,258 504,272 480,276 456,272 430,258 424,236 454,212'), pale) +
    round(dawn, 4, shape(soft('462,212 480,207 498,212 494,226 480,236 466,226'), '#c85a5a')) +
    line('M480 236V246M480 246Q466 262 448 252M480 246Q494 262 512 252', ink, 4) +
    many(6, i => oval(i % 2 ? 520 + (i >> 1) * 9 : 440 - (i >> 1) * 9, 240 + (i % 3) * 6, 2, 2, '#a85a2a')) +
    eye(-1) +
    eye(1) +
    // A mark of red juice on the brow, a tuft of hair.
    blur(
      1.2,
      shape(
        ribbon(points('438,124 466,130 496,130 524,122'), [5, 13, 13, 4], 14),
        '#d82a2a',
        'opacity=".85"',
      ),
    ) +
    round(
      dawn,
      4,
      shape(
        soft('444,104! 440,84 452,70! 462,82 470,58 492,46! 486,66 494,76 516,72! 506,86 514,106! 480,112'),
        '#e0922e',
      ),
    )
  const grip = (s: number) =>
    many(4, i =>
      round(
        dawn,
        4,
        limb(
          `${480 + s * 74},${322 + i * 13} ${480 + s * 52},${314 + i * 15} ${480 + s * (26 + i * 2)},${316 + i * 16}`,
          [20, 18, 14],
          '#4a3a4c',
        ),
      ),
    )
  // Dazzled, it hides one eye behind a paw; the other leg hangs over the old one's hand.
  const forelegs =
    round(dawn, 6, limb('532,276 564,300 572,338', [36, 34, 28], fur)) +
    paw(572, 346, 22) +
    round(dawn, 7, limb('424,292 396,262 420,216', [40, 38, 34], fur)) +
    round(dawn, 8, oval(434, 190, 37, 32, light(fur, 0.08))) +
    line('M424 164q-3 10 0 17M442 162q3 10 1 17', '#a85a2a', 3)

  // ---- those who look up ----
  const brown = '#5a2430'
  const neck = ribbon(points('40,600 70,440 120,300 150,226'), [130, 92, 66, 46], 24)
  const giraffe =
    shape(neck, '#c8702a') +
    shape(
      soft('134,262! 120,206 138,176 164,166 214,144 246,130 258,144 246,164 214,186 182,216 162,262!'),
      '#c8702a',
    ) +
    shape(soft('130,190! 96,182 84,164! 112,160 138,174'), '#a8542a') +
    line('M144 176L128 138M160 168L150 132', '#8a3f2a', 9) +
    oval(127, 134, 8, 8, brown) +
    oval(149, 128, 8, 8, brown)
  const patches = clip(
    neck,
    many(30, i => {
      // Three patches side by side, row by row up the neck.
      const row = Math.floor(i / 3),
        t = row / 10,
        k = 23 - t * 11,
        x = 36 + t * 116 - t * t * 12 + ((i % 3) - 1 + (row % 2) * 0.5) * k * 2.3,
        y = 556 - t * 330 + (i % 3) * k * 0.5
      return shape(
        soft(
          `${x - k},${y + 2} ${x - k * 0.3},${y - k * 0.9} ${x + k * 0.8},${y - k * 0.7} ${x + k * 0.8},${y + k * 0.7} ${x - k * 0.4},${y + k * 0.8}`,
        ),
        '#7a3024',
      )
    }),
  )
  const nose = '800,470 744,430 716,360 742,290 790,262 812,276',
    trunk = ribbon(points(nose), [104, 78, 58, 44, 34, 26], 30, true)
  const elephant =
    shape(trunk, '#7a5468') +
    shape(soft('790,400 850,380 920,400 980,440! 980,600! 780,600! 760,500'), '#7a5468') +
    shape(soft('872,410 930,380 990,390! 990,600! 900,580 862,500'), '#94687a')
  const zebraLine = soft(
    '-60,140! -54,40 -30,-20 -10,-46! -12,-74 0,-84! 14,-54 50,-62 84,-76 98,-66 92,-48 54,-20 30,10 26,60 40,140!',
  )
  const zebra = (x: number, y: number, k: number) =>
    group(
      `translate(${x} ${y}) scale(${k} ${Math.abs(k)})`,
      lit(
        rim,
        3,
        shape(zebraLine, '#f4dcc0'),
        shape(soft('-60,140! -72,60 -60,-10 -34,-44 -14,-52! -26,-10 -44,50 -48,140!'), brown),
      ),
      clip(
        zebraLine,
        many(7, i =>
          line(`M${-60 + i * 3} ${130 - i * 24}Q-10 ${110 - i * 24} 44 ${124 - i * 24}`, brown, 9 - i * 0.6),
        ),
        line('M20-56L30-20M40-62L48-24M60-68L64-36', brown, 5),
        oval(94, -62, 16, 14, brown),
      ),
      oval(26, -42, 4.6, 5, '#2a0c20'),
    )
  return (
    heaven +
    scatter(6, 34, r => {
      const s = 1.2 + r() * 2
      return oval(r() * W, 40 + r() * 460, s, s, '#fff6c0', 'opacity=".75"')
    }) +
    old +
    cub +
    grip(-1) +
    grip(1) +
    forelegs +
    zebra(262, 470, 0.94) +
    zebra(672, 486, -0.84) +
    lit(rim, 3.4, giraffe) +
    patches +
    oval(190, 172, 6, 6, '#2a0c20') +
    lit(rim, 3.4, elephant) +
    clip(
      trunk,
      sample(points(nose), 30)
        .map(([x, y], i) =>
          i % 2 || i < 5
            ? ''
            : line(
                `M${x - 40} ${y + 14 - i}Q${x} ${y + 22 - i} ${x + 40} ${y + 2 - i}`,
                dark('#7a5468', 0.45),
                2.4,
                'opacity=".6"',
              ),
        )
        .join(''),
    ) +
    shape(ribbon(points('798,470 750,486 716,462'), [22, 17, 3], 14, true), '#fff0d0') +
    oval(838, 432, 7, 7, '#2a0c20') +
    line('M826 420Q838 410 852 420', '#2a0c20', 3) +
    rect(0, 0, W, H, radial(480, 200, 640, [0.5, '#5a0c2a', 0], [1, '#4a0c2a', 0.5])) +
    vignette(0.2, '#3a0c24')
  )
}
