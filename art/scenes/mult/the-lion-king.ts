import { type Lamp, lit } from '../actors.ts'
import { hairs, limb, shag } from '../folk.ts'
import {
  beam,
  beast,
  birds,
  clip,
  cloud,
  dark,
  dice,
  fog,
  glow,
  grass,
  group,
  H,
  line,
  linear,
  many,
  mountain,
  oval,
  points,
  radial,
  rect,
  ribbon,
  ridge,
  shape,
  sky,
  soft,
  vignette,
  W,
} from '../kit.ts'
import { rough } from '../surface.ts'
import { scatter } from '../toon.ts'

const dawn: Lamp = { from: [0, -1], rim: '#ffe08a', shade: '#240820', edge: 1, depth: 0.45 }

/** From behind, out on the tip of a great rock: a shaggy old baboon holds a lion cub up into the rising sun; to the left and right sit its parents, backs to us. Down on the plain stand the herds, as far as one can see. */
export default function heldUpToTheSun(): string {
  const ink = '#3a1630'
  // ---- the plain: row upon row, smaller and paler ----
  const herd = (y: number, h: number, count: number, c: string, seed: number) => {
    const q = dice(seed)
    return many(count, i => {
      const x = ((i + 0.2 + q() * 0.6) * W) / count,
        kind = q()
      return kind < 0.3
        ? beast('giraffe', x, y + q() * h * 0.3, h * 1.9, c, { flip: q() < 0.5 })
        : kind < 0.62
          ? beast('elephant', x, y + q() * h * 0.3, h, c, { flip: q() < 0.5 })
          : // Antelopes with bowed heads.
            group(
              `translate(${x.toFixed(0)} ${(y + q() * h * 0.3).toFixed(0)}) scale(${((q() < 0.5 ? -1 : 1) * h * 0.011).toFixed(3)} ${(h * 0.011).toFixed(3)})`,
              shape(soft('-30,-48 0,-54 28,-50 44,-34 58,-14 52,-8 38,-22 26,-26 -26,-24'), c),
              line('M-24-26V0M-16-26L-12 0M20-26L24 0M28-28V0M46-26L34-52M50-24L42-54', c, 4),
            )
    })
  }
  // ---- the baboon ----
  const fur = '#5a3038'
  const baboon = group(
    'translate(480 444) scale(1.16)',
    lit(
      dawn,
      2.2,
      shape(ribbon(points('10,-40 60,-30 84,-70 66,-112 84,-140'), [12, 10, 9, 8, 12], 30), fur),
      limb('-22,-62 -48,-30 -34,-4', [32, 24, 17], fur) + limb('22,-62 48,-30 34,-4', [32, 24, 17], fur),
      shape(soft('-58,4 -46,-10 -22,-6 -18,4!') + soft('18,4! 22,-6 46,-10 58,4'), dark(fur, 0.3)),
      limb('-34,-148 -52,-200 -26,-242', [27, 22, 15], fur) +
        limb('34,-148 52,-200 26,-242', [27, 22, 15], fur),
      shape(shag('-42,-56 -48,-110 -36,-152 0,-164 36,-152 48,-110 42,-56 0,-40', 4, 70, 0.8), fur),
      // A silver mane round the back of the head.
      shape(shag('-40,-158 -36,-194 0,-212 36,-194 40,-158 22,-136 -22,-136', 6, 60, 0.5), '#b8a0a8'),
    ),
    hairs(6, 40, [-38, -140, 76, 90], fur, 15, 2.6),
    hairs(9, 24, [-30, -196, 60, 50], '#b8a0a8', 14, 2.4),
    // The cub: ears, round head, paws that dangle over the old hands.
    lit(
      dawn,
      2,
      line('M4-246Q20-232 16-212', '#a86a3a', 5),
      oval(16, -209, 5, 6, ink),
      shape(soft('-20,-244 -26,-282 -14,-302 14,-302 26,-282 20,-244 0,-236'), '#c8843c'),
      limb('-22,-290 -42,-278', [13, 11], '#c8843c') + limb('22,-290 42,-278', [13, 11], '#c8843c'),
      limb('-12,-246 -16,-228', [14, 12], '#c8843c') + limb('12,-246 16,-228', [14, 12], '#c8843c'),
      oval(-21, -336, 11, 11, '#b8702c') + oval(21, -336, 11, 11, '#b8702c'),
      shape(soft('-28,-316 -18,-338 0,-344 18,-338 28,-316 14,-298 -14,-298'), '#d8944a'),
    ),
    lit(dawn, 1.6, oval(-22, -250, 9, 11, '#8a5248'), oval(22, -250, 9, 11, '#8a5248')),
  )
  // ---- the parents, very near ----
  const lion = lit(
    { ...dawn, from: [0.6, -0.8] },
    3,
    shape(soft('60,560! 66,450 110,380 190,360 264,390 300,470 306,560!'), '#8a4c34'),
    shape(
      shag('88,430 64,330 90,232 150,190 212,188 268,232 292,330 268,430 200,480 140,476', 14, 84, 0.9),
      linear(70, 0, 290, 0, [0, '#2c1028'], [0.6, '#5a2430'], [1, '#8a3a30']),
    ),
    shape(soft('112,220! 104,184 132,178 146,204!') + soft('214,202! 226,176 256,184 248,222!'), '#8a4c34'),
  )
  const lioness = lit(
    { ...dawn, from: [-0.6, -0.8] },
    3,
    line('M860 530Q930 540 930 480T960 430', '#8a5434', 13),
    shape(
      soft('680,560! 690,450 716,380 760,350 810,356 852,400 880,480 886,560!'),
      linear(680, 0, 886, 0, [0, '#c07c44'], [1, '#5a2c30']),
    ),
    shape(soft('708,300! 704,254 732,252 742,280!') + soft('790,278! 806,250 832,262 822,302!'), '#8a5434'),
    shape(soft('708,330 716,288 764,268 812,290 824,332 806,372 764,386 724,372'), '#b8743e'),
  )
  const rock = soft('-20,560! 120,500 300,462 420,440 480,428! 540,440 660,462 840,500 980,560!')
  return (
    sky([0, '#6a2a6a'], [0.2, '#c8485a'], [0.42, '#ff8a3a'], [0.6, '#ffd060']) +
    glow(480, 214, 560, '#fff0a0', 0.95) +
    oval(480, 214, 168, 168, radial(480, 214, 168, [0, '#fffdf0'], [0.7, '#fff0a8'], [1, '#ffd860'])) +
    many(14, i =>
      beam(
        [480, 214],
        [480 + Math.cos(i * 0.449) * 620, 214 + Math.sin(i * 0.449) * 620],
        20,
        130,
        '#fff0a8',
        0.2,
        10,
      ),
    ) +
    cloud(120, 120, 330, '#ffb07a', '#b8486a', 4, 0.85) +
    cloud(850, 96, 330, '#ffa87a', '#a8406a', 8, 0.85) +
    mountain(760, 340, 130, 420, '#ffc890', '#d8785a', 3, -1) +
    ridge(5, 344, 22, '#f0985a', '#ffc070') +
    herd(348, 15, 24, '#d87a4a', 2) +
    fog(352, 24, '#ffe0a0', 0.55) +
    herd(372, 24, 17, '#b8583f', 5) +
    fog(384, 26, '#ffd08a', 0.4) +
    herd(408, 38, 12, '#8a3a38', 9) +
    fog(424, 30, '#ffb070', 0.35) +
    birds(8, 250, 150, 240, 9, '#8a3040') +
    birds(3, 720, 190, 200, 6, '#8a3040') +
    // ---- the rock runs out to a point ----
    lit(
      dawn,
      4,
      rough(
        { grain: [110, 30], height: 0.45, from: 270 },
        shape(rock, linear(0, 428, 0, H, [0, '#c8704a'], [0.35, '#7a3440'], [1, '#2c0f28'])),
      ),
    ) +
    clip(
      rock,
      line('M480 430L420 560M480 430L560 560M300 464L200 560M660 464L780 560', '#2c0f28', 4, 'opacity=".5"'),
    ) +
    baboon +
    lion +
    hairs(4, 90, [90, 220, 180, 220], '#6a2c30', 30, 4) +
    lioness +
    hairs(7, 30, [710, 390, 140, 130], '#a8683c', 16, 3) +
    grass(8, 556, 40, '#240a20', 90).replace(/<rect[^>]*>/, '') +
    scatter(4, 50, q => oval(q() * W, q() * H, 1 + q() * 2, 1 + q() * 2, '#fff0b0', 'opacity=".7"')) +
    rect(0, 0, W, H, radial(480, 214, 620, [0, '#fff0a0', 0.2], [1, '#fff0a0', 0])) +
    vignette(0.42, '#2a0826')
  )
}
