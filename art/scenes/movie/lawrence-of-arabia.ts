import { grip, hand } from '../bodies.ts'
import { type Glow, haze, round } from '../form.ts'
import {
  blur,
  clip,
  dark,
  dice,
  glow,
  group,
  line,
  linear,
  many,
  oval,
  points,
  radial,
  rect,
  ribbon,
  shape,
  sky,
  soft,
  vignette,
} from '../kit.ts'
import { patchy, rough } from '../surface.ts'

const noon: Glow = { from: 285, sun: '#fff4cc', shade: '#3a1c34', lit: 0.8, dim: 0.8 },
  hide = '#c89660'

/** A camel's head and neck looking to the right, its eye at 0, 0. */
function camel(): string {
  const red = '#b8283c',
    bridle = 'M34-34Q22 14 40 62M-44-54Q-34 10-22 74M34-26Q0-14-36-22M38 40Q10 44-28 44'
  return (
    round(
      noon,
      15,
      shape(
        soft(
          '-60,-52 -20,-58 20,-44 62,-18 104,2 122,24 120,48! 112,62 96,66 78,60! 50,62 14,64 -14,70 -40,96 -56,150 -60,240 -40,400! -260,400! -230,250 -180,110 -130,10 -96,-38',
        ),
        hide,
      ),
    ) +
    round(noon, 4, shape(soft('-64,-46! -92,-74 -88,-96 -66,-88 -48,-60!'), dark(hide, 0.1))) +
    // A heavy lid with long lashes, nostril, split lip.
    shape(soft('-18,2! 0,-12 20,0! 2,12'), '#2a1420') +
    oval(-3, -1, 2.6, 2.4, '#ffffff') +
    round(noon, 3, shape(soft('-24,0! -4,-22 24,-4! 2,-4'), hide)) +
    line('M18 1l12 5M12 5l10 8M4 8l6 9', '#2a1420', 2.6) +
    line('M96 18Q106 14 108 24', '#4a2430', 5) +
    line('M120 44Q96 48 66 42Q56 40 48 46M108 34V52', '#5a2c34', 3.6) +
    many(9, i => line(`M${-150 + i * 9} ${60 + i * 5}q-8 30-6 60`, dark(hide, 0.4), 3, 'opacity=".4"')) +
    // Bridle of plaited wool with tassels.
    line(bridle, '#5a1428', 12) +
    line(bridle, red, 8) +
    line('M34-34Q22 14 40 62M-44-54Q-34 10-22 74', '#ffc84a', 2.4, 'stroke-dasharray="3 8"') +
    [
      [30, 8],
      [-34, 8],
      [-24, 74],
      [40, 62],
    ]
      .map(([x, y]) =>
        round(
          noon,
          2.6,
          oval(x!, y!, 8, 8, '#ffc84a'),
          shape(
            soft(
              `${x! - 5},${y! + 6}! ${x! - 11},${y! + 42}! ${x!},${y! + 46} ${x! + 11},${y! + 42}! ${x! + 5},${y! + 6}!`,
            ),
            '#2a6ac0',
          ),
        ),
      )
      .join('')
  )
}

/** An Arab's head cloth from behind, held by a double cord; the nape lies at 0, 0. */
const headCloth = (cloth: string, cord: string) =>
  round(
    { ...noon, shade: '#6a5890', dim: 0.65 },
    9,
    shape(
      soft('0,-76 30,-70 42,-46 44,-20 60,10 58,50 30,74 0,80 -30,74 -58,50 -60,10 -44,-20 -42,-46 -30,-70'),
      cloth,
    ),
  ) +
  line('M-24-28Q-34 20-30 68M0-26V76M24-28Q34 20 30 68', dark(cloth, 0.3), 3, 'opacity=".7"') +
  line('M-43-40Q0-24 43-40M-42-52Q0-36 42-52', '#2a1828', 8) +
  line('M-43-42Q0-26 43-42M-42-54Q0-38 42-54', cord, 4)

const open = hand({ from: [0, -1], rim: '#fff0c0', shade: '#3a1c34' }, '#c88a60', {
  fingers: [
    [-16, 4],
    [-4, 4],
    [8, 5],
    [20, 8],
  ],
  thumb: [-58, 6],
})

