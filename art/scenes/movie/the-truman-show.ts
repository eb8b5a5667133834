import type { Lamp } from '../actors.ts'
import { attire, hand } from '../bodies.ts'
import { limb } from '../folk.ts'
import { type Glow, heads, round } from '../form.ts'
import {
  blur,
  clip,
  cloud,
  dice,
  glow,
  group,
  H,
  line,
  linear,
  many,
  mix,
  oval,
  type Pt,
  poly,
  rect,
  shape,
  soft,
  vignette,
  W,
} from '../kit.ts'

/** A studio lamp plays the sun, high on the left. */
const sun: Glow = { from: 235, sun: '#fff6d0', shade: '#16244e', lit: 0.8, dim: 0.85 },
  lamp: Lamp = { from: [-0.6, -0.8], rim: '#fff4cc', shade: '#16244e', depth: 0.5 },
  skin = '#f0b890',
  knit = '#2c4a6e'

/** At the end of the sea a man lays his hand on the horizon: the sky is a painted wall that bears his shadow. His boat has run its bowsprit through it; steps lead along the clouds to a dark door. */
export default function endOfTheSky(): string {
  const r = dice(1998),
    sea = 452
  // ---- the wall: clouds of paint on plates with seams ----
  const wall =
    rect(0, 0, W, H, linear(0, 0, 0, sea, [0, '#3f92d8'], [0.6, '#8cc8ee'], [1, '#d4ecf4'])) +
    cloud(470, 150, 330, '#ffffff', '#a8cce8', 4) +
    cloud(700, 300, 300, '#ffffff', '#b4d4ea', 9) +
    cloud(120, 330, 280, '#ffffff', '#b4d4ea', 6) +
    cloud(900, 110, 200, '#ffffff', '#a8cce8', 2) +
    many(
      6,
      i =>
        line(`M${40 + i * 184} 0V${sea}`, '#3a6ea8', 2.4, 'opacity=".45"') +
        line(`M${42.5 + i * 184} 0V${sea}`, '#ffffff', 1.4, 'opacity=".5"'),
    ) +
    many(
      3,
      j =>
        line(`M0 ${80 + j * 160}H960`, '#3a6ea8', 2.4, 'opacity=".4"') +
        line(`M0 ${82.5 + j * 160}H960`, '#ffffff', 1.4, 'opacity=".45"'),
    ) +
    many(6, i =>
      many(3, j =>
        many(4, k =>
          oval(40 + i * 184 + (k % 2 ? 9 : -9), 80 + j * 160 + (k > 1 ? 9 : -9), 2.2, 2.2, '#4a7cb4'),
        ),
      ),
    )
  // ---- steps and door ----
  const steps = 11,
    stair = Array.from({ length: steps }, (_, i): Pt[] => [
      [694 + i * 13, sea - 6 - i * 22],
      [694 + i * 13, sea - 28 - i * 22],
    ]).flat(),
    flank = poly([...stair, [900, 204], [900, sea], [694, sea]]),
    exit =
      blur(9, shape(flank, '#1c4a86', 'opacity=".45" transform="translate(16 6)"')) +
      shape(flank, linear(694, 0, 900, 0, [0, '#b8dcf0'], [1, '#7ab0dc'])) +
      many(
        steps,
        i =>
          rect(694 + i * 13, sea - 28 - i * 22, 206 - i * 13, 6, '#f4fbff') +
          rect(694 + i * 13, sea - 22 - i * 22, 206 - i * 13, 16, '#8cbce0', 'opacity=".5"'),
      )
  const door =
    round(sun, 4, rect(822, 50, 92, 160, '#d8ecf6')) +
    rect(831, 59, 74, 151, linear(831, 0, 905, 0, [0, '#0a0c1c'], [1, '#1c2440'])) +
    glow(866, 120, 40, '#ffc86a', 0.7) +
    shape('M831 59L806 74V222L831 210Z', linear(806, 0, 831, 0, [0, '#f4fbff'], [1, '#9cc4e0'])) +
    oval(812, 148, 3, 3, '#e8a83c')
  // ---- where the bowsprit went in: torn board, and the dark of the studio with its lamps ----
  const [hx, hy] = [604, 372],
    ring = (size: number, deep: number) =>
      Array.from({ length: 22 }, (_, i): Pt => {
        const a = (i / 22) * 6.283,
          d = size * (i % 2 ? deep : 0.9 + r() * 0.5)
        return [hx + Math.cos(a) * d, hy + Math.sin(a) * d * 0.9]
      }),
    inside = ring(52, 0.66),
    hole =
      line(
        many(
          7,
          i =>
            `M${hx} ${hy}l${Math.cos(i * 0.9 + 0.3) * 78} ${Math.sin(i * 0.9 + 0.3) * 66}l${Math.cos(i * 0.9 + 0.7) * 36} ${Math.sin(i * 0.9 + 0.7) * 30}`,
        ),
        '#2c5a94',
        3.4,
      ) +
      blur(4, shape(poly(inside.map(([x, y]): Pt => [x + 5, y + 7])), '#1c4a86', 'opacity=".6"')) +
      shape(poly(inside.map(([x, y]): Pt => [hx + (x - hx) * 1.2, hy + (y - hy) * 1.2])), '#f4e4c0') +
      clip(
        poly(inside),
        rect(500, 280, 220, 190, '#0a0c1c'),
        line('M530 330L690 300M530 400L690 350M560 300L610 400M620 300L670 380', '#3a4468', 6),
        glow(632, 356, 34, '#ffe09a', 1),
        oval(632, 356, 7, 7, '#fffbe0'),
      )
  const spar = soft('300,566! 330,500! 470,432 600,366! 606,380! 480,458 380,560!'),
    boat =
      blur(7, line('M380 540L640 408', '#1c4a86', 16, 'opacity=".45"')) +
      round(sun, 7, shape(spar, '#c8844c')) +
      line('M340 520L592 376M330 470L520 412', '#fff0d0', 2.6, 'opacity=".7"') +
      round(sun, 14, shape(soft('-20,600! -20,486! 130,470 300,486 410,520! 380,600!'), '#f6f4f0')) +
      line('M-20 502Q200 476 404 526', '#d8403c', 9)
  const water =
    rect(0, sea, W, H - sea, linear(0, sea, 0, H, [0, '#7ac4e0'], [1, '#1c6aa8'])) +
    rect(0, sea - 3, W, 6, '#f0fbff', 'opacity=".8"') +
    many(46, () => {
      const t = r()
      return oval(
        r() * W,
        sea + 5 + t * 84,
        16 + t * 46,
        1 + t * 2,
        r() < 0.6 ? '#e0f6ff' : '#145a98',
        'opacity=".6"',
      )
    })
  // ---- the man: his back, his palm on the sky, the shadow of both ----
  const reach = (c?: string) =>
    group(
      'translate(524 276) rotate(-74) scale(1.24)',
      hand(c ? { ...lamp, edge: 0, depth: 0 } : lamp, c ?? skin, {
        glove: !!c,
        fingers: [
          [-13, 1],
          [-3, 0],
          [7, 0],
          [19, 2],
        ],
        thumb: [-58, 10],
      }),
    )
  const shade = '#1c4a86',
    shadow = `<g opacity=".5">${blur(
      5,
      group('translate(34 26)', reach(shade)),
      group('translate(388 236) rotate(2) scale(1.9)', shape(soft(heads.man), shade)),
      limb('330,430 470,410 554,300', [110, 90, 56], shade),
      shape(soft('170,470! 300,400 400,390 480,430 500,470!'), shade),
    )}</g>`
  const hair = '#5a3428',
    man =
      round(sun, 9, limb('196,330 206,270', [92, 86], skin)) +
      round(
        sun,
        13,
        shape(
          soft(
            '138,196 144,128 200,104 262,124 282,172 280,206! 289,226 278,232! 272,262 240,280 176,276 146,240',
          ),
          skin,
        ),
      ) +
      round(
        sun,
        11,
        shape(
          soft(
            '276,164! 270,110 216,82 158,92 122,136 122,200 136,254 160,290 200,300 224,286! 226,250 238,226! 232,206 244,196 252,208! 258,190 262,170!',
          ),
          hair,
        ),
      ) +
      many(14, i =>
        line(
          `M${236 - i * 5} ${94 + i * 1.4}Q${190 - i * 5} ${150 + i * 4} ${216 - i * 5} ${282 - (i % 3) * 5}`,
          i % 2 ? '#8a5a40' : '#3a1c1c',
          2.4,
          'opacity=".5"',
        ),
      ) +
      round(sun, 5, oval(243, 214, 11, 19, skin)) +
      line('M241 204Q249 202 248 216Q247 224 241 224', '#a8604c', 2.4) +
      attire(
        sun,
        knit,
        soft('-40,640! -20,470 20,380 110,336 200,322 290,342 350,392 372,480 384,640!'),
        [['300,388 420,424 520,290', [60, 118, 76]]],
        18,
      ) +
      round(sun, 5, limb('508,306 519,288', [72, 68], '#3a5c84')) +
      round(
        sun,
        6,
        shape(
          soft('138,330! 160,312 204,308 250,318 266,334! 250,352 200,350 156,350!'),
          mix(knit, '#ffffff', 0.14),
        ),
      ) +
      many(9, i =>
        line(
          `M${40 + i * 36} ${390 + Math.abs(i - 4) * 6}Q${36 + i * 37} 460 ${30 + i * 40} 560`,
          i % 2 ? '#16284a' : '#6a8cb0',
          2.4,
          'opacity=".4"',
        ),
      )
  return (
    wall +
    exit +
    door +
    shadow +
    hole +
    water +
    boat +
    round(sun, 6, limb('506,318 524,276', [52, 46], skin)) +
    reach() +
    man +
    vignette(0.3, '#0c2048')
  )
}
