import { pinch } from '../bodies.ts'
import { face } from '../faces.ts'
import { type Glow, haze, round } from '../form.ts'
import {
  blur,
  clip,
  dark,
  frond,
  group,
  light,
  line,
  linear,
  many,
  oval,
  points,
  radial,
  rect,
  ribbon,
  sea,
  shape,
  sky,
  soft,
  vignette,
} from '../kit.ts'
import { both } from '../props.ts'
import { patchy } from '../surface.ts'
import { scatter, spark } from '../toon.ts'

const sun: Glow = { from: 245, sun: '#fffdf0', shade: '#3a2060', lit: 0.75, dim: 0.8 },
  pink = '#ff6ab8'

/** A woman out of a bottle, seen from the front down to the waist: arms folded, eyes closed for her nod. 0, 0 is the middle of her face. */
function genie(): string {
  const skin = '#f8c8a4',
    gauze = '#ffb0d8',
    hair = '#f4c860'
  const forearm = (s: number) =>
    round(
      sun,
      4,
      shape(
        ribbon(points(`${s * 66},86 ${s * 20},92 ${s * -44},${s > 0 ? 84 : 96}`), [27, 22, 15], 16, true),
        s > 0 ? skin : dark(skin, 0.06),
      ),
    ) + oval(s * -48, s > 0 ? 84 : 96, 11, 8, skin)
  return (
    // Ponytail through the cap, veil down to the shoulders.
    round(
      sun,
      5,
      shape(soft('-8,-74! -10,-112 24,-126 52,-104 66,-50 60,10 74,46! 48,30 40,-20 34,-70 12,-84'), hair),
    ) +
    line('M14-104Q48-88 50-30Q50 0 60 24', light(hair, 0.5), 3, 'opacity=".7"') +
    shape(soft('-30,-66! -60,-20 -70,40 -82,90! 82,90! 70,40 60,-20 30,-66!'), gauze, 'opacity=".45"') +
    round(sun, 4, shape(both('0,28 13,32 15,52 30,60 0,72'), dark(skin, 0.12))) +
    round(sun, 7, shape(both('0,54 30,54 62,66 66,88 48,112 44,150 36,176 0,180'), '#d81c54')) +
    shape(both('0,54 17,54! 10,74 0,84'), skin) +
    line('M-17 55Q-12 78 0 86Q12 78 17 55', '#ffd05a', 3.4) +
    round(sun, 5, shape(both('0,148 40,144 52,180 84,240 0,250'), pink)) +
    line('M-42 146Q0 156 42 146', '#ffd05a', 6) +
    group(
      'scale(6.2)',
      face({ skin, hair, style: 'bun', eyes: 'closed', lips: '#d8284c', mouth: 'smile', turn: 0.12 }),
    ) +
    round(sun, 3, shape(both('0,-74 22,-73 26,-52! 0,-46'), '#d81c54')) +
    line('M-27-53Q0-44 27-53', '#ffd05a', 4) +
    // Puffed sleeves of gauze, the forearms one on the other.
    [-1, 1]
      .map(s =>
        round(
          sun,
          6,
          shape(soft(`${s * 48},62! ${s * 72},60 ${s * 88},80 ${s * 78},104 ${s * 56},98`), gauze),
        ),
      )
      .join('') +
    forearm(-1) +
    forearm(1) +
    [-1, 1].map(s => line(`M${s * 52} 78l${s * -4} 24`, '#ffd05a', 4)).join('')
  )
}

