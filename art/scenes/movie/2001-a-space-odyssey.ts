import { round } from '../form.ts'
import {
  blob,
  blur,
  clip,
  dice,
  fog,
  glow,
  group,
  line,
  linear,
  many,
  oval,
  type Pt,
  radial,
  rect,
  ribbon,
  ridge,
  shape,
  sky,
  soft,
  stars,
  vignette,
} from '../kit.ts'
import { furry, rough } from '../surface.ts'

/** First light over a stony desert: ape-men crouch round a tall smooth black slab; the nearest, seen from behind, swings a bone. */
export default function dawnOfMan(): string {
  const r = dice(21),
    dawn = { from: 330, sun: '#ffb46a', shade: '#0a0718', lit: 0.95, dim: 0.85 },
    fur = '#5a3c40',
    skin = '#8a5a50'
  const limb = (at: Pt[], widths: number[], color = fur) => shape(ribbon(at, widths, 16, true), color)
  /** Sits and looks to the right, one arm on the ground, the other stretched out. */
  const ape = (x: number, y: number, k: number, flip: 1 | -1, reach: Pt[]) => {
    const [hx, hy] = reach.at(-1)!
    return group(
      `translate(${x} ${y}) scale(${k * flip} ${k})`,
      blur(6, oval(0, 2, 84, 9, '#1a0c20', 'opacity=".7"')),
      furry(
        { length: 7, seed: 3 },
        round(dawn, 6, limb([[14, -104], ...reach], [26, 20, 15, 11], '#3c262e')),
      ),
      oval(hx, hy, 8, 7, '#5a3a3c'),
      furry(
        { length: 8, seed: 5 },
        round(
          dawn,
          11,
          shape(soft('-46,-2 -62,-44 -52,-98 -18,-126 16,-120 30,-92 34,-50 30,-4'), fur),
          shape(soft('4,-122 8,-150 30,-164 54,-158 62,-142 56,-118 36,-104 12,-104'), fur),
        ),
        round(
          dawn,
          7,
          limb(
            [
              [-16, -20],
              [18, -44],
              [44, -52],
              [40, -28],
              [38, -4],
            ],
            [40, 32, 24, 18, 15],
          ),
        ),
      ),
      round(
        dawn,
        5,
        shape(soft('50,-150 62,-148 66,-136 76,-126 84,-114 80,-104 66,-100 52,-106 46,-126'), skin),
        oval(26, -132, 7, 10, skin),
      ),
      shape(soft('46,-154 62,-154 72,-145 66,-139 50,-143'), '#3a242c'),
      oval(61, -137, 2.6, 2.6, '#120a10'),
      line('M82-112Q72-106 62-110M77-122L79-120', '#3a1c24', 2.4),
      furry(
        { length: 7, seed: 8 },
        round(
          dawn,
          7,
          limb(
            [
              [2, -104],
              [22, -74],
              [30, -48],
              [44, -24],
              [54, -4],
            ],
            [32, 25, 20, 17, 13],
          ),
        ),
      ),
      round(dawn, 3, shape(soft('24,-6 40,-10 60,-4 62,2 26,2'), skin), oval(58, -3, 9, 6, skin)),
    )
  }
  const stone = (x: number, y: number, w: number, h: number, seed: number) => {
    const n = 9,
      edge: Pt[] = Array.from({ length: n }, (_, i) => {
        const a = Math.PI + (i / (n - 1)) * Math.PI
        return [x + Math.cos(a) * w * (0.85 + r() * 0.25), y + Math.sin(a) * h * (0.75 + r() * 0.4), 1]
      })
    return round(
      dawn,
      Math.min(16, h * 0.3),
      rough(
        { grain: [60, 34], height: 0.8, seed },
        shape(blob([...edge, [x + w, y + 12, 1], [x - w, y + 12, 1]]), '#7a4a48'),
      ),
    )
  }
  // ---- the slab: its narrow side catches the dawn ----
  const front = 'M512 24L612 20L614 440L510 442Z',
    slab =
      blur(12, shape('M482 438L620 438L420 560L150 560Z', '#120818', 'opacity=".75"')) +
      glow(562, 250, 330, '#ffd9a0', 0.5) +
      shape(front, linear(510, 20, 614, 442, [0, '#1c2238'], [0.4, '#070912'], [1, '#030408'])) +
      shape(
        'M612 20L630 28L632 432L614 440Z',
        linear(0, 20, 0, 440, [0, '#8a6a78'], [0.6, '#ffc48a'], [1, '#e08a5c']),
      ) +
      clip(
        front,
        shape('M510 300L614 130V240L510 420Z', '#8fb0e8', 'opacity=".1"'),
        rect(510, 330, 104, 112, linear(0, 330, 0, 442, [0, '#ff9a5c', 0], [1, '#ff9a5c', 0.3])),
      )

  // ---- the nearest one, from behind ----
  const bone = group(
    'translate(336 104) rotate(-38)',
    round(
      { ...dawn, sun: '#fff6dc' },
      8,
      shape(
        soft(
          '-118,-12 -92,-10 0,-8 84,-11 104,-26 124,-20 126,-4 122,0 128,8 122,24 102,26 84,10 0,8 -92,11 -112,26 -132,20 -130,2 -136,-14 -124,-24',
        ),
        '#e8d4b4',
      ),
    ),
  )
  const fist = group(
    'translate(336 104) rotate(-38)',
    round(
      dawn,
      5,
      many(4, i =>
        shape(
          soft(
            `${-25 + i * 14},-14 ${-13 + i * 14},-15 ${-11 + i * 14},4 ${-14 + i * 14},18 ${-24 + i * 14},18 ${-27 + i * 14},4`,
          ),
          skin,
        ),
      ),
    ),
  )
  const back =
    furry(
      { length: 20, seed: 2 },
      round(
        dawn,
        26,
        shape(soft('30,640 14,500 40,404 92,346 160,322 236,326 292,358 326,430 332,520 336,640'), fur),
      ),
    ) +
    round(dawn, 6, shape(soft('304,170 310,128 330,104 352,100 364,122 362,172'), '#7a4e48')) +
    bone +
    furry(
      { length: 18, seed: 4 },
      round(
        dawn,
        19,
        shape(
          soft(
            '226,352 252,304 284,244 302,180 312,146 340,138 358,158 356,200 346,268 328,340 296,404 252,416',
          ),
          fur,
        ),
      ),
    ) +
    fist +
    furry(
      { length: 16, seed: 6 },
      round(
        dawn,
        24,
        shape(
          soft('124,348 102,312 98,266 116,222 152,200 190,206 218,236 228,280 220,322 196,350 160,360'),
          fur,
        ),
      ),
    ) +
    round(dawn, 5, shape(soft('230,252 248,246 256,264 246,288 232,290'), skin))
  return (
    sky([0, '#141a40'], [0.4, '#4a3a72'], [0.66, '#d8747c'], [0.8, '#ffc078'], [1, '#ffd890']) +
    stars(7, 90, 230) +
    glow(850, 372, 420, '#ffe0a0', 0.95) +
    oval(850, 384, 44, 44, '#fff8e0') +
    ridge(9, 404, 60, '#8a4c68', '#c47068') +
    ridge(14, 422, 34, '#6a3450', '#a8585c') +
    fog(404, 40, '#ffd0a0', 0.4) +
    rough(
      { grain: [120, 14], height: 0.4, seed: 5, from: 320 },
      rect(0, 416, 960, 124, linear(0, 416, 0, 540, [0, '#b86a58'], [0.4, '#7a3f4a'], [1, '#2c1630'])),
    ) +
    stone(700, 424, 60, 34, 2) +
    stone(916, 452, 90, 64, 3) +
    slab +
    ape(430, 456, 0.84, 1, [
      [46, -98],
      [72, -110],
      [92, -124],
    ]) +
    ape(724, 462, 0.92, -1, [
      [50, -112],
      [78, -136],
      [100, -168],
    ]) +
    ape(852, 506, 1.16, -1, [
      [50, -90],
      [74, -76],
      [94, -80],
    ]) +
    stone(480, 524, 60, 24, 6) +
    stone(650, 542, 100, 30, 8) +
    back +
    rect(0, 0, 960, 540, radial(850, 380, 700, [0, '#ffb060', 0.16], [1, '#ffb060', 0])) +
    vignette(0.5, '#0a0618')
  )
}
