import { type Lamp, pose } from '../actors.ts'
import { attire, hand } from '../bodies.ts'
import { figure } from '../figure.ts'
import { type Glow, haze, relief, round } from '../form.ts'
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
  mix,
  oval,
  radial,
  rect,
  ridge,
  shape,
  sky,
  soft,
  stars,
  vignette,
} from '../kit.ts'
import { both, pair } from '../props.ts'
import { rough } from '../surface.ts'
import { fade, scatter, spark } from '../toon.ts'

const dusk: Glow = { from: 322, sun: '#ffe0a0', shade: '#1c1244', lit: 0.9, dim: 0.95 },
  lamp: Lamp = { from: [0.75, -0.65], rim: '#ffe8b0', shade: '#2a1444', depth: 0.55 },
  blue = '#2a74c8',
  skin = '#e0b080'

/** A starship seen from below: a disc, a body under it and two long engines on struts; about 300 wide. */
function ship(): string {
  const hull = '#b8b4c8',
    light2: Glow = { from: 60, sun: '#ffd8a0', shade: '#2a1c4c', lit: 0.7, dim: 0.8 }
  const engine = (x: number, y: number) =>
    round(
      light2,
      3,
      shape(
        soft(`${x},${y - 6}! ${x + 150},${y - 9} ${x + 164},${y}! ${x + 150},${y + 8} ${x},${y + 6}!`),
        hull,
      ),
    ) +
    glow(x + 160, y, 36, '#ff7a4a', 0.9) +
    oval(x + 159, y, 7, 8, '#ff9a5a') +
    line(`M${x + 16} ${y + 2}H${x + 120}`, '#7ae0ff', 3)
  return (
    engine(-150, -42) +
    line('M-74-38L-40 22', dark(hull, 0.3), 9) +
    engine(-136, 4) +
    line('M-64 6L-36 26', dark(hull, 0.2), 9) +
    round(light2, 5, shape(soft('-104,26! -60,16 20,16 44,28 20,42 -60,42!'), hull)) +
    oval(40, 29, 9, 11, '#ffc070') +
    line('M10 18L40-8', hull, 18) +
    round(light2, 7, oval(96, -16, 116, 27, hull)) +
    `<ellipse cx="96" cy="-14" rx="84" ry="17" fill="none" stroke="#7a7494" stroke-width="2"/>` +
    oval(96, -8, 30, 9, light(hull, 0.2)) +
    oval(96, -6, 12, 4.4, '#fff2c8') +
    many(15, i =>
      oval(96 + Math.cos(i * 0.2 + 0.16) * 104, -10 + Math.sin(i * 0.2 + 0.16) * 19, 2.2, 1.6, '#fff6c0'),
    )
  )
}

