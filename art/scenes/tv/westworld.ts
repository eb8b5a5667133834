import { type Lamp, lit } from '../actors.ts'
import {
  clip,
  dark,
  dice,
  glow,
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
  soft,
  vignette,
} from '../kit.ts'

/** In a dark glass laboratory thin robot arms spin white sinews onto a half-finished galloping horse inside a ring; a man in a black cowboy hat watches, red canyons glow behind the pane. */
export default function horseInTheRing(): string {
  const r = dice(2016),
    lamp: Lamp = { from: [0.2, -0.98], rim: '#ffffff', shade: '#1c2c44', depth: 0.5 },
    milk = '#eef2f6',
    [cx, cy] = [500, 262]
  // The valley of the park: towers of red rock, dust, a toy railway.
  const butte = (x: number, top: number, w: number, c: string) =>
    shape(
      `M${x - w * 0.9} 330L${x - w * 0.56} 262L${x - w * 0.42} ${top + 8}L${x - w * 0.2} ${top}L${x + w * 0.3} ${top + 4}L${x + w * 0.44} ${top + 16}L${x + w * 0.54} 264L${x + w * 0.9} 330Z`,
      linear(x - w * 0.5, 0, x + w * 0.6, 0, [0, light(c, 0.4)], [0.5, c], [1, dark(c, 0.35)]),
    ) +
    many(9, i =>
      line(
        `M${x - w * 0.4 + i * w * 0.1} ${top + 10 + (i % 3) * 6}l${i - 4} ${70 + (i % 4) * 24}`,
        dark(c, 0.3),
        2,
        'opacity=".5"',
      ),
    )
  const tendon = (d: string, w: number, c = '#c8d4e0') => line(d, c, w) + line(d, '#ffffff', w * 0.4)
  // A horse at full gallop, nose to the right; strands follow the muscles.
  const torso = soft(
    '-150,-34 -120,-66 -70,-62 -20,-50 40,-62 92,-76 120,-54 122,-18 92,8 40,14 -10,6 -60,10 -112,20 -148,6',
  )
  const legs: [string, number[]][] = [
    ['96,-14 146,18 190,4 226,30', [44, 26, 16, 12]],
    ['104,-30 162,-18 206,-38 240,-26', [42, 24, 15, 11]],
    ['-124,-10 -162,34 -212,30 -246,66', [58, 30, 17, 12]],
    ['-112,-4 -134,56 -184,64 -208,104', [54, 30, 17, 12]],
  ]
  const throat = soft(
      '30,-56 84,-84 122,-124 160,-164 186,-170 204,-140 190,-120 164,-94 140,-58 124,-16 90,0 50,-20',
    ),
    head = soft(
      '160,-148! 176,-172 198,-176 214,-164 238,-136 256,-118 254,-106 240,-104 218,-112 200,-122 182,-124',
    ),
    strands = (seed: number, outline: string, count: number, box: number[], turn: number) => {
      const q = dice(seed)
      return clip(
        outline,
        many(count, () => {
          const [x, y] = [box[0]! + q() * box[2]!, box[1]! + q() * box[3]!],
            l = 40 + q() * 50
          return line(
            `M${x} ${y}q${Math.cos(turn) * l * 0.5 + 6} ${Math.sin(turn) * l * 0.5 - 6} ${Math.cos(turn) * l} ${Math.sin(turn) * l}`,
            q() < 0.5 ? '#b8c6d4' : '#ffffff',
            2.4,
            'opacity=".75"',
          )
        }),
      )
    }
  const bone = (d: string, w: number) => line(d, '#7a8ca4', w + 2) + line(d, '#e0e8f0', w - 1)
  // So far the sinews have come.
  const done = 'M-66-100L-30-60L-56-30L-20 0L-48 60H150V-120Z'
  const steed =
    // Behind: still a skeleton of rods and joints.
    legs
      .slice(2)
      .map(([at]) => {
        const p = points(at)
        return (
          bone(`M${p.map(([x, y]) => `${x} ${y}`).join('L')}`, 11) +
          p
            .map(
              ([x, y], i) =>
                oval(x, y, 11 - i * 1.6, 11 - i * 1.6, '#8a9cb4') + oval(x, y, 6 - i, 6 - i, '#f4f8fc'),
            )
            .join('') +
          tendon(
            `M${p[0]![0] - 8} ${p[0]![1] - 10}Q${p[1]![0] - 22} ${p[1]![1] - 18} ${p[2]![0]} ${p[2]![1] - 10}`,
            4,
          )
        )
      })
      .join('') +
    many(11, i => bone(`M${-136 + i * 13} -50Q${-150 + i * 13} -10 ${-122 + i * 13} 14`, 6)) +
    bone('M-150-40Q-90-66 0-50', 12) +
    many(13, i => oval(-146 + i * 12, -44 - Math.sin((i / 12) * Math.PI) * 13, 5, 7, '#ffffff')) +
    bone('M-150-40Q-190-50-214-30T-262-34', 5) +
    // Before: wound with sinew, smooth and white.
    legs
      .slice(0, 2)
      .map(
        ([at, w], i) =>
          lit(lamp, 1.8, shape(ribbon(points(at), w, 18, true), i ? milk : dark(milk, 0.18))) +
          tendon(
            `M${points(at)[0]![0]} ${points(at)[0]![1] - 8}Q${points(at)[1]![0]} ${points(at)[1]![1] - 12} ${points(at)[2]![0]} ${points(at)[2]![1]}`,
            3,
            '#a8b8c8',
          ),
      )
      .join('') +
    lit(
      lamp,
      2.2,
      clip(done, shape(torso, milk)),
      shape(throat, milk),
      shape('M172-168L170-196L190-176Z', milk),
      shape(head, milk),
    ) +
    clip(done, strands(3, torso, 60, [-80, -80, 190, 90], 0.2)) +
    many(15, i =>
      line(
        `M${-58 + (i % 5) * 8} ${-52 + i * 5}q${-20 - (i % 3) * 12} ${4 + (i % 4) * 3} ${-44 - (i % 4) * 16} ${-4 + (i % 5) * 4}`,
        '#ffffff',
        2,
        'opacity=".8"',
      ),
    ) +
    strands(5, throat, 40, [50, -150, 130, 130], -0.9) +
    line('M196-150Q214-140 232-120M186-134Q206-126 224-116', '#a8b8c8', 2) +
    oval(205, -151, 6, 6.6, '#0c1420') +
    oval(206, -153, 2, 2, '#8af0ff') +
    oval(246, -112, 3, 3.4, '#5a6c80') +
    // The mane is only begun.
    many(12, i =>
      line(`M${112 + i * 6} ${-100 - i * 6}q-26-8 ${-40 - i * 1.6} ${4 + (i % 3) * 7}`, '#ffffff', 2.6),
    )
  // Three joints and a needle.
  const robot = (x1: number, y1: number, x2: number, y2: number, x3: number, y3: number) =>
    line(`M${x1} ${y1}L${x2} ${y2}`, '#0c1220', 19) +
    line(`M${x1} ${y1}L${x2} ${y2}`, '#c8d4e0', 13) +
    line(`M${x1} ${y1 - 3}L${x2} ${y2 - 3}`, '#ffffff', 3) +
    line(`M${x2} ${y2}L${x3} ${y3}`, '#0c1220', 12) +
    line(`M${x2} ${y2}L${x3} ${y3}`, '#a8b8cc', 7) +
    lit(lamp, 1.4, oval(x2, y2, 16, 16, '#3a4a62')) +
    oval(x2, y2, 7, 7, '#e8404a') +
    line(`M${x3} ${y3}l${(x3 - x2) * 0.16} ${(y3 - y2) * 0.16}`, '#ffffff', 3) +
    glow(x3 + (x3 - x2) * 0.18, y3 + (y3 - y2) * 0.18, 30, '#c8f4ff', 1)
  const ring = (front: boolean) => {
    const d = front
      ? `M${cx - 272} ${cy}A272 232 0 0 0 ${cx + 272} ${cy}`
      : `M${cx - 272} ${cy}A272 232 0 0 1 ${cx + 272} ${cy}`
    return (
      line(d, '#0c1220', 24) + line(d, '#7a8ca6', 17) + line(d, '#e8f0f8', 5, 'transform="translate(0 -4)"')
    )
  }
  const dusk: Lamp = { ...lamp, from: [0.75, -0.66], rim: '#ffb08a' }
  const watcher = group(
    'translate(152 168) scale(.98)',
    lit(
      dusk,
      2.4,
      shape(soft('-30,120! 40,120! 46,170! -36,170!'), '#a8765c'),
      shape(
        soft('-170,480! -150,260 -120,196 -50,168 0,160 52,168 112,190 144,240 160,330 166,480!'),
        '#14121c',
      ),
    ),
    line('M0 178V420M-84 210Q-100 300-98 420M88 206Q106 300 108 420', '#2c2a3a', 4),
    lit(dusk, 2.2, shape(soft('-50,30 50,30 56,90 40,126 4,140 -36,126 -54,90'), '#7a7a86')),
    lit(
      dusk,
      2.4,
      shape(soft('-54,50! -58,-10 -40,-40 -6,-30 10,-32 42,-42 58,-12 56,50!'), '#16141e'),
      shape(soft('-128,32 -90,56 -50,62 4,60 56,62 98,54 130,26! 100,76 40,88 -40,88 -100,80'), '#1c1a26'),
    ),
    shape('M-56 40Q0 56 57 40L57 52Q0 68-57 52Z', '#3a3444'),
  )
  return (
    rect(0, 0, 960, 540, '#0c1424') +
    // Through the pane: the valley at sundown.
    clip(
      'M36 28H924V350H36Z',
      rect(
        0,
        0,
        960,
        360,
        linear(0, 28, 0, 330, [0, '#7a1c34'], [0.4, '#e0503a'], [0.8, '#ffb05a'], [1, '#ffd88a']),
      ),
      glow(720, 250, 330, '#ffe08a', 0.9),
      oval(720, 250, 40, 40, '#fff6c8'),
      butte(190, 130, 150, '#b83a34'),
      butte(850, 100, 170, '#a83034'),
      butte(560, 190, 90, '#d8603c'),
      butte(350, 170, 110, '#c84a38'),
      rect(0, 296, 960, 70, linear(0, 296, 0, 350, [0, '#e0704a'], [1, '#7a2c34'])),
      many(14, i => line(`M${40 + i * 68} 312h30`, '#5a1c2c', 2)),
      many(
        5,
        i =>
          rect(600 + i * 30, 292, 26, 14, '#2c1424') +
          oval(606 + i * 30, 308, 3, 3, '#2c1424') +
          oval(620 + i * 30, 308, 3, 3, '#2c1424'),
      ),
      many(6, i =>
        oval(610 - i * 18, 282 - i * 5, 9 + i * 3, 7 + i * 2, '#ffe6d0', `opacity="${0.7 - i * 0.09}"`),
      ),
      shape('M36 28H330L120 350H36ZM470 28H560L350 350H260Z', '#ffffff', 'opacity=".09"'),
    ) +
    many(
      5,
      i => line(`M${36 + i * 222} 28V350`, '#0c1424', 9) + line(`M${40 + i * 222} 28V350`, '#5a6c8a', 1.6),
    ) +
    line('M36 28H924M36 350H924', '#0c1424', 13) +
    rect(0, 356, 960, 184, linear(0, 356, 0, 540, [0, '#2c3a54'], [1, '#0a101e'])) +
    many(15, i =>
      line(`M${480 + (i - 7) * 62} 356L${480 + (i - 7) * 150} 540`, '#4a5e80', 1.4, 'opacity=".5"'),
    ) +
    // A basin as white as milk below the ring.
    glow(cx, 486, 330, '#ffffff', 0.55) +
    lit(lamp, 2, oval(cx, 500, 262, 34, '#8a9cb4')) +
    oval(cx, 494, 250, 28, '#f8fbff') +
    many(
      4,
      i =>
        `<ellipse cx="${cx}" cy="494" rx="${70 + i * 46}" ry="${7 + i * 5}" fill="none" stroke="#c8d8e8" stroke-width="2"/>`,
    ) +
    ring(false) +
    many(8, i => {
      const a = Math.PI * (1.08 + i * 0.12)
      return line(
        `M${cx + Math.cos(a) * 264} ${cy + Math.sin(a) * 224}L${cx + Math.cos(a) * 160} ${cy - 20 + Math.sin(a) * 70}`,
        '#ffffff',
        1.4,
        'opacity=".55"',
      )
    }) +
    robot(770, -14, 700, 96, 620, 150) +
    group(`translate(${cx + 6} ${cy + 16}) scale(.98)`, glow(0, -20, 260, '#ffffff', 0.3), steed) +
    robot(300, -14, 356, 110, 416, 196) +
    robot(960, 420, 812, 396, 690, 322) +
    ring(true) +
    many(
      9,
      i =>
        line(`M${380 + i * 26} 330V${420 + r() * 60}`, '#ffffff', 2, 'opacity=".6"') +
        oval(380 + i * 26, 430 + r() * 40, 2.6, 4, '#ffffff'),
    ) +
    watcher +
    vignette(0.5, '#04060f')
  )
}
