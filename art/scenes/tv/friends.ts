import type { Lamp } from '../actors.ts'
import { attire, grip, hand } from '../bodies.ts'
import { type Glow, haze, relief, round } from '../form.ts'
import {
  blur,
  clip,
  dark,
  glow,
  group,
  light,
  line,
  linear,
  many,
  oval,
  points,
  rect,
  ribbon,
  shape,
  soft,
  vignette,
} from '../kit.ts'
import { both } from '../props.ts'
import { scatter, spark } from '../toon.ts'

const bulb: Glow = { from: 240, sun: '#fff0b8', shade: '#3a1450', lit: 0.8, dim: 0.75 },
  lamp: Lamp = { from: [-0.5, -0.86], rim: '#fff2cc', shade: '#3a1450', depth: 0.5 },
  skin = '#f0bc98'

/** The purple door; round its peephole hangs a frame without a picture. */
function door(): string {
  const frame = soft(
    '-56,-70 -32,-84 0,-79 32,-84 56,-70 65,-42 60,0 65,42 56,70 32,84 0,79 -32,84 -56,70 -65,42 -60,0 -65,-42',
  )
  return (
    rect(640, -10, 280, 560, linear(640, 0, 920, 0, [0, '#b494e4'], [1, '#8462bc'])) +
    rect(666, 14, 228, 540, linear(666, 0, 894, 0, [0, '#8e60cc'], [1, '#5c3a9a'])) +
    many(
      4,
      i =>
        round(bulb, 4, rect(690 + (i % 2) * 98, 40 + Math.floor(i / 2) * 290, 80, 250, '#7c50bc', 'rx="4"')) +
        rect(700 + (i % 2) * 98, 50 + Math.floor(i / 2) * 290, 60, 230, '#6e44ac', 'rx="3"'),
    ) +
    group(
      'translate(782 172) scale(1.08)',
      blur(5, group('translate(9 13)', shape(frame, '#2a1050', 'opacity=".6"'))),
      round(bulb, 5, `<path d="${frame}M-38-54V54H38V-54Z" fill="#f4bc34"/>`),
      line(
        'M-45-62Q0-67 45-62Q53-30 49 0Q53 30 45 62Q0 67-45 62Q-53 30-49 0Q-53-30-45-62Z',
        '#fff4b0',
        3,
        'opacity=".85"',
      ),
      many(4, i =>
        group(
          `rotate(${i * 90}) translate(0 ${i % 2 ? -56 : -72})`,
          round(bulb, 2, oval(0, 0, 12, 8, '#ffd860')),
        ),
      ),
      oval(0, 0, 10, 10, '#c8a8e8') + oval(0, 0, 6, 6, '#1c1030') + oval(-2, -2, 2, 2, '#ffffff'),
    ) +
    round(bulb, 4, oval(694, 356, 16, 16, '#f4bc34'))
  )
}

/** Behind: turquoise cupboards, coloured plates, jars, a string of garlic. */
function kitchen(): string {
  const teal = '#3fb4b0'
  return (
    rect(0, 0, 250, 540, linear(0, 0, 250, 0, [0, '#f4dca8'], [1, '#e4c0a0'])) +
    many(
      3,
      i =>
        round(bulb, 4, rect(-30 + i * 94, -20, 88, 120, teal, 'rx="4"')) +
        rect(-18 + i * 94, -8, 64, 96, dark(teal, 0.14)),
    ) +
    many(3, i => oval(48 + i * 94, 84, 5, 5, '#fff0b8')) +
    rect(-10, 176, 258, 11, '#b0683c') +
    many(5, i => {
      const c = ['#ff6a5a', '#ffc43a', '#5a8ae0', '#ffffff', '#f08ac0'][i]!
      return round(bulb, 4, oval(18 + i * 46, 148, 24, 28, c)) + oval(18 + i * 46, 148, 14, 17, light(c, 0.4))
    }) +
    rect(-10, 330, 280, 220, linear(0, 330, 0, 540, [0, teal], [1, dark(teal, 0.4)])) +
    round(bulb, 3, rect(-10, 318, 280, 18, '#fff0d8')) +
    many(2, i => rect(12 + i * 124, 362, 104, 200, dark(teal, 0.2), 'rx="5"')) +
    round(bulb, 6, shape('M24 318V262Q24 246 50 246T76 262V318Z', '#e8604a')) +
    round(bulb, 4, oval(50, 246, 20, 7, '#fff0d8'))
  )
}

