import { type Lamp, lit, pose } from '../actors.ts'
import { figure } from '../figure.ts'
import {
  blur,
  dark,
  dice,
  fog,
  glow,
  group,
  line,
  linear,
  many,
  oval,
  radial,
  rect,
  ridge,
  shape,
  soft,
  vignette,
  W,
} from '../kit.ts'
import { motorbike } from '../props.ts'

/** An airfield in orange haze: a man with sunglasses and a flying jacket races his motorcycle along the fence while a fighter jet lifts off beside him. */
export default function raceTheJet(): string {
  const r = dice(151),
    lamp: Lamp = { from: [0.55, -0.83], rim: '#ffe08a', shade: '#2a0c20', depth: 0.6, edge: 1 },
    hull = linear(0, -40, 0, 40, [0, '#c86a4a'], [0.45, '#7a3444'], [1, '#34142c'])
  const jet = group(
    'translate(520 176) rotate(-9) scale(1.12)',
    // Fire of the engines.
    glow(-262, 8, 120, '#ffb04a', 0.9),
    shape(
      soft('-228,-8! -300,-4 -372,8 -300,18 -228,22!'),
      linear(-228, 0, -372, 0, [0, '#fffbe0'], [0.4, '#ffc24a', 0.9], [1, '#ff6a2c', 0]),
    ),
    lit(
      lamp,
      3,
      shape(soft('-196,-14! -232,-96! -196,-98! -140,-18!'), '#5a2438'),
      shape(
        soft('-230,-12 -150,-20 -40,-24 40,-34 90,-34 150,-18 236,2! 150,18 60,28 -60,30 -150,28 -230,24!'),
        hull,
      ),
      shape(soft('-40,8! 40,6! -60,64! -112,66!'), '#4a1c34'),
      shape(soft('-180,12! -130,12! -188,44! -222,44!'), '#4a1c34'),
      shape(soft('-170,-12! -212,-88! -178,-90! -118,-16!'), '#7a3444'),
    ),
    shape(soft('36,-32! 58,-52 92,-52 128,-26!'), linear(0, -52, 0, -26, [0, '#fff0b8'], [1, '#c86a4a'])),
    line('M78-53V-32', '#5a2438', 3),
    shape('M-10-6L34-10L40 18L-14 22Z', '#2a0c20'),
    line('M-200-2H-30M60 4L200 2', '#e89a6a', 2, 'opacity=".7"'),
    line('M236 2L262 4', '#5a2438', 3),
    // Wheels still down.
    line('M-60 28L-66 66M110 22L116 60', '#34142c', 6),
    oval(-67, 72, 12, 12, '#1c0818') + oval(117, 66, 9, 9, '#1c0818'),
  )
  const rider = figure(-16, -66, 236, pose(27, [56, 84], [52, 80], [70, -14], [66, -22], -14), {
    on: 'hips',
    view: 'side',
    lamp: { ...lamp, fine: 0.9 },
    skin: '#e0945f',
    hair: '#34142c',
    mood: 'smile',
    top: '#7a4a2c',
    legs: '#4a5a8a',
    shoes: '#241020',
    bulk: 1.12,
    hat:
      shape(soft('2,-1.8! 6.2,-2 5.8,1.6 3,1.8'), '#1c0818') +
      line('M2-1.4L-2-.6', '#e0b060', 0.6) +
      line('M3-1L5-1.2', '#ffd890', 0.5),
    chest:
      shape(soft('-5,-2 3,-2 5,1 2,4 -4,3.4'), '#e8c89a') +
      oval(-2, 15, 2.6, 2.6, '#c83c34') +
      oval(-2, 15, 1.3, 1.3, '#ffe0a0') +
      shape('M-5 20H1V24H-5Z', '#3a6a8a') +
      shape('M-6 29H6V33H-6Z', '#4a2c24'),
  })
  return (
    rect(
      0,
      0,
      W,
      540,
      linear(0, 0, 0, 420, [0, '#a8302c'], [0.35, '#f0702c'], [0.7, '#ffb44a'], [1, '#ffe49a']),
    ) +
    glow(690, 330, 480, '#fff0a0', 0.9) +
    oval(690, 316, 92, 92, radial(690, 316, 92, [0, '#fffdf0'], [0.8, '#fff6c8'], [1, '#ffe9a0'])) +
    many(8, i =>
      blur(
        5,
        oval(
          ((i * 277) % 960) + 10,
          60 + ((i * 83) % 230),
          150,
          5 + (i % 3) * 2,
          i % 2 ? '#ffd88a' : '#c8482c',
          'opacity=".5"',
        ),
      ),
    ) +
    ridge(7, 380, 44, '#d8643c', '#e8883c') +
    // Tower, hangars and parked planes in the haze.
    shape('M86 392V250H78L72 216H134L128 250H120V392Z', '#a8402c') +
    rect(76, 222, 54, 16, '#ffe49a') +
    line('M103 216V184', '#a8402c', 4) +
    many(3, i =>
      shape(
        soft(
          `${180 + i * 96},392! ${182 + i * 96},356 ${222 + i * 96},338 ${262 + i * 96},356 ${264 + i * 96},392!`,
        ),
        '#b84a30',
      ),
    ) +
    many(4, i => shape(`M${800 + i * 40} 392l-4-9l-22-3l24-5l6-14h7l2 14l14 4l-12 3l-3 10Z`, '#a8402c')) +
    fog(390, 44, '#ffd07a', 0.65) +
    rect(0, 392, W, 150, linear(0, 392, 0, 540, [0, '#e8883c'], [0.3, '#8a3a34'], [1, '#2c0f24'])) +
    shape('M0 400H960V430H0Z', '#b8583c', 'opacity=".8"') +
    many(17, i => oval(20 + i * 58, 431, 4, 3, '#fff6d0') + glow(20 + i * 58, 431, 16, '#ffd07a', 0.9)) +
    blur(9, oval(500, 416, 270, 9, '#2c0f24', 'opacity=".55"')) +
    blur(
      5,
      many(8, i => oval(140 + i * 26, 222 + i * 2, 46, 7, '#ffdca0', 'opacity=".35"')),
    ) +
    jet +
    // The fence flies past.
    line('M-10 448H970M-10 470H970', '#4a1828', 3) +
    many(13, i => line(`M${i * 80 - 10} 436V486`, '#3a1222', 6)) +
    rect(0, 486, W, 60, linear(0, 486, 0, 540, [0, '#5a2430'], [1, '#1c0818'])) +
    many(34, () => {
      const x = r() * W
      return line(`M${x} ${492 + r() * 44}h${30 + r() * 90}`, '#e8883c', 1.6, 'opacity=".5"')
    }) +
    blur(5, oval(318, 518, 170, 8, '#0c0410', 'opacity=".8"')) +
    group('translate(316 466) scale(1.06)', motorbike(lamp, '#c8302c', rider)) +
    glow(402, 384, 46, '#fffbe0', 0.9) +
    blur(
      7,
      many(9, i => oval(30 + i * 19, 508 - (i % 3) * 6, 30, 13, '#ffb87a', 'opacity=".45"')),
    ) +
    vignette(0.45, dark('#2a0818', 0.1))
  )
}
