import { type Glow, haze, round } from '../form.ts'
import { tresses } from '../hair.ts'
import {
  blur,
  clip,
  dark,
  glow,
  group,
  line,
  linear,
  many,
  mix,
  oval,
  person,
  points,
  poses,
  rect,
  ribbon,
  rush,
  shape,
  soft,
  vignette,
} from '../kit.ts'
import { furry } from '../surface.ts'

const cold: Glow = { from: 262, sun: '#ffffff', shade: '#3a3468', lit: 0.6, dim: 0.75 },
  skin = '#f2c8ae',
  red = '#e0243c'

/** The steel doors of a lift slide apart: between them a silver-haired woman in dark glasses, fur and scarlet lips. Before them two hands in a blue jumper hold out her coffee, four cups at once. */
export default function herFloor(): string {
  const [left, right] = [258, 702] // edges of the doors

  // ---- inside the lift: white light, mirrors, a brass rail ----
  const cabin =
    rect(240, 0, 480, 540, linear(0, 0, 0, 540, [0, '#ffffff'], [0.3, '#dfe6f6'], [1, '#8f9cc4'])) +
    many(5, i => line(`M${250 + i * 115} 0V540`, '#a4b0d0', 3)) +
    many(4, i => rect(270 + i * 115, 10, 70, 10, '#ffffff')) +
    haze(480, 0, 320, 120, '#ffffff', 1) +
    line('M240 372H720', '#b88a4a', 12) +
    line('M240 369H720', '#ffeab8', 3)

  // ---- her head; the eyes lie at y = 0 ----
  const head =
    // Hair behind the neck and ears.
    round(cold, 8, shape(soft('-62,-70 0,-126 66,-84 92,-20 84,50 62,84 -60,80 -86,40 -90,-20'), '#c8cede')) +
    round(
      cold,
      8,
      shape(soft('-27,70! 27,70! 29,140 60,196! -60,196! -29,140'), mix(skin, '#7a3a58', 0.24)),
    ) +
    round(
      cold,
      12,
      shape(
        soft('0,-96 50,-80 70,-30 68,14 58,56 34,92 12,110 -12,110 -34,92 -58,56 -68,14 -70,-30 -50,-80'),
        skin,
      ),
    ) +
    // Cheekbones and the shade below them.
    blur(
      5,
      shape(soft('-62,34 -36,46 -24,74 -38,82 -56,58'), '#c87a80', 'opacity=".5"') +
        shape(soft('62,34 36,46 24,74 38,82 56,58'), '#c87a80', 'opacity=".5"'),
    ) +
    shape(soft('-3,20! 4,34 12,47 4,54 -10,50! -2,44'), '#b8687a', 'opacity=".55"') +
    line('M-11 49Q-6 55 0 53Q7 56 12 48', '#8a3a58', 2.4) +
    // Lips that say nothing.
    shape(soft('-25,76! -9,68 0,71 9,68 25,76! 9,77 0,78 -9,77'), dark(red, 0.12)) +
    shape(soft('-25,76! 0,77 25,76! 13,87 0,90 -13,87'), red) +
    line('M-27 75Q-8 79 0 77Q8 79 27 75', '#6a1030', 2) +
    oval(-4, 83, 7, 2, '#ffc0c4', 'opacity=".8"') +
    line('M-33 66Q-38 76-33 86M33 66Q38 76 33 86', '#a85a6a', 1.6, 'opacity=".6"') +
    line('M-62-33Q-38-48-12-36M62-33Q38-48 12-36', '#8a8498', 5) +
    // Dark glasses; the lobby and somebody who runs away lie in them.
    many(2, i => {
      const lens = soft('6,-20! 34,-27 66,-24 76,-14! 72,10 52,27 28,25 10,10')
      return group(
        `scale(${i ? 1 : -1} 1)`,
        shape(lens, linear(0, -26, 0, 28, [0, '#120c20'], [0.6, '#2c2448'], [1, '#6a5c94'])),
        clip(
          lens,
          shape(i ? 'M18 30L32-30H46L34 30Z' : 'M52 30L62-30H72L64 30Z', '#ffffff', 'opacity=".34"'),
          shape(i ? 'M40 30L53-30H57L46 30Z' : 'M40 30L50-30H54L46 30Z', '#ffffff', 'opacity=".22"'),
        ),
        line(lens, '#0c0816', 4),
      )
    }) +
    line('M-8-14Q0-20 8-14', '#0c0816', 5) +
    many(2, i => round(cold, 2, oval(i ? 78 : -78, 50, 7, 8, '#fffaf0'))) +
    // The famous white wave: from a parting over the brow and back past the ears.
    tresses(
      '#eceff8',
      [
        '-34,-92 -66,-92 -84,-50 -84,10 -70,52',
        '-32,-94 -58,-84 -74,-46 -76,6 -66,40',
        '-30,-96 -46,-78 -62,-52 -70,-24 -72,-2',
      ],
      { count: 26, width: 12, deep: '#6a7098', sun: '#ffffff', seed: 4, stray: 2 },
    ) +
    tresses(
      '#f2f4fc',
      [
        '-36,-88 -2,-138 62,-130 98,-60 84,46',
        '-34,-90 -2,-130 58,-116 91,-50 80,30',
        '-34,-90 -2,-124 50,-104 82,-50 78,10',
        '-34,-88 -12,-106 26,-84 64,-58 76,-20',
        '-34,-86 -22,-84 4,-62 44,-56 72,-34',
      ],
      { count: 64, width: 13, deep: '#6a7098', sun: '#ffffff', seed: 9, stray: 2, sheen: 0.34 },
    )

  // ---- fur collar over a black coat ----
  const coat =
    round(
      cold,
      16,
      shape(soft('-250,400! -236,250 -190,190 -90,150 90,150 190,190 236,250 250,400!'), '#2a2440'),
    ) +
    shape('M-40 150L0 300L40 150Z', '#fff6f0') +
    line('M-24 166Q0 214 24 166M-20 176Q0 236 20 176', '#e8c060', 3) +
    furry(
      { length: 15, seed: 3, height: 0.9 },
      round(
        cold,
        16,
        shape(
          soft('-46,84 -24,130 -26,190 -10,300 -24,400! -130,400! -150,300 -188,226 -166,146 -104,94'),
          '#d4d0e0',
        ),
        shape(soft('46,84 24,130 26,190 10,300 24,400! 130,400! 150,300 188,226 166,146 104,94'), '#d4d0e0'),
      ),
    )

  // ---- steel doors, brushed and dim; in them somebody hurries out of her way ----
  const fleeing = (x: number, flip: number, dress: string, hair: string) =>
    group(
      `translate(${x} 470) scale(${flip} 1)`,
      person(0, 0, 330, poses.run, dress, { hair: 'long', dress: 0.55 }),
      oval(57, -288, 17, 21, '#e8b8a4') + oval(47, -292, 20, 26, hair),
      rect(70, -196, 44, 56, '#ffffff', 'transform="rotate(14 90 -170)"'),
    )
  const steel = (x: number, w: number, tones: [number, string][], art: string) =>
    clip(
      `M${x} 0h${w}v540h${-w}Z`,
      rect(x, 0, w, 540, linear(x, 0, x + w, 0, ...tones)),
      `<g opacity=".62">${rush(3, 9, art)}</g>`,
      many(22, i => rect(x, (i * 83) % 540, w, 1.2, i % 2 ? '#ffffff' : '#2a3460', 'opacity=".14"')),
    )
  const sheen: [number, string][] = [
    [0, '#46527e'],
    [0.3, '#8a98c0'],
    [0.55, '#5c6a98'],
    [0.8, '#b4c0de'],
    [1, '#7888b4'],
  ]
  const doors =
    steel(-10, left + 10, sheen, fleeing(120, -1, '#8a2a6a', '#3a1c30')) +
    steel(
      right,
      970 - right,
      sheen.map(([t, c]): [number, string] => [1 - t, c]).reverse(),
      fleeing(842, 1, '#1c6a72', '#8a4a2a'),
    ) +
    rect(left - 9, 0, 9, 540, linear(left - 9, 0, left, 0, [0, '#3a4468'], [1, '#f4f8ff'])) +
    rect(right, 0, 9, 540, linear(right, 0, right + 9, 0, [0, '#f4f8ff'], [1, '#3a4468'])) +
    blur(
      7,
      rect(left, 0, 14, 540, '#3a4068', 'opacity=".5"') +
        rect(right - 14, 0, 14, 540, '#3a4068', 'opacity=".5"'),
    )

  // ---- coffee: two cups behind, two before, in a tray of grey card ----
  const cup = (x: number, y: number, k: number) =>
    group(
      `translate(${x} ${y}) scale(${k})`,
      round(cold, 7, shape('M-38-96L-29 20H29L38-96Z', '#fffaf4')),
      round(cold, 6, shape('M-35-64L-31-10H31L35-64Z', '#b87a4c')),
      line('M-20-60V-12M0-60V-12M20-60V-12', '#8a4a38', 2, 'opacity=".5"'),
      round(cold, 4, shape(soft('-42,-92! -42,-102! -36,-112! 36,-112! 42,-102! 42,-92!'), '#ffffff')),
      oval(0, -112, 34, 6, '#e4e8f4') + oval(12, -112, 6, 1.6, '#4a3450'),
    )
  const steam = (x: number, y: number) =>
    blur(4, line(`M${x} ${y}q-14-22 2-40t2-42`, '#ffffff', 8, 'opacity=".5"'))
  const arm = (s: number) => {
    const cuff = ribbon(points('330,640 284,572 238,524'), [104, 96, 84], 12)
    return group(
      `translate(480 0) scale(${s} 1)`,
      // The hand lies under the tray, only the thumb on its rim; a blue jumper with a ribbed cuff.
      round(
        cold,
        7,
        shape(soft('270,560! 250,500 222,478 196,482 184,508 180,560!'), skin),
        shape(ribbon(points('226,504 198,480 168,478 138,490'), [44, 36, 27, 20], 16, true), skin),
        oval(139, 489, 10, 10, skin),
      ),
      group('translate(137 487) rotate(-20)', oval(0, 0, 8.6, 5, '#ffece6')),
      line('M170 468q5 6 3 13', '#a85a6a', 1.8, 'opacity=".5"'),
      round(cold, 12, shape(cuff, '#2f7ac8')),
      clip(
        cuff,
        many(9, i => line(`M${196 + i * 11} ${560 - i * 8}l34 36`, '#184a94', 3, 'opacity=".7"')),
      ),
    )
  }
  const tray =
    cup(418, 470, 0.86) +
    cup(542, 470, 0.86) +
    round(cold, 6, shape(soft('318,474! 642,474! 660,560! 300,560!'), '#9a94ac')) +
    shape('M318 474H642L646 486H314Z', '#c8c4d4') +
    cup(398, 510, 1.04) +
    cup(562, 510, 1.04) +
    round(cold, 6, shape(soft('300,506! 660,506! 672,570! 288,570!'), '#aea8c0')) +
    line('M300 506H660', '#e4e0ee', 3)

  return (
    cabin +
    blur(12, oval(500, 300, 190, 220, '#5a6494', 'opacity=".4"')) +
    group('translate(480 172) scale(1.06)', coat, group('rotate(-4)', head)) +
    doors +
    steam(414, 380) +
    steam(552, 376) +
    tray +
    arm(-1) +
    arm(1) +
    glow(480, -40, 300, '#ffffff', 0.4) +
    vignette(0.42, '#141238')
  )
}
