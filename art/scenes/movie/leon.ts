import { type Lamp, lit, pose } from '../actors.ts'
import { face } from '../faces.ts'
import { figure } from '../figure.ts'
import {
  blur,
  dark,
  dice,
  glow,
  group,
  light,
  line,
  linear,
  many,
  oval,
  rect,
  shape,
  soft,
  vignette,
  W,
} from '../kit.ts'
import { camera, joints, tile } from '../room.ts'

/** Down a sunny New York street walk a man with round dark glasses, woollen cap and case, and a girl with a black bob who hugs a plant. */
export default function plantAndCase(): string {
  const r = dice(163),
    view = camera({ eye: [0.4, 1.05, 0], tilt: -4 }),
    lamp: Lamp = { from: [0.62, -0.78], rim: '#ffe2a0', shade: '#2e1440', depth: 0.66, edge: 0.95 }
  // Brick fronts with steps and fire escapes on both sides; the left one stands in the sun.
  const front = (side: -1 | 1) =>
    many(7, i => {
      const n = 6 - i,
        near = 1.5 + n * 6,
        on = side < 0 ? view.leftWall(-5.4, 13, near) : view.rightWall(6.2, 13, near + 6),
        c = ['#c8694a', '#d89a66', '#b0523f', '#e0b07a', '#a8604e', '#c88a5c', '#b85f48'][n]!,
        wall = side < 0 ? light(c, 0.24) : dark(c, 0.34),
        pane = side < 0 ? '#8ac0d0' : '#5a5f92'
      return (
        shape(on('M0 0H6V13H0Z'), wall) +
        line(on(joints(0, 0, 6, 13, 6, 0.5)), dark(wall, 0.18), 0.8, 'opacity=".5"') +
        shape(on('M0 0H6V0.5H0Z'), light(wall, 0.35)) +
        shape(on('M0 0.5H6V0.72H0Z'), dark(wall, 0.35)) +
        many(12, k => {
          const x = 0.6 + (k % 3) * 1.85,
            y = 1.3 + Math.floor(k / 3) * 2.9
          return (
            shape(on(tile(x - 0.14, y - 0.18, 1.28, 2.1)), light(wall, 0.35)) +
            shape(on(tile(x, y, 1, 1.7)), pane) +
            shape(on(`M${x} ${y}h1v0.4l-1 0.5Z`), '#ffffff', 'opacity=".3"') +
            line(on(`M${x} ${y + 0.85}h1`), dark(wall, 0.5), 1.2)
          )
        }) +
        (n % 3 === 1
          ? ''
          : shape(on('M0.3 9.7H5.7V10.4H0.3Z'), ['#3f8a6a', '#d8504a', '#3f6ab0'][n % 3]!) +
            many(6, k =>
              shape(
                on(`M${0.3 + k * 0.9} 10.4h0.9v0.5q-0.45 0.3 -0.9 0Z`),
                k % 2 ? '#fff4dc' : ['#3f8a6a', '#d8504a', '#3f6ab0'][n % 3]!,
              ),
            )) +
        (n % 2 === (side < 0 ? 0 : 1)
          ? many(3, k =>
              line(
                on(
                  `M1.8 ${3.4 + k * 2.9}H4.9M1.8 ${2.5 + k * 2.9}H4.9${many(9, m => `M${1.8 + m * 0.38} ${2.5 + k * 2.9}v0.9`)}M2 ${3.4 + k * 2.9}L4.4 ${6.2 + k * 2.9}`,
                ),
                '#3a2440',
                2.2,
              ),
            )
          : '')
      )
    })
  const road = view.floor(0, -5.4, 44)
  const cab = group(
    'translate(862 372) scale(.86)',
    blur(6, oval(6, 52, 128, 13, '#3a2040', 'opacity=".6"')),
    lit(
      lamp,
      2,
      shape(soft('-76,-16 -56,-60 -44,-66 44,-66 56,-60 76,-16'), '#f4b01e'),
      shape(
        soft('-100,-18! -72,-24 72,-24 100,-18! 106,10 102,38! -102,38! -106,10'),
        linear(0, -24, 0, 38, [0, '#ffd84a'], [1, '#e08a14']),
      ),
    ),
    shape(
      soft('-58,-22! -46,-55 0,-58 46,-55 58,-22!'),
      linear(-50, -56, 40, -20, [0, '#d8f2f4'], [1, '#4a6a94']),
    ),
    oval(-22, -30, 11, 13, '#3a2a4a'),
    rect(-24, -80, 48, 15, '#fff3c0', 'rx="4"'),
    rect(-66, 0, 132, 19, '#3a3050', 'rx="5"'),
    many(9, i => rect(-60 + i * 14, 3, 4, 13, '#c8ccdc')),
    oval(-84, 6, 14, 11, '#fffbe0'),
    oval(84, 6, 14, 11, '#fffbe0'),
    rect(-106, 28, 212, 12, '#d8dcec', 'rx="5"'),
    rect(-96, 40, 30, 16, '#221a30', 'rx="4"'),
    rect(66, 40, 30, 16, '#221a30', 'rx="4"'),
  )
  // Long spotted leaves in a clay pot; the girl's chin rests among them.
  const leaf = (a: number, len: number, c: string) =>
    group(
      `rotate(${a})`,
      lit(
        lamp,
        0.5,
        shape(
          soft(
            `0,0! ${-len * 0.17},${-len * 0.42} ${-len * 0.1},${-len * 0.8} 0,${-len}! ${len * 0.16},${-len * 0.74} ${len * 0.17},${-len * 0.36}`,
          ),
          c,
        ),
      ),
      shape(
        soft(`0,${-len * 0.16}! ${-len * 0.07},${-len * 0.5} 0,${-len * 0.86}! ${len * 0.07},${-len * 0.5}`),
        '#d8f0a8',
        'opacity=".75"',
      ),
      line(`M0 0V${-len * 0.9}`, '#2f7a3f', 0.4),
    )
  const plant = group(
    'translate(0 20)',
    [
      [-62, 19],
      [60, 18],
      [-38, 23],
      [40, 23],
      [-84, 15],
      [82, 15],
      [-16, 24],
      [18, 25],
    ]
      .map(([a, l], i) => leaf(a!, l!, i % 2 ? '#3fa050' : '#2f8a4a'))
      .join(''),
    lit(
      lamp,
      0.5,
      shape('M-6.6 0H6.6L5 12H-5Z', linear(-6, 0, 6, 0, [0, '#b8583a'], [1, '#f09a64'])),
      shape('M-7.4-2H7.4V1.4H-7.4Z', '#f0a070'),
    ),
  )
  const man = figure(330, 442, 760, pose(1, [-9, -3], [13, 8], [-7, -2], [7, 5], 0), {
      lamp,
      on: 'hips',
      bust: true,
      top: '#54344a',
      legs: '#6a5a70',
      shoes: '#2c1c30',
      skirt: ['#54344a', 34, 12.4, 1],
      bulk: 1.16,
      chest:
        shape('M-3 0Q0 2.4 3 0L4.6 28H-4.6Z', '#e8dcc8') +
        line('M-1.2 3V27M1.2 3V27', '#b8a898', 0.4) +
        shape('M-4.6 28H4.6L6.6 68H.6L0 40L-.6 68H-6.6Z', '#7d6c86') +
        rect(-4.8, 27, 9.6, 2, '#2c1c30') +
        rect(-1, 26.8, 2, 2.4, '#ffd070') +
        shape(
          'M-3.4-.6L-7.4 4L-4.4 7L-6 12L-4.4 34L-8 67L-5.4 67L-2.6 30ZM3.4-.6L7.4 4L4.4 7L6 12L4.4 34L8 67L5.4 67L2.6 30Z',
          '#6d475c',
        ),
      face: face({
        glasses: 'dark',
        beard: 'stubble',
        hair: '#2a1a2a',
        mouth: 'calm',
        turn: 0.25,
        skin: '#ecb690',
        jaw: 0.96,
      }),
      hat: group(
        'translate(0 -.6)',
        shape(soft('-6.7,-2.6 -6.6,-7.4 -3,-10.4 3,-10.4 6.6,-7.4 6.7,-2.6 0,-3.6'), '#3a3350') +
          line('M-6.4-3.2Q0-4.4 6.4-3.2', '#5f567c', 2.3) +
          many(9, i => line(`M${-5.8 + i * 1.45} -4.4v2`, '#3a3350', 0.25)),
      ),
      hold: [
        group(
          'rotate(2)',
          line('M-4 3Q0-3 4 3', '#2a1420', 1.3),
          lit(
            lamp,
            0.5,
            rect(-12.5, 3, 25, 17, linear(0, 3, 0, 20, [0, '#9a5a3c'], [1, '#5a2c2c']), 'rx="1.4"'),
          ),
          line('M-12.5 9H12.5', '#3a1a20', 0.7),
          rect(-7, 7.4, 3, 3.4, '#ffd070'),
          rect(4, 7.4, 3, 3.4, '#ffd070'),
        ),
        '',
      ],
    }),
    girl = figure(622, 532, 590, pose(0, [-10, 74, 0.95, 0.72], [10, -74, 0.95, 0.72], [-9, -3], [7, 4], 0), {
      lamp,
      on: 'hips',
      bust: true,
      top: '#3f7a5c',
      legs: '#e8e2f0',
      shoes: '#2c1c30',
      bare: true,
      head: 1.16,
      bulk: 0.94,
      waist: 0.9,
      chest:
        shape('M-3.4 0Q0 2.6 3.4 0L5 32H-5Z', '#fff4e4') +
        many(9, i => line(`M-4.4 ${5 + i * 3}H4.4`, '#e8485a', 1)) +
        line('M-2.6-1.6H2.6', '#2a1a2a', 0.9) +
        oval(0, -0.9, 0.8, 0.8, '#ffd070') +
        plant,
      face: face({ hair: '#241a30', style: 'bob', turn: -0.35, mouth: 'smile', lips: '#d06070' }),
    })
  return (
    rect(0, 0, W, 540, linear(0, 0, 0, 320, [0, '#7fd0e8'], [1, '#fff0c8'])) +
    glow(520, 236, 330, '#fff2b0', 0.95) +
    oval(520, 226, 30, 30, '#fffbe8') +
    many(6, i =>
      rect(430 + i * 34, 200 - ((i * 53) % 90), 32, 260, i % 2 ? '#c8c4c8' : '#b4b8cc', 'opacity=".8"'),
    ) +
    front(-1) +
    front(1) +
    shape(road('M0 0H11.6V44H0Z'), linear(0, 300, 0, 540, [0, '#e8c89a'], [1, '#c89a80'])) +
    shape(road('M7.8 0H11.6V44H7.8Z'), linear(0, 300, 0, 540, [0, '#a8909a'], [1, '#6a5878'])) +
    line(road(`${many(22, i => `M0 ${i * 2}H7.6`)}M3.8 0V44M0 0V44`), '#a8705e', 1.4, 'opacity=".45"') +
    line(road('M7.7 0V44'), '#fff0d0', 5) +
    // A taxi waits.
    cab +
    many(40, () => {
      const s = 0.8 + r() * 2
      return oval(r() * W, r() * 420, s, s, '#fffbe0', 'opacity=".8"')
    }) +
    glow(520, 236, 360, '#fff0b0', 0.85) +
    man +
    girl +
    vignette(0.4, '#2c1030')
  )
}
