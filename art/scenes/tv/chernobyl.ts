import type { Lamp } from '../actors.ts'
import { hand } from '../bodies.ts'
import { blaze } from '../elements.ts'
import { limb } from '../folk.ts'
import { type Glow, haze, round } from '../form.ts'
import {
  beam,
  blur,
  clip,
  dark,
  dice,
  glow,
  group,
  light,
  line,
  linear,
  many,
  oval,
  person,
  points,
  rect,
  shape,
  sky,
  soft,
  stars,
  vignette,
} from '../kit.ts'
import { patchy } from '../surface.ts'

const burn: Glow = { from: 325, sun: '#9ae8ff', shade: '#060a1c', lit: 0.85, dim: 0.9 },
  lamp: Lamp = { from: [0.8, -0.6], rim: '#b8f0ff', shade: '#060a1c', edge: 0.8, depth: 0.6 },
  rubber = '#4a5a58'

/** The power station: its roof is gone, a column of blue light stands over the hole, the striped chimney behind it. */
function station(): string {
  const wall = (d: string, a: string, b: string) => shape(d, linear(0, 220, 0, 450, [0, a], [1, b]))
  const shaft = 'M792 250L800 20H846L858 250Z'
  const chimney =
    round(burn, 6, shape(shaft, '#f0ece8')) +
    clip(
      shaft,
      many(4, i => rect(780, 20 + i * 64, 90, 32, '#d8343c')),
      rect(
        780,
        10,
        90,
        250,
        linear(780, 0, 870, 0, [0, '#8ae0ff', 0.45], [0.4, '#0a1030', 0.1], [1, '#0a1030', 0.75]),
      ),
    ) +
    // Scaffold round its lower half.
    line(
      `M776 250L788 90M874 250L858 90${many(5, i => `M${786 - i * 2.4} ${100 + i * 34}H${860 + i * 3}`)}M787 100L866 134M784 134L869 168M781 168L872 202M778 202L874 236`,
      '#2a3450',
      3.4,
    )
  return (
    beam([716, 300], [700, -60], 66, 190, '#3ab8ff', 0.95, 9) +
    beam([716, 300], [706, -60], 26, 70, '#e8fcff', 0.95, 5) +
    chimney +
    glow(716, 270, 230, '#58c8ff', 0.8) +
    // Turbine hall, reactor block with its torn rim.
    wall('M430 450V352L600 336V450Z', '#26304c', '#121830') +
    wall(
      'M596 450V262L628 256L640 284L664 290L676 312L708 318L742 314L764 296L780 268L800 274L812 240L880 246V450Z',
      '#33405e',
      '#141a34',
    ) +
    wall('M878 450V316L980 322V450Z', '#222c48', '#10152c') +
    shape(
      'M628 258L640 284L664 290L676 312L708 318L742 314L764 296L780 268L800 276L794 316L772 322L760 346L734 340L712 362L690 344L668 350L656 326L634 318Z',
      '#ff7a24',
    ) +
    shape(
      'M644 290L664 296L676 316L708 322L742 318L766 300L782 282L776 308L752 314L738 330L712 342L692 330L672 332L662 312Z',
      '#ffe08a',
    ) +
    line(
      'M664 290L650 240M690 314L684 262M742 312L760 250M780 268L796 222M628 256L612 214M640 284L606 250',
      '#0c1228',
      6,
    ) +
    line('M664 290L650 240M742 312L760 250M780 268L796 222', '#8ae0ff', 1.6) +
    many(24, i =>
      rect(
        612 + (i % 12) * 22,
        370 + Math.floor(i / 12) * 32,
        12,
        18,
        [3, 8, 9, 14, 20].includes(i) ? '#ffc05a' : '#0a1026',
      ),
    ) +
    many(9, i => rect(446 + i * 17, 374 - i, 9, 26, i % 4 ? '#0a1026' : '#ffb04a')) +
    blaze(points('676,326 668,296 684,262'), [30, 24, 6], { seed: 4, lick: 16 }) +
    blaze(points('756,320 764,286 752,248'), [34, 26, 6], { seed: 8, lick: 18 }) +
    glow(716, 326, 130, '#ff8a2c', 0.6)
  )
}

