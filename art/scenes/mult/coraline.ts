import { type Lamp, lit } from '../actors.ts'
import { limb } from '../folk.ts'
import { type Glow, haze, round } from '../form.ts'
import {
  clip,
  dark,
  fog,
  glow,
  group,
  H,
  light,
  line,
  linear,
  many,
  oval,
  points,
  radial,
  rect,
  ribbon,
  shape,
  sky,
  soft,
  vignette,
  W,
} from '../kit.ts'
import { bareTree } from '../props.ts'
import { rough } from '../surface.ts'
import { scatter } from '../toon.ts'

const lamp: Glow = { from: 215, sun: '#ffe6a0', shade: '#1a0c3c', lit: 0.75, dim: 0.85 },
  steel: Lamp = { from: [-0.7, -0.7], rim: '#ffeec0', shade: '#120a2c', edge: 1, depth: 0.6 }

/** A black button with four holes, lit along its rim. */
const button = (x: number, y: number, r: number, turn: number) =>
  group(
    `translate(${x} ${y}) rotate(${turn}) scale(${(r / 40).toFixed(3)})`,
    oval(3, 5, 41, 41, '#0a0618', 'opacity=".45"'),
    oval(0, 0, 40, 40, radial(-14, -16, 62, [0, '#5a5478'], [0.5, '#221c38'], [1, '#0c0818'])),
    `<circle r="29" fill="none" stroke="#0a0616" stroke-width="4"/>`,
    line('M-33-14A36 36 0 0 1 6-35.5', '#e8e0ff', 4, 'opacity=".85"'),
    line('M-26 9A28 28 0 0 0 12 25', '#8a80b8', 2, 'opacity=".7"'),
    many(4, i => oval(i % 2 ? 9 : -9, i > 1 ? 9 : -9, 5, 5, '#04020c')),
  )

