import { limb } from '../folk.ts'
import { type Glow, haze, round } from '../form.ts'
import { tresses } from '../hair.ts'
import {
  blur,
  clip,
  glow,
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
  shape,
  skyline,
  soft,
  stars,
  vignette,
  W,
} from '../kit.ts'
import { scatter, spark } from '../toon.ts'

/** The moon stands behind her: everything has a thin bright edge and a cool face. */
const moonlit: Glow = { from: 292, sun: '#fff6d0', shade: '#1c2a66', lit: 0.9, dim: 0.75 }
const gold = '#f2b84a'

/** On the ridge of a roof, before an enormous moon, stands a girl in a sailor suit with her back to us: two buns, two endless fair pigtails in the wind, a star wand held high; beside her sits a black cat, and a rose sticks in the tiles. */
export default function guardOnTheRoof(): string {
  /** A tail of hair between two lines that meet at its tip. */
  const tail = (guides: string[], seed: number) =>
    round(
      moonlit,
      5,
      tresses(gold, guides, {
        seed,
        count: 60,
        width: 6,
        sheen: 0.2,
        sun: '#fff6cc',
        deep: '#6a2450',
        stray: 3,
      }),
    )
  const bun = (x: number) =>
    round(moonlit, 6, oval(x, -344, 19, 18, gold)) +
    line(`M${x - 11} -342A12 11 0 1 1 ${x + 6} -334M${x - 4} -343A5 5 0 1 1 ${x + 4} -341`, '#a8683a', 2)

  // ---- the girl, 370 high, her heels at 0, 0; she wears the uniform of her school ----
  const white = '#dfe5ff',
    navy = '#2c4092',
    coral = '#e8506a',
    skin = '#dc9c8c',
    sock = '#27306c'
  const legs =
    round(moonlit, 5, limb('-13,-160 -17,-112 -17,-70 -15,-12', [35, 27, 24, 14], skin)) +
    round(moonlit, 5, limb('-18,-92 -19,-60 -15,-8', [24, 24, 15], sock)) +
    round(moonlit, 3, shape(soft('-25,-12! -6,-12! -3,0 -6,3! -28,3! -29,-2'), '#7a3040')) +
    round(moonlit, 5, limb('17,-160 30,-116 30,-76 44,-22', [35, 27, 24, 14], skin)) +
    round(moonlit, 5, limb('31,-90 33,-62 45,-18', [24, 24, 15], sock)) +
    round(moonlit, 3, shape(soft('36,-24! 53,-20! 56,-8 50,3! 40,3 34,-8'), '#7a3040'))
  const skirt =
    round(
      moonlit,
      6,
      shape(soft('-24,-212! 24,-212! 45,-180 80,-146! 52,-132 20,-128 -14,-130 -50,-136! -38,-180'), navy),
    ) +
    line(
      'M-14-206Q-24-170-32-136M-4-206Q-6-170-8-131M7-206Q18-170 22-130M16-206Q36-174 52-134',
      '#141f5c',
      2.8,
      'opacity=".8"',
    )
  const trunk =
    round(
      moonlit,
      8,
      shape(
        soft('-13,-292! 13,-292! 38,-278 41,-256 30,-236 23,-208! -23,-208! -30,-236 -41,-256 -38,-278'),
        white,
      ),
    ) +
    round(
      moonlit,
      4,
      shape(soft('-15,-294 0,-288 15,-294! 36,-280 35,-240! 0,-233 -35,-240! -36,-280'), navy),
    ) +
    line('M-29-276L-28-247Q0-241 28-247L29-276', white, 2.6)
  /** A sash tied at the back, its ends in the wind. */
  const bow =
    round(moonlit, 4, shape(ribbon(points('4,-206 38,-184 62,-192 100,-164'), [8, 13, 15, 19], 20), coral)) +
    round(moonlit, 4, shape(ribbon(points('-2,-206 20,-172 46,-162 66,-128'), [8, 13, 15, 18], 20), coral)) +
    round(
      moonlit,
      4,
      shape(soft('0,-208! -16,-222 -34,-222 -33,-202 -16,-196'), coral),
      shape(soft('0,-208! 16,-224 36,-222 34,-202 16,-196'), coral),
    ) +
    round(moonlit, 2, oval(0, -208, 7, 8, coral))
  const fist = (x: number, y: number, t: number) =>
    group(
      `translate(${x} ${y}) rotate(${t})`,
      round(moonlit, 3, shape(soft('-7,8! -10,-2 -6,-11 4,-12 10,-6 9,4 6,9!'), skin)),
      line('M-3-11v7M2-11v7', '#8a4a5a', 1.4, 'opacity=".7"'),
    )
  const arms =
    // One hand on the hip, the other as high as it will go.
    round(moonlit, 4, limb('-36,-268 -60,-244 -66,-236 -62,-228 -30,-208', [15, 13, 11], skin)) +
    round(moonlit, 5, limb('-32,-270 -46,-256', [23, 25], white)) +
    round(moonlit, 4, limb('36,-272 66,-310 80,-356', [16, 14, 10], skin)) +
    round(moonlit, 5, limb('32,-268 48,-288', [23, 25], white))
  const wand = group(
    'translate(84 -364) rotate(13)',
    glow(0, -58, 130, '#ff9ad0', 0.85),
    round(moonlit, 2, rect(-3.4, -40, 6.8, 60, '#ff9ac0', 'rx="3"')),
    oval(0, 20, 5, 5, '#ffe08a'),
    glow(0, -58, 46, '#ffffff', 0.9),
    round(
      { ...moonlit, shade: '#d8507a' },
      4,
      shape(
        'M0-88L8-68L30-66L13-52L19-31L0-43L-19-31L-13-52L-30-66L-8-68Z',
        '#ffe07a',
        'stroke="#fff" stroke-width="3" stroke-linejoin="round"',
      ),
    ),
    spark(-6, -64, 15),
  )
  const head =
    round(moonlit, 4, limb('0,-306 0,-284', [16, 19], skin)) +
    round(
      moonlit,
      9,
      shape(
        soft(
          '0,-358 30,-350 41,-324 35,-301 16,-287! 8,-293 0,-286! -8,-293 -16,-287! -35,-301 -41,-324 -30,-350',
        ),
        gold,
      ),
    ) +
    line('M0-356V-292M-10-355Q-30-326-20-298M10-355Q30-326 20-298', '#a8683a', 1.8, 'opacity=".6"')
  const girl = group(
    'translate(480 478) scale(.96)',
    legs,
    skirt,
    trunk,
    bow,
    tail(
      [
        '44,-352 120,-392 190,-320 236,-200 346,-150 430,-196',
        '40,-334 104,-352 140,-280 190,-150 320,-106 430,-196',
      ],
      7,
    ),
    tail(
      [
        '-40,-352 -96,-370 -136,-300 -140,-210 -178,-138 -262,-172',
        '-38,-332 -80,-340 -100,-284 -96,-186 -150,-86 -262,-172',
      ],
      4,
    ),
    arms,
    head,
    bun(-32),
    bun(32),
    wand,
    fist(82, -361, 13),
  )

  // ---- the cat, from behind, its tail over the ridge ----
  const black = '#1c1838',
    cat = group(
      'translate(196 480) scale(1.12)',
      round(
        moonlit,
        3,
        shape(ribbon(points('16,-8 42,8 34,32 8,34 4,20'), [13, 13, 12, 10, 6], 26, true), black),
      ),
      round(
        { ...moonlit, shade: '#080818' },
        8,
        shape(soft('-34,2! -36,-34 -20,-66 0,-72 20,-66 36,-34 34,2!'), black),
        group(
          'rotate(9 0 -70)',
          shape(soft('-29,-82 -31,-124! -11,-110 11,-110 31,-124! 29,-82 14,-62 -14,-62'), black),
        ),
      ),
      line('M-15-63Q2-55 18-61', '#e8506a', 5),
      line('M0-48V-6', '#3a3468', 2, 'opacity=".8"'),
    )

  // ---- the roof: rows of grey-blue tiles below a ridge of round ones ----
  const row = (y: number, w: number, off: number) =>
    many(Math.ceil(W / w) + 2, i => {
      const x = (i - 1 + off) * w
      return shape(
        `M${x} ${y}H${x + w}V${y + w * 0.62}Q${x + w / 2} ${y + w * 0.86} ${x} ${y + w * 0.62}Z`,
        i % 3 ? '#4a5a94' : '#43528a',
      )
    })
  const roof =
    rect(0, 486, W, 60, '#1f2a5c') +
    round(moonlit, 4, row(508, 62, 0.5)) +
    round(moonlit, 4, row(482, 56, 0)) +
    round(
      moonlit,
      5,
      many(17, i => rect(i * 60 - 26, 472, 58, 21, i % 2 ? '#5a6aa8' : '#52629e', 'rx="9"')),
    )
  const rose = group(
    'translate(668 474) rotate(14)',
    line('M0 4V-52', '#2f7a5a', 4),
    shape(soft('0,-24! 14,-38 24,-34! 14,-22'), '#3f9a6a'),
    round(moonlit, 4, shape(soft('0,-84 14,-78 17,-64 8,-50 -8,-50 -17,-64 -14,-78'), '#e0243f')),
    line('M-8-72Q2-82 9-70Q6-60-3-63', '#8a0f34', 2.6),
  )

  // A lattice tower far off, a red lamp on its tip.
  const tower = group(
    'translate(806 470)',
    line(
      `M-46 0Q-12-90-4-220M46 0Q12-90 4-220M0-220V-262${many(7, i => {
        const [w, v, y] = [40 - i * 5.4, 40 - (i + 1) * 5.4, -10 - i * 24]
        return `M${-w} ${y}L${v} ${y - 24}M${w} ${y}L${-v} ${y - 24}`
      })}`,
      '#c8607c',
      3.4,
    ),
    rect(-16, -112, 32, 9, '#ffd8b0'),
    rect(-8, -196, 16, 7, '#ffd8b0'),
    glow(0, -264, 26, '#ff5a5a', 0.9),
    oval(0, -264, 3, 3, '#fff0e0'),
  )

  const mx = 470,
    my = 236
  return (
    rect(0, 0, W, H, linear(0, 0, 0, H, [0, '#0f1a50'], [0.55, '#2f4a9a'], [1, '#7a8ad0'])) +
    stars(8, 120, 420) +
    glow(mx, my, 430, '#bcd0ff', 0.75) +
    oval(mx, my, 206, 206, radial(mx - 50, my - 60, 300, [0, '#fffdf0'], [0.6, '#fff0c0'], [1, '#f4d69a'])) +
    clip(
      `M${mx - 206} ${my}a206 206 0 1 0 412 0a206 206 0 1 0 -412 0Z`,
      blur(
        7,
        oval(mx - 96, my - 84, 64, 46, '#e4c48c', 'opacity=".5"'),
        oval(mx + 50, my + 90, 90, 50, '#e4c48c', 'opacity=".45"'),
        oval(mx + 100, my - 110, 40, 30, '#e4c48c', 'opacity=".4"'),
        oval(mx - 130, my + 50, 50, 60, '#e4c48c', 'opacity=".4"'),
      ),
    ) +
    haze(250, 352, 300, 20, '#c8d4ff', 0.75) +
    haze(700, 320, 260, 15, '#c8d4ff', 0.6) +
    group('translate(0 10)', skyline(5, 440, 120, '#5468b4', '#ffe8b8', 0.6)) +
    tower +
    haze(480, 452, 600, 60, '#8a9ce4', 0.6) +
    skyline(12, 480, 84, '#28357a', '#ffd27a', 0.9) +
    haze(480, 478, 560, 40, '#6a7ad0', 0.5) +
    roof +
    rose +
    blur(
      4,
      oval(500, 480, 66, 6, '#0c1238', 'opacity=".7"'),
      oval(196, 481, 48, 5, '#0c1238', 'opacity=".7"'),
    ) +
    girl +
    cat +
    scatter(9, 26, r =>
      spark(578 + (r() + r() - 1) * 190, 90 + (r() + r() - 1) * 130, 3 + r() * 8, '#fff6d8'),
    ) +
    vignette(0.4, '#080c30')
  )
}
