import { type Lamp, lit } from '../actors.ts'
import {
  beam,
  blur,
  dice,
  glow,
  group,
  line,
  linear,
  many,
  oval,
  rect,
  shape,
  soft,
  vignette,
} from '../kit.ts'
import { both } from '../props.ts'
import { camera, disc, joints, tile } from '../room.ts'
import { spark } from '../toon.ts'

/** Seen from behind, a young woman in crown and ermine cloak walks quite alone down an endless palace gallery, three corgis trotting at her train. */
export default function aloneInTheGallery(): string {
  const r = dice(1953),
    cam = camera({ eye: [0, 2.5, 0], tilt: 9, shades: { left: -0.15, right: 0.05 } }),
    lamp: Lamp = { from: [-0.8, -0.6], rim: '#fff6d0', shade: '#3a1434', depth: 0.5 },
    FAR = 44,
    [vx, vy] = cam.at(0, 2.6, FAR),
    left = cam.leftWall(-3.4, 5.6, 1),
    right = cam.rightWall(3.4, 5.6, FAR),
    gold = '#e8b04a',
    floor = cam.floor(0, -3.4, FAR),
    roof = cam.sheet([-3.4, 5.6, FAR], [1, 0, 0], [0, 0, -1])
  // Every four metres a tall window on the left, opposite it a mirror or a portrait.
  const bays = Array.from({ length: 10 }, (_, i) => 9 - i)
  const windowBay = (i: number) => {
    const z = 1.6 + i * 4.2,
      o = left(`M${z} 5.4V1.7C${z} .5 ${z + 2} .5 ${z + 2} 1.7V5.4Z`)
    return (
      shape(left(`M${z - 0.5} 5.5V1.5C${z - 0.5} .1 ${z + 2.5} .1 ${z + 2.5} 1.5V5.5Z`), '#a8243c') +
      shape(o, linear(0, 60, 0, 360, [0, '#ffffff'], [1, '#cfe8ff'])) +
      line(
        left(`M${z + 0.66} 1V5.4M${z + 1.33} 1V5.4M${z} 2H${z + 2}M${z} 3.1H${z + 2}M${z} 4.2H${z + 2}`),
        '#d8b88a',
        2.4,
      ) +
      // Curtains drawn aside.
      shape(
        left(`M${z - 0.5} 1.2C${z} 2.8 ${z + 0.3} 3.2 ${z - 0.2} 4L${z - 0.1} 5.5H${z - 0.6}Z`),
        '#d8384c',
      ) +
      shape(
        left(`M${z + 2.5} 1.2C${z + 2} 2.8 ${z + 1.7} 3.2 ${z + 2.2} 4L${z + 2.1} 5.5H${z + 2.6}Z`),
        '#8a1430',
      ) +
      line(o, gold, 3.4)
    )
  }
  const portrait = (i: number) => {
    const z = FAR - 1 - (1.4 + i * 4.2) - 1.8,
      dark1 = ['#4a3434', '#34404a', '#4a3c2c'][i % 3]!
    return (
      shape(right(tile(z - 0.22, 0.9, 2.24, 3)), gold) +
      shape(right(tile(z, 1.12, 1.8, 2.56)), dark1) +
      shape(
        right(
          `M${z + 0.3} 3.68C${z + 0.3} 2.7 ${z + 0.7} 2.5 ${z + 0.9} 2.5C${z + 1.2} 2.5 ${z + 1.5} 2.7 ${z + 1.5} 3.68Z`,
        ),
        ['#a83a44', '#3a5a8a', '#c8a04a'][i % 3]!,
      ) +
      shape(right(disc(z + 0.9, 2.2, 0.27, 0.36)), '#e0b090') +
      line(right(`M${z - 0.1} 1H${z + 1.9}`), '#fff0b8', 2)
    )
  }
  const chandelier = (z: number) => {
    const [x, y] = cam.at(0, 4.5, z),
      k = cam.size(0, 4.5, z) / 100
    return group(
      `translate(${x} ${y}) scale(${k.toFixed(3)})`,
      line('M0-110V-40', gold, 3),
      glow(0, 0, 130, '#ffe9a8', 0.7),
      many(9, i => {
        const a = (i / 8) * Math.PI,
          px = -Math.cos(a) * 62,
          py = Math.sin(a) * 13
        return (
          line(`M0-34Q${px * 0.6} ${py + 26} ${px} ${py}`, gold, 2.4) +
          line(`M${px} ${py}v-13`, '#fffbe8', 4) +
          oval(px, py - 17, 3, 5, '#fff3b0')
        )
      }),
      many(15, i => oval(-49 + i * 7, 20 + Math.sin((i / 14) * Math.PI) * 22, 2.4, 4, '#eaf6ff')),
    )
  }
  // A corgi from behind: big ears, a white seat, hardly any legs.
  const corgi = (x: number, z: number, seed: number, head: number) => {
    const [px, py] = cam.at(x, 0, z),
      k = cam.size(x, 0.2, z) / 100,
      fox = ['#e88a3a', '#d8742c', '#f09a4a'][seed % 3]!
    return (
      blur(6, oval(px + 10, py, 24 * k, 6 * k, '#3a0c24', 'opacity=".6"')) +
      group(
        `translate(${px} ${py}) scale(${(k * 1.25).toFixed(3)})`,
        line('M-8-8L-9-1M9-8L11-2M-5-10L-4-3M5-10L4-2', '#fff6ea', 5),
        lit(
          lamp,
          1,
          group(
            `translate(${head * 9} -34)`,
            shape('M-11 0L-13-17L-2-8ZM11 0L13-17L2-8Z', fox),
            oval(0, 0, 11.6, 10.6, fox),
          ),
        ),
        group(
          `translate(${head * 9} -34)`,
          shape('M-10-4L-11-13L-4-7ZM10-4L11-13L4-7Z', '#6a3020', 'opacity=".5"'),
        ),
        lit(lamp, 1, oval(0, -19, 14.6, 15, fox)),
        shape(soft('-11,-13 -9,-21 -3,-20 0,-15 3,-20 9,-21 11,-13 7,-5 0,-4 -7,-5'), '#fff8ee'),
        oval(0, -24, 3.4, 3, fox),
      )
    )
  }
  const [qx, qy] = cam.at(0, 0, 6.7),
    s = cam.size(0, 1, 6.7) / 100
  // Feet at 0, 0, in centimetres; the train runs on towards us.
  const queen = group(
    `translate(${qx} ${qy}) scale(${(s * 1.12).toFixed(3)})`,
    blur(7, shape(soft('-40,-6 40,-6 88,50 96,96 -96,96 -88,50'), '#3a0418', 'opacity=".55"')),
    lit(lamp, 1.3, shape(both('0,-140 18,-139 27,-132 31,-100 33,-50 46,-4 70,40 78,84! 0,92'), '#fffaf2')),
    many(44, i => {
      const t = i / 22,
        row = Math.floor(t),
        u = t - row,
        w = 31 + Math.max(0, u * 150 - 84) * 0.62
      return group(
        `translate(${(row ? 1 : -1) * (w - 4.4)} ${-124 + u * 204})`,
        shape('M-1.5 0L0 5.4L1.5 0Z', '#2a1420'),
      )
    }),
    many(9, i => shape(`M${-64 + i * 16} 78l1.6 6l1.6-6Z`, '#2a1420')),
    // Velvet between the borders of fur, heavy folds.
    shape(
      both('0,-118 17,-117 23,-96 25,-50 36,-2 58,40 65,74! 0,80'),
      linear(-50, 0, 60, 0, [0, '#c83a6a'], [0.35, '#8a1444'], [0.7, '#5a0c38'], [1, '#3a0828']),
    ),
    line('M0-112V78M-9-110Q-12-40-20 0L-34 76M9-110Q12-40 20 0L34 76', '#3a0828', 1.8, 'opacity=".6"'),
    line('M-14-112Q-18-50-26-4L-46 70', '#ff9ab0', 1.6, 'opacity=".6"'),
    // Shoulder cape of ermine.
    lit(lamp, 1, shape(both('0,-146 10,-145 25,-136 31,-122 28,-106 0,-101'), '#fffaf2')),
    many(15, i =>
      shape(`M${-22 + (i % 8) * 6.2 + (i > 7 ? 3 : 0)} ${i > 7 ? -117 : -128}l1.3 5l1.3-5Z`, '#2a1420'),
    ),
    lit(
      lamp,
      0.8,
      shape(soft('-4.6,-156! 4.6,-156! 5.4,-142! -5.4,-142!'), '#f0c4a4'),
      shape(both('0,-178 8,-176 11,-166 10,-154 4,-149 0,-149'), '#3a241c'),
    ),
    line('M-7-160Q0-155 7-160M-6-154Q0-150 6-154', '#6a4434', 1),
    // The crown: a band of ermine, four arches, an orb.
    glow(0, -184, 44, '#fff0a8', 0.8),
    lit(
      lamp,
      0.8,
      shape(soft('-10,-175 -11,-186 -6,-192 0,-189 6,-192 11,-186 10,-175'), '#6a2a9a'),
      shape('M-11.6-178H11.6L11-172H-11Z', '#ffd25a'),
    ),
    line('M-11-178Q-12-193 0-192Q12-193 11-178M0-178V-192', '#ffd25a', 2.4),
    many(5, i => oval(-9 + i * 4.5, -175, 1.3, 1.3, ['#ff4a6a', '#4ad0ff', '#ffffff'][i % 3]!)),
    many(9, i => oval(-11 + i * 2.75, -180 - Math.sin((i / 8) * Math.PI) * 12, 0.9, 0.9, '#ffffff')),
    oval(0, -195, 2.4, 2.4, '#ffe08a'),
    line('M0-203V-197M-2.6-200H2.6', '#ffe08a', 1.6),
    spark(-8, -186, 9),
  )
  return (
    rect(0, 0, 960, 540, '#e8c8a0') +
    shape(roof(tile(0, 0, 6.8, FAR)), linear(0, 0, 0, vy, [0, '#b8845a'], [1, '#fff0d0'])) +
    line(roof(joints(0.3, 0, 6.2, FAR, 1.55, 2.1)), gold, 3.2) +
    many(28, i =>
      shape(
        roof(disc(1.08 + (i % 4) * 1.55, FAR - 1.05 - Math.floor(i / 4) * 2.1 - 2.1, 0.34)),
        '#fff3d0',
        'opacity=".8"',
      ),
    ) +
    shape(left(tile(0, 0, FAR, 5.6)), linear(0, 0, vx, 0, [0, '#c8925a'], [1, '#fff0d4'])) +
    shape(right(tile(0, 0, FAR, 5.6)), linear(vx, 0, 960, 0, [0, '#fff0d4'], [1, '#b8804a'])) +
    many(
      11,
      i =>
        line(left(`M${0.9 + i * 4.2} 0V5.6`) + right(`M${FAR - 0.9 - i * 4.2} 0V5.6`), '#fff0c0', 5) +
        line(left(`M${1.06 + i * 4.2} 0V5.6`) + right(`M${FAR - 0.74 - i * 4.2} 0V5.6`), '#a8703a', 2.4),
    ) +
    line(left(`M0 .34H${FAR}M0 4.9H${FAR}`) + right(`M0 .34H${FAR}M0 4.9H${FAR}`), gold, 5) +
    shape(
      floor(tile(0, 0, 6.8, FAR)),
      linear(0, vy, 0, 540, [0, '#ffe9c8'], [0.4, '#d89a5a'], [1, '#7a4430']),
    ) +
    line(floor(joints(0, 0, 6.8, FAR, 0.85, 0.85)), '#8a5434', 1.4, 'opacity=".5"') +
    shape(
      floor(tile(1.9, 0, 3, FAR)),
      linear(0, vy, 0, 540, [0, '#ff9a8a'], [0.3, '#d8283c'], [1, '#9a1230']),
    ) +
    line(floor(`M2.06 0V${FAR}M4.74 0V${FAR}`), '#ffd25a', 4) +
    bays.map(i => windowBay(i) + portrait(i)).join('') +
    glow(vx, vy, 150, '#fffbe8', 1) +
    // Bars of daylight lie across floor and carpet.
    many(8, i => {
      const z = 1.5 + i * 4.2
      return shape(
        cam.flat([-3.4, 0.01, z + 0.3], [-3.4, 0.01, z + 2], [2.2, 0.01, z + 3.2], [2.2, 0.01, z + 1.5]),
        '#fffbe0',
        'opacity=".36"',
      )
    }) +
    many(4, i =>
      beam(
        [90 + i * 92, 90 + i * 46],
        [460 + i * 34, 520 - i * 60],
        60 - i * 12,
        120 - i * 22,
        '#fffbe0',
        0.3,
        9,
      ),
    ) +
    [34, 25, 16.5].map(chandelier).join('') +
    corgi(-1.15, 7.9, 0, -0.2) +
    queen +
    corgi(1.14, 6.5, 1, 0.3) +
    corgi(-1.2, 5.75, 2, 0.5) +
    many(60, () => oval(r() * 620, 60 + r() * 400, 1.4, 1.4, '#ffffff', 'opacity=".7"')) +
    vignette(0.42, '#2c0c1c')
  )
}
