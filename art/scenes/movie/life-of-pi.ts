import { type Lamp, lit, pose } from '../actors.ts'
import { figure } from '../figure.ts'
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
  const stripes = (d: string, w: number) => line(d, '#2c1626', w)
  const tiger = group(
    'translate(300 262)',
    // It stands with its forepaws on the tarpaulin, looking at the boy.
    lit(
      lamp,
      2.6,
      shape(ribbon(points('-92,10 -130,-10 -140,-52 -116,-78'), [15, 14, 13, 11], 16, true), fur),
    ) + stripes('M-124-14l-14 8M-134-36l-14 0M-132-58l-13-6M-119-71l-6-12', 6),
    lit(lamp, 2.4, shape(ribbon(points('-66,20 -84,56 -66,96'), [46, 30, 22], 10, true), dark(fur, 0.25))),
    lit(lamp, 2.4, shape(ribbon(points('46,14 62,50 70,92'), [34, 24, 20], 10, true), dark(fur, 0.25))),
    lit(
      lamp,
      3.4,
      shape(
        soft('-104,6 -94,-34 -50,-44 0,-36 44,-50 74,-38 78,0 56,34 0,36 -50,40 -92,38'),
        linear(0, -50, 0, 40, [0, light(fur, 0.12)], [0.6, fur], [1, '#ffe6c4']),
      ),
      shape(ribbon(points('-74,16 -100,54 -90,98'), [52, 32, 22], 12, true), fur),
      shape(ribbon(points('44,6 42,50 40,98'), [40, 27, 22], 12, true), fur),
      shape(soft('26,90 50,88 62,100 58,108 28,108'), light(fur, 0.3)),
      shape(soft('-104,90 -80,88 -68,100 -72,108 -102,108'), light(fur, 0.3)),
    ),
    stripes(
      'M-80-36Q-66-14-76 8M-54-42Q-42-16-52 10M-28-40Q-18-14-28 12M-2-36Q8-10-2 14M22-42Q32-16 20 8M-88 34L-68 40M-94 56L-74 58M30 28L54 30M30 50L52 52M32 70L50 72',
      7,
    ),
    // Head.
    lit(
      lamp,
      2.6,
      shape(soft('56,-84! 62,-100 76,-100 82,-84'), fur),
      shape(soft('102,-88! 108,-102 122,-98 122,-82'), fur),
      shape(soft('52,-58 62,-84 90,-94 118,-84 130,-58 126,-34 108,-16 84,-14 60,-30'), fur),
      shape(soft('92,-46 116,-50 134,-40 134,-24 114,-12 94,-20'), '#fff0da'),
    ),
    shape(soft('66,-92 72,-95 76,-87 70,-86'), '#fff0da') +
      shape(soft('110,-92 116,-94 118,-86 112,-86'), '#fff0da'),
    stripes('M80-92V-78M92-94V-80M104-91L101-79M56-64L70-60M56-50L72-48M62-36L76-38', 5),
    shape(soft('122,-46! 136,-44 132,-36 124,-38'), '#8a3a44'),
    line('M128-37Q126-28 114-26', '#2c1626', 2.6),
    many(
      2,
      i => oval(i ? 118 : 92, -62, 6.4, 5.4, '#fff6b0') + oval(i ? 119.6 : 94, -62, 2.8, 4.6, '#1c1024'),
    ),
    stripes('M82-70L98-70M112-71L126-68', 3.4),
    line('M112-32L92-26M112-28L96-18', '#ffffff', 1),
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
