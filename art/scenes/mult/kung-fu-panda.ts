import { type Lamp, lit } from '../actors.ts'
import {
  birds,
  blur,
  clip,
  cloud,
  dark,
  dice,
  fog,
  glow,
  group,
  H,
  light,
  line,
  linear,
  oval,
  type Pt,
  points,
  rect,
  ribbon,
  shape,
  sky,
  soft,
  vignette,
  W,
} from '../kit.ts'
import { eye, scatter } from '../toon.ts'

const dawn: Lamp = { from: [-0.8, -0.6], rim: '#fff3b0', shade: '#1f3a5a', edge: 1, depth: 0.5 }

/** Two stone pillars above a sea of clouds: a stout panda and a tiny old master fight with chopsticks for the last dumpling. */
export default function lastDumpling(): string {
  const r = dice(23)
  /** A pillar of rock with pines, as in old ink paintings. */
  const pillar = (x: number, top: number, w: number, c: string, foot: string, trees = 3) => {
    const d = soft(
      `${x - w * 0.62},560! ${x - w * 0.46},${top + 180} ${x - w * 0.54},${top + 60} ${x - w * 0.44},${top + 8} ${x - w * 0.1},${top} ${x + w * 0.38},${top + 5} ${x + w * 0.52},${top + 40} ${x + w * 0.42},${top + 150} ${x + w * 0.6},560!`,
    )
    return (
      shape(d, linear(x - w / 2, 0, x + w / 2, 0, [0, light(c, 0.35)], [0.4, c], [1, dark(c, 0.3)])) +
      clip(
        d,
        shape(d, linear(0, top, 0, 540, [0, foot, 0], [0.85, foot])),
        Array.from({ length: 7 }, (_, i) =>
          line(
            `M${x - w * 0.4 + i * w * 0.14} ${top + 10 + r() * 30}q${r() * 14 - 7} ${40 + r() * 40} ${r() * 10 - 5} ${90 + r() * 80}`,
            dark(c, 0.4),
            3,
            'opacity=".35"',
          ),
        ).join(''),
      ) +
      shape(
        soft(
          `${x - w * 0.48},${top + 16} ${x - w * 0.3},${top - 6} ${x + w * 0.1},${top - 8} ${x + w * 0.5},${top + 4} ${x + w * 0.4},${top + 18} ${x + w * 0.1},${top + 12} ${x - w * 0.2},${top + 22}`,
        ),
        '#7ab86a',
      ) +
      Array.from({ length: trees }, (_, i) => {
        const px = x - w * 0.4 + r() * w * 0.8,
          py = top + 4 + r() * 10,
          s = 10 + w * 0.07
        return (
          line(`M${px} ${py}q${i % 2 ? 8 : -8}-${s} 0-${s * 2}`, '#5a3a3a', 3) +
          [0, 1, 2]
            .map(j =>
              oval(
                px + (j - 1) * s * 0.8,
                py - s * 2 + (j % 2) * s * 0.5,
                s,
                s * 0.45,
                j % 2 ? '#3f8a5a' : '#5fa86a',
              ),
            )
            .join('')
        )
      }).join('')
    )
  }
  const blossom = (seed: number, bough: Pt[], widths: number[], twigs: number[][]) =>
    lit(
      dawn,
      3,
      shape(ribbon(bough, widths, 26, true), '#5a3040'),
      ...twigs.map(([x, y, a, b]) =>
        line(`M${x} ${y}Q${(x! + a!) / 2 + 8} ${(y! + b!) / 2 - 10} ${a} ${b}`, '#5a3040', 7),
      ),
    ) +
    scatter(seed, 120, q => {
      const t = twigs[Math.floor(q() * twigs.length)]!,
        k = 0.3 + q() * 0.8,
        x = t[0]! + (t[2]! - t[0]!) * k + (q() - 0.5) * 52,
        y = t[1]! + (t[3]! - t[1]!) * k + (q() - 0.5) * 46,
        s = 6 + q() * 7,
        c = ['#ffd0dc', '#ff9ab8', '#ffe8ee', '#f47aa0'][Math.floor(q() * 4)]!
      return (
        [0, 1, 2, 3, 4]
          .map(i =>
            oval(
              x + Math.cos(i * 1.257) * s * 0.55,
              y + Math.sin(i * 1.257) * s * 0.5,
              s * 0.52,
              s * 0.46,
              c,
            ),
          )
          .join('') + oval(x, y, s * 0.2, s * 0.2, '#ffe86a')
      )
    })

  // ---- the panda leaps, belly first ----
  const white = '#fffaf0',
    black = '#2f2a48'
  const panda =
    lit(
      dawn,
      3.4,
      shape(ribbon(points('-40,60 -96,84 -120,128'), [66, 56, 42], 16, true), black) +
        shape(soft('-146,118 -108,112 -96,136 -112,152 -142,146'), black),
      shape(ribbon(points('34,66 84,62 126,28'), [68, 58, 42], 16, true), black) +
        shape(soft('108,10 136,-6 156,14 152,42 128,52 110,38'), black),
      shape(ribbon(points('-62,-44 -108,-36 -132,-78'), [48, 42, 32], 16, true), black) +
        oval(-136, -90, 20, 20, black),
      shape(soft('-78,10 -74,-52 -34,-84 24,-84 66,-54 80,4 64,66 12,92 -44,82'), white),
      shape(soft('-80,-44 -30,-76 30,-76 72,-44 62,-72 22,-94 -28,-94 -66,-74'), black),
      shape(soft('-76,26! 0,46 78,16! 78,40 4,70 -74,50'), '#d8343c'),
      shape(soft('40,34! 62,26! 74,62 98,88 92,104! 70,84 56,62'), '#d8343c'),
    ) +
    line('M-74 38Q0 58 76 28', '#8a1430', 4, 'opacity=".7"') +
    lit(
      dawn,
      3.4,
      oval(-46, -172, 20, 20, black),
      oval(48, -172, 20, 20, black),
      shape(soft('-64,-112 -56,-154 -24,-176 26,-176 58,-154 66,-112 46,-80 0,-70 -44,-80'), white),
      shape(soft('-44,-122 -36,-142 -14,-142 -8,-122 -22,-102 -40,-104'), black),
      shape(soft('46,-122 38,-142 16,-142 10,-122 24,-102 42,-104'), black),
    ) +
    eye(-25, -123, 10, 0.9, -0.3, '#4a2c34') +
    eye(27, -123, 10, 0.9, -0.3, '#4a2c34') +
    shape(soft('-10,-106 2,-110 14,-106 8,-96 -4,-96'), black) +
    shape(soft('-22,-90! 2,-84 26,-90! 18,-74 2,-70 -14,-74'), '#8a2a44') +
    shape(soft('-10,-76 2,-80 14,-76 2,-71'), '#ff8a9a')
  const sticks = (a: number, l: number) =>
    group(
      `rotate(${a})`,
      line(`M0 0L${l} -5M0 4L${l} 7`, '#8a3a2a', 5) + line(`M0-1L${l}-6M0 3L${l} 6`, '#ffc87a', 1.6),
    )
  const pandaArm = lit(
    dawn,
    3.4,
    oval(58, -46, 25, 25, black),
    shape(ribbon(points('58,-46 116,-52 150,-96'), [50, 42, 32], 16, true), black),
    oval(154, -106, 20, 20, black),
  )

  // ---- the master, seen from behind: big ears, a long blue robe, not a hair out of place ----
  const red = '#c8603a',
    robe = '#3f5a9a'
  const master =
    lit(
      dawn,
      2.6,
      shape(ribbon(points('10,-10 60,-4 88,-44 78,-88'), [18, 26, 26, 8], 18, true), red) +
        line('M48-16L54 8M74-26L94-18M74-54L96-56M70-78L88-84', '#6a2a2c', 7),
      shape(soft('-26,4! -20,-8 -4,-8 -2,4!'), '#4a2a34') + shape(soft('4,4! 6,-8 20,-8 28,4!'), '#4a2a34'),
      shape(soft('-32,0! -30,-40 -20,-80 0,-86 20,-80 30,-40 32,0! 0,6'), robe),
      rect(-28, -42, 56, 10, '#e8c070'),
      shape(soft('-34,-112 -58,-138 -48,-150 -20,-130'), red) +
        shape(soft('34,-112 58,-138 48,-150 20,-130'), red),
      shape(soft('-34,-106 -24,-132 0,-138 24,-132 34,-106 22,-84 0,-78 -22,-84'), red),
      shape(soft('-20,-88 0,-80 20,-88 16,-74 0,-70 -16,-74'), '#f4ecdc'),
    ) +
    line('M0-34V0M-16-30L-18 0M16-30L18 0', dark(robe, 0.4), 3, 'opacity=".6"') +
    line('M-14-128Q0-134 14-128M-18-118Q0-125 18-118', dark(red, 0.3), 3, 'opacity=".5"')
  const masterArm = lit(
    dawn,
    2.4,
    shape(ribbon(points('-20,-66 -52,-70 -74,-92'), [22, 26, 24], 12, true), robe),
    oval(-78, -97, 8, 8, red),
  )

  const [dx, dy] = [552, 146]
  const dumpling =
    glow(dx, dy, 110, '#ffffff', 0.95) +
    lit(
      dawn,
      2.6,
      shape(
        soft(
          `${dx - 34},${dy + 10} ${dx - 26},${dy - 14} ${dx - 6},${dy - 28} ${dx + 8},${dy - 28} ${dx + 28},${dy - 12} ${dx + 34},${dy + 10} ${dx + 14},${dy + 24} ${dx - 14},${dy + 24}`,
        ),
        '#fff6e4',
      ),
    ) +
    line(
      `M${dx} ${dy - 26}Q${dx - 16} ${dy - 14} ${dx - 20} ${dy + 2}M${dx} ${dy - 26}Q${dx - 4} ${dy - 10} ${dx - 3} ${dy + 4}M${dx + 2} ${dy - 26}Q${dx + 12} ${dy - 12} ${dx + 16} ${dy + 1}`,
      '#d8b08a',
      3,
    ) +
    oval(dx + 1, dy - 29, 6, 5, '#fff6e4') +
    blur(
      2.4,
      line(
        `M${dx - 10} ${dy - 46}q-10-14 0-26t0-26M${dx + 14} ${dy - 44}q-8-12 2-24t0-24`,
        '#ffffff',
        5,
        'opacity=".8"',
      ),
    )

  return (
    sky([0, '#f07a4a'], [0.3, '#ffb45a'], [0.55, '#ffe08a'], [0.8, '#fff3c8']) +
    glow(220, 190, 430, '#fffbd0', 1) +
    oval(220, 190, 92, 92, '#fffdf0') +
    [
      [60, 250, 70],
      [330, 210, 60],
      [450, 280, 80],
      [640, 240, 64],
      [800, 180, 90],
      [930, 270, 80],
    ]
      .map(([x, y, w]) => pillar(x!, y!, w!, '#e8a878', '#fff0c0', 2))
      .join('') +
    fog(420, 110, '#fff3cc', 0.75) +
    [
      [140, 330, 100],
      [900, 300, 120],
    ]
      .map(([x, y, w]) => pillar(x!, y!, w!, '#a8907a', '#ffe8b8', 3))
      .join('') +
    // A small temple on the far left pillar.
    group(
      'translate(140 330)',
      lit(
        dawn,
        2,
        rect(-24, -34, 48, 34, '#e8604a'),
        shape(soft('-46,-28! -30,-40 0,-58 30,-40 46,-28! 0,-36'), '#3f8a7a'),
        rect(-14, -62, 28, 18, '#e8604a'),
        shape(soft('-32,-58! -18,-68 0,-84 18,-68 32,-58! 0,-64'), '#3f8a7a'),
      ),
      rect(-7, -24, 14, 24, '#ffe08a'),
    ) +
    fog(470, 90, '#fff0c8', 0.8, 5) +
    birds(4, 560, 60, 150, 6, '#c8603f') +
    pillar(372, 442, 250, '#7a8a7a', '#ffe0a8', 0) +
    pillar(748, 350, 150, '#7a8a7a', '#ffe0a8', 0) +
    cloud(560, 600, 400, '#fffbe8', '#f0c8a0', 4) +
    cloud(90, 580, 400, '#fffbe8', '#f0c8a0', 6) +
    cloud(900, 568, 360, '#fffbe8', '#f0c8a0', 8) +
    oval(370, 448, 100, 9, '#2a4a4a', 'opacity=".4"') +
    dumpling +
    group('translate(364 304) rotate(-9)', panda, pandaArm, group('translate(160 -112)', sticks(2, 60))) +
    oval(752, 352, 46, 6, '#2a4a4a', 'opacity=".5"') +
    group(
      'translate(750 352) scale(1.26)',
      master,
      masterArm,
      group('translate(-82 -100)', sticks(206, 64)),
    ) +
    blossom(
      5,
      points('1000,60 900,70 820,40 730,56'),
      [46, 30, 20, 6],
      [
        [900, 68, 850, 130],
        [820, 42, 760, 6],
        [740, 54, 690, 84],
        [920, 66, 930, 160],
        [860, 54, 800, 100],
        [960, 60, 900, 10],
      ],
    ) +
    blossom(
      9,
      points('-40,20 40,50 110,40 190,66'),
      [44, 28, 18, 6],
      [
        [40, 48, 60, 120],
        [110, 42, 150, 6],
        [180, 62, 230, 40],
        [20, 40, 0, 140],
        [90, 44, 130, 100],
      ],
    ) +
    scatter(31, 40, q =>
      group(
        `translate(${(q() * W).toFixed()} ${(q() * H).toFixed()}) rotate(${(q() * 180).toFixed()})`,
        oval(0, 0, 7, 3.4, q() < 0.5 ? '#ff9ab8' : '#ffe0e8'),
      ),
    ) +
    vignette(0.35, '#8a2a2a')
  )
}
