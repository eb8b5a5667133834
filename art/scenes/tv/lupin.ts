import { attire, pinch } from '../bodies.ts'
import { type Glow, haze, round } from '../form.ts'
import {
  blur,
  clip,
  cloud,
  dark,
  dice,
  glow,
  group,
  light,
  line,
  linear,
  many,
  mix,
  oval,
  type Pt,
  poly,
  radial,
  rect,
  shape,
  sky,
  soft,
  stars,
  vignette,
} from '../kit.ts'
import { blend } from '../surface.ts'
import { spark } from '../toon.ts'

const gold: Glow = { from: 196, sun: '#ffdc90', shade: '#0a0c30', lit: 0.9, dim: 0.95 },
  top: Pt = [386, 26],
  [left, corner, right]: [Pt, Pt, Pt] = [
    [-60, 470],
    [520, 486],
    [812, 462],
  ],
  faces: [Pt, Pt][] = [
    [left, corner],
    [corner, right],
  ]

/** One face of the pyramid: panes of glass between slender bars, lit from within. */
function pane([a, b]: [Pt, Pt], seed: number, bright: string, deep: string, bar: string): string {
  const r = dice(seed),
    n = 10,
    /** u from a to b along the foot, v up to the top. */
    at = (u: number, v: number): Pt =>
      [0, 1].map(k => a[k]! + (b[k]! - a[k]!) * u + (top[k]! - a[k]!) * v) as Pt,
    d = poly([a, b, top]),
    bars = many(n, i => {
      const t = i / n
      return [
        [at(t, 0), at(t, 1 - t)],
        [at(t, 0), at(0, t)],
        [at(0, t), at(1 - t, t)],
      ]
        .map(([p, q]) => `M${p![0].toFixed(1)} ${p![1].toFixed(1)}L${q![0].toFixed(1)} ${q![1].toFixed(1)}`)
        .join('')
    })
  return (
    shape(d, linear(0, top[1], 0, 480, [0, bright], [0.6, mix(bright, deep, 0.5)], [1, deep])) +
    // Each pane shines a little differently.
    many(n, j =>
      many(n - j, i =>
        r() < 0.6
          ? shape(
              poly([at(i / n, j / n), at((i + 1) / n, j / n), at(i / n, (j + 1) / n)]),
              r() < 0.5 ? '#fffbe0' : '#e88a3a',
              `opacity="${(r() * 0.3).toFixed(2)}"`,
            )
          : '',
      ),
    ) +
    line(bars, bar, 2.6) +
    line(bars, '#fff2c0', 0.8, 'opacity=".6"')
  )
}

/** A necklace of diamonds held at 0, 0, about 190 long. */
function necklace(): string {
  const stone = (x: number, y: number, s: number, turn = 0) =>
      group(
        `translate(${x.toFixed(1)} ${y.toFixed(1)}) rotate(${turn.toFixed()}) scale(${s.toFixed(2)})`,
        shape('M-10-4L-5-10H5L10-4L0 11Z', '#8ac8f4'),
        shape('M-10-4H-3L0 11Z', '#d8f2ff'),
        shape('M-4-4H4L0 11Z', '#ffffff'),
        shape('M-5-10H5L4-4H-4Z', '#f4fcff'),
        line('M-10-4L-5-10H5L10-4L0 11Z', '#4a8ac8', 1),
      ),
    strand = (s: number) =>
      many(13, i => {
        const t = i / 12,
          x = s * (4 + 52 * Math.sin(t * 2.62) ** 0.9)
        return stone(x, 6 + t * 128, 0.7 + t * 0.4, -s * (Math.cos(t * 2.62) * 40))
      })
  return (
    glow(0, 96, 170, '#bfeaff', 0.55) +
    strand(-1) +
    strand(1) +
    stone(0, 146, 2.3) +
    stone(-25, 134, 1.3, 20) +
    stone(25, 134, 1.3, -20) +
    stone(0, 182, 1.5) +
    spark(-6, 138, 30, '#ffffff') +
    spark(44, 62, 20, '#ffffff') +
    spark(-52, 88, 15, '#ffffff')
  )
}

