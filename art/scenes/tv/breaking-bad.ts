import { type Lamp, lit } from '../actors.ts'
import {
  blur,
  clip,
  cloud,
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
  type Pt,
  poly,
  radial,
  rect,
  shape,
  sky,
  soft,
  vignette,
  W,
} from '../kit.ts'
import { camera, disc, tile } from '../room.ts'
import { rough } from '../surface.ts'
import { scatter, spark } from '../toon.ts'

const noon: Lamp = { from: [0.55, -0.84], rim: '#fff6c0', shade: '#3a2040', edge: 1, depth: 0.55 }

/** What has been dropped in the desert: a gas mask, a black pork-pie hat on it, blue crystals spilling out of a tray. Behind them a cream camper has run into a ditch, yellow smoke comes out of every slit, and a pair of trousers sails through the sky. */
export default function leftInTheDesert(): string {
  const r = dice(2008),
    cam = camera({ eye: [0, 1.2, 0], tilt: 1, shades: { left: 0.06, right: -0.22 } })
  // ---- the camper, nose down, door open ----
  const cream = '#f2e4c4',
    camper = group(
      'translate(0 4) rotate(2.4 250 330)',
      cam.box([-3.5, 0.55, 13.6], [7.4, 2.9, 2.5], cream, {
        front: on =>
          shape(on('M0 1.7H3.3L3.9 2.2H7.4V2.5H3.75L3.15 2H0Z'), '#c8582c') +
          shape(on('M0 2.12H3.05L3.65 2.62H7.4V2.78H3.55L2.95 2.28H0Z'), '#e8a03a') +
          [0.5, 2.9, 5.6]
            .map(
              x =>
                shape(on(tile(x, 0.55, 1.2, 0.8)), '#4a7a94') +
                shape(on(`M${x + 0.15} 1.35L${x + 0.6} .55H${x + 0.9}L${x + 0.45} 1.35Z`), '#a8d0dc'),
            )
            .join('') +
          shape(on(tile(1.9, 0.4, 0.75, 2.3)), '#3a2430') +
          [
            [4.5, 1.3],
            [4.75, 1.5],
            [4.6, 1.62],
            [4.95, 1.36],
            [5.1, 1.6],
          ]
            .map(([x, y]) => shape(on(disc(x!, y!, 0.06)), '#2a1a20'))
            .join('') +
          line(on('M0 .28H7.4'), '#c8b48a', 2),
        right: on => shape(on(tile(0.3, 0.5, 1.9, 1)), '#4a7a94'),
        top: on => shape(on(tile(1, 0.8, 1.2, 0.9)), '#d8c8a0'),
      }),
      [-6, -1.2]
        .map(x => {
          const [px, py] = cam.at(x, 0.5, 12.3),
            k = cam.size(x, 0.5, 12.3) * 0.5
          return lit(noon, 1.4, oval(px, py, k, k, '#241a26')) + oval(px, py, k * 0.5, k * 0.5, '#c8b8a0')
        })
        .join(''),
      shape(cam.flat([-5.3, 0.7, 12.35], [-5.3, 3, 12.35], [-5.9, 3, 11.7], [-5.9, 0.7, 11.7]), '#d8c8a4'),
    )
  const smoke = (x: number, y: number, s: number, lean: number) =>
    blur(
      s * 0.28,
      ...Array.from({ length: 9 }, (_, i) =>
        oval(
          x + lean * i * i * 0.8,
          y - i * s * 0.62,
          s * (0.4 + i * 0.17),
          s * (0.34 + i * 0.13),
          '#e8dc6a',
          `opacity="${(0.62 - i * 0.05).toFixed(2)}"`,
        ),
      ),
    )
  // ---- the trousers that flew away ----
  const trousers = group(
    'translate(650 128) rotate(28)',
    lit(
      noon,
      2,
      shape(
        soft('-26,-42! 26,-42! 34,-10 44,40 66,84! 34,94! 10,48 0,-4 -8,44 -34,90! -62,74! -42,30 -34,-10'),
        linear(-50, 0, 50, 0, [0, '#a8936a'], [1, '#e0cfa0']),
      ),
    ),
    line('M-26-34H26', '#7a6444', 6),
    line('M0-34V-6M-30-10Q-20 8-34 30M30-8Q22 12 40 36', '#8a7450', 2.4),
    rect(-4, -38, 9, 9, '#f0d890'),
  )

  // ---- crystals ----
  const crystal = (x: number, y: number, s: number, t: number) => {
    const p = (px: number, py: number): Pt => [px * s, py * s],
      a = [p(-0.5, 0.3), p(-0.36, -0.62), p(0, -1), p(0.42, -0.5), p(0.5, 0.34), p(0, 0.6)] as const
    return group(
      `translate(${x} ${y}) rotate(${t})`,
      shape(poly([...a]), '#2a8ad8'),
      shape(poly([a[1], a[2], p(0.04, -0.3), p(-0.1, 0.5), a[0]]), '#5ac0f4'),
      shape(poly([a[1], a[2], p(0.04, -0.3)]), '#d0f6ff'),
      shape(poly([a[2], a[3], p(0.04, -0.3)]), '#8adcff'),
    )
  }
  const pile = (n: number, x0: number, y0: number, w: number, h: number, s: number) =>
    Array.from({ length: n }, (): [number, number, number, number] => {
      const u = r() * 2 - 1
      return [x0 + u * w, y0 - r() * h * (1 - u * u), s * (0.6 + r() * 0.7), r() * 120 - 60]
    })
      .sort((a, b) => a[1] - b[1])
      .map(([x, y, k, t]) => crystal(x, y, k, t))
      .join('')
  const tray =
    blur(8, shape('M440 500L880 484L930 530H400Z', '#3a1430', 'opacity=".6"')) +
    lit(
      noon,
      2,
      shape(
        'M470 446L856 432L908 506L430 520Z',
        linear(430, 0, 900, 0, [0, '#a8b4c0'], [0.6, '#e8eef4'], [1, '#c0c8d4']),
      ),
    ) +
    shape('M486 454L844 441L884 494L456 507Z', '#6a7a90')

  // ---- the mask under the hat ----
  const rubber = '#3a3c48'
  const lens = (x: number) =>
    lit(noon, 2.4, oval(x, -14, 45, 47, '#20202c')) +
    oval(
      x,
      -14,
      35,
      37,
      radial(x + 8, -26, 56, [0, '#fff0a0'], [0.4, '#e89a4a'], [0.75, '#7a5a5a'], [1, '#2a2440']),
    ) +
    clip(
      `M${x - 35}-14a35 37 0 1 0 70 0a35 37 0 1 0-70 0Z`,
      shape(`M${x - 40} 2H${x + 40}V30H${x - 40}Z`, '#8a4a3a'),
      shape(`M${x - 20}-6H${x + 10}L${x + 14} 4H${x - 20}Z`, '#f2e4c4'),
      shape(`M${x - 30}-50L${x - 4}-50L${x - 34} 26H${x - 60}Z`, '#ffffff', 'opacity=".35"'),
    )
  const filter = (x: number, s: number) =>
    lit(noon, 2.4, oval(x, 74, 34, 32, '#c83a5a'), oval(x + s * 5, 76, 25, 24, '#e8607a')) +
    many(5, i => line(`M${x + s * 5 - 15} ${66 + i * 5}h30`, '#8a1c3c', 2.4))
  const mask = group(
    'translate(268 388) rotate(-7)',
    blur(10, oval(26, 128, 170, 18, '#3a1430', 'opacity=".65"')),
    lit(
      noon,
      3,
      line('M-96-20Q-160 0-170 60T-230 110', '#4a4434', 15),
      line('M96-30Q150-20 176 30', '#4a4434', 15),
    ),
    lit(
      noon,
      3.4,
      shape(
        soft('-104,-40 -84,-92 0,-108 84,-92 104,-40 100,20 72,72 34,104 0,112 -34,104 -72,72 -100,20'),
        linear(-104, 0, 104, 0, [0, dark(rubber, 0.3)], [0.6, rubber], [1, light(rubber, 0.24)]),
      ),
    ),
    lens(-47),
    lens(47),
    filter(-66, -1),
    filter(66, 1),
    lit(noon, 2.4, shape(soft('-26,48 0,36 26,48 30,82 16,104 -16,104 -30,82'), '#52546a')),
    many(4, i => line(`M-15 ${60 + i * 10}H15`, '#20202c', 4)),
    // The hat, a little on one side.
    group(
      'translate(4 -92) rotate(-5)',
      lit(
        noon,
        3,
        shape(
          soft('-82,6! -78,-58 -64,-76 0,-70 64,-76 78,-58 82,6!'),
          linear(-80, 0, 80, 0, [0, '#16121e'], [0.7, '#2c2636'], [1, '#4a4254']),
        ),
      ),
      shape(soft('-82,-16! 0,-6 82,-16! 82,8! 0,18 -82,8!'), '#0c0a12'),
      lit(
        noon,
        3,
        shape(
          soft('-132,-4 -116,-14! -80,2 0,12 80,2 116,-14! 132,-4 110,16 50,28 -50,28 -110,16'),
          linear(-130, 0, 130, 0, [0, '#1a1622'], [0.7, '#332c3e'], [1, '#544a5e']),
        ),
      ),
      line('M-60-64Q0-54 60-64', '#5a5066', 3),
    ),
  )
  const mesa = (d: string, c: string) =>
    rough(
      { grain: [190, 20], height: 0.3, from: 320 },
      shape(soft(d), linear(0, 200, 0, 340, [0, light(c, 0.16)], [1, c])),
    )
  const cactus = (x: number, y: number, k: number) =>
    group(
      `translate(${x} ${y}) scale(${k})`,
      lit(noon, 2, line('M0 0V-96M0-40H-28V-70M0-30H26V-58', '#4a8a5a', 17)),
      line('M-3-4V-94M3-4V-94', '#2f6a4a', 1.6),
    )
  return (
    sky([0, '#2f8fb4'], [0.3, '#7ac4c0'], [0.5, '#e8e0a0'], [0.62, '#ffd88a']) +
    glow(860, 60, 380, '#fff8c8', 1) +
    oval(860, 62, 34, 34, '#ffffff') +
    cloud(380, 90, 250, '#fff8dc', '#d8cfa0', 7) +
    mesa('-30,330! -20,236! 60,230! 80,256! 130,260! 150,330!', '#c87a5a') +
    mesa('540,330! 570,262! 680,254! 700,280! 770,330!', '#d8906a') +
    mesa('780,330! 812,232! 906,222! 930,190! 980,188! 980,330!', '#c06a50') +
    fog(326, 20, '#ffe8a8', 0.7) +
    shape(
      soft('-20,330! 300,320 700,326 980,318! 980,560! -20,560!'),
      linear(0, 320, 0, H, [0, '#e8b070'], [0.4, '#d8864a'], [1, '#8a4434']),
    ) +
    many(24, i => {
      const [x, y] = [((i * 149) % 960) - 10, 342 + ((i * 37) % 100)],
        k = (y - 300) / 90
      return shape(
        many(
          5,
          j => `M${x} ${y}L${x + (j - 2) * 9 * k} ${y - (13 - Math.abs(j - 2) * 4) * k}L${x + 3 * k} ${y}Z`,
        ),
        '#8a9a54',
      )
    }) +
    cactus(596, 356, 0.8) +
    cactus(912, 380, 1.1) +
    blur(7, shape('M0 366L470 356L520 386L40 402Z', '#4a1c34', 'opacity=".5"')) +
    smoke(190, 176, 44, 1.6) +
    camper +
    smoke(126, 262, 26, 1.2) +
    trousers +
    blur(3, line('M560 60q30 30 40 46M520 110q40 10 60 22', '#ffffff', 4, 'opacity=".6"')) +
    scatter(3, 50, q =>
      oval(q() * W, 400 + q() * 140, 2 + q() * 4, 1 + q() * 2, dark('#a85a3a', q() * 0.4)),
    ) +
    tray +
    pile(74, 664, 494, 190, 62, 31) +
    mask +
    pile(9, 454, 520, 44, 10, 20) +
    pile(6, 896, 524, 34, 8, 18) +
    [
      [610, 430],
      [742, 446],
      [560, 468],
      [690, 408],
    ]
      .map(([x, y], i) => spark(x!, y!, 20 - i * 3))
      .join('') +
    rect(0, 0, W, H, linear(0, 0, W, H, [0, '#e8e06a', 0.12], [1, '#ff8a3a', 0.08])) +
    vignette(0.42, '#2a1024')
  )
}
