import { type Lamp, lit } from '../actors.ts'
import { limb } from '../folk.ts'
import {
  beam,
  blur,
  clip,
  cloud,
  dark,
  dice,
  frond,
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
  ridge,
  sea,
  shape,
  sky,
  soft,
  sun,
  vignette,
  W,
} from '../kit.ts'
import { patchy } from '../surface.ts'
import { scatter, spark } from '../toon.ts'

const gold: Lamp = { from: [-0.8, -0.6], rim: '#fff0b0', shade: '#5a1c3c', edge: 1, depth: 0.5 }
const red = '#e8262e'

/** Late sun on a Californian beach: close to us a red rescue float lies in the foam; behind it two lifeguards in red race along the surf past their wooden tower, water flying from their heels. */
export default function lateSunLongLegs(): string {
  const r = dice(1989)
  const torso = (man: boolean) =>
    man
      ? soft('-20,-118! -26,-160 -36,-204 -30,-232 0,-242 26,-232 34,-204 24,-160 20,-118! 0,-112')
      : soft('-17,-118! -15,-150 -22,-190 -22,-224 0,-236 20,-226 26,-194 15,-152 20,-118! 0,-108')
  // One body, one edge of light: limbs of the same skin melt into each other.
  const runner = (x: number, y: number, k: number, skin: string, man: boolean) => {
    const far = dark(skin, 0.28),
      suit = torso(man)
    return group(
      `translate(${x} ${y}) scale(${k})`,
      lit(
        gold,
        2,
        // Far leg kicks back, far arm swings forward.
        limb('-4,-118 -46,-74 -104,-96', [38, 27, 15], far),
        shape(soft('-100,-108 -116,-112 -134,-130 -140,-124 -126,-98 -104,-88'), far),
        limb('8,-222 44,-186 78,-204', [20, 17, 12], far),
        oval(85, -208, 9, 9, far),
      ),
      lit(
        gold,
        2,
        limb('6,-120 62,-92 58,-24', [44, 33, 17], skin),
        shape(soft('48,-32 66,-32 72,-14 94,-6 92,2 54,2 46,-10'), skin),
        rect(-9, -252, 19, 26, skin),
        shape(suit, skin),
        // Head up, mouth open for air.
        shape(
          soft('-24,-282 -20,-306 4,-314 24,-304 28,-288 38,-276 31,-271 33,-262 24,-250 6,-246 -14,-254'),
          skin,
        ),
        limb('-8,-222 -54,-198 -62,-146', [24, 20, 14], skin),
        oval(-62, -136, 10, 11, skin),
      ),
      clip(
        suit,
        man
          ? shape(soft('-40,-136! 40,-136! 40,-100! -40,-100!'), red)
          : shape(soft('-40,-212! -16,-236! -8,-206 10,-204 14,-234! 40,-214! 40,-100! -40,-100!'), red),
      ),
      man
        ? lit(gold, 2, limb('4,-120 44,-102', [48, 44], red)) +
            line('M-22-132H22', '#ffffff', 3) +
            line('M2-216Q16-206 26-210M4-190h14M4-174h13M4-158h12', dark(skin, 0.35), 2.6, 'opacity=".6"')
        : shape(soft('-19,-126! 20,-126! 18,-104 -2,-98 -18,-106'), red),
      // Hair in the wind.
      man
        ? lit(
            gold,
            1.8,
            shape(
              soft('-26,-276! -30,-302 -14,-322 12,-324 28,-308 26,-298! 10,-302 -4,-296 -8,-282 -14,-268'),
              '#4a2c24',
            ),
          )
        : lit(
            gold,
            1.8,
            shape(
              soft(
                '26,-304 14,-324 -12,-326 -32,-310 -62,-312 -96,-296 -128,-302! -104,-282 -132,-276! -98,-266 -112,-254! -76,-258 -44,-262 -22,-264 -14,-284 -2,-300 12,-304',
              ),
              '#f0c050',
            ),
          ) + line('M-20-316Q-60-304-112-290M-24-298Q-60-286-108-272', '#fff0b0', 3, 'opacity=".7"'),
      oval(16, -284, 2.6, 3.4, '#3a1c24'),
      line('M10-293L22-295', dark(man ? '#4a2c24' : '#a8742a', 0.2), 3),
      line('M31-262Q24-258 20-264', '#a83a44', 2.6),
    )
  }
  const splash = (x: number, y: number, s: number) =>
    many(16, i => {
      const a = Math.PI * (1.02 + (i / 16) * 0.96),
        l = s * (0.5 + r() * 0.9)
      return (
        shape(
          soft(
            `${x - 4},${y}! ${x + Math.cos(a) * l * 0.5 - 3},${y + Math.sin(a) * l * 0.6} ${x + Math.cos(a) * l},${y + Math.sin(a) * l}! ${x + Math.cos(a) * l * 0.5 + 4},${y + Math.sin(a) * l * 0.5} ${x + 5},${y}!`,
          ),
          i % 3 ? '#ffffff' : '#ffe4b8',
          'opacity=".85"',
        ) +
        oval(x + Math.cos(a) * l * 1.2, y + Math.sin(a) * l * 1.15, 1.6 + r() * 4, 1.6 + r() * 4, '#ffffff')
      )
    }) + oval(x, y + 2, s * 0.9, s * 0.13, '#ffffff', 'opacity=".8"')

  // ---- the tower on stilts, its flag, a ramp ----
  const wood = '#8ab8c8'
  const tower = group(
    'translate(800 318)',
    lit(
      gold,
      2,
      ...[-70, -24, 40, 84].map(x => line(`M${x} 0L${x * 1.12} 96`, '#d8c8b8', 10)),
      line('M-66 10L40 84M84 10L-24 84', '#c8b0a0', 5),
      shape('M-96 0H110V12H-96Z', '#f4e4d0'),
    ),
    lit(
      gold,
      2.4,
      shape('M-70 0V-104H84V0Z', linear(-70, 0, 84, 0, [0, light(wood, 0.4)], [1, dark(wood, 0.3)])),
      shape('M-92-100L-66-126H92L112-100Z', '#e8604a'),
    ),
    many(6, i => line(`M-70 ${-16 - i * 16}H84`, dark(wood, 0.25), 1.8, 'opacity=".6"')),
    rect(-52, -78, 62, 40, '#2f5a80'),
    shape('M-52-38L-20-78H-4L-36-38Z', '#bfe4f4', 'opacity=".7"'),
    rect(34, -82, 34, 82, '#f4f8f8'),
    line('M-94 0V-34H-74M-94-34H-60M104 0V-34H84', '#fff6e8', 4),
    line('M-92 4L-190 100M-92-28L-196 74', '#e8d8c8', 7),
    line('M90-126V-190', '#f4f0e8', 4),
    lit(
      gold,
      1.6,
      shape(soft('90,-190! 60,-196 34,-186 8,-192! 8,-162! 34,-156 60,-166 90,-160!'), '#ffc82e'),
    ),
  )
  // ---- the float, big and wet, its rope in the foam ----
  const float = group(
    'translate(236 462) rotate(-11)',
    blur(9, oval(8, 56, 210, 15, '#4a1c34', 'opacity=".5"')),
    line('M206 4Q270-30 312 20T420 34', '#a8882a', 11) + line('M206 2Q270-32 312 18T420 32', '#ffe07a', 5),
    lit(
      gold,
      3.4,
      shape(
        soft('-200,0 -170,-34 -110,-50 0,-54 110,-50 170,-34 208,0 170,36 110,50 0,54 -110,50 -170,36'),
        linear(0, -54, 0, 54, [0, '#ff8a6a'], [0.35, red], [1, '#7a0c28']),
      ),
    ),
    line('M-100-22Q-40-44 20-40M70-38L120-32', '#fff0e0', 7, 'opacity=".9"'),
    lit(
      gold,
      2,
      shape(soft('-60,-46! -52,-66 -20,-72 20,-72 52,-66 60,-46! 44,-46 34,-56 -34,-56 -44,-46'), '#a8142c'),
    ),
    many(2, i =>
      shape(
        soft(`${i ? 108 : -132},-49! ${i ? 134 : -106},-46! ${i ? 134 : -106},46! ${i ? 108 : -132},49!`),
        '#fff6ea',
        'opacity=".92"',
      ),
    ),
    scatter(7, 26, q =>
      oval(-170 + q() * 340, -34 + q() * 66, 2 + q() * 4, 1.6 + q() * 3, '#ffffff', 'opacity=".7"'),
    ),
  )
  const palm = (x: number, y: number, h: number, lean: number) =>
    line(`M${x} ${y}Q${x + lean * 0.2} ${y - h * 0.6} ${x + lean} ${y - h}`, '#8a4a5a', 6) +
    [-172, -140, -100, -60, -20, 14, 160].map(a => frond(x + lean, y - h, h * 0.4, a, '#7a3f5a', 9)).join('')
  return (
    sky([0, '#4a6ad0'], [0.22, '#b88ad0'], [0.42, '#ffb08a'], [0.56, '#ffe2a0']) +
    sun(196, 196, 46, '#fffbe0', '#ffd070') +
    cloud(440, 96, 300, '#ffe8dc', '#d89ab8', 5) +
    cloud(820, 70, 240, '#fff0e4', '#c890c0', 8) +
    many(5, i => beam([196, 196], [420 + i * 130, 20 + i * 130], 8, 60, '#fff0c0', 0.16, 8)) +
    ridge(5, 296, 44, '#c8809a', '#e8a890') +
    palm(676, 302, 92, 12) +
    palm(930, 306, 120, -14) +
    palm(640, 302, 70, -8) +
    sea(292, '#ffb890', '#3f8ac0', '#fff6cc', 196, 4, 260) +
    // Breakers, then the wet sand that mirrors everything.
    many(3, i =>
      shape(
        soft(
          `-20,${330 + i * 26}! 200,${322 + i * 28} 420,${336 + i * 24} 620,${326 + i * 20} 720,${330 + i * 16}! 620,${338 + i * 21} 420,${350 + i * 25} 200,${338 + i * 30} -20,${346 + i * 28}!`,
        ),
        '#ffffff',
        'opacity=".8"',
      ),
    ) +
    shape(
      soft('980,340! 800,352 640,378 480,404 260,424 -20,440! -20,560! 980,560!'),
      linear(0, 350, 0, H, [0, '#f0c090'], [0.5, '#d8987a'], [1, '#8a5468']),
    ) +
    patchy(
      { grain: [200, 26], cover: 0.5, edge: 4, seed: 3 },
      shape(soft('980,356! 640,392 260,436 -20,452! -20,560! 980,560!'), '#fff0d8', 'opacity=".55"'),
    ) +
    blur(7, rect(150, 420, 96, 130, '#fff2c0', 'opacity=".7"')) +
    tower +
    blur(6, shape('M700 414L930 414L960 450L720 440Z', '#5a2c4a', 'opacity=".35"')) +
    // Their mirror images shake in the wet sand.
    `<g opacity=".3">${blur(4, group('translate(0 900) scale(1 -1)', runner(420, 432, 0.6, '#a85a44', false)), group('translate(0 920) scale(1 -1)', runner(620, 442, 0.6, '#8a4a3a', true)))}</g>` +
    splash(350, 436, 56) +
    runner(430, 440, 1.02, '#e8a27c', false) +
    splash(500, 440, 50) +
    splash(548, 450, 60) +
    runner(636, 456, 1.1, '#c07850', true) +
    splash(706, 458, 56) +
    float +
    // Foam runs up round the float.
    scatter(9, 150, q => {
      const x = q() * 520 - 10,
        y = 506 + Math.sin(x / 60) * 9 + q() * 26,
        s = 2 + q() ** 2 * 13
      return oval(x, y, s, s * 0.6, '#ffffff', `opacity="${(0.5 + q() * 0.5).toFixed(2)}"`)
    }) +
    scatter(12, 14, q => spark(q() * W, 320 + q() * 200, 4 + q() * 9, '#fffbe0')) +
    rect(0, 0, W, H, radial(196, 196, 760, [0, '#ffe0a0', 0.3], [1, '#ffb08a', 0.04])) +
    glow(196, 196, 160, '#fff6d0', 0.4) +
    vignette(0.35, '#3a1440')
  )
}
