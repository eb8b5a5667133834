import { type Lamp, pose } from '../actors.ts'
import { figure } from '../figure.ts'
import {
  beam,
  blur,
  clip,
  dark,
  dice,
  fog,
  foliage,
  glow,
  group,
  line,
  linear,
  many,
  mix,
  oval,
  rect,
  ribbon,
  shape,
  vignette,
  W,
} from '../kit.ts'

/** A forest lake in the first sun: he stands waist-deep and holds her stretched out flat above his head, arms spread like wings. */
export default function liftInTheLake(): string {
  const r = dice(131),
    water = 422,
    lamp: Lamp = { from: [-0.75, -0.66], rim: '#fffbd8', shade: '#0c2c3c', depth: 0.78, edge: 0.95 }
  const trunk = (x: number, w: number, c: string, top = -10) =>
    shape(
      ribbon(
        [
          [x, 330],
          [x + r() * 10 - 5, 170],
          [x + r() * 24 - 12, top],
        ],
        [w * 1.3, w, w * 0.7],
        8,
      ),
      linear(x - w / 2, 0, x + w / 2, 0, [0, mix(c, '#fff3b0', 0.6)], [0.35, c], [1, dark(c, 0.3)]),
    )
  const woods =
    many(15, i => trunk(20 + i * 66 + r() * 30, 9, '#a8cfa0')) +
    many(12, i => foliage(i * 88 + r() * 30, 40 + r() * 60, 74, 58, '#a4d08c', i)) +
    fog(280, 150, '#f4fcd0', 0.75, 4) +
    many(10, i => (i > 3 && i < 7 ? '' : trunk(10 + i * 104 + r() * 30, 16, '#5f9a74'))) +
    many(13, i => foliage(i * 82, 318 + r() * 10, 62, 28, '#6fae72', i + 3)) +
    many(9, i => (i > 2 && i < 6 ? '' : foliage(i * 120, 20 + r() * 50, 96, 66, '#5aa066', i + 9)))
  const she = group(
    'translate(478 160) rotate(86)',
    figure(0, 0, 420, pose(-16, [214, 196], [128, 142], [-2, -12], [4, -5], -58), {
      on: 'hips',
      view: 'side',
      lamp,
      skin: '#f0b692',
      hair: '#8a4a2c',
      style: 'tail',
      mood: 'calm',
      top: '#ff7a90',
      sleeves: 'short',
      legs: '#fff0da',
      shoes: '#f0b692',
      waist: 0.82,
      chest: line('M-4.4 20Q0 17 4.6 19M-5 29H5', '#c84a70', 0.7),
    }),
  )
  const he = figure(482, water + 14, 452, pose(0, [-164, -178], [164, 178], [0, 0], [0, 0]), {
    on: 'hips',
    bust: true,
    view: 'back',
    lamp,
    skin: '#d8946a',
    hair: '#3a2626',
    top: '#3c4c70',
    sleeves: 'short',
    legs: '#2c3444',
    bulk: 1.22,
    chest: line(
      'M-5 9Q-2 14-1.4 24M5 9Q2 14 1.6 24M-5.6 22Q-3 26-4.4 31M5.6 22Q3 26 4.4 31',
      '#1c2848',
      0.6,
      'opacity=".7"',
    ),
  })
  const ring = (x: number, y: number, w: number, a: number, c = '#f4ffd8') =>
    `<ellipse cx="${x}" cy="${y}" rx="${w}" ry="${w * 0.15}" fill="none" stroke="${c}" stroke-width="${(1 + w * 0.008).toFixed(1)}" opacity="${a}"/>`
  return (
    rect(0, 0, W, 540, linear(0, 0, 0, 400, [0, '#d8efa0'], [1, '#fbffdc'])) +
    glow(190, 60, 420, '#fffce0', 0.95) +
    woods +
    many(5, i => beam([90 + i * 50, -30], [300 + i * 120, 430], 22, 90, '#fffde0', 0.4, 9)) +
    rect(0, 336, W, 210, linear(0, 336, 0, 540, [0, '#b4dca0'], [0.25, '#5aa48a'], [1, '#12494e'])) +
    // The wood, upside down and broken by ripples.
    clip(
      `M0 336H${W}V540H0Z`,
      blur(
        5,
        many(14, i => rect(10 + i * 72 + r() * 30, 336, 12, 90 + r() * 70, '#2f7a68', 'opacity=".4"')),
      ),
      blur(2.4, `<g opacity=".42">${group(`translate(0 ${water * 2 + 4}) scale(1 -1)`, he, she)}</g>`),
      many(90, () => {
        const t = r() ** 1.5,
          w = 16 + t * 80
        return oval(
          r() * W,
          340 + t * 200,
          w,
          0.8 + t * 2,
          r() < 0.55 ? '#e4f8c0' : '#1c5e5e',
          `opacity="${(0.15 + r() * 0.3).toFixed(2)}"`,
        )
      }),
    ) +
    fog(340, 40, '#fbffdc', 0.6, 7) +
    ring(482, water + 6, 250, 0.35) +
    ring(482, water + 4, 170, 0.5) +
    she +
    he +
    oval(474, water + 9, 56, 7, '#4a907e') +
    ring(474, water + 5, 58, 0.95) +
    ring(482, water + 5, 108, 0.7) +
    // Drops from her hair and hem.
    many(34, () => {
      const x = 300 + r() * 390,
        s = 1.2 + r() * 1.8
      return oval(x, 175 + r() * 225, s, s * 2, '#fbffe8', 'opacity=".85"')
    }) +
    many(7, i => ring(300 + i * 62 + r() * 20, water + 14 + r() * 30, 9 + r() * 10, 0.7)) +
    // Near leaves and reeds frame the secret.
    many(8, i =>
      foliage(i < 4 ? -10 + i * 38 : 900 + (i - 4) * 34, i < 4 ? 6 + i * 4 : 520, 62, 34, '#1f6a50', i),
    ) +
    many(30, i => {
      const x = i < 16 ? r() * 150 : 850 + r() * 110,
        h = 60 + r() * 90
      return line(
        `M${x} 545Q${x + 4} ${545 - h * 0.6} ${x + (r() - 0.4) * 34} ${545 - h}`,
        '#0e3f40',
        3 + r() * 2,
      )
    }) +
    vignette(0.45, '#06302e')
  )
}
