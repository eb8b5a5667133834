import { type Lamp, lit } from '../actors.ts'
import {
  beam,
  dark,
  dice,
  glow,
  group,
  H,
  line,
  linear,
  oval,
  type Pt,
  points,
  radial,
  rect,
  ribbon,
  shape,
  soft,
  vignette,
  W,
} from '../kit.ts'
import { eye, scatter } from '../toon.ts'

const spot: Lamp = { from: [0, 1], rim: '#fff8c8', shade: '#3a1a6a', edge: 0.95, depth: 0.5 }

/** Looking up into a circus tent: in the crossing spotlights a baby elephant glides on ears like sails, a black feather in its trunk. */
export default function flyingElephant(): string {
  const apex: Pt = [480, -30]
  // ---- the canvas: stripes run together at the mast, their seams carry bulbs ----
  const n = 22,
    rim = (i: number): Pt => {
      const a = Math.PI * (1 - i / n)
      return [480 + Math.cos(a) * 980, 130 + Math.sin(a) * 560 - 130 * Math.abs(Math.cos(a))]
    }
  const canvas = Array.from({ length: n }, (_, i) => {
    const a = rim(i),
      b = rim(i + 1),
      m: Pt = [(a[0] + b[0]) / 2, (a[1] + b[1]) / 2 - 26]
    return shape(
      `M${apex[0]} ${apex[1]}L${a[0]} ${a[1]}Q${m[0]} ${m[1]} ${b[0]} ${b[1]}Z`,
      radial(
        480,
        -30,
        620,
        [0, i % 2 ? '#ffb84a' : '#8a1f3a'],
        [0.5, i % 2 ? '#ffe9b0' : '#e0404a'],
        [1, i % 2 ? '#d88a5a' : '#7a1f48'],
      ),
    )
  }).join('')
  const lights = Array.from({ length: 11 }, (_, i) => {
    const [x, y] = rim(i * 2 + 1)
    return Array.from({ length: 8 }, (_, j) => {
      const t = 0.2 + j * 0.1,
        px = apex[0] + (x - apex[0]) * t,
        py = apex[1] + (y - apex[1]) * t,
        s = 1.6 + t * 3.4
      return px < -10 || px > 970
        ? ''
        : oval(px, py, s * 2.6, s * 2.6, '#fff0a0', 'opacity=".3"') + oval(px, py, s, s, '#fffbe0')
    }).join('')
  }).join('')

  // ---- the little elephant, from below ----
  const grey = '#8fa8d8'
  const ear = (s: 1 | -1) =>
    group(
      `scale(${s} 1)`,
      shape(
        soft('40,-60 84,-122 160,-150 236,-136 292,-92 286,-50 246,-40 214,-14 164,-10 128,20 84,22 48,2'),
        linear(40, 0, 290, 0, [0, dark(grey, 0.2)], [1, '#a8bce8']),
      ),
      shape(
        soft('58,-48 96,-100 164,-128 230,-116 268,-86 258,-62 224,-54 196,-30 156,-26 122,2 84,4'),
        linear(60, 0, 270, 0, [0, '#e88aa8'], [1, '#ffc8d0']),
      ),
      line('M64-40Q130-80 256-82M66-30Q130-50 214-44M66-20Q110-26 146-18', '#d0708f', 3.4, 'opacity=".7"'),
    )
  const foot = (x: number, y: number, a: number) =>
    group(
      `translate(${x} ${y}) rotate(${a})`,
      shape(soft('-28,-34! -32,12 -24,30 24,30 32,12 28,-34!'), grey),
      shape(soft('-25,10 0,2 25,10 24,28 0,34 -24,28'), '#c0d0f0'),
      oval(-14, 27, 6, 5, '#fff6e8'),
      oval(1, 30, 6, 5, '#fff6e8'),
      oval(15, 27, 6, 5, '#fff6e8'),
    )
  const elephant =
    lit(spot, 3.4, ear(-1), ear(1)) +
    lit(
      spot,
      3.4,
      line('M0 86Q22 120 10 146', grey, 8) + shape(soft('4,142 18,144 16,160 4,162'), '#5a6aa8'),
      foot(-58, 92, 26),
      foot(58, 92, -26),
      shape(soft('-76,10 -70,-26 0,-40 70,-26 76,10 70,66 36,98 -36,98 -70,66'), grey),
      shape(soft('-44,20 0,8 44,20 46,62 20,84 -20,84 -46,62'), '#b8c8ec'),
      foot(-84, 20, 62),
      foot(84, 20, -62),
      // A clown's ruff.
      ...Array.from({ length: 9 }, (_, i) =>
        oval(-56 + i * 14, -14 + Math.sin((i / 8) * Math.PI) * 22, 14, 13, i % 2 ? '#fff6e8' : '#f0504a'),
      ),
    ) +
    lit(
      spot,
      3.4,
      shape(soft('-62,-70 -54,-118 -22,-142 22,-142 54,-118 62,-70 44,-30 0,-18 -44,-30'), grey),
      oval(-38, -50, 20, 18, '#a0b6e4'),
      oval(38, -50, 20, 18, '#a0b6e4'),
      shape(
        ribbon(points('0,-84 0,-40 14,0 52,8 72,-22 66,-52'), [38, 34, 27, 22, 18, 15], 30, true),
        '#9ab2e0',
      ),
    ) +
    line(
      'M-14-52Q0-46 15-52M-12-36Q2-30 18-38M-4-18Q10-16 22-26M24 2Q30-8 28-16M50 2Q48-8 44-12',
      '#6a80b8',
      3,
    ) +
    line('M-34-34Q-24-24-14-28', '#4a5a98', 4) +
    eye(-26, -84, 15, 0.4, 0.4, '#2a4a9a', 0.62) +
    eye(26, -84, 15, 0.4, 0.4, '#2a4a9a', 0.62) +
    line('M-42-106Q-28-116-14-108M14-108Q28-116 42-106', '#4a5a98', 4.4) +
    line('M-6-142Q-14-160-4-166M4-143Q8-160 18-162', '#6a80b8', 4) +
    group(
      'translate(66 -58) rotate(24)',
      shape(soft('0,10 -14,-24 -10,-66 6,-96! 18,-62 16,-24'), '#1f1a3a'),
      line('M0 12Q4-40 6-90', '#8a90d0', 2.4),
      line('M-10-30L1-22M-9-50L3-42M14-34L2-22M15-56L4-46', '#8a90d0', 1.6),
    )

  // ---- below us: the ring's edge, heads and raised hands of the crowd ----
  const r = dice(9)
  const people = Array.from({ length: 26 }, (_, i) => {
    const x = i * 39 - 8 + r() * 10,
      y = 506 + r() * 18 + Math.abs(x - 480) * -0.05,
      s = 18 + r() * 5,
      c = ['#3a1a5a', '#4a1f58', '#2f1a58'][i % 3]!
    const hat =
      i % 6 === 2
        ? shape(
            `M${x - s * 0.7} ${y - s * 0.7}L${x + 4} ${y - s * 2.6}L${x + s * 0.7} ${y - s * 0.7}Z`,
            '#5a2a6a',
          )
        : i % 7 === 4
          ? oval(x, y - s * 1.2, s * 0.5, s * 0.45, c)
          : ''
    const arms =
      i % 4 === 1
        ? line(
            `M${x - s} ${y + 26}L${x - s * 1.7} ${y - 30}M${x + s} ${y + 26}L${x + s * 1.6} ${y - 36}`,
            c,
            9,
          )
        : ''
    return lit(
      { ...spot, from: [0, -1], rim: '#ffd890' },
      2,
      arms,
      shape(
        soft(
          `${x - s * 1.7},570! ${x - s * 1.4},${y + s * 1.3} ${x},${y + s * 0.8} ${x + s * 1.4},${y + s * 1.3} ${x + s * 1.7},570!`,
        ),
        c,
      ),
      oval(x, y, s * 0.86, s, c),
      hat,
    )
  }).join('')
  const flags = (y: number, sag: number, from: number, to: number, k: number) => {
    const at = (t: number): Pt => [from + (to - from) * t, y + Math.sin(t * Math.PI) * sag]
    return (
      line(`M${from} ${y}Q${(from + to) / 2} ${y + sag * 2} ${to} ${y}`, '#fff3d0', 2) +
      Array.from({ length: 13 }, (_, i) => {
        const [x, py] = at((i + 0.5) / 13)
        return shape(
          `M${x - 10 * k} ${py}H${x + 10 * k}L${x} ${py + 22 * k}Z`,
          ['#4ac0f0', '#ffe04a', '#7ae07a', '#ff7ab0'][i % 4]!,
        )
      }).join('')
    )
  }
  return (
    rect(0, 0, W, H, '#5a1440') +
    canvas +
    rect(
      0,
      0,
      W,
      H,
      radial(480, 230, 640, [0, '#fff0b0', 0.25], [0.5, '#5a1a6a', 0.15], [1, '#1f0a40', 0.75]),
    ) +
    lights +
    rect(468, -10, 24, 40, '#ffd86a') +
    oval(480, 32, 26, 12, '#c8783a') +
    oval(480, 29, 26, 10, '#ffe08a') +
    // A trapeze hangs still; nobody needs it tonight.
    line('M136-10L164 170M246-10L226 170', '#fff0d0', 3) +
    line('M156 170H234', '#ffd86a', 8) +
    line('M760-10L742 110M852-10L820 110', '#fff0d0', 2.6) +
    line('M736 110H826', '#ffd86a', 7) +
    beam([40, 560], [520, 150], 30, 420, '#fffbd0', 0.75, 9) +
    beam([920, 560], [450, 150], 30, 420, '#d8f0ff', 0.7, 9) +
    glow(480, 250, 300, '#fff8d0', 0.9) +
    flags(60, 40, -20, 400, 1) +
    flags(60, 40, 560, 980, 1) +
    group('translate(480 268) rotate(-7) scale(1.12)', elephant) +
    scatter(12, 70, q =>
      group(
        `translate(${(q() * W).toFixed()} ${(60 + q() * 420).toFixed()}) rotate(${(q() * 180).toFixed()})`,
        rect(-4, -2.4, 8, 5, ['#ffe04a', '#ff7ab0', '#5ad0f0', '#8ae87a', '#ffffff'][Math.floor(q() * 5)]!),
      ),
    ) +
    [40, 920]
      .map(
        x =>
          lit(
            { ...spot, from: [0, -1] },
            2,
            group(
              `translate(${x} 520) rotate(${x < 480 ? 40 : -40})`,
              rect(-26, -34, 52, 60, '#4a3a7a', 'rx="8"'),
            ),
          ) + oval(x + (x < 480 ? 22 : -22), 494, 20, 14, '#fffff0'),
      )
      .join('') +
    people +
    vignette(0.4, '#1a0838')
  )
}
