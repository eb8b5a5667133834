import { attire, grip } from '../bodies.ts'
import { face } from '../faces.ts'
import { emerge, type Glow, haze, round } from '../form.ts'
import { tresses } from '../hair.ts'
import {
  blur,
  clip,
  cloud,
  dark,
  dice,
  glow,
  grass,
  group,
  line,
  linear,
  many,
  mountain,
  oval,
  pines,
  points,
  rect,
  ribbon,
  shape,
  sky,
  soft,
  vignette,
} from '../kit.ts'
import { both, pair } from '../props.ts'

const morning: Glow = { from: 300, sun: '#fff4c0', shade: '#2a1c50', lit: 0.8, dim: 0.75 },
  skin = '#f4bc98',
  leaf = '#3f9a5c'

/** Cloth with the leaves of the old nursery curtains, cut to `outline`. */
const curtain = (outline: string, [x, y, w, h]: number[]) =>
  round(morning, 9, shape(outline, '#e4f0d0')) +
  clip(
    outline,
    many(Math.ceil(w! / 26) * Math.ceil(h! / 30), i => {
      const n = Math.ceil(w! / 26),
        [px, py] = [x! + (i % n) * 26 + (Math.floor(i / n) % 2) * 13, y! + Math.floor(i / n) * 30]
      return group(
        `translate(${px} ${py}) rotate(${(i * 47) % 70})`,
        shape(soft('0,0! 5,-9 4,-18! -5,-12 -5,-4'), leaf),
        shape(soft('0,0! 9,-3 17,2! 10,8 3,6'), '#5fb86a'),
        shape(soft('0,0! -4,8 -12,10! -12,2 -6,-2'), leaf),
      )
    }),
  )

interface Child {
  hair: string
  style: 'parted' | 'bob' | 'bun' | 'mop'
  /** Long hair falls down the back. */
  long?: boolean
  boy?: boolean
  plaits?: boolean
  turn?: number
  mouth?: 'laugh' | 'shout' | 'grin'
}
/** A child that sits in the grass and sings, its head 150 high around 0, 0. */
function child({ hair, style, long, boy, plaits, turn = -0.3, mouth = 'laugh' }: Child): string {
  const dress = both('0,104 30,98 46,120 50,180 74,220 132,276 140,318 0,330')
  return (
    (long ? round(morning, 9, shape(both('0,-60 52,-40 66,20 82,90 78,150 40,170 0,172'), hair)) : '') +
    round(morning, 7, shape(both('0,60 20,64 24,104 0,112'), dark(skin, 0.12))) +
    pair(() =>
      round(
        morning,
        9,
        shape(ribbon(points('42,116 76,170 66,226 26,246'), [38, 40, 32, 24], 20, true), '#fffaf0'),
      ),
    ) +
    curtain(dress, [-140, 100, 290, 240]) +
    (boy
      ? pair(() => round(morning, 8, shape(soft('30,256 70,226 104,236 112,280 80,300 40,296'), skin))) +
        line('M-28 104L-22 220M28 104L22 220M-26 160H26', '#2f7a4a', 11)
      : line('M-44 196Q0 212 44 196', '#2f7a4a', 10)) +
    pair(() =>
      emerge(
        [76, 170],
        [66, 214],
        round(morning, 7, shape(ribbon(points('76,170 70,226 26,248'), [38, 32, 24], 16, true), '#fffaf0')),
      ),
    ) +
    round(morning, 4, oval(-12, 250, 19, 14, skin), oval(12, 252, 19, 14, skin)) +
    (plaits
      ? pair(
          () =>
            many(5, i => round(morning, 3, oval(56 + i * 2, 46 + i * 20, 15 - i, 13, hair))) +
            oval(65, 140, 8, 6, '#e8484a'),
        )
      : '') +
    group(
      'scale(10)',
      face({ skin, hair, style, turn, mouth, lips: boy ? undefined : '#d8606a', eyes: 'open' }),
    )
  )
}

