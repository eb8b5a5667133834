import type { Lamp } from '../actors.ts'
import { hand } from '../bodies.ts'
import { limb } from '../folk.ts'
import { type Glow, haze, relief, round } from '../form.ts'
import {
  blur,
  clip,
  dark,
  dice,
  foliage,
  glow,
  group,
  light,
  line,
  linear,
  many,
  mix,
  oval,
  type Pt,
  points,
  poly,
  radial,
  rect,
  ribbon,
  shape,
  sky,
  soft,
  vignette,
} from '../kit.ts'
import { both, pair } from '../props.ts'
import { rough } from '../surface.ts'
import { scatter } from '../toon.ts'

const eve: Glow = { from: 306, sun: '#fff0b0', shade: '#2c2a50', lit: 0.8, dim: 0.8 },
  lamp: Lamp = { from: [0.6, -0.8], rim: '#fff2c0', shade: '#2c2a50', depth: 0.5 },
  coat = '#f4d8a0',
  brown = '#a85f34'

/** Patches of a giraffe in a box: cells of a bent net, each a little smaller than its mesh. */
const patches = (seed: number, [x, y, w, h]: number[], cols: number, rows: number) => {
  const r = dice(seed),
    net = Array.from({ length: rows + 1 }, (_, j) =>
      Array.from(
        { length: cols + 1 },
        (_, i): Pt => [
          x! + ((i + (j % 2) * 0.5 - 0.25 + (r() - 0.5) * 0.5) * w!) / cols,
          y! + ((j + (r() - 0.5) * 0.5) * h!) / rows,
        ],
      ),
    )
  return many(rows, j =>
    many(cols, i => {
      const mesh = [net[j]![i]!, net[j]![i + 1]!, net[j + 1]![i + 1]!, net[j + 1]![i]!],
        mid = [0, 1].map(k => mesh.reduce((sum, p) => sum + p[k as 0 | 1], 0) / 4) as [number, number]
      return shape(
        soft(mesh.map(p => `${mid[0] + (p[0] - mid[0]) * 0.8},${mid[1] + (p[1] - mid[1]) * 0.8}!`).join(' ')),
        mix(brown, '#7a3c2c', r() * 0.6),
        'stroke-linejoin="round"',
      )
    }),
  )
}

