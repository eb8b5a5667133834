import { freeHand } from '../bodies.ts'
import { type Glow, haze, heads, round } from '../form.ts'
import { tresses, visage } from '../hair.ts'
import {
  blur,
  clip,
  glow,
  group,
  line,
  linear,
  many,
  oval,
  type Pt,
  points,
  rain,
  rect,
  ribbon,
  shape,
  soft,
  vignette,
} from '../kit.ts'

/** The lamps of the street stand behind both: from there comes a cool edge, from the sign on the right a pink one. */
const street: Glow = { from: 290, sun: '#b8ecff', shade: '#0c0a38', lit: 0.8, dim: 1 },
  red = '#d81f38',
  blue = '#2044b0',
  pale = '#f6c8ac'

/** Threads from a hub to the rim and the sagging ones between them. */
const web = (hub: Pt, rays: Pt[], rings: number[], color: string, w: number, sag = 0.12) => {
  const at = (p: Pt, t: number): Pt => [hub[0] + (p[0] - hub[0]) * t, hub[1] + (p[1] - hub[1]) * t]
  return line(
    rays.map(p => `M${hub[0]} ${hub[1]}L${p[0].toFixed(1)} ${p[1].toFixed(1)}`).join('') +
      rings
        .flatMap(t =>
          rays.slice(1).map((p, i) => {
            const [a, b] = [at(rays[i]!, t), at(p, t)],
              m = at([(rays[i]![0] + p[0]) / 2, (rays[i]![1] + p[1]) / 2], t * (1 - sag))
            return `M${a[0].toFixed(1)} ${a[1].toFixed(1)}Q${m[0].toFixed(1)} ${m[1].toFixed(1)} ${b[0].toFixed(1)} ${b[1].toFixed(1)}`
          }),
        )
        .join(''),
    color,
    w,
  )
}

