import { actor, type Lamp, lit, pose } from '../actors.ts'
import {
  beam,
  blur,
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
  rect,
  shape,
  soft,
  vignette,
  W,
} from '../kit.ts'
import { blend } from '../surface.ts'

/** Seen from the studio crane: on a round glass stage in dark blue a thin young man sits on a high chair opposite the quiz host, all beams meet on him; on the wall screen lie the tin roofs and trains of Mumbai. */
export default function lastQuestion(): string {
  const r = dice(211),
    lamp: Lamp = { from: [0, -1], rim: '#e4f4ff', shade: '#0c0a3c', depth: 0.6, edge: 0.95, fine: 0.6 },
    [cx, cy] = [480, 420]
  // ---- the screen: huts under rusty tin, a railway, washing, children who run ----
  const roofs = many(5, j =>
    many(13, i => {
      const w = 58 + j * 12,
        x = 190 + i * (w * 0.8) - j * 60 + r() * 16,
        y = 96 + j * 30 + r() * 10,
        c = ['#c86a3c', '#7a9ab0', '#d8a05a', '#a84a3c', '#5a8a9a', '#e8c07a'][Math.floor(r() * 6)]!
      return x < 170 || x > 780
        ? ''
        : rect(x + 3, y + 10, w - 6, 60, mix('#5a3040', c, 0.35)) +
            shape(`M${x} ${y + 14}L${x + w * 0.14} ${y - 3}H${x + w * 0.92}L${x + w} ${y + 14}Z`, c) +
            line(
              many(7, k => `M${x + w * 0.16 + k * w * 0.11} ${y - 2}L${x + 4 + k * w * 0.14} ${y + 13}`),
              dark(c, 0.35),
              1.2,
            ) +
            (r() < 0.5 ? rect(x + w * 0.4, y + 22, 11, 14, '#ffd070') : '')
    }),
  )
  const train = group(
    'translate(420 204) rotate(-2)',
    rect(-240, 32, 640, 5, '#3a2a40'),
    many(
      5,
      i =>
        lit(lamp, 1, rect(-230 + i * 110, -16, 104, 44, i ? '#e8b83c' : '#c84a34')) +
        many(5, k => rect(-222 + i * 110 + k * 19, -8, 12, 15, '#3a2440')) +
        rect(-230 + i * 110, 14, 104, 4, '#fff0c0'),
    ),
    many(
      9,
      i =>
        oval(-210 + i * 50, -24, 4.6, 5, '#5a3030') +
        shape(
          soft(`${-217 + i * 50},-16! ${-214 + i * 50},-22 ${-206 + i * 50},-22 ${-203 + i * 50},-16!`),
          ['#ff7a6a', '#6ad0c0', '#ffffff'][i % 3]!,
        ),
    ),
  )
  const screen =
    rect(160, 22, 640, 234, '#0a0a34') +
    `<svg x="172" y="32" width="616" height="214" viewBox="172 32 616 214">${rect(172, 32, 616, 214, linear(0, 32, 0, 200, [0, '#ff9a5a'], [0.5, '#ffd890'], [1, '#c87a5a']))}${glow(600, 76, 120, '#fff6c0', 1)}${oval(600, 76, 17, 17, '#fffbe0')}${many(11, i => rect(190 + i * 58, 60 + ((i * 37) % 30), 22 + (i % 3) * 9, 60, '#d8906c', 'opacity=".7"'))}${roofs}${train}</svg>` +
    rect(172, 32, 616, 214, 'none', 'stroke="#8ad0ff" stroke-width="3"') +
    rect(
      172,
      32,
      616,
      214,
      linear(172, 32, 788, 246, [0, '#ffffff', 0.22], [0.4, '#ffffff', 0], [1, '#2a2a9a', 0.35]),
    )
  // ---- audience in rings, only edges of light ----
  const audience = many(4, j =>
    many(30, i => {
      const a = Math.PI * (0.96 + (i + (j % 2) * 0.5) * 0.0363),
        x = cx + Math.cos(a) * (470 + j * 46),
        y = 392 + Math.sin(a) * (168 + j * 32)
      return x > 150 && x < 810
        ? ''
        : lit(
            { ...lamp, rim: '#6a8aff' },
            1.2,
            shape(
              soft(
                `${x - 17},${y + 36}! ${x - 14},${y + 15} ${x},${y + 9} ${x + 14},${y + 15} ${x + 17},${y + 36}!`,
              ),
              '#1c1c5a',
            ),
            oval(x, y, 8.4, 10, '#24246a'),
          )
    }),
  )
  // ---- the stage: rings of glass, light from below ----
  const disc = (rx: number, fill: string, more = '') => oval(cx, cy, rx, rx * 0.32, fill, more)
  const stage =
    blur(12, disc(404, '#3a6aff', 'opacity=".6"')) +
    group('translate(0 16)', disc(380, '#0c0c3c')) +
    disc(380, linear(100, 0, 860, 0, [0, '#2a2a8a'], [0.5, '#6a9aff'], [1, '#2a2a8a'])) +
    disc(366, '#0e1050') +
    many(36, i => {
      const a = i * 0.17453
      return line(
        `M${cx + Math.cos(a) * 205} ${cy + Math.sin(a) * 205 * 0.32}L${cx + Math.cos(a) * 352} ${cy + Math.sin(a) * 352 * 0.32}`,
        i % 3 ? '#3a5ae8' : '#8ae0ff',
        i % 3 ? 2 : 4,
      )
    }) +
    disc(205, '#8ad0ff') +
    disc(196, linear(300, 0, 660, 0, [0, '#1c2a9a'], [0.5, '#5a8aff'], [1, '#1c2a9a'])) +
    disc(96, '#c8ecff', 'opacity=".8"') +
    disc(86, '#3a5ad8')
  const chair = (x: number, y: number, s: 1 | -1) =>
    group(
      `translate(${x} ${y}) scale(${s} 1)`,
      blur(4, oval(0, 2, 46, 8, '#060624', 'opacity=".8"')),
      lit(
        lamp,
        1.4,
        oval(0, -2, 34, 8, '#a8b8e0'),
        rect(-4, -104, 8, 102, '#c8d4f0'),
        shape(soft('-30,-112! 30,-112! 28,-100 -28,-100'), '#3a3a7a'),
        shape(soft('-36,-166! -27,-168 -24,-112! -33,-110!'), '#3a3a7a'),
      ),
      `<ellipse cx="4" cy="-36" rx="24" ry="6" fill="none" stroke="#c8d4f0" stroke-width="4"/>`,
    )
  const desk =
    lit(lamp, 1.6, rect(cx - 5, cy - 96, 10, 92, '#c8d4f0'), oval(cx, cy, 40, 10, '#a8b8e0')) +
    many(2, i =>
      group(
        `translate(${cx + (i ? 36 : -36)} ${cy - 118}) rotate(${i ? 13 : -13})`,
        lit(lamp, 1.2, rect(-25, -20, 50, 38, '#1c1c4a')),
        rect(-21, -16, 42, 30, linear(0, -16, 0, 14, [0, '#8ae8ff'], [1, '#2a6ae8'])),
        line('M-16-9H16M-16-1H-2M4-1H16M-16 7H-2M4 7H16', '#ffffff', 3),
      ),
    )
  const boy = actor(cx - 128, cy - 100, 246, pose(7, [28, 70], [34, 80], [78, 2], [84, 8], 2), {
    on: 'hips',
    view: 'side',
    lamp,
    skin: '#a8683f',
    hair: '#181020',
    mood: 'calm',
    top: '#f4f0e4',
    legs: '#3a3a5a',
    shoes: '#181020',
    bulk: 0.92,
    hat: shape(soft('-6,-4 -7,-9 -2,-11! 0,-9 3,-11.6! 4,-8.6 7,-8! 5,-4.4 0,-5'), '#181020'),
    chest:
      line('M4.6 0V30', '#b8b0a8', 0.6) +
      many(5, i => oval(3.6, 6 + i * 5, 0.5, 0.5, '#8a8078')) +
      shape('M1-1L5 1.6L2.4 5Z', '#ffffff'),
  })
  const host = actor(cx + 130, cy - 100, 262, pose(3, [30, 76], [48, 112], [80, 4], [86, -4], 0), {
    on: 'hips',
    view: 'side',
    flip: true,
    lamp,
    skin: '#b87a50',
    hair: '#2a2028',
    mood: 'smile',
    top: '#2a2a5a',
    legs: '#24244c',
    shoes: '#0c0a1c',
    bulk: 1.16,
    skirt: ['#2a2a5a', 6, 7],
    hat: shape(soft('4,5! 6.4,4.4 6.6,7.8 3,8.4 1,6!'), '#2a2028'),
    chest: shape('M2-1L5.4 0L5.8 13L3.6 6Z', '#ffffff') + line('M4.8 1L5.8 12', '#e8b03c', 1.3),
    hold: [undefined, rect(-1, -5, 10, 7, '#fffbe0')],
  })
  const lights: [number, number, string][] = [
    [40, -10, '#6ab0ff'],
    [190, -20, '#b88aff'],
    [340, -20, '#8ae0ff'],
    [620, -20, '#8ae0ff'],
    [770, -20, '#b88aff'],
    [920, -10, '#6ab0ff'],
  ]
  return (
    rect(0, 0, W, 540, linear(0, 0, 0, 540, [0, '#0c0c40'], [0.5, '#1c1c6a'], [1, '#08082c'])) +
    many(14, i =>
      rect(i < 7 ? i * 22 : 806 + (i - 7) * 22, 0, 6, 280, i % 2 ? '#3a4ae8' : '#7a4ad8', 'opacity=".75"'),
    ) +
    screen +
    audience +
    stage +
    blend(
      'screen',
      0.9,
      lights.map(([x, y, c]) => beam([x, y], [cx - 116, cy - 90], 14, 150, c, 0.75, 7)).join(''),
    ) +
    glow(cx - 116, cy - 150, 190, '#d8f0ff', 0.55) +
    chair(cx - 128, cy, 1) +
    chair(cx + 130, cy, -1) +
    boy +
    host +
    desk +
    // Lamps on their bar.
    lights
      .map(([x, , c]) =>
        group(
          `translate(${Math.min(930, Math.max(30, x))} 6) rotate(${(cx - x) * 0.05})`,
          lit(lamp, 1, rect(-14, -16, 28, 26, '#24244c')),
          oval(0, 11, 13, 5, light(c, 0.6)),
        ),
      )
      .join('') +
    many(60, () => {
      const s = 0.8 + r() * 1.8
      return oval(
        r() * W,
        20 + r() * 420,
        s,
        s,
        r() < 0.6 ? '#c8e8ff' : '#ffd88a',
        `opacity="${(0.2 + r() * 0.6).toFixed(2)}"`,
      )
    }) +
    // Two viewers right in front of us.
    many(2, i => {
      const x = i ? 812 : 150
      return lit(
        { ...lamp, rim: '#6a9aff' },
        2,
        shape(
          soft(`${x - 96},560! ${x - 84},500 ${x - 30},476 ${x + 30},476 ${x + 84},500 ${x + 96},560!`),
          '#101038',
        ),
        oval(x, 444, 36, 42, '#14143e'),
      )
    }) +
    vignette(0.6, '#04041c')
  )
}
