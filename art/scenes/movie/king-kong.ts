import { type Lamp, lit } from '../actors.ts'
import {
  blur,
  cloud,
  dark,
  dice,
  fog,
  glow,
  group,
  light,
  line,
  linear,
  many,
  oval,
  points,
  rect,
  ribbon,
  shape,
  sky,
  skyline,
  soft,
  vignette,
} from '../kit.ts'

/** Dawn over the city: a giant ape clings to the tip of the highest tower and reaches for one of four biplanes. */
export default function towerTop(): string {
  const r = dice(33),
    lamp: Lamp = { from: [0.9, -0.4], rim: '#ffd9b0', shade: '#1a1a40', depth: 0.5, edge: 0.95 },
    fur = '#4e4460'
  // Tufts along an arm, leg or back.
  const hair = (a: string, w: number, n: number, c: string, s = 1) => {
    const p = points(a)
    return many(n, i => {
      const t = (i / n) * (p.length - 1),
        k = Math.floor(t),
        f = t - k,
        [x1, y1] = p[k]!,
        [x2, y2] = p[Math.min(k + 1, p.length - 1)]!
      const x = x1 + (x2 - x1) * f + (r() - 0.5) * w,
        y = y1 + (y2 - y1) * f + (r() - 0.5) * w
      return line(`M${x} ${y}q${s * 3} 6 ${s * (2 + r() * 5)} ${9 + r() * 9}`, c, 2, 'opacity=".5"')
    })
  }
  const limb = (a: string, widths: number[]) => {
    return (
      lit(lamp, 3, shape(ribbon(points(a), widths, 18, true), fur)) +
      hair(a, Math.min(...widths) * 0.8, 26, dark(fur, 0.35)) +
      hair(a, Math.min(...widths) * 0.7, 14, light(fur, 0.25))
    )
  }
  const hand = (x: number, y: number, turn: number, open: boolean) =>
    group(
      `translate(${x} ${y}) rotate(${turn})`,
      lit(
        lamp,
        2,
        ...(open
          ? [
              '-14,-10 -26,-34 -20,-42 -10,-36 -2,-14',
              '-6,-12 -8,-48 1,-54 8,-46 8,-12',
              '2,-10 14,-46 24,-46 24,-36 14,-8',
              '12,-6 32,-26 40,-22 36,-12 18,4',
              '-14,4 -34,-4 -38,6 -28,14 -10,14',
            ]
          : ['-18,-12 -14,-24 0,-26 4,-12', '-2,-12 2,-25 14,-24 16,-10', '10,-10 16,-20 26,-16 24,-2']
        ).map(d => shape(soft(d), '#6a5a70')),
        shape(soft('-18,-12 0,-18 18,-10 18,10 0,18 -18,10'), '#5c4e66'),
      ),
    )
  const plane = (x: number, y: number, k: number, turn: number, flip = 1) =>
    group(
      `translate(${x} ${y}) rotate(${turn}) scale(${k * flip} ${k})`,
      lit(
        { ...lamp, from: [0.9 * flip, -0.4] },
        1.4,
        shape(soft('-74,-26! -58,-24 -54,-4 -70,-4!'), '#c05a4a'),
        shape(soft('46,-12 54,-2 46,10 10,13 -60,4 -74,-2 -60,-8 6,-13'), '#7a86a8'),
        shape('M-52-44H22L34-38H-44Z', '#d8b890'),
        shape('M-56 20H30L40 27H-46Z', '#c8a080'),
        line('M-36-40L-40 22M16-40L20 22M-10-40L-14-10', '#5a5070', 2.6),
        line('M-36-40L20 22M16-40L-40 22', '#5a5070', 0.9),
        oval(-8, -15, 7, 7, '#5a3a3a'),
        line('M2 12L-4 34M18 12L16 34', '#5a5070', 3),
        oval(6, 36, 10, 10, '#2c2440'),
      ),
      oval(58, -2, 4, 36, '#fff3e0', 'opacity=".4"'),
      line('M57-34V30', '#8a6a5a', 1.6),
    )
  const block = (x: number, y: number, w: number, h: number) => {
    const stone = linear(x, 0, x + w, 0, [0, '#6a6a96'], [0.55, '#a89ab4'], [1, '#f0c8b0'])
    return (
      rect(x, y, w, h, stone) +
      many(Math.floor(w / 16), i => rect(x + 5 + i * 16, y + 10, 7, h - 10, '#4a4a7c', 'opacity=".75"')) +
      rect(x - 3, y, w + 6, 7, '#ffe2c8')
    )
  }
  return (
    sky([0, '#7f93b8'], [0.35, '#b8b4c8'], [0.62, '#f4cdb4'], [0.78, '#ffe6c4']) +
    glow(850, 330, 420, '#fff0cc', 0.95) +
    cloud(130, 130, 340, '#d8cfd8', '#8f9abc', 3, 0.6) +
    cloud(820, 90, 380, '#f6dccc', '#a8a4c0', 8, 0.6) +
    cloud(700, 250, 260, '#ffe6d0', '#d0b4bc', 5, 0.6) +
    skyline(4, 470, 130, '#b8a8bc', '#ffe6b8', 0.35) +
    fog(430, 90, '#ffe2c8', 0.55) +
    skyline(9, 530, 140, '#8a86ac', '#fff0c0', 0.5) +
    fog(500, 70, '#f4d0c0', 0.5, 5) +
    // The tower: steps, a crown of glass, the mast.
    block(250, 470, 300, 90) +
    block(282, 404, 236, 70) +
    block(326, 300, 148, 108) +
    shape(
      'M340 302Q346 220 386 190H414Q454 220 460 302Z',
      linear(340, 0, 460, 0, [0, '#5a6090'], [0.6, '#a89ab4'], [1, '#ffd9b8']),
    ) +
    many(5, i =>
      line(`M${356 + i * 22} 300Q${366 + i * 17} 226 ${390 + i * 5} 194`, '#4a4a7c', 3, 'opacity=".7"'),
    ) +
    rect(384, 128, 32, 66, linear(384, 0, 416, 0, [0, '#6a6a96'], [1, '#ffdcc0'])) +
    shape('M392 130L397 30H403L408 130Z', linear(392, 0, 408, 0, [0, '#6a6a96'], [1, '#ffe6cc'])) +
    // The ape holds the mast with one arm and stands on the crown's edge.
    limb('452,250 410,178 398,106', [58, 46, 40]) +
    hand(398, 96, -8, false) +
    limb('520,380 560,400 530,430 500,462', [82, 70, 50, 36]) +
    lit(lamp, 2, shape(soft('478,452 512,448 540,462 538,474 476,474'), '#5c4e66')) +
    limb('470,372 430,386 428,420 424,446', [84, 72, 50, 38]) +
    lit(
      lamp,
      4,
      shape(
        soft('470,186 520,176 566,200 586,250 578,320 552,386 500,410 450,394 424,340 430,262 444,212'),
        fur,
      ),
    ) +
    lit(lamp, 3, shape(soft('470,246 512,236 548,256 540,300 506,312 470,296'), '#6e6078')) +
    line(
      'M508 244V304M472 318Q506 330 542 314M476 344Q506 354 536 340',
      dark(fur, 0.4),
      3.4,
      'opacity=".6"',
    ) +
    hair('440,230 430,320 450,390', 30, 50, dark(fur, 0.35), -1) +
    hair('566,220 576,310 540,390', 34, 50, light(fur, 0.28)) +
    hair('470,200 500,380', 90, 40, dark(fur, 0.3)) +
    lit(lamp, 2, shape(soft('404,438 440,432 458,446 456,458 402,458'), '#5c4e66')) +
    limb('548,226 620,196 676,142', [72, 56, 42]) +
    hand(690, 128, 42, true) +
    // Head in half profile, mouth open.
    lit(
      lamp,
      3,
      shape(soft('478,196 470,156 486,122 514,104 540,112 556,136 560,166 552,196 520,212'), fur),
    ) +
    lit(
      lamp,
      1.6,
      shape(soft('522,138 548,134 562,146 572,164 580,180 572,204 546,214 524,204 516,172'), '#7d6c80'),
    ) +
    shape(soft('536,182 560,178 573,184 568,200 548,206 536,198'), '#3a1430') +
    shape('M541 183L545 192L549 182M560 180L564 190L568 182M546 204L550 195L554 204', '#fff6e0') +
    oval(563, 166, 4, 3, '#2c1c34') +
    shape(soft('520,142 540,136 560,142 562,149 540,146 524,152'), dark(fur, 0.4)) +
    oval(548, 152, 4.4, 3.6, '#fff0d0') +
    oval(549.6, 152, 2.2, 2.8, '#1c1024') +
    oval(492, 166, 9, 13, '#6a5a70') +
    hair('484,130 480,190', 20, 16, light(fur, 0.2)) +
    plane(760, 108, 1.12, -14, -1) +
    plane(190, 214, 0.86, 9) +
    plane(848, 332, 0.62, 6, -1) +
    plane(110, 76, 0.5, -4) +
    line('M700 116l-26 8M690 134l-20 5', '#fff6d0', 3) +
    blur(12, ...many(6, i => `${oval(i * 190, 534, 150, 26, '#ffe2cc', 'opacity=".55"')}|`).split('|')) +
    vignette(0.4, '#1c1c48')
  )
}
