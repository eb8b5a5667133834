import { pinch } from '../bodies.ts'
import { face } from '../faces.ts'
import { type Glow, haze, round } from '../form.ts'
import {
  beam,
  blur,
  clip,
  glow,
  group,
  line,
  linear,
  many,
  oval,
  points,
  rect,
  ribbon,
  shape,
  soft,
  toned,
  vignette,
} from '../kit.ts'
import { both } from '../props.ts'
import { worn } from '../surface.ts'
import { scatter } from '../toon.ts'

// Everything is painted in greys that `toned` turns into film: only light and dark count.
const lamp: Glow = { from: 262, sun: '#ffffff', shade: '#08080c', lit: 0.75, dim: 1.05 }

/** A woman with a little hat and a veil who looks at us across the room, down to her shoulders; 0, 0 between her eyes. */
const woman = () =>
  round(lamp, 14, shape(both('0,66 60,84 120,118 146,190 150,260 0,270'), '#54525e')) +
  round(lamp, 8, shape(both('0,60 36,70 66,98 50,130 20,170 0,180'), '#a8a4ac')) +
  round(lamp, 5, shape(both('0,52 24,54 28,80 14,116 0,126'), '#c8c0c0')) +
  group(
    'scale(9.4)',
    face({
      skin: '#e8e0dc',
      hair: '#4a4450',
      style: 'bob',
      iris: '#3a3640',
      lips: '#4a3c44',
      mouth: 'calm',
      worry: 1,
      eyes: 'open',
      gaze: [0, 0.15],
    }),
  ) +
  // A tear that has not fallen yet.
  oval(-31, 13, 3, 4.4, '#ffffff') +
  round(lamp, 6, shape(soft('-72,-40! -58,-84 -10,-104 50,-92 74,-50! 30,-66 -30,-62'), '#24222c')) +
  shape(soft('46,-86! 70,-130 108,-142! 96,-104 70,-70!'), '#8a8692') +
  line('M50-84Q76-116 106-140', '#24222c', 2.4) +
  clip(
    both('0,-66 62,-58 70,0 50,20 0,26'),
    many(11, i => line(`M${-90 + i * 20}-80l60 120M${90 - i * 20}-80l-60 120`, '#24222c', 1, 'opacity=".4"')),
  )

