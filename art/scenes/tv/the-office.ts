import { actor, type Lamp, lit, pose } from '../actors.ts'
import { hand } from '../bodies.ts'
import { face } from '../faces.ts'
import {
  blur,
  clip,
  dark,
  dice,
  glow,
  group,
  line,
  linear,
  many,
  oval,
  radial,
  rect,
  shape,
  soft,
  vignette,
} from '../kit.ts'
import { camera, joints, tile } from '../room.ts'

/** Close view of a dull desk under neon light: a stapler inside a block of yellow jelly; the man in the mustard shirt is horrified, his neighbour looks at us. */
export default function staplerInJelly(): string {
  const r = dice(1725),
    cam = camera({ eye: [0, 1.5, 0], tilt: 2 }),
    lamp: Lamp = { from: [-0.3, -0.95], rim: '#fbfff0', shade: '#2c3048', depth: 0.4, fine: 0.5 },
    back = cam.wall(6.5, 2.7, -5),
    roof = cam.sheet([-5, 2.7, 6.5], [1, 0, 0], [0, 0, -1])
  // Everything far behind is a little out of focus.
  const room =
    shape(roof(tile(0, 0, 10, 6.5)), linear(0, 0, 0, 110, [0, '#c8ccc0'], [1, '#e4e6d8'])) +
    line(roof(joints(0, 0, 10, 6, 0.8, 0.8)), '#a8aca4', 2) +
    many(6, i => shape(roof(tile(1.6 + (i % 3) * 2.4, 0.8 + Math.floor(i / 3) * 2.4, 1.6, 0.8)), '#ffffff')) +
    shape(back(tile(0, 0, 10, 2.7)), linear(0, 100, 0, 400, [0, '#d8d4bc'], [1, '#b4b0a0'])) +
    shape(back(tile(1.1, 0.5, 2.8, 1.3)), '#a8c8dc') +
    line(back(many(17, i => `M1.1 ${0.52 + i * 0.08}H3.9`)), '#f4f4ec', 5) +
    shape(back(tile(6.4, 0.55, 0.95, 2.15)), '#8a7a68') +
    shape(back(tile(6.52, 0.7, 0.3, 0.9)), '#d4ecf0') +
    shape(back(tile(4.4, 0.6, 1.3, 0.9)), '#b8845a') +
    many(9, i =>
      shape(
        back(tile(4.48 + (i % 4) * 0.3, 0.68 + Math.floor(i / 4) * 0.27, 0.22, 0.2)),
        ['#fff6c0', '#ffffff', '#ffc8b0', '#c8e8ff'][(i * 3) % 4]!,
      ),
    ) +
    cam.box([-3.4, 0, 5.6], [1.2, 1.35, 0.6], '#9aa0a0', {
      front: on =>
        many(
          3,
          i =>
            line(on(tile(0.06, 0.06 + i * 0.43, 1.08, 0.37)), '#6a7074', 3) +
            shape(on(tile(0.5, 0.18 + i * 0.43, 0.2, 0.05)), '#5a6064'),
        ),
    }) +
    cam.box([3.5, 0, 5.4], [1.3, 1.05, 0.8], '#d0d4cc', {
      front: on =>
        shape(on(tile(0.1, 0.2, 1.1, 0.2)), '#5a6470') + shape(on(tile(0.9, 0.06, 0.16, 0.08)), '#6ae08a'),
    }) +
    cam.box([3.5, 1.05, 5.4], [1.36, 0.16, 0.84], '#b8bcb8') +
    shape(cam.floor(0, -5, 6.5)(tile(0, 0, 10, 6.5)), '#7a7c84')
  const skin = '#f0c4a0'
  const jelly = soft('-168,0! -146,-150 -132,-168! 128,-170! 146,-152 170,0!')
  const wobble = (x: number, s: number) =>
    line(`M${x} -128q${s * 16} 26 0 52t0 50`, '#d88a1c', 4.4, 'opacity=".8"') +
    line(`M${x + s * 20} -112q${s * 13} 22 0 44`, '#d88a1c', 3.6, 'opacity=".55"')
  const stapler = group(
    'translate(-2 -84) rotate(-7) scale(1.34)',
    shape(soft('-94,34! -92,22 -60,20 76,18 92,24 94,34!'), '#2a2c3c'),
    shape(soft('-84,14! -86,2 -60,-4 70,2 84,8 84,16!'), '#c8d0dc'),
    shape(
      soft('-92,10! -94,-14 -76,-28 -20,-30 60,-14 92,-2 94,10! 60,8 -40,6'),
      linear(0, -30, 0, 10, [0, '#6a7088'], [0.4, '#3a3e54'], [1, '#1c1e2e']),
    ),
    line('M-78-20Q-20-24 60-8', '#c8d4ec', 4, 'opacity=".8"'),
    oval(76, 8, 8, 8, '#8a94a8'),
  )
  return (
    rect(0, 0, 960, 540, '#c8c4b0') +
    blur(2.2, room) +
    // The neighbour on the right knows nothing about it and looks straight at us.
    actor(778, 796, 690, pose(0, [-14, 24], [14, -20], [-4, -2], [4, 2]), {
      lamp,
      skin: '#f0c8a8',
      hair: '#6a4428',
      style: 'short',
      mood: 'none',
      top: '#9ab8dc',
      legs: '#4a4a5a',
      chest:
        shape('M-3.4 0L0 5L3.4 0L5 3L2 8L0 5L-2 8L-5 3Z', '#b8d0ec') +
        shape('M-1.1 5H1.1L1.9 24L0 28L-1.9 24Z', '#3a4a7a') +
        line('M0 28V33', '#7a98c0', 0.4),
      face: face({
        skin: '#f4ccaa',
        hair: '#6a4428',
        style: 'mop',
        mouth: 'wry',
        iris: '#4a7a5a',
        worry: 0.2,
      }),
    }) +
    // The owner of the stapler.
    actor(318, 880, 800, pose(4, [-12, 20], [12, -16], [-4, -2], [4, 2]), {
      lamp,
      skin,
      hair: '#5a3a20',
      style: 'short',
      mood: 'none',
      top: '#d8a02c',
      legs: '#4a3a30',
      bulk: 1.14,
      chest:
        shape('M-3.6 0L0 5L3.6 0L5.4 3L2 8L0 5L-2 8L-5.4 3Z', '#f0c050') +
        shape('M-1.2 5H1.2L2.1 25L0 29L-2.1 25Z', '#6a3a24') +
        line('M-1 10L1.4 12M-1.4 16L1.7 18M-1.6 22L1.9 24', '#d8a060', 0.7) +
        shape('M2.6 11H6V16H2.6Z', '#b88420') +
        line('M3.4 11V8.6M4.4 11V9', '#2a3a8a', 0.5),
      face: face({
        skin: '#f4c8a4',
        hair: '#5a3a20',
        style: 'parted',
        eyes: 'wide',
        gaze: [0.5, 1],
        worry: 0.8,
        mouth: 'shout',
        glasses: 'square',
        iris: '#4a7ab0',
        jaw: 1.08,
      }),
    }) +
    // He holds his head with both hands.
    [1, -1]
      .map(s =>
        group(
          `translate(${336 + s * -78} 262) scale(${s} 1)`,
          lit(lamp, 2.4, shape(soft('-62,150! -52,70 -30,6! 26,14! 30,80 22,150!'), '#d8a02c')),
          line('M-30 12Q0 24 26 18', '#a87418', 4),
          group(
            'translate(0 8) rotate(-84) scale(1.02)',
            hand(lamp, skin, {
              fingers: [
                [-8, 5],
                [-2, 5],
                [4, 5],
                [11, 6],
              ],
              thumb: [46, -10],
            }),
          ),
        ),
      )
      .join('') +
    // The desk and what lies on it.
    shape(
      'M-10 404L90 372H880L970 404V560H-10Z',
      linear(0, 372, 0, 540, [0, '#e4dcc4'], [0.4, '#c8bca0'], [1, '#8f8474']),
    ) +
    line('M-10 404L90 372H880L970 404', '#fffbea', 3) +
    blur(10, oval(486, 498, 270, 22, '#4a3a2c', 'opacity=".55"')) +
    lit(
      lamp,
      1.6,
      shape('M820 420L830 392H930L940 432Z', '#8f948e'),
      shape(
        soft('752,250! 980,238! 980,412! 760,396!'),
        linear(752, 0, 980, 0, [0, '#d8dcd0'], [1, '#a4a89c']),
      ),
    ) +
    shape('M768 266L980 255V394L774 380Z', '#24384c') +
    shape('M768 266L850 262L800 382L774 380Z', '#ffffff', 'opacity=".12"') +
    line('M858 290H940M858 306H920M858 322H934M858 338H900', '#7fd0e8', 3, 'opacity=".7"') +
    shape(soft('40,470! 54,420 70,412 196,420 206,430 214,476! 120,494'), '#4a4c58') +
    many(12, i =>
      shape(
        soft(
          `${82 + (i % 3) * 26},${432 + Math.floor(i / 3) * 12} ${100 + (i % 3) * 26},${433 + Math.floor(i / 3) * 12} ${101 + (i % 3) * 26},${441 + Math.floor(i / 3) * 12} ${81 + (i % 3) * 26},${440 + Math.floor(i / 3) * 12}`,
        ),
        '#c8ccd4',
      ),
    ) +
    shape(soft('40,424 46,406 62,402 72,414 68,462 74,478 60,488 42,482'), '#34363f') +
    line('M54 486Q30 510 60 514T100 500', '#34363f', 5) +
    // The plate with the jelly; the light goes right through.
    oval(486, 500, 236, 29, '#a8b4c4') +
    oval(486, 494, 232, 26, '#ffffff') +
    oval(486, 492, 196, 19, '#e8ecf0') +
    glow(486, 470, 300, '#ffd23a', 0.55) +
    group(
      'translate(486 492)',
      shape(jelly, linear(0, -170, 0, 0, [0, '#ffe88a'], [0.5, '#ffc02a'], [1, '#f0941a'])),
      clip(
        jelly,
        shape('M-132-168H128L110-132H-112Z', '#fff3b8', 'opacity=".9"'),
        stapler,
        shape(
          jelly,
          radial(-40, -120, 230, [0, '#ffe478', 0.12], [0.5, '#ffb82a', 0.22], [1, '#e8841a', 0.55]),
        ),
        many(26, () =>
          oval((r() - 0.5) * 280, -12 - r() * 136, 2 + r() * 4, 2 + r() * 4, '#fffbe0', 'opacity=".55"'),
        ),
        shape('M-128-150L-148-20H-124L-104-150Z', '#ffffff', 'opacity=".6"'),
        shape('M-92-150L-104-60H-94L-82-150Z', '#ffffff', 'opacity=".45"'),
        line('M146-150L166-6', '#fff6c0', 6, 'opacity=".7"'),
      ),
      line('M-132-168H128', '#ffffff', 4, 'opacity=".9"'),
      wobble(-186, -1),
      wobble(188, 1),
    ) +
    shape('M604 516L700 500L720 512L622 530Z', '#ffffff') +
    line('M622 516L690 505M628 521L700 510', '#8a94a8', 2) +
    shape(soft('852,470! 860,510 900,514 912,472!'), '#ffffff') +
    shape(soft('908,478 930,480 926,502 906,500 908,494 918,494 920,486 908,486'), '#ffffff') +
    oval(882, 470, 30, 8, '#5a3424') +
    vignette(0.35, dark('#4a4a44', 0.4))
  )
}