/** The governess from behind, her nape at 0, 0: short fair hair, white blouse, brown pinafore with a bow; she plays the guitar. */
function governess(): string {
  const brown = '#8a5a44',
    wood = '#e09a4a'
  const guitar = group(
    'translate(30 286) rotate(-56) scale(.94)',
    // Its body shows beside her hip; the neck reaches out on her left.
    round(morning, 12, shape(both('0,-30 76,-20 100,30 74,80 112,140 96,210 0,236'), wood)),
    round(morning, 4, rect(-17, -300, 34, 290, '#4a2c2c')),
    many(9, i => line(`M-16 ${-280 + i * 28}H16`, '#e8d8b8', 2.4)),
    many(4, i => line(`M${-9 + i * 6}-350V-10`, '#fff6e0', 1.4)),
    round(morning, 4, shape('M-20-298L-27-376Q0-388 27-376L20-298Z', '#6a3c30')),
    pair(() => many(3, i => round(morning, 2, oval(36, -364 + i * 24, 9, 6, '#fff0d0')))),
  )
  return (
    guitar +
    attire(
      morning,
      '#fffaf2',
      both('0,24 50,30 104,50 134,100 124,180 96,260 130,380 150,460! 0,460!'),
      [
        ['-96,66 -130,140 -138,214 -110,250', [60, 70, 62, 56]],
        ['98,66 142,150 154,232 104,286', [60, 74, 66, 50]],
      ],
      17,
    ) +
    // The other hand on the strings.
    round(
      morning,
      13,
      shape(ribbon(points('-80,250 -150,256 -182,206'), [52, 62, 44], 20, true), '#fffaf2'),
    ) +
    group('translate(-188 142) rotate(-56) scale(-.74 .74)', grip(morning, skin)) +
    round(morning, 4, group('translate(-182 206) rotate(-14)', oval(0, 0, 27, 11, '#ffffff'))) +
    round(
      morning,
      15,
      shape(
        soft(
          '-86,50! -58,42! -50,130 0,150 50,130 58,42! 86,50! 84,150 92,250 130,360 160,480! -160,480! -130,360 -92,250 -84,150',
        ),
        brown,
      ),
    ) +
    line('M-60 280Q-90 380-100 470M0 290V470M60 280Q90 380 100 470', dark(brown, 0.45), 4, 'opacity=".6"') +
    // The bow of her apron.
    round(morning, 5, shape(soft('-94,236! 0,256 94,236! 96,262 0,282 -96,262'), '#fffaf2')) +
    round(
      morning,
      5,
      shape(soft('0,262! -30,226 -66,228 -62,272 -30,284!'), '#ffffff'),
      shape(soft('0,262! 30,226 66,228 62,272 30,284!'), '#ffffff'),
      shape(soft('-6,268! -30,340 -44,400! -10,392 4,300!'), '#ffffff'),
      shape(soft('6,268! 30,330 48,384! 18,386 -2,300!'), '#ffffff'),
      oval(0, 264, 15, 14, '#ffffff'),
    ) +
    // Neck and head.
    round(morning, 6, shape(both('0,-36 27,-32 32,30 0,50'), skin)) +
    round(morning, 4, shape(soft('-52,30! 0,46 52,30! 48,56 0,70 -48,56'), '#ffffff')) +
    pair(() => round(morning, 3, oval(57, -66, 9, 16, skin))) +
    round(morning, 11, shape(both('0,-146 48,-130 62,-84 54,-40 34,-8 12,2 0,-2'), '#e0ac54')) +
    tresses(
      '#eebc5c',
      [
        '-4,-138 -52,-116 -64,-70 -42,-16',
        '-2,-140 -30,-100 -32,-50 -20,-2',
        '0,-142 0,-90 0,-40 0,2',
        '2,-140 30,-100 32,-50 20,-2',
        '4,-138 52,-116 64,-70 42,-16',
      ],
      { seed: 4, count: 80, width: 9, stray: 9, sheen: 0.25, sun: '#fff6c8', deep: '#8a4a34' },
    )
  )
}

