import { freeHand } from '../bodies.ts'
import { type Glow, haze, round } from '../form.ts'
import {
  beam,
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
  person,
  poses,
  radial,
  rect,
  ribbon,
  shape,
  soft,
  vignette,
} from '../kit.ts'
import { both } from '../props.ts'
import { camera, tile } from '../room.ts'
import { furry, rough } from '../surface.ts'

const morning: Glow = { from: 285, sun: '#ffe69a', shade: '#2c1430', lit: 0.85, dim: 0.85 },
  brown = '#a8683e',
  old = '#f0c4a0'

/** A table in a Brazilian railway station: a woman's old hand writes a letter, and a boy with his chin on the far edge watches every word; a wooden top and a bundle of letters lie between them, trains wait behind him, and through the end of the hall a figure with spread arms stands on its mountain. */
export default function whatShallIWrite(): string {
  const r = dice(1998),
    view = camera({ eye: [0, 1.5, 0], tilt: -3 }),
    edge = 344
  // ---- the hall: two trains, a roof of steel, the morning at its end ----
  const train = (s: 1 | -1, body: string) => {
    const on = s < 0 ? view.leftWall(-2.5, 3.9, 2.4) : view.rightWall(2.5, 3.9, 42),
      at = (z: number, w: number) => (s < 0 ? z : 39.6 - z - w)
    return (
      shape(on('M0 0H39.600V3.900H0Z'), body) +
      shape(on('M0 0H39.600V.5H0Z'), light(body, 0.45)) +
      shape(on('M0 2.300H39.600V2.700H0Z'), '#f4c83a') +
      shape(on('M0 3.400H39.600V3.900H0Z'), dark(body, 0.6)) +
      many(15, i => {
        const z = 0.5 + i * 2.6
        return i % 3 === 1
          ? shape(on(tile(at(z, 1.7), 0.75, 1.7, 2.7)), dark(body, 0.35)) +
              shape(
                on(tile(at(z + 0.14, 0.62), 1, 0.62, 1.1) + tile(at(z + 0.94, 0.62), 1, 0.62, 1.1)),
                '#ffe9a8',
              ) +
              line(on(`M${at(z, 1.7) + 0.85} .750V3.450`), dark(body, 0.7), 2.4)
          : shape(on(tile(at(z, 2), 0.95, 2, 1.1)), '#2a4a5c') +
              shape(on(tile(at(z + 0.2, 0.7), 1.05, 0.7, 0.9)), '#8ac8c0', 'opacity=".7"')
      })
    )
  }
  const arch = soft('326,330! 326,140 376,62 480,36 584,62 634,140 634,330!'),
    outside =
      shape(arch, linear(0, 50, 0, 300, [0, '#6ac4d0'], [0.7, '#ffeeb0'])) +
      clip(
        arch,
        haze(480, 210, 180, 120, '#fff8d8', 0.9),
        shape(soft('310,330! 380,250 424,172 462,128 480,120 498,128 536,178 584,250 650,330!'), '#5a9a7a'),
        shape(soft('480,120! 498,128 536,178 584,250 650,330! 480,330!'), '#3a7a68'),
        // The figure on the mountain.
        group(
          'translate(480 124) scale(1.2)',
          shape('M-7 2L-4-26H-31V-32L-5-36A5.500 6.500 0 1 1 5-36L31-32V-26H4L7 2Z', '#fffdf0'),
        ),
      ) +
      line(arch, '#4a3a44', 9) +
      line(arch, '#ffe69a', 2.4)
  const hall =
    rect(0, 0, 960, 400, linear(0, 0, 0, 400, [0, '#5a4450'], [1, '#c89a6a'])) +
    many(
      9,
      i =>
        line(`M${-120 + i * 150} -20L${340 + i * 35} 110`, '#2c1c2c', 7, 'opacity=".7"') +
        line(`M${-116 + i * 150} -20L${342 + i * 35} 110`, '#ffd890', 1.8, 'opacity=".5"'),
    ) +
    many(4, i => {
      const k = 1 - i * 0.22
      return line(
        `M${480 - 620 * k} ${200 - 150 * k}Q480 ${120 - 260 * k} ${480 + 620 * k} ${200 - 150 * k}`,
        '#2c1c2c',
        10 * k,
      )
    }) +
    outside +
    shape(view.floor(0, -2.5, 42)('M0 0H5V41H0Z'), linear(0, 220, 0, 400, [0, '#fff0c0'], [1, '#c8905c'])) +
    train(-1, '#2f8a94') +
    train(1, '#3a9a7a') +
    haze(480, 262, 240, 60, '#fff4c8', 0.85)
  const crowd = blur(
    1.6,
    many(13, i => {
      const z = 17 - i * 0.8,
        [x, y, h] = view.foot((i % 2 ? 1 : -1) * (0.5 + r() * 1.5), z, 1.6 + r() * 0.25)
      return person(
        x,
        y,
        h,
        i % 3
          ? poses.stand
          : {
              lean: 4,
              arms: [
                [-20, -8],
                [22, 34],
              ],
              legs: [
                [-18, -26],
                [20, 4],
              ],
            },
        ['#6a3a4a', '#3a4a6a', '#8a4a3a', '#4a6a5a'][i % 4]!,
        {
          hair: (['short', 'long', 'hat', 'bun'] as const)[i % 4],
          rim: '#fff0b0',
        },
      )
    }),
  )
  // A clock on a bracket.
  const clock = group(
    'translate(206 92) rotate(-2)',
    rect(-5, -110, 10, 60, '#3a2434'),
    round(morning, 7, oval(0, 0, 62, 62, '#3f6a6a')),
    oval(0, 0, 51, 51, '#fff8e4'),
    many(12, i => line('M0-46V-38', '#3a2434', i % 3 ? 2.6 : 5, `transform="rotate(${i * 30})"`)),
    line('M0 6V-33', '#2a1828', 5) + line('M-4 3L22-14', '#2a1828', 6),
    oval(0, 0, 5, 5, '#c83a2c'),
  )

  // ---- the boy behind the table; 0, 0 lies between his eyes ----
  const eye = (s: number) => {
    const ball = soft('-25,4! -12,-17 6,-20 25,-8! 20,14 0,18 -17,14')
    return group(
      `translate(${s * 40} 0) scale(${s} 1)`,
      shape(ball, '#fffaf0'),
      clip(
        ball,
        oval(-3 * s, 7, 15, 16, radial(-3 * s, 11, 17, [0, '#8a4a24'], [0.7, '#3a1c14'], [1, '#1c0e14'])),
        oval(-3 * s, 7, 7, 8, '#140a10'),
        oval(-8, 0, 4.4, 4.6, '#ffffff'),
      ),
      line('M-26 5Q-12-20 7-22Q20-19 28-5', '#1c0e14', 5),
      line('M-24-34Q4-52 34-36', '#1c1016', 9),
    )
  }
  const boy =
    round(morning, 9, shape(soft('-94,66! -60,40 0,30 60,40 94,66! 130,120 -130,120'), '#f0c83a')) +
    [-1, 1].map(s => round(morning, 6, oval(s * 104, 12, 15, 25, brown))).join('') +
    round(morning, 18, shape(both('0,-112 62,-98 98,-48 100,16 80,72 40,108 0,116'), brown)) +
    [-1, 1]
      .map(s => oval(s * 58, 44, 24, 16, radial(s * 58, 44, 24, [0, '#e8583a', 0.45], [1, '#e8583a', 0])))
      .join('') +
    line('M-12 42Q0 52 12 42', dark(brown, 0.35), 5) +
    furry(
      { length: 9, seed: 3 },
      round(
        morning,
        10,
        shape(
          soft(
            '-106,4! -116,-56 -76,-118 0,-136 76,-118 116,-56 106,4! 94,-30 84,-62! 50,-78 20,-66 -14,-80 -50,-66 -84,-58! -94,-30',
          ),
          '#2c1a20',
        ),
      ),
    ) +
    eye(-1) +
    eye(1)
  const fingers = (x: number, s: 1 | -1) =>
    group(
      `translate(${x} ${edge}) scale(${s} 1)`,
      freeHand(
        morning,
        brown,
        '-38,-10 -20,-24 14,-26 36,-14 38,4 0,8 -38,4',
        [
          ['-26,-8 -28,8 -27,26', [20, 20, 17], 0],
          ['-8,-12 -9,8 -8,32', [21, 21, 18], 0],
          ['11,-12 11,8 11,31', [21, 21, 18], 0],
          ['29,-8 30,8 29,24', [19, 19, 16], 0],
        ],
        { size: 6 },
      ),
    )

  // ---- on the table ----
  const table =
    rough(
      { grain: [190, 12], height: 0.5, from: 275, seed: 4, fine: 2 },
      shape(`M-20 ${edge}H980V560H-20Z`, linear(0, edge, 0, 540, [0, '#d8985a'], [1, '#8a4c34'])),
    ) +
    rect(-20, edge - 3, 1000, 8, '#ffe0a0') +
    haze(480, edge + 40, 420, 50, '#ffe9b0', 0.5)
  const paper = group(
    'translate(470 446) rotate(-5)',
    shape('M-150-46H134L176 96H-196Z', '#5a2c2c', 'opacity=".4" transform="translate(8 9)"'),
    shape('M-150-46H134L176 96H-196Z', linear(0, -46, 0, 96, [0, '#fffdf2'], [1, '#f0dcc0'])),
    many(7, i => {
      const y = -30 + i * 16,
        w = 136 + i * 6,
        end = i < 4 ? w - 16 : i === 4 ? 94 : -w
      let d = `M${-w} ${y}`
      for (let x = -w; x < end - 12; x += 11) d += `q${2 + r() * 3} ${-9 - r() * 5} 5 0t6 ${r() * 2 - 1}`
      return line(d, '#2c3a8a', 2.2)
    }),
  )
  const envelope = (x: number, y: number, turn: number) =>
    group(
      `translate(${x} ${y}) rotate(${turn})`,
      shape('M-76-34H76L84 34H-84Z', '#5a2c2c', 'opacity=".35" transform="translate(5 6)"'),
      shape('M-76-34H76L84 34H-84Z', '#fff8e8'),
      `<path d="M-76-34H76L84 34H-84Z" fill="none" stroke="#2f9a5a" stroke-width="8" stroke-dasharray="13 13" style="stroke-linecap:butt"/>`,
      `<path d="M-76-34H76L84 34H-84Z" fill="none" stroke="#f0c030" stroke-width="8" stroke-dasharray="13 13" stroke-dashoffset="13" style="stroke-linecap:butt"/>`,
      line('M-40-4H24M-40 10H6', '#2c3a8a', 3),
      rect(40, -22, 24, 22, '#3aa0b8'),
      oval(52, -11, 7, 7, '#f8d84a'),
    )
  const bundle =
    many(5, i => envelope(150 + (i % 2) * 9, 456 - i * 9, -9 + (i % 3) * 5)) +
    line('M144 386L156 456M72 426L232 415', '#c83a2c', 4.6) +
    line('M150 420q-22-16-26 0t26 0q24-18 28-4t-28 4', '#c83a2c', 4)
  // A wooden top with its string.
  const wood = both('0,-36 26,-32 40,-14 34,8 14,34 0,46!')
  const top = group(
    'translate(300 392) rotate(24) scale(1.1)',
    blur(5, oval(8, 42, 46, 9, '#3a1420', 'opacity=".6" transform="rotate(-24)"')),
    round(morning, 8, shape(wood, '#d8402c')),
    clip(wood, line('M-46-16Q0 2 46-16', '#f8d24a', 10), line('M-44 4Q0 22 44 4', '#2f9a5a', 8)),
    round(morning, 3, shape('M-6-34H6L5-52H-5Z', '#8a5430')),
    line('M0 44V54', '#c8d0dc', 4),
  )
  // The old hand with its pen.
  const pen = (a: Pt, b: Pt) =>
    round(
      morning,
      3,
      shape(ribbon([a, [(a[0] + b[0]) / 2, (a[1] + b[1]) / 2], b], [12, 13, 9], 8), '#24407c'),
    ) + shape(ribbon([b, [b[0] - 9, b[1] + 17]], [8, 1], 4), '#d8b048')
  const hand =
    pen([684, 340], [576, 462]) +
    freeHand(
      morning,
      old,
      '796,478 770,440 724,422 682,428 662,452 672,486 710,510 768,524',
      [
        ['740,474 780,488 830,506', [76, 66, 74]],
        ['690,498 650,508 624,494', [27, 25, 18], 0.2],
        ['682,484 636,490 606,472', [28, 26, 18], 0.2],
        ['690,440 652,428 620,440 596,458', [29, 26, 21, 16], -0.4],
        ['706,462 664,462 632,464 604,456', [34, 29, 23, 17], 0.4],
      ],
      { size: 8, nails: '#f8e0d4' },
    ) +
    // Veins, folds and a thin ring.
    line(
      'M760 452Q730 444 704 448M772 474Q736 464 712 468M776 496Q744 490 716 494M668 436q4 8 0 14M660 452q5 7 2 14',
      '#b87a68',
      2.6,
      'opacity=".6"',
    ) +
    line('M640 480q-6 11-2 22', '#f0c040', 5) +
    round(morning, 6, shape(soft('784,448! 822,450 840,520 820,560! 772,540! 790,500'), '#f4ece0')) +
    round(
      morning,
      14,
      shape(soft('1000,420! 900,430 812,446! 834,500 812,566! 840,600! 1000,600!'), '#7a4a8a'),
    ) +
    line('M860 452Q850 500 872 560M920 440Q912 500 940 560', '#3a1c4a', 5, 'opacity=".5"')
  return (
    hall +
    crowd +
    clock +
    [0, 1, 2]
      .map(i => beam([250 + i * 190, -30], [120 + i * 230, 420], 40, 130, '#fff0b0', 0.34, 9))
      .join('') +
    group(`translate(480 ${edge - 56}) scale(.96)`, boy) +
    table +
    fingers(336, 1) +
    fingers(626, -1) +
    bundle +
    top +
    paper +
    hand +
    many(20, () => oval(r() * 960, r() * 330, 1.2 + r() * 1.8, 1.2 + r() * 1.8, '#fff8d0', 'opacity=".7"')) +
    glow(480, 120, 260, '#fff4c0', 0.25) +
    vignette(0.42, '#200c1c')
  )
}
