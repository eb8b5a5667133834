import {
  blur,
  dark,
  dice,
  foliage,
  light,
  line,
  linear,
  many,
  points,
  rect,
  ribbon,
  shape,
  soft,
  vignette,
} from '../kit.ts'
import { camera, type Spot, tile } from '../room.ts'
import { blend } from '../surface.ts'

const cam = camera({
  eye: [0, 55, -34],
  tilt: 55,
  shades: { front: 0.2, top: 0.1, left: -0.12, right: -0.3 },
})

/** A house with a tiled saddle roof: its middle, width, depth, height of the walls. */
const house = ([x, , z]: Spot, w: number, d: number, h: number, wall: string, roof: string) => {
  const [l, r, n, f, top] = [x - w / 2 - 0.5, x + w / 2 + 0.5, z - d / 2 - 0.5, z + d / 2 + 0.5, h + 2],
    [ridgeL, ridgeR] = [[l + 0.3, top, z] as Spot, [r - 0.3, top, z] as Spot]
  const rows = many(5, i => {
    const t = (i + 1) / 6,
      [a, b] = [cam.at(l, h + 2 * (1 - t), z + (n - z) * t), cam.at(r, h + 2 * (1 - t), z + (n - z) * t)]
    return `M${a}L${b}`
  })
  return (
    cam.box([x, 0, z], [w, h, d], wall, {
      front: on =>
        shape(on(tile(w * 0.12, 0.7, w * 0.26, 1.3) + tile(w * 0.62, 0.7, w * 0.26, 1.3)), '#5a4a78') +
        shape(on(tile(w * 0.12, 0.7, w * 0.13, 1.3)), '#ffdc90') +
        shape(on(tile(w * 0.42, 0.9, w * 0.14, h)), '#8a4a3c'),
    }) +
    shape(cam.flat([l, h, f], [r, h, f], ridgeR, ridgeL), dark(roof, 0.35)) +
    shape(cam.flat([l, h, n], [r, h, n], ridgeR, ridgeL), light(roof, 0.12)) +
    line(rows, dark(roof, 0.3), 1.4, 'opacity=".6"') +
    line(`M${cam.at(...ridgeL)}L${cam.at(...ridgeR)}`, '#ffe6b0', 2.6)
  )
}

