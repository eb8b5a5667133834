import { type Lamp, lit } from '../actors.ts'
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
  oval,
  rect,
  shape,
  sky,
  soft,
  vignette,
} from '../kit.ts'
import { camera, joints, tile } from '../room.ts'

/** From inside a moving lorry: up the ramp comes a low black car, a red light in its nose; behind it desert and dusk. */
export default function blackCarOnTheRamp(): string {
  const r = dice(82),
    lamp: Lamp = { from: [0, -1], rim: '#ffb48a', shade: '#0a0820', depth: 0.3 },
    cam = camera({ eye: [0, 1.36, 0], tilt: 5 }),
    END = 4.7, // where the lorry's floor ends
    left = cam.leftWall(-1.75, 3.1, 0.2),
    right = cam.rightWall(1.75, 3.1, END),
    floor = cam.floor(0, -1.75, END),
    roof = cam.sheet([-1.75, 3.1, END], [1, 0, 0], [0, 0, -1])
  const wall = (on: typeof left, out: number) => {
    const x = (z: number) => (out < 0 ? z : END - 0.2 - z) // distance from the near end to the sheet's own
    return (
      shape(
        on(tile(0, 0, END - 0.2, 3.1)),
        linear(480 + out * 480, 0, 480 + out * 300, 0, [0, '#12183a'], [1, '#4a5a96']),
      ) +
      many(8, i => shape(on(tile(x(0.3 + i * 0.55) - 0.05, 0, 0.1, 3.1)), '#7f92cc', 'opacity=".45"')) +
      shape(on(tile(0, 2.5, END - 0.2, 0.6)), '#141a40', 'opacity=".75"') +
      line(on('M0 2.5H4.5'), '#8fb0ff', 2) +
      blur(8, line(on('M0 2.98H4.5'), '#4ac8ff', 18, 'opacity=".8"')) +
      line(on('M0 2.98H4.5'), '#c8f8ff', 4)
    )
  }
  // A bank of screens and keys for whoever looks after the car.
  const desk = (on: typeof left) =>
    shape(on(tile(1.5, 0.95, 2.5, 1.25)), '#0c1130') +
    many(5, i => {
      const x = 1.6 + i * 0.48
      return (
        shape(on(tile(x, 1.02, 0.4, 0.44)), ['#0f5a6a', '#5a1a3a', '#0f5a6a', '#1a6a4a', '#6a4a1a'][i]!) +
        line(
          on(`M${x + 0.04} 1.3l.08-.14l.06 .2l.07-.12l.07 .04`),
          ['#7fffff', '#ff7a8a', '#7fffff', '#9fff9f', '#ffd06a'][i]!,
          2,
        )
      )
    }) +
    many(48, i =>
      shape(
        on(tile(1.62 + (i % 16) * 0.146, 1.6 + Math.floor(i / 16) * 0.16, 0.09, 0.09)),
        r() < 0.55 ? ['#ff5a5a', '#ffd25a', '#5ad8ff', '#7fe07a'][Math.floor(r() * 4)]! : '#2a3468',
      ),
    )
  // The car from the front, one unit a centimetre, tyres at y = 0; its nose is a wedge.
  const body = '-93,-28 -95,-52! -88,-66! -60,-74 0,-77 60,-74 88,-66! 95,-52! 93,-28 84,-11! -84,-11!'
  const car =
    blur(6, oval(0, 2, 104, 8, '#050414', 'opacity=".85"')) +
    shape(soft('-89,-30! -61,-30! -61,-3 -64,1 -86,1 -89,-3'), '#080716') +
    shape(soft('89,-30! 61,-30! 61,-3 64,1 86,1 89,-3'), '#080716') +
    lit(
      lamp,
      1.1,
      shape(soft('-58,-70 -52,-100 -42,-111! -20,-114 20,-114 42,-111! 52,-100 58,-70'), '#14122c'),
      oval(-79, -81, 9, 5.5, '#14122c'),
      oval(79, -81, 9, 5.5, '#14122c'),
    ) +
    clip(
      soft('-54,-72 -47,-98 -39,-107 0,-110 39,-107 47,-98 54,-72'),
      rect(-60, -116, 120, 50, linear(0, -110, 0, -70, [0, '#ff9a7a'], [0.4, '#8a3a7a'], [1, '#1a1440'])),
      // The driver: a mop of curls and a leather jacket.
      shape(
        soft('10,-68 11,-82 19,-86 19,-89 14,-96 20,-104 30,-105 38,-98 35,-89 34,-86 43,-82 46,-68'),
        '#0e0b22',
      ),
      shape('M-50-72L-26-112H-14L-40-72Z', '#ffe0c0', 'opacity=".28"'),
    ) +
    lit(
      lamp,
      1.3,
      shape(soft(body), linear(0, -77, 0, -11, [0, '#3a3560'], [0.3, '#1a1736'], [1, '#07061a'])),
    ) +
    line('M-52-75Q-40-60-36-52M52-75Q40-60 36-52', '#5a5488', 1.2) +
    shape('M-26-66Q0-70 26-66L20-60Q0-63-20-60Z', '#07061a') +
    // Below the edge of the nose: lamps left and right, the red light between them.
    shape(soft('-88,-50! 88,-50! 82,-34 0,-31 -82,-34'), '#04030f') +
    many(2, i => {
      const s = i ? 1 : -1
      return (
        rect(s * 66 - 13, -46, 26, 8, '#fff6d8') +
        glow(s * 66, -42, 40, '#ffe9b0', 0.75) +
        rect(s * 66 - 13, -45, 26, 6, '#ffffff')
      )
    }) +
    many(8, i =>
      rect(
        -33.5 + i * 8.5,
        -46,
        7,
        6,
        ['#5a0a1c', '#a01428', '#ff2a3a', '#ff8a7a', '#ffe6d8', '#ff8a7a', '#c81a30', '#5a0a1c'][i]!,
      ),
    ) +
    glow(4, -43, 78, '#ff1f3a', 0.95) +
    rect(-8, -45.5, 24, 5, '#ffd8cc') +
    line('M-84-27Q0-23 84-27', '#4a4478', 1.2) +
    shape('M-50-21H50L44-14H-44Z', '#04030f')
  const [cx, cy] = cam.at(0, 0, END - 0.25),
    k = cam.size(0, 0, END - 0.4) / 100
  const edge = cam.at(0, 0, END)[1]
  return (
    sky([0, '#2a1a5c'], [0.14, '#6a2a86'], [0.26, '#e8587a'], [0.34, '#ffb45f'], [0.37, '#ffe6a0']) +
    glow(610, 172, 300, '#ffc890', 0.8) +
    oval(610, 164, 30, 30, '#fffbe0') +
    [
      [330, 62, 150, 5],
      [300, 78, 90, 3],
      [660, 40, 120, 4],
      [700, 96, 130, 4],
      [420, 104, 110, 3],
    ]
      .map(([x, y, w, h]) => oval(x!, y!, w!, h!, '#ffb0a0', 'opacity=".6"'))
      .join('') +
    // Table mountains, the plain, a road that runs to the sun.
    shape(
      'M140 196L206 108L214 84L326 78L340 112L352 146L404 152L430 196ZM680 196L704 132L712 92L792 88L806 150L860 196Z',
      linear(0, 80, 0, 196, [0, '#7a2668'], [1, '#d8627a']),
    ) +
    shape(
      'M206 108L214 84L326 78L340 112L310 104L290 116L262 102L240 118ZM704 132L712 92L792 88L800 124L770 112L748 128Z',
      '#a83a72',
    ) +
    rect(0, 188, 960, 360, linear(0, 188, 0, 450, [0, '#e0706e'], [0.35, '#8a3a66'], [1, '#3a1c4c'])) +
    shape(
      `M602 190H618L800 ${edge + 20}H160Z`,
      linear(0, 190, 0, edge, [0, '#ffa87a'], [0.4, '#64345e'], [1, '#2a1a44']),
    ) +
    many(5, i => {
      const t = 0.02 + i ** 1.8 * 0.034,
        u = t + 0.02 + i * 0.012,
        x = (q: number) => 610 - q * 130,
        y = (q: number) => 190 + q * (edge - 170)
      return shape(
        `M${x(t) - t * 9} ${y(t)}H${x(t) + t * 9}L${x(u) + u * 9} ${y(u)}H${x(u) - u * 9}Z`,
        '#ffe0a0',
      )
    }) +
    many(46, () => {
      const t = r() ** 1.5,
        y = 198 + t * 190,
        x = 150 + r() * 660,
        s = 3 + t * 15
      return x > 596 - t * 330 && x < 626 + t * 110
        ? ''
        : shape(
            `M${x - s} ${y}l${s * 0.2}-${s * 0.7}l${s * 0.3} ${s * 0.2}l${s * 0.3}-${s * 0.8}l${s * 0.35} ${s * 0.7}l${s * 0.4}-${s * 0.4}l${s * 0.45} ${s}Z`,
            '#4a1f4e',
          ) + shape(`M${x - s} ${y}h${s * 2}l${-s * 2.6} ${s * 0.5}Z`, '#2a1038', 'opacity=".35"')
    }) +
    [
      [228, 330, 1],
      [756, 290, 0.66],
      [392, 232, 0.3],
    ]
      .map(([x, y, k]) =>
        group(
          `translate(${x} ${y}) scale(${k})`,
          line('M0 0V-104M0-44H-25V-74M0-30H24V-64', '#2a1040', 15),
          line('M5-2V-104M-19-48V-72M30-34V-62', '#ff9a86', 2.6),
        ),
      )
      .join('') +
    wall(left, -1) +
    wall(right, 1) +
    desk(left) +
    // Spanners hang on the other side, below them a jack.
    shape(right(tile(0.55, 0.85, 1.9, 0.95)), '#161d4a') +
    many(6, i => {
      const x = 0.75 + i * 0.27,
        l = 0.72 - i * 0.07
      return (
        line(right(`M${x} 1.02v${l - 0.1}`), ['#c8d4f0', '#ff9a6a'][i % 2]!, 5) +
        line(right(`M${x - 0.05} .93l.01 .08h.08l.01-.08`), '#c8d4f0', 5)
      )
    }) +
    shape(roof(tile(0, 0, 3.5, 5)), linear(0, 0, 0, 60, [0, '#0c1030'], [1, '#3a4888'])) +
    many(4, i => shape(roof(tile(0.7, 0.25 + i, 2.1, 0.2)), '#e0f4ff')) +
    shape(
      floor(tile(0, 0, 3.5, 5)),
      linear(0, edge, 0, 540, [0, '#8a5a86'], [0.3, '#3a3a74'], [1, '#10143a']),
    ) +
    line(floor(joints(0, 0, 3.5, 5, 0.35, 10)), '#0c1030', 2, 'opacity=".55"') +
    many(60, i =>
      line(
        floor(`M${0.12 + (i % 12) * 0.29} ${0.3 + Math.floor(i / 12) * 0.45}l.1 .12`),
        '#a8b4ec',
        2,
        'opacity=".4"',
      ),
    ) +
    shape(floor(tile(0, 0, 3.5, 0.1)), '#ffd25a') +
    many(9, i => shape(floor(`M${i * 0.4} 0h.2l-.1 .1h-.2Z`), '#1a1438')) +
    blur(
      16,
      shape(`M430 ${cy}H540L600 540H370Z`, linear(0, cy, 0, 540, [0, '#ff2a48', 0.85], [1, '#ff2a48', 0.1])),
    ) +
    line(left('M4.5 0V3.1'), light('#ff8a7a', 0.2), 4) +
    line(right('M0 0V3.1'), light('#ff8a7a', 0.2), 4) +
    group(`translate(${cx} ${cy}) scale(${(k * 1.1).toFixed(3)})`, car) +
    vignette(0.5, dark('#0a0828', 0.2))
  )
}
