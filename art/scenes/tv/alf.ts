import { sample } from '../../people/draw.ts'
import { type Lamp, lit } from '../actors.ts'
import {
  beam,
  blur,
  clip,
  dark,
  dice,
  glow,
  group,
  light,
  line,
  linear,
  many,
  oval,
  type Pt,
  points,
  poly,
  radial,
  rect,
  ribbon,
  shape,
  soft,
  vignette,
} from '../kit.ts'
import { camera, joints, tile } from '../room.ts'

/** Morning in a suburban kitchen: a shaggy visitor with a long wrinkled snout is about to make a sandwich of the indignant cat. */
export default function catSandwich(): string {
  const r = dice(229),
    cam = camera({ eye: [-0.3, 1.45, 0], turn: -7, tilt: 3 }),
    lamp: Lamp = { from: [-0.78, -0.62], rim: '#ffe6a8', shade: '#3a1638', depth: 0.42 },
    fur = '#a8622e',
    back = cam.wall(3.6, 2.7, -2.6)
  /** An outline of tufts around the points. */
  const shaggy = (text: string, len: number, color: string, count = 90) => {
    const p = points(text),
      ring = sample([...p, p[0]!], count),
      [mx, my] = [0, 1].map(k => p.reduce((s, q) => s + q[k]!, 0) / p.length) as [number, number]
    return shape(
      poly(
        ring.flatMap(([x, y], i): Pt[] => {
          const d = Math.hypot(x - mx, y - my) || 1,
            out = len * (0.5 + r() * 0.7)
          return i % 2 ? [[x, y]] : [[x + ((x - mx) / d) * out + 1, y + ((y - my) / d) * out + len * 0.45]]
        }),
      ),
      color,
    )
  }
  const strands = (x: number, y: number, w: number, h: number, count: number, c: string) =>
    many(count, () => {
      const a = r() * 6.28,
        d = Math.sqrt(r()),
        px = x + Math.cos(a) * w * d,
        py = y + Math.sin(a) * h * d,
        l = 9 + r() * 13
      return line(
        `M${px.toFixed(0)} ${py.toFixed(0)}q${((px - x) * 0.06).toFixed(1)} ${(l * 0.6).toFixed(1)} ${((px - x) * 0.1 + 2).toFixed(1)} ${l.toFixed(1)}`,
        c,
        2.2,
        'opacity=".55"',
      )
    })
  const arm = (s: 1 | -1) => {
    const x = (v: number) => 470 + s * v
    return (
      shaggy(
        `${x(112)},352 ${x(168)},384 ${x(196)},430 ${x(176)},470 ${x(146)},466 ${x(118)},430 ${x(92)},400`,
        13,
        dark(fur, s > 0 ? 0.28 : 0.05),
        56,
      ) +
      shaggy(
        `${x(150)},470 ${x(186)},462 ${x(196)},424 ${x(170)},392 ${x(142)},396 ${x(134)},430`,
        9,
        fur,
        44,
      ) +
      strands(x(162), 430, 24, 34, 22, light(fur, 0.4))
    )
  }
  const bread = (x: number, turn: number) =>
    group(
      `translate(${x} 424) rotate(${turn}) scale(.74 1)`,
      shape(soft('-50,54! -56,-10 -66,-34 -48,-58 0,-64 48,-58 66,-34 56,-10 50,54!'), '#b8703a'),
      shape(
        soft('-42,46! -47,-10 -56,-32 -42,-50 0,-55 42,-50 56,-32 47,-10 42,46!'),
        radial(0, -10, 76, [0, '#fff3d0'], [1, '#f0cf94']),
      ),
      many(24, () =>
        oval((r() - 0.5) * 76, -38 + r() * 76, 1.5 + r() * 2.4, 1.2 + r() * 1.6, '#d8a868', 'opacity=".7"'),
      ),
    )
  const hand = (x: number, s: number) =>
    many(4, i =>
      shape(
        ribbon(
          [
            [x + s * 34, 392 + i * 15],
            [x + s * 10, 394 + i * 15],
            [x - s * 8, 400 + i * 14],
          ],
          [15, 15, 12],
          8,
          true,
        ),
        i % 2 ? '#c89a78' : '#d8ac88',
      ),
    )
  // The cat sits between the slices and would rather not.
  const ginger = '#f0983a'
  const cat =
    lit(
      lamp,
      1.4,
      shape(soft('422,500 416,440 430,400 470,388 510,400 524,440 518,500'), ginger),
      shape('M430 372L420 314L458 344ZM510 372L520 314L482 344Z', ginger),
      shape(soft('470,330 506,340 522,370 510,402 470,414 430,402 418,370 434,340'), ginger),
    ) +
    shape('M432 362L427 328L450 346ZM508 362L513 328L490 346Z', '#ffb8a0') +
    line(
      'M458 334L461 348M470 331V347M482 334L479 348M424 376L436 378M424 388L437 386M516 376L504 378M516 388L503 386M426 446H442M427 462H443M514 446H498M513 462H497',
      '#b8581c',
      4.4,
    ) +
    shape(soft('470,392 486,388 494,398 484,408 470,410 456,408 446,398 454,388'), '#fff3e0') +
    shape('M434 362L462 372L460 380Q444 386 436 372ZM506 362L478 372L480 380Q496 386 504 372Z', '#e8ffb0') +
    oval(451, 374, 3, 6.5, '#1c2018') +
    oval(489, 374, 3, 6.5, '#1c2018') +
    line('M431 358L464 371M509 358L476 371', '#7a3a18', 4.4) +
    shape('M463 387H477L470 395Z', '#d85a6a') +
    line('M470 395V400M458 406Q464 399 470 401Q476 399 482 406', '#5a2a1c', 2.4) +
    line('M446 394L404 386M446 399L402 401M494 394L536 386M494 399L538 401', '#ffffff', 1.5) +
    shape(soft('470,422 488,430 490,470 470,482 450,470 452,430'), '#fff3e0', 'opacity=".8"')
  const wrinkle = (i: number) =>
    `M${441 - i * 1.6} ${196 + i * 17}Q${470} ${208 + i * 19} ${499 + i * 1.6} ${196 + i * 17}`
  const head =
    // Hair that stands up, ears, skull.
    shape(
      soft(
        '432,104 418,60 400,44! 430,50 444,72 440,36 428,14! 462,32 472,66 478,30 500,10! 502,40 496,72 516,52 542,46! 526,66 512,108',
      ),
      dark(fur, 0.3),
    ) +
    line(
      'M436 92Q428 64 412 50M462 84Q458 48 444 26M484 84Q486 50 496 22M502 92Q514 66 532 52',
      light(fur, 0.3),
      3,
      'opacity=".7"',
    ) +
    shaggy('392,150 362,122 352,150 372,182 398,184', 8, dark(fur, 0.2), 30) +
    shaggy('548,150 578,122 588,150 568,182 542,184', 8, dark(fur, 0.35), 30) +
    shaggy(
      '470,78 528,94 566,140 574,200 552,252 510,284 470,292 430,284 388,252 366,200 374,140 412,94',
      15,
      fur,
      130,
    ) +
    strands(470, 190, 92, 92, 120, light(fur, 0.42)) +
    strands(500, 200, 70, 90, 60, dark(fur, 0.4)) +
    // Cheeks, the long snout with its folds, a wide grin.
    shaggy('404,228 430,214 452,250 446,282 414,278 396,254', 9, light(fur, 0.12), 40) +
    shaggy('536,228 510,214 488,250 494,282 526,278 544,254', 9, light(fur, 0.12), 40) +
    shape(
      soft('452,150 470,144 488,150 502,196 514,244 506,274 470,284 434,274 426,244 438,196'),
      linear(430, 0, 512, 0, [0, '#f0b488'], [0.5, '#d88a5e'], [1, '#a85a44']),
    ) +
    line(many(4, wrinkle), '#8a4430', 3.4, 'opacity=".75"') +
    oval(454, 262, 7, 5, '#5a2430') +
    oval(486, 262, 7, 5, '#5a2430') +
    line('M406 276Q432 312 470 314Q508 312 534 276', '#3a1420', 6) +
    shape('M418 288Q440 310 470 312Q500 310 522 288Q508 330 470 334Q432 330 418 288Z', '#5a1424') +
    shape('M432 300Q470 316 508 300L504 310Q470 322 436 310Z', '#fff8ec') +
    // Eyes that have a plan.
    many(2, i => {
      const s = i ? 1 : -1,
        x = 470 + s * 46
      return (
        oval(x, 166, 25, 24, '#fffaf0') +
        oval(x - s * 5, 174, 12.5, 13.5, '#8a5424') +
        oval(x - s * 5, 174, 7, 8, '#1a0c14') +
        oval(x - s * 5 - 4, 169, 3.6, 3.6, '#ffffff') +
        shape(
          soft(`${x - 29},162 ${x - 16},140 ${x + 16},140 ${x + 29},162 ${x + 12},152 ${x - 12},152`),
          dark(fur, 0.12),
        ) +
        shaggy(`${x - 30},${140 - s * 5} ${x},128 ${x + 30},${140 + s * 5} ${x},138`, 6, dark(fur, 0.5), 30)
      )
    }) +
    many(5, i => oval(430 + i * 19 + (i % 2) * 5, 104 + (i % 2) * 9, 3.4, 2.6, dark(fur, 0.35)))
  const cupboard = (x: number, y: number, w: number, h: number) =>
    shape(back(tile(x, y, w, h)), '#f0d0a0') +
    line(back(tile(x + 0.05, y + 0.05, w - 0.1, h - 0.1)), '#c89a68', 3) +
    shape(back(tile(x + w - 0.12, y + h * 0.44, 0.04, 0.14)), '#8a5a3a')
  return (
    shape('M0 0H960V540H0Z', linear(0, 0, 960, 0, [0, '#ffe6a0'], [0.6, '#f4c884'], [1, '#c88a6a'])) +
    line(back(joints(0, 0.9, 5.6, 0.75, 0.15, 0.15)), '#d8a468', 1.4, 'opacity=".7"') +
    many(11, i =>
      shape(back(tile(0.15 + i * 0.45, 1.2, 0.15, 0.15)), i % 2 ? '#e8744a' : '#5a9a8a', 'opacity=".85"'),
    ) +
    // Window over the sink: garden, gingham curtains.
    shape(back(tile(0.7, 0.42, 1.5, 1.1)), linear(0, 90, 0, 240, [0, '#9fe0f8'], [1, '#fffbe0'])) +
    clip(
      back(tile(0.7, 0.42, 1.5, 1.1)),
      many(9, i => oval(130 + i * 34, 232 + (i % 2) * 7, 30, 26, i % 2 ? '#7ac06a' : '#5aa860')),
    ) +
    line(back('M.7 .42H2.2V1.52H.7ZM1.45 .42V1.52M.7 .95H2.2'), '#fffaf0', 7) +
    many(2, i => {
      const d = i ? 'M2.26 .32V1.3Q1.9 1.1 1.66 .32Z' : 'M.62 .32V1.3Q1 1.1 1.24 .32Z'
      return (
        shape(back(d), '#fff6ec') +
        clip(back(d), line(back(joints(0.6, 0.3, 1.7, 1.1, 0.08, 0.08)), '#e8505a', 5, 'opacity=".6"'))
      )
    }) +
    cupboard(2.4, 0.16, 0.75, 0.74) +
    cupboard(3.17, 0.16, 0.75, 0.74) +
    cam.box([0.2, 0, 3.35], [3.9, 0.86, 0.6], '#e8c088', {
      front: on =>
        many(
          5,
          i =>
            line(on(tile(0.08 + i * 0.78, 0.1, 0.68, 0.7)), '#b88a5a', 3) +
            shape(on(tile(0.68 + i * 0.78, 0.16, 0.04, 0.14)), '#8a5a3a'),
        ),
    }) +
    cam.box([0.2, 0.86, 3.33], [4, 0.06, 0.66], '#fff0d8') +
    // Fridge with drawings under magnets, toaster, cookie jar.
    cam.box([2.55, 0, 3.1], [0.95, 2, 0.75], '#f4f0e4', {
      front: on =>
        line(on('M0 .62H.95'), '#a8a08a', 4) +
        line(on('M.12 .2V.5M.12 .74V1.3'), '#a8b0b8', 7) +
        shape(on(tile(0.36, 0.84, 0.34, 0.4)), '#ffffff') +
        line(on('M.42 1.14Q.52 .9 .62 1.14M.5 .94L.46 .88M.56 .94L.6 .88'), '#e8505a', 3) +
        shape(on(tile(0.5, 0.16, 0.26, 0.3)), '#ffe06a') +
        many(3, i =>
          shape(
            on(tile([0.5, 0.6, 0.24][i]!, [0.81, 0.13, 0.86][i]!, 0.06, 0.06)),
            ['#3a8ae0', '#e8505a', '#4ab06a'][i]!,
          ),
        ),
    }) +
    cam.box([0.98, 0.92, 3.2], [0.42, 0.28, 0.26], '#c8d8e4') +
    shape(cam.flat([0.86, 1.2, 3.2], [1.1, 1.2, 3.2], [1.1, 1.32, 3.2], [0.86, 1.32, 3.2]), '#b8703a') +
    beam([60, 60], [620, 470], 130, 330, '#fff3b8', 0.5, 16) +
    glow(160, 130, 330, '#fff8d0', 0.6) +
    // The visitor.
    lit(
      lamp,
      2.6,
      shaggy(
        '470,270 560,300 604,360 622,450 616,560 324,560 318,450 336,360 380,300',
        17,
        dark(fur, 0.12),
        120,
      ),
    ) +
    strands(470, 420, 120, 110, 110, light(fur, 0.35)) +
    lit({ ...lamp, edge: 0.7 }, 2.2, head) +
    lit({ ...lamp, edge: 0.7 }, 2, arm(-1), arm(1)) +
    cat +
    bread(378, -9) +
    bread(562, 9) +
    hand(338, -1) +
    hand(602, 1) +
    // The table: salad, mustard, a plate.
    shape(
      'M-10 548V486L40 478H920L970 486V548Z',
      linear(0, 478, 0, 540, [0, '#ff8a6a'], [0.2, '#e8604a'], [1, '#a8303a']),
    ) +
    line('M-10 486L40 478H920L970 486', '#ffd0a8', 4) +
    many(16, i =>
      shape(
        `M${i * 64 - 20} 548L${i * 61 + 6} 481H${i * 61 + 30}L${i * 64 + 10} 548Z`,
        '#fff0e0',
        'opacity=".35"',
      ),
    ) +
    oval(470, 508, 150, 19, '#c8dcec') +
    oval(470, 504, 142, 16, '#ffffff') +
    many(9, i =>
      shape(
        soft(
          `${376 + i * 22},506 ${384 + i * 22},${488 - (i % 3) * 5} ${398 + i * 22},${492 - (i % 2) * 6} ${410 + i * 22},506 ${392 + i * 22},512`,
        ),
        i % 2 ? '#7ac04a' : '#a8dc6a',
      ),
    ) +
    many(4, i => oval(396 + i * 50, 505, 17, 6, '#e83a3a') + oval(396 + i * 50, 503, 13, 4, '#ff8a6a')) +
    lit(
      lamp,
      2,
      shape(soft('752,500! 748,430 758,410 764,394! 784,394! 790,410 800,430 796,500!'), '#ffc82a'),
      shape('M766 394L772 366H776L782 394Z', '#e8404a'),
    ) +
    lit(
      lamp,
      2,
      shape(soft('838,504! 832,440 846,430 886,430 900,440 894,504!'), '#d8ecf4'),
      rect(838, 416, 56, 16, '#e8505a'),
    ) +
    many(6, i => oval(850 + (i % 3) * 16, 452 + Math.floor(i / 3) * 22, 9, 10, '#6aa84a')) +
    shape('M110 508L250 494L254 500L114 516Z', '#dce8f4') +
    line('M66 516L112 510', '#5a3424', 13) +
    blur(3, oval(180, 520, 100, 5, '#5a1c2c', 'opacity=".4"')) +
    vignette(0.35, '#4a1c2c')
  )
}
