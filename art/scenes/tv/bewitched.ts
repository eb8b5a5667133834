import { actor, type Lamp, lit, suitFront } from '../actors.ts'
import { face } from '../faces.ts'
import {
  blur,
  dark,
  dice,
  glow,
  group,
  line,
  linear,
  many,
  mix,
  oval,
  rect,
  shape,
  soft,
  vignette,
} from '../kit.ts'
import { camera, disc, tile } from '../room.ts'
import { spark } from '../toon.ts'

/** In a sixties kitchen a smiling housewife wrinkles her nose: plates, vacuum cleaner and roast whirl round her husband in the doorway, and her shadow on the wall wears a pointed hat. */
export default function witchInTheKitchen(): string {
  const r = dice(1964),
    cam = camera({ eye: [0, 1.5, 0], tilt: 2, turn: 5 }),
    lamp: Lamp = { from: [-0.7, -0.7], rim: '#fffbe0', shade: '#3a2050', depth: 0.42, fine: 0.5 },
    Z = 6.6,
    back = cam.wall(Z, 3.1, -4.4),
    mint = '#8fd8c4'
  const cupboard = (x: number, y: number, w: number, h: number, c: string) =>
    shape(back(tile(x, y, w, h)), c) +
    line(back(tile(x + 0.07, y + 0.07, w - 0.14, h - 0.14)), dark(c, 0.18), 2) +
    shape(back(tile(x + w - 0.16, y + h / 2 - 0.04, 0.05, 0.12)), '#f4e8d0')
  const plate = (x: number, y: number, s: number, turn: number, c: string) =>
    group(
      `translate(${x} ${y}) rotate(${turn}) scale(1 .62)`,
      lit(lamp, 1.6, oval(0, 0, s, s, '#ffffff')),
      `<circle r="${s * 0.82}" fill="none" stroke="${c}" stroke-width="${s * 0.09}"/>`,
      oval(0, 0, s * 0.6, s * 0.6, '#eef0f8'),
      oval(-s * 0.2, -s * 0.2, s * 0.3, s * 0.2, '#ffffff'),
    )
  const swirl = (d: string, w: number) =>
    blur(3, line(d, '#ffffff', w, 'opacity=".5"')) +
    line(d, '#fff6c0', 2, 'opacity=".8" stroke-dasharray="2 11"')
  const vacuum = group(
    'translate(610 110) rotate(-16) scale(1.06)',
    line('M-58-8Q-110-60-92-104Q-80-130-44-118', '#3a4a6a', 10),
    line('M-58-8Q-110-60-92-104Q-80-130-44-118', '#8aa0c8', 3, 'stroke-dasharray="3 6"'),
    line('M-44-118L-4-84', '#c8d4e8', 7),
    lit(lamp, 1.6, shape(soft('-16,-94! 10,-98 22,-76 4,-66!'), '#e8603a')),
    lit(
      lamp,
      2,
      shape(
        soft('-62,-22 -40,-36 40,-36 64,-20 66,16 44,30 -44,30 -64,14'),
        linear(0, -36, 0, 30, [0, '#ff9a6a'], [0.5, '#e8603a'], [1, '#a8343a']),
      ),
    ),
    rect(-34, -36, 9, 66, '#f4e8d0'),
    rect(28, -36, 9, 66, '#f4e8d0'),
    oval(-38, 34, 11, 11, '#2a2440'),
    oval(36, 34, 11, 11, '#2a2440'),
    line('M62-4Q110-20 120 30T160 62', '#2a2440', 4),
  )
  const roast = group(
    'translate(346 96) rotate(11)',
    lit(lamp, 1.6, oval(0, 28, 86, 15, '#c8d4e8')),
    many(9, i => oval(-64 + i * 16, 22, 9, 6, ['#5ab04a', '#ff9a3a', '#ffe08a'][i % 3]!)),
    lit(
      lamp,
      2,
      shape(
        soft('-54,16 -58,-16 -30,-40 14,-44 48,-24 56,6 40,22 -30,24'),
        linear(0, -44, 0, 22, [0, '#ffc06a'], [0.5, '#d8803a'], [1, '#8a4424']),
      ),
      shape(soft('34,6 54,-22 78,-34 84,-26 66,-6 50,14'), '#c8702c'),
    ),
    oval(84, -33, 7, 6, '#fff3dc'),
    line('M-34-24Q-10-38 16-34', '#ffe6a8', 5, 'opacity=".8"'),
    line('M-20-56q-8-10 0-20M6-60q-8-10 0-20', '#ffffff', 4, 'opacity=".6"'),
  )
  // Her outline, thrown large on the wall, shows what the lamp knows.
  const shadow = shape(
    soft(
      '560,560! 566,420 610,372 664,352 668,330 640,296 634,250 640,210! 590,214 566,204 610,188 652,182! 700,60 742,20! 738,70 770,170! 820,172 856,180 826,196 784,200! 794,250 786,298 760,332 764,352 820,374 862,424 872,560!',
    ),
    '#2a1450',
  )
  const [dx, dy, dh] = cam.foot(-1.05, 6.2, 1.82),
    skin = '#fbd0b0',
    blond = '#f0c45a',
    dress = '#e85a8a'
  return (
    shape(back(tile(-2, -1, 13, 5)), linear(0, 0, 0, 380, [0, '#ffe2a8'], [1, '#ffc27a'])) +
    many(70, i => {
      const [x, y] = [0.2 + (i % 14) * 0.64, 0.1 + Math.floor(i / 14) * 0.5]
      return shape(back(disc(x, y, 0.11)), '#ffd08a') + shape(back(disc(x, y, 0.05)), '#ff9a5a')
    }) +
    many(6, i => cupboard(4.9 + i * 0.8, 0, 0.78, 0.86, mint)) +
    cupboard(0.1, 0.3, 0.9, 2.5, mint) +
    cupboard(1, 0.3, 0.9, 2.5, mint) +
    // Doorway to the hall, window with gingham, clock like a star.
    shape(back(tile(2.6, 0.7, 1.5, 2.4)), '#ffffff') +
    shape(back(tile(2.72, 0.84, 1.26, 2.26)), linear(0, 120, 0, 360, [0, '#7a5a9a'], [1, '#b88ab0'])) +
    many(12, i =>
      line(
        back(`M3.3 .34l${Math.cos(i * 0.5236) * 0.2} ${Math.sin(i * 0.5236) * 0.2}`),
        i % 3 ? '#d8843a' : '#8a4a2c',
        3,
      ),
    ) +
    shape(back(disc(3.3, 0.34, 0.1)), '#fff6e0') +
    // Worktops with stove and sink.
    cam.box([2.6, 0, Z - 0.35], [5, 0.9, 0.7], mint, {
      front: on =>
        many(
          6,
          i =>
            line(on(tile(0.08 + i * 0.82, 0.14, 0.74, 0.68)), dark(mint, 0.25), 2) +
            shape(on(tile(0.4 + i * 0.82, 0.2, 0.12, 0.04)), '#f4e8d0'),
        ),
      top: on => shape(on(tile(0, 0, 5, 0.7)), '#fff0d8'),
    }) +
    shape(cam.floor(0, -8, Z)(tile(0, 0, 16, 6.3)), '#fff3e0') +
    many(130, i => {
      const [x, z] = [i % 13, Math.floor(i / 13)]
      return (x + z) % 2 ? shape(cam.floor(0, -5, Z)(tile(x * 0.8, z * 0.62, 0.8, 0.62)), '#f0886a') : ''
    }) +
    shape(
      cam.floor(0, -8, Z)(tile(0, 0, 16, 6.3)),
      linear(0, 350, 0, 540, [0, '#5a2060', 0.05], [1, '#5a2060', 0.35]),
    ) +
    blur(2.4, `<g opacity=".55" transform="translate(56 -6)">${shadow}</g>`) +
    // The husband, briefcase in hand, ducks.
    blur(8, oval(dx, dy, 66, 9, '#3a1c4a', 'opacity=".5"')) +
    actor(
      dx,
      dy,
      dh * 1.06,
      {
        lean: -5,
        arms: [
          [-40, -150, 1, 0.9],
          [26, 8],
        ],
        legs: [
          [-12, -4],
          [12, 6],
        ],
      },
      {
        lamp,
        skin: '#f4c4a0',
        hair: '#2a1a20',
        top: '#5a6a8a',
        legs: '#4a5878',
        mood: 'none',
        skirt: ['#5a6a8a', 7, 8],
        chest: suitFront('#5a6a8a', '#ffffff', '#d8404a'),
        face: face({
          skin: '#f8c8a6',
          hair: '#2a1a20',
          style: 'parted',
          eyes: 'wide',
          gaze: [0.2, -0.8],
          worry: 1,
          mouth: 'shout',
        }),
        hold: [
          '',
          shape('M-7 2H7V13H-7Z', '#8a4a2c') +
            line('M-7 6H7M-2 2V0H2V2', '#5a2c1c', 0.8) +
            rect(-1, 5, 2, 2, '#ffd25a'),
        ],
      },
    ) +
    swirl('M120 190C180 60 480 20 600 90S520 250 330 240S80 300 150 372', 22) +
    swirl('M250 330C330 400 520 380 560 300', 16) +
    roast +
    vacuum +
    plate(142, 176, 42, -24, '#e85a5a') +
    plate(230, 62, 34, 30, '#3a9ac0') +
    plate(96, 318, 50, 18, '#3a9ac0') +
    plate(472, 218, 30, -30, '#f0a02a') +
    plate(204, 420, 36, 40, '#e85a5a') +
    group(
      'translate(474 384) rotate(-22)',
      lit(lamp, 1.4, shape(soft('-26,20! -30,-18 30,-18 26,20!'), '#5ac0d8')),
      line('M30-10Q48-8 28 10', '#5ac0d8', 6),
      many(5, i => oval(-10 + i * 8, -30 - (i % 3) * 12, 5, 6, '#a8642c')),
    ) +
    many(26, () => spark(60 + r() * 560, 40 + r() * 380, 4 + r() * 8, '#fffbe0')) +
    // She, near us: hair turned up at the ends, apron, not a hair out of place.
    lit(lamp, 2, shape(soft('556,580! 572,470 612,424 672,402 748,402 808,424 850,470 866,580!'), dress)) +
    shape(soft('668,398! 710,452 752,398! 792,420 780,580! 640,580! 628,420'), '#ffffff') +
    many(12, i => oval(650 + (i % 4) * 40, 476 + Math.floor(i / 4) * 30, 6, 6, '#ffb0c8')) +
    line('M668 400Q640 440 634 580M752 400Q784 440 788 580', '#ffd0dc', 9) +
    lit(lamp, 1.4, shape(soft('684,352! 738,352! 744,404 710,424 676,404'), mix(skin, '#b8504a', 0.2))) +
    many(9, i => oval(676 + i * 8.6, 404 + Math.sin((i / 8) * Math.PI) * 12, 5, 5, '#ffffff')) +
    group(
      'translate(708 282) scale(11.4)',
      lit(
        lamp,
        0.14,
        face({
          skin,
          hair: blond,
          style: 'waves',
          turn: -0.62,
          eyes: 'open',
          gaze: [0.7, -0.2],
          iris: '#3a9a7a',
          lips: '#e8405a',
          mouth: 'smile',
          worry: -0.1,
          // Wrinkles on the nose.
          over: line('M8 6Q14 3 19 7M7 13Q14 10 21 14', mix(skin, '#a83848', 0.6), 2.4),
        }),
      ),
    ) +
    line('M648 300q-14-4-22 4M650 318q-12 4-16 14M656 284q-10-10-20-9', '#ffffff', 4) +
    glow(664, 304, 70, '#fff6b0', 0.6) +
    spark(622, 292, 20) +
    spark(634, 336, 13) +
    spark(606, 322, 9) +
    vignette(0.25, '#3a1440')
  )
}
