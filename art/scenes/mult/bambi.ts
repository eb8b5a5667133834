import { limb } from '../folk.ts'
import { type Glow, haze, round } from '../form.ts'
import {
  beam,
  blur,
  clip,
  dark,
  foliage,
  glow,
  group,
  H,
  light,
  line,
  linear,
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
import { blades, scatter, spark } from '../toon.ts'

const dawn: Glow = { from: 310, sun: '#fff2b0', shade: '#6a2a5a', lit: 0.8, dim: 0.65 }

/** A spring morning in the forest: a spotted fawn bends down to a shy little skunk among the flowers, a rabbit giggles behind his paw, and far off in the mist a great stag watches from a rock. */
export default function aFriendAmongFlowers(): string {
  // ---- the forest in the mist ----
  const trunk = (x: number, w: number, tone: string) =>
    shape(
      `M${x - w} 420Q${x - w * 0.5} 200 ${x - w * 0.55} -10H${x + w * 0.55}Q${x + w * 0.5} 200 ${x + w} 420Z`,
      linear(x - w, 0, x + w, 0, [0, dark(tone, 0.16)], [0.75, tone], [1, light(tone, 0.5)]),
    )
  const wood =
    rect(0, 0, W, H, linear(0, 0, 0, 400, [0, '#8ad8c0'], [0.5, '#d8f4c0'], [1, '#fff4c8'])) +
    glow(700, 120, 420, '#fffbd8', 1) +
    many(12, i => trunk(30 + i * 84, 9 + (i % 3) * 3, '#b8e0c0')) +
    many(12, i => foliage(i * 88, 6 + (i % 3) * 14, 74, 40, '#8ad0a0', i)) +
    haze(480, 330, 620, 110, '#fffbe0', 0.8)
  const stag = group(
    'translate(630 236) scale(1.04)',
    shape(
      soft('-150,96! -110,34 -60,14 0,6 70,10 120,50 170,96!'),
      linear(0, 6, 0, 96, [0, '#7aa8a0'], [1, '#b8d8b8']),
    ),
    shape(soft('-40,-56 -24,-72 20,-66 48,-66 60,-50 54,-34 20,-32 -20,-32 -40,-40'), '#5a7a88'),
    [
      [-30, -34, -30],
      [-18, -34, -14],
      [42, -36, 44],
      [52, -40, 56],
    ]
      .map(([x, y, e]) =>
        shape(ribbon(points(`${x},${y} ${(x! + e!) / 2 + 2},-12 ${e},12`), [13, 6, 5], 10), '#5a7a88'),
      )
      .join(''),
    shape(ribbon(points('-26,-54 -42,-84 -48,-104'), [30, 19, 14], 12), '#5a7a88'),
    shape(soft('-38,-112 -52,-114 -78,-98 -76,-90 -54,-92 -40,-96'), '#5a7a88'),
    shape(soft('56,-62! 64,-70 66,-56!'), '#e8f4d8'),
    [
      '-44,-110 -30,-132 -34,-164',
      '-50,-110 -64,-134 -58,-168',
      '-35,-128 -16,-140 -8,-158',
      '-34,-146 -22,-154 -20,-170',
      '-60,-128 -80,-138 -86,-158',
      '-63,-144 -74,-154 -74,-170',
    ]
      .map(a => shape(ribbon(points(a), [5, 4, 1.4], 12), '#5a7a88'))
      .join(''),
  )

  // ---- meadow and flowers ----
  const tones = ['#ff8ab8', '#ffffff', '#ffd24a', '#b88af0', '#ff9a7a']
  const flower = (x: number, y: number, k: number, i: number) =>
    group(
      `translate(${x.toFixed(1)} ${y.toFixed(1)}) scale(${k.toFixed(2)})`,
      line('M0 0Q4 30 0 60', '#3a9a5a', 4),
      many(7, j =>
        group(
          `rotate(${(j * 51.4).toFixed()})`,
          oval(0, -12, 6.6, 11, j % 2 ? tones[i % 5]! : dark(tones[i % 5]!, 0.08)),
        ),
      ),
      oval(0, 0, 6.4, 6.4, radial(-2, -2, 8, [0, '#fff0a0'], [1, '#f0a02a'])),
    )
  const bed = (seed: number, y: number, spread: number, count: number, k: number) =>
    scatter(seed, count, (r, i) =>
      flower(r() * W, y + r() * spread, k * (0.7 + r() * 0.5), i + Math.floor(r() * 5)),
    )
  const meadow =
    shape(
      'M0 372Q300 340 620 366T960 356V540H0Z',
      linear(0, 350, 0, H, [0, '#b8e88a'], [0.4, '#5ab86a'], [1, '#1f7a5a']),
    ) +
    scatter(3, 160, r => {
      const [x, y] = [r() * W, 366 + r() * 150]
      return blades(r() < 0.5 ? '#8ad87a' : '#4aa85f', [x, y + 10, x + r() * 16 - 8, y - 16 - r() * 16, 6])
    }) +
    bed(4, 378, 30, 34, 0.5)

  // ---- the fawn: back, neck and head ----
  const coat = '#c8783c',
    back = soft(
      '-110,590! -110,450 20,410 84,404 140,370 172,300! 240,250 300,300! 296,370 264,440 250,510 258,590!',
    ),
    skull = '-72,-4 -64,-48 -24,-76 26,-70 60,-42 82,-14 106,2 116,20 108,40 84,52 44,60 0,60 -46,42'
  const fawn =
    round(dawn, 20, shape(back, coat)) +
    clip(
      back,
      shape(soft('310,290! 268,370 232,450 226,590! 330,590!'), '#ffe8c8', 'opacity=".75"'),
      scatter(8, 26, (r, i) => {
        const t = i / 26
        return oval(10 + t * 190 + r() * 20, 496 - t * 160 + (i % 3) * 30, 9, 7, '#fff0d4', 'opacity=".95"')
      }),
    ) +
    group(
      'translate(256 238) rotate(20) scale(1.4)',
      round(dawn, 8, shape(soft('4,-60! 8,-116 48,-158 74,-128 64,-84 38,-54!'), dark(coat, 0.12))),
      shape(soft('18,-70 22,-112 50,-144 62,-122 52,-88 36,-66'), '#f4b8a0'),
      round(dawn, 14, shape(soft(skull), coat)),
      clip(
        soft(skull),
        shape(soft('130,64! 50,70 10,74 26,50 62,38 86,22 130,20!'), '#fff2dc'),
        shape(soft('-10,-40 30,-46 62,-22 60,10 30,24 -2,12 -18,-12'), '#e8a868', 'opacity=".7"'),
      ),
      round(dawn, 8, shape(soft('-26,-64! -80,-100 -150,-122 -158,-88 -112,-46 -52,-28!'), coat)),
      shape(soft('-40,-60 -86,-90 -142,-108 -144,-88 -104,-54 -56,-38'), '#ffc8b0'),
      shape(soft('92,0 114,2 122,16 114,27 100,22'), '#3a2030'),
      oval(108, 9, 6, 3, '#ffffff', 'opacity=".7"'),
      line('M108 34Q88 48 62 38Q54 34 54 26', '#7a3a34', 3.6),
      // A very large eye with lashes.
      group(
        'translate(22 -8) scale(1.2)',
        oval(0, 0, 21, 25, '#fffaf0'),
        oval(5, 2, 16, 21, radial(5, 14, 24, [0, '#b8683c'], [1, '#3a1a24'])),
        oval(7, 3, 8, 12, '#1c0c18'),
        oval(1, -7, 6, 7, '#ffffff'),
        oval(11, 14, 3, 3.4, '#ffffff', 'opacity=".8"'),
        line('M-20-8Q-8-30 18-18M-18-12l-10-5M-12-19l-7-9M-2-25l-3-10', '#3a1a24', 4),
      ),
      line('M0-54Q20-68 42-56', '#8a4a2a', 5),
    )

  // ---- the skunk ----
  const fur = '#2c2a4c',
    skunk = group(
      'translate(580 384) scale(1.12)',
      // The tail curls over him, with its white stripe.
      round(
        dawn,
        14,
        shape(
          ribbon(points('40,116 112,100 142,30 130,-40 102,-84 74,-106'), [50, 64, 84, 80, 52, 6], 40),
          fur,
        ),
      ),
      shape(
        ribbon(points('66,112 116,90 138,28 126,-36 102,-74 84,-92'), [6, 18, 28, 27, 16, 3], 40),
        '#fffaf4',
      ),
      round(dawn, 12, shape(soft('-48,140! -54,80 -30,40 20,36 56,70 62,140!'), fur)),
      round(dawn, 10, oval(-48, -58, 17, 18, fur), oval(42, -62, 17, 18, fur)),
      oval(-48, -56, 9, 10, '#e89ab0'),
      oval(42, -60, 9, 10, '#e89ab0'),
      round(dawn, 14, shape(soft('0,-78 40,-70 66,-34 70,4 44,38 0,48 -46,40 -74,8 -68,-34 -42,-70'), fur)),
      shape(soft('-10,-78! 10,-78! 14,-50 6,-22 0,-12 -6,-22 -14,-50'), '#fffaf4'),
      round(dawn, 8, shape(soft('-62,10 -44,-8 -10,4 24,-8 56,6 50,32 20,46 -20,46 -54,34'), '#ffe4d0')),
      [-30, 26]
        .map(
          x =>
            oval(x, -16, 17, 21, '#ffffff') +
            oval(x - 5, -15, 11, 16, radial(x - 5, -6, 18, [0, '#5a8ad8'], [1, '#1c1a4a'])) +
            oval(x - 9, -22, 4.6, 5.6, '#ffffff'),
        )
        .join(''),
      line('M-48-28Q-32-44-14-32M12-32Q28-44 46-28', '#14122c', 4),
      shape(soft('-22,2! -2,2! -12,14'), '#3a1a34'),
      line('M-12 14Q-14 28-30 26M-12 14Q-6 28 10 24', '#a8485a', 3.4),
      oval(-46, 18, 11, 7, '#ff8a9a', 'opacity=".6"'),
      oval(34, 18, 11, 7, '#ff8a9a', 'opacity=".6"'),
      round(
        dawn,
        6,
        limb('-36,70 -50,96 -30,112', [24, 24, 20], fur),
        limb('40,74 40,100 14,112', [24, 24, 20], fur),
      ),
    )

  // ---- the rabbit laughs behind his paw ----
  const grey = '#a898b0',
    rabbit = group(
      'translate(838 366) rotate(7) scale(.92)',
      round(
        dawn,
        8,
        shape(soft('-26,-46! -54,-110 -52,-168 -26,-160 -8,-100 -4,-52!'), grey),
        shape(soft('4,-52! 14,-110 44,-160 62,-140 48,-90 26,-44!'), grey),
      ),
      shape(soft('-24,-62 -44,-112 -42,-150 -28,-142 -14,-96'), '#ffb8b8'),
      shape(soft('12,-62 24,-108 46,-142 50,-130 38,-90 22,-56'), '#ffb8b8'),
      round(dawn, 13, shape(soft('-54,160! -60,90 -36,40 20,36 58,84 58,160!'), grey)),
      shape(soft('-30,160! -34,96 -8,60 24,94 26,160!'), '#fff4e8'),
      round(dawn, 12, shape(soft('0,-58 40,-46 58,-8 54,26 24,46 -24,46 -54,26 -58,-8 -40,-46'), grey)),
      shape(soft('-40,18 -10,4 14,4 42,18 26,44 -24,44'), '#fff4e8'),
      line('M-40-12Q-28-26-14-12M12-12Q26-26 38-12', '#3a2440', 5),
      shape(soft('-9,2! 9,2! 0,12'), '#e8607a'),
      shape(soft('-22,16! 0,20 22,16! 12,36 -12,36'), '#7a1c3a'),
      rect(-8, 17, 16, 11, '#ffffff', 'rx="2"'),
      round(dawn, 6, limb('52,88 62,50 30,34', [28, 26, 24], grey)),
      round(dawn, 6, limb('-44,84 -40,120 -10,126', [28, 26, 24], grey)),
    )
  const butterfly = (x: number, y: number, k: number, t: number, c: string) =>
    group(
      `translate(${x} ${y}) rotate(${t}) scale(${k})`,
      [-1, 1]
        .map(s =>
          group(
            `scale(${s} 1)`,
            shape(soft('0,0! 8,-18 24,-20 24,-6 12,2'), c) +
              shape(soft('0,1! 14,3 16,14 6,17'), light(c, 0.3)) +
              oval(17, -12, 3, 4, '#ffffff', 'opacity=".8"'),
          ),
        )
        .join(''),
      line('M0-7V10M0-7l-6-9M0-7l6-9', '#4a2a44', 2),
    )
  return (
    wood +
    stag +
    [0, 1, 2, 3]
      .map(i => beam([760 - i * 40, -40], [560 - i * 170, 470], 24, 90, '#fffbd0', 0.5, 9))
      .join('') +
    meadow +
    group('translate(46 0)', fawn) +
    rabbit +
    skunk +
    butterfly(450, 60, 1.2, 20, '#ffb02e') +
    butterfly(856, 120, 1.1, -24, '#8a9aff') +
    bed(9, 470, 40, 26, 1) +
    blur(2.4, bed(12, 520, 30, 14, 1.8)) +
    scatter(6, 40, r => spark(r() * W, 60 + r() * 400, 2 + r() * 6, '#fffbe0')) +
    vignette(0.28, '#1f4a4a')
  )
}
