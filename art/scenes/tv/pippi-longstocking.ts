import { kid, limb } from '../folk.ts'
import { type Glow, haze, round } from '../form.ts'
import {
  blur,
  clip,
  dark,
  dice,
  foliage,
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
  shape,
  soft,
  vignette,
} from '../kit.ts'
import { sample, scatter, spark } from '../toon.ts'

const sun: Glow = { from: 222, sun: '#fff4c0', shade: '#4a2452', lit: 0.8, dim: 0.7 },
  red = '#f0642c'

/** A plait that runs along a way: strands that cross, a bow near its end. */
const plait = (at: string, w: number) => {
  const way = sample(points(at), 15)
  return (
    many(13, i => {
      const [x, y] = way[i]!,
        [nx, ny] = way[i + 1]!,
        a = (Math.atan2(ny - y, nx - x) * 180) / Math.PI,
        k = w * (1 - i * 0.026)
      return group(
        `translate(${x.toFixed(1)} ${y.toFixed(1)}) rotate(${a.toFixed()})`,
        round(
          sun,
          3,
          shape(
            soft(
              i % 2
                ? `-6,${-k * 0.5} 12,${-k * 0.44} 20,${k * 0.1} 4,${k * 0.44} -8,${k * 0.1}`
                : `-6,${k * 0.5} 12,${k * 0.44} 20,${-k * 0.1} 4,${-k * 0.44} -8,${-k * 0.1}`,
            ),
            i % 2 ? red : light(red, 0.1),
          ),
        ),
      )
    }) +
    (([x, y]: Pt, [px, py]: Pt) =>
      group(
        `translate(${x} ${y}) rotate(${((Math.atan2(y - py, x - px) * 180) / Math.PI).toFixed()})`,
        round(sun, 3, shape(soft('0,0! 20,-16 42,-14 34,0 42,14 20,16'), red)),
        round(sun, 3, shape(soft('0,0! -10,-30 10,-34! 4,-8 10,34! -10,30'), '#3aa86a')),
        oval(0, 0, 6, 8, '#2a8a54'),
      ))(way[13]!, way[12]!)
  )
}

/** The sole of a foot in its stocking, 200 high, toes up; `knit` paints its pattern. */
const sole = (s: 1 | -1, color: string, knit: string, hole = '') => {
  const foot = soft(
    `${-18 * s},-108 ${22 * s},-112 ${52 * s},-86 ${56 * s},-40 ${40 * s},10 ${42 * s},56 ${26 * s},92 ${-4 * s},100 ${-32 * s},88 ${-44 * s},50 ${-46 * s},0 ${-54 * s},-50 ${-48 * s},-90`,
  )
  return round(sun, 14, shape(foot, color), clip(foot, knit)) + hole
}

/** A white horse with black spots puts its head in; it looks to the left, about 330 long. */
const horse = () =>
  round(sun, 12, shape(soft('60,-110! 140,-140 240,-150! 260,400! 90,400! 96,170 70,60'), '#f6f2f4')) +
  round(
    sun,
    5,
    shape(soft('64,-96! 60,-140 80,-168! 100,-130 98,-96!'), '#f6f2f4'),
    shape(soft('104,-96! 112,-142 136,-160! 140,-120 132,-90!'), '#f6f2f4'),
  ) +
  round(
    sun,
    16,
    shape(
      soft('96,-110 130,-70 120,10 70,50 10,86 -40,110 -84,108 -104,84 -96,50 -60,20 -20,-30 20,-84 60,-112'),
      '#f6f2f4',
    ),
  ) +
  [
    [150, -60, 26, 20],
    [182, 40, 30, 24],
    [120, 90, 20, 24],
    [72, -20, 22, 17],
    [96, 30, 12, 10],
    [218, -40, 18, 24],
    [4, 24, 13, 10],
    [206, 130, 24, 20],
    [56, -86, 12, 9],
  ]
    .map(([x, y, a, b], i) => oval(x!, y!, a!, b!, '#2a2030', `transform="rotate(${i * 23} ${x} ${y})"`))
    .join('') +
  blur(7, oval(-70, 88, 34, 22, '#d8a0a8', 'opacity=".8"')) +
  oval(-82, 66, 6, 9, '#4a2434') +
  line('M-98 92Q-70 96-42 84', '#8a5a6a', 4) +
  oval(30, -38, 13, 15, '#1c1020') +
  oval(26, -44, 4.6, 5, '#ffffff') +
  line('M14-50Q28-64 46-50', '#1c1020', 4) +
  // A fringe, and the straw hat it has been eating.
  round(
    sun,
    4,
    shape(
      soft('92,-128! 60,-130 34,-104 26,-76! 56,-88 84,-96! 110,-60 150,0 166,70! 200,20 190,-60 150,-120'),
      '#e8dcd8',
    ),
  ) +
  round(sun, 4, shape(soft('-104,92! -150,84 -172,110! -150,132 -116,126 -88,112!'), '#f0c860')) +
  line('M-160 104Q-130 100-100 110M-150 122Q-124 114-98 116', '#b88a3a', 2.6)

