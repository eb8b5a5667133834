import { type Lamp, lit } from '../actors.ts'
import {
  beam,
  blur,
  dice,
  fog,
  glow,
  group,
  line,
  linear,
  many,
  oval,
  points,
  radial,
  rect,
  ribbon,
  shape,
  soft,
  vignette,
  W,
} from '../kit.ts'
import { both } from '../props.ts'
import { camera, joints } from '../room.ts'

/** On an empty platform in the evening a small bear in red hat and blue duffle coat sits on his suitcase; marmalade drips from his sandwich. */
export default function bearOnSuitcase(): string {
  const r = dice(167),
    view = camera({ eye: [0, 1.3, 0], turn: 10, tilt: -2 }),
    floor = view.floor(0, -3.4, 60),
    lamp: Lamp = { from: [-0.5, -0.85], rim: '#ffe2a0', shade: '#141c4c', depth: 0.5 }
  const rib = (z: number) => {
    const at = (x: number, y: number) => view.at(x, y, z).slice(0, 2).join(' '),
      k = view.size(0, 3, z) * 0.16
    return (
      line(
        `M${at(-3.4, 0)}V${view.at(-3.4, 4.6, z)[1]}Q${at(-3.4, 8.2)} ${at(2.6, 8.2)}Q${at(8.6, 8.2)} ${at(8.6, 4.6)}V${view.at(8.6, 0, z)[1]}`,
        '#36568a',
        Math.max(2, k),
      ) + line(`M${at(-3.4, 4.6)}Q${at(2.6, 6)} ${at(8.6, 4.6)}`, '#4a6a9a', Math.max(1, k * 0.4))
    )
  }
  const roof = many(11, i => rib(64 - i * 5.6))
  const hanging = (z: number) => {
    const [x, y] = view.at(-1.5, 4, z),
      k = view.size(0, 4, z)
    return (
      glow(x, y, k * 1.5, '#ffb648', 0.8) +
      line(`M${x} ${y - k * 3}V${y}`, '#22305c', Math.max(1, k * 0.04)) +
      shape(`M${x - k * 0.3} ${y}Q${x} ${y - k * 0.4} ${x + k * 0.3} ${y}Z`, '#22305c') +
      oval(x, y + k * 0.04, k * 0.2, k * 0.12, '#fff6d0')
    )
  }
  // ---- the bear ----
  const fur = '#8a4f32',
    fluff = (x: number, y: number, rx: number, ry: number, n: number, c: string) =>
      many(n, i => {
        const a = (i / n) * 6.283,
          b = a + 0.09 * (i % 2 ? 1 : -1)
        return shape(
          `M${x + Math.cos(a - 0.14) * rx * 0.96} ${y + Math.sin(a - 0.14) * ry * 0.96}L${x + Math.cos(b) * rx * 1.09} ${y + Math.sin(b) * ry * 1.09}L${x + Math.cos(a + 0.14) * rx * 0.96} ${y + Math.sin(a + 0.14) * ry * 0.96}Z`,
          c,
        )
      })
  const coat = (x1: number, x2: number) =>
    linear(x1, 0, x2, 0, [0, '#4f8ae8'], [0.5, '#2c62c8'], [1, '#1a3a8a'])
  const paw = (x: number, y: number) => lit(lamp, 1.4, fluff(x, y, 17, 16, 20, fur) + oval(x, y, 18, 17, fur))
  const leg = (s: number) =>
    lit(
      lamp,
      2,
      shape(ribbon(points(`${s * 24},58 ${s * 44},70 ${s * 48},102`), [46, 42, 34], 10, true), fur),
      fluff(s * 50, 116, 28, 21, 24, fur) + oval(s * 50, 116, 29, 22, fur),
    ) +
    oval(s * 52, 118, 15, 12, '#3c2230') +
    many(3, i => oval(s * 50 - 15 + i * 15, 100, 4.6, 4, '#3c2230'))
  const bear = group(
    'translate(480 292) scale(1.18)',
    // Suitcase
    lit(lamp, 2, rect(-92, 72, 184, 96, linear(0, 72, 0, 168, [0, '#b8703c'], [1, '#6a3428']), 'rx="10"')),
    rect(-92, 108, 184, 5, '#5a2a24'),
    many(
      2,
      i => rect(i ? 50 : -66, 72, 16, 96, '#7a3f2a') + rect(i ? 49 : -67, 102, 18, 16, '#ffd070', 'rx="3"'),
    ),
    many(4, i => shape(i % 2 ? 'M-88 164v-18q14 4 18 18Z' : 'M88 164v-18q-14 4-18 18Z', '#5a2a24')),
    rect(-32, 122, 44, 28, '#f2dcae', 'rx="2" transform="rotate(-6)"'),
    line('M-24 128h22M-24 134h28M-24 140h16', '#a8603a', 1.6, 'transform="rotate(-6)"'),
    leg(-1),
    leg(1),
    lit(lamp, 2.4, shape(both('0,-46 38,-38 58,0 66,66! 34,78 0,76'), coat(-60, 60))),
    line('M0-30V76', '#12307a', 2.4),
    shape(soft('-44,-36 0,-18 44,-36 36,-50 -36,-50'), '#2456b0'),
    many(
      3,
      i =>
        line(`M-15 ${-4 + i * 25}Q0 ${-8 + i * 25} 15 ${-4 + i * 25}`, '#e8d4a0', 2) +
        rect(-9, -9 + i * 25, 18, 7, '#c8803c', 'rx="3.5"'),
    ),
    rect(-54, 42, 27, 24, '#1f4aa0', 'rx="3"'),
    line('M-54 46h27', '#6aa0f0', 1.6),
    // A label on a string
    line('M-26-40Q-30-6-38 4M10-42Q-10 0-36 6', '#f4e4c0', 1.6),
    group(
      'translate(-38 14) rotate(12)',
      lit(lamp, 1, shape('M-13-8L-8-13H8L13-8V14H-13Z', '#fff0cc')),
      oval(0, -8, 2.2, 2.2, '#a8603a'),
      line('M-8 0H8M-8 5H6', '#a8603a', 1.3),
    ),
    lit(
      lamp,
      2,
      shape(ribbon(points('-42,-26 -72,12 -62,46'), [30, 34, 27], 12, true), coat(-80, -40)),
      oval(-41, -23, 14, 14, coat(-80, -40)),
    ),
    paw(-57, 56),
    // Head
    many(
      2,
      i =>
        lit(lamp, 1.6, fluff(i ? 47 : -47, -112, 18, 18, 18, fur) + oval(i ? 47 : -47, -112, 18, 18, fur)) +
        oval(i ? 46 : -46, -110, 10, 11, '#5a2c2a'),
    ),
    lit(
      lamp,
      2.4,
      fluff(0, -82, 54, 46, 52, fur) +
        oval(0, -82, 55, 47, radial(-14, -100, 80, [0, '#b87448'], [0.6, fur], [1, '#5a2c2c'])),
    ),
    lit(lamp, 1, oval(4, -62, 29, 23, radial(0, -74, 36, [0, '#f0c890'], [1, '#c08858']))),
    shape(soft('-8,-80 4,-84 17,-80 13,-70 4,-66 -4,-70'), '#221526'),
    oval(0, -79, 4, 2, '#8a7890'),
    line('M4-66V-57M-12-58Q-4-48 4-57Q13-48 21-59', '#4a2428', 2.6),
    many(
      2,
      i =>
        oval(i ? 25 : -19, -90, 6.4, 7.6, '#1c1020') +
        oval(i ? 23 : -21, -93, 2.3, 2.5, '#ffffff') +
        line(i ? 'M16-104Q26-110 34-102' : 'M-28-102Q-20-110-10-104', '#5a2c2a', 3),
    ),
    // Hat with the brim turned up
    lit(
      lamp,
      2.2,
      shape(
        soft('-42,-112! -40,-152 -22,-164 2,-156 24,-166 42,-150 44,-112!'),
        linear(-40, 0, 44, 0, [0, '#ff6a4e'], [0.5, '#dc2f3e'], [1, '#8f1a40']),
      ),
      shape(
        soft('-76,-112 -44,-126 0,-118 44,-126 78,-110 60,-98 28,-106 0,-104 -28,-106 -58,-98'),
        linear(-76, 0, 78, 0, [0, '#ff7a58'], [0.5, '#e03440'], [1, '#98204a']),
      ),
    ),
    line('M-42-121Q0-110 44-121', '#7a1838', 5, 'opacity=".7"'),
    // Sandwich
    lit(
      lamp,
      2,
      shape(ribbon(points('40,-22 82,6 92,-32'), [34, 34, 25], 12, true), coat(30, 100)),
      oval(41, -19, 15, 15, coat(30, 100)),
    ),
    group(
      'translate(98 -62) rotate(-14)',
      lit(lamp, 1.4, shape('M-30 8L20-34L32 12Z', '#e8b070')),
      shape('M-26 9L30 13L32 20L-26 17Z', '#ff9a1f'),
      shape(soft('-12,14! 0,14! -1,26 -6,33 -11,26'), '#ff9a1f'),
      shape(soft('12,16! 22,17! 21,25 17,29 13,25'), '#ffb02e'),
      lit(lamp, 1, shape('M-28 18L34 21L32 29L-27 25Z', '#f4cc90')),
      shape('M-20 5L18-26L27 9Z', '#fff0d0', 'opacity=".75"'),
    ),
    paw(92, -38),
    oval(92, 4, 3.4, 4.6, '#ffa42e'),
    oval(95, 34, 3, 4, '#ffa42e'),
  )
  const train = (() => {
    const [x, y] = view.at(5.9, 1.7, 12),
      k = view.size(5.9, 1.7, 12)
    return (
      lit(lamp, 1, rect(x - k * 1.4, y - k * 1.9, k * 2.8, k * 3.5, '#2c3f78', `rx="${k * 0.4}"`)) +
      many(2, i => rect(x - k * 1.1 + i * k * 1.2, y - k * 1.3, k, k * 1.1, '#ffd27a', 'rx="2"')) +
      many(2, i => {
        const px = x + (i ? 1 : -1) * k * 0.95
        return (
          glow(px, y + k * 0.9, k * 2.4, '#ff3a4a', 0.9) +
          oval(px, y + k * 0.9, k * 0.16, k * 0.16, '#ffd0c8')
        )
      })
    )
  })()
  const clock = (() => {
    const [x, y] = view.at(-1.9, 3.2, 7.4)
    return (
      line(`M${x} ${y - 150}V${y - 34}`, '#22305c', 6) +
      glow(x, y, 110, '#ffd78a', 0.55) +
      lit(lamp, 2, oval(x, y, 44, 44, '#22305c')) +
      oval(x, y, 36, 36, '#fff6dc') +
      many(12, i =>
        line(`M${x} ${y - 32}v6`, '#2a2450', i % 3 ? 2 : 4, `transform="rotate(${i * 30} ${x} ${y})"`),
      ) +
      line(`M${x} ${y}L${x - 5} ${y - 21}M${x} ${y}L${x + 23} ${y + 12}`, '#2a2450', 4)
    )
  })()
  return (
    rect(0, 0, W, 540, linear(0, 0, 0, 330, [0, '#16255e'], [0.55, '#3f62a0'], [1, '#f0a87a'])) +
    glow(...(view.at(2.6, 2, 60).slice(0, 2) as [number, number]), 230, '#ffc890', 0.8) +
    roof +
    shape(
      view.leftWall(-3.4, 3.8, 2)('M0 0H60V3.8H0Z'),
      linear(0, 0, 420, 0, [0, '#5a3a5a'], [1, '#b87a6e']),
    ) +
    line(view.leftWall(-3.4, 3.8, 2)(joints(0, 0, 60, 3.8, 60, 0.32)), '#3a2850', 1, 'opacity=".5"') +
    many(8, i => {
      const on = view.leftWall(-3.4, 3.8, 2)
      const x = 56 - i * 7.4
      return (
        shape(on(`M${x} 3.8V1.6Q${x + 1.3} 0.2 ${x + 2.6} 1.6V3.8Z`), i % 3 ? '#ffd68a' : '#2c3468') +
        line(on(`M${x + 1.3} 0.9V3.8M${x} 2.2h2.6`), '#4a3058', 2.4)
      )
    }) +
    shape(floor('M0 0H6.8V60H0Z'), linear(0, 300, 0, 540, [0, '#c89a90'], [1, '#4a4a86'])) +
    line(floor(joints(0, 0, 6.8, 60, 0.85, 1.2)), '#3a3468', 1.2, 'opacity=".5"') +
    shape(floor('M6.2 0H6.8V60H6.2Z'), '#fff0d0') +
    shape(floor('M6.8 0H24V60H6.8Z'), '#1c2450') +
    line(floor('M8 0V60M10 0V60'), '#8fa8e0', 3) +
    line(floor(many(50, i => `M7.6 ${i * 1.2}h2.8`)), '#3c4682', 4, 'opacity=".6"') +
    train +
    many(4, i => hanging(31 - i * 7)) +
    clock +
    fog(330, 40, '#ffcfa8', 0.2, 4) +
    beam([470, -60], [480, 510], 60, 430, '#ffdf9a', 0.5, 16) +
    blur(9, oval(496, 490, 190, 17, '#12143c', 'opacity=".7"')) +
    bear +
    many(46, () => {
      const s = 0.7 + r() * 1.8
      return oval(250 + r() * 460, r() * 480, s, s, '#fff2c8', 'opacity=".6"')
    }) +
    vignette(0.55, '#0a0e30')
  )
}
