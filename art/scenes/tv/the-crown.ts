import { figure } from '../figure.ts'
import { type Glow, haze, round } from '../form.ts'
import { clip, group, line, linear, many, oval, points, rect, ribbon, shape, soft, vignette } from '../kit.ts'
import { both } from '../props.ts'
import { furry } from '../surface.ts'
import { sample, scatter, spark } from '../toon.ts'

const window: Glow = { from: 235, sun: '#fff6d8', shade: '#2a0c34', lit: 0.7, dim: 0.8 },
  gold = '#eebb48',
  fox = '#e08a3c',
  cream = '#fff4e6'

/** The crown of a queen, 250 wide; the rim of ermine lies at y = 0. */
function crown(): string {
  const arch = (x: number, s: number) => `M${x * 100}-52C${x * 128}-130 ${x * 70}-176 ${s}-172`
  return (
    round(window, 10, shape(both('0,-158 56,-150 96,-112 104,-60 100,-20 0,-10'), '#5a2a98')) +
    line('M-60-40Q-70-100-30-146M60-40Q70-100 30-146', '#3a1468', 5, 'opacity=".6"') +
    [-1, 1, -0.12]
      .map(
        x =>
          round(window, 4, line(arch(x, x * 8), gold, 17)) +
          many(9, i => {
            const t = (i + 0.5) / 9,
              m = 1 - t,
              at = (a: number, b: number, c: number, d: number) =>
                a * m ** 3 + 3 * b * m * m * t + 3 * c * m * t * t + d * t ** 3
            return oval(at(x * 100, x * 128, x * 70, x * 8), at(-52, -130, -176, -172), 4.4, 4.4, '#ffffff')
          }),
      )
      .join('') +
    // Band with stones, crosses and lilies above it.
    round(window, 5, shape('M-112-58Q0-36 112-58L108-8Q0 14-108-8Z', gold)) +
    many(5, i => {
      const x = -88 + i * 44,
        y = -28 + 12 * (1 - (x / 112) ** 2)
      return (
        round(window, 3, oval(x, y, 13, 14, ['#d81c3c', '#2a6ae0', '#1cae6a', '#2a6ae0', '#d81c3c'][i]!)) +
        oval(x - 4, y - 5, 3.4, 3, '#ffffff', 'opacity=".9"') +
        (i < 4 ? oval(x + 22, y + 3, 5, 5, '#ffffff') : '')
      )
    }) +
    [-92, 0, 92]
      .map(x =>
        group(
          `translate(${x} ${-60 + 11 * (1 - (x / 112) ** 2)})`,
          round(
            window,
            2,
            shape(
              'M-6 6L-4-12Q-18-8-22-18Q-20-30-4-26Q-12-40 0-44Q12-40 4-26Q20-30 22-18Q18-8 4-12L6 6Z',
              gold,
            ),
          ),
          oval(0, -21, 5.4, 5.4, '#d81c3c'),
        ),
      )
      .join('') +
    // Orb and cross.
    round(window, 4, oval(0, -184, 18, 17, gold)) +
    line('M-17-184H17', '#8a5a1c', 3) +
    round(
      window,
      2,
      shape('M-5-200L-4-212L-16-210V-222L-4-220L-6-234H6L4-220L16-222V-210L4-212L5-200Z', gold),
    ) +
    // Ermine.
    round(window, 7, shape('M-118-14Q0 12 118-14Q126 4 116 16Q0 42-116 16Q-126 4-118-14Z', cream)) +
    many(7, i =>
      shape(
        soft('-3.4,-8! 3.4,-8! 5,6 0,12! -5,6'),
        '#2a1c30',
        `transform="translate(${-96 + i * 32} ${4 + 11 * (1 - ((-96 + i * 32) / 118) ** 2)})"`,
      ),
    )
  )
}

