import { limb } from '../folk.ts'
import { emerge, type Glow, haze, round } from '../form.ts'
import { tresses } from '../hair.ts'
import {
  blur,
  cloud,
  dark,
  glow,
  group,
  line,
  linear,
  many,
  mix,
  oval,
  type Pt,
  points,
  rect,
  ribbon,
  shape,
  sky,
  soft,
  stars,
  vignette,
  W,
} from '../kit.ts'
import { sample, scatter, spark } from '../toon.ts'

const comet: Glow = { from: 300, sun: '#ffe0c8', shade: '#241a5a', lit: 0.8, dim: 0.7 },
  skin = '#f4c8b0',
  red = '#f0344a'

/** At twilight on the rim of a crater a girl with a braided red cord in her hair looks at her open palm: instead of a name somebody has written a confession on it; the pen still falls, and above the round lake a comet breaks in two. */
export default function writtenOnThePalm(): string {
  const tail = (at: string, w: number[], c: string, a: number) =>
    blur(3, shape(ribbon(points(at), w, 24), c, `opacity="${a}"`))
  const heaven =
    sky([0, '#141452'], [0.3, '#3a2a8a'], [0.52, '#a8509a'], [0.66, '#ff9a7a'], [0.74, '#ffd8a0']) +
    stars(4, 190, 300) +
    // The comet: one long tail, then two heads.
    tail('980,-70 760,62 470,112', [170, 84, 6], '#5ab8ff', 0.45) +
    tail('980,-50 760,62 470,112', [84, 40, 8], '#c8f0ff', 0.8) +
    tail('800,44 640,96 470,112', [0, 16, 10], '#ffffff', 0.95) +
    tail('700,84 620,140 552,214', [10, 14, 9], '#ff9ac0', 0.9) +
    many(9, i => {
      const [x, y] = [590 - i * 12, 150 + i * 11 + (i % 3) * 9]
      return line(`M${x + 34} ${y - 24}L${x} ${y}`, '#ffd0e0', 2.4, 'opacity=".7"')
    }) +
    glow(470, 112, 130, '#c8f4ff', 1) +
    spark(470, 112, 34) +
    glow(552, 214, 80, '#ffb0c8', 1) +
    spark(552, 214, 20, '#fff0f4')
  const land =
    cloud(180, 330, 330, '#d8789c', '#7a4090', 5) +
    cloud(800, 346, 330, '#b8609c', '#6a3a8c', 9) +
    shape(
      soft('-20,366! 120,330 260,350 420,338 600,352 760,328 980,360! 980,560! -20,560!'),
      linear(0, 330, 0, 540, [0, '#7a4a9a'], [1, '#2a1c5a']),
    ) +
    // The round lake in the crater mirrors the light; lamps of a small town on its shore.
    oval(470, 420, 300, 46, '#4a2c7a') +
    oval(470, 416, 280, 38, linear(0, 380, 0, 456, [0, '#ffc0a8'], [0.5, '#c86aa8'], [1, '#5a4ab0'])) +
    haze(470, 412, 60, 28, '#ffffff', 0.9) +
    many(8, i =>
      line(`M${250 + i * 54} ${404 + (i % 3) * 12}h${40 + (i % 4) * 14}`, '#fff0e0', 2, 'opacity=".55"'),
    ) +
    scatter(6, 40, r => {
      const a = Math.PI * (1.02 + r() * 0.96),
        [x, y] = [470 + Math.cos(a) * (290 + r() * 30), 418 + Math.sin(a) * (42 + r() * 12)]
      return glow(x, y, 9, '#ffd88a', 0.9) + oval(x, y, 1.5, 1.5, '#fff6d0')
    }) +
    shape(soft('-20,470! 120,452 300,484 480,494 680,482 860,456 980,470! 980,560! -20,560!'), '#241a4a') +
    scatter(9, 90, r => {
      const x = r() * W
      return line(
        `M${x} 540Q${x + 4} 500 ${x + r() * 22 - 6} ${470 + r() * 24}`,
        r() < 0.3 ? '#c8709a' : '#3a2a6a',
        2.6,
      )
    })

  // ---- the hand, its palm towards her and us ----
  const bone = (at: string, w: number[]) => limb(at, w, skin),
    fingers: [string, number[]][] = [
      ['640,250 622,176 612,112', [39, 35, 26]],
      ['678,240 672,150 670,76', [40, 36, 27]],
      ['716,246 722,162 728,92', [39, 35, 26]],
      ['750,266 772,196 788,138', [35, 31, 23]],
    ],
    palm = soft(
      '622,236 680,222 740,232 772,268 768,330 746,396 742,450 760,560! 636,560! 640,450 630,396 606,350 606,280',
    )
  const hand =
    fingers.map(([at, w]) => round(comet, 8, bone(at, w))).join('') +
    round(comet, 16, shape(palm, skin)) +
    emerge([640, 360], [596, 312], round(comet, 10, bone('664,392 596,320 548,262', [66, 46, 29]))) +
    line(
      'M616 286Q660 306 716 272M612 306Q660 340 752 300M640 268Q626 330 664 404',
      mix(skin, '#a83a5a', 0.55),
      3,
      'opacity=".55"',
    ) +
    fingers
      .map(([at]) => {
        const [, b, c] = points(at) as [Pt, Pt, Pt]
        return [0, 0.46]
          .map(t =>
            line(
              `M${b[0] + (c[0] - b[0]) * t - 13} ${b[1] + (c[1] - b[1]) * t}q13 5 26 0`,
              mix(skin, '#a83a5a', 0.5),
              2.2,
              'opacity=".5"',
            ),
          )
          .join('')
      })
      .join('')
  // Three signs in felt pen: "I love you".
  const ink = (d: string, x: number, y: number) =>
    group(`translate(${x} ${y}) rotate(4)`, line(d, '#241a3c', 5.4))
  const words =
    ink('M-20-13Q0-16 21-15M2-26V4Q-4 17-9 6Q-4-6 3 3Q4 18-8 27', 690, 270) +
    ink('M-18-16L17-21M-17-5L19-10M-6-27Q4-4 14 7Q2 0-10 4M-15 12Q-10 25 12 22', 688, 326) +
    ink('M-20-14L2-18M-8-27Q-12 2-21 20M4-5Q12-9 20-6M2 10Q8 20 21 15M22-27l5 8M31-30l5 8', 684, 382)

  // ---- the cord: braided, round the wrist and in her hair ----
  const braid = (at: string, w: number) => {
    const way = sample(points(at), Math.ceil(at.length * 1.3))
    return (
      line(`M${way.map(p => `${p[0].toFixed(1)} ${p[1].toFixed(1)}`).join('L')}`, dark(red, 0.35), w) +
      way
        .slice(1)
        .map((p, i) => {
          const a = (Math.atan2(p[1] - way[i]![1], p[0] - way[i]![0]) * 180) / Math.PI
          return group(
            `translate(${p[0].toFixed(1)} ${p[1].toFixed(1)}) rotate(${(a + (i % 2 ? 38 : -38)).toFixed()})`,
            oval(0, 0, w * 0.62, w * 0.27, i % 2 ? '#ff6a6a' : red),
          )
        })
        .join('')
    )
  }
  const wrist =
    braid('640,470 690,486 752,466', 15) +
    braid('738,474 800,500 830,540 890,520', 10) +
    braid('742,476 776,520 770,556', 10)

  // ---- the girl from behind ----
  const hair = '#2c2038',
    girl =
      round(comet, 15, shape(soft('170,440! 250,410 330,440 420,480 470,560! 10,560! 60,480'), '#f4f2ff')) +
      round(comet, 9, shape(soft('206,350! 296,350! 300,420 330,480! 174,480! 200,420'), skin)) +
      shape(soft('110,462! 180,432 250,452 320,432 392,466! 400,560! 100,560!'), '#3a4a9a') +
      line('M122 480Q250 520 388 484M118 500Q250 540 390 504', '#ffffff', 4) +
      // Cheek and lashes: she has turned her head towards the hand.
      round(
        comet,
        11,
        shape(soft('300,170 350,200 372,250 384,272 374,290 372,320 340,350 290,352 270,280'), skin),
      ) +
      line('M362 248l14-5M364 255l13 1', '#241a3c', 3.4) +
      round(
        { ...comet, shade: '#0c0830' },
        12,
        shape(
          soft(
            '244,96 320,108 366,156 372,214 360,244! 346,226 338,262 330,310 300,356 240,372 180,350 142,300 132,220 160,140',
          ),
          hair,
        ),
      ) +
      tresses(
        hair,
        [
          '300,100 350,130 370,180 356,232',
          '270,98 330,160 344,230 330,310',
          '236,100 256,190 270,290 268,366',
          '200,108 166,190 180,290 216,362',
          '172,130 130,200 138,280 176,346',
        ],
        { count: 40, width: 17, sheen: 0.26, sun: '#ffb0c0', stray: 4 },
      ) +
      // A knot of the cord above the neck, its ends fly in the wind.
      braid('140,246 200,272 270,276 340,252', 16) +
      braid('176,266 120,290 96,350 50,370', 11) +
      braid('178,268 150,330 160,390 128,430', 11) +
      round(
        { ...comet, shade: '#5a0c34' },
        6,
        shape(soft('178,266! 130,226 104,232 112,270 142,280!'), red),
        shape(soft('178,266! 202,216 232,210 236,246 208,276!'), red),
        oval(178, 266, 15, 14, '#ff5a5a'),
      )
  const pen = group(
    'translate(880 262) rotate(38)',
    round(comet, 5, rect(-10, -56, 20, 92, '#241f3c', 'rx="7"')),
    rect(-10, -26, 20, 8, '#fff6ec'),
    shape('M-7 36H7L3 52H-3Z', '#e8e0f0'),
    rect(-3, 50, 6, 8, '#0c0818', 'rx="2"'),
    line('M-4-48V28', '#8a84b8', 3),
  )
  return (
    heaven +
    land +
    glow(690, 300, 260, '#ffd0c0', 0.4) +
    group('translate(1380 0) scale(-1 1)', hand) +
    words +
    wrist +
    line('M850 150Q872 180 880 206M880 130Q900 166 904 196', '#ffffff', 3, 'opacity=".5"') +
    pen +
    girl +
    scatter(3, 26, r => {
      const [x, y] = [r() * W, 120 + r() * 380]
      return glow(x, y, 12, '#ffd0a8', 0.7) + oval(x, y, 1.8, 1.8, '#ffffff')
    }) +
    vignette(0.4, '#0c0834')
  )
}
