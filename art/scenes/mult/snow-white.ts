import { type Lamp, lit } from '../actors.ts'
import { hand } from '../bodies.ts'
import { limb } from '../folk.ts'
import {
  blur,
  clip,
  dark,
  dice,
  glow,
  group,
  H,
  line,
  linear,
  many,
  mix,
  oval,
  pines,
  radial,
  rect,
  shape,
  soft,
  sun,
  vignette,
  W,
} from '../kit.ts'
import { camera, joints, tile } from '../room.ts'
import { rough } from '../surface.ts'
import { scatter } from '../toon.ts'

const evening: Lamp = { from: [0, -1], rim: '#ffd890', shade: '#1c1030', edge: 1, depth: 0.5 }

/** One of seven little miners, 150 high with his pointed cap; `bend` tips the cap, `beard` is its length (0 for none), `tool` what he carries. */
const dwarf = (
  x: number,
  y: number,
  k: number,
  tone: string,
  bend: number,
  beard: number,
  fat: number,
  tool: string,
) =>
  group(
    `translate(${x} ${y}) scale(${k})`,
    lit(
      { ...evening, from: [(480 - x) / 400, -0.8], edge: 0.9 },
      1.8,
      tool,
      shape(soft('-24,-14 -4,-16 -4,0! -30,0!'), dark(tone, 0.5)),
      shape(soft('24,-14 4,-16 4,0! 30,0!'), dark(tone, 0.5)),
      shape(
        soft(
          `-18,-84 0,-90 18,-84 ${30 * fat},-56 ${30 * fat},-20 20,-10 -20,-10 ${-30 * fat},-20 ${-30 * fat},-56`,
        ),
        tone,
      ),
      shape(soft('-20,-104 0,-114 20,-104 22,-88 12,-74 -12,-74 -22,-88'), '#a86a54'),
      limb(
        tool === lantern ? '-22,-66 -36,-62 -46,-68' : '-24,-64 -36,-44 -24,-30',
        [15, 13, 11],
        dark(tone, 0.14),
      ),
      limb(tool === pick ? '22,-66 36,-56 36,-82' : '24,-64 36,-44 24,-30', [15, 13, 11], dark(tone, 0.14)),
      oval(tool === lantern ? -46 : -23, tool === lantern ? -71 : -29, 6, 6, '#a86a54') +
        oval(tool === pick ? 36 : 23, tool === pick ? -85 : -29, 6, 6, '#a86a54'),
      oval(-22, -92, 5, 7, '#a86a54') + oval(22, -92, 5, 7, '#a86a54'),
      beard
        ? shape(
            soft(
              `-21,-92 -10,-86 0,-88 10,-86 21,-92 20,-70 ${8 + fat * 3},${-72 + beard} 0,${-62 + beard} ${-8 - fat * 3},${-72 + beard} -20,-70`,
            ),
            '#cbb8b0',
          )
        : '',
      shape(
        soft(
          `-25,-102! -18,-122 ${bend * 0.3 - 4},-146 ${bend},-158 ${bend * 0.5 + 10},-140 20,-120 25,-102! 0,-108`,
        ),
        mix(tone, '#a83a30', 0.35),
      ),
    ),
    oval(0, -90, 6.4, 5, '#c88868'),
    oval(-8, -97, 2.2, 2.8, '#1a0f20'),
    oval(8, -97, 2.2, 2.8, '#1a0f20'),
  )
const pick = line('M26-64L52-128', '#6a4430', 5) + shape(soft('22,-128! 50,-140 84,-116! 54,-126'), '#8a94b0')
const lantern =
  line('M-24-62L-46-70V-58', '#4a3440', 3.4) +
  glow(-46, -42, 60, '#ffb84a', 0.9) +
  rect(-56, -58, 20, 30, '#4a3440', 'rx="3"') +
  rect(-52, -53, 12, 20, '#fff2b0', 'rx="2"')

