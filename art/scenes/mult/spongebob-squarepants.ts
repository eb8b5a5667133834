import { type Lamp, lit } from '../actors.ts'
import {
  beam,
  blob,
  clip,
  dark,
  glow,
  group,
  light,
  line,
  linear,
  many,
  oval,
  type Pt,
  points,
  radial,
  rect,
  ribbon,
  shape,
  sky,
  soft,
  vignette,
  W,
} from '../kit.ts'
import { blades, scatter } from '../toon.ts'

const sun: Lamp = { from: [-0.3, -0.95], rim: '#fffde0', shade: '#1f4a9a', edge: 0.95, depth: 0.45 }

/** On the sea floor a pineapple with door and windows; on its washing line hang little square trousers and a red tie, pink jellyfish drift by, and a stone head looks on. */
export default function pineappleHouse(): string {
  // ---- the house: diamonds of orange peel under a crown of leaves ----
  const body = soft(
    '-116,150! -146,60 -146,-40 -110,-130 -40,-168 40,-168 110,-130 146,-40 146,60 116,150! 0,166',
  )
  const peel = many(11, j =>
    many(10, i => {
      const x = -168 + i * 38 + (j % 2) * 19,
        y = -168 + j * 33
      return (
        shape(
          `M${x} ${y - 31}L${x + 18} ${y}L${x} ${y + 31}L${x - 18} ${y}Z`,
          (i + j) % 3 ? '#ffb83a' : '#ffc95a',
        ) +
        shape(`M${x} ${y - 31}L${x + 18} ${y}L${x} ${y - 6}L${x - 18} ${y}Z`, '#ffe07a', 'opacity=".7"') +
        oval(x, y + 2, 3, 3, '#c86a2a')
      )
    }),
  )
  const leaf = (a: number, l: number, c: string) =>
    group(
      `translate(0 -156) rotate(${a})`,
      shape(
        soft(`-17,8 -22,${-l * 0.5} 0,${-l}! 22,${-l * 0.5} 17,8`),
        linear(-20, 0, 20, 0, [0, light(c, 0.35)], [1, dark(c, 0.15)]),
      ),
      line(`M0 0V${-l * 0.8}`, dark(c, 0.3), 2.6),
    )
  const porthole = (x: number, y: number, s: number) =>
    oval(x, y, s + 9, s + 9, '#5a7ab0') +
    oval(x - 1, y - 1, s + 6, s + 6, '#a8c8e8') +
    oval(x, y, s, s, radial(x - 6, y - 8, s * 1.5, [0, '#e8ffff'], [0.6, '#5fd0f0'], [1, '#2a8ac8'])) +
    line(`M${x - s * 0.5} ${y + s * 0.3}L${x + s * 0.3} ${y - s * 0.5}`, '#ffffff', 4, 'opacity=".8"') +
    many(8, i =>
      oval(x + Math.cos(i * 0.785) * (s + 5), y + Math.sin(i * 0.785) * (s + 5), 2.2, 2.2, '#44608f'),
    )
  const house =
    lit(
      sun,
      3,
      ...[
        [-62, 74, '#2f9a5a'],
        [62, 74, '#2f9a5a'],
        [-42, 96, '#3fb060'],
        [42, 96, '#3fb060'],
        [-20, 116, '#4fc46a'],
        [22, 112, '#4fc46a'],
        [0, 128, '#6fd870'],
      ].map(([a, l, c]) => leaf(a as number, l as number, c as string)),
    ) +
    lit(
      sun,
      5,
      shape(body, '#e08a2f'),
      clip(
        body,
        peel,
        rect(
          -160,
          -180,
          320,
          360,
          linear(-150, 0, 150, 0, [0, '#fff0a0', 0.3], [0.5, '#ffb83a', 0], [1, '#b03a4a', 0.45]),
        ),
      ),
    ) +
    lit(
      sun,
      2.6,
      shape(soft('-48,160! -52,60 -30,24 0,14 30,24 52,60 48,160!'), '#5a7ab0'),
      shape(soft('-38,160! -41,64 -24,36 0,27 24,36 41,64 38,160!'), '#8ab0d8'),
    ) +
    line('M-36 70H36M-38 116H38', '#5a7ab0', 5) +
    oval(0, 92, 15, 15, 'none', 'stroke="#5a7ab0" stroke-width="6"') +
    line('M0 77V107M-15 92H15', '#5a7ab0', 5) +
    porthole(-84, 14, 25) +
    porthole(76, -58, 25) +
    line('M118-96H150V-140', '#7a9ac8', 15) +
    line('M116-100H146V-140', '#c8e0f4', 5) +
    shape(soft('134,-140! 166,-140! 170,-156! 130,-156!'), '#8ab0d8')

  /** A jellyfish: bell, spots and wavy arms. */
  const jelly = (x: number, y: number, k: number, turn: number) =>
    group(
      `translate(${x} ${y}) rotate(${turn}) scale(${k})`,
      glow(0, 0, 80, '#ffb0e0', 0.6),
      [-20, -7, 7, 20]
        .map((a, i) =>
          line(`M${a} 10q${i % 2 ? 12 : -12} 16 0 32t${i % 2 ? -4 : 4} 30`, '#f078c0', 5, 'opacity=".85"'),
        )
        .join(''),
      lit(
        sun,
        3,
        shape(
          soft('-40,12 -38,-18 -20,-38 0,-42 20,-38 38,-18 40,12 22,8 8,16 -8,16 -22,8'),
          linear(0, -42, 0, 16, [0, '#ffd0ee'], [1, '#f47ac4']),
        ),
      ),
      oval(-16, -16, 7, 8, '#d84aa0', 'opacity=".8"') +
        oval(12, -22, 5, 6, '#d84aa0', 'opacity=".8"') +
        oval(16, -4, 5, 5, '#d84aa0', 'opacity=".8"'),
    )

  // ---- the washing: square brown trousers, a white shirt, a red tie, long socks ----
  const peg = (x: number, y: number) => rect(x - 3, y - 9, 6, 17, '#ffe0a0', 'rx="2"')
  const trousers =
    lit(
      sun,
      2.8,
      shape('M-46 0H46L50 62H14V78H-14V62H-50Z', '#a8602f'),
      shape('M-46 0H46V13H-46Z', '#5a3020'),
    ) +
    line('M-30 6H-20M-8 6H2M14 6H24', '#f0d8a0', 4) +
    line('M0 13V62', '#7a4020', 3) +
    shape('M-50 62H-14V78H-48ZM50 62H14V78H48Z', '#c87a3f')
  const shirt =
    lit(sun, 2.8, shape('M-42 0H42L66 26L50 42L42 34V66H-42V34L-50 42L-66 26Z', '#ffffff')) +
    shape('M-20 0L0 18L20 0L12-4H-12Z', '#d8e8fb') +
    line('M0 20V64', '#b8cce8', 2.4)
  const tie = lit(sun, 2.4, shape('M-8 0H8L5 12L15 52L0 68L-15 52L-5 12Z', '#f0403f'))
  const sock = (x: number) =>
    group(
      `translate(${x} 0)`,
      lit(sun, 2.2, shape(soft('-9,0! 9,0! 9,44 16,62 4,68 -10,56'), '#ffffff')),
      line('M-9 12H9', '#3f80e8', 5),
      line('M-9 22H9', '#f0503f', 5),
    )

  const bloom = (x: number, y: number, s: number, c: string) =>
    shape(
      blob(
        Array.from({ length: 10 }, (_, i): Pt => {
          const a = (i / 10) * Math.PI * 2 + x,
            d = i % 2 ? s * 0.5 : s
          return [x + Math.cos(a) * d, y + Math.sin(a) * d * 0.84]
        }),
      ),
      c,
      'opacity=".55"',
    )

  return (
    sky([0, '#2fa8f0'], [0.5, '#7ae0f8'], [0.8, '#d0fbf0']) +
    glow(250, -20, 480, '#ffffff', 0.9) +
    [
      [110, 90, 40, '#5fd89a'],
      [300, 150, 30, '#4ac0d8'],
      [660, 60, 44, '#5fd89a'],
      [840, 170, 36, '#4ab0f0'],
      [460, 60, 26, '#a8f0a0'],
      [930, 50, 30, '#a8f0a0'],
      [40, 220, 26, '#4ab0f0'],
    ]
      .map(([x, y, s, c]) => bloom(x as number, y as number, s as number, c as string))
      .join('') +
    [
      [120, -60],
      [260, 60],
      [420, 190],
    ]
      .map(([x, d]) => beam([x!, -30], [x! + d!, 520], 50, 190, '#ffffff', 0.45, 10))
      .join('') +
    shape(soft('-20,380! 160,344 340,366 560,340 760,362 980,336! 980,560! -20,560!'), '#b8e8c8') +
    // Far away: a stone head and a round rock, the neighbours.
    lit(
      sun,
      3,
      shape(
        soft('806,410! 800,320 806,230 830,206 872,206 896,230 902,320 896,410!'),
        linear(800, 0, 902, 0, [0, '#5a90b8'], [1, '#2f5a8f']),
      ),
    ) +
    shape(
      soft('812,262 850,252 890,262 888,278 860,272 862,330 874,346 850,356 828,346 838,330 840,272 814,278'),
      '#2a4f80',
    ) +
    rect(815, 276, 22, 22, '#ffe88a', 'rx="3"') +
    rect(864, 276, 22, 22, '#ffe88a', 'rx="3"') +
    rect(834, 372, 32, 40, '#274a78', 'rx="6"') +
    shape(
      soft('-20,424! 200,396 480,410 760,394 980,414! 980,560! -20,560!'),
      linear(0, 394, 0, 540, [0, '#fff6c8'], [0.4, '#f4dc98'], [1, '#c8a070']),
    ) +
    scatter(7, 80, q => oval(q() * W, 424 + q() * 116, 2 + q() * 3, 1.4, '#c89a5a', 'opacity=".55"')) +
    shape(soft('250,540! 300,480 312,430 360,430 390,480 440,540!'), '#fff3d0', 'opacity=".9"') +
    oval(350, 428, 190, 17, '#7a6a8a', 'opacity=".4"') +
    group('translate(336 288) scale(.9)', house) +
    // The washing line from the house to a coral.
    lit(
      sun,
      2.6,
      shape(ribbon(points('880,520 874,440 888,360'), [26, 20, 13], 14, true), '#ff7a5a'),
      shape(ribbon(points('876,450 916,420 920,380'), [16, 13, 9], 14, true), '#ff7a5a'),
      shape(ribbon(points('878,480 846,450 842,420'), [15, 12, 9], 14, true), '#ff7a5a'),
    ) +
    line('M452 290Q690 372 886 364', '#fff6e0', 3.4) +
    group('translate(562 322) rotate(9)', shirt, peg(-30, 0), peg(30, 0)) +
    group('translate(690 354) rotate(5) scale(1.14)', trousers, peg(-34, 0), peg(34, 0)) +
    group('translate(774 364) rotate(2)', tie, peg(0, 0)) +
    group('translate(824 367)', sock(-10), sock(16), peg(-10, 0), peg(16, 0)) +
    jelly(640, 150, 1.15, 14) +
    jelly(532, 88, 0.74, -12) +
    jelly(764, 110, 0.8, 20) +
    jelly(90, 200, 0.9, -8) +
    jelly(150, 108, 0.56, 10) +
    // A net leans by the door; sea grass and bubbles.
    line('M180 494L122 330', '#b5743f', 8) +
    line('M122 330Q84 330 90 292Q100 262 130 274Q152 290 122 330', '#f4f4ff', 4) +
    shape(soft('90,292 122,330 138,290 96,350 60,344'), '#ffffff', 'opacity=".45"') +
    [
      [36, 530],
      [74, 540],
      [920, 536],
      [596, 534],
    ]
      .map(([x, y], i) =>
        lit(
          sun,
          2,
          blades(
            i % 2 ? '#3fb07a' : '#2f9a8a',
            [x!, y!, x! - 20, y! - 120 + i * 12, 19],
            [x! + 14, y!, x! + 26, y! - 90, 16],
            [x! - 12, y!, x! - 44, y! - 70, 14],
          ),
        ),
      )
      .join('') +
    lit(
      sun,
      2,
      shape(
        soft('470,512 478,524 494,526 482,535 485,548 470,540 455,548 458,535 446,526 462,524'),
        '#ff8a9a',
      ),
    ) +
    scatter(15, 34, r => {
      const s = 3 + r() ** 2 * 11,
        x = r() * W,
        y = r() * 420
      return (
        oval(x, y, s, s, '#ffffff', 'opacity=".22"') +
        oval(x, y, s, s, 'none', 'stroke="#ffffff" stroke-width="1.8" opacity=".8"') +
        oval(x - s * 0.35, y - s * 0.35, s * 0.22, s * 0.22, '#fff')
      )
    }) +
    vignette(0.3, '#0f3f8a')
  )
}
