import { builds, car } from '../car.ts'
import { type Glow, haze, round } from '../form.ts'
import {
  beam,
  blur,
  clip,
  dice,
  group,
  line,
  linear,
  many,
  oval,
  rect,
  ribbon,
  shape,
  soft,
  vignette,
} from '../kit.ts'
import { both, pair } from '../props.ts'
import { camera, disc, joints, tile } from '../room.ts'
import { blend, rough } from '../surface.ts'

const lamp: Glow = { from: 200, sun: '#ffe0a0', shade: '#140c28', lit: 0.8, dim: 0.8 },
  dusk = '#3c1f52'

/** The shadow of a giant, its feet at y = 0 and 400 high: a lantern for a head, the hull of a van for a chest, wheels for shoulders. */
const giant = () => {
  const part = (d: string) => shape(d, dusk),
    bar = (at: [number, number][], w: number[]) => part(ribbon(at, w, 12))
  return (
    part(both('0,-392 22,-386 30,-366 30,-344! 36,-342! 36,-330! 0,-330!')) +
    bar(
      [
        [0, -330],
        [0, -318],
        [0, -300],
      ],
      [26, 26, 30],
    ) +
    // An aerial with a ball, as it stands on the roof of the van.
    line('M16-386L34-416', dusk, 5) +
    oval(35, -418, 6, 6, dusk) +
    part('M-78-312Q0-326 78-312L88-250L66-196L40-182H-40L-66-196L-88-250Z') +
    pair(() => oval(96, -286, 30, 30, dusk)) +
    bar(
      [
        [0, -190],
        [0, -170],
        [0, -150],
      ],
      [44, 38, 46],
    ) +
    part('M-56-156H56L48-112H-48Z') +
    pair(() => part('M12-116H48L54-20H66L70 0H8L14-20Z')) +
    // One arm hangs, with a door as its shield; the other waves.
    bar(
      [
        [-98, -280],
        [-112, -230],
        [-112, -200],
      ],
      [26, 22, 24],
    ) +
    part(soft('-142,-212! -92,-212! -88,-120! -98,-104 -132,-104 -146,-120!')) +
    bar(
      [
        [100, -284],
        [136, -262],
        [164, -270],
      ],
      [26, 24, 26],
    ) +
    part('M146-266L180-256L198-340L158-348Z') +
    [-26, -6, 14, 38]
      .map((a, i) =>
        group(
          `translate(${160 + i * 11} -342) rotate(${a})`,
          rect(-5, i === 3 ? -26 : -38, 11, 42, dusk, 'rx="5"'),
        ),
      )
      .join('')
  )
}

/** A cat that has seen something: its back is up, its tail like a brush. */
const cat = round(
  lamp,
  3,
  shape(
    soft(
      '-34,0! -32,-26 -28,-46 -4,-62 18,-52 28,-40 36,-34 34,-20 26,-14 24,0! 16,0! 12,-20 -14,-24 -20,0!',
    ),
    '#2c2038',
  ),
  shape(
    ribbon(
      [
        [-28, -42],
        [-46, -62],
        [-42, -92],
        [-50, -108],
      ],
      [8, 15, 18, 3],
      16,
    ),
    '#2c2038',
  ),
  oval(34, -44, 13, 12, '#2c2038'),
  shape('M23-48L24-66L34-55ZM35-56L45-66L46-48Z', '#2c2038'),
)

