import { type Lamp, lit } from '../actors.ts'
import { limb } from '../folk.ts'
import { round } from '../form.ts'
import {
  blur,
  clip,
  cloud,
  glow,
  group,
  line,
  linear,
  many,
  oval,
  rect,
  ridge,
  shape,
  sky,
  soft,
  vignette,
} from '../kit.ts'
import { crown, scatter } from '../toon.ts'

const evening: Lamp = { from: [-0.75, -0.66], rim: '#fff0b8', shade: '#4a2450', edge: 1, depth: 0.44 }
const warm = (size: number, ...body: string[]) =>
  round({ from: 215, sun: '#ffe8b0', shade: '#4a2450', lit: 0.45, dim: 0.65 }, size, ...body)

/** A window with carved boards round it, 100 wide; the light is on inside. */
const carved = (x: number, y: number, s: number) =>
  group(
    `translate(${x} ${y}) scale(${s})`,
    lit(
      evening,
      1.8,
      shape(soft('-66,-78! -58,-92! -30,-96 -22,-112 0,-122 22,-112 30,-96 58,-92! 66,-78!'), '#3f9ab0'),
      rect(-62, -80, 124, 150, '#3f9ab0'),
      rect(-70, 66, 140, 12, '#57b4c4'),
    ),
    many(7, i => oval(-48 + i * 16, -84, 4.4, 4.4, '#fff4e0')),
    shape(soft('0,-114! 8,-102 0,-92! -8,-102'), '#fff4e0'),
    many(2, i => line(`M${i ? 56 : -56} -62q${i ? 6 : -6} 16 0 30t0 30t0 30t0 26`, '#fff4e0', 3)),
    rect(-48, -66, 96, 130, linear(0, -66, 0, 64, [0, '#ffe8a0'], [1, '#f0b060'])),
    // Curtains, a cat-free windowsill with geraniums.
    shape(
      soft('-48,-66! 0,-66! -16,-20 -48,10!') + soft('48,-66! 0,-66! 16,-20 48,10!'),
      '#ffffff',
      'opacity=".85"',
    ),
    rect(-14, 40, 28, 24, '#b8583c'),
    many(7, i => oval(-16 + i * 5.4, 36 - (i % 3) * 8, 9, 7, i % 2 ? '#5a9a4a' : '#e8404a')),
    line('M0-66V64M-48-14H48', '#fff4e0', 6),
    line('M-48-66H48V64H-48Z', '#fff4e0', 6),
  )

