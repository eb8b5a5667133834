import { type Lamp, lit } from '../actors.ts'
import { limb } from '../folk.ts'
import {
  blur,
  cloud,
  dark,
  glow,
  grass,
  group,
  H,
  light,
  line,
  linear,
  many,
  mountain,
  oval,
  rect,
  ridge,
  shape,
  sky,
  soft,
  sun,
  vignette,
  W,
} from '../kit.ts'
import { scatter } from '../toon.ts'

const morning: Lamp = { from: [-0.7, -0.71], rim: '#fff6c8', shade: '#2f2a5a', edge: 1, depth: 0.5 }

/** On a high meadow stalks a rattling castle of chimneys, turrets and iron plates on four thin bird's legs; a scarecrow with a turnip head hops after it. */
export default function stalkingCastle(): string {
  const iron = linear(0, -60, 0, 130, [0, '#a89a90'], [0.5, '#7a6a70'], [1, '#43384f']),
    rust = linear(0, -60, 0, 130, [0, '#d89a68'], [0.5, '#a8603f'], [1, '#5a3040'])
  /** Seams with rivets along a path of straight pieces. */
  const seam = (d: string) =>
    line(d, '#3a2a40', 2.6, 'opacity=".7"') +
    `<path d="${d}" fill="none" stroke="#f4d8b0" stroke-width="3" stroke-dasharray="0 11" stroke-linecap="round" opacity=".75"/>`
  const pipe = (x: number, y: number, h: number, w: number, smoke = 0) =>
    many(smoke, i =>
      oval(
        x + w / 2 + 14 + i * 17,
        y - h - 16 - i * 17,
        11 + i * 6,
        10 + i * 5,
        '#f8f0f4',
        `opacity="${0.8 - i * 0.12}"`,
      ),
    ) +
    lit(
      morning,
      2,
      rect(x, y - h, w, h, linear(x, 0, x + w, 0, [0, '#b8847a'], [0.4, '#8a5a5a'], [1, '#4a3048'])),
      rect(x - 4, y - h - 7, w + 8, 11, '#6a4a58', 'rx="3"'),
      rect(x - 2, y - h * 0.5, w + 4, 6, '#c89a7a'),
    )
  const lamp = (x: number, y: number, w = 13, h = 17) =>
    glow(x, y, w * 2.4, '#ffc85a', 0.6) +
    rect(x - w / 2, y - h / 2, w, h, '#ffe89a', 'rx="3"') +
    line(`M${x} ${y - h / 2}v${h}M${x - w / 2} ${y}h${w}`, '#5a3040', 2)
  /** A turret: a barrel with a pointed roof. */
  const turret = (x: number, y: number, w: number, h: number, roof: string, tip = 0.9) =>
    lit(
      morning,
      2.4,
      rect(
        x - w / 2,
        y - h,
        w,
        h,
        linear(x - w / 2, 0, x + w / 2, 0, [0, '#f0d0a4'], [0.5, '#c8946f'], [1, '#6a4858']),
      ),
      shape(
        soft(
          `${x - w * 0.72},${y - h + 4}! ${x - w * 0.3},${y - h - w * tip * 0.6} ${x},${y - h - w * tip * 1.4}! ${x + w * 0.3},${y - h - w * tip * 0.6} ${x + w * 0.72},${y - h + 4}! ${x},${y - h + 9}`,
        ),
        roof,
      ),
    ) +
    line(`M${x} ${y - h - w * tip * 1.4}v-12`, '#5a3a50', 3) +
    lamp(x, y - h * 0.55, 11, 15)
  const hut = (x: number, y: number, w: number, h: number, wall: string, roof: string) =>
    lit(
      morning,
      2.4,
      rect(x, y - h, w, h, wall),
      shape(`M${x - 8} ${y - h + 4}L${x + w * 0.45} ${y - h - w * 0.5}L${x + w + 8} ${y - h + 4}Z`, roof),
    ) +
    line(`M${x + w * 0.1} ${y}V${y - h}M${x + w * 0.9} ${y}V${y - h}`, dark(wall, 0.4), 3) +
    lamp(x + w * 0.46, y - h * 0.5, 14, 18)

  // ---- legs: thigh of iron, shin of pipe, three toes ----
  const leg = (d: [number, number][], far = false) => {
    const [a, b, c, e] = d as [[number, number], [number, number], [number, number], [number, number]],
      tone = far ? '#5a4a64' : '#8a6a68'
    return lit(
      morning,
      2.6,
      limb(`${a} ${b}`, [40, 27], far ? '#4f405c' : '#7a5a62'),
      limb(`${b} ${c}`, [21, 17], tone),
      limb(`${c} ${e}`, [19, 15], tone),
      oval(...b, 17, 17, far ? '#6a5870' : '#c89068'),
      oval(...b, 7, 7, '#43384f'),
      oval(...c, 13, 13, far ? '#6a5870' : '#c89068'),
      ...[-1, 0, 1].map(s =>
        limb(
          `${e} ${e[0] + s * 27 + 6},${e[1] + 13 - Math.abs(s) * 3} ${e[0] + s * 42 + 8},${e[1] + 17}`,
          [14, 11, 4],
          tone,
        ),
      ),
    )
  }
  const castle =
    leg(
      [
        [-110, 80],
        [-168, 124],
        [-118, 190],
        [-146, 262],
      ],
      true,
    ) +
    leg(
      [
        [120, 80],
        [196, 110],
        [150, 182],
        [176, 246],
      ],
      true,
    ) +
    // Back towers and chimneys.
    pipe(-96, -92, 84, 22, 4) +
    pipe(-62, -100, 46, 15) +
    pipe(96, -96, 96, 20, 4) +
    pipe(126, -80, 52, 16) +
    turret(-12, -112, 48, 74, '#3f78a8', 1) +
    turret(58, -100, 36, 56, '#c8503f', 1) +
    turret(-150, -50, 40, 60, '#5a8a6a', 1) +
    hut(-122, -76, 66, 44, '#f0dcb8', '#b8503f') +
    hut(14, -98, 60, 40, '#e8c8a0', '#4a7aa0') +
    hut(134, -44, 56, 42, '#f4e0c0', '#8a5a7a') +
    // The hull: a great iron fish with a mouth and one round window for an eye.
    lit(
      morning,
      4,
      shape(
        soft(
          '-246,-6 -226,-50 -170,-74 -110,-92 -30,-104 60,-104 140,-74 196,-40 214,4 196,56 140,92 40,112 -60,108 -140,96 -186,74! -158,58 -196,40! -240,28',
        ),
        iron,
      ),
      shape(soft('196,-24! 238,-58 276,-64! 262,-20 274,16! 236,14 206,26!'), rust),
      shape(soft('-110,-88! -30,-104 60,-104! 74,-40 62,24! -20,36 -100,22! -116,-30'), rust),
      shape(soft('84,-96! 140,-74 188,-44! 176,10 130,40! 84,30 76,-30'), '#8f7c80'),
      shape(soft('-90,40! -10,50 70,42! 60,108 -20,112 -80,104!'), '#b87a54'),
    ) +
    seam('M-110-86L-116-30L-100 22M62 24L74-40L60-102M-100 24L-20 38L62 26') +
    seam('M-230-30L-170-40L-118-34M-212 16L-150 8L-104 16M86 34L130 42L178 12M76 44L64 104M-90 44L-80 100') +
    // Jaw with pegs for teeth, a balcony for a tongue.
    shape(soft('-238,30! -196,42 -158,58! -186,72 -224,64!'), '#2a1f34') +
    many(6, i => rect(-228 + i * 13, 32 + i * 4.6, 8, 13, '#f0dcb8', 'rx="2"')) +
    lit(morning, 2, shape('M-250 62H-168L-176 78H-244Z', '#c88a5a')) +
    line('M-248 62V44M-230 62V46M-212 62V48M-250 45L-200 49', '#8a5a48', 3.6) +
    lit(morning, 2.4, oval(-178, -18, 31, 31, '#c8905f'), oval(-178, -18, 23, 23, '#ffe28a')) +
    glow(-178, -18, 66, '#ffc85a', 0.6) +
    line('M-178-41V5M-201-18H-155', '#6a4048', 4) +
    // Windows, hatches, a cannon, washing.
    lamp(-66, -40, 18, 24) +
    lamp(-30, -44, 18, 24) +
    lamp(8, -44, 18, 24) +
    lamp(128, -28, 17, 20) +
    lit(morning, 2, rect(-58, 52, 46, 56, '#6a3a38', 'rx="20"')) +
    oval(-22, 84, 3, 3, '#ffe08a') +
    limb('132,12 190,20', [22, 17], '#4a3f58') +
    oval(194, 20, 11, 11, '#2a2038') +
    many(5, i => oval(14 + i * 13, 78, 4, 4, '#5a3444')) +
    line('M-150-108Q-90-128-14-150M58-154Q90-150 106-176', '#5a3a50', 1.8) +
    many(4, i =>
      shape(
        `M${-132 + i * 24} ${-114 - i * 7}h17l2 ${20 + (i % 2) * 6}h-20Z`,
        ['#ffffff', '#f08a8a', '#a8d0f4', '#ffe08a'][i]!,
      ),
    ) +
    leg([
      [-60, 96],
      [-104, 156],
      [-40, 214],
      [-62, 292],
    ]) +
    leg([
      [76, 96],
      [132, 146],
      [82, 208],
      [112, 280],
    ])

  // ---- the scarecrow: coat tails flying, its one leg a pole ----
  const scarecrow =
    oval(6, 6, 34, 6, '#2f5a3a', 'opacity=".5"') +
    lit(
      morning,
      2.2,
      line('M0-20V-150', '#8a5a40', 7),
      line('M-66-122L64-134', '#8a5a40', 6),
      shape(
        soft(
          '-60,-130! -24,-142 24,-144 60,-142! 62,-124 30,-116 26,-84 44,-52! 14,-60 0,-50 -16,-60 -40,-44! -28,-84 -30,-114 -62,-112',
        ),
        '#3f4a78',
      ),
      shape('M-7-140L0-96L9-140Z', '#f4e4c8'),
      shape(soft('-14,-138 0,-148 16,-140 6,-132 0,-136 -8,-130'), '#d8483f'),
      oval(-68, -121, 8, 7, '#f4e4c8'),
      oval(68, -134, 8, 7, '#f4e4c8'),
      shape(soft('-23,-164 -20,-184 0,-192 20,-184 23,-164 10,-148 0,-142 -10,-148'), '#f4ecd8'),
      shape(soft('-23,-166 -20,-186 0,-192 20,-186 23,-166 12,-174 0,-171 -12,-174'), '#c890b8'),
      shape('M-17-186L-14-216H14L17-186Z', '#2f2a44'),
      shape(soft('-30,-186 0,-192 30,-186 0,-180'), '#2f2a44'),
    ) +
    oval(-8, -166, 3, 3.6, '#2f2a44') +
    oval(8, -166, 3, 3.6, '#2f2a44') +
    line('M2-154L26-150V-160', '#7a4a38', 3.4) +
    oval(-14, -158, 4, 3, '#e8a0b8', 'opacity=".7"') +
    oval(14, -160, 4, 3, '#e8a0b8', 'opacity=".7"') +
    line('M-20 6Q0 18 22 6M-30 14Q0 30 32 14', '#ffffff', 2.4, 'opacity=".6"')

  const flowers = (seed: number, top: number, count: number, size: number) =>
    scatter(seed, count, r => {
      const t = r(),
        x = r() * W,
        y = top + t * (H - top),
        s = size * (0.5 + t)
      return oval(
        x,
        y,
        s,
        s * 0.8,
        ['#ff8ab0', '#ffffff', '#ffe05a', '#c89af0', '#ff6a6a'][Math.floor(r() * 5)]!,
      )
    })
  return (
    sky([0, '#2f86e0'], [0.4, '#8ad0f8'], [0.7, '#f0fbff']) +
    sun(96, 70, 30, '#fffff0', '#fff6c0') +
    cloud(200, 300, 520, '#ffffff', '#9ac4ec', 6) +
    cloud(820, 290, 560, '#ffffff', '#a4c8ee', 3) +
    cloud(520, 80, 240, '#ffffff', '#b0d4f4', 8, 0.8) +
    mountain(60, 380, 190, 420, '#ffffff', '#8aa0d8', 3, -1) +
    mountain(900, 380, 230, 460, '#ffffff', '#8aa0d8', 7, -1) +
    mountain(300, 390, 120, 340, '#f0f4ff', '#9ab0dc', 5, -1) +
    ridge(8, 400, 50, '#7ab8a0', '#a8d890') +
    shape(
      soft('-20,440! 140,404 320,398 520,424 760,410 980,380! 980,560! -20,560!'),
      linear(0, 384, 0, H, [0, '#d8f080'], [0.5, '#8ad05a'], [1, '#3f9a50']),
    ) +
    // A lake glints between the hills; sheep run off.
    shape(soft('80,424 150,414 210,418 190,430 110,434'), '#c8f4ff') +
    [
      [640, 424],
      [690, 432],
      [716, 420],
    ]
      .map(
        ([x, y]) =>
          line(`M${x! - 5} ${y}v7M${x! + 5} ${y}v7`, '#4a3a4a', 2.4) +
          oval(x!, y! - 3, 11, 8, '#ffffff') +
          oval(x! + 11, y! - 6, 4, 4, '#4a3a4a'),
      )
      .join('') +
    blur(9, oval(520, 482, 250, 20, '#2a5a48', 'opacity=".5"')) +
    group('translate(500 240) scale(.84)', castle) +
    // Earth and grass fly where it steps.
    scatter(5, 22, r => oval(400 + r() * 260, 480 + r() * 16, 3 + r() * 5, 2 + r() * 4, '#8a6a48')) +
    group('translate(824 496) rotate(-9) scale(1.04)', scarecrow) +
    line('M742 500q20 10 34-2M690 504q20 10 34-2', light('#8ad05a', 0.4), 4) +
    flowers(4, 430, 130, 3.6) +
    grass(9, 548, 40, '#2f8a4c', 160) +
    flowers(11, 508, 40, 6) +
    vignette(0.3, '#14285a')
  )
}
