import { hats, type Lamp, lit, pose } from '../actors.ts'
import { figure } from '../figure.ts'
import {
  blur,
  dark,
  dice,
  glow,
  group,
  line,
  linear,
  many,
  oval,
  radial,
  rect,
  shape,
  soft,
  vignette,
  W,
} from '../kit.ts'

/** In the surf at evening: a boy with a headband balances on a stump on one leg, arms raised like a crane's wings; an old man fishes from the beach. */
export default function craneOnTheStump(): string {
  const r = dice(147),
    lamp: Lamp = { from: [0.8, -0.5], rim: '#fff3b8', shade: '#5a1f3a', depth: 0.6, edge: 1, fine: 0.8 }
  const wave = (y: number, h: number, a: string, b: string, seed: number) => {
    const crest = `M-20 ${y}C120 ${y - h} 190 ${y + h * 0.5} 330 ${y - h * 0.2}S560 ${y - h} 700 ${y}S900 ${y - h * 0.9} 990 ${y - h * 0.2}`
    return (
      shape(`${crest}V560H-20Z`, linear(0, y - h, 0, y + 70, [0, a], [1, b])) +
      line(crest, '#fffbe8', 5) +
      many(44, i => {
        const x = ((i * 97 + seed * 31) % 1000) - 20
        return oval(
          x,
          y + Math.sin(x / 70 + seed) * h * 0.3 + r() * 10,
          10 + r() * 18,
          3 + r() * 4,
          '#fff6e0',
          'opacity=".8"',
        )
      })
    )
  }
  // Hands hang from lifted wrists, like the tips of wings.
  const wingTip = (s: number) =>
    shape(soft(`${-1.6},-2 1.6,-2 ${s * 3 + 1.4},3 ${s * 4.4},8! ${s * 2 - 1},5`), '#e8a47c')
  const boy = figure(492, 384, 336, pose(0, [-116, -148], [116, 148], [-2, 2], [40, -32], 0), {
    lamp,
    skin: '#e8a47c',
    hair: '#2c1a24',
    mood: 'calm',
    top: '#fff3e2',
    legs: '#f4e0d0',
    shoes: '#e8a47c',
    bulk: 0.96,
    skirt: ['#fff3e2', 11, 8.4],
    hat:
      line('M-6.2-3.6Q0-5.4 6.2-3.6', '#ffffff', 2.2) +
      oval(0, -4.6, 1.1, 1.1, '#d83a3a') +
      shape('M6-4L12-6L11-3L14-1L6-2.4Z', '#ffffff'),
    chest:
      line('M-3.6 0L1.6 14L-1 32M3.6 0L-1 10', '#c8a08c', 0.9) +
      shape('M-7 24H7V27.6H-7Z', '#241a2c') +
      shape('M-1 26L-5 37L-2.6 38L1 27L4 36L6.4 35L2 26Z', '#241a2c'),
    hold: [wingTip(-1), wingTip(1)],
  })
  const fisher = figure(806, 428, 124, pose(4, [52, 92], [40, 88], [-6, -2], [10, 4], 4), {
    view: 'side',
    flip: true,
    lamp,
    skin: '#d89a70',
    hair: '#e8e0e0',
    mood: 'none',
    top: '#7a6a5a',
    legs: '#5a4a50',
    hat: hats.brim('#e0c08a', '#8a5a3a'),
    hold: [undefined, line('M-5 5Q22-24 58-40', '#5a3a3a', 1.2)],
  })
  const stump =
    lit(
      lamp,
      4,
      shape(
        soft('440,384! 540,382! 548,430 556,500 564,545! 420,545! 430,480 436,420'),
        linear(430, 0, 556, 0, [0, '#4a2434'], [0.5, '#8a5040'], [1, '#e0a070']),
      ),
    ) +
    many(9, i =>
      line(`M${448 + i * 11} 394q${(i % 3) * 3 - 3} 60 ${i - 5} 130`, '#3a1c2c', 3, 'opacity=".5"'),
    ) +
    oval(490, 383, 50, 10, '#d89a6c') +
    `<ellipse cx="490" cy="383" rx="30" ry="5.6" fill="none" stroke="#8a5040" stroke-width="2"/>`
  const spray = (x: number, y: number, n: number, w: number, h: number) =>
    many(n, () => {
      const a = Math.PI * (1.08 + r() * 0.84),
        d = r(),
        s = 1.4 + r() * 4
      return oval(
        x + Math.cos(a) * d * w,
        y + Math.sin(a) * d * h,
        s,
        s,
        '#fffbf0',
        `opacity="${(0.5 + r() * 0.5).toFixed(2)}"`,
      )
    })
  return (
    rect(
      0,
      0,
      W,
      540,
      linear(0, 0, 0, 340, [0, '#2f7a8a'], [0.35, '#8ab89a'], [0.62, '#ffd88a'], [1, '#ff9a4a']),
    ) +
    glow(668, 300, 480, '#ffe28a', 0.95) +
    oval(668, 300, 56, 56, radial(668, 300, 56, [0, '#fffdf0'], [1, '#fff0a8'])) +
    many(9, i =>
      blur(
        4,
        oval(
          80 + i * 110,
          96 + ((i * 53) % 120),
          120,
          5 + (i % 3) * 3,
          i % 2 ? '#fff0c8' : '#e88a6a',
          'opacity=".6"',
        ),
      ),
    ) +
    // A headland, and gulls over it.
    shape(
      soft('-20,318! -20,220 60,196 150,226 220,262 300,300 340,322!'),
      linear(0, 200, 0, 320, [0, '#6a4a6a'], [1, '#c87a6a']),
    ) +
    many(5, i =>
      group(
        `translate(${150 + i * 44} ${150 + ((i * 37) % 50)}) scale(${0.7 + (i % 3) * 0.2})`,
        line('M-16-4Q-8-10 0 0Q8-10 16-4', '#4a2a4a', 3.4),
      ),
    ) +
    rect(0, 318, W, 230, linear(0, 318, 0, 470, [0, '#ffb868'], [0.4, '#c87a6a'], [1, '#3f6a7c'])) +
    many(80, () => {
      const t = r(),
        w = 10 + t * 60
      return oval(
        668 + (r() + r() - 1) * (60 + t * 300),
        322 + t * 120,
        w,
        1 + t * 2,
        '#fff6c0',
        'opacity=".75"',
      )
    }) +
    shape(
      soft('980,392! 860,410 740,424 640,440! 760,470 980,470!'),
      linear(0, 392, 0, 460, [0, '#f0c088'], [1, '#a86a5a']),
    ) +
    fisher +
    line('M699 300Q694 360 672 416', '#fff0d0', 1) +
    wave(424, 20, '#5a9a9a', '#3a6a80', 3) +
    stump +
    spray(490, 470, 70, 150, 120) +
    boy +
    wave(486, 30, '#4a8a94', '#23506a', 8) +
    spray(430, 492, 50, 90, 90) +
    spray(566, 492, 60, 110, 110) +
    vignette(0.42, dark('#3a1838', 0.2))
  )
}
