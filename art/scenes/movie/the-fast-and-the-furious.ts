import { type Lamp, lit } from '../actors.ts'
import {
  beam,
  blur,
  dark,
  dice,
  glow,
  group,
  light,
  line,
  linear,
  many,
  mix,
  oval,
  rect,
  shape,
  soft,
  vignette,
  W,
} from '../kit.ts'
import { both, dashes } from '../props.ts'

/** Head-on over a level crossing: an orange and a black car leap side by side off the rails, the nose of a goods train right behind them. */
export default function overTheCrossing(): string {
  const r = dice(150),
    lamp: Lamp = { from: [-0.6, -0.8], rim: '#fffbe0', shade: '#2a1c3c', depth: 0.6, edge: 0.95 }
  const tyre = (x: number, y: number) =>
    lit(
      lamp,
      2,
      shape(
        soft(
          `${x - 21},${y - 34} ${x + 21},${y - 34} ${x + 24},${y} ${x + 21},${y + 30} ${x - 21},${y + 30} ${x - 24},${y}`,
        ),
        '#241c30',
      ),
    ) + many(6, i => line(`M${x - 18} ${y - 24 + i * 9}H${x + 18}`, '#0e0a1a', 2))
  const paint = (c: string) => linear(0, -90, 0, 40, [0, light(c, 0.35)], [0.5, c], [1, dark(c, 0.4)])
  const driver = (x: number, c: string) =>
    shape(soft(`${x - 15},-72 ${x - 12},-96 ${x},-102 ${x + 12},-96 ${x + 15},-72`), c)
  /** The tuned one: low, round, wide mouth, wing on its back. */
  const tuned = (() => {
    const c = '#ff7a1c'
    return (
      line('M-104-122H104', dark(c, 0.3), 9) +
      line('M-104-122H104', light(c, 0.3), 3) +
      line('M-78-120L-70-82M78-120L70-82', '#2a1c3c', 7) +
      tyre(-118, 26) +
      tyre(118, 26) +
      lit(lamp, 3, shape(both('0,-112 54,-110 78,-98 100,-58 0,-52'), dark(c, 0.1))) +
      shape(
        both('0,-104 50,-102 70,-92 88,-60 0,-56'),
        linear(0, -104, 0, -56, [0, '#4a7a9a'], [1, '#14243c']),
      ) +
      driver(30, '#0c1428') +
      shape('M-64-96L-30-103L-58-58L-86-60Z', '#ffffff', 'opacity=".35"') +
      lit(lamp, 4, shape(both('0,-60 96,-60 134,-40 148,-4 144,36! 110,46 0,46'), paint(c))) +
      // A dark flash along the bonnet, lamps, and the mouth.
      shape(soft('-30,-58! -6,-58! -24,-30 6,-28 -34,6! -20,-18 -46,-20'), '#3a1c3c') +
      shape(soft('-138,-22! -110,-34 -74,-18! -84,-4 -128,-2'), '#fffbe8') +
      shape(soft('138,-22! 110,-34 74,-18! 84,-4 128,-2'), '#fffbe8') +
      shape(both('0,12 74,12 88,24 78,38 0,38'), '#1c1024') +
      many(7, i => line(`M${-60 + i * 20} 14V37`, '#4a3450', 2.4)) +
      shape(both('0,46 124,44 146,50 140,58 0,60'), '#241c30') +
      shape('M-132 12L-100 16L-104 32L-126 30ZM132 12L100 16L104 32L126 30Z', '#1c1024')
    )
  })()
  /** The old one: square, black, an engine that rises out of the bonnet. */
  const muscle = (() => {
    const c = '#3a3650'
    return (
      tyre(-116, 26) +
      tyre(116, 26) +
      lit(lamp, 3, shape(both('0,-122 66,-120 82,-108 96,-62 0,-56'), c)) +
      shape(
        both('0,-112 60,-110 72,-102 84,-66 0,-62'),
        linear(0, -112, 0, -62, [0, '#4a7a9a'], [1, '#14243c']),
      ) +
      driver(34, '#0c1428') +
      shape('M-66-104L-36-110L-58-64L-82-66Z', '#ffffff', 'opacity=".35"') +
      lit(
        lamp,
        4,
        shape(
          both('0,-64 100,-64 138,-52 144,-8 140,44! 0,46'),
          linear(0, -64, 0, 46, [0, '#6a6688'], [0.4, '#2c2840'], [1, '#120e20']),
        ),
      ) +
      line('M-130-46Q0-60 130-46', '#c8c4e8', 3, 'opacity=".8"') +
      lit(lamp, 2, shape('M-126-24H126L122 14H-122Z', '#0c0a18')) +
      many(17, i => line(`M${-56 + i * 7} -20V11`, '#5a5678', 2)) +
      [-102, -72, 72, 102]
        .map(
          x =>
            `${oval(x, -5, 13, 13, '#fffbe8')}<circle cx="${x}" cy="-5" r="13" fill="none" stroke="#8a86a8" stroke-width="2.4"/>`,
        )
        .join('') +
      lit(lamp, 2, shape('M-144 20H144L140 33H-140Z', linear(0, 20, 0, 33, [0, '#ffffff'], [1, '#7a7898']))) +
      // The blower.
      lit(
        lamp,
        2.4,
        shape('M-40-56L-34-82H34L40-56Z', '#8a88a8'),
        shape('M-44-112H44L38-84H-38Z', linear(0, -112, 0, -84, [0, '#ffffff'], [1, '#7a7898'])),
      ) +
      [-26, 0, 26].map(x => oval(x, -99, 10, 8, '#1c1828')).join('') +
      many(9, i => line(`M${-32 + i * 8} -80V-60`, '#4a4868', 2))
    )
  })()
  // The locomotive fills the picture behind them, moving to the right.
  const train =
    lit(
      lamp,
      5,
      shape(
        soft('-40,96! 480,96! 566,104 606,136 624,214 640,330! -40,330!'),
        linear(0, 96, 0, 330, [0, '#3fb0a8'], [0.5, '#1f7a84'], [1, '#124a5c']),
      ),
    ) +
    shape('M-40 206H622L626 238H-40Z', '#ffd24a') +
    shape('M-40 246H630L632 254H-40Z', '#ffd24a') +
    many(
      11,
      i =>
        rect(14 + i * 36, 118, 24, 66, '#124a5c') +
        many(5, k => line(`M${16 + i * 36} ${126 + k * 13}h20`, '#2f98a0', 3)),
    ) +
    shape(soft('432,120! 482,120! 482,178! 432,178!'), '#c8f0f0') +
    shape(soft('500,120! 552,122! 582,146 594,180! 500,180!'), '#dcfaf8') +
    line('M520 122L536 178', '#124a5c', 4) +
    lit(lamp, 3, shape('M590 330L634 330L668 372H560Z', '#d8503c')) +
    rect(-40, 328, 640, 18, '#0e2c3c') +
    many(
      7,
      i =>
        lit(lamp, 2, oval(40 + i * 84, 354, 27, 27, '#2a3048')) + oval(40 + i * 84, 354, 11, 11, '#7a88a0'),
    ) +
    line('M24 350H540', '#7a88a0', 7)
  const signal = (x: number, on: number) =>
    lit(lamp, 2, rect(x - 5, 150, 10, 260, '#f0ece8')) +
    dashes(`M${x} 150V410`, '#d83a3a', 10, '20 20') +
    lit(
      lamp,
      2,
      shape(`M${x - 40} 116L${x - 32} 106L${x + 40} 146L${x + 32} 156Z`, '#ffffff'),
      shape(`M${x + 40} 116L${x + 32} 106L${x - 40} 146L${x - 32} 156Z`, '#ffffff'),
    ) +
    rect(x - 36, 184, 72, 7, '#2a2438') +
    [-1, 1]
      .map(
        s =>
          oval(x + s * 27, 188, 17, 17, '#2a2438') +
          oval(x + s * 27, 188, 11, 11, s === on ? '#ff5a4a' : '#6a1c2c') +
          (s === on ? glow(x + s * 27, 188, 56, '#ff4a3a', 0.9) : ''),
      )
      .join('')
  return (
    rect(0, 0, W, 540, linear(0, 0, 0, 360, [0, '#8ad0c0'], [0.5, '#e0f0c8'], [1, '#fff3c0'])) +
    many(9, i => rect(560 + i * 50, 210 + ((i * 47) % 70), 46, 160, mix('#b8d0b4', '#d8d8b0', r()))) +
    many(40, () => rect(566 + r() * 390, 230 + r() * 100, 5, 7, '#8ab0a8', 'opacity=".7"')) +
    line('M700 366V150M880 366V170M680 168H720M862 186H898M700 168Q790 200 880 186', '#5a6a6a', 4) +
    rect(0, 352, W, 200, linear(0, 352, 0, 540, [0, '#e8cc98'], [1, '#b88a68'])) +
    // Wagons rattle far behind; the rails cross the road.
    train +
    beam([628, 214], [980, 250], 24, 190, '#fffbd0', 0.85, 7) +
    glow(626, 212, 110, '#fffbe0', 1) +
    oval(622, 212, 17, 20, '#ffffff') +
    many(24, i => rect(-10 + i * 42, 376, 26, 13, '#8a5a48')) +
    rect(0, 376, W, 5, '#f0f0f0') +
    rect(0, 386, W, 6, '#c8d0d8') +
    shape('M150 394H800L1130 545H-170Z', linear(0, 394, 0, 540, [0, '#8a8090'], [1, '#4c445c'])) +
    line('M150 394L-170 545M800 394L1130 545', '#fff3d8', 5) +
    dashes('M476 396L470 545', '#ffd24a', 9, '30 20') +
    signal(68, 1) +
    signal(896, -1) +
    lit(lamp, 2, shape('M892 300L690 214L686 224L888 314Z', '#ffffff')) +
    dashes('M890 307L688 219', '#d83a3a', 11, '24 24') +
    // Dust they tear along, then their shadows: no wheel touches the ground.
    blur(
      13,
      many(16, i => oval(140 + i * 44, 438 - (i % 3) * 18, 60, 24, '#f4dcb0', 'opacity=".6"')),
    ) +
    blur(
      5,
      oval(300, 514, 170, 13, '#1c1030', 'opacity=".65"'),
      oval(664, 512, 170, 13, '#1c1030', 'opacity=".65"'),
    ) +
    group('translate(664 412) rotate(4) scale(1.12)', muscle) +
    group('translate(300 418) rotate(-5) scale(1.16)', tuned) +
    many(46, () => {
      const s = r() < 0.5 ? 300 : 664,
        a = r() * 3.14,
        d = 60 + r() * 150
      return line(
        `M${s + Math.cos(a) * d} ${470 + Math.sin(a) * d * 0.4}l${Math.cos(a) * 13} ${Math.sin(a) * 7}`,
        r() < 0.5 ? '#ffd24a' : '#fff6d0',
        2.2,
      )
    }) +
    many(20, i =>
      line(
        `M${i % 2 ? r() * 90 : 870 + r() * 90} ${400 + r() * 130}l${i % 2 ? -50 : 50} 16`,
        '#ffffff',
        3,
        'opacity=".5"',
      ),
    ) +
    vignette(0.45, '#2a1438')
  )
}
