// One small object for each film genre. All fill a 100 x 100 box and stay readable 24 points high.
import { icon, mirrored, oval, part, pipe, stuff, twinkle } from '../kit/icons.ts'
import {
  across,
  at,
  box,
  corners,
  disc,
  down,
  edge,
  fade,
  fill,
  glint,
  inside,
  radial,
  spot,
  starPoints,
  stroke,
} from '../kit/paint.ts'
import { type Ramp, tone } from '../kit/palette.ts'
import { print } from '../kit/render.ts'
import { blob, type Pt } from '../people/draw.ts'
import type { Family } from '../workshop/family.ts'

const { blue, green, red, gold, purple, navy, steel, wood, cream, rose, mint } = tone
const { skin, milk, orange, olive, pink } = stuff

const both = (body: string) => body + mirrored(100, body)
/** Points of a shape that is the same on both sides of x = 50, given from top to bottom along the right side. */
const even = (right: Pt[]): string =>
  blob([
    ...right,
    ...right
      .filter(([x]) => x !== 50)
      .reverse()
      .map(([x, y, corner]): Pt => [100 - x, y, corner]),
  ])
/** A friendly eye: dark, wet, two lights. */
const button = (x: number, y: number, r: number, colour = '#2a1844') =>
  fill(oval(x, y, r * 0.86, r), colour) +
  glint(x - r * 0.26, y - r * 0.36, r * 0.32, r * 0.34) +
  glint(x + r * 0.3, y + r * 0.36, r * 0.16, r * 0.16, 0, 0.7)

function drama(): string {
  const face = even([
    [50, 13],
    [90, 9, 1],
    [89, 48],
    [74, 78],
    [50, 93],
  ])
  const hole = (d: string) =>
    fill(d, blue.deep) + edge(d, 0, 2.4, '#060b30', 0.9) + edge(d, 0, -1.2, blue.shine, 0.8)
  const eye = blob([
    [60, 43],
    [72, 37],
    [81, 47],
    [70, 51],
  ])
  const mouth = even([
    [50, 64],
    [65, 70],
    [70, 81, 1],
    [50, 74],
  ])
  const tear = blob([
    [27, 53, 1],
    [33, 65],
    [27, 71],
    [21, 65],
  ])
  return (
    part(face, blue, 90) +
    inside(face, spot(34, 28, 34, 26, '#d8f6ff', 0.75) + spot(78, 74, 26, 28, '#4a3fe0', 0.45)) +
    both(hole(eye) + stroke('M58 34Q70 26 84 34', blue.shade, 4)) +
    stroke('M45 42Q50 57 43 58M55 58Q53 59 51 58', blue.shade, 2.4) +
    hole(mouth) +
    part(tear, { ...milk, base: '#9fe4ff', shade: '#42b4f0', deep: blue.deep }, 20, 1.6) +
    glint(25.4, 62, 1.7, 2.6, 12) +
    glint(20, 20, 6, 2.4, -12)
  )
}

function melodrama(): string {
  const leaf = (x: number, y: number, turn: number, size = 1) =>
    at(
      x,
      y,
      part(
        blob([
          [0, 0, 1],
          [12, -9],
          [29, -3, 1],
          [15, 8],
        ]),
        green,
        18,
        2.4,
      ) + stroke('M3 0Q14 1 24 -3', green.shade, 1.5),
      size,
      turn,
    )
  const petal = (points: Pt[]) => part(blob(points), red, 46, 2)
  return (
    pipe('M52 60Q53 80 42 97', green, 5, 2.2) +
    leaf(50, 82, -24) +
    leaf(49, 80, 196, 0.9) +
    petal([
      [15, 30],
      [26, 12],
      [50, 5],
      [74, 12],
      [86, 31],
      [76, 52],
      [50, 62],
      [25, 53],
    ]) +
    petal([
      [32, 24],
      [42, 11],
      [60, 11],
      [69, 24],
      [66, 42],
      [50, 50],
      [36, 42],
    ]) +
    stroke('M41 27Q50 16 60 25Q62 36 51 36Q46 34 48 29', red.deep, 2.2) +
    petal([
      [13, 27, 1],
      [26, 30],
      [42, 41],
      [51, 66, 1],
      [31, 63],
      [16, 48],
    ]) +
    petal([
      [88, 27, 1],
      [73, 31],
      [57, 41],
      [46, 67, 1],
      [70, 62],
      [85, 47],
    ]) +
    both(
      part(
        blob([
          [50, 62, 1],
          [65, 62],
          [76, 68, 1],
          [60, 71],
          [50, 70, 1],
        ]),
        green,
        14,
        2,
      ),
    ) +
    glint(23, 37, 5, 2, 40, 0.8) +
    glint(44, 14, 5, 1.8, -10, 0.7)
  )
}

function crime(): string {
  const cuff = (x: number, y: number, turn: number) =>
    at(
      x,
      y,
      pipe(disc(0, 0, 19.5), { ...steel, light: '#c2d4f0', base: '#8ea6cf', shade: '#566b98' }, 10) +
        part(box(-13, 10, 26, 18, 5), steel, 20) +
        fill(disc(0, 17.5, 3), steel.deep) +
        stroke('M0 18V23', steel.deep, 2.4),
      1,
      turn,
    )
  return (
    cuff(27, 32, 52) +
    cuff(72, 68, 232) +
    at(49.5, 50, pipe(oval(0, 0, 11, 6), gold, 4.4, 2.2), 1, 38) +
    glint(13, 18, 6, 2, -46) +
    glint(58, 54, 5, 1.8, -46)
  )
}

function fantasy(): string {
  const cone = blob([
    [29, 75, 1],
    [36, 48],
    [42, 24],
    [57, 8],
    [84, 12, 1],
    [72, 22],
    [66, 31],
    [69, 52],
    [75, 75, 1],
  ])
  const band = blob([
    [31, 62, 1],
    [52, 68],
    [72, 62, 1],
    [76, 76, 1],
    [52, 82],
    [28, 76, 1],
  ])
  const small = (x: number, y: number, r: number, turn = 0) =>
    at(x, y, fill(corners(starPoints(0, 0, r), r * 0.2), gold.light), 1, turn)
  return (
    part(
      blob([
        [3, 80],
        [22, 71],
        [50, 75],
        [78, 71],
        [97, 80],
        [80, 92],
        [50, 95],
        [20, 92],
      ]),
      purple,
      40,
    ) +
    part(cone, purple, 70) +
    inside(cone, small(49, 46, 7, 12) + small(62, 25, 4.5) + small(62, 55, 4, 30) + small(39, 58, 3.4)) +
    stroke('M66 31Q58 34 52 31', purple.shade, 2.4) +
    part(band, gold, 18, 2.2) +
    part(box(43, 64.5, 18, 17, 3.5), gold, 18, 2.2) +
    fill(box(47.5, 69, 9, 8, 1.5), purple.deep) +
    glint(46, 22, 6, 2, -52, 0.85) +
    glint(18, 78, 6, 1.8, -14, 0.7) +
    twinkle(88, 30, 8) +
    twinkle(22, 40, 6)
  )
}

