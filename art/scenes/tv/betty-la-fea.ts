import { actor, type Lamp, lit } from '../actors.ts'
import { hand } from '../bodies.ts'
import { face } from '../faces.ts'
import {
  blur,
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
  rect,
  ribbon,
  rush,
  shape,
  soft,
  vignette,
} from '../kit.ts'
import { both } from '../props.ts'
import { camera, joints, tile } from '../room.ts'

/** In a glossy fashion house a secretary with thick glasses, braces and a heavy fringe hugs a pile of files, while tall models sweep past her on both sides. */
export default function filesAmongModels(): string {
  const r = dice(1999),
    lamp: Lamp = { from: [-0.5, -0.86], rim: '#ffffff', shade: '#5a1c4a', depth: 0.42, fine: 0.5 },
    cam = camera({ eye: [0, 1.5, 0], tilt: 0 }),
    wall = cam.wall(9, 4, -7),
    skin = '#f0bc94',
    knit = '#b8683a'
  // Models are all legs, hair and cloth; the nearest are half out of the picture.
  const model = (
    x: number,
    y: number,
    h: number,
    flip: boolean,
    dress: string,
    hair: string,
    style: 'long' | 'bun' | 'bob',
    tone: string,
    wind: number,
  ) =>
    actor(
      x,
      y,
      h,
      {
        lean: -5,
        nod: -8,
        arms: [
          [-26, -14],
          [16, 66],
        ],
        legs: [
          [-22, -30],
          [18, 4],
        ],
      },
      {
        view: 'side',
        flip,
        lamp,
        skin: tone,
        hair,
        style,
        mood: 'calm',
        top: dress,
        sleeves: 'short',
        legs: tone,
        shoes: '#e8284a',
        waist: 0.74,
        bulk: 0.84,
        head: 0.9,
        skirt: [dress, 30, 11, wind],
        chest: line('M-3 6Q0 14 4 7M-4 24H4', light(dress, 0.5), 0.9),
        hat: shape(soft('6.8,2.4! 5,3.4 5.2,4.4 6.8,3.8'), '#d8203c') + oval(-1.6, 3.6, 0.8, 1.2, '#ffd25a'),
      },
    )
  const sway = (art: string) => `<g opacity=".55">${rush(7, 0.4, art)}</g>${art}`
  // Sheets of paper in folders, hugged to the chest.
  const files = many(7, i => {
    const y = 452 - i * 21,
      c = ['#e8c06a', '#d84a6a', '#4a9ad0', '#f0e0b8', '#5ab08a', '#e8c06a', '#c87ad0'][i]!,
      d = (i % 3) * 8 - 8
    return (
      lit(lamp, 1.2, shape(`M${356 + d} ${y}H${610 + d}L${616 + d} ${y + 19}H${350 + d}Z`, c)) +
      rect(362 + d, y + 12, 244, 4, '#ffffff') +
      rect(560 + d, y - 5, 34, 6, c)
    )
  })
  const braces =
    many(5, i => rect(-12 + i * 6.6, 45, 4.4, 4.4, '#c8d8f0')) + line('M-18 47Q2 51 20 47', '#8a9ab8', 1.3)
  return (
    rect(0, 0, 960, 540, linear(0, 0, 960, 0, [0, '#ffd8e4'], [0.5, '#ffffff'], [1, '#ffd0dc'])) +
    // Showroom: white panels, a rail of dresses, sketches, tall lamps.
    shape(wall(tile(0, 0, 14, 4)), linear(0, 0, 0, 360, [0, '#fff4f6'], [1, '#ffc8d8'])) +
    many(8, i =>
      shape(
        wall(tile(0.2 + i * 1.75, 0.3, 1.55, 3.4)),
        linear(0, 60, 0, 340, [0, '#ffffff'], [1, '#ffdce6']),
      ),
    ) +
    many(4, i => {
      const x = [2.2, 3.95, 9.2, 10.95][i]!
      return (
        shape(wall(tile(x, 0.7, 1.1, 1.6)), '#f4a8c0') +
        shape(wall(tile(x + 0.06, 0.76, 0.98, 1.48)), '#fffdf8') +
        line(
          wall(
            `M${x + 0.55} .9C${x + 0.3} 1.2 ${x + 0.7} 1.3 ${x + 0.42} 1.6L${x + 0.2} 2.1H${x + 0.86}L${x + 0.62} 1.6`,
          ),
          ['#d83a6a', '#3a7ac8', '#8a4ab0', '#e8843a'][i]!,
          3,
        )
      )
    }) +
    shape(cam.floor(0, -9, 9)(tile(0, 0, 18, 8.6)), linear(0, 352, 0, 540, [0, '#ffe6ee'], [1, '#e8a0ba'])) +
    line(cam.floor(0, -9, 9)(joints(0, 0, 18, 8.6, 1.5, 1.5)), '#ffffff', 2.4, 'opacity=".8"') +
    many(12, i => {
      const x = 40 + i * 80
      return shape(`M${x} 356h26l-14 150h-40Z`, '#ffffff', `opacity="${0.14 + r() * 0.2}"`)
    }) +
    many(
      5,
      i =>
        shape(`M${60 + i * 200} -10H${150 + i * 200}L${136 + i * 200} 16H${74 + i * 200}Z`, '#ffffff') +
        glow(105 + i * 200, 12, 130, '#fff6e0', 0.6),
    ) +
    model(300, 452, 300, false, '#8a3ac0', '#2a1420', 'bun', '#a8683f', -9) +
    model(676, 448, 292, true, '#f0b02a', '#d89a3a', 'long', '#f0c4a0', -8) +
    sway(model(128, 590, 560, false, '#e82c5a', '#2c1a20', 'long', '#e8ac84', -14)) +
    sway(model(846, 596, 574, true, '#1ca8a8', '#6a2c1c', 'bob', '#f4c8a8', -12)) +
    blur(16, oval(480, 546, 240, 26, '#a83a6a', 'opacity=".5"')) +
    // Betty: a wide cardigan, a blouse with a bow, a skirt of checked wool.
    lit(
      lamp,
      2,
      shape(both('0,318 46,316 96,336 130,372 146,450 156,580! 0,580'), knit, 'transform="translate(482 0)"'),
    ) +
    group(
      'translate(482 0)',
      shape(soft('-42,312! 0,350 42,312! 60,580! -60,580!'), '#fff6e8'),
      many(8, i => line(`M${-52 + i * 15} 350V560`, '#f0d0c0', 2)),
      line('M-42 314Q-60 420-62 580M42 314Q60 420 62 580', dark(knit, 0.35), 5),
      many(22, i =>
        line(
          `M${(i % 2 ? 1 : -1) * (78 + (i % 5) * 14)} ${370 + Math.floor(i / 2) * 17}l6 7l6-7`,
          '#f0b07a',
          3,
          'opacity=".7"',
        ),
      ),
      lit(
        lamp,
        1.4,
        shape('M-4 334L-52 316L-46 352L-4 342ZM4 334L52 316L46 352L4 342Z', '#e84a6a'),
        rect(-8, 330, 16, 15, '#c82c50'),
      ),
    ) +
    files +
    // Both arms round the pile.
    lit(
      lamp,
      2,
      shape(
        ribbon(
          [
            [362, 372],
            [324, 452],
            [352, 502],
            [476, 496],
          ],
          [62, 66, 60, 44],
          20,
          true,
        ),
        knit,
      ),
      shape(
        ribbon(
          [
            [604, 372],
            [642, 450],
            [616, 498],
            [528, 484],
          ],
          [62, 66, 60, 44],
          20,
          true,
        ),
        knit,
      ),
    ) +
    group(
      'translate(474 492) rotate(-5) scale(.92)',
      hand(lamp, skin, {
        fingers: [
          [-8, 5],
          [-2, 5],
          [4, 5],
          [12, 6],
        ],
        thumb: [-44, 16],
      }),
    ) +
    group(
      'translate(526 470) rotate(186) scale(.92 -.92)',
      hand(lamp, skin, {
        fingers: [
          [-8, 5],
          [-2, 5],
          [4, 5],
          [12, 6],
        ],
        thumb: [-44, 16],
      }),
    ) +
    // Her face: kind, shy, behind red frames.
    lit(lamp, 1.6, shape(soft('452,286! 512,286! 518,330 482,346 446,330'), mix(skin, '#a8483a', 0.25))) +
    group(
      'translate(482 196) scale(15)',
      lit(
        { ...lamp, fine: 1 },
        0.12,
        face({
          skin,
          hair: '#2a1418',
          style: 'bob',
          eyes: 'open',
          gaze: [0.1, 0.3],
          worry: 0.8,
          mouth: 'grin',
          iris: '#5a3420',
          jaw: 1.04,
          over:
            braces +
            // Fringe down to the glasses, brows that nearly meet.
            shape(
              soft(
                '-62,-14! -64,-44 -40,-82 2,-92 44,-82 66,-42 62,-12! 46,-19 34,-10! 20,-20 8,-11! -6,-20 -18,-10! -32,-20 -46,-11!',
              ),
              '#2a1418',
            ) +
            line(
              'M-30-70Q-40-44-38-22M0-80V-22M32-72Q42-46 40-20M-14-76Q-20-44-16-20M16-78Q22-46 20-22',
              '#6a3a34',
              2,
              'opacity=".7"',
            ) +
            many(2, i => {
              const x = i ? 25 : -25
              return (
                `<ellipse cx="${x}" cy="3" rx="22" ry="19" fill="#ffffff" fill-opacity=".2" stroke="#d8243c" stroke-width="6.4"/>` +
                shape(`M${x - 14} 8L${x + 2} -12H${x + 9}L${x - 8} 14Z`, '#ffffff', 'opacity=".4"') +
                line(`M${x - 19} -6Q${x} -18 ${x + 18} -7`, '#ff8a8a', 1.6)
              )
            }) +
            line('M-4 1Q0-4 4 1M-47 0L-58-3M47 0L58-3', '#d8243c', 6),
        }),
      ),
    ) +
    vignette(0.22, '#8a2a5a')
  )
}
