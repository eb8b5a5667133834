import { lit } from '../actors.ts'
import { pinch } from '../bodies.ts'
import { type Glow, haze, round } from '../form.ts'
import { tresses, visage } from '../hair.ts'
import {
  blur,
  clip,
  glow,
  group,
  line,
  linear,
  many,
  oval,
  type Pt,
  points,
  radial,
  rect,
  ribbon,
  shape,
  soft,
  vignette,
} from '../kit.ts'
import { both, pair } from '../props.ts'

const bone = '#e2fdff',
  film = '#06283c'

/** In a dark basement two agents, he dark, she with a copper bob, stand before a light box: the X-ray on it shows a skull with huge slanted eyes and a hand with four long fingers. */
export default function theFilmOnTheLightBox(): string {
  // ---- the X-ray: flesh as a veil, bones bright where their edge is thick ----
  const skull = both('0,-132 54,-124 98,-84 106,-26 88,22 60,58 36,92 20,112 0,116'),
    socket = soft('14,22! 22,-14 56,-40 84,-34! 86,-6 66,22 34,32')
  const head =
    shape(
      skull,
      radial(0, -20, 134, [0, '#4aa8c0', 0.6], [0.62, '#7ad0e0', 0.65], [0.86, bone, 0.95], [1, bone]),
    ) +
    line('M-70-96Q-40-66-52-40M0-130Q8-96-4-70M60-104Q40-80 58-52', film, 2.4, 'opacity=".5"') +
    pair(
      () =>
        shape(socket, radial(50, 0, 46, [0, '#02101c'], [0.75, '#04202f'], [1, '#0a4258'])) +
        line(socket, bone, 3.4, 'opacity=".9"') +
        shape(soft('3,44! 8,36 9,50 4,56!'), film),
    ) +
    shape(soft('-20,80! 0,75 20,80! 0,87'), film) +
    many(7, i => line(`M${-15 + i * 5} 77V85`, bone, 1.6, 'opacity=".8"'))
  const spine = many(8, i =>
    group(
      `translate(0 ${132 + i * 15.5})`,
      shape(both('0,-6 9,-6 12,-4 8,0 12,5 9,6 0,5'), bone, 'opacity=".92"'),
      line('M-14 0L-22 5M14 0L22 5', bone, 4, 'opacity=".55"'),
    ),
  )
  const ribs = pair(
    () =>
      line('M10 176Q60 158 124 178', bone, 8, 'opacity=".85"') +
      many(4, k =>
        line(
          `M12 ${190 + k * 18}Q${70 + k * 8} ${178 + k * 18} ${96 + k * 8} ${236 + k * 20}`,
          bone,
          6,
          'opacity=".6"',
        ),
      ),
  )
  // Four long fingers of four joints each.
  const finger = (way: Pt[]) =>
    way
      .slice(1)
      .map(([x, y], i) => {
        const [px, py] = way[i]!
        return (
          line(`M${px} ${py}L${x} ${y}`, bone, 5.4 - i * 0.5, 'opacity=".9"') +
          oval(px, py, 5 - i * 0.4, 4.6 - i * 0.4, '#ffffff') +
          oval(x, y, 4.2 - i * 0.4, 4 - i * 0.4, '#ffffff')
        )
      })
      .join('')
  const palm =
    many(4, i =>
      finger(
        points(
          [
            '-8,66 -27,30 -40,2 -46,-20 -47,-36',
            '-2,64 -11,24 -15,-8 -16,-36 -15,-56',
            '6,64 8,24 12,-8 16,-34 20,-52',
            '12,70 32,50 46,34 56,20',
          ][i]!,
        ),
      ),
    ) + line('M0 74L-8 150M10 76L6 150', bone, 7, 'opacity=".8"')
  const xray = group(
    'translate(480 176)',
    blur(
      9,
      shape(
        both('0,-150 76,-136 122,-80 122,-10 96,44 50,110 34,150 60,166 170,184 200,300! 0,300!'),
        '#2aa0c0',
        'opacity=".38"',
      ),
    ),
    ribs,
    spine,
    head,
    // What should not be there: a chip beside the spine, ringed in red.
    rect(23, 142, 11, 8, '#ffffff'),
    `<ellipse cx="28" cy="146" rx="25" ry="19" fill="none" stroke="#ff4a3a" stroke-width="4" transform="rotate(-9 28 146)"/>`,
    group(
      'translate(138 76) scale(.92)',
      blur(
        6,
        shape(soft('-60,-50 0,-76 40,-60 68,10 34,80 26,160 -22,160 -26,70'), '#2aa0c0', 'opacity=".3"'),
      ),
      palm,
    ),
  )

  // ---- she and he, lit by it ----
  const left: Glow = { from: 350, sun: '#d8fdff', shade: '#020814', lit: 0.6, dim: 1.05 },
    right: Glow = { ...left, from: 190 }
  const edge = (x: number, ...body: string[]) =>
    lit({ from: [x, -0.2], rim: '#e4feff', depth: 0, edge: 0.8 }, 2, ...body)
  const he = group(
    'translate(176 268) scale(2.25)',
    round(left, 9, shape(soft('-120,190! -110,104 -76,72 -34,58 8,72 44,96 62,130 70,190!'), '#1a2638')),
    visage(left, 'man', { skin: '#a07a68', hair: '#1c1620', eyes: 'wide', iris: '#3a5a4a' }),
    tresses(
      '#2c2026',
      [
        '34,-40 36,-56 14,-66 -14,-66 -44,-50 -56,-16 -45,18',
        '30,-37 26,-52 8,-58 -14,-58 -38,-42 -48,-12 -41,26',
        '20,-38 14,-48 0,-50 -16,-46 -32,-30 -40,-6 -36,32',
        '10,-36 4,-40 -6,-38 -16,-32 -26,-18 -30,2 -30,30',
        '4,-30 0,-26 -4,-20 -10,-12 -18,-4 -20,6 -22,20',
      ],
      { count: 70, width: 5, sheen: 0.26, sun: '#6a8088', deep: '#06060e', seed: 4, stray: 1 },
    ),
    shape(soft('2,62! 22,74 34,92! 24,124 6,110'), '#d8f0f4'),
    round(
      left,
      4,
      shape(soft('-52,44! -20,62 10,74 26,88! 36,124 28,170! 8,130 -20,100 -64,78!'), '#131c2a'),
    ),
  )
  // His pencil points at it.
  const arm =
    round(left, 12, shape(ribbon(points('120,600 230,520 318,440'), [130, 104, 80], 20), '#1a2638')) +
    round(left, 5, shape(ribbon(points('304,452 330,428'), [72, 68], 6), '#d8f0f4')) +
    group(
      'translate(322 436) rotate(-42) scale(1)',
      pinch(left, '#b08672', {
        closed: true,
        held: group(
          'translate(104 8) rotate(12)',
          rect(-84, -5, 130, 10, '#d8322c'),
          rect(-84, -5, 130, 3.4, '#ff8a70'),
          shape('M46-5L66 0L46 5Z', '#f4d8a8'),
          shape('M59-2L67 0L59 2Z', '#a81c1c'),
        ),
      }),
    )
  const she = group(
    'translate(800 306) scale(-2.05 2.05)',
    round(right, 9, shape(soft('-120,190! -110,114 -72,76 -30,62 6,74 38,98 56,140 62,190!'), '#7a6a5e')),
    visage(right, 'woman', { skin: '#bc8c76', hair: '#8a3a1c', iris: '#4a7aa8', lips: '#a84a4a' }),
    tresses(
      '#b8481c',
      [
        '8,-55 32,-46 35,-28 27,-8 26,18 32,40',
        '4,-57 20,-46 18,-16 12,10 14,34 24,52',
        '-4,-58 -8,-46 -14,-14 -8,14 -4,38 8,56',
        '-6,-58 -34,-48 -44,-16 -36,18 -28,42 -10,60',
        '-6,-58 -48,-50 -62,-14 -54,22 -46,46 -26,62',
      ],
      { count: 80, width: 6, sheen: 0.4, sun: '#ffe0b8', deep: '#1c1424', seed: 4, stray: 1 },
    ),
    shape(soft('0,62! 16,74 26,90! 18,120 4,106'), '#d8f0f4'),
    round(
      right,
      4,
      shape(soft('-50,50! -20,68 6,76 20,90! 32,124 24,170! 0,134 -24,108 -70,86!'), '#968470'),
    ),
  )
  return (
    rect(0, 0, 960, 540, linear(0, 0, 0, 540, [0, '#04121c'], [1, '#020810'])) +
    // Steel cabinets along the wall.
    many(8, i => {
      const x = i < 4 ? i * 66 - 20 : 692 + (i - 4) * 66
      return many(
        5,
        j =>
          rect(x, 18 + j * 106, 62, 100, linear(x, 0, x + 62, 0, [0, '#0c2430'], [1, '#081822'])) +
          rect(x + 18, 46 + j * 106, 26, 5, '#2a5a68') +
          rect(x + 16, 30 + j * 106, 30, 10, '#1c404c'),
      )
    }) +
    haze(480, 230, 560, 420, '#3ad0e8', 0.5) +
    rect(250, 6, 460, 470, '#0a1a24', 'rx="12"') +
    rect(262, 18, 436, 446, linear(0, 18, 0, 464, [0, '#f4ffff'], [1, '#c8f6fa']), 'rx="4"') +
    rect(284, 34, 392, 414, film) +
    clip(
      'M284 34H676V448H284Z',
      xray,
      rect(284, 34, 392, 414, radial(480, 220, 300, [0.4, film, 0], [1, film, 0.7])),
    ) +
    many(3, i => rect(340 + i * 126, 24, 26, 18, '#8ab0b8', 'rx="3"')) +
    glow(480, 200, 420, '#aef6ff', 0.16) +
    edge(1, he) +
    edge(1, arm) +
    edge(-1, she) +
    vignette(0.5, '#01060c')
  )
}
