import { cloak, type Lamp, pose } from '../actors.ts'
import { figure } from '../figure.ts'
import {
  blob,
  blur,
  dark,
  dice,
  fog,
  glow,
  light,
  line,
  linear,
  many,
  mix,
  oval,
  type Pt,
  points,
  radial,
  rect,
  ribbon,
  shape,
  soft,
  sun,
  vignette,
  W,
} from '../kit.ts'
import { rough } from '../surface.ts'

/** A tiny hooded wanderer on the crest of a dune; before it the ground has risen, and a worm's round mouth, wide as a stadium, opens full of fine teeth. */
export default function mouthInTheDesert(): string {
  const r = dice(153),
    [mx, my, R] = [490, 208, 190],
    lamp: Lamp = { from: [0.5, -0.86], rim: '#fff0d0', shade: '#2a1c3c', depth: 0.6, edge: 0.9 },
    skin = '#a08878'
  /** The outline of the mouth at a distance from its middle, a little uneven. */
  const ring = (d: number, wobble: number) =>
    soft(
      Array.from({ length: 40 }, (_, i) => {
        const a = (i / 40) * Math.PI * 2,
          k = 1 + wobble * Math.sin(i * 2.7) * 0.5 + wobble * Math.sin(i * 1.3) * 0.5
        return `${(mx + Math.cos(a) * d * k).toFixed(1)},${(my + Math.sin(a) * d * k * 0.96).toFixed(1)}`
      }).join(' '),
    )
  const teeth = (outer: number, inner: number, n: number, c: string, turn: number) =>
    many(n, i => {
      const a = ((i + r() * 0.6) / n) * Math.PI * 2 + turn,
        o = outer * (0.96 + r() * 0.06),
        q = inner * (0.86 + r() * 0.3),
        w = 0.34 / Math.sqrt(n),
        p = (d: number, b: number) =>
          `${(mx + Math.cos(a + b) * d).toFixed(1)} ${(my + Math.sin(a + b) * d * 0.96).toFixed(1)}`
      return shape(
        `M${p(o, -w)}Q${p((o + q) / 2, -w * 0.4)} ${p(q, 0.03)}Q${p((o + q) / 2, w * 0.9)} ${p(o, w)}Z`,
        mix(c, '#fff3d8', r() * 0.35),
      )
    })
  // The root of the outermost row of teeth lies in shade.
  const gum = blur(2.86, line(ring(R * 1.01, 0.014), '#8a6a5c', 13))
  // Plates of hide round the lips, three of them like petals.
  const lip = (a: number) => {
    const at = (b: number, d: number): Pt => [mx + Math.cos(a + b) * d, my + Math.sin(a + b) * d * 0.96]
    const d = [
      at(-0.98, R * 0.99),
      at(-0.8, R * 1.17),
      at(-0.3, R * 1.27),
      at(0.3, R * 1.27),
      at(0.8, R * 1.17),
      at(0.98, R * 0.99),
      at(0.5, R * 0.97),
      at(0, R * 0.95),
      at(-0.5, R * 0.97),
    ]
    return (
      shape(
        blob(d),
        radial(mx, my, R * 1.3, [0.7, dark(skin, 0.45)], [0.86, light(skin, 0.3)], [1, dark(skin, 0.15)]),
      ) +
      many(26, i => {
        const b = -0.85 + i * 0.068,
          [x1, y1] = at(b, R * 1.01),
          [x2, y2] = at(b + r() * 0.04, R * (1.1 + r() * 0.08))
        return line(`M${x1} ${y1}L${x2} ${y2}`, dark(skin, 0.5), 2.2, 'opacity=".55"')
      })
    )
  }
  const body =
    shape(
      soft('250,430! 262,300 296,160 380,30 490,-16 606,30 690,160 722,300 734,430!'),
      linear(
        250,
        0,
        734,
        0,
        [0, dark(skin, 0.45)],
        [0.5, skin],
        [0.85, light(skin, 0.4)],
        [1, dark(skin, 0.1)],
      ),
    ) +
    many(4, i =>
      line(
        `M${258 + i * 2} ${300 + i * 17}Q490 ${390 + i * 20} ${728 - i * 2} ${300 + i * 17}`,
        dark(skin, 0.45),
        3.4,
        'opacity=".6"',
      ),
    )
  const wanderer = figure(468, 448, 112, pose(0, [-10, -4], [12, 6], [-5, -3], [6, 3]), {
    view: 'back',
    lamp,
    hair: '#2a2030',
    skin: '#2a2030',
    top: '#2f2636',
    legs: '#2a2030',
    behind:
      cloak('#3a2e3c', 64, 9, 'back') + shape(soft('-6.6,-6 -7,-15 0,-21 7,-15 6.6,-6 4,2 -4,2'), '#3a2e3c'),
    hold: [undefined, line('M0 20L1-34', '#2a2030', 1.4)],
  })
  const crest = '-20,470! 120,452 280,474 400,452 468,446 540,454 680,486 830,470 980,488!'
  return (
    rect(0, 0, W, 540, linear(0, 0, 0, 420, [0, '#b8a898'], [0.5, '#d8c4a8'], [1, '#f0dcb8'])) +
    sun(840, 84, 26, '#fffdf0', '#fff3d8') +
    many(7, i =>
      blur(
        14,
        oval(90 + i * 140, 90 + ((i * 61) % 160), 170, 22, i % 2 ? '#e8d4b8' : '#a89488', 'opacity=".5"'),
      ),
    ) +
    shape(soft('-20,390! 130,352 270,376 400,350 620,372 800,340 980,380! 980,560! -20,560!'), '#d0b494') +
    rough({ grain: [30, 60], height: 0.7, seed: 5, from: 330 }, body, lip(-1.571), lip(0.523), lip(2.618)) +
    shape(
      ring(R, 0.02),
      radial(mx, my, R, [0, '#0c0814'], [0.35, '#2a1626'], [0.7, '#6a4444'], [1, '#b08870']),
    ) +
    // The innermost row first, so that each row hides the roots of the one behind.
    glow(mx, my, 90, '#0c0814', 1) +
    [
      [0.46, 0.2, 56, '#4a2c3a'],
      [0.62, 0.32, 78, '#6a4850'],
      [0.78, 0.46, 100, '#94705f'],
      [0.9, 0.6, 116, '#b89478'],
      [1.02, 0.74, 130, '#dcc09a'],
    ]
      .map(([o, q, n, c], i) =>
        teeth(R * (o as number), R * (q as number), n as number, c as string, i * 0.1),
      )
      .join('') +
    gum +
    // Sand pours off its sides and boils at its foot.
    blur(
      3,
      many(44, i => {
        const s = i % 2 ? 1 : -1,
          x = mx + s * (206 + r() * 34),
          y = 210 + r() * 60
        return line(
          `M${x} ${y}q${s * 12} 60 ${s * 4} ${150 + r() * 40}`,
          '#f4e0bc',
          3 + r() * 5,
          'opacity=".4"',
        )
      }),
    ) +
    blur(
      12,
      many(20, i =>
        oval(
          190 + i * 32,
          412 - Math.abs(Math.sin(i * 1.7)) * 34,
          46,
          34,
          i % 3 ? '#e8d0a8' : '#c8a888',
          'opacity=".8"',
        ),
      ),
    ) +
    fog(430, 60, '#f0dcb8', 0.7, 4) +
    // The crest he stands on: lit right side, shaded left side.
    rough(
      { grain: [230, 8], height: 0.34, seed: 6, from: 300, fine: 2 },
      shape(soft(`${crest} 980,560! -20,560!`), linear(0, 446, 0, 540, [0, '#f4dcb0'], [1, '#c09870'])),
      shape(
        soft('468,446! 400,452 280,474 120,452 -20,470! -20,560! 300,560! 380,510 440,474'),
        linear(0, 446, 0, 540, [0, '#a8846c'], [1, '#6a4a50']),
      ),
    ) +
    blur(
      3,
      shape(
        ribbon(points('466,447 420,468 330,508 240,560'), [9, 20, 30, 44], 10),
        '#3a2438',
        'opacity=".5"',
      ),
    ) +
    wanderer +
    many(90, () => {
      const s = 0.8 + r() * 2.2
      return oval(r() * W, 100 + r() * 400, s, s * 0.8, '#fff3d8', 'opacity=".7"')
    }) +
    vignette(0.5, '#3a2438')
  )
}
