import { type Lamp, lit } from '../actors.ts'
import { figure } from '../figure.ts'
import {
  cloud,
  dark,
  dice,
  fog,
  glow,
  group,
  line,
  linear,
  many,
  oval,
  type Pt,
  perspective,
  poly,
  ridge,
  shape,
  sky,
  soft,
  vignette,
  W,
} from '../kit.ts'

/** Seen from behind, arm in arm on a yellow road through poppies: a girl with plaits and her dog, a scarecrow, a tin man, an upright lion; green towers ahead. */
export default function yellowRoad(): string {
  const r = dice(39),
    lamp: Lamp = { from: [-0.5, -0.86], rim: '#fffbe0', shade: '#2a2a72', depth: 0.45 },
    at = perspective(500, 262)
  // The road swings to and fro on its way to the city.
  const mid = (z: number) => 500 + Math.sin((z - 1) * 0.85) * 210 * (1 - 1 / z)
  const on = (u: number, z: number): Pt => [mid(z) + (u * 740) / z, at(0, 560, z)[1]]
  const rows = Array.from({ length: 24 }, (_, i) => 0.98 * 1.125 ** i)
  const road =
    shape(poly([...rows.map(z => on(-0.5, z)), ...[...rows].reverse().map(z => on(0.5, z))]), '#d89a1c') +
    rows
      .slice(0, -1)
      .map((z, i) =>
        many(9, k => {
          const a = (k + (i % 2) * 0.5) / 9 - 0.5,
            b = Math.min(0.5, a + 0.104),
            n = rows[i + 1]! * 0.985
          return a >= 0.5
            ? ''
            : shape(
                poly([on(a, z), on(b, z), on(b, n), on(a, n)]),
                ['#ffd23a', '#ffe06a', '#f8c42a', '#ffda52'][Math.floor(r() * 4)]!,
              )
        }),
      )
      .join('')
  const tower = (x: number, w: number, h: number, seed: number) => {
    const g = linear(
      x - w / 2,
      0,
      x + w / 2,
      0,
      [0, '#2fae7a'],
      [0.35, '#c8ffd8'],
      [0.6, '#4fd08e'],
      [1, '#16805e'],
    )
    return (
      shape(
        `M${x - w / 2} 266V${266 - h}Q${x - w / 2} ${266 - h - w * 0.9} ${x} ${266 - h - w * 1.5}Q${x + w / 2} ${266 - h - w * 0.9} ${x + w / 2} ${266 - h}V266Z`,
        g,
      ) +
      line(`M${x} ${266 - h - w * 1.5}v${-w * 0.8}`, '#c8ffd8', 2) +
      line(
        many(3, i => `M${x - w / 4 + (i * w) / 4} 262V${266 - h + 4 + ((seed + i) % 3) * 6}`),
        '#e8fff0',
        1.4,
        'opacity=".6"',
      )
    )
  }
  const poppy = (x: number, y: number, k: number) => {
    const c = r() < 0.8 ? '#f0342e' : '#ff6a4a'
    return (
      line(`M${x} ${y + 26 * k}Q${x + 3 * k} ${y + 12 * k} ${x} ${y}`, '#3a8a3e', 1.8 * k) +
      shape(
        soft(
          `${x - 10 * k},${y - 3 * k} ${x - 7 * k},${y - 10 * k} ${x},${y - 7 * k} ${x + 7 * k},${y - 10 * k} ${x + 10 * k},${y - 3 * k} ${x + 5 * k},${y + 5 * k} ${x - 5 * k},${y + 5 * k}`,
        ),
        c,
      ) +
      (k > 0.45
        ? shape(
            soft(
              `${x - 9 * k},${y - 2 * k} ${x},${y - 4 * k} ${x + 9 * k},${y - 2 * k} ${x + 4 * k},${y + 5 * k} ${x - 4 * k},${y + 5 * k}`,
            ),
            dark(c, 0.14),
          ) + oval(x, y - 4 * k, 2.6 * k, 2 * k, '#2a1634')
        : '')
    )
  }
  const field = many(230, i => {
    const z = 5.2 / (1 + 4.5 * (i / 229)),
      y = at(0, 560, z)[1],
      x = r() * W,
      edge = 395 / z + 12 / z
    return Math.abs(x - mid(z)) < edge ? '' : poppy(x, y - 10 / z, 0.9 / z + 0.06)
  })
  const walk = (step: number) =>
    [
      [-7 + step, -4, 1, 1],
      [7 + step, 6, 1, 0.92],
    ] as [[number, number, number, number], [number, number, number, number]]
  const dog = group(
    'translate(196 506) scale(1.6)',
    lit(
      lamp,
      1.2,
      shape(
        soft(
          '-17,-5 -18,-14 -8,-18 6,-18 17,-15 19,-7 17,-1! 15,-4! 13,0! 10,-3! 4,-1! -2,-3! -8,-1! -13,-3! -16,0!',
        ),
        '#4a3648',
      ),
      shape('M-14-4V8H-9V-4ZM-4-4V7H1V-4ZM7-4V7H12V-4ZM13-5V8H18V-5Z', '#3a2a3e'),
      shape(soft('-15,-13 -21,-20 -20,-26! -15,-21 -11,-16'), '#4a3648'),
      shape(
        soft('12,-13 11,-23 17,-29 25,-27 28,-22 36,-20 37,-15 29,-12! 27,-9! 23,-11! 20,-7! 16,-10!'),
        '#5a4454',
      ),
    ),
    shape(soft('14,-28 10,-25 9,-16 13,-14 17,-20'), '#2f2136'),
    oval(25, -21, 1.3, 1.4, '#14101c'),
    oval(36.4, -18.4, 1.8, 1.5, '#14101c'),
    line('M12-12L20-10', '#e8404e', 2),
  )
  const link = (o: number): [number, number] => [o * 46, o * 20]
  const plait = (s: number) =>
    shape(soft(`${s * 3},1 ${s * 6},2 ${s * 7},8 ${s * 6.4},14 ${s * 5},14 ${s * 4.4},8`), '#7a4628') +
    oval(s * 5.9, 13.6, 1.8, 1.5, '#4fa0ff')
  const straw = (x: number, y: number, s: number) =>
    line(
      many(5, i => `M${x} ${y}l${s * (3 + i * 0.6)} ${-2 + i * 1.6}`),
      '#ffdf7a',
      0.8,
    )
  const tin = '#b4c4dc'
  return (
    sky([0, '#2a8ae8'], [0.4, '#7cd0f4'], [0.55, '#e8fae8']) +
    glow(130, 70, 380, '#fffce0', 0.9) +
    many(
      6,
      i =>
        `<path d="M60 330A430 ${330 - i * 2} 0 0 1 930 330" transform="translate(0 ${i * 9})" fill="none" stroke="${['#ff6a6a', '#ffb04a', '#ffe85a', '#7fe07a', '#6ab4ff', '#b48aff'][i]}" stroke-width="9.6" opacity=".42"/>`,
    ) +
    cloud(190, 130, 250, '#ffffff', '#b8e4f8', 3, 0.9) +
    cloud(836, 110, 270, '#ffffff', '#b8e4f8', 8, 0.9) +
    ridge(4, 268, 40, '#7ad0a0', '#a8e4a8') +
    glow(512, 190, 220, '#d8ffd8', 0.95) +
    [
      [430, 20, 34],
      [596, 20, 40],
      [452, 26, 66],
      [574, 26, 74],
      [478, 30, 104],
      [548, 30, 110],
      [512, 38, 142],
      [410, 14, 22],
      [616, 14, 24],
      [494, 18, 70],
      [532, 18, 60],
    ]
      .map(([x, w, h], i) => tower(x!, w!, h!, i))
      .join('') +
    fog(262, 30, '#f4ffe8', 0.6) +
    shape('M0 262Q480 250 960 262V540H0Z', linear(0, 256, 0, 540, [0, '#a8e07a'], [1, '#2f8a4a'])) +
    road +
    field +
    oval(480, 508, 330, 13, '#7a5a1c', 'opacity=".4"') +
    dog +
    // Lion, tin man, girl, scarecrow: neighbours link arms.
    figure(
      684,
      508,
      296,
      { arms: [link(-1), [20, 12]], legs: walk(2) },
      {
        view: 'back',
        lamp,
        skin: '#d89a4a',
        style: 'bald',
        top: '#d89a4a',
        legs: '#cc8c40',
        shoes: '#b87834',
        bulk: 1.3,
        hat:
          shape(soft('0,-12 7,-10 11,-4 11,5 7,12 0,15 -7,12 -11,5 -11,-4 -7,-10'), '#9a5228') +
          many(16, i =>
            line(
              `M${Math.cos(i * 0.39) * 5} ${1 + Math.sin(i * 0.39) * 6}L${Math.cos(i * 0.39) * 11} ${1 + Math.sin(i * 0.39) * 13}`,
              i % 2 ? '#c87a3a' : '#7a3c20',
              1.5,
            ),
          ) +
          oval(-6.6, -9.4, 2.6, 2.4, '#d89a4a') +
          oval(6.6, -9.4, 2.6, 2.4, '#d89a4a') +
          shape(soft('0,-11 -4,-13 -4,-9.6 0,-11 4,-13 4,-9.6'), '#ff5a6a'),
        behind:
          line('M0 30Q-3 44 8 50Q18 54 17 40', '#d89a4a', 2.6) +
          shape(soft('14,41 15,34 19,32 22,37 20,43'), '#9a5228'),
      },
    ) +
    figure(
      560,
      508,
      288,
      { arms: [link(-1), link(1)], legs: walk(-2) },
      {
        view: 'back',
        lamp: { ...lamp, rim: '#ffffff' },
        skin: tin,
        style: 'bald',
        top: tin,
        legs: '#9cb0cc',
        shoes: '#7a8eae',
        bulk: 1.06,
        hat:
          shape('M-6.6-5L-2-14L-1.2-21H1.2L2-14L6.6-5Z', '#d8e4f4') +
          line('M-6.8-5H6.8', '#7a8eae', 1.2) +
          line('M-5 3H5', '#7a8eae', 0.7),
        behind:
          many(10, i => oval(i % 2 ? 5.6 : -5.6, 3 + Math.floor(i / 2) * 6, 0.6, 0.6, '#6a7ea0')) +
          line('M0 1V30M-7 31H7', '#7a8eae', 0.9) +
          group(
            'translate(2 14) rotate(24)',
            line('M0-14V16', '#9a5a34', 1.7),
            shape('M0-15C-10-20-11-6 0-8Z', '#e84a4a'),
          ),
      },
    ) +
    figure(
      434,
      508,
      252,
      { arms: [link(-1), link(1)], legs: walk(3) },
      {
        view: 'back',
        lamp,
        hair: '#7a4628',
        style: 'short',
        top: '#ffffff',
        sleeves: 'short',
        legs: '#7ab4f4',
        bare: true,
        shoes: '#e8203a',
        skirt: ['#6aaaf0', 25, 13],
        waist: 0.8,
        hat: plait(-1) + plait(1) + line('M0-8V5', '#5a3220', 0.6),
        behind:
          shape('M-5.6-1L-3.6-1L-4 22H-6.4ZM5.6-1L3.6-1L4 22H6.4Z', '#6aaaf0') +
          shape('M-6 20H6V25H-6Z', '#4f8cd8') +
          shape(soft('0,23 -5,20 -6,26 0,24 6,20 6,26'), '#ffffff'),
      },
    ) +
    figure(
      316,
      508,
      284,
      { lean: -2, arms: [[-34, -58], link(1)], legs: walk(-1) },
      {
        view: 'back',
        lamp,
        skin: '#e8c48a',
        hair: '#ffdf7a',
        style: 'bob',
        top: '#4a8a5e',
        legs: '#7a5a44',
        shoes: '#4a3430',
        bulk: 1.04,
        hat:
          shape(soft('-12,-3 -5,-5 -4,-12 3,-21! 4,-10 6,-5 12,-3 5,-1 -5,-1'), '#4a4a7a') +
          straw(-6, 2, -1) +
          straw(6, 2, 1),
        behind:
          patch(-4, 12, '#e8a83a') +
          patch(2, 20, '#c84a4a') +
          line('M-7 27H7', '#e8c88a', 1.4) +
          straw(-7, 31, -1) +
          straw(7, 31, 1) +
          straw(0, 0, 1) +
          straw(0, 0, -1),
      },
    ) +
    many(26, i =>
      poppy(
        (i * 211) % 960,
        520 + r() * 16,
        (i * 211) % 960 > 120 && (i * 211) % 960 < 850 ? 0 : 1.4 + r() * 0.5,
      ),
    ) +
    many(30, () => oval(r() * W, 280 + r() * 220, 1.6, 1.6, '#fffbe0', 'opacity=".8"')) +
    vignette(0.28, '#0c3a5e')
  )
}
/** A patch sewn on cloth. */
const patch = (x: number, y: number, c: string) =>
  shape(`M${x} ${y}h5v5h-5Z`, c) + line(`M${x} ${y}h5v5h-5Z`, '#fff0d0', 0.4, 'stroke-dasharray="1 1"')
