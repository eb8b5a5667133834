import { limb } from '../folk.ts'
import { type Glow, haze, round } from '../form.ts'
import {
  blur,
  clip,
  dark,
  dice,
  glow,
  group,
  H,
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
  W,
} from '../kit.ts'
import { scatter, spark } from '../toon.ts'

const morning: Glow = { from: 320, sun: '#fff4cc', shade: '#4a1c4c', lit: 0.75, dim: 0.75 },
  skin = '#f8cdb0'

/** Morning light falls into a kitchen: a bare foot under a patched skirt slides into a glass slipper on a velvet cushion, which a white glove holds; two mice in little jackets watch from the window sill with the palace behind them, a pumpkin lies on the floor. */
export default function itFits(): string {
  const r = dice(1950)

  // ---- kitchen: stone wall, window with the palace far off ----
  const room =
      rect(0, 0, W, H, linear(0, 0, W, 0, [0, '#6a3c5c'], [0.55, '#b87470'], [1, '#f0b088'])) +
      many(8, j =>
        many(9, i =>
          rect(
            i * 124 - (j % 2) * 60 + 4,
            j * 52 + 4,
            114,
            44,
            r() < 0.5 ? '#ffd8b0' : '#4a2450',
            `rx="9" opacity="${(0.05 + r() * 0.09).toFixed(2)}"`,
          ),
        ),
      ),
    pane = 'M640 300V120Q640 20 756 20Q872 20 872 120V300Z',
    view =
      clip(
        pane,
        rect(620, 0, 280, 310, linear(0, 20, 0, 300, [0, '#8ac8f4'], [0.6, '#ffe8c8'], [1, '#ffc8a0'])),
        glow(820, 80, 130, '#ffffff', 1),
        shape(soft('620,300! 640,250 720,226 800,240 890,264 900,310!'), '#8ab87a'),
        shape('M704 240V186H716V150H728V186H744V120H758V186H772V160H784V186H796V240Z', '#fff4ee'),
        shape(
          'M698 186L710 158L722 186ZM724 152L734 116L744 152ZM738 122L751 74L764 122ZM766 162L778 130L790 162Z',
          '#5a86d0',
        ),
        line('M751 74V60l14 5l-14 5', '#ff6a8a', 3),
      ) +
      round(morning, 5, line(pane, '#7a4a40', 17)) +
      line('M756 24V300M640 164H872', '#7a4a40', 9) +
      round(morning, 5, rect(618, 296, 276, 20, '#a86a50', 'rx="5"')),
    beams = shape(
      'M640 300L872 300L600 560H150Z',
      linear(760, 290, 380, 540, [0, '#fff0c0', 0.4], [1, '#fff0c0', 0]),
    ),
    floor =
      rect(0, 436, W, H, linear(0, 436, 0, H, [0, '#a8645a'], [1, '#4a2040'])) +
      line(`M0 436H${W}`, '#ffd0a0', 3, 'opacity=".5"') +
      many(9, i => line(`M${i * 130 - 60} 540L${220 + i * 66} 437`, '#3a1838', 3, 'opacity=".4"')) +
      line(`M0 474H${W}`, '#3a1838', 3, 'opacity=".4"')

  // ---- cushion, and the glove that holds it ----
  const velvet = '#6a3ac0',
    pillow = soft(
      '196,428! 240,408 420,400 600,402 724,408 764,426! 772,456 760,492! 640,512 480,518 320,512 204,494! 188,460',
    ),
    cushion =
      blur(10, oval(470, 520, 300, 20, '#200c28', 'opacity=".7"')) +
      round({ ...morning, shade: '#1c0c50' }, 18, shape(pillow, velvet)) +
      line('M190 462Q470 500 770 458', '#ffd45a', 6) +
      line('M190 462Q470 500 770 458', '#b8803a', 6, 'stroke-dasharray="2 9"') +
      haze(460, 424, 210, 22, '#c8a0ff', 0.55) +
      round(
        morning,
        3,
        oval(196, 476, 12, 12, '#ffd45a'),
        shape(soft('187,484! 205,484! 212,526! 180,526!'), '#ffc43a'),
      ) +
      many(4, i => line(`M${189 + i * 5} 490l${(i - 1.5) * 2.4} 32`, '#b8803a', 2)),
    sleeve =
      round(morning, 15, limb('1010,560 930,530 850,496', [150, 126, 100], '#f4f0f8')) +
      round(morning, 5, shape(ribbon(points('846,494 812,480'), [112, 104], 6), '#e0405a')) +
      line('M868 446L836 548', '#ffd45a', 7) +
      line('M906 470Q930 500 916 540', '#a890b8', 4, 'opacity=".6"') +
      round(
        morning,
        8,
        shape(soft('848,452 872,486 846,530 800,524 762,506 752,470 790,444 820,440'), '#ffffff'),
        limb('800,458 764,432 716,430', [34, 30, 22], '#ffffff'),
      ) +
      line('M776 492Q800 500 838 496M782 510Q804 516 830 512', '#a890b8', 3, 'opacity=".7"'),
    fingers = round(
      morning,
      5,
      ...[0, 1, 2].map(i =>
        limb(`800,${500 + i * 6} 740,${508 + i * 5} ${676 + i * 16},${500 + i * 7}`, [26, 24, 18], '#e8e0f0'),
      ),
    )

  // ---- skirt, leg, foot ----
  const foot = soft(
      '262,-30! 256,60 262,130 250,190 236,228 240,262 262,278 300,284 344,312 396,352 440,380 482,392 506,386 512,370 500,352 470,330 436,296 402,244 376,190 368,130 380,60 392,-30!',
    ),
    leg =
      round(morning, 15, shape(foot, skin)) +
      // Ankle, toes.
      haze(320, 208, 20, 22, '#ffe8d4', 0.7) +
      line(
        'M262 236Q256 254 272 264M452 372Q470 366 478 352M436 362Q452 356 460 344M420 350Q434 346 442 334',
        '#b8605c',
        3,
        'opacity=".55"',
      ) +
      oval(494, 368, 9, 6, '#ffe8e0', 'transform="rotate(38 494 368)"'),
    skirtLine = soft(
      '130,-40! 118,40 96,112! 130,104 152,126 190,112 226,134 262,118 300,138 340,118 378,134 416,112 452,122! 440,40 430,-40!',
    ),
    skirt =
      round({ ...morning, shade: '#2a1030' }, 14, shape(skirtLine, '#9a6a4c')) +
      clip(
        skirtLine,
        line(
          'M190-40Q196 50 176 120M260-40Q262 40 250 126M330-40Q336 50 330 130M396-40Q400 50 410 120',
          dark('#9a6a4c', 0.5),
          5,
          'opacity=".5"',
        ),
      ) +
      group(
        'translate(286 52) rotate(8)',
        rect(-34, -30, 68, 58, '#5a8ab0', 'rx="4"'),
        line('M-34-30H34V28H-34Z', '#fff0d0', 3.4, 'stroke-dasharray="7 7"'),
        line('M-20-30V28M0-30V28M20-30V28M-34-12H34M-34 10H34', '#ffffff', 2, 'opacity=".35"'),
      ) +
      group(
        'translate(396 74) rotate(-12)',
        rect(-20, -18, 40, 36, '#d87a7a', 'rx="4"'),
        line('M-20-18H20V18H-20Z', '#fff0d0', 3, 'stroke-dasharray="6 6"'),
      ) +
      shape(
        soft(
          '130,108 152,128 190,114 226,136 262,120 300,140 340,120 378,136 416,114 452,124! 448,110 400,104 340,110 280,118 220,112 160,106!',
        ),
        '#fff4e4',
        'opacity=".85"',
      )

  // ---- the slipper, 0, 0 in the middle of its sole ----
  const shoe = soft(
      '-190,-120! -172,-128 -150,-122! -128,-86 -78,-34 -20,2 34,6! 92,20 150,46 186,76 182,96! 130,104 40,104 0,96! -56,66 -104,26 -142,-4! -150,40 -152,100! -172,100! -178,30 -192,-40',
    ),
    heart = 'M0 18C-34-6-18-30 0-14C18-30 34-6 0 18Z',
    place = (...art: string[]) => group('translate(432 330)', ...art),
    slipperBack = place(
      blur(6, shape(soft('-180,104 0,98 180,102 190,114 0,120 -180,114'), '#2a0c60', 'opacity=".55"')),
      glow(40, 40, 240, '#d8f0ff', 0.6),
      shape(
        shoe,
        linear(-190, -120, 180, 100, [0, '#ffffff', 0.6], [0.5, '#9ac8ff', 0.45], [1, '#ffffff', 0.6]),
      ),
    ),
    slipper = place(
      shape(
        shoe,
        linear(
          -190,
          -120,
          180,
          110,
          [0, '#ffffff', 0.5],
          [0.3, '#a8d4ff', 0.25],
          [0.62, '#e8f8ff', 0.5],
          [1, '#8ab8ff', 0.6],
        ),
      ),
      clip(
        shoe,
        shape(
          soft('-176,-126 -150,-60 -90,4 -10,52 70,70 170,84! 60,88 -30,74 -110,26 -166,-40'),
          '#ffffff',
          'opacity=".5"',
        ),
        shape(soft('60,12! 120,32 164,62 150,66 110,48 50,30'), '#ffffff', 'opacity=".9"'),
        shape('M-170 0L-158 0L-160 100H-168Z', '#ffffff', 'opacity=".85"'),
      ),
      line(shoe, '#ffffff', 5, 'opacity=".95"'),
      line(shoe, '#7ab0f0', 1.6, 'opacity=".9"'),
      // A heart of crystal on the toe.
      group(
        'translate(44 2)',
        shape(heart, '#e0f4ff'),
        line(heart, '#8ac0ff', 2.4),
        shape(soft('-13,-12 -8,-16 -4,-12 -10,-4'), '#ffffff'),
      ),
      spark(-172, -124, 44) + spark(176, 70, 38) + spark(50, -22, 26),
    )

  // ---- pumpkin and mice ----
  const pumpkin = group(
      'translate(114 466) scale(.8)',
      blur(6, oval(0, 60, 104, 12, '#200c28', 'opacity=".7"')),
      ...[
        [-52, 38],
        [52, 38],
        [-28, 42],
        [28, 42],
        [0, 40],
      ].map(([x, w]) => round({ ...morning, shade: '#7a1c3c' }, 9, oval(x!, 10, w!, 52, '#f48a2c'))),
      round(morning, 3, shape(soft('-8,-36! -6,-62 -22,-74! 0,-80 10,-60 10,-36!'), '#5a8a3a')),
      line('M8-50Q40-76 52-58T74-64', '#5a8a3a', 5),
    ),
    mouse = (x: number, y: number, s: number, jacket: string, hat: string) =>
      group(
        `translate(${x} ${y}) scale(${-s} ${s})`,
        blur(3, oval(0, 2, 34, 5, '#200c28', 'opacity=".6"')),
        line('M-20-8Q-50-4-52-30T-34-52', '#e8a8a8', 4),
        round(
          morning,
          3,
          shape(soft('-18,0! -4,0! -4,-12 -16,-12') + soft('18,0! 4,0! 4,-12 16,-12'), '#c89a84'),
        ),
        round(morning, 6, shape(soft('-24,-10 -22,-44 -10,-58 10,-58 22,-44 24,-10 0,-4'), jacket)),
        shape(soft('-6,-54 6,-54 8,-10 -8,-10'), '#ffe8a8') +
          oval(0, -40, 2, 2, '#7a4a40') +
          oval(0, -26, 2, 2, '#7a4a40'),
        round(morning, 4, oval(-24, -98, 15, 17, '#c89a84'), oval(24, -98, 15, 17, '#c89a84')) +
          oval(-24, -97, 9, 11, '#ffb8b0') +
          oval(24, -97, 9, 11, '#ffb8b0'),
        round(
          morning,
          7,
          shape(soft('-24,-78 -16,-98 4,-102 22,-94 30,-78 40,-68 34,-60 10,-54 -14,-58'), '#c89a84'),
        ),
        oval(8, -82, 5, 7, '#ffffff') +
          oval(22, -81, 4.4, 6.4, '#ffffff') +
          oval(10, -81, 3, 4.6, '#2a1428') +
          oval(23, -80, 2.8, 4.2, '#2a1428'),
        oval(39, -69, 4.6, 4, '#5a2438') + oval(20, -63, 4, 4.6, '#8a2c40'),
        round(morning, 3, shape(soft('-16,-94! -10,-114 8,-118 20,-108 22,-94! 4,-100'), hat)),
        round(
          morning,
          3,
          limb('-18,-46 -6,-36 10,-48', [11, 10, 8], jacket),
          limb('18,-46 24,-36 16,-50', [11, 10, 8], jacket),
        ) + oval(13, -51, 6, 6, '#c89a84'),
      )
  return (
    room +
    view +
    floor +
    beams +
    pumpkin +
    fingers +
    cushion +
    slipperBack +
    leg +
    slipper +
    skirt +
    sleeve +
    mouse(668, 300, 0.92, '#d8484a', '#4aa870') +
    mouse(752, 300, 1, '#4a8ad0', '#ffc43a') +
    scatter(4, 26, q => spark(230 + q() * 430, 190 + q() * 260, 3 + q() * 10, '#ffffff', 'opacity=".9"')) +
    many(26, () =>
      oval(200 + r() * 560, r() * 420, 1.4 + r() * 1.8, 1.4 + r() * 1.4, '#fff4cc', 'opacity=".7"'),
    ) +
    vignette(0.4, '#2a0c38')
  )
}
