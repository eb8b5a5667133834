import { type Lamp, lit, pose } from '../actors.ts'
import { face } from '../faces.ts'
import { figure } from '../figure.ts'
import {
  blur,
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
  rect,
  shape,
  soft,
  vignette,
  W,
} from '../kit.ts'
import { camera, tile } from '../room.ts'

/** Between towers without ground a woman with bright orange hair falls towards a flying yellow taxi; lanes of hovering cars above and below. */
export default function fallIntoTraffic(): string {
  const r = dice(162),
    view = camera({ eye: [0, 0, 0], tilt: 34, zoom: 0.8 }),
    lamp: Lamp = { from: [-0.3, -0.95], rim: '#fffce0', shade: '#2a2c6a', depth: 0.45 }
  // ---- towers: the walls of a street that runs straight down into mist ----
  const tower = (x: number, z: number, w: number, d: number, top: number, c: string, i: number) =>
    view.box(
      [x, -150, z],
      [w, 150 + top, d],
      c,
      Object.fromEntries(
        (['left', 'right', 'front'] as const).map(side => [
          side,
          (on: (d: string) => string) => {
            const wide = side === 'front' ? w : d
            return (
              many(14, k => shape(on(tile(0, 4 + k * 7, wide, 0.9)), light(c, 0.3), 'opacity=".8"')) +
              many(70, k => {
                const u = (k % 5) * (wide / 5) + wide * 0.04,
                  v = 5.6 + Math.floor(k / 5) * 7
                return shape(on(tile(u, v, wide * 0.12, 4)), (k * 7 + i) % 5 < 2 ? '#ffe9a0' : dark(c, 0.4))
              }) +
              shape(on(tile(wide * 0.44, 0, wide * 0.08, 120)), dark(c, 0.3), 'opacity=".6"')
            )
          },
        ]),
      ),
    )
  const colours = ['#7a8ab8', '#a88a94', '#6a9aa8', '#b89a80', '#8a80b0']
  const towers = [
    [-38, 100, 22, 22, 6],
    [36, 104, 24, 22, 12],
    [-2, 128, 30, 14, -10],
    [-34, 72, 20, 20, 14],
    [34, 74, 18, 22, 2],
    [-31, 44, 18, 20, 0],
    [32, 46, 18, 20, 16],
    [-30, 18, 19, 20, 8],
    [31, 18, 18, 20, 6],
  ]
    .map(([x, z, w, d, t], i) =>
      tower(x!, z!, w!, d!, t!, mix(colours[i % 5]!, '#d8c8d0', Math.max(0, (z! - 40) / 150)), i),
    )
    .join('')
  // ---- lanes of cars, small and far ones first ----
  const hover = (x: number, y: number, z: number, c: string) => {
    const [px, py] = view.at(x, y, z),
      k = view.size(x, y, z)
    if (px < -40 || px > W + 40 || py < -40 || py > 580) return ''
    const w = k * 1.7
    return (
      oval(px, py + w * 0.2, w * 0.8, w * 0.24, '#8af0ff', 'opacity=".5"') +
      shape(
        soft(
          `${px - w},${py} ${px - w * 0.5},${py - w * 0.4} ${px + w * 0.4},${py - w * 0.4} ${px + w},${py - w * 0.04} ${px + w * 0.8},${py + w * 0.24} ${px - w * 0.8},${py + w * 0.24}`,
        ),
        linear(0, py - w * 0.4, 0, py + w * 0.24, [0, light(c, 0.4)], [1, dark(c, 0.3)]),
      ) +
      oval(px + w * 0.1, py - w * 0.16, w * 0.34, w * 0.13, '#2a3a6a') +
      oval(px - w * 0.9, py + w * 0.02, w * 0.1, w * 0.07, '#ff4a5a') +
      oval(px + w * 0.9, py + w * 0.04, w * 0.1, w * 0.07, '#fffbe0')
    )
  }
  const cars = ['#e8503f', '#4aa0e0', '#f0c04a', '#e8ecf4', '#5ac08a', '#b070d0']
  const lane = (y: number, z: number, gap: number, off: number) =>
    many(Math.ceil(80 / gap), i =>
      hover(-40 + i * gap + off + r() * 2, y + r() * 1.4, z, cars[Math.floor(r() * 6)]!),
    )
  const deep = (x: number, y: number, gap: number) =>
    many(16, i => hover(x + r(), y, 110 - i * gap, cars[Math.floor(r() * 6)]!))
  // ---- the taxi seen from above its side, lamps below, driver's startled face behind the glass ----
  const taxi = group(
    'translate(500 408) rotate(-5) scale(1.12)',
    glow(0, 62, 230, '#7af0ff', 0.75),
    blur(6, oval(0, 58, 190, 18, '#c8fbff', 'opacity=".85"')),
    lit(
      lamp,
      3,
      shape(
        soft(
          '-214,2! -206,-34 -150,-52 -96,-58 -56,-92 54,-94 110,-56 176,-44 214,-20 216,16! 190,46 -186,46',
        ),
        linear(0, -94, 0, 46, [0, '#fff08a'], [0.4, '#ffc21f'], [1, '#c8680e']),
      ),
    ),
    shape(soft('-84,-58! -50,-86 0,-88 -2,-54!'), linear(0, -88, 0, -54, [0, '#dff6ff'], [1, '#4a7ab0'])),
    shape(soft('10,-54! 10,-88 50,-87 92,-56!'), linear(0, -88, 0, -54, [0, '#dff6ff'], [1, '#4a7ab0'])),
    group(
      'translate(48 -72) scale(1.8)',
      face({ hair: '#f0d060', style: 'crop', eyes: 'wide', mouth: 'shout', turn: -0.5, gaze: [-0.4, -1] }),
    ),
    shape(soft('26,-54! 32,-60 68,-60 78,-54!'), '#ff7a2e'),
    many(24, i => rect(-196 + i * 17, -26 + (i % 2) * 8, 8.5, 8, '#2a2038')),
    line('M-208-30H210M-208-8H214', '#2a2038', 2.4),
    rect(-36, -112, 72, 20, '#fff6d8', 'rx="6"'),
    many(3, i => rect(-26 + i * 19, -107, 14, 10, '#2a2038', 'rx="2"')),
    rect(-196, 24, 390, 9, '#e8ecf4', 'rx="4"'),
    line('M2-54V22M-92-50L-96 22M96-50L100 22', '#a8560e', 2.6),
    oval(206, -4, 9, 14, '#ffffff'),
    glow(214, -4, 60, '#fff8c8', 0.8),
    rect(-216, -14, 10, 24, '#ff4a5a', 'rx="4"'),
    many(
      4,
      i =>
        lit(lamp, 1, oval(-140 + i * 92, 46, 28, 9, '#5a6a98')) + oval(-140 + i * 92, 48, 19, 5, '#d8fcff'),
    ),
  )
  // ---- she falls back first, arms wide, hair blown up; white straps, orange braces ----
  const hair = '#ff7a1f'
  const woman = group(
    'rotate(64 452 176)',
    figure(452, 196, 300, pose(-6, [-112, -140], [100, 146], [-34, 10], [42, -40]), {
      on: 'hips',
      lamp: { ...lamp, from: [-0.3, -0.95] },
      skin: '#f8d0b0',
      top: '#fffaf4',
      sleeves: 'short',
      legs: '#fffaf4',
      bare: true,
      shoes: '#4a3a48',
      waist: 0.78,
      bulk: 0.94,
      chest:
        shape('M-3.4-1Q0 3 3.4-1L2 6H-2Z', '#f8d0b0') +
        many(4, i =>
          shape(
            `M-6 ${11 + i * 5.4}Q0 ${13 + i * 5.4} 6 ${11 + i * 5.4}V${12.6 + i * 5.4}Q0 ${14.6 + i * 5.4} -6 ${12.6 + i * 5.4}Z`,
            '#f0b890',
          ),
        ) +
        line('M-6 1L-4 33M6 1L4 33', '#ff7a1f', 1.7),
      face: face({
        skin: '#f8d0b0',
        hair,
        style: 'bob',
        eyes: 'wide',
        mouth: 'shout',
        lips: '#f0584a',
        turn: -0.2,
        iris: '#3fa088',
        under: many(15, i => {
          const a = -2.9 + i * 0.19
          return shape(
            soft(
              `${Math.cos(a - 0.12) * 50},${Math.sin(a - 0.12) * 60}! ${Math.cos(a) * 112 + 10},${Math.sin(a) * 120} ${Math.cos(a + 0.1) * (128 + (i % 3) * 26)},${Math.sin(a + 0.1) * (140 + (i % 3) * 30)}! ${Math.cos(a + 0.16) * 50},${Math.sin(a + 0.16) * 60}!`,
            ),
            i % 2 ? hair : '#ff9a3a',
          )
        }),
      }),
    }),
  )
  return (
    rect(0, 0, W, 540, linear(0, 0, 0, 540, [0, '#a8d0e0'], [0.5, '#ffe0b8'], [1, '#e8a88a'])) +
    towers +
    fog(150, 130, '#ffe6c8', 0.2, 4) +
    lane(-40, 66, 7, 0) +
    deep(-7, -30, 6.4) +
    lane(-26, 52, 8, 3) +
    deep(8, -22, 6) +
    lane(-4, 84, 6, 0) +
    lane(-14, 34, 9, 4) +
    glow(480, 330, 300, '#fff0d0', 0.5) +
    many(12, i =>
      line(`M${380 + i * 16} ${20 + (i % 4) * 12}v${-40 - (i % 3) * 20}`, '#ffffff', 2, 'opacity=".5"'),
    ) +
    taxi +
    woman +
    many(8, i =>
      line(`M${330 + i * 40} ${70 - (i % 3) * 20}V${20 - (i % 3) * 16}`, '#ffffff', 2.4, 'opacity=".65"'),
    ) +
    vignette(0.4, '#2a1c4a')
  )
}
