import {
  blur,
  dark,
  dice,
  glow,
  group,
  light,
  line,
  linear,
  many,
  oval,
  points,
  rect,
  ribbon,
  shape,
  soft,
  vignette,
  W,
} from '../kit.ts'
import { patchy, rough } from '../surface.ts'

/** Evening silence on the edge of a canyon: two lone boulders side by side, the larger one with stuck-on wobbly eyes that squint at the other. */
export default function twoStones(): string {
  const r = dice(215)
  /** A table mountain: its left face in the sun, the right one in the shade, rubble at the foot. */
  const butte = (x: number, w: number, top: number, foot: number, sunny: string, shade: string) => {
    const h = foot - top,
      edge = x + w * 0.58,
      steps = (s: number, from: number, reach: number) =>
        many(7, i => `L${from + s * (reach * (i / 6) ** 2 + (i % 2) * 5)} ${top + h * (0.08 + i * 0.15)}`)
    return (
      shape(
        `M${x + w * 0.08} ${top}H${x + w * 0.92}${steps(1, x + w * 0.92, w * 0.5)}V${foot + 30}H${x - w * 0.5}V${foot}${[...steps(-1, x + w * 0.08, w * 0.5).matchAll(/L[^L]+/g)].reverse().join('')}Z`,
        linear(0, top, 0, foot, [0, light(sunny, 0.25)], [1, sunny]),
      ) +
      shape(
        `M${edge} ${top}H${x + w * 0.92}${steps(1, x + w * 0.92, w * 0.5)}V${foot + 30}H${edge - w * 0.1}L${edge + w * 0.07} ${top + h * 0.7}L${edge - w * 0.05} ${top + h * 0.4}Z`,
        linear(0, top, 0, foot, [0, shade], [1, light(shade, 0.2)]),
      )
    )
  }
  const layer = (seed: number, ...body: string[]) =>
    rough({ grain: [70, 8], height: 0.45, seed, from: 200 }, ...body)
  const stone = (d: string, size: number, color: string, seed: number) =>
    rough(
      { grain: 62, height: 1.1, seed, from: 200, fine: 4 },
      shape(
        soft(d),
        linear(
          -size,
          -size * 0.8,
          size * 0.9,
          -size * 0.2,
          [0, light(color, 0.75)],
          [0.34, light(color, 0.2)],
          [0.62, dark(color, 0.4)],
          [1, dark(color, 0.72)],
        ),
      ),
    )
  const googly = (x: number, y: number, s: number, px: number, py: number) =>
    oval(x + 5, y + 5, s, s, '#3a1830', 'opacity=".55"') +
    oval(x, y, s, s, linear(x - s, y - s, x + s, y + s, [0, '#ffffff'], [1, '#d0c4d4'])) +
    `<circle cx="${x}" cy="${y}" r="${s}" fill="none" stroke="#6a5058" stroke-width="1.6"/>` +
    oval(x + px * s * 0.48, y + py * s * 0.48, s * 0.47, s * 0.47, '#17121c') +
    shape(
      `M${x - s * 0.66} ${y - s * 0.3}Q${x - s * 0.42} ${y - s * 0.82} ${x + s * 0.1} ${y - s * 0.84}Q${x - s * 0.32} ${y - s * 0.6} ${x - s * 0.66} ${y - s * 0.3}Z`,
      '#ffffff',
    )
  const shadow = (x: number, y: number, w: number) =>
    blur(
      4,
      shape(
        soft(
          `${x - w * 0.9},${y - 8} ${x + w},${y - 12} ${x + w * 2.3},${y + 6} ${x + w * 1.3},${y + 20} ${x - w * 0.8},${y + 8}`,
        ),
        '#3a1434',
        'opacity=".7"',
      ),
    )
  return (
    rect(
      0,
      0,
      W,
      540,
      linear(0, 0, 0, 320, [0, '#5f8fc0'], [0.45, '#b8c4cc'], [0.75, '#ffd8ac'], [1, '#ffc888']),
    ) +
    patchy(
      { grain: [420, 46], cover: 0.42, seed: 5, edge: 3 },
      rect(0, 0, W, 260, linear(0, 0, 0, 260, [0, '#fff4e0', 0.7], [0.8, '#ffd0b0', 0.9], [1, '#ffd0b0', 0])),
    ) +
    glow(176, 246, 400, '#fff2c4', 1) +
    oval(176, 246, 25, 25, '#fffdf0') +
    // Three distances, each less hazy than the one behind.
    layer(
      3,
      butte(250, 120, 226, 300, '#e8b49c', '#c8988c'),
      butte(690, 190, 214, 300, '#e8b49c', '#c8988c'),
      rect(-10, 276, 990, 100, '#e4b298'),
    ) +
    layer(
      7,
      butte(-60, 170, 246, 372, '#e09070', '#a8606c'),
      butte(452, 130, 252, 360, '#e09070', '#a8606c'),
      butte(850, 170, 236, 372, '#e09070', '#a8606c'),
      shape(
        'M-10 340Q200 320 480 346T980 330V480H-10Z',
        linear(0, 330, 0, 450, [0, '#d8886c'], [1, '#8a4a64']),
      ),
    ) +
    // The gorge with its river, deep in the shade.
    layer(
      9,
      shape(
        soft('540,380! 700,362 980,350! 980,560! 640,560!'),
        linear(0, 350, 0, 540, [0, '#c87a70'], [0.4, '#7a4064'], [1, '#3a2450']),
      ),
    ) +
    shape(
      ribbon(points('990,398 900,402 850,416 900,438 868,470 800,500 850,560'), [2, 3, 4, 7, 10, 14, 22], 24),
      '#ffe0bc',
      'opacity=".85"',
    ) +
    // The ledge: flat on top, broken off towards the gorge.
    rough(
      { grain: [110, 20], height: 0.9, seed: 12, from: 215 },
      shape(
        'M-20 404L230 396L520 400L742 410L786 424L776 446L800 470L782 500L806 560H-20Z',
        linear(0, 396, 0, 540, [0, '#ffbc78'], [0.3, '#d07a50'], [1, '#7a3444']),
      ),
      shape(
        'M742 410L786 424L776 446L800 470L782 500L806 560H690L716 500L700 452Z',
        linear(0, 410, 0, 540, [0, '#7a3a4c'], [1, '#3a1c44']),
      ),
    ) +
    shadow(232, 446, 96) +
    shadow(504, 452, 112) +
    group(
      'translate(232 452)',
      stone('-104,-4! -122,-58 -96,-122 -44,-152 18,-146 70,-112 100,-54 96,-2! 0,4', 120, '#b07458', 4),
    ) +
    group(
      'translate(498 460)',
      stone(
        '-122,-4! -142,-74 -118,-160 -60,-226 4,-240 68,-206 112,-140 132,-62 118,-2! 0,6',
        145,
        '#a06a54',
        21,
      ),
      googly(-72, -142, 27, -0.85, 0.45),
      googly(-6, -150, 32, -0.9, 0.2),
    ) +
    // Pebbles and dry grass.
    many(40, () => {
      const [x, y, s] = [r() * 690, 456 + r() * 80, 2 + r() * 6]
      return (
        oval(x + s, y + s * 0.5, s * 1.7, s * 0.5, '#4a1c38', 'opacity=".5"') +
        oval(x, y, s, s * 0.66, linear(x - s, 0, x + s, 0, [0, '#ffd0a0'], [1, '#8a4a50']))
      )
    }) +
    many(4, i =>
      group(
        `translate(${[96, 358, 648, 388][i]} ${[474, 470, 446, 480][i]})`,
        many(11, j =>
          line(
            `M0 0Q${(j - 5) * 2.6} -14 ${(j - 5) * 5 + r() * 6} ${-18 - r() * 18}`,
            j % 2 ? '#ffe0a0' : '#c08858',
            1.3,
          ),
        ),
      ),
    ) +
    vignette(0.38, '#3a1430')
  )
}
