import { type Glow, haze, round } from '../form.ts'
import {
  blur,
  clip,
  dice,
  glow,
  group,
  light,
  line,
  linear,
  many,
  oval,
  type Pt,
  radial,
  rect,
  shape,
  sky,
  soft,
  stars,
  vignette,
} from '../kit.ts'
import { both, pair } from '../props.ts'
import { patchy, rough } from '../surface.ts'
import { spark } from '../toon.ts'

const star: Glow = { from: 215, sun: '#fff0c8', shade: '#0a1030', lit: 0.85, dim: 0.95 }

/** A small fighter like a flying seed, seen from behind and above, its nose up: two leaf-shaped sails, one round engine, 200 wide. */
const seed = (x: number, y: number, size: number, turn: number, color: string, fire: string) =>
  group(
    `translate(${x} ${y}) rotate(${turn}) scale(${size / 200})`,
    // The engine leaves a trail.
    blur(5, shape('M-13 52Q0 190 13 52Z', fire, 'opacity=".8"')),
    pair(
      () =>
        round(star, 6, shape(soft('14,-12! 46,-50 88,-46 104,-8! 84,26 50,38 14,30!'), color)) +
        shape(soft('30,-8! 54,-34 80,-32 94,-8! 60,-2'), light(color, 0.35), 'opacity=".7"') +
        line('M14 10Q60 8 102-8M40-44L44 36M72-48L74 30', '#12203c', 2.4, 'opacity=".6"') +
        line('M102-8L112-62', '#dce8f8', 4) +
        oval(112, -62, 4, 4, fire),
    ),
    round(star, 9, shape(both('0,-84 14,-70 24,-30 24,20 16,52! 0,56!'), '#e8ecf4')),
    round(star, 4, shape(both('0,-58 10,-48 12,-24 0,-16'), '#20406a')),
    line('M-22 6Q0 14 22 6', color, 6),
    oval(0, 50, 15, 8, '#1a2440'),
    oval(0, 51, 11, 5.6, fire),
    oval(0, 51, 6, 3, '#ffffff'),
  )

/** The flagship of the others: a ring of dark iron with a spindle through it, 600 long. */
const ring = () => {
  const hull = '#4a3a5c',
    hoop = (rx: number, ry: number, w: number, color: string) =>
      `<ellipse rx="${rx}" ry="${ry}" fill="none" stroke="${color}" stroke-width="${w}"/>`
  const half = (front: boolean, art: string) =>
    clip(front ? 'M-300 0H300V300H-300Z' : 'M-300-300H300V0H-300Z', art)
  const band =
    round(star, 10, hoop(170, 74, 44, hull)) +
    hoop(170, 74, 3, '#ff6a4a') +
    hoop(186, 88, 2, '#241a38') +
    hoop(154, 60, 2, '#241a38')
  return (
    half(false, band) +
    round(
      star,
      12,
      shape(soft('-300,4! -180,-22 -60,-34 60,-34 200,-18 300,-2! 200,20 60,38 -60,38 -180,24'), hull),
    ) +
    many(5, i => line(`M${-190 + i * 90}-24Q${-180 + i * 90} 0 ${-190 + i * 90} 26`, '#241a38', 3)) +
    many(44, i =>
      rect(-220 + (i % 22) * 20, i < 22 ? -6 : 8, 8, 3, '#ffd08a', `opacity="${i % 3 ? 0.9 : 0.3}"`),
    ) +
    half(true, band) +
    many(9, i => {
      const a = (i * Math.PI) / 8
      return oval(Math.cos(a) * 170, Math.sin(a) * 74, 6, 8, '#ffb08a')
    })
  )
}