/** A little monkey in a blue jacket, 130 high, its seat at 0, 0. */
const monkey = () => {
  const fur = '#9a6a44',
    face = '#f4cca0'
  return (
    line('M20-6Q70 6 66-40Q62-66 84-70', fur, 8) +
    round(
      sun,
      5,
      limb('-12,-8 -34,-2 -40,14', [18, 15, 12], fur),
      limb('14,-8 34,-2 36,16', [18, 15, 12], fur),
    ) +
    round(sun, 7, shape(soft('-22,-62! 22,-62! 30,-20 20,2 -20,2 -30,-20'), '#3a7ac0')) +
    line('M0-60V0', '#ffe08a', 3) +
    round(sun, 4, oval(-32, -90, 11, 12, face), oval(32, -90, 11, 12, face)) +
    round(sun, 7, oval(0, -92, 31, 30, fur)) +
    shape(soft('0,-104! 14,-112 24,-98 20,-80 10,-68 -10,-68 -20,-80 -24,-98 -14,-112'), face) +
    oval(-9, -94, 4, 5, '#2a1626') +
    oval(9, -94, 4, 5, '#2a1626') +
    oval(-10, -96, 1.4, 1.6, '#ffffff') +
    oval(8, -96, 1.4, 1.6, '#ffffff') +
    line('M-9-78Q0-70 9-78', '#8a3a3a', 3) +
    round(
      sun,
      4,
      limb('-20,-52 -44,-48 -34,-74', [14, 12, 10], fur),
      limb('20,-52 44,-56 50,-84', [14, 12, 10], fur),
    ) +
    // It bites a gold coin.
    round(sun, 3, oval(52, -96, 17, 17, '#ffc83a')) +
    oval(52, -96, 10, 10, '#ffe08a')
  )
}

