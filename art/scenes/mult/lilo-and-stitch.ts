import { type Glow, haze, round } from '../form.ts'
import {
  cloud,
  frond,
  glow,
  group,
  H,
  line,
  linear,
  many,
  mountain,
  oval,
  points,
  rect,
  ribbon,
  sea,
  shape,
  sky,
  soft,
  vignette,
  W,
} from '../kit.ts'
import { scatter, spark } from '../toon.ts'

const dawn: Glow = { from: 320, sun: '#fff0c0', shade: '#3a2a6a', lit: 0.8, dim: 0.7 }

/** Dawn on a volcanic island: a ukulele with a wreath of flowers lies in the sand; a child's bare footprints and the round ones of an unknown guest run side by side to a little egg-shaped space capsule in the surf. */
export default function twoTracksInTheSand(): string {
  const bay =
    sky([0, '#5a7ad0'], [0.28, '#f0a0b8'], [0.5, '#ffe0b0']) +
    glow(640, 214, 330, '#fff2c0', 0.9) +
    cloud(250, 96, 300, '#ffe0d8', '#d88ab0', 4) +
    cloud(800, 70, 240, '#ffe8d8', '#d88ab0', 7) +
    mountain(250, 236, 150, 520, '#c890b0', '#6a5a9a', 3) +
    sea(226, '#ffd0b0', '#2aa0a8', '#fffbe0', 640, 5, 170)
  const beach =
    shape(
      soft('-20,330! 200,318 420,338 640,316 980,340! 980,560! -20,560!'),
      linear(0, 316, 0, H, [0, '#ffe6b8'], [0.4, '#f0c48c'], [1, '#b87a6a']),
    ) +
    line('M-20 330Q200 312 420 336T980 338', '#ffffff', 8, 'opacity=".85"') +
    scatter(9, 60, r =>
      oval(r() * W, 352 + r() * 180, 9 + r() * 22, 1.6 + r() * 2, '#c88a6a', 'opacity=".3"'),
    )

  // ---- the capsule, half sunk where it came down ----
  const capsule = group(
    'translate(694 334) rotate(-10)',
    haze(0, 22, 150, 20, '#6a3a5a', 0.5),
    round(dawn, 15, shape(soft('0,-148 52,-112 78,-40 66,24! 0,34 -66,24! -78,-40 -52,-112'), '#f4ead8')),
    round(dawn, 5, shape(soft('-77,-30! 0,-14 77,-30! 76,-8! 0,8 -76,-8!'), '#f0785a')),
    oval(-6, -72, 34, 35, '#c8a06a'),
    oval(-6, -72, 27, 28, '#123a4a'),
    glow(-6, -72, 90, '#8affc0', 0.9),
    oval(-6, -72, 17, 18, '#e0fff0'),
    line('M0-148Q4-170 22-178', '#c8a06a', 5),
    oval(24, -180, 7, 7, '#8affc0'),
  )
  // ---- two tracks side by side, smaller with the distance ----
  const pressed = (x: number, y: number, k: number, turn: number, art: string) =>
    group(`translate(${x} ${y}) scale(${k} ${k * 0.6}) rotate(${turn})`, art)
  const foot = (s: number, c: string) =>
    shape(soft('-12,-18 0,-26 13,-18 11,4 9,26 0,34 -10,26 -8,4'), c) +
    many(5, i => oval(s * (-13 + i * 6.6), -32 + Math.abs(i - 1) * 2.6, 4.6 - i * 0.5, 5.4 - i * 0.5, c))
  const guest = (c: string) =>
    oval(0, 6, 19, 17, c) + many(3, i => oval(-20 + i * 20, -22 + (i % 2) * -7, 8, 9, c))
  const print = (i: number) => {
    const t = i / 5,
      k = 1.15 - t * 0.8,
      s = i % 2 ? 1 : -1,
      x = 570 + t * 84,
      y = 506 - (1 - (1 - t) ** 1.7) * 140
    return [
      [x - 36 * k + s * 24 * k, foot(s, '#8a5058'), foot(s, '#ffe8c0')],
      [x + 50 * k + s * 17 * k, guest('#8a5058'), guest('#ffe8c0')],
    ]
      .map(
        ([px, dim, lit]) =>
          pressed(px as number, y + 3, k * 0.8, 14, lit as string) +
          pressed(px as number, y, k * 0.8, 14, dim as string),
      )
      .join('')
  }

  // ---- the ukulele ----
  const body = soft('0,-74 54,-66 70,-26 50,6 76,50 66,104 0,124 -66,104 -76,50 -50,6 -70,-26 -54,-66')
  const flower = (x: number, y: number, c: string, turn: number) =>
    group(
      `translate(${x} ${y}) rotate(${turn})`,
      many(5, i => group(`rotate(${i * 72})`, round(dawn, 3, oval(0, -13, 10, 13, c)))),
      oval(0, 0, 5.4, 5.4, '#ffc23a'),
    )
  const ukulele = group(
    'translate(220 414) rotate(58) scale(1.1)',
    haze(14, 30, 110, 130, '#5a2a4a', 0.5),
    round(dawn, 5, rect(-14, -232, 28, 190, '#6a3a34', 'rx="4"')),
    round(dawn, 5, shape(soft('-15,-226! -25,-286! 0,-294 25,-286! 15,-226!'), '#8a4a34')),
    many(4, i => oval(i % 2 ? 30 : -30, i < 2 ? -272 : -246, 7, 5, '#fff0d0')),
    many(9, i => line(`M-14 ${-218 + i * 17}H14`, '#f0d8a8', 2)),
    round(dawn, 13, shape(body, '#d88a4a')),
    line(body, '#fff0c8', 4),
    oval(0, 4, 26, 26, '#f4d8a0'),
    oval(0, 4, 21, 21, '#3a1c2c'),
    rect(-26, 74, 52, 10, '#6a3a34', 'rx="3"'),
    many(4, i => line(`M${-9 + i * 6}-226L${-12 + i * 8} 78`, '#fffbf0', 1.5)),
  )
  const wreath = many(15, i => {
    const a = (i / 15) * Math.PI * 2
    return flower(
      268 + Math.cos(a) * 88,
      448 + Math.sin(a) * 48,
      ['#ff7a9a', '#fff0f4', '#ffb04a'][i % 3]!,
      i * 31,
    )
  })
  return (
    bay +
    beach +
    capsule +
    // Sand and foam close round its foot.
    shape(soft('596,372! 630,350 690,342 760,346 806,372! 700,382'), '#f2cc98') +
    line('M604 362Q650 342 700 342T800 364', '#fff6e0', 5, 'opacity=".8"') +
    many(6, i => print(5 - i)) +
    ukulele +
    wreath +
    shape(ribbon(points('980,360 930,200 880,70'), [34, 26, 20], 16), '#5a3a5a') +
    many(8, i => frond(880, 66, 170, -200 + i * 31, i % 2 ? '#2f6a6a' : '#1f4a5a', 13)) +
    scatter(5, 9, r => spark(600 + r() * 220, 140 + r() * 170, 4 + r() * 6, '#fffbe0')) +
    vignette(0.3, '#2a1a4a')
  )
}
