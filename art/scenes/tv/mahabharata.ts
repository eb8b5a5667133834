import { type Lamp, pose } from '../actors.ts'
import { figure } from '../figure.ts'
import { type Glow, haze, round } from '../form.ts'
import { horse } from '../horse.ts'
import {
  beast,
  blur,
  dice,
  glow,
  group,
  light,
  line,
  linear,
  many,
  oval,
  person,
  poses,
  radial,
  rect,
  shape,
  sky,
  soft,
  vignette,
} from '../kit.ts'

/** Between two armies at sunrise an archer in a golden chariot lets his great bow sink; his blue-skinned charioteer, a peacock feather in his crown, holds the white horses and turns round to speak. */
export default function archerLowersTheBow(): string {
  const r = dice(664),
    lamp: Lamp = { from: [-0.3, -0.95], rim: '#fff2b0', shade: '#3a1450', depth: 0.5 },
    sun: Glow = { from: 255, sun: '#fff2b0', shade: '#4a1850', lit: 0.7, dim: 0.75 },
    gold = '#f0b030'
  /** Men, spears, elephants and banners in rows; they look towards the middle. */
  const army = (side: 1 | -1, color: string, banner: string) => {
    const at = (x: number) => 480 + side * x
    return many(3, row => {
      const y = 352 + row * 22,
        c = [light(color, 0.4), light(color, 0.2), color][row]!,
        h = 44 + row * 12
      return (
        (row < 2
          ? many(2, i => {
              const x = at(300 + i * 130 - row * 40)
              return (
                beast('elephant', x - side * -50, y + 2, 62 + row * 18, c, {
                  flip: side < 0,
                  rim: '#ffe9a0',
                  from: -side,
                }) +
                rect(x + side * 4 - 20, y - 86 - row * 18, 40, 26, banner) +
                shape(
                  `M${x + side * 4 - 27} ${y - 92 - row * 18}L${x + side * 4} ${y - 116 - row * 20}L${x + side * 4 + 27} ${y - 92 - row * 18}Z`,
                  light(banner, 0.3),
                )
              )
            })
          : '') +
        many(13, i => {
          const x = at(214 + i * 22 + r() * 8 + row * 6)
          return (
            line(`M${x + side * 7} ${y}L${x + side * 3} ${y - h * 1.7}`, c, 2.2) +
            shape(`M${x + side * 3 - 3} ${y - h * 1.66}l3-12l3 12Z`, '#fff2c0') +
            person(x, y, h, poses.stand, c, { rim: '#ffe9a0', from: -side }) +
            (i % 4 === 1
              ? line(`M${x} ${y}V${y - h * 2.5}`, c, 2.6) +
                shape(
                  `M${x} ${y - h * 2.5}q${-side * 16}-6 ${-side * 30} 3l${side * 8} 9l${-side * 8} 10q${side * 14}-8 ${side * 30} 0Z`,
                  banner,
                )
              : '')
          )
        })
      )
    })
  }
  // ---- the chariot, its wheel's hub at 0, 0 ----
  const wheel = (x: number, y: number, s: number) => {
    const ring = (q: number, w: number, c: string) =>
      `<circle cx="0" cy="0" r="${q}" fill="none" stroke="${c}" stroke-width="${w}"/>`
    return group(
      `translate(${x} ${y}) scale(${s})`,
      round(
        sun,
        3,
        ring(72, 15, '#c8702c'),
        ...Array.from({ length: 12 }, (_, i) =>
          group(`rotate(${i * 30})`, shape(soft('-4,-14! -8,-40 -4,-68! 4,-68! 8,-40 4,-14!'), gold)),
        ),
        oval(0, 0, 21, 21, gold),
      ),
      ring(72, 3, '#ffe9a0'),
      many(24, i => oval(Math.cos(i * 0.2618) * 72, Math.sin(i * 0.2618) * 72, 3, 3, '#ffe9a0')),
      oval(0, 0, 10, 10, '#a82c3c'),
      oval(-2, -3, 4, 3, '#fff2d0'),
    )
  }
  const canopy = group(
    'translate(300 138)',
    line('M-84 0V214M84 0V214', '#8a4a1c', 9) + line('M-86 0V214M82 0V214', '#ffd86a', 3.4),
    round(sun, 7, shape(soft('-112,8! -86,-28 -40,-44 0,-74! 40,-44 86,-28 112,8! 0,-4'), '#d8343c')),
    line('M0-72Q-50-30-66 4M0-72V-2M0-72Q50-30 66 4', gold, 4),
    many(15, i => shape(`M${-108 + i * 14.6} 4h14l-7 20Z`, i % 2 ? gold : '#2a8a8a')),
    round(sun, 4, oval(0, -82, 9, 10, gold)),
    line('M0-90V-126', '#8a4a1c', 4),
    shape('M0-126q34-8 66 6q-20 6-22 11q18 4 24 9q-36-4-68 0Z', '#ff8a2c'),
  )
  const car = group(
    'translate(300 426)',
    blur(10, oval(60, 76, 300, 15, '#4a1850', 'opacity=".5"')),
    line('M90-18Q190-4 300-62', '#8a4a1c', 13) + line('M90-22Q190-8 300-66', '#ffd86a', 4),
  )
  const body = group(
    'translate(300 426)',
    round(
      sun,
      10,
      shape(
        soft(
          '-118,-78! -104,-92 -88,-78! -40,-62 40,-62 92,-84 130,-124! 152,-118 146,-86 126,-38 96,6! -96,6! -116,-30',
        ),
        gold,
      ),
    ),
    line('M-108-70Q-40-48 40-48T134-100', '#fff2b0', 4),
    line('M-100-8H98', '#a8582c', 6),
    many(6, i => {
      const x = -76 + i * 31
      return group(
        `translate(${x} -28)`,
        // Lotus flowers in relief.
        many(5, k =>
          group(
            `rotate(${(k - 2) * 34})`,
            shape(soft('0,8! -5,-4 0,-17! 5,-4'), k % 2 ? '#d8343c' : '#ff7a5a'),
          ),
        ),
        oval(0, 7, 4, 3, '#fff2b0'),
      )
    }),
    wheel(-6, 16, 0.86),
  )
  // ---- the two who talk ----
  const crown = (c: string, more = '') =>
    shape(soft('-6.4,-3.6! -6,-8 -3,-12 0,-16! 3,-12 6,-8 6.4,-3.6! 0,-5'), c) +
    line('M-6-4.6Q0-6.4 6-4.6M-4.4-8.6Q0-10 4.4-8.6', '#a8582c', 0.7) +
    oval(0, -8, 1.2, 1.4, '#d8343c') +
    more
  const feather = group(
    'translate(-3 -10) rotate(-24)',
    line('M0 0Q-1-8 0-14', '#2a8a5c', 0.9),
    oval(0, -16, 4.4, 6.4, '#2ab08a'),
    oval(0, -15.4, 2.9, 4.2, '#ffc83a'),
    oval(0, -14.8, 1.9, 2.8, '#1c3ac0'),
  )
  const bow = group(
    'rotate(12)',
    line('M-2-40Q17-24 7-4Q5 0 7 4Q17 24-2 40', '#8a2c3c', 2.6) +
      line('M-2-40Q17-24 7-4Q5 0 7 4Q17 24-2 40', '#ffd86a', 0.9),
    line('M-2-40L-2 40', '#fff6e0', 0.5),
    oval(7, 0, 2, 4.6, gold),
  )
  const archer = figure(262, 402, 250, pose(4, [-12, -4], [30, 22], [-8, -4], [8, 4], 12), {
      view: 'side',
      lamp,
      skin: '#b8744c',
      hair: '#1c1020',
      style: 'long',
      top: '#c82c48',
      legs: '#fff0d0',
      sleeves: 'short',
      mood: 'calm',
      skirt: ['#fff0d0', 26, 9, -2],
      hat: crown(gold),
      chest:
        shape(soft('-5,3! 5,3! 6,22 0,26 -5,22'), gold) +
        line('M-4 8H5M-4 13H6M-4 18H5', '#a8582c', 0.6) +
        line('M-5 2L7 24', '#2a8a8a', 1.8),
      behind: group(
        'rotate(-24)',
        shape(soft('-11,2! -4,2! -4,26! -10,26!'), '#8a3a2c') +
          many(
            4,
            i =>
              line(`M${-10 + i * 1.7} 2V-9`, '#ffe9a0', 0.6) +
              shape(`M${-11 + i * 1.7}-9l1-4l1 4Z`, '#ff7a5a'),
          ),
      ),
      hold: [undefined, bow],
    }),
    charioteer = figure(388, 400, 216, pose(-4, [-56, -84], [18, 62], [-10, -4], [12, 4]), {
      view: 'side',
      flip: true,
      lamp,
      skin: '#5a8ae8',
      hair: '#14143c',
      style: 'long',
      top: '#5a8ae8',
      legs: '#ffc83a',
      mood: 'smile',
      skirt: ['#ffc83a', 30, 10, 3],
      hat: crown(gold, feather),
      chest:
        line('M-4 1Q0 9 5 2', gold, 1.6) +
        line('M-5 1Q1 26 6 3', '#fff6ee', 2.2) +
        many(6, i => oval(-4 + i * 1.8, 8 + Math.sin(i * 0.62) * 8, 0.9, 0.9, '#ff7a9a')),
    })
  const tack = (c: string) =>
    shape(soft('-52,-150 8,-150 12,-112! -10,-104 -56,-112!'), c) +
    line('M-56-113Q-20-102 12-113', gold, 5) +
    line('M44-166Q62-140 62-112M98-206L104-166M118-196L108-160', '#a82c3c', 5) +
    many(5, i => oval(46 + i * 4, -158 + i * 11, 3.4, 3.4, gold)) +
    shape(soft('92,-212! 84,-246 98,-262 108,-244 102,-212!'), '#ff5a4a')
  const team =
    horse(724, 486, 172, '#f4e4dc', { lamp, mane: '#e0c0b8', tack: tack('#2a8a8a'), trot: false }) +
    horse(672, 498, 184, '#fffaf0', { lamp, mane: '#f0d8c8', tack: tack('#d8343c') })
  return (
    sky([0, '#3a8ab0'], [0.42, '#a8d8c0'], [0.68, '#ffe8a0'], [1, '#ffd080']) +
    glow(508, 250, 380, '#fff0a0', 0.9) +
    oval(508, 250, 118, 118, radial(508, 250, 118, [0, '#ffffff'], [1, '#ffe890'])) +
    many(26, i => {
      const a = -Math.PI * (i / 25)
      return line(
        `M${508 + Math.cos(a) * 150} ${250 + Math.sin(a) * 150}L${508 + Math.cos(a) * (210 + (i % 2) * 60)} ${250 + Math.sin(a) * (210 + (i % 2) * 60)}`,
        '#fffbe0',
        4,
        'opacity=".35"',
      )
    }) +
    haze(480, 360, 620, 90, '#ffe0a0', 0.8) +
    army(-1, '#8a5a7a', '#e8602c') +
    army(1, '#5a6a8a', '#2a7a9a') +
    shape('M-10 388Q480 376 970 388V550H-10Z', linear(0, 384, 0, 540, [0, '#f0b868'], [1, '#b8683c'])) +
    many(60, () =>
      oval(
        r() * 960,
        404 + r() * 130,
        10 + r() * 50,
        1.6 + r() * 2,
        r() < 0.5 ? '#ffe0a0' : '#a0583c',
        'opacity=".45"',
      ),
    ) +
    car +
    wheel(352, 430, 0.78) +
    canopy +
    archer +
    charioteer +
    body +
    team +
    line('M460 263Q590 322 720 318M460 265Q560 340 664 322', '#8a2c3c', 3.4) +
    // Dust before us.
    haze(180, 520, 320, 34, '#ffe0a8', 0.6) +
    haze(780, 524, 340, 30, '#ffe0a8', 0.55) +
    vignette(0.25, '#4a1850')
  )
}
