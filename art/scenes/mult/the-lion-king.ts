import { limb } from '../folk.ts'
import { type Glow, haze, round } from '../form.ts'
import {
  birds,
  fog,
  frond,
  glow,
  group,
  H,
  line,
  linear,
  many,
  oval,
  points,
  radial,
  ribbon,
  shape,
  sky,
  soft,
  stars,
  vignette,
} from '../kit.ts'
import { rough } from '../surface.ts'
import { scatter } from '../toon.ts'

const moon: Glow = { from: 262, sun: '#ffe9b0', shade: '#0c0a2c', lit: 0.85, dim: 0.5 },
  dark = '#2c1c4a',
  bark = '#4a2c4c'

/** All three walk to the right on a line through 0, 0, and nod to the same beat. */
const lion = () =>
  round(
    moon,
    7,
    limb('-92,-98 -134,-106 -160,-142 -150,-178', [15, 11, 9, 8], dark),
    shape(soft('-160,-172 -166,-200 -146,-216! -138,-196 -140,-174'), dark),
    limb('-70,-80 -96,-46 -84,-8', [48, 30, 20], dark),
    limb('-54,-76 -34,-42 -46,-8', [44, 28, 20], dark),
    limb('44,-78 76,-44 96,-14', [38, 26, 19], dark),
    limb('30,-78 18,-40 24,-8', [36, 25, 19], dark),
    ...[
      [-78, -6],
      [-38, -6],
      [104, -10],
      [32, -6],
    ].map(([x, y]) => oval(x, y, 17, 9, dark)),
    limb('-76,-92 -20,-92 46,-96', [66, 62, 70], dark),
    // A mane that has only begun, and a head held high.
    shape(
      soft('6,-112 20,-150 34,-186 54,-204 84,-204 102,-186 104,-150 94,-106 74,-72 42,-62 18,-82'),
      dark,
    ),
    shape(
      soft(
        '64,-194 82,-212 106,-212 120,-196! 138,-188 158,-178! 164,-168 158,-156! 150,-144 126,-138 102,-132 78,-146',
      ),
      dark,
    ),
    oval(72, -210, 12, 14, dark),
    shape(soft('96,-212! 84,-238 56,-244! 70,-228 48,-226! 72,-206'), dark),
  )
const boar = () =>
  round(
    moon,
    7,
    // The tail stands up like a flagpole.
    limb('-74,-88 -84,-126 -80,-160', [8, 6, 5], dark),
    shape(soft('-80,-154 -92,-176 -78,-190! -70,-174 -74,-156'), dark),
    ...['-54,-50 -58,-24 -52,-4', '-34,-50 -24,-24 -30,-4', '28,-50 40,-26 50,-6', '14,-50 10,-24 14,-4'].map(
      at => limb(at, [26, 14, 12], dark),
    ),
    shape(soft('-80,-88 -60,-112 -10,-120 34,-116 54,-92 44,-54 0,-42 -50,-42 -78,-58'), dark),
    shape(soft('24,-112 54,-122 84,-110 104,-88 124,-78 128,-66 116,-58 92,-56 66,-52 40,-66'), dark),
    // Tusks, an ear, and a mane along the back.
    shape(soft('104,-60 120,-62 130,-84! 134,-66 118,-50'), dark),
    shape(soft('44,-114 40,-136 54,-140! 62,-118'), dark),
    ...Array.from({ length: 9 }, (_, i) =>
      shape(`M${-36 + i * 10}-112L${-46 + i * 10}-${142 + (i % 3) * 6}L${-24 + i * 10}-114Z`, dark),
    ),
  )
const meerkat = () =>
  round(
    moon,
    4,
    limb('-12,-44 -34,-28 -50,-30', [8, 6, 3], dark),
    limb('-4,-40 -14,-20 -8,-4', [16, 9, 8], dark),
    limb('4,-40 18,-24 28,-8', [16, 9, 8], dark),
    oval(-3, -4, 9, 5, dark),
    oval(34, -7, 9, 5, dark),
    shape(soft('-14,-42 -10,-80 0,-104 14,-102 18,-70 12,-36'), dark),
    limb('6,-96 26,-78 44,-86', [10, 7, 7], dark),
    limb('2,-94 -18,-76 -26,-58', [10, 7, 7], dark),
    shape(soft('-6,-104 -8,-124 6,-134 22,-128 32,-118 42,-110 36,-104 18,-100'), dark),
    shape(soft('2,-130 4,-142 14,-138 14,-128'), dark),
  )

