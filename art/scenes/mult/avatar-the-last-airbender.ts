import { type Lamp, lit } from '../actors.ts'
import { hand } from '../bodies.ts'
import { arc, blaze, surge } from '../elements.ts'
import { limb } from '../folk.ts'
import { round } from '../form.ts'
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
  mix,
  oval,
  type Pt,
  poly,
  radial,
  ribbon,
  shape,
  sky,
  soft,
  vignette,
} from '../kit.ts'
import { scatter } from '../toon.ts'

const power: Lamp = { from: [0.2, -0.98], rim: '#d8ffff', shade: '#1a2a5a', edge: 1, depth: 0.45 }
const [cx, cy, reach] = [480, 268, 196]

/** A boulder torn out of the ground, with a cap of grass. */
const boulder = (x: number, y: number, s: number, seed: number) => {
  const r = dice(seed),
    rim = Array.from({ length: 8 }, (_, i): Pt => {
      const a = (i / 8) * Math.PI * 2 + r() * 0.4,
        d = s * (0.8 + r() * 0.3)
      return [Math.cos(a) * d, Math.sin(a) * d * 0.86]
    }),
    stone = mix('#8a6a4a', '#6a5a5a', r())
  return group(
    `translate(${x.toFixed(1)} ${y.toFixed(1)}) rotate(${(r() * 30 - 15).toFixed()})`,
    round(
      { from: 250, sun: '#ffe0a0', shade: '#241a40', lit: 0.6, dim: 0.9 },
      s * 0.16,
      shape(poly(rim), stone),
      shape(poly([rim[0]!, [s * 0.1, -s * 0.1], rim[3]!, rim[2]!, rim[1]!]), dark(stone, 0.28)),
      shape(poly([rim[5]!, [s * 0.1, -s * 0.1], rim[7]!, rim[6]!]), light(stone, 0.3)),
    ),
    seed % 3 === 1
      ? shape(
          soft(
            `${-s * 0.7},${-s * 0.5} 0,${-s} ${s * 0.7},${-s * 0.5} ${s * 0.3},${-s * 0.5} 0,${-s * 0.36} ${-s * 0.3},${-s * 0.56}`,
          ),
          '#7aa84a',
        )
      : '',
  )
}

/** A shaggy beast of the air that swims to the left on six legs: broad flat tail, brown stripe, short horns. */
const bison = () => {
  const wool = '#f4ecdc',
    leg = (x: number, c: string) =>
      limb(`${x},30 ${x + 8},58 ${x + 22},74`, [34, 28, 20], c) + oval(x + 24, 77, 11, 7, '#6a5048')
  return (
    leg(-30, dark(wool, 0.35)) +
    leg(16, dark(wool, 0.35)) +
    leg(62, dark(wool, 0.35)) +
    lit(
      power,
      2.4,
      shape(soft('96,-10 140,-6 178,-30 214,-22 220,8 196,30 150,22 104,30'), wool),
      leg(-52, wool),
      leg(-6, wool),
      leg(42, wool),
      shape(soft('-104,14 -96,-24 -60,-48 0,-56 66,-46 108,-20 112,16 70,42 0,50 -70,44'), wool),
    ) +
    shape(soft('-60,-48! 0,-57 66,-47 108,-21 178,-31 196,-26! 150,-6 60,-24 0,-32 -50,-28'), '#9a6a4a') +
    lit(
      power,
      2.4,
      shape(soft('-150,8 -146,-26 -118,-46 -84,-42 -66,-14 -74,22 -106,36 -140,28'), wool),
      shape(
        soft('-122,-42! -132,-62 -122,-70! -110,-48!') + soft('-92,-44! -90,-66 -78,-70! -78,-42!'),
        '#8a7a78',
      ),
    ) +
    shape('M-118-44L-132-14L-142-18L-137 8L-118-8L-127-12L-106-45Z', '#9a6a4a') +
    oval(-144, 14, 8, 5, '#6a4a48') +
    line('M-144 22Q-126 30-108 20', '#8a6a60', 2.4) +
    oval(-118, 2, 3.4, 4, '#2a1a2a') +
    // The saddle of his riders.
    lit(power, 1.6, shape(soft('-44,-50! -40,-70 30,-72 44,-50! 30,-44 -30,-44'), '#8a4a3a'))
  )
}

