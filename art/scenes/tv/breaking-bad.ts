import { actor, type Lamp, pose } from '../actors.ts'
import { face } from '../faces.ts'
import {
  blur,
  cloud,
  dark,
  dice,
  glow,
  group,
  light,
  line,
  linear,
  many,
  oval,
  type Pt,
  poly,
  rect,
  shape,
  sky,
  soft,
  vignette,
} from '../kit.ts'
import { camera, disc, type Sheet, tile } from '../room.ts'
import { spark } from '../toon.ts'

/** Hot noon in the desert: two people in yellow suits before a smoking camper; one holds a blue crystal up to the sun, a tray of them lies on the table. */
export default function desertCamper(): string {
  const r = dice(31),
    lamp: Lamp = { from: [0.6, -0.8], rim: '#fffbd8', shade: '#5a2a4a', depth: 0.4, fine: 0.7 },
    cam = camera({ eye: [0, 1.25, 0], tilt: -2, shades: { front: 0, left: -0.24, right: 0.2, top: 0.35 } }),
    cream = '#e8dcbc',
    suit = '#f4c62a'
  const wheel = (on: Sheet, x: number) =>
    shape(on(disc(x, 2.62, 0.46)), '#2a1c24') +
    shape(on(disc(x, 2.62, 0.25)), '#c8bca4') +
    shape(on(disc(x, 2.62, 0.09)), '#5a4a48')
  const pane = (on: Sheet, x: number, y: number, w: number, h: number) =>
    shape(on(tile(x - 0.06, y - 0.06, w + 0.12, h + 0.12)), '#9a8a70') +
    shape(on(tile(x, y, w, h)), '#4a7a94') +
    shape(
      on(`M${x + w * 0.15} ${y + h}L${x + w * 0.5} ${y}H${x + w * 0.8}L${x + w * 0.45} ${y + h}Z`),
      '#b8e0e4',
      'opacity=".7"',
    )
  const flank = (on: Sheet) =>
    shape(on('M0 1.5H4.3L5 1.86H6.8V2.12H4.8L4.1 1.76H0Z'), '#a8502e') +
    shape(on('M0 1.84H4L4.7 2.2H6.8V2.34H4.6L3.9 1.98H0Z'), '#e09a3c') +
    shape(on(tile(0, 2.42, 6.8, 0.14)), '#6a5a4c') +
    pane(on, 0.5, 0.55, 1.1, 0.6) +
    pane(on, 3.3, 0.55, 0.9, 0.6) +
    pane(on, 5.5, 0.5, 0.9, 0.75) +
    // The side door is open; a sheet of plastic hangs inside.
    shape(on(tile(2.05, 0.4, 0.85, 2)), '#3a2630') +
    shape(on('M2.1 .4H2.6Q2.5 1.4 2.66 2.4H2.1Z'), '#c8e8e4', 'opacity=".5"') +
    many(5, i => shape(on(disc(4.5 + i * 0.13 + (i % 2) * 0.05, 1.25 + (i % 3) * 0.1, 0.035)), '#2a1c24')) +
    wheel(on, 1.3) +
    wheel(on, 5.4)
  const nose = (on: Sheet) =>
    pane(on, 0.2, 0.5, 1.9, 0.85) +
    line(on('M1.15 .5V1.35'), '#9a8a70', 5) +
    shape(on(tile(0.5, 1.75, 1.3, 0.3)), '#5a4c48') +
    line(on('M.5 1.85H1.8M.5 1.95H1.8'), '#c8bca4', 2) +
    shape(on(disc(0.3, 1.9, 0.14)), '#fff6c0') +
    shape(on(disc(2, 1.9, 0.14)), '#fff6c0') +
    shape(on(tile(0, 2.3, 2.3, 0.2)), '#8a8078')
  const flask = (x: number, y: number, s: number, c: string) =>
    group(
      `translate(${x} ${y}) scale(${s})`,
      shape('M-8-62H8V-36L30-4C32 0 30 4 26 4H-26C-30 4-32 0-30-4L-8-36Z', '#e8f6ff', 'opacity=".55"'),
      shape(
        'M-19-20H19L30-4C32 0 30 4 26 4H-26C-30 4-32 0-30-4Z',
        linear(0, -20, 0, 4, [0, light(c, 0.3)], [1, c]),
      ),
      line('M-8-62V-36L-29-5M-11-62H11', '#ffffff', 3, 'opacity=".9"'),
      oval(-6, -10, 3, 3, '#fff', 'opacity=".7"'),
      oval(7, -14, 2, 2, '#fff', 'opacity=".7"'),
    )
  const crystal = (x: number, y: number, s: number) => {
    const p = (dx: number, dy: number): Pt => [x + dx * s, y + dy * s]
    const c = ['#2aa8f0', '#5ac8ff', '#1f80d0', '#8fe4ff'][Math.floor(r() * 4)]!
    return (
      shape(poly([p(-1, 0), p(-0.4, -1.1), p(0.7, -0.8), p(1, 0.3), p(0.1, 0.7)]), c) +
      shape(poly([p(-0.4, -1.1), p(0.7, -0.8), p(0.1, -0.1)]), '#d8f8ff') +
      shape(poly([p(-1, 0), p(-0.4, -1.1), p(0.1, -0.1), p(0.1, 0.7)]), light(c, 0.3))
    )
  }
  const mask =
    shape(soft('-5.6,-3 0,-5 5.6,-3 5.4,3 3,7.6 0,8.6 -3,7.6 -5.4,3'), '#4a5260') +
    oval(-2.5, -0.6, 2.2, 2, '#9fe0f0') +
    oval(2.5, -0.6, 2.2, 2, '#9fe0f0') +
    line('M-3.6-1.4L-2.4-2M1.4-1.4L2.6-2', '#ffffff', 0.6) +
    oval(0, 4.6, 1.9, 1.8, '#2a2c3a') +
    oval(-4.4, 5.2, 2.3, 2.2, '#d8506a') +
    oval(4.4, 5.2, 2.3, 2.2, '#d8506a')
  const hood = shape(
    soft('-7.6,9 -8,-2 -5.6,-8.6 0,-10.6 5.6,-8.6 8,-2 7.6,9 5,8 6,0 4.4,-5 0,-6.6 -4.4,-5 -6,0 -5,8'),
    suit,
  )
  const zip =
    line('M0 2V33', '#b8860c', 0.8) +
    line('M-7 12Q-4 14-3 12M7 13Q4 15 3 13M-6 26L-2 28M6 25L2 27', '#c8921a', 0.6) +
    shape('M-8.6 31H8.6V33.4H-8.6Z', '#d8a51c')
  const smoke = (x: number, y: number) =>
    blur(
      5,
      ...Array.from({ length: 14 }, (_, i) =>
        oval(
          x - i * i * 1.5 - i * 5,
          y - i * 13,
          13 + i * 4.6,
          11 + i * 3.6,
          i % 2 ? '#fff6c8' : '#d0e0a0',
          `opacity="${(0.85 - i * 0.05).toFixed(2)}"`,
        ),
      ),
    )
  const [sx, sy] = cam.at(-3.1, 3.5, 10.9)
  return (
    sky([0, '#2f8fc0'], [0.3, '#8fd0d0'], [0.5, '#fbeab0'], [0.58, '#f8c888']) +
    glow(740, 70, 400, '#fffbdc', 1) +
    oval(740, 70, 36, 36, '#fffef4') +
    cloud(120, 96, 300, '#fffaf0', '#c8dcd4', 4, 0.85) +
    cloud(500, 60, 190, '#fffaf0', '#c8dcd4', 8, 0.6) +
    // Table mountains in two rows of haze.
    shape(
      'M-10 310L30 226L150 220L176 262L250 268L280 310ZM590 310L630 238L700 230L716 180L880 174L902 250L970 262V310Z',
      linear(0, 174, 0, 310, [0, '#c0745e'], [1, '#f0c090']),
    ) +
    shape(
      'M30 226L150 220L176 262L140 246L110 262L80 240L52 258ZM716 180L880 174L902 250L860 222L830 240L790 214L760 236Z',
      '#a85a4c',
      'opacity=".7"',
    ) +
    line('M20 270H190M700 212H890M640 262H900', '#8f4438', 3, 'opacity=".3"') +
    rect(0, 300, 960, 250, linear(0, 300, 0, 540, [0, '#f0c080'], [0.4, '#d8945a'], [1, '#9a5840'])) +
    many(60, () => {
      const t = r() ** 1.4,
        x = r() * 960,
        y = 306 + t * 170,
        s = 4 + t * 17
      return (
        oval(x + s * 0.4, y + 1, s * 1.4, s * 0.2, '#8a4a40', 'opacity=".35"') +
        line(
          many(
            5,
            i =>
              `M${x} ${y}q${(i - 2) * s * 0.2} ${-s * 0.5} ${(i - 2) * s * 0.42} ${-s * (0.8 - Math.abs(i - 2) * 0.12)}`,
          ),
          r() < 0.6 ? '#8a9a52' : '#b8a860',
          1 + t * 2.2,
        )
      )
    }) +
    [
      [44, 372, 1.05],
      [928, 350, 0.8],
      [560, 312, 0.3],
    ]
      .map(([x, y, k]) =>
        group(
          `translate(${x} ${y}) scale(${k})`,
          line('M0 0V-104M0-44H-26V-76M0-28H24V-62', '#4a7a4a', 18),
          line('M5-2V-102M-21-48V-74M29-32V-60', '#c8e08a', 3),
        ),
      )
      .join('') +
    smoke(sx, sy) +
    blur(
      6,
      shape(cam.flat([-5.4, 0, 10.6], [1.6, 0, 8], [2.4, 0, 9], [-4, 0, 12]), '#6a3040', 'opacity=".6"'),
    ) +
    cam.box([-3.1, 3.06, 10.9], [1.1, 0.3, 0.9], '#c8bc9c', {}, -17) +
    cam.box([0.1, 3.06, 10], [0.7, 0.24, 0.7], '#c8bc9c', {}, -17) +
    cam.box([-1.95, 0.44, 10.4], [6.8, 2.62, 2.3], cream, { front: flank, right: nose }, -17) +
    // The teacher has pushed the hood back and looks through his work; the pupil keeps the mask on.
    blur(8, oval(660, 540, 110, 12, '#5a2434', 'opacity=".6"')) +
    blur(8, oval(850, 540, 100, 12, '#5a2434', 'opacity=".6"')) +
    actor(848, 600, 440, pose(0, [-22, 30, 1, 0.8], [24, 6], [-6, -3], [6, 3]), {
      lamp,
      style: 'bald',
      mood: 'none',
      skin: '#f0c8a4',
      top: suit,
      legs: suit,
      bulk: 1.22,
      chest: zip,
      hat: hood + mask,
    }) +
    actor(662, 606, 470, pose(-2, [-16, -6], [34, 158, 1, 1], [-6, -3], [6, 3]), {
      lamp,
      skin: '#f0c4a0',
      face: face({
        skin: '#f4c8a4',
        hair: '#8a5a3a',
        style: 'bald',
        beard: 'moustache',
        glasses: 'square',
        turn: 0.5,
        gaze: [0.6, -0.9],
        mouth: 'wry',
        worry: -0.3,
        age: 0.8,
        iris: '#5a7a4a',
      }),
      hat: hood,
      top: suit,
      legs: suit,
      bulk: 1.18,
      chest:
        zip +
        shape(soft('-6,-1 0,2.6 6,-1 7.4,2.4 4,5.4 0,6.2 -4,5.4 -7.4,2.4'), light(suit, 0.25)) +
        line('M-6 2Q0 5.6 6 2', '#b8860c', 0.5),
    }) +
    glow(770, 206, 130, '#a8ecff', 0.9) +
    group(
      'translate(770 222) rotate(14)',
      shape('M-22 4L-13-34L6-46L22-18L14 16L-6 20Z', '#3ab8f8'),
      shape('M-13-34L6-46L2-10Z', '#e8fbff'),
      shape('M-22 4L-13-34L2-10L-6 20Z', '#8fe0ff'),
      shape('M2-10L22-18L14 16Z', '#1f88d8'),
    ) +
    spark(779, 182, 26) +
    spark(750, 230, 13) +
    // The table in front.
    shape('M-10 548L28 452H520L570 548Z', linear(0, 452, 0, 540, [0, '#b8c4d0'], [1, '#5a6478'])) +
    line('M28 452H520', '#f4faff', 5) +
    blur(6, oval(290, 520, 210, 12, '#2a2c48', 'opacity=".5"')) +
    flask(92, 498, 1.5, '#3fa8e0') +
    line('M92 402C92 366 170 360 178 408L196 440', '#e8f6ff', 6, 'opacity=".85"') +
    flask(480, 506, 1.2, '#f0c03a') +
    shape('M158 496L172 452H408L424 496V512H158Z', '#e8f0f8') +
    many(64, i => crystal(188 + ((i * 47) % 216), 456 + (i % 8) * 5 + r() * 4, 9 + r() * 11)) +
    shape('M156 496H426V520H156Z', linear(0, 496, 0, 520, [0, '#ffffff'], [1, '#94a4b8'])) +
    spark(250, 448, 15) +
    spark(350, 462, 11) +
    vignette(0.3, dark('#4a1224', 0.1))
  )
}
