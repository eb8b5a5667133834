import { type Lamp, lit } from '../actors.ts'
import { hairs, shag } from '../folk.ts'
import {
  blur,
  clip,
  dark,
  dice,
  glow,
  group,
  light,
  line,
  linear,
  many,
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

  // ---- the dancers: he turns his huge back to us, she leans into the turn and looks up at him ----
  const fur = '#6a4232',
    coat = '#3a3f86',
    silk = '#f6c8c0',
    skin = '#f4c8a4'
  const gown = soft(
    '26,-140! 58,-146 64,-120! 92,-80 140,-36 176,14! 140,26 96,18 52,28 6,18 -26,24! -8,-40 14,-96',
  )
  const woman =
    lit(
      gold,
      2.6,
      shape(gown, linear(-20, 0, 180, 0, [0, '#c8788a'], [0.5, silk], [1, '#fff0e0'])),
      shape(soft('28,-190! 54,-194 62,-160 58,-132! 26,-130! 24,-160'), silk),
      rect(34, -212, 13, 24, skin),
      shape(soft('18,-232 22,-252 42,-260 56,-246 54,-224 40,-208 26,-212'), skin),
      shape(
        soft('24,-250 40,-270 62,-264 72,-240 70,-206 84,-172 72,-150 60,-172 54,-204 54,-232 42,-248'),
        '#7a4430',
      ),
    ) +
    clip(
      gown,
      many(7, i =>
        line(
          `M${36 + i * 4} -140Q${20 + i * 18} -60 ${-20 + i * 32} 26`,
          i % 2 ? '#fff4ea' : '#b86a80',
          3,
          'opacity=".55"',
        ),
      ),
    ) +
    line('M-22 14Q20 4 52 18T128 16L172 6', '#fff6ec', 5, 'opacity=".8"') +
    oval(28, -235, 2, 2.8, '#3a2030') +
    line('M22-222Q27-219 31-222', '#c83a4a', 2.2) +
    oval(52, -258, 8, 4, '#ffd86a')
  const beast =
    lit(
      gold,
      2.8,
      shape(ribbon(points('-44,-90 -50,-46 -40,-6'), [38, 30, 24], 14, true), '#28264e'),
      shape(ribbon(points('-2,-90 8,-46 2,-6'), [38, 30, 24], 14, true), '#302e5a'),
      shape(soft('-62,4! -58,-12 -28,-12 -16,4!') + soft('-18,6! -14,-12 16,-12 28,6!'), fur),
      // The tails of his coat swing out with the turn.
      shape(
        soft(
          '-84,-196 -50,-222 10,-222 44,-196 50,-140 26,-84! 36,-30 12,-16! -8,-60 -24,-78! -50,-50 -92,-22! -104,-40 -76,-84 -88,-140',
        ),
        linear(-90, 0, 50, 0, [0, dark(coat, 0.4)], [0.6, coat], [1, '#7a86d8']),
      ),
    ) +
    line('M-22-214Q-20-140-24-80M-58-96Q-30-84 8-98', dark(coat, 0.5), 3, 'opacity=".7"') +
    line('M-102-38L-90-24M34-30L12-17', '#ffd86a', 4) +
    oval(-34, -92, 4, 4, '#ffd86a') +
    oval(-12, -91, 4, 4, '#ffd86a') +
    lit(
      gold,
      2.6,
      shape(ribbon(points('-54,-262 -82,-284 -84,-318 -62,-336'), [20, 16, 11, 2], 20), '#e8d0a8'),
      shape(ribbon(points('16,-264 42,-288 42,-322 20,-338'), [20, 16, 11, 2], 20), '#fff0cc'),
      shape(
        soft('-62,-232 -88,-240 -84,-258 -58,-252') + soft('22,-234 48,-242 44,-260 18,-254'),
        dark(fur, 0.1),
      ),
      shape(
        shag(
          '-74,-186 -76,-236 -54,-276 -20,-288 14,-276 36,-236 34,-186 10,-160 -20,-152 -50,-160',
          5,
          80,
          0.7,
        ),
        linear(-76, 0, 36, 0, [0, dark(fur, 0.4)], [0.6, fur], [1, light(fur, 0.2)]),
      ),
    ) +
    hairs(6, 40, [-62, -268, 84, 90], fur, 20, 3)
  const couple =
    blur(6, shape(soft('-150,8 -60,-4 100,-2 210,14 90,26 -70,24'), '#4a1438', 'opacity=".55"')) +
    // Joined hands, stretched out to the left.
    lit(gold, 2.2, shape(ribbon(points('30,-186 -60,-220 -150,-224'), [13, 11, 9], 20, true), skin)) +
    group('translate(38 0)', woman) +
    beast +
    lit(
      gold,
      2.6,
      shape(ribbon(points('-66,-190 -116,-186 -158,-214'), [44, 34, 24], 18, true), coat),
      shape(soft('-150,-226 -164,-238 -180,-232 -180,-214 -164,-206'), fur),
    ) +
    // Her hand on his shoulder, his paw on her back.
    lit(
      gold,
      2,
      shape(ribbon(points('86,-182 64,-206 26,-208'), [13, 11, 8], 14, true), skin),
      oval(22, -207, 8, 6, skin),
    ) +
    lit(
      gold,
      2.6,
      shape(ribbon(points('30,-190 84,-166 98,-140'), [42, 34, 26], 16, true), coat),
      shape(soft('86,-148 104,-152 112,-138 104,-122 86,-126'), fur),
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
    group('translate(676 456) scale(.98)', couple) +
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
