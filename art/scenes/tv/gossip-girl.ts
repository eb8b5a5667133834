import { type Lamp, lit } from '../actors.ts'
import { attire, hand } from '../bodies.ts'
import { emerge, type Glow, haze, round } from '../form.ts'
import { tresses, visage } from '../hair.ts'
import {
  blur,
  clip,
  dark,
  dice,
  glow,
  group,
  H,
  light,
  line,
  linear,
  many,
  mix,
  oval,
  points,
  rect,
  ribbon,
  shape,
  soft,
  vignette,
  W,
} from '../kit.ts'
import { blend, patchy } from '../surface.ts'

const sun: Glow = { from: 222, sun: '#fff2c8', shade: '#4a3470', lit: 0.65, dim: 0.65 },
  rim: Lamp = { from: [-0.6, -0.8], rim: '#fff6d8', shade: '#4a3470', edge: 0.9, depth: 0.35 },
  navy = '#2c3a78',
  red = '#e0203c',
  shell = '#f49ab0',
  skin = '#f8cba8'

/** The museum behind them, out of focus: columns, banners, wide steps. */
function museum(): string {
  const column = (x: number) =>
    rect(
      x - 24,
      0,
      48,
      260,
      linear(x - 24, 0, x + 24, 0, [0, '#fff6e0'], [0.45, '#ecd2b8'], [1, '#a888a4']),
    ) + rect(x - 33, 236, 66, 30, linear(x - 33, 0, x + 33, 0, [0, '#fff6e4'], [1, '#b098ac']))
  let y = 266
  return blur(
    2.4,
    rect(-20, -20, W + 40, 300, '#dcc0b4') +
      many(5, i => {
        const x = 100 + i * 196
        return (
          shape(
            `M${x - 52} 268V90A52 58 0 0 1 ${x + 52} 90V268Z`,
            linear(0, 30, 0, 268, [0, '#5a4478'], [1, '#9a7c9c']),
          ) +
          shape(
            `M${x - 26} 44H${x + 26}V196L${x} 184L${x - 26} 196Z`,
            ['#c8324a', '#2f7a94', '#e0a030', '#7a4a9a', '#c8324a'][i]!,
          )
        )
      }) +
      many(6, i => column(2 + i * 196)) +
      many(9, i => {
        const h = 18 + i * 4,
          at = y
        y += h
        return (
          rect(-20, at, W + 40, h * 0.45, '#fff2da') +
          rect(-20, at + h * 0.45, W + 40, h * 0.56, mix('#ecd6c0', '#6a5288', 0.36))
        )
      }),
  )
}

/** The print of a kiss. */
const kiss =
  shape(soft('-46,0! -30,-12 -14,-26 0,-18 14,-26 30,-12 46,0! 24,-3 0,3 -24,-3'), red) +
  shape(soft('-42,5! -22,4 0,9 22,4 42,5! 28,24 0,32 -28,24'), red) +
  many(15, i =>
    line(
      `M${-35 + i * 5} ${-9 - (i % 3) * 3}l${(i - 7) * -0.3} 7M${-31 + i * 4.4} ${9 + (i % 2) * 3}l${(i - 7) * 0.3} 9`,
      '#ffd8dc',
      1.3,
      'opacity=".65"',
    ),
  )

