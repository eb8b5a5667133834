import { haze, round } from '../form.ts'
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
  mix,
  oval,
  type Pt,
  poly,
  rect,
  shape,
  sky,
  soft,
  vignette,
} from '../kit.ts'
import { camera, disc, type Spot } from '../room.ts'
import { patchy, rough } from '../surface.ts'
import { spark } from '../toon.ts'

/** Points of a heart about 200 wide around 0, 0, evenly spread from its cleft over the right half to the tip and back. */
const outline = (count: number, k: number): Pt[] => {
  const way = Array.from({ length: 601 }, (_, i): Pt => {
      const t = (i / 600) * Math.PI * 2
      return [
        94 * Math.sin(t) ** 3 * k,
        -5.9 * (13 * Math.cos(t) - 5 * Math.cos(2 * t) - 2 * Math.cos(3 * t) - Math.cos(4 * t) + 2) * k,
      ]
    }),
    far = way.map(() => 0)
  for (let i = 1; i < 601; i++)
    far[i] = far[i - 1]! + Math.hypot(way[i]![0] - way[i - 1]![0], way[i]![1] - way[i - 1]![1])
  return Array.from({ length: count }, (_, i) => way[far.findIndex(l => l >= (i / count) * far[600]!)]!)
}
/** The jewel in its setting of small white stones. */
function heart(): string {
  const n = 16,
    [girdle, star, table] = [outline(n, 1), outline(n * 2, 0.8), outline(n, 0.56)],
    /** Light falls from the upper right; facets on the far side throw some of it back. */
    tone = (i: number, sparkle: number) => {
      const b = Math.cos((i / n) * Math.PI * 2 - 0.9) * 0.5 + 0.5
      return mix('#0a1a80', '#8ae4ff', Math.min(1, b * 0.6 + (((i * 7 + sparkle) * 5) % 9) / 17))
    }
  return (
    round(
      { from: 300, sun: '#ffffff', shade: '#1a3050', lit: 0.8, dim: 0.8 },
      2.4,
      outline(40, 1.13)
        .map(([x, y], i) => oval(x, y, 7.6, 7.6, i % 2 ? '#cfe6fa' : '#ffffff'))
        .join(''),
    ) +
    shape(poly(outline(60, 1.03)), '#040c44') +
    girdle
      .map((a, i) => {
        const b = girdle[(i + 1) % n]!,
          [c, d, e] = [star[i * 2 + 1]!, table[i]!, table[(i + 1) % n]!]
        return (
          shape(poly([a, b, c]), tone(i, 3)) +
          shape(poly([a, c, d]), tone(i, 0)) +
          shape(poly([b, c, e]), tone(i, 5)) +
          shape(poly([c, d, e]), tone(i, 8))
        )
      })
      .join('') +
    shape(
      poly(table),
      linear(50, -60, -50, 60, [0, '#b0f0ff'], [0.35, '#2a7cf0'], [0.7, '#1034b0'], [1, '#3a9cf8']),
    ) +
    clip(
      poly(table),
      shape('M-70-60H-14L-50 60H-90Z', '#ffffff', 'opacity=".2"'),
      shape('M12-70H40L-2 70H-20Z', '#ffffff', 'opacity=".35"'),
    ) +
    line(poly(table), '#c8f4ff', 1.4, 'opacity=".8"')
  )
}

