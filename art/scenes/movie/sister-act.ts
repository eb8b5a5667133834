import { type Lamp, pose } from '../actors.ts'
import { face } from '../faces.ts'
import { figure } from '../figure.ts'
import {
  beam,
  blur,
  dice,
  glow,
  group,
  light,
  line,
  linear,
  many,
  oval,
  radial,
  rect,
  shape,
  soft,
  vignette,
  W,
} from '../kit.ts'
import { spark } from '../toon.ts'

/** In a church full of coloured light a choir of nuns claps and sways; their conductor in sequinned sunglasses kicks up a golden shoe. */
export default function swingingChoir(): string {
  const r = dice(170),
    lamp: Lamp = { from: [0, -1], rim: '#ffe6b0', shade: '#160e3a', depth: 0.5 }
  const glass = ['#ff4f74', '#ffb520', '#42c8ff', '#8b4be8', '#3fc18a', '#ff7a3a']
  const window = (x: number, w: number, top: number, foot: number, seed: number) => {
    const q = dice(seed),
      d = `M${x - w} ${foot}V${top + w * 1.3}Q${x - w} ${top + w * 0.3} ${x} ${top}Q${x + w} ${top + w * 0.3} ${x + w} ${top + w * 1.3}V${foot}Z`,
      cols = 4,
      rows = Math.round((foot - top) / 30)
    return (
      glow(x, (top + foot) / 2, w * 3, '#c88aff', 0.45) +
      shape(d, '#2c1a5a') +
      many(cols * rows, i => {
        const cx = x - w + ((i % cols) + 0.5) * ((w * 2) / cols),
          cy = top + (Math.floor(i / cols) + 0.5) * ((foot - top) / rows),
          edge = Math.abs(cx - x) / w,
          a = w / cols
        if (cy < top + w * 1.1 * edge ** 1.8 + a * 0.7) return ''
        const c = glass[Math.floor(q() * 6)]!
        return (
          shape(
            `M${cx} ${cy - 15}L${cx + a - 2} ${cy}L${cx} ${cy + 15}L${cx - a + 2} ${cy}Z`,
            radial(x, (top + foot) / 2, (foot - top) * 0.6, [0, light(c, 0.5)], [1, c]),
          ) +
          shape(
            `M${cx - a + 2} ${cy - 14}L${cx - 3} ${cy - 14}L${cx - a + 2} ${cy - 3}ZM${cx + a - 2} ${cy + 14}L${cx + 3} ${cy + 14}L${cx + a - 2} ${cy + 3}Z`,
            glass[Math.floor(q() * 6)]!,
          )
        )
      }) +
      line(d, '#f0c890', 9) +
      line(d, '#6a3a6a', 4)
    )
  }
  const rose = group(
    'translate(480 112)',
    glow(0, 0, 260, '#ffb0e0', 0.6),
    oval(0, 0, 96, 96, '#2c1a5a'),
    many(12, i =>
      group(
        `rotate(${i * 30})`,
        shape(soft('0,-88 17,-72 12,-44 0,-30 -12,-44 -17,-72'), glass[i % 6]!),
        shape(soft('0,-82 7,-70 4,-52 0,-44 -5,-54 -7,-70'), light(glass[i % 6]!, 0.55)),
        oval(23, -80, 8, 8, glass[(i + 3) % 6]!),
      ),
    ),
    oval(0, 0, 25, 25, '#ffcf5a'),
    oval(0, 0, 15, 15, '#fff6d0'),
    `<circle r="99" fill="none" stroke="#f0c890" stroke-width="11"/><circle r="99" fill="none" stroke="#6a3a6a" stroke-width="4"/>`,
  )
  const pillar = (x: number) =>
    rect(
      x - 19,
      120,
      38,
      330,
      linear(x - 19, 0, x + 19, 0, [0, '#8a6a9a'], [0.4, '#d8b0b0'], [1, '#4a3470']),
    ) +
    line(`M${x - 7} 130V440M${x + 7} 130V440`, '#5a3f78', 2.4, 'opacity=".6"') +
    shape(`M${x - 34} 104H${x + 34}L${x + 20} 130H${x - 20}Z`, '#e8c0a8')
  // Veil with its white band: `face` wears it.
  const veil = (c: string) => ({
      under: shape(
        soft('-66,-30 -44,-92 0,-104 44,-92 66,-30 84,60 92,140! 40,126 0,132 -40,126 -92,140! -84,60'),
        c,
      ),
      over:
        `<path d="M0-92Q62-92 66-20Q68 60 34 92Q0 104-34 92Q-68 60-66-20Q-62-92 0-92ZM0-48Q-46-44-50 4Q-50 54-22 74Q0 84 24 74Q52 54 50 4Q46-44 0-48Z" fill="#fffaf4" fill-rule="evenodd"/>` +
        shape(
          soft('-62,-14! -70,-50 -42,-102 0,-112 42,-102 70,-50 62,-14! 52,-58 30,-76 0,-80 -30,-76 -52,-58'),
          c,
        ) +
        line('M-50-40Q-30-72 0-76', light(c, 0.3), 3, 'opacity=".5"'),
    }),
    habit = '#2f2a5e',
    collar =
      shape(soft('-8.4,4 -5,-2 0,-3 5,-2 8.4,4 5,10 0,12 -5,10'), '#fffaf4') +
      line('M0 12V17M-1.6 14.4H1.6', '#ffd070', 0.8)
  const skins = ['#f4c8a8', '#e8b088', '#c8845c', '#f0bc94', '#8a5540', '#f6d0b4', '#d89a74']
  const nun = (x: number, y: number, h: number, i: number) => {
    const s = i % 2 ? 1 : -1,
      up = i % 3 === 0
    return figure(
      x,
      y,
      h,
      pose(
        s * 5,
        up ? [-128, -176] : [-22, 118, 1, 0.8],
        up ? [128, 172] : [22, -118, 1, 0.8],
        [-4, -2],
        [4, 2],
      ),
      {
        lamp,
        top: habit,
        legs: habit,
        shoes: '#1c1838',
        skirt: [habit, 44, 13, s * 3],
        skin: skins[i % 7]!,
        bulk: [1, 1.3, 1.1, 0.92, 1.22][i % 5]!,
        chest: collar,
        face: face({
          skin: skins[i % 7]!,
          hair: '#6a4a4a',
          style: 'bald',
          mouth: (['laugh', 'grin', 'laugh', 'shout', 'smile'] as const)[i % 5],
          turn: (i % 3) * 0.3 - 0.3,
          eyes: i % 4 === 2 ? 'closed' : 'open',
          glasses: i % 6 === 4 ? 'round' : undefined,
          age: i % 3 === 1 ? 0.8 : 0,
          ...veil(habit),
        }),
      },
    )
  }
  const riser = (y: number, w: number, h: number) =>
    rect(480 - w / 2, y, w, h, linear(0, y, 0, y + h, [0, '#c8744a'], [1, '#6a2f4a'])) +
    rect(480 - w / 2, y, w, 5, '#ffcf8a')
  const gold = '#ffc832'
  const leader = figure(480, 508, 346, pose(-6, [-112, -152], [104, 156], [-5, -2], [62, 100, 0.9, 0.9]), {
    lamp: { ...lamp, from: [-0.4, -0.9], rim: '#fff6c8' },
    top: '#1f1a48',
    legs: '#3a2a5a',
    shoes: gold,
    skin: '#7c4a36',
    bulk: 1.06,
    chest: collar,
    skirt: ['#1f1a48', 36, 19, 13],
    face: face({
      skin: '#7c4a36',
      hair: '#1c1020',
      style: 'bald',
      mouth: 'laugh',
      turn: 0.2,
      glasses: 'shades',
      eyes: 'none',
      lips: '#d83a54',
      ...veil('#1f1a48'),
    }),
  })
  return (
    rect(0, 0, W, 540, linear(0, 0, 0, 540, [0, '#3a2268'], [0.6, '#7a4a86'], [1, '#3a2058'])) +
    many(5, i =>
      line(
        `M${480 - 480 + i * 60} 130Q480 ${-260 + i * 50} ${960 - i * 60} 130`,
        '#a87a9a',
        9 - i,
        'opacity=".5"',
      ),
    ) +
    window(112, 54, 46, 330, 3) +
    window(270, 46, 66, 320, 5) +
    window(690, 46, 66, 320, 7) +
    window(848, 54, 46, 330, 9) +
    rose +
    pillar(192) +
    pillar(360) +
    pillar(600) +
    pillar(768) +
    pillar(26) +
    pillar(934) +
    (
      [
        [112, 210, '#ff8ad0'],
        [270, 380, '#8ad0ff'],
        [690, 560, '#ffd08a'],
        [848, 760, '#b08aff'],
      ] as const
    )
      .map(([x, t, c]) => beam([x, 120], [t, 540], 50, 210, c, 0.36, 12))
      .join('') +
    riser(330, 700, 60) +
    many(8, i => nun(164 + i * 90, 356, 208, i + 2)) +
    riser(356, 800, 70) +
    many(8, i => nun(118 + i * 103, 410, 226, i * 3 + 1)) +
    riser(410, 900, 60) +
    rect(0, 462, W, 80, linear(0, 462, 0, 540, [0, '#d88a6a'], [1, '#5a2a4e'])) +
    many(17, i =>
      line(`M${480 + (i - 8) * 62} 462L${480 + (i - 8) * 110} 540`, '#6a3450', 2, 'opacity=".6"'),
    ) +
    line('M0 492H960', '#6a3450', 2, 'opacity=".5"') +
    blur(5, oval(480, 512, 100, 10, '#1c0a30', 'opacity=".7"')) +
    glow(480, 400, 210, '#ffd890', 0.4) +
    leader +
    many(34, () =>
      spark(
        70 + r() * 820,
        30 + r() * 110,
        3 + r() * 6,
        ['#fff6d0', '#ffb0e0', '#b0e0ff'][Math.floor(r() * 3)]!,
        'opacity=".85"',
      ),
    ) +
    vignette(0.5, '#12062c')
  )
}
