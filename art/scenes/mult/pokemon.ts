import { type Lamp, lit } from '../actors.ts'
import { hand } from '../bodies.ts'
import {
  clip,
  cloud,
  dark,
  dice,
  fog,
  foliage,
  glow,
  group,
  H,
  light,
  line,
  linear,
  many,
  oval,
  type Pt,
  poly,
  radial,
  rect,
  ridge,
  shape,
  sky,
  soft,
  vignette,
  W,
} from '../kit.ts'
import { scatter, spark } from '../toon.ts'

const storm: Lamp = { from: [-0.4, -0.92], rim: '#fff6b0', shade: '#14305a', edge: 1, depth: 0.55 }

/** A jagged bolt between two points. */
const bolt = (seed: number, [x1, y1]: Pt, [x2, y2]: Pt, w: number) => {
  const r = dice(seed),
    n = 7,
    way = Array.from({ length: n + 1 }, (_, i): Pt => {
      const t = i / n,
        k = i % n ? (i % 2 ? 1 : -1) * (14 + r() * 18) : 0
      return [x1 + (x2 - x1) * t + k * 0.8, y1 + (y2 - y1) * t + k * 0.5]
    }),
    d = `M${way.map(([x, y]) => `${x.toFixed(1)} ${y.toFixed(1)}`).join('L')}`
  return line(d, '#ffc81e', w * 2.4, 'opacity=".4"') + line(d, '#ffe95a', w) + line(d, '#ffffff', w * 0.4)
}

