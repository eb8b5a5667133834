import type { Lamp } from '../actors.ts'
import { type Finger, hand, sleeve } from '../bodies.ts'
import { haze } from '../form.ts'
import {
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
  oval,
  points,
  radial,
  rect,
  shape,
  soft,
  vignette,
  W,
} from '../kit.ts'
import { camera, joints } from '../room.ts'
import { scatter, spark } from '../toon.ts'

const moods = ['#ffd23f', '#4a94f0', '#f0483c', '#a86ae8', '#6ad06a'],
  [cx, cy, R] = [480, 214, 124]

/** A glass ball of one mood, 20 in radius. */
const memory = (color: string) =>
  oval(0, 0, 34, 34, radial(0, 0, 34, [0.45, color, 0.5], [1, color, 0])) +
  oval(
    0,
    0,
    20,
    20,
    radial(
      -5,
      -7,
      27,
      [0, light(color, 0.75)],
      [0.35, light(color, 0.2)],
      [0.7, color],
      [1, dark(color, 0.45)],
    ),
  ) +
  oval(-7, -9, 5, 3.4, '#ffffff', 'opacity=".85" transform="rotate(-35 -7 -9)"')

/** In an endless store of glowing balls five hands, each of another colour, reach over a control desk; a blue finger touches a golden memory, and it begins to turn blue. */
export default function fiveHandsAtTheDesk(): string {
  const r = dice(31),
    cam = camera({ eye: [0, 2.1, -3], tilt: 4, zoom: 0.86 }),
    rows = [0.35, 1.05, 1.75, 2.45, 3.15, 3.85]
  // ---- the store: shelves run away from us on both sides, ball beside ball ----
  const shelf = (s: 1 | -1) =>
    shape(
      cam.flat([s * 3.2, -1, -2], [s * 3.2, 5, -2], [s * 3.2, 5, 34], [s * 3.2, -1, 34]),
      linear(s < 0 ? 0 : W, 0, 480, 0, [0, '#1f1450'], [1, '#8a5ad0']),
    ) +
    rows
      .map(
        y =>
          shape(
            cam.flat(
              [s * 2.5, y - 0.28, -2],
              [s * 2.5, y - 0.28, 34],
              [s * 3.2, y - 0.28, 34],
              [s * 3.2, y - 0.28, -2],
            ),
            linear(s < 0 ? 0 : W, 0, 480, 0, [0, '#3a2a80'], [1, '#b890f0']),
          ) +
          line(
            cam.sheet([s * 2.5, y - 0.28, -2], [0, 0, 1], [0, 1, 0])('M0 0H36'),
            '#d8b8ff',
            1.8,
            'opacity=".8"',
          ),
      )
      .join('')
  const balls = many(26, i => {
    const z = 25.4 - i * 1.02
    return [-1, 1]
      .map(s =>
        rows
          .map(y => {
            const [x, py] = cam.at(s * 2.85, y, z),
              k = (cam.size(s * 2.85, y, z) * 0.27) / 20,
              color = moods[Math.floor(r() ** 1.5 * 5)]!
            return x < -60 || x > W + 60 || py < -60 || py > 420
              ? ''
              : group(`translate(${x.toFixed(1)} ${py.toFixed(1)}) scale(${k.toFixed(3)})`, memory(color))
          })
          .join(''),
      )
      .join('')
  })
  const store =
    rect(0, 0, W, H, linear(0, 0, 0, H, [0, '#120a36'], [0.5, '#4a2a90'], [1, '#1a0f40'])) +
    shape(
      cam.flat([-3.2, -0.2, -2], [3.2, -0.2, -2], [3.2, -0.2, 34], [-3.2, -0.2, 34]),
      linear(0, 220, 0, 480, [0, '#c89aff'], [1, '#2a1a60']),
    ) +
    line(cam.floor(-0.2, -3.2, 34)(joints(0, 0, 6.4, 36, 1.6, 2)), '#e8d0ff', 1.3, 'opacity=".35"') +
    shelf(-1) +
    shelf(1) +
    glow(...(cam.at(0, 1.8, 34) as [number, number]), 150, '#ffe8ff', 1) +
    balls

  // Rails on which new memories roll in under the roof.
  const chute = (d: string, at: string) =>
    line(d, '#7a5ac8', 12) +
    line(d, '#c8a8ff', 2.4) +
    points(at)
      .map(([x, y], i) => group(`translate(${x} ${y}) scale(.8)`, memory(moods[(i * 2) % 5]!)))
      .join('')
  const rails =
    chute('M230-10Q330 84 480 60T730-10', '300,22 372,46 470,44 560,26 660,10') +
    line('M360 56V-10M600 34V-10', '#5a3ca0', 5)

  // ---- the golden memory: a girl on the ice between her parents ----
  const ball = `M${cx - R} ${cy}a${R} ${R} 0 1 0 ${2 * R} 0a${R} ${R} 0 1 0 ${-2 * R} 0Z`
  const skater = (x: number, y: number, k: number, cloth: string, cap: string, reach: string) =>
    group(
      `translate(${x} ${y}) scale(${k})`,
      line('M-5-30L-10-2M5-30L12-4', '#7a4a1a', 8),
      line('M-17 2H0M4 0H21', '#fffbe0', 3),
      line(reach, cloth, 8),
      shape(soft('-12,-62 0,-66 12,-62 13,-40 9,-24 -9,-24 -13,-40'), cloth),
      oval(0, -76, 10.5, 11.5, '#ffe0b0'),
      shape(soft('-12,-76 -10,-89 0,-93 10,-89 12,-76 0,-80'), cap),
      oval(0, -94, 4, 4, '#fff6d0'),
    )
  const golden =
    glow(cx, cy, 330, '#ffc83a', 0.85) +
    clip(
      ball,
      rect(
        cx - R,
        cy - R,
        R * 2,
        R * 2,
        linear(0, cy - R, 0, cy + R, [0, '#ffb02a'], [0.48, '#ffe89a'], [0.5, '#fff6cc'], [1, '#ffcf5a']),
      ),
      many(9, i =>
        shape(
          `M${cx - 130 + i * 32} ${cy + 14}l${11 + (i % 3) * 3} ${-44 - ((i * 7) % 26)}l${12 + (i % 3) * 2} ${44 + ((i * 7) % 26)}Z`,
          '#e8982a',
          'opacity=".55"',
        ),
      ),
      rect(cx - R, cy + 12, R * 2, R, linear(0, cy + 12, 0, cy + R, [0, '#fffbe4'], [1, '#ffc24a'])),
      line(
        `M${cx - 90} ${cy + 66}Q${cx} ${cy + 96} ${cx + 84} ${cy + 60}M${cx - 60} ${cy + 84}Q${cx + 10} ${cy + 66} ${cx + 96} ${cy + 84}`,
        '#ffffff',
        2.6,
        'opacity=".9"',
      ),
      skater(cx - 50, cy + 56, 1.02, '#c8702a', '#8a4a1a', 'M8-56L36-34'),
      skater(cx + 56, cy + 56, 0.98, '#e88a3a', '#a85a20', 'M-8-56L-34-32'),
      skater(cx + 2, cy + 62, 0.78, '#ff7a4a', '#d8502a', 'M-8-54L-32-50M8-54L32-50'),
      // Where the finger lies, sadness spreads through the gold.
      rect(
        cx - R,
        cy - R,
        R * 2,
        R * 2,
        radial(
          cx - 104,
          cy + 40,
          152,
          [0, '#1f5ad8', 0.96],
          [0.5, '#3a7af0', 0.9],
          [0.74, '#8a70e8', 0.62],
          [1, '#ff8ab0', 0],
        ),
      ),
    ) +
    shape(
      ball,
      radial(
        cx - 26,
        cy - 40,
        R * 1.22,
        [0, '#ffffff', 0],
        [0.7, '#ffffff', 0],
        [0.9, '#ffffff', 0.3],
        [1, '#ffffff', 0.75],
      ),
    ) +
    line(ball, '#ffffff', 2.4, 'opacity=".85"') +
    shape(
      soft(
        `${cx - 94},${cy - 34} ${cx - 74},${cy - 76} ${cx - 34},${cy - 100} ${cx - 28},${cy - 90} ${cx - 62},${cy - 66} ${cx - 84},${cy - 32}`,
      ),
      '#ffffff',
      'opacity=".8"',
    ) +
    scatter(5, 12, q =>
      spark(cx - 160 + q() * 320, cy - 140 + q() * 230, 4 + q() * 9, q() < 0.5 ? '#fff6c0' : '#c8e8ff'),
    )

  // ---- the desk: a broad curve of white enamel with lights, levers and one big red button ----
  const top = soft('-60,470! 140,404 330,372 480,364 630,372 820,404 1020,470! 1020,640! -60,640!'),
    lamp: Lamp = { from: [0, -1], rim: '#fff0b0', shade: '#2a1460', edge: 0.9, depth: 0.5 }
  const lever = (x: number, y: number, t: number, c: string) =>
    oval(x, y, 19, 8, '#3a2a70') +
    group(
      `translate(${x} ${y}) rotate(${t})`,
      line('M0 0V-36', '#c8c0e8', 6),
      oval(0, -42, 10, 10, radial(-3, -46, 14, [0, '#ffffff'], [0.4, c], [1, dark(c, 0.4)])),
    )
  const desk =
    shape(top, linear(0, 364, 0, H, [0, '#f4e8ff'], [0.16, '#b8a0e8'], [0.5, '#7a5ac0'], [1, '#2f1c6a'])) +
    clip(
      top,
      haze(cx, 380, 260, 46, '#ffd86a', 0.9),
      line('M-60 500Q480 380 1020 500', '#ffffff', 2, 'opacity=".5"'),
      many(22, i => {
        const t = (i - 10.5) / 10.5,
          x = cx + t * 430,
          y = 424 + t * t * 54
        return Math.abs(t) < 0.2
          ? ''
          : oval(x, y, 9, 5.4, dark(moods[i % 5]!, 0.3)) +
              oval(x, y - 1.6, 8, 4.4, light(moods[i % 5]!, 0.25))
      }),
      many(15, i => {
        const t = (i - 7) / 7,
          x = cx + t * 400
        return rect(x - 13, 462 + t * t * 40, 26, 9, i % 3 ? '#4a3090' : '#8ae8ff', 'rx="4"')
      }),
    ) +
    // The front of the cup that holds the ball.
    shape(
      soft('396,392! 412,344 404,312! 440,332 480,338 520,332 556,312! 548,344 564,392! 480,412'),
      linear(402, 0, 558, 0, [0, '#8a70d0'], [0.4, '#ffffff'], [1, '#5a3ca0']),
    ) +
    line('M404 312Q480 364 556 312', '#ffffff', 3) +
    line('M405 366Q480 392 555 366', '#ffd86a', 4)
  const cup = oval(cx, 314, 78, 18, '#4a2f90')

  // ---- the hands ----
  const arm = (way: string, w: number[], cloth: string, from: number) =>
    sleeve({ ...lamp, from: [from, -0.7] }, points(way), w, cloth, 2)
  const paw = (
    x: number,
    y: number,
    turn: number,
    k: number,
    flip: boolean,
    color: string,
    from: number,
    fingers: Finger[],
    thumb: Finger,
  ) =>
    group(
      `translate(${x} ${y}) rotate(${turn}) scale(${k} ${flip ? -k : k})`,
      hand({ ...lamp, from: [from, -0.7] }, color, { fingers, thumb, nails: light(color, 0.4) }),
    )
  return (
    store +
    rails +
    cup +
    golden +
    desk +
    lever(262, 428, -16, moods[4]!) +
    lever(766, 440, -8, moods[3]!) +
    // Fear clings to the edge of the desk, disgust takes a lever with two fingers.
    arm('40,600 84,520 128,470', [50, 44, 34], '#7a6ac8', 0.7) +
    paw(
      130,
      466,
      -42,
      0.86,
      false,
      moods[3]!,
      0.7,
      [
        [-16, 12],
        [-4, 14],
        [8, 14],
        [20, 16],
      ],
      [-54, 20],
    ) +
    arm('980,590 900,514 820,452', [46, 38, 28], '#3f9a5a', -0.7) +
    paw(
      822,
      452,
      -146,
      0.86,
      true,
      moods[4]!,
      -0.7,
      [
        [-2, 16],
        [4, 16],
        [0, 6, 1.04],
        [-8, 2, 1.06],
      ],
      [-20, 22],
    ) +
    // Sadness touches, joy tries to save what is golden.
    arm('190,620 252,490 318,352', [74, 66, 52], '#f0f0fa', 0.7) +
    paw(
      320,
      350,
      -58,
      1.06,
      false,
      moods[1]!,
      0.7,
      [
        [0, 3, 1.05],
        [30, 38, 0.8],
        [36, 42, 0.8],
        [42, 44, 0.8],
      ],
      [-34, 16],
    ) +
    arm('700,620 676,500 640,384', [58, 50, 42], moods[0]!, -0.7) +
    paw(
      640,
      388,
      -112,
      1.1,
      true,
      moods[0]!,
      -0.7,
      [
        [-4, 6],
        [6, 4],
        [14, 4],
        [24, 4],
      ],
      [-44, 18],
    ) +
    // Anger brings his fist down on the largest button.
    oval(cx, 452, 62, 19, '#3a1a60') +
    oval(cx, 446, 56, 16, '#ff5a4a') +
    glow(cx, 440, 110, '#ff7a3a', 0.8) +
    arm('480,640 480,540 480,500', [74, 66, 60], '#fff6ee', 0) +
    paw(
      480,
      506,
      -90,
      1.02,
      false,
      moods[2]!,
      0,
      [
        [-6, 4, 0.36],
        [-2, 4, 0.36],
        [3, 4, 0.36],
        [8, 4, 0.36],
      ],
      [-50, 66, 0.8],
    ) +
    line('M410 428l-20-12M432 410l-10-20M550 428l20-12M528 410l10-20', '#fff0a0', 4) +
    vignette(0.3, '#0a0424')
  )
}
