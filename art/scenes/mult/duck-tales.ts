import { type Lamp, lit } from '../actors.ts'
import { limb, shag } from '../folk.ts'
import { type Glow, round } from '../form.ts'
import {
  beam,
  blur,
  clip,
  dark,
  dice,
  glow,
  group,
  H,
  light,
  line,
  linear,
  many,
  oval,
  type Pt,
  radial,
  rect,
  shape,
  soft,
  vignette,
  W,
} from '../kit.ts'
import { both, cog } from '../props.ts'
import { scatter, spark } from '../toon.ts'

const lamp: Lamp = { from: [0.3, -0.95], rim: '#fff3b0', shade: '#2a1038', edge: 1, depth: 0.5 },
  form: Glow = { from: 285, sun: '#fff3b0', shade: '#3a1248', lit: 0.5, dim: 0.7 }

/** In a vault as high as a house somebody in a top hat, red coat and spats dives from a springboard into a sea of gold coins; three ducklings in a red, a blue and a green cap, seen from behind, watch from the rail. */
export default function swimInTheMoney(): string {
  // ---- the vault: armour plates, a round door, a gauge that shows how deep the money lies ----
  const steel = '#2f7a80',
    plates = many(8, i =>
      many(4, j => {
        const [x, y] = [i * 124 - 18, j * 92 - 20]
        return (
          rect(
            x,
            y,
            122,
            90,
            linear(
              x,
              y,
              x + 40,
              y + 90,
              [0, light(steel, 0.12 - j * 0.03)],
              [1, dark(steel, 0.3 + j * 0.05)],
            ),
            'rx="5"',
          ) +
          [
            [10, 10],
            [112, 10],
            [10, 80],
            [112, 80],
          ]
            .map(
              ([a, b]) =>
                oval(x + a!, y + b!, 4, 4, '#8ac8c0') + oval(x + a! + 1, y + b! + 1.4, 3, 3, '#1c4a5c'),
            )
            .join('')
        )
      }),
    )
  const hatch = group(
    'translate(770 150)',
    oval(8, 10, 132, 132, '#123044', 'opacity=".6"'),
    cog(0, 0, 128, 24, '#7aa4a0', { arms: 5, thick: 9 }),
    oval(0, 0, 78, 78, radial(-20, -30, 110, [0, '#c8e4d8'], [0.5, '#6a9c9c'], [1, '#2c5a6a'])),
    many(3, i =>
      group(
        `rotate(${i * 60 + 14})`,
        lit(
          lamp,
          2,
          rect(-66, -6, 132, 12, '#ffcf5a', 'rx="6"'),
          oval(-68, 0, 10, 10, '#e8963a'),
          oval(68, 0, 10, 10, '#e8963a'),
        ),
      ),
    ),
    oval(0, 0, 22, 22, radial(-5, -8, 28, [0, '#fff0a8'], [1, '#b8642a'])),
  )
  const gauge =
    rect(576, -10, 40, 330, '#fff4d8', 'rx="4"') +
    many(17, i =>
      line(`M576 ${6 + i * 19}h${i % 4 ? 14 : 27}`, i > 13 ? '#d83a3a' : '#3a3050', i % 4 ? 3 : 5),
    ) +
    line('M616 -10V330', '#b8a090', 4)

  // ---- the money: dunes of coins, finer in the distance ----
  const coin = (x: number, y: number, s: number, t: number, c: string) =>
    group(
      `translate(${x.toFixed(0)} ${y.toFixed(0)}) rotate(${t.toFixed(0)})`,
      oval(0, s * 0.2, s, s * 0.5, '#a85a1e'),
      oval(0, 0, s, s * 0.5, c),
      s > 6
        ? `<ellipse cx="0" cy="0" rx="${(s * 0.68).toFixed(1)}" ry="${(s * 0.32).toFixed(1)}" fill="none" stroke="#c8802a" stroke-width="${(s * 0.11).toFixed(1)}"/>`
        : '',
    )
  const golds = ['#ffd04a', '#ffe48a', '#f4b030', '#fff3b8']
  const dune = (d: string, top: number, size: number, n: number, seed: number, a: string, b: string) =>
    shape(soft(d), linear(0, top, 0, top + 190, [0, a], [1, b])) +
    clip(
      soft(d),
      scatter(seed, n, q => {
        const y = top - 10 + q() ** 0.9 * (H - top + 10)
        return coin(
          q() * W,
          y,
          size * (0.8 + q() * 0.5) * (1 + (y - top) / 420),
          q() * 70 - 35,
          golds[Math.floor(q() * 4)]!,
        )
      }),
    )

  // ---- the diver, drawn as if he flew to the right; turned head down below ----
  const red = '#d8323c',
    web = (x: number, y: number, t: number) =>
      group(
        `translate(${x} ${y}) rotate(${t})`,
        lit(
          lamp,
          1.8,
          shape(soft('4,-12! -30,-26 -46,-24! -40,-10 -50,2! -40,8 -42,22! -24,20 4,10!'), '#ff9a2e'),
        ),
        line('M-2-4L-38-20M-2 0H-42M-2 4L-36 18', '#c8601e', 2.4),
        lit(lamp, 1.8, shape(soft('-14,-14! 20,-12! 24,10! -12,13! -18,0'), '#f4f6ff')),
        many(3, i => oval(-6 + i * 11, 6, 2.4, 2.4, '#3a3050')),
      )
  const diver = group(
    'translate(470 208) rotate(52) scale(1.2)',
    // Far arm and leg.
    limb('46,8 92,2 134,2', [30, 27, 22], dark(red, 0.25)),
    limb('-50,8 -84,-6 -106,-10', [15, 12, 11], '#d87a24'),
    web(-112, -12, 8),
    round(
      form,
      5,
      shape(soft('-60,-30! -104,-66 -96,-42! -122,-34 -100,-20! -118,-4 -62,8!'), '#ffffff'),
      shape(soft('-72,-14 -52,-42 -6,-54 42,-42 66,-16 62,16 24,40 -28,42 -64,22'), red),
    ),
    line('M-58-34Q-40 0-54 32M40-42Q56-10 44 30', '#8a1834', 3.4, 'opacity=".7"'),
    line('M-64 16Q0 52 58 18', '#2a1a3a', 7),
    limb('-44,24 -82,30 -110,26', [16, 13, 12], '#ff9a2e'),
    web(-118, 26, -4),
    // Head from behind and above: white feathers, whiskers, the hat.
    round(
      form,
      5,
      shape(shag('58,-40 84,-50 112,-36 118,-12 108,12 82,18 60,4', 4, 40, 0), '#ffffff'),
      shape(soft('74,10! 92,12 104,22 98,40! 84,34 72,24'), '#ffffff'),
    ),
    shape(soft('102,10! 122,16 132,32 118,40 104,28'), '#ff9a2e'),
    lit(
      lamp,
      2.4,
      oval(118, -18, 10, 44, '#2a2348'),
      shape(
        soft('120,-46! 176,-52! 182,-20 178,10! 122,10! 126,-18'),
        linear(120, -50, 130, 12, [0, '#5a4f86'], [0.4, '#34295a'], [1, '#1a1236']),
      ),
      oval(178, -21, 9, 31, '#443a6e'),
    ),
    shape(soft('122,-46! 136,-47! 140,-18 138,9! 124,10! 128,-18'), '#c83a44'),
    round(form, 4, limb('38,14 92,26 142,18', [34, 30, 24], red)),
    lit(
      lamp,
      1.8,
      shape(soft('138,2! 150,2! 152,32! 138,32!'), '#ffe08a'),
      limb('152,16 176,12 200,4', [20, 18, 9], '#ffffff'),
      limb('152,10 172,4 190,-4', [16, 13, 7], '#ffffff'),
    ),
  )
  const cane = group(
    'translate(258 200) rotate(-52)',
    lit(
      lamp,
      1.8,
      line('M-70 0H74', '#7a4428', 8),
      oval(80, 0, 11, 11, '#ffd04a'),
      rect(-82, -5, 14, 10, '#ffd04a', 'rx="3"'),
    ),
    line('M-96-26q8-12 22-14M102 22q-6 12-18 16', '#fff6d0', 3, 'opacity=".7"'),
  )

  // ---- three ducklings at the rail, each with a tuft below the cap ----
  const duckling = (x: number, y: number, s: number, tilt: number, c: string) =>
    group(
      `translate(${x} ${y}) rotate(${tilt}) scale(${s})`,
      round(form, 8, shape(soft('-44,60! -56,140 -50,190! 50,190! 56,140 44,60! 0,44'), c)),
      lit(lamp, 2.4, shape(soft('44,10! 78,2 96,14 92,26 66,32 40,30!'), '#ff9a2e')),
      round(
        form,
        9,
        shape(
          shag('-50,-8 -36,-46 0,-60 38,-46 52,-8 56,22 36,48 0,56 -36,48 -56,22', 4, 64, 0.5),
          '#ffffff',
        ),
      ),
      shape(soft('-8,50! -16,66 -4,60 0,74! 6,60 16,66 10,50!'), '#ffffff'),
      round(
        form,
        8,
        shape(soft('-54,-8! -52,-44 -26,-70 4,-74 34,-66 54,-40 56,-8! 30,2 0,4 -30,2'), c),
        oval(0, -75, 9, 6, c),
      ),
      line('M0-72Q-2-34 0 2M0-72Q-34-50-38-2M0-72Q34-50 38-2', dark(c, 0.35), 2.6, 'opacity=".7"'),
      line('M-54-6Q0 12 56-6', dark(c, 0.3), 5),
      // Strap of the cap.
      shape('M-16 3Q0-18 16 3Q0 8-16 3Z', '#ffffff') + line('M-14 6H14', light(c, 0.2), 4),
    )
  const rail = lit(
    lamp,
    3,
    rect(-20, 500, 1000, 18, '#ffcf5a', 'rx="8"'),
    ...[40, 206, 372, 538, 704, 870].map(x => rect(x, 510, 16, 50, '#e0963a')),
  )
  const splash: Pt[] = Array.from({ length: 44 }, (_, i) => {
    const a = Math.PI * (1.08 + (i / 43) * 0.84),
      d = 46 + ((i * 37) % 90)
    return [676 + Math.cos(a) * d * 1.2, 430 + Math.sin(a) * d * 0.85]
  })
  const r = dice(3)
  return (
    rect(0, 0, W, H, dark(steel, 0.5)) +
    plates +
    hatch +
    gauge +
    glow(480, -30, 460, '#fff3b8', 0.6) +
    beam([440, -60], [600, 420], 80, 330, '#fff6c0', 0.55, 14) +
    // The springboard still trembles.
    lit(
      lamp,
      3,
      rect(-20, 84, 60, 30, '#c85a3a'),
      shape(soft('-20,70! 120,66 236,52! 238,62! 120,82 -20,88!'), '#ffb84a'),
    ) +
    line('M196 40Q230 34 250 38M190 78Q226 74 252 68', '#fff6d0', 3, 'opacity=".7"') +
    dune(
      '-20,322! 90,300 220,316 360,288 500,312 640,296 780,318 900,286 980,300! 980,560! -20,560!',
      296,
      5,
      420,
      3,
      '#ffdf7a',
      '#e09a34',
    ) +
    dune(
      '-20,380! 130,344 300,372 440,396 600,376 760,352 880,366 980,340! 980,560! -20,560!',
      356,
      8,
      330,
      8,
      '#ffd45a',
      '#c8782c',
    ) +
    blur(8, oval(676, 430, 130, 18, '#7a3420', 'opacity=".55"')) +
    dune(
      '-20,440! 140,424 330,452 540,440 720,452 850,420 980,432! 980,560! -20,560!',
      428,
      12,
      210,
      12,
      '#ffc84a',
      '#a85a2a',
    ) +
    // A goblet, a crown and a jewel among the coins.
    group(
      'translate(866 424) rotate(12)',
      lit(
        lamp,
        2,
        shape(
          both('0,-64! 30,-64! 26,-30 6,-20 5,0 22,10! 0,12!'),
          linear(-30, 0, 30, 0, [0, '#fff0a0'], [0.5, '#f0a830'], [1, '#8a4a2a']),
        ),
      ),
    ) +
    group(
      'translate(778 470) rotate(-10)',
      lit(lamp, 2, shape('M-34 16L-40-22L-18-4L0-32L18-4L40-22L34 16Z', '#ffc23a')),
      oval(0, -34, 6, 6, '#e8384a'),
      oval(-20, 8, 5, 5, '#3a8af0'),
      oval(0, 8, 5, 5, '#e8384a'),
      oval(20, 8, 5, 5, '#3ac07a'),
    ) +
    cane +
    diver +
    splash.map(([x, y]) => coin(x, y, 6 + r() * 8, r() * 180, golds[Math.floor(r() * 4)]!)).join('') +
    scatter(6, 26, q => spark(q() * W, 290 + q() * 230, 4 + q() * 12, '#fffbe0')) +
    rail +
    duckling(122, 446, 0.98, -5, '#e8383c') +
    duckling(276, 454, 0.98, 3, '#3a7af0') +
    duckling(428, 462, 0.96, 8, '#3fae4a') +
    vignette(0.42, '#1a0a2c')
  )
}
