import { limb } from '../folk.ts'
import { type Glow, haze, round } from '../form.ts'
import {
  clip,
  cloud,
  dice,
  grass,
  group,
  H,
  line,
  linear,
  many,
  oval,
  shape,
  sky,
  soft,
  sun,
  vignette,
  W,
} from '../kit.ts'

const day: Glow = { from: 300, sun: '#fffbe0', shade: '#5a6ab0', lit: 0.6, dim: 0.55 },
  ink = '#26203a'

/** A sunny green hill that is covered with spotted puppies up to the horizon; three of them have come so near that they sniff at us. */
export default function spottedHill(): string {
  const meadow =
    sky([0, '#4ab0e8'], [0.6, '#d8f4f0']) +
    sun(800, 70, 34, '#fffbe0', '#fff0a0') +
    cloud(230, 96, 260, '#ffffff', '#b8d8f0', 4) +
    shape(
      soft('-20,190! 240,136 520,120 760,142 980,196! 980,560! -20,560!'),
      linear(0, 120, 0, H, [0, '#b8e07a'], [1, '#3a9a5a']),
    )

  /** A puppy that sits and looks at us; the middle of its head lies at x, y. */
  const puppy = (x: number, y: number, k: number, seed: number) => {
    const r = dice(seed),
      head = soft('0,-54 34,-48 54,-18 50,16 32,42 0,52 -32,42 -50,16 -54,-18 -34,-48'),
      body = soft('-34,30! -58,84 -60,150 -40,176 40,176 60,150 58,84 34,30!'),
      spots = (count: number, top: number, high: number) =>
        many(count, () => {
          const s = 4 + r() * 8
          return oval(r() * 116 - 58, top + r() * high, s, s * (0.7 + r() * 0.5), ink)
        }),
      ear = (s: number) =>
        shape(
          soft(`${s * 34},-46! ${s * 62},-44 ${s * 76},-8 ${s * 68},26 ${s * 50},18 ${s * 42},-14`),
          r() < 0.7 ? ink : '#f4f0f8',
        ),
      look = r() * 6 - 3,
      patch = r() < 0.35
    return group(
      `translate(${x.toFixed(1)} ${y.toFixed(1)}) scale(${k.toFixed(3)})`,
      haze(0, 172, 84, 14, '#14503a', 0.6),
      round(day, 11, shape(body, '#fffdf8')),
      clip(body, spots(12, 60, 112)),
      round(day, 5, limb('-22,110 -24,168', [28, 30], '#fffdf8'), limb('22,110 24,168', [28, 30], '#fffdf8')),
      line('M-30 176v-8M-20 177v-8M18 177v-8M28 176v-8', '#8a88b0', 2.4),
      group(
        `rotate(${(r() * 28 - 14).toFixed(1)})`,
        round(day, 9, shape(head, '#fffdf8')),
        clip(head, patch ? oval(24, -12, 23, 26, ink) : '', spots(6, -52, 34)),
        round(day, 5, ear(-1), ear(1)),
        round(day, 6, oval(0, 22, 28, 21, '#fffdf8')),
        [-1, 1]
          .map(
            s =>
              oval(s * 22, -9, 10, 11.5, '#ffffff') +
              oval(s * 22 + look, -7, 7.6, 9.4, '#5a3428') +
              oval(s * 22 + look, -7, 4.4, 6, '#140c1c') +
              oval(s * 22 + look - 3, -11, 2.6, 3, '#ffffff'),
          )
          .join(''),
        shape(soft('-11,9 0,5 11,9 7,18 0,21 -7,18'), ink),
        oval(-3, 10, 3.4, 1.8, '#ffffff', 'opacity=".7"'),
        r() < 0.55 ? shape(soft('-8,32! 8,32! 9,48 0,55 -9,48'), '#ff7a8a') : '',
        line('M0 20V29M0 29Q-10 38-18 30M0 29Q10 38 18 30', ink, 3),
      ),
    )
  }
  // Row by row from the horizon down; each row is larger and stands between those of the last.
  const rows = [
    [138, 0.13, 25],
    [154, 0.19, 19],
    [176, 0.28, 14],
    [206, 0.42, 10],
    [250, 0.66, 7],
  ] as const
  const crowd = rows
    .map(([y, k, n], row) =>
      many(n, i =>
        puppy(
          ((i + 0.5 + (row % 2) * 0.3) * W) / n,
          y + Math.abs(i / n - 0.5) * 40 + ((i * 7) % 5) * k * 9,
          k,
          row * 40 + i + 3,
        ),
      ),
    )
    .join('')
  return (
    meadow +
    crowd +
    puppy(196, 366, 1.5, 211) +
    puppy(772, 372, 1.5, 226) +
    puppy(484, 350, 1.85, 233) +
    grass(4, 546, 44, '#2a7a4a', 110) +
    vignette(0.25, '#14384a')
  )
}
