import type { Lamp } from '../actors.ts'
import { hand, sleeve } from '../bodies.ts'
import { face } from '../faces.ts'
import { type Glow, haze, round } from '../form.ts'
import {
  blur,
  dark,
  glow,
  group,
  light,
  line,
  linear,
  many,
  oval,
  points,
  radial,
  rect,
  shape,
  soft,
  vignette,
} from '../kit.ts'
import { both } from '../props.ts'
import { camera, disc, joints, tile } from '../room.ts'
import { blades, eye } from '../toon.ts'

/** A living room of 1966 with pop wallpaper and lava lamp: a man with sideburns hangs head down from the curtain rail like the two fruit bats beside him, and drinks his tea. */
export default function manAmongTheBats(): string {
  const lamp: Lamp = { from: [-0.8, -0.6], rim: '#fff2c8', shade: '#4a1440', depth: 0.45 },
    sun: Glow = { from: 215, sun: '#fff2c8', shade: '#4a1440', lit: 0.55, dim: 0.75 },
    cam = camera({ eye: [0, 1.5, -7.2] }),
    wall = cam.wall(0, 4, -4.4),
    floor = cam.floor(0, -4.4, 0)
  // ---- wallpaper: rings in rows, close in tone so that the three stand out ----
  const room =
    shape(wall(tile(0, 0, 8.8, 4)), linear(0, 0, 0, 450, [0, '#ff9c38'], [1, '#ffb650'])) +
    many(77, i => {
      const [x, y] = [0.4 + (i % 11) * 0.8, 0.36 + Math.floor(i / 11) * 0.62],
        shift = Math.floor(i / 11) % 2 ? 0.4 : 0
      return ['#ffc060', '#f88a30', '#ffd27a']
        .map((c, k) => shape(wall(disc(x + shift, y, 0.3 - k * 0.1)), c))
        .join('')
    }) +
    shape(wall(tile(0, 3.86, 8.8, 0.14)), '#fff4e0') +
    shape(floor(tile(0, 0, 8.8, 3)), linear(0, 450, 0, 540, [0, '#a0508a'], [1, '#5a2468'])) +
    line(floor(joints(0, 0, 8.8, 3, 8.8, 0.34)), '#4a1c5c', 1.4, 'opacity=".4"') +
    shape(floor(disc(4.4, 1.2, 2.7, 0.85)), '#fff0e0') +
    shape(floor(disc(4.4, 1.2, 2.1, 0.66)), '#f0508a') +
    shape(floor(disc(4.4, 1.2, 1.3, 0.4)), '#ffd23a')
  // ---- furniture: a ball of a chair, a television on thin legs, the lava lamp ----
  const chair = group(
    'translate(156 388)',
    blur(8, oval(8, 88, 92, 13, '#2a0c3c', 'opacity=".6"')),
    shape('M-8 50H8L14 84H-14Z', '#d8d0e8'),
    oval(0, 86, 48, 9, '#f4eefc'),
    round(sun, 14, oval(0, -22, 106, 100, '#fffaf4')),
    oval(8, -18, 84, 80, '#7a1c5c'),
    oval(12, -12, 76, 70, radial(6, -30, 90, [0, '#ff7ab0'], [1, '#a8286c'])),
    round(sun, 8, oval(14, 34, 62, 20, '#ff9ac4')),
    // A cat has taken it.
    round(sun, 7, shape(soft('-32,30 -38,4 -20,-12 20,-14 50,0 54,24 30,36 -10,38'), '#3a3048')),
    round(
      sun,
      4,
      shape(soft('-46,24 -50,4! -56,-16! -40,-8 -26,-8! -12,-18! -12,4 -18,22 -32,28'), '#4a3c5c'),
    ),
    line('M-44 6q5 5 10 0M-28 6q5 5 10 0', '#ffe08a', 2.4),
  )
  const tv = group(
    'translate(812 392) scale(.92)',
    blur(7, oval(0, 94, 110, 10, '#2a0c3c', 'opacity=".6"')),
    line('M-62 40L-82 92M62 40L82 92', '#6a3428', 7),
    line('M-10-74L-52-138M10-74L44-146', '#d8d0e8', 3),
    oval(-52, -138, 4, 4, '#ffffff'),
    oval(44, -146, 4, 4, '#ffffff'),
    round(sun, 8, rect(-104, -74, 208, 120, '#a8582c', 'rx="16"')),
    rect(-92, -62, 140, 96, '#2a1c3c', 'rx="20"'),
    rect(-86, -57, 128, 86, radial(-30, -30, 120, [0, '#e8fbff'], [1, '#5a9ac0']), 'rx="18"'),
    // A weather map: it will be night.
    shape(soft('-58,-32 -20,-44 20,-30 24,2 -10,18 -50,6'), '#8ac0d8'),
    shape('M-24-24a15 15 0 1 0 16 22a18 18 0 0 1-16-22Z', '#fffbe0'),
    many(
      3,
      i =>
        oval(74, -40 + i * 30, 11, 11, ['#ffd23a', '#fff0d0', '#fff0d0'][i]!) +
        line(`M74 ${-40 + i * 30}l6-6`, '#5a2c24', 3),
    ),
  )
  const lava = group(
    'translate(664 326) scale(.86)',
    glow(0, -10, 130, '#ff5a9a', 0.55),
    round(sun, 4, shape('M-27 74L-34 108H34L27 74Z', '#d8a83a'), shape('M-12-84H12L16-60H-16Z', '#d8a83a')),
    shape('M-15-60H15L27 74H-27Z', linear(0, -60, 0, 74, [0, '#8a2ac0', 0.95], [1, '#ff5a6a'])),
    shape(soft('-10,-30 4,-42 12,-26 4,-12 -8,-16'), '#ffd85a'),
    shape(soft('-14,18 0,2 14,14 10,34 -8,36'), '#ffb03a'),
    shape(soft('-20,72! -16,54 0,50 16,56 22,72!'), '#ffc84a'),
    oval(6, -50, 4, 5, '#ffd85a'),
    line('M-10-50L-18 60', '#ffffff', 3, 'opacity=".5"'),
  )
  // ---- those who hang ----
  const rail =
    line('M30 34H930', '#5a2c24', 15) +
    line('M30 30H930', '#e8a860', 5) +
    oval(30, 34, 15, 15, '#a8582c') +
    oval(930, 34, 15, 15, '#a8582c')
  const bat = (x: number, s: number, gaze: number, fur: string) =>
    group(
      `translate(${x} 36) scale(${s})`,
      line('M-10 0V26M10 0V26', '#3a2434', 6),
      line('M-16-4Q-10-12-4-4M4-4Q10-12 16-4', '#3a2434', 5),
      round(sun, 8, shape(soft('0,14 24,24 34,70 30,120 0,150 -30,120 -34,70 -24,24'), fur)),
      // The head hangs lowest, ears down.
      round(
        sun,
        6,
        shape(soft('-24,148! -34,194 -12,178!'), dark(fur, 0.25)),
        shape(soft('24,148! 34,194 12,178!'), dark(fur, 0.25)),
        shape(soft('0,112 28,126 30,154 12,178 -12,178 -30,154 -28,126'), light(fur, 0.15)),
      ),
      shape(soft('-12,128 0,108 12,128 8,146 -8,146'), light(fur, 0.4)),
      oval(0, 116, 6, 4.4, '#1c0c1c'),
      eye(-14, 154, 8.4, gaze, 0.2, '#1c0c1c', 0.66),
      eye(14, 154, 8.4, gaze, 0.2, '#1c0c1c', 0.66),
      line('M-7 129Q0 122 7 129', '#5a1c34', 2.4),
      // Wings wrapped round it like a coat.
      ...[-1, 1].map(m =>
        group(
          `scale(${m} 1)`,
          round(sun, 7, shape(soft('8,18! 40,22 58,62 52,104 20,138! 6,116! 2,70'), '#4a2c4c')),
          line('M12 24Q44 60 20 134M16 24Q56 56 48 106', '#7a4a70', 2.4),
        ),
      ),
    )
  const suit = '#2a7a9a',
    sleeveAt = (way: string, ends: number[]) => sleeve(lamp, points(way), ends, suit, 2)
  const man = group(
    'translate(480 36)',
    // Knees over the rail, shins and boots behind it.
    ...[-1, 1].map(m =>
      group(
        `scale(${m} 1)`,
        round(sun, 6, shape(soft('20,-14 50,-14 92,92! 66,104!'), dark(suit, 0.25))),
        round(sun, 5, shape(soft('62,88! 92,78! 106,116 134,128 136,140! 86,146! 74,128'), '#3a1c2c')),
      ),
    ),
    // Left hand on the hip, the right one holds a cup.
    group('translate(-104 212) rotate(-22) scale(.5)', hand(lamp, '#f0b890')),
    sleeveAt('-52,300 -124,270 -106,212', [44, 40, 30]),
    sleeveAt('52,300 128,322 150,268', [44, 40, 30]),
    round(
      sun,
      8,
      shape(soft('-50,-14 -22,-18 -12,0 -10,110 -6,170! -58,170! -56,60'), suit),
      shape(soft('50,-14 22,-18 12,0 10,110 6,170! 58,170! 56,60'), suit),
    ),
    line('M-34 10Q-32 80-34 150M34 10Q32 80 34 150', dark(suit, 0.4), 2, 'opacity=".6"'),
    round(sun, 12, shape(both('0,150 50,150 58,176 62,230 82,306 62,334 22,342 0,342'), suit)),
    shape(both('0,186 8,196 26,338 0,344'), '#fff6ec'),
    shape(soft('10,190! 34,250 54,332! 26,342!'), light(suit, 0.2)),
    shape(soft('-10,190! -34,250 -54,332! -26,342!'), light(suit, 0.2)),
    oval(-16, 176, 4, 4, '#ffd23a') + oval(-24, 204, 4, 4, '#ffd23a'),
    round(sun, 5, rect(-16, 328, 32, 34, '#f0b890')),
    // The head upside down; hair obeys the law of gravity.
    group(
      'translate(0 402) rotate(180) scale(.76)',
      group(
        'scale(10)',
        face({
          skin: '#f0b890',
          hair: '#5a2c1c',
          style: 'mop',
          turn: -0.2,
          gaze: [-0.5, -0.2],
          mouth: 'smile',
          beard: 'moustache',
          jaw: 1.04,
        }),
      ),
      shape(soft('-58,-6! -50,-4 -40,40! -52,42!'), '#5a2c1c'),
      shape(soft('58,-6! 50,-4 42,40! 54,42!'), '#5a2c1c'),
    ),
    blades(
      '#5a2c1c',
      ...Array.from({ length: 11 }, (_, i) => [i * 7 - 35, 440, i * 9 - 45, 480 + ((i * 7) % 12), 17]),
    ),
    // So does the tie.
    round(
      sun,
      4,
      shape(soft('-9,338! 9,336! 14,350 0,354'), '#f0508a'),
      shape(soft('0,340! 30,344 58,362 72,392 78,456! 62,474! 48,458! 46,396 34,372 0,354!'), '#f0508a'),
    ),
    many(4, i => line(`M${46 + i} ${398 + i * 15}l${26 + i}-8`, '#ffd23a', 4)),
    group(
      'translate(160 232)',
      round(sun, 4, shape('M-24-20H28Q26 14 2 18Q-22 14-24-20Z', '#fffaf4')),
      line('M28-12q16-2 12 12t-20 8', '#fffaf4', 5),
      oval(2, -20, 26, 6, '#a8582c'),
      rect(-22, -8, 48, 6, '#f0508a'),
      line('M-8-34q-8-10 0-20t0-20M10-32q-8-10 0-20t0-20', '#ffffff', 3, 'opacity=".7"'),
    ),
    group(
      'translate(148 272) rotate(-76) scale(.5 -.5)',
      hand(lamp, '#f0b890', {
        fingers: [
          [4, 22, 0.8],
          [8, 24, 0.8],
          [14, 26, 0.76],
          [20, 28, 0.7],
        ],
        thumb: [-30, 20],
      }),
    ),
  )
  return (
    room +
    haze(130, 130, 420, 320, '#fff6c0', 0.35) +
    chair +
    tv +
    rect(620, 418, 90, 9, '#6a3428') +
    line('M632 424L626 482M698 424L704 482', '#6a3428', 6) +
    lava +
    // Their shadows on the wall.
    blur(
      9,
      group(
        'translate(26 16)',
        `<g opacity=".34">${shape(soft('440,60! 520,60! 560,340 520,480 440,480 400,340'), '#6a1440')}${shape(soft('250,50 300,60 300,220 250,240 210,200 210,90'), '#6a1440')}</g>`,
      ),
    ) +
    rail +
    bat(262, 1.22, 0.7, '#a85a2c') +
    bat(712, 1.12, -0.7, '#8a4a34') +
    man +
    vignette(0.3, '#3a0c3c')
  )
}
