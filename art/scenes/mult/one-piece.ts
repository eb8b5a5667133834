import { type Lamp, lit, pose } from '../actors.ts'
import { hand } from '../bodies.ts'
import { figure } from '../figure.ts'
import { type Glow, round } from '../form.ts'
import {
  birds,
  blur,
  clip,
  cloud,
  curve,
  glow,
  group,
  light,
  line,
  linear,
  many,
  oval,
  type Pt,
  points,
  radial,
  ribbon,
  sea,
  shape,
  sky,
  soft,
  vignette,
} from '../kit.ts'
import { sample, scatter, spark } from '../toon.ts'

const low: Lamp = { from: [-0.85, -0.5], rim: '#ffe9a0', shade: '#34104a', edge: 1, depth: 0.55 },
  form: Glow = { from: 205, sun: '#ffe9a8', shade: '#4a1450', lit: 0.6, dim: 0.7 }

/** Evening on the open sea: a boy in a red vest sits on the ram's head of his ship, and his arm, stretched like rubber in a great loop, catches a straw hat with a red band that the wind has carried off to us. */
export default function hatOverboard(): string {
  // ---- the ship comes in from the right: bow, rail, sail, and the ram ----
  const hull = soft('668,300! 740,318 830,318 990,300! 990,560! 742,560! 712,470 684,380'),
    sail = soft('716,40! 790,22 900,20 1000,34! 1000,246! 900,226 800,226 724,250! 756,180 750,110')
  const ship =
    lit(low, 3, line('M842 -10V330', '#8a4a34', 22), line('M700 38H990M712 250H990', '#8a4a34', 12)) +
    lit(low, 4, shape(sail, linear(716, 0, 980, 0, [0, '#fff6dc'], [0.5, '#f4d8b8'], [1, '#b88a9a']))) +
    clip(
      sail,
      many(5, i =>
        shape(
          `M${726 + i * 62} 0Q${756 + i * 58} 130 ${730 + i * 62} 260H${754 + i * 62}Q${782 + i * 58} 130 ${750 + i * 62} 0Z`,
          '#e84a42',
          'opacity=".82"',
        ),
      ),
      line('M740 90Q860 76 990 88M744 166Q860 152 990 164', '#b87a7a', 2, 'opacity=".6"'),
    ) +
    line('M712 44L660 300M724 60L690 306M842 20L700 40', '#5a2f3a', 2.6) +
    lit(low, 4, shape(hull, linear(640, 300, 900, 540, [0, '#e8924a'], [0.4, '#b0603a'], [1, '#4a2444']))) +
    clip(
      hull,
      many(9, i =>
        line(
          `M620 ${330 + i * 26}Q${760 - i * 2} ${352 + i * 26} 990 ${330 + i * 26}`,
          i % 3 ? '#a85a34' : '#5a2a38',
          i % 3 ? 3 : 5,
          'opacity=".7"',
        ),
      ),
      // Three ports, a small gun in each.
      many(3, i =>
        group(
          `translate(${780 + i * 78} ${404 + i * 2})`,
          shape('M-17-15H17V15H-17Z', '#ffd05a') +
            shape('M-12-10H12V10H-12Z', '#2a1430') +
            oval(-3, 0, 8, 8, '#5a4a68') +
            oval(-4, 0, 4.4, 4.4, '#1a0f24'),
        ),
      ),
    ) +
    lit(low, 3, line('M664 297Q780 324 990 294', '#ffd05a', 13)) +
    lit(
      low,
      2,
      line(
        many(9, i => `M${676 + i * 36} ${302 + Math.sin(i / 2.8) * 8}V${262 + Math.sin(i / 2.8) * 8}`),
        '#ffe0a0',
        7,
      ),
      line('M664 264Q790 286 990 258', '#ffe0a0', 8),
    )
  const horn = Array.from({ length: 34 }, (_, i): [number, number, number] => {
    const a = -2.5 + i * 0.27,
      d = 47 - i * 1.2
    return [686 + Math.cos(a) * d, 230 + Math.sin(a) * d * 0.96, 21 - i * 0.42]
  })
  const neck = lit(
    low,
    3,
    shape(
      soft('596,280! 640,250 690,250! 730,290 780,330! 760,380 700,380! 650,350 620,316'),
      linear(600, 0, 760, 0, [0, '#fff8ea'], [1, '#c8a0a0']),
    ),
  )
  const ram =
    round(
      form,
      9,
      shape(soft('560,262 566,226 596,196 640,184 680,204 690,250 668,290 622,304 580,296'), '#fff8ea'),
    ) +
    oval(604, 236, 8, 12, '#2a1430') +
    oval(601, 231, 2.8, 3.6, '#ffffff') +
    line('M570 276Q588 286 604 278M566 250q3 5 0 9', '#a85a5a', 4) +
    round(form, 4, ...horn.map(([x, y, w], i) => oval(x, y, w, w, i % 2 ? '#c8863a' : '#eeb050')))

  // ---- the boy: black mop, red vest, rolled-up trousers; his near arm grows ----
  const skin = '#f4b48a',
    boy = figure(640, 176, 190, pose(-16, [-60, -20], [-104, -112], [78, 20], [104, 34], -8), {
      view: 'side',
      flip: true,
      on: 'hips',
      lamp: low,
      skin,
      hair: '#241a34',
      style: 'short',
      mood: 'smile',
      top: '#e83a3a',
      sleeves: 'short',
      legs: '#3f6ac8',
      bare: true,
      shoes: '#c88a4a',
      head: 1.3,
      hat: shape(
        soft('5,-5 7,-9! 3,-9 3,-13! -1,-10 -5,-13! -5,-9 -10,-9! -8,-4 -11,0! -7,2 -6,-2 0,-5'),
        '#241a34',
      ),
    })
  const way: Pt[] = points('646,131 590,104 486,52 398,64 378,128 440,164 520,146 566,180 552,236 520,272'),
    rubber = lit(
      low,
      2.6,
      shape(
        ribbon(way, [11, 14, 17, 20, 23, 26, 30, 34, 38, 42], 70, true),
        linear(380, 0, 620, 0, [0, '#ffcf9e'], [1, '#e8946e']),
      ) + oval(520, 272, 21, 21, '#e8946e'),
    ),
    stretch = sample(way, 26)
      .slice(3, -2)
      .map(([x, y], i) => oval(x, y, 2, 3 + i * 0.3, '#c8645a', 'opacity=".35"'))
      .join('')

  // ---- the hat, very near: rings of straw, a frayed rim, a red band ----
  const brim = 'translate(330 356) rotate(-13)',
    straw = '#f4c04a',
    ring = (k: number, c: string, w: number) =>
      `<ellipse cx="0" cy="${(1 - k) * -16}" rx="${204 * k}" ry="${74 * k}" fill="none" stroke="${c}" stroke-width="${w}" opacity=".6"/>`,
    dome = soft('-104,2! -104,-50 -78,-108 0,-130 78,-108 104,-50 104,2! 60,24 0,30 -60,24')
  const hat = group(
    brim,
    lit(
      low,
      3.4,
      // Loose ends of straw round the rim.
      line(
        many(44, i => {
          const a = (i / 44) * 6.283,
            [c, s] = [Math.cos(a), Math.sin(a)],
            l = 7 + ((i * 7) % 5) * 2.4
          return `M${(c * 200).toFixed(0)} ${(s * 72).toFixed(0)}l${(c * l + ((i % 3) - 1) * 4).toFixed(0)} ${(s * l * 0.7).toFixed(0)}`
        }),
        '#d8963a',
        3,
      ),
      oval(0, 0, 205, 75, radial(-60, -30, 260, [0, '#fff0a0'], [0.45, straw], [1, '#a85a3a'])),
    ),
    many(7, i => ring(0.97 - i * 0.065, i % 2 ? '#b8702e' : '#fff2b8', 3)),
    many(56, i => {
      const a = (i / 56) * 6.283
      return line(
        `M${(Math.cos(a) * 112).toFixed(0)} ${(Math.sin(a) * 41 - 7).toFixed(0)}L${(Math.cos(a + 0.05) * 200).toFixed(0)} ${(Math.sin(a + 0.05) * 73).toFixed(0)}`,
        '#a8602a',
        1.6,
        'opacity=".35"',
      )
    }),
    blur(6, oval(26, 10, 124, 42, '#7a2f3a', 'opacity=".55"')),
    round(form, 14, shape(dome, straw)),
    clip(
      dome,
      many(8, i =>
        line(
          `M-110 ${-14 - i * 15}Q0 ${20 - i * 16} 110 ${-14 - i * 15}`,
          i % 2 ? '#b8702e' : '#fff2b8',
          3,
          'opacity=".5"',
        ),
      ),
      many(15, i =>
        line(
          `M${-112 + i * 16} 20Q${-92 + i * 13} -70 ${-30 + i * 4.4} -130`,
          '#a8602a',
          1.6,
          'opacity=".35"',
        ),
      ),
      shape(
        soft('-112,-44! 0,-12 112,-44! 112,-2! 104,10 0,38 -104,10 -112,-2!'),
        linear(-104, 0, 104, 0, [0, '#ff6a4a'], [0.4, '#e02f36'], [1, '#7a1440']),
      ),
      line('M-110-42Q0-10 110-42', '#ffb09a', 3, 'opacity=".8"'),
    ),
  )
  const grip = group(
    'translate(508 280) rotate(128) scale(1.3 -1.3)',
    hand(low, skin, {
      fingers: [
        [-8, 10],
        [-1, 12],
        [6, 14],
        [16, 16],
      ],
      thumb: [-46, 30],
    }),
  )
  const wave = (y: number, a: string, b: string, seed: number) => {
    const top = Array.from(
      { length: 13 },
      (_, i) => `${i * 84 - 30},${(y + Math.sin(i * 1.9 + seed) * 10 + (i % 2 ? -8 : 6)).toFixed(0)}`,
    ).join(' ')
    return (
      shape(
        soft(`-40,600! -40,${y}! ${top} 1000,${y}! 1000,600!`),
        linear(0, y - 14, 0, y + 90, [0, a], [1, b]),
      ) + line(curve(points(top)), light(a, 0.5), 2.6, 'opacity=".6"')
    )
  }
  return (
    sky([0, '#4a2a7a'], [0.25, '#b84a7a'], [0.45, '#ff8a5a'], [0.62, '#ffd27a'], [1, '#ffe8a8']) +
    glow(200, 300, 460, '#fff0a0', 0.95) +
    oval(200, 292, 56, 56, '#fffbe0') +
    cloud(80, 190, 300, '#ffd0a0', '#c85a7a', 3) +
    cloud(520, 300, 260, '#ffe0a8', '#e88a7a', 8) +
    cloud(330, 40, 210, '#e88a90', '#8a3f84', 12) +
    birds(4, 130, 110, 190, 5, '#5a2450') +
    sea(338, '#ff9a6a', '#14406a', '#fff0b0', 200, 5, 260) +
    neck +
    ship +
    ram +
    boy +
    wave(478, '#2f8a94', '#124a70', 1) +
    // The bow throws up foam.
    scatter(3, 150, q => {
      const t = q() ** 1.5,
        s = 2 + q() ** 2 * 11
      return oval(
        664 + t * 310,
        488 - q() * 52 * (1 - t) ** 2 - q() * 10,
        s * 1.3,
        s,
        q() < 0.6 ? '#fff6e4' : '#ffd8b8',
        'opacity=".9"',
      )
    }) +
    oval(330, 508, 200, 16, '#0a2a50', 'opacity=".45"') +
    hat +
    rubber +
    stretch +
    grip +
    wave(526, '#1f6a84', '#0a2f54', 4) +
    scatter(6, 34, q =>
      oval(q() * 960, 440 + q() * 90, 1.6 + q() * 3, 1.6 + q() * 3, '#fff6dc', 'opacity=".9"'),
    ) +
    scatter(8, 9, q => spark(140 + q() * 380, 250 + q() * 200, 4 + q() * 9, '#fffbe0')) +
    line(
      'M60 250Q120 228 170 244M30 330Q70 310 110 322M92 424Q130 440 160 430',
      '#fff6dc',
      4,
      'opacity=".7"',
    ) +
    vignette(0.34, '#2a0f44')
  )
}
