import type { Lamp } from '../actors.ts'
import { hand } from '../bodies.ts'
import { haze, round } from '../form.ts'
import {
  blur,
  clip,
  dice,
  glow,
  group,
  line,
  linear,
  many,
  oval,
  type Pt,
  points,
  poly,
  radial,
  rect,
  ribbon,
  shape,
  sky,
  soft,
  vignette,
} from '../kit.ts'
import { patchy, rough } from '../surface.ts'

/** Above a chasm of fire a small open hand holds out a plain gold ring on a chain; beyond it a burning mountain, a black tower, and nine tiny wanderers on a ridge. */
export default function oneRing(): string {
  const r = dice(9),
    fire = { from: 70, sun: '#ffb04a', shade: '#14061c', lit: 0.95, dim: 0.95 },
    gold = { from: 240, sun: '#ffffff', shade: '#7a2408', lit: 0.95, dim: 0.9 },
    lamp: Lamp = { from: [0.5, 0.86], rim: '#ffb860', shade: '#2c0c24', depth: 0.7, edge: 0.95 }
  // ---- the land of shadow ----
  const crag = (seed: number, y: number, high: number, c: string, rough1: number) => {
    const q = dice(seed),
      n = 30,
      pts: Pt[] = Array.from({ length: n + 1 }, (_, i) => [
        -20 + (i * 1000) / n,
        y - q() * high * (i % 2 ? 1 : 0.4),
        1,
      ])
    return round(
      fire,
      7,
      rough(
        { grain: [60, 70], height: rough1, seed, from: 60 },
        shape(poly([...pts, [990, 560], [-30, 560]]), c),
      ),
    )
  }
  const cone = poly([
    [460, 420],
    [560, 300],
    [628, 190],
    [660, 130],
    [690, 118],
    [724, 122],
    [752, 140],
    [790, 210],
    [870, 320],
    [970, 420],
  ])
  const volcano =
    round(fire, 16, rough({ grain: [50, 90], height: 1, seed: 5, from: 60 }, shape(cone, '#4a2430'))) +
    glow(708, 110, 190, '#ff7a2c', 0.95) +
    clip(
      cone,
      ...[
        '704,116 694,160 708,214 690,270 700,330 676,420',
        '700,200 664,250 650,310 610,380',
        '722,122 738,176 734,230 770,290 782,360 830,430',
        '736,220 790,262 850,330',
        '686,124 664,180 652,230',
      ].flatMap((d, i) => {
        const w = [15, 8, 13, 7, 8][i]!
        return [
          shape(ribbon(points(d), [w, w * 0.7, w * 0.8, w * 0.5, 2], 30), '#ff6a1c'),
          shape(ribbon(points(d), [w * 0.5, w * 0.3, w * 0.35, w * 0.2, 0.5], 30), '#ffe08a'),
        ]
      }),
    )
  const smoke =
    patchy({ grain: [150, 70], cover: 0.62, edge: 3, seed: 4 }, haze(720, 50, 360, 110, '#3a1c2c')) +
    patchy({ grain: [90, 40], cover: 0.56, edge: 4, seed: 8 }, haze(706, 84, 130, 50, '#ff9a4a', 0.9))
  const tower = shape(
    'M196 400L206 250L198 246L208 190L202 150L196 112L210 134L214 176L222 176L226 134L240 112L234 150L228 190L238 246L230 250L240 400Z',
    linear(196, 0, 240, 0, [0, '#0c0612'], [0.7, '#2c1424'], [1, '#7a3424']),
  )
  // ---- nine on the way ----
  const walkers = [
    [70, 1.3, 'h'],
    [100, 1, ''],
    [126, 0.66, ''],
    [146, 0.66, ''],
    [168, 0.8, ''],
    [190, 0.66, ''],
    [210, 0.66, ''],
    [236, 1.04, ''],
    [262, 1.04, ''],
  ]
    .map(([x, k, hat], i) => {
      const px = 366 + (x as number) * 0.86,
        py = 384 - (x as number) * 0.12,
        s = (k as number) * 24
      return (
        shape(
          `M${px - s * 0.22} ${py}L${px - s * 0.12} ${py - s * 0.74}H${px + s * 0.12}L${px + s * 0.24} ${py}Z`,
          '#12081a',
        ) +
        oval(px, py - s * 0.84, s * 0.12, s * 0.14, '#12081a') +
        (hat
          ? shape(
              `M${px - s * 0.24} ${py - s * 0.92}L${px + s * 0.02} ${py - s * 1.42}L${px + s * 0.24} ${py - s * 0.92}Z`,
              '#12081a',
            )
          : '') +
        (i % 3 === 0 ? line(`M${px + s * 0.3} ${py}V${py - s * 1.2}`, '#12081a', 1.6) : '')
      )
    })
    .join('')
  // ---- the hand, lit from below ----
  const skin = '#d8a07c'
  const arm =
    round(
      fire,
      28,
      rough(
        { grain: [16, 60], height: 0.4, seed: 7 },
        shape(soft('-60,300! 40,330 130,356 196,374 206,420 190,462 110,470 -60,500!'), '#5a6a4c'),
      ),
    ) +
    line(
      'M20 336Q50 400 20 486M80 346Q110 410 90 474M140 362Q160 410 150 466',
      '#2c2c2c',
      4,
      'opacity=".6"',
    ) +
    round(fire, 8, shape(soft('186,366! 214,372 224,418 206,470! 180,466 196,420'), '#8c8460')) +
    group(
      'translate(226 420) rotate(-6) scale(2.15)',
      hand(lamp, skin, {
        palm: true,
        fingers: [
          [-9, -5],
          [-2, -6],
          [5, -7],
          [14, -9],
        ],
        thumb: [-50, 16],
      }),
    )
  // ---- the ring lies on the palm, its chain runs through the fingers ----
  const [x, y] = [318, 404],
    chain = many(26, i => {
      const t = i / 25,
        px = x + 20 + t * 120,
        py = y + 14 + Math.sin(t * 2.6) * 34 + t * t * 110
      return `<ellipse cx="${px.toFixed(1)}" cy="${py.toFixed(1)}" rx="5" ry="3" transform="rotate(${i % 2 ? 60 : 10} ${px.toFixed(1)} ${py.toFixed(1)})" fill="none" stroke="#ffe0a0" stroke-width="2"/>`
    }),
    ringShape = (rx: number, ry: number) =>
      `M${x - rx} ${y}a${rx} ${ry} 0 1 0 ${rx * 2} 0a${rx} ${ry} 0 1 0 ${-rx * 2} 0Z`,
    ring =
      blur(6, oval(x + 4, y + 22, 58, 17, '#3c0c10', 'opacity=".8"')) +
      glow(x, y, 150, '#ffb03c', 0.75) +
      round(
        gold,
        6,
        `<path fill-rule="evenodd" fill="#f0a41c" d="${ringShape(58, 35)}${ringShape(42, 22)}"/>`,
      ) +
      `<path fill="none" stroke="#fff6c8" stroke-width="3.4" d="M${x - 52} ${y - 8}A55 32 0 0 1 ${x + 30} ${y - 28}"/>` +
      // A faint script of flames runs round it.
      many(22, i => {
        const a = 0.25 + (i / 21) * 2.7,
          px = x + Math.cos(a) * 50,
          py = y + Math.sin(a) * 28.6
        return line(`M${px.toFixed(1)} ${(py - 4).toFixed(1)}q3 4 0 8`, '#ff4a14', 1.8)
      })
  return (
    sky([0, '#1c0c20'], [0.4, '#5c1c24'], [0.7, '#c84c24'], [1, '#2c0c18']) +
    smoke +
    volcano +
    crag(3, 400, 70, '#3a1a28', 0.9) +
    tower +
    glow(218, 122, 60, '#ff6a2c', 0.9) +
    oval(218, 124, 4, 9, '#ffe08a') +
    shape('M316 400L410 374L604 350L690 400Z', '#24101e') +
    walkers +
    crag(12, 450, 40, '#2a1220', 0.9) +
    haze(560, 470, 460, 60, '#ff6a1c', 0.6) +
    // The chasm.
    rough(
      { grain: [70, 14], height: 0.5, seed: 6, from: 270 },
      shape(
        soft('300,560! 380,500 520,474 680,470 860,486 980,520! 980,560!'),
        linear(0, 470, 0, 540, [0, '#ffe08a'], [0.4, '#ff8a24'], [1, '#c8300c']),
      ),
    ) +
    patchy(
      { grain: [90, 18], cover: 0.45, edge: 5, seed: 9 },
      shape(soft('300,560! 380,500 520,474 680,470 860,486 980,520! 980,560!'), '#5a1414'),
    ) +
    arm +
    chain +
    ring +
    many(90, () => {
      const px = 260 + r() * 700,
        py = r() * 520,
        s = 0.8 + r() ** 3 * 3
      return oval(
        px,
        py,
        s,
        s * 1.3,
        r() < 0.6 ? '#ffc060' : '#ff7a2c',
        `opacity="${(0.4 + r() * 0.6).toFixed(2)}"`,
      )
    }) +
    rect(0, 0, 960, 540, radial(480, 420, 700, [0, '#ff8a2c', 0.12], [1, '#14041c', 0.35])) +
    vignette(0.55, '#0c0414')
  )
}
