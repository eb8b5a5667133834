import { type Lamp, lit, pose } from '../actors.ts'
import { figure } from '../figure.ts'
import {
  blur,
  cloud,
  dark,
  dice,
  glow,
  group,
  light,
  line,
  linear,
  many,
  oval,
  radial,
  rect,
  shape,
  soft,
  vignette,
  W,
} from '../kit.ts'

/** The sky is a painted wall: a small sailing boat has rammed its bowsprit into it, and a man in a cardigan climbs steps along the clouds to a dark door. */
export default function edgeOfTheSky(): string {
  const r = dice(145),
    lamp: Lamp = { from: [-0.6, -0.8], rim: '#ffffff', shade: '#2c5a8a', depth: 0.4 },
    foot = 402
  const steps = 11,
    sx = (i: number) => 566 + i * 21,
    sy = (i: number) => foot + 4 - i * 17,
    stairs = (c1: string, c2: string) =>
      many(steps, i =>
        rect(sx(i), sy(i) - 17, 21.6, foot + 30 - sy(i), linear(0, 200, 0, foot, [0, c1], [1, c2])),
      )
  const landing = [sx(steps), sy(steps)] as const
  const man = (ghost?: string) => {
    const c = (x: string) => ghost ?? x
    return figure(sx(6) + 6, sy(6) - 17, 152, pose(4, [70, 98], [-18, 4], [-14, -18], [40, 4]), {
      view: 'side',
      lamp: ghost ? { ...lamp, rim: ghost, shade: ghost } : lamp,
      skin: c('#f0b890'),
      hair: c('#5a3a2c'),
      mood: ghost ? 'none' : 'calm',
      top: c('#f4e4c4'),
      legs: c('#5a5c7a'),
      shoes: c('#3a2a3a'),
      chest: ghost ? '' : line('M4 2L5.4 32', '#c8a478', 0.8) + shape('M2 0L5 0L5 8Z', '#3a6a9a'),
    })
  }
  const rigging = (c?: string) =>
    line('M190 394V70', c ?? '#c89a62', 9) +
    line('M198 330L352 338', c ?? '#c89a62', 7) +
    line('M190 76L50 392M190 76L366 376M190 150L336 372', c ?? '#8aa8c0', 1.6) +
    shape(
      soft('199,92! 250,190 300,270 344,326! 260,318 199,322!'),
      c ?? linear(199, 0, 344, 0, [0, '#ffffff'], [1, '#dce8f0']),
    ) +
    shape(
      soft('181,112! 150,210 110,300 70,356! 130,350 181,346!'),
      c ?? linear(70, 0, 181, 0, [0, '#f0f6fa'], [1, '#ffffff']),
    ) +
    (c
      ? ''
      : line(
          'M210 140Q240 150 262 208M206 210Q256 214 300 268M176 170Q150 176 140 226M176 250Q130 260 108 300',
          '#b8ccd8',
          2,
        ))
  const hull = soft('34,384! 120,396 260,392 396,364! 372,424 330,456 90,456 52,430')
  const boat = group(
    'rotate(-4 220 420)',
    rigging(),
    line('M360 378L520 338', '#a8703c', 11),
    line('M360 375L520 335', '#e8b878', 3),
    lit(lamp, 4, shape(hull, linear(0, 370, 0, 456, [0, '#ffffff'], [0.6, '#dce8f2'], [1, '#8ab4d0']))),
    shape(soft('36,392! 120,404 260,400 392,373! 390,382! 260,409 120,413 39,402!'), '#d8503c'),
    shape(soft('110,396! 120,372 210,370 232,394!'), '#e8c08a'),
    rect(140, 378, 22, 10, '#4a6a8a'),
    rect(174, 378, 22, 10, '#4a6a8a'),
  )
  // Cracks run out from the hole that the bowsprit has torn.
  const hx = 514,
    hy = 316
  const cracks = many(11, i => {
    const a = i * 0.571 + r() * 0.3,
      l = 40 + r() * 70,
      p = (t: number, o: number) => `${hx + Math.cos(a + o) * l * t} ${hy + Math.sin(a + o) * l * t}`
    return line(`M${hx} ${hy}L${p(0.45, 0.12)}L${p(0.7, -0.1)}L${p(1, 0.08)}`, '#3a6a94', 2.6)
  })
  const hole = shape(
    `M${Array.from({ length: 14 }, (_, i) => {
      const a = i * 0.449,
        d = i % 2 ? 20 : 37 + r() * 9
      return `${hx + Math.cos(a) * d} ${hy + Math.sin(a) * d * 0.86}`
    }).join('L')}Z`,
    '#1c2444',
  )
  const shadow = (...body: string[]) => `<g opacity=".26">${group('translate(58 26)', ...body)}</g>`
  return (
    rect(0, 0, W, 540, linear(0, 0, 0, foot, [0, '#4aa8ec'], [0.6, '#9ad8fa'], [1, '#e4f8ff'])) +
    glow(240, 60, 460, '#ffffff', 0.45) +
    cloud(300, 200, 330, '#ffffff', '#b8dcf4', 3) +
    cloud(760, 130, 380, '#ffffff', '#b8dcf4', 6) +
    cloud(610, 290, 330, '#ffffff', '#c4e4f8', 9) +
    cloud(90, 320, 250, '#ffffff', '#c4e4f8', 5) +
    cloud(890, 340, 260, '#ffffff', '#c4e4f8', 12) +
    // Seams between the painted panels, and a few lost bolts: this sky is a wall.
    line(
      'M0 96Q480 80 960 96M0 236Q480 226 960 236M160 0V402M400 0V402M640 0V402M880 0V402',
      '#5a9cd0',
      1.4,
      'opacity=".55"',
    ) +
    many(36, i =>
      oval(
        [160, 400, 640, 880][i % 4]! + 7,
        24 + Math.floor(i / 4) * 44,
        1.8,
        1.8,
        '#4a8cc4',
        'opacity=".7"',
      ),
    ) +
    // Shadows fall on the clouds.
    blur(
      2.4,
      shadow(
        group('rotate(-4 220 420)', rigging('#1c4a7c'), shape(hull, '#1c4a7c')),
        stairs('#1c4a7c', '#1c4a7c'),
        man('#1c4a7c'),
      ),
    ) +
    cracks +
    hole +
    // The door stands open on the dark.
    lit(lamp, 2, rect(landing[0] + 18, landing[1] - 152, 92, 136, '#a8d8f4')) +
    rect(landing[0] + 28, landing[1] - 143, 72, 127, linear(0, 90, 0, 210, [0, '#0c1028'], [1, '#242c50'])) +
    lit(
      lamp,
      2,
      shape(
        `M${landing[0] + 100} ${landing[1] - 143}L${landing[0] + 146} ${landing[1] - 130}V${landing[1] - 8}L${landing[0] + 100} ${landing[1] - 16}Z`,
        '#8accf0',
      ),
    ) +
    line(`M${landing[0] + 108} ${landing[1] - 80}h9`, '#ffffff', 4) +
    lit(
      lamp,
      1.6,
      rect(
        landing[0],
        landing[1] - 17,
        170,
        foot + 34 - landing[1],
        linear(0, 210, 0, foot, [0, '#d8f0fc'], [1, '#8ac4e8']),
      ),
    ) +
    lit(lamp, 1.6, stairs('#e8f8ff', '#9ad0f0')) +
    many(steps, i => rect(sx(i), sy(i) - 17, 21.6, 4, '#ffffff')) +
    man() +
    // Still water up to the very wall.
    rect(0, foot + 8, W, 140, linear(0, foot, 0, 540, [0, '#8ad4e8'], [0.3, '#3f9cc4'], [1, '#1c5a94'])) +
    rect(0, foot + 6, W, 4, '#e8fbff') +
    lit(lamp, 2, rect(420, foot - 2, 560, 15, '#b8e0f4')) +
    boat +
    shape(
      soft('20,448! 120,440 300,442 420,436! 470,460 360,478 120,480 30,470'),
      '#2f88b4',
      'opacity=".75"',
    ) +
    blur(3, shape(soft('60,470 340,466 320,520 120,528'), '#ffffff', 'opacity=".45"')) +
    many(90, () => {
      const t = r(),
        y = foot + 22 + t * 116
      return oval(
        r() * W,
        y,
        8 + t * 34,
        0.8 + t * 1.8,
        r() < 0.5 ? '#e8fbff' : dark('#3f9cc4', 0.2),
        'opacity=".5"',
      )
    }) +
    rect(0, 0, W, 540, radial(300, 200, 760, [0.4, '#1c3a7a', 0], [1, light('#1c3a7a', 0.05), 0.4])) +
    vignette(0.18, '#0c2a5a')
  )
}
