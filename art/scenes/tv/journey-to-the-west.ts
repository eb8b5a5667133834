import { actor, type Lamp, lit } from '../actors.ts'
import { shag } from '../folk.ts'
import { horse, saddle } from '../horse.ts'
import {
  birds,
  blur,
  clip,
  cloud,
  dark,
  dice,
  fog,
  foliage,
  glow,
  group,
  light,
  line,
  linear,
  many,
  mix,
  oval,
  rect,
  shape,
  sky,
  soft,
  vignette,
} from '../kit.ts'
import { spark } from '../toon.ts'

/** On a small golden cloud above pointed karst mountains a monkey with two long feathers on his crown spins his staff; on a pass below a monk rides a white horse, a man with a pig's snout carries the rake. */
export default function monkeyOnTheCloud(): string {
  const r = dice(1996),
    lamp: Lamp = { from: [-0.66, -0.75], rim: '#fff3b0', shade: '#1c3a5a', depth: 0.45, fine: 0.8 },
    gold = '#ffc83a'
  // Towers of limestone with trees in their cracks, paler the farther they are.
  const karst = (x: number, top: number, w: number, c: string, seed: number) => {
    const q = dice(seed),
      d = soft(
        `${x - w * 0.62},560! ${x - w * 0.5},${top + 200} ${x - w * 0.42},${top + 90} ${x - w * 0.3},${top + 24} ${x - w * 0.06},${top} ${x + w * 0.2},${top + 18} ${x + w * 0.4},${top + 80} ${x + w * 0.46},${top + 190} ${x + w * 0.66},560!`,
      )
    return (
      shape(d, linear(x - w * 0.5, 0, x + w * 0.5, 0, [0, light(c, 0.38)], [0.45, c], [1, dark(c, 0.26)])) +
      clip(
        d,
        many(12, () => {
          const px = x + (q() - 0.5) * w,
            py = top + 40 + q() * 260
          return line(
            `M${px} ${py}q${q() * 10 - 5} ${20 + q() * 20} ${q() * 8 - 4} ${50 + q() * 50}`,
            dark(c, 0.28),
            2.4,
            'opacity=".5"',
          )
        }),
      ) +
      many(7, i => {
        const t = i / 6,
          px = x + (t - 0.5) * w * 0.72,
          py = top + 10 + Math.abs(t - 0.48) ** 1.5 * 150
        return foliage(px, py, w * 0.1, w * 0.07, mix('#3a9a6a', c, 0.35), i + seed)
      })
    )
  }
  const curl = (x: number, y: number, s: number, c: string, flip = 1) =>
    group(
      `translate(${x} ${y}) scale(${s * flip} ${s})`,
      line('M-34 6Q-30-22 0-20Q24-16 18 6Q10 18 0 10Q-6 2 4-2', c, 5),
    )
  const nimbus = group(
    'translate(430 352)',
    blur(16, oval(10, 26, 170, 34, '#fff3b8', 'opacity=".75"')),
    cloud(0, 34, 400, '#fff0a0', '#f0a03a', 6, 1),
    lit(
      lamp,
      2,
      shape(
        soft(
          '-170,14 -130,-20 -86,-12 -50,-36 -6,-20 40,-38 84,-14 126,-24 168,10 130,34 60,40 -70,42 -140,34',
        ),
        linear(0, -38, 0, 40, [0, '#fff8c8'], [0.5, '#ffd25a'], [1, '#e8963a']),
      ),
    ),
    curl(-96, 12, 0.8, '#e8963a'),
    curl(-4, 6, 1, '#e8963a'),
    curl(92, 10, 0.8, '#e8963a', -1),
    shape(soft('160,14 210,4 270,18 330,12 260,30 200,32'), '#ffe9a0', 'opacity=".8"'),
  )
  const fur = '#c8803a',
    skin = '#f8cfa0'
  // The staff whirls: a blurred disc with the rod in it.
  const staff = (x: number, y: number) =>
    blur(
      5,
      `<ellipse cx="${x}" cy="${y}" rx="150" ry="78" fill="none" stroke="#ffe9a0" stroke-width="22" opacity=".5" stroke-dasharray="210 60"/>`,
    ) +
    many(5, i =>
      group(
        `rotate(${-64 + i * 11} ${x} ${y})`,
        rect(x - 146, y - 4, 292, 8, '#ffdf8a', `opacity="${0.1 + i * 0.05}"`),
      ),
    ) +
    group(
      `rotate(-20 ${x} ${y})`,
      lit(lamp, 1.6, rect(x - 150, y - 6, 300, 12, '#b8283a', 'rx="6"')),
      rect(x - 152, y - 8, 42, 16, gold, 'rx="5"'),
      rect(x + 110, y - 8, 42, 16, gold, 'rx="5"'),
      line(`M${x - 104} ${y - 2}H${x + 104}`, '#ff8a7a', 2),
    )
  const monkey = actor(
    426,
    356,
    280,
    {
      lean: -8,
      nod: -6,
      arms: [
        [-66, -152, 1, 0.9],
        [132, 172, 0.9, 0.9],
      ],
      legs: [
        [-66, 26, 0.9, 0.9],
        [20, -4, 1, 0.96],
      ],
    },
    {
      lamp,
      skin: fur,
      mood: 'none',
      top: gold,
      legs: '#d8343a',
      shoes: '#2c2440',
      boots: '#2c2440',
      head: 1.14,
      skirt: ['#e8a02a', 15, 11],
      behind:
        line('M-4 32Q-30 40-32 22Q-34 8-44 12', fur, 3.2) +
        shape(soft('-6,2 6,2 16,20 28,30 24,44! 12,36 0,26'), '#e83a4a'),
      chest:
        shape('M-7 4L7 22L4 26L-8 10Z', '#d8343a') +
        line('M-7 31H7', '#3a6ad8', 3.4) +
        many(5, i => oval(-4 + i * 2.2, 12 + i * 2.4, 0.8, 0.8, '#fff3b0')) +
        line('M-7 37H7', '#ff8a3a', 1.4),
      face:
        // Fur round a bare face like a peach, the tight golden band, a crown with two feathers.
        line('M-3-9Q-20-26-34-22Q-46-18-54-4', '#e83a5a', 1.7) +
        line('M3-9Q20-28 36-26Q50-22 58-8', '#e83a5a', 1.7) +
        many(14, i =>
          line(
            `M${i < 7 ? -14 - i * 5.6 : 14 + (i - 7) * 6} ${(i < 7 ? [-18, -21, -22.6, -22, -19, -14, -8] : [-19.6, -24, -26, -25.6, -23, -18, -11])[i % 7]}l${i < 7 ? -1.6 : 1.6} 2.6`,
            '#ffd25a',
            1.2,
          ),
        ) +
        oval(-7.4, 0, 2.6, 3.4, fur) +
        oval(7.4, 0, 2.6, 3.4, fur) +
        shape(shag('0,-9 6,-7 8.4,0 6,7 0,9.4 -6,7 -8.4,0 -6,-7', 1.2, 44, 0), fur) +
        shape(soft('0,-3.4 3,-5.4 5.4,-3 4.6,1 5.2,4.6 0,7.8 -5.2,4.6 -4.6,1 -5.4,-3 -3,-5.4'), skin) +
        shape(soft('0,-3.4 3,-5 5,-3 4,0 0,1 -4,0 -5,-3 -3,-5'), '#f0805a', 'opacity=".55"') +
        oval(-2.4, -1.6, 1.3, 1.2, '#fff0a0') +
        oval(2.4, -1.6, 1.3, 1.2, '#fff0a0') +
        oval(-2, -1.6, 0.7, 0.8, '#1c1018') +
        oval(2.8, -1.6, 0.7, 0.8, '#1c1018') +
        line('M-4-3.6L-1-2.8M4-3.6L1-2.8', '#5a2c1c', 0.7) +
        line('M-.7 1.6h.2M.7 1.6h.2', '#5a2c1c', 0.6) +
        line('M-3 4Q0 6.6 3.4 3.6', '#8a2c2c', 0.8) +
        line('M-7.4-4.4Q0-8 7.4-4.4', gold, 1.7) +
        shape('M-5-6L-6-12L-2.6-9L0-14L2.6-9L6-12L5-6Q0-8-5-6Z', gold) +
        oval(0, -9, 1, 1.2, '#e83a4a'),
    },
  )
  // The pass far below, with the others of the party.
  const path = soft('480,560! 560,520 680,500 790,474 980,458! 980,560!')
  return (
    sky([0, '#2c9ab0'], [0.35, '#8fdcc8'], [0.6, '#fff0b8'], [0.8, '#ffd8a0']) +
    glow(150, 110, 420, '#fff6c0', 0.95) +
    oval(150, 110, 46, 46, '#fffdf0') +
    many(7, i => karst(70 + i * 140, 210 + ((i * 53) % 90), 92, '#a8dcc8', i + 2)) +
    fog(400, 90, '#fffbe0', 0.55, 3) +
    many(5, i => karst([30, 250, 606, 760, 920][i]!, [220, 300, 230, 130, 250][i]!, 130, '#5ab0a0', i + 20)) +
    fog(440, 100, '#fff6d8', 0.6, 5) +
    many(3, i => karst([110, 900, 330][i]!, [370, 250, 430][i]!, 190, '#2f8a8a', i + 40)) +
    cloud(250, 500, 420, '#ffffff', '#c8ecdc', 4, 0.85) +
    shape(path, linear(0, 460, 0, 540, [0, '#d8c88a'], [0.2, '#6aa87a'], [1, '#1f6a70'])) +
    line('M560 520Q680 500 790 474T980 458', '#fff0b8', 4) +
    // Monk, horse, pig; the luggage swings from a pole.
    horse(744, 494, 84, '#ffffff', {
      lamp,
      mane: '#e8e4ee',
      trot: true,
      tack: saddle('#b8503a', '#e83a4a'),
    }) +
    actor(
      742,
      422,
      112,
      {
        lean: 2,
        arms: [
          [40, 96],
          [44, 104],
        ],
        legs: [
          [50, -6],
          [36, -14],
        ],
      },
      {
        view: 'side',
        on: 'hips',
        lamp,
        skin: '#f4c8a0',
        style: 'bald',
        mood: 'calm',
        top: '#e8503a',
        legs: '#ffd25a',
        skirt: ['#e8503a', 14, 8],
        chest: line('M-4 4L5 20M-4 12L4 28', '#ffd25a', 1),
        hat: shape('M-7-3L-7.6-11L-4-8L-2-14L1-8L4-13L6-3Z', '#ffd25a') + line('M-6-3.4H6', '#d83a3a', 1.2),
      },
    ) +
    actor(
      618,
      522,
      142,
      {
        lean: 6,
        arms: [
          [40, 130],
          [20, 110],
        ],
        legs: [
          [-22, -34],
          [24, 8],
        ],
      },
      {
        view: 'side',
        lamp,
        skin: '#f4a8a0',
        style: 'bald',
        mood: 'none',
        top: '#3a4a6a',
        legs: '#2c3450',
        bulk: 1.5,
        hold: [
          '',
          line('M0 26L0-44', '#8a5434', 2) +
            line('M-8-44H8M-8-44v8M-4-44v8M0-44v8M4-44v8M8-44v8', '#d8dce8', 1.6),
        ],
        face:
          oval(0, 0, 8, 8.6, '#f4a8a0') +
          shape(soft('-4,-6 -8,-14 -14,-6 -10,2'), '#e88a8a') +
          shape(soft('0,-7 4,-13 8,-8 5,-4'), '#e88a8a') +
          lit(lamp, 0.6, shape(soft('4,-3! 11,-2 13,2 11,6 4,6!'), '#ffb8b0')) +
          oval(12, 2, 1.8, 3.4, '#f08a8a') +
          oval(12.2, 0.8, 0.5, 0.8, '#8a3a44') +
          oval(12.2, 3.4, 0.5, 0.8, '#8a3a44') +
          oval(3.4, -2.4, 0.9, 1.2, '#1c1018') +
          line('M4 7Q7 8 9 6.6', '#a83a44', 0.7) +
          shape(soft('-7,-3 -6,-8.6 0,-10 5,-8 6,-4 0,-5'), '#2c2440'),
      },
    ) +
    nimbus +
    staff(466, 88) +
    monkey +
    birds(3, 800, 90, 170, 6, '#2a6a7a') +
    many(26, () => spark(250 + r() * 400, 40 + r() * 330, 3 + r() * 8, '#fff6c0', 'opacity=".9"')) +
    cloud(60, 560, 360, '#ffffff', '#a8dcd0', 8, 0.95) +
    vignette(0.3, '#0c2a4a')
  )
}
