import { emerge, type Glow, haze, relief, round } from '../form.ts'
import {
  blur,
  cloud,
  dice,
  glow,
  group,
  line,
  many,
  mix,
  oval,
  type Pt,
  points,
  poly,
  radial,
  rect,
  ribbon,
  sea,
  shape,
  sky,
  soft,
  stars,
  vignette,
} from '../kit.ts'
import { sample, spark } from '../toon.ts'

const moon: Glow = { from: 335, sun: '#f4ffe8', shade: '#1c1038', lit: 0.95, dim: 0.95 },
  bone = '#d8ceb0',
  ink = '#1a0f2c'

/** A bone between two points, thicker at both ends. */
const shank = (from: Pt, to: Pt, w: number) => {
  const [dx, dy] = [to[0] - from[0], to[1] - from[1]],
    l = Math.hypot(dx, dy),
    at = (t: number): Pt => [from[0] + dx * t, from[1] + dy * t],
    [nx, ny] = [(-dy / l) * w * 0.3, (dx / l) * w * 0.3]
  return (
    shape(
      ribbon([at(0), at(0.2), at(0.5), at(0.8), at(1)], [w * 0.9, w * 0.6, w * 0.5, w * 0.6, w * 0.9], 12),
      bone,
    ) +
    [from, to]
      .map(
        ([x, y]) =>
          oval(x + nx, y + ny, w * 0.42, w * 0.42, bone) + oval(x - nx, y - ny, w * 0.42, w * 0.42, bone),
      )
      .join('')
  )
}
/** A finger or arm of bones through points given as text. */
const bones = (at: string, w: number) =>
  points(at)
    .slice(1)
    .map((p, i) => round(moon, w * 0.22, shank(points(at)[i]!, p, w * (1 - i * 0.1))))
    .join('')

/** A pirate's skull from the side, looking to the right, with his scarf, locks, beads and three-cornered hat; the jaw grins. */
function head(): string {
  const skull = soft(
      '0,-104 60,-92 94,-52 99,-16! 91,-2 97,16 110,40! 100,48 95,60 106,76 104,92! 70,98 34,90! 16,96 -10,86 -34,62 -84,50 -104,0 -82,-62',
    ),
    jaw = soft('-16,64! 6,58 14,96 40,114 72,116 104,106! 112,126 102,154 74,162 30,152 -4,126')
  const lock = (at: string, w: number, c: string) => {
    const way = sample(points(at), 12)
    return (
      round(moon, 4, shape(ribbon(way, [w * 0.7, w, w, w * 0.9, w * 0.4], 20), c)) +
      many(9, i => {
        const [x, y] = way[i + 2]!
        return line(`M${x - w * 0.4} ${y - 3}q${w * 0.4} 6 ${w * 0.8} 1`, ink, 1.6, 'opacity=".6"')
      })
    )
  }
  const bead = (x: number, y: number, c: string, r = 7) => round(moon, 2.4, oval(x, y, r, r * 0.9, c))
  return (
    lock('-70,-10 -128,40 -136,130 -170,220', 26, '#3a2438') +
    lock('-80,10 -100,90 -90,170 -120,260', 28, '#4a2c3a') +
    lock('-64,20 -66,110 -40,190 -60,280', 26, '#3a2438') +
    bead(-136, 132, '#3ac0b0') +
    bead(-92, 168, '#d8484a', 8) +
    bead(-44, 196, '#e8b840', 8) +
    round(moon, 9, shape(jaw, mix(bone, ink, 0.12))) +
    round(moon, 12, shape(skull, bone)) +
    // Sockets, nose, cheekbone, temple, a crack.
    shape(soft('42,-12 64,-22 86,-10 88,12 70,30 48,22'), ink) +
    shape(soft('98,20! 109,40! 98,46 86,44 90,30'), ink) +
    round(
      moon,
      5,
      shape(soft('-16,40! 20,38 52,36 88,26! 90,40 70,54 40,56 10,52 -14,50'), mix(bone, '#fff8e0', 0.3)),
    ) +
    oval(70, 4, 5, 5, '#ffd860') +
    glow(70, 4, 22, '#ffc040', 0.8) +
    blur(5, oval(-20, 4, 30, 30, '#5a4a5a', 'opacity=".4"')) +
    line('M-60-20L-44-4L-52 12L-38 26', '#6a5a5a', 2.4) +
    // Teeth: one of gold.
    many(8, i => {
      const x = 42 + i * 8.6
      return (
        rect(
          x,
          90 - i * 0.4,
          7.8,
          15,
          i === 5 ? '#f4c03a' : '#f4ecd4',
          `rx="2" stroke="${ink}" stroke-width="1.4"`,
        ) +
        rect(
          x,
          107 - i * 1.1,
          7.6,
          14,
          i === 2 ? '#f4c03a' : '#e8dcc0',
          `rx="2" stroke="${ink}" stroke-width="1.4"`,
        )
      )
    }) +
    // A thin moustache and a beard in two braids have stayed.
    shape(soft('104,68! 116,74 126,92 130,110! 116,96 96,82 70,78!'), '#3a2438') +
    lock('84,152 92,186 84,216', 13, '#4a2c3a') +
    lock('66,156 64,188 54,218', 13, '#3a2438') +
    bead(84, 210, '#d8484a', 6) +
    bead(55, 210, '#3ac0b0', 6) +
    // Scarf and its knot, a string of coins.
    round(
      moon,
      8,
      shape(
        soft('102,-28! 98,-70 60,-104 0,-116 -70,-92 -112,-30 -112,4! -60,-20 20,-44 100,-20!'),
        '#c8283c',
      ),
    ) +
    line('M-96-10Q0-60 100-34M-104-40Q-10-88 92-56', '#7a1030', 3, 'opacity=".7"') +
    round(moon, 5, shape(soft('-104,-8! -140,10 -160,50 -140,44! -150,80 -128,70 -112,20!'), '#a81c34')) +
    line('M26-44Q10-14 14 24', '#8a6a4a', 3) +
    many(5, i =>
      round(
        moon,
        2.4,
        oval(
          [24, 17, 13, 12, 14][i]!,
          -34 + i * 15,
          7.4,
          7.4,
          ['#f4c03a', '#d8d8e4', '#f4c03a', '#3ac0b0', '#f4c03a'][i]!,
        ),
      ),
    ) +
    // Hat of worn leather, its brim turned up on three sides.
    round(moon, 10, shape(soft('-84,-120 -60,-176 -10,-196 44,-190 82,-150 96,-110!'), '#4a3036')) +
    round(
      moon,
      13,
      shape(
        soft(
          '-178,-44! -176,-92 -128,-150 -50,-172 30,-170 96,-146 158,-96 196,-26! 132,-62 50,-90 -40,-90 -120,-68',
        ),
        '#5e3e3e',
      ),
    ) +
    line('M-176-48Q-172-94-128-146Q-50-172 30-167Q96-143 156-94Q178-66 192-32', '#d8a868', 4.6) +
    many(13, i => {
      const t = i / 12
      return line(
        `M${-140 + t * 290} ${-126 - Math.sin(t * 3.14) * 32 + t * 22}l5 10`,
        '#d8a868',
        2,
        'opacity=".7"',
      )
    }) +
    line('M150-92Q110-80 84-72', ink, 2.6, 'opacity=".5"')
  )
}

