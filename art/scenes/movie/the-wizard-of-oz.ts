import { limb } from '../folk.ts'
import { type Glow, haze, round } from '../form.ts'
import {
  blur,
  clip,
  cloud,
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
  type Pt,
  points,
  rect,
  ribbon,
  shape,
  sky,
  soft,
  vignette,
  W,
} from '../kit.ts'
import { both } from '../props.ts'
import { camera, tile } from '../room.ts'
import { furry } from '../surface.ts'
import { spark } from '../toon.ts'

const dusk: Glow = { from: 235, sun: '#fff2c0', shade: '#2a0c3c', lit: 0.75, dim: 0.8 }

/** A foot in a slipper covered with rubies, its toe to the left; the ground lies at y = 88, the leg goes up out of the picture. */
function slipper(seed: number): string {
  const r = dice(seed),
    red = '#c80f2c',
    blue = '#a8cff0',
    pump = soft(
      '-150,56! -144,32 -108,4 -52,-18! -24,8 30,8 64,-14 92,-50! 114,-30 116,4 100,36! 62,46 16,70 -34,87 -104,88 -146,74',
    ),
    heel = soft('60,40! 110,8! 113,44 104,88! 70,88! 72,60')
  const jewels = (count: number, [x, y, w, h]: number[]) =>
    many(count, () => {
      const s = 1.5 + r() * 2.4
      return oval(
        x! + r() * w!,
        y! + r() * h!,
        s,
        s * 0.85,
        ['#ff4a5c', '#ff8a94', '#8a0420', '#ffe0e0', '#f0243c', '#a80824'][Math.floor(r() * 6)]!,
      )
    })
  const bow = soft('0,-6! 20,-30 52,-30 58,-4 50,18 20,14 0,4! -20,14 -50,18 -58,-4 -52,-30 -20,-30')
  return (
    // Sock and shin.
    round(dusk, 15, limb('58,-30 50,-130 44,-360', [62, 74, 104], '#f4c4a4')) +
    round(
      dusk,
      12,
      shape(soft('-54,-12! -14,-34 14,-84 18,-150! 94,-150! 98,-90 102,-50 92,-40! 60,6 0,14 -40,8'), blue),
    ) +
    round(dusk, 6, shape(soft('10,-172! 102,-172! 104,-146 98,-130! 14,-130! 8,-146'), light(blue, 0.3))) +
    many(4, i =>
      line(`M${24 + i * 20}-126Q${26 + i * 21}-90 ${20 + i * 22}-56`, '#6a94c8', 2.4, 'opacity=".5"'),
    ) +
    round(dusk, 7, shape(heel, dark(red, 0.2)), clip(heel, jewels(90, [56, 4, 62, 86]))) +
    round({ ...dusk, lit: 0.95 }, 15, shape(pump, red), clip(pump, jewels(760, [-152, -54, 270, 144]))) +
    line('M-50-17Q-24 9 30 9Q64-12 92-49', '#ffb0b8', 4, 'opacity=".85"') +
    line('M-146 76Q-104 91-34 88Q16 71 62 47', '#4a0418', 5) +
    group(
      'translate(-72 -4) rotate(-20)',
      round(dusk, 6, shape(bow, red), clip(bow, jewels(170, [-58, -32, 118, 52]))),
      line('M14-6L40-14M14 2L40 4M-14-6L-40-14M-14 2L-40 4', '#6a0420', 3.4, 'opacity=".7"'),
      round(dusk, 4, oval(0, -4, 14, 15, '#f0243c')),
    )
  )
}

