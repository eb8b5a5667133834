import { face } from '../faces.ts'
import { emerge, type Glow, haze, round } from '../form.ts'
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
  points,
  radial,
  rect,
  ribbon,
  shape,
  soft,
  vignette,
} from '../kit.ts'
import { both, pair } from '../props.ts'
import { camera, joints } from '../room.ts'

const skin = '#7c4a36',
  warm = '#ffdc8a',
  /** The light comes out of the hands: from below for whatever stands above them, from above for what holds them. */
  upwards: Glow = { from: 90, sun: warm, shade: '#0a1c26', lit: 0.8, dim: 0.9 },
  downwards: Glow = { from: 272, sun: warm, shade: '#0a1622', lit: 0.85, dim: 0.9 }

/** A field mouse on its hind legs, 150 high with its feet at 0, 0. */
function mouse(): string {
  const fur = '#a8917e',
    pink = '#f0a49a',
    g: Glow = { from: 250, sun: '#fff0c0', shade: '#3a1c34', lit: 0.7, dim: 0.7 }
  return (
    line('M34-8C80 4 96-30 78-52S96-96 118-84', '#c88478', 7) +
    line('M34-9C80 2 94-30 76-52S94-97 116-86', '#ffc4b0', 2) +
    round(g, 3, oval(-24, -5, 20, 7, pink), oval(22, -5, 20, 7, pink)) +
    round(g, 9, shape(both('0,-92 26,-84 44,-50 46,-20 30,-2 0,0'), fur)) +
    round(g, 7, shape(both('0,-74 18,-66 25,-36 18,-8 0,-4'), light(fur, 0.55))) +
    // Ears behind the head.
    pair(
      () =>
        round(g, 4, shape(soft('12,-136! 18,-168 42,-178 58,-160 50,-134 28,-122!'), fur)) +
        shape(soft('20,-138 24,-160 40,-168 50,-156 44,-138 30,-130'), pink),
    ) +
    round(g, 8, shape(both('0,-150 22,-146 36,-126 32,-108 16,-94 0,-86'), fur)) +
    round(g, 4, shape(both('0,-118 12,-114 15,-102 8,-91 0,-88'), light(fur, 0.5))) +
    pair(
      () =>
        oval(17, -122, 7.4, 8.4, '#140c18') +
        oval(14.6, -125.4, 2.6, 2.8, '#ffffff') +
        line('M10-100Q34-104 52-112M10-97Q34-96 54-98', '#ffffff', 1.3, 'opacity=".7"'),
    ) +
    round(g, 2, oval(0, -107, 6, 4.6, '#e8707a')) +
    line('M0-102V-97Q-4-93-8-95M0-97Q4-93 8-95', '#5a2c34', 1.8)
  )
}

/** A wooden cotton reel wound with the colours of wax crayons, standing, 60 high around 0, 0. */
const reel = () =>
  round(downwards, 5, rect(-24, -24, 48, 48, '#d8a468')) +
  many(6, i =>
    round(
      downwards,
      2,
      rect(
        -25,
        -23 + i * 7.8,
        50,
        8.2,
        ['#e8483c', '#ffb02c', '#ffe45a', '#4ac07a', '#3a9ae0', '#a86ad8'][i]!,
        'rx="3.4"',
      ),
    ),
  ) +
  round(downwards, 3, rect(-33, 22, 66, 11, '#e0b078', 'rx="5"')) +
  round(downwards, 3, rect(-33, -33, 66, 12, '#e8bc84', 'rx="5"')) +
  oval(0, -32, 29, 4.6, '#ffe0a8') +
  oval(0, -32, 7, 2, '#6a3c28')

