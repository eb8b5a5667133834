import { actor, type Lamp } from '../actors.ts'
import {
  blob,
  cloud,
  dark,
  dice,
  fog,
  glow,
  group,
  light,
  line,
  linear,
  many,
  mix,
  oval,
  type Pt,
  poly,
  rain,
  rect,
  ribbon,
  ridge,
  shape,
  sky,
  soft,
  vignette,
} from '../kit.ts'

/** From inside a cave: at its mouth stands a boy in a yellow raincoat with a lamp; behind him a dripping beech wood, beyond the hill two cooling towers steam. */
export default function boyAtTheCave(): string {
  const r = dice(1953),
    lamp: Lamp = { from: [0, -1], rim: '#f4ffe8', shade: '#1a1a14', depth: 0.6, fine: 0.6 }
  // Smooth grey trunks, a few thin twigs high up.
  const beech = (x: number, w: number, tone: string) =>
    shape(
      ribbon(
        [
          [x, 424],
          [x + 4, 230],
          [x - 6 + r() * 12, -10],
        ],
        [w * 1.5, w, w * 0.8],
        10,
      ),
      linear(x - w, 0, x + w, 0, [0, light(tone, 0.3)], [0.5, tone], [1, dark(tone, 0.35)]),
    ) +
    many(6, i => {
      const s = i % 2 ? 1 : -1,
        y = 30 + i * 30 + r() * 20,
        l = 30 + r() * 50
      return line(
        `M${x} ${y}q${s * l * 0.5} ${-l * 0.2} ${s * l} ${-l * 0.8}m${-s * l * 0.5} ${l * 0.5}q${s * l * 0.4} 0 ${s * l * 0.7} ${-l * 0.1}`,
        tone,
        Math.max(1.4, w * 0.12),
      )
    }) +
    many(4, i =>
      line(
        `M${x - w * 0.3 + r() * w * 0.6} ${400 - i * 60}q3 -14 0 -30`,
        dark(tone, 0.3),
        1.6,
        'opacity=".5"',
      ),
    )
  const tower = (x: number, y: number, s: number) =>
    group(
      `translate(${x} ${y}) scale(${s})`,
      many(15, i =>
        oval(
          Math.sin(i * 1.7) * 16 + i * 9,
          -176 - i * 15,
          34 + i * 5,
          24 + i * 3,
          i % 2 ? '#eef4ec' : '#ccd8d4',
          `opacity="${(0.8 - i * 0.045).toFixed(2)}"`,
        ),
      ),
      shape(
        soft('-74,0! -54,-60 -44,-120 -50,-176! 50,-176! 44,-120 54,-60 74,0!'),
        linear(-70, 0, 70, 0, [0, '#6a7c80'], [0.35, '#a8b8b4'], [1, '#4c5c64']),
      ),
      oval(0, -176, 50, 8, '#3c4a52'),
      line('M-56-60Q0-50 56-60M-46-118Q0-110 46-118', '#5c6c72', 1.6),
    )
  // The cave's edge: two rings of rock, the inner one nearer and darker.
  const rock = (seed: number, rx: number, ry: number, rough: number, c: string, rim: string) => {
    const q = dice(seed),
      n = 34,
      edge = Array.from({ length: n }, (_, i): Pt => {
        const a = (i / n) * Math.PI * 2,
          k = 1 + (q() - 0.5) * rough
        return [480 + Math.cos(a) * rx * k, 252 + Math.sin(a) * ry * k, i % 3 ? undefined : 1]
      }),
      hole = blob(edge)
    return (
      shape(`M-20-20H980V560H-20Z${hole}`, c, 'fill-rule="evenodd"') +
      line(hole, rim, 2.6, 'opacity=".7"') +
      // Facets catch the daylight near the mouth.
      edge
        .map(([x, y], i) => {
          const [ox, oy] = [480 + (x - 480) * (1.14 + q() * 0.16), 252 + (y - 252) * (1.14 + q() * 0.16)],
            [nx, ny] = edge[(i + 1) % n]!
          return shape(
            poly([
              [x, y],
              [nx, ny],
              [ox, oy],
            ]),
            light(c, 0.03 + q() * 0.08),
            'opacity=".7"',
          )
        })
        .join('')
    )
  }
  const yellow = '#ffc814'
  return (
    sky([0, '#5c747c'], [0.5, '#a8bcb4'], [0.8, '#c8d4bc']) +
    cloud(420, 130, 620, '#a8b8b4', '#64787c', 3, 0.5) +
    ridge(7, 300, 40, '#8c9e92', '#a8b49c') +
    tower(672, 296, 1.16) +
    tower(300, 290, 0.92) +
    ridge(12, 322, 34, '#6c8074', '#8c9c80') +
    fog(310, 70, '#eef4e4', 0.5) +
    many(9, i => beech([110, 170, 216, 392, 420, 556, 780, 830, 868][i]!, 10 + r() * 5, '#7c8c80')) +
    fog(370, 80, '#e4ecd8', 0.55, 5) +
    many(2, i => beech([226, 790][i]!, 30, '#46544c')) +
    // Wet leaves lead to the mouth.
    rect(0, 392, 960, 150, linear(0, 392, 0, 500, [0, '#a8885c'], [0.5, '#6c4c34'], [1, '#241c1c'])) +
    many(300, () => {
      const t = r() ** 1.3,
        y = 396 + t * 100,
        s = 2.4 + t * 6
      return group(
        `translate(${(r() * 960).toFixed()} ${y.toFixed()}) rotate(${(r() * 180).toFixed()})`,
        oval(0, 0, s, s * 0.45, ['#d88a3a', '#b8642c', '#8c4c2c', '#e8b05a'][Math.floor(r() * 4)]!),
      )
    }) +
    rain(4, 190, 0.06, 0.5) +
    rock(3, 404, 262, 0.22, '#2c3434', '#c8d8cc') +
    rock(8, 458, 300, 0.2, '#161c20', '#5c6c6c') +
    // Roots hang from above, drops fall.
    many(13, i =>
      line(
        `M${250 + i * 40 + r() * 16} ${-6}q${r() * 24 - 12} ${30 + r() * 30} ${r() * 30 - 15} ${60 + r() * 80}`,
        '#0c1014',
        3.4 - r() * 1.6,
      ),
    ) +
    many(9, i => oval(290 + i * 48, 90 + r() * 330, 1.8, 5, '#eaf8f4', 'opacity=".85"')) +
    // Puddle inside with his reflection.
    oval(480, 514, 250, 21, '#5c6c68') +
    oval(480, 512, 220, 15, '#b8c8b8', 'opacity=".6"') +
    shape('M446 504H520L508 528H456Z', yellow, 'opacity=".45"') +
    // The boy: hood up, lamp in his hand, one step from the dark.
    glow(546, 400, 200, '#ffe08a', 0.85) +
    actor(
      482,
      508,
      322,
      {
        arms: [
          [-13, -4],
          [34, 16],
        ],
        legs: [
          [-5, -2],
          [6, 2],
        ],
      },
      {
        lamp,
        skin: '#e8c0a0',
        hair: '#3a2a20',
        mood: 'none',
        top: yellow,
        legs: '#3c4c64',
        shoes: '#2c4434',
        head: 1.12,
        skirt: [yellow, 20, 12],
        chest:
          line('M0 4V52', '#a87a0c', 0.9) +
          many(5, i => oval(1.6, 8 + i * 9, 0.9, 0.9, '#fff3b0')) +
          line('M-7 38H-3M3.6 38H7.6', '#a87a0c', 1),
        // The face lies in the shadow of the hood.
        face:
          shape(soft('0,-11.4 7,-9 9.4,-1 8,7 4,11 -4,11 -8,7 -9.4,-1 -7,-9'), yellow) +
          shape(soft('0,-7.6 4.8,-5.4 6,0.6 4.4,6 0,8 -4.4,6 -6,0.6 -4.8,-5.4'), '#4c3424') +
          shape(soft('0,-3 3.8,-1.6 4.6,1.6 3.4,5.6 0,7.4 -3.4,5.6 -4.6,1.6 -3.8,-1.6'), '#c8977a') +
          oval(-2, 1, 0.6, 0.8, '#241410') +
          oval(2, 1, 0.6, 0.8, '#241410') +
          line('M-1 4.8L1 4.7', '#7a3c34', 0.5) +
          line('M-7-8Q0-13 7-8', '#ffe87a', 0.8),
        hold: [
          '',
          line('M0 0V4M-3 5Q0 1 3 5', '#2c3434', 0.7) +
            rect(-3.4, 5, 6.8, 10, '#fff6c8', 'rx="1"') +
            line('M-3.4 5V15M3.4 5V15M0 5V15', '#2c3434', 0.7) +
            shape('M-4.4 5L-2.6 3H2.6L4.4 5ZM-4.4 15H4.4V17H-4.4Z', '#2c3434'),
        ],
      },
    ) +
    glow(546, 404, 60, '#fffbe0', 0.8) +
    // Light of the lamp on the stones at our feet.
    many(16, i => {
      const x = 130 + i * 48 + r() * 20,
        s = 12 + r() * 22,
        warm = Math.max(0, 1 - Math.abs(x - 574) / 260)
      return shape(
        soft(
          `${x - s},544! ${x - s * 0.8},${532 - s * 0.3} ${x},${526 - s * 0.5} ${x + s * 0.8},${532 - s * 0.2} ${x + s},544!`,
        ),
        mix('#12181c', '#b88a4a', warm * 0.6),
      )
    }) +
    vignette(0.45, '#05080a')
  )
}
