import { type Lamp, lit } from '../actors.ts'
import { limb } from '../folk.ts'
import { type Glow, round } from '../form.ts'
import {
  blur,
  clip,
  cloud,
  dark,
  dice,
  glow,
  grass,
  group,
  H,
  light,
  line,
  linear,
  many,
  mix,
  oval,
  type Pt,
  radial,
  rain,
  rect,
  shape,
  sky,
  soft,
  vignette,
} from '../kit.ts'
import { crown, ripples, scatter } from '../toon.ts'

const sun: Lamp = { from: [-0.8, -0.6], rim: '#fffbe0', shade: '#7a2a5a', edge: 0.9, depth: 0.35 },
  soften: Glow = { from: 230, sun: '#fff4d0', shade: '#8a2f6a', lit: 0.5, dim: 0.5 }
const pink = '#ffa9bf',
  deep = '#f0708f'

interface Pig {
  at: Pt
  size: number
  tilt: number
  /** Side to which the snout points. */
  side: 1 | -1
  cloth: string
  boots: string
  /** Half the width of the belly. */
  belly: number
  /** Where each boot hangs, from the middle of the body. */
  feet: [Pt, Pt]
}
/** A pig from behind: ears, the tip of a snout past the cheek, a curly tail, boots that show their soles. */
const pig = ({ at, size, tilt, side, cloth, boots, belly, feet }: Pig) =>
  group(
    `translate(${at[0]} ${at[1]}) rotate(${tilt}) scale(${size})`,
    ...feet.map(([x, y], i) => {
      const s = i ? 1 : -1,
        turn = (x - s * 20) * -0.5
      return (
        limb(
          `${s * belly * 0.45},40 ${(s * belly * 0.45 + x) / 2 + s * 4},${y * 0.6 + 12} ${x},${y - 26}`,
          [10, 9, 9],
          deep,
        ) +
        group(
          `translate(${x} ${y}) rotate(${turn.toFixed(0)})`,
          lit(
            sun,
            2,
            shape(
              soft('-12,-34! 12,-34! 13,-8 18,6 16,18 0,22 -16,18 -18,6 -13,-8'),
              linear(-16, 0, 16, 0, [0, light(boots, 0.3)], [0.5, boots], [1, dark(boots, 0.25)]),
            ),
          ),
          shape(soft('-13,8 0,2 13,8 14,17 0,20 -14,17'), dark(boots, 0.45)),
          line('M-8 8V17M-2 6V18M4 6V18M10 8V16', boots, 2, 'opacity=".7"'),
          line('M-11-28H11', light(boots, 0.5), 3),
        )
      )
    }),
    round(
      soften,
      7,
      shape(
        soft(
          `-17,-48! 17,-48! ${belly * 0.78},-8 ${belly},38 ${belly * 0.94},50! 0,58 ${-belly * 0.94},50! ${-belly},38 ${-belly * 0.78},-8`,
        ),
        cloth,
      ),
    ),
    line(`M0 44C-14 40-14 22 0 24C12 26 10 42-2 38C-10 34 2 26 12 18`, dark(deep, 0.25), 8.4),
    line(`M0 44C-14 40-14 22 0 24C12 26 10 42-2 38C-10 34 2 26 12 18`, pink, 5.4),
    group(
      `scale(${side} 1)`,
      round(
        soften,
        6,
        oval(-17, -122, 9, 17, deep, 'transform="rotate(-16 -17 -122)"'),
        oval(8, -126, 9, 17, deep, 'transform="rotate(10 8 -126)"'),
        shape(
          soft(
            '-38,-76 -34,-104 -10,-116 22,-112 46,-118 66,-122! 74,-106 72,-90! 48,-78 34,-52 4,-40 -26,-48',
          ),
          pink,
        ),
      ),
      oval(70, -106, 6, 16, deep, 'transform="rotate(-7 70 -106)"'),
      oval(38, -72, 10, 9, '#ff6f98', 'opacity=".45"'),
    ),
  )
