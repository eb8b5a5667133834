import { type Lamp, pose } from '../actors.ts'
import { figure } from '../figure.ts'
import { type Glow, haze, round } from '../form.ts'
import {
  beam,
  blur,
  clip,
  dice,
  glow,
  group,
  line,
  linear,
  many,
  oval,
  type Pt,
  poly,
  radial,
  shape,
  sky,
  soft,
  stars,
  vignette,
} from '../kit.ts'
import { scatter, spark } from '../toon.ts'

/** At the end of a garden path an old wrought-iron gate stands ajar, and behind it there is no garden but a galaxy; a gardener with wheelbarrow and a soldier with rucksack wonder who goes first. */
export default function gardenGateToTheStars(): string {
  const r = dice(663),
    lamp: Lamp = { from: [0.2, -0.98], rim: '#ffc8f0', shade: '#0c0830', depth: 0.6 },
    shine: Glow = { from: 300, sun: '#ffd0f4', shade: '#0c0830', lit: 0.8, dim: 0.8 },
    star = (x: number, y: number, s: number, c: string) =>
      shape(
        poly(
          Array.from({ length: 10 }, (_, i): Pt => {
            const a = (i * Math.PI) / 5 - Math.PI / 2,
              d = i % 2 ? s * 0.44 : s
            return [x + Math.cos(a) * d, y + Math.sin(a) * d]
          }),
        ),
        c,
      )
  const opening = 'M316 440V190C316 84 644 84 644 190V440Z'
  // ---- behind the gate: a spiral of stars, seen at a slant, and a ringed world ----
  const galaxy = group(
    'translate(486 228) rotate(-24) scale(1 .56)',
    glow(0, 0, 210, '#ff8ad8', 0.7),
    glow(0, 0, 90, '#fff0c0', 1),
    scatter(3, 900, q => {
      const t = q() ** 0.8,
        arm = Math.floor(q() * 2) * Math.PI,
        a = arm + t * 7.4 + (q() - 0.5) * 0.75,
        d = 14 + t * 208,
        s = 1 + q() ** 3 * 4.4
      return oval(
        Math.cos(a) * d,
        Math.sin(a) * d,
        s,
        s * 1.5,
        ['#fff4d0', '#ffb0e8', '#9ad8ff', '#ffffff'][Math.floor(q() * 4)]!,
        `opacity="${(0.45 + q() * 0.55).toFixed(2)}"`,
      )
    }),
    glow(0, 0, 54, '#ffffff', 1),
  )
  const beyond = clip(
    opening,
    shape(opening, linear(316, 100, 644, 440, [0, '#3a0c6a'], [0.5, '#7a1c9a'], [1, '#1c2a8a'])),
    scatter(9, 130, q =>
      oval(
        316 + q() * 328,
        90 + q() * 350,
        0.7 + q() * 1.7,
        0.7 + q() * 1.7,
        '#ffffff',
        `opacity="${(0.3 + q() * 0.7).toFixed(2)}"`,
      ),
    ),
    galaxy,
    round(shine, 7, oval(566, 372, 33, 33, '#ff9a5a')),
    line('M518 388Q566 396 612 358', '#ffe0a8', 6, 'opacity=".9"'),
    // The path goes on, a bridge of stars.
    many(34, i => {
      const t = i / 34,
        x = 480 - Math.sin(t * 5) * 44 * t,
        w = 88 * (1 - t) ** 1.6
      return oval(x + (r() - 0.5) * w * 2, 440 - t * 190, 3.4 * (1 - t) + 0.8, 2.4 * (1 - t) + 0.6, '#fff4c8')
    }),
  )
  // ---- iron: a leaf of the gate, 164 wide, hung at x = 0; `fold` narrows it as it opens ----
  const iron = '#3a4a7a',
    bars = (d: string, w: number) =>
      line(d, '#141a44', w + 3) +
      line(d, iron, w) +
      line(d, '#c8a8f0', w * 0.25, 'transform="translate(-1 -1)"')
  const leaf = (x: number, fold: number, drop: number) =>
    group(
      `translate(${x} 0) matrix(${fold} ${drop} 0 1 0 0)`,
      bars('M4 440V184M160 440V118', 9),
      bars('M4 184C10 142 78 112 160 108M4 300H160M4 318H160M4 428H160', 7),
      bars(
        many(5, i => `M${30 + i * 26} 428V318M${30 + i * 26} 300V${152 - i * 9}`),
        5,
      ),
      bars('M30 226q26-34 52 0t52 0M30 226q26 34 52 0t52 0M18 372q22-32 44 0t44 0t44 0', 4),
      many(5, i => star(30 + i * 26, 146 - i * 9, 11, '#ffd86a')),
      star(82, 372, 22, '#ffd86a'),
      star(82, 226, 15, '#ffd86a'),
    )
  // ---- pillars of old brick with a globe on top, overgrown with roses ----
  const pillar = (x: number) =>
    round(shine, 7, shape(`M${x - 40} 462V128H${x + 40}V462Z`, '#8a5a8c')) +
    clip(
      `M${x - 40} 462V128H${x + 40}V462Z`,
      many(17, j =>
        line(
          `M${x - 40} ${134 + j * 20}H${x + 40}` +
            many(3, i => `M${x - 40 + (j % 2) * 15 + i * 30} ${134 + j * 20}v20`),
          '#3a2458',
          2.4,
          'opacity=".7"',
        ),
      ),
    ) +
    round(shine, 5, shape(`M${x - 52} 130L${x - 44} 106H${x + 44}L${x + 52} 130Z`, '#b08ab8')) +
    round(shine, 9, oval(x, 74, 34, 34, '#c8a8d8')) +
    line(`M${x - 34} 74Q${x} 92 ${x + 34} 74M${x} 40Q${x - 24} 74 ${x} 108`, '#6a4a8a', 2.4, 'opacity=".7"')
  const roses = (x: number, y: number, w: number, h: number, seed: number) =>
    scatter(seed, 60, q => {
      const px = x + q() * w,
        py = y + q() * h,
        s = 9 + q() * 9
      return group(
        `translate(${px.toFixed()} ${py.toFixed()}) rotate(${(q() * 180).toFixed()})`,
        oval(0, 0, s, s * 0.55, ['#1c5a5c', '#2c7a6a', '#143c50'][Math.floor(q() * 3)]!),
      )
    }) +
    scatter(seed + 1, 11, q => {
      const [px, py] = [x + q() * w, y + q() * h]
      return (
        oval(px, py, 11, 10, '#e8489a') +
        oval(px - 1, py - 2, 7, 6, '#ff8ac0') +
        oval(px - 1, py - 2, 3, 2.6, '#c82c7a')
      )
    })
  const hedge = (from: number, to: number) =>
    shape(`M${from} 250H${to}V470H${from}Z`, linear(0, 240, 0, 470, [0, '#1c5a64'], [1, '#0c2444'])) +
    scatter(from + 31, 150, q => {
      const [px, py] = [from + q() * (to - from), 246 + q() * 210]
      return oval(
        px,
        py,
        9 + q() * 7,
        6 + q() * 5,
        py < 300 ? '#3a8a84' : ['#1c5a64', '#143c54', '#2a6a70'][Math.floor(q() * 3)]!,
      )
    })
  const soldier = figure(350, 512, 214, pose(0, [-14, 10], [20, 152], [-5, -3], [6, 3]), {
      view: 'back',
      lamp,
      skin: '#8a5a44',
      hair: '#1c1430',
      top: '#5a7a5c',
      legs: '#4a6450',
      shoes: '#2a2038',
      bulk: 1.08,
      behind:
        shape(soft('-9,3 9,3 11,12 10,28 -10,28 -11,12'), '#a87a4c') +
        shape('M-12 1Q-14-4-10-5H10Q14-4 12 1Q10 5 0 5T-12 1Z', '#d8b47a') +
        line('M-6 6V27M6 6V27M-9 16H9', '#5a3a34', 1),
    }),
    gardener = figure(640, 520, 204, pose(2, [-38, -20], [36, 12], [-6, -3], [6, 3]), {
      view: 'back',
      lamp,
      skin: '#f0bc98',
      hair: '#d8dcf0',
      style: 'bun',
      top: '#e86a5a',
      legs: '#3a5aa0',
      boots: '#2a8a6a',
      waist: 1.05,
      hat:
        shape(soft('-15,-3 -8,-6 0,-5 8,-6 15,-3 9,0 0,1 -9,0'), '#f0d48a') +
        shape(soft('-7,-4 -6,-11 0,-13 6,-11 7,-4'), '#f0d48a') +
        line('M-7-5Q0-3 7-5', '#e8489a', 1.6),
    })
  const barrow = group(
    'translate(756 470)',
    blur(6, oval(6, 48, 92, 10, '#080620', 'opacity=".7"')),
    line('M-100-26L-30 6L62 18M-74 44L-40 6', '#a8704c', 8),
    round(shine, 6, shape('M-62-26H78L48 22H-34Z', '#2a9a8a')),
    // Among the flower pots lies a fallen star.
    many(
      3,
      i =>
        round(shine, 4, shape(`M${-42 + i * 30}-50h24l-4 26h-16Z`, '#d8704a')) +
        line(`M${-30 + i * 30}-50q-8-16 0-30M${-30 + i * 30}-54q10-8 14-20`, '#5ab07a', 4) +
        oval(-30 + i * 30, -82, 8, 8, ['#ff8ac0', '#ffd86a', '#9ad8ff'][i]!),
    ),
    glow(58, -44, 60, '#ffe89a', 0.8),
    star(58, -44, 24, '#fff0a8'),
    round(shine, 5, oval(64, 30, 21, 21, '#2a2448')),
    oval(64, 30, 8, 8, '#c8a8d8'),
  )
  return (
    sky([0, '#0a0a34'], [0.6, '#241c6a'], [1, '#4a2c8a']) +
    stars(31, 170, 280) +
    hedge(0, 250) +
    hedge(710, 960) +
    beyond +
    beam([480, 260], [480, 540], 240, 560, '#ff9ae0', 0.35, 12) +
    shape('M-10 440H970V550H-10Z', linear(0, 440, 0, 540, [0, '#2a5a6a'], [1, '#0c1c40'])) +
    shape('M326 440H634L820 560H140Z', linear(0, 440, 0, 540, [0, '#f0a8e0'], [1, '#5a3a8a'])) +
    many(46, i => {
      const row = Math.floor(i / 7),
        t = row / 6.4,
        w = 44 + t * 46,
        y = 448 + t ** 1.3 * 92
      return oval(
        480 + ((i % 7) - 3 + (row % 2) * 0.5 - 0.25) * w,
        y,
        w * 0.42,
        5 + t * 6,
        ['#c88ad0', '#e8b0e8', '#a870b8'][i % 3]!,
        'opacity=".7"',
      )
    }) +
    // One leaf stands wide open, the other only a little.
    leaf(316, 0.5, 0.16) +
    group('translate(960 0) scale(-1 1)', leaf(316, 0.4, 0.2)) +
    pillar(276) +
    pillar(684) +
    roses(232, 250, 84, 220, 41) +
    roses(646, 150, 84, 200, 52) +
    spark(480, 64, 26, '#fff4c8') +
    glow(480, 64, 60, '#ffd0f0', 0.6) +
    blur(
      7,
      oval(350, 514, 60, 9, '#0c0830', 'opacity=".7"'),
      oval(640, 522, 56, 9, '#0c0830', 'opacity=".7"'),
    ) +
    barrow +
    soldier +
    gardener +
    haze(480, 540, 500, 40, '#0c0830', 0.4) +
    shape(
      'M0 0H960V540H0Z',
      radial(480, 250, 600, [0, '#ff9ae0', 0.1], [0.5, '#0c0830', 0], [1, '#0c0830', 0.5]),
    ) +
    vignette(0.35, '#060420')
  )
}
