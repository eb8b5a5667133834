import { type Lamp, lit } from '../actors.ts'
import { surge } from '../elements.ts'
import { limb } from '../folk.ts'
import { type Glow, round } from '../form.ts'
import {
  blur,
  clip,
  dark,
  fog,
  glow,
  group,
  H,
  light,
  line,
  linear,
  many,
  oval,
  pines,
  points,
  poly,
  radial,
  rect,
  ridge,
  shape,
  sky,
  soft,
  vignette,
  W,
} from '../kit.ts'
import { scatter, spark } from '../toon.ts'

const moon: Lamp = { from: [0.6, -0.8], rim: '#fff6d8', shade: '#1a1c48', edge: 1, depth: 0.5 }

/** A bunch of wisteria that hangs from x, y; the flowers grow smaller towards its tip. */
const wisteria = (x: number, y: number, len: number, seed: number, tint: string) =>
  scatter(seed, Math.round(len / 3), (r, i) => {
    const t = (i * 3) / len,
      w = len * 0.15 * Math.sin(Math.PI * Math.min(1, 0.25 + t * 0.78)) + 2,
      s = (1 - t * 0.6) * len * 0.045 + 1.6
    return oval(
      x + (r() - 0.5) * 2 * w,
      y + t * len,
      s * 1.2,
      s,
      [tint, light(tint, 0.35), dark(tint, 0.25), light(tint, 0.6)][i % 4]!,
    )
  })

