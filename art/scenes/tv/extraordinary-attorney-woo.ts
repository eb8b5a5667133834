import type { Lamp } from '../actors.ts'
import { figure } from '../figure.ts'
import { haze, round } from '../form.ts'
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
  poly,
  rect,
  shape,
  soft,
  vignette,
} from '../kit.ts'
import { camera, tile } from '../room.ts'
import { patchy } from '../surface.ts'

/** A great whale swims past the tall windows of a courtroom as if the city lay under the sea; before the empty benches a small lawyer with bobbed hair and headphones looks up to it. */
export default function whaleAtTheCourtroom(): string {
  const r = dice(2022),
    cam = camera({ eye: [0, 1.5, 0], tilt: -7, shades: { front: -0.05, top: 0.3 } }),
    lamp: Lamp = { from: [0, -1], rim: '#c8f4ff', shade: '#2c1434', depth: 0.6, edge: 1 },
    sea = { from: 275, sun: '#d8fbff', shade: '#0a1c54', lit: 0.7, dim: 0.85 },
    wood = '#c47a36'

  // ---- the whale, 620 long, looking to the left ----
  const hull = soft(
      '-300,-6! -286,-40 -230,-74 -130,-96 -20,-92 90,-62 190,-30 262,-16! 270,2 190,12 90,40 -30,76 -150,84 -240,62 -288,26',
    ),
    belly = soft('-300,-4! -230,14 -120,18 -10,26 70,36! -30,84 -150,96 -250,76 -300,30'),
    blue = '#3a6ac0'
  const whale =
    round(
      sea,
      5,
      shape(
        soft('250,-12! 292,-54 340,-70 356,-58! 330,-34 318,-4! 336,30 352,52! 320,58 282,28 252,6!'),
        blue,
      ),
    ) +
    round(sea, 4, shape(soft('-60,70! -30,130 30,168 74,172! 50,120 0,60!'), dark(blue, 0.25))) +
    round(sea, 16, shape(hull, blue)) +
    clip(
      hull,
      blur(3, shape(belly, '#dff0fa')),
      many(12, i =>
        line(`M-296 ${6 + i * 7}Q-150 ${24 + i * 7.4} ${30 - i * 9} ${32 + i * 5}`, '#6a94c8', 2.4),
      ),
      many(26, () =>
        oval(-260 + r() * 460, -80 + r() * 60, 3 + r() * 5, 2 + r() * 3, '#8ac0ec', 'opacity=".45"'),
      ),
      patchy(
        { grain: [80, 40], cover: 0.4, edge: 4, seed: 3, fine: 2 },
        rect(-320, -110, 640, 130, '#9ad8f8', 'opacity=".3"'),
      ),
    ) +
    line('M-300-6Q-250 8-222 2Q-208-4-198 8', '#16306c', 4) +
    oval(-212, -20, 9, 8, '#10204c') +
    oval(-215, -23, 3, 3, '#ffffff') +
    line('M-227-31Q-212-40-198-29', '#16306c', 3) +
    round(
      sea,
      5,
      shape(soft('-120,44! -96,104 -30,160 34,178! 16,120 -30,60 -66,36!'), mix(blue, '#8ac0ec', 0.12)),
    ) +
    round(sea, 3, shape(soft('110,-58! 146,-88 170,-84! 164,-58 160,-38!'), blue)) +
    many(9, i => oval(-270 + (i % 5) * 14, -50 - (i % 3) * 8, 3.4, 3, '#6a9ad8'))

  // ---- the wall: three tall windows, panels, the judges' bench ----
  const Z = 9,
    top = 6.6,
    wall = cam.wall(Z, top, -7)
  const holes = [0.9, 5.1, 9.3].map(x => `M${x} 4.55V1.6C${x} .1 ${x + 3.8} .1 ${x + 3.8} 1.6V4.55Z`)
  const bench =
    cam.box([0, 0, 7.6], [6.4, 1.25, 0.9], wood, {
      front: on =>
        many(
          5,
          i =>
            shape(on(tile(0.3 + i * 1.2, 0.28, 1, 0.74)), dark(wood, 0.22)) +
            line(on(tile(0.3 + i * 1.2, 0.28, 1, 0.74)), light(wood, 0.35), 2),
        ) + shape(on(tile(0, 0, 6.4, 0.1)), light(wood, 0.3)),
    }) +
    many(3, i => {
      const [x, y] = cam.at(-1.8 + i * 1.8, 1.25, 8.2),
        s = i === 1 ? 1.2 : 1
      return (
        round(
          { ...sea, shade: '#2c1434' },
          3,
          shape(
            soft(
              `${x - 34 * s},${y}! ${x - 36 * s},${y - 74 * s} ${x},${y - 92 * s} ${x + 36 * s},${y - 74 * s} ${x + 34 * s},${y}!`,
            ),
            '#6a2c3c',
          ),
        ) +
        line(
          `M${x - 24 * s} ${y}V${y - 62 * s}Q${x} ${y - 78 * s} ${x + 24 * s} ${y - 62 * s}V${y}`,
          '#a8586a',
          2,
        )
      )
    })
  const table = (x: number, z: number, turn: number) =>
    cam.box(
      [x, 0, z],
      [1.9, 0.78, 0.8],
      wood,
      {
        front: on => shape(on(tile(0.1, 0.16, 1.7, 0.62)), dark(wood, 0.25)),
        top: on =>
          shape(on(tile(0.3, 0.2, 0.4, 0.3)), '#fff6e8') + shape(on(tile(1.1, 0.24, 0.36, 0.28)), '#dfeaf4'),
      },
      turn,
    )
  const rail = (x1: number, x2: number) =>
    many(Math.round((x2 - x1) * 4), i =>
      line(cam.flat([x1 + i * 0.25, 0, 4.2], [x1 + i * 0.25, 0.82, 4.2]), dark(wood, 0.15), 7),
    ) + cam.box([(x1 + x2) / 2, 0.8, 4.2], [x2 - x1, 0.1, 0.16], wood)

  // ---- she: cream jacket, bob, headphones, an old brown bag on her back ----
  const [x, y, h] = cam.foot(0.1, 4, 1.62)
  const lawyer = figure(
    x,
    y,
    h * 1.04,
    {
      lean: 0,
      nod: -4,
      arms: [
        [-12, 4],
        [12, -4],
      ],
      legs: [
        [-3, -1],
        [3, 1],
      ],
    },
    {
      view: 'back',
      lamp,
      top: '#e8dcc8',
      legs: '#3a4468',
      shoes: '#2c2030',
      skin: '#f8d4b8',
      hair: '#2c1c20',
      style: 'bob',
      head: 1.14,
      waist: 0.92,
      skirt: ['#e8dcc8', 10, 9],
      hat:
        line('M-7 .4Q-7.8-10.4 0-10.6T7 .4', '#f4f8ff', 1.5) +
        oval(-7.4, 1.6, 2, 3, '#f4f8ff') +
        oval(7.4, 1.6, 2, 3, '#f4f8ff'),
      behind:
        shape(soft('-6.4,5! 0,3.4 6.4,5! 7.6,14 7,27 0,28.4 -7,27 -7.6,14'), '#8a4a2c') +
        shape(soft('-6.8,5! 0,3.4 6.8,5! 6.6,14 0,17 -6.6,14'), '#a85e38') +
        rect(-1.4, 14, 2.8, 4, '#f0c86a', 'rx=".6"') +
        line('M-5 5L-6.4 0M5 5L6.4 0', '#5a2c20', 1.6),
    },
  )
  return (
    // The sea where the city should be: beams from above, towers far down, small fish.
    rect(
      0,
      0,
      960,
      420,
      linear(0, 0, 0, 400, [0, '#b8fbf4'], [0.25, '#4ad0e0'], [0.65, '#1c86c8'], [1, '#1c4a9a']),
    ) +
    many(
      17,
      i =>
        rect(i * 60 - 10, 250 + ((i * 37) % 90), 46, 200, '#2a6ab0', 'opacity=".6"') +
        many(5, j => rect(i * 60 - 2, 262 + ((i * 37) % 90) + j * 14, 30, 4, '#6ac8e8', 'opacity=".35"')),
    ) +
    blur(
      9,
      many(8, i => shape(`M${60 + i * 120}-20h46l${-60 + i * 12} 420h-90Z`, '#ffffff', 'opacity=".2"')),
    ) +
    haze(480, 0, 520, 120, '#ffffff', 0.7) +
    many(22, () => {
      const fx = r() * 960,
        fy = 60 + r() * 260
      return shape(`M${fx} ${fy}q8-6 16 0l6-4v8l-6-4q-8 6-16 0Z`, '#e8fffa', 'opacity=".7"')
    }) +
    group('translate(486 158) rotate(-5) scale(1.3)', whale) +
    many(26, () => {
      const s = 2 + r() ** 2 * 9,
        bx = 70 + r() * 180,
        by = 20 + r() * 220
      return (
        oval(bx, by, s, s, '#ffffff', 'opacity=".3"') +
        oval(bx - s * 0.3, by - s * 0.3, s * 0.3, s * 0.3, '#ffffff')
      )
    }) +
    // Wall round the windows.
    shape(
      wall(tile(-8, -4, 30, top + 4) + holes.join('')),
      linear(0, 0, 0, 400, [0, '#e8c8a0'], [1, '#b88058']),
      'fill-rule="evenodd"',
    ) +
    line(wall(holes.join('')), '#fff0d8', 12) +
    line(wall(holes.join('')), '#a8683c', 3) +
    line(
      wall(
        [0.9, 5.1, 9.3]
          .map(a => `M${a + 1.27} .5V4.55M${a + 2.53} .5V4.55M${a} 1.7H${a + 3.8}M${a} 3.1H${a + 3.8}`)
          .join(''),
      ),
      '#fff0d8',
      5,
    ) +
    many(
      11,
      i =>
        shape(wall(tile(0.2 + i * 1.28, 4.9, 1.08, 1.5)), '#9a5e38') +
        line(wall(tile(0.2 + i * 1.28, 4.9, 1.08, 1.5)), '#d89a68', 2),
    ) +
    shape(wall(tile(-8, 4.62, 30, 0.14)), '#fff0d8') +
    // Floor with the moving light of the water.
    shape(cam.floor(0, -12, Z)(tile(0, 0, 24, Z)), linear(0, 400, 0, 540, [0, '#c88a58'], [1, '#5a2c34'])) +
    many(26, i =>
      line(cam.flat([-9 + i * 0.7, 0.01, 2.4], [-9 + i * 0.7, 0.01, Z]), '#7a4430', 1.6, 'opacity=".5"'),
    ) +
    bench +
    // Files, a gavel, microphones.
    many(4, i =>
      rect(206 + (i % 2) * 5, 404 - i * 7, 74, 7, ['#f4ead8', '#8a4a5a', '#f4ead8', '#4a6a9a'][i]!),
    ) +
    round(
      sea,
      3,
      rect(620, 388, 46, 24, '#6a3428', 'rx="5" transform="rotate(-8 643 400)"'),
      line('M664 398L716 408', '#8a4a34', 7),
    ) +
    many(
      3,
      i =>
        line(`M${350 + i * 128} 412q-4-20 8-30`, '#2c2434', 3.4) + oval(359 + i * 128, 380, 5, 7, '#2c2434'),
    ) +
    table(-2.9, 5.6, 8) +
    table(2.9, 5.6, -8) +
    rail(-6, -1.1) +
    rail(1.3, 6) +
    clip(
      'M0 330H960V548H0Z',
      patchy(
        { grain: [130, 34], cover: 0.42, edge: 6, seed: 9, fine: 2 },
        rect(0, 330, 960, 220, '#d8fdff', 'opacity=".09"'),
      ),
    ) +
    many(3, i =>
      shape(
        poly([
          [150 + i * 250, 330],
          [310 + i * 250, 330],
          [400 + i * 220, 560],
          [40 + i * 220, 560],
        ]),
        '#8af0ff',
        'opacity=".1"',
      ),
    ) +
    blur(8, oval(x + 6, y + 2, 60, 9, '#1c0c28', 'opacity=".7"')) +
    lawyer +
    glow(480, 120, 420, '#9af4ff', 0.22) +
    vignette(0.42, '#140c30')
  )
}
