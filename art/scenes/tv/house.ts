import { attire, grip } from '../bodies.ts'
import { limb } from '../folk.ts'
import { type Glow, haze, round } from '../form.ts'
import { tresses } from '../hair.ts'
import {
  blur,
  clip,
  dice,
  glow,
  group,
  letters,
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
import { spark } from '../toon.ts'

const neon: Glow = { from: 300, sun: '#f4fffc', shade: '#10244a', lit: 0.8, dim: 0.85 },
  skin = '#e6ac88'

/** One word by a marker pen, its letters 10 wide and 14 high times `k`. */
const word = (text: string, x: number, y: number, k: number, color: string) =>
  [...text]
    .map((c, i) =>
      group(
        `translate(${x + i * 13.4 * k} ${y + (i % 2) * k}) rotate(${(i % 3) - 1}) scale(${k})`,
        line(letters[c]!, color, 2.3),
      ),
    )
    .join('')

/** A pill that turns in the air. */
const pill = (x: number, y: number, turn: number, s = 1, a = 1) =>
  `<g opacity="${a}">${group(
    `translate(${x} ${y}) rotate(${turn}) scale(${s})`,
    round(neon, 4, rect(-21, -9, 42, 18, '#fffdf6', 'rx="9"')),
    line('M0-8V8', '#a8b4c8', 2),
  )}</g>`

/** Leaning back in his chair an unshaven doctor without a white coat catches a pill with his mouth; behind him hangs a cane with flames on it from the white board, where one more illness is crossed out. */
export default function dinnerForOne(): string {
  const r = dice(221)
  // ---- his head, thrown back; drawn upright, looking to the right ----
  const jaw =
    '92,-130 108,-92 116,-60 106,-38! 112,-24 124,0 142,22 140,33 120,39! 123,47 131,54 118,61! 78,66! 84,92 104,100! 114,106 110,116 102,120! 108,136 98,152 72,156 44,140 26,116 22,160 34,214! -124,214! -106,160 -112,90 -134,20 -134,-60 -90,-120'
  const head =
    // What shows between the lips.
    shape(soft('120,52! 70,56! 74,100! 108,106!'), '#6a1830') +
    shape(soft('118,56! 92,58! 94,67 116,66!'), '#fffaf4') +
    shape(soft('78,90! 94,84 106,92 106,102! 82,100!'), '#e8707a') +
    round(neon, 16, shape(soft(jaw), skin)) +
    // Three days without a razor.
    clip(
      soft(jaw),
      blur(
        5,
        shape(
          soft(
            '-26,20! -6,40 10,66 40,78 66,66 80,46 104,44 140,50 130,66 70,70 84,100 130,110 110,170 40,160 0,110 -22,60',
          ),
          '#4a3a44',
          'opacity=".5"',
        ),
      ),
      many(150, () => {
        const x = -6 + r() * 118,
          y = 50 + r() * 100
        return line(
          `M${x.toFixed(1)} ${y.toFixed(1)}l3 6`,
          '#3a2a34',
          1.7,
          `opacity="${y > 150 - x * 0.1 ? 0.1 : 0.42}"`,
        )
      }),
    ) +
    line('M78 66Q70 64 64 56', '#7a3a44', 4) +
    line('M121 39Q106 42 103 30Q104 22 110 19', '#8a4a4c', 3.4, 'opacity=".7"') +
    // The eye follows the pill.
    shape(soft('66,-20! 78,-38 98,-39! 104,-26 97,-15 82,-13'), '#fffaf4') +
    oval(94, -29, 8, 10, '#3a8ad0') +
    oval(95, -31, 4.2, 5.4, '#10141f') +
    oval(92, -34, 2.4, 2.4, '#ffffff') +
    line('M62-19Q77-43 102-40', '#201a24', 5) +
    line('M60-8Q54-4 50-5M60-16Q52-16 46-20M70-6Q84 0 98-8', '#8a4a4c', 2.6, 'opacity=".6"') +
    line('M54-54Q82-74 112-58', '#4a3630', 12) +
    line('M84-84Q98-90 108-86M80-100Q96-106 104-102', '#8a4a4c', 2.4, 'opacity=".5"') +
    round({ ...neon, lit: 0.9 }, 6, oval(-14, 4, 19, 31, skin)) +
    line('M-24-10Q-8-22-3 6Q-8 22-16 26', '#5a2430', 4, 'opacity=".55"') +
    shape(
      soft(
        '98,-122 74,-144 10,-160 -70,-150 -130,-100 -148,-30 -138,40 -118,92! -70,80 -44,52! -40,10 -30,-30! 0,-34 10,-64! 40,-76 66,-92',
      ),
      '#4a3834',
    ) +
    tresses(
      '#5a463e',
      [
        '92,-120 30,-152 -60,-146 -110,-110',
        '70,-92 20,-110 -70,-100 -142,-40',
        '24,-64 -20,-70 -80,-40 -142,20',
        '-26,-30 -50,-10 -80,30 -120,84',
      ],
      { seed: 4, count: 60, width: 13, stray: 9, sheen: 0.3, sun: '#e8f0f4', cut: 0.3 },
    )

  // ---- the stick: a crook of horn on black wood, flames from the tip up ----
  const flame = (k: number, c: string) =>
    shape(
      soft(
        `-12,320! ${-12},${310 - 120 * k}! -6,${310 - 150 * k} -7,${310 - 190 * k}! 0,${310 - 150 * k} 1,${310 - 120 * k}! 5,${310 - 140 * k} 6,${310 - 175 * k}! 12,${310 - 130 * k} 12,320!`,
      ),
      c,
    )
  const cane = group(
    'translate(790 104) rotate(4) scale(1.12)',
    blur(6, group('translate(22 12)', line('M0 320L1 0Q0-44-40-44T-80-2', '#24406a', 22, 'opacity=".4"'))),
    round(neon, 4, rect(-11, 0, 22, 324, '#241a28')),
    clip('M-11 0H11V324H-11Z', flame(1, '#e8382c'), flame(0.78, '#ff8a2c'), flame(0.52, '#ffd84a')),
    line('M-5 40L-4 312', '#ffffff', 2.4, 'opacity=".4"'),
    round(
      neon,
      6,
      shape(ribbon(points('0,28 0,-6 -12,-36 -40,-48 -68,-36 -80,-6 -80,4'), [25, 25], 34, true), '#b0703c'),
    ),
    line('M-7 10V0Q-7-36-40-36', '#ffe0b0', 3, 'opacity=".7"'),
    rect(-14, 22, 28, 14, '#e8c878', 'rx="3"'),
    rect(-13, 314, 26, 20, '#1a1420', 'rx="4"'),
  )

  // ---- white board ----
  const board = group(
    'translate(34 30)',
    blur(10, rect(402, 70, 520, 330, '#0a2040', 'opacity=".5"')),
    round(neon, 4, rect(392, 52, 560, 338, '#9ab0c0', 'rx="8"')),
    rect(404, 64, 536, 314, linear(404, 64, 920, 378, [0, '#ffffff'], [0.6, '#eef8fa'], [1, '#c0dce6'])),
    shape('M404 64H560L430 378H404ZM600 64H640L510 378H470Z', '#ffffff', 'opacity=".7"'),
    word('FEVER', 484, 84, 2.1, '#2a4a9a'),
    word('RASH', 500, 134, 2.1, '#2a4a9a'),
    word('LUPUS', 442, 196, 3.9, '#2a4a9a'),
    line('M422 254Q540 216 710 194M428 200Q550 234 712 252', '#e8283c', 10),
    line('M474 102Q550 92 634 98', '#e8283c', 6),
    // A brain, an arrow, a wave.
    line(
      'M802 130Q780 112 802 98Q810 78 836 88Q864 74 876 98Q898 108 886 130Q890 152 864 152L852 170L840 152Q810 158 802 130M822 104Q840 108 836 126M862 100Q852 118 868 132',
      '#1f8a6a',
      4.4,
    ),
    line('M812 252L872 220M872 220l-20 0M872 220l-10 17M816 300q16-20 32 0t32 0', '#2a4a9a', 4.4),
  )

  const sleeve: [string, number[]] = ['130,470 230,520 350,520 448,476', [60, 112, 96, 74]]
  const bottle =
    rect(
      -34,
      -70,
      68,
      128,
      linear(-34, 0, 34, 0, [0, '#c85a14'], [0.3, '#ffb050'], [0.7, '#f08024'], [1, '#a8400c']),
      'rx="9"',
    ) +
    many(6, i => oval(-16 + (i % 3) * 16, -34 + Math.floor(i / 3) * 14, 10, 5, '#fff4e0', 'opacity=".9"')) +
    rect(-34, -22, 68, 62, '#fffaf0') +
    line('M-26-10H20M-26 2H10M-26 14H22', '#5a6a8a', 3) +
    oval(0, -71, 34, 8, '#ffc880') +
    oval(0, -70, 27, 5, '#8a3408')
  const collar = round(
    neon,
    6,
    shape(soft('-128,146! -60,190 36,160! 46,190 20,232 -50,240 -140,200!'), '#b8daf4'),
  )
  // Things on the desk: a big ball, a stethoscope that nobody wears.
  const desk =
    blur(6, oval(830, 512, 150, 14, '#0a1834', 'opacity=".7"')) +
    round(neon, 3, line('M700 500Q760 440 800 480T900 470Q950 440 968 520', '#2c3450', 11)) +
    line('M700 498Q760 438 800 478T900 468', '#8aa8d0', 2.4, 'opacity=".7"') +
    round(neon, 4, oval(700, 498, 24, 13, '#d8e4ec')) +
    oval(698, 494, 15, 7, '#8aa0b8') +
    round(neon, 14, oval(850, 462, 50, 50, '#e03440')) +
    clip('M800 462a50 50 0 1 0 100 0a50 50 0 1 0-100 0Z', line('M790 448Q850 486 910 444', '#fff6ea', 13)) +
    oval(834, 436, 13, 8, '#ffffff', 'opacity=".75" transform="rotate(-30 834 436)"')
  return (
    // ---- glass office, blinds, corridor ----
    rect(0, 0, 960, 540, linear(0, 0, 0, 540, [0, '#2c6480'], [0.6, '#5a9ab0'], [1, '#3a6a88'])) +
    many(4, i => rect(-10 + i * 100, 0, 88, 430, linear(0, 0, 0, 430, [0, '#6ab0bc'], [1, '#3a7a94']))) +
    many(30, i => rect(-10, 6 + i * 14, 398, 5, '#1c4a6a', 'opacity=".4"')) +
    rect(0, 426, 960, 120, linear(0, 426, 0, 540, [0, '#3a6080'], [1, '#14284a'])) +
    haze(520, 0, 420, 120, '#e0fffc', 0.6) +
    board +
    cane +
    desk +
    // ---- the arc of the pill ----
    line('M566 330Q560 84 470 96Q424 104 404 134', '#5a8ac8', 5, 'stroke-dasharray="1 15" opacity=".8"') +
    pill(560, 262, 76, 0.9, 0.55) +
    pill(524, 128, 36, 1.1, 0.75) +
    glow(398, 146, 74, '#ffffff', 0.8) +
    pill(398, 146, -32, 1.6) +
    spark(428, 118, 17) +
    // ---- chair back, doctor ----
    round(neon, 16, shape(soft('-40,250! 20,230 66,280 120,420 170,560! -40,560!'), '#2a2430')) +
    round(neon, 14, shape(soft('210,400! 300,430 372,420! 430,480 470,560! 200,560!'), '#9ac4e8')) +
    line('M330 430Q384 480 400 560', '#5a88b8', 3, 'opacity=".7"') +
    group('translate(212 208) rotate(-34) scale(.98)', head, collar) +
    round(neon, 16, shape(soft('372,412! 440,450 520,520 540,560! 420,560! 400,480'), '#39415e')) +
    attire(
      neon,
      '#39415e',
      soft('30,560! 40,460 84,380 140,334 176,340! 190,400 250,460 300,500 320,560!'),
      [sleeve],
      18,
    ) +
    line('M262 494Q280 516 276 556M330 478Q344 500 342 530', '#1a2040', 4, 'opacity=".6"') +
    round(neon, 6, limb('440,478 470,464', [70, 64], '#9ac4e8')) +
    group('translate(560 408) scale(-1.08 1.08) rotate(-6)', grip(neon, skin, bottle)) +
    vignette(0.34, '#0a1c3a')
  )
}
