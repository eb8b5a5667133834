import { hats, type Lamp, lit, pose } from '../actors.ts'
import { figure } from '../figure.ts'
import {
  blur,
  cloud,
  glow,
  group,
  line,
  linear,
  many,
  mix,
  oval,
  rect,
  shape,
  sky,
  soft,
  stars,
  vignette,
} from '../kit.ts'

/** Cold pink dawn, seen from the foot of the steps: a man in grey tracksuit and woollen cap has run up to the museum and throws up his fists over the waking city. */
export default function topOfTheSteps(): string {
  const lamp: Lamp = { from: [-0.8, -0.6], rim: '#ffe6c8', shade: '#2a2258', depth: 0.55, edge: 1 }
  // Steps grow towards us: a shaded riser under a bright edge.
  const top = 322,
    count = 15
  const edge = (i: number) => top + 218 * (i / count) ** 1.45
  const half = (y: number) => 232 + (y - top) * 1.06
  const steps = many(count, i => {
    const y = edge(i),
      n = edge(i + 1),
      t = i / count,
      h = n - y,
      a = 480 - half(y),
      w = half(y) * 2
    return (
      rect(
        a,
        y,
        w,
        h + 1,
        linear(
          a,
          0,
          a + w,
          0,
          [0, mix('#ffc8bc', '#dc9cb0', t)],
          [0.4, mix('#d8a0b8', '#a47cb0', t)],
          [1, mix('#9480b4', '#5a488a', t)],
        ),
      ) +
      rect(a, y, w, 1.4 + h * 0.12, '#fff0e0') +
      rect(a, y + 1.4 + h * 0.12, w, h * 0.2, '#4a3470', 'opacity=".45"') +
      line(
        many(11, k => `M${a + ((k + (i % 2) * 0.5 + 0.2) * w) / 11} ${y + h * 0.35}V${n}`),
        '#5a4080',
        1.2,
        'opacity=".4"',
      )
    )
  })
  // Broad stone cheeks run down on both sides, lawn beyond them.
  const cheek = (s: 1 | -1) => {
    const x = (y: number, out: number) => 480 + s * (half(y) + out * (0.5 + (y - top) / 160))
    return (
      shape(
        `M${480 + s * 232} ${top}H${480 + s * 520}V540H${x(540, 0)}Z`,
        linear(0, top, 0, 540, [0, '#a89ab0'], [1, '#4a5a7e']),
      ) +
      shape(
        `M${x(top, -4)} ${top - 6}H${x(top, 50)}L${x(540, 50)} 540H${x(540, -4)}Z`,
        linear(480, 0, 480 + s * 480, 0, s < 0 ? [0, '#e8b0b8'] : [0, '#a080ac'], [1, '#7a5c98']),
      ) +
      line(`M${x(top, -4)} ${top - 6}L${x(540, -4)} 540`, '#ffeedc', 3)
    )
  }
  const column = (x: number) =>
    rect(x, 186, 22, 132, linear(x, 0, x + 22, 0, [0, '#ffe0cc'], [0.4, '#d8a0b0'], [1, '#6a5494'])) +
    many(3, i => line(`M${x + 6 + i * 5} 190V314`, '#6a5494', 1, 'opacity=".45"')) +
    rect(x - 4, 180, 30, 8, '#ffe0d0') +
    rect(x - 4, 312, 30, 8, '#e8b8bc')
  const temple = (x: number, w: number, n: number) =>
    rect(x, 182, w, 138, '#5a4688') +
    many(n, i => column(x + 6 + (i * (w - 34)) / (n - 1))) +
    lit(
      lamp,
      1.6,
      rect(x - 8, 160, w + 16, 22, '#d8a4b4'),
      shape(`M${x - 12} 160H${x + w + 12}L${x + w / 2} ${160 - w * 0.2}Z`, '#e0acb4'),
    ) +
    shape(`M${x + 12} 155H${x + w - 12}L${x + w / 2} ${165 - w * 0.2}Z`, '#a47aa4') +
    many(7, i =>
      oval(x + w / 2 + (i - 3) * w * 0.09, 152, 4, w * 0.05 - Math.abs(i - 3) * w * 0.011, '#e8b4b8'),
    )
  const lantern = (x: number, y: number, k: number) =>
    group(
      `translate(${x} ${y}) scale(${k})`,
      lit(lamp, 2.4, shape('M-26 0L-20-46H20L26 0Z', '#a880ac'), rect(-28, -56, 56, 12, '#d8a8b8')),
      line('M0-56V-120', '#3a2c62', 7),
      glow(0, -136, 74, '#ffdc9a', 0.9),
      shape('M-13-120L-17-150H17L13-120Z', '#fff3cc'),
      line('M-13-120L-17-150H17L13-120ZM0-150V-162', '#3a2c62', 4),
    )
  const dove = (x: number, y: number, k: number, up: boolean, c: string) =>
    group(
      `translate(${x} ${y}) scale(${k})`,
      shape(soft('-26,4! -12,-3 6,-5 16,-9 22,-7! 24,-4 14,3 -4,7 -14,6! -24,11! '), c),
      shape(
        soft(up ? '-8,-3 -14,-22 -26,-34! -4,-28 8,-14 8,-3' : '-8,1 -16,16 -22,30! -4,22 6,10 8,1'),
        mix(c, '#8a7ac0', 0.25),
      ),
      shape('M22-7L28-5L22-4Z', '#ffb45a'),
    )
  const breath = blur(
    5,
    ...many(
      5,
      i =>
        `${oval(500 + i * 13, 100 - i * 5, 8 + i * 4, 6 + i * 3, '#fffaf4', `opacity="${0.65 - i * 0.11}"`)}|`,
    ).split('|'),
  )
  return (
    sky([0, '#5666b4'], [0.2, '#a48ac8'], [0.4, '#f4a4b4'], [0.58, '#ffd8b8']) +
    stars(3, 24, 90) +
    glow(470, 250, 400, '#ffe9c8', 0.95) +
    cloud(160, 120, 300, '#ffc4c8', '#a88ac4', 4, 0.65) +
    cloud(810, 90, 330, '#f4b4c4', '#9884c2', 9, 0.65) +
    many(6, i => oval(220 + i * 110, 150 + ((i * 29) % 46), 150, 3.4, '#fff0e0', 'opacity=".5"')) +
    // The museum: a temple on each side, a court of columns between them.
    rect(180, 232, 600, 90, '#6a5494') +
    many(13, i =>
      rect(
        196 + i * 46,
        238,
        12,
        82,
        linear(196 + i * 46, 0, 208 + i * 46, 0, [0, '#f8ccc0'], [1, '#8a6aa4']),
      ),
    ) +
    rect(180, 222, 600, 14, '#e0b0b8') +
    glow(480, 250, 190, '#ffeccc', 0.8) +
    temple(24, 196, 6) +
    temple(740, 196, 6) +
    cheek(-1) +
    cheek(1) +
    steps +
    shape(soft('466,326! 500,326! 610,372 720,420! 650,428! 550,372'), '#3a2c6a', 'opacity=".3"') +
    lantern(168, 396, 0.9) +
    lantern(792, 396, 0.9) +
    figure(474, 328, 262, pose(0, [-134, -168], [138, 170], [-13, -5], [14, 6], -6), {
      lamp,
      skin: '#e8a684',
      hair: '#2c2034',
      mood: 'smile',
      turn: -0.3,
      top: '#aeb0c4',
      legs: '#9c9eb6',
      shoes: '#2c2438',
      bulk: 1.3,
      hat: hats.wool('#2f3a62'),
      chest:
        shape(soft('-5,-1 0,1.6 5,-1 6,3 0,7 -6,3'), '#8c8ea6') +
        line('M-1.4 5V13M1.4 5V12', '#f4f4fa', 0.7) +
        shape(soft('-3,9! 3,9! 3.6,16 1.6,22! 0,20 -1.6,22! -3.6,16'), '#7c7e9c', 'opacity=".55"') +
        line('M-7.4 31H7.4', '#7c7e98', 2),
    }) +
    breath +
    dove(300, 250, 1, true, '#ffffff') +
    dove(236, 330, 1.3, false, '#f4eaf4') +
    dove(640, 226, 0.9, false, '#ffffff') +
    dove(712, 316, 1.25, true, '#f4eaf4') +
    dove(350, 160, 0.7, false, '#fff6ee') +
    dove(590, 130, 0.66, true, '#fff6ee') +
    dove(180, 420, 1.7, true, '#ffffff') +
    dove(770, 428, 1.6, false, '#fffaf6') +
    vignette(0.4, '#221850')
  )
}
