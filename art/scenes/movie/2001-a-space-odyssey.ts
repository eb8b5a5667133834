import { pinch } from '../bodies.ts'
import { type Glow, haze, round } from '../form.ts'
import {
  blur,
  clip,
  dark,
  glow,
  group,
  line,
  linear,
  many,
  oval,
  points,
  radial,
  rect,
  ribbon,
  shape,
  soft,
  vignette,
} from '../kit.ts'
import { camera, tile } from '../room.ts'

const lamp: Glow = { from: 200, sun: '#ff8a5a', shade: '#1a0410', lit: 0.8, dim: 0.9 }

/** What the lens mirrors, bent by its curve: a man in a helmet who floats closer between the lit slabs of the walls. */
function mirrored(): string {
  const above: Glow = { from: 270, sun: '#ffb48a', shade: '#1a0008', lit: 0.9, dim: 0.9 }
  const arc = (r: number, a: number, b: number) => {
    const at = (t: number) =>
      `${(Math.cos((t * Math.PI) / 180) * r).toFixed(1)} ${(Math.sin((t * Math.PI) / 180) * r).toFixed(1)}`
    return `M${at(a)}A${r} ${r} 0 0 1 ${at(b)}`
  }
  return (
    // Rows of lights on the ceiling and both walls.
    many(4, i => line(arc(150 - i * 17, 212 + i * 3, 250 - i * 2), '#ffd0b0', 9 - i * 1.6, 'opacity=".75"')) +
    many(4, i => line(arc(150 - i * 17, 290 + i * 2, 328 - i * 3), '#ff9a7a', 8 - i * 1.6, 'opacity=".6"')) +
    // The man.
    group(
      'translate(0 92) scale(.94)',
      round(
        above,
        6,
        shape(soft('-26,36! 26,36! 62,50 96,84 112,128! -112,128! -96,84 -62,50'), '#8c1a12'),
        shape(ribbon(points('-66,62 -112,36 -132,-14'), [46, 34, 22], 14, true), '#8c1a12'),
        shape(ribbon(points('66,62 116,40 140,-8'), [46, 34, 22], 14, true), '#8c1a12'),
      ),
      round(
        { from: 270, sun: '#ffd8b0', shade: '#2a0008', lit: 1, dim: 0.9 },
        7,
        oval(0, 0, 46, 48, '#c03020'),
      ),
      shape(soft('-33,-8 -20,-25 0,-29 20,-25 33,-8 30,16 14,29 -14,29 -30,16'), '#180006'),
      // Gloves against the glass.
      many(2, i =>
        round(
          above,
          4,
          many(4, k =>
            group(
              `translate(${(i ? 140 : -132) + (k - 1.5) * 8} ${i ? -8 : -14}) rotate(${(k - 1.5) * 13})`,
              rect(-5, -40, 10, 40, '#c03020', 'rx="5"'),
            ),
          ),
          oval(i ? 140 : -132, i ? -8 : -14, 16, 15, '#c03020'),
        ),
      ),
      many(4, i =>
        oval(-17 + i * 11, -12 - Math.sin(i) * 3, 3.4, 2.6, ['#ffe08a', '#ff7a4a', '#ffffff', '#ff4a3a'][i]!),
      ),
      line('M-24 2Q-20 18-8 22', '#ffb08a', 3, 'opacity=".7"'),
      rect(-20, 66, 40, 24, '#3a0008', 'rx="4"'),
    )
  )
}

/** The eye: steel ring, dark glass, and deep within it the light that never blinks. */
function lens(): string {
  const R = 196
  return (
    blur(12, oval(6, 14, R + 22, R + 22, '#000000', 'opacity=".7"')) +
    oval(
      0,
      0,
      R + 20,
      R + 20,
      linear(
        -150,
        -160,
        150,
        160,
        [0, '#ffffff'],
        [0.22, '#8a8494'],
        [0.42, '#f4eef4'],
        [0.6, '#4a4050'],
        [0.8, '#c8b4bc'],
        [1, '#3a2a38'],
      ),
    ) +
    oval(0, 0, R + 8, R + 8, linear(-150, -160, 150, 160, [0, '#2a2030'], [0.5, '#8a7c88'], [1, '#f0dce0'])) +
    oval(0, 0, R, R, '#0a0206') +
    clip(
      `M${-R} 0A${R} ${R} 0 1 0 ${R} 0A${R} ${R} 0 1 0 ${-R} 0Z`,
      oval(
        0,
        0,
        R,
        R,
        radial(
          0,
          0,
          R,
          [0, '#ff5a1c'],
          [0.2, '#f01808'],
          [0.5, '#a80806'],
          [0.78, '#4a0206'],
          [1, '#120004'],
        ),
      ),
      many(
        5,
        i =>
          `<circle cx="0" cy="0" r="${58 + i * 30}" fill="none" stroke="#1a0004" stroke-width="${3 + i}" opacity=".45"/>`,
      ),
      mirrored(),
      // The light within.
      glow(0, 0, 150, '#ff3a10', 0.9),
      oval(
        0,
        0,
        34,
        34,
        radial(0, 0, 34, [0, '#fffbd0'], [0.34, '#ffe04a'], [0.7, '#ff8a1c'], [1, '#ff3a10', 0]),
      ),
      // Gloss of the glass.
      shape(
        soft('-176,-60! -150,-118 -90,-164 -20,-182! -78,-140 -124,-96 -150,-46!'),
        linear(-170, -60, -20, -180, [0, '#ffffff', 0.1], [0.5, '#ffffff', 0.6], [1, '#ffffff', 0.05]),
      ),
      line('M60 174Q128 150 162 84', '#ffc0a8', 5, 'opacity=".5"'),
    )
  )
}

