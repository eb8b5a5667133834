import { type Lamp, lit } from '../actors.ts'
import {
  birds,
  blur,
  clip,
  cloud,
  curve,
  dark,
  dice,
  glow,
  group,
  light,
  line,
  linear,
  mountain,
  oval,
  type Pt,
  points,
  poly,
  ribbon,
  shape,
  sky,
  soft,
  vignette,
} from '../kit.ts'
import { eye, scatter, spark } from '../toon.ts'

const noon: Lamp = { from: [-0.4, -0.92], rim: '#ffffff', shade: '#2a3f8a', edge: 0.9, depth: 0.5 }

/** High on a glacier a squirrel rams an acorn into the ice; the crack runs down to a mammoth, a sloth and a big cat. */
export default function acornInTheIce(): string {
  const r = dice(5)
  // ---- the crack: a jagged band that widens from the acorn down the wall ----
  const path: Pt[] = [
    [350, 246],
    [388, 284],
    [366, 318],
    [420, 352],
    [412, 392],
    [492, 420],
    [500, 462],
    [590, 486],
    [612, 560],
  ]
  const gap = (k: number) => {
    const side = (s: number) =>
      path.map(([x, y], i): Pt => [x + s * k * (3 + i * 2.6) + (i % 2 ? s * k * 5 : 0), y - s * k * (2 + i)])
    return poly([...side(1), ...side(-1).reverse()])
  }
  const twig = (x: number, y: number, a: number, l: number, w: number): string => {
    const ex = x + Math.cos(a) * l,
      ey = y + Math.sin(a) * l,
      mx = (x + ex) / 2 + (r() - 0.5) * l * 0.3,
      my = (y + ey) / 2 + (r() - 0.5) * l * 0.3
    return (
      shape(
        poly([
          [x - w, y],
          [mx - w * 0.5, my - w * 0.4],
          [ex, ey],
          [mx + w * 0.5, my + w * 0.4],
          [x + w, y],
        ]),
        '#2f7fd0',
      ) + (w > 1.4 ? twig(mx, my, a + (r() < 0.5 ? -0.7 : 0.7), l * 0.55, w * 0.6) : '')
    )
  }
  const wall = soft('-20,214! 120,232 260,238 380,244 470,262! 520,330 560,372! 600,450 640,560! -20,560!')

  const acorn =
    lit(
      noon,
      3,
      shape(
        soft('-38,-18 -36,16 -18,44 0,62! 18,44 36,16 38,-18 0,-30'),
        linear(-38, 0, 38, 0, [0, '#f4b45a'], [0.5, '#c87a34'], [1, '#8a4a2a']),
      ),
      shape(soft('-46,-18 -40,-44 -16,-58 16,-58 40,-44 46,-18 24,-10 -24,-10'), '#8a5a38'),
      shape(soft('-5,-54 -8,-76 2,-80 6,-56'), '#6a4230'),
    ) +
    clip(
      soft('-46,-18 -40,-44 -16,-58 16,-58 40,-44 46,-18 24,-10 -24,-10'),
      line(
        Array.from(
          { length: 9 },
          (_, i) => `M${-60 + i * 14}-64L${-20 + i * 14}-4M${60 - i * 14}-64L${20 - i * 14}-4`,
        ).join(''),
        '#5a3828',
        2.2,
        'opacity=".7"',
      ),
    ) +
    shape(soft('-28,-8 -20,-8 -18,18 -24,22'), '#ffffff', 'opacity=".6"')

  // ---- the squirrel: all eyes and tail, both hands on the acorn's cap ----
  const fur = '#b07a4f'
  const squirrel =
    lit(
      noon,
      2.6,
      shape(
        ribbon(
          points('-46,-22 -100,-26 -128,-80 -104,-136 -62,-140 -60,-112'),
          [18, 44, 56, 52, 36, 8],
          30,
          true,
        ),
        dark(fur, 0.12),
      ),
      shape(ribbon(points('-34,-30 -30,-10 -52,4'), [24, 13, 10], 12, true), dark(fur, 0.2)) +
        shape(soft('-74,8 -50,-4 -38,4 -44,12'), dark(fur, 0.3)),
      shape(soft('-50,-18 -44,-50 -18,-74 6,-72 10,-52 -6,-24 -28,-8'), fur),
      shape(soft('-26,-22 -20,-46 2,-66 8,-54 -6,-26'), '#ecd0a4'),
      shape(soft('-16,-92 -24,-124 -14,-132 -4,-108'), dark(fur, 0.15)) +
        shape(soft('-2,-96 -2,-130 10,-134 12,-104'), fur),
      shape(soft('-26,-76 -22,-100 0,-112 22,-104 50,-88 78,-80 84,-72 70,-64 34,-60 4,-58 -18,-62'), fur),
      shape(soft('10,-66 40,-72 74,-72 66,-64 34,-58 8,-56'), '#ecd0a4'),
      shape(ribbon(points('-6,-62 22,-46 44,-26'), [14, 10, 8], 12, true), fur),
      shape(soft('40,-30 54,-32 58,-22 46,-18'), '#ecd0a4'),
    ) +
    oval(82, -76, 7, 6, '#3a2430') +
    oval(80, -79, 2, 1.6, '#fff') +
    shape('M60-64L66-63L65-46ZM48-62L54-62L53-48Z', '#ffffff') +
    eye(8, -98, 17, 0.7, 0.9, '#2a1a2a', 0.3) +
    eye(36, -94, 14, 0.4, 1, '#2a1a2a', 0.3) +
    line('M-20-78L-30-74M-20-70L-30-64', dark(fur, 0.4), 2)

  // ---- the travellers, small on the snow far below ----
  const coat = '#8a5244'
  const mammoth =
    lit(
      noon,
      1.6,
      [70, 98]
        .map(x =>
          shape(
            ribbon(
              [
                [x, -34],
                [x, 0],
              ],
              [22, 20],
              4,
            ),
            dark(coat, 0.3),
          ),
        )
        .join(''),
      [54, 116]
        .map(x =>
          shape(
            ribbon(
              [
                [x, -34],
                [x, 2],
              ],
              [25, 22],
              4,
            ),
            coat,
          ),
        )
        .join(''),
      shape(
        soft(
          '40,-96 60,-112 84,-108 112,-94 130,-66 130,-34 122,-12! 112,-26 100,-8! 88,-24 76,-8! 64,-24 50,-8! 38,-40',
        ),
        coat,
      ),
      line(
        'M60-40L54-24M80-44L74-26M100-44L96-26M120-44L116-30M74-70L70-56M98-72L94-56',
        dark(coat, 0.35),
        2.4,
      ),
      shape(ribbon(points('28,-80 12,-58 8,-30 -4,-12 -16,-18'), [28, 19, 14, 11, 7], 16, true), coat),
      shape(soft('12,-80 14,-104 30,-122 48,-118 60,-98 58,-66 38,-52 20,-62'), light(coat, 0.08)),
      shape(soft('50,-92 66,-88 66,-62 54,-58'), dark(coat, 0.2)),
      shape(soft('22,-116 26,-134 36,-126 46,-134 52,-114 38,-110'), '#5f3440'),
    ) +
    shape(ribbon(points('30,-62 12,-32 -16,-22 -36,-36 -34,-56'), [10, 9, 7, 5, 1], 20, true), '#fff6d8') +
    oval(28, -84, 2.6, 3, '#2a1a2a') +
    line('M22-91L33-90', dark(coat, 0.5), 2.4)
  const sloth =
    lit(
      noon,
      1.4,
      shape(soft('-12,0! -16,-30 -8,-52 8,-52 16,-30 14,0!'), '#c8b45a'),
      shape(ribbon(points('-8,-44 -26,-34 -32,-50'), [8, 6, 5], 10, true), '#c8b45a') +
        shape(ribbon(points('8,-44 20,-28 16,-12'), [8, 6, 5], 10, true), '#b09c4a'),
      shape(soft('-10,-54 -22,-62 -20,-76 -4,-84 10,-76 12,-58 2,-52'), '#d8c46a'),
    ) +
    eye(-14, -76, 4.4, -0.4, -0.4) +
    eye(0, -78, 4.4, -0.4, -0.4)
  const cat =
    lit(
      noon,
      1.5,
      shape(ribbon(points('92,-40 112,-34 118,-52'), [7, 5, 5]), '#d89a5a'),
      shape(
        soft('14,-46 34,-54 70,-52 96,-48 100,-24 98,0! 84,0! 82,-20 52,-20 46,0! 32,0! 30,-24 16,-32'),
        '#d89a5a',
      ),
      shape(soft('-8,-50 0,-68 4,-76 12,-70 24,-72 30,-50 20,-36 0,-36'), '#e4aa68'),
      shape(soft('-12,-50 4,-54 8,-40 -8,-38'), '#fff0d0'),
    ) +
    shape('M-9-40L-4-40L-6-18ZM1-39L6-39L3-19Z', '#fff') +
    oval(4, -58, 2, 2.6, '#2a1a2a')

  return (
    sky([0, '#2f8fe0'], [0.4, '#8fd4f4'], [0.62, '#e4f8fc']) +
    glow(700, 60, 380, '#fffde0', 1) +
    oval(700, 60, 30, 30, '#ffffff') +
    cloud(520, 150, 250, '#ffffff', '#b8dcf4', 4, 0.85) +
    cloud(880, 200, 260, '#ffffff', '#b8dcf4', 6, 0.85) +
    [
      [700, 360, 170, 360],
      [900, 370, 210, 380],
      [560, 370, 130, 300],
    ]
      .map(([x, y, h, w], i) => mountain(x!, y!, h!, w!, '#ffffff', '#8fb8e8', i + 4, -1))
      .join('') +
    birds(5, 760, 150, 120, 5, '#4a7ab8') +
    shape(
      soft('440,360! 600,346 800,356 980,340! 980,560! 440,560!'),
      linear(0, 340, 0, 540, [0, '#ffffff'], [0.5, '#d4ecfc'], [1, '#7fb4ec']),
    ) +
    shape(soft('600,470! 700,440 820,452 980,430! 980,470! 820,480 700,476'), '#a4d0f4', 'opacity=".6"') +
    [
      [840, 432, 78],
      [694, 446, 22],
      [836, 496, 62],
    ]
      .map(([x, y, w]) => oval(x! + 14, y!, w!, w! * 0.1, '#3f6ab8', 'opacity=".4"'))
      .join('') +
    group('translate(766 430) scale(1.12)', mammoth) +
    group('translate(700 446) scale(1.05)', sloth) +
    group('translate(786 496) scale(1.05)', cat) +
    // The glacier's wall with layers of blue ice.
    shape(
      wall,
      linear(0, 220, 0, 540, [0, '#e8fbff'], [0.18, '#a4e4fa'], [0.55, '#4fb0ec'], [1, '#1f5cb8']),
    ) +
    clip(
      wall,
      shape(
        'M470 262L520 330L560 372L600 450L640 560H540L500 440L450 350Z',
        linear(450, 0, 640, 0, [0, '#1f6ac8', 0.1], [1, '#123f98', 0.7]),
      ),
      ...Array.from({ length: 13 }, (_, i) => {
        const x = -40 + i * 48 + r() * 20,
          y = 270 + r() * 130
        return shape(
          poly([
            [x, y],
            [x + 34 + r() * 40, y - 30],
            [x + 60 + r() * 30, y + 70 + r() * 60],
            [x + 10, y + 110 + r() * 60],
          ]),
          i % 2 ? '#ffffff' : '#1f6ac8',
          `opacity="${i % 2 ? 0.2 : 0.14}"`,
        )
      }),
      line(
        curve([
          [-20, 330],
          [140, 352],
          [320, 340],
          [520, 372],
          [640, 360],
        ]),
        '#ffffff',
        3,
        'opacity=".35"',
      ),
      line(
        curve([
          [-20, 430],
          [160, 446],
          [340, 436],
          [620, 470],
        ]),
        '#ffffff',
        3,
        'opacity=".25"',
      ),
    ) +
    shape(
      soft(
        '-20,196! 100,206 250,216 400,224 490,262! 440,262 400,276 360,258 300,270 240,256 170,272 100,254 40,266 -20,250!',
      ),
      linear(0, 196, 0, 270, [0, '#ffffff'], [1, '#d0ecfc']),
    ) +
    blur(8, shape(gap(1.9), '#eaffff', 'opacity=".8"')) +
    [
      [366, 284, 0.1],
      [352, 318, 2.6],
      [420, 352, -0.2],
      [412, 392, 2.8],
      [492, 420, 0.1],
      [500, 462, 2.7],
      [350, 250, 2.4],
      [340, 250, 3.5],
      [356, 250, 0.1],
    ]
      .map(([x, y, a]) => twig(x!, y!, a!, 64 + r() * 60, 3.6))
      .join('') +
    shape(gap(1.25), '#f4ffff') +
    shape(gap(0.95), linear(0, 240, 0, 540, [0, '#1f5cb8'], [1, '#0f2a78'])) +
    // Splinters fly where the acorn went in.
    scatter(8, 24, q => {
      const a = -Math.PI * q(),
        d = 60 + q() * 80,
        x = 352 + Math.cos(a) * d,
        y = 244 + Math.sin(a) * d * 0.6,
        s = 4 + q() * 9
      return shape(
        poly([
          [x, y - s],
          [x + s * 0.7, y],
          [x, y + s * 0.8],
          [x - s * 0.5, y],
        ]),
        q() < 0.5 ? '#ffffff' : '#8fdcff',
      )
    }) +
    oval(352, 247, 50, 10, '#2f7fd0', 'opacity=".55"') +
    clip('M0 0H960V248H0Z', group('translate(352 196) rotate(10) scale(1.12)', acorn)) +
    group('translate(246 232) scale(1.3)', squirrel) +
    spark(388, 158, 18) +
    vignette(0.35, '#123f98')
  )
}
