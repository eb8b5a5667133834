import { type Lamp, lit, pose } from '../actors.ts'
import { face } from '../faces.ts'
import { figure } from '../figure.ts'
import {
  beam,
  blur,
  clip,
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
  poly,
  radial,
  rect,
  shape,
  soft,
  vignette,
  W,
} from '../kit.ts'
import { camera, tile } from '../room.ts'
import { spark } from '../toon.ts'

/** Seen from beside the mirror ball: on a floor of glowing squares a man in a white three-piece suit dances alone, the crowd rings him. */
export default function aloneOnTheSquares(): string {
  const r = dice(173),
    view = camera({ eye: [0, 4.3, 0], tilt: 21 }),
    lamp: Lamp = { from: [-0.3, 0.95], rim: '#ffd0f0', shade: '#3a1c6a', depth: 0.4 },
    colours = ['#ff4f74', '#ffb520', '#42c8ff', '#8b4be8', '#3fe08a', '#ff7a3a', '#ff5ad0']
  const floor = view.floor(0, -7, 14.6)
  const squares = many(14 * 12, i => {
    const x = i % 14,
      y = Math.floor(i / 14),
      on = (x * 3 + y * 5 + ((x * y) % 3)) % 7,
      c = colours[on]!,
      bright = (x + y) % 2 === 0 || on < 2,
      [cx, cy] = view.at(-6.5 + x, 0, 14.1 - y),
      k = view.size(0, 0, 14.1 - y)
    return shape(
      floor(tile(x + 0.04, y + 0.04, 0.92, 0.92)),
      bright ? radial(cx, cy, k * 0.7, [0, '#fffbe8'], [0.4, light(c, 0.3)], [1, c]) : dark(c, 0.55),
    )
  })
  // Dancers at the rim: dark, edged by the light of the floor; hands up here and there.
  const dancer = (x: number, z: number, i: number) => {
    const up = i % 3 === 0
    return figure(
      ...view.foot(x, z, 1.62 + (i % 4) * 0.06),
      pose(
        (i % 5) - 2,
        up ? [-150, -170] : [-24, -60],
        i % 4 === 1 ? [140, 168] : [30, 80],
        [-8, -4],
        [10, 2],
      ),
      {
        view: i % 2 ? 'front' : 'back',
        lamp: { ...lamp, rim: colours[i % 7]!, edge: 1 },
        top: ['#3a2468', '#4a2a5e', '#2c2a6a', '#54305a'][i % 4]!,
        legs: '#241a4c',
        skin: '#6a3f62',
        hair: '#1f1440',
        mood: 'none',
        style: (['curls', 'long', 'short', 'curls', 'bob'] as const)[i % 5],
        skirt: i % 3 === 1 ? ['#5a2c6a', 18, 10] : undefined,
      },
    )
  }
  const back = many(17, i => dancer(-7.6 + i * 0.95, 15.6 + (i % 2) * 0.7, i)),
    sides = [
      [-6.6, 12.4],
      [-6.9, 10.6],
      [6.7, 12.2],
      [7, 10.4],
    ]
      .map(([x, z], i) => dancer(x!, z!, i + 4))
      .join('')
  const white = '#fff6ee',
    [fx, fy, fh] = view.foot(0.1, 6.1, 1.86)
  const man = figure(fx, fy, fh * 1.38, pose(-9, [-44, 38, 1, 0.9], [142, 150], [-17, -4], [22, 16], 4), {
    lamp: { ...lamp, from: [0.5, 0.7], shade: '#6a4aa0' },
    skin: '#eab088',
    top: white,
    legs: white,
    shoes: '#fff2dc',
    waist: 0.82,
    bulk: 1.06,
    chest:
      shape(soft('-3.4,-1! 0,2 3.4,-1! 4.4,7 0,15 -4.4,7'), '#2a1c40') +
      shape('M-2-.4L0 9L2-.4Z', '#eab088') +
      line('M-2.4 1Q0 8.6 2.4 1', '#ffd060', 0.5) +
      shape('M-2.6 10L0 14L2.6 10L4 26L0 29L-4 26Z', '#f4e4e0') +
      many(3, i => oval(0, 16 + i * 3.4, 0.5, 0.5, '#c8a0b0')) +
      shape('M-3-1.4L-8.4 1L-6.4 4.6L-8 6L-1.6 17L-3.4 8ZM3-1.4L8.4 1L6.4 4.6L8 6L1.6 17L3.4 8Z', '#ffffff') +
      line('M-1.6 17Q-4 26-6 33M1.6 17Q4 26 6 33', '#c8a4c8', 0.6) +
      line('M-6 22L-3.6 21.4M3.6 21.4L6 22', '#c8a4c8', 0.6),
    face: face({
      skin: '#eab088',
      hair: '#231626',
      style: 'quiff',
      turn: -0.5,
      mouth: 'smile',
      gaze: [0.6, -0.4],
      jaw: 1.04,
    }),
  })
  // Trousers as wide as a bell below the knee
  const flares = group(
    `translate(${fx} ${fy}) scale(${(fh * 1.38) / 100})`,
    lit(
      { ...lamp, from: [0.5, 0.7], shade: '#6a4aa0' },
      0.8,
      shape(soft('-14.2,-27! -7.6,-27! -7.6,-14 -6,-1.4! -19.4,-1.4! -16.4,-14'), white),
      shape(soft('9.4,-27! 16,-28! 21,-16 26.4,-2.6! 13,-1.6! 12.4,-14'), white),
    ),
    line('M-10.4-24L-12.6-2M13.4-24L19.6-3', '#d8b8d8', 0.5),
  )
  const ball = (() => {
    const [x, y, s] = [196, 92, 118],
      round = `M${x - s} ${y}a${s} ${s} 0 1 0 ${2 * s} 0a${s} ${s} 0 1 0 ${-2 * s} 0Z`
    const at = (lon: number, lat: number): Pt => [
      x + Math.sin(lon) * Math.cos(lat) * s,
      y - Math.sin(lat) * s,
    ]
    const facets = many(16 * 17, i => {
      const lat = -1.5 + (i % 16) * 0.19,
        lon = -1.55 + Math.floor(i / 16) * 0.184,
        shine = Math.max(0, Math.cos(lon + 0.6) * Math.cos(lat - 0.5)),
        c = r() < 0.22 ? colours[Math.floor(r() * 7)]! : '#a8b4e0'
      return shape(
        poly([at(lon, lat), at(lon + 0.165, lat), at(lon + 0.165, lat + 0.17), at(lon, lat + 0.17)]),
        r() < shine * 0.5 ? '#ffffff' : r() < 0.4 ? dark(c, 0.35) : light(c, shine * 0.5),
      )
    })
    return (
      glow(x, y, 250, '#d8b0ff', 0.6) +
      line(`M${x} -10V${y}`, '#1c1440', 5) +
      shape(round, '#2c2458') +
      clip(round, facets) +
      shape(
        round,
        radial(x - 34, y - 40, s * 1.5, [0, '#ffffff', 0.25], [0.5, '#2a1460', 0], [1, '#120830', 0.75]),
      ) +
      spark(x - 46, y - 50, 34) +
      spark(x + 50, y + 28, 20) +
      spark(x - 14, y + 62, 15)
    )
  })()
  return (
    rect(0, 0, W, 540, linear(0, 0, 0, 260, [0, '#14082e'], [1, '#4a1c6a'])) +
    many(
      9,
      i =>
        rect(20 + i * 112, 20, 74, 130, linear(0, 20, 0, 150, [0, '#2a1450'], [1, '#6a2c7a']), 'rx="6"') +
        line(`M${57 + i * 112} 26V146M${26 + i * 112} 85h62`, '#3c1c60', 3),
    ) +
    line('M0 160H960', '#ff5ad0', 5) +
    line('M0 160H960', '#ffe0f8', 1.6) +
    line('M0 172H960', '#42c8ff', 3) +
    shape(view.floor(0, -14, 22)('M0 0H28V22H0Z'), linear(0, 130, 0, 540, [0, '#3a1858'], [1, '#1a0c38'])) +
    back +
    blur(14, shape(floor('M0 0H14V12H0Z'), '#ff8ae0', 'opacity=".55"')) +
    shape(floor('M-0.12 -0.12H14.12V12H-0.12Z'), '#1c0c3a') +
    squares +
    sides +
    (
      [
        [-30, 640, '#ff8ad0'],
        [30, 330, '#8ad8ff'],
        [10, 500, '#fff0c0'],
      ] as const
    )
      .map(([o, t, c]) => beam([200 + o, 130], [t, 520], 12, 150, c, 0.42, 9))
      .join('') +
    many(46, i => {
      const a = i * 2.39,
        d = 60 + i * 13
      return oval(
        480 + Math.cos(a) * d * 1.3,
        380 + Math.sin(a) * d * 0.26,
        9 + (i % 4) * 3,
        5 + (i % 4) * 1.6,
        '#ffffff',
        'opacity=".2"',
      )
    }) +
    blur(5, oval(fx, fy + 3, 96, 15, '#2a0c4a', 'opacity=".65"')) +
    glow(fx, fy - 130, 230, '#ffe0f4', 0.4) +
    man +
    flares +
    ball +
    vignette(0.45, '#0c0424')
  )
}
