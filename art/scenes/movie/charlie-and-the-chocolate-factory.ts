import { hats, type Lamp, lit, pose } from '../actors.ts'
import { figure } from '../figure.ts'
import {
  blur,
  clip,
  cloud,
  dark,
  dice,
  fog,
  glow,
  grass,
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
  W,
} from '../kit.ts'

/** A pink sugar boat drifts down a chocolate river, past a chocolate fall and candy trees; in its bow stands a slim man with top hat and cane. */
export default function sugarBoat(): string {
  const r = dice(27),
    lamp: Lamp = { from: [-0.6, -0.8], rim: '#fffbe8', shade: '#5a1c5a', depth: 0.45 },
    choc = '#7a4028'
  const swirl = (x: number, y: number, s: number, a: string, b: string) =>
    lit(lamp, 1.6, oval(x, y, s, s, a)) +
    line(
      `M${x} ${y}${many(26, i => {
        const t = i / 25
        return `L${(x + Math.cos(t * 15) * t * s * 0.86).toFixed(1)} ${(y + Math.sin(t * 15) * t * s * 0.86).toFixed(1)}`
      })}`,
      b,
      s * 0.15,
    ) +
    oval(x - s * 0.4, y - s * 0.5, s * 0.2, s * 0.12, '#ffffff', 'opacity=".8"')
  const lolly = (x: number, y: number, h: number, s: number, a: string, b: string) =>
    rect(x - 3, y - h, 6, h, linear(x - 3, 0, x + 3, 0, [0, '#ffffff'], [1, '#d8b8d8'])) +
    swirl(x, y - h, s, a, b)
  const cane = (x: number, y: number, h: number, s: 1 | -1) => {
    const d = `M${x} ${y}V${y - h}q0-${h * 0.3} ${s * h * 0.2}-${h * 0.3}q${s * h * 0.2} 0 ${s * h * 0.2} ${h * 0.24}`
    return `${line(d, '#d83a5a', h * 0.12)}<path d="${d}" fill="none" stroke="#fffaf4" stroke-width="${h * 0.12}" stroke-dasharray="${h * 0.07} ${h * 0.09}"/>${line(d, '#ffffff', h * 0.02, `opacity=".6" transform="translate(${-h * 0.03} 0)"`)}`
  }
  const gumTree = (x: number, y: number, h: number, c: string) =>
    shape(
      ribbon(points(`${x},${y} ${x + 5},${y - h * 0.5} ${x},${y - h}`), [h * 0.12, h * 0.07, h * 0.05]),
      '#a8607a',
    ) +
    many(30, () => {
      const a = r() * 6.3,
        d = Math.sqrt(r()) * h * 0.36,
        s = h * (0.06 + r() * 0.05),
        px = x + Math.cos(a) * d * 1.2,
        py = y - h * 1.05 + Math.sin(a) * d
      return (
        oval(px, py, s, s, [c, light(c, 0.4), '#ffe07a', '#8fe0d0'][Math.floor(r() * 4)]!) +
        oval(px - s * 0.3, py - s * 0.4, s * 0.28, s * 0.2, '#ffffff', 'opacity=".8"')
      )
    })
  const river = '0,386 170,352 330,342 480,340 640,350 800,372 960,378! 960,540! 0,540!'
  const hull = '-196,-20! -150,4 -60,14 70,12 170,-4 226,-44! 206,30 150,62 40,74 -90,70 -166,46'
  const boat = group(
    'translate(470 424)',
    oval(10, 68, 230, 18, '#3a1820', 'opacity=".5"'),
    many(
      5,
      i =>
        line(`M${-120 + i * 56} 34L${-168 + i * 56} 92`, '#e8a0c8', 6) +
        oval(-172 + i * 56, 95, 13, 6, '#fff0f8'),
    ),
    lit(lamp, 4, shape(soft(hull), linear(0, -40, 0, 74, [0, '#ffd0e4'], [0.4, '#ff8ab8'], [1, '#b83a80']))),
    clip(
      soft(hull),
      many(7, i =>
        line(`M-200 ${12 + i * 11}Q0 ${34 + i * 11} 230 ${-14 + i * 13}`, '#ffe8f4', 1.8, 'opacity=".5"'),
      ),
    ),
    // The bow rises into a sea horse of sugar.
    lit(
      lamp,
      3,
      shape(
        soft(
          '200,-30 222,-60 216,-96 226,-130 252,-146 276,-138 300,-124! 302,-114 274,-110 258,-96 262,-66 246,-34 220,-6',
        ),
        linear(200, 0, 300, 0, [0, '#ff9ac4'], [1, '#ffd8ea']),
      ),
    ) +
      many(6, i =>
        shape(
          soft(
            `${222 - i * 1.5},${-132 + i * 19} ${206 - i * 2},${-134 + i * 19}! ${214 - i},${-118 + i * 19}`,
          ),
          '#fff0f8',
        ),
      ) +
      oval(262, -128, 4, 5, '#5a1c4a') +
      line('M282-118Q290-114 298-118', '#b83a80', 2),
    shape(soft('-196,-20 -222,-46 -214,-78 -188,-80 -182,-60 -196,-56! -190,-40 -170,-8'), '#ff9ac4'),
    line('M-194-18Q0 34 224-42', '#fffaf4', 7),
    many(13, i =>
      oval(
        -170 + i * 31,
        -6 + 17 * Math.sin((i / 12) * Math.PI) - (i > 9 ? (i - 9) * 6 : 0),
        5,
        5,
        ['#ffe07a', '#8fe0d0', '#ffffff'][i % 3]!,
      ),
    ),
  )
  const guest = (x: number, h: number, top: string, hair: string, style: 'short' | 'long' | 'bob') =>
    figure(x, 424, h, pose(2, [20, 80], [24, 96], [80, 0], [84, 0]), {
      on: 'hips',
      view: 'side',
      lamp,
      hair,
      style,
      mood: 'smile',
      top,
      legs: dark(top, 0.4),
      shoes: '#4a2a4a',
    })
  return (
    sky([0, '#8fdcf4'], [0.4, '#ffe0f0'], [0.7, '#fff4d8']) +
    glow(200, 40, 420, '#fffbe0', 0.9) +
    cloud(150, 110, 260, '#ffd8ec', '#f0a8d0', 4, 0.9) +
    cloud(560, 80, 240, '#ffe4f2', '#f4b4d8', 8, 0.85) +
    shape(
      soft('-20,300! 80,216 200,196 330,236 420,300 560,320! 560,420! -20,420!'),
      linear(0, 196, 0, 400, [0, '#b8f0b0'], [1, '#4fc08a']),
    ) +
    shape(
      soft('500,330! 620,210 760,150 980,130! 980,430! 500,430!'),
      linear(0, 150, 0, 420, [0, '#c8f4b8'], [1, '#3fb082']),
    ) +
    // The fall: thick tongues of chocolate run over one another between the hills.
    shape('M640 184Q790 150 960 172V390H630Z', linear(0, 160, 0, 390, [0, '#6a3422'], [1, '#3a1a1c'])) +
    [
      [0, 13, '#54281e', 150],
      [1, 11, '#7a4028', 96],
      [2, 10, '#95532f', 44],
    ]
      .map(([k, n, c, l]) =>
        many(n as number, i => {
          const x = 656 + ((i + (k as number) * 0.4) * 290) / (n as number),
            y = 176 - 10 * Math.sin(((x - 640) / 320) * Math.PI),
            w = 34 - (k as number) * 3,
            end = y + (l as number) + ((i * 47) % 60)
          return (
            shape(
              soft(
                `${x - w / 2},${y} ${x + w / 2},${y} ${x + w * 0.42},${(y + end) / 2} ${x + w * 0.6},${end - 12} ${x},${end + 6} ${x - w * 0.6},${end - 12} ${x - w * 0.42},${(y + end) / 2}`,
              ),
              linear(0, y, 0, end, [0, light(c as string, 0.1)], [1, c as string]),
            ) +
            line(
              `M${x - w * 0.2} ${y + 12}Q${x - w * 0.3} ${(y + end) / 2} ${x - w * 0.34} ${end - 14}`,
              '#ffd8b0',
              4,
              'opacity=".65"',
            )
          )
        }),
      )
      .join('') +
    line('M640 182Q790 146 960 168', '#a8643c', 20) +
    line('M650 174Q790 139 950 160', '#ffdcb0', 4) +
    shape(
      soft('560,372! 590,270 630,206 676,178! 690,230 676,300 684,384!'),
      linear(560, 0, 690, 0, [0, '#6ad09a'], [1, '#b8f4b4']),
    ) +
    shape(
      soft('920,166! 950,140 990,130! 990,420! 900,396! 916,280'),
      linear(900, 0, 980, 0, [0, '#5ac890'], [1, '#a8ecac']),
    ) +
    gumTree(92, 330, 130, '#ff7aa8') +
    gumTree(250, 318, 96, '#b88af0') +
    gumTree(610, 330, 104, '#ffb04a') +
    lolly(170, 334, 96, 30, '#ff5a7a', '#fff4f0') +
    lolly(340, 330, 74, 23, '#5ac8e0', '#fffbe8') +
    lolly(560, 334, 62, 19, '#b878e8', '#fff4ff') +
    cane(410, 342, 84, 1) +
    cane(30, 346, 110, 1) +
    cane(936, 330, 120, -1) +
    many(22, () => {
      const x = r() * 640,
        y = 336 + r() * 12
      return oval(x, y, 6, 5, ['#ff8ab8', '#ffe07a', '#8fe0d0', '#ffffff'][Math.floor(r() * 4)]!)
    }) +
    shape(soft(river), linear(0, 340, 0, 540, [0, '#b0683e'], [0.4, choc], [1, '#3e1c1c'])) +
    blur(
      8,
      ...many(9, i => `${oval(676 + i * 30, 380 + (i % 2) * 7, 32, 13, '#f0c8a0', 'opacity=".75"')}|`).split(
        '|',
      ),
    ) +
    many(46, () => {
      const t = r(),
        y = 362 + t * 172,
        w = 20 + t * 80
      return oval(r() * W, y, w, 1.4 + t * 3, r() < 0.6 ? '#d8925e' : '#4e2420', 'opacity=".55"')
    }) +
    // Guests on the benches, the host in front of them; the boat's side hides their legs.
    guest(330, 190, '#5a8ad8', '#f0c468', 'bob') +
    guest(408, 168, '#e8b04a', '#6a4028', 'short') +
    guest(482, 184, '#6ac08a', '#3a2430', 'long') +
    figure(596, 470, 322, pose(3, [-70, -120], [52, 20], [-8, -3], [10, 4], -4), {
      view: 'side',
      lamp,
      skin: '#ffe0cc',
      hair: '#6a2c34',
      style: 'bob',
      mood: 'smile',
      top: '#8a2a6e',
      legs: '#4a2450',
      waist: 0.82,
      bulk: 0.92,
      skirt: ['#8a2a6e', 26, 10, -6],
      hat: hats.top('#4a1c4e', '#e8609a'),
      chest:
        shape('M2 0L5.4 5L5 20L2.6 16Z', '#ffe0a0') +
        oval(3.6, 1.6, 1.8, 1.6, '#5ad0b0') +
        many(4, i => oval(4.6, 7 + i * 4, 0.7, 0.7, '#ffd84a')),
      hold: [undefined, line('M0-5V34', '#fff6e8', 2) + oval(0, -6, 2.8, 2.8, '#ffd84a')],
    }) +
    boat +
    fog(392, 24, '#ffe8d8', 0.25) +
    grass(6, 534, 24, '#3fae7a', 110) +
    lolly(884, 548, 120, 40, '#ffb83a', '#fff4e0') +
    cane(64, 556, 130, 1) +
    lolly(128, 552, 70, 26, '#8a6af0', '#fff4ff') +
    many(30, () => {
      const s = 1.4 + r() * 2
      return oval(r() * W, r() * 500, s, s, '#ffffff', 'opacity=".8"')
    }) +
    vignette(0.3, '#6a1c5a')
  )
}
