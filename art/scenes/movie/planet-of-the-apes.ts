import { type Lamp, lit, pose } from '../actors.ts'
import { figure } from '../figure.ts'
import { horse, saddle } from '../horse.ts'
import {
  birds,
  blur,
  clip,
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
  rect,
  ribbon,
  shape,
  sky,
  soft,
  vignette,
  W,
} from '../kit.ts'
import { both } from '../props.ts'
import { rough } from '../surface.ts'

/** On an empty beach a man in rags kneels in the surf before a giant statue, sunk in the sand to its chest; only crown and torch still rise. */
export default function statueInTheSand(): string {
  const r = dice(176),
    lamp: Lamp = { from: [-0.8, -0.55], rim: '#f8ffd8', shade: '#0e3a4a', depth: 0.62 },
    bronze = '#5aa890',
    patina = (x1: number, x2: number) => linear(x1, 0, x2, 0, [0, '#c8f0c8'], [0.4, bronze], [1, '#1f5a62'])
  const cliff = (pts: string, c: string) => {
    const d = soft(pts)
    return (
      shape(d, linear(0, 60, 0, 360, [0, light(c, 0.25)], [1, dark(c, 0.2)])) +
      clip(
        d,
        many(26, i =>
          line(
            `M${i * 40} ${60 + r() * 60}l${-16 + r() * 34} ${80 + r() * 140}`,
            i % 2 ? dark(c, 0.35) : light(c, 0.35),
            3 + r() * 6,
            'opacity=".45"',
          ),
        ),
      )
    )
  }
  // ---- the statue leans, worn and cracked ----
  const spike = (a: number) => {
    const p = (t: number, d: number): Pt => [Math.sin(t) * d, -64 - Math.cos(t) * d * 0.92]
    return lit(
      lamp,
      2,
      shape(
        poly([p(a - 0.11, 72), p(a, 176), p(a + 0.11, 72)]),
        linear(-120, 0, 120, 0, [0, '#d8f8d0'], [0.5, bronze], [1, '#2a6a6a']),
      ),
    )
  }
  const statue = group(
    'translate(580 326) rotate(9) scale(.93)',
    // Raised arm and torch
    lit(
      lamp,
      3,
      shape(ribbon(points('92,60 140,-20 150,-120 142,-196'), [112, 84, 58, 44], 18, true), patina(80, 190)),
    ),
    shape(ribbon(points('100,40 150,-6 154,-70'), [26, 20, 8], 12), '#1f5a62', 'opacity=".55"'),
    line('M118 30Q150-30 168-24M122-34Q148-60 176-56M118-84Q146-100 176-94', '#1f5a62', 4, 'opacity=".6"'),
    lit(lamp, 2.4, shape(soft('112,-200! 122,-226 160,-228 172,-204 166,-186 118,-186'), bronze)),
    line('M128-222V-194M142-226V-192M156-224V-194', '#1f5a62', 3, 'opacity=".7"'),
    lit(
      lamp,
      2.4,
      shape('M118-228H166L178-262H106Z', patina(104, 180)),
      rect(98, -276, 88, 15, '#8ad0b0', 'rx="5"'),
    ),
    line('M122-262L128-228M142-262V-228M162-262L156-228', '#1f5a62', 2.6),
    lit(
      lamp,
      2,
      shape(
        soft('112,-276! 104,-300 126,-322 128,-348! 152,-326 148,-312 168,-322! 180,-296 172,-276!'),
        linear(0, -350, 0, -276, [0, '#fff4b0'], [0.6, '#e8b04a'], [1, '#a86a3a']),
      ),
    ),
    // Shoulders in heavy folds, half under sand
    lit(
      lamp,
      3.4,
      shape(soft('-190,150! -172,66 -110,36 -50,22 50,22 112,36 150,80 168,150!'), patina(-190, 170)),
    ),
    many(9, i =>
      line(
        `M${-150 + i * 36} ${64 + Math.abs(4 - i) * 7}Q${-130 + i * 30} 100 ${-166 + i * 42} 150`,
        i % 2 ? '#1f5a62' : '#b8e8c8',
        7,
        'opacity=".5"',
      ),
    ),
    line('M-96 40Q0 130 96 40', '#1f5a62', 9, 'opacity=".5"'),
    lit(lamp, 3, shape(both('0,-10 36,-14 44,40 30,56 0,60'), dark(bronze, 0.22))),
    // Spikes stand behind the head
    [-1.2, -0.8, -0.4, 0, 0.4, 0.8, 1.2].map(spike).join(''),
    lit(
      lamp,
      2,
      shape(soft('-76,-30 -82,-92 -40,-142 0,-150 40,-142 82,-92 76,-30 60,18 -60,18'), dark(bronze, 0.15)),
    ),
    many(10, i =>
      line(
        `M${-72 + (i % 5) * 4} ${-60 + (i % 5) * 15}q${i < 5 ? -9 : 0} 8 2 14M${72 - (i % 5) * 4} ${-60 + (i % 5) * 15}q9 8-2 14`,
        '#1f5a62',
        4,
        'opacity=".5"',
      ),
    ),
    lit(lamp, 3, shape(both('0,-112 46,-104 60,-66 56,-24 38,14 18,32 0,36'), patina(-60, 60))),
    // Face of metal: a straight nose, hollow eyes, a closed mouth
    many(2, i => {
      const s = i ? 1 : -1
      return (
        shape(
          soft(`${s * 12},-54 ${s * 26},-62 ${s * 44},-54 ${s * 40},-42 ${s * 26},-38 ${s * 14},-42`),
          '#1c5058',
          'opacity=".75"',
        ) +
        shape(soft(`${s * 15},-48 ${s * 27},-54 ${s * 39},-48 ${s * 27},-43`), '#a8dcc0') +
        line(`M${s * 9}-62Q${s * 28}-76 ${s * 48}-60`, '#1f5a62', 5, 'opacity=".7"')
      )
    }),
    shape('M-5-58L-10-14Q0-6 11-14L5-58Z', '#a8e0c4'),
    shape('M3-58L4-10L12-14L6-58Z', '#1f5a62', 'opacity=".6"'),
    line('M-17 8Q-6 3 0 6Q7 3 18 8', '#1c5058', 4.4),
    line('M-10 17Q0 21 10 17', '#1c5058', 3, 'opacity=".6"'),
    lit(
      lamp,
      2,
      shape(
        soft('-70,-82! -40,-116 0,-124 40,-116 70,-82! 66,-104 40,-136 0,-146 -40,-136 -66,-104'),
        patina(-70, 70),
      ),
    ),
    many(7, i =>
      oval(-51 + i * 17, -112 - Math.sin((i / 6) * Math.PI) * 18, 4.4, 6, '#1f5a62', 'opacity=".7"'),
    ),
    // Cracks, streaks of rain and gulls' white
    line('M-30-100L-22-76L-34-58L-24-30M40 50L52 78L40 96L54 126M-100 60L-90 96L-104 120', '#123c48', 3),
    line('M-46-20V16M30-30V6M-120 60V120M84 50V118M140-30V30', '#d8f8dc', 5, 'opacity=".3"'),
  )
  const sand = soft('-20,408! 140,396 300,380 420,366 560,388 700,372 860,390 980,378! 980,560! -20,560!')
  // ---- horse and man ----
  const mount = horse(150, 470, 126, '#9a5c3c', { lamp, mane: '#3a2430', tack: saddle('#5a3430', '#b8483a') })
  const man = figure(
    330,
    511,
    220,
    pose(-12, [-20, 10], [60, 120], [6, -86, 0.8, 0.9], [24, -87, 0.85, 0.9], -20),
    {
      view: 'side',
      lamp,
      skin: '#c88a62',
      hair: '#6a4430',
      style: 'short',
      top: '#c88a62',
      legs: '#8a7254',
      bare: true,
      shoes: '#c88a62',
      mood: 'none',
      bulk: 1.08,
      skirt: ['#8a7254', 15, 9, -3],
      chest:
        shape(soft('-6,2! 2,-1 6,6! 6,33! -6,33! -5,14'), '#9a8260') +
        line('M-5 8L5 20M-4 20L4 30', '#5a4434', 0.8),
    },
  )
  return (
    sky([0, '#2f9ad0'], [0.4, '#a0e0e4'], [0.66, '#fff4c8']) +
    glow(120, 90, 360, '#fffce0', 0.95) +
    cloud(330, 150, 250, '#ffffff', '#a8d8e4', 4, 0.9) +
    cloud(880, 110, 300, '#ffffff', '#a8d4e0', 9, 0.9) +
    birds(5, 400, 100, 200, 7, '#2a5a70') +
    cliff('640,390! 690,250 760,210 800,130 880,100 990,80! 990,400!', '#c89a70') +
    cliff('780,400! 830,300 900,260 990,230!  990,400!', '#a8784e') +
    rect(0, 320, 700, 90, linear(0, 320, 0, 400, [0, '#1f8aa8'], [1, '#6ad0c8'])) +
    many(60, () => {
      const y = 324 + r() * 60
      return line(
        `M${r() * 640} ${y}h${12 + r() * 60}`,
        r() < 0.5 ? '#ffffff' : '#128098',
        1.6,
        'opacity=".55"',
      )
    }) +
    rough({ grain: [34, 44], height: 0.3, seed: 4 }, statue) +
    rough(
      { grain: [90, 12], height: 0.3, seed: 6 },
      shape(sand, linear(0, 370, 0, 540, [0, '#ffe8b0'], [0.5, '#e8b878'], [1, '#a87850'])),
    ) +
    blur(9, shape(soft('380,400! 760,392 940,420 960,452 700,440 470,424'), '#5a4a5a', 'opacity=".5"')) +
    many(80, () => {
      const y = 392 + r() * 120
      return line(
        `M${r() * W} ${y}q14 -3 ${20 + r() * 40} 0`,
        mix('#fff4c8', '#a86a48', r()),
        1.6,
        'opacity=".5"',
      )
    }) +
    shape(
      soft('-20,430! 120,436 300,452 470,474 640,500 760,560! -20,560!'),
      linear(0, 430, 0, 540, [0, '#8ae0d4'], [1, '#1f7a98']),
    ) +
    line('M-20 430Q120 434 300 452C520 478 690 500 770 556', '#ffffff', 9, 'opacity=".95"') +
    line('M-20 450Q140 452 290 470C420 486 580 520 640 556', '#ffffff', 5, 'opacity=".7"') +
    line('M-20 486Q140 480 260 500T460 552', '#ffffff', 4, 'opacity=".5"') +
    mount +
    man +
    blur(
      1.6,
      line('M276 498Q300 490 326 498T390 496M284 505Q330 512 384 504', '#ffffff', 5),
      line('M104 463Q124 458 140 464M186 464Q204 458 226 465', '#ffffff', 4),
    ) +
    many(9, i => {
      const x = 560 + i * 38,
        y = 456 + i * 5
      return (
        oval(x, y, 6, 2.6, '#8a5a44', 'opacity=".6"') + oval(x + 12, y + 7, 6, 2.6, '#8a5a44', 'opacity=".6"')
      )
    }) +
    vignette(0.35, '#0c2a4a')
  )
}
