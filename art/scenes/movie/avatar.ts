/*
 * Paints one night scene as a string of picture markup, built by joining the strings that small
 * drawing helpers return. The face is assembled first around its own origin, with features
 * mirrored from one half, and is then placed, tilted and scaled as a single group. Jungle parts
 * are drawn straight in picture coordinates. Nothing has a depth value: the order of joining in
 * the final expression decides what covers what, from the sky through the face and the leaves to
 * the seeds and the closing vignette.
 */
import { type Glow, haze, relief, round } from '../form.ts'
import {
  blur,
  clip,
  dice,
  frond,
  glow,
  group,
  line,
  many,
  mix,
  oval,
  type Pt,
  points,
  radial,
  rect,
  ribbon,
  shape,
  sky,
  soft,
  vignette,
} from '../kit.ts'
import { both, pair } from '../props.ts'
import { sample } from '../toon.ts'

/**
 * One light shared by the whole scene. The relief on the face and the leaves take copies with a
 * lower `lit`, so a new colour here reaches them too, but a new `lit` does not.
 */
const night: Glow = { from: 240, sun: '#9af4ff', shade: '#170a4e', lit: 0.75, dim: 0.95 },
  skin = '#3f80d8',
  stripe = '#1f4aa0'

/** A seed of the holy tree: white threads that swim through the air like a jellyfish; `s` is half its width. */
const seed = (x: number, y: number, s: number, turn: number) => {
  // Angle `a` is in degrees clockwise from straight up, since y grows downwards. `k` lifts the
  // control point and lowers the tip, so a positive value makes the thread arch and droop, and a
  // negative one turns that round. With s = 62 the middle thread has l = 53.32 and k = 12.4: its
  // control point is at y = -60.4 and its tip at y = -40.9.
  const thread = (a: number, l: number, k: number) => {
    const rad = (a * Math.PI) / 180,
      [dx, dy] = [Math.sin(rad), -Math.cos(rad)]
    return `M0 0Q${(dx * l * 0.7).toFixed(1)} ${(dy * l * 0.9 - k).toFixed(1)} ${(dx * l).toFixed(1)} ${(dy * l + k).toFixed(1)}`
  }
  return (
    glow(x, y, s * 2.4, '#d8f8ff', 0.6) +
    group(
      `translate(${x} ${y}) rotate(${turn})`,
      line(
        many(19, i => thread(-108 + i * 12, s * (0.86 + (i % 3) * 0.1), s * 0.2)),
        '#f4ffff',
        Math.max(1, s * 0.036),
        'opacity=".9"',
      ),
      line(
        many(7, i => thread(156 + i * 8, s * (0.9 + (i % 2) * 0.35), -s * 0.1)),
        '#c8f0ff',
        Math.max(1, s * 0.03),
        'opacity=".8"',
      ),
      many(19, i => {
        // Angle and length repeat the formulas of the first fan of threads, and the `s * 0.2`
        // below repeats its droop. Change one without the other and the white dots come off the
        // tips.
        const a = ((-108 + i * 12) * Math.PI) / 180,
          l = s * (0.86 + (i % 3) * 0.1)
        return oval(Math.sin(a) * l, -Math.cos(a) * l + s * 0.2, s * 0.045, s * 0.045, '#ffffff')
      }),
      oval(0, 0, s * 0.13, s * 0.17, '#ffffff'),
    )
  )
}

