import { type Lamp, lit } from '../actors.ts'
import {
  beam,
  blur,
  clip,
  glow,
  group,
  H,
  line,
  linear,
  oval,
  type Pt,
  poly,
  radial,
  rect,
  shape,
  soft,
  vignette,
  W,
} from '../kit.ts'
import { scatter } from '../toon.ts'

const screen: Lamp = { from: [0, -1], rim: '#c8f4ff', shade: '#3a1a5a', edge: 1, depth: 0.62 }

/** Seen from behind their brown sofa a yellow family watches television; two cooling towers steam in the window. */
export default function sofaEvening(): string {
  const yellow = '#ffcf2a'
  // ---- the window: sunset behind the power station ----
  const tower = (x: number, k: number) =>
    group(
      `translate(${x} 230) scale(${k})`,
      shape(
        soft('-42,0! -34,-50 -26,-86 -30,-124! 30,-124! 26,-86 34,-50 42,0!'),
        linear(-42, 0, 42, 0, [0, '#ffd0a0'], [0.4, '#c88aa0'], [1, '#5a4a8a']),
      ),
      line('M-30-122H30', '#fff0d0', 4),
    )
  const steam = (x: number, y: number, seed: number) =>
    blur(
      3,
      scatter(seed, 12, (r, i) =>
        oval(
          x + i * 9 + r() * 10,
          y - i * 7 - r() * 8,
          13 + i * 1.8,
          11 + i * 1.4,
          i % 2 ? '#fff3e0' : '#ffc8b0',
          'opacity=".85"',
        ),
      ),
    )
  const pane = 'M70 62H320V236H70Z'
  const view =
    clip(
      pane,
      rect(60, 50, 270, 200, linear(0, 60, 0, 236, [0, '#5a3fa0'], [0.5, '#f0607a'], [0.85, '#ffc85a'])),
      glow(110, 210, 110, '#fff0a0', 1),
      oval(110, 206, 22, 22, '#fffbe0'),
      tower(190, 1),
      tower(262, 0.86),
      steam(196, 98, 4),
      steam(268, 118, 7),
      shape(soft('60,226 150,216 240,224 330,212 330,250! 60,250!'), '#5a3a7a'),
    ) +
    line('M70 62H320V236H70Z', '#fff3d0', 12) +
    line('M195 62V236M70 148H320', '#fff3d0', 6) +
    lit(
      screen,
      2,
      shape(soft('40,40! 96,40! 92,110 66,180 60,262! 36,262!'), '#5fc87a'),
      shape(soft('350,40! 294,40! 298,110 324,180 330,262! 354,262!'), '#5fc87a'),
    )

  // ---- the set: a box with two aerials; its picture lights the room ----
  const set =
    glow(0, -50, 380, '#a8ecff', 0.95) +
    line('M-6-142L-60-226M6-142L66-222', '#3a2a5a', 5) +
    oval(-61, -228, 6, 6, '#d8d0f0') +
    oval(67, -224, 6, 6, '#d8d0f0') +
    lit(
      { ...screen, rim: '#ffd0e8' },
      3,
      shape(
        soft('-128,20! -132,-60 -124,-140! 124,-140! 132,-60 128,20!'),
        linear(0, -140, 0, 20, [0, '#a86ac8'], [1, '#5a3a8a']),
      ),
      rect(-110, 20, 18, 18, '#3a2a5a'),
      rect(92, 20, 18, 18, '#3a2a5a'),
    ) +
    shape(
      soft('-112,4 -116,-60 -110,-124 -16,-130 74,-124 80,-60 76,4 -16,8'),
      radial(-16, -64, 130, [0, '#ffffff'], [0.4, '#c8f8ff'], [1, '#4ab0e8']),
    ) +
    // A cartoon within the cartoon: bang!
    shape(
      'M-16-108L-2-84L26-98L18-70L48-60L18-48L28-20L-2-34L-16-10L-30-34L-60-20L-50-48L-80-60L-50-70L-58-98L-30-84Z',
      '#ffe04a',
    ) +
    shape(
      'M-16-88L-8-72L8-78L4-64L20-58L4-50L8-38L-8-44L-16-30L-24-44L-40-38L-36-50L-52-58L-36-64L-40-78L-24-72Z',
      '#ff6a4a',
    ) +
    oval(102, -96, 12, 12, '#ffe0a0') +
    line('M102-96V-106', '#5a3a8a', 3.4) +
    oval(102, -62, 12, 12, '#ffe0a0') +
    line('M102-62L110-68', '#5a3a8a', 3.4) +
    line('M94-34H110M94-24H110M94-14H110', '#3a2a5a', 3)

  // ---- the family over the back of the sofa: father, son, baby, daughter, mother ----
  const neck = (w: number) => shape(soft(`${-w},90! ${-w},0 ${w},0 ${w},90!`), yellow)
  const ears = (w: number, y: number) => oval(-w, y, 9, 11, yellow) + oval(w, y, 9, 11, yellow)
  const father =
    lit(
      screen,
      3.4,
      shape(soft('-96,150! -92,84 -56,52 0,46 56,52 92,84 96,150!'), '#fff6f0'),
      neck(34),
      ears(55, -22),
      shape(soft('-52,30 -55,-40 -44,-84 -14,-104 14,-104 44,-84 55,-40 52,30 0,42'), yellow),
      shape(soft('-55,-18 -40,-4 0,4 40,-4 55,-18 52,14 30,24 0,27 -30,24 -52,14'), '#7a4630'),
    ) + line('M-16-102Q-20-122-34-126M0-104Q2-126-6-136M16-102Q22-120 34-122', '#7a4630', 5)
  const tower_ = Array.from({ length: 5 }, (_, i) => `${-46 - (i % 2) * 6},${-40 - i * 44}`).join(' ')
  const towerBack = Array.from({ length: 5 }, (_, i) => `${46 + ((4 - i) % 2) * 6},${-216 + i * 44}`).join(
    ' ',
  )
  const mother =
    lit(
      screen,
      3.4,
      shape(soft('-66,150! -62,92 -34,66 0,60 34,66 62,92 66,150!'), '#7ac84a'),
      neck(17),
      ears(44, 10),
      shape(soft('-40,40 -44,0 -30,-40 30,-40 44,0 40,40 0,52'), yellow),
      shape(
        soft(`-46,16 ${tower_} -30,-246 0,-254 30,-246 ${towerBack} 46,16 0,34`),
        linear(-50, 0, 50, 0, [0, '#2a4ac0'], [0.5, '#4a80f0'], [1, '#2a4ac0']),
      ),
      shape(soft('-54,-104 0,-92 54,-104 54,-86 0,-74 -54,-86'), '#ff7ab0'),
      shape(soft('0,-86 -26,-106 -30,-74 0,-82 30,-74 26,-106'), '#ff9ac4'),
      ...Array.from({ length: 9 }, (_, i) =>
        oval(-32 + i * 8, 58 + Math.sin((i / 8) * Math.PI) * 9, 7, 7, '#f04a4a'),
      ),
    ) +
    scatter(8, 26, (r, i) => line(`M${-34 + r() * 54} ${-4 - i * 9}q8-10 16 0`, '#7ab0ff', 3, 'opacity=".6"'))
  const son = lit(
    screen,
    3,
    shape(soft('-54,150! -50,84 -28,62 0,58 28,62 50,84 54,150!'), '#f07a3a'),
    neck(16),
    ears(41, 0),
    shape(
      `M-38 44Q-42 0-40-46L-36-70L-27-52L-20-74L-12-54L-4-77L4-55L12-76L19-54L28-73L33-50L40-66Q42 0 38 44Q0 56-38 44Z`,
      yellow,
    ),
  )
  const daughter = lit(
    screen,
    3,
    shape(soft('-48,150! -44,88 -24,66 0,62 24,66 44,88 48,150!'), '#f0503f'),
    neck(14),
    shape(
      poly(
        Array.from({ length: 18 }, (_, i): Pt => {
          const a = (i / 18) * Math.PI * 2 - Math.PI / 2,
            d = i % 2 ? 39 : 66
          return [Math.cos(a) * d, Math.sin(a) * d - 4]
        }),
      ),
      yellow,
    ),
    ...Array.from({ length: 7 }, (_, i) =>
      oval(-21 + i * 7, 60 + Math.sin((i / 6) * Math.PI) * 6, 5.4, 5.4, '#ffffff'),
    ),
  )
  const baby = lit(
    screen,
    2.4,
    shape(
      poly(
        Array.from({ length: 14 }, (_, i): Pt => {
          const a = (i / 14) * Math.PI * 2 - Math.PI / 2,
            d = i % 2 ? 27 : 42
          return [Math.cos(a) * d, Math.sin(a) * d]
        }),
      ),
      yellow,
    ),
    shape(soft('0,-36 -18,-54 -30,-48 -28,-30 -6,-32 6,-32 28,-30 30,-48 18,-54'), '#5ab0ff'),
    oval(0, -36, 8, 8, '#8ad0ff'),
  )

  const cloth = '#b5683a'
  const sofa = lit(
    { ...screen, depth: 0.5 },
    5,
    shape(
      soft('30,560! 26,440 44,404 90,398 480,392 870,398 916,404 934,440 930,560!'),
      linear(0, 392, 0, 540, [0, '#d8884a'], [0.3, cloth], [1, '#5a2a40']),
    ),
  )
  const doughnut = (x: number, y: number, k: number, a: number) =>
    group(
      `translate(${x} ${y}) rotate(${a}) scale(${k})`,
      lit(
        screen,
        2.4,
        oval(0, 4, 40, 32, '#e8a85a'),
        shape(soft('-38,0 -30,-22 0,-30 30,-22 39,0 32,12 22,8 12,18 0,12 -12,19 -22,9 -32,14'), '#ff7ab8'),
      ),
      oval(0, -4, 12, 9, '#8a4a5a'),
      scatter(3, 16, (r, i) => {
        const t = (i / 16) * 6.28,
          d = 22 + r() * 8
        return line(
          `M${Math.cos(t) * d} ${Math.sin(t) * d * 0.72 - 5}l${r() * 8 - 4} ${r() * 6 - 3}`,
          ['#ffffff', '#ffe04a', '#5ac8ff', '#7ae06a'][i % 4]!,
          3.4,
        )
      }),
    )

  return (
    rect(0, 0, W, H, linear(0, 0, 0, H, [0, '#c86a9a'], [0.6, '#e89aa0'], [1, '#8a4a8a'])) +
    rect(0, 0, W, H, radial(500, 240, 620, [0, '#ffe0d0', 0.5], [1, '#4a2a8a', 0.6])) +
    rect(0, 330, W, 20, '#fff0d8', 'opacity=".85"') +
    rect(0, 348, W, 200, linear(0, 348, 0, 540, [0, '#5a9a8a'], [1, '#2a4a6a'])) +
    view +
    // A crooked picture of a sailing boat.
    group(
      'translate(704 104) rotate(6) scale(.74)',
      lit(screen, 2, rect(-82, -54, 164, 108, '#8a5a3a')),
      rect(
        -70,
        -42,
        140,
        84,
        linear(0, -42, 0, 42, [0, '#a8e4ff'], [0.6, '#e8fbff'], [0.62, '#3f9ad0'], [1, '#2a70b0']),
      ),
      shape('M-30 10H34L22 24H-18Z', '#a8583a'),
      shape('M0 6V-34L30 4Z', '#ffffff'),
      shape('M-4 6V-28L-24 4Z', '#fff0d0'),
    ) +
    group('translate(502 300)', set) +
    beam([490, 250], [490, 560], 180, 720, '#c8f4ff', 0.4, 14) +
    group('translate(158 362)', father) +
    group('translate(318 384)', son) +
    group('translate(642 386)', daughter) +
    group('translate(794 372) scale(1.04)', mother) +
    group('translate(734 398) scale(.9)', baby) +
    sofa +
    line('M330 400Q334 470 328 540M632 400Q628 470 634 540', '#6a3040', 5, 'opacity=".7"') +
    line('M48 416Q480 400 912 416', '#ffc88a', 3, 'opacity=".6"') +
    scatter(6, 12, (_, i) => oval(100 + (i % 6) * 152, 450 + Math.floor(i / 6) * 52, 6, 6, '#7a3a3a')) +
    doughnut(484, 372, 0.95, -6) +
    vignette(0.45, '#2a0f4a')
  )
}
