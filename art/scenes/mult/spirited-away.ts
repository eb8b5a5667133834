import type { Lamp } from '../actors.ts'
import { attire, hand } from '../bodies.ts'
import { limb } from '../folk.ts'
import { emerge, type Glow, haze, round } from '../form.ts'
import { tresses } from '../hair.ts'
import {
  clip,
  dark,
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
  soft,
  vignette,
  W,
} from '../kit.ts'
import { fade, scatter, spark } from '../toon.ts'

const gold: Glow = { from: 140, sun: '#ffe48a', shade: '#140a2c', lit: 0.6, dim: 0.75 },
  above: Glow = { from: 290, sun: '#ffd8a0', shade: '#3a0c2c', lit: 0.7, dim: 0.7 },
  edge: Lamp = { from: [-0.8, -0.6], rim: '#ffe8a0', shade: '#4a1434', edge: 1, depth: 0.4 }

/** In the corridor of a bathhouse with red pillars and painted doors a huge dark shape with a white mask bends down and holds out a double handful of gold; a girl with a ponytail and pink working clothes, her back to us, raises her hand: she wants none. */
export default function sheWantsNone(): string {
  // ---- the bathhouse: pillars, painted sliding doors, lanterns ----
  const door = (x: number, i: number) =>
    rect(x, 70, 150, 330, '#3a1426') +
    rect(x + 7, 78, 136, 314, linear(0, 78, 0, 392, [0, '#f0b848'], [1, '#b8682c'])) +
    clip(
      `M${x + 7} 78H${x + 143}V392H${x + 7}Z`,
      // Pines and clouds in gold leaf, a peony.
      many(4, k => oval(x + 20 + ((k * 47 + i * 31) % 120), 110 + k * 70, 52, 16, '#ffdc80', 'opacity=".7"')),
      line(`M${x + 10} 392Q${x + 40} 300 ${x + 90} 270T${x + 140} 190`, '#6a3a24', 9),
      many(5, k => oval(x + 38 + k * 22, 292 - k * 22 + (k % 2) * 16, 26, 11, k % 2 ? '#2f6a4a' : '#3f8a54')),
      group(
        `translate(${x + 50 + i * 20} 350)`,
        many(7, k => oval(0, -14, 10, 16, k % 2 ? '#e8486a' : '#ff7a94', `transform="rotate(${k * 51})"`)),
        oval(0, 0, 7, 7, '#ffe07a'),
      ),
    )
  const pillar = (x: number) =>
    round(above, 10, rect(x - 20, -10, 40, 440, '#d8302c')) +
    rect(x - 24, 398, 48, 22, '#3a1426') +
    rect(x - 22, 60, 44, 12, '#ffc04a')
  const lantern = (x: number, y: number) =>
    line(`M${x} -10V${y - 34}`, '#2a0f1c', 3) +
    glow(x, y, 150, '#ffa03a', 0.75) +
    round(above, 7, oval(x, y, 30, 36, '#ffd88a')) +
    many(4, i =>
      line(
        `M${x - 28 + Math.abs(i - 1.5) * 3} ${y - 21 + i * 14}H${x + 28 - Math.abs(i - 1.5) * 3}`,
        '#d8783a',
        1.8,
        'opacity=".7"',
      ),
    ) +
    rect(x - 15, y - 40, 30, 8, '#2a0f1c') +
    rect(x - 15, y + 32, 30, 8, '#2a0f1c')
  const house =
    rect(0, 0, W, H, linear(0, 0, 0, H, [0, '#6a1c2c'], [1, '#2a0f24'])) +
    many(7, i => door(-60 + i * 154, i % 3)) +
    rect(0, 20, W, 50, '#8a2430') +
    line('M0 70H960M0 22H960', '#ffc04a', 5) +
    shape('M-10 410H970V560H-10Z', linear(0, 410, 0, H, [0, '#b8603a'], [1, '#4a1a2c'])) +
    many(17, i => line(`M${-420 + i * 112} 560L${130 + i * 42} 410`, '#4a1a24', 2.4, 'opacity=".55"')) +
    [94, 402, 864].map(pillar).join('') +
    lantern(250, 118) +
    lantern(716, 96) +
    lantern(930, 140)
  // A frog in livery peeps round the pillar: he would take it.
  const frog = group(
    'translate(60 330)',
    round(above, 7, shape(soft('-40,90! -34,40 0,26 34,40 40,90!'), '#3a6ab8')),
    round(
      above,
      9,
      shape(soft('-40,6 -34,-18 -22,-34 -8,-20 8,-20 22,-34 34,-18 40,6 26,30 -26,30'), '#7ab04a'),
    ),
    [-1, 1].map(s => oval(s * 21, -18, 11, 12, '#fff6c8') + oval(s * 21 + 4, -17, 5, 7, '#1c1020')).join(''),
    line('M-28 10Q0 26 28 10', '#3a5a24', 4),
  )

  // ---- the dark guest ----
  const guest = soft(
    '980,560! 980,200 930,110 850,50 760,20 680,18 610,50 572,112 560,190 566,270 590,350 620,440 630,560!',
  )
  const body =
    haze(720, 540, 330, 30, '#0a0418', 0.7) +
    fade(
      0.95,
      round(
        { ...gold, sun: '#8a5aa8', lit: 0.4 },
        30,
        shape(guest, linear(560, 0, 980, 0, [0, '#1c1430'], [0.6, '#2a1c40'], [1, '#2a1c40', 0.72])),
      ),
    )
  const mask = group(
    'translate(624 148) rotate(-10)',
    haze(6, 8, 82, 104, '#08040f', 0.6),
    round(
      { ...gold, from: 60, shade: '#5a4a8a', dim: 0.55 },
      11,
      shape(soft('0,-88 40,-76 60,-36 58,20 38,66 0,88 -38,66 -58,20 -60,-36 -40,-76'), '#fffaf2'),
    ),
    // Drooping eyes with marks above and below, a small mouth that gives nothing away.
    [-1, 1]
      .map(
        s =>
          shape(soft(`${s * 12},-16! ${s * 26},-24 ${s * 42},-14! ${s * 28},-4`), '#140c20') +
          shape(soft(`${s * 20},-32! ${s * 27},-64! ${s * 36},-32! ${s * 28},-28`), '#8a5ab8') +
          shape(soft(`${s * 22},4! ${s * 28},0 ${s * 35},4! ${s * 28},44!`), '#8a5ab8') +
          line(`M${s * 14} 2Q${s * 27} 7 ${s * 40} 2`, '#8a80a0', 2, 'opacity=".6"'),
      )
      .join(''),
    shape(soft('-17,52! 0,48 17,52! 0,60'), '#140c20'),
    line('M-9 68H9', '#8a80a0', 2.4),
  )

  // ---- hands full of gold ----
  const nugget = (x: number, y: number, s: number, t: number) =>
    group(
      `translate(${x.toFixed()} ${y.toFixed()}) rotate(${t.toFixed()}) scale(${s.toFixed(2)})`,
      shape(soft('-15,-5! -6,-13 8,-11! 16,-2 11,10! -4,13 -14,7'), '#b86a1c'),
      shape(soft('-14,-6! -6,-12 8,-10! 13,-2 6,5 -8,5'), '#ffcf3a'),
      shape(soft('-9,-6! -4,-10 5,-8! 2,-3'), '#fffbd0'),
    )
  const [gx, gy] = [486, 318],
    dim = '#2c2242',
    finger = (at: string) => round({ ...gold, sun: '#c88a8a', from: 250 }, 6, limb(at, [32, 28, 20], dim))
  const hoard =
    glow(gx, gy - 14, 230, '#ffc83a', 0.95) +
    scatter(8, 66, (r, i) => {
      const t = i / 65,
        w = 100 * Math.sqrt(t) + 8
      return nugget(gx + (r() + r() - 1) * w, gy - 62 + t * 66, 0.8 + r() * 0.8, r() * 360)
    })
  const arms =
    emerge(
      [770, 340],
      [690, 400],
      round(
        { ...gold, sun: '#8a5aa8', lit: 0.5 },
        12,
        shape(ribbon(points('790,290 710,420 610,420 548,372'), [150, 100, 70, 60], 24, true), '#1f1732'),
      ),
    ) +
    round(
      { ...gold, sun: '#a8708a', from: 260 },
      12,
      shape(
        soft(
          '372,310! 392,342 440,356 486,358 540,352 590,320! 606,350 584,392 530,414 460,414 404,392 372,350',
        ),
        dim,
      ),
    ) +
    finger('430,392 392,360 366,308') +
    finger('450,402 420,372 400,324') +
    finger('476,408 456,382 440,338') +
    finger('500,408 492,384 482,344') +
    finger('560,392 586,354 604,304') +
    finger('536,404 552,370 566,324')
  const fallen = scatter(12, 26, r => nugget(350 + r() * 260, 456 + r() * 66, 0.6 + r() * 0.7, r() * 360))

  // ---- the girl ----
  const pink = '#f0648a',
    skin = '#f4bc98'
  const girl =
    round(above, 7, limb('372,424 408,366 414,300', [36, 32, 25], skin)) +
    attire(
      above,
      pink,
      soft('90,600! 96,480 130,420 180,396 240,394 296,414 330,470 336,600!'),
      [['306,440 350,440 386,396', [50, 74, 66]]],
      14,
    ) +
    line('M212 400V540M120 470Q210 490 320 466', dark(pink, 0.35), 3.4, 'opacity=".5"') +
    // Cords hold her sleeves back.
    line('M132 430Q220 500 320 560M300 420Q210 500 110 560', '#fff4e8', 8) +
    round(above, 8, limb('210,372 212,408', [54, 62], dark(skin, 0.08))) +
    round(above, 6, oval(284, 296, 13, 19, skin)) +
    round(above, 6, oval(138, 296, 13, 19, skin)) +
    round(
      above,
      14,
      shape(
        soft('212,196 262,208 290,250 290,310 264,362 212,380 160,362 134,310 134,250 162,208'),
        '#7a4a34',
      ),
    ) +
    tresses(
      '#7a4630',
      [
        '212,200 160,214 146,270 196,300',
        '212,198 176,214 170,260 202,296',
        '212,198 212,220 212,260 212,292',
        '212,198 248,214 254,260 222,296',
        '212,200 264,214 278,270 228,300',
      ],
      { seed: 3, count: 44, width: 12, sheen: 0.3, sun: '#ffb87a' },
    ) +
    tresses(
      '#7a4630',
      [
        '196,300 166,350 176,420 200,470',
        '212,300 212,350 212,420 212,490',
        '228,300 258,350 248,420 222,470',
      ],
      {
        seed: 5,
        count: 34,
        width: 13,
        sheen: 0.34,
        sun: '#ffb87a',
        cut: 0.2,
      },
    ) +
    round(above, 4, limb('192,304 212,311 232,304', [17, 19, 17], '#a86ae8')) +
    spark(222, 304, 11, '#f4d8ff')
  const palm = group(
    'translate(414 306) rotate(-84) scale(.8)',
    hand(edge, skin, {
      fingers: [
        [-16, 1],
        [-5, 2],
        [7, 2],
        [20, 3],
      ],
      thumb: [-58, 8],
    }),
  )
  // Seen the other way round: she stands on the right.
  return group(
    `translate(${W} 0) scale(-1 1)`,
    house +
      frog +
      body +
      mask +
      hoard +
      arms +
      fallen +
      girl +
      palm +
      scatter(6, 16, r => spark(gx - 120 + r() * 240, gy - 90 + r() * 120, 4 + r() * 11, '#fffbe0')) +
      rect(0, 0, W, H, radial(490, 280, 620, [0.5, '#14061c', 0], [1, '#14061c', 0.55])) +
      vignette(0.25, '#14061c'),
  )
}
