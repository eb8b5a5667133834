import { limb } from '../folk.ts'
import { emerge, type Glow, haze, round } from '../form.ts'
import {
  glow,
  group,
  H,
  light,
  line,
  linear,
  many,
  oval,
  type Pt,
  perspective,
  poly,
  radial,
  rect,
  ribbon,
  rush,
  shape,
  soft,
  vignette,
  W,
} from '../kit.ts'
import { scatter, spark } from '../toon.ts'

const lamp: Glow = { from: 300, sun: '#fff0b8', shade: '#4a1c3a', lit: 0.75, dim: 0.7 },
  [vx, vy] = [566, 196],
  away = perspective(vx, vy)

/** From the floor: a beagle on a toy wagon races through the steam towards us and lays the rails in front of himself; on the engine ahead a penguin with a red rubber glove on his head looks round at him, a blue diamond behind his back, and in the door stand two-legged iron trousers with nobody in them. */
export default function railsJustInTime(): string {
  // ---- the room rushes past ----
  const along = (x: number, y: number, x2: number, y2: number, near: number, deep: number, c: string) =>
      shape(poly([away(x, y, near), away(x2, y2, near), away(x2, y2, deep), away(x, y, deep)]), c),
    stripes = ['#e8b848', '#f8dc88', '#c8d078', '#f8dc88'],
    wall = (x: number) =>
      many(34, i =>
        along(x, -420, x, 420, 1 / (0.24 + (i + 1) * 0.024), 1 / (0.24 + i * 0.024), stripes[i % 4]!),
      ),
    back = away(-700, -420, 4.2),
    far = away(1700, 420, 4.2)
  const room =
    rect(0, 0, W, H, '#8a3a3a') +
    rush(9, 1.4, wall(-700), wall(1700)) +
    rect(back[0], back[1], far[0] - back[0], far[1] - back[1], '#f0cc70') +
    many(19, i => rect(back[0] + i * 30, back[1], 13, far[1] - back[1], '#d8c070')) +
    // Floor boards and the edge of a carpet.
    shape(
      poly([away(-700, 420, 0.6), away(-700, 420, 4.2), away(1700, 420, 4.2), away(1700, 420, 0.6)]),
      linear(0, 250, 0, H, [0, '#b85a44'], [1, '#6a2438']),
    ) +
    many(25, i => {
      const x = -700 + i * 100,
        [a, b] = [away(x, 420, 4.2), away(x, 420, 0.6)]
      return line(
        `M${a[0]} ${a[1]}L${b[0]} ${b[1]}`,
        i % 3 ? '#7a2c3c' : '#e8906a',
        i % 3 ? 2.4 : 1.6,
        'opacity=".6"',
      )
    })
  // Table legs as high as towers, an armchair, a lamp.
  const leg = (x: number, k: number) => {
      const [px, foot] = away(x, 420, k),
        w = 74 / k
      return (
        round(lamp, 6, rect(px - w / 2, -20, w, foot + 20, '#a85a3c')) +
        oval(px, foot, w * 0.7, w * 0.2, '#4a1c2c', 'opacity=".5"') +
        line(`M${px - w * 0.2} 0V${foot - 8}`, '#ffc890', w * 0.08, 'opacity=".6"')
      )
    },
    armchair = group(
      'translate(884 300)',
      round(lamp, 13, shape(soft('-60,60! -70,-60 -40,-130 40,-140 110,-120 120,60!'), '#2f8a78')),
      round(lamp, 10, shape(soft('-96,70! -100,-20 -70,-40 -44,-20 -42,70!'), '#3aa08a')),
      rect(-90, 66, 14, 26, '#5a2c34'),
    )
  // ---- trousers that walk alone ----
  const trousers =
    rect(598, 84, 86, 168, '#3a2450') +
    rect(598, 84, 86, 168, radial(640, 130, 110, [0, '#8ad8e8', 0.9], [1, '#3a2450', 0])) +
    line('M594 254V80H688V254', '#fff0c8', 7) +
    round(
      { ...lamp, shade: '#1c2440' },
      3.4,
      limb('628,150 616,190 622,240', [23, 20, 17], '#a8b4c8'),
      limb('654,150 670,188 664,236', [23, 20, 17], '#a8b4c8'),
      rect(614, 128, 54, 28, '#c8d0e0', 'rx="9"'),
    ) +
    round(lamp, 3, rect(608, 236, 28, 14, '#5a6484', 'rx="5"'), rect(652, 232, 28, 14, '#5a6484', 'rx="5"')) +
    oval(641, 142, 6, 6, '#ff4a4a') +
    line('M614 190h14M658 188h14M626 132V152M656 132V152', '#4a5474', 3)

  // ---- track behind him, and the piece he is just laying ----
  const track = (x: number, near: number, deep: number, sleepers: number) => {
    const rail = (d: number, w: number, c: string) => {
      const [a, b] = [away(x + d, 420, deep), away(x + d, 420, near)]
      return shape(ribbon([a, b], [w / deep, w / near], 2), c)
    }
    return (
      many(sleepers, i => {
        const z = 1 / (1 / deep + ((1 / near - 1 / deep) * (i + 0.5)) / sleepers)
        return along(x - 118, 426, x + 118, 426, z * 0.975, z * 1.025, '#4a2434')
      }) +
      rail(-76, 22, '#5a5f84') +
      rail(76, 22, '#5a5f84') +
      rail(-80, 9, '#e8f0ff') +
      rail(72, 9, '#e8f0ff')
    )
  }
  const tracks = track(600, 1.3, 4.2, 12) + track(60, 0.8, 4.2, 16)

  // ---- the dog ----
  const fur = '#f0cf98',
    ear = '#7a4030'
  const wagon =
    oval(606, 478, 150, 16, '#3a1024', 'opacity=".5"') +
    [528, 684].map(x => round(lamp, 5, rect(x - 15, 432, 30, 48, '#3a3450', 'rx="9"'))).join('') +
    round(lamp, 7, rect(494, 398, 226, 48, '#3a9a5a', 'rx="8"')) +
    line('M500 408H714', '#c8f0a8', 4, 'opacity=".8"') +
    [540, 672].map(x => round({ ...lamp, lit: 1 }, 4, oval(x, 424, 15, 15, '#d8a83a'))).join('')
  const box =
    round(lamp, 6, shape('M694 300L826 316L812 428L700 414Z', '#c88a4a')) +
    shape('M694 300L826 316L806 334L706 320Z', '#7a4a2c') +
    many(6, i =>
      group(
        `translate(${716 + i * 17} ${312 + i * 2}) rotate(${-16 + i * 7})`,
        rect(-4, -66 + (i % 3) * 12, 7, 78, '#c8d0e8'),
        rect(10, -62 + (i % 3) * 12, 7, 76, '#8a94b8'),
        many(3, k => rect(-7, -54 + k * 20 + (i % 3) * 12, 27, 6, '#4a2434')),
      ),
    ) +
    round(lamp, 5, shape('M696 316L826 332L812 428L700 414Z', '#d89a58')) +
    line('M752 326L750 420', '#a8683c', 9, 'opacity=".6"')
  const body =
    round(lamp, 15, shape(soft('606,300 662,320 692,380 680,420! 526,420! 520,380 550,320'), fur)) +
    round(lamp, 9, limb('666,350 720,400 784,392', [46, 44, 40], fur)) +
    round(lamp, 6, ...[0, 1, 2].map(i => limb(`776,${376 + i * 15} 806,${374 + i * 15}`, [19, 17], fur)))
  const head =
    // The ears fly behind.
    round(
      lamp,
      10,
      shape(soft('556,176! 520,130 466,106 408,120 392,150 420,174 470,170 520,210 548,236!'), ear),
    ) +
    round(
      lamp,
      10,
      shape(soft('656,176! 692,130 746,106 804,120 820,150 792,174 742,170 692,210 664,236!'), ear),
    ) +
    round(
      lamp,
      19,
      shape(
        soft(
          '606,128 656,142 684,190 692,250 688,306 656,346 606,356 556,346 524,306 520,250 528,190 556,142',
        ),
        fur,
      ),
    ) +
    oval(578, 218, 31, 34, '#fffdf4') +
    oval(634, 218, 31, 34, '#fffdf4') +
    [586, 626].map(x => oval(x, 232, 9, 10, '#1c1024') + oval(x - 3, 228, 3, 3.4, '#ffffff')).join('') +
    // A brow says everything: he has no mouth.
    round(
      lamp,
      8,
      shape(
        soft(
          '606,212! 578,190 540,172 524,186! 520,160 556,134 606,128 656,134 692,160 688,186! 672,172 634,190',
        ),
        light(fur, 0.1),
      ),
    ) +
    line('M526 186Q546 172 578 190L606 212L634 190Q666 172 686 186', '#8a5a3a', 5) +
    round(
      { ...lamp, lit: 1 },
      10,
      shape(soft('606,262 642,270 654,292 636,316 606,324 576,316 558,292 570,270'), '#2a1c30'),
    ) +
    oval(592, 278, 13, 6, '#c8b8d8', 'opacity=".8"')
  // The arm comes out of the picture, the next piece of rail in its fist.
  const piece = (at: Pt[], c: string, shade: string) =>
      shape(poly(at), c) + line(`M${at[0]}L${at[3]}`, shade, 3),
    next = group(
      'translate(590 466) scale(1.1)',
      many(4, i =>
        shape(
          poly([
            [-56 - i * 9, -4 + i * 20],
            [80 + i * 5, 6 + i * 21],
            [82 + i * 5, 17 + i * 22],
            [-59 - i * 9, 8 + i * 21],
          ]),
          '#4a2434',
        ),
      ),
      piece(
        [
          [-36, -16],
          [-22, -16],
          [-54, 88],
          [-76, 88],
        ],
        '#a8b0d0',
        '#ffffff',
      ),
      piece(
        [
          [50, -8],
          [64, -6],
          [80, 96],
          [58, 96],
        ],
        '#a8b0d0',
        '#ffffff',
      ),
    ),
    arm =
      emerge(
        [580, 372],
        [534, 366],
        round(lamp, 12, limb('590,346 500,366 452,414 458,466', [44, 54, 60, 62], fur)),
      ) +
      round(
        lamp,
        8,
        ...[0, 1, 2].map(i =>
          limb(
            `${446 + i * 18},${462 + i * 3} ${474 + i * 19},${494 + i * 2} ${510 + i * 16},${506 - i * 3}`,
            [30, 29, 24],
            fur,
          ),
        ),
      ) +
      round(lamp, 8, limb('482,452 516,462 534,482', [30, 27, 23], fur))

  // ---- the penguin ----
  const coat = '#262238',
    glove = (at: string, w: number[]) => limb(at, w, '#f0343c')
  const engine =
    round(lamp, 13, shape(soft('-20,452! 60,440 200,444 330,470! 346,500 346,560! -20,560!'), '#d8323c')) +
    line('M-20 466Q150 446 330 482', '#ffd08a', 6) +
    round(
      { ...lamp, lit: 1 },
      6,
      shape(soft('268,410! 318,410! 308,436 308,474! 278,470! 278,436'), '#d8a83a'),
    ) +
    oval(293, 411, 25, 6, '#4a2434') +
    many(5, i => oval(40 + i * 64, 500 + (i > 3 ? 6 : 0), 5, 5, '#ffd08a'))
  const thief =
    // He looks round at the dog: only the tip of his beak shows.
    round(lamp, 6, shape(soft('190,166! 222,172 244,184! 222,196 190,200!'), '#f0a83a')) +
    round(
      lamp,
      15,
      shape(
        soft(
          '144,120 188,134 206,176 206,240 236,300 250,380 228,460 150,480 70,460 44,380 60,300 90,240 86,176 104,134',
        ),
        coat,
      ),
    ) +
    // The glove: a cuff round the head, five fingers for a comb.
    round(
      lamp,
      7,
      glove('100,96 74,62 62,40', [28, 25, 20]),
      glove('118,84 104,40 100,18', [27, 25, 20]),
      glove('142,80 140,34 140,12', [27, 25, 20]),
      glove('164,84 176,42 180,22', [27, 25, 20]),
      glove('186,108 216,92 230,74', [26, 24, 20]),
      shape(soft('144,70 182,82 196,116 200,146! 146,134 90,150! 92,116 106,82'), '#f0343c'),
    ) +
    round(lamp, 4, shape(soft('84,146! 146,126 204,142! 206,158 146,144 84,162!'), '#ff5a5a'))
  // What he hides behind his back.
  const flipper = (at: string) => round({ ...lamp, lit: 1 }, 9, limb(at, [46, 46, 25], '#322c48')),
    gem =
      glow(148, 352, 120, '#8ae8ff', 0.95) +
      flipper('80,262 56,350 112,396') +
      flipper('212,262 240,350 186,396') +
      group(
        'translate(148 362) rotate(-6) scale(1.25)',
        shape(
          'M-40-12L-22-32H22L40-12L0 36Z',
          linear(-40, -30, 30, 40, [0, '#f0fdff'], [0.5, '#7ad8ff'], [1, '#2a7ae0']),
        ),
        line('M-40-12H40M-22-32L-14-12L0-32L14-12L22-32M-14-12L0 36L14-12', '#ffffff', 2.4),
      ) +
      spark(184, 326, 17)
  // The steam of the engine blows into the dog's face.
  const steam = round(
    { ...lamp, shade: '#a8708a', dim: 0.5 },
    9,
    ...[
      [300, 394, 15],
      [320, 370, 20],
      [350, 344, 27],
      [390, 318, 35],
      [438, 296, 43],
      [492, 276, 50],
      [560, 226, 40],
      [546, 300, 44],
      [510, 318, 34],
      [574, 262, 32],
    ].map(([x, y, r]) => oval(x!, y!, r!, r! * 0.94, '#fff6ec')),
  )
  const flying = scatter(6, 3, (r, i) =>
    group(
      `translate(${[468, 860, 362][i]} ${[72, 66, 330][i]}) rotate(${(r() * 180).toFixed()}) scale(.8)`,
      rect(-34, -12, 68, 5, '#c8d0e8'),
      rect(-34, 8, 68, 5, '#c8d0e8'),
      many(3, k => rect(-27 + k * 23, -17, 7, 34, '#4a2434')),
    ),
  )
  return (
    room +
    glow(vx, vy, 300, '#fff6c8', 0.75) +
    group('translate(-316 4)', trousers) +
    armchair +
    leg(1010, 1.9) +
    leg(300, 2.3) +
    tracks +
    many(22, i => {
      const a = i * 0.2856 + 0.1
      return line(
        `M${vx + Math.cos(a) * 420} ${vy + Math.sin(a) * 300}L${vx + Math.cos(a) * 640} ${vy + Math.sin(a) * 460}`,
        '#fff8e0',
        3,
        'opacity=".4"',
      )
    }) +
    wagon +
    body +
    box +
    round(lamp, 6, ...[0, 1, 2].map(i => limb(`812,${360 + i * 17} 782,${364 + i * 17}`, [18, 17], fur))) +
    haze(490, 520, 190, 24, '#3a1024', 0.5) +
    next +
    [528, 684]
      .map(
        (x, side) =>
          glow(x, 482, 60, '#ffc04a', 0.9) +
          scatter(9 + side, 11, r => {
            const a = (side ? -0.5 : 2.3) + r() * 1.3,
              [c, d] = [Math.cos(a), Math.sin(a)],
              l = 18 + r() * 44
            return line(
              `M${x + c * 16} ${482 + d * 9}L${x + c * l} ${482 + d * l * 0.7}`,
              r() < 0.5 ? '#fff0a0' : '#ffb03a',
              3,
            )
          }),
      )
      .join('') +
    arm +
    head +
    flying +
    engine +
    steam +
    group('translate(8 24) scale(.95)', thief, gem) +
    vignette(0.4, '#2a0c24')
  )
}
