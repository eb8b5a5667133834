import { type Lamp, lit } from '../actors.ts'
import {
  blur,
  curve,
  dice,
  glow,
  group,
  line,
  linear,
  many,
  oval,
  points,
  radial,
  rect,
  shape,
  soft,
  vignette,
  W,
} from '../kit.ts'
import { fade } from '../toon.ts'

/** Straight from above at noon: a small fishing boat tows yellow barrels, and below them swims a shark longer than the boat. */
export default function underTheBoat(): string {
  const r = dice(51),
    lamp: Lamp = { from: [-0.6, -0.8], rim: '#ffffff', shade: '#0c3a4e', depth: 0.45 }
  // The net of light that sun draws through shallow waves.
  const ripple = (x: number, y: number, s: number) =>
    curve(
      Array.from(
        { length: 7 },
        (_, i) =>
          [
            x + Math.cos(i * 0.9) * s * (0.8 + r() * 0.5),
            y + Math.sin(i * 0.9) * s * 0.62 * (0.8 + r() * 0.5),
          ] as [number, number],
      ),
      true,
    )
  const shark = group(
    'translate(520 330) rotate(17)',
    // Nose to the left, tail to the right.
    shape(
      soft(
        '-330,2! -290,-26 -220,-50 -120,-60 0,-54 120,-34 220,-14 286,-8 286,8 220,14 120,34 0,56 -120,62 -220,50 -290,26',
      ),
      linear(0, -60, 0, 62, [0, '#1c4a56'], [0.5, '#0c2c40'], [1, '#1a4654']),
    ),
    shape(soft('-130,-50 -60,-110 10,-170! 20,-150 -6,-96 -20,-44'), '#123a4a') +
      shape(soft('-130,50 -60,112 10,172! 20,152 -6,98 -20,44'), '#123a4a'),
    shape(soft('110,-30 150,-58 176,-66! 168,-40 150,-20'), '#123a4a') +
      shape(soft('110,30 150,58 176,66! 168,40 150,20'), '#123a4a'),
    shape(soft('270,-6 320,-34 372,-84! 366,-40 336,-2 362,34 372,72! 320,36 270,8'), '#123a4a'),
    shape(soft('-60,-3 0,-9 70,-1! 0,8'), '#3f7a80'),
    line('M-320 0Q-100 10 250 0', '#3f7a80', 5, 'opacity=".5"'),
    many(5, i =>
      line(`M${-196 + i * 13} -42q8 14 4 24M${-196 + i * 13} 42q8-14 4-24`, '#04182a', 3, 'opacity=".7"'),
    ),
    oval(-268, -25, 4, 4, '#04182a') + oval(-268, 25, 4, 4, '#04182a'),
  )
  const barrel = (x: number, y: number, turn: number) =>
    many(
      2,
      i =>
        `<ellipse cx="${x}" cy="${y + 4}" rx="${34 + i * 14}" ry="${26 + i * 10}" fill="none" stroke="#e8fff4" stroke-width="${3 - i}" opacity="${0.7 - i * 0.3}"/>`,
    ) +
    group(
      `translate(${x} ${y}) rotate(${turn})`,
      lit(
        lamp,
        2,
        shape(
          soft('-26,-15 0,-18 26,-15 30,0 26,15 0,18 -26,15 -30,0'),
          linear(0, -18, 0, 18, [0, '#fff08a'], [0.5, '#ffc62e'], [1, '#d8841c']),
        ),
      ),
      line('M-12-17Q-8 0-12 17M12-17Q16 0 12 17', '#b5681a', 2.6),
      oval(-19, -6, 5, 3, '#ffffff', 'opacity=".8"'),
    )
  const rope = curve(points('446,212 500,250 548,286 600,282 652,318 706,330 764,372'))
  const sailor = (x: number, y: number, hat: string, shirt: string, turn: number) =>
    group(
      `translate(${x} ${y}) rotate(${turn})`,
      line('M-4 0L-13 12M4 0L14 11', shirt, 6),
      oval(0, 0, 13, 7.5, shirt),
      oval(0, -1, 6.6, 6.6, hat),
      oval(-1.6, -2.6, 2.4, 2.4, '#ffffff', 'opacity=".5"'),
    )
  const hull = '-178,0! -150,-24 -90,-45 0,-50 110,-46 146,-38! 146,38! 110,46 0,50 -90,45 -150,24'
  const boat = group(
    'translate(306 168) rotate(17) scale(1.02)',
    lit(lamp, 4, shape(soft(hull), '#f8fbf4')),
    shape(
      soft('-150,0 -130,-18 -84,-36 0,-41 106,-37 136,-30! 136,30! 106,37 0,41 -84,36 -130,18'),
      linear(-150, 0, 136, 0, [0, '#e0a86a'], [1, '#b8754a']),
    ),
    many(9, i => line(`M${-140 + Math.abs(i - 4) * 14} ${-32 + i * 8}H136`, '#8a4f3a', 1.4, 'opacity=".6"')),
    line('M-178 0H-236M-236-12V12M-150-20L-232-10M-150 20L-232 10', '#f0e4cc', 4.4),
    lit(lamp, 3, rect(-72, -30, 92, 60, '#ffffff'), rect(-62, -22, 70, 44, '#3f9aa0')),
    rect(-78, -26, 7, 52, '#2a5a72'),
    oval(-26, 0, 11, 11, '#f8fbf4'),
    line('M-26 0L60-62', '#6a4a44', 5),
    oval(-26, 0, 5, 5, '#6a4a44'),
    lit(lamp, 2, oval(96, 20, 12, 12, '#d84a3a'), rect(44, 16, 24, 20, '#e8c04a')),
    sailor(-212, 0, '#d8b070', '#3a5a8e', -90),
    sailor(66, -14, '#2f4a72', '#e8e0d0', 60),
    sailor(114, -8, '#6a4a3a', '#7a8a5a', 100),
  )
  return (
    rect(
      0,
      0,
      W,
      540,
      radial(360, 170, 720, [0, '#7fe8c0'], [0.35, '#35b8a0'], [0.7, '#1a8a8c'], [1, '#0c5068']),
    ) +
    many(12, () =>
      oval(
        r() * W,
        r() * 540,
        60 + r() * 130,
        30 + r() * 50,
        r() < 0.5 ? '#8ff0cc' : '#0f6a7a',
        'opacity=".16"',
      ),
    ) +
    blur(6, shark) +
    fade(0.45, shark) +
    many(56, () =>
      line(
        ripple(r() * W, r() * 540, 26 + r() * 34),
        '#dffff0',
        1.2 + r() * 1.6,
        `opacity="${(0.16 + r() * 0.2).toFixed(2)}"`,
      ),
    ) +
    // Shadow of the boat on the water, its wake, the boat.
    blur(7, group('translate(336 208) rotate(17)', shape(soft(hull), '#06344a', 'opacity=".55"'))) +
    blur(
      4,
      many(16, i =>
        group(
          'translate(306 168) rotate(17)',
          oval(160 + i * 17, -34 - i * 2.6, 15, 7, '#ffffff', `opacity="${0.75 - i * 0.045}"`),
          oval(160 + i * 17, 34 + i * 2.6, 15, 7, '#ffffff', `opacity="${0.75 - i * 0.045}"`),
        ),
      ),
    ) +
    boat +
    line(rope, '#0c3a4a', 5, 'opacity=".3" transform="translate(6 9)"') +
    line(rope, '#fff0c8', 3) +
    barrel(548, 288, 24) +
    barrel(654, 320, -12) +
    barrel(768, 376, 30) +
    // Gulls between us and the sea.
    [
      [790, 120, 1.3, 20],
      [690, 60, 0.8, -30],
      [130, 430, 1, 60],
    ]
      .map(([x, y, k, a]) =>
        group(
          `translate(${x} ${y}) rotate(${a}) scale(${k})`,
          shape(
            soft('0,-16 -5,-4 -30,-12 -64,4! -34,0 -6,8 -5,20! 0,17 5,20! 6,8 34,0 64,4! 30,-12 5,-4'),
            '#ffffff',
          ),
          shape('M-64 4L-46-5L-50 2ZM64 4L46-5L50 2Z', '#4a5a72'),
          shape('M-2-16L0-22L2-16Z', '#ffb03a'),
        ),
      )
      .join('') +
    glow(60, 20, 300, '#ffffff', 0.5) +
    vignette(0.42, '#043048')
  )
}