function detective(): string {
  const lens = disc(41, 40, 27)
  const ridge = (r: number, from = 0, to = 360) => {
    const p = (a: number) =>
      `${(41 + r * 0.82 * Math.cos(a)).toFixed(1)} ${(42 + r * Math.sin(a)).toFixed(1)}`
    const steps = Array.from({ length: 13 }, (_, i) => ((from + ((to - from) * i) / 12) * Math.PI) / 180)
    return stroke(`M${steps.map(p).join('L')}`, '#2c63c8', 2.7)
  }
  return (
    pipe('M63 62L70 69', steel, 8) +
    pipe('M73 72L88 87', wood, 13) +
    pipe('M72 71L74 73', gold, 13.5) +
    fill(lens, down('#f4fdff', '#a9e0ff')) +
    inside(
      lens,
      ridge(4, 150, 400) +
        ridge(9, 120, 405) +
        ridge(14, 130, 330) +
        ridge(14, 352, 420) +
        ridge(19, 100, 250) +
        ridge(19, 268, 430) +
        ridge(24, 190, 352) +
        fade(0.5, '<path d="M8 46L44 6H56L16 60Z" fill="#ffffff"/>'),
    ) +
    pipe(disc(41, 40, 30), gold, 8.5) +
    glint(20, 20, 5, 1.9, -45)
  )
}

function comedy(): string {
  const nose = even([
    [50, 34],
    [56, 44],
    [68, 62],
    [63, 74],
    [50, 76],
  ])
  const moustache = even([
    [50, 72],
    [66, 70],
    [84, 80],
    [90, 91, 1],
    [70, 91],
    [50, 86],
  ])
  const brow = blob([
    [57, 20],
    [74, 8],
    [92, 15],
    [93, 22],
    [76, 19],
    [61, 27],
  ])
  const glass = disc(73, 42, 17.5)
  return (
    both(part(brow, wood, 16, 2.2)) +
    both(fill(glass, down('#e2fbff', '#8fd6ff'), 'opacity="0.92"') + button(69, 43, 8.5)) +
    pipe('M44 40Q50 34 56 40', navy, 5, 2.2) +
    both(pipe(glass, navy, 6, 2.4) + pipe('M91 38L97 35', navy, 5, 2.2)) +
    part(nose, skin, 46) +
    inside(nose, spot(50, 66, 17, 13, '#ff6a5a', 0.75)) +
    glint(45, 57, 3, 5, 18) +
    part(moustache, wood, 22) +
    stroke('M33 77Q27 80 22 87M41 76Q37 82 31 87M67 77Q73 80 78 87M59 76Q63 82 69 87', wood.deep, 1.5) +
    both(glint(65, 31, 4.4, 1.8, -34))
  )
}

function biography(): string {
  const field = oval(50, 50, 29, 36)
  const head = blob([
    [47, 20],
    [60, 24],
    [64, 36],
    [70, 46, 1],
    [65, 49],
    [64, 58],
    [55, 61],
    [56, 68],
    [72, 78],
    [76, 92, 1],
    [22, 92, 1],
    [28, 77],
    [40, 69],
    [38, 58],
    [31, 42],
    [34, 26],
  ])
  const curl = (x: number, y: number, r: number) =>
    fill(disc(x, y, r), down(cream.light, cream.base)) +
    stroke(disc(x - 0.4, y + 0.2, r * 0.45), cream.shade, 1.2)
  return (
    part(oval(50, 50, 41, 47), gold, 94) +
    stroke(oval(50, 50, 36.5, 42.5), gold.shade, 2, 'stroke-dasharray="0.1 6"') +
    fill(field, gold.deep, `stroke="${gold.deep}" stroke-width="4"`) +
    fill(field, radial('#5cc0ff', `${blue.base}@0.6`, blue.shade)) +
    inside(
      field,
      fill(head, down('#ffffff', `${cream.light}@0.5`, cream.base)) +
        edge(head, -2.2, -1.6, cream.shade, 0.8, 0.6) +
        curl(36, 32, 7) +
        curl(42, 23, 7) +
        curl(52, 21, 6) +
        curl(34, 44, 6.5) +
        curl(37, 55, 5.5) +
        fade(0.16, '<path d="M14 70L66 6H80L18 92Z" fill="#ffffff"/>'),
    ) +
    edge(field, 0, 3, gold.deep, 0.55, 1) +
    part(
      corners(
        [
          [40, 1],
          [60, 1],
          [56, 13],
          [44, 13],
        ],
        4,
      ),
      gold,
      14,
      2.2,
    ) +
    glint(20, 27, 6, 2, -62)
  )
}

function history(): string {
  const crest = even([
    [50, 3],
    [74, 9],
    [87, 30],
    [84, 48, 1],
    [72, 38],
    [50, 33],
  ])
  const bowl = even([
    [50, 18],
    [72, 27],
    [80, 50],
    [79, 76],
    [66, 96, 1],
    [57, 92],
    [55, 70, 1],
    [50, 66],
  ])
  const eye = blob([
    [55, 54, 1],
    [66, 49],
    [75, 55, 1],
    [70, 62],
    [60, 64, 1],
    [57, 68, 1],
  ])
  return (
    part(crest, red, 46) +
    inside(
      crest,
      [22, 31, 40, 50, 60, 69, 78].map(x => stroke(`M50 52L${50 + (x - 50) * 1.5} 0`, red.shade, 2)).join(''),
    ) +
    edge(crest, 0.6, 1.8, red.shine, 0.8) +
    fill(
      even([
        [50, 50],
        [66, 52],
        [64, 90],
        [50, 94],
      ]),
      '#2a1050',
    ) +
    part(bowl, gold, 78) +
    part(
      even([
        [50, 18, 1],
        [54, 30],
        [55, 50],
        [56, 76],
        [50, 84],
      ]),
      gold,
      62,
      1.6,
    ) +
    both(
      fill(eye, '#2a1050') +
        edge(eye, 0, 2.6, '#14072e', 0.9) +
        stroke('M54 49Q66 42 79 50', gold.shade, 2.6),
    ) +
    both(fill(disc(72, 74, 2), gold.shade) + fill(disc(69, 84, 2), gold.shade)) +
    glint(35, 32, 7, 3, -52) +
    glint(27, 46, 2, 3, 8)
  )
}

