import { grip } from '../bodies.ts'
import { type Glow, round } from '../form.ts'
import { charger } from '../horse.ts'
import {
  blur,
  dice,
  fog,
  group,
  line,
  linear,
  many,
  oval,
  points,
  rain,
  rect,
  ribbon,
  shape,
  sky,
  soft,
  toned,
  vignette,
} from '../kit.ts'
import { patchy, rough } from '../surface.ts'

const storm: Glow = { from: 290, sun: '#ffffff', shade: '#08080c', lit: 0.8, dim: 0.95 },
  steel = (x: number) =>
    linear(
      x - 12,
      0,
      x + 12,
      0,
      [0, '#50545c'],
      [0.35, '#f8f8f8'],
      [0.5, '#8a9098'],
      [0.62, '#e8ecf0'],
      [1, '#3a3e46'],
    )

/** A sword that sticks in the mud at 0, 0: a blade `l` long, above it guard and grip, 130 high. */
function sword(l: number, wrap: string, guard: 'round' | 'petals' | 'square', seed: number): string {
  const r = dice(seed),
    top = -l
  const plate = {
    round: oval(0, top, 30, 9, '#4a4c54'),
    petals: many(4, i => oval(-21 + i * 14, top, 10, 9, '#5a5c64')),
    square: rect(-28, top - 8, 56, 16, '#4a4c54', 'rx="6"'),
  }[guard]
  return (
    // Curved a little, with the wavy line of the hardened edge.
    shape(`M-9 ${top}Q2 ${top * 0.5}-5 8L9 2Q15 ${top * 0.5} 9 ${top}Z`, steel(2)) +
    line(`M-5 ${top + 12}Q6 ${top * 0.5} 0 -4`, '#ffffff', 2, 'opacity=".9"') +
    many(5, () => {
      const y = top * (0.15 + r() * 0.75)
      return oval(4 + r() * 6, y, 2, 5 + r() * 5, '#ffffff', 'opacity=".9"')
    }) +
    shape(`M-10 ${top}h20v12h-20Z`, '#b8a878') +
    round(storm, 3, plate) +
    // Grip: ray skin under a crossed band.
    round(
      storm,
      6,
      shape(`M-12 ${top - 6}Q-10 ${top - 60}-12 ${top - 118}H12Q10 ${top - 60} 12 ${top - 6}Z`, wrap),
    ) +
    many(6, i => shape(`M0 ${top - 24 - i * 17}l6 7l-6 7l-6-7Z`, '#f0ece0')) +
    round(
      storm,
      3,
      shape(`M-14 ${top - 114}Q-14 ${top - 130} 0 ${top - 130}Q14 ${top - 130} 14 ${top - 114}Z`, '#6a6c74'),
    )
  )
}

