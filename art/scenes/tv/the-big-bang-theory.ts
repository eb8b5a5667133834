import type { Lamp } from '../actors.ts'
import { attire, hand } from '../bodies.ts'
import { face } from '../faces.ts'
import { type Glow, haze, round } from '../form.ts'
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
  points,
  radial,
  rect,
  ribbon,
  shape,
  soft,
  stars,
  vignette,
} from '../kit.ts'
import { spark } from '../toon.ts'

const bang: Glow = { from: 262, sun: '#ffe6b0', shade: '#1c0c4a', lit: 0.75, dim: 0.75 },
  lamp: Lamp = { from: [0, -1], rim: '#fff0c8', shade: '#1c0c4a', depth: 0.5 },
  skin = '#f2c4a4',
  hues = ['#f0303c', '#ffc41c', '#2a8af0', '#3ac04a', '#ff7a1c']

/** A plastic ball of radius 10 around 0, 0. */
const toy = hues.map(
  c =>
    oval(0, 0, 10, 10, radial(-2.5, -4, 13, [0, light(c, 0.55)], [0.4, c], [1, dark(c, 0.5)])) +
    oval(-3.4, -5, 2.8, 1.7, '#ffffff', 'opacity=".85"'),
)
const ball = (x: number, y: number, r: number, i: number) =>
  `<g transform="translate(${x.toFixed(1)} ${y.toFixed(1)}) scale(${(r / 10).toFixed(2)})">${toy[i % 5]}</g>`

/** Balls from y = `from` to `to`, small ones far away, large ones near. */
function sea(from: number, to: number, seed: number): string {
  const r = dice(seed)
  let art = '',
    y = from
  while (y < to) {
    const s = 11 + ((y - 250) / 290) * 25
    for (let x = -s + r() * s; x < 960 + s; x += s * 1.72)
      art += ball(x, y + (r() - 0.5) * s * 0.7, s * (0.96 + r() * 0.1), Math.floor(r() * 5))
    y += s * 0.86
  }
  return art
}

