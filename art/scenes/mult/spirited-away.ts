import { type Lamp, lit } from '../actors.ts'
import { limb } from '../folk.ts'
import {
  blur,
  clip,
  dark,
  dice,
  fog,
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
  rect,
  shape,
  sky,
  soft,
  stars,
  vignette,
  W,
} from '../kit.ts'
import { scatter } from '../toon.ts'

const lamp: Lamp = { from: [0, -1], rim: '#ffd890', shade: '#1a1240', edge: 1, depth: 0.55 }

const lantern = (x: number, y: number, s: number, color = '#ff6a3a') =>
  glow(x, y, s * 3.4, '#ff8a3a', 0.7) +
  line(`M${x} ${y - s * 2.1}V${y - s * 1.2}`, '#2a1424', 2) +
  oval(
    x,
    y,
    s * 0.92,
    s * 1.1,
    radial(x, y + s * 0.1, s * 1.2, [0, '#fff6c8'], [0.45, '#ffb45a'], [1, color]),
  ) +
  line(
    `M${x - s * 0.72} ${y - s * 0.6}H${x + s * 0.72}M${x - s * 0.92} ${y}H${x + s * 0.92}M${x - s * 0.72} ${y + s * 0.6}H${x + s * 0.72}`,
    color,
    s * 0.07,
    'opacity=".7"',
  ) +
  rect(x - s * 0.42, y - s * 1.26, s * 0.84, s * 0.22, '#3a1a28') +
  rect(x - s * 0.42, y + s * 1.04, s * 0.84, s * 0.22, '#3a1a28')

/** A huge pig on a stool, seen from behind and a little from the side, its snout (to the right) in a bowl; the shirt of the man or woman it was an hour ago bursts at the seams. */
const pig = (shirt: string, trousers: string, stripes = '') => {
  const skin = '#f2a89a',
    torso = soft('-74,-34 -86,-96 -74,-160 -34,-196 20,-196 62,-166 80,-104 74,-34 40,-14 -40,-14')
  return (
    rect(-34, -4, 10, 56, '#5a3028') +
    rect(24, -4, 10, 56, '#5a3028') +
    lit(
      lamp,
      2.4,
      shape(soft('-50,-14! 50,-14! 54,2! -54,2!'), '#8a4a34'),
      // Far arm, then the trousers' seat, the shirt and the bare fat between them.
      limb('56,-150 100,-132 118,-166', [44, 34, 24], mix(shirt, '#2a1a4a', 0.3)),
      oval(120, -170, 13, 12, skin),
      shape(torso, skin),
    ) +
    clip(
      torso,
      shape(soft('-100,-210! 100,-210! 96,-70! 40,-62 0,-66 -40,-60 -96,-72!'), shirt),
      stripes,
      line('M-84-70Q-40-58 0-64T92-70', dark(shirt, 0.3), 4),
    ) +
    line('M0-58q5-7 10 1M-2-196V-80', dark(shirt, 0.25), 3, 'opacity=".6"') +
    lit(lamp, 2, shape(soft('-80,-44! 0,-36 80,-44! 80,-24 68,-4 40,6 -40,6 -68,-4 -80,-24'), trousers)) +
    line('M0-36V2M-60-40V-30M60-40V-30', dark(trousers, 0.35), 3) +
    line('M4-40q-16-8-4-15t6 7t-16-10', dark(skin, 0.16), 4.4) +
    group(
      'translate(14 -222)',
      lit(
        lamp,
        2.2,
        shape(soft('-54,14 -52,-22 -26,-44 12,-46 40,-26 70,-8 78,10 70,26 40,34 6,44 -30,40'), skin),
        shape(soft('62,-12 80,-14 88,4 82,24 66,26 60,8'), light(skin, 0.2)),
        shape(soft('-46,-28! -66,-62 -50,-72 -18,-56 -6,-38!'), dark(skin, 0.12)),
        shape(soft('10,-44! 18,-78 36,-80 44,-54 38,-28!'), skin),
      ),
      oval(76, 0, 2.4, 4, '#8a3a44') + oval(78, 12, 2.4, 4, '#8a3a44'),
      oval(38, -12, 3.8, 4.4, '#2a1020'),
      oval(37, -13.5, 1.3, 1.5, '#fff'),
      line('M28-23Q38-28 47-20', dark(skin, 0.4), 3),
      line('M68 26Q50 34 34 26', '#a84a54', 3),
    ) +
    lit(
      lamp,
      1.6,
      shape(soft('78,-198! 150,-204! 140,-176 120,-168 98,-172'), '#5a8ac8'),
      oval(100, -204, 14, 10, '#fff2dc'),
      oval(124, -208, 15, 11, '#fff2dc'),
    ) +
    lit(lamp, 2, limb('-66,-156 -104,-110 -80,-76', [48, 38, 24], shirt), oval(-76, -72, 13, 12, skin))
  )
}

