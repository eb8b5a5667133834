import { type Lamp, lit } from '../actors.ts'
import { hairs, limb, shag } from '../folk.ts'
import {
  blur,
  clip,
  dark,
  glow,
  group,
  H,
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
import { camera, joints, type Sheet, tile } from '../room.ts'
import { eye, scatter } from '../toon.ts'

const lamp: Lamp = { from: [0.2, -0.98], rim: '#ffe8b0', shade: '#2a1444', edge: 1, depth: 0.55 }

/** Midnight in a suburban kitchen, lit by the open fridge. Somebody squat and shaggy, seen from behind, with a tuft of hair and four-fingered paws, has laid the table: salad, ketchup, and between two slices of bread the family's cat, who looks at us for help. In the door a father in pyjamas drops his jaw. */
export default function midnightSnack(): string {
  const cam = camera({ eye: [0, 1.5, 0], tilt: 5, shades: { front: 0, left: -0.1, right: -0.2, top: 0.2 } }),
    wall = cam.wall(5, 2.9, -5)
  const cupboard = (x: number, y: number, w: number, h: number, d: number, c: string) =>
    cam.box([x, y, 5 - d / 2], [w, h, d], c, {
      front: (on: Sheet) =>
        many(
          2,
          i =>
            line(on(tile(i * (w / 2) + 0.07, 0.08, w / 2 - 0.14, h - 0.16)), dark(c, 0.35), 3) +
            shape(on(tile((i + (i ? 0.12 : 0.84)) * (w / 2), h * 0.5 - 0.08, 0.05, 0.16)), '#ffd890'),
        ),
    })
  // ---- the open fridge on the left ----
  const fridge =
    cam.box([-2.35, 0, 4.4], [1.15, 2.1, 0.9], '#8ac0b0') +
    shape(
      cam.flat([-2.85, 0.12, 3.94], [-1.85, 0.12, 3.94], [-1.85, 2.02, 3.94], [-2.85, 2.02, 3.94]),
      '#f4ffff',
    ) +
    (() => {
      const on = cam.wall(3.93, 2.02, -2.85)
      return (
        [0.46, 0.92, 1.36].map(y => line(on(`M0 ${y}H1`), '#a8d0d8', 4)).join('') +
        many(9, i =>
          shape(
            on(
              tile(
                0.08 + (i % 3) * 0.31,
                0.14 + Math.floor(i / 3) * 0.46 + (i % 2) * 0.06,
                0.16 + (i % 3) * 0.03,
                0.3 - (i % 2) * 0.06,
              ),
            ),
            ['#f08a5a', '#5ab070', '#f4d04a', '#c85a8a', '#6a9ae0'][i % 5]!,
          ),
        )
      )
    })()

  // ---- the table ----
  const clothWay = soft('-20,410! 200,386 480,378 760,386 980,410! 980,560! -20,560!'),
    table =
      shape(clothWay, linear(0, 380, 0, H, [0, '#ff8a6a'], [1, '#a8304a'])) +
      clip(
        clothWay,
        many(19, i =>
          shape(
            `M${480 + (i - 9.5) * 56} 370H${480 + (i - 9) * 56}L${480 + (i - 9) * 92} 560H${480 + (i - 9.5) * 92}Z`,
            '#fff0e0',
            'opacity=".75"',
          ),
        ),
        many(5, i =>
          line(
            `M-10 ${404 + i * i * 9}Q480 ${378 + i * i * 10} 970 ${404 + i * i * 9}`,
            '#fff0e0',
            6 + i * 3,
            'opacity=".35"',
          ),
        ),
      )
  const plate =
    blur(6, oval(520, 466, 190, 18, '#4a1030', 'opacity=".5"')) +
    lit(lamp, 2, oval(520, 452, 186, 34, '#ffffff')) +
    oval(520, 449, 150, 24, '#dfe8f4') +
    many(17, i => {
      const x = 376 + i * 18
      return lit(
        lamp,
        1.2,
        shape(
          soft(
            `${x - 17},456 ${x - 20},${434 - (i % 3) * 7} ${x - 4},${424 - (i % 2) * 9} ${x + 14},${432 - (i % 3) * 5} ${x + 17},456 ${x},464`,
          ),
          ['#7ac84a', '#a0dc5a', '#5aae44'][i % 3]!,
        ),
      )
    }) +
    many(6, i => oval(394 + i * 50, 462, 19, 7, '#e83a3a') + oval(394 + i * 50, 460, 13, 4, '#ff8a70'))
  const bread = (x: number, t: number) =>
    group(
      `translate(${x} 366) rotate(${t})`,
      lit(
        lamp,
        2.4,
        shape(soft('-52,84! -54,-28 -66,-52 -48,-76 0,-84 48,-76 66,-52 54,-28 52,84!'), '#c8803c'),
      ),
      shape(
        soft('-43,76! -45,-28 -54,-50 -40,-66 0,-73 40,-66 54,-50 45,-28 43,76!'),
        radial(0, 0, 100, [0, '#fff6dc'], [1, '#f4dca8']),
      ),
      scatter(Math.round(x), 26, q =>
        oval(-36 + q() * 72, -56 + q() * 120, 1.6 + q() * 2.6, 1.4 + q() * 1.6, '#d8b47a'),
      ),
    )
  // ---- the cat between them ----
  const ginger = '#f0923a'
  const cat = group(
    'translate(520 360) scale(1.12)',
    lit(
      lamp,
      2.2,
      shape(soft('-40,90! -46,20 -32,-24 32,-24 46,20 40,90!'), ginger),
      shape(soft('-46,-52! -56,-106 -22,-84!'), ginger) + shape(soft('46,-52! 56,-106 22,-84!'), ginger),
      shape(shag('-54,-44 -40,-78 0,-90 40,-78 54,-44 40,-14 0,-4 -40,-14', 3, 60, 0.4), ginger),
    ),
    shape('M-44-66L-51-94L-30-82ZM44-66L51-94L30-82Z', '#ffc0a8'),
    shape(soft('-14,90! -18,40 -8,10 8,10 18,40 14,90!'), '#fff0d8'),
    line(
      'M0-88V-70M-12-86L-9-72M12-86L9-72M-52-40L-36-38M52-40L36-38M-46-26L-34-28M46-26L34-28M-44 24H-28M-45 44H-28M44 24H28M45 44H28',
      '#b85a1c',
      5,
    ),
    shape(soft('-22,-26 -8,-36 0,-32 8,-36 22,-26 14,-10 0,-6 -14,-10'), '#fff0d8'),
    eye(-21, -48, 14, 0, -0.1, '#4a8a3a', 0.62) + eye(21, -48, 14, 0, -0.1, '#4a8a3a', 0.62),
    oval(-21, -49, 3.4, 8, '#14101c') + oval(21, -49, 3.4, 8, '#14101c'),
    line('M-36-70L-10-60M36-70L10-60', '#7a3a14', 6),
    shape('M-6-32H6L0-25Z', '#e8606a'),
    line('M0-25V-20M-10-14Q0-22 10-14', '#7a3a34', 3),
    line('M-24-24L-62-30M-24-20L-60-16M24-24L62-30M24-20L60-16', '#ffffff', 2),
  )
  // ---- the guest, from behind: fur to the edge of the picture, a quiff, round ears ----
  const fur = '#9a5c34'
  const back = group(
    'translate(250 540)',
    lit(
      { ...lamp, from: [0.5, -0.86] },
      3,
      shape(
        shag('-150,40 -170,-110 -130,-206 -70,-240 60,-240 124,-206 164,-110 150,40', 9, 120, 0.8),
        linear(-160, 0, 160, 0, [0, '#5a3028'], [0.6, fur], [1, '#c8824a']),
      ),
      shape(shag('-104,-300 -128,-318 -134,-288 -110,-262', 5, 24, 0.4), dark(fur, 0.3)),
      shape(soft('-40,-360! -66,-428 -36,-414 -14,-456 -2,-420 26,-452 28,-416 54,-430 44,-350!'), '#6a3c2c'),
      shape(
        soft('84,-318 124,-318 156,-304 172,-282 160,-262 124,-258 84,-264'),
        linear(84, 0, 172, 0, [0, '#b87a58'], [1, '#e0a888']),
      ),
      shape(
        shag('-112,-250 -104,-330 -56,-382 0,-392 56,-382 104,-330 112,-250 70,-206 -70,-206', 7, 110, 0.7),
        radial(34, -340, 190, [0, '#c88850'], [0.5, fur], [1, '#5a3028']),
      ),
      shape(shag('40,-330 66,-344 76,-312 54,-290 36,-304', 4, 26, 0.4), dark(fur, 0.14)),
    ),
    line('M120-314Q130-290 122-262M138-308Q146-286 140-264M152-300Q160-284 154-268', '#8a5040', 3),
    oval(168, -276, 3, 4, '#5a2c2c'),
    hairs(4, 90, [-130, -220, 260, 200], fur, 22, 3),
    hairs(9, 60, [-84, -360, 168, 130], fur, 16, 2.8),
  )
  const paw = (x: number, y: number, s: 1 | -1) =>
    lit(
      lamp,
      2,
      many(4, i =>
        limb(
          `${x},${y + i * 17} ${x + s * 24},${y + i * 16 - 3} ${x + s * 42},${y + i * 15 + 2}`,
          [18, 17, 14],
          '#c89070',
        ),
      ),
    )
  // ---- the father ----
  const father = (() => {
    const skin = '#f0bc94'
    return group(
      'translate(838 372) scale(1.02)',
      lit(
        { ...lamp, from: [-0.8, -0.6] },
        2,
        shape(soft('-52,60! -56,-40 -40,-80 -14,-92 14,-92 40,-80 56,-40 52,60!'), '#6a9ad0'),
        limb('-46,-66 -62,-26 -40,10', [26, 22, 18], '#6a9ad0'),
        limb('46,-66 64,-100 34,-136', [26, 22, 18], '#6a9ad0'),
        rect(-11, -108, 22, 22, skin),
        shape(soft('-30,-132 -26,-166 0,-178 26,-166 30,-132 20,-104 0,-94 -20,-104'), skin),
        oval(32, -144, 12, 12, skin),
        shape(soft('-32,-136! -34,-160 -20,-180 8,-186 30,-172 33,-140! 24,-158 2,-166 -20,-160'), '#5a3a2c'),
      ),
      line('M0-86V58M-30-60V50M30-60V50M-50-20H50', '#dfeaf8', 3, 'opacity=".7"'),
      [-1, 1]
        .map(
          s =>
            `<circle cx="${s * 12}" cy="-138" r="10" fill="#ffffff" stroke="#3a2430" stroke-width="2.6"/>${oval(s * 12 - 3, -137, 3, 3.6, '#2a1424')}`,
        )
        .join(''),
      oval(-2, -112, 8, 10, '#6a1c30'),
    )
  })()
  return (
    shape(wall('M0 0H10V2.9H0Z'), linear(0, 0, 0, 400, [0, '#3a3a7a'], [1, '#6a4a84'])) +
    line(wall(joints(0, 1, 10, 1, 0.25, 0.25)), '#8a70b0', 1.6, 'opacity=".5"') +
    many(12, i =>
      shape(
        wall(tile(0.25 + i * 0.75, 1.25 + (i % 3) * 0.25, 0.25, 0.25)),
        ['#e88a5a', '#5ab0a0', '#f0c85a'][i % 3]!,
        'opacity=".5"',
      ),
    ) +
    // A window with the moon, checked curtains.
    shape(wall(tile(4.9, 0.5, 1.5, 1.05)), '#fff0e0') +
    shape(wall(tile(4.97, 0.57, 1.36, 0.91)), '#1c2a6a') +
    (() => {
      const [x, y] = cam.at(0.9, 1.95, 5)
      return glow(x, y, 60, '#a8c0ff', 0.8) + oval(x, y, 14, 14, '#fff8dc')
    })() +
    line(wall('M5.65 .57V1.48M4.97 1.02H6.33'), '#fff0e0', 5) +
    cupboard(-0.9, 0, 1.7, 0.95, 0.6, '#c88a6a') +
    cupboard(0.9, 0, 1.9, 0.95, 0.6, '#c88a6a') +
    cupboard(-0.9, 1.75, 1.5, 0.8, 0.4, '#d89a74') +
    // The doorway on the right.
    shape(wall(tile(7, 0.75, 1.25, 2.15)), '#ffd890') +
    line(wall('M7 2.9V.75H8.25V2.9'), '#f0e0d0', 11) +
    father +
    fridge +
    glow(130, 250, 420, '#d8fbff', 0.75) +
    table +
    plate +
    cat +
    bread(404, -7) +
    bread(638, 7) +
    back +
    // The near arm reaches round to each slice.
    lit(lamp, 2.6, shape(shag('330,420 366,356 400,336 420,372 396,412 356,470', 6, 40, 0.6), fur)) +
    paw(372, 330, 1) +
    lit(
      lamp,
      2.2,
      group(
        'translate(806 430)',
        shape(
          soft('-24,70! -26,4 -14,-26 -9,-60! 9,-60! 14,-26 26,4 24,70!'),
          linear(-24, 0, 24, 0, [0, '#ff6a5a'], [1, '#a81c34']),
        ),
        shape('M-9-60H9L4-84H-4Z', '#ffffff'),
      ),
    ) +
    lit(
      lamp,
      2,
      group(
        'translate(884 456)',
        shape(soft('-30,56! -32,-14 -20,-26! 20,-26! 32,-14 30,56!'), '#c8e0c0'),
        rect(-24, -46, 48, 22, '#e8c04a', 'rx="4"'),
      ),
    ) +
    many(6, i => oval(866 + (i % 3) * 18, 458 + Math.floor(i / 3) * 22, 8, 8, '#5a9a3a')) +
    rect(0, 0, W, H, linear(0, 0, W, 0, [0, '#c8f4ff', 0.16], [0.5, '#c8f4ff', 0], [1, '#2a1444', 0.2])) +
    vignette(0.48, '#160a2c')
  )
}
