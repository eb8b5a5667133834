import type { Lamp } from '../actors.ts'
import { hand } from '../bodies.ts'
import { round } from '../form.ts'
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
  type Pt,
  radial,
  rect,
  ribbon,
  shape,
  soft,
  vignette,
} from '../kit.ts'
import { rough } from '../surface.ts'

/** At night somebody in striped pyjamas lifts an old carved wooden mask that glows green and starts a whirlwind; on the wardrobe hang a banana-yellow suit and a hat with a feather. */
export default function woodenMask(): string {
  const r = dice(94),
    glowing = { from: 90, sun: '#b4ff6a', shade: '#0c1030', lit: 0.9, dim: 0.95 },
    lamp: Lamp = { from: [0, -1], rim: '#c8ff7a', shade: '#14123c', depth: 0.7, edge: 0.95 },
    side = { from: 180, sun: '#c8ff7a', shade: '#1c1038', lit: 0.7, dim: 0.9 }
  // ---- the whirl: bands of green light run round the mask ----
  const swirl = many(15, i => {
    const start = i * 0.42,
      way = Array.from({ length: 9 }, (_, k): Pt => {
        const a = start + k * 0.3,
          d = 150 + i * 9 + k * 17
        return [440 + Math.cos(a) * d * 1.12, 246 + Math.sin(a) * d * 0.84]
      })
    return shape(
      ribbon(way, [1, 9 + (i % 4) * 5, 15 + (i % 3) * 6, 8, 1], 26),
      ['#a8ff5a', '#4ad84a', '#e8ff9a', '#1f9a5a'][i % 4]!,
      `opacity="${0.3 + (i % 4) * 0.15}"`,
    )
  })
  // ---- the suit on the wardrobe door ----
  const yellow = '#ffc814',
    suit = group(
      'translate(790 112)',
      line('M0-34q14-10 8-20t-16 2M0-34L-66 6M0-34L66 6', '#c8ccd8', 4),
      round(
        side,
        14,
        shape(
          soft(
            '-20,-18! -70,6 -92,40 -98,190 -72,200 -62,110! -58,236! 0,246 58,236! 62,110! 72,200 98,190 92,40 70,6 20,-18!',
          ),
          yellow,
        ),
      ),
      shape('M-22-18L0 70L22-18Q0-6-22-18Z', '#fff6e8'),
      shape('M-7-8H7L10 6L14 62L0 80L-14 62L-10 6Z', '#e8303c'),
      many(9, i => oval(-5 + (i % 2) * 10, 10 + i * 7, 2.4, 2.4, '#ffffff')),
      round(
        side,
        4,
        shape('M-24-18L-44 26L-30 34L-40 42L-2 104L0 70ZM24-18L44 26L30 34L40 42L2 104L0 70Z', '#ffdc4a'),
      ),
      oval(0, 130, 4, 4, '#a86a0c'),
      oval(0, 164, 4, 4, '#a86a0c'),
      line('M0 104V240M-54 170H-24M24 170H54', '#c88a0c', 3, 'opacity=".7"'),
    ),
    hat = group(
      'translate(786 60) rotate(-8)',
      round(side, 7, shape(soft('-46,4 -42,-34 -20,-50 0,-42 20,-50 42,-34 46,4'), yellow)),
      shape('M-46-10Q0 2 46-10L47 6Q0 16-47 6Z', '#241a30'),
      round(side, 4, shape(soft('-84,2 -46,-2 0,8 46,-2 84,2 46,20 0,24 -46,20'), '#ffd42c')),
      round(side, 4, shape(soft('30,-6 44,-40 76,-70 110,-78 96,-50 70,-26 44,-4'), '#f05a2c')),
      line('M34-6Q60-46 104-74', '#ffd0a0', 2),
    )
  const room =
    rect(0, 0, 960, 540, linear(0, 0, 960, 0, [0, '#1c1c4c'], [0.5, '#2a2c6c'], [1, '#241c50'])) +
    many(12, i => rect(i * 84, 0, 42, 430, '#3a3c84', 'opacity=".35"')) +
    // A window with the city on the left, the wardrobe on the right.
    rect(40, 30, 170, 216, '#4a3a68') +
    rect(52, 42, 146, 192, linear(0, 42, 0, 234, [0, '#0c1440'], [1, '#3c4c9c'])) +
    oval(150, 86, 20, 20, '#f4f0d8') +
    many(6, i => rect(56 + i * 24, 150 + ((i * 37) % 50), 20, 84 - ((i * 37) % 50), '#141a44')) +
    many(18, () => rect(58 + r() * 130, 170 + r() * 56, 4, 5, '#ffd890')) +
    line('M125 42V234M52 138H198', '#4a3a68', 7) +
    round(side, 12, rect(656, -20, 270, 480, '#5a3444')) +
    line('M791-20V460', '#2c1830', 4) +
    rect(676, 10, 100, 430, '#6a4050', 'opacity=".6"') +
    rect(806, 10, 100, 430, '#6a4050', 'opacity=".6"')

  // ---- the mask ----
  const outline = soft(
      '440,92 500,100 540,140 552,200 544,264 522,326 486,378 440,398 394,378 358,326 336,264 328,200 340,140 380,100',
    ),
    eye = (s: 1 | -1) => {
      const p = (x: number, y: number) => `${440 + s * x},${y}`
      return soft(`${p(20, 226)}! ${p(40, 204)} ${p(66, 202)} ${p(88, 216)}! ${p(66, 236)} ${p(40, 238)}`)
    },
    mouth = soft('384,326! 410,316 440,320 470,316 496,326! 470,342 440,346 410,342')
  const light = (d: string) => shape(d, '#e8ffb0') + blur(7, shape(d, '#b8ff5a'))
  const mask =
    blur(26, shape(outline, '#8cff4a', 'opacity=".95"')) +
    round(
      { from: 250, sun: '#ffe8b0', shade: '#142418', lit: 0.8, dim: 0.95 },
      20,
      rough({ grain: [15, 120], height: 0.42, seed: 7 }, shape(outline, '#8a7a48')),
    ) +
    clip(
      outline,
      // Carved lines: brows, nose, cheeks, a forehead with knots.
      line('M346 190Q380 150 424 196M534 190Q500 150 456 196', '#3c3420', 9) +
        line('M346 196Q380 157 422 202M534 196Q500 157 458 202', '#d8c88a', 2.4) +
        line(
          'M360 270Q380 300 372 340M520 270Q500 300 508 340M376 262Q396 290 392 312M504 262Q484 290 488 312',
          '#3c3420',
          5,
          'opacity=".8"',
        ) +
        line('M440 110V168M440 128Q410 118 404 140T424 156M440 128Q470 118 476 140T456 156', '#3c3420', 6) +
        line('M443 112V168', '#d8c88a', 1.8) +
        line('M352 150L372 130M528 150L508 130M350 300L332 290M530 300L548 290', '#3c3420', 4),
      rect(320, 60, 240, 360, radial(440, 420, 260, [0, '#8cff4a', 0.5], [1, '#8cff4a', 0])),
    ) +
    round(
      { from: 235, sun: '#ffe8b0', shade: '#142418' },
      8,
      shape(soft('428,190! 440,184 452,190! 458,250 468,284 440,300 412,284 422,250'), '#9a8a54'),
    ) +
    [eye(-1), eye(1), mouth].map(d => shape(d, '#142418') + light(d)).join('') +
    glow(440, 224, 150, '#a8ff5a', 0.35)

  // ---- two hands in striped sleeves ----
  const sleeve = soft('-150,600! -210,470 -190,400 -140,380 -96,404 -70,470 -40,600!')
  const holdIt = (s: 1 | -1) =>
    group(
      `translate(440 0) scale(${s} 1)`,
      round(glowing, 20, shape(sleeve, '#8ca4e0')),
      clip(
        sleeve,
        many(6, i =>
          line(
            `M${-206 + i * 30} 380Q${-180 + i * 26} 470 ${-140 + i * 20} 600`,
            '#e8ecff',
            7,
            'opacity=".75"',
          ),
        ),
      ),
      round(glowing, 5, shape(soft('-194,404 -148,376 -98,396 -92,414 -146,396 -190,424'), '#b4c4f0')),
      group(
        'translate(-136 392) rotate(-74) scale(1.5)',
        hand(lamp, '#d8a488', {
          fingers: [
            [-8, 5],
            [-2, 6],
            [5, 7],
            [13, 8],
          ],
          thumb: [28, 12],
        }),
      ),
    )
  const note = (x: number, y: number, turn: number) =>
    group(
      `translate(${x} ${y}) rotate(${turn})`,
      round(lampless, 3, shape(soft('-26,-12! 0,-17 26,-10! 24,14! 0,8 -26,13!'), '#8cd08c')),
      oval(0, -2, 7, 7, '#3c7a4c'),
    )
  const lampless = { from: 200, sun: '#f0ffd0', shade: '#143c38' }
  return (
    room +
    glow(440, 240, 460, '#5cff5a', 0.55) +
    hat +
    suit +
    swirl +
    note(250, 300, -24) +
    note(640, 150, 30) +
    note(610, 420, -50) +
    many(60, () => {
      const a = r() * 6.28,
        d = 160 + r() * 240
      return oval(
        440 + Math.cos(a) * d * 1.1,
        246 + Math.sin(a) * d * 0.8,
        1 + r() * 2.4,
        1 + r() * 2.4,
        '#e8ffb0',
      )
    }) +
    mask +
    holdIt(1) +
    holdIt(-1) +
    vignette(0.5, '#080a28')
  )
}
