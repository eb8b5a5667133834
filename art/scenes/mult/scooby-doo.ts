import { type Lamp, lit } from '../actors.ts'
import { type Build, car } from '../car.ts'
import { limb } from '../folk.ts'
import {
  beam,
  blades,
  blur,
  cloud,
  dark,
  glow,
  group,
  H,
  line,
  linear,
  many,
  oval,
  rect,
  shape,
  sky,
  soft,
  stars,
  sun,
  vignette,
} from '../kit.ts'
import { bareTree } from '../props.ts'
import { camera, disc, type Sheet } from '../room.ts'
import { patchy } from '../surface.ts'
import { eye, scatter } from '../toon.ts'

const lamps: Lamp = { from: [-0.7, -0.7], rim: '#fff2a8', shade: '#0c1030', edge: 1, depth: 0.5 }
const bus: Build = {
  line: [
    ['0.04,0.36! 0,0.6 0.04,0.98! 0.14,1.14 0.3,1.2!'],
    ['0.3,1.2! 0.62,1.82!', 'glass'],
    ['0.62,1.82! 0.9,1.98 2.4,2.04 3.9,2.0 4.1,1.9! 4.2,1.2 4.18,0.4!'],
  ],
  wide: 0.92,
  waist: 1.16,
  lean: 0.12,
  taper: 0.05,
  axles: [0.8, 3.3],
  tyre: 0.36,
  hub: '#ff9a3a',
  sill: 0.36,
}

