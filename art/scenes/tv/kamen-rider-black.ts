import type { Lamp } from '../actors.ts'
import { freeHand } from '../bodies.ts'
import { type Glow, haze, round } from '../form.ts'
import {
  blur,
  clip,
  cloud,
  dark,
  glow,
  grass,
  group,
  light,
  line,
  linear,
  many,
  oval,
  points,
  rect,
  ribbon,
  ridge,
  sea,
  shape,
  sky,
  soft,
  sun,
  vignette,
} from '../kit.ts'
import { motorbike } from '../props.ts'
import { blades, scatter } from '../toon.ts'

const dawn: Glow = { from: 215, sun: '#ffe0b0', shade: '#101c38', lit: 0.8, dim: 0.75 },
  lamp: Lamp = { from: [-0.7, -0.7], rim: '#ffdca8', shade: '#101c38', depth: 0.6, edge: 0.9 },
  green = '#5aa83c',
  leather = '#3e3c5c'

/** A grasshopper that looks to the left, 330 long, its feet at y = 0. */
const grasshopper = () => {
  const leg = (at: string, widths: number[], color = green) =>
      round(dawn, 3, shape(ribbon(points(at), widths, 20, true), color)),
    spines = (x: number, y: number, dx: number, dy: number) =>
      line(
        many(7, i => `M${x + dx * i} ${y + dy * i}l7-3`),
        dark(green, 0.45),
        1.8,
      )
  return (
    // The legs on the far side.
    leg('-78,-50 -98,-34 -84,0', [8, 6, 4], dark(green, 0.35)) +
    leg('-34,-46 -20,-26 -36,0', [8, 6, 4], dark(green, 0.35)) +
    leg('16,-60 76,-122 116,-146', [20, 15, 7], dark(green, 0.3)) +
    leg('114,-146 128,-80 130,-2', [7, 5, 4], dark(green, 0.3)) +
    // Belly in rings, wings folded over it.
    round(
      dawn,
      8,
      shape(soft('-50,-72 20,-78 110,-62 176,-44! 120,-36 20,-32 -50,-38'), light(green, 0.22)),
    ) +
    line(
      many(10, i => `M${-20 + i * 16} ${-70 + i * 2}q6 16-2 ${34 - i * 2}`),
      dark(green, 0.35),
      1.8,
      'opacity=".7"',
    ) +
    round(dawn, 6, shape(soft('-54,-84! 20,-92 120,-76 206,-46! 110,-52 10,-58 -50,-62'), '#7a9a3c')) +
    line(
      'M-46-76Q60-84 190-50M-44-70Q60-74 160-54M20-88L40-62M70-86L90-58M116-76L134-54',
      '#3c5a24',
      1.4,
      'opacity=".8"',
    ) +
    // Breastplate like a saddle, head with an eye of many facets.
    round(dawn, 9, shape(soft('-98,-88! -50,-98 -28,-84 -22,-56! -50,-40 -92,-42!'), green)) +
    line('M-92-66Q-60-72-28-62M-64-96Q-56-70-62-42', dark(green, 0.4), 2) +
    round(
      dawn,
      8,
      shape(soft('-96,-90 -122,-96 -138,-78 -140,-54 -128,-34 -112,-32 -94,-44'), light(green, 0.1)),
    ) +
    oval(-118, -74, 11, 15, '#4a2c28') +
    clip(
      'M-129-74a11 15 0 1 0 22 0a11 15 0 1 0-22 0Z',
      line(
        many(8, i => `M${-131 + i * 4}-90l14 34M${-107 - i * 4}-90l-14 34`),
        '#a86a48',
        0.8,
      ),
    ) +
    oval(-121, -80, 3, 4.6, '#ffe8c8') +
    line('M-138-50Q-128-46-118-50M-132-36Q-126-42-122-36', dark(green, 0.5), 2) +
    line('M-130-94Q-160-140-214-152M-122-96Q-140-156-186-184', dark(green, 0.3), 3) +
    // The legs on this side: the great one is ready to jump.
    leg('-84,-46 -112,-30 -106,0', [10, 7, 5]) +
    leg('-44,-42 -58,-22 -50,0', [10, 7, 5]) +
    leg('4,-56 46,-106 92,-158', [32, 25, 9]) +
    line('M8-58L84-150M16-52L88-148', dark(green, 0.35), 1.8, 'opacity=".7"') +
    leg('90,-158 106,-84 104,0', [9, 6, 5]) +
    spines(96, -130, 1.6, 17) +
    leg('106,-2 96,0 84,0', [5, 4, 3])
  )
}

