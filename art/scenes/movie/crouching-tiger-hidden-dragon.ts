import { actor, type Lamp, lit, pose } from '../actors.ts'
import {
  blur,
  dark,
  dice,
  glow,
  group,
  light,
  line,
  linear,
  many,
  mix,
  oval,
  points,
  rect,
  ribbon,
  shape,
  soft,
  vignette,
  W,
} from '../kit.ts'
import { sample } from '../toon.ts'

/** High in a sea of bamboo: a man and a woman in flowing white robes cross swords, weightless on stems that bend under their toes. */
export default function onTheBamboo(): string {
  const r = dice(191),
    lamp: Lamp = { from: [0.3, -0.95], rim: '#fffff0', shade: '#1c5a4a', depth: 0.45, edge: 0.95, fine: 0.7 }
  /** A tuft of long leaves that hang from a twig. */
  const leaves = (x: number, y: number, s: number, dir: number, tone: string) =>
    shape(
      many(7, i => {
        const a = (i / 6 - 0.5) * 1.9 + 1.25 + (r() - 0.5) * 0.3,
          l = s * (0.7 + r() * 0.5),
          [ex, ey] = [x + dir * Math.sin(a) * l, y + Math.cos(a) * l * 0.9],
          [mx, my] = [(x + ex) / 2, (y + ey) / 2 - l * 0.1],
          w = l * 0.085
        return `M${x.toFixed(1)} ${y.toFixed(1)}Q${(mx - w).toFixed(1)} ${(my - w).toFixed(1)} ${ex.toFixed(1)} ${ey.toFixed(1)}Q${(mx + w).toFixed(1)} ${(my + w).toFixed(1)} ${x.toFixed(1)} ${y.toFixed(1)}Z`
      }),
      tone,
    )
  /** A stem through points from foot to tip, with knots, and leaves along its upper part. */
  const stem = (at: string, w: number, tone: string, leafy: number, size: number, from: number) => {
    const way = sample(points(at), 22),
      dir = way.at(-1)![0] > way[0]![0] ? 1 : -1
    return (
      shape(
        ribbon(points(at), [w, w * 0.85, w * 0.55, w * 0.16], 26),
        linear(
          way[0]![0] - w,
          0,
          way[0]![0] + w,
          0,
          [0, light(tone, 0.5)],
          [0.5, tone],
          [1, dark(tone, 0.35)],
        ),
      ) +
      many(10, i => {
        const p = way[i * 2 + 1]!,
          k = w * (1 - i / 12) * 0.5
        return line(`M${p[0] - k} ${p[1]}L${p[0] + k} ${p[1] - 1}`, light(tone, 0.6), Math.max(0.8, w * 0.13))
      }) +
      many(leafy, i => {
        const p = way[Math.min(21, Math.floor((from + ((1 - from) * i) / leafy) * 21))]!
        return leaves(
          p[0],
          p[1],
          size * (0.8 + r() * 0.4),
          i % 2 ? dir : -dir,
          mix(tone, i % 3 ? '#d8f08a' : '#2a7a4a', 0.25 + r() * 0.25),
        )
      })
    )
  }
  const grove = (n: number, w: number, tone: string, size: number, top: number, bend: number) =>
    many(n, i => {
      const x = ((i + r() * 0.8) / n) * 1060 - 40,
        b = bend * (0.5 + r()),
        t = top + r() * 110
      return stem(
        `${x.toFixed(0)},570 ${(x + b * 0.1).toFixed(0)},380 ${(x + b * 0.4).toFixed(0)},${(t + 130).toFixed(0)} ${(x + b).toFixed(0)},${t.toFixed(0)}`,
        w,
        tone,
        7,
        size,
        0.45,
      )
    })
  /** Wide cloth blown by the wind: a sash, sleeves, a hem. */
  const veil = (d: string) =>
    lit(
      lamp,
      1.6,
      shape(soft(d), linear(-120, -100, 120, 100, [0, '#fffdf4'], [0.6, '#e4f0e4'], [1, '#b8d8cc'])),
    )
  const blade = (a: number) =>
    group(
      `rotate(${a})`,
      shape(`M-1.3-4L-.9-52L1.3-48L1.3-4Z`, '#4a7a80') + shape(`M-.9-4L-.5-51L.3-48L.3-4Z`, '#ffffff'),
      line('M-3-4H3', '#c89a3c', 1.8),
      line('M0-4V4', '#4a3a34', 1.8),
      line('M0 4Q3 9 1 14', '#d84a3c', 1.1),
    )
  const [mx, my, lx, ly]: [number, number, number, number] = [332, 318, 624, 250]
  const man =
    group(
      `translate(${mx} ${my})`,
      veil('-14,-150! -60,-140 -128,-164 -176,-132! -120,-116 -70,-104 -20,-96'),
      veil('-10,-94! -56,-70 -110,-64 -160,-22! -90,-26 -40,-30 10,-52'),
    ) +
    actor(mx, my + 4, 262, pose(9, [-72, -96], [80, 98], [-34, -74], [4, -6], -6), {
      view: 'side',
      lamp,
      skin: '#e8b890',
      hair: '#1c1a24',
      mood: 'calm',
      top: '#fffdf4',
      legs: '#e4ecdc',
      shoes: '#3a3a44',
      bulk: 1.08,
      skirt: ['#fffdf4', 25, 13, -9],
      hat:
        shape(soft('-3,-8 -5,-13 1,-14 2,-8'), '#1c1a24') +
        line('M-4-9.6L3-10', '#c89a3c', 1) +
        line('M-6-3Q-12 2-20 0M-6-1Q-14 6-22 6', '#1c1a24', 1.4),
      chest: line('M4.6 0Q4 8-3 20', '#b8d0c0', 1.2) + shape('M-6.4 21H6V25H-6.4Z', '#8ab8a4'),
      hold: [undefined, blade(62)],
    })
  const she =
    group(
      `translate(${lx} ${ly})`,
      veil('12,-148! 58,-158 120,-130 190,-150! 140,-108 70,-108 20,-92'),
      veil('8,-92! 60,-84 120,-50 176,-56! 120,-14 50,-28 -6,-48'),
    ) +
    actor(lx, ly + 4, 246, pose(4, [-66, -104], [76, 84], [-14, -58], [8, -4], 4), {
      view: 'side',
      flip: true,
      lamp,
      skin: '#f4cca4',
      hair: '#1c1a24',
      style: 'tail',
      mood: 'calm',
      top: '#f4fbf0',
      legs: '#e4ecdc',
      shoes: '#6a8a7a',
      waist: 0.84,
      skirt: ['#f4fbf0', 28, 14, -11],
      hat: oval(-2, -9.4, 3, 2.6, '#1c1a24') + line('M-6-10L3-9', '#e8f8f0', 1),
      chest: line('M4.6 0Q4 8-3 20', '#b8d0c0', 1.2) + shape('M-5.4 21H5V24.6H-5.4Z', '#d8a8a0'),
      hold: [undefined, blade(74)],
    })
  const mist = (y: number, a: number) =>
    blur(
      20,
      many(7, i => oval(i * 160, y + (i % 2) * 22, 140, 46, '#f0fbe8', `opacity="${a}"`)),
    )
  const cross: [number, number] = [519, 77]
  return (
    rect(0, 0, W, 540, linear(0, 0, 0, 540, [0, '#f4fbe4'], [0.4, '#c4e8c0'], [1, '#4aa07a'])) +
    glow(560, -10, 520, '#ffffff', 1) +
    // Peaks like teeth, far away.
    blur(
      1.6,
      shape(
        soft(
          '-20,330! 30,210 66,168 104,214 150,300 200,250 236,190 268,232 320,330! 980,330! 980,360! -20,360!',
        ),
        '#a8d8c0',
        'opacity=".8"',
      ),
      shape(
        soft('690,340! 740,240 782,170 806,156 836,200 872,280 910,214 940,196 980,250! 980,360! 690,360!'),
        '#98d0b8',
        'opacity=".8"',
      ),
    ) +
    grove(26, 4, '#a4d8a0', 34, 190, 60) +
    mist(330, 0.8) +
    grove(20, 6, '#6cbc7c', 50, 200, 90) +
    mist(420, 0.55) +
    // The two stems that carry them bow towards each other.
    group(
      'translate(0 26)',
      stem('120,580 132,470 200,360 338,326 430,352 492,400', 15, '#4aa05c', 10, 78, 0.42),
      stem('856,590 850,450 780,300 620,258 520,272 452,306', 15, '#4aa05c', 10, 78, 0.42),
      man,
      she,
      // Steel on steel.
      glow(...cross, 60, '#ffffff', 0.9),
      many(9, i => {
        const a = i * 0.7,
          l = i % 2 ? 15 : 30
        return line(
          `M${cross[0] + Math.cos(a) * 5} ${cross[1] + Math.sin(a) * 5}L${cross[0] + Math.cos(a) * l} ${cross[1] + Math.sin(a) * l}`,
          '#ffffff',
          1.8,
        )
      }),
    ) +
    many(26, () =>
      group(
        `translate(${(r() * W).toFixed(0)} ${(r() * 480).toFixed(0)}) rotate(${(r() * 360).toFixed(0)})`,
        shape('M-9 0Q0-3 10 0Q0 3-9 0Z', mix('#c8f08a', '#2a8a4a', r())),
      ),
    ) +
    // Near stems, dark, at both sides.
    blur(
      1.6,
      stem('-14,580 6,420 20,240 96,60', 26, '#1c6a4c', 8, 130, 0.5),
      stem('978,590 960,430 950,260 874,40', 26, '#1c6a4c', 8, 130, 0.5),
      stem('70,600 110,520 190,480 300,474', 12, '#1c6a4c', 6, 100, 0.3),
      stem('900,600 860,530 780,500 680,500', 12, '#1c6a4c', 6, 100, 0.3),
    ) +
    vignette(0.35, '#0c4a3c')
  )
}
