import { blaze } from '../elements.ts'
import { type Glow, haze, round } from '../form.ts'
import {
  blur,
  clip,
  dark,
  dice,
  glow,
  group,
  light,
  line,
  linear,
  many,
  mix,
  oval,
  type Pt,
  points,
  rect,
  ribbon,
  shape,
  soft,
  vignette,
} from '../kit.ts'
import { both } from '../props.ts'
import { rough } from '../surface.ts'
import { snow } from '../toon.ts'

/** A throne forged of hundreds of blades in a snowed-in hall: on its seat a small black dragon spreads its wings and spits fire at the white wolf that has come to take the place. */
export default function whoeverSitsThere(): string {
  const r = dice(7),
    moon: Glow = { from: 268, sun: '#dcecff', shade: '#0a1024', lit: 0.7, dim: 0.9 },
    fire: Glow = { from: 200, sun: '#ffb860', shade: '#0c0818', lit: 0.75, dim: 0.9 }
  // ---- a sword: point up, its hilt below 0, 0; both halves of the blade lit differently ----
  const sword = (x: number, y: number, len: number, a: number, w: number, tone: string, hilt = false) => {
    const end = hilt ? len : len - w * 2.2
    return group(
      `translate(${x.toFixed(1)} ${y.toFixed(1)}) rotate(${a.toFixed(1)})`,
      shape(
        `M${-w / 2} 0V${-end}${hilt ? 'H0' : `L0 ${-len}`}V0Z`,
        linear(
          0,
          0,
          0,
          -len,
          [0, mix(tone, '#ff9a4a', 0.4)],
          [0.4, light(tone, 0.1)],
          [1, mix(tone, '#e8f2ff', 0.45)],
        ),
      ),
      shape(
        `M${w / 2} 0V${-end}${hilt ? 'H0' : `L0 ${-len}`}V0Z`,
        linear(0, 0, 0, -len, [0, mix(tone, '#a83a1c', 0.35)], [0.4, dark(tone, 0.4)], [1, dark(tone, 0.15)]),
      ),
      hilt
        ? round(
            moon,
            2,
            shape(
              `M${-w * 1.9} ${-len - 7}Q0 ${-len - 1} ${w * 1.9} ${-len - 7}V${-len}Q0 ${-len + 5} ${-w * 1.9} ${-len}Z`,
              '#8a7a6a',
            ),
            rect(-w * 0.24, -len - 32, w * 0.48, 26, '#4a3434'),
            oval(0, -len - 36, w * 0.42, w * 0.42, '#b89a6a'),
          )
        : '',
    )
  }
  const fan = (
    count: number,
    spread: number,
    from: number,
    to: number,
    w: number,
    tone: string,
    y: number,
    hilts = 0,
  ) =>
    Array.from({ length: count }, (_, i) => {
      const t = (i / (count - 1)) * 2 - 1 + (r() - 0.5) * 0.06,
        len = from + (to - from) * (1 - Math.abs(t) ** 1.6) * (0.82 + r() * 0.24)
      return {
        t,
        len,
        art: sword(
          t * 86,
          y + Math.abs(t) * 16,
          len,
          t * spread + (r() - 0.5) * 5,
          w * (0.85 + r() * 0.3),
          tone,
          r() < hilts,
        ),
      }
    })
      .sort((a, b) => b.len - a.len)
      .map(s => s.art)
      .join('')
  const bars = (side: number) =>
    many(7, i => {
      const y = 40 + i * 13
      return group(
        `translate(${side * (104 + i * 4)} ${y}) scale(${side} 1)`,
        shape(
          `M-22-7L66 ${-14 + i * 2}L86 ${-8 + i * 2}L66 ${-2 + i * 2}L-22 7Z`,
          linear(-20, 0, 80, 0, [0, '#4a5068'], [0.5, '#5a6680'], [1, '#a8b8d0']),
        ),
        line(`M-22 0L84 ${-8 + i * 2}`, '#1c2238', 1.6),
      )
    })
  const throne = group(
    'translate(560 344)',
    blur(14, oval(0, 170, 300, 30, '#04060e', 'opacity=".8"')),
    fan(25, 62, 190, 352, 13, '#39435e', 20, 0.3),
    fan(21, 50, 150, 300, 15, '#4c5876', 24, 0.25),
    fan(15, 36, 110, 226, 16, '#5e6c8a', 30),
    // The foot: blades driven downwards; armrests and seat of bent and melted steel.
    many(22, i => {
      const t = ((i * 9) % 22) / 10.5 - 1
      return sword(t * 128, 66, 96 + r() * 34, 180 - t * 34, 19, i % 2 ? '#4c5876' : '#38425e')
    }),
    bars(-1),
    bars(1),
    round(fire, 5, shape(soft('-112,46! 112,46! 124,74 118,88 -118,88 -124,74'), '#59607a')),
  )

  // ---- the dragon, seen from the front, head turned to the wolf ----
  const hide = '#2c2030'
  const wing = (s: number) => {
    const tips: Pt[] = points('-176,-128 -186,-66 -160,-14 -110,20'),
      wrist: Pt = [-84, -146],
      bones = tips.map(t => [wrist, t] as const)
    const skin = soft(
      '-14,-30! -60,-88 -84,-146! -128,-150 -176,-128! -166,-100 -186,-66! -160,-48 -160,-14! -132,-8 -110,20! -70,10 -30,20!',
    )
    return group(
      `scale(${s} 1)`,
      shape(skin, linear(-40, -140, -120, 30, [0, '#c8382c'], [0.5, '#8a1c28'], [1, '#4a1024'])),
      clip(
        skin,
        many(7, i =>
          line(
            `M-84-146Q${-90 - i * 12} -60 ${-180 + i * 20} ${-80 + i * 18}`,
            '#ff7a4a',
            1,
            'opacity=".35"',
          ),
        ),
      ),
      round(
        fire,
        2,
        shape(ribbon(points('-10,-24 -56,-84 -84,-146'), [18, 12, 8], 12, true), hide),
        ...bones.map(([a, b]) =>
          shape(ribbon([a, [(a[0] + b[0]) / 2 - 6, (a[1] + b[1]) / 2 - 4], b], [7, 5, 2], 10), hide),
        ),
        shape('M-88-140L-94-172L-78-148Z', '#e8d0a8'),
      ),
    )
  }
  const scales = (pts: Pt[], size: number) =>
    pts
      .map(([x, y]) =>
        shape(`M${x - size} ${y}L${x - size * 0.2} ${y - size * 1.7}L${x + size} ${y}Z`, '#8a2a2c'),
      )
      .join('')
  const head = round(
    fire,
    4,
    shape('M14-14L54-42L40-14ZM18-4L62-18L40 4Z', '#e8d0a8'),
    shape(soft('-8,8! -40,20 -54,20 -60,26 -40,34 -10,30 14,16!'), hide),
    shape(soft('26,-16 4,-24 -16,-16 -36,-8 -58,-6 -66,2 -60,10! -30,10 0,14 22,16 32,0'), hide),
  )
  const dragon = group(
    'translate(556 330) scale(1.12)',
    wing(-1),
    wing(1),
    round(
      fire,
      4,
      shape(ribbon(points('30,40 90,62 124,44 150,70 146,118 120,140'), [40, 26, 19, 14, 9, 3], 30), hide),
    ),
    shape('M122 134L104 156L130 160L136 140Z', '#8a2a2c'),
    round(
      fire,
      7,
      shape(both('0,-50 24,-42 40,-10 46,30 40,56! 0,62'), hide),
      shape(ribbon(points('2,-16 14,-66 -8,-108 -46,-112'), [56, 36, 28, 26], 22, true), hide),
    ),
    // Belly plates, claws round the edge of the seat.
    many(7, i =>
      line(
        `M${-18 + i} ${-30 + i * 12}Q0 ${-24 + i * 12} ${18 - i} ${-30 + i * 12}`,
        '#c8543a',
        4,
        'opacity=".75"',
      ),
    ),
    many(2, i =>
      group(
        `scale(${i ? -1 : 1} 1)`,
        round(fire, 4, shape(ribbon(points('-34,10 -56,30 -44,60'), [28, 22, 18], 12, true), hide)),
        many(3, k =>
          shape(
            soft(`${-56 + k * 12},56! ${-48 + k * 12},54! ${-50 + k * 12},70 ${-57 + k * 12},74!`),
            '#e8d0a8',
          ),
        ),
      ),
    ),
    scales(points('26,-40 27,-62 20,-84 6,-104 -12,-122 -30,-126'), 6),
    group(
      'translate(-52 -110) rotate(-14) scale(.98)',
      head,
      oval(-8, -6, 7, 5.4, '#ffc83a'),
      oval(-9, -6, 2, 5, '#180c10'),
      line('M-20-12L4-16', '#180c10', 4),
      oval(-56, -1, 2.4, 1.6, '#180c10'),
      many(5, i => shape(`M${-54 + i * 10} 9l3 7l3-7Z`, '#fff0d8')),
    ),
  )
  const breath = blaze(points('432,216 400,224 366,226 330,222'), [8, 28, 40, 34], {
    seed: 3,
    lick: 24,
    count: 5,
  })

  // ---- the white wolf: eyes like embers, teeth bared ----
  const coat = '#dbe5f2',
    cold: Glow = { from: 330, sun: '#ffc890', shade: '#22305a', lit: 0.62, dim: 0.8 }
  const wolf = group(
    'translate(196 356) scale(1.22)',
    // Shoulders and ruff.
    round(
      cold,
      12,
      shape(
        soft(
          '-210,200! -200,96 -160,40 -120,6 -86,-30! -40,-20 -6,30! 14,62! 2,62! 26,92! 8,90! 30,124! 8,118! 24,160! 0,148! 4,200!',
        ),
        coat,
      ),
    ),
    many(16, i =>
      line(
        `M${-150 + (i % 8) * 20} ${50 + Math.floor(i / 8) * 56 + (i % 3) * 12}q4 22-6 38`,
        '#8aa0c4',
        2.6,
        'opacity=".55"',
      ),
    ),
    // Far ear, lower jaw, tongue.
    round(cold, 4, shape(soft('-34,-56! -26,-112 -8,-138! 10,-100 12,-52!'), '#a8b8d0')),
    round(cold, 4, shape(soft('10,34! 50,44 92,50 104,56 94,66 54,70 16,64 -6,52!'), coat)),
    shape(soft('14,30! 60,30 112,22! 100,52 56,50 20,52!'), '#5a1428'),
    shape(soft('24,44 60,42 92,46 84,52 50,54'), '#e8707a'),
    many(5, i => shape(`M${40 + i * 13} ${52 + i * 0.6}l${i === 3 ? '4-17 5 17' : '4-9 4 9'}Z`, '#fffdf4')),
    round(
      cold,
      10,
      shape(
        soft(
          '-62,-50 -30,-62 6,-54 30,-34! 66,-24 108,-16 128,-8 132,6 122,18 104,26! 70,28 40,30 24,40! 4,62 -10,58! -14,78! -30,62! -42,84! -56,58! -76,70! -84,40 -86,0',
        ),
        light(coat, 0.3),
      ),
    ),
    many(6, i => shape(`M${46 + i * 12} ${27 - i * 0.8}l${i === 4 ? '4 19 5-20' : '4 10 4-10'}Z`, '#fffdf4')),
    round(cold, 5, shape(soft('-78,-34! -92,-100 -76,-146! -40,-104 -22,-52!'), coat)),
    shape(soft('-68,-50! -78,-98 -70,-122! -48,-92 -38,-58!'), '#8a90b0'),
    shape(soft('110,-18 126,-16 134,-4 124,4 112,-4'), '#181828'),
    line('M44-16Q56-8 72-14M60-20Q74-12 88-18', '#8aa0c4', 3),
    shape(soft('0,-26! 18,-30 32,-20! 18,-12 6,-14'), '#181828'),
    oval(18, -21, 7, 6, '#ff4a2c') +
      oval(19, -21, 2.6, 4.4, '#20080c') +
      oval(16, -23.6, 1.8, 1.6, '#ffffff'),
    line('M-8-36Q14-42 38-22', '#8aa0c4', 6),
  )
  // A raven on a hilt, with an eye too many.
  const raven = group(
    'translate(352 150) scale(1.1)',
    round(
      moon,
      4,
      shape(
        soft(
          '34,-34! 22,-36 14,-48 0,-50 -12,-40 -22,-14 -50,22 -66,44! -40,36 -18,22 4,12 14,-8 18,-26 24,-30!',
        ),
        '#1c2036',
      ),
    ),
    line('M-14-12Q-26 8-44 22M-4-8Q-16 12-30 24', '#5a6a94', 2),
    oval(7, -39, 2.8, 2.8, '#e8f0ff') + oval(12, -45, 2.2, 2.4, '#ff5a3a'),
    line('M-6 14V26M4 10V26', '#1c2036', 3),
  )
  const arch = both('0,-40 60,-10 120,60 136,150! 136,420! 0,420!')
  const pillar = (x: number, w: number, c: string) =>
    rect(
      x - w / 2,
      -10,
      w,
      470,
      linear(x - w / 2, 0, x + w / 2, 0, [0, dark(c, 0.3)], [0.5, c], [1, dark(c, 0.5)]),
    ) + rect(x - w * 0.64, 420, w * 1.28, 40, dark(c, 0.2))
  return (
    rough(
      { grain: [90, 60], height: 0.35, seed: 3 },
      rect(0, 0, 960, 540, linear(0, 0, 0, 540, [0, '#2a3450'], [0.8, '#1a2238'], [1, '#10152a'])),
    ) +
    group(
      'translate(560 -20)',
      shape(arch, linear(0, 0, 0, 420, [0, '#8ab4e8'], [0.5, '#d4e6fa'], [1, '#8a9cc0'])),
      line('M0-40V420M-70-6V420M70-6V420M-136 120H136M-136 260H136', '#26304c', 8),
      line(arch, '#3c4868', 14),
    ) +
    glow(560, 130, 420, '#b8d4ff', 0.55) +
    pillar(300, 74, '#3a4664') +
    pillar(826, 74, '#3a4664') +
    pillar(80, 110, '#2c3652') +
    pillar(980, 110, '#2c3652') +
    shape('M0 440Q300 424 560 436T960 432V540H0Z', linear(0, 430, 0, 540, [0, '#a8bcd8'], [1, '#4a5a80'])) +
    haze(560, 470, 420, 40, '#ffffff', 0.3) +
    throne +
    glow(420, 260, 300, '#ff7a2c', 0.6) +
    dragon +
    glow(360, 244, 170, '#ff8a2c', 0.7) +
    breath +
    raven +
    wolf +
    snow(5, 110, 0.85) +
    vignette(0.5, '#060818')
  )
}
