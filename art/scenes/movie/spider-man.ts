import { type Lamp, pose } from '../actors.ts'
import { figure } from '../figure.ts'
import {
  beam,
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
  perspective,
  poly,
  rain,
  rect,
  shape,
  soft,
  vignette,
  W,
} from '../kit.ts'

/** A rainy back alley: somebody in a red mask hangs head down from a thread, nose to nose with a red-haired woman. */
export default function headDown(): string {
  const r = dice(40),
    at = perspective(430, 330),
    left: Lamp = { from: [0.85, -0.4], rim: '#7fe0ff', shade: '#12103e', depth: 0.55, fine: 0.4 },
    // He hangs upside down, so his light comes from below in his own eyes.
    turned: Lamp = { from: [0.8, 0.5], rim: '#ff9ad0', shade: '#12103e', depth: 0.55, fine: 0.4 }
  const wall = (s: 1 | -1, z1: number, z2: number, y1: number, y2: number, c: string, out = 0) => {
    const x = 430 + s * (430 - out)
    return shape(poly([at(x, y1, z1), at(x, y1, z2), at(x, y2, z2), at(x, y2, z1)]), c)
  }
  const bricks = (s: 1 | -1, c: string) =>
    wall(
      s,
      0.8,
      7,
      -520,
      760,
      linear(430 + s * 430, 0, 430 + s * 60, 0, [0, dark(c, 0.5)], [1, light(c, 0.06)]),
    ) +
    many(190, () => {
      const z = 0.85 + r() ** 1.8 * 3.6,
        y = -420 + Math.floor(r() * 38) * 30
      return wall(s, z, z * 1.09, y, y + 26, r() < 0.5 ? light(c, 0.12) : dark(c, 0.3))
    }) +
    many(6, i => {
      const z = 1 + (i % 3) * 0.75,
        y = i < 3 ? -290 : -20
      return (
        wall(s, z, z * 1.24, y, y + 170, '#10143c') +
        wall(s, z * 1.03, z * 1.2, y + 10, y + 160, i % 4 === 1 ? '#ffc46a' : '#2a3a7a') +
        wall(s, z, z * 1.24, y + 78, y + 86, '#10143c')
      )
    })
  // A fire escape on the right wall.
  const stairs = many(3, i => {
    const y = -250 + i * 210
    return (
      wall(1, 1.05, 2.5, y, y + 12, '#0a0c2c', 70) +
      many(12, k => {
        const z = 1.05 * 2.38 ** (k / 11)
        return line(`M${at(790, y, z)}L${at(790, y - 78, z)}`, '#0a0c2c', 3.4 / z)
      }) +
      line(`M${at(790, y - 78, 1.05)}L${at(790, y - 78, 2.5)}`, '#8fb4ff', 2.2, 'opacity=".7"') +
      line(
        `M${at(790, y, 1.2)}L${at(790, y + 210, 1.9)}M${at(790, y, 1.32)}L${at(790, y + 210, 2.1)}`,
        '#0a0c2c',
        5,
      )
    )
  })
  const mask =
    shape(soft('0,-8 4.6,-6.4 6.1,-2.4 6,-0.4 7.2,2 5.4,3 1,3.4 -4,6 -7,1 -5.6,-5.8'), '#e02c3c') +
    line('M4-6.8Q-3-4-6.9 2M0-8Q-2 0 0 3.4', '#8a1230', 0.35) +
    line('M4.6 4.6Q5.6 4.2 6.4 4.4', '#7a2c3a', 0.5) +
    shape(soft('5.2,-2.2! 3,-3.6 0.6,-2.8 1.2,0.2 3.4,1 5.2,-0.2'), '#1a1030') +
    shape(soft('4.8,-1.9! 3,-3 1.2,-2.4 1.7,-0.2 3.4,0.4 4.8,-0.5'), '#f4fbff')
  const his = group(
    'translate(358 -500) rotate(180)',
    figure(0, 0, 920, pose(0, [-14, -4], [-8, 6], [0, 0], [0, 0], 8), {
      view: 'side',
      flip: true,
      bust: true,
      lamp: turned,
      style: 'bald',
      mood: 'none',
      skin: '#e0a080',
      top: '#2a58c8',
      legs: '#2a58c8',
      hat: mask,
      chest:
        shape(soft('-3,-2 4,-2 6.4,8 5.4,22 0,33! -3,20 -3.4,8'), '#e02c3c') +
        line('M-3 4Q2 8 6 4M0-1Q2 14 0 32', '#8a1230', 0.4),
    }),
  )
  const hers = figure(538, 1078, 920, pose(4, [14, 30], [36, 146], [0, 0], [0, 0], -12), {
    view: 'side',
    flip: true,
    bust: true,
    lamp: { ...left, from: [0.8, -0.5] },
    skin: '#f2bc9c',
    hair: '#c8402a',
    style: 'long',
    mood: 'none',
    top: '#5a4a8e',
    legs: '#5a4a8e',
    waist: 0.9,
    hat:
      line('M2.6-.4Q3.8 .8 5-.2', '#5a2030', 0.55) +
      line('M2.4-2.8Q4-3.6 5.4-2.9', '#8a2c20', 0.55) +
      shape(soft('4.4,3.8! 5.6,3.2 6.3,3.5 5.9,4.1 6.2,4.7 5.4,4.9'), '#d83a54') +
      line('M-5-6Q-8 0-7 8M-2-8Q-6-2-5.4 7M1-8.4Q-3-5-3.4 0', '#ff8a5a', 0.35) +
      line('M-6 8Q-7 12-6 15M-3.6 8Q-5 12-4 15', '#8a2420', 0.35),
    chest: shape('M-1 0L4 1L5 9L1 4Z', '#f0e0f0'),
  })
  return (
    rect(
      0,
      0,
      W,
      540,
      linear(0, 0, 0, 540, [0, '#121648'], [0.55, '#4a58b8'], [0.75, '#a878d8'], [1, '#2a2468']),
    ) +
    glow(430, 330, 260, '#ff9ad8', 0.85) +
    many(5, i => rect(372 + i * 25, 190 + ((i * 37) % 60), 24, 200, i % 2 ? '#5a4aa0' : '#6a5ab4')) +
    many(22, () => rect(376 + r() * 108, 210 + r() * 120, 4, 5, '#ffe08a')) +
    bricks(-1, '#5a4486') +
    bricks(1, '#4a4a92') +
    stairs +
    shape(
      poly([at(0, 760, 0.8), at(0, 760, 7), at(860, 760, 7), at(860, 760, 0.8)]),
      linear(0, 390, 0, 540, [0, '#c88ae0'], [1, '#2a2468']),
    ) +
    beam([430, 300], [430, 560], 30, 420, '#ffb0e0', 0.4, 16) +
    // A neon tube far down the alley.
    blur(6, line(`M${at(90, 40, 2.6)}L${at(90, 180, 2.6)}`, '#ff5ab0', 12)) +
    line(`M${at(90, 40, 2.6)}L${at(90, 180, 2.6)}`, '#fff0fa', 4) +
    rain(8, 80, 0.1, 0.4) +
    his +
    hers +
    rain(21, 60, 0.1, 0.55) +
    many(40, () => {
      const x = 250 + r() * 440,
        s = 1 + r() * 2
      return oval(x, 60 + r() * 420, s, s * 1.3, '#e8fbff', 'opacity=".8"')
    }) +
    vignette(0.5, '#080a30')
  )
}