/** Level with the floor of a cottage: a red apple with one bite has rolled out of a pale hand, while seven little men with lanterns and picks stand thunderstruck in the evening light of the door. */
export default function oneBite(): string {
  const r = dice(1937),
    cam = camera({ eye: [0, 0.62, 0], tilt: 5 }),
    floor = cam.floor(0, -4, 9),
    wall = cam.wall(6, 3.4, -5)
  const plank = many(16, i => shape(floor(tile(i * 0.5, 0, 0.5, 9)), mix('#8a4f34', '#5a3030', r())))
  const [dx, dy] = cam.at(-1.7, 2.35, 6),
    [ex, ey] = cam.at(1.7, 0, 6),
    w = ex - dx,
    door = `M${dx} ${ey}V${dy + 60}Q${dx} ${dy} ${dx + w / 2} ${dy}Q${ex} ${dy} ${ex} ${dy + 60}V${ey}Z`
  const outside = clip(
    door,
    rect(dx, dy, w, ey - dy, linear(0, dy, 0, ey, [0, '#ff8a4a'], [0.45, '#ffc46a'], [0.8, '#fff0b8'])),
    sun(480, 176, 46, '#fffbe0', '#ffd070'),
    group('translate(0 -66) ', pines(5, 330, 190, 26, '#d8784a')),
    group('translate(0 -52)', pines(9, 330, 150, 22, '#a8503c')),
    shape(
      soft(`${dx},${ey - 34}! 400,${ey - 44} 560,${ey - 38} ${ex},${ey - 32}! ${ex},${ey}! ${dx},${ey}!`),
      '#c8784a',
    ),
    shape(`M440 ${ey - 42}L520 ${ey - 42}L600 ${ey}H360Z`, '#ffe0a0'),
  )
  const beam = (d: string) => shape(d, '#5a3428') + line(d, '#8a5238', 2.4)
  // ---- the apple: as wide as the door ----
  const bitten = '38,-76! 30,-56 44,-38! 38,-20 54,-4! 54,14 74,26!',
    skin = soft(`-4,-62 18,-74 ${bitten} 56,62 20,74 0,66 -20,74 -56,62 -82,14 -84,-34 -62,-70 -24,-78`),
    flesh = soft(`${bitten} 56,38 36,22! 32,4 18,-8! 18,-30 10,-46! 14,-64 30,-76!`)
  const apple = group(
    'translate(428 412) rotate(-16)',
    lit(
      { ...evening, from: [0.25, -0.97] },
      3,
      shape(skin, radial(-24, -24, 130, [0, '#ff7a54'], [0.35, '#e02034'], [0.8, '#8a0c2c'], [1, '#4a0828'])),
    ),
    clip(
      skin,
      shape(flesh, linear(10, 0, 70, 0, [0, '#e8c078'], [0.5, '#fff2c8'], [1, '#fffbe8'])),
      line('M10-46Q18-30 18-8Q32 4 36 22', '#b8e884', 4, 'opacity=".9"'),
    ),
    shape(soft('-62,-30 -44,-56 -28,-58 -44,-30 -50,0 -60,-4'), '#ffd0b8', 'opacity=".8"'),
    line('M0-62Q0-88 14-102', '#5a3424', 8),
    lit(evening, 2, shape(soft('10,-94! 30,-118 62,-116 76,-104! 52,-88 28,-86'), '#6aa84a')),
    line('M14-94Q44-106 70-104', '#3a6a34', 2.4),
  )
  const crew: [number, number, number, string, number, number, number, string][] = [
    [396, ey - 8, 0.86, '#5a4a6a', 14, 26, 0.9, ''],
    [566, ey - 8, 0.88, '#6a4a4a', -18, 30, 1, pick],
    [480, ey - 4, 0.98, '#4a5a5a', 8, 40, 1.1, ''],
    [330, ey + 10, 1, '#6a503a', -16, 28, 1.15, pick],
    [634, ey + 12, 1.02, '#4a4a70', 20, 34, 0.95, ''],
    [424, ey + 22, 0.94, '#5a6040', 24, 0, 0.85, ''],
    [548, ey + 24, 1.1, '#703a3c', -10, 44, 1.2, lantern],
  ]
  return (
    rect(0, 0, W, H, '#2a1624') +
    rough(
      { grain: [90, 40], height: 0.35, from: 270 },
      shape(wall('M0 0H10V3.4H0Z'), linear(0, 0, 0, 330, [0, '#3a2030'], [1, '#6a3c38'])),
    ) +
    glow(480, 260, 420, '#ff9a4a', 0.55) +
    outside +
    line(door, '#3a1c20', 26) +
    line(door, '#8a5034', 18) +
    line(door, '#ffce80', 3) +
    beam('M-10 34H970V66H-10Z') +
    beam('M176 66H204V340H176Z') +
    beam('M762 66H790V340H762Z') +
    plank +
    line(floor(joints(0, 0, 8, 9, 0.5, 2.3, 0)), '#2a1420', 2.4, 'opacity=".7"') +
    // Light from the door lies on the boards; the little men's shadows reach for the apple.
    blur(
      7,
      shape(
        `M${dx + 10} ${ey}H${ex - 10}L900 560H60Z`,
        linear(0, ey, 0, H, [0, '#ffd890', 0.9], [1, '#ff9a4a', 0.25]),
      ),
    ) +
    blur(
      5,
      ...crew.map(([x]) =>
        shape(
          `M${x - 16} ${ey + 10}H${x + 16}L${480 + (x - 480) * 2.1 + 44} 560H${480 + (x - 480) * 2.1 - 44}Z`,
          linear(0, ey, 0, 540, [0, '#2a1030', 0.62], [1, '#2a1030', 0.1]),
        ),
      ),
    ) +
    // Seven hooks, seven spoons: a shelf on either side.
    many(2, i =>
      group(
        `translate(${i ? 872 : 88} 196)`,
        rect(-66, 0, 132, 10, '#8a5238'),
        many(4, j =>
          lit(
            evening,
            1.6,
            shape(
              soft(`${-60 + j * 33},-22! ${-34 + j * 33},-22! ${-40 + j * 33},0 ${-54 + j * 33},0`),
              ['#c8784a', '#a85a48', '#d89a5a', '#9a6a5a'][j]!,
            ),
          ),
        ),
        many(
          i ? 3 : 4,
          j => line(`M${-50 + j * 32} 12v20`, '#c8a070', 3) + oval(-50 + j * 32, 38, 6, 9, '#c8a070'),
        ),
      ),
    ) +
    crew.map(d => dwarf(...d)).join('') +
    // ---- the hand that let it fall ----
    blur(
      8,
      shape('M560 470L960 452V520L620 520Z', '#1a0820', 'opacity=".55"'),
      oval(428, 486, 96, 13, '#1a0820', 'opacity=".7"'),
    ) +
    apple +
    group(
      'translate(742 464) rotate(184) scale(1.7 -1.7)',
      hand({ ...evening, from: [0.2, 0.98] }, '#ffe6dc', {
        palm: true,
        fingers: [
          [-14, -16, 1],
          [-4, -14, 1.02],
          [5, -12, 1],
          [16, -14, 0.95],
        ],
        thumb: [-66, 26],
      }),
    ) +
    lit(
      evening,
      3,
      shape(
        soft('734,430! 758,410 830,396 980,380! 980,560! 850,544 762,520 730,504! 742,468'),
        linear(0, 390, 0, 540, [0, '#fff6ec'], [1, '#a890b8']),
      ),
    ) +
    line(
      'M756 426Q776 466 756 504M800 412Q822 470 800 522M850 402Q872 470 850 534M904 396Q922 470 904 546',
      '#b8a0c4',
      3,
      'opacity=".7"',
    ) +
    scatter(4, 40, q =>
      oval(
        200 + q() * 560,
        90 + q() * 360,
        1 + q() * 2.4,
        1 + q() * 2.4,
        '#ffe8b0',
        `opacity="${(0.3 + q() * 0.5).toFixed(2)}"`,
      ),
    ) +
    vignette(0.6, '#12061c')
  )
}