function fantastic(): string {
  const beam = 'M36 56L64 56L84 97L16 97Z'
  const dome = 'M29 38C29 18 39 8 50 8C61 8 71 18 71 38Z'
  const hull = even([
    [50, 30],
    [76, 34],
    [97, 47],
    [78, 59],
    [50, 64],
  ])
  return (
    fill(beam, down('#d9ffb0@0.1', '#9bee4ccc@0.4', '#76f47000')) +
    fill('M44 60L56 60L63 97L37 97Z', down('#ffffffaa', '#f2ffe000')) +
    part(dome, { ...mint, light: '#d2fff4', base: '#7fe4e0' }, 32) +
    inside(
      dome,
      part(
        even([
          [50, 17],
          [60, 23],
          [57, 34],
          [50, 42],
        ]),
        green,
        24,
        1.6,
      ) + both(fill(oval(55, 27, 2.6, 3.8), green.deep)),
    ) +
    glint(38, 19, 3, 6, 32) +
    part(hull, purple, 34) +
    inside(hull, fill(oval(50, 33, 30, 8), purple.deep, 'opacity="0.35"')) +
    both([50.01, 66, 81].map(x => bulbs(x, 50 - (x - 50) * 0.08)).join('')) +
    part(oval(50, 62, 15, 4.5), steel, 12, 2.2) +
    glint(22, 42, 7, 1.8, -16, 0.8)
  )
}
const bulbs = (x: number, y: number) =>
  fill(disc(x, y, 4.6), gold.deep) +
  fill(disc(x, y, 3.4), down('#fff8d8', '#ffd23c')) +
  spot(x, y, 8, 8, '#ffb648', 0.35)

function action(): string {
  const stick = (x: number, y: number) => {
    const d = box(x, y, 21, 56, 5)
    return (
      part(d, red, 50) +
      inside(
        d,
        fill(box(x, y, 6, 56), red.shine, 'opacity="0.35"') +
          fill(box(x + 15, y, 7, 56), red.deep, 'opacity="0.3"'),
      ) +
      part(oval(x + 10.5, y + 4, 8.4, 3), cream, 8, 1.2)
    )
  }
  const burst = (r: number) =>
    corners(
      Array.from({ length: 16 }, (_, i): [number, number] => {
        const reach = i % 2 ? r * 0.5 : i % 4 ? r * 0.8 : r
        return [78 + reach * Math.sin((i * Math.PI) / 8), 14 - reach * Math.cos((i * Math.PI) / 8)]
      }),
      1,
    )
  return at(
    0,
    4,
    pipe('M50 40C48 18 62 30 66 22Q70 14 76 13', cream, 4, 2) +
      stick(18, 36) +
      stick(61, 36) +
      stick(39.5, 32) +
      part(box(13, 54, 74, 15, 4), navy, 16) +
      part(disc(50, 61.5, 11.5), steel, 22, 2.2) +
      fill(disc(50, 61.5, 8), '#fff8e8') +
      stroke('M50 61.5V56M50 61.5L54 63.5', red.base, 2.2) +
      spot(78, 14, 25, 25, '#ff8a1e', 0.75) +
      fill(burst(19), orange.base, `stroke="${orange.deep}" stroke-width="3.4" stroke-linejoin="round"`) +
      fill(burst(13), '#ffe691') +
      fill(disc(78, 14, 4), '#ffffff') +
      glint(44, 42, 1.8, 6, 0, 0.6),
  )
}

function thriller(): string {
  const plate = even([
    [50, 2],
    [66, 9],
    [80, 12],
    [83, 36],
    [77, 60],
    [80, 84],
    [64, 91],
    [50, 98],
  ])
  const hole = blob([
    [50, 17],
    [70, 26],
    [71, 47],
    [60, 57, 1],
    [68, 83, 1],
    [32, 83, 1],
    [40, 57, 1],
    [29, 47],
    [30, 26],
  ])
  const eye = even([
    [50, 27],
    [62, 32],
    [72, 41, 1],
    [60, 48],
    [50, 50],
  ])
  return (
    part(plate, gold, 96) +
    fill(hole, gold.deep, `stroke="${gold.deep}" stroke-width="5"`) +
    fill(hole, down('#3a1a6e', '#12072e')) +
    inside(
      hole,
      spot(50, 40, 30, 24, '#8b4be8', 0.7) +
        fill(eye, down('#ffffff', '#d8e4ff'), `stroke="#12072e" stroke-width="3"`) +
        inside(
          eye,
          fill(disc(50, 39, 10.5), radial('#d6ff7a', '#3fc13f@0.65', '#07482f')) +
            fill(disc(50, 39, 4.8), '#0c0620') +
            edge(eye, 0, 4, '#5a2bb5', 0.45, 1),
        ) +
        stroke('M28 33Q40 18 50 19Q60 18 72 33', '#5a2bb5', 3),
    ) +
    glint(46.5, 35, 2.6, 2.2) +
    edge(hole, 0, 3, '#060214', 0.8, 1) +
    both(part(disc(50.01, 8.5, 2.2), steel, 12, 1)) +
    part(disc(50, 91.5, 2.2), steel, 12, 1) +
    glint(25, 22, 2.6, 7, 8)
  )
}

