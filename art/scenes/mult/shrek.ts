import type { Lamp } from '../actors.ts'
import { lit } from '../actors.ts'
import { limb } from '../folk.ts'
import { type Glow, haze, round } from '../form.ts'
import {
  blur,
  clip,
  dark,
  fog,
  glow,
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
  sky,
  soft,
  stars,
  vignette,
  W,
} from '../kit.ts'
import { bareTree } from '../props.ts'
import { scatter } from '../toon.ts'

/** Camp fires light everybody from behind on the left, the moon from above. */
const night: Glow = { from: 235, sun: '#fff0a8', shade: '#0c2a3a', lit: 0.75, dim: 0.75 },
  pink: Glow = { ...night, shade: '#7a2a5a' },
  rim: Lamp = { from: [-0.6, -0.8], rim: '#ffd88a', shade: '#0c1c34', edge: 0.8, depth: 0.4 },
  green = '#a4c83c'

/** A green ogre with trumpet ears only wanted a quiet mud bath in his swamp: up to the nose in it he squints at a gingerbread man who shouts from the top of his head, three little pigs splash about and a wolf in grandmother's nightcap reads; tents and camp fires stand on the bank. */
export default function noPeaceInTheSwamp(): string {
  // ---- the bank: a crooked hut in a stump, tents, fires ----
  const fire = (x: number, y: number, k: number) =>
    glow(x, y, 150 * k, '#ff9a2a', 0.8) +
    group(
      `translate(${x} ${y}) scale(${k})`,
      shape(soft('-18,10! -24,-12 -8,-26 -4,-52! 10,-30 20,-34! 26,-10 18,10!'), '#ff7a1f'),
      shape(soft('-9,10! -12,-6 0,-30! 12,-6 9,10!'), '#ffe06a'),
      line('M-26 12L24 6M-24 6L26 13', '#4a2a34', 7),
    )
  const tent = (x: number, y: number, k: number, c: string) =>
    group(
      `translate(${x} ${y}) scale(${k})`,
      lit(rim, 1.4, shape('M-62 0L-4-84L66 0Z', c)),
      shape('M-24 0L-4-84L16 0Z', linear(0, -80, 0, 0, [0, dark(c, 0.6)], [1, '#ffb04a'])),
      line('M-4-84V-104', '#3a2434', 4),
      shape('M-4-104L22-97L-4-90Z', '#ff6a5a'),
    )
  const bank =
    sky([0, '#0c2444'], [0.35, '#1f5a68'], [0.6, '#5aa07a']) +
    stars(5, 70, 200) +
    glow(770, 82, 230, '#e8ffc0', 0.8) +
    oval(770, 82, 40, 40, '#fbffe0') +
    oval(760, 74, 8, 7, '#d8e8b0') +
    oval(782, 94, 11, 9, '#d8e8b0') +
    fog(250, 120, '#8ad0a0', 0.3, 3) +
    bareTree(40, 330, 330, 40, '#0f3040', 5, 0.1) +
    bareTree(900, 330, 300, 36, '#12343f', 9, -0.1) +
    // The stump with a door, a chimney and a little house beside it, the moon cut into its door.
    lit(
      rim,
      2,
      shape(
        soft('118,318! 132,250 124,206 150,180! 166,196 196,170! 214,192 246,178! 244,226 256,270 276,318!'),
        '#4a3a40',
      ),
    ) +
    rect(228, 140, 20, 50, '#3a2c3c') +
    blur(5, line('M238 132Q222 100 244 74T236 20', '#b8d8c0', 13, 'opacity=".4"')) +
    shape('M170 318V268Q190 238 210 268V318Z', '#ffbe4a') +
    oval(146, 254, 10, 11, '#ffbe4a') +
    line('M146 243V265M136 254H156M190 252V318', '#3a2c3c', 3) +
    lit(rim, 1.4, shape('M622 318V236L652 218L682 236V318Z', '#5a4038')) +
    shape('M658 262a12 12 0 1 1-12-14a10 10 0 0 0 12 14Z', '#ffd86a') +
    line('M632 318V240M672 318V240', '#2f2030', 2) +
    tent(742, 324, 0.86, '#3a6aa8') +
    tent(838, 330, 0.62, '#b04a4a') +
    // Witches' hats, a long nose, a bear: silhouettes round the fires.
    many(7, i => {
      const x = [262, 334, 316, 706, 724, 860, 934][i]!,
        h = [34, 28, 36, 30, 38, 32, 30][i]!
      return (
        shape(
          soft(
            `${x - 13},328! ${x - 12},${328 - h * 0.6} ${x},${328 - h} ${x + 12},${328 - h * 0.6} ${x + 13},328!`,
          ),
          '#142c3a',
        ) +
        (i % 2
          ? shape(
              `M${x - 17} ${328 - h * 0.86}L${x + 4} ${328 - h * 1.9}L${x + 15} ${328 - h * 0.86}Z`,
              '#142c3a',
            )
          : line(`M${x} ${328 - h * 0.8}h${i === 2 ? 32 : 12}`, '#142c3a', 4))
      )
    }) +
    fire(298, 322, 0.72) +
    fire(680, 320, 0.6) +
    fire(898, 330, 0.8)

  // ---- the mud ----
  const mud =
    shape(
      soft('-20,334! 200,322 480,330 760,324 980,336! 980,560! -20,560!'),
      linear(0, 324, 0, 540, [0, '#7a9a4a'], [0.3, '#5a6a3a'], [1, '#2a3034']),
    ) +
    [298, 680, 898].map(x => haze(x, 352, 70, 16, '#ffc04a', 0.6)).join('') +
    scatter(8, 40, r => {
      const t = r()
      return oval(
        r() * W,
        338 + t * 190,
        20 + t * 50,
        1.4 + t * 3,
        r() < 0.5 ? '#b8c86a' : '#2f3c30',
        'opacity=".45"',
      )
    })
  const bubble = (x: number, y: number, r: number) =>
    oval(
      x,
      y,
      r,
      r * 0.86,
      radial(x - r * 0.3, y - r * 0.3, r * 1.4, [0, '#d8e08a'], [0.5, '#7a8a44'], [1, '#3a4430']),
    ) + oval(x - r * 0.34, y - r * 0.36, r * 0.2, r * 0.16, '#ffffff', 'opacity=".8"')
  const ring = (x: number, y: number, w: number, h: number) =>
    many(2, i =>
      line(
        `M${x - w - i * 40} ${y + i * 16}Q${x} ${y + h * 2 + i * 22} ${x + w + i * 40} ${y + i * 16}`,
        '#c8d07a',
        3.4 - i,
        `opacity="${0.5 - i * 0.2}"`,
      ),
    )

  // ---- the ogre ----
  const ear = (s: number) =>
    group(
      `translate(480 0) scale(${s} 1)`,
      round(night, 10, shape(ribbon(points('130,262 182,226 232,182'), [54, 38, 62], 18), green)),
      group(
        'translate(240 174) rotate(-42)',
        round(night, 8, oval(0, 0, 22, 43, green)),
        oval(5, 0, 14, 31, radial(8, 0, 30, [0, '#2a3a20'], [1, '#6a8a2c'])),
      ),
    )
  const skull = soft(
      '480,128 556,138 614,180 638,250 640,330 650,420 610,470 350,470 310,420 320,330 322,250 346,180 404,138',
    ),
    eye = (s: number) => {
      const x = 480 + s * 66,
        ball = `M${x - 42} 296a42 36 0 1 0 84 0a42 36 0 1 0-84 0Z`
      return (
        round(night, 6, oval(x, 296, 52, 47, dark(green, 0.1))) +
        shape(ball, '#fffdf0') +
        clip(
          ball,
          oval(x - s * 12, 278, 19, 20, '#8a5a2a'),
          oval(x - s * 12, 276, 10, 11, '#20140c'),
          oval(x - s * 12 - 6, 270, 5, 5, '#ffffff'),
          shape(
            `M${x - 50} 240H${x + 50}V${s > 0 ? 272 : 284}Q${x} 262 ${x - 50} ${s > 0 ? 284 : 272}Z`,
            dark(green, 0.16),
          ),
        ) +
        line(`M${x - 42} ${s > 0 ? 281 : 271}Q${x} 262 ${x + 42} ${s > 0 ? 271 : 281}`, '#3a4a14', 5)
      )
    }
  const ogre =
    ear(-1) +
    ear(1) +
    round(night, 26, shape(skull, green)) +
    eye(-1) +
    eye(1) +
    // Heavy brows, a furrow between them, a broad nose.
    round(
      night,
      5,
      shape(soft('464,262! 430,236 384,232 350,254! 386,246 430,254 458,280!'), '#4a3a1c'),
      shape(soft('496,262! 530,236 576,232 610,254! 574,246 530,254 502,280!'), '#4a3a1c'),
    ) +
    line(
      'M470 236Q476 250 470 262M490 236Q484 250 490 262M420 196Q480 184 540 196M432 176Q480 166 528 176',
      '#5a7a1c',
      5,
      'opacity=".7"',
    ) +
    round(
      night,
      13,
      shape(
        soft('480,290 502,306 510,340 548,362 552,392 520,410 440,410 408,392 412,362 450,340 458,306'),
        light(green, 0.12),
      ),
    ) +
    oval(446, 392, 15, 10, '#4a5a1c') +
    oval(514, 392, 15, 10, '#4a5a1c')

  // ---- the gingerbread man on his head ----
  const crumb = '#c87a34',
    icing = (d: string) => line(d, '#fffaf0', 4.4),
    biscuit = group(
      'translate(480 134) rotate(-5) scale(.96)',
      round(
        { ...night, shade: '#5a2a1c' },
        6,
        limb('-10,-34 -17,2', [26, 24], crumb),
        limb('10,-34 17,2', [26, 24], crumb),
        limb('-10,-62 -48,-84', [23, 22], crumb),
        limb('10,-62 48,-84', [23, 22], crumb),
        oval(0, -50, 21, 27, crumb),
        oval(0, -96, 29, 27, crumb),
      ),
      icing('M-48-93q8 0 10 12M48-93q-8 0-10 12M-28-6q8 6 20 2M28-6q-8 6-20 2'),
      icing('M-16-112q6-5 11 0M16-112q-6-5-11 0'),
      oval(-10, -101, 4.4, 5, '#2a1420'),
      oval(10, -101, 4.4, 5, '#2a1420'),
      oval(0, -86, 8, 8.6, '#5a1c24'),
      oval(0, -62, 5, 5, '#e85a9a'),
      oval(0, -45, 5, 5, '#e85a9a'),
    )

  // ---- three pigs and a wolf ----
  const pig = (x: number, y: number, k: number, turn: number, hat: string) =>
    group(
      `translate(${x} ${y}) rotate(${turn}) scale(${k})`,
      round(
        pink,
        5,
        shape(soft('-42,-22! -52,-62 -30,-58 -12,-40!'), '#f09ab0'),
        shape(soft('42,-22! 52,-62 30,-58 12,-40!'), '#f09ab0'),
      ),
      round(pink, 11, shape(soft('0,-50 36,-40 52,-6 46,40 0,56 -46,40 -52,-6 -36,-40'), '#ffb0bc')),
      round(pink, 6, oval(0, 8, 25, 18, '#ff9ab0')),
      oval(-8, 8, 4.4, 7, '#a83a5a'),
      oval(8, 8, 4.4, 7, '#a83a5a'),
      line('M-28-10Q-21-20-13-10M13-10Q21-20 28-10', '#4a1c34', 4.6),
      line('M-16 33Q0 44 16 33', '#a83a5a', 4),
      hat,
    )
  const cap = (c: string) =>
    round(night, 5, shape(soft('-34,-38! -30,-66 0,-76 30,-66 34,-38! 0,-46'), c)) +
    line('M-38-36Q0-48 38-36', light(c, 0.4), 6)
  const pigs = pig(214, 388, 0.82, 6, cap('#5a9ae0')) + pig(84, 396, 0.96, -8, cap('#ff9a3a')),
    thirdPig = pig(168, 470, 1.1, 4, cap('#7ac05a'))
  const fur = '#8a94a8',
    wolf = group(
      'translate(800 392)',
      round(night, 10, shape(soft('-30,-40! 46,-60 90,-10 104,70! -60,70! -54,0'), '#f0d8e8')),
      round(
        night,
        9,
        shape(soft('-34,-74! -74,-56 -112,-40 -126,-26 -116,-12 -70,-8 -26,-16 20,-10 40,-50 20,-90'), fur),
      ),
      oval(-122, -30, 13, 11, '#241a34'),
      line('M-112-14Q-80-4-46-18', '#241a34', 4),
      shape('M-98-12l6 13l7-12ZM-76-10l6 12l7-12Z', '#ffffff'),
      oval(-46, -56, 11, 12, '#fffdf0'),
      oval(-51, -52, 5, 6, '#241a34'),
      `<circle cx="-48" cy="-54" r="19" fill="#ffffff" fill-opacity=".2" stroke="#ffd86a" stroke-width="4"/>`,
      line('M-30-58L10-68', '#ffd86a', 4),
      // The nightcap with its frill.
      round(
        pink,
        9,
        shape(soft('-46,-88! -40,-130 10,-152 62,-128 74,-76 50,-22 24,-12! 10,-60 -14,-86'), '#ff9ac0'),
      ),
      round(
        pink,
        4,
        many(8, i => oval(-46 + i * 10.4 + (i > 4 ? (i - 4) * 1 : 0), -88 + i * i * 1.55, 13, 13, '#fff0f6')),
      ),
      // Somebody else's story.
      round(night, 6, shape('M-92 24L-34 8L24 24V74L-34 58L-92 74Z', '#b8384a')),
      shape('M-84 22L-34 8V54L-84 68ZM16 22L-34 8V54L16 68Z', '#fff4d8'),
      round(night, 5, oval(30, 52, 20, 16, fur), oval(-96, 52, 18, 15, fur)),
    )
  const cover = (at: string) =>
    shape(soft(at), linear(0, 420, 0, 540, [0, '#84944a'], [0.3, '#5a663a'], [1, '#262c30']))
  const lily = (x: number, y: number, k: number) =>
    group(
      `translate(${x} ${y}) scale(${k})`,
      shape('M0 0L44-8A46 15 0 1 1 40-12Z', '#3a8a4a'),
      line('M0 0L-36 4M0 0L-10-12M0 0L14 13', '#8ad06a', 2.4),
    )
  return (
    bank +
    mud +
    ogre +
    biscuit +
    pigs +
    wolf +
    // The mud closes over all of them.
    cover(
      '-20,452! 40,436 110,440 180,434 260,446 330,432 420,420 540,420 640,434 740,446 860,456 980,448! 980,560! -20,560!',
    ) +
    line(
      'M20 440Q60 434 110 440M156 437Q180 432 250 446M300 440Q360 424 420 420T560 421Q660 438 760 446T930 450',
      '#d8dc8a',
      4,
      'opacity=".8"',
    ) +
    ring(480, 440, 200, 24) +
    thirdPig +
    cover('60,560! 80,520 106,508 140,516 196,518 232,508 262,520 290,560!') +
    line('M84 522Q106 504 140 516T232 508Q252 510 262 522', '#d8dc8a', 4, 'opacity=".8"') +
    [
      bubble(352, 452, 13),
      bubble(374, 466, 8),
      bubble(604, 450, 15),
      bubble(630, 470, 9),
      bubble(478, 468, 11),
    ].join('') +
    lily(700, 504, 1.2) +
    lily(330, 514, 1) +
    scatter(12, 26, r => {
      const [x, y] = [(r() < 0.5 ? 0 : 650) + r() * 300, 120 + r() * 330]
      return glow(x, y, 13, '#e8ff8a', 0.8) + oval(x, y, 1.8, 1.8, '#fbffd0')
    }) +
    vignette(0.45, '#04121c')
  )
}
