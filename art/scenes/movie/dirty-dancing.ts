import type { Lamp } from '../actors.ts'
import { attire, hand } from '../bodies.ts'
import { type Glow, haze, round } from '../form.ts'
import { tresses, visage } from '../hair.ts'
import {
  beam,
  clip,
  dice,
  glow,
  group,
  line,
  linear,
  many,
  oval,
  points,
  rect,
  ribbon,
  shape,
  soft,
  vignette,
} from '../kit.ts'

const spot: Glow = { from: 285, sun: '#fff0c8', shade: '#3a0c3c', lit: 0.85, dim: 0.8 },
  lamp: Lamp = { from: [0.2, -1], rim: '#fff4d0', shade: '#5a1c3a', depth: 0.5 },
  fair = '#f4bc98',
  tan = '#d8946a',
  rose = '#ff8fb4'

/** The last dance of the summer: on a man's stretched arms a woman in a pink dress flies over the floor, her own arms spread like wings; guests cheer, and one of them holds up a watermelon. */
export default function nobodyInTheCorner(): string {
  const r = dice(1987)
  const limb = (at: string, w: number[], color: string) =>
    round(spot, 6, shape(ribbon(points(at), w, 22, true), color))
  // ---- she ----
  const shoe = (x: number, y: number, turn: number) =>
    group(
      `translate(${x} ${y}) rotate(${turn})`,
      round(spot, 3, shape(soft('8,-12! -18,-14 -46,-4 -56,4! -30,10 -8,10 10,12!'), '#f8f4ff')),
      line('M2 10L8 30', '#d8d0e8', 5),
    )
  const head = 'translate(648 98) rotate(-6) scale(1.14)'
  const skirt = soft(
    '486,150! 420,128 350,108 290,70! 270,120 230,160 214,220! 262,214 280,260 316,300! 346,268 372,300 420,312! 440,270 470,260 500,214!',
  )
  const she =
    // Far arm and far leg.
    limb('600,168 668,112 728,60', [38, 30, 19], '#dca080') +
    group('translate(726 64) rotate(-42) scale(.56)', hand(lamp, '#dca080')) +
    limb('360,150 270,122 176,72', [52, 40, 22], '#dca080') +
    shoe(172, 70, 24) +
    limb('360,176 262,168 160,130', [58, 44, 24], fair) +
    shoe(158, 130, 18) +
    group(
      head,
      tresses(
        '#9a6238',
        [
          '-4,-52 -50,-64 -96,-40 -130,-58',
          '-20,-40 -60,-30 -104,-10 -146,-20',
          '-24,-6 -60,10 -96,28 -132,14',
          '-14,18 -40,40 -74,56 -104,48',
        ],
        { count: 46, width: 13, stray: 9, sheen: 0.35, deep: '#4a1c2c', cut: 0.3 },
      ),
      visage(spot, 'woman', { skin: fair, hair: '#7a4a2c', eyes: 'closed', mouth: 'laugh', lips: '#d8405a' }),
    ) +
    round(spot, 12, shape(soft('560,142 600,136 640,150 668,176 656,200 620,216 570,216'), fair)) +
    round(
      spot,
      15,
      shape(
        soft('440,146! 500,150 560,140 612,140! 628,168 666,184! 660,210 620,228 570,226 510,216 440,222!'),
        rose,
      ),
    ) +
    round(spot, 14, shape(skirt, rose)) +
    clip(
      skirt,
      line(
        'M480 170Q400 150 290 90M480 180Q380 180 230 190M484 196Q400 220 300 280M490 204Q440 240 380 296',
        '#c84a80',
        5,
        'opacity=".6"',
      ),
      line(
        'M480 162Q400 142 300 84M480 174Q380 172 232 182M486 200Q430 232 360 290',
        '#ffd8e8',
        3,
        'opacity=".8"',
      ),
    ) +
    round(spot, 3, shape(ribbon(points('492,146 500,182 492,220'), [16, 16, 16], 8), '#e8608e')) +
    // Hair that flies back.
    group(
      head,
      tresses(
        '#a86c3c',
        [
          '36,-34 10,-60 -30,-56 -70,-50',
          '30,-30 0,-44 -30,-30 -66,-20',
          '16,-30 -8,-24 -24,0 -50,16',
          '6,-24 -12,-6 -16,14 -36,34',
        ],
        { count: 34, width: 12, stray: 6, sheen: 0.3, deep: '#4a1c2c' },
      ),
    ) +
    // Near arm.
    limb('606,190 660,238 738,246', [42, 34, 20], fair) +
    group('translate(732 246) rotate(6) scale(.62)', hand(lamp, fair, { nails: '#ff7a9a' }))

  // ---- he, seen from behind ----
  const black = '#2a2240',
    he =
      [-1, 1]
        .map(
          s =>
            limb(`${462 + s * 66},436 ${462 + s * 74},346 ${462 + s * 44},246`, [62, 54, 29], tan) +
            group(
              `translate(${462 + s * 44} 252) rotate(${-90 - s * 12}) scale(.7 ${s * 0.7})`,
              hand(lamp, tan),
            ),
        )
        .join('') +
      round(spot, 8, shape(soft('434,370! 490,370! 500,430 462,444 424,430!'), tan)) +
      attire(
        spot,
        black,
        soft('372,600! 384,520 380,460 400,424 440,412 484,412 524,424 544,460 540,520 552,600!'),
        [
          ['410,450 388,400 390,352', [62, 70, 66]],
          ['514,450 536,400 534,352', [62, 70, 66]],
        ],
      ) +
      line('M462 440V590M420 470Q436 500 428 540M504 470Q488 500 496 540', '#100a20', 4, 'opacity=".6"') +
      round(spot, 4, oval(420, 362, 7, 12, tan), oval(504, 362, 7, 12, tan)) +
      round(
        spot,
        10,
        shape(
          soft('462,300 496,310 508,344 502,378 486,400 462,404 438,400 422,378 416,344 428,310'),
          '#2c1c20',
        ),
      ) +
      many(9, i =>
        line(
          `M${434 + i * 7} ${312 - Math.sin(i / 2.6) * 6}Q${424 + i * 9.4} 350 ${440 + i * 5.6} 396`,
          '#8a5a48',
          1.8,
          'opacity=".5"',
        ),
      )

  // ---- the guests ----
  const shade = '#240c34',
    glance: Glow = { ...spot, sun: '#ff9ab0', lit: 0.9, dim: 0.2 },
    palm = (x: number, y: number, turn: number) =>
      group(
        `translate(${x} ${y}) rotate(${turn}) scale(.44)`,
        hand({ ...lamp, rim: '#ff9ab0', depth: 0 }, shade, { glove: true }),
      )
  const crowd = many(9, i => {
    const [x, y, k] = [30 + i * 114 + (i % 2) * 14, 534 - (i % 3) * 12, 0.9 + (i % 2) * 0.1],
      hair = [
        '-30,10 -34,-20 0,-42 34,-20 30,10',
        '-38,30 -40,-16 0,-46 40,-16 38,30',
        '-28,4 -30,-26 0,-62 30,-26 28,4',
      ][i % 3]!
    return (
      group(
        `translate(${x} ${y}) scale(${k})`,
        round(
          glance,
          5,
          oval(0, 0, 27, 33, shade),
          shape(soft(hair), shade),
          shape(soft('-70,140! -64,70 -30,44 0,38 30,44 64,70 70,140!'), shade),
        ),
      ) +
      (i % 3 !== 1 && i !== 3 && i !== 5 && i < 7
        ? round(
            glance,
            4,
            shape(ribbon(points(`${x - 44},600 ${x - 52},530 ${x - 34},484`), [26, 22, 14], 12), shade),
          ) + palm(x - 34, y - 48 + (i % 3) * 12, -78)
        : '')
    )
  })
  const melon =
    round(spot, 12, oval(836, 380, 74, 52, '#3a9a4a')) +
    clip(
      'M762 380a74 52 0 1 0 148 0a74 52 0 1 0-148 0Z',
      many(6, i => line(`M${776 + i * 24} 320q${(i - 2.5) * 7} 30 0 60t0 60`, '#14542c', 9, 'opacity=".8"')),
    ) +
    oval(812, 356, 18, 8, '#e0ffc8', 'opacity=".7"') +
    round(
      { ...spot, dim: 0.3 },
      4,
      shape(ribbon(points('790,560 754,470 772,402'), [34, 28, 18], 14), shade),
      shape(ribbon(points('890,560 922,470 900,402'), [34, 28, 18], 14), shade),
    )
  return (
    rect(
      0,
      0,
      960,
      540,
      linear(0, 0, 0, 540, [0, '#3a1048'], [0.55, '#b8386a'], [0.8, '#ff9a5a'], [1, '#5a1c44']),
    ) +
    // Stage curtain, a hall of timber, strings of lamps.
    many(26, i => rect(i * 38 - 10, 0, 20, 380, '#2a0a3c', 'opacity=".28"')) +
    glow(500, 190, 460, '#ffd890', 0.85) +
    [120, 330, 640, 880]
      .map((x, i) => beam([x, -30], [300 + i * 130, 520], 24, 190, '#fff0c0', 0.5, 9))
      .join('') +
    many(3, k =>
      line(
        `M${-20 + k * 330} ${20 + (k % 2) * 14}Q${150 + k * 330} 92 ${320 + k * 330} ${20 + ((k + 1) % 2) * 14}`,
        '#4a1c3c',
        2.4,
      ),
    ) +
    many(24, i => {
      const t = (i % 8) / 8,
        x = -20 + Math.floor(i / 8) * 330 + t * 340,
        y = 24 + Math.sin(t * 3.14) * 32
      return (
        glow(x, y + 8, 26, '#ffd070', 0.8) + oval(x, y + 8, 6, 8, ['#fff6c8', '#ffb0c8', '#c8f0ff'][i % 3]!)
      )
    }) +
    haze(480, 470, 420, 70, '#ffd8a0', 0.7) +
    group('translate(0 20)', he, she) +
    many(50, () => oval(r() * 960, r() * 460, 1 + r() * 2.4, 1 + r() * 2.4, '#fff4d0', 'opacity=".7"')) +
    crowd +
    melon +
    vignette(0.42, '#1c0428')
  )
}
