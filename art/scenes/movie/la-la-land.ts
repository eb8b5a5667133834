import { type Glow, haze, round } from '../form.ts'
import {
  blob,
  blur,
  clip,
  curve,
  dark,
  dice,
  frond,
  group,
  light,
  line,
  linear,
  many,
  oval,
  type Pt,
  points,
  poly,
  rect,
  ribbon,
  ridge,
  shape,
  sky,
  soft,
  stars,
  vignette,
} from '../kit.ts'

const lamp: Glow = { from: 236, sun: '#ffe6a8', shade: '#2c1466', lit: 0.75, dim: 0.85 }

/** On a hilltop road above the lights of a city, just after sunset, only feet are seen: blue tap shoes under a whirling yellow skirt, two-tone ones under dark trousers, tapping in step. */
export default function tapShoesAboveTheCity(): string {
  const r = dice(1928)

  // ---- the valley: a carpet of lamps, with avenues that run to the horizon ----
  const horizon = 262,
    tints = ['#ffe6a0', '#ffc06a', '#ff9ac8', '#bcd8ff'],
    lamps = (count: number, place: (t: number) => number) =>
      many(count, i => {
        const t = r() ** 1.7,
          s = 0.7 + t * 2.1
        return oval(
          place(t),
          horizon + 3 + t * 92,
          s,
          s * 0.8,
          tints[i % 4]!,
          `opacity="${(0.4 + r() * 0.6).toFixed(2)}"`,
        )
      }),
    valley =
      lamps(520, () => r() * 960) +
      many(8, i =>
        blur(
          1,
          lamps(34, t => 560 + (i - 3.6) * (16 + t * 250) + r() * 3),
        ),
      )
  const palm = (x: number, y: number, h: number, lean: number) =>
    shape(
      ribbon(
        [
          [x, y],
          [x + lean * 0.3, y - h * 0.5],
          [x + lean, y - h],
        ],
        [9, 6, 5],
        10,
      ),
      '#2a1052',
    ) + many(11, i => frond(x + lean, y - h, h * 0.34, -200 + i * 22, '#2a1052', 11))

  // ---- feet; the ankle lies at 0, 0, the toes point to the right ----
  const brogue =
    shape(soft('-30,-26! 18,-30! 20,2 -28,4'), '#f4ecff') + // sock
    round(
      lamp,
      5,
      shape(soft('-36,8 -34,-10 -12,-14! 18,-12! 40,6 78,14 104,26 108,40! -34,40! -38,26'), '#fff6ea'),
      shape(soft('62,11! 84,14 106,27 108,40! 58,40! 66,26'), '#a8562c'),
      shape(soft('-36,8 -34,-10 -18,-13! -8,8 -10,40! -34,40! -38,26'), '#a8562c'),
    ) +
    line('M62 12Q70 26 58 39M-18-12Q-8 10-10 39', '#5a2430', 2) +
    many(5, i => oval(76 + i * 6, 22 + i * 2.4, 1.3, 1.3, '#5a2430')) +
    many(4, i => line(`M${14 + i * 8} ${-8 + i * 5.4}l-9 9`, '#5a3a4a', 2.6)) +
    shape('M-38 38H110L108 46H22L18 54H-36Z', '#3a1c34') +
    line('M72 47H106M-34 55H14', '#f0f4ff', 3.4)
  const pump =
    round(
      lamp,
      5,
      shape(soft('-28,-4! -14,-14 6,-6 30,18 64,26 92,38 96,48! 40,50 6,34 -20,20 -30,14'), '#f2b890'),
      shape(
        soft('-31,2! -22,6 -8,16 14,30 40,32 62,22! 88,30 102,44 100,54! 48,56 8,42 -18,30 -33,22'),
        '#2a6ae8',
      ),
    ) +
    shape('M-32 18L-8 34L-16 42L-20 60H-32Z', '#1c46b0') +
    line('M-25-6Q-6 4 12-8M10 0L48 28', '#2a6ae8', 6) +
    line('M-25-7Q-6 2 12-9', '#9ac4ff', 1.8) +
    oval(12, -6, 3.4, 3.4, '#ffe9a0') +
    line('M62 24Q84 30 98 43', '#b8d8ff', 2.4) +
    line('M50 57H98M-32 61H-20', '#f0f4ff', 3)
  const foot = (x: number, y: number, turn: number, art: string) =>
    group(`translate(${x} ${y}) rotate(${turn})`, art)

  // ---- legs ----
  const bare = (way: string) =>
    round(lamp, 9, shape(ribbon(points(way), [56, 50, 46, 54, 50, 34, 25, 27], 30), '#f2b890'))
  const trouser = (way: string, color: string, creases: string) => {
    const band = ribbon(points(way), [100, 94, 84, 76, 72, 76], 26)
    return (
      round(lamp, 13, shape(band, color)) +
      clip(
        band,
        blur(2.4, line(creases, dark(color, 0.5), 7, 'opacity=".7"')),
        line(`M${way.replaceAll(' ', 'L')}`, light(color, 0.25), 2, 'opacity=".5"'),
      )
    )
  }

  // ---- the skirt: it whirls, so its hem is a tilted ring that waves; from below we see into it ----
  const hem = (a: number, depth: number): Pt => {
      const wave = Math.sin(a * 9 + 0.6) * 10
      return [316 + Math.cos(a) * (244 + wave), 172 - Math.sin(a) * depth - Math.cos(a) * 38 + wave * 0.9]
    },
    arc = (from: number, depth: number) =>
      Array.from({ length: 46 }, (_, i) => hem(from + (i / 45) * Math.PI, depth)),
    cloth = blob([
      [196, -160, 1],
      [430, -160, 1],
      ...arc(0, 22).map(([x, y], i): Pt => (i % 45 ? [x, y] : [x, y, 1])),
    ]),
    fold = (i: number, n: number, color: string, w: number, a: number) => {
      const [x, y] = hem(((i + 0.5) / n) * Math.PI, 22)
      return line(
        `M${316 + (x - 316) * 0.3} -160Q${316 + (x - 316) * 0.62} ${y * 0.3} ${x} ${y + 8}`,
        color,
        w,
        `opacity="${a}"`,
      )
    }
  const inside = shape(
      poly([...arc(0, -34), ...arc(Math.PI, -10)]),
      linear(0, 130, 0, 240, [0, '#8a3c24'], [1, '#d8842c']),
    ),
    outside =
      round({ ...lamp, dim: 0.7 }, 12, shape(cloth, '#ffc928')) +
      clip(
        cloth,
        blur(
          4,
          many(9, i => fold(i, 9, '#c8641c', 15, 0.62)),
        ),
        blur(
          3,
          many(9, i => fold(i + 0.42, 9, '#fff08a', 9, 0.8)),
        ),
      ) +
      line(curve(arc(0, 22)), '#fff2a8', 2.6)

  const shadow = (x: number, y: number, w: number, to: number) =>
    shape(
      poly([
        [x - w, y],
        [x + w, y - 4],
        [x + to + w * 3, 560],
        [x + to - w, 560],
      ]),
      linear(0, y, 0, 550, [0, '#140838', 0.85], [1, '#140838', 0.3]),
    )

  return (
    sky([0, '#2a1466'], [0.24, '#7a2a9c'], [0.4, '#e85a9a'], [0.5, '#ffb07a']) +
    stars(5, 70, 120) +
    haze(700, 262, 420, 80, '#ffd08a', 0.7) +
    ridge(7, horizon + 6, 46, '#6a2a86', '#4a1c70') +
    rect(0, horizon, 960, 120, linear(0, horizon, 0, 380, [0, '#6a2a86'], [1, '#22104e'])) +
    valley +
    palm(560, 372, 176, 8) +
    palm(884, 376, 262, -14) +
    // Guard rail and road, in the light of a lamp behind us on the left.
    rect(0, 362, 960, 180, linear(0, 362, 0, 540, [0, '#5a3a8a'], [0.4, '#3a2470'], [1, '#20124a'])) +
    haze(360, 440, 560, 90, '#ffb890', 0.6) +
    many(9, i => rect(24 + i * 118, 336, 9, 36, '#4a2c7a')) +
    line('M-10 340H970', '#a880cc', 9) +
    line('M-10 337H970', '#ffe0c0', 2.4) +
    line('M0 373H960', '#e8a8c8', 2, 'opacity=".7"') +
    blur(1.4, shadow(232, 482, 40, 190), shadow(580, 480, 54, 190), shadow(372, 470, 20, 190)) +
    // She: one foot taps, the other flies.
    inside +
    bare('396,90 402,150 396,210 372,270 352,330 336,372') +
    foot(330, 382, 26, pump) +
    bare('266,90 262,150 258,210 240,280 232,340 236,416') +
    foot(234, 424, 0, pump) +
    outside +
    // He.
    trouser(
      '690,-60 694,40 706,150 744,250 776,322',
      '#3a3f86',
      'M660 150Q700 170 756 140M690 196Q720 196 758 176',
    ) +
    foot(790, 352, -22, brogue) +
    trouser(
      '628,-60 612,60 598,180 588,300 580,402',
      '#343a80',
      'M560 200Q590 220 640 196M540 372Q580 388 620 376M546 340Q570 350 600 344',
    ) +
    foot(578, 426, 0, brogue) +
    vignette(0.4, '#12063a')
  )
}
