import { type Lamp, pose } from '../actors.ts'
import { figure } from '../figure.ts'
import { emerge, type Glow, relief, round } from '../form.ts'
import {
  blur,
  cloud,
  fog,
  glow,
  group,
  line,
  linear,
  many,
  oval,
  points,
  rect,
  ribbon,
  shape,
  sky,
  skyline,
  soft,
  toned,
  vignette,
} from '../kit.ts'
import { biplane, both, pair } from '../props.ts'
import { furry, worn } from '../surface.ts'

const dawn: Glow = { from: 205, sun: '#ffffff', shade: '#000000', lit: 0.75, dim: 0.85 },
  lamp: Lamp = { from: [-0.9, -0.4], rim: '#ffffff', shade: '#202020', depth: 0.4 }

/** The ape's face round the point between its eyes, about 420 high: a heavy brow, small sad eyes, a broad muzzle. */
function ape(): string {
  const skin = '#5a5a5e'
  return (
    pair(() => round(dawn, 6, shape(soft('124,-20 152,-34 166,-6 154,30 130,34'), '#48484c'))) +
    furry(
      { length: 17, seed: 4, height: 1.1 },
      round(
        dawn,
        30,
        shape(both('0,-206 56,-196 106,-150 138,-90 150,-20 160,60 156,140 110,214 0,236'), '#3c3c40'),
      ),
    ) +
    // The bare face: sockets, cheeks, muzzle.
    round(
      { ...dawn, dim: 1 },
      14,
      shape(both('0,-70 48,-84 98,-68 118,-34 112,6 98,44 116,92 108,150 66,192 0,204'), skin),
    ) +
    relief(
      { ...dawn, lit: 0.6, dim: 0.9 },
      16,
      6,
      // What stands out: brow, cheekbones, muzzle, nose.
      shape(both('0,-58 44,-78 92,-66 116,-36 104,-24 70,-38 30,-36 0,-26'), '#fff'),
      pair(() => shape(soft('58,22 96,10 100,34 82,58 60,50'), '#fff', 'opacity=".7"')),
      shape(both('0,60 50,66 96,92 104,136 70,176 0,188'), '#fff', 'opacity=".8"'),
    ) +
    // Eyes deep in their sockets, turned to her.
    pair(() => blur(5, oval(54, -6, 34, 20, '#101012', 'opacity=".8"'))) +
    [-1, 1]
      .map(
        s =>
          oval(s * 54, -5, 20, 13, '#d8d8d8') +
          oval(s * 54 - 7, -1, 12, 12.5, '#2a2a2c') +
          oval(s * 54 - 11, -6, 4, 4, '#ffffff') +
          line(`M${s * 54 - 24} -5Q${s * 54} -27 ${s * 54 + 24} -5`, '#0a0a0c', 8) +
          line(`M${s * 54 - 20} 9Q${s * 54} 18 ${s * 54 + 20} 7`, '#1c1c20', 4) +
          line(`M${s * 54 - 18} 22Q${s * 54} 30 ${s * 54 + 20} 19`, '#2c2c30', 3, 'opacity=".8"'),
      )
      .join('') +
    // Nose and mouth.
    round(dawn, 8, shape(both('0,24 20,26 40,48 56,72 48,92 24,90 0,96'), '#47474b')) +
    pair(() => shape(soft('12,76! 22,62 40,64 46,78 34,86 18,86'), '#060608')) +
    line('M0 30V62', '#2a2a2e', 4, 'opacity=".7"') +
    line('M-88 142Q-50 132 0 139Q50 132 88 142', '#08080a', 6) +
    line('M-56 160Q0 152 56 160M-20 112Q0 118 20 112', '#2a2a2e', 4, 'opacity=".7"') +
    line('M-28-92Q0-84 28-92M-40-108Q0-98 40-108M-14-52L-10-30M14-52L10-30', '#1c1c20', 4, 'opacity=".6"')
  )
}

