import { limb } from '../folk.ts'
import { type Glow, haze, round } from '../form.ts'
import {
  beam,
  clip,
  dark,
  foliage,
  frond,
  glow,
  group,
  H,
  line,
  linear,
  many,
  oval,
  pines,
  points,
  radial,
  rain,
  rect,
  ribbon,
  shape,
  soft,
  vignette,
  W,
} from '../kit.ts'
import { blades, scatter, spark } from '../toon.ts'

const dawn: Glow = { from: 230, sun: '#fff4d0', shade: '#1c2f4c', lit: 0.75, dim: 0.7 },
  down: Glow = { from: 300, sun: '#ffffe0', shade: '#8a5a2a', lit: 0.8, dim: 0.6 },
  steel = '#c8d4d8',
  joint = '#34485a'

/** A rainy morning in the forest: a big robot with a round head, on which moss and flowers grow, holds a just hatched gosling in its steel hand and shines on it with its eyes; the chick still wears half the egg. Among the ferns a fox licks his lips. */
export default function firstLook(): string {
  // ---- wet forest ----
  const wood =
    rect(0, 0, W, H, linear(0, 0, 0, H, [0, '#6aa89a'], [0.5, '#cfe8c0'], [1, '#3a6a54'])) +
    glow(300, 120, 460, '#fff6d0', 0.95) +
    pines(3, 380, 330, 13, '#9cc8b0') +
    haze(460, 350, 700, 90, '#eaf6dc', 0.75) +
    pines(8, 420, 380, 9, '#5f9a8a') +
    haze(380, 410, 640, 70, '#dcefd0', 0.7) +
    [0, 1, 2].map(i => beam([200 + i * 90, -30], [120 + i * 170, 480], 22, 100, '#fffbd8', 0.5, 9)).join('') +
    shape('M0 430Q240 396 520 424T960 420V540H0Z', linear(0, 410, 0, H, [0, '#7ab86a'], [1, '#1f4a3c'])) +
    scatter(4, 90, r => {
      const [x, y] = [r() * W, 430 + r() * 90]
      return blades(r() < 0.5 ? '#a8d880' : '#3f8a54', [x, y + 8, x + r() * 16 - 8, y - 14 - r() * 18, 6])
    })

  // ---- the fox waits ----
  const c = '#e8702a',
    fox = group(
      'translate(128 344) scale(1.1)',
      round(dawn, 10, shape(soft('-34,20! 36,20! 54,80 60,150! -60,150! -52,80'), c)),
      round(
        dawn,
        8,
        shape(soft('-46,-40! -54,-98 -40,-108! -10,-66!'), c),
        shape(soft('10,-66! 38,-110 52,-98! 46,-38!'), c),
      ),
      shape(soft('-40,-54! -44,-90 -18,-66!'), '#3a1f2c'),
      shape(soft('18,-66! 42,-92 42,-52!'), '#3a1f2c'),
      round(
        dawn,
        12,
        shape(soft('0,-70 36,-58 54,-24 74,6! 48,18 26,42 2,52 -22,42 -46,18 -72,6! -54,-24 -36,-58'), c),
      ),
      shape(soft('-66,6! -34,-4 -10,8 2,4 14,8 38,-4 68,6! 46,20 26,42 2,52 -22,42 -44,20'), '#fff0d8'),
      [-24, 28]
        .map(
          x =>
            oval(x, -18, 13, 11, '#fff6b0') +
            oval(x + 6, -16, 5, 9, '#2a1626') +
            shape(`M${x - 14} -19A14 12.500 0 0 1 ${x + 14} -19Q${x} -23 ${x - 14} -19Z`, dark(c, 0.2)) +
            line(`M${x - 14} -19Q${x} -23 ${x + 14} -18`, '#5a2a24', 3.4),
        )
        .join(''),
      shape(soft('-8,12! 14,12! 3,24'), '#2a1626'),
      line('M3 24Q-8 36-20 28M3 24Q16 38 32 24', '#7a2a2a', 3.4),
      round(dawn, 3, shape(soft('16,32! 30,26! 40,38 34,50 22,46'), '#ff7a8a')),
    )
  const ferns =
    many(7, i =>
      frond(20 + i * 36, 500 + (i % 2) * 16, 124, -150 + i * 20, i % 2 ? '#3a8a4c' : '#4fa45a', 13),
    ) + many(5, i => frond(800 + i * 40, 560, 130, -140 + i * 24, i % 2 ? '#2f7a48' : '#459a54', 13))

  // ---- the robot ----
  /** A finger of steel: round pieces with dark joints between them. */
  const digit = (at: string, w: number) => {
    const way = points(at)
    return (
      shape(ribbon(way, [w * 0.5], 16, true), joint) +
      way
        .slice(1)
        .map(([x, y], i) => {
          const [a, b] = way[i]!,
            k = w * (1 - i * 0.1),
            [dx, dy] = [(x - a) * 0.16, (y - b) * 0.16]
          return (
            oval(a, b, k * 0.42, k * 0.42, joint) +
            round(dawn, 5, limb(`${a + dx},${b + dy} ${x - dx},${y - dy}`, [k, k * 0.94], steel))
          )
        })
        .join('')
    )
  }
  const flower = (x: number, y: number, k: number, tone: string) =>
    group(
      `translate(${x} ${y}) scale(${k})`,
      many(5, i => group(`rotate(${i * 72})`, oval(0, -7, 4.4, 6.4, tone))),
      oval(0, 0, 4, 4, '#ffc83a'),
    )
  const torso = soft('620,620! 634,470 680,384 770,344 880,350 970,400! 990,620!')
  const body =
    round(dawn, 20, shape(torso, steel)) +
    clip(
      torso,
      line('M640 470Q780 420 980 462M700 384Q690 480 712 560', joint, 4, 'opacity=".7"'),
      oval(826, 476, 34, 34, joint),
      oval(826, 476, 26, 26, radial(826, 476, 28, [0, '#ffffff'], [0.5, '#8af4ff'], [1, '#2f9ac8'])),
      foliage(900, 366, 100, 34, '#5a9a4a', 4),
    ) +
    many(4, i => oval(726 - i * 7, 344 - i * 20, 40 - i * 2, 13, i % 2 ? '#5a7080' : joint))
  const head = (() => {
    const skull = soft(
      '0,-128 72,-112 118,-56 126,10 100,76 44,116 -20,122 -82,98 -120,44 -126,-24 -98,-84 -50,-118',
    )
    return group(
      'translate(652 198) rotate(-14) scale(1.08)',
      round(dawn, 26, shape(skull, '#dde6e6')),
      clip(
        skull,
        line('M40-130Q-6-60 4-30M126-20Q70-40 44-6M60 130Q50 80 70 40', '#7a92a0', 4),
        line('M70-70l20 14M78-80l26 20M86 50l22-8', '#9ab0b8', 3),
      ),
      // A dark face with two lamps, turned down towards the chick.
      round(
        dawn,
        8,
        shape(soft('-40,-62 14,-52 44,-8 34,46 -10,84 -66,80 -108,42 -112,-16 -84,-52'), '#2a3c50'),
      ),
      [
        [-70, 10, 30, 33],
        [2, 16, 33, 35],
      ]
        .map(
          ([x, y, rx, ry]) =>
            glow(x!, y!, 96, '#8af4ff', 0.8) +
            oval(x!, y!, rx!, ry!, '#e8ffff') +
            oval(
              x!,
              y!,
              rx! * 0.76,
              ry! * 0.76,
              radial(x!, y!, rx!, [0, '#ffffff'], [0.6, '#7aecff'], [1, '#2a9ad0']),
            ) +
            oval(x! - 10, y! + 10, rx! * 0.32, ry! * 0.34, '#16344c') +
            oval(x! - 12, y! - 12, 6, 5, '#ffffff'),
        )
        .join(''),
      // Moss, a fern and flowers on its crown.
      foliage(30, -112, 74, 24, '#6aa84a', 7),
      foliage(92, -66, 30, 26, '#5a9a4a', 9),
      blades('#8ad05a', [6, -118, -18, -158, 7], [20, -122, 24, -166, 7], [40, -118, 66, -152, 7]),
      flower(-6, -128, 1.7, '#ff9ac0'),
      flower(52, -130, 2, '#ffffff'),
      flower(98, -80, 1.5, '#ff9ac0'),
    )
  })()
  const arm =
    digit('700,470 640,560 520,540', 74) +
    digit('420,474 322,462 276,398 290,334', 38) +
    digit('430,462 350,424 320,352 338,300', 38) +
    round(
      dawn,
      14,
      shape(soft('392,452 440,438 520,436 574,450 590,490 566,534 500,556 430,544 384,506'), steel),
    ) +
    line('M420 470Q490 452 566 470', joint, 3.4, 'opacity=".6"')
  const thumbs = digit('560,480 584,420 560,362', 40) + digit('446,508 360,512 292,462 276,424', 38)

  // ---- the gosling ----
  const fluff = '#ffd65a',
    gosling = group(
      'translate(446 352) scale(1.14)',
      round(down, 12, shape(soft('-58,34 -50,-2 -20,-20 20,-16 52,8 60,46 44,84 0,96 -44,84'), fluff)),
      round(
        down,
        8,
        shape(soft('44,18! 84,-14 98,-8! 84,30 56,50!'), '#f0bc3a'),
        shape(soft('-48,24! -84,2 -98,14! -76,40 -52,52!'), '#f0bc3a'),
      ),
      shape(soft('-26,20 0,10 26,22 30,60 0,78 -30,60'), '#fff0b0', 'opacity=".7"'),
      round(down, 11, oval(4, -46, 43, 41, fluff)),
      // Looking up: beak and eyes towards the light.
      round(down, 4, shape(soft('14,-48! 30,-62 54,-64 62,-58! 50,-44 28,-36!'), '#5a4a54')),
      line('M24-46L56-57', '#2a2030', 2.4),
      oval(-8, -54, 10, 12, '#2a1c2c'),
      oval(-4, -59, 4.4, 5, '#ffffff'),
      oval(30, -70, 7, 9, '#2a1c2c'),
      oval(33, -74, 3, 3.6, '#ffffff'),
      oval(-16, -36, 8, 5, '#ff9a6a', 'opacity=".6"'),
      // Half the egg is still its hat.
      group(
        'translate(-6 -84) rotate(-16)',
        round(
          down,
          7,
          shape(
            soft(
              '-42,8! -40,-22 -20,-44 4,-48 28,-40 42,-18 44,6! 32,-4! 22,10! 8,-2! -4,12! -18,0! -30,12!',
            ),
            '#f4f0e4',
          ),
        ),
        many(6, i => oval(-24 + i * 10, -20 + (i % 3) * 8 - 8, 2.4, 2, '#b8a890')),
      ),
    )
  const shells = [
    [360, 452, 0.8, 20],
    [532, 452, 0.9, -30],
  ]
    .map(([x, y, k, t]) =>
      group(
        `translate(${x} ${y}) rotate(${t}) scale(${k})`,
        round(
          down,
          5,
          shape(soft('-34,0! -20,-10! -10,2! 4,-10! 16,2! 32,-6! 26,20 0,30 -24,20'), '#f4f0e4'),
        ),
      ),
    )
    .join('')
  return (
    wood +
    fox +
    ferns +
    body +
    beam([610, 226], [440, 410], 80, 240, '#b8fbff', 0.85, 9) +
    head +
    arm +
    glow(446, 340, 170, '#fffbe0', 0.6) +
    shells +
    gosling +
    thumbs +
    rain(5, 90, 0.16, 0.4) +
    scatter(7, 24, r => spark(360 + r() * 200, 200 + r() * 220, 2 + r() * 6, '#ffffff')) +
    vignette(0.35, '#12304a')
  )
}
