/*
 * Composes a stormy town square around a car seen in perspective and returns it as one string of
 * picture markup. A camera and a side profile produce the car, and the same projection then places
 * the doors, cabin, engine and fire tracks, so these stay fixed to the body if the view changes.
 * Town, lightning and reflections are drawn directly in picture coordinates and do not follow the
 * camera. The final joining order does the work of depth: far door and engine go before the body,
 * the open cabin and near door after it.
 */
import { pose } from '../actors.ts'
import { type Build, car } from '../car.ts'
import { blaze } from '../elements.ts'
import { figure } from '../figure.ts'
import { type Glow, haze, round } from '../form.ts'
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
  poly,
  rain,
  rect,
  shape,
  soft,
  vignette,
} from '../kit.ts'
import { camera, tile } from '../room.ts'
import { patchy } from '../surface.ts'

/**
 * The pieces of `line` run from the nose over bonnet, windscreen, roof and rear glass to the tail,
 * and each starts at the point where the one before ends; a changed joint has to be changed in
 * both. Doors, cabin opening and the gleam on the glass repeat heights from this profile as plain
 * numbers, such as 1.14 for the roof, and do not follow it by themselves.
 */
const storm: Glow = { from: 250, sun: '#d8f4ff', shade: '#080a2c', lit: 0.85, dim: 0.9 },
  steel = '#a4b0c4',
  /** A flat wedge of brushed steel. */
  wedge: Build = {
    line: [
      ['0.1,0.24! 0,0.36 0.02,0.56! 0.3,0.62 1.0,0.74 1.3,0.79!'],
      ['1.3,0.79! 2.06,1.1!', 'glass'],
      ['2.06,1.1! 2.3,1.15 2.6,1.14!'],
      ['2.6,1.14! 3.86,0.9!', 'glass'],
      ['3.86,0.9! 4.2,0.86! 4.24,0.6 4.16,0.3!'],
    ],
    wide: 0.96,
    waist: 0.74,
    lean: 0.62,
    taper: 0.06,
    axles: [0.82, 3.3],
    tyre: 0.33,
    sill: 0.24,
  }

