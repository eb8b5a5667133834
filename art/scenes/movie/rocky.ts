import { actor, hats, type Lamp, lit, pose } from '../actors.ts'
import {
  birds,
  blur,
  cloud,
  fog,
  foliage,
  glow,
  line,
  linear,
  many,
  mix,
  oval,
  perspective,
  poly,
  rect,
  shape,
  sky,
  skyline,
  soft,
  sun,
  vignette,
  W,
} from '../kit.ts'

/** Cold pink dawn: a man in grey tracksuit and woollen cap has run up the museum steps and throws up his fists over the waking city. */
export default function topOfTheSteps(): string {
  const lamp: Lamp = { from: [-0.5, -0.86], rim: '#ffe0c8', shade: '#2a2456', depth: 0.5, edge: 1 },
    at = perspective(470, 300)
  // The flight falls away from us; each step shows only its bright edge, then the next lies lower and farther.
  const steps = many(17, i => {
    const z = 1.05 * 1.05 ** i,
      n = z * 1.05,
      y = 560
    const [ax, ay] = at(-1500, y, z),
      [bx] = at(2500, y, z),
      [cx, cy] = at(2500, y, n),
      [dx] = at(-1500, y, n)
    return (
      shape(
        poly([
          [ax, ay],
          [bx, ay],
          [cx, cy],
          [dx, cy],
        ]),
        linear(
          0,
          cy,
          0,
          ay,
          [0, mix('#f4c8c4', '#b48ab0', i / 19)],
          [0.25, mix('#b48ab4', '#a084b4', i / 19)],
          [1, mix('#8a6aa4', '#b49ac0', i / 19)],
        ),
      ) + line(`M${dx} ${cy}H${cx}`, '#ffe6dc', 2.6 - i * 0.1, `opacity="${0.95 - i * 0.03}"`)
    )
  })
  const column = (x: number, w: number) =>
    rect(x, -10, w, 480, linear(x, 0, x + w, 0, [0, '#e8b8b8'], [0.3, '#b890b4'], [1, '#5a4684'])) +
    many(5, i => rect(x + 8 + (i * (w - 12)) / 5, -10, 4, 470, '#4a3a78', 'opacity=".4"')) +
    rect(x - 10, 462, w + 20, 20, linear(0, 462, 0, 482, [0, '#f0c8c0'], [1, '#7a5a94'])) +
    rect(x - 18, 480, w + 36, 60, linear(x, 0, x + w, 0, [0, '#c89ab4'], [1, '#5a4684']))
  const breath = blur(
    5,
    ...many(
      5,
      i =>
        `${oval(666 + i * 13, 190 - i * 6, 11 + i * 5, 8 + i * 3, '#fff4f4', `opacity="${0.6 - i * 0.1}"`)}|`,
    ).split('|'),
  )
  return (
    sky([0, '#5a6ab4'], [0.25, '#a88ac4'], [0.48, '#f4a8b4'], [0.62, '#ffd4b8']) +
    sun(300, 258, 40, '#fff6e4', '#ffd0b8') +
    cloud(190, 110, 330, '#ffc8cc', '#b090c4', 4, 0.7) +
    cloud(700, 80, 360, '#f8b8c4', '#9a84c0', 9, 0.7) +
    many(6, i => oval(250 + i * 110, 196 + ((i * 29) % 46), 160, 4, '#ffe6dc', 'opacity=".55"')) +
    skyline(12, 320, 120, '#c89ab8', '#fff0c8', 0.5) +
    fog(300, 60, '#ffd8cc', 0.5) +
    skyline(5, 342, 104, '#9a7cac', '#ffe6a8', 0.65) +
    // The city hall's tower closes the long avenue.
    lit(
      lamp,
      1.6,
      rect(446, 214, 48, 130, '#a884b0'),
      rect(452, 178, 36, 40, '#b08cb4'),
      shape('M452 178Q454 146 470 138Q486 146 488 178Z', '#8a70a4'),
    ) +
    rect(467, 116, 6, 24, '#8a70a4') +
    oval(470, 198, 9, 9, '#fff6dc') +
    many(12, i => rect(453 + (i % 3) * 13, 226 + Math.floor(i / 3) * 24, 6, 12, '#6a5490')) +
    fog(338, 40, '#ffd0c8', 0.55) +
    rect(0, 340, W, 76, linear(0, 340, 0, 400, [0, '#b094a8'], [1, '#8a74a4'])) +
    shape('M448 336H492L600 400H340Z', linear(0, 336, 0, 400, [0, '#ffe0d4'], [1, '#c8a4bc'])) +
    many(7, i => {
      const t = i / 6
      return (
        foliage(430 - t * 140, 344 + t * 34, 13 + t * 24, 9 + t * 15, '#6a7492', i, -1) +
        foliage(512 + t * 140, 344 + t * 34, 13 + t * 24, 9 + t * 15, '#5c6688', i + 9, -1)
      )
    }) +
    // A round fountain with a rider at the foot of the steps.
    oval(470, 396, 88, 13, '#c8a4bc') +
    oval(470, 393, 74, 9, '#a8d0e4') +
    rect(452, 362, 36, 30, '#7a649a') +
    shape(
      'M458 364L464 316L470 306L476 316L482 364Z',
      linear(456, 0, 484, 0, [0, '#ffe0d8'], [1, '#6a5490']),
    ) +
    many(7, i =>
      line(`M${430 + i * 13} 390q${(i - 3) * 3} -18 ${(i - 3) * 6} 0`, '#ffffff', 1.6, 'opacity=".8"'),
    ) +
    steps +
    shape('M-10 494H970V560H-10Z', linear(0, 494, 0, 540, [0, '#d8b0c0'], [1, '#6a5490'])) +
    rect(0, 492, W, 4, '#fff0e8') +
    many(9, i =>
      line(`M${480 + (i - 4) * 116} 496L${480 + (i - 4) * 150} 540`, '#7a5a94', 2, 'opacity=".5"'),
    ) +
    column(-14, 104) +
    column(868, 104) +
    // Pigeons scatter before him.
    [
      [210, 330, 1.2],
      [262, 280, 0.9],
      [380, 300, 1.1],
      [760, 244, 0.8],
      [400, 196, 0.7],
      [320, 214, 0.6],
      [770, 356, 1.2],
    ]
      .map(([x, y, k], i) =>
        shape(
          soft(
            `${x! - 22 * k!},${y! - 14 * k!}! ${x! - 8 * k!},${y! - 6 * k!} ${x},${y! - 3 * k!} ${x! + 8 * k!},${y! - 12 * k!} ${x! + 20 * k!},${y! - 22 * k!}! ${x! + 14 * k!},${y! - 4 * k!} ${x! + 4 * k!},${y! + 5 * k!} ${x! - 12 * k!},${y! + 7 * k!}! ${x! - 6 * k!},${y! + 1 * k!}`,
          ),
          i % 2 ? '#6a5a94' : '#fff0f0',
        ),
      )
      .join('') +
    shape(soft('586,514! 654,510! 794,534 774,548! 604,548!'), '#4a3a78', 'opacity=".45"') +
    actor(612, 516, 372, pose(1, [-136, -172], [140, 170], [-13, -6], [14, 7]), {
      view: 'back',
      lamp,
      skin: '#e0a080',
      hair: '#2c2034',
      style: 'short',
      top: '#a8aabc',
      legs: '#9a9cb2',
      shoes: '#2c2438',
      bulk: 1.28,
      hat: hats.wool('#2f3a62') + line('M-4-9Q-5-6-4.6-5M0-10V-5M4-9Q5-6 4.6-5', '#5a6694', 0.5),
      behind:
        shape(soft('-5,-2 5,-2 6.6,3 4,8 0,9.6 -4,8 -6.6,3'), '#8c8ea6') +
        line('M-4 0Q0 5 4 0', '#6a6c8a', 0.7) +
        shape(soft('-3.4,12! 3.4,12! 5,18 2.6,27 -2.6,27 -5,18'), '#5a5e7e', 'opacity=".4"') +
        line('M-7.6 31H7.6', '#7c7e98', 2),
      hold: ['', ''],
    }) +
    breath +
    birds(8, 600, 130, 220, 6, '#6a5a94') +
    glow(300, 258, 300, '#ffe0d0', 0.35) +
    vignette(0.36, '#2a1c56')
  )
}