/** By night before a lit pyramid of glass a man in coat and flat cap, seen from behind, holds up a necklace of diamonds in his white glove; the light of a torch throws his shadow on the panes, and the shadow wears a top hat, a cape and a monocle. */
export default function shadowInATopHat(): string {
  const r = dice(1905)
  const wing = (x: number, w: number) =>
    shape(`M${x} 470V318H${x + w}V470Z`, linear(0, 318, 0, 470, [0, '#4a3c64'], [1, '#9a6a58'])) +
    shape(`M${x - 6} 318L${x + 16} 270H${x + w - 16}L${x + w + 6} 318Z`, '#242a58') +
    many(Math.floor(w / 46), i => {
      const px = x + 14 + i * 46
      return (
        shape(`M${px} 456V404Q${px + 11} 386 ${px + 22} 404V456Z`, '#ffcf78') +
        rect(px + 1, 336, 20, 34, i % 3 ? '#ffc06a' : '#3a3058') +
        rect(px - 8, 379, 38, 4, '#d8a884') +
        shape(`M${px + 3} 308V290L${px + 11} 280L${px + 19} 290V308Z`, i % 2 ? '#ffd890' : '#3a3e70')
      )
    })
  // ---- the gentleman: profile to the left, chin up, cane over the shoulder ----
  const gentleman = soft(
      '196,560! 206,440 236,384 282,362! 296,352 296,336! 276,336 264,326 266,314! 258,306 264,298! 254,292 262,284! 246,276 262,254 264,236! 268,222! 236,224 222,214 238,206! 262,206! 252,106! 296,96 364,106! 358,206! 384,208 398,216 382,226 356,226! 362,262 352,300 344,330! 384,340 404,330! 440,372 476,440 500,560!',
    ),
    panes = poly([left, corner, right, top]),
    shade = '#3a2c6a',
    cast = (...art: string[]) => group('translate(26 78) scale(.86)', ...art),
    shadow = clip(
      panes,
      blend(
        'multiply',
        0.86,
        blur(
          2.2,
          cast(
            shape(gentleman, shade),
            // He turns a cane in his hand.
            line('M222 480L130 250', shade, 9),
            oval(127, 242, 12, 12, shade),
            shape(soft('236,440 196,420 168,392 176,374 196,376 230,400 262,410'), shade),
          ),
        ),
      ),
      cast(
        `<circle cx="276" cy="246" r="13" fill="#fff6c8" stroke="${shade}" stroke-width="4"/>`,
        line('M285 257Q298 300 288 356', '#fff0b0', 3),
      ),
    )
  // ---- the man himself ----
  const coat = '#25325e',
    skin = '#7a4a38',
    back = group(
      'translate(770 0)',
      attire(
        gold,
        coat,
        soft('-56,300! -112,330 -176,372 -204,450 -212,560! 230,560! 214,440 176,366 110,330 56,300!'),
        [['-130,400 -196,470 -222,390 -164,244', [90, 104, 92, 62]]],
        18,
      ) +
        line(
          'M0 350V560M-150 400Q-168 470-170 560M146 400Q160 470 164 560',
          dark(coat, 0.6),
          4,
          'opacity=".6"',
        ) +
        round(gold, 9, shape(soft('-44,230! 46,230! 52,312 0,330 -50,312!'), skin)) +
        // Collar turned up.
        round(
          gold,
          7,
          shape(
            soft('-74,290! -30,306 30,306 76,288! 92,330 60,356 0,364 -58,356 -92,332!'),
            light(coat, 0.08),
          ),
        ) +
        round(gold, 6, oval(-84, 194, 12, 23, skin), oval(84, 194, 12, 23, skin)) +
        round(gold, 14, shape(soft('-80,150! 80,150! 82,210 60,256 0,268 -60,256 -82,210'), skin)) +
        round(
          gold,
          8,
          shape(soft('-82,150! 82,150! 84,196 70,230 48,244 0,250 -48,244 -70,230 -84,196'), '#2a1c28'),
        ) +
        // The flat cap: a soft disc that hangs over a band.
        round(
          gold,
          14,
          shape(
            soft('-88,168! -112,140 -104,96 -50,62 14,54 76,68 112,108 106,146 88,168! 0,156'),
            '#4a4a68',
          ),
        ) +
        line('M0 56Q-6 110 0 156M0 56Q-62 76-78 160M0 56Q62 76 78 160', '#2c2c4c', 3, 'opacity=".7"') +
        oval(0, 57, 9, 6, '#5c5c7c') +
        round(gold, 4, shape(soft('-88,166! 0,154 88,166! 86,182! 0,172 -86,182!'), '#3a3a58')),
    )
  const arm =
    group('translate(612 204) rotate(-4) scale(-1.12 1.12)', pinch(gold, '#f0f0f8', { glove: true })) +
    round(
      gold,
      6,
      shape(soft('590,176! 618,176 646,204! 636,262! 600,268 568,240! 584,214'), light(coat, 0.12)),
    )
  return (
    sky([0, '#0a1238'], [0.5, '#23386f'], [1, '#4a4a80']) +
    stars(3, 60, 220) +
    cloud(760, 150, 380, '#4a5a9a', '#222e64', 4, 0.75) +
    wing(-30, 300) +
    wing(640, 360) +
    haze(386, 330, 560, 260, '#ffc060', 0.5) +
    pane(faces[0]!, 4, '#fff0b8', '#ffb84a', '#8a5a3c') +
    pane(faces[1]!, 8, '#e8b07a', '#c8703a', '#5a3444') +
    // The torch from behind us.
    clip(panes, haze(300, 290, 250, 250, '#fffbe0', 0.75)) +
    shadow +
    line(`M${left}L${top}L${right}M${top}L${corner}`, '#fff6d8', 5) +
    // Wet paving.
    shape(
      'M-20 466L520 486L980 460V560H-20Z',
      linear(0, 466, 0, 540, [0, '#e8a050'], [0.3, '#6a4a6a'], [1, '#141a4a']),
    ) +
    many(30, i =>
      oval(
        r() * 760,
        490 + (i / 30) * 46,
        20 + r() * 70,
        1.4 + r() * 1.6,
        '#ffe0a0',
        `opacity="${(0.2 + r() * 0.5).toFixed(2)}"`,
      ),
    ) +
    back +
    arm +
    group('translate(486 212) scale(1.04)', necklace()) +
    rect(0, 0, 960, 540, radial(400, 260, 640, [0.55, '#080c30', 0], [1, '#080c30', 0.5])) +
    vignette(0.3, '#060a28')
  )
}