/** A roast turkey stands on its neck, 0, 0 is its middle; what sits on it makes it a face. */
function turkey(): string {
  const roast = '#cf7c30',
    breast = both('0,-112 56,-108 104,-70 124,-8 118,58 84,106 40,122 0,126'),
    leg = (s: number) =>
      group(
        `scale(${s} 1)`,
        round(
          bulb,
          5,
          shape(ribbon(points('140,-136 168,-172 186,-196'), [24, 17, 17], 14, true), '#f8e8cc'),
          oval(180, -205, 12, 11, '#f8e8cc'),
          oval(196, -194, 12, 11, '#f8e8cc'),
        ),
        round(
          bulb,
          18,
          shape(
            soft('40,-30 44,-84 72,-124 112,-150 142,-158 158,-144 152,-116 138,-70 106,-26 70,-10'),
            roast,
          ),
        ),
        shape(soft('72,-100 94,-126 126,-140 118,-124 92,-100 76,-78'), '#ffe8b0', 'opacity=".75"'),
        many(5, i => oval(84 + i * 13, -62 - i * 14 + (i % 2) * 14, 3, 2.4, '#8a3c18', 'opacity=".5"')),
        // Paper frill round the bone.
        group(
          'translate(150 -152) rotate(38)',
          round(
            bulb,
            2,
            shape('M-22 8L-28-20L-16-9L-12-27L-2-11L6-28L12-10L24-22L20 8Q0 16-22 8Z', '#fffaf4'),
          ),
        ),
      ),
    wing = (s: number) =>
      group(
        `scale(${s} 1)`,
        round(
          bulb,
          9,
          shape(
            ribbon(points('80,4 120,4 144,26 138,54 114,74 96,96'), [44, 56, 48, 40, 32, 8], 26, true),
            roast,
          ),
        ),
        line('M118 26Q130 36 120 52', '#7a3418', 4, 'opacity=".6"'),
      )
  return (
    leg(1) +
    leg(-1) +
    wing(1) +
    wing(-1) +
    round(bulb, 30, shape(breast, linear(0, -112, 0, 126, [0, '#e8a048'], [0.5, roast], [1, '#a85420']))) +
    relief(
      { ...bulb, lit: 0.5, dim: 0.5 },
      12,
      7,
      shape(soft('-7,-90 -52,-82 -82,-28 -72,46 -28,90 -7,96'), '#ffffff', 'opacity=".5"'),
      shape(soft('7,-90 52,-82 82,-28 72,46 28,90 7,96'), '#ffffff', 'opacity=".5"'),
    ) +
    clip(
      breast,
      scatter(6, 60, r =>
        oval(
          (r() - 0.5) * 260,
          (r() - 0.5) * 250,
          2 + r() * 3,
          1.6 + r() * 2,
          r() < 0.5 ? '#8a3c18' : '#ffd488',
          'opacity=".5"',
        ),
      ),
    ) +
    shape(soft('-92,-46 -76,-78 -46,-96 -56,-78 -74,-50'), '#fff4d0', 'opacity=".85"') +
    // Parsley where the neck was.
    many(9, i =>
      group(
        `translate(${-68 + i * 17} ${108 + Math.sin((i / 8) * 3.14) * 18}) rotate(${i * 50}) scale(1.25)`,
        round(
          bulb,
          3,
          shape(soft('-14,0 -8,-12 4,-10 14,-4 12,8 0,12 -10,10'), i % 2 ? '#5ab04a' : '#3a8a44'),
        ),
      ),
    )
  )
}

