import { type Lamp, lit } from '../actors.ts'
import {
  between,
  blur,
  dark,
  dice,
  glow,
  group,
  light,
  line,
  linear,
  many,
  oval,
  perspective,
  poly,
  rain,
  rect,
  shape,
  sideWall,
  sky,
  soft,
  vignette,
  W,
} from '../kit.ts'

/** Seen from behind: a flat steel car races up a small-town street, two lines of fire in its tracks, as lightning strikes the clock tower. */
export default function fireTracks(): string {
  const r = dice(88),
    at = perspective(480, 322),
    lamp: Lamp = { from: [0, -1], rim: '#d8f0ff', shade: '#0c1240', depth: 0.5 }
  // One shop of the street, from `a` to `b` times the nearest distance.
  const shop = (s: 1 | -1, a: number, b: number, top: number, c: string) => {
    const x = 480 + s * 520
    const wall = sideWall(480, 322, x)
    const z = (t: number) => between(a, b, t)
    return (
      shape(wall(a, b, top, 560), linear(x, 0, 480, 0, [0, dark(c, 0.5)], [1, c])) +
      shape(wall(a, b, top, top + 26), light(c, 0.2)) +
      many(3, i =>
        shape(wall(z(0.1 + i * 0.3), z(0.3 + i * 0.3), top + 50, top + 150), i % 2 ? '#ffcf7a' : '#2a3a78'),
      ) +
      shape(wall(z(0.06), z(0.94), 300, 500), linear(0, 330, 0, 480, [0, '#ffe6a0'], [1, '#e88a4a'])) +
      shape(
        poly([at(x, 250, a), at(x, 250, b), at(x - s * 80, 318, b), at(x - s * 80, 318, a)]),
        s > 0 ? '#c83a4e' : '#2f8a7a',
      )
    )
  }
  // Flames along one wheel track, small far away, high before us.
  const fire = (x: number) =>
    [
      ['#ff5a1f', 1],
      ['#ff9a2a', 0.74],
      ['#ffd45a', 0.5],
      ['#fffbe0', 0.24],
    ]
      .map(([c, k]) => {
        const q = dice(x)
        return many(26, i => {
          const z = 1 / (0.37 + 0.75 * (i / 25) ** 1.2),
            [px, py] = at(x + (q() - 0.5) * 30, 588, z),
            h = ((70 + q() * 90) / z) * (k as number),
            w = (30 / z) * (k as number),
            bend = (q() - 0.5) * w * 1.8
          return shape(
            soft(
              `${px - w * 0.7},${py} ${px - w},${py - h * 0.22} ${px - w * 0.3 + bend * 0.3},${py - h * 0.6} ${px + bend},${py - h}! ${px + w * 0.5},${py - h * 0.5} ${px + w},${py - h * 0.2} ${px + w * 0.7},${py}`,
            ),
            c as string,
          )
        })
      })
      .join('')
  const columns = many(6, i =>
    rect(-96 + i * 36, -86, 13, 86, linear(-96 + i * 36, 0, -83 + i * 36, 0, [0, '#e8f0ff'], [1, '#6a7ab8'])),
  )
  const hall =
    lit(lamp, 1.4, rect(-152, -96, 304, 100, '#5a68a8'), rect(-110, -92, 220, 96, '#2a3470')) +
    columns +
    lit(lamp, 1.6, shape('M-122-86H122L0-136Z', '#8090cc'), rect(-158, -104, 316, 10, '#98a8dc')) +
    shape('M-92-92H92L0-127Z', '#4a5698') +
    many(4, i => rect([-142, -126, 116, 132][i]!, -78, 10, 26, '#ffd98a')) +
    rect(-128, -8, 256, 12, '#98a8dc') +
    lit(
      lamp,
      1.6,
      rect(-40, -216, 80, 96, '#7080c0'),
      rect(-47, -222, 94, 10, '#a8b6e6'),
      shape('M-40-222L-22-262H22L40-222Z', '#4a5698'),
      rect(-5, -290, 10, 30, '#a8b6e6'),
    ) +
    glow(0, -172, 66, '#ffe6a0', 0.8) +
    oval(0, -172, 30, 30, '#3a4484') +
    oval(0, -172, 25, 25, '#fff6d0') +
    line('M0-172L-14-182M0-172L4-192', '#2a2454', 4)
  const steel = linear(0, -60, 0, 40, [0, '#eef4ff'], [0.4, '#a0b0d0'], [1, '#4a5888'])
  const car =
    oval(0, 60, 150, 14, '#0a0a24', 'opacity=".7"') +
    rect(-118, 22, 44, 42, '#12122c') +
    rect(74, 22, 44, 42, '#12122c') +
    lit(
      lamp,
      2,
      shape('M-82-44Q-70-62-56-64H56Q70-62 82-44L104-6H-104Z', steel),
      shape('M-128 0Q-126-12-110-12H110Q126-12 128 0L132 30Q130 44 118 46H-118Q-130 44-132 30Z', steel),
    ) +
    shape('M-66-42L-52-56H52L66-42L82-12H-82Z', '#1a2454') +
    many(5, i => rect(-60 - i * 5, -48 + i * 8, 120 + i * 10, 3.4, '#8a9ac8')) +
    rect(-122, 4, 76, 20, '#2a1434') +
    rect(46, 4, 76, 20, '#2a1434') +
    many(6, i => rect((i < 3 ? -119 : 49) + (i % 3) * 24, 7, 21, 14, i % 3 === 1 ? '#ffb84a' : '#ff3a4a')) +
    glow(-84, 14, 60, '#ff4a4a', 0.7) +
    glow(84, 14, 60, '#ff4a4a', 0.7) +
    // What the inventor has bolted on: two jets, coils that shine blue, a pole with a hook.
    lit(lamp, 1.6, shape('M-60-38H-22L-18-2H-66ZM22-38H60L66-2H18Z', '#6a78a8')) +
    rect(-58, -28, 32, 20, '#12122c') +
    rect(26, -28, 32, 20, '#12122c') +
    line('M-54-22H-30M-54-15H-30M30-22H54M30-15H54', '#ffb84a', 2) +
    line('M-132 6L-108-10L-84-46L-56-66H56L84-46L108-10L132 6', '#7fe0ff', 3.2) +
    line('M-132 36H132', '#7fe0ff', 3) +
    glow(0, -66, 120, '#5ac8ff', 0.5) +
    line('M8-40V-176L20-186', '#c8d4f0', 4.5) +
    glow(16, -182, 44, '#e8fbff', 1)
  const bolt = (d: string, w: number) => blur(7, line(d, '#8fc8ff', w * 3)) + line(d, '#ffffff', w)
  return (
    sky([0, '#0b1040'], [0.35, '#2c3f92'], [0.6, '#6a8ad8']) +
    glow(480, 40, 460, '#b8d8ff', 0.75) +
    blur(
      16,
      ...many(
        16,
        i =>
          `${oval(i * 66, 24 + ((i * 47) % 60), 110, 34, i % 3 ? '#26347c' : '#5a70bc', 'opacity=".85"')}|`,
      ).split('|'),
    ) +
    group('translate(480 340) scale(.98)', hall) +
    bolt('M330-10L372 22L350 40L424 58L408 74L480 62', 6) +
    bolt('M372 22L396 8L420 12M408 74L388 92L396 106', 2.4) +
    glow(480, 60, 120, '#ffffff', 1) +
    shape(
      poly([at(-40, 560, 1), at(-40, 560, 6), at(1000, 560, 6), at(1000, 560, 1)]),
      linear(0, 350, 0, 540, [0, '#4a5aa0'], [1, '#141a48']),
    ) +
    rect(0, 540, W, 1, '#141a48') +
    [3.6, 2.31, 1.48, 0.95]
      .map(
        (a, i) =>
          shop(-1, a, a * 1.56, -30 - i * 20, ['#6a70b8', '#a8607a', '#5a7aa8', '#8a6a9a'][i]!) +
          shop(1, a, a * 1.56, -20 - ((i * 37) % 50), ['#8a6aa0', '#5a80a8', '#a86a6a', '#5a6ab0'][i]!),
      )
      .join('') +
    // The cable from the tower crosses the street.
    line('M480 56C420 150 330 196 208 206', '#12143a', 3) +
    line('M208 206Q480 236 752 206', '#12143a', 5) +
    line('M208 206Q480 236 752 206', '#c8ecff', 2) +
    many(9, i => {
      const z = 1.1 + i * 0.5
      return shape(
        poly([at(470, 590, z), at(490, 590, z), at(490, 590, z + 0.22), at(470, 590, z + 0.22)]),
        '#ffe6b0',
        'opacity=".7"',
      )
    }) +
    blur(
      14,
      shape(
        poly([at(180, 590, 2.7), at(330, 590, 2.7), at(380, 590, 0.9), at(60, 590, 0.9)]),
        '#ff8a2a',
        'opacity=".6"',
      ),
    ) +
    blur(
      14,
      shape(
        poly([at(630, 590, 2.7), at(780, 590, 2.7), at(900, 590, 0.9), at(580, 590, 0.9)]),
        '#ff8a2a',
        'opacity=".6"',
      ),
    ) +
    group('translate(480 386) scale(.86)', car) +
    fire(250) +
    fire(710) +
    many(40, () => {
      const [x, y] = at(r() < 0.5 ? 250 : 710, 560 - r() * 200, 1 + r() * 1.6)
      return oval(x + (r() - 0.5) * 90, y, 1.2 + r() * 1.8, 1.2 + r() * 1.8, '#ffd98a')
    }) +
    rain(5, 90, 0.16, 0.3) +
    vignette(0.5, '#060828')
  )
}