/** At the gate of a haunted house a small bus painted with flowers throws its headlights on the drive. A huge brown dog has leapt into the arms of a lanky boy, both stare at the door, where two yellow eyes have opened; the big glasses of a girl lie lost on the ground. */
export default function whoIsAtHome(): string {
  const cam = camera({ eye: [0, 1.35, 0], tilt: 1 })
  // ---- the house on its hill: crooked, one lit window, eyes in the dark door ----
  const wood = '#2c3a5a'
  const house = group(
    'translate(640 330)',
    shape(
      'M-150 0V-130L-166-134L-92-210L-16-134L-30-130V-96H40V-176L24-180L78-262L132-180L116-176V0Z',
      linear(-150, -260, 130, 0, [0, '#1a2444'], [1, wood]),
    ),
    line('M-166-134L-92-210L-16-134M24-180L78-262L132-180', '#7ac0a0', 3, 'opacity=".8"'),
    line('M78-262V-300M70-290H88', '#1a2444', 4),
    shape('M-70-186V-226H-52V-170Z', '#1a2444'),
    many(13, i =>
      line(
        `M-148 ${-122 + i * 10}L-32 ${-120 + i * 10}M42 ${-168 + i * 13}H114`,
        '#1a2444',
        1.8,
        'opacity=".7"',
      ),
    ),
    // Windows: boarded, broken, lit.
    shape('M-128-108H-98V-64H-128Z', '#101830') + line('M-132-100L-94-74M-132-76L-94-98', '#6a5a50', 6),
    shape('M-80-108H-50V-64H-80Z', '#ffd85a') +
      line('M-65-108V-64M-80-86H-50', '#1a2444', 3.4) +
      shape(soft('-72,-64! -74,-84 -66,-94 -58,-84 -60,-64!'), '#3a2a3a'),
    shape('M62-150Q78-172 94-150V-116H62Z', '#6ae0a8', 'opacity=".85"') +
      line('M78-160V-116M62-136H94', '#1a2444', 3),
    // Porch and door.
    shape('M-26-96H46L66-78H-46Z', '#3a4a6a'),
    line('M-36-78V0M56-78V0', '#4a5a7a', 7),
    shape('M-14 0V-58Q10-82 34-58V0Z', '#070a1c'),
    glow(10, -36, 44, '#ffe04a', 0.6),
    oval(2, -38, 6, 4.6, '#ffe95a') +
      oval(19, -38, 6, 4.6, '#ffe95a') +
      oval(2, -38, 1.8, 4, '#1a1020') +
      oval(19, -38, 1.8, 4, '#1a1020'),
    shape('M-50 0H72L86 10H-64Z', '#4a5a7a'),
  )
  // ---- the bus: orange flowers on turquoise, nose towards the house ----
  const paint = '#4ac0b0',
    auto = car(cam, bus, [-2.35, 0, 7.2], 128, paint, {
      glass: '#1c2c4a',
      shine: '#d8ffe8',
      floor: '#060a1c',
      tread: 30,
    }),
    flower = (x: number, y: number, s: number, on: Sheet) =>
      many(6, i =>
        shape(
          on(disc(x + Math.cos(i * 1.047) * s * 0.62, y + Math.sin(i * 1.047) * s * 0.62, s * 0.42)),
          '#ff8a2e',
        ),
      ) + shape(on(disc(x, y, s * 0.4)), '#ffe04a')
  const wave = auto.side(
    `M-.2 .3V.66${many(30, i => `L${(i * 4.6) / 29 - 0.2} ${(0.72 + Math.sin(i * 0.52) * 0.13).toFixed(3)}`)}L4.4 .3Z`,
  )
  const van =
    auto.art +
    shape(wave, '#a0dc4a') +
    flower(0.9, 1.02, 0.2, auto.side) +
    flower(2.3, 0.86, 0.3, auto.side) +
    flower(3.72, 1.04, 0.22, auto.side) +
    [1.05, 2.2, 3.2]
      .map(
        u =>
          shape(auto.side(`M${u} 1.28H${u + 0.8}L${u + 0.78} 1.74H${u + 0.04}Z`), '#1c2c4a') +
          shape(
            auto.side(`M${u + 0.1} 1.3H${u + 0.3}L${u + 0.5} 1.74H${u + 0.3}Z`),
            '#8ac0d8',
            'opacity=".5"',
          ),
      )
      .join('') +
    // Wheels again, over the painted wave.
    [0.8, 3.3]
      .map(
        u =>
          shape(auto.side(disc(u, 0.36, 0.37)), '#181424') +
          shape(auto.side(disc(u, 0.36, 0.22)), '#ff9a3a') +
          shape(auto.side(disc(u, 0.36, 0.1)), '#ffe04a'),
      )
      .join('')
  const [hx, hy] = auto.see(-0.05, 0.8, 0.6),
    [hx2, hy2] = auto.see(-0.05, 0.8, -0.6)

  // ---- dog and boy: a knot of long limbs ----
  const fur = '#9a6238',
    skin = '#e8b48c'
  const pair = group(
    'translate(492 506) scale(1.12)',
    blur(5, oval(0, 2, 76, 9, '#050818', 'opacity=".7"')),
    lit(
      lamps,
      2.2,
      // Knees that knock.
      limb('-16,-122 -30,-66 -8,-10', [26, 20, 18], '#8a4a3a'),
      limb('14,-122 -2,-66 24,-10', [26, 20, 18], '#7a3e34'),
      shape(soft('-34,2 -30,-14 -6,-14 4,-2 2,4 -32,6'), '#3a2a30') +
        shape(soft('10,-2 16,-14 38,-14 44,2 40,6 12,5'), '#3a2a30'),
      shape(soft('-30,-118! -36,-170 -28,-222 0,-234 28,-222 36,-170 30,-118! 0,-108'), '#8ab03a'),
    ),
    // The dog lies in his arms like a baby; all four legs in the air.
    lit(
      lamps,
      2.2,
      limb('50,-186 92,-176 112,-206', [24, 16, 12], dark(fur, 0.24)),
      limb('-36,-190 -74,-214 -86,-250', [24, 16, 12], dark(fur, 0.24)),
      line('M78-150Q112-140 122-112T104-74', fur, 9),
      shape(soft('-52,-176 -40,-210 0,-222 44,-214 82,-186 88,-154 60,-136 10,-134 -34,-142'), fur),
      limb('58,-176 96,-212 84,-246', [28, 18, 13], fur) + oval(84, -250, 10, 9, fur),
      limb('20,-204 46,-246 30,-276', [24, 16, 12], fur) + oval(29, -280, 9, 9, fur),
    ),
    [
      [10, -176, 7],
      [34, -160, 6],
      [54, -182, 5],
    ]
      .map(([x, y, s]) => oval(x!, y!, s!, s! * 0.8, '#4a2a20', 'opacity=".8"'))
      .join(''),
    lit(
      lamps,
      2,
      limb('-32,-206 -58,-156 8,-134', [24, 21, 17], '#a0c84a'),
      limb('32,-212 62,-160 38,-128', [24, 21, 17], '#a0c84a'),
      oval(14, -134, 11, 9, skin),
      oval(34, -126, 11, 9, skin),
    ),
    // Two heads, hair on end.
    group(
      'translate(22 -16) rotate(6 14 -270)',
      lit(
        lamps,
        2.2,
        limb('-18,-196 -4,-226 8,-252', [24, 19, 18], skin),
        shape(soft('-4,-300 14,-316 34,-304 36,-276 26,-246 12,-236 -2,-248'), skin),
        shape(
          soft(
            '-12,-262! -14,-300 -2,-330! 6,-318 18,-342! 24,-320 40,-330! 40,-304! 30,-304 14,-302 4,-290 2,-262!',
          ),
          '#b87840',
        ),
        shape(soft('8,-240! 18,-232 16,-222! 8,-230!'), '#b87840'),
      ),
      eye(16, -288, 8, 0.6, -0.1, '#1a1020', 0.3) + eye(31, -288, 7.4, 0.6, -0.1, '#1a1020', 0.3),
      oval(23, -256, 7, 8, '#4a1424'),
    ),
    group(
      'translate(-24 12)',
      lit(
        lamps,
        2.2,
        shape(
          soft('-74,-250! -92,-296 -78,-304 -58,-280!') + soft('-44,-284! -40,-324 -26,-318 -22,-284!'),
          dark(fur, 0.1),
        ),
        shape(
          soft(
            '-76,-250 -68,-284 -42,-294 -20,-284 -8,-262 18,-252 30,-240 26,-226 4,-222 -20,-216 -52,-214 -74,-228',
          ),
          fur,
        ),
      ),
      eye(-42, -262, 11, 0.7, -0.1, '#1a1020', 0.3) + eye(-20, -264, 10, 0.7, -0.1, '#1a1020', 0.3),
      shape(soft('16,-256 32,-250 34,-238 24,-232 14,-242'), '#1a1020') +
        oval(22, -249, 4, 2.6, '#ffffff', 'opacity=".8"'),
      shape(soft('-26,-226! -4,-230 18,-228! 10,-208 -12,-206'), '#4a1424') +
        shape('M-22-227L-17-219L-12-228L-6-219L0-229L6-220L12-228L16-227Z', '#ffffff'),
      line('M-70-218Q-50-200-24-206', '#3a6ae0', 9),
      oval(-42, -204, 7, 8, '#ffd84a'),
    ),
    line('M-132-284l-12-8M-134-262h-14M84-340l12-10M88-318h14', '#ffffff', 3.4, 'opacity=".9"'),
  )
  return (
    sky([0, '#0c1434'], [0.4, '#1c3a58'], [0.66, '#3f8a80'], [0.8, '#8ad08a']) +
    stars(4, 90, 200) +
    sun(430, 96, 46, '#f8ffc8', '#a8e0a0') +
    cloud(560, 130, 330, '#4a8a8a', '#1c3a5a', 4, 0.9) +
    cloud(90, 96, 280, '#3f7a84', '#16304e', 9, 0.9) +
    many(9, i =>
      shape(
        soft('0,0! -12,-9 -26,-6! -22,-1 -16,4 -6,3! 0,8! 6,3! 16,4 22,-1 26,-6! 12,-9'),
        '#0a1028',
        `transform="translate(${330 + ((i * 83) % 330)} ${50 + ((i * 47) % 120)}) scale(${0.5 + (i % 4) * 0.18})"`,
      ),
    ) +
    shape(
      soft('-20,380! 200,356 420,330 640,318 820,336 980,370! 980,560! -20,560!'),
      linear(0, 320, 0, H, [0, '#2c5a5a'], [1, '#0c1a2c']),
    ) +
    house +
    bareTree(900, 410, 330, 24, '#0e1a30', 5, -0.1) +
    bareTree(44, 400, 300, 20, '#12243a', 12, 0.1) +
    patchy(
      { grain: [200, 40], cover: 0.5, edge: 3, seed: 7 },
      rect(
        0,
        300,
        960,
        120,
        linear(0, 300, 0, 420, [0, '#b8f0c8', 0], [0.5, '#b8f0c8', 0.6], [1, '#b8f0c8', 0]),
      ),
    ) +
    // The drive, fence, graves.
    shape('M610 340H680L900 560H330Z', linear(0, 340, 0, H, [0, '#5a8a74'], [1, '#3a4a54'])) +
    many(13, i => {
      const x = 736 + i * 19
      return (
        line(`M${x} ${400 + i * 3}V${330 + i * 1.5}`, '#0a1226', 4.4) +
        shape(`M${x - 5} ${332 + i * 1.5}L${x} ${318 + i * 1.5}L${x + 5} ${332 + i * 1.5}Z`, '#0a1226')
      )
    }) +
    line('M730 346L980 366M730 386L980 418', '#0a1226', 4) +
    [
      [772, 470, 1],
      [868, 496, 1.2],
    ]
      .map(([x, y, k]) =>
        group(
          `translate(${x} ${y}) rotate(${k! * 7 - 10}) scale(${k})`,
          lit(lamps, 2, shape('M-24 10V-40Q-22-62 0-62Q22-62 24-40V10Z', '#5a7480')),
          line('M0-50V-22M-9-40H9', '#2c4050', 4),
        ),
      )
      .join('') +
    // ---- light from the bus ----
    beam([hx, hy], [560, 350], 16, 190, '#fff6b0', 0.75, 9) +
    beam([hx2, hy2], [620, 330], 14, 150, '#fff6b0', 0.6, 9) +
    van +
    glow(hx, hy, 90, '#fffbd0', 0.95) +
    oval(hx, hy, 12, 13, '#ffffff') +
    pair +
    // Somebody's glasses.
    group(
      'translate(664 502) rotate(12)',
      blur(3, oval(4, 8, 40, 5, '#050818', 'opacity=".6"')),
      `<ellipse cx="-18" cy="0" rx="16" ry="11" fill="#c8fff0" fill-opacity=".5" stroke="#1a1020" stroke-width="5"/><ellipse cx="20" cy="0" rx="16" ry="11" fill="#c8fff0" fill-opacity=".5" stroke="#1a1020" stroke-width="5"/>`,
      line('M-3-2Q1-6 5-2M36-3L54-12M-34-3L-46-14', '#1a1020', 4),
    ) +
    scatter(3, 44, q =>
      oval(
        q() * 960,
        200 + q() * 320,
        1 + q() * 2,
        1 + q() * 2,
        '#f0ffc8',
        `opacity="${(0.3 + q() * 0.5).toFixed(2)}"`,
      ),
    ) +
    blades(9, 552, 46, '#081220', 130) +
    vignette(0.55, '#050a1c')
  )
}
