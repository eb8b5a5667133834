import { type Lamp, lit } from '../actors.ts'
import { heads, round } from '../form.ts'
import {
  birds,
  blur,
  dark,
  dice,
  glow,
  grass,
  group,
  line,
  linear,
  many,
  mix,
  oval,
  points,
  rect,
  ribbon,
  shape,
  soft,
  vignette,
  W,
} from '../kit.ts'
import { bareTree } from '../props.ts'

/** A blood-red evening: a woman in a wide hooped skirt clenches her fist beside a gnarled tree; on the next hill stand the white columns of a plantation house. */
export default function redEarth(): string {
  const r = dice(155),
    ink = '#2a0a24',
    lamp: Lamp = { from: [0.72, -0.7], rim: '#ffb45a', shade: '#16041a', depth: 0.5, edge: 1 }
  const dusk = { from: 318, sun: '#ffb45a', shade: '#1c0620', lit: 0.95, dim: 0.85 }
  const rail = (x: number, y: number) =>
    line(
      `M${x - 70} ${y}L${x + 90} ${y - 6}M${x - 70} ${y + 18}L${x + 90} ${y + 12}M${x - 60} ${y - 14}V${y + 44}M${x + 10} ${y - 16}V${y + 40}M${x + 78} ${y - 20}V${y + 36}`,
      ink,
      5,
    )
  const house = group(
    'translate(742 326)',
    shape('M-104 0V-74H104V0Z', '#7a1c34'),
    shape('M-118-74H118L92-106H-92Z', '#5a122e'),
    rect(-60, -124, 14, 26, '#5a122e') + rect(46, -124, 14, 26, '#5a122e'),
    many(6, i =>
      rect(
        -104 + i * 39,
        -72,
        11,
        72,
        linear(-104 + i * 39, 0, -93 + i * 39, 0, [0, '#ffb08a'], [1, '#fff0d0']),
      ),
    ),
    many(
      5,
      i =>
        rect(-86 + i * 39, -62, 17, 22, i === 1 ? '#ffe08a' : '#3a0c26') +
        rect(-86 + i * 39, -28, 17, 28, '#3a0c26'),
    ),
    rect(-110, -78, 220, 7, '#ffd8a8'),
    rect(-112, 0, 224, 7, '#ffc890'),
  )
  // Her dress: a narrow waist above a bell of cloth with flounces.
  const woman = group(
    'translate(470 470)',
    round(
      dusk,
      13,
      shape(
        soft('-20,-186 20,-186 52,-150 96,-80 128,-16 134,4! 0,14 -134,4! -128,-16 -96,-80 -52,-150'),
        '#6a1c3c',
      ),
    ),
    round(
      dusk,
      7,
      shape(soft('-20,-240 -28,-254 -8,-264 10,-264 29,-252 23,-222 17,-184! -17,-184! -20,-212'), '#6a1c3c'),
      // One hand holds earth, the other fist is raised to the sky.
      shape(ribbon(points('-20,-248 -48,-214 -42,-174'), [19, 14, 10], 10, true), '#6a1c3c'),
      shape(ribbon(points('20,-250 58,-272 68,-322'), [19, 14, 10], 12, true), '#6a1c3c'),
    ),
    round(
      dusk,
      4,
      shape(soft('58,-320 58,-338 68,-344 80,-338 81,-324 72,-314 61,-314'), '#8a3c44'),
      shape(soft('-36,-176 -49,-174 -49,-160 -38,-158 -33,-166'), '#8a3c44'),
    ),
    line('M62-334L79-332M61-328L80-325', '#2a0a24', 1.6),
    // Head thrown back, hair in a net.
    group(
      'translate(4 -298) rotate(-20) scale(.46)',
      round(dusk, 9, shape(soft(heads.woman), '#8a3c44')),
      line('M22-5Q28 0 34-5M20-14Q28-19 36-15', '#2a0a24', 3.4),
      round(
        dusk,
        9,
        shape(soft('28,-44 4,-62 -30,-56 -54,-30 -62,10 -54,50 -34,66 -16,54 -12,20 -4,-4 4,-26'), '#2c0e28'),
      ),
      line('M-50-20Q-20 0-18 50M-58 14Q-36 20-22 58M-30-50Q-30-10-50 40', '#7a2c3c', 2, 'opacity=".7"'),
    ),
    many(7, i =>
      line(`M${-15 + i * 5} -184Q${(i - 3) * 17} -110 ${(i - 3) * 37} 6`, '#24061c', 2.4, 'opacity=".7"'),
    ),
    many(3, i =>
      line(
        `M${-66 - i * 27} ${-122 + i * 50}Q0 ${-96 + i * 54} ${66 + i * 27} ${-122 + i * 50}`,
        '#8a2440',
        3,
        'opacity=".85"',
      ),
    ),
    line('M-18-188H18', '#c8503c', 5),
  )
  return (
    rect(
      0,
      0,
      W,
      540,
      linear(
        0,
        0,
        0,
        420,
        [0, '#5a0c30'],
        [0.3, '#b01c34'],
        [0.62, '#f0502c'],
        [0.86, '#ffa03c'],
        [1, '#ffd870'],
      ),
    ) +
    glow(600, 350, 480, '#ffd86a', 0.85) +
    // Long torn clouds, lit from below.
    many(18, i => {
      const x = ((i * 271) % 1000) - 20,
        y = 26 + ((i * 67) % 250),
        w = 130 + r() * 150,
        h = 9 + r() * 13
      return (
        blur(
          2.5,
          shape(
            soft(
              `${x - w},${y}! ${x - w * 0.4},${y - h} ${x + w * 0.2},${y - h * 0.7} ${x + w},${y - h * 0.2}! ${x + w * 0.3},${y + h * 0.7} ${x - w * 0.3},${y + h * 0.5}`,
            ),
            mix('#7a1030', '#d83a30', y / 280),
          ),
        ) +
        blur(
          2,
          line(
            `M${x - w * 0.7} ${y + h * 0.6}Q${x} ${y + h * 0.9} ${x + w * 0.7} ${y + h * 0.2}`,
            '#ffb050',
            3,
            'opacity=".75"',
          ),
        )
      )
    }) +
    birds(5, 640, 190, 210, 8, '#3a0a26') +
    shape(
      soft('-20,380! 180,352 380,372 560,348 742,324 900,338 980,350! 980,560! -20,560!'),
      linear(0, 324, 0, 440, [0, '#a8283a'], [1, '#6a1434']),
    ) +
    house +
    many(7, i => oval(620 + i * 8 - (i > 3 ? -196 : 0), 312 + (i % 3) * 6, 19, 22, '#5a122e')) +
    many(9, i =>
      line(
        `M${440 + i * 50} ${392 + i * 2}Q${620 + i * 30} ${352 + i * 3} ${800 + i * 26} ${352 + i * 4}`,
        '#d8503c',
        2,
        'opacity=".35"',
      ),
    ) +
    shape(
      soft('-20,440! 120,430 300,452 470,462 640,470 800,490 980,500! 980,560! -20,560!'),
      linear(0, 430, 0, 540, [0, '#4a0e2c'], [1, '#1c0418']),
    ) +
    rail(810, 468) +
    lit(lamp, 2.4, bareTree(214, 474, 500, 44, ink, 8, 0.1)) +
    shape(soft('150,480! 186,456 214,452 244,458 284,484!'), ink) +
    oval(470, 478, 150, 11, '#12020f') +
    woman +
    grass(3, 508, 26, '#16041a', 170) +
    many(26, () => oval(r() * W, 200 + r() * 280, 1.2 + r() * 1.6, 1 + r(), '#ffd08a', 'opacity=".8"')) +
    vignette(0.5, dark('#2a0418', 0.1))
  )
}
