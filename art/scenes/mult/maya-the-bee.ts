import { limb } from '../folk.ts'
import { type Glow, haze, round } from '../form.ts'
import {
  blur,
  clip,
  glow,
  group,
  H,
  line,
  linear,
  many,
  oval,
  radial,
  rect,
  shape,
  soft,
  vignette,
  W,
} from '../kit.ts'
import { furry } from '../surface.ts'
import { blades, scatter } from '../toon.ts'

const sunny: Glow = { from: 225, sun: '#fff8d0', shade: '#4a2440', lit: 0.7, dim: 0.7 }

/** Morning in the meadow, an inch above the flowers: a honeybee, dusted with pollen, works on a big white daisy; behind her hangs the hive in its old tree, and her sisters fly to and fro. */
export default function firstFlight(): string {
  // ---- the hive in the light ----
  const hive = group(
    'translate(704 86)',
    blur(2, limb('-230,-40 -60,-14 300,-70', [30, 44, 70], '#7a5a44')),
    line('M0-20V12', '#7a5a44', 12),
    many(7, i => {
      const w = [54, 82, 100, 108, 102, 84, 54][i]!
      return round(sunny, 7, rect(-w, 8 + i * 26, w * 2, 32, i % 2 ? '#e8a84a' : '#f4bc5a', 'rx="16"'))
    }),
    oval(0, 146, 24, 21, '#5a2c24'),
  )
  const far = (x: number, y: number, k: number) =>
    group(
      `translate(${x} ${y}) scale(${k})`,
      oval(-6, -14, 9, 17, '#ffffff', 'opacity=".7" transform="rotate(-30 -6 -14)"'),
      oval(0, 0, 18, 11, '#d88a2a'),
      line('M-4-10V10M5-9V9', '#4a2a24', 4),
    )

  // ---- the daisy, tilted towards us ----
  const daisy = group(
    'translate(430 446)',
    limb('0,10 -10,80 10,160', [26, 24, 24], '#4a9a44'),
    group(
      'scale(1 .42)',
      many(19, i =>
        group(
          `rotate(${i * 18.95})`,
          round(
            sunny,
            4,
            shape(soft('-20,-60! -34,-190 -20,-262 0,-272 20,-262 34,-190 20,-60!'), '#fffaf4'),
          ),
          line('M-7-90V-236M8-90V-230', '#c8c0dc', 3, 'opacity=".6"'),
        ),
      ),
    ),
    round(sunny, 14, shape(soft('-112,4 -92,-36 0,-56 92,-36 112,4 70,36 0,46 -70,36'), '#ffb41f')),
    scatter(5, 110, r => {
      const a = r() * 6.3,
        d = Math.sqrt(r())
      return oval(Math.cos(a) * d * 98, Math.sin(a) * d * 38 - 6, 5, 4, r() < 0.5 ? '#ffe06a' : '#d8801f')
    }),
  )

  // ---- the bee: amber and brown, furry, with six legs and smoky wings ----
  const amber = '#d88a2f',
    brown = '#5a3428',
    tail = soft('20,-40 90,-66 170,-44 226,10! 170,46 90,44 24,24')
  const leg = (at: string) => round(sunny, 3, limb(at, [15, 11, 8, 5], brown))
  const wing = (len: number, turn: number) =>
    group(
      `translate(-6 -46) rotate(${turn})`,
      shape(
        soft(`0,0! ${len * 0.5},-42 ${len},-30 ${len * 1.04},4 ${len * 0.6},24`),
        linear(0, -40, 0, 30, [0, '#ffffff', 0.85], [1, '#d8e8e0', 0.5]),
      ),
      line(
        `M0 0Q${len * 0.5}-30 ${len}-22M0 0Q${len * 0.5}-8 ${len}-2M${len * 0.4}-22L${len * 0.56} 2M${len * 0.66}-26L${len * 0.78} 0`,
        '#a87a5a',
        2.4,
        'opacity=".7"',
      ),
    )
  const bee = group(
    'translate(426 286) scale(1.18)',
    wing(190, -62),
    leg('0,20 30,60 16,96 30,118') + leg('30,20 84,54 74,92 92,112') + leg('-30,16 -60,52 -44,88 -58,108'),
    round(sunny, 14, shape(tail, amber)),
    clip(tail, line('M64-70Q92-10 62 60M112-70Q140-10 108 60M158-60Q184-6 154 60', brown, 19)),
    oval(84, 78, 17, 13, '#ffd83a'),
    furry({ length: 11, seed: 4 }, round(sunny, 14, oval(-8, -14, 62, 54, '#e0a850'))),
    wing(216, -38),
    // Head from the side, a dark eye along its edge.
    round(sunny, 9, shape(soft('-52,-30 -84,-46 -112,-24 -116,14 -98,42 -72,34 -56,10'), brown)),
    round(sunny, 5, shape(soft('-88,-34 -68,-26 -64,2 -78,18 -92,0'), '#2a1a2c')),
    oval(-82, -18, 5, 9, '#ffffff', 'opacity=".7"'),
    line('M-104-26L-132-60L-164-56M-98-32L-116-72L-146-82', brown, 6),
    line('M-104 38L-108 66', brown, 5),
    leg('-44,24 -84,58 -80,92 -96,106'),
  )
  return (
    rect(0, 0, W, H, linear(0, 0, 500, H, [0, '#bfe8f4'], [0.45, '#f4f6c0'], [1, '#7ac068'])) +
    glow(150, 40, 420, '#ffffff', 0.9) +
    blur(
      6,
      scatter(14, 40, r => {
        const s = 12 + r() * 34
        return oval(
          r() * W,
          260 + r() * 240,
          s,
          s,
          ['#ff9ab8', '#ffffff', '#ffd84a', '#9a8af0'][Math.floor(r() * 4)]!,
          'opacity=".55"',
        )
      }),
    ) +
    hive +
    [
      [560, 80, 1],
      [836, 252, 1.3],
      [610, 208, 0.9],
      [170, 150, 1.1],
      [880, 190, 0.8],
      [270, 76, 0.8],
    ]
      .map(([x, y, k]) => far(x!, y!, k!))
      .join('') +
    haze(480, 440, 620, 90, '#e8f4a0', 0.5) +
    daisy +
    haze(430, 430, 150, 22, '#8a3a1f', 0.45) +
    bee +
    blades(
      '#3a8a48',
      [60, 570, 110, 330, 40],
      [130, 570, 70, 400, 30],
      [820, 570, 770, 380, 34],
      [890, 570, 930, 330, 40],
    ) +
    scatter(8, 40, r => oval(r() * W, r() * H, 1 + r() * 2.6, 1 + r() * 2.6, '#fff2a0', 'opacity=".8"')) +
    rect(0, 0, W, H, radial(150, 40, 800, [0, '#fffbe0', 0.25], [1, '#fffbe0', 0])) +
    vignette(0.28, '#1f4a2a')
  )
}
