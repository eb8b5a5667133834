import { type Lamp, pose } from '../actors.ts'
import { figure } from '../figure.ts'
import { type Glow, haze, relief, round } from '../form.ts'
import {
  blur,
  clip,
  dark,
  fog,
  glow,
  group,
  light,
  line,
  linear,
  many,
  oval,
  pines,
  rect,
  shape,
  soft,
  vignette,
} from '../kit.ts'
import { both } from '../props.ts'
import { camera, joints, tile } from '../room.ts'
import { furry, rough } from '../surface.ts'
import { snow } from '../toon.ts'

const glim: Glow = { from: 285, sun: '#ffe0a0', shade: '#140c2c', lit: 0.8, dim: 0.85 },
  wood = '#7a4630'

/** An old street lamp, its foot at 0, 0 and about 250 high. */
const lantern = () =>
  glow(0, -222, 210, '#ffd070', 0.95) +
  round(glim, 2.4, shape(both('0,-190 4,-190 5,-60 9,-40 8,-10 15,0! 0,0'), '#1c2440')) +
  line('M-20-176H20', '#1c2440', 4) +
  shape('M-15-190L-21-238H21L15-190Z', linear(0, -238, 0, -190, [0, '#fffbe0'], [1, '#ffc24a'])) +
  line('M-15-190L-21-238H21L15-190ZM0-190V-238', '#1c2440', 3.4) +
  shape('M-26-238L0-262L26-238Z', '#1c2440') +
  shape(soft('-27,-240! -14,-254 0,-266 14,-254 27,-240! 0,-244'), '#f4faff') +
  oval(0, -266, 4, 5, '#1c2440')

