import type { Lamp } from '../actors.ts'
import { garment, hand } from '../bodies.ts'
import { limb } from '../folk.ts'
import { type Glow, haze, round } from '../form.ts'
import { tresses, visage } from '../hair.ts'
import {
  blur,
  clip,
  dark,
  foliage,
  glow,
  group,
  light,
  line,
  linear,
  many,
  oval,
  rect,
  shape,
  soft,
  vignette,
} from '../kit.ts'
import { both, pair } from '../props.ts'
import { blend } from '../surface.ts'
import { fade, scatter, spark } from '../toon.ts'

const morning: Glow = { from: 305, sun: '#fff0b0', shade: '#2a1a5a', lit: 0.75, dim: 0.7 },
  lamp: Lamp = { from: [0.4, -0.9], rim: '#fff6d0', shade: '#5a2a6a', depth: 0.45 }

/** On the kitchen table a black cat in a velvet dressing gown reads the morning paper, while a blonde girl points her finger and breakfast flies through the air: toast, an egg, a stream of juice; the shadows of two aunts come down the stairs. */
export default function breakfastByFinger(): string {
  // ---- the cat, the middle of its head at 0, 0 ----
  const fur = '#2c2640',
    velvet = '#a82c5a'
  const eye = (s: number) =>
    group(
      `translate(${s * 29} -6)`,
      oval(0, 0, 19, 17, '#140c20'),
      oval(0, 0, 17, 15, linear(0, -14, 0, 14, [0, '#b8d83a'], [1, '#ffe46a'])),
      oval(5, -3, 4.4, 12, '#120a1c'),
      oval(1, -3, 2.8, 2.8, '#ffffff'),
      // One lid hangs lower: it has seen this trick before.
      clip(
        'M-20 0A20 18 0 0 1 20 0A20 18 0 0 1-20 0Z',
        shape(s < 0 ? 'M-22-24H22V-3Q0-8-22-1Z' : 'M-22-24H22V-8Q0-12-22-10Z', fur),
      ),
      line(s < 0 ? 'M-19-2Q0-8 19-4' : 'M-19-10Q0-12 19-8', '#140c20', 3),
    )
  const cat =
    garment(
      morning,
      velvet,
      both('0,44! 40,50 78,74 104,130 116,200 122,290! 0,296!'),
      ['-52,108 -118,150 -104,206', '52,108 118,150 104,206'],
      [70, 64, 52],
      14,
    ) +
    // Shawl collar in gold satin, a folded handkerchief.
    round(
      morning,
      5,
      shape(soft('-48,44! -66,72 -44,130 -4,210! 4,180 -14,120 -26,72!'), '#f0b84a'),
      shape(soft('48,44! 66,72 44,130 4,210! -4,180 14,120 26,72!'), '#f0b84a'),
    ) +
    shape(soft('-26,66! 0,78 26,66! 12,130 0,160 -12,130'), fur) +
    shape(soft('50,136! 84,130! 86,140 52,146!'), dark(velvet, 0.4)) +
    shape('M56 135L62 116L70 128L78 112L80 132Z', '#fff6e8') +
    pair(
      () =>
        round(morning, 4, shape(soft('20,-46! 38,-96 52,-116! 72,-72 70,-26!'), fur)) +
        shape(soft('36,-56! 44,-86 53,-100! 63,-70 62,-44!'), '#d87a9a'),
    ) +
    round(morning, 12, shape(both('0,-62 34,-56 62,-34 74,0 70,26! 84,36! 62,44 34,60 0,64'), fur)) +
    eye(-1) +
    eye(1) +
    line('M-48-40Q-28-46-12-36M14-44Q32-54 50-44', '#5a5080', 4) +
    round(morning, 6, oval(-13, 26, 18, 14, light(fur, 0.12)), oval(13, 26, 18, 14, light(fur, 0.12))) +
    shape(soft('-8,12! 0,10 8,12! 3,20 0,22 -3,20'), '#ff8aa0') +
    line('M0 22Q-2 32-14 32M0 22Q2 32 12 30', '#140c20', 2.6) +
    line(
      'M-24 24L-78 14M-24 29L-80 32M-24 33L-72 50M24 24L78 14M24 29L80 32M24 33L72 50',
      '#f4ecff',
      1.6,
      'opacity=".8"',
    )
  const paper = group(
    'translate(0 170)',
    blur(6, shape('M-150 0H150L140 130H-140Z', '#3a1a4a', 'opacity=".4" transform="translate(0 10)"')),
    round(
      morning,
      4,
      shape(soft('-156,4! -80,-8 0,10! 0,126! -80,108 -148,122!'), '#fff8ec'),
      shape(soft('0,10! 80,-8 156,4! 148,122! 80,108 0,126!'), '#f8eedc'),
    ),
    line('M0 12V124', '#c8b8b0', 2.6),
    line('M-136 20Q-80 8-18 22', '#3a3050', 8),
    many(2, s =>
      many(9, i =>
        line(`M${-138 + s * 62} ${38 + i * 9 - s}q26-5 ${s ? 56 : 50} ${s ? 4 : -1}`, '#8a8098', 2),
      ),
    ),
    // The only news that counts.
    group(
      'translate(54 44) rotate(-3)',
      rect(-32, -24, 66, 50, '#cfe0ec'),
      shape(soft('-22,0 -6,-12 12,-6 20,0! 28,-10! 28,12! 20,2 10,9 -6,12'), '#5a6a8c'),
      oval(-12, -2, 2.4, 2.4, '#ffffff'),
    ),
    many(7, i => line(`M92 ${28 + i * 11}q24-4 46-2`, '#8a8098', 2)),
    many(2, i =>
      group(
        `translate(${i ? 122 : -122} 60) scale(${i ? -1 : 1} 1)`,
        round(morning, 5, shape(soft('-34,-10 -20,-22 10,-20 24,-8 26,8 12,18 -16,18 -34,10'), fur)),
        line('M10-12q8 4 10 8M8-2q9 3 12 6M4 8q8 2 12 4', '#6a6090', 2.4),
      ),
    ),
  )
  // ---- what flies ----
  const toast = (x: number, y: number, s: number, turn: number, more = '') =>
    group(
      `translate(${x} ${y}) rotate(${turn}) scale(${s})`,
      round(
        morning,
        4,
        shape(soft('-36,36! -40,-6 -46,-30 -22,-42 0,-38 22,-42 46,-30 40,-6 36,36!'), '#b8702c'),
      ),
      shape(soft('-29,30! -32,-6 -37,-26 -18,-34 0,-31 18,-34 37,-26 32,-6 29,30!'), '#ffd890'),
      more,
    )
  const egg = group(
    'translate(586 104) rotate(16)',
    round(
      morning,
      4,
      shape(soft('-56,2 -44,-22 -14,-20 8,-32 40,-20 58,0 40,20 12,18 -12,30 -44,20'), '#fffdf4'),
    ),
    round(morning, 5, oval(2, -4, 20, 16, '#ffb42c')),
    oval(-4, -10, 6, 3.4, '#fff6d0'),
  )
  const jug = group(
    'translate(190 78) rotate(52)',
    line('M34-26Q70-30 66 6T34 30', '#d8f0f4', 8),
    shape(soft('-36,-46! 34,-46! 40,20 30,52 -30,52 -40,20'), '#e8fafa', 'opacity=".6"'),
    shape(soft('-32,44! 34,-46! 40,20 30,52 -27,52'), '#ff9a2c'),
    line('M-28-30V30', '#ffffff', 6, 'opacity=".7"'),
  )
  const glass = group(
    'translate(36 8)',
    blur(5, oval(240, 446, 60, 8, '#5a2a3a', 'opacity=".6"')),
    shape('M192 356H256L246 446H202Z', '#eafcff', 'opacity=".55"'),
    shape('M196 388H252L246 446H202Z', '#ff9a2c'),
    oval(224, 388, 28, 5, '#ffc46a'),
    line('M201 364L208 438', '#ffffff', 4, 'opacity=".8"'),
  )

  // ---- the girl, drawn looking to the right ----
  const hair = '#f4c860'
  const girl = group(
    'translate(806 218) scale(-1.2 1.2)',
    tresses(hair, ['-10,-54 -74,0 -96,190', '0,-54 -50,20 -66,220', '8,-40 -20,50 -30,210'], {
      count: 60,
      width: 14,
      deep: '#a8602c',
      cut: 0.1,
    }),
    garment(
      morning,
      '#3aa88a',
      soft('-52,76! 0,82 40,90! 70,126 80,200 84,290! -150,290! -134,160 -96,96'),
      ['-22,126 48,176 112,118'],
      [88, 72, 50],
      12,
    ),
    visage(morning, 'woman', {
      skin: '#f8c8a4',
      hair: '#b8803c',
      iris: '#3a8ac0',
      lips: '#e05a6a',
      mouth: 'smile',
    }),
    line('M-30 76Q-6 88 8 78', '#2a1a3a', 7),
    oval(-4, 85, 4, 4, '#e8f0ff'),
    tresses(
      hair,
      ['22,-54 -24,-72 -60,-34 -76,120', '20,-52 -22,-52 -46,-10 -56,130', '22,-50 -8,-38 -24,0 -30,110'],
      { count: 80, width: 12, deep: '#a8602c', cut: 0.1 },
    ),
    tresses(hair, ['18,-56 34,-50 44,-26', '14,-52 26,-42 34,-20'], { count: 12, width: 8, deep: '#a8602c' }),
  )
  const pointing = group(
    'translate(676 362) rotate(28) scale(-.96 .96)',
    hand(lamp, '#f8c8a4', {
      fingers: [
        [-6, 2, 1.12],
        [6, 62, 0.78],
        [8, 62, 0.74],
        [12, 60, 0.74],
      ],
      thumb: [-20, 34, 0.8],
      nails: '#ff6a9a',
    }),
  )
  // Two aunts on the stairs: one tall with her hair up, one with curls and a hand on her hip.
  const aunts =
    shape(
      soft(
        '26,560! 24,330 8,260 22,216 46,200 46,184 34,166 36,140 46,126 42,110 58,100 70,112 66,126 76,142 76,166 66,184 66,200 92,214 104,250 100,330 108,560!',
      ),
      '#3a2060',
    ) +
    shape(
      soft(
        '120,560! 122,390 106,330 112,286 138,268 140,254 120,246 116,220 128,198 152,190 178,200 188,224 182,246 164,254 166,268 192,284 222,330! 214,346 186,372! 192,400 200,560!',
      ),
      '#3a2060',
    ) +
    shape(soft('188,308! 206,332 190,352!'), '#e8cdb8')
  const table =
    shape('M-10 436H970V560H-10Z', linear(0, 436, 0, 540, [0, '#f4b878'], [0.3, '#d88a54'], [1, '#8a4a44'])) +
    many(7, i => line(`M${-60 + i * 170} 560L${70 + i * 136} 436`, '#8a4a44', 2.4, 'opacity=".5"')) +
    line('M-10 437H970', '#fff0c0', 3)
  return (
    rect(0, 0, 960, 540, linear(0, 0, 0, 420, [0, '#a890dc'], [1, '#dcc4f0'])) +
    many(15, i => rect(256 + i * 48, 0, 22, 440, '#ffffff', 'opacity=".16"')) +
    // Stairwell in the morning sun.
    rect(-10, 0, 254, 440, linear(0, 0, 244, 0, [0, '#f0c8a0'], [1, '#ffe8c4'])) +
    clip(
      'M-10 0H244V440H-10Z',
      blur(2.4, fade(0.55, aunts)),
      many(9, i => line(`M${i * 32 - 10} ${440 - i * 14}V${300 - i * 14}`, '#fffaf0', 7)),
      line('M-20 304L260 180', '#a85a3c', 13),
      line('M-20 300L260 176', '#e8a070', 3),
      line('M-20 450L260 326', '#fffaf0', 16),
    ) +
    rect(238, -10, 15, 450, '#fffaf0') +
    rect(252, -10, 5, 450, '#7a5aa8', 'opacity=".5"') +
    // Window: a tree, coloured panes along the top.
    rect(604, 20, 250, 300, '#fffaf0') +
    clip(
      'M618 76H840V306H618Z',
      rect(618, 70, 230, 240, linear(0, 76, 0, 306, [0, '#8ad4f4'], [1, '#f4fbe0'])),
      foliage(812, 210, 90, 90, '#5ab84a', 4),
      glow(690, 120, 120, '#fffbe0', 1),
    ) +
    many(5, i =>
      rect(618 + i * 45, 32, 41, 38, ['#ff7a8a', '#ffc43a', '#5ac8a0', '#5a9af0', '#c87af0'][i]!),
    ) +
    line('M729 70V306M618 190H840', '#fffaf0', 8) +
    rect(590, 312, 278, 16, '#fffaf0') +
    blend('screen', 0.5, blur(12, shape('M610 80L840 80L560 560H160Z', '#ffe8a0', 'opacity=".45"'))) +
    table +
    blur(9, oval(440, 478, 190, 18, '#4a2038', 'opacity=".7"')) +
    // A trail of sparks from her fingertip round everything that flies.
    line('M598 300C640 170 560 20 420 26S250 10 196 70', '#fff6c0', 17, 'opacity=".35"') +
    line('M598 300C640 170 560 20 420 26S250 10 196 70', '#ffffff', 4, 'stroke-dasharray="2 13"') +
    round(morning, 7, limb('520,470 590,478 640,492 664,474 652,452 634,456', [30, 28, 25, 20, 13], fur)) +
    group('translate(446 196) scale(.98)', cat, paper) +
    line('M250 78Q264 84 264 130V396', '#ffb04a', 13) +
    line('M252 76Q261 84 261 130V396', '#ffe0a0', 3) +
    jug +
    glass +
    egg +
    toast(326, 58, 0.84, -18, shape(soft('-26,4 -22,-24 0,-20 20,-26 28,0 16,22 -10,16'), '#fff2a0')) +
    toast(500, 42, 0.62, 24) +
    scatter(5, 26, r => {
      const t = r()
      return spark(
        200 + t * 420 + r() * 40 - 20,
        24 + (2 * t - 0.9) ** 2 * 60 + r() * 70,
        4 + r() * 10,
        r() < 0.5 ? '#ffffff' : '#ffe86a',
      )
    }) +
    girl +
    pointing +
    glow(604, 298, 70, '#fff6b0', 1) +
    spark(604, 298, 26) +
    haze(720, 60, 300, 200, '#fff0b0', 0.25) +
    vignette(0.3, '#2a1050')
  )
}
