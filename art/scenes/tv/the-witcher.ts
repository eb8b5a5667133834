import { actor, type Lamp, pose } from '../actors.ts'
import { horse, saddle } from '../horse.ts'
import {
  beam,
  dice,
  fog,
  glow,
  group,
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
} from '../kit.ts'
import { ripples } from '../toon.ts'

/** A green, steaming bog: a white-haired man with two swords on his back leads his mare through the water; a bard with a lute hops after him from stone to stone. */
export default function throughTheBog(): string {
  const r = dice(1250),
    lamp: Lamp = { from: [0.7, -0.72], rim: '#e8ffb0', shade: '#06181a', depth: 0.55, fine: 0.8 }
  // Dead trees that reach into the mist.
  const tree = (x: number, y: number, h: number, lean: number, c: string) => {
    const limb = (fx: number, fy: number, a: number, l: number, w: number): string => {
      const tx = fx + Math.cos(a) * l,
        ty = fy + Math.sin(a) * l,
        mx = (fx + tx) / 2 + (r() - 0.5) * l * 0.25,
        my = (fy + ty) / 2 + (r() - 0.5) * l * 0.25
      return (
        shape(
          ribbon(
            [
              [fx, fy],
              [mx, my],
              [tx, ty],
            ],
            [w, w * 0.7, w * 0.45],
            8,
          ),
          c,
        ) +
        (l > 26
          ? limb(tx, ty, a - 0.35 - r() * 0.4, l * 0.66, w * 0.46) +
            limb(tx, ty, a + 0.3 + r() * 0.5, l * 0.6, w * 0.42)
          : '')
      )
    }
    return (
      shape(
        soft(
          `${x - h * 0.14},${y + 6}! ${x - h * 0.05},${y - h * 0.08} ${x},${y - h * 0.3} ${x + h * 0.05},${y - h * 0.08} ${x + h * 0.16},${y + 6}!`,
        ),
        c,
      ) + limb(x, y, -1.571 + lean, h * 0.42, h * 0.1)
    )
  }
  const reeds = (x: number, y: number, h: number, c: string) =>
    line(
      many(
        7,
        i =>
          `M${x + i * 6 - 18} ${y}q${(i - 3) * 2} ${-h * 0.6} ${(i - 3) * 7} ${-h * (0.7 + ((i * 5) % 4) * 0.1)}`,
      ),
      c,
      3,
    ) +
    many(3, i =>
      shape(
        ribbon(
          points(`${x + i * 12 - 12},${y - h * 0.84} ${x + i * 13 - 12},${y - h * 0.98 - i * 4}`),
          [7, 7],
          4,
          true,
        ),
        '#6a4430',
      ),
    )
  const stone = (x: number, y: number, w: number) =>
    shape(
      soft(
        `${x - w},${y}! ${x - w * 0.7},${y - w * 0.34} ${x},${y - w * 0.44} ${x + w * 0.74},${y - w * 0.32} ${x + w},${y}! ${x},${y + w * 0.14}`,
      ),
      linear(0, y - w * 0.4, 0, y, [0, '#9ab87a'], [0.4, '#4f6a58'], [1, '#1c3434']),
    ) + ripples(x, y + 3, w * 1.5, '#c8f0a8', 2)
  const sword = (turn: number, pommel: string) =>
    group(
      `translate(-3 10) rotate(${turn})`,
      line('M0 26V-12', '#3a2a2c', 2.8),
      line('M0-12V-20', '#5a3a34', 1.8),
      line('M-3.6-12H3.6', '#d8dce4', 1.6),
      oval(0, -21, 1.5, 1.5, pommel),
    )
  const lute = group(
    'rotate(-58)',
    shape(soft('0,-2 6,2 9,10 6,18 0,20 -6,18 -9,10 -6,2'), '#d89a50'),
    oval(0, 9, 2.6, 2.6, '#4a2820'),
    line('M0 0V-17M-2-17H3L1-20', '#5a3424', 2),
    line('M-.6 17V-16M.6 17V-16', '#fff3d8', 0.3),
  )
  return (
    sky([0, '#1c4a44'], [0.3, '#4f8f6a'], [0.55, '#b8d88a'], [0.68, '#e8f0a8']) +
    glow(690, 170, 430, '#f4ffc0', 0.9) +
    oval(690, 164, 44, 44, '#fbffe0', 'opacity=".85"') +
    many(10, i => tree(30 + i * 102 + r() * 30, 340, 190 + r() * 110, (r() - 0.5) * 0.4, '#7fae7c')) +
    fog(330, 130, '#d8f0b0', 0.6) +
    many(6, i => tree([60, 220, 420, 560, 800, 930][i]!, 372, 300 + r() * 90, (r() - 0.5) * 0.5, '#4a7a62')) +
    fog(372, 90, '#c8e8a0', 0.5, 6) +
    rect(0, 362, 960, 190, linear(0, 362, 0, 540, [0, '#b8d88a'], [0.3, '#4f8a68'], [1, '#0c2e30'])) +
    many(110, () => {
      const t = r() ** 1.3,
        w = 10 + t * 46
      return oval(
        r() * 960,
        370 + t * 168,
        w,
        1 + t * 2.4,
        r() < 0.55 ? '#e8ffb8' : '#1c4a44',
        `opacity="${(0.2 + r() * 0.35).toFixed(2)}"`,
      )
    }) +
    beam([720, 40], [420, 480], 120, 420, '#f0ffc0', 0.36, 16) +
    shape(soft('-20,400! 80,384 180,392 230,410 120,424 -20,430!'), '#2f5a3c') +
    shape(soft('980,392! 880,380 800,394 760,412 860,428 980,430!'), '#2f5a3c') +
    many(7, i =>
      reeds(
        [30, 80, 150, 800, 850, 900, 940][i]!,
        408 + (i % 3) * 6,
        90 + (i % 3) * 16,
        i % 2 ? '#3f7a48' : '#5a944c',
      ),
    ) +
    // Something watches from under the water.
    shape(soft('258,452 274,436 300,430 326,437 340,452'), '#12302e') +
    oval(286, 445, 4, 3, '#ffe04a') +
    oval(312, 445, 4, 3, '#ffe04a') +
    ripples(299, 452, 66, '#c8f0a8', 3) +
    // The mare, then the man who leads her; both are up to the knee in water.
    horse(560, 520, 232, '#8a4a2a', {
      lamp,
      mane: '#2a1818',
      blaze: '#f4e8dc',
      socks: '#e8dcd0',
      tack:
        saddle('#4a2c24', '#5a2a34') +
        shape(soft('-60,-138 -38,-140 -34,-112 -42,-98 -62,-102 -66,-120'), '#6a5a40') +
        line('M-52-140V-98', '#3a2c24', 3),
    }) +
    actor(
      788,
      522,
      366,
      { ...pose(4, [-34, -8], [26, 40], [-22, -34], [24, 8], 4), flat: false },
      {
        view: 'side',
        lamp,
        skin: '#e4c0a4',
        hair: '#f4f2ee',
        style: 'long',
        mood: 'calm',
        top: '#2a2c34',
        legs: '#23252e',
        shoes: '#141418',
        bulk: 1.14,
        behind: sword(-24, '#e8eef4') + sword(-38, '#d83a3a'),
        chest:
          many(12, i => oval(-3.6 + (i % 3) * 3.4, 8 + Math.floor(i / 3) * 5.6, 0.5, 0.5, '#c8ccd8')) +
          line('M5 4L-5 22', '#6a4434', 1.8) +
          line('M-5.6 30H5.8', '#6a4434', 2.2) +
          line('M3 0Q6 5 5.4 8', '#c8ccd8', 0.5) +
          shape('M3.8 8L6.8 8L5.4 11Z', '#e8eef4'),
        hat:
          shape(soft('5.4,-4.6 3,-8.6 -2,-9.4 -7,-6 -8,0 -5,1 -1,-3 2,-4.8'), '#ffffff') +
          line('M-7-3Q-3-5 1-5.4', '#b8b8c0', 0.7) +
          oval(3.8, -0.2, 0.8, 0.9, '#ffc23a') +
          shape(soft('6,5 4,5 1,5.6 0,7 3.6,8.4 6.2,7.4'), '#c8b8ac', 'opacity=".7"'),
      },
    ) +
    line('M746 372Q706 388 690 330L684 312', '#6a4434', 4.4) +
    // Water over legs and hooves.
    shape(
      soft('380,488! 520,480 700,484 880,480! 900,560! 360,560!'),
      linear(0, 480, 0, 540, [0, '#4a866a', 0.72], [1, '#0e3232', 0.95]),
    ) +
    ripples(500, 490, 74, '#e8ffb8', 3) +
    ripples(640, 492, 66, '#e8ffb8', 3) +
    ripples(782, 494, 82, '#e8ffb8', 3) +
    stone(70, 520, 56) +
    stone(214, 498, 40) +
    stone(348, 526, 48) +
    // The bard in mid-leap.
    actor(196, 470, 272, pose(10, [-96, -120], [60, 110], [-48, -96], [70, 20], -6), {
      view: 'side',
      lamp,
      skin: '#f0c8a8',
      hair: '#5a3424',
      style: 'short',
      mood: 'shock',
      top: '#3a6ac0',
      legs: '#2c4a8a',
      shoes: '#5a3424',
      skirt: ['#3a6ac0', 9, 8, -4],
      chest:
        line('M4 2V31', '#ffd25a', 0.8) +
        shape(soft('-3,0 3,-1 5,2 0,4 -4,3'), '#f4ecd8') +
        line('M-4 4L5 22', '#8a5a34', 1.2),
      behind: group('translate(-9 12) scale(1.1)', lute),
      hat:
        shape(soft('-6.6,-5 -5,-10 1,-12 6,-9 6.4,-5 0,-6'), '#b8343e') +
        line('M-4-9Q-12-14-15-8', '#ffe6a0', 1.4),
    }) +
    many(12, () =>
      oval(150 + r() * 90, 478 + r() * 22, 2 + r() * 2, 2 + r() * 3, '#e8ffd0', 'opacity=".8"'),
    ) +
    reeds(12, 540, 150, '#16403a') +
    reeds(940, 548, 170, '#16403a') +
    reeds(890, 552, 110, '#1c4c3e') +
    many(26, () => glow(r() * 960, 200 + r() * 280, 7, '#e8ff8a', 0.9)) +
    fog(520, 60, '#b8e0a0', 0.3, 9) +
    vignette(0.52, '#041a1a')
  )
}
