import { type Lamp, lit } from '../actors.ts'
import {
  beam,
  blur,
  cloud,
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
  rect,
  shape,
  soft,
  vignette,
  W,
} from '../kit.ts'
import { camera } from '../room.ts'

/** A disc as wide as the sky hangs over a white domed city; a pale beam strikes from its centre, cars stand jammed on the bridge. */
export default function discOverTheDome(): string {
  const r = dice(184),
    lamp: Lamp = { from: [0, -1], rim: '#e0fbff', shade: '#1a1240', depth: 0.6, edge: 1 },
    cx = 480,
    cy = 60
  // ---- the disc from below: rings of plates, light in the joints, an open flower in the middle ----
  const ringPart = (k1: number, k2: number, a1: number, a2: number) => {
    const at = (k: number, a: number) =>
      `${(cx + Math.cos(a) * 760 * k).toFixed(1)} ${(cy + Math.sin(a) * 178 * k).toFixed(1)}`
    return `M${at(k1, a1)}L${at(k2, a1)}Q${at(k2 * 1.012, (a1 + a2) / 2)} ${at(k2, a2)}L${at(k1, a2)}Q${at(k1 * 1.012, (a1 + a2) / 2)} ${at(k1, a1)}Z`
  }
  const plates = many(7, ring => {
    const n = 14 + ring * 8,
      k1 = 0.2 + ring * 0.115,
      k2 = k1 + 0.106
    return many(n, i => {
      const a1 = (i / n) * 6.283,
        a2 = ((i + 0.92) / n) * 6.283
      if (Math.sin((a1 + a2) / 2) * 178 * k2 + cy < -60) return ''
      const c = mix(
        ['#4a4468', '#3c3a62', '#56486a'][(i + ring) % 3]!,
        '#a8d8f0',
        Math.max(0, 0.42 - ring * 0.08),
      )
      return (
        shape(ringPart(k1, k2, a1, a2), c) +
        (r() < 0.45
          ? shape(ringPart(k1 + 0.03, k1 + 0.07, a1 + (a2 - a1) * 0.25, a1 + (a2 - a1) * 0.7), dark(c, 0.35))
          : '') +
        (r() < 0.2
          ? oval(cx + Math.cos(a1) * 760 * k2, cy + Math.sin(a1) * 178 * k2, 2.6, 1.6, '#9af4ff')
          : '')
      )
    })
  })
  const disc =
    blur(10, oval(cx, cy + 26, 776, 190, '#120c30', 'opacity=".6"')) +
    oval(cx, cy + 16, 772, 184, linear(0, 60, 0, 260, [0, '#2a2450'], [1, '#8a5a70'])) +
    oval(cx, cy, 766, 180, '#241f4a') +
    plates +
    many(12, i => {
      const a = i * 0.5236 + 0.26
      return shape(
        soft(
          `${cx + Math.cos(a - 0.2) * 46},${cy + Math.sin(a - 0.2) * 13}! ${cx + Math.cos(a - 0.16) * 140},${cy + Math.sin(a - 0.16) * 36} ${cx + Math.cos(a) * 176},${cy + Math.sin(a) * 44}! ${cx + Math.cos(a + 0.16) * 140},${cy + Math.sin(a + 0.16) * 36} ${cx + Math.cos(a + 0.2) * 46},${cy + Math.sin(a + 0.2) * 13}!`,
        ),
        i % 2 ? '#6a86a8' : '#54688f',
      )
    }) +
    glow(cx, cy + 4, 240, '#9af0ff', 0.8) +
    oval(cx, cy, 52, 15, '#f0ffff')
  // ---- the domed house: steps, columns, drum, dome and a small lantern ----
  const stone = (x1: number, x2: number) =>
    linear(x1, 0, x2, 0, [0, '#a8a0c4'], [0.5, '#f4fbff'], [1, '#a8a0c4'])
  const columns = (x: number, y: number, w: number, h: number, n: number) =>
    many(n, i => rect(x + (i * w) / (n - 1) - 2.6, y, 5.2, h, '#ffffff')) +
    many(n - 1, i => rect(x + (i * w) / (n - 1) + 3, y, w / (n - 1) - 6, h, '#6a6494', 'opacity=".7"'))
  const dome = group(
    'translate(480 398)',
    lit(
      lamp,
      2.4,
      rect(-250, -50, 500, 52, stone(-250, 250)),
      shape('M-86-50H86V-62L0-86L-86-62Z', stone(-86, 86)),
      rect(-74, -104, 148, 44, stone(-74, 74)),
      rect(-56, -138, 112, 36, stone(-56, 56)),
      shape(soft('-54,-138! -52,-168 -34,-196 0,-208 34,-196 52,-168 54,-138!'), stone(-54, 54)),
      rect(-9, -228, 18, 24, '#f4fbff'),
      shape(soft('-9,-228! 0,-242 9,-228!'), '#ffffff'),
    ),
    columns(-236, -44, 130, 40, 12),
    columns(106, -44, 130, 40, 12),
    columns(-62, -56, 124, 52, 9),
    columns(-64, -98, 128, 32, 13),
    columns(-46, -134, 92, 28, 11),
    many(7, i => line(`M${-39 + i * 13} -140Q${-36 + i * 12} -178 ${-4 + i * 1.3} -206`, '#b8b4d8', 1.8)),
    rect(-260, 2, 520, 8, '#ffffff'),
    rect(-274, 10, 548, 8, '#dcd8ec'),
    rect(-288, 18, 576, 8, '#c4bedc'),
  )
  const obelisk = lit(lamp, 1.6, shape('M846 398L852 236L860 218L868 236L874 398Z', stone(846, 874)))
  const blocks = many(22, i => {
    const x = i * 46 - 10,
      h = 30 + ((i * 29) % 46)
    return Math.abs(x - 460) < 250 && i % 2
      ? ''
      : rect(x, 396 - h, 42, h + 30, ['#6a4a70', '#7a5474', '#5a446c'][i % 3]!) +
          many(8, k =>
            rect(x + 6 + (k % 4) * 9, 404 - h + (k >> 2) * 13, 5, 7, r() < 0.5 ? '#ffcf80' : '#3c2f5c'),
          )
  })
  const trees = many(46, i => oval(i * 22, 424 + (i % 3) * 4, 17, 15, mix('#3a3a64', '#4a6a74', r())))
  // ---- the bridge comes towards us full of cars with red lamps ----
  const view = camera({ eye: [0, 3.4, 0], tilt: -8 }),
    deck = view.flat([-7, 0, 60], [7, 0, 60], [7, 0, 3], [-7, 0, 3])
  const car = (x: number, z: number, i: number) => {
    const [px, py] = view.at(x, 0, z),
      k = view.size(x, 0, z),
      c = ['#e8503f', '#4a7ac8', '#f0c04a', '#d8dcea', '#4a9a7a', '#8a5ab0'][i % 6]!
    return group(
      `translate(${px.toFixed(1)} ${py.toFixed(1)}) scale(${(k / 60).toFixed(3)})`,
      oval(0, 0, 62, 8, '#120a2a', 'opacity=".6"'),
      rect(-46, -16, 16, 18, '#1c1430', 'rx="4"'),
      rect(30, -16, 16, 18, '#1c1430', 'rx="4"'),
      shape(
        soft('-56,-12! -56,-42 -48,-52 -38,-82 38,-82 48,-52 56,-42 56,-12!'),
        linear(0, -82, 0, -12, [0, light(c, 0.45)], [0.4, c], [1, dark(c, 0.45)]),
      ),
      shape(soft('-36,-54! -30,-76 30,-76 36,-54!'), '#3a4a7a'),
      shape('M-30-58L-22-74H-8L-16-58Z', '#a8e8f8', 'opacity=".6"'),
      rect(-52, -42, 18, 11, '#ff3a4a', 'rx="3"'),
      rect(34, -42, 18, 11, '#ff3a4a', 'rx="3"'),
      oval(-43, -36, 24, 17, '#ff4a5a', 'opacity=".3"'),
      oval(43, -36, 24, 17, '#ff4a5a', 'opacity=".3"'),
      rect(-12, -34, 24, 10, '#fff0d0', 'rx="2"'),
      rect(-57, -24, 114, 7, '#c8cce0', 'rx="3"'),
    )
  }
  const jam = many(10, row => {
    const z = 57 - row * 5.4
    return many(4, i => car(-4.8 + i * 3.2 + (r() - 0.5) * 0.7, z + r() * 0.8, row * 5 + i * 3))
  })
  const side = (s: number) =>
    shape(
      view.flat([s * 7, 0, 60], [s * 7, 1, 60], [s * 7, 1, 3], [s * 7, 0, 3]),
      linear(0, 400, 0, 540, [0, '#c8a8c0'], [1, '#4a3468']),
    ) +
    many(9, i => {
      const z = 50 / (1 + i * 0.8),
        [x, y] = view.at(s * 7.1, 1, z),
        k = view.size(0, 1, z)
      return (
        line(`M${x} ${y}V${y - k * 3}`, '#3a2a5c', Math.max(1.2, k * 0.09)) +
        oval(x, y - k * 3.2, k * 0.26, k * 0.26, '#fff0b8') +
        glow(x, y - k * 3.2, k * 1.2, '#ffcf7a', 0.6)
      )
    })
  return (
    rect(0, 0, W, 540, linear(0, 150, 0, 420, [0, '#4a2c60'], [0.5, '#e86a5a'], [1, '#ffcf8a'])) +
    cloud(120, 330, 360, '#ffb08a', '#a84a6a', 3, 0.9) +
    cloud(850, 310, 400, '#ffa888', '#a04868', 8, 0.9) +
    cloud(600, 350, 260, '#ffc89a', '#c86a70', 12, 0.8) +
    disc +
    many(12, i =>
      cloud(60 + i * 80, 232 + (i % 3) * 12 - Math.abs(i - 5.5) * 8, 130, '#c87a88', '#5a3464', 20 + i, 0.65),
    ) +
    blocks +
    obelisk +
    trees +
    glow(480, 300, 300, '#b8f4ff', 0.7) +
    dome +
    beam([480, 52], [480, 300], 40, 52, '#f4ffff', 1, 4) +
    rect(
      466,
      60,
      28,
      106,
      linear(466, 0, 494, 0, [0, '#9aeeff', 0], [0.5, '#ffffff', 1], [1, '#9aeeff', 0]),
    ) +
    glow(480, 162, 130, '#ffffff', 1) +
    many(9, i =>
      line(
        `M480 162L${480 + Math.cos(i * 0.7) * 90} ${162 + Math.sin(i * 0.7) * 50}`,
        '#ffffff',
        2.4,
        'opacity=".7"',
      ),
    ) +
    rect(0, 428, W, 120, linear(0, 428, 0, 540, [0, '#7a5a90'], [1, '#2a2258'])) +
    many(40, () => line(`M${r() * W} ${434 + r() * 100}h${20 + r() * 50}`, '#ffb890', 1.8, 'opacity=".4"')) +
    shape(deck, linear(0, 420, 0, 540, [0, '#7a6488'], [1, '#332650'])) +
    side(-1) +
    side(1) +
    jam +
    vignette(0.42, '#120828')
  )
}
