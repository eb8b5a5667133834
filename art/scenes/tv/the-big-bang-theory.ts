import { actor, type Lamp, lit, pose } from '../actors.ts'
import { face } from '../faces.ts'
import {
  blur,
  clip,
  dark,
  dice,
  glow,
  light,
  line,
  linear,
  many,
  oval,
  radial,
  rect,
  shape,
  skyline,
  soft,
  vignette,
} from '../kit.ts'
import { camera, disc, joints, type Sheet, type Spot, tile } from '../room.ts'

/** Evening in a cluttered flat, seen from above: a thin man points at his corner of the brown sofa, where the blonde neighbour sits with a takeaway box. */
export default function thatIsMySpot(): string {
  const r = dice(73),
    cam = camera({
      eye: [0.35, 2.35, -0.9],
      tilt: 15,
      turn: -4,
      zoom: 0.96,
      shades: { left: -0.1, right: -0.3, top: 0.24 },
    }),
    lamp: Lamp = { from: [-0.5, -0.86], rim: '#ffe6a8', shade: '#1c1a48', depth: 0.42, fine: 0.8 },
    leather = '#8a4a2c',
    back = cam.wall(5, 3, -3.6)
  const shelf = (on: Sheet, w: number, rows: number) =>
    many(rows, j => {
      const y = 0.08 + j * 0.42
      return (
        shape(on(tile(0.06, y, w - 0.12, 0.37)), '#2a1c30') +
        many(Math.floor((w - 0.2) / 0.075), i =>
          r() < 0.86
            ? shape(
                on(tile(0.08 + i * 0.075, y + 0.06 + r() * 0.09, 0.06, 0.28 - r() * 0.01)),
                ['#c8404a', '#3a7ac8', '#e8b83a', '#4aa070', '#e8e0d0', '#8a5ac0'][Math.floor(r() * 6)]!,
              )
            : '',
        )
      )
    })
  // The spiral of coloured balls, as high as a man.
  const helix = many(19, i => {
    const a = i * 0.62,
      y = 0.3 + i * 0.098
    const ball = (s: number, c: string) => {
      const spot: Spot = [-2.02 + Math.cos(a) * 0.23 * s, y, 3.7 + Math.sin(a) * 0.23 * s],
        [px, py] = cam.at(...spot),
        d = cam.size(...spot) * 0.062
      return oval(
        px,
        py,
        d,
        d,
        radial(px - d * 0.35, py - d * 0.4, d * 1.4, [0, light(c, 0.6)], [0.5, c], [1, dark(c, 0.45)]),
      )
    }
    const [x1, y1] = cam.at(-2.02 - Math.cos(a) * 0.23, y, 3.7 - Math.sin(a) * 0.23),
      [x2, y2] = cam.at(-2.02 + Math.cos(a) * 0.23, y, 3.7 + Math.sin(a) * 0.23),
      rod = line(`M${x1} ${y1}L${x2} ${y2}`, '#e8e0f0', 4),
      one = ball(1, ['#ff4a5a', '#3a9aff'][i % 2]!),
      two = ball(-1, ['#ffd02a', '#4ad07a'][i % 2]!)
    return Math.sin(a) > 0 ? one + rod + two : two + rod + one
  })
  const formulas = (on: Sheet) =>
    shape(on(tile(0, 0, 1.5, 1)), linear(560, 100, 760, 260, [0, '#ffffff'], [1, '#dce8f0'])) +
    line(on(tile(0, 0, 1.5, 1)), '#8a94a8', 6) +
    line(
      on(
        'M.12 .2L.2 .12L.28 .2M.2 .12V.34M.38 .16H.52M.38 .24H.52M.62 .34C.7 .34 .66 .1 .74 .1M.84 .14L.94 .32M.94 .14L.84 .32M1.06 .12V.32M1 .22H1.12M1.22 .3Q1.3 .06 1.38 .3',
      ),
      '#2a4a9a',
      2.6,
    ) +
    line(
      on(
        'M.14 .52L.24 .74M.24 .52L.14 .74M.34 .63H.46M.56 .52H.72L.6 .63L.72 .74H.56M.84 .5V.76M.84 .5H.96M.84 .62H.94',
      ),
      '#c83a4a',
      2.6,
    ) +
    line(on(`${disc(1.2, 0.68, 0.16, 0.07)}${disc(1.2, 0.68, 0.07, 0.17)}M.14 .88H.8`), '#2a8a5a', 2.6)
  const box = (x: number, z: number, turn: number, y = 0.46) =>
    cam.box(
      [x, y, z],
      [0.13, 0.12, 0.13],
      '#fff6ec',
      { front: on => shape(on(disc(0.065, 0.06, 0.035)), '#e83a3a') },
      turn,
    )
  const sofaX = -0.1,
    [gx, gy] = cam.at(-0.74, 0.5, 3.42),
    g = cam.size(-0.74, 0.9, 3.42)
  return (
    rect(0, 0, 960, 540, '#3a2a44') +
    shape(back(tile(0, 0, 8, 3)), linear(0, 0, 960, 0, [0, '#3f8a8c'], [0.5, '#5aa8a0'], [1, '#2a5f74'])) +
    // Big windows: the city at nightfall, a telescope in front.
    shape(back(tile(2.05, 0.35, 2.5, 1.55)), linear(0, 0, 0, 200, [0, '#2a3a8a'], [1, '#ff9a7a'])) +
    clip(back(tile(2.05, 0.35, 2.5, 1.55)), skyline(12, 168, 120, '#2c2a5e', '#ffd88a', 0.9)) +
    line(back('M2.05 .35H4.55V1.9H2.05ZM2.88 .35V1.9M3.72 .35V1.9M2.05 1.1H4.55'), '#f0e4d0', 6) +
    formulas(cam.wall(4.9, 2.35, 1.35)) +
    cam.box([-3, 0, 4.7], [1, 2.4, 0.4], '#7a4a3a', { front: on => shelf(on, 1, 5) }) +
    cam.box([3.2, 0, 4.4], [0.9, 2.2, 0.5], '#7a4a3a', {
      front: on => shelf(on, 0.9, 5),
      left: on => line(on(tile(0.05, 0.05, 0.4, 2.1)), '#4a2a2c', 2),
    }) +
    shape(cam.floor(0, -4, 5)(tile(0, 0, 9, 6)), linear(0, 300, 0, 540, [0, '#c8905a'], [1, '#7a4638'])) +
    line(cam.floor(0, -4, 5)(joints(0, 0, 9, 6, 9, 0.18)), '#6a3a30', 1.4, 'opacity=".5"') +
    shape(cam.floor(0.01, -2, 3.9)(tile(0, 0, 4.1, 3.2)), '#b83a48') +
    line(
      cam.floor(0.01, -2, 3.9)(`${tile(0.12, 0.12, 3.86, 2.96)}${tile(0.24, 0.24, 3.62, 2.72)}`),
      '#ffc88a',
      3,
    ) +
    many(24, i =>
      shape(
        cam.floor(0.01, -2, 3.9)(disc(0.5 + (i % 8) * 0.44, 0.6 + Math.floor(i / 8) * 0.9, 0.1, 0.14)),
        '#f0a04a',
        'opacity=".6"',
      ),
    ) +
    // Telescope, spiral, floor lamp.
    (() => {
      const [a, b] = [cam.at(0.55, 1.25, 4.5), cam.at(0.95, 1.66, 4.55)]
      return (
        line(
          `${cam.flat([0.6, 1.2, 4.5], [0.3, 0, 4.3])}${cam.flat([0.6, 1.2, 4.5], [0.9, 0, 4.3])}${cam.flat([0.6, 1.2, 4.5], [0.62, 0, 4.8])}`,
          '#3a2a30',
          5,
        ) +
        line(`M${a[0]} ${a[1]}L${b[0]} ${b[1]}`, '#e8ecf4', 20) +
        line(`M${a[0]} ${a[1] + 4}L${b[0]} ${b[1] + 4}`, '#8a94b0', 6) +
        line(`M${b[0] - 8} ${b[1] + 7}L${b[0]} ${b[1]}`, '#3a5ab0', 24)
      )
    })() +
    blur(4, oval(...(cam.at(-2.02, 0, 3.7) as [number, number]), 60, 14, '#3a1c2c', 'opacity=".6"')) +
    cam.box([-2.02, 0, 3.7], [0.5, 0.16, 0.5], '#4a3a50') +
    helix +
    glow(...(cam.at(1.62, 1.62, 4) as [number, number]), 210, '#ffd070', 0.8) +
    line(cam.flat([1.62, 0, 4], [1.62, 1.6, 4]), '#5a3a2c', 6) +
    (() => {
      const [x, y] = cam.at(1.62, 1.62, 4)
      return (
        shape(
          `M${x - 36} ${y + 28}L${x - 22} ${y - 28}H${x + 22}L${x + 36} ${y + 28}Z`,
          linear(0, y - 28, 0, y + 28, [0, '#fff6cc'], [1, '#ffc05a']),
        ) + oval(x, y + 28, 36, 7, '#fffbe0')
      )
    })() +
    // The sofa, and she in the corner that is taken.
    blur(
      7,
      shape(
        cam.flat([sofaX - 1.3, 0, 2.9], [sofaX + 1.3, 0, 2.9], [sofaX + 1.3, 0, 3.8], [sofaX - 1.3, 0, 3.8]),
        '#3a1424',
        'opacity=".7"',
      ),
    ) +
    cam.box([sofaX, 0.1, 3.85], [2.3, 0.86, 0.26], leather, {
      front: on => line(on('M.77 0V.86M1.53 0V.86'), dark(leather, 0.45), 3),
    }) +
    cam.box([sofaX, 0.1, 3.42], [2.1, 0.36, 0.82], light(leather, 0.06), {
      top: on => line(on('M.7 0V.82M1.4 0V.82'), dark(leather, 0.4), 3),
      front: on => line(on('M.7 0V.36M1.4 0V.36M0 .16H2.1'), dark(leather, 0.4), 2.4),
    }) +
    cam.box([sofaX - 1.16, 0.1, 3.45], [0.24, 0.56, 0.92], leather) +
    cam.box(
      [sofaX + 0.5, 0.47, 3.68],
      [0.4, 0.34, 0.12],
      '#3f8ab0',
      { front: on => line(on('M0 .1H.4M0 .2H.4'), '#ffe0a0', 4) },
      8,
    ) +
    actor(
      gx,
      gy,
      g * 1.72,
      pose(0, [-16, 40, 1, 0.9], [26, -150, 0.9, 0.7], [-7, 2, 0.36, 0.94], [7, -2, 0.36, 0.94]),
      {
        on: 'hips',
        lamp,
        skin: '#f4c8a4',
        face: face({
          skin: '#f8d0b0',
          hair: '#f4cc68',
          style: 'long',
          turn: 0.5,
          gaze: [0.8, -0.2],
          mouth: 'smile',
          lips: '#d8506a',
          iris: '#4aa070',
        }),
        top: '#ff7a9a',
        legs: '#4a7ac0',
        shoes: '#fff0e8',
        waist: 0.86,
        sleeves: 'short',
        chest: line('M-3 .6Q0 5 3 .6', '#f4c8a4', 2) + oval(0, 14, 3, 3, '#ffd8e0'),
        hold: [
          shape('M-5-6H4L2.4 4H-3.4Z', '#fff6ec') +
            oval(-0.6, -1, 1.6, 1.6, '#e83a3a') +
            line('M-2-6L-6-14M1-6L-1-15', '#c8925a', 1),
          '',
        ],
      },
    ) +
    cam.box([sofaX + 1.16, 0.1, 3.45], [0.24, 0.56, 0.92], leather) +
    // Low table with supper for everybody.
    cam.box([-0.05, 0, 2.35], [1.5, 0.4, 0.62], '#a8683c', {
      top: on =>
        line(on(tile(0.04, 0.04, 1.42, 0.54)), '#d89a60', 2) +
        shape(on(tile(0.2, 0.12, 0.34, 0.24)), '#2a3a5a') +
        line(on('M.24 .18H.48M.24 .24H.42M.24 .3H.46'), '#7fe0ff', 2) +
        shape(on(disc(1.16, 0.36, 0.14, 0.1)), '#ffffff') +
        shape(on(disc(1.16, 0.36, 0.1, 0.07)), '#e8a04a'),
    }) +
    box(0.02, 2.44, 12, 0.4) +
    box(0.2, 2.3, -20, 0.4) +
    box(0.26, 2.52, 30, 0.4) +
    cam.box([0.5, 0.4, 2.2], [0.09, 0.16, 0.09], '#e83a4a') +
    // He stands on the carpet, one arm stretched out.
    blur(6, oval(...(cam.at(1.12, 0, 2.32) as [number, number]), 62, 13, '#3a1424', 'opacity=".7"')) +
    actor(...cam.foot(1.12, 2.3, 1.9), pose(3, [84, 88], [20, 10], [-7, -3], [7, 3], 4), {
      view: 'side',
      flip: true,
      lamp,
      skin: '#f4cca8',
      hair: '#4a2e20',
      style: 'short',
      mood: 'shock',
      top: '#e8b82a',
      legs: '#8a7a6a',
      shoes: '#5a3a2c',
      bulk: 0.86,
      chest:
        shape('M-6 0H6L6.4 33H-6Z', '#2f9a50') +
        shape(soft('0,8! 4.4,11 5,17 4,21! 0,23! -3,16'), '#ffe060') +
        line('M1 12L3.4 15L1 18', '#c83a3a', 1),
      hold: [line('M0 2L0 8.4', '#f4cca8', 1.9), ''],
      hat: shape(soft('5.6,-3.4 5,-7.6 0,-9.6 -5.6,-7.6 -7.2,-2 -5.6,0 -3,-3.4 2,-4'), '#4a2e20'),
    }) +
    // A friend with thick glasses on the floor would rather eat.
    actor(
      ...(cam.at(-1.62, 0.16, 2.1) as [number, number]),
      cam.size(-1.62, 0.6, 2.1) * 1.66,
      pose(4, [40, 96], [36, 110], [94, -40], [104, -56], 6),
      {
        view: 'side',
        on: 'hips',
        lamp,
        skin: '#e8bc98',
        hair: '#2a1c1c',
        style: 'curls',
        mood: 'calm',
        top: '#6a4a8a',
        legs: '#5a5a40',
        shoes: '#3a2c2c',
        chest: shape('M-1 0H4L5 31H0Z', '#3aa0b0'),
        hat: `<rect x="1.6" y="-2.4" width="4.6" height="4" rx="1.2" fill="#cfe8ff" fill-opacity=".4" stroke="#1c1418" stroke-width=".9"/>${line('M1.6-.8L-2-.4', '#1c1418', 0.8)}`,
        hold: ['', shape('M-3-5H4L3 3H-2Z', '#fff6ec') + oval(0.5, -1, 1.4, 1.4, '#e83a3a')],
      },
    ) +
    lit(lamp, 1, shape(cam.flat([-0.02, 0, 1.5], [0.3, 0, 1.46], [0.32, 0, 1.6], [0, 0, 1.64]), '#f4f0e8')) +
    vignette(0.42, '#160a2a')
  )
}
