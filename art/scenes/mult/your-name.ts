import { type Lamp, lit } from '../actors.ts'
import { limb, profile } from '../folk.ts'
import {
  blur,
  clip,
  dice,
  glow,
  grass,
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
  ridge,
  shape,
  sky,
  soft,
  stars,
  vignette,
  W,
} from '../kit.ts'
import { scatter, spark } from '../toon.ts'

const afterglow: Lamp = { from: [0, -1], rim: '#ffd0a0', shade: '#1f1a5a', edge: 1, depth: 0.5 }

/** The last light on the rim of a crater: a boy and a girl in school uniforms stretch out their hands to each other, while a comet breaks into threads of blue and pink above the round lake. */
export default function twilightRim(): string {
  const r = dice(46)
  /** A tail of light, wide and pale at first, with a bright core towards its head. */
  const tail = (d: string, w: number, a: string, b: string) => {
    const way = points(d)
    return (
      blur(12, shape(ribbon(way, [w * 1.7, w, w * 0.5, 4], 40), a, 'opacity=".5"')) +
      shape(
        ribbon(way, [w, w * 0.6, w * 0.3, 3], 40),
        linear(
          way[0]![0],
          way[0]![1],
          way.at(-1)![0],
          way.at(-1)![1],
          [0, a, 0],
          [0.4, a, 0.5],
          [0.8, b, 0.9],
          [1, '#ffffff'],
        ),
      )
    )
  }
  const comet =
    tail('-80,-30 150,10 380,64 560,132', 66, '#4ad8ff', '#c8fbff') +
    tail('-80,-90 180,-30 400,50 560,132', 30, '#ff7ad0', '#ffe0f8') +
    tail('560,132 660,176 760,236 842,306', 15, '#ff9ad8', '#ffffff') +
    tail('560,132 680,160 800,196 906,240', 19, '#7ae8ff', '#ffffff') +
    tail('560,132 640,196 700,262 744,326', 9, '#ffb0c0', '#ffffff') +
    glow(560, 132, 120, '#e8ffff', 1) +
    spark(560, 132, 36) +
    [
      [842, 306, 15],
      [906, 240, 20],
      [744, 326, 11],
    ]
      .map(([x, y, s]) => glow(x!, y!, s! * 4, '#ffffff', 0.9) + spark(x!, y!, s!))
      .join('') +
    scatter(4, 70, q => {
      const t = q()
      return spark(
        560 + t * 330,
        132 + t * (60 + q() * 150),
        1.5 + q() * 6,
        q() < 0.5 ? '#ffd0f0' : '#c8f8ff',
      )
    })

  // ---- the crater: far rim, round lake, a village that sleeps on its shore ----
  const lake = soft('180,366 300,348 480,342 660,348 780,366 740,392 600,408 480,411 360,408 220,392'),
    crater =
      ridge(5, 336, 60, '#6a4aa8', '#c86a9a') +
      shape(
        soft('-20,330! 120,318 300,330 480,322 660,332 840,316 980,330! 980,490! -20,490!'),
        linear(0, 316, 0, 430, [0, '#5a3f98'], [1, '#2f3a7a']),
      ) +
      shape(lake, linear(0, 342, 0, 411, [0, '#ffb08a'], [0.4, '#c87ac0'], [1, '#4a5ac8'])) +
      clip(
        lake,
        // The comet once more, upside down.
        blur(2, line('M380 410Q500 380 640 350M470 410Q560 386 690 366', '#c8fbff', 6, 'opacity=".8"')),
        scatter(8, 50, q =>
          oval(190 + q() * 580, 346 + q() * 62, 5 + q() * 18, 1.2, '#fff0e0', 'opacity=".6"'),
        ),
      ) +
      scatter(11, 60, q => {
        const a = Math.PI * (0.06 + q() * 0.88)
        return oval(
          480 - Math.cos(a) * (300 + q() * 26),
          366 - Math.sin(a) * (26 + q() * 8),
          1.7,
          1.7,
          '#ffe9a0',
        )
      })

  // ---- the two, 270 tall; they look at each other ----
  const skin = '#ffcbb0',
    boy =
      lit(
        afterglow,
        2.6,
        limb('-10,-128 -26,-66 -44,-8', [34, 27, 21], '#2f2f5c'),
        limb('10,-128 24,-70 22,-8', [34, 27, 21], '#3a3a6c'),
        shape(soft('-60,6! -58,-10 -34,-14 -26,6!'), '#ffffff') +
          shape(soft('10,6! 10,-12 34,-12 48,6!'), '#ffffff'),
        limb('-18,-202 -50,-170 -64,-132', [25, 21, 16], '#e8e4f4'),
        oval(-67, -124, 9, 10, skin),
        shape(soft('-26,-116! -28,-160 -28,-206 0,-216 26,-206 27,-160 26,-116! 0,-110'), '#fffafa'),
        shape('M2-212L10-190L14-160L6-150L0-162L2-190Z', '#d84a5a'),
        limb('0,-212 4,-228', [19, 18], skin),
        group('translate(6 -250) scale(.56)', profile({ skin, mouth: 'oh', iris: '#4a3a8a' })),
        shape(
          soft(
            '34,-266! 24,-276! 20,-288 -2,-290 -24,-280 -32,-254 -24,-232! -16,-238 -10,-250! -2,-246 2,-262! 12,-258 18,-270! 26,-262',
          ),
          '#2a1f44',
        ),
      ) +
      lit(
        afterglow,
        2.4,
        limb('18,-202 66,-206 106,-218', [25, 20, 15], '#fffafa'),
        limb('104,-217 124,-222', [12, 10], skin),
        limb('126,-222 142,-230', [8, 5], skin),
        limb('126,-220 145,-222', [7, 4], skin),
        limb('125,-217 142,-214', [7, 4], skin),
      )
  const girl =
    lit(
      afterglow,
      2.6,
      limb('-8,-112 -14,-60 -14,-10', [25, 21, 15], skin),
      limb('12,-112 32,-64 48,-12', [25, 21, 15], skin),
      limb('-14,-40 -14,-10', [17, 16], '#2a2450') + limb('40,-40 49,-12', [17, 16], '#2a2450'),
      shape(soft('-44,6! -32,-10 -8,-12 -4,6!'), '#6a3a3a') +
        shape(soft('36,2! 42,-14 60,-8 60,8! 30,8!'), '#6a3a3a'),
      shape('M-24-140L-44-84L-24-80L-10-84L6-79L22-84L38-80L54-88L26-142Z', '#3a3f7c'),
      shape(soft('-25,-130! -27,-164 -26,-196 0,-206 24,-196 25,-164 26,-130! 0,-124'), '#fff4e8'),
      shape(soft('-22,-200 0,-186 20,-200 22,-190 0,-172 -24,-190'), '#3a3f7c'),
      shape('M-4-182L-22-168L-18-190ZM-4-182L12-164L14-186Z', '#e8404f'),
      limb('16,-192 44,-166 58,-132', [22, 18, 14], '#f4e4dc'),
      oval(61, -124, 8, 9, skin),
      limb('0,-202 -4,-218', [17, 16], skin),
      group('translate(-6 -240) scale(-.56 .56)', profile({ skin, mouth: 'oh', iris: '#6a3a3a' })),
      shape(
        soft(
          '-34,-256! -26,-268 -18,-280 4,-282 28,-270 34,-244 30,-216! 18,-212 6,-218! 8,-240 0,-252! -10,-248 -18,-262! -24,-254',
        ),
        '#2a1a38',
      ),
    ) +
    line('M-8-278Q14-270 30-246', '#e8404f', 6) +
    lit(
      afterglow,
      2.4,
      limb('-16,-192 -64,-198 -104,-212', [22, 18, 13], '#fff4e8'),
      limb('-102,-211 -122,-217', [11, 9], skin),
      limb('-123,-218 -139,-226', [7, 4], skin),
      limb('-124,-216 -142,-218', [7, 4], skin),
      limb('-122,-213 -138,-210', [7, 4], skin),
    )

  const rock = (x: number, y: number, w: number, h: number) =>
    lit(
      afterglow,
      3,
      shape(
        soft(
          `${x - w},${y}! ${x - w * 0.8},${y - h * 0.6} ${x - w * 0.2},${y - h} ${x + w * 0.5},${y - h * 0.8} ${x + w},${y}!`,
        ),
        linear(0, y - h, 0, y, [0, '#7a5a9a'], [1, '#2a2458']),
      ),
    )
  return (
    sky([0, '#12145a'], [0.28, '#3f3aa8'], [0.46, '#c85ab0'], [0.58, '#ff9a6a'], [0.64, '#ffe0a0']) +
    stars(9, 230, 260) +
    // Thin clouds hold the afterglow.
    blur(
      7,
      many(7, i =>
        oval(
          r() * W,
          190 + i * 20,
          130 + r() * 130,
          5 + r() * 7,
          i % 2 ? '#ff9ab0' : '#ffc89a',
          'opacity=".6"',
        ),
      ),
    ) +
    glow(480, 330, 380, '#ffd08a', 0.85) +
    comet +
    crater +
    rock(70, 470, 70, 54) +
    rock(900, 470, 84, 66) +
    rock(796, 462, 34, 24) +
    // The rim we stand on.
    shape(
      soft('-20,440! 110,428 260,446 420,456 560,454 720,444 860,426 980,436! 980,560! -20,560!'),
      linear(0, 426, 0, H, [0, '#8a5a8a'], [0.2, '#4a3f80'], [1, '#14143f']),
    ) +
    line('M-20 440Q110 424 260 446T560 454T860 426T980 436', '#ffc89a', 3.4, 'opacity=".85"') +
    blur(
      6,
      oval(320, 480, 80, 9, '#0f0f38', 'opacity=".6"'),
      oval(650, 480, 80, 9, '#0f0f38', 'opacity=".6"'),
    ) +
    group('translate(314 478) scale(1.08)', boy) +
    group('translate(646 478) scale(1.08)', girl) +
    // A red braided cord flies between the two hands, which almost meet.
    glow(481, 238, 96, '#fff4c8', 0.95) +
    line('M440 246C420 290 450 330 484 312C530 288 500 232 524 242', '#ff4a5a', 5) +
    `<path d="M440 246C420 290 450 330 484 312C530 288 500 232 524 242" fill="none" stroke="#ffd0a0" stroke-width="2" stroke-dasharray="5 6"/>` +
    spark(481, 238, 13, '#fffbe0') +
    grass(6, 552, 58, '#17174a', 210) +
    scatter(14, 20, q => oval(q() * W, 420 + q() * 90, 2, 2, '#ffe9a0', 'opacity=".9"')) +
    rect(0, 0, W, H, radial(480, 300, 640, [0.6, '#0a0a38', 0], [1, '#0a0a38', 0.4])) +
    vignette(0.3, '#0a0a38')
  )
}
