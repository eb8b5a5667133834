import type { Lamp } from '../actors.ts'
import { hand, sleeve } from '../bodies.ts'
import { face } from '../faces.ts'
import { type Glow, haze, round } from '../form.ts'
import {
  blur,
  clip,
  dark,
  dice,
  glow,
  group,
  light,
  line,
  linear,
  many,
  oval,
  points,
  radial,
  rect,
  shape,
  soft,
  vignette,
} from '../kit.ts'
import { both } from '../props.ts'
import { scatter } from '../toon.ts'

/** A library by candlelight: in a great open hand sits a tiny chambermaid with feather duster and bucket, and reads aloud from a book bigger than herself. */
export default function maidInTheHand(): string {
  const r = dice(662),
    lamp: Lamp = { from: [0.8, -0.6], rim: '#ffe2a0', shade: '#0c2430', depth: 0.5 },
    candle: Glow = { from: 325, sun: '#ffe2a0', shade: '#0c2a34', lit: 0.7, dim: 0.75 },
    skin = '#d89a70'
  const spines = ['#2a5a5c', '#7a4a2c', '#3a6a50', '#a8783a', '#24465a', '#5a3a34']
  const shelf = (y: number, h: number) => {
    let [x, art] = [-6, '']
    while (x < 960) {
      const w = 18 + r() * 30,
        top = h * (0.68 + r() * 0.26),
        c = spines[Math.floor(r() * spines.length)]!
      art +=
        rect(
          x,
          y - top,
          w - 2,
          top,
          linear(x, 0, x + w, 0, [0, dark(c, 0.3)], [0.4, c], [1, dark(c, 0.45)]),
        ) +
        rect(x + 2, y - top * 0.84, w - 6, 3, '#e0b860', 'opacity=".6"') +
        rect(x + 2, y - top * 0.2, w - 6, 3, '#e0b860', 'opacity=".6"')
      x += w
    }
    return art + rect(0, y, 960, 15, linear(0, y, 0, y + 15, [0, '#a8683a'], [1, '#4a2c2c']))
  }
  // ---- the maid, 250 high, sitting with her feet towards us ----
  const dress = '#2c7a8a',
    apron = '#fff6e4'
  const book = group(
    'translate(8 -84) rotate(-5)',
    round(
      candle,
      5,
      shape(soft('-104,-50! -54,-58 0,-46! 54,-58 104,-50! 104,42! 54,36 0,50! -54,36 -104,42!'), '#a84a34'),
    ),
    line('M0-44V48', '#5a1c24', 7),
    many(2, i => {
      const x = i ? 54 : -54
      return (
        line(`M${x - 36}-40L${x + 36}-40V26H${x - 36}Z`, '#f0c05a', 3) +
        shape(soft(`${x},-24 ${x + 14},-8 ${x},10 ${x - 14},-8`), '#f0c05a')
      )
    }),
    shape(soft('-100,-53! -54,-64 0,-51! 54,-64 100,-53! 54,-58 0,-46! -54,-58'), '#fff6e0'),
  )
  const smallHand = (x: number, s: number) =>
    round(
      candle,
      3,
      shape(
        soft(`${x - 9 * s},-102 ${x + 4 * s},-104 ${x + 11 * s},-94 ${x + 10 * s},-80 ${x - 8 * s},-78`),
        '#f4c8a0',
      ),
    )
  const maid = group(
    'translate(468 344) scale(.94)',
    blur(6, oval(0, 8, 108, 17, '#3a1c1c', 'opacity=".55"')),
    round(candle, 10, shape(both('0,-126 30,-124 50,-80 96,-26 112,2 70,20 0,24'), dress)),
    // Striped stockings and little shoes.
    ...[-1, 1].map(s =>
      group(
        `translate(${s * 30} 8)`,
        round(candle, 4, shape('M-10-12H10V40H-10Z', '#fff6e4')),
        many(4, i => rect(-10, -4 + i * 11, 20, 5, '#e8784a')),
        round(candle, 4, shape(soft(`-13,36! 13,36! ${s * 4 + 17},56 0,62 ${s * 4 - 17},56`), '#3a2434')),
        oval(s * 2, 45, 4, 3, '#f0c05a'),
      ),
    ),
    round(candle, 9, shape(both('0,-120 26,-118 40,-70 66,-10 58,14 0,18'), apron)),
    round(candle, 8, shape(both('0,-186 22,-184 42,-168 40,-124 30,-100 0,-96'), dress)),
    shape(both('0,-176 14,-184 32,-160 24,-104 0,-100'), apron),
    ...[-1, 1].map(s =>
      round(
        candle,
        7,
        shape(
          soft(
            `${s * 30},-176! ${s * 58},-164 ${s * 84},-120 ${s * 92},-88! ${s * 72},-78! ${s * 54},-114 ${s * 34},-134`,
          ),
          dress,
        ),
      ),
    ),
    round(candle, 3, rect(-9, -196, 18, 20, '#e0a880')),
    group(
      'translate(0 -232) scale(.62)',
      group(
        'scale(10)',
        face({
          skin: '#f4c8a0',
          hair: '#3a2028',
          style: 'bun',
          turn: 0.06,
          gaze: [0, 0.8],
          mouth: 'laugh',
          lips: '#d0484a',
          glasses: 'round',
          iris: '#2a5a5c',
        }),
      ),
      // A frilled band in her hair with its bow.
      round(
        candle,
        5,
        shape(
          soft('-56,-50! -54,-78 -38,-92 -22,-96 0,-106 22,-96 38,-92 54,-78 56,-50! 26,-68 0,-72 -26,-68'),
          apron,
        ),
      ),
      line('M-50-54Q0-80 50-54', '#e8784a', 8),
      round(candle, 5, oval(0, -126, 25, 21, '#3a2028')),
    ),
    book,
    smallHand(-96, 1),
    smallHand(106, -1),
  )
  // What she reads rises from the pages: a ship, a castle, a moon of golden light.
  const gold = (d: string, w = 3) => line(d, '#ffb83a', w * 3, 'opacity=".25"') + line(d, '#fff0b0', w)
  const story = group(
    'translate(468 128)',
    haze(-190, 20, 120, 90, '#ffc04a', 0.35),
    gold(
      'M-262 38Q-196 64-132 36L-146 62Q-196 78-248 62ZM-198 50V-38M-192-34Q-144-12-146 30H-192ZM-204-18Q-242 2-244 34H-204ZM-198-38L-178-48L-198-56',
    ),
    gold('M-276 84q14-12 28 0t28 0t28 0t28 0t28 0', 2.4),
    haze(196, 10, 120, 100, '#ffc04a', 0.35),
    gold(
      'M138 66V-8L150-34L162-8V14H182V-34L200-66L218-34V14H238V-8L250-34L262-8V66ZM190 66V42Q200 28 210 42V66M200-66V-86L218-80L200-74',
    ),
    gold('M146-70a22 22 0 1 0 20 32a26 26 0 0 1-20-32Z', 2.4),
  )
  const duster = group(
    'translate(318 372) rotate(-64)',
    round(candle, 3, rect(-4, -6, 8, 92, '#a8643a', 'rx="4"')),
    round(
      candle,
      4,
      ...[0, 8, 1, 7, 2, 6, 3, 5, 4].map(i =>
        group(
          `rotate(${(i - 4) * 15})`,
          shape(soft('0,2! 12,-34 11,-62 0,-78 -11,-62 -12,-34'), ['#f0a890', '#ffd8c4'][i % 2]!),
        ),
      ),
    ),
    many(9, i => group(`rotate(${(i - 4) * 15})`, line('M0-8V-68', '#b8604c', 1.6, 'opacity=".6"'))),
  )
  const bucket = group(
    'translate(706 440) scale(1.25)',
    blur(4, oval(4, 22, 34, 6, '#3a1c1c', 'opacity=".5"')),
    round(candle, 5, shape('M-30-26H30L23 22Q0 30-23 22Z', '#a8b8c4')),
    oval(0, -26, 30, 8, '#e8fbff'),
    line('M-29-28Q0-72 29-28', '#6a7a8a', 3),
    many(7, i => oval(-20 + i * 7, -29 - (i % 3) * 5, 7, 6, '#ffffff', 'opacity=".85"')),
  )
  const taper = group(
    'translate(818 354)',
    glow(0, -120, 300, '#ffb84a', 0.6),
    round(
      candle,
      6,
      shape(soft('-58,100! -50,84 50,84 58,100! 40,112 -40,112'), '#c89a3a'),
      rect(-14, 30, 28, 62, '#c89a3a'),
      shape(soft('-34,28! 34,28! 24,44 -24,44'), '#e0b450'),
    ),
    rect(-17, -66, 34, 96, linear(-17, 0, 17, 0, [0, '#ffe8b8'], [0.6, '#fff8e0'], [1, '#d8a870']), 'rx="5"'),
    shape(soft('-17,-60! -17,-22 -24,-4 -17,8!'), '#ffe8b8'),
    line('M0-66V-76', '#3a2028', 3),
    shape(
      soft('0,-132! 13,-98 10,-76 0,-70 -10,-76 -13,-98'),
      radial(0, -86, 48, [0, '#ffffff'], [0.4, '#ffe27a'], [1, '#ff9a2a']),
    ),
  )
  return (
    rect(0, 0, 960, 540, '#0c2430') +
    shelf(140, 150) +
    shelf(300, 138) +
    rect(
      0,
      0,
      960,
      320,
      linear(0, 0, 960, 0, [0, '#06161e', 0.82], [0.6, '#0c2430', 0.5], [1, '#3a2c24', 0.3]),
    ) +
    rect(0, 420, 960, 130, linear(0, 420, 0, 540, [0, '#8a5434'], [1, '#3a2028'])) +
    many(7, i =>
      line(`M0 ${434 + i * 17}Q420 ${426 + i * 18} 960 ${438 + i * 17}`, '#4a2828', 2, 'opacity=".5"'),
    ) +
    taper +
    haze(468, 130, 340, 140, '#ffc86a', 0.28) +
    // The hand of a reader lies open on the table, palm up, its cuff on the left.
    blur(14, oval(480, 500, 350, 28, '#1c0c14', 'opacity=".7"')) +
    sleeve(lamp, points('-60,520 90,486 216,446'), [170, 150, 128], '#24465a', 2) +
    group(
      'translate(196 438) rotate(-3) scale(4.5 2.55)',
      hand(lamp, skin, {
        palm: true,
        fingers: [
          [-12, -4, 0.8],
          [-2, -3, 0.82],
          [7, -2, 0.8],
          [17, 0, 0.78],
        ],
        thumb: [-52, 16, 0.9],
      }),
    ) +
    clip('M0 0H960V540H0Z', duster, bucket) +
    maid +
    story +
    scatter(7, 60, q => {
      const a = q() * 6.3,
        d = 60 + q() * 260,
        s = 1 + q() * 2.4
      return oval(
        468 + Math.cos(a) * d,
        130 + Math.sin(a) * d * 0.45,
        s,
        s,
        light('#ffc04a', q()),
        `opacity="${(0.3 + q() * 0.7).toFixed(2)}"`,
      )
    }) +
    vignette(0.5, '#04121a')
  )
}
