import { type Lamp, lit } from '../actors.ts'
import { limb } from '../folk.ts'
import { type Glow, haze, round } from '../form.ts'
import {
  blur,
  clip,
  cloud,
  dark,
  foliage,
  grass,
  group,
  H,
  light,
  line,
  linear,
  many,
  oval,
  pines,
  rect,
  ridge,
  shape,
  sky,
  soft,
  sun,
  vignette,
  W,
} from '../kit.ts'
import { fade, ripples, scatter } from '../toon.ts'

const whiteNight: Lamp = { from: [0.75, -0.66], rim: '#fff4b8', shade: '#5a5a98', edge: 1, depth: 0.4 }
const low: Glow = { from: 315, sun: '#fff2b4', shade: '#5a5c9c', lit: 0.7, dim: 0.6 }

/** In the pale light of a northern summer night two friends sit on a wooden bridge with their backs to us: one is white and round with a tufted tail, the other plays the mouth organ under a pointed green hat; beyond the river stands a tall round blue house with a red roof. */
export default function onTheBridge(): string {
  // ---- the house: a tower like a stove, three floors of windows ----
  const pane = (x: number, y: number, s = 1) =>
    group(
      `translate(${x} ${y}) scale(${s})`,
      rect(-13, -17, 26, 34, '#fff6e0', 'rx="3"'),
      rect(-10, -14, 20, 28, '#ffd87a'),
      line('M0-14V14M-10 0H10', '#fff6e0', 2.6),
    )
  const house = group(
    'translate(742 308) scale(.9)',
    blur(6, oval(0, 4, 110, 12, '#2f5a4c', 'opacity=".5"')),
    lit(
      whiteNight,
      2.6,
      rect(
        -72,
        -214,
        144,
        216,
        linear(-72, 0, 72, 0, [0, '#4a78b8'], [0.45, '#6aa4dc'], [0.8, '#9cd0f0'], [1, '#7ab4e0']),
      ),
      shape(soft('-72,0! 0,12 72,0! 72,-8! -72,-8!'), '#5a88c4'),
    ),
    many(3, i =>
      line(`M-72 ${-70 - i * 64}Q0 ${-58 - i * 64} 72 ${-70 - i * 64}`, '#f4f8ff', 4, 'opacity=".7"'),
    ),
    lit(
      whiteNight,
      2.6,
      rect(26, -288, 17, 40, '#b87a68'),
      shape(
        soft('-88,-208! -54,-250 0,-304! 54,-250 88,-208! 0,-192'),
        linear(-88, 0, 88, 0, [0, '#a83a4a'], [0.6, '#e8604a'], [1, '#ff9a6a']),
      ),
    ),
    line('M-60-222Q0-208 60-222M-38-246Q0-236 38-246', '#8a2c44', 2.4, 'opacity=".6"'),
    line('M0-304V-330', '#5a4a60', 3) + shape('M0-330L26-322L0-314Z', '#ffd04a'),
    pane(-38, -180, 0.9) + pane(8, -174) + pane(48, -182, 0.8),
    pane(-40, -112, 0.9) + pane(50, -114, 0.8),
    // A round window, the door, a stair and a veranda with a lamp.
    oval(6, -110, 17, 19, '#fff6e0') +
      oval(6, -110, 13, 15, '#ffd87a') +
      line('M6-125V-95M-7-110H19', '#fff6e0', 2.6),
    lit(whiteNight, 1.6, shape('M-16 6V-44Q6-64 28-44V6Z', '#8a4a3c')),
    line('M6-52V6', '#5a2c34', 2) + oval(18, -18, 2.4, 2.4, '#ffe08a'),
    many(3, i =>
      shape(
        `M${-22 - i * 6} ${6 + i * 6}H${34 + i * 6}V${12 + i * 6}H${-22 - i * 6}Z`,
        light('#b89a8a', 0.3 - i * 0.1),
      ),
    ),
  )
  const smoke = many(6, i =>
    oval(772 + i * 17, 36 - i * 7, 8 + i * 4, 7 + i * 3, '#fff8ee', `opacity="${0.7 - i * 0.1}"`),
  )

  // ---- the two on the bridge, from behind, their legs over the far edge ----
  const milk = '#fbfbff'
  const troll = group(
    'translate(236 420)',
    round(
      low,
      7,
      limb('-68,-100 -104,-58 -104,-2', [34, 34, 27], milk),
      limb('68,-100 106,-60 106,-2', [34, 34, 27], milk),
    ),
    round(low, 22, shape(soft('-88,2! -100,-52 -78,-122 -40,-158 40,-158 78,-122 100,-52 88,2! 0,13'), milk)),
    // He looks at his friend: past the cheek shows nothing but the end of a large soft nose.
    round(low, 12, shape(soft('30,-214 76,-212 112,-192 118,-164 96,-144 40,-142'), '#ffffff')),
    round(
      low,
      8,
      shape(soft('-62,-206 -66,-244 -50,-268 -36,-256 -22,-226'), milk) +
        shape(soft('22,-226 36,-256 50,-268 66,-244 62,-206'), milk),
    ),
    round(
      low,
      20,
      shape(
        soft('-80,-184 -66,-228 -24,-248 26,-248 68,-226 82,-184 66,-146 24,-130 -24,-130 -66,-148'),
        milk,
      ),
    ),
    // The tail with its tuft hangs over the planks towards us.
    lit(whiteNight, 1.6, limb('-6,-14 -2,16 26,34 30,62 14,76', [19, 13, 10, 9, 9], '#f0f0fb')),
    round(low, 4, shape(soft('16,66 30,72 34,90 26,108 12,122! 10,108 -6,110! -2,88 6,72'), '#d8b890')),
  )
  const coat = '#5f9a58'
  const tramp = group(
    'translate(462 420)',
    lit(whiteNight, 1.6, rect(-88, -172, 42, 16, '#e4ecf8', 'rx="4"')) + line('M-82-164H-54', '#6a78a0', 3),
    round(
      low,
      6,
      limb('-52,-100 -100,-104 -76,-150', [34, 29, 21], coat),
      oval(-73, -155, 11, 11, '#f4cfa8'),
    ),
    round(low, 6, limb('54,-100 88,-56 84,-2', [34, 30, 24], coat)),
    round(low, 16, shape(soft('-72,4! -78,-50 -62,-114 -32,-140 30,-140 60,-114 78,-50 72,4! 0,14'), coat)),
    line('M0-124V8M-34-84Q-48-36-44 6M36-84Q50-36 46 6', dark(coat, 0.35), 3, 'opacity=".6"'),
    shape(soft('-44,-36! -14,-32! -16,-6! -42,-10!'), '#c8a04a') +
      line('M-40-30L-18-12M-18-28L-38-14', '#8a6a2c', 2),
    round(
      low,
      8,
      shape(soft('-44,-152 -52,-174 -44,-200 0,-210 42,-198 46,-160 26,-132 -22,-130'), '#f4cfa8'),
    ),
    round(
      low,
      7,
      shape(
        soft('-30,-204 10,-210 44,-196 50,-160 40,-130! 24,-138 10,-126! -4,-136 -18,-130! -34,-166'),
        '#8a5a3a',
      ),
    ),
    round(
      low,
      5,
      shape(soft('-42,-134 0,-126 44,-136 40,-114 4,-104 -40,-114'), '#f0c84a'),
      shape(soft('20,-116! 44,-116! 56,-70! 34,-76!'), '#e0b03a'),
    ),
    // A hat older than he is, with a flower.
    round(
      low,
      9,
      shape(soft('-42,-194! -34,-240 -14,-286 14,-322 30,-312! 32,-270 44,-230 48,-192!'), '#4c8a54'),
      shape(soft('-84,-190 -42,-206 0,-210 46,-206 86,-190 52,-176 0,-172 -50,-178'), '#5a9a5c'),
    ),
    line('M-40-204Q4-194 47-203', '#2f5a48', 7),
    line('M-10-250l14 4M-8-242l10 3', '#8ac07a', 2.4),
    many(5, i => oval(-22 + Math.cos(i * 1.257) * 8, -208 + Math.sin(i * 1.257) * 8, 6, 6, '#ffffff')) +
      oval(-22, -208, 5, 5, '#ffc83a'),
  )
  const note = (x: number, y: number, s: number) =>
    group(
      `translate(${x} ${y}) scale(${s}) rotate(-8)`,
      oval(0, 0, 7, 5.4, '#fffbe4'),
      line('M6-1V-28Q12-20 17-16', '#fffbe4', 3),
    )

  // ---- the bridge: planks and a rail of birch ----
  const bridge =
    lit(whiteNight, 3, shape('M-20 414H980V440H-20Z', '#c89a70')) +
    many(26, i => rect(-20 + i * 40, 414, 37, 26, i % 3 ? '#b8866a' : '#d8aa7c')) +
    rect(-20, 440, 1000, 26, linear(0, 440, 0, 466, [0, '#6a4a5a'], [1, '#4a3a58'])) +
    [66, 596, 900]
      .map(
        x =>
          lit(whiteNight, 2, rect(x, 386, 19, 170, '#f0ece4', 'rx="6"')) +
          many(4, i => line(`M${x + 3} ${406 + i * 34}h${7 + (i % 2) * 4}`, '#4a4458', 3)),
      )
      .join('')
  return (
    sky([0, '#8fb8e4'], [0.28, '#c8cdec'], [0.5, '#ffe0c8'], [0.62, '#fff0b8']) +
    sun(596, 196, 24, '#fffbe0', '#ffe08a') +
    cloud(180, 120, 300, '#fff6ea', '#c4b8e0', 4, 0.85) +
    cloud(560, 70, 150, '#fff6ea', '#c4b8e0', 7, 0.7) +
    smoke +
    ridge(6, 268, 74, '#a8bcdc', '#c8d4dc') +
    ridge(13, 286, 54, '#86acbc', '#9cc4b0') +
    ridge(3, 296, 34, '#6fa092', '#8ac08a') +
    pines(5, 302, 56, 26, '#4f8a84') +
    rect(0, 296, W, 60, linear(0, 296, 0, 350, [0, '#9cd08a'], [1, '#6aa878'])) +
    foliage(610, 296, 44, 26, '#6ab07a', 4, 1) +
    foliage(880, 292, 54, 34, '#6ab07a', 6, 1) +
    house +
    scatter(4, 60, r =>
      oval(420 + r() * 480, 312 + r() * 26, 2.6, 2, ['#ffffff', '#ffd04a', '#ff9ab0'][Math.floor(r() * 3)]!),
    ) +
    // The river holds the house upside down.
    rect(0, 340, W, 220, linear(0, 340, 0, H, [0, '#ffe8c0'], [0.3, '#b8cce8'], [1, '#4a6ab0'])) +
    clip('M0 342H960V540H0Z', fade(0.5, blur(3, group('translate(0 688) scale(1 -1)', house)))) +
    ripples(742, 372, 130, '#fffbe8', 3) +
    scatter(7, 30, r =>
      line(
        `M${(r() * W).toFixed()} ${(350 + r() * 180).toFixed()}h${(20 + r() * 60).toFixed()}`,
        '#fff6dc',
        1.8,
        'opacity=".6"',
      ),
    ) +
    haze(480, 344, 620, 24, '#fff4d8', 0.7) +
    bridge +
    troll +
    tramp +
    note(372, 208, 0.9) +
    note(352, 152, 1.15) +
    note(392, 98, 1.35) +
    grass(5, 548, 46, '#3a6a68', 90) +
    vignette(0.3, '#2a3468')
  )
}
