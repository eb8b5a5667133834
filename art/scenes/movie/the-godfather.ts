import type { Lamp } from '../actors.ts'
import { hand } from '../bodies.ts'
import { haze, round } from '../form.ts'
import {
  blur,
  clip,
  glow,
  group,
  line,
  linear,
  many,
  oval,
  radial,
  rect,
  shape,
  soft,
  vignette,
} from '../kit.ts'
import { furry, rough } from '../surface.ts'

/** In a brown study with closed blinds: a heavy man in evening dress, a red rose in his buttonhole, his face above the edge of the light; one hand strokes a cat, the other is kissed by a visitor. */
export default function favour(): string {
  const lampLight = { from: 215, sun: '#ffcf8c', shade: '#0c0408', lit: 0.8, dim: 1 },
    soft1 = { from: 215, sun: '#ffd8a0', shade: '#1c0810', lit: 0.85, dim: 0.9 },
    lamp: Lamp = { from: [-0.6, -0.8], rim: '#ffd8a0', shade: '#2c0c14', depth: 0.75, edge: 0.7 },
    black = '#2c2028'
  // ---- the room: wood, slats of evening light, a desk lamp ----
  const room =
    rough(
      { grain: [14, 300], height: 0.25, seed: 4, fine: 2 },
      rect(0, 0, 960, 540, linear(0, 0, 960, 0, [0, '#6a3420'], [0.6, '#3c1a18'], [1, '#1c0c12'])),
    ) +
    rect(620, -10, 250, 250, '#1c0c10') +
    many(
      15,
      i =>
        shape(
          `M628 ${-4 + i * 16}H862V${5 + i * 16}H628Z`,
          linear(0, i * 16 - 4, 0, i * 16 + 5, [0, '#a8642c'], [1, '#4a2418']),
        ) + line(`M628 ${7 + i * 16}H862`, '#ffc870', 2, 'opacity=".9"'),
    ) +
    line('M676-10V240M814-10V240', '#1c0c10', 3) +
    glow(745, 110, 190, '#ffb050', 0.35) +
    // The lamp at the left edge.
    line('M92 330V150', '#c89040', 7) +
    round(
      { ...soft1, sun: '#d8ffd0' },
      10,
      shape(soft('10,150! 18,96 60,74 124,74 166,96 174,150!'), '#1f6a48'),
    ) +
    rect(12, 148, 160, 6, '#fff0b0') +
    glow(92, 190, 330, '#ffb85c', 0.85)
  // ---- the armchair and the man in it ----
  const chair =
    round(
      lampLight,
      26,
      rough(
        { grain: 40, height: 0.25, seed: 7 },
        shape(
          soft('180,560! 196,300 212,110 270,30 400,-10 560,-10 680,36 726,130 736,330 752,560!'),
          '#7a3824',
        ),
      ),
    ) +
    many(10, i =>
      round(lampLight, 3, oval(262 + (i % 5) * 100, 60 + Math.floor(i / 5) * 90, 7, 7, '#c8783c')),
    )
  const suit =
    round(
      lampLight,
      30,
      shape(
        soft('450,128 556,146 650,196 700,290 720,420 730,580! 190,580! 204,420 226,290 270,196 350,146'),
        black,
      ),
    ) +
    // Shirt front, waistcoat, bow tie, lapels of silk.
    round(soft1, 12, shape(soft('400,130! 500,130! 494,250 452,400! 408,250'), '#f4e8dc')) +
    [210, 262, 314].map(y => oval(451, y, 5, 5, '#1c1018')).join('') +
    round(lampLight, 9, shape(soft('398,130! 372,166 356,230 400,330 452,420! 430,320 402,220'), '#4a3440')) +
    round(lampLight, 9, shape(soft('502,130! 528,166 544,230 504,330 452,420! 470,320 498,220'), '#4a3440')) +
    round(
      soft1,
      6,
      shape(soft('450,148! 410,128 398,146 404,172 450,158! 496,172 502,146 490,128'), '#1c1018'),
    ) +
    oval(450, 153, 9, 11, '#2c1c24') +
    // The rose.
    line('M356 254L350 292', '#3c7a3c', 5) +
    round(soft1, 6, shape(soft('350,214 378,220 388,244 374,264 346,266 328,248 332,224'), '#c81c30')) +
    line('M358 226Q376 236 362 250Q344 252 346 238Q352 228 362 238M334 240Q340 262 364 262', '#6a0818', 3)
  // Neck and chin; above them the light ends.
  const chin =
    round(
      soft1,
      17,
      shape(soft('382,40 450,20 518,40 532,90 516,126 486,146 450,152 414,146 384,126 368,90'), '#c8865c'),
    ) +
    line('M418 76Q450 66 482 78', '#5a2420', 6) +
    line(
      'M430 98Q450 104 472 97M376 74Q372 106 392 126M524 74Q528 106 508 126',
      '#7a3c2c',
      4,
      'opacity=".7"',
    ) +
    shape(soft('400,56! 430,46 450,54 470,46 500,56! 482,64 450,62 418,64'), '#3c2420') +
    clip(
      soft('382,40 450,20 518,40 532,90 516,126 486,146 450,152 414,146 384,126 368,90'),
      rect(
        320,
        -10,
        260,
        100,
        linear(0, 20, 0, 88, [0, '#14060a'], [0.4, '#14060a', 0.9], [1, '#14060a', 0]),
      ),
    ) +
    haze(450, -6, 230, 74, '#14060a')
  // ---- the cat on his lap ----
  const catFur = '#8c8078',
    cat =
      furry(
        { length: 11, seed: 5, height: 0.5 },
        round(
          soft1,
          22,
          shape(
            soft('230,470 260,424 330,400 420,396 490,414 530,456 536,510 490,548 340,552 240,536 214,506'),
            catFur,
          ),
        ),
      ) +
      clip(
        soft('230,470 260,424 330,400 420,396 490,414 530,456 536,510 490,548 340,552 240,536 214,506'),
        blur(
          2,
          many(6, i =>
            line(
              `M${318 + i * 36} 392Q${336 + i * 36} 440 ${316 + i * 38} 500`,
              '#3c3034',
              11,
              'opacity=".6"',
            ),
          ),
        ),
      ) +
      furry({ length: 10, seed: 8, height: 0.5 }, round(soft1, 9, shape(ribbonTail, catFur))) +
      furry(
        { length: 7, seed: 3, height: 0.5 },
        round(soft1, 6, shape('M206 432L196 378L238 404ZM268 402L304 372L300 428Z', catFur)),
        round(
          soft1,
          15,
          shape(soft('250,392 292,404 308,438 298,474 264,494 228,488 198,466 194,430 214,402'), catFur),
        ),
      ) +
      shape('M212 420L205 392L228 407ZM278 406L297 386L295 416Z', '#d8988c') +
      line('M234 398L238 418M250 396V418M266 398L262 418', '#3c3034', 5, 'opacity=".7"') +
      line('M216 442Q226 452 238 444M262 443Q274 451 286 441', '#241418', 4) +
      shape(soft('244,456! 250,453 257,456! 251,463'), '#d87c7c') +
      line(
        'M251 463V469Q244 477 236 471M251 469Q258 477 266 471M226 462L186 456M226 468L188 474M276 462L318 452M276 468L316 472',
        '#3c2a2c',
        2,
      )
  // ---- his hands ----
  const sleeveLeft =
      round(
        lampLight,
        20,
        shape(soft('230,260 262,330 300,380 366,404 400,430 372,462 300,452 236,420 196,360 196,290'), black),
      ) + round(soft1, 7, shape(soft('366,400! 404,420 392,462 352,458!'), '#f4e8dc')),
    strokes = group(
      'translate(392 438) rotate(16) scale(1.24)',
      hand(lamp, '#d09468', {
        fingers: [
          [-10, 9],
          [-3, 10],
          [5, 10],
          [14, 10],
        ],
        thumb: [-34, 10],
      }),
    ),
    // The other rests on the arm of the chair; a man bends over it.
    sleeveRight =
      round(
        lampLight,
        22,
        shape(soft('640,250 700,320 720,390 712,430 660,440 616,420 600,350 606,280'), black),
      ) + round(soft1, 7, shape(soft('652,418! 722,414 726,446 664,454!'), '#f4e8dc'))
  const offered = group(
      'translate(694 436) rotate(22) scale(1.2)',
      hand(lamp, '#d09468', {
        fingers: [
          [2, 15],
          [6, 15],
          [10, 15],
          [15, 15],
        ],
        thumb: [-22, 18],
      }),
    ),
    ring = round(soft1, 3, oval(771, 478, 11, 9, '#ffc84a')) + oval(773, 474, 5.4, 5, '#c81c30')
  const visitor =
    round(
      lampLight,
      26,
      shape(soft('1000,210 930,226 880,268 850,330 850,420 880,500 900,580! 1000,580!'), '#4a3a44'),
    ) +
    round(soft1, 6, shape(soft('878,290! 856,330 852,380 872,410! 890,350'), '#f4e8dc')) +
    round(
      soft1,
      18,
      shape(
        soft(
          '900,282 922,330 914,390 880,430 842,452 818,460! 806,446 790,442 788,430 796,422 780,406 792,384 806,340 838,300 870,280',
        ),
        '#c88c64',
      ),
    ) +
    round(
      lampLight,
      14,
      shape(
        soft(
          '936,300 922,352 900,384 880,380 878,350 858,338 838,344 812,352 806,336 828,296 872,270 916,272',
        ),
        '#2c1a1c',
      ),
    ) +
    oval(886, 388, 9, 14, '#b87854') +
    line('M800 396Q810 404 820 396M798 384Q810 378 822 386', '#3c1c1c', 4)
  return (
    room +
    chair +
    suit +
    chin +
    group('translate(822 6) scale(-1 1)', cat) +
    sleeveLeft +
    strokes +
    sleeveRight +
    offered +
    ring +
    visitor +
    rect(
      0,
      0,
      960,
      540,
      radial(330, 330, 640, [0, '#ffb050', 0.14], [0.6, '#1c060c', 0.1], [1, '#0c0206', 0.6]),
    ) +
    vignette(0.65, '#0a0206')
  )
}
const ribbonTail = soft('500,470 560,480 590,520 570,548 540,540 552,520 530,504 498,510')
