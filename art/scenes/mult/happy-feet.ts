import { type Lamp, lit } from '../actors.ts'
import { limb } from '../folk.ts'
import { type Glow, haze, round } from '../form.ts'
import {
  blur,
  dice,
  group,
  H,
  line,
  linear,
  many,
  oval,
  rect,
  shape,
  sky,
  soft,
  stars,
  vignette,
  W,
} from '../kit.ts'
import { furry } from '../surface.ts'
import { fade, scatter, spark } from '../toon.ts'

const northern: Lamp = { from: [0.2, -0.98], rim: '#c8fff0', shade: '#1c1450', edge: 0.9, depth: 0.5 }
const polar: Glow = { from: 280, sun: '#d8fff4', shade: '#2a2068', lit: 0.7, dim: 0.75 }

/** On the ice under northern lights thousands of grown penguins stand still and stare: in the ring that they have left free a fluffy grey chick throws out his flippers and taps so fast that splinters fly. */
export default function tapDancer(): string {
  const r = dice(26)
  /** A curtain of light that hangs from a bent rail. */
  const curtain = (
    y: number,
    tall: number,
    sway: number,
    phase: number,
    low: string,
    high: string,
    a: number,
  ) =>
    blur(
      5,
      many(64, i => {
        const x = -20 + i * 16,
          foot = y + Math.sin(i * 0.13 + phase) * sway + Math.sin(i * 0.37 + phase) * sway * 0.3,
          l = tall * (0.65 + r() * 0.5)
        return group(
          `translate(${x} ${foot.toFixed()}) scale(1 ${l.toFixed()})`,
          rect(
            0,
            -1,
            17,
            1,
            linear(0, 0, 0, -1, [0, low, 0], [0.1, low, a], [0.45, high, a * 0.5], [1, high, 0]),
          ),
        )
      }),
    )
  // ---- the colony: they all look at him ----
  const outline = 'M-18 0C-30-30-24-66-12-80C-12-98 12-102 15-84C26-66 30-30 20 0Z'
  const emperor = (x: number, y: number, h: number, haze: number) => {
    const to = x < 480 ? 1 : -1,
      ink = ['#1a1c44', '#2a3468', '#44588c'][haze]!,
      white = ['#dce6fa', '#a8bce4', '#8098c8'][haze]!
    return group(
      `translate(${x.toFixed(1)} ${y.toFixed(1)}) scale(${((to * h) / 100).toFixed(3)} ${(h / 100).toFixed(3)})`,
      shape(outline, '#8ae8e0', 'transform="translate(0 -2.4)" opacity=".7"'),
      shape(outline, ink),
      shape('M-4 0C-10-30-4-62 6-72C20-60 25-28 17 0Z', white),
      shape('M-4-74C0-84 8-82 10-72C8-64 0-62-4-74Z', haze ? '#c8a068' : '#ffb84a'),
      shape('M10-92L25-88L12-85Z', haze ? ink : '#e88a4a'),
    )
  }
  const colony = many(11, row => {
    const t = row / 10,
      y = 262 + t ** 1.7 * 190,
      h = 20 + t ** 1.6 * 112,
      step = h * 0.5
    return many(Math.ceil(W / step) + 2, i => {
      const x = (i - 0.5 + (row % 2) * 0.5 + (r() - 0.5) * 0.24) * step,
        inside = ((x - 480) / 330) ** 2 + ((y - 462) / 130) ** 2 < 1
      return inside ? '' : emperor(x, y + r() * 4, h * (0.92 + r() * 0.14), t < 0.3 ? 2 : t < 0.62 ? 1 : 0)
    })
  })

  // ---- the dancer: half down, half tail coat, feet that will not keep still ----
  const down = '#9aa8c4',
    foot = (x: number, y: number, turn: number) =>
      group(
        `translate(${x} ${y}) rotate(${turn})`,
        limb('0,-44 0,-12', [26, 22], '#d87a48'),
        ...['-34,2', '36,2', '0,9'].map(toe => limb(`0,-13 ${toe}`, [25, 17], '#ff9f5c')),
        line('M-30 6L-42 8M0 14V20M32 6L44 8', '#5a2c44', 5),
      ),
    wing = (d: string) => round(polar, 6, limb(d, [34, 42, 30, 8], '#6a7aa4'))
  const chick = group(
    'rotate(-7)',
    wing('-66,-176 -108,-196 -146,-232 -168,-276'),
    wing('66,-176 112,-176 152,-192 186,-228'),
    round(
      polar,
      16,
      furry(
        { length: 11, seed: 5, height: 0.6 },
        shape(soft('-78,-24 -98,-90 -86,-160 -50,-206 50,-206 86,-160 98,-90 78,-24 30,-2 -30,-2'), down),
      ),
      furry(
        { length: 9, seed: 8, height: 0.6 },
        shape(soft('-50,-30 -62,-90 -44,-150 0,-166 44,-150 62,-90 50,-30 0,-12'), '#dfe8f6'),
      ),
    ),
    round(
      polar,
      12,
      shape(
        soft('-70,-236 -66,-280 -34,-312 14,-316 56,-292 74,-250 62,-208 20,-186 -34,-190 -64,-212'),
        '#23264e',
      ),
    ),
    shape(
      soft('-38,-262 -14,-286 12,-276 22,-262 36,-280 58,-268 62,-238 44,-210 10,-200 -26,-210 -44,-236'),
      '#f4f8ff',
    ),
    // Eyes shut with joy, the beak wide open.
    line('M-22-246Q-8-264 8-248M34-250Q46-264 56-250', '#1a1a40', 6),
    oval(-24, -226, 11, 7, '#ff9aa8', 'opacity=".6"'),
    oval(56, -230, 8, 6, '#ff9aa8', 'opacity=".6"'),
    shape(soft('8,-244! 26,-250 44,-238! 36,-206 24,-196 12,-208'), '#3a1c3a'),
    oval(24, -212, 9, 7, '#f0708a'),
    round(polar, 3, shape(soft('4,-244! 26,-256 50,-240! 26,-238'), '#ffae5a')),
  )
  const dancer = group(
    'translate(480 462)',
    blur(7, oval(0, 8, 120, 13, '#14104a', 'opacity=".6"')),
    // One foot is everywhere at once.
    many(5, i => fade(0.14 + i * 0.1, foot(84 + (4 - i) * 16, -6 - (4 - i) * 13, -16 - (4 - i) * 15))),
    line('M150 6Q196-30 196-84M132 16Q160 10 178-6M-98 12Q-112 4-116-12', '#ffffff', 4, 'opacity=".8"'),
    lit(northern, 2, foot(76, -4, -14), foot(-46, 2, 4)),
    group('translate(0 -30) scale(.93)', chick),
  )
  return (
    sky([0, '#12104a'], [0.3, '#2c2a86'], [0.5, '#4a6ab8'], [1, '#7ac0d8']) +
    stars(4, 150, 200) +
    curtain(232, 250, 34, 0.4, '#5affc8', '#8a5aff', 0.85) +
    curtain(180, 200, 44, 2.4, '#ff7ad8', '#6a4aff', 0.6) +
    // Ice cliffs at the edge of the world.
    shape(
      'M-10 262L-10 196L60 186L96 204L170 192L210 214L260 222L300 244L660 246L700 224L760 212L800 190L872 200L900 182L970 190V262Z',
      linear(0, 180, 0, 262, [0, '#b8f0f0'], [1, '#4a6ac0']),
    ) +
    line(
      'M60 186L70 230L50 262M170 192L160 240M210 214L222 250M800 190L812 236L796 260M900 182L892 230L910 262',
      '#5a80cc',
      3,
      'opacity=".7"',
    ) +
    rect(0, 246, W, H, linear(0, 246, 0, H, [0, '#6a9ad4'], [0.4, '#a8e0ec'], [1, '#5a80cc'])) +
    colony +
    haze(480, 470, 340, 74, '#d8fff6', 0.85) +
    oval(480, 472, 250, 44, '#e8fffa', 'opacity=".5"') +
    line(
      'M250 470Q330 440 420 452M700 484Q620 510 520 500M330 506Q400 520 470 508M560 446Q640 444 690 462M480 480L430 498L380 494M500 478L560 500L610 496L650 506',
      '#6aa8d8',
      2.4,
      'opacity=".8"',
    ) +
    dancer +
    // Splinters of ice and the rhythm itself.
    scatter(12, 40, q => {
      const a = -q() * 1.1,
        d = 50 + q() * 150,
        s = 2 + q() * 7
      return group(
        `translate(${(590 + Math.cos(a) * d).toFixed()} ${(478 + Math.sin(a) * d).toFixed()}) rotate(${(q() * 180).toFixed()})`,
        shape(`M${-s} 0L0 ${-s * 0.5}L${s * 1.3} 0L0 ${s * 0.6}Z`, '#ffffff'),
      )
    }) +
    // The backs of the nearest, dark against the ice.
    [-6, 104, 872, 976]
      .map((x, i) =>
        group(
          `translate(${x} ${i % 3 ? 590 : 560}) scale(${i < 2 ? 1 : -1} 1)`,
          lit(
            northern,
            3,
            shape(
              soft('-70,0! -78,-80 -56,-150 -34,-172 -32,-206 -4,-222 26,-208 30,-174 56,-150 76,-80 70,0!'),
              '#171640',
            ),
          ),
          shape('M24-211Q48-206 66-197Q44-194 26-193Z', '#c8705a'),
          shape(soft('16,-190 27,-180 29,-166! 22,-154 14,-170'), '#ffb84a'),
        ),
      )
      .join('') +
    scatter(3, 16, q => spark(q() * W, q() * 220, 2 + q() * 5, '#ffffff', 'opacity=".8"')) +
    vignette(0.5, '#0c0a34')
  )
}