/** In a lilac flat somebody dances with a whole roast turkey for a head, on it a red fez and enormous yellow glasses; behind hangs a gold frame round the peephole of a purple door. */
export default function turkeyForAHead(): string {
  const top = '#2f9fb8'
  // ---- what makes it a face ----
  const lens = (s: number) =>
    group(
      `scale(${s} 1)`,
      round(bulb, 4, shape(soft('8,-34! 54,-46 108,-38 122,-8 110,34 64,50 22,32 8,2'), '#ffd42a')),
      shape(
        soft('22,-20! 56,-32 98,-26 108,-4 98,24 64,36 32,22 22,4'),
        linear(0, -30, 0, 36, [0, '#5a2a78'], [1, '#241038']),
      ),
    )
  const glasses =
    lens(1) +
    lens(-1) +
    round(bulb, 2, rect(-16, -26, 32, 13, '#ffd42a')) +
    many(2, i => shape(`M${i ? 40 : -92}-18l26-8l-30 46l-10-8Z`, '#ffffff', 'opacity=".55"')) +
    round(bulb, 3, shape('M118-22L146-32V-18L120-6ZM-118-22L-146-32V-18L-120-6Z', '#f0b820'))
  const fez =
    round(bulb, 9, shape(soft('-50,0! -38,-78! 0,-86 38,-78! 50,0! 0,12'), '#d8283c')) +
    oval(0, -79, 38, 8, '#f04a52') +
    line('M0-80Q40-92 52-60L56-24', '#2a1830', 3.4) +
    round(bulb, 2, shape('M50-26H62L66 8H46Z', '#3a2444'))
  const trunk = soft('360,392! 304,402 286,460 292,520 298,580! 580,580! 576,520 584,460 560,402 504,392!'),
    mug =
      line('M-26-24Q8-34 6 2T-26 26', '#ff7a2c', 15) +
      round(bulb, 9, shape(soft('-128,-44! -26,-44! -28,10 -44,46 -77,52 -110,46 -126,10'), '#ff7a2c')) +
      oval(-77, -44, 51, 11, '#ffb070') +
      oval(-77, -43, 43, 8, '#5a2a1c') +
      blur(4, line('M-92-58q-14-16 0-30t0-30M-62-60q-12-14 0-26t0-26', '#ffffff', 7, 'opacity=".5"'))
  return (
    rect(0, 0, 960, 540, linear(0, 0, 960, 0, [0, '#d0b0f4'], [0.5, '#b08ce4'], [1, '#7a54b8'])) +
    kitchen() +
    round(bulb, 5, rect(240, -10, 22, 560, '#c8a4ec')) +
    door() +
    glow(430, 190, 400, '#fff0b8', 0.55) +
    // ---- the dancer ----
    attire(
      bulb,
      top,
      trunk,
      [
        ['326,440 240,452 178,392 150,306', [70, 94, 76, 56]],
        ['536,440 612,496 660,470 690,400', [70, 94, 76, 56]],
      ],
      17,
    ) +
    clip(
      trunk,
      many(4, i =>
        line(
          `M270 ${440 + i * 38}Q430 ${464 + i * 38} 600 ${440 + i * 38}`,
          i % 2 ? '#ffd42a' : '#d8fff4',
          9,
          'opacity=".85"',
        ),
      ),
    ) +
    round(bulb, 4, shape(ribbon(points('154,330 149,302'), [64, 62], 8), '#ffd42a')) +
    round(bulb, 4, shape(ribbon(points('680,424 692,396'), [64, 62], 8), '#ffd42a')) +
    group(
      'translate(148 312) rotate(-98) scale(1.12)',
      hand(lamp, skin, {
        nails: '#e8406a',
        fingers: [
          [-22, 3],
          [-7, 2],
          [8, 3],
          [24, 5],
        ],
        thumb: [-62, 6],
      }),
    ) +
    group('translate(764 342) scale(-1 1)', grip(bulb, skin, mug)) +
    group(
      'translate(430 264) rotate(-5)',
      turkey(),
      group('translate(0 -8) scale(.9)', glasses),
      group('translate(-2 -98) rotate(-7) scale(.94)', fez),
    ) +
    scatter(9, 5, r => spark(260 + r() * 360, 50 + r() * 260, 6 + r() * 9, '#fffbe0')) +
    haze(100, 0, 400, 200, '#fff4c8', 0.35) +
    vignette(0.3, '#2a1050')
  )
}