/** Deep in the sea a heart-shaped blue diamond sinks past the rusty bow of a wreck; the lamps of a diving boat make it sparkle. */
export default function theHeartOfTheSea(): string {
  const r = dice(1912),
    cam = camera({ eye: [8.4, 13.6, -17], turn: -14.5, tilt: 12 }),
    HIGH = 11,
    U = [0, 0.3, 0.7, 1.2, 1.8, 2.5, 3.4, 4.5, 6, 8, 10, 13, 17, 22, 30, 40, 55]
  /** A point of the plating: `u` metres behind the stem, `v` below the gunwale, on the side `s`. */
  const hull =
    (s: 1 | -1) =>
    (u: number, v: number): Spot => {
      const flare = 1 - 0.5 * Math.min(1, Math.max(0, v) / HIGH) ** 0.7
      return [s * 12 * (1 - Math.exp(-u / 14)) * flare, HIGH - v, u + v * 0.04]
    }
  const run = (v: number) => U.map((u, i) => `${i ? 'L' : 'M'}${u} ${v}`).join('')
  const side = (s: 1 | -1) => {
    const on = cam.drape(hull(s)),
      near = s > 0,
      /** Plates row by row: her flank bulges over a straight edge. */
      row = (v: number) =>
        on(
          `${run(v)}${U.toReversed()
            .map(u => `L${u} ${v + 1.2}`)
            .join('')}Z`,
        ),
      iron = near ? '#d09468' : '#6a7a74'
    return (
      rough(
        { grain: [15, 70], height: 0.6, from: 300, seed: 4 },
        many(10, i =>
          shape(
            row(i * 1.1),
            near
              ? linear(0, 170, 0, 470, [0, '#a8643c'], [0.3, '#7a5444'], [0.7, '#3a4a4c'], [1, '#1c3640'])
              : '#0a2434',
          ),
        ),
      ) +
      many(5, j => line(on(run(1.9 * (j + 1))), '#0c1c26', 2.6, 'opacity=".6"')) +
      (near ? many(9, i => line(on(`M${i * 2.4 + 1} 0V${HIGH}`), '#0c1c26', 1.4, 'opacity=".4"')) : '') +
      // Rust hangs down from the gunwale and the seams like icicles.
      many(near ? 170 : 40, () => {
        const u = r() ** 1.5 * 28,
          v = [0, 0, 0, 1.9, 3.8, 5.7][Math.floor(r() * 6)]!,
          l = 0.5 + r() ** 2 * 3.6,
          w = 0.1 + r() * 0.2
        return shape(
          on(
            `M${u} ${v}L${u + w} ${v}Q${u + w * 0.9} ${v + l * 0.5} ${u + w * 0.5} ${v + l}Q${u + w * 0.2} ${v + l * 0.5} ${u} ${v}Z`,
          ),
          ['#d8793a', '#8a4424', '#f0a860', '#5a3424'][Math.floor(r() * 4)]!,
          'opacity=".85"',
        )
      }) +
      (near
        ? many(9, i => {
            const u = 6 + i * 2.2
            return shape(on(disc(u, 2.9, 0.34)), '#e0a068') + shape(on(disc(u, 2.95, 0.23)), '#020c16')
          }) +
          // The hole of the anchor chain, the anchor below it.
          shape(on(disc(2.7, 1.7, 0.55, 0.5)), '#e0a068') +
          shape(on(disc(2.7, 1.75, 0.38, 0.34)), '#020c16') +
          line(on('M2.7 1.9V5.2'), '#1c1a20', 13) +
          line(on('M1.2 4.2Q1.5 5.5 2.7 5.5Q3.9 5.5 4.2 4.2'), '#1c1a20', 15) +
          line(on('M2.64 2V5.1M1.2 4.1Q1.5 5.3 2.7 5.3Q3.8 5.3 4.1 4.1'), '#d08a58', 4)
        : '') +
      (near ? line(on(`M0 0V${HIGH}`), '#c87a48', 9) + line(on(`M.05 0V${HIGH}`), '#ffc890', 2.4) : '') +
      line(on(run(0)), '#7a4428', 9) +
      line(on(run(-0.08)), near ? '#ffc890' : '#9ab0a0', 3) +
      many(3, j => line(on(run(-0.42 * (j + 1))), iron, j === 2 ? 5 : 3)) +
      many(22, i => line(on(`M${0.1 + i * 0.85 + i * i * 0.035} 0V-1.28`), iron, 4)) +
      // Weed and rust on the rail.
      many(near ? 40 : 16, () => {
        const u = r() ** 1.3 * 20,
          l = 0.3 + r() * 0.9
        return shape(
          on(`M${u} -1.28L${u + 0.16} -1.28L${u + 0.1} ${l - 1.28}Z`),
          r() < 0.5 ? '#f0a860' : '#a85a30',
        )
      })
    )
  }
  const board = (s: 1 | -1) => U.map(u => hull(s)(u, 0.5)),
    deck =
      shape(
        cam.flat(...board(1), ...board(-1).reverse()),
        linear(0, 90, 0, 200, [0, '#3a7a7c'], [1, '#8a7a5a']),
      ) +
      many(15, i => {
        const x = (i - 7) * 1.2,
          from = -14 * Math.log(1 - Math.abs(x) / 12.01)
        return line(cam.sheet([x, HIGH - 0.5, 0], [1, 0, 0], [0, 0, 1])(`M0 ${from}V55`), '#2c4a4a', 1.6)
      }) +
      // Bollards, the capstan, chains that run to the bow.
      [
        [-1.2, 4],
        [1.2, 4],
        [-2.4, 8],
        [2.6, 8],
      ]
        .map(
          ([x, z]) =>
            cam.box([x! - 0.3, HIGH - 0.5, z!], [0.36, 0.8, 0.36], '#a8683c') +
            cam.box([x! + 0.3, HIGH - 0.5, z!], [0.36, 0.8, 0.36], '#a8683c'),
        )
        .join('') +
      cam.box([0, HIGH - 0.5, 7], [1.3, 1.3, 1.3], '#b8744a', {}, 30)
  const chain = Array.from({ length: 60 }, (_, i): [number, number, number] => {
    const t = i / 59
    return [612 + Math.sin(t * 5.6) * 74 * (0.3 + t), 206 - t * 230 + Math.sin(t * 9) * 10, 4.6 - t * 1.6]
  })
  // The diving boat whose lamps light all this.
  const diver = group(
    'translate(826 96) rotate(5) scale(.95)',
    round(
      { from: 250, sun: '#d8fff0', shade: '#04182c', lit: 0.7, dim: 0.9 },
      6,
      shape(soft('-58,0 -46,-30 0,-38 50,-30 78,-6 70,20 20,32 -40,28'), '#e8b040'),
      rect(-14, -54, 40, 24, '#d84a34', 'rx="8"'),
      line('M-44 36H56M-30 24V36M40 24V36', '#4a6a78', 6),
    ),
    oval(-36, 0, 17, 18, '#4a6a78') + oval(-37, 0, 12, 13, '#0a2436') + oval(-41, -5, 4, 5, '#c8fff0'),
    glow(-50, 32, 70, '#ffffff', 0.9) + oval(-50, 32, 7, 7, '#ffffff'),
    glow(-26, -48, 60, '#ffffff', 0.9) + oval(-26, -48, 6, 6, '#ffffff'),
  )
  return (
    sky([0, '#0a5a70'], [0.35, '#0c4a60'], [1, '#062338']) +
    haze(800, 90, 560, 300, '#4ae0cc', 0.5) +
    // Silt, which fades into the water far away.
    rect(0, 150, 960, 400, linear(0, 150, 0, 540, [0, '#2a8084', 0], [0.5, '#2a6a70', 0.9], [1, '#14404e'])) +
    patchy(
      { grain: [150, 26], cover: 0.45, edge: 3, seed: 5, fine: 2 },
      rect(0, 260, 960, 290, linear(0, 260, 0, 540, [0, '#7ac8b8', 0], [1, '#5aa098', 0.5])),
    ) +
    side(-1) +
    deck +
    side(1) +
    haze(800, 250, 260, 130, '#2a8890', 0.85) +
    // She lies up to the old water line in the silt.
    blur(
      5,
      shape(
        poly([
          ...U.map(u => cam.at(...hull(1)(u, HIGH - 2.6 + Math.sin(u * 1.7) * 0.25))),
          [1000, 300],
          [1000, 580],
          [-40, 580],
          [-40, 470],
          [200, 486],
        ]),
        linear(0, 330, 0, 540, [0, '#2c7c80'], [0.6, '#2a6068'], [1, '#123846']),
      ),
    ) +
    patchy(
      { grain: [130, 24], cover: 0.5, edge: 3, seed: 9, fine: 2 },
      rect(0, 420, 960, 130, linear(0, 420, 0, 500, [0, '#7ac8b8', 0], [1, '#5aa098', 0.5])),
    ) +
    diver +
    beam([782, 126], [330, 330], 16, 300, '#d8fff0', 0.6, 12) +
    beam([800, 52], [300, 130], 12, 190, '#d8fff0', 0.5, 12) +
    glow(600, 316, 230, '#3ab4ff', 0.6) +
    chain.map(([x, y, s], i) => oval(x, y, s, s, i % 2 ? '#ffffff' : '#9acbe8')).join('') +
    group('translate(606 306) rotate(-12) scale(1.06)', heart()) +
    glow(672, 236, 60, '#ffffff', 0.8) +
    spark(672, 236, 34) +
    spark(546, 352, 18) +
    many(50, () => {
      const s = 1 + r() ** 4 * 7
      return oval(r() * 960, r() * 540, s, s, '#d8fff4', `opacity="${(0.15 + r() * 0.4).toFixed(2)}"`)
    }) +
    vignette(0.5, '#020e1e')
  )
}
