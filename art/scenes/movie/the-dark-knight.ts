import { type Lamp, lit, pose } from '../actors.ts'
import { figure } from '../figure.ts'
import {
  beam,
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
  type Pt,
  perspective,
  poly,
  rect,
  shape,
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
    const wall = (z1: number, z2: number, y1: number, y2: number) =>
      poly([at(x, y1, z1), at(x, y1, z2), at(x, y2, z2), at(x, y2, z1)])
    const z = (t: number) => 1 / (1 / a + (1 / b - 1 / a) * t)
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
    'translate(614 412) rotate(9)',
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
  const tyre = (x: number) =>
    lit(lamp, 3.4, oval(x, 0, 47, 47, '#1a2048')) +
    many(22, i =>
      line(
        `M${x + Math.cos(i * 0.2856) * 39} ${Math.sin(i * 0.2856) * 39}L${x + Math.cos(i * 0.2856 + 0.12) * 47} ${Math.sin(i * 0.2856 + 0.12) * 47}`,
        '#070a26',
        3.4,
      ),
    ) +
    oval(x, 0, 27, 27, '#0a0e30') +
    `<circle cx="${x}" cy="0" r="24" fill="none" stroke="#5a74b8" stroke-width="3"/>` +
    oval(x, 0, 9, 9, '#4a62a4')
  const bike =
    tyre(-96) +
    tyre(104) +
    lit(
      lamp,
      2.4,
      shape(
        soft('-112,-10! -84,-36 -30,-44 30,-62 74,-60 112,-20 106,-6! 70,-26 30,6 -30,14 -70,0'),
        linear(0, -60, 0, 14, [0, '#4a5c9c'], [1, '#141a44']),
      ),
      shape(soft('-30,-44 -70,-54 -120,-58! -92,-40 -50,-34'), '#2a3468'),
      shape(soft('60,-60 84,-78 98,-64 90,-46'), '#2a3468'),
    ) +
    line('M-60 8L20 2M70-50L104 0M-70-20L-96 0', '#8aa8e0', 6) +
    line('M74-70L56-84', '#12163a', 6) +
    oval(98, -58, 10, 8, '#ffffff')
  const cowl =
    shape(
      soft(
        '5.9,1! 5.8,-4 4.6,-7 4.4,-14! 2,-8.6 -1.4,-8.8 -3.8,-14.6! -5.4,-7 -7.2,-1 -6,6 -1,7.6 2,5! 3.4,2.6',
      ),
      '#161a40',
    ) + shape('M3-1.6L5.6-.6L3.4 0Z', '#e8f4ff')
  const rider = figure(-14, -44, 236, pose(26, [58, 72], [50, 76], [74, 4], [66, -14], -6), {
    on: 'hips',
    view: 'side',
    lamp,
    skin: '#d8a890',
    style: 'bald',
    mood: 'none',
    top: '#2c356a',
    legs: '#222a58',
    shoes: '#10143a',
    bulk: 1.25,
    hat: cowl,
    chest: shape('M-5 26H6V29H-6Z', '#c8a040'),
  })
  const cape =
    lit(
      lamp,
      3,
      shape(
        soft(
          '28,-122 -6,-126 -60,-112 -130,-118 -206,-92! -176,-84 -196,-52! -150,-56 -152,-22! -104,-44 -70,-22! -40,-56 0,-70',
        ),
        '#1a2050',
      ),
    ) + line('M10-116Q-60-98-190-90M6-108Q-60-80-180-56M4-98Q-50-64-142-30', '#4a5c9c', 2, 'opacity=".8"')
  return (
    rect(0, 0, W, 540, linear(0, 0, 0, 540, [0, '#080c34'], [0.5, '#1c3c8e'], [0.75, '#6aa0e0'])) +
    glow(470, 390, 360, '#b8e0ff', 0.9) +
    oval(360, 66, 30, 30, '#e8f4ff') +
    glow(360, 66, 120, '#b8d8ff', 0.5) +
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
      poly([at(20, 560, 0.8), at(20, 560, 9), at(920, 560, 9), at(920, 560, 0.8)] as Pt[]),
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
      ...many(9, i => `${oval(500 + i * 30, 424 - (i % 3) * 14, 46, 26, '#a8b8dc', 'opacity=".55"')}|`).split(
        '|',
      ),
    ) +
    oval(620, 432, 150, 15, '#060a2a', 'opacity=".7"') +
    lorry +
    blur(8, ...many(8, i => `${oval(516 + i * 30, 440, 40, 15, '#8fa4d0', 'opacity=".6"')}|`).split('|')) +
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
    oval(330, 512, 190, 13, '#04061e', 'opacity=".75"') +
    beam([430, 412], [760, 486], 12, 110, '#e8f6ff', 0.55, 6) +
    group('translate(322 464) scale(1.02)', cape, bike, rider) +
    glow(424, 406, 54, '#ffffff', 0.95) +
    many(30, () => oval(r() * W, 470 + r() * 66, 16 + r() * 50, 1.4, '#8fbcf4', 'opacity=".3"')) +
    vignette(0.5, '#04061e')
  )
}
