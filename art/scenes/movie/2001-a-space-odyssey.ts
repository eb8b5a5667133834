import { hairs, shag } from '../folk.ts'
import { round } from '../form.ts'
import {
  blob,
  blur,
  clip,
  dice,
  fog,
  glow,
  group,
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
import { rough } from '../surface.ts'

/** First light over a stony desert: ape-men crouch round a tall smooth black slab; the nearest, seen from behind, swings a bone. */
export default function dawnOfMan(): string {
  const r = dice(21),
    dawn = { from: 330, sun: '#ffb46a', shade: '#0a0718', lit: 0.95, dim: 0.9 },
    fur = '#4a3038'
  const arm = (at: Pt[], widths: number[]) => ribbon(at, widths, 16, true)
  /** Crouches and looks to the right, one hand stretched out. */
  const crouching = (x: number, y: number, k: number, flip: 1 | -1, reach: Pt[]) =>
    group(
      `translate(${x} ${y}) scale(${k * flip} ${k})`,
      blur(5, oval(10, 2, 70, 8, '#1a0c20', 'opacity=".6"')),
      round(
        dawn,
        7,
        shape(arm([[20, -74], ...reach], [24, 18, 13, 10]), '#3a242c'),
        shape(shag('30,-2 -34,-2 -50,-34 -40,-72 -12,-100 14,-104 34,-86 36,-52 44,-26', 4, 70), fur),
        shape(soft('30,0 14,-14 24,-44 50,-52 62,-38 50,-14 66,-6 66,2'), fur),
        shape(shag('10,-104 14,-128 34,-140 54,-134 62,-118 52,-100 30,-92', 3, 40), fur),
        shape(soft('54,-126 66,-120 80,-108 80,-98 68,-92 54,-96 48,-110'), '#7a4c44'),
        shape(soft('50,-130 64,-130 70,-120 58,-120'), '#2c1a24'),
        oval(34, -114, 6, 8, '#7a4c44'),
        shape(
          arm(
            [
              [12, -82],
              [28, -50],
              [20, -18],
              [30, -2],
            ],
            [24, 18, 14, 13],
          ),
          '#54363c',
        ),
      ),
    )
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
  const slab =
    blur(12, shape('M470 438L612 438L420 560L150 560Z', '#120818', 'opacity=".75"')) +
    glow(560, 250, 330, '#ffd9a0', 0.5) +
    shape(
      'M500 34L604 30L606 440L498 442Z',
      linear(500, 30, 606, 442, [0, '#1c2238'], [0.4, '#070912'], [1, '#030408']),
    ) +
    shape(
      'M604 30L624 38L626 432L606 440Z',
      linear(0, 30, 0, 440, [0, '#8a6a78'], [0.6, '#ffc48a'], [1, '#e08a5c']),
    ) +
    clip(
      'M500 34L604 30L606 440L498 442Z',
      shape('M500 300L606 120V240L500 420Z', '#8fb0e8', 'opacity=".1"'),
      shape('M500 360Q552 340 606 366V440H498Z', '#ff9a5c', 'opacity=".16"'),
    )

  // ---- the nearest one, from behind ----
  const bone = group(
    'translate(330 96) rotate(-38)',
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
  const back =
    round(
      dawn,
      22,
      shape(
        shag('40,620 20,500 44,398 96,336 160,312 232,318 286,352 320,430 326,520 330,620', 9, 130, 0.7),
        fur,
      ),
    ) +
    bone +
    round(
      dawn,
      17,
      shape(
        shag(
          '232,344 262,300 300,236 316,164 340,120 372,132 366,190 354,260 334,334 300,396 258,404',
          6,
          90,
          0.8,
        ),
        fur,
      ),
    ) +
    round(dawn, 7, shape(soft('326,132 322,104 338,84 358,80 374,92 382,112 374,136 350,144'), '#6a4240')) +
    round(
      dawn,
      4,
      shape(soft('332,98 342,84 352,86 350,104 338,112'), '#7a4e48'),
      shape(soft('350,94 360,84 370,92 366,110 354,112'), '#7a4e48'),
    ) +
    round(
      dawn,
      18,
      shape(shag('104,330 92,270 104,222 146,196 194,200 226,232 232,282 214,332 160,350', 7, 90, 0.5), fur),
    ) +
    round(dawn, 5, shape(soft('230,250 246,246 252,264 242,284 230,284'), '#7a4c44')) +
    clip('M0 190H360V540H0Z', hairs(4, 150, [70, 250, 230, 280], '#5c3c44', 22, 2.4))
  return (
    sky([0, '#141a40'], [0.4, '#4a3a72'], [0.66, '#d8747c'], [0.8, '#ffc078'], [1, '#ffd890']) +
    stars(7, 90, 230) +
    glow(850, 372, 420, '#ffe0a0', 0.95) +
    oval(850, 384, 44, 44, '#fff8e0') +
    ridge(9, 400, 90, '#8a4c68', '#c47068', true) +
    ridge(14, 420, 50, '#6a3450', '#a8585c', true) +
    fog(404, 40, '#ffd0a0', 0.4) +
    rect(0, 416, 960, 124, linear(0, 416, 0, 540, [0, '#b86a58'], [0.4, '#7a3f4a'], [1, '#2c1630'])) +
    many(70, () => {
      const t = r() ** 1.4,
        y = 426 + t * 112,
        s = 2 + t * 9
      return oval(r() * 960, y, s * 1.5, s * 0.6, r() < 0.5 ? '#e89a70' : '#4a2438', 'opacity=".7"')
    }) +
    stone(700, 424, 60, 34, 2) +
    stone(900, 452, 90, 74, 3) +
    slab +
    crouching(418, 452, 0.94, 1, [
      [52, -84],
      [78, -92],
      [98, -104],
    ]) +
    crouching(712, 458, 1.04, -1, [
      [54, -96],
      [76, -120],
      [90, -146],
    ]) +
    crouching(826, 492, 1.2, -1, [
      [50, -70],
      [70, -84],
      [88, -80],
    ]) +
    stone(470, 520, 60, 26, 6) +
    stone(640, 540, 100, 34, 8) +
    back +
    rect(0, 0, 960, 540, radial(850, 380, 700, [0, '#ffb060', 0.16], [1, '#ffb060', 0])) +
    vignette(0.5, '#0a0618')
  )
}
