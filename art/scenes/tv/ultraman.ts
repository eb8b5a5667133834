import type { Lamp } from '../actors.ts'
import { hand } from '../bodies.ts'
import { fadeIn } from '../figure.ts'
import { type Glow, haze, round } from '../form.ts'
import {
  blur,
  clip,
  cloud,
  dark,
  dice,
  foliage,
  glow,
  group,
  light,
  line,
  linear,
  many,
  mix,
  oval,
  type Pt,
  points,
  poly,
  radial,
  ribbon,
  shape,
  sky,
  skyline,
  soft,
  vignette,
} from '../kit.ts'
import { both } from '../props.ts'
import { rough } from '../surface.ts'

const sun: Glow = { from: 205, sun: '#fff0c0', shade: '#2c2c5c', lit: 0.9, dim: 0.8 },
  lamp: Lamp = { from: [-0.9, -0.4], rim: '#fff0c0', shade: '#2c2c5c', depth: 0.5 },
  silver = '#c8ced8',
  red = '#d82a2c'

/** A house of the sixties seen from its corner: x, y is the foot of the near edge. */
const house = (x: number, y: number, w: number, d: number, h: number, wall: string, roof: string) => {
  const up = (dx: number, t: number) => y - t - Math.abs(dx) * 0.16,
    face = (dx: number, c: string) =>
      shape(
        poly([
          [x, y],
          [x + dx, up(dx, 0)],
          [x + dx, up(dx, h)],
          [x, y - h],
        ]),
        c,
      ),
    pane = (dx: number, t: number) => {
      const s = Math.sign(dx) * 15
      return shape(
        poly([
          [x + dx, up(dx, t)],
          [x + dx + s, up(dx + s, t)],
          [x + dx + s, up(dx + s, t + 17)],
          [x + dx, up(dx, t + 17)],
        ]),
        '#ffe9a0',
      )
    }
  const apex: Pt = [x + (w - d) * 0.5, y - h - (w + d) * 0.27]
  return (
    face(-w, light(wall, 0.2)) +
    face(d, dark(wall, 0.35)) +
    [0.3, 0.68].map(k => pane(-w * k, h * 0.36) + pane(d * k, h * 0.36)).join('') +
    shape(poly([[x, y - h + 6], [x - w - 12, up(w + 12, h - 6)], apex]), light(roof, 0.12)) +
    shape(poly([[x, y - h + 6], [x + d + 12, up(d + 12, h - 6)], apex]), dark(roof, 0.35)) +
    many(4, i =>
      line(
        `M${x - ((w + 12) * (i + 1)) / 5} ${up(((w + 12) * (i + 1)) / 5, h - 6)}L${apex[0]} ${apex[1]}`,
        dark(roof, 0.2),
        1.4,
      ),
    ) +
    line(`M${x} ${y - h + 6}L${apex[0]} ${apex[1]}`, light(roof, 0.5), 2)
  )
}

