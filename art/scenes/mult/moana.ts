import { type Lamp, lit } from '../actors.ts'
import { limb } from '../folk.ts'
import {
  blur,
  clip,
  cloud,
  fish,
  glow,
  group,
  line,
  linear,
  oval,
  rect,
  sea,
  shape,
  sky,
  soft,
  sun,
  vignette,
} from '../kit.ts'
import { eye, scatter, spark } from '../toon.ts'

const noon: Lamp = { from: [0.7, -0.7], rim: '#fffbe0', shade: '#1f3f8a', edge: 1, depth: 0.45 }

/** On the open sea a girl at the tip of a sailing canoe greets the water itself, which has risen as a clear curling wave and bows to her. */
export default function bowingWave(): string {
  // ---- the wave: a neck of glass with the sun behind it ----
  const neck = soft(
      '960,440! 890,370 850,250 826,140 760,60 668,26 574,44 530,98 534,148 566,164 596,138 640,126 676,160 684,232 662,320 612,392 520,440!',
    ),
    wave =
      blur(18, shape(neck, '#e0fff4', 'opacity=".55"')) +
      shape(
        neck,
        linear(
          560,
          30,
          800,
          440,
          [0, '#d8fff4', 0.94],
          [0.35, '#6af0e0', 0.9],
          [0.75, '#1fb8d0', 0.92],
          [1, '#1493c4'],
        ),
      ) +
      clip(
        neck,
        glow(760, 190, 190, '#fbffd8', 0.85),
        line(
          'M580 440Q700 360 716 240Q718 130 640 92Q580 76 552 120M660 440Q772 340 764 220Q744 90 640 60M760 440Q820 340 800 220Q776 120 700 64M850 440Q860 340 836 250',
          '#ffffff',
          5,
          'opacity=".45"',
        ),
        line('M620 440Q740 350 738 230Q730 110 640 76M800 440Q842 330 816 200', '#0f7ab8', 7, 'opacity=".3"'),
        fish(772, 300, 54, '#8a6af0', { turn: -70, tail: '#ffd84a' }),
        fish(726, 352, 40, '#ffd84a', { turn: -60, tail: '#ff8a3a' }),
        fish(812, 372, 36, '#ff6a8a', { turn: -80 }),
        scatter(4, 46, r => {
          const s = 2 + r() ** 2 * 8,
            x = 560 + r() * 330,
            y = 40 + r() * 390
          return oval(x, y, s, s, 'none', 'stroke="#ffffff" stroke-width="2" opacity=".8"')
        }),
      ) +
      line('M520 440Q700 350 684 230Q676 130 596 138', '#f0fffa', 5) +
      line('M536 104Q580 30 690 30Q810 50 836 170Q860 330 930 416', '#ffffff', 6) +
      // Foam where it bends its head.
      [
        [548, 152, 17],
        [530, 134, 14],
        [568, 164, 13],
        [526, 112, 11],
        [548, 132, 12],
      ]
        .map(([x, y, s]) => oval(x!, y!, s!, s!, '#ffffff', 'opacity=".95"'))
        .join('') +
      scatter(6, 40, r => oval(480 + r() * 120, 130 + r() * 130, 1.6 + r() * 4, 2 + r() * 5, '#ffffff'))

  // ---- the canoe: bow to the right, a claw sail with a red spiral ----
  const sail = soft('338,412! 196,250 132,60 118,16! 210,64 330,76 428,36! 404,170 362,320'),
    rig =
      line('M338 414L112 8M338 414L434 26', '#7a4430', 10) +
      lit(noon, 3, shape(sail, linear(140, 40, 400, 380, [0, '#fff8e0'], [0.6, '#f4dcae'], [1, '#d8a87a']))) +
      clip(
        sail,
        line(
          'M338 412Q250 220 210 60M338 412Q320 220 300 70M338 412Q380 240 390 60',
          '#c8946a',
          2.4,
          'opacity=".6"',
        ),
        line(
          'M298 168C298 152 278 148 268 162C256 182 274 206 300 202C334 196 342 156 318 134C288 108 238 122 226 162C216 204 244 240 288 242',
          '#e0483f',
          13,
        ),
      ) +
      line('M338 414L566 394', '#8a5a44', 2.4),
    hull =
      lit(
        noon,
        3,
        shape(
          soft('20,396! 40,428 130,440 400,436 520,420 612,372! 596,434 540,474 420,490 160,490 60,470'),
          '#a85a38',
        ),
      ) +
      line('M32 420Q130 450 400 446Q520 436 604 386', '#f4c890', 5) +
      line(
        'M90 464l14-12l14 12l14-12l14 12l14-12l14 12l14-12l14 12l14-12l14 12l14-12l14 12l14-12l14 12l14-12l14 12l14-12l14 12l14-12l14 12l14-12l14 12l14-12l14 12l14-12l14 12',
        '#5a2a30',
        3.4,
      )

  // ---- the girl from behind, chin up, a carved oar raised in greeting ----
  const skin = '#b8704a',
    girl =
      lit(
        noon,
        2.4,
        limb('-8,-84 -14,-44 -18,-4', [24, 19, 13], skin),
        limb('10,-84 20,-44 30,-4', [24, 19, 13], skin),
        shape(soft('-30,4! -30,-6 -10,-8 -8,4!'), skin) + shape(soft('22,4! 24,-8 42,-4 46,4!'), skin),
        limb('-22,-158 -44,-132 -34,-104', [17, 14, 11], skin),
        shape(soft('-28,-108! -38,-60 -34,-44! -12,-50 4,-42! 22,-50 38,-46! 32,-80 24,-110!'), '#fff0d0'),
        shape(soft('-27,-116! 24,-118! 25,-102! -29,-100!'), '#d83f38'),
        shape(soft('-24,-112! -22,-140 -26,-164 0,-172 24,-164 22,-140 23,-112!'), '#f0604a'),
        limb('20,-158 48,-178 66,-214', [17, 14, 11], skin),
        group(
          'translate(70 -220) rotate(24)',
          rect(-4, -70, 8, 146, '#8a4f34'),
          shape(soft('0,-172 19,-146 20,-104 8,-68! -8,-68! -20,-104 -19,-146'), '#c87a48'),
          line('M0-160V-76M-12-124Q0-112 12-124M-12-104Q0-92 12-104', '#6a3430', 3.4),
        ),
        oval(69, -220, 9, 9, skin),
        oval(16, -196, 28, 31, skin),
        shape(
          soft(
            '30,-222 8,-238 -20,-226 -34,-190 -56,-160 -84,-140 -72,-132 -86,-114 -58,-116 -56,-100 -30,-116 -8,-122 6,-140 12,-166 18,-190 34,-206',
          ),
          '#2c1a30',
        ),
      ) +
      line('M6-232Q-24-210-34-170T-74-128M14-226Q-8-200-14-160T-44-112', '#6a4468', 3) +
      group(
        'translate(-6 -214)',
        [0, 1, 2, 3, 4]
          .map(i => oval(Math.cos(i * 1.257) * 7, Math.sin(i * 1.257) * 7, 6, 6, '#ffb0c0'))
          .join(''),
        oval(0, 0, 4.4, 4.4, '#ffe06a'),
      )

  // ---- the big man at the stern leans back, his bone hook across the shoulder ----
  const bronze = '#a8623f',
    giant =
      lit(
        noon,
        2.6,
        group(
          'translate(-56 -146) rotate(-18)',
          shape(
            soft('-6,110! -8,20 -20,-20 -18,-56 12,-82 50,-70 66,-34! 40,-50 18,-44 10,-20 12,20 8,110!'),
            '#fff4dc',
          ),
          line('M-6 30H8M-6 44H8M-4-10Q4-14 10-8', '#c8a884', 3.4),
        ),
        shape(soft('-70,0! -78,-70 -60,-118 0,-132 58,-118 76,-70 70,0!'), bronze),
        shape(soft('-30,-120 -36,-166 -14,-192 20,-190 38,-164 30,-120'), bronze),
        shape(
          soft('34,-172 22,-202 -14,-206 -40,-182 -56,-130 -68,-92 -40,-96 -16,-86 10,-98 40,-92 46,-128'),
          '#2c1a30',
        ),
        limb('-62,-104 -86,-124 -72,-152', [40, 34, 22], bronze),
        limb('64,-104 104,-70 122,-26', [40, 36, 24], bronze),
        oval(124, -16, 17, 14, bronze),
        shape(soft('-60,2! -70,-22 0,-32 70,-22 62,2!'), '#5f8a3a'),
      ) +
      line('M-92-112l10 10l14-6M84-86l14 6l10-8M92-70l14 6l10-8M100-54l12 5l10-7', '#4a2434', 3.6) +
      line('M-20-186Q-40-150-46-104M6-192Q-8-150-10-96M24-180Q26-140 26-100', '#6a4468', 3)

  const rooster =
    lit(
      noon,
      1.8,
      line('M-4-16V0M8-16V0M-10 1H2M4 1H15', '#f0a03a', 4),
      shape(soft('-18,-34 -38,-62 -48,-54 -46,-40 -36,-26'), '#3a8a8a'),
      shape(soft('-26,-30 -10,-46 4,-52 8,-86 20,-92 30,-84 28,-52 18,-20 -6,-12'), '#ff9a3a'),
      shape(soft('-20,-32 -4,-40 8,-32 -2,-20'), '#3fa88a'),
      shape(soft('8,-88 4,-104 14,-98 18,-108 24,-98 32,-102 28,-88'), '#e8383f'),
      shape('M27-82L42-76L27-72Z', '#ffd84a'),
    ) +
    eye(14, -84, 7, -0.7, -0.6, '#2a1a38', 0.4) +
    eye(27, -86, 7, 0.8, 0.7, '#2a1a38', 0.4)

  return (
    sky([0, '#1f8ae8'], [0.35, '#6ac4fa'], [0.62, '#e0fbff']) +
    sun(742, 170, 44, '#fffff0', '#fffbd0') +
    cloud(470, 316, 250, '#ffffff', '#a8d8f8', 3, 0.95) +
    cloud(60, 290, 260, '#ffffff', '#a0d0f4', 8, 0.9) +
    shape(soft('-20,336! 30,290 70,296 110,262 150,286 190,310 250,336!'), '#6ab8b0') +
    shape(soft('-20,340! 40,314 100,306 160,324 200,340!'), '#3f9a84') +
    sea(334, '#5ae0dc', '#0f5fb0', '#ffffff', 742, 5, 170) +
    wave +
    rig +
    group('translate(150 436) scale(.88)', giant) +
    hull +
    group('translate(444 436) scale(.96)', rooster) +
    group('translate(528 424) scale(.98)', girl) +
    // Spray along the hull, and the swell in front.
    scatter(9, 60, r =>
      oval(40 + r() * 600, 484 + (r() - 0.5) * 14, 5 + r() * 16, 3 + r() * 5, '#ffffff', 'opacity=".85"'),
    ) +
    shape(
      soft('-20,492! 120,478 300,496 480,482 640,470 800,440 980,456! 980,560! -20,560!'),
      linear(0, 440, 0, 540, [0, '#3ad0dc'], [1, '#0f5aa8']),
    ) +
    line(
      'M-20 492Q120 474 300 494T640 470T980 454M40 520Q200 500 360 520M520 512Q700 486 900 500',
      '#e8fffc',
      4,
      'opacity=".7"',
    ) +
    scatter(12, 26, r => spark(r() * 960, 350 + r() * 180, 3 + r() * 8, '#ffffff')) +
    vignette(0.3, '#0a2a6a')
  )
}