/** In black and white, from his side of the table: in a dim wartime café a man lays the last match to a little hedgehog of matches, and from the next table a woman in a veil looks at him in silence. */
export default function silentMeeting(): string {
  const match = (x1: number, y1: number, x2: number, y2: number) =>
    line(`M${x1 + 9} ${y1 + 6}L${x2 + 9} ${y2 + 6}`, '#08080c', 7, 'opacity=".35"') +
    line(`M${x1} ${y1}L${x2} ${y2}`, '#e8dcc8', 7) +
    line(`M${x1} ${y1 - 2}L${x2} ${y2 - 2}`, '#ffffff', 2) +
    oval(x2, y2, 7, 6, '#1c1a22')
  const hedgehog = group(
    'translate(404 462)',
    match(-96, 14, 92, 18),
    many(13, i => {
      const a = Math.PI * (1.04 + i * 0.074),
        [c, s] = [Math.cos(a), Math.sin(a)]
      return match(c * 62, 8 + s * 20, c * 126, s * 74)
    }),
    match(88, -8, 142, 14),
    match(-52, 18, -62, 44),
    match(44, 20, 52, 46),
  )
  const cup = group(
    'translate(142 452)',
    blur(7, oval(14, 34, 120, 20, '#08080c', 'opacity=".6"')),
    round(lamp, 5, oval(0, 26, 104, 20, '#e8e4e0')),
    line('M58-26C108-34 104 12 52 10', '#e8e4e0', 13),
    round(lamp, 11, shape(both('0,-44 66,-42! 62,0 40,24 0,28'), '#f4f0ec')),
    oval(0, -43, 66, 15, '#ffffff'),
    oval(0, -41, 57, 11, '#1c1a22'),
  )
  return toned(
    '#0a0a10',
    '#f4f0e8',
    rect(0, 0, 960, 540, linear(0, 0, 0, 400, [0, '#34323e'], [1, '#5a5864'])),
    // Panelled wall, the blacked-out window with its paper strips, shelves with bottles.
    many(
      9,
      i => rect(10 + i * 108, 190, 90, 150, '#4a4854') + line(`M${10 + i * 108} 190h90v150`, '#7a7884', 2),
    ),
    line('M0 180H960', '#8a8894', 6),
    rect(52, 10, 216, 160, '#c8c6cc'),
    rect(62, 18, 196, 144, linear(0, 18, 0, 162, [0, '#24222c'], [1, '#7a7884'])),
    clip(
      'M62 18H258V162H62Z',
      blur(
        1.4,
        many(6, i => rect(60 + i * 36, 92 + (i % 3) * 14, 30, 80, '#1c1a22')),
        glow(190, 80, 60, '#ffffff', 0.8),
      ),
    ),
    scatter(6, 50, q => line(`M${64 + q() * 190} ${20 + q() * 130}l-3 14`, '#f4f2f6', 1.3, 'opacity=".6"')),
    line('M62 18L258 162M258 18L62 162M160 18V162', '#e8e6ea', 7),
    many(
      2,
      row =>
        rect(720, 70 + row * 84, 240, 7, '#1c1a22') +
        many(8, i =>
          shape(
            `M${732 + i * 29} ${70 + row * 84}v-34l7-9v-18h7v18l7 9v34Z`,
            ['#8a8894', '#3c3a46', '#c8c6cc'][(i + row) % 3]!,
          ),
        ),
    ),
    // The lamp over her table.
    line('M500-10V26', '#1c1a22', 4),
    beam([500, 40], [500, 420], 110, 560, '#ffffff', 0.5, 14),
    shape(
      'M482 20H518L574 56H426Z',
      linear(426, 0, 574, 0, [0, '#3c3a46'], [0.6, '#a8a6b0'], [1, '#4a4854']),
    ),
    oval(500, 56, 74, 9, '#ffffff'),
    // Somebody in a hat reads his paper at her side and sees nothing.
    round(lamp, 9, shape(soft('640,400! 650,300 690,262 750,256 800,290 820,400!'), '#24222c')),
    round(lamp, 6, oval(722, 212, 32, 38, '#b8b0b0')),
    round(
      lamp,
      6,
      shape(soft('664,196! 690,186 694,150 726,144 756,152 758,186 784,196! 724,206'), '#3c3a46'),
    ),
    round(lamp, 4, shape('M640 208L722 220L804 204L812 372L724 388L648 376Z', '#c8c4c2')),
    line('M722 222V386', '#6a6874', 2) +
      many(12, i =>
        line(
          `M${656 + (i % 3)} ${238 + i * 11}L712 ${246 + i * 11}M734 ${246 + i * 11}L796 ${236 + i * 11}`,
          '#6a6874',
          3,
        ),
      ),
    group('translate(486 178) scale(.98)', woman()),
    // Her table.
    round(lamp, 7, oval(500, 372, 196, 24, '#f4f0ec')),
    shape(
      'M306 376Q500 420 694 376L680 460H320Z',
      linear(306, 0, 694, 0, [0, '#8a8894'], [0.5, '#e8e4e0'], [1, '#8a8894']),
    ),
    group(
      'translate(420 366)',
      round(lamp, 4, shape(both('0,-30 24,-29! 20,-8 12,0 0,2'), '#ffffff'), oval(0, 2, 34, 6, '#ffffff')),
    ),
    haze(500, 240, 330, 260, '#ffffff', 0.14),
    // His own table, close before us.
    shape(
      soft('-20,560! -20,404 240,384 480,380 720,384 980,404! 980,560!'),
      linear(0, 384, 0, 540, [0, '#ffffff'], [0.3, '#dcd8d6'], [1, '#8a8690']),
    ),
    line('M120 388L60 560M840 388L900 560', '#a8a4ac', 4, 'opacity=".5"'),
    cup,
    hedgehog,
    // His hand with the last match.
    round(lamp, 15, shape(ribbon(points('1010,560 880,500 770,470'), [190, 130, 96], 14), '#1c1a22')),
    round(lamp, 6, shape(ribbon(points('786,474 748,464'), [84, 72], 6), '#ffffff')),
    group(
      'translate(748 462) rotate(10) scale(-1.24 1.24)',
      pinch(lamp, '#d8ccc8', {
        closed: true,
        between:
          line('M98 18L166 34', '#3c3a42', 7, 'opacity=".4"') +
          line('M98 10L166 22', '#b8a890', 7) +
          line('M98 8L166 20', '#ffffff', 1.8) +
          oval(167, 22, 7, 6, '#1c1a22'),
      }),
    ),
    worn(17, 0.4),
    vignette(0.3, '#08080c'),
  )
}
