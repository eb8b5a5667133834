import { type Glow, haze, round } from '../form.ts'
import { charger } from '../horse.ts'
import {
  blur,
  clip,
  cloud,
  dark,
  dice,
  fog,
  glow,
  group,
  light,
  line,
  linear,
  many,
  mountain,
  oval,
  type Pt,
  pine,
  radial,
  rect,
  shape,
  soft,
  vignette,
} from '../kit.ts'
import { dashes } from '../props.ts'
import { patchy, rough } from '../surface.ts'
import { sample } from '../toon.ts'

/** An old map of a ranch between a lake and the mountains burns from the middle; through the hole, on a bright meadow, four riders with very different hats gallop out at us. */
export default function throughTheBurningMap(): string {
  const r = dice(1959),
    noon: Glow = { from: 250, sun: '#fff6d0', shade: '#3a2840', lit: 0.6, dim: 0.75 },
    ink = '#6a3c24'
  // ---- the map ----
  const hills = (x: number, y: number, n: number) =>
    many(n, i => {
      const [px, py, s] = [x + (i % 4) * 30 + r() * 10, y + Math.floor(i / 4) * 24 + r() * 6, 11 + r() * 8]
      return (
        line(`M${px - s} ${py}L${px} ${py - s * 1.4}L${px + s} ${py}`, ink, 2.4) +
        many(3, k => line(`M${px + 2 + k * 3} ${py - s * 1.1 + k * 5}l${3 + k} ${6 + k}`, ink, 1.3))
      )
    })
  const woods = (x: number, y: number, n: number) =>
    many(n, i =>
      line(
        `M${x + (i % 5) * 19 + r() * 6} ${y + Math.floor(i / 5) * 20}l-6 12h12ZM${x + (i % 5) * 19 + 3} ${y + Math.floor(i / 5) * 20 + 12}v5`,
        '#6a7a3c',
        2,
      ),
    )
  const lake = soft('30,80 96,40 150,70 168,130 120,180 60,170 22,130')
  const paper =
    rough(
      { grain: 150, height: 0.5, from: 230, seed: 3 },
      rect(0, 0, 960, 540, radial(480, 270, 560, [0, '#d8a860'], [0.6, '#e8c888'], [1, '#c89a5c'])),
    ) +
    patchy({ grain: 150, cover: 0.4, edge: 2, seed: 5 }, rect(0, 0, 960, 540, '#a86a34', 'opacity=".45"')) +
    // Lake, river, a road of dashes, hills and woods, the rose of the winds.
    shape(lake, '#7aa8a4') +
    many(4, i =>
      line(
        lake,
        '#4a7a80',
        2.4,
        `transform="translate(${96 * i * 0.14} ${110 * i * 0.14}) scale(${1 - i * 0.14})" opacity="${1 - i * 0.2}"`,
      ),
    ) +
    line('M140 176Q180 240 120 300T160 420T90 540', '#4a7a80', 5) +
    dashes(
      'M20 236Q180 200 240 60T420 14M700 10Q800 60 780 160T940 250M760 530Q830 440 950 420',
      '#a83a24',
      3.4,
      '13 9',
    ) +
    hills(790, 66, 8) +
    hills(212, 44, 4) +
    hills(36, 440, 7) +
    woods(800, 330, 15) +
    woods(28, 330, 10) +
    woods(560, 22, 5) +
    group(
      'translate(868 478)',
      `<circle r="34" fill="none" stroke="${ink}" stroke-width="2"/>`,
      many(8, i =>
        group(`rotate(${i * 45})`, shape(`M0 ${i % 2 ? -24 : -44}L6-6H-6Z`, i % 2 ? '#a83a24' : ink)),
      ),
    ) +
    line('M10 10H950V530H10Z', ink, 3) +
    line('M18 18H942V522H18Z', ink, 1.4) +
    // Folds.
    [320, 640]
      .map(
        x =>
          rect(x - 12, 0, 12, 540, linear(x - 12, 0, x, 0, [0, '#6a3c24', 0], [1, '#6a3c24', 0.35])) +
          rect(x, 0, 10, 540, linear(x, 0, x + 10, 0, [0, '#fff0c8', 0.5], [1, '#fff0c8', 0])),
      )
      .join('')

  // ---- the hole: a ragged ring of points ----
  const count = 72,
    ring = Array.from({ length: count }, (_, i): Pt => {
      const a = (i / count) * Math.PI * 2,
        k = 1 + Math.sin(a * 5 + 1) * 0.035 + (r() - 0.5) * 0.07
      return [484 + Math.cos(a) * 352 * k, 272 + Math.sin(a) * 214 * k]
    }),
    edge = (k: number) =>
      `M${ring.map(([x, y]) => `${(484 + (x - 484) * k).toFixed(1)} ${(272 + (y - 272) * k).toFixed(1)}`).join('L')}Z`
  const flame = (x: number, y: number, h: number, w: number) =>
    ['#e8401c', '#ff9a2a', '#ffe07a']
      .map((c, i) => {
        const k = 1 - i * 0.28,
          lean = (x - 484) * 0.03 + (r() - 0.5) * 10
        return shape(
          soft(
            `${x},${y + 5}! ${x - w * k},${y - h * 0.22 * k} ${x - w * 0.55 * k},${y - h * 0.6 * k} ${x + lean * k},${y - h * k}! ${x + w * 0.35 * k},${y - h * 0.58 * k} ${x + w * k},${y - h * 0.24 * k}`,
          ),
          c,
          `opacity="${0.85 + i * 0.07}"`,
        )
      })
      .join('')
  const fire = (from: number, to: number, n: number, high: number) =>
    sample(ring.slice(from, to), n)
      .map(([x, y]) => flame(x + r() * 6, y + 4, high * (0.45 + r() * 0.8), 8 + r() * 9))
      .join('')

  // ---- the valley ----
  const valley =
    rect(0, 0, 960, 540, linear(0, 40, 0, 300, [0, '#2f86c8'], [1, '#c8ecf0'])) +
    cloud(330, 150, 220, '#ffffff', '#a8c8dc', 2) +
    cloud(700, 120, 180, '#ffffff', '#a8c8dc', 6) +
    mountain(300, 290, 130, 320, '#f4f8fc', '#7a92b8', 3) +
    mountain(500, 290, 160, 380, '#ffffff', '#6a86b0', 5) +
    mountain(700, 290, 120, 330, '#f4f8fc', '#7a92b8', 8) +
    fog(284, 30, '#e8f4f4', 0.5) +
    rect(0, 284, 960, 26, linear(0, 284, 0, 310, [0, '#8ad0e0'], [1, '#2f7aa8'])) +
    many(34, i =>
      pine(
        140 + i * 21 + r() * 8,
        318 + r() * 8,
        34 + r() * 40 + Math.abs(i - 17) * 2.4,
        i % 3 ? '#2c5c4a' : '#3c7050',
        i,
      ),
    ) +
    rect(0, 312, 960, 230, linear(0, 312, 0, 520, [0, '#a8b84a'], [0.4, '#d8b04a'], [1, '#a8743c'])) +
    many(110, () => {
      const t = r(),
        [x, y, l] = [r() * 960, 322 + t * 190, 5 + t * 16]
      return line(
        `M${x.toFixed()} ${y.toFixed()}q3 ${(-l * 0.6).toFixed()} ${(r() * 10 - 3).toFixed()} ${(-l).toFixed()}`,
        r() < 0.5 ? '#f0d878' : '#7a8a3a',
        1 + t * 1.6,
        'opacity=".8"',
      )
    })

  // ---- four men ----
  const hat = (c: string, high: number, wide: number, band = dark(c, 0.5)) =>
    shape(soft('-15,-10! 15,-10! 16,4 8,0 -8,0 -16,4'), '#2c1824', 'opacity=".45"') +
    round(
      noon,
      4,
      shape(
        soft(
          `-17,-10! -16,${-high * 0.8} -9,${-high} 0,${-high * 0.86} 9,${-high} 16,${-high * 0.8} 17,-10!`,
        ),
        c,
      ),
    ) +
    shape(soft('-17,-16! 0,-12 17,-16! 17,-9 0,-5 -17,-9!'), band) +
    round(
      noon,
      3,
      shape(soft(`${-wide},-14 -18,-12 0,-8 18,-12 ${wide},-14 ${wide * 0.7},-4 0,-2 ${-wide * 0.7},-4`), c),
    )
  const smile = line('M-5 12Q0 16 5 12', '#8a3a3c', 2.2) + line('M-7 3h3M4 3h3', '#2c1824', 2.4)
  const vest = (c: string, shirt: string, scarf: string) =>
    shape(soft('-10,2! 10,2! 7,60! -7,60!'), shirt) +
    line('M-11 2L-7 62M11 2L7 62', dark(c, 0.4), 2) +
    shape('M-11-1Q0 8 11-1L4 12L0 18L-4 12Z', scarf)
  const riders: [number, number, number, string][] = [
    [
      322,
      462,
      0.92,
      charger(noon, '#5a3428', {
        lead: -1,
        blaze: '#fff4e4',
        top: '#2a2430',
        legs: '#241e2a',
        hat: smile + hat('#201a26', 31, 33, '#d8d0c8'),
        chest: vest('#2a2430', '#2a2430', '#1c1620'),
      }),
    ],
    [
      650,
      466,
      0.94,
      charger(noon, '#e8dcc8', {
        lead: 1,
        mane: '#8a6a50',
        top: '#4a7a5c',
        legs: '#8a6a48',
        hat: smile + hat('#c8a878', 27, 32),
        chest: vest('#4a7a5c', '#d8c8a0', '#c83a2c'),
      }),
    ],
    [
      414,
      494,
      1.12,
      charger(noon, '#c88a4a', {
        lead: 1,
        mane: '#f0d8a8',
        top: '#a87a4a',
        legs: '#6a4a38',
        hat:
          shape(soft('-17,-8! -17,10 -12,14! 12,14! 17,10 17,-8!'), '#c8c8cc') +
          oval(0, 2, 13, 16, '#e0a47c') +
          smile +
          hat('#e0d0ac', 28, 34),
        chest: vest('#7a4a2c', '#e8d8b0', '#3a5a8a'),
      }),
    ],
    [
      552,
      498,
      1.14,
      charger(noon, '#3a2a2c', {
        lead: -1,
        blaze: '#fff4e4',
        bulk: 1.24,
        top: '#e8e0d0',
        legs: '#5a4434',
        hat: smile + hat('#f8f2e4', 44, 35, '#8a6a48'),
        chest: vest('#7a5234', '#e8e0d0', '#7a5234'),
      }),
    ],
  ]
  return (
    paper +
    // Scorched paper round the hole.
    blur(16, shape(edge(1.13), '#4a1c14', 'opacity=".75"')) +
    glow(484, 272, 470, '#ff8a2a', 0.35) +
    shape(edge(1.055), '#2c1014') +
    line(edge(1.03), '#ff6a1c', 6) +
    clip(edge(1), valley, blur(9, line(edge(1), '#ffb04a', 22, 'opacity=".75"'))) +
    line(edge(1.005), '#ffe08a', 2.4) +
    fire(36, 73, 46, 54) +
    riders
      .slice(0, 2)
      .map(
        ([x, y, k, art]) =>
          haze(x, y + 2, 70, 14, '#4a2c24', 0.6) + group(`translate(${x} ${y}) scale(${k})`, art),
      )
      .join('') +
    fire(1, 37, 40, 40) +
    patchy({ grain: 60, cover: 0.6, edge: 2, seed: 4 }, haze(484, 486, 260, 46, '#ffe9c0', 0.95)) +
    riders
      .slice(2)
      .map(
        ([x, y, k, art]) =>
          haze(x, y + 4, 90, 16, '#2c1418', 0.7) + group(`translate(${x} ${y}) scale(${k})`, art),
      )
      .join('') +
    many(60, () => {
      const s = 1 + r() * 2.6
      return oval(
        90 + r() * 780,
        20 + r() * 500,
        s,
        s,
        light('#ff8a2a', r() * 0.7),
        `opacity="${(0.5 + r() * 0.5).toFixed(2)}"`,
      )
    }) +
    vignette(0.42, '#2c0c10')
  )
}
