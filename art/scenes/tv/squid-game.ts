import type { Lamp } from '../actors.ts'
import { pinch, sleeve } from '../bodies.ts'
import { figure } from '../figure.ts'
import { type Glow, haze, round } from '../form.ts'
import {
  blur,
  clip,
  cloud,
  dark,
  group,
  light,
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
import { scatter } from '../toon.ts'

const sun: Glow = { from: 240, sun: '#fff6d0', shade: '#4a2050', lit: 0.7, dim: 0.7 },
  lamp: Lamp = { from: [-0.5, -0.87], rim: '#b8ffe0', shade: '#10305a', depth: 0.6 },
  teal = '#1f8a7a'

/** On the sand of a playground built for giants two trembling hands scratch an umbrella out of a thin disc of burnt sugar in its tin, a drop of sweat falls; behind, others in the same green tracksuits crouch over theirs, and a masked guard in pink watches. */
export default function umbrellaOfSugar(): string {
  // ---- the playground: walls painted like a sky, a slide as high as a house ----
  const slide =
    round(sun, 5, shape('M84-20H104V196H84ZM214-20H234V176H214Z', '#e8604a')) +
    many(6, i => rect(100, 20 + i * 26, 118, 8, '#ffc43a')) +
    round(sun, 8, shape(ribbon(points('222,-30 300,30 352,120 440,164'), [66, 62, 60, 70], 24), '#f7b52c')) +
    shape(ribbon(points('222,-30 300,30 352,120 440,164'), [42, 40, 38, 46], 24), '#ffdc7a')
  const guard = (x: number, y: number, h: number, flip = false) =>
    blur(
      3,
      shape(
        `M${x - 12} ${y - 3}L${x + h * 0.5} ${y + h * 0.16}l${h * 0.14} 0L${x + 14} ${y - 4}Z`,
        '#7a3a5a',
        'opacity=".5"',
      ),
    ) +
    figure(
      x,
      y,
      h,
      {
        arms: [
          [-16, 24],
          [16, -24],
        ],
        legs: [
          [-7, -3],
          [7, 3],
        ],
      },
      {
        lamp: { from: [-0.6, -0.8], rim: '#ffe4e8', shade: '#5a1450' },
        top: '#f0487e',
        legs: '#f0487e',
        shoes: '#1c1824',
        boots: '#1c1824',
        skin: '#1c1824',
        bulk: 1.16,
        waist: 1.1,
        flip,
        // A hood drawn tight round a mask without a face.
        face:
          shape(soft('0,-9.6 6,-7.6 8.6,-1 7.6,6 4,10 -4,10 -7.6,6 -8.6,-1 -6,-7.6'), '#f0487e') +
          shape(soft('0,-7.2 4.6,-5.6 6.2,0 4.4,6 0,7.8 -4.4,6 -6.2,0 -4.6,-5.6'), '#16121e') +
          shape(soft('-4,-4 -1,-6 1,-5.4 -2,-2 -4,1'), '#8a86a4', 'opacity=".8"'),
        chest:
          line('M0 2V32', '#a82058', 0.8) +
          rect(-9, 28, 18, 3.4, '#1c1824') +
          rect(-2, 27.6, 4, 4.2, '#b8b4c8'),
      },
    )
  // A player on knees and elbows, nose over the tin, looking to the right.
  const player = (x: number, y: number, s: number, flip = false) =>
    group(
      `translate(${x} ${y}) scale(${flip ? -s : s} ${s})`,
      blur(3, oval(14, 2, 74, 8, '#8a5a44', 'opacity=".6"')),
      oval(72, -2, 17, 5, '#8a8494') + oval(72, -3, 13, 3.4, '#e09a3c'),
      round(sun, 3, shape(soft('-66,0! -70,-10 -52,-14 -20,-12 -16,0!'), '#f4f0f4')),
      round(sun, 5, shape(soft('-58,-6 -52,-30 -20,-34 10,-16 4,0! -40,0!'), dark(teal, 0.16))),
      round(sun, 6, shape(soft('-56,-16 -50,-50 -14,-66 26,-58 44,-38 34,-20 6,-24 -20,-16'), teal)),
      round(
        sun,
        3,
        shape(ribbon(points('26,-46 38,-18 30,-4 52,-4'), [18, 15, 13, 10], 16, true), light(teal, 0.05)),
      ),
      line('M28-50Q42-20 33-9', '#f4fff8', 2.4),
      round(sun, 4, shape(soft('36,-52 42,-66 58,-68 70,-56 72,-42 64,-32 50,-34'), '#e0a47c')),
      round(sun, 4, shape(soft('34,-46 38,-68 56,-74 72,-64 70,-54! 58,-56 54,-46 46,-36'), '#2a2026')),
    )

  // ---- tin and sugar, seen from above: a circle of 100 lies down as an oval ----
  const [cx, cy, wide, flat] = [462, 356, 2.02, 0.68],
    lying = (...body: string[]) =>
      group(`translate(${cx} ${cy}) scale(${wide} ${wide * flat}) rotate(-8)`, ...body),
    // Canopy with its spike, shaft and crook: one outline, as the mould stamps it.
    umbrella =
      'M-4 -62L0 -74L4 -62C34 -60 58 -40 62 -6Q52 -16 41 -6Q31 -17 21 -7Q14 -14 5 -9V34C5 54 -27 54 -27 32H-17C-17 42 -5 42 -5 33V-9Q-14 -14 -21 -7Q-31 -17 -41 -6Q-52 -16 -62 -6C-58 -40 -34 -60 -4 -62Z',
    cut =
      'M5 22V-9Q14 -14 21 -7Q31 -17 41 -6Q52 -16 62 -6C58 -40 34 -60 4 -62L0 -74L-4 -62C-34 -60 -58 -40 -62 -6Q-52 -16 -41 -6',
    disc = `M${cx - 197} ${cy + 5}a197 130 0 0 1 394 0a197 130 0 0 1-394 0Z`
  const tin =
    blur(9, oval(cx + 34, cy + 62, 236, 136, '#6a3a3a', 'opacity=".6"')) +
    round(
      sun,
      4,
      shape(
        `M${cx - 214} ${cy}V${cy + 38}A214 146 0 0 0 ${cx + 214} ${cy + 38}V${cy}Z`,
        linear(
          cx - 214,
          0,
          cx + 214,
          0,
          [0, '#8a90a8'],
          [0.22, '#f4f6ff'],
          [0.4, '#a4aac0'],
          [0.72, '#e0e4f0'],
          [1, '#5a5a7a'],
        ),
      ),
    ) +
    oval(cx, cy, 214, 146, '#e8ecf6') +
    oval(cx, cy + 3, 206, 139, '#7a7c98') +
    oval(cx, cy + 8, 203, 135, '#4a4464')
  const sugar =
    oval(cx, cy + 12, 197, 129, '#8a4a1c') +
    oval(
      cx,
      cy + 5,
      197,
      130,
      radial(cx - 60, cy - 50, 250, [0, '#ffce6a'], [0.5, '#ec9c34'], [1, '#b8641c']),
    ) +
    lying(
      scatter(6, 70, r => {
        const [a, d] = [r() * 6.3, Math.sqrt(r()) * 92]
        return oval(
          Math.cos(a) * d,
          Math.sin(a) * d,
          0.8 + r() * 2,
          0.8 + r() * 1.6,
          r() < 0.5 ? '#ffe2a0' : '#a85a1c',
          'opacity=".55"',
        )
      }),
      line(umbrella, '#fff0b0', 3, 'transform="translate(1.2 1.8)" opacity=".8"'),
      shape(umbrella, '#ffc860', 'opacity=".5"'),
      line(umbrella, '#8a4414', 3.4),
      // Where the needle has been the disc is open down to the tin.
      line(cut, '#3a1c28', 5.4),
    ) +
    clip(
      disc,
      lying(
        // One piece outside the canopy has come off, cracks run towards the rim.
        shape('M14 -66C34 -60 52 -44 62 -22L84 -34L112 -50L60 -120L22 -110Z', '#4a4464'),
        line('M62 -22L84 -34L112 -50M14 -66L22 -110', '#ffe2a0', 2.2),
        line('M-39 -50L-62 -76L-66 -100M5 33L30 52L34 74', '#5a2a20', 1.8, 'opacity=".8"'),
      ),
    ) +
    clip(
      disc,
      blur(
        6,
        shape(
          soft(
            `${cx - 170},${cy - 10} ${cx - 120},${cy - 84} ${cx - 30},${cy - 112} ${cx - 70},${cy - 84} ${cx - 130},${cy - 30}`,
          ),
          '#ffffff',
          'opacity=".55"',
        ),
      ),
    )
  const crumbs = scatter(9, 26, r =>
    group(
      `translate(${(cx + 20 + r() * 130).toFixed()} ${(cy - 112 + r() * 46).toFixed()}) rotate(${(r() * 180).toFixed()})`,
      shape('M-4-2L3-3L4 2L-2 3Z', r() < 0.5 ? '#ffd88a' : '#c8742c'),
    ),
  )
  const drop = (x: number, y: number, s: number) =>
    group(
      `translate(${x} ${y}) scale(${s})`,
      shape(
        soft('0,-30! 7,-10 11,4 7,14 0,17 -7,14 -11,4 -7,-10'),
        linear(-10, -20, 10, 16, [0, '#ffffff'], [0.5, '#9adcff'], [1, '#3a86c8']),
      ),
      oval(-4, 3, 2.4, 5, '#ffffff'),
    )
  // The left hand holds the tin, its thumb lies on the rim.
  const [hx, hy, turn, size] = [138, 452, -14, 1.62],
    held = group(
      `translate(${hx} ${hy}) rotate(${turn}) scale(${size} ${-size})`,
      pinch(sun, '#e8b088', {
        closed: true,
        between: group(
          `scale(${1 / size} ${-1 / size}) rotate(${-turn}) translate(${-hx} ${-hy})`,
          tin,
          sugar,
          crumbs,
        ),
      }),
    )
  const cuff = (way: string, w: number, stripe: string) =>
    sleeve(lamp, points(way), [w, w * 1.16, w * 1.3], teal, 4) + line(stripe, '#f4fff8', 9)
  return (
    rect(0, 0, 960, 200, linear(0, 0, 0, 170, [0, '#58b8e8'], [1, '#bfe8f4'])) +
    cloud(520, 92, 230, '#ffffff', '#cfe8f4', 4) +
    cloud(770, 60, 180, '#ffffff', '#cfe8f4', 7) +
    cloud(60, 110, 190, '#ffffff', '#cfe8f4', 2) +
    line('M606 0V168M320 0V168', '#3a90c0', 2, 'opacity=".5"') +
    rect(0, 164, 960, 400, linear(0, 164, 0, 540, [0, '#f8dca0'], [0.4, '#eec07c'], [1, '#d89a5c'])) +
    slide +
    scatter(3, 150, (r, i) => {
      const t = r() ** 1.4
      return oval(
        r() * 960,
        176 + t * 370,
        3 + t * 15,
        1 + t * 3,
        i % 2 ? '#c88a54' : '#fff0c4',
        'opacity=".45"',
      )
    }) +
    guard(520, 182, 120, true) +
    player(130, 206, 0.62) +
    player(420, 200, 0.56, true) +
    player(640, 204, 0.6) +
    guard(800, 268, 246) +
    player(250, 258, 0.9, true) +
    held +
    clip('M272 440H286L305 472H282Z', tin) +
    cuff('150,450 70,494 -40,560', 92, 'M148 430Q70 466-30 532') +
    drop(392, 250, 1.1) +
    group(
      'translate(736 424) rotate(26) scale(-1.6 1.6)',
      pinch(sun, '#e8b088', {
        between: line('M96-34L152 50', '#5a5a78', 4) + line('M97-33L152 50', '#f4f6ff', 1.8),
        closed: true,
      }),
    ) +
    cuff('722,416 820,472 990,560', 92, 'M736 394Q846 442 980 520') +
    haze(480, 540, 500, 40, '#8a4a3a', 0.3) +
    vignette(0.3, '#3a1440')
  )
}
