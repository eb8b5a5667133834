import { type Lamp, lit } from '../actors.ts'
import { face } from '../faces.ts'
import {
  blur,
  dark,
  dice,
  fog,
  glow,
  group,
  light,
  line,
  linear,
  many,
  mix,
  oval,
  rect,
  ribbon,
  shape,
  sky,
  soft,
  vignette,
  W,
} from '../kit.ts'
import { camera } from '../room.ts'

/** A red pickup with instruments on its bed flees over the green plain; behind it a black funnel, in which a cow sails past. */
export default function cowInTheStorm(): string {
  const r = dice(185),
    view = camera({ eye: [0, 1.5, 0], tilt: -9 }),
    lamp: Lamp = { from: [0.8, -0.5], rim: '#f4ffb8', shade: '#121c34', depth: 0.6 }
  // ---- the funnel: bands of cloud that turn, thin at the foot, wide as the sky above ----
  const mid = (t: number) => 560 + Math.sin(t * 3.6) * 46 + t * t * -60,
    wide = (t: number) => 26 + t ** 1.7 * 330
  const funnel = many(46, i => {
    const t = i / 45,
      y = 394 - t * 430,
      w = wide(t),
      x = mid(t) + Math.sin(i * 2.1) * w * 0.06,
      c = mix(['#2c3444', '#3f4a5a', '#1e2636', '#4c5866'][i % 4]!, '#6a7a7a', t * 0.35)
    return oval(
      x,
      y,
      w,
      10 + w * 0.11,
      linear(x - w, 0, x + w, 0, [0, dark(c, 0.35)], [0.6, c], [1, light(c, 0.42)]),
    )
  })
  const streaks = many(60, i => {
    const t = r(),
      y = 394 - t * 420,
      w = wide(t) * (0.7 + r() * 0.4),
      x = mid(t)
    return `<path d="M${(x - w * 0.9).toFixed()} ${y.toFixed()}Q${x.toFixed()} ${(y + 12 + w * 0.2).toFixed()} ${(x + w * 0.9).toFixed()} ${(y - 4).toFixed()}" fill="none" stroke="${i % 3 ? '#c8d4c8' : '#10182a'}" stroke-width="${(1.4 + t * 3).toFixed(1)}" stroke-linecap="round" opacity="${(0.16 + r() * 0.24).toFixed(2)}"/>`
  })
  const dust = many(34, i => {
    const a = (i / 34) * 6.283,
      d = 1 + (i % 4) * 0.18
    return oval(
      556 + Math.cos(a) * 120 * d,
      388 + Math.sin(a) * 17 * d,
      36,
      22,
      ['#6a5a4c', '#8a7458', '#4c4844'][i % 3]!,
      'opacity=".75"',
    )
  })
  const bits = many(70, () => {
    const a = r() * 6.283,
      d = 60 + r() * 300,
      y = 380 - r() * 330,
      s = 2 + r() * 7
    return group(
      `translate(${(540 + Math.cos(a) * d).toFixed()} ${y.toFixed()}) rotate(${(r() * 180).toFixed()})`,
      rect(
        -s * 1.6,
        -s * 0.3,
        s * 3.2,
        s * 0.6,
        ['#c89a60', '#5a4a44', '#8aa060', '#d8d0b8'][Math.floor(r() * 4)]!,
      ),
    )
  })
  // ---- the cow ----
  const cow = group(
    'translate(292 176) rotate(-19) scale(1.16)',
    lit(
      lamp,
      2.2,
      ...[
        [-52, 24, -72, 74],
        [-34, 28, -30, 82],
        [40, 28, 58, 76],
        [56, 20, 86, 62],
      ].map(
        ([a, b, c, d]) =>
          shape(
            ribbon(
              [
                [a!, b!],
                [(a! + c!) / 2 + 5, (b! + d!) / 2],
                [c!, d!],
              ],
              [22, 13, 11],
              10,
              true,
            ),
            '#f4ece0',
          ) + oval(c!, d!, 7, 6, '#3a2c3c'),
      ),
      shape(
        ribbon(
          [
            [-78, -18],
            [-110, -34],
            [-122, -4],
            [-134, 0],
          ],
          [7, 4, 4, 10],
          12,
        ),
        '#f4ece0',
      ),
      shape(soft('-82,-14 -72,-36 -20,-40 40,-38 78,-30 86,2 66,34 20,40 -50,38 -80,22'), '#fff8ec'),
      shape(soft('66,-26 92,-54 118,-58 138,-36 148,-16 138,-4 118,-8 94,8 76,10'), '#fff8ec'),
      shape(soft('96,-50! 80,-66 68,-56 78,-46'), '#3a2c3c'),
      shape(soft('118,-56! 130,-72 142,-66 132,-52'), '#3a2c3c'),
    ),
    shape(soft('-66,-34 -36,-38 -24,-12 -44,6 -68,-4'), '#3a2c3c'),
    shape(soft('10,-38 46,-38 50,-14 26,2 6,-14'), '#3a2c3c'),
    shape(soft('-14,38 14,40 20,22 0,14 -16,24'), '#3a2c3c'),
    shape(soft('98,-54 116,-58 114,-38 100,-32'), '#3a2c3c'),
    shape(soft('130,-36 148,-20 144,-4 126,-8 124,-24'), '#f4a8a0'),
    oval(140, -18, 2.6, 3.4, '#7a3a4a'),
    oval(118, -38, 7, 8, '#ffffff'),
    oval(120, -38, 3.8, 4.6, '#1c1020'),
    shape(soft('-30,38 -14,50 4,38!'), '#f4a8a0'),
    line('M104-60L106-74M114-60L120-74', '#e8dcc0', 5),
    line('M128-10Q134-2 140-6', '#7a3a4a', 2.4),
    lit(lamp, 1, oval(92, -8, 8, 10, '#ffc83a')),
  )
  // ---- the truck flees to the right: tools of the trade on its bed, mud up to the doors ----
  const red = linear(0, -70, 0, 30, [0, '#ff8a66'], [0.4, '#e02f38'], [1, '#7a1030'])
  const wheel = (x: number) =>
    lit(lamp, 1.6, oval(x, 30, 31, 31, '#1c1830')) +
    oval(x, 30, 17, 17, '#c8d0e0') +
    many(
      3,
      i =>
        `<path d="M${x - 13} 30a13 13 0 0 1 20 -10" transform="rotate(${i * 120} ${x} 30)" fill="none" stroke="#5a6480" stroke-width="4"/>`,
    ) +
    oval(x, 30, 5, 5, '#1c1830')
  const truck = group(
    'translate(640 452) rotate(-3) scale(1.14)',
    blur(6, oval(0, 62, 190, 10, '#0c1c20', 'opacity=".8"')),
    // Dish on a mast, a drum full of sensors, crates
    line('M-148-40V-128M-148-128L-126-140', '#dfe6ee', 4),
    lit(lamp, 1.6, shape(soft('-142,-172! -104,-156 -96,-116! -126,-124 -144,-146'), '#f0f4fa')),
    oval(-120, -142, 5, 5, '#ff5a4a'),
    lit(
      lamp,
      2,
      rect(
        -118,
        -96,
        62,
        62,
        linear(-118, 0, -56, 0, [0, '#4a586e'], [0.6, '#c8d4e0'], [1, '#6a7a90']),
        'rx="7"',
      ),
    ),
    many(9, i =>
      oval(
        -105 + (i % 3) * 18,
        -80 + Math.floor(i / 3) * 17,
        5,
        5,
        ['#ffc83a', '#5ae08a', '#ff5a4a'][i % 3]!,
      ),
    ),
    line('M-87-96V-118M-94-118H-80', '#dfe6ee', 3),
    rect(-52, -66, 26, 30, '#c8935a'),
    line('M-52-52H-26', '#6a4434', 2),
    lit(lamp, 2.6, shape(soft('-22,-38! -16,-96 -4,-104 50,-104 62,-98 88,-44!'), red)),
    shape(
      soft('-8,-46! -6,-92 46,-94! 54,-90 76,-46!'),
      linear(0, -94, 0, -46, [0, '#2c3a54'], [1, '#8aa4a4']),
    ),
    line('M28-94L30-44', '#c82838', 5),
    group(
      'translate(46 -62) scale(2.2)',
      face({
        hair: '#c88a4a',
        style: 'bob',
        eyes: 'wide',
        mouth: 'shout',
        lips: '#d05a58',
        turn: -0.7,
        gaze: [0.9, -0.4],
      }),
    ),
    group(
      'translate(10 -62) scale(2.2)',
      face({ hair: '#3c2a2c', style: 'mop', eyes: 'wide', mouth: 'grin', turn: 0.7 }),
    ),
    lit(
      lamp,
      2.6,
      shape(
        soft(
          '-172,-46! -24,-44! 88,-46 142,-38 164,-24 168,26! 138,28! 132,4 112,-8 88,-6 70,8 66,30! -72,30! -76,6 -96,-8 -122,-6 -142,8 -146,28! -172,24!',
        ),
        red,
      ),
    ),
    line('M-22-42V28M34-42L36 28M-168-34H-30', '#7a1030', 2.4),
    line('M-168-28H160', '#ffd0a0', 2.4, 'opacity=".6"'),
    rect(44, -28, 15, 5, '#e8ecf4', 'rx="2"'),
    shape(soft('-172,24! -172,8 -150,0 -146,28!'), '#6a5040', 'opacity=".8"'),
    shape(soft('-72,30! -60,14 -20,20 20,12 60,20 66,30!'), '#6a5040', 'opacity=".8"'),
    lit(lamp, 1.4, rect(146, 14, 30, 12, '#dfe6ee', 'rx="4"'), rect(-182, 12, 18, 12, '#dfe6ee', 'rx="4"')),
    oval(160, -14, 8, 11, '#fffef0'),
    oval(-170, -20, 4, 9, '#ff5a5a'),
    oval(-109, 18, 37, 30, '#241a34'),
    oval(101, 18, 35, 29, '#241a34'),
    wheel(-109),
    wheel(101),
  )
  const trail = many(22, i => {
    const x = 430 - i * 17,
      s = 18 + i * 2.6
    return oval(
      x,
      500 - i * 1.6 - (i % 3) * 9,
      s * 1.3,
      s,
      linear(0, 470, 0, 520, [0, '#d8bc90', 0.7], [1, '#7a6450', 0.55]),
    )
  })
  const posts = Array.from({ length: 9 }, (_, i) => {
    const z = 46 / (1 + i * 0.9),
      [x, y] = view.at(-5.4, 0, z)
    return [x, y, view.size(0, 0, z)] as const
  })
  const field = (x1: number, x2: number, c: string) =>
    shape(view.flat([x1, 0, 120], [x2, 0, 120], [x2, 0, 1], [x1, 0, 1]), c)
  return (
    sky([0, '#1c2838'], [0.45, '#4a5c5e'], [0.7, '#a8b47a'], [0.78, '#f0e890']) +
    many(13, i => {
      const x = i * 84 - 20,
        y = 20 + ((i * 37) % 60)
      return oval(x, y, 130, 44, mix('#1a2434', '#4c5a60', r()), 'opacity=".85"')
    }) +
    glow(900, 390, 380, '#fff6a0', 0.8) +
    blur(2, funnel) +
    streaks +
    blur(
      6,
      many(16, i => oval(i * 66, 0, 90, 40, i % 2 ? '#232e3e' : '#38444e', 'opacity=".9"')),
    ) +
    bits +
    line('M770 60L752 130L768 134L744 214L756 218L738 300', '#f4ffe0', 3.4) +
    glow(756, 160, 110, '#f0ffd8', 0.5) +
    // The plain, a farm, a row of posts; the wheat lies flat in the wind
    rect(0, 408, W, 140, linear(0, 408, 0, 540, [0, '#a8c05a'], [0.3, '#5a9a4a'], [1, '#1c4a38'])) +
    field(-60, -14, '#c8c060') +
    field(16, 60, '#88b050') +
    group(
      'translate(126 408)',
      rect(-34, -40, 68, 42, '#a83a34'),
      shape('M-42-38L-26-64H26L42-38Z', '#5a3a44'),
      rect(-12, -24, 24, 26, '#f4e8d8'),
      rect(46, -64, 20, 66, '#9aa8ac'),
      shape(soft('46,-64! 56,-78 66,-64!'), '#c8d0d0'),
    ) +
    line(
      `M${posts.map(([x, y, k]) => `${x} ${y - k * 0.9}`).join('L')}M${posts.map(([x, y, k]) => `${x} ${y - k * 0.5}`).join('L')}`,
      '#2c2834',
      1.8,
    ) +
    posts
      .map(([x, y, k]) => line(`M${x} ${y}l${k * 0.12} ${-k * 1.1}`, '#3a2c34', Math.max(2, k * 0.1)))
      .join('') +
    dust +
    fog(400, 30, '#b8a880', 0.4, 5) +
    many(130, () => {
      const y = 424 + r() * 110,
        x = r() * W
      return y > 462
        ? ''
        : line(
            `M${x} ${y}q-10 -12 -${14 + (y - 410) * 0.25} -${6 + (y - 420) * 0.09}`,
            mix('#e8f08a', '#2f6a3a', r()),
            2.4,
            'opacity=".7"',
          )
    }) +
    // A dirt road crosses the picture
    shape(
      soft('-20,478! 300,470 660,474 980,466! 980,530! 640,534 300,532 -20,540!'),
      linear(0, 470, 0, 536, [0, '#c8a878'], [1, '#6a5248']),
    ) +
    line('M-20 494Q480 484 980 488M-20 520Q480 512 980 514', '#7a6050', 3, 'opacity=".6"') +
    cow +
    trail +
    truck +
    many(40, () =>
      line(`M${r() * W} ${r() * 520}l-${30 + r() * 50} ${6 + r() * 12}`, '#e8f4e0', 1.4, 'opacity=".35"'),
    ) +
    vignette(0.5, '#08101c')
  )
}
