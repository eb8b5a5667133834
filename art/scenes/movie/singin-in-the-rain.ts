import { hats } from '../actors.ts'
import { attire, grip } from '../bodies.ts'
import { face } from '../faces.ts'
import { type Glow, haze, round } from '../form.ts'
import {
  blur,
  clip,
  dice,
  glow,
  group,
  light,
  line,
  linear,
  many,
  oval,
  points,
  rain,
  rect,
  ribbon,
  shape,
  soft,
  vignette,
} from '../kit.ts'

const gas: Glow = { from: 225, sun: '#ffdf9a', shade: '#0c1438', lit: 0.85, dim: 0.85 },
  skin = '#f0b890',
  suit = '#7f8fb8'

/** An open umbrella seen from the side, its handle's end at 0, 0, pointing up; about 300 wide. */
function umbrella(): string {
  const cloth =
    'M-152-196Q-140-330 0-346Q140-330 152-196Q128-218 100-200Q76-222 50-202Q24-224 0-204Q-24-224-50-202Q-76-222-100-200Q-128-218-152-196Z'
  return (
    line('M0-346V-366', '#c8d0e8', 5) +
    line('M0-210V-10', '#c8d0e8', 6) +
    line('M0-60V-10Q0 16 20 12', '#b8703a', 11) +
    round(gas, 14, shape(cloth, '#3a2c58')) +
    clip(
      cloth,
      line(
        'M0-346Q-92-320-100-196M0-346Q-48-310-50-196M0-346V-196M0-346Q48-310 50-196M0-346Q92-320 100-196',
        '#15102c',
        3,
      ),
      line('M-120-290Q-80-330-20-338', '#d8c8ff', 5, 'opacity=".5"'),
    ) +
    many(7, i => line(`M${-150 + i * 50} -198v7`, '#e8ecff', 4))
  )
}

