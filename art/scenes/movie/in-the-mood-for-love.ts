import { actor, type Lamp, lit, pose } from '../actors.ts'
import { face } from '../faces.ts'
import {
  blur,
  clip,
  dark,
  dice,
  glow,
  group,
  light,
  line,
  linear,
  many,
  oval,
  poly,
  radial,
  rect,
  shape,
  soft,
  vignette,
  W,
} from '../kit.ts'
import { both } from '../props.ts'
import { blend, patchy, rough } from '../surface.ts'

/** Night on a narrow stone stair under one bare lamp: a woman in a high-collared flowered dress, a green noodle flask in her hand, passes a man in a dark suit so close that both lean to the wall. */
export default function passingOnTheStairs(): string {
  const r = dice(219),
    lamp: Lamp = { from: [0, -1], rim: '#ffd88a', shade: '#1c0418', depth: 0.62, edge: 0.95, fine: 0.5 },
    lx = 486
  // ---- walls close in on both sides; the stair climbs between them to a dark lane ----
  const steps = many(11, i => {
    const t = i / 10,
      y = 540 - 330 * (1 - (1 - t) ** 1.5),
      w = 330 - 214 * t,
      h = 40 - 27 * t
    return (
      rect(lx - w, y - h, w * 2, h, linear(0, y - h, 0, y, [0, '#5a2c30'], [1, '#2a1020'])) +
      shape(
        `M${lx - w} ${y - h}L${lx - w + 10} ${y - h - 12 + t * 7}H${lx + w - 10}L${lx + w} ${y - h}Z`,
        linear(lx - w, 0, lx + w, 0, [0, '#6a3430'], [0.5, '#e8a468'], [1, '#6a3430']),
      )
    )
  })
  const wallLeft = 'M-10-10H352L370 214L156 560H-10Z',
    wallRight = 'M970-10H620L602 214L816 560H970Z'
  const plaster = (d: string, x1: number, x2: number, seed: number) =>
    rough(
      { grain: [110, 150], height: 0.6, seed, fine: 4, from: 270 },
      shape(d, linear(x1, 0, x2, 0, [0, '#3a0c1c'], [0.6, '#a83428'], [1, '#e8844a'])),
    ) +
    clip(
      d,
      patchy(
        { grain: [90, 120], cover: 0.4, seed: seed + 2, edge: 3 },
        rect(0, 0, W, 540, '#2c5a4a', 'opacity=".6"'),
      ),
      patchy(
        { grain: [200, 60], cover: 0.34, seed: seed + 5, edge: 3 },
        rect(0, 0, W, 540, '#f0b070', 'opacity=".2"'),
      ),
    )
  const bill = (x: number, y: number, w: number, h: number, turn: number, c: string) =>
    group(
      `translate(${x} ${y}) rotate(${turn})`,
      rect(0, 0, w, h, c),
      many(Math.floor(h / 14), i =>
        line(`M6 ${10 + i * 14}H${w - 6 - ((i * 13) % 22)}`, dark(c, 0.5), 2.6, 'opacity=".7"'),
      ),
      shape(`M${w} ${h}L${w - 16} ${h}L${w} ${h - 14}Z`, '#5a1c20'),
    )
  const lantern =
    line(`M${lx} -10V64`, '#1c0a14', 3) +
    lit(
      { ...lamp, from: [0, 1] },
      1.4,
      shape(both('0,-16 8,-14 12,-4 40,14! 0,18'), '#3a6a5a', `transform="translate(${lx} 76)"`),
    ) +
    glow(lx, 104, 340, '#ffb04a', 0.85) +
    oval(lx, 102, 13, 16, '#fffbe0')
  // ---- the dress: jade with large red flowers, a stiff collar ----
  const jade = '#3f9a84'
  const bloom = (x: number, y: number, s: number, c: string) =>
    many(5, i => {
      const a = i * 1.2566 + x
      return oval(x + Math.cos(a) * s * 0.62, y + Math.sin(a) * s * 0.62, s * 0.52, s * 0.44, c)
    }) +
    oval(x, y, s * 0.34, s * 0.34, '#ffe08a') +
    shape(
      `M${x + s} ${y + s * 0.4}q${s} ${-s * 0.2} ${s * 1.5} ${s * 0.6}q${-s} ${s * 0.3} ${-s * 1.5} ${-s * 0.6}Z`,
      '#c8e08a',
    )
  const gown = soft(
    '-6.6,1 -3,-1 3,-1 6.6,1 7,8 5.4,17 5.2,22 7.6,33 7.4,46 5.8,66! -5.8,66! -7.4,46 -7.6,33 -5.2,22 -5.4,17 -7,8',
  )
  const flask = group(
    'translate(0 5)',
    line('M-5 1Q0-9 5 1', '#d8e8d0', 0.9),
    lit(
      { ...lamp, fine: 1 },
      0.4,
      shape(
        'M-5.4 1H5.4V17H-5.4Z',
        linear(-5.4, 0, 5.4, 0, [0, '#2a6a4c'], [0.4, '#8ae0a0'], [1, '#1c4a38']),
      ),
    ),
    rect(-5.8, 0, 11.6, 2.2, '#e8f4d8'),
    rect(-5.6, 6.6, 11.2, 0.8, '#1c4a38'),
    rect(-5.6, 12, 11.2, 0.8, '#1c4a38'),
  )
  const woman = actor(412, 536, 426, pose(-3, [-12, -2], [14, 2], [-3, -1], [5, 2], 6), {
    lamp,
    skin: '#f0c4a0',
    top: jade,
    sleeves: 'short',
    legs: '#f0c4a0',
    bare: true,
    shoes: '#c8383c',
    waist: 0.76,
    bulk: 0.9,
    face: face({
      skin: '#f0c4a0',
      hair: '#18101c',
      style: 'bun',
      turn: -0.6,
      gaze: [0.4, 0.9],
      eyes: 'narrow',
      lips: '#c82c38',
      mouth: 'calm',
      under: oval(4, -86, 48, 34, '#18101c'),
    }),
    chest:
      shape(gown, linear(-7, 0, 7, 0, [0, dark(jade, 0.35)], [0.5, jade], [1, light(jade, 0.2)])) +
      clip(
        gown,
        bloom(-3.4, 10, 3, '#d8384a'),
        bloom(3.6, 20, 2.6, '#f0788a'),
        bloom(-2.6, 31, 3.3, '#d8384a'),
        bloom(4, 42, 3.2, '#e85a6a'),
        bloom(-3.6, 53, 3.2, '#f0788a'),
        bloom(3.4, 62, 2.8, '#d8384a'),
        shape('M-9-2H-5.4V68H-9Z', '#0c2c34', 'opacity=".4"'),
      ) +
      shape(soft('-3.4,-5.6! 0,-4.6 3.4,-5.6! 4,-.4 0,1.2 -4,-.4'), jade) +
      line('M-3.4-5.4Q0-4.4 3.4-5.4M0-4.6V1Q3 3 6.4 3.6', '#d8384a', 0.6) +
      line('M5.6 50L5 66', '#0c2c34', 0.6),
    hold: [flask, undefined],
  })
  const suit = '#2c2c48'
  const man = actor(560, 500, 438, pose(3, [-8, -2], [12, -18, 1, 0.9], [-4, -2], [6, 2], 4), {
    lamp,
    skin: '#d8a480',
    top: suit,
    legs: dark(suit, 0.2),
    shoes: '#140c18',
    bulk: 1.02,
    skirt: [suit, 9, 8.8],
    face: face({
      skin: '#d8a480',
      hair: '#140e18',
      style: 'parted',
      turn: -0.7,
      gaze: [0.7, 0.5],
      mouth: 'calm',
      worry: 0.4,
    }),
    chest:
      shape('M-3.4-.4L0 13L3.4-.4L0 2Z', '#fff0dc') +
      shape('M-1 2H1L1.5 11L0 13.4L-1.5 11Z', '#a83a3a') +
      shape('M-3.8-.6L-6 5L-3.4 6L0 15L-1.4 8ZM3.8-.6L6 5L3.4 6L0 15L1.4 8Z', light(suit, 0.16)) +
      line('M0 15V32', '#140c18', 0.6) +
      shape('M3.6 9.8H6.4V11L3.6 10.7Z', '#fff0dc'),
  })
  return (
    rect(0, 0, W, 540, linear(0, 0, 0, 300, [0, '#140818'], [1, '#4a1420'])) +
    // The lane at the top: a red curtain, a lit window behind bars.
    rect(352, 60, 270, 170, linear(0, 60, 0, 230, [0, '#1c0c1c'], [1, '#6a2424'])) +
    rect(524, 96, 62, 74, '#e8a04a') +
    line('M536 96V170M549 96V170M562 96V170M575 96V170', '#1c0a14', 3) +
    many(9, i =>
      shape(
        soft(`${380 + i * 13},84! ${393 + i * 13},84! ${395 + i * 13},206 ${380 + i * 13},210!`),
        i % 2 ? '#c82c34' : '#8a1424',
      ),
    ) +
    plaster(wallLeft, 0, 360, 4) +
    plaster(wallRight, 960, 610, 9) +
    bill(70, 140, 78, 108, -3, '#d8c090') +
    bill(128, 212, 66, 84, 4, '#c87a5a') +
    bill(760, 118, 84, 96, 3, '#a8b888') +
    bill(826, 196, 62, 92, -5, '#d8b070') +
    line('M244-10V330L176 440', '#1c3a34', 9) +
    line('M241-10V330L173 440', '#8ab890', 1.6) +
    steps +
    lantern +
    // Shadows on the walls, nearer to each other than they are.
    clip(
      wallRight,
      blur(
        5,
        shape(
          soft('690,540! 676,380 690,260 716,214 706,184 728,158 752,182 744,214 776,262 784,400 770,540!'),
          '#1c0414',
          'opacity=".6"',
        ),
      ),
    ) +
    clip(
      wallLeft,
      blur(
        5,
        shape(
          soft('196,540! 190,400 206,290 232,252 222,224 246,196 268,222 262,254 286,300 290,420 284,540!'),
          '#1c0414',
          'opacity=".6"',
        ),
      ),
    ) +
    blur(5, oval(562, 500, 76, 8, '#12040e', 'opacity=".75"')) +
    man +
    blur(5, oval(414, 536, 70, 8, '#12040e', 'opacity=".75"')) +
    woman +
    // Steam from the flask, a moth or two at the lamp, rain begins.
    blur(3, line('M368 386Q354 350 370 322T362 266', '#ffe8c8', 5, 'opacity=".35"')) +
    many(5, i => shape(`M${lx - 40 + i * 21} ${84 + ((i * 29) % 44)}l-5 -4l1 6l4 -2l4 2l1 -6Z`, '#fff0c8')) +
    line(
      many(
        46,
        () => `M${(330 + r() * 310).toFixed(0)} ${(r() * 480).toFixed(0)}l-2 ${(12 + r() * 20).toFixed(0)}`,
      ),
      '#ffd8a0',
      1,
      'opacity=".4"',
    ) +
    blend('soft-light', 0.8, glow(lx, 140, 420, '#ffa840', 1)) +
    // We watch from behind a door frame.
    blur(
      3,
      shape(
        poly([
          [-20, -10],
          [52, -10],
          [40, 560],
          [-20, 560],
        ]),
        '#120610',
      ),
    ) +
    rect(0, 0, W, 540, radial(lx, 270, 600, [0.42, '#12040e', 0], [1, '#12040e', 0.82])) +
    vignette(0.2, '#0c040c')
  )
}
