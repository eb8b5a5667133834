import { type Lamp, lit } from '../actors.ts'
import { hand, sleeve } from '../bodies.ts'
import { limb, profile } from '../folk.ts'
import { round } from '../form.ts'
import {
  blur,
  dark,
  foliage,
  glow,
  group,
  H,
  light,
  line,
  linear,
  many,
  mix,
  oval,
  radial,
  rect,
  shape,
  soft,
  vignette,
  W,
} from '../kit.ts'
import { camera, disc, tile } from '../room.ts'
import { scatter, spark } from '../toon.ts'

const door: Lamp = { from: [0.92, -0.4], rim: '#ffe48a', shade: '#2a0f4c', edge: 1, depth: 0.6 }

/** Night in a house that is alive: the floor tiles roll like a wave, the stairs dance, and a girl with black curls and round green glasses reaches for the knob of a carved door that shines from within; yellow butterflies fly out of it. */
export default function aDoorThatGlows(): string {
  const cam = camera({
    eye: [0, 1.75, -4.2],
    tilt: 9,
    zoom: 1.02,
    shades: { top: 0.12, front: -0.34, left: -0.2, right: -0.1 },
  })
  const WALL = 3.4
  // ---- the wall: pink plaster, a window with shutters, a gallery with flowers ----
  const face = cam.wall(WALL, 4.6, -5),
    plaster =
      shape(
        face('M0 0H10V4.6H0Z'),
        radial(620, 250, 560, [0, '#ffb86a'], [0.35, '#d8587a'], [0.8, '#5c2a7c'], [1, '#351a5c']),
      ) +
      shape(face('M0 3.75H10V4.6H0Z'), linear(0, 380, 0, 460, [0, '#2f8a94'], [1, '#1a4a70'])) +
      line(face('M0 3.75H10'), '#ffd98a', 4, 'opacity=".7"') +
      many(
        21,
        i =>
          shape(face(disc(0.25 + i * 0.48, 4.12, 0.13)), '#ffc45a', 'opacity=".65"') +
          shape(face(disc(0.25 + i * 0.48, 4.12, 0.06)), '#d8486a'),
      )
  const window = (x: number) => {
    return (
      shape(face(tile(x - 0.08, 1.2, 1.16, 1.5)), '#ffd98a') +
      shape(face(tile(x, 1.28, 1, 1.34)), linear(0, 120, 0, 260, [0, '#1a1a5a'], [1, '#4a3a9a'])) +
      line(face(`M${x + 0.5} 1.28V2.62M${x} 1.94H${x + 1}`), '#ffd98a', 4) +
      [x - 0.56, x + 1.08]
        .map(
          sx =>
            shape(face(tile(sx, 1.2, 0.48, 1.5)), '#2f9a94') +
            line(face(many(9, i => `M${sx + 0.07} ${1.34 + i * 0.15}H${sx + 0.41}`)), '#1a5a70', 4),
        )
        .join('')
    )
  }
  // ---- the door: wood, and on it lines of pure light ----
  const on = (d: string) => cam.wall(WALL - 0.06, 3, 0.12)(d),
    leaf = 'M0 3V.9C0 .3 .5 0 1 0C1.5 0 2 .3 2 .9V3Z',
    [dx, dy] = cam.at(1.12, 1.7, WALL),
    lights = (width: number, color: string, more = '') =>
      line(
        on(
          // A butterfly over a candle, and rays.
          'M1 1.62C.96 1.2 .5 .62 .26 .86C.1 1.06 .4 1.5 1 1.5C.6 1.54 .34 1.74 .5 1.92C.68 2.04 .94 1.8 1 1.5C1.06 1.8 1.32 2.04 1.5 1.92C1.66 1.74 1.4 1.54 1 1.5C1.6 1.5 1.9 1.06 1.74 .86C1.5 .62 1.04 1.2 1 1.62M1 1.28L.86 1.06M1 1.28L1.14 1.06M.9 2.86V2.5H1.1V2.86ZM1 2.42C.9 2.32 .94 2.22 1 2.08C1.06 2.22 1.1 2.32 1 2.42M1 .72V.24M.68 .66L.54 .36M1.32 .66L1.46 .36M.62 2.44L.46 2.34M1.38 2.44L1.54 2.34M.58 2.7H.36M1.42 2.7H1.64M.16 2.1C.34 2.3 .34 2.6 .16 2.84M1.84 2.1C1.66 2.3 1.66 2.6 1.84 2.84',
        ),
        color,
        width,
        more,
      )
  const frame = (grow: number, color: string) =>
    shape(
      on(
        `M${-grow} 3V.9C${-grow} ${0.2 - grow} .5 ${-grow} 1 ${-grow}C1.5 ${-grow} ${2 + grow} ${0.2 - grow} ${2 + grow} .9V3Z`,
      ),
      color,
    )
  const gate =
    glow(dx, dy + 20, 400, '#ffc04a', 0.95) +
    frame(0.26, '#a83a5c') +
    frame(0.2, '#ffd46a') +
    frame(0.07, '#fff6c8') +
    shape(on(leaf), radial(dx, dy, 210, [0, '#ffb84a'], [0.5, '#d8742a'], [1, '#8a3a2a'])) +
    line(on('M.1 3V.94M.55 3V.2M1.45 3V.2M1.9 3V.94'), '#7a2f2a', 3, 'opacity=".5"') +
    blur(9, lights(16, '#ffdf6a')) +
    lights(7, '#ffe890') +
    lights(3, '#ffffff')

  // ---- the floor: every tile lifts in its turn, like the keys of a piano ----
  const tones = ['#2fa8a8', '#ff8a5a', '#ffc84a', '#d8486a', '#4a6ad8', '#ff8ab0']
  let floor = ''
  for (let row = 0; row < 15; row++)
    for (let k = 0; k < 17; k++) {
      const col = k % 2 ? 16 - (k >> 1) : k >> 1, // from the sides to the middle, so that near edges cover far ones
        z = WALL - 0.3 - row * 0.46,
        x = (col - 8) * 0.46 + 0.3,
        crest = Math.exp(-((x * 0.55 + z - 0.9) ** 2) * 1.5),
        up = 0.05 + crest * 0.3 + Math.max(0, Math.sin(x * 1.7 - z * 2.2)) * 0.07,
        c = tones[(row * 2 + col * 5 + ((row * col) % 3)) % 6]!,
        lit = Math.max(0, 1 - Math.hypot(x - 1.1, z - WALL) / 5.4),
        tone = mix(mix(c, '#3a1a70', 0.36 - lit * 0.34), '#ffe07a', lit * 0.22)
      floor += cam.box([x, 0, z], [0.452, up, 0.452], tone, {
        top: s =>
          shape(s('M.215 .05L.38 .215L.215 .38L.05 .215Z'), light(tone, 0.35), 'opacity=".7"') +
          shape(s(disc(0.215, 0.215, 0.06)), dark(tone, 0.3)),
      })
    }
  // ---- the stairs sway: each step swings out to another side ----
  const stairs = many(9, i => {
    const k = 8 - i,
      x = 2.5 + k * 0.29,
      swing = Math.sin(k * 1.3) * 0.22
    return cam.box(
      [x, 0, 2.3 + swing],
      [0.3, k * 0.25 + 0.3, 1],
      mix('#ffb46a', '#a84a8a', k / 9),
      {
        front: s => many(k + 1, j => shape(s(tile(0.05, 0.05 + j * 0.25, 0.2, 0.18)), tones[(k + j) % 6]!)),
        left: s => many(3, j => shape(s(disc(0.2 + j * 0.3, 0.14, 0.08)), tones[(k + j) % 6]!)),
        top: s => line(s('M.03 0V1'), '#fff0c0', 2.4, 'opacity=".8"'),
      },
      Math.sin(k * 1.3) * 12,
    )
  })

  const butterfly = (x: number, y: number, s: number, t: number, open = 1) =>
    group(
      `translate(${x} ${y}) rotate(${t}) scale(${s})`,
      oval(0, 0, 26, 26, radial(0, 0, 26, [0, '#ffe45a', 0.5], [1, '#ffe45a', 0])),
      [-1, 1]
        .map(k =>
          group(
            `scale(${k * open} 1)`,
            shape(soft('0,0! 6,-14 18,-17 20,-6 12,2'), '#ffd42e') +
              shape(soft('0,1! 12,3 14,12 6,15'), '#ffb01e') +
              line('M2-1L15-12M2 2L9 11', '#fff6b0', 1.2),
          ),
        )
        .join(''),
      line('M0-5V8', '#7a3a1a', 2.4),
    )

  // ---- the girl, near us: curls, round glasses, a white blouse, a skirt full of stitches ----
  const skin = '#c07a52',
    hair = '#2e1a30',
    curl = (x: number, y: number, s: number) =>
      oval(
        x,
        y,
        s,
        s * 0.94,
        radial(x + s * 0.3, y - s * 0.4, s * 1.3, [0, '#6a3a44'], [0.5, hair], [1, '#180c22']),
      ) +
      line(
        `M${x - s * 0.1} ${y - s * 0.55}q${s * 0.7} ${s * 0.1} ${s * 0.5} ${s * 0.7}`,
        '#b8704a',
        1.6,
        'opacity=".75"',
      )
  const head = group(
    'translate(306 214) scale(1.42) rotate(-5)',
    scatter(4, 26, q => curl(-34 + q() * 34, 10 + q() * 56, 12 + q() * 6)),
    round(
      { from: 340, sun: '#ffd27a', shade: '#4a1440', lit: 0.5, dim: 0.5 },
      7,
      limb('-6,40 -4,74', [30, 34], skin),
    ),
    lit(door, 1.6, profile({ skin, iris: '#3a2018', mouth: 'smile', brow: '#2a1626' })),
    // Glasses: two green rings, the nearer one round the eye.
    `<ellipse cx="45" cy="1" rx="5" ry="17" fill="#ffe9a0" fill-opacity=".35" stroke="#1f9a62" stroke-width="4"/>`,
    `<ellipse cx="28" cy="2" rx="15" ry="18" fill="#ffe9a0" fill-opacity=".28" stroke="#2fc47c" stroke-width="5"/>`,
    line('M19-10A13 15 0 0 1 31-13', '#eafff0', 2.4),
    line('M13 0L-8-4', '#1f9a62', 4.4),
    [
      [26, -44, 12],
      [12, -50, 14],
      [-6, -54, 16],
      [-24, -48, 17],
      [-40, -34, 17],
      [-48, -14, 17],
      [-46, 8, 16],
      [-8, -36, 15],
      [8, -38, 12],
      [-24, -26, 17],
      [-14, -14, 14],
      [-32, -6, 17],
      [-20, 6, 15],
      [-38, 26, 16],
      [-22, 26, 16],
      [-44, 44, 15],
      [-28, 46, 17],
      [-12, 44, 12],
      [-38, 62, 14],
      [-20, 62, 13],
    ]
      .map(([x, y, s]) => curl(x!, y!, s!))
      .join(''),
  )
  const stitches = (x: number, y: number, c: string) =>
    many(5, i => group(`translate(${x} ${y}) rotate(${i * 72})`, oval(0, -8, 4, 6, c))) +
    oval(x, y, 3.6, 3.6, '#ffe07a')
  const body =
    lit(
      door,
      3.4,
      shape(
        soft('150,470! 190,452 330,448 392,470! 450,560 450,600! 90,600! 110,540'),
        linear(90, 0, 450, 0, [0, '#123f5c'], [0.6, '#1f8a94'], [1, '#3fc0b0']),
      ),
    ) +
    stitches(240, 506, '#ff7aa0') +
    stitches(330, 520, '#ffb04a') +
    stitches(388, 502, '#ff7aa0') +
    stitches(176, 524, '#c88aff') +
    line('M110 540Q280 500 440 540', '#ffd46a', 3, 'stroke-dasharray="9 7"') +
    lit(
      door,
      3.4,
      shape(
        soft('196,344 250,318 316,316 356,336 378,392 380,470! 170,472! 176,400'),
        linear(170, 0, 380, 0, [0, '#8a6aac'], [0.55, '#f0dce0'], [1, '#fff6dc']),
      ),
    ) +
    line('M240 330Q290 362 340 328', '#2fa8a8', 7) +
    line('M236 344Q290 380 350 342', '#e8486a', 3, 'stroke-dasharray="4 7"')
  const arm =
    sleeve(
      door,
      [
        [300, 384],
        [366, 396],
        [418, 340],
        [446, 284],
      ],
      [42, 36, 30, 24],
      skin,
      0,
    ) +
    lit(
      door,
      3,
      shape(
        soft('262,350 304,336 344,352 374,384 366,420 330,426 286,416 258,388'),
        linear(258, 0, 374, 0, [0, '#c0a0cc'], [1, '#fff6dc']),
      ),
    ) +
    line('M366 418Q380 400 372 384', '#2fa8a8', 6) +
    group(
      'translate(444 288) rotate(-48) scale(.62)',
      hand(door, skin, {
        fingers: [
          [-10, 12],
          [-2, 16],
          [8, 18],
          [18, 20],
        ],
        thumb: [-48, 24],
      }),
    )
  const [kx, ky] = cam.at(0.32, 0.92, WALL - 0.1)
  return (
    rect(0, 0, W, H, linear(0, 300, 0, H, [0, '#7a3a6a'], [1, '#3a1a60'])) +
    plaster +
    window(1.1) +
    window(7.3) +
    gate +
    oval(kx, ky, 12, 12, radial(kx - 3, ky - 4, 14, [0, '#ffffff'], [0.5, '#ffd44a'], [1, '#b8642a'])) +
    stairs +
    floor +
    // Vines and flowers hang from the gallery above.
    many(14, i => foliage(20 + i * 72, -12 + (i % 3) * 8, 46, 24, i % 2 ? '#2f7a5c' : '#3f8a54', i, 1)) +
    scatter(7, 40, q =>
      oval(q() * W, q() * 22, 5, 5, ['#ff7aa0', '#ffc84a', '#ffffff'][Math.floor(q() * 3)]!),
    ) +
    body +
    head +
    arm +
    glow(kx, ky, 70, '#fff6c0', 0.8) +
    [
      [560, 120, 1.1, -20, 0.8],
      [470, 90, 1.3, 24, 1],
      [420, 170, 0.9, -40, 0.6],
      [700, 90, 1, 30, 0.9],
      [770, 160, 1.4, -14, 1],
      [830, 90, 0.9, 40, 0.7],
      [724, 262, 1, 12, 0.6],
      [150, 120, 1.3, -28, 1],
      [100, 230, 1, 20, 0.6],
      [540, 396, 1.2, -24, 0.9],
      [880, 250, 1.2, 26, 0.9],
      [452, 250, 0.8, 10, 0.8],
    ]
      .map(([x, y, s, t, o]) => butterfly(x!, y!, s!, t!, o))
      .join('') +
    scatter(11, 60, q => spark(380 + (q() + q() - 1) * 420 + 200, 60 + q() * 400, 2 + q() * 6, '#fff0a0')) +
    vignette(0.5, '#160838')
  )
}
