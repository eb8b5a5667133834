import { type Lamp, pose } from '../actors.ts'
import { car } from '../car.ts'
import { figure } from '../figure.ts'
import { round } from '../form.ts'
import {
  blur,
  clip,
  cloud,
  dice,
  glow,
  group,
  line,
  linear,
  many,
  oval,
  rect,
  shape,
  sky,
  soft,
  vignette,
} from '../kit.ts'
import { camera, tile } from '../room.ts'
import { blend, rough } from '../surface.ts'

/** Low sun on an empty airfield: a yellow sports car with black stripes stands before a hangar, but the shadow it throws on the gate is that of a giant robot; a boy stares at it. */
export default function itsShadow(): string {
  const r = dice(41),
    view = camera({ eye: [0, 1.5, 0], tilt: -3 }),
    sun = { from: 190, sun: '#ffe6a8', shade: '#2a1440', lit: 0.9, dim: 0.9 },
    lamp: Lamp = { from: [-0.9, -0.4], rim: '#ffe6a8', shade: '#2a1440', depth: 0.6, edge: 0.95 }
  // ---- hangar: an arched gate of ribbed steel ----
  const wall = view.wall(15, 7.4, -9),
    gate = wall('M1.2 7.4V3.4Q9 -1.3 16.8 3.4V7.4Z'),
    hangar =
      round(sun, 8, shape(wall('M0 7.4V3.2Q9 -2.8 18 3.2V7.4Z'), '#a8707c')) +
      shape(gate, linear(100, 0, 860, 0, [0, '#ffe0a0'], [0.55, '#f4b878'], [1, '#c87c68'])) +
      clip(
        gate,
        many(52, i =>
          line(wall(`M${1.2 + i * 0.3} 0V7.4`), i % 2 ? '#fff0c4' : '#b87058', 2.4, 'opacity=".5"'),
        ),
        many(4, i => line(wall(`M1 ${1.6 + i * 1.6}H17`), '#a8604c', 3, 'opacity=".4"')),
        line(wall('M9 0V7.4'), '#7a4048', 5, 'opacity=".7"'),
        many(5, i => shape(wall(tile(3.2 + i * 2.4, 1.7, 1.4, 0.6)), '#8cb4c8', 'opacity=".55"')),
      )
  // ---- the shadow: broad shoulders, doors like wings, fists ----
  const shadow = clip(
    gate,
    blend(
      'multiply',
      0.82,
      group(
        'translate(106 12) scale(.79)',
        blur(
          2.8,
          ...[
            // Head with two short horns.
            '452,92! 458,70! 466,84! 480,78! 496,84! 504,70! 510,92! 512,122! 498,142! 464,142! 450,122!',
            '440,138! 522,138! 566,156! 590,196! 560,262! 528,300! 434,300! 402,262! 372,196! 396,156!',
            // Doors and wheels on the shoulders.
            '392,160! 330,96! 286,84! 300,140! 340,196! 380,206!',
            '570,160! 632,96! 676,84! 662,140! 622,196! 582,206!',
            // Arms: one hangs, the other greets.
            '384,178! 352,200! 336,262! 354,276! 344,336! 326,350! 330,386! 366,388! 376,346! 386,282! 396,214!',
            '578,178! 616,206! 650,236! 668,214! 690,164! 680,146! 690,112! 722,116! 728,150! 712,176! 694,240! 662,274! 616,262! 574,222!',
            // Hips and legs.
            '440,294! 522,294! 534,330! 428,330!',
            '428,324! 478,324! 470,392! 480,440! 462,520! 470,560! 384,560! 400,500! 396,430! 416,380!',
            '486,324! 534,324! 548,380! 566,430! 562,500! 580,560! 494,560! 502,520! 484,440! 492,392!',
          ].map(d => shape(soft(d), '#5a2c6c')),
          oval(346, 186, 27, 27, '#5a2c6c'),
          oval(616, 186, 27, 27, '#5a2c6c'),
        ),
      ),
    ),
  )
  // ---- the car ----
  const yellow = '#ffbe14',
    sports = car(
      view,
      {
        line: [
          ['0.1,0.24! 0,0.4 0.04,0.62! 0.16,0.72 1.0,0.86 1.64,0.93!'],
          ['1.64,0.93! 2.34,1.28!', 'glass'],
          ['2.34,1.28! 2.7,1.33 3.1,1.3!'],
          ['3.1,1.3! 3.86,1.04!', 'glass'],
          ['3.86,1.04! 4.5,1.02! 4.62,0.8 4.6,0.4 4.5,0.28!'],
        ],
        wide: 0.96,
        waist: 0.9,
        lean: 0.5,
        taper: 0.1,
        axles: [0.88, 3.72],
        tyre: 0.36,
        sill: 0.24,
      },
      [1.7, 0, 8.3],
      -58,
      yellow,
      { glass: '#3c4c70', shine: '#fff6d0', floor: '#2a1440' },
    )
  const painted =
    sports.art +
    // Black stripes over the bonnet, lamps, grille, door.
    [-0.42, 0.16]
      .map(s =>
        shape(
          view.flat(
            ...[
              [0.2, 0.73, s],
              [1.0, 0.868, s],
              [1.64, 0.935, s],
              [1.64, 0.935, s + 0.26],
              [1.0, 0.868, s + 0.26],
              [0.2, 0.73, s + 0.26],
            ].map(([u, v, w]) => sports.spot(u!, v! + 0.006, w!)),
          ),
          '#241a30',
        ),
      )
      .join('') +
    shape(sports.front('M-.5 .34H.5V.5H-.5Z'), '#241a30') +
    shape(sports.front('M-.86 .5H-.56V.64L-.86 .62Z'), '#fffbe8') +
    shape(sports.front('M.56 .5H.86L.86 .62L.56 .64Z'), '#fffbe8') +
    line(sports.side('M1.7 .3Q1.66 .7 1.74 .92M3.06 .3Q3.2 .7 3.04 .92M1.7 .3H3.06'), '#a8680c', 2) +
    shape(sports.side('M1.9 .97L2.4 1.22H3.04L3.5 1.02L3.4 .97Z'), '#3c4c70') +
    line(sports.side('M2.86 .97V1.22'), yellow, 4) +
    shape(sports.side('M2.72 .76H2.96V.8H2.72Z'), '#fff0b0')
  const [lx, ly] = sports.see(0.02, 0.56, 0.7),
    [mx, my] = sports.see(0.02, 0.56, -0.7)
  const floor = view.floor(0, -14, 15)
  return (
    sky([0, '#3c5ca8'], [0.3, '#e89a7c'], [0.5, '#ffd090']) +
    cloud(110, 110, 240, '#ffd8b0', '#c87c88', 4, 0.9) +
    cloud(884, 84, 220, '#ffc8a0', '#b06c88', 8, 0.9) +
    hangar +
    rough(
      { grain: [160, 12], height: 0.3, seed: 5, from: 190, fine: 2 },
      shape(floor('M0 0H28V14.9H0Z'), linear(0, 380, 0, 540, [0, '#e0a078'], [1, '#8a5468'])),
    ) +
    line(floor('M0 4H28M0 8H28'), '#7a4858', 2, 'opacity=".5"') +
    shadow +
    // It begins at the wheels and lies on the ground first.
    blend('multiply', 0.6, blur(4, shape(soft('470,446! 640,470! 566,404! 430,404!'), '#6a3c78'))) +
    painted +
    glow(lx, ly, 54, '#bfe8ff', 0.9) +
    glow(mx, my, 54, '#bfe8ff', 0.9) +
    blend('multiply', 0.6, blur(3, shape(soft('176,516! 212,518! 330,470! 318,462!'), '#6a3c78'))) +
    figure(190, 522, 236, pose(-3, [-52, -160, 1, 1], [52, 160, 1, 1], [-9, -3], [9, 4], -6), {
      view: 'back',
      lamp,
      head: 1.06,
      top: '#c8483c',
      sleeves: 'short',
      legs: '#4c5c94',
      shoes: '#f0ece4',
      hair: '#4a2c28',
    }) +
    many(40, () =>
      oval(r() * 960, 120 + r() * 380, 0.8 + r() * 1.6, 0.8 + r() * 1.6, '#fff0c0', 'opacity=".7"'),
    ) +
    rect(0, 0, 960, 540, linear(0, 0, 960, 0, [0, '#ffd080', 0.16], [1, '#3a1c5a', 0.2])) +
    vignette(0.45, '#241038')
  )
}