/** A night by a lamp: fingers that are long steel needles sew the second black button to the face of a rag doll with blue woollen hair and a yellow raincoat; a cat watches from the window, where the moon has a button's holes. */
export default function theSecondButton(): string {
  const [mx, my] = [236, 128]
  const window =
    rect(0, 0, W, H, linear(0, 0, W, 0, [0, '#3a2458'], [1, '#1a0f34'])) +
    many(12, i => rect(i * 84 - 20, 0, 38, 420, '#ffffff', 'opacity=".035"')) +
    rect(70, -20, 340, 330, '#120a26') +
    clip(
      'M84 -10H396V296H84Z',
      sky([0, '#24307a'], [0.5, '#5a6ab8']),
      glow(mx, my, 240, '#c8d8ff', 0.7),
      oval(mx, my, 92, 92, radial(mx - 26, my - 30, 130, [0, '#fffdf0'], [1, '#b8c4e8'])),
      // The moon is turning into a button.
      `<circle cx="${mx}" cy="${my}" r="70" fill="none" stroke="#7a88c0" stroke-width="7" opacity=".8"/>`,
      many(4, i => oval(mx + (i % 2 ? 22 : -22), my + (i > 1 ? 22 : -22), 12, 12, '#3a4690')),
      bareTree(356, 330, 190, 26, '#1c1650', 8, -0.2),
      fog(280, 40, '#a8b4e8', 0.4),
    ) +
    line('M240 -10V296M84 150H396', '#120a26', 9) +
    rect(56, 296, 368, 20, '#2a1844') +
    line('M56 297H424', '#a8b4e8', 2.4, 'opacity=".8"') +
    // The cat on the sill.
    group(
      'translate(-210 0)',
      shape(
        soft(
          '306,298! 300,252 312,222 318,202! 328,168! 340,186 356,186 368,168! 376,204 368,222 384,256 386,298!',
        ),
        '#0a0618',
      ) +
        shape(ribbon(points('380,290 420,282 424,240 410,222'), [14, 12, 9, 4], 14), '#0a0618') +
        line('M318 202L328 168L340 186M368 168L376 204', '#a8b4e8', 2, 'opacity=".8"') +
        oval(336, 206, 6, 7, '#7ae8ff') +
        oval(359, 206, 6, 7, '#7ae8ff') +
        line('M336 201V211M359 201V211', '#0a0618', 2.4),
    )
  const table =
    rough(
      { grain: [260, 26], height: 0.5, seed: 5 },
      shape('M-10 400H970V560H-10Z', linear(0, 400, 0, H, [0, '#6a3a4a'], [1, '#2c1634'])),
    ) +
    line('M-10 401H970', '#e8a878', 2.4, 'opacity=".6"') +
    haze(470, 470, 480, 70, '#ffc87a', 0.4)

  // ---- the doll ----
  const cloth = '#d8b48c',
    head = soft(
      '470,118 548,130 596,184 604,250 572,316 516,348 470,354 424,348 368,316 336,250 344,184 392,130',
    ),
    coat = soft('408,340! 470,362 532,340! 590,380 640,470 650,580! 290,580! 300,470 350,380'),
    wool = ['#2a5ad8', '#3a78f0', '#1c3ea8', '#4a94ff']
  const strand = (at: string, i: number, w = 17) =>
    round({ ...lamp, lit: 0.45 }, 4, limb(at, [w * 0.7, w, w, w * 0.5], wool[i % 4]!))
  const doll =
    haze(470, 530, 260, 34, '#0a0418', 0.7) +
    many(9, i =>
      strand(`${356 + i * 28},170 ${330 + i * 35},240 ${322 + i * 37},310 ${330 + i * 35},366`, i, 30),
    ) +
    round(lamp, 18, shape(coat, '#ffc81e')) +
    round(
      lamp,
      9,
      shape(soft('390,352! 470,384 550,352! 576,384 530,420 470,432 410,420 364,384'), '#f0ac14'),
    ) +
    line('M470 424V560', '#a8641a', 5) +
    many(2, i => oval(492, 462 + i * 54, 11, 11, '#5a3a2a') + oval(489, 459 + i * 54, 3, 3, '#ffe8a0')) +
    round(lamp, 20, shape(head, cloth)) +
    clip(
      head,
      many(30, i =>
        line(
          `M${330 + i * 10} 100Q${330 + i * 10 + (i - 14) * 3} 230 ${330 + i * 10} 360`,
          dark(cloth, 0.45),
          1.6,
          'opacity=".35"',
        ),
      ),
      many(27, i =>
        line(
          `M330 ${110 + i * 9.4}Q470 ${110 + i * 9.4 + (i - 10) * 1.6} 610 ${110 + i * 9.4}`,
          light(cloth, 0.5),
          1.8,
          'opacity=".4"',
        ),
      ),
    ) +
    // Seams, freckles, a crooked smile in thread.
    line('M470 122Q464 160 470 196', dark(cloth, 0.4), 2.6, 'stroke-dasharray="8 6"') +
    line('M420 300Q468 334 524 296', '#8a2a3a', 4.6) +
    many(9, i => {
      const t = i / 8,
        x = 420 + t * 104,
        y = 300 + Math.sin(t * Math.PI) * 18 - t * 3
      return line(`M${x - 2} ${y - 7}L${x + 2} ${y + 8}`, '#8a2a3a', 2.6)
    }) +
    scatter(7, 12, (q, i) =>
      oval((i % 2 ? 396 : 540) + q() * 34 - 17, 270 + q() * 18, 2.6, 2.6, '#a8643f', 'opacity=".8"'),
    ) +
    shape(soft('458,262 482,262 476,276 470,281 464,276'), '#b0684a') +
    many(7, i =>
      strand(
        `470,112 ${430 - i * 13},${112 + i * 6} ${384 - i * 9},${146 + i * 12} ${352 - i * 3},${190 + i * 22}`,
        i,
        24,
      ),
    ) +
    many(7, i =>
      strand(
        `466,112 ${508 + i * 13},${110 + i * 6} ${560 + i * 8},${146 + i * 12} ${590 + i * 3},${190 + i * 22}`,
        i + 2,
        24,
      ),
    ) +
    // Dragonfly slide in the hair.
    group(
      'translate(560 142) rotate(32)',
      [-1, 1]
        .map(
          s =>
            oval(s * 15, -6, 15, 5, '#c8f0ff', `transform="rotate(${s * -14})"`) +
            oval(s * 13, 5, 13, 4.4, '#a8d8f0', `transform="rotate(${s * 12})"`),
        )
        .join(''),
      line('M0-14V20', '#e8e0ff', 5),
    )
  const eyes =
    button(410, 232, 38, 12) +
    line('M401 222L419 242M420 223L400 241', '#e8d8b8', 4.6) +
    // The other one still hangs on its thread.
    group('translate(8 0)', button(528, 224, 40, -20))

  // ---- fingers of steel ----
  const needle = (at: string, w: number, i = 0) => {
    const way = points(at),
      bone = ribbon(way, [w, w * 0.72, w * 0.5, 2], 20, true)
    return (
      lit(
        steel,
        1.6,
        shape(bone, linear(0, 0, W, 0, [0.4, '#b8b0d0'], [0.7, i % 2 ? '#6a6490' : '#8a82ac'])),
      ) +
      way
        .slice(0, -1)
        .map(([x, y], k) =>
          oval(
            x,
            y,
            w * (0.62 - k * 0.12),
            w * (0.62 - k * 0.12),
            radial(x - 3, y - 3, w * 0.8, [0, '#ffffff'], [0.4, '#9a92bc'], [1, '#2c2448']),
          ),
        )
        .join('')
    )
  }
  const hand =
    round(lamp, 12, shape(soft('980,10! 900,26 840,70 820,110 836,174 890,186 980,180!'), '#8a1c3c')) +
    many(13, i => oval(866 + (i % 5) * 24, 60 + Math.floor(i / 5) * 44 + (i % 2) * 20, 6, 6, '#1a0c28')) +
    round(lamp, 5, shape(ribbon(points('846,62 822,118 848,182'), [18, 24, 18], 12), '#f4e8d8')) +
    lit(steel, 2, shape(soft('836,96 790,92 744,104 728,138 748,168 796,174 838,156'), '#4a4468')) +
    line('M826 108L750 118M828 126L744 138M828 142L756 156', '#a8a0c8', 3) +
    needle('784,172 822,246 806,320 760,366', 17) +
    needle('764,170 770,244 732,290 684,300', 18, 1) +
    needle('752,104 704,34 640,22 592,56', 18) +
    needle('744,154 728,214 690,222 654,128', 20)
  // The forefinger lies on top of what it holds.
  const forefinger = needle('738,126 700,78 660,84 650,162', 20, 1)
  const thread =
    line('M536 224Q580 300 690 336T820 440Q860 500 760 506T640 490', '#f4ecd8', 3) +
    // The needle that sews.
    shape(ribbon(points('690,118 610,172 540,222'), [7, 5, 1], 8), '#f8f4ff') +
    line('M688 119L668 133', '#3a3458', 2) +
    line('M680 124Q740 190 690 260T700 340', '#f4ecd8', 2.6)
  const spool = group(
    'translate(800 452)',
    haze(6, 48, 70, 12, '#0a0418', 0.7),
    round(lamp, 6, rect(-34, -30, 68, 74, '#c8283f')),
    many(9, i => line(`M-34 ${-24 + i * 8}Q0 ${-18 + i * 8} 34 ${-24 + i * 8}`, '#7a1430', 2)),
    round(lamp, 4, oval(0, -32, 46, 13, '#d8a068'), oval(0, 44, 46, 13, '#b8804c')),
    oval(0, -33, 9, 3.4, '#3a1a24'),
  )
  const box = button(150, 486, 30, 30) + button(214, 510, 24, 0) + button(96, 512, 22, 50)
  return (
    window +
    table +
    glow(470, 200, 420, '#ffc070', 0.42) +
    glow(790, 130, 330, '#c8607a', 0.4) +
    doll +
    eyes +
    spool +
    box +
    hand +
    thread +
    forefinger +
    rect(0, 0, W, H, radial(470, 250, 640, [0.45, '#0c0626', 0], [1, '#0c0626', 0.6])) +
    vignette(0.4, '#0a0420')
  )
}
