/*
 * Composes a night picture of a lantern-filled sky and a boat full of hair as one SVG string. A
 * seeded generator fills a list of lanterns, which is sorted by size and then used twice, for
 * reflections on the water and for the lanterns themselves. Hair is built by one helper that turns
 * a path and a list of widths into a filled band with strands following it. The return paints from
 * sky to foreground, and hair laid before and after the two figures makes them sit in the midst of
 * it.
 */
import { type Lamp, lit } from '../actors.ts'
import { limb } from '../folk.ts'
import {
  blur,
  clip,
  dark,
  dice,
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
  ridge,
  sea,
  shape,
  sky,
  soft,
  stars,
  vignette,
  W,
} from '../kit.ts'
import { sample, scatter } from '../toon.ts'

const warm: Lamp = { from: [0, -1], rim: '#ffe0a0', shade: '#1a1048', edge: 1, depth: 0.5 }

/** From the stern of a small boat we look over two heads into a sky full of paper lanterns. Her hair, yards and yards of gold, fills the whole boat, hangs over both sides and trails in the dark lake; a small green lizard sits on it and gazes too. */
export default function boatFullOfHair(): string {
  // The loop below takes four values per lantern from this one sequence: size, x, y, tilt. An
  // extra or moved draw changes the lanterns that follow.
  const r = dice(2010)
  const lantern = (x: number, y: number, s: number, t: number) =>
    glow(x, y, s * 3.2, '#ffa03a', 0.8) +
    group(
      `translate(${x.toFixed(1)} ${y.toFixed(1)}) rotate(${t.toFixed(0)}) scale(${(s / 20).toFixed(3)})`,
      shape(
        soft('-15,-22! 0,-27 15,-22! 20,16! 0,21 -20,16!'),
        linear(0, -26, 0, 20, [0, '#ff9a3a'], [0.55, '#ffd070'], [1, '#fffbe0']),
      ),
      line('M-6-25L-8 19M7-25L9 19M-18 0Q0 6 18 0', '#e87a2a', 1.6, 'opacity=".6"'),
      oval(0, 16, 12, 3.4, '#ffffff'),
    )
  // Each entry holds x, y, size and tilt, in the order of lantern's parameters, because the list
  // is spread straight into that call.
  const crowd: [number, number, number, number][] = []
  // The power pushes values towards zero, so small, distant lanterns prevail: a draw of 0.5
  // becomes about 0.22 and a size near 7, while 1 would give 23.4. Large ones also keep higher up,
  // as t shortens the range of y from 290 to 174.
  for (let i = 0; i < 130; i++) {
    const t = r() ** 2.2
    crowd.push([r() * W, 20 + r() * 290 * (1 - t * 0.4), 2.4 + t * 21, r() * 20 - 10])
  }
  // Smallest first, so that near lanterns are painted over far ones.
  crowd.sort((a, b) => a[2] - b[2])
  // ---- the boat in perspective: bow far away, stern under us ----
  const rim = soft('478,318! 560,334 700,392 800,470 850,560! 110,560! 160,470 260,392 400,334'),
    hollow = soft('478,332! 552,346 676,400 766,474 812,560! 148,560! 194,474 284,400 404,346')
  // Shared by the streams and the middle of the gradient on her head, which keeps the two in one
  // colour.
  const gold = '#ffce4a'
  /** A stream of hair through points, with strands of light and shade in it. */
  const tress = (at: string, widths: number[], n = 7) => {
    // The band serves both as the filled shape and as the clip for the strands, so these can't
    // stray outside the hair.
    const way = points(at),
      band = ribbon(way, widths, 50)
    return (
      lit(warm, 2, shape(band, gold)) +
      clip(
        band,
        many(n, i => {
          // The strand's place across the band as a fraction of its width, from just above -0.5 to
          // just below 0.5. With nine strands the first gets -0.44, the fifth 0 and the last 0.44.
          const k = (i + 0.5) / n - 0.5,
            pts = sample(way, 26).map(([x, y], j, all) => {
              // The direction at a point is taken from its two neighbours, held inside the list at
              // both ends. The 25 here and in the width lookup is the last index of the 26
              // samples, so these numbers must change together. Where the neighbours coincide, the
              // 1 avoids a division by zero.
              const [a, b] = [all[Math.max(0, j - 1)]!, all[Math.min(25, j + 1)]!],
                l = Math.hypot(b[0] - a[0], b[1] - a[1]) || 1,
                w = widths[Math.round((j / 25) * (widths.length - 1))]!
              // Moves the point sideways, at right angles to the path. On a stretch running right,
              // with width 90 and k 0.44, it lands 40 lower. Since the width grows along the path,
              // the strands spread with it.
              return `${(x - ((b[1] - a[1]) / l) * w * k).toFixed(1)} ${(y + ((b[0] - a[0]) / l) * w * k).toFixed(1)}`
            })
          return line(`M${pts.join('L')}`, i % 2 ? '#fff2a8' : '#c8801e', i % 2 ? 3 : 2.4, 'opacity=".75"')
        }),
      )
    )
  }
  const skin = '#f2c6a2'
  // ---- the two, from behind ----
  const man = group(
    'translate(592 408) scale(1.06)',
    lit(
      warm,
      2.2,
      shape(soft('-52,90! -56,10 -44,-26 -16,-38 18,-38 46,-26 58,10 54,90!'), '#e8e0ee'),
      shape(soft('-40,90! -42,0 -34,-30 -14,-40 16,-40 36,-30 44,0 42,90!'), '#3a6a94'),
      limb('-48,-18 -70,26 -52,62', [25, 21, 17], '#e8e0ee') +
        limb('50,-18 72,26 54,62', [25, 21, 17], '#e8e0ee'),
      rect(-10, -56, 21, 24, skin),
      oval(-28, -78, 5, 8, skin),
      shape(soft('-28,-60 -33,-88 -20,-112 4,-118 26,-110 35,-86 30,-58 12,-48 -12,-48'), '#5a3424'),
    ),
    line('M-10-112Q-20-84-14-52M6-116Q6-84 4-50M18-110Q24-84 18-54', '#8a5a3c', 2.4, 'opacity=".7"'),
    line('M0-30V84M-30 20H34', dark('#3a6a94', 0.3), 3, 'opacity=".6"'),
  )
  // Its lowest point lands near 386,446 in the picture, where one of the later streams begins, so
  // the hair on her head runs on into the boat.
  const crownHair = soft('-34,20 -40,-20 -36,-66 -20,-92 4,-98 26,-90 40,-64 42,-20 36,20! 0,30')
  // Comes after the man, so her hand lies over his arm. The strands start close together at the
  // crown and open to 6.6 apart below. A flower has five petals, 1.257 radians or a fifth of a
  // turn apart, with the yellow centre on top.
  const woman = group(
    'translate(386 414) scale(1.06)',
    lit(
      warm,
      2.2,
      shape(soft('-46,90! -52,14 -40,-22 -14,-34 14,-34 40,-22 52,14 46,90!'), '#a87ad8'),
      limb('44,-14 84,10 128,-8', [21, 17, 13], '#a87ad8'),
      oval(136, -12, 11, 10, skin),
    ),
    lit(warm, 2.4, shape(crownHair, linear(0, -98, 0, 30, [0, '#fff0a0'], [0.5, gold], [1, '#e0a030']))),
    clip(
      crownHair,
      many(13, i =>
        line(
          `M${(i - 6) * 1.6 + 4} -98Q${(i - 6) * 10} -50 ${(i - 6) * 6.6} 30`,
          i % 2 ? '#fff6c0' : '#c8801e',
          2.6,
          'opacity=".7"',
        ),
      ),
    ),
    [
      [-18, -70],
      [14, -80],
      [-2, -40],
      [22, -44],
      [-26, -30],
    ]
      .map(
        ([x, y], i) =>
          many(5, k =>
            oval(
              x! + Math.cos(k * 1.257) * 4.4,
              y! + Math.sin(k * 1.257) * 4.4,
              3.4,
              3.4,
              ['#ff9ac8', '#ffffff', '#c89af8'][i % 3]!,
            ),
          ) + oval(x!, y!, 2.4, 2.4, '#ffe04a'),
      )
      .join(''),
  )
  // Placed on the upper edge of the stream that passes 250,474 with a width of about 74. If that
  // stream moves, this has to follow.
  const lizard = group(
    'translate(252 440) rotate(-14)',
    lit(
      warm,
      1.6,
      line('M-30 6Q-58 10-60-8T-44-14', '#5ab04a', 6),
      shape(soft('-34,10 -30,-6 -8,-14 12,-12 18,6 -4,14'), '#6ac04a'),
      limb('-22,8 -30,16 -26,20', [6, 5, 4], '#4a9a3a'),
      limb('8,8 12,18 18,20', [6, 5, 4], '#4a9a3a'),
      shape(soft('4,-10 14,-26 34,-26 44,-14 34,-4 14,-2'), '#7ad05a'),
    ),
    oval(26, -20, 6.4, 6.4, '#fff6c0') + oval(28, -22, 3, 3.4, '#1a1430'),
  )
  // A reflection is the lantern mirrored at the waterline, y 322, and squeezed a little: y 300
  // gives 351.8. Lanterns at y 190 or higher cast none. The first two streams are clipped to the
  // hollow and stay inside the boat; the four after the figures are not, so they cover the lower
  // edges of both bodies and spill over the sides.
  return (
    sky([0, '#120e44'], [0.35, '#2a1f78'], [0.56, '#7a3f8a'], [0.62, '#d8708a']) +
    stars(7, 150, 260) +
    ridge(5, 318, 30, '#3a2a7a', '#4a3488') +
    // The castle town on its island, all windows lit.
    group(
      'translate(690 306) scale(1.1)',
      shape(
        'M-110 14L-84-6L-70-30V-52H-58V-34H-46V-78L-38-94L-30-78V-44H-16V-112L-6-134L4-112V-58H18V-86L26-104L34-86V-40H48V-26L70-10L104 14Z',
        '#2c2068',
      ),
      many(26, i => rect(-84 + ((i * 41) % 160), -44 + ((i * 17) % 48), 3.4, 4.6, '#ffd27a')),
      line('M-6-134V-146', '#ffd27a', 2),
    ) +
    sea(322, '#b85a88', '#171250', '#ffc070', 480, 4, 320) +
    crowd
      .filter(c => c[1] > 190)
      .map(([x, y, s]) => oval(x, 322 + (322 - y) * 0.9 + 10, s * 1.2, s * 0.4, '#ffb050', 'opacity=".4"'))
      .join('') +
    crowd.map(c => lantern(...c)).join('') +
    lantern(160, 336, 17, 4) +
    lantern(846, 350, 20, -6) +
    // ---- the boat ----
    blur(9, shape(soft('460,330! 700,400 880,560! 80,560! 240,400'), '#0c0838', 'opacity=".5"')) +
    lit(warm, 3.4, shape(rim, linear(110, 0, 850, 0, [0, '#6a3a34'], [0.5, '#c8804c'], [1, '#5a3034']))) +
    shape(hollow, '#3a1f38') +
    // A lantern on the bow.
    line('M478 326V262Q478 244 500 246', '#8a5a3c', 7) +
    lantern(506, 274, 18, 0) +
    clip(
      hollow,
      tress('440,420 520,410 610,440 700,520 760,580', [60, 90, 110, 120, 130], 9),
      tress('420,430 330,430 260,470 210,540 200,600', [70, 100, 110, 120, 120], 9),
    ) +
    man +
    woman +
    tress('392,466 480,462 580,500 640,600', [6, 70, 104, 130], 9) +
    tress('420,452 340,474 250,474 170,472 100,488 50,524 -30,548', [6, 64, 74, 62, 54, 44, 34], 8) +
    tress('450,540 560,506 680,472 790,470 860,500 900,560', [6, 66, 74, 66, 52, 44], 8) +
    tress('386,440 366,486 404,536 470,600', [84, 100, 120, 150], 11) +
    lizard +
    scatter(9, 30, q => oval(q() * W, q() * H, 1.2 + q() * 2, 1.2 + q() * 2, '#ffe0a0', 'opacity=".7"')) +
    rect(0, 0, W, H, radial(480, 200, 620, [0, '#ffb050', 0.14], [1, '#ffb050', 0])) +
    vignette(0.5, '#0a0630')
  )
}
