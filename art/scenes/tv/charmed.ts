import type { Lamp } from '../actors.ts'
import { garment, hand } from '../bodies.ts'
import { type Face, face } from '../faces.ts'
import { type Glow, round } from '../form.ts'
import { tresses } from '../hair.ts'
import {
  clip,
  dark,
  dice,
  glow,
  group,
  line,
  linear,
  many,
  oval,
  radial,
  rect,
  shape,
  soft,
  stars,
  vignette,
} from '../kit.ts'
import { spark } from '../toon.ts'

const skin = '#f0bc98',
  lamp: Lamp = { from: [0, -1], rim: '#ffe9a0', shade: '#1c0c3c', depth: 0.4 }
/** Light from the book: `angle` is where it lies as seen from what it lights. */
const from = (angle: number): Glow => ({ from: angle, sun: '#ffe9a0', shade: '#1c0c3c', lit: 0.9, dim: 0.85 })

/** A sign of three loops that are one line, with a ring through them. */
const knot = (s: number, color: string, w: number) => {
  const tip = (i: number) =>
      `${(Math.sin((i * Math.PI) / 1.5) * s).toFixed(1)} ${(-Math.cos((i * Math.PI) / 1.5) * s).toFixed(1)}`,
    r = s * 0.866
  return (
    line(
      many(3, i => `M${tip(i)}A${r} ${r} 0 0 1 0 0A${r} ${r} 0 0 1 ${tip(i)}`),
      color,
      w,
    ) + oval(0, 0, s * 0.6, s * 0.6, 'none', `stroke="${color}" stroke-width="${w}"`)
  )
}
/** The book floats with its cover towards us, the pages alight. */
const book = () => {
  const leather = '#5a6430'
  return (
    glow(0, 0, 250, '#ffe08a', 0.8) +
    many(7, i =>
      shape(
        `M${-100 + i * 2} ${-128 - i}H${106 + i * 2}V${126 + i * 2}H${-100 + i * 2}Z`,
        i % 2 ? '#e8c070' : '#fff8d0',
      ),
    ) +
    round(
      from(90),
      6,
      shape(
        'M-118-140H94Q102-140 102-132V124Q102 132 94 132H-118Q-124 132-124 126V-134Q-124-140-118-140Z',
        leather,
      ),
    ) +
    shape(
      'M-124-134V126Q-124 132-118 132H-96V-140H-118Q-124-140-124-134Z',
      linear(-124, 0, -96, 0, [0, dark(leather, 0.5)], [0.5, leather], [1, dark(leather, 0.35)]),
    ) +
    many(4, i => rect(-126, -106 + i * 66, 32, 9, '#b88a34')) +
    line('M-80-122H84V114H-80Z', '#c89a3c', 3) +
    line('M-72-114H76V106H-72Z', '#8a7430', 1.6) +
    many(4, i =>
      group(
        `translate(${i % 2 ? 102 : -92} ${i > 1 ? 132 : -140}) scale(${i % 2 ? -1 : 1} ${i > 1 ? -1 : 1})`,
        round(from(90), 2, shape('M0 0H40Q30 12 30 22Q12 24 0 42Z', '#e0aa44')),
      ),
    ) +
    group(
      'translate(3 2)',
      glow(0, 0, 120, '#ffe07a', 0.55),
      group('translate(2 4)', knot(78, '#2c3010', 9)),
      knot(78, '#ffd766', 8),
      knot(78, '#fff8d8', 2.4),
    )
  )
}

