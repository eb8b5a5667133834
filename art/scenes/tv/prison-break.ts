import { actor, type Lamp, lit, pose } from '../actors.ts'
import {
  beam,
  clip,
  dice,
  glow,
  group,
  line,
  linear,
  many,
  oval,
  poly,
  rect,
  shape,
  vignette,
} from '../kit.ts'
import { camera, joints, tile } from '../room.ts'

/** Night in a cell: a man whose bare back is covered by an inked building plan shines a lamp into the pipe shaft behind the basin; a guard's light comes nearer. */
export default function planOnTheBack(): string {
  const r = dice(94941),
    cam = camera({ eye: [0, 1.5, 0], tilt: 1, zoom: 0.84, shades: { left: -0.3, right: -0.2 } }),
    lamp: Lamp = { from: [0.8, -0.6], rim: '#ffd88a', shade: '#0a1038', depth: 0.5, fine: 0.55 },
    wall = cam.wall(3.4, 2.6, -1.9),
    left = cam.leftWall(-1.45, 2.6, 0.3),
    right = cam.rightWall(1.45, 2.6, 3.4),
    ink = '#24406a'
  // The hole where the basin was; pipes and rungs lead into the depth.
  const hole = cam.flat([0.54, 0.72, 3.4], [1.3, 0.76, 3.4], [1.32, 1.7, 3.4], [0.56, 1.74, 3.4]),
    [hx, hy] = cam.at(0.93, 1.22, 3.4)
  const shaft = clip(
    hole,
    rect(hx - 170, hy - 170, 340, 340, '#5a3a2c'),
    shape(cam.flat([0.7, 0.8, 5.4], [1.5, 0.8, 5.4], [1.5, 1.7, 5.4], [0.7, 1.7, 5.4]), '#1c1420'),
    line(
      many(9, i => cam.flat([0.42, 0.6 + i * 0.14, 3.4], [0.5, 0.6 + i * 0.14, 5.4])),
      '#2a1a1c',
      1.6,
    ),
    many(4, i => {
      const x = 0.72 + i * 0.24
      return (
        line(cam.flat([x, 0.4, 4.3], [x, 2, 4.3]), ['#a86a3a', '#7a8ca8', '#c8824a', '#6a7a94'][i]!, 17) +
        line(cam.flat([x - 0.02, 0.4, 4.3], [x - 0.02, 2, 4.3]), '#ffe6b0', 3, 'opacity=".8"')
      )
    }),
    line(cam.flat([0.4, 1.42, 4.1], [1.5, 1.42, 4.1]), '#8a94a8', 13),
    line(cam.flat([0.4, 1.45, 4.1], [1.5, 1.45, 4.1]), '#fff0c8', 3),
    oval(hx + 34, hy - 50, 13, 13, '#d8323a'),
    `<circle cx="${hx + 34}" cy="${hy - 50}" r="9" fill="none" stroke="#ffb0a0" stroke-width="3"/>`,
    glow(hx, hy, 170, '#ffd070', 0.75),
  )
  // The plan on his skin, in hundredths of his height: walls, cells, stairs, a tower at the spine.
  const plan =
    line(
      'M-6.4 3.4H6.4V30H-6.4ZM-6.4 9H-2V3.4M6.4 8H2.4V3.4M-2 9V15H2.4V8M-6.4 15H-2M2.4 15H6.4M-6.4 22H-1V15M6.4 21H1.6V15M-1 22V30M1.6 21V30',
      ink,
      0.42,
    ) +
    line(
      many(5, i => `M${-6.4 + i * 1.08} 9V11.4`) +
        many(4, i => `M${2.4 + i} 15V17.4`) +
        many(5, i => `M-6.4 ${23.4 + i * 1.2}H-4`) +
        many(5, i => `M6.4 ${22.4 + i * 1.3}H3.8`),
      ink,
      0.26,
    ) +
    line(
      'M-5 5L-3.4 7.4M-5 7.4L-3.4 5M3.4 10H5.4V12.6H3.4ZM-5.6 17H-3V20H-5.6ZM-4.3 17V20M-5.6 18.5H-3',
      ink,
      0.26,
    ) +
    `<circle cx="0.2" cy="12" r="1.7" fill="none" stroke="${ink}" stroke-width=".34"/><circle cx="0.2" cy="12" r=".7" fill="${ink}"/>` +
    line('M-.6 25.4H1M-.6 26.6H1M-.6 27.8H1M-.6 29H1M.2 24V30', ink, 0.22) +
    line('M.2 13.7V18.6H3V24.4H5', '#c83a4a', 0.4, 'stroke-dasharray=".9 .7"') +
    many(16, () => line(`M${-6 + r() * 11} ${4 + r() * 25}h1.3`, ink, 0.2, 'opacity=".8"')) +
    line('M0 1V31', '#b87a68', 0.5, 'opacity=".35"') +
    line('M-6 7Q-4 12-1.4 12M6 7Q4 12 1.4 12', '#b87a68', 0.6, 'opacity=".3"')
  const skin = '#d8a080'
  return (
    rect(0, 0, 960, 60, '#141f48') +
    shape(
      wall(tile(0, 0, 3.8, 2.6)),
      linear(270, 0, 760, 0, [0, '#2c4274'], [0.7, '#5a6a92'], [1, '#4a5a88']),
    ) +
    line(wall(joints(0, 0, 3.8, 2.6, 0.42, 0.22, 0.5)), '#182a58', 2, 'opacity=".55"') +
    // A barred window high up, the moon behind it.
    shape(wall(tile(0.5, 0.14, 0.8, 0.5)), linear(0, 40, 0, 160, [0, '#8fb8f0'], [1, '#dcecff'])) +
    line(wall(`${tile(0.5, 0.14, 0.8, 0.5)}M.7 .14V.64M.9 .14V.64M1.1 .14V.64`), '#0e1a44', 8) +
    // Bars on the left, the corridor, a guard with a torch.
    shape(left(tile(0, 0, 3.1, 2.6)), linear(0, 0, 250, 0, [0, '#182650'], [1, '#2a4078'])) +
    many(3, i => shape(left(tile(0.4 + i * 0.95, 0.5, 0.6, 1.6)), '#0e1840')) +
    glow(74, 262, 150, '#fff6c8', 0.85) +
    shape(
      left('M1.5 2.6L1.52 1.5Q1.5 1.2 1.62 1.14Q1.6 .9 1.74 .9Q1.9 .9 1.86 1.14Q2 1.2 1.98 1.5L2 2.6Z'),
      '#070c2a',
    ) +
    shape(left('M1.58 .96H1.92L1.9 .86Q1.74 .78 1.6 .86Z'), '#070c2a') +
    oval(78, 276, 7, 7, '#ffffff') +
    line(left(many(13, i => `M${0.1 + i * 0.25} 0V2.6`)), '#8fa4d0', 9) +
    line(left(many(13, i => `M${0.08 + i * 0.25} 0V2.6`)), '#e0ecff', 2, 'opacity=".7"') +
    line(left('M0 .5H3.1M0 1.5H3.1'), '#8fa4d0', 11) +
    // Bunk beds on the right, pictures on the wall above them.
    shape(right(tile(0, 0, 3.1, 2.6)), linear(700, 0, 960, 0, [0, '#3a4a7c'], [1, '#18244e'])) +
    line(right(joints(0, 0, 3.1, 2.6, 0.42, 0.22, 0.5)), '#141f48', 2, 'opacity=".5"') +
    many(3, i =>
      shape(
        right(tile(0.35 + i * 0.34, 0.5 + (i % 2) * 0.12, 0.26, 0.34)),
        ['#f0e0c0', '#c8d8f0', '#f0c8a8'][i]!,
      ),
    ) +
    cam.box([1.06, 1.32, 2.1], [0.8, 0.1, 2], '#6a7ca8') +
    cam.box([1.06, 1.42, 2.1], [0.74, 0.12, 1.9], '#c8b8a8') +
    cam.box([1.06, 0.4, 2.1], [0.8, 0.1, 2], '#6a7ca8') +
    cam.box([1.06, 0.5, 2.1], [0.74, 0.12, 1.9], '#a8a0b0') +
    cam.box([0.7, 0, 1.14], [0.06, 2, 0.06], '#8fa4d0') +
    shape(
      cam.floor(0, -1.9, 3.4)(tile(0, 0, 3.8, 3.2)),
      linear(0, 430, 0, 540, [0, '#4a5682'], [1, '#131c44']),
    ) +
    line(cam.floor(0, -1.9, 3.4)(joints(0, 0, 3.8, 3, 0.6, 0.6)), '#101a42', 2, 'opacity=".6"') +
    // The opening and its broken rim.
    shape(
      poly([
        [hx - 104, hy + 130],
        [hx - 100, hy - 128],
        [hx - 20, hy - 136],
        [hx + 104, hy - 122],
        [hx + 112, hy + 30],
        [hx + 102, hy + 132],
        [hx, hy + 122],
      ]),
      '#8a94b4',
    ) +
    line(`M${hx - 40} ${hy - 132}l-8-26l14-18M${hx + 60} ${hy + 126}l10 22l-12 14`, '#141f48', 3) +
    shaft +
    line(hole, '#2a1c2c', 7) +
    line(hole, '#ffd890', 2) +
    // The steel basin leans against the wall.
    group(
      'translate(762 470) rotate(-13) scale(.9)',
      lit(
        lamp,
        2,
        shape(
          'M-66-70H66L60 44Q58 58 44 58H-44Q-58 58-60 44Z',
          linear(-66, 0, 66, 0, [0, '#f4faff'], [0.5, '#a4b4d0'], [1, '#5a6a94']),
        ),
      ),
      oval(0, -40, 48, 21, '#34436e'),
      oval(0, -35, 42, 15, '#8fa4cc'),
      oval(0, -32, 5, 3, '#1c2850'),
      line('M-14-70V-92Q-14-100-4-100H8V-88', '#dce8f8', 7),
    ) +
    many(8, i => shape(`M${520 + i * 20 + r() * 10} ${510 + r() * 18}l9-7l10 5l-5 9Z`, '#7a88b0')) +
    // The lamp in his raised hand, the cone of light, dust in it.
    beam([622, 272], [hx + 60, hy + 10], 16, 170, '#fff0b0', 0.9, 6) +
    many(40, () => {
      const t = r()
      return oval(
        622 + (hx - 600) * t,
        272 + (hy - 262) * t + (r() - 0.5) * 110 * t,
        1.4,
        1.4,
        '#fffbe0',
        'opacity=".8"',
      )
    }) +
    actor(400, 960, 905, pose(2, [-14, -8], [34, 150, 1, 0.86], [-4, -2], [4, 2]), {
      view: 'back',
      lamp,
      skin,
      hair: '#4a342c',
      style: 'bald',
      top: skin,
      legs: '#4a6a9a',
      bulk: 1.12,
      chest: plan,
      hat: shape(
        'M-5.9 .6C-6.4-4-4-8.1 0-8.1S6.4-4 5.9 .6C5.2 3.4 3 4 0 4S-5.2 3.4-5.9 .6Z',
        '#3c2a28',
        'opacity=".85"',
      ),
    }) +
    group(
      'translate(612 280) rotate(-12)',
      rect(-40, -11, 44, 20, '#1c2440'),
      rect(2, -16, 22, 30, '#4a5a84'),
      oval(25, -1, 6, 15, '#fffbe0'),
    ) +
    glow(638, 274, 70, '#fff3b8', 0.9) +
    vignette(0.58, '#040824')
  )
}
