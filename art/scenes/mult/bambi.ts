import { type Lamp, lit } from '../actors.ts'
import {
  blur,
  clip,
  dice,
  fog,
  group,
  H,
  line,
  linear,
  many,
  mix,
  oval,
  pine,
  points,
  rect,
  ribbon,
  shape,
  sky,
  soft,
  sun,
  vignette,
} from '../kit.ts'
import { bareTree } from '../props.ts'
import { scatter, snow, spark } from '../toon.ts'

const dawn: Lamp = { from: [0.55, -0.83], rim: '#fff0c0', shade: '#4a3a7a', edge: 1, depth: 0.5 }
const coat = '#c8804a',
  far = '#9a5c3c',
  cream = '#ffeccc'

/** A leg from the body to the hoof; what lies on the ice gets a pale inner side. */
const leg = (at: string, widths: number[], color: string, turn: number) => {
  const way = points(at),
    [x, y] = way.at(-1)!
  return (
    shape(ribbon(way, widths, 22, true), color) +
    way
      .slice(1, -1)
      .map(([px, py], i) => oval(px, py, widths[i + 1]! * 0.5, widths[i + 1]! * 0.5, color))
      .join('') +
    group(`translate(${x} ${y}) rotate(${turn})`, shape(soft('-5,-6! 6,-6! 9,3 4,8 -5,7'), '#3a2436'))
  )
}
/** A fawn seen from the side, 430 long: the hind legs still stand, the forelegs have slid away on the ice. */
const fawn = () => {
  const body = soft(
      '-128,-104 -118,-134 -86,-146 -44,-134 4,-108 50,-92 84,-72 88,-40 66,-22 30,-20 -12,-36 -56,-58 -96,-68 -122,-82',
    ),
    neck = ribbon(points('52,-64 84,-92 104,-128'), [64, 44, 34], 14)
  return (
    leg('-108,-96 -146,-66 -166,-34 -206,-4', [44, 18, 10, 9], far, 30) +
    leg('62,-46 108,-26 156,-16 212,-8', [34, 15, 10, 9], far, -70) +
    lit(
      dawn,
      2,
      shape(soft('-124,-128 -140,-152 -150,-158 -152,-146 -142,-124 -128,-112'), '#fff8ea'),
      shape(soft('-122,-132 -136,-154 -148,-160 -138,-140 -124,-120'), coat),
      leg('-104,-100 -76,-64 -100,-32 -86,-2', [52, 22, 11, 10], coat, 0),
      shape(body, coat),
      shape(neck, coat),
      leg('56,-40 70,-8 44,18 -8,40', [38, 17, 11, 10], coat, 74),
    ) +
    clip(
      body,
      shape(soft('-110,-70 -40,-46 20,-26 80,-20 70,10! -120,-20!'), cream, 'opacity=".85"'),
      many(15, i => {
        const t = (i % 8) / 7,
          row = i >> 3
        return oval(
          -98 + t * 150 + row * 9,
          -128 + t * 50 + row * 22,
          6 - row,
          4.6 - row * 0.6,
          '#fff4dc',
          `transform="rotate(16 ${-98 + t * 150} ${-128 + t * 50})"`,
        )
      }),
    ) +
    // The head looks at the rabbit; the ears hang in dismay.
    group(
      'translate(112 -142) rotate(4)',
      lit(
        dawn,
        2,
        shape(soft('-22,-16 -52,-34 -88,-30 -104,-12 -84,-2 -50,2 -22,2'), far),
        shape(soft('-30,-26 -4,-42 24,-34 44,-14 70,-2 78,10 70,22 40,24 6,26 -22,18 -34,-4'), coat),
        shape(soft('34,6 56,0 74,4 78,12 70,22 40,24 20,22'), cream),
        shape(soft('-8,-28 -22,-60 -52,-82 -74,-80 -66,-56 -40,-28 -20,-14'), coat),
      ),
      shape(soft('-16,-32 -28,-56 -50,-72 -62,-70 -54,-52 -34,-32'), '#f4b8a0'),
      oval(18, -6, 9.4, 11.4, '#2a1626'),
      oval(21, -10, 3.6, 4.4, '#ffffff'),
      oval(15, 0, 2, 2.2, '#c8a0e0'),
      line('M6-17Q14-25 28-26', '#6a3a34', 3),
      shape(soft('68,-4 80,0 80,10 72,12 66,4'), '#2a1626'),
      line('M72 17Q62 12 50 17', '#7a4438', 2.4),
    )
  )
}
/** A grey rabbit on its hind legs that leans back and tugs at something to its left. */
const rabbit = () =>
  lit(
    dawn,
    1.8,
    shape(soft('44,-20 60,-24 68,-12 60,2 46,0'), '#ffffff'),
    shape(soft('-2,-74 20,-72 38,-44 46,-16 40,2 4,4 -10,-8 -12,-44'), '#8a88a8'),
    shape(soft('-24,2 -20,-8 10,-10 24,0 18,6 -20,6'), '#a6a4c0'),
    shape(ribbon(points('6,-56 -16,-38 -44,-22'), [15, 11, 10], 12, true), '#a6a4c0'),
    oval(-46, -21, 6.4, 5.6, '#bab8d0'),
    shape(soft('10,-106 22,-140 42,-158 48,-146 36,-118 24,-98'), '#7a789a'),
    shape(soft('-2,-106 2,-142 14,-168 24,-162 22,-128 14,-100'), '#a6a4c0'),
    shape(soft('-26,-92 -10,-110 14,-110 28,-92 24,-72 2,-64 -18,-70 -30,-82'), '#a6a4c0'),
    shape(soft('-30,-84 -18,-86 -8,-76 -14,-68 -26,-72'), '#e4e2f0'),
  ) +
  shape(soft('5,-112 8,-138 15,-156 19,-150 17,-126 12,-106'), '#f0b4b8') +
  oval(-8, -92, 4, 5, '#241630') +
  oval(-9.4, -94, 1.5, 1.8, '#fff') +
  oval(-30, -84, 3.4, 2.8, '#e0788a') +
  shape(soft('-12,-40 0,-50 10,-30 8,-6 -4,-4 -10,-20'), '#d8d6e8', 'opacity=".7"')

