import { grip } from '../bodies.ts'
import { emerge, type Glow, haze, round } from '../form.ts'
import {
  blur,
  dice,
  glow,
  group,
  line,
  linear,
  many,
  mix,
  oval,
  type Pt,
  perspective,
  points,
  poly,
  radial,
  rect,
  ribbon,
  shape,
  sky,
  soft,
  vignette,
} from '../kit.ts'
import { both } from '../props.ts'
import { patchy } from '../surface.ts'
import { spark } from '../toon.ts'

/** A blade of light from one point to another. */
const blade = (from: Pt, to: Pt, color: string, width: number) => {
  const d = `M${from[0]} ${from[1]}L${to[0]} ${to[1]}`
  return (
    blur(width * 1.5, line(d, color, width * 3.4, 'opacity=".75"')) +
    blur(width * 0.4, line(d, color, width * 1.7)) +
    line(d, mix(color, '#ffffff', 0.86), width * 0.9)
  )
}

/** In the steam of a steel gangway a tall black figure in hood and cloak bars the way; its red blade meets the blue one in our hand. */
export default function redAgainstBlue(): string {
  const r = dice(1977),
    at = perspective(620, 230),
    red = '#ff2030',
    blue = '#2a8cff',
    ink = '#161a26',
    back: Glow = { from: 190, sun: '#ff5a5a', shade: '#04050c', lit: 0.75, dim: 0.7 }
  // ---- the gangway: eight-sided frames, one behind the other ----
  const frame = (far: number, k = 1): Pt[] =>
    [
      [-420, -330],
      [420, -330],
      [640, -120],
      [640, 160],
      [470, 330],
      [-470, 330],
      [-640, 160],
      [-640, -120],
    ].map(([x, y]) => at(620 + x! * k, 230 + y! * k, far))
  const depths = [0.8, 1.05, 1.4, 1.9, 2.6, 3.6, 5]
  const gangway = many(depths.length - 1, i => {
    const [a, b] = [frame(depths[i]!), frame(depths[i + 1]!)],
      far = i / 5
    return (
      many(8, k => {
        const n = (k + 1) % 8,
          tone = mix(
            ['#5a6a84', '#4a5a78', '#3a4866', '#2c3854', '#222c44', '#2c3854', '#3a4866', '#4a5a78'][k]!,
            '#dcecff',
            far * 0.75,
          )
        return shape(poly([a[k]!, a[n]!, b[n]!, b[k]!]), tone)
      }) +
      // Lamps in the side walls, ribs between the pieces.
      [2, 6]
        .map(k => {
          const n = (k + 1) % 8,
            mid = (p: Pt, q: Pt, t: number): Pt => [p[0] + (q[0] - p[0]) * t, p[1] + (q[1] - p[1]) * t]
          const [p, q, s, t] = [
            mid(a[k]!, a[n]!, 0.4),
            mid(a[k]!, a[n]!, 0.6),
            mid(b[k]!, b[n]!, 0.6),
            mid(b[k]!, b[n]!, 0.4),
          ]
          return shape(poly([mid(p, t, 0.15), mid(q, s, 0.15), mid(q, s, 0.8), mid(p, t, 0.8)]), '#f4fbff')
        })
        .join('') +
      line(poly(b), mix('#141a2c', '#dcecff', far * 0.8), 16 - i * 2.4) +
      line(poly(b), mix('#8aa0c0', '#ffffff', far), 2.4 - i * 0.3)
    )
  })
  // ---- the dark knight: hood and cloak against the light, no face ----
  const knight =
    round(back, 12, shape(both('0,40 60,50 120,84 156,130 180,230 198,330 216,460! 0,460!'), ink)) +
    line(
      'M-70 130Q-100 260-120 460M-30 200Q-50 330-60 460M70 130Q100 260 124 460M36 200Q52 330 62 460',
      '#04050c',
      5,
      'opacity=".7"',
    ) +
    round(back, 14, shape(both('0,-104 38,-92 72,-48 84,10 78,70 40,104 0,112'), '#1a1e2c')) +
    round({ ...back, lit: 0.2 }, 8, shape(both('0,-70 32,-58 52,-18 54,30 34,72 0,86'), '#04050a')) +
    line('M-62 104Q0 138 62 104', '#8a96b0', 3)
  const arm = (way: string) => {
    const [[x, y], [tx, ty]] = points(way) as [Pt, Pt]
    return group(
      `translate(${x} ${y})`,
      emerge(
        [0, 0],
        [(tx - x) * 0.8, (ty - y) * 0.8],
        group(
          `translate(${-x} ${-y})`,
          round(back, 10, shape(ribbon(points(way), [74, 66, 50, 40], 24, true), '#1c2130')),
        ),
      ),
    )
  }
  const glove = group(
    'translate(576 338) rotate(-47) scale(.74)',
    grip(
      { ...back, from: 140 },
      '#2a3044',
      rect(-11, -70, 22, 150, '#9aa6c0', 'rx="5"') +
        rect(-11, -54, 22, 10, '#1a1e2c') +
        rect(-11, 56, 22, 10, '#1a1e2c'),
      '#2a3044',
    ),
  )
  // ---- our own hand ----
  const skin = '#eab48c',
    sleeveLight: Glow = { from: 300, sun: '#a8d4ff', shade: '#241a3a', lit: 0.8, dim: 0.8 },
    hilt =
      rect(
        -17,
        -96,
        34,
        210,
        linear(-17, 0, 17, 0, [0, '#5a6680'], [0.3, '#f4f8ff'], [0.55, '#9aa8c0'], [1, '#3a4460']),
        'rx="5"',
      ) +
      rect(-20, -98, 40, 14, '#d8a84a', 'rx="4"') +
      many(4, i => rect(-17, 62 + i * 12, 34, 6, '#1c2030')) +
      rect(-17, -74, 34, 6, '#1c2030') +
      oval(6, -62, 5, 5, '#ff4a3a')
  const own = group(
    'translate(262 432) rotate(38) scale(1.24)',
    group('scale(-1 1)', grip(sleeveLight, skin, hilt)),
  )
  const cross: [number, number] = [436, 199]
  return (
    sky([0, '#dcecff'], [1, '#9ab0d0']) +
    gangway +
    glow(620, 200, 360, '#ffffff', 0.95) +
    patchy(
      { grain: [170, 70], cover: 0.5, edge: 2.4, seed: 5 },
      rect(0, 0, 960, 540, radial(620, 300, 560, [0, '#ffffff', 0.9], [1, '#b8d0f0', 0])),
    ) +
    // Light of the blades on the floor.
    haze(470, 500, 260, 50, red, 0.5) +
    haze(260, 520, 300, 50, blue, 0.55) +
    group('translate(650 152) scale(1.12)', knight) +
    arm('540,268 508,330 560,352') +
    arm('770,272 760,372 650,372 606,348') +
    blade([548, 304], [300, 76], red, 11) +
    glove +
    haze(720, 560, 460, 110, '#dceaff', 0.8) +
    patchy(
      { grain: [150, 40], cover: 0.5, edge: 3, seed: 8 },
      rect(0, 380, 960, 170, linear(0, 380, 0, 540, [0, '#ffffff', 0], [1, '#f4f9ff', 0.8])),
    ) +
    blade([316, 352], [562, 40], blue, 14) +
    glow(...cross, 200, '#ffffff', 0.9) +
    many(16, i => {
      const a = i * 0.3927 + r() * 0.3,
        [n, f] = [26 + r() * 14, 60 + r() * 70]
      return line(
        `M${cross[0] + Math.cos(a) * n} ${cross[1] + Math.sin(a) * n}L${cross[0] + Math.cos(a) * f} ${cross[1] + Math.sin(a) * f}`,
        i % 2 ? '#ffffff' : '#ffe0f0',
        2.6,
        'opacity=".85"',
      )
    }) +
    spark(...cross, 62) +
    own +
    // A sleeve of coarse cloth, wound with a band.
    round(
      sleeveLight,
      14,
      shape(soft('-60,356! 40,376 120,384 152,388! 166,420 158,474! 110,492 40,528 -60,590!'), '#d0b080'),
    ) +
    round(
      sleeveLight,
      5,
      shape(soft('134,384! 156,386 166,388! 178,426 168,478! 146,482 134,486! 148,430'), '#a8845c'),
    ) +
    line(
      'M104 384Q122 432 104 492M72 380Q90 440 66 510M36 376Q50 440 24 532',
      '#7a5a4a',
      3.4,
      'opacity=".55"',
    ) +
    vignette(0.5, '#060818')
  )
}