/** A corgi that sits before us, 0, 0 between its eyes. */
function corgi(): string {
  const ear = (s: number) =>
    furry(
      { length: 7, seed: 3, height: 0.3 },
      round(
        window,
        8,
        shape(soft(`${s * 40},-66! ${s * 78},-150 ${s * 134},-206! ${s * 160},-130 ${s * 116},-24!`), fox),
      ),
    ) +
    shape(soft(`${s * 64},-76! ${s * 94},-142 ${s * 130},-178! ${s * 142},-122 ${s * 106},-54!`), '#f4b49c') +
    shape(
      soft(`${s * 64},-70! ${s * 78},-104 ${s * 92},-126! ${s * 94},-92 ${s * 92},-56!`),
      cream,
      'opacity=".8"',
    )
  return (
    // Body: broad chest in a white bib, short legs.
    furry(
      { length: 12, seed: 5, height: 0.3 },
      round(window, 20, shape(both('0,40 96,70 142,150 158,250 150,330 0,340'), fox)),
    ) +
    furry(
      { length: 14, seed: 8, height: 0.3 },
      round(window, 18, shape(both('0,60 70,80 92,140 84,220 60,300 0,330'), cream)),
    ) +
    ear(-1) +
    ear(1) +
    furry(
      { length: 9, seed: 2, height: 0.3 },
      round(
        window,
        18,
        shape(both('0,-104 58,-98 104,-60 124,0 116,46 76,80 0,98'), fox),
        shape(both('0,-104! 13,-60 20,-14 56,14 84,40 70,84 30,106 0,108'), cream),
      ),
    ) +
    [-1, 1]
      .map(
        s =>
          shape(soft(`${s * 34},-44! ${s * 48},-54 ${s * 66},-46! ${s * 50},-40`), '#f8c88a') +
          oval(s * 52, -10, 18, 18, '#3a1a14') +
          oval(s * 52, -9, 15.6, 16, '#5a2c1a') +
          oval(s * 52, -10, 9, 10, '#140a10') +
          oval(s * 52 - 6, -17, 5.4, 5.4, '#ffffff') +
          oval(s * 52 + 5, -2, 2.4, 2.4, '#ffffff', 'opacity=".8"') +
          line(`M${s * 33} -12Q${s * 46} -34 ${s * 71} -14`, '#2a1014', 4.6),
      )
      .join('') +
    // Tongue, mouth, nose.
    shape(soft('-15,64! 0,68 17,64! 17,92 2,104 -13,92'), '#ff7a8a') +
    line('M1 72V92', '#c84a64', 2.4) +
    line('M-46 52Q-34 74-14 70Q-2 68 0 56Q2 68 14 70Q34 74 46 52', '#4a1c20', 4.6) +
    round({ ...window, lit: 0.5 }, 5, shape(both('0,22 22,22 30,34 18,50 0,57'), '#241420')) +
    oval(-8, 29, 8, 4, '#ffffff', 'opacity=".6"') +
    many(6, i => oval((i % 2 ? 1 : -1) * (30 + Math.floor(i / 2) * 9), 54 + (i % 3) * 5, 1.8, 1.8, '#a8784c'))
  )
}

