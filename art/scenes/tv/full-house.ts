import { type Glow, haze, round } from '../form.ts'
import { tresses } from '../hair.ts'
import {
  blur,
  clip,
  cloud,
  dark,
  foliage,
  glow,
  group,
  light,
  line,
  linear,
  many,
  oval,
  type Pt,
  points,
  rect,
  ribbon,
  ridge,
  shape,
  sky,
  soft,
  vignette,
} from '../kit.ts'
import { both, pair } from '../props.ts'

const noon: Glow = { from: 235, sun: '#fffbe0', shade: '#4a3a78', lit: 0.65, dim: 0.65 },
  skin = '#f0bc98'

/** A red suspension bridge that comes out of the fog. */
function bridge(): string {
  const red = '#d8503a'
  const tower = (x: number, top: number, foot: number, w: number) =>
    [-1, 1]
      .map(s =>
        rect(
          x + s * w - w * 0.26,
          top,
          w * 0.52,
          foot - top,
          linear(0, top, 0, foot, [0, red], [1, '#e8907a']),
        ),
      )
      .join('') +
    many(4, i => rect(x - w, top + 8 + i * (foot - top) * 0.2, w * 2, w * 0.34, i ? dark(red, 0.12) : red)) +
    line(`M${x - w * 1.2} ${top}V${foot}`, '#ffc8a8', 1.6, 'opacity=".8"')
  /** A cable that sags between two places, with the ropes on which the road hangs. */
  const cable = ([x1, y1]: Pt, [x2, y2]: Pt, sag: number) => {
    const way = Array.from({ length: 19 }, (_, i): Pt => {
      const t = i / 18
      return [x1 + (x2 - x1) * t, y1 + (y2 - y1) * t + 4 * sag * t * (1 - t)]
    })
    return (
      line(
        way.map(([x, y]) => `M${x.toFixed()} ${y.toFixed()}V222`).join(''),
        '#c85a48',
        1.3,
        'opacity=".7"',
      ) + line(`M${way.map(([x, y]) => `${x.toFixed(1)} ${y.toFixed(1)}`).join('L')}`, red, 5)
    )
  }
  return (
    cable([-150, 190], [132, 40], 40) +
    cable([132, 40], [438, 94], 124) +
    cable([438, 94], [660, 200], 30) +
    shape('M-10 218L640 214V224L-10 236Z', dark(red, 0.1)) +
    tower(132, 36, 330, 21) +
    tower(438, 90, 300, 14)
  )
}

/** A wooden house of the old town, its foot at x, y: gable, bay window and much white carving. */
function house(x: number, y: number, color: string, trim: string): string {
  const pane = (px: number, py: number, w: number, h: number) =>
    rect(px - 4, py - 4, w + 8, h + 8, '#ffffff') +
    rect(px, py, w, h, linear(0, py, 0, py + h, [0, '#d8f0f8'], [1, '#6a94b8'])) +
    line(`M${px} ${py + h / 2}H${px + w}`, '#ffffff', 2.4)
  return group(
    `translate(${x} ${y})`,
    rect(
      -66,
      -222,
      132,
      300,
      linear(-66, 0, 66, 0, [0, light(color, 0.3)], [0.4, color], [1, dark(color, 0.2)]),
    ),
    many(22, i => line(`M-66 ${-214 + i * 11}H66`, dark(color, 0.3), 1, 'opacity=".35"')),
    // The gable with its shingles.
    shape('M-76-216L0-316L76-216Z', light(color, 0.12)),
    clip(
      'M-70-218L0-308L70-218Z',
      many(8, j =>
        many(13, i =>
          oval(-72 + i * 12 + (j % 2) * 6, -300 + j * 11, 6, 9, j % 2 ? trim : color, 'opacity=".75"'),
        ),
      ),
    ),
    line('M-80-212L0-318L80-212', '#ffffff', 8),
    line('M-80-207L0-312L80-207', trim, 2.4),
    oval(0, -256, 17, 20, '#ffffff'),
    oval(0, -256, 12, 15, '#7aa4c4'),
    line('M0-271V-241M-12-256H12', '#ffffff', 2.4),
    rect(-78, -218, 156, 9, '#ffffff'),
    many(12, i => rect(-72 + i * 12.6, -209, 5, 8, trim)),
    // The bay window runs over both floors.
    round(noon, 5, shape('M-56-194H22L12 60H-46Z', light(color, 0.2))),
    many(2, j =>
      many(3, i => pane(-44 + i * 22, -180 + j * 104, 13, 56)).concat(
        rect(-60, -112 + j * 104, 86, 8, '#ffffff'),
      ),
    ),
    pane(38, -176, 16, 50),
    rect(32, -70, 28, 100, dark(trim, 0.15)),
    line('M29-72H63', '#ffffff', 6),
  )
}

