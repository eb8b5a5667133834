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

const dawn: Glow = { from: 320, sun: '#ffe4a0', shade: '#141a30', lit: 0.85, dim: 0.95 }

/** A window sill in New York: a hand wipes the leaves of a potted plant, beside it stand a glass of milk and a woollen cap; in the small round dark glasses a girl with a bob and a choker is mirrored. */
export default function hisBestFriend(): string {
  const r = dice(1994),
    sill = 408

  // ---- outside: a brick wall with fire escapes in the low sun ----
  const street =
    rect(0, 0, W, sill, linear(0, 0, W, sill, [0, '#c85a3a'], [0.6, '#f09a50'], [1, '#ffd88a'])) +
    rect(120, -10, 730, sill + 10, linear(120, 0, 850, 0, [0, '#8a3a34'], [1, '#d8784a'])) +
    many(34, j =>
      many(19, i =>
        r() < 0.6
          ? rect(
              122 + i * 39 - (j % 2) * 19,
              j * 12.4,
              36,
              10,
              ['#c8683f', '#7a2f30', '#b05038'][Math.floor(r() * 3)]!,
              'opacity=".5"',
            )
          : '',
      ),
    ) +
    many(4, i =>
      many(3, j => {
        const [x, y] = [160 + i * 178, 14 + j * 134]
        return (
          rect(x, y, 82, 92, '#4a2438') +
          rect(
            x + 6,
            y + 6,
            70,
            80,
            linear(x, y, x + 82, y + 92, [0, '#5a7a94'], [1, i === 2 ? '#ffe49a' : '#2a3858']),
          ) +
          line(`M${x + 41} ${y + 6}v80M${x + 6} ${y + 46}h70`, '#e8b080', 4) +
          rect(x - 6, y + 92, 94, 8, '#f0b480')
        )
      }),
    ) +
    many(3, j => {
      const y = 122 + j * 134
      return (
        line(`M300 ${y}H690M300 ${y - 42}H690`, '#2a1428', 6) +
        many(17, i => line(`M${306 + i * 24} ${y - 42}v42`, '#2a1428', 3)) +
        line(
          `M${j % 2 ? 660 : 340} ${y}L${j % 2 ? 470 : 530} ${y - 134}M${j % 2 ? 690 : 310} ${y}L500 ${y - 134}`,
          '#2a1428',
          5,
        )
      )
    }) +
    glow(820, 40, 420, '#fff0b0', 0.9)
  const frame =
    round(
      dawn,
      7,
      `<path fill-rule="evenodd" d="M-20-20H980V430H-20ZM96-30V${sill}H470V-30ZM498-30V${sill}H872V-30Z" fill="#4c5a4a"/>`,
    ) + shape('M150-10H250L110 280V80ZM560-10H600L500 220V130Z', '#ffffff', 'opacity=".14"')
  const board =
    rect(0, sill, W, H, linear(0, sill, 0, H, [0, '#b8a47a'], [0.12, '#7c7a58'], [1, '#2c3434'])) +
    rect(0, sill, W, 4, '#fff0c0', 'opacity=".8"') +
    many(9, i =>
      line(
        `M${r() * 500} ${sill + 16 + i * 13}h${200 + r() * 300}`,
        i % 2 ? '#d8c890' : '#1c2428',
        2,
        'opacity=".25"',
      ),
    )

  // ---- the plant: broad leaves with pale hearts, darker ones behind ----
  const leaf = (x: number, y: number, turn: number, s: number, c: string) => {
    const blade = soft('0,0! 30,-32 84,-42 142,-22 196,4! 140,28 80,36 28,24')
    return group(
      `translate(${x} ${y}) rotate(${turn}) scale(${s})`,
      round(dawn, 6, shape(blade, c)),
      clip(
        blade,
        shape(soft('16,0! 50,-17 110,-20 172,2! 108,14 50,14'), '#d4ecac', 'opacity=".75"'),
        many(6, i =>
          line(
            `M${22 + i * 25} 0q16-10 26-${30 - i * 2}M${22 + i * 25} 0q16 8 24 ${26 - i * 2}`,
            '#eefacc',
            3.4,
            'opacity=".55"',
          ),
        ),
      ),
      line('M0 0Q90-8 190 3', light(c, 0.6), 3.6),
    )
  }
  const [px, py] = [500, 330],
    plant =
      many(7, i => leaf(px, py - 20, -158 + i * 22, 1.16 - Math.abs(i - 3) * 0.05, '#1f5a48')) +
      line(
        `M${px - 20} ${py + 20}Q${px - 30} ${py - 60} ${px - 70} ${py - 130}M${px} ${py + 20}Q${px + 6} ${py - 80} ${px + 10} ${py - 170}M${px + 16} ${py + 20}Q${px + 40} ${py - 60} ${px + 80} ${py - 120}`,
        '#8ab060',
        10,
      ) +
      [
        [-16, -4, -172, 0.94, '#2f7a4c'],
        [14, -4, -8, 0.94, '#2f7a4c'],
        [-34, -66, -148, 1, '#3a8a4c'],
        [34, -62, -30, 1, '#3a8a4c'],
        [-44, -88, -114, 0.94, '#4a9c50'],
        [44, -84, -64, 0.94, '#4a9c50'],
        [4, -96, -90, 1.02, '#58aa54'],
        [-8, -10, -196, 0.74, '#4a9c50'],
        [8, -10, 16, 0.74, '#4a9c50'],
      ]
        .map(([x, y, a, s, c]) =>
          leaf(px + (x as number), py + (y as number), a as number, s as number, c as string),
        )
        .join(''),
    pot =
      blur(7, oval(px - 30, 470, 130, 14, '#10141c', 'opacity=".75"')) +
      round(
        dawn,
        12,
        shape(
          soft(`${px - 74},${py + 22}! ${px + 74},${py + 22}! ${px + 52},468! ${px - 52},468!`),
          '#c8623c',
        ),
      ) +
      round(dawn, 5, rect(px - 84, py - 4, 168, 36, '#d8744a', 'rx="7"')) +
      line(`M${px - 60} ${py + 60}Q${px} ${py + 72} ${px + 62} ${py + 60}`, '#8a3a2c', 3, 'opacity=".5"')

  // ---- milk ----
  const glassLine = soft('-46,-142! 46,-142! 40,26! 30,34 -30,34 -40,26!'),
    milk = group(
      'translate(248 440)',
      blur(6, oval(-18, 34, 80, 11, '#10141c', 'opacity=".7"')),
      shape(glassLine, '#dff0f0', 'opacity=".4"'),
      clip(
        glassLine,
        round(
          { ...dawn, lit: 0.6, shade: '#7a7488', dim: 0.7 },
          12,
          shape('M-43-92H43L38 24H-38Z', '#fffaf0'),
        ),
        oval(0, -92, 44, 9, '#ffffff'),
      ),
      shape('M-34-130L-28 16H-18L-22-130Z', '#ffffff', 'opacity=".7"'),
      line(glassLine, '#ffffff', 3, 'opacity=".85"'),
      `<ellipse cx="0" cy="-142" rx="46" ry="9" fill="none" stroke="#ffffff" stroke-width="3.4"/>`,
      haze(30, -30, 40, 90, '#ffe0a0', 0.35),
    )

  // ---- woollen cap, ribbed ----
  const cap = group(
    'translate(126 472)',
    blur(6, oval(-6, 38, 92, 10, '#10141c', 'opacity=".7"')),
    round(dawn, 13, shape(soft('-74,14! -70,-30 -44,-62 0,-72 44,-62 70,-30 74,14!'), '#3a3f58')),
    many(11, i => {
      const t = (i / 10) * 2 - 1
      return line(`M${t * 66} 8Q${t * 60}-40 ${t * 14}-68`, '#1c2038', 3.4, 'opacity=".6"')
    }),
    round(dawn, 7, shape(soft('-80,-8! 0,2 80,-8! 82,30! 0,40 -82,30!'), '#464c68')),
    many(15, i => line(`M${-74 + i * 10.6}-3v34`, '#20243c', 3.4, 'opacity=".6"')),
  )

  // ---- the glasses, and who stands before them ----
  const girl = group(
    'translate(0 8) scale(.92)',
    oval(0, 0, 74, 74, radial(-10, -20, 90, [0, '#f0a858'], [0.6, '#7a3c4c'], [1, '#1c1430'])),
    shape(soft('-60,90! -52,50 -20,40 20,40 52,50 60,90!'), '#e8dcd0'),
    rect(-10, 14, 20, 30, '#d89a78'),
    rect(-11, 29, 22, 5, '#140c18'),
    shape(soft('-26,-30 0,-38 26,-30 28,0 16,20 0,26 -16,20 -28,0'), '#f0bc98'),
    shape(
      soft('0,-52 30,-44 42,-14 42,24! 26,26 25,-12! 0,-16 -25,-12! -26,26 -42,24! -42,-14 -30,-44'),
      '#1c1020',
    ),
    line('M-14 0h7M7 0h7', '#2a1420', 3.4) + line('M-4 14h8', '#b04848', 2.6),
  )
  const lens = (x: number) =>
    group(
      `translate(${x} 0)`,
      clip(
        'M-64 0a64 64 0 1 0 128 0a64 64 0 1 0-128 0Z',
        girl,
        oval(0, 0, 66, 66, '#0c1020', 'opacity=".3"'),
        shape('M-70-10L20-80H50L-60 50Z', '#ffffff', 'opacity=".18"'),
      ),
      round(dawn, 2, `<circle r="64" fill="none" stroke="#2a2430" stroke-width="9"/>`),
      line('M-52-36A64 64 0 0 1-16-61', '#ffe8b8', 3),
    )
  const glasses = group(
    'translate(726 452) rotate(-5)',
    blur(7, oval(-8, 62, 180, 11, '#10141c', 'opacity=".75"')),
    round(dawn, 2, line('M-136-20Q-120-58-20-62M136-20Q130-56 40-64', '#2a2430', 7)),
    lens(-76),
    lens(76),
    round(dawn, 2, line('M-18-16Q0-32 18-16', '#2a2430', 9)),
  )

  // ---- the hand with its cloth; drawn pointing right, then mirrored ----
  const hand =
    round(dawn, 16, limb('1010,150 900,176 812,196', [140, 118, 94], '#3a2c34')) +
    line('M930 130Q900 170 920 220M870 150Q850 190 866 226', '#1c1420', 4, 'opacity=".6"') +
    group(
      'translate(776 200) rotate(8) scale(-1.12 1.12)',
      round(dawn, 7, limb('-40,0 0,0', [46, 42], '#d8a078')),
      pinch(dawn, '#d8a078', {
        closed: true,
        held:
          round(
            dawn,
            6,
            shape(soft('84,-26! 120,-34 150,-10 146,22 168,56 140,90 116,76 96,104 78,60 90,20'), '#f4ecd8'),
          ) + line('M112-10Q124 30 108 80M130 0Q142 40 134 70', '#b8a890', 3, 'opacity=".6"'),
      }),
    )
  return (
    street +
    frame +
    board +
    haze(700, 440, 420, 50, '#ffd890', 0.4) +
    cap +
    plant +
    pot +
    milk +
    hand +
    glasses +
    shape('M980-20L700-20L200 560H760Z', linear(860, 0, 500, 540, [0, '#fff0b8', 0.22], [1, '#fff0b8', 0])) +
    many(24, () => oval(300 + r() * 560, r() * 400, 1.4 + r() * 1.6, 1.4 + r(), '#fff4cc', 'opacity=".7"')) +
    vignette(0.46, '#0c1018')
  )
}