/** By moonlight, from behind: a boy in a coat of green and black checks swings a dark sword, and a great wave follows its blade. Out of the wooden box on his back look two bright eyes; wisteria hangs above him. */
export default function waterAndBox(): string {
  const black = '#1c2230',
    green = '#3f9a80',
    hair = '#5a2234'
  /** Cloth with the checks of the coat, turned a little. */
  const checked = (d: string, turn: number, x: number, y: number, size = 34) =>
    shape(d, green) +
    clip(
      d,
      group(
        `translate(${x} ${y}) rotate(${turn})`,
        many(15 * 15, i =>
          ((i % 15) + Math.floor(i / 15)) % 2
            ? ''
            : rect(((i % 15) - 7) * size, (Math.floor(i / 15) - 7) * size, size, size, black),
        ),
      ),
    )
  const folds: Glow = { from: 310, sun: '#c8f0d0', shade: '#120f30', lit: 0.5, dim: 1 }
  const coat = soft(
      '-62,-128! -20,-118 20,-118 62,-128! 112,-104 136,-58 132,40 146,190! 0,206 -146,190! -132,40 -136,-58 -112,-104',
    ),
    wide = soft('84,-118! 150,-92 224,-76 262,-84! 276,-30 258,54! 226,60 180,18 112,-12 86,-50'),
    slack = soft('-84,-118! -132,-92 -168,-20 -186,60 -178,140! -130,160 -104,120 -92,20')
  const body =
    lit(
      moon,
      2.6,
      round(folds, 12, checked(slack, 14, -140, 0, 31)) + round(folds, 14, checked(coat, 3, 0, 0)),
    ) + line('M-122-60Q-98 20-118 110M118-70Q100 10 112 90', '#0c0f24', 4, 'opacity=".5"')

  // ---- the box: a door stands ajar, small fingers hold it, and someone looks out ----
  const wood = '#b5824f'
  const gap = 'M-46-62H50V78H-46Z'
  const box =
    blur(9, rect(-92, -92, 196, 206, '#0a0c22', 'opacity=".55"')) +
    lit(
      moon,
      2.4,
      rect(-92, -104, 184, 204, wood, 'rx="5"'),
      shape('M-98-116H98L92-98H-92Z', light(wood, 0.14)),
    ) +
    many(5, i => line(`M${-80 + i * 40} -94V96`, dark(wood, 0.4), 1.4, 'opacity=".5"')) +
    shape(gap, '#120a1e') +
    clip(
      gap,
      oval(2, 20, 50, 56, radial(2, 0, 60, [0, '#4a1f44'], [1, '#1a0c24'])),
      shape(soft('-52,-62! 54,-62! 54,30 40,-20 14,-34 2,-14 -12,-34 -38,-20 -50,30'), '#0c0814'),
      [-20, 24]
        .map(
          x =>
            glow(x, 8, 34, '#ff5a9a', 0.7) +
            shape(soft(`${x - 15},10! ${x},-5 ${x + 15},8! ${x},21`), '#ffe4ee') +
            oval(x, 8, 9.4, 11, '#f0609c') +
            shape(soft(`${x},-2! ${x + 2.8},8 ${x},18! ${x - 2.8},8`), '#3a0c2a') +
            oval(x - 3, 4, 2.4, 2.8, '#ffffff'),
        )
        .join(''),
      // A piece of bamboo between the teeth.
      rect(-26, 42, 56, 17, linear(0, 42, 0, 59, [0, '#c8e08a'], [0.5, '#8ab84a'], [1, '#4a7a34']), 'rx="4"'),
      line('M-8 42V59M14 42V59', '#4a7a34', 2.4),
      line('M-26 50H-60M30 50H60', '#d8405a', 5),
    ) +
    lit(moon, 2, shape('M50-62L84-74V92L50 78Z', light(wood, 0.1))) +
    line('M60-64V80M72-68V86', dark(wood, 0.4), 1.4, 'opacity=".5"') +
    many(3, i => limb(`${56 + i * 0.5},${12 + i * 10} 47,${11 + i * 10}`, [8, 7], '#f4c8a8')) +
    shape(
      poly([
        [-92, -104],
        [-70, -104],
        [-92, -80],
      ]) +
        poly([
          [92, 100],
          [70, 100],
          [92, 76],
        ]) +
        poly([
          [-92, 100],
          [-70, 100],
          [-92, 76],
        ]) +
        poly([
          [92, -104],
          [70, -104],
          [92, -80],
        ]),
      '#4a4458',
    )

  const skin = '#f0bc94',
    earring = (x: number) =>
      line(`M${x} 6V14`, '#c8a050', 1.8) +
      lit(moon, 0.8, rect(x - 7, 14, 14, 32, '#fffaf0', 'rx="1.5"')) +
      oval(x, 24, 4.6, 4.6, '#e03a3a') +
      line(`M${x - 5} 42L${x - 3} 33M${x} 42V32M${x + 5} 42L${x + 3} 33`, '#2a2438', 1.6)
  const head =
    lit(
      moon,
      2,
      shape(soft('-20,28! 20,28! 26,74 -26,74'), dark(skin, 0.2)),
      oval(-52, -2, 8, 13, skin),
      oval(52, -2, 8, 13, skin),
    ) +
    lit(
      moon,
      2.6,
      shape(
        soft(
          '-54,8! -62,-20 -74,-44! -56,-48 -52,-78! -34,-68 -16,-94! -4,-72 18,-92! 26,-68 50,-80! 50,-52 74,-50! 60,-22 56,8! 46,18 42,36! 28,28 20,46! 4,32 -12,48! -20,30 -38,38! -42,18',
        ),
        linear(-50, 40, 50, -70, [0, '#2a1428'], [0.6, hair], [1, '#a83a3f']),
      ),
    ) +
    line(
      'M-8-66Q-20-30-8 22M16-64Q20-30 14 24M-34-50Q-42-20-30 20M38-46Q40-16 32 18',
      dark(hair, 0.5),
      2.6,
      'opacity=".6"',
    ) +
    earring(-53) +
    earring(53)

  // ---- the sword: dark steel along the wave ----
  const sword = group(
    'translate(628 262) rotate(-33)',
    shape(
      'M22-5H228Q246-4 262-16Q250 8 226 7H22Z',
      linear(0, -6, 0, 8, [0, '#8a98b8'], [0.45, '#2c3048'], [1, '#12142a']),
    ),
    line('M24 2Q140-2 250-8', '#dcefff', 1.6, 'opacity=".8"'),
    lit(moon, 1.4, oval(16, 0, 7, 18, '#4a4a5a'), rect(-58, -7, 70, 14, '#20222f', 'rx="5"')),
    many(6, i => shape(`M${-52 + i * 10} 0l4-5 4 5-4 5Z`, '#c8d0dc')),
  )
  const fist = (x: number, y: number) =>
    lit(
      moon,
      1.6,
      shape(
        soft(
          `${x - 24},${y + 2} ${x - 8},${y - 15} ${x + 10},${y - 18} ${x + 19},${y - 6} ${x + 12},${y + 12} ${x - 8},${y + 20}`,
        ),
        skin,
      ),
    ) +
    line(
      `M${x - 2} ${y - 16}L${x + 4} ${y - 3}M${x + 7} ${y - 17}L${x + 12} ${y - 5}M${x - 11} ${y - 13}L${x - 5} ${y}`,
      dark(skin, 0.4),
      1.8,
      'opacity=".6"',
    )

  return (
    sky([0, '#3a3a86'], [0.45, '#8a78b8'], [0.8, '#e8bcc0'], [1, '#f4d8c0']) +
    glow(610, 150, 330, '#fff0d0', 0.7) +
    oval(610, 150, 92, 92, '#fff4dc') +
    oval(588, 132, 16, 12, '#f0dcc4', 'opacity=".8"') +
    oval(640, 180, 22, 15, '#f0dcc4', 'opacity=".7"') +
    ridge(8, 400, 90, '#7a6ab0', '#c8a8c8') +
    pines(4, 450, 120, 26, '#5a5298') +
    fog(440, 90, '#f0d0d8', 0.5) +
    pines(9, 530, 150, 17, '#38366e') +
    surge(
      points('-60,470 130,520 360,520 590,470 770,380 868,250 850,120 760,62 690,96'),
      [30, 90, 150, 170, 190, 200, 150, 90, 10],
      {
        color: '#2468b0',
        seed: 9,
        side: -1,
        claws: 30,
        streaks: 34,
      },
    ) +
    scatter(12, 46, r => {
      const s = 1.2 + r() ** 3 * 3
      return oval(660 + r() * 210, 70 + r() * 240, s, s, '#ffffff', 'opacity=".85"')
    }) +
    group('translate(372 348)', round(folds, 12, checked(wide, -12, 170, -20, 31))) +
    sword +
    fist(600, 280) +
    fist(624, 264) +
    group(
      'translate(372 348)',
      body,
      line('M-66-112L-84 0M66-112L84 0', '#7a4a38', 13),
      group('translate(0 66)', box),
    ) +
    group('translate(372 190) rotate(5)', head) +
    // The bough of flowers above.
    lit(moon, 2, limb('-20,16 120,34 300,10 420,-10', [26, 18, 12, 6], '#3a2a4a')) +
    many(13, i =>
      wisteria(
        8 + i * 27 + (i % 3) * 5,
        16 + (i % 4) * 6,
        [150, 100, 180, 120, 210, 90, 140, 70, 110, 60, 84, 50, 66][i]!,
        i + 2,
        i % 3 ? '#9a62d8' : '#7a4ac0',
      ),
    ) +
    wisteria(900, -20, 110, 31, '#8a52cc') +
    wisteria(930, -20, 170, 33, '#9a62d8') +
    scatter(20, 30, r =>
      group(
        `translate(${(r() * W).toFixed()} ${(r() * H).toFixed()}) rotate(${(r() * 180).toFixed()})`,
        oval(0, 0, 5, 2.6, '#c8a0f0', 'opacity=".9"'),
      ),
    ) +
    spark(836, 116, 26) +
    vignette(0.45, '#141038')
  )
}
