import { type Lamp, lit } from '../actors.ts'
import {
  blur,
  clip,
  dark,
  dice,
  glow,
  group,
  line,
  linear,
  oval,
  points,
  radial,
  rect,
  ribbon,
  shape,
  soft,
  vignette,
  W,
} from '../kit.ts'
import { scatter, spark } from '../toon.ts'

const gold: Lamp = { from: [0.1, -1], rim: '#fff3b0', shade: '#4a1a4a', edge: 0.95, depth: 0.5 }

/** A rose shines under a glass bell; behind it a horned giant and a woman in a golden gown waltz through a candlelit hall. */
export default function roseAndWaltz(): string {
  const r = dice(9)
  // ---- the hall: windows full of stars between columns, a floor like a mirror ----
  const window_ = (x: number, w: number) => {
    const d = `M${x - w} 350V150Q${x - w} 60 ${x} 48Q${x + w} 60 ${x + w} 150V350Z`
    return (
      shape(d, linear(0, 48, 0, 350, [0, '#1a1f6a'], [1, '#5a5ad0'])) +
      clip(
        d,
        scatter(x, 22, q => oval(x - w + q() * w * 2, 50 + q() * 230, 1.4, 1.4, '#fff')),
        shape(
          `M${x - w} 350V310Q${x - w * 0.4} 290 ${x} 314Q${x + w * 0.5} 296 ${x + w} 310V350Z`,
          '#2a2f7a',
        ),
      ) +
      line(d, '#c87a34', 9) +
      line(d, '#ffd87a', 4) +
      line(`M${x} 48V350M${x - w} 150H${x + w}M${x - w} 250H${x + w}`, '#f0b050', 3.4)
    )
  }
  const column = (x: number) =>
    rect(
      x - 16,
      60,
      32,
      300,
      linear(x - 16, 0, x + 16, 0, [0, '#c8743a'], [0.35, '#fff0b8'], [0.6, '#f4b85a'], [1, '#9a4a3a']),
    ) +
    shape(`M${x - 26} 46H${x + 26}L${x + 18} 66H${x - 18}ZM${x - 24} 366H${x + 24}V352H${x - 24}Z`, '#ffe08a')
  const hall =
    rect(0, 0, W, 366, linear(0, 0, 0, 366, [0, '#8a3a4a'], [0.5, '#e0884a'], [1, '#f8c070'])) +
    [150, 350, 550, 750, 930].map(x => window_(x, 58)).join('') +
    [50, 250, 450, 650, 850].map(column).join('') +
    rect(0, 0, W, 40, linear(0, 0, 0, 40, [0, '#6a2a48'], [1, '#c8703f'])) +
    rect(0, 38, W, 6, '#ffe08a') +
    rect(0, 362, W, 180, linear(0, 362, 0, 540, [0, '#ffdc8a'], [0.4, '#e8924a'], [1, '#6a2a48'])) +
    [150, 350, 550, 750, 930]
      .map(x =>
        shape(
          `M${x - 46} 366H${x + 46}L${x + (x - 480) * 0.34 + 60} 540H${x + (x - 480) * 0.34 - 60}Z`,
          linear(0, 366, 0, 500, [0, '#7a6ad8', 0.5], [1, '#7a6ad8', 0]),
        ),
      )
      .join('') +
    line(
      Array.from({ length: 13 }, (_, i) => `M${480 + (i - 6) * 84} 366L${480 + (i - 6) * 190} 540`).join('') +
        'M0 392H960M0 430H960M0 486H960',
      '#a8502f',
      2,
      'opacity=".35"',
    )

  const chandelier =
    line('M0-60V0', '#a8602f', 4) +
    glow(0, 40, 250, '#fff0a8', 0.95) +
    [
      [150, 46, 11],
      [96, 10, 7],
      [46, -22, 5],
    ]
      .map(
        ([w, y, n]) =>
          line(`M${-w!} ${y}Q0 ${y! + w! * 0.34} ${w} ${y}`, '#b5602a', 7) +
          line(`M${-w!} ${y}Q0 ${y! + w! * 0.34} ${w} ${y}`, '#ffd86a', 3.4) +
          line(
            `M${-w!} ${y}Q${-w! * 0.4} ${y! - 20} 0 ${y! - 44}Q${w! * 0.4} ${y! - 20} ${w} ${y}`,
            '#e8a03a',
            3,
          ) +
          Array.from({ length: n! }, (_, i) => {
            const t = i / (n! - 1),
              x = -w! + t * w! * 2,
              cy = y! + Math.sin(t * Math.PI) * w! * 0.17
            return (
              rect(x - 3, cy - 17, 6, 16, '#fffbe8') +
              oval(x, cy - 23, 4, 7, '#fff6a0') +
              oval(x, cy - 22, 2, 4, '#ffffff') +
              oval(x, cy + 10, 3.4, 6, '#e8fbff', 'opacity=".9"')
            )
          }).join(''),
      )
      .join('')

  // ---- the dancers ----
  const fur = '#7a4a34',
    coat = '#a83a6a'
  const beast =
    lit(
      gold,
      3,
      shape(ribbon(points('-30,-92 -34,-50 -26,-6'), [36, 30, 24], 14, true), '#2f2a5a') +
        shape(soft('-44,4! -42,-10 -14,-10 0,4!'), fur),
      shape(ribbon(points('4,-92 10,-50 4,-6'), [36, 30, 24], 14, true), '#3a3468') +
        shape(soft('-10,6! -8,-10 20,-10 34,6!'), fur),
      shape(
        soft(
          '-46,-190 -20,-212 16,-210 38,-186 40,-140 26,-90! 0,-84 -14,-40 -44,-18! -60,-30 -50,-90 -58,-150',
        ),
        linear(-50, 0, 40, 0, [0, '#5a1f4a'], [0.6, coat], [1, '#e0708a']),
      ),
      line('M-50-26Q-36-70-26-96M26-92Q38-140 32-180', '#ffd86a', 4),
      shape(
        soft(
          '-34,-204 -44,-240 -24,-268 6,-272 30,-258 36,-240 50,-230 50,-216 30,-206 30,-188 4,-180 -18,-184',
        ),
        fur,
      ),
      shape(soft('-34,-204 -46,-232 -34,-262 -12,-270 -8,-240 -2,-206 -8,-176 -26,-174'), dark(fur, 0.25)),
      shape(soft('8,-194 22,-198 34,-190 30,-168 14,-160 2,-174'), '#fff6e8'),
      shape(ribbon(points('-16,-262 -34,-282 -24,-304 -10,-300'), [14, 11, 7, 2], 16), '#f0d8b0') +
        shape(ribbon(points('10,-268 2,-292 16,-310 28,-302'), [14, 11, 7, 2], 16), '#fff0c8'),
    ) +
    oval(26, -240, 3.4, 4, '#2a3a8a') +
    line('M16-250L34-248', '#4a2a24', 5) +
    line('M48-218Q40-212 32-214', '#4a2a24', 3) +
    shape('M40-216l3-9l4 8Z', '#fff')
  const gown = '#ffc83a'
  const woman =
    lit(
      gold,
      3,
      shape(
        soft('-14,-104 14,-104 34,-72 68,-20 84,10! 40,18 0,8 -40,18 -78,10! -60,-26 -32,-72'),
        linear(-80, 0, 84, 0, [0, '#fff0a0'], [0.5, gown], [1, '#d8782f']),
      ),
      ...[-62, -30, 2, 34].map((x, i) =>
        shape(
          soft(
            `${x - 4},${-28 + (i % 2) * 6} ${x + 16},${-14 + (i % 2) * 6} ${x + 34},${-28 + (i % 2) * 6} ${x + 30},${-10 + (i % 2) * 6} ${x + 14},${-4 + (i % 2) * 6} ${x - 2},${-14 + (i % 2) * 6}`,
          ),
          '#ffe68a',
        ),
      ),
      shape(soft('-15,-152! -16,-126 -12,-100! 12,-100! 15,-126 14,-152! 0,-146'), gown),
      shape(soft('-6,-176 8,-176 10,-160 18,-152 14,-144 -14,-144 -18,-152 -8,-160'), '#f8cca8'),
      shape(soft('-20,-156 -10,-150 10,-150 22,-156 22,-142 0,-138 -20,-142'), '#ffe68a'),
      shape(soft('-14,-178 -18,-184 -14,-198 0,-204 12,-196 12,-178 2,-170 -8,-170'), '#f8cca8'),
      shape(
        soft('-12,-196 -4,-210 10,-210 20,-196 20,-180 28,-160 26,-136 16,-134 12,-156 8,-176 4,-190'),
        '#7a3f28',
      ),
      oval(8, -208, 9, 8, '#8a4a30'),
      oval(8, -200, 7, 2.6, '#ffd86a'),
    ) +
    oval(-9, -186, 1.8, 2.6, '#3a2030') +
    line('M-14-176Q-10-174-7-177', '#c83a4a', 2.2) +
    line('M-24 10Q-16-40-4-92M30 12Q22-40 6-92', '#d8882f', 2.4, 'opacity=".6"')
  const couple =
    shape(soft('-150,8 -60,-2 80,-2 170,10 70,20 -70,20'), '#6a2040', 'opacity=".45"') +
    group('translate(-44 4)', beast) +
    group('translate(58 6)', woman) +
    // Hands: his at her waist, hers on his shoulder, two stretched out to the side.
    lit(
      gold,
      2.6,
      oval(-44, -178, 18, 18, coat),
      shape(ribbon(points('-44,-178 -2,-142 44,-116'), [36, 28, 20], 14, true), coat),
      shape(soft('38,-124 56,-120 60,-110 46,-104 36,-108'), fur),
    ) +
    lit(
      gold,
      2.2,
      oval(54, -144, 7, 7, '#ffe68a'),
      shape(ribbon(points('54,-144 24,-160 -14,-188'), [14, 11, 8], 12, true), '#ffe68a'),
      oval(-18, -190, 7, 6, '#f8cca8'),
    )

  // ---- the rose ----
  const petal = (d: string, c: string) => shape(soft(d), c)
  const rose =
    line('M0 150Q-10 80 4 10Q8-20 0-50', '#2f7a4a', 7) +
    line('M-3 148Q-12 80 1 12', '#8ad06a', 2) +
    shape(soft('2,50 26,22 58,20 60,28! 44,52 18,60'), '#3f9a54') +
    shape(soft('-4,90 -32,60 -60,64 -62,72! -40,92 -14,98'), '#2f8a4e') +
    line('M4 54L54 26M-6 92L-56 70', '#a8e07a', 2) +
    lit(
      { ...gold, from: [0.4, -0.9], rim: '#ffe0ee', shade: '#6a0a4a' },
      3,
      petal('-44,-70 -60,-100 -40,-116 -16,-84 -4,-46', '#e0305a') +
        petal('44,-70 60,-102 42,-118 16,-84 4,-46', '#d0285a') +
        petal('-40,-66 -48,-108 -22,-138 14,-140 42,-118 44,-72 20,-44 -16,-42', '#f0406a') +
        petal('-30,-90 -22,-132 8,-148 32,-128 30,-94 4,-84', '#c81f50') +
        petal('-20,-100 -10,-134 12,-142 24,-120 14,-96', '#f0406a') +
        petal('-8,-108 0,-130 14,-130 16,-114 4,-100', '#a8143f') +
        petal('-48,-74 -34,-98 -4,-84 8,-54 -8,-38 -34,-46', '#ff5a80') +
        petal('48,-74 36,-100 8,-84 -2,-54 12,-38 36,-46', '#f8487a'),
    ) +
    line('M-40-76Q-20-84 4-58M40-78Q22-84 4-60', '#ffb0c8', 2.4, 'opacity=".8"')
  const bell = soft('-112,178! -112,-60 -96,-140 -50,-190 0,-204 50,-190 96,-140 112,-60 112,178!')
  const glass =
    glow(0, -60, 230, '#ff5a9a', 0.85) +
    shape(bell, radial(0, -60, 260, [0, '#ffd0e4', 0.35], [0.7, '#ff9ac4', 0.12], [1, '#ffffff', 0.4])) +
    rose +
    [
      [-60, 160, 20],
      [34, 166, -12],
      [70, 156, 30],
      [-16, 170, 8],
    ]
      .map(([x, y, a]) =>
        group(
          `translate(${x} ${y}) rotate(${a})`,
          shape(soft('-16,0 -6,-9 12,-7 17,2 4,7'), '#f0406a'),
          line('M-12-1Q0-7 13-2', '#ffb0c8', 1.6),
        ),
      )
      .join('') +
    group('translate(44 40) rotate(40)', shape(soft('-14,0 -6,-10 10,-8 15,2 4,8'), '#ff5a80')) +
    scatter(5, 34, q =>
      spark(-90 + q() * 180, -150 + q() * 300, 2 + q() ** 2 * 9, q() < 0.5 ? '#ffffff' : '#ffc8e4'),
    ) +
    line(bell, '#ffffff', 3, 'opacity=".8"') +
    shape(
      soft('-94,110 -96,-50 -80,-130 -44,-174 -56,-140 -74,-100 -80,-40 -80,110'),
      '#ffffff',
      'opacity=".5"',
    ) +
    shape(soft('88,60 92,-30 84,-90 96,-40 98,60'), '#ffffff', 'opacity=".5"') +
    oval(0, -212, 12, 12, radial(-4, -216, 14, [0, '#ffffff'], [1, '#e8a0c8']))

  return (
    hall +
    group('translate(690 66) scale(1.05)', chandelier) +
    group('translate(690 452) scale(1.06)', couple) +
    blur(
      3,
      scatter(14, 40, () => oval(r() * W, r() * 480, 2 + r() * 2, 2 + r() * 2, '#fff6c8', 'opacity=".7"')),
    ) +
    // A heavy curtain and the small table in the half-dark.
    shape(
      soft('-20,-20! 150,-20! 120,90 70,200 50,340 90,560! -20,560!'),
      linear(0, 0, 140, 0, [0, '#2a0f3a'], [0.8, '#8a1f4a'], [1, '#f06a5a']),
    ) +
    line('M40-10Q50 160 14 300T30 560M90-10Q84 110 44 220', '#2a0f3a', 7, 'opacity=".5"') +
    group(
      'translate(292 304)',
      shape(
        soft('-158,196! 158,196! 190,270! -190,270!'),
        linear(0, 196, 0, 250, [0, '#5a2f8a'], [1, '#1f1040']),
      ),
      oval(0, 192, 164, 24, '#7a4ab0'),
      oval(0, 189, 158, 20, radial(0, 186, 150, [0, '#ffb0d8'], [0.6, '#a85ac8'], [1, '#6a3fa8'])),
      oval(0, 180, 118, 15, '#ffd86a'),
      oval(0, 177, 113, 12, '#8a3f6a'),
      glass,
    ) +
    vignette(0.5, '#1f0830')
  )
}