function cartoon(): string {
  const ear = blob([
    [56, 42],
    [56, 18],
    [68, 3],
    [80, 10],
    [78, 32],
    [70, 46],
  ])
  const inner = blob([
    [62, 40],
    [62, 20],
    [69, 11],
    [74, 17],
    [72, 32],
    [67, 42],
  ])
  const face = even([
    [50, 33],
    [72, 39],
    [85, 58],
    [86, 74],
    [70, 91],
    [50, 94],
  ])
  const mouth = even([
    [50, 75],
    [60, 73, 1],
    [58, 84],
    [50, 88],
  ])
  return (
    both(part(ear, milk, 44) + fill(inner, down(pink.light, pink.base))) +
    part(face, milk, 60) +
    inside(face, both(spot(78, 73, 10, 8, '#ff7fb4', 0.75))) +
    both(
      fill(oval(62, 55, 9, 12), '#ffffff', 'stroke="#2a2f70" stroke-width="2.6"') +
        fill(oval(60, 57, 5.6, 8.4), '#2a1844') +
        glint(58.5, 53, 2.2, 2.8),
    ) +
    fill(mouth, '#7a1644', 'stroke="#2a2f70" stroke-width="2.4" stroke-linejoin="round"') +
    inside(mouth, fill(oval(50, 88, 7, 5), pink.base)) +
    fill(box(45.2, 74.6, 9.6, 7.5, 2), '#ffffff', 'stroke="#2a2f70" stroke-width="1.5"') +
    stroke('M50 75V81', '#2a2f70', 1.2) +
    part(
      even([
        [50, 67],
        [56, 67.5],
        [50, 74],
      ]),
      pink,
      9,
      1.8,
    ) +
    glint(36, 39, 6, 2.2, -18)
  )
}

function musical(): string {
  const hat = blob([
    [24, 17, 1],
    [50, 22],
    [76, 17, 1],
    [72, 45],
    [74, 68, 1],
    [50, 74],
    [26, 68, 1],
    [28, 45],
  ])
  return (
    pipe('M8 88L90 40', wood, 5.4) +
    pipe('M82 45L88 41', milk, 6) +
    part(disc(91, 38, 5.6), gold, 14, 2.4) +
    at(
      0,
      0,
      part(
        blob([
          [8, 62, 1],
          [22, 71],
          [50, 75],
          [78, 71],
          [92, 62, 1],
          [90, 76],
          [70, 85],
          [50, 87],
          [30, 85],
          [10, 76],
        ]),
        purple,
        28,
      ) +
        part(hat, purple, 60) +
        inside(
          hat,
          fill(
            blob([
              [20, 55, 1],
              [50, 60],
              [80, 55, 1],
              [80, 68, 1],
              [50, 74],
              [20, 68, 1],
            ]),
            down(red.light, red.base, red.shade),
            `stroke="${purple.deep}" stroke-width="2"`,
          ) + fade(0.3, '<path d="M32 10H42L40 80H32Z" fill="#ffffff"/>'),
        ) +
        part(oval(50, 17, 26, 7.5), purple, 14, 2.6) +
        fill(oval(50, 17.5, 20, 4.6), purple.shade),
      1,
      0,
    ) +
    glint(20, 74, 6, 1.8, 18, 0.8) +
    twinkle(14, 30, 9) +
    twinkle(86, 18, 7)
  )
}

function adventure(): string {
  const paper = blob([
    [9, 22, 1],
    [30, 14],
    [52, 22],
    [74, 27],
    [91, 17, 1],
    [88, 40],
    [91, 60],
    [90, 80, 1],
    [70, 88],
    [48, 80],
    [28, 75],
    [9, 85, 1],
    [12, 64],
    [8, 44],
  ])
  return (
    part(paper, cream, 70) +
    inside(
      paper,
      fill(
        blob([
          [0, 30],
          [24, 34],
          [30, 52],
          [16, 66],
          [0, 60],
        ]),
        '#7fd0e8',
        `stroke="${cream.shade}" stroke-width="2"`,
      ) +
        fill(
          blob([
            [62, 10],
            [80, 30],
            [100, 34],
            [100, 0],
          ]),
          '#a5d86a',
          `stroke="${cream.shade}" stroke-width="2"`,
        ) +
        fill(box(29, 0, 2.6, 100), cream.shade, 'opacity="0.45"') +
        fill(box(66, 0, 2.6, 100), cream.shade, 'opacity="0.45"') +
        fill(box(31.6, 0, 12, 100), across('#cf9a7277', '#cf9a7200')) +
        fill(box(68.6, 0, 12, 100), across('#cf9a7277', '#cf9a7200')),
    ) +
    stroke('M20 72Q34 74 36 60Q38 44 52 48Q58 50 62 54', wood.shade, 4, 'stroke-dasharray="5 6.4"') +
    at(
      74,
      62,
      stroke('M-9 -9L9 9M9 -9L-9 9', red.deep, 11) +
        stroke('M-9 -9L9 9M9 -9L-9 9', red.base, 6.4) +
        stroke('M-9 -10L-2 -3M8 -10L5 -7', red.shine, 1.8),
    ) +
    at(
      48,
      33,
      fill(
        'M0 -11L3 -3L11 0L3 3L0 11L-3 3L-11 0L-3 -3Z',
        gold.shade,
        `stroke="${gold.deep}" stroke-width="1.6" stroke-linejoin="round"`,
      ) + fill('M0 -11L3 -3L0 0ZM11 0L3 3L0 0ZM0 11L-3 3L0 0ZM-11 0L-3 -3L0 0Z', gold.light),
    )
  )
}

function family(): string {
  const roof = corners(
    [
      [50, 6],
      [96, 46],
      [88, 55],
      [50, 24],
      [12, 55],
      [4, 46],
    ],
    5,
  )
  const walls = 'M17 46L50 18L83 46L83 92Q83 94 81 94L19 94Q17 94 17 92Z'
  const love = 'M50 66C34 56 32 49 32 44C32 35 45 34 50 42C55 34 68 35 68 44C68 49 66 56 50 66Z'
  return (
    part(box(68, 12, 13, 24, 2), rose, 24) +
    part(walls, cream, 74) +
    spot(50, 52, 30, 26, '#ffb648', 0.5) +
    part(love, red, 32, 2.2) +
    glint(40, 44, 4, 2.2, -40) +
    part('M41 94L41 81C41 75 45 72 50 72C55 72 59 75 59 81L59 94Z', blue, 22, 2.2) +
    fill(disc(55, 85, 1.6), gold.light) +
    both(
      fill(box(65, 72, 12, 12, 2), gold.deep) +
        fill(box(66.6, 73.6, 8.8, 8.8, 1), down('#fff8d8', '#ffc845')) +
        stroke('M71 73.6V82.4M66.6 78H75.4', gold.deep, 1.2),
    ) +
    part(roof, red, 48) +
    both(
      part(
        blob([
          [78, 95],
          [80, 86],
          [89, 84],
          [97, 90],
          [96, 96],
        ]),
        green,
        12,
        2.2,
      ),
    ) +
    glint(35, 24, 8, 1.8, -41, 0.85)
  )
}

