import { sample } from '../../people/draw.ts'
import type { Lamp } from '../actors.ts'
import {
  blur,
  cloud,
  dark,
  dice,
  glow,
  group,
  light,
  line,
  linear,
  many,
  oval,
  points,
  poly,
  radial,
  rect,
  shape,
  soft,
  vignette,
  W,
} from '../kit.ts'
import { biplane } from '../props.ts'

/** Above the dunes a little yellow biplane flees from a sandstorm as high as a mountain, which has hollow eyes and an open mouth. */
export default function faceOfSand(): string {
  const r = dice(143),
    lamp: Lamp = { from: [-0.7, -0.7], rim: '#fffbe0', shade: '#5a2a3c', depth: 0.55 },
    sand = '#d89a58'
  // Rolling puffs, lit from the left, that melt into each other.
  const puff = (x: number, y: number, s: number, c: string) =>
    oval(
      x,
      y,
      s * 1.2,
      s,
      radial(
        x - s * 0.3,
        y - s * 0.4,
        s * 1.5,
        [0, light(c, 0.4)],
        [0.4, c],
        [0.7, dark(c, 0.16), 0.85],
        [1, dark(c, 0.2), 0],
      ),
    )
  const storm =
    shape(
      soft('990,-40! 500,-40! 440,40 452,120 400,200 410,280 330,350 240,400 180,452! 990,452!'),
      linear(400, 0, 960, 300, [0, sand], [1, '#9a5a40']),
    ) +
    cloud(880, 60, 460, '#eab878', '#b06c48', 2) +
    cloud(600, 90, 420, '#ffd898', '#c88450', 5) +
    cloud(900, 200, 420, '#d8a068', '#9a5840', 7) +
    cloud(480, 220, 260, '#ffe0a4', '#cc8852', 9) +
    cloud(900, 330, 440, '#cc9060', '#8a4c3c', 4) +
    cloud(400, 350, 330, '#ffe0a4', '#cc8852', 3) +
    many(5, i =>
      puff([424, 398, 450, 378, 424][i]!, [84, 92, 64, 216, 226][i]!, [30, 22, 36, 20, 34][i]!, '#f8d094'),
    ) +
    cloud(300, 430, 340, '#ffe2ac', '#d08e58', 6) +
    cloud(820, 440, 520, '#d8a068', '#a05e44', 8)
  // A row of puffs along a curve, as eyebrows, lips and cheeks.
  const roll = (d: string, n: number, s: number, c: string) =>
    sample(points(d), n)
      .map(([x, y]) => puff(x + (r() - 0.5) * s * 0.8, y + (r() - 0.5) * s * 0.9, s * (0.7 + r() * 0.75), c))
      .join('')
  const face = group(
    'translate(640 210) rotate(-5) scale(1.06)',
    blur(
      16,
      shape(
        soft('-170,-60 -110,-150 0,-176 110,-150 170,-60 160,60 110,190 0,236 -110,190 -160,60'),
        '#e8b070',
        'opacity=".95"',
      ),
    ),
    blur(
      5,
      shape(soft('-142,-64! -96,-60 -40,-20 -26,4 -56,26 -108,18 -134,-16'), '#3a1226'),
      shape(soft('142,-64! 96,-60 40,-20 26,4 56,26 108,18 134,-16'), '#3a1226'),
      shape(soft('-24,62 -8,44 -2,64 -20,76'), '#6a2c34'),
      shape(soft('24,62 8,44 2,64 20,76'), '#6a2c34'),
      shape(soft('-74,120 -36,96 0,104 36,96 74,120 88,176 60,238 0,262 -60,238 -88,176'), '#2c0c20'),
      shape(soft('-130,60 -104,80 -104,150 -84,190 -120,150'), '#8a4a3c', 'opacity=".7"'),
      shape(soft('130,60 104,80 104,150 84,190 120,150'), '#8a4a3c', 'opacity=".7"'),
    ),
    glow(-76, -8, 34, '#ff8a2c', 0.9) + glow(76, -8, 34, '#ff8a2c', 0.9),
    roll('0,-20 -4,20 0,44', 5, 19, '#f4c484'),
    roll('-158,-84 -100,-78 -44,-40 -18,-14', 10, 25, '#ffdca0'),
    roll('158,-84 100,-78 44,-40 18,-14', 10, 25, '#ecb87c'),
    roll('-140,40 -96,46 -50,42', 6, 20, '#ffd89c'),
    roll('140,40 96,46 50,42', 6, 20, '#e4ac74'),
    roll('-96,130 -60,92 0,92 60,92 96,130', 13, 16, '#f8cc90'),
  )
  const flyer = (x: number, c: string) =>
    oval(x, -19, 6.4, 7, '#d89a70') +
    shape(soft(`${x - 7},-18 ${x - 6},-26 ${x},-28 ${x + 6},-25 ${x + 6.4},-20 ${x},-21`), c) +
    line(`M${x + 1} -20H${x + 6}`, '#e8f4ff', 3)
  const dune = (d: string, a: string, b: string) => shape(soft(d), linear(0, 380, 0, 540, [0, a], [1, b]))
  return (
    rect(0, 0, W, 540, linear(0, 0, W, 200, [0, '#7cc8dc'], [0.5, '#f4dca0'], [1, '#d8a060'])) +
    glow(110, 70, 240, '#fffbe0', 0.9) +
    cloud(150, 180, 220, '#fff6dc', '#d8d0b8', 4, 0.7) +
    // Pyramids, half swallowed.
    [
      [96, 386, 92],
      [212, 384, 62],
    ]
      .map(
        ([x, y, h]) =>
          shape(
            poly([
              [x!, y! - h!],
              [x! - h! * 1.1, y!],
              [x! + h! * 1.1, y!],
            ]),
            '#e8b878',
          ) +
          shape(
            poly([
              [x!, y! - h!],
              [x! + h! * 0.3, y!],
              [x! + h! * 1.1, y!],
            ]),
            '#b87a5c',
          ),
      )
      .join('') +
    dune('-20,392! 120,372 280,388 420,372 980,392! 980,560! -20,560!', '#f0c07a', '#c8844c') +
    storm +
    face +
    blur(
      12,
      many(16, i => oval(250 + i * 50, 424 - (i % 3) * 14, 60, 28, '#ecc08a', 'opacity=".75"')),
    ) +
    dune('-20,440! 160,410 330,446 520,420 720,450 980,416! 980,560! -20,560!', '#f6cc84', '#a8603c') +
    shape(soft('160,410 330,446 420,434! 300,470 180,545! 60,545! 190,460'), '#a8603c', 'opacity=".35"') +
    many(26, () => {
      const x = r() * W,
        y = 456 + r() * 76
      return line(`M${x} ${y}q40-9 ${80 + r() * 50} 0`, '#ffe6b0', 1.6, 'opacity=".4"')
    }) +
    // Its shadow runs over the dunes.
    blur(4, shape('M150 470L250 462L258 468L170 480Z', '#5a2a3c', 'opacity=".55"')) +
    group(
      'translate(222 262) rotate(-12) scale(-1.36 1.36)',
      biplane(lamp, '#ffc21c', '#ffe07a', flyer(-18, '#6a3a2c') + flyer(4, '#3a2a34')),
    ) +
    many(70, () => {
      const x = r() * W,
        y = r() * 540,
        l = 8 + r() * 40
      return line(
        `M${x} ${y}l${-l} ${l * 0.12}`,
        '#fff0c8',
        0.8 + r() * 1.6,
        `opacity="${(0.25 + r() * 0.4).toFixed(2)}"`,
      )
    }) +
    vignette(0.42, '#4a1c2c')
  )
}