/** A giant on the death row kneels behind the bars and holds out a tiny mouse in his huge cupped hands; they shine from within. */
export default function lightInHisHands(): string {
  const r = dice(1999),
    view = camera({ eye: [0, 1.5, 0], tilt: 3 }),
    cell = view.wall(5.2, 3.2, -4)
  // ---- the man: overalls, shoulders like a wardrobe, a gentle head in the dusk ----
  const man =
    round(
      upwards,
      24,
      shape(both('0,150 70,156 150,176 236,206 300,270 330,400 340,600! 0,600!'), '#5a6e78'),
    ) +
    round(upwards, 14, shape(both('0,120 64,120 72,190 50,214 0,220'), dark(skin, 0.1))) +
    round(upwards, 10, shape(both('0,262 92,258 108,300 118,600! 0,600!'), '#35527c')) +
    pair(
      () =>
        round(upwards, 6, shape('M76 290L96 150L138 158L112 300Z', '#35527c')) +
        round(upwards, 2, oval(93, 276, 10, 10, '#e8c060')),
    ) +
    group(
      'translate(0 66) scale(17)',
      face({ skin, hair: '#2a1a1e', style: 'bald', eyes: 'closed', mouth: 'smile', jaw: 1.16, worry: 0.5 }),
    )
  // ---- arms and hands ----
  const arm =
    round(upwards, 16, shape(ribbon(points('276,310 292,350 250,420 190,450'), [70, 96, 98, 90], 22), skin)) +
    round(
      upwards,
      18,
      shape(soft('150,176! 214,186 274,214 328,270 356,340! 330,362 280,360 240,338! 222,280'), '#6c7f88'),
    ) +
    line('M242 330Q290 352 352 332M250 250Q270 290 268 330', '#22343e', 4, 'opacity=".5"')
  const palm = mix(skin, '#f0a878', 0.62),
    finger = (at: string, w: number) => {
      const way = points(at),
        [x, y] = way.at(-1)!
      return (
        // Each grows out of the back of the hand.
        emerge(
          way[0]!,
          way[1]!,
          round(
            downwards,
            8,
            shape(ribbon(way, [w * 0.9, w, w * 1.02, w * 0.9, w * 0.78], 22, true), skin) +
              oval(x, y, w * 0.385, w * 0.385, skin),
          ),
        ) +
        round(downwards, 2.4, oval(x - 1, y + 9, w * 0.23, w * 0.27, mix(skin, '#ffd8c0', 0.62))) +
        many(2, i => {
          const [kx, ky] = way[i + 2]!
          return line(
            `M${kx - w * 0.3} ${ky + 2}q${w * 0.3} 7 ${w * 0.6} 0M${kx - w * 0.22} ${ky + 9}q${w * 0.22} 5 ${w * 0.44} 0`,
            '#34181c',
            2.2,
            'opacity=".5"',
          )
        })
      )
    }
  const hands =
    // The hollow they form.
    pair(() => round(downwards, 12, shape(soft('0,20 60,6 140,0 196,30 206,90 150,150 0,160'), skin))) +
    shape(
      both('0,34 90,26 160,40 172,72 120,110 0,120'),
      radial(0, 66, 180, [0, '#fff0b4'], [0.5, '#f0b070'], [1, palm]),
    ) +
    pair(
      () =>
        round(
          downwards,
          9,
          shape(ribbon(points('196,130 214,78 204,28 176,4 136,0'), [60, 64, 56, 46, 38], 24, true), skin) +
            oval(136, 0, 18, 18, skin),
        ) + round(downwards, 2.4, oval(138, -8, 13, 8, mix(skin, '#ffd8c0', 0.62))),
    )
  const fingers = pair(
    () =>
      finger('118,186 166,178 196,150 196,112 184,84', 50) +
      finger('92,200 124,186 146,160 146,116 136,80', 54) +
      finger('58,206 80,192 94,168 94,124 86,86', 53) +
      finger('26,206 36,196 44,176 44,138 38,102', 46),
  )
  const backs = pair(() =>
    round(
      downwards,
      18,
      shape(soft('0,130! 20,120 100,110 200,90 216,116 204,166 160,212 96,238 30,240 0,226!'), skin),
    ),
  )
  const bar = (x: number) =>
    rect(
      x - 14,
      -10,
      28,
      470,
      linear(x - 14, 0, x + 14, 0, [0, '#16282c'], [0.3, '#8aa89a'], [0.45, '#5a7a74'], [1, '#0c181e']),
    ) + rect(x - 14, 180, 28, 280, linear(0, 180, 0, 420, [0, warm, 0], [0.7, warm, 0.4], [1, warm, 0.1]))
  return (
    // ---- the cell: green bricks, a high window ----
    shape(cell('M0 0H8V4H0Z'), linear(0, 0, 0, 420, [0, '#1c3a3c'], [1, '#3a5a44'])) +
    line(cell(joints(0, 0, 8, 3.2, 0.42, 0.21, 0.5)), '#10262c', 2, 'opacity=".6"') +
    haze(480, 250, 420, 300, '#d8c070', 0.5) +
    group(
      'translate(480 0)',
      man,
      pair(() => arm),
    ) +
    blur(
      20,
      group(
        'translate(480 0)',
        shape(both('0,-40 200,-40 220,100 300,200 330,400 0,240'), '#06141c', 'opacity=".34"'),
      ),
    ) +
    // ---- the green floor outside ----
    shape('M0 452H960V540H0Z', linear(0, 452, 0, 540, [0, '#4a8a54'], [1, '#1c4a3a'])) +
    clip(
      'M0 462H960V540H0Z',
      line(view.floor(0, -4, 7)(joints(0, 0, 8, 2.7, 0.5, 0.5)), '#1c5040', 2.4, 'opacity=".6"'),
    ) +
    haze(480, 500, 380, 60, warm, 0.55) +
    [46, 216, 388, 572, 744, 914].map(bar).join('') +
    round(upwards, 4, rect(-10, 440, 980, 22, '#3a5654')) +
    glow(480, 300, 330, warm, 0.85) +
    group('translate(480 262)', hands) +
    group('translate(452 352) scale(1.08)', mouse()) +
    group('translate(546 322) rotate(10) scale(1.24)', reel()) +
    group('translate(480 262)', backs, fingers) +
    glow(480, 330, 190, '#fff4c0', 0.5) +
    many(60, () => {
      const a = r() * 6.28,
        d = 60 + r() * 260,
        s = 1 + r() ** 3 * 4
      return oval(
        480 + Math.cos(a) * d,
        250 + Math.sin(a) * d * 0.8,
        s,
        s,
        '#fff2b0',
        `opacity="${(0.4 + r() * 0.6).toFixed(2)}"`,
      )
    }) +
    vignette(0.6, '#04121a')
  )
}
