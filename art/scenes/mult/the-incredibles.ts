import { actor, acts, type Lamp, lit } from '../actors.ts'
import {
  blur,
  fog,
  frond,
  glow,
  group,
  line,
  linear,
  oval,
  type Pt,
  points,
  poly,
  radial,
  ribbon,
  shape,
  sky,
  soft,
  vignette,
} from '../kit.ts'
import { scatter, spark } from '../toon.ts'

const bubble: Lamp = { from: [0.1, -1], rim: '#e8c8ff', shade: '#2a0f3a', edge: 1, depth: 0.5 }

/** In a night jungle a family in red suits and black masks holds together under a dome of violet light that stops flying blades. */
export default function familyInTheBubble(): string {
  const red = '#e8302f',
    ink = '#2a1a34'
  /** A black mask for a head of `actor`. */
  const mask = (x = 0) =>
    shape(
      soft(
        `${x - 5.6},-2 ${x - 2.4},-2.6 ${x},-1.4 ${x + 2.4},-2.6 ${x + 5.6},-2 ${x + 4.8},1.6 ${x + 1.8},1.8 ${x},0.6 ${x - 1.8},1.8 ${x - 4.8},1.6`,
      ),
      ink,
    ) +
    oval(x - 2.5, -0.3, 1.3, 1.1, '#ffffff') +
    oval(x + 2.5, -0.3, 1.3, 1.1, '#ffffff') +
    oval(x - 2.3, -0.2, 0.7, 0.8, '#3a5a9a') +
    oval(x + 2.7, -0.2, 0.7, 0.8, '#3a5a9a')
  const suit = { lamp: bubble, top: red, legs: red, shoes: ink } as const
  const belt = (w: number) =>
    shape(`M${-w} 30H${w}L${w + 0.6} 34H${-w - 0.6}Z`, ink) + oval(0, 32, 2.6, 2.2, '#ffb52a')

  // ---- the father: mostly shoulders, with a palm trunk over his head ----
  const skin = '#f8c8a0'
  const father =
    lit(
      bubble,
      3.4,
      shape(ribbon(points('-22,-92 -34,-48 -30,-6'), [38, 30, 20]), red) +
        shape(ribbon(points('22,-92 36,-48 34,-6'), [38, 30, 20]), red),
      shape(soft('-48,4! -46,-20 -40,-40 -18,-40 -14,4!'), ink) +
        shape(soft('18,4! 20,-40 44,-40 50,-20 54,4!'), ink),
      shape(
        soft('-96,-206 -62,-226 0,-232 62,-226 96,-206 92,-160 54,-112 38,-82! -38,-82! -54,-112 -92,-160'),
        linear(0, -232, 0, -82, [0, '#ff5a4a'], [1, '#c81f34']),
      ),
      shape(soft('-40,-92! 40,-92! 36,-70 0,-62 -36,-70'), ink),
      oval(-72, -192, 29, 29, '#f0402f') + oval(72, -192, 29, 29, '#f0402f'),
      shape(ribbon(points('-72,-192 -122,-232 -106,-294'), [58, 46, 32], 16, true), '#f0402f') +
        shape(ribbon(points('72,-192 122,-232 106,-294'), [58, 46, 32], 16, true), '#f0402f'),
      oval(-104, -302, 21, 20, ink),
      oval(104, -302, 21, 20, ink),
      shape(soft('-30,-232 -26,-256 26,-256 30,-232 0,-222'), skin),
      shape(soft('-28,-246 -28,-284 -14,-298 14,-298 28,-284 28,-246 14,-234 -14,-234'), skin),
      shape(soft('-30,-272 -28,-296 0,-308 28,-298 30,-272 22,-288 -4,-292 -22,-286'), '#e8b04a'),
    ) +
    line('M-50-190Q-24-176 0-190Q24-176 50-190', '#a81a30', 4, 'opacity=".7"') +
    oval(0, -80, 11, 9, '#ffb52a') +
    group('translate(0 -266) scale(4.4)', mask()) +
    line('M-10-245Q0-241 11-246', '#a84a4a', 3)
  const trunk =
    lit(
      bubble,
      3,
      shape(ribbon(points('-200,-304 -60,-326 80,-318 206,-340'), [46, 42, 44, 40], 22), '#8a5a44'),
      line(
        Array.from({ length: 11 }, (_, i) => `M${-176 + i * 35} ${-328 - i * 0.6}q10 20 0 40`).join(''),
        '#5a3438',
        4,
      ),
      oval(205, -340, 10, 20, '#d8a878'),
    ) +
    [-150, -170, 170, 200, 230]
      .map((a, i) =>
        frond(i < 2 ? -198 : -200, -304, 96, a + (i < 2 ? 0 : 10), ['#2f8a5a', '#3fa860'][i % 2]!, 10),
      )
      .join('')

  // ---- the mother: an arm like a ribbon reaches round to pull somebody in ----
  const mother = actor(
    0,
    0,
    226,
    {
      arms: [
        [-20, 30, 0.01],
        [24, -40],
      ],
      legs: [
        [-16, -12],
        [16, 10],
      ],
    },
    {
      ...suit,
      hair: '#a8502f',
      style: 'bob',
      waist: 0.74,
      mood: 'smile',
      hat: mask(),
      chest: belt(6.4),
      hidden: [true, false],
      skin,
    },
  )
  const stretch =
    lit(
      bubble,
      3,
      shape(
        ribbon(
          points('330,350 280,362 232,420 160,428 104,372 120,290 104,196'),
          [17, 18, 19, 19, 18, 17, 16],
          50,
          true,
        ),
        red,
      ),
      shape(
        soft('92,202 88,180 74,164 82,158 96,168 96,146 106,144 110,166 120,148 130,152 122,176 118,204'),
        ink,
      ),
    ) + line('M310 350Q266 366 232 410T150 420', '#ff9a8a', 3, 'opacity=".7"')

  // ---- daughter: from her hands comes the dome; son: a red streak ----
  const daughter = actor(
    0,
    0,
    178,
    {
      arms: [
        [-112, -128],
        [112, 128],
      ],
      legs: [
        [-12, -8],
        [14, 8],
      ],
    },
    {
      ...suit,
      hair: '#2a1f4a',
      style: 'long',
      mood: 'calm',
      hat: mask(),
      chest: belt(6.4),
      waist: 0.85,
      skin,
    },
  )
  const son = actor(0, 0, 150, acts.run, {
    ...suit,
    view: 'side',
    hair: '#f0c05a',
    mood: 'smile',
    skin,
    hat: shape(soft('-7,-2.4 0,-3 5.8,-2 5.4,1.6 0,1.8 -7,0.6'), ink) + oval(3.8, -0.2, 1, 1.1, '#fff'),
  })
  const streak = blur(
    3,
    ...Array.from({ length: 9 }, (_, i) =>
      line(
        `M${640 - i * 4} ${382 + i * 13}Q${760 + i * 6} ${392 + i * 11} ${930 + (i % 3) * 20} ${352 + i * 17}`,
        ['#ff5a3a', '#ff9a4a', '#e8302f'][i % 3]!,
        7 - (i % 3),
        'opacity=".75"',
      ),
    ),
  )

  const [cx, cy, R] = [470, 300, 246]
  const saw = (x: number, y: number, k: number, turn: number) =>
    group(
      `translate(${x} ${y}) rotate(${turn}) scale(${k} ${k * 0.5})`,
      blur(3, oval(0, 0, 62, 62, '#c8f0ff', 'opacity=".45"')),
      lit(
        { ...bubble, rim: '#ffffff' },
        3,
        shape(
          poly(
            Array.from({ length: 28 }, (_, i): Pt => {
              const a = (i / 28) * Math.PI * 2 + (i % 2 ? 0.16 : 0),
                d = i % 2 ? 42 : 58
              return [Math.cos(a) * d, Math.sin(a) * d]
            }),
          ),
          '#8a94b8',
        ),
      ),
      oval(0, 0, 24, 24, '#2a2a4a'),
      oval(0, 0, 12, 12, '#ff4a4a'),
    )
  const impact = (x: number, y: number) =>
    glow(x, y, 96, '#ffe8ff', 1) +
    spark(x, y, 52) +
    scatter(x, 14, q => {
      const a = q() * 6.28,
        d = 20 + q() * 54
      return line(
        `M${x + Math.cos(a) * d * 0.5} ${y + Math.sin(a) * d * 0.5}L${x + Math.cos(a) * d} ${y + Math.sin(a) * d}`,
        '#fff0b0',
        2.6,
      )
    })
  const leaves = (seed: number, x: number, y: number, w: number, h: number, n: number, tones: string[]) =>
    scatter(seed, n, q =>
      frond(
        x + q() * w,
        y + q() * h,
        130 + q() * 110,
        x < 300 ? -70 + q() * 80 : 180 - (-70 + q() * 80),
        tones[Math.floor(q() * tones.length)]!,
        12,
      ),
    )

  return (
    sky([0, '#0f2a4a'], [0.5, '#1f6a6a'], [0.8, '#5ab08a']) +
    glow(470, 260, 520, '#a85af0', 0.7) +
    [60, 150, 250, 700, 820, 910]
      .map(
        (x, i) =>
          shape(
            ribbon(
              [
                [x, 460],
                [x + (i % 2 ? 14 : -12), 250],
                [x + (i % 2 ? 34 : -30), 40],
              ],
              [26, 20, 14],
              16,
            ),
            ['#174a54', '#123f4a'][i % 2]!,
          ) +
          [-170, -130, -90, -50, -10, 30, 150]
            .map(a => frond(x + (i % 2 ? 34 : -30), 44, 116, a, ['#1a5a54', '#16504e'][i % 2]!, 11))
            .join(''),
      )
      .join('') +
    fog(400, 120, '#8ae0c0', 0.25) +
    shape(
      soft('-20,440! 160,424 480,430 800,422 980,440! 980,560! -20,560!'),
      linear(0, 424, 0, 540, [0, '#3a8a6a'], [1, '#0f2f3a']),
    ) +
    leaves(3, -60, 330, 160, 130, 9, ['#1a6a5a', '#238060']) +
    leaves(5, 860, 330, 160, 130, 9, ['#1a6a5a', '#238060']) +
    // The dome.
    oval(cx, 470, R * 0.98, 34, '#8a4ad0', 'opacity=".55"') +
    glow(cx, cy, R * 1.35, '#c88aff', 0.6) +
    oval(
      cx,
      cy,
      R,
      R,
      radial(
        cx,
        cy,
        R,
        [0, '#f4e0ff', 0.1],
        [0.75, '#b87aff', 0.28],
        [0.95, '#d8a8ff', 0.75],
        [1, '#ffffff', 0.95],
      ),
    ) +
    streak +
    group('translate(452 488) scale(.94)', trunk, father) +
    group('translate(336 500)', mother) +
    stretch +
    group('translate(586 502)', daughter) +
    group('translate(680 500) scale(-1 1)', son) +
    line(
      `M${cx - R * 0.86} ${cy - R * 0.4}A${R * 0.95} ${R * 0.95} 0 0 1 ${cx - R * 0.3} ${cy - R * 0.9}`,
      '#ffffff',
      9,
      'opacity=".7"',
    ) +
    line(
      `M${cx + R * 0.92} ${cy + R * 0.1}A${R * 0.95} ${R * 0.95} 0 0 1 ${cx + R * 0.7} ${cy + R * 0.62}`,
      '#ffffff',
      5,
      'opacity=".5"',
    ) +
    impact(262, 168) +
    saw(222, 142, 0.95, 34) +
    impact(694, 194) +
    saw(738, 170, 0.9, -30) +
    saw(104, 128, 0.86, 14) +
    saw(872, 92, 0.62, -20) +
    leaves(11, -90, 530, 90, 40, 7, ['#0f3f44', '#144a4a']) +
    leaves(13, 950, 530, 90, 40, 7, ['#0f3f44', '#144a4a']) +
    vignette(0.5, '#0a1430')
  )
}
