import { limb } from '../folk.ts'
import { type Glow, haze, round } from '../form.ts'
import {
  clip,
  cloud,
  dark,
  foliage,
  glow,
  grass,
  group,
  H,
  light,
  line,
  linear,
  many,
  oval,
  points,
  poly,
  rect,
  ribbon,
  shape,
  sky,
  soft,
  vignette,
  W,
} from '../kit.ts'
import { scatter } from '../toon.ts'

const noon: Glow = { from: 235, sun: '#fff6c8', shade: '#2a2a6a', lit: 0.75, dim: 0.62 },
  warm: Glow = { ...noon, shade: '#7a2a34' },
  ink = '#1f1a34'

/** In the garden a grey cat is about to bite into a huge sandwich; the small brown mouse between the slices of bread, seen from behind, points over the cat's shoulder, where a bulldog with a spiked collar waits with folded arms. */
export default function lookBehindYou(): string {
  // ---- the garden ----
  const garden =
    sky([0, '#2f9ae8'], [0.5, '#a8e0ff'], [0.7, '#f0fbff']) +
    cloud(330, 120, 280, '#ffffff', '#b8dcf4', 5) +
    cloud(720, 70, 240, '#ffffff', '#b8dcf4', 9) +
    foliage(60, 250, 130, 90, '#4ab04a', 3) +
    foliage(390, 290, 110, 60, '#5ac05a', 5) +
    foliage(880, 270, 130, 80, '#4ab04a', 8) +
    many(17, i =>
      shape(
        `M${-10 + i * 60} 420V262L${12 + i * 60} 238L${34 + i * 60} 262V420Z`,
        linear(0, 240, 0, 420, [0, '#ffffff'], [1, '#c8d0ec']),
      ),
    ) +
    rect(0, 290, W, 15, '#e8ecfa') +
    rect(0, 360, W, 15, '#e8ecfa') +
    grass(4, 410, 26, '#5ac04a', 170) +
    rect(0, 408, W, 140, linear(0, 408, 0, H, [0, '#6ad050'], [1, '#2f8a4a']))
  const kennel = group(
    'translate(118 408)',
    haze(0, 4, 130, 14, '#1f5a3a', 0.6),
    round(warm, 7, rect(-82, -118, 164, 122, '#f0b45a', 'rx="3"')),
    many(5, i => line(`M-82 ${-96 + i * 24}H82`, '#c87a34', 2.6, 'opacity=".7"')),
    shape('M-42 4V-56Q0-112 42-56V4Z', '#3a1c34'),
    round(warm, 7, shape('M-108-104L0-196L108-104L92-88L0-166L-92-88Z', '#e8403a')),
    // A bone over the door.
    round(
      noon,
      3,
      limb('-22,-118 22,-118', [9, 9], '#fffaf0'),
      ...[-24, 24].flatMap(x => [oval(x, -124, 7, 7, '#fffaf0'), oval(x, -112, 7, 7, '#fffaf0')]),
    ),
  )

  // ---- the bulldog ----
  const coat = '#9a8a94',
    pale = '#f0e0d8',
    spike = (x: number, y: number, turn: number) =>
      group(
        `translate(${x} ${y}) rotate(${turn})`,
        round({ ...noon, lit: 1 }, 3, shape('M-12 4L0-30L12 4Z', '#e0e8f8')),
      )
  const dog =
    round(
      noon,
      18,
      shape(soft('690,330! 740,290 830,280 920,300 980,340! 980,560! 700,560! 690,440'), coat),
    ) +
    round(noon, 12, shape(soft('770,330! 820,340 870,330! 890,420 870,560! 770,560! 752,430'), pale)) +
    round(
      noon,
      9,
      shape(soft('712,102! 676,108 660,150 684,176! 706,160 724,134'), dark(coat, 0.15)),
      shape(soft('908,102! 944,108 956,150 934,176! 914,160 896,134'), dark(coat, 0.15)),
    ) +
    round(
      noon,
      20,
      shape(
        soft(
          '810,64 874,80 908,126 914,180 934,230 918,286 864,314 810,318 756,314 702,286 686,230 706,180 712,126 746,80',
        ),
        coat,
      ),
    ) +
    spike(714, 314, -158) +
    spike(762, 334, -170) +
    spike(812, 340, 180) +
    spike(862, 334, 170) +
    spike(908, 314, 158) +
    round(
      warm,
      6,
      shape(
        soft('700,286! 750,316 810,322 870,316 922,286! 926,308 872,338 810,344 750,338 696,308'),
        '#e0343c',
      ),
    ) +
    // Jowls, the lower jaw with two teeth that stick out.
    round(
      noon,
      12,
      shape(soft('748,256! 810,240 872,256! 878,296 840,310 780,310 742,296'), light(coat, 0.3)),
    ) +
    shape('M752 272Q810 252 868 272L862 284Q810 266 758 284Z', '#5a1c34') +
    [770, 850]
      .map(x =>
        round(
          noon,
          3,
          shape(soft(`${x - 11},282! ${x - 8},250 ${x},240! ${x + 9},250 ${x + 11},282!`), '#fffdf0'),
        ),
      )
      .join('') +
    round(
      noon,
      13,
      shape(
        soft(
          '810,186 856,192 900,220 908,256 876,274 838,262 810,248 782,262 744,274 712,256 720,220 764,192',
        ),
        light(coat, 0.22),
      ),
    ) +
    [750, 768, 852, 870].map((x, i) => oval(x, 236 + (i % 2) * 8, 3, 3, ink)).join('') +
    round(
      { ...noon, lit: 1 },
      7,
      shape(soft('810,172 840,178 844,198 826,212 810,216 794,212 776,198 780,178'), '#2a2038'),
    ) +
    oval(798, 184, 9, 4.6, '#ffffff', 'opacity=".7"') +
    oval(768, 142, 25, 26, '#fffdf0') +
    oval(852, 142, 25, 26, '#fffdf0') +
    oval(760, 150, 9, 11, '#8a2a1c') +
    oval(844, 150, 9, 11, '#8a2a1c') +
    round(
      noon,
      7,
      shape(soft('806,154! 780,118 738,100 728,116! 732,134 770,134'), dark(coat, 0.35)),
      shape(soft('814,154! 840,118 882,100 892,116! 888,134 850,134'), dark(coat, 0.35)),
    )
  const folded =
    round(noon, 13, limb('922,366 944,440 860,478 770,452', [84, 80, 62, 46], coat)) +
    round(noon, 13, limb('700,366 676,446 760,486 868,440', [84, 80, 62, 44], coat)) +
    round(
      noon,
      6,
      ...[0, 1, 2, 3].map(i =>
        limb(`${862 + i * 3},${420 + i * 13} ${888 + i * 2},${416 + i * 13}`, [19, 17], coat),
      ),
    )

  // ---- the cat ----
  const fur = '#7c8cc0',
    grey = dark(fur, 0.2)
  const ear = (s: number) =>
    round(
      noon,
      9,
      shape(
        soft(
          s < 0
            ? '356,150! 330,84 322,26 344,20! 392,50 430,94 440,120!'
            : '560,110! 576,74 610,32 654,8! 662,60 650,110 622,156!',
        ),
        fur,
      ),
    ) +
    shape(
      soft(
        s < 0 ? '368,130! 348,84 346,48! 382,72 410,104!' : '586,106! 600,78 624,52 642,36! 642,80 626,130!',
      ),
      '#ff9ab0',
    )
  const face = soft(
    '490,76 552,84 602,120 626,168 634,206 672,232! 640,242 660,268! 616,278 560,316 490,324 420,316 364,278 320,268! 340,242 308,232! 346,206 354,168 378,120 428,84',
  )
  const eye = (x: number, w: number) => {
    const ball = `M${x - w} 180Q${x - w} 116 ${x} 114Q${x + w} 116 ${x + w} 180Q${x} 216 ${x - w} 180Z`
    return (
      shape(ball, '#f8f4a0') +
      clip(
        ball,
        oval(x + w * 0.58, 168, 13, 17, '#3a8a3a'),
        oval(x + w * 0.64, 168, 6.4, 10, ink),
        oval(x + w * 0.5, 160, 3.6, 4, '#ffffff'),
      ) +
      line(ball, ink, 4)
    )
  }
  const cat =
    round(noon, 16, shape(soft('430,290! 380,350 356,420 350,560! 640,560! 628,420 600,350 552,290!'), fur)) +
    ear(-1) +
    ear(1) +
    round(noon, 20, shape(face, fur)) +
    shape(soft('482,84! 470,44 488,18! 492,44 512,22! 508,50 534,36! 520,62 510,86!'), grey) +
    eye(452, 35) +
    eye(532, 35) +
    line('M406 108Q424 78 462 88M522 86Q560 76 580 106', ink, 10) +
    // White cheeks; the mouth already lies round the bread.
    round(
      noon,
      12,
      shape(
        soft('492,206 540,204 592,228 606,266 570,306 492,316 414,306 378,266 392,228 444,204'),
        '#fbf8ff',
      ),
    ) +
    round(
      { ...noon, lit: 1 },
      6,
      shape(soft('492,196 518,200 522,214 506,228 492,234 478,228 462,214 466,200'), '#2a2038'),
    ) +
    oval(482, 203, 8, 4, '#ffffff', 'opacity=".8"') +
    shape(soft('408,268! 450,250 492,246 534,250 576,268! 586,330 492,350 398,330'), '#6a1430') +
    many(6, i =>
      shape(`M${428 + i * 22} ${257 - [0, 4, 6, 6, 4, 0][i]!}h19l-9.500 ${i % 5 ? 17 : 27}Z`, '#ffffff'),
    ) +
    line('M400 244L300 222M398 254L296 258M586 244L682 214M588 254L690 250', '#fbfbff', 3) +
    [
      [336, 100, -40],
      [312, 150, -40],
      [300, 196, -40],
      [652, 150, 40],
    ]
      .map(([x, y, turn]) =>
        shape('M0-14Q12 4 0 9Q-12 4 0-14Z', '#c8f0ff', `transform="translate(${x} ${y}) rotate(${turn})"`),
      )
      .join('')

  // ---- the sandwich and what is in it ----
  const bread = (y: number, top: boolean) =>
    round(
      { ...warm, shade: '#8a4a2c' },
      9,
      shape(
        soft(
          top
            ? `306,${y} 312,${y - 30} 360,${y - 44} 490,${y - 50} 620,${y - 44} 668,${y - 30} 674,${y}! 490,${y + 10}`
            : `300,${y}! 490,${y + 10} 680,${y}! 676,${y + 30} 650,${y + 44} 490,${y + 50} 330,${y + 44} 304,${y + 30}`,
        ),
        '#f0b860',
      ),
    ) +
    shape(
      soft(`312,${y - 4}! 490,${y + 6} 668,${y - 4}! 668,${y + 8}! 490,${y + 16} 312,${y + 8}!`),
      '#fff2d0',
    )
  const crumbs = scatter(6, 18, r => oval(330 + r() * 320, 296 + r() * 26, 3, 1.6, '#fff2c8'))
  const filling =
    round(warm, 5, rect(380, 398, 296, 44, '#ff9a9a', 'rx="16"')) +
    line('M400 428Q520 440 660 426', '#ffe0d8', 5) +
    round(
      { ...noon, shade: '#14503a' },
      5,
      shape(
        soft(
          `366,408! ${Array.from({ length: 13 }, (_, i) => `${374 + i * 25},${i % 2 ? 442 : 418}`).join(' ')} 692,404! 490,392`,
        ),
        '#6ad04a',
      ),
    ) +
    many(5, i => round(warm, 5, oval(420 + i * 58, 404, 36, 13, '#f0483a'))) +
    shape(
      poly([
        [380, 388],
        [676, 384],
        [650, 398],
        [620, 424],
        [590, 398],
        [470, 400],
        [440, 420],
        [412, 398],
      ]),
      '#ffcf3a',
    )
  const brown = '#b8703c',
    tan = '#f4c890',
    belly = round(warm, 8, limb('420,396 330,402 262,380', [60, 64, 56], brown)),
    mouse =
      // The arm that points.
      round(warm, 6, limb('286,362 324,352 338,318', [25, 22, 19], brown)) +
      round(warm, 4, oval(339, 308, 15, 14, brown), limb('344,302 362,280 368,270', [13, 12, 10], brown)) +
      round(warm, 6, limb('248,396 214,412 228,440', [24, 21, 18], brown)) +
      // He looks at the cat: we see the back of his head, a cheek and the tip of the nose.
      round(warm, 7, shape(soft('256,320! 288,318 304,332 300,350 276,366 250,364!'), tan)) +
      oval(303, 332, 8, 7, ink) +
      line('M288 346l34 4M286 352l30 14M290 340l34-8', '#3a2434', 2.4) +
      round(
        warm,
        14,
        shape(soft('222,262 262,274 284,308 278,350 252,378 220,384 188,376 164,350 160,310 182,276'), brown),
      ) +
      round(warm, 9, oval(160, 262, 47, 48, brown), oval(276, 250, 47, 48, brown)) +
      line(
        'M126 262A36 37 0 0 1 160 226M242 250A36 37 0 0 1 276 214',
        light(brown, 0.35),
        5,
        'opacity=".7"',
      ) +
      shape(
        soft('204,278! 196,246 206,236! 214,254 226,232! 232,254 244,242! 240,276! 222,290'),
        dark(brown, 0.3),
      ),
    tail = round(
      warm,
      4,
      shape(ribbon(points('660,402 716,420 752,392 738,352 712,360'), [15, 13, 11, 8, 3], 26), brown),
    )
  const paw = (x: number, s: number) =>
    round(noon, 13, limb(s < 0 ? '366,560 350,510 380,470' : '606,560 650,510 610,470', [88, 76, 56], fur)) +
    many(4, i =>
      round(
        noon,
        6,
        limb(
          `${x + s * 34 - i * s * 21},470 ${x + s * 36 - i * s * 22},436 ${x + s * 30 - i * s * 21},412`,
          [25, 25, 21],
          '#fbf8ff',
        ),
      ),
    )
  return (
    garden +
    kennel +
    glow(480, 200, 340, '#fffbe0', 0.4) +
    group('translate(2 8) scale(.975)', dog, folded) +
    group('translate(-59 24) scale(1.12)', cat) +
    crumbs +
    bread(442, false) +
    belly +
    tail +
    filling +
    bread(372, true) +
    mouse +
    paw(410, -1) +
    paw(588, 1) +
    vignette(0.3, '#1c1c4a')
  )
}