/** In the ball pit of a playground a lanky man in a shirt with a test card pops up, arms in the air, while coloured balls fly round him on the paths of an atom; a friend with glasses and curls has sunk to his chin. On the wall behind a star explodes. */
export default function electronsInTheBallPit(): string {
  const r = dice(73),
    [cx, cy] = [420, 196]
  // ---- the wall: the beginning of everything, painted for children ----
  const wall =
    rect(
      0,
      0,
      960,
      320,
      radial(
        cx,
        cy,
        560,
        [0, '#fff4c8'],
        [0.12, '#ffb84a'],
        [0.3, '#d8408a'],
        [0.56, '#5a2aa0'],
        [1, '#160c48'],
      ),
    ) +
    many(26, i => {
      const a = (i / 26) * 6.283,
        w = 0.03 + r() * 0.05,
        d = 300 + r() * 400
      return shape(
        `M${cx} ${cy}L${(cx + Math.cos(a) * d).toFixed()} ${(cy + Math.sin(a) * d).toFixed()}L${(cx + Math.cos(a + w) * d).toFixed()} ${(cy + Math.sin(a + w) * d).toFixed()}Z`,
        '#ffe0a0',
        'opacity=".28"',
      )
    }) +
    stars(9, 110, 300) +
    // Planets.
    round(bang, 12, oval(868, 84, 48, 48, '#3ab0c8')) +
    clip(
      'M820 84a48 48 0 1 0 96 0a48 48 0 1 0-96 0Z',
      line('M810 70Q868 90 930 66M810 104Q868 122 930 96', '#a8f0e8', 7, 'opacity=".6"'),
    ) +
    round(bang, 9, oval(86, 92, 32, 32, '#f08a4a')) +
    line('M34 108Q86 122 138 76', '#ffe0a0', 7) +
    round(bang, 6, oval(730, 46, 15, 15, '#c8c0e8')) +
    // Padded edge and the net.
    many(2, i =>
      group(
        `translate(${i ? 960 : 0} 0) scale(${i ? -1 : 1} 1)`,
        line(
          many(7, k => `M${-10 + k * 26}-10V290M-10 ${k * 46}H160`),
          '#ffffff',
          2,
          'opacity=".22"',
        ),
        round(bang, 7, rect(156, -10, 17, 300, '#ffd02a')),
      ),
    ) +
    round(bang, 9, rect(-10, 246, 980, 30, '#2a5ad8', 'rx="14"'))

  // ---- paths of an atom: behind him and before him ----
  const orbit = (front: boolean) =>
    many(2, i => {
      const half = `M-340 0A340 128 0 0 ${front ? 0 : 1} 340 0`
      return group(
        `translate(${cx} ${cy + 16}) rotate(${i ? 24 : -24})`,
        blur(4, line(half, '#fff0a0', 11, 'opacity=".55"')),
        line(half, '#fffbe0', 3, 'opacity=".9"'),
        (front ? [28, 146] : [196, 262, 318])
          .map((deg, k) => {
            const a = ((deg + i * 9) * Math.PI) / 180
            return ball(Math.cos(a) * 340, Math.sin(a) * 128, front ? 25 : 18, k * 2 + i + (front ? 1 : 0))
          })
          .join(''),
      )
    })

  // ---- the theoretical physicist ----
  const trunk = soft('378,334! 310,346 282,394 286,600! 554,600! 558,394 530,346 462,334!'),
    yellow = '#e8b83a',
    sleeve = (s: number): [string, number[]] => [
      `${cx + s * 96},390 ${cx + s * 186},380 ${cx + s * 222},300 ${cx + s * 214},206`,
      [66, 80, 62, 46],
    ]
  const arms = [-1, 1]
    .map(s =>
      group(
        `translate(${cx + s * 214} 206) rotate(${-90 + s * 10}) scale(1.06 ${s * 1.06})`,
        hand(lamp, skin, {
          palm: true,
          fingers: [
            [-20, 2],
            [-6, 2],
            [8, 3],
            [24, 4],
          ],
          thumb: [-64, 8],
        }),
      ),
    )
    .join('')
  const he =
    arms +
    attire(bang, yellow, trunk, [sleeve(-1), sleeve(1)], 15) +
    // A T-shirt over long sleeves, with the colours of a test card.
    [-1, 1]
      .map(s =>
        round(
          bang,
          8,
          shape(
            ribbon(
              points(`${cx + s * 70},372 ${cx + s * 118},392 ${cx + s * 168},384`),
              [76, 92, 90],
              14,
              true,
            ),
            '#8a2438',
          ),
        ),
      )
      .join('') +
    round(bang, 15, shape(trunk, '#8a2438')) +
    round(bang, 3, rect(346, 390, 148, 110, '#1c1830', 'rx="5"')) +
    ['#f4f0e8', '#ffe02a', '#2ad0d8', '#3ac04a', '#e040b0', '#e8303c', '#2a50e0']
      .map((c, i) => rect(353 + i * 19.2, 397, 19.6, 96, c))
      .join('') +
    round(bang, 8, shape(soft('386,300! 454,300! 462,342 420,366 378,342'), dark(skin, 0.14))) +
    round(bang, 4, shape(soft('370,332! 420,372 470,332! 480,342 420,390 360,342'), yellow)) +
    group(
      `translate(${cx} ${cy + 34}) rotate(4)`,
      group(
        'scale(12)',
        face({
          skin,
          hair: '#4a3028',
          style: 'crop',
          eyes: 'wide',
          iris: '#3a7ac0',
          mouth: 'grin',
          worry: -0.2,
          jaw: 0.86,
          turn: 0.2,
          gaze: [0.9, 0.2],
        }),
      ),
    )
  const friend = group(
    'translate(762 330) rotate(-7)',
    round(bang, 12, shape(soft('-30,56! -90,90 -110,180! 110,180! 90,90 30,56!'), '#6a7a3a')),
    group(
      'scale(9)',
      face({
        skin: '#e8b48c',
        hair: '#3a2420',
        style: 'mop',
        eyes: 'wide',
        glasses: 'square',
        mouth: 'shout',
        worry: 1,
        turn: -0.4,
        gaze: [0.8, -0.2],
      }),
    ),
  )
  return (
    wall +
    sea(272, 470, 3) +
    glow(cx, cy, 300, '#fff0b0', 0.65) +
    orbit(false) +
    he +
    friend +
    haze(cx, 400, 300, 60, '#1c0c4a', 0.3) +
    sea(462, 600, 8) +
    orbit(true) +
    spark(cx + 126, 90, 17) +
    rect(
      0,
      260,
      960,
      290,
      linear(0, 260, 0, 550, [0, '#ffb050', 0.16], [0.5, '#1c0c4a', 0], [1, '#1c0c4a', 0.4]),
    ) +
    vignette(0.36, '#0c0630')
  )
}
