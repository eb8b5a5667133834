import { actor, type Lamp, lit, pose } from '../actors.ts'
import { face } from '../faces.ts'
import {
  blur,
  dark,
  dice,
  group,
  light,
  line,
  linear,
  many,
  mix,
  oval,
  type Pt,
  rect,
  shape,
  soft,
  vignette,
  W,
} from '../kit.ts'
import { camera, joints, type Spot, tile } from '../room.ts'
import { patchy, rough } from '../surface.ts'

/** Dull noon before a village school: a woman in a green suit waits on a bench and does not see that the climbing frame behind her is black with crows. */
export default function climbingFrame(): string {
  const r = dice(200),
    lamp: Lamp = { from: [-0.4, -0.92], rim: '#f4fbff', shade: '#1c2c44', depth: 0.5, edge: 0.8, fine: 0.6 },
    cam = camera({ eye: [0, 1.5, 0], tilt: -1.5 })
  // ---- crows: looking to the right, 40 long ----
  const crows = [
    '-24,6! -14,-4 -2,-12 8,-16 15,-20 21,-17 30,-13! 21,-11 17,-4 10,4 0,8 -12,7',
    '-20,12! -12,0 -4,-10 4,-17 11,-21 17,-18 25,-19! 18,-13 14,-6 8,4 0,8 -10,8',
    '-22,2! -12,-6 0,-12 8,-12 16,-10 20,-5 27,1! 17,0 10,4 2,8 -10,7',
  ]
  const crow = ([x, y]: Pt, s: number, i: number) => {
    const flip = r() < 0.45 ? -1 : 1,
      tone = mix('#16141f', '#2c3448', r() * 0.6)
    return group(
      `translate(${x.toFixed(1)} ${(y - s * 8).toFixed(1)}) scale(${(flip * s).toFixed(2)} ${s.toFixed(2)})`,
      shape(soft(crows[i % 3]!), tone),
      line('M-14 2Q-4-6 8-8', '#8aa4c8', 1.6, 'opacity=".6"'),
      line('M2 7V10M6 6V10', tone, 1.8),
      oval(i % 3 === 2 ? 16 : 14, i % 3 === 2 ? -7 : -16.5, 1.1, 1.1, '#e8f0ff'),
    )
  }
  const flying = (x: number, y: number, s: number, up: boolean) =>
    group(
      `translate(${x} ${y}) scale(${s})`,
      shape(
        soft(
          up
            ? '-22,4! -6,0 -10,-26 -26,-44! -2,-36 8,-8 24,-40 40,-46! 22,-20 16,0 26,3! 14,7 -4,8'
            : '-22,2! -6,-2 -30,-10 -52,4! -30,4 -10,10 8,10 30,6 50,10! 34,-8 16,-5 27,-2! 16,-6',
        ),
        '#1c1c2a',
      ),
    )
  // ---- the frame: pipes along three directions, the far ones first ----
  const [x0, x1, z0, z1, h] = [-1.15, 2.75, 5.0, 7.1, 2.5],
    pipes: [Spot, Spot][] = []
  for (const z of [z1, (z0 + z1) / 2, z0]) {
    for (let j = 1; j <= 3; j++)
      pipes.push([
        [x0, (h * j) / 3, z],
        [x1, (h * j) / 3, z],
      ])
    for (let i = 0; i <= 4; i++)
      pipes.push([
        [x0 + ((x1 - x0) * i) / 4, 0, z],
        [x0 + ((x1 - x0) * i) / 4, h, z],
      ])
    if (z > z0)
      for (let i = 0; i <= 4; i++)
        for (let j = 1; j <= 3; j++)
          pipes.push([
            [x0 + ((x1 - x0) * i) / 4, (h * j) / 3, z],
            [x0 + ((x1 - x0) * i) / 4, (h * j) / 3, z - (z1 - z0) / 2],
          ])
  }
  const frame = pipes
    .map(([a, b], i) => {
      const [p, q] = [cam.at(...a), cam.at(...b)],
        w = cam.size(...a) * 0.045,
        level = a[1] === b[1] && a[1] > 0,
        seats = level ? Math.floor(Math.hypot(b[0] - a[0], b[2] - a[2]) * 4.6 * (a[1] > 2 ? 1 : 0.8)) : 0
      return (
        line(`M${p}L${q}`, '#5a6c84', w) +
        line(`M${p[0]} ${p[1] - w * 0.25}L${q[0]} ${q[1] - w * 0.25}`, '#c8d8e8', w * 0.3) +
        many(seats, k => {
          if (r() < 0.1) return ''
          const t = (k + 0.3 + r() * 0.4) / seats
          return crow(
            cam.at(a[0] + (b[0] - a[0]) * t, a[1], a[2] + (b[2] - a[2]) * t),
            cam.size(a[0], a[1], a[2]) * 0.0072 * (0.9 + r() * 0.25),
            i + k,
          )
        })
      )
    })
    .join('')
  // ---- the school: white boards, tall windows, a little belfry ----
  const school = (() => {
    const wall = cam.wall(22, 4.6, -11.2),
      [, top] = cam.at(0, 7, 22)
    return (
      shape(wall(tile(0, 0, 9.4, 4.7)), linear(0, top, 0, 300, [0, '#e8eef0'], [1, '#b8c8d0'])) +
      line(wall(joints(0, 0, 9.4, 4.6, 12, 0.24)), '#8aa0b0', 0.9, 'opacity=".7"') +
      shape(wall('M-.5 .1L1.2 -1.7H8.2L9.9 .1Z'), linear(0, top, 0, 220, [0, '#6a7c90'], [1, '#4a5a70'])) +
      shape(wall(tile(3.9, -2.5, 1.6, 1.3)), '#dce6ea') +
      shape(wall(tile(4.3, -2.2, 0.8, 0.8)), '#3a4a60') +
      shape(wall('M3.6 -2.4L4.7 -4L5.8 -2.4Z'), '#4a5a70') +
      many(
        4,
        i =>
          shape(wall(tile(1 + i * 2.1, 0.9, 1.1, 2.3)), '#f8fbfc') +
          shape(wall(tile(1.12 + i * 2.1, 1.02, 0.86, 2.06)), '#5a7288') +
          line(
            wall(
              `M${1.55 + i * 2.1} 1.02V3.08M${1.12 + i * 2.1} 1.7H${1.98 + i * 2.1}M${1.12 + i * 2.1} 2.4H${1.98 + i * 2.1}`,
            ),
            '#f8fbfc',
            1.8,
          ),
      ) +
      shape(wall(tile(8.1, 1.6, 1, 3)), '#4a6a78')
    )
  })()
  // ---- bench and woman ----
  const suit = '#7fae7a',
    [bx, by] = [318, 512],
    plank = (y: number, hgt: number, c: string) =>
      rough(
        { grain: [80, 6], height: 0.35, seed: y },
        rect(bx - 210, y, 420, hgt, linear(0, y, 0, y + hgt, [0, light(c, 0.3)], [1, dark(c, 0.25)])),
      )
  const bench =
    blur(6, oval(bx + 10, by + 8, 240, 11, '#1c2c3c', 'opacity=".5"')) +
    many(2, i => lit(lamp, 1.6, shape(`M${bx - 180 + i * 340} ${by}V${by - 238}h13V${by}Z`, '#4a5468'))) +
    plank(by - 232, 24, '#a87c5c') +
    plank(by - 200, 24, '#a87c5c') +
    plank(by - 130, 20, '#c89a74') +
    rect(bx - 210, by - 110, 420, 8, '#4a3438')
  const woman = actor(
    bx - 4,
    by + 2,
    448,
    pose(0, [-16, 30], [18, -34], [-8, 30, 0.42, 1], [0, 27, 0.44, 1], 0),
    {
      lamp,
      skin: '#fbd4b8',
      top: suit,
      legs: '#e8bc9c',
      shoes: '#8a6a54',
      waist: 0.84,
      bulk: 0.98,
      face: face({
        skin: '#fbd4b8',
        hair: '#e8c884',
        style: 'bun',
        turn: -0.7,
        gaze: [0.6, 0.1],
        lips: '#d05a5a',
        iris: '#4a7a8a',
        mouth: 'calm',
        worry: 0.2,
        under: oval(-26, -92, 34, 26, '#d8b468') + oval(-22, -98, 24, 16, '#f4dca0'),
      }),
      skirt: [suit, 13.5, 10.4],
      chest:
        shape(soft('-4,0! 0,7 4,0! 2.4,-1 -2.4,-1'), '#fbd4b8') +
        shape('M-4-.6L-5.6 5L0 12L5.6 5L4-.6L1.4 6L0 8L-1.4 6Z', light(suit, 0.25)) +
        line('M0 12V31', dark(suit, 0.4), 0.5) +
        many(3, i => oval(1.2, 15 + i * 5, 0.7, 0.7, '#f0e0a8')) +
        // Her lap, lit from above.
        shape(soft('-7,32 0,30.6 7,32 9.6,38 10,42! 0,44 -10,42! -9.6,38'), light(suit, 0.3)) +
        line('M-10 43Q0 45.4 10 43', dark(suit, 0.45), 0.8) +
        line('M0 34V44', dark(suit, 0.3), 0.5) +
        line('M-6.4 23.6H-3M3.4 23.6H6.4', dark(suit, 0.35), 0.5) +
        line('M-2.6 .4Q0 3.4 2.6 .4', '#ffffff', 0.7, 'stroke-dasharray=".1 1"'),
      hold: [
        undefined,
        shape(soft('-9,1! 5,1! 6,11! -10,11!'), '#8a5a40') +
          line('M-6 1Q-2-6 2 1', '#8a5a40', 0.9) +
          oval(-2, 3, 1, 0.8, '#f0d080'),
      ],
    },
  )
  return (
    rect(0, 0, W, 540, linear(0, 0, 0, 320, [0, '#9cb4c0'], [0.6, '#cfdcdc'], [1, '#e8ebe0'])) +
    patchy(
      { grain: [320, 70], cover: 0.55, seed: 7, edge: 2.6 },
      rect(0, 0, W, 300, linear(0, 0, 0, 300, [0, '#7c96a8', 0.8], [1, '#a8bcc4', 0])),
    ) +
    // The bay, hills, a fence.
    shape(
      soft('-20,262! 560,262 700,238 830,246 980,222! 980,320! -20,320!'),
      linear(0, 230, 0, 310, [0, '#8aa4a8'], [1, '#a8bcb0']),
    ) +
    school +
    rough(
      { grain: [110, 18], height: 0.15, seed: 4 },
      rect(0, 292, W, 260, linear(0, 292, 0, 540, [0, '#b8c0a0'], [0.35, '#a0a888'], [1, '#6c7468'])),
    ) +
    many(33, i => rect(486 + i * 15, 262, 8, 38, i % 3 ? '#dfe8ea' : '#c4d2d8')) +
    rect(480, 272, 490, 5, '#dfe8ea') +
    rect(480, 288, 490, 5, '#c4d2d8') +
    blur(5, oval(...(cam.at(0.8, 0, 6) as [number, number]), 310, 22, '#2c3a44', 'opacity=".45"')) +
    frame +
    many(12, i => {
      const [x, y] = cam.at(x0 + r() * 4.6 - 0.3, 0, 4.4 + r() * 1.2)
      return crow([x, y], 0.95, i)
    }) +
    flying(846, 70, 1.1, true) +
    flying(742, 42, 0.8, false) +
    flying(590, 66, 0.7, true) +
    flying(906, 148, 0.9, false) +
    flying(448, 36, 0.5, false) +
    flying(520, 102, 0.55, true) +
    bench +
    woman +
    vignette(0.5, '#14243c')
  )
}
