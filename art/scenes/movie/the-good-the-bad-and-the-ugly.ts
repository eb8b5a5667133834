import { hats, type Lamp, lit, pose } from '../actors.ts'
import { figure } from '../figure.ts'
import {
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
import { camera, disc } from '../room.ts'

/** From above at glaring noon: three gunmen stand wide apart on a round stone floor amid thousands of grave crosses. */
export default function threeOnTheCircle(): string {
  const r = dice(158),
    view = camera({ eye: [0, 15, -15], tilt: 43, zoom: 1.06 }),
    lamp: Lamp = { from: [-0.2, -0.98], rim: '#fffbe8', shade: '#3a1c2c', depth: 0.5, edge: 0.95 },
    ground = view.floor(0, 0, 0),
    stage = 5.7,
    mid: [number, number] = [0, -0.7]
  const round = (rad: number) => ground(disc(mid[0], -mid[1], rad))
  // Rings of crosses, the farther the denser; the far ones first.
  const crosses = Array.from({ length: 24 }, (_, ring) =>
    Array.from({ length: 26 + ring * 8 }, (_, i) => {
      const a = ((i + (ring % 2) * 0.5 + (r() - 0.5) * 0.3) / (26 + ring * 8)) * Math.PI * 2,
        d = stage + 1.7 + ring * 1.5 + r() * 0.4
      return [mid[0] + Math.cos(a) * d, mid[1] + Math.sin(a) * d, r()] as const
    }),
  )
    .flat()
    .filter(([x, z]) => z > -10.5 && z < 34 && Math.abs(x) < 9 + (z + 12) * 0.66)
    .sort((a, b) => b[1] - a[1])
    .map(([x, z, k]) => {
      const h = 1 + k * 0.35,
        lean = (k - 0.5) * 0.22,
        s = view.size(x, 0.5, z),
        p = (px: number, py: number) =>
          view
            .at(x + px + lean * py, py, z)
            .map(v => v!.toFixed(1))
            .join(' ')
      const [sx, sy] = view.at(x + 0.2, 0, z) as Pt,
        c = k < 0.3 ? '#fff3dc' : k < 0.7 ? '#a87a5c' : '#7a5248'
      return (
        oval(sx, sy, s * 0.5, s * 0.2, k < 0.5 ? '#c89a70' : '#b8845f') +
        line(
          `M${p(0, 0)}L${view
            .at(x + 0.55, 0, z - 0.3)
            .map(v => v!.toFixed(1))
            .join(' ')}`,
          '#5a3440',
          s * 0.11,
          'opacity=".45"',
        ) +
        line(`M${p(0, 0)}L${p(0, h)}M${p(-0.36, h * 0.66)}L${p(0.36, h * 0.66)}`, c, s * 0.12)
      )
    })
    .join('')
  const stones = many(6, j => {
    const rad = 0.95 + j * 0.95,
      n = 6 + j * 6
    return many(n, i => {
      const a = (i / n) * Math.PI * 2 + j,
        p = (d: number, b: number): Pt =>
          view.at(mid[0] + Math.cos(b) * d, 0, mid[1] + Math.sin(b) * d) as Pt,
        w = (Math.PI * 2) / n
      return shape(
        poly([p(rad - 0.88, a), p(rad - 0.88, a + w * 0.94), p(rad, a + w * 0.95), p(rad, a)]),
        light('#d8b894', r() * 0.5),
      )
    })
  })
  const gun = (s: number) =>
    line(`M${s * 5} 29L${s * 7.4} 36`, '#3a2028', 3) + line(`M${s * 5.6} 27L${s * 4.4} 30`, '#e8d8c8', 1.2)
  const belt =
    line('M-7.4 28Q0 31 7.4 28', '#4a2a28', 2.2) +
    many(7, i => oval(-5.4 + i * 1.8, 29.4 - Math.abs(i - 3) * 0.3, 0.5, 0.7, '#ffd27a'))
  const ready = (s: number) => pose(0, [-30 - s * 4, -4], [30 - s * 4, 4], [-15, -7], [15, 7])
  const man = (x: number, z: number, h: number, look: Partial<Parameters<typeof figure>[4]>, over = '') => {
    const [px, py] = view.at(x, 0, z) as Pt
    return (
      shape(
        soft(
          `${px - 16},${py + 3} ${px + 20},${py - 4} ${px + 56},${py + 12} ${px + 62},${py + 24} ${px + 40},${py + 26} ${px},${py + 12}`,
        ),
        '#4a2838',
        'opacity=".6"',
      ) +
      figure(px, py + 6, h, ready(0), {
        lamp,
        skin: '#c88a60',
        top: '#4a3a3a',
        legs: '#4a3a3a',
        shoes: '#2c1820',
        ...look,
      }) +
      // What hangs over the arms, measured from the neck.
      group(`translate(${px} ${py + 6 - h * 0.812}) scale(${h / 100})`, over)
    )
  }
  return (
    rect(0, 0, W, 540, linear(0, 0, 0, 540, [0, '#f4dcb0'], [0.4, '#ecc890'], [1, '#d8a468'])) +
    many(60, () =>
      oval(r() * W, r() * 540, 30 + r() * 70, 5 + r() * 9, r() < 0.5 ? '#fff0cc' : '#c8905c', 'opacity=".3"'),
    ) +
    shape(round(stage + 1.2), '#c89a68') +
    shape(round(stage + 0.4), '#8a6050') +
    shape(round(stage), linear(0, 150, 0, 480, [0, '#fff0d4'], [1, '#c89c78'])) +
    stones +
    glow(480, 300, 300, '#fffbe8', 0.55) +
    crosses +
    // Far: the scruffy one. Left: in a poncho. Right: all in black.
    man(0.3, 3, 172, {
      hair: '#2c1c20',
      style: 'curls',
      mood: 'shock',
      top: '#8a5a44',
      legs: '#6a5a50',
      bulk: 1.14,
      chest: shape('M-2.6 0H2.6L2 30H-2Z', '#d8b89a') + belt + gun(1),
      hat:
        hats.brim('#7a5a44') +
        shape(soft('-5,3.4 0,3 5,3.4 4,7.6 0,9 -4,7.6'), '#2c1c20') +
        line('M-1.6 5H1.6', '#c86a5a', 0.6),
    }) +
    man(
      -3.7,
      -2.9,
      222,
      {
        hair: '#8a5a34',
        mood: 'calm',
        turn: 0.8,
        top: '#7a8a5c',
        legs: '#5a5060',
        chest: belt + gun(-1),
        hat: hats.brim('#a87a4c') + line('M-1 5L4.4 6', '#e8d0a8', 0.9) + oval(4.8, 6, 0.6, 0.6, '#ff8a3a'),
      },
      lit(lamp, 0.8, shape(soft('-3.6,-1.4! 3.6,-1.4! 9.4,4 13.4,19! 0,28! -13.4,19! -9.4,4'), '#7c8a58')) +
        line('M-12.2 15.4L0 24L12.2 15.4M-10.6 10L0 17.6L10.6 10', '#fff0cc', 1.4) +
        line('M-11.4 12.8L0 21L11.4 12.8', '#4a4230', 0.9) +
        line('M0-1V27', '#5a6440', 0.5),
    ) +
    man(3.9, -2.6, 224, {
      hair: '#3a3038',
      mood: 'calm',
      turn: -0.8,
      top: '#2c2432',
      legs: '#2c2432',
      bulk: 1.04,
      skirt: ['#2c2432', 16, 9],
      chest:
        shape('M-3 0L0 12L3 0Z', '#fff3e0') +
        shape('M-1.4 2H1.4L.6 8H-.6Z', '#6a1c2c') +
        line('M0 12V30', '#5a4a5c', 0.7) +
        gun(1),
      hat: hats.brim('#241c2a', '#8a7a8a') + line('M-2.4 3.8Q0 3 2.4 3.8', '#3a3038', 1.1),
    }) +
    many(40, () => oval(r() * W, r() * 540, 1.2, 1, '#fffbe8', 'opacity=".8"')) +
    rect(0, 0, W, 540, radial(480, 290, 560, [0.5, '#ffffff', 0], [1, dark('#8a4a2c', 0.1), 0.35])) +
    vignette(0.3, '#4a1c2c')
  )
}