/** A figure on the dial, drawn with a brush. */
const digits: Record<string, string> = {
  0: 'M5 0C-1 0-1 14 5 14C11 14 11 0 5 0',
  1: 'M2 3L6 0V14',
  2: 'M0 3C2-2 10-1 9 4C8 8 2 10 0 14H10',
  3: 'M0 1C6-2 10 1 8 5C7 7 4 7 3 7C8 7 11 10 8 13C5 15 1 14 0 12',
  6: 'M8 0C2 2 0 7 1 11C3 16 10 14 9 10C8 6 3 6 1 10',
}
const number = (text: string, x: number, y: number, k: number, color: string) =>
  group(
    `translate(${x} ${y}) scale(${k}) translate(${-text.length * 5.4} -7)`,
    [...text]
      .map((c, i) =>
        group(
          `translate(${i * 11} 0)`,
          c === '.' ? oval(5, 13, 1.8, 1.8, color) : line(digits[c]!, color, 2.6),
        ),
      )
      .join(''),
  )

/** The counter: a case of green steel with a half-round scale; its needle lies at the stop. 0, 0 is the middle. */
function counter(): string {
  const at = (deg: number, r: number) =>
      [Math.cos((deg * Math.PI) / 180) * r, 62 + Math.sin((deg * Math.PI) / 180) * r] as const,
    mark = (deg: number, a: number, b: number) =>
      `M${at(deg, a).map(v => v.toFixed(1))}L${at(deg, b).map(v => v.toFixed(1))}`,
    pane = soft('-152,78! -152,0 -110,-72 0,-104 110,-72 152,0 152,78!')
  return (
    round(
      burn,
      13,
      shape(soft('-190,-134! 190,-134! 204,-120 204,150 190,164! -190,164! -204,150 -204,-120'), '#6a7a58'),
    ) +
    [-182, 182]
      .map(x =>
        [-114, 144]
          .map(
            y =>
              round(burn, 2, oval(x, y, 8, 8, '#a8b090')) + line(`M${x - 5} ${y - 3}l10 6`, '#2c3428', 2.4),
          )
          .join(''),
      )
      .join('') +
    line(pane, '#1c241c', 17) +
    shape(pane, linear(0, -104, 0, 78, [0, '#fff4cc'], [1, '#e8cf94'])) +
    clip(
      pane,
      // What is still bearable, and what is not.
      line(`M${at(204, 124)}A124 124 0 0 1 ${at(300, 124)}`, '#3a9a5a', 10),
      line(`M${at(300, 124)}A124 124 0 0 1 ${at(336, 124)}`, '#e0343c', 10),
      line(
        many(19, i => mark(204 + i * 7.33, 112, i % 4 ? 124 : 134)),
        '#2a2430',
        3,
      ),
      number('0', ...at(207, 96), 1.7, '#2a2430'),
      number('1', ...at(235, 96), 1.7, '#2a2430'),
      number('2', ...at(262, 96), 1.7, '#2a2430'),
      number('3', ...at(288, 96), 1.7, '#2a2430'),
      number('3.6', ...at(320, 88), 2, '#d8242c'),
      // The needle trembles against the stop.
      line(mark(344, 20, 138), '#e0343c', 3, 'opacity=".35"'),
      line(mark(347, 0, 142), '#1c1420', 6),
      line(mark(351, 118, 140), '#5a5460', 8),
      oval(0, 62, 17, 17, '#2a2430'),
      oval(-4, 57, 5, 4, '#ffffff', 'opacity=".7"'),
      shape('M-160-110L-60-110L-130 90H-170Z', '#ffffff', 'opacity=".4"'),
      shape('M20-110L60-110L-10 90H-50Z', '#ffffff', 'opacity=".22"'),
    ) +
    // Sign, knob, lamp.
    round(burn, 3, oval(-110, 122, 26, 26, '#ffcf2c')) +
    many(3, i =>
      shape(
        'M-3.500-7L-11-20A23 23 0 0 1 11-20L3.500-7A8 8 0 0 0-3.500-7Z',
        '#1c1420',
        `transform="translate(-110 122) rotate(${i * 120 + 60})"`,
      ),
    ) +
    oval(-110, 122, 4.4, 4.4, '#1c1420') +
    round(burn, 6, oval(0, 124, 27, 27, '#2a2c34')) +
    line('M0 124L14 104', '#ffffff', 5) +
    glow(110, 122, 58, '#ff3a2c', 0.9) +
    round(burn, 4, oval(110, 122, 15, 15, '#ff5a44')) +
    oval(106, 117, 4, 3, '#ffffff')
  )
}

