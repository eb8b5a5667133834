import { type Lamp, lit } from '../actors.ts'
import { hand, sleeve } from '../bodies.ts'
import { face } from '../faces.ts'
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
  type Pt,
  points,
  poly,
  radial,
  rect,
  shape,
  soft,
  vignette,
  W,
} from '../kit.ts'
import { both } from '../props.ts'
import { patchy } from '../surface.ts'

/** In a red and green Paris café a young woman with a short black bob bends over the table and taps the crust of a caramel cream with her spoon; a garden gnome with travel snapshots looks on. */
export default function tapOfTheSpoon(): string {
  const r = dice(207),
    lamp: Lamp = { from: [-0.6, -0.8], rim: '#ffe890', shade: '#3a0c20', depth: 0.55, edge: 0.9 },
    skin = '#fcd0a8'
  // ---- the café, out of focus: red wall, green lamps, bottles, a mirror ----
  const cafe =
    rect(0, 0, W, 430, linear(0, 0, W, 0, [0, '#7a1420'], [0.45, '#c8382c'], [1, '#6a1020'])) +
    rect(330, 30, 330, 250, '#c8902c') +
    rect(342, 42, 306, 226, linear(342, 42, 648, 268, [0, '#3a7a4c'], [0.5, '#8ab84c'], [1, '#2a5a3c'])) +
    shape(
      poly([
        [380, 42],
        [470, 42],
        [390, 268],
        [342, 268],
        [342, 140],
      ]),
      '#ffffff',
      'opacity=".16"',
    ) +
    rect(0, 290, W, 10, '#e8a83c') +
    rect(0, 300, W, 140, linear(0, 300, 0, 440, [0, '#3a7a4a'], [1, '#1c4a34'])) +
    many(13, i =>
      rect(i * 78 + 6, 314, 62, 110, 'none', 'stroke="#8ab84c" stroke-width="2.4" opacity=".6"'),
    ) +
    many(9, i => {
      const x = 690 + i * 30,
        h = 58 + ((i * 29) % 34),
        c = ['#3a8a4a', '#e8a83c', '#c83830', '#a8d070'][i % 4]!
      return (
        shape(
          `M${x - 10} 288V${288 - h * 0.6}Q${x - 9} ${288 - h * 0.75} ${x - 4} ${288 - h * 0.8}V${288 - h}H${x + 4}V${288 - h * 0.8}Q${x + 9} ${288 - h * 0.75} ${x + 10} ${288 - h * 0.6}V288Z`,
          c,
        ) + line(`M${x - 5} 280V${288 - h * 0.58}`, '#ffffff', 2, 'opacity=".6"')
      )
    }) +
    many(8, i => oval(24 + i * 40, 258, 14, 30, i % 2 ? '#d8a040' : '#8a2424', 'opacity=".8"'))
  const pendant = (x: number, y: number) =>
    line(`M${x} -10V${y - 34}`, '#3a0c18', 3) +
    glow(x, y + 10, 190, '#ffd060', 0.75) +
    lit(
      lamp,
      1.6,
      shape(
        soft(
          `${x - 58},${y + 8}! ${x - 46},${y - 24} ${x - 12},${y - 38} ${x + 12},${y - 38} ${x + 46},${y - 24} ${x + 58},${y + 8}! ${x},${y + 16}`,
        ),
        linear(x - 58, 0, x + 58, 0, [0, '#5ab85a'], [0.4, '#a8e070'], [1, '#1c6a3c']),
      ),
    ) +
    oval(x, y + 9, 50, 9, '#fffbd0')
  // ---- she: the face bent low over the dish, so near that it fills the picture ----
  const cardigan = '#3a8a4c'
  const shoulders =
    lit(
      lamp,
      3,
      shape(
        soft('150,440! 170,360 230,318 320,304 440,304 530,320 590,366 612,440!'),
        linear(150, 0, 612, 0, [0, light(cardigan, 0.2)], [0.5, cardigan], [1, dark(cardigan, 0.35)]),
      ),
    ) +
    shape(soft('300,306! 380,360 462,306! 440,440 320,440'), '#d83a34') +
    many(11, i =>
      oval(328 + (i % 4) * 34 + (i > 3 ? 8 : 0), 350 + Math.floor(i / 4) * 24, 3.4, 3.4, '#ffe8b0'),
    ) +
    shape(soft('340,316! 344,250! 418,250! 422,316! 382,342'), mix(skin, '#a04a50', 0.25))
  const head = group(
    'translate(380 192) rotate(7) scale(18)',
    lit(
      { ...lamp, fine: 1 },
      0.12,
      face({
        skin,
        hair: '#1c1014',
        style: 'bob',
        turn: 0.35,
        gaze: [0.25, 0.9],
        eyes: 'wide',
        iris: '#3a2018',
        lips: '#d8283a',
        mouth: 'smile',
        worry: -0.1,
        jaw: 0.9,
        over:
          // A very short fringe leaves the brows free.
          shape(soft('-53,-12! -55,-38! -20,-44 16,-44 51,-38! 53.5,-14! 0,-8'), light(skin, 0.12)) +
          line('M-17-27Q-8-36 4-29M28-29Q38-35 47-26', '#3a2020', 3) +
          line('M-40-70Q-10-84 24-76', '#a87858', 4, 'opacity=".6"'),
      }),
    ),
  )
  // ---- on the table: the dish, its crust breaking under the spoon ----
  const [cx, cy, rx, ry] = [420, 452, 150, 44]
  const cracks =
    '-4,0 30,-9 64,-5 100,-22!|-4,0 -34,12 -60,10 -96,26!|-4,0 8,16 4,30 18,41!|-4,0 -20,-16 -14,-28 -28,-40!|30,-9 40,-22 60,-30!|-34,12 -40,24 -56,32!|64,-5 84,6 118,8!'
  const dish =
    blur(7, oval(cx + 16, cy + 66, rx + 34, 24, '#3a0818', 'opacity=".6"')) +
    lit(
      lamp,
      3,
      shape(
        `M${cx - rx - 10} ${cy}C${cx - rx - 4} ${cy + 70} ${cx - rx + 16} ${cy + 84} ${cx - rx + 40} ${cy + 92}H${cx + rx - 40}C${cx + rx - 16} ${cy + 84} ${cx + rx + 4} ${cy + 70} ${cx + rx + 10} ${cy}Z`,
        linear(cx - rx, 0, cx + rx, 0, [0, '#ffffff'], [0.6, '#f4e4d0'], [1, '#b8887c']),
      ),
    ) +
    many(23, i =>
      line(
        `M${cx - rx + 8 + i * 13} ${cy + 28 + Math.sin((i / 22) * 3.14) * 20}v${34 + Math.sin((i / 22) * 3.14) * 8}`,
        '#d8b8a4',
        3,
      ),
    ) +
    oval(cx, cy, rx + 10, ry + 8, '#fffaf0') +
    oval(cx, cy + 2, rx, ry, '#c87a34') +
    clip(
      `M${cx - rx} ${cy + 2}a${rx} ${ry} 0 1 0 ${rx * 2} 0a${rx} ${ry} 0 1 0 ${-rx * 2} 0Z`,
      oval(cx, cy + 7, rx, ry, radial(cx - 30, cy - 6, rx, [0, '#ffc048'], [0.5, '#e88a24'], [1, '#a04a1c'])),
      patchy(
        { grain: [60, 24], cover: 0.5, seed: 4, edge: 5 },
        oval(cx, cy + 4, rx, ry, '#7a3014', 'opacity=".75"'),
      ),
      patchy(
        { grain: [34, 12], cover: 0.36, seed: 14, edge: 6 },
        oval(cx, cy + 4, rx, ry, '#fff0a0', 'opacity=".9"'),
      ),
      group(
        `translate(${cx + 24} ${cy + 2})`,
        cracks
          .split('|')
          .map(
            c =>
              line(
                `M${points(c)
                  .map(p => `${p[0]} ${p[1]}`)
                  .join('L')}`,
                '#5a1c10',
                4.6,
              ) +
              group(
                'translate(0 2)',
                line(
                  `M${points(c)
                    .map(p => `${p[0]} ${p[1]}`)
                    .join('L')}`,
                  '#fff0b8',
                  2,
                ),
              ),
          )
          .join(''),
        shape(soft('-26,2! -6,-10! 18,-6! 24,6! 2,14!'), '#fff0b8'),
        shape(soft('-10,-2! 10,-5! 12,5! -2,8!'), '#ffe08a'),
      ),
    ) +
    many(12, i => {
      const a = -2.6 + i * 0.2,
        d = 26 + r() * 40
      return shape(
        `M${cx + 22 + Math.cos(a) * d} ${cy - 10 + Math.sin(a) * d}l6 -4l4 6l-6 3Z`,
        i % 2 ? '#ffc048' : '#a8501c',
      )
    })
  const [sx, sy] = [cx + 22, cy + 2],
    spoon = group(
      `translate(${sx} ${sy}) rotate(-52)`,
      lit(
        lamp,
        1.4,
        shape(
          soft('-4,0 4,-15 26,-20 48,-14 60,-4 60,4 48,13 26,17 4,13'),
          linear(0, -18, 0, 18, [0, '#ffffff'], [0.5, '#c8ccd8'], [1, '#6a7080']),
        ),
        shape('M56-4L190-6V6L56 4Z', linear(0, -5, 0, 5, [0, '#ffffff'], [1, '#7a8090'])),
      ),
      oval(24, -6, 15, 5, '#ffffff'),
    )
  const arm: Pt[] = [
    [716, 490],
    [690, 400],
    [612, 312],
  ]
  const fist = group(
    'translate(618 312) rotate(206) scale(.95 -.95)',
    hand(lamp, skin, {
      fingers: [
        [8, 26],
        [4, 42],
        [8, 46],
        [12, 48],
      ],
      thumb: [-14, 24],
      nails: '#d8283a',
    }),
  )
  // ---- gnome and snapshots ----
  const gnome = group(
    'translate(806 452) scale(1.12)',
    blur(5, oval(10, 4, 62, 9, '#3a0818', 'opacity=".6"')),
    lit(
      lamp,
      2,
      shape(
        both('0,-110 34,-104 46,-60 44,-8! 0,-2'),
        linear(-46, 0, 46, 0, [0, '#6a9ad8'], [0.6, '#3a68a8'], [1, '#2a3a6a']),
      ),
      shape(soft('-34,-4 -6,-8 -4,8 -40,8'), '#5a3424'),
      shape(soft('34,-4 6,-8 4,8 40,8'), '#5a3424'),
    ),
    rect(-44, -42, 88, 11, '#5a3424') + rect(-9, -45, 18, 17, '#ffd060'),
    lit(
      lamp,
      1.6,
      shape(soft('-44,-92 -56,-60 -34,-44 -26,-56'), '#3a68a8'),
      shape(soft('44,-92 56,-60 34,-44 26,-56'), '#3a68a8'),
      oval(-32, -50, 9, 8, '#f4b88c'),
      oval(32, -50, 9, 8, '#f4b88c'),
    ),
    lit(lamp, 1.6, oval(0, -122, 31, 28, '#f4b88c')),
    lit(
      lamp,
      2,
      shape(soft('-32,-128 -20,-112 0,-116 20,-112 32,-128 38,-96 22,-62 0,-48! -22,-62 -38,-96'), '#fffaf0'),
    ),
    line('M-16-94Q-12-74-6-60M16-94Q12-74 6-60M0-98V-58', '#d8c8bc', 2),
    oval(0, -116, 9, 8, '#e88a6a') +
      line('M-12-101Q0-94 12-101', '#a83a3a', 3) +
      oval(-12, -129, 3.6, 4.6, '#1c1014') +
      oval(12, -129, 3.6, 4.6, '#1c1014') +
      oval(-13, -131, 1.2, 1.2, '#ffffff') +
      oval(11, -131, 1.2, 1.2, '#ffffff') +
      line('M-20-138Q-12-143-6-138M20-138Q12-143 6-138', '#fffaf0', 4),
    lit(
      lamp,
      2,
      shape(
        soft('-36,-138! -26,-172 -4,-214 18,-226! 16,-190 34,-138! 0,-150'),
        linear(-36, 0, 36, 0, [0, '#ff6a4a'], [0.5, '#d8282c'], [1, '#8a1424']),
      ),
    ),
  )
  // Instant photographs: the same gnome before a skyscraper, a pyramid, a temple.
  const tiny =
    shape('M-5 0V-12L0-26L5-12V0Z', '#d8282c') +
    oval(0, -9, 4.4, 5, '#fffaf0') +
    rect(-5, -5, 10, 6, '#3a68a8')
  const snap = (x: number, y: number, turn: number, back: string, sight: string) =>
    group(
      `translate(${x} ${y}) rotate(${turn})`,
      blur(3, rect(-35, -39, 74, 84, '#3a0818', 'opacity=".5"')),
      rect(-38, -44, 76, 86, '#fffaf0'),
      rect(-32, -38, 64, 60, back),
      clip('M-32-38H32V22H-32Z', sight, group('translate(14 20)', tiny)),
      line('M-20 32H14', '#8a98b8', 2),
    )
  return (
    blur(3.4, group('translate(0 0)', cafe)) +
    pendant(150, 92) +
    pendant(800, 66) +
    snap(
      716,
      176,
      -7,
      '#8ac8f0',
      shape('M-16 22V-14L-10-22V-32H-6V-22L0-14V22Z', '#6a7898') +
        rect(-28, -4, 9, 30, '#8a98b0') +
        rect(2, 4, 8, 20, '#a8b4c8'),
    ) +
    snap(
      808,
      158,
      5,
      '#ffd890',
      shape('M-30 22L-6-18L18 22Z', '#d89a4c') + shape('M-6-18L18 22H2Z', '#a86a34'),
    ) +
    snap(
      900,
      186,
      -3,
      '#a8d8e8',
      shape('M-30 22V2H12V22Z', '#f4ecd8') +
        shape('M-32 2L-9-14L14 2Z', '#e8d8b8') +
        many(5, i => rect(-28 + i * 9, 4, 3, 18, '#b8a888')),
    ) +
    shoulders +
    head +
    sleeve(lamp, arm, [92, 70, 46], cardigan, 2) +
    // Table top in warm light.
    shape(
      'M-10 420Q480 388 970 420V560H-10Z',
      linear(0, 400, 0, 540, [0, '#f0b050'], [0.3, '#c8682c'], [1, '#6a1c1c']),
    ) +
    line('M-10 420Q480 388 970 420', '#ffe8a0', 4) +
    // A cup, a sugar bowl.
    blur(5, oval(176, 494, 96, 14, '#3a0818', 'opacity=".5"')) +
    lit(
      lamp,
      2,
      oval(168, 484, 86, 19, '#fffaf0'),
      shape(
        soft('116,424! 220,424! 214,462 190,482 146,482 122,462'),
        linear(116, 0, 220, 0, [0, '#ffffff'], [1, '#d8b8a8']),
      ),
    ) +
    line('M218 436q30 -4 24 14t-32 14', '#f4e4d8', 8) +
    oval(168, 425, 52, 11, '#fffaf0') +
    oval(168, 426, 46, 8.6, '#4a1c14') +
    blur(4, line('M156 410Q144 384 162 362T154 318M186 408Q198 380 182 356', '#ffffff', 7, 'opacity=".35"')) +
    gnome +
    dish +
    spoon +
    fist +
    glow(280, 60, 420, '#ffd060', 0.35) +
    vignette(0.5, '#2a0414')
  )
}
