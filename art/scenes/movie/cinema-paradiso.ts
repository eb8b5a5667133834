import { actor, type Lamp, lit, pose } from '../actors.ts'
import { face } from '../faces.ts'
import {
  beam,
  dark,
  dice,
  glow,
  group,
  light,
  line,
  linear,
  many,
  oval,
  type Pt,
  points,
  radial,
  rect,
  ribbon,
  shape,
  soft,
  vignette,
  W,
} from '../kit.ts'
import { blend, rough } from '../surface.ts'
import { sample } from '../toon.ts'

/** A cramped projection booth: a small boy holds a strip of film up to the light and marvels, an old man smiles beside the rattling projector; cut-out kisses hang on a line. */
export default function stripOfKisses(): string {
  const r = dice(206),
    lamp: Lamp = {
      from: [0.75, -0.66],
      rim: '#ffd890',
      shade: '#1c0c1c',
      depth: 0.6,
      edge: 0.95,
      fine: 0.45,
    },
    iron = '#54706c'
  /** Film along a way: brown celluloid with holes at its edges and glowing frames; in each two people kiss. */
  const film = (way: Pt[], w: number, gap: number, bright: string) => {
    let length = 0
    for (let i = 1, p = sample(way, 60); i < 60; i++)
      length += Math.hypot(p[i]![0] - p[i - 1]![0], p[i]![1] - p[i - 1]![1])
    const n = Math.floor(length / gap),
      pts = sample(way, n + 1)
    return (
      shape(ribbon(way, [w, w], 40), '#4a2410', 'opacity=".92"') +
      many(n, i => {
        const [a, b] = [pts[i]!, pts[i + 1]!],
          turn = (Math.atan2(b[1] - a[1], b[0] - a[0]) * 180) / Math.PI,
          g = gap * 0.86
        return group(
          `translate(${((a[0] + b[0]) / 2).toFixed(1)} ${((a[1] + b[1]) / 2).toFixed(1)}) rotate(${turn.toFixed(1)})`,
          rect(-g / 2, -w * 0.31, g, w * 0.62, linear(0, -w * 0.3, 0, w * 0.3, [0, '#fff6d0'], [1, bright])),
          oval(-g * 0.13, -w * 0.05, g * 0.14, w * 0.13, '#7a3418') +
            oval(g * 0.14, -w * 0.02, g * 0.13, w * 0.12, '#8a4420') +
            shape(
              `M${-g * 0.42} ${w * 0.31}Q${-g * 0.2} ${w * 0.03} 0 ${w * 0.31}ZM0 ${w * 0.31}Q${g * 0.2} ${w * 0.06} ${g * 0.42} ${w * 0.31}Z`,
              '#7a3418',
            ),
          many(
            4,
            j =>
              rect(-g / 2 + (j * g) / 3.6, -w * 0.45, g * 0.13, w * 0.09, '#ffe8b0') +
              rect(-g / 2 + (j * g) / 3.6, w * 0.36, g * 0.13, w * 0.09, '#ffe8b0'),
          ),
        )
      })
    )
  }
  const reel = (x: number, y: number, s: number, full: number) =>
    lit(lamp, 2, oval(x, y, s, s, dark(iron, 0.2))) +
    oval(x, y, s * full, s * full, radial(x, y, s * full, [0, '#8a5030'], [0.9, '#3a1c14'], [1, '#c88a50'])) +
    many(5, i => {
      const a = i * 1.2566 + 0.4
      return oval(
        x + Math.cos(a) * s * 0.6,
        y + Math.sin(a) * s * 0.6,
        s * 0.2,
        s * 0.2,
        '#20141c',
        'opacity=".8"',
      )
    }) +
    `<circle cx="${x}" cy="${y}" r="${s - 2}" fill="none" stroke="${light(iron, 0.5)}" stroke-width="2.6"/>` +
    oval(x, y, s * 0.16, s * 0.16, light(iron, 0.4)) +
    oval(x, y, s * 0.06, s * 0.06, '#20141c')
  const projector =
    lit(
      lamp,
      2,
      shape('M598 560L640 400H730L760 560Z', dark(iron, 0.35)),
      rect(560, 380, 250, 26, dark(iron, 0.1)),
    ) +
    // Lamp house with a chimney and glowing slits.
    lit(
      lamp,
      2.4,
      shape(
        soft('520,250! 536,224 640,220 656,236! 656,384! 520,384!'),
        linear(0, 220, 0, 384, [0, light(iron, 0.25)], [0.5, iron], [1, dark(iron, 0.4)]),
      ),
      rect(622, 172, 26, 62, dark(iron, 0.15)),
      rect(614, 164, 42, 12, iron),
    ) +
    glow(590, 306, 90, '#ff9a3a', 0.9) +
    many(5, i => rect(552, 272 + i * 16, 72, 6, '#fff0b0')) +
    // Head with gate and lens.
    lit(
      lamp,
      2,
      rect(
        664,
        236,
        84,
        150,
        linear(664, 0, 748, 0, [0, dark(iron, 0.2)], [0.5, light(iron, 0.2)], [1, dark(iron, 0.3)]),
      ),
    ) +
    rect(676, 256, 58, 62, '#20141c') +
    oval(705, 287, 19, 19, '#ffe8a0') +
    lit(
      lamp,
      1.6,
      rect(746, 264, 62, 46, linear(0, 264, 0, 310, [0, '#f0dca8'], [0.4, '#a87c40'], [1, '#4a2c20'])),
      rect(802, 258, 15, 58, '#c89a54'),
    ) +
    line('M700 164L696 240M706 386L690 440', '#6a3418', 7) +
    reel(708, 132, 62, 0.8) +
    reel(708, 462, 58, 0.5)
  const old = actor(574, 424, 590, pose(-2, [-10, 20], [24, 60, 1, 0.8], [0, 0], [0, 0], 4), {
    on: 'hips',
    bust: true,
    lamp,
    skin: '#d8966c',
    top: '#7a8a6c',
    legs: '#4a3a34',
    bulk: 1.24,
    skirt: ['#4a3a34', 26, 12],
    face: face({
      skin: '#d8966c',
      hair: '#b8a898',
      style: 'receding',
      turn: -0.8,
      gaze: [0.8, 0.2],
      eyes: 'narrow',
      mouth: 'smile',
      beard: 'moustache',
      age: 1,
      jaw: 1.08,
    }),
    hat:
      shape(soft('-7,-4! -7.6,-8 -2,-11.4 5,-10.6 7.4,-7 6.6,-3.6! 0,-5.4'), '#5a4a44') +
      shape(soft('-6.6,-4.4! -11,-3.2 -10.6,-2! -4,-3.4 0,-4.6!'), '#4a3a38'),
    chest:
      shape('M-3.6-.4L0 10L3.6-.4L0 3Z', '#fff0d8') +
      shape('M-8 4L-3 2L-1 33H-8ZM8 4L3 2L1 33H8Z', '#5a4438'),
  })
  const strip: Pt[] = points(
    '40,330 100,300 170,262 216,190 318,152 420,188 464,262 506,330 490,420 520,490 480,570',
  )
  const boy = actor(318, 590, 640, pose(0, [-128, -165], [128, 165], [0, 0], [0, 0], -4), {
    on: 'hips',
    bust: true,
    lamp,
    skin: '#f0b080',
    top: '#a84434',
    legs: '#4a3a44',
    bulk: 0.94,
    head: 1.2,
    face: face({
      skin: '#f0b080',
      hair: '#2c1a1c',
      style: 'crop',
      turn: 0.55,
      gaze: [0.5, -1],
      eyes: 'wide',
      iris: '#4a2a1c',
      mouth: 'grin',
      worry: 0.4,
    }),
    chest:
      shape('M-4-.8L-1 6L0 3L1 6L4-.8L0 1.6Z', '#fff0d8') +
      many(8, i => line(`M-5.6 ${8 + i * 3}H5.6`, i % 2 ? '#c86a4a' : '#7a2c2c', 0.9, 'opacity=".7"')) +
      line('M-5 0L-5.4 32M5 0L5.4 32', '#4a2c24', 1.5),
  })
  return (
    rough(
      { grain: 140, height: 0.5, seed: 6, fine: 4, from: 330 },
      rect(0, 0, W, 540, radial(560, 270, 640, [0, '#b8743c'], [0.4, '#7a4430'], [1, '#24121e'])),
    ) +
    // Bricks where the plaster has gone; a small window to the hall, the beam goes through it.
    many(16, i =>
      rect(
        30 + (i % 4) * 44 + (Math.floor(i / 4) % 2) * 20,
        300 + Math.floor(i / 4) * 18,
        40,
        14,
        i % 3 ? '#8a4a34' : '#6a3428',
        'opacity=".6"',
      ),
    ) +
    rect(858, 214, 112, 138, '#3a1c1c') +
    rect(870, 226, 110, 114, '#120a18') +
    beam([816, 287], [1010, 284], 34, 90, '#fff0b8', 0.95, 4) +
    beam([816, 287], [1010, 284], 14, 44, '#ffffff', 0.7, 3) +
    many(50, () => oval(830 + r() * 130, 256 + r() * 64, 0.8 + r(), 0.8 + r(), '#ffffff', 'opacity=".8"')) +
    // Shelf with cans; a line with snippets.
    rect(760, 92, 210, 9, '#5a3024') +
    many(4, i =>
      lit(lamp, 1.2, rect(776 + (i % 2) * 12, 76 - i * 15, 96, 13, i % 2 ? '#a8948a' : '#8a8078')),
    ) +
    lit(lamp, 1.2, oval(920, 62, 30, 30, '#a89484')) +
    oval(920, 62, 20, 20, '#8a7468') +
    line('M-10 40Q250 84 560 34', '#3a1c18', 2) +
    many(7, i => {
      const x = 34 + i * 74,
        y = 48 + Math.sin((i / 6) * 3.1) * 18,
        l = 46 + ((i * 31) % 44)
      return group(
        `rotate(${(i % 3) * 3 - 3} ${x} ${y})`,
        rect(x - 4, y - 7, 8, 12, '#d8a86a'),
        film(
          [
            [x, y],
            [x + 3, y + l / 2],
            [x, y + l],
          ],
          24,
          23,
          '#ffb860',
        ),
      )
    }) +
    old +
    projector +
    glow(318, 190, 270, '#ffc060', 0.6) +
    film(strip, 46, 42, '#ffc05a') +
    boy +
    // Film lies about in coils.
    film(points('560,556 620,512 720,520 800,540 900,500 990,520'), 30, 28, '#d88a40') +
    blend('soft-light', 0.7, glow(560, 250, 460, '#ffb050', 0.9)) +
    vignette(0.62, '#1a0814')
  )
}
