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
  poly,
  radial,
  rect,
  shape,
  skyline,
  soft,
  vignette,
} from '../kit.ts'
import { rough } from '../surface.ts'

/** After the battle, in a half wrecked snack bar: on the table lie a red metal glove and rolls of bread, a heavy hammer stands there, a bow, a round shield; a huge green hand holds a tiny roll. */
export default function lunchAfterwards(): string {
  const r = dice(12),
    day = { from: 235, sun: '#fff0c8', shade: '#1c1438', lit: 0.9, dim: 0.9 },
    lamp: Lamp = { from: [-0.6, -0.8], rim: '#fff0c8', shade: '#12301c', depth: 0.6, edge: 0.8 }
  // ---- the window is broken; outside smoke, and a bright tear in the sky ----
  const hole = poly(
    Array.from({ length: 22 }, (_, i): Pt => {
      const a = (i / 22) * Math.PI * 2,
        d = i % 2 ? 0.82 + r() * 0.12 : 1.02 + r() * 0.14
      return [470 + Math.cos(a) * 290 * d, 150 + Math.sin(a) * 116 * d]
    }),
  )
  const outside = clip(
    hole,
    rect(100, 0, 760, 300, linear(0, 20, 0, 290, [0, '#5a86b0'], [0.6, '#e8c8a0'], [1, '#d89a78'])),
    glow(560, 70, 170, '#e8fcff', 0.95),
    oval(560, 66, 66, 15, '#ffffff'),
    many(16, () => {
      const [x, y] = [470 + r() * 190, 60 + r() * 60]
      return shape(`M${x} ${y}l9-3 9 3-9 3Z`, '#2c3450')
    }),
    group('translate(0 -60)', skyline(7, 330, 150, '#7a7490', '#ffd890', 0.5)),
    shape('M640 290V120L668 96L690 104V290Z', '#5c6488'),
    shape('M668 96L730 88L690 112Z', '#7c88b0'),
    blur(
      12,
      ...[0, 1, 2, 3].map(i => oval(250 + i * 130, 262 - (i % 2) * 30, 90, 34, '#4a4458', 'opacity=".6"')),
    ),
  )
  const wall =
    rough(
      { grain: 90, height: 0.25, seed: 3 },
      rect(0, 0, 960, 540, linear(0, 0, 960, 0, [0, '#d88a5c'], [0.6, '#b0604c'], [1, '#6a3448'])),
    ) +
    rect(0, 262, 960, 130, '#3f7a80') +
    many(22, i => line(`M${i * 45} 262V392`, '#2a5a64', 2)) +
    line('M0 262H960M0 305H960M0 348H960', '#2a5a64', 2) +
    shape(hole, '#f0e0d0') +
    outside +
    line(
      'M176 150L120 120M250 50L220 10M700 60L760 18M764 160L840 180M690 246L740 286M240 246L190 290',
      '#f0e0d0',
      2.4,
    ) +
    // Pictures of food where other bars have a menu.
    [812, 884]
      .map(
        (x, i) =>
          round(day, 3, rect(x - 28, 42, 56, 74, '#fff0d8', 'rx="3"')) +
          oval(x, 82, 19, 9, '#ffffff') +
          oval(x, 76, 14, 8, i ? '#e0a040' : '#c86a3c'),
      )
      .join('') +
    line('M840-10V30', '#2a1c34', 3)

  // ---- things that belong to somebody ----
  const roll = (x: number, y: number, turn: number, k = 1) =>
    group(
      `translate(${x} ${y}) rotate(${turn}) scale(${k})`,
      round(
        day,
        7,
        rough(
          { grain: 14, height: 0.3, seed: 5, fine: 2 },
          shape(soft('-46,-14 20,-18 44,-15 48,0 44,15 20,18 -46,14 -52,0'), '#e0b070'),
        ),
      ),
      round(
        day,
        3,
        many(5, i =>
          oval(
            46 + (i % 2) * 3,
            -11 + i * 5.6,
            6,
            5,
            ['#8ac04a', '#d8483a', '#a8683a', '#f4e8c0', '#8ac04a'][i]!,
          ),
        ),
      ),
      round(day, 6, shape(soft('-54,-17! 4,-20! -4,-8 6,2 -4,12 4,20! -54,17!'), '#f6f2ec')),
      line('M-44-12L-16-14M-46 4L-18 2', '#c8c0cc', 2),
    )
  const steel = linear(-60, -40, 60, 40, [0, '#eef2fa'], [0.5, '#98a0b8'], [1, '#4c5068'])
  const hammer = group(
    'translate(214 346) rotate(-7)',
    blur(8, oval(12, 56, 96, 12, '#1c1030', 'opacity=".7"')),
    round(day, 5, rect(-11, -156, 22, 156, '#7a4a34', 'rx="6"')),
    many(9, i => line(`M-11 ${-146 + i * 15}L11 ${-136 + i * 15}`, '#3c2024', 3.4)),
    line('M-8-156Q-20-196 0-196T8-156', '#5a3428', 5),
    round(
      day,
      12,
      rough({ grain: 46, height: 0.2, seed: 8 }, shape('M-76-8L-64-20H64L76-8V44L64 56H-64L-76 44Z', steel)),
    ),
    line('M-62-18V54M62-18V54', '#5c627c', 3),
  )
  const shield = group(
    'translate(60 318) rotate(14)',
    round(day, 16, oval(0, 0, 94, 108, '#7a88b0')),
    [0.84, 0.62, 0.42]
      .map((k, i) => round(day, 7, oval(0, 0, 94 * k, 108 * k, ['#c8d0e4', '#44589c', '#a8b4d4'][i]!)))
      .join(''),
    line('M-30-74L-8-48M34 20L58 44M-58 26L-42 40', '#2a3054', 4),
    line('M-28-76L-6-50', '#ffffff', 1.4),
  )
  const bow = group(
    'translate(664 214) rotate(12)',
    line('M-6-150Q58-88 18-4Q58 80-6 142', '#2a2038', 13),
    line('M-6-150Q54-88 14-4Q54 80-6 142', '#7a6a98', 3),
    line('M-6-150V142', '#f0f0ff', 1.8),
    round(day, 4, rect(10, -26, 15, 46, '#4a2c34', 'rx="5"')),
  )
  const quiver = group(
    'translate(744 250) rotate(16)',
    many(
      5,
      i =>
        line(`M${-16 + i * 8} 0V${-78 - (i % 2) * 10}`, '#c8b090', 3) +
        shape(`M${-16 + i * 8} ${-90 - (i % 2) * 10}l6 10v16l-6-6l-6 6v-16Z`, ['#b03a5a', '#7a3a8a'][i % 2]!),
    ),
    round(day, 8, shape('M-27-44H27L20 90H-20Z', '#3a2c44')),
    line('M-26-30H26M-22 60H22', '#8a7aa8', 4),
  )
  const glove = group(
    'translate(424 430) rotate(-10) scale(1.3)',
    blur(5, oval(40, 26, 78, 10, '#1c1030', 'opacity=".6"')),
    round(day, 9, shape(soft('-92,-26! -20,-22 -4,-18 -4,18 -20,24 -92,30!'), '#b8243a')),
    shape('M-70-25L-58-24V29L-70 29Z', '#e8b040'),
    hand({ ...lamp, shade: '#3c0c28' }, '#c42c40', {
      palm: true,
      glove: true,
      fingers: [
        [-12, 7],
        [-3, 9],
        [6, 10],
        [17, 12],
      ],
      thumb: [-48, 12],
    }),
    many(3, i => line(`M${63 + i * 3} ${-17 + i * 13}L${76 + i * 2} ${-19 + i * 14}`, '#f0c050', 7)),
    glow(26, 0, 36, '#8cecff', 0.95),
    oval(26, 0, 11, 12, '#f0ffff'),
    `<circle cx="26" cy="0" r="14" fill="none" stroke="#e8b040" stroke-width="3"/>`,
  )
  const cup = (x: number, y: number, k: number) =>
    group(
      `translate(${x} ${y}) scale(${k})`,
      blur(5, oval(8, 2, 34, 7, '#1c1030', 'opacity=".6"')),
      line('M8-70L20-120', '#e8485a', 5),
      round(day, 7, shape('M-28-78H28L21 0Q0 8-21 0Z', '#f4ece4')),
      shape('M-26.4-56H26.4L24.4-30H-24.4Z', '#e8485a'),
      round(day, 3, oval(0, -78, 30, 7, '#ffffff')),
    )
  // ---- the green one: two fingers and a thumb are enough for the roll ----
  const skin = '#5fa344'
  const giant =
    round(
      { ...day, shade: '#0c2a1c' },
      30,
      shape(soft('1010,150 900,176 800,230 744,286 736,352 776,396 860,400 1010,430'), skin),
    ) +
    line('M960 214Q880 228 830 268M980 330Q900 330 840 352', '#2f6a34', 5, 'opacity=".5"') +
    group(
      'translate(800 318) rotate(12) scale(-2.5 2.5)',
      hand(lamp, skin, {
        fingers: [
          [4, 26, 0.86],
          [8, 27, 0.84],
          [14, 28, 0.8],
          [22, 28, 0.8],
        ],
        thumb: [-18, 34],
        nails: '#a8d080',
        between: group('translate(74 -4) rotate(-78)', roll(0, 0, 0, 0.62)),
      }),
    )
  const top = 'M-60 420Q480 330 1020 420V560H-60Z'
  return (
    wall +
    bow +
    quiver +
    shield +
    // The table.
    round(
      day,
      8,
      rough(
        { grain: [240, 12], height: 0.25, seed: 6, fine: 2 },
        shape(top, linear(0, 380, 0, 540, [0, '#e8dcc8'], [1, '#a89088'])),
      ),
    ) +
    line('M-10 424Q480 338 970 424', '#ffffff', 4, 'opacity=".8"') +
    many(26, () => {
      const x = 60 + r() * 840
      return shape(`M${x} ${430 + r() * 96}l7-4 5 5-6 4Z`, r() < 0.5 ? '#7a7088' : '#b89a70')
    }) +
    hammer +
    cup(344, 424, 0.9) +
    oval(602, 470, 96, 22, '#ffffff') +
    oval(602, 466, 84, 17, '#dcd4dc') +
    roll(600, 452, -8, 1.1) +
    roll(140, 486, 14, 1.15) +
    glove +
    giant +
    rect(0, 0, 960, 540, radial(480, 120, 620, [0, '#fff0c0', 0.16], [1, '#fff0c0', 0])) +
    vignette(0.45, '#140c28')
  )
}