/** On a meadow high in the Alps a governess with short fair hair plays the guitar, seen from behind; before her sit seven singing children in clothes cut from the same leafy curtains. */
export default function sevenInCurtainCloth(): string {
  const r = dice(1965)
  const seven: [number, number, number, Child][] = [
    [500, 178, 0.47, { hair: '#6a3c2c', style: 'bun', long: true }],
    [622, 190, 0.46, { hair: '#e0b060', style: 'parted', boy: true, mouth: 'shout' }],
    [744, 198, 0.45, { hair: '#d89a4a', style: 'bun', plaits: true, mouth: 'laugh' }],
    [864, 210, 0.44, { hair: '#5a3428', style: 'mop', boy: true, mouth: 'laugh' }],
    [566, 336, 0.44, { hair: '#4a2c28', style: 'bun', long: true, mouth: 'shout' }],
    [700, 352, 0.42, { hair: '#6a4030', style: 'bob', plaits: true, mouth: 'laugh' }],
    [828, 372, 0.39, { hair: '#f0c878', style: 'bob', mouth: 'shout' }],
  ]
  const flower = (x: number, y: number, s: number, c: string) =>
    line(`M${x} ${y}v${s * 3}`, '#2f7a3c', s * 0.3) +
    many(5, k =>
      oval(x + Math.cos(k * 1.257) * s, y + Math.sin(k * 1.257) * s * 0.8, s * 0.66, s * 0.56, c),
    ) +
    oval(x, y, s * 0.5, s * 0.45, '#ffc83a')
  return (
    sky([0, '#3a94e0'], [0.4, '#a8dcf4'], [0.6, '#fff4d8']) +
    glow(800, 40, 420, '#fff6c8', 0.9) +
    cloud(130, 110, 260, '#ffffff', '#b8d0f0', 3) +
    mountain(640, 270, 250, 480, '#ffffff', '#7a9ad8', 4) +
    mountain(410, 270, 200, 420, '#f4f8ff', '#7a9ad8', 9) +
    mountain(900, 270, 210, 420, '#ffffff', '#8aa4dc', 2) +
    mountain(60, 280, 170, 420, '#eef4ff', '#8aa4dc', 6) +
    haze(480, 262, 640, 60, '#e8f4ff', 0.8) +
    pines(3, 292, 70, 30, '#3a7a80') +
    shape(
      soft('-20,290! 200,262 480,284 760,262 980,286! 980,560! -20,560!'),
      linear(0, 260, 0, 540, [0, '#a8dc6a'], [0.4, '#5fb84a'], [1, '#2f8a44']),
    ) +
    many(70, () => {
      const y = 300 + r() ** 1.4 * 230
      return flower(
        r() * 960,
        y,
        2 + (y - 290) * 0.022,
        ['#ffffff', '#ff8ab0', '#ffe45a', '#8a9aff'][Math.floor(r() * 4)]!,
      )
    }) +
    // ---- the seven ----
    seven
      .map(
        ([x, y, s, who]) =>
          blur(5, oval(x, y + 318 * s, 150 * s, 20 * s, '#1c4a3a', 'opacity=".6"')) +
          group(`translate(${x} ${y}) scale(${s})`, child(who)),
      )
      .join('') +
    grass(5, 548, 46, '#3a9a48', 170) +
    group('translate(306 212)', governess()) +
    many(16, i =>
      flower(20 + i * 62 + r() * 20, 506 + r() * 24, 9 + r() * 4, ['#ffffff', '#ff8ab0', '#ffe45a'][i % 3]!),
    ) +
    vignette(0.32, '#1c1c4a')
  )
}
