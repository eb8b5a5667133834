import { pinch } from '../bodies.ts'
import { limb } from '../folk.ts'
import { type Glow, haze, round } from '../form.ts'
import {
  clip,
  group,
  H,
  line,
  linear,
  many,
  oval,
  rect,
  shape,
  sky,
  soft,
  stars,
  sun,
  vignette,
  W,
} from '../kit.ts'
import { spark } from '../toon.ts'

const moon: Glow = { from: 200, sun: '#e0ecff', shade: '#2a1850', lit: 0.7, dim: 0.7 },
  dusk = '#1c1a4c'

/** A nursery by moonlight: the window stands open, the curtains blow, and over the wall leaps the shadow of a boy dressed in leaves, without any boy; a hand with needle and thread is about to sew it on again. */
export default function shadowWithoutABoy(): string {
  const wall =
    rect(0, 0, W, H, linear(0, 0, W, 0, [0, '#8a9ae0'], [0.6, '#6a6ac0'], [1, '#3a3484'])) +
    many(13, i => rect(i * 76, 0, 26, 452, '#ffffff', 'opacity=".07"')) +
    rect(0, 452, W, 88, linear(0, 452, 0, H, [0, '#6a4a6a'], [1, '#2f2044'])) +
    rect(0, 436, W, 18, '#e8e4f8', 'opacity=".7"')
  const opening = 'M50 400V150A110 110 0 0 1 270 150V400Z',
    pane =
      clip(
        opening,
        sky([0, '#1c2a78'], [1, '#6a8ae0']),
        stars(4, 260, 400),
        sun(190, 130, 34, '#fffbe8', '#a8c8ff'),
      ) +
      line(opening, '#f4f0ff', 13) +
      [0, 1, 2].map(i => spark(96 + i * 44, 300 - i * 42, 9 + i * 3, '#ffe88a')).join('')
  const curtain = (at: string) => round(moon, 12, shape(soft(at), '#d8e4ff', 'opacity=".92"'))

  // ---- the shadow leaps to the right, one foot trails behind ----
  const leaf = (x: number, y: number, t: number) =>
    group(`translate(${x} ${y}) rotate(${t})`, shape('M-12 0Q0-16 30 0Q0 16-12 0Z', dusk))
  const finger = (x: number, y: number, t: number) =>
    group(
      `translate(${x} ${y}) rotate(${t})`,
      many(4, i => limb(`0,0 ${20 + (i % 3) * 2},${-9 + i * 6}`, [9, 6], dusk)),
    )
  const shadow = group(
    'translate(16 6) rotate(6 600 240)',
    // A tilted head with tousled hair, a small nose and chin.
    shape(
      soft(
        '590,120 584,92 596,66! 604,74 614,50! 624,64 644,44! 646,62 670,56! 660,74 672,88 676,100 684,110! 674,116 672,130 656,142 626,142 602,136',
      ),
      dusk,
    ),
    limb('622,130 612,164', [24, 28], dusk),
    shape(
      soft('582,160 612,152 640,164 646,196 624,238 616,282 590,306 548,296 548,256 566,218 570,182'),
      dusk,
    ),
    limb('634,172 694,160 758,104', [30, 23, 14], dusk) + finger(758, 104, -42),
    limb('580,174 514,180 462,136', [30, 23, 14], dusk) + finger(462, 136, -140),
    limb('596,286 672,276 690,346', [50, 40, 20], dusk),
    shape(soft('682,334! 700,336 704,352 736,362 734,372 690,370'), dusk),
    limb('560,282 498,338 408,352', [50, 36, 18], dusk),
    shape(soft('416,342! 396,344 376,376 384,386 402,370 418,362!'), dusk),
    many(8, i => leaf(540 + i * 11, 290 + (i % 3) * 7, 120 - i * 9)),
    leaf(568, 206, 160) + leaf(640, 204, 24) + leaf(560, 246, 168) + leaf(620, 250, 20),
  )
  const needle = group(
    'translate(112 4) rotate(-20)',
    line('M-26 0H74', '#f4f8ff', 4.4),
    oval(-20, 0, 5, 1.4, dusk),
  )
  const sewing =
    round(moon, 10, limb('-30,560 90,500 184,462', [104, 88, 66], '#f4b8c8')) +
    group(
      'translate(196 458) rotate(-24) scale(1.16)',
      pinch(moon, '#f0bc94', { between: needle, closed: true }),
    ) +
    line('M306 412Q330 480 420 466T560 500T700 484', '#fffbe0', 3.4)
  const reel = group(
    'translate(728 484)',
    haze(0, 34, 54, 9, '#140a2c', 0.7),
    round(
      moon,
      4,
      shape('M-26-30H26V30H-26Z', '#ffe8a0'),
      oval(0, -31, 36, 9, '#c8844a'),
      oval(0, 31, 36, 9, '#c8844a'),
    ),
    many(7, i => line(`M-25 ${-17 + i * 6}Q0 ${-12 + i * 6} 25 ${-17 + i * 6}`, '#c8a04a', 1.6)),
  )
  return (
    wall +
    pane +
    curtain('-20,20! 60,30 96,110 70,220 104,330 60,430! -20,440!') +
    curtain('262,20! 330,24 336,110 386,210 372,300 420,372! 330,390 290,300 300,200 268,110') +
    shadow +
    reel +
    sewing +
    vignette(0.35, '#140c3c')
  )
}