/** On a red desert planet a man in a blue uniform with pointed ears, seen from behind, raises his hand with the fingers parted in the middle to a disc-shaped starship; beside him a captain in gold dissolves into sparks. */
export default function partedFingers(): string {
  const r = dice(1966)
  const land =
    sky([0, '#2c1450'], [0.28, '#8a2450'], [0.52, '#e8603c'], [0.74, '#ffc870']) +
    stars(4, 70, 190) +
    // A neighbour world with its ring hangs in the evening.
    group(
      'translate(196 118) rotate(-18)',
      oval(0, 0, 84, 84, linear(-60, -60, 60, 60, [0, '#7a3a6a'], [0.6, '#c8607a'], [1, '#ffb090'])),
      clip(
        soft('-84,0 -59,-59 0,-84 59,-59 84,0 59,59 0,84 -59,59'),
        many(5, i => rect(-90, -66 + i * 30, 180, 11, '#5a1c50', 'opacity=".3"')),
      ),
      `<path d="M-80-16C-190 6-150 34 0 26S190-16 82-22" fill="none" stroke="#ffd0a0" stroke-width="7" opacity=".75"/>`,
    ) +
    haze(760, 400, 520, 150, '#fff0b0', 0.8) +
    ridge(8, 404, 90, '#b8465a', '#e88a60', true) +
    // Needles of rock.
    rough(
      { grain: [30, 60], height: 0.34, seed: 4, from: 322 },
      [
        '-20,560! -20,250 14,226! 60,240 84,330 110,420 150,560!',
        '800,560! 822,430 836,300 858,236! 890,220 922,300 936,400 980,440! 980,560!',
        '330,560! 352,470 372,410 394,398! 420,440 440,560!',
      ]
        .map((d, i) => shape(soft(d), ['#7a2a48', '#8a3448', '#a84450'][i]!))
        .join(''),
    ) +
    shape(
      soft('-20,452! 200,436 480,452 760,434 980,450! 980,560! -20,560!'),
      linear(0, 436, 0, 540, [0, '#f08a50'], [1, '#6a1c44']),
    ) +
    many(16, i => {
      const [x, y, s] = [r() * 960, 462 + r() * 70, 5 + r() * 13]
      return oval(x, y, s * 1.4, s * 0.7, i % 2 ? '#8a2c48' : '#c85a48')
    })

  // ---- the captain, half gone ----
  const [cx, cy] = [214, 484],
    captain =
      glow(cx, cy - 130, 190, '#ffe8a0', 0.6) +
      blur(
        9,
        rect(
          cx - 50,
          200,
          100,
          290,
          linear(0, 190, 0, 490, [0, '#fff6c8', 0], [0.4, '#fff6c8', 0.6], [1, '#ffe08a', 0.4]),
        ),
      ) +
      fade(
        0.8,
        figure(cx, cy, 268, pose(0, [-10, -6], [12, 96, 1, 0.9], [-5, -3], [5, 3]), {
          lamp,
          skin: '#f0bc94',
          hair: '#7a4a2c',
          mood: 'calm',
          turn: 0.4,
          top: '#e8b02c',
          legs: '#1c1828',
          boots: '#14101c',
          shoes: '#14101c',
        }),
      ) +
      scatter(6, 150, q => {
        const t = q(),
          s = 1.4 + q() ** 3 * 6
        return q() < 0.3
          ? spark(cx + (q() + q() - 1) * 58, cy - t * 280, s * 2.4, '#ffffff')
          : oval(cx + (q() + q() - 1) * 62, cy - t * 290, s * 0.7, s, q() < 0.5 ? '#fff6c0' : '#ffc84a')
      })

  // ---- the man in blue ----
  const hair = '#17121e',
    man =
      attire(
        dusk,
        blue,
        both('0,318 60,324 104,344 168,372 196,430 206,560! 0,560!'),
        [['130,430 200,500 262,470 276,398', [96, 112, 98, 80]]],
        18,
      ) +
      relief(
        dusk,
        16,
        8,
        shape(soft('20,380 90,384 140,420 120,500 40,520'), '#ffffff', 'opacity=".4"'),
        shape(soft('-20,380 -90,384 -140,420 -120,500 -40,520'), '#ffffff', 'opacity=".4"'),
      ) +
      round(dusk, 9, shape(both('0,230 46,236 48,312 66,340 0,352'), mix(skin, '#5a2a4a', 0.2))) +
      round(dusk, 5, shape(both('0,324 52,312 66,330 60,350 0,362'), '#17121e')) +
      // Ears that end in a point.
      pair(
        () =>
          round(
            dusk,
            5,
            shape(soft('70,206! 84,178 104,146 122,122! 122,160 112,200 94,234 74,240!'), skin),
          ) +
          line(
            'M86 220Q90 180 114 146M96 218Q104 194 110 176',
            mix(skin, '#6a2440', 0.55),
            3,
            'opacity=".6"',
          ),
      ) +
      round(dusk, 15, shape(both('0,70 52,78 86,118 90,180 84,236! 70,232 64,262! 40,272 0,274'), hair)) +
      many(17, i =>
        line(
          `M${(i - 8) * 3} 74Q${(i - 8) * 13} 130 ${(i - 8) * 8.4} ${262 - Math.abs(i - 8) * 2}`,
          i % 3 ? '#4a4468' : '#0c0814',
          2.2,
          'opacity=".5"',
        ),
      )
  const arm =
    group(
      'translate(748 380) rotate(-86) scale(2.1)',
      hand(lamp, skin, {
        fingers: [
          [-13, 0],
          [-12, 0.5],
          [15, -0.5],
          [16, 0],
        ],
        thumb: [-58, 10],
      }),
    ) +
    // Gold braid round the cuff.
    round(dusk, 6, shape(soft('698,386! 746,396 792,382! 790,420 784,440 706,440 700,420'), blue)) +
    line('M699 397Q746 408 791 394M700 411Q746 422 790 408', '#ffd860', 5)
  return (
    land +
    group('translate(706 74) rotate(-6) scale(.86)', ship()) +
    captain +
    group('translate(470 0)', man) +
    glow(760, 220, 230, '#ffe8a8', 0.4) +
    arm +
    blur(30, rect(0, 500, 960, 60, '#3a1040', 'opacity=".4"')) +
    rect(0, 0, 960, 540, radial(740, 260, 700, [0.5, '#3a0c44', 0], [1, '#3a0c44', 0.4])) +
    vignette(0.4, '#14082c')
  )
}
