import { type Glow, haze, round } from '../form.ts'
import { tresses, visage } from '../hair.ts'
import {
  blur,
  clip,
  dark,
  dice,
  glow,
  group,
  light,
  line,
  linear,
  many,
  oval,
  type Pt,
  points,
  rect,
  ribbon,
  shape,
  soft,
  stars,
  vignette,
} from '../kit.ts'
import { both } from '../props.ts'
import { sample, scatter, spark } from '../toon.ts'

const bulb: Glow = { from: 285, sun: '#ffe4a0', shade: '#0e1a44', lit: 0.8, dim: 0.85 },
  pair = (draw: (s: 1 | -1) => string) => draw(-1) + draw(1)

/** A husband down to the table's edge, with the head of a donkey; 0, 0 lies between his eyes, the head is about 300 high with its ears. */
function husband(): string {
  const fur = '#8a8498',
    suit = '#4a5a8a'
  return (
    round(bulb, 16, shape(both('0,128 50,132 96,154 158,186 190,240 204,380! 0,380!'), suit)) +
    shape('M-44 146L0 236L44 146Z', '#fff6ea') +
    round(bulb, 4, shape('M-12 160H12L20 260L0 290L-20 260Z', '#e8503c')) +
    many(4, i => line(`M-${13 + i * 1.6} ${196 + i * 22}L${13 + i * 1.6} ${182 + i * 22}`, '#ffd27a', 5)) +
    round(
      bulb,
      5,
      shape(
        'M-46 138L0 238L-22 300L-92 196L-66 188L-78 166ZM46 138L0 238L22 300L92 196L66 188L78 166Z',
        light(suit, 0.12),
      ),
    ) +
    // Ears, one of them still undecided.
    round(bulb, 6, shape(soft('-34,-70! -66,-130 -76,-190 -58,-214! -30,-180 -16,-120 -10,-76!'), fur)) +
    shape(soft('-36,-90! -56,-134 -62,-180 -54,-196! -36,-166 -26,-120!'), '#e8a8a0') +
    round(bulb, 6, shape(soft('12,-76! 24,-124 46,-166 88,-172! 108,-156 96,-134 66,-122 44,-70!'), fur)) +
    shape(soft('28,-94! 42,-130 60,-152 84,-158! 68,-136 50,-112!'), '#e8a8a0') +
    round(bulb, 15, shape(both('0,-92 40,-88 64,-56 64,-10 52,40 48,70 62,98 60,130 36,152 0,156'), fur)) +
    round(bulb, 10, shape(both('0,62 34,66 58,92 60,126 38,150 0,156'), '#e8dcd8')) +
    // Hair with a parting, as every morning.
    round(
      bulb,
      4,
      shape(soft('-34,-72! -40,-98 -8,-116 34,-104 46,-74! 24,-84 -4,-82 -18,-60!'), '#3a2428'),
    ) +
    pair(
      s =>
        oval(s * 34, -18, 20, 24, '#fffaf4') +
        oval(s * 34 - 5, -15, 8, 10, '#3a2430') +
        oval(s * 34 - 8, -20, 3, 3.4, '#ffffff') +
        line(`M${s * 16}-56Q${s * 34}-72 ${s * 54}-54`, '#3a2428', 6) +
        oval(s * 24, 92, 7, 9, '#7a5a6a'),
    ) +
    // He wanted to say good evening.
    shape(soft('-32,116! 0,110 32,116! 26,142 0,150 -26,142'), '#6a1c34') +
    shape(soft('-20,114! 20,114! 18,127 1,129! -1,129! -18,127'), '#fffaf0') +
    line('M0 114V128', '#b8a8a8', 2) +
    shape(soft('-16,142 0,134 16,142 0,149'), '#f07a84')
  )
}

