import type { Act, Look } from '../actors.ts'
import { builds, car } from '../car.ts'
import { figure } from '../figure.ts'
import { type Glow, round } from '../form.ts'
import { visage } from '../hair.ts'
import {
  blur,
  clip,
  dark,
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
} from '../kit.ts'
import { camera, disc, tile } from '../room.ts'

const noon: Glow = { from: 235, sun: '#fff8d0', shade: '#5a1a6a', lit: 0.6, dim: 0.6 },
  lamp: Look['lamp'] = { from: [-0.6, -0.8], rim: '#fff8d0', shade: '#3a1a6a', depth: 0.35 }

/** In the flat bright colours of the sixties two heroes in capes and masks walk up the front of a house on a rope, as if the wall were a floor; a lady in curlers opens her window to ask what they want. */
export default function strollUpTheWall(): string {
  const cam = camera({ eye: [0, 15, 0], turn: 10, tilt: 10 }),
    side = cam.rightWall(2, 34, 70), // from far to near, from the roof down
    stone = '#ff9db0'
  const pane = (z: number, y: number, open = false) => {
    const at = (u: number, v: number, w: number, h: number) => side(tile(70 - z - 0.65 + u, 34 - y + v, w, h))
    return (
      shape(at(-0.14, -0.16, 1.58, 2.1), '#fff4e0') +
      shape(at(0, 0, 1.3, 1.76), open ? '#5a2a6a' : '#2a7ac0') +
      (open
        ? // Curtains with big flowers, a lamp in the room.
          shape(at(0.5, 0.5, 0.5, 0.4), '#ffb04a', 'opacity=".5"') +
          shape(at(0, 0, 0.22, 1.76) + at(1.02, 0, 0.28, 1.76), '#ffd23a') +
          many(6, i =>
            shape(
              side(disc(70 - z - 0.65 + (i % 2 ? 0.11 : 1.15), 34 - y + 0.2 + i * 0.28, 0.08)),
              '#ff7a3c',
            ),
          )
        : shape(
            at(0.06, 0.06, 0.56, 0.78) +
              at(0.68, 0.06, 0.56, 0.78) +
              at(0.06, 0.92, 0.56, 0.78) +
              at(0.68, 0.92, 0.56, 0.78),
            '#7ad4f4',
          ) + shape(at(0.06, 0.06, 0.2, 0.78) + at(0.68, 0.06, 0.2, 0.78), '#e0faff')) +
      shape(at(-0.2, 1.84, 1.7, 0.2), '#ffd23a') +
      shape(at(-0.2, 2.04, 1.7, 0.1), '#b84a7a')
    )
  }
  const wall =
    shape(side(tile(0, 0, 69, 34)), stone) +
    many(11, i => shape(side(tile(0, 2.9 + i * 3.1, 69, 0.34)), i % 2 ? '#ffc4c8' : '#ffb4c0')) +
    many(9, j => many(11, i => pane(3.75 + (10 - i) * 2.9, 33.2 - j * 3.1, i === 10 && j === 6)))
  // ---- the other side of the street, and what is parked there ----
  const block = (z: number, w: number, h: number, color: string) =>
    cam.box([-15, 0, z], [12, h, w], color, {
      right: on =>
        many(Math.floor(h / 3), j =>
          many(3, i => shape(on(tile(w * (0.1 + i * 0.3), 0.9 + j * 3, w * 0.18, 1.7)), '#fff4a0')),
        ),
      top: on => line(on(tile(0.6, 0.6, 10.8, w - 1.2)), dark(color, 0.3), 2),
    })
  const wheels = car(cam, builds.spider, [-5.2, 0, 35], 8, '#241a3a', {
    glass: '#8ae0f4',
    shine: '#a08ad0',
    floor: '#5a3a8a',
  })
  const street =
    shape(cam.flat([-60, 0, 8], [2, 0, 8], [2, 0, 400], [-60, 0, 400]), '#b48ae0') +
    shape(cam.flat([-6.6, 0, 8], [0, 0, 8], [0, 0, 400], [-6.6, 0, 400]), '#7a5ac0') +
    many(14, i =>
      shape(
        cam.flat([-3.4, 0, 18 + i * 7], [-3.1, 0, 18 + i * 7], [-3.1, 0, 21 + i * 7], [-3.4, 0, 21 + i * 7]),
        '#fff4e0',
      ),
    ) +
    [82, 68, 55, 43, 32]
      .map((z, i) =>
        block(z, 10, [11, 8, 12.5, 9, 11][i]!, ['#ff8a3c', '#ffd23a', '#f0507a', '#4ad0a0', '#ff9a3c'][i]!),
      )
      .join('') +
    wheels.art +
    line(wheels.side('M.1 .5H4.3'), '#ff5a3c', 3) +
    line(wheels.front('M-.8 .62H.8'), '#ff5a3c', 3)

  // ---- the heroes ----
  const walk: Act = {
    lean: 8,
    arms: [
      [62, 96],
      [44, 112],
    ],
    legs: [
      [-16, -34],
      [40, 6],
    ],
  }
  const hero = (x: number, y: number, h: number, look: Omit<Look, 'lamp' | 'view'>) =>
    group(`translate(${x} ${y}) rotate(-74)`, figure(0, 0, h, walk, { lamp, view: 'side', ...look }))
  // A cape hangs towards the street, however its owner stands.
  const cape = (color: string, lining: string) =>
    shape(soft('2,0 -4,-4 -16,-7 -34,-6 -52,0! -48,9 -56,16! -48,23 -52,31! -32,28 -14,25 -2,22'), color) +
    shape(soft('-6,20 -26,24 -52,31! -48,23 -56,16! -30,18 -10,12'), lining) +
    line('M-5-1Q-26-3-50 4M-5 6Q-26 8-51 19', dark(color, 0.4), 0.8)
  const blue = '#2c4ab8',
    skin = '#f0b08a'
  const cowl =
    shape(soft('0,2 4.6,0 5.8,0.8 7.2,2.4 5.9,3.4 6.2,4.6 5.6,6 5.2,8 1,7 -1,4'), skin) +
    line('M5.9 4.9L4 5', '#a04a4a', 0.5) +
    shape(
      soft('-7,6 -7.4,-2 -5,-7 0,-8.8 4.4,-7 5.8,-3 5.6,-1 7.4,1.8! 6,3.2! 3,2.4 1.6,4 2,7.4! -2,9.4 -6,9.6'),
      blue,
    ) +
    shape('M-3.4-7.2L-2-13.4L1.6-7.8Z', blue) +
    shape(soft('2.6,-1.2! 4.2,-2.4 5.4,-1.6! 4.4,-0.4'), '#ffffff') +
    line('M1.4-3.4Q3.6-5 5.6-3.4', '#9ac4ff', 0.6)
  const belt = (color: string, trunks: string) =>
    shape(soft('-6,29! 5.8,29! 7.4,37 4,41! -3,42! -7,38'), trunks) +
    rect(-6, 27.4, 12, 3, color) +
    many(3, i => rect(-4.6 + i * 3.4, 27, 2.4, 3.9, light(color, 0.3)))
  const bat = hero(660, 196, 296, {
    top: '#b4bcd4',
    legs: '#b4bcd4',
    skin: blue,
    sleeves: 'pushed',
    boots: blue,
    shoes: blue,
    bulk: 1.2,
    waist: 1.12,
    face: cowl,
    behind: cape(blue, '#1c2c7a'),
    chest: belt('#ffd23a', blue),
  })
  const friend = hero(678, 446, 276, {
    top: '#e8343c',
    legs: '#f4bc98',
    skin,
    sleeves: 'short',
    shoes: '#2f9a4a',
    hair: '#2a1c24',
    hat:
      shape(soft('1.4,-2.6! 3.6,-3.6 5.6,-2.8! 6,-0.6 4.8,0.8 3,0.8 1.2,0!'), '#1c1424') +
      oval(4, -1, 0.8, 0.7, '#ffffff') +
      line('M1.6-1.6L-6-2', '#1c1424', 0.7),
    mood: 'smile',
    behind: cape('#ffd23a', '#e09a2c'),
    chest: belt('#3a2430', '#2f9a4a'),
  })
  const rope =
    line('M482-20L486 46L518 306L540 560', '#8a5a3a', 7) +
    line('M481-20L485 46L517 306L539 560', '#ffe0a0', 4)

  // ---- the lady ----
  const curler = (x: number, y: number, turn: number, c: string) =>
    group(
      `translate(${x} ${y}) rotate(${turn})`,
      round(noon, 3, rect(-17, -10, 34, 20, c, 'rx="9"')),
      many(3, i => line(`M${-9 + i * 9}-9V9`, dark(c, 0.3), 2)),
    )
  const [ax, ay] = cam.at(2, 34 - 21.22, 3.75 + 0.9),
    [bx, by] = cam.at(2, 34 - 21.22, 3.75 - 0.66)
  const lady = clip(
    `M560 0H868L${bx} ${by}L${ax} ${ay}L560 ${ay - 60}Z`,
    group(
      'translate(748 300) scale(-1.08 1.08)',
      round(noon, 10, shape(soft('-40,70! 10,72 44,94 62,150 70,290! -150,290! -120,120 -80,80'), '#8a5ad8')),
      shape(soft('-34,74! 0,86 26,82! 34,104 0,114 -40,100!'), '#ffe0f0'),
      visage(noon, 'woman', {
        skin: '#f8c8a4',
        hair: '#b8642c',
        lips: '#e8304a',
        eyes: 'wide',
        mouth: 'calm',
      }),
      round(
        noon,
        6,
        shape(
          soft('-54,26 -58,-20 -44,-52 -10,-66 22,-56 34,-36! 16,-30 2,-20 -8,-8! -20,4 -24,26 -40,36'),
          '#e08a3c',
        ),
      ),
      [
        [22, -52, 50],
        [-4, -62, 84],
        [-32, -54, 120],
        [-52, -30, 150],
        [-56, 2, 176],
        [2, -36, 70],
        [-24, -26, 118],
        [-36, 6, 160],
      ]
        .map(([x, y, a], i) => curler(x!, y!, a! - 90, i % 2 ? '#ff7ab0' : '#7ae0d0'))
        .join(''),
    ),
  )
  return (
    rect(0, 0, 960, 300, linear(0, 0, 0, 200, [0, '#18b4d4'], [1, '#a8f0e4'])) +
    // Printed dots, larger towards the horizon.
    many(13, j =>
      many(26, i =>
        oval(i * 15 + (j % 2) * 7.5, 8 + j * 11, 0.6 + j * 0.36, 0.6 + j * 0.36, '#ffffff', 'opacity=".6"'),
      ),
    ) +
    street +
    wall +
    blur(
      5,
      ...[
        [668, 128, 34],
        [652, 240, 30],
        [684, 382, 32],
        [664, 486, 30],
      ].map(([x, y, h]) => oval(x!, y!, 7, h!, '#8a2a6a', 'opacity=".6"')),
    ) +
    rope +
    friend +
    bat +
    lady +
    vignette(0.12, '#3a1460')
  )
}
