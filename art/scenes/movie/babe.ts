/*
 * Builds a morning farm scene as one string of picture markup. Each group, from the land and the
 * flock to the farmer, his crook and the piglet, is prepared as a finished string, and the last
 * expression stacks them from far to near. Animals and boots are drawn around a local origin on
 * the ground and then moved and scaled into place, which lets one drawing serve at several sizes.
 * A single dawn light shades the rounded forms, so they look lit from the same side.
 */
import { grip } from '../bodies.ts'
import { emerge, type Glow, haze, round } from '../form.ts'
import {
  blur,
  clip,
  dark,
  dice,
  foliage,
  glow,
  grass,
  group,
  light,
  line,
  linear,
  many,
  mix,
  oval,
  points,
  rect,
  ribbon,
  ridge,
  shape,
  sky,
  soft,
  vignette,
} from '../kit.ts'
import { scatter } from '../toon.ts'

/**
 * The wool of the sheep takes a copy of this light with a paler `shade`; the other rounded forms
 * use it as it stands.
 */
const dawn: Glow = { from: 308, sun: '#fff2c0', shade: '#5a2a5c', lit: 0.8, dim: 0.7 },
  pink = '#f8b4a6'

/** In the morning mist a piglet with a tuft on its head sits before a farmer's rubber boots and his crook and looks up at him; behind it sheep file into their pen without a dog, and three mice sing on a post. */
export default function goodPig(): string {
  // Only the dew drops at the end draw from this generator, three numbers for each drop. The rest
  // of the picture does not change when the number here does.
  const r = dice(1995)

  // ---- meadow, hills, haze ----
  const land =
    sky([0, '#8ad0d0'], [0.3, '#d8ecc4'], [0.5, '#fff0b4'], [0.62, '#ffd8a0']) +
    glow(700, 236, 420, '#fffbd8', 1) +
    ridge(6, 280, 80, '#a8cc9a', '#c8dca0') +
    many(7, i =>
      foliage([40, 120, 330, 420, 590, 880, 950][i]!, 262 - (i % 2) * 8, 34, 28, '#8ab488', i + 2, 1),
    ) +
    haze(480, 286, 620, 40, '#fff8d8', 0.9) +
    ridge(2, 318, 34, '#9ac46a', '#7ab052') +
    rect(0, 330, 960, 220, linear(0, 320, 0, 540, [0, '#a4cc62'], [0.5, '#5aa44a'], [1, '#2a6a44']))

  // ---- sheep in good order, a pen with its gate open ----
  const sheep = (x: number, y: number, k: number) =>
    group(
      `translate(${x} ${y}) scale(${k})`,
      blur(3, oval(4, 2, 58, 7, '#2a5a44', 'opacity=".5"')),
      many(4, i => shape(`M${[-32, -20, 18, 30][i]} -26h9l-1 26h-8Z`, i % 2 ? '#3a2c38' : '#2a2030')),
      round(
        { ...dawn, shade: '#8a6a8c' },
        7,
        many(15, i => {
          // The first nine puffs form the outer ring and the last six fill its middle. Steps of
          // 0.9 radians bring the ninth puff to 7.2, past a full turn of 6.28, so the ring closes
          // without a gap. Its lowest puff reaches down to about y = -16, over the leg tops at
          // -26, which is why the legs are drawn first.
          const a = i * 0.9
          return oval(
            Math.cos(a) * (i < 9 ? 34 : 14),
            -48 + Math.sin(a) * (i < 9 ? 17 : 8),
            17,
            15,
            '#fffaf0',
          )
        }),
      ),
      round(dawn, 3, shape(soft('36,-62! 52,-72 68,-62 72,-42 64,-32 52,-36 40,-48'), '#3a2c38')),
      shape(soft('42,-66! 30,-58 34,-50!'), '#2a2030'),
      oval(58, -56, 2.6, 2.6, '#fff6e0'),
      oval(44, -72, 10, 8, '#fffaf0'),
    )
  // Rails sit at 0.25, 0.55 and 0.85 of `h`, with a thin light line just above each. Posts stand
  // 1.3 `h` apart and their number is rounded, so the last need not meet `x2`: from 800 to 980
  // with h = 40 there are four posts, the last at 956. `x2` has to be the larger one.
  const fence = (x1: number, x2: number, y: number, h: number) =>
    line(
      many(3, i => `M${x1} ${y - h * (0.25 + i * 0.3)}H${x2}`),
      '#b88a64',
      h * 0.09,
    ) +
    line(
      many(3, i => `M${x1} ${y - h * (0.28 + i * 0.3)}H${x2}`),
      '#ffe8b8',
      1.6,
    ) +
    many(Math.round((x2 - x1) / (h * 1.3)) + 1, i =>
      rect(x1 + i * h * 1.3, y - h * 1.05, h * 0.11, h * 1.1, '#8a5f4c'),
    )
  // Two rows give the depth: the far sheep are smaller and stand higher in the picture. The near
  // fence follows both rows, so the sheep at x = 940 stands behind its rails.
  const flock =
    fence(800, 980, 318, 40) +
    many(5, i => sheep(396 + i * 100, 336, 0.66)) +
    many(5, i => sheep(428 + i * 128, 372, 0.98)) +
    fence(846, 990, 372, 64) +
    haze(640, 340, 340, 12, '#fff8dc', 0.6)

  // ---- the farmer up to his pocket: long coat, boots, crook ----
  const tweed = '#7a6a58',
    green = '#3c5c4a'
  // The sole lies at y = 0, so `y` is where the boot stands, and scaling keeps it there.
  const boot = (x: number, y: number, k: number) =>
    group(
      `translate(${x} ${y}) scale(${k})`,
      blur(4, oval(40, 2, 92, 11, '#1c4438', 'opacity=".7"')),
      round(
        dawn,
        11,
        shape(
          soft(
            '-40,-190! 34,-190! 36,-120 34,-64 62,-48 106,-38 122,-18 120,0! -44,0! -46,-24 -40,-70 -44,-130',
          ),
          green,
        ),
      ),
      shape('M-46-12H122V4H-46Z', dark(green, 0.6)),
      line('M-38-176Q0-168 34-176', light(green, 0.3), 5),
      line('M-34-72Q0-58 34-74M-30-58Q2-46 30-58', dark(green, 0.5), 4, 'opacity=".7"'),
      line('M24-160V-90M70-38Q98-34 108-20', '#eafff0', 5, 'opacity=".7"'),
      scatter(5, 9, q => oval(-30 + q() * 130, -8 - q() * 22, 3 + q() * 4, 3, '#8a6444')),
    )
  // Trousers come first, then boots, then the coat, so that each covers the open end of the one
  // before. The left trouser leg ends at y = 320, inside a boot whose top is at 470 - 190 × 0.96,
  // about 288. The coat hides where both legs begin.
  const farmer =
    round(dawn, 9, shape(ribbon(points('176,150 170,260 165,330'), [96, 88, 64], 10), '#4a4a5c')) +
    round(dawn, 9, shape(ribbon(points('84,150 76,250 68,320'), [96, 88, 62], 10), '#3c3c50')) +
    boot(70, 470, 0.96) +
    boot(168, 494, 1.02) +
    round(
      dawn,
      16,
      shape(soft('-30,-30! 262,-30! 268,100 274,236! 200,262 130,250 60,268 -30,250!'), tweed),
    ) +
    line('M150-20Q158 120 150 252', dark(tweed, 0.5), 4) +
    clip(
      'M-30-30H262V260H-30Z',
      line(
        many(9, i => `M${i * 34 - 20} -20V270`) + many(8, i => `M-20 ${i * 34}H280`),
        light(tweed, 0.3),
        1.6,
        'opacity=".4"',
      ),
    ) +
    round(dawn, 4, shape(soft('176,60! 246,52! 250,92! 180,100!'), dark(tweed, 0.12))) +
    oval(134, 60, 7, 7, '#4a3040') +
    oval(134, 150, 7, 7, '#4a3040')
  // The hand is placed at (353, 178), right on the staff, and has to come after it to close round
  // the wood. Sleeve and cuff lie between them in the order, so the hand also covers the cuff.
  // Move the staff and the hand must follow.
  const crook =
    round(
      dawn,
      4,
      shape(
        ribbon(
          points('356,506 354,300 352,120 354,70 376,44 402,54 404,84 392,96'),
          [13, 13, 13, 13, 13, 13, 12, 10],
          40,
        ),
        '#b87a4a',
      ),
    ) +
    round(dawn, 11, shape(ribbon(points('210,-30 236,110 290,196'), [100, 86, 66], 14), tweed)) +
    round(dawn, 5, shape(ribbon(points('276,178 300,206'), [68, 64], 4), '#f4ecdc')) +
    group('translate(353 178) scale(-.74 .74)', grip(dawn, '#e0a07c'))

  // ---- the piglet sits like a sheepdog; the ground lies at y = 0 ----
  const trotter = (x: number, y = 0) =>
    shape(soft(`${x - 17},${y - 20}! ${x + 15},${y - 20}! ${x + 17},${y}! ${x - 21},${y}!`), '#8a5058') +
    line(`M${x - 2} ${y - 17}V${y}`, '#4a2438', 3)
  const leg = (way: string, widths: number[], color: string) =>
    round(dawn, 8, shape(ribbon(points(way), widths, 16, true), color))
  const ear = (d: string, inner: string, color: string) =>
    round(dawn, 5, shape(soft(d), color)) + shape(soft(inner), '#f08a8c', 'opacity=".75"')
  // The head is drawn level, facing left, and then turned by 24 degrees. That lifts the snout from
  // y = -11 to about -57 and makes the piglet look up. The far ear comes before the skull and the
  // near one last, so the head sits between them.
  const head = group(
    'translate(-34 -226) rotate(24)',
    ear(
      '26,-42! 20,-92 44,-126 60,-110 58,-70 46,-40!',
      '34,-50! 32,-86 46,-112 52,-82!',
      mix(pink, '#a85a78', 0.25),
    ),
    round(
      dawn,
      16,
      shape(
        soft(
          '66,0 58,-46 24,-72 -20,-72 -54,-48 -80,-34 -112,-32! -118,10! -84,22 -56,42 -20,62 24,60 56,36',
        ),
        pink,
      ),
    ),
    // The tuft, the snout, the eye that looks up, a smile.
    round(
      dawn,
      2,
      shape(
        soft('-46,-50! -50,-66 -34,-84 -8,-94 18,-88 30,-70! 12,-76 0,-62! -10,-74 -22,-58! -32,-66'),
        '#8a5440',
      ),
    ),
    line('M-40-58Q-32-78-10-84M-18-64Q-8-80 12-82', '#d89a74', 2.4),
    round(dawn, 4, oval(-115, -11, 12, 23, '#f49a96')),
    oval(-118, -18, 3.4, 5, '#8a3a50') + oval(-118, -3, 3.4, 5, '#8a3a50'),
    line('M-92-28Q-86-10-92 14M-80-30Q-74-10-80 16', '#c8707c', 2.4, 'opacity=".5"'),
    oval(-32, -18, 14, 16, '#fffaf0') +
      oval(-35, -21, 10.5, 12.5, '#3a2030') +
      oval(-38, -26, 4.4, 4.8, '#ffffff') +
      oval(-31, -15, 2, 2.4, '#ffffff'),
    line('M-48-24Q-38-40-18-30M-48-26l-8-6M-42-33l-5-8', '#7a4440', 3.4),
    line('M-100 16Q-74 34-40 24M-40 24q6-3 6-10', '#b8485c', 4),
    oval(-22, 14, 17, 11, '#ff7a80', 'opacity=".35"'),
    ear('4,-58! 16,-104 54,-122 74,-98 70,-60 40,-34!', '18,-60! 28,-92 54,-108 60,-80 42,-50!', pink),
  )
  // The far foreleg is darker and lies under the body; the near one is lighter and lies over it.
  // The trotters drop from 0 to 2 to 4 as they come nearer. The two points given to `emerge` lie
  // on the near leg's own path, so they have to move with it.
  const piglet =
    blur(6, oval(20, 2, 150, 14, '#1c4438', 'opacity=".65"')) +
    line('M124-66q34-4 26-26t-22 2q4 16 24 12', pink, 9) +
    leg('-34,-124 -58,-66 -62,-16', [56, 38, 30], mix(pink, '#a85a78', 0.3)) +
    trotter(-62) +
    round(
      dawn,
      20,
      shape(soft('-50,-190 0,-210 50,-180 94,-128 128,-70 130,-24 96,0 30,0 -20,-16 -56,-60 -74,-120'), pink),
    ) +
    round(dawn, 14, shape(soft('34,-6! 22,-50 50,-92 98,-90 130,-52 124,-10 96,0!'), light(pink, 0.08))) +
    round(dawn, 6, shape(soft('14,-4! 20,-24 56,-28 92,-20 92,0!'), pink)) +
    trotter(20, 2) +
    emerge([-18, -112], [-21, -66], leg('-18,-116 -22,-66 -22,-14', [54, 40, 32], light(pink, 0.06))) +
    trotter(-22, 4) +
    head

  // The origin is between the feet, so `turn` rocks the mouse on the post without lifting it off.
  const mouse = (x: number, y: number, turn: number) =>
    group(
      `translate(${x} ${y}) rotate(${turn}) scale(.82)`,
      line('M10-4q22 2 20 18', '#c88a8c', 3),
      round(dawn, 3, shape(soft('-11,0! -13,-20 0,-30 13,-20 11,0!'), '#a8948c')),
      oval(-9, -42, 7, 7, '#c8a8a0') + oval(9, -42, 7, 7, '#c8a8a0'),
      round(dawn, 3, oval(0, -33, 11, 10, '#b8a49a')),
      oval(-4, -35, 1.8, 2, '#2a1c28') + oval(4, -35, 1.8, 2, '#2a1c28') + oval(0, -28, 2.6, 3.4, '#7a2438'),
    )
  // The front grass and the strip below it both start at y = 452 in the same green, which hides
  // the seam. The middle mouse is drawn last of the three and 4 lower, so it sits in front.
  return (
    land +
    flock +
    grass(4, 452, 30, '#4a9448', 190) +
    rect(0, 452, 960, 90, linear(0, 452, 0, 540, [0, '#4a9448'], [1, '#1f5a40'])) +
    haze(520, 440, 520, 26, '#fff8d8', 0.35) +
    // A post with three small singers.
    round(dawn, 6, shape('M838 500L842 330H914L918 500Z', '#a87a5a')) +
    oval(878, 330, 36, 8, '#e8bc88') +
    line('M856 350V480M878 346V490M898 356V470', '#6a4440', 2.4, 'opacity=".6"') +
    mouse(856, 332, -8) +
    mouse(900, 332, 8) +
    mouse(878, 336, 0) +
    farmer +
    crook +
    group('translate(596 482) scale(1.16)', piglet) +
    many(60, () => {
      const [x, y] = [r() * 960, 506 + r() * 34]
      return oval(x, y, 2, 2, '#ffffff', `opacity="${(0.4 + r() * 0.6).toFixed(2)}"`)
    }) +
    many(
      14,
      i =>
        oval(20 + i * 72, 512 + (i % 3) * 9, 6, 5, i % 2 ? '#ffe06a' : '#ffffff') +
        oval(20 + i * 72, 512 + (i % 3) * 9, 2.4, 2, '#e89a3a'),
    ) +
    vignette(0.35, '#123a3a')
  )
}
