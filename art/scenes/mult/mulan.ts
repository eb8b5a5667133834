import { type Lamp, lit } from '../actors.ts'
import { grip, hand, sleeve } from '../bodies.ts'
import { limb } from '../folk.ts'
import { type Glow, haze, round } from '../form.ts'
import { tresses } from '../hair.ts'
import {
  beam,
  blur,
  clip,
  dark,
  glow,
  group,
  H,
  light,
  line,
  linear,
  many,
  oval,
  points,
  radial,
  rain,
  rect,
  ribbon,
  shape,
  soft,
  vignette,
  W,
} from '../kit.ts'
import { scatter, spark } from '../toon.ts'

const candle: Glow = { from: 335, sun: '#ffd07a', shade: '#06161f', lit: 0.8, dim: 0.85 },
  lamp: Lamp = { from: [0.85, -0.5], rim: '#ffd88a', shade: '#06161f', edge: 1, depth: 0.5 }

/** A stormy night in the family shrine: a young woman, seen from behind, holds her long black hair away and cuts it off with her father's sword; before her waits his armour in the candlelight, watched by a tiny red dragon and a cricket. */
export default function swordAndHair(): string {
  // ---- the hall: posts, a lattice with the storm behind it ----
  const lattice = 'M40 40H300V380H40Z'
  const hall =
    rect(0, 0, W, H, linear(0, 0, W, 0, [0, '#0a2632'], [0.5, '#12303a'], [1, '#2a1c24'])) +
    clip(
      lattice,
      rect(40, 40, 260, 340, linear(0, 40, 0, 380, [0, '#3a8aa8'], [0.6, '#8ad0d8'], [1, '#2f6a80'])),
      shape(soft('20,400! 60,300 130,330 190,270 250,320 320,290! 320,400!'), '#1a4a5c'),
      line('M214 30L190 110L226 124L176 214L204 224L168 300', '#ffffff', 5),
      glow(196, 150, 170, '#e8ffff', 0.9),
      line('M190 110L150 150L160 176M204 224L236 262', '#ffffff', 2.4),
      rain(5, 900, 0.3, 0.9),
    ) +
    line(many(6, i => `M${40 + i * 52} 40V380`) + many(7, i => `M40 ${40 + i * 57}H300`), '#0c1e28', 8) +
    line(
      many(5, i => many(6, j => `M${66 + i * 52} ${52 + j * 57}v33M${52 + i * 52} ${68 + j * 57}h28`)),
      '#0c1e28',
      4,
    ) +
    line(lattice, '#0c1e28', 18) +
    [10, 330]
      .map(x =>
        rect(
          x - 24,
          0,
          44,
          H,
          linear(x - 24, 0, x + 20, 0, [0, '#3a141c'], [0.7, '#8a2a2a'], [1, '#4a1820']),
        ),
      )
      .join('') +
    // A beam with carved brackets and a curtain.
    rect(0, 0, W, 34, linear(0, 0, 0, 34, [0, '#5a1c20'], [1, '#2a1018'])) +
    many(16, i => shape(`M${i * 64} 34h40l-10 13h-20Z`, i % 2 ? '#2f6a5a' : '#c8843a')) +
    glow(724, 230, 420, '#ff9a3a', 0.75)

  // ---- the armour on its stand, lit by three candles ----
  const scale = (x: number, y: number, w: number, rows: number, cols: number, c: string) =>
    many(rows, j =>
      many(cols, i => {
        const px = x + (i + (j % 2) * 0.5) * (w / cols),
          py = y + j * 17
        return shape(
          `M${px} ${py}h${w / cols - 2}v13q${-(w / cols - 2) / 2} 11 ${-(w / cols - 2)} 0Z`,
          linear(0, py, 0, py + 20, [0, light(c, 0.3)], [1, dark(c, 0.45)]),
        )
      }),
    )
  const iron = '#7a8a94',
    chest = soft(
      '654,210! 690,196 758,196 794,210! 812,260 800,330 806,388! 724,402 642,388! 648,330 636,260',
    ),
    armour =
      rect(716, 96, 16, 360, '#4a2420') +
      round(candle, 10, shape(chest, '#3f5058')) +
      clip(
        chest,
        scale(634, 214, 180, 11, 8, iron),
        shape(soft('700,190! 748,190! 742,250 724,270 706,250'), '#b83a34'),
      ) +
      // Shoulder plates, a belt with a lion's head.
      round(candle, 8, shape(soft('660,200! 622,212 594,262 600,310! 634,304 652,262'), '#a8322f')) +
      round(candle, 8, shape(soft('788,200! 826,212 854,262 848,310! 814,304 796,262'), '#a8322f')) +
      line(
        'M606 280Q626 278 644 286M614 248Q634 246 654 256M842 280Q822 278 804 286M834 248Q814 246 794 256',
        '#ffc86a',
        3,
      ) +
      round(candle, 4, rect(640, 336, 168, 20, '#6a2a24')) +
      round(candle, 4, oval(724, 346, 22, 19, '#e0a040')) +
      line('M714 342l6 3M734 342l-6 3M716 354q8 6 16 0', '#5a2a1a', 3) +
      round(
        candle,
        7,
        shape(soft('642,386! 724,400 716,468 632,458!'), '#8a2c2c'),
        shape(soft('806,386! 724,400 732,468 816,458!'), '#8a2c2c'),
      ) +
      // The helmet with its red plume.
      shape(soft('724,70! 712,40 730,12 762,10 800,34 812,70! 790,56 770,58 752,62 736,78'), '#d8342f') +
      line('M730 66Q740 30 776 24M736 70Q756 44 800 50', '#ff8a5a', 3, 'opacity=".7"') +
      round(candle, 7, shape(soft('676,150! 678,110 700,80 724,70 748,80 770,110 772,150! 724,160'), iron)) +
      round(
        candle,
        5,
        shape(
          soft('670,144! 724,132 778,144! 786,184 770,196! 764,164 724,156 684,164 678,196! 662,184'),
          '#566670',
        ),
      ) +
      shape(soft('690,166 724,158 758,166 754,196 694,196'), '#0a1218') +
      round(candle, 3, shape('M724 96L734 118L724 142L714 118Z', '#f0b84a'))
  const wick = (x: number, y: number, h: number) =>
    glow(x, y - h - 16, 92, '#ffb04a', 0.95) +
    round(candle, 3, rect(x - 9, y - h, 18, h, '#fff0d8', 'rx="3"')) +
    shape(
      soft(`${x},${y - h - 34}! ${x + 8},${y - h - 12} ${x},${y - h - 2} ${x - 8},${y - h - 12}`),
      '#ffcf5a',
    ) +
    shape(
      soft(`${x},${y - h - 22}! ${x + 4},${y - h - 10} ${x},${y - h - 3} ${x - 4},${y - h - 10}`),
      '#ffffff',
    )
  const altar =
    rect(560, 452, 420, 22, linear(0, 452, 0, 474, [0, '#d8804a'], [1, '#6a2a24'])) +
    rect(576, 474, 400, 70, linear(0, 474, 0, 540, [0, '#6a2420'], [1, '#240f18'])) +
    line('M600 488H950V530H600Z', '#c8843a', 3) +
    wick(868, 452, 52) +
    wick(900, 452, 84) +
    wick(598, 452, 40)
  // A dragon no longer than an arm, horrified; the cricket cannot look.
  const dragon = group(
    'translate(842 196) scale(1.08)',
    round(candle, 5, limb('44,56 14,60 -8,44 6,22 26,10 18,-16', [10, 22, 26, 24, 22, 20], '#e04a34')),
    line('M2 48Q8 34 22 24', '#ffd08a', 8, 'opacity=".8"'),
    round(
      candle,
      5,
      shape(soft('-34,-30 -26,-44 -6,-50 16,-58 36,-46 38,-24 22,-10 -4,-14 -24,-18'), '#e8523a'),
    ),
    line('M22-54Q40-72 60-68M14-58Q26-80 46-84', '#ffc86a', 4.4),
    shape(soft('28,-54! 46,-60 56,-44! 42,-40 34,-36!'), '#b8302c'),
    oval(-2, -42, 9, 11, '#fffaf0') +
      oval(14, -44, 8, 10, '#fffaf0') +
      oval(-5, -41, 3, 4.4, '#1a0c14') +
      oval(11, -43, 3, 4.4, '#1a0c14'),
    oval(-14, -18, 8, 7, '#5a1220'),
    line('M-30-30Q-50-34-58-18M-30-28Q-46-22-48-8', '#ffc86a', 2.6),
    limb('4,16 -16,4 -26,-8', [8, 7, 6], '#e04a34') + limb('26,8 42,-6 44,-24', [8, 7, 6], '#d03f30'),
  )
  const cricket = group(
    'translate(812 440)',
    round(candle, 3, oval(0, -8, 16, 9, '#6ab0a0'), oval(-13, -15, 9, 9, '#7ac0ac')),
    line('M-16-22Q-26-40-38-38M-10-23Q-12-42-22-48M4-10L16-26L24 6M-4-2L-8 8', '#3a7a74', 3),
    oval(-16, -16, 3, 4, '#fff') + oval(-17, -15, 1.6, 2.4, '#102a2a'),
  )

  // ---- she: hair drawn to the side, blade through it ----
  const silk = '#3f8a78',
    back = soft('250,560! 256,470 262,400 290,344 350,318 420,310 490,318 552,344 580,400 588,470 596,560!'),
    skin = '#f0be94',
    hair = '#1c1826'
  const body =
    // Back and upper arms are one cloth.
    round(
      candle,
      22,
      shape(back, silk),
      limb('500,380 640,372 700,330', [130, 108, 84], silk),
      limb('330,390 262,452 232,486', [130, 112, 96], silk),
    ) +
    line('M566 330Q590 372 582 424M284 352Q262 380 262 420', dark(silk, 0.5), 4, 'opacity=".55"') +
    clip(
      back,
      line(
        'M420 330Q412 440 424 560M300 372Q330 440 318 560M540 372Q512 440 530 560',
        dark(silk, 0.5),
        4,
        'opacity=".5"',
      ),
      rect(240, 488, 380, 44, '#b8342f'),
      line('M240 488H620M240 532H620', '#ffc86a', 3),
      many(11, i =>
        shape(`M${262 + i * 34} 498q12 -8 16 6q-4 12 -14 8q-8 -6 -2 -14Z`, '#e8784a', 'opacity=".7"'),
      ),
    ) +
    round(candle, 8, limb('420,270 420,322', [70, 84], skin)) +
    round(candle, 6, shape(soft('376,300! 420,316 464,300! 486,330! 420,360 354,330!'), '#fff0d8')) +
    line('M354 331Q420 361 486 331', '#b8342f', 5)
  const fist = [196, 262] as const
  const mane =
    round(candle, 5, oval(492, 214, 9, 18, skin)) +
    round(
      { ...candle, lit: 0.5 },
      20,
      shape(soft('336,214 334,140 370,84 424,70 478,86 508,140 502,214 470,268 420,284 366,270'), hair),
    ) +
    tresses(
      hair,
      [
        '424,76 350,96 322,170 296,228 236,250',
        '440,74 372,120 344,200 300,240 232,258',
        '470,86 420,140 384,226 316,256 232,266',
        '500,130 478,210 420,272 330,274 234,274',
        '498,220 468,268 416,288 330,284 236,282',
      ],
      { count: 90, width: 8, sheen: 0.42, sun: '#6aa0c0', stray: 3, seed: 4 },
    ) +
    // What hangs below the hand.
    tresses(
      hair,
      [
        '196,240 150,300 118,400 92,500',
        '200,250 170,320 150,420 132,526',
        '206,262 196,330 186,430 178,534',
        '214,272 226,340 222,420 214,500',
      ],
      { count: 70, width: 8, sheen: 0.3, sun: '#6aa0c0', stray: 9, seed: 8 },
    )
  const leftArm =
    sleeve(lamp, points('214,470 176,400 153,338'), [58, 46, 37], skin, 1) +
    round(
      candle,
      10,
      shape(soft('282,430! 270,500 226,540 180,520 150,440! 176,416 214,410 250,416'), silk),
    ) +
    line('M150 440Q176 408 250 416', '#ffc86a', 5) +
    group(`translate(${fist[0]} ${fist[1]}) rotate(84) scale(.94)`, grip(candle, skin))
  const rightArm =
    sleeve(lamp, points('690,312 622,284 566,272'), [50, 42, 36], skin, 1) +
    round(
      candle,
      10,
      shape(soft('726,262! 736,330 716,410 676,470! 644,430 640,376 660,320 690,280'), silk),
    ) +
    line('M724 268Q734 340 678 466', '#ffc86a', 5)
  // The blade leaves the guard near her neck and flashes where the hair parts.
  const blade = group(
    'translate(512 262) rotate(-164)',
    lit(
      { ...lamp, from: [0, 1], rim: '#ffffff' },
      1.4,
      shape(
        'M0-13L330-9L372 0L330 9L0 13Z',
        linear(0, -13, 0, 13, [0, '#ffffff'], [0.48, '#c8dce4'], [0.52, '#6a8a9a'], [1, '#e8f8ff']),
      ),
    ),
    line('M8 0H350', '#3a5a6a', 2),
    round(candle, 4, shape(soft('-12,-34! 10,-30 16,0 10,30 -12,34! -4,0'), '#e0a040')),
  )
  const handle = group(
    'translate(512 262) rotate(-164)',
    round(candle, 4, rect(-92, -9, 84, 18, '#7a2a2a')),
    many(7, i => line(`M${-86 + i * 12} -9l8 18`, '#ffc86a', 2.4)),
    round(candle, 3, oval(-96, 0, 11, 13, '#e0a040')),
    line('M-104 4Q-130 20-118 52', '#d8342f', 5),
  )
  const holding = group(
    'translate(560 276) rotate(192) scale(1 -1)',
    hand({ ...lamp, from: [0.5, -0.86] }, skin, {
      fingers: [
        [4, 40, 0.62],
        [2, 42, 0.6],
        [0, 44, 0.6],
        [-2, 46, 0.6],
      ],
      thumb: [-24, 22, 0.9],
    }),
  )
  // Cut locks sail to the floor.
  const strands = scatter(6, 15, r => {
    const x = 268 + r() * 90,
      y = 290 + r() * 210,
      t = r() * 140 - 70,
      l = 26 + r() * 34
    return group(
      `translate(${x.toFixed(1)} ${y.toFixed(1)}) rotate(${t.toFixed()})`,
      shape(ribbon(points(`${-l},4 ${-l * 0.3},-9 ${l * 0.4},6 ${l},-4`), [0, 7, 6, 0], 14), hair),
      line(`M${-l * 0.6} -3Q${-l * 0.2} -8 ${l * 0.2} 1`, '#6a9ab8', 1.6, 'opacity=".8"'),
    )
  })
  return (
    hall +
    beam([170, 180], [560, 620], 200, 460, '#a8f0ff', 0.3, 14) +
    armour +
    altar +
    dragon +
    cricket +
    haze(420, 548, 330, 40, '#040c14', 0.8) +
    body +
    mane +
    leftArm +
    handle +
    rightArm +
    blade +
    holding +
    strands +
    glow(314, 206, 90, '#ffffff', 0.9) +
    spark(314, 206, 46) +
    blur(1, line('M120 152L520 268', '#ffffff', 2, 'opacity=".6"')) +
    rect(0, 0, W, H, radial(470, 230, 700, [0.4, '#04101a', 0], [1, '#04101a', 0.4])) +
    vignette(0.3, '#04101a')
  )
}
