import { type Lamp, lit, pose } from '../actors.ts'
import { figure } from '../figure.ts'
import {
  blur,
  clip,
  curve,
  dice,
  fog,
  glow,
  group,
  line,
  linear,
  many,
  oval,
  type Pt,
  rect,
  shape,
  soft,
  vignette,
  W,
} from '../kit.ts'
import { patchy, rough } from '../surface.ts'

/** Two astronauts stand ankle-deep in a silver sea; behind their small craft a wave as high as a mountain range comes up. */
export default function mountainWave(): string {
  const r = dice(47),
    lamp: Lamp = { from: [-0.5, -0.86], rim: '#ffffff', shade: '#1f3a52', depth: 0.5 }
  const crest = (x: number) =>
    92 + 46 * Math.sin(x / 190 + 0.6) - 22 * Math.sin(x / 71) + (x - 480) ** 2 / 9000 + 8 * Math.sin(x / 23)
  const edge: Pt[] = Array.from({ length: 41 }, (_, i): Pt => [i * 25 - 20, crest(i * 25 - 20)])
  const wave = `${curve(edge)}L1000 400L-20 400Z`
  const suit = (x: number, y: number, h: number, flip: boolean, o: object, p: ReturnType<typeof pose>) =>
    group(`translate(0 ${2 * y - 4}) scale(1 -1)`, `<g opacity=".3">${astronaut(x, y, h, flip, o, p)}</g>`) +
    astronaut(x, y, h, flip, o, p) +
    many(
      3,
      i =>
        `<ellipse cx="${x}" cy="${y - 5}" rx="${h * (0.12 + i * 0.09)}" ry="${h * (0.02 + i * 0.016)}" fill="none" stroke="#ffffff" stroke-width="${2.6 - i * 0.6}" opacity="${0.95 - i * 0.24}"/>`,
    )
  const astronaut = (x: number, y: number, h: number, flip: boolean, o: object, p: ReturnType<typeof pose>) =>
    figure(x, y, h, p, {
      flip,
      lamp,
      style: 'bald',
      mood: 'none',
      skin: '#e8eef2',
      top: '#eef2f4',
      legs: '#e0e6ea',
      shoes: '#8a9aa8',
      bulk: 1.32,
      behind: lit(
        lamp,
        0.8,
        shape(soft('-7,-4 7,-4 8.4,4 8,24 0,27 -8,24 -8.4,4'), '#c4ced6'),
        rect(-5, 4, 10, 6, '#8a9aa8'),
        rect(-5, 13, 10, 3, '#ff9a4a'),
      ),
      hat:
        oval(0, -0.6, 8.6, 9.2, '#f4f8fa') + (o as { view?: string }).view
          ? oval(0, -0.6, 8.6, 9.2, '#f4f8fa') +
            ((o as { view?: string }).view === 'side'
              ? shape(soft('1,-6 6,-5.4 8.2,-0.6 6,4.4 1,4.6'), '#2a4a66') +
                line('M3-4.4Q6.4-3 6.4 0', '#c8ecff', 1)
              : rect(-4, 4, 8, 3, '#c4ced6'))
          : '',
      ...o,
    })
  const craft = group(
    'translate(300 330)',
    group(
      'translate(0 34) scale(1 -.5)',
      `<g opacity=".3">${shape('M-150 10L-96-34L70-44L140-6L120 12Z', '#2a4456')}</g>`,
    ),
    lit(
      lamp,
      2.6,
      shape(
        'M-156 12L-104-30L-20-42L70-44L144-4L128 14L60 24H-90Z',
        linear(0, -44, 0, 24, [0, '#f4f8fa'], [0.5, '#b8c6d0'], [1, '#5a7080']),
      ),
      shape('M-110-28L-150-66L-96-62L-58-36Z', '#a8b8c4'),
      shape('M-84-40L-92-92L-56-86L-24-44Z', '#c4d0d8'),
    ),
    shape('M76-40L134-8L100-8L58-30Z', '#24425a') + line('M84-36L108-22', '#c8ecff', 2.4),
    line('M-104-6H50M-20-42L-8 22M-90-22L-60 20M50-42L60 22', '#6a8090', 1.8),
    rect(-70, -18, 34, 20, '#3a566a') + rect(-66, -14, 26, 12, '#ffd9a0'),
    many(4, i => oval(-138 + i * 7, 2 - i * 1.4, 2.4, 5, '#3a566a')),
  )
  return (
    rect(0, 0, W, 540, linear(0, 0, 0, 420, [0, '#9ab4c0'], [0.4, '#dfe8e8'], [1, '#f4f2e8'])) +
    glow(170, 60, 380, '#fffdf0', 0.95) +
    many(9, i => oval(80 + i * 110, 30 + ((i * 29) % 60), 170, 9, '#ffffff', 'opacity=".4"')) +
    // The wave: its face bends the spray blows off the crest.
    blur(
      9,
      ...many(22, i => `${oval(i * 46, crest(i * 46) - 9, 40, 13, '#ffffff', 'opacity=".75"')}|`).split('|'),
    ) +
    rough(
      { grain: [46, 130], height: 0.5, seed: 4, from: 215 },
      shape(
        wave,
        linear(
          0,
          70,
          0,
          390,
          [0, '#cfe0e2'],
          [0.12, '#7fa0ac'],
          [0.5, '#4a7084'],
          [0.85, '#6a90a0'],
          [1, '#b4ccd2'],
        ),
      ),
    ) +
    // Foam streaks down the face.
    clip(
      wave,
      patchy(
        { grain: [60, 150], cover: 0.36, edge: 4, seed: 9 },
        rect(
          0,
          40,
          W,
          340,
          linear(0, 60, 0, 370, [0, '#ffffff'], [0.5, '#ffffff', 0.4], [1, '#ffffff', 0.7]),
        ),
      ),
    ) +
    // Water is drawn up the face: long curves that steepen towards the top.
    many(30, i => {
      const x = i * 38 - 60 + r() * 20,
        y = crest(x + 60) + 8,
        b = 150 + r() * 120
      return line(
        `M${x - b} 384Q${x + 20} ${350 - r() * 30} ${x + 60} ${y}`,
        r() < 0.6 ? '#e8f4f4' : '#2a5068',
        1 + r() * 3,
        `opacity="${(0.14 + r() * 0.2).toFixed(2)}"`,
      )
    }) +
    many(26, () => {
      const x = r() * W,
        y = 190 + r() * 170
      return shape(
        soft(`${x - 60},${y} ${x - 10},${y - 5 - r() * 7} ${x + 60},${y + 2} ${x},${y + 4}`),
        r() < 0.5 ? '#ffffff' : '#34607a',
        'opacity=".2"',
      )
    }) +
    line(curve(edge), '#ffffff', 7) +
    many(70, i => {
      const x = i * 14
      return oval(x, crest(x) + r() * 9, 4 + r() * 9, 3 + r() * 5, '#ffffff', 'opacity=".9"')
    }) +
    many(90, () => {
      const x = r() * W,
        s = 0.8 + r() * 2
      return oval(x, crest(x) - r() ** 2 * 60, s, s, '#ffffff')
    }) +
    fog(366, 60, '#eef6f4', 0.7) +
    // Shallow water: a mirror with ripples.
    rough(
      { grain: [240, 9], height: 0.35, seed: 6, fine: 2 },
      rect(0, 362, W, 180, linear(0, 362, 0, 540, [0, '#eaf2f0'], [0.35, '#a8c2ca'], [1, '#4a7084'])),
    ) +
    many(120, () => {
      const t = r() ** 1.4,
        y = 366 + t * 172,
        w = 12 + t * 80
      return oval(
        r() * W,
        y,
        w,
        0.8 + t * 2,
        r() < 0.6 ? '#ffffff' : '#34607a',
        `opacity="${(0.2 + r() * 0.4).toFixed(2)}"`,
      )
    }) +
    craft +
    line('M150 350Q300 362 450 350', '#ffffff', 3, 'opacity=".8"') +
    suit(520, 484, 236, false, { view: 'back' }, pose(0, [-20, -8], [24, 14], [-8, -3], [8, 4])) +
    suit(
      690,
      504,
      262,
      true,
      { view: 'side', hold: [undefined, ''] },
      pose(-4, [-30, -10], [104, 112], [-12, -16], [14, 2]),
    ) +
    many(26, () => oval(r() * W, 380 + r() * 150, 1.4, 1.4, '#ffffff')) +
    vignette(0.4, '#12303f')
  )
}
