import type { Lamp } from '../actors.ts'
import { relief } from '../form.ts'
import {
  blur,
  clip,
  dice,
  glow,
  group,
  line,
  linear,
  many,
  oval,
  points,
  rect,
  ribbon,
  shape,
  sky,
  soft,
  vignette,
} from '../kit.ts'
import { biplane } from '../props.ts'
import { patchy, rough } from '../surface.ts'

/** A sandstorm as high as a mountain has a bald man's face; its mouth opens behind a little yellow biplane that flees above the dunes. */
export default function stormFace(): string {
  const r = dice(4),
    sun = { from: 205, sun: '#fff0c0', shade: '#4a1c1c', lit: 0.95, dim: 0.9 },
    lamp: Lamp = { from: [-0.8, -0.6], rim: '#fffbe0', shade: '#5a2430', depth: 0.5 }
  // ---- the face as a relief of sand: what lies higher is more opaque ----
  const eyes = '500,222! 532,200 584,206 614,236! 584,262 534,258 508,244',
    eye2 = '676,236! 716,206 780,198 822,216! 796,252 736,266 694,258',
    mouth = '532,424! 566,392 622,380 690,388 742,426! 738,478 696,512 622,520 566,496 536,462'
  const high = (a: number, size: number, ...at: string[]) =>
    blur(size, ...at.map(d => shape(soft(d), '#ffffff', `opacity="${a}"`)))
  const face = relief(
    sun,
    190,
    3,
    blur(
      7,
      `<path fill-rule="evenodd" opacity=".5" d="${soft('690,10 810,30 900,110 944,240 936,400 900,540 760,640 600,620 520,560 476,470 462,380 466,270 492,150 566,50')}${soft(eyes)}${soft(eye2)}${soft(mouth)}"/>`,
    ),
    high(
      0.5,
      9,
      '480,212 508,170 568,164 626,200 640,232 606,212 560,190 512,196',
      '650,232 676,190 740,158 806,156 846,190 832,214 780,190 730,194 686,216',
    ),
    high(0.62, 9, '618,200 656,200 664,262 676,312 656,338 606,342 584,320 600,276 610,240'),
    high(0.45, 5, '582,328 600,306 616,326 604,344', '642,332 664,312 682,326 668,344'),
    high(
      0.3,
      20,
      '482,300 528,276 576,300 580,356 540,394 500,376',
      '690,300 764,274 836,300 846,370 790,416 728,400',
    ),
    high(0.5, 8, '516,420 552,372 620,356 700,366 758,410 752,432 700,386 622,374 562,390 530,428'),
    high(0.5, 8, '530,470 566,506 622,528 700,520 744,482 756,500 710,546 620,556 552,532 520,490'),
    high(0.3, 14, '560,566 640,556 710,570 690,630 600,630'),
    // Furrows of the brow.
    high(
      0.25,
      6,
      '540,130 640,112 780,116 830,134 780,126 640,124',
      '560,92 660,76 780,82 810,96 700,90 600,96',
    ),
  )
  const hollows = blur(
    6,
    shape(soft(eyes), '#2a0a14', 'opacity=".95"'),
    shape(soft(eye2), '#2a0a14', 'opacity=".95"'),
    shape(soft(mouth), '#22060e', 'opacity=".95"'),
    shape(soft('592,334 608,328 616,340 602,346'), '#3a1018'),
    shape(soft('644,338 660,328 668,340 654,348'), '#3a1018'),
  )
  const grains = (seed: number, count: number, a: number) =>
    many(count, () => {
      const x = r() * 960,
        y = r() * 500,
        l = 14 + r() * 40
      return line(
        `M${x} ${y}l${-l} ${l * 0.12}`,
        seed % 2 ? '#fff0c8' : '#7a4030',
        1 + r() * 1.4,
        `opacity="${(a * r()).toFixed(2)}"`,
      )
    })
  const storm =
    'M1000-40H420Q470 20 430 60Q380 110 436 150Q370 210 430 256Q350 300 400 350Q330 390 372 436Q300 470 250 540H1000Z'
  const dunes = 'M0 430Q130 386 270 420T560 470T960 452V560H0Z'
  return (
    sky([0, '#5a9ab8'], [0.5, '#bcd8c0'], [0.8, '#ffe0a0'], [1, '#f0b878']) +
    glow(120, 96, 220, '#fffbe0', 0.95) +
    oval(120, 96, 34, 34, '#fffdf0') +
    // Pyramids far away.
    shape('M20 404L120 300L226 404Z', '#d8a878') +
    shape('M120 300L226 404H150Z', '#a8705c') +
    shape('M190 404L250 342L316 404Z', '#dcb084') +
    shape('M250 342L316 404H268Z', '#b07a62') +
    rough(
      { grain: [64, 22], height: 0.5, seed: 12, from: 205, fine: 3 },
      blur(10, shape(storm, linear(300, 0, 960, 0, [0, '#f0c07c'], [0.5, '#d49a60'], [1, '#8a4a3c']))),
    ) +
    clip('M440-10H970V560H440Z', face) +
    hollows +
    glow(564, 234, 40, '#ff9a3c', 0.95) +
    glow(752, 232, 46, '#ff9a3c', 0.95) +
    patchy(
      { grain: [240, 50], cover: 0.3, edge: 4, seed: 5 },
      blur(14, shape(storm, '#ffe0a8', 'opacity=".7"')),
    ) +
    // Its edge frays, and dust rolls ahead of it.
    patchy(
      { grain: [80, 46], cover: 0.56, edge: 5, seed: 21 },
      blur(
        15,
        shape(
          soft('420,-30 330,40 400,110 300,170 390,240 270,300 360,370 260,430 420,470 520,300 500,60'),
          '#f4c88a',
        ),
      ),
    ) +
    patchy(
      { grain: [90, 50], cover: 0.62, edge: 3, seed: 9 },
      blur(16, shape(soft('180,470 330,410 470,430 600,500 560,560 160,560'), '#ffe8c0')),
    ) +
    // Dunes.
    rough(
      { grain: [260, 8], height: 0.3, seed: 6, from: 220, fine: 2 },
      shape(dunes, linear(0, 400, 0, 540, [0, '#e8b070'], [1, '#a85c48'])),
    ) +
    clip(
      dunes,
      shape(
        soft('150,400 270,420 420,450 360,500 250,560! 560,560! 420,500 300,450'),
        '#7a3838',
        'opacity=".4"',
      ),
      blur(8, oval(196, 486, 70, 8, '#5a2430', 'opacity=".7"')),
    ) +
    grains(1, 80, 0.9) +
    grains(2, 40, 0.5) +
    group(
      'translate(172 232) rotate(8) scale(-1.16 1.16)',
      biplane(
        lamp,
        '#ffc42c',
        '#ffe08a',
        oval(-2, -20, 8, 9, '#e0a078') +
          shape(soft('-10,-22 -8,-31 2,-33 8,-27 6,-22'), '#5a3424') +
          oval(-30, -19, 8, 9, '#e8b08c') +
          shape(soft('-38,-21 -36,-30 -26,-32 -20,-26 -22,-21'), '#3a2424') +
          shape(ribbon(points('-34,-16 -52,-22 -70,-16 -84,-24'), [5, 6, 5, 2]), '#f0f0e8'),
      ),
    ) +
    rect(0, 0, 960, 540, linear(0, 0, 960, 0, [0, '#ffd890', 0.08], [1, '#5a1c1c', 0.22])) +
    vignette(0.4, '#3a1018')
  )
}
