import { type Lamp, lit } from '../actors.ts'
import { type Finger, hand } from '../bodies.ts'
import {
  blur,
  clip,
  dark,
  dice,
  glow,
  group,
  H,
  light,
  line,
  linear,
  many,
  mix,
  oval,
  radial,
  rect,
  shape,
  soft,
  vignette,
  W,
} from '../kit.ts'
import { scatter } from '../toon.ts'

const lamp: Lamp = { from: [-0.4, -0.92], rim: '#ffe8b8', shade: '#1c1030', edge: 0.95, depth: 0.55 }

/** Over a coffee table, seen from above, five hands settle a question: rock, paper, scissors, a lizard, and a salute with parted fingers. Round them stand cartons of noodles, a chain of coloured balls, a cube and a sheet of formulas. */
export default function fiveGestures(): string {
  const r = dice(2007),
    [cx, cy] = [480, 268]
  const shadow = (art: string, dx = 10, dy = 15) => group(`translate(${dx} ${dy})`, blur(7, art))
  // ---- hands: what each shows, its skin, its sleeve ----
  const fist: Finger[] = [
      [-4, 74, 0.7],
      [0, 76, 0.72],
      [4, 76, 0.7],
      [8, 74, 0.7],
    ],
    flat: Finger[] = [
      [-3, 1, 1.04],
      [0, 1, 1.04],
      [3, 1, 1.02],
      [7, 1, 1],
    ],
    scissors: Finger[] = [
      [-15, 1, 1.08],
      [9, 1, 1.08],
      [6, 74, 0.7],
      [10, 74, 0.7],
    ],
    lizard: Finger[] = [
      [-12, 14, 0.92],
      [-8, 15, 0.94],
      [-4, 16, 0.92],
      [0, 16, 0.9],
    ],
    salute: Finger[] = [
      [-17, 0, 1.06],
      [-12, 0, 1.08],
      [14, 0, 1.06],
      [20, 0, 1.02],
    ]
  const arm = (
    angle: number,
    away: number,
    skin: string,
    cloth: string,
    cuff: string,
    fingers: Finger[],
    thumb: Finger,
    palm = false,
    flip = 1,
  ) => {
    const a = (angle * Math.PI) / 180,
      [x, y] = [cx + Math.cos(a) * away * 1.18, cy + Math.sin(a) * away]
    const d = soft('-420,-62! -200,-52 -50,-42 6,-36! 10,0 6,36! -50,42 -200,54 -420,66!')
    // The lamp stays where it is, however the arm is turned.
    const t = ((angle + 180) * Math.PI) / 180,
      own: Lamp = {
        ...lamp,
        from: [
          lamp.from[0] * Math.cos(t) + lamp.from[1] * Math.sin(t),
          (-lamp.from[0] * Math.sin(t) + lamp.from[1] * Math.cos(t)) * flip,
        ],
      }
    return (
      group(
        'translate(9 16)',
        group(
          `translate(${x.toFixed(1)} ${y.toFixed(1)}) rotate(${angle + 180})`,
          blur(
            9,
            shape(
              soft('-300,-60! -60,-56 60,-40 130,-26 140,16 60,44 -60,60 -300,66!'),
              '#0c0618',
              'opacity=".42"',
            ),
          ),
        ),
      ) +
      group(
        `translate(${x.toFixed(1)} ${y.toFixed(1)}) rotate(${angle + 180}) scale(1.5 ${(1.5 * flip).toFixed(2)})`,
        hand(own, skin, { fingers, thumb, palm }),
        lit(
          own,
          2.4,
          shape(d, linear(0, -50, 0, 54, [0, light(cloth, 0.14)], [0.5, cloth], [1, dark(cloth, 0.3)])),
          shape(soft('-22,-39! 8,-37 12,0 8,37! -22,40! -17,0'), cuff),
        ),
        many(3, i =>
          line(
            `M${-60 - i * 52} -40Q${-46 - i * 52} 0 ${-62 - i * 52} 42`,
            dark(cloth, 0.4),
            3,
            'opacity=".4"',
          ),
        ),
      )
    )
  }

  // ---- on the table ----
  const carton = (x: number, y: number, t: number, c: string) =>
    shadow(
      group(`translate(${x} ${y}) rotate(${t})`, rect(-40, -40, 80, 80, '#0c0618', 'opacity=".6"')),
      12,
      16,
    ) +
    group(
      `translate(${x} ${y}) rotate(${t})`,
      lit(
        lamp,
        2,
        shape('M-44-44H44V44H-44Z', '#f4f0ea'),
        shape('M-44-44L-66-26V26L-44 44ZM44-44L66-26V26L44 44Z', '#dcd4d8'),
      ),
      rect(-35, -35, 70, 70, '#6a3a2c'),
      clip(
        'M-35-35H35V35H-35Z',
        many(26, () =>
          line(
            `M${r() * 70 - 35} ${r() * 70 - 35}q${r() * 34 - 17} ${r() * 34 - 17} ${r() * 50 - 25} ${r() * 30 - 15}`,
            r() < 0.7 ? '#f0c878' : '#ffe4a8',
            4.6,
          ),
        ),
        many(7, () => oval(r() * 60 - 30, r() * 60 - 30, 6, 4, ['#5ab04a', '#e8583a'][Math.floor(r() * 2)]!)),
      ),
      line('M-44 0H-66M44 0H66', c, 5),
    )
  const ball = (x: number, y: number, s: number, c: string) =>
    oval(x + 6, y + 9, s, s, '#0c0618', 'opacity=".4"') +
    oval(
      x,
      y,
      s,
      s,
      radial(x - s * 0.35, y - s * 0.4, s * 1.3, [0, light(c, 0.6)], [0.5, c], [1, dark(c, 0.45)]),
    )
  // The spiral model lies on its side along the upper edge.
  const spiral = many(15, i => {
    const x = 210 + i * 38,
      a = Math.sin(i * 0.72) * 34
    return (
      line(`M${x} ${34 + a}L${x + 8} ${34 - a}`, '#e8e4f0', 4.4) +
      (Math.cos(i * 0.72) > 0
        ? ball(x + 8, 34 - a, 12, '#f4c83a') + ball(x, 34 + a, 14, ['#e8483c', '#3a8ae0', '#4ab85a'][i % 3]!)
        : ball(x, 34 + a, 12, ['#e8483c', '#3a8ae0', '#4ab85a'][i % 3]!) + ball(x + 8, 34 - a, 14, '#f4c83a'))
    )
  })
  const cube = group(
    'translate(846 196) rotate(18)',
    shadow(rect(-36, -36, 72, 72, '#0c0618', 'opacity=".6"'), 12, 14),
    lit(lamp, 2, rect(-37, -37, 74, 74, '#1c1826', 'rx="6"')),
    many(9, i =>
      rect(
        -33 + (i % 3) * 23,
        -33 + Math.floor(i / 3) * 23,
        20,
        20,
        ['#e8403c', '#ffd23a', '#3aa85a', '#ffffff', '#3a7ae0', '#ff8a2e'][(i * 5 + 2) % 6]!,
        'rx="3"',
      ),
    ),
  )
  const paper = group(
    'translate(132 170) rotate(-14)',
    shadow(rect(-78, -58, 156, 116, '#0c0618', 'opacity=".5"'), 10, 14),
    lit(lamp, 1.4, rect(-78, -58, 156, 116, '#fbf8ee')),
    line(
      'M-60-34h14m-7-7v14M-36-34q10-16 14 0t14 0M-2-38h16m-16 8h16M24-44l14 20m0-20l-14 20M46-30q6-14 12 0',
      '#3a5ab8',
      3.4,
    ),
    line(
      'M-60 0q4-18 10 0t10 0M-30-10h20l-14 10l14 10h-20M2-8v18m-8-9h16M22-10q16 10 0 20M40-8h18m-9 0v18',
      '#c83a4a',
      3.4,
    ),
    `<ellipse cx="-34" cy="34" rx="20" ry="8" fill="none" stroke="#2a8a5a" stroke-width="3"/><ellipse cx="-34" cy="34" rx="20" ry="8" fill="none" stroke="#2a8a5a" stroke-width="3" transform="rotate(60 -34 34)"/><ellipse cx="-34" cy="34" rx="20" ry="8" fill="none" stroke="#2a8a5a" stroke-width="3" transform="rotate(120 -34 34)"/>`,
    line('M6 26H58M6 38H40', '#3a5ab8', 3.4),
  )
  const wood = 'M96-20H864L904 560H56Z'
  return (
    // The carpet, then the table's glossy top.
    rect(0, 0, W, H, linear(0, 0, W, H, [0, '#a8303c'], [1, '#5a1434'])) +
    many(18, i =>
      shape(
        soft(
          `${(i % 2) * 900 + 30},${i * 34 - 20} ${(i % 2) * 900 + 50},${i * 34 - 4} ${(i % 2) * 900 + 30},${i * 34 + 12} ${(i % 2) * 900 + 10},${i * 34 - 4}`,
        ),
        '#f0b05a',
        'opacity=".6"',
      ),
    ) +
    blur(12, shape('M110 0H880L930 560H76Z', '#1c061c', 'opacity=".6"')) +
    lit(lamp, 3, shape(wood, linear(60, 0, 900, H, [0, '#b87848'], [0.5, '#8a5234'], [1, '#4a2a2c']))) +
    clip(
      wood,
      many(26, i =>
        line(
          `M40 ${i * 22 - 6}Q${260 + r() * 200} ${i * 22 + r() * 16 - 8} 920 ${i * 22 - 4}`,
          i % 2 ? '#5a3226' : '#d89a64',
          2,
          'opacity=".3"',
        ),
      ),
      shape('M300-20H420L260 560H110Z', '#ffffff', 'opacity=".07"'),
    ) +
    glow(cx, cy, 330, '#ffd890', 0.45) +
    spiral +
    paper +
    cube +
    carton(736, 470, 16, '#e8483c') +
    carton(244, 468, -20, '#e8483c') +
    // Chopsticks and a spilt packet of sauce.
    line('M770 120L900 96M774 132L904 116', '#c8563a', 7) +
    arm(-128, 182, '#f2c49c', '#3aa05a', '#e8c03a', flat, [-34, 2, 1], false, 1) +
    arm(-50, 184, '#e8b48a', '#6a4a8a', '#d8a848', scissors, [20, 60, 0.8], false, 1) +
    arm(14, 206, '#a86a48', '#d8a04a', '#8a4a3a', lizard, [-8, 24, 1.2], false, -1) +
    arm(92, 170, '#f6d0b0', '#e87aa8', '#ffffff', fist, [6, 54, 0.95], false, 1) +
    arm(168, 206, '#f4c8a4', '#3a6ac0', '#e8403c', salute, [-62, 4, 1], true, 1) +
    scatter(4, 20, q => oval(q() * W, q() * H, 1.2 + q() * 1.8, 1.2 + q() * 1.8, '#fff0d0', 'opacity=".4"')) +
    rect(0, 0, W, H, radial(cx, cy, 620, [0, '#ffe0a0', 0.12], [1, mix('#000000', '#1c0a2c', 1), 0.12])) +
    vignette(0.48, '#14061c')
  )
}
