import { lit } from '../actors.ts'
import {
  blur,
  clip,
  curve,
  dark,
  dice,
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
  soft,
  W,
} from '../kit.ts'
import { blend, patchy, rough, worn } from '../surface.ts'

/** A painted stage sky, tinted by hand: a bullet-shaped capsule sticks in the eye of a grumpy moon of cream cheese, which hangs on ropes among cardboard clouds and star ladies. */
export default function cheeseMoon(): string {
  const r = dice(193),
    lamp = {
      from: [-0.5, -0.87] as [number, number],
      rim: '#ffffff',
      shade: '#241c1c',
      depth: 0.6,
      edge: 0.5,
    },
    ink = '#2a2222',
    mx = 470,
    my = 276
  /** A cardboard cloud on the stage: curls of paint, a hard edge, and the shadow it throws on the sky behind. */
  const scud = (x: number, y: number, w: number, tone: string, seed: number) => {
    const q = dice(seed),
      n = 7,
      tops = many(n, i => {
        const t = i / (n - 1),
          h = Math.sin(t * Math.PI) * w * 0.22 + w * 0.08
        return (
          oval(
            x + (t - 0.5) * w,
            y - h * 0.6,
            w * (0.1 + q() * 0.05),
            h * 0.7,
            linear(0, y - h * 1.4, 0, y, [0, light(tone, 0.5)], [1, dark(tone, 0.2)]),
          ) +
          line(
            `M${x + (t - 0.5) * w - w * 0.05} ${y - h * 0.7}q${w * 0.05} ${-w * 0.06} ${w * 0.09} 0t${-w * 0.04} ${w * 0.03}`,
            dark(tone, 0.5),
            2,
            'opacity=".7"',
          )
        )
      })
    return (
      blur(5, group('translate(9 12)', oval(x, y - w * 0.1, w * 0.56, w * 0.16, '#0c0a10', 'opacity=".5"'))) +
      lit(
        lamp,
        2,
        tops,
        shape(
          `M${x - w * 0.62} ${y}Q${x} ${y - w * 0.14} ${x + w * 0.62} ${y}Q${x} ${y + w * 0.05} ${x - w * 0.62} ${y}Z`,
          dark(tone, 0.12),
        ),
      )
    )
  }
  /** A lady's head in a cardboard star. */
  const star = (x: number, y: number, s: number, turn: number) =>
    line(`M${x} ${y - s}V0`, '#8a8484', 1) +
    group(
      `translate(${x} ${y}) rotate(${turn}) scale(${s / 50})`,
      lit(
        lamp,
        2,
        shape(
          `${many(10, i => {
            const a = (i * Math.PI) / 5 - Math.PI / 2,
              d = i % 2 ? 27 : 56
            return `${i ? 'L' : 'M'}${(Math.cos(a) * d).toFixed(1)} ${(Math.sin(a) * d).toFixed(1)}`
          })}Z`,
          '#e8e4dc',
        ),
        shape(soft('-20,2 -22,-14 0,-26 22,-14 20,2 26,10 12,14 -12,14 -26,10'), '#6a5c58'),
        oval(0, 0, 15, 18, '#fff8ee'),
        shape(soft('-16,-6 -8,-15 0,-10 8,-15 16,-6 14,-20 0,-25 -14,-20'), '#6a5c58'),
        // A little hat with a feather.
        shape(soft('-20,-20 0,-25 20,-20 9,-24 7,-36 -7,-36 -9,-24'), '#4a4040'),
        shape(soft('6,-30 20,-48 32,-44 22,-34 10,-26'), '#d8d0c8'),
      ),
      line('M-9-3q3-3 6 0M3-3q3-3 6 0', ink, 1.8),
      line('M-4 8Q0 12 4 8', '#8a3a3a', 2.2),
      oval(-8, 4, 3, 2, '#b8a09c'),
      oval(8, 4, 3, 2, '#b8a09c'),
    )
  const rope = (x: number) =>
    line(`M${x} -10L${mx + (x - mx) * 0.86} ${my - 150}`, '#9a9088', 5) +
    line(`M${x} -10L${mx + (x - mx) * 0.86} ${my - 150}`, '#4a4444', 1.4, 'stroke-dasharray="5 6"')
  const face = soft(
    '-8,-206 78,-196 158,-138 200,-52 196,40 158,130 84,190 -10,208 -100,186 -170,120 -204,30 -196,-66 -142,-154',
  )
  const fold = (d: string, w: number) =>
    shape(ribbon(points(d), [1, w, w * 0.8, 1], 18), '#4a4040', 'opacity=".62"') +
    group('translate(2 5)', line(curve(points(d)), '#ffffff', w * 0.5, 'opacity=".55"'))
  const moon = group(
    `translate(${mx} ${my})`,
    rough(
      { grain: 54, height: 0.55, seed: 6, fine: 3 },
      shape(face, radial(-60, -80, 320, [0, '#ffffff'], [0.45, '#e8e2d8'], [0.8, '#a89e98'], [1, '#5a5252'])),
    ),
    clip(
      face,
      // Holes of the cheese, heavy lids, cheeks, a bulbous nose.
      many(9, i => {
        const [x, y, s] = [
          [-150, -60, 17],
          [-120, -120, 12],
          [120, -130, 15],
          [166, 20, 18],
          [60, 176, 14],
          [-80, 168, 12],
          [-168, 40, 12],
          [20, -180, 12],
          [140, 100, 13],
        ][i] as [number, number, number]
        return oval(x, y, s, s * 0.8, '#5a504c') + oval(x + 2, y + 4, s * 0.9, s * 0.66, '#a89c94')
      }),
      fold('-146,-104 -110,-116 -60,-96 -22,-58', 20),
      fold('26,-58 50,-98 96,-124 150,-112', 20),
      fold('-30,-40 -24,-74 -8,-92', 6),
      fold('-128,24 -116,72 -86,100', 8),
      fold('138,30 124,80 90,106', 8),
    ),
    shape(
      soft('-26,-30 0,-44 26,-28 46,22 34,50 0,58 -36,50 -46,20'),
      linear(-40, -40, 40, 60, [0, '#ffffff'], [0.5, '#e0d8cc'], [1, '#7a706c']),
    ),
    line('M-36 44Q-46 32-40 16M34 46Q46 32 38 16M-16 54Q0 46 18 54', ink, 4),
    // The sound eye, squeezed by pain, looks at the guest.
    shape(soft('-128,-46! -84,-72 -36,-46! -82,-22'), '#fffaf0'),
    oval(-70, -46, 17, 18, '#3a3030'),
    oval(-75, -52, 5, 5, '#ffffff'),
    line('M-130-46Q-84-78-34-46M-122-30Q-82-12-44-32', ink, 6),
    // A crooked mouth with teeth, chin.
    shape(soft('-86,128! -50,92 10,84 66,90 98,122! 60,126 10,122 -46,130'), '#2a2020'),
    many(5, i =>
      shape(
        soft(
          `${-54 + i * 27},${98 - Math.sin(i * 0.78) * 9}! ${-30 + i * 27},${97 - Math.sin(i * 0.78 + 0.6) * 9}! ${-32 + i * 27},114 ${-51 + i * 27},115`,
        ),
        '#f4ecdc',
      ),
    ),
    line('M-96 134Q-56 86 10 82T108 128', '#6a5c58', 8),
    fold('-40,152 4,142 50,150', 7),
    // Cream runs from the hit eye.
    shape(
      soft(
        '30,-52 60,-82 112,-86 142,-52 132,-16! 126,36 114,52 102,34 98,-4! 88,70 76,92 64,68 66,0! 54,30 44,34 38,14',
      ),
      linear(0, -80, 0, 90, [0, '#ffffff'], [1, '#cfc4b8']),
    ),
    line('M112 30Q114 44 120 36M76 68Q78 84 84 72', '#ffffff', 4),
    oval(88, -50, 44, 28, '#3a3030'),
  )
  // A riveted shell, driven in up to its waist, smoke still behind it.
  const capsule = group(
    `translate(${mx + 90} ${my - 50}) rotate(38) scale(1.25)`,
    lit(
      lamp,
      3,
      shape(
        'M-36 14V-104Q0-122 36-104V14Q0 30-36 14Z',
        linear(-36, 0, 36, 0, [0, '#6a6466'], [0.3, '#ffffff'], [0.55, '#a8a2a2'], [1, '#3a3438']),
      ),
      shape('M-42-96Q0-116 42-96V-112Q0-134-42-112Z', '#8a8284'),
    ),
    oval(0, -114, 40, 12, '#c8c0be'),
    oval(0, -114, 30, 8, '#3a3438'),
    line('M-36-60Q0-46 36-60M-36-20Q0-6 36-20', '#3a3438', 3.4),
    many(14, i =>
      oval(-30 + (i % 7) * 10, (i < 7 ? -68 : -28) + 11 - Math.abs((i % 7) - 3) * 2.6, 2.2, 2.2, '#fffaf0'),
    ),
    oval(0, -78, 11, 11, '#f0e8e0') + oval(0, -78, 8, 8, '#2a2428') + line('M-5-82L0-85', '#ffffff', 2),
    shape('M-48-20Q0 4 48-20L40 18Q0 40-40 18Z', '#f4eee4'),
  )
  const flats =
    rect(0, 0, W, 540, radial(mx, my, 620, [0, '#8a8488'], [0.5, '#4a464c'], [1, '#161418'])) +
    // Brush strokes on the backcloth, its seams, small painted stars.
    patchy(
      { grain: [150, 40], cover: 0.45, seed: 9, edge: 3 },
      rect(0, 0, W, 540, '#c8c2c4', 'opacity=".35"'),
    ) +
    many(5, i => line(`M${i * 230 + 20} 0V540`, '#161418', 1.6, 'opacity=".5"')) +
    many(40, () => {
      const [x, y, s] = [r() * W, r() * 400, 2 + r() * 4]
      return shape(
        `M${x} ${y - s * 2}L${x + s * 0.4} ${y - s * 0.4}L${x + s * 2} ${y}L${x + s * 0.4} ${y + s * 0.4}L${x} ${y + s * 2}L${x - s * 0.4} ${y + s * 0.4}L${x - s * 2} ${y}L${x - s * 0.4} ${y - s * 0.4}Z`,
        '#f4ecdc',
        'opacity=".8"',
      )
    })
  return (
    flats +
    // Cotton-wool smoke from the shot.
    blur(
      9,
      many(13, i =>
        oval(
          650 + i * 26,
          158 - i * 9 - Math.sin(i * 1.7) * 14,
          20 + i * 4.4,
          16 + i * 3.6,
          i % 2 ? '#f4eee8' : '#c0bab8',
          `opacity="${0.85 - i * 0.045}"`,
        ),
      ),
    ) +
    rope(380) +
    rope(560) +
    scud(150, 330, 260, '#b8b0b0', 3) +
    scud(830, 400, 300, '#b8b0b0', 8) +
    blur(14, group('translate(22 26)', oval(mx, my, 200, 204, '#0c0a10', 'opacity=".6"'))) +
    moon +
    capsule +
    star(128, 150, 62, -10) +
    star(846, 238, 56, 12) +
    star(262, 74, 36, 8) +
    // Colours laid on by brush, frame by frame, never quite inside the lines.
    blend('multiply', 1, rect(-30, -30, W + 60, 600, '#a4c8ec')) +
    blend('overlay', 1, blur(5, group(`translate(${mx + 5} ${my - 3})`, shape(face, '#ffc247')))) +
    blend('soft-light', 0.8, blur(5, group(`translate(${mx + 5} ${my - 3})`, shape(face, '#ff9a3a')))) +
    blend(
      'multiply',
      0.8,
      blur(
        4,
        group(
          `translate(${mx + 4} ${my + 2})`,
          oval(-118, 66, 34, 26, '#ffa07a'),
          oval(136, 62, 28, 26, '#ffa07a'),
          oval(-2, 22, 36, 30, '#ffc0a0'),
        ),
      ),
    ) +
    blend(
      'overlay',
      0.95,
      blur(
        4,
        group(`translate(${mx + 92} ${my - 54}) rotate(38) scale(1.25)`, rect(-38, -124, 78, 120, '#ff4a34')),
      ),
    ) +
    blend(
      'overlay',
      0.8,
      blur(
        5,
        oval(130, 152, 58, 58, '#ffb040'),
        oval(849, 240, 52, 52, '#ff9a8a'),
        oval(264, 76, 32, 32, '#8af0b0'),
      ),
    ) +
    // The nearest clouds stand on the stage floor and hide its edge.
    scud(470, 590, 420, '#c890a8', 14) +
    scud(90, 546, 420, '#e0a8b8', 12) +
    scud(868, 552, 400, '#e0a8b8', 17) +
    worn(193, 0.55)
  )
}
