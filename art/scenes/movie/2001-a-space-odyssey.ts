import { type Lamp, lit } from '../actors.ts'
import {
  blur,
  dark,
  dice,
  glow,
  group,
  light,
  line,
  linear,
  many,
  mix,
  oval,
  type Pt,
  points,
  poly,
  radial,
  rect,
  ribbon,
  shape,
  soft,
  stars,
  vignette,
  W,
} from '../kit.ts'

/** First light among bare rocks, seen from below: ape-men crowd round a smooth black slab, the sun rises over its edge, a bone spins through the air. */
export default function slabAtDawn(): string {
  const r = dice(148),
    lamp: Lamp = { from: [0.1, -1], rim: '#ffe8c0', shade: '#0c1230', depth: 0.7, edge: 0.95 },
    fur = '#4a3c4c'
  const limb = (d: string, widths: number[]) =>
    lit(lamp, 2.2, shape(ribbon(points(d), widths, 14, true), fur))
  const foot = (x: number, y: number) =>
    lit(
      lamp,
      1.4,
      shape(
        soft(
          `${x - 15},${y - 8} ${x + 8},${y - 10} ${x + 26},${y + 1} ${x + 25},${y + 7}! ${x - 16},${y + 7}!`,
        ),
        '#7a5c60',
      ),
    )
  const palm = (x: number, y: number, s = 1) =>
    lit(
      lamp,
      1.4,
      shape(
        soft(
          `${x - 9},${y - 6 * s} ${x},${y - 10 * s} ${x + 9},${y - 6 * s} ${x + 11},${y + 8 * s} ${x + 5},${y + 20 * s} ${x - 6},${y + 20 * s} ${x - 11},${y + 8 * s}`,
        ),
        '#7a5c60',
      ),
    )
  const tufts = (n: number, x: number, y: number, w: number, h: number) =>
    many(n, () => {
      const px = x + (r() - 0.5) * w,
        py = y + (r() - 0.5) * h
      return line(
        `M${px} ${py}q${r() * 6 - 3} 7 ${r() * 8 - 4} 13`,
        r() < 0.4 ? light(fur, 0.22) : dark(fur, 0.4),
        2,
        'opacity=".6"',
      )
    })
  /** A head in profile, looking to the right. */
  const head = (x: number, y: number, turn: number) =>
    group(
      `translate(${x} ${y}) rotate(${turn})`,
      lit(lamp, 2, shape(soft('-24,6 -26,-14 -10,-28 10,-26 20,-14 18,8 0,22 -16,20'), fur)),
      lit(lamp, 1.4, shape(soft('8,-16 20,-15 22,-6 34,2 35,12 24,18 10,14 6,0'), '#8a6a68')),
      shape(soft('6,-16 22,-18 24,-11 10,-10'), dark(fur, 0.4)),
      oval(17, -7, 2.4, 2.4, '#ffe8b0'),
      line('M24 10Q30 12 35 8', '#2a1626', 2.4),
      oval(-5, -1, 5, 7, '#8a6a68'),
    )
  // One crouches and stretches out a hand, one stands and throws, one leaps back.
  const crouching =
    foot(10, 2) +
    foot(-30, 6) +
    limb('-26,-40 14,-32 10,0', [42, 34, 24]) +
    limb('-34,-34 -10,-10 -30,8', [40, 32, 24]) +
    lit(lamp, 3, shape(soft('-58,-30 -56,-70 -26,-108 14,-112 26,-92 10,-60 0,-26 -30,-12'), fur)) +
    tufts(40, -22, -66, 56, 70) +
    limb('10,-98 46,-84 84,-108', [28, 22, 15]) +
    lit(lamp, 1.4, shape(soft('78,-114 92,-124 100,-116 92,-102 82,-100'), '#8a6a68')) +
    palm(20, -8) +
    limb('-4,-92 4,-50 20,-6', [27, 21, 16]) +
    head(24, -122, -14)
  const thrower =
    foot(-20, 2) +
    foot(28, 2) +
    limb('-14,-98 -34,-52 -22,-2', [46, 34, 24]) +
    limb('6,-98 34,-58 26,-2', [46, 34, 24]) +
    lit(lamp, 3, shape(soft('-40,-96 -44,-140 -22,-192 14,-196 34,-168 30,-120 22,-88 -10,-80'), fur)) +
    tufts(60, -4, -138, 56, 96) +
    palm(-62, -98) +
    limb('-24,-178 -58,-140 -62,-94', [30, 23, 16]) +
    limb('18,-184 52,-214 62,-262', [31, 24, 16]) +
    lit(lamp, 1.4, shape(soft('54,-262 58,-282 66,-290 72,-282 72,-262 64,-254'), '#8a6a68')) +
    head(10, -214, -30)
  const leaping =
    foot(-58, 6) +
    foot(0, 6) +
    limb('-10,-50 -52,-30 -60,2', [42, 32, 23]) +
    limb('0,-46 22,-16 -2,2', [42, 32, 23]) +
    lit(lamp, 3, shape(soft('-40,-56 -34,-100 -4,-134 28,-130 34,-100 18,-62 2,-34 -26,-36'), fur)) +
    tufts(44, -4, -88, 52, 78) +
    palm(58, -186, -1) +
    palm(-34, -182, -1) +
    limb('18,-120 54,-146 58,-184', [28, 21, 15]) +
    limb('-2,-120 -40,-146 -34,-180', [27, 20, 15]) +
    head(26, -146, -18)
  const at = (x: number, y: number, k: number, flip: number, art: string) =>
    group(`translate(${x} ${y}) scale(${k * flip} ${k})`, art)
  const rock = (x: number, y: number, w: number, h: number, c: string) => {
    const top: Pt[] = Array.from(
      { length: 7 },
      (_, i): Pt => [x - w + (i * w) / 3, y - h * Math.sin(((i + 0.6) / 7.2) * 3.14) * (0.8 + r() * 0.35), 1],
    )
    return (
      shape(
        poly([[x - w * 1.1, y + 60], ...top, [x + w * 1.1, y + 60]]),
        linear(0, y - h, 0, y + 40, [0, light(c, 0.35)], [0.35, c], [1, dark(c, 0.5)]),
      ) +
      many(5, i =>
        line(
          `M${top[i + 1]![0]} ${top[i + 1]![1]}l${r() * 24 - 12} ${h * 0.5}l${r() * 20 - 10} ${h * 0.4}`,
          dark(c, 0.45),
          2.4,
          'opacity=".6"',
        ),
      )
    )
  }
  // The slab stands a little turned; from below it narrows towards the sky.
  const slab = [
    [410, 468],
    [424, 92],
    [556, 92],
    [574, 468],
  ] as Pt[]
  return (
    rect(
      0,
      0,
      W,
      540,
      linear(0, 0, 0, 460, [0, '#1c2c5c'], [0.4, '#5a7aa8'], [0.7, '#c8c0c4'], [1, '#ffd8b0']),
    ) +
    stars(4, 70, 150) +
    many(6, i =>
      blur(9, oval(80 + i * 170, 250 + (i % 3) * 46, 170, 9, i % 2 ? '#ffe0c8' : '#8aa0c4', 'opacity=".6"')),
    ) +
    // The sun comes over the top edge; a thin moon stands above it.
    many(14, i => {
      const a = Math.PI + (i / 13) * Math.PI
      return blur(
        5,
        shape(
          poly([
            [494, 92],
            [494 + Math.cos(a - 0.045) * 620, 92 + Math.sin(a - 0.045) * 620],
            [494 + Math.cos(a + 0.045) * 620, 92 + Math.sin(a + 0.045) * 620],
          ]),
          radial(494, 92, 420, [0, '#fff6d8', 0.5], [1, '#fff0c8', 0]),
        ),
      )
    }) +
    glow(494, 90, 300, '#fff0c0', 0.95) +
    oval(494, 92, 44, 44, '#fffdf0') +
    rock(90, 420, 190, 130, '#7a7c9c') +
    rock(860, 420, 220, 160, '#7a7c9c') +
    rock(300, 440, 150, 54, '#6a6888') +
    rock(700, 440, 170, 60, '#6a6888') +
    blur(
      12,
      many(8, i => oval(60 + i * 130, 424, 110, 18, '#ffe0c4', 'opacity=".5"')),
    ) +
    shape(
      soft('-20,446! 200,436 480,452 760,434 980,446! 980,560! -20,560!'),
      linear(0, 436, 0, 540, [0, '#8a7484'], [1, '#2c2444']),
    ) +
    at(352, 470, 0.86, 1, crouching) +
    at(660, 466, 0.82, -1, crouching) +
    shape(
      poly([
        [556, 92],
        [570, 97],
        [592, 462],
        [574, 468],
      ]),
      linear(0, 92, 0, 468, [0, '#3a4468'], [1, '#1c2040']),
    ) +
    shape(poly(slab), linear(420, 92, 560, 468, [0, '#10142c'], [0.5, '#06081a'], [1, '#161a36'])) +
    shape(
      poly([
        [424, 92],
        [462, 92],
        [450, 468],
        [410, 468],
      ]),
      '#5a6a9a',
      'opacity=".16"',
    ) +
    line('M424 92H556', '#fff6d8', 3.4) +
    blur(4, shape('M410 468L574 468L640 545H330Z', '#0c0c24', 'opacity=".7"')) +
    many(26, () => {
      const x = r() * W,
        y = 470 + r() * 70,
        s = 5 + r() * 14
      return (
        oval(x, y, s, s * 0.45, mix('#5a4c64', '#b89a9a', r() * 0.6)) +
        oval(x - s * 0.2, y - s * 0.16, s * 0.6, s * 0.18, '#e8ccb8', 'opacity=".6"')
      )
    }) +
    at(190, 512, 1.18, 1, thrower) +
    at(812, 516, 1.2, -1, leaping) +
    // The bone, turning.
    group(
      'translate(318 96) rotate(-38)',
      lit(
        { ...lamp, from: [0.9, 0.2] },
        2.4,
        shape(
          soft(
            '-72,-8 -84,-24 -66,-32 -54,-16 0,-10 52,-15 66,-30 84,-20 74,-4 86,12 66,22 52,10 0,8 -54,12 -68,24 -84,12',
          ),
          '#fff0d8',
        ),
      ),
      line('M-48-2Q0 4 46-2', '#c8a898', 2.4),
    ) +
    line('M226 168Q236 186 254 192M404 58Q396 38 376 30', '#fff6e0', 4, 'opacity=".75"') +
    vignette(0.45, '#0a0c28')
  )
}