/** In an attic three sisters hold hands behind a heavy old book that floats before them; the light of its pages blows through their hair. */
export default function threeAndABook(): string {
  const r = dice(1998)
  const sister = (
    x: number,
    y: number,
    angle: number,
    o: Face,
    locks: string,
    body: string,
    arms: string[],
    top: string,
  ) =>
    locks +
    round(
      from(angle),
      7,
      shape(
        `M${x - 24} ${y + 60}H${x + 24}L${x + 50} ${y + 132}Q${x} ${y + 190} ${x - 50} ${y + 132}Z`,
        skin,
      ),
    ) +
    garment(from(angle), top, soft(body), arms) +
    round(
      { ...from(angle), dim: 0.6 },
      13,
      group(`translate(${x} ${y}) scale(11.8)`, face({ skin, lips: '#d0405e', jaw: 0.9, ...o })),
    )
  /** Hair lifted by the wind of the pages; `s` is the side to which it blows. */
  const blown = (x: number, y: number, color: string, seed: number, s: number, long = 1) => {
    const at = (...list: [number, number][]) =>
      list.map(([a, b]) => `${x + s * a * (a > 66 ? long : 1)},${y + b}`).join(' ')
    return tresses(
      color,
      [
        at([-10, -84], [60, -96], [110, -56], [150, -70], [214, -104]),
        at([0, -84], [72, -60], [120, -10], [166, -14], [230, -40]),
        at([10, -70], [66, 0], [104, 50], [150, 60], [214, 40]),
        at([10, -60], [40, 40], [70, 110], [112, 140], [160, 132]),
      ],
      { seed, count: 100, width: 16, stray: 12, sheen: 0.7, sun: '#ffe9a0', cut: 0.3 },
    )
  }
  const clasp = (x: number, flip: number) =>
    group(
      `translate(${x} 474) scale(${flip} 1)`,
      group(
        'translate(58 -14) rotate(160) scale(.9)',
        hand(lamp, skin, {
          fingers: [
            [0, 14],
            [2, 14],
            [4, 14],
            [6, 14],
          ],
          thumb: [-20, 20],
        }),
      ),
      group(
        'translate(-58 12) rotate(-14) scale(.94)',
        hand(lamp, skin, {
          fingers: [
            [0, 26],
            [2, 26],
            [4, 26],
            [6, 26],
          ],
          thumb: [-16, 24],
        }),
      ),
    )
  const candle = (x: number, y: number, h: number) =>
    glow(x + 4, y - h - 16, 90, '#ffb84a', 0.8) +
    round(from(270), 5, rect(x - 15, y - h, 30, h + 40, '#f0e0c0', 'rx="4"')) +
    shape(
      soft(
        `${x - 7},${y - h - 4} ${x - 5},${y - h - 22} ${x + 12},${y - h - 46}! ${x + 9},${y - h - 20} ${x + 6},${y - h - 3}`,
      ),
      linear(0, y - h - 46, 0, y - h, [0, '#ffb02a'], [0.6, '#fff6c0'], [1, '#ff8a2a']),
    ) +
    line(`M${x} ${y - h + 2}v-8`, '#4a2c34', 2.4)
  return (
    rect(0, 0, 960, 540, radial(480, 300, 620, [0, '#8a6038'], [0.45, '#4c2848'], [1, '#180c30'])) +
    // Boards and rafters under the roof, a round window with the moon.
    many(25, i => line(`M480 -160L${-700 + i * 98} 560`, '#1c0e34', 3, 'opacity=".5"')) +
    many(2, i =>
      shape(
        i ? 'M1000 560L620-20H690L1100 560Z' : 'M-40 560L340-20H270L-140 560Z',
        linear(0, 0, 0, 540, [0, '#3c2244'], [1, '#6a4034']),
      ),
    ) +
    oval(480, 56, 150, 150, '#3c2244') +
    clip(
      'M344 56a136 136 0 1 0 272 0a136 136 0 1 0-272 0Z',
      rect(330, -90, 300, 300, linear(0, -50, 0, 190, [0, '#1c2c78'], [1, '#7a5ac0'])),
      stars(4, 40, 190),
      oval(574, 34, 22, 22, '#fff6d8'),
    ) +
    group(
      'translate(480 350)',
      many(18, i =>
        group(
          `rotate(${i * 20 + 6})`,
          shape('M0 0L-13-420L13-420Z', radial(0, 0, 400, [0.3, '#ffe9a0', 0.5], [1, '#ffe9a0', 0])),
        ),
      ) + glow(0, 0, 300, '#ffd870', 0.9),
    ) +
    many(34, () => {
      const a = r() * 6.28,
        d = 150 + r() * 260
      return spark(
        480 + Math.cos(a) * d * 1.3,
        300 + Math.sin(a) * d * 0.8,
        3 + r() * 8,
        '#fff0b0',
        'opacity=".9"',
      )
    }) +
    sister(
      480,
      118,
      90,
      { hair: '#4a2c20', style: 'long', gaze: [0, 1], mouth: 'calm', iris: '#5a3a2c' },
      blown(480, 118, '#4a2c20', 3, -1, 0.7) + blown(480, 118, '#4a2c20', 4, 1, 0.7),
      '300,560! 330,360 390,286 440,250! 480,300 520,250! 570,286 630,360 660,560!',
      ['404,330 360,400 366,470 394,466', '556,330 600,400 594,470 566,466'],
      '#8a2444',
    ) +
    sister(
      206,
      204,
      20,
      { hair: '#241a2c', style: 'parted', turn: 0.55, gaze: [0.9, 0.5], mouth: 'smile' },
      blown(206, 204, '#30222c', 5, -1),
      '60,560! 80,420 120,350 166,324! 214,370 256,324! 320,360 350,430 360,560!',
      ['126,404 140,510 214,514 272,488'],
      '#5c2c8a',
    ) +
    sister(
      754,
      204,
      160,
      { hair: '#b8582c', style: 'waves', turn: -0.55, gaze: [-0.9, 0.5], mouth: 'smile', iris: '#3a7a5a' },
      blown(754, 204, '#b8582c', 7, 1),
      '900,560! 880,420 840,350 794,324! 746,370 704,324! 640,360 610,430 600,560!',
      ['834,404 820,510 746,514 688,488'],
      '#2c7058',
    ) +
    clasp(322, 1) +
    clasp(638, -1) +
    group('translate(480 350) rotate(-4) scale(.98)', book()) +
    candle(60, 540, 70) +
    candle(112, 550, 40) +
    candle(898, 544, 60) +
    vignette(0.5, '#0c0620')
  )
}
