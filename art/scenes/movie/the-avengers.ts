import { emerge, type Glow, haze, round } from '../form.ts'
import {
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
  ribbon,
  shape,
  soft,
  vignette,
} from '../kit.ts'
import { patchy } from '../surface.ts'

const [cx, cy] = [480, 262]

/** Seen from the street straight up between towers: six arms reach into a ring, fist to fist: a huge green one, a red metal one, a shield, a hammer, a bow, a black glove. Above them a hole gapes in the sky. */
export default function fistToFist(): string {
  const r = dice(2012)

  // ---- towers that lean together overhead ----
  const tower = (a: number, wide: number, near: number, color: string) => {
    const at = (turn: number, d: number): Pt => [cx + Math.cos(turn) * d, cy + Math.sin(turn) * d * 0.8],
      [p, q] = [a - wide, a + wide],
      face = poly([at(p, near), at(q, near), at(q, 900), at(p, 900)])
    return (
      shape(
        face,
        linear(
          ...(at(a, near) as [number, number]),
          ...(at(a, 640) as [number, number]),
          [0, light(color, 0.3)],
          [1, dark(color, 0.35)],
        ),
      ) +
      clip(
        face,
        line(
          many(7, i => {
            const t = p + ((i + 0.5) / 7) * (q - p)
            return `M${at(t, near)}L${at(t, 900)}`
          }),
          '#bfe8f4',
          5,
          'opacity=".35"',
        ),
        line(
          many(16, i => `M${at(p, near * 1.09 ** i)}L${at(q, near * 1.09 ** i)}`),
          dark(color, 0.4),
          3,
          'opacity=".6"',
        ),
      ) +
      line(`M${at(p, near)}L${at(q, near)}`, '#fff4d0', 3)
    )
  }
  const sky =
    `<rect width="960" height="540" fill="${radial(cx, cy, 560, [0, '#ffffff'], [0.2, '#bff0ff'], [0.6, '#4ab4e0'], [1, '#1c5aa0'])}"/>` +
    patchy(
      { grain: [180, 120], cover: 0.42, edge: 3, seed: 8, fine: 3 },
      `<rect width="960" height="540" fill="#ffffff" opacity=".7"/>`,
    )
  const hole =
    glow(cx, cy, 250, '#d8f8ff', 1) +
    many(
      4,
      i =>
        `<ellipse cx="${cx}" cy="${cy}" rx="${84 + i * 13}" ry="${70 + i * 12}" fill="none" stroke="#eafcff" stroke-width="${7 - i * 1.6}" opacity="${0.9 - i * 0.2}"/>`,
    ) +
    oval(cx, cy, 78, 64, radial(cx, cy, 80, [0, '#1a1050'], [0.7, '#2a3a9a'], [1, '#8ae0ff'])) +
    many(34, () => {
      const [a, d, s] = [r() * 6.3, Math.sqrt(r()) * 66, 0.6 + r() * 1.3]
      return oval(cx + Math.cos(a) * d, cy + Math.sin(a) * d * 0.8, s, s, '#ffffff')
    })

  // ---- an arm reaches to the right, its knuckles at x = 0 ----
  const arm = (turn: number, reach: number, size: number, draw: (g: Glow) => string) =>
    group(
      `translate(${cx} ${cy}) rotate(${turn}) translate(${-reach} 0) scale(${size})`,
      draw({ from: 250, sun: '#fff4d8', shade: '#1a1450', lit: 0.7, dim: 0.85 }),
    )
  const limb = (g: Glow, color: string, widths = [150, 128, 100, 66]) =>
    round(g, 13, shape(ribbon(points('-620,0 -420,0 -240,4 -56,0'), widths, 20), color))
  /** Bare hands flow out of the wrist, gloves end there. */
  const fist = (g: Glow, color: string, tips = color, bare = tips === color) => {
    const hand = round(
      g,
      8,
      shape(soft('-116,-33 -70,-39 -34,-48 -6,-46 4,-20 4,22 -6,44 -36,46 -70,38 -116,33'), color),
    )
    return (
      (bare ? emerge([-112, 0], [-66, 0], hand) : hand) +
      many(4, i =>
        round(
          g,
          4,
          shape(
            soft(
              `-12,${-46 + i * 23}! 12,${-47 + i * 23} 25,${-42 + i * 23} 27,${-31 + i * 23} 16,${-23 + i * 23} -12,${-22 + i * 23}!`,
            ),
            tips,
          ),
        ),
      ) +
      line(
        many(4, i => `M-18 ${-42 + i * 23}q9 7 0 14`),
        dark(color, 0.5),
        2.4,
        'opacity=".6"',
      ) +
      round(
        g,
        5,
        shape(ribbon(points('-86,26 -56,46 -20,52 10,46'), [34, 30, 25, 20], 14, true), tips),
        oval(10, 46, 10, 10, tips),
      )
    )
  }

  const giant = arm(
    150,
    78,
    1.75,
    g =>
      limb(g, '#56a444', [210, 180, 130, 72]) +
      blur(
        3,
        line(
          'M-360-30Q-240-50-130-16M-330 34Q-220 44-140 18M-104-8Q-70-14-34-26M-104 4Q-70 4-34-2M-104 14Q-70 20-34 20',
          '#1c5a34',
          6,
          'opacity=".5"',
        ),
      ) +
      fist(g, '#56a444'),
  )
  const metal = arm(
    -24,
    92,
    1,
    g =>
      limb(g, '#c8202c', [150, 132, 112, 70]) +
      many(4, i =>
        round(
          g,
          5,
          shape(
            soft(
              `${-330 + i * 62},${-60 + i * 5}! ${-286 + i * 62},${-56 + i * 5}! ${-276 + i * 62},0 ${-286 + i * 62},${58 - i * 5}! ${-330 + i * 62},${62 - i * 5}! ${-320 + i * 62},0`,
            ),
            i === 2 ? '#f0b83a' : '#d8303a',
          ),
        ),
      ) +
      fist(g, '#d8303a', '#f0b83a') +
      line('M-98-34Q-88 0-98 34M-30-45Q-22 0-32 43', '#6a0c24', 3) +
      glow(-62, 0, 62, '#a8f4ff', 1) +
      oval(-62, 0, 17, 17, '#eaffff') +
      `<circle cx="-62" cy="0" r="21" fill="none" stroke="#f0b83a" stroke-width="5"/>`,
  )
  const shield = arm(
    206,
    100,
    1,
    g =>
      limb(g, '#2c54a8') +
      fist(g, '#b8283a', '#b8283a', false) +
      group(
        'translate(-196 -4) scale(.94 1)',
        round(g, 12, oval(0, 0, 122, 122, '#d02c3a')),
        oval(0, 0, 98, 98, '#eef2fa'),
        oval(0, 0, 74, 74, '#d02c3a'),
        round(g, 8, oval(0, 0, 50, 50, '#2a56b4')),
        line('M-104-50A116 116 0 0 1-20-112M-84-42A94 94 0 0 1-16-92', '#ffffff', 4, 'opacity=".8"'),
        shape('M-120 18L-20-118L10-118L-112 44ZM60 106L118 28L120 4L40 114Z', '#ffffff', 'opacity=".2"'),
      ),
  )
  const hammer = arm(
    32,
    62,
    1,
    g =>
      limb(g, '#e0a888', [140, 120, 92, 62]) +
      round(g, 7, shape('M-300-62L-176-48V50L-300 66Z', '#8a98b0')) +
      line('M-276-58V62M-256-56V60M-212-52V54M-194-50V52', '#4a5674', 4) +
      line('M-234-52L-220 0L-234 54L-248 0Z', '#dfe8f4', 3) +
      round(g, 5, shape(ribbon(points('-170,0 -40,0'), [28, 28], 6), '#6a4030')) +
      line(
        many(8, i => `M${-66 + i * 6} -13l5 26`),
        '#2c1a2c',
        2,
      ) +
      group('translate(-84 0)', fist(g, '#e0a888')) +
      round(g, 6, shape('M-44-62L-34-72H28L38-62V62L28 72H-34L-44 62Z', '#a4b0c4')) +
      line('M-30-56H24V56H-30Z', '#66748e', 3) +
      line('M-3-40L10 0L-3 40L-16 0Z', '#66748e', 3),
  )
  const bow = arm(
    92,
    104,
    0.94,
    g =>
      limb(g, '#e8b492') +
      round(g, 12, shape(ribbon(points('-620,0 -420,0 -220,4'), [152, 130, 100], 12), '#4a3a6a')) +
      line('M-62-206L-100 0L-62 206', '#f4f8ff', 1.8) +
      round(
        g,
        4,
        shape(
          ribbon(
            points('-62,-208 -36,-150 -8,-70 -6,0 -8,70 -36,150 -62,208'),
            [6, 13, 17, 18, 17, 13, 6],
            30,
          ),
          '#2a2444',
        ),
      ) +
      round(g, 6, shape('M-230-46L-110-36V38L-230 48Z', '#2a2038')) +
      line('M-210-44V46M-180-42V44M-150-40V42', '#8a6ac0', 4) +
      fist(g, '#e8b492', '#2a2038', true) +
      line('M-50 8H92', '#f4e4c0', 6) +
      round(g, 2, shape('M84-6L128 8L84 22L94 8Z', '#e8f0fa')),
  )
  const glove = arm(
    -86,
    100,
    0.9,
    g =>
      limb(g, '#26263c', [128, 112, 88, 62]) +
      many(7, i =>
        round(
          g,
          3,
          shape(
            soft(`-186,${-42 + i * 12}! -124,${-38 + i * 11}! -124,${-30 + i * 11}! -186,${-33 + i * 12}!`),
            '#c8a040',
          ),
        ),
      ) +
      line('M-192-44V46M-118-38V40', '#6af0ff', 4) +
      fist(g, '#2c2c44', '#2c2c44', false),
  )
  const raider = (x: number, y: number, k: number, turn: number) =>
    group(
      `translate(${x} ${y}) rotate(${turn}) scale(${k})`,
      line('M-90 0H0', '#ffffff', 6, 'opacity=".7"'),
      shape('M-6-10L34 0L-6 10Z', '#2a2a5a'),
    )
  return (
    sky +
    haze(cx, cy, 330, 250, '#ffffff', 0.6) +
    hole +
    tower(-2.62, 0.2, 300, '#4a7aa0') +
    tower(-0.5, 0.2, 330, '#6a7ab0') +
    tower(-1.05, 0.14, 270, '#8a94b4') +
    tower(-2.05, 0.16, 290, '#5a8ab0') +
    tower(0.12, 0.2, 340, '#5a8ab0') +
    tower(3.14, 0.18, 350, '#7a88b4') +
    tower(1.1, 0.16, 290, '#4a7aa0') +
    tower(2, 0.14, 280, '#6a8ab0') +
    many(26, i =>
      raider(
        cx + Math.cos(i * 1.9) * (96 + i * 9),
        cy + Math.sin(i * 1.9) * (74 + i * 7),
        0.2 + i * 0.012,
        i * 108.9,
      ),
    ) +
    bow +
    glove +
    shield +
    metal +
    hammer +
    giant +
    vignette(0.4, '#0c1a4a')
  )
}
