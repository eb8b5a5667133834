import { type Lamp, lit, pose } from '../actors.ts'
import { figure } from '../figure.ts'
import {
  birds,
  blur,
  clip,
  cloud,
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
  type Pt,
  points,
  radial,
  ribbon,
  shape,
  sky,
  soft,
  vignette,
  W,
} from '../kit.ts'

/** Rocks float in the sky and waterfalls turn to mist; a tall blue rider with a tail steers a four-winged dragon between them. */
export default function floatingRocks(): string {
  const r = dice(66),
    lamp: Lamp = { from: [0.6, -0.8], rim: '#fff0b0', shade: '#14204e', depth: 0.5 }
  // A mountain without a foot: woods on top, stone that tapers to roots.
  const rock = (x: number, y: number, w: number, h: number, haze: number, seed: number, fall?: number) => {
    const q = dice(seed),
      c = (tone: string) => mix(tone, '#a8e4dc', haze),
      k = w / 200
    const left: Pt[] = [],
      right: Pt[] = []
    for (let i = 0; i < 6; i++) {
      const t = i / 5,
        s = (1 - t ** 1.5) * w * 0.5 + 5
      left.push([x - s * (0.85 + q() * 0.3), y + t * h, i % 2 ? 1 : undefined])
      right.push([x + s * (0.85 + q() * 0.3), y + t * h, i % 2 ? undefined : 1])
    }
    const d = soft(
      [...left, ...right.reverse()]
        .map(([px, py, m]) => `${px.toFixed(0)},${py.toFixed(0)}${m ? '!' : ''}`)
        .join(' '),
    )
    return (
      shape(
        d,
        linear(x - w / 2, 0, x + w / 2, 0, [0, c('#3a4a6e')], [0.55, c('#7a7a8e')], [1, c('#e8c8a0')]),
      ) +
      clip(
        d,
        many(9, i => {
          const px = x - w * 0.45 + i * w * 0.11
          return shape(
            soft(
              `${px},${y}! ${px + w * 0.06},${y}! ${px + w * 0.05 + (q() - 0.5) * 20},${y + h * (0.4 + q() * 0.4)}! ${px - 4},${y + h * 0.3}`,
            ),
            c(i % 2 ? '#2c3a62' : '#b89a8e'),
            'opacity=".5"',
          )
        }),
      ) +
      foliage(x, y + 2, w * 0.54, 20 * k + 8, c('#3f9a6a'), seed, 1) +
      foliage(x - w * 0.16, y - 16 * k, w * 0.22, 17 * k, c('#5ab06a'), seed + 1, 1) +
      foliage(x + w * 0.2, y - 9 * k, w * 0.18, 13 * k, c('#4aa47a'), seed + 2, 1) +
      many(9, i => {
        const px = x - w * 0.46 + i * w * 0.115
        return line(
          `M${px} ${y + 10}q${(q() - 0.5) * 12} ${26 * k} ${(q() - 0.5) * 10} ${(30 + q() * 70) * k}`,
          c('#3a8a5e'),
          2 * k + 0.6,
          'opacity=".9"',
        )
      }) +
      (fall === undefined
        ? ''
        : (() => {
            const fx = x + fall * w,
              l = h * 1.5
            return (
              shape(
                ribbon(
                  points(
                    `${fx - 8 * k},${y - 2} ${fx + 4 * k},${y + 12} ${fx + 7 * k},${y + l * 0.5} ${fx + 9 * k},${y + l}`,
                  ),
                  [13 * k, 15 * k, 26 * k, 66 * k],
                  16,
                ),
                linear(0, y, 0, y + l, [0, '#ffffff', 0.95], [0.6, '#e8fffa', 0.7], [1, '#e8fffa', 0]),
              ) +
              line(
                `M${fx + 4 * k} ${y + 14}L${fx + 6 * k} ${y + l * 0.6}M${fx + 9 * k} ${y + 20}L${fx + 14 * k} ${y + l * 0.5}`,
                '#a8e0e8',
                1.6,
                'opacity=".7"',
              )
            )
          })())
    )
  }
  const skin = '#e8603a'
  // A wing: bones from the shoulder to the tips, skin sagging between them.
  const wing = (root: Pt, tips: Pt[], c: string) => {
    const [x, y] = root
    const d = `M${x} ${y}L${tips[0]!.slice(0, 2)}${tips
      .slice(1)
      .map((t, i) => {
        const a = tips[i]!
        return `Q${(a[0] + t[0]) / 2 + (x - (a[0] + t[0]) / 2) * 0.3} ${(a[1] + t[1]) / 2 + (y - (a[1] + t[1]) / 2) * 0.3} ${t[0]} ${t[1]}`
      })
      .join('')}Z`
    return (
      lit(lamp, 2.4, shape(d, radial(x, y, 250, [0, dark(c, 0.35)], [0.5, c], [1, '#ffc84a']))) +
      tips
        .map(([tx, ty], i) =>
          line(
            `M${x} ${y}Q${(x + tx) / 2 + (i % 2 ? 6 : -8)} ${(y + ty) / 2 - 8} ${tx} ${ty}`,
            dark(c, 0.5),
            4.6 - i * 0.7,
          ),
        )
        .join('') +
      clip(
        d,
        many(12, () =>
          oval(
            x + (r() - 0.5) * 380,
            y + (r() - 0.5) * 380,
            5 + r() * 9,
            4 + r() * 6,
            '#3a1c5e',
            'opacity=".4"',
          ),
        ),
      )
    )
  }
  const dragon =
    wing(
      [-56, -4],
      [
        [-10, -176],
        [-92, -196],
        [-152, -140],
        [-166, -74],
      ],
      dark(skin, 0.25),
    ) +
    wing(
      [44, -16],
      [
        [196, -188],
        [104, -226],
        [26, -190],
        [-2, -112],
      ],
      dark(skin, 0.18),
    ) +
    lit(
      lamp,
      2.6,
      shape(
        ribbon(
          points('-330,74 -230,40 -130,12 -40,0 50,-6 112,-36 164,-66'),
          [3, 12, 30, 54, 64, 38, 32],
          26,
        ),
        linear(0, -70, 0, 70, [0, '#ff8a4a'], [0.5, skin], [1, '#7a2a4e']),
      ),
      shape(soft('-330,74 -372,66 -352,88! -376,106 -330,90'), '#ffc84a'),
      shape(
        soft('148,-88! 178,-104 220,-96 262,-74 268,-62 222,-58 184,-50 154,-46'),
        linear(0, -104, 0, -46, [0, '#ff9a5a'], [1, '#c8402e']),
      ),
      shape(soft('168,-52 214,-52 250,-44! 212,-32 176,-34'), '#b8382e'),
      shape(soft('160,-96! 120,-128 74,-136! 112,-104 146,-78'), '#ffc84a'),
    ) +
    many(9, i => shape(`M${196 + i * 7} -58l3 9l3-9Z`, '#fff6e0')) +
    oval(204, -80, 6, 5, '#fff08a') +
    oval(206, -80, 2.4, 4, '#1c1034') +
    many(14, i =>
      oval(
        -190 + i * 22,
        8 - (i > 9 ? (i - 9) * 10 : 0) + (i < 5 ? (5 - i) * 6 : 0),
        7,
        4,
        '#3a1c5e',
        'opacity=".55"',
      ),
    ) +
    line('M-60 22Q0 34 70 16', '#ffc84a', 4, 'opacity=".6"')
  const near =
    wing(
      [52, 10],
      [
        [150, 176],
        [70, 214],
        [-16, 196],
        [-40, 116],
      ],
      skin,
    ) +
    wing(
      [-52, 14],
      [
        [-40, 156],
        [-110, 182],
        [-178, 140],
        [-176, 74],
      ],
      dark(skin, 0.06),
    )
  const rider = figure(6, -26, 206, pose(20, [56, 78], [62, 70], [60, 18], [66, 8], -10), {
    on: 'hips',
    view: 'side',
    lamp: { ...lamp, rim: '#d8fff0' },
    skin: '#3f8ad8',
    hair: '#1c1840',
    style: 'short',
    mood: 'calm',
    top: '#3f8ad8',
    legs: '#3f8ad8',
    shoes: '#3474c0',
    waist: 0.78,
    bulk: 0.82,
    chest:
      shape('M-5 25L5.6 25L5 34L-4 34Z', '#a8603a') +
      line('M-4 2L5 16', '#e8b04a', 1.4) +
      line('M-4 9Q0 11 4 9M-4 15Q0 17 4 15M-4 21Q0 23 4 21', '#2a62b0', 0.9),
    behind:
      line('M-3 30Q-20 34-26 20Q-30 8-38 12', '#3f8ad8', 2.6) +
      line('M-3-10Q-16-6-22-12Q-28-16-34-8', '#1c1840', 2.6),
    hat:
      shape(soft('-3,-2! -9,-6 -11,-10! -5,-7 -1,-4'), '#3f8ad8') +
      oval(3.8, -0.3, 1.2, 1.2, '#ffe84a') +
      oval(4.1, -0.3, 0.5, 0.9, '#1c1034') +
      many(4, i => oval(1 + i * 1.2, 2.6 + (i % 2), 0.35, 0.35, '#e8ffff')),
  })
  return (
    sky([0, '#1c6a9a'], [0.35, '#4fc0c4'], [0.7, '#c4f0d0'], [1, '#f4f4c8']) +
    // A giant world fills part of the sky.
    oval(
      190,
      120,
      150,
      150,
      linear(60, 0, 330, 240, [0, '#e8f8f4', 0.75], [0.6, '#8fd0dc', 0.5], [1, '#4fc0c4', 0]),
    ) +
    clip(
      'M40 120a150 150 0 1 0 300 0a150 150 0 1 0-300 0Z',
      many(7, i =>
        oval(
          190,
          20 + i * 34,
          170,
          7 + (i % 3) * 4,
          '#ffffff',
          `opacity="${0.14 + (i % 2) * 0.1}" transform="rotate(-14 190 120)"`,
        ),
      ),
    ) +
    glow(820, 60, 420, '#fff8c8', 0.9) +
    cloud(560, 160, 300, '#ffffff', '#a8e4e0', 4, 0.65) +
    rock(420, 150, 70, 70, 0.62, 3) +
    rock(610, 240, 92, 96, 0.58, 5, 0.2) +
    rock(880, 210, 120, 130, 0.5, 7, -0.2) +
    rock(300, 330, 110, 110, 0.5, 9) +
    fog(360, 110, '#e8fff4', 0.5) +
    rock(92, 236, 220, 230, 0.18, 11, 0.24) +
    rock(812, 356, 250, 220, 0.14, 13, -0.3) +
    rock(740, 96, 130, 120, 0.3, 15, 0.12) +
    fog(480, 90, '#f0fff4', 0.65, 6) +
    blur(
      12,
      ...many(8, i => `${oval(i * 140, 524 + (i % 2) * 12, 120, 34, '#ffffff', 'opacity=".7"')}|`).split('|'),
    ) +
    group('translate(462 296) rotate(-11) scale(1.02)', dragon, rider, near) +
    birds(8, 600, 420, 240, 7, '#1c4a6a') +
    many(40, () => {
      const s = 1 + r() * 2.4
      return oval(r() * W, r() * 540, s, s, '#f4ffd0', 'opacity=".75"')
    }) +
    vignette(0.38, '#08304e')
  )
}
