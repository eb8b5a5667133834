import { type Lamp, lit } from '../actors.ts'
import { shag } from '../folk.ts'
import {
  beam,
  blur,
  clip,
  dice,
  glow,
  group,
  H,
  line,
  linear,
  many,
  oval,
  points,
  radial,
  rect,
  ribbon,
  shape,
  soft,
  vignette,
  W,
} from '../kit.ts'
import { camera, joints, tile } from '../room.ts'
import { scatter } from '../toon.ts'

const tube: Lamp = { from: [0, -1], rim: '#d8f8ff', shade: '#141c4a', edge: 1, depth: 0.55 }
const ink = '#241f3c'

/** A dark living room full of spotted puppies, row behind row, all with their backs to us and their noses towards a small old television. Only one has turned round: in the snowy window stands a gaunt shadow in a mountain of fur, her hair half white, half black, a long cigarette holder in her hand. */
export default function everybodyWatches(): string {
  const r = dice(101),
    cam = camera({ eye: [0, 1.6, 0], tilt: 8 }),
    wall = cam.wall(6.4, 3.2, -5),
    floor = cam.floor(0, -5, 6.4)
  // ---- a puppy that sits with its back to us; `tilt` cocks the head, `ears` 1 pricks one of them ----
  const puppy = (x: number, y: number, k: number, seed: number) => {
    const q = dice(seed),
      tilt = (q() - 0.5) * 26,
      toTube = Math.max(-0.7, Math.min(0.7, (480 - x) / 420)),
      lamp: Lamp = { ...tube, from: [toTube, -0.75] },
      white = '#dfe6fa',
      body = soft('-30,2 -42,-18 -34,-52 -18,-70 18,-70 34,-52 42,-18 30,2 0,8'),
      skull = soft('-22,-4 -25,-24 -12,-40 12,-40 25,-24 22,-4 10,8 -10,8'),
      spots = (n: number, w: number, top: number, foot: number) =>
        many(n, () => {
          const s = 2.6 + q() * 4.4,
            [a, b] = [(q() * 2 - 1) * w, top + q() * (foot - top)]
          return shape(
            soft(`${a - s},${b} ${a},${b - s * 0.9} ${a + s * 1.1},${b} ${a + s * 0.1},${b + s}`),
            ink,
          )
        })
    return group(
      `translate(${x.toFixed(1)} ${y.toFixed(1)}) scale(${k.toFixed(3)})`,
      oval(0, 4, 44, 7, '#0a0c2c', 'opacity=".5"'),
      lit(
        lamp,
        1.7,
        shape(
          ribbon(points(q() < 0.5 ? '20,-2 46,2 58,-16' : '-20,-2 -46,2 -58,-16'), [8, 6, 2], 12, true),
          white,
        ),
        shape(body, white),
      ),
      clip(body, spots(11, 38, -64, 4)),
      line('M-7-58Q-3-30-6-6M7-58Q4-30 7-6', '#8a94c8', 1.6, 'opacity=".4"'),
      group(
        `translate(0 -70) rotate(${tilt.toFixed(0)})`,
        lit(lamp, 1.6, shape(skull, white)),
        clip(skull, spots(4, 20, -34, 4)),
        lit(
          lamp,
          1.5,
          shape(soft('-18,-32 -32,-28 -37,-6 -30,8 -21,0 -17,-18'), ink),
          shape(
            q() < 0.3
              ? soft('16,-34 26,-52 36,-50 34,-32 24,-22')
              : soft('18,-32 32,-28 37,-6 30,8 21,0 17,-18'),
            ink,
          ),
        ),
        line('M-17 2Q0 11 17 2', ['#e8384a', '#3a7ae8', '#f0b02a', '#3fb06a'][seed % 4]!, 5),
      ),
    )
  }
  // The one that has looked round.
  const alarmed = (x: number, y: number, k: number) =>
    group(
      `translate(${x} ${y}) scale(${k})`,
      oval(0, 4, 44, 7, '#0a0c2c', 'opacity=".5"'),
      lit(tube, 1.7, shape(soft('-30,2 -42,-18 -34,-52 -18,-70 18,-70 34,-52 42,-18 30,2 0,8'), '#e8eefc')),
      [
        [-22, -30, 6],
        [12, -46, 5],
        [24, -16, 6],
        [-4, -12, 5],
        [-14, -54, 4],
      ]
        .map(([a, b, s]) => oval(a!, b!, s!, s! * 0.9, ink))
        .join(''),
      lit(
        tube,
        1.6,
        shape(soft('-24,-74 -28,-96 -12,-112 12,-112 28,-96 24,-74 14,-60 -14,-60'), '#f4f6ff'),
        shape(soft('-20,-104 -36,-100 -42,-78 -34,-64 -24,-72 -20,-90'), ink),
        shape(soft('20,-104 36,-100 42,-78 34,-64 24,-72 20,-90'), ink),
      ),
      [-10, 10]
        .map(
          s =>
            oval(s, -90, 7, 8.6, '#ffffff', 'stroke="#241f3c" stroke-width="1.600"') +
            oval(s + 2, -91, 3.2, 4.4, '#141030') +
            oval(s + 1, -93, 1.2, 1.4, '#fff'),
        )
        .join(''),
      oval(16, -104, 6, 5, ink),
      shape(soft('-8,-76 0,-80 8,-76 4,-68 -4,-68'), '#141030'),
      oval(0, -63, 4, 4.6, '#8a2a44'),
      line('M-16-56Q0-47 16-56', '#e8384a', 5),
    )

  // ---- the set: a wooden box with rounded screen, a cowboy gallops across it ----
  const set = group(
    'translate(468 196)',
    glow(0, 0, 430, '#8ad8ff', 0.75),
    lit(
      { ...tube, from: [-0.6, -0.8], rim: '#ffd8a8' },
      2.4,
      line('M-10-72L-54-138M10-72L58-146', '#c8d0e8', 4),
      rect(-108, -74, 216, 150, linear(-108, 0, 108, 0, [0, '#a8643c'], [1, '#5a3028']), 'rx="14"'),
      line('M-76 76L-92 116M76 76L92 116', '#5a3028', 9),
    ),
    shape(
      soft('-92,-56 -20,-62 54,-56 62,0 54,54 -20,60 -92,54 -98,0'),
      radial(-20, 0, 110, [0, '#ffffff'], [0.6, '#d8f4ff'], [1, '#8ac0e8']),
    ),
    // Horse and rider, grey as television then was.
    group(
      'translate(-16 18) scale(.9)',
      shape(soft('-40,-6 -30,-20 8,-20 22,-38 38,-42 44,-32 34,-26 28,-8 16,2 -22,2'), '#5a6a8a'),
      line('M-26 0L-44 18M-16 0L-4 20M14 0L34 14M8 0L20 22M-38-8Q-54-12-60 0', '#5a6a8a', 6),
      shape(soft('-12,-20! -12,-44 -4,-52 6,-44 6,-20!'), '#3a4464'),
      oval(-2, -58, 8, 8, '#3a4464'),
      line('M-16-62H14', '#3a4464', 5),
    ),
    line('M-92 40Q-20 46 58 40', '#7a90b0', 3),
    oval(84, -36, 10, 10, '#ffe0a8') +
      oval(84, -6, 10, 10, '#ffe0a8') +
      line('M76 18H92M76 28H92M76 38H92', '#3a1c24', 3),
  )
  // ---- the window on the right, and who is in it ----
  const pane = 'M716 40H922V300H716Z'
  const visitor = group(
    'translate(848 306) scale(.96)',
    shape(shag('-100,20 -96,-60 -70,-112 -30,-128 30,-128 70,-112 96,-60 100,20', 9, 60, 0.4), '#2a1c4a'),
    shape(soft('-16,-110! -24,-160 -16,-182 0,-188 16,-182 24,-160 16,-110! 0,-100'), '#1c1438'),
    shape(soft('0,-190! -24,-204 -52,-186 -58,-156 -40,-138 -24,-150 -12,-172'), '#0e0a24'),
    shape(soft('0,-190! 24,-204 52,-186 58,-156 40,-138 24,-150 12,-172'), '#f4f6ff'),
    line('M-78-74L-112-128', '#1c1438', 14),
    oval(-114, -132, 8, 8, '#1c1438'),
    line('M-112-136L-58-172', '#e8d8c8', 3.4),
    oval(-118, -140, 3.4, 3.4, '#ff7a2a') + glow(-118, -140, 26, '#ff7a2a', 0.8),
    line('M-9-150L-3-147M9-150L3-147', '#ff5a5a', 3),
  )
  const window = group(
    'translate(0 0)',
    rect(700, 24, 238, 292, '#d8c8e0'),
    clip(
      pane,
      rect(716, 40, 206, 260, linear(0, 40, 0, 300, [0, '#2f4a9a'], [0.6, '#7a9ae0'], [1, '#c8d8ff'])),
      oval(760, 86, 22, 22, '#fffbe8'),
      glow(760, 86, 90, '#dfe8ff', 0.8),
      shape(soft('700,270! 780,250 860,262 930,248! 930,310! 700,310!'), '#eef4ff'),
      visitor,
      scatter(5, 60, q =>
        oval(716 + q() * 206, 40 + q() * 260, 1 + q() * 3, 1 + q() * 3, '#ffffff', 'opacity=".9"'),
      ),
    ),
    line('M762 40V300M716 230H922', '#d8c8e0', 7),
    lit(
      tube,
      2.4,
      shape(soft('690,14! 734,14! 738,120 718,220 700,330! 668,330! 676,160'), '#a83a5a') +
        shape(soft('948,14! 908,14! 904,120 922,220 936,330! 968,330! 962,160'), '#a83a5a'),
    ),
  )
  const rows: [number, number, number, number][] = []
  for (let j = 0; j < 7; j++) {
    const k = 0.42 + j * 0.17,
      n = Math.round(13.4 - j * 1.28)
    for (let i = 0; i < n; i++)
      rows.push([
        ((i + 0.5 + (j % 2 ? 0.22 : -0.22)) * (W + 60)) / n - 30 + (r() - 0.5) * 16,
        336 + j * j * 4.6 + j * 11 + r() * 7,
        k,
        j * 20 + i + 3,
      ])
  }
  return (
    rect(0, 0, W, H, '#1c1c4a') +
    shape(wall('M0 0H10V3.2H0Z'), linear(0, 0, 0, 330, [0, '#2f2a66'], [1, '#4a3f86'])) +
    many(20, i => line(wall(`M${i * 0.5} 0V3.2`), '#5a4f9a', 5, 'opacity=".35"')) +
    shape(wall(tile(0, 2.9, 10, 0.3)), '#5a4a8a') +
    shape(floor('M0 0H10V6.4H0Z'), linear(0, 320, 0, H, [0, '#5a4a84'], [1, '#241c50'])) +
    line(floor(joints(0, 0, 10, 6, 0.6, 6)), '#241c50', 2, 'opacity=".6"') +
    // A staircase, pictures of proud dogs, a grandfather clock.
    many(3, i =>
      group(
        `translate(${110 + i * 78} ${150 - i * 26}) rotate(${i * 3 - 3})`,
        lit(tube, 1.6, rect(-30, -36, 60, 72, '#c89a4a')),
        rect(-23, -29, 46, 58, '#3a3a7a'),
        oval(0, 4, 12, 15, '#dfe6fa'),
        oval(-10, 0, 5, 10, ink),
        oval(11, 0, 5, 10, ink),
        oval(0, 10, 3, 2.4, ink),
      ),
    ) +
    window +
    set +
    beam([468, 210], [468, 560], 150, 900, '#a8e4ff', 0.45, 16) +
    blur(9, oval(480, 380, 330, 30, '#c8f0ff', 'opacity=".35"')) +
    rows.map(([x, y, k, s]) => (s === 108 ? alarmed(x, y, k) : puppy(x, y, k, s))).join('') +
    rect(0, 0, W, H, radial(468, 200, 560, [0, '#a8e4ff', 0.14], [1, '#101030', 0.1])) +
    vignette(0.55, '#0a0a2c')
  )
}