/** A coin of old gold with a skull on it. */
const coin = (r: number) =>
  round(
    { ...moon, sun: '#fffbd0', shade: '#5a2410' },
    4,
    oval(0, 0, r, r, radial(-r * 0.3, -r * 0.3, r * 1.4, [0, '#ffe68a'], [0.5, '#e8a828'], [1, '#9a5a1c'])),
  ) +
  `<circle r="${r * 0.82}" fill="none" stroke="#8a4a1c" stroke-width="2.4"/>` +
  many(16, i => oval(Math.cos(i * 0.3927) * r * 0.91, Math.sin(i * 0.3927) * r * 0.91, 2, 2, '#8a4a1c')) +
  relief(
    { from: 235, sun: '#fff6b0', shade: '#5a2410', lit: 0.9, dim: 1 },
    8,
    1.4,
    oval(0, -r * 0.12, r * 0.5, r * 0.46, '#ffffff', 'opacity=".8"'),
    rect(-r * 0.26, r * 0.2, r * 0.52, r * 0.36, '#ffffff', 'rx="4" opacity=".8"'),
  ) +
  many(2, i => oval((i - 0.5) * r * 0.42, -r * 0.1, r * 0.14, r * 0.16, '#5a2410')) +
  line(
    `M${-r * 0.12} ${r * 0.28}V${r * 0.5}M${r * 0.12} ${r * 0.28}V${r * 0.5}M0 ${r * 0.04}V${r * 0.14}`,
    '#5a2410',
    3,
  )

