import { type Lamp, lit } from '../actors.ts'
import {
  blur,
  curve,
  dark,
  dice,
  frond,
  glow,
  group,
  light,
  line,
  linear,
  many,
  oval,
  type Pt,
  points,
  poly,
  ribbon,
  shape,
  soft,
  vignette,
  W,
} from '../kit.ts'
import { both, dashes } from '../props.ts'
import { camera, disc, joints, tile } from '../room.ts'

/** From the carpet of a living room: an open board game before us, while rhino, elephant and zebra burst through the bookcase. */
export default function throughTheBookcase(): string {
  const r = dice(136),
    view = camera({ eye: [0, 0.5, 0] }),
    far = 5,
    wall = view.wall(far, 2.9, -3),
    ground = view.floor(0, -3, far),
    lamp: Lamp = { from: [0, -1], rim: '#fff2b0', shade: '#2c1238', depth: 0.6, edge: 0.95 }
  const books = many(
    5,
    row =>
      many(38, i => {
        const x = 0.25 + i * 0.145,
          h = 0.26 + r() * 0.12,
          y = 0.62 + row * 0.5
        return (
          shape(
            wall(tile(x, y - h, 0.125, h)),
            ['#a83c3c', '#2f6a5c', '#c8903c', '#3c4a8a', '#7a3c6a'][Math.floor(r() * 5)]!,
          ) + shape(wall(tile(x, y - h + 0.05, 0.125, 0.022)), '#ffe0a0', 'opacity=".7"')
        )
      }) + shape(wall(tile(0.2, 0.62 + row * 0.5, 5.6, 0.05)), '#c8793c'),
  )
  // The hole torn into the shelves: daylight of another world.
  const edge = Array.from({ length: 22 }, (_, i): Pt => {
      const a = Math.PI * (1 + i / 21),
        d = i % 2 ? 1 : 0.86 + r() * 0.06
      return [480 + Math.cos(a) * 420 * d, 376 + Math.sin(a) * 356 * d, 1]
    }),
    hole = poly([...edge, [900, 384], [60, 384]])
  const splinters = many(22, i => {
    const [x, y] = edge[i]!,
      a = Math.atan2(y - 372, x - 480),
      l = 26 + r() * 34
    return shape(
      `M${x - 9} ${y + 8}L${x + Math.cos(a + 0.3) * -l} ${y - Math.sin(a + 0.3) * l}L${x + 10} ${y - 6}Z`,
      i % 2 ? '#e0a060' : '#8a4a2c',
    )
  })
  const hide = (c: string, x = 0) =>
    linear(x, -120, x, 130, [0, light(c, 0.25)], [0.5, c], [1, dark(c, 0.35)])
  const rhino = (() => {
    const c = '#9a8a92',
      leg = (x: number, y: number, lift: number) =>
        lit(
          lamp,
          3,
          shape(
            ribbon(
              [
                [x, y],
                [x * 1.08, y + 44],
                [x * 1.02, y + 92 - lift],
              ],
              [58, 46, 50],
              10,
              true,
            ),
            hide(c),
          ),
        ) + many(3, i => oval(x * 1.02 - 14 + i * 14, y + 90 - lift, 8, 7, '#e8d8c8'))
    return (
      leg(66, 50, 0) +
      leg(-66, 50, 30) +
      lit(lamp, 4, shape(both('0,-126 66,-116 118,-70 130,0 112,74 60,104 0,108'), hide(c))) +
      line(
        'M-104-50Q-84 10-96 66M104-50Q84 10 96 66M-70-96Q-60-60-76-20M70-96Q60-60 76-20',
        dark(c, 0.4),
        4,
        'opacity=".6"',
      ) +
      lit(
        lamp,
        3,
        shape(soft('-42,-62 -66,-102 -54,-112 -30,-84'), c),
        shape(soft('42,-62 66,-102 54,-112 30,-84'), c),
      ) +
      lit(lamp, 3, shape(both('0,-76 34,-70 52,-36 44,6 42,48 34,84 0,94'), hide(light(c, 0.12)))) +
      line(
        'M-44-6Q-30-14-24-4M44-6Q30-14 24-4M-36 20Q0 30 36 20M-30-46Q0-38 30-46',
        dark(c, 0.45),
        3,
        'opacity=".6"',
      ) +
      many(
        2,
        i => oval(i ? 39 : -39, -20, 5.4, 6, '#1c1024') + oval(i ? 37.6 : -40.4, -22, 1.8, 1.8, '#ffffff'),
      ) +
      line('M-48-34L-28-26M48-34L28-26', dark(c, 0.5), 5) +
      many(2, i => oval(i ? 20 : -20, 74, 7, 5, '#4a3444')) +
      lit(lamp, 2, shape('M-9-22Q-5-46 0-62Q5-46 9-22Q0-15-9-22Z', '#e8d4b0')) +
      lit(
        lamp,
        2.6,
        shape(
          'M-17 56Q-13 0-2-42Q10 0 17 56Q0 68-17 56Z',
          linear(0, -40, 0, 60, [0, '#fff6dc'], [1, '#c8a478']),
        ),
      )
    )
  })()
  const elephant = (() => {
    const c = '#8a92a8',
      ear = (s: number) =>
        lit(
          lamp,
          4,
          shape(
            soft(
              [
                [42, -58],
                [94, -96],
                [142, -74],
                [146, -10],
                [114, 46],
                [70, 40],
                [46, 6],
              ]
                .map(([x, y]) => `${x! * s},${y}`)
                .join(' '),
            ),
            hide(c),
          ),
        ) +
        shape(
          soft(
            [
              [64, -48],
              [98, -72],
              [124, -56],
              [126, -10],
              [102, 26],
              [74, 20],
            ]
              .map(([x, y]) => `${x! * s},${y}`)
              .join(' '),
          ),
          '#b88a9a',
          'opacity=".5"',
        )
    return (
      lit(lamp, 4, shape(both('0,-70 70,-60 104,10 100,120 70,190 0,190'), dark(c, 0.15))) +
      ear(1) +
      ear(-1) +
      lit(lamp, 3, shape(both('0,-104 38,-98 62,-60 58,-10 36,24 0,34'), hide(light(c, 0.1)))) +
      shape(ribbon(points('36,14 62,56 48,88'), [15, 11, 2], 10, true), '#fff2d8') +
      shape(ribbon(points('-36,14 -62,56 -48,88'), [15, 11, 2], 10, true), '#fff2d8') +
      shape(soft('-18,22 0,16 18,22 16,48 0,60 -16,48'), '#8a3a4a') +
      lit(
        lamp,
        3,
        shape(
          ribbon(points('0,-14 -6,34 -44,56 -82,20 -78,-44 -104,-78'), [52, 42, 32, 26, 22, 17], 24, true),
          hide(light(c, 0.1)),
        ),
      ) +
      line(
        'M-24 0q20 8 38 0M-26 14q18 9 36 4M-36 30q8 16 24 14M-58 36q-2 14 8 20M-76 20q-12 6-16 14M-86-6q-12 0-18 4M-88-30q-10-2-16 0',
        dark(c, 0.4),
        2.4,
        'opacity=".6"',
      ) +
      many(
        2,
        i => oval(i ? 38 : -38, -36, 5, 6, '#1c1024') + oval(i ? 36.6 : -39.4, -38, 1.7, 1.7, '#ffffff'),
      )
    )
  })()
  const zebra = (() => {
    const coat = '#fff6e8',
      band = '#2c2036',
      stripes = (d: string, w: number) => line(d, band, w)
    const hoof = (d: string, end: Pt) =>
      lit(lamp, 2, shape(ribbon(points(d), [34, 26, 18, 20], 14, true), coat)) +
      dashes(curve(points(d)), band, 20, '5 12', 'opacity=".95"') +
      lit(
        lamp,
        1.6,
        shape(
          soft(
            `${end[0] - 12},${end[1] - 8}! ${end[0] + 12},${end[1] - 8}! ${end[0] + 14},${end[1] + 13}! ${end[0] - 14},${end[1] + 13}!`,
          ),
          band,
        ),
      )
    return (
      lit(lamp, 3, shape(soft('-40,40 -24,0 24,0 40,40 62,90 66,150 40,210 -40,210 -66,150 -62,90'), coat)) +
      stripes(
        'M-38 50Q-16 68-4 56M38 50Q16 68 4 56M-52 80Q-22 98-5 86M52 80Q22 98 5 86M-62 112Q-24 132-6 118M62 112Q24 132 6 118M-64 146Q-24 164-6 152M64 146Q24 164 6 152',
        8,
      ) +
      hoof('-38,110 -74,128 -84,84 -66,58', [-64, 52]) +
      hoof('38,114 70,146 92,122 86,92', [85, 84]) +
      lit(
        lamp,
        2,
        shape(soft('-12,-66 -26,-104 -34,-84 -26,-56'), coat),
        shape(soft('12,-66 26,-104 34,-84 26,-56'), coat),
      ) +
      shape(both('0,-112 12,-104 13,-60 0,-50'), band) +
      lit(lamp, 2.4, shape(both('0,-76 22,-70 32,-38 25,8 22,46 15,64 0,68'), coat)) +
      shape(both('0,26 22,28 22,48 15,64 0,68'), '#3c2c44') +
      stripes(
        'M-28-48Q-14-46-5-62M28-48Q14-46 5-62M-30-30Q-14-26-4-42M30-30Q14-26 4-42M-24-2Q-12-4-4-18M24-2Q12-4 4-18M-23 14Q-10 12-3 2M23 14Q10 12 3 2',
        4.6,
      ) +
      many(2, i => oval(i ? 25 : -25, -18, 5, 6, '#1c1024') + oval(i ? 24 : -26, -20, 1.7, 1.7, '#ffffff')) +
      many(2, i => oval(i ? 8 : -8, 50, 4, 5, '#1c1024'))
    )
  })()
  // The game: a carved box, hinged open; winding paths lead to the dark glass in the middle.
  const z = 2.46,
    board = view.floor(0.05, -0.58, z),
    mid = 0.36,
    path = (s: number) =>
      `M${0.58 - s * 0.42} ${mid - 0.25}C${0.58 - s * 0.1} ${mid - 0.3} ${0.58 - s * 0.52} ${mid + 0.06} ${0.58 - s * 0.17} ${mid}`,
    game =
      blur(6, shape(view.floor(0, -0.62, z + 0.02)('M0 0H1.26V0.84H0Z'), '#1c0a24', 'opacity=".7"')) +
      view.box([0, 0, z - 0.36], [1.16, 0.05, 0.72], '#a8602c') +
      shape(board('M0 0H1.16V0.72H0Z'), linear(0, 430, 0, 520, [0, '#c87c3c'], [1, '#f0b060'])) +
      line(board('M0.03 0.03H1.13V0.69H0.03Z'), '#6a3020', 4) +
      shape(board('M0.07 0.06H1.09V0.66H0.07Z'), '#f6dca0') +
      line(board(path(1)) + board(path(-1)), '#a8482c', 15) +
      line(board(path(1)) + board(path(-1)), '#ffe9b0', 11) +
      dashes(board(path(1)) + board(path(-1)), '#a8482c', 11, '1.6 11') +
      line(
        board('M0.16 0.6C0.5 0.62 0.26 0.4 0.44 0.4') + board('M1 0.6C0.66 0.62 0.9 0.4 0.72 0.4'),
        '#2f7a5c',
        11,
      ) +
      dashes(
        board('M0.16 0.6C0.5 0.62 0.26 0.4 0.44 0.4') + board('M1 0.6C0.66 0.62 0.9 0.4 0.72 0.4'),
        '#ffe9b0',
        8,
        '9 3',
      ) +
      shape(board(disc(0.58, mid, 0.17, 0.16)), '#7a3a20') +
      shape(board(disc(0.58, mid, 0.14, 0.13)), linear(0, 440, 0, 490, [0, '#0c3a34'], [1, '#2fae7a'])),
    glass = view.at(0, 0.05, z - mid) as Pt
  const token = (x: number, d: number, c: string) => {
    const [px, py] = view.at(x, 0.05, z - d) as Pt
    return (
      oval(px, py, 13, 4.6, '#4a2030', 'opacity=".6"') +
      lit(
        lamp,
        1.4,
        shape(
          soft(
            `${px - 10},${py}! ${px - 7},${py - 8} ${px - 4},${py - 16} ${px - 9},${py - 26} ${px},${py - 34} ${px + 9},${py - 26} ${px + 4},${py - 16} ${px + 7},${py - 8} ${px + 10},${py}!`,
          ),
          c,
        ),
      )
    )
  }
  const cube = (x: number, y: number, turn: number) =>
    group(
      `translate(${x} ${y}) rotate(${turn})`,
      lit(lamp, 1.2, shape('M-12-10L2-15L14-9L13 8L-1 14L-13 7Z', '#fff4dc')),
      shape('M-12-10L0-4L-1 14L-13 7Z', '#d8b494'),
      oval(-7, 2, 2, 2.4, '#4a2030'),
      oval(6, 2, 2, 2.4, '#4a2030'),
      oval(10, -3, 2, 2.4, '#4a2030'),
      oval(1, -10, 2.6, 1.5, '#4a2030'),
    )
  const book = (x: number, y: number, s: number, turn: number, c: string) =>
    group(
      `translate(${x} ${y}) rotate(${turn}) scale(${s})`,
      lit(lamp, 2, shape('M-34-6Q-16-20 0-6Q16-20 34-6L30 20Q14 8 0 20Q-14 8-30 20Z', c)),
      shape('M-30-8Q-14-20 0-8Q14-20 30-8L27 13Q13 3 0 14Q-13 3-27 13Z', '#fff3d8'),
      line('M0-8V14M-23-7Q-13-12-5-4M-22-1Q-12-6-5 2M23-7Q13-12 5-4M22-1Q12-6 5 2', '#c8a080', 1.4),
    )
  return (
    shape(wall('M-2 -1H8V2.9H-2Z'), linear(0, 0, 0, 360, [0, '#5c3324'], [1, '#8a4a2c'])) +
    books +
    glow(480, 250, 460, '#ffe07a', 0.7) +
    shape(hole, linear(0, 20, 0, 380, [0, '#fff8c8'], [0.5, '#ffe08a'], [1, '#e8a84a'])) +
    many(16, i =>
      frond(170 + i * 41, 372 - (i % 3) * 8, 120 + r() * 110, -50 - r() * 80, i % 2 ? '#b8b45a' : '#8fa04a'),
    ) +
    splinters +
    shape(ground('M-3 0H9V5H-3Z'), linear(0, 360, 0, 540, [0, '#c87a44'], [1, '#7a3a2c'])) +
    line(ground(joints(-3, 0, 12, 5, 12, 0.24)), '#7a3a2c', 1.4, 'opacity=".6"') +
    shape(ground('M0.9 1.5H5.1V4.4H0.9Z'), linear(0, 390, 0, 540, [0, '#b8404c'], [1, '#6a1c3a'])) +
    line(ground('M1.05 1.62H4.95V4.4M1.05 1.62V4.4'), '#ffce7a', 5) +
    blur(
      10,
      many(8, i => oval(150 + i * 95, 374, 80, 18, '#ffe6b0', 'opacity=".75"')),
    ) +
    group('translate(238 196) rotate(-5) scale(0.96)', elephant) +
    group('translate(742 190) rotate(7) scale(0.98)', zebra) +
    group('translate(490 258) rotate(-5) scale(1.14)', rhino) +
    // Dust and torn plaster hide their feet.
    many(26, i => {
      const x = 96 + i * 31,
        s = 22 + r() * 24,
        y = 398 - Math.sin(i * 0.9) * 8
      return oval(x, y, s * 1.3, s, linear(0, y - s, 0, y + s, [0, '#fff2cc', 0.95], [1, '#d89a78', 0.7]))
    }) +
    blur(
      7,
      many(9, i => oval(120 + i * 92, 424, 66, 12, '#e8b088', 'opacity=".6"')),
    ) +
    book(120, 150, 1.1, -24, '#a83c3c') +
    book(860, 118, 1, 28, '#2f6a5c') +
    book(92, 330, 0.8, 18, '#3c4a8a') +
    book(876, 306, 1.15, -16, '#c8903c') +
    book(610, 62, 0.7, -12, '#7a3c6a') +
    book(352, 56, 0.75, 16, '#2f6a5c') +
    // Splintered boards fly towards us.
    many(7, i =>
      group(
        `translate(${[66, 214, 420, 560, 690, 900, 330][i]} ${[228, 66, 30, 118, 60, 210, 120][i]}) rotate(${i * 53 - 30}) scale(${[1.3, 0.8, 0.7, 0.5, 0.9, 1.2, 0.5][i]})`,
        lit(lamp, 1.6, shape('M-44-7L30-9L48-2L34 3L46 9L-40 8L-52 1Z', i % 2 ? '#c8793c' : '#a8602c')),
        line('M-36 0H28', '#6a3020', 1.6, 'opacity=".6"'),
      ),
    ) +
    game +
    glow(glass[0], glass[1], 120, '#5cffb0', 0.65) +
    oval(glass[0], glass[1] - 3, 34, 9, '#d8ffe8', 'opacity=".5"') +
    token(-0.4, 0.14, '#e8c06a') +
    token(0.42, 0.14, '#5a4a78') +
    token(-0.3, 0.56, '#d8603c') +
    token(0.33, 0.58, '#3a8a8a') +
    cube(250, 500, 12) +
    cube(716, 510, -20) +
    many(70, () => {
      const s = 0.8 + r() * 2
      return oval(r() * W, r() * 440, s, s, '#fff6d0', 'opacity=".75"')
    }) +
    vignette(0.55, '#1c0a20')
  )
}
