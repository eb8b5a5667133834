import { actor, type Lamp, lit } from '../actors.ts'
import {
  beam,
  blur,
  clip,
  dark,
  dice,
  glow,
  group,
  light,
  line,
  linear,
  many,
  oval,
  type Pt,
  poly,
  radial,
  rect,
  shape,
  soft,
  vignette,
} from '../kit.ts'
import { spark } from '../toon.ts'

/** Inside a jewelled bottle, in a round room of pink and purple cushions, a woman with veil and high ponytail looks up to the neck, where a man's huge eye peers in. */
export default function eyeInTheBottleneck(): string {
  const r = dice(1965),
    lamp: Lamp = { from: [0, -1], rim: '#fff0c0', shade: '#3a0c5a', depth: 0.5, fine: 0.8 },
    [nx, ny] = [480, 96], // the neck, seen from below
    rings: [number, number, number, number][] = [
      // y, half width, half height, how far down the wall
      [96, 92, 62, 0],
      [120, 150, 78, 0.15],
      [176, 262, 92, 0.36],
      [258, 392, 98, 0.6],
      [352, 486, 104, 0.82],
      [430, 520, 108, 1],
    ]
  const at = (t: number, a: number): Pt => {
    const i = Math.min(
        4,
        Math.max(
          0,
          rings.findIndex((_, k) => k < 5 && t <= rings[k + 1]![3]),
        ),
      ),
      [p, q] = [rings[i]!, rings[i + 1]!],
      u = (t - p[3]) / (q[3] - p[3]),
      m = (k: 0 | 1 | 2) => p[k] + (q[k] - p[k]) * u
    return [nx + Math.cos(a) * m(1), m(0) + Math.sin(a) * m(2)]
  }
  // Silk between golden seams, from the neck down to the sofa. The near half of the wall is left out.
  const n = 22,
    silk = many(n, i => {
      const [a, b] = [Math.PI * (0.94 + (i / n) * 1.12), Math.PI * (0.94 + ((i + 1) / n) * 1.12)],
        steps = 9,
        left = Array.from({ length: steps }, (_, k) => at(k / (steps - 1), a)),
        right = Array.from({ length: steps }, (_, k) => at(k / (steps - 1), b)),
        c = ['#e8409a', '#a83ad0', '#ff7ab0', '#7a3ac8'][i % 4]!,
        side = Math.abs(i - n / 2 + 0.5) / (n / 2)
      return (
        shape(
          poly([...left, ...right.reverse()]),
          linear(
            0,
            60,
            0,
            430,
            [0, light(c, 0.42)],
            [0.4, dark(c, side * 0.2)],
            [1, dark(c, 0.2 + side * 0.3)],
          ),
        ) +
        line(`M${left.join('L')}`, '#ffd25a', 2.6) +
        many(4, k => {
          const [x, y] = at(0.3 + k * 0.19, (a + b) / 2),
            s = 5 + k * 2.4,
            j = ['#4af0ff', '#ffe04a', '#7aff8a', '#ff5a7a'][(i + k) % 4]!
          return (
            glow(x, y, s * 3, j, 0.5) +
            shape(`M${x} ${y - s}L${x + s * 0.7} ${y}L${x} ${y + s}L${x - s * 0.7} ${y}Z`, j) +
            shape(`M${x} ${y - s}L${x + s * 0.7} ${y}L${x - s * 0.7} ${y}Z`, '#ffffff', 'opacity=".55"')
          )
        })
      )
    })
  // The eye: brow, lashes, an iris as wide as a plate.
  const eyeUp = clip(
    `M${nx - 92} ${ny}a92 62 0 1 0 184 0a92 62 0 1 0-184 0Z`,
    rect(nx - 100, 20, 200, 150, '#e8ac80'),
    shape(
      soft(
        `${nx - 84},${ny + 4}! ${nx - 40},${ny - 32} ${nx + 10},${ny - 38} ${nx + 56},${ny - 22} ${nx + 86},${ny + 8}! ${nx + 40},${ny + 34} ${nx - 10},${ny + 38} ${nx - 50},${ny + 26}`,
      ),
      '#fffdf6',
    ),
    oval(
      nx + 4,
      ny + 2,
      35,
      36,
      radial(nx + 4, ny + 2, 36, [0, '#8ad8f0'], [0.6, '#2f8ac8'], [1, '#144a7a']),
    ),
    many(22, i =>
      line(
        `M${nx + 4 + Math.cos(i * 0.2856) * 17} ${ny + 2 + Math.sin(i * 0.2856) * 17}L${nx + 4 + Math.cos(i * 0.2856) * 32} ${ny + 2 + Math.sin(i * 0.2856) * 32}`,
        '#bfeaff',
        1.4,
        'opacity=".6"',
      ),
    ),
    oval(nx + 4, ny + 2, 15, 16, '#0c0a1c'),
    oval(nx - 6, ny - 11, 9, 8, '#ffffff'),
    line(
      `M${nx - 84} ${ny + 4}Q${nx - 40} ${ny - 36} ${nx + 10} ${ny - 38}Q${nx + 60} ${ny - 30} ${nx + 86} ${ny + 8}`,
      '#5a2c24',
      5,
    ),
    many(9, i =>
      line(
        `M${nx - 62 + i * 16} ${ny - 20 - Math.sin((i / 8) * Math.PI) * 17}l${(i - 4) * 2.4}-15`,
        '#3a1c1c',
        3,
      ),
    ),
    line(`M${nx - 80} ${ny - 44}Q${nx} ${ny - 66} ${nx + 84} ${ny - 36}`, '#4a2c1c', 13),
    rect(nx - 100, 20, 200, 60, linear(0, 30, 0, 80, [0, '#2a0c34', 0.5], [1, '#2a0c34', 0])),
  )
  // Cushions all round, in two rows.
  const cushion = (x: number, y: number, w: number, h: number, c: string, turn: number) =>
    group(
      `translate(${x} ${y}) rotate(${turn})`,
      lit(
        lamp,
        1.6,
        shape(
          soft(
            `${-w},${-h}! 0,${-h * 0.8} ${w},${-h}! ${w * 0.86},0 ${w},${h}! 0,${h * 0.86} ${-w},${h}! ${-w * 0.86},0`,
          ),
          radial(0, -h * 0.4, w * 1.5, [0, light(c, 0.4)], [0.5, c], [1, dark(c, 0.4)]),
        ),
      ),
      line(
        `M${-w * 0.6} ${-h * 0.5}Q0 0 ${w * 0.6} ${h * 0.5}M${w * 0.6} ${-h * 0.5}Q0 0 ${-w * 0.6} ${h * 0.5}`,
        light(c, 0.5),
        1.4,
        'opacity=".5"',
      ),
      oval(0, 0, 4, 4, '#ffd25a'),
      many(4, i => oval((i % 2 ? 1 : -1) * w, (i > 1 ? 1 : -1) * h, 4, 4, '#ffd25a')),
    )
  const tones = ['#ff5fa8', '#8a4ae0', '#ffb03a', '#e8409a', '#5a6af0', '#ff8ac0']
  const row = (
    count: number,
    rx: number,
    ry: number,
    y: number,
    w: number,
    h: number,
    from: number,
    to: number,
  ) =>
    Array.from({ length: count }, (_, i) => {
      const a = Math.PI * (from + ((to - from) * i) / (count - 1))
      return {
        y: y + Math.sin(a) * ry,
        art: cushion(
          480 + Math.cos(a) * rx,
          y + Math.sin(a) * ry,
          w,
          h,
          tones[(i * 5 + count) % 6]!,
          Math.cos(a) * 12 + (i % 2 ? 6 : -6),
        ),
      }
    })
      .sort((p, q) => p.y - q.y)
      .map(p => p.art)
      .join('')
  const pink = '#ff6fae'
  return (
    rect(0, 0, 960, 540, radial(480, 200, 640, [0, '#c83a9a'], [1, '#2a0c4a'])) +
    silk +
    glow(nx, ny, 210, '#fff0c0', 0.8) +
    oval(nx, ny, 104, 72, '#ffd25a') +
    oval(nx, ny, 97, 66, '#8a4a1c') +
    eyeUp +
    many(22, i =>
      oval(nx + Math.cos(i * 0.2856) * 100, ny + Math.sin(i * 0.2856) * 69, 3.6, 3.4, '#fffbe0'),
    ) +
    beam([nx, ny + 60], [480, 520], 130, 420, '#fff3d0', 0.42, 12) +
    // The round sofa with its back, then the floor with a carpet.
    oval(480, 424, 470, 116, '#5a1c8a') +
    row(17, 430, 92, 388, 40, 32, 1, 2) +
    oval(480, 452, 440, 106, linear(0, 350, 0, 540, [0, '#e8409a'], [1, '#8a1c7a'])) +
    row(13, 368, 72, 424, 38, 27, 0.96, 2.04) +
    oval(480, 486, 330, 76, linear(0, 410, 0, 560, [0, '#ffb0c8'], [1, '#c84a9a'])) +
    many(
      3,
      i =>
        `<ellipse cx="480" cy="486" rx="${300 - i * 62}" ry="${67 - i * 15}" fill="none" stroke="${['#ffd25a', '#ffffff', '#8a4ae0'][i]}" stroke-width="${4 - i * 0.6}"/>`,
    ) +
    // A low table with a lamp and fruit.
    blur(6, oval(700, 502, 60, 10, '#3a0c4a', 'opacity=".5"')) +
    lit(lamp, 1.4, shape('M646 470H754L742 500H658Z', '#e8a83a'), oval(700, 470, 56, 11, '#ffd98a')) +
    many(5, i => oval(684 + i * 9, 459 - (i % 2) * 8, 8, 8, ['#ff5a5a', '#ffb03a', '#8ad04a'][i % 3]!)) +
    // She kneels on the carpet, back towards us, head thrown back.
    blur(9, oval(450, 514, 110, 12, '#3a0c4a', 'opacity=".6"')) +
    actor(
      446,
      520,
      318,
      {
        lean: -2,
        arms: [
          [-46, -158],
          [44, 158],
        ],
        legs: [
          [-4, -2],
          [5, 3],
        ],
      },
      {
        view: 'back',
        lamp,
        skin: '#fbcfae',
        hair: '#ffd878',
        mood: 'none',
        sleeves: 'short',
        top: '#d8285a',
        legs: pink,
        shoes: '#d8285a',
        waist: 0.8,
        bulk: 0.96,
        // Wide trousers of thin silk, a bare strip above them.
        skirt: [pink, 42, 12],
        chest:
          shape('M-6.4 16H6.4L6 25H-6Z', '#fbcfae') +
          line('M-6.6 16H6.6M-7.4 32H7.4', '#ffd25a', 1.5) +
          line('M0 36V72', '#d8407a', 1.4) +
          many(7, i => oval(-6 + i * 2, 33.6, 0.6, 0.7, '#ffffff')),
        face:
          shape(soft('-6,-1 -5,-6 0,-8.2 5,-6 6,-1 5,4 0,5.6 -5,4'), '#ffd878') +
          oval(-6, 0.6, 1, 1.6, '#fbcfae') +
          oval(6, 0.6, 1, 1.6, '#fbcfae') +
          line('M-4-5Q-1-1-3 4M0-7V4M4-5Q1-1 3 4', '#d8a03a', 0.5) +
          // The tail springs from a little red cap; the veil floats behind it.
          shape(soft('-3,-11 3,-11 10,-4 15,6 13,20 9,26! 9,14 5,2 0,-4'), '#ffd878') +
          line('M3-9Q11-1 12 16M1-7Q9 1 10 20', '#d8a03a', 0.6) +
          shape('M-4.4-9H4.4L3.6-15H-3.6Z', '#d8285a') +
          line('M-4.4-9.4H4.4M-3.6-15H3.6', '#ffd25a', 0.9) +
          shape(soft('0,-15 -8,-12 -17,0 -24,16 -22,30! -14,24 -10,10 -5,-4'), '#ffd0ea', 'opacity=".7"'),
      },
    ) +
    many(34, () => spark(120 + r() * 720, 120 + r() * 380, 3 + r() * 7, '#fff6c8', 'opacity=".9"')) +
    vignette(0.45, '#1c0438')
  )
}
