import { type Lamp, lit } from '../actors.ts'
import { round } from '../form.ts'
import {
  beam,
  between,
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
  oval,
  perspective,
  poly,
  rect,
  shape,
  sideWall,
  soft,
  vignette,
  W,
} from '../kit.ts'

/** Night in a canyon of glass: a lorry has flipped up onto its nose; before it a caped rider with pointed ears on a fat-tyred motorcycle. */
export default function lorryOnItsNose(): string {
  const r = dice(58),
    at = perspective(470, 400),
    lamp: Lamp = { from: [0.7, -0.7], rim: '#a8d4ff', shade: '#060a2a', depth: 0.6, edge: 1 }
  const tower = (s: 1 | -1, a: number, b: number, top: number, c: string) => {
    const x = 470 + s * 430
    const wall = sideWall(470, 400, x)
    const z = (t: number) => between(a, b, t)
    return (
      shape(wall(a, b, top, 560), linear(x, 0, 470, 0, [0, dark(c, 0.6)], [1, c])) +
      many(60, i => {
        const u = (i % 5) / 5 + 0.04,
          y = top + 30 + Math.floor(i / 5) * 78
        return y > 420
          ? ''
          : shape(
              wall(z(u), z(u + 0.14), y, y + 50),
              r() < 0.2 ? '#ffe0a0' : r() < 0.5 ? light(c, 0.16) : dark(c, 0.35),
            )
      })
    )
  }
  // The lorry stands on its cab; its wheels look at us.
  const wheel = (x: number, y: number, k = 1) =>
    lit(lamp, 2, oval(x, y, 25 * k, 30 * k, '#12163a')) +
    oval(x, y, 13 * k, 16 * k, '#6a7cb0') +
    oval(x, y, 5 * k, 6 * k, '#12163a')
  const lorry = group(
    'translate(640 420) rotate(9) scale(1.04)',
    lit(
      lamp,
      5,
      shape('M-72-392H72V-92H-72Z', linear(-72, 0, 72, 0, [0, '#2c3c80'], [0.6, '#5a72b8'], [1, '#9ab8ea'])),
    ),
    many(9, i => line(`M${-60 + i * 15} -388V-96`, '#22306c', 2, 'opacity=".6"')),
    rect(-72, -392, 144, 12, '#a8c4f0'),
    lit(lamp, 3, rect(-34, -250, 68, 210, '#1a2356')),
    many(7, i => line(`M-34 ${-236 + i * 30}H34`, '#4a5c9c', 4)),
    wheel(-62, -330) +
      wheel(62, -330) +
      wheel(-62, -266) +
      wheel(62, -266) +
      wheel(-62, -112) +
      wheel(62, -112),
    lit(
      lamp,
      4,
      shape(
        soft('-64,-82! 64,-82! 70,-40 62,6 30,16! -20,10 -58,16 -70,-30'),
        linear(-70, 0, 70, 0, [0, '#8a2030'], [0.6, '#d84046'], [1, '#ff9a80']),
      ),
    ),
    wheel(-58, -44, 0.95) + wheel(58, -44, 0.95),
    shape('M-30-6H30L26 12H-24Z', '#1a2356'),
  )
  // ---- the rider from behind: cape and ears are one with the night, only the street's light touches their edge ----
  const night = { from: 290, sun: '#a8d4ff', shade: '#03051a', lit: 0.8, dim: 1 },
    wings = soft(
      '0,-190 26,-176 60,-160 112,-178 176,-176 250,-204! 244,-150 226,-104! 196,-122 172,-104 160,-62! 132,-84 104,-72 86,-24! 60,-52 30,-44 0,-14! -30,-44 -60,-52 -86,-24! -104,-72 -132,-84 -160,-62! -172,-104 -196,-122 -226,-104! -244,-150 -250,-204! -176,-176 -112,-178 -60,-160 -26,-176',
    )
  const rider = group(
    'translate(330 448)',
    blur(12, oval(0, 84, 190, 18, '#03051a', 'opacity=".85"')),
    // Handlebar, exhausts and a tyre as wide as a barrel.
    line('M-128-96L-70-112H70L128-96', '#8aa8e0', 7),
    round(night, 9, shape(soft('-92,-40! -58,-66 58,-66 92,-40! 84,2 60,18! -60,18! -84,2'), '#26306a')),
    round(night, 12, shape('M-46-34Q-46-56 0-56T46-34V66Q46 88 0 88T-46 66Z', '#1a2048')),
    many(9, i => {
      const y = -40 + i * 14
      return line(`M-42 ${y}L-8 ${y + 10}M42 ${y}L8 ${y + 10}`, '#070a26', 5)
    }),
    round(night, 4, rect(-86, -4, 30, 22, '#5a6cb0', 'rx="10"'), rect(56, -4, 30, 22, '#5a6cb0', 'rx="10"')),
    oval(-71, 7, 9, 8, '#03051a'),
    oval(71, 7, 9, 8, '#03051a'),
    glow(0, -50, 74, '#ff3a3a', 0.7),
    rect(-34, -56, 68, 9, '#ff7a6a', 'rx="4"'),
    round(night, 13, shape(wings, '#161c4a')),
    line(
      'M-10-180Q-70-150-226-104M-8-170Q-50-130-160-62M-4-164Q-24-100-86-24M10-180Q70-150 226-104M8-170Q50-130 160-62M4-164Q24-100 86-24M0-172V-20',
      '#4a62a8',
      2.4,
      'opacity=".6"',
    ),
    round(
      night,
      10,
      shape(soft('-62,-168 -46,-196 -18,-208 18,-208 46,-196 62,-168 40,-156 0,-164 -40,-156'), '#1c2456'),
    ),
    round(
      night,
      9,
      shape(
        soft(
          '0,-262 17,-260 27,-290! 31,-250 31,-226 22,-202 0,-196 -22,-202 -31,-226 -31,-250 -27,-290! -17,-260',
        ),
        '#161c46',
      ),
    ),
  )
  // Playing cards drift through the street; one shows a cap with bells.
  const card = (x: number, y: number, k: number, turn: number, cap = false) =>
    group(
      `translate(${x} ${y}) rotate(${turn}) scale(${k} ${k * 0.9})`,
      round({ ...night, dim: 0.5 }, 3, rect(-19, -27, 38, 54, '#f0ecf8', 'rx="4"')),
      cap
        ? shape(soft('-12,8! -10,-4 -14,-14 -4,-8 0,-18 4,-8 14,-14 10,-4 12,8! 0,12'), '#7a3ab0') +
            shape(soft('0,-18 4,-8 14,-14 10,-4 12,8! 0,12!'), '#3aa060') +
            oval(-14, -14, 3, 3, '#ffc84a') +
            oval(14, -14, 3, 3, '#ffc84a') +
            oval(0, -19, 3, 3, '#ffc84a') +
            line('M-8 17Q0 22 8 17', '#c02038', 2.4)
        : line('M-12-20H12V20H-12ZM-12-20L12 20M12-20L-12 20', '#5a5ab0', 2),
    )
  return (
    rect(0, 0, W, 540, linear(0, 0, 0, 540, [0, '#080c34'], [0.5, '#1c3c8e'], [0.75, '#6aa0e0'])) +
    glow(470, 390, 360, '#b8e0ff', 0.9) +
    many(7, i => rect(392 + i * 23, 240 + ((i * 47) % 90), 22, 170, i % 2 ? '#3a62b0' : '#4a74c0')) +
    [
      [4.6, 7.4, -700],
      [2.9, 4.6, -620],
      [1.85, 2.9, -760],
      [1.2, 1.85, -560],
      [0.78, 1.2, -700],
    ]
      .map(
        ([a, b, t], i) =>
          tower(-1, a!, b!, t!, ['#5a8ad0', '#3f6cba', '#345aa8', '#284a94', '#223c80'][i]!) +
          tower(1, a!, b!, t! + 90, ['#5a8ad0', '#4674c0', '#3058a4', '#2c5098', '#20387a'][i]!),
      )
      .join('') +
    shape(
      poly([at(20, 560, 0.8), at(20, 560, 9), at(920, 560, 9), at(920, 560, 0.8)]),
      linear(0, 410, 0, 540, [0, '#a8d4ff'], [0.3, '#3a5ca8'], [1, '#0c1240']),
    ) +
    many(9, i => {
      const z = 0.9 * 1.35 ** i
      return shape(
        poly([at(462, 560, z), at(480, 560, z), at(480, 560, z * 1.16), at(462, 560, z * 1.16)]),
        '#e0f0ff',
        'opacity=".7"',
      )
    }) +
    fog(408, 40, '#c8e4ff', 0.4) +
    // Dust and sparks where the cab hits the street.
    blur(
      10,
      many(9, i => oval(500 + i * 30, 424 - (i % 3) * 14, 46, 26, '#a8b8dc', 'opacity=".55"')),
    ) +
    oval(620, 432, 150, 15, '#060a2a', 'opacity=".7"') +
    lorry +
    blur(
      8,
      many(8, i => oval(516 + i * 30, 440, 40, 15, '#8fa4d0', 'opacity=".6"')),
    ) +
    glow(600, 424, 100, '#ffb45a', 0.85) +
    many(46, () => {
      const a = Math.PI + r() * Math.PI,
        d = 20 + r() * 150
      return line(
        `M${600 + Math.cos(a) * d} ${428 + Math.sin(a) * d * 0.7}l${Math.cos(a) * 9} ${Math.sin(a) * 7}`,
        r() < 0.5 ? '#ffd08a' : '#ff9a4a',
        2,
      )
    }) +
    beam([330, 380], [600, 400], 60, 230, '#e8f6ff', 0.5, 9) +
    many(30, () => oval(r() * W, 470 + r() * 66, 16 + r() * 50, 1.4, '#8fbcf4', 'opacity=".3"')) +
    card(640, 330, 0.7, 24) +
    card(806, 420, 1, -30) +
    card(96, 250, 0.8, 40) +
    rider +
    card(724, 474, 1.9, 14, true) +
    vignette(0.5, '#04061e')
  )
}
