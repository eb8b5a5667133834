import { grip } from '../bodies.ts'
import { limb } from '../folk.ts'
import { type Glow, round } from '../form.ts'
import { tresses, visage } from '../hair.ts'
import {
  blur,
  cloud,
  glow,
  group,
  H,
  line,
  linear,
  many,
  oval,
  points,
  radial,
  rect,
  ribbon,
  shape,
  soft,
  vignette,
  W,
} from '../kit.ts'
import { scatter, spark } from '../toon.ts'

const wand: Glow = { from: 335, sun: '#fff2b0', shade: '#7a1a6a', lit: 0.75, dim: 0.7 },
  gold = '#ffc93a'
const sickle = 'M-46-34A58 58 0 1 0 46-34A46 46 0 1 1-46-34Z'

/** A girl with two buns, two endless fair tails of hair and a sailor collar raises a wand with a golden crescent, whose light falls on her face; a black cat with the same mark on its brow looks up at it. */
export default function crescentWand(): string {
  // ---- a sky of light, ribbons and petals ----
  const back =
    rect(
      0,
      0,
      W,
      H,
      radial(650, 170, 760, [0, '#ffd0c0'], [0.2, '#ff7ab0'], [0.5, '#c83a9a'], [1, '#4a1f8a']),
    ) +
    many(18, i => {
      const a = i * 0.349
      return shape(
        `M650 170L${650 + Math.cos(a - 0.06) * 900} ${170 + Math.sin(a - 0.06) * 900}L${650 + Math.cos(a + 0.06) * 900} ${170 + Math.sin(a + 0.06) * 900}Z`,
        radial(650, 170, 800, [0.1, '#ffe0d0', 0.34], [0.8, '#ff9ac8', 0]),
      )
    }) +
    cloud(140, 566, 460, '#ffb0d0', '#b84aa8', 4) +
    cloud(620, 590, 560, '#ffc0d4', '#c052a8', 8) +
    cloud(900, 580, 460, '#ffb0d0', '#a845a8', 6)
  const band = (at: string, widths: number[], color: string) =>
    blur(
      5,
      shape(
        ribbon(
          points(at),
          widths.map(w => w * 1.5),
          50,
        ),
        color,
        'opacity=".5"',
      ),
    ) +
    shape(ribbon(points(at), widths, 50), color) +
    shape(
      ribbon(
        points(at),
        widths.map(w => w * 0.25),
        50,
      ),
      '#ffffff',
    )

  // ---- her head, drawn in the measure of `visage` ----
  const bun = (x: number, y: number, r: number) =>
    round(wand, 9, oval(x, y, r, r * 0.94, gold)) +
    line(
      `M${x - r * 0.6} ${y + r * 0.2}A${r * 0.62} ${r * 0.6} 0 1 1 ${x + r * 0.3} ${y + r * 0.5}M${x - r * 0.2} ${y + r * 0.1}A${r * 0.26} ${r * 0.26} 0 1 1 ${x + r * 0.2} ${y + r * 0.1}`,
      '#d8801f',
      2.2,
    )
  const gem = (x: number, y: number, r: number) =>
    oval(x, y, r + 2, r + 2, '#ffe9a0') +
    oval(
      x,
      y,
      r,
      r,
      radial(x - r * 0.3, y - r * 0.4, r * 1.4, [0, '#ffc0b0'], [0.4, '#f03a4a'], [1, '#9a0f3a']),
    )
  const head = group(
    'translate(392 238) scale(1.95)',
    bun(18, -74, 19),
    visage({ ...wand, sun: '#ffe0a0', shade: '#6a1f7a', lit: 1 }, 'woman', {
      skin: '#c8648a',
      hair: '#8a3a5a',
      lips: '#e04a72',
      eyes: 'closed',
    }),
    // Tiara and earring.
    line('M-20-36Q14-30 35-32', '#ffd84a', 6),
    line('M-20-38Q14-32 35-34', '#fff8c0', 1.6),
    gem(29, -32, 4.4),
    group('translate(-2 52) scale(.13)', shape(sickle, '#ffe27a')),
    round(
      wand,
      7,
      shape(
        soft(
          '38,-28! 30,-24 22,-34! 16,-22 6,-18! 8,-34 -2,-40! -6,-20 4,-10 3,16 -6,46! -14,36 -24,52! -48,30 -56,-8 -50,-46 -24,-68 10,-68 32,-52',
        ),
        gold,
      ),
    ),
    line(
      'M30-50Q0-60-30-42M26-44Q6-52-12-42M-40-30Q-46 0-34 26M-26-30Q-30 0-22 26',
      '#e08a1f',
      1.8,
      'opacity=".8"',
    ),
    line('M16-60Q-10-64-30-52', '#fff6c0', 3.4, 'opacity=".8"'),
  )
  const nearBun = group('translate(392 238) scale(1.95)', bun(-30, -72, 23), gem(-9, -62, 7))
  const tail = (guides: string[], seed: number) =>
    tresses(gold, guides, {
      seed,
      count: 70,
      width: 13,
      sheen: 0.3,
      sun: '#fff6c8',
      deep: '#b0481f',
      stray: 8,
      cut: 0.15,
    })

  // ---- sailor collar, bow, gloves ----
  const collar = soft(
    '262,430! 300,400 352,392 410,398 452,412! 470,452 430,520 380,580! 200,580! 190,500 226,452',
  )
  const dress =
    round(wand, 16, shape(soft('190,600! 196,500 250,430 350,404 440,424 486,480 494,600!'), '#fffaff')) +
    round(wand, 10, shape(collar, '#2f5ad8')) +
    line('M250 448Q226 490 224 580M444 424Q452 460 408 530', '#ffffff', 4) +
    line('M262 446Q240 490 238 580M432 426Q438 460 394 530', '#ffffff', 2.6) +
    shape(soft('330,402! 366,410 410,400! 404,450 374,500! 344,450'), '#fffaff')
  const bow = round(
      { ...wand, shade: '#7a0a3a' },
      8,
      shape(soft('374,500! 330,452 276,450 270,500 290,540 340,530!'), '#f03a56'),
      shape(soft('374,500! 420,460 470,464 474,508 452,544 404,530!'), '#f03a56'),
    ),
    brooch =
      oval(374, 506, 30, 30, '#ffd84a') +
      oval(374, 506, 24, 24, radial(366, 494, 34, [0, '#fff0f4'], [0.5, '#ff7aa8'], [1, '#c82a6a'])) +
      group('translate(374 504) scale(.34)', shape(sickle, '#ffe89a'))
  const arm =
    round(wand, 10, limb('470,570 524,490 554,406', [66, 60, 46], '#fffaff')) +
    round(wand, 7, limb('470,572 506,524', [84, 74], '#fffaff')) +
    [0, 1, 2]
      .map(i =>
        round(
          wand,
          4,
          limb(`${546 + i * 10},${530 - i * 15} ${490 + i * 9},${496 - i * 16}`, [15, 15], '#f04a60'),
        ),
      )
      .join('')
  const stick = group(
    'rotate(8)',
    round(wand, 4, rect(-9, -104, 18, 240, '#ff8ab8', 'rx="9"')),
    line('M-3-90V124', '#ffe0f0', 3),
    [-70, 72].map(y => rect(-12, y, 24, 8, '#ffd84a', 'rx="4"')).join(''),
  )
  const moon = group(
    'translate(652 170) rotate(8) scale(1.5)',
    glow(0, 0, 180, '#fff0a0', 0.95),
    round({ from: 250, sun: '#ffffff', shade: '#e0701f', lit: 0.9, dim: 0.7 }, 7, shape(sickle, '#ffd02e')),
    line('M-50-8A52 52 0 0 0 10 43', '#fffbe0', 4),
    gem(0, 37, 9),
  )
  const cat = group(
    'translate(806 440)',
    round(
      { ...wand, from: 215, sun: '#ff9ad0', shade: '#100828' },
      12,
      shape(soft('-60,140! -56,60 -40,10 0,-10 50,10 74,70 78,140!'), '#2a1c50'),
    ),
    round(
      { ...wand, from: 215, sun: '#ff9ad0', shade: '#100828' },
      11,
      shape(
        soft('-66,-40 -70,-72 -76,-122! -44,-100 -20,-92 4,-96 34,-122! 34,-72 36,-40 20,-8 -16,6 -50,-8'),
        '#2a1c50',
      ),
    ),
    shape(soft('-66,-74! -66,-104 -44,-92!'), '#d86aa8'),
    shape(soft('26,-80! 26,-104 6,-92!'), '#d86aa8'),
    group('translate(-22 -72) rotate(-6) scale(.24)', shape(sickle, '#ffd84a')),
    [-46, 2]
      .map(
        x =>
          oval(x, -40, 14, 17, '#ff5a6a') +
          oval(x - 3, -43, 6, 12, '#2a0a30') +
          oval(x - 7, -48, 4, 5, '#ffffff'),
      )
      .join(''),
    shape(soft('-30,-20! -18,-20! -24,-13'), '#ff9ab8'),
    line('M-24-13Q-32-2-40-10M-24-13Q-16-2-8-10', '#ff9ab8', 2.4),
    line('M-58-16L-92-22M-58-10L-90-4M12-16L46-22M12-10L44-4', '#e8c8f0', 1.8),
  )
  const petal = (x: number, y: number, k: number, t: number) =>
    group(
      `translate(${x} ${y}) rotate(${t}) scale(${k})`,
      shape(soft('0,-12! 10,-6 8,8 0,13 -8,8 -10,-6'), linear(0, -12, 0, 13, [0, '#ff4a6a'], [1, '#b80f3f'])),
    )
  return (
    back +
    tail(['402,90 500,6 640,-10 780,30 960,-20', '410,112 520,50 660,60 800,110 960,84'], 3) +
    band('-20,420 180,330 420,420 620,520 830,440 980,250', [14, 20, 22, 18, 14, 8], '#ff9ad0') +
    head +
    line('M328 386Q368 400 408 384', '#e0304a', 11) +
    dress +
    tail(['322,70 200,20 90,80 30,220 -10,420', '350,112 250,120 200,220 170,340 90,520'], 7) +
    nearBun +
    bow +
    brooch +
    arm +
    group(
      'translate(626 352) scale(-1.05 1.05)',
      grip(wand, '#fffaff', group('scale(-1 1)', stick), '#ffffff'),
    ) +
    moon +
    cat +
    [
      [72, 44, 1, 20],
      [246, 34, 1.2, 80],
      [506, 40, 0.8, 140],
      [866, 150, 1.2, 60],
      [920, 250, 0.8, 10],
      [560, 300, 0.7, 200],
      [720, 400, 1, 100],
      [190, 420, 1.1, 40],
      [700, 500, 1.3, 160],
      [60, 500, 0.9, 70],
    ]
      .map(([x, y, k, t]) => petal(x!, y!, k!, t!))
      .join('') +
    scatter(9, 50, r =>
      spark(600 + (r() + r() - 1) * 420, 200 + (r() + r() - 1) * 240, 3 + r() * 9, '#fffbe0'),
    ) +
    vignette(0.4, '#2a0a5a')
  )
}
