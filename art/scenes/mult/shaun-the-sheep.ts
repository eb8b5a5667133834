import { limb } from '../folk.ts'
import { type Glow, haze, round } from '../form.ts'
import {
  dark,
  dice,
  foliage,
  glow,
  grass,
  group,
  H,
  line,
  linear,
  many,
  oval,
  rect,
  ridge,
  shape,
  sky,
  soft,
  stars,
  vignette,
  W,
} from '../kit.ts'
import { scatter } from '../toon.ts'

const moon: Glow = { from: 240, sun: '#e8f0ff', shade: '#1c1f58', lit: 0.7, dim: 0.9 }

/** Night on the farm: over stairs of straw bales a flock of cream-coloured sheep climbs the wall of its pasture, one behind the other, towards the lit window of the farmhouse; the dog's kennel snores. */
export default function overTheWall(): string {
  /** A sheep from behind: wool, a short tail, tan legs, ears to both sides. */
  const sheep = (x: number, y: number, k: number, seed: number, turn = 0) => {
    const r = dice(seed),
      wool = '#f0e4d0',
      tan = '#b88a6a'
    return group(
      `translate(${x} ${y}) rotate(${turn}) scale(${k})`,
      round(moon, 4, limb('-34,-40 -36,-4', [20, 15], tan), limb('34,-40 36,-4', [20, 15], tan)),
      shape('M-46-6H-27V4H-46ZM26-6H46V4H26Z', '#4a3440'),
      round(
        moon,
        5,
        shape(soft('-30,-146! -74,-160 -82,-144 -40,-130'), tan),
        shape(soft('30,-146! 74,-160 82,-144 40,-130'), tan),
      ),
      round(
        moon,
        7,
        oval(0, -146, 37, 30, wool),
        many(7, i => oval(-30 + i * 10, -164 - Math.sin(i * 0.52) * 10, 13, 12, wool)),
      ),
      round(
        moon,
        9,
        oval(0, -82, 66, 54, wool),
        many(17, i => {
          const a = i * 0.3696,
            s = 17 + r() * 5
          return oval(Math.cos(a) * 62, -82 + Math.sin(a) * 50, s, s, wool)
        }),
      ),
      many(9, i =>
        line(
          `M${-40 + (i % 3) * 34} ${-112 + Math.floor(i / 3) * 26}q9-10 18 0q3 9-6 9`,
          '#b8a8b8',
          3,
          'opacity=".7"',
        ),
      ),
      round(moon, 5, shape(soft('-11,-104 0,-110 11,-104 14,-74 0,-60 -14,-74'), wool)),
    )
  }
  const bale = (x: number, y: number, w = 150) =>
    round(moon, 7, rect(x, y, w, 66, '#d8a84f', 'rx="9"')) +
    scatter(x + y, 26, r =>
      line(
        `M${(x + 8 + r() * (w - 44)).toFixed()} ${(y + 7 + r() * 52).toFixed()}l${(12 + r() * 20).toFixed()} ${(r() * 6 - 3).toFixed()}`,
        r() < 0.5 ? '#ffe08a' : '#8a6438',
        2,
      ),
    ) +
    line(`M${x + w * 0.3} ${y}v66M${x + w * 0.7} ${y}v66`, '#a84a3a', 4)
  const house = group(
    'translate(742 300)',
    shape('M-130 0V-120L0-214L130-120V0Z', linear(-130, 0, 130, 0, [0, '#8a7aa8'], [1, '#4a4078'])),
    shape('M-154-108L0-226L154-108L138-92L0-196L-138-92Z', '#3a2c5c'),
    rect(62, -232, 28, 70, '#4a3a68'),
    glow(-30, -70, 170, '#ffc86a', 0.8),
    rect(-74, -112, 88, 76, '#ffe49a'),
    line('M-30-112V-36M-74-74H14', '#4a3a68', 6),
    rect(48, -84, 46, 84, '#c8584a'),
    oval(86, -42, 4, 4, '#ffe08a'),
  )
  const wall =
    rect(0, 282, W, 130, '#3f3a68') +
    round(
      moon,
      4,
      many(75, i =>
        rect(
          (i % 15) * 68 - 20 - (Math.floor(i / 15) % 2) * 30,
          280 + Math.floor(i / 15) * 26,
          64,
          23,
          ['#8a86b0', '#7a74a4', '#9a94b8'][i % 3]!,
          'rx="9"',
        ),
      ),
    )
  const kennel = group(
    'translate(104 500)',
    round(moon, 7, rect(-66, -96, 132, 100, '#a8584a', 'rx="4"')),
    oval(0, -34, 36, 42, '#1f1838') + rect(-36, -34, 72, 38, '#1f1838'),
    round(moon, 6, shape('M-86-88L0-160L86-88L74-76L0-134L-74-76Z', '#5a3a68')),
    round(moon, 5, limb('-12,-4 24,-2 64,4', [22, 18, 8], '#c8945a')),
    [
      [-40, -176, 15],
      [-22, -212, 22],
      [4, -256, 30],
    ]
      .map(([x, y, s]) => line(`M${x} ${y}h${s}l${-s!} ${s}h${s}`, '#d8e0ff', s! / 5))
      .join(''),
  )
  return (
    sky([0, '#141848'], [0.4, '#3a4a94'], [0.6, '#7a90c8']) +
    stars(6, 90, 250) +
    glow(330, 90, 270, '#d8e4ff', 0.8) +
    oval(330, 90, 46, 46, '#fffbe8') +
    ridge(5, 250, 60, '#3f5a94', '#2f4a7a') +
    foliage(560, 252, 74, 60, '#3a5a78', 4) +
    foliage(928, 236, 80, 90, '#34506e', 8) +
    house +
    sheep(612, 296, 0.74, 3, 5) +
    wall +
    shape('M0 410H960V540H0Z', linear(0, 405, 0, H, [0, '#4f8a78'], [1, '#1f4258'])) +
    grass(4, 414, 17, '#4f8a78', 130).replace(/<rect[^>]*>/, '') +
    haze(470, 512, 400, 26, '#0f1440', 0.7) +
    // Three steps up to the top of the wall.
    bale(510, 308, 156) +
    bale(510, 374, 156) +
    bale(510, 440, 156) +
    bale(354, 374, 156) +
    bale(354, 440, 156) +
    bale(198, 440, 156) +
    sheep(584, 312, 1.06, 5, 4) +
    sheep(430, 378, 1.16, 7, -3) +
    sheep(276, 444, 1.22, 9, 3) +
    sheep(806, 520, 1.32, 12, -2) +
    kennel +
    many(5, i => oval(690 + i * 14, 500 + (i % 2) * 10, 5, 3, dark('#1f4258', 0.3))) +
    grass(9, 552, 34, '#1c3450', 110).replace(/<rect[^>]*>/, '') +
    vignette(0.35, '#0a0c30')
  )
}
