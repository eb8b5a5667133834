import { type Lamp, lit } from '../actors.ts'
import { type Finger, hand, sleeve } from '../bodies.ts'
import {
  blur,
  clip,
  cloud,
  dark,
  fog,
  glow,
  grass,
  group,
  H,
  light,
  line,
  linear,
  many,
  oval,
  type Pt,
  points,
  rect,
  ribbon,
  shape,
  sky,
  soft,
  stars,
  vignette,
} from '../kit.ts'
import { patchy } from '../surface.ts'
import { sample, scatter, spark } from '../toon.ts'

/** Twilight on a crater rim: from the left a boy's hand, from the right a girl's, a breath apart; a braided red cord runs from wrist to wrist. A comet breaks in two above the round lake. */
export default function hourOfTwilight(): string {
  const dusk: Lamp = { from: [0, -1], rim: '#ffd9a0', shade: '#2a1a5a', edge: 1, depth: 0.6 }
  // ---- the comet: a head with veils of light behind it, and what has broken off ----
  const veil = (at: string, widths: number[], color: string, a: number, soften: number) =>
    blur(
      soften,
      shape(
        ribbon(points(at), widths, 30),
        linear(120, -20, 640, 150, [0, color, 0], [0.5, color, a * 0.6], [1, color, a]),
      ),
    )
  const shard = (x: number, y: number, s: number, color: string) =>
    shape(
      ribbon(
        [
          [646, 118],
          [(646 + x) / 2 + 26, (118 + y) / 2 - 14],
          [x, y],
        ],
        [1, s * 0.5, s],
        16,
      ),
      linear(646, 118, x, y, [0, color, 0], [1, color, 0.95]),
    ) +
    glow(x, y, s * 7, color, 0.9) +
    oval(x, y, s * 0.7, s * 0.7, '#ffffff')
  const comet =
    veil('40,-70 300,-10 500,62 646,118', [190, 130, 60, 8], '#3f8cff', 0.8, 14) +
    veil('-20,-30 260,10 480,66 646,118', [70, 60, 34, 6], '#7af0e0', 0.75, 7) +
    veil('180,-70 380,-4 530,62 646,118', [60, 44, 26, 5], '#ff8ad0', 0.85, 6) +
    veil('60,-30 320,18 500,70 646,118', [12, 12, 10, 6], '#ffffff', 0.95, 1.6) +
    shard(842, 236, 8, '#ff9ad8') +
    shard(898, 178, 6, '#8ad4ff') +
    shard(780, 250, 4.4, '#ffc8a0') +
    scatter(5, 46, r => {
      const t = r(),
        x = 656 + t * 240,
        y = 120 + t * (60 + r() * 110)
      return spark(x, y, 2 + r() * 6, ['#ffffff', '#ffb0e4', '#a8e4ff'][Math.floor(r() * 3)]!)
    }) +
    glow(646, 118, 190, '#8ac4ff', 0.9) +
    spark(646, 118, 46) +
    oval(646, 118, 10, 10, '#ffffff')

  // ---- the crater: a ring of dark hills round a lake that holds the sky ----
  const lake = 'M210 424C210 402 330 390 480 390S750 402 750 424S630 458 480 458S210 446 210 424Z'
  const crater =
    shape(
      soft(
        '-20,372! 90,344 190,362 300,350 420,362 560,350 690,362 800,342 900,362 980,350! 980,560! -20,560!',
      ),
      linear(0, 340, 0, 440, [0, '#6a3f86'], [1, '#2c2160']),
    ) +
    line('M-20 372Q90 344 190 362T420 362T690 362T980 350', '#ffb890', 2, 'opacity=".7"') +
    shape(
      soft('-20,392! 120,380 300,384 480,378 660,384 840,378 980,390! 980,560! -20,560!'),
      linear(0, 376, 0, 470, [0, '#3f2c74'], [1, '#1c1748']),
    ) +
    clip(
      lake,
      shape(lake, linear(0, 390, 0, 454, [0, '#ffc08a'], [0.4, '#e0709c'], [1, '#4a3fa8'])),
      blur(4, line('M330 396L560 452M372 394L620 450', '#bfe4ff', 7, 'opacity=".8"')),
      many(22, i =>
        oval(240 + ((i * 97) % 480), 398 + ((i * 31) % 52), 12 + (i % 4) * 7, 1.2, '#ffe8c8', 'opacity=".6"'),
      ),
    ) +
    line(lake, '#ffd0a0', 1.6, 'opacity=".8"')

  // ---- the cord: two red strands and a light one, plaited ----
  const cord = (at: string, w = 9) => {
    const way = sample(points(at), 160)
    const strand = (k: number, color: string, width: number) =>
      line(
        `M${way.map(([x, y], i) => `${x.toFixed(1)} ${(y + Math.sin(i * 0.9 + k) * w * 0.3).toFixed(1)}`).join('L')}`,
        color,
        width,
      )
    return (
      strand(0, '#7a1030', w + 3) +
      strand(0, '#e8283c', w * 0.62) +
      strand(3.1, '#ff6a5a', w * 0.5) +
      strand(1.6, '#ffd8a0', w * 0.22)
    )
  }
  // ---- hands: each reaches, open, with the palm half turned up ----
  const reach: { fingers: Finger[]; thumb: Finger } = {
      fingers: [
        [-9, 3, 1.04],
        [-1, 5, 1.04],
        [7, 9, 1],
        [17, 13, 0.95],
      ],
      thumb: [-52, 18],
    },
    arm = (skin: string, cloth: string, cuff: string, s: 1 | -1) => {
      const way: Pt[] = [
        [-330, 176],
        [-170, 84],
        [-6, 0],
      ]
      return group(
        `translate(${480 - s * 222} 318) scale(${s} 1)`,
        sleeve(dusk, way, [112, 92, 66], skin, 0),
        sleeve(
          dusk,
          [
            [-390, 214],
            [-250, 126],
            [-150, 76],
          ],
          [150, 132, 118],
          cloth,
          3,
        ),
        lit(
          dusk,
          1.6,
          shape(
            ribbon(
              [
                [-178, 88],
                [-138, 68],
              ],
              [128, 122],
              4,
            ),
            cuff,
          ),
        ),
        line('M-168 30Q-130 70-128 124', light(cuff, 0.5), 2.6, 'opacity=".8"'),
        group('rotate(-11) scale(1.86)', hand({ ...dusk, from: [0, -1] }, skin, reach)),
        cord('-13,-37 -2,-18 2,4 -2,26 -12,45', 9),
      )
    }
  return (
    sky(
      [0, '#120f3c'],
      [0.28, '#2f2378'],
      [0.5, '#8a3f9a'],
      [0.62, '#f0708a'],
      [0.7, '#ffc48a'],
      [1, '#ffe0a8'],
    ) +
    stars(17, 210, 300) +
    patchy(
      { grain: [240, 30], cover: 0.5, edge: 3, seed: 5 },
      rect(0, 150, 960, 220, linear(0, 150, 0, 300, [0, '#ff9ab0', 0], [1, '#ffa0b0', 0.7])),
    ) +
    comet +
    glow(480, 350, 300, '#ffd890', 0.8) +
    cloud(120, 372, 330, '#ffc0a8', '#8a4a94', 8) +
    cloud(870, 368, 300, '#ffb8a8', '#7a4494', 3) +
    cloud(500, 366, 240, '#ffd8b0', '#a85a94', 12) +
    fog(366, 24, '#ffd0b0', 0.5) +
    crater +
    shape(soft('-20,500! 200,474 480,492 760,474 980,500! 980,560! -20,560!'), dark('#1c1748', 0.2)) +
    grass(6, 512, 46, '#141038', 190) +
    glow(480, 300, 130, '#fff0c0', 0.95) +
    cord('246,340 262,400 330,458 480,486 630,458 698,400 714,340', 10) +
    arm('#f0bc94', '#f4f6ff', '#dfe6fa', 1) +
    arm('#f8cdaa', '#fff4e4', '#3a4a9a', -1) +
    spark(480, 288, 22) +
    scatter(9, 34, r =>
      oval(r() * 960, 250 + r() * 270, 1.4 + r() * 2.4, 1.4 + r() * 2.4, '#ffe8a0', 'opacity=".8"'),
    ) +
    rect(0, H - 40, 960, 40, linear(0, H - 40, 0, H, [0, '#0c0a28', 0], [1, '#0c0a28', 0.6])) +
    vignette(0.45, '#0c0a28')
  )
}