function military(): string {
  const track = box(6, 62, 84, 28, 14)
  const hull = corners(
    [
      [12, 50],
      [80, 50],
      [93, 62],
      [87, 72],
      [8, 72],
      [4, 60],
    ],
    5,
  )
  const turret = blob([
    [24, 52, 1],
    [24, 36],
    [36, 28],
    [56, 28],
    [66, 36],
    [67, 52, 1],
  ])
  return (
    pipe('M62 37L90 31', olive, 7.4) +
    pipe('M89 31.3L93 30.4', olive, 10) +
    part(box(36, 20, 18, 10, 3), olive, 12) +
    part(turret, olive, 30) +
    fill(track, navy.deep, `stroke="${navy.deep}" stroke-width="5"`) +
    fill(track, down(navy.light, navy.shade)) +
    stroke(box(8, 64, 80, 24, 12), navy.deep, 3, 'stroke-dasharray="4 4.4"') +
    [19, 34, 48, 62, 77]
      .map(x => part(disc(x, 76, 7.2), steel, 15, 1.8) + fill(disc(x, 76, 2.4), steel.deep))
      .join('') +
    part(hull, olive, 26) +
    stroke('M12 60H88', olive.shade, 1.8) +
    fill(
      corners(starPoints(45, 41.5, 8.4, 0.48), 1),
      milk.light,
      `stroke="${olive.deep}" stroke-width="1.8"`,
    ) +
    glint(32, 33, 5, 1.7, -28, 0.85) +
    glint(20, 54, 6, 1.4, 0, 0.7)
  )
}

function music(): string {
  const head = (x: number, y: number) =>
    at(x, y, part(oval(0, 0, 15, 11.5), pink, 24) + glint(-5, -4, 4.5, 2.2, -12), 1, -18)
  const beam = corners(
    [
      [33, 17],
      [90, 6],
      [90, 25],
      [33, 36],
    ],
    3.5,
  )
  return (
    part(box(33, 24, 8.5, 56, 2), pink, 60) +
    part(box(81.5, 14, 8.5, 56, 2), pink, 60) +
    part(beam, pink, 30) +
    head(27, 80) +
    head(75.5, 70) +
    fill(box(35.4, 34, 3.6, 40), pink.base) +
    fill(box(83.9, 24, 3.6, 40), pink.base) +
    glint(45, 19.5, 8, 1.8, -11) +
    twinkle(14, 30, 8) +
    twinkle(58, 48, 6)
  )
}

function anime(): string {
  const hair: Ramp = {
    shine: '#e6fbff',
    light: '#8fe6ff',
    base: '#3fb4f2',
    shade: '#2f6ed0',
    deep: '#152a78',
  }
  const ear = blob([
    [58, 26, 1],
    [80, 3, 1],
    [90, 40, 1],
  ])
  const back = even([
    [50, 10],
    [78, 18],
    [92, 46],
    [94, 80],
    [86, 97, 1],
    [72, 88],
    [50, 90],
  ])
  const face = even([
    [50, 28],
    [77, 38],
    [79, 62],
    [66, 83],
    [50, 91],
  ])
  const fringe = blob([
    [17, 58, 1],
    [12, 36],
    [28, 15],
    [50, 10],
    [72, 15],
    [88, 36],
    [83, 58, 1],
    [75, 42],
    [67, 50, 1],
    [62, 36],
    [52, 52, 1],
    [47, 36],
    [37, 50, 1],
    [32, 38],
    [24, 44],
  ])
  const eye =
    fill(oval(65, 61, 8.6, 11.6), '#ffffff') +
    fill(oval(64.4, 62, 7.2, 10.6), down('#3a1670', '#b04fe0@0.7', '#ff9be4')) +
    fill(oval(64.4, 61, 3, 4.8), '#1c0a3c') +
    glint(61.4, 56.5, 2.8, 3.4) +
    glint(67.4, 67, 1.6, 2) +
    stroke('M55.5 55Q64 45 75 54L78 51', '#1c1450', 3)
  return (
    part(back, hair, 88) +
    both(
      part(ear, hair, 36) +
        fill(
          blob([
            [66, 24, 1],
            [78, 12, 1],
            [83, 32, 1],
          ]),
          down(pink.light, pink.base),
        ),
    ) +
    part(face, skin, 62, 2) +
    inside(face, both(spot(71, 74, 8, 5, '#ff6f9a', 0.8)) + fade(0.35, at(0, 4, fill(fringe, skin.shade)))) +
    both(eye) +
    stroke('M46 80Q50 84 54 80', skin.deep, 2.2) +
    part(fringe, hair, 48, 2.2) +
    stroke('M24 30Q32 21 46 20', '#ffffff', 3.4, 'opacity="0.8"') +
    stroke('M52 20L57 20.6', '#ffffff', 3.4, 'opacity="0.8"')
  )
}

function western(): string {
  const brim = blob([
    [2, 44],
    [8, 39],
    [24, 52],
    [50, 58],
    [76, 52],
    [92, 39],
    [98, 44],
    [88, 62],
    [68, 74],
    [50, 76],
    [32, 74],
    [12, 62],
  ])
  const crown = blob([
    [24, 56, 1],
    [28, 32],
    [36, 15],
    [46, 17],
    [50, 21],
    [54, 17],
    [64, 15],
    [72, 32],
    [76, 56, 1],
    [50, 64],
  ])
  const badge = corners(starPoints(50, 76, 20, 0.56), 2.4)
  return (
    part(crown, wood, 50) +
    inside(
      crown,
      fill(
        blob([
          [18, 45, 1],
          [50, 54],
          [82, 45, 1],
          [82, 57, 1],
          [50, 65],
          [18, 57, 1],
        ]),
        down(red.light, red.base, red.shade),
        `stroke="${wood.deep}" stroke-width="2"`,
      ) + stroke('M50 20Q49 32 45 40', wood.shade, 2.6),
    ) +
    part(brim, wood, 38) +
    stroke('M10 46Q26 60 50 64Q74 60 90 46', wood.shade, 2) +
    part(badge, gold, 40) +
    starPoints(50, 76, 20)
      .filter((_, i) => i % 2 === 0)
      .map(([x, y]) => part(disc(x, y, 3), gold, 8, 2))
      .join('') +
    fill(disc(50, 76.5, 7.6), gold.shade) +
    fill(disc(50, 76, 5.6), gold.light) +
    glint(35, 24, 5, 2, -62, 0.85) +
    glint(43, 69, 3.4, 1.5, -34)
  )
}

