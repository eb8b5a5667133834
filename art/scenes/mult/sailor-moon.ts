import { type Lamp, lit } from '../actors.ts'
import { limb } from '../folk.ts'
import {
  blur,
  cloud,
  glow,
  group,
  H,
  line,
  linear,
  many,
  oval,
  points,
  radial,
  rect,
  ribbon,
  shape,
  sky,
  skyline,
  soft,
  stars,
  vignette,
  W,
} from '../kit.ts'
import { scatter, spark } from '../toon.ts'

const moon: Lamp = { from: [0.3, -0.95], rim: '#fff2c0', shade: '#1a1050', edge: 1, depth: 0.5 }

/** On a balcony high above Tokyo sits a black cat with a crescent on its brow and looks over its shoulder at us; before an enormous moon somebody leaps from roof to roof, a dark shape with a sailor collar, a wand, and two endless tails of hair that stream from round buns. */
export default function leapAcrossTheMoon(): string {
  const [mx, my, R] = [560, 212, 196]
  // ---- the girl in mid-leap: the moon behind her leaves only edges ----
  const gold = '#ffd25a'
  const tail = (at: string, widths: number[]) =>
    lit(
      { ...moon, edge: 0.9, depth: 0.3 },
      2,
      shape(
        ribbon(points(at), widths, 60),
        linear(250, 60, 620, 300, [0, '#ffe89a'], [0.5, gold], [1, '#c8742e']),
      ),
    )
  const girl =
    tail('548,98 500,90 440,92 380,108 320,160 262,184 200,168 150,188', [12, 18, 24, 26, 24, 18, 12, 2]) +
    tail('596,88 540,116 470,130 420,168 384,226 330,262 268,262 222,288', [7, 22, 26, 24, 18, 12, 2]) +
    lit(
      moon,
      2,
      // Legs: one drawn up, one stretched back; tall boots.
      limb('566,240 520,278 446,288', [26, 22, 15], '#c88aa0'),
      limb('500,283 446,289 392,292', [25, 20, 12], '#c8285a'),
      shape(soft('398,284 380,282 364,276 360,284 376,298 400,300'), '#c8285a'),
      limb('590,240 640,262 628,318', [28, 23, 16], '#d898a8'),
      limb('637,270 632,304 622,346', [25, 20, 13], '#d8305f'),
      shape(soft('614,340 628,342 644,358 640,364 612,354'), '#d8305f'),
      // Skirt, bow, back, collar.
      shape(
        soft(
          '558,200! 602,204! 634,238 648,262! 626,252 614,266! 598,250 582,264! 568,246 550,256! 534,240 520,238! 540,220',
        ),
        '#3a5ad8',
      ),
      shape(soft('556,148 580,142 602,154 606,180 600,206 560,202 552,176'), '#e8e6fa'),
      limb('596,156 636,128 680,92', [16, 13, 10], '#e8e6fa'),
      limb('560,156 528,176 500,158', [16, 13, 10], '#d8d4f4'),
      oval(686, 87, 8, 8, '#e8e6fa') + oval(495, 155, 7, 7, '#e8e6fa'),
      shape(soft('552,146! 578,138 606,150! 604,176 578,184! 552,170'), '#2f4ac8'),
    ) +
    line('M555 166Q578 178 601 172', '#ffffff', 3) +
    lit(
      moon,
      1.6,
      shape(soft('578,204 556,186 538,194 536,210 554,216'), '#f04a8a'),
      shape(soft('582,204 604,190 622,200 620,214 604,218'), '#f04a8a'),
      oval(580, 206, 8, 8, '#ff7ab0'),
      shape(soft('576,210! 566,238 548,262! 540,250! 560,230 570,208!'), '#f04a8a'),
    ) +
    lit(
      moon,
      2,
      shape(
        soft('552,128 552,102 574,88 598,94 608,114 602,134 582,144 562,140'),
        linear(550, 0, 610, 0, [0, '#c8742e'], [0.6, gold], [1, '#fff0a8']),
      ),
      oval(546, 96, 14, 13, gold),
      oval(596, 82, 14, 13, gold),
    ) +
    line('M548 88q-8 6-2 12M598 74q-8 6-2 12M570 92Q568 118 574 138', '#a85a2a', 2.4) +
    oval(552, 108, 4, 4, '#ff5a7a') +
    oval(590, 94, 4, 4, '#ff5a7a') +
    // The wand: a stick with a small golden crescent.
    line('M684 92L716 46', '#f04a8a', 6) +
    glow(726, 30, 90, '#fff0a0', 0.95) +
    shape(soft('718,48 708,30 718,12 736,8! 728,22 732,38 746,44!'), '#ffe05a') +
    spark(736, 26, 30)
  // Ribbons of light follow the wand.
  const veil = (at: string, w: number, c: string) =>
    blur(5, shape(ribbon(points(at), [2, w, w * 1.3, w, 2], 50), c, 'opacity=".6"')) +
    shape(ribbon(points(at), [0.6, w * 0.3, w * 0.4, w * 0.3, 0.6], 50), '#ffffff', 'opacity=".8"')

  // ---- the cat on the rail, near ----
  const fur = '#1a1434'
  const cat = group(
    'translate(208 470) scale(1.5)',
    lit(
      { ...moon, from: [0.7, -0.7], rim: '#ffe0b0' },
      1.7,
      line('M40-8Q96 0 92 44T66 84', fur, 12),
      shape(soft('-40,6! -46,-28 -34,-66 -8,-92 18,-84 36,-52 46,-20 44,6!'), fur),
      shape(soft('-50,-110! -46,-146 -26,-132!') + soft('14,-134! 32,-150 36,-114!'), fur),
      shape(soft('-52,-104 -40,-132 -8,-142 24,-132 38,-104 26,-78 -6,-68 -40,-78'), fur),
    ),
    shape(soft('-45,-116! -43,-136 -32,-128!') + soft('20,-130! 30,-140 31,-118!'), '#d87aa0'),
    shape(soft('-14,-132 -20,-122 -14,-112 -4,-110! -9,-117 -9,-126 -4,-133!'), '#ffd84a'),
    glow(-10, -122, 22, '#ffd84a', 0.7),
    [-26, 10]
      .map(
        x =>
          oval(x, -102, 9.4, 10.4, '#f06a6a') +
          oval(x - 2, -102, 4, 8.4, '#14081c') +
          oval(x - 4, -106, 2.2, 2.6, '#ffffff'),
      )
      .join(''),
    shape('M-12-90H-4L-8-85Z', '#f08aa8'),
    line('M-8-85V-81M-16-78Q-8-84 0-78', '#c8a8d8', 1.8),
    line('M-28-86L-62-92M-28-82L-60-80M12-86L46-94M12-82L44-82', '#e8e0ff', 1.3, 'opacity=".7"'),
  )
  return (
    sky([0, '#1a1250'], [0.4, '#4a2a94'], [0.7, '#b04aa8'], [0.85, '#ff8ab0']) +
    stars(12, 170, 330) +
    glow(mx, my, 460, '#ffd8c0', 0.8) +
    oval(mx, my, R, R, radial(mx - 40, my - 50, R * 1.5, [0, '#fffdf0'], [0.6, '#fff0b8'], [1, '#ffc890'])) +
    [
      [-96, -40, 40],
      [60, 76, 50],
      [-30, 96, 26],
      [110, -70, 30],
      [-130, 50, 22],
      [20, -120, 24],
    ]
      .map(([x, y, s]) => oval(mx + x!, my + y!, s!, s! * 0.86, '#f0b890', 'opacity=".32"'))
      .join('') +
    cloud(120, 236, 330, '#c88ad8', '#5a3aa0', 4) +
    cloud(900, 260, 300, '#d890d0', '#6a3aa0', 8) +
    skyline(8, 410, 150, '#2c1f70', '#ffe08a', 0.9) +
    // A red and white lattice tower among the roofs.
    group(
      'translate(830 410) scale(1.1)',
      line('M-36 0L-5-170M36 0L5-170M0-170V-214', '#ff6a6a', 6),
      line(
        'M-30-30H30M-24-62H24M-17-98H17M-10-134H10M-30-30L24-62M30-30L-24-62M-24-62L17-98M24-62L-17-98',
        '#ffb0a8',
        3.4,
      ),
      rect(-24, -68, 48, 9, '#ffffff'),
    ) +
    rect(0, 380, W, 160, linear(0, 380, 0, H, [0, '#2c1f70', 0], [1, '#1c1250', 0.9])) +
    veil('716,40 640,-10 500,40 380,30 250,90', 15, '#ff8ad0') +
    veil('724,44 800,110 760,220 640,330 470,360', 17, '#ff9ad8') +
    girl +
    scatter(6, 36, q => {
      const [x, y, s] = [180 + q() * 660, 20 + q() * 360, 5 + q() * 10]
      return q() < 0.4
        ? shape(
            `M${x} ${y + s}C${x - s * 1.6} ${y - s * 0.2} ${x - s * 0.7} ${y - s * 1.2} ${x} ${y - s * 0.3}C${x + s * 0.7} ${y - s * 1.2} ${x + s * 1.6} ${y - s * 0.2} ${x} ${y + s}Z`,
            '#ff7ab8',
            'opacity=".85"',
          )
        : spark(x, y, s * 1.1)
    }) +
    // ---- the balcony ----
    lit(moon, 2.6, rect(-10, 470, 980, 26, linear(0, 470, 0, 496, [0, '#8a6ad0'], [1, '#3a2a88']))) +
    many(17, i =>
      lit(
        moon,
        1.6,
        shape(
          soft(
            `${20 + i * 58},496! ${36 + i * 58},496! ${32 + i * 58},508 ${44 + i * 58},530 ${40 + i * 58},560! ${16 + i * 58},560! ${12 + i * 58},530 ${24 + i * 58},508`,
          ),
          '#4a3a98',
        ),
      ),
    ) +
    blur(5, oval(214, 474, 84, 6, '#0c0830', 'opacity=".6"')) +
    cat +
    vignette(0.4, '#120a3a')
  )
}
