import { limb } from '../folk.ts'
import { type Glow, round } from '../form.ts'
import {
  dark,
  glow,
  H,
  line,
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
import { furry } from '../surface.ts'
import { scatter } from '../toon.ts'

const frost: Glow = { from: 250, sun: '#d8f4ff', shade: '#0c2458', lit: 0.6, dim: 0.8 },
  lamp: Glow = { from: 60, sun: '#ffd88a', shade: '#14204a', lit: 0.8, dim: 0.7 },
  coat = '#7a4a34'

/** Deep in a glacier the light of an explorer's lantern falls on a wall of clear ice: inside it stands a woolly mammoth with great curved tusks, whole after thousands of years. */
export default function mammothInTheGlacier(): string {
  const ice = rect(0, 0, W, H, radial(480, 250, 600, [0, '#a8e4f4'], [0.5, '#4a9ad0'], [1, '#16306e']))

  // ---- the mammoth, seen from the front ----
  const tusk = (s: number) =>
    round(
      frost,
      8,
      shape(
        ribbon(
          points(
            [
              [52, 300],
              [100, 374],
              [178, 412],
              [244, 374],
              [248, 300],
              [214, 252],
            ]
              .map(([x, y]) => `${480 + s * x!},${y}`)
              .join(' '),
          ),
          [42, 42, 38, 30, 20, 3],
          40,
          true,
        ),
        '#fff0cc',
      ),
    )
  const mammoth =
    furry(
      { length: 24, seed: 3 },
      round(
        frost,
        26,
        shape(
          soft('190,600! 180,400 220,250 320,180 480,160 640,180 740,250 780,400 770,600!'),
          dark(coat, 0.25),
        ),
      ),
    ) +
    furry(
      { length: 18, seed: 5 },
      round(frost, 12, oval(352, 236, 34, 50, coat), oval(608, 236, 34, 50, coat)),
      round(
        frost,
        24,
        shape(
          soft(
            '480,52 548,74 580,140 602,220 580,300 530,346 480,356 430,346 380,300 358,220 380,140 412,74',
          ),
          coat,
        ),
      ),
      round(frost, 12, shape(ribbon(points('480,280 480,380 470,460 486,520'), [104, 82, 62, 46], 30), coat)),
    ) +
    many(7, i =>
      line(`M${446 + i} ${350 + i * 22}q34 12 ${66 - i * 3} 0`, dark(coat, 0.5), 3, 'opacity=".6"'),
    ) +
    [-1, 1]
      .map(
        s =>
          oval(480 + s * 66, 226, 15, 13, '#24142a') +
          oval(476 + s * 66, 221, 4.4, 4, '#ffffff') +
          line(`M${480 + s * 44} 212Q${480 + s * 66} 200 ${480 + s * 88} 216`, dark(coat, 0.5), 5),
      )
      .join('') +
    tusk(-1) +
    tusk(1) +
    // Shaggy cheeks from which the tusks grow.
    furry(
      { length: 16, seed: 8 },
      // An almost invisible sheet gives the strands room to hang down.
      rect(340, 210, 280, 190, coat, 'fill-opacity=".004"'),
      round(frost, 8, oval(424, 292, 40, 34, coat), oval(536, 292, 40, 34, coat)),
    )

  // ---- the ice before it: panes, cracks, bubbles, a frozen rim ----
  const panes =
    shape('M120 0L330 0L150 540H-20Z', '#ffffff', 'opacity=".13"') +
    shape('M640 0H700L520 540H440Z', '#ffffff', 'opacity=".1"') +
    line(
      'M700 20L664 92L690 140L640 206M664 92L610 120M690 140L748 176M250 540L282 470L256 430L300 380M282 470L336 452',
      '#f0fcff',
      3,
      'opacity=".8"',
    ) +
    scatter(4, 46, r => {
      const s = 2 + r() * 5
      return oval(120 + r() * 720, 30 + r() * 480, s, s, '#e8faff', 'opacity=".5"')
    })
  const rim = (at: string, tone: string) => round(frost, 16, shape(soft(at), tone))
  const cave =
    rim(
      '-40,-40! 1000,-40! 1000,40 880,52 820,26 700,44 600,18 470,36 330,14 220,50 120,34 -40,70!',
      '#5aa8d8',
    ) +
    rim('-40,-40! 50,-40! 96,90 60,210 104,330 70,440 130,580! -40,580!', '#3a7ab8') +
    rim('1000,-40! 916,-40! 868,110 906,240 862,360 890,460 840,580! 1000,580!', '#2f62a0')

  // ---- the lantern ----
  const lantern =
    glow(770, 430, 250, '#ffb84a', 0.85) +
    line('M736 372Q770 306 804 372', '#4a3448', 7) +
    round(lamp, 5, shape('M728 372H812L796 350H744ZM724 484H816V506H724Z', '#8a4a3c')) +
    shape(
      'M736 372H804L812 484H728Z',
      radial(770, 432, 62, [0, '#fffbe0'], [0.5, '#ffe08a'], [1, '#f09a3a']),
    ) +
    line('M736 372L728 484M770 372V484M804 372L812 484', '#5a3444', 5) +
    round(lamp, 9, limb('1000,350 900,322 784,322', [104, 88, 62], '#c83a3a')) +
    round(
      lamp,
      7,
      oval(776, 326, 40, 32, '#f0d8b0'),
      limb('766,318 744,338 752,354', [24, 22, 19], '#f0d8b0'),
    )
  return ice + mammoth + panes + cave + lantern + vignette(0.35, '#0a1a48')
}
