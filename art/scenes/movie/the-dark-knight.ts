import { type Glow, haze, round } from '../form.ts'
import { tresses } from '../hair.ts'
import {
  beam,
  blur,
  clip,
  dark,
  glow,
  group,
  light,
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
import { both } from '../props.ts'
import { camera, disc, tile } from '../room.ts'

const lamp: Glow = { from: 262, sun: '#d8f0ff', shade: '#04061a', lit: 0.62, dim: 0.95 },
  night = '#12162a'

/** A tiled cell under one white lamp: a masked man with pointed ears leans on the steel table, fists first. Opposite him sits a purple coat with green, greasy hair; its owner's painted grin shows only in the dark mirror. */
export default function twoMasksAtOneTable(): string {
  // ---- wall and mirror ----
  const wall =
    rect(0, 0, 960, 540, linear(0, 0, 0, 540, [0, '#3a5a6e'], [0.6, '#24405a'], [1, '#101a34'])) +
    line(
      many(20, i => `M0 ${i * 30 + 8}H960`) + many(33, i => `M${i * 30 - 4} 0V540`),
      '#18304a',
      2,
      'opacity=".7"',
    ) +
    rect(76, 44, 808, 306, '#0c1428') +
    rect(84, 52, 792, 290, linear(84, 52, 700, 342, [0, '#16283c'], [0.5, '#27485c'], [1, '#0e1a30'])) +
    shape('M180 342L330 52H400L250 342Z', '#8ac0d8', 'opacity=".08"') +
    line('M84 342H876', '#7a9ab4', 3)

  // ---- what the mirror shows of the one who sits here ----
  const clown = group(
    'translate(372 190) rotate(5) scale(1.12)',
    round(lamp, 10, shape(soft('-120,150! -108,96 -50,70 50,70 108,96 120,150!'), '#5a2f8a')),
    shape('M-24 72L0 120L24 72Z', '#4a8a4a'),
    tresses(
      '#5a9a3e',
      [
        '-6,-76 -56,-70 -70,-20 -60,44',
        '-4,-78 -40,-66 -56,-20 -48,30',
        '4,-78 40,-66 54,-20 48,30',
        '8,-76 58,-70 70,-20 62,46',
      ],
      {
        count: 46,
        width: 9,
        stray: 5,
        cut: 0.3,
        deep: '#0c2a2a',
      },
    ),
    round(lamp, 8, shape(both('0,-66 34,-56 48,-24 46,10 34,42 14,62 0,64'), '#f0ece4')),
    // Black sockets, a red smile far beyond the lips.
    blur(
      2,
      many(2, i =>
        group(
          `scale(${i ? -1 : 1} 1)`,
          shape(soft('6,-12 14,-26 34,-24 42,-8 32,7 14,5'), '#141020'),
          line('M22 4q4 10 2 20', '#141020', 3, 'opacity=".5"'),
        ),
      ),
    ),
    many(2, i => oval(i ? -23 : 23, -9, 4.6, 3.6, '#f4f8ff') + oval(i ? -22 : 24, -9, 2, 2.6, '#141020')),
    line('M-4 12Q0 18 5 12', '#b0a8b4', 3),
    blur(1.2, shape(soft('-46,16! -26,30 0,33 26,30 48,12! 34,40 14,48 -14,48 -32,42'), '#d8202c')),
    line('M-30 36Q0 44 32 34', '#4a0c1c', 3),
    many(6, i => line(`M${-15 + i * 6} 36.500v4.600`, '#f0e0c8', 3.6)),
    tresses(
      '#6aae46',
      ['-20,-80 -32,-62 -36,-44 -30,-10', '0,-82 0,-66 -14,-50 -18,-24', '18,-80 34,-64 40,-44 34,-14'],
      { count: 9, width: 5, stray: 5, cut: 0.4, deep: '#0c2a2a' },
    ),
  )

  // ---- the masked man ----
  const arm = (s: number) =>
    group(
      `scale(${s} 1)`,
      // Upper arm, gauntlet with three fins, the fist on its knuckles.
      round(
        lamp,
        12,
        shape(soft('66,92 92,62 134,70 166,112 176,170 170,220! 112,220! 110,176 92,134'), night),
      ),
      shape(soft('150,196! 192,178 176,214! 196,212 172,240! 186,246 156,266!'), '#1a2038'),
      round(lamp, 10, shape(ribbon(points('142,186 134,240 122,290'), [66, 60, 48], 16, true), '#181e34')),
      line('M108 214Q136 224 166 212M106 250Q130 260 158 250', '#0c1022', 4),
      round(lamp, 6, shape(soft('94,286 104,270 140,270 154,288 152,318 134,328 104,328 92,312'), '#10142a')),
      many(4, i => round(lamp, 3, oval(101 + i * 14, 318, 8, 11, '#1c2340'))),
    )
  const cowl = both('0,-62 22,-64 34,-56! 47,-132! 60,-52! 64,-18 58,20 45,60! 37,42 33,22 16,12! 8,24 0,27'),
    knight =
      // Cape: folds that fall like a tent.
      round(
        lamp,
        16,
        shape(soft('-70,44! -150,70 -206,150 -236,420! 236,420! 206,150 150,70 70,44!'), '#0a0e1e'),
      ) +
      blur(
        3,
        many(6, i =>
          line(
            `M${(i - 2.5) * 44} 90Q${(i - 2.5) * 74} 200 ${(i - 2.5) * 92} 420`,
            '#4a5c86',
            5,
            'opacity=".5"',
          ),
        ),
      ) +
      round(lamp, 14, shape(both('0,50! 60,50 118,82 132,130 110,220 96,420! 0,420!'), night)) +
      round(
        { ...lamp, lit: 0.4 },
        5,
        shape(both('0,118! 30,108 84,112 100,140 84,180 40,196 0,192!'), '#13182c'),
      ) +
      line('M0 112V194M-70 214Q0 230 70 214M-62 244Q0 260 62 244', '#0c1022', 4) +
      round(lamp, 9, shape(soft('-44,40 -78,70 -60,96 0,108 60,96 78,70 44,40'), '#0c1020')) +
      // Chin first, then the mask over it.
      round(lamp, 7, shape(both('0,6! 38,10 40,36 31,60 14,74 0,75'), '#3a3450')) +
      line('M-17 49Q0 44 17 49', '#14102a', 4) +
      round(lamp, 7, shape(cowl, '#0e1222')) +
      many(2, i =>
        group(
          `scale(${i ? -1 : 1} 1)`,
          shape(soft('9,-6! 20,-16 38,-18! 36,-8 22,-3'), '#080a16'),
          shape(soft('15,-8! 24,-13 34,-14! 31,-8 22,-6'), '#eaf6ff'),
          line('M8-15Q22-24 42-26', '#46527a', 4),
        ),
      )

  // ---- the table: brushed steel with the glare of the lamp, and a hand of cards that are all the same ----
  const cam = camera({ eye: [0, 1.62, 0], tilt: 19.4 }),
    on = cam.sheet([0, 0.78, 1.5], [1, 0, 0], [0, 0, -1])
  const card = (x: number, y: number, turn: number) => {
    const [c, s] = [Math.cos(turn), Math.sin(turn)],
      at = cam.drape((u, v) => [x + u * c - v * s, 0.784, 1.5 - y - u * s - v * c])
    return (
      shape(at(tile(-0.052, -0.074, 0.112, 0.156)), '#060a1c', 'opacity=".6"') +
      shape(at(tile(-0.056, -0.08, 0.112, 0.16)), '#fff8ec') +
      line(at(tile(-0.049, -0.073, 0.098, 0.146)), '#8a2a8a', 1.4) +
      // A fool's cap with three bells, a white face, a grin.
      shape(
        at('M-.036 0C-.044-.04-.02-.056 0-.04C.02-.056 .044-.04 .036 0L.014-.012L0 0L-.014-.012Z'),
        '#7a2ab0',
      ) +
      shape(at('M-.012-.046C-.012-.07 .012-.07 .012-.046L0-.01Z'), '#3aa04a') +
      shape(
        at(disc(-0.037, 0.003, 0.006)) + at(disc(0.037, 0.003, 0.006)) + at(disc(0, -0.064, 0.006)),
        '#f0b02a',
      ) +
      shape(at(disc(0, 0.02, 0.023, 0.027)), '#f4e4e0') +
      shape(at(disc(-0.009, 0.012, 0.0045)) + at(disc(0.009, 0.012, 0.0045)), '#141020') +
      shape(at('M-.019 .024Q0 .04 .019 .024Q0 .054-.019 .024Z'), '#d8202c') +
      shape(at('M-.02 .048L0 .068L.02 .048L.03 .066H-.03Z'), '#7a2ab0')
    )
  }
  const table =
    shape(
      on(tile(-0.9, 0, 2, 1.3)),
      linear(0, 390, 0, 540, [0, '#7a98b8'], [0.5, '#a8c8dc'], [1, '#5a7896']),
    ) +
    clip(
      on(tile(-0.9, 0, 2, 1.3)),
      haze(560, 460, 330, 60, '#ffffff', 0.85),
      line(
        many(12, i => on(`M-.9 ${0.03 + i * 0.05}H1.1`)),
        '#ffffff',
        1.2,
        'opacity=".25"',
      ),
    ) +
    line(on('M-.9 0H1.1'), '#eafaff', 3)

  // ---- the back of the other one ----
  const coat = '#6a3aa8',
    other =
      round(
        lamp,
        20,
        shape(soft('-250,330! -226,190 -150,128 -60,100 60,100 150,128 222,190 250,330!'), coat),
      ) +
      line(
        'M0 130V330M-150 150Q-120 240-128 330M150 150Q120 240 128 330',
        dark(coat, 0.55),
        4,
        'opacity=".7"',
      ) +
      round(
        lamp,
        8,
        shape(soft('-84,120! -66,78 0,66 66,78 84,120! 40,112 0,108 -40,112'), light(coat, 0.12)),
      ) +
      round(lamp, 7, shape(soft('-40,30! 40,30! 46,92! 0,82 -46,92!'), '#d8c4bc')) +
      round(lamp, 14, shape(soft('0,-84 54,-66 74,-14 62,40 0,56 -62,40 -74,-14 -54,-66'), '#2c5a34')) +
      tresses(
        '#5a9a3e',
        [
          '4,-82 -60,-76 -86,-20 -78,40 -84,78',
          '4,-84 -40,-70 -56,-10 -50,44 -54,84',
          '4,-84 -12,-60 -18,0 -14,50 -20,90',
          '6,-84 22,-60 24,0 20,50 22,88',
          '6,-84 48,-70 58,-10 54,44 58,82',
          '6,-82 66,-76 88,-20 80,40 88,74',
        ],
        { count: 90, width: 12, stray: 9, cut: 0.34, deep: '#0c2030', sun: '#d8ff9a', sheen: 0.2, seed: 5 },
      )

  return (
    wall +
    clip(
      'M84 52H876V342H84Z',
      `<g opacity=".74">${clown}</g>`,
      // Half of the reflection drowns in the dark glass.
      rect(84, 52, 792, 290, linear(366, 0, 420, 0, [0, '#101f33', 0], [1, '#101f33', 0.82])),
      shape('M330 342L480 52H520L370 342Z', '#bfe4f4', 'opacity=".14"'),
    ) +
    beam([600, -30], [600, 470], 90, 720, '#d8f0ff', 0.5, 12) +
    glow(600, -20, 220, '#ffffff', 0.9) +
    group('translate(664 176)', knight) +
    table +
    blur(
      4,
      oval(546, 500, 52, 9, '#0c1430', 'opacity=".8"') + oval(782, 500, 52, 9, '#0c1430', 'opacity=".8"'),
    ) +
    card(0.21, 0.16, 0.24) +
    card(0.3, 0.19, -0.04) +
    card(0.385, 0.2, -0.36) +
    group('translate(664 176)', arm(-1), arm(1)) +
    group('translate(176 262) scale(1.06)', other) +
    vignette(0.55, '#04061a')
  )
}
