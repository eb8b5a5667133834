import { type Lamp, lit } from '../actors.ts'
import { kid, limb } from '../folk.ts'
import {
  blur,
  clip,
  dice,
  glow,
  grass,
  group,
  H,
  line,
  linear,
  many,
  oval,
  type Pt,
  poly,
  radial,
  rect,
  ridge,
  shape,
  sky,
  soft,
  vignette,
  W,
} from '../kit.ts'
import { crown, scatter, spark } from '../toon.ts'

const burst: Lamp = { from: [-0.7, -0.7], rim: '#fffff0', shade: '#2a2f7a', edge: 1, depth: 0.45 }

/** Low in the grass: a red and white ball flies straight at us, thrown by a boy in a cap, and past him leaps a plump yellow creature with a tail like lightning. */
export default function thrownBall(): string {
  const r = dice(25),
    [cx, cy] = [424, 196]
  /** A zigzag from a to b that gets thinner. */
  const bolt = (a: Pt, b: Pt, w: number, color = '#fff26a') => {
    const n = 7,
      [dx, dy] = [b[0] - a[0], b[1] - a[1]],
      len = Math.hypot(dx, dy),
      way = Array.from({ length: n + 1 }, (_, i): Pt => {
        const off = i && i < n ? (i % 2 ? 1 : -1) * len * (0.04 + r() * 0.05) : 0
        return [a[0] + (dx * i) / n - (dy / len) * off, a[1] + (dy * i) / n + (dx / len) * off]
      }),
      side = (s: number) =>
        way.map(
          ([x, y], i): Pt => [x + s * (dy / len) * w * (1 - i / n), y - s * (dx / len) * w * (1 - i / n)],
        )
    return shape(poly([...side(1), ...side(-1).reverse()]), color)
  }
  // ---- the air itself tears open towards the ball ----
  const rays = many(46, () => {
    const a = r() * Math.PI * 2,
      w = 0.008 + r() * 0.026,
      d = 170 + r() * 190,
      far = 900
    return shape(
      poly([
        [cx + Math.cos(a) * d, cy + Math.sin(a) * d],
        [cx + Math.cos(a - w) * far, cy + Math.sin(a - w) * far],
        [cx + Math.cos(a + w) * far, cy + Math.sin(a + w) * far],
      ]),
      '#ffffff',
      `opacity="${(0.3 + r() * 0.5).toFixed(2)}"`,
    )
  })

  // ---- the ball, turning in flight ----
  const R = 108,
    whole = `M${-R} 0a${R} ${R} 0 1 0 ${2 * R} 0a${R} ${R} 0 1 0 ${-2 * R} 0Z`,
    ball = group(
      `translate(${cx} ${cy}) rotate(-18)`,
      lit(
        burst,
        5,
        shape(whole, radial(-30, -60, 210, [0, '#ffffff'], [0.5, '#f4f0fa'], [1, '#9a94c8'])),
        clip(
          whole,
          shape(
            `M${-R - 4} ${-R - 4}H${R + 4}V-2Q0 44 ${-R - 4}-2Z`,
            radial(-40, -70, 200, [0, '#ff9a84'], [0.4, '#f0383f'], [1, '#9a1a48']),
          ),
          line(`M${-R - 4}-2Q0 44 ${R + 4}-2`, '#2a2440', 17),
        ),
      ),
      glow(0, 24, 90, '#d8fbff', 0.9),
      oval(0, 21, 34, 34, '#2a2440'),
      oval(0, 21, 25, 25, '#ffffff'),
      oval(0, 21, 15, 15, radial(0, 21, 16, [0, '#ffffff'], [1, '#a8ecff'])),
      shape(soft('-78,-36 -66,-66 -40,-84 -30,-78 -54,-58 -66,-32'), '#ffffff', 'opacity=".75"'),
    )

  // ---- the boy: his arm comes at us, the hand still open ----
  const skin = '#ffcfa4',
    boy =
      lit(
        burst,
        3,
        limb('-18,-116 -54,-66 -40,-14', [42, 36, 30], '#5a7ac8'),
        limb('20,-116 60,-76 116,-46', [42, 36, 28], '#4a68b8'),
        shape(soft('-66,8! -62,-18 -22,-18 -14,8!'), '#e8483f') +
          shape(soft('104,-66 126,-62 138,-34 120,-22 110,-30'), '#e8483f'),
        limb('36,-206 84,-196 96,-238', [32, 28, 24], '#fff8ee'),
        oval(96, -246, 17, 17, skin),
        shape(soft('-46,-112! -44,-170 -50,-216 0,-232 48,-216 44,-170 42,-112! 0,-104'), '#fff8ee'),
        shape(soft('-48,-114! -46,-170 -50,-216 -22,-228 -10,-170 -12,-112!'), '#e8903a'),
        shape(soft('44,-114! 44,-170 48,-216 24,-228 12,-170 14,-112!'), '#e8903a'),
        rect(-46, -122, 90, 14, '#4a3038'),
      ) +
      group(
        'translate(-6 -270) rotate(-8)',
        lit(
          burst,
          2.6,
          shape(
            soft(
              '-50,-6 -76,-16! -58,4 -72,24! -46,24 -40,44! -20,20 30,20 46,44! 52,18 76,16! 58,-4 70,-24! 40,-20',
            ),
            '#2a2034',
          ),
          kid({ skin, turn: -0.5, mouth: 'laugh', look: [-0.7, 0.1] }),
        ),
        lit(
          burst,
          2.6,
          shape(soft('-52,-14! -54,-48 -26,-76 14,-78 46,-56 54,-14! 0,-28'), '#e8383f'),
          shape(soft('-50,-16! -48,-46 -28,-66 0,-66 14,-44 14,-24!'), '#fffaf0'),
          shape(soft('-90,-4 -74,-22 -30,-32 20,-26 24,-18 -20,-18 -60,-4'), '#c8283a'),
        ),
      )
  const arm = lit(
    burst,
    3,
    limb('-40,-206 -86,-198 -128,-176', [34, 42, 50], '#fff8ee'),
    limb('-120,-180 -146,-170', [34, 36], skin),
    shape(soft('-136,-198 -164,-206 -186,-184 -186,-150 -160,-136 -138,-146'), skin),
    ...(
      [
        ['-170,-196 -190,-216 -204,-232', 17],
        ['-182,-182 -212,-196 -230,-202', 17],
        ['-184,-166 -216,-168 -234,-166', 16],
        ['-178,-150 -204,-142 -220,-134', 15],
        ['-150,-198 -150,-222 -144,-238', 17],
      ] as const
    ).map(([d, w]) => limb(d, [w + 3, w, w - 4], skin)),
  )

  // ---- the yellow one, from behind, already in the air ----
  const gold = '#ffd02a',
    leap = lit(
      { ...burst, from: [0.8, -0.5] },
      3.4,
      shape(
        'M-30 40L-92 62L-82 24L-150 36L-132-10L-206-28L-176-92L-120-52L-104-60L-84-14L-60-22L-46 14L-20 10Z',
        gold,
      ),
      shape('M-30 40L-60 50L-54 26L-20 10Z', '#a8602a'),
      limb('-24,60 -44,86 -66,92', [44, 34, 24], gold),
      limb('34,58 62,78 84,70', [44, 34, 24], gold),
      shape(soft('-52,-72 -84,-122 -124,-158 -132,-150 -118,-106 -76,-50'), gold) +
        shape(soft('30,-86 44,-142 78,-188 88,-182 84,-132 62,-70'), gold),
      shape(soft('-100,-138 -126,-160 -132,-150 -124,-124'), '#2a2034') +
        shape(soft('60,-166 80,-190 88,-182 86,-154'), '#2a2034'),
      shape(soft('-58,30 -52,-14 0,-30 54,-14 62,30 44,76 0,88 -42,76'), gold),
      shape(
        soft('-70,-44 -52,-82 -8,-98 40,-88 64,-50 52,-12 0,2 -54,-8'),
        radial(-10, -70, 100, [0, '#ffe86a'], [1, gold]),
      ),
      limb('-50,4 -76,-14 -90,-36', [28, 24, 18], gold),
      limb('52,2 82,-10 100,-32', [28, 24, 18], gold),
    )

  return (
    sky([0, '#2a78e8'], [0.4, '#6ac4ff'], [0.72, '#fff8c0']) +
    ridge(3, 372, 60, '#5ab0a0', '#8ad890') +
    crown(5, 70, 350, 210, 120, '#4aa85a') +
    crown(9, 900, 350, 240, 140, '#3f9a58') +
    crown(12, 230, 372, 130, 70, '#5ab860') +
    shape(
      soft('-20,392! 200,372 480,382 760,370 980,390! 980,560! -20,560!'),
      linear(0, 370, 0, H, [0, '#c8f06a'], [0.5, '#5ac04a'], [1, '#1f7a48']),
    ) +
    glow(cx, cy, 480, '#fffde0', 1) +
    rays +
    many(7, i => {
      const a = i * 0.9 + 0.35
      return bolt(
        [cx + Math.cos(a) * 96, cy + Math.sin(a) * 96],
        [cx + Math.cos(a) * (270 + (i % 3) * 70), cy + Math.sin(a) * (200 + (i % 3) * 40)],
        8,
      )
    }) +
    blur(
      8,
      oval(766, 500, 110, 12, '#1f5a3a', 'opacity=".6"'),
      oval(206, 500, 100, 11, '#1f5a3a', 'opacity=".5"'),
    ) +
    group('translate(776 500) scale(1.16)', boy) +
    group('translate(776 500) scale(1.16)', arm) +
    ball +
    glow(214, 330, 220, '#fff27a', 0.75) +
    bolt([190, 300], [40, 180], 9) +
    bolt([250, 300], [300, 470], 9) +
    bolt([150, 350], [46, 440], 8) +
    group('translate(222 336) rotate(12) scale(.96)', leap) +
    scatter(4, 46, q =>
      spark(60 + q() * 340, 150 + q() * 330, 3 + q() ** 2 * 15, q() < 0.6 ? '#ffffff' : '#fff27a'),
    ) +
    grass(8, 540, 64, '#1f7a48', 130) +
    grass(3, 548, 44, '#14603f', 120) +
    scatter(6, 12, q => {
      const x = q() * W,
        y = 494 + q() * 34
      return (
        many(5, i => oval(x + Math.cos(i * 1.257) * 5, y + Math.sin(i * 1.257) * 5, 4.4, 4.4, '#ffffff')) +
        oval(x, y, 3, 3, '#ffc83a')
      )
    }) +
    vignette(0.34, '#10285a')
  )
}
