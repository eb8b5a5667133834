import { type Lamp, lit } from '../actors.ts'
import { limb } from '../folk.ts'
import {
  blur,
  clip,
  cloud,
  dark,
  fog,
  foliage,
  glow,
  group,
  light,
  line,
  linear,
  many,
  oval,
  rect,
  shape,
  sky,
  soft,
  stars,
  sun,
  vignette,
  W,
} from '../kit.ts'
import { camera, tile } from '../room.ts'
import { scatter, spark } from '../toon.ts'

const moon: Lamp = { from: [-0.5, -0.86], rim: '#e8f4ff', shade: '#14124a', edge: 1, depth: 0.5 }

/** From the top of the palace stairs at the stroke of midnight: close to us lies a glass slipper, far below a girl in a billowing gown runs barefoot on one foot towards her coach, which is already half a pumpkin again; the mice that drew it scatter. */
export default function strokeOfTwelve(): string {
  const cam = camera({ eye: [0, 6.6, -1.6], tilt: 24, zoom: 0.86 })
  // ---- the stairs run down and away from us, a carpet in the middle ----
  let steps = ''
  for (let i = 24; i >= 0; i--) {
    const [y, z] = [4.9 - i * 0.2, 0.3 + i * 0.42],
      top = cam.sheet([-4.4, y, z + 0.42], [1, 0, 0], [0, 0, -1]),
      t = i / 24,
      c = light('#5a6ac8', 0.24 - t * 0.1)
    steps +=
      shape(
        top(tile(0, 0, 8.8, 0.42)),
        linear(
          0,
          540 - i * 12,
          960,
          540 - i * 12,
          [0, dark(c, 0.2)],
          [0.4, light(c, 0.16)],
          [1, dark(c, 0.3)],
        ),
      ) +
      shape(top(tile(3, 0, 2.8, 0.42)), i % 2 ? '#c83a6a' : '#d84a78') +
      line(top('M0 0H8.8'), '#2a2c7a', 3.4 - t * 2) +
      line(top('M3.16 .42V0M5.64 .42V0'), '#ffd87a', 5 - t * 3.4)
  }
  const rail = (s: 1 | -1) =>
    many(13, i => {
      const [y, z] = [4.9 - i * 0.4, 0.5 + i * 0.84],
        [x1, y1] = cam.at(s * 4.5, y, z),
        [, y2] = cam.at(s * 4.5, y + 0.86, z),
        k = cam.size(s * 4.5, y, z) * 0.14
      return x1 < -80 || x1 > 1040
        ? ''
        : lit(
            moon,
            1.6,
            shape(
              soft(
                `${x1 - k * 0.5},${y2}! ${x1 + k * 0.5},${y2}! ${x1 + k * 0.3},${y2 + (y1 - y2) * 0.3} ${x1 + k},${y2 + (y1 - y2) * 0.7} ${x1 + k * 0.6},${y1}! ${x1 - k * 0.6},${y1}! ${x1 - k},${y2 + (y1 - y2) * 0.7} ${x1 - k * 0.3},${y2 + (y1 - y2) * 0.3}`,
              ),
              '#8a96e0',
            ),
          )
    }) +
    lit(
      moon,
      2,
      shape(
        cam.flat([s * 4.4, 5.8, 0.3], [s * 4.72, 5.8, 0.3], [s * 4.72, 0.9, 10.6], [s * 4.4, 0.9, 10.6]),
        '#a8b4f4',
      ),
    )

  // ---- the coach: gilded wheels still, the body already a pumpkin, leaves growing over the door ----
  const wheel = (x: number, y: number, R: number) =>
    `${many(10, i => line(`M${x} ${y}L${x + Math.cos(i * 0.628) * R} ${y + Math.sin(i * 0.628) * R}`, '#ffd87a', 2.4))}<circle cx="${x}" cy="${y}" r="${R}" fill="none" stroke="#c88a3a" stroke-width="6"/><circle cx="${x}" cy="${y}" r="${R}" fill="none" stroke="#ffe8a0" stroke-width="2.4"/>${oval(x, y, 5, 5, '#fff0c0')}`
  const coach = group(
    'translate(648 156) scale(.92)',
    blur(5, oval(4, 62, 96, 9, '#0c0a3a', 'opacity=".6"')),
    line('M-104 30Q-60 46 0 44T96 26Q112 8 100-6', '#e8b85a', 5),
    lit(
      moon,
      2.2,
      ...[-58, 58, -32, 32, 0].map(d =>
        oval(d, -14, 38, 50, linear(d - 38, 0, d + 38, 0, [0, '#ffb04a'], [0.5, '#f0842a'], [1, '#a8482c'])),
      ),
    ),
    lit(moon, 1.6, shape(soft('-7,-58! -10,-82 -24,-92! -2,-94 8,-78 9,-58!'), '#5a8a3a')),
    shape(soft('-21,34! -22,-22 0,-42 22,-22 21,34!'), '#7a3a2c') +
      shape(soft('-15,0! -15,-20 0,-33 15,-20 15,0!'), '#ffe8a0') +
      oval(13, 10, 3, 3, '#ffe08a'),
    line('M-92-28Q-120-50-108-70t22-8M92-28Q122-44 112-66t-20-8', '#5a8a3a', 5),
    ...[
      [-104, -60, 20],
      [104, -52, -30],
      [-74, -62, 60],
      [70, -66, -70],
    ].map(([x, y, t]) =>
      group(
        `translate(${x} ${y}) rotate(${t})`,
        lit(moon, 1.2, shape(soft('0,0! 14,-12 30,-8 34,4 18,10'), '#6aa84a')),
      ),
    ),
    wheel(-64, 40, 25),
    wheel(60, 40, 25),
  )
  const mouse = (x: number, y: number, s: 1 | -1) =>
    group(
      `translate(${x} ${y}) scale(${s} 1)`,
      line('M-12-3Q-24-8-30 2', '#d8a0a8', 2),
      lit(moon, 1, shape(soft('-14,0 -10,-11 4,-12 16,-4 18,0! 0,2'), '#b8b4cc')),
      oval(4, -12, 4, 4.4, '#d8a0a8'),
      oval(12, -5, 1.2, 1.4, '#14103a'),
    )

  // ---- the girl, from behind, skirts gathered in her hands ----
  const silk = '#cfe2ff',
    skin = '#f4cdb0'
  const gown = soft(
    '-16,-96! 16,-96! 22,-72! 58,-46 92,-10 96,18! 64,10 36,22 6,10 -26,22 -56,10 -92,20! -86,-16 -52,-50 -22,-72!',
  )
  const girl = group(
    'translate(452 240) rotate(-5) scale(.86)',
    blur(4, oval(0, 34, 70, 8, '#14124a', 'opacity=".5"')),
    lit(
      moon,
      1.8,
      limb('-10,6 -20,22 -12,36', [12, 10, 8], skin),
      limb('14,6 34,16 46,6', [12, 10, 8], skin),
      oval(49, 3, 7, 5, '#e8f8ff'),
    ),
    lit(
      moon,
      2.2,
      shape(gown, linear(-92, 0, 96, 0, [0, '#8aa4e8'], [0.4, silk], [0.7, '#ffffff'], [1, '#9ab0f0'])),
    ),
    clip(
      gown,
      many(9, i =>
        line(
          `M${-12 + i * 3} -90Q${-30 + i * 8} -40 ${-80 + i * 20} 20`,
          i % 2 ? '#ffffff' : '#7a90dc',
          2.6,
          'opacity=".6"',
        ),
      ),
    ),
    lit(
      moon,
      2,
      limb('-16,-122 -48,-104 -60,-74', [11, 9, 8], silk) + limb('16,-122 46,-100 62,-72', [11, 9, 8], silk),
      shape(soft('-18,-126! -12,-132 12,-132 18,-126! 16,-92! -16,-92!'), silk),
      rect(-6, -146, 12, 18, skin),
      shape(soft('-18,-156 -16,-178 0,-186 16,-178 18,-156 8,-142 -8,-142'), '#f0c060'),
      oval(2, -186, 13, 11, '#ffd87a'),
      shape(soft('16,-160 34,-164 48,-154! 34,-150 20,-148'), '#f0c060'),
    ),
    line('M-17-164Q0-156 17-164', '#7ac0ff', 5),
  )

  // ---- the slipper ----
  const shoe = soft(
    '-150,70! -158,0 -164,-60 -150,-86 -126,-92! -96,-54 -50,-14 10,12 80,18 128,28 150,48 146,68 110,76 20,76! -40,62 -86,26 -122,-8! -132,70!',
  )
  const slipper = group(
    'translate(474 414) rotate(-5) scale(1.14)',
    blur(10, shape(soft('-150,84 0,74 150,80 190,96 0,108 -150,100'), '#3a1050', 'opacity=".6"')),
    glow(0, 20, 230, '#c8e8ff', 0.65),
    shape(
      shoe,
      linear(
        -160,
        -90,
        150,
        76,
        [0, '#ffffff', 0.85],
        [0.3, '#a8d4ff', 0.5],
        [0.6, '#e8f8ff', 0.7],
        [1, '#8ab8ff', 0.75],
      ),
    ),
    shape(
      soft('-126,-90! -92,-50 -46,-10 12,14 60,20! 40,34 -20,30 -70,2 -112,-40'),
      '#ffffff',
      'opacity=".5"',
    ),
    clip(
      shoe,
      shape(
        'M-120-100H-96L-150 90H-176ZM-20-40H10L-20 90H-56ZM70 0H84L66 90H46Z',
        '#ffffff',
        'opacity=".55"',
      ),
      line('M-30 66Q60 70 150 52', '#6a9af0', 6, 'opacity=".6"'),
    ),
    line(shoe, '#ffffff', 4),
    line('M-126-90Q-60 8 60 20', '#5a8ae8', 2, 'opacity=".7"'),
    lit(
      moon,
      1.6,
      shape(soft('70,14 46,-10 52,-28 72,-20 80,2 92,-22 114,-26 114,-8 94,14 82,20'), '#d8f0ff'),
    ),
    oval(82, 5, 9, 9, '#ffffff'),
    spark(-128, -78, 38) + spark(84, 4, 26) + spark(140, 46, 20) + spark(-20, 4, 15),
  )
  return (
    sky([0, '#101250'], [0.4, '#2f3a9a'], [0.7, '#5a5ac8']) +
    stars(12, 120, 90) +
    sun(170, 46, 30, '#fffbe8', '#a8c0ff') +
    cloud(820, 66, 260, '#8a94e8', '#3a42a0', 5, 0.8) +
    // The park below: hedges in rings, lanterns, the road to town.
    rect(0, 78, W, 300, linear(0, 78, 0, 300, [0, '#4a5ab8'], [1, '#1f2a78'])) +
    many(30, i => foliage(i * 34 - 10, 88 + (i % 3) * 5, 28, 16, '#3a5a9a', i, -1)) +
    shape(
      soft('-20,330! 200,290 480,276 760,290 980,330! 980,400! -20,400!'),
      linear(0, 276, 0, 350, [0, '#8a8ade'], [1, '#4a50b0']),
    ) +
    shape(
      soft('330,300! 400,220 500,130 640,84! 700,84! 720,140 690,220 640,300!'),
      linear(0, 84, 0, 300, [0, '#8a8ad0'], [1, '#a8a4ea']),
    ) +
    many(8, i => {
      const [x, y] = [
        [60, 150],
        [190, 130],
        [320, 118],
        [800, 132],
        [920, 156],
        [250, 196],
        [60, 214],
        [880, 214],
      ][i]!
      return (
        foliage(x!, y!, 46 + (i % 3) * 9, 28, '#2f5a94', i + 40, -1) +
        glow(x! + 50, y! - 20, 34, '#ffd070', 0.9) +
        line(`M${x! + 50} ${y! + 12}V${y! - 16}`, '#1c1c5a', 3) +
        oval(x! + 50, y! - 20, 5, 6, '#fff2c0')
      )
    }) +
    fog(180, 40, '#a8b4ff', 0.28) +
    coach +
    mouse(520, 206, -1) +
    mouse(566, 224, 1) +
    mouse(748, 226, 1) +
    steps +
    rail(-1) +
    rail(1) +
    girl +
    slipper +
    // The clock strikes: its hands' shadow lies on the upper steps.
    blur(
      5,
      `<g opacity=".3"><circle cx="212" cy="452" r="86" fill="none" stroke="#14124a" stroke-width="9"/>${line('M212 452V382M212 452L218 396', '#14124a', 10)}${many(12, i => line(`M${212 + Math.cos(i * 0.524) * 70} ${452 + Math.sin(i * 0.524) * 70}L${212 + Math.cos(i * 0.524) * 80} ${452 + Math.sin(i * 0.524) * 80}`, '#14124a', 5))}</g>`,
    ) +
    scatter(7, 40, q =>
      spark(300 + q() * 420, 60 + q() * 420, 2 + q() * 7, q() < 0.6 ? '#ffffff' : '#bfe0ff'),
    ) +
    vignette(0.45, '#0a0a3a')
  )
}
