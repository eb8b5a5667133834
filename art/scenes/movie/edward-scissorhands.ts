import { attire } from '../bodies.ts'
import { type Glow, round } from '../form.ts'
import {
  blur,
  clip,
  cloud,
  dice,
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
  soft,
  vignette,
} from '../kit.ts'
import { both } from '../props.ts'
import { rough } from '../surface.ts'

const noon: Glow = { from: 300, sun: '#fff8dc', shade: '#1c1440', lit: 0.75, dim: 0.85 },
  hide = '#2a2634'

/** A hand of blades, its wrist at 0, 0, pointing up; the longest blade ends at -190. */
function shears(): string {
  const steel = linear(-8, 0, 8, 0, [0, '#ffffff'], [0.46, '#b8c6e0'], [0.5, '#5a6a94'], [1, '#a8b6d4'])
  const blade = (x: number, y: number, turn: number, l: number, w = 8) =>
    group(
      `translate(${x} ${y}) rotate(${turn})`,
      round(
        { ...noon, lit: 0.4, dim: 0.5 },
        2,
        shape(
          `M${-w * 0.7} 12L${-w} ${-l * 0.25}Q${-w * 0.9} ${-l * 0.7} ${w * 0.5} ${-l}Q${w * 1.2} ${-l * 0.6} ${w} ${-l * 0.2}L${w * 0.7} 12Z`,
          steel,
          'stroke="#3a4468" stroke-width="1.6"',
        ),
      ),
      line(`M0 4L${w * 0.35} ${-l * 0.86}`, '#5a6890', 1.4, 'opacity=".7"'),
      oval(0, -l * 0.1, 4, 4, '#5a6890'),
      oval(-0.8, -l * 0.1 - 1, 1.6, 1.6, '#ffffff'),
    )
  const ring = (x: number, y: number, s: number) =>
    `<ellipse cx="${x}" cy="${y}" rx="${s}" ry="${s * 1.25}" fill="none" stroke="#8a96b4" stroke-width="5"/><ellipse cx="${x - 0.6}" cy="${y - 0.8}" rx="${s}" ry="${s * 1.25}" fill="none" stroke="#f0f4fc" stroke-width="1.6"/>`
  return (
    ring(-34, -30, 9) +
    ring(32, -42, 9) +
    blade(-32, -30, -52, 104, 7) +
    blade(-21, -58, -24, 150) +
    blade(-17, -60, -17, 128, 6) +
    blade(-7, -64, -6, 168) +
    blade(9, -64, 7, 158) +
    blade(13, -62, 13, 130, 6) +
    blade(23, -54, 24, 134, 7) +
    ring(-8, -62, 8) +
    ring(12, -62, 8) +
    round(noon, 8, shape(soft('-20,10 20,10 30,-20 28,-52 10,-66 -12,-66 -30,-50 -32,-20'), hide)) +
    line('M-30-26Q0-16 30-28M-28-46Q0-36 27-47', '#8a90ac', 4) +
    [-18, 0, 18].map(x => oval(x, -21 + Math.abs(x) * -0.1, 3, 3, '#f0f4fc')).join('')
  )
}

