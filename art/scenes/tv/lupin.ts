import { actor, type Lamp, lit, pose } from '../actors.ts'
import { hand } from '../bodies.ts'
import {
  beam,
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
  oval,
  type Pt,
  rect,
  shape,
  sky,
  soft,
  stars,
  vignette,
} from '../kit.ts'
import { both } from '../props.ts'
import { spark } from '../toon.ts'

/** Night in a palace courtyard: behind his back a tall man in coat and flat cap hides a diamond necklace in his gloved fingers; guards search with torches before the glass pyramid. */
export default function necklaceBehindHisBack(): string {
  const r = dice(1905),
    lamp: Lamp = { from: [-0.86, -0.5], rim: '#ffd98a', shade: '#050a20', depth: 0.6, fine: 0.35 },
    P = { x: 372, top: 96, foot: 396, half: 330 },
    stone = '#6a5a6e'
  // The pyramid: panes in a net of steel, lit from within.
  const face = (left: number, right: number, n: number) =>
    many(n - 1, i => {
      const t = (i + 1) / n,
        x = left + (right - left) * t,
        on = (side: number, k: number) => `${side + (P.x - side) * k} ${P.foot + (P.top - P.foot) * k}`
      return `M${x} ${P.foot}L${on(right, 1 - t)}M${x} ${P.foot}L${on(left, t)}`
    })
  const L = P.x - P.half,
    R = P.x + P.half,
    pyramid =
      shape(
        `M${P.x} ${P.top}L${R} ${P.foot}H${L}Z`,
        linear(0, P.top, 0, P.foot, [0, '#5a86b0'], [0.5, '#e8b868'], [1, '#fff0b8']),
      ) +
      clip(
        `M${P.x} ${P.top}L${R} ${P.foot}H${L}Z`,
        // The hall below shines through: stairs, a spiral, people who left long ago.
        glow(P.x, P.foot, 260, '#fff6d0', 0.95),
        shape(`M${P.x} ${P.top}L${R} ${P.foot}H${P.x + 60}Z`, '#1c3a6a', 'opacity=".35"'),
        many(26, i =>
          rect(L + i * 26, P.foot - 40 - r() * 30, 15, 80, '#ffe9a0', `opacity="${0.2 + r() * 0.4}"`),
        ),
      ) +
      line(face(L, P.x + 60, 9) + face(P.x + 60, R, 7), '#1c2a4c', 2.4) +
      line(
        `M${P.x} ${P.top}L${R} ${P.foot}M${P.x} ${P.top}L${L} ${P.foot}M${P.x} ${P.top}L${P.x + 60} ${P.foot}`,
        '#dbe8ff',
        3,
      ) +
      line(`M${L} ${P.foot}H${R}`, '#1c2a4c', 5)
  // Palace wings: arches on the ground floor, tall windows, a steep roof with dormers and chimneys.
  const wing = (x: number, w: number, h: number, c: string, n: number) => {
    const y = 392 - h,
      step = w / n
    return (
      shape(
        `M${x - 8} ${y}L${x + 14} ${y - h * 0.34}H${x + w - 14}L${x + w + 8} ${y}Z`,
        linear(0, y - h * 0.3, 0, y, [0, '#2c3a66'], [1, '#1a2248']),
      ) +
      rect(x, y, w, h, linear(0, y, 0, 392, [0, c], [1, light(c, 0.3)])) +
      rect(x - 6, y - 4, w + 12, 8, light(c, 0.3)) +
      rect(x, y + h * 0.5, w, 6, light(c, 0.3)) +
      many(n, i => {
        const a = x + i * step + step * 0.22,
          b = step * 0.56,
          on = r() < 0.42
        return (
          shape(
            `M${a} ${y + h * 0.44}V${y + h * 0.18}Q${a + b / 2} ${y + h * 0.06} ${a + b} ${y + h * 0.18}V${y + h * 0.44}Z`,
            on ? '#ffd27a' : '#141c40',
          ) +
          shape(
            `M${a - 2} 392V${y + h * 0.7}Q${a + b / 2} ${y + h * 0.56} ${a + b + 2} ${y + h * 0.7}V392Z`,
            r() < 0.6 ? '#ffbf62' : '#141c40',
          ) +
          line(`M${a + b / 2} ${y + h * 0.1}V${y + h * 0.44}`, light(c, 0.2), 1.6) +
          rect(a - step * 0.2, y, step * 0.08, h, light(c, 0.18)) +
          (i % 2
            ? shape(
                `M${a - 3} ${y - 5}V${y - h * 0.15}L${a + b / 2} ${y - h * 0.25}L${a + b + 3} ${y - h * 0.15}V${y - 5}Z`,
                light(c, 0.1),
              ) + rect(a + 2, y - h * 0.13, b - 4, h * 0.1, '#ffd27a', 'opacity=".7"')
            : '')
        )
      })
    )
  }
  const guard = (x: number, y: number, h: number, flip: boolean, to: Pt) =>
    actor(x, y, h, pose(2, [-14, 6], [46, 86], [-14, -22], [16, 4]), {
      view: 'side',
      flip,
      lamp: { ...lamp, from: [0, -1] },
      top: '#24305c',
      legs: '#1a2248',
      mood: 'none',
      hat: shape(soft('-7,-3 -6,-8.6 0,-10 6,-8 7,-4! 10,-2.4!'), '#141c40'),
    }) + beam([x + (flip ? -1 : 1) * h * 0.3, y - h * 0.57], to, 4, 120, '#fff6c8', 0.8, 4)
  const coat = '#2e3656',
    skin = '#7a4a34',
    fold = (d: string, w = 2.6) => line(d, dark(coat, 0.55), w, 'opacity=".7"')
  // Seen from behind, his middle at x = 0.
  const arm = (s: number) =>
    group(
      `scale(${s} 1)`,
      lit(
        lamp,
        1.8,
        shape(
          soft(
            '66,206 100,212 122,236 130,290 142,350 146,388 132,414 84,436 34,452! 22,424! 70,398 96,376 92,330 80,270',
          ),
          coat,
        ),
      ),
      fold('M108 340Q124 352 138 350M104 362Q122 378 144 380M92 396Q104 404 112 418M70 408Q78 416 80 430'),
    )
  const jewel = (x: number, y: number, s: number) =>
    glow(x, y, s * 5, '#bfe8ff', 0.7) +
    shape(`M${x} ${y - s}L${x + s} ${y}L${x} ${y + s * 1.2}L${x - s} ${y}Z`, '#e8fbff') +
    shape(`M${x} ${y - s}L${x + s} ${y}H${x - s}Z`, '#9fd4ff')
  const thief =
    lit(
      lamp,
      1.8,
      shape(soft('-34,120! 34,120! 36,200! -36,200!'), skin),
      shape(both('0,182 40,188 92,208 116,244 108,330 98,392 112,470 128,640! 0,640'), coat),
    ) +
    fold('M0 232V388M-62 230Q-74 300-64 380M62 230Q74 300 64 380', 2) +
    fold('M-40 420Q-54 480-58 620M0 420V620M44 420Q60 490 62 620', 3) +
    shape('M-97 384Q0 396 97 384L99 408Q0 420-99 408Z', dark(coat, 0.4)) +
    lit(
      lamp,
      1.6,
      shape(soft('-46,172! -72,206 -60,232 0,242 60,232 72,206 46,172! 20,190 -20,190'), light(coat, 0.12)),
    ) +
    // Head, short hair, the cap of eight pieces.
    lit(
      lamp,
      1.8,
      oval(-55, 104, 9, 15, skin),
      oval(55, 104, 9, 15, skin),
      shape(both('0,40 46,54 55,92 48,132 30,146 0,150'), '#160e16'),
      shape(both('0,14 44,18 78,42 84,66 62,88 0,94'), '#525a7e'),
    ) +
    line('M0 15Q-6 50 0 93M-38 20Q-60 50-42 90M38 20Q60 50 42 90', '#2c3356', 2.4) +
    oval(0, 14, 9, 4, '#7a82a8') +
    arm(1) +
    arm(-1) +
    // The loot: a string of stones with one great drop.
    many(17, i => {
      const t = i / 16 - 0.5
      return jewel(t * 104, 518 - t * t * 300, 5.6)
    }) +
    jewel(0, 536, 13) +
    spark(10, 530, 30) +
    spark(-46, 462, 16) +
    group(
      'translate(-64 438) rotate(14) scale(.82)',
      hand(lamp, '#e4e6f2', {
        glove: true,
        fingers: [
          [14, 22],
          [18, 24],
          [24, 26],
          [30, 28],
        ],
        thumb: [-18, 24],
      }),
    ) +
    group(
      'translate(64 436) rotate(-14) scale(-.82 .82)',
      hand(lamp, '#e4e6f2', {
        glove: true,
        fingers: [
          [14, 22],
          [18, 24],
          [24, 26],
          [30, 28],
        ],
        thumb: [-18, 24],
      }),
    )
  return (
    sky([0, '#0a1038'], [0.4, '#243a78'], [0.75, '#5a6aa8']) +
    stars(8, 130, 220) +
    cloud(720, 110, 360, '#4a5c9c', '#24346c', 4, 0.6) +
    wing(-30, 330, 170, stone, 9) +
    wing(560, 440, 186, stone, 12) +
    wing(230, 340, 214, dark(stone, 0.08), 9) +
    // Wet paving mirrors the light.
    rect(0, 390, 960, 150, linear(0, 390, 0, 540, [0, '#8a7a78'], [0.3, '#34406e'], [1, '#0c1438'])) +
    pyramid +
    shape(
      `M${L} ${P.foot + 4}H${R}L${P.x + 60} 560H${P.x - 60}Z`,
      linear(0, P.foot, 0, 540, [0, '#ffe9a0', 0.75], [1, '#ffb85a', 0]),
    ) +
    many(64, () => {
      const y = 402 + r() ** 1.4 * 134,
        k = (y - 380) / 150
      return oval(
        P.x + (r() + r() - 1) * 420,
        y,
        14 + k * 50,
        0.8 + k * 2,
        r() < 0.6 ? '#ffe9b0' : '#0c1438',
        `opacity="${0.2 + r() * 0.4}"`,
      )
    }) +
    guard(126, 418, 104, false, [250, 440]) +
    guard(468, 430, 118, true, [300, 462]) +
    // He stands near us with his back turned, quite calm.
    blur(20, oval(712, 546, 190, 22, '#040818', 'opacity=".8"')) +
    group('translate(708 4) scale(.9)', thief) +
    vignette(0.55, '#040820')
  )
}