/** A man in flowing white robes, seen from behind against the sun: it shines through the cloth. His feet are at 0, 0; he is 350 high. */
function manInWhite(): string {
  const cloak = soft(
      '-20,-292! -70,-284 -140,-300 -220,-330 -268,-346! -276,-300 -250,-240 -262,-190 -226,-150 -222,-96 -180,-70 -150,-16! -90,2 -20,-8 40,4 110,-12! 150,-60 196,-84 216,-140 268,-176 266,-236 312,-292 306,-352! 250,-330 150,-296 70,-284 20,-292!',
    ),
    within = shape(
      soft(
        '-52,-286! 52,-286! 56,-220 42,-160 50,-110 44,0! 20,0! 2,-130! -18,0! -40,0! -48,-110 -40,-160 -54,-220',
      ),
      '#8a5a58',
      'opacity=".62"',
    )
  return (
    // Boots on the roof.
    round(
      noon,
      4,
      shape(soft('-34,-20! -8,-20! -6,4 -40,6!'), '#5a3430'),
      shape(soft('8,-20! 34,-20! 40,6! 6,4'), '#5a3430'),
    ) +
    shape(cloak, radial(40, -190, 330, [0, '#fffdf0'], [0.35, '#fff0cc'], [0.7, '#e8d0c0'], [1, '#b8a0c0'])) +
    clip(
      cloak,
      blur(
        4,
        within,
        shape(ribbon(points('-30,-272 -130,-286 -262,-338'), [40, 32, 20], 16), '#8a5a58', 'opacity=".55"'),
        shape(ribbon(points('30,-272 150,-284 300,-342'), [40, 32, 20], 16), '#8a5a58', 'opacity=".55"'),
      ),
      // A sash shows through too.
      line('M-60-168Q0-150 60-168', '#c8803a', 15, 'opacity=".7"'),
      many(9, i =>
        line(
          `M${-26 - i * 5} -284Q${-70 - i * 22} ${-200 + i * 4} ${-30 - i * 30} ${10 - i * 20}M${26 + i * 5} -284Q${70 + i * 24} ${-200 + i * 2} ${30 + i * 32} ${10 - i * 22}`,
          i % 2 ? '#ffffff' : '#a88aa8',
          i % 2 ? 5 : 4,
          'opacity=".55"',
        ),
      ),
    ) +
    line(cloak, '#f0b84a', 7) +
    line(cloak, '#fff0b0', 2.4) +
    // Hands that hold the hem of the cloak.
    group('translate(-252 -334) rotate(8) scale(-.5 .5)', open) +
    group('translate(288 -340) rotate(-10) scale(.5)', open) +
    group('translate(0 -290)', headCloth('#fff6e0', '#ffc84a'))
  )
}

/** On the roof of a wrecked train in the desert a man in white robes spreads his cloak against the sun, so that it shines through the cloth; before him a camel, head cloths and a raised rifle. */
export default function whiteRobeOnTheTrain(): string {
  const r = dice(1962),
    wood = '#8a4434'
  return (
    sky([0, '#0c4aa8'], [0.42, '#3a8ad8'], [0.72, '#b8dcec'], [0.8, '#f4e4c0']) +
    glow(560, 150, 560, '#fff4c8', 0.75) +
    oval(560, 150, 46, 46, '#ffffff') +
    // Smoke of the engine.
    patchy(
      { grain: [120, 90], cover: 0.62, edge: 3, seed: 6 },
      shape(soft('760,420! 770,300 820,200 860,90 980,-40! 1080,-40! 1000,160 900,300 850,420!'), '#4a3448'),
    ) +
    // ---- dunes ----
    shape(
      soft('-20,380! 140,322 330,356 520,330 760,372 980,326! 980,560! -20,560!'),
      linear(0, 320, 0, 420, [0, '#f4cc8a'], [1, '#d89a58']),
    ) +
    shape(soft('140,322! 200,350 260,400! 40,420! 90,360'), '#b8744a', 'opacity=".5"') +
    // ---- the carriage, off its rails ----
    group(
      'rotate(-2.4 480 420)',
      rough(
        { grain: [14, 160], height: 0.3 },
        rect(-60, 424, 1080, 170, linear(0, 424, 0, 540, [0, wood], [1, '#4a2030'])),
      ),
      many(
        9,
        i =>
          rect(20 + i * 112, 460, 74, 80, '#1c1020', 'rx="8"') +
          line(
            `M${20 + i * 112} 540V468Q${20 + i * 112} 460 ${28 + i * 112} 460H${94 + i * 112}`,
            '#c87a4a',
            4,
          ) +
          (i % 3 === 1
            ? shape(`M${24 + i * 112} 464h66l-20 30l-14-12l-8 34l-24-28Z`, '#8ab8d8', 'opacity=".5"')
            : ''),
      ),
      round(noon, 9, shape('M-60 434Q-60 396 0 392H960Q1020 396 1020 434Z', '#b8a08a')),
      many(19, i => line(`M${i * 54} 394V430`, '#6a5058', 3, 'opacity=".6"')),
      line('M-60 436H1020', '#ffd890', 4),
    ) +
    blur(6, oval(540, 406, 120, 9, '#3a1c34', 'opacity=".6"')) +
    group('translate(520 404)', manInWhite()) +
    // ---- those who cheer ----
    round(noon, 10, shape(soft('820,560! 812,470 822,404! 858,404! 872,470 900,560!'), '#2c3a6a')) +
    round(noon, 6, shape(ribbon(points('842,430 840,390 834,360'), [34, 32, 30], 10), '#8a5238')) +
    group(
      'translate(806 322) rotate(14) scale(.56)',
      grip(
        noon,
        '#8a5238',
        shape(soft('-9,-40! 9,-40! 12,60 24,100 34,170! -14,176! -10,80'), '#7a4a30') +
          rect(-6, -250, 12, 216, '#3a2c44') +
          rect(-4, -250, 3, 216, '#a8a0c0') +
          rect(-10, -120, 20, 12, '#d8a44a'),
      ),
    ) +
    round(noon, 12, shape(soft('640,600! 650,530 700,506 770,506 826,530 840,600!'), '#b89a7a')) +
    group('translate(738 470) scale(.92)', headCloth('#e8d8c8', '#4a2c34')) +
    round(noon, 12, shape(soft('796,620! 810,556 860,532 930,534 990,560 1000,620!'), '#2c3a6a')) +
    group('translate(898 496)', headCloth('#c84a44', '#1c1020')) +
    group('translate(176 330) scale(1.04)', camel()) +
    many(40, () => oval(r() * 960, 300 + r() * 220, 1.4 + r() * 1.6, 1.2, '#ffe8b0', 'opacity=".6"')) +
    haze(560, 150, 300, 260, '#ffffff', 0.25) +
    vignette(0.4, '#1c0c34')
  )
}
