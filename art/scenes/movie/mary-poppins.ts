import { type Lamp, lit, pose } from '../actors.ts'
import { figure } from '../figure.ts'
import {
  blur,
  cloud,
  dark,
  dice,
  fog,
  glow,
  group,
  light,
  line,
  linear,
  many,
  mix,
  oval,
  type Pt,
  rect,
  shape,
  sky,
  soft,
  sun,
  vignette,
} from '../kit.ts'

/** Evening over the chimneys of London: a woman with hat and carpet bag glides on an open umbrella, sweeps wave their round brushes. */
export default function umbrellaFlight(): string {
  const r = dice(64),
    lamp: Lamp = { from: [-0.8, -0.6], rim: '#ffdca8', shade: '#2a1c56', depth: 0.5 }
  const smoke = (x: number, y: number, k: number, c: string) =>
    blur(
      5 * k,
      ...many(
        9,
        i =>
          `${oval(x + i * i * 1.5 * k + Math.sin(i * 2) * 5, y - i * 15 * k, (8 + i * 4.4) * k, (7 + i * 3) * k, c, `opacity="${(0.6 - i * 0.055).toFixed(2)}"`)}|`,
      ).split('|'),
    )
  const stack = (x: number, y: number, w: number, h: number, pots: number, c: string) =>
    lit(
      lamp,
      1.6,
      rect(x, y - h, w, h, linear(x, 0, x + w, 0, [0, light(c, 0.35)], [0.4, c], [1, dark(c, 0.4)])),
    ) +
    many(Math.floor(h / 9), j => line(`M${x} ${y - h + j * 9 + 8}h${w}`, dark(c, 0.4), 1, 'opacity=".4"')) +
    rect(x - 4, y - h - 6, w + 8, 9, light(c, 0.2)) +
    many(pots, i => {
      const px = x + 5 + (i * (w - 8)) / pots
      return (
        shape(
          `M${px} ${y - h - 5}l2-24h${(w - 8) / pots - 7}l2 24Z`,
          linear(px, 0, px + w / pots, 0, [0, '#ffb088'], [1, '#8a3a4e']),
        ) + rect(px, y - h - 32, (w - 8) / pots - 3, 5, '#e88a6a')
      )
    })
  // A pitched roof of slates seen from the side, one window lit.
  const roof = (x: number, y: number, w: number, h: number, c: string) => {
    const d = `M${x} ${y}L${x + w * 0.14} ${y - h}H${x + w * 0.86}L${x + w} ${y}V560H${x}Z`
    return (
      shape(d, linear(x, 0, x + w, 0, [0, light(c, 0.22)], [0.5, c], [1, dark(c, 0.35)])) +
      many(Math.floor(h / 9), j =>
        line(
          `M${x + (w * 0.14 * (h - j * 9)) / h} ${y - j * 9}H${x + w - (w * 0.14 * (h - j * 9)) / h}`,
          dark(c, 0.4),
          1.4,
          'opacity=".5"',
        ),
      ) +
      line(`M${x + w * 0.14} ${y - h}H${x + w * 0.86}`, '#ffd0a8', 3) +
      rect(x, y, w, 200, dark(c, 0.3)) +
      many(
        Math.floor(w / 44),
        i =>
          rect(x + 14 + i * 44, y + 14, 18, 26, r() < 0.6 ? '#ffd27a' : '#3a3a78') +
          line(`M${x + 23 + i * 44} ${y + 14}v26`, dark(c, 0.5), 2),
      )
    )
  }
  const sweep = (
    x: number,
    y: number,
    h: number,
    flip: boolean,
    arm: [number, number],
    other: [number, number],
  ) =>
    figure(x, y, h, pose(3, other, arm, [-12, -4], [14, 6], -8), {
      flip,
      lamp,
      skin: '#d0907e',
      hair: '#2a1834',
      mood: 'smile',
      turn: 0.6,
      top: '#3a2c58',
      legs: '#2f2450',
      shoes: '#1c1438',
      hat: shape(soft('-7,-4 -6,-9 2,-10 8,-6 10,-3.4 0,-4.6'), '#2a1c48'),
      hold: [
        undefined,
        line('M-2 20L3-40', '#c8925e', 1.7) +
          many(22, i =>
            line(`M3-42l${Math.cos(i * 0.2856) * 11} ${Math.sin(i * 0.2856) * 11}`, '#1c1030', 1.3),
          ) +
          oval(3, -42, 2.4, 2.4, '#5a4a6a'),
      ],
    })
  const rib = (i: number): Pt => [-118 + i * 39.3, 6 + Math.abs(i - 3) * 5]
  const umbrella =
    line('M0-96V92', '#7a4a34', 5) +
    shape(soft('-5,90 5,90 10,98 20,103! 10,108 2,108 -5,100'), '#3f9a62') +
    oval(5, 97, 1.5, 1.5, '#ffffff') +
    lit(
      lamp,
      3,
      shape(
        `M-118 21Q-96-78 0-92Q96-78 118 21${many(6, i => {
          const a = rib(6 - i),
            b = rib(5 - i)
          return `Q${(a[0] + b[0]) / 2} ${(a[1] + b[1]) / 2 - 15} ${b[0]} ${b[1]}`
        })}Z`,
        linear(-118, 0, 118, 0, [0, '#5a4a9a'], [0.5, '#342c70'], [1, '#1c1848']),
      ),
    ) +
    many(5, i =>
      line(
        `M0-92Q${rib(i + 1)[0] * 0.86} -50 ${rib(i + 1)[0]} ${rib(i + 1)[1]}`,
        '#8a7ac8',
        1.6,
        'opacity=".7"',
      ),
    ) +
    line('M0-92V-108', '#d8a04a', 5)
  const bag =
    shape(
      soft('-13,8! -14,20 -12,30! 12,30! 14,20 13,8! 6,4 -6,4'),
      linear(-13, 0, 13, 0, [0, '#e8707a'], [1, '#7a2a5e']),
    ) +
    many(5, i => oval(-9 + i * 4.5, 15 + (i % 2) * 7, 2, 2, ['#ffd27a', '#7fd0b0'][i % 2]!)) +
    line('M-12.6 8Q0 4 12.6 8', '#d8a04a', 1.6) +
    line('M-6 5Q0-5 6 5', '#4a2c3a', 1.8)
  return (
    sky([0, '#4a4a9e'], [0.3, '#a86ab0'], [0.58, '#ff9a8e'], [0.8, '#ffd8a0']) +
    sun(130, 250, 46, '#fff3cc', '#ffe0a0') +
    cloud(260, 120, 320, '#ffb8a8', '#a070b4', 4, 0.75) +
    cloud(800, 150, 360, '#f4a0a8', '#8a60ae', 8, 0.75) +
    cloud(600, 60, 220, '#ffc8b0', '#b078b4', 2, 0.6) +
    // The far town: a domed cathedral, a clock tower, spires.
    group(
      'translate(700 400)',
      shape('M-70 30V-40H-54Q-56-100 0-118Q56-100 54-40H70V30Z', '#b0749e'),
      rect(-7, -136, 14, 22, '#b0749e'),
      line('M0-136V-158', '#b0749e', 4),
      many(9, i => rect(-50 + i * 12, -38, 5, 26, '#8a5a94')),
    ) +
    group(
      'translate(238 404)',
      rect(-19, -150, 38, 180, '#b47a9e'),
      shape('M-22-150L0-206L22-150Z', '#9a648e'),
      oval(0, -126, 14, 14, '#fff3d0'),
      line('M0-126V-136M0-126L7-122', '#6a3c6e', 2.4),
    ) +
    many(26, i => {
      const x = i * 40 - 10,
        h = 30 + r() * 46
      return (
        rect(x, 410 - h, 41, 160, mix('#b47a9e', '#8a5a9a', r())) +
        (r() < 0.5 ? rect(x + 8, 398 - h, 9, 14, '#9a648e') : '')
      )
    }) +
    fog(396, 70, '#ffc8b0', 0.5) +
    many(7, i => smoke(60 + i * 140, 372, 0.7, '#e8b0b8')) +
    roof(-30, 452, 250, 54, '#7a5a9e') +
    stack(60, 410, 62, 56, 3, '#c86a5e') +
    smoke(76, 318, 1.1, '#d8b0c8') +
    roof(724, 446, 260, 56, '#6a5296') +
    stack(846, 398, 66, 62, 3, '#c06466') +
    smoke(880, 300, 1.1, '#c8a4c4') +
    roof(196, 500, 300, 50, '#5a4688') +
    stack(236, 462, 40, 44, 2, '#b45a5e') +
    roof(470, 506, 290, 48, '#544082') +
    stack(640, 470, 58, 46, 3, '#a85260') +
    sweep(330, 454, 134, false, [152, 166], [-30, 20]) +
    sweep(786, 394, 128, true, [150, 170], [-70, -100]) +
    sweep(170, 402, 118, true, [156, 172], [-24, 30]) +
    sweep(560, 462, 120, true, [140, 164], [-40, 10]) +
    // She comes down slowly, toes turned out.
    glow(470, 190, 260, '#fff0c8', 0.4) +
    group(
      'translate(500 118) rotate(7)',
      group('translate(27 0)', umbrella),
      figure(
        -26,
        306,
        290,
        {
          lean: -3,
          arms: [
            [-17, -8],
            [26, 158, 0.9, 1.1],
          ],
          legs: [
            [-7, -3],
            [7, 4],
          ],
        },
        {
          lamp,
          skin: '#f8ccb0',
          hair: '#4a2834',
          style: 'bun',
          mood: 'smile',
          turn: -0.5,
          top: '#2f4a8e',
          legs: '#2f4a8e',
          shoes: '#1c1838',
          bare: true,
          waist: 0.78,
          skirt: ['#2f4a8e', 34, 14, -5],
          hat:
            shape(soft('-9,-4 -5,-5.6 -4.6,-10.4 4.6,-10.4 5,-5.6 9,-4 0,-2.6'), '#1c1c4a') +
            oval(-2, -10, 1.9, 1.7, '#ff7a8a') +
            oval(2, -10.8, 1.9, 1.7, '#ffffff') +
            oval(0, -12, 1.7, 1.6, '#ffd05a') +
            line('M3-11L6-16', '#6ab06a', 0.9),
          chest:
            shape(soft('-5,0 5,0 4,4 0,5 -4,4'), '#e84a5e') +
            shape(soft('0,3 6,8 9,15! 4,11 0,6'), '#e84a5e') +
            many(6, i => oval(0, 9 + i * 4, 0.7, 0.7, '#ffd27a')),
          hold: [bag, undefined],
        },
      ),
    ) +
    vignette(0.38, '#241450')
  )
}
