import { type Lamp, pose } from '../actors.ts'
import { figure } from '../figure.ts'
import { round } from '../form.ts'
import {
  clip,
  cloud,
  glow,
  group,
  line,
  linear,
  many,
  oval,
  type Pt,
  points,
  poly,
  radial,
  ribbon,
  shape,
  sky,
  soft,
  stars,
  vignette,
} from '../kit.ts'
import { furry } from '../surface.ts'
import { sample, spark } from '../toon.ts'

/** A boy rides, arms thrown up, on a long white dragon with floppy ears, closed happy eyes and pearly scales; through pink clouds they fly towards a tower of ivory. */
export default function luckDragon(): string {
  const dawn = { from: 300, sun: '#fff6dc', shade: '#5a3c8c', lit: 0.95, dim: 0.75 },
    lamp: Lamp = { from: [0.3, -0.95], rim: '#fff0c8', shade: '#3c1c5c', depth: 0.55, edge: 0.95 },
    white = '#f2ecf8'
  // ---- the tower: petals of stone round a slender keep ----
  const petal = (x: number, y: number, w: number, h: number, turn: number) =>
    group(
      `translate(${x} ${y}) rotate(${turn})`,
      round(
        { ...dawn, shade: '#a070b0' },
        5,
        shape(
          soft(
            `0,0! ${-w},${-h * 0.4} ${-w * 0.5},${-h * 0.84} 0,${-h}! ${w * 0.5},${-h * 0.84} ${w},${-h * 0.4}`,
          ),
          '#fff0e4',
        ),
      ),
      line(`M0-6V${-h * 0.8}`, '#d8a8b8', 1.2),
    )
  const tower = group(
    'translate(850 260) scale(.8)',
    glow(0, -90, 220, '#fffbe8', 0.95),
    [-64, 64, -46, 46, -26, 26]
      .map((t, i) => petal(t * 0.5, 0, 20, 86 - Math.abs(t) * 0.2, t * (1 - i * 0.04)))
      .join(''),
    [
      [-34, 92],
      [34, 92],
      [-18, 130],
      [18, 130],
      [0, 178],
    ]
      .map(
        ([x, h]) =>
          round(
            { ...dawn, shade: '#a070b0' },
            3,
            shape(`M${x! - 8} 4L${x! - 6} ${-h!}L${x} ${-h! - 34}L${x! + 6} ${-h!}L${x! + 8} 4Z`, '#fff4ea'),
          ) +
          oval(x!, -h! + 8, 2, 4, '#ffc870') +
          oval(x!, -h! + 34, 2, 4, '#ffc870'),
      )
      .join(''),
    [-50, 50, -30, 30, 0].map(t => petal(t * 0.62, 16, 22, 58, t * 1.1)).join(''),
  )
  // ---- the dragon: a body of pearl that winds through the clouds, a head of fur ----
  const way = points('560,250 470,262 396,316 350,400 262,452 170,430 128,340 160,250 150,180 84,150'),
    body = ribbon(way, [108, 138, 164, 160, 138, 112, 88, 64, 40, 8], 60),
    lines = sample(way, 64),
    scales = lines
      .slice(3, -6)
      .map(([x, y], i) => {
        const a = lines[i + 2]!,
          b = lines[i + 4]!,
          turn = Math.atan2(b[1] - a[1], b[0] - a[0]),
          w = 150 - i * 2
        return many(9, k => {
          const d = ((k + (i % 2) * 0.5 - 4) / 9) * w,
            [px, py] = [x - Math.sin(turn) * d, y + Math.cos(turn) * d],
            s = 11 - i * 0.12
          return group(
            `translate(${px.toFixed(0)} ${py.toFixed(0)}) rotate(${((turn * 180) / Math.PI).toFixed(0)})`,
            line(
              `M${(-s * 0.2).toFixed(1)} ${(-s * 0.9).toFixed(1)}Q${(s * 1.1).toFixed(1)} 0 ${(-s * 0.2).toFixed(1)} ${(s * 0.9).toFixed(1)}`,
              ['#ffd0e4', '#d0e0ff', '#ffffff', '#fff0c8'][(i + k) % 4]!,
              2,
              'opacity=".9"',
            ),
          )
        })
      })
      .join('')
  const mane = (d: string, seed: number, size = 12) =>
    furry({ length: 15, seed, height: 0.35 }, round(dawn, size, shape(soft(d), white)))
  const paw = (x: number, y: number, k: number, turn: number) =>
    group(
      `translate(${x} ${y}) rotate(${turn}) scale(${k})`,
      furry(
        { length: 9, seed: 6, height: 0.35 },
        round(dawn, 10, shape(soft('-26,-90 30,-84 24,-20 30,10 16,28 -20,28 -32,10 -24,-20'), white)),
      ),
      many(3, i => round(dawn, 4, oval(-16 + i * 17, 25, 10, 12, '#ffe0e4'))),
    )
  const behind =
    round(dawn, 30, shape(body, linear(0, 100, 0, 480, [0, '#f6eefc'], [0.6, '#dccff6'], [1, '#b4a4e6']))) +
    clip(body, scales) +
    // A crest of long hair.
    mane(
      '540,178 500,190 440,216 376,262 324,318 296,380 256,404 196,388 164,340 192,260 180,186 150,140 126,134 150,180 160,250 130,330 150,410 230,450 320,420 350,350 420,270 500,226',
      3,
      8,
    )
  const head =
    paw(476, 362, 1, -54) +
    mane('500,176 480,220 470,280 496,330 540,356 590,350 600,300 580,230', 9, 14) +
    // Lower jaw, tongue, muzzle.
    mane('600,280 640,292 690,286 716,272 712,296 680,316 630,318 600,306', 12, 8) +
    shape(soft('620,270! 670,280 716,264! 706,288 664,298 630,292'), '#a8385c') +
    shape(soft('640,280 676,282 700,274 690,292 660,296'), '#ff9aa8') +
    mane(
      '540,124 590,108 636,128 664,164 706,184 744,204 754,232 738,256 696,272 640,278 586,276 536,262 508,220 512,164',
      5,
      20,
    ) +
    // A wide soft nose, a closed smiling eye, lashes.
    round(dawn, 6, shape(soft('726,196 752,196 768,212 762,232 742,238 726,222'), '#8c5c7c')) +
    oval(750, 206, 8, 4, '#ffe8f0', 'opacity=".8"') +
    line('M736 240Q726 262 690 268Q650 276 622 268', '#8a6a9c', 4) +
    line('M620 178Q640 198 664 184M622 182L612 188M634 190L628 199M650 191L649 201', '#5a3c6c', 4) +
    line('M616 150Q640 138 660 156', '#c8b4dc', 7) +
    [0, 1, 2].map(i => oval(700 + (i % 2) * 14, 226 + i * 9, 2.6, 2.6, '#a88cb4')).join('') +
    // Ears in the wind.
    mane('584,128 552,122 518,140 496,180 478,230 476,272 496,290 524,276 546,236 574,196 600,166', 8, 12) +
    mane('588,116 580,82 596,92 606,66 616,92 636,82 632,120', 4, 6)
  const boy = figure(424, 222, 222, pose(6, [-154, -172], [128, 152], [44, 20], [38, 14], -8), {
    view: 'side',
    on: 'hips',
    lamp,
    head: 1.16,
    top: '#c8442c',
    sleeves: 'pushed',
    legs: '#4c5088',
    shoes: '#5a3434',
    skin: '#f0b894',
    hair: '#7a4a34',
    style: 'bob',
    mood: 'smile',
  })
  const rays = many(13, i => {
    const a = -2.9 + i * 0.22,
      at = (t: number, d: number): Pt => [850 + Math.cos(a + t) * d, 200 + Math.sin(a + t) * d]
    return shape(
      poly([at(-0.02, 90), at(0.02, 90), at(0.05, 900), at(-0.05, 900)]),
      '#fff6dc',
      'opacity=".16"',
    )
  })
  return (
    sky([0, '#4a4cb0'], [0.3, '#a86cc0'], [0.56, '#f49ca8'], [0.8, '#ffd0a0'], [1, '#ffe8c8']) +
    stars(8, 50, 130) +
    glow(850, 200, 430, '#fff0c8', 0.9) +
    rays +
    cloud(300, 110, 230, '#ffd8d8', '#b078b8', 4, 0.9) +
    tower +
    cloud(930, 300, 260, '#ffe8dc', '#d890b0', 8, 1) +
    cloud(800, 316, 250, '#ffece0', '#d890b0', 2, 1) +
    cloud(20, 330, 260, '#ffdcd0', '#b87cb8', 11, 1) +
    behind +
    boy +
    head +
    cloud(150, 560, 420, '#fff0e4', '#e0a0b8', 5, 1) +
    cloud(700, 620, 520, '#fff4e8', '#e8a8b8', 9, 1) +
    many(16, i => spark(60 + ((i * 223) % 860), 40 + ((i * 131) % 400), 5 + (i % 4) * 3)) +
    shape('M0 0H960V540H0Z', radial(850, 200, 800, [0, '#fff0c8', 0.14], [1, '#fff0c8', 0])) +
    vignette(0.32, '#2c1050')
  )
}