function horrors(): string {
  const body = even([
    [50, 24],
    [66, 20],
    [88, 32],
    [95, 58],
    [84, 84],
    [66, 92],
    [50, 90],
  ])
  const lit = (d: string) =>
    fill(d, orange.deep, `stroke="${orange.deep}" stroke-width="4" stroke-linejoin="round"`) +
    fill(d, down('#ffb648', '#ffe691', '#fff8d8')) +
    edge(d, 0, 3, '#ff7d00', 0.8)
  const eye = corners(
    [
      [56, 56],
      [78, 40],
      [79, 57],
    ],
    3,
  )
  const mouth = corners(
    [
      [19, 63],
      [32, 70],
      [38, 66],
      [44, 73],
      [50, 69],
      [56, 73],
      [62, 66],
      [68, 70],
      [81, 63],
      [70, 80],
      [60, 84],
      [56, 79],
      [44, 79],
      [40, 84],
      [30, 80],
    ],
    1.6,
  )
  return (
    pipe('M50 27Q50 15 60 8', green, 9) +
    part(
      blob([
        [55, 21],
        [66, 9],
        [84, 14, 1],
        [72, 24],
      ]),
      green,
      16,
      2.2,
    ) +
    part(body, orange, 72) +
    both(
      stroke(
        'M58 25Q72 40 70 58Q70 78 60 90M72 24Q90 44 86 66Q84 78 78 86',
        orange.shade,
        2.4,
        'opacity="0.8"',
      ),
    ) +
    both(lit(eye)) +
    lit(mouth) +
    spot(50, 64, 44, 30, '#ff9a2e', 0.25) +
    glint(27, 31, 8, 3, -30)
  )
}

function sport(): string {
  const ball = disc(50, 50, 43)
  const penta = (x: number, y: number, r: number, turn: number, squash = 1) =>
    `<g transform="translate(${x} ${y}) rotate(${turn}) scale(1 ${squash})">${fill(
      corners(
        Array.from({ length: 5 }, (_, i): [number, number] => {
          const a = (i * 2 * Math.PI) / 5 - Math.PI / 2
          return [r * Math.cos(a), r * Math.sin(a)]
        }),
        2,
      ),
      down(navy.light, navy.shade),
      `stroke="${navy.deep}" stroke-width="1.6"`,
    )}</g>`
  const seams = Array.from({ length: 5 }, (_, i) => {
    const a = (i * 2 * Math.PI) / 5 - Math.PI / 2
    const p = (r: number, da = 0) => `${50 + r * Math.cos(a + da)} ${50 + r * Math.sin(a + da)}`
    return `M${p(14)}L${p(26)}L${p(34, 0.36)}M${p(26)}L${p(34, -0.36)}`
  }).join('')
  return (
    part(ball, milk, 86, 3) +
    inside(
      ball,
      stroke(seams, navy.base, 2.4) +
        penta(50, 50, 15, 0) +
        Array.from({ length: 5 }, (_, i) => {
          const turn = 36 + i * 72
          const a = ((turn - 90) * Math.PI) / 180
          return penta(50 + 39 * Math.cos(a), 50 + 39 * Math.sin(a), 14, turn + 180, 0.62)
        }).join('') +
        spot(70, 84, 50, 34, '#5a4bc0', 0.55),
    ) +
    edge(ball, 1.4, 2.6, '#ffffff', 0.9) +
    glint(28, 25, 10, 4.6, -42)
  )
}

function filmNoir(): string {
  const pane = box(12, 10, 76, 80, 4)
  const man = blob([
    [12, 96, 1],
    [17, 80],
    [38, 72],
    [39, 64],
    [35, 56],
    [36, 49, 1],
    [20, 48],
    [20, 43],
    [33, 41],
    [38, 25],
    [50, 28],
    [62, 24],
    [67, 40],
    [82, 41],
    [82, 46],
    [65, 49, 1],
    [67, 56],
    [62, 64],
    [62, 72],
    [83, 80],
    [88, 96, 1],
  ])
  const slat = (y: number, tall: number) =>
    fill(box(8, y, 84, tall, 1), down(navy.light, navy.base)) +
    fill(box(8, y, 84, 1.2), navy.shine, 'opacity="0.9"') +
    fill(box(8, y + tall, 84, 1.4), '#140c34', 'opacity="0.6"')
  return (
    part(box(4, 3, 92, 94, 7), steel, 94) +
    fill(pane, '#140c34', 'stroke="#140c34" stroke-width="4"') +
    fill(pane, radial('#fffdf0', '#ffe08a@0.4', '#ffa63a')) +
    inside(
      pane,
      fill(man, '#24144e') +
        edge(man, -1.8, 1.4, '#ff7d00', 0.9) +
        inside(
          man,
          [54, 64, 74, 84].map(y => fill(box(0, y, 100, 3.4), '#ff9a2e', 'opacity="0.38"')).join(''),
        ) +
        fill('M33 41Q50 45 67 40L66.4 35.6Q50 40 34 36.4Z', '#ee2f4d') +
        [10, 15.4, 20.8].map(y => slat(y, 4.4)).join('') +
        stroke('M24 5V95M76 5V95', '#f6d9a8', 1.6),
    ) +
    edge(pane, 0, 3, '#140c34', 0.7, 1) +
    part(box(3, 90, 94, 8, 3), steel, 10, 2.2) +
    glint(15, 6.4, 7, 1.2, 0, 0.8)
  )
}

