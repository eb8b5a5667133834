import { kid, limb, shag } from '../folk.ts'
import { type Glow, haze, round } from '../form.ts'
import {
  dark,
  glow,
  group,
  H,
  light,
  line,
  linear,
  many,
  oval,
  perspective,
  poly,
  radial,
  rect,
  shape,
  soft,
  vignette,
  W,
} from '../kit.ts'
import { furry } from '../surface.ts'
import { scatter, spark } from '../toon.ts'

const hall: Glow = { from: 300, sun: '#d8fff0', shade: '#0f1a5a', lit: 0.7, dim: 0.75 },
  warm: Glow = { from: 310, sun: '#fff0d0', shade: '#7a2a6a', lit: 0.7, dim: 0.6 }

/** In an endless hall of doors that hang from rails a huge shaggy turquoise monster with purple spots, seen from behind, carries a little girl with pigtails, who laughs at us over his shoulder; a round green one with a single eye pulls a white door with flowers along. */
export default function overHisShoulder(): string {
  const vx = 620,
    vy = 150,
    at = perspective(vx, vy)
  const colors = ['#f08ab0', '#ffc84a', '#5ab8e8', '#9ad86a', '#e8604a', '#b88af0', '#ffffff', '#4ac8b0']
  // ---- rails with doors, row upon row into the distance ----
  const door = (x: number, top: number, far: number, w: number, h: number, c: string) => {
    const [l, t] = at(x, top, far),
      [r, b] = at(x + w, top + h, far),
      haze = Math.min(0.75, (far - 1) / 9),
      tone = light(c, haze),
      k = (r - l) / 100
    return (
      line(`M${(l + r) / 2} ${t - 26 * k}V${t}`, light('#3a5a8a', haze), 7 * k) +
      rect(l - 5 * k, t - 4 * k, r - l + 10 * k, b - t + 8 * k, light('#2a4a7a', haze)) +
      rect(l, t, r - l, b - t, linear(l, t, r, b, [0, light(tone, 0.25)], [1, dark(tone, 0.12)])) +
      [0, 1]
        .map(i =>
          [0, 1]
            .map(j =>
              rect(
                l + (14 + i * 40) * k,
                t + (16 + j * 88) * k,
                32 * k,
                70 * k,
                dark(tone, 0.14),
                `rx="${4 * k}"`,
              ),
            )
            .join(''),
        )
        .join('') +
      oval(r - 9 * k, (t + b) / 2, 5 * k, 5 * k, '#ffe08a')
    )
  }
  const rows = [9, 7, 5.4, 4.2, 3.2, 2.5]
    .map(
      (far, row) =>
        [-1700, 760]
          .map((x0, s) =>
            many(4, i =>
              door(
                x0 + i * 270 + (s ? 0 : 60),
                -330 + (row % 2) * 40,
                far,
                150,
                300,
                colors[(row * 3 + i * 5 + s * 2) % 8]!,
              ),
            ),
          )
          .join('') +
        [-1700, 760]
          .map((x0, s) =>
            many(4, i =>
              door(x0 + i * 270 + 60, 90 + (row % 2) * 30, far, 150, 300, colors[(row * 5 + i * 3 + s) % 8]!),
            ),
          )
          .join(''),
    )
    .join('')
  const place =
    rect(
      0,
      0,
      W,
      H,
      radial(vx, vy, 760, [0, '#f4fff0'], [0.25, '#a8e4e0'], [0.6, '#3a8ac0'], [1, '#1a3a7c']),
    ) +
    rect(0, 204, W, H, linear(0, 204, 0, H, [0, '#d8f8ec'], [0.3, '#5aa8c8'], [1, '#1a3f7c'])) +
    [430, 770]
      .map(x =>
        shape(
          poly([at(x, 560, 9), at(x + 30, 560, 9), at(x + 30, 560, 1), at(x, 560, 1)]),
          '#ffe04a',
          'opacity=".8"',
        ),
      )
      .join('') +
    glow(vx, vy, 300, '#ffffff', 0.95) +
    rows

  // ---- the white door with flowers, and who hides behind it ----
  const petals = (x: number, y: number, k: number) =>
    group(
      `translate(${x} ${y}) scale(${k})`,
      many(5, i => group(`rotate(${i * 72})`, oval(0, -11, 8, 10, '#ff8ac0'))),
      oval(0, 0, 6.5, 6.5, '#ffe27a'),
    )
  const little = '#9ad83a',
    friend =
      round(hall, 7, limb('664,430 632,452 650,486', [19, 17, 16], little)) +
      round(hall, 8, shape(soft('676,300! 664,286 660,262! 680,272 694,292!'), '#fff0d0')) +
      round({ ...hall, shade: '#1a5a3a' }, 20, oval(720, 378, 92, 94, little)) +
      round(hall, 6, limb('692,460 688,510 676,524', [24, 22, 22], little)) +
      oval(694, 354, 44, 46, '#ffffff') +
      oval(682, 356, 25, 27, radial(682, 364, 28, [0, '#8af0b8'], [1, '#1a8a7a'])) +
      oval(680, 356, 12, 14, '#10202c') +
      oval(673, 346, 6.4, 7.4, '#ffffff') +
      line('M650 328Q672 300 716 310', dark(little, 0.4), 5) +
      line('M646 414Q672 438 716 428', '#1f4a2a', 6)
  const flowerDoor =
    line('M796-10V92M860-10V92', '#2a4a7a', 9) +
    rect(716, 86, 218, 28, linear(0, 86, 0, 114, [0, '#ff6a5a'], [1, '#c82a44']), 'rx="8"') +
    glow(825, 100, 60, '#ff6a5a', 0.8) +
    oval(825, 100, 11, 11, '#ffd8c0') +
    round(warm, 8, rect(726, 110, 198, 388, '#fff4f0', 'rx="4"')) +
    rect(742, 126, 166, 372, linear(742, 126, 908, 498, [0, '#ffffff'], [1, '#ecd8ec'])) +
    [0, 1]
      .map(i =>
        [0, 1]
          .map(j =>
            rect(
              756 + i * 74,
              [144, 330][j]!,
              64,
              [164, 150][j]!,
              'none',
              'rx="8" stroke="#e0b8d4" stroke-width="4"',
            ),
          )
          .join(''),
      )
      .join('') +
    [
      [788, 176, 1.3],
      [862, 226, 1.5],
      [786, 270, 1.1],
      [864, 360, 1.2],
      [790, 400, 1.5],
      [858, 456, 1.2],
      [866, 160, 0.8],
      [784, 340, 0.7],
    ]
      .map(([x, y, k]) => petals(x!, y!, k!))
      .join('') +
    oval(754, 314, 9, 9, radial(751, 311, 10, [0, '#ffffff'], [1, '#f0a82e']))

  // ---- the giant's back ----
  const fur = '#25b4c4',
    spot = '#8a58d0',
    backLine =
      '30,620 10,480 20,370 54,290 120,238 190,214 250,208 320,212 400,232 480,262 540,314 566,390 572,490 560,620',
    headLine = '150,236 136,180 142,110 180,60 250,42 320,60 358,110 364,180 350,236 250,262'
  const horn = (s: number) =>
    round(
      hall,
      7,
      shape(
        soft(
          s < 0
            ? '158,96! 116,86 92,50 98,8! 120,34 150,48 186,60!'
            : '342,96! 384,86 408,50 402,8! 380,34 350,48 314,60!',
        ),
        '#f0dcb8',
      ),
    )
  const giant =
    horn(-1) +
    horn(1) +
    furry(
      { length: 15, seed: 3, height: 0.6 },
      round(hall, 26, shape(shag(backLine, 13, 110), fur)),
      [
        [96, 340, 30, 24],
        [180, 300, 22, 17],
        [140, 420, 34, 27],
        [256, 380, 30, 23],
        [70, 480, 26, 30],
        [220, 480, 36, 28],
        [350, 330, 26, 20],
        [400, 410, 34, 28],
        [330, 470, 28, 22],
        [420, 500, 28, 32],
        [500, 360, 28, 22],
        [526, 470, 26, 32],
        [300, 290, 16, 12],
      ]
        .map(([x, y, rx, ry]) => oval(x!, y!, rx!, ry!, spot, 'opacity=".9"'))
        .join(''),
      round(hall, 22, shape(shag(headLine, 11, 70), fur)),
      [
        [200, 110, 20, 15],
        [290, 150, 24, 18],
        [214, 190, 17, 13],
      ]
        .map(([x, y, rx, ry]) => oval(x!, y!, rx!, ry!, spot, 'opacity=".9"'))
        .join(''),
    )

  // ---- the girl looks back at us over his shoulder ----
  const hair = '#2a1c30',
    skin = '#ffd4b4',
    girl =
      round(warm, 10, shape(soft('392,330! 416,240 480,222 544,236 562,290 556,360! 420,360!'), '#ff9ac4')) +
      group(
        'translate(488 164) rotate(7) scale(1.3)',
        // Pigtails that stand up.
        round(
          warm,
          7,
          shape(soft('-26,-46! -56,-60 -66,-92 -48,-112 -30,-92 -14,-50!'), hair),
          shape(soft('26,-46! 56,-60 66,-92 48,-112 30,-92 14,-50!'), hair),
        ),
        round(warm, 9, shape(soft('0,-64 44,-50 60,-8 50,30 0,40 -50,30 -60,-8 -44,-50'), hair)),
        kid({ skin, turn: -0.15, look: [0, 0.1], mouth: 'laugh', iris: '#3a2024', brow: hair }),
        round(
          warm,
          6,
          shape(
            soft(
              '-52,-2! -54,-40 -24,-62 0,-64 24,-62 54,-40 52,-2! 40,-24 22,-34! 6,-24 -8,-34! -26,-20 -40,-22',
            ),
            hair,
          ),
        ),
        oval(-32, -48, 8, 6, '#ff6aa8'),
        oval(32, -48, 8, 6, '#ff6aa8'),
      ),
    arms =
      round(warm, 7, limb('428,250 380,276 340,264', [42, 38, 30], '#ff9ac4')) +
      round(
        warm,
        6,
        limb('340,270 322,260', [28, 26], skin),
        limb('326,262 306,262', [11, 10], skin),
        limb('326,256 308,250', [11, 10], skin),
        limb('328,268 310,274', [11, 10], skin),
      )
  return (
    place +
    friend +
    flowerDoor +
    haze(250, 530, 330, 40, '#0f2a5c', 0.6) +
    girl +
    giant +
    arms +
    scatter(5, 18, r => spark(520 + r() * 400, 30 + r() * 300, 3 + r() * 6, '#ffffff')) +
    vignette(0.35, '#0c1a4a')
  )
}
