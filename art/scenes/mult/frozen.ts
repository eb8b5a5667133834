import { type Lamp, lit } from '../actors.ts'
import {
  blur,
  cloud,
  dark,
  dice,
  glow,
  group,
  light,
  line,
  linear,
  mix,
  mountain,
  oval,
  type Pt,
  points,
  poly,
  rect,
  ribbon,
  shape,
  sky,
  soft,
  stars,
  vignette,
} from '../kit.ts'
import { fade, scatter, snow, spark } from '../toon.ts'

const dawn: Lamp = { from: [0.8, -0.6], rim: '#fff0f6', shade: '#2a2f8a', edge: 1, depth: 0.5 }

/** At daybreak in the mountains a woman with a thick fair plait builds stairs of ice across a gorge to her crystal palace. */
export default function iceStairs(): string {
  /** A column of ice with a broken tip: a bright, a middle and a dark face. */
  const crystal = (x: number, y: number, w: number, h: number, c = '#8fdcff') =>
    shape(
      poly([
        [x - w, y],
        [x - w, y - h * 0.8],
        [x - w * 0.2, y - h],
        [x - w * 0.2, y],
      ]),
      linear(0, y - h, 0, y, [0, light(c, 0.4)], [1, dark(c, 0.25)]),
    ) +
    shape(
      poly([
        [x - w * 0.2, y],
        [x - w * 0.2, y - h],
        [x + w * 0.5, y - h * 0.84],
        [x + w * 0.5, y],
      ]),
      linear(0, y - h, 0, y, [0, '#ffffff'], [0.5, mix(c, '#ffd0ec', 0.5)], [1, c]),
    ) +
    shape(
      poly([
        [x + w * 0.5, y],
        [x + w * 0.5, y - h * 0.84],
        [x + w, y - h * 0.74],
        [x + w, y],
      ]),
      linear(0, y - h, 0, y, [0, '#ffb8dc'], [1, mix(c, '#4a4ac0', 0.45)]),
    ) +
    line(`M${x - w * 0.2} ${y - h}V${y}M${x + w * 0.5} ${y - h * 0.84}V${y}`, '#ffffff', 1.2, 'opacity=".7"')
  const palace =
    glow(0, -90, 190, '#a8f0ff', 0.95) +
    [
      [-78, 62, 9],
      [84, 74, 9],
      [-56, 108, 13],
      [62, 126, 13],
      [-30, 168, 15],
      [34, 186, 14],
      [0, 262, 15],
      [-70, 44, 12],
      [74, 50, 14],
      [-44, 70, 14],
      [48, 78, 14],
      [-18, 112, 15],
      [20, 118, 15],
    ]
      .map(([x, h, w]) => crystal(x!, 8, w!, h!))
      .join('') +
    shape('M-17 8V-34L0-60L17-34V8Z', '#3f6ad0') +
    shape('M-11 8V-30L0-48L11-30V8Z', linear(0, -48, 0, 8, [0, '#ffffff'], [1, '#fff0b8'])) +
    spark(0, -256, 20)

  // ---- the flight of stairs: from the ledge at the left up to the palace gate ----
  const at = (t: number): Pt => [250 + 470 * t ** 0.92, 470 - 214 * t ** 1.02 - Math.sin(t * Math.PI) * 8],
    n = 17
  const stairs = Array.from({ length: n }, (_, i) => n - 1 - i)
    .map(i => {
      const t = i / (n - 1),
        [x, y] = at(t),
        w = 128 - 96 * t ** 0.75,
        h = 26 - 17 * t,
        d = 34 - 24 * t
      return (
        shape(
          poly([
            [x - w, y],
            [x + w, y],
            [x + w + d, y - h * 0.62],
            [x - w + d, y - h * 0.62],
          ]),
          linear(x - w, 0, x + w, 0, [0, '#8fe4ff'], [0.6, '#f4ffff'], [1, '#ffd0ea']),
        ) +
        shape(
          poly([
            [x - w, y],
            [x + w, y],
            [x + w, y + h],
            [x - w, y + h],
          ]),
          linear(x - w, 0, x + w, 0, [0, '#3f8ce0'], [0.5, '#7fd4fa'], [1, '#a8a0f0']),
          'opacity=".94"',
        ) +
        line(`M${x - w} ${y}H${x + w}`, '#ffffff', 2.6 - t * 1.4) +
        line(
          `M${x - w * 0.7} ${y + h * 0.25}l${w * 0.3} ${h * 0.4}M${x + w * 0.2} ${y + h * 0.2}l${w * 0.24} ${h * 0.5}`,
          '#ffffff',
          1.4,
          'opacity=".5"',
        )
      )
    })
    .join('')
  const rail = (s: 1 | -1) => {
    const pts = Array.from({ length: 9 }, (_, i): Pt => {
      const t = i / 8,
        [x, y] = at(t),
        w = 128 - 96 * t ** 0.75
      return [x + s * w + (s > 0 ? 14 - 8 * t : 6), y - 66 + 44 * t]
    })
    const posts = pts.map(([x, y], i) =>
      shape(
        ribbon(
          [
            [x, y + 66 - i * 5.6],
            [x, y + 30 - i * 2],
            [x, y],
          ],
          [11 - i, 4, 9 - i * 0.8],
          8,
        ),
        '#bff0ff',
        'opacity=".85"',
      ),
    )
    return (
      posts.join('') +
      shape(ribbon(pts, [15, 5], 20, true), linear(250, 0, 720, 0, [0, '#c8f4ff'], [1, '#ffe0f0'])) +
      spark(pts[0]![0], pts[0]![1], 20, '#ffffff', 'opacity=".9"')
    )
  }

  const hair = '#f8dc94'
  const plait = Array.from({ length: 7 }, (_, i) => {
    const y = -158 + i * 12,
      w = 10.5 - Math.abs(i - 2) * 0.9,
      x = -5 - i * 1.2
    return (
      shape(soft(`${x - w},${y - 2} ${x},${y - 8} ${x + 1},${y + 6} ${x - 3},${y + 10}`), hair) +
      shape(soft(`${x + w},${y - 2} ${x},${y - 8} ${x - 1},${y + 6} ${x + 3},${y + 10}`), dark(hair, 0.12)) +
      line(`M${x - w + 2} ${y}L${x} ${y + 7}L${x + w - 2} ${y}`, '#c0924a', 1.4)
    )
  }).join('')
  const woman =
    fade(
      0.62,
      shape(
        soft('-15,-146 14,-146 20,-100 18,-50 0,6 -60,34 -150,44! -118,14 -70,-40 -34,-100'),
        linear(-110, 40, 10, -140, [0, '#ffffff', 0.3], [0.5, '#a8ecff'], [1, '#e8fcff']),
      ),
    ) +
    scatter(3, 26, q => {
      const t = q()
      return spark(-20 - t * 90 + q() * 24, -90 + t * 118, 2 + q() * 4)
    }) +
    lit(
      dawn,
      2.2,
      shape(ribbon(points('-13,-141 -36,-122 -60,-126'), [13, 10, 7], 12, true), '#b89ae8') +
        shape(soft('-58,-131 -70,-134 -76,-128 -68,-122 -58,-122'), '#f6c8a8'),
      shape(
        soft(
          '-15,-150! -18,-128 -12,-106 -20,-76 -32,-20 -44,12! 36,12! 26,-24 20,-76 12,-106 18,-128 15,-150! 0,-146',
        ),
        linear(0, -150, 0, 12, [0, '#c8a8f0'], [0.35, '#8a5ac8'], [1, '#4a2f94']),
      ),
      line('M-12-106Q0-100 12-106M-4-98Q-16-40-18 8M6-98Q10-40 14 8', '#e8d8ff', 1.6, 'opacity=".8"'),
      shape(soft('-6,-166 7,-166 9,-148 16,-146 0,-138 -16,-146 -8,-148'), '#f0c0a0'),
      shape(ribbon(points('13,-141 38,-156 64,-180'), [13, 10, 7], 12, true), '#c8b0f0') +
        shape(soft('60,-182 68,-194 80,-200 78,-190 72,-180 66,-174'), '#f8d0b0'),
      oval(-18, -174, 3, 5, '#f0c0a0'),
      oval(20, -174, 3, 5, '#f0c0a0'),
      shape(soft('-19,-170 -17,-190 -6,-200 8,-200 19,-190 21,-170 12,-157 -10,-157'), hair),
      line('M-10-190Q4-178 0-162M10-194Q12-178 4-162M-15-178Q-6-168-2-162', '#c0924a', 1.4, 'opacity=".8"'),
      plait,
    )
  const snowman =
    lit(
      dawn,
      2,
      oval(0, -18, 23, 20, '#f4faff'),
      oval(0, -46, 15, 14, '#f4faff'),
      oval(0, -70, 15, 17, '#f4faff'),
    ) +
    line('M13-48L34-66L40-62M34-66L36-75M-13-48L-32-56L-38-52M-32-56L-36-64', '#5a3a44', 2.6) +
    line('M-2-86L-6-98M1-87L2-100M4-86L10-96', '#5a3a44', 2) +
    shape(soft('8,-75! 34,-69! 8,-65!'), '#ff9a3a') +
    oval(5, -78, 1.8, 2.6, '#2a2040') +
    oval(12, -78, 1.5, 2.4, '#2a2040') +
    oval(4, -44, 2, 2, '#2a2040') +
    oval(5, -28, 2.2, 2.2, '#2a2040')

  const r = dice(8)
  return (
    sky([0, '#1c2468'], [0.22, '#4a3fa0'], [0.42, '#c468b0'], [0.58, '#ffb0a8'], [0.7, '#ffe0c0']) +
    stars(6, 110, 190) +
    cloud(150, 170, 330, '#e88ac0', '#6a4aa8', 3, 0.75) +
    cloud(450, 110, 210, '#b878c8', '#5a48a4', 7, 0.5) +
    glow(900, 320, 360, '#fff0c0', 0.95) +
    [
      [560, 380, 170, 330],
      [60, 380, 190, 360],
      [300, 390, 150, 300],
      [930, 400, 190, 330],
    ]
      .map(([x, y, h, w], i) => mountain(x!, y!, h!, w!, '#f4b8d4', '#9a7cc8', i + 3))
      .join('') +
    [
      [190, 470, 220, 430],
      [460, 480, 170, 380],
    ]
      .map(([x, y, h, w], i) => mountain(x!, y!, h!, w!, '#c8b0ec', '#5f5cb8', i + 9))
      .join('') +
    rect(0, 400, 960, 140, linear(0, 400, 0, 540, [0, '#a8a0e4'], [1, '#8fa4f0'])) +
    blur(12, rect(-40, 380, 1040, 50, '#b8a8e8')) +
    // The palace's own peak, then the gorge full of blue mist.
    shape(
      soft(
        '560,560! 610,400! 650,340! 668,282! 700,262 790,262 822,286! 850,350! 900,390! 980,450! 980,560!',
      ),
      linear(600, 0, 940, 0, [0, '#4a5cc0'], [0.5, '#8fa4ec'], [1, '#e8c8ec']),
    ) +
    shape(soft('640,300! 700,258 790,258 830,300! 800,292 780,330! 756,290 730,320! 704,286'), '#ffffff') +
    shape(
      'M704 300L650 400L668 560H560L612 400L652 340L668 290ZM756 300L730 380L756 450L736 560H690L716 440L700 370ZM812 300L790 400L826 480L810 560H770L786 470L764 400Z',
      '#3a46ac',
      'opacity=".35"',
    ) +
    shape('M830 300L850 350L900 390L980 450V560H900L880 450L840 390Z', '#ffe0f0', 'opacity=".4"') +
    group('translate(744 264) scale(.86)', palace) +
    blur(
      14,
      ...Array.from({ length: 8 }, (_, i) =>
        oval(i * 140, 520 + r() * 20, 120, 44, '#a8b8f4', 'opacity=".75"'),
      ),
    ) +
    rail(1) +
    stairs +
    // The ledge on which she began.
    shape(
      soft('-20,398! 40,390 120,420 190,462 260,486 330,500 346,520! 300,560! -20,560!'),
      linear(0, 390, 0, 540, [0, '#ffffff'], [0.35, '#d8e4ff'], [1, '#5f7ad8']),
    ) +
    shape(soft('-20,470! 80,460 170,500 250,530 300,560! -20,560!'), '#4a5cc0', 'opacity=".35"') +
    rail(-1) +
    group('translate(330 452) scale(1.22)', woman) +
    // Magic runs ahead of her hand.
    shape(
      ribbon(points('426,212 470,166 530,186 580,150 640,160'), [3, 12, 9, 5, 1], 24),
      '#ffffff',
      'opacity=".55"',
    ) +
    glow(428, 212, 60, '#ffffff', 0.9) +
    scatter(14, 44, q => {
      const t = q(),
        x = 424 + t * 270,
        y = 208 - Math.sin(t * 2.6) * 44 + (q() - 0.5) * (24 + t * 90)
      return spark(x, y, 3 + q() ** 3 * 15, q() < 0.5 ? '#ffffff' : '#bff4ff')
    }) +
    group('translate(104 424) scale(1.12)', snowman) +
    snow(9, 120, 0.8) +
    vignette(0.45, '#141a5a')
  )
}
