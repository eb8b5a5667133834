import { type Glow, haze, round } from '../form.ts'
import {
  beam,
  blur,
  dark,
  dice,
  glow,
  group,
  light,
  line,
  linear,
  many,
  oval,
  type Pt,
  points,
  poly,
  radial,
  rect,
  ribbon,
  shape,
  sky,
  soft,
  vignette,
} from '../kit.ts'
import { eye, sample, scatter } from '../toon.ts'

/** On the sea bed a big orange squid plays a board game against a crab and a puffer fish: it fans its cards, throws the dice and moves a pawn all at once; a lantern fish holds the light. */
export default function squidAtTheGameTable(): string {
  const r = dice(658),
    lampAt: Pt = [318, 92],
    sun: Glow = { from: 232, sun: '#ffe9a0', shade: '#2a1048', lit: 0.6, dim: 0.8 },
    skin = '#f0623c'
  /** An arm with suckers along the side `s`. */
  const arm = (at: string, widths: number[], s = 1, color = skin) => {
    const way = sample(points(at), 26),
      wide = (t: number) => {
        const u = t * (widths.length - 1),
          i = Math.min(widths.length - 2, Math.floor(u))
        return widths[i]! + (widths[i + 1]! - widths[i]!) * (u - i)
      }
    return (
      round(
        sun,
        5,
        shape(ribbon(points(at), widths, 30, true), color),
        oval(...(way.at(-1) as [number, number]), widths.at(-1)! / 2, widths.at(-1)! / 2, color),
      ) +
      many(22, i => {
        const [x, y] = way[i + 3]!,
          [a, b] = [way[i + 2]!, way[Math.min(25, i + 4)]!],
          l = Math.hypot(b[0] - a[0], b[1] - a[1]) || 1,
          w = wide((i + 3) / 25),
          k = w * 0.27 * s
        const px = x - ((b[1] - a[1]) / l) * k,
          py = y + ((b[0] - a[0]) / l) * k
        return oval(px, py, w * 0.15, w * 0.15, '#ffd0b0') + oval(px, py, w * 0.07, w * 0.07, '#b03a3c')
      })
    )
  }
  // ---- things to play with ----
  const card = (turn: number, mark: string, back = false) =>
    group(
      `rotate(${turn})`,
      rect(-27, -112, 54, 82, '#2a1048', 'rx="6" opacity=".35" transform="translate(3 3)"'),
      rect(-27, -112, 54, 82, back ? '#2f6ac0' : '#fff8e6', 'rx="6" stroke="#6a3a58" stroke-width="1.4"'),
      back
        ? rect(-21, -106, 42, 70, '#8ac8f4', 'rx="4"') +
            line('M-18-88L0-102L18-88M-18-72L0-86L18-72M-18-56L0-70L18-56M-18-42L0-54L18-42', '#2f6ac0', 4)
        : mark,
    )
  const shell = (c: string) =>
    shape(soft('0,-60! 18,-80 14,-96 0,-103 -14,-96 -18,-80'), c) +
    line('M0-62V-100M0-62L-10-94M0-62L10-94', light(c, 0.6), 2.4)
  const star = (c: string) =>
    shape(
      poly(
        Array.from({ length: 10 }, (_, i): Pt => {
          const a = (i * Math.PI) / 5 - Math.PI / 2,
            d = i % 2 ? 9 : 21
          return [Math.cos(a) * d, Math.sin(a) * d - 80]
        }),
      ),
      c,
    )
  const die = (x: number, y: number, s: number, turn: number, spots: [number, number, number]) => {
    // Three sides of a cube: top, left, right.
    const sides = [
      ['M0-1L.87-.5L0 0L-.87-.5Z', '#ffffff', 'matrix(.87 .5 -.87 .5 0 -1)'],
      ['M-.87-.5L0 0V1L-.87 .5Z', '#f0d8c8', 'matrix(.87 .5 0 1 -.87 -.5)'],
      ['M.87-.5L0 0V1L.87 .5Z', '#c89ab0', 'matrix(.87 -.5 0 1 0 0)'],
    ] as const
    const pips = [[4], [0, 8], [0, 4, 8], [0, 2, 6, 8], [0, 2, 4, 6, 8], [0, 2, 3, 5, 6, 8]]
    return group(
      `translate(${x} ${y}) rotate(${turn}) scale(${s})`,
      ...sides.map(([d, c, m], i) =>
        [
          `<path d="${d}" fill="${c}" stroke="${c}" stroke-width=".14" stroke-linejoin="round"/>`,
          group(
            m,
            ...pips[spots[i]! - 1]!.map(p =>
              oval(0.2 + (p % 3) * 0.3, 0.2 + Math.floor(p / 3) * 0.3, 0.1, 0.1, '#8a1c4a'),
            ),
          ),
        ].join(''),
      ),
    )
  }
  const pawn = (x: number, y: number, s: number, c: string) =>
    group(
      `translate(${x} ${y}) scale(${s})`,
      blur(2, oval(5, 1, 16, 5, '#0c1030', 'opacity=".6"')),
      round(
        sun,
        3,
        shape(soft('-14,0 -12,-7 -6,-12 -4,-28! 4,-28! 6,-12 12,-7 14,0 0,4'), c),
        oval(0, -34, 9.5, 9.5, c),
      ),
      oval(-3, -37, 2.6, 2, '#ffffff', 'opacity=".8"'),
    )
  // ---- the board: a slab of stone with a winding row of fields ----
  const fields = points(
      '250,440 330,408 440,396 560,398 660,412 716,440 640,462 520,456 400,462 330,484 470,492 610,488',
    ),
    board =
      blur(14, oval(486, 500, 380, 52, '#040a24', 'opacity=".7"')) +
      shape(
        'M120 446C120 520 280 566 480 566S840 520 840 446Z',
        linear(0, 440, 0, 560, [0, '#2a4a6e'], [1, '#0c1638']),
      ) +
      oval(480, 444, 362, 80, radial(460, 420, 380, [0, '#ffe8b0'], [0.5, '#c8a484'], [1, '#4a4a74'])) +
      oval(480, 444, 340, 70, radial(460, 420, 360, [0, '#3ac0a0'], [0.6, '#1c7a84'], [1, '#143c64'])) +
      line(`M${fields.map(([x, y]) => `${x} ${y}`).join('L')}`, '#f8e8c0', 5, 'opacity=".5"') +
      fields
        .map(([x, y], i) => {
          const s = 0.7 + ((y - 390) / 100) * 0.4
          return (
            oval(x, y + 3, 25 * s, 10 * s, '#0c3450') +
            oval(x, y, 25 * s, 10 * s, ['#fff2d0', '#ff7a84', '#ffc84a', '#8ad8ff'][i % 4]!)
          )
        })
        .join('')
  // ---- the squid: mantle with fins, head, eyes; speckled ----
  const mantle = soft('480,14 534,56 562,124 558,196 540,232 420,232 402,196 398,124 426,56'),
    squid =
      round(
        sun,
        12,
        shape(
          soft('480,6 550,34 622,96 632,126 596,136 552,124! 480,60! 408,124! 364,136 328,126 338,96 410,34'),
          dark(skin, 0.12),
        ),
      ) +
      round(sun, 16, shape(mantle, linear(400, 0, 560, 0, [0, '#ff7c48'], [0.5, skin], [1, '#c8384a']))) +
      scatter(5, 44, q => {
        const a = q() * 6.28,
          d = Math.sqrt(q()),
          s = 2 + q() * 5
        return oval(
          480 + Math.cos(a) * d * 66,
          124 + Math.sin(a) * d * 84,
          s,
          s * 0.8,
          '#a82a48',
          'opacity=".45"',
        )
      }) +
      round(
        sun,
        13,
        shape(soft('412,206 480,192 548,206 580,252 566,304 530,336 430,336 394,304 380,252'), skin),
      ) +
      [-1, 1]
        .map(s => {
          const x = 480 + s * 52
          return (
            oval(x, 258, 37, 40, '#8a1c48') +
            eye(x, 258, 32, s * 0.1 + 0.45, 0.55, '#1a1038', 0.58) +
            // Heavy lids: this one has a plan.
            shape(
              `M${x - 37} 252Q${x - s * 6} ${s > 0 ? 208 : 224} ${x + 37} 252Q${x} ${s > 0 ? 232 : 244} ${x - 37} 252Z`,
              skin,
            ) +
            line(`M${x - 35} 251Q${x} ${s > 0 ? 231 : 243} ${x + 35} 251`, '#8a1c48', 4)
          )
        })
        .join('') +
      line('M456 314Q484 328 506 308', '#8a1c48', 5)
  // ---- the two who lose ----
  const crab = group(
    'translate(196 428)',
    many(3, i =>
      line(`M-34 ${18 + i * 9}L${-82 - i * 4} ${2 + i * 20}L${-92 - i * 3} ${30 + i * 20}`, '#7a1c50', 10),
    ),
    line('M-22-30V-62M22-30V-62', '#a83468', 7),
    eye(-22, -66, 13, 0.6, -0.5),
    eye(22, -66, 13, 0.6, -0.5),
    round(sun, 10, shape(soft('0,-42 52,-28 74,10 54,46 0,58 -54,46 -74,10 -52,-28'), '#c8407a')),
    many(7, i => oval(-42 + i * 14, 6 + ((i * 17) % 23), 4, 3, '#ffa0b8', 'opacity=".6"')),
    // Its cards, seen from behind, in one claw; the other scratches the shell.
    group('translate(74 8) scale(.72)', card(-16, '', true), card(6, '', true), card(28, '', true)),
    round(sun, 5, shape(soft('52,18 78,-2 104,2 108,22 88,34! 100,12! 74,22 64,38'), '#e05a88')),
  )
  const puffer = group(
    'translate(800 372)',
    many(22, i => {
      const a = (i / 22) * 6.283
      return line(
        `M${Math.cos(a) * 58} ${Math.sin(a) * 54}L${Math.cos(a) * 78} ${Math.sin(a) * 73}`,
        '#c88a2c',
        4.5,
      )
    }),
    shape(soft('54,-12! 92,-34 100,-8 94,22 54,12!'), '#d8982c'),
    round(
      sun,
      12,
      oval(0, 0, 64, 60, linear(0, -60, 0, 60, [0, '#ffca3a'], [0.55, '#f0a838'], [0.8, '#fff0d0'])),
    ),
    eye(-38, -14, 17, -0.6, -0.5),
    eye(4, -16, 18, -0.6, -0.5),
    line('M-48-40L-26-34M16-40L-8-36', '#7a4414', 5),
    oval(-22, 20, 8, 10, '#a84434'),
    oval(-22, 20, 4, 5, '#4a1428'),
    round(sun, 4, shape(soft('22,12 46,4 58,22 44,36 24,28'), '#ffb838')),
  )
  const lantern = group(
    'translate(132 118) scale(-.92 .92)',
    line(`M-50-54C-90-112-190-104-202-36`, '#3a5a84', 6),
    round(
      { ...sun, from: 180 },
      9,
      shape(
        soft('-118,14! -96,-40 -30,-66 40,-52 92,-14! 138,-46 146,0 136,44! 92,10 46,48 -30,62 -88,52!'),
        '#34507c',
      ),
    ),
    shape(soft('-116,14! -60,20 -26,34 -54,46 -92,52!'), '#0c1638'),
    many(6, i => shape(`M${-110 + i * 14} ${15 + i * 2.4}l5 ${17 - i}l6 ${-14 + i}Z`, '#f0f8ff')),
    many(5, i => shape(`M${-92 + i * 12} ${50 - i * 2}l4 ${-13 + i}l5 ${12 - i}Z`, '#d8e8f8')),
    eye(-58, -16, 15, -0.9, 0.6),
    line('M-78-34L-44-30', '#14244c', 6),
    shape(soft('14,6! 44,0 56,20 30,32'), '#5a80b0'),
  )
  return (
    sky([0, '#14507c'], [0.5, '#123a6a'], [1, '#0a1440']) +
    many(5, i => beam([140 + i * 190, -30], [40 + i * 210, 420], 50, 120, '#7ae0e8', 0.16, 10)) +
    // Far away: a sunken ship and towers of coral in the haze.
    group(
      'translate(130 300) rotate(-9)',
      shape('M-110 0H118L92 74H-78Z', '#1c4a76'),
      line('M-40 0V-140M40 0V-110M-76-84H2M4-70H78', '#1c4a76', 7),
      many(5, i => oval(-60 + i * 34, 26, 6, 6, '#12386a')),
    ) +
    many(9, i => {
      const x = 610 + i * 44,
        h = 60 + r() * 110
      return line(
        `M${x} 420V${400 - h}M${x} ${410 - h * 0.4}q20-6 20-34M${x} ${410 - h * 0.2}q-18-8-18-32`,
        '#194878',
        15,
      )
    }) +
    haze(480, 400, 620, 130, '#1c5a8a', 0.9) +
    shape(
      'M-10 420Q240 380 480 404T970 410V550H-10Z',
      linear(0, 400, 0, 540, [0, '#2a5a80'], [1, '#0c1a48']),
    ) +
    glow(lampAt[0], lampAt[1], 420, '#ffd86a', 0.5) +
    lantern +
    // Arms behind the table.
    arm('410,300 330,330 300,270 262,238 240,262', [46, 38, 28, 20, 14], -1, dark(skin, 0.1)) +
    arm('548,300 640,326 690,262 700,206 668,186 650,206', [46, 38, 30, 22, 14, 10], 1, dark(skin, 0.1)) +
    board +
    pawn(332, 412, 1, '#ffc23a') +
    pawn(660, 416, 1, '#c8407a') +
    // Two arms on the table: one moves a pawn, the other guards its winnings.
    pawn(522, 446, 1.5, '#ff8a3a') +
    arm(
      '520,300 576,350 592,404 556,424 520,414 506,398 522,388 540,396',
      [48, 42, 34, 26, 20, 15, 12, 8],
      1,
    ) +
    many(8, i =>
      oval(
        398 + (i % 3) * 20,
        446 - Math.floor(i / 3) * 9,
        15,
        7,
        i % 2 ? '#ffd24a' : '#fff0b0',
        'stroke="#a8641c" stroke-width="2"',
      ),
    ) +
    arm('440,300 384,350 350,400 372,440 424,460 462,446 458,428', [48, 42, 34, 28, 22, 15, 8], -1) +
    squid +
    beam(lampAt, [500, 480], 20, 560, '#ffe9a0', 0.28, 12) +
    oval(lampAt[0], lampAt[1], 15, 17, '#fffbe0') +
    glow(lampAt[0], lampAt[1], 74, '#fff0a8', 1) +
    // The fan of cards in one arm, its tip curled round them.
    group(
      'translate(252 306) rotate(-6)',
      card(-46, star('#f0923a')),
      card(-16, shell('#c8407a')),
      card(14, star('#2f8ac0')),
      card(44, shell('#2aa08a')),
    ) +
    arm('300,300 276,316 246,306 246,286 268,282', [20, 19, 17, 14, 9], 1) +
    die(706, 128, 27, 16, [5, 3, 6]) +
    die(770, 190, 24, -22, [2, 6, 4]) +
    line(
      'M668 152Q674 128 684 118M682 166Q690 148 700 140M716 208Q728 198 740 194M708 190Q722 180 738 178',
      '#fff6d0',
      3,
      'opacity=".7"',
    ) +
    crab +
    puffer +
    scatter(8, 34, q => {
      const s = 2 + q() ** 3 * 11,
        x = q() * 960,
        y = q() * 500
      return `<circle cx="${x.toFixed()}" cy="${y.toFixed()}" r="${s.toFixed(1)}" fill="#bff4ff" fill-opacity=".12" stroke="#d8fbff" stroke-width="1.3" opacity=".7"/>`
    }) +
    vignette(0.55, '#040824')
  )
}