function documentary(): string {
  const globe = disc(47, 45, 33)
  const land = (points: Pt[]) =>
    fill(blob(points), down('#b8f06a', green.base), `stroke="${green.shade}" stroke-width="1.6"`)
  return (
    pipe('M65 6Q92 26 84 56Q74 84 44 86Q30 86 20 79', gold, 5) +
    part(disc(64, 6, 3.4), gold, 10, 2.2) +
    part(disc(19, 78, 3.4), gold, 10, 2.2) +
    part(box(45, 84, 10, 10, 1), gold, 10, 2.2) +
    part(
      blob([
        [26, 97],
        [34, 91],
        [50, 90],
        [66, 91],
        [74, 97],
      ]),
      wood,
      10,
      2.4,
    ) +
    part(globe, blue, 66) +
    inside(
      globe,
      land([
        [18, 30],
        [30, 17],
        [46, 16],
        [50, 25],
        [40, 30],
        [41, 40],
        [30, 41],
        [24, 50],
        [14, 44],
      ]) +
        land([
          [34, 52],
          [46, 50],
          [54, 58],
          [46, 70],
          [42, 82],
          [34, 72],
        ]) +
        land([
          [60, 20],
          [74, 22],
          [84, 40],
          [80, 58],
          [70, 60],
          [67, 46],
          [58, 40],
          [56, 28],
        ]) +
        spot(62, 70, 30, 26, '#24308e', 0.6),
    ) +
    edge(globe, 1, 2.4, blue.shine, 0.9) +
    glint(30, 23, 8, 3.4, -40)
  )
}

function shortFilm(): string {
  const board = box(4, 40, 74, 46, 5)
  const stripes = (y: number, h: number, lean: number) =>
    [0, 1, 2, 3, 4].map(i => `M${2 + i * 20} ${y}h10l${lean} ${h}h-10Z`).join('')
  const arm = (d: string, y: number, lean: number) =>
    part(d, milk, 14) + inside(d, fill(stripes(y, 14, lean), navy.shade)) + edge(d, 0, 1.4, '#ffffff', 0.7)
  return (
    at(6, 38, at(-6, -38, arm(box(4, 24, 74, 13, 3), 24, 8)), 1, -15) +
    part(board, navy, 46) +
    arm(box(4, 37, 74, 13, 3), 37, -8) +
    stroke('M12 60H40M12 69H34M12 78H38', navy.shine, 2.6, 'opacity="0.85"') +
    part(box(64.5, 37, 11, 10, 2.5), gold, 10, 2.2) +
    at(91, 52, part(box(-4, -3.5, 8, 7, 2), gold, 8, 2), 1, 42) +
    part(disc(70, 70, 25), gold, 50) +
    fill(disc(70, 70, 18.4), gold.deep) +
    fill(disc(70, 70, 17), down('#ffffff', '#e3eaff')) +
    inside(disc(70, 70, 17), fill('M70 70L70 50L92 50L90 78Z', red.light, 'opacity="0.85"')) +
    stroke('M70 56V58M70 82V84M56 70H58M82 70H84', '#2a2f70', 2) +
    stroke('M70 70V59.5M70 70L77.6 72.6', '#2a2f70', 2.8) +
    fill(disc(70, 70, 2.8), red.base) +
    glint(54, 55, 5.4, 2.2, -45)
  )
}

function forChildren(): string {
  const bear = wood
  return (
    both(part(disc(77, 24, 14.5), bear, 30) + fill(disc(77, 25, 8), down('#ffc48a', '#f09a62'))) +
    part(
      even([
        [50, 13],
        [74, 21],
        [90, 48],
        [82, 76],
        [50, 88],
      ]),
      bear,
      74,
    ) +
    part(oval(50, 65, 21, 16.5), cream, 32, 1.8) +
    both(button(68, 44, 6.4)) +
    part(
      even([
        [50, 53],
        [58, 54.5],
        [50, 63],
      ]),
      { ...purple, base: '#5a2b6e', light: '#8a4f9a', shade: '#3c1a52' },
      10,
      1.4,
    ) +
    stroke('M50 63V68M41 68Q45.5 74 50 68Q54.5 74 59 68', wood.deep, 2.6) +
    both(
      part(
        blob([
          [53, 88, 1],
          [70, 78],
          [77, 88],
          [70, 98],
        ]),
        red,
        18,
        2.2,
      ),
    ) +
    part(disc(50, 88, 6), red, 12, 2.2) +
    glint(33, 25, 7, 2.8, -30, 0.75)
  )
}

function concert(): string {
  const shape = blob([
    [0, -6],
    [14, -10],
    [20, -24, 1],
    [25, -14],
    [22, 0],
    [28, 18],
    [16, 32],
    [0, 34],
    [-16, 32],
    [-28, 18],
    [-22, 0],
    [-25, -14],
    [-20, -24, 1],
    [-14, -10],
  ])
  const guitar =
    part(box(-4.6, -66, 9.2, 64, 1.5), wood, 60) +
    [0, 1, 2, 3, 4, 5].map(i => stroke(`M-4 ${-58 + i * 8}H4`, cream.light, 1.3)).join('') +
    part(
      corners(
        [
          [-7, -82],
          [6, -86],
          [8, -66],
          [-7, -64],
        ],
        3,
      ),
      red,
      20,
    ) +
    [-78, -71].map(y => part(disc(-9, y, 2), gold, 5, 1.2) + part(disc(10, y, 2), gold, 5, 1.2)).join('') +
    part(shape, red, 58) +
    fill(
      blob([
        [-4, -4],
        [12, 2],
        [18, 18],
        [6, 26],
        [-8, 20],
      ]),
      down('#ffffff', cream.light),
      `stroke="${red.deep}" stroke-width="1.4"`,
    ) +
    part(box(-8, 2, 16, 4.4, 2), navy, 5, 1) +
    part(box(-8, 10, 16, 4.4, 2), navy, 5, 1) +
    part(box(-9, 20, 18, 5, 2), gold, 6, 1.4) +
    stroke('M-2.4 -64V21M0 -64V21M2.4 -64V21', '#ffffff', 0.7, 'opacity="0.85"')
  return (
    at(35, 65, guitar, 0.95, 40) +
    glint(17, 56, 2, 5, 20) +
    part(
      corners(
        [
          [20, 6],
          [38, 4],
          [32, 18],
          [41, 18],
          [20, 41],
          [26, 24],
          [15, 24],
        ],
        1.5,
      ),
      gold,
      36,
      2.2,
    ) +
    twinkle(82, 74, 9)
  )
}

