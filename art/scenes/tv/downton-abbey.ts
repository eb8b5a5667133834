import { type Glow, haze, round } from '../form.ts'
import { tresses } from '../hair.ts'
import {
  blur,
  clip,
  glow,
  group,
  line,
  linear,
  many,
  oval,
  points,
  radial,
  rect,
  ribbon,
  shape,
  soft,
  vignette,
} from '../kit.ts'
import { both } from '../props.ts'
import { blend } from '../surface.ts'

const sun: Glow = { from: 232, sun: '#fff4cc', shade: '#1c2a34', lit: 0.7, dim: 0.75 },
  brass = '#d89c34'

/** Below stairs in a great house: in a row of brass bells on coiled springs one is ringing; a maid in a white cap looks up at it, a white glove carries in the silver tea, and in the pot shines the manor with its pointed towers. */
export default function oneOfTheBellsIsRinging(): string {
  // ---- a bell on its curl of spring steel; 0, 0 lies on the board ----
  const curl = 'M0 0C-34-8-50 26-24 40C-2 50 20 34 14 18C10 8-4 8-6 18C-8 30 12 34 34 30C52 26 58 44 56 58'
  const dome = both('0,0 15,1 23,10 25,30 29,52 40,72 50,82! 48,89 0,93')
  const bell = (swing = 0) =>
    group(
      `rotate(${swing * 0.4})`,
      line(curl, '#2c2a34', 9),
      line(curl, '#8a8c98', 6),
      line(curl, '#e8ecf0', 1.6),
      group(
        `translate(56 56) rotate(${swing})`,
        line('M0 60V100', '#5a3a1c', 5),
        round(sun, 3, oval(0, 102, 9, 9, '#a8702a')),
        round(
          sun,
          9,
          shape(
            dome,
            linear(
              -48,
              0,
              48,
              0,
              [0, '#f4c860'],
              [0.3, '#ffe9a0'],
              [0.5, brass],
              [0.78, '#8a5420'],
              [1, '#c88a38'],
            ),
          ),
        ),
        line('M-29 53Q0 60 29 53M-25 32Q0 38 25 32', '#7a4a1c', 2, 'opacity=".7"'),
        line('M-48 84Q0 95 48 84', '#fff0b8', 3),
        shape(soft('-15,12 -10,12 -12,34 -16,52! -22,56 -18,32'), '#ffffff', 'opacity=".85"'),
        round(sun, 2, oval(0, -2, 9, 7, '#b87a2c')),
      ),
    )
  const at = (i: number): [number, number] => [64 + i * 186, 70]
  const signs = [
    'M-15 8V-8M-15 2H15V8M-10 1V-4H-2V1M15 2V-2H0', // a bed
    'M0-7Q-8-11-16-7V8Q-8 4 0 8Q8 4 16 8V-7Q8-11 0-7V8', // a book
    'M-12-7H8V0Q8 8-2 8Q-12 8-12 0ZM8-5Q16-5 14 0T6 3', // a cup
    'M-14 8V-8M-18-8V-3Q-14 0-10-3V-8M12 8V-8Q4-6 8 2H12', // knife and fork
    'M-12 8H12M0 8V-2M-6-2H6M0-4Q-4-8 0-12Q4-8 0-4', // a candle
  ]
  const bells = many(5, i => {
    const [x, y] = at(i),
      rings = i === 2
    return (
      group(
        `translate(${x} ${y})`,
        rings ? `<g opacity=".3">${bell(24)}</g><g opacity=".3">${bell(-4)}</g>` : '',
        bell(rings ? 12 : 0),
      ) +
      (rings
        ? many(3, k =>
            line(
              `M${x + 122 + k * 15} ${y + 88 - k * 9}q${12 + k * 2} ${28 + k * 9} ${-4} ${56 + k * 18}M${x - 14 - k * 15} ${y + 88 - k * 9}q${-12 - k * 2} ${28 + k * 9} ${4} ${56 + k * 18}`,
              '#ffe9a8',
              4 - k * 0.7,
              `opacity="${0.9 - k * 0.25}"`,
            ),
          )
        : '') +
      (rings
        ? ''
        : round(sun, 2, oval(x + 56, y + 184, 33, 19, '#f8f4e6')) +
          line(signs[i]!, '#1c2a34', 2.6, `transform="translate(${x + 56} ${y + 184})"`))
    )
  })
  const shade = blur(
    4,
    many(5, i => {
      const [x, y] = at(i)
      return group(
        `translate(${x + 30} ${y + 26})`,
        line(curl, '#2c3a44', 9),
        shape(dome, '#2c3a44', 'transform="translate(56 56)"'),
      )
    }),
  )

  // ---- the maid, from behind ----
  const maid = group(
    'translate(196 372)',
    round(
      sun,
      14,
      shape(
        soft('-150,260! -150,150 -116,108 -54,88 -26,70! 26,70! 54,88 116,108 150,150 150,260!'),
        '#20242e',
      ),
    ),
    // Apron straps with frills on the shoulders, crossed at the back.
    round(
      sun,
      3,
      shape(
        soft('-128,126! -110,92 -70,78 -46,92! -24,150 10,200! -30,200 -60,150 -76,118 -110,124!'),
        '#fbf6ea',
      ),
    ),
    round(
      sun,
      3,
      shape(soft('128,126! 110,92 70,78 46,92! 24,150 -10,200! 30,200 60,150 76,118 110,124!'), '#fbf6ea'),
    ),
    round(sun, 6, shape('M-26 30H26L32 92H-32Z', '#e8b494')),
    round(sun, 3, shape(soft('-34,76! 0,84 34,76! 36,96 0,104 -36,96'), '#fbf6ea')),
    round(sun, 4, oval(-62, 2, 9, 15, '#e8b494'), oval(62, 2, 9, 15, '#e8b494')),
    tresses(
      '#7a4020',
      [
        '0,-70 -40,-60 -62,-30 -62,4 -46,34 -16,44',
        '0,-70 -20,-50 -30,-20 -28,10 -20,34 -6,44',
        '0,-70 0,-44 0,-14 0,10 0,30 0,44',
        '0,-70 20,-50 30,-20 28,10 20,34 6,44',
        '0,-70 40,-60 62,-30 62,4 46,34 16,44',
      ],
      { count: 70, width: 8, sheen: 0.4, seed: 3, stray: 1 },
    ),
    round(sun, 8, oval(0, 20, 30, 25, '#7a4020')),
    line('M-20 14Q0 2 20 16M-22 26Q0 14 22 28M-14 36Q2 28 16 38', '#4a2414', 2.4, 'opacity=".6"'),
    // A white cap with a frill and two long ribbons.
    round(
      sun,
      2,
      shape('M-8-8Q-22 60-34 112L-20 118Q-6 60 2-6ZM8-8Q20 60 26 120L12 122Q4 60-2-6Z', '#fffaf0'),
    ),
    round(
      sun,
      5,
      shape(soft('-58,-24! -50,-62 -20,-84 20,-84 50,-62 58,-24! 30,-14 0,-10 -30,-14'), '#fffaf0'),
    ),
    many(11, i => {
      const a = -62 + i * 12.4
      return round(sun, 2, oval(a, -20 + Math.cos((i - 5) * 0.3) * 10, 8.5, 11, '#ffffff'))
    }),
    line('M-40-30Q-36-62-14-76M0-20V-80M40-30Q36-62 14-76', '#b8c0c4', 2, 'opacity=".7"'),
  )

  // ---- silver tea ----
  const pot = soft('-112,-10 -104,-58 -62,-88 0,-96 62,-88 104,-58 112,-10 92,36 52,62 0,68 -52,62 -92,36')
  const house = group(
    'translate(0 18) scale(1.04)',
    // Bent a little by the belly of the pot.
    shape(
      'M-60 12V-20H-62L-58-44L-54-20H-40V-22H-20V-52H-22L-17-78L-12-54H12L17-78L22-52H20V-22H40V-20H54L58-44L62-20H60V12Q0 24-60 12Z',
      linear(-60, 0, 60, 0, [0, '#f0cc84'], [0.6, '#d8a458'], [1, '#a87440']),
    ),
    many(3, j =>
      many(9, i => rect(-50 + i * 12, -14 + j * 8 + Math.sin((i / 8) * Math.PI) * 3, 4.4, 5.4, '#4a5a70')),
    ),
    many(3, i => rect(-12 + i * 9, -46, 5, 14, '#4a5a70')),
  )
  const teapot = group(
    'translate(640 372) scale(.9)',
    // Spout and handle, lid and knob.
    round(
      sun,
      6,
      shape(ribbon(points('-92,14 -130,-10 -142,-52 -168,-74'), [46, 30, 20, 17], 18), '#c4ccd2'),
    ),
    line('M96-44C150-76 178-20 148 14C134 30 114 34 98 30', '#5a6470', 17),
    line('M96-44C150-76 178-20 148 14C134 30 114 34 98 30', '#d8dfe4', 12),
    line('M104-50C146-72 168-22 142 10', '#ffffff', 3),
    round(sun, 6, shape(both('0,-128 34,-122 52,-102 58,-86! 0,-80'), '#d4dade')),
    round(sun, 3, shape(both('0,-152 9,-150 11,-142 5,-134 8,-124! 0,-122'), '#3a2a2c')),
    round(sun, 10, shape(pot, linear(0, -96, 0, 68, [0, '#f4f8fa'], [0.5, '#b8c4cc'], [1, '#5a6672']))),
    clip(
      pot,
      // What it mirrors: sky, the manor on its lawn, the dark passage at the edges.
      shape(
        soft('-84,-40 -50,-78 0,-84 50,-78 84,-40 84,8 0,26 -84,8'),
        linear(0, -84, 0, 20, [0, '#7ab4d8'], [1, '#f4f2dc']),
      ),
      shape(
        soft('-92,20! -60,8 0,22 60,8 92,20! 70,46 0,56 -70,46'),
        linear(0, 10, 0, 54, [0, '#8aac50'], [1, '#4a6a3c']),
      ),
      many(9, i => oval(-84 + i * 21, 17 + Math.sin((i / 8) * Math.PI) * 9, 12, 9 + (i % 3) * 2, '#4a7a3c')),
      house,
      shape(soft('-112,-40 -96,-20 -90,20 -70,44! -112,60'), '#1c2a34', 'opacity=".5"'),
      shape(soft('112,-40 96,-20 90,20 70,44! 112,60'), '#1c2a34', 'opacity=".6"'),
      shape(pot, radial(0, -10, 112, [0.55, '#dfe8ee', 0.12], [0.8, '#8a98a4', 0.4], [1, '#3a4650', 0.85])),
      shape(soft('-92,-34 -66,-70 -40,-82! -54,-64 -76,-30'), '#ffffff', 'opacity=".9"'),
    ),
    line('M-62-87Q0-100 62-87', '#ffffff', 3.4),
    round(sun, 4, shape(both('0,62 50,62 62,78! 0,86'), '#aab4bc')),
  )
  const cup = group(
    'translate(822 420)',
    round(sun, 3, oval(0, 24, 48, 10, '#fffaf0')),
    line('M28-8q24-2 18 12t-24 10', '#fffaf0', 6),
    round(sun, 6, shape(soft('-32,-22! 32,-22! 28,4 14,20 -14,20 -28,4'), '#fffaf0')),
    line('M-31-14Q0-8 31-14', '#3a6a9a', 3.4),
    oval(0, -22, 32, 7, '#fff'),
    oval(0, -21, 27, 5, '#a85a20'),
  )
  const tray =
    round(sun, 5, `<ellipse cx="690" cy="450" rx="246" ry="29" fill="#8a949c"/>`) +
    `<ellipse cx="690" cy="445" rx="240" ry="25" fill="${linear(450, 0, 930, 0, [0, '#f4f8fa'], [0.4, '#b4bec6'], [0.62, '#f0f4f6'], [1, '#8a949c'])}"/>` +
    `<ellipse cx="690" cy="446" rx="216" ry="19" fill="none" stroke="#7a8690" stroke-width="2"/>` +
    blur(
      3,
      oval(650, 444, 96, 9, '#2c3a44', 'opacity=".7"'),
      oval(828, 446, 46, 7, '#2c3a44', 'opacity=".6"'),
    )
  // The butler's glove: fingers below the tray, thumb on its rim.
  const white = '#fffdf6',
    finger = (at: string, w: number) =>
      round(
        sun,
        4,
        shape(ribbon(points(at), [w, w, w * 0.9], 14, true), white),
        oval(points(at)[2]![0], points(at)[2]![1], w * 0.42, w * 0.42, white),
      ),
    glove =
      round(sun, 12, shape(ribbon(points('1010,640 930,570 870,528'), [150, 120, 92], 16), '#1c1c28')) +
      round(sun, 5, shape(ribbon(points('886,540 858,520'), [84, 78], 6), '#ffffff')) +
      finger('800,500 748,482 700,478', 26) +
      finger('806,512 752,497 706,494', 27) +
      finger('814,524 764,513 722,510', 26) +
      round(sun, 9, shape(soft('878,486! 846,474 806,480 782,496 790,522 822,540 858,550!'), white)) +
      line('M792 492Q820 494 838 504M790 508Q816 512 832 520', '#9aa4b0', 2, 'opacity=".6"'),
    thumb = round(
      sun,
      5,
      shape(ribbon(points('862,500 836,470 800,452 776,450'), [34, 32, 25, 20], 16, true), white),
      oval(777, 450, 9, 9, white),
    )
  const keys =
    `<circle cx="424" cy="392" r="24" fill="none" stroke="#b8c0c4" stroke-width="4"/>` +
    rect(418, 352, 12, 20, brass, 'rx="4"') +
    [-40, -14, 12, 38]
      .map(a =>
        group(
          `translate(${424 - Math.sin((a * Math.PI) / 180) * 24} ${392 + Math.cos((a * Math.PI) / 180) * 24}) rotate(${a * 0.3})`,
          `<circle cx="0" cy="7" r="7" fill="none" stroke="${a > 0 ? brass : '#9aa0a8'}" stroke-width="4"/>`,
          line('M0 14V52M0 44H10M0 51H10', a > 0 ? brass : '#9aa0a8', 4),
        ),
      )
      .join('')
  return (
    rect(0, 0, 960, 540, linear(0, 0, 960, 0, [0, '#e8dfba'], [0.6, '#cfc49c'], [1, '#9a946e'])) +
    rect(0, 318, 960, 222, linear(0, 0, 960, 0, [0, '#3a6a58'], [0.6, '#2a5044'], [1, '#163630'])) +
    many(
      13,
      i =>
        rect(i * 80 - 20, 336, 3, 204, '#163630', 'opacity=".6"') +
        rect(i * 80 - 17, 336, 2, 204, '#6a9a80', 'opacity=".5"'),
    ) +
    rect(0, 312, 960, 14, '#1c4238') +
    rect(0, 312, 960, 3, '#8ab89c') +
    // The board with the wires that come from upstairs.
    rect(-10, 38, 980, 56, linear(0, 38, 0, 94, [0, '#8a4a2c'], [1, '#4a2418'])) +
    rect(-10, 38, 980, 4, '#d8946a') +
    blend('multiply', 0.5, shade) +
    many(5, i => line(`M0 ${6 + i * 6}H${at(i)[0] - 12}L${at(i)[0]} ${at(i)[1]}`, '#a8865a', 2)) +
    many(5, i => round(sun, 2, oval(at(i)[0], at(i)[1], 9, 9, brass))) +
    glow(540, 200, 190, '#fff0a8', 0.5) +
    bells +
    haze(80, 60, 420, 300, '#fff4cc', 0.35) +
    maid +
    keys +
    glove +
    tray +
    teapot +
    cup +
    thumb +
    vignette(0.4, '#101c1c')
  )
}
