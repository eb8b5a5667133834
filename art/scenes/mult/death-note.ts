import { type Lamp, lit } from '../actors.ts'
import { sleeve } from '../bodies.ts'
import { limb, shag } from '../folk.ts'
import { type Glow, haze, round } from '../form.ts'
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
  oval,
  radial,
  rect,
  shape,
  sky,
  skyline,
  soft,
  stars,
  vignette,
  W,
} from '../kit.ts'
import { rough } from '../surface.ts'
import { scatter } from '../toon.ts'

const moon: Lamp = { from: [0.35, -0.94], rim: '#cfe0ff', shade: '#05060f', edge: 0.95, depth: 0.6 }
const pale: Glow = { from: 290, sun: '#d4e2ff', shade: '#070814', lit: 0.75, dim: 0.95 }

/** Night, an open window: a hand writes name after name into a black notebook, and over the desk reaches a thin arm with claws for a red apple; the rest of its owner, wings and spikes of hair, crouches on the sill before the moon. */
export default function nameAfterName(): string {
  // ---- the visitor: a hole in the moonlight with two round eyes ----
  const ink = '#0a0b18'
  const feathers = (s: number) =>
    group(
      `translate(400 196) scale(${s} 1)`,
      lit(
        moon,
        1.8,
        shape(
          soft(
            '30,10! 70,-60 130,-128 200,-160 262,-156! 300,-120 330,-60! 304,-74 316,-10! 284,-40 290,40! 256,0 252,78! 222,30 208,104! 184,50 160,116! 140,60 100,110! 60,70',
          ),
          ink,
        ),
      ),
      line(
        'M60 10Q150-100 262-152M130 20Q200-60 326-62M130 40Q220 0 312-14M120 60Q200 30 286 36',
        '#2a3050',
        3,
        'opacity=".8"',
      ),
    )
  const demon =
    feathers(1) +
    feathers(-1) +
    lit(
      moon,
      2,
      // Knees drawn up, shoulders like a coat hanger.
      shape(soft('300,330! 306,250 326,200 362,178 438,178 474,200 494,250 500,330!'), ink),
      limb('316,214 290,268 330,330', [34, 26, 30], ink),
      shape(
        shag('400,56 436,74 452,110 446,146 426,172 400,186 374,172 354,146 348,110 364,74', 22, 26, -0.7),
        ink,
      ),
    ) +
    [-1, 1]
      .map(
        s =>
          glow(400 + s * 19, 122, 26, '#ffd23a', 0.5) +
          oval(400 + s * 19, 122, 10.5, 11, '#ffe27a') +
          oval(400 + s * 19, 123, 4, 4.4, '#c8202c'),
      )
      .join('') +
    // A grin with far too many teeth.
    shape('M360 138Q400 152 440 138Q430 170 400 172Q370 170 360 138Z', '#c8d4f4', 'opacity=".85"') +
    line(
      `M362 142Q400 176 438 142${many(9, i => `M${368 + i * 8} ${142 + Math.sin(i * 0.39) * 6}l4 ${14 + Math.sin(i * 0.39) * 8}l4-13`)}`,
      ink,
      2.4,
    ) +
    [316, 336, 356, 444, 464, 484]
      .map(x => lit(moon, 1.2, limb(`${x},318 ${x},334 ${x - 2},350`, [15, 13, 3], ink)))
      .join('')

  // ---- the arm that comes in, and what it wants ----
  const bone = '#2c3150'
  const claw = (d: string) => {
    const [x, y] = d.split(' ').at(-1)!.split(',').map(Number) as [number, number]
    return (
      round(pale, 4, limb(d, [15, 12, 13, 10], bone)) +
      lit(
        moon,
        1,
        shape(`M${x - 5} ${y - 3}L${x + 5} ${y - 2}L${x + (x < 372 ? 7 : -5)} ${y + 26}Z`, '#0a0b14'),
      )
    )
  }
  const apple = group(
    'translate(374 418)',
    blur(5, oval(4, 44, 56, 9, '#05060f', 'opacity=".8"')),
    round(
      pale,
      13,
      shape(soft('0,-38 26,-48 52,-32 58,2 42,38 14,48 0,42 -14,48 -42,38 -58,2 -52,-32 -26,-48'), '#e8182c'),
    ),
    oval(24, -22, 12, 8, '#fff0f0', 'opacity=".75"'),
    shape(soft('-14,-36 0,-30 14,-36 0,-26'), '#7a0c20'),
    line('M0-32Q4-50 14-56', '#6a3a28', 5),
  )
  const arm =
    round(pale, 6, limb('476,214 520,288 404,332', [30, 23, 17], bone)) +
    blur(5, oval(470, 212, 26, 30, ink)) +
    oval(424, 326, 15, 12, '#8a93b8') +
    round(pale, 7, shape(soft('420,316 396,322 366,332 350,348 362,362 394,362 420,348'), bone)) +
    claw('400,342 436,356 444,392 430,414') +
    claw('366,346 334,352 310,384 318,414') +
    claw('382,350 372,360 356,384 352,404') +
    claw('394,350 400,364 396,386 390,406')

  // ---- the notebook, open, in its black cover ----
  const book =
    blur(7, shape('M470 470L876 500L900 560H450Z', '#05060f', 'opacity=".7"')) +
    lit(moon, 1.6, shape('M516 390L880 396L930 532L474 526Z', '#0d0e18')) +
    shape(
      'M528 394L700 396L704 522L488 520Z',
      linear(520, 390, 704, 520, [0, '#dfe6fa'], [0.8, '#f6f8ff'], [1, '#a8b4d8']),
    ) +
    shape(
      'M700 396L868 400L914 524L704 522Z',
      linear(700, 390, 914, 520, [0, '#a8b4d8'], [0.18, '#f6f8ff'], [1, '#d4dcf4']),
    ) +
    line('M700 396L704 522', '#6a76a0', 3) +
    many(9, i => {
      const t = (i + 1) / 10,
        y = 396 + 126 * t ** 1.12,
        l = 528 - 40 * t + 12,
        r = 868 + 46 * t - 12
      return line(`M${l} ${y - 1}L694 ${y}M712 ${y}L${r} ${y + 2}`, '#93a2d0', 1.3, 'opacity=".8"')
    }) +
    // Names: nobody could read them from here, and better so.
    scatter(17, 13, (r, i) => {
      const leftPage = i < 9,
        t = ((leftPage ? i : i - 9) + 1) / 10,
        y = 392 + 126 * t ** 1.12,
        x = leftPage ? 548 - 40 * t : 722,
        n = 5 + Math.floor(r() * 5)
      return line(
        `M${x.toFixed(1)} ${y.toFixed(1)}${many(n, k => `q${(3 + r() * 3).toFixed(1)} ${(-5 - r() * 5).toFixed(1)} ${(5 + r() * 4).toFixed(1)} ${k === 3 ? 0 : (r() * 2 - 1).toFixed(1)}`)}`,
        '#1a1c3a',
        2.2,
      )
    })
  const skin = '#eebc98'
  const writer =
    sleeve(
      moon,
      [
        [1010, 610],
        [960, 560],
        [918, 516],
      ],
      [130, 112, 92],
      '#8a6a4c',
      2,
    ) +
    lit(moon, 2, limb('940,538 916,512', [86, 78], '#f4f6ff')) +
    // Thumb below, pen between, forefinger on top.
    round(
      pale,
      5,
      limb('890,520 846,512 806,486', [34, 27, 20], skin),
      limb('868,480 826,488 804,498', [26, 24, 18], dark(skin, 0.14)),
    ) +
    lit(moon, 1.4, shape('M768 508L786 482L888 396L900 409L800 498Z', '#20264c')) +
    shape('M768 508L786 482L800 498Z', '#d8e2fa') +
    line('M806 474L884 408', '#8a9ad0', 2.4) +
    round(
      pale,
      8,
      shape(soft('846,462 872,444 906,450 936,478 938,520 908,542 872,536 852,510'), skin),
      limb('874,458 836,450 812,466 800,482', [31, 27, 22, 17], skin),
    ) +
    oval(800, 481, 7, 6, '#ffdcd0') +
    line('M846 447Q840 452 842 460M822 456Q818 462 822 468', dark(skin, 0.35), 2, 'opacity=".6"')

  const frame = (d: string) => lit(moon, 2, shape(d, '#3a4064'))
  return (
    rect(0, 0, W, H, linear(0, 0, 0, 360, [0, '#1a1c38'], [1, '#272a4c'])) +
    // The window with the city below.
    clip(
      'M96 0H748V336H96Z',
      sky([0, '#1c2c6c'], [0.4, '#4a64b0'], [0.62, '#9ab0e0']),
      stars(3, 120, 200),
      glow(520, 120, 330, '#c8dcff', 0.85),
      oval(520, 120, 104, 104, radial(490, 90, 150, [0, '#ffffff'], [0.7, '#dfe8ff'], [1, '#a8bce8'])),
      oval(478, 84, 18, 14, '#c0cef0', 'opacity=".7"'),
      oval(560, 160, 24, 18, '#c0cef0', 'opacity=".7"'),
      oval(572, 84, 11, 9, '#c0cef0', 'opacity=".7"'),
      skyline(12, 330, 110, '#16204a', '#ffd98a', 0.8),
    ) +
    frame('M84 0H100V340H84ZM744 0H760V340H744Z') +
    frame('M60 326H784V346H60Z') +
    demon +
    // Curtains that the night has pushed aside.
    round(
      pale,
      9,
      ...[0, 1, 2].map(i =>
        shape(
          soft(
            `${-20 + i * 34},-20! ${30 + i * 34},-20! ${48 + i * 30},130 ${30 + i * 38},260 ${52 + i * 40},392! ${-10 + i * 40},392! ${-14 + i * 34},200`,
          ),
          ['#4a2440', '#5a2a48', '#6a3452'][i]!,
        ),
      ),
    ) +
    round(
      pale,
      9,
      ...[2, 1, 0].map(i =>
        shape(
          soft(
            `${980 - i * 50},-20! ${920 - i * 50},-20! ${900 - i * 46},130 ${912 - i * 40},260 ${886 - i * 30},380! ${980 - i * 30},380!`,
          ),
          ['#4a2440', '#5a2a48', '#6a3452'][i]!,
        ),
      ),
    ) +
    // ---- the desk ----
    rough(
      { grain: [260, 13], height: 0.3, from: 280, seed: 5 },
      shape('M-10 372H970V560H-10Z', linear(0, 372, 0, H, [0, '#5a4a62'], [1, '#2a2038'])),
    ) +
    line('M0 373H960', '#b8c8f4', 2.4, 'opacity=".7"') +
    haze(480, 400, 420, 60, '#b8ccff', 0.28) +
    // An apple core: he has been here before.
    group(
      'translate(196 462)',
      blur(4, oval(4, 28, 40, 7, '#05060f', 'opacity=".7"')),
      round(
        pale,
        5,
        shape(soft('-26,-28 0,-22 26,-28! 10,-4 10,8 28,28! 0,24 -28,28! -10,8 -10,-4'), '#f4e4b8'),
      ),
      shape(soft('-28,-30 0,-26 28,-30! 20,-20 0,-15 -20,-20'), '#d8182c') +
        shape(soft('-28,28 0,24 28,28! 18,20 0,17 -18,20'), '#b8142c'),
      line('M0-26Q2-40-8-46', '#6a3a28', 4) + oval(-3, 4, 2.6, 5, '#4a2418') + oval(4, 2, 2.6, 5, '#4a2418'),
    ) +
    book +
    apple +
    arm +
    writer +
    // One black feather sinks.
    group(
      'translate(236 360) rotate(-32)',
      lit(moon, 1.2, shape(soft('-44,4! -20,-10 20,-11 48,0! 22,9 -18,10'), '#12142a')),
      line('M-60 6L44 0', '#4a5480', 1.8),
    ) +
    vignette(0.55, '#04050e')
  )
}