/** Somebody from behind, the head about 120 high around 0, 0; `cut` is the outline of the hair. */
const back = (top: string, hair: string, cut: string, nape = skin) =>
  round(
    noon,
    15,
    shape(soft('-32,52! -68,74 -106,92 -124,146 -128,260! 128,260! 124,146 106,92 68,74 32,52!'), top),
  ) +
  round(noon, 7, shape(both('0,20 29,24 31,68 0,80'), nape)) +
  round(noon, 5, shape(soft('-40,58! 0,74 40,58! 50,80 0,96 -50,80'), dark(top, 0.2))) +
  round(noon, 4, oval(-56, 4, 9, 15, nape) + oval(56, 4, 9, 15, nape)) +
  round(noon, 11, shape(soft(cut), hair)) +
  many(11, i =>
    line(
      `M${-40 + i * 8} ${-46 - Math.sin((i / 10) * 3.14) * 14}q${(i - 5) * 2.2} 36 ${(i - 5) * 1.4} 74`,
      light(hair, 0.35),
      2,
      'opacity=".45"',
    ),
  )
const crop = '0,-68 38,-60 58,-28 55,6 40,32 14,44 0,40 -14,44 -40,32 -55,6 -58,-28 -38,-60'

/** A feather duster, held at 0, 0. */
const duster = () =>
  line('M0 40L0-66', '#8a5230', 9) +
  line('M-2 36L-2-64', '#e0a870', 2.4) +
  [
    [9, 13, 1, '#5a3cb0'],
    [8, 12, 0.84, '#8a6ae0'],
    [5, 13, 0.62, '#b8a0ff'],
  ]
    .map(([count, step, size, color]) =>
      many(count as number, i =>
        group(
          `translate(0 -58) rotate(${(i - ((count as number) - 1) / 2) * (step as number)}) scale(${size})`,
          round(
            noon,
            5,
            shape(soft('-4,0! -17,-30 -19,-66 -9,-92 0,-84 9,-96 19,-66 17,-30 4,0!'), color as string),
          ),
          line('M0-6V-80M0-30L-12-44M0-30L12-44M0-50L-12-64M0-50L12-64', '#ffffff', 1.6, 'opacity=".5"'),
        ),
      ),
    )
    .join('')

/** A woodchuck of plush on somebody's hand; it looks round at us. */
const woodchuck = () => {
  const fur = '#a8683c'
  return (
    round(noon, 10, shape(soft('-34,96! -40,40 -30,10 0,0 30,10 40,40 34,96!'), fur)) +
    round(noon, 6, oval(-40, 44, 13, 24, fur) + oval(40, 44, 13, 24, fur)) +
    shape(soft('-18,92! -22,50 0,34 22,50 18,92!'), '#e8c08a') +
    round(noon, 5, oval(-32, -52, 13, 13, fur) + oval(32, -52, 13, 13, fur)) +
    round(noon, 11, oval(0, -22, 46, 42, fur)) +
    oval(0, -8, 27, 21, '#f0d0a0') +
    pair(
      () => oval(17, -32, 8, 9, '#ffffff') + oval(16, -31, 5, 6, '#2a1a2c') + oval(14, -34, 2, 2, '#ffffff'),
    ) +
    oval(0, -17, 9, 6.4, '#3a2030') +
    line('M0-12V-4M-14-4Q-6 4 0-4Q6 4 14-4', '#6a3428', 2.6) +
    rect(-7, -1, 6.4, 11, '#ffffff', 'rx="2"') +
    rect(0.6, -1, 6.4, 11, '#ffffff', 'rx="2"')
  )
}

