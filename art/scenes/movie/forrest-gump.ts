import { type Lamp, lit, pose } from '../actors.ts'
import { figure } from '../figure.ts'
import {
  beam,
  clip,
  dark,
  dice,
  fog,
  foliage,
  glow,
  grass,
  group,
  light,
  line,
  linear,
  many,
  oval,
  points,
  rect,
  ribbon,
  shape,
  sky,
  soft,
  vignette,
  W,
} from '../kit.ts'
import { rough } from '../surface.ts'

/** Morning in a park: a man in a pale suit sits upright on a bench, a box of chocolates on his knees; a white feather sinks towards him. */
export default function benchAndFeather(): string {
  const r = dice(14),
    lamp: Lamp = { from: [-0.7, -0.7], rim: '#fff6d0', shade: '#3a4a6e', depth: 0.42 }
  const bark = (x: number, c: string) =>
    linear(x - 44, 0, x + 56, 0, [0, light(c, 0.35)], [0.5, c], [1, dark(c, 0.35)])
  // A live oak; grey moss hangs from its branches.
  const oak = (x: number, s: 1 | -1, c: string) =>
    rough(
      { grain: [12, 60], height: 0.7, seed: x },
      shape(ribbon(points(`${x},400 ${x - s * 6},260 ${x - s * 50},90`), [60, 44, 26], 14, true), bark(x, c)),
      shape(
        ribbon(
          points(`${x - s * 4},474 ${x + s * 8},340 ${x + s * 44},230 ${x + s * 140},140 ${x + s * 280},90`),
          [104, 64, 54, 34, 3],
          20,
        ),
        bark(x, c),
      ),
    )
  const moss = (x: number, y: number, l: number) =>
    line(
      many(
        6,
        i =>
          `M${x + i * 5 - 12} ${y}q${(i % 3) * 4 - 4} ${l * 0.4} ${(2.5 - i) * 2} ${l * (0.5 + ((i * 7) % 5) * 0.13)}`,
      ),
      '#b8d0b0',
      2.6,
      'opacity=".75"',
    )
  const slat = (y: number) =>
    rect(306, y, 350, 15, linear(0, y, 0, y + 15, [0, '#c8925a'], [1, '#7a4a38'])) +
    rect(306, y, 350, 3, '#ffdca0')
  const box = lit(
    lamp,
    0.8,
    shape('M-13-5H13L14 5H-14Z', '#fff6ea'),
    shape('M-2-5H2L2.4 5H-2.4Z', '#d84a6a'),
    shape(soft('0,-5 -5,-9 -6,-5 0,-5 5,-9 6,-5'), '#d84a6a'),
  )
  const vane = '-66,5! -30,-15 8,-20 46,-11 64,3! 38,16 0,17 -36,12'
  const feather = group(
    'translate(640 116) rotate(-24) scale(1.34)',
    shape(soft(vane), linear(0, -20, 0, 17, [0, '#ffffff'], [0.55, '#eef4fc'], [1, '#b4c8e6'])),
    clip(
      soft(vane),
      line(
        many(
          12,
          i =>
            `M${-48 + i * 9} ${5 - i * 0.2}l15 ${-14 - 4 * Math.sin(i / 3.6)}M${-48 + i * 9} ${5 - i * 0.2}l14 ${8 + 3 * Math.sin(i / 3.6)}`,
        ),
        '#a0b6d8',
        0.7,
        'opacity=".7"',
      ),
    ),
    line('M-94 10Q-20 6 60 2', '#7f96bc', 1.9),
    line('M-64 0q-8 6-16 4M-60 10q-6 6-14 8', '#ffffff', 1.6),
  )
  return (
    sky([0, '#bfe6e0'], [0.4, '#f4f0c8'], [0.75, '#d6e49a']) +
    glow(120, 60, 560, '#fff6c0', 0.95) +
    // The old town far behind the trees.
    many(6, i => {
      const x = 90 + i * 138,
        y = 232 + (i % 3) * 14
      return (
        rect(x, y, 104, 170, i % 2 ? '#f6e2cc' : '#e8d4d0') +
        shape(`M${x - 8} ${y + 2}h120l-60-38Z`, '#c89a90') +
        many(8, k => rect(x + 12 + (k % 4) * 22, y + 20 + Math.floor(k / 4) * 44, 12, 26, '#8aa4b4'))
      )
    }) +
    fog(330, 120, '#fff6d0', 0.55) +
    many(10, i => foliage(20 + i * 104, 352 + (i % 2) * 12, 78, 46, i % 2 ? '#a8c870' : '#98bc6a', i)) +
    fog(384, 50, '#fffbe0', 0.5, 8) +
    rect(0, 392, W, 150, linear(0, 392, 0, 540, [0, '#b4d474'], [1, '#4a8a4e'])) +
    shape(
      'M0 470Q480 430 960 470V524Q480 496 0 524Z',
      linear(0, 440, 0, 520, [0, '#fbe6bc'], [1, '#d8a888']),
    ) +
    oak(886, -1, '#7a5a50') +
    oak(66, 1, '#6a4e4c') +
    foliage(480, -8, 190, 50, '#86b45a', 4) +
    foliage(300, -2, 130, 56, '#7cae54', 8) +
    foliage(670, 4, 130, 60, '#6aa24e', 7) +
    foliage(110, 24, 190, 82, '#74a652', 5) +
    foliage(860, 30, 190, 88, '#5f9a4a', 6) +
    many(12, i =>
      moss(
        (i < 6 ? 24 : 476) + i * 42,
        60 + ((i * 53) % 30) + (i % 11 < 3 || i > 8 ? 24 : 0),
        50 + ((i * 31) % 50),
      ),
    ) +
    many(4, i => beam([60 + i * 130, -10], [250 + i * 190, 480], 30, 110, '#fff8c8', 0.4, 9)) +
    oval(494, 506, 290, 13, '#6a5a5a', 'opacity=".4"') +
    // The sign of the bus stop, the bench, the suitcase.
    rect(802, 236, 7, 252, linear(802, 0, 809, 0, [0, '#e8f0f4'], [1, '#6a7a9a'])) +
    lit(lamp, 1.6, rect(778, 208, 55, 46, '#3a7ac0')) +
    group(
      'translate(805 230) scale(.8)',
      rect(-24, -14, 48, 24, '#ffffff'),
      rect(-19, -9, 38, 9, '#3a7ac0'),
      oval(-13, 11, 5, 5, '#ffffff'),
      oval(13, 11, 5, 5, '#ffffff'),
    ) +
    group(
      'translate(-124 -128) scale(1.28)',
      slat(296) +
        slat(318) +
        slat(340) +
        line('M326 290V490M636 290V490', '#2c3a4e', 9) +
        line('M323 290V490M633 290V490', '#7f94ac', 2) +
        rect(298, 386, 366, 17, linear(0, 386, 0, 403, [0, '#e0aa6a'], [1, '#7a4a38'])) +
        line('M314 404V494M648 404V494', '#2c3a4e', 9) +
        line('M298 356H330V386M632 386V356H664', '#2c3a4e', 7) +
        figure(470, 386, 330, pose(0, [-10, 24, 1, 0.8], [10, -24, 1, 0.8], [-10, 0, 0.34], [10, 0, 0.34]), {
          on: 'hips',
          lamp,
          hair: '#7a5038',
          mood: 'calm',
          turn: -0.5,
          top: '#f0e4cc',
          legs: '#e4d6bc',
          shoes: '#f4f4f6',
          chest:
            shape('M-3.4 .4L0 15L3.4 .4Q0 2.6-3.4 .4Z', '#8fb4e0') +
            shape('M-1 2.2H1L1.4 11L0 14L-1.4 11Z', '#b8474e') +
            shape('M-3.6-.2L-6 5L-3.6 6L0 15.4L-1.4 8ZM3.6-.2L6 5L3.6 6L0 15.4L1.4 8Z', '#fff8e8') +
            line('M0 15V31', '#b8a488', 0.6),
        }) +
        group('translate(470 384) scale(3.2)', box) +
        lit(
          lamp,
          2.4,
          rect(556, 436, 82, 58, '#8a5a44'),
          rect(566, 436, 8, 58, '#c89a5a'),
          rect(620, 436, 8, 58, '#c89a5a'),
          shape('M584 436V426H610V436H604V431H590V436Z', '#4a3038'),
        ),
    ) +
    grass(5, 532, 26, '#3f8048', 120) +
    many(24, () =>
      oval(r() * W, 506 + r() * 22, 4, 4, ['#ff9ab0', '#fff3d0', '#ffd25a'][Math.floor(r() * 3)]!),
    ) +
    feather +
    vignette(0.3, '#1c4a3a')
  )
}
