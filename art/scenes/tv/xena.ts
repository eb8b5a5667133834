import { actor, type Lamp, lit } from '../actors.ts'
import {
  blur,
  cloud,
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
  type Pt,
  radial,
  rect,
  ridge,
  sea,
  shape,
  sky,
  soft,
  vignette,
} from '../kit.ts'
import { spark } from '../toon.ts'

/** Between broken Greek columns a dark-haired woman in leather and bronze has thrown a sharp ring: it bounced off three shields in a zigzag of light and now flies right past us. */
export default function ringOffThreeShields(): string {
  const r = dice(1995),
    lamp: Lamp = { from: [0.75, -0.66], rim: '#fff0b0', shade: '#1c2a5a', depth: 0.5, fine: 0.8 },
    marble = '#e8d4d0',
    hits: Pt[] = [
      [712, 222],
      [842, 118],
      [368, 104],
      [236, 214],
    ]
  const column = (x: number, top: number, foot: number, w: number, broken: boolean, tone: string) =>
    lit(
      lamp,
      1.6,
      shape(
        `M${x - w / 2} ${foot}L${x - w * 0.44} ${top}${broken ? `L${x - w * 0.2} ${top - 16}L${x} ${top + 8}L${x + w * 0.2} ${top - 24}L${x + w * 0.44} ${top - 4}` : `H${x + w * 0.44}`}L${x + w / 2} ${foot}Z`,
        linear(x - w / 2, 0, x + w / 2, 0, [0, dark(tone, 0.5)], [0.6, tone], [1, light(tone, 0.5)]),
      ),
    ) +
    many(5, i =>
      line(
        `M${x - w * 0.36 + i * w * 0.18} ${top + 20}L${x - w * 0.4 + i * w * 0.2} ${foot - 8}`,
        dark(tone, 0.3),
        w * 0.05,
        'opacity=".55"',
      ),
    ) +
    rect(x - w * 0.62, foot - w * 0.16, w * 1.24, w * 0.2, light(tone, 0.1)) +
    (broken
      ? ''
      : shape(
          `M${x - w * 0.66} ${top - w * 0.32}H${x + w * 0.66}L${x + w * 0.46} ${top}H${x - w * 0.46}Z`,
          light(tone, 0.3),
        ) + rect(x - w * 0.72, top - w * 0.44, w * 1.44, w * 0.16, light(tone, 0.4)))
  const shield = (x: number, y: number, s: number, c: string, turn: number) =>
    group(
      `translate(${x} ${y}) rotate(${turn}) scale(.72 1)`,
      lit(lamp, 2, oval(0, 0, s, s, '#b8742c')),
      oval(
        0,
        0,
        s * 0.84,
        s * 0.84,
        radial(s * 0.3, -s * 0.3, s * 1.3, [0, light(c, 0.5)], [0.5, c], [1, dark(c, 0.5)]),
      ),
      many(8, i =>
        line(
          `M${Math.cos(i * 0.785) * s * 0.3} ${Math.sin(i * 0.785) * s * 0.3}L${Math.cos(i * 0.785) * s * 0.78} ${Math.sin(i * 0.785) * s * 0.78}`,
          '#ffd98a',
          s * 0.06,
        ),
      ),
      oval(0, 0, s * 0.26, s * 0.26, '#ffd98a'),
      oval(s * 0.06, -s * 0.06, s * 0.12, s * 0.12, '#fffbe0'),
    )
  const soldier = (x: number, y: number, h: number, flip: boolean, c: string) =>
    actor(
      x,
      y,
      h,
      {
        lean: -9,
        arms: [
          [60, 96],
          [-20, -40],
        ],
        legs: [
          [-30, -12],
          [22, 8],
        ],
      },
      {
        view: 'side',
        flip,
        lamp,
        skin: '#c88a64',
        mood: 'shock',
        sleeves: 'short',
        top: '#8a5a34',
        legs: '#c88a64',
        skirt: [c, 16, 9],
        chest: line('M-5 8H5M-5 16H5M-5 24H5', '#5a3420', 0.8),
        hat:
          shape(soft('-7,-1 -7.4,-7 0,-10.6 6.4,-8 6.6,-3! 3,-2 3.4,6! -0.4,4 -1,0!'), '#c88a3a') +
          shape(soft('5,-11! 0,-17 -8,-14 -11,-4 -9,4! -7,-3 -4,-8 0,-10.6'), c),
      },
    )
  // The ring: a flat hoop with an edge like a razor, seen from below as it flies by.
  const ring = (w: number, h: number, turn: number) =>
    group(
      `rotate(${turn})`,
      lit(
        { ...lamp, rim: '#ffffff' },
        2.4,
        shape(
          `M${-w} 0A${w} ${h} 0 1 1 ${w} 0A${w} ${h} 0 1 1 ${-w} 0ZM${-w * 0.7} ${h * 0.04}A${w * 0.7} ${h * 0.62} 0 1 0 ${w * 0.7} ${h * 0.04}A${w * 0.7} ${h * 0.62} 0 1 0 ${-w * 0.7} ${h * 0.04}Z`,
          linear(
            -w,
            -h,
            w,
            h,
            [0, '#8aa4c8'],
            [0.3, '#f4faff'],
            [0.5, '#8fa8cc'],
            [0.7, '#ffffff'],
            [1, '#5a74a0'],
          ),
          'fill-rule="evenodd"',
        ),
      ),
      `<ellipse cx="0" cy="0" rx="${w * 0.86}" ry="${h * 0.83}" fill="none" stroke="#d8962c" stroke-width="${w * 0.05}"/>`,
      many(16, i => {
        const a = (i / 16) * 6.283
        return oval(
          Math.cos(a) * w * 0.86,
          Math.sin(a) * h * 0.83,
          w * 0.03,
          w * 0.024,
          i % 2 ? '#e8304a' : '#fff0b0',
        )
      }),
      `<ellipse cx="0" cy="0" rx="${w * 0.985}" ry="${h * 0.98}" fill="none" stroke="#ffffff" stroke-width="2.4"/>`,
    )
  const flash = (a: Pt, b: Pt, w: number) =>
    blur(5, line(`M${a}L${b}`, '#ffd05a', w * 3, 'opacity=".8"')) + line(`M${a}L${b}`, '#ffffff', w)
  const hand1: Pt = [572, 246]
  return (
    sky([0, '#2c5ab8'], [0.35, '#7a9ce0'], [0.6, '#ffc8a0'], [0.72, '#ffe6a8']) +
    glow(830, 300, 420, '#ffe08a', 0.9) +
    cloud(330, 120, 460, '#ffd8c8', '#8a8ad0', 5, 0.7) +
    cloud(800, 210, 300, '#fff0d0', '#d89aa8', 8, 0.7) +
    sea(352, '#f0b898', '#3a6ab0', '#fff6d0', 820, 4, 130) +
    ridge(9, 372, 60, '#7a7ab8', '#a88ab0', true) +
    // The temple hill.
    shape(
      soft('-20,420! 160,392 420,400 700,396 980,412! 980,560! -20,560!'),
      linear(0, 392, 0, 540, [0, '#d8a888'], [1, '#6a4464']),
    ) +
    [96, 250, 404].map((x, i) => column(x, 176 + i * 6, 412, 46, i === 1, marble)).join('') +
    shape('M50 140H470L482 160H44Z', light(marble, 0.1)) +
    shape('M44 160H482V168H44Z', dark(marble, 0.3)) +
    column(724, 168, 420, 62, true, marble) +
    column(872, 40, 432, 78, false, marble) +
    many(21, () => {
      const x = r() * 960,
        y = 420 + r() * 100,
        s = 8 + (y - 410) * 0.16 + r() * 10
      return (
        shape(
          `M${x - s} ${y}L${x - s * 0.8} ${y - s * 0.7}L${x + s * 0.5} ${y - s * 0.8}L${x + s} ${y}Z`,
          mix(marble, '#a87a88', r() * 0.6),
        ) +
        shape(
          `M${x - s} ${y}H${x + s}L${x + s * 0.6} ${y + s * 0.24}H${x - s * 0.9}Z`,
          '#5a3a5a',
          'opacity=".5"',
        )
      )
    }) +
    // An attacker hides behind his shield; two more shields lean on the temple.
    soldier(700, 440, 214, true, '#c8303a') +
    shield(hits[0]![0] - 8, hits[0]![1] + 6, 52, '#c8303a', -8) +
    shield(hits[1]![0] + 6, hits[1]![1] - 4, 46, '#2a6ab8', 10) +
    shield(hits[2]![0], hits[2]![1] - 4, 44, '#3a9a6a', 14) +
    flash(hand1, hits[0]!, 3) +
    flash(hits[0]!, hits[1]!, 4) +
    flash(hits[1]!, hits[2]!, 5) +
    flash(hits[2]!, hits[3]!, 7) +
    hits
      .slice(0, 3)
      .map(
        ([x, y]) =>
          glow(x, y, 70, '#fff0b0', 1) +
          spark(x, y, 40) +
          many(9, i =>
            line(
              `M${x + Math.cos(i * 0.7) * 22} ${y + Math.sin(i * 0.7) * 22}l${Math.cos(i * 0.7) * 16} ${Math.sin(i * 0.7) * 16}`,
              '#ffe08a',
              2.4,
            ),
          ),
      )
      .join('') +
    // She, still in the swing of the throw.
    blur(10, oval(480, 524, 120, 11, '#3a1c3c', 'opacity=".6"')) +
    actor(
      486,
      526,
      404,
      {
        lean: 6,
        nod: -6,
        arms: [
          [-70, -118],
          [76, 62],
        ],
        legs: [
          [-36, -20],
          [42, 2],
        ],
      },
      {
        view: 'side',
        lamp,
        skin: '#e0a078',
        hair: '#1c141c',
        style: 'long',
        mood: 'calm',
        sleeves: 'short',
        top: '#4a2a20',
        legs: '#e0a078',
        shoes: '#5a3020',
        boots: '#5a3020',
        waist: 0.84,
        skirt: ['#4a2a20', 13, 9],
        behind: shape(soft('-2,-10 -9,-4 -16,6 -19,18 -11,16 -6,10 -2,4'), '#1c141c'),
        chest:
          shape(soft('-4,4 0,2 5,5 7,11 4,15 -1,13'), '#d8962c') +
          line('M1 5Q5 7 3 12Q0 12 1.4 9M-5 17Q0 22 5.4 17M-4 25Q0 21 5 26', '#ffd98a', 1) +
          shape(soft('-6,2 -1,-0.6 4,1.6 3,5 -5,6'), '#c88a2c') +
          line('M-6 33L-5 44M-3 33L-2.6 45M0 33V45M3 33L3.4 45M6 33L6.4 44', '#d8962c', 1.4),
        // Fringe, and boots and guards in bronze come on top.
        hat: shape(soft('6,-2.4! 5.6,-6 2,-9 -2,-9.4 -5,-7 0,-5!'), '#1c141c'),
      },
    ) +
    // The ring passes close by, still singing.
    blur(9, line('M372 108Q300 130 226 224', '#ffe9b0', 30, 'opacity=".45"')) +
    group('translate(190 300)', glow(0, 0, 220, '#dff0ff', 0.5), ring(158, 66, -24)) +
    spark(318, 238, 44) +
    line('M350 300Q330 356 262 386M372 276Q366 326 330 366', '#ffffff', 2.4, 'opacity=".7"') +
    vignette(0.38, '#1c1048')
  )
}
