import { limb } from '../folk.ts'
import { type Glow, haze, round } from '../form.ts'
import {
  clip,
  cloud,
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
  points,
  poly,
  rect,
  ribbon,
  sea,
  shape,
  sky,
  soft,
  vignette,
  W,
} from '../kit.ts'
import { eye, scatter } from '../toon.ts'

const noon: Glow = { from: 265, sun: '#fff4b8', shade: '#4a1f4a', lit: 0.8, dim: 0.7 },
  inside: Glow = { from: 270, sun: '#ffd88a', shade: '#0c0614', lit: 1, dim: 0.6 }

/** From inside a wooden crate on a tropical beach: a zebra, a hippo and a lion peer in at us, a giraffe hangs down from above, and before them stand, dark against the light, four penguins. */
export default function whoIsInTheCrate(): string {
  // ---- the beach ----
  const palm = (x: number, y: number, k: number, lean: number) =>
    group(
      `translate(${x} ${y}) scale(${k})`,
      shape(ribbon(points(`0,0 ${lean * 0.3},-90 ${lean},-190`), [24, 16, 13], 16), '#a8703f'),
      many(9, i => frond(lean, -190, 104, i * 40 + 12, i % 2 ? '#2f9a4a' : '#4ab84a', 11)),
    )
  const beach =
    sky([0, '#1fa4dc'], [0.5, '#8ae4e8'], [0.62, '#e8fff0']) +
    glow(560, 90, 380, '#fffbd8', 0.95) +
    cloud(560, 190, 300, '#ffffff', '#a8dcec', 4) +
    sea(300, '#2fc4d0', '#8af0d8', '#ffffff', 540, 3, 120) +
    shape('M0 368Q480 340 960 372V540H0Z', linear(0, 350, 0, H, [0, '#ffecb0'], [1, '#e8b070'])) +
    palm(400, 372, 0.9, 50) +
    palm(610, 362, 0.6, -36)

  // ---- the crate: boards run from the edge of the picture to its mouth ----
  const [l, t, r, b] = [96, 44, 864, 452]
  const side = (at: string, from: [number, number, number, number], tone: string) =>
    shape(poly(points(at)), linear(...from, [0, dark(tone, 0.72)], [0.75, tone], [1, light(tone, 0.3)]))
  const crate =
    side(`0,0 ${W},0 ${r},${t} ${l},${t}`, [0, 0, 0, t], '#7a4a30') +
    side(`0,0 ${l},${t} ${l},${b} 0,${H}`, [0, 0, l, 0], '#8a5434') +
    side(`${W},0 ${r},${t} ${r},${b} ${W},${H}`, [W, 0, r, 0], '#8a5434') +
    side(`0,${H} ${l},${b} ${r},${b} ${W},${H}`, [0, H, 0, b], '#b0703f') +
    line(
      many(9, i => `M${l + i * 96} ${b}L${i * 120} ${H}M${l + i * 96} ${t}L${i * 120} 0`),
      '#2a1420',
      3.4,
    ) +
    line(
      many(5, i => `M${l} ${t + i * 102}L0 ${i * 135}M${r} ${t + i * 102}L${W} ${i * 135}`),
      '#2a1420',
      3.4,
    ) +
    line(`M${l} ${b}V${t}H${r}V${b}Z`, '#ffd890', 5, 'opacity=".8"') +
    many(12, i => oval([l - 14, r + 14][i % 2]!, t + 30 + Math.floor(i / 2) * 70, 3.4, 3.4, '#e8c0a0'))

  // ---- who looks in; each head about 200 high around its eyes ----
  const lion = (() => {
    const mane = Array.from({ length: 44 }, (_, i) => {
      const a = (i / 44) * 6.283,
        d = i % 2 ? 122 : 140 + (i % 3) * 8
      return `${(Math.cos(a) * d).toFixed()},${(Math.sin(a) * d * 0.98 + 14).toFixed()}${i % 2 ? '' : '!'}`
    }).join(' ')
    return (
      round(noon, 16, shape(soft(mane), '#a8482a')) +
      round(noon, 8, oval(-74, -58, 24, 24, '#e8a050'), oval(74, -58, 24, 24, '#e8a050')) +
      round(
        noon,
        16,
        shape(
          soft('0,-84 50,-74 78,-30 82,20 60,70 30,104 0,112 -30,104 -60,70 -82,20 -78,-30 -50,-74'),
          '#f4b45a',
        ),
      ) +
      round(
        noon,
        9,
        shape(soft('0,18 34,24 58,48 50,78 20,90 0,84 -20,90 -50,78 -58,48 -34,24'), '#fff0cc'),
      ) +
      shape(soft('-26,14! 26,14! 18,32 0,42 -18,32'), '#5a2430') +
      oval(-8, 19, 8, 3.4, '#c88a8a') +
      shape(soft('-38,58! 0,66 38,58! 26,88 0,96 -26,88'), '#7a1c34') +
      shape(soft('-33,60! 0,68 33,60! 24,70 0,75 -24,70'), '#ffffff') +
      eye(-32, -18, 22, 0.2, 0.3, '#3a7ab8', 0.5) +
      eye(32, -18, 22, -0.1, 0.3, '#3a7ab8', 0.5) +
      line('M-60-48Q-36-66-12-50M12-50Q36-66 60-48', '#8a3a24', 9) +
      many(6, i => oval((i < 3 ? -1 : 1) * (26 + (i % 3) * 9), 50 + (i % 2) * 9, 2, 2, '#a8704a'))
    )
  })()
  const zebra = (() => {
    const head = soft(
      '0,-108 40,-100 58,-56 56,-6 46,40 54,84 40,118 0,128 -40,118 -54,84 -46,40 -56,-6 -58,-56 -40,-100',
    )
    return (
      round(
        noon,
        7,
        shape(soft('-50,-84! -92,-104 -104,-150 -74,-150 -38,-112!'), '#ffffff'),
        shape(soft('50,-84! 92,-104 104,-150 74,-150 38,-112!'), '#ffffff'),
      ) +
      shape(soft('-58,-98! -86,-118 -90,-140 -70,-134'), '#3a2a44') +
      shape(soft('58,-98! 86,-118 90,-140 70,-134'), '#3a2a44') +
      round(
        noon,
        5,
        ...[-20, -7, 7, 20].map((x, i) =>
          shape(
            soft(`${x - 8},-96! ${x * 1.3 - 4},-164 ${x * 1.5 + 3},-170! ${x + 9},-96!`),
            i % 2 ? '#ffffff' : '#241a34',
          ),
        ),
      ) +
      round(noon, 16, shape(head, '#fffaf4')) +
      clip(
        head,
        [-92, -66, -40]
          .map((y, i) =>
            shape(
              `M-70 ${y - 16}Q-20 ${y - 4} -${6 + i * 3} ${y + 14}Q-40 ${y + 2} -70 ${y + 4}ZM70 ${y - 16}Q20 ${y - 4} ${6 + i * 3} ${y + 14}Q40 ${y + 2} 70 ${y + 4}Z`,
              '#241a34',
            ),
          )
          .join(''),
        [24, 46]
          .map(y =>
            shape(
              `M-70 ${y - 10}Q-34 ${y - 8} -22 ${y + 4}Q-40 ${y + 6} -70 ${y + 10}ZM70 ${y - 10}Q34 ${y - 8} 22 ${y + 4}Q40 ${y + 6} 70 ${y + 10}Z`,
              '#241a34',
            ),
          )
          .join(''),
      ) +
      round(
        noon,
        11,
        shape(soft('0,58 36,62 62,84 56,120 26,138 -26,138 -56,120 -62,84 -36,62'), '#5a4a68'),
      ) +
      oval(-24, 82, 8, 10, '#241a34') +
      oval(24, 82, 8, 10, '#241a34') +
      shape(soft('-42,102! 0,108 42,102! 30,130 0,136 -30,130'), '#7a1c34') +
      many(6, i => rect(-32 + i * 10.8, 104 + [0, 2, 3, 3, 2, 0][i]!, 10, 13, '#fffdf0', 'rx="3"')) +
      eye(-27, -12, 23, 0.6, 0.1, '#4a2a34', 0.46) +
      eye(27, -12, 23, 0.5, 0.1, '#4a2a34', 0.46)
    )
  })()
  const hippo =
    round(noon, 7, oval(-66, -86, 21, 24, '#9a84b8'), oval(66, -86, 21, 24, '#9a84b8')) +
    oval(-66, -84, 11, 14, '#e89ab8') +
    oval(66, -84, 11, 14, '#e89ab8') +
    round(
      noon,
      16,
      shape(
        soft(
          '0,-96 54,-86 78,-40 74,10 110,44 112,90 70,120 0,126 -70,120 -112,90 -110,44 -74,10 -78,-40 -54,-86',
        ),
        '#a890c8',
      ),
    ) +
    round(
      noon,
      12,
      shape(soft('0,14 60,12 108,40 112,86 70,110 0,114 -70,110 -112,86 -108,40 -60,12'), '#b8a0d4'),
    ) +
    oval(-38, 34, 12, 9, '#5a4080') +
    oval(38, 34, 12, 9, '#5a4080') +
    line('M-92 74Q-50 96 0 92Q50 96 92 74', '#5a3070', 6) +
    rect(-34, 88, 18, 16, '#fffbe8', 'rx="5"') +
    rect(16, 88, 18, 16, '#fffbe8', 'rx="5"') +
    eye(-32, -34, 20, 0, 0.1, '#5a3a2a', 0.5) +
    eye(32, -34, 20, 0, 0.1, '#5a3a2a', 0.5) +
    line(
      'M-54-46l-12-8M-48-54l-9-11M54-46l12-8M48-54l9-11M-52-34Q-46-58-16-52M52-34Q46-58 16-52',
      '#4a2a5a',
      4.4,
    )
  const coat = '#f0b048',
    spots = (list: number[][]) =>
      list
        .map(([x, y, s]) =>
          shape(
            soft(
              `${x! - s!},${y! - s! * 0.5} ${x},${y! - s!} ${x! + s!},${y! - s! * 0.4} ${x! + s! * 0.8},${y! + s! * 0.7} ${x! - s! * 0.6},${y! + s! * 0.8}`,
            ),
            '#b0602a',
          ),
        )
        .join('')
  const giraffe =
    // Upside down: the neck comes from above, the chin points to the sky.
    round(noon, 14, shape(soft('-38,30 38,30 56,110 60,220! -60,220! -56,110'), coat)) +
    spots([
      [-40, 116, 15],
      [16, 122, 16],
      [44, 146, 14],
      [-14, 150, 17],
    ]) +
    round(
      noon,
      7,
      shape(soft('-42,-36! -92,-60 -120,-40 -92,-18 -44,-10!'), coat),
      shape(soft('42,-36! 92,-60 120,-40 92,-18 44,-10!'), coat),
    ) +
    round(
      noon,
      5,
      limb('-20,-66 -28,-108', [14, 13], coat),
      limb('20,-66 28,-108', [14, 13], coat),
      oval(-29, -114, 13, 11, '#7a3a24'),
      oval(29, -114, 13, 11, '#7a3a24'),
    ) +
    round(
      noon,
      14,
      shape(soft('0,-82 40,-74 54,-34 44,14 50,58 38,92 0,102 -38,92 -50,58 -44,14 -54,-34 -40,-74'), coat),
    ) +
    spots([
      [-6, -60, 13],
      [-34, 20, 9],
      [35, 16, 9],
    ]) +
    round(noon, 9, shape(soft('0,40 34,44 48,68 34,96 0,104 -34,96 -48,68 -34,44'), '#ffdca0')) +
    oval(-16, 58, 5, 7, '#7a3a24') +
    oval(16, 58, 5, 7, '#7a3a24') +
    line('M-22 86Q0 74 22 86', '#7a3a24', 5) +
    eye(-27, -18, 20, 0, -0.3, '#4a2a24', 0.4) +
    eye(27, -18, 20, 0, -0.3, '#4a2a24', 0.4)

  /** What the heads belong to, and how they hold on to the crate. */
  const neck = soft('172,212 244,222 252,340 214,420 200,480! 60,480! 70,380'),
    bodies =
      round(noon, 14, shape(neck, '#fffaf4')) +
      clip(
        neck,
        many(6, i =>
          shape(
            `M60 ${300 + i * 34}Q150 ${330 + i * 30} 270 ${270 + i * 38}L268 ${286 + i * 38}Q150 ${350 + i * 30} 60 ${318 + i * 34}Z`,
            '#241a34',
          ),
        ),
      ) +
      round(noon, 18, shape(soft('690,330! 830,300! 900,360 900,480! 668,480! 672,400'), '#e8a04e')),
    paws = [650, 742]
      .map(
        x =>
          round(
            noon,
            7,
            shape(
              soft(
                `${x - 40},462 ${x - 40},436 ${x - 10},422 ${x + 24},424 ${x + 44},440 ${x + 42},464 ${x},470`,
              ),
              '#f4b45a',
            ),
          ) + line(`M${x - 14} 444v20M${x + 12} 444v20`, '#a8603a', 3.4),
      )
      .join('')

  // ---- four backs against the light; their heads turn to each other ----
  const penguin = (x: number, w: number, h: number, turn: 1 | -1, salute = false) => {
    const top = -h,
      c = '#221a34'
    return group(
      `translate(${x} 556) scale(${turn} 1)`,
      round(
        inside,
        6,
        limb(
          `${-w * 0.8},${top * 0.56} ${-w * 1.3},${top * 0.3} ${-w * 1.25},0`,
          [w * 0.4, w * 0.42, w * 0.24],
          c,
        ),
      ),
      // White cheek and beak beyond the edge of the head.
      round(
        inside,
        4,
        shape(
          soft(
            `${w * 0.3},${top * 0.86}! ${w * 1.12},${top * 0.83} ${w * 1.2},${top * 0.78} ${w * 0.4},${top * 0.73}!`,
          ),
          '#ff9a2e',
        ),
      ),
      round(
        inside,
        9,
        shape(
          soft(
            `${-w},40 ${-w * 1.02},${top * 0.36} ${-w * 0.66},${top * 0.64} ${-w * 0.6},${top * 0.9} 0,${top} ${w * 0.6},${top * 0.9} ${w * 0.66},${top * 0.64} ${w * 1.02},${top * 0.36} ${w},40`,
          ),
          c,
        ),
      ),
      shape(
        soft(
          `${w * 0.28},${top * 0.92} ${w * 0.56},${top * 0.88} ${w * 0.6},${top * 0.72} ${w * 0.34},${top * 0.7} ${w * 0.2},${top * 0.8}`,
        ),
        '#fff4dc',
      ),
      oval(w * 0.44, top * 0.83, w * 0.09, w * 0.11, '#2a1a34'),
      round(
        inside,
        6,
        salute
          ? limb(
              `${w * 0.86},${top * 0.5} ${w * 1.5},${top * 0.6} ${w * 0.66},${top * 0.94}`,
              [w * 0.4, w * 0.4, w * 0.2],
              c,
            )
          : limb(
              `${w * 0.8},${top * 0.56} ${w * 1.3},${top * 0.3} ${w * 1.25},0`,
              [w * 0.4, w * 0.42, w * 0.24],
              c,
            ),
      ),
    )
  }
  return (
    beach +
    bodies +
    group('translate(470 152) rotate(180) scale(.78)', giraffe) +
    group('translate(744 226) rotate(-9) scale(1.02)', lion) +
    group('translate(214 214) rotate(13) scale(1.02)', zebra) +
    group('translate(470 350) scale(.9)', hippo) +
    crate +
    paws +
    haze(480, 480, 380, 26, '#ffe0a0', 0.5) +
    scatter(4, 70, q =>
      line(
        `M${q() * W} ${470 + q() * 70}l${q() * 60 - 30} ${q() * 16 - 8}`,
        q() < 0.5 ? '#e8b85a' : '#ffdc8a',
        3,
      ),
    ) +
    penguin(150, 44, 142, 1) +
    penguin(306, 40, 178, 1) +
    penguin(610, 48, 150, -1, true) +
    penguin(806, 40, 122, -1) +
    vignette(0.3, '#1c0a1c')
  )
}
