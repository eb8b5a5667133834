import { type Lamp, pose } from '../actors.ts'
import { face } from '../faces.ts'
import { figure } from '../figure.ts'
import { haze, round } from '../form.ts'
import {
  blob,
  blur,
  dice,
  glow,
  group,
  line,
  linear,
  many,
  oval,
  type Pt,
  radial,
  rect,
  shape,
  soft,
  vignette,
} from '../kit.ts'
import { chain } from '../props.ts'
import { patchy, rough } from '../surface.ts'

/** In a cave workshop a man in welding goggles, a ring of blue-white light shining through his vest, forges a steel plate; behind him hangs a headless suit of rough grey iron. */
export default function inTheCave(): string {
  const r = dice(8),
    fire = { from: 20, sun: '#ffb45c', shade: '#0c0818', lit: 0.95, dim: 0.95 },
    lamp: Lamp = { from: [0.9, 0.3], rim: '#ffb870', shade: '#0c0a20', depth: 0.75, edge: 0.95 },
    iron = '#6a6c7c',
    plate = (size: number, d: string, seed = 1, c = iron) =>
      round(fire, size, rough({ grain: 30, height: 0.5, seed }, shape(soft(d), c)))
  // ---- the cave ----
  const rock = (pts: Pt[], c: string, seed: number) =>
    round(fire, 20, rough({ grain: [80, 50], height: 1, seed }, shape(blob(pts), c)))
  const cave =
    rect(0, 0, 960, 540, linear(0, 0, 960, 0, [0, '#1a1428'], [0.6, '#4a2c30'], [1, '#2c1820'])) +
    rough(
      { grain: [120, 70], height: 1, seed: 3 },
      rect(0, 0, 960, 540, linear(0, 0, 960, 0, [0, '#241c34'], [0.7, '#6a4038'], [1, '#3c2428'])),
    ) +
    rock(
      [
        [-30, -30],
        [240, -20],
        [200, 30],
        [130, 60],
        [90, 130],
        [50, 120],
        [20, 230],
        [-40, 260],
      ],
      '#3a2c40',
      5,
    ) +
    rock(
      [
        [560, -30],
        [990, -30],
        [990, 160],
        [930, 120],
        [880, 60],
        [800, 66],
        [740, 30],
        [640, 34],
      ],
      '#5a3c3c',
      7,
    )
  // ---- the suit: chest, arms and legs of boiler plate, riveted, without a head ----
  const rivets = (list: number[][]) =>
    list.map(([x, y]) => round(fire, 1.4, oval(x!, y!, 3.6, 3.6, '#8c8e9c'))).join('')
  const suit = group(
    'translate(196 24)',
    chain(-56, -50, 62, 12, '#5a5a6c') + chain(56, -50, 62, 12, '#5a5a6c'),
    plate(12, '-116,116! -150,140 -160,210 -140,236 -108,230 -96,170', 4),
    plate(12, '116,116! 150,140 160,210 140,236 108,230 96,170', 5),
    plate(11, '-154,238! -116,238! -108,330 -124,352 -152,350 -162,320', 6),
    plate(11, '154,238! 116,238! 108,330 124,352 152,350 162,320', 7),
    plate(8, '-156,350 -118,352 -112,386 -124,404 -150,402 -162,380', 8),
    plate(8, '156,350 118,352 112,386 124,404 150,402 162,380', 9),
    plate(14, '-70,318! -8,318! -12,460 -24,560! -86,560! -84,440', 10),
    plate(14, '70,318! 8,318! 12,460 24,560! 86,560! 84,440', 11),
    plate(20, '-104,76! -44,58 44,58 104,76! 120,130 104,220 76,290 -76,290 -104,220 -120,130', 2),
    plate(8, '-84,282! 84,282! 78,324 0,336 -78,324', 3),
    // A dark collar where the head belongs; a hole for the light.
    oval(0, 66, 42, 14, '#0c0814'),
    round(fire, 4, shape('M-46 62Q0 40 46 62L42 76Q0 56-42 76Z', iron)),
    line('M0 84V276M-100 190Q0 214 100 190M-70 92Q-60 150-92 190M70 92Q60 150 92 190', '#241c30', 4),
    oval(0, 146, 27, 27, '#0c0814'),
    `<circle cx="0" cy="146" r="27" fill="none" stroke="#8c8e9c" stroke-width="6"/>`,
    rivets([
      [-88, 100],
      [-52, 82],
      [52, 82],
      [88, 100],
      [-96, 206],
      [-50, 220],
      [50, 220],
      [96, 206],
      [-140, 160],
      [140, 160],
      [-136, 262],
      [136, 262],
      [-40, 306],
      [40, 306],
    ]),
  )
  // ---- the smith ----
  const steelVest = '#3c4658',
    man = figure(508, 442, 640, pose(3, [22, 66, 0.92, 0.8], [50, 158, 0.94, 0.9], [-6, -3], [6, 4], 6), {
      on: 'hips',
      bust: true,
      lamp,
      skin: '#d89a74',
      top: steelVest,
      sleeves: 'short',
      legs: '#3a3040',
      bulk: 1.2,
      skirt: ['#6a4a3c', 24, 10.5],
      face: face({
        skin: '#d89a74',
        hair: '#2a1c24',
        style: 'crop',
        turn: 0.6,
        eyes: 'none',
        mouth: 'calm',
        beard: 'stubble',
        over:
          line('M-56-6Q-20-20 60-10', '#1c1624', 9) +
          oval(-8, 0, 22, 19, '#5a4c44') +
          oval(42, 0, 18, 18, '#5a4c44') +
          oval(-8, 0, 16, 13, linear(-20, -12, 10, 14, [0, '#ffb45c'], [0.5, '#5c2c2c'], [1, '#140c18'])) +
          oval(42, 0, 12, 12, linear(30, -12, 54, 14, [0, '#ffd08a'], [0.5, '#7a3c2c'], [1, '#140c18'])) +
          line('M12 0H26', '#5a4c44', 6),
      }),
      chest: line('M-6 2Q-8 16-5 30M6 3Q8 16 6 30', '#1c2434', 0.8, 'opacity=".6"'),
      hold: [
        group('rotate(-66)', line('M0-2V27', '#8c8e9c', 1.2) + line('M1.4-2Q3.4 12 .6 27', '#6a6c7c', 1.2)),
        group(
          'rotate(20)',
          shape('M-1 8H1L1.2-18H-1.2Z', '#a8703c'),
          round(fire, 1.2, shape('M-7.4-24.6H7.4V-16.6H-7.4Z', '#8c92a4')),
        ),
      ],
    }),
    ring =
      glow(508, 300, 190, '#6cd0ff', 0.75) +
      oval(508, 300, 25, 25, '#1c3c5c') +
      many(10, i => {
        const a = (i / 10) * 6.283
        return line(
          `M${508 + Math.cos(a) * 15} ${300 + Math.sin(a) * 15}L${508 + Math.cos(a) * 22} ${300 + Math.sin(a) * 22}`,
          '#d8f8ff',
          5,
        )
      }) +
      oval(508, 300, 12, 12, '#ffffff') +
      glow(508, 300, 44, '#ffffff', 0.9)
  // ---- anvil with the glowing plate, the forge ----
  const anvil =
    round(
      fire,
      14,
      rough(
        { grain: 40, height: 0.3, seed: 9 },
        shape(
          soft(
            '600,398! 860,396! 940,410 862,438! 800,446 786,486 806,560! 668,560! 690,486 676,446 600,436!',
          ),
          '#4c4c60',
        ),
      ),
    ) + line('M604 399H858', '#ffd890', 3)
  const hot = soft('640,392! 650,360 700,338 760,338 806,360 816,392! 760,382 700,382'),
    mask =
      blur(14, shape(hot, '#ff7a1c')) +
      round(
        { from: 270, sun: '#ffffff', shade: '#c8380c' },
        8,
        shape(hot, linear(640, 0, 816, 0, [0, '#ffb03c'], [0.5, '#fff0a0'], [1, '#ff8a24'])),
      ) +
      line('M676 372Q728 352 780 372', '#e8581c', 3)
  const sparks = many(110, () => {
    const a = -Math.PI * (0.04 + r() * 0.92),
      d = 20 + r() ** 1.4 * 250,
      l = 4 + r() * 14
    const [x, y] = [728 + Math.cos(a) * d, 356 + Math.sin(a) * d * 0.9 + (d * d) / 900]
    return line(
      `M${x.toFixed(0)} ${y.toFixed(0)}l${(Math.cos(a) * l).toFixed(0)} ${(Math.sin(a) * l + d / 30).toFixed(0)}`,
      r() < 0.6 ? '#ffd070' : '#fff6d0',
      1.6 + r() * 1.6,
    )
  })
  return (
    cave +
    glow(900, 330, 330, '#ff8a2c', 0.8) +
    round(
      fire,
      12,
      rough(
        { grain: 50, height: 0.8, seed: 12 },
        shape(soft('820,400! 826,250 890,200 980,210 980,400!'), '#5a3430'),
      ),
    ) +
    shape(
      soft('850,400! 856,280 900,244 980,250 980,400!'),
      radial(920, 380, 150, [0, '#fff6c0'], [0.4, '#ffb03c'], [1, '#c83c0c']),
    ) +
    suit +
    patchy(
      { grain: [200, 60], cover: 0.36, edge: 3, seed: 4 },
      rect(0, 0, 960, 300, linear(0, 0, 0, 300, [0, '#a89090', 0.4], [1, '#a89090', 0])),
    ) +
    man +
    ring +
    anvil +
    mask +
    glow(728, 360, 210, '#ffb44c', 0.7) +
    sparks +
    haze(728, 430, 300, 60, '#ff9a3c', 0.16) +
    vignette(0.6, '#080410')
  )
}