/** A street of pastel houses at noon, a black castle on the hill: seen from behind, a pale man with wild black hair and long blades for fingers trims a hedge into a dinosaur, leaves flying all around. */
export default function gardenerAtWork(): string {
  const r = dice(1990)
  const house = (x: number, w: number, wall: string, roof: string) =>
    shape(`M${x} 320V232H${x + w}V320Z`, linear(0, 232, 0, 320, [0, light(wall, 0.3)], [1, wall])) +
    shape(`M${x - 14} 236L${x + w * 0.2} 196H${x + w * 0.8}L${x + w + 14} 236Z`, roof) +
    rect(x + w * 0.14, 254, w * 0.24, 26, '#fffbe8') +
    rect(x + w * 0.16, 256, w * 0.2, 22, '#8ac8e0') +
    rect(x + w * 0.56, 250, w * 0.17, 70, '#fffbe8') +
    rect(x + w * 0.58, 253, w * 0.13, 67, light(roof, 0.2))
  // ---- the hedge that becomes a dinosaur ----
  const beast = soft(
      '-30,470! -30,330 40,320 120,300 176,276 196,220 200,150 214,98 252,66 304,62 350,84 366,108 350,124! 300,122 330,134! 318,146 282,146 268,180 276,240 290,300 310,360 316,420 318,470! 256,470! 250,424 196,410 140,426 134,470!',
    ),
    leafy = (tone: string, a: number) =>
      many(150, () => {
        const [x, y, t] = [20 + r() * 350, 50 + r() * 430, r() * 180]
        return oval(
          0,
          0,
          7 * (0.7 + r() * 0.6),
          2.8,
          tone,
          `opacity="${a}" transform="translate(${x.toFixed(1)} ${y.toFixed(1)}) rotate(${t.toFixed()})"`,
        )
      })
  const topiary =
    blur(8, oval(180, 474, 190, 14, '#1c4a4a', 'opacity=".6"')) +
    many(6, i =>
      shape(
        soft(
          `${150 - i * 20},${290 + i * 14}! ${134 - i * 21},${262 + i * 16} ${120 - i * 20},${304 + i * 15}!`,
        ),
        '#3a9a5a',
      ),
    ) +
    rough(
      { grain: 13, height: 0.55, from: 300, seed: 4, fine: 2 },
      round({ ...noon, shade: '#0c3a4a' }, 26, shape(beast, '#52b060')),
    ) +
    clip(beast, leafy('#b8f08a', 0.6), leafy('#1c6a4a', 0.5)) +
    oval(296, 92, 9, 10, '#143a30') +
    oval(293, 89, 3, 3, '#ffffff')

  // ---- himself ----
  // Hair that springs from the crown in all directions and then remembers its weight; drawn in layers from below.
  const mane = many(4, layer =>
    round(
      { ...noon, lit: 0.5 + layer * 0.12 },
      3.5,
      many(24 - layer * 3, i => {
        const a = (i / (24 - layer * 3)) * 6.283 + r() * 0.3 + layer,
          l = [140, 112, 86, 58][layer]! * (0.78 + r() * 0.42),
          up = Math.sin(a) < -0.2,
          drop = (10 + r() * 26) * (up ? -0.3 : 1),
          [x, y] = [Math.cos(a), Math.sin(a) * (up ? 0.94 : 1.15)],
          side = (r() - 0.5) * 0.5
        return shape(
          ribbon(
            points(
              `${x * 2},${-34 + y * 2} ${x * l * 0.5 - y * side * l * 0.4},${-48 + y * l * 0.55} ${x * l * 0.86},${-40 + y * l * 0.86} ${(x - y * side) * l},${-34 + y * l + drop}`,
            ),
            [20, 32 - layer * 4, 17 - layer * 2, 1],
            14,
            true,
          ),
          ['#15121d', '#1a1725', '#221e30', '#2c273e'][layer]!,
        )
      }),
    ),
  )
  const body = both('0,96 30,100 70,114 116,134 140,170 136,260 132,380 0,380')
  const man =
    attire(noon, hide, body, [
      ['-92,160 -160,214 -214,262 -216,170', [60, 84, 74, 46]],
      ['92,160 160,214 210,262 214,180', [60, 84, 74, 46]],
    ]) +
    // Straps and buckles wherever there is room.
    clip(
      body,
      line(
        'M-92 110Q-40 200 0 330M92 110Q40 200 0 330M-150 214Q0 246 150 214M-148 290Q0 320 148 290',
        '#0c0a14',
        15,
      ),
      line(
        'M-92 106Q-40 196 0 326M92 106Q40 196 0 326M-150 209Q0 241 150 209M-148 285Q0 315 148 285',
        '#7a7896',
        2,
      ),
    ) +
    line('M-196 214l-36 22M196 216l38 16M-190 236l-30 36M200 246l28 22', '#0c0a14', 10) +
    many(5, i => {
      const [x, y] = [
        [-62, 226],
        [62, 226],
        [0, 308],
        [-46, 176],
        [46, 176],
      ][i]! as [number, number]
      return `<rect x="${x - 10}" y="${y - 11}" width="20" height="22" rx="4" fill="none" stroke="#e4eaf6" stroke-width="4.500"/>`
    }) +
    round(noon, 6, shape(both('0,60 24,62 30,106 0,120'), '#f0e4e4')) +
    oval(0, -30, 30, 30, '#15121d') +
    mane
  return (
    sky([0, '#8ad0f0'], [0.5, '#dcf4f4'], [0.62, '#fff0e0']) +
    cloud(120, 150, 230, '#ffffff', '#bcdcf0', 3, 0.9) +
    cloud(800, 120, 300, '#ffffff', '#c4dcf0', 8, 0.9) +
    // The hill with the castle.
    shape(
      soft('300,330! 380,240 430,150 460,128! 500,130! 530,170 600,260 700,330!'),
      linear(0, 120, 0, 320, [0, '#4a4266'], [1, '#a8a4c4']),
    ) +
    shape('M446 134V84L452 66L458 84V96H468V60L476 34L484 60V96H492V78L499 58L506 78V134Z', '#383050') +
    rect(473, 68, 4, 9, '#ffe89a') +
    // Houses in a row, lawns, the street.
    many(6, i =>
      house(
        [-20, 128, 306, 476, 650, 826][i]!,
        124,
        ['#ffc8d8', '#c8f0d8', '#fff0b0', '#d8ccf8', '#ffd0b8', '#b8e8f4'][i]!,
        ['#e87a9c', '#5ab89a', '#f0b04a', '#9a80d8', '#f08a6a', '#5aa8d0'][i]!,
      ),
    ) +
    shape('M-10 318H970V560H-10Z', linear(0, 318, 0, 540, [0, '#b8ec9a'], [1, '#4aa86a'])) +
    shape('M-10 352H970V382H-10Z', '#d8d4e4') +
    line('M-10 367H970', '#ffffff', 2.4, 'stroke-dasharray="26 20"') +
    // Mown stripes, daisies.
    many(6, i =>
      shape(
        `M${60 + i * 150} 382H${120 + i * 152}L${150 + (i - 1) * 240} 560H${20 + (i - 1) * 240}Z`,
        '#ffffff',
        'opacity=".09"',
      ),
    ) +
    many(60, () => {
      const t = r(),
        [x, y, k] = [r() * 960, 396 + t * 144, 1.4 + t * 2.6]
      return (
        oval(x, y, k * 1.5, k, r() < 0.6 ? '#ffffff' : '#ffb0d0') + oval(x, y, k * 0.5, k * 0.4, '#ffc83a')
      )
    }) +
    topiary +
    group('translate(610 222) scale(.96)', man) +
    group('translate(404 376) rotate(-14) scale(1.14)', shears()) +
    group('translate(816 386) rotate(9) scale(1.14)', shears()) +
    // Leaves in the air.
    many(46, () => {
      const [x, y, s] = [250 + r() * 330, 20 + r() * 420, 0.5 + r() * 0.9]
      return group(
        `translate(${x.toFixed()} ${y.toFixed()}) rotate(${(r() * 360).toFixed()}) scale(${s.toFixed(2)})`,
        shape('M-11 0Q0-8 12 0Q0 8-11 0Z', ['#5ac86a', '#a8ec7a', '#2f8a54'][Math.floor(r() * 3)]!),
      )
    }) +
    vignette(0.22, '#3a1c5a')
  )
}
