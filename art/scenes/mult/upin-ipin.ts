import { type Lamp, lit } from '../actors.ts'
import { attire, fist } from '../bodies.ts'
import { limb } from '../folk.ts'
import { type Glow, haze, round } from '../form.ts'
import {
  blur,
  cloud,
  dark,
  foliage,
  frond,
  glow,
  group,
  H,
  light,
  line,
  linear,
  many,
  oval,
  radial,
  rect,
  ridge,
  shape,
  sky,
  soft,
  vignette,
  W,
} from '../kit.ts'
import { rough } from '../surface.ts'
import { scatter, spark } from '../toon.ts'

const morning: Lamp = { from: [-0.6, -0.8], rim: '#fff2a8', shade: '#3a2a5c', edge: 0.95, depth: 0.4 }
const sunny: Glow = { from: 225, sun: '#fff0a8', shade: '#7a3a5a', lit: 0.6, dim: 0.6 }

/** Before a village house on stilts two bald boys sit at the table with their backs to us, one in yellow with a single hair on his head, one in blue; each holds a fried drumstick by its bone, and from the other side of the table a rooster stares at both. */
export default function underHisEyes(): string {
  // ---- the kampung: a house on stilts with a stair ----
  const wood = '#c8834a'
  const house = group(
    'translate(486 262) scale(.94)',
    blur(7, oval(0, 34, 220, 14, '#3f6a3a', 'opacity=".5"')),
    many(6, i => lit(morning, 1.6, rect(-176 + i * 68, -34, 13, 66, '#8a5a4a'))),
    rect(-176, -34, 354, 26, '#4a3050', 'opacity=".55"'),
    lit(
      morning,
      2.4,
      rect(-184, -130, 368, 98, linear(0, -130, 0, -32, [0, dark(wood, 0.12)], [1, light(wood, 0.12)])),
    ),
    many(18, i => line(`M${-178 + i * 21} -128V-34`, '#9a5a3a', 2, 'opacity=".6"')),
    // Carved windows with open shutters.
    [-124, 56, 130]
      .map(
        x =>
          rect(x - 19, -112, 38, 50, '#4a2c48') +
          lit(morning, 1.4, rect(x - 37, -114, 17, 54, '#5ab08a'), rect(x + 20, -114, 17, 54, '#5ab08a')) +
          line(`M${x - 19} -78H${x + 19}M${x - 10} -78V-62M${x} -78V-62M${x + 10} -78V-62`, '#ffe0a0', 2.6),
      )
      .join(''),
    rect(-52, -112, 46, 80, '#4a2c48'),
    lit(
      morning,
      3,
      shape('M-222-118L-150-206H150L222-118Z', linear(0, -206, 0, -118, [0, '#e87a4a'], [1, '#a8403c'])),
    ),
    many(5, i => line(`M${-160 - i * 14} ${-190 + i * 17}H${160 + i * 14}`, '#8a3038', 2.4, 'opacity=".5"')),
    lit(morning, 2, shape('M-150-206L-164-226L-140-212H140L164-226L150-206Z', '#ffd07a')),
    // Stone steps and a verandah rail.
    many(5, i =>
      lit(morning, 1, rect(-62 - i * 4, -32 + i * 13, 66 + i * 8, 13, i % 2 ? '#e8d0b0' : '#d0b090')),
    ),
    line(
      `M-184-52H-66M12-52H184${many(6, i => `M${-180 + i * 22} -52V-34M${20 + i * 32} -52V-34`)}`,
      '#ffe0a0',
      4,
    ),
  )
  const palm = (x: number, y: number, h: number, lean: number, s: number) =>
    lit(
      morning,
      2,
      limb(
        `${x},${y} ${x + lean * 0.3},${y - h * 0.5} ${x + lean},${y - h}`,
        [17 * s, 13 * s, 10 * s],
        '#9a7058',
      ),
    ) +
    many(8, i =>
      line(
        `M${x + lean * (i / 9) ** 1.4 - 6 * s} ${y - (h * i) / 9}h${12 * s}`,
        '#6a4a4a',
        2,
        'opacity=".6"',
      ),
    ) +
    [-172, -140, -104, -70, -38, -6, 26, 154]
      .map((a, i) => frond(x + lean, y - h, (96 + (i % 3) * 14) * s, a, i % 2 ? '#4fa84a' : '#7ac44f', 12))
      .join('') +
    many(3, i => oval(x + lean - 10 + i * 10, y - h + 12, 8 * s, 9 * s, '#c8a04a'))

  // ---- a drumstick, golden, upright on its bone, which ends at 0, 0 ----
  const drumstick =
    round(
      sunny,
      4,
      shape(soft('-9,-44! -10,-14 -22,-6 -18,10 -4,8 0,14 6,8 20,10 22,-6 10,-14 9,-44!'), '#fff6e4'),
    ) +
    rough(
      { grain: 15, height: 0.36, from: 225, seed: 3 },
      round(
        sunny,
        12,
        shape(
          soft('0,-184 34,-176 47,-142 40,-104 20,-72 12,-42! -12,-42! -22,-72 -42,-104 -47,-142 -32,-176'),
          '#ea8c2c',
        ),
      ),
    ) +
    oval(-20, -142, 9, 24, '#ffe6a0', 'opacity=".8" transform="rotate(12 -20 -142)"') +
    scatter(4, 22, r =>
      oval(-30 + r() * 62, -172 + r() * 100, 2 + r() * 3.4, 2 + r() * 3, r() < 0.6 ? '#ffc05a' : '#a8541c'),
    )
  // ---- the boys, from behind, one elbow on the table, the fist round the bone; `s` is 1 for a right hand ----
  const skin = '#e2a070'
  const boy = (shirt: string, s: number, more = '') =>
    round(sunny, 8, limb(`${s * 84},188 ${s * 144},172 ${s * 156},100`, [50, 48, 34], skin)) +
    attire(
      sunny,
      shirt,
      soft('-150,330! -144,190 -110,130 -46,104 46,104 110,130 144,190 150,330!'),
      [[`${s * 66},150 ${s * 104},172 ${s * 132},178`, [84, 90, 78]]],
      16,
    ) +
    round(sunny, 7, shape(soft('-52,98! 0,116 52,98! 60,118 0,140 -60,118'), light(shirt, 0.2))) +
    round(sunny, 8, shape(soft('-44,70! 44,70! 50,112 0,124 -50,112'), dark(skin, 0.06))) +
    [-1, 1]
      .map(e =>
        round(
          sunny,
          7,
          shape(soft(`${e * 98},-6 ${e * 122},-22 ${e * 128},12 ${e * 112},44 ${e * 92},40`), skin),
        ),
      )
      .join('') +
    round(
      sunny,
      24,
      shape(soft('0,-112 58,-98 98,-50 106,8 88,62 46,94 0,100 -46,94 -88,62 -106,8 -98,-50 -58,-98'), skin),
    ) +
    // A scalp so smooth that it shines.
    oval(-42, -62, 27, 15, '#fff6d0', 'opacity=".75" transform="rotate(-32 -42 -62)"') +
    more +
    group(
      `translate(${s * 156} 88) scale(${s} 1)`,
      fist(sunny, skin, group('translate(0 -10) rotate(7)', drumstick)),
    )
  const hair =
    line('M2-108C-6-152 34-176 50-150C60-128 36-118 32-134', '#2c1a28', 8) +
    line('M5-122C6-148 34-164 44-146', '#8a6a6a', 2)

  /** Rice on a banana leaf, with something red and half an egg: he looks at that, too. */
  const plate =
    blur(6, oval(0, 24, 140, 18, '#4a1c2c', 'opacity=".5"')) +
    lit(morning, 2.4, oval(0, 8, 130, 33, '#fffdf4')) +
    `<ellipse cx="0" cy="6" rx="112" ry="25" fill="none" stroke="#5ab0c8" stroke-width="4"/>` +
    round(sunny, 4, shape(soft('-100,4! -54,-16 40,-18 100,-2! 62,22 -44,24'), '#4f9a44')) +
    round(sunny, 9, shape(soft('-48,8! -42,-30 -14,-50 16,-46 38,-20 42,8! 0,16'), '#fffaf0')) +
    round(sunny, 4, oval(-58, 6, 24, 13, '#e0402c')) +
    many(
      3,
      i =>
        lit(morning, 1.4, oval(56 + i * 11, 2 + i * 4, 15, 9, '#b8e88a')) +
        oval(56 + i * 11, 2 + i * 4, 10, 5.4, '#e4f8c0'),
    ) +
    round(sunny, 3, oval(14, 10, 20, 12, '#ffffff')) +
    oval(15, 9, 11, 6.6, '#ffc02a')

  // ---- the rooster, face to face: he has an opinion ----
  const rooster = group(
    'translate(480 304)',
    ...[
      '-20,-60 -70,-150 -104,-150 -116,-110',
      '20,-60 70,-150 104,-150 116,-110',
      '-12,-70 -40,-186 -70,-196 -90,-170',
      '12,-70 40,-186 70,-196 90,-170',
    ].map((d, i) =>
      round(sunny, 4, limb(d, [24, 24, 19, 6], ['#1f6a6a', '#2f8a5a', '#1c4a7a', '#2a6a8a'][i]!)),
    ),
    round(sunny, 12, shape(soft('-58,16! -74,-34 -50,-84 0,-100 50,-84 74,-34 58,16!'), '#b8402c')),
    round(
      sunny,
      7,
      shape(soft('-66,-62 -84,-30 -76,10 -56,16 -46,-24'), '#8a2c34'),
      shape(soft('66,-62 84,-30 76,10 56,16 46,-24'), '#8a2c34'),
    ),
    round(
      sunny,
      9,
      shape(
        soft(
          '0,-166 30,-152 38,-110 58,-52! 40,-58 32,-34! 16,-48 0,-26! -16,-48 -32,-34! -40,-58 -58,-52! -38,-110 -30,-152',
        ),
        '#ffb43a',
      ),
    ),
    line('M-22-110Q-26-80-36-60M0-96V-50M22-110Q26-80 36-60', '#d8782a', 3),
    round(
      sunny,
      4,
      shape(soft('-17,-156! -26,-196 -10,-186! 0,-212 10,-186! 26,-196 17,-156! 0,-150'), '#f0303a'),
    ),
    round(sunny, 3, oval(-11, -98, 9, 16, '#f0303a'), oval(11, -98, 9, 16, '#f0303a')),
    // Two eyes that do not blink.
    ...[-1, 1].map(
      s =>
        oval(s * 19, -136, 14, 15, '#ffffff') +
        oval(s * 17, -134, 5, 6, '#1c0f14') +
        line(`M${s * 34}-156L${s * 7}-146`, '#8a3a1c', 5),
    ),
    round(sunny, 3, shape(soft('-12,-126! 0,-132 12,-126! 5,-108 0,-102 -5,-108'), '#ffe07a')),
    line('M-9-118Q0-113 9-118', '#b8702a', 2.4),
  )
  const claws = many(6, i =>
    round(
      sunny,
      2,
      limb(
        `${442 + i * 12 + (i > 2 ? 18 : 0)},304 ${441 + i * 12 + (i > 2 ? 18 : 0)},318`,
        [8, 6],
        '#ffc04a',
      ),
    ),
  )
  const kite = group(
    'translate(250 84) rotate(12)',
    round(
      sunny,
      5,
      shape(soft('0,-22! 50,-34 92,-4! 46,14 0,10! -46,14 -92,-4! -50,-34'), '#f0503a'),
      shape(soft('-40,66! -32,36 0,28 32,36 40,66! 0,52'), '#f0503a'),
    ),
    line('M0-24V58', '#8a4a34', 4),
    many(2, i => many(3, k => oval((i ? 1 : -1) * (24 + k * 18), -10, 6, 6, '#fff4c0'))),
  )

  return (
    sky([0, '#4ab8e8'], [0.3, '#b8ecdc'], [0.5, '#fff4b8']) +
    glow(90, 50, 420, '#fff0a0', 0.9) +
    cloud(760, 86, 230, '#ffffff', '#b8dce4', 5, 0.9) +
    ridge(4, 206, 50, '#7ac4a8', '#a8dc8a') +
    ridge(8, 226, 34, '#5aa86a', '#8ace5a') +
    rect(0, 226, W, 200, linear(0, 226, 0, 400, [0, '#a8dc5a'], [1, '#4f9a44'])) +
    foliage(60, 236, 90, 50, '#5ab04f', 3) +
    palm(852, 290, 232, -18, 1.1) +
    palm(150, 280, 180, -16, 0.85) +
    house +
    line('M254 110Q280 190 330 236', '#ffffff', 1.8) +
    kite +
    haze(480, 290, 620, 60, '#fff8c0', 0.35) +
    // ---- the table runs towards us ----
    rooster +
    rough(
      { grain: [240, 14], height: 0.28, from: 280, seed: 9 },
      shape('M96 304H864L1040 560H-80Z', linear(0, 304, 0, H, [0, '#e8a468'], [1, '#8a4a3c'])),
    ) +
    line('M96 304H864', '#ffe8a8', 5) +
    line('M60 352H900M20 414H940', '#6a3434', 2.6, 'opacity=".5"') +
    claws +
    group('translate(482 446)', plate) +
    group('translate(206 344)', boy('#ffca2a', 1, hair)) +
    group('translate(756 348)', boy('#2f7ad8', -1)) +
    spark(164, 282, 20) +
    rect(0, 0, W, H, radial(90, 60, 700, [0, '#fff0a0', 0.2], [1, '#fff0a0', 0])) +
    vignette(0.22, '#4a1c34')
  )
}
