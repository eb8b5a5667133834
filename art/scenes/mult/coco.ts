import { limb } from '../folk.ts'
import { emerge, type Glow, round } from '../form.ts'
import {
  blur,
  clip,
  dark,
  glow,
  group,
  H,
  line,
  linear,
  many,
  mix,
  oval,
  type Pt,
  radial,
  rect,
  ribbon,
  shape,
  soft,
  vignette,
  W,
} from '../kit.ts'
import { scatter, spark } from '../toon.ts'

const candles: Glow = { from: 300, sun: '#fff0b8', shade: '#3a1250', lit: 0.7, dim: 0.7 },
  moonlit: Glow = { from: 300, sun: '#ffffff', shade: '#7a3a8a', lit: 0.7, dim: 0.8 },
  red = '#d8323c'

/** A boy's hand strikes the strings of a white guitar among candles and marigolds; from the fingertips on, his flesh turns to bare bone, glowing petals fly up, and a hairless dog with a very long tongue watches. */
export default function bonesOnTheStrings(): string {
  // ---- the tomb: blocks of stone, candles, heaps of flowers ----
  const candle = (x: number, y: number, h: number, k = 1) =>
    glow(x, y - h - 16 * k, 110 * k, '#ffa62e', 0.9) +
    rect(
      x - 10 * k,
      y - h,
      20 * k,
      h,
      linear(x - 10 * k, 0, x + 10 * k, 0, [0, '#fff3cc'], [0.5, '#f0c890'], [1, '#9a5a6a']),
    ) +
    oval(x, y - h, 10 * k, 3 * k, '#fffbe0') +
    shape(
      `M${x} ${y - h - 36 * k}q${15 * k} ${24 * k} 0 ${34 * k}q${-15 * k} ${-10 * k} 0 ${-34 * k}Z`,
      '#fff6b0',
    )
  const marigold = (x: number, y: number, s: number, tone: string) =>
    group(
      `translate(${x.toFixed(1)} ${y.toFixed(1)}) scale(${s.toFixed(2)})`,
      many(4, ring =>
        many(11 - ring * 2, i =>
          group(
            `rotate(${((i * 360) / (11 - ring * 2) + ring * 17).toFixed()})`,
            oval(0, ring * 5 - 20, 6.6, 6, mix(dark(tone, 0.3), '#ffb42a', ring / 3)),
          ),
        ),
      ),
    )
  const heap = (seed: number, x: number, y: number, w: number, h: number, count: number) =>
    scatter(seed, count, (r, i) => {
      const t = r() * 2 - 1
      return marigold(
        x + t * w,
        y - (1 - t * t) * h * (1 - i / count) + 6,
        0.8 + r() * 0.45,
        r() < 0.7 ? '#ff7a14' : '#ffa01f',
      )
    })
  const tomb =
    rect(0, 0, W, H, radial(760, 210, 700, [0, '#a8486a'], [0.35, '#5f2a7c'], [1, '#1a0f44'])) +
    line(
      many(8, row => `M0 ${row * 70}H960${many(8, i => `M${i * 134 + (row % 2) * 67} ${row * 70}v70`)}`),
      '#2a1454',
      4,
      'opacity=".6"',
    ) +
    candle(52, 330, 120, 1.2) +
    candle(112, 344, 70) +
    candle(800, 330, 150, 1.1) +
    candle(862, 340, 90, 1.2) +
    candle(924, 346, 150, 1) +
    heap(3, 60, 380, 130, 50, 26) +
    heap(5, 850, 392, 150, 56, 34)

  // ---- the boy: we see his painted chin, his jacket and his hands ----
  const skin = '#c8845a',
    paint = soft('350,-40! 346,10 366,56 404,84 440,92 476,84 514,56 534,10 530,-40!'),
    chin =
      round(candles, 10, shape(soft('396,60! 484,60! 496,130 440,160 384,130'), mix(skin, '#7a3458', 0.3))) +
      round(candles, 14, shape(paint, '#f6eee4')) +
      clip(
        paint,
        shape(soft('330,-40! 356,0 372,40 384,90! 330,90!'), skin),
        shape(soft('550,-40! 524,0 508,40 496,90! 550,90!'), skin),
      ) +
      shape(soft('388,20! 414,30 440,32 466,30 492,20! 470,46 440,52 410,46'), '#5a1c34') +
      shape(soft('398,25! 440,33 482,25! 466,38 440,41 414,38'), '#ffffff') +
      line('M372 12Q440 50 508 12M392 10V32M416 20V44M440 24V60M464 20V44M488 10V32', '#2a1a3c', 4)
  const jacket =
    round(
      candles,
      20,
      shape(
        soft(
          '396,104! 320,112 250,136 210,190 196,300 220,580! 640,580! 648,300 640,190 612,136 550,112 484,104!',
        ),
        red,
      ),
      // The other arm lies behind the neck of the guitar.
      limb('612,170 668,280 716,372', [120, 100, 88], red),
    ) +
    chin +
    line('M440 166V420', '#ffe0d0', 9) +
    line('M440 166V420', dark(red, 0.4), 3, 'stroke-dasharray="5 5"') +
    round(
      candles,
      7,
      shape(soft('384,88! 340,112 330,140 380,176 438,196! 438,160 402,128'), dark(red, 0.1)),
      shape(soft('496,88! 540,112 550,140 500,176 442,196! 442,160 478,128'), dark(red, 0.1)),
    ) +
    line('M386 160Q378 200 388 236M494 160Q504 196 496 226', '#fff0e0', 6)
  const fretting =
    round(candles, 12, limb('722,380 712,320 694,262', [84, 78, 66], red)) +
    round(candles, 8, shape(soft('668,258 664,222 690,204 736,190 744,222 722,256'), skin))

  // ---- the guitar lies along the x axis, its sound hole at 0, 0 ----
  const bodyLine = soft(
      '-312,0 -300,-94 -236,-164 -150,-176 -76,-142 -22,-114 36,-118 92,-132 136,-108 154,-50 156,0 154,50 136,108 92,132 36,118 -22,114 -76,142 -150,176 -236,164 -300,94',
    ),
    ink = '#2a1a3c',
    curl =
      'M-250 96C-206 150-120 150-96 108C-84 84-112 66-128 84C-138 98-120 110-112 100M-250 96C-262 60-236 44-222 60C-212 74-228 84-234 74M-150 132C-160 112-190 108-204 122M70 112C104 110 126 84 126 52C126 34 104 34 104 50C104 62 118 62 116 52'
  const flower = (x: number, y: number, k: number) =>
    group(
      `translate(${x} ${y}) scale(${k})`,
      many(6, i => group(`rotate(${i * 60})`, oval(0, -11, 5, 9, ink))),
      oval(0, 0, 5, 5, '#ffb92e'),
    )
  const strings = many(6, i => {
    const y = (i - 2.5) * 8
    return (
      line(`M-186 ${y}L470 ${y * 0.72}`, i < 3 ? '#e8c070' : '#ffffff', 2.6 - i * 0.22) +
      line(`M-186 ${y + 3}L150 ${y * 0.9 + 3}`, '#4a2a6a', 1.2, 'opacity=".4"')
    )
  })
  const neck =
    round(candles, 6, shape('M60-30L470-23V23L60 30Z', '#3a2348')) +
    many(12, i => {
      const x = 478 - 338 * (1 - 0.92 ** (i + 1)) * 1.5
      return line(`M${x} -24V24`, '#ffe0a0', 2.6) + (i % 2 ? oval(x + 12, 0, 4, 4, '#ffffff') : '')
    })
  // The head of the guitar is a skull with flowers for eyes.
  const skull = group(
    'translate(528 0) rotate(90)',
    line('M-56 20H56M-56 48H56', '#ffd98a', 7),
    [-60, 60].map(x => oval(x, 20, 8, 7, '#fff6e0') + oval(x, 48, 8, 7, '#fff6e0')).join(''),
    round(
      moonlit,
      9,
      shape(soft('-26,60! -30,34 -46,16 -50,-16 -30,-48 0,-56 30,-48 50,-16 46,16 30,34 26,60!'), '#fffaf0'),
    ),
    many(2, i => {
      const x = i ? 20 : -20
      return (
        oval(x, -6, 15, 16, ink) +
        many(6, j => group(`translate(${x} -6) rotate(${j * 60})`, oval(0, -8, 4, 5, '#ff7a2e'))) +
        oval(x, -6, 4, 4, '#ffe27a')
      )
    }),
    shape('M0 10L-6 24Q0 20 6 24Z', ink),
    line('M-18 36H18M-10 30V44M0 30V46M10 30V44', ink, 2.6),
    shape(soft('0,-46! 8,-34 0,-26 -8,-34'), '#ff7a2e'),
  )
  const guitar =
    shape(bodyLine, '#1c0f38', 'transform="translate(-10 22)" opacity=".5"') +
    round(moonlit, 16, shape(bodyLine, '#fff8ee')) +
    line(bodyLine, ink, 6) +
    clip(bodyLine, line(bodyLine, '#ffb92e', 18, 'opacity=".9"'), line(bodyLine, ink, 8)) +
    line(curl, ink, 5) +
    group('scale(1 -1)', line(curl, ink, 5)) +
    flower(-266, 0, 1.5) +
    flower(-150, 148, 1.1) +
    flower(-150, -148, 1.1) +
    many(
      3,
      i => `<circle r="${62 - i * 6}" fill="none" stroke="${i === 1 ? '#ffb92e' : ink}" stroke-width="4"/>`,
    ) +
    oval(0, 0, 46, 46, radial(10, 14, 50, [0, '#6a2a3c'], [1, '#1c0f30'])) +
    many(18, i => group(`rotate(${i * 20})`, oval(0, -56, 2.4, 2.4, '#fff8ee'))) +
    neck +
    skull +
    round(candles, 4, rect(-204, -38, 24, 76, '#4a2a44', 'rx="6"')) +
    strings +
    // The fingers of the other hand press the strings.
    [288, 316, 342, 368]
      .map(
        (x, i) =>
          round(candles, 5, limb(`${x + 6},46 ${x},22 ${x - 3},${-10 + i * 6}`, [25, 24, 20], skin)) +
          oval(x - 4, -10 + i * 6, 6, 5, '#f0c0a0'),
      )
      .join('')

  // ---- hands: the same joints carry flesh and bones ----
  const bone = '#fff6dc'
  /** A finger as its joints: from the knuckle in directions given in degrees. */
  const joints = (from: Pt, turns: number[], lengths: number[]): Pt[] =>
    turns.reduce<Pt[]>(
      (way, a, i) => {
        const [x, y] = way.at(-1)!,
          t = (a * Math.PI) / 180
        way.push([x + Math.cos(t) * lengths[i]!, y + Math.sin(t) * lengths[i]!])
        return way
      },
      [from],
    )
  const bones = (way: Pt[], w: number) =>
    way
      .slice(1)
      .map(([x, y], i) => {
        const [a, b] = way[i]!,
          [dx, dy] = [(x - a) * 0.1, (y - b) * 0.1]
        return (
          shape(
            ribbon(
              [
                [a + dx, b + dy],
                [(a + x) / 2, (b + y) / 2],
                [x - dx, y - dy],
              ],
              [w, w * 0.56, w * 0.9],
              10,
            ),
            bone,
          ) +
          oval(a + dx, b + dy, w * 0.56, w * 0.56, bone) +
          oval(x - dx, y - dy, w * 0.5, w * 0.5, bone)
        )
      })
      .join('')
  const strum = [
      { way: joints([54, 22], [30, 52, 66], [27, 17, 13]), w: 12 },
      { way: joints([60, 8], [16, 42, 58], [32, 21, 15]), w: 13.4 },
      { way: joints([60, -7], [4, 28, 46], [33, 22, 15]), w: 14 },
      { way: joints([54, -21], [-10, 12, 30], [30, 20, 14]), w: 13.4 },
      { way: joints([14, -20], [-46, -26, -8], [26, 24, 17]), w: 15 },
    ],
    palm = soft('-14,-17 8,-25 38,-31 58,-28 68,-6 66,16 54,32 26,28 6,20 -14,16')
  const skeleton =
      many(7, i => oval(8 + (i % 2) * 10, -14 + i * 4.6, 6.4, 5.8, bone)) +
      strum
        .map(
          ({ way, w }, i) =>
            (i < 4 ? bones([[18, (1.5 - i) * 7], way[0]!], w * 0.86) : '') + bones(way, w * 0.86),
        )
        .join(''),
    hand =
      blur(
        3,
        group(
          'translate(0 9)',
          shape(
            ribbon(
              [
                [0, 0],
                [50, 0],
              ],
              [30, 44],
            ),
            '#4a1f5a',
          ),
          strum.map(({ way, w }) => shape(ribbon(way, [w, w, w, w], 14), '#4a1f5a')).join(''),
        ),
      ) +
      round({ ...candles, shade: '#a8486a' }, 3, skeleton) +
      // Flesh up to the knuckles; it ends in a glow.
      emerge(
        [92, 12],
        [50, 4],
        round(
          candles,
          6,
          shape(palm, skin),
          limb('-60,0 -20,0 0,0', [36, 33, 34], skin),
          ...strum.map(
            ({ way, w }) =>
              shape(ribbon(way, [w * 1.4, w * 1.34, w * 1.26, w * 1.1], 14, true), skin) +
              oval(way.at(-1)![0], way.at(-1)![1], w * 0.56, w * 0.56, skin),
          ),
        ),
      )

  const dog = group(
    'translate(806 436) scale(1.02)',
    round(candles, 12, shape(soft('-60,130! -50,40 -20,10 50,20 90,70 110,130!'), '#5a4a78')),
    round(
      candles,
      8,
      shape(soft('36,-30! 60,-96 92,-132! 104,-84 86,-20 56,6'), '#5a4a78'),
      shape(soft('-20,-44! -30,-104 -16,-144! 14,-106 22,-46'), '#5a4a78'),
    ),
    shape(soft('52,-30 68,-82 86,-108 90,-76 76,-26'), '#a86a8a'),
    round(
      candles,
      14,
      shape(soft('-112,2 -104,-18 -64,-28 -34,-56 10,-64 54,-44 70,-4 56,36 10,50 -40,40 -90,28'), '#6a5888'),
    ),
    // The tongue hangs out at the side, much too long.
    round(candles, 5, limb('-52,28 -60,66 -48,104 -62,128', [25, 27, 25, 20], '#ff7a94')),
    line('M-54 40Q-60 70-50 104', '#c83a64', 3),
    line('M-100 16Q-60 36-14 26Q4 22 12 8', '#2a1a3c', 5),
    oval(-106, -10, 12, 10, '#2a1a3c'),
    oval(-109, -14, 4, 2.6, '#ffffff'),
    oval(-28, -30, 18, 20, '#fffbe8'),
    oval(18, -34, 20, 22, '#fffbe8'),
    oval(-36, -36, 7, 8, '#2a1a3c'),
    oval(24, -40, 7.4, 8.4, '#2a1a3c'),
  )

  const petal = (x: number, y: number, k: number, t: number) =>
    group(
      `translate(${x.toFixed(1)} ${y.toFixed(1)}) rotate(${t.toFixed()}) scale(${k.toFixed(2)} ${(k * (0.5 + (t % 7) / 12)).toFixed(2)})`,
      oval(0, 0, 20, 20, radial(0, 0, 20, [0, '#ff9a1f', 0.5], [1, '#ff9a1f', 0])),
      shape(
        soft('-12,0! -4,-6 7,-8 12,-5! 9,-1 13,4! 6,8 -4,6'),
        linear(-12, 0, 13, 0, [0, '#ff6a0a'], [1, '#ffd84a']),
      ),
    )
  const place = 'translate(402 336) rotate(-23) scale(.98)'
  return (
    tomb +
    jacket +
    fretting +
    group(place, guitar) +
    glow(430, 336, 170, '#ffb43a', 0.6) +
    group('translate(280 246) rotate(24) scale(1.74)', hand) +
    // The sleeve comes over the edge of the guitar.
    round(
      candles,
      14,
      shape(
        soft(
          '196,126! 250,130 290,176 250,212! 256,236 240,284 206,292! 120,284 50,250 40,210 70,166 130,132',
        ),
        red,
      ),
    ) +
    line('M256 214Q262 254 214 290', '#fff0e0', 9) +
    line('M120 226Q180 214 236 214', dark(red, 0.4), 4, 'opacity=".6"') +
    scatter(12, 74, (r, i) => {
      const t = (i + r()) / 74,
        a = i * 2.4,
        [x, y] = [420 + Math.cos(a) * (90 + t * 460), 250 - Math.sin(a) * (60 + t * 250)],
        art = petal(x, y, 0.7 + r() * 0.8, r() * 360)
      return Math.hypot(x - 440, y - 30) < 100 ? '' : art // not on his smile
    }) +
    dog +
    scatter(8, 26, r => spark(300 + r() * 360, 220 + r() * 240, 3 + r() * 7, '#fff6c0')) +
    heap(21, 10, 548, 110, 60, 14) +
    vignette(0.5, '#12082e')
  )
}
