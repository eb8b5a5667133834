import { type Lamp, lit } from '../actors.ts'
import { grip } from '../bodies.ts'
import { limb } from '../folk.ts'
import { type Glow, haze, round } from '../form.ts'
import { tresses } from '../hair.ts'
import {
  clip,
  cloud,
  dice,
  fish,
  glow,
  group,
  H,
  line,
  linear,
  many,
  mix,
  oval,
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
import { sample, scatter } from '../toon.ts'

const fire: Glow = { from: 312, sun: '#ffe0a0', shade: '#12206a', lit: 0.75, dim: 0.7 },
  edge: Lamp = { from: [0.7, -0.7], rim: '#ffe8b0', shade: '#2a2060', edge: 0.9, depth: 0.4 },
  skin = '#f6c0a0'

/** Half above the water, half below it: at night a woman with long red hair, her back to us, holds up a silver fork and looks at a ship with lanterns and fireworks; under the surface she has a green fish's tail, and a crab pulls a long face. */
export default function outOfHerWorld(): string {
  // ---- fireworks over the ship ----
  const burst = (x: number, y: number, s: number, c: string, seed: number) => {
    const r = dice(seed)
    return (
      glow(x, y, s * 1.9, c, 0.6) +
      many(22, i => {
        const a = (i / 22) * Math.PI * 2 + r() * 0.2,
          l = s * (0.75 + r() * 0.35),
          at = (k: number) =>
            `${(x + Math.cos(a) * l * k).toFixed(1)} ${(y + Math.sin(a) * l * k + k * k * s * 0.12).toFixed(1)}`
        return (
          line(`M${at(0.3)}Q${at(0.7)} ${at(1)}`, i % 3 ? c : '#fff6d8', 2.6, 'opacity=".9"') +
          oval(x + Math.cos(a) * l * 1.06, y + Math.sin(a) * l * 1.06 + s * 0.13, 2.8, 2.8, '#fffbe8')
        )
      })
    )
  }
  const LEVEL = 306
  const night =
    sky([0, '#141a5a'], [0.3, '#3a3a9a'], [0.56, '#a85a9a']) +
    stars(6, 140, 280) +
    cloud(150, 250, 300, '#7a5ab0', '#3a3a8a', 4, 0.8) +
    burst(210, 92, 74, '#ff7aa0', 3) +
    burst(420, 60, 44, '#6ae0ff', 8) +
    burst(860, 84, 84, '#ffd04a', 5) +
    burst(560, 104, 50, '#a8ff8a', 11)
  const sail = (x: number, y: number, w: number, h: number) =>
    round(
      { ...fire, from: 250 },
      7,
      shape(
        soft(
          `${x - w / 2},${y}! ${x},${y + 5} ${x + w / 2},${y}! ${x + w * 0.62},${y + h * 0.6} ${x + w * 0.54},${y + h}! ${x},${y + h * 0.86} ${x - w * 0.54},${y + h}! ${x - w * 0.44},${y + h * 0.5}`,
        ),
        '#f4e0d0',
      ),
    )
  const ship =
    glow(710, 220, 260, '#ffb84a', 0.7) +
    line('M606 250V44M712 252V14M812 244V52M880 214L944 176', '#4a2438', 7) +
    line(
      'M606 44L540 240M712 14L640 236M712 14L790 236M812 52L930 184M812 52L760 240',
      '#6a3a4a',
      1.8,
      'opacity=".8"',
    ) +
    sail(606, 70, 74, 64) +
    sail(606, 146, 92, 70) +
    sail(712, 40, 88, 70) +
    sail(712, 122, 110, 84) +
    sail(812, 78, 74, 62) +
    sail(812, 150, 92, 66) +
    shape(
      'M606 44q22-10 40 2q-20 6-40 14ZM712 14q24-10 44 2q-22 8-44 14ZM812 52q22-10 40 2q-20 6-40 14Z',
      '#e8483f',
    ) +
    round(
      fire,
      8,
      shape(
        soft('520,214! 556,232 640,246 780,246 880,216! 906,214! 880,270 850,330! 560,330! 528,276'),
        '#7a3f3a',
      ),
    ) +
    line('M526 226Q700 270 898 220M534 262Q700 292 880 262', '#ffc85a', 4) +
    many(9, i => rect(566 + i * 33, 268 + Math.sin(i * 0.4) * 3, 15, 15, '#ffe88a', 'rx="3"')) +
    many(
      8,
      i =>
        glow(548 + i * 48, 222 + Math.sin((i / 7) * 3.1) * 14, 24, '#ffdf7a', 0.9) +
        oval(548 + i * 48, 222 + Math.sin((i / 7) * 3.1) * 14, 5, 6, '#fffbd8'),
    )

  // ---- below the surface ----
  const wave = (up: number) =>
      `M-10 ${LEVEL + 4 - up}Q80 ${LEVEL - 14 - up} 170 ${LEVEL + 4 - up}T350 ${LEVEL + 6 - up}T530 ${LEVEL + 2 - up}T710 ${LEVEL + 6 - up}T890 ${LEVEL + 2 - up}T1070 ${LEVEL - up}V560H-10Z`,
    deep =
      shape(wave(0), linear(0, LEVEL, 0, H, [0, '#2f9ab8'], [0.45, '#1a5a94'], [1, '#10285c'])) +
      clip(
        wave(0),
        many(7, i =>
          shape(
            `M${120 + i * 120} ${LEVEL - 10}L${200 + i * 120} ${LEVEL - 10}L${90 + i * 150} 560L${10 + i * 150} 560Z`,
            '#b8fff0',
            'opacity=".09"',
          ),
        ),
        shape(
          soft('-20,470! 90,430 180,452 260,500 380,530 560,520 720,536 860,490 980,470! 980,560! -20,560!'),
          linear(0, 430, 0, H, [0, '#2a5a8a'], [1, '#141f54']),
        ),
        many(9, i =>
          shape(
            ribbon(
              points(
                `${640 + i * 34},550 ${650 + i * 34 + (i % 3) * 8},500 ${636 + i * 36},${440 + (i % 4) * 16}`,
              ),
              [12, 9, 1],
              9,
            ),
            i % 2 ? '#2f8a7a' : '#1f6a74',
          ),
        ),
      )

  // ---- the tail ----
  const way = points('392,390 398,450 452,494 560,500 660,462 730,396'),
    tail = ribbon(way, [104, 116, 104, 74, 48, 24], 40, true),
    green = '#2fb87a'
  const fin = (at: string) =>
    round(fire, 6, shape(soft(at), '#5ae0a8')) +
    clip(
      soft(at),
      many(12, i =>
        line(
          `M728 396L${690 + i * 22} ${300 + Math.abs(i - 6) * 6}M728 396L${800 + i * 6} ${330 + i * 16}`,
          '#2a9a80',
          2,
          'opacity=".6"',
        ),
      ),
    )
  const tailArt =
    fin('722,404! 700,360 700,324 724,296! 742,326 758,350 744,392!') +
    fin('730,404! 760,372 800,356 846,366! 834,396 800,424 750,420!') +
    round(fire, 15, shape(tail, green)) +
    clip(
      tail,
      sample(way, 34)
        .map(([x, y], i) =>
          many(7, k => {
            const t = (k - 3) * 17 + (i % 2) * 8
            return line(`M${x + t - 8} ${y - 4}q8 13 16 0`, i % 2 ? '#8af0b8' : '#127a6a', 2, 'opacity=".55"')
          }),
        )
        .join(''),
    ) +
    round(
      fire,
      7,
      shape(
        soft(
          '334,388! 364,404 392,408 420,404 450,388! 470,420 440,430 420,424 392,436 364,424 344,430 316,420',
        ),
        '#5ae0a8',
      ),
    )

  // ---- her back, and the hair that the water spreads ----
  const back =
    round(
      fire,
      15,
      shape(
        soft(
          '392,226 430,238 476,250 500,280 494,330 462,350 438,376 444,414! 340,414! 346,376 322,350 290,330 284,280 308,250 354,238',
        ),
        skin,
      ),
    ) +
    round(fire, 10, limb('478,272 540,292 560,222', [46, 40, 28], skin)) +
    group(
      'translate(604 194) scale(-.62 .62)',
      grip(
        fire,
        skin,
        // She takes a fork for a comb.
        lit(
          edge,
          2,
          line('M0 96V-78', '#aeb8e4', 11),
          shape(soft('-24,-84! -14,-66 14,-66 24,-84! 24,-96! -24,-96!'), '#aeb8e4'),
          ...[-20, -7, 7, 20].map(x => line(`M${x}-92V-142`, '#aeb8e4', 7)),
        ),
      ),
    )
  const red = '#e02a1c'
  const mane =
    oval(392, 166, 60, 62, red) +
    tresses(
      red,
      [
        '386,108 342,120 324,166 334,216 310,284 254,350 200,390',
        '388,107 352,124 338,176 342,226 326,296 284,372 242,426',
        '391,106 370,134 362,190 362,240 352,314 330,390 304,448',
        '393,106 392,140 390,196 390,250 386,320 382,400 370,452',
        '395,106 414,134 420,190 420,240 430,314 442,390 450,440',
        '398,107 434,124 446,176 440,226 458,296 492,360 530,398',
        '400,108 442,120 460,166 450,216 472,284 518,330 580,348',
      ],
      { seed: 6, count: 120, width: 12, sheen: 0.24, sun: '#ffc07a', deep: '#5a0c3a', cut: 0.22, stray: 10 },
    )

  // ---- the crab on his stone ----
  const claw = (s: number) =>
    round(fire, 5, limb(`${s * 34},4 ${s * 62},-14 ${s * 66},-40`, [13, 12, 12], '#e8402c')) +
    round(
      fire,
      5,
      shape(
        soft(
          `${s * 56},-38! ${s * 46},-64 ${s * 58},-86! ${s * 66},-66 ${s * 74},-86! ${s * 92},-66 ${s * 80},-38!`,
        ),
        '#f0503a',
      ),
    )
  const crab = group(
    'translate(128 446) scale(1.04)',
    haze(0, 36, 70, 10, '#0c1440', 0.6),
    many(6, i =>
      line(
        `M${(i < 3 ? -1 : 1) * 26} 14q${(i < 3 ? -1 : 1) * (16 + (i % 3) * 6)} ${-6 + (i % 3) * 8} ${(i < 3 ? -1 : 1) * (26 + (i % 3) * 3)} ${20 - (i % 3) * 2}`,
        '#c8301f',
        7,
      ),
    ),
    claw(-1),
    claw(1),
    round(fire, 10, shape(soft('0,-26 38,-16 48,8 30,28 0,32 -30,28 -48,8 -38,-16'), '#f0503a')),
    [-1, 1]
      .map(
        s =>
          line(`M${s * 13}-18V-40`, '#e8402c', 9) +
          oval(s * 14, -46, 14, 16, '#ffffff') +
          oval(s * 14 + 5, -50, 6, 8, '#1c1030') +
          line(`M${s * 4}-66q${s * 10} -6 ${s * 20} 2`, '#8a1c1f', 4),
      )
      .join(''),
    shape(soft('-16,8 0,0 16,8 12,20 -12,20'), '#7a1428'),
    oval(0, 19, 8, 4, '#ff8a7a'),
  )
  return (
    night +
    ship +
    shape(wave(16), linear(0, LEVEL - 20, 0, LEVEL + 30, [0, '#7a5ab8'], [1, '#2a4a9a'])) +
    scatter(8, 70, r =>
      oval(
        r() * W,
        LEVEL - 12 + r() * 14,
        8 + r() * 26,
        1.6,
        ['#ffd88a', '#ff9ab8', '#a8f0ff'][Math.floor(r() * 3)]!,
        'opacity=".8"',
      ),
    ) +
    deep +
    tailArt +
    back +
    mane +
    clip(wave(0), rect(0, LEVEL - 20, W, 300, mix('#1a7ab0', '#10285c', 0.2), 'opacity=".2"')) +
    line(wave(0).replace('V560H-10Z', ''), '#e8ffff', 5, 'opacity=".85"') +
    line(wave(-7).replace('V560H-10Z', ''), '#7ae0f0', 3, 'opacity=".6"') +
    round(fire, 12, shape(soft('20,560! 30,500 70,482 130,476 190,484 226,510 240,560!'), '#3a4a8a')) +
    crab +
    fish(620, 400, 92, '#ffd42e', { tail: '#3a8ae8', flip: true, turn: 12 }) +
    scatter(4, 30, r => {
      const s = 2 + r() * 6,
        x = r() * W,
        y = LEVEL + 20 + r() * 210
      return `<circle cx="${x.toFixed()}" cy="${y.toFixed()}" r="${s.toFixed(1)}" fill="#c8ffff" fill-opacity=".18" stroke="#d8ffff" stroke-width="1.400" opacity=".7"/>`
    }) +
    rect(0, 0, W, H, radial(500, 260, 640, [0.5, '#0c0c3c', 0], [1, '#0c0c3c', 0.45])) +
    vignette(0.2, '#0c0c3c')
  )
}
