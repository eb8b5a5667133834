import { attire, fist } from '../bodies.ts'
import { limb } from '../folk.ts'
import { type Glow, haze, round } from '../form.ts'
import { plait } from '../hair.ts'
import {
  beam,
  blur,
  clip,
  dark,
  glow,
  group,
  H,
  light,
  line,
  linear,
  many,
  oval,
  radial,
  rect,
  shape,
  soft,
  vignette,
  W,
} from '../kit.ts'
import { scatter, spark } from '../toon.ts'

/** Spotlights from above and the sea of lights before them: bright edges, dark backs. */
const stage: Glow = { from: 285, sun: '#ffc0f0', shade: '#14083a', lit: 0.85, dim: 0.85 }
const tones = ['#ff6ad0', '#ffd04a', '#9a8aff', '#5ae8f0']

/** Three singers from behind, on the edge of a stage: a long purple plait between two buns and short hair. Out of their microphones grow blades of light, and in the dark above the fans glow two round eyes and an enormous grin; a magpie in a hat flies towards them. */
export default function encoreForTheTiger(): string {
  // ---- the hall: beams, tiers of lights ----
  const hall =
    rect(0, 0, W, H, radial(480, 330, 620, [0, '#b02aa8'], [0.4, '#4c1a8a'], [1, '#0e0830'])) +
    [
      [40, 210],
      [250, 330],
      [700, 620],
      [920, 740],
    ]
      .map(([a, b], i) => beam([a!, -20], [b!, 430], 14, 120, i % 2 ? '#7ae0ff' : '#ff9ae8', 0.5, 7))
      .join('') +
    many(6, row =>
      scatter(row + 2, 96 - row * 10, r =>
        oval(
          r() * W,
          226 + row * 26 + r() * 22,
          1.7 + row * 0.8,
          2 + row,
          tones[Math.floor(r() * 4)]!,
          `opacity="${(0.5 + r() * 0.5).toFixed(2)}"`,
        ),
      ),
    )
  const fan = (r: () => number, x: number, y: number, s: number) => {
    const c = tones[Math.floor(r() * 4)]!,
      lean = r() * 10 - 5
    return (
      (r() < 0.7
        ? line(`M${x + s * 1.5} ${y + s * 2}L${x + s * 1.3} ${y - s * 1.3}`, '#160a38', s * 0.6) +
          glow(x + s * 1.3 + lean * 0.4, y - s * 2.6, s * 2.6, c, 0.7) +
          line(`M${x + s * 1.3} ${y - s * 1.4}l${lean * 0.6} ${-s * 2}`, light(c, 0.55), s * 0.42)
        : '') +
      oval(x, y, s, s * 1.16, '#160a38') +
      shape(
        soft(
          `${x - s * 2},${y + s * 5} ${x - s * 1.7},${y + s * 1.6} ${x},${y + s} ${x + s * 1.7},${y + s * 1.6} ${x + s * 2},${y + s * 5}`,
        ),
        '#160a38',
      )
    )
  }
  const crowd = (seed: number, y: number, s: number, n: number) =>
    scatter(seed, n, (r, i) => fan(r, (i + 0.2 + r() * 0.6) * (W / n), y + r() * s * 0.7, s))

  // ---- the biggest fan: hardly more than eyes and teeth ----
  const grin = soft('-168,58! -120,96 0,112 120,96 168,58! 150,128 84,164 0,174 -84,164 -150,128')
  const tiger = group(
    'translate(480 54) scale(.86)',
    blur(
      5,
      shape(
        soft('0,-40 90,-34 170,10 206,84 186,160 100,206 0,216 -100,206 -186,160 -206,84 -170,10 -90,-34'),
        radial(0, 90, 230, [0, '#2c50c8', 0.8], [0.7, '#2236a0', 0.55], [1, '#1a2080', 0.1]),
      ),
    ),
    ...[-1, 1].map(s =>
      shape(
        `M${s * 202} 70Q${s * 160} 72 ${s * 142} 86Q${s * 170} 90 ${s * 204} 92ZM${s * 194} 24Q${s * 160} 34 ${s * 146} 50Q${s * 172} 46 ${s * 200} 48ZM${s * 44}-36L${s * 30} 0L${s * 22}-38Z`,
        '#10104c',
        'opacity=".75"',
      ),
    ),
    shape('M-12-38L0 6L12-38Z', '#10104c', 'opacity=".75"'),
    glow(-84, 22, 90, '#ffd83a', 0.75),
    glow(84, 22, 90, '#ffd83a', 0.75),
    ...[-84, 84].map(
      (x, i) =>
        oval(x, 22, 37, 34, radial(x, 18, 38, [0, '#fffbc0'], [0.7, '#ffdc3a'], [1, '#ff9a1f'])) +
        oval(x + [9, -5][i]!, 26 - i * 4, 9, 13, '#1a0a2c'),
    ),
    shape(soft('-17,58! 17,58! 10,72 0,77 -10,72'), '#f07ac0', 'opacity=".8"'),
    glow(0, 124, 190, '#bfe4ff', 0.4),
    shape(grin, '#1c0830'),
    clip(
      grin,
      many(13, i => {
        const x = (i - 6) * 25,
          top = 108 - (x / 168) ** 2 * 44,
          low = 172 - (x / 168) ** 2 * 56
        return (
          shape(
            `M${x - 13} ${top - 16}H${x + 13}L${x + 1} ${top + (i === 3 || i === 9 ? 40 : 25)}Z`,
            '#fffbe8',
          ) + shape(`M${x} ${low + 14}H${x + 25}L${x + 12} ${low - 22}Z`, '#e4ecff')
        )
      }),
    ),
  )

  // ---- his friend, a magpie with a horsehair hat, flies towards him ----
  const magpie = group(
    'translate(176 116) rotate(9)',
    round(stage, 4, shape(soft('-8,14! -14,58 0,78! 14,58 8,14!'), '#1c1a44')),
    round(
      stage,
      5,
      shape(soft('-10,-12! -52,-44 -92,-34! -78,-8 -44,10 -10,12!'), '#26245a'),
      shape(soft('10,-12! 52,-44 92,-34! 78,-8 44,10 10,12!'), '#26245a'),
    ),
    shape(
      soft('-26,-16! -60,-30 -84,-28! -64,-10 -30,0!') + soft('26,-16! 60,-30 84,-28! 64,-10 30,0!'),
      '#4a8af0',
    ),
    shape(soft('-12,-2! -30,-6 -26,8 -12,12!') + soft('12,-2! 30,-6 26,8 12,12!'), '#f4f0ff'),
    round(
      stage,
      6,
      shape(soft('0,-26 15,-12 15,12 0,26 -15,12 -15,-12'), '#1c1a44'),
      oval(0, -28, 14, 14, '#1c1a44'),
    ),
    round(stage, 3, oval(0, -39, 30, 6.4, '#100c28'), shape('M-11-40L-9-62Q0-66 9-62L11-40Z', '#100c28')),
  )

  // ---- microphones that are more than that: `d` is the blade above the grille ----
  const mic = (d: string, color: string, len: number, shaft = 0) =>
    blur(8, shape(d, color, 'opacity=".95"'), rect(-9, -54, 18, 20, color)) +
    glow(0, -len * 0.55, len * 0.62, color, 0.5) +
    shape(d, linear(-24, 0, 24, 0, [0, light(color, 0.3)], [0.5, '#ffffff'], [1, light(color, 0.2)])) +
    round(stage, 4, rect(-10, -34, 20, 96 + shaft, '#4a3a8a', 'rx="9"')) +
    rect(-10, 30, 20, 6, '#ffd04a') +
    round(stage, 6, oval(0, -44, 21, 22, '#d4cdf0')) +
    line('M-17-54L9-27M-8-62L17-36M17-54L-9-27M8-62L-17-36', '#6a5aa4', 1.8) +
    rect(-22, -46, 44, 6, '#ffd04a', 'rx="3"')
  const sword = 'M-13-60L-9-262L0-300L9-262L13-60Z',
    dagger = 'M-12-60Q-20-130 10-186Q22-120 13-60Z',
    glaive = 'M-7-60L-6-190Q-44-226-22-312Q-10-262 12-246Q26-222 6-190L7-60Z'

  // ---- the three, from the hips up; the stage ends before them ----
  const skin = '#d89a98'
  interface Arm {
    way: string
    hand: [x: number, y: number, turn: number]
    thing: string
  }
  const singer = (jacket: string, trim: string, arms: Arm[], hair: string, emblem: string) =>
    arms
      .map(a =>
        group(
          `translate(${a.hand[0]} ${a.hand[1]}) rotate(${a.hand[2]}) scale(.86)`,
          fist(stage, skin, a.thing),
        ),
      )
      .join('') +
    round(stage, 8, shape(soft('-48,-66! 48,-66! 70,30 76,110! -76,110! -70,30'), dark(jacket, 0.55))) +
    line('M-58-12Q0 4 58-12', trim, 8) +
    attire(
      stage,
      jacket,
      soft('-24,-196! 24,-196! 66,-180 78,-150 60,-96 52,-44! 0,-36 -52,-44! -60,-96 -78,-150 -66,-180'),
      arms.map(a => [a.way, [34, 47, 38, 29]]),
      11,
    ) +
    line('M-51-52Q0-43 51-52', trim, 6) +
    emblem +
    round(stage, 5, limb('0,-216 0,-190', [32, 36], skin)) +
    line('M-27-192Q0-180 27-192', trim, 7) +
    hair
  const crown = (color: string, d: string) =>
    round(stage, 11, shape(soft(d), color)) +
    line('M0-312V-236M-18-306Q-34-270-26-226M18-306Q34-270 26-226', light(color, 0.3), 2.2, 'opacity=".5"')

  const violet = '#8a44e0',
    ink = '#2c2450',
    rose = '#e04a8a'
  const leader = singer(
    '#e8b83a',
    '#fff2c0',
    [
      { way: '46,-152 112,-134 142,-186', hand: [146, -212, 15], thing: mic(sword, '#5ae8f0', 300) },
      { way: '-46,-152 -104,-116 -82,-46', hand: [-78, -26, 188], thing: '' },
    ],
    crown(violet, '0,-314 36,-304 56,-266 48,-222 20,-196 0,-190 -20,-196 -48,-222 -56,-266 -36,-304') +
      plait(stage, '0,-206 10,-130 -12,-50 14,40 2,78', 46, violet, { tie: '#ffd04a', count: 11, tuft: 50 }),
    '',
  )
  const bun = (x: number) =>
    round(stage, 6, oval(x, -304, 23, 22, ink)) +
    line(`M${x - 12}-300Q${x}-316 ${x + 12}-302`, '#7a6ac0', 2.4)
  const twoBuns = singer(
    '#2f9ab0',
    '#bff4f0',
    [
      { way: '-46,-152 -108,-136 -118,-184', hand: [-120, -208, -16], thing: mic(dagger, '#ffd04a', 180) },
      { way: '46,-152 104,-128 112,-176', hand: [114, -200, 14], thing: mic(dagger, '#ffd04a', 180) },
    ],
    bun(-40) +
      bun(40) +
      crown(
        ink,
        '0,-306 36,-296 54,-262 48,-222 30,-206! 18,-214 0,-204! -18,-214 -30,-206! -48,-222 -54,-262 -36,-296',
      ),
    // Clouds stitched on the back.
    line('M-30-106q0-18 18-16q6-14 20-6q18-4 18 12q10 12-6 14H-20q-14 0-10-4', '#bff4f0', 4),
  )
  const shortHair = singer(
    '#b83a7a',
    '#ffd0e8',
    [
      { way: '46,-152 108,-134 116,-184', hand: [118, -208, 8], thing: mic(glaive, '#ff7ad8', 310, 150) },
      { way: '-46,-152 -100,-110 -66,-40', hand: [-62, -22, 180], thing: '' },
    ],
    crown(
      rose,
      '0,-316 40,-304 60,-262 56,-226 64,-200! 36,-206 22,-188! 4,-200 -16,-186! -30,-204 -62,-198! -56,-226 -60,-262 -40,-304',
    ),
    shape(soft('0,-146! 16,-122 0,-98! -16,-122'), '#ffd0e8') +
      shape(soft('0,-134! 8,-122 0,-110! -8,-122'), '#b83a7a'),
  )

  return (
    hall +
    tiger +
    magpie +
    crowd(4, 330, 11, 30) +
    crowd(9, 372, 17, 20) +
    crowd(15, 424, 25, 14) +
    haze(480, 470, 620, 46, '#ff7ae0', 0.35) +
    // The edge of the stage with its lamps.
    shape('M-10 492H970V560H-10Z', linear(0, 492, 0, H, [0, '#6a3ab0'], [1, '#1a0c44'])) +
    many(17, i => glow(20 + i * 58, 492, 26, tones[i % 4]!, 0.7) + oval(20 + i * 58, 492, 6, 4, '#fffbe8')) +
    group('translate(204 540) scale(.94)', twoBuns) +
    group('translate(772 540) scale(.94)', shortHair) +
    group('translate(474 548) scale(1.04)', leader) +
    scatter(6, 34, r => spark(r() * W, 30 + r() * 400, 2 + r() * 6, r() < 0.5 ? '#ffe8a0' : '#ffffff')) +
    vignette(0.42, '#080424')
  )
}