/** In the palace a corgi sits in the ermine of a purple robe with a heavy crown askew on its head, while a young woman in white stands at the tall window with her back to us. */
export default function whoWearsIt(): string {
  const pane = (x: number, w: number) =>
    rect(x - 22, -10, w + 44, 420, linear(x - 22, 0, x + w + 22, 0, [0, '#fff4dc'], [1, '#d8b488'])) +
    rect(x, -10, w, 396, linear(0, 0, 0, 386, [0, '#a8d8f4'], [0.6, '#f0fbf8'], [1, '#cfe8b4'])) +
    // The long avenue and a fountain, far below.
    clip(
      `M${x} -10h${w}v396h${-w}Z`,
      shape(`M${x + w / 2 - 6} 300h12L${x + w / 2 + 60} 400h-120Z`, '#f4d8b8'),
      many(8, i =>
        oval(
          x + w / 2 + (i % 2 ? 1 : -1) * (22 + Math.floor(i / 2) * 24),
          318 + Math.floor(i / 2) * 14,
          15 + i * 2,
          17 + i * 2,
          i % 3 ? '#6aa860' : '#8ac070',
        ),
      ),
    ) +
    line(`M${x + w / 2}-10V386M${x} 92h${w}M${x} 194h${w}M${x} 296h${w}`, '#fff8e8', 7) +
    line(`M${x} 386h${w}`, '#fff8e8', 12)
  const drape = (x: number, s: number) =>
    round(
      window,
      9,
      shape(
        soft(
          `${x - s * 14},-20! ${x + s * 88},-20! ${x + s * 80},120 ${x + s * 34},250! ${x + s * 52},330 ${x + s * 56},430! ${x - s * 14},430!`,
        ),
        '#b8283c',
      ),
    ) +
    many(4, i =>
      line(
        `M${x + s * (6 + i * 20)}-10Q${x + s * (4 + i * 17)} 140 ${x + s * (2 + i * 9)} 250Q${x + s * (4 + i * 12)} 340 ${x + s * (4 + i * 13)} 430`,
        '#6a1030',
        3,
        'opacity=".6"',
      ),
    ) +
    line(`M${x - s * 14} 244L${x + s * 36} 256`, gold, 10)
  const lady = figure(
    806,
    452,
    330,
    {
      arms: [
        [-14, 12],
        [14, -14],
      ],
      legs: [
        [-2, 0],
        [2, 0],
      ],
    },
    {
      view: 'back',
      lamp: { from: [-0.5, -0.85], rim: '#fffbe8', shade: '#4a2450', depth: 0.45 },
      skin: '#f4c8a4',
      hair: '#4a2a24',
      style: 'bob',
      top: '#fff6e8',
      sleeves: 'short',
      legs: '#fff6e8',
      skirt: ['#fff6e8', 47, 20],
      waist: 0.78,
      chest: shape('M-7 2L-3.6 1.4L7 26L4.6 31Z', '#3a7ad8'),
      hat:
        line('M-5-4.4Q0-8.4 5-4.4', '#ffffff', 1.6) +
        many(5, i => oval(-4 + i * 2, -6.4 - Math.sin((i / 4) * 3.14) * 1.6, 0.9, 1.1, '#dff0ff')),
    },
  )
  // The robe: purple velvet in heaps, its border of ermine.
  const border = (way: string, w: number, seed: number) =>
    round(window, 9, shape(ribbon(points(way), [w, w, w], 40, true), cream)) +
    sample(points(way), 19)
      .slice(1, -1)
      .map(([x, y], i) =>
        shape(
          soft('-4,-10! 4,-10! 6,6 0,14! -6,6'),
          '#2a1c30',
          `transform="translate(${x + (i % 2 ? 9 : -9)} ${y + (i % 2 ? 6 : -6)}) rotate(${(i * seed) % 60})"`,
        ),
      )
      .join('')
  return (
    rect(0, 0, 960, 540, linear(0, 0, 0, 420, [0, '#d8b080'], [1, '#f0d4a4'])) +
    // Panelled wall with gilded mouldings, two windows.
    many(3, i => line(`M${20 + i * 330} 20h70v330h-70Z`, gold, 5, 'opacity=".8"')) +
    pane(118, 150) +
    pane(690, 170) +
    drape(92, 1) +
    drape(296, -1) +
    drape(664, 1) +
    drape(888, -1) +
    shape('M-10 410H970V560H-10Z', linear(0, 410, 0, 540, [0, '#c8343c'], [1, '#6a1030'])) +
    many(2, i =>
      shape(i ? 'M700 410H850L700 560H420Z' : 'M130 410H260L60 560H-160Z', '#ffdca0', 'opacity=".35"'),
    ) +
    lady +
    // The robe lies where it fell.
    round(
      window,
      18,
      shape(
        soft('-30,560! -30,490 90,462 220,470 420,440 620,462 760,452 880,484 990,476! 990,560!'),
        '#5a2a98',
      ),
    ) +
    line(
      'M160 500Q300 470 420 480M590 476Q650 468 700 472M-20 510Q60 484 140 500M760 500Q860 470 970 510',
      '#3a1468',
      7,
      'opacity=".6"',
    ) +
    group('translate(436 306) scale(.9)', corgi()) +
    group('translate(440 228) rotate(-9) scale(.68)', crown()) +
    border('-40,516 60,504 180,520 330,532 470,508 620,532 760,506 880,528 1000,510', 44, 17) +
    scatter(3, 9, q => spark(340 + q() * 190, 70 + q() * 130, 5 + q() * 13)) +
    haze(190, 180, 330, 300, '#fff6d0', 0.35) +
    vignette(0.35, '#2a0c24')
  )
}