/** A back street at night: headlights throw the shadow of a parked bakery van on a wall, and the shadow is a giant robot that waves. Only a cat has seen it. */
export default function shadowOfTheVan(): string {
  const r = dice(84),
    cam = camera({ eye: [0, 1.35, 0], tilt: -5 }),
    wall = cam.wall(11.4, 9, -9),
    front = wall(tile(0, 0, 18, 9)),
    floor = cam.floor(0, -12, 11.4),
    van = car(cam, builds.van, [-0.75, 0, 8.6], -64, '#2fa58c', {
      glass: '#244a5c',
      shine: '#fff0c0',
      floor: '#0c0818',
      tread: 12,
    }),
    foot = cam.at(0, 0, 11.4)[1]
  const windows = van.side('M.98 1.24H1.78V1.82H1.42Z'),
    details =
      shape(windows, linear(0, 280, 0, 350, [0, '#9ad0d0'], [0.5, '#2c5a6c'], [1, '#16283c'])) +
      line(windows, '#123038', 2) +
      line(
        van.side('M.9 1.2L1.38 1.88H1.88V.44M2 .44V1.94H3.16V.44M2 1.06H3.160M1.94 1.3H4.66'),
        '#14564e',
        1.8,
      ) +
      shape(van.side(tile(1.66, 1.06, 0.14, 0.04) + tile(2.06, 1.06, 0.14, 0.04)), '#fff0c8') +
      // A loaf on the panel says what it carries.
      shape(van.side('M3.34 1.42C3.2 1.42 3.2 1.78 3.44 1.78H4.2C4.46 1.78 4.44 1.42 4.3 1.42Z'), '#ffd088') +
      line(van.side('M3.56 1.72L3.48 1.54M3.8 1.74L3.72 1.54M4.04 1.74L3.96 1.54'), '#b0602c', 3) +
      // Bumper, grille, round lamps.
      shape(van.front(tile(-0.9, 0.36, 1.8, 0.13)), '#e8dcc8') +
      shape(van.front(tile(-0.42, 0.62, 0.84, 0.22)), '#123038') +
      many(
        2,
        i =>
          shape(van.front(disc(i ? 0.66 : -0.66, 0.75, 0.14)), '#e8dcc8') +
          shape(van.front(disc(i ? 0.66 : -0.66, 0.75, 0.1)), '#fff6d8'),
      )
  return (
    rect(0, 0, 960, 540, '#1c1838') +
    clip(
      front,
      rough({ grain: [60, 40], height: 0.22, from: 200, seed: 5 }, shape(front, '#c4552c')),
      line(wall(joints(0, 0, 18, 9, 0.5, 0.22, 0.5)), '#4a1c34', 2, 'opacity=".55"'),
      many(90, () => {
        const row = Math.floor(r() * 40)
        return shape(
          wall(tile(Math.floor(r() * 36) * 0.5 + (row % 2) * 0.25, row * 0.22, 0.49, 0.21)),
          r() < 0.5 ? '#e89a68' : '#7a3a4c',
          'opacity=".4"',
        )
      }),
      blend(
        'multiply',
        0.8,
        rect(
          0,
          0,
          960,
          540,
          linear(
            0,
            0,
            960,
            0,
            [0, '#3c2a5c'],
            [0.25, '#b890a0'],
            [0.5, '#ffffff'],
            [0.75, '#c898a0'],
            [1, '#3c2a5c'],
          ),
        ),
      ),
      blend('screen', 1, haze(540, 190, 400, 280, '#ffb060', 0.4)),
      blend('multiply', 0.94, blur(1.6, group(`translate(500 ${foot}) scale(1.06 1.03)`, giant()))),
    ) +
    shape(floor(tile(0, 0, 24, 11.3)), linear(0, foot, 0, 540, [0, '#6a4460'], [1, '#1a1430'])) +
    clip(
      floor(tile(0, 0, 24, 11.3)),
      haze(470, 505, 420, 40, '#ffc070', 0.5),
      line(
        many(14, i => floor(`M0 ${i * 0.5 + 0.4}H24`)) + many(40, i => floor(`M${i * 0.6} 0V8`)),
        '#2c1c3c',
        1.6,
        'opacity=".5"',
      ),
    ) +
    line(`M0 ${foot}H960`, '#2c1838', 5) +
    beam([-60, 520], [620, 380], 30, 260, '#ffe0a0', 0.4, 12) +
    van.art +
    details +
    // A bin and the cat on it.
    round(lamp, 8, shape(soft('762,400! 858,400! 850,512! 810,518 770,512!'), '#5a5478')) +
    line('M782 410L786 508M810 412V512M838 410L834 508', '#2c2444', 4) +
    round(lamp, 4, shape(soft('752,392! 810,382 868,392! 866,404! 810,408 754,404!'), '#7a7498')) +
    group('translate(806 388) scale(-1.1 1.1)', cat) +
    vignette(0.6, '#0a0820')
  )
}
