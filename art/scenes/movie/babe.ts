import { hats, type Lamp, lit, pose } from '../actors.ts'
import { face } from '../faces.ts'
import { figure } from '../figure.ts'
import {
  blur,
  cloud,
  dark,
  dice,
  glow,
  grass,
  group,
  light,
  line,
  linear,
  many,
  mix,
  oval,
  points,
  radial,
  rain,
  rect,
  ribbon,
  ridge,
  shape,
  sky,
  soft,
  vignette,
  W,
} from '../kit.ts'
import { both } from '../props.ts'

/** On a rain-grey show field a piglet trots towards us, three neat rows of sheep behind it; a lean farmer with hat and crook watches. */
export default function pigBeforeSheep(): string {
  const r = dice(166),
    lamp: Lamp = { from: [-0.6, -0.8], rim: '#fffdf0', shade: '#2c3a5a', depth: 0.42 }
  const sheep = (x: number, y: number, k: number, seed: number) => {
    const q = dice(seed),
      wool = '#f4ecdc'
    return group(
      `translate(${x} ${y}) scale(${k})`,
      oval(0, 2, 60, 9, '#1c4a3a', 'opacity=".5"'),
      many(4, i =>
        lit(lamp, 1.4, rect([-26, 12, -16, 22][i]! - 5, -40, 11, 40 - (i % 2) * 3, '#4a3a4a', 'rx="4"')),
      ),
      lit(
        lamp,
        2.2,
        many(24, i => {
          const a = (i / 24) * 6.283
          return oval(
            Math.cos(a) * 40,
            -68 + Math.sin(a) * 34,
            14 + q() * 4,
            13 + q() * 3,
            dark(wool, Math.sin(a) > 0 ? 0.22 : 0.06),
          )
        }) + oval(0, -68, 44, 37, wool),
        many(26, () => {
          const a = q() * 6.283,
            d = Math.sqrt(q())
          return oval(
            Math.cos(a) * 38 * d,
            -72 + Math.sin(a) * 30 * d,
            9,
            8,
            light(wool, q() * 0.7),
            'opacity=".8"',
          )
        }),
      ),
      many(2, i =>
        lit(
          lamp,
          1.2,
          shape(
            soft(i ? '15,-92! 40,-92 46,-78 30,-78 14,-82' : '-15,-92! -40,-92 -46,-78 -30,-78 -14,-82'),
            '#5a4654',
          ),
        ),
      ),
      lit(
        lamp,
        1.8,
        shape(
          both('0,-106 17,-100 19,-78 13,-54 0,-47'),
          linear(-18, 0, 18, 0, [0, '#7a6470'], [1, '#3c2e40']),
        ),
      ),
      many(7, i => oval(-16 + i * 5.4, -104 - (i % 2) * 5, 8, 8, wool)),
      many(2, i => oval(i ? 10 : -10, -82, 4.4, 5, '#ffe9b0') + rect(i ? 7 : -13, -83.4, 6, 2.6, '#1c1424')),
      line('M-5-56Q0-52 5-56M-4-60L0-57L4-60', '#e8b8b0', 1.8),
    )
  }
  const rows = [
    [5, 352, 0.62, 92],
    [4, 392, 0.82, 120],
    [3, 446, 1.08, 158],
  ] as const
  const flock = rows
    .map(([n, y, k, gap], j) => many(n, i => sheep(500 + (i - (n - 1) / 2) * gap, y, k, j * 9 + i)))
    .join('')
  // ---- the piglet, in the middle and near ----
  const pink = '#ffb8a8'
  const trotter = (x: number, y: number, up: number) =>
    lit(
      lamp,
      1.6,
      shape(
        ribbon(points(`${x},${y - 40} ${x * 1.03},${y - 16 - up} ${x},${y - up}`), [30, 25, 22], 10, true),
        pink,
      ),
    ) +
    shape(
      soft(
        `${x - 12},${y - 8 - up}! ${x + 12},${y - 8 - up}! ${x + 13},${y + 5 - up}! ${x},${y + 2 - up} ${x - 13},${y + 5 - up}!`,
      ),
      '#8a4a54',
    )
  const piglet = group(
    'translate(500 500) scale(1.16)',
    blur(4, oval(0, 4, 82, 10, '#143a30', 'opacity=".7"')),
    line('M30-98C66-126 62-88 50-100S74-124 78-112', '#f09a90', 5.4),
    trotter(-44, 0, 6),
    trotter(44, 0, 0),
    lit(
      lamp,
      2.4,
      shape(
        both('0,-122 44,-112 62,-74 54,-34 28,-22 0,-20'),
        radial(-14, -100, 100, [0, '#ffd8c8'], [0.55, pink], [1, '#c8708a']),
      ),
    ),
    trotter(-25, 4, 0),
    trotter(25, 4, 15),
    many(
      2,
      i =>
        lit(
          lamp,
          1.8,
          shape(
            soft(
              i
                ? '22,-132! 44,-166 66,-160 60,-130 40,-112'
                : '-22,-132! -44,-166 -66,-160 -60,-130 -40,-112',
            ),
            '#ffa898',
          ),
        ) +
        shape(
          soft(
            i ? '32,-132! 46,-152 56,-150 52,-132 40,-120' : '-32,-132! -46,-152 -56,-150 -52,-132 -40,-120',
          ),
          '#e8788a',
          'opacity=".6"',
        ),
    ),
    lit(
      lamp,
      2.4,
      shape(
        both('0,-150 32,-146 50,-116 46,-84 26,-66 0,-62'),
        radial(-12, -128, 78, [0, '#ffe0d0'], [0.55, pink], [1, '#e08a94']),
      ),
    ),
    shape(soft('-12,-150! -16,-168 -2,-162 4,-174 8,-160 20,-164 14,-148!'), '#c87a58'),
    lit(
      lamp,
      1.4,
      shape(
        both('0,-106 20,-102 24,-88 14,-78 0,-76'),
        linear(0, -106, 0, -76, [0, '#ffb8a8'], [1, '#f0808a']),
      ),
    ),
    many(2, i => oval(i ? 8 : -8, -91, 4, 5.6, '#8a3a50')),
    line('M-16-71Q0-60 16-71', '#a84a60', 3),
    many(2, i => {
      const x = i ? 24 : -24
      return (
        oval(x, -118, 6.6, 7.8, '#2a1a30') +
        oval(x - 2, -121, 2.5, 2.8, '#ffffff') +
        line(`M${x - 8} -131q8 -5 16 0`, '#c87a6a', 3) +
        oval(x * 1.4, -100, 9, 6, '#ff7a80', 'opacity=".4"')
      )
    }),
  )
  const farmer = figure(176, 500, 384, pose(0, [-6, -2], [34, 62, 1, 0.9], [-4, -2], [5, 3]), {
    lamp,
    top: '#54493f',
    legs: '#6a5a4a',
    shoes: '#3a4a3c',
    skirt: ['#54493f', 20, 9],
    bulk: 0.98,
    chest:
      shape('M-3-.6Q0 2 3-.6L1.6 10H-1.6Z', '#d8dcd0') +
      shape('M-1 2H1L1.2 11H-1.2Z', '#8a4a3a') +
      line('M0 10V50M-6 16H-3M3 16H6', '#322a2a', 0.7),
    face: face({
      hair: '#b8b0a8',
      style: 'crop',
      turn: 0.6,
      mouth: 'calm',
      age: 1,
      jaw: 0.88,
      gaze: [0.8, 0.3],
    }),
    hat: group('translate(0 .8)', hats.brim('#7a6650', '#42362f')),
    hold: [
      '',
      line('M0 33V-30Q0-42 7-42T13-33', '#3a2420', 2) + line('M0 33V-30Q0-42 7-42T13-33', '#c8935a', 1.2),
    ],
  })
  const fence = (x1: number, x2: number, y: number, h: number) =>
    many(Math.round((x2 - x1) / (h * 1.1)) + 1, i =>
      rect(x1 + i * h * 1.1 - 3, y - h, 7, h + 4, '#f4f4ec', 'rx="2"'),
    ) + many(3, i => rect(x1, y - h * (0.9 - i * 0.3), x2 - x1, 5, i % 2 ? '#d8dce0' : '#f8f8f0'))
  return (
    sky([0, '#5a6a8c'], [0.4, '#a8b4c0'], [0.6, '#e8e4cc']) +
    cloud(200, 150, 460, '#8a98ac', '#5a688a', 3) +
    cloud(640, 120, 520, '#98a4b4', '#5c6a8c', 5) +
    cloud(900, 190, 380, '#b0bac0', '#6a789a', 8) +
    glow(430, 230, 260, '#fff8d0', 0.8) +
    ridge(6, 250, 46, '#6a8a94', '#8aa89a') +
    ridge(2, 270, 30, '#4f7a6a', '#6a9a6a') +
    // Stands full of umbrellas
    rect(0, 236, W, 60, '#4a4a6a') +
    many(
      150,
      i =>
        oval(
          (i % 50) * 19.6 + ((i * 7) % 9),
          246 + Math.floor(i / 50) * 15,
          5,
          6,
          ['#e8b89a', '#c88a74', '#f0c8a8'][i % 3]!,
        ) +
        rect(
          (i % 50) * 19.6 + ((i * 7) % 9) - 6,
          251 + Math.floor(i / 50) * 15,
          12,
          12,
          ['#7a5a7a', '#4a6a8a', '#8a6a5a', '#5a7a6a'][i % 4]!,
          'rx="4"',
        ),
    ) +
    many(15, i => {
      const x = 26 + i * 66,
        y = 236 + (i % 3) * 11
      return (
        shape(
          `M${x - 22} ${y}Q${x} ${y - 28} ${x + 22} ${y}Q${x + 15} ${y - 5} ${x + 8} ${y}Q${x} ${y - 5} ${x - 8} ${y}Q${x - 15} ${y - 5} ${x - 22} ${y}Z`,
          ['#c8485a', '#e8b04a', '#4a7ac8', '#f0ead8'][i % 4]!,
        ) + line(`M${x} ${y}v14`, '#3a3450', 1.6)
      )
    }) +
    many(30, i => {
      const x = i * 33
      return (
        line(`M${x} 214L${x + 33} 214`, '#f0ead8', 1.4) +
        shape(`M${x + 4} 214h20l-10 18Z`, ['#c8485a', '#f0ead8', '#4a7ac8'][i % 3]!)
      )
    }) +
    rect(0, 292, W, 250, linear(0, 292, 0, 540, [0, '#a8c86a'], [0.4, '#6aa84a'], [1, '#2f6a42'])) +
    many(9, i =>
      shape(
        `M${500 + (i - 4.5) * 56} 294L${500 + (i - 4.5) * 330} 540H${500 + (i - 4) * 330}L${500 + (i - 4) * 56} 294Z`,
        '#d8f08a',
        'opacity=".2"',
      ),
    ) +
    fence(-10, 300, 318, 36) +
    fence(700, 970, 318, 36) +
    // The open gate behind the flock
    rect(300, 250, 13, 78, '#f8f8f0', 'rx="3"') +
    rect(690, 250, 13, 78, '#f8f8f0', 'rx="3"') +
    oval(306, 248, 9, 9, '#e8c04a') +
    oval(696, 248, 9, 9, '#e8c04a') +
    many(5, i => line(`M703 ${266 + i * 12}L778 ${276 + i * 15}`, '#f8f8f0', 5)) +
    line('M778 270V344M704 320L778 276', '#f8f8f0', 6) +
    flock +
    farmer +
    piglet +
    grass(7, 548, 26, '#2a6a40', 130) +
    rain(3, 70, 0.1, 0.3) +
    many(20, () => {
      const x = r() * W,
        y = 440 + r() * 90
      return oval(x, y, 3, 3, mix('#ffffff', '#ffe27a', r()))
    }) +
    vignette(0.4, '#12283a')
  )
}