/** A summer evening before a log house: a table laid for three, with a mug, a saucer of milk and a bowl with a bone; behind the fence a cow waits to be thanked. */
export default function tableForThree(): string {
  // ---- the house of round logs, close behind them ----
  const logs = many(11, i => {
    const y = 96 + i * 31
    return (
      rect(
        392,
        y,
        600,
        32,
        linear(0, y, 0, y + 32, [0, '#f0b070'], [0.35, '#d08850'], [1, '#7a4440']),
        'rx="6"',
      ) +
      line(
        `M${410 + ((i * 67) % 90)} ${y + 12}h${90 + ((i * 41) % 120)}M${690 + ((i * 53) % 80)} ${y + 18}h${70 + ((i * 31) % 90)}`,
        '#8a5038',
        1.8,
        'opacity=".6"',
      ) +
      oval(390, y + 16, 17, 16, '#e8b878') +
      `<circle cx="390" cy="${y + 16}" r="9" fill="none" stroke="#a8683c" stroke-width="2"/>` +
      oval(390, y + 16, 3, 3, '#a8683c')
    )
  })
  const house =
    logs +
    shape('M330 112L640-90L1000-70V96L660 106Z', linear(330, 100, 900, 0, [0, '#b8605a'], [1, '#7a3f5c'])) +
    many(12, i =>
      line(`M${360 + i * 52} ${104 - i * 6}L${640 + i * 30} -90`, '#6a3450', 2.4, 'opacity=".5"'),
    ) +
    shape('M322 116L344 92L1000 70V92Z', '#57b4c4') +
    many(22, i => shape(`M${340 + i * 30} ${110 - i * 1.05}h26l-13 18Z`, '#3f9ab0')) +
    carved(560, 226, 0.92) +
    carved(820, 222, 0.92)

  // ---- the cow behind the fence ----
  const hide = '#b8684a',
    cream = '#fff4e4',
    trunk = soft('-150,-30 -130,-96 -40,-110 70,-104 128,-84 140,-20 120,50 0,66 -120,50'),
    cow =
      many(4, i =>
        warm(5, limb(`${[-112, -76, 76, 110][i]},30 ${[-114, -74, 78, 112][i]},130`, [34, 22], hide)),
      ) +
      warm(14, shape(trunk, hide)) +
      clip(trunk, oval(-60, -60, 56, 40, cream), oval(64, 10, 50, 46, cream), oval(20, -100, 34, 22, cream)) +
      warm(5, limb('136,-76 160,-20 152,46', [10, 8, 8], hide), oval(152, 56, 9, 18, '#5a3434')) +
      warm(
        6,
        shape(soft('-176,-126! -214,-150 -238,-134 -214,-112'), hide),
        shape(soft('-116,-126! -80,-146 -60,-128 -84,-110'), hide),
      ) +
      warm(
        4,
        limb('-170,-140 -184,-168 -170,-186', [15, 11, 4], '#ffe8c0'),
        limb('-122,-140 -108,-168 -120,-186', [15, 11, 4], '#ffe8c0'),
      ) +
      warm(
        10,
        shape(soft('-146,-156 -112,-140 -110,-90 -120,-44 -146,-30 -172,-44 -182,-90 -180,-140'), hide),
      ) +
      shape(soft('-146,-154 -134,-120 -136,-80 -156,-80 -158,-120'), cream) +
      warm(6, shape(soft('-146,-76 -114,-62 -112,-40 -146,-22 -180,-40 -178,-62'), '#f4b8a0')) +
      oval(-160, -50, 5, 4, '#7a3a3a') +
      oval(-132, -50, 5, 4, '#7a3a3a') +
      oval(-168, -104, 6, 8, '#2a1a24') +
      oval(-124, -104, 6, 8, '#2a1a24') +
      line('M-176-22Q-146 0-116-24', '#7a3a34', 6) +
      warm(3, shape(soft('-156,-8! -136,-8! -130,18! -162,18!'), '#ffd04a'))

  // ---- three places at one table ----
  const milk = '#fffdf4',
    mug =
      `<circle cx="48" cy="-42" r="24" fill="none" stroke="#3f8ab8" stroke-width="11"/>` +
      warm(8, shape(soft('-46,-82! 46,-82! 42,0! -42,0!'), '#4a9ac8')) +
      oval(0, -82, 46, 12, '#8accf0') +
      oval(0, -81, 38, 8, milk) +
      many(5, i => oval(-30 + i * 15, -38 + (i % 2) * 8, 5, 5, milk)),
    saucer =
      warm(6, shape(soft('-92,-26! 92,-26! 60,0! -60,0!'), '#f08a7a')) +
      oval(0, -26, 92, 18, '#ffc0a8') +
      oval(0, -25, 76, 12, milk),
    bowl =
      warm(8, shape(soft('-72,-52! 72,-52! 86,0! -86,0!'), '#5a9a5a')) +
      oval(0, -52, 72, 14, '#2f5a40') +
      warm(
        4,
        group(
          'translate(0 -72) rotate(-14)',
          line('M-48 0H48', cream, 18),
          many(4, i => oval(i < 2 ? -54 : 54, i % 2 ? 10 : -10, 14, 13, cream)),
        ),
      ),
    jug =
      line('M44-118Q92-112 76-62Q68-40 46-38', '#c87a4a', 13) +
      warm(
        9,
        shape(
          soft('-34,-150! 34,-150! 30,-122 56,-80 54,-28 36,0! -36,0! -54,-28 -56,-80 -30,-122'),
          '#d88a54',
        ),
      ) +
      oval(0, -150, 34, 9, milk) +
      line('M-56-74Q0-60 56-74', cream, 5)

  return (
    sky([0, '#f4a88a'], [0.4, '#ffd8a0'], [0.7, '#fff4d0']) +
    glow(120, 190, 260, '#fff8d8', 0.9) +
    oval(120, 190, 38, 38, '#fffbe4') +
    cloud(250, 96, 240, '#fff0dc', '#e8a8a0', 5) +
    ridge(3, 300, 40, '#c8b070', '#b0a060') +
    many(6, i => crown(i + 4, 20 + i * 66, 292 - (i % 2) * 14, 84, 88, i % 2 ? '#8a9a48' : '#a0a850')) +
    house +
    shape('M0 356Q300 340 960 392V540H0Z', linear(0, 350, 0, 540, [0, '#c8c060'], [1, '#6a8a40'])) +
    scatter(6, 110, r => {
      const y = 366 + r() * 170
      return line(
        `M${(r() * 960).toFixed()} ${y.toFixed()}q2-9 7-${(7 + r() * 11).toFixed()}`,
        r() < 0.5 ? '#ecdc80' : '#5a7a38',
        2,
        'opacity=".7"',
      )
    }) +
    group('translate(236 294) scale(.92)', cow) +
    // The fence.
    many(15, i =>
      lit(
        evening,
        1,
        shape(
          `M${-6 + i * 27} 392V312L${4 + i * 27} 300L${14 + i * 27} 312V392Z`,
          i % 2 ? '#e8c89a' : '#d8b088',
        ),
      ),
    ) +
    rect(0, 340, 400, 8, '#b88a68') +
    // The table stands near.
    rect(0, 452, 960, 90, linear(0, 452, 0, 540, [0, '#ffd09a'], [0.7, '#d8935f'], [1, '#9a5a44'])) +
    line('M0 480H960M0 514H960', '#a8643f', 2.4, 'opacity=".5"') +
    blur(
      6,
      oval(230, 502, 70, 9, '#4a2434', 'opacity=".5"'),
      oval(454, 506, 110, 9, '#4a2434', 'opacity=".5"'),
      oval(706, 502, 100, 9, '#4a2434', 'opacity=".5"'),
      oval(866, 478, 70, 8, '#4a2434', 'opacity=".5"'),
    ) +
    group('translate(866 476) scale(1.1)', jug) +
    group('translate(226 500) scale(1.3)', mug) +
    group('translate(454 504) scale(1.22)', saucer) +
    group('translate(706 500) scale(1.22)', bowl) +
    vignette(0.38, '#3a1838')
  )
}
