import { grip } from '../bodies.ts'
import { limb } from '../folk.ts'
import { type Glow, round } from '../form.ts'
import {
  beam,
  blur,
  clip,
  dark,
  glow,
  group,
  H,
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
import { sample, scatter, spark } from '../toon.ts'

const stage: Glow = { from: 200, sun: '#ffd0f0', shade: '#1a0a4a', lit: 0.75, dim: 0.75 },
  blade: Glow = { from: 300, sun: '#d8fff8', shade: '#5a1a5a', lit: 0.8, dim: 0.7 }

/** On stage, so near that we see only an arm full of glowing marks and a thick purple plait: a microphone from which a blade of light grows. In the dark sea of fans a big blue tiger with yellow eyes waves a light stick, a magpie with a tiny black hat on his head. */
export default function theBiggestFan(): string {
  // ---- the arena: tiers of lights, beams, golden threads in the air ----
  const stick = (x: number, y: number, k: number, c: string, t = 0) =>
    group(
      `translate(${x.toFixed(1)} ${y.toFixed(1)}) rotate(${t.toFixed()}) scale(${k.toFixed(2)})`,
      oval(0, -20, 26, 26, radial(0, -20, 26, [0, c, 0.7], [1, c, 0])),
      rect(-2.4, -14, 4.8, 24, '#e8e0ff'),
      oval(0, -21, 8, 9, light(c, 0.5)),
    )
  const tones = ['#ff6ad0', '#ffd04a', '#8a7aff', '#5ae0f0']
  const arena =
    rect(
      0,
      0,
      W,
      H,
      radial(560, 60, 700, [0, '#ff8ae0'], [0.3, '#b82ab0'], [0.65, '#4a1a8c'], [1, '#140a3c']),
    ) +
    [
      [120, 30],
      [330, 200],
      [560, 420],
      [760, 640],
      [900, 900],
    ]
      .map(([a, b], i) => beam([a!, -20], [b! - 40, 420], 16, 130, i % 2 ? '#ffe08a' : '#ffa0f0', 0.6, 6))
      .join('') +
    many(4, row =>
      scatter(row + 2, 90 - row * 14, r =>
        oval(
          r() * W,
          150 + row * 42 + r() * 34,
          2 + row * 0.9,
          2.4 + row,
          tones[Math.floor(r() * 4)]!,
          `opacity="${(0.5 + r() * 0.5).toFixed(2)}"`,
        ),
      ),
    ) +
    many(7, i =>
      line(
        `M${-20} ${40 + i * 44}Q${300 + i * 30} ${150 + i * 10} 980 ${10 + i * 50}`,
        '#ffe48a',
        2,
        `opacity="${0.5 - i * 0.04}"`,
      ),
    )
  const fan = (x: number, y: number, s: number) =>
    oval(x, y, s, s * 1.16, '#1a0c40') +
    shape(
      soft(
        `${x - s * 2},${y + s * 5} ${x - s * 1.7},${y + s * 1.6} ${x},${y + s * 1.05} ${x + s * 1.7},${y + s * 1.6} ${x + s * 2},${y + s * 5}`,
      ),
      '#1a0c40',
    )
  const crowd = (seed: number, y: number, s: number, count: number) =>
    scatter(seed, count, (r, i) => {
      const x = (i + 0.2 + r() * 0.6) * (W / count),
        up = r() < 0.75
      return (
        (up
          ? line(`M${x + s * 1.5} ${y + s * 2}L${x + s * 1.3} ${y - s * 1.6}`, '#1a0c40', s * 0.6) +
            stick(x + s * 1.3, y - s * 2, s / 17, tones[Math.floor(r() * 4)]!, r() * 30 - 15)
          : '') + fan(x, y + r() * s * 0.6, s)
      )
    })

  // ---- the tiger ----
  const blue = '#3a7ae8',
    face = soft('0,-112 66,-104 118,-62 140,0 132,60 92,104 0,122 -92,104 -132,60 -140,0 -118,-62 -66,-104'),
    stripes =
      'M-10-112L0-70L10-112ZM-44-108L-26-72L-24-110ZM44-108L26-72L24-110ZM-138-20Q-110-16-92-4Q-116-2-140 4ZM138-20Q110-16 92-4Q116-2 140 4ZM-136 34Q-112 34-96 42Q-114 50-126 62ZM136 34Q112 34 96 42Q114 50 126 62ZM-122-60Q-100-52-88-40Q-108-42-130-38ZM122-60Q100-52 88-40Q108-42 130-38Z'
  const tiger = group(
    'translate(618 262) scale(1.14)',
    round(stage, 18, shape(soft('-130,300! -136,150 -90,70 90,70 136,150 130,300!'), dark(blue, 0.12))),
    shape(
      'M-132 170Q-90 166-70 180Q-94 190-134 192ZM132 170Q90 166 70 180Q94 190 134 192ZM-124 132Q-90 128-76 140Q-96 148-128 152ZM124 132Q90 128 76 140Q96 148 128 152Z',
      '#1a1a5c',
    ),
    round(stage, 8, oval(-98, -92, 34, 36, blue), oval(98, -92, 34, 36, blue)),
    oval(-98, -88, 18, 20, '#ffa8d0'),
    oval(98, -88, 18, 20, '#ffa8d0'),
    round(stage, 20, shape(face, blue)),
    clip(face, shape(stripes, '#1a1a5c')),
    round(stage, 9, shape(soft('0,4 40,6 84,24 96,58 70,92 0,104 -70,92 -96,58 -84,24 -40,6'), '#fff4fa')),
    // A grin from ear to ear.
    shape(soft('-84,38! -40,48 0,50 40,48 84,38! 78,74 40,94 0,98 -40,94 -78,74'), '#3a0c3c'),
    many(11, i => {
      const x = -70 + i * 14,
        y = 45 + 5 * (1 - (x / 80) ** 2)
      return (
        shape(`M${x - 7} ${y - 3}H${x + 7}L${x + 1} ${y + (i % 5 ? 15 : 25)}Z`, '#fffbe8') +
        (i % 2
          ? shape(
              `M${x - 7} ${95 - (x / 80) ** 2 * 18}L${x} ${80 - (x / 80) ** 2 * 18}L${x + 7} ${95 - (x / 80) ** 2 * 18}Z`,
              '#fffbe8',
            )
          : '')
      )
    }),
    shape(soft('-22,4! 22,4! 14,22 0,30 -14,22'), '#ff7ab4'),
    line('M0 28V46', '#3a0c3c', 5),
    // Round eyes that do not quite agree.
    [-54, 54]
      .map(
        (x, i) =>
          oval(x, -32, 35, 36, '#1a1a5c') +
          oval(x, -32, 31, 32, radial(x, -32, 32, [0, '#fff6a0'], [1, '#ffc01f'])) +
          oval(x + [10, -2][i]!, -30 + i * 5, 9, 11, '#140a2c') +
          oval(x - 10, -44, 8, 6, '#ffffff'),
      )
      .join(''),
    line('M-104 22L-158 8M-104 34L-160 36M104 22L158 8M104 34L160 36', '#e8f0ff', 2.6),
  )
  const paw =
    stick(846, 236, 2.6, '#ffd04a', 14) +
    round(stage, 10, limb('772,470 836,390 838,292', [84, 76, 64], blue)) +
    shape('M806 402l50 22-54-4ZM810 366l50 16-52-2Z', '#1a1a5c') +
    round(
      stage,
      7,
      shape(soft('806,298 802,262 822,246 846,244 868,254 878,282 864,308 832,314'), light(blue, 0.1)),
    ) +
    line('M824 250v22M848 248v22', '#1a1a5c', 4)

  // ---- the magpie ----
  const ink = '#1c1a44',
    magpie = group(
      'translate(618 122) scale(1.16)',
      round(stage, 4, shape(soft('30,-6! 76,-20 116,-50! 92,2 40,16'), ink)),
      round(stage, 6, shape(soft('-40,6 -34,-26 -6,-40 24,-30 44,-6 34,16 0,22 -28,20'), ink)),
      shape(soft('-22,4 -2,-6 18,2 14,18 -10,20'), '#ffffff'),
      shape(soft('14,-16! 40,-14 56,4! 30,4'), '#4a8af0'),
      round(stage, 5, oval(-26, -34, 23, 21, ink)),
      shape(soft('-44,-38! -74,-28 -44,-24!'), '#3a3a64'),
      [
        [-36, -40],
        [-27, -45],
        [-17, -44],
      ]
        .map(([x, y]) => oval(x!, y!, 5, 5.4, '#ffd84a') + oval(x! - 1, y!, 2.2, 2.6, '#140a2c'))
        .join(''),
      // A hat with a wide brim of horsehair, tied with a string of beads.
      `<g opacity=".92">${oval(-24, -57, 38, 7, '#0c0820')}</g>`,
      shape('M-38-57L-34-85Q-24-89-14-85L-10-57Z', '#0c0820'),
      line('M-58-59Q-24-49 10-59', '#8a7ac8', 1.8),
      line('M-42-50Q-36-16-22-12', '#ffb04a', 2, 'stroke-dasharray="1 5"'),
    )

  // ---- the singer: plait, arm, microphone ----
  const violet = '#8a3ae0'
  /** Strands cross from side to side, each over the one before; a gold ring holds the end together. */
  const plait = (at: string, w: number, n: number) => {
    const way = sample(points(at), n + 2),
      [x1, y1] = way[n]!,
      [x2, y2] = way[n + 1]!,
      strand = soft('-52,-6! -30,-34 8,-42 44,-26 56,6! 40,30 4,26 -28,14')
    return (
      shape(ribbon(way, [w * 0.8, w * 0.7, w * 0.5], 40), dark(violet, 0.5)) +
      round(
        stage,
        5,
        shape(
          ribbon(
            [
              [x1, y1],
              [x2, y2],
              [x2 + (x2 - x1) * 1.6, y2 + (y2 - y1) * 1.2],
            ],
            [w * 0.3, w * 0.55, 2],
            12,
          ),
          violet,
        ),
      ) +
      many(n, j => {
        const i = n - 1 - j,
          [x, y] = way[i]!,
          [a, b] = way[i + 1]!,
          k = (w / 84) * (1 - (i / n) * 0.34),
          s = i % 2 ? 1 : -1
        return group(
          `translate(${x.toFixed(1)} ${y.toFixed(1)}) rotate(${((Math.atan2(b - y, a - x) * 180) / Math.PI).toFixed()}) scale(${k.toFixed(2)} ${(k * s).toFixed(2)}) rotate(24)`,
          round(stage, 7, shape(strand, i % 2 ? violet : light(violet, 0.1))),
          line('M-34-12Q0-32 42-8M-30-2Q4-14 46 6', '#d8a0ff', 2.4, 'opacity=".6"'),
        )
      }) +
      oval(x1, y1, w * 0.2, w * 0.2, '#ffd04a')
    )
  }
  const skin = '#f4c4a4',
    marks =
      'M70 520L104 486L96 462L140 440L146 412L180 396L178 366L214 350M104 486L130 488L150 470M140 440L166 448L184 430M180 396L206 396L222 376M96 462L84 440L104 424M146 412L132 394'
  const arm =
    round(blade, 16, limb('30,600 130,450 232,346', [120, 98, 68], skin)) +
    clip(
      'M-40 640L-40 420L190 280L290 340L180 520L80 640Z',
      blur(6, line(marks, '#ff5af0', 14, 'opacity=".8"')),
      line(marks, '#c84aff', 8),
      line(marks, '#ffe0ff', 3),
    )
  const mic =
    // The blade of light grows out of the grille.
    glow(0, -230, 210, '#7af0f0', 0.5) +
    blur(9, shape('M-34-96L-20-330L0-420L20-330L34-96Z', '#5ae8f0', 'opacity=".9"')) +
    shape(
      'M-24-96L-14-320L0-400L14-320L24-96Z',
      linear(-24, 0, 24, 0, [0, '#8afff0'], [0.5, '#ffffff'], [1, '#8ac8ff']),
    ) +
    line('M0-120V-360M0-170l-9-12M0-170l9-12M0-220l-8-12M0-220l8-12M0-270l-7-12M0-270l7-12', '#4ab8e0', 3) +
    round(blade, 6, rect(-17, -70, 34, 210, '#4a3a8a', 'rx="14"')) +
    rect(-17, -52, 34, 10, '#ffd04a') +
    round(blade, 10, oval(0, -88, 38, 40, '#c8c0e8')) +
    clip(
      'M-38-88A38 40 0 1 0 38-88A38 40 0 1 0-38-88Z',
      line(
        many(9, i => `M${-60 + i * 12}-130L${-10 + i * 12}-46M${-30 + i * 12}-130L${-80 + i * 12}-46`),
        '#5a4a94',
        2,
      ),
    ) +
    rect(-39, -92, 78, 9, '#ffd04a', 'rx="4"')
  return (
    arena +
    crowd(4, 300, 15, 22) +
    tiger +
    magpie +
    paw +
    crowd(9, 472, 26, 13) +
    crowd(15, 532, 36, 9) +
    plait('-60,20 60,6 170,50 214,140 170,226 80,262', 92, 15) +
    arm +
    group(
      'translate(296 306) rotate(9)',
      group('scale(-1 1)', grip(blade, skin, group('scale(-1 1)', mic), '#8a3ae0')),
    ) +
    scatter(6, 40, r => spark(r() * W, r() * 420, 2 + r() * 7, r() < 0.5 ? '#ffe8a0' : '#ffffff')) +
    vignette(0.4, '#0c0630')
  )
}
