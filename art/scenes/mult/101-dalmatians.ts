import { type Lamp, lit } from '../actors.ts'
import {
  beam,
  clip,
  dice,
  glow,
  group,
  line,
  linear,
  oval,
  pines,
  points,
  radial,
  rect,
  ribbon,
  shape,
  sky,
  soft,
  stars,
  vignette,
  W,
} from '../kit.ts'
import { crown, scatter, snow, spark } from '../toon.ts'

const beams: Lamp = { from: [0.05, -1], rim: '#fff6c0', shade: '#1f2a6a', edge: 1, depth: 0.55 }

/** A winter night: an endless line of spotted puppies trots over the snowy road in the glare of a red car; in it sits a woman in furs. */
export default function puppiesInTheHeadlights(): string {
  /** A puppy that walks to the right with its feet at 0, 0. */
  const puppy = (seed: number, collar: string) => {
    const q = dice(seed),
      step = seed % 3,
      white = '#ffffff',
      ink = '#2a2444',
      body = soft('-44,-30 -36,-54 -8,-58 24,-58 38,-44 36,-24 6,-16 -34,-16'),
      head = soft('14,-62 18,-88 40,-98 60,-88 70,-78 88,-72 88,-60 70,-52 46,-48 24,-50')
    const leg = (x: number, a: number, c = white) =>
      shape(
        ribbon(
          [
            [x, -30],
            [x + a * 0.4, -14],
            [x + a, -1],
          ],
          [17, 13, 12],
          10,
          true,
        ),
        c,
      ) + shape(soft(`${x + a - 7},-4 ${x + a + 10},-6 ${x + a + 13},2 ${x + a - 7},2`), c)
    const far = '#c8d0f0'
    return (
      lit(
        beams,
        2.4,
        shape(ribbon(points('-38,-44 -60,-56 -70,-82'), [10, 7, 3], 14, true), white),
        leg(-24, [10, -10, 4][step]!, far),
        leg(26, [-10, 10, -2][step]!, far),
        shape(body, white),
        leg(-30, [-10, 8, -4][step]!),
        leg(20, [12, -8, 6][step]!),
      ) +
      clip(
        body,
        Array.from({ length: 9 }, (_, i) =>
          shape(
            soft(
              ((x, y, s) =>
                `${x - s},${y} ${x},${y - s * 0.9} ${x + s * 1.1},${y - s * 0.1} ${x + s * 0.2},${y + s}`)(
                -38 + i * 8.6 + q() * 5,
                -50 + q() * 30,
                3 + q() * 4.4,
              ),
            ),
            ink,
          ),
        ).join(''),
      ) +
      lit(beams, 2.4, shape(head, white), shape(soft('20,-86 6,-78 4,-54 16,-44 28,-58 32,-82'), ink)) +
      clip(
        head,
        oval(50 + q() * 8, -86, 7, 8, seed % 2 ? ink : white),
        oval(64, -62, 3, 2.6, ink),
        oval(40, -58, 3.4, 3, ink),
      ) +
      oval(87, -70, 6, 5, ink) +
      oval(51, -77, 5.4, 6.6, seed % 2 ? '#ffffff' : ink) +
      oval(52.5, -77, 3.4, 4.6, ink) +
      oval(51, -79.6, 1.6, 1.8, '#fff') +
      line('M80-58Q72-52 64-55', ink, 2.2) +
      line('M14-52Q22-42 36-46', collar, 6) +
      oval(30, -42, 3.6, 3.6, '#ffd86a')
    )
  }

  // ---- the car from the front: long red bonnet between two staring lamps ----
  const red = '#d8283f'
  const car =
    oval(0, 112, 260, 20, '#0f123a', 'opacity=".6"') +
    lit(
      { ...beams, from: [-0.3, -0.95], rim: '#ff9a9a' },
      4,
      rect(-196, 60, 54, 56, '#1a1a38', 'rx="14"'),
      rect(142, 60, 54, 56, '#1a1a38', 'rx="14"'),
      shape(soft('-128,-52! -112,-128 -60,-142 60,-142 112,-128 128,-52! 0,-40'), '#241a3a'),
      shape(soft('-222,84! -230,30 -204,-12 -150,-28 -110,-2 -98,84!'), red),
      shape(soft('222,84! 230,30 204,-12 150,-28 110,-2 98,84!'), red),
      shape(
        soft('-112,90! -118,-10 -96,-52 -50,-66 50,-66 96,-52 118,-10 112,90!'),
        linear(
          -110,
          0,
          110,
          0,
          [0, '#8a1430'],
          [0.4, '#ff5a5a'],
          [0.5, '#ffb0a0'],
          [0.6, '#e8384a'],
          [1, '#8a1430'],
        ),
      ),
      shape(soft('-56,86! -62,10 -40,-34 0,-46 40,-34 62,10 56,86!'), '#ffe9b0'),
    ) +
    clip(
      soft('-50,84! -56,10 -36,-28 0,-40 36,-28 56,10 50,84!'),
      rect(-60, -50, 120, 140, '#2a1a40'),
      line(Array.from({ length: 9 }, (_, i) => `M${-48 + i * 12}-50V90`).join(''), '#e8d8b0', 3.4),
    ) +
    line('M-210 92Q0 106 210 92', '#e8ecf8', 11) +
    line('M-206 89Q0 102 206 89', '#ffffff', 3) +
    shape(soft('-8,-44 0,-74 8,-44'), '#fff3c8') +
    oval(0, -78, 7, 6, '#fff3c8')
  // Behind the windscreen: hair half white, half black, and a mountain of fur.
  const driver =
    clip(
      soft('-118,-54! -104,-120 -58,-133 58,-133 104,-120 118,-54! 0,-44'),
      rect(-130, -140, 260, 100, linear(0, -140, 0, -44, [0, '#3a3f8a'], [1, '#6a6ac0'])),
      lit(
        { ...beams, from: [0, 1], rim: '#ffe9a0' },
        2.4,
        shape(soft('-100,-36 -92,-66 -66,-80 -34,-70 0,-64 34,-70 66,-80 92,-66 100,-36'), '#f8ecd0'),
      ),
      scatter(3, 26, q => line(`M${-88 + q() * 176} ${-64 + q() * 18}l${q() * 6 - 3} 8`, '#c8a888', 2)),
      shape(soft('-8,-72 -16,-94 -8,-108 8,-108 16,-94 8,-72 0,-64'), '#f0dcc8'),
      shape(soft('0,-104 -12,-96 -18,-80 -38,-84 -50,-104 -34,-124 -10,-126 0,-118!'), '#1f1a3a'),
      shape(soft('0,-104 12,-96 18,-80 38,-84 50,-104 34,-124 10,-126 0,-118!'), '#ffffff'),
      line('M-11-97L-2-93M11-97L2-93', '#2a1430', 2.6),
      oval(-5, -90, 1.8, 2, '#2a1430'),
      oval(5, -90, 1.8, 2, '#2a1430'),
      line('M-5-76Q0-73 6-77', '#e0203f', 2.8),
      line('M6-77L34-84', '#2a1a38', 2),
      oval(35, -84, 2.4, 2.4, '#ff9a4a'),
    ) +
    line('M-92-60Q-60-78-30-52', '#e8e0f0', 5) +
    shape('M40-128L72-124L30-54L6-54Z', '#ffffff', 'opacity=".13"')

  const r = dice(6),
    collars = ['#e8384a', '#3a7ae8', '#f0b02a', '#3fb06a']
  const row = (y: number, k: number, from: number, gap: number, n: number, seed: number) =>
    Array.from({ length: n }, (_, i) => {
      const x = from + i * gap + (r() - 0.5) * gap * 0.12,
        py = y + (r() - 0.5) * 8 * k
      return (
        oval(x + 8 * k, py + 3, 60 * k, 8 * k, '#2a3a8a', 'opacity=".45"') +
        group(
          `translate(${x.toFixed(1)} ${py.toFixed(1)}) scale(${k})`,
          puppy(seed + i, collars[(seed + i) % 4]!),
        )
      )
    }).join('')
  const hedge = (x: number, y: number, w: number, h: number, s: number) =>
    crown(s, x, y, w, h, '#2f4a8f', '#ffffff') +
    shape(
      soft(
        `${x - w * 0.56},${y - h * 0.1} ${x - w * 0.4},${y - h * 0.56} ${x},${y - h * 0.72} ${x + w * 0.42},${y - h * 0.56} ${x + w * 0.56},${y - h * 0.1} ${x + w * 0.2},${y - h * 0.3} ${x - w * 0.2},${y - h * 0.26}`,
      ),
      '#f4f8ff',
    )
  return (
    sky([0, '#0f1440'], [0.3, '#2f3a8f'], [0.55, '#6a74d0']) +
    stars(6, 120, 200) +
    pines(4, 300, 150, 26, '#2a3580') +
    pines(9, 316, 110, 18, '#1f286a') +
    // A village whose windows are still lit.
    [
      [92, 262],
      [170, 270],
      [850, 266],
    ]
      .map(
        ([x, y]) =>
          rect(x! - 24, y!, 48, 34, '#4a3a70') +
          shape(`M${x! - 34} ${y! + 2}L${x} ${y! - 30}L${x! + 34} ${y! + 2}Z`, '#f0f4ff') +
          rect(x! - 6, y! + 10, 13, 15, '#ffd060') +
          rect(x! + 14, y! - 32, 8, 20, '#4a3a70'),
      )
      .join('') +
    shape(
      soft('-20,310! 140,286 340,298 480,290 640,298 820,284 980,306! 980,560! -20,560!'),
      linear(0, 286, 0, 540, [0, '#a8b8f8'], [0.4, '#dce6ff'], [1, '#7a8ae0']),
    ) +
    shape(
      'M400 296H560L860 560H100Z',
      linear(0, 296, 0, 540, [0, '#8a98e0'], [0.4, '#f4f0e8'], [1, '#98a4e8']),
    ) +
    line('M440 300L250 560M520 300L710 560', '#7a88d0', 7, 'opacity=".5"') +
    hedge(60, 340, 190, 90, 3) +
    hedge(900, 336, 200, 90, 5) +
    group('translate(480 250) scale(1.06)', car, driver) +
    // The lamps, brighter than the moon.
    [-1, 1]
      .map(
        s =>
          glow(480 + s * 168, 252, 230, '#fff0b0', 0.95) +
          oval(480 + s * 168, 252, 41, 41, '#e8ecf8') +
          oval(
            480 + s * 168,
            252,
            34,
            34,
            radial(480 + s * 168, 252, 34, [0, '#ffffff'], [0.7, '#fffbe0'], [1, '#ffe08a']),
          ) +
          spark(480 + s * 168, 252, 66, '#ffffff', 'opacity=".9"'),
      )
      .join('') +
    beam([312, 262], [190, 580], 50, 420, '#fff6cc', 0.7, 14) +
    beam([648, 262], [770, 580], 50, 420, '#fff6cc', 0.7, 14) +
    row(402, 0.62, -20, 92, 12, 11) +
    row(452, 0.86, -60, 128, 9, 31) +
    row(520, 1.2, -30, 178, 7, 52) +
    scatter(8, 44, q => oval(q() * W, 500 + q() * 36, 3, 2, '#ffffff', 'opacity=".8"')) +
    snow(14, 150, 0.95) +
    vignette(0.5, '#0a0c34')
  )
}
