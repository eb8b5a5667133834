import { actor, type Lamp, lit, pose } from '../actors.ts'
import { face } from '../faces.ts'
import {
  blur,
  dark,
  dice,
  glow,
  group,
  line,
  linear,
  many,
  oval,
  radial,
  rect,
  shape,
  soft,
  vignette,
} from '../kit.ts'
import { spark } from '../toon.ts'

/** Over the shoulder of an engineer at his levers: on round plates three officers in gold, blue and red dissolve into columns of glitter. */
export default function beamingDown(): string {
  const r = dice(1701),
    lamp: Lamp = { from: [0, -1], rim: '#fffbe0', shade: '#3a1430', depth: 0.4, fine: 0.7 }
  // A round plate under a round lamp.
  const plate = (x: number, y: number, w: number) =>
    oval(x, y + w * 0.1, w, w * 0.27, '#3a2a54') +
    oval(x, y, w, w * 0.26, '#c8d0e8') +
    oval(x, y, w * 0.88, w * 0.22, radial(x, y, w, [0, '#ffffff'], [0.5, '#fff0b0'], [1, '#ffb84a'])) +
    many(10, i => {
      const a = (i / 10) * 6.283
      return line(
        `M${x + Math.cos(a) * w * 0.3} ${y + Math.sin(a) * w * 0.075}L${x + Math.cos(a) * w * 0.84} ${y + Math.sin(a) * w * 0.21}`,
        '#f0a03a',
        2,
        'opacity=".7"',
      )
    })
  const hood = (x: number, w: number) =>
    shape(
      `M${x - w * 0.8} -10L${x - w} 38H${x + w}L${x + w * 0.8} -10Z`,
      linear(x - w, 0, x + w, 0, [0, '#5a3a6a'], [0.5, '#b89ac8'], [1, '#4a2c5a']),
    ) +
    oval(x, 38, w, w * 0.2, '#e8d8f4') +
    oval(x, 38, w * 0.84, w * 0.15, '#fffbe0')
  // Light that carries them off: dense at the edges of the column, loose inside.
  const column = (x: number, top: number, foot: number, w: number, c: string, seed: number) => {
    const q = dice(seed)
    return (
      rect(
        x - w * 1.5,
        top,
        w * 3,
        foot - top,
        linear(
          x - w * 1.5,
          0,
          x + w * 1.5,
          0,
          [0, c, 0],
          [0.22, c, 0.5],
          [0.36, c, 0.12],
          [0.64, c, 0.12],
          [0.78, c, 0.5],
          [1, c, 0],
        ),
      ) +
      many(8, i =>
        rect(
          x + (i < 4 ? -1 : 1) * w * (0.62 + (i % 4) * 0.16),
          top,
          1.4 + (i % 3),
          foot - top,
          '#ffffff',
          `opacity="${0.25 + (i % 3) * 0.15}"`,
        ),
      ) +
      many(180, () => {
        const t = q(),
          spread = w * (0.75 + 0.4 * Math.sin(t * 9 + seed)),
          px = x + (q() + q() - 1) * spread,
          py = top + t * (foot - top),
          s = 1.2 + q() ** 4 * 7
        if (Math.abs(px - x) < 30 && py < top + 124 && py > top + 34) return '' // faces stay clear
        return s > 3.4
          ? spark(Math.round(px), Math.round(py), s * 1.9, q() < 0.5 ? '#ffffff' : c)
          : oval(px, py, s, s, q() < 0.6 ? '#ffffff' : c, 'opacity=".9"')
      })
    )
  }
  const officer = (x: number, y: number, h: number, top: string, head: string, hat = '', slim = 1) =>
    actor(x, y, h, pose(0, [-12, -4], [12, 4], [-5, -2], [5, 2]), {
      lamp,
      top,
      legs: '#262238',
      shoes: '#14101e',
      bulk: 1.06 * slim,
      face: head,
      hat,
      chest:
        shape(soft('-3.6,-1 0,2 3.6,-1 3,2.4 0,4 -3,2.4'), '#1c1830') +
        oval(3.8, 9, 1.7, 1.7, '#ffe06a') +
        oval(3.8, 9, 0.7, 0.7, top) +
        line('M-8 31H8', dark(top, 0.35), 0.7),
    })
  const [gold, blue, red] = ['#e8b02a', '#2f8ad0', '#d8323a']
  return (
    // A wall of pierced screens, lit orange and violet from behind.
    rect(0, 0, 960, 540, linear(0, 0, 960, 0, [0, '#7a2a5a'], [0.5, '#f07a4a'], [1, '#7a2a5a'])) +
    glow(480, 190, 420, '#ffd08a', 0.8) +
    many(5, i => {
      const x = 62 + i * 176
      return (
        rect(x, 40, 132, 330, linear(0, 40, 0, 370, [0, '#c84a5a'], [0.5, '#ff9a5a'], [1, '#a83a5a'])) +
        many(60, k =>
          oval(
            x + 14 + (k % 6) * 21,
            58 + Math.floor(k / 6) * 32 + (k % 2) * 8,
            8.4,
            10.5,
            '#ffe0a0',
            `opacity="${0.35 + ((k * 7) % 5) * 0.12}"`,
          ),
        ) +
        line(`M${x} 40V370M${x + 132} 40V370`, '#5a1c48', 5)
      )
    }) +
    many(4, i =>
      rect(
        200 + i * 176,
        0,
        32,
        380,
        linear(200 + i * 176, 0, 232 + i * 176, 0, [0, '#3a2a5e'], [0.5, '#8a6aa8'], [1, '#3a2a5e']),
      ),
    ) +
    rect(0, -4, 960, 44, '#3a2450') +
    hood(250, 74) +
    hood(480, 82) +
    hood(710, 74) +
    // Platform with two steps.
    shape('M60 372Q480 330 900 372L940 430H20Z', linear(0, 350, 0, 430, [0, '#8a6aa0'], [1, '#5a4480'])) +
    shape('M20 428H940V448H20Z', '#c8a0c0') +
    shape('M0 448H960L980 472H-20Z', '#6a5090') +
    rect(-10, 472, 980, 20, '#a880b0') +
    rect(0, 490, 960, 60, linear(0, 490, 0, 540, [0, '#4a3a74'], [1, '#1c1640'])) +
    line('M20 428H940M-10 472H970', '#ffe0c8', 3, 'opacity=".8"') +
    plate(250, 392, 82) +
    plate(480, 404, 92) +
    plate(710, 392, 82) +
    `<g opacity=".93">` +
    officer(
      250,
      396,
      322,
      blue,
      face({
        skin: '#f0d0a8',
        hair: '#1c1620',
        style: 'crop',
        eyes: 'open',
        worry: -0.5,
        iris: '#3a2a20',
        mouth: 'calm',
      }),
      '',
    ) +
    officer(
      480,
      410,
      344,
      gold,
      face({ skin: '#f4c49c', hair: '#a8703a', style: 'parted', mouth: 'smile', iris: '#7a5a2a' }),
    ) +
    officer(
      710,
      396,
      304,
      red,
      face({
        skin: '#9a5a3c',
        hair: '#1c141c',
        style: 'waves',
        mouth: 'smile',
        lips: '#b8404a',
        iris: '#3a2014',
      }),
      '',
      0.88,
    ) +
    `</g>` +
    // The one in blue: a straight fringe, pointed ears, one brow raised.
    group(
      `translate(250 396) scale(3.22) translate(0 -91.2)`,
      lit(
        lamp,
        0.4,
        shape(soft('-5.4,2.6 -6.2,-1 -8.6,-5.6! -7.6,0 -6.4,3.4'), '#f0d0a8'),
        shape(soft('5.4,2.6 6.2,-1 8.6,-5.6! 7.6,0 6.4,3.4'), '#f0d0a8'),
      ),
      shape(soft('-6,0.4! -6.8,-5 -4,-9 0,-9.8 4,-9 6.8,-5 6,0.4! 5.2,-3.2! -5.2,-3.2!'), '#1c1620'),
      line('M-4-8Q0-9.4 3-8.4', '#6a6a90', 0.5),
      line('M1.4-2.1L4-4', '#1c1620', 0.8),
    ) +
    column(250, 40, 396, 62, '#8fdcff', 3) +
    column(480, 40, 410, 68, '#ffe890', 5) +
    column(710, 40, 396, 60, '#ffb0c8', 8) +
    // Console in front with levers; the engineer's back and his hand on them.
    blur(10, rect(0, 470, 960, 30, '#1c0c30', 'opacity=".35"')) +
    shape(
      'M270 560L330 470H900L980 560Z',
      linear(0, 470, 0, 540, [0, '#d84a4a'], [0.3, '#a82a44'], [1, '#4a1438']),
    ) +
    shape('M344 480H888L912 508H326Z', '#241c3c') +
    line('M330 470H900', '#ffc8a0', 4) +
    many(26, i =>
      rect(
        360 + i * 20,
        486,
        13,
        7,
        ['#ffd23a', '#5ae0a0', '#ff6a5a', '#6ac8ff'][(i * 5) % 4]!,
        i % 3 ? '' : 'opacity=".4"',
      ),
    ) +
    many(24, i =>
      rect(352 + i * 22.4, 498, 14, 7, ['#ff6a5a', '#ffffff', '#ffd23a', '#3a3460'][(i * 7) % 4]!),
    ) +
    many(3, i => {
      const x = 560 + i * 66
      return (
        rect(x - 5, 512, 10, 30, '#1c1430') +
        lit(lamp, 1.2, rect(x - 17, 514 + i * 5, 34, 15, '#e8ecf8')) +
        glow(x, 520 + i * 5, 34, '#ffe9a0', 0.5)
      )
    }) +
    actor(868, 782, 520, pose(-4, [-38, -52, 1, 1], [16, 10], [-4, -2], [4, 2], -4), {
      view: 'back',
      lamp: { ...lamp, from: [-0.7, -0.7], fine: 0.55 },
      skin: '#e8b490',
      hair: '#2a1a1c',
      style: 'short',
      top: red,
      legs: '#262238',
      bulk: 1.14,
      chest: shape(soft('-5,-1 0,1 5,-1 4.4,2.4 0,3.6 -4.4,2.4'), '#1c1830'),
    }) +
    many(40, () => oval(r() * 960, 60 + r() * 400, 1.3, 1.3, '#fff6d0', 'opacity=".7"')) +
    vignette(0.45, '#14082c')
  )
}
