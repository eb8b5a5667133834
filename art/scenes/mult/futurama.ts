import { type Lamp, lit } from '../actors.ts'
import { hand } from '../bodies.ts'
import { limb } from '../folk.ts'
import { type Glow, haze, round } from '../form.ts'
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
  sky,
  soft,
  vignette,
} from '../kit.ts'
import { fade, scatter, spark } from '../toon.ts'

const neon: Lamp = { from: [0.8, -0.6], rim: '#ffe4a0', shade: '#1c2460', edge: 0.95, depth: 0.5 }
const dawn: Glow = { from: 320, sun: '#ffe8b0', shade: '#24246a', lit: 0.7, dim: 0.8 }

/** A boy in a red jacket stands frozen in a glass tube, a pizza box under his arm, one hand against the frost; beyond the window lies a city of the year 3000 with people in pipes and a squat green rocket, and from the side a steel arm holds out a bottle. */
export default function thousandYears(): string {
  const r = dice(3000)
  // ---- the city: bowls, needles and pipes ----
  const tower = (x: number, y: number, w: number, h: number, kind: number, c: string) => {
    const body = linear(x - w, 0, x + w, 0, [0, dark(c, 0.25)], [0.6, c], [1, light(c, 0.5)])
    return (
      [
        () =>
          shape(
            soft(
              `${x - w * 0.5},${y}! ${x - w * 0.3},${y - h * 0.6} ${x - w},${y - h * 0.86} ${x - w * 0.7},${y - h} ${x + w * 0.7},${y - h} ${x + w},${y - h * 0.86} ${x + w * 0.3},${y - h * 0.6} ${x + w * 0.5},${y}!`,
            ),
            body,
          ),
        () =>
          shape(
            soft(
              `${x - w * 0.8},${y}! ${x - w * 0.7},${y - h * 0.5} ${x - w * 0.2},${y - h * 0.9} ${x},${y - h * 1.1}! ${x + w * 0.2},${y - h * 0.9} ${x + w * 0.7},${y - h * 0.5} ${x + w * 0.8},${y}!`,
            ),
            body,
          ),
        () =>
          rect(x - w * 0.16, y - h, w * 0.32, h, body) +
          [0.95, 0.62]
            .map(
              k =>
                oval(x, y - h * k, w * k * 1.1, w * 0.3, body) +
                oval(x, y - h * k - w * 0.14, w * k * 0.6, w * 0.22, '#ffe08a'),
            )
            .join(''),
      ][kind]!() +
      many(5, i =>
        line(`M${x - w * 0.4} ${y - h * (0.2 + i * 0.08)}H${x + w * 0.4}`, '#ffe9a0', 2.6, 'opacity=".75"'),
      )
    )
  }
  const city =
    sky([0, '#3a3a9a'], [0.4, '#b86ab8'], [0.7, '#ffa882'], [1, '#ffe0a0']) +
    glow(700, 330, 420, '#ffe0a0', 0.7) +
    fade(
      0.6,
      many(9, i => tower(330 + i * 74, 470, 30 + r() * 14, 170 + r() * 150, i % 3, '#c87ab8')),
    ) +
    many(6, i =>
      tower(
        [372, 470, 566, 700, 812, 918][i]!,
        500,
        [44, 36, 52, 40, 56, 44][i]!,
        [240, 330, 220, 200, 300, 220][i]!,
        [0, 1, 2, 0, 1, 2][i]!,
        ['#5a6ac8', '#7a5ac0', '#4a8ac8', '#8a5ab8', '#5a6ac8', '#4a7ac0'][i]!,
      ),
    ) +
    // Pipes in which people travel.
    [
      ['M300 400Q460 300 620 380T980 320', 19],
      ['M300 210Q420 250 520 180T980 230', 14],
    ]
      .map(
        ([d, w]) =>
          line(d as string, '#e8fbff', w as number, 'opacity=".45"') +
          line(d as string, '#8ad8f4', (w as number) - 5, 'opacity=".55"') +
          line(d as string, '#ffffff', 2.4, 'opacity=".7"'),
      )
      .join('') +
    [
      [556, 342, 16],
      [862, 352, -14],
      [452, 214, -6],
    ]
      .map(([x, y, t]) =>
        group(
          `translate(${x} ${y}) rotate(${t})`,
          limb('-12,0 4,0', [8, 8], '#3a2a6a'),
          oval(12, 0, 4.4, 4.4, '#3a2a6a'),
          limb('-12,0 -22,3', [5, 3], '#3a2a6a'),
        ),
      )
      .join('') +
    // Flying cars in three lanes.
    scatter(9, 18, q => {
      const lane = Math.floor(q() * 3),
        x = 320 + q() * 640,
        s = 0.5 + lane * 0.25
      return group(
        `translate(${x.toFixed()} ${90 + lane * 34 + q() * 10}) scale(${s})`,
        shape(
          soft('-24,0! -16,-6 -8,-14 8,-14 16,-5 26,0! 14,8 -14,8'),
          ['#ff6a5a', '#5ad0c0', '#ffd04a', '#e8e4ff'][Math.floor(q() * 4)]!,
        ),
        line('M-30 2H-50', '#ffffff', 3, 'opacity=".7"'),
      )
    })

  // ---- the rocket: short, fat, green, one round eye of glass ----
  const green = '#4fc08a',
    rocket = group(
      'translate(690 156) rotate(-12) scale(.9 1.24)',
      blur(7, shape(soft('-150,-16! -260,-6 -330,6! -250,18 -150,20!'), '#fff0b0', 'opacity=".9"')),
      shape(soft('-140,-14! -190,-10 -230,2! -190,14 -140,18!'), '#ff9a4a'),
      lit(
        neon,
        2.4,
        shape(soft('-96,-30! -150,-84 -172,-82! -150,-30 -136,-6!'), '#e8503f'),
        shape(soft('-96,34! -150,84 -172,82! -150,32 -136,8!'), '#e8503f'),
      ),
      round(
        dawn,
        14,
        shape(
          soft('-146,-16! -110,-50 -40,-64 40,-54 104,-24 136,2! 104,30 40,56 -40,62 -110,48 -146,20!'),
          green,
        ),
      ),
      line('M-96-52Q-112 0-96 54M96-28Q108 2 96 34', dark(green, 0.45), 3),
      shape(
        soft('22,-48! 74,-36 104,-16! 90,-4 50,-8 26,-14!'),
        linear(20, -50, 100, 0, [0, '#eafcff'], [1, '#5ab8e0']),
      ),
      line('M60-42L56-8', '#2f8a6a', 4),
      lit(neon, 2, shape(soft('-70,-54! -96,-104 -74,-106! -30,-62!'), '#e8503f')),
      ...[-50, -20, 10].map(
        x => oval(x, 14, 9, 9, '#ffe08a') + oval(x, 14, 9, 9, 'none', 'stroke="#2f8a6a" stroke-width="3"'),
      ),
      line('M136 2H158', '#c8503f', 5) + oval(162, 2, 5, 5, '#ff8a6a'),
    )

  // ---- the boy in ice: all in colours of frost but for the jacket ----
  const red = '#e0323c',
    face = '#f4c8a8'
  const boy = group(
    'translate(248 560)',
    round(dawn, 10, limb('-46,-236 -86,-160 -62,-86', [50, 44, 36], red)),
    round(
      dawn,
      14,
      shape(soft('-70,10! -74,-100 -80,-200 -56,-262 -20,-276 24,-276 60,-262 84,-200 76,-100 72,10!'), red),
    ),
    shape(soft('-24,-274! 24,-274! 16,-180 14,10! -14,10! -16,-180'), '#f6f6ff'),
    line('M-24-272Q-34-150-18 8M24-272Q34-150 18 8', dark(red, 0.4), 3.4),
    // The pizza that nobody ordered.
    lit(
      neon,
      2.4,
      shape('M-124-104L44-122L52-92L-118-72Z', '#f4e2c0'),
      shape('M-118-72L52-92L50-80L-116-60Z', '#c8a078'),
    ),
    oval(-36, -100, 22, 7, '#e8503f', 'transform="rotate(-6 -36 -100)"'),
    round(dawn, 5, oval(-56, -78, 20, 15, face)),
    round(dawn, 7, limb('0,-270 0,-306', [46, 42], face)),
    round(
      dawn,
      12,
      shape(soft('0,-426 44,-414 58,-370 52,-326 28,-296 0,-288 -28,-296 -52,-326 -58,-370 -44,-414'), face),
    ),
    oval(-58, -354, 9, 14, face) + oval(58, -354, 9, 14, face),
    // Eyes wide since the last second of the old year.
    oval(-20, -360, 15, 16, '#ffffff') +
      oval(20, -360, 15, 16, '#ffffff') +
      oval(-18, -360, 4, 4.6, '#2a2450') +
      oval(22, -360, 4, 4.6, '#2a2450'),
    shape(soft('-12,-316 0,-322 12,-316 10,-302 0,-298 -10,-302'), '#8a3448'),
    round(
      dawn,
      7,
      shape(
        soft(
          '-62,-366! -66,-410 -40,-440 -6,-446 20,-470! 26,-448 52,-434 66,-404 62,-366! 52,-392 40,-404! 20,-396 10,-410! -14,-398 -26,-408! -46,-396',
        ),
        '#f0843a',
      ),
    ),
    round(dawn, 8, limb('58,-232 108,-178 96,-276', [50, 44, 32], red)),
    group(
      'translate(94 -284) rotate(-90) scale(.72)',
      hand(neon, face, {
        palm: true,
        fingers: [
          [-14, 0],
          [-3, 0],
          [7, 0],
          [19, 0],
        ],
        thumb: [-54, 4],
      }),
    ),
  )
  const tube = soft('96,60! 110,-20! 386,-20! 400,60! 400,560! 96,560!')
  const ice = (x: number, y: number, s: number) =>
    group(
      `translate(${x} ${y}) scale(${s})`,
      line(
        many(
          6,
          i =>
            `M0 0L${Math.cos(i * 1.047) * 20} ${Math.sin(i * 1.047) * 20}M${Math.cos(i * 1.047) * 12} ${Math.sin(i * 1.047) * 12}l${Math.cos(i * 1.047 + 0.7) * 8} ${Math.sin(i * 1.047 + 0.7) * 8}`,
        ),
        '#ffffff',
        2,
        'opacity=".85"',
      ),
    )
  const capsule =
    shape(tube, linear(96, 0, 400, 0, [0, '#2a6ab0'], [0.3, '#7ad0ec'], [0.7, '#a8ecf8'], [1, '#3a7ac0'])) +
    clip(
      tube,
      boy,
      // Frost creeps in from the rim and leaves a clear oval before the face.
      rect(
        96,
        -20,
        304,
        580,
        radial(250, 250, 250, [0.35, '#d8fbff', 0.08], [0.75, '#d8fbff', 0.45], [1, '#f4ffff', 0.92]),
      ),
      scatter(4, 22, q => ice(110 + q() * 280, q() < 0.5 ? q() * 90 : 420 + q() * 120, 0.5 + q() * 0.8)),
      shape('M128-20H168L150 560H112Z', '#ffffff', 'opacity=".5"'),
      shape('M182-20H192L176 560H164Z', '#ffffff', 'opacity=".4"'),
      shape('M372-20H384L390 560H376Z', '#ffffff', 'opacity=".4"'),
      haze(248, 540, 220, 60, '#ffffff', 0.9),
    ) +
    line('M96 60V560M400 60V560', '#e8fdff', 4) +
    lit(
      neon,
      3,
      shape(
        'M70-10H426V34Q248 62 70 34Z',
        linear(70, 0, 426, 0, [0, '#4a5490'], [0.6, '#a8b8e0'], [1, '#e8f0ff']),
      ),
    ) +
    lit(
      neon,
      3,
      shape(
        'M64 506Q248 540 432 506V560H64Z',
        linear(64, 0, 432, 0, [0, '#4a5490'], [0.6, '#a8b8e0'], [1, '#e8f0ff']),
      ),
    ) +
    // The clock has run down.
    rect(200, 6, 98, 32, '#14183a', 'rx="6"') +
    line('M214 14V30M230 14H240V30H230ZM258 14H268V30H258ZM278 14H288V30H278Z', '#5affc8', 3)

  // ---- a steel arm with rings and a bottle ----
  const steel = '#a8b8cc'
  const arm =
    round(dawn, 8, limb('990,470 880,486 776,440', [58, 56, 52], steel)) +
    many(6, i => {
      const t = i / 5,
        x = 950 - t * 150,
        y = 478 + Math.sin(t * 3) * 9 - t * 30
      return line(`M${x} ${y - 27}Q${x - 9} ${y} ${x + 4} ${y + 28}`, '#4a5a80', 3.4)
    }) +
    group(
      'translate(716 396) rotate(10)',
      lit(
        neon,
        2.6,
        shape(
          soft('-28,70! -30,-10 -26,-40 -12,-66 -11,-104! 11,-104! 12,-66 26,-40 30,-10 28,70!'),
          linear(-30, 0, 30, 0, [0, '#6a3a1c'], [0.6, '#b8702c'], [1, '#f0b04a']),
        ),
      ),
      rect(-13, -112, 26, 12, '#e8eef8', 'rx="3"'),
      rect(-29, -16, 58, 50, '#fff0cc'),
      line('M-18 0H18M-18 14H10', '#c8503f', 5),
      line('M-17-34L-19 64', '#fff', 4, 'opacity=".5"'),
    ) +
    round(dawn, 6, shape(soft('724,406 760,396 798,410 806,446 780,474 740,470 722,446'), steel)) +
    round(
      dawn,
      5,
      ...[0, 1, 2].map(i =>
        limb(
          `${758 - i * 3},${414 + i * 24} 712,${410 + i * 25} ${690 + i * 2},${418 + i * 24}`,
          [25, 23, 21],
          light(steel, 0.08),
        ),
      ),
    )
  const wall =
    shape(
      `M-10-10H970V550H-10ZM440 34H910V470H440Z`,
      linear(0, 0, 0, H, [0, '#3a3f86'], [1, '#1f2258']),
      'fill-rule="evenodd"',
    ) + lit(neon, 2.4, `<path d="M440 34H910V470H440Z" fill="none" stroke="#7a88c8" stroke-width="14"/>`)
  return (
    city +
    rocket +
    wall +
    fade(0.5, shape('M520 34H600L470 470H440V300ZM630 34H650L520 470H500Z', '#ffffff', 'opacity=".3"')) +
    glow(248, 300, 330, '#7ae4ff', 0.35) +
    capsule +
    arm +
    scatter(6, 14, q => spark(120 + q() * 260, q() * 500, 3 + q() * 7, '#ffffff', 'opacity=".9"')) +
    vignette(0.45, '#0c0c38')
  )
}
