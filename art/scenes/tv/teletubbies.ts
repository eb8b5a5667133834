import { type Lamp, lit } from '../actors.ts'
import { kid, limb } from '../folk.ts'
import {
  blades,
  blur,
  clip,
  cloud,
  dark,
  dice,
  glow,
  group,
  H,
  light,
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
  W,
} from '../kit.ts'
import { scatter } from '../toon.ts'

const sun: Lamp = { from: [0, -1], rim: '#fffbd0', shade: '#1c2a6a', edge: 1, depth: 0.5 }

/** Seen from behind, four plush creatures in purple, green, yellow and red, each with another aerial, sit hand in hand on a hill and look at a rising sun that has a laughing baby's face. */
export default function handInHand(): string {
  const r = dice(1997)
  // ---- the sun: half up behind the hill, a baby in it ----
  const [sx, sy] = [480, 186],
    rays = many(22, i => {
      const a = (i / 22) * Math.PI * 2,
        l = i % 2 ? 178 : 152
      return shape(
        `M${sx + Math.cos(a - 0.1) * 112} ${sy + Math.sin(a - 0.1) * 112}L${sx + Math.cos(a) * l} ${sy + Math.sin(a) * l}L${sx + Math.cos(a + 0.1) * 112} ${sy + Math.sin(a + 0.1) * 112}Z`,
        '#ffd84a',
      )
    })
  const baby =
    glow(sx, sy, 430, '#fff4b0', 1) +
    rays +
    oval(sx, sy, 118, 118, radial(sx, sy, 120, [0, '#fff6b8'], [0.8, '#ffd84a'], [1, '#ffb52a'])) +
    group(
      `translate(${sx} ${sy + 2}) scale(1.72)`,
      kid({ skin: '#ffd8b8', mouth: 'laugh', iris: '#5a8ac0', brow: '#c89a6a', look: [0, 0.5] }),
      line('M-6-48q-3-12 6-13t6 10', '#c89a6a', 3),
    )
  // ---- the four: a back like a pear, a round hood, ears, an aerial ----
  const friend = (x: number, y: number, k: number, c: string, aerial: string, tilt = 0) =>
    group(
      `translate(${x} ${y}) scale(${k})`,
      blur(6, oval(0, 4, 84, 12, '#0c3a2a', 'opacity=".5"')),
      lit(
        { ...sun, from: [(480 - x) / 500, -0.86] },
        2.8,
        shape(
          soft('-62,2 -74,-40 -58,-96 -30,-124 30,-124 58,-96 74,-40 62,2 0,12'),
          linear(0, -124, 0, 10, [0, light(c, 0.16)], [1, dark(c, 0.24)]),
        ),
      ),
      group(
        `translate(0 -124) rotate(${tilt})`,
        lit(
          { ...sun, from: [(480 - x) / 500, -0.86] },
          2.8,
          line(aerial, dark(c, 0.12), 9),
          oval(-58, -36, 11, 16, c) + oval(58, -36, 11, 16, c),
          shape(
            soft('-56,-34 -44,-76 0,-94 44,-76 56,-34 40,2 0,12 -40,2'),
            radial(-10, -60, 100, [0, light(c, 0.34)], [0.6, c], [1, dark(c, 0.2)]),
          ),
        ),
        line('M-30 4Q0 14 30 4', dark(c, 0.4), 3, 'opacity=".5"'),
      ),
      many(16, i =>
        line(
          `M${-46 + (i % 8) * 13} ${-80 + Math.floor(i / 8) * 40 + (i % 3) * 7}q3 6 0 12`,
          light(c, 0.35),
          2,
          'opacity=".5"',
        ),
      ),
    )
  const purple = '#7a4ad8',
    green = '#3fb83f',
    yellow = '#ffce2a',
    red = '#ee3038'
  const paws = (x1: number, x2: number, y: number, c1: string, c2: string) =>
    lit(
      sun,
      2.4,
      limb(`${x1},${y - 50} ${(x1 + x2) / 2 - 12},${y - 6}`, [34, 26], c1),
      limb(`${x2},${y - 46} ${(x1 + x2) / 2 + 12},${y - 6}`, [34, 26], c2),
      oval((x1 + x2) / 2, y - 4, 17, 15, dark(c2, 0.06)),
    )
  const rabbit = (x: number, y: number, k: number, c: string) =>
    group(
      `translate(${x} ${y}) scale(${k} ${Math.abs(k)})`,
      blur(3, oval(0, 2, 40, 5, '#0c3a2a', 'opacity=".45"')),
      lit(
        sun,
        1.8,
        shape(soft('-22,-50 -30,-86 -20,-92 -12,-54'), dark(c, 0.14)),
        shape(soft('-14,-50 -12,-90 -2,-88 -4,-50'), c),
        shape(soft('-36,-34 -30,-54 -10,-58 4,-44 20,-40 38,-22 36,0 -20,2 -30,-4 -26,-22 -36,-26'), c),
        oval(38, -10, 9, 9, '#ffffff'),
      ),
      oval(-22, -42, 2.8, 3.4, '#241630'),
    )
  const flower = (x: number, y: number, s: number, c: string) =>
    line(`M${x} ${y}v${s * 2.6}`, '#2f8a3a', s * 0.26) +
    many(6, i => oval(x, y - s * 0.62, s * 0.4, s * 0.56, c, `transform="rotate(${i * 60} ${x} ${y})"`)) +
    oval(x, y, s * 0.42, s * 0.42, '#ffe04a')
  const hill = soft('-20,420! 120,370 300,338 480,328 660,338 840,370 980,420! 980,560! -20,560!')
  return (
    sky([0, '#3f9af0'], [0.4, '#9adcf8'], [0.66, '#fff6c0']) +
    baby +
    cloud(140, 176, 240, '#ffffff', '#bcdcf4', 4) +
    cloud(838, 150, 260, '#ffffff', '#bcdcf4', 9) +
    shape(
      soft('-20,330! 120,286 260,306 400,330 560,332 720,300 860,282 980,320! 980,560! -20,560!'),
      linear(0, 280, 0, 420, [0, '#b8ec7a'], [1, '#5ac04a']),
    ) +
    // A windmill of petals on the far hill.
    line('M842 290V222', '#f4f4ff', 7) +
    many(4, i =>
      shape(
        soft('0,0! 12,-14 8,-38 0,-46 -6,-30'),
        ['#ff7aa8', '#ffc83a', '#5ac0f0', '#b07af0'][i]!,
        `transform="translate(842 222) rotate(${i * 90 + 20})"`,
      ),
    ) +
    shape(hill, linear(0, 330, 0, H, [0, '#a0e45a'], [0.4, '#4cb83f'], [1, '#1f8a48'])) +
    clip(
      hill,
      many(90, () =>
        line(
          `M${(r() * W).toFixed(0)} ${(350 + r() * 190).toFixed(0)}q2-7 5-10`,
          r() < 0.5 ? '#c8f48a' : '#1f7a3a',
          2.6,
          'opacity=".5"',
        ),
      ),
    ) +
    rabbit(74, 398, 0.9, '#b88a6a') +
    rabbit(880, 402, -0.86, '#e8dcc8') +
    friend(212, 462, 1.2, purple, 'M0-88V-112M0-112L-22-146H22Z', 4) +
    friend(400, 456, 1.06, green, 'M0-88V-150', 2) +
    friend(572, 452, 0.98, yellow, 'M0-88V-108Q24-112 22-132T-4-146Q-18-140-14-126', -3) +
    friend(724, 448, 0.86, red, 'M0-88V-104M0-104a16 17 0 1 1 .1 0', -6) +
    paws(274, 344, 430, purple, green) +
    paws(456, 520, 426, green, yellow) +
    paws(624, 676, 422, yellow, red) +
    rabbit(850, 500, -1.1, '#a87a5c') +
    scatter(7, 30, q => {
      const x = q() * W,
        y = 470 + q() * 56
      return flower(
        x,
        y,
        8 + q() * 8,
        ['#ff8ac0', '#ffffff', '#b08af8', '#ffa03a', '#ff6a7a'][Math.floor(q() * 5)]!,
      )
    }) +
    blades(4, 552, 40, '#1c7a40', 140) +
    rect(0, 0, W, H, radial(sx, sy, 560, [0, '#fff6b0', 0.3], [1, '#fff6b0', 0])) +
    vignette(0.3, '#0c3a5a')
  )
}
