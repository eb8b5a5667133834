import { type Lamp, lit } from '../actors.ts'
import {
  blur,
  cloud,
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
  radial,
  rect,
  shape,
  soft,
  vignette,
  W,
} from '../kit.ts'

/** A top spins on a café table; behind it the street climbs up, bends and closes over itself like a lid, houses hanging from the sky. */
export default function foldedStreet(): string {
  const r = dice(29),
    lamp: Lamp = { from: [-0.6, -0.8], rim: '#ffffff', shade: '#2a3a6a', depth: 0.5 }
  // The street from the left along the ground, round a half circle and back along the top: place and direction at a length.
  const R = 196,
    cx = 650,
    flat = 670,
    bend = Math.PI * R
  const onStreet = (s: number, inside = 0): [number, number, number] => {
    if (s < flat) return [s - 20, 440 - inside, 0]
    if (s > flat + bend) return [cx - (s - flat - bend), 440 - 2 * R + inside, 180]
    const a = (s - flat) / R
    return [cx + Math.sin(a) * (R - inside), 440 - R + Math.cos(a) * (R - inside), (-a * 180) / Math.PI]
  }
  const stand = (s: number, art: string, inside = 0) => {
    const [x, y, a] = onStreet(s, inside)
    return group(`translate(${x.toFixed(1)} ${y.toFixed(1)}) rotate(${a.toFixed(1)})`, art)
  }
  // Shop, three floors with balconies, slate roof with windows and chimneys; foot at 0, 0.
  const house = (w: number, h: number, c: string, pale = 0) => {
    const p = (tone: string) => mix(tone, '#e8eef4', pale),
      x = -w / 2,
      n = Math.floor(w / 15),
      floor = (h - 24) / 3
    return (
      shape(
        `M${x} ${-h + 1}L${x + 7} ${-h - 24}H${-x - 7}L${-x} ${-h + 1}Z`,
        linear(x, 0, -x, 0, [0, p('#8ea4cc')], [1, p('#50648e')]),
      ) +
      rect(x + 9, -h - 35, 8, 14, p('#c87a5a')) +
      rect(-x - 18, -h - 32, 8, 12, p('#b8705a')) +
      rect(x, -h, w, h, linear(x, 0, -x, 0, [0, p(light(c, 0.4))], [1, p(dark(c, 0.2))])) +
      rect(x - 2, -h - 2, w + 4, 4, p('#fff8ea')) +
      many(n, i => rect(x + 6 + (i * (w - 6)) / n, -h - 17, 6, 11, p('#fff0c8'))) +
      many(n * 3, i => {
        const wx = x + 5 + ((i % n) * (w - 5)) / n,
          wy = -h + 8 + Math.floor(i / n) * floor
        return rect(wx, wy, 7, floor - 10, p(r() < 0.2 ? '#ffd98a' : '#5a6e9e'))
      }) +
      many(3, i => rect(x, -h + 2 + (i + 1) * floor - 5, w, 2, p('#4a4f78'))) +
      rect(x + 3, -17, w - 6, 17, p('#4a3f5e')) +
      rect(x + 5, -14, w / 2 - 7, 14, p('#ffdf9a')) +
      shape(
        `M${x + 1}-22H${-x - 1}L${-x + 2}-14H${x - 2}Z`,
        p(['#c8444e', '#3f7a6a', '#3f5aa8', '#d89a3a'][Math.floor(r() * 4)]!),
      )
    )
  }
  const total = flat + bend + flat
  const row = (inside: number, k: number, pale: number, tones: string[]) => {
    let s = 10,
      art = '',
      i = 0
    while (s < total) {
      const w = (54 + r() * 26) * k,
        curved = s > flat - 40 && s < flat + bend + 40
      art += stand(
        s + w / 2,
        house(w, (curved ? 74 : 92 + r() * 26) * k, tones[i++ % tones.length]!, pale),
        inside,
      )
      s += w * (curved ? 1.34 : 1.02)
    }
    return art
  }
  const band = (out: number, w: number, c: string) =>
    `<path d="M-30 ${440 + out}H${cx}A${R + out} ${R + out} 0 0 0 ${cx} ${440 - 2 * R - out}H-30" fill="none" stroke="${c}" stroke-width="${w}"/>`
  const car = (c: string) =>
    shape(soft('-15,-3! -15,-8 -9,-9 -5,-15 6,-15 10,-9 15,-7 15,-3!'), c) +
    shape('M-4-13H5L8-9H-7Z', '#dff0ff') +
    oval(-8, -3, 3.6, 3.6, '#2a2a4a') +
    oval(8, -3, 3.6, 3.6, '#2a2a4a')
  const tree =
    rect(-1.6, -14, 3.2, 14, '#7a5a4e') + oval(0, -23, 10, 12, '#6f9a5e') + oval(-3, -26, 6, 7, '#a0c47e')
  const top = group(
    'translate(430 424) rotate(7) scale(1.1)',
    glow(0, -20, 150, '#ffffff', 0.8),
    lit(
      lamp,
      2.4,
      shape(
        soft(
          '-5,-132 5,-132 7,-122 5,-60 20,-44 76,-24 80,-8 64,6 26,26 8,58 0,74! -8,58 -26,26 -64,6 -80,-8 -76,-24 -20,-44 -5,-60 -7,-122',
        ),
        linear(
          -80,
          0,
          80,
          0,
          [0, '#5a6484'],
          [0.25, '#ffffff'],
          [0.45, '#a8b4cc'],
          [0.7, '#4e587a'],
          [0.85, '#e8eefa'],
          [1, '#6a7494'],
        ),
      ),
    ),
    line('M-78-12Q0 12 78-12M-58 8Q0 28 58 8M-22-42Q0-34 22-42', '#3a4468', 2.4, 'opacity=".7"'),
    many(
      4,
      i =>
        `<ellipse cx="0" cy="${-14 + i * 3}" rx="${90 + i * 9}" ry="${20 + i * 3}" fill="none" stroke="#ffffff" stroke-width="${2.6 - i * 0.5}" stroke-dasharray="${70 + i * 20} ${90 + i * 10}" opacity="${0.9 - i * 0.17}"/>`,
    ),
  )
  const cup = group(
    'translate(640 476)',
    oval(0, 20, 68, 17, '#ffffff'),
    oval(0, 17, 54, 11, '#d0d8ea'),
    lit(lamp, 2.4, shape('M-36-30Q-34 18-14 20H14Q34 18 36-30Z', '#ffffff')),
    oval(0, -30, 36, 9, '#e4e8f4'),
    oval(0, -29, 29, 6.6, '#6a3a2a'),
    oval(-6, -30, 14, 3, '#c88a5a'),
    `<path d="M35-20q26 0 20 16q-6 14-28 12" fill="none" stroke="#ffffff" stroke-width="7"/>`,
  )
  return (
    rect(0, 0, W, 540, linear(0, 0, W, 0, [0, '#fff4d8'], [0.5, '#cfe4f0'], [1, '#7f9cc8'])) +
    glow(40, 240, 460, '#fffbe4', 1) +
    cloud(250, 262, 230, '#ffffff', '#d4e0ea', 4, 0.75) +
    row(42, 0.74, 0.55, ['#f0dcc0', '#e4d0c4']) +
    band(16, 34, '#6a6484') +
    band(30, 8, '#8a5a5a') +
    band(4, 9, '#b8bcd0') +
    row(4, 1, 0, ['#f0d8b0', '#e8c8a4', '#f4e0c4', '#e0c0a8']) +
    many(17, i => stand(60 + i * 118, tree, -3)) +
    many(12, i => stand(118 + i * 166, car(['#d8444e', '#ffc23a', '#3f6ac0', '#ffffff'][i % 4]!), -7)) +
    many(30, () => {
      const a = r() * 6.3,
        d = 30 + r() * 90,
        x = cx + Math.cos(a) * d,
        y = 244 + Math.sin(a) * d,
        s = 2 + r() * 4
      return shape(
        `M${x} ${y}l${s * 1.6} ${-s * 0.5}l${s * 0.4} ${s * 1.5}l${-s * 1.6} ${s * 0.3}Z`,
        r() < 0.5 ? '#8a94b4' : '#fff0d8',
      )
    }) +
    // The table before us.
    blur(9, oval(470, 528, 430, 66, '#2a2a5a', 'opacity=".45"')) +
    oval(470, 536, 410, 62, '#6a5a72') +
    oval(470, 526, 410, 62, radial(400, 500, 440, [0, '#ffffff'], [0.6, '#e4e0ea'], [1, '#a8acc8'])) +
    line('M150 512Q260 526 330 500T560 544M600 486Q690 506 840 508', '#a8a8c4', 2, 'opacity=".6"') +
    oval(440, 508, 84, 11, '#4a4a7a', 'opacity=".45"') +
    cup +
    top +
    vignette(0.38, '#1c2450')
  )
}
