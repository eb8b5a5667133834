import type { Lamp } from '../actors.ts'
import { hand } from '../bodies.ts'
import { haze, round } from '../form.ts'
import {
  birds,
  blur,
  dice,
  fog,
  foliage,
  glow,
  group,
  line,
  linear,
  many,
  oval,
  radial,
  rect,
  ridge,
  shape,
  sky,
  soft,
  vignette,
} from '../kit.ts'
import { rough } from '../surface.ts'

/** Close view in golden evening light: a hand with a bronze bracer glides over ripe ears of wheat; beyond the field a stone house with cypresses, where somebody waits. */
export default function homeward(): string {
  const r = dice(20),
    sun = { from: 320, sun: '#fff0b0', shade: '#4a1c20', lit: 0.95, dim: 0.85 },
    lamp: Lamp = { from: [0.7, -0.72], rim: '#fff0b0', shade: '#5c2420', depth: 0.6, edge: 0.95 }
  /** An ear of wheat on its stalk; the tip leans by `bend`. */
  const ear = (x: number, y: number, k: number, bend: number, c: string, dim: string) =>
    line(`M${x} ${y}Q${x - bend * 12} ${y + 120 * k} ${x - bend * 26} ${y + 340 * k}`, dim, 3.4 * k) +
    group(
      `translate(${x} ${y}) rotate(${bend * 16}) scale(${k})`,
      line(
        many(8, i => `M${i % 2 ? 5 : -5} ${-12 - i * 9}L${(i % 2 ? 1 : -1) * (16 + i * 2)} ${-58 - i * 11}`),
        c,
        1.3,
      ),
      many(8, i =>
        [-1, 1]
          .map(s =>
            group(
              `translate(${s * 5.4} ${-i * 10}) rotate(${s * 24})`,
              oval(0, 0, 5.4, 11, linear(-5, 0, 5, 0, [0, dim], [0.6, c], [1, '#fff4c0'])),
            ),
          )
          .join(''),
      ),
      oval(0, -84, 4.4, 11, c),
    )
  const row = (count: number, y: number, k: number, c: string, dim: string, sway = 0.5) =>
    many(count, i =>
      ear(
        ((i + r()) * 1000) / count - 20,
        y + r() * 26 * k - 12 * k,
        k * (0.85 + r() * 0.3),
        sway + r() * 0.7,
        c,
        dim,
      ),
    )
  const cypress = (x: number, y: number, h: number) =>
    round(
      sun,
      h * 0.06,
      rough(
        { grain: [9, 24], height: 0.7, seed: x },
        shape(
          soft(
            `${x},${y - h}! ${x + h * 0.09},${y - h * 0.6} ${x + h * 0.1},${y - h * 0.2} ${x + h * 0.03},${y} ${x - h * 0.03},${y} ${x - h * 0.1},${y - h * 0.2} ${x - h * 0.09},${y - h * 0.6}`,
          ),
          '#4c5a3c',
        ),
      ),
    )
  const house =
    round(
      sun,
      5,
      rough(
        { grain: 20, height: 0.4, seed: 3 },
        shape('M612 268V214H734V268Z', '#e0b890'),
        shape('M734 268V234H796V268Z', '#d8ac84'),
      ),
    ) +
    round(
      sun,
      4,
      shape('M602 218L624 188H724L746 218Z', '#c86c44'),
      shape('M728 238L742 218H792L806 238Z', '#b85c3c'),
    ) +
    line('M612 212H738M618 204H732M622 196H728', '#8a3c30', 1.4, 'opacity=".6"') +
    [630, 658, 708].map(x => rect(x, 230, 9, 13, '#5a2c30')).join('') +
    shape('M680 268V244Q680 236 687 236T694 244V268Z', '#5a2c30') +
    shape('M756 268V254Q764 244 772 254V268Z', '#5a2c30') +
    // Two small figures at the gate.
    shape('M566 268L569 252Q572 246 575 252L578 268Z', '#f4e4d0') +
    oval(572, 246, 3.4, 4, '#8a4c38') +
    shape('M584 268L586 258Q588 254 590 258L592 268Z', '#e8c4a0') +
    oval(588, 253, 2.6, 3, '#8a4c38')
  // ---- the arm comes from the upper left, the palm brushes the ears ----
  const arm =
    round(
      sun,
      32,
      shape(
        soft('-60,120! 60,150 180,196 280,232 330,252 316,322 260,326 150,304 40,288 -60,290!'),
        '#c88c64',
      ),
    ) +
    // Tunic sleeve, bracer of leather and bronze.
    round(sun, 26, shape(soft('-60,80! 30,106 84,140 92,220 70,300 20,316 -60,330!'), '#7a2c30')) +
    line('M-20 110Q20 200-10 310M30 120Q64 210 36 310', '#4a1420', 5, 'opacity=".6"') +
    round(
      sun,
      16,
      rough(
        { grain: 26, height: 0.4, seed: 5 },
        shape(soft('140,170! 290,226! 300,250 276,330! 140,312! 128,250'), '#7a4a30'),
      ),
    ) +
    round(
      sun,
      6,
      shape(soft('160,196! 278,238! 270,262 156,232!'), '#e8b450'),
      shape(soft('152,262! 266,286! 262,308 150,290!'), '#e8b450'),
    ) +
    [
      [176, 212],
      [216, 226],
      [256, 240],
      [170, 276],
      [212, 284],
      [250, 292],
    ]
      .map(([x, y]) => round(sun, 2, oval(x!, y!, 4.6, 4.6, '#fff0b0')))
      .join('') +
    group(
      'translate(304 286) rotate(12) scale(2.1)',
      hand(lamp, '#d0946c', {
        fingers: [
          [-6, 9],
          [0, 10],
          [6, 11],
          [14, 12],
        ],
        thumb: [30, 12],
      }),
    )
  return (
    sky([0, '#e8784c'], [0.26, '#ffb060'], [0.5, '#ffe0a0'], [1, '#c87c3c']) +
    glow(846, 190, 470, '#fff6d0', 0.95) +
    oval(846, 196, 52, 52, radial(846, 190, 56, [0, '#ffffff'], [1, '#fff2b8'])) +
    [0, 1, 2, 3].map(i => haze(260 + i * 190, 70 + (i % 2) * 60, 240, 16, '#fff0c0', 0.7)).join('') +
    birds(4, 470, 150, 190, 6, '#8a4434') +
    ridge(6, 252, 66, '#d88c68', '#e8b080') +
    ridge(11, 266, 34, '#b8745c', '#e0a070') +
    fog(256, 30, '#fff0c0', 0.6) +
    foliage(560, 262, 30, 12, '#8c9a50', 3) +
    foliage(822, 264, 34, 12, '#8c9a50', 5) +
    cypress(590, 270, 96) +
    house +
    cypress(816, 270, 120) +
    cypress(842, 272, 84) +
    cypress(540, 270, 66) +
    shape('M0 262H960V540H0Z', linear(0, 262, 0, 540, [0, '#ffdc8c'], [0.4, '#e0a048'], [1, '#6a3420'])) +
    shape(
      soft('640,268! 700,268! 640,300 700,340 560,400 440,540! 250,540! 420,400 600,330 590,296'),
      '#f4d8a0',
      'opacity=".55"',
    ) +
    row(90, 276, 0.13, '#ffe8a0', '#d89c48', 0.2) +
    row(70, 300, 0.22, '#ffe090', '#c88c40', 0.3) +
    row(46, 336, 0.36, '#ffd880', '#b87838') +
    fog(350, 60, '#ffe0a0', 0.22) +
    row(26, 386, 0.6, '#ffd070', '#a86830') +
    blur(9, haze(470, 440, 260, 50, '#4a1c18', 0.5)) +
    row(12, 430, 0.9, '#f8c45c', '#985828') +
    arm +
    // Ears that bend under the fingers and in front of them.
    [
      [330, 452, 1.1, 0.5],
      [394, 430, 1.15, 1],
      [452, 442, 1.2, 1.5],
      [520, 452, 1.2, 1.9],
      [588, 430, 1.15, 1.5],
      [250, 470, 1.2, 0.3],
    ]
      .map(([x, y, k, b]) => ear(x!, y!, k!, b!, '#ffd468', '#a8622c'))
      .join('') +
    [
      [40, 480, 1.5, 0.6],
      [140, 500, 1.4, 0.3],
      [700, 470, 1.5, 0.9],
      [800, 490, 1.6, 0.5],
      [900, 462, 1.5, 0.8],
    ]
      .map(([x, y, k, b]) => ear(x!, y!, k!, b!, '#f0b44c', '#7a4020'))
      .join('') +
    many(50, () => {
      const s = 1 + r() * 2.4
      return oval(r() * 960, 120 + r() * 380, s, s, '#fff6d0', `opacity="${(0.4 + r() * 0.6).toFixed(2)}"`)
    }) +
    vignette(0.42, '#3a1010')
  )
}
