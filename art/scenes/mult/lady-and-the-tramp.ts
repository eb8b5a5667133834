import { type Lamp, lit } from '../actors.ts'
import { limb } from '../folk.ts'
import { type Glow, haze, round } from '../form.ts'
import {
  blur,
  clip,
  dark,
  glow,
  group,
  H,
  light,
  line,
  linear,
  many,
  oval,
  perspective,
  poly,
  rect,
  shape,
  sky,
  soft,
  stars,
  vignette,
} from '../kit.ts'
import { joints } from '../room.ts'
import { furry } from '../surface.ts'
import { scatter } from '../toon.ts'

/** The candle between them lights both faces from the middle of the picture. */
const candlelight = (from: number, lit = 0.8): Glow => ({
  from,
  sun: '#ffdc98',
  shade: '#2a1440',
  lit,
  dim: 0.8,
})
const flame: Lamp = { from: [0, -1], rim: '#ffe8a8', shade: '#4a1830', edge: 0.8, depth: 0.5 }

/** In a back yard at night two dogs sit at a table with a checked cloth and a candle in a bottle, and each has an end of the same string of spaghetti in its mouth; in the lit door two cooks make music. */
export default function oneString(): string {
  // ---- the yard: brick walls, a lit kitchen door with an accordion and a mandolin ----
  const cook = (x: number, wide: number, tall: number, instrument: string) =>
    group(
      `translate(${x} ${tall})`,
      shape(
        soft(`${-wide},200! ${-wide},70 ${-wide * 0.6},44 0,38 ${wide * 0.6},44 ${wide},70 ${wide},200!`),
        '#8a3f28',
      ),
      oval(0, 16, 17, 20, '#8a3f28'),
      shape(soft('-17,6! -27,-14 -15,-26 0,-22 15,-27 27,-14 17,6!'), '#c8794a'),
      instrument,
    )
  const yard =
    sky([0, '#151b4c'], [0.6, '#2e2c66'], [1, '#1a1440']) +
    stars(7, 110, 130) +
    shape('M-10 70H340V470H-10ZM620 96H970V470H620Z', linear(0, 60, 0, 420, [0, '#3b3566'], [1, '#241a44'])) +
    line(
      joints(-10, 70, 350, 330, 46, 21, 0.5) + joints(620, 96, 340, 320, 46, 21, 0.5),
      '#1d183c',
      2.4,
      'opacity=".7"',
    ) +
    shape('M340 40H620V470H340Z', '#46345e') +
    line(joints(340, 40, 280, 380, 46, 21, 0.5), '#2c2148', 2.4, 'opacity=".7"') +
    // Washing between the houses.
    line('M-10 36Q240 76 340 60M620 74Q800 92 970 40', '#12102c', 2) +
    [60, 104, 150, 720, 770, 860]
      .map((x, i) =>
        shape(
          soft(
            `${x},${i < 3 ? 50 : 80}! ${x + 32},${i < 3 ? 54 : 80}! ${x + 34},${96 + (i % 3) * 12}! ${x - 2},${94 + (i % 2) * 14}!`,
          ),
          ['#565a94', '#6a4a7e', '#4a5a8a'][i % 3]!,
        ),
      )
      .join('') +
    blur(
      1.8,
      rect(366, 66, 228, 380, '#6a2c34', 'rx="10"'),
      rect(376, 76, 208, 370, linear(0, 70, 0, 400, [0, '#ffe4a4'], [1, '#ff9a4a']), 'rx="6"'),
      cook(
        426,
        40,
        130,
        many(6, i => rect(-26 + i * 9, 70 - Math.abs(i - 2.5) * 2, 6, 44, i % 2 ? '#5a2028' : '#ffcf8a')),
      ),
      cook(540, 24, 116, oval(-10, 92, 17, 20, '#5a2028') + line('M-4 84L30 54', '#5a2028', 6)),
    ) +
    glow(480, 200, 300, '#ff9a4a', 0.6)

  // ---- the table: a gingham cloth that runs away from us ----
  const at = perspective(480, 190),
    strip = (x1: number, x2: number, a: number, b: number) =>
      poly([at(x1, 600, a), at(x2, 600, a), at(x2, 600, b), at(x1, 600, b)]),
    rows = [0.9, 1.02, 1.15, 1.3, 1.47, 1.67, 1.89],
    top = strip(-560, 1520, 0.9, 1.89)
  const table =
    shape(top, linear(0, 390, 0, H, [0, '#fff4de'], [1, '#d8a8a0'])) +
    many(26, i => shape(strip(-560 + i * 80, -520 + i * 80, 0.9, 1.89), '#d8243c', 'opacity=".6"')) +
    many(3, i => shape(strip(-560, 1520, rows[i * 2]!, rows[i * 2 + 1]!), '#d8243c', 'opacity=".6"')) +
    clip(top, haze(480, 420, 360, 100, '#ffe6a0', 0.5))

  // ---- the bottle in its straw, covered with old wax ----
  const bottle =
    lit(
      flame,
      3,
      shape(
        soft('-15,0! -17,60 -20,100 -46,130 -56,190 -48,250! 48,250! 56,190 46,130 20,100 17,60 15,0!'),
        '#1f5a48',
      ),
    ) +
    line('M-7 10V84', '#8ad8a8', 4, 'opacity=".6"') +
    round(
      candlelight(270, 0.4),
      6,
      shape(soft('-44,134! 0,126 44,134! 56,190 48,252! -48,252! -56,190'), '#c88a48'),
    ) +
    line(
      'M-50 156Q0 168 50 156M-55 180Q0 192 55 180M-55 204Q0 216 55 204M-52 228Q0 240 52 228',
      '#7a4424',
      3,
    ) +
    many(9, i =>
      line(`M${-36 + i * 9} 132Q${(-36 + i * 9) * 1.4} 190 ${-36 + i * 9} 250`, '#e8b878', 2, 'opacity=".6"'),
    ) +
    lit(
      flame,
      2.4,
      shape(
        soft(
          '-12,-52! 0,-56 12,-52! 14,4 24,16 21,44 14,48 12,24 4,30 3,70 -5,72 -6,28 -13,26 -14,58 -22,56 -22,14 -14,2',
        ),
        '#fff0d8',
      ),
    ) +
    line('M0-54V-64', '#3a2028', 3) +
    glow(0, -82, 150, '#ffb24a', 0.95) +
    shape(soft('0,-116! 11,-90 10,-72 0,-64 -10,-72 -11,-90'), '#ffc04a') +
    shape(soft('0,-98! 5,-84 5,-74 0,-68 -5,-74 -5,-84'), '#fffbe0')

  // ---- heads that look to the right, the tip of the nose at 0, 0 ----
  const nose =
    shape(soft('4,-14 10,-2 2,10 -12,8 -22,-6 -16,-18 -4,-21'), '#2a1828') +
    oval(-4, -13, 6, 3, '#fff', 'opacity=".55"')
  const eye = (iris: string, lid: string) =>
    shape(soft('-14,2 -8,-15 6,-16 13,-2 8,13 -6,14'), '#fffaf0') +
    oval(4, 1, 8.6, 12, iris) +
    oval(6, 2, 5.4, 8.4, '#1c1020') +
    oval(2.6, -4, 3, 3.6, '#ffffff') +
    shape(soft('-16,2! -11,-16 6,-19 15,-3! 2,-8'), lid) +
    line('M-16 2Q0-14 15-3', '#2a1420', 3.4)

  const freckles = (color: string) =>
    oval(-40, 12, 2, 2, color) + oval(-30, 18, 2, 2, color) + oval(-46, 22, 2, 2, color)

  const honey = '#dd9c54',
    chestnut = '#93461f',
    cream = '#f4d2a0'
  const lady =
    round(
      candlelight(-30),
      14,
      shape(soft('-350,270! -338,180 -290,90 -236,20 -150,20 -96,90 -74,170 -66,270!'), honey),
      shape(soft('-150,50 -110,84 -82,160 -72,270! -180,270! -180,140'), cream),
    ) +
    // A collar with a golden tag.
    lit({ ...flame, from: [0.7, -0.7] }, 2, limb('-262,62 -200,100 -122,88', [17, 19, 17], '#4ab0d8')) +
    round(candlelight(-40), 3, shape(soft('-142,100 -124,100 -118,118 -132,134 -148,118'), '#ffc83a')) +
    round(
      candlelight(-30),
      13,
      shape(soft('-110,24 -60,30 -24,30 -18,42 -34,56 -76,62 -120,54'), dark(cream, 0.16)),
      shape(
        soft(
          '-16,-20 -56,-32 -84,-48 -100,-82 -134,-118 -186,-124 -232,-96 -252,-40 -244,20 -200,62 -140,62 -92,44 -50,38 -14,30 0,12 0,-6',
        ),
        honey,
      ),
      shape(soft('-16,-20 -56,-32 -82,-30 -98,0 -84,36 -50,40 -14,30 0,12 0,-6'), cream),
    ) +
    // Ears like long wavy hair.
    round(
      candlelight(-30, 0.6),
      8,
      limb('-196,-78 -236,-20 -240,60 -262,132 -246,176', [40, 62, 50, 34, 8], dark(chestnut, 0.2)),
      limb('-180,-84 -196,-10 -186,70 -206,150 -186,196', [44, 66, 54, 38, 8], chestnut),
      limb('-170,-80 -166,-20 -152,50 -168,122 -146,160', [40, 46, 38, 28, 6], light(chestnut, 0.08)),
    ) +
    line(
      'M-186-70Q-214 0-204 70T-222 160M-176-66Q-186 10-172 70T-190 158M-166-60Q-160 20-150 60',
      dark(chestnut, 0.4),
      2.6,
      'opacity=".6"',
    ) +
    group('translate(-84 -48) rotate(8)', eye('#7a4420', dark(honey, 0.16))) +
    line('M-74-64L-65-77M-69-58L-57-69', '#2a1420', 2.8) +
    line('M-10 26Q-50 46-88 36Q-98 32-100 22', '#6a3420', 3) +
    freckles('#8a5a3a') +
    nose

  const grey = '#a89ca4',
    pale = '#e0d2c8'
  const tramp =
    round(
      candlelight(210),
      14,
      furry(
        { length: 15, seed: 4, height: 0.7 },
        shape(soft('-366,290! -344,180 -290,90 -220,20 -140,20 -86,90 -60,180 -50,290!'), dark(grey, 0.1)),
        shape(soft('-160,60 -104,74 -66,160 -54,290! -190,290! -196,150'), pale),
      ),
    ) +
    round(
      candlelight(210),
      10,
      // Both ears up, the tip of one down.
      shape(soft('-196,-96! -196,-160 -170,-186 -150,-160 -140,-106!'), dark(grey, 0.34)),
      shape(soft('-252,-60! -266,-140 -250,-190 -226,-204 -196,-176 -172,-110!'), dark(grey, 0.12)),
      shape(soft('-250,-190! -230,-212 -196,-200 -160,-150! -196,-160 -226,-166'), grey),
    ) +
    round(
      candlelight(210),
      13,
      furry(
        { length: 11, seed: 2, height: 0.5 },
        shape(soft('-120,26 -60,32 -28,32 -20,46 -40,62 -84,72 -130,66'), dark(pale, 0.2)),
        shape(
          soft(
            '-40,-26 -84,-44 -104,-84 -144,-122 -206,-126 -252,-92 -268,-30 -258,34 -210,80 -146,78 -96,54 -54,42 -14,30',
          ),
          grey,
        ),
      ),
      shape(soft('-16,-20 -60,-32 -92,-28 -106,2 -92,40 -54,44 -14,32 0,12 0,-6'), pale),
      // Whiskers of a man of the world.
      furry(
        { length: 15, seed: 9, height: 0.5 },
        shape(soft('-108,30 -74,44 -34,42 -46,58 -84,84 -128,80 -134,50'), pale),
      ),
    ) +
    group('translate(-92 -46) rotate(8)', eye('#8a5a28', dark(grey, 0.2))) +
    furry(
      { length: 9, seed: 3 },
      shape(soft('-122,-70 -106,-86 -82,-82 -66,-64 -88,-70'), dark(grey, 0.42)),
    ) +
    line('M-10 28Q-50 48-92 40Q-104 36-106 24', '#5a3a44', 3) +
    freckles('#7a6a70') +
    nose

  // ---- the plate between them: a hill of spaghetti with two meatballs ----
  const plate =
    blur(5, oval(480, 478, 176, 24, '#5a1028', 'opacity=".5"')) +
    lit(flame, 2.4, oval(480, 466, 166, 33, '#fffaf0')) +
    oval(480, 462, 128, 22, '#e8d0c0') +
    round(
      candlelight(270, 0.5),
      8,
      shape(soft('368,462 392,428 440,408 480,402 524,408 570,430 592,462 540,476 420,476'), '#f4c868'),
    ) +
    scatter(9, 46, r => {
      const x = 390 + r() * 150,
        y = 418 + r() * 46 + Math.abs(x - 470) * 0.12
      return line(
        `M${x.toFixed()} ${y.toFixed()}q${(16 + r() * 20).toFixed()} ${(-16 + r() * 10).toFixed()} ${(36 + r() * 22).toFixed()} ${(r() * 12 - 2).toFixed()}`,
        r() < 0.5 ? '#fff0b0' : '#d08a3a',
        3,
      )
    }) +
    shape(
      soft('424,428 446,410 480,404 520,410 540,430 520,440 500,434 484,448 462,436 444,444'),
      '#d8382a',
    ) +
    round(
      candlelight(270),
      6,
      oval(452, 414, 23, 20, '#8a4228'),
      oval(506, 412, 25, 22, '#8a4228'),
      oval(480, 398, 22, 19, '#9a4c2c'),
    ) +
    shape(soft('474,384 486,372 498,378 492,388'), '#5ab04a')

  const breadsticks = group(
      'translate(214 486)',
      blur(4, oval(4, 2, 40, 8, '#5a1028', 'opacity=".5"')),
      lit(
        flame,
        1.4,
        ...[-13, -4, 5, 14].map((x, i) =>
          limb(`${x},-16 ${x * 2.4},${-92 - (i % 2) * 14}`, [9, 8], '#f0b468'),
        ),
      ),
      shape('M-25-66H25L20 0Q0 6-20 0Z', '#d8f0ff', 'opacity=".34"'),
      line('M-25-66H25L20 0Q0 6-20 0ZM-17-56L-14-12', '#ffffff', 2, 'opacity=".7"'),
    ),
    cheese = group(
      'translate(752 486)',
      blur(4, oval(0, 4, 60, 9, '#5a1028', 'opacity=".5"')),
      round(candlelight(210), 4, shape('M-52 0L44-34L54 0Z', '#ffd25a')),
      shape('M-52 0H54V14H-52Z', '#e89a30'),
      oval(14, -8, 7, 5, '#d8902a') +
        oval(36, -14, 4, 4, '#d8902a') +
        oval(-6, 8, 6, 4, '#b8701c') +
        oval(34, 7, 5, 3, '#b8701c'),
    )
  const string = 'M424 258C440 300 520 304 536 258'
  return (
    yard +
    group('translate(430 232)', lady) +
    group('translate(532 232) scale(-1 1)', tramp) +
    table +
    group('translate(480 184)', bottle) +
    line(string, '#8a4a20', 8) +
    line(string, '#ffe08a', 5.4) +
    line(string, '#fffbe0', 2) +
    plate +
    // Breadsticks in a glass on one side, cheese on the other.
    breadsticks +
    cheese +
    vignette(0.5, '#0c0824')
  )
}
