/*
 * Draws an interior as one SVG string, from the papered wall forwards to the man's hand. Skull,
 * head, can and hand are each built around an origin of their own and moved into place by a group,
 * while the painted face, the coat and the table use canvas coordinates. A single lamp shades all
 * the rounded forms, which ties the separately built pieces together. The spray cloud is slipped
 * in between wall and man, so its position has to agree with that of the can.
 */
import { grip } from '../bodies.ts'
import { emerge, type Glow, haze, round } from '../form.ts'
import {
  blur,
  clip,
  dark,
  dice,
  group,
  light,
  line,
  linear,
  many,
  oval,
  points,
  radial,
  rect,
  ribbon,
  shape,
  soft,
  vignette,
} from '../kit.ts'
import { both, pair } from '../props.ts'

/**
 * Shared by skull, man, can and hand; a change of direction here moves the light on all of them
 * together.
 */
const lamp: Glow = { from: 330, sun: '#ffe0a0', shade: '#0c0c24', lit: 0.7, dim: 0.85 }

/** A bored man with dark curls and the collar of his long coat turned up, seen from behind, sprays a yellow smile on the patterned wallpaper; on the table a skull in a deerstalker cap with a pipe between its teeth looks on. */
export default function aSmileOnTheWall(): string {
  // Feeds the curls alone, three numbers to each lock, for turn, size and shade.
  const r = dice(221)
  // Wallpaper: a lily between curls, every second row moved by half.
  const lily =
    both('0,-44 7,-28 14,-12 8,6 4,14! 0,16') +
    both('4,14! 22,-2 30,-16 24,-30 14,-26! 34,-42 44,-20 38,4 14,20! 4,22') +
    both('0,20 16,22 16,28 5,30 9,46 0,54')
  // The lily is three outlines in one string. Splitting before each M, with a lookahead that keeps
  // the letter, lets every outline be filled as a shape of its own. Columns are 124 apart and odd
  // rows move by 62, so row 0 starts at x = -30 and row 1 at 32; the pattern overruns the canvas
  // so that no side stays bare.
  const wall = many(6, j =>
    many(9, i =>
      group(
        `translate(${i * 124 + (j % 2) * 62 - 30} ${j * 108 + 10})`,
        lily
          .split(/(?=M)/)
          .map(d => shape(d, '#1c4a56'))
          .join(''),
      ),
    ),
  )

  // ---- the smile: wet paint with mist round it and drops that run down ----
  const smile = [
    'M470 52C552 52 612 112 612 192C612 272 552 332 470 332C388 332 328 272 328 192C328 112 388 52 470 52Z',
    'M424 136V176',
    'M516 132V172',
    'M396 226Q412 290 474 290Q530 290 548 222',
  ]
  // Each entry is x, y and length of a run of paint, starting on or close to a stroke of the face:
  // 438, 330 lies at the foot of the circle and runs down to 384. The const assertion keeps them
  // as triples, so the parts are numbers and not possibly undefined.
  const drops = [
    [362, 282, 34],
    [438, 330, 54],
    [500, 290, 30],
    [560, 302, 44],
    [516, 176, 20],
    [596, 250, 26],
  ] as const
  // The mist is one joined path, so its opacity applies once even where strokes meet. Each stroke
  // is then laid twice, 23 wide in ochre and 19 in yellow, which leaves a darker rim of 2 on both
  // sides. The runs come afterwards and break through that rim.
  const paint =
    blur(11, line(smile.join(''), '#ffd82a', 40, 'opacity=".4"')) +
    smile.map(d => line(d, '#f0b414', 23) + line(d, '#ffd92e', 19)).join('') +
    drops
      .map(
        ([x, y, l]) =>
          line(`M${x} ${y}V${y + l}`, '#ffd92e', 6) +
          oval(x, y + l, 4.6, 6, '#ffd92e') +
          oval(x - 1.4, y + l - 1, 1.2, 2, '#fffbe0'),
      )
      .join('') +
    line(
      'M372 100Q410 62 468 60M424 132V150M516 128V146M420 264Q440 284 474 284',
      '#fff9c8',
      4,
      'opacity=".85"',
    )

  // ---- the skull ----
  const ivory = '#e8dcc0',
    cloth = '#a8764a'
  // One outline for two uses, as the filled cloth and as the clip for the checks, so the pattern
  // always ends at the cloth's edge.
  const cap = both('0,-150 60,-140 104,-96 112,-46! 0,-30')
  // Jaw first, then the cranium over it, then sockets and teeth. The pipe follows the teeth
  // because it has to lie across them. The upright checks lean inwards: a line that starts at x =
  // -132 ends at -39.6, which makes the cap look domed. Peaks, side flaps and bow are laid on last
  // and cover the edges of the pattern.
  const skull = group(
    'translate(774 322)',
    blur(9, oval(-20, 136, 130, 16, '#04060e', 'opacity=".7"')),
    round(lamp, 8, shape(both('0,40 50,44 62,70 56,104 34,128! 0,132'), ivory)),
    round(lamp, 14, shape(both('0,-120 70,-104 106,-52 104,-8 88,26 78,52 52,62 44,80! 0,86'), ivory)),
    pair(
      () =>
        shape(
          soft('16,4! 34,-22 66,-22 78,-2 70,26 44,34 22,24'),
          radial(46, 4, 40, [0, '#0c0a1c'], [0.8, '#1c1830'], [1, '#4a3c44']),
        ) +
        line('M14 0Q40-32 80-10', light(ivory, 0.5), 3, 'opacity=".7"') +
        shape(soft('3,26! 10,36 14,54 6,58 2,50'), '#1c1830') +
        line('M60 56Q74 46 86 20', dark(ivory, 0.4), 3, 'opacity=".5"'),
    ),
    many(
      9,
      i =>
        round(lamp, 2, rect(-42 + i * 9.6, 74, 8.6, 15, '#fff8e4', 'rx="3"')) +
        round(lamp, 2, rect(-38 + i * 8.8, 91, 7.8, 13, '#f4e8cc', 'rx="3"')),
    ),
    // The pipe.
    round(lamp, 4, shape(ribbon(points('-16,92 -70,98 -112,106 -132,92'), [9, 10, 12, 16], 18), '#3a1c18')),
    round(lamp, 5, shape(soft('-160,42! -108,42! -110,84 -122,108 -146,108 -158,84'), '#7a3a20')),
    oval(-134, 42, 26, 7, '#4a2418'),
    oval(-134, 43, 20, 4.6, '#140a10'),
    // The cap: checks, two peaks, flaps tied with a bow.
    round(lamp, 9, shape(cap, cloth)),
    clip(
      cap,
      many(12, i =>
        line(
          `M${-132 + i * 24}-20Q${(-132 + i * 24) * 0.9}-90 ${(-132 + i * 24) * 0.3}-152`,
          i % 2 ? '#5a3a2c' : '#e0b888',
          i % 2 ? 7 : 2.4,
          'opacity=".6"',
        ),
      ),
      many(6, i =>
        line(
          `M-130 ${-36 - i * 22}Q0 ${-18 - i * 24} 130 ${-36 - i * 22}`,
          i % 2 ? '#5a3a2c' : '#e0b888',
          i % 2 ? 7 : 2.4,
          'opacity=".6"',
        ),
      ),
    ),
    round(lamp, 5, shape(both('0,-48 70,-54 122,-46 142,-24! 100,-22 50,-30 0,-28'), cloth)),
    line('M-130-27Q-60-38 0-37T130-27', '#5a3a2c', 5, 'opacity=".55"'),
    round(
      lamp,
      5,
      shape(soft('-108,-60! -120,-104 -84,-150 -20,-164! -8,-150 -60,-118 -84,-56!'), dark(cloth, 0.12)),
      shape(soft('108,-60! 120,-104 84,-150 20,-164! 8,-150 60,-118 84,-56!'), dark(cloth, 0.12)),
    ),
    round(
      lamp,
      3,
      shape(soft('0,-156! -30,-182 -44,-166 -30,-152') + soft('0,-156! 30,-182 44,-166 30,-152'), '#5a3a2c'),
      oval(0, -156, 7, 6, '#5a3a2c'),
    ),
  )

  // ---- the man: curls, collar, arm ----
  const coat = '#26283e'
  // Unruly locks that spring from the crown; the inner ones lie on the outer.
  const mop = many(44, i => {
    // Steps of 2.39996 radians, the golden angle, spread the locks evenly without rows. The square
    // root starts at 1 on the rim and shrinks to about 0.26 for the last lock, so painting runs
    // from the outside inwards. fall is the direction from the crown at 6, -46 to the lock, in
    // degrees.
    const a = i * 2.39996,
      d = Math.sqrt(1 - i / 46),
      [x, y] = [Math.cos(a) * d * 72, -6 + Math.sin(a) * d * 80],
      fall = (Math.atan2(y + 46, x - 6) * 180) / Math.PI
    // The turn strays by up to 25 degrees either way from that direction. A negative vertical
    // scale on even i mirrors the lock, so that curls wind both ways.
    return group(
      `translate(${x.toFixed(1)} ${y.toFixed(1)}) rotate(${(fall + (r() - 0.5) * 50).toFixed()}) scale(${(1.3 + r() * 0.4).toFixed(2)} ${i % 2 ? 1.4 : -1.4})`,
      round(
        lamp,
        4,
        shape(soft('-28,0 -14,-14 8,-16 25,-6 27,10 15,19! 16,9 4,5 -12,12'), light('#2a1a24', r() * 0.06)),
      ),
      line('M-18-3Q-2-12 14-7Q21-2 20 8', '#b08a80', 1.4, 'opacity=".35"'),
    )
  })
  // Shoulder, elbow, forearm and wrist; the four widths in the next line belong to these points in
  // this order.
  const arm = points('206,420 330,524 452,512 458,392')
  // Kept unshaded because it is used twice, once together with the body and once by itself.
  const sleeve = shape(ribbon(arm, [120, 104, 80, 66], 30, true), coat)
  // Reaches y = 600, below the canvas, so the lower hem never shows.
  const body = shape(soft('-40,600! -40,430 10,384 90,360 200,364 268,400 300,470 310,600!'), coat)
  // Coat and sleeve are first rounded as one mass, then the sleeve is laid on again through
  // emerge, with two points along the upper arm. Under the curls lies a plain dark head, so gaps
  // between the locks show hair and not wall. The collar comes after the head and covers the nape.
  const man =
    round(lamp, 8, shape('M94 280H198L206 390H86Z', '#e0b090')) +
    round(lamp, 16, body, sleeve) +
    emerge([232, 440], [312, 504], round(lamp, 12, sleeve)) +
    line('M150 390V600', dark(coat, 0.5), 3, 'opacity=".7"') +
    group(
      'translate(146 212) scale(1.06)',
      round(lamp, 6, shape(soft('-70,-60 0,-96 70,-60 88,0 70,70 30,98 -30,98 -70,70 -88,0'), '#20141c')),
      mop,
    ) +
    round(
      lamp,
      7,
      shape(soft('28,404! 26,330 44,296! 96,320 146,326 200,318 250,292! 268,330 268,404! 150,420'), coat),
    ) +
    line('M44 298Q96 322 146 328T250 294', '#6a6a8a', 3)
  // Stands around its own origin, with the nozzle on top at y -90, and is handed to grip as the
  // thing to be held.
  const can =
    round(
      lamp,
      5,
      rect(-24, -58, 48, 130, '#e8ecf4', 'rx="7"'),
      shape(soft('-24,-54! -18,-74 18,-74 24,-54!'), '#b8c0d0'),
    ) +
    rect(-24, -30, 48, 64, '#ffd92e') +
    round(lamp, 2, rect(-10, -90, 20, 18, '#ffd92e', 'rx="4"'))
  // The table is painted after the skull, so its edge at 452 cuts off the last of the jaw, which
  // ends at 322 + 132 = 454. The cloud of paint starts at 384, 270, behind the nozzle of the
  // tilted can; can and hand come later and hide its tip. The hand must follow the man to lie over
  // the end of his sleeve.
  return (
    rect(0, 0, 960, 540, linear(0, 0, 960, 0, [0, '#1f5260'], [0.6, '#3a8088'], [1, '#2c6470'])) +
    wall +
    haze(720, 160, 520, 340, '#ffd890', 0.4) +
    paint +
    skull +
    rect(0, 452, 960, 100, linear(0, 452, 0, 540, [0, '#7a3c2c'], [0.16, '#4a2024'], [1, '#20101c'])) +
    line('M0 453H960', '#ffc890', 3, 'opacity=".7"') +
    // A pocket lens lies on the table.
    blur(3, oval(640, 506, 66, 15, '#08060e', 'opacity=".7"')) +
    round(lamp, 3, shape(ribbon(points('690,508 760,522'), [13, 17], 6, true), '#2c1a20')) +
    '<ellipse cx="634" cy="496" rx="58" ry="17" fill="#9ad0d8" fill-opacity=".4" stroke="#8a5a24" stroke-width="9"/><ellipse cx="634" cy="495" rx="58" ry="17" fill="none" stroke="#f0c060" stroke-width="5"/>' +
    line('M596 494Q606 484 636 483', '#ffffff', 3) +
    // A breath of paint between nozzle and wall.
    blur(5, shape('M384 270L372 206L424 214Z', '#ffe45a', 'opacity=".75"')) +
    man +
    group('translate(384 344) scale(.95) rotate(-6)', grip(lamp, '#e8b898', can)) +
    vignette(0.46, '#080a1c')
  )
}