/** On a beach an astronaut in silver bends over a jewelled bottle that pours out pink smoke; in his visor a woman with a veil and a high ponytail folds her arms and blinks. */
export default function genieInTheVisor(): string {
  const visor = soft(
    '-150,-30 -132,-104 -70,-138 0,-144 70,-138 132,-104 150,-30 142,60 100,112 0,128 -100,112 -142,60',
  )
  const helmet =
    // Joints over the ears, the shell, the seal round the glass.
    [-1, 1]
      .map(s => round(sun, 8, oval(s * 192, 20, 26, 52, '#b8b4d0')) + oval(s * 198, 20, 10, 28, '#e0243c'))
      .join('') +
    round(
      sun,
      26,
      shape(both('0,-212 88,-202 156,-156 194,-80 198,10 176,96 130,158 76,184 0,190'), '#f8f6fc'),
    ) +
    line('M-150-150Q0-232 150-150', '#d81c3c', 9) +
    line('M-142-136Q0-214 142-136', '#2a5ac0', 4) +
    round(
      sun,
      6,
      shape(
        soft(
          '-170,-30 -150,-120 -80,-160 0,-166 80,-160 150,-120 170,-30 160,72 112,130 0,148 -112,130 -160,72',
        ),
        '#c8c4dc',
      ),
    ) +
    clip(
      visor,
      // The beach bends in the glass.
      rect(
        -160,
        -150,
        320,
        290,
        linear(0, -144, 0, 128, [0, '#2a90d0'], [0.45, '#9ae4e8'], [0.62, '#fff0c0'], [1, '#e8a860']),
      ),
      shape('M-160 34Q0 12 160 34V140H-160Z', linear(0, 20, 0, 130, [0, '#fff0c4'], [1, '#d89a5c'])),
      shape('M-160 18Q0-2 160 18V36Q0 14-160 36Z', '#2ab8c4'),
      many(2, i =>
        group(
          `translate(${i ? 120 : -124} 34) rotate(${i ? 16 : -18})`,
          line('M0 0Q6-40 0-84', '#7a4a3c', 7),
          many(8, k => frond(0, -84, 52, -200 + k * 30, '#2a9a5a', 10)),
        ),
      ),
      haze(0, 90, 120, 80, pink, 0.8),
      group('translate(0 -30) scale(.94)', genie()),
      blur(
        6,
        scatter(4, 14, q =>
          oval(
            (q() - 0.5) * 240,
            104 + q() * 30,
            20 + q() * 22,
            12 + q() * 10,
            q() < 0.5 ? '#ff9ad0' : '#ffd0ea',
            'opacity=".9"',
          ),
        ),
      ),
      // Darker towards the rim, as curved glass is.
      rect(-160, -150, 320, 290, radial(0, -10, 190, [0.5, '#1a1450', 0], [0.95, '#1a1450', 0.6])),
      shape(
        soft('-150,-30! -132,-104 -70,-138 -20,-143! -96,-90 -118,-20 -120,40!'),
        '#ffffff',
        'opacity=".35"',
      ),
    )
  // ---- the bottle: a round belly, a long neck, bands of gold with stones ----
  const glass = both(
      '0,-290! 24,-288! 17,-270 15,-220 22,-176 50,-146 84,-104 88,-62 60,-28 30,-14 46,0! 0,6',
    ),
    band = (y: number, w: number, dip: number, h = 9) =>
      line(`M${-w} ${y}Q0 ${y + dip} ${w} ${y}`, '#ffcf4a', h)
  const bottle =
    blur(8, oval(30, 6, 130, 15, '#5a2a50', 'opacity=".5"')) +
    round(sun, 15, shape(glass, '#7a2ac8')) +
    clip(
      glass,
      many(9, i =>
        shape(
          soft(
            `${-92 + i * 23},-64! ${-80 + i * 20},-100 ${-80 + i * 23},-132! ${-68 + i * 20},-100 ${-69 + i * 23},-64!`,
          ),
          i % 2 ? '#ff5ab0' : '#2ac0d8',
          'opacity=".9"',
        ),
      ),
      shape(
        soft('-70,-60 -66,-108 -34,-140 -16,-190 -12,-280! -6,-280! -6,-190 -20,-136 -48,-100 -54,-60'),
        '#ffffff',
        'opacity=".5"',
      ),
    ) +
    band(-140, 54, 12) +
    band(-58, 86, 24, 11) +
    band(-22, 44, 10) +
    band(-214, 16, 4, 7) +
    band(-284, 22, 4, 8) +
    many(7, i => {
      const x = -66 + i * 22
      return oval(x, -58 + 12 * (1 - (x / 86) ** 2), 5.4, 5.4, ['#e0243c', '#ffffff', '#2ad8a0'][i % 3]!)
    })
  const stopper = group(
    'translate(118 2) rotate(62)',
    round(sun, 3, shape(soft('-9,26! -10,4 -16,-8 -10,-20 0,-40! 10,-20 16,-8 10,4 9,26!'), '#ffcf4a')),
    oval(0, -8, 5, 6, '#e0243c'),
  )
  // The smoke winds out of the neck and past us.
  const curl = (way: string, widths: number[], color: string, a: number) =>
    shape(ribbon(points(way), widths, 40), color, `opacity="${a}"`)
  const smoke = patchy(
    { grain: [120, 90], cover: 0.86, edge: 2, seed: 6 },
    rect(480, -20, 500, 300, pink, 'opacity="0"'),
    blur(
      3,
      curl(
        '752,236 742,200 790,170 850,140 830,80 740,70 690,20 740,-60',
        [16, 40, 66, 92, 116, 140, 170, 210],
        pink,
        0.95,
      ),
      curl(
        '752,236 736,200 776,176 826,140 816,96 750,84 700,40 720,-60',
        [8, 16, 26, 34, 44, 54, 70, 90],
        '#ffc8e8',
        0.9,
      ),
      curl(
        '756,232 764,200 812,170 872,130 850,60 800,30 790,-60',
        [4, 10, 14, 20, 22, 30, 44],
        '#c83ac8',
        0.7,
      ),
    ),
  )
  return (
    sky([0, '#38a8e0'], [0.5, '#a8ecec'], [0.7, '#fff4d4']) +
    sea(300, '#28b8c4', '#1890b0', '#ffffff', 760, 5, 150) +
    shape(
      soft('-20,380! 300,350 600,372 980,344! 980,560! -20,560!'),
      linear(0, 350, 0, 540, [0, '#fff0c4'], [1, '#e0a868']),
    ) +
    // The capsule has come down in the bay, its parachute spreads on the water.
    group(
      'translate(800 318) rotate(9)',
      round(sun, 6, shape(soft('-40,10! -26,-34 -14,-58! 14,-58! 26,-34 40,10! 0,20'), '#5a5a7c')),
      many(4, i =>
        line(`M${-34 + i * 4} ${2 - i * 14}Q0 ${10 - i * 14} ${34 - i * 4} ${2 - i * 14}`, '#a8a8c8', 2.4),
      ),
      oval(0, -26, 8, 9, '#ffe8a0'),
      line('M0-58Q40-80 84-40', '#f4f2fa', 2),
    ) +
    round(sun, 5, shape(soft('846,312! 850,270 884,250 920,262 936,300 930,316! 890,306'), '#ff7a2c')) +
    many(3, i =>
      shape(
        soft(
          `${862 + i * 24},310! ${862 + i * 22},276 ${872 + i * 18},254! ${878 + i * 20},280 ${874 + i * 24},309!`,
        ),
        '#fff4e8',
      ),
    ) +
    oval(860, 326, 110, 7, '#ffffff', 'opacity=".6"') +
    // Silver suit.
    round(
      sun,
      18,
      shape(soft('60,560! 70,500 130,456 230,432 380,424 520,432 610,462 660,520 670,560!'), '#b4b4cc'),
    ) +
    line(
      'M170 450Q150 500 150 560M560 446Q586 500 588 560M300 440V560M450 440V560',
      '#5a5480',
      4,
      'opacity=".6"',
    ) +
    many(
      2,
      i =>
        round(sun, 4, oval(i ? 470 : 282, 500, 24, 24, i ? '#2a5ac0' : '#d81c3c')) +
        oval(i ? 470 : 282, 500, 11, 11, '#f4f2fa'),
    ) +
    round(sun, 8, oval(372, 430, 136, 27, '#8a86a8')) +
    many(9, i => oval(262 + i * 27, 440 + Math.sin((i / 8) * 3.14) * 9, 5, 5, '#f4f2fa')) +
    group('translate(380 236) rotate(5)', helmet) +
    smoke +
    group('translate(752 520)', bottle) +
    // His glove still holds the stopper.
    round(sun, 12, shape(ribbon(points('540,620 560,560 600,500'), [110, 96, 74], 14, true), '#b4b4cc')) +
    round(sun, 5, shape(ribbon(points('584,522 600,500'), [80, 76], 6), '#d81c3c')) +
    group(
      'translate(602 496) rotate(-62) scale(.92)',
      pinch(sun, '#d8d6e8', { glove: true, between: stopper }),
    ) +
    scatter(8, 26, q =>
      spark(600 + q() * 300, 60 + q() * 340, 3 + q() ** 2 * 15, q() < 0.4 ? '#fff0a0' : '#ffffff'),
    ) +
    vignette(0.25, '#2a1050')
  )
}
