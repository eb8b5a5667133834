import type { Lamp } from '../actors.ts'
import { hand } from '../bodies.ts'
import { type Glow, round } from '../form.ts'
import {
  blur,
  clip,
  dark,
  dice,
  group,
  light,
  line,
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
  vignette,
} from '../kit.ts'
import { both } from '../props.ts'
import { eye, scatter } from '../toon.ts'

const sun: Glow = { from: 225, sun: '#fff4c0', shade: '#3a1430', lit: 0.75, dim: 0.9 },
  lamp: Lamp = { from: [-0.7, -0.7], rim: '#fff4c0', shade: '#3a1430', depth: 0.5 },
  skin = '#e8a878',
  wood = '#b0703c'

/** A ring of the barrel seen from above: outer and inner edge. */
const ring = (a: number, b: number) =>
  `M${-a} 0a${a} ${a} 0 1 0 ${2 * a} 0a${a} ${a} 0 1 0 ${-2 * a} 0ZM${-b} 0a${b} ${b} 0 1 1 ${2 * b} 0a${b} ${b} 0 1 1 ${-2 * b} 0Z`

const plaid = many(9, i =>
  line(
    `M${-120 + i * 30}-130V70M-130 ${-130 + i * 24}H130`,
    i % 2 ? '#6a4a24' : '#d8b878',
    4,
    'opacity=".4"',
  ),
)
const shirt = both('0,0 100,20 140,70 118,120 60,142 0,146'),
  crown = both('0,-120 70,-108 108,-60 112,0 90,50 0,60')
/** The boy's face turned up to us out of the dark of the barrel, freckled, under a cap with flaps. */
const boy = () =>
  // Striped shirt far below, hands on the edge come later.
  round(
    sun,
    14,
    shape(shirt, '#f0dcb0'),
    clip(
      shirt,
      many(6, i => line(`M-150 ${40 + i * 22}Q0 ${76 + i * 22} 150 ${40 + i * 22}`, '#b8642c', 9)),
      line('M-62 60L-44 150M62 60L44 150', '#5a3a2c', 13),
    ),
  ) +
  // Cap: crown behind the head, the peak turned up, flaps over the ears.
  round(sun, 12, shape(crown, '#a8884a'), clip(crown, plaid)) +
  oval(0, -116, 12, 7, '#6a4a24') +
  round(sun, 12, shape(both('0,-66 58,-58 84,-14 80,34 52,78 0,94'), skin)) +
  [-1, 1]
    .map(s =>
      round(
        sun,
        7,
        shape(
          soft(`${s * 72},-52! ${s * 108},-30 ${s * 116},20 ${s * 104},66 ${s * 82},62! ${s * 78},10`),
          '#8a6a34',
        ),
      ),
    )
    .join('') +
  [-1, 1]
    .map(
      s =>
        eye(s * 30, -6, 20, 0.5, -0.6, '#4a2418', 0.62) +
        line(`M${s * 12} -36Q${s * 30} -50 ${s * 50} -34`, '#3a1c18', 6),
    )
    .join('') +
  round(sun, 4, oval(0, 22, 10, 8, mix(skin, '#c8503c', 0.25))) +
  scatter(4, 12, (q, i) => oval((i % 2 ? 1 : -1) * (28 + q() * 26), 20 + q() * 18, 2.6, 2.4, '#b0603c')) +
  shape(soft('-26,44! 0,38 26,44! 22,72 0,80 -22,72'), '#6a1c2c') +
  shape(soft('-20,45! 0,41 20,45! 16,53 -16,53'), '#ffffff') +
  oval(0, 72, 13, 6, '#ff7a84') +
  round(sun, 6, shape(soft('-84,-40! -70,-84 0,-98 70,-84 84,-40! 40,-58 0,-62 -40,-58'), '#c8a45c')) +
  many(5, i => line(`M${-60 + i * 30} -64q6-12 4-22`, '#7a5a2c', 2.4, 'opacity=".7"'))

