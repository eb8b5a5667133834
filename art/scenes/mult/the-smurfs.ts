import { type Lamp, lit } from '../actors.ts'
import { limb, shag } from '../folk.ts'
import {
  beam,
  blur,
  dark,
  frond,
  glow,
  group,
  H,
  light,
  line,
  linear,
  many,
  oval,
  radial,
  rect,
  shape,
  sky,
  soft,
  vignette,
  W,
} from '../kit.ts'
import { crown, scatter, spark } from '../toon.ts'

const clearing: Lamp = { from: [-0.35, -0.94], rim: '#fffbd0', shade: '#2a2f7a', edge: 1, depth: 0.42 }
const behind: Lamp = { from: [0.6, -0.8], rim: '#e8f48a', shade: '#0a1a2a', edge: 1, depth: 0.5 }

/** Through ferns that a bony hand in a patched black sleeve holds apart: a bright clearing with mushroom houses, where tiny blue folk in white caps dance in a ring. A ginger cat licks its lips. */
export default function throughTheFerns(): string {
  /** A house: cap colour, size, where the door looks. */
  const house = (
    x: number,
    y: number,
    k: number,
    cap: string,
    o: { tall?: boolean; flip?: boolean } = {},
  ) => {
    const h = o.tall ? 150 : 116
    return group(
      `translate(${x} ${y}) scale(${o.flip ? -k : k} ${k})`,
      blur(5, oval(10, 2, 90, 11, '#2f6a3a', 'opacity=".6"')),
      lit(
        clearing,
        3,
        shape(
          soft(`-54,4! -50,-50 -44,${-h} 44,${-h} 50,-50 58,4! 0,12`),
          linear(-54, 0, 58, 0, [0, '#fffbe8'], [0.6, '#f8e4b8'], [1, '#d0a888']),
        ),
      ),
      rect(28, -h - 92, 20, 50, '#a8705a', 'rx="4"'),
      lit(
        clearing,
        4,
        shape(
          soft(
            `-112,${-h + 22} -98,${-h - 24} -54,${-h - 72} 0,${-h - 88} 54,${-h - 72} 98,${-h - 24} 112,${-h + 22} 60,${-h + 34} 0,${-h + 24} -60,${-h + 34}`,
          ),
          radial(-30, -h - 50, 170, [0, light(cap, 0.4)], [0.5, cap], [1, dark(cap, 0.35)]),
        ),
        [
          [-66, -10, 15],
          [-30, -52, 17],
          [22, -24, 20],
          [66, -46, 12],
          [78, 4, 13],
          [-18, 8, 11],
        ]
          .map(([a, b, s]) => oval(a!, -h + b!, s!, s! * 0.8, '#fffaf0'))
          .join(''),
      ),
      shape(soft('-24,6! -26,-46 -6,-66 16,-46 18,6!'), '#8a5038'),
      line('M-4 4V-62M-24-20H17', '#5a3030', 2.4),
      oval(10, -26, 3, 3, '#ffd86a'),
      oval(36, o.tall ? -96 : -74, 12, 12, '#ffe89a', 'stroke="#a8623f" stroke-width="4"'),
      line(`M36 ${o.tall ? -108 : -86}v24M24 ${o.tall ? -96 : -74}h24`, '#a8623f', 2.4),
    )
  }
  // ---- the ring of dancers: 56 high, seen from all sides ----
  const blue = '#3fa4f0',
    dancer = (i: number, n: number) => {
      const a = (i / n) * Math.PI * 2 + 0.3,
        x = 512 + Math.cos(a) * 168,
        y = 388 + Math.sin(a) * 48,
        k = 1.12 + Math.sin(a) * 0.3,
        back = Math.sin(a) > 0.1,
        hop = i % 2 ? -7 : 0,
        s = i % 2 ? 1 : -1
      return {
        y,
        art:
          oval(x, y + 2, 20 * k, 4 * k, '#3a7a3a', 'opacity=".6"') +
          group(
            `translate(${x.toFixed(1)} ${(y + hop).toFixed(1)}) scale(${k.toFixed(2)}) rotate(${s * 5})`,
            lit(
              clearing,
              1.2,
              limb(`-5,-16 ${-9 - s * 4},-7 ${-9 - s * 8},-2`, [10, 9, 8], '#fffaf4'),
              limb(`5,-16 ${8 + s * 2},-8 ${7 + s * 3},-2`, [10, 9, 8], '#fffaf4'),
              oval(-10 - s * 9, -1, 7, 4, '#fffaf4') + oval(9 + s * 4, -1, 7, 4, '#fffaf4'),
              limb('-9,-30 -20,-36 -29,-34', [7, 6, 5], blue),
              limb('9,-30 20,-36 29,-34', [7, 6, 5], blue),
              shape(soft('-11,-14 -11,-30 0,-36 11,-30 11,-14 0,-9'), blue),
              shape(soft('-12,-13 -11,-20 11,-20 12,-13 0,-8'), '#fffaf4'),
              back ? oval(0, -14, 3, 3, blue) : '',
              oval(-14, -45, 4, 5, blue) + oval(14, -45, 4, 5, blue),
              oval(0, -44, 14, 12, blue),
              shape(soft('-15,-48 -15,-62 -4,-72 10,-74 20,-62 18,-54 14,-58 15,-48 0,-52'), '#ffffff'),
            ) +
              (back
                ? ''
                : oval(-4, -45, 3, 4, '#fff') +
                  oval(4, -45, 3, 4, '#fff') +
                  oval(-3.4, -44, 1.4, 2, '#1a1a40') +
                  oval(4.4, -44, 1.4, 2, '#1a1a40') +
                  line('M-5-38Q0-34 5-38', '#1a3a7a', 1.8)),
          ),
      }
    }
  const ring = Array.from({ length: 11 }, (_, i) => dancer(i, 11)).sort((a, b) => a.y - b.y)
  // In the middle stands a basket heaped with red berries.
  const feast =
    oval(512, 396, 46, 8, '#3a7a3a', 'opacity=".6"') +
    lit(
      clearing,
      2,
      shape(soft('470,366! 478,394 512,402 546,394 554,366!'), '#d8984a'),
      scatter(5, 34, r => {
        const x = 474 + r() * 76
        return oval(
          x,
          366 - r() * 26 * Math.sin(((x - 470) / 84) * 3.1),
          7,
          7,
          ['#f0383f', '#ff5a5a', '#d82a4a'][Math.floor(r() * 3)]!,
        )
      }),
    ) +
    line('M472 374Q512 386 552 374M476 386Q512 396 548 386', '#8a5038', 2.6)

  // ---- the watcher: dark against all that sun ----
  const cloth = '#1f1c34',
    pale = '#c8a890',
    watcher =
      lit(
        behind,
        4,
        // Bent back, bald crown with a tuft of hair, great nose in profile.
        shape(soft('-20,560! -20,250! 60,220 130,250 180,330 200,440 206,560!'), cloth),
        shape(
          soft(
            '66,246 60,190 84,136 134,112 178,128 192,160 190,178! 232,186 246,206 232,216 200,212! 196,236 160,262 110,266',
          ),
          pale,
        ),
        shape(soft('120,166 100,110 70,110 40,140 34,190 52,242 86,256 96,220 110,196'), '#14142a'),
        limb('120,330 226,350 292,300', [86, 66, 50], cloth),
      ) +
      line('M196 236Q182 230 174 218M168 162L188 168', '#4a2a3a', 5) +
      oval(178, 176, 7, 6, '#fffbe0') +
      oval(181, 177, 3, 4, '#14142a') +
      // A patch, badly sewn on.
      group(
        'translate(204 350) rotate(-14)',
        rect(-17, -15, 34, 30, '#4a3f6a'),
        line(
          'M-20-10l6-2M-20 4l6-2M14-12l6-2M14 4l6-2M-10-18l2 6M6-18l2 6M-8 12l2 6M8 12l2 6',
          '#c8b8d8',
          2.2,
        ),
      ) +
      lit(
        behind,
        3,
        shape(soft('282,274 304,264 326,280 322,310 296,322 278,304'), pale),
        limb('304,272 316,236 338,222', [17, 13, 8], pale),
        limb('316,278 342,250 364,248', [17, 13, 8], pale),
        limb('322,292 352,280 372,284', [16, 12, 8], pale),
        limb('318,306 344,310 360,322', [15, 12, 8], pale),
      )
  const fur = '#e8843a',
    cat =
      lit(
        behind,
        3,
        shape(shag('-90,60 -92,0 -70,-50 -20,-70 40,-64 84,-30 100,20 96,60', 8, 60), fur),
        shape(soft('-58,-96 -72,-156 -58,-158 -22,-118'), fur) +
          shape(soft('40,-104 76,-150 84,-140 66,-86'), fur),
        shape(shag('-64,-66 -58,-104 -24,-126 28,-124 62,-98 70,-62 44,-30 -30,-30', 7, 64), fur),
        shape(soft('50,-84 78,-80 90,-64 78,-50 56,-50'), light(fur, 0.4)),
      ) +
      line(
        'M-50-84L-26-78M-52-68L-28-64M-16-122L-12-100M4-124V-102M24-122L18-100M-60 0L-34 6M-62 20L-36 24M60 8L84 2',
        '#a84a24',
        6,
      ) +
      oval(89, -66, 6, 5, '#ff8a9a') +
      limb('74,-50 84,-40 82,-30', [9, 9, 7], '#ff8aa0') +
      line('M80-60L112-66M80-56L112-52', '#fff4e0', 2)
  return (
    sky([0, '#a8e8f8'], [0.4, '#f4ffd0'], [0.7, '#c8f08a']) +
    glow(420, 60, 460, '#fffff0', 1) +
    many(9, i =>
      rect(
        40 + i * 118,
        -10,
        30 + (i % 3) * 14,
        330,
        linear(0, 0, 0, 320, [0, '#8ab87a'], [1, '#b8dc90']),
        'opacity=".75"',
      ),
    ) +
    crown(3, 120, 30, 420, 190, '#6ac060') +
    crown(6, 560, -10, 520, 150, '#7acc68') +
    crown(9, 900, 40, 360, 230, '#58b058') +
    shape(
      soft('-20,300! 160,270 420,262 700,264 980,290! 980,560! -20,560!'),
      linear(0, 262, 0, H, [0, '#d8f47a'], [0.5, '#7acc4a'], [1, '#2f8a48']),
    ) +
    house(376, 284, 0.52, '#ffb03a', { tall: true }) +
    house(548, 276, 0.46, '#7a9af0') +
    house(700, 290, 0.66, '#f04a4a', { flip: true }) +
    house(456, 312, 0.74, '#f0483f') +
    house(842, 346, 1.08, '#ff8a3a', { flip: true, tall: true }) +
    beam([360, -40], [500, 440], 70, 300, '#fffff0', 0.45, 14) +
    beam([600, -40], [720, 430], 50, 200, '#fffff0', 0.35, 14) +
    shape(
      soft('300,388 400,336 520,326 640,336 724,388 640,440 520,452 400,440'),
      '#f4e8a0',
      'opacity=".55"',
    ) +
    ring
      .filter(d => d.y < 388)
      .map(d => d.art)
      .join('') +
    feast +
    ring
      .filter(d => d.y >= 388)
      .map(d => d.art)
      .join('') +
    scatter(7, 50, r => spark(260 + r() * 640, 120 + r() * 330, 2 + r() * 6, '#ffffe0', 'opacity=".9"')) +
    // Ferns frame the view, out of the sun.
    blur(
      2.4,
      [
        [960, 560, 280, -146],
        [930, 570, 240, -118],
        [980, 420, 200, -164],
        [820, 580, 200, -104],
        [640, 590, 170, -70],
        [560, 590, 170, -112],
        [420, 590, 190, -80],
        [980, -10, 300, 152],
        [880, -30, 230, 120],
      ]
        .map(([x, y, l, a], i) => frond(x!, y!, l!, a!, i % 2 ? '#12402f' : '#1a523a', 17))
        .join(''),
    ) +
    watcher +
    group('translate(330 520) scale(.94)', cat) +
    [
      [-20, 60, 280, 8],
      [-20, 10, 250, 40],
      [60, -30, 200, 60],
      [-10, 560, 260, -36],
      [120, 590, 210, -66],
    ]
      .map(([x, y, l, a], i) => frond(x!, y!, l!, a!, i % 2 ? '#0e3428' : '#154634', 17))
      .join('') +
    rect(0, 0, W, H, radial(540, 300, 560, [0.5, '#06141f', 0], [1, '#06141f', 0.5])) +
    vignette(0.3, '#06141f')
  )
}
