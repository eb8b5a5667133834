import { type Act, actor, type Lamp, lit, pose } from '../actors.ts'
import { hand } from '../bodies.ts'
import { face } from '../faces.ts'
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
import { camera, tile } from '../room.ts'

const neon: Lamp = { from: [-0.4, -0.92], rim: '#f4ffff', shade: '#1c2c4a', edge: 0.9, depth: 0.5 }

/** Through the eyes of a doctor who does not care for white coats: his trainers lie on the desk between a jar of lollipops and an orange tube of pills, one hand twirls a cane, the other has just thrown a big striped ball. Beyond them three young doctors wait, helpless, before a board full of crossed-out symptoms. */
export default function feetOnTheDesk(): string {
  const cam = camera({ eye: [0, 1.35, 0], tilt: 3 }),
    wall = cam.wall(6.4, 2.9, -5)
  // ---- the board: a list that gets shorter, a sketch of an organ ----
  const scrawl = (x: number, y: number, n: number) =>
    `M${x} ${y}${many(n, i => `q.05 ${i % 2 ? 0.09 : -0.09} .1 0`)}`
  const board =
    shape(wall(tile(3.1, 0.5, 3.8, 1.55)), '#8a9cac') +
    shape(wall(tile(3.18, 0.57, 3.64, 1.41)), '#fbffff') +
    [0, 1, 2, 3, 4]
      .map(i => line(wall(scrawl(3.4, 0.8 + i * 0.24, 9 + ((i * 5) % 6))), '#2a4a8a', 4))
      .join('') +
    line(wall('M3.34 .82H4.5M3.34 1.06H4.9M3.34 1.54H4.6'), '#e03a44', 5) +
    line(
      wall(
        'M5.5 .75Q5.1 1.0 5.3 1.4Q5.5 1.8 5.9 1.7Q6.4 1.5 6.3 1.1Q6.2 .7 5.9 .85Q5.7 .95 5.5 .75M5.6 .74V.62M5.75 .8L5.9 .64',
      ),
      '#2a4a8a',
      4,
    ) +
    line(wall('M6.3 .8L6.6 .66M6.4 1.5L6.66 1.62M5.5 1.2q.2 .1 .3 0t.2 .1'), '#e03a44', 4)
  const room =
    shape(wall(tile(0, 0, 10, 2.9)), linear(0, 90, 0, 420, [0, '#bfe0de'], [1, '#8ab8bc'])) +
    // A glass partition with half-drawn blinds; the ward behind it.
    shape(wall(tile(0.2, 0.45, 2.6, 2.2)), '#e4f8f8') +
    many(13, i => line(wall(`M.2 ${0.5 + i * 0.085}H2.8`), '#a8ccd0', 4)) +
    line(wall('M1.5 .45V2.65M.2 .45H2.8V2.65H.2Z'), '#6a9098', 5) +
    shape(wall(tile(7.3, 0.45, 2.4, 2.2)), '#d8f0f0') +
    line(wall('M8.5 .45V2.65M7.3 .45H9.7V2.65H7.3Z'), '#6a9098', 5) +
    shape(wall('M7.4 2.65L8.1 .45H8.4L7.7 2.65Z'), '#ffffff', 'opacity=".6"') +
    shape(cam.floor(0, -5, 6.4)(tile(0, 0, 10, 6)), linear(0, 400, 0, H, [0, '#7aa4ac'], [1, '#3a5a74']))

  // ---- the team ----
  const coat =
    shape('M-3.6-.4L-7 3L-6 33H-1.6L0 9L1.6 33H6L7 3L3.6-.4L0 9Z', '#ffffff') +
    line('M-3.6 0L0 9L3.6 0M-1.6 33V14M1.6 33V14', '#a8bccc', 0.5)
  const doctor = (
    x: number,
    h: number,
    act: Act,
    top: string,
    head: Parameters<typeof face>[0],
    skin: string,
  ) =>
    actor(x, 470, h, act, {
      lamp: { ...neon, fine: 0.6 },
      skin,
      top: '#f4f8fa',
      legs: '#3a4a64',
      skirt: ['#f0f6f8', 22, 9],
      chest: shape('M-3.6-.4L0 9L3.6-.4L4 12H-4Z', top) + coat,
      face: face({ skin, ...head }),
    })
  const team =
    doctor(
      330,
      300,
      pose(0, [-8, -4], [12, 150, 0.9, 0.8], [-3, -2], [3, 2]),
      '#5a8ac0',
      { hair: '#e0b060', style: 'parted', worry: 0.5, mouth: 'calm', iris: '#4a7ac0', turn: 0.2 },
      '#f6ccaa',
    ) +
    doctor(
      486,
      288,
      pose(0, [-30, 60, 1, 0.6], [30, -60, 1, 0.6], [-3, -2], [3, 2]),
      '#c85a6a',
      {
        hair: '#5a3424',
        style: 'long',
        lips: '#c8505a',
        worry: 0.6,
        mouth: 'calm',
        iris: '#4a8a6a',
        gaze: [0, -0.6],
      },
      '#f6d0b0',
    ) +
    doctor(
      636,
      310,
      pose(0, [-12, -2], [8, 4], [-3, -2], [3, 2]),
      '#4a4a6a',
      { hair: '#1c141c', style: 'crop', worry: 0.2, mouth: 'wry', turn: -0.25 },
      '#8a5a40',
    )

  // ---- the desk, the legs on it ----
  const jeans = '#3f62a0'
  const shoe = (x: number, t: number, s: 1 | -1) =>
    group(
      `translate(${x} 392) rotate(${t}) scale(${s} 1)`,
      // A sole seen from the heel's side, the toe up and away from us.
      blur(6, oval(6, 74, 60, 11, '#1c2440', 'opacity=".55"')),
      lit(
        neon,
        2.6,
        shape(
          soft('-44,66 -50,20 -42,-40 -24,-76 6,-86 32,-72 44,-34 46,20 40,66 0,78'),
          linear(-46, 0, 46, 0, [0, '#ff8a4a'], [0.5, '#e8582e'], [1, '#8a2a34']),
        ),
      ),
      shape(soft('-44,66 -50,20 -42,-40 -24,-76 -12,-82 -30,-38 -36,20 -32,70'), '#fffaf0'),
      line('M-8-70Q-2-20 0 30M10-74Q18-20 18 30', '#ffffff', 6),
      many(4, i => line(`M${-18 + i} ${-46 + i * 18}L${30 - i} ${-50 + i * 18}`, '#fff6e4', 5)),
      shape(soft('-30,26 0,12 32,24 36,62 0,74 -34,62'), dark('#e8582e', 0.2)),
    )
  const leg = (d: string, creases: string) =>
    lit(
      neon,
      3,
      shape(soft(d), linear(300, 0, 680, 0, [0, light(jeans, 0.16)], [0.5, jeans], [1, dark(jeans, 0.3)])),
    ) + line(creases, dark(jeans, 0.4), 4, 'opacity=".6"')
  const desk = soft('-20,452! 160,438 480,430 800,438 980,452! 980,560! -20,560!')

  const ball = group(
    'translate(166 128)',
    line('M-6 92q-14 40 6 78M26 96q10 34-4 66', '#ffffff', 5, 'opacity=".7"'),
    lit(neon, 3, oval(0, 0, 66, 66, radial(-20, -26, 100, [0, '#ff9a8a'], [0.4, '#e8343e'], [1, '#8a1030']))),
    clip(
      'M-66 0a66 66 0 1 0 132 0a66 66 0 1 0-132 0Z',
      line('M-80 22Q0 44 80-14', '#f4f8fc', 20),
      line('M-80 9Q0 31 80-27M-80 35Q0 57 80-1', '#8a1030', 3),
    ),
    oval(-24, -30, 13, 8, '#ffffff', 'opacity=".85" transform="rotate(-30 -24 -30)"'),
  )
  const sleeve = (d: string, c: string) => lit(neon, 3, shape(soft(d), c))
  return (
    rect(0, 0, W, H, '#8ab8bc') +
    blur(0.8, room) +
    board +
    glow(480, 40, 380, '#ffffff', 0.5) +
    blur(6, oval(486, 470, 230, 12, '#1c3a54', 'opacity=".4"')) +
    team +
    // ---- near ----
    lit(neon, 3, shape(desk, linear(0, 430, 0, H, [0, '#e8c08a'], [0.3, '#b87a4c'], [1, '#5a3430']))) +
    clip(
      desk,
      many(7, i =>
        line(`M-10 ${452 + i * 15}Q480 ${438 + i * 16} 970 ${452 + i * 15}`, '#7a4a34', 1.8, 'opacity=".45"'),
      ),
    ) +
    group(
      'translate(800 444)',
      blur(6, oval(12, 32, 46, 9, '#1c1830', 'opacity=".5"')),
      lit(
        neon,
        2.2,
        shape(
          soft('-32,-50! 32,-50! 34,20 24,32 -24,32 -34,20'),
          linear(-34, 0, 34, 0, [0, '#ffb85a'], [0.5, '#f08a24'], [1, '#a84a1c']),
        ),
      ),
      lit(neon, 2, rect(-35, -70, 70, 22, '#ffffff', 'rx="4"')),
      rect(-31, -30, 62, 36, '#fff8ee'),
      line('M-22-20H22M-22-12H14M-22-4H18', '#7a8aa8', 3),
      many(6, i =>
        oval(-62 + (i % 3) * 19 - Math.floor(i / 3) * 9, 34 + Math.floor(i / 3) * 9, 8, 4.6, '#fffdf8'),
      ),
    ) +
    group(
      'translate(96 440)',
      blur(6, oval(10, 36, 54, 9, '#1c1830', 'opacity=".5"')),
      many(
        6,
        i =>
          line(`M${-20 + i * 8} 10L${-44 + i * 18} ${-62 - (i % 3) * 10}`, '#fff6e8', 4) +
          lit(
            neon,
            1.6,
            oval(
              -45 + i * 18,
              -74 - (i % 3) * 10,
              14,
              14,
              ['#ff4a5a', '#ffc83a', '#5ac06a', '#b06af0', '#4aa8f4', '#ff8a3a'][i]!,
            ),
          ),
      ),
      shape(soft('-38,-36! 38,-36! 40,20 28,36 -28,36 -40,20'), '#dff4f8', 'opacity=".72"'),
      line('M-38-36H38M-28-24Q-34 0-26 24', '#ffffff', 4),
    ) +
    leg(
      '250,560! 300,490 366,440 420,424 470,440 470,490 440,560!',
      'M330 476Q360 470 396 480M320 510Q370 500 420 512',
    ) +
    leg(
      '540,560! 520,490 520,440 570,420 624,436 690,490 740,560!',
      'M570 474Q606 466 644 482M566 508Q620 498 676 514',
    ) +
    shoe(416, -10, 1) +
    shoe(570, 9, -1) +
    ball +
    // The left hand is still open under the ball; the right one holds the cane by its crook.
    group(
      'translate(176 372) rotate(-92) scale(1.16)',
      hand(neon, '#f0bc94', {
        palm: true,
        fingers: [
          [-16, -2],
          [-5, 0],
          [6, 2],
          [18, 4],
        ],
        thumb: [64, -12],
      }),
    ) +
    sleeve(
      '130,372! 216,366! 230,440 214,560! 96,560! 116,440',
      linear(100, 0, 230, 0, [0, '#4a5474'], [1, '#232a48']),
    ) +
    lit(neon, 3, line('M754 70L672 400', '#8a5030', 15)) +
    lit(neon, 2.4, shape('M664 396L656 440L676 444L684 398Z', '#3a3440')) +
    lit(neon, 3, line('M753 74Q764 22 800 26T824 70', '#a86238', 17)) +
    group(
      'translate(792 214) rotate(196) scale(1.16 -1.16)',
      hand(neon, '#f0bc94', {
        fingers: [
          [-4, 62, 0.86],
          [0, 64, 0.88],
          [4, 64, 0.86],
          [8, 62, 0.84],
        ],
        thumb: [10, 50, 0.9],
      }),
    ) +
    sleeve(
      '786,166! 800,258! 880,300 980,330! 980,190! 880,176',
      linear(780, 0, 980, 0, [0, '#4a5474'], [1, '#1c2240']),
    ) +
    vignette(0.42, '#0c1c3a')
  )
}
