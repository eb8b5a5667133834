/*
 * Builds a view out of a wagon as one string of SVG markup, layered purely by the order in which
 * the pieces are joined. Rings of canvas come first, then the landscape clipped to the opening,
 * then the hoop that covers the cut edge, and last the sisters and the tailgate in front. The
 * helpers for cloth and braids return markup as well, and each sister receives her finished head
 * as a string. The light `low` is shared by the braids, the cabin, the hoops and the girls.
 */
import { type Glow, round } from '../form.ts'
import { tresses } from '../hair.ts'
import {
  birds,
  blur,
  clip,
  cloud,
  dark,
  group,
  light,
  line,
  linear,
  many,
  mix,
  oval,
  person,
  points,
  poses,
  rect,
  ribbon,
  ridge,
  shape,
  sky,
  soft,
  sun,
  vignette,
} from '../kit.ts'
import { both } from '../props.ts'
import { sample, scatter } from '../toon.ts'

/**
 * One light for everything given volume with `round` here; the two parents outside take only a
 * matching rim colour, which has to be changed separately.
 */
const low: Glow = { from: 290, sun: '#ffe9a8', shade: '#3a1c34', lit: 0.85, dim: 0.95 }

/** A braid along a way: strands that cross from one side to the other, tied with a ribbon. */
function braid(way: string, w: number, color: string, bow: string): string {
  // The strands read samples 0 to 10 and the bow sits on the last but one, so the sampling must
  // yield enough points; the `!` marks check nothing at run time. The loose end is drawn first, so
  // that the strands and the bow lie over it.
  const mid = sample(points(way), 13),
    [x, y] = mid.at(-2)!
  return (
    round(low, 3, shape(ribbon(points(way).slice(-2), [w * 0.5, w * 0.9, w * 0.3], 8), color)) +
    many(11, i => {
      // Strands shrink by 3 percent of `w` at each step: with 32 the first is 32 and the eleventh
      // 22.4. The sign flips every time, which makes the sides alternate.
      const [px, py] = mid[i]!,
        k = w * (1 - i * 0.03),
        s = i % 2 ? 1 : -1
      // Shift and tilt share the sign `s`: the first strand sits 6.4 to the left and turns by -34
      // degrees, the next goes the other way. The highlight is inside the group and so tilts
      // along.
      return group(
        `translate(${px + s * k * 0.2} ${py}) rotate(${s * 34})`,
        round(low, 3, oval(0, 0, k * 0.5, k * 0.36, color)),
        line(
          `M${-k * 0.34} ${-k * 0.05}Q0 ${-k * 0.2} ${k * 0.34} ${-k * 0.04}`,
          light(color, 0.4),
          1.6,
          'opacity=".6"',
        ),
      )
    }) +
    group(
      `translate(${x} ${y})`,
      round(low, 3, shape(soft('0,0! -20,-14 -26,2 -18,12! 0,2 18,13! 26,0 20,-13'), bow)),
      oval(0, 0, 5, 5, dark(bow, 0.2)),
    )
  )
}
/** Calico: little flowers all over a dress. */
const calico = (d: string, seed: number, color: string, bud: string) =>
  shape(d, color) +
  clip(
    d,
    scatter(seed, 130, (r, i) => {
      // A grid of 13 columns and 10 rows, loosened by up to 9 each way so that it doesn't look
      // printed by ruler. Flower 27 falls in column 1, row 2, near -125, 28. The rows end at about
      // y 205, which is enough for the dresses, since the tailgate hides them well above that.
      const [x, y] = [(i % 13) * 25 - 150 + r() * 9, Math.floor(i / 13) * 24 - 20 + r() * 9]
      // Four petals a quarter turn apart, 3 from the middle. With a radius of 2.3 neighbours just
      // overlap and read as one flower.
      return many(4, k => oval(x + Math.cos(k * 1.57) * 3, y + Math.sin(k * 1.57) * 3, 2.3, 2.3, bud))
    }),
  )

