import { type Lamp, lit, pose } from '../actors.ts'
import { figure } from '../figure.ts'
import {
  blur,
  clip,
  dice,
  glow,
  group,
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
import { camera, joints, tile } from '../room.ts'

/** A blinding white vault: a man in black hangs flat on a thin cable, a hand's breadth above the floor; a drop of sweat falls from his glasses. */
export default function aHandAboveTheFloor(): string {
  const r = dice(152),
    view = camera({ eye: [0, 1, 0] }),
    lamp: Lamp = { from: [0, -1], rim: '#ffffff', shade: '#0c1a30', depth: 0.5, edge: 0.95, fine: 0.8 },
    floor = view.floor(0, -2.4, 6),
    ceiling = view.floor(2.6, -2.4, 6),
    back = view.wall(6, 2.6, -2.4),
    left = view.leftWall(-2.4, 2.6),
    right = view.rightWall(2.4, 2.6, 6)
  const panels = (wide: number) =>
    many(Math.floor(wide / 0.6) * 4, i =>
      tile(
        (i % Math.floor(wide / 0.6)) * 0.6 + 0.05,
        Math.floor(i / Math.floor(wide / 0.6)) * 0.65 + 0.05,
        0.5,
        0.55,
      ),
    )
  const wall = (on: (d: string) => string, wide: number, a: string, b: string) =>
    shape(on(`M0 0H${wide}V2.6H0Z`), a) + shape(on(panels(wide)), b) + line(on(panels(wide)), '#ffffff', 1.6)
  const agent = group(
    'translate(482 384) rotate(88)',
    figure(0, 0, 530, pose(-5, [146, 158], [84, 112, 0.56, 0.62], [-8, -30], [12, -12], -40), {
      on: 'hips',
      view: 'side',
      lamp,
      skin: '#f0b48c',
      hair: '#2c2028',
      mood: 'none',
      top: '#2a3046',
      legs: '#2a3046',
      shoes: '#141a2c',
      bulk: 1.02,
      chest:
        line('M-6 4L6 20M6 5L-6 21M-6.4 30H6.6M-6 16H6.2', '#0c1224', 1.5) +
        shape('M-8 12H-5V22H-8Z', '#5a6684') +
        oval(-6.6, 17, 1.5, 1.5, '#c8d4ec'),
      hat:
        shape(soft('1.6,-2! 6.2,-2.2 6,1.6 2.4,1.8'), '#8ad8ff') +
        line('M1.6-2L6.2-2.2L6 1.6L2.4 1.8ZM1.6-1.4L-3-.6', '#141a2c', 0.7) +
        line('M4.6 4.8L6.2 4.7', '#8a3a44', 0.6),
    }),
  )
  const console = view.box([1.86, 0, 5.5], [0.8, 1.1, 0.5], '#dfeaf4', {
    front: on =>
      shape(on(tile(0.08, 0.12, 0.64, 0.34)), '#0c1a30') +
      line(on('M0.14 0.2H0.56M0.14 0.27H0.64M0.14 0.34H0.5'), '#5ce8ff', 2) +
      many(14, i =>
        shape(on(tile(0.1 + (i % 6) * 0.1, 0.56 + Math.floor(i / 7) * 0.09, 0.07, 0.05)), '#9ab0c8'),
      ),
  })
  return (
    rect(0, 0, W, 540, '#eef6fc') +
    wall(back, 4.8, '#d4e4f0', '#e6f1f9') +
    wall(
      left,
      6,
      linear(0, 0, 330, 0, [0, '#a8c4da'], [1, '#cfe0ee']),
      linear(0, 0, 330, 0, [0, '#bcd4e6'], [1, '#dceaf4']),
    ) +
    wall(
      right,
      6,
      linear(960, 0, 630, 0, [0, '#a8c4da'], [1, '#cfe0ee']),
      linear(960, 0, 630, 0, [0, '#bcd4e6'], [1, '#dceaf4']),
    ) +
    shape(ceiling('M0 0H4.8V6H0Z'), linear(0, 0, 0, 100, [0, '#c4d8e8'], [1, '#f4faff'])) +
    many(3, i => shape(ceiling(tile(0.5 + i * 1.5, 0.6, 0.8, 3.8)), '#ffffff')) +
    // The shaft he came down: an open grid, somebody holding the cable.
    shape(ceiling(tile(2.1, 2.6, 0.6, 0.9)), '#1c2a44') +
    shape(floor('M0 0H4.8V6H0Z'), linear(0, 420, 0, 540, [0, '#e4eff8'], [1, '#b4cce0'])) +
    line(floor(joints(0, 0, 4.8, 6, 0.6, 0.6)), '#8ab4d4', 1.4, 'opacity=".75"') +
    // A row of lights on the back wall: the alarm sleeps.
    many(9, i => oval(i < 5 ? 216 + i * 26 : 560 + i * 26, 152, 4.6, 4.6, i < 7 ? '#5ce8a0' : '#c8dcea')) +
    shape(back(tile(2, 0.94, 0.8, 1.66)), '#c0d4e4') +
    line(back('M2 0.94H2.8V2.6M2 0.94V2.6M2.68 1.8V1.96'), '#8aa8c0', 3) +
    console +
    glow(480, 60, 420, '#ffffff', 0.55) +
    // He is mirrored in the floor.
    clip(
      'M0 440H960V540H0Z',
      blur(4, `<g opacity=".22">${group('translate(0 986) scale(1 -1)', agent)}</g>`),
    ) +
    blur(9, oval(486, 498, 250, 11, '#3a5c80', 'opacity=".55"')) +
    line('M476 -10L480 334', '#3a4a68', 3.4) +
    line('M479-10L482 334', '#ffffff', 1) +
    line('M480 332L436 358M480 332L526 358M480 332V354', '#1c2640', 4.6) +
    lit(lamp, 1, oval(480, 330, 7, 8, '#9ab0c8')) +
    agent +
    // The drop.
    glow(726, 462, 34, '#8ae4ff', 0.8) +
    shape(
      soft('726,444! 733,460 731,469 726,472 721,469 719,460'),
      radial(724, 462, 14, [0, '#ffffff'], [1, '#3ab4e8']),
    ) +
    many(
      2,
      i =>
        `<ellipse cx="726" cy="510" rx="${14 + i * 13}" ry="${3 + i * 2.6}" fill="none" stroke="#5ab4e0" stroke-width="2" opacity="${0.8 - i * 0.3}"/>`,
    ) +
    many(20, () => oval(r() * W, r() * 400, 1, 1, '#ffffff', 'opacity=".8"')) +
    rect(0, 0, W, 540, radial(480, 300, 620, [0.5, '#4a7aa8', 0], [1, '#2c5a8a', 0.4])) +
    vignette(0.12, '#1c3a5c')
  )
}
