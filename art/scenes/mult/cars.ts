import { builds, car } from '../car.ts'
import { type Glow, haze, round } from '../form.ts'
import { cloud, H, line, linear, many, oval, rect, ridge, shape, sky, vignette, W } from '../kit.ts'
import { camera, disc, type Spot, tile } from '../room.ts'

const sunny: Glow = { from: 250, sun: '#fffbe0', shade: '#2a2458' }
const cam = camera({ eye: [0, 2.3, -8.6], tilt: 9, zoom: 1.15 })

/** A sunny race track from the finishing line: five open racing cars of five colours rush towards us side by side and behind each other, behind them the chequered beam of the finish spans the road. */
export default function fiveToTheLine(): string {
  const place =
    sky([0, '#3a9ae0'], [0.5, '#c8ecf4']) +
    cloud(190, 84, 220, '#ffffff', '#a8cce8', 3) +
    cloud(800, 70, 170, '#ffffff', '#a8cce8', 8) +
    ridge(4, 122, 34, '#6ab08a', '#8ac87a') +
    rect(0, 116, W, H, linear(0, 116, 0, H, [0, '#9ad06a'], [1, '#3f9a4a'])) +
    shape(
      cam.flat([-5.6, 0, -8], [-5.6, 0, 90], [5.6, 0, 90], [5.6, 0, -8]),
      linear(0, 190, 0, H, [0, '#8a8ca8'], [1, '#4a4a68']),
    ) +
    many(30, i =>
      [-1, 1]
        .map(s =>
          shape(
            cam.flat(
              [s * 5.6, 0.01, i * 2 - 7],
              [s * 5.6, 0.01, i * 2 - 5],
              [s * 6.2, 0.01, i * 2 - 5],
              [s * 6.2, 0.01, i * 2 - 7],
            ),
            i % 2 ? '#fffaf0' : '#e85a3a',
          ),
        )
        .join(''),
    ) +
    many(32, i =>
      shape(
        cam.flat(
          ...([
            [0, 0],
            [0.7, 0],
            [0.7, 0.6],
            [0, 0.6],
          ].map(([x, z]) => [-5.6 + (i >> 1) * 0.7 + x!, 0.01, -4.9 + (i % 2) * 0.6 + z!]) as Spot[]),
        ),
        ((i >> 1) + i) % 2 ? '#fffaf0' : '#26243c',
      ),
    )
  const racers = [
    [1.9, 13, 6, '#8a5ac8'],
    [-2.3, 9.5, -8, '#f2f0e8'],
    [3.1, 4.6, 10, '#2fa87a'],
    [-2.7, 3.6, -12, '#2f7ad8'],
    [0.4, -0.6, 16, '#ffb41f'],
  ] as const
  const field = racers
    .map(([x, z, turn, color], i) => {
      const it = car(cam, builds.spider, [x, 0, z], turn, color),
        lamp = (s: number) => shape(it.front(disc(s * 0.62, 0.5, 0.1)), '#fffbe0'),
        [hx, hy] = it.see(2.5, 1.12, 0),
        [dx, dy] = cam.at(x, 0.3, z + 3),
        k = cam.size(x, 1, z) * 0.17,
        stripe = (s: number) =>
          shape(
            cam.flat(
              it.spot(0.4, 0.71, s + 0.07),
              it.spot(1.1, 0.84, s + 0.07),
              it.spot(1.7, 0.89, s + 0.07),
              it.spot(1.7, 0.89, s - 0.07),
              it.spot(1.1, 0.84, s - 0.07),
              it.spot(0.4, 0.71, s - 0.07),
            ),
            i === 3 ? '#f0463a' : '#fffaf0',
          )
      return (
        haze(dx, dy, 1.7 * cam.size(x, 0, z), 0.5 * cam.size(x, 0, z), '#f0e8d8', 0.7) +
        it.art +
        stripe(-0.14) +
        stripe(0.14) +
        // The driver's helmet looks over the screen.
        round(
          sunny,
          k * 0.2,
          oval(hx, hy, k, k * 1.12, ['#f0a03a', '#e85a3a', '#fffaf0', '#ffc83a', '#3a6ad0'][i]!),
        ) +
        oval(hx, hy + k * 0.1, k * 0.78, k * 0.34, '#1c1a34') +
        line(`M${hx - k * 0.5} ${hy}h${k * 0.5}`, '#b8e4ff', k * 0.1) +
        shape(
          cam.flat(
            it.spot(1.74, 0.88, 0.72),
            it.spot(2.12, 1.2, 0.6),
            it.spot(2.12, 1.2, -0.6),
            it.spot(1.74, 0.88, -0.72),
          ),
          '#9ad0ec',
          'opacity=".45"',
        ) +
        shape(it.front(tile(-0.34, 0.32, 0.68, 0.16)), '#26243c') +
        lamp(-1) +
        lamp(1)
      )
    })
    .join('')
  const gantry =
    [-6.8, 6.8]
      .map(x =>
        shape(
          cam.flat([x - 0.25, 0, 30], [x - 0.25, 4.6, 30], [x + 0.25, 4.6, 30], [x + 0.25, 0, 30]),
          '#5a6a9a',
        ),
      )
      .join('') +
    many(48, i => {
      const [a, b] = [-7 + (i >> 1) * 0.584, 4.5 - (i % 2) * 0.6]
      return shape(
        cam.flat([a, b, 30], [a + 0.6, b, 30], [a + 0.6, b - 0.6, 30], [a, b - 0.6, 30]),
        ((i >> 1) + i) % 2 ? '#fffaf0' : '#26243c',
      )
    })
  return place + gantry + field + vignette(0.3, '#14244a')
}
