import type { Lamp } from '../actors.ts'
import { hand } from '../bodies.ts'
import { round } from '../form.ts'
import {
  blur,
  dice,
  glow,
  group,
  line,
  linear,
  many,
  oval,
  rect,
  shape,
  sky,
  soft,
  vignette,
  W,
} from '../kit.ts'

/** Out of a rain of green signs somebody in a long coat holds out both open hands: in one lies a red pill, in the other a blue one. */
export default function choice(): string {
  const r = dice(31),
    night = { from: 270, sun: '#6fe0a0', shade: '#010806', lit: 0.5, dim: 1 },
    lamp: Lamp = { from: [0, 1], rim: '#d8ffe0', shade: '#03201a', depth: 0.5, edge: 0.4 }
  // Signs of no alphabet; those that fall last shine.
  const signs = [
    'M0 0H5M2 0V7M0 4L5 7',
    'M0 1L5 0M1 3H5L1 7',
    'M0 0V7M3 0Q6 4 3 7',
    'M0 2H5M3 0L1 7',
    'M0 0H5V6M1 3H3',
    'M2 0L0 4H5M3 3V7',
    'M0 3H5M1 0L4 7M0 7H3',
  ]
  const thread = (x: number, k: number, a: number) => {
    const count = 8 + Math.floor(r() * 20),
      top = r() * 560 - count * 7 * k
    return many(count, i => {
      const t = i / (count - 1)
      return group(
        `translate(${x.toFixed(1)} ${(top + i * 11 * k).toFixed(1)}) scale(${k})`,
        line(
          signs[Math.floor(r() * signs.length)]!,
          i === count - 1 ? '#f0ffe8' : '#4fe88a',
          1.4,
          `opacity="${(a * (0.12 + t * 0.88)).toFixed(2)}"`,
        ),
      )
    })
  }
  const rain = (count: number, k: number, a: number) =>
    many(count, i => thread((i + r() * 0.5) * (W / count), k, a))

  // ---- the one who asks: all shadow, only the small round glasses shine ----
  const coat = '#0c1a1a',
    lens = (x: number, pill: string) =>
      oval(x, 122, 17, 14, linear(x, 108, x, 138, [0, '#7fe8b0'], [0.4, '#123a30'], [1, '#04100e'])) +
      oval(x + 1, 129, 5.6, 2.6, pill) +
      line(`M${x - 10} 116Q${x - 6} 110 ${x + 2} 110`, '#ffffff', 2, 'opacity=".8"')
  const figure =
    round(
      night,
      16,
      shape(
        soft('480,186 560,196 640,224 690,300 712,420 730,600! 230,600! 248,420 270,300 320,224 400,196'),
        coat,
      ),
    ) +
    round(night, 8, shape(soft('440,150! 520,150! 530,206 480,232 430,206'), '#10201c')) +
    round(
      night,
      13,
      shape(
        soft('480,44 518,54 535,90 533,128 522,160 500,184 480,190 460,184 438,160 427,128 425,90 442,54'),
        '#14302a',
      ),
      oval(425, 126, 7, 14, '#14302a'),
      oval(535, 126, 7, 14, '#14302a'),
    ) +
    round(night, 6, shape(soft('424,176! 404,200 396,250 440,330 478,420! 470,300 440,230'), '#122a26')) +
    round(night, 6, shape(soft('536,176! 556,200 564,250 520,330 482,420! 490,300 520,230'), '#122a26')) +
    lens(456, '#4a90ff') +
    lens(504, '#ff4a4a') +
    line('M473 119Q480 114 487 119', '#c8ffe0', 2.4) +
    line('M466 166Q480 170 494 166', '#04100e', 3, 'opacity=".7"')

  // ---- the hands: the pills light the palms ----
  const pill = (color: string, pale: string) =>
    glow(0, 0, 70, color, 0.75) +
    blur(3, oval(3, 10, 25, 9, '#1a0a10', 'opacity=".6"')) +
    group(
      'rotate(-24)',
      shape(
        'M-14-11H14A11 11 0 0 1 14 11H-14A11 11 0 0 1-14-11Z',
        linear(0, -11, 0, 11, [0, pale], [0.45, color], [1, '#180818']),
      ),
      line('M0-11Q4 0 0 11', '#ffffff', 1.2, 'opacity=".5"'),
      line('M-13-6H8', '#ffffff', 3.4, 'opacity=".85"'),
    )
  const offer = (side: 1 | -1, color: string, pale: string) =>
    group(
      `translate(${480 + side * 190} 300) scale(${side} 1)`,
      round(
        night,
        13,
        shape(
          soft('-150,-92 -96,-104 -36,-84 26,-44 66,-4 72,24! 4,37 -60,22! -84,2 -126,-10 -160,-40'),
          '#183434',
        ),
      ),
      line('M-70-66Q-30-40-20 0M-30-66Q20-36 34 6M-100-40Q-70-30-62-6', '#061412', 5, 'opacity=".6"'),
      line('M-64-68Q-24-42-14-2M-24-68Q26-38 40 4', '#6fc8a0', 1.4, 'opacity=".4"'),
      line('M-58 16Q4 31 71 18', '#5fb890', 2.4, 'opacity=".7"'),
      group(
        'translate(10 24) rotate(83) scale(1.85)',
        hand(lamp, '#a8806a', {
          palm: true,
          fingers: [
            [-13, 3],
            [-3, 2],
            [5, -1],
            [15, -5],
          ],
          thumb: [-52, 10],
        }),
      ),
      group('translate(6 82) scale(1.25)', pill(color, pale)),
    )
  return (
    sky([0, '#020d0a'], [0.55, '#06281f'], [1, '#03110e']) +
    rain(64, 0.9, 0.5) +
    glow(480, 150, 420, '#2fb878', 0.5) +
    rain(26, 1.7, 0.85) +
    figure +
    offer(-1, '#3a86ff', '#cfe6ff') +
    offer(1, '#ff3a44', '#ffd8d0') +
    rect(0, 500, W, 40, linear(0, 500, 0, 540, [0, '#010806', 0], [1, '#010806', 0.7])) +
    vignette(0.6, '#010806')
  )
}