/** Out of the round opening of a covered wagon two sisters, one in a bonnet and one with braids, look at a log cabin on the prairie, where their parents wave in the evening sun. */
export default function firstSightFromTheWagon(): string {
  // What the canvas leaves open.
  const opening = 'M168 560V300C168 110 300 26 480 26S792 110 792 300V560Z'
  // The origin is the ground below the middle of the front wall, so heights are negative. The roof
  // follows the logs to cover their upper edge, and the chimney comes last to stand in front of
  // the roof.
  const cabin = group(
    'translate(486 326) scale(1.12)',
    blur(5, oval(10, 4, 120, 9, '#4a5a24', 'opacity=".6"')),
    round(low, 3, shape('M-78 0V-62H74V0Z', '#a0643c')),
    many(6, i => line(`M-80 ${-5 - i * 11}H76`, '#5a3028', 2.4)),
    shape('M-92-58L-62-108H66L90-58Z', linear(0, -108, 0, -58, [0, '#d8a468'], [1, '#8a5a3c'])),
    many(8, i => line(`M${-76 + i * 20}-60l${9 - i * 1.4}-46`, '#6a4030', 1.6, 'opacity=".6"')),
    shape('M-14 0V-44H14V0Z', '#4a2824'),
    many(
      2,
      i =>
        rect(i ? 32 : -56, -44, 24, 20, '#ffd97a') +
        line(`M${i ? 44 : -44}-44v20M${i ? 32 : -56}-34h24`, '#5a3028', 2.4),
    ),
    round(low, 3, rect(34, -134, 24, 50, '#a08a84')),
  )
  // The foot at 536, 180 is matched by hand to the chimney, whose top comes out near 538, 176
  // after the cabin's shift and scale. Smoke is added before the cabin, so the chimney covers its
  // lower end; move both together.
  const smoke = blur(
    3,
    shape(
      ribbon(points('536,180 530,146 552,116 542,84 574,40'), [12, 20, 28, 40, 56], 24),
      '#fff4e0',
      'opacity=".6"',
    ),
  )
  // The hoops of the wagon, farthest first; between them the canvas glows with the evening.
  const hoop = (k: number) => {
    // Scales about the point 480, 330, so all hoops share one centre. With `k` 1 the left side
    // stays at 168; with 1.9 it moves out to about -113.
    const x = (v: number) => 480 + (v - 480) * k,
      y = (v: number) => 330 + (v - 330) * k
    // The path stays open for stroking, and callers add Z when they fill it. The feet stay at 600
    // for every `k`, below the lower edge of the tailgate. With `k` 1 the arch equals that of
    // `opening`, so the two must be changed together.
    return `M${x(168)} 600V${y(300)}C${x(168)} ${y(110)} ${x(300)} ${y(26)} 480 ${y(26)}S${x(792)} ${y(110)} ${x(792)} ${y(300)}V600`
  }
  // Local 0, 0 lies in the head and the dress begins at y 66. The head goes on last, so that
  // braids or bonnet ribbons fall over collar and dress.
  const sister = (
    x: number,
    y: number,
    turn: number,
    dress: string,
    bud: string,
    seed: number,
    head: string,
  ) =>
    group(
      `translate(${x} ${y}) rotate(${turn})`,
      round(low, 12, calico(both('0,66 30,68 66,84 98,110 112,160 118,300 0,300'), seed, dress, bud)),
      line('M0 90V260M-70 96Q-60 150-64 230M70 96Q60 150 64 230', dark(dress, 0.4), 3, 'opacity=".5"'),
      round(low, 5, shape(both('0,40 20,44 24,70 34,80 0,88'), '#e0a07c')),
      round(low, 5, shape(soft('-44,84! -20,70 0,76 20,70 44,84! 24,98 0,94 -24,98'), '#fffaf0')),
      head,
    )
  // The head is seen from behind, with a parting and no face. The two sets of hair mirror each
  // other, but different seeds keep the locks from matching. The braids start at 46 to either
  // side, where the hair ends.
  const brown = '#8a4c2c',
    laura =
      round(low, 10, shape(both('0,-72 40,-62 62,-26 58,14 40,46 0,56'), brown)) +
      tresses(
        brown,
        ['2,-70 -36,-56 -58,-10 -50,40', '0,-72 -24,-40 -36,6 -46,50', '-1,-72 -6,-30 -14,10 -40,54'],
        { count: 40, width: 9, seed: 3, sun: '#ffd890', deep: '#3a1420', sheen: 0.3 },
      ) +
      tresses(brown, ['-2,-70 36,-56 58,-10 50,40', '0,-72 24,-40 36,6 46,50', '1,-72 6,-30 14,10 40,54'], {
        count: 40,
        width: 9,
        seed: 4,
        sun: '#ffd890',
        deep: '#3a1420',
        sheen: 0.3,
      }) +
      line('M0-72Q2-20 0 50', '#f0c09a', 2.6) +
      braid('-46,40 -57,66 -56,94 -60,124', 32, brown, '#e0343c') +
      braid('46,40 57,66 56,94 62,124', 32, brown, '#e0343c')
  // The brim goes in before the crown and shows only where it is larger, reaching up to -92
  // against -74. The nine gathers stand 10 apart at the neck and 5 apart higher up, which draws
  // the cloth together.
  const linen = '#f8ecdc',
    bonnet =
      // Frill on the neck, gathered crown, the wide brim beyond it.
      round(low, 6, shape(both('0,30 40,28 62,44 70,86! 54,80 40,92 26,82 12,94 0,84'), linen)) +
      round(low, 8, shape(both('0,-92 44,-84 76,-48 84,0 66,40! 40,20 0,10'), light(linen, 0.2))) +
      round(low, 10, calico(both('0,-74 42,-64 64,-26 60,14 40,40 0,46'), 7, linen, '#e87a8a')) +
      many(9, i =>
        line(`M${-40 + i * 10} 40Q${-26 + i * 6.5} 10 ${-20 + i * 5}-14`, '#b08a90', 2, 'opacity=".6"'),
      ) +
      round(low, 3, shape(soft('-62,30! 0,46 62,30! 60,44 0,60 -60,44'), '#e87a8a')) +
      round(low, 3, shape(soft('0,52! -26,34 -34,52 -24,66! 0,54 24,66! 34,52 26,34'), '#e87a8a')) +
      shape('M-3 54L-16 104L-4 100L0 60L6 100L18 102L4 54Z', '#e87a8a')
  // The sisters come after the clipped landscape and its hoop because they sit inside the wagon,
  // and the tailgate follows to cut them off from y 484 down.
  return (
    // Canvas, ring by ring.
    many(5, i => {
      // Rings shrink from 1.9 to 1.18, and each smaller one is painted over the middle of the
      // last. In the other order the largest would cover them all.
      const k = 1.9 - i * 0.18
      // Canvas grows lighter towards the opening as the mix rises from 0.08 to 0.88. The second
      // fill darkens the left and warms the right, the side of the sun. Creases lean towards the
      // middle, by 18 at the ends and 0 at the centre.
      return (
        shape(`${hoop(k)}Z`, mix('#4a2c30', '#f4cc8c', i * 0.2 + 0.08)) +
        shape(
          `${hoop(k)}Z`,
          linear(
            480 - 330 * k,
            0,
            480 + 330 * k,
            0,
            [0, '#3a1c34', 0.5],
            [0.5, '#3a1c34', 0],
            [1, '#ffe0a0', 0.3],
          ),
        ) +
        round(low, 3, line(hoop(k), '#7a4a30', 13)) +
        (i < 4
          ? many(13, q =>
              line(
                `M${480 - 300 * k + q * 50 * k} ${330 - 250 * k}l${(6 - q) * 3} 30`,
                '#7a4a3c',
                2,
                'opacity=".25"',
              ),
            )
          : '')
      )
    }) +
    clip(
      opening,
      sky([0, '#5a9ad0'], [0.35, '#f8d8a0'], [0.6, '#ffb868']) +
        sun(664, 250, 36, '#fffbe0', '#ffd888') +
        cloud(330, 150, 230, '#fff0d8', '#f0b088', 3) +
        cloud(690, 130, 150, '#fff0d8', '#f0b088', 8) +
        ridge(4, 290, 34, '#a88a9a', '#d8b088') +
        shape(
          soft('100,320! 300,292 480,304 700,290 860,310! 860,560! 100,560!'),
          linear(0, 290, 0, 540, [0, '#c8c060'], [0.3, '#9ab04a'], [1, '#5a8a3a']),
        ) +
        smoke +
        cabin +
        person(
          548,
          342,
          62,
          {
            arms: [
              [-14, -8],
              [150, 176],
            ],
            legs: poses.stand.legs,
          },
          '#3a2438',
          { rim: '#ffe9a8', hair: 'hat' },
        ) +
        person(574, 344, 54, poses.stand, '#5a2c4c', { rim: '#ffe9a8', dress: 1, hair: 'bun' }) +
        // The way to the door, flowers and tall grass on both sides.
        shape(
          soft('474,330! 498,330! 520,370 500,420 560,560! 400,560! 440,430 488,372'),
          '#e8c888',
          'opacity=".8"',
        ) +
        scatter(5, 150, q => {
          // `t` sets both distance and size: flowers at the far end are 1.4 in radius, those
          // nearest 6.
          const t = q() ** 0.8,
            x = 140 + q() * 680,
            s = 1.4 + t * 4.6
          // Keeps the way free, and wider towards the viewer: 30 to each side far off, 80 close
          // by. A flower at x 450 stays when `t` is 0 but is dropped at 0.5, where the limit is
          // 55.
          return Math.abs(x - 480) < 30 + t * 50
            ? ''
            : oval(
                x,
                346 + t * 130,
                s,
                s * 0.8,
                ['#ffffff', '#ffd84a', '#e87aa0', '#a88ae0'][Math.floor(q() * 4)]!,
              )
        }) +
        birds(4, 420, 200, 160, 6, '#5a3c54'),
    ) +
    round(low, 3, line(hoop(1), '#8a5a38', 15)) +
    sister(312, 330, 4, '#5a86c8', '#f0f4ff', 2, bonnet) +
    sister(642, 342, -5, '#c8404c', '#ffe8c8', 9, laura) +
    // Tailgate.
    round(low, 5, shape('M-20 484H980V560H-20Z', '#8a5638')) +
    many(3, i =>
      line(`M-10 ${498 + i * 16}Q480 ${494 + i * 16} 970 ${500 + i * 16}`, '#5a3028', 2.6, 'opacity=".6"'),
    ) +
    vignette(0.3, '#2a1028')
  )
}
