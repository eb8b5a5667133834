import { type Lamp, lit, pose } from '../actors.ts'
import { face } from '../faces.ts'
import { figure } from '../figure.ts'
import {
  beam,
  blur,
  dark,
  dice,
  glow,
  group,
  light,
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
  soft,
  vignette,
  W,
} from '../kit.ts'
import { camera, joints } from '../room.ts'

/** At floor level in a prison corridor a mouse rolls a striped cotton reel over worn green tiles; behind bars a giant smiles on his small bunk. */
export default function mouseWithReel(): string {
  const r = dice(178),
    view = camera({ eye: [0, 0.52, 0], tilt: -2 }),
    lamp: Lamp = { from: [0.2, -0.95], rim: '#ffeeb0', shade: '#0c2432', depth: 0.6 }
  const z = 3.7,
    cell = view.wall(z + 2.2, 2.7, -1.9)
  // ---- cell: wall, small barred window with moon, bunk on chains ----
  const [hx, hy] = view.at(0.23, 0.5, z + 1.1),
    k = view.size(0.23, 1, z + 1.1)
  const room =
    shape(cell('M0 0H4.6V2.7H0Z'), linear(0, 60, 0, 400, [0, '#4a6a6a'], [1, '#8a9a74'])) +
    line(cell(joints(0, 0, 4.6, 2.7, 0.4, 0.2, 0.5)), '#2c4a54', 1.2, 'opacity=".5"') +
    shape(cell('M0.5 0.32H1.24V0.98H0.5Z'), linear(0, 60, 0, 140, [0, '#1c3a7a'], [1, '#5a8ac8'])) +
    oval(...(view.at(-1.02, 2.05, z + 2.2).slice(0, 2) as [number, number]), 14, 14, '#f4f8ff') +
    line(cell('M0.68 0.32V0.98M0.87 0.32V0.98M1.06 0.32V0.98'), '#1c2c3a', 6) +
    line(cell('M0.5 0.32H1.24V0.98H0.5Z'), '#9ab0a0', 6) +
    shape(
      view.flat([-0.72, 0.46, z + 1.6], [1.18, 0.46, z + 1.6], [1.18, 0.46, z + 0.7], [-0.72, 0.46, z + 0.7]),
      '#c8c8a8',
    ) +
    shape(
      view.flat([-0.72, 0.46, z + 0.7], [1.18, 0.46, z + 0.7], [1.18, 0.34, z + 0.7], [-0.72, 0.34, z + 0.7]),
      linear(0, 300, 0, 350, [0, '#e8e4c4'], [1, '#8a9a8a']),
    ) +
    many(7, i =>
      line(
        `M${view.at(-0.66 + i * 0.29, 0.45, z + 0.7).slice(0, 2)}L${view.at(-0.66 + i * 0.29, 0.35, z + 0.7).slice(0, 2)}`,
        '#6a8a98',
        5,
        'opacity=".8"',
      ),
    ) +
    line(
      `M${view.at(-0.7, 0.44, z + 0.7).slice(0, 2)}L${view.at(-0.7, 1.5, z + 2.1).slice(0, 2)}M${view.at(1.16, 0.44, z + 0.7).slice(0, 2)}L${view.at(1.16, 1.5, z + 2.1).slice(0, 2)}`,
      '#2a3a44',
      4,
    )
  const giant = figure(
    hx,
    hy,
    2.3 * k,
    pose(0, [-14, 44, 1, 0.86], [14, -44, 1, 0.86], [-30, -6, 0.5, 0.92], [30, 6, 0.5, 0.92], 4),
    {
      on: 'hips',
      lamp,
      skin: '#8a5a44',
      top: '#6a8ab4',
      sleeves: 'short',
      legs: '#4a6494',
      shoes: '#5a3a34',
      bulk: 1.66,
      head: 1.08,
      chest:
        line('M-4-1L-4.4 33M4-1L4.4 33', '#3f5884', 2) +
        rect(-5.6, 12, 11.2, 21, '#4a6494', 'rx="1"') +
        line('M-3-1Q0 2 3-1', '#4a6a90', 0.8),
      face: face({
        skin: '#8a5a44',
        style: 'bald',
        hair: '#2a1c28',
        mouth: 'smile',
        eyes: 'open',
        gaze: [-0.4, 0.9],
        worry: 0.6,
        jaw: 1.2,
      }),
    },
  )
  const bars = many(15, i => {
    const x = -2.45 + i * 0.35,
      [px, top] = view.at(x, 2.7, z),
      [, foot] = view.at(x, 0, z)
    return rect(
      px - 6,
      top,
      12,
      foot - top,
      linear(px - 6, 0, px + 6, 0, [0, '#2a444c'], [0.35, '#b8d0bc'], [1, '#1c3038']),
    )
  })
  const rail = (y: number) => {
    const [x1, py] = view.at(-3, y, z),
      [x2] = view.at(3, y, z)
    return rect(
      x1,
      py - 8,
      x2 - x1,
      16,
      linear(0, py - 8, 0, py + 8, [0, '#c8dcc4'], [0.5, '#5a7a7a'], [1, '#22383f']),
      'rx="3"',
    )
  }
  // ---- the mouse, near; both front paws on the reel ----
  const fur = '#b08a70',
    mouse = group(
      'translate(360 462) scale(1.12)',
      blur(6, oval(16, 40, 150, 11, '#06201c', 'opacity=".75"')),
      lit(
        lamp,
        1,
        shape(ribbon(points('-88,22 -140,30 -172,6 -214,18 -236,-6'), [13, 10, 8, 6, 2], 26), '#e8a898'),
      ),
      lit(
        lamp,
        2.2,
        shape(
          soft('-96,34 -106,-4 -84,-46 -40,-66 6,-60 36,-38 44,-6 28,26 -10,38 -60,40'),
          radial(-40, -40, 110, [0, '#d8b494'], [0.5, fur], [1, '#5a4248']),
        ),
      ),
      many(50, () => {
        const a = r() * 6.283,
          d = r()
        return line(
          `M${-36 + Math.cos(a) * 56 * d} ${-14 + Math.sin(a) * 40 * d}l-9 4`,
          r() < 0.5 ? '#e8c8a8' : '#7a5a52',
          1.5,
          'opacity=".55"',
        )
      }),
      lit(lamp, 1.6, shape(soft('-64,34 -70,8 -42,-8 -12,6 -8,30! -30,38'), fur)),
      shape(soft('-46,34! -10,30 12,36 10,42! -46,42!'), '#f0b8a8'),
      lit(lamp, 1.6, shape(soft('14,-78 4,-106 24,-122 44,-108 40,-82'), fur)),
      shape(soft('18,-82 13,-102 25,-112 37,-102 34,-84'), '#f0a89c'),
      lit(
        lamp,
        2,
        shape(
          soft('14,-30 12,-66 34,-88 62,-84 86,-62 112,-46 112,-36 84,-24 48,-14'),
          radial(46, -66, 66, [0, '#dcb898'], [0.6, fur], [1, '#6a4a4a']),
        ),
      ),
      lit(lamp, 1.8, shape(soft('40,-78 26,-110 44,-134 72,-124 72,-90'), fur)),
      shape(soft('44,-84 35,-108 47,-122 64,-115 64,-92'), '#f4b4a4'),
      oval(80, -58, 7.4, 8, '#1c1020'),
      oval(82.4, -61, 2.7, 2.9, '#ffffff'),
      oval(114, -42, 6, 5, '#f07a88'),
      line('M106-33Q96-26 86-30', '#6a3f40', 2.2),
      line('M98-36L128-22M98-40L134-36M96-32L118-12', '#fff0d8', 1.1, 'opacity=".8"'),
      lit(lamp, 1.2, shape(ribbon(points('40,-16 72,-10 96,-16'), [20, 14, 9], 10, true), fur)),
      shape(soft('92,-22 106,-24 110,-15 104,-9 92,-10'), '#f0b8a8'),
    )
  const reel = (() => {
    const s = 54,
      bands = ['#ff5a5a', '#ffc83a', '#4ac87a', '#3f9af0', '#b06af0', '#ff8a3a']
    return group(
      'translate(556 452)',
      blur(6, oval(16, 52, 92, 10, '#06201c', 'opacity=".75"')),
      // The far disc, thread in bright bands, the near disc
      lit(lamp, 2, oval(66, -6, 32, s, '#c8874a')),
      bands
        .map(
          (c, i) =>
            shape(
              `M${4 + i * 10} -40Q${22 + i * 10} -8 ${4 + i * 10} 38L${15 + i * 10} 37Q${33 + i * 10} -8 ${15 + i * 10} -41Z`,
              linear(0, -40, 0, 38, [0, light(c, 0.4)], [0.5, c], [1, dark(c, 0.35)]),
            ) + line(`M${9 + i * 10} -39Q${27 + i * 10} -8 ${9 + i * 10} 36`, dark(c, 0.2), 1),
        )
        .join(''),
      lit(lamp, 2.4, oval(0, 0, 34, s, linear(-30, -40, 30, 50, [0, '#ffe0a0'], [1, '#b8703c']))),
      `<ellipse rx="25" ry="42" fill="none" stroke="#a8622f" stroke-width="2.6" opacity=".7"/>`,
      oval(0, 0, 8, 13, '#4a2420'),
      `<path d="M92 -40Q116 -26 118 4" fill="none" stroke="#ffe9b0" stroke-width="3.4" stroke-linecap="round" opacity=".6"/>`,
      line('M72 36Q120 58 190 46T300 60', '#ff8a3a', 2.6),
    )
  })()
  return (
    rect(0, 0, W, 540, '#22383f') +
    room +
    glow(hx, hy - k * 0.9, 260, '#ffe08a', 0.5) +
    giant +
    bars +
    rail(0.06) +
    rail(1.62) +
    rail(2.5) +
    // Lock, and the walls on both sides of the cell
    (() => {
      const [x, y] = view.at(1.62, 1.1, z)
      return (
        lit(lamp, 2, rect(x - 24, y - 36, 48, 72, '#4a646a', 'rx="5"')) +
        oval(x, y - 8, 8, 8, '#14242c') +
        rect(x - 3, y - 6, 6, 18, '#14242c')
      )
    })() +
    [-1, 1]
      .map(s =>
        shape(
          view.flat([s * 2.3, 0, z], [s * 6, 0, z], [s * 6, 4, z], [s * 2.3, 4, z]),
          linear(s < 0 ? 0 : W, 0, 480, 0, [0, '#2c4a4c'], [1, '#7a9474']),
        ),
      )
      .join('') +
    many(2, i =>
      shape(
        view.flat(
          [i ? 2.3 : -2.3, 0.8, z - 0.01],
          [i ? 6 : -6, 0.8, z - 0.01],
          [i ? 6 : -6, 0.9, z - 0.01],
          [i ? 2.3 : -2.3, 0.9, z - 0.01],
        ),
        '#c8dcb0',
      ),
    ) +
    // The green floor, polished by many feet
    shape(
      view.flat([-8, 0, z], [8, 0, z], [8, 0, 0.3], [-8, 0, 0.3]),
      linear(0, 390, 0, 540, [0, '#8ac878'], [0.4, '#3f9a5e'], [1, '#124a3c']),
    ) +
    line(view.floor(0, -6, z)(joints(0, 0, 12, 3.5, 0.4, 0.4)), '#165040', 2.2, 'opacity=".65"') +
    many(40, () => {
      const zz = 0.8 + r() * 2.7,
        [x, y] = view.at(-2.6 + r() * 5.2, 0, zz),
        s = view.size(0, 0, zz) * 0.05
      return oval(x, y, s * (1 + r() * 3), s * 0.13, mix('#c8f0a0', '#165040', r()), 'opacity=".5"')
    }) +
    blur(
      6,
      many(9, i => {
        const [x] = view.at(-1.4 + i * 0.35, 0, z)
        return shape(
          `M${x - 6} 424H${x + 6}L${480 + (x - 480) * 1.5 + 14} 536H${480 + (x - 480) * 1.5 - 16}Z`,
          '#0c3a34',
          'opacity=".45"',
        )
      }),
    ) +
    beam([500, -60], [470, 520], 60, 420, '#fff0a8', 0.34, 16) +
    mouse +
    reel +
    many(30, () => {
      const s = 0.8 + r() * 1.6
      return oval(260 + r() * 440, r() * 460, s, s, '#fff4c0', 'opacity=".6"')
    }) +
    vignette(0.6, '#04141a')
  )
}
