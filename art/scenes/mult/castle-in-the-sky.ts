import { type Lamp, lit } from '../actors.ts'
import { hand } from '../bodies.ts'
import { limb } from '../folk.ts'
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
  H,
  light,
  line,
  linear,
  many,
  oval,
  radial,
  rect,
  shape,
  sky,
  soft,
  stars,
  vignette,
  W,
} from '../kit.ts'
import { cog } from '../props.ts'
import { scatter, spark } from '../toon.ts'

/** The stone on her breast is the only near light: from her own side it shines up, on him it shines down. */
const stone: Lamp = { from: [0, -1], rim: '#b8fff4', shade: '#0c1440', edge: 1, depth: 0.5 }
const blue = (from: number): Glow => ({ from, sun: '#b4fff0', shade: '#10164a', lit: 0.85, dim: 0.85 })

/** At dusk in a gorge full of miners' houses a boy on an iron gangway stretches out his arms: from the clouds a girl with plaits floats down asleep, weightless, a blue stone shining at her neck; high above, half in cloud, hangs an island with walls and one enormous tree. */
export default function downFromTheClouds(): string {
  const r = dice(1986)
  // ---- the island in the clouds ----
  const wall = (y: number, w: number, h: number) =>
    lit(
      stone,
      1.4,
      rect(-w, y - h, w * 2, h, linear(-w, 0, w, 0, [0, '#5a6ab0'], [0.7, '#b0a8d8'], [1, '#ffd8b8'])),
    ) +
    many(Math.floor(w / 6), i =>
      shape(`M${-w + 5 + i * 12} ${y}v${-h * 0.55}q3 -5 6 0v${h * 0.55}Z`, '#3a4488'),
    )
  const island = group(
    'translate(190 152) scale(1.2)',
    shape(
      soft('-96,34! 96,34! 84,66 50,92 16,106 -20,104 -60,86 -88,60'),
      linear(0, 30, 0, 106, [0, '#8a84c0'], [1, '#4a4a94']),
    ),
    line('M-40 96L-46 118M0 106V134M30 100L36 122', '#5a5aa0', 3),
    foliage(0, -46, 54, 32, '#5a9a84', 3, 1),
    line('M-6-20V10M8-22V10', '#5a4a6a', 7),
    wall(10, 40, 22),
    wall(24, 66, 17),
    wall(40, 94, 18),
  )

  // ---- the town: houses on both walls of the gorge ----
  const house = (x: number, y: number, s: number, c: string) => {
    const w = 34 * s,
      h = (36 + r() * 22) * s
    return (
      rect(
        x - w / 2,
        y - h,
        w,
        h,
        linear(x - w / 2, 0, x + w / 2, 0, [0, dark(c, 0.2)], [1, light(c, 0.1)]),
      ) +
      shape(`M${x - w * 0.62} ${y - h}L${x} ${y - h - w * 0.5}L${x + w * 0.62} ${y - h}Z`, dark(c, 0.45)) +
      many(2, i =>
        rect(x - w * 0.3 + i * w * 0.36, y - h * 0.72, w * 0.2, h * 0.22, r() < 0.7 ? '#ffc860' : '#2a2a58'),
      ) +
      rect(x - w * 0.12, y - h * 0.32, w * 0.24, h * 0.32, '#2a2a58')
    )
  }
  const cliff = (s: number) =>
    shape(
      soft(
        s < 0
          ? '-20,250! 60,262 130,300 176,360 200,430 240,560! -20,560!'
          : '980,206! 900,222 830,262 786,330 760,410 716,560! 980,560!',
      ),
      linear(0, 220, 0, 540, [0, '#4a4a86'], [1, '#1c2050']),
    )
  const rows = many(30, i => {
    const left = i % 2,
      t = Math.floor(i / 2) / 15,
      y = 300 + t * 240,
      x = left ? 20 + r() * (70 + t * 110) : 940 - r() * (80 + t * 130)
    return house(x, y, 0.7 + t * 0.7, ['#6a5a8a', '#7a5a74', '#4f5a90'][i % 3]!)
  })

  // ---- she: asleep on the air, feet a little lower than her head ----
  const skin = '#f8d4bc',
    frock = '#4a6ad0'
  const girl = group(
    'translate(496 196) rotate(6)',
    // Plaits rise behind her as in water.
    round(
      blue(60),
      5,
      limb('-98,-12 -130,-38 -126,-74 -150,-104 -142,-128', [21, 20, 18, 15, 8], '#7a3f3a'),
      limb('-92,-8 -142,-8 -168,-34 -194,-44 -206,-66', [21, 20, 18, 15, 8], '#8a4a40'),
    ),
    line('M-139-112l-11 2M-198-52l-8 7', '#ffd86a', 6),
    // The far arm and the legs.
    round(
      blue(60),
      6,
      limb('-26,10 -26,50 -44,84', [27, 24, 17], dark(frock, 0.2)),
      oval(-47, 92, 10, 12, skin),
    ),
    round(
      blue(120),
      6,
      limb('96,14 156,28 214,22', [32, 27, 18], dark(skin, 0.2)),
      limb('98,6 160,12 222,-2', [33, 28, 19], skin),
    ),
    round(
      blue(120),
      4,
      shape(soft('206,30 218,12 244,14 258,24 250,34 222,36'), '#6a4038'),
      shape(soft('214,6 226,-12 252,-12 268,-4 260,8 232,12'), '#7a4a3c'),
    ),
    round(
      blue(100),
      11,
      shape(soft('-58,-22! 0,-30 60,-30 124,-34 176,-30! 170,0 182,36! 120,46 60,36 0,34 -52,24!'), frock),
    ),
    line('M10-26Q4 4 12 34M70-26Q90 0 120 8M60 20Q100 26 150 20', dark(frock, 0.4), 3, 'opacity=".6"'),
    shape(soft('-58,-20! -40,-26 -34,0 -40,24 -54,22!'), '#fff6ea'),
    // Her face looks up into the sky, eyes shut.
    round(blue(40), 5, limb('-50,-2 -82,0', [30, 28], skin)),
    group(
      'translate(-112 -2) rotate(-84)',
      round(
        blue(300),
        8,
        shape(
          soft(
            '0,-50 24,-45 38,-28 41,-10 40,2 47,9 45,15 40,18 42,23 39,27 40,32 35,40 22,46 0,44 -22,36 -40,14 -44,-14 -28,-42',
          ),
          skin,
        ),
      ),
      line('M20 3Q29 10 38 3M24 8l-3 5M31 9l0 6', '#5a2c38', 2.6),
      line('M39 28Q34 31 29 28', '#c8504a', 2.8),
      oval(20, 19, 8, 6, '#ff8a8a', 'opacity=".4"'),
      round(
        blue(300),
        7,
        shape(
          soft('34,-26! 34,-44 8,-58 -28,-52 -50,-26 -52,6 -40,32 -18,46! -6,34 -8,14 2,2! 10,-16 20,-30!'),
          '#8a4a40',
        ),
      ),
    ),
    // One arm hangs down towards him.
    round(
      blue(100),
      7,
      limb('-30,16 0,54 -6,96', [30, 26, 18], frock),
      limb('-6,94 -10,112', [15, 13], skin),
    ),
    line('M-12 114l-5 11M-9 116v12M-6 114l6 9', skin, 5),
    // The stone on its string.
    line('M-62-18Q-40-50-30-62M-58 14Q-40-30-30-62', '#e8f4ff', 2),
    glow(-30, -66, 170, '#4ae8ff', 0.9),
    shape('M-30-86L-16-70L-22-48H-38L-44-70Z', '#c8fffa'),
    shape('M-30-86L-16-70H-44Z', '#ffffff'),
    spark(-30, -66, 44),
  )

  // ---- he: from behind on the gangway, arms out, cap pushed back ----
  const palm = hand(stone, '#eab894', {
    palm: true,
    fingers: [
      [-16, -3],
      [-4, 0],
      [7, 2],
      [20, 5],
    ],
    thumb: [-58, 4],
  })
  const shirt = '#d8b088',
    boy = group(
      'translate(470 584)',
      round(
        blue(270),
        8,
        limb('-42,-116 -92,-142 -104,-200', [38, 33, 24], shirt),
        limb('42,-116 94,-140 112,-196', [38, 33, 24], shirt),
      ),
      group('translate(-104 -206) rotate(-84) scale(.5)', palm),
      group('translate(112 -202) rotate(-96) scale(.5 -.5)', palm),
      round(
        blue(270),
        12,
        shape(soft('-52,10! -54,-70 -60,-116 -30,-138 30,-138 60,-116 54,-70 52,10!'), shirt),
      ),
      // Braces, a brass trumpet on his belt.
      line('M-26-136L22-20M26-136L-22-20', '#5a3a44', 8),
      round(blue(270), 6, limb('0,-134 0,-158', [36, 33], '#dca480')),
      oval(-34, -178, 7, 11, '#eab894') + oval(34, -178, 7, 11, '#eab894'),
      round(
        blue(270),
        9,
        shape(soft('-34,-176 -32,-206 0,-222 32,-206 34,-176 26,-152 0,-146 -26,-152'), '#4a3040'),
      ),
      round(
        blue(270),
        8,
        shape(soft('-42,-194 -40,-222 -14,-240 20,-240 42,-222 42,-194 0,-184'), '#8a6a54'),
        shape(soft('-36,-196 0,-188 36,-196 30,-184 0,-178 -30,-184'), '#6a4a44'),
      ),
    )

  // ---- iron: winding gear and the gangway ----
  const iron = '#3f3a68'
  const beam = (d: string, w: number) => lit(stone, 1.6, line(d, iron, w))
  const bars = (...list: number[][]) =>
    lit(stone, 1.6, ...list.map(([x, y, w, h]) => rect(x!, y!, w!, h!, iron)))
  const gangway =
    bars([-20, 508, 1000, 20]) +
    many(17, i => line(`M${-10 + i * 60} 530l30 30l30 -30`, '#2a2750', 7)) +
    many(33, i => oval(i * 30, 518, 3, 3, '#8a86b8')) +
    bars(
      [-20, 442, 330, 7],
      [640, 442, 340, 7],
      ...Array.from({ length: 11 }, (_, i) => [i < 5 ? 20 + i * 71 : 640 + (i - 5) * 62, 446, 6, 64]),
    )
  const gear =
    group(
      'translate(842 340)',
      beam('M0 0L-60 190M0 0L70 190M-30 96H36', 13),
      cog(0, 0, 74, 22, '#7a6a8a', { arms: 6, turn: 8 }),
    ) +
    line('M806 276L700-20M906 300L980 250', '#1c1a40', 4) +
    group(
      'translate(752 438)',
      glow(0, 0, 110, '#ffb04a', 0.9),
      lit({ ...stone, rim: '#ffe0a0' }, 1.4, rect(-11, -16, 22, 32, '#ffd884', 'rx="5"')),
      line('M-13-17H13M-13 17H13M0-18V-30', '#3a3050', 4),
    )
  return (
    sky([0, '#141a52'], [0.35, '#3a4aa0'], [0.6, '#a87ab4'], [0.78, '#ffb08a']) +
    stars(6, 160, 240) +
    cloud(190, 236, 420, '#e8c0d8', '#5a5ab0', 4, 0.95) +
    island +
    cloud(96, 262, 250, '#f4d0d0', '#6a64b8', 8, 0.95) +
    cloud(330, 276, 230, '#f4d0d0', '#6a64b8', 2, 0.95) +
    cloud(760, 120, 340, '#8a8ad0', '#34408c', 5, 0.8) +
    // A hole in the clouds through which she came.
    clip(
      'M0 0H960V540H0Z',
      blur(
        14,
        shape('M560-20H700L640 250H420Z', linear(0, 0, 0, 250, [0, '#a8f4ff', 0.5], [1, '#a8f4ff', 0.06])),
      ),
    ) +
    haze(480, 400, 420, 80, '#ffc08a', 0.55) +
    cliff(-1) +
    cliff(1) +
    rows +
    haze(480, 540, 420, 90, '#5a5aa8', 0.8) +
    gear +
    glow(486, 190, 360, '#5ae4ff', 0.4) +
    gangway +
    girl +
    boy +
    scatter(8, 46, q => {
      const a = q() * 6.3,
        d = 50 + q() * 240
      return oval(
        470 + Math.cos(a) * d,
        180 + Math.sin(a) * d * 0.8,
        1.2 + q() * 2.4,
        1.2 + q() * 2.4,
        '#c8fff8',
        `opacity="${(0.4 + q() * 0.6).toFixed(2)}"`,
      )
    }) +
    rect(0, 0, W, H, radial(470, 150, 600, [0, '#5ae0ff', 0.1], [1, '#5ae0ff', 0])) +
    vignette(0.5, '#080a30')
  )
}
