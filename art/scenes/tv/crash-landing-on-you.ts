import { actor, type Lamp, pose } from '../actors.ts'
import { face } from '../faces.ts'
import {
  beam,
  blur,
  dark,
  dice,
  fog,
  foliage,
  group,
  light,
  line,
  linear,
  many,
  mix,
  oval,
  type Pt,
  points,
  radial,
  rect,
  ribbon,
  shape,
  soft,
  vignette,
} from '../kit.ts'

/** Seen from the forest floor: a woman in a tracksuit dangles from a tree in the straps of her torn paraglider, an astonished officer in green right below her. */
export default function paragliderInTheTree(): string {
  const r = dice(2019),
    lamp: Lamp = { from: [0.5, -0.86], rim: '#fffbd0', shade: '#12302c', depth: 0.5, fine: 0.7 },
    SUN: Pt = [610, 84]
  // Trunks lean together towards the top, as they do when one looks up.
  const trunk = (x: number, w: number, tone: string, moss = false) => {
    const top = 520 + (x - 520) * 0.72,
      side = x < SUN[0] ? 1 : -1
    return (
      shape(
        ribbon(
          [
            [x - (x - 480) * -0.04, 570],
            [(x * 2 + top) / 3, 330],
            [top, -30],
          ],
          [w * 1.3, w, w * 0.62],
          12,
        ),
        linear(
          x - w / 2,
          0,
          x + w / 2,
          0,
          [0, side > 0 ? dark(tone, 0.35) : light(tone, 0.4)],
          [0.5, tone],
          [1, side > 0 ? light(tone, 0.4) : dark(tone, 0.35)],
        ),
      ) +
      many(moss ? 9 : 0, i => {
        const y = 40 + i * 55 + r() * 30,
          px = x + ((top - x) * (570 - y)) / 600 + (r() - 0.5) * w * 0.5
        return line(
          `M${px} ${y}q${4 - r() * 8} ${16} 0 ${28 + r() * 20}`,
          dark(tone, 0.35),
          2.4,
          'opacity=".6"',
        )
      })
    )
  }
  const branch = (d: string, w: number[], tone: string) =>
    shape(ribbon(points(d), w, 18), linear(0, 60, 0, 180, [0, light(tone, 0.2)], [1, dark(tone, 0.2)]))
  const leaves = (seed: number, x: number, y: number, w: number, h: number, tone: string, count = 60) => {
    const q = dice(seed)
    return many(count, () => {
      const a = q() * 6.3,
        d = Math.sqrt(q()),
        s = 8 + q() * 10
      return group(
        `translate(${(x + Math.cos(a) * d * w).toFixed(1)} ${(y + Math.sin(a) * d * h).toFixed(1)}) rotate(${(q() * 360).toFixed()})`,
        shape(
          `M${-s} 0Q0 ${-s * 0.7} ${s} 0Q0 ${s * 0.7} ${-s} 0Z`,
          q() < 0.3 ? light(tone, 0.45) : q() < 0.5 ? dark(tone, 0.22) : tone,
        ),
      )
    })
  }
  // The wing: cells of coral cloth hung over the branches, torn, the light shining through.
  const cells = 11,
    top = (t: number): Pt => [196 + t * 560, 158 - Math.sin(t * Math.PI) * 96 + Math.sin(t * 9) * 12],
    foot = (t: number): Pt => [226 + t * 500, 226 - Math.sin(t * Math.PI) * 84 + Math.sin(t * 14) * 15]
  const wing = many(cells, i => {
    const [a, b] = [i / cells, (i + 1) / cells],
      [p, q, s, t] = [top(a), top(b), foot(b), foot(a)],
      tone = i % 4 === 3 ? '#fff3dc' : i % 4 === 1 ? '#ff9a4a' : '#f4503c'
    return i === 6
      ? ''
      : shape(
          `M${p}Q${(p[0] + q[0]) / 2} ${p[1] - 16} ${q}L${s}Q${(s[0] + t[0]) / 2} ${s[1] - 18} ${t}Z`,
          linear(p[0], p[1], t[0], t[1], [0, light(tone, 0.5)], [0.5, tone], [1, dark(tone, 0.3)]),
        ) + line(`M${p}L${t}`, dark(tone, 0.4), 1.6, 'opacity=".6"')
  })
  const [hx, hy] = [486, 236] // where her harness hangs
  const lines = many(cells + 1, i =>
    i === 6
      ? ''
      : `M${foot(i / cells)}Q${(foot(i / cells)[0] + hx) / 2} ${hy - 8} ${hx + (i < 6 ? -14 : 14)} ${hy + 14}`,
  )
  return (
    rect(
      0,
      0,
      960,
      540,
      radial(SUN[0], SUN[1], 620, [0, '#fffde0'], [0.22, '#d8f0a8'], [0.55, '#6ab08a'], [1, '#1f5a58']),
    ) +
    many(16, i => trunk(20 + i * 62 + r() * 26, 15 + r() * 9, mix('#8fc4a0', '#6aa890', r()))) +
    fog(360, 130, '#e8fbe0', 0.4) +
    many(8, i => beam(SUN, [-60 + i * 165, 640], 10, 90, '#fffbd0', 0.42, 8)) +
    many(6, i => trunk([60, 196, 330, 660, 800, 910][i]!, 38, '#3f7466', true)) +
    fog(440, 100, '#d8f4d0', 0.42, 7) +
    // The tree she is caught in: a thick trunk on the right, branches across the picture.
    branch('960,60 760,92 560,120 380,112 180,140 60,120', [46, 34, 26, 20, 14, 5], '#3a4a40') +
    branch('640,108 560,60 470,20', [18, 12, 6], '#3a4a40') +
    branch('340,112 270,80 230,20', [14, 9, 4], '#3a4a40') +
    leaves(2, 130, 80, 150, 70, '#4f9a4a') +
    leaves(3, 800, 40, 190, 70, '#4f9a4a', 80) +
    trunk(890, 104, '#33483f', true) +
    wing +
    branch('700,98 600,118 520,122 430,116', [22, 20, 18, 12], '#33443c') +
    line(lines, '#fffbe8', 1.5, 'opacity=".85"') +
    leaves(5, 300, 118, 60, 26, '#6ab04a', 26) +
    leaves(6, 640, 96, 70, 30, '#6ab04a', 30) +
    leaves(8, 470, 52, 70, 40, '#6ab04a', 30) +
    // Ferns on the ground, mist between them.
    many(9, i => foliage(i * 120, 520, 90, 46, '#2f6a4c', i)) +
    fog(470, 70, '#d8f0c8', 0.35, 4) +
    // She hangs in her straps, arms and legs dangling.
    group(
      `rotate(7 ${hx} ${hy})`,
      actor(hx, hy + 104, 268, pose(-4, [-62, -18, 1, 1], [58, 26, 1, 1], [-20, 8], [26, -18], 14), {
        on: 'hips',
        lamp,
        skin: '#f8d0ac',
        hair: '#3a2028',
        style: 'long',
        mood: 'none',
        top: '#f4f8ff',
        legs: '#e83a5a',
        shoes: '#ffffff',
        waist: 0.86,
        head: 1.1,
        face: face({
          skin: '#fcd8b8',
          hair: '#3a2028',
          style: 'long',
          eyes: 'wide',
          gaze: [0.2, 1],
          mouth: 'shout',
          worry: 1,
          lips: '#d84a5a',
        }),
        hat:
          shape(soft('-7.4,-2 -7.6,-7 -3,-11.4 3,-11.4 7.6,-7 7.4,-2 0,-3.6'), '#e83a5a') +
          line('M-3-11L-2.4-4M3-11L2.4-4', '#ffffff', 0.8),
        chest:
          shape('M-7.6 2H-5L-2 34H-4.6ZM7.6 2H5L2 34H4.6Z', '#24344c') +
          line('M-7 12H7M-6.4 24H6.4', '#24344c', 2.2) +
          rect(-1.5, 10.6, 3, 2.8, '#ffc83a') +
          rect(-1.5, 22.6, 3, 2.8, '#ffc83a') +
          line('M0 1V10M0 14V22', '#c8d0e0', 0.6),
      }),
    ) +
    line(
      `M${hx - 14} ${hy + 12}L${hx - 26} ${hy + 40}M${hx + 14} ${hy + 12}L${hx + 18} ${hy + 40}`,
      '#24344c',
      5,
    ) +
    // He has lowered his rifle and stares up at her.
    blur(12, oval(690, 534, 100, 12, '#0c2420', 'opacity=".6"')) +
    actor(700, 536, 296, pose(-6, [58, 118, 1, 0.95], [26, 100, 1, 0.95], [-9, -5], [8, 4], -28), {
      view: 'side',
      flip: true,
      lamp,
      skin: '#f0c098',
      hair: '#1c1418',
      style: 'short',
      mood: 'shock',
      top: '#5a7a3a',
      legs: '#4a6a34',
      shoes: '#241c1c',
      bulk: 1.08,
      chest:
        line('M-5 29H5.4', '#4a3020', 2.6) +
        rect(2.4, 27.8, 2.6, 2.4, '#ffd25a') +
        shape('M1 4H4.6V9H1Z', '#48642e') +
        line('M-4 4L4.6 28', '#4a3020', 1.1),
      hat:
        shape(soft('-7.2,-2.6 -8,-7 -5,-10.8 2,-11 7,-8 7.2,-4! 10.4,-2.4! 4,-2.6'), '#4a6a34') +
        line('M-7-4.4Q0-3.4 7-4.6', '#c8243a', 1.4) +
        oval(6.4, -7, 1, 1, '#ffd25a'),
    }) +
    many(50, () => oval(r() * 960, r() * 500, 1.6, 1.6, '#fffbd0', 'opacity=".7"')) +
    leaves(11, 50, 520, 120, 50, '#1f4f40', 50) +
    leaves(12, 930, 500, 90, 70, '#1f4f40', 50) +
    vignette(0.45, '#0a2a2c')
  )
}
