import { actor, type Lamp, lit, pose } from '../actors.ts'
import {
  blur,
  clip,
  glow,
  group,
  line,
  linear,
  many,
  oval,
  points,
  ribbon,
  shape,
  sky,
  soft,
  stars,
  vignette,
} from '../kit.ts'
import { camera, joints, tile } from '../room.ts'
import { snow } from '../toon.ts'

/** Seen from the pavement at night: a man holds a blue French horn up to a woman who leans out of her window; an open yellow umbrella hangs on the fire escape. */
export default function blueHornUnderTheWindow(): string {
  const cam = camera({
      eye: [0, 0.7, 0],
      tilt: -15,
      turn: 6,
      zoom: 0.82,
      shades: { front: 0, left: -0.2, bottom: -0.45 },
    }),
    lamp: Lamp = { from: [0.66, -0.75], rim: '#ffe08a', shade: '#0c1038', depth: 0.5, fine: 0.8 },
    brick = '#8a4450',
    Z = 6.4,
    wall = cam.wall(Z, 12, -5)
  const frame = (x: number, y: number, lit: boolean, open = false) =>
    shape(wall(tile(x - 0.14, y - 0.2, 1.38, 2.1)), '#d8b8a0') +
    shape(wall(tile(x - 0.22, y + 1.86, 1.54, 0.14)), '#f0d8bc') +
    shape(
      wall(tile(x, y, 1.1, 1.8)),
      lit ? linear(0, 0, 0, 300, [0, '#ffe9a0'], [1, '#ffb85a']) : '#243066',
    ) +
    (lit
      ? shape(
          wall(
            `M${x} ${y}H${x + 0.34}Q${x + 0.3} ${y + 1} ${x + 0.06} ${y + 1.5}L${x} ${y + 1.8}ZM${x + 1.1} ${y}H${x + 0.76}Q${x + 0.8} ${y + 1} ${x + 1.04} ${y + 1.5}L${x + 1.1} ${y + 1.8}Z`,
          ),
          '#e86a6a',
          'opacity=".8"',
        )
      : shape(
          wall(`M${x + 0.1} ${y + 1.7}L${x + 0.7} ${y + 0.1}H${x + 0.95}L${x + 0.4} ${y + 1.7}Z`),
          '#5a78c0',
          'opacity=".5"',
        )) +
    line(
      wall(
        `${tile(x, y, 1.1, 1.8)}${open ? '' : `M${x} ${y + 0.9}h1.1`}M${x + 0.55} ${y}v${open ? 0.5 : 1.8}`,
      ),
      '#f4e4d0',
      3.4,
    )
  // Platforms, ladders and rails of black iron before the wall.
  const iron = '#141638',
    platform = (y: number) =>
      cam.box([2.35, y, Z - 0.55], [3.1, 0.09, 1], '#2c3064', {
        bottom: on => line(on(joints(0, 0, 3.1, 1, 0.155, 9)), iron, 3),
      }) +
      line(
        cam.flat([0.8, y + 0.95, Z - 1.05], [3.9, y + 0.95, Z - 1.05]) +
          many(15, i => cam.flat([0.8 + i * 0.221, y, Z - 1.05], [0.8 + i * 0.221, y + 0.95, Z - 1.05])),
        iron,
        4,
      ) +
      line(cam.flat([0.8, y + 0.97, Z - 1.05], [3.9, y + 0.97, Z - 1.05]), '#7a8ad0', 1.6),
    stairs = (y: number) =>
      line(
        `${cam.flat([1.2, y, Z - 0.5], [3.2, y + 2.6, Z - 0.5])}${cam.flat([1.2, y, Z - 0.9], [3.2, y + 2.6, Z - 0.9])}${many(9, i => cam.flat([1.4 + i * 0.2, y + 0.26 + i * 0.26, Z - 0.5], [1.4 + i * 0.2, y + 0.26 + i * 0.26, Z - 0.9]))}`,
        iron,
        4.4,
      )
  const yellow = '#ffcf1f',
    umbrella = group(
      'translate(684 196) rotate(24) scale(1.1)',
      glow(0, -10, 150, '#ffd83a', 0.45),
      line('M0-40V112Q0 128 13 126Q22 122 20 112', '#5a3424', 5),
      lit(
        lamp,
        2,
        shape(
          'M-112 14C-104-78 104-78 112 14Q90 0 68 14Q46 0 23 14Q0 0-23 14Q-46 0-68 14Q-90 0-112 14Z',
          linear(-112, 0, 112, 0, [0, '#d89a0a'], [0.5, yellow], [1, '#fff08a']),
        ),
      ),
      shape('M0-56C40-46 60-14 68 14Q46 0 23 14Q22-30 0-56Z', '#ffe87a'),
      line(
        'M0-56C-40-46-60-14-68 14M0-56Q-22-30-23 14M0-56C40-46 60-14 68 14M0-56Q22-30 23 14M0-56V-72',
        '#b87a0a',
        2.4,
      ),
    )
  // The horn: a coil of tubing, three valves, a wide bell; blue all over.
  const tube = (d: string, w: number) =>
    line(d, '#0c2a8a', w + 3.4) +
    line(d, '#2a6af0', w) +
    line(d, '#a8d0ff', w * 0.28, 'transform="translate(-1.2 -1.6)"')
  const horn = group(
    'rotate(-16) scale(1.2)',
    glow(0, 0, 120, '#3a8aff', 0.75),
    tube('M6-34A36 36 0 1 0 34 8', 9),
    tube('M0-22A23 23 0 1 0 23 2', 7),
    tube('M-34-6Q-60-18-72-34', 5),
    oval(-75, -38, 6, 5, '#a8d0ff'),
    tube('M-14-10V22M-3-12V24M8-10V22', 6),
    lit(
      { ...lamp, edge: 0.9 },
      1.6,
      shape(
        soft('2,-38! 26,-36 48,-18 60,14 84,48! 64,66 34,72! 30,34 22,6 6,-26'),
        linear(0, -38, 80, 60, [0, '#1c50d0'], [0.6, '#3a80ff'], [1, '#8fc0ff']),
      ),
    ),
    `<ellipse cx="60" cy="60" rx="29" ry="14" transform="rotate(-26 60 60)" fill="#0c2478" stroke="#b8dcff" stroke-width="3"/>`,
  )
  const [wx, wy] = cam.at(-0.9, 4.05, Z),
    size = cam.size(-0.9, 4.4, Z) * 1.7
  const [mx, my, mh] = cam.foot(0.2, 3.7, 1.84)
  return (
    sky([0, '#0a0e3a'], [0.5, '#1c2a70'], [1, '#3a4a9a']) +
    stars(7, 100, 200) +
    shape(wall(tile(0, 1.6, 11, 12)), linear(0, 0, 0, 540, [0, '#5a3454'], [0.5, brick], [1, '#a8584e'])) +
    line(wall(joints(0, 1.6, 11, 10.4, 0.44, 0.2, 0.5)), '#3a1c3c', 1.1, 'opacity=".5"') +
    shape(wall(tile(-0.2, 1.3, 11.4, 0.4)), '#c89a8a') +
    many(34, i => shape(wall(tile(i * 0.34, 1.7, 0.18, 0.2)), '#8a5a5e')) +
    frame(1.1, 2.7, false) +
    frame(6.4, 2.7, true) +
    frame(8.6, 2.7, false) +
    frame(0.9, 6.2, true) +
    frame(3.55, 2.7, false) +
    frame(6.4, 6.2, false) +
    frame(8.6, 6.2, true) +
    // Her window: warm light falls out of it.
    glow(wx, wy - 60, 260, '#ffd070', 0.7) +
    frame(3.55, 6.1, true, true) +
    // The pub below the street level: green awning, lit panes.
    shape(wall(tile(5.6, 9.3, 5.4, 3)), '#1c4a44') +
    shape(wall(tile(5.9, 9.7, 2.1, 2)), '#ffc86a') +
    shape(wall(tile(8.2, 9.7, 2.1, 2)), '#ffb45a') +
    line(wall('M6.6 9.7V11.7M7.3 9.7V11.7M5.9 10.4H8M8.9 9.7V11.7M9.6 9.7V11.7'), '#12302e', 4) +
    shape(cam.flat([0.5, 2.7, Z], [6, 2.7, Z], [6, 2.2, Z - 0.9], [0.5, 2.2, Z - 0.9]), '#2f8a5a') +
    many(9, i =>
      shape(
        cam.flat(
          [0.5 + i * 0.62, 2.7, Z],
          [0.8 + i * 0.62, 2.7, Z],
          [0.8 + i * 0.62, 2.2, Z - 0.9],
          [0.5 + i * 0.62, 2.2, Z - 0.9],
        ),
        '#f0e8d0',
      ),
    ) +
    shape(wall(tile(1.4, 9.2, 1.6, 2.9)), '#5a2434') +
    shape(wall(tile(1.56, 9.4, 1.28, 2.6)), '#8a3444') +
    shape(wall(tile(1.7, 9.55, 1, 0.8)), '#ffd88a') +
    platform(6.2) +
    stairs(3.6) +
    platform(3.5) +
    umbrella +
    // She leans on the sill.
    clip(
      `M0 0H960V${wy.toFixed(0)}H0Z`,
      actor(
        wx,
        wy + size * 0.1,
        size * 1.12,
        pose(-3, [-30, 34, 1, 0.8], [40, -140, 1, 0.9], [-4, 0], [4, 0]),
        {
          on: 'hips',
          lamp: { ...lamp, from: [0.2, 0.98] },
          skin: '#f0c09a',
          hair: '#3a2420',
          style: 'long',
          mood: 'smile',
          turn: -0.5,
          top: '#4ab0a0',
          legs: '#2a3a6a',
          waist: 0.86,
        },
      ),
    ) +
    shape(wall(tile(3.3, 7.92, 1.6, 0.16)), '#fff0d8') +
    // Street lamp, parked taxi, snow on the kerb.
    shape(cam.floor(0, -9, Z)(tile(0, 0, 18, 7)), '#4a4a80') +
    glow(902, 150, 240, '#ffd870', 0.85) +
    shape(ribbon(points('930,560 926,300 916,170 902,150'), [17, 12, 9, 8], 12), '#0e1030') +
    shape(soft('878,154! 890,132 914,132 926,154!'), '#1c2050') +
    shape(soft('882,154 922,154 914,172 890,172'), '#fffbe0') +
    blur(16, oval(mx + 10, 536, 200, 16, '#0a0c2c', 'opacity=".7"')) +
    actor(mx, my, mh, pose(-3, [-150, -172, 1, 1], [146, 170, 1, 1], [-7, -4], [8, 3], -18), {
      view: 'back',
      lamp,
      skin: '#e8b490',
      hair: '#3a2420',
      style: 'short',
      top: '#6a5038',
      legs: '#2c3a68',
      shoes: '#3a2420',
      bulk: 1.06,
      skirt: ['#6a5038', 7, 8],
      chest:
        line('M0 4V33', '#4a3626', 0.6) +
        shape('M-5-1Q0 3 5-1L5 3Q0 6-5 3Z', '#8a6a4a') +
        line('M-6.6 31H6.6', '#4a3626', 1),
    }) +
    group(`translate(${mx + 4} ${my - mh * 1.155}) scale(1.05)`, horn) +
    snow(6, 130, 0.9) +
    vignette(0.5, '#060828')
  )
}
