import { type Glow, relief, round } from '../form.ts'
import {
  beam,
  blur,
  dice,
  frond,
  glow,
  group,
  line,
  linear,
  many,
  mix,
  oval,
  points,
  rect,
  ribbon,
  shape,
  soft,
  vignette,
} from '../kit.ts'
import { both, pair } from '../props.ts'
import { blend, rough } from '../surface.ts'
import { spark } from '../toon.ts'

const torch: Glow = { from: 215, sun: '#fff8c0', shade: '#4a1808', lit: 1.15, dim: 1.1 }

/** A squatting god of gold, 300 high, its seat at 0, 0: hollow eyes, a grin, discs in its ears, hands on its knees. */
function idol(): string {
  const bump = (at: string, a = 0.7) => shape(soft(at), '#ffffff', `opacity="${a}"`),
    gold = linear(
      -90,
      -290,
      70,
      0,
      [0, '#ffd860'],
      [0.3, '#e09a20'],
      [0.5, '#f8c040'],
      [0.7, '#b8681c'],
      [1, '#e8a02c'],
    ),
    ink = '#4a1c0c'
  return (
    round(torch, 13, shape(both('0,-176 34,-172 58,-150 66,-100 60,-40 66,0! 0,0!'), gold)) +
    pair(
      () =>
        round(
          torch,
          9,
          shape(ribbon(points('50,-150 84,-120 92,-84 72,-70'), [36, 32, 27, 22], 20, true), gold),
        ) +
        round(
          torch,
          10,
          shape(
            ribbon(points('30,-14 58,-36 76,-66 70,-86 60,-60 58,-10'), [40, 46, 48, 46, 42, 36], 22, true),
            gold,
          ),
        ) +
        round(torch, 6, shape(soft('28,-16 56,-24 86,-16 94,2! 26,2!'), gold)) +
        round(torch, 4, shape(soft('52,-98 72,-102 90,-90 86,-74 60,-72'), gold)) +
        line('M63-98L61-82M72-100L71-82M80-98L80-80M56-20V0M67-20V0M78-16V0', ink, 2.4, 'opacity=".8"'),
    ) +
    // A collar of plates.
    many(3, j =>
      line(
        `M-${46 - j * 9} ${-160 + j * 6}Q0 ${-128 + j * 8} ${46 - j * 9} ${-160 + j * 6}`,
        j % 2 ? '#2aa890' : ink,
        5,
      ),
    ) +
    round(torch, 15, shape(both('0,-302 30,-298 54,-272 62,-232 58,-192 38,-162 0,-154'), gold)) +
    relief(
      { ...torch, lit: 0.9, dim: 1.2 },
      20,
      2.6,
      // Brows that run into the nose, cheeks, lips.
      bump(
        '-56,-236 -30,-252 -10,-240 0,-244 10,-240 30,-252 56,-236 30,-238 14,-228 20,-204 0,-198 -20,-204 -14,-228 -30,-238',
        0.95,
      ),
      bump('-48,-206 -36,-214 -28,-202 -38,-190', 0.6),
      bump('48,-206 36,-214 28,-202 38,-190', 0.6),
      bump('-42,-194 0,-198 42,-194 36,-166 0,-158 -36,-166', 0.75),
    ) +
    pair(
      () =>
        shape(soft('14,-222! 28,-234 46,-228 50,-218! 34,-212 22,-214'), ink) +
        line('M16-221Q32-212 50-217', '#ffe890', 2.4) +
        round(torch, 5, oval(70, -214, 12, 24, '#e8a02c')) +
        round(torch, 4, oval(73, -186, 13, 13, '#f0b030')) +
        oval(73, -186, 6, 6, '#2aa890'),
    ) +
    shape(both('0,-188 24,-189 38,-192! 30,-172 0,-166'), ink) +
    many(7, i => rect(-29 + i * 8.4, -187, 7, 13 - Math.abs(i - 3) * 1.2, '#ffe890', 'rx="2"')) +
    // A band round the brow, with a stone.
    round(torch, 4, shape(both('0,-278 30,-274 53,-262 57,-250 30,-262 0,-265'), '#f0b030')) +
    many(6, i => oval(-42 + i * 16.8, -266 - Math.cos((i - 2.5) / 2.4) * 7 + 5, 3, 3, ink)) +
    oval(0, -272, 10, 9, '#d8283a') +
    oval(-3, -275, 3, 3, '#ffffff')
  )
}

