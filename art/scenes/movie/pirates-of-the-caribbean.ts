import { type Lamp, lit, pose } from '../actors.ts'
import { figure } from '../figure.ts'
import {
  birds,
  cloud,
  dark,
  dice,
  fog,
  frond,
  glow,
  group,
  light,
  line,
  linear,
  many,
  oval,
  points,
  rect,
  ribbon,
  ridge,
  sea,
  shape,
  sky,
  soft,
  sun,
  vignette,
  W,
} from '../kit.ts'

/** A sunny harbour: a captain with three-cornered hat and plaited beard steps from the masthead of his sunken boat straight onto the pier. */
export default function lastYard(): string {
  const r = dice(73),
    lamp: Lamp = { from: [-0.6, -0.8], rim: '#fff6d0', shade: '#2a2a6a', depth: 0.45 }
  const palm = (x: number, y: number, h: number, bend: number, k: number) =>
    shape(
      ribbon(points(`${x},${y} ${x + bend * 0.3},${y - h * 0.5} ${x + bend},${y - h}`), [
        16 * k,
        11 * k,
        9 * k,
      ]),
      linear(x - 10, 0, x + 20, 0, [0, '#d8a878'], [1, '#7a5060']),
    ) +
    [-168, -140, -100, -64, -30, 4, 200]
      .map((a, i) => frond(x + bend, y - h, 84 * k, a, i % 2 ? '#3f9a62' : '#2a7a5a', 12))
      .join('')
  const wall = (x: number, y: number, w: number, h: number, c = '#f0d8b4') =>
    rect(x, y, w, h, linear(x, 0, x + w, 0, [0, light(c, 0.5)], [1, dark(c, 0.22)]))
  const house = (x: number, y: number, w: number, h: number, c: string, roof: string) =>
    wall(x, y, w, h, c) +
    shape(`M${x - 7} ${y + 2}L${x + 12} ${y - 26}H${x + w - 12}L${x + w + 7} ${y + 2}Z`, roof) +
    many(Math.floor(w / 26) * 2, i => {
      const n = Math.floor(w / 26)
      return rect(x + 9 + (i % n) * 26, y + 14 + Math.floor(i / n) * 36, 12, 20, '#4a6a9a')
    })
  const fort =
    wall(0, 190, 190, 130, '#e0c4a8') +
    many(7, i => wall(i * 28, 174, 17, 18, '#e0c4a8')) +
    wall(150, 150, 66, 176, '#ecd2b2') +
    many(3, i => wall(150 + i * 25, 134, 16, 18, '#ecd2b2')) +
    many(4, i => oval(28 + i * 34, 232, 9, 9, '#5a4a72')) +
    line('M182 134V62', '#6a4a4a', 4) +
    shape(soft('184,64! 216,58 240,70 262,64! 258,92 236,96 212,86 184,94!'), '#d84a4a')
  const plank = (i: number) =>
    rect(476 + i * 46, 404, 43, 16, linear(0, 404, 0, 420, [0, '#f0c48a'], [1, '#a86a4e']))
  const pole = (x: number, h: number) =>
    rect(x, 400, 20, h, linear(x, 0, x + 20, 0, [0, '#c8925e'], [1, '#4e2e4a']))
  const mate = (x: number, h: number, top: string, o: object) =>
    figure(x, 404, h, pose(-3, [-12, 20], [10, 60], [-4, -2], [4, 3]), {
      flip: true,
      view: 'side',
      lamp,
      top,
      legs: '#e8dcc8',
      shoes: '#3a2a44',
      ...o,
    })
  return (
    sky([0, '#2f9ae0'], [0.5, '#8fdcf0'], [0.7, '#e8f8ec']) +
    sun(150, 70, 28, '#ffffff', '#fffbe0') +
    cloud(450, 120, 330, '#ffffff', '#b8e0f4', 5, 0.9) +
    cloud(830, 80, 260, '#ffffff', '#b8e0f4', 9, 0.85) +
    ridge(4, 300, 110, '#7ab8c8', '#b0e0dc') +
    fog(296, 60, '#ffffff', 0.45) +
    ridge(11, 316, 50, '#4fa08a', '#8ad0b0') +
    house(250, 262, 76, 60, '#ffd0b0', '#d8705a') +
    house(336, 246, 60, 76, '#fff0d0', '#c85a4e') +
    house(560, 256, 80, 66, '#ffe0b8', '#d8705a') +
    house(654, 238, 66, 84, '#f8c8b8', '#b84e4e') +
    house(726, 260, 90, 62, '#fff0d0', '#d8705a') +
    house(830, 240, 90, 82, '#ffd8b0', '#c85a4e') +
    fort +
    palm(236, 322, 96, 26, 0.7) +
    palm(812, 322, 100, 24, 0.72) +
    // A frigate at anchor.
    group(
      'translate(606 322) scale(.6)',
      line('M-50 0V-150M10 0V-176M66 0V-140', '#6a4a54', 6),
      many(6, i =>
        shape(
          `M${-84 + (i % 3) * 60} ${-138 + Math.floor(i / 3) * 62 - (i % 3 === 1 ? 22 : 0)}h62q-8 24 0 50h-62q8-26 0-50Z`,
          '#fff8ea',
        ),
      ),
      shape('M-104-18L-86 12H82L116-26L96-16H-90Z', '#7a4a4e'),
      rect(-92, -10, 184, 5, '#ffd25a'),
    ) +
    sea(322, '#7fe8e0', '#0f7a9a', '#ffffff', 300, 9, 260) +
    // The boat is gone: only the top of its mast looks out, with a furled sail and a flag.
    oval(330, 500, 130, 17, '#0a5a7e', 'opacity=".45"') +
    many(
      4,
      i =>
        `<ellipse cx="330" cy="${494 + i * 4}" rx="${30 + i * 36}" ry="${6 + i * 6}" fill="none" stroke="#ffffff" stroke-width="${4 - i * 0.7}" opacity="${0.9 - i * 0.18}"/>`,
    ) +
    lit(lamp, 3, rect(318, 390, 24, 106, linear(318, 0, 342, 0, [0, '#d89a62'], [1, '#5a3448']))) +
    lit(
      lamp,
      3,
      shape(
        soft('196,448 260,440 330,444 400,440 466,448 462,470 400,476 330,470 262,476 200,470'),
        '#fff0d8',
      ),
    ) +
    many(8, i => line(`M${216 + i * 33} 442q8 16-2 32`, '#b8927a', 3)) +
    rect(184, 436, 294, 9, linear(0, 436, 0, 445, [0, '#d89a62'], [1, '#6a3e4a'])) +
    line('M330 396L196 492M330 396L464 492', '#7a5a5a', 2.2) +
    lit(lamp, 2, shape('M276 384H386L376 402H286Z', '#a8683f')) +
    many(5, i => oval(230 + i * 52, 506 + (i % 2) * 12, 9, 5, ['#d8925a', '#c84a4a', '#e8c47a'][i % 3]!)) +
    // The pier, its people too astonished to speak.
    many(4, i => pole(494 + i * 128, 140)) +
    many(11, plank) +
    rect(476, 418, 490, 9, '#6a3e4e') +
    many(4, i => line(`M${490 + i * 128} 470q14 8 28 0`, '#ffffff', 3, 'opacity=".7"')) +
    lit(
      lamp,
      2,
      rect(858, 352, 44, 52, '#a8683f'),
      rect(858, 364, 44, 5, '#5a4a62'),
      rect(858, 388, 44, 5, '#5a4a62'),
    ) +
    lit(lamp, 2, oval(926, 384, 24, 21, '#d8b07a')) +
    mate(724, 186, '#3a5ab0', {
      mood: 'shock',
      style: 'tail',
      hair: '#f4f0ee',
      skirt: ['#3a5ab0', 20, 8],
      hat: shape(soft('-9,-4 -7,-10 0,-8 7,-10 9,-4 0,-6'), '#2a2a5a'),
      hold: [
        undefined,
        shape('M-2-10L14-8L13 4L-3 2Z', '#fff6e0') + line('M1-6L11-4.6M1-3L10-1.6', '#8a7a9a', 0.9),
      ],
    }) +
    mate(800, 124, '#d8724e', { mood: 'shock', hair: '#6a4030', style: 'curls' }) +
    // He himself: one boot still on the masthead, one already on the planks.
    figure(
      440,
      405,
      306,
      { ...pose(5, [-52, -20], [46, 96], [-43, -30], [50, -6], -4), flat: true },
      {
        view: 'side',
        lamp,
        skin: '#c88a5e',
        hair: '#3a221e',
        style: 'long',
        mood: 'none',
        top: '#7a4a4e',
        legs: '#5a4250',
        shoes: '#3a221e',
        skirt: ['#7a4a4e', 24, 13, -7],
        hat:
          // A three-cornered hat, deep in the face.
          shape(soft('-11,-2! -14,-8 -7,-8 -3.4,-14 4,-14 7.6,-7 15,-7.4! 11,-1.4 4,-1 0,-2.6'), '#5a3a34') +
          line('M-11-2.4Q0-7 11-1.8', '#d8a050', 0.9),
        chest:
          shape('M1 0L6 4L6 20L1 22Z', '#fff0dc') +
          shape('M-5.8 21L6 20L6 27L-6 28Z', '#3c7a8c') +
          line('M-4 2L6 22', '#3a221e', 1.6) +
          shape('M-5 26L-22 44L-20 46L-2 30Z', '#c8b088'),
        hold: [undefined, ''],
      },
    ) +
    birds(6, 640, 150, 200, 6, '#ffffff') +
    glow(150, 70, 240, '#ffffff', 0.4) +
    many(10, () => oval(r() * W, 520 + r() * 18, 20 + r() * 40, 2, '#ffffff', 'opacity=".5"')) +
    vignette(0.28, '#08406a')
  )
}
