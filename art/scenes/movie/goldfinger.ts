import { emerge, type Glow, haze, round } from '../form.ts'
import { tresses } from '../hair.ts'
import {
  blur,
  glow,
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
import { chrome } from '../surface.ts'
import { fade, spark } from '../toon.ts'

const lamp: Glow = { from: 250, sun: '#ffffff', shade: '#000000', lit: 0.85, dim: 0.95 },
  silk: Glow = { from: 250, sun: '#8ab0ff', shade: '#060820', lit: 0.7, dim: 0.9 },
  night = '#24307a'

/** Everything that is painted gold: drawn in grey, polished afterwards. */
const golden = (...body: string[]) => chrome('#4a1c04', '#ffe878', ...body)

/** A golden arm that hangs over the edge of the bed, the fingers relaxed; a last drop of paint falls from the first one. */
function arm(): string {
  const grey = '#9a9a9a',
    back = shape(soft('426,316 478,312 494,346 512,386 494,410 456,418 420,412 404,392 410,356'), grey),
    bone = (at: string, w: number) => {
      const way = points(at),
        [x, y] = way.at(-1)!
      return (
        shape(ribbon(way, [w, w * 0.98, w * 0.86, w * 0.66], 24, true), grey) +
        oval(x, y, w * 0.33, w * 0.36, grey)
      )
    }
  const fingers: [string, number][] = [
    ['420,392 410,430 408,460 412,482', 23],
    ['446,400 444,448 442,484 448,510', 26],
    ['474,400 480,450 480,490 482,516', 27],
    ['500,388 514,432 516,470 512,498', 26],
    ['476,340 512,366 530,398 528,430', 26],
  ]
  return golden(
    round(
      lamp,
      13,
      shape(
        ribbon(points('170,150 290,168 380,212 432,268 452,336'), [130, 118, 102, 82, 62], 30, true),
        grey,
      ),
      back,
      ...fingers.map(([at, w]) => bone(at, w)),
    ),
    ...fingers.map(([at, w]) => {
      const [from, to, , tip] = points(at) as [Pt, Pt, Pt, Pt]
      return (
        emerge(from, to, round(lamp, 6, bone(at, w))) +
        round(lamp, 2, oval(tip[0], tip[1] + 1, w * 0.25, w * 0.36, '#dedede'))
      )
    }),
    line(
      'M432 388Q434 372 438 352M460 394Q462 374 462 354M486 386Q484 368 482 350',
      '#c8c8c8',
      4,
      'opacity=".6"',
    ),
    line(
      'M404 436q9 5 17 0M435 452q10 5 20 0M470 456q10 5 21 0M505 438q10 4 20-2',
      '#585858',
      2.6,
      'opacity=".8"',
    ),
  )
}

/** The shadow of a stout man with a bowler hat, his flat hand raised. */
const visitor = () =>
  [
    '560,420! 566,330 590,286 650,258 700,244 712,222! 850,222! 862,244 920,262 980,300! 980,420!',
    '700,236! 696,180 700,130! 862,130! 866,180 860,236! 780,252',
    '650,132! 700,122 780,112 862,122 912,132! 876,150 780,146 686,150',
    '702,130! 696,74 722,38 780,26 840,38 864,74 858,130!',
  ].map(d => shape(soft(d), '#2a1030'))

/** A hotel room by lamplight: over the edge of a bed in midnight blue satin hang the hair and the arm of a sleeping woman, both of pure gold; on the wall stands the shadow of a stout man in a bowler hat. */
export default function gildedSleep(): string {
  return (
    // ---- wall with its stripes, light from a door ----
    rect(0, 0, 960, 540, linear(0, 0, 960, 0, [0, '#2c4a64'], [0.45, '#d89a5a'], [1, '#c07a48'])) +
    many(24, i => rect(i * 42, 0, 20, 460, '#ffe8b0', 'opacity=".14"')) +
    haze(760, 150, 400, 320, '#ffdc90', 0.75) +
    fade(0.82, blur(3, ...visitor())) +
    rect(0, 418, 960, 14, '#6a3440') +
    rect(0, 430, 960, 110, linear(0, 430, 0, 540, [0, '#7a2c48'], [1, '#4a1838'])) +
    haze(760, 470, 260, 40, '#ffb070', 0.35) +
    // ---- the bed: satin over a sleeper's back, its folds down to the carpet ----
    round(
      silk,
      24,
      shape(
        soft('-40,180! -40,96 80,80 220,74 330,92 440,116 560,112 636,136 660,180! 660,220! -40,220!'),
        '#3a50bc',
      ),
    ) +
    many(5, i =>
      line(
        `M${330 + i * 62} ${98 + i * 6}Q${300 + i * 70} 140 ${330 + i * 74} 190`,
        i % 2 ? '#9ab4ff' : '#141c54',
        7,
        'opacity=".45"',
      ),
    ) +
    round(
      silk,
      16,
      shape(
        soft(
          '-40,168! 200,178 440,176 664,166! 672,300 660,480! 600,500 540,484 470,502 400,486 330,504 250,488 170,504 90,488 -40,500!',
        ),
        night,
      ),
    ) +
    many(13, i => {
      const x = 10 + i * 52
      return blur(
        5,
        shape(
          soft(`${x},190! ${x + 14},300 ${x + 6 + (i % 3) * 8},486! ${x - 14},480 ${x - 4},300`),
          i % 2 ? '#5a7af0' : '#080c34',
          'opacity=".55"',
        ),
      )
    }) +
    line('M-20 174Q200 184 440 182T664 172', '#9ab4ff', 5, 'opacity=".7"') +
    // ---- she ----
    blur(
      12,
      shape(
        ribbon(points('250,210 420,270 470,330 476,500'), [90, 90, 70, 90], 20),
        '#04061c',
        'opacity=".6"',
      ),
    ) +
    golden(
      round(
        lamp,
        22,
        shape(soft('130,190! 150,110 220,72 300,78 372,104 392,150! 380,196 300,214'), '#9a9a9a'),
      ),
    ) +
    blur(10, shape(soft('20,180 240,180 230,440 40,440'), '#04061c', 'opacity=".5"')) +
    arm() +
    oval(139, 112, 80, 60, linear(0, 52, 0, 130, [0, '#f4c448'], [1, '#c88a20'])) +
    tresses(
      '#eaac2c',
      [
        '64,128 20,190 16,280 34,360 10,430',
        '72,90 36,170 40,280 66,370 40,470',
        '92,68 66,150 84,270 100,370 84,492',
        '122,54 112,140 134,260 130,360 140,486',
        '156,54 164,140 178,250 162,350 186,462',
        '188,68 214,150 212,250 194,330 232,420',
        '212,100 246,170 240,250 226,310 266,376',
      ],
      { seed: 5, sun: '#fffbd0', deep: '#4a1c04', stray: 7, count: 170, width: 12, sheen: 0.3, cut: 0.22 },
    ) +
    // The drop, and what has run down before it.
    golden(round(lamp, 3, shape(soft('512,508! 518,522 512,530 506,522'), '#a8a8a8'))) +
    spark(470, 312, 20, '#fffbe0') +
    spark(330, 170, 28, '#fffbe0') +
    spark(116, 128, 24, '#fffbe0') +
    glow(420, 330, 300, '#ffc83c', 0.2) +
    vignette(0.45, '#0a0618')
  )
}
