import { pinch } from '../bodies.ts'
import { type Glow, haze, round } from '../form.ts'
import {
  blur,
  dark,
  dice,
  foliage,
  glow,
  group,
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
  vignette,
} from '../kit.ts'
import { both } from '../props.ts'
import { camera, type Spot, tile } from '../room.ts'

const FLAT = 92, // metres of street before it bends
  R = 30, // radius of the bend
  air = '#d4e6ee',
  morning: Glow = { from: 215, sun: '#fff4cc', shade: '#2a2450', lit: 0.8, dim: 0.85 }

/** On a café table fingers have just let go of a spinning brass top; behind it a Paris street climbs like a wall and folds back over us, its houses hanging from the sky. */
export default function streetThatFoldsOver(): string {
  const r = dice(2010),
    cam = camera({ eye: [0, 2.6, 0], tilt: -17, zoom: 0.52 })

  /** A place in the bent city: x across the street, h above its ground, s along it. */
  const bent = (x: number, h: number, s: number): Spot => {
    const a = Math.min(Math.PI, Math.max(0, (s - FLAT) / R)),
      [c, n] = [Math.cos(a), Math.sin(a)],
      z = s < FLAT ? s : s > FLAT + Math.PI * R ? FLAT - (s - FLAT - Math.PI * R) : FLAT + (R - h) * n
    return [x, R - (R - h) * c, z]
  }
  const far = ([x, y, z]: Spot) => Math.hypot(x, y - 2.6, z),
    misty = (color: string, d: number) => mix(color, air, Math.min(0.7, Math.max(0, (d - 30) / 330)))

  // ---- one house: its front on the street, the gable towards us, a roof of zinc ----
  const house = (side: number, s: number, long: number, high: number, stone: string) => {
    const d = far(bent(side * 17, high / 2, s + long / 2)),
      [x, deep] = [side * 17, side * 30],
      front = cam.drape((u, v) => bent(x, high - v, s + u)),
      gable = cam.drape((u, v) => bent(x + side * u, high - v, s)),
      roof = cam.drape((u, v) => bent(x + side * (1.5 + u), high + 3, s + v)),
      slope = cam.drape((u, v) => bent(x + side * 1.5 * v, high + 3 * v, s + u)),
      faces: [Spot, string][] = [
        [bent((x + deep) / 2, high / 2, s), shape(gable(tile(0, 0, 13, high)), misty(dark(stone, 0.22), d))],
        [
          bent((x + deep) / 2, high + 3, s + long / 2),
          shape(roof(tile(0, 0, 10, long)), misty('#7a8cb0', d)) +
            many(3, i => shape(roof(tile(2 + i * 3, 1, 1.4, 2)), misty('#b8603f', d))),
        ],
        [
          bent(x + side, high + 1.5, s + long / 2),
          shape(slope(tile(0, 0, long, 1)), misty('#5a6a94', d)) +
            shape(slope(many(4, i => tile(1 + i * (long / 4), 0.2, 1.3, 0.6))), misty('#ffe0a0', d)),
        ],
        [
          bent(x, high / 2, s + long / 2),
          shape(front(tile(0, 0, long, high)), misty(stone, d)) +
            shape(
              front(many(5, j => many(5, i => tile(0.7 + (i * long) / 5, 1.2 + j * 3.1, 1.3, 2)))),
              misty('#5a6888', d),
            ) +
            // Near houses have window bars and iron balconies.
            (d < 70
              ? line(
                  front(
                    many(5, j => many(5, i => `M${1.35 + (i * long) / 5} ${1.2 + j * 3.1}v2m-.65-1.2h1.3`)),
                  ),
                  misty('#f8f0e0', d),
                  Math.min(3.4, 70 / d),
                ) +
                line(
                  front(
                    many(4, j =>
                      many(
                        5,
                        i =>
                          `M${0.5 + (i * long) / 5} ${2.6 + j * 3.1}h1.7v.8h-1.7ZM${0.9 + (i * long) / 5} ${2.6 + j * 3.1}v.8m.45 0v-.8m.45 0v.8`,
                      ),
                    ),
                  ),
                  misty('#2c2c4c', d),
                  Math.min(2.6, 54 / d),
                )
              : '') +
            shape(
              front(tile(0, high - 3, long, 2.4)),
              misty(['#b8404a', '#2f7a6a', '#d89a3a', '#3a5a9a'][Math.floor(s * 7) % 4]!, d),
            ) +
            line(front(`M0 3.8H${long}M0 10H${long}`), misty('#4a4a68', d), Math.min(3, 60 / d)),
        ],
      ]
    return faces
      .sort((a, b) => far(b[0]) - far(a[0]))
      .map(f => f[1])
      .join('')
  }
  const leaves = (x: number, y: number, size: number, color: string, seed: number) =>
    size > 16
      ? foliage(x, y, size, size * 1.1, color, Math.round(seed), -0.6)
      : oval(x, y, size, size * 1.1, color)
  const length = FLAT * 2 + Math.PI * R - 22,
    ground = (x1: number, x2: number, s1: number, s2: number) => {
      const on = cam.drape((u, v) => bent(u, 0, v)),
        n = Math.max(1, Math.round((s2 - s1) / 4))
      return on(
        `M${x1} ${s1}${many(n, i => `L${x1} ${s1 + ((i + 1) * (s2 - s1)) / n}`)}${many(n + 1, i => `L${x2} ${s2 - (i * (s2 - s1)) / n}`)}Z`,
      )
    }
  const things: [number, string][] = []
  for (let s = 5; s < length; s += 12) {
    for (const side of [-1, 1]) {
      const high = 15 + r() * 3.4
      things.push([
        far(bent(side * 22, high / 2, s + 6)),
        house(side, s, 12, high, ['#f4e4c4', '#ecd4b4', '#f8ecd8', '#e4ccb8'][Math.floor(r() * 4)]!),
      ])
      for (const t of [3, 9]) {
        const tree = bent(side * 11, 3.4, s + t),
          d = far(tree),
          k = cam.size(...tree)
        things.push([
          d - 3,
          leaves(
            ...(cam.at(...tree) as [number, number]),
            2 * k,
            misty(t > 5 ? '#5a9a5a' : '#78ac54', d),
            s + t,
          ),
        ])
      }
    }
    // Cars, and the broken white line between them.
    const lane = s % 24 < 12 ? -4.4 : 4.4,
      start = s + r() * 6,
      d = far(bent(lane, 0, start)),
      on = cam.drape((u, v) => bent(lane + u, 1.2, start + v)),
      mark = cam.drape((u, v) => bent(u, 0, s + v))
    things.push([d + 9, shape(mark(tile(-0.3, 0, 0.6, 5)), misty('#ffffff', d))])
    things.push([
      d + 2,
      shape(
        on(tile(-1.5, 0, 3, 6)),
        misty(['#d83a3a', '#2a4a9a', '#f4b83a', '#fffaf4'][Math.floor(r() * 4)]!, d),
      ) + shape(on(tile(-1.2, 1.4, 2.4, 1) + tile(-1.2, 4, 2.4, 0.9)), misty('#2c3450', d)),
    ])
  }
  const city =
    rect(0, 0, 960, 540, radial(480, 250, 560, [0, '#fff6dc'], [0.4, '#e4eef0'], [1, '#8ab4d0'])) +
    // The street itself, from its far end to us.
    shape(ground(-17, 17, FLAT, length), misty('#b8b4bc', 110)) +
    shape(ground(-8.5, 8.5, FLAT, length), misty('#7c86a0', 110)) +
    shape(ground(-17, 17, 2, FLAT), misty('#b8b4bc', 60)) +
    shape(ground(-8.5, 8.5, 2, FLAT), misty('#7c86a0', 60)) +
    things
      .sort((a, b) => b[0] - a[0])
      .map(t => t[1])
      .join('')

  // ---- the table and the top ----
  const table =
    blur(6, oval(430, 560, 620, 110, '#1c1838', 'opacity=".5"')) +
    oval(430, 552, 600, 108, '#b8843a') +
    oval(430, 546, 596, 106, linear(0, 440, 0, 540, [0, '#fffaf0'], [0.6, '#d8ccd4'], [1, '#a898b4'])) +
    line('M60 500q80-20 130 8t150-12M600 470q60 30 150 10t120 30', '#b0a0b8', 3, 'opacity=".5"')
  const brass = (w: number) =>
      linear(
        -w,
        0,
        w,
        0,
        [0, '#8a4a1c'],
        [0.16, '#f8c860'],
        [0.3, '#fffbe0'],
        [0.48, '#e0a03a'],
        [0.74, '#8a4a24'],
        [0.9, '#e8b050'],
        [1, '#6a3420'],
      ),
    spun = group(
      'translate(420 506) rotate(7) scale(1.16)',
      shape(
        both(
          '0,-206 7,-204 8,-190 5,-176 6,-140 11,-124! 26,-116 32,-104 26,-92! 60,-84 112,-70 122,-60 112,-50! 60,-38 22,-16 5,0! 0,2',
        ),
        brass(122),
      ),
      shape(both('0,-92 60,-84 112,-70 122,-60! 60,-66 0,-68'), '#fff2b8', 'opacity=".45"'),
      // It turns: rings of light run round it.
      many(
        4,
        i =>
          `<ellipse cx="0" cy="${-60 + i * 1.5}" rx="${122 - i * 22}" ry="${11 - i * 1.6}" fill="none" stroke="#fff8d8" stroke-width="${2.6 - i * 0.4}" opacity="${0.8 - i * 0.14}" stroke-dasharray="${150 - i * 20} 46"/>`,
      ),
      line(
        'M-140-68Q-152-58-138-48M-156-74Q-174-58-152-42M142-70Q154-60 140-48M158-76Q176-60 154-42',
        '#ffffff',
        3.4,
        'opacity=".75"',
      ),
    )
  const fingers =
    round(morning, 18, shape(ribbon(points('1010,60 860,140 716,206'), [190, 160, 126], 16), '#2c3450')) +
    round(morning, 7, shape(ribbon(points('740,188 690,214'), [112, 104], 6), '#fffaf0')) +
    group('translate(672 226) scale(-1.42 1.42) rotate(14)', pinch(morning, '#e8b088'))
  return (
    city +
    glow(480, 250, 300, '#fff8e0', 0.5) +
    haze(480, 430, 560, 60, air, 0.7) +
    table +
    blur(5, oval(470, 512, 120, 15, '#3a2a50', 'opacity=".6"')) +
    spun +
    fingers +
    vignette(0.42, '#1a1c44')
  )
}
