import { type Lamp, pose } from '../actors.ts'
import { figure } from '../figure.ts'
import { type Glow, haze, round } from '../form.ts'
import {
  beam,
  clip,
  dice,
  fog,
  glow,
  group,
  light,
  line,
  linear,
  many,
  oval,
  radial,
  rect,
  shape,
  sky,
  skyline,
  soft,
  stars,
  vignette,
} from '../kit.ts'
import { both } from '../props.ts'

const moon: Glow = { from: 232, sun: '#d8f0ff', shade: '#0a0c28', lit: 0.8, dim: 0.9 },
  lamp: Lamp = { from: [0.85, -0.5], rim: '#fff0b0', shade: '#080a20', depth: 0.7, edge: 1 },
  paint = '#ffc21c',
  iron = '#3a4258'

/** A sheet of painted metal: rounded, with a bright edge and a dark seam. */
const plate = (d: string, color = paint, size = 7) =>
  round(moon, size, shape(d, color)) +
  line(d, '#14121f', 2.6) +
  line(d, light(color, 0.6), 0.9, 'transform="translate(-1.2 -1.4)" opacity=".7"')
const bolt = (x: number, y: number, s = 4) =>
  oval(x, y, s, s, '#14121f') + oval(x - s * 0.2, y - s * 0.25, s * 0.55, s * 0.55, '#c8d4ec')
/** A rod that slides in a tube. */
const piston = (x1: number, y1: number, x2: number, y2: number, w: number) => {
  const [mx, my] = [(x1 + x2) / 2, (y1 + y2) / 2]
  return (
    line(`M${x1} ${y1}L${x2} ${y2}`, '#14121f', w + 4) +
    line(`M${x1} ${y1}L${x2} ${y2}`, '#b8c4dc', w * 0.6) +
    line(`M${mx} ${my}L${x2} ${y2}`, '#6a7694', w) +
    line(`M${mx - w * 0.2} ${my}L${x2 - w * 0.2} ${y2}`, '#e8f0ff', w * 0.18)
  )
}

