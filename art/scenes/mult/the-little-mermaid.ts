import { type Lamp, lit } from '../actors.ts'
import { limb } from '../folk.ts'
import {
  beam,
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
  mix,
  oval,
  radial,
  rect,
  shape,
  soft,
  vignette,
  W,
} from '../kit.ts'
import { scatter, spark } from '../toon.ts'

const above: Lamp = { from: [0.1, -0.99], rim: '#e8fff0', shade: '#06304a', edge: 1, depth: 0.6 }

/** In a round grotto, its walls full of found things, a mermaid sits with her back to us on a rock and combs her long red hair with a silver fork; a horrified crab has let his claws drop. Light comes from a hole far above. */
export default function forkForAComb(): string {
  const r = dice(1989)
  // ---- the wall: ledges that run round, each full of lost property ----
  const ledge = (y: number, bend: number, depth: number) =>
    shape(
      `M-10 ${y - bend}Q480 ${y + bend} 970 ${y - bend}V${y - bend + depth}Q480 ${y + bend + depth} -10 ${y - bend + depth}Z`,
      linear(0, y - bend, 0, y + bend + depth, [0, '#3a9aa4'], [0.3, '#1c6a86'], [1, '#0a3a5c']),
    ) + line(`M-10 ${y - bend}Q480 ${y + bend} 970 ${y - bend}`, '#a8f0e0', 2, 'opacity=".7"')
  const things: ((c: string) => string)[] = [
    c => shape(soft('-13,0! -10,-4 -3,-6 -3,-14 -14,-24 -15,-40! 15,-40! 14,-24 3,-14 3,-6 10,-4 13,0!'), c),
    c => rect(-16, -8, 32, 8, c) + rect(-14, -15, 28, 7, light(c, 0.3)) + rect(-15, -22, 30, 7, dark(c, 0.2)),
    c =>
      shape(soft('-17,0! -18,-30 0,-44 18,-30 17,0!'), c) +
      oval(0, -23, 11, 11, '#f4fff0') +
      line('M0-23V-30M0-23L5-21', '#14304a', 2),
    c => shape(soft('-9,0! -10,-26 -4,-34 -4,-46! 4,-46! 4,-34 10,-26 9,0!'), c),
    c => rect(-2.5, -20, 5, 20, c) + oval(0, -33, 13, 16, c) + oval(0, -33, 9, 12, '#c8f4f0'),
    c =>
      shape(soft('-12,0! 12,0! 8,-10 3,-13 3,-40! -3,-40! -3,-13 -8,-10'), c) +
      [-16, 0, 16]
        .map(x => line(`M0-30Q${x} -28 ${x} -42`, c, 4) + rect(x - 2.5, -56, 5, 13, '#f4fff0'))
        .join(''),
    c =>
      shape(soft('-18,-3 -22,-16 -10,-28 10,-28 22,-16 18,-3 0,0'), c) +
      line('M21-20Q34-22 30-8Q26-2 19-6M-21-12Q-30-16-32-26', c, 4) +
      oval(0, -31, 4, 4, c),
    c =>
      shape(soft('-11,0! -3,-4 -3,-9! 3,-9! 3,-4 11,0!'), c) +
      oval(0, -24, 15, 15, mix(c, '#4ab0d0', 0.5)) +
      shape(soft('-10,-30 0,-36 4,-26 -4,-20'), '#8ad08a'),
  ]
  const row = (y: number, bend: number, k: number, a: number) =>
    `<g opacity="${a}">${many(Math.round(17 / k), i => {
      const x = (i + 0.5) * (W / Math.round(17 / k)) + (r() - 0.5) * 14,
        t = (x - 480) / 490,
        yy = y + bend * (0 + (0 - 1) * t * t) + bend * 0 // the ledge's own curve
      return group(
        `translate(${x.toFixed(0)} ${(yy + 2).toFixed(0)}) scale(${k})`,
        lit(
          above,
          1.5,
          things[Math.floor(r() * 8)]!(
            ['#d8a04a', '#c86a5a', '#8a9ad0', '#5ab08a', '#c890b8', '#e0c070'][Math.floor(r() * 6)]!,
          ),
        ),
      )
    })}</g>`

  // ---- the mermaid ----
  const skin = '#d8a08c',
    scales = '#2f9a8a'
  const tailWay = soft(
    '-40,-96 -2,-104 40,-96 62,-60 74,-20 120,10 176,6 214,-26 222,-14 196,34 140,54 70,46 10,22 -36,-14 -54,-58',
  )
  const fins =
    shape(
      soft('206,-22 210,-70 246,-110 274,-110! 262,-70 236,-30 222,-10'),
      linear(210, -110, 230, 0, [0, '#8af0c8'], [1, '#2a8a86']),
    ) +
    shape(
      soft('210,-10 250,-30 300,-24 322,4! 280,6 238,8 212,4'),
      linear(320, 0, 210, 0, [0, '#8af0c8'], [1, '#2a8a86']),
    )
  const hair = soft(
    '-4,-318 34,-306 52,-274 50,-232 66,-190 84,-140 70,-104 88,-70! 40,-82 10,-96 -14,-78! -24,-100 -52,-84 -84,-96! -64,-140 -70,-190 -52,-236 -54,-276 -36,-306',
  )
  const mermaid = group(
    'translate(452 424) scale(1.12)',
    lit(
      above,
      2.4,
      fins,
      shape(tailWay, linear(0, -100, 0, 50, [0, '#58c8a8'], [0.5, scales], [1, '#12506a'])),
    ),
    clip(
      tailWay,
      many(13, j =>
        many(17, i =>
          line(`M${-70 + i * 18 + (j % 2) * 9} ${-98 + j * 12}q9 10 18 0`, '#b0ffd8', 1.7, 'opacity=".5"'),
        ),
      ),
    ),
    line('M214-20Q236-62 268-104M216-8Q262-20 312 2', '#d8fff0', 2, 'opacity=".7"'),
    lit(
      above,
      2.4,
      // The back and both arms: one holds the lock out, the other draws the fork through it.
      limb('-36,-214 -86,-182 -92,-232', [26, 20, 16], skin),
      shape(soft('-42,-222 0,-236 42,-222 40,-180 26,-146 42,-96 0,-88 -42,-96 -26,-146 -40,-180'), skin),
      limb('38,-214 92,-208 96,-268', [26, 20, 16], skin),
    ),
    lit(above, 2.6, shape(hair, linear(0, -318, 0, -70, [0, '#ff7a4a'], [0.4, '#d83a30'], [1, '#7a1c3a']))),
    clip(
      hair,
      many(12, i =>
        line(
          `M${-8 + i * 1.6} -314Q${-90 + i * 17} -220 ${-80 + i * 15} -70`,
          i % 2 ? '#ff9a6a' : '#8a2034',
          3,
          'opacity=".5"',
        ),
      ),
    ),
    // The lock that is being combed, the hand, the fork.
    lit(
      above,
      2,
      shape(
        soft('30,-296 60,-300 96,-282 122,-246 132,-206! 112,-226 84,-250 44,-260'),
        linear(30, 0, 130, 0, [0, '#e84a34'], [1, '#ff8a5a']),
      ),
    ),
    lit(
      above,
      1.6,
      line('M98-276L120-322', '#dfe8f4', 6),
      shape(soft('92,-262! 86,-270 92,-282 104,-280 110,-272 106,-260!'), '#dfe8f4'),
    ),
    many(4, i => lit(above, 0.8, line(`M${88 + i * 6} -264L${78 + i * 6} -228`, '#f0f6ff', 3))),
    lit(
      above,
      2,
      oval(102, -280, 12, 12, skin),
      oval(-93, -238, 11, 12, skin),
      limb('-93,-240 -104,-254', [8, 6], skin),
      limb('-93,-242 -96,-260', [8, 6], skin),
      limb('-93,-242 -86,-260', [8, 6], skin),
      limb('-93,-236 -78,-246', [8, 6], skin),
    ),
  )

  // ---- the crab: not amused ----
  const red = '#e8503c',
    crab = group(
      'translate(318 470) scale(-1.04 1.04)',
      blur(4, oval(0, 6, 70, 9, '#04243c', 'opacity=".6"')),
      lit(
        above,
        2,
        ...[-1, 1].flatMap(s =>
          [0, 1, 2].map(i =>
            line(
              `M${s * 30} ${-16 + i * 5}Q${s * (54 + i * 4)} ${-26 + i * 9} ${s * (58 + i * 6)} ${2 + i * 2}`,
              dark(red, 0.2),
              6,
            ),
          ),
        ),
        line('M-34-28Q-66-34-72-10', red, 9) + line('M34-28Q66-34 72-10', red, 9),
        shape(soft('-84,-14! -90,4 -84,22 -76,8 -66,20 -58,2 -62,-14!'), red) +
          shape(soft('84,-14! 90,4 84,22 76,8 66,20 58,2 62,-14!'), red),
        shape(
          soft('-44,-18 -30,-40 0,-46 30,-40 44,-18 30,0 0,6 -30,0'),
          radial(-8, -34, 60, [0, '#ff8a6a'], [1, red]),
        ),
        line('M-13-42V-58M13-42V-58', red, 6),
      ),
      oval(-14, -66, 12, 14, '#ffffff') + oval(14, -66, 12, 14, '#ffffff'),
      oval(-18, -67, 4.4, 5.4, '#14203a') + oval(9, -67, 4.4, 5.4, '#14203a'),
      oval(0, -13, 9, 8, '#7a1c34'),
    )
  const rock = soft('220,560! 250,470 330,410 430,396 540,404 640,430 720,450 800,470 880,520 910,560!')
  return (
    rect(
      0,
      0,
      W,
      H,
      radial(
        500,
        20,
        700,
        [0, '#e8fff0'],
        [0.16, '#8af0dc'],
        [0.42, '#2a9aae'],
        [0.75, '#0e5478'],
        [1, '#062c4c'],
      ),
    ) +
    row(96, 30, 0.62, 0.55) +
    ledge(96, 15, 16) +
    row(186, 40, 0.84, 0.75) +
    ledge(186, 20, 20) +
    row(298, 56, 1.08, 0.92) +
    ledge(298, 28, 26) +
    rect(0, 324, W, 220, linear(0, 324, 0, H, [0, '#0e4a6a', 0], [0.3, '#0c4464', 0.85], [1, '#052a46'])) +
    glow(500, -20, 420, '#e8fff0', 0.9) +
    beam([500, -40], [430, 470], 120, 420, '#dffff0', 0.75, 12) +
    beam([560, -40], [760, 420], 40, 150, '#dffff0', 0.4, 9) +
    beam([420, -40], [180, 420], 36, 140, '#dffff0', 0.3, 9) +
    lit(above, 3, shape(rock, linear(0, 396, 0, H, [0, '#5aaca8'], [0.4, '#1f6480'], [1, '#072c4a']))) +
    clip(
      rock,
      many(16, i =>
        oval(260 + ((i * 83) % 620), 430 + ((i * 47) % 100), 24 + (i % 4) * 10, 5, '#0a3a5a', 'opacity=".4"'),
      ),
    ) +
    blur(6, oval(470, 424, 130, 14, '#042a44', 'opacity=".65"')) +
    mermaid +
    crab +
    // A trunk, weeds, a star on the sand.
    lit(
      above,
      2,
      rect(60, 448, 150, 76, linear(0, 448, 0, 524, [0, '#a8643c'], [1, '#4a2c3c'])),
      shape(soft('54,450! 60,412 135,398 210,412 216,450!'), '#b87044'),
    ) +
    line('M86 404V522M184 404V522', '#e8c05a', 8) +
    rect(122, 438, 26, 28, '#f0c84a', 'rx="5"') +
    scatter(12, 18, q => {
      const x = q() < 0.5 ? q() * 200 : 800 + q() * 160,
        h = 60 + q() * 130
      return shape(
        soft(
          `${x - 7},550! ${x - 10 + q() * 10},${540 - h * 0.5} ${x + q() * 16},${540 - h}! ${x + 10},${540 - h * 0.45} ${x + 7},550!`,
        ),
        ['#1c7a6a', '#2a9a78', '#145a60'][Math.floor(q() * 3)]!,
      )
    }) +
    scatter(5, 70, q => {
      const s = 1.6 + q() ** 3 * 9,
        [x, y] = [q() * W, q() * H]
      return `<circle cx="${x.toFixed(0)}" cy="${y.toFixed(0)}" r="${s.toFixed(1)}" fill="#ffffff" fill-opacity=".12" stroke="#e8fff8" stroke-width="${(0.6 + s * 0.14).toFixed(1)}" opacity=".8"/>`
    }) +
    spark(586, 64, 20) +
    vignette(0.45, '#03203a')
  )
}