/** A little black dog that barks to the right, 170 high with its feet at 0, 0. */
function dog(): string {
  const fur = '#3a3040'
  return (
    furry(
      { length: 12, seed: 6, height: 0.8 },
      round(dusk, 7, shape(ribbon(points('-90,-70 -122,-96 -126,-134'), [24, 20, 12], 12, true), fur)),
      round(
        dusk,
        7,
        limb('-66,-50 -72,-8', [30, 26], dark(fur, 0.2)),
        limb('-30,-46 -34,-4', [30, 26], fur),
        limb('34,-50 42,-6', [30, 26], fur),
        limb('60,-56 70,-8', [28, 26], dark(fur, 0.2)),
      ),
      round(dusk, 15, shape(soft('-104,-70 -84,-104 -20,-108 40,-116 76,-84 60,-44 0,-34 -76,-34'), fur)),
      round(dusk, 6, shape(soft('22,-146! 18,-190 34,-196 56,-164!'), fur)),
      round(
        dusk,
        12,
        shape(
          soft(
            '12,-120 24,-156 60,-168 90,-152 124,-144 134,-130 120,-118! 96,-112! 112,-98 100,-88 70,-84 34,-88',
          ),
          fur,
        ),
      ),
    ) +
    shape(soft('128,-126! 96,-114! 108,-102 112,-106!'), '#d8485a') +
    round(dusk, 3, oval(131, -138, 9, 8, '#140c1c')) +
    oval(82, -142, 6, 7, '#0c0814') +
    oval(80, -145, 2.4, 2.4, '#ffffff') +
    round(dusk, 3, shape(ribbon(points('14,-112 34,-84 62,-76'), [9, 10, 9], 10), '#5a8ad8'))
  )
}

