import type { Lamp } from '../actors.ts'
import { attire, hand } from '../bodies.ts'
import { limb } from '../folk.ts'
import { type Glow, haze, round } from '../form.ts'
import {
  beam,
  clip,
  dark,
  fog,
  glow,
  grass,
  group,
  H,
  line,
  linear,
  many,
  oval,
  pine,
  pines,
  points,
  radial,
  rect,
  ribbon,
  sea,
  shape,
  sky,
  soft,
  vignette,
  W,
} from '../kit.ts'
import { furry, rough } from '../surface.ts'
import { sample, scatter } from '../toon.ts'

const dawn: Glow = { from: 228, sun: '#ffd8a8', shade: '#0c1c3a', lit: 0.7, dim: 0.75 },
  cool: Glow = { from: 236, sun: '#9ad8e0', shade: '#04060f', lit: 0.6, dim: 0.8 },
  edge: Lamp = { from: [-0.6, -0.8], rim: '#ffe6c0', shade: '#1a2a4a', edge: 0.9, depth: 0.4 },
  hide = '#232a3c'

/** A hidden lake in the morning mist: a boy in a fur waistcoat looks away and holds out his open hand; a great black dragon with green eyes lays its nose against it. Its tail lies round them both, and one of the two fins is red leather. */
export default function noseAgainstPalm(): string {
  // ---- the cove ----
  const cliff = (at: string, c: string, foot: string, seed: number) =>
    rough(
      { grain: [90, 170], height: 0.7, seed, from: 225 },
      shape(soft(at), linear(0, 0, 0, 420, [0, c], [1, foot])),
    )
  const cove =
    sky([0, '#5a9aa8'], [0.35, '#b8dcc8'], [0.62, '#ffe8bc']) +
    glow(330, 120, 420, '#fff0b8', 0.9) +
    pines(5, 150, 120, 26, '#8abcb0') +
    cliff('-20,150! 160,140 380,156 470,150 700,138 980,150! 980,400! -20,400!', '#8ab8ac', '#b8d8c0', 9) +
    cliff('-20,40! 60,60 120,110 190,130 216,210 250,330! 250,400! -20,400!', '#5a9090', '#3a6a74', 3) +
    cliff(
      '980,10! 860,30 760,80 640,110 560,150 520,230 470,340! 470,400! 980,400!',
      '#6a9a90',
      '#3f7078',
      6,
    ) +
    pine(40, 64, 120, '#2f6068') +
    pine(126, 130, 96, '#3a6f74') +
    pine(200, 190, 70, '#3a6f74') +
    pine(612, 136, 104, '#3f7478') +
    pine(690, 110, 130, '#34666e') +
    // A waterfall between the rocks.
    shape(
      'M396 150Q404 250 392 344H444Q432 250 436 150Z',
      linear(0, 150, 0, 344, [0, '#ffffff', 0.9], [1, '#e0f4f0', 0.7]),
    ) +
    line('M408 160Q414 250 406 340M424 160Q424 250 430 340', '#8ac0c4', 3, 'opacity=".6"') +
    fog(330, 60, '#fff4d8', 0.5) +
    sea(340, '#c8e4cc', '#3a7a80', '#fffbe0', 380, 5, 130) +
    fog(350, 40, '#fff4d8', 0.35, 6) +
    shape(
      soft('-20,430! 200,400 460,420 700,404 980,430! 980,560! -20,560!'),
      linear(0, 400, 0, H, [0, '#7a9a6a'], [1, '#2f4f4a']),
    ) +
    many(3, i => beam([250 + i * 110, -60], [120 + i * 190, 460], 30, 110, '#fff6c8', 0.4, 8))

  // ---- the tail with its two fins lies round the boy ----
  const tail = points('1010,580 780,540 600,528 480,512 400,478'),
    fin = (at: string, c: string, leather = false) => round(leather ? dawn : cool, 7, shape(soft(at), c))
  const tailArt =
    haze(520, 532, 380, 24, '#0c1c2a', 0.6) +
    round(cool, 12, shape(ribbon(tail, [150, 104, 70, 48, 30], 30), hide)) +
    sample(tail, 17)
      .slice(2)
      .map(([x, y], i) =>
        shape(
          `M${x - 14} ${y - 40 + i * 1.9}L${x + 4} ${y - 62 + i * 2.8}L${x + 14} ${y - 38 + i * 1.9}Z`,
          '#10141f',
        ),
      )
      .join('') +
    fin('402,482! 360,486 290,512 250,546 290,544 320,556 370,540 414,516 428,490!', '#2a3246') +
    line('M404 488Q340 506 268 542M410 492Q364 516 326 550M416 496Q398 524 378 536', '#0c101a', 3) +
    fin(
      '408,484! 424,444 408,402 376,376! 352,394 318,394 296,412 270,414 262,436! 300,470 356,486',
      '#d8382c',
      true,
    ) +
    line('M402 480Q408 430 380 386M398 480Q372 424 322 402M392 482Q340 456 274 428', '#5a2a24', 5) +
    many(8, i => line(`M${356 - i * 11} ${398 + Math.abs(3 - i) * 1.5}l3 11`, '#ffe0a8', 2.4)) +
    shape('M334 430L360 424L364 446L340 452Z', '#ffe6b8') +
    line('M334 430L360 424L364 446L340 452Z', '#8a3a2a', 2, 'stroke-dasharray="4 4"')

  // ---- the boy: brown hair from behind, green sleeve, fur waistcoat ----
  const tunic = '#4a8a4a',
    skin = '#f2b98e'
  const boy =
    attire(
      dawn,
      tunic,
      soft('20,600! 10,460 40,370 90,330 150,326 206,350 236,410 240,600!'),
      [['186,372 290,372 390,306', [56, 66, 48]]],
      14,
    ) +
    furry(
      { length: 16, seed: 4 },
      round(
        dawn,
        12,
        shape(soft('10,600! 0,470 26,384 80,336 120,344 164,336 196,366 206,440 214,600!'), '#8a5a3c'),
      ),
    ) +
    round(dawn, 5, shape(ribbon(points('362,326 380,312 396,298'), [50, 52, 50], 10), '#7a4a30')) +
    line('M356 308L380 338M370 296L396 326', '#ffe0a8', 2.4) +
    round(dawn, 7, limb('112,300 116,350', [52, 60], dark(skin, 0.1))) +
    round(
      dawn,
      12,
      shape(soft('104,176 152,186 176,226 172,274 146,314 104,322 66,306 48,262 56,206'), skin),
    ) +
    round(dawn, 5, oval(166, 262, 10, 16, skin)) +
    round(
      dawn,
      12,
      shape(
        soft(
          '104,150 156,160 190,200 188,250! 176,240 172,270! 164,300 150,324! 140,306 128,334! 112,314 96,336! 84,312 62,322! 58,296 38,290! 40,240 34,210 60,168',
        ),
        '#8a4a2a',
      ),
    ) +
    line(
      'M110 158Q150 180 160 240M96 158Q110 220 122 300M80 164Q70 220 84 290M64 176Q46 220 56 270',
      '#d88a50',
      3,
      'opacity=".6"',
    ) +
    group(
      'translate(392 300) rotate(-36) scale(1.16)',
      hand(edge, skin, {
        fingers: [
          [-16, 5],
          [-2, 6],
          [10, 7],
          [24, 8],
        ],
        thumb: [-62, 12],
      }),
    )

  // ---- the dragon's head ----
  const head = soft(
      '470,262 478,230 510,206 560,186 604,142 664,112 740,108 810,134 860,190 900,280 980,330! 980,580! 800,520 742,424 680,404 600,384 530,356 484,318',
    ),
    jaw = soft('486,306 540,344 620,368 720,384 700,424 610,418 530,388 490,346')
  const plate = (at: string) =>
    round(cool, 9, shape(soft(at), hide)) +
    clip(
      soft(at),
      line(`M${at.split(' ')[1]}L${at.split(' ').at(-1)!.replace('!', '')}`, '#3c4a66', 4, 'opacity=".5"'),
    )
  const eye = soft('588,236! 604,206 640,194 676,206 694,238! 672,262 634,268 604,256')
  const dragon =
    // Wing folded behind.
    round(cool, 14, shape(soft('980,60! 900,110 850,200 840,330 900,420! 980,460!'), '#1a2030')) +
    line('M980 90Q890 170 880 330M980 170Q930 240 930 380', '#3c4a66', 5, 'opacity=".7"') +
    plate('760,120! 812,60 890,24 936,30! 920,80 870,130 812,164') +
    round(cool, 6, shape(soft('716,114! 734,70 768,52! 774,90 764,122'), hide)) +
    plate('800,190! 870,160 936,166 960,184! 920,216 860,236 816,230') +
    round(cool, 9, shape(jaw, '#1c2232')) +
    rough({ grain: 16, height: 0.22, seed: 8, fine: 1 }, round(cool, 24, shape(head, hide))) +
    line('M478 300Q520 344 600 362Q680 378 730 362', '#070a14', 5) +
    line('M730 362q14-6 18-18', '#070a14', 4) +
    oval(500, 246, 9, 6, '#05070e', 'transform="rotate(-30 500 246)"') +
    line('M560 190Q600 176 640 172M620 142Q680 124 740 134', '#5a7a94', 4, 'opacity=".5"') +
    clip(
      head,
      scatter(4, 70, (r, i) => {
        const x = 540 + r() * 320,
          y = 150 + r() * 240 + Math.max(0, x - 800)
        return (x - 640) ** 2 + (y - 232) ** 2 < 4800
          ? ''
          : oval(x, y, 6 + (i % 3) * 2, 4 + (i % 3), '#4a5c7a', 'opacity=".28"')
      }),
    ) +
    shape(soft('576,240! 600,192 642,178 686,192 708,240! 676,276 632,282 596,268'), '#10141f') +
    shape(eye, radial(634, 242, 60, [0, '#f4ff9a'], [0.45, '#9ad82e'], [1, '#2a7a2a'])) +
    clip(
      eye,
      many(20, i =>
        line('M0-16V-44', '#e8ff8a', 2, `transform="translate(630 234) rotate(${i * 18})" opacity=".4"`),
      ),
      oval(628, 234, 15, 30, '#080a12'),
      oval(616, 216, 9, 9, '#ffffff'),
      oval(642, 250, 5, 5, '#ffffff', 'opacity=".7"'),
      shape(soft('580,190! 640,176 700,200! 700,222 640,206 586,228!'), '#10141f', 'opacity=".75"'),
    )
  return (
    cove +
    dragon +
    tailArt +
    boy +
    grass(4, 548, 40, '#1f3a3a', 90) +
    scatter(9, 36, r => {
      const s = 1.2 + r() * 2
      return oval(r() * W, r() * 460, s, s, '#fff6d0', 'opacity=".7"')
    }) +
    rect(0, 0, W, H, radial(430, 250, 660, [0.5, '#0c1c34', 0], [1, '#0c1c34', 0.4])) +
    vignette(0.25, '#0a1830')
  )
}
