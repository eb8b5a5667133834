import { type Glow, haze, round } from '../form.ts'
import {
  blur,
  clip,
  cloud,
  dark,
  dice,
  foliage,
  glow,
  group,
  light,
  line,
  linear,
  many,
  oval,
  points,
  radial,
  rect,
  ribbon,
  shape,
  sky,
  soft,
  vignette,
} from '../kit.ts'
import { both } from '../props.ts'
import { rough } from '../surface.ts'
import { scatter } from '../toon.ts'

const sun: Glow = { from: 305, sun: '#fff2b8', shade: '#2a2450', lit: 0.8, dim: 0.75 },
  mint = '#7cc8b0',
  rust = '#c07048',
  cream = '#f4e8cc'

/** A sunflower with its foot at 0, 0; `s` is its height. */
const flower = (x: number, y: number, s: number, lean: number, petal = '#ffc02c') =>
  group(
    `translate(${x} ${y}) rotate(${lean}) scale(${s / 200})`,
    line('M0 0Q10-80 0-158', '#4a8a3c', 9),
    round(
      sun,
      4,
      shape(
        soft('2,-50 30,-86 68,-82 50,-54 22,-42') + soft('4,-88 -22,-124 -62,-116 -46,-90 -18,-80'),
        '#5aa04a',
      ),
    ),
    many(16, i =>
      group(
        `translate(0 -170) rotate(${i * 22.5})`,
        round(sun, 2, shape(soft('0,-22 11,-36 0,-60 -11,-36'), i % 2 ? petal : light(petal, 0.25))),
      ),
    ),
    round(sun, 5, oval(0, -170, 25, 25, '#7a4430')),
    many(18, i => oval(Math.cos(i * 2.4) * i * 1.1, -170 + Math.sin(i * 2.4) * i * 1.1, 2, 2, '#b87a40')),
  )