/** A golden idol grins on its altar in a jungle temple, a little bag of sand beside it; over the carved wall the shadow of a man with a brimmed hat and a whip stretches out its hand. */
export default function handOverTheIdol(): string {
  const r = dice(1936),
    moss = '#4a7a54'
  // ---- wall of blocks; stone faces with holes for mouths spit darts ----
  const blocks = many(7, j =>
    many(9, i => {
      const x = -70 + i * 132 + (j % 2) * 62 + r() * 8,
        y = -30 + j * 78
      return rect(
        x,
        y,
        124,
        71,
        mix(moss, ['#8a9a6a', '#2c5a54', '#6a8a5a'][(i + j * 2) % 3]!, 0.3 + r() * 0.5),
        'rx="9"',
      )
    }),
  )
  const mask = group(
    'translate(120 150)',
    round(
      { ...torch, shade: '#0c2420', sun: '#e8e8a0' },
      6,
      shape(both('0,-46 34,-42 46,-14 40,26 20,46 0,50'), '#7a9a6a'),
    ),
    pair(() => shape(soft('6,-12! 20,-24 34,-16 26,-4 12,-4'), '#0c2420')),
    oval(0, 24, 13, 13, '#06140f'),
    line('M-22 8Q0-6 22 8', '#2c4a3a', 4),
  )
  // The shadow of his arm reaches from the right towards the god's head.
  const shade = '#1c3a3c',
    hat =
      'M-126-84Q-60-112-46-110Q-40-164-18-172Q4-166 26-176Q54-172 58-112Q90-112 142-74Q60-88 4-84T-126-84Z',
    him =
      shape(hat, shade) +
      shape(
        soft('-42,-100! -52,-66 -62,-46 -50,-40 -50,-22 -40,-4 -14,8 -10,40! 60,40! 58,-4 62,-60 52,-100!'),
        shade,
      ) +
      shape(soft('-20,20! -70,40 -96,70 -84,140 -78,330! 170,330! 170,140 150,70 110,36 56,16!'), shade) +
      shape(ribbon(points('-60,76 -150,84 -216,54 -262,16'), [74, 58, 44, 32], 24, true), shade) +
      // Fingers spread wide.
      [
        '-250,24 -286,-10 -312,-34',
        '-256,16 -300,0 -334,-8',
        '-256,22 -300,20 -332,24',
        '-250,30 -288,42 -312,56',
        '-244,10 -256,-24 -276,-50',
      ]
        .map(p => shape(ribbon(points(p), [17, 14, 8], 12, true), shade))
        .join('') +
      // The whip at his belt.
      many(
        3,
        i =>
          `<ellipse cx="${-104 + i * 7}" cy="${200 + i * 6}" rx="${40 - i * 4}" ry="${52 - i * 4}" fill="none" stroke="${shade}" stroke-width="8"/>`,
      )
  return (
    rect(0, 0, 960, 540, '#12302c') +
    rough({ grain: 34, height: 0.9, from: 205, seed: 6 }, blocks) +
    mask +
    glow(470, 300, 720, '#ffc860', 1) +
    glow(600, 230, 420, '#ffd88a', 0.7) +
    blend('multiply', 0.95, blur(2.4, group('translate(782 222) scale(1.14)', him))) +
    // A shaft of day from the roof.
    beam([250, -60], [300, 420], 60, 330, '#fff6c0', 0.7, 12) +
    // Altar: a drum of stone with a ring of signs.
    rough(
      { grain: 30, height: 0.7, from: 205, seed: 3 },
      shape(
        'M84 440H516L542 620H58Z',
        linear(80, 0, 540, 0, [0, '#b8a878'], [0.4, '#8a9a70'], [1, '#2c4a40']),
      ),
    ) +
    many(7, i => {
      const x = 118 + i * 61
      return line(
        [
          'M-14-14H14V14H-14V-4H4V4',
          'M0-16L16 0L0 16L-16 0Z M0-5V5',
          'M-14 12Q-14-14 0-14T14 12M-5 12V0H5V12',
        ][i % 3]!,
        '#2c3a2c',
        4.6,
        `transform="translate(${x} 508)"`,
      )
    }) +
    round({ ...torch, sun: '#fff0b0', shade: '#1c2c2c' }, 6, oval(300, 440, 232, 36, '#c8b888')) +
    oval(320, 438, 140, 21, '#8a8a64') +
    oval(320, 435, 136, 19, '#d8c898') +
    blur(6, oval(400, 438, 110, 13, '#2c1c10', 'opacity=".6"')) +
    glow(320, 280, 250, '#ffe06a', 0.6) +
    group('translate(300 438) scale(1.1)', idol()) +
    spark(252, 150, 30) +
    spark(366, 330, 18) +
    // The bag of sand that shall take its place.
    group(
      'translate(252 16) scale(.94)',
      blur(4, oval(236, 452, 70, 12, '#2c1c10', 'opacity=".6"')) +
        round(
          { ...torch, sun: '#ffe0a0' },
          10,
          shape(
            soft(
              '186,452! 176,420 190,392 214,380! 206,362 222,366 234,358 244,368 258,362 252,382! 280,400 288,430 278,452! 232,462',
            ),
            '#a87a4c',
          ),
        ) +
        line('M210 381Q232 390 254 382', '#5a3020', 5) +
        line('M216 392Q208 420 214 446M246 392Q258 420 252 446', '#6a3c28', 2.6, 'opacity=".6"'),
    ) +
    // Webs, roots and leaves of the jungle.
    many(6, i =>
      line(
        `M0 ${10 + i * 40}Q${60 - i * 4} ${30 + i * 16} ${210 - i * 34} 0`,
        '#e8f0d0',
        1.3,
        'opacity=".45"',
      ),
    ) +
    line('M0 0L130 130M0 0L60 190M0 0L200 60', '#e8f0d0', 1.3, 'opacity=".45"') +
    many(5, i => frond(-50 + i * 6, 570, 150 + (i % 2) * 40, -100 + i * 22, ['#1c5a3c', '#2c7a48'][i % 2]!)) +
    many(5, i => frond(980 - i * 6, 560, 200 + (i % 2) * 40, -82 - i * 20, ['#143c34', '#1c5a3c'][i % 2]!)) +
    many(40, () => {
      const s = 1 + r() ** 3 * 3
      return oval(250 + r() * 330, r() * 400, s, s, '#fff6c0', 'opacity=".6"')
    }) +
    vignette(0.6, '#06140f')
  )
}
