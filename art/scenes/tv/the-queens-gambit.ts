import { actor, type Lamp, lit, pose } from '../actors.ts'
import {
  beam,
  blur,
  dark,
  dice,
  fog,
  glow,
  group,
  light,
  line,
  linear,
  many,
  mix,
  oval,
  type Pt,
  points,
  rect,
  shape,
  soft,
  vignette,
} from '../kit.ts'
import { camera, joints, tile } from '../room.ts'

/** Night in a dormitory: a girl with a short red fringe lies awake and lifts a hand; above her huge chess pieces grow head down out of the ceiling. */
export default function piecesOnTheCeiling(): string {
  const r = dice(64),
    cam = camera({ eye: [0, 1.1, -0.6], tilt: -7 }),
    lamp: Lamp = { from: [0.8, 0.6], rim: '#c8ffd8', shade: '#04181c', depth: 0.5 },
    ceiling = cam.sheet([-6, 3.3, 12], [1, 0, 0], [0, 0, -1])
  // A turned piece: half widths from the foot (y 0) to the top (y -100); it hangs, so it is drawn upside down.
  const piece =
    (profile: string, top = '') =>
    (x: number, y: number, k: number, pale: boolean) => {
      const half = points(profile),
        c = pale ? '#f0e6c8' : '#3a2c34',
        outline = soft(
          [
            ...half.map(([a, b, e]) => `${a},${b}${e ? '!' : ''}`),
            ...half.toReversed().map(([a, b, e]) => `${-a},${b}${e ? '!' : ''}`),
          ].join(' '),
        )
      const paint = linear(
        -30,
        0,
        30,
        0,
        [0, dark(c, 0.55)],
        [0.35, dark(c, 0.12)],
        [0.7, pale ? '#ffffff' : '#8a7a80'],
        [1, dark(c, 0.3)],
      )
      return group(
        `translate(${x} ${y}) scale(${k} ${-k})`,
        lit({ ...lamp, edge: 0.9 }, 1.1, shape(outline, paint), top ? shape(top, paint) : ''),
        line(
          half
            .filter(p => p[2])
            .map(([a, b]) => `M${-a * 0.96} ${b}Q0 ${b + a * 0.24} ${a * 0.96} ${b}`)
            .join(''),
          dark(c, 0.45),
          1,
          'opacity=".6"',
        ),
      )
    }
  const foot = '31,0! 31,-7! 27,-10 28,-15! 20,-20',
    pawn = piece(`${foot} 12,-32 10,-46 17,-50! 17,-54! 9,-56 16,-66 13,-78 0,-83`),
    rook = piece(`${foot} 15,-34 14,-62 20,-68! 20,-88! 12,-88! 12,-82! 5,-82! 5,-88! 0,-88!`),
    bishop = piece(`${foot} 12,-38 10,-62 18,-67! 18,-71! 10,-73 16,-86 9,-102 3,-108 4,-113 0,-116`),
    queen = piece(
      `${foot} 13,-44 10,-80 19,-86! 19,-91! 12,-93 20,-120! 12,-114 10,-122! 4,-115 0,-124!`,
      'M-5-126a5 5 0 1 1 10 0a5 5 0 1 1-10 0Z',
    ),
    king = piece(
      `${foot} 14,-46 11,-86 20,-92! 20,-97! 13,-99 18,-122 0,-127`,
      'M-3-124V-132H-9V-138H-3V-146H3V-138H9V-132H3V-124Z',
    ),
    knight = (x: number, y: number, k: number, pale: boolean) => {
      const c = pale ? '#f0e6c8' : '#3a2c34'
      return group(
        `translate(${x} ${y}) scale(${k} ${-k})`,
        lit(
          { ...lamp, edge: 0.9 },
          1.1,
          shape(
            'M-31 0V-7L-27-10L-28-15L-20-20H20L28-15L27-10L31-7V0Z',
            linear(-30, 0, 30, 0, [0, dark(c, 0.5)], [0.7, light(c, 0.4)], [1, dark(c, 0.3)]),
          ),
          shape(
            soft(
              '-20,-20! -18,-36 -4,-52 -6,-60 -24,-56 -32,-62 -30,-72 -14,-90 -6,-98 -4,-110! 4,-100 20,-88 27,-62 24,-36 20,-20!',
            ),
            linear(-30, 0, 30, 0, [0, dark(c, 0.45)], [0.6, c], [1, light(c, 0.45)]),
          ),
        ),
        oval(-9, -82, 2.6, 2.4, dark(c, 0.75)),
        line('M8-96Q20-76 18-50M2-90Q13-74 12-52M-28-66L-22-66', dark(c, 0.5), 1.6),
      )
    }
  const bed = (x: number, z: number) =>
    cam.box([x, 0.42, z], [0.96, 0.2, 2], '#c8d8cc') +
    cam.box([x, 0.62, z - 0.3], [0.98, 0.05, 1.4], '#3f7a6c') +
    line(
      cam.flat([x - 0.48, 0, z - 1], [x - 0.48, 1, z - 1]) +
        cam.flat([x + 0.48, 0, z - 1], [x + 0.48, 1, z - 1]) +
        cam.flat([x - 0.48, 1, z - 1], [x + 0.48, 1, z - 1]) +
        many(5, i => cam.flat([x - 0.32 + i * 0.16, 0.4, z - 1], [x - 0.32 + i * 0.16, 1, z - 1])),
      '#7aa898',
      3,
    )
  const skin = '#f0ccb4',
    copper = '#c8522a',
    head: Pt = [250, 420]
  return (
    rect(0, 0, 960, 540, linear(0, 0, 0, 540, [0, '#0a2c30'], [0.6, '#1c5a54'], [1, '#0c2a30'])) +
    // The hall: end wall with windows in the moonlight, sleepers on both sides.
    shape(
      cam.wall(12, 3.3, -6)(tile(0, 0, 12, 3.3)),
      linear(0, 210, 0, 420, [0, '#2a6a60'], [1, '#3f8a78']),
    ) +
    many(
      3,
      i =>
        shape(cam.wall(12, 3.3, -6)(tile(1.9 + i * 3.1, 0.6, 1.9, 1.7)), '#d8fff0') +
        line(
          cam.wall(
            12,
            3.3,
            -6,
          )(`${tile(1.9 + i * 3.1, 0.6, 1.9, 1.7)}M${2.85 + i * 3.1} .6v1.7M${1.9 + i * 3.1} 1.4h1.9`),
          '#3a7a6c',
          4,
        ),
    ) +
    glow(480, 300, 300, '#c8fff0', 0.45) +
    shape(cam.floor(0, -6, 12)(tile(0, 0, 12, 12)), linear(0, 400, 0, 540, [0, '#4a8a7a'], [1, '#12343a'])) +
    many(4, i => bed(-2.9, 10 - i * 2) + bed(2.9, 10 - i * 2)) +
    fog(400, 50, '#8fe0c8', 0.25) +
    // The ceiling has become a board.
    shape(ceiling(tile(0, 0, 12, 13)), linear(0, 0, 0, 220, [0, '#1c4a44'], [1, '#4a9a84'])) +
    many(12, j =>
      many(12, i =>
        (i + j) % 2 ? shape(ceiling(tile(i, j, 1, 1)), mix('#0c2c30', '#2a6458', 1 - j / 12)) : '',
      ),
    ) +
    line(ceiling(joints(0, 0, 12, 12, 1, 1)), '#7ad0b4', 1.2, 'opacity=".4"') +
    glow(500, 110, 420, '#a8ffd8', 0.42) +
    // Pieces, small and far first.
    pawn(...(cam.at(-1.5, 3.3, 10.5) as [number, number]), 0.72, false) +
    pawn(...(cam.at(0.5, 3.3, 10.5) as [number, number]), 0.72, false) +
    rook(...(cam.at(2.5, 3.3, 9.5) as [number, number]), 0.84, false) +
    bishop(...(cam.at(-2.5, 3.3, 8.5) as [number, number]), 0.92, true) +
    king(...(cam.at(0.5, 3.3, 7.5) as [number, number]), 1.02, false) +
    knight(...(cam.at(-1.5, 3.3, 6.5) as [number, number]), 1.24, true) +
    pawn(...(cam.at(2.5, 3.3, 6.5) as [number, number]), 1.26, true) +
    beam([500, 10], [330, 440], 60, 260, '#d0ffe8', 0.4, 14) +
    rook(70, -16, 1.9, true) +
    knight(862, -20, 2.1, false) +
    bishop(716, -40, 1.9, false) +
    queen(468, -26, 2.15, true) +
    // A dotted line shows the queen's way.
    line('M520 214Q590 250 640 190', '#ffe6a0', 4, 'stroke-dasharray="2 11"') +
    // Her bed in front: iron, pillow, blanket.
    line('M86 540V330M108 540V346M130 540V352', '#8fc0b0', 9) +
    line('M78 336Q110 316 142 344', '#8fc0b0', 10) +
    line('M86 352H134M86 400H134', '#8fc0b0', 5) +
    shape(
      soft('120,470! 900,470! 960,560! 110,560!'),
      linear(0, 470, 0, 540, [0, '#d8ece0'], [1, '#6a9a90']),
    ) +
    shape(
      soft('130,476 140,436 190,420 280,424 330,440 342,470 300,486 170,490'),
      linear(0, 420, 0, 490, [0, '#ffffff'], [1, '#a8ccc0']),
    ) +
    blur(6, oval(head[0], 462, 76, 12, '#2a5a58', 'opacity=".5"')) +
    group(
      'translate(770 446) rotate(-90)',
      actor(0, 0, 590, pose(0, [12, 8], [86, 92, 1, 1], [0, 0, 0.8, 0.8], [0, 0, 0.8, 0.8], 0), {
        view: 'side',
        lamp: { ...lamp, from: [0.5, -0.86], fine: 0.6 },
        skin,
        hair: copper,
        style: 'bob',
        mood: 'none',
        top: '#e8f0e4',
        legs: '#e8f0e4',
        shoes: '#e8f0e4',
        chest: line('M4 3L5 30', '#a8c4b8', 0.6) + oval(-1, 2, 3, 1.6, '#ffffff'),
        // A straight short fringe, wide open eyes.
        hat:
          shape(
            soft('6.6,-1.8! 6.4,-6 3.4,-9 -2,-9.6 -6.6,-7 -8.2,0 -7.4,7! -1,7.2! 1.4,3 1.2,-1.4!'),
            copper,
          ) +
          line(
            'M-6-5Q-7.4 0-6.6 5M-3.4-6Q-5 0-4 6M0-7.4L1-2M3.4-6.6L4-2',
            light(copper, 0.4),
            0.5,
            'opacity=".7"',
          ) +
          oval(4, 0.6, 1.1, 1.5, '#ffffff') +
          oval(4.5, 0.6, 0.7, 1.1, '#3a2018') +
          oval(4.8, 0.2, 0.25, 0.35, '#ffffff') +
          line('M6.3 4.3L4.6 4.4', '#b8404a', 0.8),
      }),
    ) +
    shape(
      soft('438,470! 436,424 470,402 560,398 700,402 850,410 930,436 980,560! 420,560!'),
      linear(0, 398, 0, 540, [0, '#5aa892'], [0.3, '#2f7468'], [1, '#123c40']),
    ) +
    shape(soft('438,470! 436,424 466,404 500,402 496,440 500,560! 424,560!'), '#f0f6ea') +
    line(
      'M560 404Q580 470 560 540M690 404Q720 470 710 540M830 410Q850 470 846 540M600 420Q640 450 660 540',
      '#123c40',
      3,
      'opacity=".5"',
    ) +
    many(7, i => line(`M${530 + i * 62} 402L${512 + i * 68} 540`, '#8fd8c0', 2, 'opacity=".25"')) +
    // A book of openings lies beside her.
    group(
      'translate(388 508) rotate(-7)',
      lit({ ...lamp, edge: 0.5 }, 1.2, shape('M-50-22L0-16L50-22V18L0 24L-50 18Z', '#f4f8ea')),
      line('M0-16V24', '#8fb4a4', 2),
      many(16, i =>
        rect(
          -42 + (i % 4) * 9,
          -14 + Math.floor(i / 4) * 7.4,
          9,
          7.4,
          (i + Math.floor(i / 4)) % 2 ? '#2f6a5c' : '#c8e0d0',
        ),
      ),
      line('M8-10L42-14M8-3L42-7M8 4L36 1M8 11L42 7', '#7a9a90', 2),
    ) +
    many(30, () => oval(r() * 960, r() * 420, 1.2, 1.2, '#e0fff0', 'opacity=".6"')) +
    vignette(0.55, '#02161a')
  )
}
