import { type Lamp, pose } from '../actors.ts'
import { attire, freeHand } from '../bodies.ts'
import { figure } from '../figure.ts'
import { type Glow, haze, round } from '../form.ts'
import {
  blur,
  dark,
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
  toned,
  vignette,
} from '../kit.ts'
import { bicycle } from '../props.ts'
import { camera, joints, tile } from '../room.ts'
import { furry, rough, worn } from '../surface.ts'
import { fade } from '../toon.ts'

/** Low sun at the end of the street: everybody on it is dark with a bright edge. */
const sun: Glow = { from: 280, sun: '#ffffff', shade: '#0c0a10', lit: 0.8, dim: 0.95 },
  lamp: Lamp = { from: [0.2, -0.98], rim: '#ffffff', shade: '#0c0a10', depth: 0.6, edge: 1 }

/** Rome after the war, from behind: a father and his small son hold each other by the hand, and between them, against the low sun, the thief rides away on their bicycle. */
export default function handInHand(): string {
  const view = camera({ eye: [0, 1.35, 0], tilt: 1 })
  // ---- the street: house fronts with shutters on both sides ----
  const house = (s: 1 | -1, i: number) => {
    const near = 10 + i * 7,
      on = s < 0 ? view.leftWall(-6.4, 13, near) : view.rightWall(6.4, 13, near + 7),
      tone = ['#6c686e', '#848086', '#a09ca2', '#bcb8be'][i]!
    return (
      shape(on('M0 0H7V13H0Z'), tone) +
      shape(on('M0 0H7V.5H0ZM0 8.600H7V8.900H0Z'), '#e8e4e4', 'opacity=".5"') +
      many(3, j =>
        many(3, k => {
          const [x, y] = [0.7 + j * 2.15, 1.3 + k * 2.5]
          return (
            shape(on(tile(x, y, 1.3, 1.7)), dark(tone, 0.6)) +
            line(on(many(6, m => `M${x + 0.08} ${y + 0.2 + m * 0.26}h1.14`)), tone, 1.6, 'opacity=".8"') +
            shape(on(tile(x - 0.1, y + 1.7, 1.5, 0.14)), '#e4e0e0', 'opacity=".6"')
          )
        }),
      ) +
      many(2, j =>
        shape(on(`M${1 + j * 3} 13V10.400Q${2 + j * 3} 9.100 ${3 + j * 3} 10.400V13Z`), dark(tone, 0.7)),
      )
    )
  }
  const street =
    rect(0, 0, 960, 540, linear(0, 0, 0, 300, [0, '#b0acb0'], [1, '#ffffff'])) +
    glow(490, 200, 330, '#ffffff', 1) +
    // A dome at the end.
    shape(soft('430,296! 434,214 462,180 486,172 510,180 538,214 542,296!'), '#cfcbd0') +
    rect(481, 148, 10, 28, '#cfcbd0') +
    many(4, i => house(-1, 3 - i) + house(1, 3 - i)) +
    rough(
      { grain: [60, 12], height: 0.4, from: 275, seed: 3, fine: 2 },
      shape(
        view.floor(0, -6.4, 60)('M0 0H12.800V58.800H0Z'),
        linear(0, 290, 0, 540, [0, '#fbf8f8'], [0.3, '#a8a4a8'], [1, '#3c383e']),
      ),
    ) +
    line(view.floor(0, -6.4, 60)(joints(0, 30, 12.8, 28, 1.6, 0.9, 0.5)), '#1c1a20', 1.4, 'opacity=".35"') +
    line(view.floor(0, 0, 60)('M-1.100 0V58M.5 0V58'), '#ffffff', 2.6, 'opacity=".8"') +
    haze(490, 302, 170, 26, '#ffffff', 0.9)

  // ---- the thief, and the shadow that points at them ----
  const thief = group(
    'translate(-20 -66)',
    figure(0, 0, 150, pose(13, [24, 52], [30, 52], [78, -8, 1, 0.94], [40, -24, 1, 0.96], -6), {
      view: 'side',
      on: 'hips',
      lamp,
      top: '#3a363c',
      legs: '#26242a',
      shoes: '#121014',
      skin: '#8a868a',
      hair: '#1a181c',
      mood: 'none',
      hat: shape(soft('9.6,-4.6 6,-8.6 0,-10.6 -6,-9 -8.4,-4.4 -7,-2.6 0,-4 5,-4.2'), '#1c1a20'),
    }),
  )
  const ride = group(
      'translate(498 306) scale(1.42)',
      bicycle(lamp, '#1c1a20', { rim: '#ffffff', rider: thief }),
    ),
    shadow = fade(
      0.6,
      blur(
        2.4,
        group(
          'translate(498 352) skewX(-12) scale(1.5 -.62)',
          `<g fill="none" stroke="#16141a" stroke-width="6"><circle cx="-52" cy="-33" r="33"/><circle cx="52" cy="-33" r="33"/></g>`,
          line('M-52-33L-2-29L-18-83L34-81L-2-29M52-33L30-97', '#16141a', 7),
          shape(soft('-34,-96! -10,-150 24,-190 44,-176 34,-120 8,-90!'), '#16141a'),
        ),
      ),
    )

  // ---- father and son, cut by the edge of the picture ----
  const cloth = '#5a565c',
    wool = '#77737a',
    father =
      attire(
        sun,
        cloth,
        soft('-40,160! 20,132 90,120 150,116 210,122 272,144 306,196 300,300 290,420 296,600! -40,600!'),
        [['252,186 330,262 386,330 436,392', [92, 92, 70, 50]]],
        17,
      ) +
      line(
        'M150 132Q160 320 150 560M60 200Q80 330 50 540M276 250Q262 400 276 560',
        '#1c1a20',
        4,
        'opacity=".45"',
      ) +
      // A patch on the elbow, sewn with large stitches.
      round(sun, 3, shape(soft('322,240! 360,276 386,312! 360,334 326,300 304,268!'), '#86828a')) +
      line('M322 240L386 312L360 334L304 268Z', '#e8e4e8', 2.4, 'stroke-dasharray="6 6"') +
      round(sun, 9, shape(soft('90,70! 196,70! 206,138 150,152 84,138!'), '#a09a9c')) +
      round(sun, 9, shape(soft('76,10! 212,10! 214,60 196,92 146,104 94,92 74,60'), '#221f26')) +
      round(sun, 5, shape(soft('84,118! 146,130 212,116! 222,146 146,162 76,148!'), '#46424a')) +
      // The hat.
      round(sun, 10, shape(soft('66,22! 70,-60 220,-60 224,22!'), '#3a363e')) +
      rect(66, -4, 158, 24, '#16141a') +
      round(sun, 7, shape(soft('16,26 60,8 146,18 232,8 276,28 226,46 146,52 66,46'), '#46424a')),
    son =
      attire(
        sun,
        wool,
        soft('690,420! 700,362 740,336 800,326 858,338 900,372 916,450 914,600! 700,600!'),
        [['732,376 668,412 608,424 546,404', [66, 66, 54, 40]]],
        14,
      ) +
      line('M806 346V560M700 470Q806 492 916 468', '#2a272e', 4, 'opacity=".5"') +
      round(sun, 4, shape(soft('694,478! 806,500 918,476! 918,502! 806,526 694,504!'), '#4c484f')) +
      oval(806, 512, 8, 8, '#d8d4d8') +
      round(sun, 7, shape(soft('770,286! 834,286! 842,340 802,350 762,340!'), '#a8a2a4')) +
      // A scarf, wound once.
      round(sun, 7, shape(soft('742,328! 802,346 862,326! 870,354 802,376 736,356!'), '#d8d4d8')) +
      line('M752 340Q802 360 858 338', '#6a666e', 3) +
      [736, 868].map(x => round(sun, 4, oval(x, 246, 11, 18, '#b8b2b4'))).join('') +
      furry(
        { length: 5, seed: 5, height: 0.7 },
        round(
          sun,
          12,
          shape(
            soft('802,158 846,168 872,204 872,256 850,298 802,312 754,298 732,256 732,204 758,168'),
            '#2c292f',
          ),
        ),
      ) +
      line(
        'M790 164Q776 200 780 300M812 164Q836 210 828 300M770 176Q750 220 756 280M836 176Q858 220 850 278',
        '#6a666e',
        2.4,
        'opacity=".6"',
      )

  // ---- the two hands ----
  const small = freeHand(
      sun,
      '#dcd6d6',
      '572,386 544,372 512,378 496,398 500,424 528,434 560,430',
      [
        ['548,408 566,410 584,412', [44, 40, 40]],
        ['516,388 488,380 470,392', [17, 16, 13]],
        ['514,400 484,396 468,408', [17, 16, 13]],
        ['516,412 488,412 472,422', [17, 16, 13]],
      ],
      { size: 6 },
    ),
    large = freeHand(
      sun,
      '#c8c2c2',
      '418,364 450,356 486,372 504,396 500,424 474,438 438,420 410,396',
      [
        ['440,394 424,378 410,362', [56, 50, 50]],
        ['478,430 506,446 534,436', [25, 23, 18], -0.3],
        ['488,418 520,428 546,416', [26, 24, 19], -0.3],
        ['494,402 526,408 552,394', [26, 24, 19], -0.3],
        ['488,386 518,388 544,374', [25, 23, 18], -0.3],
        ['452,372 490,352 526,352', [30, 26, 20], -0.4],
      ],
      { size: 7 },
    )
  return toned(
    '#100e12',
    '#fffaf0',
    street,
    shadow,
    ride,
    father,
    son,
    small,
    large,
    round(sun, 6, shape(soft('398,326! 436,358! 404,394! 366,360!'), '#4c484f')),
    round(
      sun,
      5,
      shape(soft('574,386! 604,384! 608,438! 578,438!'), '#5c585f'),
      round(
        sun,
        4,
        shape(ribbon(points('556,398 530,384 504,384'), [20, 18, 15], 14, true), '#dcd6d6') +
          oval(504, 384, 7.5, 7.5, '#dcd6d6'),
      ),
    ),
    vignette(0.5, '#000000'),
    worn(3, 0.3),
  )
}
