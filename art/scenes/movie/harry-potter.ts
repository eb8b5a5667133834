import { acts, type Lamp, pose } from '../actors.ts'
import { figure } from '../figure.ts'
import { haze, round } from '../form.ts'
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
} from '../kit.ts'
import { camera, joints, tile } from '../room.ts'
import { furry, patchy, rough } from '../surface.ts'
import { spark } from '../toon.ts'

/** Between two station platforms, seen from behind: a boy with tousled hair runs his luggage trolley with trunk and snowy owl straight at a brick pillar, whose bricks begin to shine and give way; a red steam engine waits beyond the arches. */
export default function betweenPlatforms(): string {
  const r = dice(93),
    view = camera({ eye: [0, 1.5, 0], tilt: 1 }),
    lamp: Lamp = { from: [0.1, -0.99], rim: '#ffe8b0', shade: '#2a1438', depth: 0.65, edge: 0.95 },
    warm = { from: 275, sun: '#ffe8b0', shade: '#24102e', lit: 0.85, dim: 0.95 }
  // ---- the pillar: worn brick, a round arch on either side ----
  const Z = 10,
    wall = view.wall(Z, 6, -8),
    face = 'M6.6 0H9.4V6H6.6Z',
    bricks = (x: number, w: number, c: string) =>
      shape(wall(tile(x, 0, w, 6)), c) +
      many(Math.round(w * 60), () => {
        const row = Math.floor(r() * 40)
        return shape(
          wall(tile(x + Math.floor(r() * (w / 0.3)) * 0.3 + (row % 2) * 0.15 - 0.15, row * 0.15, 0.29, 0.14)),
          ['#c8704c', '#8a3c34', '#b85c44', '#a84c3c'][Math.floor(r() * 4)]!,
          'opacity=".75"',
        )
      }) +
      line(wall(joints(x, 0, w, 6, 0.3, 0.15, 0.5)), '#5a2428', 1.1, 'opacity=".7"')
  const arch = (x: number) => `M${x} 6V3.6Q${x} 1.4 ${x + 2.4} 1.4Q${x + 4.8} 1.4 ${x + 4.8} 3.6V6Z`
  const beyond = (x: number, engine: boolean) =>
    clip(
      wall(arch(x)),
      rect(0, 0, 960, 420, linear(0, 60, 0, 400, [0, '#ffe6a8'], [0.6, '#ffc88a'], [1, '#b87468'])),
      many(7, i => line(`M${i * 150 - 60} 0L${300 + i * 60} 200`, '#a8685c', 3, 'opacity=".5"')),
      engine
        ? group(
            'translate(822 290) scale(1.04)',
            round(warm, 15, oval(0, 0, 84, 84, '#c8202c')),
            round(warm, 9, oval(0, 0, 64, 64, '#2c2034')),
            line('M-46-12H46M-46 12H46', '#8c7c94', 4),
            oval(0, 0, 9, 9, '#e8b450'),
            round(warm, 6, shape('M-20-78L-25-126H25L20-78Z', '#2c2034')),
            glow(0, -64, 70, '#fff4c8', 0.95),
            oval(0, -64, 13, 13, '#fffbe8'),
            rect(-100, 66, 200, 22, '#a81828'),
            [-60, 60].map(b => round(warm, 4, oval(b, 80, 16, 16, '#c8b8b0'))).join(''),
            shape('M-90 88L-60 120H60L90 88Z', '#2c2034'),
          ) + patchy({ grain: [90, 50], cover: 0.64, edge: 3, seed: 6 }, haze(840, 150, 190, 80, '#ffffff'))
        : many(6, i =>
            figure(34 + i * 50, 406, 118 + ((i * 7) % 20), i % 3 ? acts.stroll : acts.stand, {
              view: i % 3 ? 'side' : 'back',
              flip: i % 2 > 0,
              lamp,
              mood: 'none',
              style: i % 2 ? 'bob' : 'short',
              top: ['#6c4c74', '#8a5c5c', '#4c5c84'][i % 3]!,
              legs: '#3c2c4c',
              skirt: [['#6c4c74', '#8a5c5c', '#4c5c84'][i % 3]!, 18, 8.6],
            }),
          ),
    ) + line(wall(arch(x)), '#f0c890', 7)
  const station =
    rect(0, 0, 960, 540, '#6a3438') +
    rough({ grain: [22, 13], height: 0.4, seed: 4 }, bricks(0, 6.6, '#9c4a3c'), bricks(9.4, 6.6, '#9c4a3c')) +
    beyond(1.5, false) +
    beyond(9.7, true) +
    rough({ grain: [22, 13], height: 0.5, seed: 7 }, bricks(6.6, 2.8, '#b0543f')) +
    shape(wall('M6.45 5.5H9.55V6H6.45Z'), '#d8a884') +
    shape(wall('M6.4 .5H9.6V.9H6.4Z'), '#e8c098') +
    line(wall(face), '#5a2428', 3)
  const sign = (x: number, s: number) =>
    // Signs without a number: a star between the two platforms.
    group(
      `translate(${x} 96)`,
      line(`M${s * 58} 0H0`, '#2c1a2c', 7),
      round(warm, 5, oval(0, 0, 34, 34, '#1c3c6c')),
      oval(0, 0, 27, 27, '#fff6e0'),
      spark(0, 0, 20, '#c8202c'),
    )
  const [px, py] = [480, 250],
    gate =
      // Bricks near the trolley shine and float out of their rows.
      haze(px, py, 180, 170, '#fff0b0', 0.9) +
      haze(px, py + 10, 90, 110, '#ffffff', 0.95) +
      [0, 1, 2, 3, 4]
        .map(
          i =>
            `<ellipse cx="${px}" cy="${py}" rx="${46 + i * 30}" ry="${60 + i * 32}" fill="none" stroke="#fff2b8" stroke-width="${6 - i}" opacity="${0.9 - i * 0.16}"/>`,
        )
        .join('') +
      many(26, i => {
        const a = i * 0.241,
          d = 96 + ((i * 37) % 60)
        return group(
          `translate(${(px + Math.cos(a) * d).toFixed(0)} ${(py + Math.sin(a) * d * 1.1).toFixed(0)}) rotate(${((i * 47) % 40) - 20})`,
          round(warm, 2, rect(-10, -5, 20, 10, ['#e88c5c', '#c86444', '#f0a870'][i % 3]!)),
        )
      })
  // ---- trolley, trunk, owl; then the boy, who covers part of them ----
  const trunk = (x: number, y: number, w: number, h: number, c: string) =>
    round(warm, 8, rough({ grain: 24, height: 0.3, seed: y }, rect(x, y, w, h, c))) +
    [0.16, 0.78].map(t => round(warm, 2, rect(x + w * t, y, 11, h, '#d8a050'))).join('') +
    rect(x + w / 2 - 10, y + h * 0.3, 20, 13, '#ffd870')
  const cart =
    blur(8, oval(500, 508, 180, 14, '#1c0c24', 'opacity=".75"')) +
    trunk(396, 392, 218, 74, '#8a4c30') +
    trunk(420, 336, 176, 56, '#2c4c84') +
    group(
      'translate(556 284)',
      // A snowy owl looks back at us.
      furry(
        { length: 6, seed: 3, height: 0.3 },
        round(warm, 9, shape(soft('-26,46 -31,10 -26,-20 0,-36 26,-20 31,10 26,46'), '#f8f4fc')),
      ),
      many(12, i => line(`M${-16 + (i % 4) * 10} ${8 + Math.floor(i / 4) * 11}l5 3`, '#8c84a8', 2.4)),
      oval(-11, -12, 9, 9.6, '#ffc828') +
        oval(11, -12, 9, 9.6, '#ffc828') +
        oval(-11, -12, 4.4, 5, '#1c1024') +
        oval(11, -12, 4.4, 5, '#1c1024'),
      shape('M-4-6H4L0 4Z', '#4a3c44'),
      line(
        'M-36 50V-10Q-36-54 0-54T36-10V50M-24 50V-36M-12 50V-50M0 50V-54M12 50V-50M24 50V-36M-36 10H36M-38 51H38M0-54V-64',
        '#e8b850',
        2.6,
      ),
      `<circle cx="0" cy="-70" r="7" fill="none" stroke="#e8b850" stroke-width="3"/>`,
    ) +
    line('M386 470H626M392 470L384 396M620 470L628 396', '#c8ccd8', 6) +
    [408, 604]
      .map(x => round(warm, 4, oval(x, 490, 17, 17, '#2c2034')) + oval(x, 490, 6, 6, '#c8ccd8'))
      .join('')
  const scarf = ['#b8283c', '#f0b840'],
    boy = figure(
      434,
      528,
      366,
      pose(12, [24, 30, 0.8, 0.5], [44, 20, 0.8, 0.5], [-26, -74, 1, 0.95], [18, 0], 2),
      {
        view: 'back',
        lamp,
        head: 1.14,
        top: '#44546c',
        legs: '#3c3450',
        shoes: '#f0e8e4',
        skin: '#f0bc98',
        hair: '#1c1424',
        face:
          round(
            warm,
            1.6,
            oval(-5.6, 1, 1, 1.7, '#f0bc98'),
            oval(5.6, 1, 1, 1.7, '#f0bc98'),
            shape(soft('-4.6,2 4.6,2 3,7 -3,7'), '#f0bc98'),
          ) +
          round(
            warm,
            1.8,
            shape(
              soft(
                '-6,2 -7.4,-1! -6,-3 -8,-6! -5,-7 -5.6,-10.6! -2.4,-8.6 -1,-12! 1.4,-8.8 4.4,-11! 4.8,-7.4 8,-7.6! 6,-3.6 7.6,-1! 6,2 4,5! 2.4,3.6 0,5.6! -2.4,3.6 -4,5!',
              ),
              '#1c1424',
            ),
          ) +
          // The arms of his round glasses.
          line('M-6.4-.4L-7.4-.8M6.4-.4L7.4-.8', '#8c8c9c', 0.7),
        chest:
          many(6, i =>
            shape(
              soft(`${-6 + i * 2},-2.6! ${-4 + i * 2},-3! ${-4 + i * 2},1.6! ${-6 + i * 2},2!`),
              scarf[i % 2]!,
            ),
          ) +
          many(8, i =>
            shape(`M${-5 - i * 2.6} ${1 + i * 0.9 - Math.sin(i) * 0.8}l2.8-1l1.2 5l-2.8 1Z`, scarf[i % 2]!),
          ),
      },
    )
  return (
    station +
    shape(
      view.floor(0, -8, Z)('M0 0H16V9.9H0Z'),
      linear(0, 370, 0, 540, [0, '#e8b48c'], [0.4, '#a8646c'], [1, '#3c1c3c']),
    ) +
    line(view.floor(0, -8, Z)(joints(0, 0, 16, 9.6, 0.8, 0.8)), '#5a2c48', 1.4, 'opacity=".5"') +
    sign(302, 1) +
    sign(658, -1) +
    many(4, i =>
      blur(12, shape(`M${60 + i * 230}-10h60L${180 + i * 200} 400h-110Z`, '#ffe8b0', 'opacity=".13"')),
    ) +
    gate +
    cart +
    boy +
    many(22, i =>
      spark(
        px + Math.cos(i * 1.7) * (60 + ((i * 31) % 140)),
        py + Math.sin(i * 1.7) * (60 + ((i * 31) % 120)),
        4 + (i % 4) * 3,
        '#fff8d8',
      ),
    ) +
    rect(0, 0, 960, 540, radial(480, 250, 640, [0, '#fff0b0', 0.14], [1, '#24102e', 0.3])) +
    vignette(0.5, '#180a20')
  )
}
