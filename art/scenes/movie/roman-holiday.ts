import { type Lamp, lit, pose } from '../actors.ts'
import { figure } from '../figure.ts'
import {
  blur,
  cloud,
  dark,
  dice,
  foliage,
  glow,
  group,
  light,
  line,
  linear,
  many,
  oval,
  rect,
  ribbon,
  shape,
  soft,
  vignette,
  W,
} from '../kit.ts'

/** Sunshine before the great round arena: a laughing woman with a neckerchief steers a motor scooter in wild curves through a café, a man clings on behind her, tables tumble. */
export default function wildRide(): string {
  const r = dice(157),
    lamp: Lamp = { from: [0.6, -0.8], rim: '#fffbe0', shade: '#7a3a4a', depth: 0.42, edge: 0.9, fine: 0.9 },
    stone = '#e8b884'
  // The arena: three storeys of arches round a drum, the outer wall broken off on the right.
  const cx = 560,
    storey = (top: number, foot: number, w: number, until: number) => {
      const n = 23,
        x = (i: number) => cx - Math.cos((i / n) * Math.PI) * w,
        bend = (i: number) => Math.sin((i / n) * Math.PI) * 10
      return (
        shape(
          `M${x(0)} ${top}Q${cx} ${top + 24} ${x(until)} ${top + bend(until)}V${foot + bend(until)}Q${cx} ${foot + 24} ${x(0)} ${foot}Z`,
          linear(
            cx - w,
            0,
            cx + w,
            0,
            [0, dark(stone, 0.25)],
            [0.55, stone],
            [0.8, light(stone, 0.45)],
            [1, stone],
          ),
        ) +
        many(until, i => {
          const a = x(i + 0.24),
            b = x(i + 0.78),
            h = foot - top,
            y = foot + bend(i + 0.5)
          return shape(
            `M${a} ${y}V${y - h * 0.45}C${a} ${y - h * 0.82} ${b} ${y - h * 0.82} ${b} ${y - h * 0.45}V${y}Z`,
            i > 14 ? '#a8604c' : '#7a4048',
          )
        }) +
        line(`M${x(0)} ${top}Q${cx} ${top + 24} ${x(until)} ${top + bend(until)}`, light(stone, 0.5), 5)
      )
    }
  const arena =
    storey(62, 130, 296, 14) +
    storey(128, 202, 300, 17) +
    storey(200, 276, 302, 23) +
    storey(274, 352, 304, 23)
  const pine = (x: number, y: number, h: number) =>
    shape(
      ribbon(
        [
          [x, y],
          [x + 5, y - h * 0.5],
          [x, y - h * 0.9],
        ],
        [h * 0.07, h * 0.05, h * 0.04],
        8,
      ),
      '#8a5040',
    ) +
    line(
      `M${x} ${y - h * 0.7}L${x - h * 0.24} ${y - h * 0.96}M${x + 2} ${y - h * 0.66}L${x + h * 0.26} ${y - h * 0.95}`,
      '#8a5040',
      h * 0.028,
    ) +
    foliage(x, y - h, h * 0.44, h * 0.15, '#4f9a5c', x, 1)
  const parasol = (x: number, y: number, c: string) =>
    rect(x - 3, y - 130, 6, 130, '#fff0d8') +
    lit(
      lamp,
      2,
      ...Array.from({ length: 6 }, (_, i) =>
        shape(`M${x} ${y - 168}L${x - 84 + i * 28} ${y - 122}h28Z`, i % 2 ? '#fff6e4' : c),
      ),
    )
  const table = (x: number, y: number, turn: number) =>
    group(
      `translate(${x} ${y}) rotate(${turn})`,
      lit(
        lamp,
        1.6,
        rect(-3, -52, 6, 52, '#5a6a70'),
        oval(0, 0, 22, 5, '#5a6a70'),
        oval(0, -54, 42, 9, '#ffffff'),
        shape('M-42-54L-34-34L-16-46L0-30L18-46L34-34L42-54Z', '#e8443c'),
      ),
      oval(0, -55, 42, 8, '#ff6a5a'),
    )
  const chair = (x: number, y: number, turn: number) =>
    group(
      `translate(${x} ${y}) rotate(${turn})`,
      line('M-16 0L-14-34H16L18 0M-14-34L-19-74H-4M-18-58H-6', '#3a7a78', 5),
    )
  const scooter = (() => {
    const c = '#7ad8c4',
      wheel = (x: number) =>
        lit(lamp, 1.6, oval(x, 0, 27, 27, '#3a2c3c')) +
        oval(x, 0, 15, 15, '#f0ece4') +
        oval(x, 0, 5, 5, '#7a8a90')
    return (
      wheel(-78) +
      line('M84 0L62-96', '#a8b4b8', 9) +
      wheel(84) +
      lit(lamp, 2.2, shape(soft('60,-30! 72,-46 98,-44 114,-24 112,-8! 98,-22 78,-24'), c)) +
      lit(
        lamp,
        3,
        shape(soft('-30,4! 44,4! 54,-20 46,-74 58,-96! 70,-92! 66,-50 68,-10 52,18! -34,18!'), c),
        shape(
          soft('-126,-4! -122,-44 -92,-64 -40,-64 -24,-40 -24,18! -50,14 -60,-14 -78,-26 -100,-16'),
          linear(0, -64, 0, 18, [0, light(c, 0.4)], [0.6, c], [1, dark(c, 0.25)]),
        ),
        shape(soft('-116,-66 -60,-72 -14,-70 -12,-60! -110,-58!'), '#6a3a38'),
      ) +
      line('M-100-44Q-72-56-40-44M-96-34Q-74-44-46-36', '#ffffff', 2.4, 'opacity=".8"') +
      line('M50-98L74-106M62-100L56-112L42-114', '#a8b4b8', 6) +
      lit(lamp, 1.2, oval(76, -98, 11, 12, '#fffbe0')) +
      oval(-124, -30, 6, 8, '#ff5a4a')
    )
  })()
  const she = figure(-22, -70, 262, pose(6, [62, 96], [54, 82], [78, 6], [74, -4], -12), {
    on: 'hips',
    view: 'side',
    lamp,
    skin: '#f8c8a0',
    hair: '#4a2a28',
    style: 'bob',
    mood: 'smile',
    top: '#fffaf0',
    sleeves: 'short',
    legs: '#e0a85a',
    bare: true,
    shoes: '#fff0e0',
    waist: 0.8,
    bulk: 0.94,
    skirt: ['#e0a85a', 12, 8, 3],
    chest:
      shape(soft('-4.6,-2.6 3,-2 4.4,1 0,3 -4.4,1.4'), '#e8443c') +
      shape('M-4 0L-14-4L-11 1L-15 4L-4 2.6Z', '#e8443c') +
      shape('M-5.4 24H5V27H-5.4Z', '#8a4a2c'),
    hat:
      shape(soft('5.8,3! 4.6,3.4 3,3! 3.6,5.6 5.4,5.2'), '#8a2430') +
      line('M5.6 3.3L3.4 3.3', '#ffffff', 0.7),
  })
  const he = figure(-78, -74, 284, pose(13, [66, 88], [56, 80], [80, 10], [76, 0], -6), {
    on: 'hips',
    view: 'side',
    lamp,
    skin: '#e0a07c',
    hair: '#2c2028',
    mood: 'shock',
    top: '#8a94a8',
    legs: '#7a8498',
    shoes: '#4a3034',
    chest: shape('M2-1L5.4 0L5.6 12L3.6 6Z', '#ffffff') + line('M4.6 1L5.4 11', '#3a4a7a', 1),
  })
  const waiter = figure(128, 486, 232, pose(-14, [-70, -120], [120, 160], [-30, -50], [46, 4]), {
    lamp,
    skin: '#e8b088',
    hair: '#2c2028',
    mood: 'shock',
    turn: 0.7,
    top: '#fffaf0',
    legs: '#2c2a40',
    chest:
      shape('M-2.4 1L0 2.4L2.4 1V4L0 2.8L-2.4 4Z', '#2c2a40') +
      shape('M-6.6 14L0 20L6.6 14V32H-6.6Z', '#3a3856'),
    skirt: ['#fffaf0', 22, 8],
    hold: [undefined, oval(0, 4, 9, 1.8, '#d8dce8')],
  })
  return (
    rect(0, 0, W, 540, linear(0, 0, 0, 350, [0, '#3a9ce0'], [0.7, '#a8e0f4'], [1, '#fff3d0'])) +
    glow(850, 40, 360, '#fffbe0', 0.9) +
    cloud(190, 130, 280, '#ffffff', '#c8e4f0', 4) +
    cloud(880, 210, 220, '#ffffff', '#c8e4f0', 7, 0.9) +
    pine(70, 356, 170) +
    pine(212, 356, 130) +
    arena +
    pine(900, 360, 190) +
    rect(0, 350, W, 200, linear(0, 350, 0, 540, [0, '#f0cc9c'], [1, '#c88a68'])) +
    many(130, () => {
      const t = r(),
        y = 358 + t * 176,
        w = 7 + t * 22
      return `<rect x="${(r() * W).toFixed(0)}" y="${y.toFixed(0)}" width="${w.toFixed(0)}" height="${(w * 0.34).toFixed(0)}" rx="3" fill="${r() < 0.5 ? '#fff0d0' : '#a8685c'}" opacity=".32"/>`
    }) +
    parasol(196, 440, '#e8443c') +
    parasol(830, 432, '#3a9a8a') +
    table(830, 440, 0) +
    chair(772, 442, 0) +
    chair(896, 444, 0) +
    blur(
      3,
      oval(128, 490, 60, 7, '#7a3a4a', 'opacity=".45"'),
      oval(470, 494, 190, 11, '#7a3a4a', 'opacity=".5"'),
    ) +
    waiter +
    // What they leave behind: a table in the air, cups, a chair.
    table(258, 418, -48) +
    chair(286, 512, 70) +
    many(6, i =>
      group(
        `translate(${196 + i * 23} ${[252, 216, 268, 196, 244, 286][i]}) rotate(${i * 57})`,
        shape('M-8-6H8L6 7H-6Z', '#ffffff'),
        line('M8-3q7 1 0 6', '#ffffff', 2),
      ),
    ) +
    line('M30 520Q150 548 250 514T420 508', '#8a5a50', 5, 'opacity=".4"') +
    blur(
      6,
      many(7, i => oval(300 + i * 17, 494 + (i % 2) * 7, 26, 12, '#fff3dc', 'opacity=".7"')),
    ) +
    group('translate(500 458) rotate(-9) scale(1.2)', scooter, he, she) +
    // Pigeons fly up.
    many(9, i => {
      const x = 650 + i * 33,
        y = 420 - ((i * 61) % 150)
      return group(
        `translate(${x} ${y}) rotate(${-20 - (i % 3) * 12}) scale(${0.8 + (i % 3) * 0.2})`,
        lit(
          lamp,
          1,
          shape(soft('-16,0! -4,-5 10,-4 17,0! 8,5 -4,5'), '#e8ecf8'),
          shape(soft('-6,-2! -16,-22 2,-18 8,-3'), '#c0c8e0'),
          shape(soft('0,-2! 6,-24 16,-14 9,-2'), '#ffffff'),
        ),
      )
    }) +
    vignette(0.28, '#6a2c48')
  )
}