/** Before the huge moon three friends cross a gorge on a fallen tree, one behind the other and in step: a meerkat on its hind legs, a warthog with its tail in the air, and a young lion whose mane has only begun to grow. */
export default function noWorries(): string {
  const cliff = (at: string, seed: number) =>
    round(
      { ...moon, from: 280 },
      14,
      rough(
        { grain: [26, 90], height: 0.4, seed, fine: 2 },
        shape(soft(at), linear(0, 330, 0, H, [0, '#4a3a78'], [1, '#140e34'])),
      ),
    )
  return (
    sky([0, '#141a52'], [0.4, '#2c3a8c'], [0.75, '#4a5cb0'], [1, '#2a2a6c']) +
    stars(5, 110, 300) +
    glow(470, 230, 560, '#9ab8ff', 0.7) +
    oval(470, 226, 216, 216, radial(430, 170, 300, [0, '#fffdf0'], [0.7, '#ffe9b0'], [1, '#ffce84'])) +
    [
      [380, 150, 34],
      [560, 280, 46],
      [450, 320, 24],
      [590, 140, 20],
    ]
      .map(([x, y, r]) => oval(x, y, r, r * 0.9, '#f4cc90', 'opacity=".45"'))
      .join('') +
    birds(4, 700, 120, 150, 6, '#2a2a6c') +
    // Mist and a waterfall far below.
    fog(470, 120, '#a8c0ff', 0.3, 4) +
    shape(
      'M150 330C160 400 150 470 156 540H232C226 470 236 400 226 330Z',
      linear(0, 330, 0, 540, [0, '#e8f2ff'], [1, '#8aa8f0']),
    ) +
    many(7, i =>
      line(
        `M${162 + i * 9} 334C${166 + i * 9} 420 ${160 + i * 9} 480 ${166 + i * 9} 540`,
        '#ffffff',
        2,
        'opacity=".55"',
      ),
    ) +
    haze(190, 520, 160, 50, '#e8f2ff', 0.8) +
    cliff('-30,372! 60,360 140,372 176,392 150,440 160,560! -30,560!', 3) +
    cliff('990,360! 900,356 824,372 796,396 826,450 806,560! 990,560!', 7) +
    // The tree that bridges the gorge, with moss and a broken branch.
    round(
      { ...moon, from: 270 },
      12,
      rough(
        { grain: [120, 10], height: 0.4, seed: 9, fine: 2 },
        shape(ribbon(points('60,392 300,404 560,402 900,382'), [64, 54, 50, 46], 20), bark),
      ),
      limb('640,420 664,452 660,480', [18, 12, 5], bark),
      limb('330,424 318,450', [14, 5], bark),
    ) +
    many(16, i =>
      line(`M${120 + i * 48} ${426 + (i % 3) * 4}v${12 + ((i * 7) % 22)}`, '#3a6a5c', 4, 'opacity=".9"'),
    ) +
    group('translate(716 376) scale(1.02)', meerkat()) +
    group('translate(536 380) scale(1.02)', boar()) +
    group('translate(312 382) scale(1.1)', lion()) +
    // The jungle from near by.
    [
      [-10, 560, 330, -64],
      [-20, 470, 270, -30],
      [60, 580, 240, -82],
      [970, 570, 320, -118],
      [985, 480, 260, -150],
      [900, 585, 230, -98],
      [-20, 20, 300, 26],
      [980, -10, 320, 150],
    ]
      .map(([x, y, long, turn], i) => frond(x, y, long, turn, i % 2 ? '#123a48' : '#0e2a40'))
      .join('') +
    scatter(6, 26, r => {
      const [x, y] = [r() * 960, 300 + r() * 220]
      return glow(x, y, 12, '#ffe98a', 0.9) + oval(x, y, 1.8, 1.8, '#fffbe0')
    }) +
    vignette(0.45, '#060a2c')
  )
}
