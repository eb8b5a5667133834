import { type Lamp, lit, pose } from '../actors.ts'
import { face } from '../faces.ts'
import { figure, glowOf } from '../figure.ts'
import { type Glow, round } from '../form.ts'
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
  rect,
  shape,
  sky,
  soft,
  vignette,
} from '../kit.ts'
import { crown } from '../toon.ts'

const lamp: Lamp = { from: [-0.5, -0.85], rim: '#fff3c0', shade: '#2c2a5c', depth: 0.45, fine: 0.8 },
  sun: Glow = { ...glowOf(lamp), dim: 0.75 },
  blue = '#4aa8dc',
  teak = '#b8743c'

/** A small bus made of an old English car: round blue nose to the right, a wooden box for eight people behind. The ground is y = 0. */
const oplet = () => {
  const wheel = (x: number) =>
    round(sun, 5, oval(x, -40, 41, 41, '#24202e')) +
    oval(x, -40, 25, 25, '#f0ece4') +
    oval(x, -40, 21, 21, dark(blue, 0.1)) +
    oval(x, -40, 10, 10, '#e8ecf4') +
    oval(x - 3, -43, 3, 3, '#ffffff')
  const nose = soft('26,-134! 60,-142 130,-140 190,-124 214,-98! 222,-70 214,-44! 26,-44!')
  return (
    blur(7, oval(-30, 0, 290, 13, '#1c1c44', 'opacity=".6"')) +
    // The far side of the box shows through the open windows: a bench, sky.
    shape('M-280-200H10L30-134V-60H-280Z', '#4a3440') +
    rect(-262, -192, 250, 58, linear(0, -192, 0, -134, [0, '#bfe4c8'], [1, '#f4e8b0'])) +
    rect(-262, -146, 250, 16, '#a83c34') +
    // Engine, then the bonnet thrown open.
    shape('M60-140H196V-104H60Z', '#3a3644') +
    rect(92, -152, 50, 22, '#8a8a9c', 'rx="4"') +
    oval(164, -142, 12, 9, '#c8443c') +
    line('M80-136Q120-170 160-140M104-152V-168', '#1c1a28', 4) +
    round(
      sun,
      7,
      shape(
        soft('50,-138! 62,-142 82,-190 112,-236 136,-250! 146,-240 132,-204 100,-150 74,-134!'),
        light(blue, 0.1),
      ),
    ) +
    line('M118-156L128-214', '#8a8a9c', 4) +
    round(sun, 13, shape(nose, blue)) +
    // Box of teak and blue panels.
    round(sun, 6, shape('M-286-54L-290-132H30V-54Z', blue)) +
    many(5, i => round(sun, 2.4, rect(-288 + i * 66, -202, 13, 150, teak))) +
    round(sun, 2.4, rect(-290, -138, 322, 12, teak), rect(-288, -66, 320, 13, teak)) +
    round(
      sun,
      5,
      shape('M-300-204Q-298-226-270-228H-6Q10-228 18-208Q18-198 8-198H-292Q-300-198-300-204Z', '#f4ecd8'),
    ) +
    // Driver's door: a slanted screen, a window, a handle.
    shape('M-16-198H6L28-140H-16Z', linear(0, -198, 0, -140, [0, '#e8f8ff'], [1, '#8ac4dc'])) +
    line('M-16-198H6L30-138H-16Z', teak, 6) +
    line('M-20-128V-60M28-130V-60', dark(blue, 0.45), 2.4) +
    line('M-8-112H10', '#ffffff', 5) +
    // Wings over the wheels, lamp, bumper, a small grille.
    round(
      sun,
      9,
      shape(
        soft('86,-40! 88,-86 128,-106 170,-100 204,-74 214,-40! 190,-40! 178,-76 140,-88 108,-72 102,-40!'),
        light(blue, 0.08),
      ),
    ) +
    round(sun, 5, shape(soft('-244,-50! -236,-86 -196,-98 -156,-86 -146,-50!'), light(blue, 0.04))) +
    wheel(144) +
    wheel(-196) +
    round(sun, 3, oval(208, -92, 13, 17, '#e4e8f0')) +
    oval(212, -92, 9, 14, '#fffbe0') +
    round(
      sun,
      2.4,
      rect(196, -46, 40, 11, '#dce2ec', 'rx="5"'),
      rect(-312, -50, 40, 11, '#dce2ec', 'rx="5"'),
    ) +
    // Years of rust and repairs.
    line('M40-60q20 6 44 0M-130-110q12 5 26 0', mix(blue, '#b8603c', 0.8), 4, 'opacity=".7"') +
    rect(42, -118, 30, 20, mix(blue, '#ffffff', 0.3), 'transform="rotate(-4 56 -108)"')
  )
}

