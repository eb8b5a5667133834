import { type Lamp, lit, pose } from '../actors.ts'
import { face } from '../faces.ts'
import { figure } from '../figure.ts'
import {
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
  radial,
  rect,
  shape,
  soft,
  toned,
  vignette,
  W,
} from '../kit.ts'
import { camera, joints, tile } from '../room.ts'

/** High above the street a man with straw hat and round glasses dangles from the bent hand of a house clock; the trams below are small as toys. */
export default function hangingFromTime(): string {
  const r = dice(190),
    view = camera({ eye: [0, 0, 0], tilt: 30, zoom: 0.86 }),
    ground = -46,
    street = view.floor(ground, -30, 190),
    lamp: Lamp = { from: [0.6, -0.75], rim: '#ffffff', shade: '#14121c', depth: 0.55 }
  // ---- the canyon: blocks on both sides, their roofs below us ----
  const house = (x: number, z: number, w: number, d: number, h: number, c: string, i: number) =>
    view.box(
      [x, ground, z],
      [w, h, d],
      c,
      Object.fromEntries(
        (['left', 'right', 'front'] as const).map(side => [
          side,
          (on: (d: string) => string) => {
            const wide = side === 'front' ? w : d,
              n = Math.floor(wide / 2.6)
            return (
              many(Math.floor(h / 3.4) * n, k =>
                shape(
                  on(tile(0.7 + (k % n) * 2.6, 1.6 + Math.floor(k / n) * 3.4, 1.3, 2)),
                  (k + i) % 6 ? dark(c, 0.55) : '#fffbe8',
                ),
              ) + shape(on(tile(0, 0, wide, 0.9)), light(c, 0.4))
            )
          },
        ]),
      ),
    ) +
    many(4, k =>
      view.box(
        [x - w * 0.3 + k * w * 0.2, ground + h, z - d * 0.3 + (k % 2) * d * 0.4],
        [1.6, 1.4 + (k % 3), 1.6],
        dark(c, 0.15),
      ),
    )
  const blocks = [
    [26, 176, 20, 26, 30],
    [-12, 170, 20, 30, 26],
    [27, 146, 22, 26, 36],
    [-13, 136, 22, 28, 32],
    [27, 116, 22, 26, 26],
    [-14, 104, 24, 26, 28],
    [28, 87, 24, 26, 34],
    [-14, 76, 24, 24, 24],
    [29, 58, 24, 26, 28],
    [30, 30, 24, 24, 33],
  ]
    .map(([x, z, w, d, h], i) =>
      house(x!, z!, w!, d!, h!, ['#b8b0a8', '#94908e', '#c8c4bc', '#a8a09c'][i % 4]!, i),
    )
    .join('')
  const tram = (x: number, z: number, c: string) =>
    view.box([x, ground, z], [2.6, 3.2, 11], c, {
      top: on => shape(on(tile(0.4, 0.6, 1.8, 9.8)), light(c, 0.45)) + line(on('M1.3 3V8'), '#2a2630', 2),
      left: on => many(7, i => shape(on(tile(0.8 + i * 1.4, 0.7, 1, 1)), '#fffbe8')),
      right: on => many(7, i => shape(on(tile(0.8 + i * 1.4, 0.7, 1, 1)), '#fffbe8')),
      front: on => shape(on(tile(0.4, 0.6, 1.8, 1.1)), '#fffbe8'),
    })
  const car = (x: number, z: number) =>
    view.box([x, ground, z], [1.8, 1, 4], '#3a3640') +
    view.box([x, ground + 1, z + 0.2], [1.5, 0.9, 2], '#5a5660')
  const traffic = [
    [7, 164],
    [11.6, 150],
    [7, 128],
    [11.6, 112],
    [7, 92],
    [11.6, 76],
    [7, 60],
    [11.6, 47],
  ]
    .map(
      ([x, z], i) =>
        (i % 2 ? car(x! + 2.6, z! + 9) : '') +
        tram(x!, z!, i % 3 ? '#8a7a70' : '#d8d0c0') +
        (i % 3 === 0 ? car(x! - 3, z! - 4) : ''),
    )
    .join('')
  const folk = many(260, () => {
    const s = r() < 0.5 ? 0.6 + r() * 2.6 : 14.6 + r() * 2,
      z = 40 + r() * 140,
      [x, y] = view.at(s, ground, z),
      k = view.size(s, ground, z)
    return (
      oval(x, y, k * 0.36, k * 0.3, r() < 0.5 ? '#2a2630' : '#f4f0e8') +
      oval(x + k * 0.5, y + k * 0.1, k * 0.6, k * 0.14, '#2a2630', 'opacity=".35"')
    )
  })
  // ---- the front of the tower with its clock; its right edge stands over the street ----
  const z = 3.7,
    edge = 0.02,
    front = view.sheet([-4, 1.4, z], [1, 0, 0], [0, -1, 0]),
    stone =
      shape(front(`M0 0H${4 + edge}V9H0Z`), linear(0, 0, 500, 0, [0, '#6a6468'], [1, '#d0cac0'])) +
      line(front(joints(0, 0, 4 + edge, 9, 0.7, 0.36, 0.5)), '#4a444c', 2, 'opacity=".6"') +
      shape(front(`M${4 + edge - 0.22} 0H${4 + edge}V9H${4 + edge - 0.22}Z`), '#f4efe4', 'opacity=".5"'),
    ledge = (y: number) => view.box([-2 + edge / 2, y, z - 0.1], [4 + edge + 0.3, 0.2, 0.7], '#ece6da')
  const [cx, cy] = view.at(-1.42, -1.62, z),
    R = 164
  const numeral = (text: string) => {
    const wide = { I: 9, V: 20, X: 20 } as Record<string, number>
    let x = -[...text].reduce((sum, c) => sum + wide[c]!, 0) / 2
    return [...text]
      .map(c => {
        const [a, b] = [x + 2, x + wide[c]! - 2]
        x = b + 2
        return c === 'I'
          ? line(`M${(a + b) / 2} -13V13`, '#2a2630', 4.4)
          : line(
              c === 'V' ? `M${a} -13L${(a + b) / 2} 13L${b} -13` : `M${a} -13L${b} 13M${b} -13L${a} 13`,
              '#2a2630',
              4,
            )
      })
      .join('')
  }
  const dial = group(
    `translate(${cx} ${cy}) scale(1 .95)`,
    blur(8, oval(12, 16, R + 18, R + 18, '#100e18', 'opacity=".7"')),
    lit(
      lamp,
      3,
      oval(0, 0, R + 18, R + 18, linear(-R, -R, R, R, [0, '#8a848a'], [0.6, '#f4efe4'], [1, '#6a646c'])),
    ),
    oval(0, 0, R, R, '#2a2630'),
    oval(0, 0, R - 5, R - 5, radial(-40, -50, R * 1.5, [0, '#ffffff'], [0.6, '#f0eadc'], [1, '#b0a8a0'])),
    many(60, i =>
      line(`M0 ${-R + 12}v${i % 5 ? 8 : 15}`, '#2a2630', i % 5 ? 2 : 5, `transform="rotate(${i * 6})"`),
    ),
    ['XII', 'I', 'II', 'III', 'IV', 'V', 'VI', 'VII', 'VIII', 'IX', 'X', 'XI']
      .map((text, i) => group(`rotate(${i * 30}) translate(0 ${-R + 46})`, numeral(text)))
      .join(''),
    line('M0 0L-58 -62', '#15121c', 13),
    shape(soft('-50,-66! -84,-92! -66,-50!'), '#15121c'),
    oval(0, 0, 15, 15, '#15121c'),
    oval(-3, -4, 5, 5, '#c8c0b8'),
  )
  // The long hand bends under his weight, out over the edge
  const tip: [number, number] = [cx + 268, cy - 30]
  const hand =
    lit(lamp, 2, line(`M${cx} ${cy}Q${cx + 150} ${cy - 76} ${tip[0]} ${tip[1]}`, '#1c1824', 12)) +
    shape(
      soft(
        `${tip[0] - 16},${tip[1] - 18}! ${tip[0] + 10},${tip[1] - 4} ${tip[0] + 20},${tip[1] + 30}! ${tip[0] - 8},${tip[1] + 12}`,
      ),
      '#1c1824',
    )
  const h = 356,
    man = figure(
      tip[0] - 18,
      tip[1] + h * 0.545,
      h,
      pose(7, [-168, -176, 1, 0.96], [170, 182, 1, 0.96], [-30, -64], [24, -18]),
      {
        on: 'hips',
        lamp,
        skin: '#f0e8dc',
        top: '#3c3844',
        legs: '#5a5660',
        shoes: '#18151f',
        bulk: 1.02,
        chest:
          shape('M-3-1L0 12L3-1Z', '#ffffff') +
          shape('M0 1.6L-3-.4V3.4ZM0 1.6L3-.4V3.4Z', '#18151f') +
          shape('M-3.2-1.2L-6 4L-4.4 6L0 15L-1.4 8ZM3.2-1.2L6 4L4.4 6L0 15L1.4 8Z', '#5a5664') +
          line('M0 15V33', '#24202c', 0.7) +
          shape(soft('-7.6,28! -10,36 -6,40! -2,34!'), '#34303c') +
          shape(soft('7.6,28! 12,35 8,41! 2,34!'), '#34303c'),
        face: face({
          skin: '#f0e8dc',
          hair: '#24202c',
          style: 'parted',
          glasses: 'round',
          eyes: 'wide',
          mouth: 'shout',
          worry: 1,
          gaze: [0.3, 1],
          turn: 0.25,
        }),
        hat: group(
          'rotate(-9) translate(0 -.6)',
          shape('M-6-4.6V-10.4Q0-12 6-10.4V-4.6Z', '#f4ecd8'),
          shape('M-6.1-7.4Q0-6.4 6.1-7.4V-4.4H-6.1Z', '#24202c'),
          shape(soft('-11,-4.4 0,-5.6 11,-4.4 0,-2.2'), '#fff8e8'),
          many(5, i => line(`M${-4.6 + i * 2.3} -10.6V-7.6`, '#c8bca8', 0.3)),
        ),
      },
    )
  return toned(
    '#231408',
    '#fff3d6',
    rect(0, 0, W, 540, '#d8d0c4'),
    shape(street('M0 0H60V160H0Z'), linear(0, 60, 0, 540, [0, '#c8c0b4'], [1, '#7a747a'])),
    shape(street('M30 0H34V160H30ZM44 0H48V160H44Z'), '#e8e0d4'),
    line(street('M36.2 0V160M37.8 0V160M40.8 0V160M42.4 0V160'), '#4a444c', 1.6),
    folk,
    traffic,
    blocks,
    fog(60, 110, '#fff8ea', 0.4, 6),
    glow(800, 60, 300, '#ffffff', 0.5),
    stone,
    ledge(-5.3),
    ledge(1),
    dial,
    blur(
      7,
      shape(
        soft(
          `${tip[0] - 90},${tip[1] + 40} ${tip[0] - 60},${tip[1] + 30} ${tip[0] - 56},${tip[1] + 260} ${tip[0] - 96},${tip[1] + 270}`,
        ),
        '#100e18',
        'opacity=".4"',
      ),
    ),
    hand,
    man,
    vignette(0.45, '#0c0a10'),
  )
}
