import { type Lamp, lit } from '../actors.ts'
import { hand } from '../bodies.ts'
import { limb } from '../folk.ts'
import { type Glow, round } from '../form.ts'
import {
  blur,
  clip,
  cloud,
  dark,
  dice,
  fog,
  glow,
  group,
  H,
  light,
  line,
  linear,
  many,
  oval,
  points,
  radial,
  ribbon,
  shape,
  sky,
  soft,
  stars,
  vignette,
} from '../kit.ts'
import { bareTree } from '../props.ts'
import { fade, sample, scatter, snow, spark } from '../toon.ts'

const moon: Lamp = { from: [0.72, -0.69], rim: '#e4f4ff', shade: '#0a0c30', edge: 1, depth: 0.6 },
  form: Glow = { from: 316, sun: '#e4f4ff', shade: '#0c1038', lit: 0.5, dim: 0.9 }

/** Midnight in a snowed-in wood: a thin pale hand in a black sleeve slips a wedding ring on a twig, but the twig is a hand; behind it a veil with a wreath of dead roses rises out of the ground against the moon, and ravens look on. */
export default function ringOnATwig(): string {
  const raven = (x: number, y: number, s: number, flip = 1) =>
    group(
      `translate(${x} ${y}) scale(${s * flip} ${s})`,
      lit(
        moon,
        1.4,
        shape(soft('-34,16! -14,2 -8,-14 2,-22 14,-20 17,-12! 30,-9! 17,-5 14,6 2,14 -12,14'), '#141632'),
        line('M-2 13L-3 24M5 13L5 24', '#141632', 2.4),
      ),
      oval(11, -14, 2, 2, '#ffd98a'),
    )

  // ---- the bride, half out of the ground: only the veil is quite clear ----
  const rose = (x: number, y: number, s: number, c: string) =>
    oval(x, y, s, s, c) +
    line(
      `M${x - s * 0.5} ${y}a${s * 0.5} ${s * 0.5} 0 1 1 ${s * 0.7} ${s * 0.4}M${x - s * 0.8} ${y + s * 0.3}q${s * 0.7} ${s * 0.7} ${s * 1.4} 0`,
      dark(c, 0.5),
      s * 0.16,
    )
  const skin = '#8fbcd8',
    veil = soft(
      '-52,-64! -40,-104 0,-122 44,-106 62,-62! 84,0 132,-26 190,-96 224,-86! 196,-20 168,10 188,40! 130,60 118,112! 86,92 64,160! 30,140 0,166 -34,142 -66,164! -92,96 -74,0',
    )
  const bride = group(
    'translate(748 262) scale(1.08)',
    shape(soft('-44,-70 0,-100 44,-70 56,0 46,90 0,110 -48,90 -58,0'), '#26386a'),
    round(
      form,
      5,
      limb('0,0 0,40', [20, 22], skin),
      limb('-44,52 -66,104 -46,160', [22, 17, 12], skin),
      limb('44,52 66,104 60,160', [22, 17, 12], skin),
      shape(soft('-50,44 -20,34 20,34 50,44 46,70 -46,70'), skin),
    ),
    lit(
      moon,
      2,
      shape(
        soft('-42,66! -20,58 0,70! 20,58 42,66! 34,120 44,180! -44,180! -34,120'),
        linear(-40, 0, 44, 0, [0, '#8a9ac8'], [1, '#f0f6ff']),
      ),
    ),
    line('M0 72V170M-24 66L-20 170M24 66L20 170', '#5a6aa0', 2, 'opacity=".6"'),
    round(form, 5, shape(soft('0,-92 36,-78 44,-42 32,-6 0,14 -32,-6 -44,-42 -36,-78'), '#a8d0e8')),
    // Eyes closed under long lashes; a smile.
    line('M-32-38Q-20-26-8-38M8-38Q20-26 32-38', '#1a2050', 3.4),
    line('M-30-34l-5 6M-20-30v7M-11-34l4 6M30-34l5 6M20-30v7M11-34l-4 6', '#1a2050', 2),
    line('M-10-8Q0 0 10-8', '#6a3a6a', 3.4),
    shape(soft('-46,-40! -46,-84 -10,-108 30,-100 50,-60 48,-34! 36,-66 4,-84 -22,-72 -38,-56'), '#2e4478'),
    fade(
      0.62,
      shape(
        veil,
        linear(-80, 0, 210, -60, [0, '#a8b8e8', 0.75], [0.5, '#eaf4ff', 0.85], [1, '#ffffff', 0.55]),
      ),
    ),
    line(
      'M-44-80Q-70 20-62 156M-20-108Q-36 20-30 138M18-112Q40 10 34 138M44-90Q80 40 114 104M54-70Q110 34 184 36M58-74Q130 10 220-84',
      '#ffffff',
      2,
      'opacity=".55"',
    ),
    line(veil, '#ffffff', 1.6, 'opacity=".7"'),
    many(9, i => {
      const a = Math.PI * (1.06 + i * 0.11)
      return rose(
        Math.cos(a) * 50 + 2,
        Math.sin(a) * 40 - 66,
        12 + (i % 2) * 3,
        ['#8a5a8a', '#6a7ab0', '#a8788a'][i % 3]!,
      )
    }),
    line('M-50-72l-14 4M54-72l14 2M-30-106l-6-12M34-106l8-12', '#4a4a7a', 3),
  )

  // ---- the hand of twigs: knuckles are knots, nails are buds, snow lies on it ----
  const wood = '#8a7a8c'
  const branch = (at: string, w: number[], seed: number) => {
    const way = sample(points(at), 12),
      q = dice(seed)
    return (
      lit(
        moon,
        2.6,
        shape(ribbon(points(at), w, 26, true), linear(430, 0, 680, 0, [0, '#5c4e6e'], [1, wood])),
        ...[3, 7].map(i => oval(way[i]![0], way[i]![1], w[1]! * 0.62, w[1]! * 0.56, wood)),
      ) +
      line(
        `M${way
          .slice(1, -1)
          .map(([x, y], i) => `${(x + Math.sin(i * 2) * 2).toFixed(0)} ${y.toFixed(0)}`)
          .join('L')}`,
        '#3a2f54',
        2,
        'opacity=".6"',
      ) +
      many(2, () => {
        const [x, y] = way[3 + Math.floor(q() * 7)]!
        return line(
          `M${x.toFixed(0)} ${y.toFixed(0)}l${(q() * 30 - 6).toFixed(0)} ${(-10 - q() * 14).toFixed(0)}`,
          '#6a5c7a',
          4,
        )
      })
    )
  }
  const twig =
      branch('596,560 580,470 560,400 560,340', [50, 44, 40, 56], 1) +
      branch('588,372 640,346 668,300 672,262', [30, 23, 17, 7], 2) +
      branch('582,340 618,270 622,200 644,146', [28, 22, 16, 6], 3) +
      branch('562,330 574,244 558,176 566,112', [29, 23, 17, 6], 4) +
      branch('544,352 494,350 456,372 438,408', [26, 20, 15, 6], 6) +
      lit(moon, 2.6, shape(soft('528,352 544,316 576,310 604,330 606,372 588,402 556,404 536,384'), wood)) +
      line(
        'M552 396Q548 360 558 330M578 398Q590 366 580 332M540 366Q566 380 600 362',
        '#3a2f54',
        2.4,
        'opacity=".6"',
      ) +
      branch('548,334 516,280 470,254 404,246', [28, 23, 18, 9], 5),
    frost = shape(
      soft('476,250! 500,256 520,274 536,300! 510,280 490,266') +
        soft('540,318! 560,306 588,312 604,330! 576,320'),
      '#f4faff',
    )
  const ring =
    glow(452, 250, 120, '#ffc84a', 0.85) +
    line('M448 264A8 17 -10 0 1 452 236', '#8a4a1a', 9) +
    `<ellipse cx="453" cy="250" rx="8" ry="17" fill="none" stroke="#ffcf4a" stroke-width="7" transform="rotate(-4 453 250)"/>` +
    line('M459 238Q463 250 459 262', '#fff8d0', 2.6) +
    spark(457, 232, 20, '#fffbe0')

  // ---- the groom: a thin wrist, far too much cuff, trembling fingers ----
  const pale = '#d4d4ec',
    groom =
      group(
        'translate(262 292) rotate(-12) scale(1.52 1.3)',
        hand(moon, pale, {
          fingers: [
            [-12, 12, 1.14],
            [-2, 22, 1.12],
            [8, 26, 1.04],
            [20, 26, 1],
          ],
          thumb: [-40, 26, 1.12],
        }),
      ) +
      lit(
        moon,
        3,
        shape(
          soft('206,246! 270,248 276,290 270,332! 196,352!'),
          linear(0, 246, 0, 350, [0, '#ffffff'], [1, '#8a9acc']),
        ),
        shape(
          soft('-40,356! 60,296 150,252 216,234! 232,290 222,364! 120,420 20,480 -40,520!'),
          linear(0, 240, 0, 470, [0, '#2a2a56'], [1, '#0e0e2a']),
        ),
      ) +
      many(2, i => oval(206 - i * 4, 322 - i * 26, 6, 6, '#c8d4f4')) +
      line('M90 300Q130 350 126 404M150 270Q180 320 172 380', '#4a4a86', 3, 'opacity=".6"') +
      // He shakes.
      line(
        'M300 212q-8 10-2 22M282 206q-9 12-3 26M330 352q10 6 20 2M336 366q12 7 26 1',
        '#dff0ff',
        3,
        'opacity=".7"',
      )

  const mound = (d: string, y: number, a: string, b: string) =>
    lit({ ...moon, depth: 0.3 }, 3, shape(soft(d), linear(0, y, 0, H, [0, a], [1, b])))
  return (
    sky([0, '#0c0f3a'], [0.4, '#243a7c'], [0.75, '#7a9ad0'], [1, '#a8c0e8']) +
    stars(13, 150, 300) +
    glow(774, 178, 420, '#bfe0ff', 0.8) +
    oval(774, 178, 138, 138, radial(740, 140, 200, [0, '#ffffff'], [0.7, '#dcecff'], [1, '#a8c4ee'])) +
    oval(830, 130, 20, 16, '#b8d0f0', 'opacity=".6"') +
    oval(700, 230, 26, 18, '#b8d0f0', 'opacity=".5"') +
    cloud(560, 300, 260, '#8aa4d8', '#4a62a8', 7, 0.7) +
    // A church and a crooked bridge far off.
    shape(
      'M214 372V300H228L240 236L252 300H266V372ZM140 372Q190 330 214 372ZM266 372V330H330V372Z',
      '#3a5090',
    ) +
    line('M240 236V222M234 227H246', '#3a5090', 3) +
    [
      [286, 346],
      [306, 346],
    ]
      .map(([x, y]) => shape(`M${x} ${y}h8v12h-8Z`, '#ffd98a'))
      .join('') +
    fog(372, 60, '#a8c4f0', 0.5) +
    many(8, i =>
      bareTree(30 + i * 132, 410, 210 + (i % 3) * 30, 12, '#4a62a4', i + 3, (i % 2 ? 1 : -1) * 0.06),
    ) +
    mound('-20,400! 160,376 340,396 520,380 700,396 980,372! 980,560! -20,560!', 376, '#c4d8f6', '#6a86c8') +
    bareTree(70, 470, 470, 36, '#141640', 5, 0.08) +
    bareTree(922, 476, 500, 40, '#141640', 9, -0.1) +
    raven(180, 170, 1.1) +
    raven(106, 112, 0.8) +
    raven(846, 100, 0.9, -1) +
    // The snow breaks open round her waist.
    bride +
    mound(
      '560,470! 620,430 676,424 700,438! 748,428 790,440! 830,420 900,434 980,424! 980,560! 560,560!',
      420,
      '#dfeaff',
      '#7a94d4',
    ) +
    scatter(4, 18, q =>
      shape(
        `M${660 + q() * 180} ${410 + q() * 30}l${6 + q() * 12} ${-8 - q() * 8}l${4 + q() * 8} ${10 + q() * 6}Z`,
        q() < 0.5 ? '#f0f6ff' : '#a8bcea',
      ),
    ) +
    mound('-20,480! 160,466 340,492 520,478 700,500 980,476! 980,560! -20,560!', 466, '#e8f0ff', '#6f88cc') +
    blur(8, oval(520, 512, 130, 12, '#1a2466', 'opacity=".55"')) +
    twig +
    frost +
    clip(
      'M440 470H760V560H440Z',
      mound('500,540! 540,506 590,496 640,508 690,540! 690,580! 500,580!', 496, '#f6faff', '#8aa0dc'),
    ) +
    groom +
    ring +
    snow(5, 150, 0.85) +
    line(
      'M70 520q40-10 80 0M300 530q50-9 100 1M790 516q40-8 90 2',
      light('#8aa0dc', 0.5),
      3,
      'opacity=".6"',
    ) +
    vignette(0.5, '#060824')
  )
}
