import type { Lamp } from '../actors.ts'
import { garment, hand } from '../bodies.ts'
import { type Glow, haze, round } from '../form.ts'
import { tresses, visage } from '../hair.ts'
import {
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
  ridge,
  shape,
  sky,
  soft,
  stars,
  vignette,
} from '../kit.ts'
import { scatter, spark } from '../toon.ts'

const fire: Glow = { from: 15, sun: '#9ae8ff', shade: '#0c0c34', lit: 0.8, dim: 0.9 },
  back: Glow = { ...fire, from: 165 },
  lamp: Lamp = { from: [-0.95, 0.2], rim: '#b8f0ff', shade: '#0c0c34', depth: 0.6 }

/** A summer night in a white field of buckwheat flowers: a sword of blue fire stands in the chest of a man in a long dark coat, and a girl with a red scarf reaches for its hilt. */
export default function swordInTheBuckwheat(): string {
  const r = dice(939),
    coat = '#343a66',
    hair = '#241c2c'
  // ---- the sword, pointing to the left; its guard at 0, 0 ----
  // Fire rises from it in one sheet of tongues, given as x and height of each tip; the sheet gets smaller and brighter inwards.
  const flames = (from: number, to: number, tips: [number, number][]) =>
    many(4, k => {
      const q = 1 - k * 0.24,
        edge = tips.map(
          ([x, h], i) =>
            `${x - 15 * q},${-h * 0.42 * q} ${x + 9},${-h * q}! ${x + 10 * q},${-h * 0.46 * q} ${x + ((tips[i + 1]?.[0] ?? to) - x) * 0.52},${-h * 0.2 * q}`,
        )
      return shape(
        soft(`${from},12! ${from - 9 * q},-12 ${edge.join(' ')} ${to},12!`),
        ['#2f74ff', '#5ab8ff', '#a8f0ff', '#ffffff'][k]!,
        `opacity="${[0.85, 0.85, 0.9, 0.9][k]}"`,
      )
    })
  const tip = group(
      'translate(438 352) rotate(-9)',
      flames(-386, -240, [
        [-372, 60],
        [-336, 104],
        [-296, 84],
        [-262, 120],
      ]),
      round(fire, 2, shape('M-230-11H-376L-410 0L-376 11H-230Z', '#d8f8ff')),
      line('M-230 0H-392', '#5aa4e8', 2.4),
    ),
    hilt = group(
      'translate(438 352) rotate(-9)',
      flames(-60, 132, [
        [-46, 78],
        [-14, 124],
        [24, 98],
        [58, 112],
        [92, 66],
        [120, 40],
      ]),
      oval(-64, 0, 8, 25, '#0c0c2c'),
      round(fire, 2, shape('M-64-11H6V11H-64Z', '#eafcff')),
      glow(-64, 0, 74, '#b8f4ff', 1),
      // An old sword: bronze guard, leather with rings, a ring for a pommel.
      round(back, 3, shape(soft('0,-40! 12,-36 17,-12 17,12 12,36 0,40! -4,12 -4,-12'), '#d8a850')),
      round(back, 4, rect(15, -11, 112, 22, '#6a3848', 'rx="5"')),
      many(4, i => round(back, 2, rect(26 + i * 27, -12, 7, 24, '#d8a850', 'rx="2"'))),
      round(back, 2, `<circle cx="146" cy="0" r="17" fill="none" stroke="#d8a850" stroke-width="9"/>`),
    )
  const man = group(
    'translate(300 178) scale(1.12)',
    visage(fire, 'man', { skin: '#e8b894', hair: '#1c1420', mouth: 'calm' }),
    tresses(
      hair,
      [
        '20,-56 -20,-72 -54,-42 -54,34',
        '10,-56 -24,-56 -44,-16 -44,40',
        '26,-58 -10,-44 -26,-20 -30,14',
        '30,-58 10,-40 -4,-28 -14,-4',
      ],
      { count: 80, width: 11, sun: '#7ac0ff', sheen: 0.3, cut: 0.15 },
    ),
    tresses(hair, ['-8,-58 14,-68 40,-46', '-4,-54 20,-56 37,-32', '-4,-50 10,-46 24,-24'], {
      count: 26,
      width: 9,
      sun: '#9ae0ff',
    }),
    garment(
      { ...fire, dim: 0.7 },
      coat,
      soft('-52,52! -20,64 30,72 52,84! 88,120 96,190 86,290 112,420! -176,420! -154,260 -142,150 -112,82'),
      ['-50,124 -66,240 -50,430'],
      [112, 96, 90],
      18,
    ),
    // A white shirt, wide lapels.
    shape(soft('14,66! 44,84 72,130 84,200! 92,170 84,116 50,80!'), '#e8ecf8'),
    round(
      fire,
      4,
      shape(
        soft('-46,44! -10,60 26,64! 56,96 80,150 92,214! 56,180 34,130 -6,112 -40,96!'),
        light(coat, 0.16),
      ),
    ),
    line('M96 220Q84 300 104 420', '#14183c', 3, 'opacity=".7"'),
  )
  // ---- the girl, drawn looking to the right as well ----
  const girl = group(
    'translate(752 214) scale(-1.08 1.08)',
    tresses(hair, ['-20,-50 -70,20 -84,210', '-10,-50 -56,30 -58,230', '0,-40 -30,40 -26,220'], {
      count: 60,
      width: 14,
      sun: '#7ac0ff',
      sheen: 0.25,
      cut: 0.15,
    }),
    garment(
      { ...back, dim: 0.7 },
      '#c8a890',
      soft('-50,70! 0,76 44,88! 76,130 80,200 78,280 92,400! -150,400! -134,250 -118,130 -92,88'),
      ['-28,134 44,166 118,112'],
      [100, 88, 60],
    ),
    many(3, i => round(back, 2, rect(44, 176 + i * 62, 30, 9, '#6a4430', 'rx="4"'))),
    visage(back, 'woman', { skin: '#f4c8a8', hair: '#1c1420', lips: '#d8485a', mouth: 'calm' }),
    tresses(
      hair,
      ['24,-52 -20,-70 -52,-36 -66,80', '20,-50 -16,-50 -40,-10 -48,90', '24,-48 0,-34 -16,0 -20,60'],
      { count: 70, width: 11, sun: '#9ae0ff', sheen: 0.28 },
    ),
    tresses(hair, ['0,-56 22,-60 40,-22', '2,-50 20,-46 34,-16', '2,-46 10,-36 22,-14'], {
      count: 24,
      width: 8,
      sun: '#9ae0ff',
    }),
    // The scarf, wound twice, one end in the wind.
    round(back, 6, shape(ribbon(points('-30,92 -96,112 -150,96 -214,130'), [40, 52, 48, 58], 20), '#d8283c')),
    many(6, i => line(`M${-210 + i * 3} ${104 + i * 10}l-20 6`, '#ff6a70', 4)),
    round(back, 8, shape(soft('-60,64 -20,78 30,66 52,78 50,104 10,122 -40,118 -70,96'), '#e8303f')),
    round(back, 6, shape(soft('-64,88 -10,108 44,92 56,108 40,134 -20,140 -66,124'), '#c82038')),
    line('M-50 76Q0 96 44 80M-54 100Q0 122 46 108M-50 116Q0 134 40 122', '#7a1030', 3, 'opacity=".6"'),
  )
  const arm = group(
    'translate(626 336) rotate(4) scale(-.96 .96)',
    hand(lamp, '#f4c8a8', {
      fingers: [
        [-14, 6],
        [-4, 8],
        [5, 10],
        [15, 12],
      ],
      thumb: [-50, 12],
    }),
  )

  // ---- buckwheat: bunches of small white flowers over heart-shaped leaves ----
  const bunch = (x: number, y: number, s: number, lit: number) =>
    group(
      `translate(${x.toFixed()} ${y.toFixed()}) scale(${s.toFixed(2)})`,
      line('M0 0Q4 40-4 90', '#8a4a6a', 4),
      many(2, i =>
        shape(
          soft('0,46! 10,30 34,26 50,44! 34,62 14,60'),
          ['#2c5a66', '#3a7272'][i]!,
          i ? 'transform="scale(-1 1) translate(2 18)"' : '',
        ),
      ),
      many(11, i => {
        const [a, d] = [i * 2.4, 9 * Math.sqrt(i)],
          [px, py] = [Math.cos(a) * d, Math.sin(a) * d * 0.8]
        return (
          many(5, k =>
            oval(
              px + Math.cos(k * 1.257 + i) * 5.6,
              py + Math.sin(k * 1.257 + i) * 5.6,
              5,
              5,
              lit > 0.5 ? (k % 2 ? '#ffffff' : '#d8f4ff') : k % 2 ? '#dce0fa' : '#b0b8e4',
            ),
          ) + oval(px, py, 2.4, 2.4, '#f08aa0')
        )
      }),
    )
  const field = (from: number, to: number, count: number) =>
    many(count, i => {
      const t = i / count,
        y = from + (to - from) * t + r() * 10,
        x = ((i * 0.618034) % 1) * 1000 - 20
      return bunch(x, y, 0.2 + ((y - 330) / 210) * 0.95, 1 - Math.abs(x - 500) / 420 + r() * 0.3)
    })
  return (
    sky([0, '#0c0c38'], [0.4, '#24327e'], [0.64, '#6a84cc']) +
    stars(5, 150, 300) +
    glow(508, 88, 170, '#c8dcff', 0.6) +
    oval(508, 88, 41, 41, '#f4f8ff') +
    oval(496, 78, 10, 8, '#d0dcf4') +
    oval(520, 100, 13, 9, '#d0dcf4') +
    many(3, i => haze(560 + i * 60, 96 + i * 14, 190, 9, '#a8bcf0', 0.5)) +
    ridge(4, 330, 60, '#34449a', '#5a74c0') +
    rect(0, 326, 960, 220, linear(0, 326, 0, 540, [0, '#c4d0f4'], [0.2, '#7a8ac8'], [1, '#24305c'])) +
    scatter(3, 420, q => {
      const t = q() ** 1.5
      return oval(
        q() * 960,
        328 + t * 80,
        2.4 + t * 7,
        1.2 + t * 4,
        q() < 0.7 ? '#f0f4ff' : '#5a6aac',
        'opacity=".8"',
      )
    }) +
    field(372, 440, 46) +
    haze(520, 400, 360, 130, '#4aa4ff', 0.5) +
    tip +
    man +
    glow(460, 330, 260, '#3a9cff', 0.7) +
    hilt +
    arm +
    girl +
    field(476, 570, 44) +
    scatter(8, 34, q => spark(420 + q() * 290, 120 + q() * 320, 3 + q() * 7, '#b8f0ff', 'opacity=".9"')) +
    vignette(0.4, '#04041c')
  )
}
