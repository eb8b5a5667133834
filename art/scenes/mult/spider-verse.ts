import { define } from '../../kit/paint.ts'
import { type Lamp, lit } from '../actors.ts'
import { hand } from '../bodies.ts'
import { limb } from '../folk.ts'
import { type Glow, round } from '../form.ts'
import {
  dark,
  dice,
  glow,
  group,
  H,
  line,
  linear,
  many,
  mix,
  oval,
  rect,
  shape,
  soft,
  vignette,
  W,
} from '../kit.ts'
import { camera, tile } from '../room.ts'
import { scatter } from '../toon.ts'

const neon: Lamp = { from: [0.2, -0.98], rim: '#ff8ae0', shade: '#140a3c', edge: 1, depth: 0.5 }
const street: Glow = { from: 280, sun: '#ff9ae8', shade: '#160c44', lit: 0.75, dim: 0.85 }

/** Printed out of register, as cheap comics are: a cyan edge on one side, a magenta one on the other. */
const misprint = (d: number, ...body: string[]) =>
  `<g filter="${define(
    `<filter filterUnits="userSpaceOnUse" x="0" y="0" width="${W}" height="${H}" color-interpolation-filters="sRGB">${[
      [-d, '#19e6ff'],
      [d, '#ff2a8a'],
    ]
      .map(
        ([x, c], i) =>
          `<feOffset in="SourceAlpha" dx="${x}" dy="${(x as number) * 0.3}" result="o"/><feFlood flood-color="${c}"/><feComposite in2="o" operator="in" result="c${i}"/>`,
      )
      .join(
        '',
      )}<feMerge><feMergeNode in="c0"/><feMergeNode in="c1"/><feMergeNode in="SourceGraphic"/></feMerge></filter>`,
  )}">${body.join('')}</g>`

