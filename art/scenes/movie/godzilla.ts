import { type Lamp, lit } from '../actors.ts'
import {
  beam,
  blur,
  dark,
  dice,
  fog,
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
  rect,
  ribbon,
  shape,
  soft,
  vignette,
  W,
} from '../kit.ts'

/** Grey night over a harbour: a giant lizard with jagged plates on its back wades ashore through power lines, its white-hot breath melts a pylon. */
export default function outOfTheHarbour(): string {
  const r = dice(160),
    lamp: Lamp = { from: [0.9, -0.42], rim: '#e8fff4', shade: '#0a1418', depth: 0.65, edge: 0.95 },
    hide = '#4a5a58',
    part = (d: string, size = 5) => {
      const p = points(d),
        xs = p.map(q => q[0])
      return lit(
        lamp,
        size,
        shape(
          soft(d),
          linear(
            Math.min(...xs),
            0,
            Math.max(...xs),
            0,
            [0, dark(hide, 0.45)],
            [0.6, hide],
            [1, light(hide, 0.3)],
          ),
        ),
      )
    }
  const scales = (n: number, x: number, y: number, w: number, h: number) =>
    many(n, () => {
      const px = x + (r() - 0.5) * w,
        py = y + (r() - 0.5) * h
      return line(
        `M${px - 6} ${py}q6 7 12 0`,
        r() < 0.35 ? light(hide, 0.3) : dark(hide, 0.5),
        2.2,
        'opacity=".55"',
      )
    })
  // Plates like torn maple leaves along the spine, the largest in the middle.
  const plate = (x: number, y: number, s: number, turn: number) =>
    group(
      `translate(${x} ${y}) rotate(${turn}) scale(${s})`,
      lit(
        lamp,
        2.4,
        shape(
          'M-24 8L-34-16L-22-14L-26-44L-10-34L0-66L10-34L26-42L20-14L32-14L22 8Z',
          linear(0, -66, 0, 8, [0, '#dffff4'], [0.35, '#8ab8b0'], [1, '#2c3c40']),
        ),
      ),
      line('M0 0V-48M-8 0L-18-28M8 0L18-28', '#2c3c40', 2, 'opacity=".6"'),
    )
  const pylon = (x: number, y: number, h: number, c: string, bend = 0, hot = '') => {
    const p = (t: number, s: number): Pt => [
        x + s * h * 0.13 * (1 - t * 0.78) + bend * t * t * h,
        y - h * t * (1 - Math.abs(bend) * 0.25 * t),
      ],
      legs = Array.from({ length: 8 }, (_, i) => i / 7),
      to = (q: Pt) => `${q[0].toFixed(1)} ${q[1].toFixed(1)}`,
      d =
        `M${legs.map(t => to(p(t, -1))).join('L')}M${legs.map(t => to(p(t, 1))).join('L')}` +
        legs
          .slice(0, -1)
          .map(
            (t, i) => `M${to(p(t, -1))}L${to(p(legs[i + 1]!, 1))}M${to(p(t, 1))}L${to(p(legs[i + 1]!, -1))}`,
          )
          .join(''),
      arm = (t: number, w: number) => {
        const [ax, ay] = p(t, 0)
        return `M${ax - w} ${ay + 4}L${ax} ${ay - 9}L${ax + w} ${ay + 4}Z`
      }
    return line(d + arm(0.72, h * 0.17) + arm(0.88, h * 0.14), hot || c, Math.max(2, h * 0.013))
  }
  const beast =
    // Tail far behind him, then plates, legs, trunk.
    part('330,470 220,452 130,440 70,396 40,340! 62,380 120,402 220,398 330,380', 4) +
    [
      [152, 396, 0.42, -24],
      [214, 388, 0.56, -22],
      [282, 370, 0.74, -34],
      [318, 316, 1.02, -52],
      [330, 250, 1.26, -64],
      [352, 184, 1.14, -58],
      [384, 132, 0.84, -46],
      [418, 92, 0.56, -34],
    ]
      .map(([x, y, s, t]) => plate(x!, y!, s!, t!))
      .join('') +
    part('330,350 400,330 440,400 430,480 440,520! 320,520! 316,440') +
    part('470,350 550,350 574,420 560,480 580,520! 460,520! 450,430') +
    part(
      '404,110 470,104 510,150 560,230 586,310 574,400 520,452 420,456 346,420 322,340 334,250 362,170',
      7,
    ) +
    shape(
      soft('500,170 540,230 566,310 556,390 520,430 500,380 506,290 490,220'),
      light(hide, 0.22),
      'opacity=".6"',
    ) +
    many(11, i =>
      line(
        `M${496 + Math.sin(i * 0.3) * 12} ${190 + i * 22}Q${530 + i * 2} ${204 + i * 21} ${540 + Math.sin(i * 0.32) * 26} ${188 + i * 21}`,
        dark(hide, 0.45),
        3,
        'opacity=".7"',
      ),
    ) +
    scales(150, 420, 300, 150, 290) +
    scales(40, 380, 440, 90, 90) +
    lit(
      lamp,
      3,
      oval(496, 222, 27, 27, hide),
      shape(ribbon(points('492,224 556,262 612,236'), [48, 34, 24], 14, true), hide),
    ) +
    many(4, i => shape(`M${606 + i * 4} ${224 + i * 8}l24 ${-7 + i * 4}l-18 ${10}Z`, '#e8f4ec')) +
    lit(
      lamp,
      3,
      oval(450, 236, 30, 30, light(hide, 0.08)),
      shape(ribbon(points('448,236 500,300 566,296'), [52, 38, 26], 14, true), light(hide, 0.08)),
    ) +
    many(4, i => shape(`M${558 + i * 3} ${284 + i * 8}l24 ${-5 + i * 4}l-18 ${9}Z`, '#e8f4ec')) +
    // Head in profile, jaws wide.
    part('462,118 500,130 540,150 586,158 604,150! 596,172 560,182 510,176 470,164', 3) +
    part('404,120 414,70 452,44 500,42 540,58 590,74 616,90 612,108! 560,112 520,122 490,146 440,160', 4) +
    shape(soft('500,128 560,114 606,110! 600,150! 540,148'), '#c8fff0') +
    many(9, i => shape(`M${514 + i * 11} ${121 - i * 1.3}l4 13l6-14Z`, '#ffffff')) +
    many(8, i => shape(`M${516 + i * 10} ${145 + i * 1.2}l5-12l5 12Z`, '#ffffff')) +
    shape(soft('492,62 520,60 536,72 514,74'), dark(hide, 0.6)) +
    oval(518, 74, 7, 5.4, '#fffbd0') +
    oval(520, 74, 3, 4, '#1c1418') +
    line('M486 60Q512 50 540 66', dark(hide, 0.6), 6) +
    oval(600, 88, 4, 3, dark(hide, 0.6)) +
    scales(34, 450, 92, 70, 70)
  const block = (x: number, w: number, h: number, c: string) =>
    rect(x, 500 - h, w, h + 50, linear(x, 0, x + w, 0, [0, c], [1, light(c, 0.18)])) +
    many(Math.floor(w / 14) * Math.floor(h / 18), i => {
      const n = Math.floor(w / 14)
      return r() < 0.45
        ? rect(
            x + 5 + (i % n) * 14,
            508 - h + Math.floor(i / n) * 18,
            7,
            9,
            r() < 0.6 ? '#ffcf7a' : '#8aa8a0',
            'opacity=".85"',
          )
        : ''
    })
  return (
    rect(0, 0, W, 540, linear(0, 0, 0, 460, [0, '#10181f'], [0.5, '#34484c'], [0.85, '#8a9a90'])) +
    many(12, i =>
      blur(
        16,
        oval(
          ((i * 331) % 1000) - 10,
          40 + ((i * 71) % 190),
          170,
          24,
          i % 2 ? '#5a6c6c' : '#1c282e',
          'opacity=".6"',
        ),
      ),
    ) +
    beam([90, 500], [230, -30], 10, 80, '#e8fff4', 0.4, 6) +
    beam([880, 500], [720, -30], 10, 80, '#e8fff4', 0.4, 6) +
    beam([240, 500], [440, 0], 10, 90, '#e8fff4', 0.3, 7) +
    fog(430, 90, '#a8b8ac', 0.5, 4) +
    many(9, i => block(i * 112 - 30, 74, 40 + ((i * 53) % 70), '#3a4c50')) +
    // Cranes of the port.
    line('M60 480V330L180 366M60 340L20 376M60 330L120 480M180 366V420', '#22323a', 6) +
    pylon(910, 500, 230, '#22323a') +
    fog(470, 60, '#8a9c94', 0.5, 8) +
    glow(640, 140, 330, '#c8fff0', 0.45) +
    beast +
    // His breath and what it does to the steel.
    beam([596, 130], [830, 236], 22, 130, '#c8fff4', 0.95, 8) +
    beam([590, 128], [800, 216], 16, 56, '#ffffff', 1, 4) +
    glow(784, 214, 150, '#ffb45a', 0.95) +
    pylon(
      768,
      512,
      372,
      '#2a3a40',
      0.15,
      linear(0, 150, 0, 400, [0, '#fffbe0'], [0.35, '#ffc24a'], [0.65, '#ff6a2c'], [1, '#2a3a40']),
    ) +
    many(30, () => {
      const x = 730 + r() * 110,
        y = 220 + r() * 240
      return line(
        `M${x} ${y}v${8 + r() * 24}`,
        r() < 0.5 ? '#ffd07a' : '#ff8a3c',
        2 + r() * 3,
        'opacity=".9"',
      )
    }) +
    // Torn wires hang round him.
    line(
      'M-10 250Q180 372 360 330T560 372Q640 420 690 262M-10 290Q200 420 420 380M846 262Q900 330 970 300M690 262Q640 470 604 474',
      '#0e181c',
      3,
    ) +
    many(3, i => glow([604, 420, 560][i]!, [474, 380, 372][i]!, 34, '#e8fff4', 0.9)) +
    block(-20, 130, 66, '#22323a') +
    block(130, 90, 44, '#1c2a32') +
    block(640, 96, 50, '#1c2a32') +
    block(850, 130, 84, '#22323a') +
    rect(0, 500, W, 50, linear(0, 500, 0, 540, [0, '#5a7070'], [1, '#10181f'])) +
    many(60, () =>
      oval(r() * W, 503 + r() * 34, 8 + r() * 30, 1.4, mix('#c8fff0', '#5a7070', r()), 'opacity=".6"'),
    ) +
    many(44, () => {
      const a = Math.PI * (1 + r()),
        d = r(),
        s = 2 + r() * 5
      return oval(450 + Math.cos(a) * d * 190, 504 + Math.sin(a) * d * 74, s, s, '#e8fff6', 'opacity=".7"')
    }) +
    vignette(0.55, '#060c10')
  )
}
