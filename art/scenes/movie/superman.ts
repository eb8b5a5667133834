import { type Lamp, pose } from '../actors.ts'
import { figure } from '../figure.ts'
import { round } from '../form.ts'
import {
  blur,
  cloud,
  dice,
  glow,
  group,
  line,
  linear,
  many,
  oval,
  radial,
  shape,
  sky,
  soft,
  stars,
  vignette,
} from '../kit.ts'
import { camera, tile } from '../room.ts'

/** Night over a city of skyscrapers, seen from above and behind: a man in blue with a long red cape flies towards the moon, hand in hand with a woman in a light dress. */
export default function flightByNight(): string {
  const r = dice(78),
    view = camera({
      eye: [0, 330, 0],
      tilt: 21,
      shades: { top: 0.18, front: -0.1, left: -0.3, right: 0.06 },
    }),
    lamp: Lamp = { from: [0.72, -0.7], rim: '#fff0cc', shade: '#0c0c3c', depth: 0.7, edge: 0.95 },
    moon = { from: 318, sun: '#ffd8c0', shade: '#30062c', lit: 0.85, dim: 0.95 }
  // ---- the city: blocks of towers, lamps in the streets, a river with a bridge ----
  const towers = Array.from({ length: 13 }, (_, k) => 1500 - k * 94)
    .flatMap(z => Array.from({ length: 21 }, (_, i) => [-1000 + i * 100, z] as const))
    .filter(([x, z]) => Math.abs(x - 330 - z * 0.16) > 120 && z > 330)
    .sort((a, b) => b[1] - a[1] || Math.abs(b[0]) - Math.abs(a[0]))
    .map(([x, z]) => {
      const high = 30 + r() ** 2.4 * 190 * (1 - Math.abs(x) / 1700),
        [px, py] = view.at(x, 0, z)
      if (px < -60 || px > 1020 || py > 640) return ''
      const lights = (wide: number) => (on: (d: string) => string) => {
        let d = ''
        for (let y = 5; y < high - 5; y += 11)
          for (let u = 5; u < wide - 6; u += 11) if (r() < 0.42) d += tile(u, y, 5, 6)
        return shape(on(d || 'M0 0Z'), r() < 0.25 ? '#c8f0ff' : '#ffd890', 'opacity=".85"')
      }
      return view.box(
        [x, 0, z],
        [58, high, 58],
        ['#2c3478', '#343c88', '#283070', '#3c3c80'][Math.floor(r() * 4)]!,
        {
          front: lights(58),
          left: lights(58),
          right: lights(58),
        },
      )
    })
    .join('')
  const ground = view.floor(0, -1300, 1700),
    streets =
      shape(
        ground('M0 0H2600V1500H0Z'),
        linear(0, 200, 0, 540, [0, '#5468b8'], [0.4, '#28327c'], [1, '#141844']),
      ) +
      line(
        ground(many(26, i => `M${i * 100 + 50} 0V1500`) + many(15, i => `M0 ${i * 94 + 50}H2600`)),
        '#ffb860',
        2.2,
        'opacity=".5"',
      ) +
      shape(ground('M1830 0Q1760 600 1700 900T1560 1500H1800Q1900 1000 1960 700T2020 0Z'), '#6c84d0') +
      many(40, () => {
        const z = 400 + r() * 1200,
          [x, y] = view.at(330 + z * 0.16 + (r() - 0.5) * 140, 0, z)
        return x < 10 || x > 950 || y > 530 ? '' : oval(x, y, 9 - z / 250, 1.4, '#f4f4ff', 'opacity=".7"')
      })
  // ---- the two: he flies ahead, the cape streams behind him ----
  const blue = '#2c5cc8',
    red = '#d8283c',
    cape = soft(
      '-8,-1 0,-2.6 8,-1 10,8 15,26 12,44 22,62 17,80 28,98! 16,95 8,104! 0,96 -8,106! -15,96 -26,100! -19,78 -24,58 -13,42 -15,24 -10,8',
    )
  const him = group(
    'translate(530 282) rotate(47)',
    figure(0, 0, 330, pose(0, [-34, -28], [166, 176], [-5, -2, 1, 1], [4, -3, 1, 1]), {
      view: 'back',
      on: 'hips',
      lamp,
      bulk: 1.16,
      top: blue,
      legs: blue,
      boots: red,
      shoes: red,
      hair: '#1c1a30',
      behind:
        round(moon, 3, shape(cape, red)) +
        line(
          'M-5 2Q-10 30-6 50T-13 92M0 2Q-3 34 1 56T0 92M5 2Q9 30 5 52T13 92M-8 12Q-13 40-17 80M8 12Q13 40 20 84',
          '#7a1030',
          0.9,
          'opacity=".55"',
        ),
    }),
  )
  const her = group(
    'translate(318 232) rotate(60)',
    figure(0, 0, 262, pose(0, [-60, -50], [146, 152], [-7, -14], [5, -8]), {
      view: 'back',
      on: 'hips',
      lamp,
      bulk: 0.92,
      waist: 0.84,
      top: '#dcd0f0',
      legs: '#e8b898',
      bare: true,
      shoes: '#c8b0e0',
      skirt: ['#dcd0f0', 44, 15, -5],
      hair: '#4a2830',
      style: 'long',
    }),
  )
  return (
    sky([0, '#0c1040'], [0.22, '#2c3c90'], [0.42, '#7888d0'], [1, '#141844']) +
    stars(6, 110, 150) +
    glow(800, 50, 330, '#fff4d8', 0.8) +
    oval(800, 46, 40, 40, radial(790, 34, 54, [0, '#ffffff'], [1, '#ffeec8'])) +
    streets +
    towers +
    blur(16, oval(480, 178, 620, 26, '#98a8e8', 'opacity=".6"')) +
    cloud(130, 190, 300, '#b8c0f4', '#5464b4', 5, 0.85) +
    cloud(900, 236, 260, '#d0d0f8', '#6470bc', 9, 0.9) +
    cloud(930, 560, 420, '#a8b4f0', '#4454a4', 3, 0.75) +
    cloud(40, 560, 400, '#a0acec', '#3c4c9c', 8, 0.75) +
    her +
    him +
    vignette(0.5, '#080830')
  )
}
