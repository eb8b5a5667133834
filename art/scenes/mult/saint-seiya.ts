import { type Lamp, lit } from '../actors.ts'
import { beside } from '../elements.ts'
import { limb } from '../folk.ts'
import {
  blur,
  dark,
  glow,
  group,
  light,
  line,
  linear,
  many,
  mix,
  mountain,
  oval,
  points,
  rect,
  ribbon,
  shape,
  sky,
  soft,
  stars,
  vignette,
} from '../kit.ts'
import { pair } from '../props.ts'
import { scatter, spark } from '../toon.ts'

const cosmos: Lamp = { from: [0, -1], rim: '#fff4d0', shade: '#141040', edge: 1, depth: 0.5 }

/** Polished metal: bright sky above, a dark horizon, light from the ground. */
const metal = (color: string, y1: number, y2: number) =>
  linear(
    0,
    y1,
    0,
    y2,
    [0, '#ffffff'],
    [0.18, light(color, 0.4)],
    [0.46, color],
    [0.54, dark(color, 0.5)],
    [0.62, color],
    [1, light(color, 0.5)],
  )

const gold = 'stroke="#ffd86a" stroke-width="2"'

interface Knight {
  suit: string
  plate: string
  hair: string
  mane: string
  /** Far (left) and near arm from the shoulder. */
  arms: [string, string]
  /** Lines in long hair. */
  strands?: string
  behind?: string
  over?: string
}
/** A young fighter from behind, 300 high: close-fitting suit, plates on shoulders, back, hips, forearms and shins. */
const knight = ({ suit, plate, hair, mane, arms, strands = '', behind = '', over = '' }: Knight) => {
  const skin = '#e8b48c',
    both = (d: string) => pair(() => shape(soft(d), metal(plate, -260, 0), gold))
  const arm = (way: string) => {
    const [shoulder, elbow, wrist] = points(way) as [number, number][],
      half = (t: number) =>
        `${elbow![0] + (wrist![0] - elbow![0]) * t},${elbow![1] + (wrist![1] - elbow![1]) * t}`
    return (
      limb(way, [27, 23, 16], suit) +
      lit(cosmos, 1.2, limb(`${half(0.24)} ${half(0.6)} ${half(0.96)}`, [25, 25, 19], plate)) +
      limb(`${half(0.34)} ${half(0.5)}`, [6, 6], light(plate, 0.7)) +
      lit(cosmos, 1.2, oval(...(half(1.2).split(',').map(Number) as [number, number]), 11, 12, skin)) +
      oval(shoulder![0], shoulder![1], 12, 12, suit)
    )
  }
  return (
    blur(7, oval(0, 0, 90, 10, '#0a0828', 'opacity=".7"')) +
    behind +
    lit(
      cosmos,
      2,
      limb('-17,-126 -34,-70 -42,-14', [36, 28, 18], suit),
      limb('17,-126 34,-70 42,-14', [36, 28, 18], suit),
      both('20,-78! 38,-100! 56,-78! 53,-40 55,-6! 60,2 31,2! 30,-34'),
      shape(soft('-26,-120! -30,-164 -50,-214 -40,-238 40,-238 50,-214 30,-164 26,-120!'), suit),
    ) +
    lit(cosmos, 2, arm(arms[0]), arm(arms[1])) +
    lit(
      cosmos,
      1.8,
      shape(
        soft('0,-242 42,-238! 56,-212 46,-180 27,-150! 0,-144 -27,-150! -46,-180 -56,-212 -42,-238!'),
        metal(plate, -244, -146),
        gold,
      ),
      // Plates over the hips, each hinged to the belt.
      both('12,-132! 34,-138! 52,-100! 19,-94!'),
      shape(soft('-13,-132! 13,-132! 17,-92! -17,-92!'), metal(plate, -140, -92), gold),
      shape(soft('-31,-146! 0,-140 31,-146! 34,-132! 0,-124 -34,-132!'), '#ffd86a'),
      both('32,-236! 58,-256 88,-244 96,-214! 74,-206 46,-212'),
    ) +
    line(
      'M0-238V-148M-46-200Q-20-186 0-194Q20-186 46-200M-34-170L0-162L34-170',
      dark(plate, 0.6),
      2.2,
      'opacity=".7"',
    ) +
    line('M-34-70L-42-20M34-70L42-20', light(plate, 0.7), 3, 'opacity=".8"') +
    lit(
      cosmos,
      1.6,
      shape(soft('-10,-252! 10,-252! 13,-232 -13,-232'), dark(skin, 0.15)),
      shape(soft(mane), hair),
    ) +
    strands +
    over
  )
}

