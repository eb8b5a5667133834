import { type Lamp, lit } from '../actors.ts'
import { ringlet } from '../elements.ts'
import { limb } from '../folk.ts'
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
  oval,
  type Pt,
  points,
  radial,
  rect,
  ribbon,
  shape,
  soft,
  vignette,
} from '../kit.ts'
import { blades, scatter } from '../toon.ts'

const sunny: Lamp = { from: [-0.6, -0.8], rim: '#fffde0', shade: '#5a2a3a', edge: 1, depth: 0.4 }
const honey = '#ffc22e',
  stripe = '#3a2430'

/** A drop of dew that hangs or lies. */
const dew = (x: number, y: number, s: number) =>
  oval(
    x,
    y,
    s,
    s * 1.08,
    radial(x, y + s * 0.4, s * 1.3, [0, '#ffffff', 0.75], [0.6, '#d8f4d0', 0.45], [1, '#4a8a4a', 0.6]),
  ) + oval(x - s * 0.35, y - s * 0.4, s * 0.26, s * 0.2, '#ffffff')
/** A transparent wing from its root to the right, `len` long. */
const wing = (len: number) =>
  shape(
    soft(
      `0,0! ${len * 0.4},${-len * 0.3} ${len * 0.86},${-len * 0.26} ${len},0 ${len * 0.8},${len * 0.2} ${len * 0.36},${len * 0.16}`,
    ),
    '#e8f8ff',
    'opacity=".62"',
  ) +
  line(
    `M0 0Q${len * 0.4} ${-len * 0.16} ${len * 0.88} ${-len * 0.12}M0 0Q${len * 0.44} 0 ${len * 0.94} ${len * 0.02}M${len * 0.4} ${-len * 0.1}L${len * 0.5} ${len * 0.02}`,
    '#ffffff',
    2.4,
  )
/** A big soft leaf with ribs along a way. */
const leaf = (way: string, widths: number[], tone: string) => {
  const pts = points(way),
    d = ribbon(pts, widths, 30)
  return (
    lit(sunny, 3, shape(d, tone)) +
    clip(
      d,
      many(16, i => {
        const t = (i + 1) / 17,
          k = t * (pts.length - 1),
          a = pts[Math.floor(k)]!,
          b = pts[Math.min(pts.length - 1, Math.floor(k) + 1)]!,
          u = k % 1,
          [x, y] = [a[0] + (b[0] - a[0]) * u, a[1] + (b[1] - a[1]) * u]
        return line(`M${x} ${y}q40-20 86-90M${x} ${y}q50 20 110 76`, light(tone, 0.3), 2.6, 'opacity=".5"')
      }),
    ) +
    shape(ribbon(pts, [0, 7, 7, 5, 0], 30), light(tone, 0.42))
  )
}