/** In pouring rain a man in a grey suit hangs laughing from a street lamp, his eyes closed, and holds his open umbrella far away from himself so that he gets thoroughly wet. */
export default function whatAGloriousFeeling(): string {
  const r = dice(1952)
  const iron = '#2c6a68',
    post =
      round(gas, 5, rect(236, 120, 26, 440, iron)) +
      round(gas, 4, rect(226, 178, 46, 16, iron, 'rx="8"'), rect(230, 500, 38, 16, iron, 'rx="8"')) +
      line('M196 160H302', iron, 10) +
      shape('M214 142L196 40H302L284 142Z', linear(0, 40, 0, 142, [0, '#fffdf0'], [1, '#ffc850'])) +
      line('M214 142L196 40H302L284 142ZM249 40V142', '#1c4248', 7) +
      round(gas, 4, shape('M182 42L249 0L316 42Z', iron))
  const him =
    // Body and arms, leaning away from the post.
    attire(gas, suit, soft('330,580! 372,470 420,390 470,330 540,300 610,318 660,356 668,440 640,580!'), [
      ['470,372 410,430 360,420 318,372', [60, 84, 74, 54]],
      ['620,350 700,366 760,340 812,286', [60, 86, 74, 52]],
    ]) +
    round(gas, 5, shape('M494 306L530 470L590 316L606 344L556 580H500L478 350Z', '#f8f6ff')) +
    round(gas, 7, shape(soft('520,230! 590,246 588,320! 552,348 508,318!'), '#c88a6c')) +
    round(gas, 4, shape('M500 296L536 352L506 388L476 330ZM594 306L548 356L568 396L618 344Z', '#ffffff')) +
    shape(soft('530,352! 552,352! 556,378 566,440 560,580! 512,580! 520,440 532,378'), '#d83a44') +
    round(
      gas,
      6,
      shape(
        'M474 326L440 356L452 410L472 408L508 580H524L490 400ZM620 340L664 380L640 430L620 420L560 580H546L594 400Z',
        light(suit, 0.16),
      ),
    ) +
    line(
      'M430 420Q460 470 452 540M640 450Q620 500 622 560M400 440q14 12 30 8M728 372q6 14 0 28',
      '#39446e',
      3.6,
      'opacity=".6"',
    ) +
    // Head thrown back, hat in the neck.
    group(
      'translate(570 186) rotate(17) scale(12.4)',
      face({ skin, hair: '#3a2420', style: 'crop', turn: 0.25, eyes: 'closed', mouth: 'laugh', worry: 0.3 }),
      group('translate(.5 -1.8) rotate(6)', round(gas, 0.6, hats.brim('#8490ba', '#39406a'))),
    )
  const shops = blur(
    6,
    rect(-60, -60, 1080, 660, linear(0, 0, 0, 540, [0, '#0c2a40'], [0.7, '#17425a'], [1, '#0a1c38'])),
    rect(-60, 190, 240, 210, '#ffc46a'),
    rect(330, 170, 250, 230, '#ffb85a'),
    rect(700, 190, 330, 210, '#ffd08a'),
    many(11, i => rect(-78 + i * 24, 158, 24, 40, i % 2 ? '#fff0d8' : '#c8384a')),
    many(12, i => rect(320 + i * 23, 140, 23, 40, i % 2 ? '#fff0d8' : '#2a8a7a')),
    many(15, i => rect(690 + i * 23, 158, 23, 40, i % 2 ? '#fff0d8' : '#c8384a')),
    many(5, i =>
      shape(
        soft(
          `${360 + i * 50},390! ${370 + i * 50},300 ${380 + i * 50},270 ${392 + i * 50},300 ${404 + i * 50},390!`,
        ),
        ['#8a3a5a', '#3a5a8a', '#c8603a'][i % 3]!,
      ),
    ),
    many(4, i => oval(750 + i * 60, 300, 24, 12, '#7a3a3a')),
    rect(-60, 420, 1080, 180, linear(0, 420, 0, 540, [0, '#2a5a70'], [1, '#0a1c38'])),
    many(14, i =>
      rect(20 + i * 70, 420, 22 + (i % 3) * 14, 120, i % 2 ? '#ffb85a' : '#ffd890', 'opacity=".35"'),
    ),
  )
  /** Drops that burst on whatever they hit. */
  const burst = (x: number, y: number, a: number) =>
    line(
      'M-9-4L-15-12M-3-7L-5-17M4-7L7-16M9-3L16-10',
      '#f4f8ff',
      2.2,
      `transform="translate(${x} ${y}) rotate(${a})" opacity=".9"`,
    )
  return (
    shops +
    glow(199, 90, 430, '#ffcf70', 0.85) +
    rain(4, 200, 0.24, 0.5) +
    group(
      'translate(-50 0)',
      group('translate(826 352) rotate(11) scale(.86)', umbrella()),
      post,
      him,
      // Hands: one round the post, one round the handle.
      round(gas, 4, shape(ribbon(points('338,392 312,364'), [58, 54], 4), '#f8f6ff')),
      group('translate(249 316) scale(.96)', grip(gas, skin)),
      round(gas, 4, shape(ribbon(points('800,300 824,276'), [56, 52], 4), '#f8f6ff')),
      group('translate(834 300) rotate(16) scale(-.8 .8)', grip(gas, skin)),
      [
        [598, 8, -4],
        [688, 48, 34],
        [486, 48, -24],
        [728, 150, 24],
        [452, 320, -40],
        [404, 376, -30],
        [656, 318, 12],
        [716, 330, 0],
        [774, 306, -20],
        [249, 4, 0],
        [830, 44, -20],
        [930, 30, 20],
      ]
        .map(([x, y, a]) => burst(x!, y!, a!))
        .join(''),
    ) +
    // Rain that catches the light, drops that burst.
    many(90, () => {
      const [x, y, l] = [r() * 560, r() * 520, 14 + r() * 26]
      return line(
        `M${x.toFixed()} ${y.toFixed()}l${(-l * 0.24).toFixed(1)} ${l.toFixed(1)}`,
        '#ffe8b0',
        1.6,
        'opacity=".7"',
      )
    }) +
    many(40, () => oval(r() * 960, r() * 540, 1 + r() * 1.6, 1.6 + r() * 2.4, '#e8f4ff', 'opacity=".6"')) +
    haze(480, 560, 520, 60, '#ffcf70', 0.25) +
    vignette(0.45, '#060c24')
  )
}