/** In pouring rain seven drawn swords stand in the mud of a village; a fist takes one while armoured riders charge beneath a banner with six circles. */
export default function sevenSwordsInTheMud(): string {
  const r = dice(1954)
  const hut = (x: number, y: number, s: number) =>
    group(
      `translate(${x} ${y}) scale(${s})`,
      rect(-60, -50, 120, 60, '#3a3c40'),
      rect(-20, -40, 34, 50, '#121418'),
      shape(soft('-100,-34! -60,-80 -30,-116! 30,-116! 60,-80 100,-34! 0,-44'), '#585a5e'),
      many(16, i => line(`M${-30 + i * 4} -114L${-92 + i * 12.4} -38`, '#2c2e34', 1.6, 'opacity=".6"')),
      shape('M-36-120H36L30-108H-30Z', '#2c2e34'),
    )
  const rider = (x: number, y: number, s: number, lead: 1 | -1, coat: string) =>
    group(
      `translate(${x} ${y}) scale(${s})`,
      charger(storm, coat, {
        lead,
        top: '#2c2e34',
        legs: '#1c1e22',
        skin: '#8a8c90',
        hat:
          shape(soft('-15,-2! -14,-16 0,-24 14,-16 15,-2! 24,6! 0,2 -24,6!'), '#3a3c44') +
          shape('M-4-20L-26-44L-10-22ZM4-20L26-44L10-22Z', '#c8ccd0'),
        chest: line('M-22 8H22M-24 20H24M-24 32H24', '#7a7e86', 3),
      }),
    )
  const swords: [number, number, number, number, string, 'round' | 'petals' | 'square'][] = [
    [96, 474, 226, -8, '#2c2e36', 'round'],
    [206, 492, 254, 5, '#54565e', 'petals'],
    [320, 470, 236, -4, '#1c1e26', 'square'],
    [432, 498, 262, -1, '#3a3c44', 'round'],
    [552, 472, 232, 4, '#22242c', 'petals'],
    [664, 490, 250, -2, '#5a5c64', 'round'],
    [776, 476, 244, 5, '#2a2c34', 'square'],
  ]
  const skin = '#b89a84'
  return toned(
    '#0c0c10',
    '#f4f2ec',
    sky([0, '#4a4c54'], [0.4, '#9a9ca4'], [0.62, '#d0d2d6'], [1, '#4a4a50']),
    patchy({ grain: [300, 80], cover: 0.55, seed: 4 }, rect(0, 0, 960, 300, '#2c2e36', 'opacity=".75"')),
    shape(
      soft('-20,330! 120,262 300,234 480,246 660,226 840,254 980,320! 980,560! -20,560!'),
      linear(0, 230, 0, 400, [0, '#8a8c92'], [1, '#3a3a40']),
    ),
    fog(270, 60, '#d8dade', 0.5),
    hut(80, 320, 1),
    hut(900, 316, 1.1),
    // The banner of the village.
    line('M752 330V26', '#1c1c22', 7),
    round(
      storm,
      5,
      shape(soft('750,30! 700,44 650,26 590,40! 596,80 588,124! 650,112 700,130 750,118!'), '#e4e4e0'),
    ),
    many(6, i => oval(640 + (i % 3) * 36, 58 + Math.floor(i / 3) * 30 + (i % 3) * 3, 9, 10, '#1c1c22')),
    shape('M612 64L624 92H600Z', '#1c1c22'),
    rider(262, 366, 0.5, 1, '#3a3a40'),
    rider(612, 366, 0.5, -1, '#5a5a60'),
    rider(494, 400, 0.72, 1, '#26262c'),
    rider(378, 392, 0.62, -1, '#3a3a40'),
    fog(392, 70, '#c8cace', 0.5, 7),
    rain(5, 170, 0.3, 0.5),
    // ---- mud ----
    rough(
      { grain: [90, 26], height: 1.1, from: 250 },
      shape(
        soft('-20,440! 200,418 480,428 760,416 980,440! 980,560! -20,560!'),
        linear(0, 420, 0, 540, [0, '#6a6a70'], [1, '#2a2a30']),
      ),
    ),
    many(9, i => oval(60 + i * 108, 470 + ((i * 37) % 60), 50 + (i % 3) * 16, 6, '#d8dade', 'opacity=".5"')),
    ...swords.map(
      ([x, y, l, turn, wrap, guard], i) =>
        blur(5, oval(x + 6, y + 4, 40, 8, '#08080c', 'opacity=".7"')) +
        group(`translate(${x} ${y}) rotate(${turn})`, sword(l, wrap, guard, i + 3)) +
        round(
          storm,
          4,
          shape(
            soft(
              `${x - 30},${y + 10} ${x - 14},${y - 6} ${x + 4},${y - 2} ${x + 20},${y - 8} ${x + 34},${y + 10} ${x},${y + 16}`,
            ),
            '#4a4a50',
          ),
        ),
    ),
    // One is taken.
    round(storm, 9, shape(ribbon(points('836,222 876,262 930,310'), [54, 62, 70], 12), skin)),
    round(
      storm,
      16,
      shape(soft('866,300! 880,262 914,240! 950,246 1010,270! 1010,480! 940,430 890,370!'), '#6a6c74'),
    ),
    shape(soft('866,300! 880,262 914,240! 912,262 896,290 876,316!'), '#24262c'),
    line('M900 330Q930 370 990 400M926 268Q950 290 990 300', '#2c2e34', 4, 'opacity=".6"'),
    group('translate(796 192) rotate(5) scale(.98)', grip(storm, skin)),
    rain(11, 150, 0.3, 0.75),
    many(26, () => {
      const [x, y] = [r() * 960, 440 + r() * 90]
      return (
        `<ellipse cx="${x}" cy="${y}" rx="11" ry="3" fill="none" stroke="#ffffff" stroke-width="1.6" opacity=".7"/>` +
        oval(x - 5, y - 9, 1.6, 2, '#ffffff') +
        oval(x + 6, y - 12, 1.6, 2, '#ffffff')
      )
    }),
    vignette(0.6, '#000000'),
  )
}
