import { type Lamp, lit } from '../actors.ts'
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
import { scatter } from '../toon.ts'

const morning: Lamp = { from: [-0.6, -0.8], rim: '#fff2a8', shade: '#3a2a5c', edge: 0.95, depth: 0.4 }
const sunny: Glow = { from: 225, sun: '#fff0a8', shade: '#7a3a5a', lit: 0.6, dim: 0.6 }

/** A village house on stilts among palms; on the table before it everything stands twice: two plates with fried chicken, two glasses, and two kites fly side by side. A rooster looks on. */
export default function twoOfEverything(): string {
  // ---- the kampung: a house on stilts with a stair ----
  const wood = '#c8834a'
  const house = group(
    'translate(566 312)',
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

  // ---- a plate with a golden, steaming drumstick ----
  const plate = (x: number) =>
    group(
      `translate(${x} 452)`,
      blur(6, oval(0, 40, 150, 15, '#4a1c2c', 'opacity=".5"')),
      lit(morning, 2.4, oval(0, 26, 138, 25, '#fffdf4')),
      `<ellipse cx="0" cy="24" rx="118" ry="19" fill="none" stroke="#5ab0c8" stroke-width="4"/>`,
      oval(0, 24, 92, 13, '#e4dccc'),
      group(
        'translate(-6 -14) rotate(-16)',
        round(
          sunny,
          5,
          shape(soft('52,-13! 96,-10 108,-24 124,-18 122,-4 132,8 120,20 106,12 94,10 52,13!'), '#fff6e4'),
        ),
        rough(
          { grain: 15, height: 0.5, from: 225, seed: 3 },
          round(
            sunny,
            12,
            shape(
              soft('-92,0 -84,-36 -48,-50 -8,-44 34,-24 66,-13 68,13 34,26 -8,44 -50,48 -84,34'),
              '#d87a28',
            ),
          ),
        ),
        oval(-52, -26, 22, 9, '#ffe09a', 'opacity=".7" transform="rotate(-14 -52 -26)"'),
        scatter(4, 26, r =>
          oval(-76 + r() * 130, -28 + r() * 56, 2 + r() * 4, 2 + r() * 3, r() < 0.5 ? '#ffb04a' : '#9a4a1c'),
        ),
      ),
      [-46, -4, 38]
        .map((x, i) => line(`M${x} -76q-12 -16 0 -32t0 -${26 + i * 5}`, '#ffffff', 6, 'opacity=".55"'))
        .join(''),
    )

  const glass = (x: number) =>
    group(
      `translate(${x} 470)`,
      blur(4, oval(0, 2, 34, 6, '#4a1c2c', 'opacity=".5"')),
      shape('M-26-84H26L20 0H-20Z', '#e8fbff', 'opacity=".55"'),
      shape('M-23-62H23L19-3H-19Z', linear(0, -62, 0, 0, [0, '#ff9ab8'], [1, '#e84a7a'])),
      line('M8-60L18-108', '#ffe04a', 6),
      line('M-18-74L-14-10', '#ffffff', 3.4),
    )
  /** A kite with a moon-shaped tail. */
  const kite = (x: number, y: number, c: string) =>
    line(`M${x} ${y + 20}Q${x - 20} 260 ${x - 60} 330`, '#ffffff', 1.8) +
    group(
      `translate(${x} ${y}) rotate(12)`,
      round(
        sunny,
        5,
        shape(soft('0,-22! 50,-34 92,-4! 46,14 0,10! -46,14 -92,-4! -50,-34'), c),
        shape(soft('-40,66! -32,36 0,28 32,36 40,66! 0,52'), c),
      ),
      line('M0-24V58', '#8a4a34', 4),
      many(2, i => many(3, k => oval((i ? 1 : -1) * (24 + k * 18), -10, 6, 6, '#fff4c0'))),
    )

  // ---- the rooster: he has an opinion ----
  const rooster = group(
    'translate(806 420) scale(1.2)',
    ...[
      '58,-70 120,-150 150,-96 138,-40',
      '52,-64 104,-176 146,-150 150,-110',
      '60,-52 118,-110 140,-60 122,-14',
      '44,-70 84,-172 122,-186 134,-160',
    ].map((d, i) =>
      round(sunny, 4, limb(d, [26, 24, 18, 5], ['#1f5a5a', '#2f7a5a', '#1c4a6a', '#3a8a4a'][i]!)),
    ),
    round(sunny, 12, shape(soft('-44,10! -60,-40 -48,-80 -10,-70 40,-78 70,-56 62,-10 40,16!'), '#b8402c')),
    round(sunny, 6, shape(soft('0,-50 40,-62 74,-44 60,-18 26,-8 2,-22'), '#7a2c34')),
    line('M20-46Q40-40 66-40M18-34Q38-26 60-28', '#e8904a', 3),
    round(
      sunny,
      8,
      shape(
        soft('-62,-40! -70,-90 -66,-132 -44,-150 -20,-140 -12,-108 6,-60! -10,-44 -26,-56 -40,-36'),
        '#ffb43a',
      ),
    ),
    line('M-52-120Q-54-80-46-50M-34-120Q-32-84-26-62', '#d8782a', 3),
    round(
      sunny,
      4,
      shape(
        soft('-66,-142! -80,-170 -64,-166! -62,-190 -46,-174! -34,-190 -28,-168! -14,-172 -20,-140!'),
        '#f0303a',
      ),
    ),
    round(sunny, 3, shape(soft('-62,-118 -54,-108 -56,-86 -66,-82 -72,-98'), '#f0303a')),
    shape(soft('-66,-134! -96,-122 -66,-114!'), '#ffd86a') + line('M-66-124L-90-122', '#b8702a', 2),
    oval(-50, -132, 9, 10, '#ffffff') +
      oval(-54, -131, 4.6, 5.6, '#1c0f14') +
      line('M-62-146L-40-140', '#7a2c20', 4),
  )
  const top = 412
  return (
    sky([0, '#5ac0e8'], [0.4, '#b8ecdc'], [0.6, '#fff4b8']) +
    glow(90, 70, 420, '#fff0a0', 0.9) +
    cloud(330, 96, 220, '#ffffff', '#b8dce4', 5, 0.9) +
    ridge(4, 246, 50, '#7ac4a8', '#a8dc8a') +
    ridge(8, 270, 34, '#5aa86a', '#8ace5a') +
    rect(0, 270, W, 200, linear(0, 270, 0, 440, [0, '#a8dc5a'], [1, '#4f9a44'])) +
    foliage(60, 280, 90, 50, '#5ab04f', 3) +
    palm(820, 330, 232, -18, 1.1) +
    palm(262, 320, 190, 22, 0.85) +
    palm(926, 350, 190, -10, 1) +
    house +
    haze(480, 330, 620, 70, '#fff8c0', 0.3) +
    kite(300, 116, '#f0503a') +
    kite(520, 76, '#f0503a') +
    rooster +
    // ---- the table ----
    rough(
      { grain: [240, 12], height: 0.28, from: 280, seed: 9 },
      shape(`M-10 ${top}H970V560H-10Z`, linear(0, top, 0, H, [0, '#d8935a'], [1, '#8a4a3c'])),
    ) +
    line(`M0 ${top}H960`, '#ffe8a8', 4) +
    line('M0 470H960M0 520H960', '#6a3434', 2.4, 'opacity=".5"') +
    glass(76) +
    glass(396) +
    plate(232) +
    plate(556) +
    rect(0, 0, W, H, radial(90, 60, 700, [0, '#fff0a0', 0.2], [1, '#fff0a0', 0])) +
    vignette(0.22, '#4a1c34')
  )
}