/** In a kitchen of the sixties at dusk a fair-haired housewife in an apron, seen near from the side, twitches the tip of her nose: stars fly over the table to her husband, whose head has become a donkey's above collar and tie; the coffee pot pours by itself, and a pointed hat and a broom hang on the wall. */
export default function twitchOfTheNose(): string {
  const r = dice(1964),
    wall = '#1f6a74'
  // ---- kitchen ----
  const pan = (x: number, y: number, s: number, c: string) =>
    line(`M${x} ${y - 58 * s}V${y}`, dark(c, 0.35), 7 * s) +
    round(bulb, 5, oval(x, y + 22 * s, 31 * s, 31 * s, c)) +
    `<circle cx="${x}" cy="${y + 22 * s}" r="${22 * s}" fill="none" stroke="${dark(c, 0.3)}" stroke-width="3"/>`
  const kitchen =
    rect(0, 0, 960, 540, linear(0, 0, 0, 540, [0, '#16485c'], [0.6, wall], [1, '#123c50'])) +
    many(84, i => {
      const [x, y] = [(i % 14) * 72 + (Math.floor(i / 14) % 2) * 36, 20 + Math.floor(i / 14) * 62]
      return shape(
        soft(`${x},${y - 11} ${x + 5},${y} ${x},${y + 11} ${x - 5},${y}`),
        '#5ab8a8',
        'opacity=".35"',
      )
    }) +
    // The window: a street of little houses under a thin moon.
    rect(366, 44, 172, 190, '#e8d8b0', 'rx="5"') +
    clip(
      'M378 56H526V222H378Z',
      rect(370, 50, 170, 180, linear(0, 50, 0, 230, [0, '#2a2a6c'], [0.7, '#a85a8a'], [1, '#ffa86a'])),
      stars(8, 190, 140),
      shape('M480 82A24 24 0 1 0 498 118A20 20 0 1 1 480 82Z', '#fff6c8'),
      many(
        3,
        i =>
          shape(`M${376 + i * 56} 230V196L${398 + i * 56} 178L${420 + i * 56} 196V230Z`, '#2c2450') +
          rect(392 + i * 56, 202, 11, 13, '#ffd27a'),
      ),
    ) +
    line('M452 56V222M378 138H526', '#e8d8b0', 7) +
    round(bulb, 5, shape('M358 40H452Q430 110 362 132ZM546 40H452Q474 110 542 132Z', '#ff8a6a')) +
    // Rail with a pan, and what else a good wife needs.
    line('M574 58H950', '#e8c070', 6) +
    pan(596, 118, 0.86, '#d88a4a') +
    group(
      'translate(-30 0)',
      line('M894 58V74', '#e8c070', 3) +
        round(bulb, 6, shape(soft('894,70! 912,84 906,98 924,150! 894,160 862,150! 878,110'), '#2a2040')) +
        shape('M866 138Q894 150 920 138L924 151Q894 162 862 151Z', '#a86ae0') +
        round(
          bulb,
          5,
          shape(soft('836,156 862,148! 894,160 924,148! 952,156 930,172 894,176 858,172'), '#2a2040'),
        ),
    ) +
    group(
      'translate(-34 0)',
      line('M846 66L826 330', '#c88a50', 8) +
        round(bulb, 5, shape(soft('816,300! 836,302! 856,400 842,410 812,410 794,396'), '#e8b04a')) +
        many(7, i => line(`M${818 + i * 2.4} 312L${798 + i * 9} 404`, '#a8703a', 2)) +
        line('M815 312H838', '#ff6a5a', 6),
    )
  // ---- the lamp over the table, the table ----
  const lamp =
    round(bulb, 6, shape(soft('600,34! 630,4 676,-8 722,4 752,34! 676,42'), '#ff7a5a')) +
    oval(676, 35, 64, 8, '#fff6c8') +
    shape('M612 38L420 470H930L740 38Z', linear(0, 38, 0, 470, [0, '#ffe8a0', 0.42], [1, '#ffe8a0', 0]))
  const table =
    shape('M300 452H980V560H250Z', linear(0, 452, 0, 540, [0, '#fff0dc'], [1, '#d89a8a'])) +
    many(12, i =>
      shape(
        `M${330 + i * 62} 452H${361 + i * 62}L${350 + i * 68} 560H${316 + i * 68}Z`,
        '#ff7a6a',
        'opacity=".5"',
      ),
    ) +
    line('M300 452H980', '#ffffff', 4) +
    blur(4, oval(520, 506, 78, 15, '#5a2440', 'opacity=".5"')) +
    round(bulb, 4, oval(516, 498, 76, 18, '#fffaf4')) +
    oval(516, 496, 54, 11, '#e4dcec') +
    shape(soft('476,494 500,484 536,486 556,496 530,504 494,504'), '#ffffff') +
    oval(516, 492, 14, 7, '#ffb82c')

  // ---- a pot that knows what to do ----
  const pot = group(
    'translate(852 336) rotate(-30)',
    round(bulb, 5, line('M40-34Q84-30 78 12Q72 34 42 34', '#2a2040', 11)),
    round(bulb, 6, shape(soft('-34,6! -78,-26 -100,-56! -90,-66! -62,-48 -30,-48!'), '#d8e0ec')),
    round(bulb, 9, shape(soft('-36,-62! 36,-62! 46,56! 0,64 -46,56!'), '#d8e0ec')),
    shape('M-24-52H-12L-20 52H-32Z', '#ffffff', 'opacity=".8"'),
    round(bulb, 4, shape(soft('-38,-62! -24,-84 24,-84 38,-62!'), '#b8c4d8'), oval(0, -90, 9, 9, '#2a2040')),
  )
  const coffee =
    shape(ribbon(points('738,332 722,352 716,400 716,452'), [9, 11, 11, 9], 16), '#5a2c24') +
    round(bulb, 5, shape(soft('676,444! 760,444! 752,492 736,504 700,504 684,492'), '#fffaf4')) +
    oval(718, 445, 41, 9, '#e8e0ec') +
    oval(718, 446, 34, 6.4, '#4a241c') +
    round(
      bulb,
      3,
      `<path d="M758 454Q788 454 780 474Q772 486 752 482" fill="none" stroke="#fffaf4" stroke-width="9"/>`,
    )

  // ---- she ----
  const skin = '#fcd0b0',
    fair = '#f4c860'
  const her =
    group(
      'translate(204 224) scale(2.24)',
      // Hair that falls behind the neck, then face, then the wave over the ear.
      round(
        bulb,
        6,
        shape(
          soft('-8,-58 -44,-48 -60,-14 -58,26 -64,42 -74,46! -66,62 -44,66 -20,52 -12,20'),
          dark(fair, 0.2),
        ),
      ),
      visage(bulb, 'woman', { skin, hair: '#b8863a', lips: '#e8405a', iris: '#3a9ad0', mouth: 'smile' }),
      tresses(
        fair,
        [
          '33,-34 34,-50 14,-61 -10,-58 -30,-44',
          '30,-40 14,-58 -20,-56 -44,-30 -50,-6',
          '28,-42 0,-56 -36,-44 -54,-8 -56,20',
          '26,-40 -6,-48 -42,-20 -52,24 -72,46',
          '24,-38 -8,-38 -34,-4 -42,38 -66,58',
          '22,-34 -6,-26 -22,6 -26,46 -54,68',
          '20,-30 2,-20 -10,2 -12,30 -26,60',
        ],
        { seed: 4, count: 84, width: 7, stray: 2.4, sheen: 0.28, sun: '#fff6d0', deep: '#8a4a2c' },
      ),
    ) +
    round(
      bulb,
      16,
      shape(soft('24,560! 34,456 80,404 136,384! 180,408 226,382! 296,404 336,452 348,560!'), '#3ab0b0'),
    ) +
    // Apron, straps, pearls.
    round(
      bulb,
      6,
      shape(ribbon(points('104,392 128,440 138,570'), [30, 31, 36], 14), '#fff8f0'),
      shape(soft('214,450! 310,430! 336,480 344,560! 196,560!'), '#fff8f0'),
      shape(ribbon(points('252,390 274,420 290,450'), [28, 30, 34], 12), '#fff8f0'),
    ) +
    many(11, i =>
      round(bulb, 2.4, oval(132 + i * 9.6, 384 + Math.sin((i / 10) * Math.PI) * 22, 6.4, 6.4, '#fffaf4')),
    )
  // The nose itself: to and fro.
  const nose: Pt = [312, 248],
    twitch =
      [-1, 1]
        .map(s =>
          many(2, i =>
            line(
              `M${nose[0] + 6 + i * 11} ${nose[1] + s * (18 + i * 7)}q9 ${-s * 4} 12 ${-s * 13}`,
              '#fffbe0',
              4.6 - i,
            ),
          ),
        )
        .join('') + glow(nose[0] + 4, nose[1], 70, '#fff0a0', 0.8),
    way = sample(points('322,246 390,276 440,210 510,180 566,236 606,210'), 30),
    magic =
      blur(
        7,
        shape(
          ribbon(points('322,246 390,276 440,210 510,180 566,236 620,200'), [4, 18, 24, 28, 32, 10], 30),
          '#ffe6a0',
          'opacity=".6"',
        ),
      ) +
      way
        .map(([x, y], i) =>
          spark(
            x + (r() - 0.5) * 34,
            y + (r() - 0.5) * 40,
            4 + r() * 10 + (i % 7 ? 0 : 9),
            ['#ffffff', '#ffe27a', '#ffb0d8'][i % 3]!,
          ),
        )
        .join('')
  return (
    kitchen +
    lamp +
    group('translate(674 214) rotate(3) scale(.98)', husband()) +
    scatter(6, 16, q =>
      spark(674 + (q() - 0.5) * 260, 20 + q() * 260, 4 + q() * 9, q() < 0.5 ? '#ffffff' : '#ffe27a'),
    ) +
    table +
    coffee +
    pot +
    magic +
    haze(260, 300, 300, 240, '#ffd890', 0.12) +
    her +
    twitch +
    vignette(0.42, '#08102c')
  )
}
