import { type Lamp, lit, pose } from '../actors.ts'
import { figure } from '../figure.ts'
import { round } from '../form.ts'
import {
  blur,
  clip,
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
  radial,
  rect,
  ribbon,
  shape,
  soft,
  stars,
  vignette,
  W,
} from '../kit.ts'
import { furry } from '../surface.ts'

/** A night sea lit from below by jellyfish, a whale gliding under them: in a white lifeboat a thin boy and a tiger face each other. */
export default function glowingSea(): string {
  const r = dice(138),
    lamp: Lamp = { from: [0, 1], rim: '#8afff0', shade: '#0a1040', depth: 0.6, edge: 0.95 },
    fur = '#f08c2c'
  const jelly = (x: number, y: number, s: number, c: string) =>
    glow(x, y, s * 2.6, c, 0.5) +
    many(6, i =>
      line(
        `M${x - s * 0.6 + i * s * 0.24} ${y + s * 0.1}q${s * 0.3} ${s * 0.5} ${-s * 0.1} ${s * (0.9 + (i % 3) * 0.3)}t${s * 0.14} ${s * 0.6}`,
        c,
        s * 0.05 + 0.8,
        'opacity=".7"',
      ),
    ) +
    shape(
      soft(
        `${x - s},${y + s * 0.2} ${x - s * 0.8},${y - s * 0.42} ${x},${y - s * 0.72} ${x + s * 0.8},${y - s * 0.42} ${x + s},${y + s * 0.2}! ${x + s * 0.5},${y + s * 0.06} ${x},${y + s * 0.2} ${x - s * 0.5},${y + s * 0.06}`,
      ),
      radial(x, y - s * 0.2, s * 1.1, [0, '#ffffff', 0.95], [0.5, c, 0.85], [1, c, 0.35]),
    ) +
    line(
      `M${x} ${y - s * 0.66}V${y + s * 0.1}M${x - s * 0.4} ${y - s * 0.56}Q${x - s * 0.5} ${y - s * 0.2} ${x - s * 0.45} ${y + s * 0.06}M${x + s * 0.4} ${y - s * 0.56}Q${x + s * 0.5} ${y - s * 0.2} ${x + s * 0.45} ${y + s * 0.06}`,
      '#ffffff',
      1,
      'opacity=".6"',
    )
  // The whale: a pale shade far down.
  const whale =
    shape(
      soft(
        '90,452 150,418 270,406 420,414 560,440 690,470 790,476! 850,450 910,452! 880,484 916,520! 850,512 780,496 640,510 480,520 300,520 150,500',
      ),
      linear(0, 406, 0, 520, [0, '#2fb4c4'], [1, '#0e5288']),
    ) +
    shape(soft('330,500 370,512 420,548 450,580! 380,560 320,524'), '#146a94') +
    many(7, i =>
      line(
        `M${110 + i * 4} ${470 + i * 5}Q${200 + i * 6} ${486 + i * 5} ${310 + i * 8} ${488 + i * 4}`,
        '#5ce8e0',
        1.6,
        'opacity=".5"',
      ),
    ) +
    oval(212, 452, 5, 4, '#d8fff8')
  // The tiger stands at one end, head low, and looks at the boy; its fur is lit from the water.
  const below = { from: 62, sun: '#b8fff0', shade: '#1c0c34', lit: 0.75, dim: 0.85 },
    body =
      '-120,110! -130,50 -118,-10 -74,-42 -20,-40 30,-56 74,-70 108,-60 116,-20 104,24 98,110! 64,110! 60,46 20,40 -36,46 -72,42 -82,110!',
    head = '78,-44 80,-84 104,-108 136,-110 158,-94 176,-74 196,-62 202,-46 190,-32 160,-26 128,-18 96,-20',
    stripe = (d: string, w: number) => line(d, '#2c1220', w)
  const tiger = group(
    'translate(276 258) scale(1.08)',
    furry(
      { length: 7, seed: 4, height: 0.5 },
      round(
        below,
        6,
        shape(ribbon(points('-110,0 -150,-20 -166,-66 -140,-100'), [20, 18, 16, 13], 20, true), fur),
      ),
      stripe('M-140-28l-12 14M-158-46l-16 4M-164-66l-16-4M-154-86l-14-10', 7),
      round(
        below,
        9,
        shape(soft('-60,20! -40,60 -52,110! -20,110! -14,50 20,30'), dark(fur, 0.3)),
        shape(soft('30,10! 42,60 30,110! 62,110! 66,40'), dark(fur, 0.3)),
      ),
      round(
        below,
        17,
        shape(soft(body), linear(0, -70, 0, 90, [0, fur], [0.6, light(fur, 0.14)], [1, '#fff0d8'])),
      ),
      clip(
        soft(body),
        stripe(
          'M-84-46Q-70-16-82 20M-56-48Q-42-14-54 16M-28-46Q-14-14-24 22M2-50Q16-18 4 18M30-58Q46-24 32 10M62-68Q76-34 62 2',
          8,
        ),
        stripe('M-124 10L-92 20M-128 40L-94 46M-124 68L-92 72M60 30L104 22M62 56L100 52M64 80L98 78', 8),
        stripe(
          'M-72-46Q-64-28-70-10M-42-46Q-34-28-40-8M-12-46Q-4-28-12-6M18-54Q26-36 18-14M46-64Q54-46 48-24',
          4,
        ),
      ),
    ),
    furry(
      { length: 6, seed: 7, height: 0.5 },
      round(
        below,
        4,
        shape(soft('88,-96 86,-122 106,-126 118,-108'), fur),
        shape(soft('124,-108 130,-130 148,-124 148,-106'), fur),
      ),
      round(below, 13, shape(soft(head), fur)),
      round(below, 7, shape(soft('150,-62 176,-68 200,-58 200,-42 184,-30 154,-28 140,-42'), '#fff4e4')),
      shape(soft('126,-94 142,-96 146,-84 132,-82'), '#fff4e4'),
      shape(soft('92,-40 110,-30 124,-18 100,-18'), '#fff4e4'),
      clip(
        soft(head),
        stripe(
          'M96-108L104-90M112-112L116-94M128-112L128-98M84-72L104-70M82-56L104-56M86-42L108-44M116-38L130-32M144-104L138-94',
          6,
        ),
      ),
    ),
    shape(soft('95,-108 94,-118 106,-118 110,-108'), '#f0b8a0'),
    shape(soft('186,-66! 204,-62 202,-50 190,-52'), '#b8505c'),
    line('M194-50Q192-40 176-38Q160-36 152-42', '#2c1220', 3),
    shape(soft('128,-74! 138,-82 152,-80! 146,-71 136,-70'), '#ffe88a'),
    oval(142, -76, 3, 4.4, '#12081a'),
    line('M126-74Q138-86 154-80', '#2c1220', 3.4),
    line('M176-42L140-30M178-38L148-20M180-36L158-14', '#ffffff', 1.1, 'opacity=".9"'),
  )
  const boy = figure(664, 372, 268, pose(-8, [58, 82], [46, 104], [-10, -6], [22, 4], 4), {
    view: 'side',
    flip: true,
    lamp,
    skin: '#a86a48',
    hair: '#1f1626',
    style: 'curls',
    mood: 'calm',
    top: '#a86a48',
    sleeves: 'short',
    legs: '#d8d0c0',
    shoes: '#a86a48',
    bare: true,
    bulk: 0.88,
    waist: 0.8,
    skirt: ['#e8e0d0', 10, 7],
    hold: [undefined, line('M-13 17L27-33', '#c8a078', 1.7)],
    chest: line('M1 12Q4 13 5 11M0 15Q4 16 5 14M0 18Q3 19 5 17', '#6a3a34', 0.5),
  })
  const hull = soft('132,318! 210,344 480,354 750,344 842,302! 826,372 772,412! 480,424 196,412! 150,372')
  return (
    rect(0, 0, W, 540, linear(0, 0, 0, 260, [0, '#060a2c'], [0.7, '#15306e'], [1, '#2c6aa0'])) +
    stars(12, 260, 240) +
    many(120, () => {
      const t = r(),
        x = 180 + t * 640 + (r() - 0.5) * 120,
        s = 0.4 + r() * 1.2
      return oval(x, 190 - t * 170 + (r() - 0.5) * 60, s, s, '#e8f4ff', 'opacity=".8"')
    }) +
    rect(
      0,
      236,
      W,
      310,
      linear(0, 236, 0, 540, [0, '#2f8ab0'], [0.16, '#146a94'], [0.6, '#0a3a72'], [1, '#06143f']),
    ) +
    blur(
      1.5,
      many(60, () => oval(r() * W, 240 + r() * 36, 8 + r() * 34, 0.9, '#9af4ec', 'opacity=".5"')),
    ) +
    glow(480, 430, 420, '#2ce0d0', 0.55) +
    group('translate(0 22)', whale) +
    many(20, i => {
      const t = r(),
        s = 5 + t * 5
      return jelly(30 + ((i * 211) % 900), 262 + t * 50, s, mix('#5cf0e0', '#b88aff', r() * 0.7))
    }) +
    many(12, i =>
      jelly(
        [70, 176, 292, 396, 520, 618, 716, 800, 896, 40, 930, 560][i]!,
        [424, 478, 446, 492, 452, 500, 444, 486, 420, 506, 512, 506][i]!,
        15 + r() * 12,
        mix('#5cf0e0', '#c88aff', r() * 0.8),
      ),
    ) +
    // The boat: far side, those who are in it, near side.
    shape(soft('132,318! 210,296 480,288 750,294 842,302! 750,348 480,356 210,346'), '#5c6a9a') +
    shape(soft('132,318! 210,298 400,290 430,352 210,346'), '#c8642c') +
    tiger +
    boy +
    lit(lamp, 5, shape(hull, linear(0, 310, 0, 424, [0, '#eef4ff'], [0.45, '#a8b8dc'], [1, '#4a7ab0']))) +
    clip(
      hull,
      line('M120 340Q480 384 860 326', '#e8703c', 9),
      line('M140 368Q480 406 850 356M160 392Q480 420 830 384', '#6a86b8', 2),
    ) +
    many(9, i =>
      line(`M${200 + i * 70} ${352 + Math.sin((i / 8) * 3.1) * 12}q35 26 70 ${i < 4 ? 3 : -3}`, '#fff0d8', 3),
    ) +
    shape(soft('176,412 480,428 790,410 800,424 480,446 170,424'), '#bffff4', 'opacity=".75"') +
    many(50, () => oval(120 + r() * 720, 416 + r() * 26, 5 + r() * 22, 1.2, '#eafffa', 'opacity=".7"')) +
    many(70, () => {
      const s = 0.8 + r() * 2
      return oval(r() * W, 260 + r() * 270, s, s, '#c8fff4', 'opacity=".8"')
    }) +
    vignette(0.5, '#030720')
  )
}