/** Dawn above the clouds, in black and white: a giant ape by the spire of a skyscraper holds a woman in a white dress on his palm and looks at her sadly, while biplanes come out of the sun. */
export default function beautyAndTheBeast(): string {
  const hide = '#4c4c50'
  // A finger of the open hand, with the creases of its joints.
  const finger = (at: string, w: number[]) => {
    const way = points(at),
      [x, y] = way.at(-1)!,
      tip = w.at(-1)! / 2
    return (
      round({ ...dawn, lit: 0.95 }, 11, shape(ribbon(way, w, 22, true), hide), oval(x, y, tip, tip, hide)) +
      way
        .slice(1, -1)
        .map(([px, py], i) =>
          line(
            `M${px - w[i]! * 0.36} ${py - 3}q${w[i]! * 0.36} 9 ${w[i]! * 0.72} 0`,
            '#161618',
            4,
            'opacity=".7"',
          ),
        )
        .join('')
    )
  }
  const woman = figure(268, 452, 216, pose(-3, [92, 70], [112, 84], [-3, -2], [5, 3], -16), {
    view: 'side',
    lamp,
    skin: '#f4f4f4',
    hair: '#e0e0e0',
    style: 'long',
    top: '#ffffff',
    legs: '#ffffff',
    skirt: ['#ffffff', 44, 12, -7],
    waist: 0.8,
    shoes: '#d0d0d0',
  })
  return toned(
    '#0e0c12',
    '#fffaee',
    sky([0, '#3a3a3e'], [0.45, '#8a8a8c'], [0.8, '#e4e4e4'], [1, '#d0d0d0']),
    glow(60, 330, 430, '#ffffff', 0.95),
    many(9, i => shape(`M60 330L${-300 + i * 170} -80L${-210 + i * 170} -80Z`, '#ffffff', 'opacity=".13"')),
    cloud(90, 214, 260, '#ffffff', '#8a8a8e', 5, 0.8),
    cloud(420, 120, 240, '#f0f0f0', '#77777b', 9, 0.7),
    group('translate(130 96) rotate(8) scale(.74)', biplane(lamp, '#4a4a4e', '#6a6a6e')),
    group('translate(330 54) rotate(14) scale(.5)', biplane(lamp, '#5a5a5e', '#7a7a7e')),
    group('translate(60 300) rotate(-4) scale(.42)', biplane(lamp, '#6a6a6e', '#8a8a8e')),
    skyline(4, 520, 130, '#8a8a8e', '#e8e8e8', 0.5),
    fog(470, 90, '#ffffff', 0.7),
    // The mast on top of the highest house.
    many(4, i =>
      rect(
        452 + i * 9,
        330 - i * 34,
        92 - i * 18,
        300,
        linear(452, 0, 544, 0, [0, '#f4f4f4'], [0.35, '#a8a8ac'], [1, '#4a4a4e']),
      ),
    ),
    many(5, i => line(`M${470 + i * 14} 300V540`, '#4a4a4e', 3, 'opacity=".6"')),
    shape(
      both('0,-40! 6,0 18,30 24,60! 0,60!'),
      linear(-24, 0, 24, 0, [0, '#ffffff'], [1, '#4a4a4e']),
      'transform="translate(498 172)"',
    ),
    line('M498 140V60', '#5a5a5e', 4),
    // ---- the beast ----
    furry(
      { length: 24, seed: 2, height: 1.2 },
      round(
        dawn,
        40,
        shape(soft('380,560! 400,470 450,400 520,330 640,260 800,270 900,330 980,400! 980,560!'), '#333337'),
      ),
    ),
    group('translate(664 232) rotate(-5) scale(1.02)', ape()),
    // ---- his hand, and who stands in it ----
    furry(
      { length: 22, seed: 6, height: 1.2 },
      round(dawn, 24, shape(ribbon(points('640,560 520,548 410,506'), [190, 150, 106], 18), '#3a3a3e')),
    ),
    finger('196,466 142,420 132,350 160,306', [62, 58, 50, 38]),
    finger('330,452 336,392 350,336 374,306', [58, 54, 47, 36]),
    finger('226,456 190,392 190,316 216,268', [66, 60, 52, 40]),
    finger('282,452 270,386 280,308 308,262', [64, 60, 52, 40]),
    round(
      dawn,
      18,
      shape(soft('158,448 200,436 290,446 380,440 430,452 450,490 410,530 320,546 230,528 176,492'), hide),
    ),
    blur(6, oval(282, 456, 66, 11, '#0c0c0e', 'opacity=".7"')),
    woman,
    emerge([420, 500], [408, 452], finger('440,520 424,462 392,430 366,420', [84, 66, 52, 38])),
    vignette(0.35, '#000000'),
    worn(3, 0.35),
  )
}
