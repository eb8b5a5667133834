import { limb } from '../folk.ts'
import { type Glow, haze, round } from '../form.ts'
import {
  blur,
  clip,
  glow,
  group,
  H,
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
  W,
} from '../kit.ts'
import { rough } from '../surface.ts'
import { scatter } from '../toon.ts'

const sun: Glow = { from: 215, sun: '#fff4c0', shade: '#3a1a4a', lit: 0.6, dim: 0.55 }

/** A vegetable garden cut open like a cake: from a fresh hill reach the broad pink paws and the long snout of a mole, earth flies, and below one carrot of the row is on its way down into the larder. */
export default function carrotGoingDown(): string {
  const turf = '-20,286! 90,272 190,268 262,262 330,266 450,274 590,262 760,270 980,258!'
  // ---- the garden: paper sky, hills like cut-outs, giant flowers ----
  const flower = (x: number, y: number, h: number, k: number, petals: string, heart: string, kind = 0) =>
    line(`M${x} ${y}Q${x + h * 0.06} ${y - h * 0.5} ${x} ${y - h}`, '#4a8a3a', 5 * k) +
    shape(
      soft(
        `${x},${y - h * 0.3}! ${x + 22 * k},${y - h * 0.55} ${x + 46 * k},${y - h * 0.5}! ${x + 26 * k},${y - h * 0.3}`,
      ),
      '#6ab04a',
    ) +
    shape(
      soft(
        `${x},${y - h * 0.18}! ${x - 22 * k},${y - h * 0.42} ${x - 44 * k},${y - h * 0.36}! ${x - 24 * k},${y - h * 0.16}`,
      ),
      '#4a9a44',
    ) +
    group(
      `translate(${x} ${y - h}) scale(${k})`,
      kind
        ? round(sun, 4, shape(soft('-24,-20! -12,-8 0,-26! 12,-8 24,-20! 26,12 10,28 -10,28 -26,12'), petals))
        : round(
            sun,
            3,
            many(9, i =>
              oval(0, -21, 9, 15, i % 2 ? petals : light(petals, 0.25), `transform="rotate(${i * 40})"`),
            ),
          ) + round(sun, 3, oval(0, 0, 12, 12, heart)),
    )
  const garden =
    rect(0, 0, W, 320, linear(0, 0, 0, 280, [0, '#8fd4e8'], [0.6, '#d8f0e0'], [1, '#fff6c8'])) +
    glow(170, 60, 230, '#fff2a8', 0.9) +
    oval(170, 66, 34, 34, radial(160, 54, 46, [0, '#fffbe0'], [1, '#ffd84a'])) +
    many(14, i =>
      line(
        `M${170 + Math.cos(i * 0.449) * 46} ${66 + Math.sin(i * 0.449) * 46}L${170 + Math.cos(i * 0.449) * (60 + (i % 2) * 10)} ${66 + Math.sin(i * 0.449) * (60 + (i % 2) * 10)}`,
        '#ffd84a',
        5,
      ),
    ) +
    shape(soft('-20,230! 120,190 260,206 420,178 600,204 780,170 980,200! 980,320! -20,320!'), '#b8dc9a') +
    // A village like blocks, poplars, a field in stripes.
    many(7, i =>
      group(
        `translate(${560 + i * 34} ${196 - (i % 3) * 5})`,
        rect(-11, -22, 22, 24, i % 2 ? '#fff4dc' : '#ffe0b0'),
        shape('M-15-20L0-38L15-20Z', ['#e8604a', '#d8843f', '#c8503f'][i % 3]!),
        rect(-4, -14, 7, 8, '#5a8ab0'),
      ),
    ) +
    many(6, i =>
      shape(
        soft(
          `${420 + i * 22},${192 - i}! ${410 + i * 22},${160 - (i % 2) * 10} ${420 + i * 22},${122 - (i % 3) * 8}! ${430 + i * 22},${160 - (i % 2) * 10}`,
        ),
        i % 2 ? '#6aa860' : '#82bc6a',
      ),
    ) +
    shape(
      soft('-20,256! 200,216 380,238 560,214 780,234 980,206! 980,320! -20,320!'),
      linear(0, 210, 0, 290, [0, '#a4d46a'], [1, '#74b450']),
    ) +
    many(40, i =>
      oval(20 + ((i * 137) % 920), 244 + ((i * 29) % 24), 4, 3, ['#ffffff', '#ffd84a', '#ff8a8a'][i % 3]!),
    )

  // ---- the bed: carrots in a row, one of them already half gone ----
  const carrot = (x: number, y: number, k: number, leaves = true) =>
    group(
      `translate(${x} ${y}) scale(${k})`,
      leaves
        ? many(7, i =>
            line(
              `M0 2Q${(i - 3) * 7} -30 ${(i - 3) * 15} ${-62 + Math.abs(i - 3) * 9}`,
              i % 2 ? '#3f9a44' : '#6cc050',
              6,
            ),
          )
        : '',
      round(sun, 5, shape(soft('-19,2! 0,-6 19,2! 15,34 5,78 0,92! -5,78 -15,34'), '#ff8a2a')),
      line('M-15 18h13M4 34h9M-9 50h9', '#c8581c', 2.6),
    )
  const can = group(
    'translate(836 214)',
    line('M30-26Q78-34 66 16Q58 36 32 36', '#3f8a94', 8),
    round(sun, 6, shape(soft('-36,-36! 36,-36! 40,52! -40,52!'), '#5ab4b8')),
    round(sun, 4, shape(soft('-34,34! -82,-30! -92,-24! -38,50!'), '#4aa0a8')),
    round(sun, 3, shape('M-98-42L-70-30L-92-8L-106-18Z', '#7accc8')),
    line('M-36-18H36M-39 38H39', '#2f7a84', 3),
  )
  const bed = many(5, i => (i === 2 ? '' : carrot(560 + i * 60, 274, 0.84)))

  // ---- the earth, cut open ----
  const earth = soft(`${turf} 980,580! -20,580!`),
    tunnel = points('-40,470 90,470 190,430 262,372 330,388 450,452 600,440 720,404 860,430 1000,400'),
    cave = (x: number, y: number, rx: number, ry: number) =>
      oval(x, y, rx, ry, '#5a2c2c') +
      oval(
        x,
        y + 5,
        rx - 6,
        ry - 7,
        radial(x, y - ry * 0.2, rx * 1.2, [0, '#f0b070'], [0.7, '#b8704a'], [1, '#7a4038']),
      ),
    soil = clip(
      earth,
      rough(
        { grain: [150, 60], height: 0.45, fine: 2 },
        rect(-10, 250, 980, 300, linear(0, 260, 0, H, [0, '#a8643f'], [0.5, '#8a4a38'], [1, '#4a2438'])),
      ),
      shape(
        soft('-20,398! 160,380 360,420 620,390 980,424! 980,440! 620,410 360,440 160,398 -20,416!'),
        '#c8844a',
        'opacity=".45"',
      ),
      scatter(6, 46, r => {
        const s = 4 + r() * 11
        return oval(r() * W, 300 + r() * 230, s * 1.3, s, r() < 0.5 ? '#d8a070' : '#6a3434', 'opacity=".6"')
      }),
      // Roots reach down from the flowers.
      many(9, i =>
        line(
          `M${60 + i * 108} 270q${(i % 3) * 8 - 8} 22 ${(i % 2) * 18 - 8} 50q-4 14 ${(i % 3) * 10 - 12} 24m6-40q14 10 18 26`,
          '#f0c890',
          2.6,
          'opacity=".7"',
        ),
      ),
      shape(ribbon(tunnel, [74, 74, 74], 50), '#5a2c2c'),
      shape(ribbon(points('258,250 250,320 262,384'), [92, 74, 76], 20), '#5a2c2c'),
      shape(
        ribbon(
          tunnel.map(([x, y]) => [x, y + 4]),
          [62, 62, 62],
          50,
        ),
        linear(0, 330, 0, 490, [0, '#a0603f'], [1, '#e8a468']),
      ),
      shape(
        ribbon(points('258,250 250,320 262,392'), [78, 62, 58], 20),
        linear(0, 280, 0, 400, [0, '#6a3430'], [1, '#bc7a4e']),
      ),
      cave(446, 470, 92, 54),
      cave(740, 424, 104, 62),
    )
  // What he has dug up: a clock, an umbrella, a key, a toy car; a mouse sleeps on a button box.
  const treasure =
    glow(450, 440, 90, '#ffdf8a', 0.6) +
    line('M446 420V430', '#4a2424', 3) +
    oval(446, 436, 9, 10, '#fff2b0') +
    group(
      'translate(400 484)',
      round(sun, 4, oval(0, 0, 22, 22, '#e8483f')),
      oval(0, 0, 16, 16, '#fffaf0'),
      line('M0 0V-10M0 0L8 4', '#3a1a3a', 3),
      round(sun, 2, oval(-13, -20, 7, 5, '#ffd04a')),
      round(sun, 2, oval(13, -20, 7, 5, '#ffd04a')),
      line('M-12 19l-6 7M12 19l6 7', '#8a2a3a', 4),
    ) +
    group(
      'translate(482 496)',
      round(sun, 4, rect(-36, -12, 70, 20, '#ffd86a', 'rx="5"')),
      line('M-36-2H34', '#c8843a', 2.4),
      round(sun, 5, shape(soft('-30,-12! -28,-34 -4,-44 20,-36 30,-12!'), '#a8b0c8')),
      round(sun, 3, oval(22, -22, 14, 11, '#b8c0d4')),
      oval(15, -34, 7, 8, '#c8cfe0') + oval(15, -33, 4, 5, '#ff9aa8'),
      oval(36, -21, 3, 3, '#3a1a3a'),
      line('M21-24q4 3 7 0M-30-14Q-48-12-46-28', '#4a3a5a', 2.4),
    ) +
    many(7, i =>
      round(
        sun,
        4,
        oval(
          676 + (i % 4) * 40 + (i > 3 ? 20 : 0),
          462 - (i > 3 ? 20 : 0),
          21,
          15,
          i % 2 ? '#e0b070' : '#c88a54',
        ),
      ),
    ) +
    carrot(680, 338, 0.84, false) +
    line('M680 336q-8-16-14-26M680 336q0-18 2-30M680 336q8-14 16-22', '#6cc050', 5) +
    group(
      'translate(120 478) rotate(-14)',
      `<circle r="9" fill="none" stroke="#ffd86a" stroke-width="5"/>`,
      line('M9 0H40M32 0v9M40 0v11', '#ffd86a', 5),
    ) +
    group(
      'translate(600 500)',
      round(sun, 3, limb('-40,6 -20,-4 0,8 22,-2 40,6', [10, 12, 12, 11, 8], '#ff9a9a')),
      oval(36, 3, 1.8, 2, '#3a1a3a'),
    ) +
    group(
      'translate(80 366)',
      round(sun, 3, oval(0, 0, 17, 20, '#f0a04a')),
      shape('M-5-18Q0-34 6-18Z', '#8ac05a'),
    ) +
    group(
      'translate(908 486) rotate(-12)',
      line('M-24 0H24', '#fff4e0', 9),
      ...[-27, 27].flatMap(x => [-6, 6].map(y => oval(x, y, 8, 7, '#fff4e0'))),
    )
  const grassEdge =
    round(
      sun,
      5,
      shape(soft(`${turf} 980,282! 760,294 590,284 450,298 330,288 190,292 90,296 -20,308!`), '#5aa83a'),
    ) +
    many(90, i => {
      const x = i * 11 - 10
      return x > 196 && x < 332
        ? ''
        : shape(
            `M${x} 280q${(i % 5) - 4} -14 ${(i % 7) - 3} ${-20 - (i % 4) * 5}q4 12 6 22Z`,
            i % 3 ? '#5aa83a' : '#7ac050',
          )
    })

  // ---- the mole: all that a gardener ever sees of one ----
  const velvet = '#7a6668',
    pink = '#f0a898',
    paw = (s: number) =>
      group(
        `translate(${s * 62} -18) rotate(${s * 16}) scale(${s} 1)`,
        round(sun, 6, limb('-20,44 -6,22 4,4', [44, 42, 36], velvet)),
        round(
          sun,
          5,
          many(5, i => limb(`0,0 ${-26 + i * 13},${-34 - (2 - Math.abs(i - 2)) * 6}`, [17, 12], pink)),
          oval(0, -4, 28, 22, pink),
        ),
        many(5, i => shape(`M${-31 + i * 13} ${-36 - (2 - Math.abs(i - 2)) * 6}l5-19l5 19Z`, '#fff0dc')),
      ),
    mole = group(
      'translate(266 250) scale(1.2)',
      round(
        sun,
        12,
        shape(soft('-52,40! -50,-16 -38,-44 -18,-62 0,-70 18,-62 38,-44 50,-16 52,40!'), velvet),
      ),
      round(sun, 3, oval(0, -64, 13, 10, pink)),
      oval(-4, -66, 2.2, 3, '#7a3a44') + oval(4, -66, 2.2, 3, '#7a3a44'),
      oval(-20, -40, 3, 3, '#2a1a24') + oval(20, -40, 3, 3, '#2a1a24'),
      line('M-12-54l-24-8M-13-49l-26 0M12-54l24-8M13-49l26 0', '#fff0dc', 1.8),
      paw(-1),
      paw(1),
    ),
    heap =
      rough(
        { grain: [60, 40], height: 0.6, fine: 2 },
        round(
          sun,
          10,
          shape(
            soft('146,292! 176,262 204,250 232,268 262,276 296,266 324,248 352,262 386,290! 270,306'),
            '#8a4f38',
          ),
        ),
      ) +
      scatter(9, 26, r => {
        const s = 3 + r() * 6
        return oval(150 + r() * 236, 262 + r() * 34, s * 1.2, s, r() < 0.5 ? '#b8744a' : '#6a3a34')
      }),
    // Earth flies in an arc to both sides.
    crumbs = scatter(12, 26, r => {
      const t = r() * 2 - 1,
        u = r(),
        k = 3 + r() * 7
      return round(sun, 2, oval(266 + t * (50 + u * 120), 128 - u * 84 + t * t * 40, k, k * 0.8, '#8a4f38'))
    })
  return (
    garden +
    flower(52, 280, 118, 1.15, '#ff7a8a', '#ffd84a') +
    flower(444, 276, 84, 0.84, '#ffffff', '#ffc83a') +
    flower(118, 280, 70, 0.8, '#ffb03a', '#e8604a', 1) +
    soil +
    can +
    bed +
    grassEdge +
    treasure +
    flower(932, 276, 122, 1, '#ff6a5a', '#ffd84a', 1) +
    flower(590, 272, 52, 0.62, '#b08af0', '#ffd84a') +
    blur(4, oval(266, 262, 110, 10, '#3a1a2a', 'opacity=".4"')) +
    mole +
    heap +
    crumbs +
    // A butterfly and a ladybird watch.
    group(
      'translate(600 152) rotate(-14)',
      round(
        sun,
        2,
        shape(soft('0,0! -20,-24 -32,-8 -18,6'), '#ffb03a'),
        shape(soft('0,0! 8,-28 26,-24 20,0'), '#ffd86a'),
      ),
      line('M0 6L3-10', '#3a1a3a', 3.4),
    ) +
    haze(480, 540, 560, 60, '#2a1030', 0.4) +
    rect(0, 0, W, H, radial(260, 160, 760, [0.5, '#3a1a3a', 0], [1, '#3a1a3a', 0.14])) +
    vignette(0.16, '#2a1030')
  )
}
