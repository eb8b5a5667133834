import { type Lamp, pose } from '../actors.ts'
import { figure, glowOf } from '../figure.ts'
import { round } from '../form.ts'
import {
  blur,
  clip,
  dice,
  fog,
  foliage,
  frond,
  glow,
  group,
  line,
  linear,
  many,
  mix,
  oval,
  type Pt,
  points,
  poly,
  radial,
  ribbon,
  shape,
  sky,
  soft,
  stars,
  vignette,
} from '../kit.ts'
import { rough } from '../surface.ts'

/** Night on another world: a tall blue figure with tail, braid and bow stands on a glowing branch, before it mountains float in the sky and waterfalls turn to mist. */
export default function floatingMountains(): string {
  const r = dice(90),
    lamp: Lamp = { from: [0.7, -0.7], rim: '#b8fff0', shade: '#0a0c3c', depth: 0.7, edge: 0.95 },
    light = { from: 310, sun: '#d0f8ff', shade: '#0c1040', lit: 0.85, dim: 0.95 }
  /** A mountain without a foot; `haze` moves it into the distance. */
  const rock = (
    x: number,
    y: number,
    w: number,
    h: number,
    haze: number,
    seed: number,
    falls: number[] = [],
  ) => {
    const q = dice(seed),
      tone = (c: string) => mix(c, '#6c9cd8', haze),
      n = 7,
      edge = (s: number): Pt[] =>
        Array.from({ length: n }, (_, i) => {
          const t = i / (n - 1)
          return [
            x + s * ((1 - t ** 1.3) * w * 0.5 * (0.84 + q() * 0.3) + 5),
            y + t * h,
            i % 2 ? 1 : undefined,
          ]
        }),
      d = poly([...edge(-1), ...edge(1).reverse()])
    return (
      round(
        light,
        Math.min(26, w * 0.1),
        rough(
          { grain: [w * 0.12 + 8, w * 0.5 + 20], height: 0.9, seed, from: 310 },
          shape(d, tone('#5c6494')),
        ),
      ) +
      foliage(x, y + 2, w * 0.53, w * 0.07 + 9, tone('#1f8a80'), seed, 1) +
      foliage(x - w * 0.18, y - w * 0.07, w * 0.22, w * 0.08, tone('#2fa08a'), seed + 1, 1) +
      many(12, i => {
        const px = x - w * 0.46 + i * w * 0.083
        return line(
          `M${px.toFixed(0)} ${y + 8}q${(q() * 10 - 5).toFixed(0)} ${w * 0.12} ${(q() * 8 - 4).toFixed(0)} ${(w * (0.16 + q() * 0.3)).toFixed(0)}`,
          tone('#2f9a8a'),
          1.4 + w * 0.008,
        )
      }) +
      falls
        .map(f => {
          const fx = x + f * w,
            l = h * 1.35,
            k = w / 180
          return shape(
            ribbon(
              points(
                `${fx},${y - 2} ${fx + 7 * k},${y + 14 * k} ${fx + 10 * k},${y + l * 0.5} ${fx + 12 * k},${y + l}`,
              ),
              [9 * k, 12 * k, 20 * k, 54 * k],
              16,
            ),
            linear(0, y, 0, y + l, [0, '#f4ffff', 0.95], [0.55, '#d0f4ff', 0.6], [1, '#d0f4ff', 0]),
          )
        })
        .join('')
    )
  }
  // ---- the hunter from behind ----
  const blue = '#3c78c8',
    stripes = line(
      'M-7 6Q-4 8-1 6M7 6Q4 8 1 6M-7 12Q-4 14-1.4 12M7 12Q4 14 1.4 12M-6.4 18Q-4 20-1.4 18M6.4 18Q4 20 1.4 18M-6 24Q-3 26-1 24M6 24Q3 26 1 24',
      '#1c3c8c',
      0.9,
      'opacity=".75"',
    ),
    dots = (list: number[][]) => list.map(([x, y]) => oval(x!, y!, 0.32, 0.32, '#d8fff4')).join(''),
    hunter =
      line('M376 330Q300 330 292 400T230 452Q210 440 216 424', '#2c5ca8', 11) +
      line('M376 327Q303 326 295 396T232 446', '#8ce0f0', 1.8, 'opacity=".7"') +
      round(light, 4, shape(soft('220,432 208,424 204,404 214,396 226,410'), '#1a2454')) +
      figure(
        380,
        470,
        392,
        pose(0, [-16, -6, 1.1, 1.1], [44, 150, 1.1, 1.1], [-8, -3, 1.1, 1.1], [9, 3, 1.1, 1.1]),
        {
          view: 'back',
          lamp,
          bulk: 0.86,
          waist: 0.82,
          head: 0.94,
          skin: blue,
          top: blue,
          legs: blue,
          shoes: blue,
          hair: '#1a1c40',
          style: 'tail',
          hat: round(
            glowOf(lamp),
            1,
            shape(soft('-5.2,-2! -12,-6.4 -12.6,-5 -8,-0.6 -5,1.4!'), blue),
            shape(soft('5.2,-2! 12,-6.4 12.6,-5 8,-0.6 5,1.4!'), blue),
          ),
          chest:
            stripes +
            dots([
              [-5, 4],
              [-3, 9],
              [4, 8],
              [5.4, 14],
              [-4.6, 16],
              [3, 21],
              [-2.4, 22],
              [0.6, 5],
            ]) +
            shape('M-6.8 29Q0 31 6.8 29L7.6 34Q0 37-7.6 34Z', '#8a5a3c') +
            shape('M-3 34L3 34L2 50L0 53L-2 50Z', '#a8744c') +
            line('M-7 1L6 28', '#c89a60', 1.3) +
            line('M0-2Q1.6 10 .4 26', '#1a1c40', 1.7) +
            line('M0 2L1 4M.6 8L1.4 10M.6 14L1.2 16M.4 20L1 22', '#5c68a8', 0.6),
          hold: [
            undefined,
            group(
              'rotate(-8)',
              line('M-1-40Q14-18 5 0Q14 18-1 38', '#7a4a3c', 2.2),
              line('M-1-40V38', '#e8ffff', 0.4),
            ),
          ],
        },
      )
  const branch = 'M-20 470Q120 448 300 462T560 476Q700 500 820 600H-20Z'
  const seed = (x: number, y: number, k: number) =>
    group(
      `translate(${x} ${y}) scale(${k})`,
      glow(0, 0, 26, '#d8fff8', 0.7),
      many(9, i =>
        line(
          `M0 0Q${Math.sin(i * 0.7) * 7} ${-3 + Math.cos(i * 0.7) * 5} ${Math.sin(i * 0.7) * 13} ${Math.cos(i * 0.7) * 10}`,
          '#f0fffc',
          1,
        ),
      ),
      oval(0, 0, 2.4, 2.4, '#ffffff'),
    )
  const fern = (x: number, y: number, l: number, a: number, c: string) =>
    `<g opacity=".95">${frond(x, y, l, a, c, 13)}</g>`
  return (
    sky([0, '#0c0e40'], [0.4, '#2c3c98'], [0.75, '#6c8cd8'], [1, '#b0d8f0']) +
    stars(4, 150, 330) +
    // The planet around which this moon turns.
    glow(250, 130, 330, '#8cb4ff', 0.45) +
    oval(236, 120, 150, 150, linear(110, 10, 360, 230, [0, '#2c3c90'], [0.5, '#5c7cd0'], [1, '#d0e8ff'])) +
    clip(
      'M86 120a150 150 0 1 0 300 0a150 150 0 1 0-300 0Z',
      blur(
        5,
        many(8, i =>
          line(
            `M70 ${20 + i * 32}Q236 ${50 + i * 32} 400 ${-6 + i * 32}`,
            i % 2 ? '#a8c4f4' : '#3c50a8',
            9 + (i % 3) * 5,
            'opacity=".5"',
          ),
        ),
      ),
      oval(300, 176, 20, 9, '#e8f4ff', 'opacity=".6"'),
    ) +
    glow(690, 420, 380, '#d8fff8', 0.5) +
    rock(470, 214, 100, 96, 0.62, 3, [0.1]) +
    rock(900, 150, 130, 130, 0.56, 8, [-0.2]) +
    rock(600, 326, 130, 110, 0.5, 5, [0.2]) +
    fog(420, 120, '#c8ecff', 0.35) +
    rock(560, 118, 170, 160, 0.34, 12, [0.26]) +
    rock(778, 226, 280, 250, 0.12, 21, [-0.3, 0.16]) +
    fog(500, 100, '#c8f4ff', 0.4, 6) +
    many(5, i => seed(470 + i * 104, 90 + ((i * 137) % 250), 0.6 + (i % 3) * 0.25)) +
    // The branch, moss that shines where one steps.
    round(light, 18, rough({ grain: [120, 18], height: 0.7, seed: 9 }, shape(branch, '#3a3468'))) +
    clip(
      branch,
      oval(
        370,
        474,
        170,
        26,
        radial(370, 474, 170, [0, '#5cffe0', 0.85], [0.5, '#3cc8e0', 0.35], [1, '#3cc8e0', 0]),
      ),
      many(90, () =>
        oval(
          r() * 800,
          462 + r() * 78,
          1 + r() * 2.2,
          1 + r() * 1.4,
          ['#5cffe0', '#c88cff', '#ff8cd8'][Math.floor(r() * 3)]!,
          'opacity=".9"',
        ),
      ),
    ) +
    hunter +
    // Glowing plants in front.
    fern(60, 560, 210, -118, '#7a3cc0') +
    fern(40, 560, 230, -78, '#c050d0') +
    fern(70, 560, 200, -42, '#4a5ce0') +
    fern(900, 570, 230, -104, '#2c9cc0') +
    fern(930, 570, 240, -142, '#3cc8b8') +
    fern(880, 580, 210, -68, '#5a4ce0') +
    many(7, i => {
      const x = [140, 176, 118, 700, 742, 812, 664][i]!,
        y = [470, 500, 506, 520, 500, 490, 530][i]!
      return (
        line(`M${x} 560Q${x + 5} ${y + 30} ${x} ${y}`, '#3c50b0', 3) +
        glow(x, y, 26, '#ff7ad8', 0.8) +
        oval(x, y, 6, 8, '#ffd8f8')
      )
    }) +
    seed(300, 250, 1.1) +
    seed(640, 430, 1.3) +
    vignette(0.5, '#06082c')
  )
}
