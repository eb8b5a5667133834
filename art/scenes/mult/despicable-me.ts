import { type Lamp, lit } from '../actors.ts'
import {
  beam,
  clip,
  dark,
  glow,
  group,
  H,
  light,
  line,
  linear,
  mix,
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

const moonlight: Lamp = { from: [0.1, -1], rim: '#f4f0ff', shade: '#241a5a', edge: 0.9, depth: 0.6 }

/** In a secret laboratory a bald man with a long nose and a striped scarf holds up the shrunken moon; his yellow helpers cheer. */
export default function stolenMoon(): string {
  const [mx, my] = [590, 74]
  const moon =
    glow(mx, my, 330, '#cfd4ff', 0.95) +
    glow(mx, my, 130, '#ffffff', 0.9) +
    oval(mx, my, 54, 54, radial(mx - 16, my - 20, 80, [0, '#ffffff'], [0.5, '#eeeaf8'], [1, '#a8a4d8'])) +
    [
      [-20, -8, 13],
      [14, -26, 9],
      [20, 12, 14],
      [-8, 26, 9],
      [-32, 16, 6],
      [2, 2, 5],
      [34, -10, 5],
    ]
      .map(
        ([x, y, s]) =>
          oval(mx + x!, my + y!, s!, s! * 0.9, '#b8b2dc') +
          oval(mx + x! + 1.5, my + y! + 2, s! * 0.86, s! * 0.76, '#d8d2ee'),
      )
      .join('')

  // ---- the villain, a broad back on thin legs ----
  const coat = '#6a3f7a',
    skin = '#f4cdb0'
  const scarf = ribbon(points('-36,2 0,14 40,0'), [26, 30, 24], 14, true),
    tail = ribbon(points('-30,8 -48,60 -40,118'), [24, 26, 30], 14)
  const stripes = (d: string, ...at: string[]) =>
    shape(d, '#fff0d8') + clip(d, ...at.map(a => line(a, '#e0503f', 11)))
  const man =
    lit(
      moonlight,
      3,
      shape(ribbon(points('-14,160 -20,210 -16,262'), [26, 20, 17]), '#302a4c') +
        shape(ribbon(points('16,160 20,210 18,262'), [26, 20, 17]), '#3a3458'),
      shape(soft('-30,272! -26,258 -6,256 12,268 12,272!'), '#241d3a') +
        shape(soft('6,274! 8,258 28,256 48,268 48,274!'), '#2a2344'),
      shape(ribbon(points('-50,24 -82,70 -50,112'), [36, 30, 22], 14, true), '#3a3458') +
        shape(soft('-56,104 -40,104 -34,118 -48,126 -60,118'), '#2a2344'),
      shape(
        soft('-66,30 -40,4 0,-4 44,4 62,34 54,100 34,168! -34,170! -60,100'),
        linear(-60, 0, 60, 0, [0, '#42285a'], [1, coat]),
      ),
      line('M8 20V166M8 60H24M8 96H24', '#241d3a', 3),
      shape(
        soft(
          '-28,-4 -34,-44 -26,-84 0,-102 28,-92 38,-64 52,-54 84,-38! 86,-30 62,-28 40,-28 38,-12 22,2 -8,6',
        ),
        skin,
      ),
      shape(soft('-18,-50 -10,-56 -4,-44 -8,-30 -16,-34'), mix(skin, '#b5604f', 0.35)),
      stripes(tail, 'M-70 34L-20 42M-70 62L-20 66M-70 92L-20 94'),
      stripes(scarf, 'M-26-14L-30 30M-4-8L-6 36M18-10L18 32M36-14L40 24'),
    ) +
    oval(32, -62, 4, 5, '#2a1a3a') +
    line('M20-76L42-70', '#3a2440', 5) +
    line('M44-18Q32-10 24-18', '#a84a4a', 3.4) +
    lit(
      moonlight,
      3,
      shape(ribbon(points('44,28 92,10 106,-56'), [38, 30, 20], 16, true), coat),
      shape(soft('94,-54 116,-56 122,-72 130,-84 122,-88 112,-78 104,-90 96,-86 98,-70'), '#2a2344'),
    )

  // ---- helpers: seen from behind, so that only straps, tufts and waving gloves show ----
  const yellow = '#ffd032'
  const helper = (
    x: number,
    y: number,
    k: number,
    turn: number,
    o: { tall?: number; arms?: 0 | 1 | 2 | 3; hair?: number; side?: boolean },
  ) => {
    const h = o.tall ?? 0,
      body = soft(`-46,190! -46,${-10 - h} -34,${-46 - h} 0,${-62 - h} 34,${-46 - h} 46,${-10 - h} 46,190!`)
    const arm = (s: number) =>
      shape(ribbon(points(`${s * 40},50 ${s * 68},20 ${s * 74},-34`), [16, 14, 12], 12, true), yellow) +
      oval(s * 74, -44, 14, 15, '#fff6e8') +
      oval(s * 62, -40, 6, 8, '#fff6e8')
    return group(
      `translate(${x} ${y}) rotate(${turn}) scale(${k})`,
      line(
        Array.from({ length: 5 }, (_, i) =>
          o.hair === 1
            ? `M${-12 + i * 6} ${-60 - h}q${(i - 2) * 3}-12 ${(i - 2) * 7}-24`
            : `M${-20 + i * 10} ${-57 - h}q${(i - 2) * 4}-4 ${(i - 2) * 9}-${6 + (i % 2) * 5}`,
        ).join(''),
        '#2a2038',
        3.2,
      ),
      lit(
        moonlight,
        3.4,
        (o.arms ?? 0) & 1 ? arm(-1) : '',
        (o.arms ?? 0) & 2 ? arm(1) : '',
        shape(body, linear(-46, 0, 46, 0, [0, '#f0a828'], [0.4, yellow], [1, '#e89a2a'])),
        clip(
          body,
          rect(-60, 70, 120, 140, '#2aa08a'),
          line('M-28 74V-10M28 74V-10', '#2aa08a', 12),
          line('M-50 80H50M0 86V190', '#17705f', 3),
          rect(-24, 96, 18, 24, '#5fc8ac') + rect(8, 96, 18, 24, '#5fc8ac'),
          rect(-60, -20 - h, 120, 12, '#8a4a34'),
        ),
        o.side
          ? oval(38, -14 - h, 22, 24, '#8f94b8') +
              oval(42, -15 - h, 16, 18, '#e8ecff') +
              oval(46, -19 - h, 7, 8, '#6a4430')
          : rect(-9, -24 - h, 18, 21, '#8f94b8', 'rx="4"'),
      ),
    )
  }

  const screen = (x: number, y: number, w: number, h: number, c: string, art: string) =>
    rect(x - 7, y - 7, w + 14, h + 14, '#2a2358', 'rx="8"') +
    rect(x, y, w, h, linear(0, y, 0, y + h, [0, light(c, 0.2)], [1, dark(c, 0.4)]), 'rx="4"') +
    group(`translate(${x} ${y})`, art)
  const ribs = Array.from({ length: 13 }, (_, i) => {
    const a = Math.PI + (i / 12) * Math.PI
    return line(
      `M${480 + Math.cos(a) * 300} ${330 + Math.sin(a) * 290}L${480 + Math.cos(a) * 640} ${330 + Math.sin(a) * 600}`,
      '#241c5a',
      12,
    )
  }).join('')
  return (
    rect(0, 0, W, H, linear(0, 0, 0, H, [0, '#3a2c8a'], [0.6, '#6a4ab8'], [1, '#2a1f62'])) +
    ribs +
    shape(
      soft('180,350 190,160 300,50 480,20 660,50 770,160 780,350 700,420 260,420'),
      linear(0, 20, 0, 420, [0, '#1f1a5a'], [1, '#7a58c8']),
    ) +
    line(soft('180,350 190,160 300,50 480,20 660,50 770,160 780,350 700,420 260,420'), '#a890e8', 9) +
    line(soft('180,350 190,160 300,50 480,20 660,50 770,160 780,350 700,420 260,420'), '#4a3a9a', 3) +
    // The rocket waits in its shaft.
    group(
      'translate(310 330)',
      lit(
        moonlight,
        3,
        shape(
          soft('-40,70! -42,-60 -28,-150 0,-210! 28,-150 42,-60 40,70!'),
          linear(-42, 0, 42, 0, [0, '#5a5490'], [0.6, '#c0bce0'], [1, '#8a84b8']),
        ),
        shape(soft('-28,-150 0,-210! 28,-150 0,-142'), '#e8504a'),
        shape(soft('-40,0! -78,50 -76,90! -38,70!'), '#e8504a'),
        shape(soft('40,0! 78,50 76,90! 38,70!'), '#c83a4a'),
      ),
      oval(0, -90, 19, 19, '#3a3470') + oval(0, -90, 13, 13, '#8fe0ff'),
      line('M-42-40H42M-42 20H42', '#4a447a', 3),
    ) +
    screen(
      34,
      110,
      110,
      78,
      '#3fc8a0',
      line('M8 60L28 40L44 52L66 20L100 34', '#eafff4', 4) + oval(66, 20, 5, 5, '#fff'),
    ) +
    screen(52, 226, 84, 60, '#e0508a', oval(42, 30, 18, 18, '#ffe8f4') + oval(50, 26, 16, 16, '#c03a78')) +
    screen(
      816,
      96,
      112,
      84,
      '#3f9ae0',
      oval(30, 42, 22, 22, '#eaf6ff') +
        line('M58 42H74M68 34L78 42L68 50', '#eaf6ff', 4) +
        oval(94, 42, 6, 6, '#eaf6ff'),
    ) +
    screen(
      826,
      218,
      92,
      62,
      '#f0a83a',
      line('M10 46V30M24 46V18M38 46V36M52 46V10M66 46V26M80 46V16', '#fff6d8', 7),
    ) +
    [0, 1, 2]
      .map(i =>
        line(
          `M${150 + i * 12} 0V${60 + i * 16}Q${150 + i * 12} ${90 + i * 16} ${120 + i * 8} ${94 + i * 16}`,
          ['#e8504a', '#ffc83a', '#5fd0e0'][i]!,
          5,
        ),
      )
      .join('') +
    shape('M0 420L300 372H660L960 420V540H0Z', linear(0, 372, 0, 540, [0, '#8a6ad8'], [1, '#2a1f62'])) +
    line(
      'M300 372L0 420M660 372L960 420M400 372L240 540M560 372L720 540M480 372V540M200 392H760M100 430H860',
      '#4a3a9a',
      3,
      'opacity=".6"',
    ) +
    beam([590, 90], [520, 470], 60, 460, '#d8d8ff', 0.5, 12) +
    shape(soft('360,404 480,392 600,404 600,424 480,438 360,424'), '#4a3a9a') +
    oval(480, 404, 120, 14, '#b8a4f0') +
    moon +
    group('translate(466 172) scale(.87)', man) +
    // The crowd in front.
    helper(250, 420, 0.74, -4, { arms: 3, hair: 1 }) +
    helper(706, 424, 0.74, 5, { tall: 22, arms: 2 }) +
    helper(846, 412, 0.78, 3, { arms: 3, hair: 1 }) +
    helper(112, 424, 0.8, -3, { tall: 26, arms: 2, side: true }) +
    helper(360, 476, 0.92, -2, { arms: 1, tall: 8 }) +
    helper(600, 480, 0.94, 3, { arms: 2, hair: 1 }) +
    helper(196, 500, 1, 2, { hair: 0 }) +
    helper(778, 496, 1.02, -4, { tall: 10, arms: 2, hair: 0 }) +
    helper(480, 528, 1.02, 0, { hair: 1 }) +
    helper(30, 510, 1, 3, { hair: 1, arms: 2 }) +
    helper(930, 506, 1, -3, { tall: 30 }) +
    vignette(0.5, '#120c3a')
  )
}
