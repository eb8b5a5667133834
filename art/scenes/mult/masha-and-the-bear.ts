import { type Lamp, lit } from '../actors.ts'
import { hairs, kid, limb, shag } from '../folk.ts'
import {
  blur,
  clip,
  dark,
  dice,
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
import { camera, joints, tile } from '../room.ts'
import { scatter, spark } from '../toon.ts'

const noon: Lamp = { from: [-0.5, -0.86], rim: '#fff2c0', shade: '#3a1f3c', edge: 1, depth: 0.5 }

/** A big brown bear has just come home with a basket of mushrooms and clutches his head: in his log house a small girl in a pink headscarf stands on a chair on the table, a pan on one arm, and conducts with a ladle; everything drips with jam. */
export default function homeFromTheWood(): string {
  const r = dice(2009),
    cam = camera({ eye: [0, 1.5, 0], tilt: 4 }),
    wall = cam.wall(5.4, 3, -5),
    floor = cam.floor(0, -5, 5.4)
  const logs = many(12, i => {
    const y = i * 0.26,
      [, t] = cam.at(0, 3 - y, 5.4),
      [, b] = cam.at(0, 3 - y - 0.26, 5.4)
    return (
      shape(
        wall(tile(0, y, 10, 0.26)),
        linear(0, t, 0, b, [0, '#f0b878'], [0.4, '#c8844c'], [1, '#7a4434']),
      ) + many(3, () => oval(r() * W, (t + b) / 2, 13, 5, '#8a4c34', 'opacity=".5"'))
    )
  })
  const jar = (x: number, y: number, k: number, c: string, open = false) =>
    group(
      `translate(${x} ${y}) scale(${k})`,
      lit(
        noon,
        1.8,
        shape(
          soft('-26,0! -28,-46 -20,-58! 20,-58! 28,-46 26,0! 0,5'),
          linear(-28, 0, 28, 0, [0, light(c, 0.3)], [0.5, c], [1, dark(c, 0.3)]),
        ),
      ),
      rect(-19, -46, 5, 38, '#ffffff', 'opacity=".6" rx="2"'),
      open
        ? oval(0, -58, 20, 5, dark(c, 0.3))
        : lit(
            noon,
            1.4,
            shape(soft('-27,-54! -22,-72 22,-72 27,-54! 16,-58 6,-53 -6,-58 -16,-53'), '#f4f0e8'),
          ) + line('M-21-60H21', '#e0485a', 4),
    )
  const splat = (x: number, y: number, s: number, c: string) =>
    shape(
      soft(
        many(
          9,
          i =>
            `${i ? ' ' : ''}${(x + Math.cos(i * 0.698) * s * (0.6 + (i % 2) * 0.6)).toFixed(1)},${(y + Math.sin(i * 0.698) * s * (0.5 + (i % 3) * 0.24)).toFixed(1)}`,
        ),
      ),
      c,
    ) +
    line(`M${x} ${y}v${s * 1.7}`, c, s * 0.26) +
    oval(x - s * 0.2, y - s * 0.2, s * 0.2, s * 0.12, '#ffffff', 'opacity=".6"')
  const berry = '#d8284a',
    plum = '#8a3aa8',
    apricot = '#ff9a2e'

  // ---- the window: carved blue frame, birches in the sun ----
  const window = group(
    'translate(318 150)',
    shape(soft('-118,-92! 0,-136 118,-92! 112,-78! -112,-78!'), '#3f8ac0'),
    rect(-104, -82, 208, 168, '#3f8ac0'),
    many(11, i => oval(-90 + i * 18, -84, 5, 5, '#ffffff')) +
      many(7, i => oval(-96, -60 + i * 22, 4.4, 6, '#ffffff') + oval(96, -60 + i * 22, 4.4, 6, '#ffffff')),
    clip(
      'M-84-66H84V70H-84Z',
      rect(-84, -66, 168, 136, linear(0, -66, 0, 70, [0, '#8ad4f4'], [1, '#fff8d0'])),
      many(
        5,
        i =>
          rect(-74 + i * 36, -70, 11, 150, '#ffffff') +
          many(5, j => rect(-74 + i * 36, -56 + j * 27 + i * 5, 7, 3.4, '#3a3040')),
      ),
      shape(soft('-90,40! -40,26 20,38 90,24! 90,80! -90,80!'), '#7ac05a'),
    ),
    line('M0-66V70M-84-2H84', '#3f8ac0', 8),
    rect(-112, 82, 224, 13, '#2f6aa0'),
  )
  // ---- the girl on top of everything ----
  const skin = '#ffd4b4',
    pink = '#f0609a'
  const girl = group(
    'translate(480 242) scale(.98)',
    lit(
      noon,
      2,
      limb('-14,-14 -26,18 -40,34', [16, 14, 12], skin) + limb('16,-14 20,14 16,36', [16, 14, 12], skin),
      shape(
        soft('-56,36 -50,24 -32,26 -28,40 -36,44 -54,43') + soft('4,42 8,28 28,30 36,42 32,46 6,46'),
        '#ffffff',
      ),
      limb('26,-76 66,-92 86,-128', [18, 15, 12], '#fff6ea'),
      shape(
        soft('-26,-88! 26,-88! 34,-40 48,-2! 0,8 -48,-2! -34,-40'),
        linear(-48, 0, 48, 0, [0, '#ff8aba'], [0.6, pink], [1, '#b8386e']),
      ),
      limb('-26,-76 -66,-66 -92,-92', [18, 15, 12], '#fff6ea'),
      oval(-97, -98, 10, 10, skin),
      oval(90, -136, 10, 10, skin),
    ),
    many(7, i => oval(-26 + (i % 4) * 17, -54 + Math.floor(i / 4) * 28, 4, 4, '#ffffff')),
    splat(14, -36, 10, berry),
    // A pan for a shield, a ladle for a baton.
    group(
      'translate(-116 -108) rotate(-24)',
      lit(noon, 2, oval(0, 0, 34, 31, '#5a6478'), rect(30, -5, 34, 10, '#3a3448', 'rx="4"')),
      oval(0, 0, 25, 22, '#7a869c'),
    ),
    line('M86-126L120-206', '#c89a6a', 7) +
      lit(noon, 1.6, shape(soft('106,-212 122,-232 142,-226 142,-206 124,-196'), '#c89a6a')) +
      shape(soft('112,-214 126,-224 138,-216 132,-206! 132,-188 126,-184 122,-204'), berry),
    group(
      'translate(2 -134) rotate(5)',
      lit(
        noon,
        2.2,
        shape(
          soft('-62,10 -58,-42 -30,-70 0,-76 30,-70 58,-42 62,10 40,46 0,62 -40,46'),
          linear(-62, 0, 62, 0, [0, '#ff8aba'], [0.6, pink], [1, '#b8386e']),
        ),
        shape(soft('-18,52! 0,60 18,52! 34,80 18,84 0,64 -18,84 -34,80'), pink),
      ),
      group('scale(.94)', kid({ skin, mouth: 'laugh', look: [0.3, 0.3], iris: '#3f9a5a', brow: '#c8904a' })),
      shape(soft('-44,-10! -38,-40 0,-54 38,-40 44,-10! 24,-32 4,-22! -18,-34'), '#f4cc6a'),
      splat(26, 22, 9, berry),
    ),
  )
  // ---- the tower she stands on ----
  const chair = (x: number, y: number, t: number, c: string) =>
    group(
      `translate(${x} ${y}) rotate(${t})`,
      lit(
        noon,
        2.2,
        line('M-40 0L-46 74M40 0L46 74M-30 0L-28 66M30 0L28 66', dark(c, 0.2), 9),
        line('M-40-4V-78M40-4V-78', c, 9),
        rect(-50, -9, 100, 14, c, 'rx="4"'),
        rect(-40, -74, 80, 15, c, 'rx="5"'),
        rect(-40, -46, 80, 9, c, 'rx="4"'),
      ),
    )
  const tower =
    blur(8, oval(480, 458, 160, 15, '#3a1a2c', 'opacity=".55"')) +
    lit(
      noon,
      2.6,
      rect(360, 356, 240, 20, linear(0, 356, 0, 376, [0, '#f0b878'], [1, '#a8643c']), 'rx="5"'),
      line('M382 376L372 456M578 376L588 456', '#a8643c', 15),
    ) +
    chair(478, 282, 3, '#c8784a') +
    jar(398, 356, 0.86, apricot) +
    jar(566, 356, 0.9, plum, true) +
    splat(548, 372, 15, plum) +
    splat(420, 374, 12, apricot)

  // ---- the bear, from behind, in the door ----
  const fur = '#7a4a30'
  const bear = group(
    'translate(806 560)',
    lit(
      noon,
      3.4,
      shape(
        shag('-136,20 -150,-120 -126,-230 -70,-276 70,-276 126,-230 150,-120 136,20', 8, 120, 0.8),
        linear(-150, 0, 150, 0, [0, light(fur, 0.2)], [0.4, fur], [1, dark(fur, 0.4)]),
      ),
    ),
    hairs(3, 90, [-120, -240, 240, 230], fur, 22, 3),
    lit(
      noon,
      3,
      shape(shag('-78,-352 -100,-380 -92,-404 -66,-402 -52,-378', 4, 26, 0.3), fur) +
        shape(shag('78,-352 100,-380 92,-404 66,-402 52,-378', 4, 26, 0.3), fur),
      shape(
        shag('-96,-300 -84,-360 -40,-392 40,-392 84,-360 96,-300 70,-250 0,-234 -70,-250', 6, 100, 0.6),
        radial(-30, -340, 170, [0, light(fur, 0.25)], [0.7, fur], [1, dark(fur, 0.3)]),
      ),
    ),
    hairs(8, 60, [-76, -370, 152, 110], fur, 18, 2.8),
    // Both paws on his head.
    lit(
      noon,
      3,
      shape(
        shag(
          '-112,-220 -170,-250 -172,-320 -120,-372 -72,-384 -56,-360 -96,-336 -124,-300 -116,-262 -84,-240',
          6,
          90,
          0.5,
        ),
        fur,
      ),
      shape(
        shag(
          '112,-220 170,-250 172,-320 120,-372 72,-384 56,-360 96,-336 124,-300 116,-262 84,-240',
          6,
          90,
          0.5,
        ),
        dark(fur, 0.15),
      ),
    ),
    [-1, 1]
      .map(s =>
        many(4, i => line(`M${s * (60 - i * 3)} ${-382 + i * 8}l${-s * 15} ${3 + i * 2}`, '#2a1a1c', 4.4)),
      )
      .join(''),
  )
  // What he has dropped.
  const basket = group(
    'translate(600 500)',
    blur(5, oval(6, 18, 76, 9, '#3a1a2c', 'opacity=".5"')),
    group(
      'rotate(-64)',
      lit(
        noon,
        2,
        shape(soft('-44,-30! 44,-30! 34,26 0,34 -34,26'), '#d89a54'),
        line('M-42-30Q0-86 42-30', '#a86a34', 7),
      ),
      line('M-40-14H40M-37 2H37M-33 17H33', '#8a5430', 3),
    ),
    [
      [-56, 12, 1],
      [-84, 18, 0.8],
      [-40, 26, 0.7],
    ]
      .map(([x, y, k]) =>
        group(
          `translate(${x} ${y}) scale(${k}) rotate(${x! * 1.4})`,
          lit(
            noon,
            1.6,
            rect(-6, -4, 12, 22, '#fff4e0', 'rx="5"'),
            shape(soft('-22,0! -16,-18 0,-24 16,-18 22,0! 0,4'), '#b0683c'),
          ),
        ),
      )
      .join(''),
  )
  const samovar = group(
    'translate(170 356)',
    lit(
      noon,
      2.2,
      shape(
        soft('-30,0! -20,-10 -38,-40 -34,-90 -18,-102! 18,-102! 34,-90 38,-40 20,-10 30,0!'),
        linear(-38, 0, 38, 0, [0, '#fff0a8'], [0.4, '#e8b040'], [1, '#8a5030']),
      ),
      line('M-36-70Q-58-70-54-46M36-70Q58-70 54-46', '#c8963a', 6),
      shape(soft('-22,-102! -20,-124 0,-138 20,-124 22,-102!'), '#f4f8ff'),
    ),
    line('M20-118Q40-126 44-138', '#f4f8ff', 7),
    oval(0, -118, 6, 6, '#4a7ae0'),
  )
  return (
    rect(0, 0, W, H, '#a8643c') +
    logs +
    shape(floor('M0 0H10V5.4H0Z'), linear(0, 400, 0, H, [0, '#d89a64'], [1, '#7a4434'])) +
    line(floor(joints(0, 0, 10, 5.4, 0.6, 6)), '#7a4434', 2.6, 'opacity=".7"') +
    glow(318, 150, 360, '#fff4c8', 0.6) +
    window +
    // A shelf of jars, one of them tipping; a sideboard with the samovar.
    rect(516, 96, 200, 12, '#8a5234') +
    jar(546, 96, 0.7, berry) +
    jar(592, 96, 0.7, apricot) +
    jar(638, 96, 0.7, '#5aa03c') +
    group('translate(690 90) rotate(52)', jar(0, 0, 0.7, plum, true)) +
    shape(soft('708,92! 724,96 730,150 722,210 716,150 704,110!'), plum) +
    lit(
      noon,
      2.6,
      rect(70, 356, 190, 100, linear(0, 356, 0, 456, [0, '#5ab0a8'], [1, '#2f6a78']), 'rx="5"'),
    ) +
    line('M165 362V450M86 372H154V440H86ZM176 372H246V440H176Z', '#a8e0d0', 4) +
    samovar +
    jar(104, 356, 0.8, berry) +
    jar(236, 356, 0.8, apricot) +
    blur(10, shape('M240 456L430 456L600 560H120Z', '#fff0b8', 'opacity=".4"')) +
    [
      [90, 120, 24, berry],
      [150, 210, 15, apricot],
      [470, 60, 17, plum],
      [640, 190, 22, berry],
      [610, 260, 13, apricot],
      [60, 270, 13, plum],
    ]
      .map(([x, y, s, c]) => splat(x as number, y as number, s as number, c as string))
      .join('') +
    tower +
    girl +
    scatter(6, 34, q =>
      oval(
        300 + q() * 380,
        30 + q() * 340,
        2 + q() * 5,
        2 + q() * 5,
        [berry, apricot, plum][Math.floor(q() * 3)]!,
      ),
    ) +
    shape(soft('300,500 360,484 430,490 470,508 420,526 340,522'), berry) +
    oval(356, 498, 17, 4, '#ffffff', 'opacity=".5"') +
    basket +
    bear +
    scatter(9, 12, q => spark(80 + q() * 560, 60 + q() * 380, 3 + q() * 6)) +
    vignette(0.4, '#2a1024')
  )
}
