import { type Lamp, lit } from '../actors.ts'
import { limb } from '../folk.ts'
import {
  blur,
  clip,
  dice,
  glow,
  group,
  H,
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
import { scatter } from '../toon.ts'

const moon: Lamp = { from: [0, -1], rim: '#f4f8ff', shade: '#0a0a2c', edge: 1, depth: 0.6 }

/** Deep under the earth the only light is the moon, shrunk to the size of a ball: a round-shouldered man with a long scarf, seen from behind, holds it up. All round in the dark it gleams in hundreds of goggles and on a few yellow heads. */
export default function stolenMoon(): string {
  const r = dice(2010),
    [mx, my, R] = [480, 150, 92]
  const crater = (x: number, y: number, s: number) =>
    oval(mx + x, my + y, s, s * 0.9, '#b8bce0') +
    oval(mx + x + s * 0.12, my + y + s * 0.14, s * 0.84, s * 0.74, '#d4d8f4')
  const ball =
    glow(mx, my, 430, '#a8b8ff', 0.75) +
    glow(mx, my, 200, '#ffffff', 0.9) +
    oval(mx, my, R, R, radial(mx - 20, my - 24, R * 1.4, [0, '#ffffff'], [0.7, '#e8ecff'], [1, '#a8b0e0'])) +
    crater(-34, -22, 20) +
    crater(30, -40, 12) +
    crater(38, 14, 24) +
    crater(-20, 34, 15) +
    crater(-58, 18, 9) +
    crater(8, -8, 7) +
    crater(10, 62, 10)

  // ---- the man: bald head, hunched back, arms up, legs like matches; his scarf flies ----
  const coat = '#2a2448'
  const man = group(
    'translate(480 424)',
    lit(
      moon,
      2.6,
      limb('-20,-104 -22,-50 -26,-6', [22, 15, 12], '#1c1a38'),
      limb('20,-104 22,-50 26,-6', [22, 15, 12], '#1c1a38'),
      shape(soft('-46,4 -40,-8 -18,-8 -16,4'), '#1c1a38') + shape(soft('16,4 18,-8 40,-8 46,4'), '#1c1a38'),
      limb('-74,-184 -104,-222 -62,-262', [44, 34, 26], coat),
      limb('74,-184 104,-222 62,-262', [44, 34, 26], coat),
      shape(
        soft('-52,-88! -66,-130 -90,-170 -84,-204 -40,-222 40,-222 84,-204 90,-170 66,-130 52,-88!'),
        coat,
      ),
      // Gloved fingers carry the moon from below.
      many(
        4,
        i =>
          limb(`-60,-262 ${-66 + i * 13},${-284 - i * 3}`, [13, 10], '#3a3460') +
          limb(`60,-262 ${66 - i * 13},${-284 - i * 3}`, [13, 10], '#3a3460'),
      ),
      shape(soft('-28,-214 -34,-244 -22,-272 0,-280 22,-272 34,-244 28,-214'), '#8a7484'),
      oval(-34, -240, 5, 9, '#8a7484') + oval(34, -240, 5, 9, '#8a7484'),
    ),
  )
  const scarfWay = soft('-42,-216 0,-204 42,-216 42,-194 0,-184 -42,-194'),
    tailWay = soft('26,-196! 70,-176 120,-186 168,-160! 160,-134! 116,-158 66,-146 20,-172!'),
    stripe = (d: string, path: string) =>
      lit(moon, 2, shape(path, '#8a8ac0')) + clip(path, line(d, '#4a4484', 11)),
    scarf = group(
      'translate(480 424)',
      stripe('M40-200L50-130M70-200L78-130M100-204L106-130M130-204L134-120M160-200L160-120', tailWay),
      stripe('M-30-220L-26-180M-6-214V-176M18-214L16-176M40-220L34-180', scarfWay),
    )

  // ---- the crowd: goggles in the dark. The farther, the smaller; the nearest have a face of light on a yellow dome ----
  const goggles = (x: number, y: number, s: number, single: boolean) => {
    const look = Math.max(-1, Math.min(1, (mx - x) / 260)),
      eye = (ex: number, q: number) =>
        oval(ex, y, s * q, s * q, '#4a5090') +
        oval(
          ex,
          y,
          s * q * 0.76,
          s * q * 0.76,
          radial(ex + look * s * 0.3, y - s * 0.3, s * q, [0, '#ffffff'], [0.7, '#cfd8ff'], [1, '#6a78c8']),
        ) +
        oval(ex + look * s * 0.24, y - s * 0.2, s * q * 0.3, s * q * 0.32, '#2a1c34') +
        oval(ex + look * s * 0.24 - s * 0.1, y - s * 0.32, s * q * 0.1, s * q * 0.1, '#ffffff')
    return single ? eye(x, 1.2) : eye(x - s * 0.86, 0.94) + eye(x + s * 0.86, 0.94)
  }
  // The nearest stand with their backs to us: night, but for the edge that the moon turns yellow.
  const helper = (x: number, y: number, s: number, tall: number) => {
    const d = `M${x - s * 2.1} ${y + s * 9}V${y - s * 0.4 * tall}C${x - s * 2.1} ${y - s * 3.4 * tall} ${x + s * 2.1} ${y - s * 3.4 * tall} ${x + s * 2.1} ${y - s * 0.4 * tall}V${y + s * 9}Z`,
      k = Math.max(-0.8, Math.min(0.8, (mx - x) / 420))
    return (
      line(
        many(
          4,
          i =>
            `M${x - s * 0.6 + i * s * 0.4} ${y - s * 2.4 * tall}q${(i - 1.5) * s * 0.2} ${-s * 0.6} ${(i - 1.5) * s * 0.5} ${-s}`,
        ),
        '#0e0c28',
        s * 0.13,
      ) +
      lit(
        { ...moon, from: [k, -0.7], rim: '#ffe04a', depth: 0.3 },
        s * 0.17,
        shape(
          d,
          radial(x + k * s * 2, y - s * 3, s * 4.4, [0, '#c8902c'], [0.3, '#6a4440'], [0.75, '#1c1638']),
        ),
      ) +
      line(`M${x - s * 2.1} ${y}Q${x} ${y + s * 0.5} ${x + s * 2.1} ${y}`, '#0c0a24', s * 0.5)
    )
  }
  const far = many(120, i => {
    const t = i / 120,
      y = 318 + t * 120,
      s = 3.4 + t * 8,
      x = r() * W
    return Math.abs(x - 480) < 90 + t * 30
      ? ''
      : shape(
          soft(
            `${x - s * 2},${y + s * 7}! ${x - s * 2},${y - s} ${x},${y - s * 3} ${x + s * 2},${y - s} ${x + s * 2},${y + s * 7}!`,
          ),
          '#1a163e',
        ) + goggles(x, y, s, r() < 0.35)
  })
  const girder = (d: string, width: number, color: string, shine: string) =>
    line(d, color, width) + line(d, shine, 2)
  return (
    rect(
      0,
      0,
      W,
      H,
      radial(mx, my, 620, [0, '#4a54b0'], [0.35, '#2a2c74'], [0.7, '#161644'], [1, '#0a0a26']),
    ) +
    // The cave: iron ribs, a shaft to the sky, a rocket waiting.
    many(9, i => {
      const a = Math.PI + (i + 0.5) * (Math.PI / 9)
      return girder(
        `M${480 + Math.cos(a) * 210} ${250 + Math.sin(a) * 210}L${480 + Math.cos(a) * 800} ${250 + Math.sin(a) * 700}`,
        16,
        '#2c3080',
        '#5a68c0',
      )
    }) +
    girder('M130 330C130 60 300 -10 480 -10S830 60 830 330', 18, '#3c46a0', '#7a88e0') +
    lit(
      moon,
      2.4,
      shape(
        soft('176,330! 150,250 156,150 190,70! 224,150 230,250 204,330!'),
        linear(150, 0, 230, 0, [0, '#3a3a7a'], [0.7, '#8088c8'], [1, '#d0d8ff']),
      ),
      shape('M158 250L122 330H164ZM222 250L258 330H216Z', '#6a3a6a'),
    ) +
    oval(190, 166, 15, 15, '#1a1a4a') +
    oval(190, 166, 10, 10, '#8ac0ff') +
    line('M158 220Q190 230 222 220M164 120Q190 128 216 120', '#2a2a6a', 3) +
    // A shrinking ray on its stand, still warm.
    lit(
      moon,
      2.2,
      line('M786 330L806 240L826 330', '#3a3a7a', 8),
      shape(soft('742,214! 816,190 862,196 876,222 862,246 816,246 742,236!'), '#5a5a9a'),
      rect(724, 212, 22, 26, '#8a90d0'),
    ) +
    many(
      3,
      i =>
        `<ellipse cx="${752 + i * 18}" cy="${224 - i}" rx="7" ry="${19 + i * 3}" fill="none" stroke="#b8f0ff" stroke-width="3"/>`,
    ) +
    glow(722, 225, 54, '#7af0ff', 0.7) +
    shape(soft('-20,340! 300,322 660,322 980,340! 980,560! -20,560!'), '#12103a') +
    blur(14, oval(480, 426, 260, 30, '#8a98f0', 'opacity=".5"')) +
    far +
    lit(moon, 2, oval(480, 428, 116, 18, '#3a3f90')) +
    shape('M364 428V446Q480 476 596 446V428Q480 462 364 428Z', '#1c1c54') +
    ball +
    man +
    scarf +
    [
      [30, 470, 25, 0.9],
      [142, 484, 27, 1.08],
      [262, 496, 25, 0.84],
      [370, 506, 24, 1],
      [592, 506, 24, 0.86],
      [702, 494, 26, 1.1],
      [818, 486, 26, 0.9],
      [932, 472, 26, 1.04],
    ]
      .map(([x, y, s, tall]) => helper(x!, y!, s!, tall!))
      .join('') +
    // Some of them cannot help cheering.
    [
      [204, 430, -12],
      [318, 452, 16],
      [646, 452, -16],
      [762, 430, 12],
    ]
      .map(([x, y, t]) =>
        group(
          `translate(${x} ${y}) rotate(${t})`,
          lit(
            moon,
            1.6,
            limb('0,110 0,0', [15, 13], '#8a6034'),
            oval(0, -12, 14, 13, '#2a2850'),
            limb('0,-14 -9,-32', [9, 8], '#2a2850'),
            limb('0,-14 1,-36', [9, 8], '#2a2850'),
            limb('0,-14 12,-30', [9, 8], '#2a2850'),
          ),
        ),
      )
      .join('') +
    scatter(8, 50, q =>
      oval(
        q() * W,
        q() * 400,
        1 + q() * 1.8,
        1 + q() * 1.8,
        '#dfe6ff',
        `opacity="${(0.2 + q() * 0.5).toFixed(2)}"`,
      ),
    ) +
    vignette(0.5, '#06061c')
  )
}
