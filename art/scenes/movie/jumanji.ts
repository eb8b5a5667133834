import { hand } from '../bodies.ts'
import { type Glow, haze, round } from '../form.ts'
import {
  blur,
  clip,
  dark,
  dice,
  elephant,
  glow,
  group,
  light,
  line,
  linear,
  many,
  oval,
  type Pt,
  points,
  poly,
  radial,
  rect,
  ribbon,
  shape,
  soft,
  vignette,
} from '../kit.ts'
import { dashes } from '../props.ts'
import { camera, disc, tile } from '../room.ts'
import { patchy, rough } from '../surface.ts'

const lamp: Glow = { from: 300, sun: '#ffe0a0', shade: '#160c30', lit: 0.9, dim: 0.95 },
  jade: Glow = { from: 95, sun: '#7affb0', shade: '#120c2c', lit: 0.9, dim: 0.9 }

/** A die in the air: three of its faces, `s` long at the edge. */
function die(x: number, y: number, s: number, turn: number, faces: [number, number, number]): string {
  const pips: Record<number, Pt[]> = {
    1: [[0, 0]],
    2: [
      [-1, -1],
      [1, 1],
    ],
    3: [
      [-1, -1],
      [0, 0],
      [1, 1],
    ],
    4: [
      [-1, -1],
      [1, -1],
      [-1, 1],
      [1, 1],
    ],
    5: [
      [-1, -1],
      [1, -1],
      [0, 0],
      [-1, 1],
      [1, 1],
    ],
    6: [
      [-1, -1],
      [1, -1],
      [-1, 0],
      [1, 0],
      [-1, 1],
      [1, 1],
    ],
  }
  const face = (matrix: string, color: string, n: number) =>
    group(
      `matrix(${matrix})`,
      rect(-50, -50, 100, 100, color, 'rx="13"'),
      pips[n]!.map(
        ([a, b]) => oval(a * 27, b * 27, 10, 10, '#3a1420') + oval(a * 27 + 2, b * 27 + 3, 6, 6, '#6a3a3c'),
      ).join(''),
    )
  return group(
    `translate(${x} ${y}) rotate(${turn}) scale(${s / 100})`,
    round(
      lamp,
      7,
      shape(
        'M0-104L90-52V52L0 104L-90 52V-52Z',
        '#d8c49a',
        'stroke="#d8c49a" stroke-width="9" stroke-linejoin="round"',
      ),
    ),
    face('.87 .5 -.87 .5 0 -50', '#fff8e0', faces[0]),
    face('.87 .5 0 1 -43.5 25', '#f0dcb0', faces[1]),
    face('.87 -.5 0 1 43.5 25', '#c8a878', faces[2]),
  )
}

/** The head of a rhino that comes to the left, 450 wide; its eye lies at 0, 0. */
function rhino(): string {
  const hide = '#8a86a0',
    fold = '#3a3454',
    head = soft(
      '-204,150 -212,110 -210,46 -186,10 -150,-8 -104,-22 -60,-52 -10,-84 44,-108 100,-120 180,-150 320,-190! 340,400! 200,360 110,270 30,206 -50,190 -120,190 -180,178',
    )
  const horn = (d: string) => round(lamp, 9, shape(soft(d), '#e8dcc0'))
  return (
    round(lamp, 8, shape(soft('112,-110! 96,-176 118,-214 150,-196 158,-150 146,-110!'), '#7a7690')) +
    shape(soft('122,-126! 112,-172 124,-194 140,-180 142,-140!'), '#5a4a68') +
    horn('-92,-24! -96,-74 -84,-116! -58,-88 -42,-54!') +
    rough({ grain: [46, 30], height: 0.75, seed: 6 }, round(lamp, 30, shape(head, hide))) +
    round(lamp, 8, shape(soft('24,-96! 0,-160 14,-206 50,-196 72,-150 70,-104!'), hide)) +
    shape(soft('32,-108! 16,-156 26,-184 44,-176 56,-120!'), '#6a5474') +
    horn('-196,30! -222,-40 -226,-110 -206,-186! -178,-120 -146,-60 -124,-12!') +
    line(
      'M-204 8Q-172 14-134-6M-210-24Q-184-12-148-28M-214-60Q-196-50-168-62',
      '#b8a48c',
      4,
      'opacity=".8"',
    ) +
    // Skin round the eye, folds of the cheek, mouth, nostril.
    round(lamp, 5, oval(0, 0, 34, 27, '#7a7692')) +
    shape(soft('-22,4! -8,-13 12,-12 24,2! 8,13 -8,13'), '#fff4d0') +
    oval(-3, 0, 11, 12, '#5a2c14') +
    oval(-4, 0, 5.4, 7, '#14080c') +
    oval(-8, -4, 3, 3, '#ffffff') +
    line('M-25 4Q-8-17 14-14T28 2', fold, 6) +
    line('M-34-20Q0-42 36-18M-28 26Q4 40 36 22M-26 36Q10 52 44 32', fold, 4, 'opacity=".6"') +
    line(
      'M70-70Q40 40 96 150M124-90Q96 40 160 190M-70 20Q-50 60-64 100M-90 26Q-76 60-86 90',
      fold,
      7,
      'opacity=".45"',
    ) +
    line('M-206 112Q-150 132-96 122T-44 96', fold, 7) +
    oval(-172, 66, 17, 11, '#241a3a', 'transform="rotate(-24 -172 66)"')
  )
}