const sleeve = (way: string, widths: number[], color: string) =>
  round(noon, 9, shape(ribbon(points(way), widths, 24, true), color))

/** The tail of a red open car, from edge to edge of the picture. */
function tail(): string {
  const red = '#e02c34',
    body = 'M96 560Q84 446 128 424Q300 396 480 396Q660 396 832 424Q876 446 864 560Z'
  return (
    blur(10, shape('M90 430H870V560H90Z', '#2a1c50', 'opacity=".4"')) +
    round(noon, 16, shape(body, linear(0, 396, 0, 540, [0, '#ff6a5a'], [0.35, red], [1, '#8a1238']))) +
    // The folded roof.
    round(
      noon,
      8,
      shape(soft('140,426! 200,398 480,380 760,398 820,426! 760,420 480,408 200,420'), '#fff4e4'),
    ) +
    line('M230 440Q480 418 730 440L752 506M230 440L208 506', dark(red, 0.4), 3, 'opacity=".8"') +
    line('M150 446Q480 400 810 446', '#ffd0c0', 3, 'opacity=".7"') +
    [158, 802]
      .map(
        x =>
          round(noon, 4, oval(x, 472, 30, 30, '#e8ecf8')) +
          oval(x, 472, 23, 23, '#b00c28') +
          oval(x, 472, 14, 14, '#ff6a5a') +
          oval(x - 8, 464, 6, 5, '#ffffff', 'opacity=".8"'),
      )
      .join('') +
    // A little house where other cars have their number.
    round(noon, 3, rect(424, 452, 112, 46, '#fff8e8', 'rx="7"')) +
    shape('M454 474L480 457L506 474H499V490H461V474Z', '#3a6ac0') +
    rect(475, 478, 10, 12, '#fff8e8') +
    round(
      noon,
      6,
      rect(
        78,
        508,
        804,
        24,
        linear(0, 508, 0, 532, [0, '#ffffff'], [0.45, '#c8d0e8'], [1, '#6a7098']),
        'rx="12"',
      ),
    )
  )
}

