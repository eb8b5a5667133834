import { starPoints } from '../../kit/paint.ts'
import { type Lamp, lit } from '../actors.ts'
import { attire } from '../bodies.ts'
import { surge } from '../elements.ts'
import { limb } from '../folk.ts'
import { round } from '../form.ts'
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
  shape,
  soft,
  vignette,
} from '../kit.ts'
import { camera, joints, tile } from '../room.ts'
import { fade, scatter, spark } from '../toon.ts'

const moonbeam: Lamp = {
  from: [0.1, -1],
  rim: '#c8fff0',
  shade: '#1c0f2c',
  edge: 1,
  depth: 0.5,
}

const straw = soft(
  '-14,-134! 14,-134! 26,-108 44,-40 52,0! 30,-6 14,0! 4,-30! -6,0! -28,-6 -50,0! -42,-40 -26,-108',
)
/** A broom that walks: two feet of straw, two thin arms, two full buckets. 300 high; `step` lifts one side. */
const broom = (step: number) => {
  const bucket = (x: number, y: number) =>
    group(
      `translate(${x} ${y}) rotate(${x > 0 ? -6 : 6})`,
      line('M-21 0Q0-80 21 0', '#c8b8a8', 3),
      lit(
        moonbeam,
        1.8,
        shape(
          'M-25 0H25L18 46H-18Z',
          linear(-25, 0, 25, 0, [0, '#b8703a'], [0.4, '#e8a25a'], [1, '#7a3f2c']),
        ),
      ),
      line('M-23 12H23M-20 34H20', '#5a4a5a', 4),
      line('M-10 2L-8 44M8 2L7 44', '#6a3424', 1.6, 'opacity=".6"'),
      oval(0, 0, 25, 7, '#7adfe0'),
      shape(soft('-22,-2! -16,-14 -4,-6 6,-18 14,-6 24,-4! 10,3 -8,3'), '#d8fffa'),
      oval(-24, 16, 3, 5, '#b8f8f4'),
      oval(28, -12, 3.4, 4.4, '#b8f8f4'),
    )
  return (
    lit(
      moonbeam,
      2.2,
      rect(-7, -304, 14, 176, linear(-7, 0, 7, 0, [0, '#d89050'], [1, '#7a4030']), 'rx="7"'),
    ) +
    lit(
      moonbeam,
      2.4,
      shape(straw, linear(-50, 0, 50, 0, [0, '#ffd87a'], [0.5, '#e0a040'], [1, '#96582c'])),
    ) +
    many(19, i =>
      line(
        `M${-12 + i * 1.33} -128Q${-21 + i * 2.4} -70 ${-46 + i * 5.1} ${-8 - (i % 3) * 5}`,
        i % 2 ? '#fff0b0' : '#8a5024',
        1.5,
        'opacity=".7"',
      ),
    ) +
    round(
      { from: 250, sun: '#ffd8b0', shade: '#3a0c20', lit: 0.6, dim: 0.7 },
      2,
      shape('M-17-130Q0-122 17-130L19-121Q0-112-19-121ZM-21-116Q0-107 21-116L24-106Q0-97-24-106Z', '#d83a3a'),
    ) +
    bucket(-74, -96 + step) +
    bucket(74, -96 - step) +
    lit(
      moonbeam,
      1.6,
      limb(`-6,-176 -50,-168 -74,${-136 + step}`, [9, 8, 8], '#d89050'),
      limb(`6,-176 50,-168 74,${-136 - step}`, [9, 8, 8], '#d89050'),
      oval(-74, -134 + step, 8, 7, '#e8a868'),
      oval(74, -134 - step, 8, 7, '#e8a868'),
    )
  )
}
const shadow = (color: string) =>
  shape(straw, color) +
  rect(-7, -304, 14, 180, color) +
  line('M0-176L-50-168L-74-136M0-176L50-168L74-136', color, 9) +
  shape('M-99-96H-49L-56-50H-92ZM99-96H49L56-50H92Z', color)

