import { sample } from '../../people/draw.ts'
import { type Lamp, lit, pose } from '../actors.ts'
import { figure } from '../figure.ts'
import {
  beam,
  dark,
  dice,
  glow,
  group,
  light,
  line,
  linear,
  many,
  oval,
  type Pt,
  points,
  rect,
  ribbon,
  shape,
  soft,
  vignette,
} from '../kit.ts'
import { camera, joints, tile } from '../room.ts'

/** A marble hall at night: the skeleton of a tyrannosaur bows like a dog that wants to play, a rib laid at the feet of a watchman with a torch. */
export default function playfulBones(): string {
  const r = dice(142),
    view = camera({ eye: [0, 1.5, 0] }),
    floor = view.floor(0, -8, 16),
    back = view.wall(16, 9, -8),
    torch: Lamp = { from: [-0.92, -0.1], rim: '#fffbd0', shade: '#0a2a3c', depth: 0.6, edge: 0.95 },
    bone = '#ecdcb4',
    stone = '#3f7a82'
  const piece = (d: string, size = 2.4) => lit(torch, size, shape(soft(d), bone))
  const limb = (d: string, w: number) => {
    const p = points(d),
      [a, b] = [p[0]!, p.at(-1)!]
    return lit(
      torch,
      2,
      shape(ribbon(p, [w, w * 0.62, w * 0.9], 10), bone),
      oval(a[0], a[1], w * 0.72, w * 0.62, bone),
      oval(b[0], b[1], w * 0.62, w * 0.55, bone),
    )
  }
  const spine: Pt[] = [
    [428, 330],
    [474, 300],
    [540, 256],
    [620, 196],
    [690, 168],
    [760, 148],
    [820, 96],
    [884, 72],
  ]
  const vertebrae = sample(spine, 42)
    .map(([x, y], i, all) => {
      const [nx, ny] = all[Math.min(41, i + 1)]!,
        a = (Math.atan2(ny - y, nx - x) * 180) / Math.PI,
        s = i < 8 ? 10 + i * 0.3 : i < 24 ? 13 : 13 - (i - 24) * 0.56
      return group(
        `translate(${x} ${y}) rotate(${a})`,
        shape(
          soft(
            `${-s * 0.5},${-s * 0.6} 0,${-s * 1.9}! ${s * 0.5},${-s * 0.6} ${s * 0.5},${s * 0.6} 0,${s * 0.8} ${-s * 0.5},${s * 0.6}`,
          ),
          bone,
        ),
      )
    })
    .join('')
  const ribs = many(9, i => {
    const [x, y] = sample(spine.slice(1, 4), 9)[i]!,
      l = 62 + Math.sin((i / 8) * 3.14) * 44
    return lit(
      torch,
      1.4,
      shape(
        ribbon(
          [
            [x, y],
            [x + 20, y + l * 0.45],
            [x + 2, y + l],
            [x - 16, y + l * 1.1],
          ],
          [8, 8, 6, 3],
          12,
        ),
        bone,
      ),
    )
  })
  const hind = (dx: number, c: number) =>
    group(
      `translate(${dx} 0)`,
      limb('648,206 604,272 650,330', 25 - c),
      limb('650,330 706,384', 19 - c),
      limb('706,384 672,440', 16 - c),
      many(3, i => limb(`672,442 ${640 - i * 5 + i * 18},${460 - i * 2}`, 10 - c * 0.5)),
    )
  const skull =
    // Upper jaw, lower jaw, teeth: wide open in a happy pant.
    piece('432,312 430,270 392,244 330,250 276,268 250,292 256,314! 300,318 350,326 400,344', 3) +
    shape(soft('392,278 404,266 416,280 408,300 394,296'), '#0e3448') +
    shape(soft('340,268 366,262 372,282 350,292'), '#0e3448') +
    oval(282, 280, 8, 5, '#0e3448') +
    lit(
      torch,
      3,
      shape(soft('420,336 400,352 350,352 296,350 270,366! 292,388 352,392 410,376 436,346'), bone),
    ) +
    many(10, i =>
      shape(`M${260 + i * 13} ${312 + i * 2}l5 ${20 - (i % 2) * 6}l7-${17 - (i % 2) * 6}Z`, '#fffbe8'),
    ) +
    many(8, i =>
      shape(`M${280 + i * 13} ${356 - i * 0.6}l5-${15 - (i % 2) * 5}l6 ${15 - (i % 2) * 5}Z`, '#fffbe8'),
    ) +
    glow(404, 283, 12, '#ffe08a', 0.9)
  const pillar = (x: number, z: number) => {
    const [px, py] = view.at(x, 0, z) as Pt,
      k = view.size(x, 1, z),
      w = 0.62 * k
    return (
      rect(
        px - w / 2,
        -10,
        w,
        py + 10,
        linear(px - w / 2, 0, px + w / 2, 0, [0, light(stone, 0.3)], [0.4, stone], [1, dark(stone, 0.6)]),
      ) +
      many(5, i =>
        line(
          `M${px - w * 0.36 + i * w * 0.18} 0V${py - 0.3 * k}`,
          dark(stone, 0.35),
          k * 0.02,
          'opacity=".6"',
        ),
      ) +
      rect(
        px - w * 0.66,
        py - 0.3 * k,
        w * 1.32,
        0.3 * k,
        linear(px - w, 0, px + w, 0, [0, light(stone, 0.4)], [1, dark(stone, 0.5)]),
      )
    )
  }
  const guard = figure(136, 488, 300, pose(-4, [-16, 8], [50, 82], [-10, -6], [16, 4]), {
    view: 'side',
    lamp: { from: [0.8, -0.5], rim: '#fff0b0', shade: '#081c30', depth: 0.6 },
    skin: '#e8b088',
    hair: '#4a3028',
    style: 'curls',
    mood: 'shock',
    top: '#34488c',
    legs: '#26345e',
    shoes: '#141a30',
    chest:
      line('M-5 28H6', '#141a30', 1.8) +
      oval(4.4, 9, 1.3, 1.6, '#ffd25a') +
      shape('M2 0L5.4 1.4L5 12L3.4 6Z', '#c8d8f0'),
    hat:
      shape(soft('-7,-4 -6.6,-9.4 0,-12.6 5.4,-10.4 5.6,-5.6'), '#26345e') +
      shape(soft('2,-6.4! 6,-6.2 10.6,-3.4! 5,-4'), '#10162c') +
      oval(4, -8.4, 1.2, 1.2, '#ffd25a'),
    hold: [undefined, shape('M-3-1.6H6L9-3V3L6 1.6H-3Z', '#2c3450') + oval(9, 0, 1.2, 3, '#fffbe0')],
  })
  return (
    shape(back('M-4 -3H20V9H-4Z'), linear(0, 0, 0, 360, [0, '#0c3848'], [1, '#2a6a74'])) +
    // Tall windows let the moon in.
    many(5, i => {
      const x = 2.1 + i * 2.7
      return (
        shape(
          back(`M${x} 7.2V2.6C${x} 1.2 ${x + 1.5} 1.2 ${x + 1.5} 2.6V7.2Z`),
          linear(0, 60, 0, 300, [0, '#c8f4f0'], [1, '#5cb0b8']),
        ) +
        line(
          back(`M${x + 0.75} 1.6V7.2M${x} 3.4H${x + 1.5}M${x} 4.7H${x + 1.5}M${x} 6H${x + 1.5}`),
          '#14485a',
          3,
        )
      )
    }) +
    glow(480, 170, 380, '#a8f0e8', 0.35) +
    shape(floor('M-6 0H22V16H-6Z'), linear(0, 340, 0, 540, [0, '#4a949a'], [1, '#14404e'])) +
    many(80, i => {
      const x = (i % 10) * 1.6,
        y = Math.floor(i / 10) * 1.6 + 2
      return (i + Math.floor(i / 10)) % 2 ? shape(floor(tile(x, y, 1.6, 1.6)), '#0e3444', 'opacity=".5"') : ''
    }) +
    line(floor(joints(0, 2, 16, 12.8, 1.6, 1.6)), '#8ad8d4', 1, 'opacity=".35"') +
    many(4, i => beam([300 + i * 120, 190], [200 + i * 190, 530], 30, 120, '#c8fff4', 0.16, 9)) +
    [13, 9.6, 7].map(z => pillar(-4.1, z) + pillar(4.3, z)).join('') +
    // The empty pedestal it has climbed down from.
    view.box([1.5, 0, 10.5], [4.2, 0.5, 1.6], '#4f8a90', {
      front: on => shape(on(tile(1.6, 0.14, 1, 0.2)), '#ffd27a'),
    }) +
    beam([218, 326], [760, 300], 22, 460, '#fff6b8', 0.75, 8) +
    oval(610, 470, 250, 17, '#061c2c', 'opacity=".6"') +
    oval(330, 488, 150, 12, '#061c2c', 'opacity=".55"') +
    group(
      'translate(56 24) scale(.95)',
      hind(46, 4),
      lit(torch, 2, vertebrae),
      ribs,
      limb('620,182 690,190 664,240', 22),
      hind(0, 0),
      // Tiny forelegs down on the floor, like a dog that bows.
      limb('500,336 470,392 486,430', 12),
      limb('486,430 462,462', 9),
      limb('524,326 520,388 544,424', 12),
      limb('544,424 522,464', 9),
      skull,
      line(
        'M800 40Q832 24 852 22M792 66Q810 50 816 48M900 112Q918 108 926 96M888 134Q912 136 930 124',
        '#fffbe0',
        3.4,
        'opacity=".75"',
      ),
    ) +
    // The rib it has brought.
    oval(286, 500, 66, 6, '#061c2c', 'opacity=".6"') +
    lit(
      torch,
      1.6,
      shape(ribbon(points('222,484 266,504 314,500 350,476'), [13, 12, 11, 7], 14, true), '#fff3cc'),
    ) +
    guard +
    glow(224, 328, 60, '#fffbe0', 0.95) +
    many(50, () => {
      const t = r(),
        s = 0.8 + r() * 1.6
      return oval(230 + t * 520, 318 + (r() - 0.5) * 380 * t, s, s, '#fffbe0', 'opacity=".8"')
    }) +
    vignette(0.6, '#04141f')
  )
}
