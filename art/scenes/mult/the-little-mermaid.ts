import { type Lamp, lit } from '../actors.ts'
import {
  beam,
  blob,
  clip,
  dice,
  glow,
  group,
  H,
  line,
  linear,
  mix,
  oval,
  type Pt,
  points,
  radial,
  rect,
  ribbon,
  shape,
  soft,
  vignette,
  W,
} from '../kit.ts'
import { blades, eye, scatter, spark } from '../toon.ts'

const above: Lamp = { from: [0.1, -1], rim: '#e8fff0', shade: '#0a2a6a', edge: 0.95, depth: 0.55 }

/** In a grotto full of things from sunken ships a red-haired girl with a fish tail lifts a silver fork into the shaft of light. */
export default function grotto(): string {
  const gold = linear(-20, 0, 20, 0, [0, '#a8642a'], [0.35, '#ffe08a'], [0.6, '#f0a83a'], [1, '#8a4a3a'])
  // What she has gathered; every thing stands on 0, 0.
  const finds = {
    goblet:
      shape(soft('-14,0! -4,-6 -3,-20 -16,-32 -17,-54! 17,-54! 16,-32 3,-20 4,-6 14,0!'), gold) +
      oval(0, -54, 17, 4, '#7a4a2a'),
    candles:
      line('M0 0V-46M-22-40Q-22-22 0-22Q22-22 22-40M-12 0H12', '#f0b84a', 5.5) +
      [
        [0, -50],
        [-22, -44],
        [22, -44],
      ]
        .map(([x, y]) => rect(x! - 4, y! - 20, 8, 20, '#fff3dc') + oval(x!, y!, 8, 3, '#f0b84a'))
        .join(''),
    clock:
      shape(soft('-26,0! -26,-40 -20,-62 0,-72 20,-62 26,-40 26,0!'), '#a8583a') +
      oval(0, -40, 17, 17, '#fff6dc') +
      line('M0-40V-51M0-40L8-36', '#3a2440', 3) +
      line('M-20-8H20', '#f0b84a', 4),
    globe:
      line('M-14 0H14M0 0V-8M-22-36A22 22 0 0 0 10-14', '#c8843a', 4) +
      oval(0, -34, 20, 20, radial(-6, -42, 28, [0, '#b8f0e0'], [1, '#2a7a9a'])) +
      shape(soft('-12,-46 0,-50 6,-40 -2,-30 -10,-34'), '#e8c86a') +
      shape(soft('6,-32 14,-36 14,-24 8,-22'), '#e8c86a'),
    bottle:
      shape(
        soft('-13,0! -14,-34 -6,-46 -5,-64! 5,-64! 6,-46 14,-34 13,0!'),
        linear(-14, 0, 14, 0, [0, '#2a8a6a'], [0.3, '#b0f4c8'], [0.5, '#4ab88a'], [1, '#1a5a5a']),
      ) + rect(-5, -70, 10, 8, '#c88a50'),
    teapot:
      shape(soft('-22,0! -28,-20 -18,-36 18,-36 28,-20 22,0!'), '#f4e8f4') +
      line('M26-26Q44-30 46-44M-26-28Q-46-28-40-12Q-36-4-24-8', '#f4e8f4', 6) +
      oval(0, -40, 5, 5, '#e0708a') +
      oval(0, -18, 8, 8, '#e0708a', 'opacity=".8"'),
    books:
      rect(-26, -14, 52, 14, '#b5483f') +
      rect(-22, -26, 46, 12, '#e8b04a') +
      rect(-26, -40, 48, 14, '#3f7aa8') +
      line('M-26-7H26M-22-20H24M-26-33H22', '#fff3dc', 2.4, 'opacity=".7"'),
    mirror:
      line('M0 0V-26', '#f0b84a', 7) +
      oval(0, -48, 20, 24, '#f0b84a') +
      oval(0, -48, 15, 19, linear(-15, -66, 15, -30, [0, '#ffffff'], [0.5, '#a8e4f0'], [1, '#5a9ac0'])),
    spoons:
      shape(soft('-16,0! -18,-34! 18,-34! 16,0!'), '#d88a6a') +
      line('M-8-34L-16-66M0-34V-72M8-34L18-62', '#dcecf4', 4) +
      oval(-17, -70, 6, 8, '#dcecf4') +
      oval(0, -76, 6, 8, '#dcecf4') +
      oval(19, -67, 6, 8, '#dcecf4'),
  }
  const kinds = Object.keys(finds) as (keyof typeof finds)[]
  const r = dice(10)
  let next = 0
  const take = () => {
    next += 1 + Math.floor(r() * 3)
    return kinds[next % 9]!
  }
  /** A ledge in the rock from x1 to x2 with things on it; `k` is their size. */
  const ledge = (x1: number, x2: number, y: number, k: number, c: string) => {
    const n = Math.floor((x2 - x1 - 20) / (50 * k)),
      lip = soft(
        `${x1 - 20},${y - 6} ${(x1 + x2) / 2},${y} ${x2 + 6},${y - 5} ${x2 + 8},${y + 8} ${x2 - 30},${y + 24 * k} ${x1 - 20},${y + 34 * k}`,
      )
    return (
      lit(
        above,
        2,
        ...Array.from({ length: n }, (_, i) =>
          group(
            `translate(${(x1 + 26 * k + ((i + 0.2) * (x2 - x1 - 20)) / n).toFixed()} ${y}) scale(${k})`,
            finds[take()],
          ),
        ),
      ) + lit(above, 2.4, shape(lip, c))
    )
  }

  // ---- the girl: tail, hair and an arm that reaches up ----
  const skin = '#ffd4b0',
    tailPath = ribbon(points('8,-14 10,40 -16,104 -74,138 -128,128'), [50, 62, 48, 28, 12], 26, true)
  const tail =
    lit(
      above,
      3,
      shape(soft('-120,122 -150,98 -186,92 -198,104 -170,124 -140,134'), '#5fe0b0') +
        shape(soft('-122,130 -150,144 -176,176 -172,190 -140,172 -118,142'), '#3fc8a4'),
      shape(tailPath, linear(-130, 130, 40, -10, [0, '#1f9a8a'], [0.6, '#2fc08a'], [1, '#8aeaa0'])),
    ) +
    clip(
      tailPath,
      Array.from({ length: 17 }, (_, j) =>
        Array.from({ length: 15 }, (_, i) =>
          line(`M${-140 + i * 14 + (j % 2) * 7} ${-20 + j * 11}q7 9 14 0`, '#d8ffd0', 1.6, 'opacity=".5"'),
        ).join(''),
      ).join(''),
    ) +
    line('M-130 126Q-160 112-190 102M-128 132Q-150 150-170 180', '#d8ffd0', 2, 'opacity=".7"')
  const red = '#e8402f'
  const hair =
    lit(
      above,
      3,
      ...[
        ['22,-150 -24,-150 -66,-118 -104,-122 -146,-92', [40, 62, 52, 34, 2]],
        ['20,-140 -18,-122 -50,-84 -92,-80 -118,-50', [44, 56, 46, 28, 2]],
        ['22,-130 -6,-96 -30,-56 -64,-40 -72,-10', [40, 44, 36, 22, 2]],
      ].map(([p, w], i) =>
        shape(ribbon(points(p as string), w as number[], 24, true), i === 1 ? '#f4583a' : red),
      ),
    ) +
    line(
      'M10-160Q-40-156-70-130T-134-98M6-142Q-30-116-56-92T-108-60M8-128Q-14-88-34-60T-68-24',
      '#ff9a6a',
      2.6,
      'opacity=".7"',
    )
  const girl =
    tail +
    hair +
    lit(
      above,
      3,
      shape(ribbon(points('-8,-82 -40,-56 -70,-70'), [19, 15, 11], 14, true), skin) +
        shape(soft('-68,-78 -84,-84 -92,-76 -84,-68 -68,-64'), skin),
      shape(soft('-18,-88 6,-96 30,-86 28,-62 22,-40 32,-8 8,6 -18,-8 -12,-40 -18,-62'), skin),
      shape(soft('-18,-80 6,-72 30,-80 28,-58 6,-52 -16,-58'), '#ffc84a'),
      shape(soft('-20,-14! 6,4 34,-14! 36,4 8,16 -20,4'), '#8aeaa0'),
      shape(soft('0,-92 -2,-116 20,-116 18,-88'), mix(skin, '#c86a5a', 0.35)),
      // The face looks up into the light.
      shape(
        soft('-12,-128 -10,-152 10,-168 32,-164 44,-154 52,-150 50,-142 50,-132 42,-120 22,-108 2,-112'),
        skin,
      ),
    ) +
    shape(soft('-14,-116 -18,-148 0,-172 28,-174 38,-162 22,-158 8,-146 4,-126'), red) +
    oval(35, -145, 3.2, 5, '#1f3a6a') +
    line('M27-156Q35-161 42-155', '#8a2a20', 3) +
    line('M46-128Q38-124 34-130', '#c83a4a', 3.4) +
    oval(24, -130, 6, 4, '#ff8a7a', 'opacity=".5"') +
    lit(
      above,
      3,
      oval(20, -80, 10, 10, skin),
      shape(ribbon(points('20,-80 58,-108 78,-164'), [20, 15, 11], 14, true), skin),
      shape(soft('70,-164 72,-180 82,-186 90,-176 86,-162'), skin),
    )
  const fork = group(
    'translate(80 -172) rotate(14)',
    glow(0, -70, 60, '#ffffff', 0.95),
    line('M0 26V-48', '#f4fcff', 6) +
      line('M-14-84V-58Q-14-46 0-46Q14-46 14-58V-84M-5-84V-50M5-84V-50', '#f4fcff', 4.6) +
      line('M2 26V-44', '#8fb8d8', 1.6),
    spark(0, -84, 26),
  )
  const crab =
    lit(
      above,
      2,
      line('M-18-10L-32-4L-34 4M-16-6L-26 4M18-10L32-4L34 4M16-6L26 4', '#c8302a', 4),
      line('M-18-16L-34-24M18-16L34-24', '#e0402f', 6),
      shape(soft('-34,-22 -48,-30 -44,-46 -34,-38 -30,-48 -24,-34'), '#f0503a') +
        shape(soft('34,-22 48,-30 44,-46 34,-38 30,-48 24,-34'), '#f0503a'),
      oval(0, -12, 24, 15, '#f0503a'),
    ) +
    line('M-7-24V-32M7-24V-32', '#c8302a', 3) +
    eye(-7, -35, 6, 0.5, -0.8) +
    eye(7, -35, 6, 0.5, -0.8) +
    line('M-8-8Q0-2 8-8', '#8a1f2a', 2.4)

  /** A ring of rock round the opening; `d` is a ragged outline, everything outside it is wall. */
  const wall = (seed: number, rx: number, ry: number, top: string, foot: string) => {
    const q = dice(seed),
      hole = blob(
        Array.from({ length: 17 }, (_, i): Pt => {
          const a = (i / 17) * Math.PI * 2,
            k = 0.9 + q() * 0.2
          return [500 + Math.cos(a) * rx * k, 210 + Math.sin(a) * ry * k]
        }),
      )
    return (
      `<path d="M-20-20H980V560H-20Z${hole}" fill-rule="evenodd" fill="${linear(0, 0, 0, 540, [0, top], [1, foot])}"/>` +
      line(hole, '#b8fff0', 2.4, 'opacity=".35"')
    )
  }
  return (
    rect(0, 0, W, H, linear(0, 0, 0, H, [0, '#a8fff0'], [0.3, '#3fc8d0'], [1, '#0f5a8a'])) +
    glow(500, 10, 360, '#ffffff', 1) +
    wall(3, 250, 300, '#2a9ab0', '#126a8a') +
    ledge(190, 318, 128, 0.62, '#1f86a0') +
    ledge(704, 800, 118, 0.62, '#1f86a0') +
    wall(8, 350, 370, '#1a7a98', '#0f4a7a') +
    ledge(30, 222, 262, 0.92, '#166a8c') +
    ledge(790, 950, 250, 0.92, '#166a8c') +
    [
      [-150, 250],
      [0, 300],
      [140, 260],
    ]
      .map(([dx, w]) => beam([500 + dx! * 0.2, -30], [500 + dx! * 1.3, 520], 60, w!, '#d8fff4', 0.6, 12))
      .join('') +
    shape(
      soft('-20,470! 120,446 300,474 480,462 680,476 840,448 980,466! 980,560! -20,560!'),
      linear(0, 446, 0, 540, [0, '#8ae0c8'], [0.3, '#3a9aa8'], [1, '#0f3f70']),
    ) +
    ledge(-10, 236, 428, 1.25, '#125a80') +
    ledge(738, 970, 420, 1.25, '#125a80') +
    [
      [270, 500, 70],
      [296, 506, 104],
      [318, 500, 60],
      [566, 500, 54],
      [720, 500, 60],
    ]
      .map(([x, y, h], i) =>
        lit(
          above,
          1.6,
          blades(
            i % 2 ? '#3fae8a' : '#2a8f8a',
            [x!, y!, x! - 14, y! - h!, 15],
            [x! + 8, y!, x! + 22, y! - h! * 0.7, 13],
          ),
        ),
      )
      .join('') +
    lit(
      above,
      2,
      shape(
        soft('404,496 410,506 424,508 413,516 416,530 404,522 392,530 395,516 384,508 398,506'),
        '#ff9a6a',
      ),
    ) +
    // A chest that spills pearls.
    group(
      'translate(640 506)',
      lit(
        above,
        2.6,
        shape(soft('-62,-34! -58,-66 0,-78 58,-66 62,-34!'), '#8a4a3a'),
        rect(-62, -36, 124, 50, '#a85f3f'),
        line('M-40-70V14M40-70V14M-62-36H62', '#f0b84a', 6),
      ),
      scatter(4, 22, q => oval(-52 + q() * 104, -38 - q() * 10, 6, 6, q() < 0.5 ? '#fff6e8' : '#ffd86a')),
      rect(-9, -30, 18, 18, '#ffd86a', 'rx="3"'),
    ) +
    group('translate(762 516) scale(1.15)', crab) +
    group('translate(482 316) scale(1.04)', girl, fork) +
    scatter(6, 40, q => {
      const s = 2 + q() ** 2 * 8,
        x = 330 + q() * 380,
        y = q() * 480
      return (
        oval(x, y, s, s, 'none', 'stroke="#e8fffa" stroke-width="1.6" opacity=".7"') +
        oval(x - s * 0.3, y - s * 0.3, s * 0.25, s * 0.25, '#fff')
      )
    }) +
    vignette(0.5, '#06204a')
  )
}