/** A rainy night, from very near: a man in a red mask with white lenses hangs head down; a red-haired woman has rolled the mask up to his nose and closes her eyes. */
export default function kissInTheRain(): string {
  // ---- he: a head that looks to the right, turned upside down later; the mouth lies at 42, 27 ----
  const head = soft(heads.man),
    mask = soft(
      '0,-56 24,-50 36,-34 38,-20 42,-14 39,-6 46,5 54,16 50,20! 20,22 -6,30 -30,44! -42,40 -54,8 -54,-22 -38,-48',
    )
  const trunk = soft('-50,66! -10,76 14,70! 26,84 60,94 92,120 110,180! -140,180! -118,112 -78,88'),
    body =
      round(street, 9, shape(trunk, red)) +
      clip(
        trunk,
        web(
          [-14, 66],
          Array.from(
            { length: 13 },
            (_, i): Pt => [
              -14 + Math.cos((i * 15 * Math.PI) / 180) * 190,
              62 + Math.sin((i * 15 * Math.PI) / 180) * 130,
            ],
          ),
          [0.2, 0.34, 0.5, 0.68, 0.9],
          '#3c0818',
          1.1,
        ),
        round(
          street,
          5,
          shape(soft('-170,80! -100,104 -82,190! -170,190!'), blue),
          shape(soft('150,90! 76,108 62,190! 150,190!'), blue),
        ),
      )
  const he =
    round(street, 7, shape(head, pale)) +
    line('M40 27L29 26', '#8a3444', 1.8) +
    round(street, 8, shape(mask, red)) +
    clip(
      mask,
      web(
        [48, 2],
        Array.from({ length: 15 }, (_, i): Pt => {
          const a = ((108 + i * 13.4) * Math.PI) / 180
          return [48 + Math.cos(a) * 126, 2 + Math.sin(a) * 126]
        }),
        [0.13, 0.24, 0.36, 0.49, 0.63, 0.78, 0.92],
        '#3c0818',
        1.1,
      ),
    ) +
    round(
      street,
      3,
      shape(ribbon(points('-49,81 -34,87 -14,89 4,88 19,82'), [13, 15, 15, 15, 12], 20), red),
    ) +
    // The roll of cloth across the nose.
    round(
      street,
      2.6,
      shape(ribbon(points('53,17 34,21 12,24 -10,31 -34,45'), [7, 9, 9, 9, 8], 20, true), '#b0142c'),
    ) +
    // A white lens with its black rim.
    shape(soft('8,-12! 18,-36 38,-30! 41,-12 34,3 18,5'), '#100a18') +
    round(
      { ...street, sun: '#ffffff', dim: 0.5 },
      2,
      shape(soft('13,-12! 21,-30 36,-26! 38,-12 32,-1 20,1'), '#eaf6ff'),
    ) +
    shape(soft('17,-11! 23,-26 33,-24! 28,-11'), '#ffffff')

  // ---- she ----
  const she =
    visage(street, 'woman', { skin: pale, hair: '#a83a1c', eyes: 'closed', lips: '#d83a50', mouth: 'calm' }) +
    tresses(
      '#c8401c',
      [
        '30,-40 4,-62 -34,-52 -58,-10 -64,50 -58,110 -70,160',
        '33,-36 6,-54 -26,-44 -44,-6 -50,50 -40,110 -44,165',
        '36,-34 14,-48 -14,-36 -26,0 -34,50 -24,110 -20,160',
        '37,-31 20,-42 0,-30 -12,-4 -22,40 -8,96 2,150',
      ],
      { count: 74, width: 6.4, sheen: 0.26, sun: '#ffb868', seed: 6, stray: 4 },
    ) +
    line('M35-33Q44-14 38-4M30-40Q46-20 43-10', '#b83a1c', 1.7)
  return (
    rect(0, 0, 960, 540, linear(0, 0, 0, 540, [0, '#1a1250'], [0.6, '#3a2a7a'], [1, '#140e3c'])) +
    // The alley, out of focus.
    blur(
      7,
      shape('M-20-20H300L400 300V400L-20 560Z', '#1a1244'),
      shape('M980-20H690L590 300V400L980 560Z', '#231650'),
      many(9, i =>
        rect(30 + (i % 3) * 88, 30 + Math.floor(i / 3) * 130, 44, 70, i % 4 === 1 ? '#ffc860' : '#2c3c8a'),
      ),
      many(6, i =>
        rect(730 + (i % 2) * 110, 30 + Math.floor(i / 2) * 130, 50, 74, i === 2 ? '#ffc860' : '#33429a'),
      ),
      rect(820, 300, 90, 26, '#ff5a9a'),
      many(12, i =>
        oval(
          410 + i * 16,
          330 + ((i * 37) % 50),
          13,
          13,
          ['#ffd070', '#8ae0ff', '#ff6a8a'][i % 3]!,
          'opacity=".8"',
        ),
      ),
    ) +
    haze(500, 240, 300, 330, '#8ac8ff', 0.6) +
    glow(520, 210, 260, '#e8f8ff', 0.7) +
    rain(5, 200, 0.1, 0.5) +
    group('translate(596 302) rotate(166) scale(2.4)', body) +
    round(street, 16, shape(soft('60,580! 90,490 190,430 300,420 390,450 440,520 450,580!'), '#6a1c5a')) +
    group('translate(367 228) rotate(-14) scale(2.4)', she) +
    round(street, 7, shape(soft('388,452! 424,420 458,440! 520,490 560,580! 380,580!'), '#7c2668')) +
    group('translate(596 302) rotate(166) scale(2.4)', he) +
    // Her hand on the back of his head.
    freeHand(
      street,
      pale,
      '690,484 682,440 690,404 720,392 752,402 764,440 756,488',
      [
        ['752,424 764,380 752,330', [25, 21, 16], 0],
        ['734,414 738,364 720,312', [27, 23, 17], 0],
        ['712,412 706,364 684,318', [27, 23, 17], 0],
        ['698,420 682,380 656,344', [26, 22, 16], 0],
        ['700,456 668,430 632,420', [34, 26, 18], 0.3],
      ],
      { size: 8, nails: '#d83a50' },
    ) +
    round(street, 12, shape(soft('668,476! 722,464 776,482! 790,580! 650,580!'), '#6a1c5a')) +
    line('M672 488Q722 474 774 492', '#a83a8a', 4, 'opacity=".7"') +
    rain(9, 70, 0.1, 0.7) +
    vignette(0.5, '#060420')
  )
}