/** Between small houses at sunset a silver and red giant, the lamp on his chest blinking, has a horned monster in a headlock. */
export default function headlockOverTheRoofs(): string {
  const r = dice(1966),
    hide = '#4a7a68',
    belly = '#c8b878'
  const limb = (at: string, w: number[], c: string) => shape(ribbon(points(at), w, 26, true), c)
  const trunk = both(
    '0,-44 34,-40 52,-26 92,-20 128,4 130,40 112,92 100,140 80,204 84,246 106,300 110,420! 0,420!',
  )
  const raised = ribbon(points('350,186 280,212 214,232 158,188 139,112'), [90, 84, 62, 56, 34], 30),
    hold = ribbon(points('510,186 620,176 704,236 680,312 590,304'), [90, 82, 68, 62, 40], 30)
  // Red flanks that run together at the waist; muscles below the skin.
  const pattern = clip(
    trunk,
    round(
      sun,
      10,
      many(2, i =>
        group(
          `scale(${i ? -1 : 1} 1)`,
          shape(
            soft('150,80! 96,74 62,106 56,140 34,176 12,196! 14,236! 50,250 80,300 88,430! 140,430!'),
            red,
          ),
        ),
      ),
      shape(both('0,192 22,194 22,222 0,226'), red),
    ),
    blur(
      4,
      line(
        'M-104 74Q-60 116-10 92M104 74Q60 116 10 92M0 100V190M-46 150Q-20 160 0 152Q20 160 46 150',
        '#4a4a80',
        4,
        'opacity=".55"',
      ),
    ),
  )
  const monsterHead =
    round(
      { ...sun, shade: '#14203c' },
      9,
      // Lower jaw, then skull with brow and horn.
      shape(soft('70,36 20,44 -40,58 -78,50 -84,64 -50,84 10,88 70,74'), mix(hide, belly, 0.4)),
      shape(
        soft(
          '-66,-8 -92,-18! -104,-2 -104,16! -80,22 -30,30 40,40 96,70 120,20 100,-40 60,-62 20,-58 -10,-40 -30,-20',
        ),
        hide,
      ),
    ) +
    shape(soft('-98,18! -60,26 -10,34 44,42! 20,52 -40,60 -78,52!'), '#7a1c34') +
    shape(soft('-70,50 -30,46 20,44 40,48 10,60 -40,64'), '#e87a84') +
    many(7, i => shape(`M${-94 + i * 19} ${18 + i * 3.2}l7 15l8-13Z`, '#fff6e0')) +
    many(6, i => shape(`M${-76 + i * 17} ${56 - i * 1.4}l7-14l7 13Z`, '#fff0d0')) +
    round(
      { ...sun, shade: '#14203c' },
      5,
      shape(soft('4,-50! 10,-96 -20,-140! 44,-112 52,-56!'), '#f0e0b0'),
    ) +
    line('M12-66Q28-72 48-68M12-84Q28-90 44-88M6-104Q20-106 32-106', '#a88a5a', 2.4) +
    shape(soft('-20,-26! 6,-34 30,-22! 10,-10 -8,-12'), '#14203c') +
    oval(8, -22, 12, 10, '#ffd83a') +
    oval(4, -21, 4, 8, '#1a0c14') +
    line('M-26-32Q6-48 38-26', dark(hide, 0.5), 7) +
    oval(-90, -4, 4, 5, '#14203c') +
    many(9, i =>
      oval(
        52 + (i % 3) * 17,
        -34 + Math.floor(i / 3) * 20 + (i % 2) * 6,
        6,
        5,
        dark(hide, 0.25),
        'opacity=".7"',
      ),
    )
  return (
    sky([0, '#3a4a9a'], [0.3, '#e87a6a'], [0.55, '#ffc070'], [0.8, '#fff0b0']) +
    glow(120, 330, 420, '#fff2b0', 0.9) +
    oval(120, 330, 46, 46, '#fffbe0') +
    cloud(780, 90, 300, '#ffb08a', '#8a5a9a', 3, 0.8) +
    cloud(190, 170, 240, '#ffe0a0', '#d87a7a', 5, 0.7) +
    skyline(6, 440, 110, '#9a5a7a', '#ffe9a0', 0.7) +
    haze(480, 460, 620, 80, '#ffd08a', 0.8) +
    // The monster's back and tail.
    rough(
      { grain: 26, height: 0.5, from: 205, seed: 5 },
      round(
        { ...sun, shade: '#14203c' },
        18,
        limb('960,420 930,250 900,120 840,60 800,70', [150, 110, 64, 30, 8], hide),
        shape(soft('640,560! 640,400 690,300 760,230 850,220 940,280 1000,420 1000,560!'), hide),
      ),
    ) +
    many(8, i => {
      const [x, y, s, a] = [
        [716, 262, 34, -40],
        [752, 226, 44, -28],
        [798, 204, 52, -12],
        [846, 202, 50, 6],
        [958, 210, 34, 60],
        [944, 160, 28, 64],
        [924, 112, 22, 52],
        [890, 76, 16, 30],
      ][i]! as [number, number, number, number]
      return group(
        `translate(${x} ${y}) rotate(${a})`,
        round(
          sun,
          4,
          shape(
            soft(`${-s * 0.5},14! ${-s * 0.3},${-s * 0.4} 0,${-s}! ${s * 0.4},${-s * 0.3} ${s * 0.5},14!`),
            '#e8a04a',
          ),
        ),
      )
    }) +
    // Shoulders and arms in one; the raised one is ready to strike.
    round(
      sun,
      16,
      group('translate(430 148)', shape(trunk, silver)),
      shape(raised, silver),
      shape(hold, silver),
    ) +
    clip(raised, round(sun, 8, limb('240,250 176,196', [80, 80], red))) +
    group(
      'translate(139 112) rotate(-96) scale(1.02)',
      hand(lamp, silver, {
        glove: true,
        fingers: [
          [-3, 1],
          [0, 1],
          [2, 1],
          [5, 1],
        ],
        thumb: [-20, 14],
      }),
    ) +
    group('translate(430 148)', pattern) +
    // Head: a smooth helmet with a crest, cut by the edge of the picture.
    round(
      sun,
      12,
      shape(soft('380,-40! 372,30 384,76 408,108 430,116 452,108 476,76 488,30 480,-40!'), silver),
    ) +
    round(sun, 4, shape('M424-20H436L433 44H427Z', light(silver, 0.3))) +
    many(2, i =>
      group(
        `translate(430 0) scale(${i ? -1 : 1} 1)`,
        glow(30, 36, 44, '#fff6a0', 0.8),
        shape(soft('12,46 22,20 44,10 48,26 34,48'), '#fffbd0'),
        shape(soft('16,44 25,24 42,15 44,27 32,44'), '#ffe97a'),
      ),
    ) +
    line('M414 86Q430 92 446 86', '#5a6080', 3.4) +
    line('M418 95Q430 98 442 95', '#8a90a8', 2) +
    // The lamp on his chest.
    glow(430, 210, 84, '#ff4a3a', 0.8) +
    oval(430, 210, 23, 23, '#7a80a0') +
    oval(430, 210, 18, 18, '#5a1020') +
    oval(430, 210, 16, 16, radial(426, 204, 18, [0, '#ffd0a0'], [0.5, '#ff3a2a'], [1, '#c8101c'])) +
    // The monster's neck and claws, the arm round them.
    rough(
      { grain: 26, height: 0.4, from: 205, seed: 8 },
      round(
        { ...sun, shade: '#14203c' },
        14,
        limb('980,470 860,380 720,332 610,350', [260, 200, 124, 100], hide),
      ),
    ) +
    group('translate(566 350) rotate(10) scale(1.08)', monsterHead) +
    group(
      'translate(620 240)',
      fadeIn(
        [-96, -50],
        [-40, -60],
        group(
          'translate(-620 -240)',
          round(sun, 13, shape(hold, silver)),
          clip(hold, round(sun, 8, limb('640,140 700,236', [90, 90], red))),
        ),
      ),
    ) +
    group(
      'translate(600 306) rotate(196) scale(1 -1)',
      hand(lamp, silver, {
        glove: true,
        fingers: [
          [10, 16],
          [12, 16],
          [14, 16],
          [18, 16],
        ],
        thumb: [-10, 20],
      }),
    ) +
    // Dust, then the streets at his feet.
    cloud(300, 486, 350, '#ffe6b8', '#d8947a', 7) +
    cloud(790, 500, 330, '#ffdca8', '#b87a78', 11) +
    shape(
      'M0 470Q300 452 520 466T960 456V540H0Z',
      linear(0, 456, 0, 540, [0, '#c88a70'], [0.4, '#7a5a6a'], [1, '#2c2a4c']),
    ) +
    many(7, i =>
      house(
        40 + i * 146 + r() * 30,
        492 + (i % 2) * 8,
        44,
        34,
        26,
        ['#d8b890', '#c8a898', '#e0c8a0'][i % 3]!,
        ['#3a7a70', '#a84a3a', '#3a6a90'][(i * 2) % 3]!,
      ),
    ) +
    many(14, i => foliage(20 + i * 72, 512 + r() * 12, 24, 13, '#3a6a5a', i, -1)) +
    many(5, i => {
      const x = 40 + i * 220
      return (
        line(`M${x} 540V${424 - i * 2}M${x - 16} 436H${x + 16}`, '#2c2440', 5) +
        line(
          `M${x - 14} 434Q${x + 100} 462 ${x + 206} 434M${x + 14} 434Q${x + 120} 468 ${x + 234} 434`,
          '#2c2440',
          1.6,
        )
      )
    }) +
    house(126, 566, 104, 76, 62, '#d8b890', '#3a6a90') +
    house(380, 580, 110, 92, 62, '#e8d0b0', '#b04a3a') +
    house(640, 574, 112, 84, 60, '#c8b0a0', '#3a7a70') +
    house(880, 566, 110, 80, 66, '#e0c8a0', '#8a4a5a') +
    vignette(0.4, '#1c1040')
  )
}
