import { type Lamp, pose } from '../actors.ts'
import { attire, grip, hand } from '../bodies.ts'
import { figure } from '../figure.ts'
import { limb, shag } from '../folk.ts'
import { type Glow, haze, round } from '../form.ts'
import { horse } from '../horse.ts'
import {
  birds,
  cloud,
  dark,
  foliage,
  glow,
  group,
  light,
  line,
  linear,
  many,
  oval,
  type Pt,
  points,
  ribbon,
  shape,
  sky,
  soft,
  sun,
  vignette,
} from '../kit.ts'
import { furry } from '../surface.ts'
import { sample, spark } from '../toon.ts'

const dawn: Glow = { from: 320, sun: '#fff0a0', shade: '#3a1048', lit: 0.75, dim: 0.8 },
  lamp: Lamp = { from: [0.75, -0.66], rim: '#fff0b0', shade: '#3a1048', depth: 0.5 },
  fur = '#c87a2c',
  gold = '#ffc832'

/** A long barred tail feather of a pheasant along a way given as text. */
function plume(way: string): string {
  const pts = points(way),
    mid = sample(pts, 34)
  return (
    round(dawn, 4, shape(ribbon(pts, [18, 22, 20, 15, 4], 40), '#e0602c')) +
    mid
      .slice(1, -2)
      .map(([x, y], i) => {
        const [a, b] = [mid[i]!, mid[i + 2]!] as [Pt, Pt],
          l = Math.hypot(b[0] - a[0], b[1] - a[1]) || 1,
          w = 9 - i * 0.18
        return line(
          `M${(x - ((b[1] - a[1]) / l) * w).toFixed(1)} ${(y + ((b[0] - a[0]) / l) * w).toFixed(1)}L${(x + ((b[1] - a[1]) / l) * w).toFixed(1)} ${(y - ((b[0] - a[0]) / l) * w).toFixed(1)}`,
          i % 3 ? '#5a1c2c' : '#ffe8a0',
          2.6,
        )
      })
      .join('')
  )
}

/** The monkey's head, 0, 0 between his eyes; he looks to the right. */
function monkey(): string {
  const mask = soft(
      '6,-38! 34,-66 82,-62 100,-22 86,26 72,62 48,92 8,104 -34,92 -58,62 -72,26 -84,-22 -66,-62 -20,-66',
    ),
    rouge = soft(
      '6,-32! 30,-56 72,-52 84,-18 66,18 34,22 14,6! 8,20 -2,6! -20,22 -54,18 -70,-18 -58,-52 -16,-56',
    )
  return (
    round(dawn, 6, oval(-128, 4, 30, 40, fur), oval(134, 4, 26, 38, fur)) +
    oval(-130, 6, 18, 27, '#f0987a') +
    oval(136, 6, 14, 25, '#f0987a') +
    furry(
      { length: 20, seed: 3, height: 0.7 },
      round(
        dawn,
        24,
        shape(
          shag(
            '0,-138 74,-124 120,-70 128,0 116,64 80,116 0,136 -80,116 -116,64 -128,0 -120,-70 -74,-124',
            14,
            100,
          ),
          fur,
        ),
      ),
    ) +
    round(dawn, 12, shape(mask, '#ffc49c')) +
    shape(rouge, '#e8404a', 'opacity=".82"') +
    // Muzzle with a wide grin.
    round(dawn, 10, shape(soft('8,20 50,30 74,56 60,86 8,104 -46,86 -58,56 -34,30'), '#ffd4b0')) +
    oval(-1, 32, 5, 4, '#5a1c2c') +
    oval(19, 32, 5, 4, '#5a1c2c') +
    shape(soft('-40,54! 8,68 60,50! 44,84 8,92 -26,80'), '#7a1430') +
    shape(soft('-34,57! 8,69 54,53! 48,64 8,77 -28,68'), '#fffdf0') +
    line('M-46 50Q8 76 66 46', '#5a1c2c', 3.4) +
    // Eyes of gold that see through every spell.
    many(2, i => {
      const x = i ? 50 : -32
      return (
        shape(
          soft(`${x - 28},0! ${x - 8},-20 ${x + 14},-19 ${x + 30},${i ? -8 : -4}! ${x + 12},11 ${x - 10},12`),
          '#fffbe0',
        ) +
        oval(x + 7, -4, 14, 14.5, '#ffb010') +
        oval(x + 7, -4, 8, 9, '#5a1408') +
        oval(x + 2, -9, 3.6, 3.6, '#ffffff') +
        line(`M${x - 30} 1Q${x} -34 ${x + 32} ${i ? -9 : -4}`, '#2a0c14', 5)
      )
    }) +
    line('M-64-34Q-34-56-6-36M24-36Q52-58 86-38', '#fff0c0', 9) +
    // The circlet that tightens when he misbehaves.
    round(dawn, 4, line('M-118-66Q0-102 122-62', '#e0a020', 19)) +
    line('M-114-70Q0-106 118-66', '#fff4b0', 3.4) +
    round(dawn, 4, line('M4-92Q-26-106-22-124Q-6-134-2-116M10-92Q40-106 36-124Q20-134 16-116', gold, 10)) +
    round(dawn, 3, oval(7, -94, 12, 12, '#e83040')) +
    oval(4, -98, 4, 3, '#ffffff', 'opacity=".8"')
  )
}

