import { limb } from '../folk.ts'
import { type Glow, haze, round } from '../form.ts'
import {
  beam,
  blur,
  clip,
  dark,
  glow,
  group,
  H,
  light,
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
import { scatter } from '../toon.ts'

/** A torch on the floor at the left lights everything from below. */
const torch: Glow = { from: 160, sun: '#ffe9b0', shade: '#2a1648', lit: 0.7, dim: 0.75 }
const board = '#c8935a',
  mint = '#5cc0a4',
  ink = '#5a3440'

/** A house made of a box: front, side, windows drawn with a felt pen. Its foot is at x, y. */
const house = (x: number, y: number, w: number, h: number, color: string, tilt = 0) =>
  group(
    `translate(${x} ${y}) rotate(${tilt})`,
    blur(4, oval(w * 0.16, 0, w * 0.66, 7, '#1c0c30', 'opacity=".6"')),
    shape(`M${w / 2} 0V${-h}l${w * 0.22}-12V-9Z`, dark(color, 0.5)),
    shape(`M${-w / 2} ${-h}l${w * 0.2}-12H${w * 0.72}L${w / 2} ${-h}Z`, light(color, 0.35)),
    rect(-w / 2, -h, w, h, linear(-w / 2, 0, w / 2, 0, [0, light(color, 0.3)], [1, dark(color, 0.12)])),
    many(Math.floor(h / 30), j =>
      many(Math.floor(w / 26), i =>
        rect(-w / 2 + 10 + i * 25, -h + 12 + j * 29, 13, 16, (i + j * 2) % 3 ? ink : '#ffe08a', 'rx="2"'),
      ),
    ),
    rect(-w * 0.12, -h - 2, w * 0.24, 9, '#f2dfb0', 'opacity=".8"'),
  )

/** The robot: parcels, tubes and kitchen things, 400 high, its feet at 0, 0. */
const robot = () => {
  const box = (x: number, y: number, w: number, h: number, color = board) =>
    round(torch, 8, rect(x, y, w, h, color, 'rx="5"'))
  const hose = (at: string) =>
    round(torch, 6, limb(at, [32, 32, 30], '#8a94b8')) +
    clip(
      ribbon(points(at), [32, 32, 30], 20),
      line(ribbon(points(at), [10, 10, 10], 20), '#4a4c78', 2.4, 'stroke-dasharray="3 7" opacity=".8"'),
    )
  return (
    box(-64, -112, 50, 100) +
    box(14, -112, 50, 100) +
    box(-78, -24, 70, 26, mint) +
    box(8, -24, 70, 26, mint) +
    hose('-76,-236 -124,-206 -128,-148') +
    // An oven glove for one hand, a whisk for the other.
    round(torch, 7, shape(soft('-148,-156 -108,-156 -104,-112 -128,-90 -152,-110'), '#f08a4a')) +
    round(torch, 5, limb('-108,-138 -92,-126 -92,-112', [18, 17, 14], '#f08a4a')) +
    hose('76,-238 128,-246 146,-292') +
    group(
      'translate(148 -300) rotate(14)',
      round(torch, 3, rect(-6, -32, 12, 44, mint, 'rx="6"')),
      line(
        'M0-32C-40-62-26-106 0-108C26-106 40-62 0-32M0-32C-16-62-12-100 0-108C12-100 16-62 0-32',
        '#e4e8fa',
        3.4,
      ),
    ) +
    box(-80, -266, 160, 160) +
    rect(-9, -266, 18, 160, '#f2dfb0', 'opacity=".55"') +
    // Lids of jars, a drawn gauge, a row of clothes pegs.
    round(torch, 5, oval(-38, -212, 25, 25, mint), oval(40, -212, 25, 25, '#f08a4a')) +
    line('M-38-212L-26-226M40-212L30-228', ink, 5) +
    many(5, i => round(torch, 2, rect(-56 + i * 25, -160, 11, 34, '#f4d8a0', 'rx="3"'))) +
    box(-24, -282, 48, 20, '#8a94b8') +
    box(-56, -362, 112, 84, '#d8a468') +
    glow(-24, -326, 40, '#ffe070', 0.7) +
    glow(26, -326, 40, '#ffe070', 0.7) +
    round(torch, 4, oval(-24, -326, 17, 17, '#ffe9a0'), oval(26, -326, 13, 13, '#ffe9a0')) +
    oval(-20, -325, 6, 7, ink) +
    oval(30, -325, 5, 6, ink) +
    line('M-30-296l10 7l10-7l10 7l10-7l10 7l10-7', ink, 4) +
    // A funnel for a hat.
    round(torch, 5, shape('M-38-360L-7-390V-414H7V-390L38-360Z', mint))
  )
}

/** A sock with a hand in it: the monster looks to the left, its arm comes from below. */
const sock = () => {
  const way = '880,610 894,440 850,290 742,226',
    arm = ribbon(points(way), [150, 138, 132, 116], 30, true)
  return (
    many(7, i => {
      const [x, y, t] = [
        [770, 176, -24],
        [812, 186, 0],
        [854, 212, 22],
        [890, 250, 38],
        [918, 296, 54],
        [938, 346, 68],
        [948, 400, 78],
      ][i]!
      return group(
        `translate(${x} ${y}) rotate(${t})`,
        round(torch, 4, shape('M-20 14L0-32L20 14Z', i % 2 ? '#f08a4a' : '#ffd070')),
      )
    }) +
    round(
      torch,
      16,
      shape(arm, '#8a4a9a'),
      shape(soft('780,170 720,160 650,178 604,214! 640,234 720,244 790,270 810,220'), '#8a4a9a'),
      shape(soft('800,250 720,262 650,284 628,312! 690,332 770,326 820,290'), '#8a4a9a'),
    ) +
    clip(
      arm,
      many(5, i =>
        line(
          `M${780 + i * 8} ${340 + i * 48}Q${880} ${312 + i * 50} 990 ${352 + i * 46}`,
          '#c47ac0',
          15,
          'opacity=".75"',
        ),
      ),
    ) +
    // The mouth: felt, a long tongue, teeth of paper.
    shape(soft('608,215! 660,236 730,240 796,258! 730,276 632,312! 622,262'), '#4a1238') +
    round(torch, 4, shape(soft('776,258 700,254 640,266 610,294! 652,290 710,276 776,270'), '#f0606a')) +
    many(5, i => shape(`M${630 + i * 24} ${222 + i * 5}l9 22l13-17Z`, '#fff6e0')) +
    // Two odd buttons.
    round(torch, 4, oval(708, 172, 25, 25, '#ffd070'), oval(756, 166, 19, 19, mint)) +
    [
      [708, 172],
      [756, 166],
    ]
      .map(([x, y]) => many(4, i => oval(x! + (i % 2 ? 5 : -5), y! + (i > 1 ? 5 : -5), 2.8, 2.8, ink)))
      .join('') +
    line('M680 142L724 148M742 144L776 134', ink, 6)
  )
}

/** Bedtime on a playroom floor: a giant robot of parcels and kitchen things defends a cardboard town against a monster made of a sock; a torch throws their shadows on the wall. */
export default function defendersOfTheCardboardTown(): string {
  const fighters = group('translate(330 496)', robot()) + sock(),
    floor = 398
  // Shadows grow behind them, away from the torch.
  const shadow = `<g opacity=".42">${blur(
    5,
    group(
      'translate(10 -46) scale(1.08)',
      shape(
        'M266 470V384H250V230H306V218H274V134H323V82H337V134H386V218H354V230H410V384H394V470Z',
        '#180c38',
      ),
      line('M406 258L460 250L476 196M254 260L206 292L202 350', '#180c38', 32),
      shape(
        soft('790,480! 800,330 740,270 630,312! 690,262 604,214! 650,178 740,160 850,190 910,290 920,480!'),
        '#180c38',
      ),
    ),
  )}</g>`
  const car = (x: number, y: number, color: string, tilt = 0) =>
    group(
      `translate(${x} ${y}) rotate(${tilt})`,
      round(torch, 4, shape(soft('-34,-8! -32,-22 -18,-24! -10,-38 12,-38 20,-24! 34,-20 35,-8!'), color)),
      rect(-7, -34, 16, 10, '#d8f4f0', 'rx="3"'),
      oval(-18, -7, 8, 8, ink) + oval(19, -7, 8, 8, ink),
    )
  return (
    rect(0, 0, W, H, linear(0, 0, W, 0, [0, '#4a8a94'], [0.5, '#35607c'], [1, '#2a3460'])) +
    // Wallpaper with paper moons.
    scatter(4, 40, (_, i) => {
      const [x, y] = [(i % 10) * 104 + (Math.floor(i / 10) % 2) * 52, 40 + Math.floor(i / 10) * 96]
      return shape(`M${x} ${y - 12}a12 12 0 1 0 11 17a10 10 0 0 1-11-17Z`, '#a8dcd0', 'opacity=".28"')
    }) +
    haze(300, 260, 520, 330, '#ffdf9a', 0.55) +
    shadow +
    rect(0, floor - 18, W, 20, '#d8c0a0') +
    rect(0, floor, W, H - floor, linear(0, floor, 0, H, [0, '#8a5a4a'], [1, '#5a3444'])) +
    line(
      many(15, i => `M${480 + (i - 7) * 74} ${floor}L${480 + (i - 7) * 190} ${H}`),
      '#432440',
      2.4,
    ) +
    // The town, from far to near.
    many(9, i =>
      house(70 + i * 106, 424, 62 + (i % 3) * 10, 74 + ((i * 37) % 70), i % 2 ? '#b8845a' : '#a8907a'),
    ) +
    blur(7, oval(340, 497, 130, 13, '#1c0c30', 'opacity=".7"')) +
    fighters +
    blur(5, oval(566, 500, 120, 10, '#1c0c30', 'opacity=".6"')) +
    house(520, 500, 78, 108, '#d8a468') +
    house(634, 500, 84, 76, mint, 13) +
    house(122, 508, 78, 82, '#d89a6a') +
    car(448, 516, '#f08a4a', -4) +
    car(742, 514, '#ffd070', 5) +
    // The torch lies at the left.
    beam([70, 500], [420, 330], 30, 380, '#fff0b8', 0.42, 12) +
    group(
      'translate(54 506) rotate(-16)',
      round(torch, 5, rect(-70, -15, 82, 30, '#f0606a', 'rx="8"'), shape('M8-15L36-24V24L8 15Z', '#f0606a')),
      oval(36, 0, 7, 24, '#fffbe0'),
    ) +
    scatter(6, 28, q => oval(80 + q() * 600, 120 + q() * 340, 1.8, 1.8, '#fff0c0', 'opacity=".7"')) +
    vignette(0.42, '#140a30')
  )
}
