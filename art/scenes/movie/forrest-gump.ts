import { pinch } from '../bodies.ts'
import { type Glow, round } from '../form.ts'
import {
  blur,
  clip,
  dice,
  group,
  line,
  linear,
  many,
  mix,
  oval,
  type Pt,
  points,
  poly,
  rect,
  ribbon,
  shape,
  soft,
  vignette,
} from '../kit.ts'
import { camera, joints, tile } from '../room.ts'
import { blend } from '../surface.ts'
import { fade } from '../toon.ts'

const sun: Glow = { from: 230, sun: '#fff6d8', shade: '#4a2c4a', lit: 0.75, dim: 0.75 },
  suit = '#ece0c4'

const vane = soft('34,2! 60,-30 110,-48 170,-46 226,-22 250,6! 220,20 170,30 120,30 78,22 52,12!')
/** A white feather about 250 long, its quill at 0, 0. */
const feather = () =>
  round(
    { ...sun, dim: 0.5, shade: '#5a6a9a' },
    5,
    shape(vane, '#ffffff'),
    // Down at the quill.
    shape(soft('20,4! 26,-22 40,-14! 48,-30 58,-14! 64,10 50,24! 44,14 34,26! 28,12'), '#f4f4fa'),
  ) +
  clip(
    vane,
    many(17, i =>
      line(
        `M${58 + i * 11} ${4 - i * 0.1}q${16 + i * 0.4} ${-14 - i * 0.4} ${34} -${44 - i}`,
        '#a8b4d4',
        1.3,
        'opacity=".7"',
      ),
    ),
    many(17, i =>
      line(`M${58 + i * 11} ${4 - i * 0.1}q20 8 36 ${30 - i * 0.6}`, '#a8b4d4', 1.3, 'opacity=".7"'),
    ),
  ) +
  line('M0 10Q40 2 120 2T246 6', '#d8c8b0', 3.4) +
  line('M0 9Q40 1 120 1', '#ffffff', 1.2)
const sole = soft('-4,-96 30,-88 46,-56 44,-10 40,50 30,84 0,92 -28,84 -38,50 -44,-10 -46,-52 -32,-86')
/** A running shoe from above, its toe at 0, -84, muddy from a long way. */
const shoe = (s: 1 | -1) =>
  group(
    `scale(${s} 1)`,
    blur(7, oval(12, 6, 58, 92, '#3a1c3a', 'opacity=".55"')),
    round(sun, 6, shape(sole, '#b8a890')),
    round(
      sun,
      9,
      shape(
        soft('-4,-88 26,-80 39,-52 37,-10 33,48 22,80 0,86 -22,80 -32,48 -38,-10 -39,-50 -28,-78'),
        '#f4f0e8',
      ),
    ),
    shape(soft('38,-30! 24,-6 28,40 33,52! 38,10'), '#d83a3a') +
      shape(soft('-39,-30! -24,-6 -28,40 -33,52! -38,10'), '#3a5aa8'),
    shape(soft('-18,-40! 18,-40 22,44 -22,44!'), '#dcd4cc'),
    many(5, i =>
      line(`M-21 ${-32 + i * 15}L21 ${-25 + i * 15}M21 ${-32 + i * 15}L-21 ${-25 + i * 15}`, '#ffffff', 4.6),
    ),
    // Mud.
    clip(
      sole,
      shape(
        soft('-60,-110! 60,-110! 48,-50 30,-62 16,-50 2,-66 -16,-52 -30,-60 -50,-40'),
        '#8a5a3c',
        'opacity=".8"',
      ),
      many(9, i =>
        oval(
          -30 + ((i * 37) % 62),
          -44 + ((i * 53) % 90),
          3 + (i % 3) * 2,
          3 + (i % 2) * 2,
          '#8a5a3c',
          'opacity=".7"',
        ),
      ),
    ),
  )