/** Dawn on a road above the sea: a motorcyclist has stopped and holds out a hand in a black glove, and a grasshopper has jumped on it. */
export default function passenger(): string {
  const bone = (at: string, widths: number[]) => [at, widths] as [string, number[]]
  const hand = freeHand(
    dawn,
    leather,
    '890,322! 800,324 720,328 660,334 640,360 650,396 700,424 790,438 890,436!',
    [
      bone('700,404 620,414 552,430 506,452', [44, 40, 36, 28]),
      bone('690,386 600,392 522,404 462,424', [48, 44, 40, 30]),
      bone('690,360 596,356 508,364 438,384', [54, 48, 43, 32]),
      bone('800,408 716,424 650,424 596,410', [62, 50, 42, 33]),
    ],
    { size: 10 },
  )
  return (
    sky([0, '#2c5a8a'], [0.35, '#7ab0b8'], [0.62, '#ffd8a0'], [1, '#ff9a70']) +
    sun(270, 262, 46, '#fff8dc', '#ffc470') +
    cloud(700, 130, 330, '#ffdcc0', '#8a9ab8', 4, 0.85) +
    cloud(90, 110, 220, '#ffdcc0', '#8a9ab8', 8, 0.8) +
    sea(292, '#e8b48c', '#2c6a88', '#fff0c8', 270, 5) +
    clip('M520 306Q600 286 660 236L740 150V0H960V540H520Z', ridge(6, 300, 60, '#5a6a88', '#3c5470', true)) +
    // ---- the road with its rail, the motorcycle on its stand ----
    shape('M-10 400Q300 372 970 386V560H-10Z', linear(0, 380, 0, 540, [0, '#8a7a88'], [1, '#2c3450'])) +
    line('M-10 352Q300 330 970 342', '#dce0e8', 11) +
    line('M-10 355Q300 333 970 345', '#7a86a0', 4) +
    line(
      many(9, i => `M${40 + i * 112} ${348 - Math.sin(i * 0.4) * 8}v44`),
      '#6a7690',
      9,
    ) +
    blur(7, oval(300, 498, 270, 15, '#141c38', 'opacity=".75"')) +
    group('translate(300 418) scale(1.85)', motorbike(lamp, '#9a2c3c')) +
    haze(270, 270, 300, 120, '#ffd8a0', 0.3) +
    // ---- the hand and its guest ----
    round(dawn, 16, shape(soft('862,296! 980,280! 980,486! 866,462! 880,376'), leather)) +
    line('M880 302Q904 376 884 458', '#a8a0c8', 3, 'stroke-dasharray="9 7"') +
    hand +
    // Seams along the finger and round the knuckles, a strap at the wrist.
    line(
      'M690 342Q590 338 500 350M700 346Q716 366 706 388M730 342Q748 362 738 384',
      '#a8a0c8',
      2,
      'stroke-dasharray="7 6" opacity=".8"',
    ) +
    round(dawn, 6, shape(soft('822,316! 850,314! 860,376 852,444! 824,442! 832,376'), dark(leather, 0.3))) +
    round(dawn, 3, rect(822, 356, 40, 34, '#d8c8b0', 'rx="5"')) +
    rect(831, 365, 22, 16, dark(leather, 0.3), 'rx="2"') +
    group('translate(590 338)', grasshopper()) +
    glow(270, 262, 200, '#fff0c0', 0.35) +
    grass(3, 536, 34, '#1c3040', 90) +
    blades('#1c3040', [60, 540, 96, 440, 10], [96, 540, 70, 460, 8], [910, 540, 880, 470, 9]) +
    scatter(4, 24, r => oval(r() * 960, r() * 400, 1.6, 1.6, '#fff4d0', 'opacity=".7"')) +
    vignette(0.4, '#0c1830')
  )
}