/** First frost: a fawn on a frozen pond, its forelegs gone three ways, while a small rabbit pulls at one of them. */
export default function firstIce(): string {
  const r = dice(42)
  const edge = '-20,322! 120,300 260,312 420,296 600,306 780,292 980,310!'
  // Snow lies on every tier of a fir.
  const fir = (x: number, y: number, h: number, tone: string) =>
    pine(x, y, h, tone, Math.round(x)) +
    many(5, i => {
      const t = 0.16 + i * 0.17,
        w = h * 0.19 * t
      return shape(
        soft(
          `${x - w},${y - h * (1 - t) + 2} ${x - w * 0.4},${y - h * (1.07 - t)} ${x + w * 0.5},${y - h * (1.08 - t)} ${x + w},${y - h * (1 - t)} ${x + w * 0.3},${y - h * (1.01 - t)} ${x - w * 0.3},${y - h * (0.995 - t)}`,
        ),
        mix('#ffffff', tone, 0.12),
      )
    })
  return (
    sky([0, '#8ab4e8'], [0.25, '#d8d0f0'], [0.45, '#ffe0d0'], [0.58, '#fff2d0']) +
    sun(742, 150, 42, '#fffdf0', '#ffe6a8') +
    // Three rows of wood, each nearer and darker.
    `<g opacity=".5">${many(22, () => fir(r() * 980, 312 + r() * 8, 120 + r() * 70, '#b8b4dc'))}</g>` +
    fog(292, 50, '#fff0dc', 0.8, 4) +
    many(9, i => {
      const x = [40, 150, 236, 330, 560, 640, 846, 900, 470][i]!
      return i % 3 === 1
        ? fir(x, 318, 200 + r() * 60, '#7c88bc')
        : bareTree(x, 318, 250 + r() * 70, 13, '#9a92c4', i * 7 + 3, 0)
    }) +
    fog(310, 30, '#ffffff', 0.7, 8) +
    shape(`${soft(`${edge} 980,360! -20,360!`)}`, linear(0, 296, 0, 350, [0, '#ffffff'], [1, '#cfd4f4'])) +
    // ---- the pond ----
    shape(
      soft('-20,352! 160,330 400,324 640,326 860,332 980,346! 980,560! -20,560!'),
      linear(0, 326, 0, H, [0, '#fdeedd'], [0.25, '#bfe0f4'], [0.65, '#86b8e4'], [1, '#5a86c8']),
    ) +
    line('M-20 352Q160 328 400 324T860 332L980 346', '#ffffff', 5) +
    blur(
      9,
      ...[40, 150, 236, 330, 470, 560, 640, 846, 900].map((x, i) =>
        rect(
          x - 9,
          336,
          18,
          90 + (i % 3) * 30,
          linear(0, 336, 0, 450, [0, '#8a88c0', 0.55], [1, '#8a88c0', 0]),
        ),
      ),
      shape('M700 334H784L830 540H640Z', linear(0, 334, 0, 540, [0, '#fff4cc', 0.95], [1, '#fff4cc', 0.1])),
    ) +
    line(
      'M60 420Q240 372 470 396M520 512Q700 470 930 500M120 520Q260 478 380 506M610 366Q760 352 900 372',
      '#ffffff',
      2,
      'opacity=".65"',
    ) +
    line('M600 436Q500 500 380 470Q300 446 250 480', '#ffffff', 2.6, 'opacity=".8"') +
    line('M604 444Q506 510 380 480Q300 456 256 490', '#ffffff', 2, 'opacity=".5"') +
    // Their reflections, then the two themselves.
    `<g opacity=".3">${blur(2.4, group('translate(424 432) scale(1.2 -.62)', fawn()), group('translate(736 430) scale(1.12 -.7)', rabbit()))}</g>` +
    blur(
      5,
      oval(400, 428, 210, 9, '#3a3a86', 'opacity=".4"'),
      oval(744, 430, 46, 7, '#3a3a86', 'opacity=".45"'),
    ) +
    group('translate(424 420) scale(1.2)', fawn()) +
    group('translate(736 426) scale(1.12)', rabbit()) +
    // The near bank: snow, dry reeds, a red bird.
    shape(
      soft('-20,470! 60,462 140,486 210,520 250,560! -20,560!'),
      linear(0, 460, 0, H, [0, '#ffffff'], [1, '#b4bcec']),
    ) +
    shape(
      soft('980,486! 900,480 830,502 780,530 760,560! 980,560!'),
      linear(0, 480, 0, H, [0, '#ffffff'], [1, '#a8b2e8']),
    ) +
    many(9, i => {
      const x = 22 + i * 15,
        h = 70 + ((i * 37) % 60)
      return (
        line(`M${x} 486Q${x + 4} ${480 - h * 0.5} ${x + (i % 3) * 7 - 4} ${480 - h}`, '#a88a6a', 2.6) +
        (i % 2 ? oval(x + (i % 3) * 7 - 4, 474 - h, 3.6, 11, '#8a5a4a') : '')
      )
    }) +
    group(
      'translate(872 470) scale(.95)',
      lit(
        dawn,
        1.4,
        shape(soft('14,-6 40,4 44,10 14,8'), '#6a5064'),
        shape(soft('-22,-20 -10,-32 6,-26 20,-8 16,10 -4,14 -18,4'), '#8a6874'),
        shape(soft('-24,-16 -14,-18 -4,-4 -6,12 -18,4'), '#f0603f'),
      ),
      shape('M-22-21L-33-17L-22-14Z', '#e8a040'),
      oval(-13, -21, 2.2, 2.4, '#1a1020'),
      line('M-2 12V21M5 12V20', '#6a5064', 2),
    ) +
    snow(12, 80, 0.85) +
    scatter(8, 18, q => spark(q() * 960, 340 + q() * 190, 3 + q() * 6)) +
    vignette(0.3, '#3a3a86')
  )
}