/** Night and thunder over a small town: a flat car of bare steel has just come to a stop, its doors raised like wings, two tracks of fire behind it; three tubes glow in a Y behind the seats. A man with wild white hair throws up his arms, and lightning strikes the clock tower. */
export default function fourMinutesPastTen(): string {
  // In car coordinates `u` runs from nose to tail, `v` upwards and `s` sideways, with s > 0 on the
  // near side. `at` applies `it.hand` to `s` before projecting, and `quad` joins such points into
  // an outline. The draws from `r` are taken while the final expression runs: wet streaks first,
  // then the two tracks, then the sparks.
  const r = dice(1985),
    cam = camera({ eye: [0, 1.12, -6.4], tilt: -1.2, zoom: 1.24 }),
    it = car(cam, wedge, [0.08, 0, 0.5], 50, steel, {
      tread: 14,
      glass: '#1c2c50',
      shine: '#e8f8ff',
      floor: '#04061c',
    }),
    at = (u: number, v: number, s: number) => it.see(u, v, s * it.hand),
    quad = (...p: [number, number, number][]) => poly(p.map(([u, v, s]) => at(u, v, s)))

  // ---- the doors: hinged on the roof, their shells open upwards ----
  const door = (s: 1 | -1) => {
    // Three lines along the car describe the raised door. From hinge to waist it climbs 0.54 while
    // going 0.46 outwards; from waist to foot it climbs only 0.16 over the same distance, which
    // gives the bend of the wing. `s` of 1 or -1 picks the side.
    const hinge = (u: number): [number, number, number] => [u, 1.14, 0.3 * s],
      waist = (u: number): [number, number, number] => [u, 1.68, 0.76 * s],
      foot = (u: number): [number, number, number] => [u, 1.84, 1.22 * s]
    // Corners are listed in order round each panel, or the outline would cross itself. Both panels
    // use the same two waist points, so they meet without a gap.
    const upper = quad(hinge(2.62), hinge(2.06), waist(1.36), waist(2.72)),
      lower = quad(waist(2.72), waist(1.36), foot(1.42), foot(2.72)),
      pane = quad([2.5, 1.24, 0.4 * s], [2.06, 1.24, 0.4 * s], [1.58, 1.6, 0.7 * s], [2.6, 1.6, 0.7 * s])
    // The near door gets dark fills, a bar and a red strip; the far one stays in bare steel.
    return (
      round(
        storm,
        3,
        shape(upper, s > 0 ? '#4a5470' : steel),
        shape(lower, s > 0 ? '#3a4260' : light(steel, 0.2)),
      ) +
      shape(pane, s > 0 ? '#7ac8f0' : '#2c4a78', 'opacity=".75"') +
      line(lower, '#e8f8ff', 2.6) +
      line(upper, '#8a9ab8', 2) +
      (s > 0
        ? line(poly([at(1.6, 1.75, 0.96), at(2.5, 1.75, 0.96)]), '#0c1230', 9) +
          line(poly([at(1.5, 1.82, 1.16), at(1.8, 1.82, 1.16)]), '#ff4a3a', 5)
        : '')
    )
  }
  // This outline serves three times: as the dark hole, as the clip for the cabin and as the bright
  // frame, which is drawn last to cover the cut edges. `wall` below fixes u at 2.58 and takes `s`
  // before `v`, the reverse of `at`. The tubes run from one middle point down to v = 0.46 and up
  // to two points at 0.9, which makes the Y.
  const opening = quad(
    [1.36, 0.72, 0.95],
    [2.0, 1.1, 0.5],
    [2.62, 1.12, 0.5],
    [2.74, 0.74, 0.95],
    [2.72, 0.3, 0.96],
    [1.42, 0.3, 0.96],
  )
  // The glowing Y on the wall behind the seats, looked at through the open door.
  const wall = (s: number, v: number) => at(2.58, v, s),
    middle = wall(0.34, 0.66),
    tubes = [wall(0.34, 0.46), wall(0.12, 0.9), wall(0.56, 0.9)]
      .map(([x, y]) => `M${middle[0]} ${middle[1]}L${x} ${y}`)
      .join(''),
    inside =
      shape(opening, '#0c1230') +
      clip(
        opening,
        shape(poly([wall(-0.2, 0.36), wall(0.8, 0.36), wall(0.8, 1), wall(-0.2, 1)]), '#3a4468'),
        round(
          storm,
          3,
          shape(poly([wall(0.02, 0.4), wall(0.66, 0.4), wall(0.66, 0.97), wall(0.02, 0.97)]), '#58648a'),
        ),
        glow(middle[0], middle[1], 90, '#ffe8a0', 1),
        line(tubes, '#ffb040', 9),
        line(tubes, '#fffbe0', 4.4),
        round(
          storm,
          5,
          shape(
            quad(
              [2.5, 0.28, 0.8],
              [2.44, 0.8, 0.8],
              [2.3, 0.84, 0.8],
              [2.2, 0.44, 0.8],
              [1.7, 0.4, 0.8],
              [1.7, 0.28, 0.8],
            ),
            '#2a2f4a',
          ),
        ),
      ) +
      line(opening, '#d8ecf8', 3)

  // ---- on the body ----
  const rub = it.side(
      tile(0, 0.46, 0.42, 0.09) +
        tile(1.22, 0.46, 0.14, 0.09) +
        tile(2.74, 0.46, 0.16, 0.09) +
        tile(3.7, 0.46, 0.54, 0.09),
    ),
    coils = many(3, i =>
      line(
        it.side(`M${0.2 + (i % 2) * 0.1} ${0.6 + i * 0.05}Q1 ${0.66 + i * 0.06} 1.34 ${0.62 + i * 0.05}`),
        ['#20284a', '#4a5880', '#20284a'][i]!,
        5,
      ),
    ),
    seams = line(it.side('M1.320 .260V.740M2.780 .260V.740M3.900 .300L3.800 .800'), '#4a5878', 2),
    nose =
      shape(it.front('M-.900 .300H.900V.420H-.900Z'), '#161c34') +
      shape(it.front('M-.860 .430H.860V.560H-.860Z'), '#20284a') +
      [-0.76, -0.54, 0.34, 0.56]
        .map(x => {
          // `x` is the left edge of a lamp 0.2 wide, so its glow belongs at x + 0.1. The sign
          // flips because the front view counts sideways the other way from `see`: the lamp at
          // -0.76 has its centre at -0.66, and so s = 0.66.
          const on = it.front(tile(x, 0.44, 0.2, 0.11)),
            [gx, gy] = it.see(0, 0.5, -(x + 0.1))
          return shape(on, '#f8fff4') + glow(gx, gy, 74, '#e8f8ff', 0.9)
        })
        .join('')
  /** A box on the tail: its side, its top and its face towards the front. */
  const crate = (u: [number, number], v: [number, number], s: [number, number], c: string) =>
    shape(
      quad([u[1], v[1], s[0]], [u[0], v[1], s[0]], [u[0], v[1], s[1]], [u[1], v[1], s[1]]),
      light(c, 0.35),
    ) +
    shape(quad([u[0], v[0], s[0]], [u[0], v[0], s[1]], [u[0], v[1], s[1]], [u[0], v[1], s[0]]), c) +
    shape(quad([u[0], v[0], s[1]], [u[1], v[0], s[1]], [u[1], v[1], s[1]], [u[0], v[1], s[1]]), dark(c, 0.28))
  // The far box comes first so that the near one can cover it. The boxes start at v = 0.9, a
  // little below the line of the rear glass, and the body painted afterwards hides their lower
  // edge. The ribs lie at s = 0.67, just outside the near face at 0.66.
  const engine =
    crate([3.3, 4.1], [0.9, 1.3], [-0.66, -0.2], '#5a6688') +
    crate([3.3, 4.1], [0.9, 1.3], [0.2, 0.66], '#5a6688') +
    many(4, i =>
      line(poly([at(3.42 + i * 0.17, 0.96, 0.67), at(3.42 + i * 0.17, 1.24, 0.67)]), '#141a38', 5),
    ) +
    line(poly([at(3.2, 1.0, 0.1), at(2.9, 1.1, 0.1)]), '#8affff', 5)

  const arcs = () =>
    many(9, i => {
      // Each spark starts at a random place on the near flank, between u = 0.1 and 4.1.
      let [x, y] = at(0.1 + r() * 4, 0.5 + r() * 0.5, 0.9) as [number, number],
        d = `M${x.toFixed()} ${y.toFixed()}`
      // Six random steps make the zigzag. The uneven offsets give it a drift: on average 3.4 to
      // the right and 1.3 upwards a step. Rounding touches only the text, while `x` and `y` keep
      // their exact values.
      for (let k = 0; k < 6; k++) {
        x += (r() - 0.4) * 34
        y += (r() - 0.55) * 26
        d += `L${x.toFixed()} ${y.toFixed()}`
      }
      // The same path is drawn twice, a wide faint blue under a thin white core, and this makes it
      // seem to glow.
      return line(d, '#6ad8ff', 6, 'opacity=".35"') + line(d, '#f0fdff', i % 2 ? 1.6 : 2.4)
    })

  // ---- two tracks of fire along the way it came ----
  const track = (s: number) =>
    many(22, i => {
      // Flames run from u = 20.3 to 4.3, just behind the tail, so nearer ones cover those further
      // off. The power 1.7 crowds them towards the car: the first step is about 1.27 long, the
      // last only 0.09. `k` is the scale at that spot, and every measure of the flame is a share
      // of it, so the fire shrinks with distance.
      const u = 16 * ((21 - i) / 21) ** 1.7 + 4.3,
        [x, y] = at(u, 0, s),
        k = cam.size(...it.spot(u, 0, s * it.hand)),
        h = k * (0.34 + r() * 0.3)
      return (
        haze(x, y, k * 0.5, k * 0.09, '#ff8a2a', 0.7) +
        blaze(
          [
            [x, y + k * 0.02],
            [x + k * 0.03, y - h * 0.4],
            [x - k * 0.04, y - h],
          ],
          [k * 0.3, k * 0.26, k * 0.05],
          { seed: i + 3, lick: k * 0.12, count: 3, colors: ['#e84a1c', '#ff8a1f', '#ffc83a', '#fff6c0'] },
        )
      )
    })

  // ---- the town: a court house with its clock ----
  const tower = group(
    'translate(212 300) scale(.82)',
    shape('M-150 20V-64H150V20Z', '#3c4678'),
    many(6, i =>
      rect(
        -128 + i * 46,
        -54,
        22,
        74,
        linear(-128 + i * 46, 0, -106 + i * 46, 0, [0, '#5a68a0'], [1, '#a8bce0']),
      ),
    ),
    shape('M-164-64L0-112L164-64Z', '#5a68a0'),
    shape('M-54-100V-214H54V-100Z', '#4a5690'),
    shape('M-66-214L0-262L66-214Z', '#6a7ab4'),
    rect(-62, -216, 124, 9, '#a8bce0'),
    glow(0, -158, 90, '#fff0b0', 0.8),
    round(storm, 3, oval(0, -158, 43, 43, '#2a3464')),
    oval(0, -158, 36, 36, '#fff6d8'),
    many(12, i => line('M0-32V-27', '#2a2448', 3, `transform="translate(0 -158) rotate(${i * 30})"`)),
    // Four minutes past ten.
    line('M0-158L-18-172', '#1c1838', 6),
    line('M0-158L11-184', '#1c1838', 4),
    line('M0-262V-290', '#a8bce0', 4),
  )
  // The bolt ends at (212, 60). The tip of the spire, after the tower's move and scaling, lies at
  // 300 - 290 × 0.82, about 62. Neither knows of the other, so moving the tower means moving this
  // end as well.
  const strike = 'M470-20L396 8L424 20L330 34L352 48L268 44L286 58L212 60'
  // The inventor: wild white hair, white overalls, both arms in the air.
  const inventor = figure(
    ...cam.foot(1.86, 2.0, 1.86),
    pose(-3, [-150, -172], [146, 168], [-8, -4], [9, 5]),
    {
      view: 'back',
      lamp: { from: [-0.7, -0.7], rim: '#e8f8ff', shade: '#10143c', depth: 0.7, edge: 1 },
      skin: '#e8b090',
      hair: '#f4f6ff',
      top: '#e4e8f0',
      legs: '#d0d6e6',
      bulk: 1.1,
      hat: shape(
        soft(
          '-7,4! -12,3 -8,0! -14,-4 -8,-5! -13,-11 -7,-9! -9,-16 -3,-11! -1,-18 2,-11! 8,-16 7,-9! 13,-11 8,-5! 14,-3 8,0! 12,4 7,4! 4,7 0,6 -4,7',
        ),
        '#f4f6ff',
      ),
      chest: line('M-5 2L4 30M5 2L-4 30', '#8a94b8', 1.6),
    },
  )
  // The ground starts at y = 310 and is painted after houses and tower, whose lower edges reach
  // further down, so no gap shows at the horizon. The inventor comes before the car and its doors,
  // which may cover him. Sparks, steam and rain go over the finished car.
  return (
    rect(0, 0, 960, 540, linear(0, 0, 0, 330, [0, '#141850'], [0.6, '#34479a'], [1, '#6a84c8'])) +
    patchy(
      { grain: [300, 90], cover: 0.62, edge: 3, seed: 12 },
      rect(0, 0, 960, 270, linear(0, 0, 0, 270, [0, '#0c1040'], [0.7, '#1c2460', 0.8], [1, '#1c2460', 0])),
    ) +
    glow(300, 30, 420, '#c8ecff', 0.8) +
    // Houses on both sides of the square.
    many(7, i => {
      // Heights come from the index and not from `r`: 70, 107, 94, 81 and so on. This leaves the
      // random parts alone when the row of houses changes.
      const x = 330 + i * 94,
        h = 70 + ((i * 37) % 50)
      // With three windows a house, `(i + k) % 3` is zero for exactly one of them, so each house
      // has a single lit window, and its place shifts from one house to the next.
      return (
        rect(x, 306 - h, 90, h + 20, i % 2 ? '#2a3470' : '#343f80') +
        many(3, k => rect(x + 12 + k * 26, 316 - h, 13, 22, (i + k) % 3 ? '#1c2454' : '#ffd070'))
      )
    }) +
    tower +
    rect(0, 310, 960, 240, linear(0, 310, 0, 540, [0, '#3a4a8c'], [0.4, '#1c2454'], [1, '#0c1030'])) +
    haze(300, 318, 420, 22, '#a8d8ff', 0.5) +
    line(strike, '#8ad8ff', 13, 'opacity=".5"') +
    line(strike, '#ffffff', 4.6) +
    // The wet square mirrors fire, steel and lamps.
    haze(120, 452, 300, 60, '#ff7a2a', 0.5) +
    blur(
      9,
      shape('M330 500L640 520L600 560H260Z', '#7a90c8', 'opacity=".4"'),
      shape('M740 500L960 430V560H820Z', '#d8f0ff', 'opacity=".3"'),
    ) +
    many(26, () => oval(r() * 960, 400 + r() * 140, 12 + r() * 40, 1 + r(), '#a8c8f8', 'opacity=".35"')) +
    track(-0.84) +
    track(0.84) +
    inventor +
    door(-1) +
    engine +
    it.art +
    shape(rub, '#20284a') +
    seams +
    // Rime on the bonnet, a gleam on the windscreen.
    shape(
      quad([1.42, 0.85, 0.5], [1.98, 1.08, 0.26], [1.98, 1.08, 0.06], [1.42, 0.85, 0.2]),
      '#a8d8f8',
      'opacity=".4"',
    ) +
    shape(
      quad([1.42, 0.85, 0.06], [1.98, 1.08, -0.02], [1.98, 1.08, -0.08], [1.42, 0.85, -0.04]),
      '#a8d8f8',
      'opacity=".4"',
    ) +
    blur(
      2,
      shape(
        quad([0.2, 0.61, 0.8], [1.2, 0.78, 0.86], [1.2, 0.78, 0.3], [0.2, 0.61, 0.5]),
        '#ffffff',
        'opacity=".5"',
      ),
    ) +
    coils +
    nose +
    inside +
    door(1) +
    // Sparks still run over the steel; it steams with cold.
    arcs() +
    blur(
      7,
      many(9, i => oval(250 + i * 66, 468 + (i % 3) * 14, 44, 15, '#e0f4ff', 'opacity=".22"')),
    ) +
    rain(4, 120, 0.2, 0.3) +
    vignette(0.45, '#04061c')
  )
}
