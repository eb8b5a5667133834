import type { Lamp } from '../actors.ts'
import { figure } from '../figure.ts'
import { dark, dice, glow, light, line, linear, many, mix, oval, rect, shape, vignette, W } from '../kit.ts'
import { camera, type Sheet, tile } from '../room.ts'

/** Four people and a man in a turquoise shirt stand on a meadow of cubes and gape at a pink ram made of blocks under a square sun. */
export default function squareSheep(): string {
  const r = dice(187),
    view = camera({
      eye: [0.4, 2.6, 0],
      tilt: 7,
      zoom: 1.05,
      shades: { top: 0.2, front: 0, left: 0.08, right: -0.22 },
    }),
    lamp: Lamp = { from: [-0.7, -0.7], rim: '#fff6b8', shade: '#1c2a5a', depth: 0.45 }
  // Every face of a cube is a mosaic of 6 x 6 squares in shades of its colour.
  const grain =
    (c: string, seed: number, w = 1, h = 1) =>
    (on: Sheet) => {
      const q = dice(seed),
        n = 6
      const groups = [dark(c, 0.16), light(c, 0.2), dark(c, 0.3)]
      const paths = groups.map(() => '')
      for (let i = 0; i < n * w * Math.floor(n * h); i++) {
        const k = Math.floor(q() * 6)
        if (k < 3) paths[k] += tile((i % (n * w)) / n, Math.floor(i / (n * w)) / n, 1 / n, 1 / n)
      }
      return paths.map((d, k) => shape(on(d), groups[k]!, 'opacity=".6"')).join('')
    }
  const green = '#6ac044',
    soil = '#a8704a'
  /** A block of the ground: grass on top that hangs a little over brown soil. */
  const block = (x: number, y: number, z: number, seed: number) =>
    view.box([x, y - 1, z], [1, 1, 1], soil, {
      front: on =>
        grain(soil, seed)(on) +
        shape(on('M0 0H1V0.2H0.83V0.34H0.66V0.2H0.5V0.3H0.33V0.17H0.17V0.36H0Z'), green),
      left: on =>
        grain(soil, seed + 1)(on) + shape(on('M0 0H1V0.2H0.66V0.34H0.5V0.2H0.17V0.3H0Z'), light(green, 0.1)),
      right: on =>
        grain(soil, seed + 2)(on) + shape(on('M0 0H1V0.2H0.66V0.34H0.5V0.2H0.17V0.3H0Z'), dark(green, 0.2)),
      top: on => shape(on('M0 0H1V1H0Z'), light(green, 0.12)) + grain(green, seed + 3)(on),
    })
  const height = (x: number, z: number) =>
    Math.max(
      0,
      Math.round(
        Math.max(Math.abs(x - 0.5) - 5.6, 0) * 0.5 +
          Math.max(z - 13, 0) * 0.3 -
          ((x * 7 + z * 3) % 3 === 0 ? 0.6 : 0),
      ),
    )
  let land = ''
  for (let z = 20; z >= 2; z--) {
    const xs = Array.from(
      { length: 2 * Math.ceil(z * 0.62 + 3) + 1 },
      (_, i) => i - Math.ceil(z * 0.62 + 3),
    ).sort((a, b) => Math.abs(b - 0.4) - Math.abs(a - 0.4))
    for (const x of xs) land += block(x, height(x, z), z, x * 97 + z * 13 + 4000)
    if (z === 17) land += tree(-7, 17, 3) + tree(6, 17, 5)
    if (z === 12) land += tree(-6, 12, 7)
  }
  function tree(x: number, z: number, seed: number): string {
    const y = height(x, z),
      leaf = '#2f8a3f'
    const cube = (a: number, b: number, c: number, s: number) =>
      view.box([x + a, y + b, z + c], [s, 1, s], leaf, {
        front: grain(leaf, seed + b, s),
        top: grain(light(leaf, 0.2), seed + b + 2, s, s),
        left: grain(leaf, seed + b + 4, s),
        right: grain(dark(leaf, 0.2), seed + b + 6, s),
      })
    return (
      view.box([x, y, z], [0.8, 3, 0.8], '#7a5234', { front: grain('#7a5234', seed, 1, 3) }) +
      cube(0, 2.4, 0, 3) +
      cube(0, 3.4, 0, 3) +
      cube(0, 4.4, 0, 1.6)
    )
  }
  // ---- the sheep: wool in blocks, a face of squares, legs like table legs ----
  const wool = '#ff9ac4',
    skin = '#f4c8a8',
    sz = 8.4,
    sx = 0.5
  const leg = (x: number, z: number) =>
    view.box([sx + x, 0, sz + z], [0.42, 0.9, 0.42], '#f0b8a8', {
      front: on => shape(on('M0 0.62H0.42V0.9H0Z'), '#5a4458'),
    })
  const sheep =
    oval(...(view.at(sx, 0, sz).slice(0, 2) as [number, number]), 190, 26, '#1c4a30', 'opacity=".5"') +
    leg(-0.62, 0.9) +
    leg(0.62, 0.9) +
    view.box([sx, 0.8, sz + 0.25], [2, 1.6, 2.5], wool, {
      front: grain(wool, 5, 2, 1.6),
      top: grain(light(wool, 0.2), 6, 2, 2.5),
      left: grain(wool, 7, 2.5, 1.6),
      right: grain(dark(wool, 0.2), 8, 2.5, 1.6),
    }) +
    leg(-0.62, -0.7) +
    leg(0.62, -0.7) +
    view.box([sx, 1.62, sz - 1.5], [1.36, 1.3, 1.1], wool, {
      front: on =>
        grain(wool, 11, 1, 1)(on) +
        shape(on(tile(0.2, 0.56, 0.96, 0.74)), skin) +
        // A fringe hangs over small dark eyes; it chews on a flower.
        shape(on(tile(0.3, 0.62, 0.17, 0.17) + tile(0.89, 0.62, 0.17, 0.17)), '#2c1c3c') +
        shape(on(tile(0.3, 0.62, 0.07, 0.07) + tile(0.89, 0.62, 0.07, 0.07)), '#ffffff') +
        shape(
          on('M0.1 0.3H1.26V0.6H1.08V0.74H0.92V0.56H0.78V0.68H0.62V0.56H0.46V0.72H0.28V0.6H0.1Z'),
          light(wool, 0.25),
        ) +
        shape(on(tile(0.5, 0.88, 0.36, 0.16)), '#e87c94') +
        shape(on(tile(0.56, 0.92, 0.06, 0.08) + tile(0.74, 0.92, 0.06, 0.08)), '#7a2c4c') +
        shape(on(tile(0.44, 1.12, 0.6, 0.07)), '#3c8a3c') +
        shape(on(tile(1.0, 1.02, 0.24, 0.24)), '#ffd03a') +
        shape(on(tile(1.07, 1.09, 0.1, 0.1)), '#e8702c'),
      top: grain(light(wool, 0.2), 12),
      left: grain(wool, 13),
      right: grain(dark(wool, 0.2), 14),
    }) +
    // Horns of three blocks each.
    [-1, 1]
      .map(
        s =>
          view.box([sx + s * 0.86, 2.42, sz - 1.5], [0.36, 0.36, 0.5], '#d8b078') +
          view.box([sx + s * 1.16, 2.1, sz - 1.55], [0.32, 0.5, 0.4], '#c89c64') +
          view.box([sx + s * 1.1, 1.86, sz - 1.7], [0.24, 0.26, 0.34], '#b88850'),
      )
      .join('')
  // ---- the five, from behind, round heads and soft edges in a world of corners ----
  const shadow = (x: number, z: number) => {
    const [px, py] = view.at(x, 0, z),
      k = view.size(x, 0, z)
    return oval(px + k * 0.2, py, k * 0.42, k * 0.1, '#12402c', 'opacity=".55"')
  }
  type Who = [
    x: number,
    z: number,
    h: number,
    top: string,
    legs: string,
    hair: string,
    style: 'short' | 'long' | 'curls' | 'bob' | 'tail',
    arms: [number, number][],
    bulk: number,
  ]
  const crew: Who[] = [
    [
      -1.86,
      4.9,
      1.86,
      '#e86a9a',
      '#3a3a6a',
      '#8a5a3a',
      'long',
      [
        [-16, -30],
        [20, 44],
      ],
      1.3,
    ],
    [
      -1.24,
      4.5,
      1.6,
      '#f0c04a',
      '#5a6a94',
      '#3a2430',
      'curls',
      [
        [-30, -142],
        [30, 142],
      ],
      0.96,
    ],
    [
      1.72,
      4.5,
      1.52,
      '#e8503f',
      '#4a5a8a',
      '#c88a4a',
      'short',
      [
        [-20, -8],
        [24, 60],
      ],
      0.94,
    ],
    [
      2.42,
      4.9,
      1.72,
      '#8a6ad0',
      '#3c3f5e',
      '#2a1a2c',
      'curls',
      [
        [-26, 140],
        [26, -140],
      ],
      1.16,
    ],
  ]
  const people = crew
    .map(
      ([x, z, h, top, legs, hair, style, arms, bulk]) =>
        shadow(x, z) +
        figure(
          ...view.foot(x, z, h),
          {
            arms: arms as [[number, number], [number, number]],
            legs: [
              [-6, -3],
              [7, 3],
            ],
          },
          {
            view: 'back',
            lamp,
            top,
            legs,
            hair,
            style,
            bulk,
            shoes: '#f4f0f8',
            chest: line('M0 8V30', dark(top, 0.3), 0.6),
          },
        ),
    )
    .join('')
  const guide = (() => {
    const [x, z] = [-0.66, 5.1]
    return (
      shadow(x, z) +
      figure(
        ...view.foot(x, z, 1.84),
        {
          arms: [
            [-24, -10],
            [112, 128],
          ],
          legs: [
            [-8, -4],
            [9, 4],
          ],
        },
        {
          view: 'back',
          lamp,
          top: '#1fb8b8',
          sleeves: 'short',
          legs: '#3f4a9a',
          hair: '#4a3028',
          style: 'short',
          bulk: 1.32,
          shoes: '#5a5a6a',
        },
      )
    )
  })()
  const blocky = (x: number, y: number, s: number, cells: string) =>
    cells
      .split('/')
      .map((row, j) =>
        [...row]
          .map((c, i) =>
            c === '1'
              ? rect(x + i * s, y + j * s * 0.6, s + 0.5, s * 0.6 + 0.5, '#ffffff') +
                (j === cells.split('/').length - 1
                  ? rect(x + i * s, y + j * s * 0.6 + s * 0.45, s + 0.5, s * 0.18, '#cfe4f8')
                  : '')
              : '',
          )
          .join(''),
      )
      .join('')
  return (
    rect(0, 0, W, 540, linear(0, 0, 0, 300, [0, '#3f8af0'], [0.6, '#8ad0ff'], [1, '#e4f8ff'])) +
    glow(214, 92, 260, '#fff6b0', 0.9) +
    rect(170, 48, 88, 88, '#fff0a0') +
    rect(182, 60, 64, 64, '#fffde0') +
    blocky(420, 46, 34, '0011100/0111110/1111111') +
    blocky(700, 84, 28, '00110/01111/11111') +
    blocky(44, 168, 26, '0110/1111') +
    many(12, i => rect(i * 86 - 20, 196 - ((i * 43) % 60), 88, 160, mix('#8ac4b8', '#a8d8d8', r()))) +
    land +
    sheep +
    people +
    guide +
    vignette(0.3, '#12305a')
  )
}
