import { type Lamp, lit, pose } from '../actors.ts'
import { figure } from '../figure.ts'
import {
  beam,
  blur,
  dark,
  dice,
  frond,
  glow,
  group,
  light,
  line,
  linear,
  many,
  oval,
  type Pt,
  poly,
  radial,
  rect,
  shape,
  soft,
  vignette,
  W,
} from '../kit.ts'

/** On the floor of a nightclub a green-headed man in a banana-yellow suit whirls like a spinning top; tablecloths and notes fly after him. */
export default function greenWhirl(): string {
  const r = dice(45),
    lamp: Lamp = { from: [-0.4, -0.9], rim: '#fffbd0', shade: '#3a1c1c', depth: 0.42 },
    yellow = '#ffd21f'
  // Rings of the whirl: narrow at the floor, wide at the hips.
  const whirl = many(15, i => {
    const t = i / 14,
      y = 500 - t * 196,
      w = 26 + t ** 1.25 * 122,
      x = 480 + Math.sin(i * 0.9) * 9,
      c = i % 3 === 0 ? '#ff9a1f' : i % 3 === 1 ? yellow : '#fff08a'
    return (
      `<ellipse cx="${x}" cy="${y}" rx="${w}" ry="${8 + t * 13}" fill="${c}" stroke="#b8680c" stroke-width="1.6" stroke-opacity=".5"/>` +
      `<path d="M${x - w} ${y}A${w} ${8 + t * 13} 0 0 0 ${x + w * 0.4} ${y + (8 + t * 13) * 0.9}" fill="none" stroke="#fffbe0" stroke-width="${2 + t * 2}" opacity=".85"/>`
    )
  })
  const streaks = many(
    9,
    i =>
      `<path d="M${480 - 190 - i * 20} ${330 + i * 17}A${200 + i * 20} ${34 + i * 3} 0 0 0 ${480 + 170 + i * 18} ${340 + i * 17}" fill="none" stroke="${['#ffffff', '#8affb0', '#ffe04a'][i % 3]}" stroke-width="${5 - i * 0.4}" stroke-linecap="round" opacity="${0.7 - i * 0.06}"/>`,
  )
  const note = (x: number, y: number, turn: number, k: number) =>
    group(
      `translate(${x} ${y}) rotate(${turn}) scale(${k})`,
      shape(
        soft('-26,-10! 0,-15 26,-11! 26,11! 0,7 -26,12!'),
        linear(-26, 0, 26, 0, [0, '#d8f4b8'], [1, '#6ab87a']),
      ),
      line('M-21-6Q0-11 21-7V7Q0 3-21 8Z', '#3f8a5a', 1.4),
      oval(0, -2, 6, 6, '#3f8a5a'),
      oval(0, -2, 3.4, 3.4, '#d8f4b8'),
    )
  const table = (x: number, y: number, k: number, cloth: string, gone = false) =>
    group(
      `translate(${x} ${y}) scale(${k})`,
      oval(0, 66, 74, 10, '#0e0834', 'opacity=".6"'),
      rect(-5, 0, 10, 66, '#5a3a6a'),
      oval(0, 66, 34, 7, '#5a3a6a'),
      gone
        ? oval(0, 0, 66, 15, '#a8688a') + oval(0, -3, 66, 15, '#d890a8')
        : shape(
            soft('-70,0! -76,40 -60,46 -44,38 -24,48 0,40 24,49 46,38 62,46 76,38 70,0!'),
            linear(-70, 0, 70, 0, [0, light(cloth, 0.3)], [1, dark(cloth, 0.3)]),
          ) + oval(0, 0, 70, 16, light(cloth, 0.5)),
      gone
        ? ''
        : rect(-4, -34, 8, 22, '#ffe6a0') +
            glow(0, -38, 60, '#ffcf6a', 0.9) +
            shape('M-15-24L-9-44H9L15-24Z', '#fff3c8'),
    )
  const cloth = (x: number, y: number, turn: number, k: number, c: string) =>
    group(
      `translate(${x} ${y}) rotate(${turn}) scale(${k})`,
      lit(
        lamp,
        2,
        shape(
          soft('-74,-10! -40,-34 0,-26 40,-44 82,-26! 70,4 76,30! 40,16 6,34 -30,18 -66,34!'),
          linear(-70, -40, 70, 40, [0, '#ffffff'], [1, c]),
        ),
      ),
      line('M-50-22Q-40 6-52 24M-6-26Q6 4-2 28M44-38Q50-10 40 14', dark(c, 0.25), 2, 'opacity=".5"'),
    )
  const palm = (x: number, s: number) =>
    rect(x - 6, 190, 12, 190, linear(x - 6, 0, x + 6, 0, [0, '#ffcf6a'], [1, '#8a4a3e'])) +
    [-160, -130, -95, -62, -30, 0, 190].map(a => frond(x, 192, 92 * s, a, '#2fae8a', 11)).join('')
  const sun: Pt[] = Array.from({ length: 48 }, (_, i): Pt => {
    const a = (i / 48) * Math.PI * 2,
      d = i % 2 ? 330 : 250
    return [480 + Math.cos(a) * d, 214 + Math.sin(a) * d]
  })
  const face = (x: number, y: number, k: number) =>
    group(
      `translate(${x} ${y}) rotate(8) scale(${k})`,
      lit(
        lamp,
        1.2,
        shape(
          soft('0,-34 20,-29 30,-10 29,10 22,26 8,40 -8,40 -22,26 -29,10 -30,-10 -20,-29'),
          radial(-8, -14, 56, [0, '#a8ff8a'], [0.5, '#4fd05e'], [1, '#148a4e']),
        ),
        shape(soft('-29,-6 -38,-10 -38,6 -30,10'), '#3fb858'),
        shape(soft('29,-6 38,-10 38,6 30,10'), '#3fb858'),
      ),
      shape(soft('-20,-9 -12,-15 -4,-9 -5,0 -18,1'), '#ffffff') +
        shape(soft('20,-9 12,-15 4,-9 5,0 18,1'), '#ffffff') +
        oval(-9, -6, 3, 4, '#1c1034') +
        oval(13, -6, 3, 4, '#1c1034') +
        line('M-22-17Q-13-25-3-17M22-20Q13-28 4-19', '#0e5a3a', 3.4) +
        line('M-1 0Q-4 9 3 9', '#148a4e', 2.4),
      shape(soft('-23,10! -10,14 10,14 24,9! 20,26 8,33 -8,33 -19,26'), '#5a0e34') +
        shape(soft('-21,11! -10,15 10,15 22,10! 17,21 0,24 -16,21'), '#ffffff') +
        line('M-13 14L-11 21M-4 15V23M5 15V23M13 13L11 21', '#b8c8d8', 1.2),
    )
  const hat = group(
    'translate(492 86) rotate(13) scale(3.7)',
    lit(
      lamp,
      0.8,
      shape(soft('-6.4,-3 -6,-9.6 -1,-10.6 0,-9.6 1.4,-10.6 6,-9.6 6.4,-3'), yellow),
      shape(soft('-13,-2.6 -6,-4.4 0,-3.4 6,-4.4 13,-2.6 6,0 0,0.8 -6,0'), yellow),
    ),
    shape('M-6.3-6Q0-4.6 6.3-6L6.3-3.4Q0-2-6.3-3.4Z', '#1c1438'),
    shape(soft('4,-5 8,-10 15,-17 21,-19! 18,-12 12,-7'), '#ff5a3a'),
    line('M5-5.6Q11-12 19-17.6', '#ffd0a0', 0.6),
  )
  return (
    rect(0, 0, W, 540, linear(0, 0, 0, 540, [0, '#14104e'], [0.6, '#4a2a9a'], [1, '#14104e'])) +
    // Stage with a fan of gold, the band in silhouette, palms of metal.
    shape(poly(sun), linear(0, 0, 0, 420, [0, '#8a5ae0'], [1, '#3a2090'])) +
    many(24, i => {
      const a = Math.PI + (i / 23) * Math.PI
      return line(
        `M480 330L${480 + Math.cos(a) * 330} ${330 + Math.sin(a) * 330}`,
        i % 2 ? '#ffcf5a' : '#c88af0',
        4,
        'opacity=".5"',
      )
    }) +
    shape('M130 330Q480 300 830 330V372H130Z', linear(0, 310, 0, 372, [0, '#ffcf6a'], [1, '#8a3a6a'])) +
    [
      [236, 1],
      [310, 0],
      [640, 1],
      [724, 0],
    ]
      .map(
        ([x, h]) =>
          oval(x!, 262, 13, 15, '#1c1458') +
          shape(soft(`${x! - 24},330! ${x! - 22},290 ${x},278 ${x! + 22},290 ${x! + 24},330!`), '#1c1458') +
          line(
            h ? `M${x! + 8} 292L${x! + 44} 268l10 -3` : `M${x! + 6} 300L${x! + 20} 326`,
            '#ffcf5a',
            h ? 6 : 8,
          ),
      )
      .join('') +
    palm(92, 1) +
    palm(868, 1) +
    shape('M0 366H960V540H0Z', linear(0, 366, 0, 540, [0, '#8a5ad8'], [1, '#1c1060'])) +
    many(64, i => {
      const row = Math.floor(i / 16),
        k = i % 16,
        y = 368 + row * row * 10 + row * 14,
        w = 62 + row * 24,
        h = 14 + row * 20
      return (row + k) % 2
        ? shape(`M${480 + (k - 8) * w} ${y}h${w}l${(k - 7) * 6} ${h}h${-w - 6}Z`, '#ffe6ff', 'opacity=".16"')
        : ''
    }) +
    beam([170, -20], [440, 500], 30, 260, '#ffe9a0', 0.5, 12) +
    beam([800, -20], [530, 500], 30, 260, '#9affc8', 0.42, 12) +
    table(110, 400, 0.95, '#e8506e') +
    table(850, 404, 0.95, '#e8506e', true) +
    table(250, 384, 0.66, '#e8506e', true) +
    table(716, 384, 0.66, '#e8506e') +
    cloth(776, 250, 18, 1.15, '#ff9ab0') +
    cloth(196, 238, -24, 0.95, '#ff9ab0') +
    oval(480, 506, 130, 16, '#0e0834', 'opacity=".6"') +
    glow(480, 500, 170, '#ffe04a', 0.6) +
    streaks +
    whirl +
    blur(3, line('M374 318Q480 360 590 316', '#fffbd0', 5, 'opacity=".8"')) +
    figure(478, 306, 400, pose(4, [-104, -150], [98, 60], [0, 0], [0, 0]), {
      on: 'hips',
      bust: true,
      lamp,
      skin: '#fffaf2',
      style: 'bald',
      mood: 'none',
      top: yellow,
      legs: yellow,
      bulk: 1.2,
      chest:
        shape('M-3.6 .2L0 15L3.6 .2Q0 2.8-3.6 .2Z', '#ffffff') +
        shape('M-1.4 2H1.4L2 11L0 15L-2 11Z', '#e8304e') +
        many(5, i => oval((i % 2) - 0.5, 4 + i * 2, 0.5, 0.5, '#ffffff')) +
        shape('M-3.8-.2L-8 6L-5 8L0 16L-1.6 9ZM3.8-.2L8 6L5 8L0 16L1.6 9Z', '#ffe66a') +
        line('M0 16V32', '#c8860c', 0.7) +
        oval(2, 20, 0.9, 0.9, '#c8860c') +
        oval(2, 26, 0.9, 0.9, '#c8860c'),
    }) +
    face(486, 132, 1.34) +
    hat +
    [
      [250, 120, -30, 1],
      [330, 200, 20, 0.8],
      [690, 130, 34, 1.1],
      [636, 212, -16, 0.8],
      [140, 160, 50, 0.7],
      [856, 150, -40, 0.9],
      [300, 420, 15, 1.1],
      [676, 436, -28, 1.2],
      [400, 60, 60, 0.6],
      [590, 50, -50, 0.7],
    ]
      .map(([x, y, a, k]) => note(x!, y!, a!, k!))
      .join('') +
    many(40, () => {
      const s = 1 + r() * 2.4
      return oval(r() * W, r() * 500, s, s, '#fff6c0', 'opacity=".8"')
    }) +
    vignette(0.45, '#0a0630')
  )
}
