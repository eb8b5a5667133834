import { type Lamp, lit } from '../actors.ts'
import { limb } from '../folk.ts'
import {
  clip,
  dark,
  dice,
  fog,
  glow,
  group,
  H,
  light,
  line,
  linear,
  many,
  oval,
  pine,
  points,
  radial,
  rect,
  ribbon,
  shape,
  sky,
  soft,
  stars,
  sun,
  vignette,
  W,
} from '../kit.ts'
import { fade, scatter, snow } from '../toon.ts'

const globe: Lamp = { from: [-0.5, -0.86], rim: '#ffe0a0', shade: '#0c0a24', edge: 1, depth: 0.55 }

/** Very near: the bony fingers and the pinstriped sleeve of somebody who holds a snow globe with a merry little town in it; behind lie pumpkins with burning grins, crooked graves and a hill that curls up like a snail. */
export default function snowGlobe(): string {
  const r = dice(49)
  // ---- the other world: orange moon, curled hill, crooked fence ----
  const pumpkin = (x: number, y: number, s: number, i: number) =>
    glow(x, y, s * 2.6, '#ff8a1f', 0.55) +
    group(
      `translate(${x} ${y}) scale(${(s / 40).toFixed(2)}) rotate(${(i % 3) * 5 - 5})`,
      lit(
        { ...globe, from: [-0.6, -0.8], rim: '#ffc06a', depth: 0.4 },
        2.4,
        ...[-28, 28, -15, 15, 0].map(d =>
          oval(d, 0, 21, 32, linear(d - 20, 0, d + 20, 0, [0, '#e8742a'], [0.4, '#ff9a3a'], [1, '#a8402a'])),
        ),
        shape(soft('-5,-30! -9,-46 -18,-52! -2,-56 6,-30!'), '#4a6a3a'),
      ),
      shape(
        [
          'M-24-10L-8-14L-12 0ZM24-10L8-14L12 0ZM-28 10L-16 14L-12 8L-4 16L4 9L12 15L18 8L28 10Q0 34-28 10Z',
          'M-22-4Q-14-18-6-4ZM22-4Q14-18 6-4ZM-26 8Q0 14 26 8L20 20L12 14L6 24L-2 15L-10 23L-16 14Z',
          'M-20-14L-6-4L-22 0ZM20-14L6-4L22 0ZM0 0L-5 7H5ZM-24 12L24 12L16 24H-16Z',
        ][i % 3]!,
        '#fff0a0',
      ),
    )
  // The hill ends in a curl against the moon.
  const curl = points(
      '560,520 660,420 712,320 716,220 748,134 820,96 892,128 908,200 868,252 810,248 784,206 806,172 838,180',
    ),
    hill =
      shape(soft('980,560! 980,420! 860,410 740,380 640,400 540,430! 440,560!'), '#17142e') +
      lit(
        { ...globe, from: [-0.7, -0.7], rim: '#ffb85a', depth: 0 },
        2,
        shape(ribbon(curl, [260, 170, 100, 66, 52, 44, 38, 33, 28, 23, 18, 12, 5], 90), '#17142e'),
      )
  const grave = (x: number, y: number, k: number, t: number) =>
    group(
      `translate(${x} ${y}) rotate(${t}) scale(${k})`,
      shape('M-22 6V-44Q-20-66 0-66Q20-66 22-44V6Z', '#2a2448'),
      line('M-22-44Q-20-66 0-66Q20-66 22-44', '#ff9a4a', 2.4, 'opacity=".7"'),
      line('M0-54V-24M-9-44H9', '#4a3f70', 4),
    )
  const town =
    sky([0, '#1a0f34'], [0.4, '#4a1f4a'], [0.75, '#c8502a'], [1, '#ff9a3a']) +
    stars(6, 120, 260) +
    sun(770, 200, 128, '#ffd86a', '#ff8a2a') +
    [
      [700, 150, 17],
      [726, 250, 22],
      [812, 108, 14],
    ]
      .map(([x, y, s]) => oval(x!, y!, s!, s! * 0.8, '#f0a83a', 'opacity=".45"'))
      .join('') +
    // Houses that lean on each other.
    many(9, i => {
      const x = -10 + i * 62,
        h = 90 + r() * 90,
        w = 44 + r() * 16,
        t = (r() - 0.5) * 26
      return (
        shape(
          `M${x} 430L${x + t} ${420 - h}L${x + t + w / 2 + t} ${380 - h - w}L${x + t + w} ${420 - h}L${x + w} 430Z`,
          i % 2 ? '#241a3e' : '#2f2048',
        ) +
        many(3, j =>
          r() < 0.7 ? rect(x + t * 0.6 + 9 + (j % 2) * 18, 400 - h * 0.4 - j * 26, 8, 12, '#ffb84a') : '',
        )
      )
    }) +
    hill +
    line('M-10 424H470', '#0f0c22', 4) +
    many(24, i => line(`M${i * 20} 444L${i * 20 + (i % 3) * 4 - 4} ${388 - (i % 2) * 7}`, '#0f0c22', 4)) +
    shape(
      soft('-20,436! 160,420 340,428 520,446 740,430 980,444! 980,560! -20,560!'),
      linear(0, 420, 0, H, [0, '#3a1f3a'], [1, '#0f0a20']),
    ) +
    fog(440, 44, '#ff9a5a', 0.25) +
    grave(606, 462, 0.9, -9) +
    grave(690, 476, 1.1, 7) +
    pumpkin(80, 440, 32, 0) +
    pumpkin(178, 474, 46, 1) +
    pumpkin(880, 470, 54, 2) +
    pumpkin(784, 452, 30, 0) +
    pumpkin(570, 470, 26, 1)

  // ---- the globe ----
  const [cx, cy, R] = [430, 226, 152],
    glass = `M${cx - R} ${cy}a${R} ${R} 0 1 0 ${2 * R} 0a${R} ${R} 0 1 0 ${-2 * R} 0Z`
  const cottage = (x: number, y: number, k: number, wall: string, roof: string) =>
    group(
      `translate(${x} ${y}) scale(${k})`,
      rect(-24, -34, 48, 36, linear(-24, 0, 24, 0, [0, light(wall, 0.3)], [1, dark(wall, 0.2)])),
      shape('M-32-30L0-62L32-30Z', roof),
      shape(soft('-36,-28! -20,-48 0,-68! 20,-48 36,-28! 22,-34 10,-28 -4,-34 -18,-27'), '#ffffff'),
      rect(12, -62, 9, 20, dark(roof, 0.2)),
      rect(-16, -26, 13, 13, '#fff0a0'),
      rect(5, -26, 12, 28, '#8a3a30'),
      line('M-9.500-26V-13M-16-19.500H-3', '#b8603a', 1.6),
    )
  const inside = clip(
    glass,
    rect(
      cx - R,
      cy - R,
      R * 2,
      R * 2,
      linear(0, cy - R, 0, cy + R, [0, '#2a5ac8'], [0.5, '#7ac0f4'], [0.8, '#e8f8ff']),
    ),
    glow(cx, cy + 20, 150, '#fff6c8', 0.9),
    shape(
      soft(
        `${cx - R},${cy + 50}! ${cx - 70},${cy + 26} ${cx + 20},${cy + 36} ${cx + R},${cy + 22}! ${cx + R},${cy + R}! ${cx - R},${cy + R}!`,
      ),
      '#d8ecff',
    ),
    pine(cx - 116, cy + 62, 62, '#3f9a7a', 3),
    pine(cx + 112, cy + 52, 66, '#3f9a7a', 5),
    cottage(cx - 66, cy + 54, 0.84, '#ffb06a', '#e8483f'),
    cottage(cx + 66, cy + 48, 0.8, '#f4d06a', '#3f88c8'),
    // The tree in the middle with all its lights.
    lit(
      { ...globe, rim: '#ffffff', shade: '#1a4a5a' },
      2,
      ...[0, 1, 2, 3].map(i =>
        shape(
          soft(
            `${cx},${cy - 70 + i * 27}! ${cx + 18 + i * 11},${cy - 30 + i * 31}! ${cx},${cy - 26 + i * 31} ${cx - 18 - i * 11},${cy - 30 + i * 31}!`,
          ),
          '#2f9a58',
        ),
      ),
    ),
    rect(cx - 6, cy + 64, 12, 18, '#8a5034'),
    many(17, i => {
      const t = (i + 1) / 18,
        x = cx + Math.sin(i * 2.3) * t * 44,
        y = cy - 56 + t * 116
      return (
        glow(x, y, 13, ['#ff5a4a', '#ffe04a', '#4ab8ff'][i % 3]!, 0.8) +
        oval(x, y, 4, 4, ['#ff7a6a', '#fff08a', '#8ad8ff'][i % 3]!)
      )
    }),
    glow(cx, cy - 72, 50, '#fff6a0', 1),
    shape(`M${cx} ${cy - 90}l5 12l13 1l-10 8l4 13l-12-7l-12 7l4-13l-10-8l13-1Z`, '#ffe45a'),
    shape(
      soft(
        `${cx - R},${cy + 84}! ${cx - 60},${cy + 68} ${cx + 40},${cy + 80} ${cx + R},${cy + 66}! ${cx + R},${cy + R}! ${cx - R},${cy + R}!`,
      ),
      linear(0, cy + 66, 0, cy + R, [0, '#ffffff'], [1, '#a8c8f0']),
    ),
    // A snowman and children on a sledge.
    oval(cx - 26, cy + 98, 15, 14, '#ffffff') +
      oval(cx - 26, cy + 78, 10, 10, '#ffffff') +
      shape(`M${cx - 34} ${cy + 70}h16l-3-14h-10Z`, '#2a2448') +
      oval(cx - 29, cy + 77, 1.6, 1.6, '#2a2448') +
      oval(cx - 22, cy + 77, 1.6, 1.6, '#2a2448') +
      line(`M${cx - 26} ${cy + 80}l-12 2`, '#ff8a3a', 3),
    line(`M${cx + 30} ${cy + 108}H${cx + 80}Q${cx + 88} ${cy + 108} ${cx + 86} ${cy + 98}`, '#c8483f', 4) +
      oval(cx + 46, cy + 94, 8, 11, '#4a8ae0') +
      oval(cx + 46, cy + 80, 6, 6, '#ffd0b0') +
      oval(cx + 66, cy + 95, 8, 10, '#ff7aa0') +
      oval(cx + 66, cy + 82, 6, 6, '#ffd0b0'),
    scatter(8, 70, q =>
      oval(cx - R + q() * R * 2, cy - R + q() * R * 2, 1.4 + q() * 3, 1.4 + q() * 3, '#ffffff'),
    ),
  )
  const ball =
    glow(cx, cy, 330, '#ffe0a0', 0.7) +
    inside +
    shape(
      glass,
      radial(
        cx - 40,
        cy - 50,
        R * 1.3,
        [0, '#ffffff', 0],
        [0.72, '#ffffff', 0],
        [0.9, '#bfe4ff', 0.35],
        [1, '#ffffff', 0.6],
      ),
    ) +
    line(glass, '#ffffff', 3) +
    shape(
      soft(
        `${cx - 122},${cy - 30} ${cx - 104},${cy - 84} ${cx - 62},${cy - 122} ${cx - 54},${cy - 112} ${cx - 90},${cy - 76} ${cx - 110},${cy - 28}`,
      ),
      '#ffffff',
      'opacity=".75"',
    ) +
    oval(cx + 96, cy + 88, 15, 7, '#ffffff', `opacity=".6" transform="rotate(-46 ${cx + 96} ${cy + 88})"`) +
    lit(
      globe,
      3,
      shape(
        soft(
          `${cx - 96},${cy + 118}! ${cx},${cy + 146} ${cx + 96},${cy + 118}! ${cx + 118},${cy + 176}! ${cx},${cy + 196} ${cx - 118},${cy + 176}!`,
        ),
        linear(cx - 110, 0, cx + 110, 0, [0, '#f0604a'], [0.4, '#c8303a'], [1, '#5a1234']),
      ),
    ) +
    line(
      `M${cx - 104} ${cy + 136}Q${cx} ${cy + 164} ${cx + 104} ${cy + 136}M${cx - 112} ${cy + 158}Q${cx} ${cy + 182} ${cx + 112} ${cy + 158}`,
      '#ffd86a',
      5,
    )

  // ---- the hand: long bones, a joint at every bend ----
  const bone = (d: string, w: number) => {
    const way = points(d)
    return (
      limb(d, [w, w * 0.72, w * 0.8, w * 0.7, w * 0.5], '#fff8e8') +
      way
        .slice(1, -1)
        .map(([x, y]) => oval(x, y, w * 0.58, w * 0.58, '#fffdf4'))
        .join('')
    )
  }
  const fingers = lit(
    globe,
    3,
    bone('636,500 500,446 372,430 312,394 292,334', 23),
    bone('636,506 500,468 366,458 296,424 266,372', 23),
    bone('636,512 500,490 370,486 298,464 258,420', 22),
    bone('636,518 510,510 394,514 326,502 286,468', 20),
    bone('640,500 622,440 590,396 562,340', 25),
  )
  const sleeve = soft('580,440! 650,420 700,450! 980,520! 980,640! 560,640! 548,520'),
    arm =
      lit(globe, 4, shape(sleeve, '#1f1b34')) +
      clip(
        sleeve,
        many(14, i => line(`M${586 + i * 12} 420L${640 + i * 34} 620`, '#c8c0dc', 2.6, 'opacity=".75"')),
      ) +
      lit(
        globe,
        3,
        shape(soft('566,436! 600,420 640,418! 700,452! 640,470 590,520 560,540! 540,500'), '#f4f0fa'),
      )
  return (
    town +
    snow(4, 90, 0.8) +
    ball +
    fingers +
    arm +
    // A ghost dog with a glowing nose looks over the edge.
    group(
      'translate(128 470) scale(1.1)',
      fade(
        0.94,
        lit(
          globe,
          3,
          shape(
            soft('-70,90! -50,30 -34,-20 -10,-50 30,-60 56,-40 90,-34 104,-20 92,-6 50,0 30,30 40,90!'),
            linear(0, -60, 0, 80, [0, '#f4faff'], [1, '#8aa4d8', 0.6]),
          ),
          shape(soft('-20,-40 -52,-20 -60,30 -40,44 -22,10 -6,-20'), '#d0e0fa'),
        ),
      ),
      oval(42, -34, 7, 9, '#1a1430'),
      oval(44, -37, 2.4, 3, '#fff'),
      glow(106, -24, 60, '#ff7a2a', 1),
      oval(106, -24, 11, 10, '#ffb04a'),
      line('M88-6Q70 6 52-2', '#5a6a9a', 2.6),
    ) +
    scatter(11, 26, q => oval(q() * W, q() * H, 2 + q() * 3.4, 2 + q() * 3.4, '#ffffff', 'opacity=".9"')) +
    vignette(0.5, '#0a0618')
  )
}
