import { type Glow, haze, round } from '../form.ts'
import {
  beam,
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
  ribbon,
  shape,
  soft,
  vignette,
} from '../kit.ts'
import { pair } from '../props.ts'
import { furry } from '../surface.ts'

const lamp: Glow = { from: 285, sun: '#fff0b8', shade: '#241238', lit: 0.65, dim: 0.75 },
  wool = '#e0a030',
  plum = '#7a3a78'

/** An arm of wool through points given as text. */
const arm = (at: string) => {
  const d = ribbon(points(at), [62, 56, 46, 42], 20, true)
  return furry(
    { length: 8, seed: 4, height: 0.6 },
    round(
      lamp,
      10,
      shape(d, wool),
      clip(
        d,
        line(
          many(5, i => `M-400 ${-330 + i * 62}H400`),
          plum,
          20,
        ),
      ),
    ),
  )
}
/** A bare paw with its middle at x, y; `fingers` are laid over what it holds, three in number and fat. */
const paw = (x: number, y: number, turn: number, fingers = false) =>
  group(
    `translate(${x} ${y}) rotate(${turn})`,
    fingers
      ? many(3, i => round(lamp, 4, rect(-8, -25 + i * 17, 42, 17, '#f0c890', 'rx="8.500"')))
      : round(lamp, 6, oval(0, 0, 27, 29, '#f0c890')),
  )

/** A monster like a woollen pear, 440 high, its feet at 0, 0: ears that hang to the elbows, three eyes of which one is still asleep, a tie. */
const sleepyhead = () => {
  const body = soft(
    '-60,-418 0,-436 60,-418 96,-350 108,-270 146,-170 152,-80 116,-24 40,-12 -40,-12 -116,-24 -152,-80 -146,-170 -108,-270 -96,-350',
  )
  const eye = (x: number, y: number, r: number, lid: number) =>
    round(lamp, 4, oval(x, y, r, r * 1.05, '#fffaf0')) +
    oval(x + r * 0.36, y + r * 0.16, r * 0.46, r * 0.5, '#3a8a7a') +
    oval(x + r * 0.4, y + r * 0.18, r * 0.25, r * 0.3, '#1c1428') +
    oval(x + r * 0.26, y - r * 0.02, r * 0.12, r * 0.12, '#ffffff') +
    clip(
      `M${x - r - 2} ${y - r * 1.2}H${x + r + 2}V${y - r + r * 2 * lid}Q${x} ${y - r + r * 2 * lid + 7} ${x - r - 2} ${y - r + r * 2 * lid}Z`,
      oval(x, y, r + 1.5, r * 1.05 + 1.5, dark(wool, 0.12)),
    ) +
    line(
      `M${x - r} ${y - r + r * 2 * lid}Q${x} ${y - r + r * 2 * lid + 7} ${x + r} ${y - r + r * 2 * lid}`,
      '#6a3c28',
      3,
    )
  return (
    blur(9, oval(0, 2, 170, 14, '#180c28', 'opacity=".75"')) +
    // A tail with a tuft, feet in slippers.
    furry(
      { length: 9, seed: 2, height: 0.6 },
      round(
        lamp,
        7,
        shape(ribbon(points('-110,-50 -160,-34 -182,-62 -176,-92'), [44, 34, 28, 22], 20, true), wool),
        oval(-174, -104, 26, 30, plum),
      ),
    ) +
    pair(
      s =>
        round(
          lamp,
          7,
          shape(soft('20,-34 60,-44 110,-34 138,-12 134,2! 16,2!'), s > 0 ? '#4a9a98' : '#3c8488'),
        ) + round(lamp, 3, oval(104, -32, 13, 10, '#f4ecd8')),
    ) +
    furry(
      { length: 12, seed: 7, height: 0.6 },
      round(
        lamp,
        20,
        shape(body, wool),
        clip(
          body,
          line(
            many(7, i => `M-170 ${-392 + i * 62}Q0 ${-366 + i * 62} 170 ${-392 + i * 62}`),
            plum,
            21,
          ),
        ),
      ),
    ) +
    // Ears.
    pair(() =>
      furry(
        { length: 9, seed: 3, height: 0.6 },
        round(
          lamp,
          8,
          shape(
            soft('52,-416 92,-424 130,-390 148,-320 142,-262 118,-250 104,-290 98,-350 76,-386'),
            dark(wool, 0.1),
          ),
        ),
      ),
    ) +
    // A pale face with a yawn.
    furry(
      { length: 6, seed: 5, height: 0.6 },
      round(
        lamp,
        10,
        shape(soft('-66,-386 0,-398 70,-386 88,-330 74,-276 10,-262 -58,-276 -76,-330'), light(wool, 0.45)),
      ),
    ) +
    eye(-36, -346, 22, 0.42) +
    eye(12, -364, 19, 0.98) +
    eye(56, -344, 23, 0.36) +
    round(lamp, 4, shape(soft('-20,-298 10,-318 40,-298 38,-276 10,-268 -18,-276'), '#5a1c34')) +
    clip(
      soft('-20,-298 10,-318 40,-298 38,-276 10,-268 -18,-276'),
      oval(10, -268, 22, 14, '#e87a80'),
      shape('M-10-316L-4-296L4-318ZM18-318L24-296L32-314Z', '#fffaf0'),
    ) +
    round(lamp, 4, oval(12, -324, 11, 7, plum)) +
    // The tie sits where a neck would be.
    line('M-104-256Q0-214 110-256', '#f4ecd8', 12) +
    round(
      lamp,
      5,
      shape('M-2-240H28L24-216H4Z', '#3c8a98'),
      shape('M4-216H24L42-120L14-92L-12-120Z', '#3c8a98'),
    ) +
    line('M0-196L30-180M-4-168L36-150M-8-140L34-122', '#f0d080', 6)
  )
}