/** A thin arm from a shoulder to a hand with three fingers. */
const arm = (from: Pt, bend: Pt, to: Pt, k = 1) =>
  lit(
    sun,
    1.4,
    limb(`${from} ${bend} ${to}`, [11 * k, 10 * k, 9 * k], deep),
    oval(to[0], to[1], 8 * k, 8 * k, deep),
    line(
      [-0.9, 0, 0.9]
        .map(a => {
          const t = Math.atan2(to[1] - bend[1], to[0] - bend[0]) + a * 0.6
          return `M${to[0]} ${to[1]}l${(Math.cos(t) * 15 * k).toFixed(1)} ${(Math.sin(t) * 15 * k).toFixed(1)}`
        })
        .join(''),
      deep,
      5 * k,
    ),
  )

/** After the rain: a family of four pigs, seen from behind, leaps hand in hand into a huge muddy puddle in coloured wellingtons; the smallest swings a toy dinosaur. Their house stands on top of a hill that is far too steep. */
export default function upAndDownInMuddyPuddles(): string {
  // ---- the hill and the house ----
  const hill = soft('-60,450! 10,390 70,270 122,186 190,164 258,186 312,272 372,372 450,440!'),
    house = group(
      'translate(190 172) rotate(-2)',
      lit(
        sun,
        2,
        rect(28, -132, 16, 40, '#e88a5a'),
        shape('M-54 4V-72H54V4Z', linear(-54, 0, 54, 0, [0, '#fff0a0'], [1, '#f4c05a'])),
        shape(soft('-68,-68! 0,-128! 68,-68!'), linear(-60, 0, 60, 0, [0, '#ff7a5a'], [1, '#c8384a'])),
      ),
      [
        [-34, -62],
        [14, -62],
        [-34, -28],
      ]
        .map(
          ([x, y]) =>
            rect(x!, y!, 22, 20, '#ffffff', 'rx="2"') +
            rect(x! + 3, y! + 3, 16, 14, '#7ac8f0') +
            line(`M${x! + 11} ${y! + 3}v14M${x! + 3} ${y! + 10}h16`, '#ffffff', 2),
        )
        .join(''),
      shape('M12 4V-24Q24-36 36-24V4Z', '#e8484a'),
      oval(31, -10, 2, 2, '#fff0a0'),
      // Smoke from the chimney.
      many(4, i =>
        oval(40 + i * 9, -142 - i * 14, 7 + i * 3, 6 + i * 2.6, '#ffffff', `opacity="${0.8 - i * 0.16}"`),
      ),
    )
  const rainbow = many(6, i => {
    const a = 420 - i * 13
    return line(
      `M${700 - a} 520A${a} ${a} 0 0 1 ${700 + a} 520`,
      ['#ff7a7a', '#ffb45a', '#ffe86a', '#8ae07a', '#6ac0f8', '#b08af0'][i]!,
      13.6,
      'opacity=".5"',
    )
  })

  // ---- the family in the air; hands meet between them ----
  const family: Pig[] = [
    {
      at: [672, 248],
      size: 1.36,
      tilt: 4,
      side: -1,
      cloth: '#35b0a0',
      boots: '#3a5a9a',
      belly: 62,
      feet: [
        [-40, 92],
        [36, 104],
      ],
    },
    {
      at: [500, 254],
      size: 1.16,
      tilt: -3,
      side: 1,
      cloth: '#ff9a3a',
      boots: '#a05ad0',
      belly: 47,
      feet: [
        [-34, 96],
        [30, 82],
      ],
    },
    {
      at: [356, 296],
      size: 1.02,
      tilt: -8,
      side: 1,
      cloth: '#ee3b40',
      boots: '#ffc82a',
      belly: 46,
      feet: [
        [-44, 74],
        [36, 92],
      ],
    },
    {
      at: [834, 322],
      size: 0.8,
      tilt: 12,
      side: -1,
      cloth: '#3f8ae8',
      boots: '#ee3b40',
      belly: 42,
      feet: [
        [-38, 82],
        [40, 72],
      ],
    },
  ]
  const dinosaur = group(
    'translate(918 218) rotate(14) scale(.86)',
    lit(
      sun,
      1.6,
      shape(
        soft(
          '-30,24! -12,8 -14,-14 -8,-34 10,-40 26,-32 24,-22! 8,-18 12,0 20,18 14,34 4,34 2,22 -6,24 -8,36 -18,36 -18,26',
        ),
        '#58c050',
      ),
      many(4, i => shape(`M${-13 - i * 3} ${-26 + i * 14}l-11-1l8 11Z`, '#ffb03a')),
    ),
    oval(12, -32, 2.6, 3, '#1a2a2a'),
  )
  const pigs =
    arm([720, 212], [768, 196], [782, 262], 1.2) +
    arm([812, 296], [788, 296], [782, 262], 0.8) +
    family.slice(0, 1).map(pig).join('') +
    arm([628, 206], [586, 220], [576, 172], 1.2) +
    arm([520, 216], [556, 214], [576, 172], 1.1) +
    pig(family[1]!) +
    arm([482, 216], [446, 236], [428, 204]) +
    arm([366, 262], [402, 252], [428, 204]) +
    arm([338, 268], [300, 250], [276, 196]) +
    pig(family[2]!) +
    dinosaur +
    arm([852, 292], [890, 280], [906, 236], 0.8) +
    pig(family[3]!)

  // ---- the puddle: mud with the sky in it ----
  const puddle = soft(
      '30,470 90,432 240,416 420,424 600,412 790,420 910,444 934,480 860,516 690,530 480,524 270,534 100,512',
    ),
    mud = '#9a6238'
  /** A crown of mud: a thin sheet that flares out into jets, with beads flying on from their tips. */
  const splash = (x: number, y: number, h: number, w: number, seed: number) => {
    const q = dice(seed),
      n = 9,
      jets = Array.from({ length: n }, (_, i) => {
        const t = (i / (n - 1)) * 2 - 1,
          l = h * (0.62 + q() * 0.45) * (1 - t * t * 0.45)
        return [x + t * w * 1.5, y - l, t, l] as const
      }),
      edge = jets.flatMap(([tx, ty, t, l], i) => [
        `${(tx - 3).toFixed(0)},${ty.toFixed(0)} ${(tx + 3).toFixed(0)},${(ty - 1).toFixed(0)}`,
        i < n - 1 ? `${(x + (t + 1 / n) * w * 1.22).toFixed(0)},${(y - l * 0.5).toFixed(0)}` : '',
      ]),
      sheet = soft(
        `${x - w * 0.9},${y}! ${edge.join(' ')} ${x + w * 0.9},${y}! ${x},${y + 9}`.replace(/ +/g, ' '),
      )
    return (
      oval(x, y + 2, w * 1.5, 10, '#e8b888', 'opacity=".6"') +
      lit(
        { ...sun, shade: '#3a1a30', depth: 0.4 },
        1.4,
        shape(sheet, linear(0, y - h, 0, y, [0, '#d8a068'], [0.6, '#a86c40'], [1, '#7a4a34'])),
        ...jets.map(([tx, ty, t, l]) =>
          many(2, k =>
            oval(
              tx + t * (8 + k * 15) + q() * 4,
              ty - l * 0.12 - k * l * 0.14 + t * t * k * 20,
              3.6 - k,
              4.4 - k,
              mud,
            ),
          ),
        ),
      ) +
      clip(
        sheet,
        ...jets.map(([tx, ty, t]) =>
          line(
            `M${x + t * w * 0.8} ${y}Q${x + t * w} ${(ty + y) / 2} ${tx} ${ty}`,
            '#f0c898',
            2,
            'opacity=".55"',
          ),
        ),
      )
    )
  }
  return (
    sky([0, '#7cc4f0'], [0.5, '#c4ecf4'], [0.8, '#fff8dc']) +
    glow(40, 40, 360, '#fffbe0', 0.95) +
    cloud(860, 130, 380, '#dfe8f6', '#8aa0c8', 6) +
    clip('M700 118H980V420H700Z', rain(4, 240, 0.2, 0.5)) +
    cloud(470, 74, 240, '#ffffff', '#b8d4ec', 11) +
    rainbow +
    // Soft hills behind, then the steep one.
    shape(
      soft('300,430! 480,350 640,380 800,330 980,360! 980,560! 300,560!'),
      linear(0, 330, 0, 440, [0, '#b8e08a'], [1, '#8acc6a']),
    ) +
    many(7, i => crown(i, 520 + i * 68, 372 - (i % 3) * 14, 46, 42, i % 2 ? '#6ab85a' : '#58a860')) +
    lit(sun, 4, shape(hill, linear(60, 170, 360, 440, [0, '#b4ea6a'], [0.5, '#74c850'], [1, '#3f9a58']))) +
    clip(
      hill,
      line('M206 172Q230 210 190 236T206 300T176 356T230 450', '#f4e0a8', 13),
      scatter(3, 60, q => oval(q() * 420, 200 + q() * 240, 9 + q() * 14, 3, '#e0f89a', 'opacity=".4"')),
    ) +
    crown(5, 96, 232, 54, 60, '#4aa850') +
    house +
    shape(
      soft('-20,430! 200,410 480,404 760,404 980,416! 980,560! -20,560!'),
      linear(0, 404, 0, H, [0, '#9adc5a'], [1, '#3f9a50']),
    ) +
    grass(4, 428, 20, '#7ac84e', 120).replace(/<rect[^>]*>/, '') +
    // Rim of wet earth, water, and everybody upside down in it.
    group(
      'translate(0 -3)',
      shape(puddle, '#6a3c30', 'stroke="#6a3c30" stroke-width="14" stroke-linejoin="round"'),
    ) +
    shape(puddle, radial(480, 440, 520, [0, '#c89058'], [0.5, mud], [1, '#6a3c34'])) +
    clip(
      puddle,
      group('translate(0 872) scale(1 -1)', `<g opacity=".34">${family.map(pig).join('')}</g>`),
      scatter(9, 60, q =>
        oval(
          q() * 960,
          424 + q() * 100,
          18 + q() * 50,
          1 + q() * 2,
          q() < 0.6 ? '#ffe8c0' : '#dff4ff',
          'opacity=".5"',
        ),
      ),
      blur(8, oval(250, 452, 150, 8, '#e8f8ff', 'opacity=".8"')),
    ) +
    family.map(({ at: [x] }) => ripples(x, 470, 86, '#f4d8b0')).join('') +
    splash(352, 462, 92, 62, 3) +
    splash(668, 470, 116, 84, 8) +
    pigs +
    splash(506, 490, 58, 56, 5) +
    splash(838, 474, 62, 42, 12) +
    splash(176, 496, 40, 40, 15) +
    // Drops in the air, near ones large.
    scatter(17, 60, q => {
      const [x, y, s] = [230 + q() * 680, 490 - q() ** 1.8 * 240, 1.8 + q() ** 3 * 5]
      return (
        oval(x, y, s, s * 1.2, mix(mud, '#6a3c30', q())) +
        oval(x - s * 0.3, y - s * 0.4, s * 0.3, s * 0.3, '#fff0d8')
      )
    }) +
    grass(8, 552, 34, '#2f8048', 110).replace(/<rect[^>]*>/, '') +
    scatter(2, 18, q => oval(q() * 960, 526 + q() * 10, 4, 4, ['#ffffff', '#ffe04a'][Math.floor(q() * 2)]!)) +
    vignette(0.24, '#2a4a6a')
  )
}
