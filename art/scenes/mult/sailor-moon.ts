import { type Glow, haze, round } from '../form.ts'
import {
  blur,
  clip,
  dark,
  glow,
  group,
  H,
  line,
  linear,
  many,
  oval,
  rect,
  shape,
  skyline,
  soft,
  stars,
  vignette,
  W,
} from '../kit.ts'
import { scatter, spark } from '../toon.ts'

const moonlight: Glow = { from: 290, sun: '#fffbe0', shade: '#1c2a5a', lit: 0.8, dim: 0.8 }

/** A schoolgirl's room at night: her uniform with its wide sailor collar hangs in the open window against an enormous moon, the scarf already flies; the satchel stays behind, and the alarm clock will ring too late again. */
export default function uniformAgainstTheMoon(): string {
  const cloth = '#fff4e0',
    green = '#1f7a70',
    gold = '#ffc04a'
  const city =
    rect(150, 30, 660, 400, linear(0, 30, 0, 430, [0, '#162458'], [0.7, '#3f6a9a'], [1, '#8ac0c0'])) +
    stars(7, 120, 330) +
    glow(480, 190, 380, '#fff0b0', 0.8) +
    oval(480, 190, 158, 158, linear(340, 40, 600, 340, [0, '#fffdf0'], [1, '#ffe09a'])) +
    [
      [420, 120, 24],
      [540, 160, 34],
      [400, 240, 30],
      [560, 270, 18],
      [480, 300, 22],
    ]
      .map(([x, y, s]) => oval(x!, y!, s! * 1.1, s!, '#f0c478', 'opacity=".35"'))
      .join('') +
    skyline(6, 420, 110, '#1c2f5c', '#ffe08a', 0.9)
  const frame =
    line('M150 430V30H810V430', '#2a5a6a', 22) +
    line('M150 430V30H810V430', '#5a9a9a', 6) +
    shape(
      soft('60,10! 168,10! 180,130 130,260 150,440! 30,450! 50,220'),
      linear(30, 0, 180, 0, [0, '#2a5a78'], [1, '#8ad0c8']),
    ) +
    shape(
      soft('792,10! 910,10! 930,220 940,450! 850,440! 880,300 790,170'),
      linear(790, 0, 940, 0, [0, '#8ad0c8'], [1, '#2a5a78']),
    ) +
    line(
      'M90 20Q110 220 74 440M130 20Q146 180 104 440M850 20Q870 220 900 440M884 20Q906 220 920 440',
      '#1f4a68',
      4,
      'opacity=".6"',
    ) +
    rect(20, 4, 920, 12, '#d8a860', 'rx="6"')
  const skirt = soft(
    '402,330! 558,330! 604,452! 566,444 542,456! 510,446 480,458! 450,446 418,456! 394,444 356,452!',
  )
  const collar = soft('422,116! 480,132 538,116! 588,150 596,196! 540,190 480,268! 420,190 364,196! 372,150')
  const uniform =
    line('M480 16V60Q508 62 500 82Q490 94 480 104L404 130M480 104L556 130', '#e8c070', 6) +
    round(
      moonlight,
      9,
      shape(soft('392,146! 334,180 300,262! 350,286! 396,226!'), cloth),
      shape(soft('568,146! 626,180 660,262! 610,286! 564,226!'), cloth),
    ) +
    line('M304 254L354 277M656 254L606 277', green, 11) +
    round(moonlight, 12, shape(soft('398,128! 562,128! 574,220 562,340! 398,340! 386,220'), cloth)) +
    round(moonlight, 9, shape(skirt, green)) +
    clip(
      skirt,
      line(
        many(7, i => `M${420 + i * 20} 330L${378 + i * 34} 460`),
        dark(green, 0.45),
        5,
      ),
    ) +
    round(moonlight, 7, shape(collar, green)) +
    line('M378 182L424 178L480 250L536 178L582 182', cloth, 4) +
    // The wind takes the scarf.
    round(
      moonlight,
      7,
      shape(soft('480,262! 560,250 640,292 720,262 782,284! 720,310 640,336 560,296'), gold),
      shape(soft('480,262! 540,300 590,360 660,366! 590,392 520,340'), gold),
    ) +
    round(moonlight, 5, oval(482, 264, 21, 18, gold))
  const clock = group(
    'translate(226 422)',
    line('M-28 38l-12 16M28 38l12 16', '#b8503a', 8),
    round(moonlight, 5, oval(-28, -48, 21, 15, gold), oval(28, -48, 21, 15, gold)),
    round(moonlight, 8, oval(0, 0, 52, 52, '#e87a5a')),
    oval(0, 0, 40, 40, '#fffaf0'),
    many(12, i => oval(Math.cos(i * 0.5236) * 32, Math.sin(i * 0.5236) * 32, 2.6, 2.6, '#2a3a5a')),
    line('M0 0L-14-20M0 0L25-10', '#2a3a5a', 5),
  )
  const satchel = group(
    'translate(742 478)',
    line('M-40-78Q0-128 40-78', '#5a3038', 11),
    round(moonlight, 9, rect(-96, -80, 192, 92, '#9a5a44', 'rx="13"')),
    round(moonlight, 7, shape(soft('-98,-76! 98,-76! 92,-26 0,-14 -92,-26'), '#b8704f')),
    rect(-15, -36, 30, 26, gold, 'rx="5"'),
    spark(72, -4, 15, '#fff0b0'),
  )
  return (
    rect(0, 0, W, H, linear(0, 0, 0, H, [0, '#1c3050'], [1, '#2f5068'])) +
    city +
    frame +
    rect(0, 430, W, 24, '#c8a078') +
    rect(0, 454, W, 90, linear(0, 454, 0, H, [0, '#7a5a60'], [1, '#2a2c48'])) +
    haze(480, 446, 330, 18, '#fff0c0', 0.7) +
    blur(
      7,
      oval(226, 478, 74, 9, '#141838', 'opacity=".6"'),
      oval(742, 492, 116, 10, '#141838', 'opacity=".6"'),
    ) +
    uniform +
    clock +
    satchel +
    scatter(5, 26, r => spark(200 + r() * 560, 50 + r() * 340, 3 + r() * 8, '#fffbe0')) +
    vignette(0.35, '#0a1230')
  )
}