/** A giraffe's head that looks straight at us, about 420 high round the eyes at y = 0. */
function giraffe(): string {
  const head = both('0,-140 50,-138 92,-96 108,-40 104,10 82,70 66,130 72,176 62,214 30,236 0,240')
  return (
    // Ears like leaves, horns with dark tufts.
    pair(
      () =>
        round(eve, 7, shape(soft('78,-84! 130,-136 190,-152 214,-138! 196,-96 150,-62 96,-54!'), coat)) +
        shape(soft('100,-84! 140,-118 186,-134 200,-130! 180,-100 140,-76!'), '#c88a78') +
        round(eve, 6, limb('40,-116 48,-160 52,-190', [30, 22, 24], '#dcb078')) +
        round(eve, 6, oval(53, -198, 18, 17, '#3a2430')),
    ) +
    round(eve, 20, shape(head, coat)) +
    clip(
      head,
      // Patches on brow and cheeks, a smoky muzzle.
      pair(() =>
        [
          '66,-112! 92,-84 100,-56! 80,-52 60,-82!',
          '20,-130! 50,-122 44,-88! 24,-84 8,-106!',
          '92,22! 104,6 92,56 78,66! 70,44!',
          '60,52! 68,78 58,104! 44,88 46,62!',
          '14,-70! 36,-72 40,-40 20,-28 6,-44!',
          '16,-14! 32,-16 32,16 14,22 6,2!',
        ]
          .map(d => shape(soft(d), mix(brown, coat, 0.22)))
          .join(''),
      ),
      blur(16, oval(0, 210, 82, 64, '#8a6458', 'opacity=".75"')),
    ) +
    relief(
      { ...eve, lit: 0.6, dim: 0.7 },
      16,
      7,
      shape(both('0,-130 30,-120 26,-40 22,60 34,130 0,150'), '#ffffff', 'opacity=".55"'),
      pair(() => shape(soft('54,-60 94,-54 104,-20 84,-18 58,-34'), '#ffffff', 'opacity=".8"')),
      pair(() => shape(soft('10,150 46,146 58,176 40,200 12,196'), '#ffffff', 'opacity=".5"')),
    ) +
    pair(
      side =>
        // Eyes on the sides, lashes that every film star would like.
        shape(soft('62,-14! 76,-40 100,-38 110,-12! 100,14 76,12'), '#1c1018') +
        oval(88, -12, 17, 19, radial(88, -8, 20, [0, '#7a4a2c'], [0.7, '#3a1c18'], [1, '#1c1018'])) +
        oval(88, -12, 9, 10, '#0c060c') +
        oval(side < 0 ? 95 : 81, -20, 5, 5.6, '#ffffff') +
        oval(side < 0 ? 83 : 93, -4, 2.6, 2.6, '#ffffff', 'opacity=".7"') +
        shape(ribbon(points('58,-10 74,-38 100,-38 114,-12'), [3, 9, 10, 4], 20), '#1c1018') +
        many(8, k =>
          line(
            `M${68 + k * 6} ${-32 - Math.sin((k / 7) * 3.1) * 9}q${4 + k * 1.6}-8 ${8 + k * 3.2}-${20 - k}`,
            '#1c1018',
            3,
          ),
        ) +
        line('M60-2Q52 14 58 26M70 18Q90 26 106 12', '#8a5a4a', 3, 'opacity=".6"') +
        // Nostrils, whiskers.
        shape(soft('22,160! 44,150 54,164! 44,176 28,174'), '#3a1c24') +
        many(4, k =>
          line(`M${56 - k * 5} ${196 + k * 8}l${16 - k * 3} ${8 + k * 2}`, '#5a3a3a', 1.4, 'opacity=".6"'),
        ),
    ) +
    line('M-64 192Q-34 214 0 206Q34 214 64 192', '#5a2c30', 5)
  )
}

