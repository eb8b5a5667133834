import type { Lamp } from '../actors.ts'
import { hand } from '../bodies.ts'
import { limb } from '../folk.ts'
import { emerge, type Glow, haze, round } from '../form.ts'
import { tresses } from '../hair.ts'
import {
  clip,
  cloud,
  frond,
  glow,
  group,
  H,
  line,
  linear,
  many,
  oval,
  points,
  radial,
  rect,
  ribbon,
  sea,
  shape,
  soft,
  vignette,
  W,
} from '../kit.ts'
import { scatter, spark } from '../toon.ts'

const dusk: Glow = { from: 300, sun: '#ffd9a0', shade: '#2a1a5a', lit: 0.8, dim: 0.7 },
  rim: Lamp = { from: [0.5, -0.86], rim: '#ffe0a8', shade: '#4a1a3a', edge: 0.8, depth: 0.4 },
  blue = '#4a86e0',
  skin = '#c87f54'

/** On a veranda by the sea a blue creature with enormous ears, dark glasses and a black quiff has a claw on a turning record and lets the music out of its wide open mouth; a little girl in a red leaf-patterned dress dances the hula to it. */
export default function livingGramophone(): string {
  // ---- outside: the sun goes down behind the surf ----
  const bay =
    rect(0, 0, W, 330, linear(0, 0, 0, 300, [0, '#ff7a6a'], [0.5, '#ffb070'], [1, '#ffe6a0'])) +
    glow(430, 236, 360, '#fff0b0', 1) +
    oval(430, 236, 62, 62, '#fff8d8') +
    cloud(210, 110, 220, '#ffd0a8', '#f08a7a', 4) +
    cloud(620, 90, 260, '#ffd8b0', '#f08a7a', 8) +
    sea(262, '#ffb87a', '#2a8a9c', '#fff2c0', 430, 5, 150) +
    shape(soft('-20,262! 60,214 130,222 190,262!'), '#b0507a', 'opacity=".8"') +
    // Palms lean over the water.
    shape(ribbon(points('300,340 306,240 372,140'), [17, 12, 9], 16), '#8a3a54') +
    many(8, i => frond(372, 140, 108, -190 + i * 29, i % 2 ? '#7a2f5a' : '#5a2650', 12))
  const hut =
    // Bamboo blinds, posts and a rail.
    many(4, i =>
      rect(
        0,
        -6 + i * 13,
        W,
        11,
        linear(0, -6 + i * 13, 0, 5 + i * 13, [0, '#ffd08a'], [1, '#b0683c']),
        'rx="5"',
      ),
    ) +
    [40, 936].map(x => round(dusk, 7, rect(x - 17, 0, 34, 420, '#c8844a', 'rx="6"'))).join('') +
    many(9, i => rect(60 + i * 100, 334, 13, 76, '#a8603c')) +
    round(dusk, 5, rect(0, 318, W, 22, '#d8945a', 'rx="8"')) +
    rect(0, 404, W, 140, linear(0, 404, 0, H, [0, '#c87a4a'], [1, '#6a3040'])) +
    many(16, i =>
      line(`M${480 + (i - 8) * 62} 404L${480 + (i - 8) * 130} 560`, '#7a3a3a', 3, 'opacity=".6"'),
    ) +
    haze(470, 420, 420, 30, '#ffe0a0', 0.6)

  // ---- the record player ----
  const cx = 452,
    cy = 428,
    player =
      haze(cx, 524, 280, 30, '#2a0c2c', 0.6) +
      round(dusk, 8, shape('M238 440L270 372H636L668 440V560H238Z', '#3ab0a8')) +
      shape('M240 440L271 374H635L666 440Z', '#7ae0cc') +
      rect(238, 440, 430, 6, '#e0fff0') +
      many(12, i => line(`M${270 + i * 13} 462V526`, '#1c6a74', 5)) +
      [520, 574, 628]
        .map(x => round(dusk, 4, oval(x, 492, 17, 17, '#ffe0a0')) + line(`M${x} 492l6-10`, '#a8603c', 4))
        .join('')
  const disc =
    oval(cx, cy - 3, 186, 46, '#0c0818') +
    oval(cx, cy - 9, 186, 46, '#241a38') +
    many(
      7,
      i =>
        `<ellipse cx="${cx}" cy="${cy - 9}" rx="${176 - i * 16}" ry="${43.5 - i * 4}" fill="none" stroke="#5a4a78" stroke-width="1.4" opacity=".8"/>`,
    ) +
    clip(
      `M${cx - 186} ${cy - 9}a186 46 0 1 0 372 0a186 46 0 1 0-372 0Z`,
      shape(
        `M${cx} ${cy - 9}L${cx - 190} ${cy - 44}V${cy - 16}ZM${cx} ${cy - 9}L${cx + 190} ${cy - 2}V${cy + 30}Z`,
        '#ffd8b0',
        'opacity=".35"',
      ),
    ) +
    oval(cx, cy - 9, 58, 14.5, '#ff5a5a') +
    oval(cx, cy - 9, 36, 9, '#ffd08a') +
    oval(cx, cy - 10, 5, 2, '#241a38')

  // ---- the creature ----
  const ear = (s: number) =>
    round(
      dusk,
      11,
      shape(
        soft(
          s > 0
            ? '770,190! 800,110 858,56 926,40! 934,92 916,120! 924,150 880,206 816,246 780,250!'
            : '596,190! 566,104 516,50 452,30! 440,84 462,108! 452,140 494,200 552,242 592,250!',
        ),
        blue,
      ),
    ) +
    round(
      { ...dusk, shade: '#7a1f6a' },
      8,
      shape(
        soft(
          s > 0
            ? '790,196! 820,126 864,82 908,66! 908,110 876,176 814,222!'
            : '578,196! 552,120 514,74 470,56! 472,104 502,170 556,218!',
        ),
        '#c870b8',
      ),
    )
  const head = soft(
      '684,112 744,122 790,164 812,226 800,290 752,334 684,348 616,334 568,290 556,226 578,164 624,122',
    ),
    jaw = soft('592,256! 640,244 684,240 728,244 776,256! 784,310 748,366 684,382 620,366 584,310'),
    face =
      round(dusk, 18, shape(head, blue)) +
      // The mouth is the loudspeaker.
      round(
        dusk,
        8,
        shape(
          soft('574,250! 630,228 684,222 738,228 794,250! 806,316 760,384 684,402 608,384 562,316'),
          '#9ac8f8',
        ),
      ) +
      shape(jaw, radial(684, 320, 100, [0, '#2a0820'], [1, '#8a1f44'])) +
      clip(
        jaw,
        round({ ...dusk, shade: '#a81f4a' }, 8, oval(684, 384, 66, 44, '#ff7a94')),
        line('M684 346V400', '#c83a64', 4),
        many(8, i => shape(`M${598 + i * 22} 236h20l-3 ${i % 7 ? 27 : 34}q-7 5-14 0Z`, '#fffaf0')),
      ) +
      round(
        { ...dusk, lit: 1 },
        9,
        shape(soft('684,184 716,192 728,214 712,236 684,242 656,236 640,214 652,192'), '#23407a'),
      ) +
      oval(672, 200, 13, 6, '#b8d8ff', 'opacity=".8"')
  const lens = (s: number) => {
    const d = `M${684 + s * 16} 164Q${684 + s * 60} 136 ${684 + s * 122} 154Q${684 + s * 126} 216 ${684 + s * 78} 220Q${684 + s * 22} 222 ${684 + s * 16} 164Z`
    return (
      shape(d, linear(0, 146, 0, 220, [0, '#2a1440'], [0.6, '#8a2f5a'], [1, '#ff9a5a'])) +
      clip(d, shape(`M${684 + s * 40} 130l26 0l-34 100h-26Z`, '#ffffff', 'opacity=".3"')) +
      line(d, '#ffd86a', 6)
    )
  }
  const glasses = line('M668 168Q684 158 700 168', '#ffd86a', 7) + lens(-1) + lens(1)
  const quiff =
    round(
      { ...dusk, lit: 0.6 },
      9,
      shape(
        soft('598,150! 604,96 648,58 712,48 768,66 784,104 770,140! 756,116 716,110 690,122 664,140 628,136'),
        '#241a38',
      ),
    ) + line('M622 126Q640 82 704 72M650 128Q672 96 738 88', '#8a7ab8', 5, 'opacity=".7"')
  /** A paw with fingers at these angles, each as long as its number says. */
  const paw = (x: number, y: number, turn: number, ...fingers: [turn: number, length: number][]) =>
    group(
      `translate(${x} ${y}) rotate(${turn})`,
      fingers
        .map(([a, k]) =>
          group(
            `rotate(${a})`,
            round(dusk, 5, limb(`0,0 ${30 * k},0 ${52 * k},4`, [27, 25, 20], blue)),
            shape(soft('0,-8! 20,-1 32,9! 16,13 0,13!'), '#23306a', `transform="translate(${52 * k} 0)"`),
          ),
        )
        .join(''),
      round(dusk, 7, oval(0, 0, 27, 24, blue)),
    )
  const body =
    round(dusk, 14, shape(soft('600,340! 684,390 768,340! 830,400 850,560! 540,560! 556,410'), '#fff6ec')) +
    // A white suit with a high collar and gold studs.
    round(
      dusk,
      8,
      shape(soft('584,350! 556,300 546,262! 520,330 540,404 610,448!'), '#ffffff'),
      shape(soft('784,350! 812,300 822,262! 848,330 828,404 758,448!'), '#ffffff'),
    ) +
    shape('M640 380L684 500L728 380Q684 410 640 380Z', '#9ac8f8') +
    many(
      6,
      i => spark(620 - i * 4, 420 + i * 20, 9, '#ffc23a') + spark(748 + i * 4, 420 + i * 20, 9, '#ffc23a'),
    )
  const arms =
    emerge(
      [736, 440],
      [694, 466],
      round(dusk, 11, limb('744,430 690,492 632,486 600,446', [60, 64, 56, 46], '#fff6ec')),
    ) +
    paw(592, 430, 172, [34, 0.5], [18, 0.6], [-6, 1]) +
    glow(506, 448, 60, '#fff6b0', 0.9) +
    spark(506, 448, 20, '#ffffff') +
    emerge(
      [780, 430],
      [840, 430],
      round(dusk, 10, limb('780,440 872,424 886,330', [66, 58, 48], '#fff6ec')),
    ) +
    paw(888, 300, -100, [-34, 1], [6, 1], [44, 1])

  // ---- the music ----
  const note = (x: number, y: number, k: number, c: string) =>
    group(
      `translate(${x} ${y}) scale(${k}) rotate(-8)`,
      oval(0, 0, 11, 8, c, 'transform="rotate(-20)"'),
      line('M10-3V-46Q14-32 28-28', c, 5),
    )
  const music =
    many(3, i =>
      line(
        `M${560 - i * 44} ${250 - i * 16}Q${526 - i * 52} ${318} ${566 - i * 44} ${384 + i * 8}`,
        '#fff6d0',
        8 - i * 1.6,
        `opacity="${0.85 - i * 0.2}"`,
      ),
    ) +
    note(420, 300, 1.25, '#ffffff') +
    note(486, 216, 1, '#fff6c0') +
    note(446, 128, 0.85, '#ffffff')

  // ---- the girl, dancing with her back to us ----
  const leaf = (x: number, y: number, turn: number) =>
    group(
      `translate(${x} ${y}) rotate(${turn})`,
      shape(soft('-24,0! -8,-10 10,-9 24,0! 10,9 -8,10'), '#fff2e4'),
      line('M-20 0H20', '#e0405a', 2),
    )
  const dress = soft('92,330! 130,318 190,318 228,330! 236,400 262,480 276,580! 44,580! 58,480 84,400')
  const girl =
    round(dusk, 8, limb('100,346 44,300 52,214', [42, 36, 27], skin)) +
    group('translate(52 212) rotate(-74) scale(.56)', hand(rim, skin)) +
    round(dusk, 14, shape(dress, '#e0324a')) +
    clip(
      dress,
      ...[
        [90, 380, 30],
        [226, 420, -40],
        [78, 470, -20],
        [240, 500, 30],
        [150, 520, 70],
        [100, 560, 20],
      ].map(([x, y, t]) => leaf(x!, y!, t!)),
    ) +
    round(dusk, 8, limb('220,346 274,326 324,300', [42, 36, 27], skin)) +
    group('translate(326 298) rotate(-20) scale(.56 -.56)', hand(rim, skin)) +
    round(
      { ...dusk, shade: '#0c0820' },
      13,
      tresses(
        '#33203c',
        [
          '152,134 104,150 82,220 84,330 92,450',
          '156,132 130,150 124,230 126,340 130,466',
          '164,132 190,150 194,230 194,340 190,466',
          '168,134 216,150 238,220 236,330 228,450',
        ],
        { count: 46, width: 15, sheen: 0.22, sun: '#ffb08a', cut: 0.12 },
      ),
    ) +
    // A wreath of leaves and a flower.
    many(11, i => leafy(84 + i * 15, 186 - Math.sin((i / 10) * Math.PI) * -16, i)) +
    many(5, i =>
      group(`translate(226 190) rotate(${i * 72})`, round(dusk, 3, oval(0, -17, 12, 16, '#ffd0e0'))),
    ) +
    oval(226, 190, 7, 7, '#ffc23a')
  return (
    bay +
    hut +
    body +
    ear(-1) +
    ear(1) +
    face +
    glasses +
    quiff +
    player +
    disc +
    arms +
    music +
    group('translate(26 0)', girl) +
    scatter(5, 12, r => spark(380 + r() * 200, 100 + r() * 300, 3 + r() * 5, '#fff6d0')) +
    vignette(0.35, '#2a0c34')
  )
}
const leafy = (x: number, y: number, i: number) =>
  group(
    `translate(${x} ${y}) rotate(${i * 17 - 85})`,
    shape(soft('0,6! -9,-8 0,-24! 9,-8'), i % 2 ? '#5ac05a' : '#2f9a4a'),
  )
