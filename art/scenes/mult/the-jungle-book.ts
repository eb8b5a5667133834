import { type Lamp, lit } from '../actors.ts'
import {
  blur,
  clip,
  dice,
  frond,
  group,
  H,
  line,
  linear,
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
import { scatter } from '../toon.ts'

const noon: Lamp = { from: [-0.6, -0.8], rim: '#fffbb0', shade: '#123a4a', edge: 0.95, depth: 0.5 }

/** A jungle river from above: a boy lies on the belly of a big bear that drifts on its back; a black panther watches from a bough. */
export default function driftingBear(): string {
  const river = soft(
    '-20,150! 120,120 260,138 420,96 600,112 780,84 980,110! 980,452! 800,470 640,436 470,476 300,440 140,474 -20,446!',
  )
  // ---- water: light nets, stones below the surface, lily pads ----
  const net = (seed: number, color: string, w: number, a: number) => {
    const q = dice(seed)
    return line(
      Array.from({ length: 60 }, () => {
        const x = q() * 980,
          y = 100 + q() * 370,
          s = 14 + q() * 26
        return `M${x - s} ${y}Q${x - s * 0.3} ${y - s * 0.6} ${x + s * 0.2} ${y - s * 0.1}T${x + s} ${y + s * 0.1}`
      }).join(''),
      color,
      w,
      `opacity="${a}"`,
    )
  }
  const lily = (x: number, y: number, s: number, turn: number, flower = false) =>
    oval(x + 7, y + 9, s, s * 0.94, '#0f4a5a', 'opacity=".4"') +
    group(
      `translate(${x} ${y}) rotate(${turn}) scale(${s / 40})`,
      lit(
        noon,
        2,
        shape('M0 0L38-12A40 40 0 1 0 38 12Z', radial(-8, -8, 48, [0, '#b8f07a'], [1, '#3f9a54'])),
      ),
      line('M0 0L-38 0M0 0L-24-30M0 0L-24 30M0 0L8-38M0 0L8 38', '#2f7a4a', 2, 'opacity=".6"'),
    ) +
    (flower
      ? Array.from({ length: 8 }, (_, i) =>
          group(`translate(${x} ${y}) rotate(${i * 45})`, shape(soft('0,0 6,-12 0,-26! -6,-12'), '#ffd0e4')),
        ).join('') + oval(x, y, 6, 6, '#ffe04a')
      : '')

  // ---- the bear from above, on its back: belly up, paws behind the head ----
  const fur = '#8f98a8'
  const bear =
    lit(
      noon,
      4,
      // Hind legs and feet towards the right.
      shape(ribbon(points('110,-46 190,-74 236,-70'), [84, 62, 48], 16, true), fur) +
        shape(ribbon(points('110,46 190,78 236,80'), [84, 62, 48], 16, true), fur),
      oval(244, -70, 30, 34, fur),
      oval(244, 80, 30, 34, fur),
      shape(ribbon(points('-110,-62 -150,-132 -214,-112 -226,-62'), [62, 52, 46, 40], 22, true), fur) +
        shape(ribbon(points('-110,62 -150,134 -214,114 -226,64'), [62, 52, 46, 40], 22, true), fur),
      shape(
        soft('-150,0 -130,-74 -60,-104 30,-110 110,-88 152,-36 152,36 110,90 30,112 -60,104 -130,74'),
        fur,
      ),
    ) +
    [
      [-70, -1],
      [80, 1],
    ]
      .map(
        ([y, s]) =>
          oval(252, y!, 15, 18, '#d8b0a8') +
          [-18, -6, 8, 20].map(d => oval(272 - Math.abs(d) * 0.2, y! + d * s!, 5, 6, '#d8b0a8')).join(''),
      )
      .join('') +
    lit(
      noon,
      4,
      shape(soft('-104,0 -86,-56 -20,-80 60,-78 112,-44 122,0 112,46 60,80 -20,82 -86,58'), '#d8dce4'),
    ) +
    lit(
      noon,
      3.4,
      oval(-232, -48, 22, 24, fur),
      oval(-232, 52, 22, 24, fur),
      shape(soft('-250,0 -240,-46 -204,-68 -162,-60 -136,-30 -130,0 -136,32 -162,62 -204,70 -240,48'), fur),
      shape(soft('-182,0 -176,-28 -150,-38 -122,-26 -112,0 -122,28 -150,40 -176,30'), '#d8dce4'),
    ) +
    oval(-234, -48, 12, 13, '#d8a8a0') +
    oval(-234, 52, 12, 13, '#d8a8a0') +
    shape(soft('-138,0 -134,-15 -120,-17 -110,0 -120,17 -134,15'), '#2a2440') +
    oval(-128, -5, 5, 4, '#fff', 'opacity=".8"') +
    // Closed, happy eyes and a smile, all turned by a quarter.
    line('M-190-34Q-180-26-190-16M-190 18Q-180 28-190 36', '#2a2440', 5) +
    line('M-110-20Q-98 0-110 22', '#2a2440', 4.4) +
    line('M-208-36Q-212-26-206-16M-208 18Q-212 28-206 38', '#5a6274', 4)

  const skin = '#b8703f'
  const boy =
    oval(8, 14, 92, 34, '#5a6a7a', 'opacity=".45"') +
    lit(
      noon,
      2.6,
      shape(ribbon(points('40,-10 84,-22 112,-6'), [24, 19, 13], 14, true), skin) +
        shape(ribbon(points('40,12 86,18 126,26'), [24, 19, 13], 14, true), skin),
      shape(soft('108,-12 126,-14 130,-4 122,4 108,2'), skin) +
        shape(soft('122,20 140,18 144,28 136,36 122,34'), skin),
      shape(ribbon(points('-34,-20 -62,-48 -92,-40'), [17, 14, 11], 14, true), skin) +
        shape(ribbon(points('-34,22 -60,50 -92,42'), [17, 14, 11], 14, true), skin),
      shape(soft('-44,0 -38,-26 -8,-24 26,-22 42,-20 44,22 26,24 -8,26 -38,28'), skin),
      shape(soft('16,-24! 54,-22 70,-8 50,0 70,16 52,26 16,26! 22,0'), '#f0483a'),
    ) +
    line('M-18-8Q-10 0-18 10', '#8a4a30', 3) +
    lit(
      noon,
      2.6,
      shape(soft('-104,0 -98,-26 -74,-34 -52,-24 -46,0 -52,26 -74,36 -98,28'), '#2f2038'),
      shape(soft('-80,0 -76,-20 -58,-22 -46,-12 -42,0 -46,14 -58,24 -76,22'), skin),
    ) +
    line('M-66-14Q-60-9-66-4M-66 6Q-60 11-66 16', '#2a1830', 3.4) +
    line('M-50-6Q-45 2-50 9', '#8a2f34', 3)

  // ---- a bough crosses the picture in front of us, with the panther on it ----
  const night = '#2f2f5a'
  const panther =
    lit(
      noon,
      3,
      shape(ribbon(points('118,-16 170,10 176,70 150,104'), [20, 15, 13, 12], 24, true), night),
      shape(soft('-74,-20 -40,-48 20,-54 84,-46 126,-22 122,10 70,18 -10,16 -64,12'), night),
      shape(ribbon(points('84,4 104,40 90,72'), [36, 26, 22], 14, true), night) +
        shape(ribbon(points('-52,0 -64,42 -56,78'), [34, 25, 21], 14, true), night),
      shape(soft('-128,-62 -124,-92 -104,-74'), night) + shape(soft('-82,-78 -64,-98 -58,-66'), night),
      shape(soft('-134,-36 -122,-68 -92,-78 -62,-68 -52,-38 -66,-10 -94,0 -122,-8'), night),
    ) +
    shape(soft('-118,-18 -96,-28 -76,-18 -84,-4 -104,-2'), '#4a4a80') +
    oval(-112, -42, 8, 9, '#ffe86a') +
    oval(-80, -44, 8, 9, '#ffe86a') +
    oval(-111, -38, 3, 6, '#1a1a3a') +
    oval(-81, -40, 3, 6, '#1a1a3a') +
    shape(soft('-104,-24 -97,-28 -90,-24 -97,-17'), '#e08aa0') +
    line('M-97-17V-12M-106-10Q-97-4-88-10', '#1a1a3a', 2.6)

  const leaves = (seed: number, x: number, y: number, w: number, h: number, count: number, tones: string[]) =>
    scatter(seed, count, q =>
      frond(
        x + (q() - 0.5) * w,
        y + (q() - 0.5) * h,
        110 + q() * 90,
        q() * 360,
        tones[Math.floor(q() * tones.length)]!,
        11,
      ),
    )
  const deep = ['#0f4a44', '#145a4a', '#1a6a4a'],
    bright = ['#2f9a4f', '#4fb84f', '#1f7a4a', '#7ad05a']
  return (
    rect(0, 0, W, H, '#145a4a') +
    leaves(3, 480, 50, 1000, 120, 26, deep) +
    leaves(5, 480, 500, 1000, 110, 26, deep) +
    shape(river, linear(0, 90, 0, 470, [0, '#1f8a8a'], [0.3, '#3fc0b0'], [0.6, '#4fd0b8'], [1, '#1a7a8a'])) +
    clip(
      river,
      scatter(4, 26, q => {
        const x = q() * W,
          y = 120 + q() * 340,
          s = 12 + q() * 24
        return oval(x, y, s, s * 0.7, '#1a7080', 'opacity=".35"')
      }),
      net(7, '#d8fff0', 2.6, 0.5),
      net(12, '#ffffff', 1.6, 0.6),
      shape('M180 60L420 60L640 520H330Z', '#fffbb0', 'opacity=".2"'),
      shape('M560 60L640 60L900 520H790Z', '#fffbb0', 'opacity=".22"'),
    ) +
    line(river, '#e8e0a0', 7, 'opacity=".8"') +
    line(river, '#a8d8a0', 2.4) +
    lily(90, 300, 34, 30, true) +
    lily(150, 364, 24, 100) +
    lily(880, 210, 36, 200, true) +
    lily(826, 152, 22, 20) +
    lily(906, 396, 28, 140) +
    lily(66, 210, 20, 260) +
    // Rings spread from the bear.
    [1.22, 1.42, 1.64]
      .map((k, i) =>
        oval(
          466,
          312,
          250 * k,
          122 * k,
          'none',
          `stroke="#ffffff" stroke-width="${4 - i}" opacity="${0.55 - i * 0.14}"`,
        ),
      )
      .join('') +
    blur(7, oval(490, 342, 256, 118, '#0f4a5a', 'opacity=".5"')) +
    group('translate(466 312) rotate(-6) scale(1)', bear, group('translate(14 0) rotate(4)', boy)) +
    scatter(9, 9, q =>
      group(
        `translate(${(q() * W).toFixed()} ${(140 + q() * 300).toFixed()}) rotate(${(q() * 360).toFixed()})`,
        shape(soft('-10,0! 0,-5 12,0! 0,5'), '#ffd24a'),
      ),
    ) +
    // Banks close to us.
    leaves(21, 300, 540, 760, 60, 16, bright) +
    leaves(23, 60, 20, 340, 90, 10, bright) +
    leaves(27, 900, 500, 260, 110, 8, bright) +
    lit(
      noon,
      3.4,
      shape(ribbon(points('1000,70 860,112 720,116 600,76 540,-20'), [58, 46, 38, 28, 18], 30), '#8a5a3a'),
    ) +
    line('M980 80Q850 124 720 122T570 30', '#5a3428', 3, 'opacity=".6"') +
    group('translate(768 98) scale(.86)', panther) +
    leaves(31, 980, 110, 60, 60, 4, bright) +
    leaves(35, 520, -30, 60, 20, 2, bright) +
    butterfly(250, 150) +
    butterfly(690, 420) +
    vignette(0.45, '#06283a')
  )
}

const butterfly = (x: number, y: number) =>
  oval(x + 16, y + 24, 16, 6, '#0f4a5a', 'opacity=".35"') +
  [-1, 1]
    .map(s =>
      group(
        `translate(${x} ${y}) scale(${s} 1) rotate(-16)`,
        shape(soft('0,0 8,-20 26,-22 26,-4 10,2'), '#ffb03a'),
        shape(soft('0,2 14,2 20,14 8,18'), '#ff7a4a'),
        oval(19, -14, 4, 4, '#fff0c0'),
      ),
    )
    .join('') +
  line(`M${x} ${y - 8}V${y + 12}`, '#3a1a2a', 4)