/** A small town from above at sunset. Two shadows as long as its streets lie over the roofs: a man with his fists up, and a monster with three horns and open jaws. */
export default function twoShadowsOverTheTown(): string {
  const r = dice(66),
    ground = cam.floor(0, 0, 0),
    roofs = ['#d88a6a', '#e09a70', '#c8948a', '#d8a488', '#cc8070'],
    walls = ['#f4dcb8', '#e8c8b0', '#d8dcd0', '#f0d090']
  const lots = [40, 31, 22, 13, 4, -5, -14, -23].flatMap((z, row) =>
    Array.from({ length: 15 }, (_, i) => ({ x: (i - 7) * 8.4 + (row % 2) * 2, z, i, row })).filter(
      ({ i }) => i !== 7 && i !== 3,
    ),
  )
  const town = lots
    .sort((a, b) => b.z - a.z || Math.abs(b.x) - Math.abs(a.x))
    .map(({ x, z, i, row }) => {
      const pick = (i * 7 + row * 3) % 11
      if (pick === 4) {
        const [px, py] = cam.at(x, 1.5, z)
        return many(3, k =>
          foliage(px - 26 + k * 26, py + (k % 2) * 14, 24, 21, k % 2 ? '#e88aa0' : '#6a9a5c', i + k),
        )
      }
      return house(
        [x, 0, z],
        5.4 + r() * 1.2,
        4 + r(),
        pick === 8 ? 6 : 3,
        walls[(i + row) % 4]!,
        roofs[(i * 3 + row) % 5]!,
      )
    })
    .join('')
  // Poles with wires along the streets.
  const wires = [26.6, 8.6, -9.4]
    .map(z =>
      many(9, i => {
        const x = (i - 4) * 12,
          [a, b, c] = [cam.at(x, 0, z), cam.at(x, 6, z), cam.at(x + 12, 6, z)]
        return (
          line(`M${a}L${b}M${b[0] - 7} ${b[1] + 4}h14`, '#4a3450', 3) +
          line(`M${b}Q${(b[0] + c[0]) / 2} ${b[1] + 9} ${c}`, '#4a3450', 1.2)
        )
      }),
    )
    .join('')

  // ---- the shadows, drawn on the ground in metres: their heads lie far away, their feet below the picture ----
  const limb = (at: string, widths: number[]) => ribbon(points(at), widths, 14, true),
    hero = [
      soft('-16.4,-25 -15.500,-28 -13,-29 -10.500,-28 -9.600,-25 -10.600,-21.500 -13,-20 -15.400,-21.500'),
      limb('-13,-23 -13,-17', [4.6, 6]),
      soft('-21.500,-17 -17,-19 -9,-19 -4.500,-17 -6.500,-9 -8.500,-2 -8,1 -18,1 -17.500,-2 -19.500,-9'),
      // Both fists are up.
      limb('-19.500,-16 -26.500,-13.500 -26.500,-21', [5.2, 5, 3.8]),
      limb('-6.500,-16 0.500,-13.500 1.500,-21', [5.2, 5, 3.8]),
      soft('-29.500,-24.500 -26.500,-26 -23.800,-24.500 -23.800,-21 -26.500,-19.500 -29.200,-21'),
      soft('-1.200,-24.500 1.600,-26 4.400,-24.500 4.400,-21 1.600,-19.500 -1,-21'),
      limb('-15.500,-1 -20,10 -22,24', [7, 6.6, 5]),
      limb('-10.500,-1 -6.500,10 -5,24', [7, 6.6, 5]),
    ],
    monster = [
      // A belly, a neck like a swan's, jaws wide open, three horns, a comb of spikes down the back, small claws, a tail.
      soft('21,-10 28,-11 33,-4 36,8 36,24! 17,24! 16,8 17,-3'),
      limb('25,-6 24,-16 19,-23', [13, 8, 7]),
      'M23-27L15-29.500L6-27.500L5-24L13-23.500L15-21.500L9-18L10-15.500L18-17L24-20Z',
      'M14-28L11-34L18-28ZM18-28L18.500-35L22-27ZM21.500-26.500L27-32L24.500-23Z',
      'M25-22L31-22L27-17ZM27-17L34-16L30-11ZM29-12L38-9L33-5ZM32-6L41-1L35 3Z',
      limb('20,-4 13,-5 10,-10', [4.6, 4, 2.6]),
      'M8-9.500L6-14L9-11.500L10-15L11.500-11.500L14-13L12-8.500Z',
    ],
    shadow = (parts: string[]) => many(parts.length, i => shape(ground(parts[i]!), '#4a2c80'))
  return (
    rect(0, 0, 960, 540, linear(0, 0, 0, 540, [0, '#d8947a'], [1, '#eab07c'])) +
    // Streets with a white line, and a few cars that have stopped.
    shape(
      many(9, i => ground(tile(-70, -36.5 + i * 9, 140, 2.4))),
      '#a87a84',
    ) +
    shape(
      many(3, i => ground(tile([-33.5, 0, 35][i]! - 1.6, -60, 3.6, 120))),
      '#a87a84',
    ) +
    line(
      many(9, i => ground(`M-70 ${-35.3 + i * 9}H70`)),
      '#ffe6c0',
      1.4,
      'stroke-dasharray="9 10"',
    ) +
    town +
    wires +
    many(7, i =>
      cam.box(
        [-26 + i * 9.3, 0, [17.5, -0.5, 8.5][i % 3]!],
        [3, 1.2, 1.5],
        ['#e8e0d0', '#d84a3c', '#3c8aa0'][i % 3]!,
      ),
    ) +
    blend('multiply', 0.94, blur(1.2, shadow(hero) + shadow(monster))) +
    blend('soft-light', 0.4, rect(0, 0, 960, 540, linear(0, 540, 0, 0, [0, '#ffd070'], [1, '#d85a7a']))) +
    vignette(0.35, '#3c1c4a')
  )
}
