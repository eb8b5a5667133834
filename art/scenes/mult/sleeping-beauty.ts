import type { Lamp } from '../actors.ts'
import { hand, sleeve } from '../bodies.ts'
import { limb } from '../folk.ts'
import { type Glow, haze, round } from '../form.ts'
import {
  blur,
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
import { both } from '../props.ts'
import { joints } from '../room.ts'
import { rough } from '../surface.ts'
import { scatter, spark } from '../toon.ts'

const witchfire: Lamp = { from: [0.8, -0.6], rim: '#c8ff8a', shade: '#0c2a34', edge: 1, depth: 0.6 }
const ember: Glow = { from: 200, sun: '#c4ff86', shade: '#160c2c', lit: 0.8, dim: 0.9 }

/** In a tower room lit by green fire a girl's finger is a hair's breadth from the needle of a spinning wheel; over the stones behind it leans a tall shadow with two horns, one long hand raised. */
export default function theSpindle(): string {
  const tip = [424, 268] as const
  const wall =
    rough(
      { grain: [70, 46], height: 0.4, from: 20, seed: 4 },
      rect(
        0,
        0,
        W,
        H,
        radial(tip[0], tip[1], 620, [0, '#7ad05a'], [0.3, '#3f9a5a'], [0.65, '#1f5058'], [1, '#14203c']),
      ),
    ) +
    line(joints(-30, -12, 1020, 560, 104, 50, 0.5), '#0c2434', 5, 'opacity=".55"') +
    line(joints(-28, -9, 1020, 560, 104, 50, 0.5), '#a8f088', 1.4, 'opacity=".3"')

  // ---- the shadow: horns, a collar like wings, fingers like twigs ----
  const head = both(
    '0,-30! 12,-40 26,-52! 52,-62 72,-92 70,-128 58,-160! 92,-134 106,-92 92,-48 58,-20 40,-8! 34,26 18,54 0,72!',
  )
  const shadow = group(
    'translate(306 168)',
    blur(
      2.6,
      shape(
        both('0,40! 24,44 60,10 96,-14! 104,40 92,80 150,120 210,200 250,420! 0,430!'),
        '#07141f',
        'opacity=".86"',
      ),
      shape(head, '#07141f', 'opacity=".94"'),
      limb('130,118 210,60 262,2', [54, 36, 18], '#07141f'),
      ...['262,2 296,-20 334,-14', '262,0 300,-4 330,14', '262,4 292,14 312,38', '258,0 276,-30 304,-48'].map(
        d => limb(d, [13, 8, 3], '#07141f'),
      ),
    ),
    shape('M-24 12Q-14 4-5 15Q-16 20-24 12ZM24 12Q14 4 5 15Q16 20 24 12Z', '#d8ff6a'),
    glow(0, 12, 46, '#a8ff4a', 0.35),
  )

  // ---- the spinning wheel ----
  const wood = '#7a4a34',
    ring = (rx: number, ry: number, w: number, color: string) =>
      `<ellipse cx="0" cy="0" rx="${rx}" ry="${ry}" fill="none" stroke="${color}" stroke-width="${w}"/>`
  const wheel = group(
    'translate(716 262)',
    // Turned spokes, each with its bead.
    round(
      ember,
      3,
      ...Array.from({ length: 12 }, (_, i) => {
        const a = i * 0.5236 + 0.2,
          at = (d: number) => `${(Math.cos(a) * 138 * d).toFixed(1)},${(Math.sin(a) * 168 * d).toFixed(1)}`
        return limb(`${at(0.1)} ${at(0.36)} ${at(0.5)} ${at(0.64)} ${at(0.92)}`, [9, 8, 17, 8, 10], wood)
      }),
    ),
    round(ember, 6, ring(138, 168, 27, '#8a5438')),
    ring(146, 176, 4, '#4a2430'),
    ring(130, 160, 2.4, '#d8a868'),
    round(ember, 5, oval(0, 0, 27, 31, '#9a6040')),
    oval(0, 0, 9, 10, '#2a1424'),
  )
  const stand = round(
    ember,
    5,
    // Bench on three legs, two posts for the wheel, one for the spindle.
    limb('560,450 536,560', [24, 17], wood),
    limb('850,474 890,560', [24, 17], wood),
    limb('706,262 690,350 694,470', [20, 24, 20], wood),
    shape(soft('480,430! 900,452! 906,484! 474,460!'), '#8f5a3c'),
    limb('548,440 548,400 548,376 548,340 548,300 548,226', [17, 17, 30, 17, 20, 15], wood),
    oval(548, 214, 16, 17, '#9a6040'),
  )
  const spindle =
    // The cord runs from the wheel round the whorl.
    line('M574 248L700 88M574 288L706 436', '#f0e0b0', 2.6, 'opacity=".85"') +
    round(
      ember,
      4,
      oval(574, 268, 9, 24, '#a86a44'),
      shape(soft('488,268 500,246 524,240 552,244 560,268 552,292 524,298 500,290'), '#f4c860'),
    ) +
    many(9, i =>
      line(
        `M${498 + i * 7} ${250 - Math.sin(i * 0.39) * 8}Q${504 + i * 7} 268 ${498 + i * 7} ${288 + Math.sin(i * 0.39) * 8}`,
        i % 2 ? '#a86a2c' : '#fff0b0',
        1.8,
      ),
    ) +
    shape(`M500 261.5L${tip[0]} ${tip[1]}L500 274.5Z`, '#173040') +
    shape(
      `M500 263L${tip[0]} ${tip[1]}L500 272Z`,
      linear(0, 263, 0, 272, [0, '#ffffff'], [0.5, '#d8f0e8'], [1, '#5a7a88']),
    ) +
    // Wool on the distaff.
    limb('548,214 556,110', [9, 7], wood) +
    round(ember, 8, shape(soft('552,176 526,150 524,112 542,74 560,58 580,78 592,116 584,152'), '#e8d8b8')) +
    line(
      'M540 84Q532 120 546 160M560 70Q564 120 556 168M578 92Q582 130 570 158M550 176Q538 210 530 242',
      '#a89a78',
      2.4,
    )

  // ---- the hand that comes out of the dark, as if asleep ----
  const arm =
    round(
      ember,
      10,
      shape(soft('150,330! 250,296 268,330 236,420 190,520 150,600! 40,600 90,480'), '#4a68b8'),
    ) +
    line('M214 360Q190 450 130 560M236 350Q220 420 176 500', '#2a3a80', 4, 'opacity=".6"') +
    sleeve(
      witchfire,
      [
        [-40, 470],
        [110, 392],
        [254, 318],
      ],
      [150, 116, 74],
      '#7a9ae0',
      4,
    ) +
    round(ember, 4, limb('238,286 252,314 270,346', [17, 18, 17], '#ffd060')) +
    group(
      'translate(272 312) rotate(-14) scale(1.56 1.3)',
      hand(witchfire, '#f8cca8', {
        fingers: [
          [-3, 2, 1.16],
          [10, 26, 0.92],
          [16, 34, 0.9],
          [22, 40, 0.9],
        ],
        thumb: [-22, 20, 0.9],
        nails: '#ffd8d0',
      }),
    )
  const floor =
    rect(0, 474, W, 80, linear(0, 474, 0, H, [0, '#2f6a54'], [1, '#0c1a30'])) +
    line(
      `${many(17, i => `M${-280 + i * 95} 474L${-1000 + i * 185} 560`)}M0 492H960M0 516H960`,
      '#0c2434',
      3,
      'opacity=".6"',
    )
  return (
    wall +
    shadow +
    floor +
    glow(tip[0], tip[1], 300, '#b8ff5a', 0.75) +
    stand +
    wheel +
    spindle +
    arm +
    glow(tip[0], tip[1], 70, '#f0ffb0', 0.9) +
    spark(tip[0], tip[1], 17, '#ffffff') +
    // Will-o'-the-wisps drift up from the needle.
    scatter(8, 44, r => {
      const a = r() * 6.3,
        d = 30 + r() ** 0.6 * 300,
        s = 1.2 + r() * 3
      return oval(
        tip[0] + Math.cos(a) * d,
        tip[1] - 30 + Math.sin(a) * d * 0.7,
        s,
        s,
        '#d8ff8a',
        `opacity="${(0.3 + r() * 0.6).toFixed(2)}"`,
      )
    }) +
    haze(480, 540, 560, 70, '#5ac06a', 0.35) +
    vignette(0.65, '#060a1c')
  )
}