type Kind = (r: number) => string
/** What a box of chocolates may hold, each around 0, 0. */
const sweets: Kind[] = [
  r =>
    oval(0, 0, r, r * 0.92, '#5a2c1c') +
    line(
      `M${-r * 0.6} ${r * 0.2}Q0 ${-r * 0.9} ${r * 0.6} ${r * 0.1}Q${r * 0.1} ${r * 0.5}-${r * 0.2} ${r * 0.1}`,
      '#8a4a2c',
      r * 0.16,
    ),
  r =>
    rect(-r * 0.82, -r * 0.76, r * 1.64, r * 1.52, '#8a4a28', `rx="${r * 0.3}"`) +
    many(4, i =>
      line(
        `M${-r * 0.7} ${-r * 0.5 + i * r * 0.34}L${r * 0.7} ${-r * 0.66 + i * r * 0.34}`,
        '#fff0d8',
        r * 0.1,
      ),
    ),
  r =>
    oval(0, 0, r, r * 0.92, '#f4e2c0') +
    line(`M${-r * 0.5} ${r * 0.1}Q0 ${-r * 0.6} ${r * 0.5} 0`, '#d8a870', r * 0.14),
  r =>
    oval(0, 0, r, r * 0.92, '#6a341e') +
    shape(soft(`${-r * 0.5},0 0,${-r * 0.34} ${r * 0.5},0 0,${r * 0.34}`), '#e8b070') +
    line(`M${-r * 0.34} 0H${r * 0.34}`, '#a8683c', r * 0.07),
  r =>
    shape(
      soft(
        `0,${r * 0.94}! ${r * 0.86},${r * 0.1} ${r * 0.8},${-r * 0.6} ${r * 0.34},${-r * 0.8} 0,${-r * 0.44}! ${-r * 0.34},${-r * 0.8} ${-r * 0.8},${-r * 0.6} ${-r * 0.86},${r * 0.1}`,
      ),
      '#c8283a',
    ),
  r =>
    oval(0, 0, r, r * 0.92, '#e8b030') +
    line(
      `M${-r * 0.6}-${r * 0.3}L0 ${r * 0.1}L${r * 0.5}-${r * 0.4}M0 ${r * 0.1}L-${r * 0.2} ${r * 0.6}M0 ${r * 0.1}L${r * 0.6} ${r * 0.4}`,
      '#fff2b0',
      r * 0.08,
    ),
]

