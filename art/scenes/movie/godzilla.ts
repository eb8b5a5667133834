import { haze, round } from '../form.ts'
import {
  blur,
  clip,
  dice,
  fog,
  glow,
  group,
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
  sky,
  skyline,
  soft,
  toned,
  vignette,
} from '../kit.ts'
import { patchy, rough, worn } from '../surface.ts'

/** Seen from the harbour at night: a back as high as the houses, with three rows of jagged plates, wades towards the city; power lines spark, searchlights find it, white-hot breath melts a pylon. */
export default function outOfTheSea(): string {
  const r = dice(54),
    fire = { from: 330, sun: '#ffffff', shade: '#020306', lit: 0.9, dim: 1 },
    skin = '#4a4e54'
  // ---- a plate of bone with ragged edges; its root at 0, 0 ----
  const plate = (x: number, y: number, k: number, turn: number) => {
    const q = dice(Math.round(x + y)),
      out: Pt[] = []
    const tips = [
      [-0.62, -0.42],
      [-0.44, -0.92],
      [0, -1.5],
      [0.4, -0.98],
      [0.66, -0.46],
    ]
    tips.forEach(([tx, ty], i) => {
      const next = tips[i + 1]
      out.push([tx! * 60 + q() * 8, ty! * 60, 1])
      if (next) out.push([((tx! + next[0]!) / 2) * 42, ((ty! + next[1]!) / 2) * 44 + 4, 1])
    })
    return group(
      `translate(${x} ${y}) rotate(${turn}) scale(${k})`,
      round(
        fire,
        6,
        rough(
          { grain: [10, 60], height: 0.6, seed: Math.round(x) },
          shape(poly([[-20, 12], ...out, [20, 12]]), '#8c949c'),
        ),
      ),
      line(`M0 6V-70M-3 4L-28-40M3 4L28-40M-6 4L-34-16M6 4L34-16`, '#2c3038', 3, 'opacity=".55"'),
    )
  }
  // ---- body from behind; the head turns to the right and breathes ----
  const scales = (size: number, d: string, seed: number) =>
    round(fire, size, rough({ grain: [17, 13], height: 0.6, seed, fine: 2 }, shape(d, skin)))
  const tail = points('430,520 330,524 220,500 120,470 60,420 44,364')
  const creature =
    scales(13, ribbon(tail, [150, 110, 74, 48, 26, 6], 34), 3) +
    [
      [330, 478, 0.62, -12],
      [258, 470, 0.52, -20],
      [190, 458, 0.42, -28],
      [132, 444, 0.32, -40],
      [90, 420, 0.24, -56],
    ]
      .map(([x, y, k, t]) => plate(x!, y!, k!, t!))
      .join('') +
    scales(15, soft('566,250 610,262 648,296 668,330 660,346 640,344 616,320 580,316'), 6) +
    many(3, i => shape(`M${652 + i * 7} ${342 - i * 6}l12 12l-2-17Z`, '#f4f4f4')) +
    scales(
      30,
      soft(
        '440,196 500,172 556,186 592,232 612,300 620,390 612,470 600,560! 330,560! 336,470 350,380 372,290 400,226',
      ),
      5,
    ) +
    scales(15, soft('378,270 346,290 318,336 306,380 322,392 344,372 372,344 396,330'), 9) +
    // Neck and head in profile.
    scales(
      18,
      soft(
        '446,220 450,160 470,112 506,80 552,66 600,72 648,88 676,104 680,118 664,124 622,126 600,138! 636,150 656,160 650,172 610,176 570,172 556,190 560,230 500,250',
      ),
      12,
    ) +
    line('M602 136Q640 130 674 118M604 142Q630 150 652 160', '#ffffff', 3) +
    many(7, i => shape(`M${612 + i * 9} ${129 - i * 1.2}l3 8l4-9Z`, '#ffffff')) +
    many(5, i => shape(`M${612 + i * 9} ${150 + i * 2}l4-8l4 10Z`, '#ffffff')) +
    shape(soft('566,92! 582,84 598,92! 584,98'), '#ffffff') +
    oval(584, 92, 3, 4, '#08090c') +
    line('M556 86Q580 72 604 88', '#1c2026', 6) +
    oval(660, 102, 3, 2.4, '#0c0e12') +
    // Three rows of plates.
    [
      [416, 250, 0.7, -26],
      [396, 316, 0.8, -24],
      [382, 392, 0.84, -20],
      [376, 468, 0.78, -18],
      [536, 236, 0.6, 14],
      [560, 300, 0.72, 14],
      [570, 372, 0.78, 12],
      [566, 450, 0.74, 10],
      [470, 130, 0.44, -40],
      [456, 180, 0.64, -22],
      [466, 262, 1.04, -8],
      [470, 346, 1.2, -5],
      [470, 436, 1.26, -3],
      [468, 520, 1.1, -2],
    ]
      .map(([x, y, k, t]) => plate(x!, y!, k!, t!))
      .join('')

  const pylon = (x: number, y: number, k: number, c: string, melt = 0) =>
    group(
      `translate(${x} ${y}) scale(${k}) skewX(${melt})`,
      line(
        'M-46 0L-15-210L0-270L15-210L46 0M-38-50L30-110M38-50L-30-110M-30-110L22-162M30-110L-22-162M-22-162L14-212M22-162L-14-212',
        c,
        7,
      ) + line('M-74-190H74M-60-222H60M-74-190L-15-212M74-190L15-212', c, 7),
    )
  return (
    toned(
      '#0a0e18',
      '#f4f2e6',
      sky([0, '#16181e'], [0.5, '#3c4048'], [0.74, '#a0a4a8'], [1, '#1c1e24']),
      patchy(
        { grain: [260, 80], cover: 0.6, edge: 3, seed: 3 },
        rect(0, 0, 960, 360, linear(0, 0, 0, 360, [0, '#6c7078', 0.7], [1, '#c8ccd0', 0.2])),
      ),
      // Searchlights.
      blur(
        7,
        shape('M110 380L60-20H190L122 380Z', '#ffffff', 'opacity=".26"'),
        shape('M250 380L380-20H500L262 380Z', '#ffffff', 'opacity=".22"'),
        shape('M900 380L760-20H860L912 380Z', '#ffffff', 'opacity=".2"'),
      ),
      glow(800, 330, 330, '#ffffff', 0.85),
      skyline(8, 400, 100, '#5c6068', '#ffffff', 0.7),
      fog(386, 60, '#d8dce0', 0.4),
      skyline(17, 452, 120, '#2c3036', '#ffffff', 0.9),
      // Roofs with curved eaves among the houses.
      [86, 720]
        .map(
          x =>
            shape(
              soft(
                `${x - 66},420! ${x - 40},404 ${x},396 ${x + 40},404 ${x + 66},420! ${x + 40},420 ${x - 40},420`,
              ) + soft(`${x - 44},384! ${x - 24},372 ${x},352 ${x + 24},372 ${x + 44},384! ${x},386`),
              '#16181e',
            ) + rect(x - 34, 384, 68, 70, '#24272e'),
        )
        .join(''),
      pylon(250, 470, 0.72, '#16181e'),
      line('M304 330Q420 420 560 372M196 330Q100 360-10 340', '#0c0e12', 4),
      // The breath and what it hits.
      blur(7, shape('M650 130L830 210L900 300L800 300L640 152Z', '#ffffff', 'opacity=".95"')),
      blur(2, shape('M652 134L834 240L846 262L650 148Z', '#ffffff')),
      pylon(822, 474, 0.94, '#ffffff', -7),
      glow(836, 250, 170, '#ffffff', 0.95),
      many(40, () => {
        const a = r() * 6.28,
          d = 20 + r() * 110
        return line(
          `M${836 + Math.cos(a) * d} ${260 + Math.sin(a) * d}l${Math.cos(a) * 12} ${Math.sin(a) * 12 + 5}`,
          '#ffffff',
          2.4,
        )
      }),
      rect(0, 456, 960, 90, linear(0, 456, 0, 540, [0, '#8c9096'], [1, '#101216'])),
      creature,
      glow(560, 372, 40, '#ffffff', 0.9),
      // Water boils round its legs; boats flee.
      clip(
        'M0 470H960V540H0Z',
        patchy({ grain: [90, 16], cover: 0.6, edge: 4, seed: 9 }, haze(480, 528, 480, 60, '#ffffff')),
      ),
      many(60, () => oval(r() * 960, 470 + r() * 68, 8 + r() * 40, 1 + r() * 1.4, '#f4f4f8', 'opacity=".4"')),
      group(
        'translate(846 496)',
        round(fire, 4, shape('M-50 0H52L38 20H-40Z', '#24272e')),
        rect(-20, -18, 30, 18, '#5c6068'),
        rect(-14, -13, 7, 7, '#ffffff'),
        rect(-2, -13, 7, 7, '#ffffff'),
        line('M22 0V-34', '#16181e', 3),
      ),
      vignette(0.55, '#030406'),
    ) + worn(9, 0.35)
  )
}
