import { type Act, actor, type Lamp, lit } from '../actors.ts'
import {
  birds,
  blur,
  cloud,
  dark,
  dice,
  foliage,
  glow,
  group,
  light,
  line,
  linear,
  many,
  oval,
  rect,
  ridge,
  shape,
  sky,
  soft,
  vignette,
} from '../kit.ts'

/** Three girls in bonnets and long aprons race down a flowering hill, the smallest tumbles; at its foot a log cabin with a smoking chimney and a covered wagon. */
export default function downTheFloweringHill(): string {
  const r = dice(1974),
    lamp: Lamp = { from: [0.5, -0.86], rim: '#fff3b0', shade: '#4a3a6a', depth: 0.4, fine: 0.8 },
    slope = (x: number) => 322 + (x + 20) ** 1.32 * 0.021
  // Soft cotton: a gathered crown, a frill round the face, a curtain over the neck, ribbons that fly.
  const bonnet = (c: string, dots: string) =>
    line('M2 7.4Q-5 11-13 7M2 7.4Q-3 14-12 14', light(c, 0.5), 1.2) +
    shape(soft('-8.6,2 -3,4.4 -0.6,8 -3.4,11 -8,10 -13,11.4 -12.4,6'), light(c, 0.4)) +
    shape(soft('0,-9 -5.4,-10.4 -10.4,-6.4 -10.8,0 -8,4.6 -2.6,5.6 0.6,0'), c) +
    many(5, i =>
      line(
        `M${-2.4 - i * 0.5} ${-9.4 + i * 0.4}Q${-6.4 - i} ${-4 + i * 1.6} ${-3 - i * 1.2} 5`,
        dark(c, 0.18),
        0.4,
        'opacity=".7"',
      ),
    ) +
    shape(
      soft('-3,-9.4! 2,-11.2 7.6,-10 9.4,-6.8! 5.6,-5.6 3.4,-3 2.4,0.6 2.2,4 2.8,7.4! -1.4,6.6 -3,1 -4,-4'),
      light(c, 0.3),
    ) +
    many(11, i =>
      oval(
        [9, 7, 5.2, 4, 3.2, 2.6, 2.3, 2.2, 2.2, 2.4, 2.8][i]!,
        [-6.8, -5.9, -5, -3.8, -2.4, -0.9, 0.6, 2.2, 3.8, 5.4, 7][i]!,
        1.1,
        1.1,
        '#ffffff',
      ),
    ) +
    many(12, i =>
      oval(-8.6 + (i % 4) * 2.6 + (i % 8 > 3 ? 1.2 : 0), -6.6 + Math.floor(i / 4) * 3.6, 0.5, 0.5, dots),
    )
  // The skirt blows round both legs; front and apron follow the lifted knee. Drawn from the neck.
  const skirt = (c: string) =>
    shape(
      soft(
        '-5.8,23! 5.8,23! 13,27 25,31 29.5,38 26,49! 17,48 8,57! -2,55 -11,64! -20,60 -24,62! -18,48 -10,36',
      ),
      c,
    ) +
    line('M26 49L17 48L8 57L-2 55L-11 64L-20 60L-24 62', '#ffffff', 1.5) +
    line('M-3 26Q-8 42-16 57M0 26Q-1 42-5 54M6 27Q10 38 12 50', dark(c, 0.35), 0.8, 'opacity=".6"') +
    many(16, i =>
      oval(
        -14 + (i % 6) * 6.6,
        36 + Math.floor(i / 6) * 7 + (i % 2) * 3 + (i % 6 < 2 ? 6 : 0),
        0.7,
        0.7,
        light(c, 0.6),
      ),
    ) +
    shape(soft('1.6,24! 6,24 14,29 24,33 27,40 23,46! 14,46 7,50!'), '#fffaf0') +
    line('M6 27Q14 36 16 45M10 28Q20 34 22 44', '#d8c8c0', 0.6)
  const girl = (x: number, h: number, act: Act, dress: string, cap: string, hair: string, lift = 0) => {
    const y = slope(x) - lift
    return (
      (lift > 30 ? '' : blur(6, oval(x - 10, slope(x) + 4, h * 0.26, 6, '#3a5a2a', 'opacity=".5"'))) +
      group(
        `translate(${x} ${y}) rotate(14)`,
        actor(0, 0, h, act, {
          view: 'side',
          lamp,
          skin: '#f8cba4',
          hair,
          style: 'tail',
          mood: 'calm',
          head: 1.24,
          top: dress,
          legs: '#fff3e0',
          shoes: '#5a3424',
          waist: 0.9,
          // The white apron over the dress.
          chest:
            skirt(dress) +
            shape('M0 4L5 5.6L6.2 25H-.6Z', '#fffaf0') +
            line('M-5.8 24.6H6', '#fffaf0', 2.2) +
            shape(soft('-5,24! -10,20 -14,25 -8,28 -5,26!'), '#fffaf0'),
          hat: bonnet(cap, dress),
        }),
      )
    )
  }
  const flower = (x: number, y: number, s: number, c: string) =>
    line(`M${x} ${y}q${s * 0.3} ${s * 1.6} 0 ${s * 3.4}`, '#3f8a3a', Math.max(1.4, s * 0.16)) +
    many(6, i => {
      const a = (i / 6) * 6.28 + x
      return oval(
        x + Math.cos(a) * s * 0.55,
        y + Math.sin(a) * s * 0.42,
        s * 0.42,
        s * 0.34,
        i % 2 ? c : light(c, 0.3),
      )
    }) +
    oval(x, y, s * 0.26, s * 0.22, '#ffb52a')
  const field = (count: number, from: number, to: number, s: number) =>
    many(count, () => {
      const x = r() * 980 - 10,
        d = from + r() * (to - from),
        y = slope(x) + d
      return flower(
        x,
        y,
        s * (0.6 + r() * 0.6) * (1 + d / 120),
        ['#ff7a9a', '#ffffff', '#ffd23a', '#a88aff', '#ff9a5a'][Math.floor(r() * 5)]!,
      )
    })
  const logs = (x: number, y: number, w: number, h: number) =>
    many(7, i =>
      rect(
        x,
        y + (i * h) / 7,
        w,
        h / 7 - 0.6,
        linear(0, y + (i * h) / 7, 0, y + ((i + 1) * h) / 7, [0, '#d89a6a'], [1, '#7a4434']),
        'rx="3"',
      ),
    )
  // Cabin, fence, wagon, all small in the valley.
  const cabin = group(
    'translate(676 292) scale(1.18)',
    blur(5, oval(70, 66, 110, 8, '#3a5a34', 'opacity=".5"')),
    rect(98, -46, 17, 44, '#a88a94'),
    rect(95, -50, 23, 7, '#c8b0b4'),
    logs(0, 14, 128, 50),
    shape('M0 14L20-22H112L132 14Z', linear(0, -22, 0, 14, [0, '#c87a5a'], [1, '#8a4a44'])),
    line('M6 4H126M12-8H120M18-18H114', '#7a3a3a', 1.4, 'opacity=".6"'),
    rect(50, 28, 21, 36, '#5a2c2c'),
    rect(14, 27, 21, 17, '#ffe08a'),
    line('M24.5 27V44M14 35.5H35', '#fff6e0', 2),
    rect(90, 27, 21, 17, '#ffe08a'),
    line('M100.5 27V44M90 35.5H111', '#fff6e0', 2),
    shape('M-6 64H134V69H-6Z', '#b8805a'),
  )
  const smoke = many(9, i =>
    oval(
      806 + i * 7 + Math.sin(i) * 7,
      222 - i * 19,
      9 + i * 3.4,
      8 + i * 2.6,
      '#ffffff',
      `opacity="${0.75 - i * 0.075}"`,
    ),
  )
  const wheel = (x: number, y: number, s: number) =>
    `<ellipse cx="${x}" cy="${y}" rx="${s}" ry="${s}" fill="none" stroke="#6a3a2c" stroke-width="3.4"/>` +
    many(5, i =>
      line(
        `M${x + Math.cos(i * 0.628) * s} ${y + Math.sin(i * 0.628) * s}L${x - Math.cos(i * 0.628) * s} ${y - Math.sin(i * 0.628) * s}`,
        '#6a3a2c',
        1.8,
      ),
    )
  const wagon = group(
    'translate(560 330) scale(.96)',
    blur(4, oval(34, 36, 52, 5, '#3a5a34', 'opacity=".5"')),
    lit(lamp, 1.4, shape(soft('-12,2! -18,-36 -8,-48 30,-52 74,-48 84,-34 78,2!'), '#fff6e4')),
    line('M8-50Q2-20 6 2M32-52Q30-20 32 2M57-51Q62-20 58 2', '#c8b0b8', 2),
    shape('M-16 2H84L78 18H-10Z', '#a8603a'),
    wheel(4, 20, 14),
    wheel(64, 19, 16),
    line('M84 10L118 22', '#6a3a2c', 3),
  )
  return (
    sky([0, '#4aa8e0'], [0.35, '#a8e0f0'], [0.56, '#fff3c8']) +
    glow(610, 60, 420, '#fff6c0', 0.95) +
    oval(610, 60, 32, 32, '#fffdf0') +
    cloud(250, 130, 380, '#ffffff', '#b8def0', 4, 0.95) +
    cloud(836, 110, 230, '#ffffff', '#c8e4ee', 7, 0.85) +
    ridge(3, 262, 50, '#9ac8c0', '#c8e0b0') +
    ridge(6, 290, 34, '#8fc47a', '#b8d86a') +
    rect(0, 290, 960, 250, linear(0, 290, 0, 540, [0, '#c8e07a'], [1, '#7ab84a'])) +
    shape(soft('430,300! 600,312 760,330 960,322! 960,334! 760,346 560,330'), '#7ac8e8') +
    many(14, i => foliage(440 + i * 40 + r() * 18, 302 + r() * 8, 18, 14, '#5a9a4a', i)) +
    line('M640 372L960 360M640 384L960 372', '#b8805a', 3) +
    many(12, i => rect(640 + i * 28, 362 - i * 0.4, 4, 28, '#a8704a')) +
    wagon +
    cabin +
    smoke +
    many(
      3,
      i =>
        oval(884 + i * 20, 376 + i * 5, 8, 6, '#fff6e4') +
        line(`M${880 + i * 20} 380v7M${888 + i * 20} 380v7`, '#5a4a4a', 1.6),
    ) +
    // Our hill.
    shape(
      `M-20 ${slope(-20)}${many(30, i => `L${-20 + i * 34} ${slope(-20 + i * 34).toFixed(1)}`)}L980 560H-20Z`,
      linear(0, 320, 0, 540, [0, '#a8dc5a'], [0.5, '#6ab83f'], [1, '#3a8a3f']),
    ) +
    many(170, () => {
      const x = r() * 970,
        d = r() ** 1.4 * 200
      return line(
        `M${x} ${slope(x) + d}q${2 + r() * 4} -9 ${5 + r() * 6} -${12 + d * 0.1}`,
        r() < 0.5 ? '#c8ec7a' : '#4a9a3f',
        1.8,
        'opacity=".7"',
      )
    }) +
    field(80, 2, 40, 4) +
    girl(
      452,
      236,
      {
        lean: 16,
        arms: [
          [-110, -60],
          [92, 40],
        ],
        legs: [
          [-34, -96],
          [64, 20],
        ],
      },
      '#3a7ad0',
      '#cfe0ff',
      '#7a4424',
      9,
    ) +
    girl(
      262,
      260,
      {
        lean: 12,
        arms: [
          [-84, -120],
          [70, 140],
        ],
        legs: [
          [-44, -70],
          [58, 8],
        ],
      },
      '#e0506c',
      '#ffe0d8',
      '#f0b85a',
      16,
    ) +
    // The smallest one lands in the grass.
    group(
      'translate(98 342) rotate(64)',
      actor(
        0,
        0,
        188,
        {
          lean: 10,
          arms: [
            [-130, -150],
            [110, 130],
          ],
          legs: [
            [-40, -90],
            [60, 30],
          ],
        },
        {
          on: 'hips',
          view: 'side',
          lamp,
          skin: '#f8cba4',
          hair: '#a8643a',
          style: 'tail',
          mood: 'shock',
          head: 1.34,
          top: '#8a6ad0',
          legs: '#fff3e0',
          shoes: '#5a3424',
          chest:
            skirt('#8a6ad0') +
            shape('M0 4L5 5.6L6.2 25H-.6Z', '#fffaf0') +
            line('M-5.8 24.6H6', '#fffaf0', 2.2),
          hat: bonnet('#e4d4ff', '#8a6ad0'),
        },
      ),
    ) +
    field(70, 60, 200, 7) +
    many(13, i =>
      flower(
        20 + i * 78 + r() * 40,
        490 + r() * 30,
        17 + r() * 9,
        ['#ff7a9a', '#ffffff', '#a88aff', '#ffd23a'][i % 4]!,
      ),
    ) +
    birds(4, 520, 130, 200, 6, '#4a6a8a') +
    vignette(0.22, '#2a4a3a')
  )
}
