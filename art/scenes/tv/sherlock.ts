import { actor, type Lamp, lit, pose } from '../actors.ts'
import {
  beam,
  blur,
  dice,
  glow,
  group,
  line,
  linear,
  many,
  oval,
  rect,
  shape,
  soft,
  vignette,
} from '../kit.ts'
import { camera, disc, joints, tile } from '../room.ts'

/** A curly man in a long coat plays the violin at a tall window over a wet street; a yellow smile is sprayed on the wallpaper. */
export default function violinAtTheWindow(): string {
  const r = dice(221),
    lamp: Lamp = { from: [-0.9, -0.44], rim: '#d8f0ff', shade: '#120e22', depth: 0.62 },
    cam = camera({ eye: [0.3, 1.35, -0.9], turn: 5, tilt: 1 }),
    wall = cam.wall(4, 3.1, -2.4),
    floor = cam.floor(0, -2.4, 4)
  // Wallpaper: dark lilies on olive, in staggered rows.
  const lily = (x: number, y: number) =>
    `M${x} ${y - 0.13}C${x + 0.07} ${y - 0.05} ${x + 0.04} ${y + 0.02} ${x} ${y + 0.06}C${x - 0.04} ${y + 0.02} ${x - 0.07} ${y - 0.05} ${x} ${y - 0.13}ZM${x - 0.02} ${y + 0.05}C${x - 0.06} ${y - 0.06} ${x - 0.15} ${y - 0.05} ${x - 0.12} ${y + 0.04}C${x - 0.08} ${y} ${x - 0.05} ${y + 0.06} ${x - 0.02} ${y + 0.05}ZM${x + 0.02} ${y + 0.05}C${x + 0.06} ${y - 0.06} ${x + 0.15} ${y - 0.05} ${x + 0.12} ${y + 0.04}C${x + 0.08} ${y} ${x + 0.05} ${y + 0.06} ${x + 0.02} ${y + 0.05}ZM${x - 0.07} ${y + 0.08}H${x + 0.07}V${y + 0.1}H${x - 0.07}Z`
  const paper = many(11, j => many(16, i => lily(0.2 + i * 0.36 + (j % 2) * 0.18, 0.2 + j * 0.25)))
  const spray = (d: string, w: number) =>
    blur(5, line(wall(d), '#ffd400', w * 1.7, 'opacity=".45"')) + line(wall(d), '#ffdf1f', w)
  const hole = (x: number, y: number) => {
    const [px, py] = cam.at(x - 2.4, 3.1 - y, 4)
    return (
      many(7, i => {
        const a = i * 0.9 + x * 9
        return line(`M${px} ${py}l${Math.cos(a) * 11} ${Math.sin(a) * 11}`, '#1a1210', 1.5)
      }) +
      oval(px, py, 5.4, 5.4, '#e8dcc0') +
      oval(px, py, 3.8, 3.8, '#120a10')
    )
  }
  // The window: a grey street of terraced houses in the rain.
  const [wx, wy, ww, wh] = [0.42, 0.3, 1.5, 2.5],
    street =
      shape(
        wall(tile(wx, wy, ww, wh)),
        linear(0, 40, 0, 440, [0, '#9fc0d8'], [0.5, '#e4f2f4'], [1, '#a8c0cc']),
      ) +
      many(4, i => {
        const x = wx + i * 0.39
        return (
          shape(
            wall(`M${x} 2.8V1.02h.05v-.16h.08v.16H${x + 0.36}V2.8Z`),
            ['#7f95a8', '#8ea2b0', '#758ca2', '#8a9eae'][i]!,
          ) +
          many(6, k =>
            shape(
              wall(tile(x + 0.06 + (k % 2) * 0.15, 1.16 + Math.floor(k / 2) * 0.42, 0.09, 0.24)),
              (i + k) % 5 === 1 ? '#ffe09a' : '#536a80',
            ),
          )
        )
      }) +
      line(
        wall(many(70, () => `M${wx + r() * ww} ${wy + r() * wh * 0.92}l-.02 ${0.06 + r() * 0.12}`)),
        '#ffffff',
        1.5,
        'opacity=".75"',
      )
  const curtain = (x: number, w: number) =>
    shape(wall(`M${x} .2H${x + w}V2.96H${x}Z`), '#5a2434') +
    many(4, i => shape(wall(tile(x + 0.03 + (i * w) / 4, 0.2, w / 11, 2.76)), '#a04a58', 'opacity=".7"'))
  const smile = [4.08, 1.18] as const
  const violinist = actor(
    262,
    520,
    430,
    pose(-3, [62, 118, 1, 0.9], [34, 112, 0.95, 1], [-5, -2], [7, 3], -6),
    {
      view: 'side',
      flip: true,
      lamp: { ...lamp, from: [-0.9, -0.44] },
      skin: '#e8c0a4',
      hair: '#1a1216',
      style: 'curls',
      mood: 'calm',
      top: '#1f2436',
      legs: '#161a28',
      shoes: '#0e0e18',
      skirt: ['#1f2436', 36, 11, -4],
      chest: shape(soft('-5,-2 0,-4 5,-2 6,2 3,5 -4,4 -6,2'), '#3a5a86') + line('M2 8V30', '#3a4260', 0.7),
      hat: many(11, i =>
        oval(
          -7 + Math.cos(i * 2.4) * 3 + i * 0.95,
          -7 + Math.sin(i * 1.7) * 2.6 + (i > 8 ? 3 : 0),
          2.5,
          2.4,
          i % 3 ? '#1a1216' : '#3a2a34',
        ),
      ),
    },
  )
  const violin = group(
    'translate(214 208) rotate(-14) scale(1.35)',
    line('M-62 0H-16', '#2a1410', 6),
    line('M-72-5Q-78 0-70 5', '#2a1410', 4),
    shape(
      soft('-18,0 -12,-13 2,-13 8,-8! 14,-8! 22,-17 40,-15 46,0 40,15 22,17 14,8! 8,8! 2,13 -12,13'),
      linear(0, -17, 0, 17, [0, '#ffb46a'], [0.4, '#b8562a'], [1, '#5a2018']),
    ),
    line('M8-5Q12-2 9 4M20-5Q24-2 21 4', '#2a0c10', 1.6),
    line('M-66-1H34M-66 2H34', '#ffe8c8', 0.8),
  )
  // A pillow with crossed red and white stripes on blue.
  const cloth = cam.sheet([1.08, 0.92, 3.72], [1, 0.02, 0], [0, -1, -0.2]),
    pillow = lit(
      lamp,
      1.6,
      shape(cloth(tile(0, 0, 0.56, 0.42)), '#2a4a9a'),
      line(cloth('M0 0L.56 .42M.56 0L0 .42'), '#f4ecec', 8),
      line(cloth('M0 0L.56 .42M.56 0L0 .42'), '#d03a44', 3),
      line(cloth('M.28 .04V.38M.04 .21H.52'), '#f4ecec', 14),
      line(cloth('M.28 .02V.4M.02 .21H.54'), '#d03a44', 8),
    )
  return (
    rect(0, 0, 960, 540, '#1a1418') +
    shape(
      wall(tile(0, 0, 6.6, 3.1)),
      linear(160, 0, 960, 0, [0, '#a8a070'], [0.45, '#837a50'], [1, '#4a4234']),
    ) +
    shape(wall(paper), '#342c26', 'opacity=".72"') +
    shape(wall(tile(0, 2.82, 6.6, 0.28)), '#3a2a28') +
    line(wall('M0 2.82H6.6M0 .14H6.6'), '#c8b07a', 2.4) +
    // The smile and what a bored man with a pistol did to it.
    spray(disc(smile[0], smile[1], 0.62, 0.64), 13) +
    spray(
      `M${smile[0] - 0.34} ${smile[1] + 0.16}C${smile[0] - 0.2} ${smile[1] + 0.48} ${smile[0] + 0.2} ${smile[1] + 0.48} ${smile[0] + 0.36} ${smile[1] + 0.14}`,
      12,
    ) +
    spray(`M${smile[0] - 0.2} ${smile[1] - 0.3}v.2M${smile[0] + 0.2} ${smile[1] - 0.3}v.2`, 15) +
    line(
      wall(
        `M${smile[0] - 0.3} ${smile[1] + 0.26}v.3M${smile[0] + 0.1} ${smile[1] + 0.42}v.22M${smile[0] + 0.5} ${smile[1] + 0.42}v.34M${smile[0] - 0.2} ${smile[1] - 0.1}v.14`,
      ),
      '#ffdf1f',
      3,
    ) +
    [
      [0.06, 0.06],
      [-0.12, 0.3],
      [0.3, -0.16],
      [-0.42, -0.1],
      [0.16, 0.5],
    ]
      .map(([x, y]) => hole(smile[0] + x!, smile[1] + y!))
      .join('') +
    street +
    line(
      wall(`M${wx} 1.1h${ww}M${wx} 1.95h${ww}M${wx + ww / 3} ${wy}v${wh}M${wx + (ww * 2) / 3} ${wy}v${wh}`),
      '#4a4038',
      5,
    ) +
    line(wall(tile(wx, wy, ww, wh)), '#3a3028', 11) +
    glow(200, 190, 330, '#d8f0ff', 0.5) +
    curtain(0.04, 0.42) +
    curtain(1.88, 0.4) +
    line(wall('M-.1 .18H2.5'), '#c8a05a', 7) +
    shape(floor(tile(0, 0, 6.6, 5)), linear(0, 400, 0, 540, [0, '#5a3a30'], [1, '#24161c'])) +
    line(floor(joints(0, 0, 6.6, 5, 9, 0.24)), '#1c1016', 1.6, 'opacity=".6"') +
    shape(floor(tile(1.3, 0.9, 3.5, 2.6)), '#7a2a34') +
    line(floor(tile(1.45, 1.05, 3.2, 2.3)), '#d8a05a', 4) +
    beam([150, 120], [600, 520], 130, 330, '#d0ecff', 0.35, 16) +
    // A leather sofa below the smile, a skull and books on the shelf at its end.
    cam.box([1.7, 0, 3.6], [2.1, 0.42, 0.8], '#5a3226') +
    cam.box([1.7, 0.42, 3.88], [2.1, 0.44, 0.24], '#6a3c2c', {
      front: on => many(10, i => shape(on(disc(0.15 + i * 0.2, 0.12 + (i % 2) * 0.16, 0.018)), '#2a1214')),
    }) +
    cam.box([0.62, 0, 3.6], [0.24, 0.66, 0.84], '#70402e') +
    cam.box([2.78, 0, 3.6], [0.24, 0.66, 0.84], '#70402e') +
    pillow +
    blur(8, oval(262, 520, 90, 9, '#0a0610', 'opacity=".8"')) +
    violinist +
    violin +
    line('M142 196L312 172', '#f0e0c0', 3) +
    // Near to us a table: the skull, a lens, letters.
    shape('M600 540L640 462H980V540Z', linear(0, 462, 0, 540, [0, '#9a5c3a'], [1, '#3a1c1c'])) +
    line('M640 462H980', '#ffcf9a', 3) +
    rect(826, 446, 120, 16, '#3a5a7a') +
    rect(838, 430, 104, 16, '#a84a3a') +
    rect(832, 416, 112, 14, '#c8a05a') +
    lit(
      lamp,
      2,
      shape(
        soft('706,404 716,362 756,344 800,356 816,392 808,424 794,436! 790,462! 742,462! 738,440 714,434'),
        '#f0e2c4',
      ),
    ) +
    oval(738, 408, 13, 15, '#2a161c') +
    oval(772, 410, 12, 14, '#2a161c') +
    shape('M754 422L748 436H760Z', '#2a161c') +
    line('M748 446V460M758 446V460M768 446V460M778 446V460', '#8a6a5a', 2.4) +
    shape('M654 478L690 470L712 492L672 502Z', '#f4ead4') +
    group(
      'translate(680 486)',
      line('M16 12L44 34', '#2a161c', 8),
      oval(0, 0, 25, 17, '#d8f4ff', 'opacity=".55"'),
      `<ellipse rx="25" ry="17" fill="none" stroke="#d8a84a" stroke-width="5"/>`,
    ) +
    glow(960, 330, 260, '#ff9a3a', 0.4) +
    vignette(0.55, '#0a0610')
  )
}