/** Seen from behind, three men and three girls fill a red open car on a hill of San Francisco; one man waves a feather duster, one has his guitar with him, one a plush woodchuck on his hand. Gabled houses in sweet colours line the street, and the red bridge comes out of the fog. */
export default function sixInOneCar(): string {
  const at = (x: number, y: number, s: number, ...body: string[]) =>
    group(`translate(${x} ${y}) scale(${s})`, ...body)
  const teen =
    back('#8a5ad0', '#f0c060', crop) +
    tresses(
      '#e8b45a',
      [
        '-2,-70 -46,-58 -68,-8 -72,62 -64,132',
        '0,-71 -26,-40 -38,20 -36,82 -30,146',
        '2,-71 8,-30 6,30 4,90 4,152',
        '4,-71 32,-40 42,20 40,82 36,146',
        '6,-70 48,-56 70,-8 74,62 66,130',
      ],
      { count: 80, width: 13, seed: 4, sheen: 0.22, sun: '#fff0b0', deep: '#8a4a2c', stray: 8, cut: 0.1 },
    ) +
    line('M-56-24Q0-92 58-24', '#ff5a8a', 13) +
    line('M-50-32Q0-92 50-34', '#ffb0c8', 3)
  const bunches =
    back('#3ab0a0', '#f4cc74', crop) +
    pair(
      () =>
        round(noon, 8, shape(soft('48,-22! 84,-34 104,0 100,48 84,84! 74,50 62,14'), '#f4cc74')) +
        line('M66-22Q92-10 92 62M58-14Q80 10 82 60', '#fff0b8', 2.4, 'opacity=".7"') +
        round(noon, 3, oval(52, -18, 11, 13, '#4a7af0')),
    ) +
    line('M0-68V40', '#d8a050', 3, 'opacity=".8"')
  const baby =
    back('#ffd84a', '#f8d890', '0,-58 36,-52 54,-24 52,4 34,24 0,30 -34,24 -52,4 -54,-24 -36,-52') +
    round(noon, 5, shape(soft('0,-56! -18,-86 -50,-86 -46,-50! 46,-50! 50,-86 18,-86'), '#ff6aa0')) +
    round(noon, 3, oval(0, -60, 12, 12, '#ff9ac0'))
  return (
    sky([0, '#5ab0ec'], [0.4, '#b8e0f4'], [0.62, '#fff0d8']) +
    glow(60, 30, 380, '#fff6c8', 0.8) +
    cloud(300, 66, 210, '#ffffff', '#c8d8f0', 3, 0.9) +
    ridge(12, 232, 46, '#8ab0a8', '#c8dcd4') +
    rect(0, 250, 960, 90, linear(0, 250, 0, 330, [0, '#8ac4e0'], [1, '#4a90c0'])) +
    bridge() +
    cloud(70, 318, 400, '#ffffff', '#d0dcf0', 5) +
    cloud(430, 316, 420, '#ffffff', '#d0dcf0', 8) +
    haze(270, 312, 420, 36, '#ffffff', 0.9) +
    house(640, 342, '#f8b8c8', '#b0486a') +
    house(772, 326, '#ffe08a', '#c8783a') +
    house(904, 310, '#a8dcd0', '#3a7a90') +
    foliage(30, 330, 130, 70, '#6aa85a', 3, 1) +
    rect(0, 340, 960, 18, linear(0, 340, 0, 358, [0, '#fff4e4'], [1, '#c8bcd0'])) +
    rect(0, 356, 960, 200, linear(0, 356, 0, 540, [0, '#a8a0b8'], [1, '#5a5484'])) +
    // The windscreen.
    shape('M190 400L226 250Q480 226 734 250L770 400Z', '#d8f0fc', 'opacity=".3"') +
    line('M190 400L226 250Q480 226 734 250L770 400', '#5a6088', 10) +
    line('M192 394L228 252Q480 230 732 252L768 394', '#ffffff', 3.4) +
    // ---- three men ----
    sleeve('196,400 150,330 148,262', [52, 44, 34], '#5a8ad8') +
    group('translate(150 192) rotate(-12)', duster()) +
    round(noon, 7, shape(soft('126,266! 120,214 132,190 150,186 172,194 176,220 170,268!'), '#ffd22e')) +
    line('M136 200L138 218M150 196L151 216M163 199L161 218', '#c88a10', 3) +
    sleeve('764,400 812,330 812,250', [52, 46, 40], '#e87a3a') +
    at(812, 160, 0.98, woodchuck()) +
    at(284, 296, 0.82, back('#5a8ad8', '#3a2830', crop)) +
    // The neck of a guitar.
    group(
      'translate(398 330) rotate(-13)',
      round(noon, 4, rect(-9, -190, 18, 200, '#7a4428')),
      many(7, i => line(`M-8 ${-168 + i * 23}H8`, '#f0e0c0', 2)),
      round(noon, 5, shape(soft('-12,-188! -20,-240 -8,-258 16,-262 16,-188!'), '#2a2438')),
      many(3, i => oval(-22, -204 - i * 17, 6, 5, '#f4f4ff') + oval(20, -204 - i * 17, 6, 5, '#f4f4ff')),
      line('M-4-236V0M0-236V0M4-236V0', '#fff8e0', 1),
    ) +
    at(
      480,
      284,
      0.84,
      back('#2c2838', '#2a1c28', crop),
      tresses(
        '#3a2630',
        [
          '-42,-20 -48,10 -40,42 -36,68',
          '-20,-30 -22,10 -20,46 -18,76',
          '0,-32 0,10 0,46 0,80',
          '20,-30 22,10 20,46 18,76',
          '42,-20 48,10 40,42 36,68',
        ],
        { count: 50, width: 12, seed: 9, sheen: 0.3, sun: '#a88a9a', stray: 6, cut: 0.1 },
      ),
    ) +
    at(676, 296, 0.82, back('#e87a3a', '#d8a04a', crop)) +
    // ---- three girls ----
    at(374, 344, 0.68, teen) +
    at(590, 348, 0.64, bunches) +
    at(482, 366, 0.52, baby) +
    tail() +
    vignette(0.3, '#241a4c')
  )
}