/** The world stands on its head: skyscrapers hang from above, and towards their lit streets a boy in hood, jacket and loose-laced trainers falls upwards, soles to us, a red thread of web shooting from his hand. */
export default function fallingUp(): string {
  const r = dice(42)
  // ---- Manhattan upside down ----
  const cam = camera({
    eye: [0, 250, 0],
    tilt: 15,
    roll: 180,
    zoom: 0.9,
    shades: { top: 0.1, front: 0, left: 0.08, right: -0.2 },
  })
  const colors = ['#3a1f8a', '#5a2496', '#2a2a9a', '#7a2a8e', '#24408e']
  const windows = (wide: number, high: number, far: number) => {
    const panes = ['', '', '']
    const sx = 5.4,
      sy = far > 420 ? 13 : 8.4
    for (let y = 5; y < high - 6; y += sy)
      for (let x = 3; x < wide - 3; x += sx)
        if (r() < 0.5) panes[Math.floor(r() * 3)] += tile(x, y, 3, sy * 0.55)
    return panes
  }
  const blocks: string[] = []
  for (let row = 11; row >= 1; row--)
    for (const col of [-6, 6, -5, 5, -4, 4, -3, 3, -2, 2, -1, 1]) {
      const z = 60 + row * 62,
        x = col * 58 - Math.sign(col) * 18
      if (Math.abs(x) > z * 0.75 + 50) continue
      const h = 60 + r() ** 1.5 * 170 + (row > 6 ? 20 : 0),
        far = Math.min(1, row / 11),
        color = mix(colors[Math.floor(r() * 5)]!, '#ff6ac0', far * 0.55),
        side = (wide: number) => (on: (d: string) => string) =>
          windows(wide, h, z)
            .map((d, i) =>
              d
                ? shape(
                    on(d),
                    ['#ffe45a', '#5ae8ff', '#ff7ad0'][i]!,
                    `opacity="${(0.95 - far * 0.4).toFixed(2)}"`,
                  )
                : '',
            )
            .join('')
      blocks.push(
        cam.box([x, 0, z], [40, h, 42], color, {
          front: side(40),
          left: side(42),
          right: side(42),
          top: on =>
            line(on('M1 1H39V41H1Z'), '#ff9ae0', 2.4 - far * 1.4, 'opacity=".8"') +
            shape(on(tile(12, 12, 13, 15)), dark(color, 0.3)),
        }),
      )
    }
  const lane = (x: number, color: string) => line(cam.flat([x, 0, 70], [x, 0, 760]), color, 7)
  const city =
    shape(cam.flat([-900, 0, 40], [900, 0, 40], [900, 0, 900], [-900, 0, 900]), '#2a1660') +
    lane(-7, '#ff4a6a') +
    lane(7, '#ffe88a') +
    many(26, i => {
      const [x, y] = cam.at(i % 2 ? 7 : -7, 0, 90 + i * 18),
        s = 900 / (90 + i * 18)
      return oval(x, y, s * 0.9, s * 0.9, i % 2 ? '#fffbe0' : '#ff8a9a')
    }) +
    blocks.join('')

  // ---- dots, larger towards the glow ----
  const halftone = (color: string, a: number, size: (x: number, y: number) => number) => {
    let d = ''
    for (let j = 0; j < 36; j++)
      for (let i = 0; i < 62; i++) {
        const x = i * 16 + (j % 2) * 8,
          y = j * 16,
          s = size(x, y)
        if (s > 0.9)
          d += `M${x - s} ${y}a${s.toFixed(1)} ${s.toFixed(1)} 0 1 0 ${(s * 2).toFixed(1)} 0a${s.toFixed(1)} ${s.toFixed(1)} 0 1 0 ${(-s * 2).toFixed(1)} 0Z`
      }
    return shape(d, color, `opacity="${a}"`)
  }

  // ---- the boy, seen from his soles ----
  const red = '#e8202e',
    black = '#241a3e',
    denim = '#2c3478'
  const sole = (x: number, y: number, turn: number, s: number) =>
    group(
      `translate(${x} ${y}) rotate(${turn}) scale(${s})`,
      // The shoe stands out behind its sole: tongue, heel, laces in the air.
      round(
        street,
        8,
        shape(soft('-46,-50 -30,-92 0,-104 30,-92 46,-50 44,40 30,82 0,92 -30,82 -44,40'), red),
      ),
      line('M-34-78C-80-96-92-60-124-84M-28-86C-50-130-84-108-96-136', '#ffffff', 5),
      lit(
        neon,
        2,
        shape(
          soft('-40,-56 -24,-86 0,-93 24,-86 40,-56 33,-8 34,44 22,76 0,84 -22,76 -34,44 -33,-8'),
          '#fffaf4',
        ),
      ),
      shape(
        soft('-32,-54 -18,-77 0,-83 18,-77 32,-54 26,-8 27,42 16,68 0,75 -16,68 -27,42 -26,-8'),
        '#c8c4dc',
      ),
      many(6, i => line(`M-25 ${-58 + i * 11}q12 -9 25 0t25 0`, '#7a749c', 4)),
      many(4, i => line(`M-19 ${26 + i * 11}q10 -8 19 0t19 0`, '#7a749c', 4)),
      oval(0, -36, 13, 13, red) + oval(0, -36, 6, 6, '#c8c4dc'),
    )
  const boy = group(
    'translate(478 0)',
    // Arms: one wide out, one with the thread.
    round(street, 7, limb('-44,196 -118,214 -176,166', [42, 36, 25], black)),
    group(
      'translate(-174 170) rotate(-142) scale(.5 -.5)',
      hand(neon, red, {
        glove: true,
        fingers: [
          [-18, -2],
          [-5, 0],
          [8, 2],
          [22, 5],
        ],
        thumb: [-60, 4],
      }),
    ),
    round(street, 7, limb('44,192 112,176 150,112', [42, 36, 25], black)),
    group(
      'translate(148 118) rotate(-66) scale(.5)',
      hand(neon, red, {
        glove: true,
        fingers: [
          [-10, 0],
          [6, 40, 0.6],
          [12, 42, 0.6],
          [18, 0, 1],
        ],
        thumb: [-64, 2],
      }),
    ),
    // Jacket tails blow back towards us.
    round(
      street,
      10,
      shape(
        soft(
          '-48,176! 0,160 48,176! 66,240 112,300 134,344! 92,330 84,364! 44,322 0,316 -48,326 -88,372! -96,334 -140,350! -112,296 -66,240',
        ),
        '#3f3a72',
      ),
    ),
    line('M-30 190Q-52 260-84 350M30 190Q52 260 82 344M0 176V316', '#1c1644', 4, 'opacity=".7"'),
    shape(soft('-60,232! 0,214 60,232! 66,252 0,236 -66,252'), red, 'opacity=".9"'),
    // Hood up.
    round(street, 9, shape(soft('-50,182 -54,138 -30,98 0,86 30,98 54,138 50,182 24,202 -24,202'), red)),
    line('M0 88Q-7 140 0 200', dark(red, 0.45), 4),
    line('M-40 176Q0 200 40 176', dark(red, 0.5), 5, 'opacity=".7"'),
    // Legs grow as they come to us.
    round(street, 10, limb('-28,312 -82,356 -100,420', [62, 64, 52], denim)),
    round(street, 10, limb('30,306 94,330 150,376', [62, 62, 50], denim)),
    sole(-112, 428, 14, 0.94),
    sole(178, 396, -30, 0.8),
  )
  const web = (d: string, w: number) =>
    line(d, '#8a0c24', w + 4) + line(d, '#ff3448', w) + line(d, '#ffc0c0', w * 0.3)
  return (
    rect(
      0,
      0,
      W,
      H,
      linear(0, 0, 0, H, [0, '#2a1260'], [0.5, '#ff4aa8'], [0.74, '#ff9a6a'], [1, '#ffe08a']),
    ) +
    halftone('#ff2a8a', 0.5, (_, y) => (y > 300 ? 7.4 - (y - 300) / 34 : 0)) +
    misprint(3.4, city) +
    glow(480, 60, 420, '#ff5ad0', 0.55) +
    halftone('#19e6ff', 0.32, (x, y) => 5.4 - Math.hypot(x - 960, y) / 80) +
    halftone('#ffe45a', 0.32, (x, y) => 5.4 - Math.hypot(x, y) / 80) +
    // Lines of speed run to where he falls.
    scatter(6, 44, q => {
      const a = q() * 6.3,
        d = 330 + q() * 130,
        e = d + 60 + q() * 200
      return shape(
        `M${480 + Math.cos(a) * d} ${150 + Math.sin(a) * d}L${480 + Math.cos(a) * e - Math.sin(a) * 4} ${150 + Math.sin(a) * e + Math.cos(a) * 4}L${480 + Math.cos(a) * e + Math.sin(a) * 4} ${150 + Math.sin(a) * e - Math.cos(a) * 4}Z`,
        '#ffffff',
        'opacity=".75"',
      )
    }) +
    web('M638 90Q716 70 812 22', 5) +
    web('M812 22L780-10M812 22L850-4M812 22L846 44M812 22L800 58', 3) +
    misprint(5, boy) +
    vignette(0.35, '#10063a')
  )
}
