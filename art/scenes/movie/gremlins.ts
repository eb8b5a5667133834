import { type Lamp, lit } from '../actors.ts'
import { round } from '../form.ts'
import {
  blur,
  bulb,
  clip,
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
  radial,
  rect,
  shape,
  soft,
  vignette,
  W,
} from '../kit.ts'
import { furry } from '../surface.ts'
import { spark } from '../toon.ts'

/** Five past midnight: somebody with huge furry ears lifts the lid of a Christmas box from inside, next to it a tipped glass of water and a gnawed drumstick; in the dark tree red eyes glow. */
export default function neverGetThemWet(): string {
  const r = dice(181),
    lamp: Lamp = { from: [-0.6, -0.75], rim: '#ffe0a0', shade: '#1a1038', depth: 0.55 }
  // ---- the tree fills the room behind; lights, baubles, and what hides in it ----
  const needles = many(420, i => {
    const t = i / 420,
      y = 30 + t * 390,
      half = 60 + t * 400,
      x = 600 + (r() - 0.5) * 2 * half,
      l = 30 + r() * 40,
      s = x > 600 ? 1 : -1
    return shape(
      `M${x} ${y}Q${x + s * l * 0.5} ${y + l * 0.1} ${x + s * l} ${y + l * 0.55}Q${x + s * l * 0.3} ${y + l * 0.5} ${x - s * 4} ${y + 12}Z`,
      mix('#0f3a38', ['#2a7a4e', '#1c5a4a', '#14444a'][i % 3]!, r()),
    )
  })
  const garland = many(5, i => {
    const y = 90 + i * 76,
      w = 90 + i * 88
    return line(`M${600 - w} ${y}Q600 ${y + 66} ${600 + w} ${y - 8}`, '#ffcf6a', 3.4, 'opacity=".75"')
  })
  const bulbs = many(22, i => {
    const row = i % 5,
      t = (Math.floor(i / 5) + 0.5) / 4.6,
      w = 90 + row * 88,
      x = 600 - w + t * 2 * w,
      y = 90 + row * 76 + Math.sin(t * Math.PI) * 34
    return bulb(x, y + 7, 5, ['#ff4f74', '#ffb520', '#42c8ff', '#76f470'][i % 4]!, i % 3 > 0)
  })
  const bauble = (x: number, y: number, s: number, c: string) =>
    line(`M${x} ${y - s}v-12`, '#ffdf9a', 2) +
    lit(
      lamp,
      1,
      oval(
        x,
        y,
        s,
        s,
        radial(x - s * 0.3, y - s * 0.4, s * 1.5, [0, light(c, 0.65)], [0.4, c], [1, dark(c, 0.55)]),
      ),
    ) +
    oval(x - s * 0.36, y - s * 0.44, s * 0.2, s * 0.13, '#ffffff', 'opacity=".9"') +
    rect(x - 4, y - s - 4, 8, 6, '#ffcf6a')
  const eyes = (x: number, y: number, k: number, turn: number, pupil = 0) =>
    group(
      `translate(${x} ${y}) rotate(${turn}) scale(${k})`,
      many(2, i => {
        const s = i ? 1 : -1
        return (
          glow(s * 19, 0, 44, '#ff2a3a', 0.7) +
          shape(soft(`${s * 5},5! ${s * 16},-11 ${s * 34},-12! ${s * 33},4 ${s * 20},10`), '#ff4a3a') +
          shape(soft(`${s * 9},4 ${s * 18},-7 ${s * 30},-8 ${s * 28},3 ${s * 19},7`), '#ffc04a') +
          oval(s * 19 + pupil, -1, 2.6, 6.6, '#2a0820')
        )
      }),
      shape(soft('-42,-14! -22,-18 -4,4! -20,-8'), '#0c2a2c'),
      shape(soft('42,-14! 22,-18 4,4! 20,-8'), '#0c2a2c'),
    )
  // ---- somebody lifts the lid from inside: nothing but ears, paws and two eyes ----
  const cosy = { from: 215, sun: '#ffe0a0', shade: '#1a0c30', lit: 0.9, dim: 0.9 },
    brown = '#a8683e'
  const ear = (s: 1 | -1) =>
    group(
      `translate(${454 + s * 112} 356) scale(${s} 1) rotate(${s > 0 ? 6 : -2})`,
      furry(
        { length: 9, seed: 3 + s, height: 0.6 },
        round(cosy, 9, shape(soft('-30,-14 20,-52 84,-80 142,-70 152,-34 118,4 62,26 0,24 -30,14'), brown)),
      ),
      round(cosy, 7, shape(soft('0,-6 32,-36 86,-60 126,-54 130,-32 102,-6 56,12 12,12'), '#f09a8c')),
      line('M12 2Q60-14 116-42M20 6Q60 2 94-10', '#c85c68', 2.2, 'opacity=".6"'),
    )
  const paw = (x: number) =>
    furry(
      { length: 8, seed: x, height: 0.6 },
      round(
        cosy,
        6,
        shape(
          soft(`${x - 24},380 ${x - 14},364 ${x + 12},364 ${x + 24},380 ${x + 20},404 ${x - 18},404`),
          brown,
        ),
      ),
    ) + many(3, k => round(cosy, 2, oval(x - 11 + k * 11, 404, 5.6, 8, '#d8a080')))
  const gap = 'M330 322L578 306L584 392H324Z'
  const creature =
    ear(-1) +
    ear(1) +
    shape(gap, '#160a1c') +
    clip(
      gap,
      glow(454, 356, 130, '#7a4028', 0.6),
      many(2, i => {
        const x = i ? 496 : 414
        return (
          oval(x, 354, 27, 30, '#241018') +
          oval(x, 354, 24, 27, radial(x, 362, 28, [0, '#e89a4a'], [0.55, '#8a4424'], [1, '#2c1018'])) +
          oval(x, 355, 13, 16, '#0c0610') +
          oval(x - 9, 342, 7.4, 8, '#ffffff') +
          oval(x + 8, 364, 3.6, 4, '#ffffff', 'opacity=".8"')
        )
      }),
      rect(320, 296, 270, 30, linear(0, 300, 0, 326, [0, '#160a1c'], [1, '#160a1c', 0])),
    )
  // ---- box, bow, lid, tissue ----
  const box =
    lit(
      lamp,
      3,
      shape(
        'M322 384H586L572 520H336Z',
        linear(322, 0, 586, 0, [0, '#f0485a'], [0.5, '#c8263e'], [1, '#7a1238']),
      ),
    ) +
    many(7, i => rect(338 + (i * 240) / 7, 392, 240 / 14, 126, '#fff0d8', 'opacity=".32"')) +
    rect(434, 384, 40, 136, linear(434, 0, 474, 0, [0, '#fff0a8'], [0.5, '#ffc83a'], [1, '#c87a1e'])) +
    lit(
      lamp,
      2,
      shape(soft('312,374! 380,382 454,378 530,384 596,372! 592,396! 454,402 316,396!'), '#e83a50'),
    )
  const lid = group(
    'translate(454 296) rotate(-4)',
    round(cosy, 8, rect(-152, -22, 304, 44, '#e8384e', 'rx="5"')),
    rect(-22, -22, 44, 44, linear(-22, 0, 22, 0, [0, '#fff0a8'], [0.5, '#ffc83a'], [1, '#c87a1e'])),
    round(
      cosy,
      6,
      shape(soft('0,-22! -24,-64 -72,-74 -84,-44 -46,-24'), '#ffd24a'),
      shape(soft('0,-22! 22,-68 74,-78 86,-46 48,-24'), '#ffbe2e'),
    ),
    round(cosy, 4, oval(0, -26, 15, 12, '#ffe27a')),
  )
  // Midnight has passed, and somebody has eaten.
  const clock = group(
    'translate(176 404)',
    blur(6, oval(4, 62, 62, 9, '#0c0824', 'opacity=".7"')),
    line('M-32 50L-42 64M32 50L42 64', '#c8a050', 8),
    round(
      cosy,
      5,
      oval(-30, -46, 21, 15, '#e8b850', 'transform="rotate(-32 -30 -46)"'),
      oval(30, -46, 21, 15, '#e8b850', 'transform="rotate(32 30 -46)"'),
    ),
    round(cosy, 9, oval(0, 8, 56, 56, '#3f9a8c')),
    oval(0, 8, 43, 43, '#fff6e0'),
    many(12, i => {
      const a = (i * Math.PI) / 6
      return line(
        `M${Math.sin(a) * 34} ${8 - Math.cos(a) * 34}L${Math.sin(a) * 39} ${8 - Math.cos(a) * 39}`,
        '#3a2440',
        i % 3 ? 2 : 4.4,
      )
    }),
    line('M0 8L1.4-16M0 8L15-20', '#3a2440', 5),
    oval(0, 8, 4.6, 4.6, '#e8384e'),
  )
  const bone = group(
    'translate(256 492) rotate(-14)',
    blur(5, oval(0, 16, 56, 8, '#0c0824', 'opacity=".6"')),
    round(cosy, 3, shape(soft('-60,-8 -52,-14 -44,-6 0,-5 0,6 -44,6 -52,14 -62,8 -56,0'), '#f4e8d0')),
    round(cosy, 7, shape(soft('-14,-9 10,-20 40,-20 58,-4 54,14 30,22 6,16 -12,9'), '#c87834')),
    shape(soft('36,-21! 46,-8 38,-2 50,6 44,19! 62,10 62,-8'), '#f0d0a0'),
  )
  const water = soft('626,488! 690,470 772,474 850,482 900,496 860,514 760,512 720,522 650,516 600,506')
  const tumbler = group(
    'translate(718 452) rotate(74)',
    shape(
      'M-30-62L-23 52Q0 58 23 52L30-62Q0-54-30-62Z',
      linear(-30, 0, 30, 0, [0, '#ffffff', 0.55], [0.4, '#a8d8ff', 0.2], [1, '#ffffff', 0.5]),
    ),
    oval(0, -62, 30, 8, '#cfeaff', 'opacity=".35"'),
    `<ellipse cx="0" cy="-62" rx="30" ry="8" fill="none" stroke="#ffffff" stroke-width="2.6" opacity=".9"/>`,
    line('M-30-62L-23 52Q0 58 23 52L30-62', '#ffffff', 2.4, 'opacity=".85"'),
    line('M-20-46L-16 34', '#ffffff', 4.4, 'opacity=".8"'),
    shape('M8 40Q24 20 27-44L24 50Q14 54 6 54Z', '#7ac8ff', 'opacity=".7"'),
  )
  return (
    rect(0, 0, W, 540, linear(0, 0, 0, 540, [0, '#1a1444'], [0.7, '#43265a'], [1, '#1c1036'])) +
    many(12, i => rect(i * 84, 0, 40, 430, '#2a1c54', 'opacity=".5"')) +
    // Night window with snow
    rect(44, 40, 176, 230, '#5a3448') +
    rect(56, 52, 152, 206, linear(0, 52, 0, 258, [0, '#1c2f7a'], [1, '#6a8ad0'])) +
    many(40, () => oval(60 + r() * 144, 56 + r() * 196, 1 + r() * 2, 1 + r() * 2, '#ffffff')) +
    line('M132 52V258M56 150H208', '#5a3448', 8) +
    shape(soft('48,258! 80,246 132,250 180,244 216,258!'), '#f0f4ff') +
    shape('M600-40L1050 440H150Z', '#0c2c34') +
    needles +
    garland +
    bulbs +
    bauble(760, 250, 24, '#ee2f4d') +
    bauble(880, 366, 26, '#ffb520') +
    bauble(664, 130, 18, '#3f9af0') +
    bauble(332, 330, 20, '#8b4be8') +
    bauble(792, 128, 15, '#3fc13f') +
    eyes(728, 178, 0.9, -8, 1) +
    eyes(856, 284, 1.12, 10, -2) +
    eyes(628, 66, 0.62, 5) +
    eyes(690, 336, 0.8, 14, -2) +
    rect(0, 424, W, 120, linear(0, 424, 0, 540, [0, '#a8603c'], [1, '#42203a'])) +
    many(7, i => line(`M0 ${434 + i * i * 2.6}H960`, '#5a2c38', 2, 'opacity=".6"')) +
    glow(300, 420, 330, '#ffb060', 0.5) +
    blur(7, oval(460, 522, 190, 13, '#0c0824', 'opacity=".8"')) +
    clock +
    bone +
    creature +
    box +
    paw(390) +
    paw(520) +
    lid +
    lit(lamp, 1.4, shape(water, linear(0, 470, 0, 520, [0, '#cfeeff', 0.85], [1, '#4a8ad8', 0.75]))) +
    line('M660 494Q730 482 800 490M700 506Q770 500 830 504', '#ffffff', 2.6, 'opacity=".8"') +
    tumbler +
    many(7, i => oval(604 + i * 12 - (i % 3) * 9, 476 - (i % 4) * 9, 3.4, 4.4, '#d8f2ff')) +
    spark(640, 480, 9) +
    spark(820, 488, 7) +
    vignette(0.55, '#070318')
  )
}
