import { actor, type Lamp, lit, pose } from '../actors.ts'
import {
  blur,
  cloud,
  dark,
  dice,
  foliage,
  glow,
  group,
  light,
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
import { camera, joints, tile } from '../room.ts'

/** In an English street a man in tweed sits in an armchair on the roof of a tiny lime-green car and drives it with ropes and a broom. */
export default function armchairOnTheRoof(): string {
  const r = dice(90),
    lamp: Lamp = { from: [-0.55, -0.84], rim: '#fffbe0', shade: '#2a2a5a', depth: 0.4 },
    cam = camera({ eye: [0, 1.3, 0], turn: 14, tilt: -2, shades: { left: -0.3, front: 0.04, right: -0.2 } }),
    lime = '#a8c832'
  // Brick houses in a row, each with a bay window and a door of its own colour.
  const house = (x: number, c: string, door: string) =>
    cam.box([x, 0, 12], [4, 6.2, 5], c, {
      front: on =>
        line(on(joints(0, 0.2, 4, 6, 0.5, 0.25, 0.5)), dark(c, 0.3), 1, 'opacity=".45"') +
        many(
          2,
          i =>
            shape(on(tile(0.5 + i * 1.9, 0.7, 1, 1.5)), '#fff6e8') +
            shape(on(tile(0.6 + i * 1.9, 0.8, 0.8, 1.3)), '#7fb0cc') +
            line(on(`M${1 + i * 1.9} .8V2.1M${0.6 + i * 1.9} 1.45h.8`), '#fff6e8', 3),
        ) +
        shape(on(tile(0.3, 3.1, 1.9, 2.3)), '#fff6e8') +
        many(3, i => shape(on(tile(0.4 + i * 0.6, 3.3, 0.5, 1.3)), '#8fc0d8')) +
        shape(on(tile(2.6, 3.1, 1, 3.1)), '#fff6e8') +
        shape(on(tile(2.7, 3.7, 0.8, 2.5)), door) +
        shape(on(tile(2.7, 3.25, 0.8, 0.35)), '#ffe6a0') +
        shape(on(tile(3.34, 5, 0.07, 0.16)), '#ffd25a') +
        shape(on(tile(0, 0, 4, 0.22)), '#fff6e8'),
    }) +
    shape(cam.flat([x - 2.1, 6.2, 9.4], [x + 2.1, 6.2, 9.4], [x + 2.1, 8, 12], [x - 2.1, 8, 12]), '#5a5a78') +
    cam.box([x + 1.5, 6.8, 11], [0.7, 1.8, 0.7], dark(c, 0.15)) +
    many(3, i => cam.box([x + 1.3 + i * 0.2, 8.6, 11], [0.13, 0.36, 0.13], '#e8905a'))
  const wheel = (x: number) =>
    oval(x, 0, 29, 29, '#1c1a28') +
    oval(x, 0, 17, 17, '#e8eef4') +
    oval(x, 0, 12, 12, '#9aa8bc') +
    many(8, i => oval(x + Math.cos(i * 0.785) * 14, Math.sin(i * 0.785) * 14, 1.7, 1.7, '#4a5468')) +
    oval(x, 0, 5, 5, '#e8eef4')
  // The car in centimetres: wheels' axles at y = 0, nose to the right.
  const body = soft(
    '-2,6! -6,-24 -2,-46 8,-54 20,-58! 38,-96 56,-104 150,-106 172,-102! 206,-62! 262,-58 286,-50 294,-34 294,6!',
  )
  const car =
    blur(5, oval(146, 28, 170, 8, '#2a1c3a', 'opacity=".7"')) +
    lit(
      lamp,
      1.6,
      shape(body, linear(0, -106, 0, 6, [0, light(lime, 0.35)], [0.45, lime], [1, dark(lime, 0.35)])),
      shape(soft('206,-62! 262,-58 286,-50 290,-44! 240,-52 202,-54!'), '#2a2a34'),
    ) +
    shape(soft('32,-62! 48,-92 58,-97 100,-98! 100,-62!'), '#bfe8f4') +
    shape(soft('108,-98! 148,-99 166,-95 194,-62! 108,-62!'), '#bfe8f4') +
    shape('M46-62L62-97H76L58-62ZM120-62L132-98H146L134-62Z', '#ffffff', 'opacity=".55"') +
    line('M104-104V-2M28-58H206M104-2H198Q204-30 200-58', dark(lime, 0.5), 2) +
    rect(112, -52, 16, 4, '#e8eef4') +
    rect(-10, -8, 22, 8, '#dfe6ee') +
    rect(278, -8, 22, 8, '#dfe6ee') +
    oval(285, -36, 8, 11, '#fffbe0') +
    rect(-5, -36, 7, 14, '#e83a3a') +
    rect(0, 2, 292, 7, '#2a2a34') +
    // A padlock on the door instead of a key.
    lit(lamp, 0.8, rect(116, -44, 12, 11, '#f0c040')) +
    line('M118-44Q118-52 122-52Q126-52 126-44', '#8a94a8', 2.4) +
    shape('M20 4A32 32 0 0 1 84 4ZM204 4A32 32 0 0 1 268 4Z', '#14121c') +
    group('translate(0 2)', wheel(52), wheel(236))
  // Everything that did not fit into the car.
  const load =
    line('M44-104L60-128M160-106L150-128M24-60L52-150M182-90L150-150', '#e8d8b0', 3) +
    lit(
      lamp,
      1.5,
      shape(soft('30,-108! 30,-138! 64,-140! 64,-106!'), '#c89a68'),
      rect(30, -126, 34, 5, '#f4e0b8'),
    ) +
    lit(
      lamp,
      1.6,
      // The armchair, seen from the side.
      shape(soft('62,-108! 58,-160 50,-214 58,-232 74,-232 84,-214 90,-150! 92,-108!'), '#b84a5a'),
      shape(soft('66,-106! 66,-142 72,-152 140,-152 150,-144 150,-106!'), '#d8606a'),
      shape(soft('84,-166 92,-178 144,-178 154,-168 150,-156 92,-154'), '#b84a5a'),
    ) +
    many(9, i => oval(78 + (i % 5) * 16, -126 + Math.floor(i / 5) * 10, 3, 3, '#ffc8b0', 'opacity=".75"')) +
    line('M74-108V-102M142-108V-102', '#4a2420', 6)
  return (
    sky([0, '#6ac0ec'], [0.4, '#c4ecf4'], [0.6, '#fff6dc']) +
    cloud(250, 110, 260, '#ffffff', '#c8e4f0', 3, 0.85) +
    cloud(760, 70, 300, '#ffffff', '#c8e4f0', 8, 0.85) +
    glow(80, 20, 330, '#fffbe0', 0.8) +
    [
      [17, '#c8705a', '#2f6a9a'],
      [13, '#b8645a', '#e0a030'],
      [9, '#d08060', '#3a8a5a'],
      [5, '#b85a50', '#8a3a6a'],
      [-3, '#c8745a', '#c83a3a'],
      [1, '#c06a58', '#2a4a8a'],
    ]
      .map(([x, c, d]) => house(x as number, c as string, d as string))
      .join('') +
    shape(cam.floor(0, -20, 40)(tile(0, 0, 60, 40)), linear(0, 300, 0, 540, [0, '#d8d0c8'], [1, '#a8a0b0'])) +
    shape(
      cam.floor(0.01, -20, 8.2)(tile(0, 0, 60, 9)),
      linear(0, 370, 0, 540, [0, '#8a8aa4'], [1, '#4a4a6a']),
    ) +
    line(cam.floor(0, -20, 8.2)('M0 0H60'), '#f0e8e0', 6) +
    many(12, i => shape(cam.floor(0.02, -8, 5.6)(tile(i * 2, 0, 1.1, 0.14)), '#fff6e0')) +
    // Telephone box, pillar box, hedge, a constable who cannot believe it.
    cam.box([4.1, 0, 8.9], [0.95, 2.5, 0.95], '#d8242c', {
      front: on =>
        many(12, i =>
          shape(on(tile(0.14 + (i % 3) * 0.24, 0.42 + Math.floor(i / 3) * 0.42, 0.19, 0.36)), '#cfeaf4'),
        ) + shape(on(tile(0.12, 0.1, 0.7, 0.18)), '#fff6e8'),
      left: on =>
        many(12, i =>
          shape(on(tile(0.14 + (i % 3) * 0.24, 0.42 + Math.floor(i / 3) * 0.42, 0.19, 0.36)), '#8fb4c8'),
        ),
    }) +
    foliage(60, 352, 110, 36, '#6aa84a', 6) +
    actor(...cam.foot(-1.35, 8.6, 1.85), pose(-3, [-16, -160, 1, 1], [16, 160, 1, 1], [-5, -2], [5, 2]), {
      lamp,
      mood: 'shock',
      turn: 0.8,
      top: '#24305a',
      legs: '#1c2448',
      hair: '#8a5a3a',
      chest: many(5, i => oval(0, 5 + i * 5, 0.8, 0.8, '#f4f4fa')) + rect(-7, 29, 14, 2.6, '#14182c'),
      hat:
        shape(soft('-7,-3.4 -7.2,-9 -4,-15 0,-17 4,-15 7.2,-9 7,-3.4 0,-2.4'), '#1c2448') +
        shape('M-2.4-11L0-13L2.4-11L0-7.6Z', '#e8eef4'),
    }) +
    group(
      'translate(252 472) scale(1.62)',
      car,
      // Behind the seated man: the broom that reaches down through the window to the pedals.
      load,
    ) +
    // He sits on the seat of the chair, feet on the windscreen.
    actor(428, 236, 262, pose(-6, [46, 84], [52, 88], [76, 18], [84, 26], -4), {
      view: 'side',
      on: 'hips',
      lamp,
      hair: '#241a1c',
      style: 'short',
      mood: 'shock',
      top: '#a8784a',
      legs: '#6a4a34',
      shoes: '#3a241c',
      chest:
        shape('M1.6 0L5.4 4L5.6 14L3 8Z', '#fff6ec') +
        shape('M4 3L5.6 4.4L5.8 13L4.6 12Z', '#d8303a') +
        line('M-5 12H4M-5 18H4M-5 24H4M-3 6V32M1 8V32', '#8a5a34', 0.4, 'opacity=".7"') +
        shape('M-2 13H2V17H-2Z', '#8a5a34'),
      hat: line('M2-3.4L5.6-4.6', '#1c1014', 1.2),
    }) +
    line('M500 160L486 364', '#c8945a', 7) +
    line('M502 160L488 364', '#ffe0a8', 2) +
    shape('M474 356H498L504 384H466Z', '#e8c05a') +
    line('M494 198Q546 262 516 352M488 198Q462 270 452 348', '#f4ecd8', 3.4) +
    // Paint pots and a mop tied on behind.
    lit(lamp, 1.5, rect(302, 256, 30, 36, '#e8eef4'), rect(302, 268, 30, 12, '#4a90d0')) +
    many(16, i =>
      line(
        `M${272 - i * 1.2} 210q${-12 - (i % 4) * 5} ${8 + i * 2.2} ${-22 - (i % 5) * 4} ${18 + i * 3}`,
        i % 2 ? '#fff6e8' : '#d8ccc0',
        4.4,
      ),
    ) +
    line('M270 212L340 288', '#c8945a', 6) +
    many(8, i =>
      oval(
        150 - i * 13 - r() * 8,
        506 - r() * 22,
        9 - i * 0.7,
        7 - i * 0.5,
        '#e8e4f0',
        `opacity="${0.75 - i * 0.08}"`,
      ),
    ) +
    line('M60 420H190M30 444H160M84 466H200', '#ffffff', 4, 'opacity=".55"') +
    vignette(0.25, '#2a1c4a')
  )
}
