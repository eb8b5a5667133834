import { type Lamp, lit } from '../actors.ts'
import { limb, profile, shag } from '../folk.ts'
import {
  beam,
  blur,
  clip,
  dark,
  fog,
  frond,
  glow,
  grass,
  group,
  line,
  linear,
  many,
  oval,
  radial,
  rect,
  shape,
  sky,
  soft,
  vignette,
} from '../kit.ts'
import { scatter } from '../toon.ts'

const gap: Lamp = { from: [-0.25, -0.97], rim: '#e8ffc0', shade: '#10203a', edge: 1, depth: 0.5 }

/** In a mossy hollow a thin boy looks away and stretches out his open hand; the snout of a jet-black dragon is about to touch it. */
export default function openHand(): string {
  // ---- rock walls with moss, a fall of water, mist ----
  const wall = (d: string, c: string) => shape(soft(d), linear(0, 0, 0, 460, [0, c], [1, dark(c, 0.35)]))
  const hollow =
    sky([0, '#f4ffd8'], [0.4, '#c8ecb8'], [0.8, '#6ab08a']) +
    glow(380, 20, 460, '#fffff0', 1) +
    wall('-20,-20! 150,-20! 190,60 170,140 210,220 190,320 240,420! -20,440!', '#8ac098') +
    wall('980,-20! 640,-20! 620,50 660,130 630,210 670,300 640,420! 980,440!', '#7ab890') +
    shape(
      soft('322,-20! 318,120 326,240 316,372! 372,372! 366,240 374,120 368,-20!'),
      '#ffffff',
      'opacity=".75"',
    ) +
    line('M332 0V360M346 0V366M358 0V350', '#a8e0d8', 4, 'opacity=".6"') +
    fog(360, 60, '#ffffff', 0.6) +
    wall('-20,-20! 60,-20! 104,70 80,170 122,270 96,360 140,460! -20,470!', '#4a8a60') +
    wall('980,-20! 860,-20! 826,70 860,160 820,260 850,360 800,460! 980,470!', '#3f7d5a') +
    scatter(5, 46, r => {
      const left = r() < 0.5,
        x = left ? r() * 110 : 830 + r() * 130,
        y = r() * 420
      return oval(x, y, 12 + r() * 26, 5 + r() * 8, r() < 0.5 ? '#a8d86a' : '#5aa050', 'opacity=".75"')
    }) +
    // Roots hang into the hollow.
    line(
      'M60-10Q90 60 70 130M110-10Q130 40 124 90M900-10Q870 70 884 150M840-10Q820 50 834 100',
      '#4a5040',
      5,
    ) +
    shape(
      soft('-20,392! 140,376 360,370 600,374 820,368 980,388! 980,560! -20,560!'),
      linear(0, 370, 0, 540, [0, '#b8e070'], [0.4, '#5aa050'], [1, '#1f4a44']),
    ) +
    shape(soft('230,388 330,374 470,376 540,390 450,404 300,404'), '#d8fff0', 'opacity=".8"') +
    beam([300, -40], [420, 480], 90, 330, '#fffff0', 0.5, 16) +
    beam([470, -40], [640, 470], 50, 200, '#fffff0', 0.34, 14)

  // ---- the dragon: a head like a shadow, wide green eye, small ear flaps ----
  const black = '#272a46',
    sheen = radial(560, 190, 460, [0, '#565c86'], [0.4, black], [1, '#14162c']),
    skull = soft(
      '486,246 500,216 540,196 590,168 640,140 700,128 772,138 836,170 900,214 980,250! 980,470! 900,440 820,390 760,352 700,332 640,318 580,304 520,290 492,272',
    ),
    wing = soft('980,20! 900,40 850,110 830,190 880,180 920,214 980,200!'),
    dragon =
      lit(gap, 3.4, shape(wing, '#1d2038')) +
      line('M980 60Q890 90 846 186M980 110Q920 130 894 188', '#4a4f78', 3) +
      lit(
        gap,
        3.4,
        shape(soft('712,142 736,84 776,50 800,58 796,104 772,156'), '#2f3354'),
        shape(soft('664,138 676,104 700,92 706,110 700,140'), '#2f3354'),
        shape(soft('760,150 806,112 846,104 850,126 822,166'), '#2f3354'),
        // A front paw on the moss.
        limb('900,400 852,440 800,470', [110, 84, 64], black),
        shape(soft('752,486! 760,458 800,444 846,458 854,490!'), black),
        shape(skull, sheen),
      ) +
      // Scales catch the light; jaw line and nostril.
      clip(
        skull,
        scatter(8, 120, r => {
          const x = 620 + r() * 340,
            y = 140 + r() * 300
          return oval(x, y, 5 + r() * 5, 3 + r() * 3, r() < 0.5 ? '#6a709c' : '#0f1126', 'opacity=".4"')
        }),
      ) +
      line('M492 270Q560 284 630 282Q690 280 720 252', '#0c0e20', 5) +
      line('M494 264Q560 276 630 274', '#7a80ac', 2, 'opacity=".7"') +
      oval(512, 238, 7, 4.6, '#0c0e20', 'transform="rotate(-30 512 238)"') +
      // The eye.
      shape(soft('606,216 628,188 662,182 690,200 688,226 660,240 626,236'), '#0f1126') +
      shape(
        soft('612,216 632,194 660,188 683,203 681,223 657,234 630,231'),
        radial(648, 212, 44, [0, '#f0ff8a'], [0.6, '#8ad83a'], [1, '#2f8a4a']),
      ) +
      oval(646, 212, 9, 17, '#0c0e20') +
      oval(640, 203, 5, 5.4, '#ffffff') +
      line('M604 208Q640 170 694 196', '#4a4f78', 5) +
      many(3, i => shape(`M${776 + i * 14} ${452 + i * 12}l-16 18l18-6Z`, '#e8e0d0'))

  // ---- the boy: everything of him leans away but the arm ----
  const skin = '#ffcfa8',
    boy =
      lit(
        gap,
        3,
        limb('-22,-150 -50,-86 -64,-20', [44, 34, 26], '#6a5a44'),
        limb('18,-150 26,-84 14,-18', [44, 34, 26], '#7a684e'),
        shape(soft('-102,10! -98,-24 -76,-44 -44,-40 -40,10!'), '#8a5a3a') +
          shape(soft('-14,10! -12,-42 30,-44 36,-18 62,-6 64,10!'), '#8a5a3a'),
        limb('-30,-262 -70,-210 -62,-156', [32, 27, 20], '#5a9a5a'),
        oval(-60, -146, 13, 14, skin),
        shape(soft('-44,-120! -50,-200 -42,-270 0,-286 36,-268 42,-200 40,-120! 0,-112'), '#5a9a5a'),
        shape(shag('-52,-136 -58,-210 -48,-272 -16,-288 -6,-200 -10,-130', 9, 50), '#8a5f3f'),
        shape(shag('46,-138 48,-210 40,-266 16,-284 18,-200 20,-132', 9, 46), '#8a5f3f'),
        rect(-50, -148, 96, 15, '#4a3038', 'rx="5"'),
        limb('-4,-278 -12,-302', [24, 24], skin),
      ) +
      group(
        'translate(-22 -334) rotate(-14) scale(-1.04 1.04)',
        lit(
          { ...gap, from: [0.2, -0.97] },
          2.6,
          profile({ skin, shut: true, mouth: 'calm', brow: '#6a3a28' }),
        ),
        lit(
          { ...gap, from: [0.2, -0.97] },
          3,
          shape(
            soft(
              '46,-30! 34,-40 44,-52! 20,-62 4,-70! -8,-62 -30,-60! -40,-44 -60,-36! -52,-14 -60,8! -44,14 -42,32! -22,26 -16,6 0,-6! 2,-24 24,-18! 22,-32',
            ),
            '#7a4428',
          ),
        ),
        line('M-36-40Q-46-14-40 12M-10-56Q-30-30-26 4', '#b5744a', 3),
      ) +
      lit(
        gap,
        2.6,
        limb('22,-262 84,-250 148,-262', [34, 28, 20], '#64a864'),
        limb('146,-262 164,-264', [17, 14], skin),
        // Palm up against the snout: four fingers and a thumb.
        shape(soft('158,-278 176,-284 188,-270 188,-250 172,-242 158,-250'), skin),
        limb('176,-278 186,-296 188,-312', [10, 9, 7], skin),
        limb('182,-274 196,-290 201,-305', [10, 9, 7], skin),
        limb('186,-266 203,-278 211,-290', [10, 9, 7], skin),
        limb('187,-256 203,-262 212,-270', [9, 8, 6], skin),
        limb('168,-278 164,-292 168,-302', [10, 9, 7], skin),
      )

  // ---- near: a helmet and a shield thrown away, ferns ----
  const helmet = lit(
    gap,
    2.6,
    shape(soft('-40,-20 -70,-36 -86,-66 -70,-60 -40,-44'), '#f4e4c0'),
    shape(soft('40,-20 70,-36 88,-64 72,-60 40,-44'), '#f4e4c0'),
    shape(
      soft('-46,4! -44,-34 0,-58 44,-34 46,4! 0,10'),
      linear(-46, 0, 46, 0, [0, '#c8d0d8'], [1, '#5a6478']),
    ),
    shape(soft('-48,6! -46,-8 0,-2 46,-8 48,6! 0,14'), '#a8743f'),
  )
  return (
    hollow +
    blur(
      10,
      oval(276, 478, 130, 14, '#123a34', 'opacity=".6"'),
      oval(820, 486, 190, 18, '#0f2a30', 'opacity=".6"'),
    ) +
    dragon +
    group('translate(296 474) scale(.98)', boy) +
    grass(6, 522, 40, '#2a6448', 150) +
    group('translate(566 500) rotate(12) scale(.9)', helmet) +
    [
      [20, 540, 190, -62],
      [-10, 530, 170, -30],
      [60, 556, 150, -84],
      [950, 556, 180, -130],
      [900, 560, 140, -104],
    ]
      .map(([x, y, l, a], i) => frond(x!, y!, l!, a!, i % 2 ? '#2a6a48' : '#3a8450', 17))
      .join('') +
    scatter(11, 34, r =>
      oval(180 + r() * 560, 40 + r() * 400, 1.4 + r() * 2.6, 1.4 + r() * 2.6, '#ffffe0', 'opacity=".85"'),
    ) +
    vignette(0.48, '#0a2028')
  )
}
