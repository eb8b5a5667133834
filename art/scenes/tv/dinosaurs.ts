import { type Glow, round } from '../form.ts'
import {
  blur,
  clip,
  dark,
  dice,
  frond,
  glow,
  group,
  light,
  line,
  linear,
  many,
  mountain,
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
import { rough } from '../surface.ts'

/** Dinner in a suburban kitchen of the stone age: a laughing baby dinosaur in a high chair brings a frying pan down on the head of his father in a checked shirt while supper peeps out of its pot and a volcano smokes before the window. */
export default function panOnTheHead(): string {
  const r = dice(1991),
    lamp: Glow = { from: 280, sun: '#fff0b0', shade: '#3a1c48', lit: 0.6, dim: 0.75 }
  /** Foam rubber with scales. */
  const hide = (c: string, at: string, size = 12, seed = 1) =>
    round(lamp, size, rough({ grain: 19, height: 0.17, from: 250, seed, fine: 2 }, shape(soft(at), c)))
  const limb = (c: string, at: string, w: number[], size = 7) => {
    const p = points(at),
      [a, b] = [p[0]!, p.at(-1)!]
    return round(
      lamp,
      size,
      shape(ribbon(p, w, 24, true), c),
      oval(a[0], a[1], w[0]! / 2, w[0]! / 2, c),
      oval(b[0], b[1], w.at(-1)! / 2, w.at(-1)! / 2, c),
    )
  }
  /** A bulging eye under a heavy lid; `open` 0 to 1. */
  const eye = (x: number, y: number, s: number, lid: string, open: number, dx = 0, dy = 0) => {
    const ball = `M${x - s} ${y}a${s} ${s} 0 1 0 ${2 * s} 0a${s} ${s} 0 1 0 ${-2 * s} 0Z`
    return (
      oval(
        x,
        y,
        s,
        s,
        radial(x - s * 0.3, y - s * 0.3, s * 1.5, [0, '#ffffff'], [0.7, '#fbf0d8'], [1, '#c8a890']),
      ) +
      oval(x + dx * s * 0.5, y + dy * s * 0.5, s * 0.42, s * 0.46, '#2a1620') +
      oval(x + dx * s * 0.5 - s * 0.13, y + dy * s * 0.5 - s * 0.16, s * 0.14, s * 0.14, '#ffffff') +
      clip(
        ball,
        round(
          lamp,
          s * 0.3,
          shape(
            soft(
              `${x - s * 1.2},${y - s * 1.2}! ${x + s * 1.2},${y - s * 1.2}! ${x + s * 1.2},${y - s + 2 * s * (1 - open)}! ${x},${y - s * 1.06 + 2 * s * (1 - open)} ${x - s * 1.2},${y - s + 2 * s * (1 - open)}!`,
            ),
            lid,
          ),
        ),
      )
    )
  }

  // ---- the kitchen ----
  const window =
    rect(88, 40, 250, 190, '#7a3c2c', 'rx="10"') +
    clip(
      'M102 54H324V216H102Z',
      rect(102, 54, 222, 162, linear(0, 54, 0, 216, [0, '#5a4aa0'], [0.6, '#f08a5a'], [1, '#ffd07a'])),
      mountain(216, 200, 100, 190, '#b86a5a', '#6a3458', 4),
      shape(soft('200,104! 216,98 232,104! 246,150 238,180 226,150 216,186 208,146'), '#ff7a2a'),
      glow(216, 98, 60, '#ffb04a', 0.9),
      many(7, i =>
        oval(222 + i * 11, 88 - i * 8, 11 + i * 2.6, 9 + i * 2, '#8a6a90', `opacity="${0.9 - i * 0.08}"`),
      ),
      many(6, i => frond(116, 214, 62, -150 + i * 26, '#3a4a3c', 9)),
      many(6, i => frond(316, 214, 50, -160 + i * 28, '#2c3a38', 9)),
    ) +
    line('M213 54V216M102 136H324', '#f4d8a0', 7) +
    round(
      lamp,
      6,
      shape(soft('70,30! 130,34 124,110 96,160 70,170!'), '#e86a4a') +
        shape(soft('356,30! 296,34 302,110 330,160 356,170!'), '#e86a4a'),
    )
  const shelf =
    rect(640, 62, 270, 13, '#8a4a2c', 'rx="4"') +
    many(5, i =>
      group(
        `translate(${672 + i * 52} 62)`,
        round(
          lamp,
          4,
          shape(
            soft(i % 2 ? '-18,0! -20,-22 -12,-38 12,-38 20,-22 18,0!' : '-14,0! -14,-44 0,-50 14,-44 14,0!'),
            ['#5aa89a', '#e8b04a', '#c85a4a', '#8ab05a', '#5a7ab0'][i]!,
          ),
        ),
        line(i % 2 ? 'M-18-20Q0-14 18-20' : 'M-14-26H14', '#fff0c8', 3, 'opacity=".7"'),
      ),
    )
  // A fridge of stone.
  const fridge =
    round(
      lamp,
      10,
      rough({ grain: 40, height: 0.7, from: 240, seed: 8 }, rect(842, 150, 150, 300, '#9ab0ac', 'rx="14"')),
    ) +
    line('M846 262H960', '#5a6a78', 4) +
    line('M858 190v46M858 284v60', '#e8d8b0', 8) +
    rect(836, 150, 8, 110, '#fff6d0')

  // ---- father ----
  const green = '#5f9a4a'
  const shirt = soft('120,560! 132,420 180,352 262,330 350,340 420,390 446,470 450,560!')
  const father =
    hide(green, '150,560! 60,520 20,430 44,350 70,330! 66,400 90,460 170,500!', 12, 3) +
    round(lamp, 16, shape(shirt, '#c8382c')) +
    clip(
      shirt,
      many(10, i =>
        line(
          `M${120 + i * 38} 320Q${112 + i * 38} 440 ${126 + i * 38} 560`,
          i % 2 ? '#2c2040' : '#f0c060',
          i % 2 ? 11 : 4,
          'opacity=".5"',
        ),
      ),
      many(8, i =>
        line(
          `M110 ${340 + i * 32}Q280 ${318 + i * 34} 460 ${346 + i * 32}`,
          i % 2 ? '#2c2040' : '#f0c060',
          i % 2 ? 11 : 4,
          'opacity=".5"',
        ),
      ),
    ) +
    // Spikes down his neck, the head with its long muzzle pressed into the collar by the blow.
    many(6, i =>
      shape(
        poly([
          [196 - i * 3, 214 + i * 24],
          [154 - i * 5, 206 + i * 25],
          [190 - i * 4, 238 + i * 24],
        ]),
        i % 2 ? '#e0a43a' : '#c87a2c',
      ),
    ) +
    hide(dark(green, 0.12), '330,330! 420,318 500,312 516,330 490,358 420,372 340,372!', 9, 5) +
    shape(soft('340,322! 430,312 506,308! 500,326 430,336 350,344!'), '#7a2438') +
    shape(soft('420,326 470,318 520,334 540,362 520,374 492,352 440,340'), '#f07a84') +
    hide(
      green,
      '186,300 182,236 214,186 272,168 330,176 372,204 410,232 468,242 524,262 540,290 520,314 440,320 360,330 300,366 230,360',
      17,
      6,
    ) +
    many(5, i => shape(`M${420 + i * 20} ${316 - i * 0.8}l6 13l6-13Z`, '#fff6e0')) +
    oval(514, 266, 7, 5, '#2c3c2c') +
    oval(490, 262, 5, 4, '#2c3c2c') +
    line('M236 300Q250 320 240 344M262 330Q290 326 300 300', dark(green, 0.45), 3, 'opacity=".6"') +
    eye(352, 214, 30, light(green, 0.14), 0.42, 0.5, -0.6) +
    eye(398, 226, 26, light(green, 0.1), 0.7, -0.5, -0.5) +
    line('M318 186Q352 168 386 192', dark(green, 0.5), 7) +
    many(14, () =>
      oval(210 + r() * 100, 200 + r() * 110, 4 + r() * 6, 3 + r() * 4, dark(green, 0.3), 'opacity=".5"'),
    )
  const fork =
    limb(green, '420,430 500,470 560,440', [58, 44, 32]) +
    round(lamp, 10, shape(ribbon(points('392,404 452,452 512,466'), [84, 70, 54], 16, true), '#c8382c')) +
    line('M586 470L560 366', '#c8ccd8', 7) +
    line('M548 368L544 334M558 366L555 330M568 364L566 332', '#c8ccd8', 4) +
    many(3, i =>
      limb(
        green,
        `${548 + i * 3},${424 + i * 15} ${578 + i * 3},${418 + i * 15} ${590 + i * 2},${428 + i * 14}`,
        [17, 17, 14],
        4,
      ),
    )

  // ---- baby ----
  const peach = '#f0b06a',
    blush = '#f08a6a'
  const chair =
    line('M668 350L636 560M846 350L880 560M690 360L676 560M824 360L838 560', '#8a4a2c', 13) +
    line('M664 360L634 552M842 356L874 552', '#e0a060', 3) +
    round(lamp, 8, rect(690, 190, 134, 180, '#a85c34', 'rx="22"')) +
    line('M710 220V360M756 214V360M802 220V360', '#6a3424', 5)
  const baby =
    hide(peach, '690,360! 676,300 700,256 756,244 812,256 836,300 824,360!', 10, 11) +
    shape(soft('714,360! 716,310 756,290 796,310 798,360!'), '#fbd8a0') +
    round(lamp, 6, shape(soft('684,332! 756,344 828,332! 834,372! 678,372!'), '#ffffff')) +
    limb(peach, '820,290 858,270 870,226', [36, 30, 26]) +
    many(3, i => limb(peach, `870,222 ${856 + i * 14},${194 - (i === 1 ? 8 : 0)}`, [15, 12], 4)) +
    // His head is half of him.
    many(5, i =>
      hide(
        blush,
        `${712 + i * 22},${78 - Math.sin((i / 4) * 3.14) * 14}! ${716 + i * 22},${52 - Math.sin((i / 4) * 3.14) * 18} ${732 + i * 22},${56 - Math.sin((i / 4) * 3.14) * 18} ${736 + i * 22},${80 - Math.sin((i / 4) * 3.14) * 14}!`,
        4,
        i,
      ),
    ) +
    hide(
      peach,
      '672,160 676,108 712,72 762,60 814,74 846,112 850,160 838,206 800,244 742,252 690,236 660,206',
      15,
      12,
    ) +
    many(12, i => oval(700 + ((i * 47) % 126), 84 + ((i * 13) % 20), 5, 4, blush, 'opacity=".8"')) +
    // Laughing, two teeth below.
    shape(soft('668,188! 710,196 760,198 812,184! 808,222 770,246 716,244 678,222'), '#7a1c34') +
    shape(soft('690,226 730,216 780,222 770,242 720,244'), '#f07a84') +
    shape('M718 196h18v17q-9 4-18 0ZM738 197h18v17q-9 4-18 0Z', '#fffaf0') +
    hide(
      light(peach, 0.16),
      '654,170 676,150 720,146 764,150 800,166 816,184! 760,199 706,197 666,190',
      8,
      13,
    ) +
    oval(690, 164, 5, 4, '#8a4a3a') +
    oval(716, 160, 5, 4, '#8a4a3a') +
    eye(706, 122, 31, blush, 0.86, -0.7, 0.45) +
    eye(772, 122, 33, blush, 0.9, -0.75, 0.45)
  const pan = group(
    'translate(428 150) rotate(6) scale(1.2)',
    line('M56-4L176 10', '#2a2430', 13) +
      line('M60-8L174 5', '#7a7488', 2.6) +
      round(lamp, 7, shape(soft('-84,-22! 70,-22! 64,16 40,24 -54,24 -78,16'), '#3a3444')) +
      oval(-7, -22, 77, 9, '#5a5468') +
      oval(-7, -21, 70, 6.4, '#1c1824'),
  )
  const swing =
    limb(peach, '700,286 664,250 640,196', [38, 32, 26]) +
    many(3, i =>
      limb(
        peach,
        `${634 + i * 9},${192 + i * 2} ${626 + i * 9},${172 + i * 2} ${636 + i * 8},${166 + i * 2}`,
        [15, 15, 12],
        4,
      ),
    )
  const bang = (n: number, r1: number, r2: number, c: string) =>
    shape(
      poly(
        Array.from(
          { length: n * 2 },
          (_, i): Pt => [
            418 + Math.cos((i / n) * Math.PI + 0.1) * (i % 2 ? r1 : r2),
            158 + Math.sin((i / n) * Math.PI + 0.1) * (i % 2 ? r1 : r2) * 0.72,
          ],
        ),
      ),
      c,
    )

  // ---- what is eaten, and what would rather not be ----
  const tray =
    round(lamp, 5, shape('M560 352H900L920 378H548Z', '#e0a060')) +
    rect(548, 376, 372, 13, '#a8602c', 'rx="5"')
  const table =
    shape('M-10 452H970V560H-10Z', linear(0, 452, 0, 540, [0, '#f0e0b0'], [0.3, '#d8b078'], [1, '#8a4a3c'])) +
    many(16, i => rect(i * 62, 452, 31, 90, '#e0604a', 'opacity=".6"')) +
    rect(0, 480, 960, 20, '#e0604a', 'opacity=".45"') +
    line('M0 452H960', '#fff6d8', 3)
  const dish = (x: number, y: number, food: string) =>
    blur(4, oval(x + 4, y + 8, 88, 13, '#3a1c30', 'opacity=".5"')) +
    round(lamp, 4, oval(x, y, 84, 17, '#f8f0e0')) +
    oval(x, y - 2, 62, 10, '#d8c8b8') +
    food
  const pot =
    shape('M664 428H784V470H664Z', '#1c1020') +
    many(2, i => eye(704 + i * 38, 448, 15, '#7ab04a', 0.8, -0.5, -0.5)) +
    round(lamp, 7, shape(soft('656,462! 792,462! 786,500 760,512 688,512 662,500'), '#4a8a9a')) +
    line('M650 466H798', '#a8dce0', 6) +
    group(
      'rotate(-9 724 430)',
      round(lamp, 5, shape(soft('654,432! 680,410 724,404 768,410 794,432!'), '#4a8a9a')) +
        oval(724, 401, 10, 7, '#e8b04a') +
        line('M652 433H796', '#a8dce0', 5),
    )
  const roast = (x: number, y: number) =>
    line(`M${x + 30} ${y - 26}L${x + 78} ${y - 46}`, '#fff2d8', 13) +
    oval(x + 80, y - 53, 9, 9, '#fff2d8') +
    oval(x + 86, y - 42, 9, 9, '#fff2d8') +
    round(
      lamp,
      9,
      shape(
        soft(
          `${x - 52},${y - 6} ${x - 46},${y - 38} ${x - 8},${y - 54} ${x + 34},${y - 42} ${x + 46},${y - 16} ${x + 28},${y - 2} ${x - 24},${y + 2}`,
        ),
        '#b8602c',
      ),
    ) +
    line(`M${x - 30} ${y - 34}q14-10 28-8M${x - 34} ${y - 22}q20-12 44-8`, '#f4b070', 4, 'opacity=".8"')
  return (
    rect(0, 0, 960, 540, linear(0, 0, 0, 452, [0, '#e8a83c'], [1, '#f4c868'])) +
    many(12, j =>
      many(17, i =>
        group(
          `translate(${i * 60 + (j % 2) * 30} ${j * 44}) scale(.8)`,
          shape(soft('0,-10 8,-3 6,9 -6,9 -8,-3'), '#d8862c', 'opacity=".45"'),
          many(3, k => oval(-8 + k * 8, -15 + (k === 1 ? -3 : 0), 3, 4, '#d8862c', 'opacity=".45"')),
        ),
      ),
    ) +
    window +
    shelf +
    fridge +
    glow(520, 40, 420, '#fff3b8', 0.75) +
    line('M520 0V26', '#5a3428', 4) +
    round(lamp, 6, shape(soft('478,62! 488,30 520,20 552,30 562,62!'), '#4a9a8a')) +
    oval(520, 63, 40, 6, '#fffbe0') +
    chair +
    baby +
    bang(11, 96, 176, '#ffffff') +
    bang(11, 76, 150, '#ffe04a') +
    father +
    pan +
    swing +
    tray +
    table +
    dish(250, 500, roast(250, 500)) +
    fork +
    dish(724, 506, pot) +
    vignette(0.4, '#3a1430')
  )
}
