import { haze, round } from '../form.ts'
import {
  blur,
  clip,
  dice,
  frond,
  glow,
  group,
  line,
  linear,
  many,
  oval,
  type Pt,
  points,
  radial,
  rect,
  ribbon,
  shape,
  soft,
  vignette,
} from '../kit.ts'
import { camera, disc } from '../room.ts'
import { patchy, rough } from '../surface.ts'

/** An old carved board game lies open on the carpet, green mist in its glass eye; vines creep out of it, and through the wall of the living room burst rhinos and an elephant. */
export default function stampede(): string {
  const r = dice(95),
    view = camera({ eye: [0, 0.92, 0], tilt: 22 }),
    day = { from: 280, sun: '#fff0b8', shade: '#24102c', lit: 0.9, dim: 0.95 },
    game = { from: 250, sun: '#ffe0a0', shade: '#1c0c24', lit: 0.85, dim: 0.95 }
  // ---- animals in the dust, lit from behind ----
  const hide = (size: number, d: string, c: string, seed = 1) =>
    round(day, size, rough({ grain: [26, 18], height: 0.35, seed, fine: 2 }, shape(soft(d), c)))
  const rhino = (x: number, y: number, k: number, turn: number) =>
    group(
      `translate(${x} ${y}) rotate(${turn}) scale(${k})`,
      hide(
        24,
        '0,-118 70,-110 116,-62 126,6 108,70 60,100 -60,100 -108,70 -126,6 -116,-62 -70,-110',
        '#7a6c80',
        3,
      ),
      hide(10, '-74,40! -40,34 -34,90 -40,150 -76,150 -84,96', '#6a5c74', 4),
      hide(10, '74,40! 40,34 34,90 44,140 80,136 86,90', '#6a5c74', 5),
      hide(7, '-44,-62 -62,-104 -46,-118 -28,-100 -24,-66', '#84768a'),
      hide(7, '44,-62 62,-104 46,-118 28,-100 24,-66', '#84768a'),
      hide(17, '0,-84 36,-78 50,-44 48,0 40,44 34,76 0,88 -34,76 -40,44 -48,0 -50,-44 -36,-78', '#8c7e92', 6),
      line(
        'M-40-24Q-24-14-8-20M40-24Q24-14 8-20M-34 20Q0 32 34 20M-30 36Q0 46 30 36',
        '#3a2c44',
        4,
        'opacity=".6"',
      ),
      oval(-33, -10, 6, 5, '#140a18'),
      oval(33, -10, 6, 5, '#140a18'),
      oval(-35, -12, 1.8, 1.8, '#ffffff'),
      oval(31, -12, 1.8, 1.8, '#ffffff'),
      oval(-16, 70, 6, 4.6, '#2c1c34'),
      oval(16, 70, 6, 4.6, '#2c1c34'),
      round(day, 6, shape(soft('-15,52! -11,16 0,-62! 11,16 15,52! 0,60'), '#e8dcc0')),
      round(day, 4, shape(soft('-10,-14! 0,-52! 10,-14! 0,-8'), '#d8ccb4')),
    )
  const elephant = group(
    'translate(286 170) scale(1.12)',
    hide(20, '-60,-60 -120,-110 -164,-90 -172,-20 -140,50 -96,62 -62,20', '#8a7c98', 7),
    hide(20, '60,-60 120,-110 164,-90 172,-20 140,50 96,62 62,20', '#8a7c98', 8),
    hide(24, '0,-126 60,-112 82,-58 74,10 50,52 0,66 -50,52 -74,10 -82,-58 -60,-112', '#968aa4', 9),
    round(day, 5, shape(soft('-46,36! -54,90 -84,124 -96,122! -74,82 -70,30!'), '#fff4dc')),
    round(day, 5, shape(soft('46,36! 54,90 84,124 96,122! 74,82 70,30!'), '#fff4dc')),
    round(
      day,
      13,
      shape(
        ribbon(points('0,-10 -4,60 10,118 54,140 92,104 88,64'), [66, 56, 44, 34, 26, 24], 26),
        '#968aa4',
      ),
    ),
    many(9, i =>
      line(
        `M${-27 + i * 1.5} ${18 + i * 12}Q0 ${28 + i * 12} ${25 - i * 0.4} ${18 + i * 12}`,
        '#5a4c68',
        2.6,
        'opacity=".5"',
      ),
    ),
    oval(-48, -26, 7, 6, '#140a18'),
    oval(48, -26, 7, 6, '#140a18'),
    oval(-50, -28, 2, 2, '#ffffff'),
    oval(46, -28, 2, 2, '#ffffff'),
  )
  // ---- the room, its wall torn open ----
  const edge: Pt[] = Array.from({ length: 30 }, (_, i) => {
      const a = Math.PI + (i / 29) * Math.PI,
        d = i % 2 ? 0.9 + r() * 0.06 : 1.02 + r() * 0.16
      return [490 + Math.cos(a) * 390 * d, 330 + Math.sin(a) * 300 * d, 1]
    }),
    hole = `M${edge.map(p => `${p[0].toFixed(0)} ${p[1].toFixed(0)}`).join('L')}Z`
  const room =
    rect(0, 0, 960, 340, linear(0, 0, 960, 0, [0, '#5c2c44'], [0.5, '#8a4450'], [1, '#40203c'])) +
    many(26, i => line(`M${i * 40} 0V330`, '#c87860', 7, 'opacity=".16"')) +
    [0, 1]
      .map(s => {
        const x = s ? 850 : 14
        return (
          rect(x, 30, 96, 300, '#4a2430') +
          many(4, i => {
            let at = x + 8
            return (
              many(7, () => {
                const w = 8 + r() * 8,
                  h = 44 + r() * 14,
                  b = rect(
                    at,
                    98 + i * 72 - h,
                    w,
                    h,
                    ['#b83c44', '#d89a4a', '#3c7a6c', '#4a5ca8', '#8a4a84'][Math.floor(r() * 5)]!,
                  )
                at += w + 1
                return at > x + 90 ? '' : b
              }) + rect(x, 98 + i * 72, 96, 7, '#7a4434')
            )
          })
        )
      })
      .join('') +
    shape(hole, '#2c1420') +
    clip(
      hole,
      rect(60, 0, 860, 340, linear(0, 0, 0, 330, [0, '#fff8d0'], [0.6, '#ffd880'], [1, '#d89050'])),
      many(9, i =>
        frond(90 + i * 100, 150 + (i % 3) * 40, 150, 200 + ((i * 67) % 130), i % 2 ? '#8ab04a' : '#5a8c44'),
      ),
      glow(500, 110, 330, '#fffbe0', 0.9),
    ) +
    edge
      .filter((_, i) => i % 3 === 1)
      .map(([x, y], i) =>
        round(
          day,
          3,
          shape(`M${x - 12} ${y}l${16 - (i % 2) * 34} ${-24 - (i % 3) * 9}l${12} ${20}Z`, '#c8906c'),
        ),
      )
      .join('')
  // ---- the game ----
  const floor = view.floor(0, -3, 1.86),
    [bx, bz] = [0.04, 1.32],
    board = view.floor(0.09, bx - 0.62, bz + 0.36), // 1.24 wide, 0.72 deep
    frame =
      blur(12, shape(view.floor(0, bx - 0.72, bz + 0.4)('M0 0H1.46V.86H0Z'), '#140a1c', 'opacity=".85"')) +
      view.box([bx, 0, bz], [1.24, 0.09, 0.72], '#8a5430', {
        front: on =>
          many(9, i =>
            line(on(`M${0.1 + i * 0.13} .02Q${0.165 + i * 0.13} .08 ${0.22 + i * 0.13} .02`), '#ffc880', 2),
          ),
      }) +
      rough({ grain: [70, 7], height: 0.5, seed: 3 }, shape(board('M0 0H1.24V.72H0Z'), '#a86838')) +
      shape(board('M.06 .05H1.18V.67H.06Z'), linear(0, 330, 0, 500, [0, '#e8c890'], [1, '#f4dca8'])) +
      line(board('M.06 .05H1.18V.67H.06ZM.03 .025H1.21V.695H.03Z'), '#5a3020', 2.4) +
      line(board('M.62 0V.72'), '#5a3020', 4)
  // Four winding paths of fields lead to the middle.
  const path = (pts: string, c: string) => {
    const d = board(`M${pts}`)
    return `${line(d, '#5a3020', 20) + line(d, c, 15)}<path d="${d}" fill="none" stroke="#5a3020" stroke-width="15" stroke-dasharray="2 15"/>`
  }
  const paths =
    path('.14 .12C.4 .06 .3 .26 .18 .28C.12 .4 .34 .42 .48 .38', '#d8584a') +
    path('1.1 .12C.84 .06 .94 .26 1.06 .28C1.12 .4 .9 .42 .76 .38', '#4a8cc0') +
    path('.14 .6C.3 .68 .46 .64 .42 .54C.34 .46 .44 .42 .5 .42', '#e8b03c') +
    path('1.1 .6C.94 .68 .78 .64 .82 .54C.9 .46 .8 .42 .74 .42', '#5ca05a')
  const [gx, gy] = view.at(bx, 0.1, bz),
    eye =
      glow(gx, gy - 30, 230, '#5cff9a', 0.6) +
      shape(board(disc(0.62, 0.36, 0.175, 0.16)), '#5a3020') +
      shape(board(disc(0.62, 0.36, 0.155, 0.14)), '#e8b850') +
      round(
        { from: 240, sun: '#e8fff0', shade: '#04201c', lit: 0.9, dim: 0.8 },
        12,
        oval(gx, gy - 14, 66, 40, radial(gx, gy - 10, 66, [0, '#9affb8'], [0.5, '#1f9a6a'], [1, '#0a3c3c'])),
      ) +
      patchy({ grain: [44, 22], cover: 0.6, edge: 4, seed: 4 }, oval(gx, gy - 14, 58, 33, '#e8fff0')) +
      oval(gx - 24, gy - 32, 17, 7, '#ffffff', 'opacity=".8"')
  // Carved pieces, each an animal on a round foot.
  const piece = (u: number, v: number, c: string, d: string) => {
    const [x, y] = view.at(bx - 0.62 + u, 0.09, bz + 0.36 - v),
      k = 0.86 + v * 0.5
    return group(
      `translate(${x.toFixed(1)} ${y.toFixed(1)}) scale(${k.toFixed(2)})`,
      blur(4, oval(7, 3, 26, 8, '#1c0c24', 'opacity=".7"')),
      round(game, 4, shape('M-21-4A21 7 0 0 1 21-4V3A21 7 0 0 1-21 3Z', c)),
      round(game, 6, shape(soft(d), c)),
    )
  }
  const rhinoPiece =
      '-24,-10 -28,-30 -20,-46 0,-50 14,-46 24,-50 28,-62! 33,-46 42,-52! 40,-36 30,-28 22,-24 20,-8! 10,-8 8,-20 -8,-20 -10,-8!',
    elephantPiece =
      '-22,-8! -26,-34 -16,-54 4,-58 18,-66 32,-56 34,-40 40,-26 36,-16 30,-30 24,-36 18,-30 18,-8! 8,-8 6,-22 -8,-22 -10,-8!',
    apePiece = '-16,-8! -20,-30 -14,-46 -8,-54 -8,-66 4,-72 14,-64 12,-52 20,-40 24,-20 18,-14 12,-26 14,-8!',
    crocPiece = '-34,-10 -30,-22 -14,-30 6,-30 20,-36 44,-34! 42,-28 24,-24 44,-22! 40,-14 20,-12 6,-8 -14,-8'
  const die = (x: number, y: number, turn: number, n: number) =>
    group(
      `translate(${x} ${y}) rotate(${turn})`,
      blur(4, oval(4, 17, 24, 7, '#140a1c', 'opacity=".7"')),
      round(game, 4, shape('M-17-12L0-20L18-12V10L0 20L-17 10Z', '#fff4dc')),
      line('M-17-12L0-4L18-12M0-4V20', '#c8a888', 1.4),
      many(n, i => oval(-13 + (i % 2) * 8, 2 + Math.floor(i / 2) * 6, 2, 2.4, '#241434')) +
        oval(9, 6, 2.4, 2.8, '#241434') +
        oval(0, -12, 3, 1.8, '#241434'),
    )
  const vine = (pts: string, w: number) => {
    const p = points(pts)
    return (
      round(game, 5, shape(ribbon(p, [w, w * 0.8, w * 0.6, 2], 26, true), '#3f8a44')) +
      p
        .slice(1)
        .map(([x, y], i) =>
          group(
            `translate(${x} ${y}) rotate(${i * 97})`,
            round(
              game,
              4,
              shape(soft('0,0! 12,-16 34,-20 50,-4! 32,10 12,10'), i % 2 ? '#5cb04a' : '#3f9a4c'),
            ),
            line('M4-1Q24-6 44-5', '#1f5a34', 1.6),
          ),
        )
        .join('')
    )
  }
  return (
    room +
    elephant +
    rhino(668, 196, 1.06, -4) +
    rhino(470, 234, 1.02, 4) +
    // Dust, splinters and books fly ahead of them.
    patchy({ grain: [120, 60], cover: 0.66, edge: 3, seed: 5 }, haze(480, 320, 600, 120, '#ffe8c0')) +
    many(16, i => {
      const [x, y] = [120 + r() * 740, 40 + r() * 250]
      return group(
        `translate(${x.toFixed(0)} ${y.toFixed(0)}) rotate(${(r() * 360).toFixed(0)})`,
        i % 3
          ? round(day, 2, shape('M-24-3L20-7L30 2L-18 6Z', '#c88c5c'))
          : round(day, 3, shape('M-20-12Q-8-18 0-10Q8-18 20-12V10Q8 4 0 12Q-8 4-20 10Z', '#fff4dc')) +
              line('M0-10V12', '#8a5c4c', 1.6),
      )
    }) +
    shape(floor('M0 0H6V1.8H0Z'), linear(0, 330, 0, 540, [0, '#a83c48'], [1, '#4a1434'])) +
    line(
      floor(many(11, i => `M${0.4 + i * 0.5} 0V1.8`) + many(4, i => `M0 ${0.2 + i * 0.4}H6`)),
      '#ffb070',
      2,
      'opacity=".35"',
    ) +
    vine('250,420 170,400 120,440 60,410 10,440', 15) +
    vine('720,420 800,390 850,440 910,410 960,430', 15) +
    frame +
    paths +
    eye +
    piece(0.2, 0.2, '#e8dcc4', elephantPiece) +
    piece(1.02, 0.2, '#5a3c34', apePiece) +
    piece(0.24, 0.56, '#8a8ca4', rhinoPiece) +
    piece(0.98, 0.56, '#5c8c4c', crocPiece) +
    vine('330,500 270,520 220,490 150,520 90,500', 13) +
    die(700, 512, 14, 2) +
    die(640, 522, -20, 3) +
    vignette(0.5, '#14061c')
  )
}
