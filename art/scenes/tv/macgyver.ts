import { type Lamp, lit } from '../actors.ts'
import { type Finger, hand } from '../bodies.ts'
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
  mix,
  oval,
  radial,
  rect,
  ribbon,
  shape,
  soft,
  vignette,
} from '../kit.ts'

/** Close view from above by torchlight: two hands bridge the bare wires of a ticking box with a paper clip; beside them a red pocket knife, chewing gum and a roll of tape. */
export default function paperClipOnTheWires(): string {
  const r = dice(1985),
    lamp: Lamp = { from: [-0.6, -0.8], rim: '#fff0b8', shade: '#0a1420', depth: 0.6 },
    skin = '#f0bc94',
    pinch: { fingers: Finger[]; thumb: Finger } = {
      fingers: [
        [-20, -16, 0.9],
        [6, 12, 0.95],
        [18, 20, 0.9],
        [30, 26, 0.85],
      ],
      thumb: [-58, 26, 1.6],
    }
  const shadow = (d: string, dx = 16, dy = 20) =>
    blur(7, shape(d, '#060a14', `opacity=".6" transform="translate(${dx} ${dy})"`))
  const wire = (d: string, c: string, w = 9) =>
    line(d, '#060a14', w + 3, 'opacity=".5" transform="translate(7 9)"') +
    line(d, dark(c, 0.4), w + 1) +
    line(d, c, w - 2) +
    line(d, light(c, 0.55), w * 0.26, 'transform="translate(-1.6 -1.8)"')
  const metal = (d: string, w: number) =>
    line(d, '#060a14', w + 1, 'opacity=".5" transform="translate(5 7)"') +
    line(d, '#5a6a86', w + 1) +
    line(d, '#c8d4e8', w - 0.6) +
    line(d, '#ffffff', w * 0.3, 'transform="translate(-.8 -.8)"')
  const copper = (x: number, y: number, turn: number) =>
    group(
      `translate(${x} ${y}) rotate(${turn})`,
      many(4, i =>
        line(`M0 ${i * 2 - 3}Q14 ${i * 2 - 3} 26 ${i * 6 - 9}`, ['#ffb070', '#e8844a'][i % 2]!, 2.2),
      ),
    )
  // The timer's figures: bars of light.
  const digit = (n: number, x: number, y: number) => {
    const on = [0x77, 0x12, 0x5d, 0x5b, 0x3a, 0x6b, 0x6f, 0x52, 0x7f, 0x7b][n]!,
      bars = ['M4 0H24', 'M2 3V23', 'M26 3V23', 'M4 26H24', 'M2 29V49', 'M26 29V49', 'M4 52H24']
    return group(
      `translate(${x} ${y}) skewX(-6)`,
      ...bars.map((d, i) => line(d, on & (64 >> i) ? '#ff5a4a' : '#3a1018', 5.4)),
    )
  }
  const plank = (i: number) => {
    const y = i * 92 - 30,
      tone = mix('#5a4434', '#3c3434', r())
    return (
      rect(
        -10,
        y,
        980,
        90,
        linear(0, y, 0, y + 90, [0, light(tone, 0.12)], [0.1, tone], [1, dark(tone, 0.25)]),
      ) +
      many(7, k =>
        line(
          `M${-10 + r() * 200} ${y + 10 + k * 12}q${200 + r() * 200} ${r() * 14 - 7} ${500 + r() * 460} ${r() * 8 - 4}`,
          dark(tone, 0.35),
          1.6,
          'opacity=".6"',
        ),
      ) +
      oval(120 + r() * 760, y + 20 + r() * 50, 15, 7, dark(tone, 0.4))
    )
  }
  const box = 'M292 96H690V402H292Z',
    tape = (x: number, y: number) =>
      shadow(`M${x - 62} ${y}a62 62 0 1 0 124 0a62 62 0 1 0-124 0Z`) +
      lit(lamp, 2, oval(x, y, 62, 62, '#9aa4b4')) +
      many(
        6,
        i =>
          `<circle cx="${x}" cy="${y}" r="${58 - i * 3.4}" fill="none" stroke="#5a6478" stroke-width="1"/>`,
      ) +
      oval(x, y, 38, 38, '#b88a5a') +
      oval(x, y, 33, 33, '#2a221e') +
      lit(
        lamp,
        1.4,
        shape(
          soft(
            `${x + 40},${y + 44}! ${x + 78},${y + 62} ${x + 120},${y + 58}! ${x + 116},${y + 76}! ${x + 70},${y + 80} ${x + 26},${y + 60}!`,
          ),
          '#b8c0cc',
        ),
      )
  const knife = group(
    'translate(170 446) rotate(-24)',
    shadow(soft('-94,-20 94,-20 104,0 94,20 -94,20 -104,0')),
    // Blade, saw and corkscrew stand open.
    lit(
      lamp,
      1.4,
      shape(
        'M84-10L196-26Q208-20 190-8L88 8Z',
        linear(0, -26, 0, 8, [0, '#ffffff'], [0.5, '#b8c8dc'], [1, '#7a8aa4']),
      ),
    ),
    lit(
      lamp,
      1.2,
      shape(
        `M-84-14L-96-112L-80-110${many(8, i => `L${-76 + i * 1.6} ${-104 + i * 11}L${-82 + i * 1.6} ${-99 + i * 11}`)}L-62-14Z`,
        '#c8d4e4',
      ),
    ),
    metal('M10 16q16 8 2 14t2 14t2 14t2 12', 4.6),
    lit(
      lamp,
      2.2,
      shape(
        soft('-94,-22 94,-22 106,0 94,22 -94,22 -106,0'),
        linear(0, -22, 0, 22, [0, '#ff6a5a'], [0.35, '#e0202c'], [1, '#8a0c20']),
      ),
    ),
    line('M-88-14H84', '#ffc0b0', 3, 'opacity=".7"'),
    oval(74, 0, 5, 5, '#e8eef8'),
    oval(-78, 0, 5, 5, '#e8eef8'),
  )
  const gum = group(
    'translate(836 440) rotate(-14)',
    shadow('M-60-18H60V18H-60Z'),
    lit(lamp, 1.6, shape('M-60-18H50L60-10V18H-60Z', '#f4f8ff'), shape('M-60-18H-14V18H-60Z', '#3ab07a')),
    line('M-4-6H44M-4 4H36', '#3ab07a', 4),
    group(
      'translate(30 52) rotate(-12)',
      shadow('M-56-11H56V11H-56Z', 9, 11),
      lit(
        lamp,
        1.4,
        shape(
          'M-56-11H56V11H-56Z',
          linear(-56, 0, 56, 0, [0, '#e8eef8'], [0.4, '#aab8cc'], [0.6, '#ffffff'], [1, '#b8c4d8']),
        ),
        shape('M20-9H62V9H20Z', '#f0d8c0'),
      ),
    ),
  )
  const sleeve = (x1: number, y1: number, x2: number, y2: number, x3: number, y3: number) => {
    const cloth = ribbon(
      [
        [x1, y1],
        [x2, y2],
        [x3, y3],
      ],
      [150, 124, 92],
      12,
    )
    return (
      shadow(cloth, 22, 26) +
      lit(lamp, 2.6, shape(cloth, '#7a4a2c')) +
      line(
        ribbon(
          [
            [x2 + (x3 - x2) * 0.8, y2 + (y3 - y2) * 0.8],
            [x3, y3],
          ],
          [98, 94],
          3,
        ),
        '#4a2a1c',
        4,
      ) +
      many(3, i =>
        line(
          `M${x2 - 40 + i * 30} ${y2 - 20 + i * 14}q20 ${20 - i * 6} 48 ${8 + i * 4}`,
          '#4a2a1c',
          4,
          'opacity=".6"',
        ),
      )
    )
  }
  const clipAt = (x: number, y: number, turn: number) =>
    group(
      `translate(${x} ${y}) rotate(${turn})`,
      glow(0, 0, 60, '#c8e8ff', 0.55),
      metal('M-52 9H34Q46 9 46-2Q46-12 34-12H-34Q-44-12-44-3Q-44 5-34 5H26', 4.6),
    )
  return (
    rect(0, 0, 960, 540, '#14121a') +
    many(7, plank) +
    shadow(box, 22, 28) +
    // The box: a grey lid unscrewed, its inside full of wires.
    lit(lamp, 2.6, shape(box, linear(292, 96, 690, 402, [0, '#7a8a9a'], [1, '#3c4858']))) +
    rect(312, 116, 358, 266, '#141c28') +
    rect(312, 116, 358, 16, '#060a12', 'opacity=".7"') +
    many(4, i => {
      const [x, y] = [i % 2 ? 680 : 302, i < 2 ? 106 : 392]
      return oval(x, y, 6, 6, '#c8d4e4') + line(`M${x - 4} ${y - 2}l8 4`, '#3c4858', 2)
    }) +
    // Three sticks with a band, a battery, the clock.
    many(3, i =>
      lit(
        lamp,
        1.8,
        rect(
          328,
          262 + i * 38,
          186,
          36,
          linear(0, 262 + i * 38, 0, 298 + i * 38, [0, '#ff8a6a'], [0.4, '#d8382c'], [1, '#7a1420']),
          'rx="9"',
        ),
      ),
    ) +
    rect(384, 258, 26, 122, '#2a2430') +
    lit(
      lamp,
      1.6,
      rect(
        560,
        264,
        92,
        104,
        linear(560, 0, 652, 0, [0, '#f0b83a'], [0.5, '#ffe08a'], [1, '#b87a1c']),
        'rx="6"',
      ),
    ) +
    rect(560, 330, 92, 38, '#241c24') +
    rect(576, 254, 16, 12, '#d8e0ec') +
    rect(620, 254, 16, 12, '#d8e0ec') +
    lit(lamp, 1.6, rect(334, 142, 176, 88, '#2a3444', 'rx="8"')) +
    rect(344, 152, 156, 68, '#160810', 'rx="4"') +
    glow(422, 186, 110, '#ff2a2a', 0.5) +
    digit(0, 354, 160) +
    digit(0, 390, 160) +
    oval(427, 176, 3.4, 3.4, '#ff5a4a') +
    oval(425, 198, 3.4, 3.4, '#ff5a4a') +
    digit(0, 436, 160) +
    digit(7, 470, 160) +
    wire('M510 166C560 150 540 120 600 130S680 200 640 254', '#2a8af0') +
    wire('M510 206C540 214 520 250 584 254', '#ffd23a') +
    wire('M500 300C540 290 530 240 566 222', '#f03a3a') +
    wire('M654 246C660 210 640 196 622 188', '#f03a3a') +
    wire('M330 282C300 240 316 180 336 190', '#3ac86a') +
    copper(566, 222, -44) +
    copper(622, 188, 196) +
    clipAt(594, 206, -34) +
    many(9, i => {
      const a = i * 0.7
      return line(
        `M${594 + Math.cos(a) * 20} ${206 + Math.sin(a) * 20}l${Math.cos(a) * (9 + (i % 3) * 7)} ${Math.sin(a) * (9 + (i % 3) * 7)}`,
        '#e8f8ff',
        2,
      )
    }) +
    tape(118, 150) +
    knife +
    gum +
    // His left hand steadies the wire, the right one holds the clip between finger and thumb.
    sleeve(420, 660, 446, 500, 466, 344) +
    group('translate(470 336) rotate(-80) scale(1.5 -1.5)', hand(lamp, skin, pinch)) +
    sleeve(1060, 330, 930, 240, 784, 172) +
    group('translate(778 163) rotate(206) scale(1.5)', hand(lamp, skin, pinch)) +
    // The torch's circle; all else lies in the dark.
    rect(
      0,
      0,
      960,
      540,
      radial(
        520,
        236,
        560,
        [0, '#fff3c0', 0.28],
        [0.4, '#ffe6a0', 0.06],
        [0.62, '#060a16', 0.3],
        [1, '#060a16', 0.86],
      ),
    ) +
    vignette(0.3, '#04060f')
  )
}