/** In a room of red light a gloved hand draws one slab of glass after another out of the wall, while a great red eye looks on from its black panel and mirrors the man in the helmet. */
export default function pleaseStop(): string {
  const cam = camera({ eye: [0, 0, 0] }),
    glass = (x: number, y: number, out: number) => {
      // A slab that stands out of the wall towards us.
      const z = 2.4,
        top = cam.flat([x, y, z], [x + 0.42, y, z], [x + 0.42, y, z - out], [x, y, z - out]),
        side = cam.flat([x, y, z], [x, y - 0.07, z], [x, y - 0.07, z - out], [x, y, z - out]),
        front = cam.flat(
          [x, y, z - out],
          [x + 0.42, y, z - out],
          [x + 0.42, y - 0.07, z - out],
          [x, y - 0.07, z - out],
        )
      return (
        shape(top, '#ff9a84', 'opacity=".6"') +
        shape(side, '#d84a3a', 'opacity=".7"') +
        shape(front, '#fff0e8', 'opacity=".92"') +
        line(front, '#ffffff', 1.6, 'opacity=".8"')
      )
    },
    wall = cam.wall(2.4, 1.4, -3),
    drawn = [2, 3, 4, 6, 7, 9, 10] // slabs that are out already
  const slab =
    shape(
      'M84-14H214V10H84Z',
      linear(84, 0, 214, 0, [0, '#ffffff', 0.95], [0.6, '#ffd8c8', 0.9], [1, '#ffffff', 0.95]),
    ) +
    shape('M84-14H214L206-28H92Z', '#ffb8a0', 'opacity=".85"') +
    line('M84-14H214V10H84Z', '#ffffff', 1.6)
  return (
    rect(0, 0, 960, 540, '#5a0a10') +
    shape(wall('M0 0H8V3H0Z'), linear(0, 0, 0, 540, [0, '#8a1014'], [0.5, '#c8201c'], [1, '#6a0c14'])) +
    many(8, j => many(2, i => shape(wall(tile(3.22 + i * 0.5, 0.74 + j * 0.19, 0.44, 0.09)), '#2c040c'))) +
    // Slabs in two columns; those already drawn out are dark slots.
    many(8, j =>
      many(2, i =>
        drawn.includes(j * 2 + i)
          ? ''
          : glass(0.23 + i * 0.5, 0.652 - j * 0.19, 0.14 + ((i * 5 + j * 3 + 1) % 4) * 0.03),
      ),
    ) +
    haze(820, 200, 260, 260, '#ff6a4a', 0.35) +
    // ---- the panel ----
    blur(16, rect(44, -40, 530, 640, '#1a0008', 'opacity=".7"')) +
    rect(
      50,
      -40,
      506,
      640,
      linear(50, 0, 556, 0, [0, '#e8dce0'], [0.03, '#6a5a68'], [0.97, '#c8b0b8'], [1, '#5a3a44']),
    ) +
    rect(64, -40, 478, 640, linear(64, 0, 542, 540, [0, '#2c2430'], [0.4, '#17121c'], [1, '#0c0810'])) +
    blur(14, shape('M64-40H290L64 420Z', '#8a7a94', 'opacity=".16"')) +
    many(2, j => many(23, i => rect(90 + i * 19, 512 + j * 22, 11, 11, '#050306', 'rx="3"'))) +
    group('translate(303 258)', lens()) +
    // ---- the hand ----
    group(
      'translate(910 342) scale(-1.6 1.6)',
      shape(ribbon(points('-120,70 -50,20 -4,0'), [92, 76, 52], 16), dark('#e8541c', 0.1)),
      pinch({ ...lamp, from: 340 }, '#e8541c', { glove: true, closed: true, between: slab }),
      round(lamp, 4, rect(-24, -32, 20, 62, '#d8ccd0', 'rx="6"')),
    ) +
    vignette(0.5, '#140006')
  )
}
