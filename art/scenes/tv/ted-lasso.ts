import type { Lamp } from '../actors.ts'
import { hand } from '../bodies.ts'
import { emerge, type Glow, haze, round } from '../form.ts'
import { nearMan } from '../hair.ts'
import {
  blur,
  clip,
  dice,
  glow,
  group,
  letters,
  light,
  line,
  linear,
  many,
  oval,
  person,
  points,
  poses,
  rect,
  ribbon,
  shape,
  soft,
  vignette,
} from '../kit.ts'

// Floodlight falls in from the pitch on the right.
const flood: Glow = { from: 335, sun: '#fffbe0', shade: '#0c1440', lit: 0.85, dim: 0.85 },
  lamp: Lamp = { from: [0.9, -0.4], rim: '#fffbe0', shade: '#0c1440', depth: 0.5 },
  blue = '#1f4fc0',
  skin = '#f0b48c'

/** The coach's head from the side: a thick moustache, a white visor, hair brushed back above it. */
const coach = () =>
  nearMan(flood, skin, { eyes: 'open', iris: '#4a6a8a', brow: '#5a3424', mouth: 'smile' }) +
  round(
    flood,
    6,
    shape(
      soft('-134,-60! -60,-62 10,-68 20,-40 12,-14 2,-34 -26,-38 -44,-10 -46,34 -66,74 -108,84 -128,30'),
      '#6a3e28',
    ),
  ) +
  round(flood, 4, shape(soft('130,42! 137,54 126,63 104,62 82,76 74,70! 78,54 98,44 116,39!'), '#6a3e28')) +
  many(7, i => line(`M${124 - i * 7} ${45 + i * 1.6}q0 8 -4 ${13 - i * 0.4}`, '#a0683c', 2, 'opacity=".7"')) +
  // Hair stands up out of the open crown of the visor.
  round(
    flood,
    10,
    shape(soft('-140,-62! -140,-116 -96,-160 -20,-176 50,-172 104,-146 116,-92!'), '#6a3e28'),
  ) +
  many(9, i =>
    line(`M${-112 + i * 23} -92Q${-124 + i * 24} -132 ${-90 + i * 20} -154`, '#a0683c', 4, 'opacity=".6"'),
  ) +
  round(
    flood,
    5,
    shape(soft('-140,-50! -138,-84! -40,-92 60,-98 108,-100! 114,-66! 40,-62 -60,-56'), '#fffaf2'),
  ) +
  round(flood, 5, shape(soft('40,-66! 112,-96 170,-92 216,-66! 160,-66 110,-60'), '#e8ecff')) +
  line('M-138-67Q20-78 112-82', '#e0242c', 8)

