import { limb } from '../folk.ts'
import { type Glow, haze, round } from '../form.ts'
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
  points,
  radial,
  rect,
  ribbon,
  shape,
  soft,
  vignette,
  W,
} from '../kit.ts'
import { dashes } from '../props.ts'
import { rough } from '../surface.ts'
import { scatter } from '../toon.ts'

const sun: Glow = { from: 215, sun: '#fff4c0', shade: '#3a1a4a', lit: 0.6, dim: 0.55 }

/** A garden cut open like a cake: above, a little mole with his back to us throws earth out of his hill and looks up at a pair of blue trousers with big pockets on the line; below, his tunnels with everything that he has ever dug up. */
export default function trousersOnTheLine(): string {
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
    glow(424, 60, 230, '#fff2a8', 0.9) +
    oval(424, 66, 34, 34, radial(414, 54, 46, [0, '#fffbe0'], [1, '#ffd84a'])) +
    many(14, i =>
      line(
        `M${424 + Math.cos(i * 0.449) * 46} ${66 + Math.sin(i * 0.449) * 46}L${424 + Math.cos(i * 0.449) * (60 + (i % 2) * 10)} ${66 + Math.sin(i * 0.449) * (60 + (i % 2) * 10)}`,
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

  // ---- the line ----
  const post = (x: number) =>
      round(sun, 3, rect(x - 6, 44, 12, 226, '#c88a54')) + round(sun, 3, rect(x - 24, 52, 48, 9, '#d89a60')),
    rope = 'M486 60Q690 92 900 56',
    peg = (x: number, y: number) => round(sun, 1.6, rect(x - 4, y - 9, 8, 22, '#f0c078', 'rx="3"')),
    blue = '#2f6ad8',
    trousers = group(
      'translate(690 76) rotate(-3) scale(1.26)',
      round(
        sun,
        7,
        shape(
          soft(
            '-46,0! 0,5 46,0! 52,40 60,92 66,138! 46,147 18,142! 10,100 0,62! -8,100 -14,143! -44,149 -64,140! -60,92 -52,40',
          ),
          linear(-60, 0, 60, 0, [0, light(blue, 0.18)], [0.5, blue], [1, dark(blue, 0.12)]),
        ),
      ),
      line('M0 5V58M-46 9Q0 15 47 9', dark(blue, 0.4), 2.6),
      // Two enormous pockets: everything will fit in.
      ...[-1, 1].map(s =>
        group(
          `translate(${s * 29} 50) rotate(${-s * 4}) scale(${s} 1)`,
          round(sun, 4, shape(soft('-18,-16! 20,-18! 25,14 14,27 -8,26 -20,14'), light(blue, 0.14))),
          line('M-18-16L20-18', '#ffe08a', 4),
          dashes('M-14-8L-16 12Q-8 23 12 22Q22 12 17-10', '#ffe08a', 1.8, '4 4'),
        ),
      ),
      round(sun, 2, shape('M-38 2L-52-14L-44-19L-28 4ZM38 2L50-16L43-20L28 4Z', '#e8483f')),
      oval(-33, 7, 4.4, 4.4, '#ffe08a'),
      oval(33, 6, 4.4, 4.4, '#ffe08a'),
      line('M-52 132q10 6 26 6M24 136q18 4 36-4', dark(blue, 0.4), 2),
    )
  const washing =
    post(486) +
    post(900) +
    line(rope, '#fff8e8', 4) +
    // A towel and two very small socks keep them company.
    group(
      'translate(812 74)',
      round(sun, 4, shape(soft('-36,-2! 34,-8! 38,40 34,78! -30,84! -34,40'), '#fff4e4')),
      line('M-34 58Q0 64 36 54M-34 70Q0 76 36 66', '#e8604a', 5),
    ) +
    group(
      'translate(556 76)',
      ...[-15, 15].map(x =>
        round(
          sun,
          2.6,
          shape(
            soft(`${x - 8},-4! ${x + 8},-4! ${x + 7},24 ${x + 20},34 ${x + 14},42 ${x - 6},38 ${x - 8},24`),
            '#ffc84a',
          ),
        ),
      ),
    ) +
    trousers +
    peg(641, 80) +
    peg(736, 78) +
    peg(780, 74) +
    peg(842, 66) +
    peg(541, 74) +
    peg(571, 76) +
    [
      [640, 262],
      [668, 240],
      [748, 254],
    ]
      .map(([x, y]) => shape(`M${x} ${y! - 13}q7 12 0 16q-7-4 0-16Z`, '#8ad8ff'))
      .join('')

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
    group(
      'translate(742 440)',
      round(sun, 5, shape(soft('-54,8! -56,-12 -34,-18 -20,-42 20,-42 32,-18 56,-12 56,8!'), '#ff8a3a')),
      shape(soft('-24,-20! -14,-36! 2,-36! 2,-20!'), '#c8f0f4') +
        shape(soft('8,-20! 8,-36! 18,-36! 26,-20!'), '#c8f0f4'),
      ...[-30, 30].map(x => round(sun, 3, oval(x, 9, 14, 14, '#3a2440')) + oval(x, 9, 6, 6, '#ffe08a')),
      line('M54-4q14 2 14 12', '#ffe08a', 4),
    ) +
    group(
      'translate(806 428) rotate(20)',
      line('M0 24V-26', '#8a4a34', 4),
      round(sun, 4, shape(soft('-30,-22! -20,-46 0,-54 20,-46 30,-22! 14,-28 0,-22! -14,-28'), '#4ab0a0')),
      line('M0 24q-2 10-10 6', '#8a4a34', 4),
    ) +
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

  // ---- the mole in his hill, from behind; only the tip of his nose shows beyond the cheek ----
  const fur = '#3a3048',
    pink = '#ffc8a8',
    mole = group(
      'translate(266 262) scale(1.34)',
      round(sun, 5, limb('-44,-40 -82,-44 -92,-70', [27, 24, 19], fur)),
      // The shovel flings its load over his shoulder.
      group(
        'translate(-94 -76) rotate(-27)',
        round(sun, 2.4, rect(-5, -44, 10, 106, '#e0a060', 'rx="4"')),
        round(sun, 3, rect(-13, 56, 26, 9, '#c8843a', 'rx="4"')),
        round(sun, 4, shape(soft('-23,-42! -24,-76 0,-104! 24,-76 23,-42! 0,-36'), '#b8c4d8')),
        line('M0-44V-82', '#6a7898', 3),
      ),
      round(sun, 3, shape(soft('-108,-78 -104,-92 -91,-95 -79,-84 -82,-67 -98,-64'), pink)),
      line('M-101-90l4 9M-92-93l2 9', '#c87a6a', 1.8),
      round(sun, 4, shape(soft('30,-112 56,-106 70,-96 56,-80 30,-76'), '#f4dccc')),
      round(sun, 4, oval(68, -96, 12, 11, '#f0383a')),
      oval(65, -100, 4, 2.6, '#ffffff', 'opacity=".8"'),
      round(
        sun,
        15,
        shape(
          soft(
            '-52,24! -68,-18 -56,-58 -45,-74 -48,-100 -28,-126 4,-134 34,-124 50,-100 47,-76 57,-58 67,-18 52,24!',
          ),
          fur,
        ),
      ),
      line(
        'M-26-34q3 9 0 15M-6-46q3 9 0 15M18-34q3 9 0 15M-40-14q3 9 0 15M-12-14q3 9 0 15M12-12q3 9 0 15M40-16q3 9 0 15M34-52q3 8 0 13',
        '#6a5c80',
        2.4,
        'opacity=".8"',
      ),
      line('M0-130Q-14-148-24-147M5-132Q6-152 3-159M10-130Q23-146 31-145', fur, 4),
      // The other paw stops in mid-air: what a find.
      round(sun, 5, limb('44,-40 84,-42 94,-72', [27, 23, 18], fur)),
      round(sun, 3, shape(soft('83,-72 80,-88 93,-99 108,-90 108,-74 95,-66'), pink)),
      line('M89-95l1 9M97-97v9M104-92l-2 8', '#c87a6a', 1.8),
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
    crumbs = scatter(12, 24, r =>
      round(sun, 2, oval(40 + r() * 118, 24 + r() * 58, 4 + r() * 11, 4 + r() * 8, '#8a4f38')),
    )
  return (
    garden +
    flower(52, 280, 118, 1.15, '#ff7a8a', '#ffd84a') +
    flower(444, 276, 84, 0.84, '#ffffff', '#ffc83a') +
    flower(118, 280, 70, 0.8, '#ffb03a', '#e8604a', 1) +
    soil +
    washing +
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