/** Lanterns are lit in an empty street: a girl drops back in horror, for on the stools of the cook-shop, between towers of bowls, two huge pigs eat in her parents' clothes. */
export default function cookShop(): string {
  const r = dice(2001)
  // ---- the far end of the street: a bathhouse like a lit mountain, and shadows that walk ----
  const storey = (y: number, w: number, h: number) =>
    rect(150 - w / 2, y, w, h, linear(0, y, 0, y + h, [0, '#7a2f3a'], [1, '#c8503a'])) +
    many(Math.floor(w / 15), i =>
      rect(150 - w / 2 + 6 + i * 15, y + 6, 8, h - 12, r() < 0.8 ? '#ffd87a' : '#8a3a3a'),
    ) +
    shape(
      soft(
        `${150 - w / 2 - 20},${y + 4}! ${150 - w / 2},${y - 6} ${150 - w / 3},${y - 16}! ${150 + w / 3},${y - 16}! ${150 + w / 2},${y - 6} ${150 + w / 2 + 20},${y + 4}! 150,${y}`,
      ),
      '#1f4a5a',
    ) +
    line(`M${150 - w / 2 - 20} ${y + 4}L150 ${y}L${150 + w / 2 + 20} ${y + 4}`, '#ffb85a', 1.8)
  const bathhouse =
    glow(150, 190, 250, '#ff8a4a', 0.6) +
    rect(196, 56, 13, 90, '#3a2a4a') +
    blur(
      6,
      shape(
        soft('198,56 190,30 210,10 236,14 250,-10 280,-4 262,26 226,40 210,56'),
        '#8a7aa8',
        'opacity=".6"',
      ),
    ) +
    storey(104, 66, 26) +
    storey(146, 110, 30) +
    storey(192, 150, 34) +
    storey(242, 196, 44)
  const ghost = (x: number, y: number, s: number) =>
    shape(
      soft(
        `${x - s * 0.26},${y}! ${x - s * 0.3},${y - s * 0.6} ${x},${y - s} ${x + s * 0.3},${y - s * 0.6} ${x + s * 0.26},${y}!`,
      ),
      '#1a1434',
      'opacity=".55"',
    ) +
    oval(x - s * 0.08, y - s * 0.74, s * 0.035, s * 0.05, '#ffe8b0') +
    oval(x + s * 0.08, y - s * 0.74, s * 0.035, s * 0.05, '#ffe8b0')

  // ---- the counter and what is on it ----
  const bowl = (x: number, y: number, s: number, c: string) =>
    lit(
      lamp,
      1.4,
      shape(
        soft(`${x - s},${y - s * 0.5}! ${x + s},${y - s * 0.5}! ${x + s * 0.5},${y} ${x - s * 0.5},${y}`),
        c,
      ),
    )
  const dumplings = (x: number, y: number) =>
    many(9, i => {
      const row = i < 4 ? 0 : i < 7 ? 1 : 2,
        k = i - [0, 4, 7][row]!
      return lit(lamp, 1.3, oval(x - 36 + row * 12 + k * 24, y - 12 - row * 17, 15, 12, '#fff2dc'))
    }) +
    shape(soft(`${x - 60},${y - 6}! ${x + 60},${y - 6}! ${x + 40},${y + 4} ${x - 40},${y + 4}`), '#3f6aa8')
  const roast = (x: number, y: number) =>
    shape(soft(`${x - 56},${y - 5}! ${x + 56},${y - 5}! ${x + 36},${y + 4} ${x - 36},${y + 4}`), '#e8e4f0') +
    lit(
      lamp,
      2,
      shape(
        soft(`${x - 42},${y - 8} ${x - 34},${y - 40} ${x},${y - 50} ${x + 32},${y - 36} ${x + 40},${y - 8}`),
        radial(x - 8, y - 38, 60, [0, '#ffb05a'], [0.6, '#c8602a'], [1, '#7a3020']),
      ),
      limb(`${x + 22},${y - 22} ${x + 50},${y - 40}`, [24, 10], '#c8682c'),
    ) +
    oval(x + 54, y - 43, 6, 6, '#fff2dc')
  const steam = (x: number, y: number, s: number) =>
    blur(
      7,
      line(`M${x} ${y}q${-s * 0.3} ${-s * 0.4} 0 ${-s * 0.7}t0 ${-s * 0.7}`, '#fff0dc', 12, 'opacity=".45"'),
    )

  // ---- the girl, from behind: she steps back, hands up ----
  const skin = '#f4c8a4',
    tee = soft('-30,-148 -12,-158 12,-158 30,-148 34,-116 32,-80! -32,-80! -34,-116')
  const girl = group(
    'translate(262 520) scale(1.5)',
    blur(4, oval(0, 2, 50, 7, '#140a28', 'opacity=".6"')),
    lit(
      { ...lamp, from: [0.7, -0.7] },
      1.6,
      limb('-14,-56 -24,-30 -20,-4', [15, 13, 11], skin),
      limb('14,-56 12,-28 20,-2', [15, 13, 11], skin),
      shape(soft('-34,4 -26,-8 -12,-6 -10,4'), '#f4c83a'),
      shape(soft('10,6 14,-6 28,-6 34,6'), '#f4c83a'),
      shape(soft('-32,-84! 32,-84! 36,-46! 4,-44! 0,-58 -4,-44! -36,-46!'), '#d86a78'),
      limb('-28,-142 -52,-126 -58,-158', [15, 12, 10], skin),
      limb('28,-142 54,-128 62,-160', [15, 12, 10], skin),
      oval(-58, -164, 7, 8, skin),
      oval(62, -166, 7, 8, skin),
      shape(tee, '#f0f4ee'),
      limb('-28,-146 -42,-136', [20, 18], '#f0f4ee'),
      limb('28,-146 42,-136', [20, 18], '#f0f4ee'),
    ),
    clip(tee, rect(-40, -132, 80, 13, '#5aa06a'), rect(-40, -106, 80, 7, '#5aa06a')),
    lit(
      { ...lamp, from: [0.7, -0.7] },
      1.6,
      rect(-7, -168, 14, 14, skin),
      oval(-28, -188, 5, 7, skin) + oval(28, -188, 5, 7, skin),
      shape(soft('-30,-186 -28,-212 0,-226 28,-212 30,-186 20,-168 0,-162 -20,-168'), '#5a3628'),
      shape(soft('-8,-206 8,-206 16,-180 10,-142 -2,-128 -12,-146 -14,-180'), '#6a4230'),
    ),
    rect(-8, -204, 16, 7, '#a86ac8', 'rx="3"'),
    line('M-2-194Q4-166-1-138M6-196Q12-168 5-146', '#8a5a40', 2, 'opacity=".7"'),
  )
  const post = (x: number) =>
    rect(x, 60, 18, 330, linear(x, 0, x + 18, 0, [0, '#e8583a'], [0.4, '#b8302c'], [1, '#6a1a2c']))
  return (
    sky([0, '#1a1a56'], [0.3, '#3a3084'], [0.55, '#a0508a'], [0.68, '#ff9a6a']) +
    stars(2, 90, 200) +
    bathhouse +
    fog(292, 40, '#ffb07a', 0.5) +
    // Dark house fronts down the left side.
    shape('M-10 130L70 190V330L-10 400Z', '#24184a') +
    shape('M-20 126L84 186V200L-20 150Z', '#163a4a') +
    many(3, i => rect(6 + i * 22, 236 + i * 3, 12, 34 - i * 4, '#ffb85a', 'opacity=".8"')) +
    shape(
      soft('-20,330! 200,296 420,300 980,330! 980,560! -20,560!'),
      linear(0, 296, 0, H, [0, '#9a5a7a'], [0.4, '#4a3068'], [1, '#201444']),
    ) +
    many(26, i =>
      oval(40 + r() * 620, 320 + (i / 26) * 210, 12 + i * 1.5, 2.4 + i * 0.16, '#ffb07a', 'opacity=".16"'),
    ) +
    ghost(118, 330, 70) +
    ghost(184, 326, 58) +
    ghost(66, 346, 84) +
    // ---- the shop ----
    rect(430, 70, 540, 320, linear(0, 70, 0, 390, [0, '#5a2430'], [1, '#c8643a'])) +
    glow(700, 190, 330, '#ffc86a', 0.95) +
    many(
      8,
      i =>
        rect(446 + i * 66, 112, 52, 62, ['#fff2d0', '#ffe0a8'][i % 2]!, 'opacity=".85"') +
        line(
          `M${459 + i * 66} ${126 + (i % 3) * 6}h26M${[472, 466, 478][i % 3]! + i * 66} 120v44M${460 + i * 66} ${150 - (i % 4) * 4}${['q12 -6 24 10', 'h25', 'l12 12l12-12', 'q14 12 25 0'][i % 4]}`,
          '#8a2a2c',
          4,
        ),
    ) +
    many(
      11,
      i =>
        bowl(452 + i * 48, 222, 15, ['#e8e4f0', '#5a8ac8', '#e87a5a'][i % 3]!) +
        bowl(452 + i * 48, 212, 15, ['#5a8ac8', '#e8e4f0', '#f0c060'][i % 3]!),
    ) +
    rect(430, 222, 540, 8, '#7a3428') +
    post(430) +
    post(936) +
    shape(
      soft('396,74! 450,48 470,18! 960,18! 990,48 990,74! 700,66'),
      linear(0, 18, 0, 74, [0, '#2a6a6a'], [1, '#123a4a']),
    ) +
    many(17, i => line(`M${478 + i * 30} 20L${440 + i * 34} 70`, '#0e2c3c', 3)) +
    line('M396 74Q700 66 990 74', '#ffc86a', 4) +
    many(6, i => lantern(486 + i * 88, 104, 17, ['#ff5a3a', '#ffb03a'][i % 2])) +
    rect(430, 328, 540, 16, linear(0, 328, 0, 344, [0, '#f0a860'], [1, '#a8542e'])) +
    rect(430, 344, 540, 110, linear(0, 344, 0, 454, [0, '#7a2f2c'], [1, '#3a1530'])) +
    many(9, i => line(`M${446 + i * 60} 350V448`, '#4a1a2a', 3)) +
    roast(566, 328) +
    dumplings(738, 328) +
    roast(890, 328) +
    many(6, i => bowl(648, 326 - i * 12, 18, ['#e8e4f0', '#5a8ac8', '#e87a5a'][i % 3]!)) +
    many(8, i => bowl(826 + (i > 5 ? 5 : 0), 326 - i * 12, 18, ['#5a8ac8', '#f0c060', '#e8e4f0'][i % 3]!)) +
    steam(560, 270, 70) +
    steam(742, 270, 80) +
    group('translate(546 470) scale(1.02)', pig('#f2ead8', '#4a5a7a')) +
    group(
      'translate(772 474) scale(1.06)',
      pig(
        '#e8a0a8',
        '#5a4a6a',
        many(6, i => line(`M-100 ${-196 + i * 22}H100`, '#fff0ea', 5)),
      ),
    ) +
    // What has fallen from the counter.
    lit(
      lamp,
      1.5,
      shape(soft('676,516! 712,506! 708,528 690,534'), '#e8e4f0'),
      shape(soft('446,500! 482,508! 470,526 452,520'), '#5a8ac8'),
    ) +
    oval(734, 522, 13, 10, '#fff2dc') +
    oval(500, 522, 12, 9, '#fff2dc') +
    girl +
    lantern(60, 96, 30) +
    scatter(4, 40, q =>
      oval(
        q() * W,
        q() * H,
        1.2 + q() * 2,
        1.2 + q() * 2,
        '#ffd890',
        `opacity="${(0.3 + q() * 0.5).toFixed(2)}"`,
      ),
    ) +
    vignette(0.5, '#0e0828')
  )
}