/** At night in a glowing jungle a blue face with golden cat's eyes looks out between the leaves at the white seeds that float by. */
export default function eyesInTheGlowingForest(): string {
  // Trunks, floating lights and vines draw from this one generator, in that order. An extra draw
  // in an earlier group shifts the numbers that all later ones receive.
  const r = dice(2009)
  // Used both as the filled head and as the clip for the stripes. Stripes that begin at x = 190,
  // beyond the widest point at 176, are therefore cut exactly at the cheek.
  const skull = both('0,-236 74,-230 140,-196 172,-130 176,-60 164,10 140,84 108,150 62,204 0,222')
  // The sampled path is both the spine of the ribbon and the row of places for the chevrons, so
  // these follow each bend. With w = 20 a chevron reaches 8.4 to either side of the path.
  const braid = (at: string, w: number) => {
    const way = sample(points(at), 15)
    return (
      round(night, 3, shape(ribbon(way, [w, w, w * 0.9, w * 0.6], 20), '#241640')) +
      way
        .map(([x, y], i) =>
          line(
            `M${x - w * 0.42} ${y - 4}L${x} ${y + 4}L${x + w * 0.42} ${y - 4}`,
            i % 2 ? '#4a3a86' : '#0c0626',
            2,
          ),
        )
        .join('')
    )
  }
  // Drawn for x > 0 only; `pair` supplies the other side and passes `side`, which decides who gets
  // the feather.
  const ear = (side: number) =>
    round(
      night,
      8,
      shape(soft('150,-96! 190,-150 250,-196 316,-216! 306,-150 262,-84 204,-36 158,-30!'), skin),
    ) +
    shape(soft('176,-84! 216,-134 262,-170 296,-192! 284,-144 246,-96 204,-60'), mix(skin, '#d85aa8', 0.45)) +
    line('M196-74Q240-110 280-172', '#2a3a90', 3, 'opacity=".6"') +
    // Rings, a feather on one side only.
    round(night, 2, line('M262-86q14 10 6 24', '#f0c060', 5)) +
    (side > 0
      ? shape(soft('262,-58! 282,-30 284,14 270,48! 256,10 252,-28'), '#ff6ab0') +
        line('M264-58L270 44', '#ffd0e8', 2)
      : '')
  // Everything inside the clip is cut to the inner almond, while the lid line comes after it and
  // keeps its full width. Twenty rays at steps of 0.314 radians make one full turn.
  const eye = group(
    'translate(84 -34) scale(1.16)',
    shape(soft('-58,16! -30,-26 14,-40 62,-24! 42,22 0,34 -34,28'), '#100638'),
    clip(
      soft('-52,14! -26,-20 14,-33 55,-21! 37,18 0,28 -32,23'),
      rect(-60, -50, 130, 100, '#f4ffe0'),
      oval(
        2,
        -5,
        36,
        34,
        radial(2, 4, 36, [0, '#fff48a'], [0.5, '#f0b820'], [0.85, '#b8701c'], [1, '#5a3010']),
      ),
      many(20, i =>
        line(
          `M${2 + Math.cos(i * 0.314) * 17} ${-5 + Math.sin(i * 0.314) * 17}L${2 + Math.cos(i * 0.314) * 32} ${-5 + Math.sin(i * 0.314) * 32}`,
          '#fff8b0',
          1.4,
          'opacity=".5"',
        ),
      ),
      oval(2, -5, 14, 17, '#0c0420'),
      // The floating seed is mirrored in it.
      oval(12, -16, 8, 8, '#ffffff'),
      line('M12-16l-9-5M12-16l-4-10M12-16l4-10M12-16l10-5', '#ffffff', 1.6),
      oval(-10, 10, 5, 4, '#aef4ff', 'opacity=".8"'),
      shape('M-60-50H70V-26Q20-44-20-24T-60 14Z', '#100638', 'opacity=".45"'),
    ),
    line('M-57 15Q-30-26 14-40Q40-38 62-24', '#0a0428', 6),
  )
  /** Freckles that shine, in rows across the face; the half of x > 0. */
  const freckles = (
    '0-190 14-176 30-166 48-160 66-158 84-158 102-152 118-140 0-150 12-138 24-128 0-120 150-92 156-72 158-50 156-28 150-6 142 16 132 38 120 58 106 76 90 90 112 30 98 46 84 58 68 66 28 20 34 38 36 56 16 4 20 24 22 44 70 124 54 136 36 146 126 88 116 108 102 128'.match(
      /-?\d+/g,
    ) ?? []
  ).map(Number)
  // The list is flat, x then y, so it needs an even count of numbers. In the text a minus sign
  // also separates: `0-190` reads as 0 and -190. Sizes come from the index, not from `r`, and
  // cycle through 2, 3.1, 4.2, 2.55 and 3.65.
  const dots = many(freckles.length / 2, i => {
    const [x, y] = [freckles[i * 2]!, freckles[i * 2 + 1]!],
      s = 2 + ((i * 7) % 5) * 0.55
    return glow(x, y, s * 4.6, '#8affff', 0.8) + oval(x, y, s, s, '#f0ffff')
  })
  // Painted from back to front: hair and ears lie under the skull, freckles over skin and stripes,
  // braids and beads on top. The third, thinner braid is placed by hand on one side only.
  const face =
    // Hair drawn back, with braids at the temples.
    round(
      night,
      14,
      shape(both('0,-262 90,-256 170,-210 204,-120 206,-20 196,90 180,220! 0,220!'), '#1c1038'),
    ) +
    pair(ear) +
    round(night, 26, shape(skull, skin)) +
    clip(
      skull,
      blur(
        1.6,
        pair(() =>
          [
            '190,-150 130,-130 84,-110',
            '190,-96 160,-96 140,-84',
            '0,-214 30,-196 70,-196',
            '196,0 150,10 112,4',
            '190,50 146,52 100,40',
            '176,96 130,96 84,84',
            '40,-170 60,-140 70,-112',
            '150,140 110,136 80,122',
          ]
            .map(p => shape(ribbon(points(p), [30, 17, 2], 12), stripe, 'opacity=".75"'))
            .join(''),
        ),
      ),
    ) +
    relief(
      { ...night, lit: 0.55, dim: 0.8 },
      30,
      8,
      // Brows, the broad bridge of the nose, cheekbones, lips.
      shape(
        both('0,-120 40,-112 90,-114 140,-84 130,-74 80,-94 48,-78 36,-20 44,40 60,74 40,96 0,100'),
        '#ffffff',
        'opacity=".75"',
      ),
      pair(() => shape(soft('150,0 120,20 84,36 100,70 140,50'), '#ffffff', 'opacity=".4"')),
      shape(both('0,132 28,126 66,144 36,166 0,170'), '#ffffff', 'opacity=".6"'),
    ) +
    // Nose like a cat's, the mouth.
    round(night, 6, shape(both('0,54 30,56 50,72 38,90 14,92 0,100'), mix(skin, '#b04aa8', 0.45))) +
    pair(() => shape(soft('18,82! 32,74 44,78 34,88'), '#140838')) +
    line('M0 98V128', '#1c2a78', 3) +
    shape(both('0,140 26,134 66,146! 30,154 0,152'), '#2a2c88') +
    shape(both('0,152 30,154 62,148! 34,174 0,178'), mix(skin, '#c85ab0', 0.4)) +
    line('M-66 146Q-30 156 0 151Q30 156 66 146', '#100638', 3) +
    pair(() => eye) +
    pair(() => line('M40-96Q90-122 144-92', '#160a48', 7, 'opacity=".7"')) +
    pair(() => dots) +
    braid('178,-130 196,-40 190,80 204,220', 20) +
    braid('-178,-130 -198,-40 -188,80 -206,220', 20) +
    braid('150,-190 182,-120 170,0 178,120', 13) +
    many(4, i =>
      round(
        night,
        2.4,
        oval(i % 2 ? 192 : -192, i > 1 ? 60 : 100, 11, 8, ['#ff6ab0', '#40e0d0', '#f0c060', '#ff6ab0'][i]!),
      ),
    )
  // ---- the jungle ----
  const spiral = (x: number, y: number, s: number, c: string) => {
    // The angle runs to 59 × 0.21 = 12.39 radians, just short of two turns, while the distance
    // grows from 0.1 to about 1.01 times `s`. The `Pt` return type keeps each point a pair instead
    // of a plain number array.
    const way = Array.from({ length: 60 }, (_, i): Pt => {
      const a = i * 0.21,
        d = s * (0.1 + i * 0.0155)
      return [x + Math.cos(a) * d, y + Math.sin(a) * d * 0.86]
    })
    return (
      glow(x, y, s * 1.8, c, 0.5) +
      shape(ribbon(way, [2, s * 0.12, s * 0.2], 120), c, 'opacity=".85"') +
      line(
        `M${way.map(p => `${p[0].toFixed(1)} ${p[1].toFixed(1)}`).join('L')}`,
        '#ffffff',
        1.6,
        'opacity=".6"',
      )
    )
  }
  // Rib and dots are drawn along the x axis and then turned by the same `a` that the frond gets.
  // The sine keeps the dots on the rib: at half length it gives 0.123 of `len`, the curve 0.1225.
  const leaf = (x: number, y: number, len: number, a: number, c: string) =>
    round({ ...night, lit: 0.5 }, 5, frond(x, y, len, a, c, 13)) +
    group(
      `translate(${x} ${y}) rotate(${a})`,
      line(`M0 0Q${len * 0.5} ${-len * 0.2} ${len} ${-len * 0.09}`, '#b8fff4', 3, 'opacity=".8"'),
      many(9, i =>
        oval(len * (0.15 + i * 0.095), -Math.sin((0.15 + i * 0.095) * 2.5) * len * 0.13, 3.4, 3.4, '#eaffff'),
      ),
    )
  return (
    sky([0, '#0e0a3c'], [0.5, '#1c2c78'], [1, '#0c1444']) +
    haze(480, 220, 620, 360, '#2a9ad0', 0.5) +
    many(12, i =>
      rect(10 + i * 84 + r() * 40, 0, 10 + r() * 30, 540, i % 2 ? '#120c44' : '#1a1a5c', 'opacity=".8"'),
    ) +
    many(44, () => {
      // Squaring favours small lights: a draw of 0.5 gives 5.25, where a plain one would give 8.5.
      const s = 2 + r() ** 2 * 13
      return oval(
        r() * 960,
        r() * 500,
        s,
        s,
        ['#40e0ff', '#ff6ae0', '#8a7aff', '#6affc8'][Math.floor(r() * 4)]!,
        `opacity="${(0.12 + r() * 0.4).toFixed(2)}"`,
      )
    }) +
    spiral(108, 150, 70, '#ff7ac8') +
    spiral(226, 64, 42, '#c87aff') +
    spiral(876, 118, 62, '#ff9a6a') +
    // Vines with beads of light.
    many(9, i => {
      const x = 40 + i * 112 + r() * 30,
        l = 90 + r() * 170
      // The vine ends straight below its start and only its middle sways. Beads divide `l` into
      // sevenths, so the last one hangs at the tip.
      return (
        line(`M${x} 0q${r() * 16 - 8} ${l / 2} 0 ${l}`, '#3a5ad0', 2) +
        many(7, k => oval(x + Math.sin(k) * 3, (l * (k + 1)) / 7, 2.6, 3.6, '#a8f4ff'))
      )
    }) +
    group('translate(480 284) rotate(3) scale(1.04)', face) +
    // He stands behind the leaves, up to the chin.
    many(5, i =>
      leaf(
        -30 + i * 24,
        590,
        330 - i * 12,
        -96 + i * 22,
        ['#1c4ac0', '#6a2ab8', '#1a8ab0', '#a82aa8', '#2a5ad0'][i]!,
      ),
    ) +
    many(5, i =>
      leaf(
        990 - i * 24,
        590,
        340 - i * 12,
        -84 - i * 22,
        ['#6a2ab8', '#1a8ab0', '#a82aa8', '#1c4ac0', '#1a9aa8'][i]!,
      ),
    ) +
    leaf(230, 610, 270, -40, '#7a2ac0') +
    leaf(730, 620, 290, -140, '#1a7ab8') +
    leaf(330, 650, 260, -62, '#1a9aa8') +
    leaf(640, 650, 250, -112, '#a82aa8') +
    leaf(480, 660, 215, -84, '#2450c8') +
    seed(668, 176, 62, 18) +
    seed(196, 262, 42, -20) +
    seed(806, 330, 34, 8) +
    seed(352, 84, 26, -8) +
    seed(600, 424, 30, 26) +
    vignette(0.45, '#08042c')
  )
}
