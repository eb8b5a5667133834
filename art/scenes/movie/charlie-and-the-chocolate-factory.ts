import type { Lamp } from '../actors.ts'
import { hand } from '../bodies.ts'
import { haze, round } from '../form.ts'
import {
  blur,
  clip,
  dice,
  fog,
  glow,
  group,
  line,
  linear,
  many,
  type Pt,
  poly,
  rect,
  shape,
  sky,
  soft,
  vignette,
} from '../kit.ts'
import { rough } from '../surface.ts'
import { snow, spark } from '../toon.ts'

/** Snow in front of a giant factory with smoking chimneys: two woollen-gloved hands tear open a bar of chocolate, and out of the foil shines a golden ticket. */
export default function goldenTicket(): string {
  const r = dice(64),
    dusk = { from: 235, sun: '#ffe6c8', shade: '#1c1440', lit: 0.85, dim: 0.9 },
    shine = { from: 300, sun: '#fff8d0', shade: '#4a1c2c', lit: 0.9, dim: 0.9 },
    lamp: Lamp = { from: [0.2, -0.98], rim: '#ffe6a0', shade: '#2c1838', depth: 0.6, edge: 0.9 }
  // ---- the factory towers above small crooked houses ----
  const chimney = (x: number, top: number, w: number, c: string) =>
    round(
      dusk,
      w * 0.3,
      shape(`M${x - w / 2} 380L${x - w * 0.4} ${top}H${x + w * 0.4}L${x + w / 2} 380Z`, c),
    ) +
    round(dusk, 4, rect(x - w * 0.5, top - 4, w, 13, c)) +
    rect(x - w * 0.42, top + 34, w * 0.84, 9, '#f4e8f0', 'opacity=".7"') +
    [0, 1, 2, 3, 4]
      .map(i => haze(x + 14 + i * 34, top - 20 - i * 17, 30 + i * 15, 20 + i * 8, '#e8d8ec', 0.8 - i * 0.13))
      .join('')
  const block = (x: number, y: number, w: number, c: string) =>
    round(dusk, 8, rect(x, y, w, 400 - y, c)) +
    rect(x - 5, y - 5, w + 10, 9, '#f4f0fc') +
    many(Math.floor(w / 22) * 4, i => {
      const n = Math.floor(w / 22),
        px = x + 8 + (i % n) * 22,
        py = y + 18 + Math.floor(i / n) * 32
      return py > 370 ? '' : rect(px, py, 11, 19, r() < 0.46 ? '#ffd070' : '#3c2c64')
    })
  const factory =
    chimney(264, 70, 42, '#7a5c90') +
    chimney(350, 28, 48, '#8a6498') +
    chimney(600, 40, 50, '#8a6498') +
    chimney(690, 84, 42, '#7a5c90') +
    chimney(476, 12, 54, '#946c9c') +
    block(210, 200, 150, '#6c4c84') +
    block(590, 190, 170, '#6c4c84') +
    block(340, 150, 270, '#7c5890') +
    // The gate.
    shape('M436 400V300Q436 260 476 260T516 300V400Z', '#2c1c4c') +
    glow(476, 340, 90, '#ffb860', 0.7) +
    line('M446 400V300M461 400V278M476 400V268M491 400V278M506 400V300M436 320H516', '#e8b850', 3)
  const houses = many(10, i => {
    const x = i * 104 - 30 + ((i * 37) % 24),
      h = 66 + ((i * 29) % 34)
    return i > 3 && i < 6
      ? ''
      : group(
          `translate(${x} 430) rotate(${((i * 7) % 5) - 2})`,
          round(dusk, 5, rect(0, -h, 84, h + 20, ['#4c4078', '#5c4878', '#443c70'][i % 3]!)),
          shape(`M0 ${-h + 4}L42 ${-h - 30}L84 ${-h + 4}Z`, '#4c4078'),
          round(
            dusk,
            4,
            shape(
              `M-10 ${-h + 2}L42 ${-h - 44}L94 ${-h + 2}L82 ${-h + 10}L42 ${-h - 24}L2 ${-h + 10}Z`,
              '#f4f4ff',
            ),
          ),
          rect(60, -h - 44, 12, 30, '#3c3060'),
          rect(16, -h + 24, 18, 20, i % 2 ? '#ffc860' : '#2c2454'),
          rect(52, -h + 24, 18, 20, i % 3 ? '#ffc860' : '#2c2454'),
        )
  })
  // ---- the bar: foil torn away, ribs of chocolate, the ticket ----
  const tear: Pt[] = Array.from({ length: 15 }, (_, i) => [
    -196 + i * 28,
    -8 + (i % 2 ? -15 : 11) + r() * 8,
    1,
  ])
  const pieces = (x: number, y: number) =>
    round(dusk, 5, shape(`M${x + 3} ${y + 3}H${x + 61}V${y + 45}H${x + 3}Z`, '#7a4428')) +
    round(dusk, 4, shape(`M${x + 12} ${y + 11}H${x + 52}V${y + 37}H${x + 12}Z`, '#8c5232'))
  const ticket = group(
    'translate(8 -92) rotate(-5)',
    glow(0, 0, 300, '#ffd040', 0.85),
    round(
      shine,
      7,
      rough(
        { grain: [110, 22], height: 0.25, seed: 4 },
        shape(
          'M-156-76H156V74H-156Z',
          linear(-156, -76, 156, 74, [0, '#ffe27a'], [0.35, '#fff8c8'], [0.6, '#ffc22c'], [1, '#e8901c']),
        ),
      ),
    ),
    line('M-144-64H144V62H-144ZM-136-56H136V54H-136Z', '#b8641c', 2.4),
    // An ornament: a hat, stars, curls.
    round(shine, 3, shape('M-22 16V-30H22V16Z', '#b8641c'), shape('M-38 14H38V23H-38Z', '#b8641c')),
    shape('M-22 2H22V11H-22Z', '#fff2b0'),
    line(
      'M-66-8Q-92-36-112-10Q-120 12-98 10Q-86 4-96-6M66-8Q92-36 112-10Q120 12 98 10Q86 4 96-6M-60 24Q-92 44-122 34M60 24Q92 44 122 34',
      '#b8641c',
      4,
    ),
    spark(-118, -42, 11, '#b8641c'),
    spark(118, -42, 11, '#b8641c'),
    line('M-80 42H80', '#b8641c', 3),
    shape('M-156-76H-60L-130 74H-156Z', '#ffffff', 'opacity=".34"'),
  )
  const bar = group(
    'translate(480 430) rotate(3)',
    blur(12, rect(-206, 0, 420, 120, '#140c34', 'opacity=".6"')),
    ticket,
    round(dusk, 6, rect(-196, -26, 392, 170, '#5c3220')),
    many(12, i => pieces(-194 + (i % 6) * 65, -24 + Math.floor(i / 6) * 49)),
    // Silver foil, then the wrapper.
    round(
      { ...dusk, sun: '#ffffff' },
      4,
      rough(
        { grain: 15, height: 1, seed: 6, fine: 2 },
        shape(poly([...tear, [206, 60, 1], [-206, 60, 1]]), '#d8dcf0'),
      ),
    ),
    round(
      dusk,
      14,
      rough(
        { grain: 60, height: 0.2, seed: 8 },
        shape(
          poly([
            ...tear.map(([x, y], i): Pt => [x * 1.03, y + 20 + (i % 3) * 5, 1]),
            [212, 200],
            [-212, 200],
          ]),
          '#b0243c',
        ),
      ),
    ),
    clip(
      'M-212 34H212V200H-212Z',
      line('M-212 52H212M-212 62H212', '#ffcf5a', 3),
      many(9, i => spark(-180 + i * 45, 86, 10, '#ffcf5a')),
    ),
  )
  const glove = (s: 1 | -1) =>
    group(
      `translate(${480 + s * 250} 476) scale(${-s} 1)`,
      round(
        dusk,
        22,
        rough(
          { grain: [9, 12], height: 0.8, seed: 3, fine: 1 },
          shape(soft('-260,90! -180,20 -90,-30 -20,-36 0,0 -14,44 -70,90 -160,150!'), '#4a5c94'),
        ),
      ),
      round(
        dusk,
        7,
        rough(
          { grain: [8, 14], height: 0.9, seed: 5, fine: 1 },
          shape(soft('-40,-44! -6,-46 14,-6 2,46 -36,64! -20,4'), '#c84c4c'),
        ),
      ),
      group(
        'rotate(-14) scale(1.8)',
        hand(lamp, '#e8b08c', {
          fingers: [
            [0, 10, 0.92],
            [4, 10, 0.92],
            [9, 10, 0.92],
            [16, 10, 0.92],
          ],
          thumb: [-34, 22],
        }),
      ),
    )
  return (
    sky([0, '#2c2464'], [0.4, '#6a4c9c'], [0.7, '#d890b0'], [1, '#e8d0e0']) +
    glow(480, 180, 430, '#ffc8b0', 0.5) +
    factory +
    fog(388, 60, '#e8d8f0', 0.6) +
    houses +
    shape(
      'M-10 440Q240 416 480 430T970 424V560H-10Z',
      linear(0, 420, 0, 540, [0, '#f8f4ff'], [1, '#9c94cc']),
    ) +
    snow(4, 120, 0.8) +
    bar +
    glove(-1) +
    glove(1) +
    many(9, i => spark(250 + i * 58, 210 + ((i * 71) % 110), 7 + (i % 3) * 6, '#fff6c0')) +
    snow(11, 50, 0.95) +
    vignette(0.45, '#140c38')
  )
}