/** A flip phone in our own hand: on its screen the two girls as we have just taken them, signed with a kiss. */
function phone(): string {
  const finger = (at: string, w: number[]) => {
    const [px, py] = points(at).at(-1)!
    return round(
      sun,
      5,
      shape(ribbon(points(at), w, 18, true), skin) + oval(px, py, w.at(-1)! / 2, w.at(-1)! / 2, skin),
    )
  }
  const head = (x: number, y: number, hair: string, band = '') =>
    group(
      `translate(${x} ${y})`,
      shape(
        soft('-12,4 -10,-12 0,-17 11,-12 13,-2 18,3 13,5 13,12 4,14 6,24 22,30 26,60! -26,60! -24,34 -14,24'),
        '#e8a888',
      ),
      shape(soft('11,-10! 2,-20 -11,-15 -16,0 -20,26 -14,44! -6,30 -4,6 0,-6'), hair),
      band,
    )
  return (
    finger('70,196 -40,176 -94,146 -86,128', [44, 38, 31, 25]) +
    finger('70,152 -40,128 -96,104 -88,86', [44, 38, 31, 25]) +
    finger('70,112 -40,86 -94,62 -86,46', [44, 38, 31, 25]) +
    // Lower half with its keys, then the lid with the screen.
    round(sun, 6, shape(soft('-74,6! 74,6! 82,168! 68,182 -68,182 -82,168!'), shell)) +
    rect(-58, 18, 116, 34, '#fff4f0', 'rx="10"') +
    oval(0, 35, 15, 13, '#e8708c') +
    oval(0, 35, 7, 6, '#fff4f0') +
    many(12, i =>
      round(sun, 1.6, rect(-56 + (i % 3) * 40, 62 + Math.floor(i / 3) * 26, 32, 17, '#fff4f0', 'rx="6"')),
    ) +
    lit(rim, 2, round(sun, 6, rect(-78, -226, 156, 226, shell, 'rx="18"'))) +
    rect(-66, -212, 132, 194, '#2c1430', 'rx="9"') +
    rect(-60, -206, 120, 182, linear(0, -206, 0, -24, [0, '#fff4f6'], [1, '#ffc4d4']), 'rx="5"') +
    clip(
      'M-52-198H52V-112H-52Z',
      rect(-52, -198, 104, 86, linear(0, -198, 0, -112, [0, '#b090b8'], [1, '#ffe0b8'])),
      head(-26, -146, '#3a1c24', line('M-2-19Q-11-10-8 2', red, 4)),
      head(14, -142, '#f4c04a'),
    ) +
    line('M-52-198H52V-112H-52Z', '#ffffff', 4) +
    group('translate(2 -66) rotate(-8) scale(1.05)', kiss) +
    rect(-68, -6, 136, 14, dark(shell, 0.28), 'rx="6"') +
    oval(0, -219, 11, 2.4, dark(shell, 0.4)) +
    // Wrist, thumb on the keys, a painted nail.
    round(sun, 14, shape(soft('72,60! 116,74 142,134 154,234 164,330! -20,330! 0,240 40,190 62,140'), skin)) +
    finger('114,194 98,132 54,98 28,86', [62, 46, 33, 27]) +
    group('translate(27 84) rotate(204)', oval(4, 0, 13, 8.6, red), oval(7, -2, 5, 2, '#ffc4d0'))
  )
}

