import { type Lamp, pose } from '../actors.ts'
import { figure } from '../figure.ts'
import { round } from '../form.ts'
import {
  birds,
  blur,
  cloud,
  dice,
  glow,
  group,
  line,
  linear,
  many,
  oval,
  radial,
  rect,
  sea,
  shape,
  sky,
  soft,
  stars,
  vignette,
} from '../kit.ts'
import { patchy, rough } from '../surface.ts'

/** Evening sun behind the bow of a great steamer with four funnels: at its very tip a woman spreads her arms, a man holds her; dolphins leap ahead of the ship. */
export default function atTheBow(): string {
  const r = dice(97),
    lamp: Lamp = { from: [0.86, -0.5], rim: '#ffe2a0', shade: '#2a1040', depth: 0.72, edge: 1 },
    dusk = { from: 330, sun: '#ffc890', shade: '#12082c', lit: 0.9, dim: 0.95 }
  // ---- the ship comes towards us from the left ----
  const hull = soft('-40,250! 260,286 520,322 700,322! 690,350 664,420 640,500 626,580! -40,580!'),
    funnel = (x: number, k: number) =>
      group(
        `translate(${x} ${238 + (k - 0.5) * 30}) rotate(-5) scale(${k})`,
        patchy(
          { grain: [90, 40], cover: 0.62, edge: 3, seed: x },
          shape(
            soft('-30,-190 -60,-250 -150,-300 -280,-320 -270,-260 -150,-240 -60,-190 20,-176'),
            '#5a3c58',
            'opacity=".8"',
          ),
        ),
        round(dusk, 12, shape('M-38 0L-32-168H32L38 0Z', '#e8a850')),
        round(dusk, 12, shape('M-33-136L-31-172H31L33-136Z', '#2c1c34')),
        oval(0, -171, 31, 7, '#160c20'),
      )
  const ship =
    funnel(40, 0.62) +
    funnel(128, 0.56) +
    funnel(204, 0.5) +
    funnel(268, 0.44) +
    // Bridge and decks, all windows lit.
    round(dusk, 6, shape('M-40 214L300 238L326 262L330 292L-40 258Z', '#e8d0cc')) +
    many(15, i => rect(4 + i * 21, 227 + i * 1.7, 11, 7, '#ffd070')) +
    line('M-40 250L336 282', '#8a5c70', 3) +
    line('M372 290L380 130M380 134L300 236M380 134L640 320', '#4a2c48', 3) +
    round(
      dusk,
      22,
      rough(
        { grain: [60, 40], height: 0.16, seed: 4 },
        shape(hull, linear(0, 260, 0, 540, [0, '#2c2040'], [1, '#120a24'])),
      ),
    ) +
    shape(soft('-40,250! 260,286 520,322 700,322! 698,334 520,334 260,300 -40,266!'), '#f0dcd0') +
    many(24, i =>
      oval(20 + i * 25, 302 + i * 2.3, 4 - i * 0.06, 4 - i * 0.06, i % 5 ? '#ffd070' : '#4a3454'),
    ) +
    many(16, i => oval(20 + i * 25, 334 + i * 2.7, 3.6, 3.6, i % 4 ? '#ffc860' : '#4a3454')) +
    // Anchor.
    line('M600 356V400M586 388Q600 414 614 388M590 364H610', '#8c7894', 6)
  const rail =
    line('M420 262Q560 284 690 288M420 278Q560 299 692 304', '#f8e4d4', 3) +
    many(10, i => line(`M${424 + i * 29.6} ${263 + i * 3}V${312 + i * 1.4}`, '#f8e4d4', 3)) +
    line('M690 284V322', '#f8e4d4', 4)
  // ---- the two ----
  const her = figure(660, 300, 214, pose(7, [-104, -98], [78, 84], [-3, -4], [4, 2], -6), {
      view: 'side',
      lamp,
      skin: '#f0b890',
      hair: '#b8482c',
      style: 'long',
      mood: 'smile',
      top: '#4c5ca0',
      legs: '#3c4888',
      skirt: ['#4c5ca0', 45, 12, -9],
      waist: 0.84,
      shoes: '#2c1c34',
    }),
    him = figure(628, 316, 232, pose(3, [40, 60, 0.9, 0.9], [50, 74, 0.9, 0.9], [-8, -4], [6, 0], 4), {
      view: 'side',
      lamp,
      skin: '#e8a880',
      hair: '#c89048',
      top: '#e8dcd4',
      legs: '#6a4c48',
      shoes: '#2c1c34',
      mood: 'calm',
      chest: line('M-1-1Q-3 16-1 33', '#6a4434', 1.4),
    }),
    // A shawl flies behind them.
    shawl = round(
      dusk,
      6,
      shape(soft('640,166! 600,150 556,164 520,146 476,158 500,176 544,182 590,180 634,190!'), '#e87c6c'),
    )
  const dolphin = (x: number, y: number, k: number, turn: number) =>
    group(
      `translate(${x} ${y}) rotate(${turn}) scale(${k})`,
      round(
        dusk,
        6,
        ...[
          '24,12! 20,34 6,42! 8,14!',
          '-6,-20! -18,-46! 8,-38 20,-21!',
          '-56,26! -84,36 -96,26! -80,22 -78,6! -64,14 -50,24!',
          '-66,28! -50,4 -20,-16 20,-22 52,-14 74,2 92,10! 90,17 70,17 48,20 16,16 -16,16 -44,26',
        ].map(d => shape(soft(d), '#646aa4')),
      ),
      shape(soft('88,15! 66,17 40,20 0,17 30,25 56,24'), '#f0ccc4', 'opacity=".8"'),
      oval(60, 2, 2.6, 2.6, '#140a24'),
    )
  return (
    sky([0, '#3c2a7c'], [0.26, '#a84c90'], [0.46, '#f47c64'], [0.68, '#ffc46c'], [1, '#ffe0a0']) +
    stars(7, 60, 130) +
    glow(800, 330, 460, '#fff0b0', 0.95) +
    oval(800, 344, 74, 74, radial(790, 330, 78, [0, '#ffffff'], [1, '#fff0b0'])) +
    cloud(560, 100, 330, '#ffb088', '#a85888', 4, 0.95) +
    cloud(880, 170, 260, '#ffc890', '#c86c80', 8, 0.95) +
    birds(3, 820, 120, 200, 6, '#5a2c58') +
    sea(400, '#ffa868', '#4a2458', '#fff0b8', 800, 5, 260) +
    ship +
    shawl +
    rail +
    him +
    her +
    // The bow wave.
    patchy(
      { grain: [60, 30], cover: 0.66, edge: 5, seed: 6 },
      shape(soft('560,560! 600,500 636,470 676,490 730,520 800,540 800,570! 540,570!'), '#fff4e0'),
    ) +
    blur(6, shape(soft('600,540 640,476 680,500 740,536 700,550'), '#fff0d8', 'opacity=".6"')) +
    dolphin(800, 466, 0.9, -10) +
    dolphin(892, 430, 0.6, 8) +
    many(26, () => {
      const s = 1 + r() * 3
      return oval(730 + r() * 210, 470 + r() * 62, s, s, '#fff4e0')
    }) +
    vignette(0.42, '#1a0830')
  )
}