function forAdults(): string {
  const upper = even([
    [50, 32],
    [62, 24],
    [80, 34],
    [96, 49, 1],
    [72, 50],
    [50, 52],
  ])
  const lower = even([
    [50, 54],
    [74, 52],
    [95, 49, 1],
    [80, 70],
    [50, 79],
  ])
  const gap = even([
    [50, 44],
    [72, 44],
    [90, 49, 1],
    [72, 57],
    [50, 60],
  ])
  return (
    part(upper, red, 40) +
    part(lower, red, 40) +
    fill(gap, '#4a0830') +
    inside(
      gap,
      fill(box(30, 40, 40, 12, 4), down('#ffffff', '#dfe6ff')) +
        stroke('M42 40V52M50 40V53M58 40V52', '#b6c0ea', 1),
    ) +
    edge(upper, 0.6, 2, red.shine, 0.9) +
    glint(33, 35, 7, 2.6, -28) +
    glint(38, 68, 10, 2.8, 8) +
    glint(56, 70, 3, 1.8, 0, 0.8) +
    part(disc(79, 77, 19), milk, 36) +
    stroke(disc(79, 77, 15.6), red.base, 3) +
    print('18+', 79, 77, 13.5, red.shade)
  )
}

function talkShow(): string {
  const bubble = (d: string, ramp: Ramp) => part(d, ramp, 36)
  const head = box(35, 22, 32, 46, 16)
  return (
    bubble('M6 12Q6 4 14 4L38 4Q46 4 46 12L46 24Q46 32 38 32L24 32L14 42L15 32L14 32Q6 32 6 24Z', blue) +
    bubble('M62 10Q62 2 70 2L88 2Q96 2 96 10L96 22Q96 30 90 30L90 39L80 30L70 30Q62 30 62 22Z', green) +
    [16, 25].map(x => fill(disc(x, 18, 3), '#ffffff')).join('') +
    [80, 88].map(x => fill(disc(x, 16, 2.8), '#ffffff')).join('') +
    pipe('M27 50Q27 78 51 78Q75 78 75 50', gold, 4.6) +
    pipe('M51 79V88', gold, 6) +
    part(
      blob([
        [30, 97],
        [36, 90],
        [51, 88],
        [66, 90],
        [72, 97],
      ]),
      gold,
      12,
    ) +
    part(head, steel, 46) +
    inside(
      head,
      [30, 37, 51, 58].map(y => stroke(`M33 ${y}H69`, steel.deep, 2.6)).join('') +
        stroke('M43 20V70M59 20V70', steel.shade, 2) +
        fill(box(33, 41.6, 36, 6, 0), down(red.light, red.base)) +
        fade(0.4, '<path d="M38 20H46V70H38Z" fill="#ffffff"/>'),
    ) +
    edge(head, 1, 2, '#ffffff', 0.9)
  )
}

function news(): string {
  const page = 'M12 14Q12 10 16 10L74 10Q78 10 78 14L78 84Q78 90 84 90L20 90Q12 90 12 82Z'
  const fold = 'M74 28L90 28Q94 28 94 32L94 80Q94 90 84 90Q74 90 74 80Z'
  const photo = box(20, 38, 27, 24, 2)
  return (
    part(fold, { ...milk, light: '#c8d4ff', base: '#a7b8ee', shade: '#7a8bd0' }, 60) +
    part(page, milk, 80) +
    fill(box(20, 18, 50, 13, 2.5), down(red.light, red.base)) +
    stroke('M26 24.5H64', '#ffffff', 4, 'stroke-dasharray="7 7"') +
    fill(photo, down('#8fdcff', '#d9f6ff')) +
    inside(
      photo,
      fill(disc(40, 45, 4), '#ffd23c') +
        fill(
          corners(
            [
              [16, 66],
              [29, 47],
              [36, 56],
              [41, 51],
              [52, 66],
            ],
            1.5,
          ),
          down(green.light, green.shade),
        ),
    ) +
    stroke(photo, milk.deep, 1.8) +
    stroke('M53 41H70M53 49H70M53 57H66M20 70H70M20 77H70M20 84H58', '#8795d6', 3.2) +
    glint(17, 15, 3, 1.4, -40)
  )
}

function game(): string {
  // three faces of a cube: pips are laid on them by a matrix
  const die = (ramp: Ramp, faces: [number, number][][]) => {
    const whole = corners(
      [
        [0, -34],
        [30, -18],
        [30, 16],
        [0, 33],
        [-30, 16],
        [-30, -18],
      ],
      6,
    )
    const sides: [string, string, string][] = [
      ['M0 -34L30 -18L0 -2L-30 -18Z', 'matrix(30 16 -30 16 0 -34)', ramp.light],
      ['M-30 -18L0 -2V33L-30 16Z', 'matrix(30 16 0 34 -30 -18)', ramp.base],
      ['M30 -18L0 -2V33L30 16Z', 'matrix(30 -16 0 34 0 -2)', ramp.shade],
    ]
    return (
      fill(whole, ramp.deep, `stroke="${ramp.deep}" stroke-width="5.6" stroke-linejoin="round"`) +
      inside(
        whole,
        sides
          .map(
            ([d, matrix, paint], i) =>
              fill(d, paint) +
              `<g transform="${matrix}">${faces[i].map(([x, y]) => `<circle cx="${x}" cy="${y}" r="0.115" fill="${i ? '#ffffff' : ramp.deep}"/>`).join('')}</g>`,
          )
          .join('') + stroke('M-30 -18L0 -2L30 -18M0 -2V33', ramp.shine, 1.8, 'opacity="0.8"'),
      ) +
      edge(whole, 0.6, 1.6, ramp.shine, 0.8)
    )
  }
  const one: [number, number][] = [[0.5, 0.5]]
  const two: [number, number][] = [
    [0.26, 0.26],
    [0.74, 0.74],
  ]
  const four: [number, number][] = [...two, [0.26, 0.74], [0.74, 0.26]]
  return (
    at(65, 35, die(blue, [one, two, [...two, ...one]]), 0.86, 16) +
    at(36, 62, die(red, [[...four, ...one], [...two, ...one], four]), 1, -10) +
    twinkle(84, 80, 8) +
    twinkle(18, 18, 8)
  )
}

const drawings: Record<string, () => string> = {
  drama,
  melodrama,
  crime,
  fantasy,
  detective,
  comedy,
  biography,
  history,
  fantastic,
  action,
  thriller,
  cartoon,
  musical,
  adventure,
  family,
  military,
  music,
  anime,
  western,
  horrors,
  sport,
  film_noir: filmNoir,
  documentary,
  short_film: shortFilm,
  for_children: forChildren,
  concert,
  for_adults: forAdults,
  talk_show: talkShow,
  news,
  game,
}

export default {
  genres: Object.fromEntries(
    Object.entries(drawings).map(([alias, draw]) => [alias, () => icon(at(3, 3, draw(), 0.94), 64)]),
  ),
} satisfies Family