/** In the yard of a wooden Jakarta house, under a mango tree, a young man with a graduate's cap, the diploma in his back pocket, mends the engine of an old blue minibus; his father looks on from the porch. */
export default function diplomaAndEngine(): string {
  const r = dice(1994)
  const house =
    // Walls of panels, a door, the porch with its rail, a roof of tiles with a carved fringe.
    rect(-10, 170, 390, 190, linear(0, 170, 0, 360, [0, '#8a6a4a'], [0.3, '#e8d8a0'], [1, '#d8c088'])) +
    many(9, i => line(`M${i * 44} 170V360`, '#a8885a', 2)) +
    rect(60, 210, 70, 150, '#2c6a50') +
    rect(72, 222, 46, 60, '#4a9a78') +
    rect(72, 292, 46, 60, '#4a9a78') +
    many(
      2,
      i =>
        rect(200 + i * 84, 214, 62, 76, '#2c6a50') +
        many(6, k => line(`M${206 + i * 84} ${224 + k * 11}h50`, '#6ac098', 4)),
    ) +
    shape('M-20 186L-20 60L290 60L412 186Z', linear(0, 60, 0, 186, [0, '#e8884a'], [1, '#b8503a'])) +
    clip(
      'M-20 186L-20 60L290 60L412 186Z',
      many(7, j =>
        line(
          many(30, i => `M${-20 + i * 16 + (j % 2) * 8} ${74 + j * 17}q7 7 14 0`),
          '#8a3a34',
          1.8,
          'opacity=".7"',
        ),
      ),
    ) +
    shape('M-20 184H414V194H-20Z', '#fff3c8') +
    many(25, i => shape(`M${-16 + i * 17} 194h14l-4 10l-3 14l-3-14Z`, i % 2 ? '#3a9a6a' : '#ffd04a')) +
    many(4, i => round(sun, 3, rect(i * 122 + 10, 194, 13, 172, '#f4e8c8'))) +
    // The father, with cap, sarong and a cup of coffee.
    figure(92, 366, 196, pose(0, [-14, -8], [16, 132], [-4, -2], [5, 2]), {
      lamp,
      top: '#f4ecd8',
      legs: '#7a3a5c',
      skin: '#a86c48',
      bulk: 1.25,
      bare: true,
      skirt: ['#7a3a5c', 40, 9],
      face: face({
        skin: '#b07650',
        hair: '#8a8484',
        style: 'crop',
        beard: 'moustache',
        age: 0.8,
        turn: 0.7,
        gaze: [0.7, 0.2],
        worry: -0.2,
      }),
      hat: shape('M-6.2-3.4L-5.6-10.4Q0-12 5.6-10.4L6.2-3.4Q0-5.4-6.2-3.4Z', '#1c1824'),
      hold: [undefined, shape('M-2.4-3H2.4L1.8 3H-1.8Z', '#ffffff')],
    }) +
    line('M-10 312H390', '#f4e8c8', 8) +
    many(22, i => line(`M${i * 18} 314V358`, '#f4e8c8', 4)) +
    rect(-10, 356, 400, 18, '#c8a878')
  const mango = (x: number, y: number, s: number) =>
    line(`M${x} ${y}V${y - 34 * s}`, '#5a6a34', 2.4) +
    round(
      sun,
      4,
      shape(
        soft(
          `${x - 2 * s},${y - 3 * s} ${x + 12 * s},${y + 4 * s} ${x + 13 * s},${y + 22 * s} ${x + 2 * s},${y + 34 * s} ${x - 11 * s},${y + 22 * s} ${x - 11 * s},${y + 5 * s}`,
        ),
        linear(0, y, 0, y + 34 * s, [0, '#9ac04a'], [0.6, '#f0c040'], [1, '#f08a3a']),
      ),
    )
  const leaf = (x: number, y: number, l: number, turn: number, c: string) =>
    group(
      `translate(${x.toFixed()} ${y.toFixed()}) rotate(${turn.toFixed()})`,
      shape(`M0 0Q${l * 0.4} ${-l * 0.19} ${l} 0Q${l * 0.4} ${l * 0.19} 0 0Z`, c),
      line(`M2 0H${l * 0.86}`, light(c, 0.3), 1),
    )
  // A cap with a square board and a tassel; the diploma looks out of his pocket.
  const cap =
      shape(soft('-6.6,-2.6! -6.8,-8 -3,-9.4 3,-9 5.8,-6 5.6,-3.6! -0.4,-4.8'), '#23222e') +
      shape('M-11-8.4L1-12.6L11-9L-1-5.4Z', '#34324a') +
      line('M0-9L9-8.4L9.6-2', '#ffd04a', 0.8) +
      shape('M8.8-2.4H10.4L10.8 1.4H8.4Z', '#ffd04a'),
    diploma = group(
      'translate(-6.4 30) rotate(-12)',
      shape('M-1.9-9H1.9V6H-1.9Z', '#fffaf0'),
      shape('M-2.1-3.6H2.1V-1.2H-2.1Z', '#d8303c'),
      line('M-1.9-9H1.9', '#c8b890', 0.5),
    )
  const rooster =
    round(
      sun,
      3,
      shape(
        soft(
          '-30,-34! -50,-62 -30,-66 -16,-40 4,-34 16,-52 20,-66 30,-64 32,-52! 28,-30 14,-12 -10,-12 -24,-22',
        ),
        '#c8582c',
      ),
      shape(soft('-28,-34! -60,-50 -58,-74 -40,-72 -24,-50!'), '#2c5a5c'),
    ) +
    shape('M18-64q-2-10 4-8q2-8 6-2q6-4 4 8Z', '#e8303c') +
    shape('M31-58l9 3l-9 3Z', '#ffc23a') +
    oval(26, -58, 2, 2, '#1c1418') +
    line('M-4-12V0M8-12V0M-8 0H2M4 0H14', '#e8a03a', 3)
  return (
    sky([0, '#8ad4e4'], [0.5, '#fff0b8']) +
    glow(560, 60, 420, '#fff6c0', 0.9) +
    many(5, i => crown(i + 3, 430 + i * 130, 270 + (i % 2) * 20, 190, 150, '#8ac498')) +
    house +
    rect(0, 366, 960, 180, linear(0, 366, 0, 540, [0, '#e8b878'], [1, '#a8643c'])) +
    // The mango tree: trunk, canopy, fruit, its dappled shade.
    round(
      sun,
      10,
      shape(
        soft('868,400! 876,300 866,180 840,90 880,80 930,100 934,200 926,300 946,400! 906,392'),
        '#7a5a48',
      ),
    ) +
    blur(4, oval(700, 440, 330, 56, '#5a3048', 'opacity=".45"')) +
    many(26, () =>
      oval(440 + r() * 500, 396 + r() * 86, 10 + r() * 22, 3 + r() * 5, '#ffdc98', 'opacity=".6"'),
    ) +
    many(5, i => crown(i + 20, 560 + i * 104, 34 - (i % 2) * 16, 210, 150, '#4a9a50')) +
    many(70, () =>
      leaf(
        480 + r() * 470,
        50 + r() * 66,
        34 + r() * 26,
        40 + r() * 100,
        ['#3a8a48', '#5aac50', '#2c7048'][Math.floor(r() * 3)]!,
      ),
    ) +
    [
      [560, 140, 0.9],
      [604, 122, 0.8],
      [820, 134, 1],
      [852, 156, 0.9],
      [700, 130, 0.8],
    ]
      .map(([x, y, k]) => mango(x!, y!, k!))
      .join('') +
    group('translate(420 474) scale(1.08)', oplet()) +
    blur(6, oval(770, 492, 70, 9, '#2a1434', 'opacity=".6"')) +
    figure(748, 492, 338, pose(34, [30, 66], [22, 74], [-8, 2], [12, -6], 10), {
      lamp,
      view: 'side',
      flip: true,
      top: '#fffaf0',
      legs: '#3a4a78',
      skin: '#b87a50',
      hair: '#1c1418',
      sleeves: 'pushed',
      hat: cap,
      chest: diploma,
    }) +
    // Tools, and a rooster who knows better.
    lit(
      lamp,
      1.4,
      shape('M590 500H672V528H590Z', '#c8443c'),
      line('M604 500Q604 484 631 484Q658 484 658 500', '#7a2430', 4),
    ) +
    line('M690 522L734 512M560 516L580 526', '#8a90a8', 6) +
    group('translate(890 506) scale(-1 1)', rooster) +
    vignette(0.35, '#2a1430')
  )
}