/** Below a yellow sign at the door of the dressing room a coach with moustache and visor reaches up to slap it; in his other hand he carries a pink box of biscuits, and outside wait the floodlit pitch and the crowd. */
export default function slapTheSign(): string {
  const r = dice(9)
  // ---- the pitch, seen through the door ----
  const outside = clip(
    'M470 186H872V560H470Z',
    rect(460, 0, 420, 330, linear(0, 180, 0, 330, [0, '#10206a'], [1, '#3c5ac8'])),
    // Stands full of people, out of focus.
    blur(
      1.4,
      shape('M440 250H900V342H440Z', '#1a2a78'),
      many(190, () =>
        oval(
          462 + r() * 420,
          254 + r() * 80,
          4.6,
          5,
          ['#e8384a', '#fff0dc', '#3a6ae0', '#ffc83a', '#c8885e'][Math.floor(r() * 5)]!,
        ),
      ),
    ),
    rect(440, 336, 460, 16, '#f4f8ff'),
    many(9, i => rect(446 + i * 54, 338, 40, 12, i % 2 ? '#e0242c' : '#1f4fc0')),
    many(9, i =>
      shape(
        `M${600 + (i - 4) * 46} 352H${646 + (i - 4) * 46}L${720 + (i - 4) * 150} 560H${570 + (i - 4) * 150}Z`,
        i % 2 ? '#3aa850' : '#58c45c',
      ),
    ),
    line('M440 396H900', '#ffffff', 3, 'opacity=".8"'),
    line('M770 384V326H846V384', '#ffffff', 4),
    many(6, i => line(`M${776 + i * 12} 328V382M772 ${334 + i * 9}H844`, '#ffffff', 0.8, 'opacity=".6"')),
    person(816, 486, 118, poses.run, '#e0242c', { rim: '#fff6d0', from: 1 }),
    person(548, 410, 64, poses.run, '#2a5ad8', { rim: '#fff6d0', from: 1 }),
    many(
      2,
      i =>
        glow(i ? 838 : 560, 214, 130, '#fffbe0', 0.95) +
        many(8, k =>
          oval((i ? 838 : 560) - 24 + (k % 4) * 16, 206 + Math.floor(k / 4) * 14, 6, 5, '#ffffff'),
        ),
    ),
  )
  const word = many(7, i =>
    line(
      letters['BELIEVE'[i]!]!,
      '#1c2c8a',
      2,
      `transform="translate(${[-124, -84, -45, -19, 12, 50, 92][i]} -28) scale(2.7 4) rotate(${(i % 3) - 1})"`,
    ),
  )
  const sign = group(
    'translate(650 100) rotate(-3)',
    blur(4, rect(-160, -50, 328, 116, '#060a2c', 'opacity=".6"')),
    round(flood, 3, shape('M-166-58L164-60L168 56L90 58L-162 54Z', '#ffd42a')),
    line('M-60-58V56M60-59V57', '#d8a010', 2, 'opacity=".5"'),
    word,
    many(4, i =>
      group(
        `translate(${i % 2 ? 160 : -158} ${i < 2 ? -52 : 50}) rotate(${[-40, 38, 42, -44][i]})`,
        rect(-26, -9, 52, 18, '#5a8af0', 'opacity=".9"'),
      ),
    ),
  )
  const box = group(
    'translate(664 446) rotate(-5)',
    round(flood, 4, shape('M-98-20L-78-116H86L98-20Z', '#ff9cc0')),
    shape('M-84-26L-68-106H76L84-26Z', '#ffc4d8'),
    many(5, i =>
      group(
        `translate(${-62 + i * 31} ${-14 - (i % 2) * 5}) rotate(${i * 3 - 6})`,
        round(flood, 3, rect(-13, -44, 26, 60, '#f0c078', 'rx="3"')),
        many(6, k => oval(-5 + (k % 2) * 10, -34 + Math.floor(k / 2) * 14, 2, 2, '#a86a34')),
      ),
    ),
    round(flood, 5, shape('M-100-22L98-22L92 64H-92Z', '#ff86b0')),
    line('M-96-8H94', '#ffd0e0', 4),
  )
  const palm = hand(lamp, skin, {
    fingers: [
      [-16, 2],
      [-4, 2],
      [7, 2],
      [19, 3],
    ],
    thumb: [-62, 8],
  })
  return (
    // The wall of the dressing room, the white frame of the door.
    rect(0, 0, 960, 540, linear(0, 0, 960, 0, [0, '#101c58'], [0.6, '#2444a8'], [1, '#16287a'])) +
    many(
      9,
      i =>
        line(`M0 ${i * 62}H960`, '#0c1648', 2.4, 'opacity=".6"') +
        many(9, k => line(`M${k * 124 + (i % 2) * 62} ${i * 62}v62`, '#0c1648', 2.4, 'opacity=".6"')),
    ) +
    rect(0, 330, 960, 26, '#e0242c') +
    outside +
    line('M466 560V182H876V560', '#0c1440', 22) +
    line('M466 560V182H876V560', '#f4f8ff', 14) +
    haze(668, 300, 360, 320, '#fffbe0', 0.3) +
    sign +
    // The arm behind his head, its hand flat on the sign.
    round(
      flood,
      13,
      shape(ribbon(points('300,560 400,430 470,300 512,222'), [120, 104, 80, 62], 24, true), blue),
    ) +
    line('M352 560Q440 420 536 232', '#fffaf2', 6) +
    round(flood, 4, shape(ribbon(points('496,252 514,216'), [64, 58], 6), '#e0242c')) +
    group('translate(514 218) rotate(-58) scale(1.06)', palm) +
    // The back of the track top.
    round(flood, 18, shape(soft('-20,560! -20,470 60,440 150,424 300,440 380,480 430,560!'), blue)) +
    group('translate(236 300) rotate(-12)', coach()) +
    // The collar of the track top, its zip half open, the red cord of a whistle.
    round(
      flood,
      9,
      shape(soft('96,560! 112,470 138,436! 190,476 260,492 322,470! 350,500 356,560!'), light(blue, 0.08)),
    ) +
    line('M138 440Q190 480 260 496Q300 490 322 474', '#fffaf2', 6) +
    line('M330 484Q346 510 344 560', '#fffaf2', 4, 'stroke-dasharray="4 4"') +
    line('M296 492Q300 530 318 560', '#e0242c', 6) +
    // The near arm comes up from below and carries the box on its palm.
    round(flood, 12, shape(ribbon(points('360,640 470,570 548,524'), [120, 92, 66], 16, true), blue)) +
    round(flood, 4, shape(ribbon(points('524,538 552,522'), [68, 60], 6), '#e0242c')) +
    group('translate(556 520) rotate(-10) scale(1.2)', hand(lamp, skin, { thumb: [-20, 6, 0.4] })) +
    box +
    group(
      'translate(566 512)',
      emerge(
        [2, -4],
        [26, -26],
        round(
          flood,
          5,
          shape(ribbon(points('-8,8 24,-28 54,-42'), [34, 24, 18], 14, true), skin),
          oval(54, -42, 9, 9, skin),
        ),
      ),
    ) +
    group('translate(620 468) rotate(-22)', oval(0, -2, 6, 4.4, '#ffdcc8')) +
    vignette(0.35, '#080c30')
  )
}