/** Morning in the meadow, an inch above the ground: a bee with a mop of blond curls peeks over the edge of a leaf and tickles her fat friend with a blade of grass; he sleeps on in a red tulip. On a stalk a green grasshopper in a top hat lifts a finger for silence. */
export default function tickledInTheTulip(): string {
  const r = dice(14),
    skin = '#ffd9a0'

  // ---- the bee with the curls: hair, big eyes and fingers above the leaf, her striped back behind ----
  const curls = ['#ffdc5a', '#f8c83a', '#ffe88a', '#eab22c']
  const mop = many(56, i => {
    const a = Math.PI * (1.12 - ((i % 19) / 18) * 1.24),
      q = 1 - Math.floor(i / 19) * 0.3,
      [x, y] = [Math.cos(a) * 54 * q, -Math.sin(a) * 44 * q - 26],
      l = 34 + r() * 22,
      way: Pt[] = [
        [x, y],
        [x + Math.cos(a) * l * 0.7, y - Math.sin(a) * l * 0.6 - 4],
        [x + Math.cos(a) * l * 1.1 + (r() - 0.5) * 12, y - Math.sin(a) * l * 0.5 + 16],
      ]
    return ringlet(way, [14, 24, 16], curls[Math.floor(r() * 4)]!, r())
  })
  const feeler = (s: number) =>
    lit(
      sunny,
      1.4,
      line(`M${s * 20}-88Q${s * 26}-130 ${s * 58}-146`, stripe, 5.4),
      oval(s * 62, -149, 10, 10, stripe),
    )
  const maya =
    group('translate(-70 -62) rotate(-152)', wing(150)) +
    group('translate(-60 -80) rotate(-118)', wing(140)) +
    round(
      { from: 230, sun: '#fff6c0', shade: '#6a2430', lit: 0.6, dim: 0.7 },
      12,
      shape(soft('-20,-10 -30,-90 -84,-132 -150,-120 -178,-70 -160,-16 -100,20 -40,30'), honey),
      clip(
        soft('-20,-10 -30,-90 -84,-132 -150,-120 -178,-70 -160,-16 -100,20 -40,30'),
        line('M-56-130Q-20-60-60 40M-110-140Q-70-60-112 40M-158-130Q-126-60-160 30', stripe, 21),
      ),
    ) +
    feeler(-1) +
    feeler(1) +
    lit(sunny, 2, mop) +
    lit(
      sunny,
      2,
      shape(
        soft('0,-66 44,-56 66,-20 62,14 38,40 0,48 -38,40 -62,14 -66,-20 -44,-56'),
        radial(-14, -14, 90, [0, '#fff0c8'], [0.6, skin], [1, '#e89a6a']),
      ),
    ) +
    many(2, i => {
      const x = i ? 29 : -23
      return (
        oval(x, -6, 17, 22, '#ffffff') +
        oval(x + 6, -1, 9.6, 14, '#3a6a3a') +
        oval(x + 7, 0, 5.4, 9, '#1a1420') +
        oval(x + 3, -7, 3.6, 4.6, '#ffffff') +
        line(`M${x - 17}-10Q${x}-34 ${x + 17}-10`, '#5a2a24', 3.4) +
        line(`M${x - 12}-38Q${x}-46 ${x + 12}-38`, '#b87a24', 4)
      )
    }) +
    oval(-42, 22, 11, 7, '#ff8a6a', 'opacity=".55"') +
    oval(48, 22, 11, 7, '#ff8a6a', 'opacity=".55"') +
    oval(4, 17, 5, 3.6, '#e8905a') +
    many(9, i =>
      ringlet(
        [
          [-44 + i * 11, -58 - Math.sin((i / 8) * 3.14) * 10],
          [-50 + i * 12, -44 - Math.sin((i / 8) * 3.14) * 10],
          [-48 + i * 12, -34 - Math.sin((i / 8) * 3.14) * 8],
        ],
        [16, 20, 12],
        curls[i % 4]!,
        r(),
      ),
    )
  const fingers = (x: number, y: number) =>
    lit(
      sunny,
      1.6,
      ...[0, 1, 2].map(i => limb(`${x + i * 12},${y} ${x + 1 + i * 12},${y + 15}`, [12, 11], stripe)),
    )

  // ---- the sleeper: head on the petal, an arm over the edge, the rest of him is stomach ----
  const sleeper =
    round(
      { from: 230, sun: '#fff6c0', shade: '#6a2430', lit: 0.6, dim: 0.7 },
      14,
      shape(soft('20,-60 70,-110 140,-112 190,-66 196,0 150,50 70,50 20,10'), honey),
      clip(
        soft('20,-60 70,-110 140,-112 190,-66 196,0 150,50 70,50 20,10'),
        line('M70-120Q40-40 80 60M122-124Q100-40 130 60M174-110Q160-40 178 50', stripe, 20),
      ),
    ) +
    group('translate(110 -104) rotate(-40)', wing(104)) +
    group('translate(120 -104) rotate(-72)', wing(92)) +
    lit(
      sunny,
      1.4,
      line('M-18-66Q-30-104-62-106M10-70Q10-108-14-124', stripe, 5),
      oval(-66, -106, 9, 9, stripe),
      oval(-18, -127, 9, 9, stripe),
    ) +
    lit(
      sunny,
      2,
      shape(
        soft('0,-72 44,-60 62,-24 58,16 30,42 -8,46 -44,32 -62,0 -52,-44 -26,-66'),
        radial(-14, -20, 90, [0, '#fff0c8'], [0.6, skin], [1, '#e89a6a']),
      ),
    ) +
    lit(
      sunny,
      1.6,
      shape(
        soft('-50,-42! -44,-72 -10,-86 30,-78 52,-50! 30,-58 16,-50! 4,-62 -12,-52! -26,-60 -36,-46!'),
        '#e8a83a',
      ),
    ) +
    line('M-40-8Q-28 2-16-6M8-8Q20 2 32-8', '#5a2a24', 4) +
    oval(-4, 8, 8, 6, '#f08a5a') +
    oval(-40, 12, 10, 7, '#ff8a6a', 'opacity=".6"') +
    oval(36, 12, 10, 7, '#ff8a6a', 'opacity=".6"') +
    shape(soft('-14,24! 0,20 12,24! 8,36 -8,36'), '#a83a3a')

  const red = '#e83a4a',
    petal = (d: string, tone: string) =>
      lit(
        sunny,
        3,
        shape(soft(d), linear(0, 150, 0, 470, [0, light(tone, 0.28)], [0.5, tone], [1, dark(tone, 0.3)])),
      )
  const veins = (d: string) => line(d, '#ffb0a0', 2.6, 'opacity=".45"')

  // ---- the grasshopper on his stalk ----
  const green = '#7ac03f',
    bent = (d: string, w: number[], c = green) => lit(sunny, 1.6, limb(d, w, c))
  const hopper =
    bent('14,40 66,-40 78,66', [22, 12, 5], dark(green, 0.2)) +
    bent('0,30 -22,66 -6,92', [9, 7, 5], dark(green, 0.2)) +
    lit(
      sunny,
      2,
      shape(
        soft('-24,-54! 6,-62 28,-30 44,30 50,104 40,140! 16,110 -8,60 -24,0'),
        linear(-20, -50, 50, 120, [0, '#c8e87a'], [0.5, green], [1, '#3f7a34']),
      ),
    ) +
    line(
      'M-14 0Q4 10 28-6M-8 26Q12 34 38 18M2 50Q20 56 46 44M12 76Q28 80 50 72',
      dark(green, 0.35),
      2.4,
      'opacity=".6"',
    ) +
    bent('-4,30 54,-60 48,84', [28, 14, 6]) +
    bent('-18,-30 -50,-6 -44,-56', [11, 8, 6]) +
    line('M-44-58L-46-78', green, 6) +
    shape(soft('-26,-60! 0,-50 22,-64! 26,-48 0,-38 -24,-46'), '#c83a4a') +
    lit(sunny, 2, shape(soft('-50,-84 -40,-116 -6,-124 24,-110 28,-80 8,-60 -26,-58'), '#a0d858')) +
    oval(-32, -98, 12, 15, '#fffff0') +
    oval(-2, -100, 13, 16, '#fffff0') +
    oval(-36, -97, 5, 7, '#1a1420') +
    oval(-8, -98, 5, 7, '#1a1420') +
    line('M-40-72Q-26-64-12-72', '#2f5a2a', 3) +
    line('M-28-118Q-60-150-92-146M4-120Q0-160-30-184', dark(green, 0.3), 3) +
    group(
      'translate(-4 -116) rotate(8)',
      lit(
        sunny,
        1.8,
        shape(soft('-28,0! -32,-62! 0,-70 32,-62! 28,0!'), '#3a2a4a'),
        shape(soft('-48,4 -20,-6 20,-6 48,4 20,12 -20,12'), '#3a2a4a'),
      ),
      line('M-28-10Q0-2 28-10', '#e8483f', 9),
    )

  return (
    rect(
      0,
      0,
      960,
      540,
      linear(0, 0, 700, 540, [0, '#fff8b0'], [0.35, '#d8ec7a'], [0.7, '#7ac06a'], [1, '#3f8a6a']),
    ) +
    glow(120, 40, 460, '#ffffff', 0.8) +
    blur(
      7,
      ...Array.from({ length: 34 }, () => {
        const s = 14 + r() * 46
        return oval(
          r() * 960,
          r() * 520,
          s,
          s,
          ['#ffffff', '#fff4a0', '#ff9ab0', '#c8f07a', '#ffc86a'][Math.floor(r() * 5)]!,
          `opacity="${(0.2 + r() * 0.35).toFixed(2)}"`,
        )
      }),
    ) +
    blur(
      5,
      blades(
        '#6aa84a',
        [80, 560, 30, 60, 26],
        [250, 560, 300, 20, 24],
        [470, 560, 440, 90, 22],
        [700, 560, 760, -10, 26],
        [930, 560, 880, 60, 30],
      ),
      many(3, i =>
        oval([430, 130, 940][i]!, [104, 90, 90][i]!, 34, 40, ['#ff7a9a', '#ffd04a', '#ff9a6a'][i]!),
      ),
    ) +
    // Stalk and far petals.
    lit(sunny, 2.4, limb('606,470 600,520 612,580', [30, 26, 26], '#5a9a3f')) +
    petal('470,440! 440,330 452,220 500,140! 560,210 590,320 600,460!', dark(red, 0.22)) +
    petal('600,460! 620,300 650,200 700,150! 760,210 790,330 740,450!', dark(red, 0.22)) +
    petal('530,450! 520,300 560,180 608,128! 668,190 690,310 670,450!', dark(red, 0.1)) +
    veins('M604 150Q590 300 600 420M560 220Q556 320 576 420M650 220Q650 320 634 420') +
    group('translate(548 272) rotate(-7)', sleeper) +
    petal(
      '604,486! 520,476 458,420 436,320! 500,318 560,336 606,380! 660,336 730,320 786,312! 772,410 710,476',
      red,
    ) +
    veins(
      'M604 470Q560 400 470 336M604 470Q600 420 606 392M604 470Q660 400 756 334M604 474Q530 440 452 360M604 474Q690 440 776 350',
    ) +
    // An arm over the edge.
    lit(sunny, 1.8, limb('500,306 486,350 490,392', [19, 16, 13], stripe)) +
    line('M486 396l-4 9M491 398v10M496 396l4 8', stripe, 4.4) +
    group('translate(222 184) scale(1)', maya) +
    leaf('-40,330 110,292 250,252 372,262 440,300', [40, 130, 120, 74, 0], '#5fae4a') +
    fingers(128, 214) +
    // The blade of grass that tickles his nose.
    shape(ribbon(points('286,236 360,190 440,196 532,270'), [7, 9, 7, 0], 24), '#3f8a34') +
    line('M290 234Q370 188 440 195', '#b8e07a', 2) +
    fingers(272, 216) +
    dew(90, 330, 13) +
    dew(330, 282, 8) +
    dew(386, 276, 5) +
    dew(700, 430, 9) +
    dew(500, 440, 7) +
    blades('#4a8a3a', [858, 580, 838, 130, 34]) +
    group('translate(838 250) scale(.98)', hopper) +
    leaf('1000,470 900,452 800,470 720,530', [90, 84, 50, 0], '#4a9a4a') +
    blades(
      '#2f7a48',
      [20, 560, 70, 380, 34],
      [64, 560, 30, 420, 26],
      [130, 560, 170, 430, 26],
      [330, 560, 300, 450, 24],
      [380, 560, 420, 460, 22],
    ) +
    scatter(8, 30, q => oval(q() * 960, q() * 540, 1 + q() * 2.4, 1 + q() * 2.4, '#fff6a0', 'opacity=".6"')) +
    vignette(0.35, '#1f4a2a')
  )
}