/** A meadow taller than a child, before the storm: two long yellow ears with black tips and a tail like a lightning bolt stick out of the grass, sparks round them. In front a hand in a fingerless glove is ready with a red and white ball. */
export default function somethingInTheGrass(): string {
  const r = dice(25),
    yellow = '#ffd02e'
  const tuft = (x: number, y: number, h: number, color: string, lean = 0) => {
    let d = ''
    for (let i = 0; i < 5; i++) {
      const b = (i - 2) * h * 0.13 + lean * h * 0.4 + (r() - 0.5) * h * 0.12,
        l = h * (0.75 + r() * 0.4),
        fx = x + (i - 2) * h * 0.05
      d += `M${fx - h * 0.03} ${y}Q${fx + b * 0.3} ${y - l * 0.6} ${fx + b} ${y - l}Q${fx + b * 0.4 + h * 0.05} ${y - l * 0.5} ${fx + h * 0.04} ${y}Z`
    }
    return shape(d, color)
  }
  // Rows of grass; where the creature sits the blades are blown apart.
  const row = (y: number, h: number, count: number, c: string) =>
    many(count, i => {
      const x = (i + r()) * (W / count),
        near = Math.max(0, 1 - Math.abs(x - 380) / 190)
      return tuft(
        x,
        y + r() * 8,
        h * (0.8 + r() * 0.45),
        r() < 0.5 ? c : light(c, 0.12),
        near * Math.sign(x - 380) * 0.5,
      )
    }) + rect(0, y, W, H - y, c)

  // ---- ears, a hint of a round back, the tail: all that shows of it ----
  const earLine = soft('-20,20 -25,-40 -16,-110 0,-156 14,-110 22,-40 18,20')
  const ear = (x: number, y: number, t: number, k: number) =>
    group(
      `translate(${x} ${y}) rotate(${t}) scale(${k})`,
      lit(storm, 2.4, shape(earLine, linear(-24, 0, 24, 0, [0, '#ffe468'], [1, '#e8a020']))),
      clip(earLine, shape(soft('-40,-170! 40,-170! 40,-98! 10,-92 -8,-104 -40,-94!'), '#2a2036')),
      line('M-12-108Q-6-134 0-144', '#6a5a86', 3, 'opacity=".8"'),
    )
  const tail = lit(
    storm,
    2.6,
    shape(
      poly([
        [548, 330],
        [540, 262],
        [582, 268],
        [566, 190],
        [622, 196],
        [612, 70],
        [736, 108],
        [706, 226],
        [650, 216],
        [658, 282],
        [606, 282],
        [592, 330],
      ]),
      linear(540, 330, 720, 80, [0, '#e89a20'], [0.5, yellow], [1, '#fff08a']),
    ),
  )
  const head = lit(
    storm,
    2.6,
    shape(
      soft('296,392 300,318 340,280 400,274 452,292 474,336 474,392'),
      radial(370, 290, 130, [0, '#ffe870'], [1, '#f0b020']),
    ),
  )

  // ---- the ball in the hand: half of it is hidden by the fingers ----
  const ball = group(
    'translate(742 372) rotate(-24)',
    glow(0, 0, 170, '#fff6d0', 0.5),
    lit(
      storm,
      3,
      oval(0, 0, 88, 88, radial(-26, -34, 150, [0, '#ffffff'], [0.6, '#dfe6f6'], [1, '#8a96c0'])),
    ),
    clip(
      'M-88 0a88 88 0 1 1 176 0a88 88 0 1 1-176 0Z',
      shape(
        'M-100-100H100V-6Q0 16-100-6Z',
        radial(-26, -40, 150, [0, '#ff9a7a'], [0.35, '#f0383c'], [1, '#8a1436']),
      ),
      line('M-100-6Q0 16 100-6', '#2a2036', 11),
    ),
    oval(0, 5, 19, 19, '#2a2036'),
    oval(0, 5, 12, 12, '#ffffff'),
    shape(soft('-66,-34 -46,-64 -20,-76 -22,-66 -42,-52 -56,-30'), '#ffffff', 'opacity=".85"'),
  )
  const grip: Lamp = { ...storm, depth: 0.5 }
  return (
    sky([0, '#1f3a78'], [0.35, '#4a78b0'], [0.6, '#b8d8b0'], [0.7, '#f4f0b0']) +
    cloud(160, 120, 420, '#8aa0c8', '#2f4a80', 4) +
    cloud(610, 84, 520, '#7a92c0', '#28427a', 8) +
    cloud(930, 150, 340, '#9ab0d0', '#3a5688', 2) +
    bolt(7, [812, 96], [868, 262], 4) +
    glow(868, 262, 90, '#fff6b0', 0.6) +
    ridge(5, 300, 40, '#7a9a9a', '#a8c0a0') +
    many(24, i => foliage(i * 42, 312, 34 + r() * 16, 26 + r() * 12, '#4a8a6a', i)) +
    fog(316, 26, '#f0f4b8', 0.5) +
    row(344, 44, 64, '#6ab85a') +
    row(378, 62, 52, '#4aa452') +
    glow(420, 290, 330, '#fff29a', 0.75) +
    tail +
    ear(332, 308, -20, 1.14) +
    ear(438, 304, 22, 1.1) +
    head +
    bolt(3, [350, 300], [190, 210], 5) +
    bolt(11, [470, 320], [548, 130], 5) +
    bolt(19, [300, 340], [140, 366], 4) +
    bolt(23, [660, 150], [838, 76], 4) +
    bolt(29, [440, 280], [392, 96], 3) +
    row(440, 132, 46, '#2f8a4c') +
    scatter(5, 26, q =>
      spark(200 + q() * 480, 90 + q() * 300, 4 + q() * 13, q() < 0.5 ? '#ffffff' : '#fff29a'),
    ) +
    row(548, 190, 34, '#1c6a48') +
    // ---- the arm from the lower right corner ----
    group(
      'translate(868 486) rotate(-139) scale(2 -2)',
      hand(grip, '#f4c29a', {
        fingers: [
          [-20, 16, 1.12],
          [-8, 15, 1.12],
          [4, 12, 1.08],
          [16, 9, 1],
        ],
        thumb: [-62, 36, 1.3],
        between: group('scale(.5 -.5) rotate(139) translate(-868 -486)', ball),
      }),
      // The glove leaves the fingers free.
      lit(grip, 1.3, shape(soft('-14,-22! 8,-24 30,-26 44,-24 46,0 44,26 24,26 6,22 -14,21!'), '#2f8a6a')),
      line('M38-22Q42 0 37 24', light('#2f8a6a', 0.4), 3),
      line('M-8-20Q-3 0-8 19', dark('#2f8a6a', 0.3), 2.4),
    ) +
    lit(
      grip,
      3,
      shape(
        soft('884,450! 908,456 940,484 980,500! 980,600! 860,600! 838,540 846,506!'),
        linear(840, 450, 980, 560, [0, '#4a7ae0'], [1, '#1c2f78']),
      ),
    ) +
    line('M872 466Q900 500 862 540', '#ffffff', 8) +
    scatter(9, 40, q =>
      group(
        `translate(${(q() * W).toFixed()} ${(q() * H).toFixed()}) rotate(${(q() * 180).toFixed()})`,
        oval(0, 0, 7, 2.4, '#b8e07a', 'opacity=".8"'),
      ),
    ) +
    vignette(0.45, '#0a1c3a')
  )
}