/** In a dark attic a carved wardrobe stands open: between fur coats it snows, a street lamp burns in a wood, a faun with an umbrella comes along. A girl stands before it, the sheet that covered it at her feet. */
export default function behindTheCoats(): string {
  const cam = camera({ eye: [0, 1.2, 0] }),
    back = cam.wall(5.3, 3.6, -5),
    ground = cam.floor(0, -5, 5.3),
    front = cam.wall(5, 2.62, -1.3),
    lamp: Lamp = { from: [0.5, -0.86], rim: '#ffe4a8', shade: '#0c0a24', depth: 0.8, edge: 1 }
  const opening = front(tile(0.24, 0.3, 2.12, 2.06))
  // A leaf of the door, open towards us; its carving is measured from the hinge.
  const leaf = (s: -1 | 1) => {
    const on = cam.sheet([s * 1.06, 2.32, 4.98], [s * 0.5, 0, -0.87], [0, -1, 0]),
      board = on(tile(0, 0, 1.04, 2.08)),
      tree =
        'M.52 .98C.5 .8 .54 .7 .52 .5M.52 .74C.4 .66 .34 .6 .3 .46M.52 .68C.64 .6 .7 .56 .74 .42M.52 .58C.46 .5 .44 .42 .46 .3M.52 .56C.58 .46 .6 .4 .58 .3'
    return (
      shape(
        board,
        linear(s < 0 ? 300 : 660, 0, s < 0 ? 60 : 900, 0, [0, '#b87a4a'], [0.5, wood], [1, '#3a1c2c']),
      ) +
      relief(
        { ...glim, from: s < 0 ? 0 : 180 },
        9,
        2.4,
        shape(on('M.1 .12H.94V1.1H.1ZM.1 1.24H.94V1.96H.1Z'), '#fff', 'opacity=".9"'),
        line(on(tree), '#fff', 9),
        many(11, i => {
          const [x, y] = cam.at(
            ...([
              s * 1.06 + s * 0.5 * (0.28 + (i % 4) * 0.16),
              2.32 - 0.28 - Math.floor(i / 4) * 0.12,
              4.98 - 0.87 * (0.28 + (i % 4) * 0.16),
            ] as [number, number, number]),
          )
          return oval(x, y, 8, 9, '#fff')
        }),
        // Below the tree a lion's mane like a sun.
        line(
          on(
            many(
              14,
              i =>
                `M${0.52 + Math.cos(i * 0.449) * 0.13} ${1.6 + Math.sin(i * 0.449) * 0.13}L${0.52 + Math.cos(i * 0.449) * 0.28} ${1.6 + Math.sin(i * 0.449) * 0.28}`,
            ),
          ),
          '#fff',
          8,
        ),
        shape(
          on('M.4 1.56C.4 1.44 .64 1.44 .64 1.56C.66 1.7 .58 1.76 .52 1.76C.46 1.76 .38 1.7 .4 1.56Z'),
          '#fff',
        ),
      ) +
      line(board, '#2a1020', 3) +
      line(on('M1.02 0V2.08'), '#ffd8a0', 2.4, 'opacity=".6"') +
      (s > 0 ? oval(...(cam.at(1.06 + 0.48, 1.26, 4.98 - 0.84) as [number, number]), 7, 9, '#ffcf6a') : '')
    )
  }
  const coat = (x: number, w: number, color: string, seed: number) =>
    furry(
      { length: 13, seed, height: 1.1 },
      round(
        glim,
        11,
        shape(
          soft(
            `${x - w * 0.3},92 ${x + w * 0.3},92 ${x + w * 0.52},130 ${x + w * 0.5},260 ${x + w * 0.46},404 ${x - w * 0.46},404 ${x - w * 0.5},260 ${x - w * 0.52},130`,
          ),
          color,
        ),
      ),
    ) + line(`M${x - w * 0.34} 96L${x} 80L${x + w * 0.34} 96M${x} 80V72`, '#d8a86a', 3)
  const faun = figure(584, 420, 172, pose(2, [30, 84], [40, 128], [-14, -26], [20, -8]), {
    view: 'side',
    flip: true,
    lamp: { ...lamp, shade: '#2a3a6a' },
    skin: '#d89a74',
    hair: '#6a3a24',
    style: 'curls',
    top: '#d89a74',
    legs: '#8a5a3c',
    boots: '#6a4028',
    bulk: 1.08,
    shoes: '#1c1018',
    chest: shape(soft('-5,-1 5,-1 5,3 4,14 0,15 -1,3 -5,3'), '#d83a3a'),
    hat:
      line('M-1-9Q-5-14-1-18M3-8Q2-14 6-17', '#f0e0c0', 2.2) +
      shape(soft('-3,2! -9,-1 -10,1 -4,4'), '#d89a74'),
    hold: [
      shape('M-4-7H8V3H-4Z', '#c89a5c') + line('M2-7V3M-4-2H8', '#f4e4c0', 0.8),
      line('M0 4V-34', '#3a2024', 1.4) +
        shape('M-24-30Q-20-48 0-49Q20-48 24-30Q18-34 12-30Q6-34 0-30Q-6-34-12-30Q-18-34-24-30Z', '#c8283a') +
        shape(soft('-18,-40! -8,-48 0,-50 8,-48 18,-40! 0,-45'), '#ffffff'),
    ],
  })
  const world =
    rect(0, 0, 960, 540, linear(0, 60, 0, 420, [0, '#16306a'], [0.6, '#5a9ad8'], [1, '#d8f0ff'])) +
    group('translate(-2 -5)', pines(3, 330, 210, 26, '#b8dcf8')) +
    pines(3, 330, 210, 26, '#4a80b8') +
    fog(330, 60, '#c8e8ff', 0.5) +
    group('translate(-3 -7)', pines(8, 372, 260, 15, '#e8f6ff')) +
    pines(8, 372, 260, 15, '#1f4a80') +
    round(
      { ...glim, from: 270, shade: '#5a8ac8' },
      8,
      shape(soft('260,392! 340,372 430,380 520,366 610,376 700,366! 700,470! 260,470!'), '#eaf6ff'),
    ) +
    haze(496, 398, 150, 30, '#ffdc8a', 0.8) +
    group('translate(496 398)', lantern()) +
    faun +
    snow(5, 260, 0.95, 440)
  return (
    // ---- the attic ----
    rect(0, 0, 960, 540, '#241838') +
    shape(back(tile(0, 0, 10, 3.6)), linear(0, 0, 0, 486, [0, '#1c1434'], [1, '#4a3058'])) +
    line(back(many(24, i => `M${i * 0.42} 0V3.6`)), '#140c28', 3, 'opacity=".6"') +
    // A round window with the moon.
    glow(96, 108, 150, '#7aa8e8', 0.4) +
    oval(96, 108, 54, 54, '#140c28') +
    oval(96, 108, 46, 46, '#5a88c8') +
    oval(108, 98, 17, 17, '#f0f8ff') +
    line('M96 62V154M50 108H142', '#140c28', 6) +
    rough(
      { grain: [16, 120], height: 0.35, seed: 4, fine: 2 },
      shape(ground(tile(0, 0, 10, 5)), linear(0, 480, 0, 540, [0, '#6a4448'], [1, '#2a1830'])),
    ) +
    line(ground(joints(0, 0, 10, 5, 0.24, 5)), '#1c0e20', 2.4, 'opacity=".7"') +
    // ---- the wardrobe ----
    blur(12, rect(210, 470, 540, 26, '#0a0618', 'opacity=".8"')) +
    rough(
      { grain: [14, 130], height: 0.3, seed: 7, fine: 2 },
      round(glim, 6, shape(front('M0 .1H2.6V2.5H0Z'), wood)),
    ) +
    round(
      glim,
      6,
      shape(front('M-.14 0H2.74L2.66 .14L2.6 .22H0L-.06 .14Z'), light(wood, 0.12)),
      shape(front('M-.08 2.44H2.68V2.62H-.08Z'), dark(wood, 0.1)),
    ) +
    round(glim, 5, shape(soft('330,36! 400,30 440,6 480,-4 520,6 560,30 630,36!'), light(wood, 0.1))) +
    shape(opening, '#0a0618') +
    clip(
      opening,
      world,
      line('M290 74H670', '#c89a5c', 6),
      coat(340, 50, '#a88468', 8),
      coat(306, 60, '#6a4430', 2),
      coat(654, 46, '#4a3238', 5),
    ) +
    line(opening, '#2a1020', 5) +
    leaf(-1) +
    leaf(1) +
    // Light and snow come out into the room.
    haze(480, 500, 330, 60, '#bfe4ff', 0.5) +
    haze(500, 480, 190, 40, '#ffdc9a', 0.5) +
    round(
      { ...glim, from: 270, shade: '#6a8ac8' },
      7,
      shape(
        soft(
          '298,440! 380,432 480,436 580,430 662,440! 700,474 650,498 560,492 500,514 420,500 340,508 280,488 262,466',
        ),
        '#f0f8ff',
      ),
    ) +
    // ---- the girl ----
    blur(6, oval(414, 504, 62, 9, '#2a3a6a', 'opacity=".7"')) +
    figure(404, 508, 292, pose(0, [-52, -128], [16, 20], [-4, -2], [5, 3]), {
      view: 'back',
      lamp,
      skin: '#e8b08c',
      hair: '#7a4a2c',
      style: 'bob',
      head: 1.2,
      top: '#a8404c',
      skirt: ['#a8404c', 20, 15],
      waist: 0.9,
      legs: '#e8b08c',
      bare: true,
      shoes: '#3a2030',
    }) +
    // The sheet that covered the wardrobe.
    round(
      { ...glim, from: 200 },
      12,
      shape(soft('640,560! 660,510 720,498 770,470 820,480 850,506 920,500 980,520! 980,560!'), '#c8c4dc'),
    ) +
    line(
      'M690 540Q730 506 780 492M760 548Q800 510 830 496M850 548Q860 520 900 512',
      '#7a74a0',
      4,
      'opacity=".6"',
    ) +
    snow(9, 60, 0.7) +
    vignette(0.5, '#0a0618')
  )
}