/** Down the cellar stairs, out of the cold light of the door, marches broom after broom with two full buckets each, the first taller than the small apprentice who waves his arms at them: we see him from behind, in a red robe and a sorcerer's pointed hat with stars and a moon, up to the hips in the flood. */
export default function marchOfTheBrooms(): string {
  // ---- the cellar in perspective: fourteen steps lead up to an arch ----
  const cam = camera({
      eye: [-0.5, 1.75, -1.2],
      tilt: -7,
      turn: 4,
      zoom: 0.62,
      shades: { top: 0.3, front: -0.16 },
    }),
    steps = 14,
    at = (i: number) => [i * 0.24, 2.2 + i * 0.44] as const,
    topZ = at(steps)[1]
  const wallTone = linear(0, 0, 960, 0, [0, '#3a2440'], [0.5, '#5f4450'], [1, '#2c1c38'])
  const left = cam.leftWall(-1.9, 7, -1),
    right = cam.rightWall(2.5, 7, topZ + 1),
    end = cam.wall(topZ + 1, 7, -1.9)
  const arch = 'M1.1 3.64V1.9C1.1 .7 3.3 .7 3.3 1.9V3.64Z'
  const cellar =
    shape(end(tile(0, 0, 4.4, 7)), '#4a3448') +
    line(end(joints(0, 0, 4.4, 4, 0.5, 0.26, 0.5)), '#2c1c34', 1.6, 'opacity=".6"') +
    shape(end(arch), linear(0, 40, 0, 190, [0, '#eafff4'], [1, '#7ae0d8'])) +
    line(end(arch), '#2a1a34', 9) +
    shape(left(tile(0, 0, 10, 8)), wallTone) +
    line(left(joints(0, 0, 9, 7, 0.9, 0.44, 0.5)), '#1f1430', 2.6, 'opacity=".55"') +
    shape(right(tile(0, 0, 10, 8)), linear(560, 0, 960, 0, [0, '#6a5260'], [1, '#33203f'])) +
    line(right(joints(0, 0, 9, 7, 0.9, 0.44, 0.5)), '#1f1430', 2.6, 'opacity=".55"') +
    // Steps, far ones first; each tread is worn hollow and wet.
    many(steps + 1, k => {
      const i = steps - k,
        [y, z] = at(i),
        [a, b] = [
          cam.flat([-1.9, y, z], [2.5, y, z], [2.5, y, z + 0.46], [-1.9, y, z + 0.46]),
          cam.flat([-1.9, y, z], [2.5, y, z], [2.5, y - 0.26, z], [-1.9, y - 0.26, z]),
        ],
        near = 1 - i / steps
      return (
        shape(a, light('#6a5a68', 0.34 - near * 0.1)) +
        shape(b, dark('#5a4458', 0.1 + near * 0.2)) +
        shape(
          cam.flat([-0.5, y, z], [1.3, y, z], [1.3, y, z + 0.46], [-0.5, y, z + 0.46]),
          '#7ad8d0',
          'opacity=".35"',
        )
      )
    })

  // ---- the column of brooms ----
  const column = many(6, k => {
    const i = [13.2, 11.6, 9.6, 7.4, 5, 1.2][k]!,
      [y, z] = at(i),
      x = [0.3, 1.05, -0.1, 1.7, -0.16, 1.1][k]!,
      [px, py] = k < 5 ? cam.at(x, y, z) : [704, 482],
      s = k < 5 ? (cam.size(x, y, z) * 1.9) / 300 : 1.5
    return (
      blur(4, oval(px, py, 70 * s, 9 * s, '#1a0c24', 'opacity=".6"')) +
      group(
        `translate(${px.toFixed(1)} ${py.toFixed(1)}) scale(${s.toFixed(3)}) rotate(${k % 2 ? 4 : -4})`,
        broom(k % 2 ? 7 : -7),
      )
    )
  })
  const wallShadows = many(4, k => {
    const [x, y, s] = [
      [790, 330, 1.1],
      [900, 470, 1.7],
      [724, 246, 0.74],
      [680, 190, 0.5],
    ][k] as [number, number, number]
    return group(`translate(${x} ${y}) skewY(14) scale(${s * 0.74} ${s})`, shadow('#140a22'))
  })

  // ---- the hat: felt, one crease, a moon and stars that glow ----
  const felt = soft(
    '-84,0! -62,-50 -44,-110 -30,-158 -8,-196 22,-214! 20,-186 26,-150 46,-92 66,-44 86,0! 40,15 0,18 -42,15',
  )
  const star = (x: number, y: number, s: number) =>
    shape(
      `M${starPoints(x, y, s, 0.44)
        .map(p => p.map(v => v.toFixed(1)).join(' '))
        .join('L')}Z`,
      '#ffe88a',
    )
  const hat =
    glow(0, -90, 210, '#5aa8ff', 0.7) +
    round(
      { from: 250, sun: '#b8e8ff', shade: '#0c0c3a', lit: 0.6, dim: 0.9 },
      10,
      shape(felt, linear(-80, 0, 80, 0, [0, '#4a7af0'], [0.5, '#2f4fc8'], [1, '#1f2f8a'])),
    ) +
    clip(
      felt,
      line('M-40-118Q0-96 40-112M-52-76Q0-54 56-74', '#16206a', 4, 'opacity=".5"'),
      glow(-6, -44, 40, '#ffe88a', 0.7),
      shape('M8-74A26 26 0 1 0 20-30A21 21 0 0 1 8-74Z', '#ffe88a'),
      star(44, -30, 12),
      star(-50, -24, 11),
      star(-16, -104, 13),
      star(20, -130, 8),
      star(-2, -166, 8),
      star(34, -84, 7),
    ) +
    line('M-84 0Q-42 17 0 18T86 0', '#8ab8ff', 3)

  // ---- the apprentice, from behind: round ears, wide sleeves, white gloves high in the air ----
  const robe = '#d8283c',
    cold = {
      from: 292,
      sun: '#ffd0d8',
      shade: '#2a0828',
      lit: 0.65,
      dim: 0.85,
    },
    black = '#1a1222',
    glove = (x: number, y: number, turn: number, s: number) =>
      group(
        `translate(${x} ${y}) rotate(${turn}) scale(${s} 1)`,
        lit(
          moonbeam,
          1.8,
          limb('-8,-14 -17,-44', [17, 15], '#ffffff'),
          limb('2,-16 0,-52', [17, 15], '#ffffff'),
          limb('12,-12 19,-44', [17, 14], '#ffffff'),
          limb('-8,4 -32,-12', [18, 14], '#ffffff'),
          oval(0, -4, 21, 21, '#ffffff'),
          rect(-17, 12, 34, 13, '#ffffff', 'rx="6"'),
        ),
        line('M-5-6v12M4-7v12', '#8a9ab8', 2.4),
      ),
    apprentice =
      limb('250,372 334,332 378,262', [40, 34, 26], black) +
      limb('190,372 108,336 70,262', [40, 34, 26], black) +
      lit(
        moonbeam,
        2.6,
        attire(cold, robe, soft('186,316! 254,316! 290,350 312,440 330,600! 110,600! 128,440 150,350'), [
          ['236,346 300,352 344,322 372,284', [36, 70, 92, 112]],
          ['204,346 140,352 98,322 72,284', [36, 70, 92, 112]],
        ]),
      ) +
      // The dark of the sleeves, out of which come thin arms.
      group('translate(373 283) rotate(36)', oval(0, 0, 54, 17, '#5a1028')) +
      group('translate(71 283) rotate(-36)', oval(0, 0, 54, 17, '#5a1028')) +
      limb('372,288 388,232', [20, 18], black) +
      limb('72,288 56,232', [20, 18], black) +
      glove(392, 216, 14, -1) +
      glove(52, 216, -14, 1) +
      line(
        'M220 352Q212 450 218 580M176 400Q168 480 166 580M266 400Q276 480 282 580',
        dark(robe, 0.45),
        4,
        'opacity=".7"',
      ) +
      // A cord round his waist.
      line('M134 430Q220 456 306 430', '#ffc84a', 8) +
      lit(
        moonbeam,
        2.4,
        oval(146, 232, 42, 42, black),
        oval(296, 232, 42, 42, black),
        shape(soft('162,270 168,226 220,212 274,226 280,270 254,312 220,320 188,312'), black),
      ) +
      group('translate(220 252) rotate(4) scale(.92)', hat)

  return (
    rect(0, 0, 960, 540, '#2c1c38') +
    cellar +
    beam([505, 120], [470, 560], 70, 560, '#a8fff0', 0.5, 12) +
    clip(right(tile(0, 0, 10, 8)), fade(0.5, blur(2, wallShadows))) +
    glow(505, 120, 170, '#c8fff4', 0.75) +
    column +
    // The flood.
    surge(points('1000,480 820,512 640,500 470,526 300,500 120,520 -60,490'), [70, 60, 80, 60, 80, 70, 90], {
      color: '#1f8a98',
      seed: 4,
      side: 1,
      claws: 20,
    }) +
    scatter(6, 50, r => {
      const a = r() * 6.283,
        d = 90 + r() * 130
      return oval(
        220 + Math.cos(a) * d * 1.4,
        170 + Math.sin(a) * d * 0.7,
        1 + r() * 2,
        1 + r() * 2,
        r() < 0.5 ? '#ffe88a' : '#ffffff',
      )
    }) +
    group('translate(28 34) scale(.94)', apprentice) +
    surge(points('-40,560 150,530 330,552 560,530 780,556 1000,536'), [60, 70, 60, 80, 60, 70], {
      color: '#14707f',
      seed: 11,
      side: -1,
      claws: 18,
    }) +
    // Magic runs from his glove to the first broom.
    many(11, i =>
      spark(
        412 + i * 17,
        150 - Math.sin(i * 0.36) * 66 + i * 4,
        8 + ((i * 5) % 4) * 4,
        i % 2 ? '#ffffff' : '#fff0a0',
      ),
    ) +
    vignette(0.6, '#0a0418')
  )
}