/** On a road of yellow bricks long green fingers grab at a girl's ruby slippers and get only sparks; a little black dog barks, emerald towers shine far away. */
export default function notForTheWitch(): string {
  const r = dice(1939),
    horizon = 190,
    cam = camera({ eye: [0, 0.24, 0] }),
    floor = cam.floor(0, -3, 9)
  const road =
    rect(0, horizon, W, H, linear(0, horizon, 0, H, [0, '#6ac078'], [0.4, '#2f8a5a'], [1, '#1c5a4a'])) +
    group(
      'translate(0 -80)',
      shape(cam.flat([-0.75, 0, 9], [0.95, 0, 9], [0.95, 0, 0.2], [-0.75, 0, 0.2]), '#c88a1c'),
      many(70, j => {
        const y = 8.9 - j * 0.125
        return many(7, i => {
          const x = 2.25 + i * 0.25 + (j % 2 ? -0.125 : 0),
            a = Math.max(2.25, x),
            b = Math.min(3.95, x + 0.25)
          return b - a < 0.03
            ? ''
            : shape(
                floor(tile(a + 0.006, y + 0.006, b - a - 0.012, 0.113)),
                ['#ffd23c', '#ffc42c', '#ffdc5c', '#f4b424'][Math.floor(r() * 4)]!,
              )
        })
      }),
    )
  // ---- far away: towers of emerald; poppies to both sides ----
  const towers = group(
    'translate(772 196)',
    glow(0, -50, 190, '#d8ffb0', 0.9),
    [
      [-96, 60, 13],
      [96, 66, 13],
      [-70, 88, 15],
      [72, 96, 15],
      [-42, 114, 16],
      [44, 122, 17],
      [0, 158, 20],
      [-20, 96, 14],
      [22, 92, 14],
    ]
      .map(([x, h, w]) =>
        shape(
          both(
            `0,${-h! - 20}! ${w! * 0.46},${-h! * 0.88} ${w! * 0.9},${-h! * 0.66} ${w},${-h! * 0.4} ${w},0! 0,0!`,
          ),
          linear(-w!, 0, w!, 0, [0, '#c8ffd0'], [0.35, '#3ad08a'], [1, '#0a6a5c']),
          `transform="translate(${x} 0)"`,
        ),
      )
      .join(''),
    haze(0, 2, 160, 14, '#e8ffc8', 0.8),
  )
  const poppies = many(230, () => {
    const t = r() ** 1.7,
      y = horizon + 8 + t * 210,
      half = 20 + t * 760,
      x = r() * W,
      s = 1 + t * 11
    return Math.abs(x - 500) < half * 0.95 + 30
      ? ''
      : oval(x, y, s, s * 0.7, r() < 0.7 ? '#f03a2c' : '#ff7a4a') +
          oval(x, y + s * 0.1, s * 0.3, s * 0.25, '#3a1024')
  })
  // ---- the dress above ----
  const hem = soft(
      '250,-20! 270,40 300,72! 350,58 400,80 450,62 500,84 560,64 620,82 664,60! 690,30 700,-20!',
    ),
    dress =
      round(
        dusk,
        6,
        shape(soft('272,30! 290,84! 350,72 400,94 450,76 500,98 560,78 620,96 676,74! 690,30!'), '#fff6ea'),
      ) +
      round(
        dusk,
        14,
        shape(hem, '#f4f8ff'),
        clip(
          hem,
          many(24, i => rect(250 + i * 20, -30, 10, 130, '#3f7ad0', 'opacity=".55"')),
          many(6, i => rect(240, -22 + i * 20, 470, 10, '#3f7ad0', 'opacity=".55"')),
        ),
      )
  // ---- the witch's claws ----
  const green = '#6aa83c',
    claw = (at: string, w: number) => {
      const way = points(at),
        [[px, py], [x, y]] = way.slice(-2) as [Pt, Pt],
        l = Math.hypot(x - px, y - py),
        [dx, dy] = [(x - px) / l, (y - py) / l]
      return (
        round(dusk, 7, limb(at, [w * 1.25, w, w * 1.12, w * 0.84], green)) +
        round(
          dusk,
          2,
          shape(
            ribbon(
              [
                [x - dx * w * 0.4, y - dy * w * 0.4],
                [x + dx * w * 0.8, y + dy * w * 0.8],
                [x + dx * w * 2, y + dy * w * 2 + 5],
              ],
              [w * 0.62, w * 0.55, 1],
              10,
            ),
            '#1c1028',
          ),
        ) +
        way
          .slice(1, -1)
          .map(([kx, ky]) =>
            line(`M${kx - 4} ${ky - w * 0.4}q5 ${w * 0.4} 0 ${w * 0.8}`, '#2a5a2c', 2.4, 'opacity=".6"'),
          )
          .join('')
      )
    },
    witch =
      round(dusk, 16, limb('1040,250 940,290 880,318', [190, 140, 96], '#241a34')) +
      round(dusk, 5, limb('890,312 862,324', [96, 82], '#3a2a50')) +
      claw('846,300 800,236 742,234 706,262', 25) +
      claw('840,318 776,282 724,292 690,324', 27) +
      claw('838,334 776,330 728,346 700,376', 26) +
      claw('842,350 790,374 754,398 738,426', 23) +
      round(dusk, 12, shape(soft('880,276 842,282 812,306 808,340 828,366 876,364'), green)) +
      line(
        'M868 296Q838 304 820 312M868 318Q840 322 820 332M868 340Q844 344 828 352',
        '#2a5a2c',
        3,
        'opacity=".5"',
      )
  const bolts = many(7, i => {
    const [x, y] = [664 + (i % 3) * 8, 268 + i * 26],
      d = `M${598 - (i % 2) * 14} ${330 + i * 12}L622 ${300 + i * 20}L${636 + (i % 2) * 8} ${322 + i * 14}L${x + 14} ${y}`
    return line(d, '#ff9a2c', 8, 'opacity=".45"') + line(d, '#fffbd0', 3)
  })
  return (
    sky([0, '#2a8a9a'], [0.2, '#8ad8b0'], [0.36, '#fff0a8']) +
    cloud(180, 130, 260, '#fff6d0', '#6ab8a8', 4, 0.8) +
    towers +
    road +
    poppies +
    blur(
      9,
      oval(170, 438, 120, 12, '#6a2c1c', 'opacity=".6"'),
      oval(470, 462, 210, 16, '#6a2c1c', 'opacity=".65"'),
    ) +
    group('translate(156 436)', dog()) +
    group('translate(520 326) scale(1.1)', slipper(3)) +
    group('translate(466 358) scale(1.2)', slipper(8)) +
    dress +
    glow(650, 340, 130, '#ffb03c', 0.85) +
    witch +
    bolts +
    many(9, i =>
      spark(
        [330, 404, 474, 560, 600, 372, 650, 630, 520][i]!,
        [420, 388, 424, 330, 398, 350, 300, 420, 366][i]!,
        10 + (i % 3) * 8,
        '#fff6e0',
      ),
    ) +
    vignette(0.35, '#1c0c30')
  )
}
