import type { Lamp } from '../actors.ts'
import { freeHand } from '../bodies.ts'
import { type Glow, haze, round } from '../form.ts'
import {
  blur,
  clip,
  curve,
  dice,
  glow,
  group,
  light,
  line,
  linear,
  many,
  mountain,
  oval,
  points,
  rect,
  shape,
  sky,
  soft,
  vignette,
} from '../kit.ts'
import { motorbike } from '../props.ts'
import { furry, patchy, rough } from '../surface.ts'

/** Early morning: the sun has just come over the mountains on the left. */
const dawn: Glow = { from: 215, sun: '#ffe0a0', shade: '#2c1c50', lit: 0.85, dim: 0.85 },
  lamp: Lamp = { from: [-0.8, -0.6], rim: '#ffe8b8', shade: '#2c1c50', depth: 0.6, edge: 0.9 },
  skin = '#e0a078',
  wool = '#f4e0c4'

/** Somebody reads in his open notebook: on the left page he has drawn South America and a long red way across it. Behind it an old, heavily loaded motorcycle stands at a mountain lake in the first sun, and a llama nibbles the corner of the diary. */
export default function aPageForTheLlama(): string {
  const r = dice(1952)
  // ---- the lake in the mountains ----
  const land =
    sky([0, '#5a5aa8'], [0.28, '#c88ab8'], [0.5, '#ffc89a']) +
    glow(90, 170, 420, '#ffe8a8', 0.9) +
    patchy(
      { grain: [380, 30], cover: 0.46, edge: 4, seed: 5 },
      rect(0, 0, 960, 230, linear(0, 0, 0, 230, [0, '#ffd0c0', 0.8], [1, '#fff0d0', 0])),
    ) +
    mountain(210, 262, 190, 480, '#ffd8b8', '#8a6aa8', 3, -1) +
    mountain(760, 262, 220, 540, '#ffd8b8', '#7a5a9c', 8, -1) +
    mountain(480, 262, 236, 430, '#fff0dc', '#8a68a8', 5, -1) +
    rect(0, 256, 960, 70, linear(0, 256, 0, 320, [0, '#f0b8a8'], [0.5, '#7a8ac0'], [1, '#3a7a94'])) +
    many(40, () =>
      oval(
        r() * 960,
        262 + r() * 44,
        16 + r() * 50,
        1.2,
        '#fff0d8',
        `opacity="${(0.2 + r() * 0.5).toFixed(2)}"`,
      ),
    ) +
    rough(
      { grain: [60, 16], height: 0.5, from: 215, seed: 6, fine: 3 },
      shape(
        soft('-20,316! 160,304 400,312 640,302 980,314! 980,580! -20,580!'),
        linear(0, 300, 0, 540, [0, '#e0a878'], [1, '#7a4a5a']),
      ),
    )
  // ---- the motorcycle and all it carries ----
  const bundle = (x: number, y: number, w: number, h: number, c: string, turn = 0) =>
    group(
      `translate(${x} ${y}) rotate(${turn})`,
      round(dawn, 6, rect(-w / 2, -h / 2, w, h, c, `rx="${h * 0.42}"`)),
      line(`M${-w * 0.24} ${-h / 2}V${h / 2}M${w * 0.24} ${-h / 2}V${h / 2}`, '#4a2a2c', 4.4),
    )
  const bike = group(
    'translate(372 286) scale(1.3)',
    blur(6, oval(0, 42, 160, 11, '#2c1838', 'opacity=".6"')),
    motorbike(lamp, '#5a6474'),
    bundle(-96, -78, 92, 34, '#a8784a'),
    bundle(-94, -108, 80, 30, '#4a7a6a', -3),
    bundle(-98, -134, 94, 26, '#b8483a', 4),
    round(dawn, 5, shape(soft('-132,-58! -82,-58! -80,-14 -128,-10!'), '#7a4a34')),
    line('M-130-42H-82M-106-42V-30', '#e8c078', 3),
    // A doctor's stethoscope on the handlebar.
    line('M52-96Q40-60 58-52T78-92', '#2a2438', 3.6),
    line('M58-52Q60-34 66-26', '#2a2438', 3.6),
    round(dawn, 2, oval(67, -22, 7, 7, '#d8dce8')),
  )

  // ---- the llama ----
  const llama =
    furry(
      { length: 16, seed: 4, height: 0.8 },
      round(
        dawn,
        22,
        shape(
          soft('806,206! 860,190 912,210 950,300 990,420! 1000,600! 830,600 838,460 830,360 800,300'),
          wool,
        ),
      ),
    ) +
    [
      ['792,150! 776,104 784,58 806,36! 822,70 824,116 822,150!', '#e0b898'],
      ['846,152! 846,104 868,62 894,50! 896,90 880,130 870,156!', '#f0ccac'],
    ]
      .map(([d, c]) => round(dawn, 6, shape(soft(d!), c!)))
      .join('') +
    shape(soft('798,138! 790,104 796,74 804,60! 812,90 812,138!'), '#b8707a') +
    furry(
      { length: 11, seed: 9, height: 0.7 },
      round(
        dawn,
        18,
        shape(soft('770,180 790,140 830,128 872,140 896,186 890,240 856,276 810,280 776,250'), wool),
      ),
    ) +
    round(
      dawn,
      13,
      shape(
        soft('800,180 772,196 736,228 704,262 692,292 700,316 730,324 766,312 806,288 838,262 846,214'),
        '#f4d4b4',
      ),
    ) +
    shape(soft('694,284! 704,262 724,256 734,270! 722,292 704,296'), '#7a4a50') +
    oval(708, 280, 4, 5, '#2c1424') +
    line('M700 302Q726 306 752 294', '#6a3440', 4) +
    // Its eye under long lashes.
    oval(806, 214, 17, 18, '#2a141c') +
    oval(800, 207, 5.6, 5.6, '#ffffff') +
    oval(812, 221, 3, 3, '#ffd8a0', 'opacity=".8"') +
    line('M788 206Q802 188 826 202M792 200L782 190M801 195L796 183M812 194L812 182', '#2a141c', 4)

  // ---- the notebook ----
  const left = 'M474 340Q360 306 226 332L176 548Q340 520 474 552Z',
    right = 'M486 340Q600 306 730 326L786 548Q620 520 486 552Z',
    america = soft(
      '30,2 48,6 62,12 74,22 84,30 98,40 96,54 88,66 84,80 72,88 64,100 56,108 48,118 44,130 46,143 38,141 34,124 34,104 34,84 28,72 18,58 10,44 14,34 16,20',
    ),
    way = points('56,106 48,120 37,112 35,96 32,78 26,66 18,56 32,44 30,24 44,8')
  const book =
    blur(9, shape('M170 350L740 340L820 580H120Z', '#2c1430', 'opacity=".55"')) +
    round(dawn, 7, shape('M216 326Q480 350 742 318L806 570H150Z', '#7a3a2c')) +
    many(3, i =>
      shape(
        `M480 ${342 + i * 3}Q360 ${306 + i * 3} ${224 - i * 4} ${332 + i * 3}L${174 - i * 4} ${552 + i * 3}H${786 + i * 4}L${732 + i * 4} ${326 + i * 3}Q600 ${306 + i * 3} 480 ${342 + i * 3}Z`,
        i % 2 ? '#fff4dc' : '#d8b898',
      ),
    ) +
    shape(left, linear(200, 0, 476, 0, [0, '#fff8e4'], [0.8, '#f8e4c4'], [1, '#c89a80'])) +
    shape(right, linear(484, 0, 780, 0, [0, '#c89a80'], [0.16, '#fbe8c8'], [1, '#fff4dc'])) +
    clip(
      left,
      group(
        'matrix(1.62 0 -.26 1.38 268 336)',
        shape(america, '#a8c890', 'opacity=".75"'),
        line(america, '#4a3a4c', 1.7),
        many(8, i => line(`M${20 + i * 1.9} ${56 + i * 9}l4-7l4 7`, '#6a4a54', 1.2)),
        line(curve(way), '#d82c2c', 2.6, 'stroke-dasharray="4.4 4"'),
        line('M40 4l8 8M48 4l-8 8', '#d82c2c', 2.4),
        oval(56, 106, 3.4, 3.4, '#d82c2c'),
      ),
      // Waves, a whale's tail beside the coast.
      line('M224 420q8-8 16 0t16 0M212 470q8-8 16 0t16 0M420 490q8-8 16 0t16 0', '#5a8ab0', 2.6),
    ) +
    clip(
      right,
      many(5, i => {
        const y = 352 + i * 17
        let d = `M${508 + i * 0.6} ${y}`
        for (let x = 0; x < (i === 4 ? 90 : 196 + i * 4); x += 10)
          d += `q${2 + r() * 2} ${-7 - r() * 4} 5-.6t5 ${r() - 0.6}`
        return line(d, '#34386a', 1.9)
      }),
      // A sketch of the machine.
      group(
        'translate(634 486) rotate(4) scale(.62)',
        line(
          'M-88 0m-38 0a38 38 0 1 0 76 0a38 38 0 1 0-76 0M94 0m-38 0a38 38 0 1 0 76 0a38 38 0 1 0-76 0M-88 0L-30-12L30-8L62-84L46-92M94 0L62-84M-30-12L-56-50H-4L14-70H56M-110-56H-60',
          '#34386a',
          4.4,
        ),
        line('M-130-60q10-40 66-30M-140 44H150', '#34386a', 3, 'opacity=".7"'),
      ),
    ) +
    line('M480 342V552', '#8a5a50', 3)
  // The corner that is being eaten, drawn up between its lips.
  const bite =
    round(dawn, 5, shape(soft('676,330! 700,320 712,304! 748,300! 752,322 741,362! 716,344'), '#fff4dc')) +
    line('M716 308L724 342M736 306L738 350', '#c8a080', 2.4, 'opacity=".7"') +
    line('M708 305Q730 309 756 296', '#6a3440', 4)

  const grip = freeHand(dawn, skin, '150,560 128,510 138,468 164,456 190,470 206,510 210,580', [
    ['170,520 150,580 130,660', [90, 86, 92]],
    ['176,500 214,470 262,452', [50, 38, 27], -0.5],
  ])
  const cuff =
    round(dawn, 10, shape(soft('70,540! 150,520 236,544! 250,620! 50,620!'), '#5a4a3c')) +
    line('M80 552Q150 532 232 556', light('#5a4a3c', 0.4), 3)
  return (
    land +
    haze(480, 300, 460, 24, '#fff0d8', 0.6) +
    bike +
    llama +
    book +
    bite +
    grip +
    cuff +
    group('translate(958 0) scale(-1 1)', grip, cuff) +
    vignette(0.4, '#1c0c30')
  )
}