/** Behind her hand a brunette with a red headband whispers something into the ear of a blonde on the steps of a New York museum; the flip phone in our own hand already shows the two, signed with the print of a kiss. */
export default function whisperOnTheSteps(): string {
  const r = dice(2007)
  // ---- the one who tells ----
  const armWay = '120,400 108,490 204,530 300,466 356,372',
    armWidths = [44, 92, 88, 66, 48]
  const teller = group(
      'translate(232 206) rotate(7) scale(1.5)',
      visage(sun, 'woman', { skin, hair: '#3a1c20', iris: '#6a3a24', mouth: 'smile', lips: '#d82a48' }),
    ),
    curls = group(
      'translate(232 206) rotate(7) scale(1.5)',
      tresses(
        '#4c2428',
        [
          '10,-56 -40,-68 -76,-24 -72,40 -96,96 -78,150',
          '14,-57 -20,-52 -50,-4 -48,50 -66,104 -50,156',
          '16,-57 2,-42 -18,-8 -20,34 -36,90 -18,140',
        ],
        { count: 110, width: 9, stray: 7, sheen: 0.2, sun: '#e8a890', deep: '#14081c' },
      ),
      tresses(
        '#552a2c',
        [
          '12,-57 0,-46 -12,-20 -16,14 -18,40',
          '16,-57 16,-50 6,-34 -4,-12 -10,8',
          '18,-57 30,-50 35,-40 33,-32 27,-26',
        ],
        {
          count: 40,
          width: 8,
          stray: 3,
          sheen: 0.3,
          sun: '#e8a890',
          deep: '#14081c',
        },
      ),
      // Her headband with its bow.
      round(sun, 3, shape(ribbon(points('8,-61 -12,-47 -20,-24 -17,6'), [8, 13, 13, 9], 16), red)),
      round(
        sun,
        3,
        shape(soft('-12,-46! -36,-76 -50,-62 -46,-44 -32,-38!'), red),
        shape(soft('-12,-42! -44,-30 -48,-10 -30,-12 -16,-26!'), red),
        oval(-14, -42, 9, 10, red),
      ),
      line('M-20-46L-38-60M-22-38L-38-22', dark(red, 0.4), 2.4),
    ),
    blouse = attire(
      sun,
      '#fff4ea',
      soft('170,338! 214,372 256,374! 300,400 330,470 330,580! 20,580! 34,460 84,380'),
      [[armWay, armWidths]],
      16,
    )
  const bow =
    round(sun, 6, shape(soft('128,330! 180,344 232,318! 262,344 282,392 216,386 130,372'), '#fffaf4')) +
    line('M138 354Q196 374 262 356', '#c8a8c0', 2.4) +
    round(
      sun,
      5,
      shape(soft('262,384! 296,366 322,384 312,414 276,404!'), navy),
      shape(soft('262,388! 244,420 252,452 280,440 276,404!'), navy),
      oval(266, 392, 14, 15, navy),
    )
  const cupped =
    emerge(
      [190, 0],
      [270, 0],
      round(sun, 10, shape(ribbon(points(armWay), armWidths, 30, true), '#fff4ea')),
    ) +
    round(sun, 5, shape(ribbon(points('336,414 356,370'), [62, 60], 8), '#ffffff')) +
    line('M190 540q10-24 30-30M232 530q4-22 24-32', '#c8a8c0', 3, 'opacity=".8"') +
    group(
      'translate(354 366) rotate(-84) scale(1.26 1.1)',
      hand(rim, skin, {
        fingers: [
          [-3, 5],
          [0, 5],
          [3, 5],
          [7, 6],
        ],
        thumb: [-30, 16],
        nails: red,
      }),
    )

  // ---- the one who cannot believe it ----
  const blazer = attire(
      sun,
      navy,
      soft('430,350! 470,378 516,380! 556,410 588,476 592,580! 300,580! 318,470 358,396'),
      [['400,396 384,470 404,580', [60, 96, 90]]],
      16,
    ),
    collar =
      round(
        sun,
        5,
        shape(soft('420,332! 470,346 508,326! 540,352 552,402 528,436 492,408 430,380'), '#ffffff'),
      ) +
      shape(soft('520,384! 546,396 556,440 566,520 546,580! 530,520 528,440'), '#c8324a') +
      many(4, i => line(`M528 ${430 + i * 34}l32-12`, '#ffd468', 6)) +
      line('M462 392Q492 450 520 580', light(navy, 0.35), 4),
    amazed = group(
      'translate(484 216) rotate(-4) scale(1.52)',
      visage(sun, 'woman', {
        skin,
        hair: '#b8843a',
        iris: '#3a8ad0',
        eyes: 'wide',
        mouth: 'laugh',
        lips: '#e8506a',
      }),
    ),
    locks = group(
      'translate(484 216) rotate(-4) scale(1.52)',
      tresses(
        '#f0bc4a',
        [
          '10,-57 -46,-72 -86,-26 -72,44 -108,100 -84,164',
          '14,-58 -22,-54 -56,-6 -46,60 -80,112 -52,176',
          '18,-58 0,-42 -28,-12 -20,44 -46,104 -14,160',
        ],
        { seed: 4, deep: '#a85a18', count: 130, width: 10, stray: 9, sheen: 0.18, sun: '#fffbe0' },
      ),
      tresses(
        '#f8cc66',
        [
          '12,-58 -8,-48 -24,-24 -26,6 -24,30',
          '16,-58 8,-50 -4,-34 -12,-16 -20,0',
          '20,-58 34,-50 37,-38 26,-26 2,-14',
        ],
        {
          seed: 5,
          deep: '#a85a18',
          count: 44,
          width: 8,
          stray: 3,
          sheen: 0.3,
          sun: '#ffffff',
        },
      ),
      oval(-4, 22, 4, 5, '#fffaf0'),
    )
  return (
    museum() +
    haze(120, 80, 460, 280, '#fff2c8', 0.6) +
    // Boughs of the park throw their shade on the stone.
    blend(
      'multiply',
      0.4,
      patchy({ grain: [190, 100], cover: 0.5, edge: 4, seed: 8 }, rect(0, 0, W, H, '#a890c0')),
    ) +
    many(15, () => {
      const [x, y, a, s] = [r() * W, r() * H, r() * 360, 1.2 + r() * 1.6],
        c = ['#f0a02c', '#e0602c', '#f8cc4a'][Math.floor(r() * 3)]!
      return group(
        `translate(${x.toFixed()} ${y.toFixed()}) rotate(${a.toFixed()}) scale(${s.toFixed(2)})`,
        shape('M-8 0Q-3-6 8 0Q-3 6-8 0Z', c),
        line('M-11 0H6', dark(c, 0.3), 0.8),
      )
    }) +
    lit(rim, 2, blouse) +
    teller +
    bow +
    curls +
    lit(rim, 2, blazer) +
    amazed +
    collar +
    locks +
    lit(rim, 2, cupped) +
    glow(780, 220, 260, '#ffc8dc', 0.6) +
    group('translate(776 306) rotate(7) scale(1.16)', phone()) +
    vignette(0.36, '#2c1040')
  )
}
