import { actor, type Lamp, lit } from '../actors.ts'
import { face } from '../faces.ts'
import { horse } from '../horse.ts'
import {
  blur,
  cloud,
  dice,
  foliage,
  group,
  line,
  linear,
  many,
  oval,
  points,
  rect,
  ribbon,
  shape,
  sky,
  soft,
  vignette,
} from '../kit.ts'
import { crown } from '../toon.ts'

/** In front of a crooked yellow villa a girl with red plaits sticking out sideways lifts a white, black-spotted horse over her head; a little monkey claps on the railing. */
export default function horseOverHerHead(): string {
  const r = dice(1969),
    lamp: Lamp = { from: [-0.6, -0.8], rim: '#fffbe0', shade: '#3a2a6a', depth: 0.42, fine: 0.8 },
    wall = '#ffd24a'
  const pane = (x: number, y: number, w: number, h: number, turn = 0) =>
    group(
      `translate(${x} ${y}) rotate(${turn})`,
      rect(-w / 2 - 6, -h / 2 - 6, w + 12, h + 12, '#ffffff'),
      rect(-w / 2, -h / 2, w, h, linear(0, -h / 2, 0, h / 2, [0, '#8fd4f0'], [1, '#4a8ac0'])),
      line(`M0 ${-h / 2}V${h / 2}M${-w / 2} 0H${w / 2}`, '#ffffff', 5),
      shape(`M${-w / 2} ${-h / 2}H0Q${-w * 0.1} ${h * 0.1} ${-w / 2} ${h * 0.2}Z`, '#ff8a9a', 'opacity=".9"'),
      rect(-w / 2 - 10, h / 2 + 6, w + 20, 8, '#3a9a6a'),
      many(5, i => oval(-w / 2 + i * (w / 4), h / 2 + 2, 6, 6, i % 2 ? '#ff5a7a' : '#ffffff')),
    )
  // No wall of this house is plumb.
  const house =
    lit(
      lamp,
      2.4,
      shape('M560 140L596 30L760 8L930 44L968 150Z', '#d8503c'),
      shape('M690 18L694-30L728-32L728 16Z', '#b8604a'),
    ) +
    many(7, i =>
      line(`M${584 - i * 3} ${46 + i * 15}L${938 + i * 4} ${54 + i * 15}`, '#8a2a34', 2, 'opacity=".5"'),
    ) +
    lit(
      lamp,
      2.4,
      shape('M584 136L952 146L974 452H566Z', linear(560, 0, 970, 0, [0, '#ffe27a'], [1, '#e8a82c'])),
    ) +
    many(15, i =>
      line(
        `M${584 - i * 1.2} ${150 + i * 20}L${953 + i * 1.4} ${158 + i * 20}`,
        '#c8861c',
        2,
        'opacity=".5"',
      ),
    ) +
    shape('M640 136L700 40L770 138Z', wall) +
    line('M636 138L700 36L776 140', '#ffffff', 7) +
    pane(702, 104, 36, 40, -4) +
    pane(648, 232, 62, 78, 4) +
    pane(886, 244, 66, 82, -5) +
    group(
      'translate(772 352) rotate(2)',
      rect(-44, -98, 88, 200, '#ffffff'),
      rect(-36, -90, 72, 192, '#3a9a7a'),
      rect(-24, -76, 48, 56, '#bfe8f4'),
      line('M0-76V-20M-24-48H24', '#ffffff', 4),
      oval(26, 10, 5, 5, '#ffd25a'),
    )
  const porch =
    // Posts lean, the rail runs uphill.
    shape('M556 452L976 446V478L552 484Z', '#e8c090') +
    many(10, i =>
      rect(
        572 + i * 42,
        392 - i * 0.8,
        9,
        62,
        '#ffffff',
        `transform="rotate(${(i % 3) - 1} ${576 + i * 42} 420)"`,
      ),
    ) +
    line('M562 394L972 384', '#ffffff', 11) +
    line('M562 399L972 389', '#c8b8d0', 2.4)
  const monkey = group(
    'translate(884 386) scale(1.02)',
    line('M18-6Q56 10 44 42Q36 62 54 66', '#8a5434', 7),
    lit(
      lamp,
      1.4,
      shape(soft('-17,0! -20,-30 -12,-46 12,-46 20,-30 17,0!'), '#d84a6a'),
      shape(ribbon(points('-15,-38 -34,-48 -20,-70'), [10, 9, 7], 10, true), '#8a5434'),
      shape(ribbon(points('15,-38 32,-50 12,-72'), [10, 9, 7], 10, true), '#8a5434'),
      shape(soft('-20,0 -24,-8 -6,-10 0,-2 6,-10 24,-8 20,0'), '#8a5434'),
      oval(-21, -70, 7, 8, '#8a5434'),
      oval(21, -70, 7, 8, '#8a5434'),
      oval(0, -70, 20, 19, '#8a5434'),
    ),
    oval(-8, -73, 8, 9, '#f4c89a'),
    oval(8, -73, 8, 9, '#f4c89a'),
    oval(0, -62, 13, 10, '#f4c89a'),
    oval(-6, -73, 2.6, 3.4, '#241420'),
    oval(6, -73, 2.6, 3.4, '#241420'),
    line('M-7-60Q0-53 7-60', '#8a3a34', 2.4),
    oval(-10, -82, 5, 5, '#e8b48a'),
    oval(3, -84, 5, 5, '#e8b48a'),
    line('M-22-92l-8-8M0-98v-11M22-92l8-8', '#ffffff', 3),
  )
  // Plaits as stiff as wire, with a bow at each end.
  const plait = (s: number) =>
    group(
      `scale(${s} 1)`,
      many(
        6,
        i =>
          oval(8 + i * 2.5, -1.4 - i * 0.75, 2, 1.9 - i * 0.08, i % 2 ? '#f0702c' : '#d8501c') +
          line(`M${7 + i * 2.5} ${-2.6 - i * 0.75}l1.8 2`, '#a8380c', 0.35),
      ),
      shape(soft('22.4,-6.2! 27,-9.6 28,-6.6 26,-4.2 22.6,-4.6!'), '#e8602c'),
      shape('M22.4-7.8L25-4.4L21.6-2.6Z', '#3a7ae0'),
    )
  const gx = 338,
    gy = 512,
    gh = 286
  const girl = actor(
    gx,
    gy,
    gh,
    {
      arms: [
        [-152, -176],
        [152, 176],
      ],
      legs: [
        [-9, -3],
        [9, 3],
      ],
    },
    {
      lamp,
      skin: '#fbd0ac',
      hair: '#e8602c',
      mood: 'none',
      head: 1.24,
      top: '#3a8ad8',
      legs: '#c87a2c',
      shoes: '#241c28',
      bulk: 0.96,
      skirt: ['#3a8ad8', 15, 11],
      face: face({
        skin: '#ffd6b4',
        hair: '#e8602c',
        style: 'mop',
        mouth: 'laugh',
        eyes: 'wide',
        gaze: [0.2, -0.7],
        iris: '#3a8a5a',
        over: many(10, i =>
          oval(-34 + (i % 5) * 7 + (i > 4 ? 40 : 0), 22 + ((i * 7) % 9), 2.4, 2.2, '#d8784a'),
        ),
      }),
      hat:
        plait(1) +
        plait(-1) +
        shape(soft('-5.6,-3.6! -6,-7 0,-9.4 6,-7 5.6,-3.6! 3,-5.4 0,-4.6 -3,-5.4'), '#e8602c'),
      // Patches on the dress, one black stocking, one in stripes.
      chest:
        shape('M-5 14L1 13L2 20L-4 21Z', '#e84a5a') +
        shape('M1 34H7L6.6 41L1.4 40Z', '#ffd23a') +
        line('M-5 14L1 13L2 20L-4 21ZM1 34H7L6.6 41L1.4 40Z', '#ffffff', 0.35, 'stroke-dasharray="1 .8"') +
        shape(
          ribbon(
            [
              [-6, 49],
              [-7.2, 57],
              [-8.4, 77],
            ],
            [8.2, 7, 5.2],
            8,
          ),
          '#2c2438',
        ) +
        many(6, i =>
          line(`M${3.6 + i * 0.28} ${51 + i * 4.6}L${10.4 - i * 0.1} ${50.6 + i * 4.6}`, '#ffe9c0', 1.7),
        ),
    },
  )
  // She stands like a pillar, a hand under the belly before and behind.
  const steed = horse(gx + 2, 312, 196, '#fbf6f2', {
    lamp,
    air: true,
    mane: '#e8dcd8',
    tack: [
      [-40, -136, 11, 9],
      [-66, -122, 9, 12],
      [-16, -116, 9, 7],
      [12, -138, 12, 8],
      [36, -118, 8, 10],
      [58, -150, 8, 10],
      [-50, -106, 7, 5],
      [74, -178, 6, 8],
      [26, -98, 6, 4],
      [-80, -136, 5, 6],
      [-2, -98, 6, 4],
      [44, -138, 5, 5],
    ]
      .map(([x, y, w, h]) => oval(x!, y!, w!, h!, '#2a2230', `transform="rotate(${x} ${x} ${y})"`))
      .join(''),
  })
  return (
    sky([0, '#3aa4e8'], [0.5, '#a8e2f6'], [0.8, '#fff6d8']) +
    cloud(160, 100, 300, '#ffffff', '#b8e0f4', 3, 0.95) +
    cloud(470, 60, 200, '#ffffff', '#b8e0f4', 8, 0.9) +
    many(9, i => foliage(i * 76, 410, 66, 66 + (i % 3) * 18, i % 2 ? '#5ab04a' : '#3f9a54', i)) +
    // The lemonade tree.
    shape(
      ribbon(points('74,470 86,330 70,220 90,150'), [64, 42, 36, 20], 14),
      linear(40, 0, 120, 0, [0, '#b87a4a'], [1, '#6a3c34']),
    ) +
    crown(5, 84, 150, 250, 190, '#5ab848') +
    house +
    rect(0, 470, 960, 70, linear(0, 452, 0, 540, [0, '#8ad05a'], [1, '#4a9a3f'])) +
    shape(
      soft('566,480! 970,474! 970,560! 420,560! 500,510'),
      linear(0, 470, 0, 540, [0, '#f4d8a8'], [1, '#d8a878']),
    ) +
    porch +
    monkey +
    many(170, () => {
      const x = r() * 560,
        y = 474 + r() * 62
      return line(`M${x} ${y}q2-7 5-${11 + (y - 470) * 0.14}`, r() < 0.5 ? '#b8ec7a' : '#3f8a3a', 2.2)
    }) +
    many(22, i => {
      const x = 20 + i * 25 + r() * 14,
        y = 486 + r() * 42
      return Math.abs(x - gx) < 70
        ? ''
        : many(5, k =>
            oval(
              x + Math.cos(k * 1.257) * 5,
              y + Math.sin(k * 1.257) * 4.4,
              3.6,
              3.2,
              ['#ffffff', '#ffd23a', '#ff7a9a'][i % 3]!,
            ),
          ) + oval(x, y, 2.6, 2.4, '#ffb02a')
    }) +
    blur(9, oval(gx + 12, gy + 2, 120, 11, '#2a4a2a', 'opacity=".55"')) +
    steed +
    girl +
    vignette(0.22, '#2a2a5a')
  )
}