/** High in a ruined house at sunset a giraffe looks straight in at us over the broken wall, a leaf between its lips; a girl's hand with the scar of a bite strokes its nose, a man's hand with a cracked watch rests on the ledge, and on the pillar grows orange fungus. */
export default function visitorAtTheBrokenWall(): string {
  const r = dice(2013)
  // ---- the city that the green took back ----
  const tower = (x: number, y: number, w: number, h: number, lean: number, c: string) => {
    const wall = poly([
      [x, 560],
      [x + lean, y],
      [x + lean + w * 0.4, y - 12 - r() * 14],
      [x + lean + w * 0.6, y + 14],
      [x + lean + w, y + 6],
      [x + w, 560],
    ])
    return (
      shape(wall, linear(0, y, 0, y + h, [0, c], [1, light(c, 0.4)])) +
      clip(
        wall,
        many(Math.floor(h / 24), j =>
          many(Math.floor(w / 17), i =>
            r() < 0.7
              ? rect(
                  x + lean * (1 - (j * 24) / h) + 8 + i * 17,
                  y + 22 + j * 24,
                  9,
                  13,
                  dark(c, 0.24),
                  `opacity="${(0.3 + r() * 0.5).toFixed(2)}"`,
                )
              : '',
          ),
        ),
      ) +
      many(4, i =>
        foliage(
          x + lean * 0.6 + (i % 2 ? 0.06 : 0.9) * w,
          y + 40 + i * (h / 4.4) + r() * 30,
          18 + r() * 18,
          24 + r() * 30,
          mix('#7aa84a', c, 0.3),
          i + 3,
          1,
        ),
      ) +
      foliage(x + lean + w * 0.4, y + 4, w * 0.36, 12, '#8ab050', 7, 1)
    )
  }
  const city =
    sky([0, '#f0a060'], [0.3, '#ffd07a'], [0.62, '#fff0b8'], [1, '#c8d890']) +
    glow(748, 150, 420, '#fffbe0', 0.95) +
    oval(748, 150, 40, 40, '#fffdf0') +
    tower(150, 170, 96, 330, 12, '#d8a888') +
    tower(820, 210, 104, 300, -16, '#e0b08a') +
    haze(480, 420, 700, 150, '#fff2c0', 0.8) +
    tower(232, 92, 92, 420, 26, '#b88a80') +
    tower(650, 130, 86, 420, -10, '#c0907c') +
    haze(480, 520, 700, 130, '#f8eeb0', 0.85) +
    many(9, i => foliage(60 + i * 110, 520 + (i % 2) * 16, 76, 46, i % 2 ? '#7aa048' : '#5a8a44', i, 1))

  // ---- our window: what is left of a wall ----
  const stone = '#6a5c6c',
    crumb = (d: string) =>
      round(
        { ...eve, dim: 0.5 },
        9,
        rough({ grain: [120, 70], height: 0.32, seed: 5, from: 306 }, shape(d, stone)),
      ),
    pillar = soft(
      '-20,-20! 170,-20! 152,40 166,84! 128,120 140,190! 116,236 134,300! 108,360 122,430! 96,560! -20,560!',
    ),
    right = soft(
      '980,-20! 846,-20! 866,50! 900,90 886,160! 916,220 902,300! 926,380 912,440! 940,560! 980,560!',
    ),
    ledge = soft(
      '-20,560! -20,486! 120,470 210,486! 300,478 352,492! 470,484 600,494! 720,474 800,482! 900,466 980,474! 980,560!',
    )
  const wires = line(
    'M160 60q34 10 40 44t30 26M126 214q30-4 46 20M874 70q-30 4-36 30M906 250q-26-2-40 22',
    '#3a2430',
    4,
  )
  // Plates and threads of the fungus climb up the pillar.
  const plate = (x: number, y: number, s: number, c: string) =>
    group(
      `translate(${x} ${y}) scale(${s}) rotate(${(r() * 16 - 4).toFixed()})`,
      round(eve, 5, shape(soft('-46,6! -34,-18 0,-26 36,-18 52,2 40,14 0,18 -34,16'), c)),
      line('M-34 4Q2-12 42 2M-26 10Q4 0 34 9', light(c, 0.5), 3, 'opacity=".7"'),
      line('M-38 12Q0 24 42 12', '#fff2d0', 4),
    )
  const fungus =
    many(14, i => {
      const [x, y] = [10 + ((i * 41) % 110), 560 - i * 30]
      return shape(
        ribbon(
          points(`${x},${y + 60} ${x + 24},${y + 10} ${x - 14},${y - 36} ${x + 16},${y - 90}`),
          [10, 8, 6, 1],
          20,
        ),
        i % 2 ? '#c87a3a' : '#e8b070',
      )
    }) +
    [
      [36, 470, 1.2],
      [104, 424, 0.9],
      [40, 386, 1],
      [92, 340, 1.16],
      [28, 300, 0.8],
      [84, 262, 0.84],
      [40, 214, 0.9],
      [102, 186, 0.6],
      [58, 140, 0.56],
    ]
      .map(([x, y, s], i) => plate(x!, y!, s!, ['#e8863a', '#f0a04a', '#d8683a'][i % 3]!))
      .join('') +
    many(12, i =>
      round(
        eve,
        3,
        oval(14 + ((i * 53) % 120), 110 + ((i * 67) % 400), 5 + (i % 3) * 2, 7 + (i % 3) * 2, '#ffd08a'),
      ),
    )
  const ivy = (x: number, l: number) =>
    line(`M${x}-10Q${x + 14} ${l * 0.5} ${x + 2} ${l}`, '#3a5a34', 3) +
    many(Math.floor(l / 13), i =>
      shape(
        soft('0,0! 10,-8 24,0! 10,8'),
        ['#6a9a3c', '#4a7a3a', '#9ac050'][i % 3]!,
        `transform="translate(${x + Math.sin(i * 0.5) * 6} ${i * 13}) rotate(${i % 2 ? 30 : 150}) scale(.95)"`,
      ),
    )

  // ---- the neck rises from the street ----
  const neck = soft('410,300! 560,300! 590,400 650,560! 430,560! 410,420')
  const skin = '#f0bc94'
  const scar = many(9, i => {
    const a = (i / 9) * 6.283
    return line(
      'M0-3Q1 0 0 3',
      '#a83a48',
      4,
      `transform="translate(${(Math.cos(a) * 17).toFixed(1)} ${(Math.sin(a) * 12).toFixed(1)}) rotate(${((a * 180) / Math.PI).toFixed()})"`,
    )
  })
  return (
    city +
    round(eve, 16, shape(neck, coat), clip(neck, patches(4, [380, 290, 300, 280], 5, 5))) +
    clip(neck, blur(18, oval(482, 380, 110, 70, '#4a2a3a', 'opacity=".6"'))) +
    group('translate(482 232) rotate(-3) scale(.9)', giraffe()) +
    // A twig sticks out of the corner of its mouth.
    line('M528 410Q580 424 618 404', '#5a4030', 4) +
    many(6, i =>
      shape(
        soft('0,0! 12,-10 30,0! 12,10'),
        i % 2 ? '#6aa83c' : '#9ad050',
        `transform="translate(${560 + i * 11} ${418 - i * 2}) rotate(${i % 2 ? 60 - i * 8 : -60 + i * 9})"`,
      ),
    ) +
    crumb(pillar) +
    crumb(right) +
    wires +
    fungus +
    [180, 214, 306, 690, 764, 846, 902].map((x, i) => ivy(x, [120, 76, 44, 36, 66, 130, 190][i]!)).join('') +
    crumb(ledge) +
    line('M120 471Q200 488 300 479T600 495T800 483T960 474', '#ffe0a0', 4, 'opacity=".7"') +
    // ---- her hand on its nose, his on the stone ----
    blur(9, line('M372 520Q400 450 448 420', '#2c1a3a', 40, 'opacity=".4"')) +
    round(eve, 10, limb('262,600 322,516 382,438', [78, 64, 42], skin)) +
    group('translate(326 516) rotate(-50)', scar) +
    round(eve, 12, shape(ribbon(points('214,640 246,596 290,548'), [112, 104, 92], 14), '#b0405a')) +
    group(
      'translate(380 440) rotate(-34) scale(1.02)',
      hand(lamp, skin, {
        fingers: [
          [-12, 6],
          [-3, 7],
          [7, 8],
          [18, 9],
        ],
        thumb: [-46, 14],
      }),
    ) +
    blur(7, oval(742, 500, 110, 16, '#1c1430', 'opacity=".5"')) +
    round(eve, 10, limb('980,520 900,510 820,488', [90, 76, 56], '#d89a74')) +
    round(eve, 13, shape(ribbon(points('1000,530 930,516 874,502'), [124, 112, 96], 14), '#5a6a4a')) +
    group(
      'translate(812 486) rotate(184) scale(1.16 -1.16)',
      hand(lamp, '#d89a74', {
        fingers: [
          [-4, 7],
          [0, 7],
          [5, 8],
          [11, 9],
        ],
        thumb: [-34, 18],
      }),
    ) +
    group(
      'translate(838 484) rotate(8)',
      round(eve, 4, rect(-13, -38, 26, 76, '#3a2c30', 'rx="5"')),
      round(eve, 3, oval(0, -4, 26, 27, '#c8ccd8')),
      oval(0, -4, 20, 21, '#f4f0e0'),
      line('M0-4V-18M0-4L9 2', '#2a2030', 2.6),
      line('M-16-14L0-2L-6 14M0-2L18-12M0-2L12 14M-8-8L-18 4', '#3a4a6a', 1.6),
    ) +
    scatter(8, 70, q => {
      const s = 1 + q() ** 3 * 4
      return oval(q() * 960, q() * 540, s, s, '#fff2b0', `opacity="${(0.3 + q() * 0.5).toFixed(2)}"`)
    }) +
    vignette(0.42, '#2a1430')
  )
}