/** Starlight in the sanctuary: five youths in gleaming armour stand with their backs to us before the endless stairs that climb past twelve temples; on the great clock tower twelve blue flames are counting down, and a winged horse shines among the stars. */
export default function twelveTemples(): string {
  // ---- the way up: twelve temples, each smaller and higher, joined by flights of steps ----
  const way = [
    [480, 356, 1],
    [610, 318, 0.86],
    [690, 282, 0.76],
    [590, 254, 0.68],
    [480, 238, 0.62],
    [400, 214, 0.56],
    [470, 190, 0.5],
    [550, 172, 0.45],
    [590, 148, 0.4],
    [530, 128, 0.36],
    [480, 110, 0.32],
    [512, 86, 0.3],
  ] as const
  const temple = (x: number, y: number, s: number) =>
    group(
      `translate(${x} ${y}) scale(${s})`,
      glow(0, -26, 74, '#ffc860', 0.75),
      rect(-46, -4, 92, 8, '#e8d8e8'),
      rect(-40, -44, 80, 42, '#4a2f5a'),
      rect(-12, -36, 24, 34, '#ffe08a'),
      many(6, i =>
        rect(
          -41 + i * 15,
          -44,
          7,
          41,
          linear(-41 + i * 15, 0, -34 + i * 15, 0, [0, '#ffffff'], [1, '#b8a0cc']),
        ),
      ),
      rect(-46, -51, 92, 8, '#fff4ec'),
      shape('M-50-51L0-76L50-51Z', linear(0, -76, 0, -50, [0, '#ffffff'], [1, '#c8b0d4'])),
    )
  const flights = way.slice(0, -1).map(([x, y, s], i) => {
    const [a, b, t] = way[i + 1]!,
      pts = [
        [x, y],
        [(x + a) / 2 + (a - x) * 0.2, (y + b) / 2 + 4],
        [a, b],
      ] as [number, number][]
    return (
      shape(ribbon(pts, [34 * s, 26 * s, 30 * t], 14), '#fff0cc') +
      many(9, k =>
        line(
          `M${x + ((a - x) * (k + 0.5)) / 9 - 12 * s} ${y + ((b - y) * (k + 0.5)) / 9}h${24 * s}`,
          '#a87a5a',
          1.2,
          'opacity=".7"',
        ),
      )
    )
  })
  const hill = soft(
    '150,420! 240,350 300,300 350,250 372,200 420,150 450,104 500,74 560,96 620,140 680,190 740,252 820,330 900,420!',
  )

  // ---- the clock tower ----
  const clock = group(
    'translate(158 150)',
    lit(
      cosmos,
      2,
      shape(
        'M-42 56H42L54 330H-54Z',
        linear(-50, 0, 50, 0, [0, '#f4d8a8'], [0.4, '#b88c70'], [1, '#4a3a58']),
      ),
      rect(-66, 50, 132, 14, '#f4d8a8'),
      oval(0, 0, 72, 72, linear(-70, -70, 70, 70, [0, '#fff0cc'], [1, '#8a6458'])),
    ),
    oval(0, 0, 60, 60, '#0c2444'),
    many(8, i => line(`M${-34 + i * 3} ${80 + i * 30}H${34 + i}`, '#4a3a78', 2, 'opacity=".5"')),
    many(12, i => {
      const a = ((i * 30 - 90) * Math.PI) / 180,
        [x, y] = [Math.cos(a) * 45, Math.sin(a) * 45]
      // Four hours have burnt down already.
      return i < 4
        ? oval(x, y, 5, 5, '#3a5a7a')
        : glow(x, y, 22, '#4ab8ff', 0.9) +
            shape(soft(`${x},${y - 14}! ${x + 6},${y} ${x},${y + 7} ${x - 6},${y}`), '#6ad8ff') +
            shape(soft(`${x},${y - 6}! ${x + 3},${y + 1} ${x},${y + 5} ${x - 3},${y + 1}`), '#ffffff')
    }),
    shape('M0-22L5 0L0 22L-5 0ZM-22 0L0-5L22 0L0 5Z', '#ffd86a'),
  )

  // ---- a winged horse of stars ----
  const joins = [
    [742, 92],
    [776, 70],
    [806, 96],
    [790, 132],
    [842, 140],
    [900, 128],
    [912, 170],
    [846, 188],
    [800, 178],
    [776, 214],
    [760, 190],
    [862, 226],
    [904, 214],
    [838, 92],
    [884, 62],
    [874, 104],
  ]
  const lines = '0-1 1-2 2-3 3-4 4-5 5-6 6-7 7-8 8-3 8-9 8-10 7-11 6-12 4-13 13-14 14-15 15-5'
    .split(' ')
    .map(p => {
      const [a, b] = p.split('-').map(i => joins[+i]!) as [number[], number[]]
      return `M${a.join(' ')}L${b.join(' ')}`
    })
  const horse =
    line(lines.join(''), '#a8d8ff', 1.6, 'opacity=".75"') +
    joins.map(([x, y], i) => glow(x!, y!, 16, '#8ac8ff', 0.8) + spark(x!, y!, i % 3 ? 6 : 9)).join('')

  // ---- the five ----
  /** Wings of white metal, folded up behind the shoulder on side `s`. */
  const wings = (s: number) =>
    many(6, i => {
      const a = ((-84 + i * 15) * Math.PI) / 180,
        l = 176 - i * 13,
        at = (k: number, bend: number): [number, number] => [
          s * (24 + Math.cos(a) * l * k + bend),
          -206 + Math.sin(a) * l * k - bend * 0.3,
        ]
      return lit(
        cosmos,
        1.4,
        shape(
          ribbon([at(0, 0), at(0.5, 14), at(1, 4)], [16, 34, 3], 16),
          i % 2 ? '#ffffff' : '#cfdcf8',
          gold,
        ),
      )
    })
  const spiky =
    '-30,-262! -42,-282! -30,-286 -36,-308! -20,-304 -14,-324! 0,-308 16,-324! 20,-304 38,-306! 30,-286 42,-278! 30,-262 24,-242! 12,-250 4,-236! -6,-250 -18,-238!'
  const winged = knight({
    suit: '#d8343c',
    plate: '#e4ecff',
    hair: '#7a4030',
    mane: spiky,
    arms: ['-46,-218 -82,-176 -72,-128', '46,-218 96,-246 92,-312'],
    strands: line(
      'M-22-300Q-24-276-16-256M0-304Q-3-276 0-250M22-298Q24-276 16-256',
      '#4a2420',
      2.6,
      'opacity=".7"',
    ),
    behind: wings(-1) + wings(1),
    over:
      glow(92, -334, 76, '#8ae0ff', 0.8) +
      lit(cosmos, 1.2, shape(soft('76,-322 76,-344 90,-350 106,-346 110,-328 104,-314 84,-312'), '#f0bc94')) +
      line('M86-349L87-332M95-350V-333M103-347L102-332', '#a85a50', 1.8) +
      spark(122, -356, 15),
  })
  const dragon = knight({
    suit: '#8a6ac8',
    plate: '#3fc08a',
    hair: '#221c40',
    mane: '-28,-268 -22,-300 0,-310 22,-300 28,-268 34,-220 30,-160 18,-128! 6,-142 -4,-124! -14,-142 -28,-130! -34,-180 -34,-220',
    arms: ['-46,-218 -86,-190 -80,-142', '46,-218 82,-178 74,-130'],
    strands: line(
      'M-16-290Q-24-220-20-150M0-300Q-4-220 2-140M16-290Q24-220 18-146',
      '#5a508a',
      2.4,
      'opacity=".7"',
    ),
    over:
      lit(cosmos, 1.8, oval(-92, -158, 34, 36, metal('#3fc08a', -194, -120))) +
      `<circle cx="-92" cy="-158" r="22" fill="none" stroke="#1f6a54" stroke-width="3"/>` +
      oval(-92, -158, 8, 8, '#ffe08a'),
  })
  const swan = knight({
    suit: '#5a8ad8',
    plate: '#d8f0ff',
    hair: '#f0c850',
    mane: '-30,-266 -24,-300 0,-312 24,-300 30,-266 38,-234! 24,-238 16,-222! 2,-236 -12,-222! -20,-238 -38,-232!',
    arms: ['-46,-218 -80,-178 -70,-132', '46,-218 84,-180 76,-132'],
    strands: line('M-16-296Q-20-260-14-236M0-304V-240M16-296Q22-260 18-234', '#a8782c', 2.2, 'opacity=".7"'),
    behind: many(5, i =>
      lit(
        cosmos,
        1,
        shape(
          ribbon(
            [
              [0, -110],
              [-30 + i * 15, -70],
              [-52 + i * 26, -20 + Math.abs(i - 2) * -8],
            ],
            [14, 18, 3],
            12,
          ),
          i % 2 ? '#b8dcf4' : '#f0faff',
        ),
      ),
    ),
  })
  const chain = (d: [number, number][]) =>
    beside(d, [1, 1], 0, 40)
      .map(([x, y], i) =>
        i % 2
          ? oval(x, y, 3, 3, '#f4e0f0')
          : `<circle cx="${x.toFixed(1)}" cy="${y.toFixed(1)}" r="4.4" fill="none" stroke="#e8c8e0" stroke-width="2"/>`,
      )
      .join('')
  const chained = knight({
    suit: '#4a9a6a',
    plate: '#f07ab0',
    hair: '#5ab86a',
    mane: '-32,-262 -26,-300 0,-312 26,-300 32,-262 44,-214! 30,-206 20,-186! 4,-202 -12,-184! -24,-204 -44,-212!',
    arms: ['-46,-218 -84,-182 -90,-132', '46,-218 86,-188 104,-146'],
    strands: line(
      'M-16-296Q-26-250-22-206M0-304Q-4-250 2-206M16-296Q26-250 22-206',
      '#2f7a48',
      2.2,
      'opacity=".7"',
    ),
    over: chain([
      [108, -134],
      [150, -110],
      [120, -60],
      [60, -40],
      [-10, -30],
      [-80, -44],
      [-120, -80],
      [-92, -118],
    ]),
  })
  const phoenix = knight({
    suit: '#e8803a',
    plate: '#3f62c8',
    hair: '#2f4a9a',
    mane: spiky,
    arms: ['-46,-218 -72,-176 -40,-150', '46,-218 72,-176 40,-150'],
    behind: many(3, i =>
      lit(
        cosmos,
        1.2,
        shape(
          ribbon(
            [
              [0, -120],
              [40 + i * 22, -80 + i * 12],
              [96 + i * 18, -96 + i * 30],
              [136 + i * 12, -60 + i * 26],
            ],
            [12, 11, 10, 3],
            20,
          ),
          i % 2 ? '#ff9a4a' : '#4a7ae0',
        ),
        oval(136 + i * 12, -60 + i * 26, 9, 9, '#ffd06a'),
      ),
    ),
  })

  return (
    sky([0, '#04122e'], [0.35, '#0f3a6a'], [0.62, '#3f8098'], [0.8, '#f8cc98']) +
    shape(
      ribbon(points('-40,300 200,190 520,120 1000,20'), [120, 180, 160, 120], 30),
      '#6ac0e0',
      'opacity=".16"',
    ) +
    blur(
      24,
      shape(
        ribbon(points('-40,280 240,190 520,110 1000,10'), [40, 90, 80, 50], 30),
        '#a8e8f0',
        'opacity=".35"',
      ),
    ) +
    stars(12, 260, 360) +
    group('translate(22 -18)', horse) +
    mountain(80, 430, 200, 420, '#3f6f8a', '#1c3a5c', 4) +
    mountain(900, 430, 180, 460, '#3f6f8a', '#1c3a5c', 7) +
    group(
      'translate(110 0)',
      shape(hill, linear(0, 70, 0, 420, [0, '#e8c08a'], [0.5, '#b07c64'], [1, '#5a4660'])),
      scatter(9, 60, q => {
        const y = 130 + q() * 260,
          x = 490 + (q() - 0.5) * (y - 50) * 1.7
        return line(
          `M${x.toFixed()} ${y.toFixed()}q6 ${(8 + q() * 10).toFixed()} 2 ${(18 + q() * 16).toFixed()}`,
          '#5a3a4a',
          2.4,
          'opacity=".4"',
        )
      }),
      flights.reverse().join(''),
      ...[...way].reverse().map(([x, y, s]) => temple(x, y, s)),
    ) +
    clock +
    // The broad stairs before them.
    many(8, i =>
      rect(
        0,
        372 + i * 21 + i * i * 0.3,
        960,
        26 + i,
        linear(
          0,
          372 + i * 21,
          0,
          398 + i * 22,
          [0, '#fff0cc'],
          [0.25, mix('#e0b888', '#9a7468', i / 8)],
          [1, mix('#a8806a', '#3a3050', i / 8)],
        ),
      ),
    ) +
    glow(480, 380, 330, '#ffd8a0', 0.4) +
    scatter(3, 40, r =>
      oval(r() * 960, 240 + r() * 280, 1 + r() * 2, 1 + r() * 2, '#fff4d0', 'opacity=".8"'),
    ) +
    group('translate(588 432) scale(.62)', chained) +
    group('translate(872 452) scale(.68)', phoenix) +
    group('translate(166 520) scale(.94)', dragon) +
    group('translate(742 530) scale(.96)', swan) +
    group('translate(384 604) scale(1.32)', winged) +
    vignette(0.5, '#080428')
  )
}
