import { type Lamp, lit } from '../actors.ts'
import {
  blur,
  clip,
  dark,
  glow,
  group,
  H,
  light,
  line,
  linear,
  many,
  oval,
  radial,
  rect,
  shape,
  soft,
  vignette,
  W,
} from '../kit.ts'
import { camera, joints } from '../room.ts'
import { scatter, spark } from '../toon.ts'

const tube: Lamp = { from: [0.2, -0.98], rim: '#d8f8ff', shade: '#3a1a5a', edge: 0.9, depth: 0.5 }

/** The family is just about to race in: on the wall stand their shadows, one with a tower of hair, one with a jagged crown. The brown sofa is still empty but for a pink doughnut, a saxophone, a dummy and a rod that glows green. */
export default function emptySofa(): string {
  const cam = camera({ eye: [0, 1.15, 0], tilt: 6 }),
    floor = cam.floor(0, -5, 6),
    wall = cam.wall(5, 3.3, -5)
  // ---- shadows, thrown from the right by the door's light: father, mother, son, daughter with the baby ----
  const shade = '#6a3a94',
    shadows =
      shape(
        soft(
          '60,470! 56,330 78,262 112,240! 106,214 102,176 128,146 164,146 190,176 188,214 182,240! 222,266 244,330 246,470!',
        ),
        shade,
      ) +
      line('M132 150Q124 122 104 116M152 148Q156 118 176 112', shade, 5) +
      shape(
        soft(
          '286,470! 292,330 312,272 352,246! 350,232! 332,220 330,186 336,160! 312,150 304,100 314,36 364,8 414,36 424,100 416,150 392,160! 398,186 396,220 378,232! 376,246! 418,272 434,330 442,470!',
        ),
        shade,
      ) +
      shape(
        'M462 470V322L482 300L474 286V222L484 234L494 218L504 234L514 218L524 234L534 218L544 234L553 222V286L546 300L568 322V470Z',
        shade,
      ) +
      line('M566 330L604 292L624 296', shade, 17)
  const tower = (x: number, w: number, h: number) =>
    shape(
      `M${x - w} 242C${x - w * 0.5} ${242 - h * 0.4} ${x - w * 0.56} ${242 - h * 0.7} ${x - w * 0.72} ${242 - h}H${x + w * 0.72}C${x + w * 0.56} ${242 - h * 0.7} ${x + w * 0.5} ${242 - h * 0.4} ${x + w} 242Z`,
      linear(x - w, 0, x + w, 0, [0, '#f4d8c8'], [1, '#8a6a9a']),
    ) +
    oval(x, 242 - h, w * 0.72, w * 0.12, '#fff0e0') +
    blur(
      6,
      oval(x + 12, 232 - h - 8, w * 0.7, 12, '#ffffff', 'opacity=".9"'),
      oval(x + 40, 212 - h - 12, w * 0.8, 12, '#ffffff', 'opacity=".7"'),
    )
  const view = 'M716 92H896V242H716Z'

  // ---- the sofa: three fat cushions, rolled arms ----
  const brown = '#b8683a'
  const sofa =
    blur(10, oval(480, 478, 400, 20, '#1a0a34', 'opacity=".6"')) +
    lit(
      tube,
      3,
      rect(150, 458, 26, 22, '#4a2424') + rect(784, 458, 26, 22, '#4a2424'),
      shape(
        soft('156,440! 150,300 176,268 480,258 784,268 810,300 804,440!'),
        linear(0, 258, 0, 430, [0, light(brown, 0.16)], [1, dark(brown, 0.3)]),
      ),
    ) +
    many(3, i =>
      lit(
        tube,
        2.6,
        shape(
          soft(
            `${196 + i * 192},376! ${188 + i * 192},300 ${204 + i * 192},282 ${288 + i * 192},276 ${364 + i * 192},282 ${378 + i * 192},300 ${376 + i * 192},376!`,
          ),
          linear(0, 276, 0, 380, [0, '#d08048'], [1, '#8a4830']),
        ),
      ),
    ) +
    many(9, i => oval(238 + i * 61, 322 + (i % 3 === 1 ? 8 : 0), 4.4, 4, dark(brown, 0.45))) +
    many(3, i =>
      lit(
        tube,
        2.6,
        shape(
          soft(
            `${184 + i * 198},378 ${200 + i * 198},364 ${282 + i * 198},360 ${366 + i * 198},364 ${382 + i * 198},378 ${380 + i * 198},404 ${282 + i * 198},410 ${186 + i * 198},404`,
          ),
          linear(0, 360, 0, 410, [0, '#e09858'], [0.5, '#c07040'], [1, '#7a3c2c']),
        ),
      ),
    ) +
    lit(
      tube,
      2.6,
      shape(
        soft('176,404! 784,404! 792,462! 168,462!'),
        linear(0, 404, 0, 462, [0, '#9a5234'], [1, '#5a2a2c']),
      ),
    ) +
    [-1, 1]
      .map(s =>
        group(
          `translate(${480 + s * 336} 0) scale(${s} 1)`,
          lit(
            tube,
            3,
            shape(
              soft('-42,466! -46,376 -48,340 -30,318 4,310 38,320 50,346 44,372 40,466!'),
              linear(-46, 0, 50, 0, [0, '#d08048'], [1, '#7a3c30']),
            ),
          ),
          `<ellipse cx="0" cy="352" rx="34" ry="30" fill="none" stroke="#8a4830" stroke-width="4"/><ellipse cx="0" cy="352" rx="20" ry="17" fill="none" stroke="#8a4830" stroke-width="3"/>`,
        ),
      )
      .join('')

  // ---- what they have left behind ----
  const doughnut = group(
    'translate(416 346) rotate(-16)',
    lit(
      tube,
      2.4,
      oval(0, 6, 58, 42, radial(-10, 0, 62, [0, '#f4c078'], [1, '#b8703a'])),
      shape(
        soft('-56,2 -50,-24 -18,-36 20,-36 50,-24 57,2 48,16 34,8 22,22 4,12 -12,24 -28,10 -46,18'),
        '#ff86b8',
      ),
    ),
    oval(0, -4, 17, 11, '#8a3a5a'),
    shape(soft('-17,-4 0,-14 17,-4 12,1 0,-5 -12,1'), '#5a2440'),
    shape(soft('-44,-10 -34,-24 -14,-30 -16,-25 -32,-18 -38,-6'), '#ffd8e8', 'opacity=".9"'),
    scatter(5, 34, q => {
      const a = q() * 6.283,
        k = 0.55 + q() * 0.32,
        x = Math.cos(a) * 54 * k,
        y = -6 + Math.sin(a) * 32 * k
      return line(
        `M${x.toFixed(1)} ${y.toFixed(1)}l${(q() * 8 - 4).toFixed(1)} ${(q() * 6 - 3).toFixed(1)}`,
        ['#ffffff', '#ffe04a', '#5ad0ff', '#7ae06a', '#b06af0'][Math.floor(q() * 5)]!,
        3.2,
      )
    }),
  )
  const brass = linear(-30, 0, 40, 0, [0, '#fff0a8'], [0.5, '#f0b030'], [1, '#a8602a'])
  const saxophone = group(
    'translate(650 350) rotate(12) scale(.94)',
    lit(
      tube,
      2,
      line('M-34-118Q-20-130-4-118V-100', '#f0b030', 8) + line('M-46-112L-32-119', '#2a1a34', 9),
      shape(
        soft('-10,-108! 4,-108! 16,0 22,26 38,26 48,6 56,-40! 90,-46! 78,12 58,52 26,62 0,46 -8,10'),
        brass,
      ),
      shape(soft('50,-40! 72,-54 96,-46! 76,-34'), '#7a3c20'),
    ),
    many(
      6,
      i =>
        oval(0 + i * 2.4, -86 + i * 19, 7, 6, '#fff6c8') + oval(0 + i * 2.4, -86 + i * 19, 3.6, 3, '#c87a2a'),
    ),
  )
  const dummy = group(
    'translate(528 374) rotate(-10)',
    lit(tube, 1.4, oval(0, 0, 20, 11, '#ff4a54')),
    oval(0, -5, 9, 9, '#ffc0a8'),
    `<ellipse cx="2" cy="10" rx="11" ry="8" fill="none" stroke="#ff4a54" stroke-width="4"/>`,
  )
  const rod = group(
    'translate(282 356) rotate(20)',
    glow(0, -20, 120, '#6aff4a', 0.95),
    lit(
      tube,
      1.6,
      rect(-9, -66, 18, 84, linear(-9, 0, 9, 0, [0, '#c8ff8a'], [0.5, '#f4ffd8'], [1, '#5ae03a']), 'rx="7"'),
    ),
    rect(-9, -66, 18, 12, '#3a8a3a', 'rx="5"'),
  )
  const skateboard = group(
    'translate(232 496) rotate(-7)',
    blur(5, oval(0, 22, 92, 7, '#1a0a34', 'opacity=".6"')),
    oval(-52, 14, 11, 11, '#f4e8d0') +
      oval(54, 14, 11, 11, '#f4e8d0') +
      oval(-52, 14, 4, 4, '#7a6a8a') +
      oval(54, 14, 4, 4, '#7a6a8a'),
    lit(tube, 2, shape(soft('-100,-14 -82,-6 0,-2 82,-6 100,-14 96,-2 78,6 -78,6 -96,-2'), '#2fb0a0')),
  )
  return (
    shape(wall('M0 0H10V3.3H0Z'), linear(0, 0, 0, 400, [0, '#e8a0a8'], [0.6, '#f4b8a0'], [1, '#e89a90'])) +
    rect(0, 0, W, H, linear(0, 0, W, 0, [0, '#a85ab8', 0.35], [0.6, '#ffd8a0', 0.1], [1, '#ffe0a0', 0.4])) +
    `<g opacity=".62">${blur(3.4, shadows)}</g>` +
    // A window with an evening sky and two cooling towers.
    rect(700, 76, 212, 182, '#fff2dc') +
    clip(
      view,
      rect(716, 92, 180, 150, linear(0, 92, 0, 242, [0, '#5a5ac8'], [0.5, '#ff8a9a'], [1, '#ffd88a'])),
      oval(812, 216, 16, 16, '#fff6d0'),
      tower(782, 34, 100),
      tower(848, 27, 78),
      shape(soft('700,232! 760,222 840,230 900,222! 900,250! 700,250!'), '#5a4a8a'),
    ) +
    line('M806 92V242M716 166H896', '#fff2dc', 8) +
    lit(
      tube,
      2,
      shape(soft('690,60! 722,60! 730,140 718,210 700,272! 674,272! 682,160'), '#5ac0a0'),
      shape(soft('922,60! 890,60! 882,140 894,210 912,272! 938,272! 930,160'), '#5ac0a0'),
    ) +
    rect(670, 52, 272, 9, '#a86a3a', 'rx="4"') +
    // The little boat, crooked as ever.
    group(
      'translate(600 118) rotate(9)',
      blur(4, rect(-50, -34, 108, 82, '#4a1a5a', 'opacity=".4"')),
      lit(tube, 2, rect(-56, -42, 112, 84, '#8a5a3a')),
      rect(-47, -33, 94, 66, '#a8e0f0'),
      rect(-47, 8, 94, 25, '#3a88c8'),
      shape('M-22 8H22L12 20H-14Z', '#8a4030'),
      shape('M2-26V4H24ZM-2-20V4H-18Z', '#ffffff'),
    ) +
    rect(0, 396, W, 12, '#fff2dc') +
    shape(floor('M0 0H10V6H0Z'), linear(0, 400, 0, H, [0, '#5a9a9a'], [1, '#2a4a7a'])) +
    line(floor(joints(0, 0, 10, 6, 0.5, 0.5)), '#7ac0b8', 1.2, 'opacity=".35"') +
    sofa +
    rod +
    lit(
      tube,
      2.6,
      shape(
        soft('190,384! 210,366 282,362 366,366 380,384! 378,404 282,410 188,404'),
        linear(0, 360, 0, 410, [0, '#e8c070'], [0.5, '#c07040'], [1, '#7a3c2c']),
      ),
    ) +
    doughnut +
    saxophone +
    dummy +
    skateboard +
    // The near edge of the television: its flicker falls on everything.
    shape(soft('560,560! 566,524 600,512 800,512 834,524 840,560!'), '#3a1a5a') +
    line('M650 514L610 424M740 514L790 430', '#3a1a5a', 6) +
    oval(609, 420, 8, 8, '#c8b8f0') +
    oval(792, 426, 8, 8, '#c8b8f0') +
    glow(700, 500, 330, '#a8f0ff', 0.4) +
    spark(392, 320, 16) +
    vignette(0.45, '#1f0c40')
  )
}