/** At sunrise a monkey with a gold circlet and two pheasant feathers shades his golden eyes and scouts from his cloud, a red staff in his hand; below ride a monk on a white horse and a companion with a pig's snout and a rake. */
export default function theScoutOnTheCloud(): string {
  const pillar = (x: number, y: number, w: number, top: string, foot: string, seed: number) =>
    shape(
      soft(
        `${x - w},560! ${x - w * 0.8},${y + 140} ${x - w * 0.86},${y + 40} ${x - w * 0.4},${y} ${x + w * 0.3},${y - 8} ${x + w * 0.8},${y + 36} ${x + w * 0.74},${y + 150} ${x + w},560!`,
      ),
      linear(x - w, 0, x + w, 0, [0, foot], [0.7, top], [1, light(top, 0.4)]),
    ) +
    many(4, i =>
      line(
        `M${x - w * 0.5 + i * w * 0.34} ${y + 30}q${i % 2 ? 7 : -7} 70 0 170`,
        dark(top, 0.35),
        2.6,
        'opacity=".4"',
      ),
    ) +
    foliage(x, y + 6, w * 0.8, w * 0.3, '#3a9a6a', seed, 1)
  // A monk with a lotus crown on his white horse, and one with a snout who carries a rake.
  const pilgrims =
    horse(872, 464, 74, '#fff8f0', {
      lamp,
      flip: true,
      mane: '#e8d0e0',
      trot: true,
      tack:
        shape(soft('-40,-150! 24,-150! 28,-112 -42,-112'), '#e0283c') +
        figure(-8, -150, 168, pose(0, [20, 70], [24, 74], [58, -8], [62, -4]), {
          view: 'side',
          on: 'hips',
          lamp,
          top: '#e0303c',
          legs: '#ffc832',
          skirt: ['#ffc832', 20, 9],
          style: 'bald',
          skin: '#f0c09c',
          mood: 'none',
          hat: shape('M-6-4L-8-15L-3-9L0-17L3-9L8-15L6-4Z', '#ffd850'),
        }),
    }) +
    figure(752, 470, 104, pose(4, [10, 30], [-10, 120], [-18, -26], [20, 6]), {
      view: 'side',
      flip: true,
      lamp,
      bulk: 1.5,
      top: '#3a4a7a',
      legs: '#2a3458',
      skin: '#f0a8a0',
      shoes: '#2a1c34',
      face:
        shape(soft('-6,-6 2,-8 7,-3 7,4 3,8 -4,7 -7,1'), '#f0a8a0') +
        shape(soft('5,0! 12,-1 13,4 6,6!'), '#e08a88') +
        shape(soft('-3,-6! -9,-8 -10,0 -5,3!'), '#d87a80'),
      hold: [
        '',
        group(
          'rotate(24)',
          line('M0 16V-52', '#8a5a3c', 2.6),
          line('M-10-52H10M-10-52v9M-5-52v9M0-52v9M5-52v9M10-52v9', '#e8e0f0', 2.4),
        ),
      ],
    })
  const ridge = '560,560! 600,476 700,444 820,438 980,452! 980,560!'
  const rod =
    round(dawn, 5, shape('M622 560L742 30L768 36L650 566Z', '#d8243a')) +
    line('M648 470L746 44', '#ff9a8a', 4, 'opacity=".8"') +
    round(dawn, 4, shape('M736 58L748 2L776 8L763 64Z', gold)) +
    line('M740 46L767 52M744 30L770 36', '#a8641c', 3)
  return (
    sky([0, '#3a4ab0'], [0.3, '#b86ac0'], [0.55, '#ff9a7a'], [0.8, '#ffe09a']) +
    sun(800, 236, 66, '#fffbe0', '#ffd060') +
    many(13, i =>
      shape(
        `M800 236L${800 + Math.cos(i * 0.48) * 900} ${236 + Math.sin(i * 0.48) * 900}L${800 + Math.cos(i * 0.48 + 0.16) * 900} ${236 + Math.sin(i * 0.48 + 0.16) * 900}Z`,
        '#fff4c0',
        'opacity=".13"',
      ),
    ) +
    cloud(610, 130, 260, '#ffe8d8', '#e88aa8', 4, 0.9) +
    cloud(120, 190, 300, '#f0c0e0', '#8a5ab8', 7, 0.9) +
    birds(5, 650, 190, 120, 6, '#6a2a5a') +
    pillar(908, 240, 44, '#7a7ac0', '#5a5aa8', 3) +
    pillar(604, 290, 36, '#8a7ac0', '#6a5aa8', 5) +
    pillar(40, 250, 70, '#5a8ab0', '#3a4a98', 8) +
    haze(760, 440, 460, 90, '#fff0c8', 0.9) +
    pillar(706, 360, 30, '#6aa0a8', '#4a6aa0', 4) +
    // ---- the others, on their way ----
    shape(soft(ridge), linear(0, 438, 0, 540, [0, '#2f8a7a'], [1, '#163a5a'])) +
    pilgrims +
    rod +
    spark(770, 20, 20) +
    plume('372,170 330,76 240,24 140,30 66,90 52,180') +
    plume('434,170 456,84 520,30 600,32 660,86 672,170') +
    // ---- robe, scarf, arms ----
    attire(
      dawn,
      '#ffb81c',
      soft('230,560! 240,470 300,410 400,390 500,410 560,470 580,560!'),
      [
        ['270,500 170,500 130,400 190,270', [70, 104, 84, 60]],
        ['500,450 520,530 556,550 588,506', [80, 110, 84, 62]],
      ],
      18,
    ) +
    round(
      dawn,
      12,
      shape(soft('268,420! 330,380 400,400 480,376 536,416! 500,470 400,488 306,472'), '#e0283c'),
    ) +
    furry({ length: 12, seed: 6 }, round(dawn, 8, limb('178,290 226,206', [62, 50], fur))) +
    group('translate(396 262) rotate(3) scale(1.1)', monkey()) +
    group(
      'translate(216 204) rotate(-12) scale(1.34)',
      hand(lamp, '#d89a5a', {
        fingers: [
          [-4, 5],
          [0, 4],
          [4, 3],
          [8, 2],
        ],
        thumb: [-20, 6],
      }),
    ) +
    furry({ length: 10, seed: 9 }, round(dawn, 8, limb('556,530 594,462', [56, 40], fur))) +
    group('translate(682 404) rotate(8) scale(-1 1)', grip(dawn, '#d89a5a', '')) +
    cloud(110, 590, 440, '#fff4d0', '#f09a6a', 3) +
    cloud(500, 622, 480, '#fff4d0', '#f09a6a', 6) +
    glow(800, 236, 300, '#fff0b0', 0.4) +
    vignette(0.3, '#2a0c4a')
  )
}
