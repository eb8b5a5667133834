import { type Lamp, lit } from '../actors.ts'
import {
  blur,
  clip,
  glow,
  group,
  H,
  line,
  linear,
  many,
  mix,
  oval,
  points,
  radial,
  rect,
  ribbon,
  shape,
  soft,
  vignette,
  W,
} from '../kit.ts'
import { eye, scatter } from '../toon.ts'

const lamp: Lamp = { from: [0.25, -0.97], rim: '#ffe2a0', shade: '#2a1a4a', edge: 0.95, depth: 0.5 }

/** A kitchen in Paris at night: through the lamplit white hat of a young cook one sees the rat that steers him by the hair. */
export default function ratInTheHat(): string {
  const copper = (x: number, y: number, k: number, art: string) =>
    group(`translate(${x} ${y}) scale(${k})`, lit(lamp, 2.4, art))
  const shine = (w: number) =>
    linear(-w, 0, w, 0, [0, '#8a3a2a'], [0.25, '#f0924a'], [0.4, '#ffe0b0'], [0.5, '#e8803f'], [1, '#7a2f30'])
  const pan =
    line('M0-86V-14', '#5a3a3a', 9) +
    oval(0, -88, 7, 7, 'none', 'stroke="#5a3a3a" stroke-width="4"') +
    oval(0, 26, 42, 42, shine(42)) +
    oval(0, 26, 31, 31, radial(-8, 14, 40, [0, '#ffd0a0'], [0.6, '#d8703a'], [1, '#8f4030']))
  const saucepan =
    line('M0-80V-20', '#5a3a3a', 8) +
    oval(0, -82, 6, 6, 'none', 'stroke="#5a3a3a" stroke-width="4"') +
    shape(soft('-34,-20! 34,-20! 36,30 24,42 -24,42 -36,30'), shine(36)) +
    rect(-37, -24, 74, 8, '#ffc890')

  // ---- the window: blue evening, roofs, and the tower with its lights ----
  const pane = 'M66 374V150C66 70 130 30 200 30C270 30 334 70 334 150V374Z'
  const tower =
    shape(
      'M0-236L4-236L8-176L16-112L28-56L50 0H32Q2-40-28 0H-46L-24-56L-12-112L-4-176Z',
      linear(0, -236, 0, 0, [0, '#ffe9a0'], [1, '#e8984a']),
    ) +
    line(
      'M-15-112H19M-27-56H31M-12-112L22-56M16-112L-20-56M-24-56L20-20M28-56L-16-20',
      '#8a4f4a',
      2.2,
      'opacity=".8"',
    ) +
    scatter(4, 40, r => {
      const t = r()
      return oval(2 + (r() - 0.5) * (6 + t ** 2 * 74), -230 + t * 222, 1.6, 1.6, '#fffde0')
    })
  const paris =
    rect(60, 20, 290, 370, linear(0, 20, 0, 380, [0, '#1a1f6a'], [0.5, '#5a4ab0'], [0.85, '#e0789a'])) +
    scatter(2, 40, r => oval(70 + r() * 260, 30 + r() * 170, 1.3, 1.3, '#fff6e0')) +
    glow(214, 250, 150, '#ffb86a', 0.75) +
    group('translate(214 330) scale(.94)', tower) +
    shape(
      'M60 330L84 300H120L132 318V292H160L176 312L196 306V330L230 312H262L276 296H310L340 326V390H60Z',
      '#2f2a70',
    ) +
    scatter(7, 26, r => rect(70 + r() * 250, 330 + r() * 40, 5, 7, '#ffd27a', 'opacity=".9"')) +
    [
      [100, 300],
      [146, 292],
      [292, 296],
    ]
      .map(([x, y]) => rect(x!, y! - 12, 7, 14, '#2f2a70') + rect(x! + 10, y! - 10, 6, 12, '#2f2a70'))
      .join('')

  // ---- the cook, and the rat in his hat ----
  const skin = '#f8c8a0',
    hair = '#7a3f2c',
    hat = soft(
      '-70,6! -78,-30 -112,-54 -122,-104 -92,-150 -52,-160 -20,-186 34,-186 62,-164 104,-150 124,-104 108,-56 74,-30 70,6! 0,14',
    )
  const rat =
    shape(ribbon(points('-26,-36 -54,-22 -66,-46 -54,-72 -64,-94'), [10, 7, 5, 4, 2], 20), '#5a3050') +
    shape(soft('-32,-18 -38,-52 -20,-84 0,-94 16,-80 22,-48 14,-18 -10,-12'), '#5a3050') +
    shape(soft('-14,-92 -8,-116 12,-124 32,-114 56,-98 54,-92 30,-86 6,-82'), '#5a3050') +
    oval(-12, -122, 14, 15, '#5a3050') +
    oval(12, -128, 12, 14, '#5a3050') +
    oval(-12, -121, 8, 9, '#9a5a6a') +
    line('M40-96L62-90M40-98L64-100', '#5a3050', 1.4) +
    // Arms up to the two locks that serve as reins.
    line('M8-70L40-58L44-40M-6-70L-38-62L-40-44', '#5a3050', 8) +
    line('M-18-16L-30-4M10-16L22-4', '#5a3050', 10) +
    oval(34, -101, 2.6, 3, '#fff0d0')
  // The cook looks up to where the orders come from.
  const head =
    lit(
      lamp,
      2.6,
      shape(soft('-17,60! 17,60! 20,96 24,124! -24,124! -20,96'), mix(skin, '#a8504a', 0.32)),
      shape(soft('-62,-8! -68,22 -58,44 -48,20 -46,-6!') + soft('62,-8! 68,22 58,44 48,20 46,-6!'), hair),
      oval(-59, 34, 10, 16, skin),
      oval(59, 34, 10, 16, skin),
      shape(soft('-54,-8! -56,30 -42,62 -14,82 14,82 42,62 56,30 54,-8! 0,0'), skin),
    ) +
    [-22, 22].map(x => eye(x, 34, 11, 0, -0.7, '#3a6a5a')).join('') +
    line('M-36 20Q-24 13-10 19M10 19Q24 13 36 20', hair, 4) +
    shape(soft('-7,40 0,35 7,40 10,52 0,57 -10,52'), mix(skin, '#e0705a', 0.3)) +
    line('M-13 65Q0 73 13 64', '#a8483f', 4) +
    oval(-33, 54, 10, 7, '#ff9a7a', 'opacity=".5"') +
    oval(33, 54, 10, 7, '#ff9a7a', 'opacity=".5"')
  const cook =
    lit(
      lamp,
      3,
      shape(
        soft('-136,330! -132,210 -104,146 -44,116 44,116 104,146 132,210 136,330!'),
        linear(-130, 0, 130, 0, [0, '#c8c0e0'], [0.6, '#ffffff'], [1, '#e8e0f0']),
      ),
      shape(ribbon(points('-96,170 -158,214 -150,300'), [62, 52, 42], 18, true), '#e8e2f4'),
      shape(soft('-50,110 0,124 50,110 46,132 0,176! -46,132'), '#e0483f'),
    ) +
    line('M22 170V330', '#a89cc8', 3) +
    [192, 228, 264].map(y => oval(6, y, 5, 5, '#a89cc8') + oval(38, y, 5, 5, '#a89cc8')).join('') +
    head +
    // The hat, bright with the lamp behind it.
    glow(0, -90, 190, '#ffd890', 0.8) +
    shape(hat, radial(10, -100, 150, [0, '#fffef0'], [0.55, '#fff0c0'], [1, '#f0c08a'])) +
    clip(
      hat,
      blur(1.6, rat),
      line(
        'M-60-40Q-76-90-54-140M-24-30Q-34-110-18-170M30-30Q44-110 30-170M64-40Q84-90 66-140',
        '#e8b47a',
        4,
        'opacity=".5"',
      ),
    ) +
    line(hat, '#fff8e0', 3) +
    lit(lamp, 2.4, shape(soft('-72,-18! 0,-10 72,-18! 70,14! 0,24 -70,14!'), '#fffaf0')) +
    // Two tufts stick out under the band.
    line('M-44 12Q-52-14-40-44M38 12Q50-12 44-40', hair, 6)
  const arm = lit(
    lamp,
    3,
    shape(ribbon(points('578,362 604,438 692,394'), [64, 56, 38], 16, true), '#f4f0ff'),
    shape(soft('680,372 706,366 726,372 728,388 712,402 690,404'), skin),
  )

  const carrots = ['#f0803a', '#7ac04a', '#e8483f', '#ffc83a', '#8a5ac0']
  return (
    rect(0, 0, W, H, linear(0, 0, W, 0, [0, '#3a2a6a'], [0.5, '#7a4a5a'], [1, '#5a3450'])) +
    // Tiles catch the warm light.
    many(9, j =>
      many(17, i =>
        rect(
          i * 60 + (j % 2) * 30 - 40,
          j * 44,
          56,
          40,
          (i * 7 + j * 3) % 5 ? '#e8a878' : '#ffc890',
          `opacity="${(0.12 + ((i * 5 + j) % 4) * 0.03).toFixed(2)}" rx="4"`,
        ),
      ),
    ) +
    glow(560, 60, 470, '#ffb45a', 0.8) +
    clip(pane, paris) +
    line(pane, '#5a3038', 16) +
    line(pane, '#c87a50', 8) +
    line('M200 30V374M66 190H334M66 290H334', '#8a4a40', 6) +
    rect(44, 372, 312, 16, '#c87a50') +
    // A rail with copper, and the lamp.
    rect(600, 38, 340, 8, '#3f2438') +
    copper(640, 130, 0.95, pan) +
    copper(724, 124, 0.86, saucepan) +
    copper(804, 132, 1, pan) +
    copper(890, 124, 0.92, saucepan) +
    // Shelf with spice jars and a hanging string of garlic.
    rect(700, 258, 250, 12, '#8a4a3a') +
    rect(700, 258, 250, 4, '#e89a60') +
    many(
      6,
      i =>
        rect(
          712 + i * 38,
          216,
          28,
          42,
          ['#c83f3a', '#e8b03a', '#5a8a4a', '#b5603a', '#f0e0c0', '#7a4a8a'][i]!,
          'rx="5"',
        ) +
        rect(710 + i * 38, 210, 32, 10, '#ffe0b0', 'rx="3"') +
        rect(717 + i * 38, 222, 5, 28, '#ffffff', 'opacity=".4"'),
    ) +
    many(4, i =>
      oval(
        374 + (i % 2) * 14,
        96 + i * 22,
        14,
        13,
        radial(370 + (i % 2) * 14, 90 + i * 22, 18, [0, '#ffffff'], [1, '#d8b0b0']),
      ),
    ) +
    line('M380 20V90', '#c89a60', 4) +
    group('translate(520 214)', cook) +
    // The stove: a great pot that steams, vegetables, a board.
    rect(0, 476, W, 64, linear(0, 476, 0, 540, [0, '#c8805a'], [0.2, '#8a4a44'], [1, '#3a1f3a'])) +
    rect(0, 476, W, 4, '#ffd0a0') +
    lit(
      lamp,
      3,
      shape(
        soft('660,404! 910,404! 914,470 890,500 680,500 656,470'),
        linear(
          656,
          0,
          914,
          0,
          [0, '#8a3a2a'],
          [0.25, '#f0924a'],
          [0.36, '#ffe8c0'],
          [0.48, '#e8803f'],
          [1, '#7a2f30'],
        ),
      ),
      line('M656 430Q626 430 630 450Q634 464 658 460M914 430Q944 430 940 450Q936 464 912 460', '#e8b060', 9),
    ) +
    oval(785, 404, 127, 20, '#ffc890') +
    oval(785, 406, 116, 15, '#d8503a') +
    scatter(
      6,
      26,
      (r, i) =>
        oval(690 + r() * 190, 401 + r() * 9, 11, 5, carrots[i % 5]!) +
        oval(690 + r() * 190, 400 + r() * 8, 5, 2, '#fff0c0', 'opacity=".7"'),
    ) +
    arm +
    line('M716 386L770 402', '#b5744a', 9) +
    blur(
      9,
      ...[
        [720, 330, 24],
        [760, 290, 32],
        [800, 336, 26],
        [836, 296, 30],
        [776, 236, 36],
        [820, 220, 30],
      ].map(([x, y, s]) => oval(x!, y!, s! * 0.8, s! * 1.4, '#fff0dc', 'opacity=".4"')),
    ) +
    lit(lamp, 2.4, shape(soft('70,486! 330,486! 346,510! 50,510!'), '#d89a5a')) +
    many(
      9,
      i =>
        oval(100 + i * 24, 480 - (i % 2) * 2, 17, 15, ['#7ac04a', '#e8483f', '#ffc83a'][i % 3]!) +
        oval(100 + i * 24, 480 - (i % 2) * 2, 12, 10, ['#d8f0a0', '#ff8a6a', '#fff0a0'][i % 3]!),
    ) +
    lit(lamp, 2.4, shape(soft('18,478 24,440 44,424 62,440 66,478 42,494'), '#7a3f9a')) +
    shape(soft('34,428 44,412 56,428 44,436'), '#5a9a4a') +
    vignette(0.5, '#160c30')
  )
}