/** War among the stars: three small ships like winged seeds dive between bolts of light at an iron ring as large as a town, over a striped planet. */
export default function diveAtTheRing(): string {
  const r = dice(77)
  const bolt = (from: Pt, to: Pt, color: string, w = 5) => {
    const at = `M${from}L${to}`
    return (
      blur(4, line(at, color, w * 2.4, 'opacity=".7"')) + line(at, color, w) + line(at, '#ffffff', w * 0.45)
    )
  }
  // A fireball in folds, with splinters flying out of it.
  const blast = (x: number, y: number, s: number) =>
    glow(x, y, s * 3, '#ff7a3a', 0.9) +
    many(22, i => {
      const [a, d] = [r() * 6.3, s * (0.95 - i * 0.04)],
        size = s * (0.46 - i * 0.012),
        [px, py] = [x + Math.cos(a) * d, y + Math.sin(a) * d]
      return oval(
        px,
        py,
        size,
        size,
        radial(
          px,
          py,
          size,
          [0, i < 9 ? '#ff8a3a' : '#ffe08a'],
          [0.7, i < 9 ? '#d8482c' : '#ff9a40', 0.85],
          [1, '#c03a30', 0],
        ),
      )
    }) +
    glow(x, y, s, '#fff6d8', 1) +
    many(14, () => {
      const [a, l] = [r() * 6.3, s * (1.2 + r())]
      return line(
        `M${x + Math.cos(a) * l} ${y + Math.sin(a) * l}l${Math.cos(a) * s * 0.3} ${Math.sin(a) * s * 0.3}`,
        '#ffd890',
        2,
      )
    })
  const planet = 'M-200 620A560 460 0 0 1 920 620Z'
  return (
    sky([0, '#070a24'], [0.5, '#152058'], [1, '#2a3a80']) +
    patchy(
      { grain: [300, 150], cover: 0.5, edge: 2, seed: 6 },
      rect(
        0,
        0,
        960,
        540,
        radial(690, 130, 520, [0, '#c84a8a', 0.75], [0.6, '#4a3aa8', 0.5], [1, '#2a3a90', 0]),
      ),
    ) +
    stars(5, 320, 540) +
    many(6, () => spark(r() * 960, r() * 300, 6 + r() * 8)) +
    // ---- planet with its bands and a thin air ----
    blur(10, line(planet, '#7ae0e8', 12, 'opacity=".6"')) +
    rough({ grain: [420, 24], height: 0.4, from: 215, seed: 9 }, shape(planet, '#2f8a94')) +
    clip(
      planet,
      many(6, i =>
        line(
          `M-200 ${408 + i * 40}Q360 ${160 + i * 48} 920 ${408 + i * 40}`,
          i % 2 ? '#e8c890' : '#1c5a78',
          14 + i * 3,
          'opacity=".45"',
        ),
      ),
      shape(
        planet,
        linear(0, 300, 960, 500, [0, '#fff0c8', 0.2], [0.5, '#0a1030', 0.3], [1, '#0a1030', 0.95]),
      ),
    ) +
    // ---- the ring and the fight round it ----
    haze(600, 190, 380, 150, '#ff6a6a', 0.22) +
    group('translate(612 178) rotate(-13)', ring()) +
    blast(742, 226, 44) +
    blast(462, 148, 24) +
    bolt([560, 236], [452, 330], '#ff4a5a', 6) +
    bolt([680, 250], [716, 370], '#ff4a5a', 6) +
    bolt([420, 190], [300, 214], '#ff4a5a', 4) +
    bolt([470, 322], [560, 214], '#5ae8a8', 5) +
    bolt([392, 330], [504, 196], '#5ae8a8', 5) +
    seed(866, 330, 84, -38, '#d88a3a', '#7af0ff') +
    seed(196, 236, 112, 62, '#d88a3a', '#7af0ff') +
    seed(372, 400, 270, 34, '#e8963a', '#7af0ff') +
    many(26, () => {
      const [x, y, s] = [560 + r() * 330, 120 + r() * 220, 1.5 + r() * 4]
      return shape(
        `M${x} ${y}l${s * 2} ${s * 0.6}l${-s * 0.7} ${s * 1.4}Z`,
        r() < 0.5 ? '#ffb070' : '#2a2040',
      )
    }) +
    vignette(0.45, '#050720')
  )
}
