import { type Lamp, lit } from '../actors.ts'
import { limb } from '../folk.ts'
import { type Glow, round } from '../form.ts'
import {
  blades,
  blur,
  clip,
  cloud,
  dark,
  dice,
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
  rain,
  rect,
  shape,
  sky,
  soft,
  vignette,
} from '../kit.ts'
import { crown, ripples, scatter } from '../toon.ts'

const sun: Lamp = { from: [-0.8, -0.6], rim: '#fffbe0', shade: '#7a2a5a', edge: 0.9, depth: 0.35 },
  soften: Glow = { from: 230, sun: '#fff4d0', shade: '#8a2f6a', lit: 0.5, dim: 0.5 }
/** After the rain: four pairs of boots, from large to small, stand empty beside a huge muddy puddle; in the middle of it a black and pink saddleback pig enjoys the bath. */
export default function bootsByThePuddle(): string {
  const rainbow = many(6, i => {
    const a = 420 - i * 13
    return line(
      `M${700 - a} 520A${a} ${a} 0 0 1 ${700 + a} 520`,
      ['#ff7a7a', '#ffb45a', '#ffe86a', '#8ae07a', '#6ac0f8', '#b08af0'][i]!,
      13.6,
      'opacity=".5"',
    )
  })

  // ---- the pig: floppy ears over the eyes, a light band over the shoulders ----
  const pink = '#f0b0a0',
    black = '#3f3444',
    trunk = soft('-150,-20 -140,-92 -80,-124 20,-128 110,-112 150,-60 146,0 110,44 0,54 -110,42'),
    pig = group(
      'translate(560 372) scale(1.16)',
      line('M142-70C176-86 186-54 164-54C146-56 160-86 188-78', black, 9),
      many(2, i =>
        round(soften, 6, limb(`${i ? 96 : -76},10 ${i ? 100 : -80},52`, [46, 32], i ? black : pink)),
      ),
      round(soften, 16, shape(trunk, black), clip(trunk, shape('M-116-140H-38L-24 70H-122Z', pink))),
      round(
        soften,
        12,
        shape(soft('-110,-96 -160,-110 -204,-76 -238,-46 -250,-18! -236,8! -196,18 -150,24 -110,0'), black),
      ),
      round(soften, 5, oval(-243, -6, 13, 24, pink)),
      oval(-246, -13, 3, 5, '#7a3a4a') + oval(-245, 3, 3, 5, '#7a3a4a'),
      line('M-228 12Q-200 26-178 6', '#8a6a7a', 4),
      round(soften, 6, shape(soft('-150,-110! -190,-112 -224,-74 -226,-42! -184,-44 -146,-70'), '#55465a')),
      round(soften, 6, shape(soft('-122,-104! -140,-104 -172,-62 -166,-26! -128,-44 -108,-74'), '#55465a')),
    )

  // ---- boots that nobody wears just now ----
  const boot = (x: number, y: number, k: number, c: string) =>
    many(2, i =>
      group(
        `translate(${x + i * 40 * k} ${y + i * 7}) scale(${k})`,
        oval(8, 2, 42, 7, '#2a5a3a', 'opacity=".5"'),
        round(soften, 6, shape(soft('-20,-104! 20,-104! 21,-42 46,-26 54,-4! 50,2 -20,2! -24,-4'), c)),
        oval(0, -104, 20, 6, dark(c, 0.5)),
        line('M-21-86H20', light(c, 0.5), 5),
        line('M-20 0H52', dark(c, 0.45), 6),
      ),
    )
  const boots =
    boot(60, 452, 1.36, '#2f7a6a') +
    boot(176, 470, 1.1, '#8a5ac0') +
    boot(270, 486, 0.86, '#e8a02a') +
    boot(344, 500, 0.62, '#3f8ad8')

  // ---- the puddle: mud with the sky in it ----
  const puddle = soft(
      '290,452 380,420 500,410 640,404 800,414 910,440 930,474 860,512 700,528 520,522 420,500 330,482',
    ),
    mud = '#9a6238'
  /** A crown of mud: a thin sheet that flares out into jets, with beads flying on from their tips. */
  const splash = (x: number, y: number, h: number, w: number, seed: number) => {
    const q = dice(seed),
      n = 9,
      jets = Array.from({ length: n }, (_, i) => {
        const t = (i / (n - 1)) * 2 - 1,
          l = h * (0.62 + q() * 0.45) * (1 - t * t * 0.45)
        return [x + t * w * 1.5, y - l, t, l] as const
      }),
      edge = jets.flatMap(([tx, ty, t, l], i) => [
        `${(tx - 3).toFixed(0)},${ty.toFixed(0)} ${(tx + 3).toFixed(0)},${(ty - 1).toFixed(0)}`,
        i < n - 1 ? `${(x + (t + 1 / n) * w * 1.22).toFixed(0)},${(y - l * 0.5).toFixed(0)}` : '',
      ]),
      sheet = soft(
        `${x - w * 0.9},${y}! ${edge.join(' ')} ${x + w * 0.9},${y}! ${x},${y + 9}`.replace(/ +/g, ' '),
      )
    return (
      oval(x, y + 2, w * 1.5, 10, '#e8b888', 'opacity=".6"') +
      lit(
        { ...sun, shade: '#3a1a30', depth: 0.4 },
        1.4,
        shape(sheet, linear(0, y - h, 0, y, [0, '#d8a068'], [0.6, '#a86c40'], [1, '#7a4a34'])),
        ...jets.map(([tx, ty, t, l]) =>
          many(2, k =>
            oval(
              tx + t * (8 + k * 15) + q() * 4,
              ty - l * 0.12 - k * l * 0.14 + t * t * k * 20,
              3.6 - k,
              4.4 - k,
              mud,
            ),
          ),
        ),
      ) +
      clip(
        sheet,
        ...jets.map(([tx, ty, t]) =>
          line(
            `M${x + t * w * 0.8} ${y}Q${x + t * w} ${(ty + y) / 2} ${tx} ${ty}`,
            '#f0c898',
            2,
            'opacity=".55"',
          ),
        ),
      )
    )
  }
  return (
    sky([0, '#7cc4f0'], [0.5, '#c4ecf4'], [0.8, '#fff8dc']) +
    glow(40, 40, 360, '#fffbe0', 0.95) +
    cloud(860, 130, 380, '#dfe8f6', '#8aa0c8', 6) +
    clip('M700 118H980V420H700Z', rain(4, 240, 0.2, 0.5)) +
    cloud(470, 74, 240, '#ffffff', '#b8d4ec', 11) +
    rainbow +
    shape(
      soft('-20,380! 140,330 340,372 560,320 780,356 980,320! 980,560! -20,560!'),
      linear(0, 320, 0, 440, [0, '#b8e08a'], [1, '#8acc6a']),
    ) +
    many(9, i => crown(i, 30 + i * 112, 352 - (i % 3) * 12, 64, 56, i % 2 ? '#6ab85a' : '#58a860')) +
    // A fence along the meadow.
    many(15, i => lit(sun, 1.6, rect(10 + i * 68, 322, 13, 100, '#e0b080', 'rx="4"'))) +
    lit(sun, 1.6, rect(-10, 342, 980, 12, '#d09a6a'), rect(-10, 380, 980, 12, '#d09a6a')) +
    shape(
      soft('-20,430! 200,410 480,404 760,404 980,416! 980,560! -20,560!'),
      linear(0, 404, 0, H, [0, '#9adc5a'], [1, '#3f9a50']),
    ) +
    blades(4, 428, 20, '#7ac84e', 120) +
    // A rim of wet earth, and muddy water that gleams.
    group(
      'translate(0 -3)',
      shape(puddle, '#6a3c30', 'stroke="#6a3c30" stroke-width="14" stroke-linejoin="round"'),
    ) +
    shape(puddle, radial(480, 440, 520, [0, '#c89058'], [0.5, mud], [1, '#6a3c34'])) +
    clip(
      puddle,
      scatter(9, 60, q =>
        oval(
          q() * 960,
          424 + q() * 100,
          18 + q() * 50,
          1 + q() * 2,
          q() < 0.6 ? '#ffe8c0' : '#dff4ff',
          'opacity=".5"',
        ),
      ),
      blur(8, oval(250, 452, 150, 8, '#e8f8ff', 'opacity=".8"')),
    ) +
    pig +
    // He stands in it up to the belly.
    shape(soft('330,452 440,438 560,446 700,436 800,452 790,476 660,490 480,488 360,476'), mud) +
    ripples(560, 462, 210, '#f4d8b0') +
    splash(392, 468, 60, 40, 3) +
    splash(752, 464, 76, 46, 8) +
    splash(566, 492, 44, 46, 5) +
    boots +
    // Drops in the air, near ones large.
    scatter(17, 60, q => {
      const [x, y, s] = [340 + q() * 520, 490 - q() ** 1.8 * 210, 1.8 + q() ** 3 * 5]
      return (
        oval(x, y, s, s * 1.2, mix(mud, '#6a3c30', q())) +
        oval(x - s * 0.3, y - s * 0.4, s * 0.3, s * 0.3, '#fff0d8')
      )
    }) +
    blades(8, 552, 34, '#2f8048', 110) +
    scatter(2, 18, q => oval(q() * 960, 526 + q() * 10, 4, 4, ['#ffffff', '#ffe04a'][Math.floor(q() * 2)]!)) +
    vignette(0.24, '#2a4a6a')
  )
}
