import { type Lamp, lit } from '../actors.ts'
import { hand } from '../bodies.ts'
import { kid } from '../folk.ts'
import {
  blur,
  clip,
  dark,
  dice,
  foliage,
  group,
  line,
  linear,
  many,
  oval,
  rect,
  ribbon,
  shape,
  sky,
  soft,
  vignette,
} from '../kit.ts'
import { camera, joints, tile } from '../room.ts'

/** In the courtyard of a poor tenement a boy in a cap with ear flaps peeps out of a wooden barrel, longing for the ham roll that a boy in a sailor suit holds right before us. */
export default function hungryInTheBarrel(): string {
  const r = dice(1973),
    cam = camera({ eye: [0, 1.35, 0], tilt: 3, turn: -8, shades: { right: -0.2, left: -0.2 } }),
    lamp: Lamp = { from: [0.6, -0.8], rim: '#fff6c8', shade: '#4a1c4a', depth: 0.45 },
    Z = 8.6,
    back = cam.wall(Z, 5, -7)
  const door = (x: number, c: string) =>
    shape(back(tile(x - 0.12, 2.5, 1.24, 2.5)), '#f4e0c0') +
    shape(back(tile(x, 2.62, 1, 2.38)), c) +
    line(
      back(
        `M${x + 0.5} 2.62V5M${x + 0.12} 2.8h.28v.8h-.28ZM${x + 0.6} 2.8h.28v.8h-.28ZM${x + 0.12} 3.9h.28v.8h-.28ZM${x + 0.6} 3.9h.28v.8h-.28Z`,
      ),
      dark(c, 0.4),
      2,
    )
  const pane = (x: number, y: number, c: string) =>
    shape(back(tile(x - 0.1, y - 0.1, 1.3, 1.3)), '#f4e0c0') +
    shape(back(tile(x, y, 1.1, 1.1)), '#3a6a7a') +
    shape(back(`M${x} ${y}h.5q-.1.5-.5.9ZM${x + 1.1} ${y}h-.5q.1.5.5.9Z`), c) +
    line(back(`M${x + 0.55} ${y}v1.1M${x} ${y + 0.55}h1.1`), '#f4e0c0', 3) +
    many(4, i => {
      const [px, py] = cam.at(-7 + x + 0.15 + i * 0.28, 5 - y - 1.25, Z)
      return (
        foliage(px, py - 5, 9, 8, '#4a9a4a', i) +
        oval(px, py - 11, 4, 4, ['#ff5a5a', '#ffb03a'][i % 2]!) +
        shape(`M${px - 8} ${py}H${px + 8}L${px + 6} ${py + 13}H${px - 6}Z`, '#c8603a')
      )
    })
  // Washing across the yard, between the walls.
  const cloth = (x: number, y: number, w: number, h: number, c: string, kind: number) =>
    lit(
      lamp,
      1.2,
      kind === 0
        ? shape(
            `M${x} ${y}Q${x + w * 0.5} ${y + 6} ${x + w} ${y}L${x + w - 2} ${y + h}Q${x + w * 0.6} ${y + h - 8} ${x + 3} ${y + h + 3}Z`,
            c,
          )
        : shape(
            `M${x + w * 0.22} ${y}H${x + w * 0.78}L${x + w * 1.1} ${y + h * 0.3}L${x + w * 0.94} ${y + h * 0.44}L${x + w * 0.8} ${y + h * 0.34}V${y + h}H${x + w * 0.2}V${y + h * 0.34}L${x + w * 0.06} ${y + h * 0.44}L${x - w * 0.1} ${y + h * 0.3}Z`,
            c,
          ),
    ) +
    rect(x + w * 0.26, y - 6, 4, 11, '#f4d8a0') +
    rect(x + w * 0.7, y - 6, 4, 11, '#f4d8a0')
  const skin = '#e8ac80'
  // Above the rim: half a face, two sets of fingers. Middle of the rim at 0, 0.
  const head = group(
    'translate(4 -64) rotate(-4) scale(1.3)',
    lit(
      lamp,
      1.2,
      shape(soft('-52,8 -46,-20 -30,-12 -32,30 -48,52 -60,34'), '#8a6a44'),
      shape(soft('52,8 46,-20 30,-12 32,30 48,52 60,34'), '#8a6a44'),
    ),
    kid({ skin, turn: 0.35, look: [0.95, 0.25], mouth: 'oh', brow: '#3a2418' }),
    many(9, i => oval(-14 + (i % 3) * 7 + (i > 4 ? 38 : 0), 15 + ((i * 5) % 8), 1.9, 1.7, '#a8603c')),
    shape(soft('-38,-20! -30,-34 -10,-30 4,-36 24,-30 40,-22! 30,-44 -26,-44'), '#2c1c18'),
    lit(
      lamp,
      1.4,
      shape(soft('-52,-20! -54,-46 -30,-72 2,-78 34,-70 54,-44 52,-18! 20,-32 -20,-32'), '#c89a5a'),
    ),
    line('M2-78V-32M-30-70Q-38-52-34-28M36-68Q42-50 38-26', '#8a6434', 2.4),
    line('M-50-38Q0-56 52-36M-44-56Q0-72 46-54', '#8a6434', 1.6, 'opacity=".6"'),
    lit(lamp, 1.2, shape(soft('-52,-20 0,-36 52,-18 62,-6! 20,-20 -20,-20 -60,-8!'), '#b0804a')),
    oval(2, -79, 6, 4, '#8a6434'),
  )
  const barrel = (x: number, y: number, s: number) => {
    const body = soft('-96,-190! 96,-190! 112,-96 94,0! -94,0! -112,-96')
    return group(
      `translate(${x} ${y}) scale(${s})`,
      blur(10, oval(-20, 2, 130, 16, '#3a1430', 'opacity=".65"')),
      oval(0, -190, 96, 21, '#2c1820'),
      group('translate(0 -190)', head),
      clip(
        body,
        shape(
          body,
          linear(-110, 0, 110, 0, [0, '#6a3a2a'], [0.6, '#b87440'], [0.85, '#e8ac6a'], [1, '#a8643a']),
        ),
        many(9, i => line(`M${-86 + i * 21.5} -190Q${-104 + i * 26} -96 ${-84 + i * 21} 0`, '#5a2c24', 3)),
        many(40, () =>
          line(`M${r() * 200 - 100} ${-r() * 190}v${10 + r() * 22}`, '#5a2c24', 1.4, 'opacity=".4"'),
        ),
      ),
      shape('M-96-190A96 21 0 0 0 96-190L98-178A98 21 0 0 1 -98-178Z', '#e8b47a'),
      [-158, -40]
        .map(
          v =>
            line(
              `M${-104 + (v > -50 ? 2 : 0)} ${v}Q0 ${v + 24} ${104 - (v > -50 ? 2 : 0)} ${v}`,
              '#4a4660',
              11,
            ) + line(`M${-100} ${v - 2}Q0 ${v + 22} 100 ${v - 2}`, '#a8a4c0', 2.4),
        )
        .join(''),
      // Fingers over the edge.
      many(8, i => {
        const s2 = i < 4 ? -1 : 1,
          px = s2 * 66 + ((i % 4) - 1.5) * 12.5
        return lit(
          lamp,
          1,
          shape(
            ribbon(
              [
                [px, -188],
                [px, -172],
                [px + 1, -158],
              ],
              [11.5, 11.5, 9],
              6,
              true,
            ),
            skin,
          ),
          oval(px + 1, -158, 4.6, 5, skin),
        )
      }),
    )
  }
  // The roll: crisp bread, ham, a leaf, cheese; held by a chubby hand in a blue sleeve with white braid.
  const roll = group(
    'translate(724 330) rotate(-13) scale(1.06)',
    blur(12, oval(10, 66, 150, 20, '#3a1430', 'opacity=".4"')),
    lit(
      lamp,
      2,
      shape(
        soft('-150,20 -100,8 100,8 152,20 128,58 60,74 -60,74 -128,58'),
        linear(0, 10, 0, 74, [0, '#f0b45a'], [1, '#b8702c']),
      ),
    ),
    shape(soft('-156,10 -120,26 -84,10 -40,30 0,12 44,30 90,10 126,26 158,8 120,-6 -120,-6'), '#5ab83f'),
    shape(soft('-150,4 -110,22 -70,8 -30,24 14,8 60,24 104,6 150,10 120,-14 -120,-14'), '#ff9a9a'),
    line('M-140 6Q-110 20-70 7T14 7T104 6T146 8', '#ffd0c8', 3),
    shape('M-120-8L-60 14L0-6L70 14L124-8L100-22H-100Z', '#ffd84a'),
    lit(
      lamp,
      2.2,
      shape(
        soft('-158,-4! -150,-50 -96,-84 0,-94 98,-82 152,-46 160,-2! 80,-14 -80,-14'),
        linear(0, -94, 0, 0, [0, '#ffd98a'], [0.5, '#e8a04a'], [1, '#b8702c']),
      ),
    ),
    many(5, i => line(`M${-96 + i * 46} -${64 + (i % 3) * 7}q16-12 34-7`, '#fff0c0', 5, 'opacity=".8"')),
  )
  return (
    sky([0, '#5ab8e8'], [0.4, '#fff0d0']) +
    shape(back(tile(0, -2, 14, 7)), linear(0, 0, 0, 380, [0, '#f0a86a'], [1, '#e07a5a'])) +
    many(26, () => {
      const x = r() * 14,
        y = r() * 4.6
      return shape(back(`M${x} ${y}l.3-.08l.2 .2l-.1 .2l-.35-.04Z`), '#f8cc9a', 'opacity=".7"')
    }) +
    shape(back(tile(0, 4.2, 14, 0.8)), '#b8504a') +
    line(back('M0 4.2H14'), '#f4e0c0', 3) +
    door(1.1, '#3a8aa0') +
    pane(3, 2.2, '#ffd25a') +
    door(5.5, '#4aa06a') +
    pane(7.6, 2.2, '#ff8a8a') +
    door(9.9, '#8a5ab0') +
    pane(1.4, 0.1, '#a8e0d0') +
    pane(5.4, 0.1, '#ffd25a') +
    pane(9.4, 0.1, '#a8e0d0') +
    shape(back(tile(0, 1.85, 14, 0.14)), '#8a3c44') +
    many(29, i => line(back(`M${i * 0.5} .95V1.85`), '#5a3454', 3)) +
    line(back('M0 .95H14'), '#5a3454', 5) +
    // Stairs to the upper floor on the left.
    many(9, i => cam.box([-5.6 + i * 0.36, 0, Z - 0.9], [0.36, 0.34 * (9 - i), 1.2], '#d8906a')) +
    shape(cam.floor(0, -12, Z)(tile(0, 0, 24, 8.4)), linear(0, 380, 0, 540, [0, '#e8c0a0'], [1, '#b87a6a'])) +
    line(cam.floor(0, -12, Z)(joints(0, 0, 24, 8.4, 0.9, 0.9, 0.5)), '#8a5058', 1.6, 'opacity=".4"') +
    // The shadow of the roofs lies over half the yard.
    shape(
      cam.flat([-12, 0.01, Z], [0.4, 0.01, Z], [-2.6, 0.01, 1], [-12, 0.01, 1]),
      '#5a1c4a',
      'opacity=".25"',
    ) +
    line('M-10 116Q300 186 560 112T980 96', '#fff6e0', 2.4) +
    cloth(92, 142, 70, 84, '#ffffff', 0) +
    cloth(196, 155, 66, 76, '#4a9ad8', 1) +
    cloth(300, 158, 52, 62, '#ffd25a', 0) +
    cloth(410, 145, 62, 72, '#ff7a8a', 1) +
    cloth(772, 82, 84, 76, '#a8e0d0', 0) +
    cam.box([2.5, 0, 6.6], [0.7, 0.5, 0.7], '#c8603a') +
    foliage(...(cam.at(2.5, 0.9, 6.6) as [number, number]), 44, 36, '#4a9a4a', 9) +
    barrel(352, 506, 1.16) +
    // A smart sleeve reaches into the picture; the thumb lies on the crust.
    lit(
      lamp,
      2.4,
      shape(
        ribbon(
          [
            [1010, 570],
            [930, 500],
            [856, 444],
          ],
          [150, 128, 104],
          12,
        ),
        '#2c3c7a',
      ),
    ) +
    line('M812 474L890 380M828 488L906 394', '#ffffff', 6) +
    group(
      'translate(858 440) rotate(212) scale(1.5)',
      hand(lamp, '#f4c49c', {
        fingers: [
          [2, -4],
          [6, -4],
          [10, -4],
          [16, -4],
        ],
        thumb: [-52, 34, 1.1],
      }),
    ) +
    roll +
    lit(
      lamp,
      1.6,
      shape(
        ribbon(
          [
            [846, 410],
            [812, 376],
            [776, 356],
            [752, 352],
          ],
          [46, 36, 30, 23],
          16,
          true,
        ),
        '#f4c49c',
      ),
      oval(752, 352, 11, 11, '#f4c49c'),
    ) +
    oval(752, 349, 9, 7, '#ffdccc') +
    vignette(0.25, '#4a1440')
  )
}
