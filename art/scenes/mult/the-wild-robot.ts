import { limb } from '../folk.ts'
import { type Glow, haze, round } from '../form.ts'
import {
  beam,
  blur,
  clip,
  foliage,
  frond,
  glow,
  group,
  H,
  line,
  linear,
  many,
  oval,
  pines,
  rect,
  shape,
  soft,
  vignette,
  W,
} from '../kit.ts'
import { scatter } from '../toon.ts'

const dusk: Glow = { from: 210, sun: '#ffe0a0', shade: '#2a2050', lit: 0.75, dim: 0.8 }

/** Autumn in the forest: a boxy yellow machine with one long window for an eye has sat so long among the ferns that moss grows on it; a goose breeds in its open chest, and over the trees the others fly south. */
export default function nestInTheMachine(): string {
  const yellow = '#e0a838',
    iron = '#4a4a68'
  const flock = many(9, i => {
    const s = i - 4,
      [x, y] = [250 + s * 46, 76 + Math.abs(s) * 21]
    return line(
      `M${x - 19} ${y - 7}Q${x - 6} ${y - 9} ${x} ${y}Q${x + 6} ${y - 9} ${x + 19} ${y - 7}M${x} ${y}l0 7`,
      '#4a3058',
      4,
    )
  })
  const arm = (s: number) =>
    group(
      `translate(570 330) scale(${s} 1)`,
      round(dusk, 6, limb('150,-34 214,20 190,96', [34, 30, 28], iron)),
      many(5, i => line(`M${172 + i * 8} ${-14 + i * 9}l16-16`, '#7a7a98', 4)),
      round(
        dusk,
        6,
        shape('M160 92H222V126H160Z', yellow),
        ...[-1, 0, 1].map(i => limb(`${191 + i * 22},124 ${191 + i * 30},158`, [15, 11], iron)),
      ),
    )
  const chest = 'M482 268H658V404H482Z'
  const machine =
    arm(-1) +
    arm(1) +
    round(dusk, 16, rect(428, 230, 284, 230, yellow, 'rx="26"')) +
    round(dusk, 6, rect(520, 196, 100, 40, iron, 'rx="8"')) +
    // A flat head, tilted a little, with a slot that still glimmers.
    group(
      'translate(570 142) rotate(-5)',
      line('M78-56L100-116', iron, 7),
      oval(101, -118, 10, 10, '#e8604a'),
      round(dusk, 13, rect(-124, -60, 248, 116, '#ecb84a', 'rx="20"')),
      rect(-98, -26, 196, 46, '#2a2848', 'rx="20"'),
      glow(-20, -3, 90, '#ffb85a', 0.7),
      rect(-74, -12, 110, 17, '#ffe8a8', 'rx="8"'),
      [-106, 106].map(x => oval(x, 40, 5, 5, iron)).join(''),
      foliage(-60, -62, 62, 17, '#6a9a4a', 4),
      foliage(40, -62, 34, 12, '#7aa84a', 6),
    ) +
    shape(chest, '#2a2040') +
    line(chest, iron, 9) +
    // The hatch hangs on one hinge.
    group(
      'translate(478 270) rotate(14)',
      round(dusk, 6, shape('M0 0L-66 22V146L0 132Z', '#c88f30')),
      line('M-52 54L-14 42M-52 74L-14 62', iron, 5),
    ) +
    [446, 694].map(x => oval(x, 250, 6, 6, iron) + oval(x, 440, 6, 6, iron)).join('') +
    foliage(680, 236, 56, 20, '#5a8a48', 9)
  const goose = group(
    'translate(572 356) scale(1.08)',
    round(dusk, 9, shape(soft('-66,10 -50,-28 0,-36 54,-28 86,-36! 70,14 40,32 -40,32'), '#a89888')),
    line('M-22-12Q10 6 62-18M-18 2Q14 18 56 0', '#6a5a60', 4),
    round(dusk, 6, limb('-42,6 -58,-30 -46,-62', [36, 22, 21], '#e8dcc8')),
    round(dusk, 6, oval(-50, -66, 19, 16, '#e8dcc8')),
    shape(soft('-64,-72! -92,-62 -64,-56!'), '#f08a3a'),
    oval(-54, -70, 3, 3.6, '#2a1a2a'),
  )
  const nest =
    scatter(6, 70, r => {
      const x = 486 + r() * 150,
        y = 378 + r() * 34
      return line(
        `M${x.toFixed()} ${y.toFixed()}q${(16 + r() * 14).toFixed()} ${(r() * 16 - 8).toFixed()} ${(34 + r() * 16).toFixed()} ${(r() * 10 - 5).toFixed()}`,
        r() < 0.5 ? '#d8a860' : '#8a5a3a',
        4,
      )
    }) +
    [
      [528, 386],
      [618, 388],
    ]
      .map(([x, y]) => round(dusk, 4, oval(x!, y!, 15, 18, '#f4ecd8')))
      .join('')
  const leaf = (x: number, y: number, t: number, c: string) =>
    group(`translate(${x} ${y}) rotate(${t})`, shape(soft('0,-13! 9,-2 0,13! -9,-2'), c))
  return (
    rect(
      0,
      0,
      W,
      H,
      linear(0, 0, 0, H, [0, '#8a6a9a'], [0.4, '#f0a078'], [0.65, '#ffd898'], [1, '#6a4048']),
    ) +
    glow(190, 250, 340, '#fff0b8', 0.95) +
    oval(190, 254, 42, 42, '#fffbe0') +
    flock +
    pines(3, 390, 240, 15, '#c87a68') +
    haze(400, 380, 660, 70, '#ffd8a0', 0.7) +
    pines(9, 440, 330, 6, '#8a4a58') +
    beam([190, 250], [640, 520], 60, 340, '#ffe8a8', 0.45, 10) +
    shape('M0 440Q260 410 540 438T960 432V540H0Z', linear(0, 420, 0, H, [0, '#b87a48'], [1, '#4a2c44'])) +
    blur(9, oval(580, 468, 230, 18, '#2a1638', 'opacity=".7"')) +
    machine +
    clip('M470 200H670V420H470Z', goose) +
    nest +
    many(6, i => frond(380 + i * 22, 520, 110, -160 + i * 16, i % 2 ? '#7a8a3f' : '#a89a48', 12)) +
    many(6, i => frond(690 + i * 28, 524, 120, -130 + i * 18, i % 2 ? '#7a8a3f' : '#b88a40', 12)) +
    foliage(80, 500, 120, 44, '#a8603a', 5) +
    scatter(12, 60, r =>
      leaf(
        r() * W,
        r() < 0.5 ? 450 + r() * 80 : r() * 430,
        r() * 180,
        ['#f0803a', '#ffc04a', '#c8483a'][Math.floor(r() * 3)]!,
      ),
    ) +
    vignette(0.35, '#2a1038')
  )
}
