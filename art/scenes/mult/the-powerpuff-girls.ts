/*
 * Draws a sunset city seen from above, a horned monster behind it and three flying girls with
 * trails, all returned as one string of vector markup. The streets and blocks pass through a
 * camera; the monster, trails and girls are set straight in pixels. Blocks are gathered in a loop
 * from far to near, and the figures come from small helpers that are called in the final return,
 * where later parts cover earlier ones. Random choices start from fixed seeds.
 */
import { type Lamp, lit } from '../actors.ts'
import { limb } from '../folk.ts'
import { type Glow, round } from '../form.ts'
import {
  blur,
  cloud,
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
  type Pt,
  points,
  poly,
  ribbon,
  shape,
  sky,
  soft,
  vignette,
} from '../kit.ts'
import { camera, tile } from '../room.ts'
import { scatter, spark } from '../toon.ts'

/**
 * Both describe light from straight above, one as the vector 0,-1 and the other as 270 degrees, so
 * they have to be turned together.
 */
const sun: Lamp = { from: [0, -1], rim: '#fff6b0', shade: '#5a1a5c', edge: 1, depth: 0.45 },
  form: Glow = { from: 270, sun: '#fff6c8', shade: '#6a1a6a', lit: 0.5, dim: 0.6 }

/** Over a city at sunset three little girls with very large heads fly straight at a horned monster that towers above the skyscrapers; behind them hang a pink, a blue and a green trail. */
export default function threeTrails(): string {
  // One stream of random numbers feeds all the blocks in turn. An extra call anywhere in the loop
  // changes every building after it. The trails and loose sparks have seeds of their own.
  const r = dice(98),
    cam = camera({
      eye: [0, 16, -10],
      tilt: 6,
      zoom: 0.9,
      shades: { front: -0.3, left: -0.16, right: -0.16, top: 0.3 },
    })
  // ---- the city from above: blocks lit on their roofs, streets in shadow ----
  const tones = ['#ff9a5a', '#f46a7a', '#ffc25a', '#c85a9a', '#8a5ac0', '#ff7a5a'],
    streets = shape(
      cam.floor(0, -60, 90)('M0 0H120V100H0Z'),
      linear(0, 290, 0, 540, [0, '#ffd07a'], [0.3, '#d8607a'], [1, '#4a1f6a']),
    )
  // Rows go from z 44 down to z 0, so nearer buildings are added later and cover those behind.
  let blocks = ''
  for (let row = 0; row < 11; row++)
    for (let k = 0; k < 13; k++) {
      // Columns are taken from both edges inwards: 0, 12, 1, 11 and so on, ending with 6, straight
      // ahead of the eye. This way each block covers the inner side of its outer neighbour. Haze
      // is capped at 0.75, which the two farthest rows reach, and is 0 from z 4 nearer. Only the
      // first five rows draw the extra height.
      const col = k % 2 ? 12 - (k >> 1) : k >> 1,
        z = 44 - row * 4.4,
        x = (col - 6) * 4.6 + (row % 2) * 0.8,
        h = 2 + r() * 5.5 + (row < 5 ? r() * 5 : 0),
        w = 2.5 + r() * 0.9,
        haze = Math.max(0, Math.min(0.75, (z - 4) / 46)),
        c = mix(mix(tones[Math.floor(r() * 6)]!, '#7a2a8a', 0.1), '#ffb070', haze),
        panes = (on: (d: string) => string) => {
          // A block 5 high gets 5 rows of panes. The last one ends 0.04 short of rows × 0.9, so it
          // stays within the wall. Some 72 in 100 panes are drawn, half of them lit, and the
          // second number is drawn only for a pane that exists.
          const rows = Math.floor(h / 0.9)
          return many(rows, i =>
            many(3, j =>
              r() < 0.72
                ? shape(
                    on(tile(w * (0.14 + j * 0.28), 0.4 + i * 0.9, w * 0.17, 0.46)),
                    r() < 0.5 ? '#ffe890' : dark(c, 0.35),
                  )
                : '',
            ),
          )
        }
      // The first four rows, z 44 to 30.8, get plain walls; haze already blurs them, and they use
      // up no random numbers for panes.
      blocks += cam.box(
        [x, 0, z],
        [w, h, w],
        c,
        z < 30
          ? {
              front: panes,
              // About half the roofs carry a darker square, from 0.25 to 0.65 of the width.
              top: on =>
                r() < 0.5 ? shape(on(tile(w * 0.25, w * 0.25, w * 0.4, w * 0.4)), dark(c, 0.2)) : '',
            }
          : {},
      )
    }

  // ---- the monster: a mountain with horns, spikes and two lamps for eyes ----
  const hide = soft(
      '214,330! 224,250 196,190 150,150! 120,118 118,70! 146,104 176,110! 190,90 200,108! 250,150 300,160! 330,130 352,90 384,66! 380,30 350,-8! 400,6 424,48 480,40 536,48 560,6 610,-8! 580,30 576,66! 608,90 630,130 660,160! 710,150 760,108! 770,90 784,110! 814,104 842,70! 840,118 810,150! 764,190 736,250 746,330!',
    ),
    monster =
      glow(480, 130, 420, '#fff0a0', 0.9) +
      many(18, i => {
        // Eighteen rays stand 20 degrees apart around 480,140; 6.283 is a full turn in radians.
        const a = (i / 18) * 6.283,
          at = (t: number, d: number): Pt => [480 + Math.cos(t) * d, 140 + Math.sin(t) * d]
        // Each wedge opens 0.18 radians, about 10 degrees, so light and gap are nearly equal. The
        // body is painted afterwards and hides the points.
        return shape(poly([at(a, 60), at(a - 0.09, 900), at(a + 0.09, 900)]), '#fff0a0', 'opacity=".22"')
      }) +
      lit(
        { ...sun, rim: '#ffe07a' },
        4,
        shape(hide, linear(0, 0, 0, 330, [0, '#7a2a80'], [0.5, '#5a1f74'], [0.75, '#c85a7a'])),
      ) +
      many(9, i =>
        line(`M${340 + i * 35} ${196 + Math.abs(4 - i) * 5}q17 20 34 0`, '#8f3a90', 5, 'opacity=".8"'),
      ) +
      many(7, i =>
        line(`M${374 + i * 35} ${232 + Math.abs(3 - i) * 5}q17 20 34 0`, '#8f3a90', 5, 'opacity=".7"'),
      ) +
      shape(soft('404,118! 430,92 462,108! 448,130 420,132'), '#f4ff7a') +
      shape(soft('556,118! 530,92 498,108! 512,130 540,132'), '#f4ff7a') +
      oval(440, 116, 5, 12, '#3a0f4a') +
      oval(520, 116, 5, 12, '#3a0f4a') +
      shape(soft('410,152! 444,146 480,150 516,146 550,152! 534,186 480,194 426,186'), '#2a0a3c') +
      shape(
        'M416 153L428 172L440 150L454 168L468 150L480 166L492 150L506 168L520 150L532 172L544 153Z',
        '#fff6d8',
      )

  // ---- a trail: wide and near at its start, thin where the shoes are ----
  const trail = (way: string, w: number[], c: string, id: number) => {
    // The path must run from the near end to the shoes, because widths and gradient follow that
    // order, and an empty path would throw here. A band scales all widths by k, so the bands share
    // one centre line.
    const pts = points(way),
      [x1, y1] = pts[0]!,
      [x2, y2] = pts.at(-1)!,
      band = (k: number, color: string, a: number, b: number) =>
        shape(
          ribbon(
            pts,
            w.map(v => v * k),
            40,
          ),
          linear(x1, y1, x2, y2, [0, color, a], [1, color, b]),
        )
    // Widest first: a start width of 150 gives a blurred 187.5, then 150, 93 and a white core of
    // 36.
    return (
      blur(10, band(1.25, c, 0.25, 0.6)) +
      band(1, c, 0.72, 1) +
      band(0.62, light(c, 0.3), 0.55, 1) +
      band(0.24, '#ffffff', 0.6, 0.95) +
      scatter(id, 16, q => {
        // One number sets both place and size, so sparks shrink from 16 at the near end towards 4
        // at the shoes.
        const t = q(),
          s = 4 + (1 - t) * 12
        // Sparks follow the straight line between the two ends, not the curve. With a width of 150
        // they stray up to 90 sideways at the start and 15 at the tip.
        return spark(
          x1 + (x2 - x1) * t + (q() - 0.5) * w[0]! * (1.2 - t),
          y1 + (y2 - y1) * t + (q() - 0.5) * 50,
          s,
          '#ffffff',
        )
      })
    )
  }
  /** A girl from behind, 150 high: stockings, a dress with a black sash, a head like a balloon under her hair. */
  const girl = (x: number, y: number, s: number, tilt: number, c: string, hair: string, back: string) =>
    group(
      `translate(${x} ${y}) rotate(${tilt}) scale(${s})`,
      round(
        form,
        4,
        limb('-9,44 -12,66', [15, 13], '#ffffff') + limb('10,44 13,64', [15, 13], '#ffffff'),
        shape(soft('-24,66 -12,60 0,66 -1,80 -13,85 -25,80'), '#241430') +
          shape(soft('2,64 14,58 26,64 26,78 13,83 1,78'), '#241430'),
        limb('-16,14 -40,22 -58,14', [13, 12, 11], '#ffd4b8'),
        limb('16,12 40,-20 44,-62', [13, 12, 13], '#ffd4b8'),
        shape(soft('-15,4! 15,4! 27,48! 0,55 -27,48!'), c),
      ),
      line('M-20 27Q0 33 20 27', '#241430', 9),
      round(form, 8, shape(soft('-62,-38 -54,-76 0,-96 54,-76 62,-38 44,-6 0,6 -44,-6'), '#ffd4b8')),
      back,
      // Shine on the hair.
      line('M-34-74Q-16-88 8-88', light(hair, 0.55), 5, 'opacity=".8"'),
    )
  // The fixed part of the outline ends at the right temple, so hem has to list its points from
  // right to left to close the shape without crossing.
  const cap = (c: string, hem: string) =>
    round(form, 8, shape(soft(`-65,-38 -57,-78 0,-100 57,-78 65,-38 ${hem}`), c))
  // Each hairdo uses the girl's own coordinates and is painted over her bare head, which is what
  // turns her back to us. The bunches are one outline mirrored by k = -1 and 1.
  const ginger = '#f0702a',
    blond = '#ffd83a',
    black = '#2c2440',
    longHair =
      round(
        form,
        8,
        shape(
          soft(
            '-62,-44 -54,-80 0,-100 54,-80 62,-44 50,-8 38,22 46,44! 16,40 0,28 -16,40 -46,44! -38,22 -50,-8',
          ),
          ginger,
        ),
      ) +
      line('M0-60Q-3-10 0 24M-26-60Q-32-10-24 34M26-60Q32-10 24 34', dark(ginger, 0.35), 3, 'opacity=".6"') +
      // The bow, as wide as her head.
      lit(
        sun,
        2.2,
        shape(soft('0,-92! -30,-128 -62,-126 -62,-92 -34,-80!'), '#ff3f7a') +
          shape(soft('0,-92! 30,-128 62,-126 62,-92 34,-80!'), '#ff3f7a') +
          oval(0, -94, 12, 11, '#ff7aa4'),
      ),
    bunches =
      cap(blond, '44,-4 0,4 -44,-4') +
      line('M0-98V2', dark(blond, 0.3), 3) +
      [-1, 1]
        .map(
          k =>
            round(
              form,
              6,
              shape(
                soft(
                  `${k * 52},-74! ${k * 74},-108 ${k * 104},-104 ${k * 112},-70 ${k * 104},-40! ${k * 92},-52 ${k * 78},-44! ${k * 66},-58`,
                ),
                blond,
              ),
            ) + oval(k * 56, -74, 8, 9, '#3aa8ff'),
        )
        .join(''),
    bob =
      cap(black, '66,-4 80,18! 50,12 30,16 0,10 -30,16 -50,12 -80,18! -66,-4') +
      line('M-20-60Q-30-20-26 8M20-60Q30-20 26 8', '#5a4a80', 3, 'opacity=".8"')
  // Trails come before the girls, so the shoes cover their tips; moving a girl means moving the
  // end of her trail as well. The middle girl is last and largest, in front of the other two.
  return (
    sky([0, '#ff6a5a'], [0.3, '#ffa04a'], [0.55, '#ffe07a']) +
    group('translate(0 14)', monster) +
    cloud(90, 250, 280, '#ffe6b0', '#f48a6a', 4) +
    cloud(880, 262, 300, '#ffe6b0', '#f48a6a', 9) +
    streets +
    blocks +
    // Its shadow lies over the streets towards us.
    shape(
      soft('300,300! 660,300! 760,420 900,560! 60,560! 200,420'),
      linear(0, 300, 0, 540, [0, '#3a0f5a', 0], [0.35, '#3a0f5a', 0.5], [1, '#3a0f5a', 0.1]),
    ) +
    trail('-60,560 60,500 170,450 240,404', [150, 100, 54, 22], '#2f9aff', 2) +
    trail('1020,560 900,500 790,452 724,406', [150, 100, 54, 22], '#3fd04a', 3) +
    trail('420,640 440,560 470,480 482,420', [170, 110, 60, 26], '#ff4f9a', 5) +
    girl(248, 346, 0.98, 14, '#3aa8ff', blond, bunches) +
    girl(716, 348, 0.98, -14, '#3fc84a', black, bob) +
    girl(482, 338, 1.08, 3, '#ff5f9a', ginger, longHair) +
    scatter(12, 16, q => {
      // Keeps sparks between 60 and 900 across and 20 and 500 down, away from the picture's edge.
      const [x, y, s] = [60 + q() * 840, 20 + q() * 480, 3 + q() * 6]
      // The factor turns the rolled 3 to 9 into sizes from 4.8 to 14.4.
      return spark(x, y, s * 1.6, '#fffbe0')
    }) +
    vignette(0.34, '#4a0f4a')
  )
}
