import { actor, type Lamp, lit, pose } from '../actors.ts'
import {
  blur,
  dark,
  dice,
  glow,
  group,
  light,
  line,
  linear,
  many,
  oval,
  rect,
  shape,
  soft,
  vignette,
  W,
} from '../kit.ts'
import { both } from '../props.ts'
import { patchy, rough } from '../surface.ts'

/** Noon on a bare stubble plain: a man in a grey suit runs for his life towards us, right behind him a low crop-duster biplane trails its white powder; nothing else up to the horizon. */
export default function nowhereToHide(): string {
  const r = dice(199),
    lamp: Lamp = { from: [-0.5, -0.86], rim: '#fffbe8', shade: '#2c3454', depth: 0.5, edge: 0.9, fine: 0.7 },
    horizon = 316
  // ---- the plane from ahead, its engine at 0, 0; wings 460 wide ----
  const wing = (y: number, w: number, d: number, c: string) =>
    shape(
      `M${-w} ${y - 8}Q0 ${y + 4} ${w} ${y - 8}L${w - 6} ${y + d - 9}Q0 ${y + d + 5} ${-w + 6} ${y + d - 9}Z`,
      linear(0, y - 8, 0, y + d, [0, light(c, 0.4)], [0.5, c], [1, dark(c, 0.5)]),
    )
  const plane = group(
    'translate(610 168) rotate(-7) scale(1.08)',
    // Tail beyond, undercarriage, wires.
    shape('M-4-66L0-84L5-66V-30H-4Z', '#c8883c') + shape('M-62-30H62L56-24H-56Z', '#b87834'),
    line('M-18 26L-58 78M18 26L58 78M-58 78L0 44L58 78', '#3a3448', 6),
    lit(lamp, 1.4, shape('M-67 62h18v30q-9 6-18 0ZM49 62h18v30q-9 6-18 0Z', '#2a2434')),
    lit(lamp, 1.6, wing(32, 216, 15, '#e8a83c')),
    line(
      'M-150 30L-156-62M-130 31L-134-61M150 30L156-62M130 31L134-61M-40 4L-58-62M40 4L58-62',
      '#4a4458',
      4.4,
    ),
    line('M-150 28L-58-60M-152-60L-40 24M150 28L58-60M152-60L40 24', '#5a5468', 1),
    lit(lamp, 1.6, wing(-72, 232, 15, '#f4b844')),
    // Two stripes at the ends of the wing; the pilot's goggles over the cowling.
    many(2, i => {
      const s = i ? 1 : -1
      return shape(`M${s * 196}-78L${s * 214}-79.5V-67.5L${s * 196}-66Z`, '#d84434')
    }),
    oval(0, -46, 11, 12, '#5a3a30') + oval(-4.6, -46, 4.4, 4, '#e4f2ff') + oval(4.6, -46, 4.4, 4, '#e4f2ff'),
    lit(
      lamp,
      2,
      oval(0, 0, 39, 39, linear(-30, -34, 30, 36, [0, '#ffd878'], [0.5, '#e8a03c'], [1, '#8a4a2c'])),
    ),
    oval(0, 0, 29, 29, '#2a2434'),
    many(9, i =>
      group(
        `rotate(${i * 40})`,
        rect(-4.6, -27, 9.2, 18, linear(-5, 0, 5, 0, [0, '#c8ccd8'], [1, '#5a5a70'])),
        line('M-4.4-23h8.8M-4.4-19h8.8M-4.4-15h8.8', '#2a2434', 1.2),
      ),
    ),
    oval(0, 0, 11, 11, linear(-8, -8, 8, 8, [0, '#ffffff'], [1, '#7a7a90'])),
    oval(0, 0, 76, 76, '#ffffff', 'opacity=".2"'),
    `<circle r="76" fill="none" stroke="#ffffff" stroke-width="2" opacity=".5"/>`,
    shape(
      'M0-6Q40-16 74-4Q40 6 0 6Q-40 16-74 4Q-40-6 0-6Z',
      '#3a3040',
      'opacity=".55" transform="rotate(24)"',
    ),
  )
  const suit = '#8a93a6'
  const man = actor(318, 520, 384, pose(17, [-70, 10], [50, 128], [-22, -96], [66, 2], -4), {
    view: 'side',
    flip: true,
    lamp,
    skin: '#e0a07c',
    hair: '#3a302e',
    mood: 'shock',
    top: suit,
    legs: dark(suit, 0.1),
    shoes: '#3a2a2c',
    bulk: 1.08,
    skirt: [suit, 9, 8.4, -5],
    chest:
      shape(soft('2,-.6! 4.4,1 6,10 5.4,15! 3,6'), '#ffffff') +
      line('M4 2Q5.4 8 5.2 14', '#3c4664', 1.2) +
      shape(soft('1,-1! 2.6,5 5.2,15! 1,10 -1,3'), light(suit, 0.25)) +
      line('M5.2 15V30M-1.4 21H3', dark(suit, 0.4), 0.5),
  })
  return (
    rect(0, 0, W, horizon + 10, linear(0, 0, 0, horizon, [0, '#4f92c8'], [0.6, '#a8d0e0'], [1, '#f4ead0'])) +
    patchy(
      { grain: [360, 40], cover: 0.36, seed: 31, edge: 3 },
      rect(
        0,
        -5,
        W,
        290,
        linear(0, 0, 0, 285, [0, '#ffffff', 0.7], [0.5, '#ffffff', 0.8], [1, '#ffffff', 0]),
      ),
    ) +
    // Powder that hangs behind the plane, thinning out to the right.
    blur(
      12,
      many(22, i =>
        oval(
          640 + i * 17,
          206 + i * 2.6 + Math.sin(i * 1.3) * 8,
          20 + i * 1.6,
          12 + i * 1.5,
          i % 3 ? '#ffffff' : '#e8e4dc',
          `opacity="${0.85 - i * 0.03}"`,
        ),
      ),
    ) +
    // Far away: a line of maize, poles, a farm so small that it is no help.
    rough(
      { grain: [7, 30], height: 0.6, seed: 2 },
      shape(
        soft(
          `-20,${horizon + 8}! -20,${horizon - 10} 120,${horizon - 13} 262,${horizon - 9}! 268,${horizon + 8}!`,
        ),
        '#7a9a5c',
      ),
    ) +
    many(9, i => {
      const k = 0.78 ** i
      return line(
        `M${960 - 560 * (1 - k)} ${horizon + 2}v${-64 * k}m${-10 * k} ${9 * k}h${20 * k}`,
        '#7a6a6c',
        3.4 * k,
      )
    }) +
    rough(
      { grain: [190, 15], height: 0.2, seed: 17, from: 250 },
      rect(
        0,
        horizon,
        W,
        540 - horizon,
        linear(0, horizon, 0, 540, [0, '#f0dca4'], [0.3, '#e0b874'], [1, '#b07c4c']),
      ),
    ) +
    // Rows of stubble run to one point on the horizon.
    many(46, i => {
      const x = (i - 22.5) * 74
      return line(
        `M${480 + x * 0.06} ${horizon + 3}L${480 + x * 1.7} 560`,
        i % 2 ? '#8a5c40' : '#fff0c0',
        1.1,
        'opacity=".34"',
      )
    }) +
    many(430, () => {
      const t = r() ** 1.5,
        y = horizon + 6 + t * 230,
        x = 480 + (Math.round((r() - 0.5) * 44) * 74 + 37) * (0.06 + (1.64 * (y - horizon)) / 244),
        h = 3 + t * 20
      return x < -20 || x > 980
        ? ''
        : line(
            `M${x.toFixed(0)} ${y.toFixed(0)}l${((r() - 0.5) * h * 0.5).toFixed(1)} ${(-h).toFixed(1)}`,
            ['#fff0bc', '#d89c58', '#8a5c40'][Math.floor(r() * 3)]!,
            0.8 + t * 1.8,
          )
    }) +
    // The plane's own shadow chases him over the field.
    blur(
      5,
      shape(
        both('0,-8 150,-6 156,2 30,5 10,16 0,17').replace(/Z$/, 'Z'),
        '#5a3448',
        'transform="translate(560 404)" opacity=".5"',
      ),
    ) +
    plane +
    blur(4, oval(350, 526, 110, 8, '#5a3040', 'opacity=".6"')) +
    blur(
      7,
      many(8, i => oval(330 + i * 14, 520 - (i % 3) * 5, 18, 10, '#fff0cc', 'opacity=".7"')),
    ) +
    man +
    many(26, () => {
      const s = 1 + r() * 3.4
      return oval(250 + r() * 220, 470 + r() * 58, s, s * 0.8, '#8a5c40')
    }) +
    glow(130, 20, 330, '#fffbe0', 0.5) +
    vignette(0.3, '#4a2c3c')
  )
}
