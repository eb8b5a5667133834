import type { Lamp } from '../actors.ts'
import { hand, sleeve } from '../bodies.ts'
import { type Glow, haze, round } from '../form.ts'
import {
  blur,
  clip,
  cloud,
  dark,
  dice,
  group,
  light,
  line,
  linear,
  many,
  oval,
  points,
  radial,
  rect,
  shape,
  sky,
  soft,
  vignette,
} from '../kit.ts'
import { crown } from '../toon.ts'

/** Morning on a Paris balcony: two hands with painted nails hold a telephone over croissant and coffee; on its screen the iron tower stands in the cup, and hearts fly up from it. */
export default function breakfastForThePhone(): string {
  const r = dice(644),
    lamp: Lamp = { from: [-0.7, -0.7], rim: '#fff6dc', shade: '#6a3a7a', depth: 0.35 },
    sun: Glow = { from: 225, sun: '#fff6dc', shade: '#7a4a8a', lit: 0.6, dim: 0.6 }
  /** The iron tower, 300 high, its feet at 0, 0. */
  const tower = (c: string) =>
    shape(
      'M-66 0C-46-40-28-92-19-136H-15C-9-190-6-240-4-276H4C6-240 9-190 15-136H19C28-92 46-40 66 0H38Q0-58-38 0Z',
      c,
    ) +
    shape('M-48-54H48L45-42H-45ZM-24-140H24L22-130H-22ZM-8-270H8V-262H-8ZM-1.4-300H1.4V-274H-1.4Z', c) +
    line(
      many(7, i => {
        const y = -60 - i * 11,
          w = 39 - i * 3.3
        return `M${-w} ${y}L${-w + 14} ${y - 11}M${-w + 12} ${y}L${-w + 3} ${y - 11}M${w} ${y}L${w - 14} ${y - 11}M${w - 12} ${y}L${w - 3} ${y - 11}`
      }) +
        many(
          10,
          i =>
            `M${-12 + i * 0.8} ${-146 - i * 11}L${11 - i * 0.8} ${-157 - i * 11}M${12 - i * 0.8} ${-146 - i * 11}L${-11 + i * 0.8} ${-157 - i * 11}`,
        ),
      light(c, 0.45),
      1.6,
      'opacity=".8"',
    )
  /** A town house with grey roof, dormers, shutters and balconies. */
  const house = (x: number, y: number, w: number, h: number, c: string) =>
    shape(
      `M${x} ${y - h}L${x + 10} ${y - h - 44}H${x + w - 10}L${x + w} ${y - h}Z`,
      linear(0, y - h - 44, 0, y - h, [0, '#8aa0c4'], [1, '#6a7aa8']),
    ) +
    rect(x, y - h, w, h, linear(x, 0, x + w, 0, [0, light(c, 0.3)], [1, dark(c, 0.12)])) +
    many(3, i => rect(x + 16 + i * ((w - 20) / 3), y - h - 74, 9, 32, '#d88a6a')) +
    many(Math.floor(w / 40), i => {
      const px = x + 14 + i * ((w - 16) / Math.floor(w / 40))
      return (
        shape(
          `M${px} ${y - h - 4}V${y - h - 26}Q${px + 9} ${y - h - 38} ${px + 18} ${y - h - 26}V${y - h - 4}Z`,
          '#fff2e0',
        ) +
        rect(px + 4, y - h - 24, 10, 20, '#5a7098') +
        many(Math.floor(h / 58), k => {
          const py = y - h + 16 + k * 56
          return (
            rect(px - 5, py, 28, 36, '#fffaf0') +
            rect(px + 1, py + 3, 16, 33, linear(0, py, 0, py + 36, [0, '#8ac0dc'], [1, '#5a7098'])) +
            line(`M${px + 9} ${py + 3}V${py + 36}`, '#fffaf0', 2) +
            line(
              `M${px - 8} ${py + 26}H${px + 26}M${px - 8} ${py + 37}H${px + 26}M${px - 6} ${py + 26}V${py + 37}M${px + 1} ${py + 26}V${py + 37}M${px + 9} ${py + 26}V${py + 37}M${px + 17} ${py + 26}V${py + 37}M${px + 24} ${py + 26}V${py + 37}`,
              '#4a4468',
              1.7,
            )
          )
        })
      )
    })
  const croissant = (s: number) =>
    group(
      `scale(${s})`,
      blur(4, oval(4, 26, 92, 14, '#7a4a6a', 'opacity=".4"')),
      round(
        sun,
        6,
        shape(soft('-92,26! -96,2 -70,-24 -40,-36 -20,10! -52,14 -70,34'), '#d8843a'),
        shape(soft('92,26! 96,2 70,-24 40,-36 20,10! 52,14 70,34'), '#d8843a'),
      ),
      round(
        sun,
        6,
        shape(soft('-60,-28! -46,-46 -18,-50 -6,14! -34,12 -48,4'), '#e89a48'),
        shape(soft('60,-28! 46,-46 18,-50 6,14! 34,12 48,4'), '#e89a48'),
      ),
      round(sun, 7, shape(soft('-24,-46! 0,-58 24,-46! 20,14 0,18 -20,14'), '#f4ac58')),
      line(
        'M-12-42Q-10-16-12 6M2-48V10M14-42Q12-16 12 6M-40-34Q-34-14-36 4M42-34Q36-14 36 4M-72-12Q-62-2-64 14M72-12Q62-2 64 14',
        '#a8582c',
        2.4,
        'opacity=".6"',
      ),
    )
  const cup = (s: number) =>
    group(
      `scale(${s})`,
      blur(4, oval(4, 34, 72, 12, '#7a4a6a', 'opacity=".4"')),
      round(sun, 5, oval(0, 30, 70, 15, '#fffaf4')),
      round(sun, 7, shape('M-46-26H46Q44 18 18 28H-18Q-44 18-46-26Z', '#ff7a9a')),
      line('M44-16q26-4 22 14t-32 16', '#ff7a9a', 8),
      oval(0, -26, 46, 12, '#ffe0e0'),
      oval(0, -25, 40, 9, '#a8643c'),
      shape(soft('0,-18! -14,-26 -9,-31 0,-27! 9,-31 14,-26'), '#fff0d8'),
    )
  const heart = (x: number, y: number, s: number, turn: number, c: string) =>
    group(
      `translate(${x} ${y}) rotate(${turn}) scale(${s})`,
      round(sun, 3, shape('M0 26C-46-6-28-34-9-28Q-2-25 0-16Q2-25 9-28C28-34 46-6 0 26Z', c)),
      oval(-13, -14, 4, 6, '#ffffff', 'opacity=".7"'),
    )
  // ---- the phone, tilted a little; its picture is better than life ----
  const screen = 'M-196-112H196V112H-196Z',
    phone = group(
      'translate(480 234) rotate(-3)',
      blur(12, rect(-206, -112, 432, 262, '#5a2c6a', 'rx="26" opacity=".4"')),
      round(sun, 5, rect(-222, -128, 444, 256, '#2c2448', 'rx="28"')),
      clip(
        screen,
        shape(screen, linear(0, -112, 0, 112, [0, '#ff9ab0'], [0.55, '#ffd0a0'], [1, '#fff0c0'])),
        oval(-92, -34, 34, 34, '#fffbe8'),
        many(9, i => rect(-200 + i * 46, 20 - ((i * 37) % 30), 44, 80, i % 2 ? '#d88aa8' : '#c87a9c')),
        group('translate(44 66) scale(.6)', tower('#8a3c6a')),
        rect(-200, 62, 400, 60, '#fff6ec'),
        many(8, i => rect(-200 + i * 54, 62, 27, 60, '#8ad8c8')),
        group('translate(44 66)', cup(1)),
        group('translate(-96 70)', croissant(0.78)),
      ),
      // Frame marks and the round shutter.
      line('M-176-72V-94H-152M176-72V-94H152M-176 72V94H-152M176 72V94H152', '#ffffff', 3.4, 'opacity=".9"'),
      oval(176, 0, 14, 14, '#ffffff') +
        `<circle cx="176" cy="0" r="19" fill="none" stroke="#ffffff" stroke-width="3"/>`,
      shape('M-196-112H-60L-150 112H-196Z', '#ffffff', 'opacity=".1"'),
    )
  // Fingers reach behind the phone, thumbs lie on its frame.
  const mirrored = (right: boolean, ...body: string[]) =>
      group(right ? 'translate(960 -14) scale(-1 1)' : '', ...body),
    palm = (right: boolean) =>
      mirrored(
        right,
        sleeve(lamp, points('60,640 120,500 196,392'), [150, 128, 96], '#ffd23a', 2),
        group(
          'translate(204 378) rotate(-58) scale(1.36)',
          hand(lamp, '#f0bc98', {
            fingers: [
              [-4, -2],
              [2, 0],
              [8, 2],
              [15, 2],
            ],
            thumb: [10, 4, 0.7],
          }),
        ),
        many(5, i => round(sun, 2, oval(166 + i * 17, 376 + i * 9, 10, 10, ['#ff5a8a', '#fff6dc'][i % 2]!))),
      ),
    thumb = (right: boolean) =>
      mirrored(
        right,
        round(
          sun,
          6,
          shape(
            soft('214,374! 206,340 222,304 252,270 272,258 286,268 282,286 262,314 256,350 246,378!'),
            '#f0bc98',
          ),
        ),
        group(
          'translate(272 273) rotate(-46)',
          oval(0, 0, 13, 8.4, '#ff3a6a'),
          oval(-3, -3, 5, 2, '#ffffff', 'opacity=".7"'),
        ),
        line('M232 318q8 2 12 8M236 312q8 2 12 7', '#b8705c', 1.8, 'opacity=".6"'),
      )
  return (
    sky([0, '#8ad0f0'], [0.55, '#ffe4d8'], [1, '#ffd0c0']) +
    cloud(250, 80, 230, '#ffffff', '#f0c0d8', 4, 0.95) +
    cloud(770, 66, 200, '#ffffff', '#f0c0d8', 9, 0.95) +
    haze(480, 330, 600, 120, '#fff0e0', 0.8) +
    group('translate(824 366) scale(1.06)', tower('#a88ab4')) +
    house(-30, 420, 190, 250, '#f0d0b0') +
    house(150, 420, 150, 190, '#f4dcc0') +
    house(620, 420, 140, 160, '#f0d4c0') +
    house(884, 420, 160, 230, '#f4d8b8') +
    crown(4, 560, 384, 170, 90, '#7ac08a') +
    crown(8, 360, 390, 170, 80, '#8ac88a') +
    // The balcony's rail with flower boxes, then the round table.
    line('M0 372H960', '#3c3458', 7) +
    many(33, i => line(`M${i * 30} 372V450M${i * 30} 400q15-22 30 0q-15 22-30 0`, '#3c3458', 2.6)) +
    many(44, i =>
      oval(10 + i * 22 + r() * 8, 362 + r() * 14, 11, 9, ['#ff6a8a', '#ff9ab0', '#5aa878'][i % 3]!),
    ) +
    blur(10, oval(480, 500, 470, 60, '#6a3a7a', 'opacity=".35"')) +
    round(sun, 6, oval(480, 492, 456, 92, '#fffaf2')) +
    clip(
      'M24 492A456 92 0 0 0 936 492A456 92 0 0 0 24 492Z',
      many(15, i =>
        shape(
          `M${480 + (i - 7) * 52} 390L${480 + (i - 7) * 82} 590H${480 + (i - 6.5) * 82}L${480 + (i - 6.5) * 52} 390Z`,
          '#8ad8c8',
          'opacity=".8"',
        ),
      ),
      oval(480, 492, 456, 92, radial(300, 440, 560, [0, '#ffffff', 0.4], [1, '#7a4a8a', 0.25])),
    ) +
    group('translate(372 456)', croissant(0.86)) +
    group('translate(570 462)', cup(0.92)) +
    palm(false) +
    palm(true) +
    phone +
    thumb(false) +
    thumb(true) +
    heart(480, 66, 0.95, -8, '#ff3a6a') +
    heart(404, 92, 0.6, -24, '#ff7a9a') +
    heart(566, 82, 0.7, 16, '#ff5a84') +
    heart(640, 46, 0.46, 24, '#ff9ab0') +
    heart(330, 48, 0.44, -20, '#ff9ab0') +
    vignette(0.2, '#7a3a7a')
  )
}