/** Looking down at our own lap on a park bench: cream suit, muddy running shoes, an open box of chocolates, one of them between our fingers; a white feather floats down on the pavement. */
export default function youNeverKnow(): string {
  const r = dice(1994),
    cam = camera({ eye: [0, 1.5, 0], tilt: 50, roll: 3, zoom: 0.72 })
  /** A place in the box, both 0 to 1. */
  const at = (u: number, v: number): Pt => [478 + (u - 0.5) * (404 + v * 96), 288 + v * 206 - u * 8]
  const box = (from: number, to: number) => poly([at(from, from), at(to, from), at(to, to), at(from, to)])
  const chocolates = many(3, j =>
    many(4, i => {
      const [x, y] = at((i + 0.5) / 4, (j + 0.5) / 3),
        s = 34 + j * 3.4,
        taken = i === 3 && j === 1
      return group(
        `translate(${x.toFixed(1)} ${y.toFixed(1)})`,
        // A pleated cup of brown paper.
        shape(
          poly(
            Array.from({ length: 36 }, (_, k): Pt => {
              const a = (k / 36) * Math.PI * 2,
                d = s * (k % 2 ? 1.2 : 1.1)
              return [Math.cos(a) * d, Math.sin(a) * d * 0.86]
            }),
          ),
          '#4a2420',
        ),
        oval(0, 2, s * 0.98, s * 0.8, taken ? '#2c1418' : '#34181a'),
        taken
          ? ''
          : group(
              'translate(0 -6)',
              round(
                { ...sun, lit: 0.7 },
                7,
                sweets[[0, 2, 1, 4, 3, 5, 0, 0, 1, 0, 2, 3][j * 4 + i]!]!(s * 0.86),
              ),
            ) +
              oval(
                -s * 0.34,
                -s * 0.5,
                s * 0.2,
                s * 0.11,
                '#ffffff',
                'opacity=".75" transform="rotate(-24)"',
              ),
      )
    }),
  )
  const leg = (at: string, w: number[]) => shape(ribbon(points(at), w, 24), suit)
  return (
    // Bricks of the pavement in the dappled light of an old oak.
    rect(0, 0, 960, 540, '#c88a6a') +
    many(1040, i => {
      const [bx, bz] = [(i % 40) - 20, Math.floor(i / 40)]
      return shape(
        cam.floor()(tile(bx * 0.22 + (bz % 2) * 0.11, -0.35 - bz * 0.11 - 0.102, 0.21, 0.1)),
        mix('#c8805c', ['#e8b088', '#a85a4a', '#d89a78'][i % 3]!, r() * 0.5),
      )
    }) +
    line(cam.floor()(joints(-4.4, -3.21, 8.8, 2.86, 0.22, 0.11, 0.5)), '#7a4a4a', 2.4, 'opacity=".5"') +
    // Sun between the leaves.
    blend(
      'multiply',
      0.62,
      rect(0, 0, 960, 540, '#8a6a96'),
      blur(
        4,
        many(70, () => {
          const k = 14 + r() ** 2 * 44
          return oval(r() * 960, r() * 500, k * 1.3, k, '#ffffff')
        }),
      ),
    ) +
    // Our suitcase stands beside the bench.
    blur(8, shape('M-20 210L150 190L190 330L-20 360Z', '#3a1c3a', 'opacity=".5"')) +
    round(sun, 6, shape('M-30 186L138 160Q150 158 152 170L160 222L-30 262Z', '#9a5a34')) +
    shape('M-30 262L160 222L150 330L-30 380Z', linear(0, 230, 0, 380, [0, '#6a3a2c'], [1, '#3a2030'])) +
    line('M-20 224L156 196', '#5a2c20', 3) +
    round(sun, 3, line('M20 212Q24 176 50 176L84 170Q108 168 112 196', '#5a2c20', 11)) +
    rect(112, 172, 18, 12, '#e8c060', 'rx="3" transform="rotate(-9 120 178)"') +
    // Shadow of the feather, then the shoes.
    group('translate(392 196) rotate(-16)', fade(0.45, blur(6, shape(vane, '#3a1c3a')))) +
    group('translate(272 124) rotate(-9)', shoe(-1)) +
    group('translate(704 118) rotate(10)', shoe(1)) +
    // Slats of the bench, our legs on them.
    many(
      3,
      i =>
        round(sun, 4, rect(-20, 424 + i * 44, 1000, 36, '#5a7a5a', 'rx="6"')) +
        line(`M0 ${440 + i * 44}H960`, '#3a5a4a', 1.6, 'opacity=".6"'),
    ) +
    round(
      sun,
      18,
      leg('288,176 292,260 300,400 290,620', [96, 160, 214, 260]),
      leg('690,170 682,260 664,400 672,620', [96, 160, 214, 260]),
    ) +
    line(
      'M250 180Q290 198 330 184M232 230Q260 250 300 246M650 176Q690 194 732 178M690 246Q720 246 746 226',
      '#a88a6a',
      3,
      'opacity=".6"',
    ) +
    // The box with its side.
    blur(10, shape(box(-0.1, 1.14), '#3a1c3a', 'opacity=".5"')) +
    shape(
      poly([at(-0.07, 1.08), at(1.08, 1.08), [at(1.08, 1.08)[0] - 4, 532], [at(-0.07, 1.08)[0] + 4, 536]]),
      linear(0, 500, 0, 536, [0, '#e0c8a8'], [1, '#a88a7a']),
    ) +
    round(sun, 4, shape(box(-0.07, 1.08), '#fff8ea')) +
    line(box(-0.045, 1.05), '#d8a84a', 3) +
    shape(box(-0.01, 1.01), linear(0, 280, 0, 500, [0, '#8a3a3a'], [1, '#c8584a'])) +
    chocolates +
    group('translate(376 150) rotate(-22) scale(1.08)', feather()) +
    // Our hand with the one we took.
    group(
      'translate(846 372) rotate(190) scale(1.2 -1.2)',
      pinch(sun, '#f0bc94', { between: group('translate(122 6)', round(sun, 6, sweets[0]!(27))) }),
    ) +
    round(sun, 14, shape(soft('836,340! 900,330 1020,320! 1020,480! 900,440 840,414! 850,376'), suit)) +
    vignette(0.4, '#3a1430')
  )
}
