import { type Lamp, lit } from '../actors.ts'
import {
  blur,
  bulb,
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
import { both } from '../props.ts'
import { spark } from '../toon.ts'

/** A furry little creature with huge ears peeps from a Christmas box beside a tipped glass of water; in the dark tree red eyes glow. */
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
  // ---- the little one: brown patches on white fur, ears like sails ----
  const brown = '#a8623a',
    cream = '#fff0dc',
    fur = (x: number, y: number, rx: number, ry: number, n: number, c: string, l = 1.14) =>
      many(n, i => {
        const a = (i / n) * 6.283 + r() * 0.06
        return shape(
          `M${x + Math.cos(a - 0.12) * rx * 0.95} ${y + Math.sin(a - 0.12) * ry * 0.95}L${x + Math.cos(a + 0.04) * rx * l} ${y + Math.sin(a + 0.04) * ry * l}L${x + Math.cos(a + 0.12) * rx * 0.95} ${y + Math.sin(a + 0.12) * ry * 0.95}Z`,
          c,
        )
      })
  const ear = (s: number) =>
    lit(
      lamp,
      2.4,
      shape(
        soft(
          `${s * 56},-18! ${s * 92},-76 ${s * 160},-98 ${s * 204},-76 ${s * 196},-36 ${s * 152},10 ${s * 100},34 ${s * 60},30!`,
        ),
        linear(s * 56, 0, s * 200, 0, [0, brown], [1, '#7a3f30']),
      ),
    ) +
    shape(
      soft(
        `${s * 70},-8! ${s * 104},-58 ${s * 156},-78 ${s * 186},-64 ${s * 178},-36 ${s * 142},-2 ${s * 100},18 ${s * 72},16!`,
      ),
      radial(s * 90, 0, 110, [0, '#e87a74'], [1, '#ffc8ac']),
    ) +
    line(
      `M${s * 78} 6Q${s * 120} -26 ${s * 172} -58M${s * 82} 12Q${s * 124} -4 ${s * 160} -24`,
      '#d86a6c',
      2.4,
      'opacity=".6"',
    )
  const creature = group(
    'translate(452 262) scale(1.12)',
    ear(-1),
    ear(1),
    lit(lamp, 2.4, fur(0, 92, 66, 60, 40, cream) + oval(0, 92, 68, 62, cream)),
    lit(
      lamp,
      2.6,
      fur(0, 8, 76, 66, 62, brown) +
        oval(0, 8, 78, 67, radial(-20, -22, 110, [0, '#d8945a'], [0.55, brown], [1, '#6a3030'])),
    ),
    fur(0, 24, 56, 44, 44, cream, 1.12) + shape(both('0,-54 14,-44 20,-14 58,4 56,40 30,64 0,70'), cream),
    shape(both('0,-56 10,-50 9,-24 0,-14'), cream),
    many(2, i => {
      const s = i ? 1 : -1
      return (
        lit(lamp, 1, oval(s * 30, 4, 20, 21, '#4a2420')) +
        oval(
          s * 30,
          4,
          17.4,
          18.6,
          radial(s * 30, 10, 19, [0, '#c87a3a'], [0.6, '#7a3a24'], [1, '#2c1420']),
        ) +
        oval(s * 30, 5, 9.4, 11, '#1a0c18') +
        oval(s * 30 - 6, -3, 5.4, 6, '#ffffff') +
        oval(s * 30 + 6, 11, 2.6, 2.8, '#ffffff', 'opacity=".8"') +
        line(`M${s * 14} -19Q${s * 32} -30 ${s * 50} -14`, '#6a3028', 4)
      )
    }),
    shape(both('0,20 11,22 8,30 0,34'), '#e8707a'),
    line('M0 34V41M-19 42Q-9 52 0 41Q9 52 19 42', '#7a3838', 2.8),
    // Small paws on the edge of the box
    many(2, i => {
      const s = i ? 1 : -1
      return (
        lit(lamp, 1.6, fur(s * 54, 104, 19, 14, 18, brown) + oval(s * 54, 104, 20, 15, brown)) +
        many(3, k => oval(s * 54 - 11 + k * 11, 112, 5.4, 7, '#c88a6a'))
      )
    }),
  )
  // ---- box, bow, lid, tissue ----
  const stripes = (x: number, y: number, w: number, h: number) =>
    many(7, i => rect(x + i * (w / 7) + 4, y, w / 14, h, '#fff0d8', 'opacity=".32"'))
  const box =
    lit(
      lamp,
      3,
      shape(
        'M322 384H586L572 520H336Z',
        linear(322, 0, 586, 0, [0, '#f0485a'], [0.5, '#c8263e'], [1, '#7a1238']),
      ),
    ) +
    stripes(334, 392, 240, 126) +
    rect(434, 384, 40, 136, linear(434, 0, 474, 0, [0, '#fff0a8'], [0.5, '#ffc83a'], [1, '#c87a1e'])) +
    lit(
      lamp,
      2,
      shape(soft('312,374! 380,382 454,378 530,384 596,372! 592,396! 454,402 316,396!'), '#e83a50'),
    )
  const lid = group(
    'translate(214 462) rotate(-24)',
    blur(5, rect(-100, 18, 210, 22, '#0c0824', 'opacity=".7"')),
    lit(lamp, 2.4, rect(-108, -10, 216, 34, linear(0, -10, 0, 24, [0, '#ff6a70'], [1, '#a81c3e']), 'rx="4"')),
    rect(-20, -10, 40, 34, '#ffc83a'),
    lit(
      lamp,
      1.8,
      shape(soft('0,-10! -18,-46 -56,-52 -62,-26 -34,-10'), '#ffd24a'),
      shape(soft('0,-10! 16,-50 54,-58 62,-30 36,-10'), '#ffbe2e'),
      oval(0, -13, 12, 10, '#ffe27a'),
    ),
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
    eyes(262, 372, 0.66, -10, 3) +
    rect(0, 424, W, 120, linear(0, 424, 0, 540, [0, '#a8603c'], [1, '#42203a'])) +
    many(7, i => line(`M0 ${434 + i * i * 2.6}H960`, '#5a2c38', 2, 'opacity=".6"')) +
    glow(300, 420, 330, '#ffb060', 0.5) +
    blur(7, oval(460, 522, 190, 13, '#0c0824', 'opacity=".8"')) +
    lid +
    shape(
      soft('330,386! 316,356 352,366 366,336 398,362 430,340 470,364 506,338 530,364 566,346 574,384!'),
      '#fff4e8',
    ) +
    shape(soft('330,386! 340,370 380,378 420,362 470,380 520,364 580,384!'), '#e8d0d8') +
    creature +
    box +
    lit(lamp, 1.4, shape(water, linear(0, 470, 0, 520, [0, '#cfeeff', 0.85], [1, '#4a8ad8', 0.75]))) +
    line('M660 494Q730 482 800 490M700 506Q770 500 830 504', '#ffffff', 2.6, 'opacity=".8"') +
    tumbler +
    many(7, i => oval(604 + i * 12 - (i % 3) * 9, 476 - (i % 4) * 9, 3.4, 4.4, '#d8f2ff')) +
    spark(640, 480, 9) +
    spark(820, 488, 7) +
    vignette(0.55, '#070318')
  )
}