/** The fields of a track. */
const fields = (d: string) =>
  dashes(d, '#c8502c', 33, '19 57') +
  dashes(d, '#2c8a6a', 33, '19 57', 'stroke-dashoffset="38"') +
  dashes(d, '#8a4a2c', 33, '2 17')

/** Dice fly over an open board game whose glass eye glows green; behind it the bookshelves burst, and a rhino runs straight into the room. */
export default function nextThrow(): string {
  const r = dice(1995),
    cam = camera({ eye: [0, 0.5, -1.32], tilt: 10 }),
    on = cam.floor(),
    mid = cam.at(0, 0, 0.02),
    s = cam.size(0, 0, 0.02)
  // ---- shelves ----
  const book = (x: number, y: number, w: number, h: number, turn = 0) => {
    const c = ['#8a2c3c', '#2c5a7a', '#c88a3c', '#3a6a4c', '#6a3a7a', '#a85a34'][Math.floor(r() * 6)]!
    return group(
      `translate(${x} ${y}) rotate(${turn})`,
      rect(0, -h, w, h, linear(0, 0, w, 0, [0, light(c, 0.15)], [1, dark(c, 0.4)]), 'rx="2"'),
      rect(0, -h * 0.84, w, 4, '#f0c870'),
      rect(0, -h * 0.2, w, 3, '#f0c870'),
    )
  }
  const shelves = many(4, j => {
    let [x, art] = [-10, '']
    while (x < 970) {
      const w = 14 + r() * 16
      art += book(x, 84 + j * 100, w, 62 + r() * 22)
      x += w + 1
    }
    return art + rect(-10, 84 + j * 100, 980, 13, '#6a3424') + rect(-10, 84 + j * 100, 980, 3, '#c87a4a')
  })
  const hole = poly(
    Array.from({ length: 30 }, (_, i): Pt => {
      const a = (i / 30) * 6.283,
        d = i % 2 ? 1 : 0.78 + r() * 0.12
      return [Math.round(630 + Math.cos(a) * 350 * d), Math.round(150 + Math.sin(a) * 215 * d)]
    }),
  )
  const track =
    'M-.46-.2C-.3-.34-.34-.06-.2-.1M.46-.2C.3-.34 .34-.06 .2-.1M-.5 .2C-.36 .02-.36 .32-.17 .11M.5 .2C.36 .02 .36 .32 .17 .11'
  const piece = (x: number, z: number, h: number, color: string, flip = false) => {
    const [px, py] = cam.at(x, 0, z)
    return (
      blur(4, oval(px + 8, py + 3, h * 0.66, h * 0.16, '#120a20', 'opacity=".6"')) +
      round(jade, 4, oval(px, py, h * 0.5, h * 0.15, dark(color, 0.2))) +
      round(jade, 5, elephant(px - (flip ? -1 : 1) * h * 0.62, py - 3, h, color, flip))
    )
  }
  return (
    rect(0, 0, 960, 540, '#2a1624') +
    shelves +
    rect(0, 0, 960, 400, '#160c24', 'opacity=".35"') +
    // ---- the hole, daylight and dust of the jungle behind it ----
    shape(hole, '#3a1c1c') +
    group(
      'translate(9 8) scale(.985)',
      clip(
        hole,
        rect(0, 0, 960, 400, linear(0, 0, 0, 400, [0, '#fff0b0'], [1, '#e8a04a'])),
        haze(700, 90, 300, 170, '#ffffff', 0.8),
        many(8, i =>
          line(
            `M${330 + i * 84} 0q${20 - i * 6} 190 ${-10 + i * 5} 400`,
            '#7a9a4a',
            9 + (i % 3) * 8,
            'opacity=".55"',
          ),
        ),
      ),
    ) +
    group('translate(650 160) scale(.94)', rhino()) +
    many(15, i => {
      const a = 2.6 + (i / 15) * 3.9,
        d = 1 + r() * 0.25
      return book(
        610 + Math.cos(a) * 330 * d,
        190 + Math.sin(a) * 190 * d,
        22 + r() * 12,
        62 + r() * 20,
        r() * 360,
      )
    }) +
    // ---- carpet, dust, board ----
    shape(
      cam.flat([-4, 0, 0.75], [4, 0, 0.75], [4, 0, -0.7], [-4, 0, -0.7]),
      linear(0, 330, 0, 540, [0, '#8a2c3c'], [1, '#4a1430']),
    ) +
    haze(720, 334, 420, 44, '#f4dcb4', 0.95) +
    patchy({ grain: [150, 80], cover: 0.6, edge: 2.6, seed: 3 }, haze(680, 336, 480, 84, '#fff0d0', 1)) +
    blur(12, shape(on('M-.72-.42H.72V.44H-.72Z'), '#120818', 'opacity=".7"')) +
    rough({ grain: [70, 12], height: 0.35, seed: 2 }, shape(on('M-.66-.38H.66V.36H-.66Z'), '#a8602c')) +
    line(on('M-.66-.38H.66V.36H-.66Z'), '#f0b06a', 4) +
    rough({ grain: [90, 14], height: 0.4, seed: 5 }, shape(on(tile(-0.58, -0.32, 1.16, 0.62)), '#6a3420')) +
    line(on(tile(-0.58, -0.32, 1.16, 0.62)), '#3a1818', 5) +
    // Leaves carved into the corners, four tracks of ivory that wind to the middle.
    many(4, i => {
      const [a, b] = [i % 2 ? 1 : -1, i > 1 ? 1 : -1]
      return many(5, k => {
        const t = 0.2 + k * 0.34,
          [x, z] = [a * 0.55, b * 0.29]
        return shape(
          on(
            `M${x} ${z}Q${x - a * Math.cos(t) * 0.1 - 0.02} ${z - b * Math.sin(t) * 0.1} ${x - a * Math.cos(t) * 0.17} ${z - b * Math.sin(t) * 0.16}Q${x - a * Math.cos(t) * 0.08 + 0.02} ${z - b * Math.sin(t) * 0.09} ${x} ${z}Z`,
          ),
          '#c8843c',
        )
      })
    }) +
    line(on(track), '#2c1218', 42) +
    line(on(track), '#fff0cc', 33) +
    fields(on(track)) +
    shape(on(disc(0, -0.01, 0.22, 0.2)), '#2c1218') +
    shape(on(disc(0, -0.01, 0.205, 0.185)), '#d8984a') +
    // The glass eye: mist turns in it.
    glow(mid[0], mid[1], 330, '#3affa0', 0.65) +
    round(
      jade,
      10,
      oval(
        mid[0],
        mid[1] - s * 0.035,
        s * 0.15,
        s * 0.11,
        radial(
          mid[0],
          mid[1],
          s * 0.16,
          [0, '#f0fff0'],
          [0.35, '#7affb0'],
          [0.75, '#1ca868'],
          [1, '#0c5a44'],
        ),
      ),
    ) +
    line(
      `M${mid[0] - 70} ${mid[1] - 22}q30-44 84-30t40 34q-30 24-64 6t-16-24q20-8 30 4`,
      '#f4fff4',
      6,
      'opacity=".75"',
    ) +
    shape(
      soft(
        `${mid[0] - 70},${mid[1] - 56}! ${mid[0] - 20},${mid[1] - 84} ${mid[0] + 50},${mid[1] - 74}! ${mid[0]},${mid[1] - 68}`,
      ),
      '#ffffff',
      'opacity=".7"',
    ) +
    piece(-0.29, -0.21, 66, '#fff4dc') +
    piece(0.4, 0.2, 56, '#8a5a3c', true) +
    // ---- the throw ----
    round(lamp, 12, shape(ribbon(points('-50,470 60,420 150,372'), [130, 104, 76], 16, true), '#3a7ab0')) +
    round(lamp, 5, shape(soft('128,330! 156,322! 184,396! 158,414!'), '#f4ecd8')) +
    group(
      'translate(160 366) rotate(-22) scale(1.35)',
      hand({ from: [0.5, -0.85], rim: '#ffe0a0' }, '#f0b890', {
        palm: true,
        fingers: [
          [-22, -3],
          [-6, -2],
          [8, 2],
          [24, 4],
        ],
        thumb: [-66, 10],
      }),
    ) +
    many(6, i => line(`M${318 + i * 12} ${292 - i * 16}q40-40 84-46`, '#ffffff', 3, 'opacity=".35"')) +
    die(292, 196, 80, -16, [5, 3, 6]) +
    die(398, 296, 72, 24, [3, 1, 2]) +
    vignette(0.45, '#0c0618')
  )
}
