import { pinch } from '../bodies.ts'
import { limb } from '../folk.ts'
import { type Glow, haze, round } from '../form.ts'
import {
  blur,
  clip,
  dice,
  glow,
  group,
  H,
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

const lamp: Glow = { from: 215, sun: '#ffe8a8', shade: '#2a1024', lit: 0.8, dim: 0.9 },
  wood = '#6a3a2a'

/** An old man catches a fly with chopsticks; behind him evening light throws the shadow of a boy with a headband on the paper door: he stands on one leg, his arms raised like the wings of a crane. */
export default function flyBetweenChopsticks(): string {
  const r = dice(1984)

  // ---- paper doors with the evening sun behind them ----
  const bars = [-10, 118, 246, 374, 502, 630, 758, 886],
    paper =
      rect(
        0,
        0,
        W,
        H,
        radial(390, 190, 620, [0, '#fff0bc'], [0.35, '#ffd07a'], [0.75, '#e88a44'], [1, '#a84a38']),
      ) +
      many(40, () => {
        const [x, y] = [r() * W, r() * 420]
        return line(
          `M${x} ${y}q${r() * 30 - 15} ${r() * 20 - 10} ${r() * 60 - 30} ${r() * 16 - 8}`,
          '#fff8dc',
          1.6,
          'opacity=".35"',
        )
      })

  // ---- the crane: a shadow made of limbs ----
  const ink = '#5a2418',
    crane =
      // Standing leg in wide trousers, the other knee drawn up, its foot hanging.
      shape(soft('-30,6! -34,60 -44,120 -48,168! 6,168! 8,110 18,60 20,6!'), ink) +
      shape(soft('-34,160! -6,160! 0,182 24,190 22,197! -36,197! -38,178'), ink) +
      shape(soft('-14,-6! 30,-14! 74,2 92,24 84,52! 84,92! 50,88! 44,50 16,46 -16,40'), ink) +
      shape(soft('54,84! 78,86! 80,104 90,130 84,138! 62,120 54,104'), ink) +
      // Jacket with its skirt, belt ends.
      shape(soft('-30,-128! 14,-128! 34,-112 30,-60 34,18! -10,24 -38,18! -34,-60 -48,-108'), ink) +
      shape(soft('-10,-14! 2,-14! 10,44! -4,46!') + soft('-16,-14! -4,-14! -20,40! -34,36!'), ink) +
      // Wide sleeves, wrists bent, hands that droop like wing tips.
      [-1, 1]
        .map(s =>
          group(
            `translate(-8 0) scale(${s} 1)`,
            shape(ribbon(points('14,-108 70,-122 120,-146 148,-182'), [44, 48, 44, 32], 18), ink),
            shape(ribbon(points('142,-174 156,-206 176,-212 190,-190'), [17, 15, 17, 8], 14, true), ink),
            shape(soft('164,-216 184,-214 200,-188 198,-170 184,-184 178,-172 170,-194'), ink),
          ),
        )
        .join('') +
      shape(soft('-20,-150! 4,-150! 8,-118! -24,-118!'), ink) +
      shape(soft('-8,-212 14,-206 22,-184 16,-160 2,-144 -8,-142 -18,-144 -32,-160 -38,-184 -30,-206'), ink) +
      // Headband with flying ends.
      shape(soft('-40,-192! 24,-192! 24,-178! -40,-178!'), ink) +
      shape(soft('18,-192! 44,-204 62,-196 84,-208! 82,-194 60,-184 42,-190 20,-180!'), ink) +
      shape(soft('18,-186! 40,-176 54,-182 72,-168! 52,-166 36,-166 18,-178!'), ink)
  const shadow = group(
    'translate(314 254) scale(.94)',
    blur(7, group('translate(10 4)', `<g opacity=".35">${crane}</g>`)),
    blur(1.6, `<g opacity=".86">${crane}</g>`),
  )
  const lattice =
    bars.map(x => rect(x, -10, 9, 450, linear(x, 0, x + 9, 0, [0, '#2a1218'], [1, '#6a3428']))).join('') +
    many(5, i =>
      rect(0, 26 + i * 94, W, 7, linear(0, 26 + i * 94, 0, 33 + i * 94, [0, '#6a3428'], [1, '#2a1218'])),
    ) +
    rect(494, -10, 26, 450, linear(494, 0, 520, 0, [0, '#3a1a1c'], [0.5, '#7a4030'], [1, '#2a1218']))

  // ---- table, bonsai, bowl ----
  const top = 430,
    table =
      rect(0, top, W, H, linear(0, top, 0, H, [0, '#a85a34'], [0.12, wood], [1, '#2a1420'])) +
      many(16, i =>
        line(
          `M${-40 + r() * 300} ${top + 12 + i * 7}q${200 + r() * 200} ${r() * 8 - 4} ${400 + r() * 500} ${r() * 6 - 3}`,
          i % 2 ? '#d88a50' : '#2a1018',
          1.8,
          'opacity=".3"',
        ),
      ) +
      rect(0, top, W, 3, '#ffd890', 'opacity=".8"') +
      haze(390, top + 30, 330, 36, '#ffc468', 0.45)
  const pad = (x: number, y: number, w: number, h: number) =>
    round(
      lamp,
      9,
      many(34, () => {
        const [a, b] = [r() * 2 - 1, r()],
          s = 9 + r() * 9
        return oval(x + a * w, y - b * h * Math.sqrt(1 - a * a * 0.8), s * 1.3, s, '#3a7a3c')
      }),
    ) +
    many(60, () => {
      const [a, b] = [r() * 2 - 1, r()],
        [px, py] = [x + a * w * 1.1, y + 6 - b * (h + 10) * Math.sqrt(1 - a * a * 0.8)]
      return line(`M${px} ${py}l-4-7M${px} ${py}l4-7`, b > 0.45 ? '#a4cc54' : '#1c4a34', 2, 'opacity=".8"')
    })
  const bonsai = group(
    'translate(148 452)',
    blur(4, oval(24, 22, 110, 9, '#14080f', 'opacity=".7"')),
    round(
      lamp,
      6,
      shape(ribbon(points('6,-14 -16,-50 18,-92 -8,-134 10,-176'), [40, 28, 23, 17, 8], 26), '#7a4630'),
      shape(ribbon(points('6,-78 48,-98 70,-116'), [17, 11, 6], 12), '#7a4630'),
      shape(ribbon(points('-2,-116 -40,-128 -58,-146'), [13, 9, 5], 12), '#7a4630'),
      shape(ribbon(points('-20,-8 0,-22 34,-6'), [8, 20, 6], 12), '#7a4630'),
    ),
    line('M-4-40q10-14 6-30M10-60q8-12 4-30M-4-110q8-10 6-30', '#3a1a18', 2.6, 'opacity=".6"'),
    pad(80, -118, 52, 34),
    pad(-56, -146, 48, 32),
    pad(10, -186, 56, 40),
    round(lamp, 6, shape(soft('-78,-14! 84,-14! 72,18! -66,18!'), '#3a6a8a')),
    rect(-84, -18, 174, 9, '#5a8ab0', 'rx="4"'),
    shape(soft('-72,-16! -30,-26 10,-24 50,-27 78,-16!'), '#4a6a34'),
    rect(-58, 18, 18, 7, '#1c3a54') + rect(46, 18, 18, 7, '#1c3a54'),
  )

  const china = soft('-70,-8! 70,-8! 62,18 36,36 26,44! -26,44! -36,36 -62,18')
  const bowl = group(
    'translate(560 462)',
    blur(4, oval(20, 40, 84, 9, '#14080f', 'opacity=".7"')),
    round(lamp, 7, shape(soft('-62,-4! -50,-22 -24,-28 -6,-36 20,-34 40,-24 62,-4!'), '#fff6e4')),
    many(26, i =>
      line(
        `M${-46 + ((i * 29) % 92)} ${-9 - ((i * 13) % 17) * (1 - Math.abs(((i * 29) % 92) - 46) / 60)}l5 ${(i % 3) * 2 - 2}`,
        '#d8b48c',
        2.4,
        'opacity=".7"',
      ),
    ),
    round(lamp, 9, shape(china, '#eef2f4')),
    clip(
      china,
      line('M-80 4Q0 18 80 4M-80 22Q0 36 80 22', '#2f5a9a', 4),
      many(9, i => line(`M${-80 + i * 20} 12l10 11l10-11`, '#2f5a9a', 2.6)),
    ),
    line('M-69-8H69', '#ffffff', 3),
  )

  // ---- the fly, held by one wing ----
  const fly = group(
    'translate(584 266) rotate(-24) scale(1.16)',
    glow(0, 0, 110, '#fff8d0', 0.85),
    line('M-10 10l-12 16M0 12l-2 18M10 10l10 15M-12-2l-18 2', '#1c1424', 2.6),
    shape(
      soft('4,-6! 30,-44 62,-48 66,-30 40,-10') + soft('0,-6! -14,-48 -42,-58 -52,-42 -28,-14'),
      '#ffffff',
      'opacity=".8"',
    ),
    line('M6-8L56-42M8-10L50-28M0-8L-42-50M-4-10L-44-38', '#6a7a9a', 1.6),
    round(lamp, 4, oval(10, 3, 23, 15, '#2c3a4a')),
    line('M4-10V15M14-11V16M23-8V13', '#0e1420', 2.4),
    round(lamp, 3, oval(-19, 1, 12, 12, '#3a4454')),
    oval(-25, -4, 6.4, 7.6, '#d83a34') + oval(-15, -7, 5.6, 6, '#d83a34') + oval(-27, -7, 2, 2, '#ffffff'),
  )

  // ---- hand and sticks; drawn pointing to the right, then mirrored ----
  const stick = (at: string) =>
    round(lamp, 2, shape(ribbon(points(at), [11, 9, 5.5], 10), '#c83a2c')) +
    line(
      `M${at.split(' ')[0]!.replace(',', ' ')}L${at.split(' ')[1]!.replace(',', ' ')}`,
      '#ffd060',
      2.4,
      'opacity=".8"',
    )
  const handful = group(
    'translate(830 246) rotate(-6) scale(-1.16 1.16)',
    round(lamp, 14, limb('-160,170 -90,90 -34,22', [150, 124, 92], '#4a6078')),
    line('M-120 60Q-80 70-60 110M-150 100Q-110 110-96 150', '#22304a', 4, 'opacity=".6"'),
    round(lamp, 6, shape(ribbon(points('-46,36 -18,8'), [104, 92], 8), '#3c5068')),
    round(lamp, 7, limb('-30,16 4,0', [44, 40], '#d89a6c')),
    stick('-30,-62 90,-18 205,2'),
    pinch(lamp, '#d89a6c', { between: stick('10,44 106,14 206,8') }),
    line('M8-8q14-6 24-2M6 2q14-4 22 0M18-14q10-6 20-6', '#8a4a3c', 2, 'opacity=".5"'),
  )
  return (
    paper +
    shadow +
    lattice +
    table +
    bonsai +
    bowl +
    fly +
    handful +
    glow(390, 150, 420, '#fff2c0', 0.22) +
    rect(0, 0, W, H, linear(620, 0, W, 0, [0, '#1c0818', 0], [1, '#1c0818', 0.35])) +
    vignette(0.45, '#1c0814')
  )
}