/** Early sun in a crooked wooden house: a girl with freckles has slept the wrong way round. We look from the pillow, on which lie her feet in two different stockings, along the quilt to her laughing face with red plaits that stick out sideways; a spotted horse and a little monkey wish her good morning. */
export default function feetOnThePillow(): string {
  const r = dice(1945),
    skin = '#fbd0a8'
  // ---- the room ----
  const room =
    rect(0, 0, 960, 560, linear(0, 0, 960, 0, [0, '#a8d0a0'], [1, '#5a9a8a'])) +
    many(15, i => line(`M${i * 70 - 12} 0L${i * 70 + 8} 560`, '#3a7a6a', 3, 'opacity=".5"')) +
    many(60, i =>
      group(
        `translate(${(i % 15) * 70 + 22} ${26 + Math.floor(i / 15) * 70 + (i % 2) * 32})`,
        many(5, k => oval(0, -6, 3.6, 5, '#fff0d0', `transform="rotate(${k * 72})" opacity=".55"`)),
        oval(0, 0, 2.6, 2.6, '#ff9a6a'),
      ),
    ) +
    // A window that was never built straight.
    group(
      'translate(150 118) rotate(-4)',
      rect(-104, -100, 208, 196, '#c8503a', 'rx="5"'),
      rect(-90, -86, 180, 168, linear(0, -86, 0, 82, [0, '#6ac0ec'], [1, '#fff2c0'])),
      oval(-34, -30, 28, 28, '#fffbe0'),
      foliage(56, 60, 60, 50, '#5aa84a', 4),
      rect(-6, -86, 12, 168, '#fff6e4'),
      rect(-90, -8, 180, 11, '#fff6e4'),
      round(
        sun,
        5,
        shape('M-104-96H-40Q-56-20-100 40Z', '#fff0d8'),
        shape('M104-96H40Q56-20 100 40Z', '#fff0d8'),
      ),
    ) +
    glow(116, 90, 320, '#fff6c0', 0.6)

  // ---- quilt in perspective: u across, v towards us ----
  const at = (u: number, v: number): Pt => {
      const w = 250 + v ** 1.3 * 310
      return [480 + (u - 0.5) * 2 * w, 290 + v * 210 - Math.cos((u - 0.5) * 3.1) * (38 - v * 14)]
    },
    tones = ['#e8574a', '#ffc24a', '#4a9ad0', '#fff0d8', '#5ab070', '#e88ab0', '#8a6ac0'],
    quilt = round(
      sun,
      12,
      many(6, j =>
        many(10, i => {
          const [u, v, a, b] = [i / 10, j / 6, 0.1, 1 / 6],
            c = tones[(i * 3 + j * 5 + Math.floor(r() * 2)) % 7]!,
            [mx, my] = at(u + a / 2, v + b / 2)
          return (
            shape(
              poly([at(u, v), at(u + a, v), at(u + a, v + b), at(u, v + b)]),
              c,
              `stroke="${dark(c, 0.25)}" stroke-width="1.500"`,
            ) +
            (i % 2 === j % 2
              ? many(3, k => oval(mx - 14 + k * 14, my, 3 + v * 2, 2 + v * 2, light(c, 0.5), 'opacity=".8"'))
              : '')
          )
        }),
      ),
    )
  const bedEnd =
    round(
      sun,
      10,
      shape(soft('180,300! 190,190 250,150 360,132 480,126 600,132 710,150 770,190 780,300!'), '#b8683a'),
    ) +
    line('M214 270Q220 200 270 180Q480 134 690 180Q740 200 746 270', '#7a3c2c', 5, 'opacity=".6"') +
    many(2, i =>
      round(
        sun,
        6,
        oval(i ? 778 : 182, 176, 20, 20, '#d88a4a'),
        rect(i ? 766 : 170, 190, 24, 120, '#b8683a'),
      ),
    )

  // ---- her face ----
  const girl =
    round(sun, 10, shape(soft('400,226! 560,226! 622,250 656,320! 304,320! 338,250'), '#6ab0d8')) +
    round(sun, 5, shape(soft('430,226! 530,226! 520,258 480,268 440,258'), mix(skin, '#a04a5a', 0.3))) +
    plait('410,172 350,172 296,150 240,132', 42) +
    plait('550,172 610,172 664,150 720,132', 42) +
    round(sun, 10, shape(soft('480,44 560,58 596,114 590,184 560,224 400,224 370,184 364,114 400,58'), red)) +
    group(
      'translate(480 158) scale(1.74)',
      kid({ skin, mouth: 'laugh', iris: '#3a7ac0', brow: '#c8502c', look: [0, 0.4] }),
      scatter(6, 34, q => {
        const s = q() < 0.5 ? -1 : 1
        return oval(s * (7 + q() * 30), 10 + q() * 14, 1.3, 1.2, '#c8683a', 'opacity=".85"')
      }),
      round(
        sun,
        5,
        shape(
          soft('-50,-4! -52,-40 -26,-62 0,-66 26,-62 52,-40 50,-4! 38,-26 14,-38 0,-48! -14,-38 -38,-26'),
          red,
        ),
      ),
      many(10, i =>
        line(
          `M0-62Q${(i - 4.5) * 8}-52 ${(i - 4.5) * 10} ${-36 + Math.abs(i - 4.5) * 4}`,
          i % 2 ? '#ffa05a' : '#b8401c',
          1.6,
          'opacity=".7"',
        ),
      ),
    )

  // Her hands hold the quilt.
  const hands = [-1, 1]
    .map(s =>
      many(4, i =>
        round(
          sun,
          4,
          limb(
            `${480 + s * (96 + i * 17)},${248 + i * 3} ${480 + s * (97 + i * 17)},${272 + i * 3}`,
            [17, 15],
            skin,
          ),
        ),
      ),
    )
    .join('')
  // ---- the pillow and what lies on it ----
  const pillow =
    blur(
      9,
      shape(soft('30,470! 200,420 480,410 760,420 930,470! 980,560! -20,560!'), '#4a2452', 'opacity=".4"'),
    ) +
    round(
      sun,
      16,
      shape(soft('20,480 120,446 300,452 480,462 660,452 840,446 940,480 990,580 -30,580'), '#fff8ee'),
    ) +
    line(
      'M300 470Q316 500 312 540M650 470Q636 500 640 540M470 474Q484 500 476 540',
      '#c8b0c8',
      4,
      'opacity=".7"',
    )
  const stripe = '#d8482c',
    wool = '#2c2a3c'
  return (
    room +
    group('translate(812 146) scale(.9)', horse()) +
    bedEnd +
    girl +
    quilt +
    hands +
    haze(300, 300, 360, 120, '#fff4c0', 0.25) +
    group('translate(176 352) scale(1.06)', monkey()) +
    // Gold, as others have crumbs.
    many(9, i => {
      const [x, y] = at(0.16 + ((i * 37) % 70) / 100, 0.5 + (i % 3) * 0.14)
      return round(sun, 2, oval(x, y, 14, 9, '#ffc83a')) + oval(x, y - 1, 8, 4.6, '#ffe48a')
    }) +
    pillow +
    blur(
      8,
      oval(316, 506, 70, 20, '#4a2452', 'opacity=".45"') + oval(646, 506, 70, 20, '#4a2452', 'opacity=".45"'),
    ) +
    group(
      'translate(322 412) rotate(-11) scale(1.08)',
      sole(
        1,
        stripe,
        many(9, i => line(`M-70 ${-96 + i * 25}Q0 ${-108 + i * 25} 70 ${-96 + i * 25}`, '#fff0d8', 11)),
      ),
    ) +
    group(
      'translate(638 412) rotate(11) scale(1.08)',
      sole(
        -1,
        wool,
        many(14, i =>
          line(`M-70 ${-110 + i * 16}Q0 ${-118 + i * 16} 70 ${-110 + i * 16}`, mix(wool, '#ffffff', 0.14), 3),
        ),
        // The big toe has come through.
        shape(soft('8,-100 30,-104 44,-86 36,-66 14,-68 2,-82'), '#14101c') +
          round(sun, 5, oval(23, -88, 17, 18, skin)) +
          oval(24, -95, 8, 5, '#ffe8d8'),
      ),
    ) +
    scatter(3, 30, q =>
      oval(q() * 700, q() * 420, 1.8, 1.8, '#fffbe0', `opacity="${(0.3 + q() * 0.5).toFixed(2)}"`),
    ) +
    spark(232, 250, 13, '#ffffff') +
    rect(0, 0, 960, 540, radial(330, 160, 760, [0.5, '#4a1c4a', 0], [1, '#4a1c4a', 0.36])) +
    vignette(0.26, '#2a0c3a')
  )
}
