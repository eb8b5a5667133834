import { grip } from '../bodies.ts'
import { emerge, type Glow, round } from '../form.ts'
import {
  clip,
  dark,
  frond,
  glow,
  group,
  light,
  line,
  linear,
  many,
  mix,
  oval,
  points,
  rect,
  ribbon,
  sea,
  shape,
  sky,
  skyline,
  soft,
  vignette,
} from '../kit.ts'
import { both } from '../props.ts'
import { splash } from '../toon.ts'

const sun: Glow = { from: 300, sun: '#fff0d8', shade: '#5a2a8a', lit: 0.65, dim: 0.6 }

/** Two undercover men from chin to belt: one in a white jacket with pushed-up sleeves over a turquoise T-shirt, sunglasses on his chest and a holster under his arm, the other in lilac with a brick of a telephone; between them a flamingo and a speedboat in the pink bay. */
export default function pastelAndShoulderHolster(): string {
  const fair = '#e8b08a',
    brown = '#8a5640',
    white = '#fbf4f4',
    lilac = '#c89ae8',
    aqua = '#2fc8c4'

  // ---- the bay ----
  const palm = (x: number, y: number, h: number, lean: number) =>
    shape(
      ribbon(
        points(`${x},${y} ${x + lean * 0.3},${y - h * 0.5} ${x + lean},${y - h}`),
        [h * 0.05, h * 0.04, h * 0.03],
        12,
      ),
      '#5a2a6a',
    ) + many(11, i => frond(x + lean, y - h, h * 0.36, -205 + i * 23, i % 2 ? '#4a2468' : '#6a3480'))
  const boat = group(
    'translate(478 282) scale(.74)',
    splash(4, -44, 16, 110, 40, '#ffffff', '#ffc8e0') + splash(9, 46, 16, 110, 40, '#ffffff', '#ffc8e0'),
    round(sun, 4, shape(both('0,-34 14,-28 38,-10 46,4! 26,20 0,30'), '#ffffff')),
    shape(both('0,-34 5,-20 6,12 0,30'), aqua),
    shape(both('0,-40 22,-36 28,-22! 0,-28'), '#4a3a78'),
    oval(0, -44, 6, 7, '#5a2a5a'),
  )

  // ---- a flamingo that has walked in between ----
  const pink = '#ff6a9a',
    flamingo = group(
      'translate(478 478) scale(.98)',
      round(sun, 8, shape(soft('-44,20 -20,-8 24,-10 62,10 96,44! 60,60 10,78 -34,60'), pink)),
      round(sun, 6, shape(soft('-10,14 30,4 70,26 100,56! 60,58 16,50'), light(pink, 0.2))),
      many(4, i =>
        line(
          `M${4 + i * 18} ${26 + i * 3}Q${30 + i * 17} 44 ${56 + i * 12} 56`,
          '#c83a78',
          2.4,
          'opacity=".6"',
        ),
      ),
      round(
        sun,
        6,
        shape(
          ribbon(points('-26,36 -52,-10 -30,-52 4,-88 -4,-134 -34,-146'), [40, 26, 20, 17, 17, 18], 40, true),
          pink,
        ),
        oval(-36, -142, 17, 14, pink),
      ),
      round(
        sun,
        3,
        shape(soft('-48,-150! -66,-146 -76,-128 -70,-108! -60,-122 -46,-130!'), '#ffe8dc'),
        shape(soft('-75,-126! -74,-108 -66,-98! -62,-112 -62,-122!'), '#2a1a34'),
      ),
      oval(-38, -145, 4, 4, '#ffe86a') + oval(-38.6, -145, 2, 2, '#2a1a34'),
    )

  // ---- the two, each drawn around the middle of his collar ----
  const jaw = (skin: string, stubble: string) =>
    round(sun, 9, shape(both('0,-20 46,-20 48,60 60,104! 0,116!'), mix(skin, '#7a3a5a', 0.25))) +
    round(sun, 10, shape(both('0,-80 72,-80 69,-6 50,30 24,46 0,48'), skin)) +
    shape(both('0,-14 34,-10 70,-40! 69,-6 50,30 24,46 0,48'), stubble, 'opacity=".3"') +
    line('M-24 6Q0 12 26 3', mix(skin, '#8a2a3c', 0.7), 5.4) +
    line('M-9 24Q0 28 9 24', mix(skin, '#5a2a3c', 0.5), 2.4, 'opacity=".6"')
  const pair = (draw: (s: number) => string) => draw(-1) + draw(1)
  const upper = (s: number, cloth: string) =>
    shape(
      ribbon(
        points(`${s * 84},132 ${s * 136},184 ${s * 164},256 ${s * 162},296`),
        [80, 84, 76, 70],
        30,
        true,
      ),
      cloth,
    )
  /** A hand in the pocket; the sleeve is pushed up to the elbow in thick folds. */
  const pocketed = (s: number, cloth: string, skin: string, trousers: string) =>
    round(
      sun,
      8,
      shape(
        ribbon(
          points(`${s * 160},290 ${s * 146},360 ${s * 106},424 ${s * 84},462`),
          [56, 50, 40, 44],
          24,
          true,
        ),
        skin,
      ),
    ) +
    emerge([s * 108, 150], [s * 146, 216], round(sun, 11, upper(s, cloth))) +
    many(3, i =>
      round(
        sun,
        4,
        shape(
          ribbon(
            points(
              `${s * (122 - i * 3)},${292 + i * 14} ${s * 160},${306 + i * 14} ${s * (202 - i * 5)},${286 + i * 15}`,
            ),
            [15, 19, 15],
            14,
            true,
          ),
          i % 2 ? dark(cloth, 0.06) : cloth,
        ),
      ),
    ) +
    round(
      sun,
      6,
      shape(soft(`${s * 46},456! ${s * 118},424! ${s * 128},480 ${s * 118},560! ${s * 40},560!`), trousers),
    ) +
    line(`M${s * 48} 456L${s * 118} 425`, dark(trousers, 0.35), 3)
  const shades = group(
    'translate(0 150) rotate(-5) scale(.92)',
    many(2, i => {
      const lens = soft(
        i ? '6,-20! 66,-22! 64,14 44,32 20,28 8,10' : '-6,-20! -66,-22! -64,14 -44,32 -20,28 -8,10',
      )
      return (
        round(sun, 3, shape(lens, '#1c1430', 'stroke="#1c1430" stroke-width="9" stroke-linejoin="round"')) +
        clip(
          lens,
          rect(
            -70,
            -26,
            140,
            64,
            linear(
              0,
              -24,
              0,
              34,
              [0, '#7a3ad0'],
              [0.5, '#ff7ab0'],
              [0.56, '#ffd89a'],
              [0.6, '#2a9ab8'],
              [1, '#143c6a'],
            ),
          ),
          oval(i ? 34 : -34, 8, 9, 9, '#fff6c8'),
          shape(`M${i ? 12 : -60}-24h16l-20 60h-16Z`, '#ffffff', 'opacity=".35"'),
        )
      )
    }),
    line('M-7-14Q0-20 7-14', '#1c1430', 7),
  )
  const inWhite = group(
    'translate(232 0)',
    // The jacket swept back behind his arms.
    round(
      sun,
      14,
      shape(both('0,80 60,74 112,96 146,150 156,300 176,470 170,560! 0,560!'), dark(white, 0.06)),
      upper(-1, white),
      upper(1, white),
    ),
    jaw(fair, '#8a5a3c'),
    round(sun, 12, shape(both('0,96 34,90 50,78! 92,120 94,300 100,430! 0,430!'), aqua)),
    line('M-50 80Q0 132 50 80', dark(aqua, 0.25), 7),
    line(
      'M-60 250Q-20 274 12 250M64 300Q30 332-24 326M-70 380Q0 400 50 378',
      dark(aqua, 0.3),
      3,
      'opacity=".6"',
    ),
    // Under his arm: straps, leather, the butt of a pistol.
    line('M-76 112Q-92 200-84 300M76 112Q92 200 84 320', '#7a3c24', 14) +
      line('M-78 112Q-94 200-86 300M74 112Q90 200 82 320', '#d08a5a', 3),
    round(sun, 4, shape(soft('52,284! 24,262 16,240 34,228! 62,246 78,272!'), '#3a3450')),
    many(4, i => line(`M${26 + i * 8} ${240 + i * 8}l14-10`, '#a8a0c8', 2.2)),
    round(sun, 5, shape(soft('50,276! 104,262 112,320 96,380! 62,378 46,326!'), '#9a5430')),
    rect(-110, 424, 220, 140, '#f4e8ec') +
      rect(-112, 420, 224, 17, '#c8986a', 'rx="3"') +
      round(sun, 2, rect(-18, 416, 36, 25, '#ffe08a', 'rx="4"')),
    line('M0 441V560', '#c8b0c0', 3),
    pair(s =>
      round(
        sun,
        5,
        shape(
          soft(
            `${s * 44},70! ${s * 84},88 ${s * 116},146! ${s * 88},166! ${s * 104},188! ${s * 116},300 ${s * 128},420! ${s * 104},420! ${s * 92},300 ${s * 74},170`,
          ),
          light(white, 0.2),
        ),
      ),
    ),
    pair(s => pocketed(s, white, fair, '#f4e8ec')),
    line('M104 384L142 404', '#d8a02c', 13),
    round(sun, 2, oval(123, 394, 14, 14, '#ffd86a'), oval(123, 394, 9.6, 9.6, '#fffaf0')),
    line('M123 394V387M123 394L128 397', '#2a1a34', 2),
    shades,
  )
  const phone =
    round(sun, 5, rect(-24, -74, 48, 150, '#e8e0e8', 'rx="9"'), rect(10, -138, 9, 70, '#2a2440', 'rx="4"')) +
    many(9, i => rect(-15 + (i % 3) * 11, 40 + Math.floor(i / 3) * 10, 8, 7, '#6a6080', 'rx="2"'))
  const raised =
    shape(ribbon(points('-84,132 -136,190 -166,276'), [80, 84, 76], 26, true), lilac) +
    shape(ribbon(points('-168,286 -172,226 -158,158'), [78, 68, 56], 20, true), lilac) +
    oval(-168, 284, 38, 32, lilac)
  const body = both('0,80 56,74 108,94 134,140 122,300 130,420 146,560! 0,560!')
  const inLilac = group(
    'translate(728 0)',
    jaw(brown, '#2a1420'),
    round(sun, 14, shape(body, lilac), upper(1, lilac), raised),
    shape(both('0,100 40,72! 30,170 0,262'), '#ffe4ee'),
    shape(soft('-9,104! 9,104! 7,122! 13,220 0,252! -13,220 -7,122!'), '#e0387a'),
    round(
      sun,
      3,
      shape(soft('-2,102! -36,112 -48,74!'), '#fff4f8'),
      shape(soft('2,102! 36,112 48,74!'), '#fff4f8'),
    ),
    pair(s =>
      round(
        sun,
        5,
        shape(
          soft(
            `${s * 44},72! ${s * 82},92 ${s * 104},128! ${s * 70},148! ${s * 40},210 ${s * -6},276! ${s * 14},180`,
          ),
          light(lilac, 0.25),
        ),
      ),
    ),
    line('M6 276Q34 330 34 560', dark(lilac, 0.35), 3.4),
    many(6, i => round(sun, 2, oval(i % 2 ? 58 : 6, 318 + Math.floor(i / 2) * 62, 8, 8, '#ffe08a'))),
    shape(soft('62,196! 98,186! 90,164 76,176 66,158!'), '#2fc8c4'),
    pocketed(1, lilac, brown, dark(lilac, 0.08)),
    emerge([-108, 150], [-146, 216], round(sun, 11, raised)),
    line('M-196 250Q-176 266-150 250M-190 272Q-170 286-146 268', dark(lilac, 0.35), 3, 'opacity=".7"'),
    round(sun, 4, shape(ribbon(points('-158,164 -154,142'), [56, 52], 6), '#ffe4ee')),
    group('translate(-92 84) scale(-.92 .92) rotate(4)', grip(sun, brown, phone)),
  )
  return (
    sky([0, '#7a4ae0'], [0.22, '#ff6ab8'], [0.42, '#ffb890'], [0.5, '#ffe6a8']) +
    glow(486, 214, 260, '#fff4c0', 0.9) +
    oval(486, 208, 58, 58, linear(0, 150, 0, 266, [0, '#fffbe0'], [1, '#ff9a7a'])) +
    skyline(5, 246, 80, '#c85ab0', '#fff0b0', 0.7) +
    sea(246, '#4ad0d0', '#1c8ab8', '#ffe0ec', 486, 4, 200) +
    palm(560, 270, 210, 16) +
    palm(430, 262, 130, -14) +
    boat +
    inWhite +
    inLilac +
    flamingo +
    vignette(0.3, '#3a0c5a')
  )
}
