import { type Lamp, lit, pose } from '../actors.ts'
import { figure } from '../figure.ts'
import {
  between,
  blur,
  dark,
  dice,
  fog,
  glow,
  group,
  light,
  line,
  linear,
  many,
  oval,
  perspective,
  poly,
  rect,
  shape,
  sideWall,
  soft,
  vignette,
  W,
} from '../kit.ts'
import { spark } from '../toon.ts'

/** Seen from inside a jeweller's window at daybreak: a slim woman in black, with pearls and big sunglasses, eats a croissant and looks at the diamonds; a yellow taxi drives off down the empty avenue. */
export default function insideTheWindow(): string {
  const r = dice(156),
    lamp: Lamp = { from: [-0.8, -0.6], rim: '#fff3e0', shade: '#2c2a52', depth: 0.5, edge: 0.95, fine: 0.5 },
    at = perspective(480, 288)
  const block = (x: number, near: number, deep: number, top: number, c: string) => {
    const wall = sideWall(480, 288, x)
    const z = (t: number) => between(near, deep, t)
    return (
      shape(wall(near, deep, top, 520), linear(x, 0, 480, 0, [0, dark(c, 0.2)], [1, light(c, 0.3)])) +
      many(48, i => {
        const u = (i % 6) / 6 + 0.04,
          y = top + 40 + Math.floor(i / 6) * 82
        return y > 400 ? '' : shape(wall(z(u), z(u + 0.09), y, y + 50), dark(c, 0.28), 'opacity=".75"')
      })
    )
  }
  const taxi = group(
    'translate(716 376) scale(.86)',
    oval(0, 46, 92, 8, '#4a4a6a', 'opacity=".5"'),
    lit(
      lamp,
      2.4,
      shape(soft('-50,-8! -42,-38 -28,-44 28,-44 42,-38 50,-8!'), '#ffc22c'),
      shape(
        soft('-76,4! -66,-10 0,-14 66,-10 76,4! 78,32 60,38 -60,38 -78,32'),
        linear(0, -14, 0, 38, [0, '#ffd85a'], [1, '#e8982c']),
      ),
    ),
    shape('M-40-10L-34-34H34L40-10Z', '#5a7a9a'),
    rect(-14, -54, 28, 10, '#fff6d8'),
    many(15, i => rect(-75 + i * 10, 8 + (i % 2) * 4, 10, 4, '#2c2438')),
    oval(-62, 16, 8, 6, '#ff5a4a') + oval(62, 16, 8, 6, '#ff5a4a'),
    rect(-18, 20, 36, 10, '#fff6e0'),
    rect(-72, 34, 22, 14, '#2c2438') + rect(50, 34, 22, 14, '#2c2438'),
  )
  const croissant =
    lit(
      lamp,
      0.6,
      shape(soft('-5.6,1 -4,-3.4 0,-5.4 4,-3.4 5.6,1! 3.4,2.4 1.6,-.6 0,-1.2 -1.6,-.6 -3.4,2.4'), '#e8a04a'),
    ) + line('M-2.6-4L-1.6-.8M0-5.2V-1.4M2.6-4L1.6-.8M-4.4-2.2L-3 .8', '#a8602c', 0.5)
  const cup =
    lit(lamp, 0.6, shape('M-2.4-5H2.8L2.2 3H-1.8Z', '#ffffff')) +
    shape('M-2.6-5.6H3V-4.4H-2.6Z', '#e8e0d8') +
    line('M-.4-7q-1.4-2 0-3.4t0-3', '#ffffff', 0.6, 'opacity=".6"')
  const woman = figure(450, 540, 650, pose(1, [-32, 153, 0.9, 1.28], [24, 92, 1, 0.8], [0, 0], [0, 0], 2), {
    on: 'hips',
    bust: true,
    lamp,
    skin: '#f6c8a8',
    hair: '#4a2c2c',
    style: 'bun',
    mood: 'none',
    turn: 0.2,
    top: '#f6c8a8',
    legs: '#1f1a30',
    waist: 0.78,
    bulk: 0.82,
    chest:
      // A black gown with bare shoulders; four rows of pearls.
      shape(soft('-7.7,5! -4,4.6 0,7.4 4,4.6 7.7,5! 6,16 5.6,24 8,34! -8,34! -5.6,24 -6,16'), '#1f1a30') +
      line('M-7.2 5.4L-4.4-.2M7.2 5.4L4.4-.2', '#1f1a30', 1.2) +
      many(4, k =>
        many(9 + k, i => {
          const t = (i / (8 + k)) * 2 - 1
          return oval(
            t * (3.2 + k * 0.7),
            -0.4 + k * 1.15 + (1 - t * t) * (1.6 + k * 0.5),
            0.66,
            0.66,
            i % 3 ? '#fffaf0' : '#e8dce8',
          )
        }),
      ) +
      oval(0, 2.2, 1.3, 1.5, '#e8f6ff') +
      line('M-2 12Q-3 22-2 33M3 12Q4 22 3 33', '#4a4468', 0.4),
    hat:
      // Upswept hair, a small tiara, sunglasses.
      shape(soft('-6,-3 -6.4,-8 -5,-13 0,-16 5,-13 6.4,-8 6,-3 4,-6.4 0,-5 -4,-6.4'), '#4a2c2c') +
      line('M-4-6Q-4.6-11-1-14.6M1.6-5.6Q3.6-10 2-14.6', '#8a5a4a', 0.6) +
      shape('M-4.4-9.6L-3-12.4L-1.6-10.6L0-13.6L1.6-10.6L3-12.4L4.4-9.6Q0-11 -4.4-9.6Z', '#f4fbff') +
      shape(soft('-5.6,-2.2 -3,-2.7 -.4,-1.8 -.6,1.4 -3,2.5 -5.4,1'), '#1c1426') +
      shape(soft('5.9,-2.2 3.4,-2.7 .8,-1.8 1,1.4 3.4,2.5 5.7,1'), '#1c1426') +
      line('M-.6-.9H1', '#1c1426', 0.8) +
      line('M-4.6-1.2L-3.2-1.6M2-1.2L3.4-1.6', '#bcd0e8', 0.6) +
      line('M.2 2.2L.8 3.2L.1 3.4', '#c88a78', 0.4) +
      shape(soft('-1.4,5! -.2,4.4 .4,4.7 1,4.4 2.2,5! .4,6'), '#d83a54'),
    hold: [croissant, cup],
  })
  const bust = (x: number, y: number, s: number) =>
    group(
      `translate(${x} ${y}) scale(${s})`,
      lit(
        lamp,
        3,
        shape(
          soft('-12,-104 12,-104 14,-74 46,-54 54,-10 40,40! -40,40! -54,-10 -46,-54 -14,-74'),
          linear(-50, 0, 50, 0, [0, '#6a8ad0'], [1, '#2c3a7a']),
        ),
      ),
      many(21, i => {
        const t = (i / 20) * 2 - 1
        return oval(
          t * 40,
          -52 + (1 - t * t) * 54,
          4.6 + (1 - t * t) * 4,
          4.6 + (1 - t * t) * 4,
          i % 2 ? '#ffffff' : '#c8f0ff',
        )
      }),
      shape('M-12 10L0-2L12 10L0 34Z', '#dcf8ff'),
      line('M-12 10H12M0-2V34M-5 10L0 34L5 10', '#7ac0e8', 1.4),
    )
  const ring = (x: number, y: number, s: number, c: string) =>
    group(
      `translate(${x} ${y}) scale(${s})`,
      shape('M-26 16L-20-8H20L26 16Z', '#4a5aa8'),
      `<ellipse cx="0" cy="-14" rx="13" ry="15" fill="none" stroke="#ffe08a" stroke-width="4"/>`,
      shape('M-10-34L-5-41H5L10-34L0-22Z', c),
      line('M-10-34H10M-4-34L0-22L4-34', '#ffffff', 1),
    )
  return (
    rect(0, 0, W, 540, linear(0, 0, 0, 330, [0, '#a8c8d8'], [0.6, '#f0dcd4'], [1, '#ffe8c8'])) +
    glow(480, 280, 260, '#fff3d0', 0.95) +
    many(7, i => rect(400 + i * 24, 180 + ((i * 43) % 70), 22, 110, i % 2 ? '#c8c4d0' : '#d8d0d4')) +
    [
      [3.4, 6, -320],
      [2.1, 3.4, -520],
      [1.3, 2.1, -360],
      [0.8, 1.3, -420],
    ]
      .map(
        ([a, b, t], i) =>
          block(60, a!, b!, t!, ['#c8b8b8', '#b4b4c4', '#c4a8a0', '#a4a8bc'][i]!) +
          block(900, a!, b!, t! + 60, ['#bcb8c8', '#c8b0a8', '#a8acc0', '#b8a4a4'][i]!),
      )
      .join('') +
    shape(
      poly([at(60, 520, 0.8), at(60, 520, 9), at(900, 520, 9), at(900, 520, 0.8)]),
      linear(0, 300, 0, 540, [0, '#e8dcd8'], [1, '#8a8ca8']),
    ) +
    many(8, i => {
      const z = 0.95 * 1.36 ** i
      return shape(
        poly([at(474, 520, z), at(486, 520, z), at(486, 520, z * 1.17), at(474, 520, z * 1.17)]),
        '#fff6e8',
        'opacity=".8"',
      )
    }) +
    fog(300, 70, '#fff0e0', 0.5) +
    taxi +
    woman +
    // The pane: a reflection, and the frame of the window.
    shape('M-10 300L250 0H360L-10 430ZM560 545L960 90V150L620 545Z', '#ffffff', 'opacity=".13"') +
    rect(0, 0, 30, 540, linear(0, 0, 30, 0, [0, '#3a3a5c'], [1, '#8a8cb0'])) +
    rect(930, 0, 30, 540, linear(930, 0, 960, 0, [0, '#8a8cb0'], [1, '#3a3a5c'])) +
    rect(0, 0, W, 20, '#4a4a70') +
    // Velvet steps with what she has come for.
    shape('M-10 470H970V560H-10Z', linear(0, 470, 0, 540, [0, '#4a5cb0'], [1, '#1f2860'])) +
    rect(0, 466, W, 6, '#a8b8f0') +
    blur(
      5,
      oval(182, 500, 90, 12, '#141a48', 'opacity=".6"'),
      oval(780, 504, 90, 12, '#141a48', 'opacity=".6"'),
    ) +
    bust(170, 456, 1.18) +
    bust(800, 468, 0.98) +
    ring(324, 500, 1, '#a8f0ff') +
    ring(610, 504, 0.96, '#ffb0d0') +
    ring(668, 510, 0.9, '#b8ffd0') +
    spark(176, 486, 26) +
    spark(800, 490, 20) +
    spark(324, 464, 18) +
    spark(612, 470, 15) +
    spark(132, 424, 13) +
    many(24, () => oval(r() * W, 430 + r() * 100, 1.3, 1.3, '#ffffff', 'opacity=".9"')) +
    vignette(0.36, '#1c1c48')
  )
}