/** Looking straight down into a barrel in a sunny courtyard: a freckled boy in a cap with flaps gapes up at the ham roll that a hand in a sailor's sleeve dangles over him. */
export default function hungerInTheBarrel(): string {
  const r = dice(8),
    at = (a: number, d: number): Pt => [Math.cos(a) * d, Math.sin(a) * d],
    staves = 26
  // ---- the barrel: oak between two hoops, inside it the staves run down into the dark ----
  const barrel =
    shape(ring(250, 226), '#5a4a58', 'fill-rule="evenodd"') +
    many(staves, i => {
      const a = (i / staves) * Math.PI * 2,
        b = ((i + 1) / staves) * Math.PI * 2,
        face = -Math.cos((a + b) / 2 - 3.93), // the inside towards the sun lies in shade
        tone = mix(wood, i % 3 ? '#c88a4c' : '#8a5230', r() * 0.6)
      return (
        shape(poly([at(a, 226), at(b, 226), at(b, 196), at(a, 196)]), light(tone, 0.2)) +
        shape(
          poly([at(a, 197), at(b, 197), at(b, 110), at(a, 110)]),
          radial(0, 0, 197, [0.6, '#2a1220'], [1, mix(dark(tone, 0.5), tone, 0.3 + face * 0.45)]),
        )
      )
    }) +
    many(staves, i => {
      const a = (i / staves) * Math.PI * 2
      return line(`M${at(a, 226)}L${at(a, 130)}`, '#3a1c1c', 2.6, 'opacity=".7"')
    }) +
    round(sun, 5, shape(ring(250, 234), '#7a6a78', 'fill-rule="evenodd"')) +
    round(sun, 4, shape(ring(229, 195), '#ffffff', 'fill-rule="evenodd" fill-opacity=".01"'))
  // ---- the ham roll ----
  const crust = '#e0963c',
    roll = group(
      'translate(640 160) rotate(-16)',
      blur(10, oval(-30, 70, 150, 46, '#2a1020', 'opacity=".35"')),
      round(sun, 10, shape(soft('-158,26! -120,64 0,76 120,64 158,26! 100,20 -100,20'), crust)),
      // Lettuce, ham, cheese.
      shape(
        soft('-160,24! -140,44 -116,34 -92,50 -66,38 -40,54 -12,40 16,54 44,38 70,52 96,36 122,46 160,22!'),
        '#6ac04a',
      ),
      round(sun, 4, shape(soft('-154,8! -130,34 -96,24 -62,40 -20,28 22,42 62,26 104,36 154,8!'), '#ff8a9a')),
      round(sun, 3, shape(soft('-146,4! -70,22! -48,36 -24,20! 60,20! 82,32 104,14! 146,2!'), '#ffd83a')),
      round(
        sun,
        15,
        shape(
          soft('-166,10! -158,-40 -100,-76 0,-84 100,-74 158,-38 166,8! 80,16 -80,16'),
          light(crust, 0.12),
        ),
      ),
      many(4, i => line(`M${-96 + i * 60}-52q18-14 40-10`, '#fff0c0', 7, 'opacity=".65"')),
      scatter(5, 26, q =>
        group(
          `translate(${(q() - 0.5) * 260} ${-66 + q() * 50}) rotate(${(q() * 180).toFixed()})`,
          oval(0, 0, 4.4, 2, '#fff4d0'),
        ),
      ),
    )
  const ball = group(
    'translate(826 440)',
    blur(8, oval(18, 50, 80, 26, '#3a1030', 'opacity=".45"')),
    round(
      sun,
      13,
      oval(0, 0, 70, 70, '#ffffff'),
      many(6, i => {
        const [a, b] = [i, i + 1].map(k => at((k / 6) * Math.PI * 2 + 0.4, 70)) as [Pt, Pt]
        return shape(
          `M-14-12Q${a[0] * 0.7} ${a[1] * 0.45} ${a}A70 70 0 0 1 ${b}Q${b[0] * 0.7} ${b[1] * 0.45} -14-12Z`,
          ['#e8343c', '#ffd83a', '#2a7ae0', '#fffaf0', '#2ab06a', '#ff8a2c'][i]!,
        )
      }),
    ),
    oval(-14, -12, 9, 8, '#fffaf0'),
    shape(soft('-52,-20 -40,-46 -18,-56 -30,-36 -44,-12'), '#ffffff', 'opacity=".7"'),
  )
  const fist = (x: number, y: number, turn: number) =>
    group(
      `translate(${x} ${y}) rotate(${turn})`,
      many(
        4,
        i =>
          round(
            sun,
            4,
            shape(
              ribbon(
                points(`${-27 + i * 18},-26 ${-28 + i * 18.6},0 ${-27 + i * 18},22`),
                [17, 18, 15],
                12,
                true,
              ),
              skin,
            ),
            oval(-27 + i * 18, 22, 7.5, 7.5, skin),
          ) + oval(-27 + i * 18, 23, 4.4, 4, '#ffd8c0'),
      ),
    )
  return (
    // Worn tiles of the courtyard in the afternoon sun, a game chalked on them.
    rect(0, 0, 960, 540, '#9a5a48') +
    group(
      'translate(480 270) rotate(38)',
      many(13, row =>
        many(13, i => {
          const [x, y] = [(i - 6.5) * 92, (row - 6.5) * 92]
          return shape(
            `M${x + 3} ${y + 3}H${x + 89}V${y + 89}H${x + 3}Z`,
            mix('#eeb088', '#d4805c', r()),
            'stroke="#f8c8a0" stroke-opacity=".5" stroke-width="1.6"',
          )
        }),
      ),
      many(4, i =>
        line(
          `M${236 + i * 3} ${-330 + i * 96}h104v92h-104Z`,
          '#fff8ec',
          6,
          'opacity=".75" stroke-dasharray="26 3 40 2"',
        ),
      ),
      line(
        'M270-300l14-10v54M268-190q34-26 30 6l-30 36h38M270-100q40-12 14 22q34 22-14 26',
        '#fff8ec',
        6,
        'opacity=".75"',
      ),
    ) +
    scatter(3, 12, q =>
      line(
        `M${q() * 960} ${q() * 540}l${20 + q() * 30} ${q() * 16}l${q() * 20} ${14 + q() * 16}`,
        '#8a4c3c',
        2,
        'opacity=".5"',
      ),
    ) +
    blur(16, oval(520, 360, 262, 250, '#3a1030', 'opacity=".6"')) +
    group('translate(420 290)', barrel, group('translate(0 12) scale(1.14)', boy())) +
    fist(222, 384, 64) +
    fist(620, 384, -64) +
    ball +
    roll +
    // The sailor boy's hand lets it dangle.
    round(sun, 12, shape(ribbon(points('1000,-60 930,14 872,56'), [130, 112, 92], 14), '#24409a')) +
    many(2, i => line(`M${850 + i * 16} ${4 - i * 12}L${914 + i * 14} ${84 - i * 14}`, '#ffffff', 5)) +
    group(
      'translate(872 60) rotate(152) scale(1.36 -1.36)',
      hand(lamp, '#f4c49c', {
        fingers: [
          [-4, 12],
          [0, 12],
          [5, 12],
          [11, 14],
        ],
        thumb: [-34, 16],
      }),
    ) +
    vignette(0.3, '#3a1030')
  )
}