/** From behind, hanging in the air over the clouds, arms spread: a bald boy in orange and yellow; the arrow on his head and hands glows. Water, earth, fire and wind race round him in one ring, and his flying bison comes through the clouds. */
export default function fourElements(): string {
  const r = dice(12),
    skin = '#e8b48c',
    glint = '#a8fbff'
  const palm = (s: number) =>
    group(
      `translate(${s * 134} -100) rotate(${s * -34}) scale(${s * 0.36} .36)`,
      hand(power, skin, {
        fingers: [
          [-16, 2],
          [-4, 2],
          [8, 2],
          [22, 4],
        ],
        thumb: [-58, 10],
      }),
      shape('M-14-6H22V-16L44 0L22 16V6H-14Z', glint),
    )
  const boy =
    lit(
      power,
      2.6,
      // Legs hang, one knee drawn up; the boots are soft.
      limb('14,34 42,74 30,122', [40, 32, 20], '#8a4a34'),
      shape(soft('18,96! 42,96! 42,122 52,146 38,152 22,138'), '#c89a5a'),
      limb('-14,36 -22,94 -12,146', [40, 30, 20], '#9a543a'),
      shape(soft('-28,118! -2,118! 0,146 6,172 -10,176 -24,158'), '#d8a860'),
      limb('-40,-52 -90,-66 -128,-94', [32, 34, 30], '#ffc83a'),
      limb('40,-52 90,-66 128,-94', [32, 34, 30], '#ffc83a'),
      shape(
        soft('-40,-62 40,-62 38,-16 34,22 62,64! 34,66 20,86! 0,66 -24,88! -38,64 -66,70! -34,22 -38,-16'),
        linear(0, -60, 0, 90, [0, '#ffc83a'], [0.6, '#ffb02a'], [1, '#e0762a']),
      ),
      shape('M-36 12Q0 22 36 12L37 26Q0 36-37 26Z', '#7a3a30'),
      // The ends of the sash fly.
      shape(soft('-34,16! -60,14 -84,30 -112,22! -88,46 -58,32 -34,28!'), '#e8602a'),
      shape(
        soft('-22,-84 22,-84 58,-64 72,-30! 34,-26 0,14! -34,-26 -72,-30! -58,-64'),
        linear(0, -84, 0, 14, [0, '#ff8a2a'], [1, '#d8481f']),
      ),
    ) +
    line('M0-70V10M-40-62Q-30-44-34-28M40-62Q30-44 34-28', '#a8301f', 2, 'opacity=".6"') +
    palm(-1) +
    palm(1) +
    lit(
      power,
      2.6,
      shape(soft('-13,-98! 13,-98! 17,-76 0,-70 -17,-76'), mix(skin, '#8a4a5a', 0.25)),
      oval(-34, -122, 6, 10, skin),
      oval(34, -122, 6, 10, skin),
      shape(soft('0,-170 27,-160 36,-130 28,-102 12,-90 -12,-90 -28,-102 -36,-130 -27,-160'), skin),
    ) +
    blur(5, shape('M-9-80V-132H-25L0-170L25-132H9V-80Z', '#4ae0ff', 'opacity=".8"')) +
    shape('M-7-78V-134H-21L0-164L21-134H7V-78Q0-74-7-78Z', glint) +
    shape('M-3-80V-140H-11L0-156L11-140H3V-80Z', '#ffffff', 'opacity=".8"')

  const polar = (turn: number, off: number): [number, number] => {
    const a = (turn * Math.PI) / 180
    return [cx + Math.cos(a) * (reach + off), cy + Math.sin(a) * (reach + off)]
  }
  const wind = many(9, i => {
    const from = 176 + i * 5,
      way = arc(cx, cy, reach - 34 + i * 9 + r() * 5, from, from + 62 + r() * 28)
    return shape(
      ribbon(way, [0, 4 + r() * 9, 5, 0], 26),
      i % 3 ? '#e8fbff' : '#9ad8e0',
      `opacity="${(0.5 + r() * 0.5).toFixed(2)}"`,
    )
  })
  const curl = (x: number, y: number, s: number, turn: number) =>
    group(
      `translate(${x} ${y}) rotate(${turn}) scale(${s})`,
      line('M-40 6Q-10 10 6-4Q18-20 2-26Q-14-28-12-14Q-10-6 0-8', '#f0feff', 5),
    )
  return (
    sky([0, '#0e1f45'], [0.4, '#1d4f74'], [0.72, '#4fa0a4'], [0.9, '#f4d8a0']) +
    // The spires of a temple, far off above the clouds.
    many(4, i => {
      const [x, top, w] = [
        [838, 246, 19],
        [812, 292, 13],
        [864, 284, 14],
        [884, 320, 10],
      ][i] as [number, number, number]
      return (
        shape(`M${x - w * 0.7} 352V${top}H${x + w * 0.7}V352Z`, '#2a5a7c') +
        shape(
          `M${x} ${top - w * 3.2}Q${x + w * 0.4} ${top - w} ${x + w * 1.4} ${top}H${x - w * 1.4}Q${x - w * 0.4} ${top - w} ${x} ${top - w * 3.2}Z`,
          '#1d4464',
        ) +
        many(3, j => oval(x, top + 14 + j * 18, 2, 4, '#ffe09a'))
      )
    }) +
    cloud(150, 470, 460, '#f4e0c8', '#4f8a9c', 4) +
    cloud(820, 486, 520, '#fff0cc', '#5a96a0', 7) +
    cloud(480, 540, 700, '#fff4d8', '#6aa8a8', 11) +
    cloud(60, 566, 460, '#ffecc8', '#68a4a8', 14) +
    cloud(900, 570, 480, '#ffecc8', '#68a4a8', 15) +
    cloud(128, 262, 250, '#a8d4d8', '#2f6a8a', 9, 0.8) +
    group('translate(178 176) rotate(7) scale(.84)', bison()) +
    glow(cx, cy, 320, '#5af0ff', 0.6) +
    oval(
      cx,
      cy,
      reach - 26,
      reach - 26,
      radial(cx, cy, reach, [0, '#c8ffff', 0.4], [0.7, '#4ac8e8', 0.12], [1, '#4ac8e8', 0]),
    ) +
    // Wind above left, fire above right, earth below right, water below left.
    wind +
    curl(330, 104, 0.9, -52) +
    curl(276, 190, 0.7, -84) +
    blur(16, shape(ribbon(arc(cx, cy, reach, 278, 356), [40, 90, 90, 30], 20), '#ff6a1f', 'opacity=".5"')) +
    blaze(arc(cx, cy, reach, 366, 272), [34, 62, 58, 40, 6], { seed: 5, lick: 34, count: 10 }) +
    scatter(6, 34, q => {
      const a = (q() * 86 * Math.PI) / 180,
        d = reach + (q() - 0.5) * 96
      return oval(cx + Math.cos(a) * d, cy + Math.sin(a) * d, 1.5 + q() * 3, 1.5 + q() * 3, '#a8845a')
    }) +
    [
      [14, 0, 15],
      [22, 14, 25],
      [31, -16, 19],
      [37, 8, 36],
      [49, -14, 23],
      [53, 24, 17],
      [60, 4, 39],
      [71, -22, 16],
      [76, 12, 27],
      [85, -6, 18],
      [92, 8, 11],
    ]
      .map(([turn, off, size], i) => boulder(...polar(turn!, off!), size!, i + 3))
      .join('') +
    surge(arc(cx, cy, reach, 92, 184), [16, 52, 64, 50, 6], {
      color: '#2a86d0',
      seed: 4,
      side: -1,
      claws: 9,
    }) +
    group(`translate(${cx} ${cy + 6})`, boy) +
    scatter(3, 26, q =>
      oval(
        cx + (q() - 0.5) * 420,
        cy + (q() - 0.5) * 420,
        1 + q() * 2,
        1 + q() * 2,
        '#eaffff',
        'opacity=".8"',
      ),
    ) +
    vignette(0.5, '#08102c')
  )
}
