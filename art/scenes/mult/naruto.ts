import type { Lamp } from '../actors.ts'
import { pinch, sleeve } from '../bodies.ts'
import { limb } from '../folk.ts'
import { type Glow, haze, round } from '../form.ts'
import {
  blur,
  clip,
  cloud,
  dark,
  foliage,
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
  radial,
  rect,
  ribbon,
  shape,
  sky,
  soft,
  vignette,
  W,
} from '../kit.ts'
import { blend, rough } from '../surface.ts'
import { scatter } from '../toon.ts'

const dusk: Glow = { from: 205, sun: '#ffe49a', shade: '#3a1440', lit: 0.75, dim: 0.7 },
  lamp: Lamp = { from: [-0.9, -0.42], rim: '#ffe49a', shade: '#3a1440' }

/** A line that winds out of its middle. */
const whirl = (x: number, y: number, r: number, turns: number, start: number): Pt[] =>
  Array.from({ length: Math.round(turns * 14) }, (_, i) => {
    const t = i / (turns * 14 - 1),
      a = start + t * turns * Math.PI * 2
    return [x + Math.cos(a) * r * t, y + Math.sin(a) * r * t]
  })

/** Evening on a roof: a boy in an orange jacket, a headband tied round his yellow spikes, eats noodles and looks over the village to a cliff with stone faces; the low sun throws his shadow on it, and that is a fox with nine tails. */
export default function noodlesAndShadow(): string {
  // ---- the cliff ----
  const stone = '#d89a6a',
    cliff = soft(
      '-20,400! -20,96! 60,70 120,84 200,52 330,60 420,40 560,52 660,34 800,56 900,44 980,70! 980,400!',
    )
  /** A stern head hewn out of the rock, about 150 high; `hair` is its outline, `lock` what falls into the brow. */
  const giant = (x: number, y: number, k: number, hair: string, lock: string, beard = '') =>
    group(
      `translate(${x} ${y}) scale(${k})`,
      round(dusk, 7, shape(soft(hair), dark(stone, 0.06))),
      round(
        dusk,
        7,
        shape(soft('-44,-36 0,-50 44,-36 50,6 40,44 18,70 -18,70 -40,44 -50,6'), light(stone, 0.08)),
      ),
      round(dusk, 3, shape(soft(lock), dark(stone, 0.06))),
      shape(soft('-34,-10! -20,-14 -6,-8! -10,4 -28,4'), dark(stone, 0.42)) +
        shape(soft('34,-10! 20,-14 6,-8! 10,4 28,4'), dark(stone, 0.42)),
      oval(-19, -3, 5, 4, light(stone, 0.25)) + oval(19, -3, 5, 4, light(stone, 0.25)),
      line('M-38-18L-6-13M38-18L6-13', dark(stone, 0.3), 6),
      round(dusk, 3, shape(soft('-5,-8 5,-8 11,22 0,28 -11,22'), light(stone, 0.16))),
      line('M-20 44Q0 39 20 44', dark(stone, 0.5), 5),
      line('M-30 16Q-22 34-28 48M30 16Q22 34 28 48', dark(stone, 0.3), 3, 'opacity=".6"'),
      beard ? round(dusk, 3, shape(soft(beard), dark(stone, 0.04))) : '',
    )
  const faces =
    giant(
      128,
      196,
      1.02,
      '-56,70 -66,0 -58,-60 0,-82 58,-60 66,0 56,70',
      '-50,-20! -44,-52 0,-58 44,-52 50,-20! 0,-38',
    ) +
    giant(
      478,
      182,
      0.92,
      '-54,30 -70,-10! -54,-24! -66,-60! -40,-58! -30,-88! -6,-68! 12,-92! 26,-66! 56,-78! 50,-48! 70,-40! 56,-14! 60,20',
      '-48,-16! -40,-48 0,-54 40,-48 48,-16! 20,-38 6,-22! -10,-40',
    ) +
    giant(
      886,
      186,
      0.96,
      '-52,40 -72,10! -58,-10! -74,-40! -52,-46! -56,-78! -28,-66! -12,-96! 8,-70! 34,-92! 36,-62! 66,-66! 56,-34! 74,-14! 54,40',
      '-50,-10! -44,-50 0,-58 44,-50 50,-10! 34,-34 24,-14! 8,-38 -14,-16! -24,-40',
    )
  // Nine tails fan out behind ears and muzzle.
  const [fx, fy] = [704, 330],
    night = '#4a1430',
    tails = many(9, i => {
      const a = (-174 + i * 21) * (Math.PI / 180),
        out = 236 + (i % 2) * 34,
        s = i < 4 ? -1 : 1,
        at = (d: number, bend: number) =>
          `${(fx + Math.cos(a + bend * s) * d).toFixed(0)},${(fy + Math.sin(a + bend * s) * d).toFixed(0)}`
      return shape(
        ribbon(
          points(`${at(30, 0)} ${at(out * 0.5, 0.07)} ${at(out * 0.8, -0.02)} ${at(out, -0.2)}`),
          [12, 32, 40, 2],
          20,
          true,
        ),
        night,
      )
    }),
    fox = group(
      `translate(${fx} ${fy})`,
      shape(
        soft(
          '-64,30! -58,-24 -44,-66! -74,-72! -56,-92 -60,-118 -66,-186! -40,-160 -22,-138! 0,-144 22,-138! 40,-160 66,-186! 60,-118 56,-92 74,-72! 44,-66! 58,-24 64,30!',
        ),
        night,
      ),
    )
  // ---- the village below ----
  const roofs = scatter(11, 26, (r, i) => {
    const x = (i * 83) % 980,
      y = 330 + Math.floor(i / 9) * 26 + r() * 14,
      w = 44 + r() * 34,
      c = ['#4a9a7a', '#d8603a', '#3a7a9a', '#e8a84a'][i % 4]!
    return (
      rect(x - w * 0.4, y - 6, w * 0.8, 60, i % 2 ? '#ffe4b8' : '#f4c890') +
      many(3, j => rect(x - w * 0.3 + j * w * 0.24, y + 6, w * 0.12, 12, '#8a4a44')) +
      round(
        dusk,
        3,
        shape(
          `M${x - w * 0.58} ${y}Q${x - w * 0.2} ${y - w * 0.3} ${x} ${y - w * 0.46}Q${x + w * 0.2} ${y - w * 0.3} ${x + w * 0.58} ${y}Z`,
          c,
        ),
      )
    )
  })
  const tower = group(
    'translate(196 352)',
    rect(-40, -66, 80, 80, '#e85a3a'),
    many(5, i => rect(-32 + i * 14, -50, 8, 14, '#ffe08a')),
    round(dusk, 5, shape(soft('-62,-62! -20,-84 0,-96 20,-84 62,-62!'), '#b83a2c')),
    round(dusk, 4, oval(0, -44, 17, 17, '#fff2d8')),
    line('M-7-50L7-38M7-50L-7-38', '#c83a2c', 4),
  )

  // ---- our roof: round tiles ----
  const tiles =
    shape('M-10 474L970 438V560H-10Z', '#3a7a8a') +
    many(26, i =>
      round(
        dusk,
        4,
        shape(
          `M${-40 + i * 40} ${476 - i * 1.46}q20-12 40-1.500L${-10 + i * 44} 560h-44Z`,
          i % 2 ? '#4a94a0' : '#3f8694',
        ),
      ),
    ) +
    round(dusk, 5, shape(ribbon(points('-20,474 480,456 980,438'), [22, 22, 22], 10), '#58a8b0'))

  // ---- the boy ----
  const orange = '#ff7f1f',
    blue = '#24407a',
    hair = '#ffd23a',
    back = soft('86,560! 92,470 108,400 150,356 216,338 286,334 354,340 416,360 456,404 474,470 480,560!')
  const spikes = soft(
    '166,196! 128,214! 154,172! 104,164! 150,138! 112,104! 162,108! 140,58! 192,80! 196,24! 236,66! 266,8! 290,60! 336,18! 338,70! 392,50! 376,100! 428,96! 390,134! 436,158! 388,168! 412,208! 374,196! 372,232! 346,216! 330,252! 304,228! 280,262! 256,230! 226,254! 212,222! 176,236!',
  )
  const scarf = (d: string, w: number[]) => round(dusk, 4, shape(ribbon(points(d), w, 24), blue))
  const boy =
    round(dusk, 20, shape(back, orange), limb('420,404 520,470 590,444', [104, 92, 74], orange)) +
    clip(
      back,
      shape(
        soft('80,560! 96,420 150,350 280,330 410,350 470,420! 420,400 360,394 280,404 200,394 130,414'),
        blue,
      ),
      line('M132 414Q200 392 280 404T424 402', '#ffb06a', 3),
      line('M170 470Q186 520 176 560M390 470Q372 520 384 560', dark(orange, 0.4), 4, 'opacity=".5"'),
    ) +
    // A red whirl between the shoulders.
    shape(ribbon(whirl(282, 482, 54, 2.6, 0.6), [9, 12, 13, 13, 4], 60), '#d8281f') +
    line('M508 506Q530 470 520 430M548 476Q560 456 552 430', dark(orange, 0.4), 3.4, 'opacity=".5"') +
    round(dusk, 6, limb('280,250 280,330', [70, 84], '#f4b48a')) +
    round(
      dusk,
      6,
      shape(soft('206,352! 222,312 280,324 338,312 354,352! 320,366 280,370 240,366'), '#fff0dc'),
    ) +
    round(dusk, 5, oval(170, 188, 12, 20, '#f4b48a'), oval(384, 188, 12, 20, '#f4b48a')) +
    round(dusk, 12, shape(spikes, hair)) +
    line(
      'M276 60Q262 110 270 150M222 74Q216 110 230 140M334 76Q332 112 320 142M176 116Q196 130 210 146M376 118Q356 130 344 148M238 214Q242 196 236 184M318 214Q314 196 320 184M280 232V190',
      dark(hair, 0.32),
      4,
      'opacity=".55"',
    ) +
    // Band, knot, loose ends in the wind.
    scarf('152,150 214,172 280,178 346,172 406,148', [26, 28, 28, 28, 26]) +
    scarf('292,178 350,212 414,206 462,232 500,226', [14, 24, 26, 24, 20]) +
    scarf('288,184 326,246 380,262 420,296 466,300', [14, 24, 26, 24, 20]) +
    round(dusk, 4, shape(soft('268,160 292,158 304,176 296,196 270,196 260,178'), blue))

  // ---- the bowl ----
  const [bx, by] = [716, 432],
    bowl =
      haze(bx, by + 92, 170, 15, '#1c1030', 0.7) +
      oval(bx, by, 142, 34, '#b8433a') +
      oval(bx, by + 3, 131, 28, linear(bx - 130, 0, bx + 130, 0, [0, '#f0a84a'], [1, '#b8602e'])) +
      clip(
        `M${bx - 131} ${by + 3}a131 28 0 0 0 262 0V${by - 130}H${bx - 131}Z`,
        // Seaweed, half an egg, pork, spring onions.
        round(
          dusk,
          3,
          shape(
            soft(
              `${bx + 52},${by + 10}! ${bx + 66},${by - 62}! ${bx + 116},${by - 48}! ${bx + 104},${by + 14}!`,
            ),
            '#1c4a3a',
          ),
        ),
        many(26, i =>
          line(
            `M${bx - 118 + i * 7} ${by + 8 + (i % 4) * 3}q18 ${-14 - (i % 3) * 4} 38 -2q14 10 30 0`,
            i % 2 ? '#ffe8a0' : '#f4cc6a',
            5.4,
          ),
        ),
        round(dusk, 4, oval(bx - 84, by - 6, 32, 21, '#fffaf0')) +
          round(dusk, 3, oval(bx - 82, by - 7, 17, 12, '#ffa82e')),
        round(dusk, 3, oval(bx - 32, by + 10, 34, 13, '#d8805a')) +
          line(`M${bx - 54} ${by + 8}q20-9 42 0`, '#ffd0a8', 4),
        scatter(4, 18, r => oval(bx - 110 + r() * 210, by - 2 + r() * 22, 4, 2.6, '#5ac04a')),
      ) +
      // The fishcake with its pink whirl stands up like a moon.
      group(
        `translate(${bx + 24} ${by - 30}) rotate(-8)`,
        round(
          dusk,
          6,
          shape(
            many(12, i => {
              const a = (i * Math.PI) / 6
              return `${i ? 'L' : 'M'}${(Math.cos(a) * 47).toFixed(1)} ${(Math.sin(a) * 47).toFixed(1)}Q${(Math.cos(a + 0.26) * 57).toFixed(1)} ${(Math.sin(a + 0.26) * 57).toFixed(1)} ${(Math.cos(a + 0.5236) * 47).toFixed(1)} ${(Math.sin(a + 0.5236) * 47).toFixed(1)}`
            }),
            '#fffaf4',
          ),
        ),
        shape(ribbon(whirl(0, 0, 33, 2, 0.4), [7, 9, 9, 9, 3], 40), '#ff6a9a'),
      ) +
      round(
        dusk,
        14,
        shape(
          `M${bx - 142} ${by}a142 34 0 0 0 284 0Q${bx + 130} ${by + 66} ${bx + 54} ${by + 88}H${bx - 54}Q${bx - 130} ${by + 66} ${bx - 142} ${by}Z`,
          '#fff2e0',
        ),
      ) +
      line(`M${bx - 136} ${by + 22}Q${bx} ${by + 66} ${bx + 136} ${by + 22}`, '#d83a34', 7) +
      line(
        many(9, i => {
          const t = (i - 4) / 4.6,
            x = bx + t * 118,
            y = by + 62 - t * t * 26
          return `M${x - 9} ${y + 8}V${y - 6}H${x + 9}V${y + 6}H${x - 2}V${y}`
        }),
        '#3a5aa8',
        3.6,
      )
  const steam = [
    [-60, 0],
    [10, 20],
    [74, 6],
  ]
    .map(([d, l]) =>
      blur(7, line(`M${bx + d!} ${by - 40 - l!}q-26-36 0-66t0-66`, '#fff6e4', 13, 'opacity=".5"')),
    )
    .join('')
  // Chopsticks lift the first noodles.
  const chop =
    many(7, i =>
      line(
        `M${bx - 66 + i * 6} ${by + 4}Q${bx - 74 + i * 7} ${by - 40} ${bx - 52 + i * 3} ${by - 76}`,
        i % 2 ? '#ffe8a0' : '#f4cc6a',
        5,
      ),
    ) +
    sleeve(lamp, points('560,456 590,436 602,420'), [62, 48, 36], '#f4b48a', 0) +
    round(dusk, 6, limb('556,464 586,442', [80, 68], orange)) +
    group(
      'translate(600 420) rotate(-46) scale(.86)',
      pinch(dusk, '#f4b48a', {
        closed: true,
        held: group(
          'translate(100 0) rotate(64)',
          round(dusk, 2, rect(-60, -4, 150, 7, '#b83a2c', 'rx="3"')),
          group('rotate(7)', round(dusk, 2, rect(-58, 6, 150, 7, '#d8503a', 'rx="3"'))),
        ),
      }),
    )
  return (
    sky([0, '#ff9a4a'], [0.3, '#ffd88a']) +
    cloud(760, 40, 300, '#fff0d0', '#f0a070', 5) +
    rough(
      { grain: [70, 130], height: 0.8, from: 205, fine: 3 },
      shape(cliff, linear(0, 40, 0, 360, [0, light(stone, 0.3)], [0.6, stone], [1, '#a8603f'])),
    ) +
    faces +
    blend('multiply', 0.5, blur(2.5, tails)) +
    blend('multiply', 0.75, blur(1.6, fox)) +
    // Two red sparks where the eyes would be.
    [-1, 1]
      .map(s =>
        group(
          `translate(${fx + s * 24} ${fy - 98}) scale(${s} 1)`,
          glow(0, 0, 34, '#ff5a2a', 0.9),
          shape(soft('-13,5! 0,-5 15,-8! 6,6'), '#ffe08a'),
        ),
      )
      .join('') +
    many(9, i => foliage(i * 120, 326 + (i % 2) * 10, 60, 26, '#5a9a4a', i + 2)) +
    roofs +
    tower +
    haze(480, 380, 620, 50, '#ffd89a', 0.35) +
    tiles +
    bowl +
    boy +
    chop +
    steam +
    scatter(6, 14, r =>
      group(
        `translate(${r() * W} ${r() * 400}) rotate(${r() * 360})`,
        shape('M-8 0Q0-7 9 0Q0 6-8 0Z', r() < 0.5 ? '#6ab04a' : '#a8d05a'),
      ),
    ) +
    rect(0, 0, W, H, radial(200, 180, 900, [0, '#ffe49a', 0.22], [0.5, '#ff9a4a', 0], [1, '#3a1040', 0.35])) +
    vignette(0.25, '#3a1040')
  )
}