/** The night shift begins: in a cellar with lockers of every size a woolly monster in tie and slippers yawns and puts its card into the time clock; a caterpillar with a lunch box waits behind it, all its shoes laced. */
export default function nightShift(): string {
  const r = dice(93)
  const locker = (x: number, w: number, h: number, color: string) => {
    const y = 420 - h
    return (
      round(lamp, 5, rect(x, y, w, h, color, 'rx="4"')) +
      line(`M${x + 5} ${y + 5}H${x + w - 5}V${y + h - 5}H${x + 5}Z`, dark(color, 0.4), 2.4) +
      line(
        many(3, i => `M${x + w * 0.28} ${y + 18 + i * 8}H${x + w * 0.72}`),
        dark(color, 0.5),
        3,
      ) +
      oval(x + w - 13, y + h * 0.5, 4, 4, '#f0d080')
    )
  }
  // A caterpillar in six rings; those that touch the ground wear shoes.
  const shoe = (x: number) =>
    line(`M${x} -24V-8`, '#4a8a58', 7) +
    round(lamp, 3, shape(soft(`${x - 8},-12 ${x + 4},-14 ${x + 14},-6 ${x + 14},1! ${x - 8},1!`), '#d8503c'))
  const caterpillar = many(6, i => {
    const [x, y] = [-i * 33, -44 - Math.max(0, 3 - i) ** 2 * 9]
    return (
      (i > 1 ? shoe(x - 8) + shoe(x + 10) : '') +
      round(lamp, 7, oval(x, y, 27, 29, i % 2 ? '#6ab870' : '#8acc80'))
    )
  })
  return (
    rect(0, 0, 960, 540, linear(0, 0, 0, 420, [0, '#3c2450'], [1, '#7a4a70'])) +
    // Tiles half way up, a pipe, lockers for the tall, the small and the very wide.
    line(
      many(8, i => `M0 ${30 + i * 52}H960`) + many(18, i => `M${i * 56} 0V420`),
      '#2c1a40',
      2,
      'opacity=".35"',
    ) +
    round(lamp, 6, line('M-10 40H300Q330 40 330 10V-10', '#4a8a90', 18)) +
    [
      [-14, 74, 330, '#4a9a98'],
      [64, 40, 120, '#d87a58'],
      [64, 40, 0, ''],
      [108, 92, 250, '#4a9a98'],
      [204, 34, 330, '#d8a848'],
      [242, 120, 96, '#4a9a98'],
      [366, 60, 300, '#d87a58'],
      [430, 46, 180, '#4a9a98'],
      [480, 84, 330, '#4a9a98'],
    ]
      .map(([x, w, h, c]) => (h ? locker(x as number, w as number, h as number, c as string) : ''))
      .join('') +
    rect(0, 418, 960, 130, linear(0, 418, 0, 540, [0, '#8a5a6c'], [1, '#2c1838'])) +
    line(
      `${many(9, i => `M${480 + (i - 4) * 130} 418L${480 + (i - 4) * 230} 540`)}M0 446H960M0 490H960`,
      '#3c2048',
      2.4,
      'opacity=".6"',
    ) +
    // ---- the lamp over the clock ----
    beam([700, 30], [660, 560], 60, 760, '#ffe6a0', 0.42, 12) +
    haze(640, 480, 360, 46, '#ffe6a0', 0.4) +
    line('M700-10V22', '#1c1028', 5) +
    round(lamp, 5, shape('M660 46Q664 18 700 18T740 46Z', '#4a9a98')) +
    glow(700, 50, 90, '#fff6d0', 1) +
    // ---- time clock and the rack of cards, each with another paw ----
    round(lamp, 10, rect(742, 128, 132, 190, '#a85a3c', 'rx="16"')) +
    round(lamp, 5, oval(808, 188, 50, 50, '#e8b860')) +
    oval(808, 188, 42, 42, '#fff8e4') +
    many(12, i =>
      line('M0-38V-31', '#5a3448', i % 3 ? 2.4 : 5, `transform="translate(808 188) rotate(${i * 30})"`),
    ) +
    line('M808 188V158M808 188L788 176', '#5a3448', 5) +
    rect(756, 256, 104, 12, '#2c1424', 'rx="5"') +
    oval(848, 292, 8, 8, '#6ae088') +
    glow(848, 292, 30, '#6ae088', 0.8) +
    round(lamp, 5, rect(888, 120, 60, 220, '#7a4438', 'rx="5"')) +
    many(
      5,
      i =>
        rect(896, 130 + i * 41, 44, 32, ['#fff4dc', '#f4d8a0', '#d8ecdc'][i % 3]!, 'rx="3"') +
        many(2 + (i % 4), k => oval(904 + k * 8, 141 + i * 41, 3, 4, plum)) +
        oval(916, 152 + i * 41, 8, 5, plum),
    ) +
    // ---- who waits ----
    blur(6, oval(150, 500, 150, 10, '#180c28', 'opacity=".7"')) +
    group(
      'translate(226 500)',
      caterpillar,
      round(lamp, 8, oval(16, -146, 35, 33, '#8acc80')),
      oval(26, -152, 11, 12, '#ffffff') + oval(30, -151, 5.5, 7, '#1c1428'),
      line('M20-128Q32-122 42-130', '#2c5a3c', 3),
      round(
        lamp,
        4,
        shape(soft('-22,-160! -14,-186 16,-192 42,-182 50,-164! 64,-158 60,-152! 0,-156'), '#3c5a9a'),
      ),
      line('M2-112Q44-104 62-66', '#4a8a58', 8),
      round(lamp, 5, rect(32, -58, 62, 42, '#d8503c', 'rx="7"')),
      line('M50-58Q63-78 76-58M32-40H94', '#7a2430', 4),
    ) +
    // ---- who clocks in ----
    group(
      'translate(560 506)',
      sleepyhead(),
      arm('-104,-236 -150,-186 -150,-130 -112,-104'),
      paw(-102, -106, 0),
      round(lamp, 5, rect(-98, -142, 50, 54, '#f4ecd8', 'rx="6"')),
      line('M-48-130Q-24-128-28-112T-50-102', '#f4ecd8', 8),
      oval(-73, -142, 25, 6, '#6a3c28'),
      paw(-106, -108, 0, true),
      blur(4, line('M-82-152q-14-18 0-36t0-32M-62-152q14-18 0-36t0-32', '#ffffff', 6, 'opacity=".4"')),
      arm('108,-230 150,-176 188,-160 218,-176'),
      paw(226, -180, 0),
      round(lamp, 2, rect(216, -246, 32, 66, '#fff4dc', 'rx="3"')),
      line('M222-226H242M222-217H242', plum, 3),
      paw(212, -180, -8, true),
    ) +
    many(26, () =>
      oval(
        420 + r() * 500,
        60 + r() * 400,
        1.6,
        1.6,
        radial(0, 0, 2, [0, '#ffffff'], [1, '#fff0c0']),
        'opacity=".5"',
      ),
    ) +
    vignette(0.45, '#180a28')
  )
}