/** At night before a burst power station with a striped chimney, over which stands a column of blue light: a gloved finger taps on a counter whose needle lies at the end of its scale. */
export default function notGreat(): string {
  const r = dice(86)
  const flake = (n: number, color: string, big: number, a: number) =>
    many(n, () => {
      const s = 1 + r() ** 3 * big
      return oval(r() * 960, r() * 520, s, s * 0.8, color, `opacity="${(a * (0.4 + r() * 0.6)).toFixed(2)}"`)
    })
  return (
    sky([0, '#050a20'], [0.5, '#0f2448'], [0.85, '#2a3a58']) +
    stars(4, 90, 260) +
    patchy(
      { grain: [260, 120], cover: 0.46, edge: 3, seed: 11, fine: 3 },
      rect(
        0,
        0,
        960,
        450,
        linear(80, 120, 760, 330, [0, '#1c4a78', 0.5], [0.6, '#2a6090', 0.9], [1, '#d8703a']),
        'opacity=".8"',
      ),
    ) +
    station() +
    // Wet ground, hoses, two men with a jet of water.
    rect(0, 446, 960, 100, linear(0, 446, 0, 540, [0, '#2a4a6a'], [0.4, '#14203c'], [1, '#080c1e'])) +
    blur(
      7,
      oval(716, 474, 150, 13, '#58c8ff', 'opacity=".7"'),
      oval(716, 500, 70, 10, '#ff9a4a', 'opacity=".6"'),
    ) +
    line('M828 484Q806 380 752 330', '#c8f0ff', 6, 'opacity=".55"') +
    line('M828 484Q802 384 752 330', '#ffffff', 2, 'opacity=".8"') +
    person(
      846,
      520,
      84,
      {
        lean: -6,
        arms: [
          [-60, -70],
          [-50, -66],
        ],
        legs: [
          [-14, -6],
          [20, 10],
        ],
      },
      '#0c1228',
      { hair: 'hat', rim: '#7ad8ff', from: -1, coat: true },
    ) +
    person(
      886,
      526,
      84,
      {
        lean: -4,
        arms: [
          [-50, -66],
          [-40, -60],
        ],
        legs: [
          [-10, -4],
          [18, 8],
        ],
      },
      '#0c1228',
      { hair: 'hat', rim: '#7ad8ff', from: -1, coat: true },
    ) +
    line('M900 496Q900 546 760 530T560 560', '#3a4468', 7) +
    flake(70, '#c8ecff', 3, 0.8) +
    flake(26, '#ffa04a', 2.6, 0.95) +
    haze(300, 300, 380, 320, '#04081a', 0.55) +
    // ---- the counter in its gloves ----
    round(burn, 16, limb('-40,560 20,480 84,410', [150, 132, 110], dark(rubber, 0.2))) +
    round(
      burn,
      10,
      limb('70,300 96,260 120,250', [52, 50, 44], rubber),
      limb('52,360 90,320 120,310', [54, 52, 46], rubber),
      limb('56,420 96,380 120,372', [54, 52, 46], rubber),
    ) +
    group('translate(316 286) rotate(-5) scale(1.06)', counter()) +
    round(burn, 11, limb('40,500 110,470 168,420', [84, 66, 50], light(rubber, 0.05))) +
    line('M120 440q14 6 20 20M138 428q12 4 18 16', '#1c2a30', 3, 'opacity=".6"') +
    // ---- the finger that does not believe it ----
    round(burn, 14, limb('650,600 592,510 550,444', [132, 112, 92], '#5a4a44')) +
    round(burn, 6, limb('572,478 546,438', [104, 96], dark(rubber, 0.1))) +
    group(
      'translate(548 438) rotate(-134) scale(1.34 -1.34)',
      hand(lamp, rubber, {
        glove: true,
        fingers: [
          [-4, 2, 1.1],
          [8, 62, 0.86],
          [12, 62, 0.84],
          [16, 62, 0.84],
        ],
        thumb: [-40, 34, 0.9],
      }),
    ) +
    vignette(0.5, '#02040f')
  )
}
