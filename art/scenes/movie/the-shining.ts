import { actor, type Lamp, lit, pose } from '../actors.ts'
import {
  blur,
  clip,
  dark,
  glow,
  group,
  light,
  line,
  linear,
  many,
  oval,
  radial,
  rect,
  shape,
  soft,
  vignette,
  W,
} from '../kit.ts'
import { both } from '../props.ts'
import { camera, joints, type Sheet, tile } from '../room.ts'

/** Low behind a small boy on a tricycle: he has stopped on a carpet of orange and brown hexagons in an endless hotel corridor; at its end two girls in pale blue dresses hold hands. */
export default function corridor(): string {
  const cam = camera({ eye: [0, 1.32, 0], tilt: 5, zoom: 0.98 }),
    half = 1.7,
    far = 11.4,
    high = 2.75,
    lamp: Lamp = { from: [0, -1], rim: '#fff0c0', shade: '#3a1420', depth: 0.55, edge: 0.8 }
  // ---- carpet: rows of hexagons, each in three colours, joined by bars ----
  const carpet = cam.floor(0, -half, far),
    hexes = (s: number, odd = 0) => {
      let d = ''
      for (let j = 0; j < 41; j++)
        for (let i = -1; i < 10; i++) {
          const x = (i + (j % 2 ? 0.5 : 0)) * 0.4 + 0.1,
            y = j * 0.29
          if (y > far - 0.3 || (i + j) % 2 < odd) continue
          d += `M${x} ${y - s}L${x + s * 0.87} ${y - s / 2}V${y + s / 2}L${x} ${y + s}L${x - s * 0.87} ${y + s / 2}V${y - s / 2}Z`
        }
      return carpet(d)
    },
    area = carpet(tile(0, 0, half * 2, far - 0.1))
  // ---- walls with doors; each panel in the light of its lamp ----
  const doors = (on: Sheet, s: number) => {
    const wall = on(tile(0, 0, far, high)),
      [x1] = cam.at(s * half, 1, 1.4),
      [x2] = cam.at(s * half, 1, far)
    return (
      shape(wall, linear(x1, 0, x2, 0, [0, '#c89a6c'], [0.6, '#e8c898'], [1, '#fff0cc'])) +
      shape(on(tile(0, 0, far, 0.16)), '#fff0d0') +
      many(11, i => shape(on(tile(0, 0.3 + i * 0.15, far, 0.035)), '#d89a78', 'opacity=".28"')) +
      shape(on(tile(0, 1.86, far, 0.89)), linear(x1, 0, x2, 0, [0, '#8a4a3c'], [1, '#d8946c'])) +
      line(on(joints(0, 1.95, far, 0.62, 0.62, 0.62)), '#5a2830', 1.3, 'opacity=".6"') +
      shape(on(tile(0, 1.83, far, 0.07)), '#fff0d0') +
      shape(on(tile(0, high - 0.13, far, 0.13)), '#5a2830') +
      many(4, i => {
        const u = s < 0 ? 1.9 + i * 2.6 : far - 3.1 - i * 2.6
        return (
          shape(on(tile(u - 0.12, 0.48, 1.24, high - 0.48)), '#fff3d8') +
          shape(on(tile(u - 0.02, 0.58, 1.04, high - 0.58)), '#4a2028') +
          shape(on(tile(u, 0.6, 1, high - 0.6)), linear(x1, 0, x2, 0, [0, '#c8b8a0'], [1, '#fff6e0'])) +
          line(on(tile(u + 0.13, 0.78, 0.74, 0.7) + tile(u + 0.13, 1.6, 0.74, 0.92)), '#a8886c', 1.8) +
          shape(on(tile(u + (s < 0 ? 0.86 : 0.06), 1.66, 0.07, 0.07)), '#c88a2c')
        )
      })
    )
  }
  const roof = cam.sheet([-half, high, far], [1, 0, 0], [0, 0, -1]),
    [, endTop] = cam.at(0, high, far),
    [, endFoot] = cam.at(0, 0, far),
    [endLeft] = cam.at(-half, 0, far),
    [endRight] = cam.at(half, 0, far)
  const girl = (x: number, inner: 0 | 1) => {
    const hand = inner ? [16, 14] : [-16, -14]
    return actor(
      ...cam.foot(x, far - 3.2, 1.28),
      pose(
        0,
        inner ? [-12, 22] : (hand as [number, number]),
        inner ? (hand as [number, number]) : [12, -22],
        [-2, 0],
        [2, 0],
      ),
      {
        lamp,
        skin: '#ffe0c8',
        hair: '#6a4634',
        style: 'bob',
        head: 1.24,
        mood: 'calm',
        top: '#b4d4f0',
        sleeves: 'short',
        legs: '#fffaf4',
        bare: false,
        shoes: '#2a2030',
        skirt: ['#b4d4f0', 23, 13],
        waist: 0.84,
        chest:
          shape('M-7 24H7V27.6H-7Z', '#ff9ab0') +
          shape(soft('-6,24 -1,26 -6,30!'), '#ff9ab0') +
          shape(soft('6,24 1,26 6,30!'), '#ff9ab0') +
          line('M-5 1Q0 4 5 1', '#ffffff', 1.4),
        hat: shape(soft('3,-8 7,-11 7,-5!'), '#ff9ab0') + shape(soft('3,-8 -1,-11 -1,-5!'), '#ff9ab0'),
      },
    )
  }
  // ---- the boy: centimetres, the floor at y = 0 ----
  const wheel = (x: number, rx: number, s: number) =>
    lit(lamp, 1, oval(x, -s, rx, s, '#2a2028')) +
    oval(x + 0.8, -s, rx * 0.5, s * 0.72, '#8a8088') +
    oval(x + 0.8, -s, rx * 0.36, s * 0.58, '#3a3038')
  const [bx, by] = cam.at(-0.74, 0, 3.75),
    k = cam.size(0, 0.5, 3.75) / 100
  const knit = '#3a6ab8'
  const boy = group(
    `translate(${bx} ${by}) scale(${k})`,
    blur(3, oval(2, 0, 46, 6, '#2a0c18', 'opacity=".8"')),
    // Front wheel and handlebars beyond him, feet on the pedals.
    oval(0, -24, 5, 22, '#2a2028'),
    line('M-34-60Q-30-66-20-62H20Q30-66 34-60', '#d8dce8', 3.6),
    line('M-38-59L-32-62M38-59L32-62', '#e8443c', 5),
    many(2, i =>
      group(
        `scale(${i ? -1 : 1} 1)`,
        lit(lamp, 1, shape(soft('-8,-40 -24,-46 -32,-34 -30,-14! -20,-14! -20,-30 -8,-26'), '#8a4a34')),
        shape(soft('-33,-15 -19,-15 -18,-7 -34,-7'), '#f4f0ea') + line('M-33-8H-19', '#e8443c', 1.8),
      ),
    ),
    line('M-27-12H27M0-34L-26-12M0-34L26-12', '#e8443c', 4.6),
    wheel(-31, 5, 13),
    wheel(31, 5, 13),
    lit(lamp, 1, shape(soft('-17,-37 0,-39 17,-37 19,-31 0,-28 -19,-31'), '#e8443c')),
    // Trousers, jumper with a rocket-white stripe, arms, neck, hair cut round a bowl.
    lit(lamp, 1.2, shape(soft('-16,-44 16,-44 18,-34 0,-31 -18,-34'), '#8a4a34')),
    lit(
      lamp,
      1.4,
      shape(soft('-15,-80 -26,-72 -36,-62! -31,-56! -22,-62 -14,-66'), dark(knit, 0.1)),
      shape(soft('15,-80 26,-72 36,-62! 31,-56! 22,-62 14,-66'), dark(knit, 0.1)),
      shape(
        both('0,-84 10,-83 17,-77 17,-60 16,-41! 0,-39'),
        linear(-17, 0, 17, 0, [0, light(knit, 0.15)], [0.5, knit], [1, dark(knit, 0.3)]),
      ),
    ),
    shape('M-17-62Q0-59 17-62V-57Q0-54-17-57Z', '#fff3e0'),
    shape('M-17-55Q0-52 17-55V-53Q0-50-17-53Z', '#e8443c'),
    line('M-15-43Q0-40 15-43', dark(knit, 0.4), 2),
    shape(soft('-5,-88 5,-88 6,-81 -6,-81'), '#e0a080'),
    lit(
      lamp,
      1.3,
      oval(-14.4, -95, 2.6, 4.4, '#f0b890'),
      oval(14.4, -95, 2.6, 4.4, '#f0b890'),
      shape(
        both('0,-116 10,-113 15.4,-103 14.6,-92 9,-86.6 0,-85.4'),
        linear(0, -116, 0, -86, [0, '#c88a54'], [0.5, '#8a5430'], [1, '#5a3020']),
      ),
    ),
    line('M0-115Q-2-100-1-87M-6-113Q-11-100-9-88M6-113Q11-100 9-88', '#4a2418', 0.8, 'opacity=".6"'),
  )
  return (
    rect(0, 0, W, 540, '#8a5a44') +
    shape(roof(tile(0, 0, half * 2, far)), linear(0, 0, 0, endTop, [0, '#c8a47c'], [1, '#fff0d0'])) +
    many(4, i => {
      const v = 0.9 + i * 2.6,
        d = tile(half - 0.42, v, 0.84, 0.5)
      return shape(roof(tile(half - 0.52, v - 0.1, 1.04, 0.7)), '#b8885c') + shape(roof(d), '#fffdf0')
    }) +
    doors(cam.leftWall(-half, high), -1) +
    doors(cam.rightWall(half, high, far), 1) +
    // The end: flowered wallpaper, a cold window, a shut door on each side of it.
    rect(
      endLeft,
      endTop,
      endRight - endLeft,
      endFoot - endTop,
      linear(0, endTop, 0, endFoot, [0, '#ffeed0'], [1, '#d8a478']),
    ) +
    many(40, i =>
      oval(
        endLeft + 12 + (i % 8) * ((endRight - endLeft - 24) / 7),
        endTop + 16 + Math.floor(i / 8) * 30 + (i % 2) * 14,
        3.6,
        3.6,
        '#d88a78',
        'opacity=".55"',
      ),
    ) +
    rect(W / 2 - 42, endTop + 24, 84, 106, '#fff6e0') +
    rect(
      W / 2 - 36,
      endTop + 30,
      72,
      94,
      linear(0, endTop, 0, endTop + 130, [0, '#dff2ff'], [1, '#9cc8ec']),
    ) +
    line(`M${W / 2} ${endTop + 30}v94M${W / 2 - 36} ${endTop + 76}h72`, '#fff6e0', 4) +
    // Carpet.
    shape(area, linear(0, endFoot, 0, 540, [0, '#e8803c'], [1, '#d8581c'])) +
    clip(
      area,
      shape(hexes(0.215), '#4a1c20'),
      shape(hexes(0.172), '#f08432'),
      shape(hexes(0.125), '#8a2420'),
      shape(hexes(0.07), '#f4a04a'),
    ) +
    shape(
      area,
      radial(W / 2, endFoot, 420, [0, '#fff0c0', 0.5], [0.5, '#fff0c0', 0.08], [1, '#2a0818', 0.4]),
    ) +
    glow(W / 2, endTop + 70, 200, '#e4f4ff', 0.55) +
    blur(3, oval(W / 2 + 20, cam.at(0, 0, far - 3.2)[1], 80, 7, '#3a0c1c', 'opacity=".6"')) +
    girl(-0.04, 1) +
    girl(0.4, 0) +
    boy +
    vignette(0.72, '#2a0618')
  )
}