/** The upper half of a giant made of a sports car, its breastbone at x = 0. */
function giant(): string {
  const pair = (draw: (s: number) => string) => [-1, 1].map(s => group(`scale(${s} 1)`, draw(s))).join('')
  const tyre = (x: number, y: number, r: number) =>
    round(moon, 6, oval(x, y, r, r * 1.05, '#1c1c2c')) +
    many(18, i =>
      line(
        `M0 ${-r * 0.98}V${-r * 0.82}`,
        '#4a4e68',
        4,
        `transform="translate(${x} ${y}) rotate(${i * 20})"`,
      ),
    ) +
    round(moon, 4, oval(x, y, r * 0.62, r * 0.65, '#c0cce0')) +
    many(5, i =>
      shape(`M-5 0L-8 ${-r * 0.56}H8L5 0Z`, '#3a4258', `transform="translate(${x} ${y}) rotate(${i * 72})"`),
    ) +
    oval(x, y, r * 0.16, r * 0.16, '#f0f6ff')
  const wings = pair(
    () =>
      plate(soft('120,196! 196,90 262,-6! 330,6 350,30! 330,120 262,212 190,250!')) +
      plate(soft('214,76! 262,8 312,16 322,34! 306,92 280,128!'), '#1c3a66', 5) +
      shape(soft('232,70! 264,22 284,24 250,92!'), '#a8dcff', 'opacity=".5"') +
      line('M190 214Q240 170 276 134', '#14121f', 4) +
      round(moon, 3, shape(soft('282,170 300,150 320,158 316,180 292,186'), '#14121f')),
  )
  const arms = pair(
    s =>
      piston(236, 262, 262, 380, 26) +
      piston(206, 262, 226, 372, 14) +
      plate(soft('206,366! 262,344 304,360! 326,440 316,560! 206,560! 196,440'), paint, 12) +
      shape('M238 372L268 362L282 560H244Z', '#1c1a28') +
      bolt(216, 392) +
      bolt(300, 384) +
      (s > 0 ? line('M212 470H316M212 486H318', '#14121f', 3) : ''),
  )
  const shoulders = pair(
    () =>
      tyre(278, 262, 60) +
      plate(
        soft(
          '112,188! 170,150 236,150 290,178 330,226! 344,262! 320,256! 300,214 264,204 230,222 214,262! 206,292 150,280 110,250!',
        ),
        paint,
        10,
      ) +
      line('M140 206Q220 170 304 206', '#fff2b8', 3, 'opacity=".8"') +
      rect(300, 214, 26, 12, '#ff5a3a', 'rx="4" transform="rotate(28 312 220)"'),
  )
  const belly =
    plate(both('0,380 90,380 120,440 96,560 0,560'), iron, 12) +
    many(5, i =>
      line(`M${-86 + i * 3} ${430 + i * 26}Q0 ${446 + i * 26} ${86 - i * 3} ${430 + i * 26}`, '#14121f', 5),
    ) +
    pair(() => piston(60, 410, 78, 540, 16))
  // Bonnet, lights and grille of the car are his breast.
  const bonnet = both('0,226 78,214 150,232 186,268 192,322 170,352 0,362')
  const breast =
    plate(bonnet, paint, 16) +
    clip(
      bonnet,
      pair(() => shape('M14 200L44 200L70 372H20Z', '#1a1826')),
      line('M-190 250Q0 214 190 250', '#fff6d0', 4, 'opacity=".7"'),
    ) +
    line('M0 228V360', '#14121f', 3) +
    plate(both('0,356 168,346 186,372 160,412 0,424'), iron, 7) +
    clip(
      both('0,364 100,358 92,404 0,414'),
      rect(-110, 350, 220, 80, '#0c0c18'),
      many(13, i => line(`M${-96 + i * 16} 352V424`, '#8a98b8', 4)),
      line('M-110 386Q0 396 110 386', '#8a98b8', 4),
    ) +
    pair(
      () =>
        plate(soft('112,360! 172,350 180,374 158,400 110,402!'), '#e8f4ff', 4) +
        glow(142, 376, 130, '#fff2b0', 0.85) +
        oval(142, 376, 20, 16, '#fffef0'),
    )
  const helmet = both('0,22 40,26 76,56 88,104 84,150 64,190 36,214 0,220'),
    head =
      piston(-30, 196, -46, 246, 20) +
      piston(30, 196, 46, 246, 20) +
      rect(-24, 190, 48, 60, '#14121f') +
      pair(() => plate(soft('78,92! 104,40 112,44! 116,110 104,160 80,170!'), paint, 5) + bolt(96, 116, 8)) +
      plate(helmet, paint, 13) +
      plate(both('0,12 16,16 22,60 14,96 0,104'), '#1a1826', 4) +
      // The face: plates, slats, round eyes.
      plate(both('0,100 34,92 70,98 72,134 62,176 34,202 0,206'), iron, 7) +
      plate(soft('-70,96! -40,88 0,108 40,88 70,96! 66,112 36,110 0,126 -36,110 -66,112'), paint, 4) +
      pair(
        () =>
          plate(soft('14,160! 40,150 64,148! 58,176 36,200 12,202!'), '#8a98b8', 4) +
          line('M20 172L54 162M18 184L48 176', '#14121f', 3) +
          oval(37, 130, 20, 19, '#0a0c1c'),
      ) +
      plate(both('0,146 8,150 10,200 0,204'), '#5a6684', 3) +
      pair(
        () =>
          glow(37, 130, 46, '#3ac8ff', 0.8) +
          oval(37, 130, 14.5, 14, radial(37, 130, 15, [0, '#ffffff'], [0.4, '#a8f0ff'], [1, '#1c9aff'])) +
          many(8, i => line('M0-10V-14', '#0a3a6a', 1.6, `transform="translate(37 130) rotate(${i * 45})"`)),
      )
  return wings + arms + belly + shoulders + breast + head
}

/** At night before the lights of a city a giant robot bends down to a boy who looks up at him: his breast is the bonnet of a yellow sports car with black stripes, its doors stand up like wings, wheels are his shoulders. */
export default function firstCar(): string {
  const r = dice(2007)
  return (
    sky([0, '#0c1038'], [0.5, '#2c4a94'], [0.8, '#d86a8a'], [1, '#3a2450']) +
    stars(7, 120, 260) +
    beam([120, 420], [-20, -40], 10, 120, '#bfe8ff', 0.5) +
    beam([860, 420], [960, -60], 10, 130, '#bfe8ff', 0.5) +
    skyline(5, 400, 170, '#1c2458', '#ffd88a', 0.85) +
    fog(410, 90, '#e88a9a', 0.35) +
    rect(0, 430, 960, 120, linear(0, 430, 0, 540, [0, '#3a2c58'], [1, '#0a0a1c'])) +
    glow(520, 240, 420, '#5a8aff', 0.4) +
    group('translate(536 26) rotate(-3) scale(.95)', giant()) +
    haze(300, 470, 330, 120, '#fff0b0', 0.4) +
    figure(150, 654, 400, pose(0, [-26, -14], [44, 150], [-5, -3], [6, 4]), {
      view: 'back',
      lamp,
      hair: '#2c1c28',
      top: '#7a2c3c',
      legs: '#2c3860',
      shoes: '#e8e8f0',
      behind:
        shape(soft('-6,5 6,5 7.4,12 7,25 0,27 -7,25 -7.4,12'), '#3a6a8a') +
        line('M-5.6 17Q0 19 5.6 17M-3 21H3', '#14304a', 0.8),
    }) +
    many(30, () => oval(r() * 960, r() * 540, 1 + r() * 1.6, 1 + r() * 1.6, '#fff2c0', 'opacity=".6"')) +
    vignette(0.45, '#06061a')
  )
}
