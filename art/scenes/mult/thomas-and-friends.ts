import { type Glow, haze, round } from '../form.ts'
import {
  clip,
  dark,
  foliage,
  glow,
  group,
  H,
  light,
  line,
  linear,
  many,
  oval,
  radial,
  rect,
  sea,
  shape,
  sky,
  soft,
  vignette,
  W,
} from '../kit.ts'
import { camera, disc, joints, tile } from '../room.ts'
import { eye, scatter } from '../toon.ts'
import { barrel, drivingWheel } from '../train.ts'

const sun: Glow = { from: 215, sun: '#fff4c8', shade: '#1c2a5a', lit: 0.7, dim: 0.6 }

/** Morning by the sea: over a high stone viaduct comes a small blue tank engine with a round, friendly face, two wooden carriages behind it; a stout gentleman in a top hat, seen from behind, looks at his watch. */
export default function engineOnTheViaduct(): string {
  const cam = camera({
      eye: [4.4, 1.7, 0],
      turn: -24,
      tilt: 1,
      zoom: 1.12,
      shades: { right: -0.04, front: 0.06, top: 0.3 },
    }),
    at = (x: number, y: number, z: number) => cam.at(x, y, z) as [number, number],
    blue = '#2f7ae0',
    red = '#e0403a',
    front = 6.6

  // ---- the bay ----
  const bay =
    sky([0, '#7ac4e0'], [0.3, '#ffe4c0'], [0.5, '#ffc8a0']) +
    glow(120, 190, 330, '#fff6d0', 1) +
    oval(120, 196, 32, 32, '#ffffff') +
    haze(560, 176, 420, 16, '#fff0e4', 0.8) +
    haze(820, 120, 260, 12, '#fff6ee', 0.7) +
    sea(252, '#a8d8d8', '#2f8aa8', '#fff6d8', 130, 7, 210) +
    shape(
      soft('560,262! 640,216 720,196 800,160 900,150 980,130! 980,300! 560,300!'),
      linear(0, 150, 0, 290, [0, '#a8c88a'], [1, '#6aa07a']),
    ) +
    // A lighthouse and sails.
    group(
      'translate(600 250)',
      rect(-5, -44, 10, 46, '#ffffff'),
      rect(-5, -32, 10, 9, red),
      rect(-5, -12, 10, 8, red),
      shape('M-7-44L0-56L7-44Z', red),
    ) +
    [
      [250, 300, 1],
      [206, 276, 0.6],
      [60, 330, 1.2],
    ]
      .map(([x, y, k]) =>
        group(
          `translate(${x} ${y}) scale(${k})`,
          shape('M2-44L24-4H2Z', '#fffaf0'),
          shape('M-2-38L-16-4H-2Z', '#ffe0c0'),
          shape('M-20 0H26L18 9H-12Z', '#b8503f'),
        ),
      )
      .join('')

  // ---- the viaduct: its side with round arches, the deck with rails ----
  const wallX = 1.55,
    side = cam.rightWall(wallX, 0, 60),
    arch = (z: number) => {
      const [a, b] = [60 - z, 60 - z + 5.2]
      return `M${a} 14V3.4C${a} .2 ${b} .2 ${b} 3.400V14Z`
    },
    arches = [4.4, 11, 17.6, 24.2, 30.8, 37.4].map(z => z + 5.2),
    stone = '#d8b08a'
  const viaduct =
    shape(side('M0 0H59.5V14H0Z'), linear(500, 0, 900, 0, [0, '#c89a7a'], [1, '#e8c8a8'])) +
    line(side(joints(24, 0.1, 35.4, 13, 1.2, 0.5, 0.5)), '#8a5a54', 1.2, 'opacity=".4"') +
    // Through the arches: sea, beach, the other side of the vault.
    arches
      .map(z => {
        const d = side(arch(z))
        return (
          shape(d, linear(0, 340, 0, H, [0, '#9ad0d4'], [0.55, '#4a9cb4'], [1, '#2f7a98'])) +
          clip(
            d,
            many(12, i => oval(520 + i * 36, 400 + ((i * 47) % 130), 22, 1.8, '#fff6dc', 'opacity=".7"')),
            shape(
              side(
                `M${60 - z} 14V3.4C${60 - z} .2 ${65.2 - z} .2 ${65.2 - z} 3.4h-.9C${64.3 - z} 1 ${60 - z} 1 ${60 - z} 3.4Z`,
              ),
              '#8a5a58',
            ),
            shape(side(tile(60 - z, 3.2, 0.9, 12)), '#9a6a60'),
          ) +
          line(d, '#f0d4b0', 3)
        )
      })
      .join('') +
    shape(side('M0-.5H60V.34H0Z'), '#f0d4b0') +
    line(side('M0 .34H60'), '#8a5a54', 2) +
    shape(
      cam.flat([-1.7, 0, 1], [wallX, 0, 1], [wallX, 0, 60], [-1.7, 0, 60]),
      linear(0, 300, 0, H, [0, '#c8a890'], [1, '#8a6a64']),
    ) +
    many(70, i =>
      shape(
        cam.flat(
          [-1, 0.02, 60 - i * 0.84],
          [1, 0.02, 60 - i * 0.84],
          [1, 0.02, 59.7 - i * 0.84],
          [-1, 0.02, 59.7 - i * 0.84],
        ),
        '#6a4440',
      ),
    ) +
    [-0.62, 0.62]
      .map(
        x =>
          line(`M${at(x, 0.08, 1.3)}L${at(x, 0.08, 60)}`, '#4a3a4a', 7) +
          line(`M${at(x, 0.12, 1.3)}L${at(x, 0.12, 60)}`, '#fff4e0', 2.6),
      )
      .join('') +
    // The wall on the far side.
    cam.box([-1.75, 0, 30], [0.3, 0.55, 58], stone)

  // ---- two carriages ----
  const carriage = (z: number, k: number) =>
    [0.9, 4.2].map(d => drivingWheel(cam, 0.86, z + d, 0.34, '#5a3a44', '#e8c8a0')).join('') +
    cam.box([0, 0.6, z + 2.6], [1.9, 1.75, 5.2], k ? '#d8743a' : '#e0823f', {
      right: on =>
        shape(on(tile(0.1, 0.2, 5, 0.07)), '#ffe08a') +
        shape(on(tile(0.1, 1.1, 5, 0.07)), '#ffe08a') +
        many(
          5,
          i =>
            shape(on(tile(0.26 + i * 0.98, 0.36, 0.7, 0.62)), '#fff2cc') +
            line(on(tile(0.26 + i * 0.98, 0.36, 0.7, 0.62)), '#8a3f2c', 2),
        ),
    }) +
    cam.box([0, 2.35, z + 2.6], [2.05, 0.16, 5.3], '#f4ead8')

  // ---- the engine: wheels, boiler, side tanks, cab ----
  const paint = (c: string) => (top: number, foot: number) =>
    linear(0, top, 0, foot, [0, light(c, 0.65)], [0.18, light(c, 0.2)], [0.5, c], [1, dark(c, 0.55)])
  const post = (z: number, r: number, h: number, c: string, flare = 0.8) => {
    const [x, y] = at(0, 2.3, z),
      k = cam.size(0, 2.3, z)
    return round(
      sun,
      5,
      shape(
        soft(
          `${x - r * k},${y + 14}! ${x - r * k * flare},${y - h * k * 0.6} ${x - r * k * 1.05},${y - h * k}! ${x},${y - h * k - r * k * 0.25} ${x + r * k * 1.05},${y - h * k}! ${x + r * k * flare},${y - h * k * 0.6} ${x + r * k},${y + 14}! ${x},${y + 20}`,
        ),
        c,
      ),
    )
  }
  const number = (on: (d: string) => string) => {
    const d = 'M1.06 .34L1.3 .16H1.44V.84H1.58V.98H1.04V.84H1.2V.42L1.06 .48Z'
    return line(on(d), red, 9) + shape(on(d), '#ffd83a')
  }
  const engine =
    drivingWheel(cam, 0.92, 11.6, 0.62, blue) +
    drivingWheel(cam, 0.92, 9.9, 0.62, blue) +
    drivingWheel(cam, 0.92, 8.2, 0.62, blue) +
    line(cam.sheet([0.98, 0.5, 8.2], [0, 0, 1], [0, -1, 0])('M0 0H3.4'), '#f4f0f0', 8) +
    cam.box([0, 0.96, 9.9], [2, 0.12, 6.4], red) +
    // Cab and coal.
    cam.box([0, 1.06, 12.1], [1.96, 1.1, 1.6], blue) +
    cam.box([0, 1.06, 10.9], [1.96, 1.9, 1.3], blue, {
      right: on =>
        shape(on('M.3 .9V.5Q.65 .1 1 .5V.9Z'), '#24406a') + line(on('M.3 .9V.5Q.65 .1 1 .5V.9Z'), red, 4),
      front: on =>
        [0.4, 1.56]
          .map(x => shape(on(disc(x, 0.42, 0.2)), '#c8f0ff') + line(on(disc(x, 0.42, 0.2)), '#ffd83a', 4))
          .join(''),
    }) +
    cam.box([0, 2.96, 10.9], [2.2, 0.12, 1.7], dark(blue, 0.2)) +
    barrel(cam, [0, 1.72, 0.72], [10.3, front], (t, f, i) =>
      i % 7 === 5 ? linear(0, t, 0, f, [0, '#ffb08a'], [1, '#8a2434']) : paint(blue)(t, f),
    ) +
    post(9.2, 0.28, 0.5, '#ffc83a', 0.9) +
    cam.box([0.76, 1.08, 9], [0.4, 1.02, 2.5], blue, {
      right: on => line(on('M.12 .1H2.38V.92H.12Z'), red, 4.5) + number(on),
    }) +
    post(7.3, 0.24, 0.94, blue, 0.82)
  const [sx, sy] = at(0, 3.4, 7.3)

  // ---- the face, painted on the round door: one unit is a hundredth of a metre ----
  const [c, r, u] = [at(0, 1.72, front), at(1, 1.72, front), at(0, 2.72, front)],
    onDoor = `matrix(${(r[0] - c[0]) / 100} ${(r[1] - c[1]) / 100} ${(c[0] - u[0]) / 100} ${(c[1] - u[1]) / 100} ${c[0]} ${c[1]})`,
    skin = '#d8d4d4'
  const face = group(
    onDoor,
    round(sun, 5, oval(0, 0, 84, 84, dark(blue, 0.2))),
    oval(0, 0, 76, 76, '#1c2440'),
    round({ ...sun, dim: 0.3, shade: '#5a5a8a' }, 14, oval(0, 0, 71, 71, skin)),
    round(
      { ...sun, dim: 0.35, shade: '#5a5a8a' },
      9,
      oval(-36, 22, 22, 19, light(skin, 0.15)),
      oval(36, 22, 22, 19, light(skin, 0.15)),
    ),
    oval(-38, 22, 15, 10, '#f0988a', 'opacity=".4"') + oval(38, 22, 15, 10, '#f0988a', 'opacity=".4"'),
    eye(-23, -16, 18, 0.75, 0.1, '#14182c', 0.5),
    eye(23, -16, 18, 0.75, 0.1, '#14182c', 0.5),
    line('M-42-44Q-28-58-10-50M10-50Q28-58 42-44', '#2a2c40', 5),
    round({ ...sun, dim: 0.6 }, 5, shape(soft('0,-8 9,8 13,18 6,25 -6,25 -13,18 -9,8'), light(skin, 0.2))),
    line('M-34 36Q0 64 34 36', '#3a2a3a', 6),
    line('M-40 34q6-2 9 4M40 34q-6-2-9 4', '#3a2a3a', 4),
    line('M-12 58q12 5 24 0', dark(skin, 0.3), 3, 'opacity=".6"'),
  )
  const bumper =
    cam.box([0, 0.62, front - 0.1], [2.1, 0.42, 0.2], red, {
      front: on => line(on('M.08 .07H2.02V.35H.08Z'), '#ffd83a', 3),
    }) +
    [-0.72, 0.72]
      .map(x => {
        const [px, py] = at(x, 0.83, front - 0.6)
        return (
          round(
            sun,
            4,
            shape(
              `M${at(x, 0.98, front - 0.2)}L${px} ${py - 14}V${py + 14}L${at(x, 0.68, front - 0.2)}Z`,
              '#4a4a60',
            ),
          ) +
          round(sun, 4, oval(px, py, 22, 26, '#5a5c74')) +
          oval(px - 4, py - 5, 11, 13, '#9aa0b8', 'opacity=".5"')
        )
      })
      .join('') +
    line(`M${at(0, 0.82, front - 0.2)}q4 26 10 44q10 8 14-8`, '#3a3448', 7)
  const lampPost = (x: number) => {
    const [px, py] = at(x, 1.2, front - 0.1)
    return (
      round(sun, 3, rect(px - 8, py - 20, 16, 24, '#fff4e0', 'rx="3"')) + oval(px, py - 8, 6, 6, '#ffe27a')
    )
  }

  // ---- the gentleman in charge ----
  const gentleman = group(
    'translate(846 566)',
    shape(
      soft('-300,60! -190,-20 -90,-64 20,-80 140,-96! 140,60!'),
      linear(0, -90, 0, 20, [0, '#a8cc6a'], [1, '#4a8a54']),
    ),
    many(30, i =>
      shape(
        `M${-170 + i * 11} ${-26 - i * 2.2}q2-16 ${6 - (i % 5) * 3}-26q4 12 4 28Z`,
        i % 2 ? '#8abc5a' : '#5a9a4a',
      ),
    ),
    round(sun, 12, shape(soft('-72,30! -70,-60 -58,-104 -26,-122 26,-122 58,-104 70,-60 72,30!'), '#2c3050')),
    line('M0-108V20M-10-20L-8 24', '#14162c', 3, 'opacity=".7"'),
    round(sun, 5, shape(soft('-26,-122! 26,-122! 22,-134! -22,-134!'), '#fffaf0')),
    round(sun, 8, oval(0, -152, 31, 28, '#f0b894')),
    shape(soft('-31,-156 -20,-148 20,-148 31,-156 28,-136 14,-128 -14,-128 -28,-136'), '#8a7a74'),
    round(sun, 6, shape(soft('-30,-170! -32,-236! 0,-242 32,-236! 30,-170! 0,-164'), '#1c1e38')),
    shape('M-30-182Q0-174 30-182V-170Q0-162-30-170Z', '#5a3a5a'),
    round(sun, 4, shape(soft('-52,-170! 0,-160 52,-170! 46,-158 0,-150 -46,-158'), '#22254a')),
  )
  return (
    bay +
    viaduct +
    carriage(18.9, 1) +
    carriage(13.3, 0) +
    engine +
    // Steam over the train.
    scatter(5, 34, (q, i) => {
      const s = 20 + i * 1.3 + q() * 16,
        x = sx + i * 15 + q() * 20,
        y = sy - 12 - Math.sqrt(i) * 9 - q() * 26 + (i % 3) * 8
      return oval(
        x,
        y,
        s,
        s * 0.9,
        radial(
          x - s * 0.3,
          y - s * 0.35,
          s * 1.3,
          [0, '#ffffff', 0.98],
          [0.6, '#ffeede', 0.92],
          [1, '#d8b0bc', 0.8],
        ),
      )
    }) +
    bumper +
    lampPost(-0.8) +
    lampPost(0.8) +
    face +
    foliage(900, 470, 60, 40, '#6aa858', 4) +
    gentleman +
    // Gulls.
    [
      [214, 66, 1],
      [268, 108, 0.6],
      [150, 122, 0.8],
    ]
      .map(([x, y, k]) =>
        group(
          `translate(${x} ${y}) scale(${k})`,
          line('M-24-8Q-10-14 0 0Q10-14 24-8', '#ffffff', 6),
          line('M-24-8L-28-6M24-8L28-6', '#4a5a7a', 5),
        ),
      )
      .join('') +
    haze(120, 200, 200, 60, '#fff6d8', 0.4) +
    rect(0, 0, W, H, radial(330, 230, 760, [0.5, '#2a2a5a', 0], [1, '#2a2a5a', 0.12])) +
    vignette(0.2, '#2a1c4a')
  )
}
