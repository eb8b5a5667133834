import { type Lamp, lit, pose } from '../actors.ts'
import { face } from '../faces.ts'
import { figure } from '../figure.ts'
import { round } from '../form.ts'
import {
  blur,
  dark,
  glow,
  group,
  light,
  line,
  linear,
  many,
  oval,
  type Pt,
  points,
  poly,
  rect,
  ribbon,
  shape,
  soft,
  vignette,
  W,
} from '../kit.ts'
import { furry } from '../surface.ts'

/** Without a glance a silver-haired woman in sunglasses drops her fur on a glass desk; the assistant behind it juggles cups, bags and telephones. */
export default function coatOnTheDesk(): string {
  const lamp: Lamp = { from: [-0.5, -0.85], rim: '#ffffff', shade: '#3a3a6a', depth: 0.4 },
    red = '#e0263e'
  // ---- office: white, high above the city; framed covers without words ----
  const city = many(19, i => {
    const x = 120 + i * 28,
      h = 60 + ((i * 47) % 120)
    return (
      rect(x, 292 - h, 25, h + 10, ['#a8c4dc', '#98b4d4', '#bcd0e0'][i % 3]!) +
      many(10, k =>
        rect(x + 4 + (k % 3) * 7, 300 - h + Math.floor(k / 3) * 13, 4, 7, '#e8f4fc', 'opacity=".8"'),
      )
    )
  })
  const needle = shape('M520 292V132L528 96L532 60L536 96L544 132V292Z', '#8aa8cc')
  const cover = (x: number, y: number, c: string, i: number) =>
    rect(x - 4, y - 4, 74, 98, '#c8c8dc') +
    rect(x, y, 66, 90, c) +
    oval(x + 33, y + 34, 14, 17, ['#f8d0b4', '#c88a68', '#f0bc94'][i % 3]!) +
    shape(
      soft(
        `${x + 8},${y + 90}! ${x + 12},${y + 62} ${x + 33},${y + 52} ${x + 54},${y + 62} ${x + 58},${y + 90}!`,
      ),
      ['#ffffff', '#2a2440', '#ffe08a'][i % 3]!,
    ) +
    shape(
      soft(
        `${x + 18},${y + 34} ${x + 16},${y + 14} ${x + 33},${y + 8} ${x + 50},${y + 14} ${x + 48},${y + 34} ${x + 42},${y + 22} ${x + 24},${y + 22}`,
      ),
      ['#2a2440', '#e8c060', '#a83c2c'][i % 3]!,
    )
  // ---- the boss, near and in full stride, chin high ----
  const boss = figure(300, 640, 560, pose(-3, [-30, 6], [64, 52, 0.96, 0.8], [-8, -14], [10, 8], -3), {
    view: 'front',
    lamp,
    skin: '#f8d4bc',
    top: '#2c2444',
    legs: '#2c2444',
    shoes: '#2c2444',
    waist: 0.8,
    skirt: ['#2c2444', 26, 8],
    bulk: 0.98,
    chest:
      shape('M-3.6-1L0 13L3.6-1Z', '#ffffff') +
      line('M-3-.4Q0 6 3-.4M-3.4 1Q0 10 3.4 1', '#ffd070', 0.6) +
      shape('M-3.6-1.4L-7 3L-4.6 5L0 17L-1.4 8ZM3.6-1.4L7 3L4.6 5L0 17L1.4 8Z', '#463a68') +
      shape('M-7 21H7V23.4H-7Z', red) +
      rect(-1.6, 20.6, 3.2, 3.4, '#ffd070'),
    hold: [
      group(
        'translate(0 1)',
        line('M-5 8Q-5-2 0-2T5 8', red, 1.1),
        lit(
          lamp,
          0.4,
          shape(soft('-9,7! 9,7! 11,22! -11,22!'), linear(-9, 0, 11, 0, [0, '#ff5a6a'], [1, '#98143a'])),
        ),
        rect(-1.4, 10, 2.8, 3, '#ffd070'),
      ),
      '',
    ],
    face: face({
      skin: '#f8d4bc',
      hair: '#e4e6f4',
      style: 'crop',
      glasses: 'shades',
      eyes: 'none',
      lips: '#c82a44',
      mouth: 'calm',
      turn: 0.4,
      jaw: 0.94,
      worry: -0.5,
      age: 0.3,
      under: shape(soft('-62,20 -72,-24 -54,-82 2,-102 56,-84 70,-26 62,16'), '#cfd2e8'),
      over:
        shape(
          soft(
            '-58,12! -70,-20 -56,-78 -10,-104 40,-98 68,-62 66,-10 60,14! 54,-16 44,-40 16,-62! 26,-40 -4,-36 -34,-30! -50,-14',
          ),
          linear(-50, -100, 50, 20, [0, '#ffffff'], [0.5, '#e8eaf6'], [1, '#a8acd0']),
        ) +
        line('M14-62Q-24-78-50-40M20-70Q-14-92-52-60M26-76Q52-60 58-18', '#b4b8d8', 3) +
        oval(-60, 28, 6, 7, '#ffffff'),
    }),
  })
  // ---- the coat hangs in the air for one more moment ----
  const light1 = { from: 240, sun: '#fff4e0', shade: '#3c1c34', lit: 0.85, dim: 0.85 },
    pelt = '#c08850'
  const coat = group(
    'translate(578 318) rotate(20) scale(1.12)',
    // Sleeves fly up, the red lining shows in front.
    furry(
      { length: 11, seed: 4, height: 0.4 },
      round(
        light1,
        11,
        shape(ribbon(points('-44,-66 -92,-60 -128,-100'), [48, 46, 42], 14, true), pelt),
        shape(ribbon(points('44,-66 92,-44 118,-84'), [48, 46, 42], 14, true), pelt),
      ),
      round(
        light1,
        17,
        shape(
          soft('-58,-86! -30,-96 30,-96 58,-86! 66,-20 98,84! 60,104 0,94 -50,108 -94,88! -66,-20'),
          pelt,
        ),
      ),
    ),
    round(
      light1,
      4,
      oval(-130, -104, 13, 20, '#c83a58', 'transform="rotate(-40 -130 -104)"'),
      oval(119, -88, 13, 20, '#c83a58', 'transform="rotate(28 119 -88)"'),
    ),
    round(light1, 8, shape(soft('-12,-84! 12,-84! 20,-20 40,92! 0,88 -34,96! -18,-20'), '#c82c4c')),
    line('M-4-60Q-6 20-14 90M8-60Q12 20 22 88', '#ff9aa8', 2, 'opacity=".6"'),
    furry(
      { length: 10, seed: 9, height: 0.4 },
      round(
        light1,
        8,
        shape(
          soft(
            '-40,-92! -54,-114 -20,-122 0,-108 20,-122 54,-114 40,-92! 28,-46 12,-60 0,-84 -12,-60 -28,-46',
          ),
          '#e0b07c',
        ),
      ),
    ),
  )
  // ---- the assistant: fringe, blue jumper, arms full, one phone under her chin ----
  const cup = (x: number, y: number, turn: number) =>
    group(
      `translate(${x} ${y}) rotate(${turn})`,
      lit(lamp, 1.2, shape('M-13 0L-10 36H10L13 0Z', '#ffffff')),
      shape('M-12 10H12L11 24H-11Z', '#d87c5c'),
      rect(-15, -6, 30, 8, '#f0f0f8', 'rx="3"'),
      line('M-4-12q5 -8 0 -15M4-12q5 -8 0 -15', '#a8b0cc', 2, 'opacity=".7"'),
    )
  const bag = (x: number, c: string, h: number) =>
    lit(
      lamp,
      2,
      shape(
        soft(
          `${x - 26},92! ${x - 8},74 ${x},70 ${x + 8},74 ${x + 26},92! ${x + 30},${92 + h}! ${x - 30},${92 + h}!`,
        ),
        linear(x - 30, 0, x + 30, 0, [0, light(c, 0.35)], [1, dark(c, 0.25)]),
      ),
    ) +
    line(`M${x} 96V${88 + h}`, dark(c, 0.35), 2) +
    line(`M${x} 70q-2 -12 7 -12`, '#6a7090', 3)
  const girl =
    group('translate(0 40)', bag(866, '#3a3458', 210), bag(826, '#d8486a', 196)) +
    figure(776, 560, 448, pose(3, [-40, -140, 1, 0.72], [64, 136, 1, 0.76], [-4, 0], [5, 0], 6), {
      lamp,
      skin: '#f8d0b0',
      top: '#5a9ae0',
      legs: '#4a4a7a',
      waist: 0.84,
      chest:
        shape(soft('-4,-1! 0,2.6 4,-1! 6,3 0,8 -6,3'), '#ffffff') +
        line('M-6 14Q0 16 6 14M-6 20Q0 22 6 20M-6 26Q0 28 6 26', '#3a70b8', 0.7),
      hold: [
        group(
          'translate(-1 2) scale(.24)',
          rect(-34, 0, 68, 9, '#c8a07a', 'rx="3"'),
          cup(-18, -36, -4),
          cup(17, -36, 5),
          cup(0, -74, 2),
        ),
        '',
      ],
      face: face({
        skin: '#f8d0b0',
        hair: '#4a2a2c',
        style: 'long',
        eyes: 'wide',
        mouth: 'shout',
        lips: '#d85a68',
        turn: -0.5,
        gaze: [0.7, 0.5],
        worry: 1,
      }),
    })
  const phone = (x: number, y: number, turn: number) =>
    group(
      `translate(${x} ${y}) rotate(${turn})`,
      lit(
        lamp,
        1.2,
        shape(
          soft('-36,2! -38,-10 -28,-16 -14,-8 14,-8 28,-16 38,-10 36,2! 20,2 14,-2 -14,-2 -20,2'),
          '#2c2444',
        ),
      ),
    )
  const set = (x: number, y: number, c: string) =>
    lit(
      lamp,
      1.4,
      shape(soft(`${x - 32},${y}! ${x - 26},${y - 24} ${x + 26},${y - 24} ${x + 32},${y}!`), c),
    ) +
    many(6, i => rect(x - 12 + (i % 3) * 9, y - 19 + (i > 2 ? 8 : 0), 6, 5, '#ffffff', 'rx="1"')) +
    phone(x, y - 24, 0)
  // ---- the desk: one sheet of glass with green edge ----
  const top: Pt[] = [
    [400, 428],
    [948, 428],
    [1010, 500],
    [352, 500],
  ]
  const desk =
    shape(poly(top), linear(0, 428, 0, 500, [0, '#d8f4f0', 0.82], [1, '#ffffff', 0.66])) +
    shape(
      'M352 500H1010V513H350Z',
      linear(352, 0, 960, 0, [0, '#5ac0a8'], [0.5, '#c8f8e8'], [1, '#3f9a90']),
    ) +
    line('M420 444H700M390 470H600', '#ffffff', 5, 'opacity=".7"') +
    rect(420, 513, 13, 40, '#a8b4d0') +
    rect(900, 513, 13, 40, '#a8b4d0')
  return (
    rect(0, 0, W, 540, linear(0, 0, 0, 540, [0, '#f8f8ff'], [1, '#d0d0e8'])) +
    rect(110, 34, 480, 262, linear(0, 34, 0, 296, [0, '#8ac8f0'], [1, '#f4f4e8'])) +
    city +
    needle +
    many(5, i => rect(106 + i * 120, 30, 8, 270, '#ffffff')) +
    rect(106, 28, 488, 8, '#ffffff') +
    rect(96, 292, 508, 13, '#ffffff') +
    rect(96, 305, 508, 5, '#a8a8cc') +
    cover(628, 52, '#ff8aa0', 0) +
    cover(716, 52, '#8ad0c8', 1) +
    cover(804, 52, '#c8b0f0', 2) +
    rect(0, 420, W, 130, linear(0, 420, 0, 540, [0, '#c4c4e0'], [1, '#8a8ab8'])) +
    many(6, i => shape(`M${140 + i * 120} 420h70l-60 120h-100Z`, '#ffffff', 'opacity=".28"')) +
    glow(340, 160, 320, '#ffffff', 0.7) +
    girl +
    phone(736, 242, 64) +
    desk +
    set(880, 462, red) +
    set(800, 478, '#3a5a9a') +
    line('M850 452q-20 14-44 2t-50 22', '#2c2444', 3) +
    blur(7, shape(ribbon(points('480,462 580,470 680,462'), [10, 26, 10], 12), '#3a3a6a', 'opacity=".4"')) +
    many(5, i => line(`M${520 + i * 40} 226v-${30 + (i % 3) * 16}`, '#a8a8cc', 3, 'opacity=".6"')) +
    coat +
    boss +
    vignette(0.22, '#2c2456')
  )
}
