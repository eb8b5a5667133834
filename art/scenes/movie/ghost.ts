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
  radial,
  rect,
  shape,
  sky,
  soft,
  vignette,
} from '../kit.ts'
import { rough } from '../surface.ts'
import { fade } from '../toon.ts'

/** Close view of a potter's wheel by lamplight: two hands wet with clay shape a tall vase, and two see-through shining hands lie on them. */
export default function clay(): string {
  const lampLight = { from: 200, sun: '#ffdf9c', shade: '#1c0a24', lit: 0.9, dim: 0.95 },
    lamp: Lamp = { from: [-0.8, -0.6], rim: '#ffe6b0', shade: '#4a1c2c', depth: 0.6, edge: 0.6 },
    moon: Lamp = { from: [0.8, -0.6], rim: '#ffffff', shade: '#2a5cc0', depth: 0.3, edge: 0.95 },
    r = dice(9),
    earth = '#b56a48'
  // ---- vase: wet rings of clay ----
  const pot = soft(
      '428,86 480,80 532,86 520,116 506,150 520,190 566,238 584,296 568,356 546,402! 480,412 414,402! 392,356 376,296 394,238 440,190 454,150 440,116',
    ),
    wheel =
      oval(480, 452, 330, 66, linear(150, 0, 810, 0, [0, '#8a5a48'], [0.4, '#6a4450'], [1, '#241634'])) +
      oval(480, 440, 330, 64, linear(150, 0, 810, 0, [0, '#e8b488'], [0.35, '#a87468'], [1, '#3a2a50'])) +
      many(
        6,
        i =>
          `<ellipse cx="480" cy="440" rx="${300 - i * 36}" ry="${58 - i * 7}" fill="none" stroke="${i % 2 ? '#f4c8a0' : '#5a3440'}" stroke-width="${3 - i * 0.3}" opacity=".5"/>`,
      ) +
      many(40, () => {
        const a = r() * 6.28,
          d = 0.5 + r() * 0.45
        return oval(
          480 + Math.cos(a) * 320 * d,
          440 + Math.sin(a) * 62 * d,
          4 + r() * 9,
          2 + r() * 3,
          '#c47c58',
          'opacity=".8"',
        )
      })
  const vase =
    blur(9, oval(510, 416, 130, 18, '#1c0a1c', 'opacity=".7"')) +
    round(lampLight, 24, rough({ grain: [420, 7], height: 0.3, seed: 6, fine: 2 }, shape(pot, earth))) +
    clip(
      pot,
      many(17, i =>
        line(
          `M360 ${112 + i * 18}Q480 ${128 + i * 18} 600 ${112 + i * 18}`,
          i % 2 ? '#ffd0a0' : '#5a2c2c',
          i % 3 ? 1.6 : 3,
          'opacity=".34"',
        ),
      ),
      shape(soft('420,236 436,200 452,184 440,220 424,290 420,350 404,300'), '#fff0d0', 'opacity=".45"'),
    ) +
    oval(480, 87, 53, 13, '#e8a884') +
    oval(480, 89, 43, 9, '#3a1824')

  // ---- arms: hers in rolled sleeves, his of light ----
  const skin = '#d89a78',
    fingers: [number, number][] = [
      [-16, 9],
      [-6, 9],
      [4, 9],
      [15, 9],
    ]
  const mine = (side: 1 | -1) =>
    group(
      `translate(480 34) scale(${side} 1)`,
      round(
        lampLight,
        17,
        shape(soft('-500,330 -420,318 -300,320 -220,304 -196,330 -210,372 -300,396 -420,420 -500,440'), skin),
      ),
      round(
        lampLight,
        20,
        shape(soft('-560,290! -440,292 -376,300 -360,360 -376,424 -460,450 -560,480!'), '#e8e0ec'),
      ),
      line('M-372 304Q-352 360-372 420M-400 300Q-420 350-396 420', '#a08cb0', 3, 'opacity=".6"'),
      group('translate(-206 336) rotate(-12) scale(1.5)', hand(lamp, skin, { fingers, thumb: [-58, 16] })),
      // Slip runs over the fingers.
      many(12, i =>
        oval(
          -180 + ((i * 37) % 110),
          300 + ((i * 23) % 56),
          4 + (i % 4) * 2.4,
          3 + (i % 3),
          '#b56a48',
          'opacity=".75"',
        ),
      ),
    )
  const light = radial(480, 300, 480, [0, '#d8f4ff'], [0.5, '#8cc4ff'], [1, '#4a7cf0'])
  const yours = (side: 1 | -1) =>
    group(
      `translate(480 0) scale(${side} 1)`,
      shape(
        soft('-520,20 -430,70 -330,136 -240,196 -202,236 -226,274 -300,252 -400,206 -520,160'),
        light,
        'opacity=".6"',
      ),
      line(
        'M-520 20Q-420 76-330 136T-202 234M-520 160Q-400 206-300 252L-236 272',
        '#f0fcff',
        3,
        'opacity=".9"',
      ),
      fade(
        0.66,
        group(
          'translate(-222 250) rotate(22) scale(1.62)',
          hand(moon, '#8cc8ff', { fingers, thumb: [-50, 14], nails: '#e8faff' }),
        ),
      ),
    )
  const sparks = many(46, () => {
    const x = 90 + r() * 780,
      s = 0.8 + r() ** 3 * 3
    return oval(x, 120 + r() * 300, s, s, '#e8faff', `opacity="${(0.4 + r() * 0.6).toFixed(2)}"`)
  })
  return (
    sky([0, '#1c1038'], [0.6, '#3a1c48'], [1, '#180c2c']) +
    // Shelves in the dark, a lamp on the left.
    blur(
      5,
      many(
        3,
        i =>
          rect(600, 92 + i * 104, 380, 9, '#6a3c54') +
          many(5, j => {
            const x = 636 + j * 74,
              y = 92 + i * 104,
              h = 40 + ((i * 3 + j * 7) % 5) * 7
            return shape(
              soft(
                `${x - 8},${y - h} ${x + 8},${y - h} ${x + 20},${y - h * 0.5} ${x + 12},${y}! ${x - 12},${y}! ${x - 20},${y - h * 0.5}`,
              ),
              ['#a85c58', '#4c6c98', '#c09068', '#7c4c84'][(i + j) % 4]!,
            )
          }),
      ),
      shape('M66 196L100 84H196L230 196Z', '#fff0c0'),
      rect(142, 196, 12, 300, '#4a2c3c'),
    ) +
    glow(148, 150, 430, '#ffb050', 0.85) +
    glow(700, 260, 420, '#4a8cff', 0.4) +
    wheel +
    vase +
    mine(-1) +
    mine(1) +
    yours(-1) +
    yours(1) +
    sparks +
    vignette(0.55, '#0a0618')
  )
}
