import { type Lamp, lit } from '../actors.ts'
import { hand } from '../bodies.ts'
import { builds, car } from '../car.ts'
import { type Glow, relief, round } from '../form.ts'
import { tresses } from '../hair.ts'
import {
  blur,
  fog,
  glow,
  group,
  light,
  line,
  linear,
  many,
  oval,
  pines,
  points,
  rain,
  ribbon,
  shape,
  sky,
  soft,
  vignette,
} from '../kit.ts'
import { both, pair } from '../props.ts'
import { camera, disc } from '../room.ts'

const green = '#4e9a3c',
  storm: Glow = { from: 262, sun: '#d8ff9a', shade: '#08203a', lit: 0.75, dim: 0.95 },
  lamp: Lamp = { from: [0, -1], rim: '#f4ffd0', shade: '#08203a', depth: 0.5 }

/** On a country road in a thunderstorm a green giant, his shirt torn to rags, lifts the front of a car by its bumper; beside him lie a wrench and the flat tyre. */
export default function flatTyreInTheStorm(): string {
  const cam = camera({ eye: [0, 1.1, 0], tilt: -1.4 }),
    auto = car(cam, builds.saloon, [0, 0.78, 6.6], 0, '#4a6a9c', {
      pitch: 17,
      glass: '#20304a',
      shine: '#b8d0f0',
      floor: '#060a18',
    }),
    front = auto.front,
    [lx, ly] = auto.see(0, 0.66, 0.68),
    [rx] = auto.see(0, 0.66, -0.68)
  const bulge = (at: string, a = 0.5) => shape(soft(at), '#ffffff', `opacity="${a}"`)
  // His back, drawn around the spine; 0, 0 lies at the root of the neck.
  const back =
    round(
      storm,
      20,
      shape(
        both('0,-60 30,-56 44,-30 70,-10 110,4 156,34 172,84 150,150 120,214 104,270 116,340! 0,340!'),
        green,
      ),
      pair(() =>
        shape(ribbon(points('80,60 150,54 218,26 232,-36 216,-112'), [130, 118, 98, 88, 46], 34), green),
      ),
    ) +
    // What works below the skin: hoods, shoulder blades, the broad muscles, the columns beside the spine, the arms.
    relief(
      { ...storm, lit: 0.5, dim: 0.8 },
      17,
      5,
      bulge(
        '0,-50 28,-36 60,-6 104,16 70,40 36,70 12,130 0,160 -12,130 -36,70 -70,40 -104,16 -60,-6 -28,-36',
        0.6,
      ),
      pair(
        () =>
          bulge('108,14 146,8 176,30 170,62 140,70 112,50') +
          bulge('62,54 102,40 140,70 134,98 96,104 64,88', 0.6) +
          bulge('48,104 96,110 146,100 146,130 118,190 86,240 60,216 44,160') +
          bulge('8,170 28,140 42,190 44,250 34,340 6,340', 0.45) +
          bulge('160,44 204,24 226,6 238,20 224,50 186,80 160,76', 0.5) +
          bulge('204,6 204,-44 222,-90 240,-66 252,-30 246,4 226,16', 0.5) +
          bulge('188,-30 196,-76 208,-96 210,-50 202,-12', 0.4),
      ),
    ) +
    blur(2.4, line('M0 30V330', '#123a2c', 5, 'opacity=".6"'))
  // The shirt has burst along the spine; one half still hangs from each shoulder.
  const rag = '#dfe6f4',
    cloth =
      round(
        { ...storm, sun: '#ffffff' },
        5,
        shape(
          'M22-34L64-20L104-2L150 20L168 52L150 60L158 78L132 70L128 92L112 72L92 96L86 66L66 78L62 46L40 50L44 22L24 18Z',
          rag,
        ),
        shape(
          'M-24-34L-64-20L-104-2L-152 22L-172 60L-158 70L-168 104L-150 128L-152 160L-128 206L-110 262L-116 340L-44 340L-60 300L-40 280L-66 250L-52 214L-84 206L-70 160L-98 150L-84 110L-108 96L-90 62L-60 66L-64 34L-38 38L-42 12L-22 16Z',
          rag,
        ),
        shape('M116 344L104 268L118 222L96 240L98 262L76 256L80 290L54 292L62 318L36 344Z', rag),
        shape('M-52-30Q0-12 52-30L46-48Q0-34-46-48Z', light(rag, 0.3)),
      ) +
      line(
        'M-130 60Q-120 110-136 150M-100 230L-84 300M-70 0Q-90 20-120 24M74-4Q100 14 130 22M-110 290L-96 330',
        '#7a8ab0',
        3,
        'opacity=".7"',
      )
  const fist = hand(lamp, green, {
    fingers: [
      [2, 6, 0.8],
      [3, 6, 0.8],
      [4, 6, 0.8],
      [6, 8, 0.8],
    ],
    thumb: [-26, 22, 0.9],
  })
  return (
    sky([0, '#0c1434'], [0.4, '#26407a'], [0.62, '#6a90b8'], [1, '#0a1024']) +
    // Lightning behind the wood.
    glow(842, 90, 330, '#b8d0ff', 0.7) +
    line(
      'M850-10L822 70L858 92L826 170L846 182L834 250M822 70L780 110L786 150M826 170L870 214',
      '#e8f0ff',
      3.4,
    ) +
    pines(4, 330, 190, 19, '#1c3258') +
    fog(320, 60, '#7a9cc0', 0.35) +
    pines(9, 372, 250, 13, '#0c1832') +
    shape('M-10 350H970V560H-10Z', linear(0, 350, 0, 540, [0, '#4a6a90'], [0.3, '#2a4068'], [1, '#0a1024'])) +
    shape(
      'M330 350H640L1100 560H-120Z',
      linear(0, 350, 0, 540, [0, '#7a98b8'], [0.4, '#3a5078'], [1, '#141c3c']),
    ) +
    many(2, i =>
      blur(
        12,
        shape(
          i ? 'M640 360L700 360L900 540H700Z' : 'M270 360L330 360L260 540H60Z',
          '#ffeeb0',
          'opacity=".35"',
        ),
      ),
    ) +
    auto.art +
    // The belly of the car, with axle and exhaust.
    shape(
      cam.flat(
        auto.spot(0.1, 0.3, -0.86),
        auto.spot(0.1, 0.3, 0.86),
        auto.spot(5, 0.3, 0.86),
        auto.spot(5, 0.3, -0.86),
      ),
      linear(0, 130, 0, 340, [0, '#3a3c54'], [1, '#0a0c1c']),
    ) +
    shape(
      front('M-.94 .36L-.96 .82Q-.9 .94-.7 .95H.7Q.9 .94 .96 .82L.94 .36Z'),
      linear(0, 20, 0, 130, [0, '#a8c4e8'], [0.3, '#5a7ab0'], [1, '#2c4070']),
    ) +
    shape(front('M-.86 .52H.86V.8H-.86Z'), '#10101c') +
    many(15, i => line(front(`M${-0.42 + i * 0.06} .54V.78`), '#8a9ab4', 2)) +
    line(front('M-.96 .4H.96'), '#5a6a8c', 26) +
    line(front('M-.96 .43H.96'), '#e8f0ff', 7) +
    many(2, i => glow(i ? rx : lx, ly, 210, '#fff2b0', 0.8)) +
    many(2, i => shape(front(disc(i ? -0.68 : 0.68, 0.66, 0.13)), '#fffef0')) +
    rain(3, 120, 0.2, 0.4) +
    // The flat tyre and the wrench.
    blur(5, oval(800, 500, 100, 14, '#060a18', 'opacity=".7"')) +
    lit(lamp, 2, oval(800, 478, 84, 26, '#1c1c2c'), oval(800, 468, 84, 26, '#2c2c40')) +
    oval(800, 467, 46, 13, '#8a94b0') +
    oval(800, 466, 36, 9, '#4a5270') +
    lit(lamp, 1.4, line('M130 500L250 470M236 456L262 486M190 470L196 500', '#a8b4d0', 8)) +
    group(
      'translate(480 276)',
      many(2, i => group(`scale(${i ? -1 : 1} 1) translate(-213 -104) rotate(-80) scale(1.26)`, fist)),
      back,
      cloth,
    ) +
    // His head, bent under the weight.
    group(
      'translate(480 206)',
      round(storm, 8, oval(-47, 8, 10, 16, green), oval(47, 8, 10, 16, green)),
      // Hair on end, shorter at the nape.
      shape(soft('-52,0 -48,-44 -20,-64 16,-66 48,-46 54,0'), '#2c201c'),
      tresses(
        '#3a2c24',
        [
          '2,-40 -40,-58 -66,-34 -74,10',
          '0,-44 -34,-34 -50,10 -52,48',
          '0,-46 -12,-20 -18,20 -20,62',
          '2,-46 14,-20 20,20 22,60',
          '2,-44 36,-34 50,10 54,46',
          '0,-40 42,-58 66,-36 76,6',
        ],
        { seed: 5, count: 110, width: 11, stray: 26, sheen: 0.22, sun: '#e8f0b0' },
      ),
      tresses(
        '#44322a',
        [
          '-26,-52 -54,-50 -72,-30',
          '-14,-58 -30,-44 -40,-16',
          '6,-60 2,-40 4,-10',
          '22,-56 40,-42 44,-14',
          '30,-52 56,-52 76,-34',
        ],
        { seed: 3, count: 44, width: 10, stray: 14, sheen: 0.2, sun: '#e8f0b0' },
      ),
    ) +
    rain(8, 90, 0.2, 0.5) +
    vignette(0.4, '#050818')
  )
}
