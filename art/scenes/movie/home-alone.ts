import { type Lamp, pose } from '../actors.ts'
import { face } from '../faces.ts'
import { figure } from '../figure.ts'
import { round } from '../form.ts'
import {
  dark,
  dice,
  glow,
  group,
  light,
  line,
  linear,
  many,
  mix,
  oval,
  rect,
  shape,
  soft,
  vignette,
} from '../kit.ts'
import { camera, joints, tile } from '../room.ts'
import { rough } from '../surface.ts'

/** From the top of the stairs, over a small boy's shoulder: a paint can swings on its rope towards two burglars who throw up their hands; garlands on the banisters, a Christmas tree in the hall. */
export default function paintCan(): string {
  const r = dice(24),
    view = camera({ eye: [0, 2.3, 0], tilt: 31 }),
    lamp: Lamp = { from: [-0.2, -0.98], rim: '#ffe6a8', shade: '#3a0f2e', depth: 0.58, edge: 0.9 },
    warm = { from: 260, sun: '#ffe6a8', shade: '#3a0f2e', lit: 0.85, dim: 0.9 },
    hues = ['#ff5a4a', '#ffd23a', '#4fb0ff', '#6fe07a'],
    down = (i: number): [number, number] => [1.5 + i * 0.34, -i * 0.2] // depth and height of a step
  const [bottomZ, bottomY] = down(14)
  // ---- hall below: floor, front door, tree ----
  const wallZ = bottomZ + 3.4,
    back = view.wall(wallZ, bottomY + 4.2, -4),
    hall =
      shape(back('M-4-3H12V4.2H-4Z'), linear(0, 0, 0, 300, [0, '#d8805c'], [1, '#a8483c'])) +
      many(18, i => shape(back(tile(-2 + i * 0.7, -3, 0.34, 7.2)), '#ffd0a0', 'opacity=".14"')) +
      shape(back(tile(3.1, 1.7, 1.8, 2.5)), '#fff0dc') +
      shape(back(tile(3.26, 1.86, 1.48, 2.34)), '#2c7a5c') +
      shape(back(tile(3.44, 2.04, 0.5, 0.9) + tile(4.06, 2.04, 0.5, 0.9)), '#8cc0e8') +
      many(24, i => {
        const a = (i / 24) * 6.283,
          [x, y] = view.at(0 + Math.cos(a) * 0.34, bottomY + 1.25 + Math.sin(a) * 0.34, wallZ - 0.05)
        return oval(x, y, 9, 8, i % 5 ? mix('#1f6a3e', '#5fae4e', r()) : '#e83a44')
      }) +
      shape(
        view.floor(bottomY, -5, wallZ)('M0 0H10V3.8H0Z'),
        linear(0, 230, 0, 400, [0, '#c87a54'], [1, '#7a3c44']),
      ) +
      line(view.floor(bottomY, -5, wallZ)(joints(0, 0, 10, 3.8, 0.8, 0.8)), '#5a2838', 1.2, 'opacity=".5"')
  const [tx, ty] = view.at(2.7, bottomY, bottomZ + 2),
    tree = group(
      `translate(${tx.toFixed(0)} ${ty.toFixed(0)})`,
      glow(0, -90, 150, '#ffd070', 0.5),
      many(6, j =>
        round(
          warm,
          8,
          rough(
            { grain: 9, height: 0.9, seed: j + 2 },
            shape(
              soft(
                `0,${-196 + j * 20}! ${30 + j * 12},${-120 + j * 24} ${16 + j * 8},${-126 + j * 24} 0,${-112 + j * 24} ${-16 - j * 8},${-126 + j * 24} ${-30 - j * 12},${-120 + j * 24}`,
              ),
              '#2c7a4c',
            ),
          ),
        ),
      ),
      many(24, i => {
        const t = (i % 6) / 6,
          x = (((i * 37) % 100) / 50 - 1) * (20 + t * 66),
          c = hues[i % 4]!
        return glow(x, -150 + t * 146, 13, c, 0.9) + oval(x, -150 + t * 146, 3.4, 3.8, light(c, 0.4))
      }),
      glow(0, -198, 34, '#fff0a0', 0.95),
      shape('M0-216L5-202L20-201L8-192L13-178L0-187L-13-178L-8-192L-20-201L-5-202Z', '#ffe070'),
    )
  // ---- the flight of stairs with its red runner ----
  const stairs = Array.from({ length: 15 }, (_, k) => 14 - k)
    .map(i => {
      const [z, y] = down(i)
      return (
        shape(view.flat([-1.25, y, z], [1.25, y, z], [1.25, y, z + 0.34], [-1.25, y, z + 0.34]), '#c88c64') +
        shape(
          view.flat([-0.8, y, z], [0.8, y, z], [0.8, y, z + 0.34], [-0.8, y, z + 0.34]),
          linear(0, view.at(0, y, z + 0.34)[1], 0, view.at(0, y, z)[1], [0, '#e8505a'], [1, '#a8243c']),
        ) +
        line(view.flat([-1.25, y, z + 0.34], [1.25, y, z + 0.34]).replace('Z', ''), '#5a1c30', 2.4)
      )
    })
    .join('')
  const side = (s: 1 | -1) => {
    const x = s * 1.25,
      posts = Array.from({ length: 14 }, (_, k) => 13 - k)
        .map(i => {
          const [z, y] = down(i),
            [ax, ay] = view.at(x, y, z + 0.1),
            [bx, by] = view.at(x, y + 0.9, z + 0.1),
            w = view.size(x, y, z) * 0.045
          return (
            line(`M${ax.toFixed(1)} ${ay.toFixed(1)}L${bx.toFixed(1)} ${by.toFixed(1)}`, '#fff0e0', w) +
            oval((ax + bx) / 2, (ay + by) / 2, w * 0.9, w * 1.7, '#f0d4c4')
          )
        })
        .join(''),
      rail = (i: number) => {
        const [z, y] = down(i)
        return view.at(x, y + 0.92, z + 0.1)
      },
      wall = view.flat(
        [x, down(0)[1] - 1, down(0)[0] - 0.2],
        [x, down(0)[1], down(0)[0] - 0.2],
        [x, bottomY, bottomZ + 0.2],
        [x, bottomY - 0.2, bottomZ + 0.2],
      )
    return (
      shape(wall, '#e8b894') +
      posts +
      line(
        `M${rail(-1)
          .map(v => v!.toFixed(0))
          .join(' ')}L${rail(14)
          .map(v => v!.toFixed(0))
          .join(' ')}`,
        '#a8603c',
        13,
      ) +
      line(
        `M${rail(-1)
          .map(v => v!.toFixed(0))
          .join(' ')}L${rail(14)
          .map(v => v!.toFixed(0))
          .join(' ')}`,
        '#ffd0a0',
        3,
      ) +
      many(100, k => {
        const t = 0.2 + (k / 100) * 13,
          [px, py] = rail(t),
          f = view.size(x, 0, 1.5 + t * 0.34) * 0.05,
          sag = Math.abs(Math.sin(t * 0.9)) * f * 2.6,
          q = r() * 6.3
        return line(
          `M${px.toFixed(0)} ${(py + sag).toFixed(0)}l${(Math.cos(q) * f).toFixed(1)} ${(Math.sin(q) * f).toFixed(1)}`,
          mix('#1f6a3e', '#6fc05e', r()),
          f * 0.24,
        )
      }) +
      many(14, k => {
        const t = 0.5 + k * 0.95,
          [px, py] = rail(t),
          f = view.size(x, 0, 1.5 + t * 0.34) * 0.05,
          c = hues[k % 4]!
        return (
          glow(px, py + f * 1.6, f * 3, c, 0.85) + oval(px, py + f * 1.6, f * 0.5, f * 0.6, light(c, 0.4))
        )
      })
    )
  }
  // ---- burglars on the lower steps ----
  const thief = (
    i: number,
    x: number,
    tall: number,
    coat: string,
    cap: string,
    bulk: number,
    arms: [number, number, number, number],
  ) => {
    const [z, y] = down(i),
      [px, py, h] = view.foot(x, z + 0.16, tall, y)
    return figure(
      px,
      py,
      h * 1.12,
      pose(x < 0 ? -7 : 7, [arms[0], arms[1]], [arms[2], arms[3]], [-12, 4], [14, -4]),
      {
        lamp,
        bulk,
        top: coat,
        legs: '#3a3c5c',
        shoes: '#241828',
        skirt: [coat, 9, 8.6],
        face: face({
          hair: '#3a2a2e',
          eyes: 'wide',
          mouth: 'shout',
          worry: 1,
          turn: x < 0 ? 0.2 : -0.2,
          beard: 'stubble',
          gaze: [0, -0.9],
        }),
        hat:
          shape(soft('-6.6,-2.6 -6.3,-7.4 -3,-10.2 3,-10.2 6.3,-7.4 6.6,-2.6 0,-3.6'), cap) +
          line('M-6.3-3Q0-4.2 6.3-3', light(cap, 0.2), 2),
        chest: round(warm, 1.2, shape('M-4.4-.6L0 3L4.4-.6L5.4 4L0 8L-5.4 4Z', '#8a3a44')),
      },
    )
  }
  // ---- the can, nearly there ----
  const can = group(
    'translate(506 160) rotate(16)',
    line('M-32-34Q0-84 32-34', '#e8eef8', 4),
    round(
      { from: 235, sun: '#ffffff', shade: '#241838', lit: 0.9, dim: 0.95 },
      12,
      shape('M-36-32V40Q0 56 36 40V-32Q0-46-36-32Z', '#a8b4cc'),
    ),
    round(
      { from: 235, sun: '#ffd0b0', shade: '#4a0c28', lit: 0.8, dim: 0.95 },
      12,
      shape('M-36-8V28Q0 44 36 28V-8Q0 8-36-8Z', '#e8404a'),
    ),
    oval(0, -33, 36, 10, '#f4f8ff'),
    oval(0, -33, 29, 7, '#e8404a'),
    shape(soft('-36,-30 -24,-26 -24,-8 -28,6 -33,2 -37,-10'), '#ff7a74'),
  )
  // ---- the boy, from behind, at the banister ----
  const boy = figure(
    196,
    560,
    560,
    pose(-3, [-30, -40, 0.9, 0.8], [138, 166, 0.95, 0.95], [-8, -3], [8, 3]),
    {
      view: 'back',
      on: 'hips',
      bust: true,
      lamp,
      head: 1.18,
      skin: '#f0bc98',
      hair: '#e8b85c',
      top: '#c8343c',
      legs: '#4a5a8c',
      chest:
        line(
          'M-7.4 11L-4.9 14L-2.4 11L0 14L2.4 11L4.9 14L7.4 11M-7.2 19L-4.8 22L-2.4 19L0 22L2.4 19L4.8 22L7.2 19',
          '#fff0dc',
          1.2,
        ) + line('M-7 15H7', '#2c7a4c', 1.2),
    },
  )
  return (
    rect(0, 0, 960, 540, linear(0, 0, 0, 540, [0, '#d8805c'], [1, '#5a2038'])) +
    hall +
    tree +
    glow(480, 60, 420, '#ffe0a0', 0.5) +
    side(-1) +
    side(1) +
    stairs +
    thief(9, -0.42, 1.7, '#8a6a44', '#3a2a3e', 1.3, [-140, -168, 96, 140]) +
    thief(6, 0.5, 1.86, '#5a5a74', '#2f3a5e', 1, [-100, -150, 130, 170]) +
    line('M552-10L518 102', '#5a3428', 7) +
    line('M552-10L518 102', '#f6e0b0', 4) +
    [0, 1, 2]
      .map(i =>
        line(
          `M${400 - i * 22} ${200 + i * 20}Q${430 - i * 8} ${214 + i * 16} ${462 - i * 4} ${204 + i * 16}`,
          '#fff6d8',
          4 - i,
          `opacity="${0.8 - i * 0.2}"`,
        ),
      )
      .join('') +
    can +
    boy +
    rect(
      0,
      0,
      960,
      540,
      linear(0, 400, 0, 540, [0, dark('#5a2038', 0.4), 0], [1, dark('#5a2038', 0.4), 0.5]),
    ) +
    vignette(0.5, '#2c0c24')
  )
}
