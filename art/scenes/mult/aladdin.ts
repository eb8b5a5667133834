import { type Lamp, lit } from '../actors.ts'
import {
  clip,
  dark,
  dice,
  glow,
  group,
  H,
  light,
  line,
  linear,
  oval,
  points,
  poly,
  rect,
  ribbon,
  shape,
  soft,
  vignette,
  W,
} from '../kit.ts'
import { eye, scatter, spark } from '../toon.ts'

const magic: Lamp = { from: [-0.2, -0.98], rim: '#bff4ff', shade: '#2a145a', edge: 0.9, depth: 0.5 }
const fire: Lamp = { from: [-0.5, -0.86], rim: '#fff6b8', shade: '#6a1f3a', edge: 0.95, depth: 0.5 }

/** In a cave full of gold a blue giant swells out of a little brass lamp; a boy and his monkey gape from a flying carpet. */
export default function lampGiant(): string {
  const blue = '#3aa0f0'
  // ---- the giant: smoke below the belt, laughing above it ----
  const smoke = ribbon(
    points('250,452 304,430 326,386 322,350 380,334 430,300 430,270'),
    [8, 34, 60, 76, 96, 124, 140],
    44,
  )
  const arm = (d: string, w: number[]) => shape(ribbon(points(d), w, 18, true), blue)
  const giant =
    glow(430, 190, 330, '#5fd0ff', 0.8) +
    lit(magic, 4, shape(smoke, linear(250, 450, 420, 250, [0, '#e8ffff'], [0.3, '#7ae0ff'], [1, blue]))) +
    line('M268 442Q316 424 312 384T352 338M284 446Q346 416 340 378T400 340', '#d8fbff', 3, 'opacity=".6"') +
    lit(
      magic,
      4,
      arm('336,168 252,146 236,70', [64, 50, 34]),
      arm('524,168 606,150 624,74', [64, 50, 34]),
      shape(
        soft('346,290! 330,210 312,160 350,124 430,112 510,124 548,160 530,210 508,290! 430,310'),
        linear(0, 112, 0, 310, [0, '#7ad0ff'], [0.5, blue], [1, '#2a70d8']),
      ),
      shape(soft('380,116! 346,120 318,150 332,230 346,286! 392,292! 384,200'), '#7a3fc8') +
        shape(soft('480,116! 514,120 542,150 528,230 514,286! 468,292! 476,200'), '#7a3fc8'),
      line('M384 118Q378 210 392 290M476 118Q482 210 468 290', '#ffc83a', 6),
      shape(soft('342,272! 430,292 514,272! 516,302 430,322 340,302'), '#ffb52a'),
      rect(212, 78, 46, 20, '#ffc83a', 'rx="8" transform="rotate(-10 235 88)"'),
      rect(602, 82, 46, 20, '#ffc83a', 'rx="8" transform="rotate(10 625 92)"'),
      // Open hands.
      shape(
        soft(
          '214,66 204,40 190,24 200,18 214,32 212,6 224,4 230,30 238,6 248,10 246,34 260,24 266,34 254,56 250,72',
        ),
        blue,
      ),
      shape(
        soft(
          '646,70 656,44 670,28 660,22 646,36 648,10 636,8 630,34 622,10 612,14 614,38 600,28 594,38 606,60 610,76',
        ),
        blue,
      ),
    ) +
    line('M394 190Q414 202 430 190Q446 202 466 190M430 200V250', '#1f5cc0', 4, 'opacity=".6"') +
    lit(
      magic,
      3.4,

      shape(soft('370,96 358,80 364,66 378,70'), blue) + shape(soft('490,96 502,80 496,66 482,70'), blue),
      shape(
        soft('374,74 384,50 430,40 476,50 486,74 482,116 464,144 430,156 396,144 378,116'),
        linear(0, 40, 0, 156, [0, '#8fdcff'], [0.6, blue], [1, '#2f80e0']),
      ),
    ) +
    oval(362, 96, 5, 7, 'none', 'stroke="#ffc83a" stroke-width="4"') +
    oval(498, 96, 5, 7, 'none', 'stroke="#ffc83a" stroke-width="4"') +
    lit(
      magic,
      3,
      shape(soft('372,62 376,28 404,8 430,2 456,8 484,28 488,62 430,46'), '#ff8a3a'),
      line('M380 50Q420 10 470 14M392 52Q440 20 482 34', '#c8502f', 4),
      shape(soft('430,30 421,10 430,-4 439,10'), '#ff5a8a'),
      oval(430, 34, 11, 12, '#7affd0'),
    ) +
    line('M390 74Q404 62 418 72M442 72Q456 62 470 74', '#f4fbff', 7) +
    eye(405, 84, 11, 0.8, 0.6) +
    eye(455, 84, 11, 0.8, 0.6) +
    shape(soft('422,88 430,80 438,88 446,102 430,110 414,102'), '#2f80e0') +
    shape(soft('394,114! 430,122 466,114! 458,136 430,144 402,136'), '#5a1f4a') +
    shape(soft('398,115! 430,123 462,115! 456,124 430,130 404,124'), '#ffffff') +
    lit(
      magic,
      2.4,
      shape(
        soft(
          '430,108 404,104 380,114 362,100 372,124 402,124 430,114 458,124 488,124 498,100 480,114 456,104',
        ),
        '#f4fbff',
      ),
    )

  // ---- gold, gold, gold ----
  const coins = (seed: number, outline: string, top: number, count: number) =>
    shape(soft(outline), linear(0, top, 0, 540, [0, '#ffe27a'], [0.5, '#e89a2f'], [1, '#7a3040'])) +
    clip(
      soft(outline),
      scatter(seed, count, r => {
        const x = r() * W,
          y = top + r() * (560 - top),
          s = 5 + (y - top) * 0.035,
          t = r()
        return (
          oval(
            x,
            y,
            s,
            s * 0.45,
            t < 0.35 ? '#fff0a0' : t < 0.75 ? '#ffc83a' : '#c8702a',
            `transform="rotate(${(r() * 50 - 25).toFixed()} ${x.toFixed()} ${y.toFixed()})"`,
          ) + (t < 0.04 ? spark(x, y - 4, 13) : '')
        )
      }),
    )
  const gem = (x: number, y: number, s: number, c: string) =>
    shape(
      poly([
        [x - s, y - s * 0.4],
        [x - s * 0.5, y - s],
        [x + s * 0.5, y - s],
        [x + s, y - s * 0.4],
        [x, y + s * 0.8],
      ]),
      c,
    ) +
    shape(
      poly([
        [x - s, y - s * 0.4],
        [x - s * 0.5, y - s],
        [x, y - s * 0.4],
      ]),
      light(c, 0.6),
    ) +
    shape(
      poly([
        [x, y - s * 0.4],
        [x + s, y - s * 0.4],
        [x, y + s * 0.8],
      ]),
      dark(c, 0.25),
    )
  const vase = (x: number, y: number, k: number) =>
    group(
      `translate(${x} ${y}) scale(${k})`,
      lit(
        fire,
        3,
        line('M-24-92Q-54-86-34-54M24-92Q54-86 34-54', '#e8a03a', 7),
        shape(
          soft('-20,0! -44,-40 -36,-72 -14,-88 -20,-112! 20,-112! 14,-88 36,-72 44,-40 20,0!'),
          linear(-44, 0, 44, 0, [0, '#c86a2a'], [0.35, '#ffe89a'], [0.6, '#f0a83a'], [1, '#8a3f34']),
        ),
        line('M-42-44H42M-36-66H36', '#c83a4a', 6),
      ),
    )

  const lamp =
    glow(250, 452, 80, '#d8fbff', 0.9) +
    lit(
      fire,
      3,
      line('M112 462Q60 440 84 484Q98 506 124 492', '#e8a03a', 9),
      shape(
        soft('104,474 128,456 180,450 214,462 242,452 262,444 258,458 236,474 208,496 170,504 128,498'),
        linear(0, 444, 0, 504, [0, '#fff0a0'], [0.4, '#f4b03a'], [1, '#a8502f']),
      ),
      shape(soft('138,456! 160,434 186,452!'), '#ffd45a'),
      oval(160, 432, 6, 7, '#ffd45a'),
      shape(soft('140,500! 200,500! 214,518! 126,518!'), '#d8882f'),
    ) +
    line('M124 478Q168 466 214 476', '#b5602a', 3) +
    spark(142, 468, 15)

  // ---- the carpet with its passengers, seen from behind ----
  const rug = soft('-130,-8! -60,10 20,-10 90,6 138,-18! 150,14! 90,40 10,26 -66,46 -124,28!')
  const skin = '#c8804f'
  const carpet =
    lit(magic, 3, shape(rug, '#8a2f8a')) +
    clip(
      rug,
      line('M-130 2Q-60 24 20 2T142-6M-126 20Q-64 38 12 18T146 4', '#ffc83a', 5),
      scatter(3, 9, (_, i) => shape(`M${-104 + i * 28} ${10 + (i % 2) * 6}l8-7l8 7l-8 7Z`, '#5fe0e0')),
    ) +
    [
      [-130, -8],
      [-124, 28],
      [138, -18],
      [150, 14],
    ]
      .map(([x, y]) =>
        line(`M${x} ${y}l${x! > 0 ? 9 : -9} 14m${x! > 0 ? -4 : 4}-2l${x! > 0 ? 2 : -2} 14`, '#ffc83a', 5),
      )
      .join('') +
    lit(
      magic,
      2.6,
      shape(soft('-44,8! -50,-10 -20,-22 10,-24 40,-12 40,8! -2,16'), '#fff3dc'),
      shape(ribbon(points('-24,-78 -50,-56 -58,-24'), [17, 14, 10], 12, true), skin) +
        shape(ribbon(points('20,-80 50,-84 70,-106'), [17, 14, 10], 12, true), skin) +
        oval(72, -112, 7, 9, skin),
      shape(soft('-28,-18! -30,-60 -26,-86 -2,-92 22,-86 28,-60 26,-18!'), skin),
      shape(soft('-30,-22! -30,-60 -28,-88 0,-94 26,-88 28,-60 28,-22!'), '#2aa89a'),
      shape(soft('-28,-26! 0,-20 28,-26! 28,-12 0,-6 -28,-12'), '#e8483f'),
      shape(soft('-9,-88 -8,-104 8,-104 8,-88'), skin),
      shape(soft('-22,-104 -26,-128 -10,-146 10,-146 25,-128 20,-104 0,-98'), '#2a1a30'),
      shape(soft('-27,-122 -24,-144 0,-156 24,-144 27,-122 0,-130'), '#fff3dc') +
        line('M-24-130Q0-146 22-142', '#d8b89a', 2.4),
    ) +
    // The monkey hides behind him.
    lit(
      magic,
      2.2,
      line('M-72 6Q-108 0-100-34', '#7a4a30', 5),
      shape(soft('-84,10! -88,-16 -76,-30 -62,-28 -54,-10 -58,10!'), '#7a4a30'),
      oval(-72, -42, 17, 15, '#7a4a30'),
      oval(-90, -44, 7, 8, '#d89a6a'),
      oval(-56, -44, 7, 8, '#d89a6a'),
      shape(soft('-86,-30 -72,-26 -58,-30 -58,-22 -72,-18 -86,-22'), '#ffc83a'),
    )

  const r = dice(6)
  return (
    rect(0, 0, W, H, linear(0, 0, 0, H, [0, '#2a1458'], [0.5, '#6a2f7a'], [1, '#c8643a'])) +
    glow(480, 420, 560, '#ffa83a', 0.75) +
    // Pillars of rock and a way out far above.
    [
      [120, 70, '#5a2a70'],
      [250, 44, '#6a3478'],
      [700, 56, '#6a3478'],
      [850, 90, '#4f246a'],
    ]
      .map(([x, w, c]) => {
        const X = x as number,
          w0 = w as number
        return lit(
          { ...fire, edge: 0.25 },
          4,
          shape(
            soft(
              `${X - w0 * 1.1},520! ${X - w0 * 0.5},360 ${X - w0 * 0.36},200 ${X - w0},-20! ${X + w0},-20! ${X + w0 * 0.4},200 ${X + w0 * 0.5},360 ${X + w0 * 1.2},520!`,
            ),
            c as string,
          ),
        )
      })
      .join('') +
    shape(
      Array.from(
        { length: 17 },
        (_, i) => `M${i * 60 - 10}-5L${i * 60 + 18} ${30 + r() * 80}L${i * 60 + 48}-5Z`,
      ).join(''),
      '#2a1250',
    ) +
    coins(4, '-20,360! 120,330 300,380 520,352 700,384 860,320 980,340! 980,560! -20,560!', 320, 420) +
    vase(846, 366, 0.95) +
    vase(70, 380, 0.84) +
    group('translate(24 18) scale(.93)', giant) +
    coins(9, '-20,470! 120,452 320,500 520,470 760,492 900,440 980,450! 980,560! -20,560!', 440, 420) +
    gem(430, 500, 17, '#e8305a') +
    gem(560, 508, 14, '#3fd08a') +
    gem(330, 512, 13, '#4a8af0') +
    gem(880, 478, 17, '#b04ae8') +
    gem(60, 500, 15, '#e8305a') +
    lit(fire, 3, shape(soft('56,512! 100,500 240,500 292,514! 320,560! 30,560!'), '#5a2f7a')) +
    group('translate(8 -14)', lamp) +
    oval(744, 462, 130, 14, '#5a1f4a', 'opacity=".5"') +
    group('translate(748 372) rotate(-5) scale(1.14)', carpet) +
    vignette(0.5, '#1a0838')
  )
}