/** Where the moon falls on him the pirate is a skeleton: between the bones of his fingers he turns a cursed coin of gold, while a ship with torn black sails passes before the moon. */
export default function theMoonShowsThem(): string {
  const r = dice(2003)
  // ---- the black ship ----
  const rag = (x: number, y: number, w: number, h: number) => {
    const foot = Array.from(
      { length: 9 },
      (_, i): Pt => [x + w / 2 - (i * w) / 8, y + h * (i % 2 ? 0.78 + r() * 0.1 : 0.94 + r() * 0.1)],
    )
    return (
      shape(poly([[x - w * 0.46, y], [x + w * 0.46, y], ...foot]), '#140a26') +
      many(3, () =>
        oval(x + (r() - 0.5) * w * 0.6, y + h * (0.3 + r() * 0.4), 3, 4.6, '#d8f0d8', 'opacity=".8"'),
      )
    )
  }
  const ship = group(
    'translate(744 330) scale(.98)',
    line('M-60 0V-176M6 0V-204M66 0V-160M-98-6L-150-40', '#140a26', 6),
    rag(-60, -164, 58, 50) +
      rag(-60, -108, 76, 66) +
      rag(6, -192, 62, 56) +
      rag(6, -130, 84, 80) +
      rag(66, -148, 50, 48) +
      rag(66, -94, 64, 58),
    shape('M-142-34L-100-16L-60-10H60L104-34L110-50L124-48L112 18Q0 34-92 16Z', '#140a26'),
    line('M-60-170L-146-40M6-198L-60-110M6-198L66-100M66-156L116-44', '#140a26', 1.8),
    many(5, i => oval(-56 + i * 28, 4, 2.6, 2.6, '#ffb84a')),
    many(2, i => glow(112 + i * 8, -54, 16, '#ffb84a', 0.9)),
    shape('M6-206l26 7l-26 9Z', '#140a26'),
  )
  // ---- coat, open shirt, ribs ----
  const coat = '#3a3a66'
  const trunk =
    round(
      moon,
      18,
      shape(soft('120,400! 150,370 230,346 300,338 380,346 452,372 500,420 520,600! 60,600! 80,470'), coat),
    ) +
    shape(soft('286,340! 330,350 392,352! 420,420 400,600! 300,600! 284,440'), ink) +
    // Backbone and ribs behind the open shirt.
    many(6, i => round(moon, 3, rect(318 - i * 1.2, 300 + i * 24, 30, 19, bone, 'rx="7"'))) +
    many(5, i =>
      round(
        moon,
        3,
        line(
          `M346 ${388 + i * 34}Q${392 + i * 3} ${376 + i * 34} ${402 + i * 2} ${412 + i * 34}M330 ${388 + i * 34}Q296 ${378 + i * 34} 290 ${412 + i * 34}`,
          bone,
          10,
        ),
      ),
    ) +
    round(
      moon,
      8,
      shape(soft('262,340! 300,336 300,350! 284,420 300,520 290,600! 230,600! 240,440'), '#e4dcd0'),
      shape(soft('388,346! 410,352 440,430 436,600! 392,600! 412,480 400,400'), '#e4dcd0'),
    ) +
    round(
      moon,
      8,
      shape(soft('214,350! 250,330 276,336! 256,420 262,600! 180,600! 190,440'), mix(coat, '#8a7ab0', 0.2)),
      shape(soft('402,346! 436,352 476,430 480,600! 428,600! 440,460'), mix(coat, '#8a7ab0', 0.2)),
    ) +
    many(4, i => round(moon, 2, oval(238 - i * 4, 420 + i * 36, 7, 7, '#e8b840'))) +
    // A sash over the shoulder.
    line('M170 372Q260 470 300 600', '#6a3a2c', 24) +
    line('M162 378Q250 474 288 600M180 368Q270 464 312 600', '#c89a5a', 2)
  // ---- the arm he stretches into the light ----
  const arm =
    emerge(
      [450, 410],
      [496, 466],
      round(
        moon,
        14,
        shape(ribbon(points('430,390 496,500 566,486 602,440'), [120, 112, 92, 84], 24, true), coat),
      ),
    ) +
    round(
      moon,
      6,
      shape(soft('552,410! 600,400 648,430! 644,462 620,490 572,470! 556,440'), mix(coat, '#8a7ab0', 0.25)),
    ) +
    shape(soft('566,412! 600,392 644,424! 620,428 590,424'), '#e4dcd0') +
    many(3, i => round(moon, 2, oval(574 + i * 18, 448 + i * 11, 5, 5, '#e8b840')))
  const fingers =
    bones('612,366 652,336 672,300 656,270', 16) +
    bones('620,366 668,348 696,322 690,290', 15) +
    bones('624,370 678,364 710,350 718,322', 14) +
    round(moon, 4, oval(612, 366, 20, 15, bone))
  return (
    sky([0, '#1a1444'], [0.4, '#4a3a86'], [0.62, '#a88ab8']) +
    stars(9, 120, 260) +
    glow(752, 168, 420, '#e8ffd8', 0.7) +
    oval(752, 168, 128, 128, radial(720, 140, 190, [0, '#ffffff'], [0.6, '#f0fbd8'], [1, '#c8e0c0'])) +
    many(7, i =>
      oval(
        690 + ((i * 53) % 120),
        90 + ((i * 71) % 140),
        10 + (i % 3) * 7,
        8 + (i % 3) * 6,
        '#b8d0b8',
        'opacity=".45"',
      ),
    ) +
    cloud(910, 250, 260, '#c8a8d8', '#4a3a7a', 4, 0.85) +
    cloud(560, 90, 220, '#a890c8', '#3a2c6a', 7, 0.7) +
    sea(336, '#8a7ab0', '#241a4a', '#f0ffe0', 752, 5, 260) +
    ship +
    haze(744, 352, 190, 12, '#e8ffe0', 0.5) +
    trunk +
    group('translate(328 212) rotate(-3) scale(.98)', head()) +
    bones('600,440 606,366', 19) +
    bones('620,446 622,370', 17) +
    arm +
    // Thumb behind the coin, the other fingers before it.
    bones('604,376 572,336 580,296', 17) +
    glow(618, 268, 120, '#ffd860', 0.8) +
    group('translate(618 268) rotate(-14) scale(.94 1)', coin(52)) +
    fingers +
    spark(590, 236, 34) +
    vignette(0.5, '#0c0624')
  )
}