/** A gardener of tin, 400 high, that balances on one wheel at 0, 0: a kettle for a body, a bell with one porthole for a head, a straw hat. */
const gardener = () => {
  const hose = (at: string, w = 22) => {
    const way = points(at),
      d = ribbon(way, [w, w], 30, true)
    return (
      round(sun, 5, shape(d, '#8a86a8')) +
      clip(
        d,
        many(26, i =>
          oval(
            way[0]![0] + ((way.at(-1)![0] - way[0]![0]) * i) / 25,
            (way[0]![1] + way.at(-1)![1]) / 2,
            1.2,
            90,
            '#4a4668',
            'opacity=".5"',
          ),
        ),
      )
    )
  }
  const glove = (x: number, y: number, turn: number) =>
    group(
      `translate(${x} ${y}) rotate(${turn})`,
      round(
        sun,
        5,
        shape(soft('-16,-14 10,-20 34,-14 38,0 30,14 6,18 -16,12'), '#e8a03c'),
        shape(soft('2,-14 12,-34 24,-32 22,-12'), '#e8a03c'),
      ),
    )
  return (
    // One wheel in a fork.
    round(sun, 8, oval(0, -52, 52, 52, '#3a3458')) +
    round(sun, 4, oval(0, -52, 32, 32, cream)) +
    many(6, i => line(`M0-52L${Math.cos(i * 1.047) * 30} ${-52 + Math.sin(i * 1.047) * 30}`, rust, 4)) +
    oval(0, -52, 8, 8, rust) +
    line('M-2-52L-10-130M2-52L14-130', '#8a86a8', 11) +
    // The far arm with a rake.
    hose('-70,-230 -112,-214 -128,-176') +
    line('M-134-330L-122 0', '#b07848', 8) +
    line('M-152-330H-114M-150-330v-22M-138-330v-22M-126-330v-22M-115-330v-22', '#6a6488', 6) +
    glove(-130, -176, 180) +
    // A kettle with rivets, a patch and a little door.
    round(sun, 16, shape(both('0,-268 50,-262 84,-226 92,-180 78,-140 48,-118 0,-114'), mint)) +
    line('M-90-196Q0-178 91-196', dark(mint, 0.35), 4) +
    many(9, i => oval(-78 + i * 19.5, -186 + Math.sin((i * Math.PI) / 8) * 10, 3, 3, light(mint, 0.5))) +
    round(sun, 4, shape(soft('-62,-238! -28,-246! -24,-214! -58,-208!'), rust)) +
    many(4, i => oval([-56, -33, -30, -54][i]!, [-234, -240, -219, -213][i]!, 2.4, 2.4, cream)) +
    `<circle cx="24" cy="-150" r="17" fill="${cream}" stroke="${dark(mint, 0.45)}" stroke-width="4"/>` +
    line('M24-150L33-160', '#d84a3c', 4) +
    // Neck, bell, porthole with a sleepy lid, hat.
    line('M0-262V-286', '#8a86a8', 22) +
    round(sun, 11, shape(both('0,-372 34,-366 50,-336 54,-306! 66,-290! 0,-284!'), cream)) +
    round(sun, 4, oval(20, -322, 27, 27, '#c8904a')) +
    oval(20, -322, 20, 20, radial(16, -328, 24, [0, '#fff6c8'], [0.6, '#ffc858'], [1, '#d87a3c'])) +
    oval(26, -316, 7, 8, '#4a2c40') +
    clip('M0-342H40V-330Q20-324 0-330Z', oval(20, -322, 21, 21, mint)) +
    line('M-62-292Q0-280 64-291', dark(cream, 0.35), 3) +
    round(
      sun,
      6,
      shape(soft('-92,-352! -30,-366 -28,-400 0,-412 30,-400 34,-366 94,-356! 40,-342 -40,-340'), '#e8bc5c'),
    ) +
    line('M-31-368Q0-356 35-368', '#d84a3c', 9) +
    // The near arm tips a watering can.
    hose('66,-226 112,-236 156,-214') +
    glove(150, -212, 10)
  )
}
/** A watering can held by its handle at 0, 0, its spout to the right. */
const can =
  round(sun, 8, shape(soft('-36,14! 36,14! 42,84! -42,84!'), '#d8604a')) +
  round(sun, 4, shape('M36 74L98-2L109 6L42 88Z', '#d8604a')) +
  round(sun, 3, shape('M88-20L126 6L118 16L82-10Z', '#e8a03c')) +
  line('M-38 32H38M-40 68H41', '#fff0d0', 3, 'opacity=".7"') +
  line('M-30 18Q-34-8 0-8T30 18', '#a83c34', 9)

