import { type Build, car } from '../car.ts'
import { haze } from '../form.ts'
import {
  blur,
  clip,
  cloud,
  dice,
  glow,
  group,
  letters,
  line,
  linear,
  many,
  oval,
  pines,
  shape,
  sky,
  vignette,
} from '../kit.ts'
import { camera, disc, tile } from '../room.ts'

const limousine: Build = {
  line: [
    ['0.06,0.26! 0,0.4 0.02,0.66! 0.14,0.78 0.9,0.92 1.38,1.0!'],
    ['1.38,1.0! 2.05,1.42!', 'glass'],
    ['2.05,1.42! 2.5,1.47 3.0,1.45 3.3,1.38!'],
    ['3.3,1.38! 3.9,1.08!', 'glass'],
    ['3.9,1.08! 4.3,1.06 4.56,0.98! 4.66,0.7 4.64,0.42 4.56,0.28!'],
  ],
  wide: 0.92,
  waist: 0.95,
  lean: 0.42,
  taper: 0.12,
  axles: [0.86, 3.66],
  tyre: 0.34,
  sill: 0.26,
  hub: '#d8e0ec',
}

/** On a German motorway a tanker lorry blows up and a silver car with a blue light on its roof flies through the fire towards us. */
export default function overTheLorry(): string {
  const r = dice(1996),
    cam = camera({ eye: [0, 4.4, 0], tilt: 9, roll: 5 }),
    auto = car(cam, limousine, [0.1, 3.05, 7.2], -38, '#c8d0dc', {
      pitch: 12,
      glass: '#3a4c6c',
      shine: '#ffffff',
      floor: '#ff9a3a',
    }),
    road = cam.floor(0, -12, 120),
    front = auto.front,
    pane = cam.drape((s, v) => auto.spot(1.38 + (v - 1) * 1.6, v, s))
  /** A ball of fire; each puff is hotter in its heart. */
  const fire = (x: number, y: number, s: number, seed: number) =>
    cloud(x, y - s * 0.06, s * 1.05, '#ff9a3a', '#a8302c', seed + 1) +
    cloud(x + s * 0.02, y, s * 0.8, '#ffd04a', '#f0602a', seed + 2) +
    cloud(x, y + s * 0.02, s * 0.5, '#fff6b8', '#ffb02e', seed + 3)
  // A blue board over the road, with the word for a way out.
  const board = cam.wall(24, 6.4, -10.6),
    word = [...'AUSFAHRT']
      .map((c, i) =>
        line(
          cam.sheet([-10.1 + i * 0.62, 5.8, 23.9], [0.045, 0, 0], [0, -0.045, 0])(letters[c]!),
          '#ffffff',
          3.4,
        ),
      )
      .join('')
  const wheels = (list: number[], z: number) =>
    list
      .map(
        x =>
          shape(cam.wall(z, 0, 0)(disc(x, -0.55, 0.55)), '#1a1424') +
          shape(cam.wall(z, 0, 0)(disc(x, -0.55, 0.26)), '#8a8494'),
      )
      .join('')
  const lorry =
    blur(
      8,
      shape(cam.flat([-6.4, 0, 12], [9, 0, 12], [9, 0, 17], [-6.4, 0, 17]), '#1a1030', 'opacity=".6"'),
    ) +
    wheels([-1.8, -0.6, 4.4, 5.6, 6.8], 14.1) +
    cam.box(
      [2.6, 0.8, 15.4],
      [10.5, 3, 2.5],
      '#e8e2dc',
      {
        front: on =>
          shape(on(tile(0, 1.1, 10.5, 0.7)), '#c8443c') +
          many(10, i => line(on(`M${0.5 + i * 1.05} 0V3`), '#a8a0a8', 1.6)) +
          shape(on('M3 0L3.6 1.2L3.2 1.9L4.4 1.6L4.9 2.6L5.6 1.5L6.8 2L6.5 1L7.4 0Z'), '#4a1c24'),
      },
      -7,
    ) +
    wheels([-6.1, -4.6], 13.6) +
    cam.box(
      [-5.1, 0.6, 14.8],
      [2.4, 2.7, 2.2],
      '#c8443c',
      {
        front: on =>
          shape(on('M.15 .3H2.25V1.25H.15Z'), '#2c3c58') +
          shape(on('M.5 .3H.9L.5 1.25H.2Z'), '#ffffff', 'opacity=".4"') +
          shape(on(tile(0.3, 1.6, 1.8, 0.5)), '#3a1424') +
          shape(on(disc(0.35, 2.35, 0.16) + disc(2.05, 2.35, 0.16)), '#fff6c0'),
        right: on => shape(on(tile(0.2, 0.3, 1.2, 0.8)), '#2c3c58'),
      },
      -20,
    )
  const [lx, ly] = auto.see(2.4, 1.48, -0.45)
  return (
    sky([0, '#2c4a80'], [0.2, '#7a7aa8'], [0.4, '#ffb88a']) +
    pines(5, 190, 70, 34, '#5a5a7a') +
    shape('M-20 180H980V560H-20Z', linear(0, 180, 0, 540, [0, '#a8a870'], [1, '#4a6a50'])) +
    shape(road('M0 0H24V119H0Z'), linear(0, 180, 0, 540, [0, '#c8a8a0'], [0.5, '#7a7488'], [1, '#44445e'])) +
    many(3, i =>
      many(13, k => shape(road(tile([4, 8, 16][i]!, 60 + k * 4.6, 0.16, 2.6)), '#ffffff', 'opacity=".9"')),
    ) +
    shape(road('M11.6 0H12.6V119H11.6Z'), '#5a7a4a') +
    many(2, i => line(road(`M${i ? 12.7 : 11.5} 0V119`), '#d8dce8', 4)) +
    // The board on its mast.
    shape(board('M2.5 2.8H2.9V6.4H2.5Z'), '#5a6478') +
    shape(board('M0 0H5.9V2.8H0Z'), '#1c58c8') +
    line(board('M.12 .12H5.78V2.68H.12Z'), '#ffffff', 2.6) +
    word +
    line(board('M3.9 2.3L4.9 1.5M4.3 1.5H4.9V2.1'), '#ffffff', 5) +
    cloud(560, 250, 620, '#8a5a5c', '#3a2434', 3) +
    cloud(700, 170, 380, '#7a5058', '#34203a', 13) +
    glow(580, 300, 420, '#ffb04a', 0.8) +
    lorry +
    fire(600, 372, 470, 3) +
    fire(400, 366, 190, 21) +
    fire(800, 376, 210, 31) +
    haze(600, 396, 400, 40, '#ffc85a', 0.7) +
    // What flies: bolts, glass, burning rags.
    many(60, () => {
      const a = r() * 6.283,
        d = 130 + r() ** 0.7 * 420,
        x = 590 + Math.cos(a) * d,
        y = 330 + Math.sin(a) * d * 0.7
      return line(
        `M${x.toFixed()} ${y.toFixed()}l${(Math.cos(a) * (8 + r() * 26)).toFixed()} ${(Math.sin(a) * (6 + r() * 18)).toFixed()}`,
        r() < 0.6 ? '#ffe08a' : '#ff9a3a',
        1.5 + r() * 3,
      )
    }) +
    many(9, i => {
      const x = 70 + i * 105 + r() * 40,
        y = 60 + r() * 430,
        s = 8 + r() * 12
      return i > 2 && i < 7 && y > 90 && y < 340
        ? ''
        : group(
            `translate(${x.toFixed()} ${y.toFixed()}) rotate(${(r() * 90).toFixed()})`,
            shape(
              `M${-s} ${-s * 0.4}L${s * 0.6} ${-s * 0.6}L${s} ${s * 0.3}L${-s * 0.5} ${s * 0.7}Z`,
              '#3a2c40',
            ),
          )
    }) +
    auto.art +
    // Glass, doors, lamps, kidneys of chrome; two men behind the screen.
    shape(auto.side('M1.78 1.03L2.2 1.36Q2.7 1.42 3.2 1.34L3.62 1.07Z'), '#2c3c58') +
    line(auto.side('M2.66 1.04L2.62 1.4M1.72 1L2.18 1.38Q2.7 1.45 3.22 1.37L3.7 1.05Z'), '#e8eef8', 2.4) +
    line(auto.side('M1.66 .98L1.62 .34M2.68 1L2.66 .34M3.5 .98Q3.3 .7 3.1 .5'), '#6a7488', 2) +
    line(auto.side('M2.4 .84h.18M3.26 .86h.16'), '#ffffff', 4) +
    line(auto.side('M.3 .62H4.5'), '#8a94a8', 2.4) +
    shape(pane('M-.74 1.03H.74L.56 1.38H-.56Z'), linear(0, 110, 0, 160, [0, '#7a90b0'], [1, '#2c3c58'])) +
    clip(
      pane('M-.74 1.03H.74L.56 1.38H-.56Z'),
      many(2, i => {
        const [x, y] = auto.see(1.9, 1.22, i ? 0.34 : -0.34)
        return (
          shape(`M${x - 34} ${y + 50}Q${x} ${y} ${x + 34} ${y + 50}Z`, i ? '#2c2434' : '#4a5a3c') +
          oval(x, y - 4, 17, 19, '#2c1a20') +
          oval(x - 2, y + 5, 13, 15, '#e0a888')
        )
      }),
    ) +
    shape(pane('M-.3 1.03H-.1L.2 1.38H0Z'), '#ffffff', 'opacity=".35"') +
    many(2, i =>
      shape(front(`M${i ? 0.03 : -0.25} .52H${i ? 0.25 : -0.03}V.72H${i ? 0.03 : -0.25}Z`), '#1c2434'),
    ) +
    many(2, i => {
      const s = i ? 1 : -1,
        [x, y] = auto.see(0.1, 0.64, -s * 0.6)
      return (
        shape(front(`M${s * 0.34} .52L${s * 0.86} .54L${s * 0.84} .72L${s * 0.34} .7Z`), '#f4fbff') +
        glow(x, y, 90, '#fff6d0', 0.9)
      )
    }) +
    shape(front('M-.26 .3H.26V.41H-.26Z'), '#ffffff') +
    shape(front('M-.26 .3H-.21V.41H-.26Z'), '#2058c0') +
    shape(front('M-.7 .26H-.34V.44H-.7ZM.34 .26H.7V.44H.34Z'), '#3a4458') +
    glow(lx, ly - 8, 130, '#3a9aff', 1) +
    shape(
      `M${lx - 15} ${ly + 4}V${ly - 14}Q${lx} ${ly - 27} ${lx + 15} ${ly - 14}V${ly + 4}Z`,
      linear(lx - 15, 0, lx + 15, 0, [0, '#c8f0ff'], [0.4, '#3a9aff'], [1, '#1c4ac0']),
    ) +
    vignette(0.42, '#140c24')
  )
}
