import { actor, lit } from '../actors.ts'
import {
  cloud,
  dark,
  dice,
  glow,
  group,
  light,
  line,
  linear,
  many,
  oval,
  radial,
  rect,
  ridge,
  shape,
  sky,
  soft,
  stars,
  vignette,
  W,
} from '../kit.ts'

/** Two suns set over a desert; a young man in a tunic watches them before a clay dome, a small round robot at his side. */
export default function twoSuns(): string {
  const r = dice(12),
    lamp = { from: [0.75, -0.66] as [number, number], rim: '#ffd79a', shade: '#3a1c4e', depth: 0.6 },
    clay = '#c98a6c'
  const tower = (x: number, y: number, k: number) =>
    group(
      `translate(${x} ${y}) scale(${k})`,
      lit(
        lamp,
        1.6,
        shape(
          'M-5 0L-3-120H3L5 0ZM-9-60H9V-46H-9ZM-12-96H12V-88H-12ZM-7-132H7V-118H-7ZM-1-160H1V-130H-1Z',
          '#6a4058',
        ),
      ),
    )
  const dome = lit(
    lamp,
    3,
    shape(
      soft('-150,60! -146,-10 -110,-74 -40,-108 30,-106 96,-74 132,-10 138,60!'),
      linear(0, -108, 0, 60, [0, light(clay, 0.25)], [0.6, clay], [1, dark(clay, 0.3)]),
    ),
    shape(soft('96,60! 98,10 122,-8 150,-8 172,12 176,60!'), clay),
    rect(-14, -122, 30, 24, dark(clay, 0.2)),
    shape('M112 60V24Q134 2 158 24V60Z', '#4a2440'),
    shape('M116 60V27Q134 9 154 27V60Z', '#ffb45e'),
    shape('M120 60V30Q134 14 141 20V60Z', '#7a3a4a'),
    oval(-60, -34, 12, 14, '#4a2440'),
    oval(-58, -33, 8, 10, '#ffc878'),
    line('M-140 20C-60 30 40 30 92 20M-128-30C-60-18 20-18 84-26', dark(clay, 0.35), 1.6, 'opacity=".5"'),
    line('M-110-40l14 8l-4 12M30-84l10 14l-6 10', dark(clay, 0.45), 1.4, 'opacity=".6"'),
  )
  const robot = lit(
    lamp,
    1.8,
    shape('M-32-50L-38-8L-46 0H-22L-24-50ZM32-50L38-8L46 0H22L24-50Z', '#5a5a92'),
    shape(
      soft('-26,-70 26,-70 31,-40 24,-12 0,-6 -24,-12 -31,-40'),
      linear(-30, 0, 30, 0, [0, '#6a6aa4'], [0.7, '#b3a4bc'], [1, '#f0c8a8']),
    ),
    shape(
      'M-27-70C-27-112 27-112 27-70Q0-62-27-70Z',
      linear(-27, 0, 27, 0, [0, '#4a5a9e'], [0.7, '#7a88c0'], [1, '#e0b8a8']),
    ),
    line('M-20-54H20M-22-46H22M-23-38H23', '#3a3a72', 2.6),
    oval(0, -22, 8, 6, '#3a4a9e'),
    oval(8, -86, 7.5, 7.5, '#1a1c3e'),
    oval(9.6, -87.4, 2.6, 2.6, '#ff8a6a'),
    line('M-12-98L-17-114', '#5a5a92', 2.2),
    oval(-17, -115, 3, 3, '#ffd79a'),
  )
  return (
    sky([0, '#2b2f6e'], [0.25, '#7a4a8e'], [0.45, '#e07a72'], [0.62, '#ffb868'], [0.72, '#ffe2a2']) +
    stars(6, 50, 130) +
    cloud(170, 150, 360, '#e88a80', '#8a5290', 4, 0.5) +
    many(5, i => oval(560 + i * 70, 236 + ((i * 37) % 60), 210, 4 + (i % 3) * 2, '#ffd0a0', 'opacity=".5"')) +
    glow(620, 260, 380, '#ffe6a8', 0.9) +
    oval(620, 262, 74, 74, radial(620, 262, 74, [0, '#fffdf0'], [0.8, '#fff0c0'], [1, '#ffdc90'])) +
    glow(800, 306, 230, '#ff7a4a', 0.8) +
    oval(800, 318, 50, 50, radial(800, 318, 50, [0, '#ffd9a0'], [0.75, '#ff9a5e'], [1, '#ff7a4e'])) +
    ridge(5, 372, 26, '#d87a62', '#e89a6a', true) +
    ridge(8, 392, 12, '#c86a5a', '#e8a070') +
    shape(
      `M0 404C200 386 420 398 620 390S860 396 960 386V540H0Z`,
      linear(0, 386, 0, 540, [0, '#f0a870'], [0.4, '#b8665a'], [1, '#5a2f56']),
    ) +
    many(16, i =>
      line(
        `M${i * 70 - 60} ${418 + i * 7}Q${i * 70 + 60} ${408 + i * 7} ${i * 70 + 190} ${420 + i * 7}`,
        i % 2 ? '#ffc88a' : '#7a3a56',
        1.6,
        'opacity=".32"',
      ),
    ) +
    tower(905, 398, 0.55) +
    tower(420, 400, 0.8) +
    group('translate(196 394) scale(1.12)', dome) +
    tower(40, 470, 1.5) +
    shape(
      'M0 466C140 448 330 452 520 470S800 482 960 462V540H0Z',
      linear(0, 450, 0, 540, [0, '#a8584e'], [1, '#3e2148']),
    ) +
    many(26, () => oval(r() * W, 486 + r() * 50, 3 + r() * 9, 2 + r() * 3, '#3a1c44', 'opacity=".6"')) +
    oval(480, 506, 120, 8, '#2a1238', 'opacity=".5"') +
    oval(620, 508, 80, 7, '#2a1238', 'opacity=".5"') +
    actor(
      560,
      508,
      262,
      {
        arms: [
          [-12, -4],
          [10, 14],
        ],
        legs: [
          [-7, -3],
          [6, 5],
        ],
      },
      {
        view: 'back',
        lamp,
        skin: '#c98a70',
        hair: '#9a6a48',
        style: 'short',
        top: '#b89a94',
        legs: '#7a5a64',
        shoes: '#42243c',
        skirt: ['#b89a94', 15, 9.6, -2.5],
        chest: shape('M-7 26H7V30H-7Z', '#6a4038'),
        waist: 1.1,
      },
    ) +
    group('translate(664 512) scale(1.04)', robot) +
    vignette(0.42, '#1e0f36')
  )
}