/** Morning in a scrapyard: a tin gardener with a straw hat balances on one wheel and waters the sunflowers that grow out of old washing machines and televisions. */
export default function gardenOfScrap(): string {
  const r = dice(8)
  // Heaps of what people threw away, far and near.
  const junk = (x: number, y: number, w: number, tone: string) => {
    const h = w * (0.6 + r() * 0.5),
      kind = Math.floor(r() * 4)
    return group(
      `translate(${x} ${y}) rotate(${(r() - 0.5) * 44})`,
      kind === 0
        ? oval(0, 0, w * 0.5, w * 0.5, dark(tone, 0.35)) + oval(0, 0, w * 0.24, w * 0.24, light(tone, 0.15))
        : rect(-w / 2, -h / 2, w, h, tone, 'rx="4"'),
      kind === 1 ? rect(-w * 0.38, -h * 0.36, w * 0.6, h * 0.6, dark(tone, 0.45), 'rx="5"') : '',
      kind === 2 ? oval(0, 0, w * 0.3, w * 0.3, dark(tone, 0.4)) : '',
      kind === 3
        ? line(`M${-w * 0.4} ${-h * 0.2}H${w * 0.4}M${-w * 0.4} ${h * 0.1}H${w * 0.4}`, dark(tone, 0.35), 2)
        : '',
    )
  }
  const heap = (
    x: number,
    top: number,
    wide: number,
    foot: number,
    size: number,
    tones: string[],
    count: number,
  ) =>
    round(
      sun,
      5,
      many(count, i => {
        const t = i / count,
          y = top + (foot - top) * t
        return junk(
          x + (r() - 0.5) * wide * (0.16 + t),
          y,
          size * (0.7 + r() * 0.7),
          tones[Math.floor(r() * tones.length)]!,
        )
      }),
    )
  const washer =
    round(sun, 9, rect(-72, -150, 144, 150, '#e8ecec', 'rx="9"')) +
    rect(-72, -150, 144, 28, '#b8c8cc', 'rx="9"') +
    oval(44, -136, 8, 8, '#d8604a') +
    rect(-60, -142, 44, 12, '#6a8a94', 'rx="3"') +
    round(sun, 5, oval(0, -62, 49, 49, '#9ab0b8')) +
    oval(0, -62, 37, 37, radial(-10, -74, 50, [0, '#6a98a8'], [1, '#2c3a5c'])) +
    line('M-22-84Q-10-94 4-92', '#ffffff', 5, 'opacity=".7"')
  const telly =
    line('M0-120L-34-168M0-120L30-172', '#6a6488', 4) +
    round(sun, 9, rect(-84, -122, 168, 122, '#b06a44', 'rx="14"')) +
    rect(-70, -108, 106, 92, '#3a2c40', 'rx="16"') +
    foliage(-18, -46, 46, 28, '#5aa04a', 4) +
    oval(60, -88, 10, 10, cream) +
    oval(60, -60, 10, 10, cream) +
    line('M50-36H70M50-28H70', '#5a3440', 3)
  const ground = 'M-10 430Q240 404 520 420T970 410V560H-10Z'
  return (
    sky([0, '#58b0c8'], [0.5, '#b8e0c8'], [0.8, '#ffe6a8'], [1, '#ffd088']) +
    glow(790, 90, 420, '#fff2b0', 0.9) +
    oval(790, 90, 40, 40, '#fffbe0') +
    cloud(300, 120, 280, '#ffffff', '#a8d4d0', 5, 0.8) +
    `<g opacity=".5">${heap(170, 210, 460, 430, 44, ['#a8b8c0', '#b8a8b0', '#98b0b0'], 150)}${heap(700, 240, 520, 430, 40, ['#a8b8c0', '#c0a8a0', '#98b0b0'], 150)}</g>` +
    haze(480, 400, 620, 90, '#ffe6a8', 0.8) +
    heap(40, 250, 300, 450, 52, ['#8a6a88', '#c07858', '#5a8a94', '#d0a060'], 90) +
    heap(950, 230, 260, 450, 52, ['#8a6a88', '#c07858', '#5a8a94', '#d0a060'], 90) +
    rough({ grain: [90, 40], height: 0.5, from: 305, seed: 6 }, shape(ground, '#b08458')) +
    shape(ground, linear(0, 410, 0, 540, [0, '#ffe6a8', 0.3], [1, '#4a2c50', 0.55])) +
    // ---- beds ----
    blur(
      7,
      oval(640, 476, 110, 12, '#3c2448', 'opacity=".6"') + oval(826, 494, 120, 12, '#3c2448', 'opacity=".6"'),
    ) +
    flower(606, 336, 190, -8) +
    flower(674, 336, 150, 10, '#ff9a3c') +
    flower(640, 336, 236, 2) +
    foliage(640, 328, 66, 18, '#5aa04a', 3) +
    group('translate(640 474)', washer) +
    flower(790, 376, 130, -10, '#ff9a3c') +
    flower(862, 376, 160, 9) +
    group('translate(826 492)', telly) +
    foliage(826, 372, 60, 12, '#5aa04a', 7) +
    // ---- the gardener ----
    blur(7, oval(300, 500, 90, 11, '#3c2448', 'opacity=".7"')) +
    group(
      'translate(300 500) rotate(3) scale(1.08)',
      gardener(),
      group('translate(168 -214) rotate(4)', can),
    ) +
    many(7, i => {
      const [x, y] = [600 + i * 4, 262 + i * 5]
      return line(
        `M${x} ${y}q${16 + i} -2 ${24 + i * 2} ${326 - y}`,
        '#e8fbff',
        2.4,
        'stroke-dasharray="11 6" opacity=".95"',
      )
    }) +
    scatter(3, 30, q => oval(q() * 960, q() * 420, 1.8, 1.8, '#fff8d8', 'opacity=".8"')) +
    foliage(60, 540, 90, 30, '#4a8a4a', 9) +
    vignette(0.3, '#3c2048')
  )
}
