import { type Lamp, lit, pose } from '../actors.ts'
import { face } from '../faces.ts'
import { figure } from '../figure.ts'
import {
  blur,
  dark,
  dice,
  glow,
  group,
  line,
  linear,
  many,
  mix,
  oval,
  points,
  radial,
  rect,
  ribbon,
  ridge,
  shape,
  soft,
  vignette,
  W,
} from '../kit.ts'
import { camera } from '../room.ts'

/** Under clear plastic a bearded astronaut waters rows of potatoes; behind the foil lies a red desert with a rover and a small pale sun. */
export default function potatoesOnMars(): string {
  const r = dice(175),
    view = camera({ eye: [0.3, 1.7, 0], tilt: 6 }),
    ground = view.floor(0, -5, 13),
    lamp: Lamp = { from: [0.6, -0.8], rim: '#fff0d0', shade: '#5a1c3a', depth: 0.42 }
  // ---- the hoops of the tent and its foil, which mirrors the light ----
  const hoop = (z: number) => {
    const p = (x: number, y: number) => view.at(x, y, z).slice(0, 2).join(' ')
    return `M${p(-4.6, 0)}C${p(-4.9, 3.2)} ${p(-2.8, 3.9)} ${p(0, 3.9)}C${p(2.8, 3.9)} ${p(4.9, 3.2)} ${p(4.6, 0)}`
  }
  const hoops = many(5, i => {
    const z = 12.4 - i * 2.4,
      k = view.size(0, 2, z)
    return line(hoop(z), '#7a4a5a', k * 0.1) + line(hoop(z), '#ffffff', k * 0.06)
  })
  const rails = many(5, i => {
    const a = Math.PI * (0.14 + i * 0.18),
      x = -Math.cos(a) * 4.5,
      y = Math.sin(a) * 3.75
    return line(
      `M${view.at(x, y, 12.4).slice(0, 2)}L${view.at(x, y, 1.2).slice(0, 2)}`,
      '#ffffff',
      2.4,
      'opacity=".8"',
    )
  })
  const folds = many(26, i => {
    const a = 0.25 + (i / 26) * 2.65,
      x = -Math.cos(a) * 4.6,
      y = Math.sin(a) * 3.8,
      z = 3 + ((i * 5) % 9)
    const [px, py] = view.at(x, y, z),
      [qx, qy] = view.at(x * 0.99, y + 0.3, z + 1.6)
    return line(
      `M${px} ${py}Q${(px + qx) / 2 + 9} ${(py + qy) / 2 - 5} ${qx} ${qy}`,
      '#ffffff',
      3,
      'opacity=".3"',
    )
  })
  // ---- outside ----
  const desert =
    rect(0, 0, W, 400, linear(0, 0, 0, 300, [0, '#b8603a'], [0.55, '#f0a060'], [1, '#ffd8a0'])) +
    glow(690, 96, 150, '#ffffff', 0.9) +
    oval(690, 96, 10, 10, '#ffffff') +
    ridge(8, 232, 34, '#c86a4a', '#e08a58', true) +
    ridge(21, 250, 60, '#c0603f', '#dc8050') +
    ridge(3, 262, 30, '#b0503a', '#d87a4c') +
    rect(0, 262, W, 150, linear(0, 262, 0, 400, [0, '#e08a54'], [1, '#a8442e'])) +
    many(40, () => {
      const y = 270 + r() * 60,
        s = 3 + r() * 12
      return oval(r() * W, y, s, s * 0.5, mix('#8a3428', '#f0a868', r() * 0.5), 'opacity=".8"')
    })
  const rover = group(
    'translate(232 276) scale(.92)',
    oval(0, 30, 92, 7, '#6a2430', 'opacity=".6"'),
    lit(
      lamp,
      1.4,
      rect(-66, -34, 104, 42, '#f4f0ec', 'rx="10"'),
      shape(soft('38,-30! 62,-22 70,8! 38,8!'), '#c8d4e0'),
    ),
    shape(soft('42,-24! 56,-18 62,-2! 42,-2!'), '#4a5a7a'),
    rect(-58, -26, 22, 14, '#4a5a7a', 'rx="3"'),
    rect(-28, -26, 22, 14, '#4a5a7a', 'rx="3"'),
    rect(-66, -4, 104, 5, '#f07a2e'),
    line('M-40-34V-62M-40-62L-26-70', '#f4f0ec', 3),
    oval(-24, -70, 9, 5, '#f4f0ec'),
    many(4, i => oval(-54 + i * 34, 16, 14, 14, '#3a2230') + oval(-54 + i * 34, 16, 6, 6, '#a88a88')),
    many(2, i =>
      line(`M-74 ${24 + i * 5}Q-180 ${30 + i * 4}-260 ${14 + i * 3}`, '#8a3428', 2.4, 'opacity=".6"'),
    ),
  )
  // ---- beds ----
  const leaf = (x: number, y: number, s: number, a: number, c: string) =>
    group(
      `translate(${x.toFixed(1)} ${y.toFixed(1)}) rotate(${a.toFixed()})`,
      shape(`M0 0Q${s * 0.55} ${-s * 0.4} ${s * 0.1} ${-s * 1.1}Q${-s * 0.5} ${-s * 0.5} 0 0Z`, c),
    )
  const plant = (x: number, z: number) => {
    const [px, py] = view.at(x, 0.16, z),
      k = view.size(x, 0, z) * 0.2 * (0.75 + r() * 0.5)
    return (
      oval(px, py + 2, k * 1.1, k * 0.34, '#3a1420', 'opacity=".6"') +
      many(11, i =>
        leaf(
          px + (r() - 0.5) * k * 0.7,
          py - r() * k * 0.5,
          k * (0.8 + r() * 0.5),
          -100 + i * 20,
          ['#2f8a3c', '#4ab04a', '#8ad85a', '#3a9a44'][i % 4]!,
        ),
      ) +
      (r() < 0.3
        ? oval(px, py - k * 1.2, k * 0.14, k * 0.13, '#ffffff') +
          oval(px, py - k * 1.2, k * 0.05, k * 0.05, '#ffd04a')
        : '')
    )
  }
  const beds = [-3.7, -2.3, 2.1, 3.5]
      .map(
        x =>
          shape(
            view.flat(
              [x - 0.5, 0.02, 12.6],
              [x + 0.5, 0.02, 12.6],
              [x + 0.5, 0.02, 1.2],
              [x - 0.5, 0.02, 1.2],
            ),
            linear(0, 260, 0, 540, [0, '#7a3428'], [1, '#3c1826']),
          ) +
          line(
            `M${view.at(x - 0.5, 0.02, 12.6).slice(0, 2)}L${view.at(x - 0.5, 0.02, 1.2).slice(0, 2)}`,
            '#b86038',
            4,
          ),
      )
      .join(''),
    plants = many(16, i => {
      const z = 12 - i * 0.62
      return [-3.7, -2.3, 2.1, 3.5].map(x => plant(x + (r() - 0.5) * 0.2, z)).join('')
    })
  const hose = '#ffcf4a'
  const potato = (x: number, y: number, s: number) =>
    lit(
      lamp,
      1,
      oval(
        x,
        y,
        s,
        s * 0.76,
        radial(x - s * 0.3, y - s * 0.4, s * 1.5, [0, '#f4d098'], [0.6, '#c88a50'], [1, '#7a4434']),
      ),
    ) +
    oval(x + s * 0.3, y - 2, 1.6, 1.2, '#7a4434') +
    oval(x - s * 0.3, y + 3, 1.6, 1.2, '#7a4434')
  const [mx, my] = [474, 508]
  const man = figure(mx, my, 410, pose(5, [-34, 26, 1, 0.94], [52, 84], [-7, -4], [9, 4], 8), {
    lamp,
    top: '#e8ecf4',
    legs: '#4a5c88',
    shoes: '#c8ccdc',
    bulk: 1.12,
    chest:
      shape('M-8 4L8 4L8 9H-8Z', '#f07a2e') +
      line('M0 0V33M-8 20H-4M4 20H8', '#98a4c0', 0.7) +
      oval(4.6, 13, 2.2, 2.2, '#3f6ad0') +
      line('M3 13.8Q4.6 11.6 6.4 12.4', '#ffffff', 0.5) +
      shape('M-3.4-1Q0 3 3.4-1L2 3Q0 5-2 3Z', '#b8c2d8') +
      rect(-7.6, 31, 15.2, 2.2, '#3a4468'),
    face: face({
      hair: '#a0673c',
      style: 'mop',
      beard: 'full',
      turn: 0.6,
      gaze: [0.7, 0.7],
      mouth: 'smile',
      skin: '#eeb48c',
    }),
    hold: [
      group(
        'translate(0 2)',
        lit(lamp, 0.5, shape(soft('-6,2! 6,2! 7,13! -7,13!'), '#b8783c')),
        many(5, i => oval(-4 + i * 2, 2 - (i % 2) * 1.6, 2.2, 1.8, i % 2 ? '#e0b070' : '#c88a50')),
        line('M-5 3Q0-5 5 3', '#6a3a2c', 0.8),
      ),
      '',
    ],
  })
  const water = many(70, () => {
    const t = r(),
      a = -0.1 + r() * 0.5
    return oval(
      668 + Math.cos(a) * 130 * t,
      256 + Math.sin(a) * 40 * t + 150 * t * t,
      2.4,
      3.4,
      '#d8f4ff',
      `opacity="${0.9 - t * 0.4}"`,
    )
  })
  return (
    desert +
    rover +
    shape(hoop(12.4), '#ffffff', 'opacity=".1"') +
    shape(ground('M0 0H10V13H0Z'), linear(0, 250, 0, 540, [0, '#c86a44'], [1, '#6a2a34'])) +
    many(70, () => {
      const z = 1.6 + r() * 10,
        [x, y] = view.at(-1.4 + r() * 2.8, 0, z),
        s = view.size(0, 0, z) * 0.05
      return oval(x, y, s, s * 0.4, mix('#8a3a30', '#e89a64', r()), 'opacity=".7"')
    }) +
    folds +
    hoops +
    rails +
    beds +
    plants +
    // Foil on both sides catches the light in long streaks
    shape('M0 0H70Q20 240 0 420Z', '#ffffff', 'opacity=".22"') +
    shape('M960 0H900Q944 220 960 400Z', '#ffffff', 'opacity=".26"') +
    shape('M120 0H150Q70 200 36 380L22 380Q52 190 120 0Z', '#ffffff', 'opacity=".2"') +
    blur(5, oval(mx, my, 84, 10, '#2c0c20', 'opacity=".7"')) +
    line('M622 246C590 330 560 400 610 470S760 540 800 560', dark(hose, 0.35), 10) +
    line('M622 244C590 328 560 398 610 468S760 538 800 558', hose, 6.5) +
    man +
    shape(ribbon(points('610,240 640,246 668,256'), [10, 11, 22], 8), '#4a5a78') +
    water +
    glow(720, 400, 70, '#e8f8ff', 0.35) +
    potato(250, 500, 17) +
    potato(284, 512, 14) +
    potato(226, 516, 12) +
    rect(130, 470, 74, 46, '#e8ecf4', 'rx="4"') +
    rect(130, 470, 74, 9, '#f07a2e') +
    many(6, i => potato(142 + i * 10, 468 - (i % 2) * 7, 9)) +
    vignette(0.4, '#3a0c20')
  )
}
